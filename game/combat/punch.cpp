// Quick strikes out of any move: the uppercut on up and grab, the hero's kung-fu on shoot, and the recoil
// from a wall. The sprite tells which one it is.

#include <algorithm>
#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/sounds.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// One state, punch, holds the uppercut, the kung-fu strikes and the recoil from a wall, told apart
// by sprite; tackle is the knock backwards. The functions that begin a move set sprite, speed and
// state, and scr_player_punch then runs it each frame. In the uppercut movespeed is a signed speed
// along x, while in the others it counts from the facing, so each way out has to bring it back to
// a speed that walking can use.
constexpr double rise_from_ground = -14, rise_in_air = -10;
constexpr double rise_top_speed = 4, rise_acceleration = 0.5;

constexpr double kungfu_speed = 10;
constexpr double slows_after = 7, slow_down = 0.5;  // frame of its animation; pixels a frame
constexpr double speed_after_turn = 2;
constexpr double dive_speed = 16;

constexpr double recoil_speed = -6, recoil_up = -4;
constexpr double recoil_forward = 0.2, recoil_back = 0.1;  // steering it

constexpr double trail_pause = 5, slowest_cloud = 5;

// The first six numbers of this list are spelled out in the random choice and in
// punches_on_ground, so a pose added here must be added there too.
const Sprite ground_punches[] = {spr_player_kungfu1,  spr_player_kungfu2,     spr_player_kungfu3,
                                 spr_player_lungehit, spr_player_lungeattack, spr_player_lungestart};
const struct {
    Sprite start, loop;
} air_punches[] = {{spr_player_kungfuair1transition, spr_player_kungfuair1},
                   {spr_player_kungfuair2transition, spr_player_kungfuair2},
                   {spr_player_kungfuair3transition, spr_player_kungfuair3}};

}  // namespace

void scr_uppercut(obj_player& player) {
    if (player.input_buffer_slap <= 0 || !player.key_up || !player.key_slap2 ||
        !is_any(player.character, P, N, N_POGO, TF))
        return;
    player.input_buffer_slap = 8;  // used up: in a low passage he is down at once, and would dash off
    player.state = punch;
    show(player, player.spr_breakdanceuppercut);
    scr_soundeffect_randompitch(sfx_punch, 0.9, 1.1);
    scr_soundeffect(sfx_jump);
    player.vsp = player.grounded ? rise_from_ground : rise_in_air;
    // Running left at 8 gives -8, whatever the facing.
    player.movespeed = player.hsp;  // signed: the rise goes on in the direction of the run
    burst(player, particle_jumpcloud);
}

void scr_kungfu(obj_player& player) {
    if (player.character != P || !player.key_shoot2 || player.shotgunAnim) return;
    player.flash = 1;
    show(player,
         player.grounded ? ground_punches[irandom_range(0, 5)] : air_punches[irandom_range(0, 2)].start);
    scr_soundeffect(sfx_punch);
    // Pressed together with an uppercut, it finds a speed with a sign.
    player.movespeed = player.key_attack ? std::abs(player.movespeed) : kungfu_speed;
    player.state = punch;
}

// Despite the blow it shows, this moves the player backwards: tackle turns a movespeed of 3 into 3
// pixels a frame against the facing.
void scr_pummel(obj_player& player) {
    show(player, chance.one_of({player.spr_suplexmash1, player.spr_suplexmash2, player.spr_suplexmash3,
                                player.spr_suplexmash4, player.spr_punch}));
    player.state = tackle;
    player.movespeed = 3;
    player.vsp = -3;
}

void recoil_from_wall(obj_player& player) {
    player.vsp = recoil_up;
    show(player, player.spr_kungfujump);
    // The player still looks at the wall, so the negative speed carries them off it.
    player.movespeed = recoil_speed;
    player.state = punch;
}

namespace {

// The uppercut. Its speed is signed, whichever way the player looks.

void rise(obj_player& player) {
    player.hsp = player.movespeed;
    if (player.move != 0) {
        player.dir = player.move;
        // With a direction held the speed nears 4 that way by 0.5 a frame: from 8, eight frames to
        // 4, or twenty-four to -4. With none it stays.
        player.movespeed = Approach(player.movespeed, player.move * rise_top_speed, rise_acceleration);
    }
    if (ended(player, player.spr_breakdanceuppercut)) player.sprite_index = player.spr_breakdanceuppercutend;
    // Asking for vsp > 0 keeps the first frame, still on the ground, from ending the rise. The
    // sign then moves into the facing: -4 becomes looking left at 4.
    if (player.grounded && player.vsp > 0) {
        if (player.hsp != 0) player.dir = player.xscale = sign(player.hsp);
        player.movespeed = std::abs(player.movespeed);
        player.state = normal;
    }
    leave_blue_trail(player, trail_pause);
}

// Punches, and the recoil that ends in the air

bool punches_on_ground(const obj_player& player) {
    return player.sprite_index == player.spr_shotgunsuplexdash ||
           is_any(player.sprite_index, ground_punches[0], ground_punches[1], ground_punches[2],
                  ground_punches[3], ground_punches[4], ground_punches[5]);
}

void steer(obj_player& player) {
    const bool recoils = player.sprite_index == player.spr_kungfujump;
    // Holding back takes 1 a frame off a strike, so 10 is down to -6 after sixteen frames. In the
    // recoil it takes only 0.1, and holding ahead gives 0.2, up to 6.
    if (player.move == -player.xscale && player.movespeed > recoil_speed)
        player.movespeed -= recoils ? recoil_back : 1;
    else if (player.move == player.xscale && recoils && player.movespeed < -recoil_speed)
        player.movespeed += recoil_forward;
    player.hsp = player.xscale * player.movespeed;
}

void stand_up(obj_player& player) {
    player.state = normal;
    player.movespeed = std::max(player.movespeed, 0.0);  // or it would walk on backwards
}

void punch_on_ground(obj_player& player) {
    // The swing keeps its speed up to frame 7. Holding attack saves it afterwards too.
    if (player.image_index > slows_after && !player.key_attack && player.movespeed > 0)
        player.movespeed -= slow_down;
    if (!player.on_last_frame()) return;
    stand_up(player);
    // Comes after stand_up, whose speed it replaces: turning round begins at 2, however fast the
    // strike was.
    if (player.move == -player.xscale) player.movespeed = speed_after_turn;
}

void punch_in_air(obj_player& player) {
    // The opening pose plays once, then its loop lasts until the landing. The recoil comes through
    // here as well and finds no match.
    for (const auto& [start, loop] : air_punches)
        if (ended(player, start)) player.sprite_index = loop;
    if (player.grounded && player.vsp >= 0) stand_up(player);
}

void strike(obj_player& player) {
    steer(player);
    if (punches_on_ground(player))
        punch_on_ground(player);
    else
        punch_in_air(player);

    // The sprite test keeps a recoil from setting off another. Since this follows the endings
    // above, a wall met in the last frame takes the player back into punch.
    if (player.sprite_index != player.spr_kungfujump && meets<obj_solid>(player, player.xscale) &&
        !meets<obj_destructibles>(player, player.xscale) && !meets<obj_slope>(player, player.xscale))
        recoil_from_wall(player);
    if (!touches<obj_secretportal>(player) && !touches<obj_secretportalstart>(player))
        leave_blue_trail(player, trail_pause);
    if (player.movespeed > slowest_cloud) kick_up_cloud(player, kind_of<obj_dashcloud2>);
}

bool can_dive(const obj_player& player) {
    if (player.character != P || player.grounded) return false;
    for (const auto& [start, loop] : air_punches)
        if (is_any(player.sprite_index, start, loop)) return true;
    return false;
}

void scr_player_punch(obj_player& player) {
    player.move = held_direction(player);
    player.landAnim = true;
    player.jumpstop = false;
    player.image_speed = 0.4;
    if (shows(player, {player.spr_breakdanceuppercut, player.spr_breakdanceuppercutend}))
        rise(player);
    else
        strike(player);
    // Done last, so it overrides the fall. The recoil and the uppercut can't dive, as their
    // sprites aren't among the air punches.
    if (player.key_down2 && can_dive(player)) player.vsp = dive_speed;
}

// Knocked back, until it lands

void scr_player_tackle(obj_player& player) {
    player.mach2 = 0;
    player.hsp = -player.xscale * player.movespeed;
    player.jumpAnim = player.crouchAnim = true;
    player.landAnim = false;
    if (has_come_down(player)) player.state = normal;
    // Holds the last frame until the player has come down.
    player.image_speed = player.on_last_frame() ? 0 : 0.35;
}

const PlayerState states[] = {
    {punch, scr_player_punch, kills | attacks | leaves_trail | rams | butts | carries},
    {tackle, scr_player_tackle, backwards}};

}  // namespace

void end_blow_in_air(obj_player& player) {
    // The uppercut and the recoil can fly against their facing, so it is put right before the jump
    // state takes over. A ground punch returns below and goes on, and a tackle is let off only in
    // its last frame.
    if (player.state == punch && !punches_on_ground(player))
        face_the_way_it_flies(player);
    else if (player.state != tackle || !player.on_last_frame())
        return;
    player.state = jump;
    show(player, player.spr_machfreefall);
}
