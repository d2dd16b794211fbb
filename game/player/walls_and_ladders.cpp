// Up walls and ladders: the wall run, the N_POGO character's hold on a wall, and climbing

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ladders.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/progression/hallways.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

// The wall run
constexpr double climb_gain = 0.15, top_climb_speed = 20;
constexpr double slide_gain = 0.2, crazy_slide_gain = 0.4;  // to the run, while it slides down the wall
constexpr double winded_by_wall = 200;
// Given as railmovespeed, since movespeed is zeroed at the same time.
constexpr double push_off_speed = 6;  // away from the wall, when it lets go
constexpr double least_speed_over_top = 6;
constexpr double ledge_height = 32;
constexpr double dust_at_feet = 43;

constexpr double wall_jump = -11, speed_after_jump = 10;
constexpr double tf_wall_jump = -9, tf_run = 35, tf_full_run = 100;  // the TF character counts its run

constexpr double off_touched_wall = -10, spring_off_wall = -19;  // the N_POGO character

constexpr double climb_speed = -6, climb_down_speed = 10;
constexpr double jump_off_ladder = -9, drop_off_ladder = 5;
constexpr double no_ladder = 20;  // frames in which ladders don't catch it again

// Looks 12 pixels up as well, so a hallway just overhead already counts.
bool in_hallway(const obj_player& player) {
    return meets<obj_verticalhallway>(player, 0, 0) || meets<obj_verticalhallway>(player, 0, -12);
}

// wallspeed is positive upwards and vsp negative, hence the sign. At 6 he climbs 6 pixels in this
// frame and has 6.15 for the next; the gain stops once 20 is reached.
void speed_up(obj_player& player) {
    player.vsp = -player.wallspeed;
    if (player.wallspeed < top_climb_speed) player.wallspeed += climb_gain;
    // Below 0 he slides down, and what he loses in height is added to his run.
    if (player.wallspeed < 0) player.movespeed += player.mach4mode ? crazy_slide_gain : slide_gain;

    player.sprite_index = player.vsp < -5 ? player.spr_machclimbwall : player.spr_clingwall;
    if (player.skateboarding) {
        // The skateboard doesn't slide down: as soon as it would, it climbs again at 6.
        if (player.wallspeed < 0 && player.character != N_POGO) player.wallspeed = 6;
        player.sprite_index = player.spr_clownwallclimb;
    }
}

// grabclimbbuffer gives a few frames in which he holds on without attack. The skateboard never
// lets go here.
void let_go(obj_player& player) {
    if (player.grabclimbbuffer > 0) --player.grabclimbbuffer;
    if (player.key_attack || player.skateboarding || player.grabclimbbuffer > 0) return;
    player.state = normal;
    player.movespeed = 0;
    player.railmovespeed = push_off_speed;
    // Away from the wall, as he still looks at it.
    player.raildir = -player.xscale;
}

// Slopes beside the wall are run up, not bumped into; one overhead is a ceiling.
bool hits_head(const obj_player& player) {
    const double ahead = sign(player.hsp);
    // Touching a slope overhead isn't enough: the pixel above him must really be solid.
    const bool below_slope = meets<obj_slope>(player, 0, -1) && scr_solid(player, player.x, player.y - 1);
    // Hallways lead on and destructible blocks break, so neither stops him. A slope ahead is no
    // hindrance to hitting his head only where it is solid, and a slope behind him rules it out.
    return (meets<obj_solid>(player, 0, -1) || below_slope) && !meets<obj_verticalhallway>(player, 0, -1) &&
           !meets<obj_destructibles>(player, 0, -1) &&
           (!meets<obj_slope>(player, ahead) || scr_solid_slope(player, player.x + ahead, player.y)) &&
           !meets<obj_slope>(player, -ahead);
}

void hit_ceiling(obj_player& player) {
    if (player.verticalbuffer > 0 || !hits_head(player)) return;
    trace("climbwall hit head");
    if (!player.skateboarding) {
        play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
        show(player, player.spr_superjumpland);
        // From here on it is the end of a super jump: he sticks to the ceiling, then drops.
        player.state = sjumpland;
    } else if (!player.key_jump) {
        // Not when jump is pressed in this frame, because jump_off takes him away from the wall a
        // moment later.
        bounce_off(player, 2.5, 3);
    }
}

void run_over_top(obj_player& player) {
    // Nothing solid beside him means that the wall has ended. In a hallway such a gap doesn't
    // count.
    if (player.verticalbuffer > 0 || scr_solid(player, player.x + player.xscale, player.y) ||
        in_hallway(player))
        return;
    trace("climbwall out");
    leave_effect(player, kind_of<obj_jumpdust>);
    player.vsp = 0;
    ledge_bump(player, ledge_height);
    // The climb becomes the run: 14 upwards gives 14 along the ground, but a slow 3 is raised to 6
    // so that he gets clear of the edge.
    player.wallspeed = std::max(player.wallspeed, least_speed_over_top);
    player.movespeed = player.wallspeed;
    if (player.wallspeed >= full_speed && !player.skateboarding) {
        player.sprite_index = player.spr_mach4;
        player.state = mach3;
    } else {
        player.state = mach2;
    }
}

void jump_off(obj_player& player) {
    // M never jumps off a wall, and TF does so only with attack held.
    if (!player.key_jump || player.character == M) return;
    if (player.character == TF) {
        if (!player.key_attack) return;
        // TF's count in mach2 decides: 100 goes on as a full run, 99 falls back to 35 and the
        // slower state.
        const bool full = player.mach2 >= tf_full_run && !player.skateboarding;
        leave_effect(player, kind_of<obj_jumpdust>);
        player.mach2 = full ? tf_full_run : tf_run;
        player.vsp = tf_wall_jump;
        player.state = full ? mach3 : mach2;
        if (full) player.sprite_index = spr_playerTF_mach4;
    } else {
        player.key_jump = 0;  // nothing else may take the press in this frame
        player.movespeed = speed_after_jump;
        player.vsp = wall_jump;
        player.state = mach2;
        show(player, player.skateboarding ? player.spr_clownjump : player.spr_walljumpstart);
        player.jumpstop = false;
        player.walljumpbuffer = 4;
    }
    // Both kinds of jump lead away from the wall. Whoever returned above keeps looking at it.
    player.xscale = -player.xscale;
}

// Each step may end the wall run, and the later ones still happen. jump_off is the last that sets
// the state, so a jump wins over letting go, over the ceiling and over the top of the wall.
void run_on_wall(obj_player& player) {
    if (player.windingAnim < winded_by_wall) ++player.windingAnim;
    player.move = held_direction(player);
    speed_up(player);
    let_go(player);
    hit_ceiling(player);
    run_over_top(player);
    // Sliding down, he stops 12 pixels above the ground; from 0, speed_up then takes him up again.
    if (player.wallspeed < 0 && scr_solid(player, player.x, player.y + 12)) player.wallspeed = 0;
    jump_off(player);
    player.image_speed = 0.6;
    // Asks for any cloud in the room, so they come one after the other and not in every frame.
    if (!instance_exists<obj_cloudeffect>())
        instance_create<obj_cloudeffect>(player.x, player.y + dust_at_feet);
}

// The N_POGO character runs up no walls. It touches them, which charges its spring, or clings to them.

void cling(obj_player& player) {
    // Shared by touch_wall and scr_player_hang. It stops him in each frame, so any movement has to
    // be set after it.
    player.hsp = player.vsp = 0;
    player.wallclingcooldown = 0;
    if (ended(player, spr_playerN_wallclingstart)) player.sprite_index = spr_playerN_wallcling;
    player.image_speed = 0.35;
}

void touch_wall(obj_player& player) {
    cling(player);
    player.pogochargeactive = true;
    // Once the start has played he slips down slowly; this has to follow cling, which zeroes vsp.
    if (player.sprite_index == spr_playerN_wallcling) player.vsp = 2;
    // Left by itself when the animation ends, or sooner when key_jump2 goes or jump is pressed
    // anew. In each case he is thrown up at -10.
    if (player.on_last_frame() || !player.key_jump2 || player.key_jump) {
        player.vsp = off_touched_wall;
        player.state = jump;
        show(player, spr_playerN_jump);
    }
}

void scr_player_climbwall(obj_player& player) {
    if (player.character == N_POGO && !player.skateboarding)
        touch_wall(player);
    else
        run_on_wall(player);
}

// No key is asked for: he is held until the animation's last frame and then springs up at -19.
void scr_player_hang(obj_player& player) {
    cling(player);
    if (!player.on_last_frame()) return;
    scr_soundeffect(sfx_jump);
    scr_soundeffect(sfx_doublejump);
    player.vsp = spring_off_wall;
    player.jumpstop = false;
    player.state = jump;
    show(player, spr_playerN_noisebombspinjump);
    leave_effect(player, kind_of<obj_jumpdust>);
}

// Ladders and stairs, and hooks that pull up who takes them

void climb(obj_player& player) {
    // On a hook the keys do nothing and his own vsp stays 0, as the hook does the pulling.
    if (player.key_up && !player.hooked) {
        player.sprite_index = player.spr_laddermove;
        player.vsp = climb_speed;
        player.image_speed = 0.35;
    } else if (player.key_down && !player.hooked) {
        player.sprite_index = player.spr_ladderdown;
        player.vsp = climb_down_speed;
        // Negative, so the animation runs backwards on the way down.
        player.image_speed = -0.35;
    } else {
        player.sprite_index = player.spr_Ladder;
        player.vsp = 0;
    }
}

void leave_ladder(obj_player& player) {
    if (touches<obj_ladder>(player) || touches<obj_stairs>(player)) return;
    // More than a question: it may move him onto a ledge or set him on top of the ladder. Only
    // when it answers false does he leave the ladder state.
    if (stands_on_ladder(player, player.spr_idle)) return;
    player.landAnim = player.jumpAnim = false;
    player.state = normal;
    player.image_index = 0;
    player.vsp = 0;
}

// Comes after leave_ladder, so a press in the frame in which the ladder ends still becomes a jump.
void jump_off_the_ladder(obj_player& player) {
    if (!player.key_jump) return;
    // He is still touching the ladder as he jumps and would be caught again at once.
    player.ladderbuffer = no_ladder;
    player.jumpAnim = true;
    player.state = jump;
    // With down held he drops at 5 instead of rising at -9.
    player.vsp = player.key_down ? drop_off_ladder : jump_off_ladder;
    show(player, player.spr_jump);
}

void scr_player_ladder(obj_player& player) {
    player.jumpAnim = player.crouchAnim = true;
    player.landAnim = player.jumpstop = false;
    player.movespeed = player.hsp = player.mach2 = 0;
    climb(player);
    leave_ladder(player);
    jump_off_the_ladder(player);
    // Last, so that at the foot he ends up standing even if he pressed jump in the same frame.
    if (reaches_foot_of_ladder(player)) {
        player.state = normal;
        player.image_index = 0;
    }
}

const PlayerState states[] = {
    {climbwall, scr_player_climbwall, leaves_trail | butts},
    {hang, scr_player_hang},
    {ladder, scr_player_ladder},
};

}  // namespace

// For a player just above the top of a ladder. True means that he is held there or on his way
// down; false means that the ladder no longer holds him, though he may have been moved aside.
bool stands_on_ladder(obj_player& player, Sprite idle) {
    constexpr double step = 4, out_of_reach_after = 60;  // frames
    // 6 pixels, one frame of climbing: as far as he can have overshot the top.
    const double reach = -climb_speed, way = held_direction(player);
    if (!place_meeting<obj_ladder>(player, player.x, player.y + reach) ||
        scr_solid(player, player.x, player.y + reach))
        return false;
    if (way != 0) {  // onto the ledge or slope beside it, before he falls past that
        // The lowest free place wins. With a ledge 3 pixels higher, 0, 1 and 2 are blocked, and he
        // goes 4 aside and 3 up.
        for (double up = 0; up <= reach; ++up)
            if (!scr_solid(player, player.x + way * step, player.y - up)) {
                player.x += way * step;
                player.y -= up;
                break;
            }
        // With up still held, it would catch him again and again.
        if (!scr_solid(player, player.x, player.y + 1)) player.ladderbuffer = out_of_reach_after;
        // False even after the step aside, so that leave_ladder returns him to normal there.
        return false;
    }
    // Going down, he isn't set back on top, or he could never climb in from above. Otherwise the
    // loop below lowers him until he touches the ladder, at most 5 steps, as it was met 6 pixels
    // down.
    if (player.vsp > 0) return true;  // on his way down again
    while (!place_meeting<obj_ladder>(player, player.x, player.y + 1)) player.y += 1;
    player.sprite_index = idle;
    player.image_speed = 0.35;
    player.vsp = 0;
    return true;
}

// Who has just climbed in through a platform still counts as grounded. On a short ladder, that one is behind
// him when he is down.
bool reaches_foot_of_ladder(const obj_player& player) {
    return player.key_down && player.grounded &&
           (!touches<obj_platform>(player) || scr_solid(player, player.x, player.y + 1));
}
