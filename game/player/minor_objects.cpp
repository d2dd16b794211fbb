/*
 * Runs small objects around the players: the screen of a rescue, a boom box with its notes, and a
 * marker that records the starting place. While its alarm counts down, the screen holds the
 * players in the actor state; alarm_rings() then frees them, puts them in place and plays the
 * static backwards until step() destroys the object. With playerid empty, nobody is moved back to
 * the start of the room. The boom box lasts as long as some player shows the dance sprite.
 */
#include "game/player/minor_objects.h"

#include <cmath>

#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/coop.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/escape.h"
#include "runtime/draw.h"
#include "runtime/random.h"

namespace {

constexpr int picture_frames = 80;
constexpr double static_speed = 0.35;
constexpr double note_fade = 0.01;
constexpr int closest_to_wall = 16;

void hold_players() {
    with_players([](obj_player& player) {
        player.state = actor_state::actor;
        player.hsp = player.vsp = 0;
    });
}

void go_back(obj_player& player) {
    player.x = player.journey.roomstartx;
    player.y = player.journey.roomstarty;
}

void send_ghosts_home() {
    with<obj_ghostfollow>([](obj_ghostfollow& ghost) {
        ghost.x = ghost.xstart;
        ghost.y = ghost.ystart;
    });
}

}  // namespace

// The rescue: static comes in, the picture stays, and the static goes out while the player is back in play.

void obj_technicaldifficulty::create() {
    depth = -100;
    hold_players();
    send_ghosts_home();
    alarm[0] = picture_frames;
}

void obj_technicaldifficulty::step() {
    // The index runs on while the static is hidden, to about 28 after 80 frames, so alarm_rings()
    // has to set it to the last frame before it counts down.
    static_index += static_speed * static_dir;
    if (alarm[0] > 0) hold_players();
    if (!use_static) return;
    if (static_dir > 0 && std::floor(static_index) >= frame_count(spr_tvstatic) - 1) {
        use_static = false;
        send_ghosts_home();
    } else if (static_dir < 0 && static_index <= 0) {
        instance_destroy(*this);
    }
}

void obj_technicaldifficulty::alarm_rings(int) {
    use_static = true;
    static_index = frame_count(spr_tvstatic) - 1;
    static_dir = -1;
    with<obj_player>([&](obj_player& player) {
        if (player.state != actor_state::actor) return;
        let_steer(player);
        push_out_of_wall(player);  // the partner may have been in a tube
    });
    if (playerid) {
        go_back(*playerid);
        // This check comes before the partner is placed, since he is put beside player1() and
        // would otherwise land next to someone below the room.
        if (player1().bbox_bottom() >= room::height())
            go_back(player1());  // he was falling after his partner
        // Whoever of the two fell, they go on together.
        if (obj_player2* partner = first<obj_player2>(); partner && is_present(*partner)) {
            stand_beside(*partner, player1());
            make_room_for_partner(*partner);
        }
    }
    send_ghosts_home();
}

void obj_technicaldifficulty::draw_gui() {
    draw::sprite(spr_technicaldifficulty_bg, 0, 0, 0);
    draw::sprite(sprite, 0, 300, 352);
    if (use_static) draw::sprite(spr_tvstatic, static_index, 0, 0);
}

void obj_beatbox::create() {
    sprite_index = spr_beatbox;
    image_speed = 0.35;
    vsp = -11;
    // Its dancer fits closer to a wall, where it would hang in the air.
    for (const int side : {-1, 1}) {
        // The left side is tried first. If that frees the box, the second pass returns here; five
        // steps to the left, for example, take 5 from x.
        if (!scr_solid(*this, x, y)) return;
        if (const int steps = try_solid(*this, side, 0, closest_to_wall); steps > 0) x += side * steps;
    }
}

void obj_beatbox::step() {
    const bool danced_to =
        any_player([](const obj_player& player) { return player.sprite_index == player.spr_breakdance; });
    if (danced_to) return scr_collide(*this);
    instance_create<obj_genericpoofeffect>(x, y);
    instance_destroy(*this);
}

void obj_notes::create() {
    sprite_index = spr_notes;
    image_index = irandom_range(0, image_number() - 1);
    image_speed = 0;
    vspeed = -1;
    depth = player1().depth + 10;
}

void obj_notes::step() {
    // From full opacity a note lasts about 100 frames and rises about 100 pixels, at one pixel a
    // frame.
    image_alpha -= note_fade;
    if (image_alpha <= 0) instance_destroy(*this);
}

void obj_controller::game_start() {
    const obj_player& leader = player1();
    with<obj_player>([&](obj_player& player) {
        player.journey.player_x = leader.xstart;
        player.journey.player_y = leader.ystart;
    });
}
