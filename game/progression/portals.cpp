// Portals of the escape: a second lap, and the way back from the treasure

#include "game/progression/portals.h"

#include <algorithm>
#include <utility>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/presentation/camera.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/tv.h"
#include "game/progression/escape.h"
#include "game/progression/fade.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_lap2warning);

constexpr double lap_points = 3000;
constexpr double closed = 0.5;  // alpha
constexpr char lap_door[] = "LAP";
constexpr double looks_around = 45;  // frames

// In the colours of player 1, who is inside
void draw_in_player_colors(const Instance& portal) {
    palette_use(player1().spr_palette, player1().paletteselect);
    portal.draw_self();
    palette_reset();
}

void place(Instance& thing, const Instance& where) {
    thing.x = double(where.x);
    thing.y = double(where.y);
}

bool forget_one(std::vector<InstanceId>& list, InstanceId id) {
    const auto found = std::ranges::find(list, id);
    if (found == list.end()) return false;
    list.erase(found);
    return true;
}

// Whoever comes out sees them before they attack.
void hold_back_enemies() {
    // A longer wait is kept: 60 stays 60, while 10 becomes 45.
    with<obj_baddie>([](obj_baddie& enemy) { enemy.bombreset = std::max(enemy.bombreset, looks_around); });
}

// The second lap meets again what only the escape brings.
void give_back_escape_things() {
    // Each id loses one entry: the one in baddieroom, or, if it has none there, the one in
    // saveroom.
    for (const InstanceId id : global.escaperoom)
        if (!forget_one(global.baddieroom, id)) forget_one(global.saveroom, id);
}

}  // namespace

// Another lap

void obj_lapportal::room_start() {
    image_alpha = global.panic ? 1 : closed;  // also in the first picture
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_lapportal::step() {
    if (global.lap) {
        // On a later visit room_start() finds this id and destroys the portal at once.
        global.saveroom.push_back(id());
        return instance_destroy(*this);
    }
    image_alpha = global.panic ? 1 : closed;
    if (!global.panic) return;
    // The sprite tells whether somebody is inside: swallow() changes it, so touches no longer
    // count and the lines below run.
    if (sprite_index == spr_pizzaportal) {
        auto* player = instance_place<obj_player>(*this, x, y);
        if (player && is_within_reach(*player)) swallow(*player);
        return;
    }
    if (obj_player* player = playerid.get()) {
        player->hsp = player->vsp = 0;
        hide(*player);
    }
    if (!on_last_frame()) return;
    // Frozen on its last frame, the portal can wait here until another fade has ended.
    // send_players() then sets global.lap, and the next step destroys the portal.
    image_speed = 0;
    if (!instance_exists<obj_fadeout>()) send_players();
}

void obj_lapportal::swallow(obj_player& player) {
    playerid = player;
    player.state = actor;
    hide(player);
    sprite_index = spr_pizzaportalend;
    image_index = 0;
    scr_soundeffect_randompitch(sfx_secretportal, 0.8, 1.2);
    scr_soundeffect(sfx_collectpizza);
    global.combotime = full_time;
    // Points are paid for the first entry alone, and the exchange marks them as paid. The sounds
    // and the full combo timer stand before it and come each time.
    if (std::exchange(global.lap_paid, true)) return;
    global.collect += lap_points;
    instance_create<obj_smallnumber>(player.x + 16, player.y).number = "3000";
}

void obj_lapportal::send_players() {
    // The entrance recognises arrivals by this door in their journey.
    targetDoor = lap_door;
    set_target();
    give_back_escape_things();
    ++global.laps;
    global.lap = true;
    tv_reset();  // the hint how to open this portal would hide the lap's banner
    darken();
}

void obj_lapportal::draw() {
    if (sprite_index != spr_pizzaportal) return draw_in_player_colors(*this);
    draw_self();
    draw::sprite(spr_lap2warning, 0, x, y + Wave(-5, 5, 0.5, 5));
}

void obj_lapportalentrance::room_start() {
    with<obj_player>([&](obj_player& player) {
        // Somebody who came by any other door is left alone; if nobody came through the lap door,
        // the entrance removes itself below.
        if (player.journey.targetDoor != lap_door) return;
        active = true;
        player.state = actor;
        place(player, *this);
        player.journey.roomstartx = x;
        player.journey.roomstarty = y;
        hide(player);
        with<obj_pizzaface>([&](obj_pizzaface& chaser) { place(chaser, player); });
    });
    if (!active) return instance_destroy(*this);
    hold_back_enemies();
}

void obj_lapportalentrance::step() {
    if (!active) return;
    // Renewed every step, so that the wait can't run out while the players are still held.
    hold_back_enemies();
    with<obj_player>([](obj_player& player) {
        player.state = actor;
        player.hsp = player.vsp = 0;
        hide(player);
    });
}

// Appear, start and disappear follow one another. The players are let go after the second, and the
// portal goes after the third.
void obj_lapportalentrance::animation_end() {
    if (sprite_index == spr_pizzaportal_appear) {
        scr_soundeffect_randompitch(sfx_secretportalspawn, 0.8, 1.2);
        sprite_index = spr_pizzaportalentrancestart;
    } else if (sprite_index == spr_pizzaportalentrancestart) {
        scr_soundeffect(sfx_secretportal);
        sprite_index = spr_pizzaportal_disappear;
        // step() would put the players back into the actor state on the next frame if this stayed
        // true.
        active = false;
        with<obj_player>([](obj_player& player) {
            player.state = normal;
            player.visible = true;
            make_room_for_partner(player);
        });
    } else {
        return instance_destroy(*this);
    }
    image_index = 0;
}

void obj_lapportalentrance::draw() { draw_in_player_colors(*this); }

// Back to the treasure

namespace {

Room room_of_treasure() {
    Room found;
    with<obj_player>([&](const obj_player& player) {
        // If both players have one, the later in the loop wins. With none the Room stays empty,
        // and the touch handler then refuses entry.
        if (player.journey.treasure_room) found = player.journey.treasure_room;
    });
    return found;
}

const OnTouch<obj_portalend, obj_player> entered([](obj_portalend& self, obj_player&) {
    // swallow() puts every player in the portal state, so player 1's state keeps further touches
    // from starting the animation again.
    if (global.panic && player1().state != portal && room_of_treasure() && !room_ends()) self.swallow();
});

}  // namespace

void obj_portalend::step() { image_alpha = global.panic ? 1 : closed; }

void obj_portalend::swallow() {
    // Everybody goes in, not just who touched it; with grav at 0 nobody is pulled down while the
    // animation plays.
    with<obj_player>([](obj_player& player) {
        player.hsp = player.grav = 0;
        player.state = portal;
        hide(player);
    });
    sprite_index = spr_pizzaportalend;
    image_index = 0;
}

void obj_portalend::animation_end() {
    // The idle portal's animation ends again and again; only the one that swallow() started leads
    // away.
    if (sprite_index != spr_pizzaportalend) return;
    with<obj_player>([](obj_player& player) {
        player.visible = true;
        // Each player takes on the portal's sprite and stays in the portal state, by which
        // obj_portalentrance knows them in the next room.
        player.sprite_index = spr_pizzaportalentrancestart;
        player.image_index = 0;
    });
    global.baddieroom.clear();
    room::go_to(room_of_treasure());
    image_speed = 0;
}

void obj_portalend::draw() { draw_in_player_colors(*this); }

void obj_portalentrance::create() {
    if (auto* camera = first<obj_camera>()) place(*camera, *this);
}

// At once, or the partner would be out of the picture, and ride along.
void obj_portalentrance::room_start() {
    // Who comes into this room any other way finds no portal.
    if (player1().state != portal) return instance_destroy(*this);
    hold_players();
}

void obj_portalentrance::hold_players() {
    with<obj_player>([&](obj_player& player) {
        if (player.state == portal) place(player, *this);  // not who is parked
    });
}

void obj_portalentrance::step() {
    if (player1().state != portal) return;
    if (auto* camera = first<obj_camera>()) place(*camera, *this);
    hold_players();
    sprite_index = spr_pizzaportalentrancestart;
}

void obj_portalentrance::animation_end() {
    // The idle sprite's animation may end first; here only the end of the one that step() sets
    // removes the portal.
    if (sprite_index == spr_pizzaportalentrancestart) instance_destroy(*this);
}
