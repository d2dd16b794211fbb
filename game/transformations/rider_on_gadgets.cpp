// What the rider does on what stands in levels: ladders, rails, balloons and ramps. He climbs and hangs
// alone; his rat waits and is back a moment after he has let go.

#include <cmath>
#include <optional>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ladders.h"
#include "game/level_objects/sounds.h"
#include "game/level_objects/timed_gates.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/transformations/brick.h"
#include "game/transformations/rider.h"

using enum actor_state;

namespace {

constexpr double no_ladder = 20;  // frames, after one was left
constexpr double climb_speed = -6, slide_speed = 10;
constexpr double drop_speed = 5, off_ladder = -9;

// He hangs with his y 8 below the rail's height. can_hang tests that very spot, so both have to
// use the same offset.
constexpr double hang_speed = 6, below_rail = 8;

// From rest the sinking speed reaches its limit of 2 after 20 frames. A faster fall is cut to 2 at
// once.
constexpr double balloon_sinks = 2, balloon_gain = 0.1, off_balloon = -20;
constexpr double no_wall_jump = 10;

constexpr double roll_friction = 1, slowest_roll = 2, slope_gain = 0.25;
constexpr double crash_back = 3, crash_up = -5;
constexpr double brick_below = 50, pushes_off_after = 5;

// Down with down held, up without
void let_go(obj_player& player, double up) {
    rider_falls(player);
    if (player.key_down) {
        player.vsp = drop_speed;
        return;
    }
    show(player, spr_player_ratmountgroundpound);
    player.jumpAnim = true;
    player.jumpstop = false;
    player.vsp = up;
}

// Ladders

void scr_player_ratmountladder(obj_player& player) {
    // Cleared every frame, so he moves only while a key is held and stays put between.
    player.movespeed = player.hsp = player.vsp = 0;
    // Renewed in each frame on the ladder, so the 20 frames count from the last one.
    player.ladderbuffer = no_ladder;
    player.sprite_index = spr_lonerozudev_ladder;
    player.image_speed = player.key_up ? 0.35 : 0;
    // Up wins if both keys are held.
    if (player.key_up) {
        player.vsp = climb_speed;
    } else if (player.key_down) {
        player.sprite_index = spr_lonerozudev_ladderdown;
        player.vsp = slide_speed;
        player.image_speed = -0.35;
    }
    // Stairs serve as a ladder here.
    const bool on_ladder = touches<obj_ladder>(player) || touches<obj_stairs>(player);
    // Jump is asked first, so it works at the foot of the ladder too. Where the ladder merely
    // ends, vsp is cleared, or he would leave with the -6 of the climb or the 10 of the slide.
    if (player.key_jump)
        let_go(player, off_ladder);
    else if (reaches_foot_of_ladder(player) || !(on_ladder || stands_on_ladder(player, spr_lonerozudev_idle)))
        rider_falls(player), player.vsp = 0;
}

// Rails

// How high the rail runs where he is
std::optional<double> rail_at(const obj_player& player) {
    std::optional<double> height;
    with_met<obj_grindrailslope>(player, player.x, player.y, [&](const obj_grindrailslope& slope) {
        const Box box = slope.bbox();
        // How far along the slope he is, from 0 at the left to 1 at the right. For a box 32 wide
        // and high with its bottom at 232, a quarter of the way gives 224 if image_xscale is
        // positive, and 208 if it is mirrored.
        const double share = (player.x - box.left) / box.width();
        if (share >= 0 && share < 1)  // or it is the one before or behind his
            height = box.bottom - box.height() * (slope.image_xscale > 0 ? share : 1 - share);
    });
    if (height) return height;
    const auto* rail = instance_place<obj_grindrail>(player, player.x, player.y);
    return rail ? std::optional<double>(rail->y) : std::nullopt;
}

// Solid ground where his body would hang rules the rail out, both for catching it and for moving
// along it.
bool can_hang(const obj_player& player, double rail) {
    return !scr_solid(player, player.x, rail + below_rail);
}

void scr_player_ratmountgrind(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    player.vsp = 0;
    // Takes 12 frames from rest to 6, and as long to stop once the keys are released.
    player.movespeed = Approach(player.movespeed, player.move * hang_speed, rider_steers);
    if (player.move != 0) player.xscale = player.move;
    player.sprite_index = player.move != 0 ? spr_lonerozudev_hangwalk : spr_lonerozudev_hang;
    player.image_speed = 0.35;

    // Asked anew each frame at his present x, so that he follows a slope up and down. Past the end
    // of the rail, or where there is no room below it, he falls.
    const auto rail = rail_at(player);
    if (player.key_jump)
        let_go(player, rider_jumps);
    else if (rail && can_hang(player, *rail))
        player.y = *rail + below_rail;
    else
        rider_falls(player);
}

// Balloons let the two down gently, and throw them up when they burst.

void scr_player_ratmountballoon(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    player.movespeed = Approach(player.movespeed, player.move * rider_walks, rider_steers);
    if (player.move != 0) player.xscale = player.move;
    player.vsp = std::min(player.vsp + balloon_gain, balloon_sinks);
    player.sprite_index = spr_player_ratmountballoon;
    player.image_speed = 0.35;
    // The balloon bursts when the count runs out or when he jumps, whichever is first. With a
    // buffer of 0 it bursts in the first frame.
    if (player.balloonbuffer > 0) --player.balloonbuffer;
    if (player.balloonbuffer > 0 && !player.key_jump) return;

    player.input_buffer_jump_negative = no_wall_jump;
    scr_soundeffect(sfx_balloonpop);
    create_particle(player.x, player.y, particle_balloonjump);
    show(player, spr_player_ratmountballoonend1);
    player.jumpAnim = player.jumpstop = true;
    // Replaces the sinking speed instead of adding to it, so the throw is the same however he was
    // falling. It is nearly twice his own jump of -11.
    player.vsp = off_balloon;
    player.state = ratmountjump;
}

// Rolling, and off ramps

void scr_player_ratmounttrickjump(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    player.image_speed = 0.35;
    // The ground is ignored until the buffer is used up, so touching it right after take-off
    // doesn't end the jump.
    if (player.ramp_buffer > 0) {
        --player.ramp_buffer;
    } else if (player.grounded) {
        play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
        show(player, spr_player_ratmountland);
        player.landAnim = true;
        // Here movespeed has no sign of its own and xscale gives the direction, while ratmount
        // wants the sign in it. Facing left at 9 he goes on with -9; without this he would turn
        // round on landing.
        player.movespeed = player.hsp;
        player.state = ratmount;
    }
}

// A timed gate stops him by mere touch. Walls count only ahead, and not where a rollblock or a
// rattumble is in the way.
bool crashes(const obj_player& player) {
    return touches<obj_timedgate>(player) ||
           (is_walled(player, player.hsp) && !meets<obj_rollblock>(player, player.hsp) &&
            !meets<obj_rattumble>(player, player.hsp));
}

// Up and jump: off the rat's back, and it goes through the floor.
void drop_brick(obj_player& player) {
    leave_effect(player, kind_of<obj_ratmountgroundpound>).y += brick_below;
    // The ground pound state gives up as soon as it sees brick set, so the jump would never come.
    player.brick = false;
    player.movespeed = player.hsp;
    // push_off holds him in place while this runs down, then throws him up.
    player.rozudevkicktimer = pushes_off_after;
    show(player, spr_lonerozudev_jumpstart);
    player.image_speed = 0.35;  // or it would run backwards like the roll, and be over at once
    player.state = ratmountgroundpound;
}

void scr_player_ratmounttumble(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.xscale * player.movespeed;
    player.sprite_index = spr_player_ratmountwalljump;
    // Negative, so the wall jump's frames play in reverse, and faster the faster he rolls: at 12
    // it is -0.8.
    player.image_speed = -player.movespeed / 15;
    // The roll lasts as long as attack is held. Released at 12, it needs 10 frames to come down to
    // 2, where it ends.
    if (!player.key_attack) player.movespeed = Approach(player.movespeed, 0, roll_friction);
    if (player.hsp != 0) scr_player_addslopemomentum(player, slope_gain, slope_gain);
    // Comes before the tests below, so that a jump pressed in this frame can count in jump_waits.
    remember_jump(player);
    cut_jump(player, 10);

    // The order decides: leaving the rat goes before a crash, a crash before slowing to a stop,
    // and a plain jump comes last and only from the ground.
    if (player.key_jump && player.key_up && player.brick) {
        drop_brick(player);
    } else if (crashes(player)) {
        player.movespeed = crash_back;
        player.vsp = crash_up;
        player.state = ratmounthurt;
    } else if (std::abs(player.hsp) <= slowest_roll) {
        // Gives the speed its sign for ratmount, as after a trick jump: rolling left at 2 becomes
        // -2.
        player.movespeed = player.hsp;
        player.state = ratmount;
    } else if (jump_waits(player) && player.grounded) {
        burst(player, particle_jumpcloud);
        play_own(player, sfx_jump, sfx_VIZUZ_jump);
        player.jumpstop = false;
        player.vsp = rider_jumps;
    }
}

}  // namespace

bool came_from_above(const obj_player& player, double rail) {
    // Takes this frame's movement off his feet. With the rail at 200, y at 205 after 175 and his
    // feet now at 225, they were at 195, so he came from above although his y is already past the
    // rail.
    const double feet_before = player.bbox_bottom() - (player.y - player.yprevious());
    return player.y < rail || feet_before < rail;
}

void hang_on_rail(obj_player& player) {
    // He catches on only if he isn't hanging already, his feet have reached the rail and there is
    // room under it. The height is that at his x, so sloping rails work too.
    const auto rail = rail_at(player);
    if (player.state == ratmountgrind || !rail || !came_from_above(player, *rail) ||
        player.bbox_bottom() < *rail || !can_hang(player, *rail))
        return;
    send_brick_away(player);
    // The grind state sets hsp from movespeed, so he keeps the speed and direction that he came
    // with.
    player.movespeed = player.hsp;
    // Set at once, so that the next frame finds him at the height where the grind state keeps him.
    player.y = *rail + below_rail;
    player.state = ratmountgrind;
}

namespace {

const PlayerState states[] = {
    {ratmountladder, scr_player_ratmountladder},
    {ratmountgrind, scr_player_ratmountgrind},
    {ratmountballoon, scr_player_ratmountballoon},
    {ratmounttumble, scr_player_ratmounttumble, kills | rams},
    {ratmounttrickjump, scr_player_ratmounttrickjump},
};

}  // namespace
