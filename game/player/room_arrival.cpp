// Arriving in a room: the other half of what a door, a hallway or a box began when it wrote into the players'
// journey.

#include <cmath>

#include "game/bosses/rooms.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/elevator.h"
#include "game/hub/gates.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/player/reset.h"
#include "game/player/states.h"
#include "game/progression/exit_gate.h"
#include "game/progression/hallways.h"
#include "game/progression/secret_portals.h"
#include "game/progression/taxi.h"
#include "game/transformations/brick.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

// From the marker's corner to where the player stands
constexpr double marker_across = 16, marker_up = 14;
constexpr double out_of_hallway = 100, out_of_box = 32;
constexpr double into_lower_hallway = 32, into_upper_hallway = 78, beyond_hallway = 20;

// Whom a partner has brought along may have run the other way, or somebody was just turning round. Nobody
// could stop before the way out.
void run_on_inside(obj_player& player) {
    constexpr double speed_after_turn = 8;
    const double inside = player.journey.hallwaydirection;
    const bool hit_from_behind =
        player.sprite_index == player.spr_hurtjump && player.spr_hurtjump != player.spr_hurt;
    if (has(player.state, backwards) && !hit_from_behind) {
        player.xscale = -inside;  // his partner has struck him the other way, and left
        return;
    }
    const bool on_rocket = player.state == rocketslide;
    const bool turns = on_rocket || (player.state == skid &&
                                     shows(player, {player.spr_machslideboost, player.spr_mach3boost}));
    if (turns) {
        show(player, on_rocket ? player.spr_rocket : player.spr_mach);
        player.movespeed = speed_after_turn;
        player.state = on_rocket ? rocket : mach2;
    }
    if (has(player.state, signed_speed)) {
        if (player.movespeed * inside >= 0) return;
        player.movespeed = -player.movespeed;
        player.xscale = inside;
    } else if (turns || player.hsp * inside <= 0) {  // who stands may be about to dash
        player.xscale = inside;
    }
}

// Whom a partner has taken along may still hold the other way, and would take both out again.
void forget_way_back(obj_player& player) {
    Journey& journey = player.journey;
    const double held =
        journey.way_has_served != 0 ? journey.way_has_served : player.key_left + player.key_right;
    const bool leads_out = global.coop && journey.hallway && held * journey.hallwaydirection < 0;
    journey.way_has_served = leads_out ? held : 0;
}

// He ran out of the last room along the floor, and runs on along it, though many markers hang above it.
void put_on_floor(obj_player& player, const obj_hallway& hallway) {
    const double floor = height_on_floor(hallway);
    while (player.y < floor && !scr_solid(player, player.x, player.y + 1)) player.y += 1;
}

// A door stands on the floor, though many a marker hangs a cell above it.
void step_out_onto_floor(obj_player& player) {
    constexpr double cell = 32;
    if (!scr_solid(player, player.x, player.y + cell + 1)) return;
    while (!scr_solid(player, player.x, player.y + 1)) player.y += 1;
}

// A game can begin in any room, for those who draw them, and some are sent back without a place to stand.
bool is_nowhere(const obj_player& player) {
    return !marker_of(player.journey.targetDoor) &&
           !overlap(player.bbox(), {0, 0, room::width(), room::height()});
}

void stand_at_marker(obj_player& player) {
    const Instance* marker = marker_of(player.journey.targetDoor);
    if (is_nowhere(player)) marker = first<DoorMarker>();
    if (!marker) return;
    const auto* hallway = instance_place<obj_hallway>(*marker, marker->x, marker->y);
    if (hallway && !player.journey.hallway) {  // or it would walk right out again
        player.journey.hallway = true;
        player.journey.hallwaydirection = -sign(hallway->image_xscale);
    }
    player.x = marker->x + (player.journey.hallway ? player.journey.hallwaydirection * out_of_hallway
                            : player.journey.box   ? out_of_box
                                                   : marker_across);
    player.y = marker->y - marker_up;
    if (hallway) put_on_floor(player, *hallway);
    if (player.state == comingoutdoor) step_out_onto_floor(player);
    if (player.journey.hallway) run_on_inside(player);
}

const obj_verticalhallway* vertical_entrance(const obj_player& player) {
    const obj_verticalhallway* entrance = nullptr;
    if (!player.journey.verticalhallway) return entrance;
    with<obj_verticalhallway>([&](obj_verticalhallway& hallway) {
        hallway.step();  // finds out which marker it belongs to
        if (hallway.targetDoor == player.journey.targetDoor) entrance = &hallway;
    });
    return entrance;
}

// Whoever has hit the wall right above a hole comes out of a ceiling, where no wall goes on. The next one may
// be at the other end of the room: instead, he runs on as over the top of a wall.
void go_on_climbing(obj_player& player, const obj_verticalhallway& entrance) {
    constexpr double beside = 32;
    const double across = player.x;
    press_against_wall(player);
    if (player.x >= entrance.bbox_left() - beside && player.x <= entrance.bbox_right() + beside) return;
    player.x = across;
    player.verticalbuffer = 0;
}

void come_through_vertical_hallway(obj_player& player, const obj_verticalhallway* entrance) {
    player.verticalbuffer = 2;
    if (entrance) {
        player.x = entrance->place_across(player);
        player.y = player.journey.vhallwaydirection > 0 ? entrance->bbox_bottom() + into_lower_hallway
                                                        : entrance->bbox_top() - into_upper_hallway;
        if (player.journey.verticalstate == climbwall) player.state = climbwall;
        if (player.state == climbwall) go_on_climbing(player, *entrance);
        player.y += player.journey.verticalhall_vsp;
        player.vsp = player.journey.verticalhall_vsp;
    }
    // Without an entrance it stands at a marker, which may be right on the floor.
    const double beyond = std::floor(player.y + player.journey.vhallwaydirection * beyond_hallway);
    if (entrance || !scr_solid(player, player.x, beyond)) player.y = beyond;
    player.journey.verticalstate = normal;
}

// M is too tall for the box that others crouch in.
void get_clear_of_box(obj_player& player) {
    for (int left = room::height(); left > 0; --left) {
        const auto* box = instance_place<obj_boxofpizza>(player, player.x, player.y);
        if (!box || box->image_yscale == 0) return;
        player.y -= box->image_yscale;
    }
}

// Out of a door one comes after the other. A level's gate lets both out at once, and slams behind them.
void wait_for_partner(obj_player& player) {
    if (player.state != comingoutdoor || !global.coop || is_a<obj_player1>(player)) return;
    hide(player);
    player.coopdelay = 0;
}

}  // namespace

void obj_player::room_start() {
    journey.up_has_served = key_up;
    journey.savedhallwaydirection = journey.hallwaydirection;
    journey.savedhallway = journey.hallway;
    journey.savedvhallwaydirection = journey.vhallwaydirection;
    journey.savedverticalhallway = journey.verticalhallway;

    with<obj_secretportal>([](const obj_secretportal& portal) {
        if (portal.secret) instance_create_unique<obj_ghostcollectibles>(0, 0);
    });
    if (!is_bossroom()) hitstunned = 0;
    if (global.levelreset) {
        scr_playerreset();
        global.levelreset = false;
    }
    if (global.coop) join_coop(*this);
    // What it held, or was held by, stayed behind, as did the menu from which a partner pulled it.
    const bool thrown_back = state == actor && !scene_plays();  // by a monster: it stands, and doesn't run in
    if (is_any(state, grab, piledriver, tube, trashstart, bump, stringfall, spiderweb, gottreasure,
               transitioncutscene) ||
        thrown_back)
        let_steer(*this);

    if (touches<obj_boxofpizza>(*this) || place_meeting<obj_boxofpizza>(*this, x, y - 1)) {
        journey.box = true;
        journey.hallway = false;
        state = crouch;
    }
    const obj_verticalhallway* entrance = vertical_entrance(*this);
    // Its marker may lie in a hallway to the side, which would turn him round.
    const bool from_nowhere = is_nowhere(*this);
    if (!entrance && (is_a<obj_player1>(*this) || global.coop)) stand_at_marker(*this);
    if (from_nowhere)
        journey.way_has_served = 0;  // a portal may have him, and let him out far from any hallway
    else
        forget_way_back(*this);
    if (journey.verticalhallway) come_through_vertical_hallway(*this, entrance);

    if (character == M) get_clear_of_box(*this);
    const auto* stop = state == taxi ? first<obj_stopsign>() : nullptr;
    if (stop) {
        x = stop->x;
        y = stop->y;
    }
    const bool came_by_box = journey.box;
    journey.hallway = journey.verticalhallway = journey.box = false;
    if (isrozudev && !brick) get_on_brick(*this);
    const auto* gate = instance_place<obj_exitgate>(*this, x, y);
    if (gate)
        x = gate->x;
    else
        wait_for_partner(*this);
    // Through a door or a box, by taxi, by elevator, into a level or back from it, in the corner of a fight,
    // or home from one
    const bool out_of_elevator =
        has_elevator() && is_present(*this) && !journey.savedhallway && !journey.savedverticalhallway;
    if (state == comingoutdoor || came_by_box || stop || gate || out_of_elevator || thrown_back ||
        from_nowhere || touches<obj_startgate>(*this) || is_bossroom() || room::current() == hub_zavududarena)
        make_room_for_partner(*this);
    if (room::current() == rank_room) {
        x = journey.rankpos_x;
        y = journey.rankpos_y;
    }
    // It gets lighter with every step out of the door, and nothing may hide the first one.
    if (state == comingoutdoor) image_blend = c_black;
    // Wherever he was when the last room ended, he stands here, and doesn't land.
    if (state == normal && scr_solid(*this, x, y + 1)) grounded = true;
    hitX = journey.roomstartx = x;  // a hit-stop goes on here
    hitY = journey.roomstarty = y;
}
