// Players and bombs: carrying one, running about with one that is lit, and being thrown through the air by
// one

#include "game/transformations/bomb.h"

#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/blocks.h"
#include "game/player/controllers.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/presentation/sounds.h"
#include "game/transformations/form_moves.h"

using enum actor_state;

namespace {

constexpr double jump_speed = -11;

// Carrying
constexpr double carrying_speed = 8, gains_speed = 0.5;
constexpr double throw_up = -20, throw_ahead = 9, throw_arc = -11;
constexpr double throw_up_from = 3;  // frame of its animation

// Running with a lit one
constexpr double fuse_burns = 0.5, fuse_warns = 20;
constexpr double top_run = 8, run_gains = 0.2;
constexpr double thrown_away = 8;
constexpr int free_place = 78;  // pixels back to where the bomb fits
constexpr int no_blink = 2, safe = 120, hurt_lasts = 60, safe_after = 60;

// Thrown through the air
constexpr double top_flight = 25, flight_gains = 0.5, rise = 11;
constexpr double enemies_hop = -7;

// Carrying one overhead

// Some take it out of their partner's hands.
obj_pizzagoblinbomb* carried_bomb(const obj_player& player) {
    // bombgrabID has to refer to an obj_pizzagoblinbomb, as the cast does not check it. A bomb
    // whose playerid is somebody else counts as none, which sends the player back to normal.
    auto* bomb = static_cast<obj_pizzagoblinbomb*>(player.bombgrabID.get());
    return bomb && bomb->playerid.get() == &player ? bomb : nullptr;
}

// dir holds the facing of the last call. A difference sets the speed back, also when direction is
// 0 and xscale was changed elsewhere, as scr_player_bombdelete does.
void turn_with(obj_player& player, double direction, double new_speed) {
    if (direction != 0) player.xscale = direction;
    if (player.dir == player.xscale) return;
    player.dir = player.xscale;
    player.movespeed = new_speed;
}

bool throws(const obj_player& player) {
    return shows(player, {player.spr_uppercutfinishingblow, player.spr_throw});
}

void walk_carrying(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = throws(player) ? 0 : player.move * player.movespeed;
    // hsp is still 0 in the first frame of a walk, so the turn comes one frame late. Standing,
    // facing right and pressing left: frame one gives hsp 0 and movespeed 0.5; frame two gives
    // -0.5, turns, sets movespeed to 0 and adds 0.5 again.
    turn_with(player, sign(player.hsp), 0);

    remember_jump(player);
    if (player.grounded) player.jumpstop = false;
    if (player.vsp < 0.5) halve_jump(player);

    player.image_speed = 0.35;
    if (ended(player, player.spr_haulingstart)) player.sprite_index = player.spr_haulingidle;
    if (player.move == 0)
        player.movespeed = 0;
    else if (player.movespeed != carrying_speed)
        player.movespeed += player.movespeed < carrying_speed ? gains_speed : -gains_speed;
}

// Leaves the state alone: both sprites make throws() true, so from the next frame the player has
// no sideways speed until the last frame of the animation. Upward, the bomb leaves at -20 and goes
// straight up.
void throw_carried(obj_player& player, obj_pizzagoblinbomb& bomb) {
    bomb.let_go();
    if (player.key_up) {
        player.sprite_index = player.spr_uppercutfinishingblow;
        player.image_index = throw_up_from;
        bomb.vsp = throw_up;
        bomb.hsp = 0;
    } else {
        show(player, player.spr_throw);
        bomb.movespeed = throw_ahead;
        bomb.vsp = throw_arc;
    }
}

void scr_player_bombgrab(obj_player& player) {
    walk_carrying(player);
    obj_pizzagoblinbomb* bomb = carried_bomb(player);
    if (!bomb) {  // it went off, in the hands or after the throw
        player.state = normal;
        return;
    }

    if (throws(player)) {
        if (player.on_last_frame()) player.state = normal;
        return;
    }
    if (player.sprite_index == player.spr_haulingstart) return;

    // In the air just the walking and standing poses give way to the falling one, so that the jump
    // pose set below plays to its end.
    if (player.grounded)
        player.sprite_index = player.hsp != 0 ? player.spr_haulingwalk : player.spr_haulingidle;
    else if (shows(player, {player.spr_haulingwalk, player.spr_haulingidle}))
        player.sprite_index = player.spr_haulingfall;
    if (jump_waits(player) && player.grounded && player.vsp > 0) {
        player.vsp = jump_speed;
        forget_jump(player);
        show(player, player.spr_haulingjump);
    }
    if (ended(player, player.spr_haulingjump)) player.sprite_index = player.spr_haulingfall;

    if (player.key_slap2) {
        throw_carried(player, *bomb);
    } else if (player.key_down && player.grounded) {
        player.state = normal;
        bomb->let_go();
    }
}

// Through the air

void break_metal(const obj_player& player, double dx, double dy) {
    if (auto* block = instance_place<obj_metalblock>(player, player.x + dx, player.y + dy))
        instance_destroy(*block);
}

void scr_player_bombpepside(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    // Set to 0 each frame, so the flight stays level. From a standstill it would take 50 frames at
    // 0.5 to reach 25.
    player.vsp = 0;
    if (player.movespeed < top_flight) player.movespeed += flight_gains;
    forget_moves(player);
    break_metal(player, player.hsp, 0);

    const double ahead = sign(player.hsp);
    // Something solid ahead ends the flight only if it does not give way: metal blocks,
    // destructibles and what chases_rats accepts are flown into without a slam.
    if (!scr_solid(player, player.x + player.xscale, player.y) ||
        !(wall_at(player, ahead) || is_wedged(player)) || meets<obj_metalblock>(player, ahead) ||
        meets<obj_destructibles>(player, ahead) || chases_rats(player, ahead))
        return;
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    shake_room();
    slam_into_wall(player, 2.5, 3);
    instance_create<obj_bumpeffect>(player.x + 10, player.y + 10);
}

void shake_with_slam(obj_player& player) {
    camera_shake(10, 30);
    shake_enemies([](obj_baddie& enemy) {
        enemy.image_index = 0;
        enemy.vsp = enemies_hop;
    });
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
}

void hit_ceiling(obj_player& player) {
    player.pizzapepper = 0;
    if (player.sprite_index == spr_player_supersidejump)
        player.sprite_index = spr_player_supersidejumpland;
    else if (shows(player, {player.spr_superjump, player.spr_superspringplayer}))
        player.sprite_index = player.spr_superjumpland;
    player.image_index = 0;
    player.state = sjumpland;
    shake_with_slam(player);
}

bool is_stopped(const obj_player& player, double dy) {
    return scr_solid(player, player.x, player.y + dy) && !meets<obj_destructibles>(player, 0, dy);
}

void scr_player_bombpepup(obj_player& player) {
    player.image_speed = 0.35;
    // bombup_dir is -1 for up and 1 for down, so vsp is -11 or 11, set anew each frame.
    player.vsp = player.bombup_dir * rise;
    player.hsp = 0;
    forget_moves(player);

    break_metal(player, 0, player.vsp);
    if (is_stopped(player, -1)) {
        hit_ceiling(player);
    } else if (player.bombup_dir == 1 && is_stopped(player, 1)) {
        show(player, player.spr_bodyslamland);
        player.state = freefallland;
        shake_with_slam(player);
    }
}

// Running with a lit one

bool runs_lit(const obj_player& player) {
    return shows(player, {player.spr_bombpeprun, player.spr_bombpeprunabouttoexplode});
}

void run_lit(obj_player& player) {
    if (!runs_lit(player)) {
        player.hsp = player.movespeed = 0;
        return;
    }
    if (player.movespeed <= top_run) player.movespeed += run_gains;
    player.move = held_direction(player);
    // turn_at_wall creates an obj_bumpeffect. While one exists the held key does not turn the
    // player, who would otherwise run straight back into the wall. Without a key held the run goes
    // on.
    if (player.grounded && player.move != 0 && !instance_exists<obj_bumpeffect>())
        player.xscale = player.move;
    player.hsp = std::floor(player.xscale * player.movespeed);
    // The fuse loses 0.5 a frame, so the warning shows from 19.5 to 0.5, which is 39 frames; in
    // the next one the timer is 0 and burn_down sets the bomb off.
    if (player.bombpeptimer < fuse_warns && player.bombpeptimer != 0)
        player.sprite_index = player.spr_bombpeprunabouttoexplode;
}

void burn_down(obj_player& player) {
    if (ended(player, player.spr_bombpepend)) {
        // Replaces the longer protection that scr_player_bombpep set earlier in this frame: 60
        // instead of 120, counted from here as the state ends.
        player.alarm[obj_player::blinks_off] = no_blink;
        player.alarm[obj_player::protection_ends] = safe_after;
        player.hurted = true;
        player.state = normal;
        show(player, player.spr_idle);
    }
    // Asking for the warning sprite makes the bomb go off once, since the sprite changes right
    // away. It also keeps set_off_bomb, which starts with timer 0 and the end sprite, from causing
    // a second explosion here.
    if (player.bombpeptimer == 0 && player.sprite_index == player.spr_bombpeprunabouttoexplode) {
        player.hurted = true;
        instance_create<obj_bombexplosion>(player.x, player.y);
        rumble(player, 1, 0.9);
        player.sprite_index = player.spr_bombpepend;
    }
    // Steps of 0.5 are exact, so a timer that starts at a multiple of 0.5 hits 0 exactly, as the
    // comparisons above need.
    if (player.bombpeptimer > 0) player.bombpeptimer -= fuse_burns;
}

void turn_at_wall(obj_player& player) {
    if (player.hsp == 0 || !wall_in_front(player)) return;
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
    player.xscale = -player.xscale;
    rumble(player, 0.2, 0.4);
}

void throw_lit(obj_player& player) {
    // burn_down may have ended the state earlier in this frame, hence the test for bombpep.
    if (!player.key_slap2 || player.state != bombpep ||
        shows(player, {player.spr_bombpepintro, player.spr_bombpepend}))
        return;
    show(player, player.spr_throw);
    player.hsp = player.movespeed = player.bombpeptimer = 0;
    player.state = taunting;
    auto& bomb = instance_create<obj_pizzagoblinbomb>(player.x + 50 * player.xscale, player.y);
    bomb.image_xscale = player.xscale;
    bomb.movespeed = thrown_away;
    bomb.vsp = throw_arc;
    // 50 pixels ahead may lie inside a wall. The bomb is then moved back towards the player by as
    // many pixels as it needs, 78 at most.
    if (const int back = try_solid(bomb, -player.xscale, 0, free_place); back > 0)
        bomb.x -= back * player.xscale;
}

void scr_player_bombpep(obj_player& player) {
    // Renewed each frame, so none of the three runs out as long as the bomb is lit.
    player.alarm[obj_player::hurt_ends] = hurt_lasts;
    player.alarm[obj_player::protection_ends] = safe;
    player.alarm[obj_player::blinks_off] = no_blink;
    player.hurted = true;

    remember_jump(player);
    if (player.vsp < 0.5) halve_jump(player);
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
    player.mach2 = 0;
    player.landAnim = false;
    if (ended(player, player.spr_bombpepintro)) player.sprite_index = player.spr_bombpeprun;

    run_lit(player);
    burn_down(player);
    turn_at_wall(player);
    if (jump_waits(player) && player.grounded && player.hsp != 0) player.vsp = jump_speed;
    player.image_speed = player.movespeed < 4 ? 0.35 : player.movespeed < 8 ? 0.45 : 0.6;
    throw_lit(player);
    if (player.hsp != 0) kick_up_cloud(player, kind_of<obj_dashcloud>);
}

// Walking with one that deletes a save file

void scr_player_bombdelete(obj_player& player) {
    constexpr double slow_start = 2, walk = 5;
    player.image_speed = 0.35;
    player.hsp = player.move * player.movespeed;  // as the keys were in the last frame
    player.sprite_index = player.spr_bombpeprun;
    player.move = held_direction(player);
    // Compares with the facing set below in the last frame. After a turn the speed drops to 2 and
    // grows to 2.5 in the same frame.
    turn_with(player, 0, slow_start);
    if (player.move == 0) {
        player.movespeed = 0;
    } else {
        player.xscale = player.move;
        if (player.movespeed < walk) player.movespeed += 0.5;
        // A speed from 5 up to 6 snaps to 5. A faster one first loses 0.1 a frame: 6.25 takes
        // three frames to fall below 6 and is 5 in the next.
        if (std::floor(player.movespeed) == walk) player.movespeed = walk;
    }
    if (player.movespeed > walk) player.movespeed -= 0.1;

    if (!player.key_slap2) return;
    player.state = normal;
    auto& bomb = instance_create<obj_bomb>(player.x, player.y);
    bomb.hsp = player.xscale * 10;
    bomb.vsp = -8;
}

const PlayerState states[] = {{bombgrab, scr_player_bombgrab, other_form},
                              {bombpepside, scr_player_bombpepside, other_form | rams | turned_by_springs},
                              {bombpepup, scr_player_bombpepup, other_form},
                              {bombpep, scr_player_bombpep, other_form | attacks | handless | slips_away},
                              {bombdelete, scr_player_bombdelete}};

}  // namespace

// Joins bombpep at its end phase, from whatever state the player was in: the explosion is made
// here, and burn_down just waits for the end of the animation.
void set_off_bomb(obj_player& player, int pad) {
    instance_create<obj_bombexplosion>(player.x, player.y);
    GamepadSetVibration(pad, 1, 1, 0.9);
    player.hurted = true;
    player.vsp = -4;
    show(player, player.spr_bombpepend);
    player.state = bombpep;
    player.bombpeptimer = 0;
}

// Lobs one bomb at a time

namespace {

SPRITE(spr_noisebombspawner);

struct obj_noisebombspawner : Instance {
    OBJECT(obj_noisebombspawner, Instance)
    obj_noisebombspawner() { drawn_as(*this, spr_noisebombspawner); }

    void step() override {
        constexpr double release = 2;  // frame of its animation
        // At an image speed of 0.35 frame 2 lasts about three steps; the flag keeps it to one
        // bomb.
        if (std::floor(image_index) == release && canthrowbomb) {
            auto& bomb = instance_create<obj_bomb>(x + 10 * image_xscale, y - 20);
            bomb.hsp = image_xscale * 4;
            bomb.vsp = -5;
            bomb.drop = true;
            canthrowbomb = false;
        }
        // While a bomb is out, the animation runs to its last frame and stops there until the
        // flag, renewed below, is true again.
        image_speed = !canthrowbomb && on_last_frame() ? 0 : 0.35;
        canthrowbomb = !instance_exists<obj_bomb>() && player1().state != bombpep;
    }

  private:
    bool canthrowbomb = true;
};

}  // namespace
