/*
 * Carries out the steps that the player's states share, so that they change speeds, timers and
 * sprites in the same way. The functions keep nothing of their own: they read the keys and fields
 * of the player handed to them and write back to him, so the order in which a state calls them
 * decides what remains. Those that start a move write its sprite or speeds together with
 * player.state, and the new state's step carries on from there. Speeds count per frame, and a
 * negative vsp goes up.
 */
#include "game/player/moves.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/rails.h"
#include "game/level_objects/water.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/transformations/rider.h"
#include "game/transformations/shotgun.h"
#include "runtime/random.h"
#include "runtime/room.h"

using enum Character;
using enum actor_state;

void show(Instance& self, Sprite sprite) {
    self.sprite_index = sprite;
    self.image_index = 0;
}

bool shows(const Instance& self, std::initializer_list<Sprite> any_of) {
    return std::ranges::any_of(any_of, [&](const Sprite& sprite) { return self.sprite_index == sprite; });
}

void play_own(const obj_player& player, Sound sound, Sound of_w) {
    scr_soundeffect(player.character == W ? of_w : sound);
}

bool takes_step(obj_player& player, std::initializer_list<double> frames) {
    const bool down = std::ranges::find(frames, std::floor(player.image_index)) != frames.end();
    // steppy keeps the answer of the last call, and the comparison holds just when it goes from
    // false to true. For frame 3, an image_index of 2.9, 3.2 and 3.5 gives false, true, false. It
    // has to be called on the frames between steps too, or steppy stays true and the next step is
    // missed.
    return std::exchange(player.steppy, down) < down;
}

namespace {

template <class Rail>
const Rail* rail_below(const obj_player& player) {
    return instance_place<Rail>(player, player.x, player.y + 1);
}

template <class Rail>
void take_speed_of(obj_player& player) {
    if (const Rail* rail = rail_below<Rail>(player)) {
        player.railmovespeed = rail->movespeed;
        player.raildir = rail->dir;
    }
}

}  // namespace

// The slope is read second, so it wins where both kinds lie below, just as rail_carry() asks for
// it first. With no rail below, the fields keep their last values.
void take_rail_speed(obj_player& player) {
    take_speed_of<obj_railparent>(player);
    take_speed_of<obj_railparent_slope>(player);
}

double rail_carry(const obj_player& player) {
    if (const auto* rail = rail_below<obj_railparent_slope>(player)) return rail->movespeed * rail->dir;
    if (const auto* rail = rail_below<obj_railparent>(player)) return rail->movespeed * rail->dir;
    return 0;
}

namespace {

constexpr double top_walking_speed = 8;

}  // namespace

// At the top the speed drops back instead of holding: 7.5, 8, 6, 6.5 and so on. Anything from 8 up
// to just under 9 falls to 6, while 9 and more is left for lose_running_speed() to wear down.
void gain_walking_speed(obj_player& player) {
    constexpr double acceleration = 0.5, speed_beyond_top = 6;
    if (player.movespeed < top_walking_speed)
        player.movespeed += acceleration;
    else if (std::floor(player.movespeed) == top_walking_speed)
        player.movespeed = speed_beyond_top;
}

void lose_running_speed(obj_player& player) {
    constexpr double slow_down = 0.1;
    if (player.movespeed > top_walking_speed) player.movespeed -= slow_down;
}

void scr_player_addslopemomentum(obj_player& player, double shallow, double steep) {
    const auto* slope = instance_place<obj_slope>(player, player.x, player.y + 1);
    // A slope counts as downhill when it faces against the player. With signs of 1 for the slope
    // and 1 for the player nothing is added; with 1 and -1 it is.
    if (!slope || sign(slope->image_xscale) != -sign(player.xscale)) return;
    // The scales give the steepness: a slope stretched to 2 wide and 1 high is shallow, and equal
    // scales already count as steep.
    player.movespeed += std::abs(slope->image_yscale) < std::abs(slope->image_xscale) ? shallow : steep;
}

// With the default share a rise of -10 becomes -0.5. jumpstop then blocks a second cut until
// something clears it, as start_jump() does; without it the speed would be divided again in each
// frame.
void cut_jump(obj_player& player, double share, double rises_below) {
    if (player.jumpstop || player.key_jump2 || player.vsp >= rises_below) return;
    player.vsp /= share;
    player.jumpstop = true;
}

void halve_jump(obj_player& player) {
    if (player.jumpstop || player.key_jump2) return;
    player.vsp /= 2;
    player.jumpstop = true;
}

void bump_head(obj_player& player) {
    if (player.jumpstop || !scr_solid(player, player.x, player.y - 1)) return;
    // One frame's worth of gravity starts the fall at once, so the player does not stick to the
    // ceiling until the rise is used up. Setting jumpstop also keeps cut_jump() from touching this
    // speed.
    player.vsp = player.grav;
    player.jumpstop = true;
}

bool wall_at(const obj_player& player, double dx, double dy) {
    return meets<obj_solid>(player, dx, dy) || scr_solid_slope(player, player.x + dx, player.y + dy);
}

// A slope ahead makes scr_solid() true as well, so it is taken out again, unless the player faces
// its tall back, which does block.
bool wall_in_front(const obj_player& player) {
    const double ahead = player.x + player.xscale;
    return scr_solid(player, ahead, player.y) &&
           (!meets<obj_slope>(player, player.xscale) || scr_solid_slope(player, ahead, player.y));
}

void forget_moves(obj_player& player) {
    player.mach2 = 0;
    player.jumpAnim = true;
    player.landAnim = player.crouchAnim = false;
}

bool is_under_ceiling(const obj_player& player) { return wall_at(player, 0, -16); }

// One free height among 0 to 4 pixels is enough to go on. At a step 3 pixels high the test at 3
// finds room and the answer is false.
bool is_wedged(const obj_player& player) {
    constexpr int highest_step = 4;  // that it gets up without a jump
    for (int up = 0; up <= highest_step; ++up)
        if (!scr_solid(player, player.x + player.xscale, player.y - up)) return false;
    return true;
}

bool can_stand_up(const obj_player& player) {
    return !scr_solid(player, player.x, player.y - 16) && !scr_solid(player, player.x, player.y - 32);
}

bool can_spring_up(const obj_player& player) {
    return can_stand_up(player) && !scr_solid(player, player.x - 27, player.y - 32) &&
           !scr_solid(player, player.x + 27, player.y - 32);
}

void burst(const obj_player& player, particle_id cloud) {
    particle_set_scale(cloud, player.xscale, 1);
    create_particle(player.x, player.y, cloud);
}

Instance& leave_effect(obj_player& player, Kind effect) {
    Instance& made = instance_create(player.x, player.y, effect);
    made.image_xscale = player.xscale;
    return made;
}

void leave_dash_cloud(obj_player& player, Kind effect) {
    if (!player.dashcloudid) player.dashcloudid = leave_effect(player, effect);
}

void kick_up_cloud(obj_player& player, Kind cloud) {
    if (player.grounded && !instance_exists(cloud)) leave_effect(player, cloud);
}

void leave_wake(obj_player& player, Kind cloud) {
    const bool on_water = meets<obj_water>(player, 0, 1);
    if (!player.dashcloudid) {
        leave_dash_cloud(player, cloud);
        // The sprite is changed just after a new cloud was made, so dashcloudid is sure to be
        // filled. The drops below do not wait for that: on water one flies off in each call,
        // against the player's direction.
        if (on_water) player.dashcloudid->sprite_index = spr_watereffect;
    }
    if (!on_water) return;
    auto& drop = create_debris(player.x, player.y + 52, spr_waterdrop, true);
    drop.hsp = -player.xscale * random_range(3, 10);
    drop.vsp = random_range(-10, -3);
}

// A pause of 5 is counted down over five calls and the sixth makes the next copy.
void leave_blue_trail(obj_player& player, double pause) {
    if (player.punch_afterimage > 0) {
        --player.punch_afterimage;
    } else {
        player.punch_afterimage = pause;
        create_blue_afterimage(player.x, player.y, looks_of(player), player.image_index, player.xscale);
    }
}

// But not those whom a partner holds, or has just struck: they would get away.
void shake_enemies(void (*shake)(obj_baddie& enemy)) {
    with<obj_baddie>([&](obj_baddie& enemy) {
        // An enemy must be standing and pressed down by its own vsp. One that stun_enemies() has
        // just thrown up has a vsp of -11 and is passed over if the shake is called again.
        if (enemy.shakestun && point_in_camera(enemy.x, enemy.y, view()) && enemy.grounded && enemy.vsp > 0 &&
            !is_any(enemy.state, grabbed, ratgrabbed, hit))
            shake(enemy);
    });
}

void stun_enemies() {
    // They are static so that the lambda can use them without a capture, even where std::max takes
    // one by reference. With a capture it would no longer convert to the plain function pointer
    // that shake_enemies() takes.
    constexpr static double hop = -11, stunned_for = 60;
    shake_enemies([](obj_baddie& enemy) {
        if (enemy.invincible || !enemy.groundpound) return;
        enemy.state = stun;
        // A longer stun is never shortened: 100 stays 100, while 20 becomes 60.
        enemy.stunned = std::max(enemy.stunned, stunned_for);
        enemy.vsp = hop;
        enemy.hsp = enemy.momentum = 0;
        enemy.image_xscale *= -1;
    });
}

void start_jump(obj_player& player) {
    constexpr double speed = -11, high_speed = -14;  // the W and Q characters jump high
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    // A shot in progress keeps its sprite through the jump. Clearing jumpstop further down is what
    // lets cut_jump() work on this new jump.
    if (player.sprite_index != player.spr_shotgunshoot)
        show(player, player.shotgunAnim ? player.spr_shotgunjump : player.spr_jump);
    burst(player, particle_jumpcloud);
    player.vsp = is_any(player.character, W, Q) ? high_speed : speed;
    player.state = jump;
    player.jumpAnim = true;
    player.jumpstop = false;
}

void jump_off_ride(obj_player& player) {
    player.dir = player.xscale;
    player.state = mach2;
    player.sprite_index = player.spr_mach2jump;
    player.jumpstop = false;
    player.vsp = -11;
    instance_create<obj_jumpdust>(player.x, player.y);
}

void start_crouch(obj_player& player) {
    player.state = crouch;
    player.landAnim = false;
    player.crouchAnim = true;
    player.image_index = 0;
    player.idle = 0;
}

bool can_grab_dash(const obj_player& player) {
    return is_any(player.character, P, N, N_POGO, W) || (player.character == TF && player.TFairgrab);
}

void start_grab_dash(obj_player& player, Sprite sprite, double movespeed) {
    player.suplexdashsnd = audio::play(player.character == W ? sfx_VIZUZ_suplexdash : sfx_suplexdash);
    sfx_gain(player.suplexdashsnd);
    show(player, sprite);
    player.flash = 1;
    player.movespeed = movespeed;
    player.state = grabdash;
}

// The keys go into move but do not steer: hsp follows xscale, so the dash keeps its direction
// while the other way is held.
void dash_ahead(obj_player& player) {
    player.landAnim = false;
    player.hsp = player.xscale * player.movespeed;
    player.move = held_direction(player);
    player.momemtum = true;
    player.dir = player.xscale;
}

void shoot_shotgun(obj_player& player) {
    // There are two ways to fire: with the shotgun in hand, or as V with up and slap, who needs no
    // shotgun for it.
    if (!(player.key_shoot2 && player.shotgunAnim) &&
        !(player.character == V && player.key_up && player.key_slap2))
        return;
    if (is_any(player.character, N, N_POGO))
        scr_shotgunshootOLD(player);
    else
        scr_shotgunshoot(player);
}

void shoot_pellets_down(obj_player& player) {
    for (double spread : {0.0, 5.0, -5.0}) {
        auto& pellet = instance_create<obj_shotgunbullet>(player.x + 30 * player.xscale, player.y + 60);
        pellet.image_xscale = player.xscale;
        pellet.sprite_index = spr_shotgunbulletdown;
        pellet.spdh = -10;
        pellet.spd = spread;
        pellet.shotgun = true;
    }
}

void say_as_n() {
    play_if_silent({sfx_playerN_voice1, sfx_playerN_voice2, sfx_playerN_voice3, sfx_playerN_voice4,
                    sfx_playerN_voice5, sfx_playerN_voice6, sfx_playerN_voice7});
}

void ignite_jetpack(obj_player& player) {
    say_as_n();
    show(player, player.key_up ? player.spr_superjumpprep : spr_playerN_jetpackstart);
    player.state = sjumpprep;
    player.hsp = player.vsp = 0;
}

void start_wall_run(obj_player& player, double wallspeed) {
    player.wallspeed = wallspeed;
    player.grabclimbbuffer = 0;
    player.state = climbwall;
}

void start_skid(obj_player& player, Sprite sprite) {
    show(player, sprite);
    player.state = skid;
}

void get_up_running(obj_player& player) {
    show(player, player.spr_rollgetup);
    player.state = player.movespeed >= full_speed ? mach3 : mach2;
}

// Both speeds are given as positive numbers and turned here: with 6 and 6, a player facing right
// gets an hsp of -6 and a vsp of -6. movespeed is not touched, so a caller that wants it gone has
// to clear it.
void bounce_off(obj_player& player, double back, double up) {
    player.flash = 0;
    player.hsp = -back * player.xscale;
    player.vsp = -up;
    player.mach2 = 0;
    player.image_index = 0;
    player.state = bump;
}

void dive_or_roll(obj_player& player) {
    burst(player, particle_dashcloud);
    player.flash = 0;
    player.vsp = 10;
    show(player, player.grounded ? player.spr_machroll : player.spr_mach2jump);
    player.state = tumble;
}

void remember_taunt(obj_player& player) {
    if (!player.key_taunt2) return;
    // Emptying the attack buffer in the same step makes an attack that was still waiting give way
    // to the finisher.
    player.input_finisher_buffer = 60;
    player.input_attack_buffer = 0;
}
