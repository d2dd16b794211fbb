/*
 * Takes players out of a room through side hallways, vertical hallways, pits and pizza boxes. The
 * first three act on a touch through carry, while a box checks in its own step whether a player's
 * move gets into it. Each passage needs an existing target room and an open way; it then sets the
 * target and prepares the players, and all but the box start the darkening themselves. What has to
 * survive the change of room is written into each player's journey. Two memories kept per player,
 * safe_until and still_ducks, stop somebody who has just arrived from going straight through
 * again.
 */
#include "game/progression/hallways.h"

#include <algorithm>

#include "game/bosses/minibosses/satellite.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/camera.h"
#include "game/progression/fade.h"
#include "game/progression/sounds.h"
#include "game/progression/sprites.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/game.h"

using enum actor_state;

namespace {

constexpr double climbs_through = 10;  // frames in which the end of the wall doesn't count
constexpr int safe_frames = 90;
Memory<std::uint64_t> safe_until;  // this frame, who came up with a partner doesn't fall back
Memory<bool> still_ducks;          // since he came out of a pizza box

constexpr double cell = 32;

constexpr char last_pit = 'F';

constexpr double reach_of_jump = 10;  // pixels from the head to a box that a jump gets into
constexpr double into_upper_box = 24;
constexpr double before_wall = 99, before_player_going_down = -10, before_player_going_up = -8;  // depths

bool flies_free() {  // a developer, through everything
    return player1().state == debugstate;
}

// Whoever goes through stands on the floor of the way until it is dark, however high it came in.
void put_on_floor(obj_player& player, const Way& way) {
    player.x = double(way.x);
    player.y = height_on_floor(way);
}

// Nobody has drawn what lies behind it yet: it is shut, or players would walk out of the room.
void board_up(Way& way) {
    // A way whose room exists stays invisible. Otherwise a solid is stretched over the hole in
    // units of 32 pixels, so a hole of 64 by 96 gets scales 2 and 3, and visible is set so that
    // draw shows the boards.
    if (room::exists(way.targetRoom)) return;
    const Box hole = way.bbox();
    auto& boards = instance_create<obj_solid>(hole.left, hole.top);
    boards.image_xscale = hole.width() / cell;
    boards.image_yscale = hole.height() / cell;
    way.visible = true;
}

void draw_boards(const Way& way) {
    const Box hole = way.bbox();
    draw::sprite_stretched(spr_doorblocked, 0, hole.left, hole.top, hole.width(), hole.height());
}

}  // namespace

// Adding 1 turns the last pixel row of the way into the floor line below it: a bottom of 319 gives
// 320 - 46 = 274.
double height_on_floor(const Way& way) {
    constexpr double feet = 46;  // pixels below a player's origin
    return way.bbox_bottom() + 1 - feet;
}

// To the side

obj_hallway::obj_hallway() {
    sprite_index = spr_hallway;
    visible = false;
}

void obj_hallway::room_start() { board_up(*this); }
void obj_hallway::draw() { draw_boards(*this); }

void obj_hallway::carry(obj_player& player) {
    if (flies_free() || !room::exists(targetRoom)) return;
    // Done before is_open is asked, so a player who touches a way that isn't open is still held on
    // its floor.
    put_on_floor(player, *this);
    player.grounded = true;  // or a runner who fell in would run up the wall behind it, over and over
    if (!is_open()) return;
    remember_room();
    set_target();
    with<obj_player>([this](obj_player& each) {
        // Both players get the same journey, whichever of them touched the hallway, since they
        // change rooms together.
        each.journey.hallway = true;
        each.journey.hallwaydirection = sign(image_xscale);
    });
    scr_soundeffect(sfx_door);
    darken();
}

const OnTouch<obj_hallway, obj_player> hallway_taken([](obj_hallway& self, obj_player& player) {
    self.carry(player);
});

// Up and down

obj_verticalhallway::obj_verticalhallway() {
    sprite_index = spr_hallway;
    visible = false;
}

void obj_verticalhallway::room_start() { board_up(*this); }
void obj_verticalhallway::draw() { draw_boards(*this); }

// Turns the stored share of the width back into an x, one player's width away from either end. In
// a way from 0 to 96 with a player 32 wide the limits are 32 and 63, so a share of 0.75, or 72,
// becomes 63. The max keeps the upper limit from falling below the lower one in a narrow way,
// which std::clamp doesn't allow.
double obj_verticalhallway::place_across(const obj_player& player) const {
    const Box way = bbox();
    const double width = player.bbox().width();
    return std::clamp(x + way.width() * player.journey.vertical_x, way.left + width,
                      std::max(way.left + width, way.right - 1 - width));
}

// Starts on a whole pixel and moves one at a time in the direction faced, until the next one is
// solid. The count of at most a room's width ends the search where there is no wall.
void press_against_wall(obj_player& player) {
    player.x = round_even(player.x);
    for (int left = room::width(); left > 0 && !scr_solid(player, player.x + player.xscale, player.y); --left)
        player.x += player.xscale;
}

// Whoever was taken up by his partner falls right back, and would take him along.
bool obj_verticalhallway::spares(obj_player& player) const {
    constexpr double well_above = 64;
    // Applies only to ways through the floor, within the protected time and with a partner who is
    // present above the way. With the way's top at 500, a grounded partner's feet may be at 500,
    // but one in the air must be at 436 or higher, or he might be falling in himself.
    const obj_player* partner = partner_of(player);
    if (image_yscale < 0 || game::frames() >= safe_until[player] || !partner || !is_present(*partner) ||
        partner->bbox_bottom() > bbox_top() - (partner->grounded ? 0 : well_above))
        return false;
    // The time starts afresh with each rescue, so falling back again soon after is caught as well.
    safe_until[player] = game::frames() + safe_frames;
    player.x = double(partner->x);
    player.y = double(partner->y);
    player.vsp = 0;
    push_out_of_wall(player);
    // Neither strikes the other, who is suddenly there.
    with<obj_cooppointer>([](obj_cooppointer& pointer) { pointer.parted = false; });
    create_particle(player.x, player.y, particle_genericpoof);
    return true;
}

void obj_verticalhallway::carry(obj_player& player) {
    // spares comes last because it isn't a mere question: it moves the player to the partner.
    if (flies_free() || !room::exists(targetRoom) || spares(player)) return;
    if (is_open()) {
        // Both values are taken before the player is moved below. The share is the inverse of
        // place_across: 24 pixels into a way 96 wide gives 0.25.
        const double across = (player.x - x) / bbox().width(), vsp = player.vsp;
        remember_room();
        set_target();
        with<obj_player>([&](obj_player& each) {
            each.journey.vertical_x = across;
            each.journey.verticalhall_vsp = vsp;
            each.journey.verticalhallway = true;
            each.journey.vhallwaydirection = sign(image_yscale);
            each.journey.hallway = false;
            // Only two players going up through a ceiling are protected, for 90 frames. Any other
            // vertical passage sets 0, which ends a protection still running.
            safe_until[each] = global.coop && image_yscale < 0 ? game::frames() + safe_frames : 0;
        });
        scr_soundeffect(sfx_door);
        darken();
    }
    // Runs for a way that isn't open, too; the place then comes from the vertical_x stored
    // earlier, so the player is held there.
    player.x = place_across(player);
    player.y = double(y);
    if (player.state == climbwall) {
        // A climber has to meet the wall again right away, so the state is noted for the journey
        // and he is pressed against it.
        player.verticalbuffer = climbs_through;
        player.journey.verticalstate = climbwall;
        press_against_wall(player);
    }
}

const OnTouch<obj_verticalhallway, obj_player> vertical_hallway_taken([](obj_verticalhallway& self,
                                                                         obj_player& player) {
    self.carry(player);
});

// Down a hole

obj_pitfall::obj_pitfall() {
    // The mask is set apart from the sprite, so the area that is touched stays the same when step
    // swaps the sprite for the boards.
    sprite_index = mask_index = spr_hallway;
    visible = false;
}

void obj_pitfall::step() {
    take_letter(last_pit);
    visible = instance_exists<obj_noisesatellite>();
    sprite_index = visible ? spr_doorblocked : spr_hallway;
}

void obj_pitfall::carry(obj_player& player) {
    if (!room::exists(targetRoom)) return;
    put_on_floor(player, *this);
    if (!is_open()) return;
    set_target();
    // The partner drops whatever he was doing before he is brought to the pit; the one who fell
    // keeps his state, unless he was skidding.
    with_players([&](obj_player& each) {
        if (&each != &player) each.state = normal;
    });
    bring_partner(player);
    player.image_index = 0;
    if (player.state == skid) player.state = normal;
    darken();
}

const OnTouch<obj_pitfall, obj_player> pit_taken([](obj_pitfall& self, obj_player& player) {
    self.carry(player);
});

// Boxes

obj_boxofpizza::obj_boxofpizza() { drawn_as(*this, spr_boxofpizza, before_wall); }

void obj_boxofpizza::room_start() {
    Way::room_start();
    with<obj_player>([](const obj_player& player) {
        // Whoever arrives through a box that opens upward may still hold down. He is marked before
        // the first step, or a box beneath him would take him at once.
        still_ducks[player] = player.sprite_index == player.spr_downpizzabox;
    });
}

void obj_boxofpizza::step() {
    for (double side : {1, -1}) take_letter('K', side);  // the marker lies on the box, not in it
    if (global.horse) return;
    with<obj_player>([this](obj_player& player) {
        // The mark can only be cleared here, by letting go of down, and must be updated before
        // takes reads it. Pressing down again then counts as a new wish.
        still_ducks[player] &= player.key_down;
        // A player in door or comingoutdoor is already going in or coming out, so he isn't
        // swallowed a second time.
        if (is_open() && !is_any(player.state, door, comingoutdoor) && takes(player)) swallow(player);
    });
}

bool obj_boxofpizza::takes(const obj_player& player) const {
    // Tests the player's box shifted up by so many pixels; -1 looks one pixel down, at what he
    // stands on.
    const auto within = [&](double up) { return overlap(player.bbox_at(player.x, player.y - up), bbox()); };
    if (opens_upward()) {
        const bool tumbles = player.state == tumble;
        const bool slides = player.sprite_index == player.spr_machroll,
                   dives = player.sprite_index == player.spr_dive;
        // Slides, slams and a rolling tumble go in by themselves. Crouching, rolling and a diving
        // tumble need down pressed anew. A destructible directly below still bars the way.
        return within(-1) && !meets<obj_destructibles>(player, 0, 1) &&
               (is_any(player.state, crouchslide, bodyslam, freefallland, ratmountgroundpound) ||
                (tumbles && slides) ||
                (player.key_down && !still_ducks[player] &&
                 (is_any(player.state, crouch, machroll, ratmountcrouch) || (tumbles && dives))));
    }
    const bool jumps = is_any(player.state, normal, pogo, jump, mach1, mach2, mach3, sjumpprep, ratmount,
                              ratmountjump, ratmountbounce) ||
                       (player.state == punch && player.sprite_index == player.spr_breakdanceuppercut);
    // An ordinary jump needs up held and gets in from 10 pixels below; a super jump needs no key
    // but must be within 1 pixel. A destructible directly above bars both.
    return !meets<obj_destructibles>(player, 0, -1) &&
           ((player.key_up && jumps && within(reach_of_jump)) ||
            (is_any(player.state, sjump, sjumpland) && within(1)));
}

// The fade waits until the player has gone in: its door state makes it.
void obj_boxofpizza::swallow(obj_player& player) {
    remember_room();
    scr_soundeffect(sfx_pizzabox);
    if (auto* camera = first<obj_camera>()) camera->chargecamera = 0;
    set_target();
    hold_players();
    player.x = double(x);
    if (!opens_upward()) player.y = y + into_upper_box;
    bring_partner(player);
    with<obj_player>([this](obj_player& each) {
        each.journey.box = true;
        // These sprites are read again later: come_out in the fade knows a box by them, and
        // room_start marks still_ducks by the one for going down.
        each.sprite_index = opens_upward() ? each.spr_downpizzabox : each.spr_uppizzabox;
        if (!opens_upward()) each.vsp = 0;
    });
    // The box lay at depth 99, behind the players. Now it is drawn before them, so they vanish
    // into it.
    depth = opens_upward() ? before_player_going_down : before_player_going_up;
}
