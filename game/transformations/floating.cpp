// Hung up, held or carried through the air: balloons, bubbles, webs, hooks and the cheese hand

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/sprites.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/hazards.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double jump_speed = -11;

constexpr double balloon_lift = -5, balloon_speed = 6, balloon_steering = 0.35;
constexpr double balloon_above = 20;

constexpr double bubble_lift = -14, bubble_gain = 0.5, bubble_speed = 8;
constexpr double off_ceiling = 8, off_wall = 0.8;
constexpr double bubble_grows = 0.12;

constexpr double held_speed = 4, held_steering = 0.25, held_drift = 0.1, held_slows_above = 14;
constexpr double string_speed = 8;

// Leaves the sprite and the sideways speed to the caller.
void jump_off(obj_player& player) {
    player.state = jump;
    player.vsp = jump_speed;
    player.jumpstop = false;
}

// Whoever steers in the air goes by the facing, and would lose his speed to the side that he hasn't faced.
void fall_on(obj_player& player) {
    face_the_way_it_flies(player);
    player.dir = player.xscale;
    player.state = jump;
}

void face_held_direction(obj_player& player) {
    player.move = held_direction(player);
    // With nothing held the facing stays, as an xscale of 0 would leave no direction at all.
    if (player.move != 0) player.xscale = player.move;
}

// Under a balloon

void pop(obj_player& player, Sprite sprite, bool jumps) {
    create_particle(player.x, player.y - balloon_above, particle_genericpoof);
    instance_create<obj_balloongrabbableeffect>(player.x, player.y - balloon_above);
    // Turns the signed speed into one that goes by the facing, which the state jump needs.
    fall_on(player);
    player.sprite_index = sprite;
    player.jumpAnim = jumps;
}

// movespeed has a sign here. It becomes hsp before it is steered, so what is held shows one frame
// later.
void scr_player_balloon(obj_player& player) {
    player.sprite_index = spr_player_ratballoon;
    player.hsp = player.movespeed;
    player.move = held_direction(player);
    // Set in every frame, so the rise is steady and no fall can build up.
    player.vsp = balloon_lift;
    // From full speed one way to full speed the other, 12 in steps of 0.35, takes 35 frames.
    player.movespeed = Approach(player.movespeed, player.move * balloon_speed, balloon_steering);
    if (meets<obj_solid>(player, player.hsp) && !meets<obj_slope>(player, player.hsp)) player.movespeed = 0;

    if (player.balloonbuffer > 0) --player.balloonbuffer;
    // Asked before the time is up, so a press in the last frame still gives a jump. Who lets the
    // time run out keeps the lift of -5 for a start.
    if (player.key_jump) {
        pop(player, player.spr_jump, true);
        player.image_index = 0;
        // After pop(), which sets the state but gives no lift.
        jump_off(player);
    } else if (player.balloonbuffer <= 0) {
        pop(player, player.spr_fall, false);
    }
}

// In an anti-gravity bubble

void throw_drops(const obj_player& player, int count) {
    for (; count > 0; --count) fling_debris(player.x, player.y, spr_bubbledrop);
}

// Who is pressed against a wall bumps into it every other frame.
void bump() { play_if_silent({sfx_antigravbump1, sfx_antigravbump2}); }

void scr_player_antigrav(obj_player& player) {
    player.sprite_index = player.spr_currentplayer;
    player.move = held_direction(player);
    player.hsp = Approach(player.hsp, player.move * bubble_speed, bubble_gain);
    // The other way round from the balloon: hsp is what is carried on, and movespeed follows, so
    // that fall_on finds the right speed when the player leaves.
    player.movespeed = player.hsp;
    if (player.vsp > bubble_lift) player.vsp -= bubble_gain;
    if (player.key_jump) {
        // There is no return, so the ceiling and the walls are still looked at in this frame and
        // may change the speed he leaves with.
        fall_on(player);
        player.sprite_index = player.spr_machfreefall;
        scr_soundeffect(sfx_antigravleave);
    }
    // One pixel above is enough. Blocks that can be destroyed don't count as a ceiling.
    if (scr_solid(player, player.x, player.y - 1) && !meets<obj_destructibles>(player, 0, -1)) {
        audio::stop(sfx_antigrav1);
        audio::stop(sfx_antigrav2);
        bump();
        // Thrown down at 8, he loses 0.5 a frame to the bubble: by that alone it takes 16 frames
        // to stop and 44 to rise at -14 again.
        player.vsp = off_ceiling;
        throw_drops(player, 1);
    }
    // ahead keeps the speed from before the bump, as hsp is changed below.
    if (const double ahead = player.hsp;
        meets<obj_solid>(player, ahead) && !meets<obj_slope>(player, ahead) &&
        !meets<obj_ratblock>(player, ahead) && !meets<obj_destructibles>(player, ahead)) {
        bump();
        // Back with four fifths of the speed: 8 to the right becomes 6.4 to the left.
        player.hsp = -ahead * off_wall;
        throw_drops(player, 3);
    }
    // Faster the faster he goes up or down: 14 gives about 0.93.
    player.image_speed = std::abs(player.vsp) / 15;
}

// In a spider's web

void scr_player_spiderweb(obj_player& player) {
    player.hsp = player.vsp = player.movespeed = 0;
    player.sprite_index = player.spr_fall;
    player.image_speed = 0.35;
    face_held_direction(player);
    // The cast checks nothing, so webID may hold only an obj_spiderweb or be empty.
    auto* web = static_cast<obj_spiderweb*>(player.webID.get());
    if (web) {
        // Pinned to the web in every frame. The web may hang close to a wall, so he is pushed out
        // after that.
        player.x = web->x;
        player.y = web->y;
        push_out_of_wall(player);
    }
    const bool torn = web && !web->active;  // by the partner, who was in it, too
    // Without a web torn is false, so he hangs on until he jumps. A web torn by somebody else
    // frees him without a press.
    if (!player.key_jump && !torn) return;
    if (web && !torn) web->tear();
    jump_off(player);
    show(player, player.spr_jump);
    player.jumpAnim = true;
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
}

// In the cheese hand, which alone lets go

void scr_player_stringfall(obj_player& player) {
    if (player.stringid) {
        player.sprite_index = player.spr_mrpinch;
        player.move = held_direction(player);
        player.movespeed = Approach(player.movespeed, player.move * held_speed,
                                    player.move != 0 ? held_steering : held_drift);
        // Comes on top of the step above: from 20 with a direction held, 0.25 and 0.5 make 19.25,
        // and with none 0.1 and 0.5 make 19.4. A fast arrival thus slows soon to 14, then gently.
        if (std::abs(player.movespeed) > held_slows_above)
            player.movespeed = Approach(player.movespeed, 0, 0.5);
    } else {
        player.state = jump;  // gone, and nobody else would
    }
    // After steering, so here what is held counts in the same frame.
    player.hsp = player.movespeed;
}

// Nothing in the game puts a player into these.

void scr_player_stringjump(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    player.move = held_direction(player);
    // Against the facing the speed is used up first, and he turns in the frame after it reaches 0.
    if (player.move == -player.xscale) {
        if (player.movespeed > 0) {
            player.movespeed = Approach(player.movespeed, 0, 0.5);
        } else {
            player.xscale = player.move;
            player.movespeed = 0;
        }
    } else if (player.move == player.xscale && player.movespeed < string_speed) {
        player.movespeed = Approach(player.movespeed, string_speed, 0.25);
    }
    if (meets<obj_solid>(player, sign(player.hsp))) player.movespeed = 0;
    // Grounded alone would end it in the frame of take-off; he has to be coming down as well.
    if (!player.grounded || player.vsp <= 0) return;
    player.state = normal;
    player.landAnim = true;
    player.sprite_index = player.spr_land;
    create_particle(player.x, player.y, particle_landcloud);
}

void scr_player_stringfling(obj_player& player) {
    player.sprite_index = player.spr_mrpinch;
    // Uses the direction and speed left by the frame before. After the first frame that is 2 to
    // the side held, or 0 with none.
    player.hsp = player.move * player.movespeed;
    player.movespeed = player.vsp = 2;
    face_held_direction(player);
}

void scr_player_hook(obj_player& player) {
    // No other way out: the state is left only by a jump.
    if (!player.key_jump) return;
    jump_off(player);
    show(player, player.spr_jump);
}

const PlayerState states[] = {
    {balloon, scr_player_balloon},
    {antigrav, scr_player_antigrav, kills | butts},
    {spiderweb, scr_player_spiderweb},
    {stringfall, scr_player_stringfall},
    {stringjump, scr_player_stringjump},
    {stringfling, scr_player_stringfling},
    {hook, scr_player_hook},
};

}  // namespace

// The popped balloon, on its way

obj_balloongrabbableeffect::obj_balloongrabbableeffect() : dir(choose(-1.0, 1.0)) {
    drawn_as(*this, spr_balloongrabbableeffect);
}

// The first puff comes after 10 steps, and each ring then sets the next 2 steps later.
void obj_balloongrabbableeffect::create() { alarm[0] = 10; }

void obj_balloongrabbableeffect::alarm_rings(int) {
    create_particle(x, y + 20, particle_stepcloud);
    alarm[0] = 2;
}

void obj_balloongrabbableeffect::step() {
    // From full size it takes about 50 steps. Approach ends exactly on 0, so the test below is met
    // and the balloon goes.
    image_xscale = image_yscale = Approach(image_xscale, 0, 0.02);
    if (image_xscale == 0) return instance_destroy(*this);
    if (--randombuffer <= 0) {
        // Both ends are included: a new direction after 5 to 22 steps, and a turning speed of 3 to
        // 10.
        randombuffer = 10 + irandom_range(-5, 12);
        dir = choose(-1.0, 1.0);
        dir_spd = 6 + irandom_range(-3, 4);
    }
    dir2 += dir_spd * dir;
    constexpr double upright = 90;
    // image_angle counts from upright, but a heading from the right, so 90 is added for the turn
    // and taken off again. dir2 runs ahead, and the balloon follows it by a step of 4.
    const double heading = angle_rotate(upright + image_angle, dir2, 4);
    image_angle = heading - upright;
    // Upright, the cosine is 0 and it goes straight up. Leaning to a heading of 60, it moves 1
    // pixel to the side of dir.
    x += 2 * dir * std::cos(heading * degrees);
    y -= 10;
}

// The bubble around a player

void obj_antigravbubble::end_step() {
    const obj_player* player = playerid.get();
    // A hit stop or a taunt only interrupts the floating, so the bubble must last through both.
    // For the taunt, the stored state tells whether he was floating before.
    const bool inside = player && (is_any(player->state, antigrav, hitstop) ||
                                   (player->state == taunting && player->tauntstoredstate == antigrav));
    if (!inside) return instance_destroy(*this);
    // In the end step, when the player has moved, so the bubble doesn't trail behind him.
    x = player->x;
    y = player->y;
    // With the player's mask, the portal tests below go by his shape and not by that of the
    // bubble.
    mask_index = player->mask_index;
    xs = Approach(xs, 1, bubble_grows);
    image_xscale = image_yscale = xs;
    visible = player->visible && !touches<obj_secretportal>(*this) && !touches<obj_secretportalstart>(*this);
}

void obj_antigravbubble::destroyed() { create_particle(x, y, particle_bubblepop); }
