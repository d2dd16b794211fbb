// What enemies do as long as nobody bothers them

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/rails.h"
#include "game/player/moves.h"
#include "game/progression/hallways.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Scale regained in a frame, so a squash to 1.3 takes about ten frames to wear off.
constexpr double unsquash = 0.03;
constexpr double ledge_ahead = 15, ledge_below = 31;  // pixels in which there has to be a floor
constexpr double steepest = 5;                        // pixels that a slope may rise with the next step
constexpr double hard_landing = 1;

constexpr double scare_across = 400, scare_down = 60;
constexpr double scare_frames = 100, start_up = -3;

template <class Rail>
const Rail* rail_below(const obj_baddie& enemy) {
    return instance_place<Rail>(enemy, enemy.x, enemy.y + 1);
}

// Turning and landing both run through here. The sprite is set again on each call, and the state
// changes only on its last frame.
void play_to_idle(obj_baddie& enemy, Sprite sprite) {
    enemy.sprite_index = sprite;
    if (!enemy.on_last_frame()) return;
    enemy.state = idle;
    show(enemy, enemy.idlespr);
}

}  // namespace

// Adds to hsp instead of setting it, so it has to come after whatever sets hsp in the same frame.
void ride_rail(obj_baddie& enemy) {
    if (const auto* rail = rail_below<obj_railparent>(enemy)) enemy.hsp += rail->movespeed * rail->dir;
    if (const auto* rail = rail_below<obj_railparent_slope>(enemy)) enemy.hsp += rail->movespeed * rail->dir;
}

// The same speed as a value and not as a push. Walking keeps it in railmovespeed, and stride()
// adds it one frame later.
double rail_speed_below(const obj_baddie& enemy) {
    if (const auto* rail = rail_below<obj_railparent>(enemy)) return rail->movespeed * rail->dir;
    if (const auto* rail = rail_below<obj_railparent_slope>(enemy)) return rail->movespeed * rail->dir;
    return 0;
}

// Looks twice, at its own height and five pixels higher. A slope that rises less blocks only the
// lower look, so it can be walked up and is no wall.
bool meets_wall(const obj_baddie& enemy) {
    const double ahead = enemy.x + enemy.image_xscale;
    return scr_solid(enemy, ahead, enemy.y) && scr_solid(enemy, ahead, enemy.y - steepest);
}

// Whoever was thrown into one comes back out of it.
bool meets_way_out(const obj_baddie& enemy) {
    // At least one pixel, so that somebody who stands still finds the way out too. With hsp -8 it
    // looks 8 pixels ahead.
    const double step = std::max(std::abs(enemy.hsp), 1.0);
    const auto* way = instance_place<obj_hallway>(enemy, enemy.x + step * enemy.image_xscale, enemy.y);
    return way && sign(way->image_xscale) == sign(enemy.image_xscale);
}

void face(Instance& self, const Instance& whom) {
    // At the same x the sign would be 0 and leave it without a direction or a width, so it keeps
    // the side it faces.
    if (self.x != whom.x) self.image_xscale = sign(whom.x - self.x);
}

void scr_squash(obj_baddie& enemy) {
    enemy.xscale = Approach(enemy.xscale, 1, unsquash);
    enemy.yscale = Approach(enemy.yscale, 1, unsquash);
}

void scr_enemy_idle(obj_baddie& enemy) {
    enemy.hsp = 0;
    // On the ground and still with falling speed: that is the frame of the landing.
    if (enemy.grounded && enemy.vsp > hard_landing) {
        create_particle(enemy.x, enemy.y, particle_landcloud);
        enemy.image_index = 0;
    }
    // Fright ends once the buffer has run out and the little jump no longer rises. The test comes
    // before the countdown, so a buffer of 100 ends in the 101st call at the earliest.
    if (enemy.sprite_index == enemy.scaredspr && enemy.scaredbuffer <= 0 && enemy.vsp >= 0) enemy.walk_on();
    if (enemy.scaredbuffer > 0) --enemy.scaredbuffer;
    if (enemy.pose && ended(enemy, enemy.pose)) enemy.walk_on();
    ride_rail(enemy);
}

// Walking

void obj_baddie::stride() {
    // railmovespeed is what the last frame measured, since scr_enemy_walk renews it only after
    // this call.
    hsp = image_xscale * movespeed + railmovespeed;
    if (movespeed == 0 && sprite_index == walkspr) sprite_index = idlespr;  // it was posted there
}
void obj_baddie::turn_round() { image_xscale *= -1; }

namespace {

bool is_blocked(const obj_baddie& enemy) {
    if (scr_solid(enemy, enemy.x, enemy.y)) return false;  // turning won't get it out of there
    // A wall counts in any case. A way out, or a timer that has run out, counts only if no slope
    // lies one pixel on in the direction of hsp.
    return meets_wall(enemy) || ((meets_way_out(enemy) || enemy.turntimer <= 0) &&
                                 !place_meeting<obj_slope>(enemy, enemy.x + sign(enemy.hsp), enemy.y));
}

}  // namespace

bool at_ledge(const obj_baddie& enemy) {
    // Facing left at x=100 it looks at x=85, 31 pixels lower. Floor found there, solid or
    // platform, means that the step down is small enough to take.
    const double x = enemy.x + ledge_ahead * enemy.image_xscale, y = enemy.y + ledge_below;
    return !scr_solid(enemy, x, y) && !place_meeting<obj_platform>(enemy, x, y);
}

void scr_enemy_walk(obj_baddie& enemy) {
    // Kept before it is overwritten below: it is the belt speed that stride() puts into this
    // frame's hsp.
    const double belt = enemy.railmovespeed;
    enemy.stride();
    enemy.railmovespeed = rail_speed_below(enemy);
    // Facing right with movespeed 1 on a belt of -3, hsp is -2: it looks one way and moves the
    // other. If there is no belt below any more, it has just been carried off the end.
    const bool was_carried_back = belt * enemy.image_xscale < 0 && enemy.hsp * enemy.image_xscale < 0;
    if (was_carried_back && enemy.movespeed > 0 && enemy.railmovespeed == 0 && enemy.grounded)
        enemy.turn_round();  // or at the belt's end it would step onto it again and again
    // Walking off something, it drops straight down.
    if (!enemy.grounded && !enemy.walks_on_air) enemy.hsp = 0;

    if (enemy.turner && enemy.turntimer > 0) --enemy.turntimer;
    if (is_blocked(enemy)) {
        // If turnstart is still false, the first obstacle only sets it and refills the timer. The
        // turn comes when it is blocked again.
        if (enemy.turnstart) enemy.turn_round();
        enemy.turnstart = true;
        enemy.turntimer = enemy.turnmax;
    }
    // Asked after a possible turn at a wall, so it looks at the ledge on the side it faces now.
    // Who is posted with movespeed 0 is left alone.
    if (enemy.movespeed > 0 && enemy.grounded && at_ledge(enemy)) {
        enemy.turn_at_ledge();
        enemy.turntimer = enemy.turnmax;
    }
}

void scr_enemy_turn(obj_baddie& enemy) { play_to_idle(enemy, enemy.turnspr); }

void scr_enemy_land(obj_baddie& enemy) {
    if (enemy.vsp > 0) enemy.hsp = 0;
    play_to_idle(enemy, enemy.landspr);
    ride_rail(enemy);
}

// Running, each kind in its own way

void scr_enemy_chase(obj_baddie& enemy) {
    // The kind's own method goes first, and the belt is added to the hsp that it has set. One that
    // left hsp alone would gather belt speed frame after frame. The same holds for charging and
    // raging.
    enemy.chasing();
    ride_rail(enemy);
}

void scr_enemy_charge(obj_baddie& enemy) {
    enemy.charging();
    ride_rail(enemy);
}

void scr_enemy_rage(obj_baddie& enemy) {
    enemy.raging();
    ride_rail(enemy);
}

// Running away

namespace {

// Grabbing frightens only with the swinging sprite, and a rat mount only from its dashing speed
// on.
bool is_frightening(const obj_player& player) {
    return is_any(player.state, chainsawbump, mach3, motorcycle, rideweenie, rocket, tacklecharge,
                  knightpepslopes) ||
           (player.state == grab && player.sprite_index == player.spr_swingding) ||
           player.ratmount_movespeed >= rider_dashes;
}

bool comes_this_way(const obj_player& player, const obj_baddie& enemy) {
    // Goes by where the player faces, not by his speed. At the same x he counts as coming either
    // way.
    return player.xscale > 0 ? enemy.x >= player.x : enemy.x <= player.x;
}

}  // namespace

bool is_afraid(const obj_baddie& enemy) {
    // Only the nearest player is judged. One farther off frightens nobody, however fast he is.
    const obj_player& player = nearest_player(enemy);
    return !enemy.brave && is_frightening(player) && is_near(enemy, player, scare_across, scare_down) &&
           comes_this_way(player, enemy);
}

void scr_scareenemy(obj_baddie& enemy) {
    // Who already shows the scared sprite is left out, or the jump and the buffer would start
    // afresh in each frame of the fright.
    if (is_any(enemy.state, grabbed, stun, hit, secret, staggered) || enemy.sprite_index == enemy.scaredspr)
        return;
    if (!is_afraid(enemy)) return;
    enemy.state = idle;
    enemy.sprite_index = enemy.scaredspr;
    face(enemy, nearest_player(enemy));
    enemy.scaredbuffer = scare_frames;
    // Both ends are included, so 6 of 101 numbers scream, about one fright in 17.
    if (irandom_range(0, 100) <= 5) scr_soundeffect(sfx_scream1, sfx_scream2);
    // Takes away any rise first. Only who stands on the ground and has gravity then gets the jump,
    // and scr_enemy_idle waits until that is over.
    enemy.vsp = std::max(enemy.vsp, 0.0);
    if (enemy.grounded && enemy.grav > 0) enemy.vsp = start_up;  // who floats would never come down
}

// Hidden in a secret block, and out once it breaks

void scr_enemy_secret(obj_baddie& enemy) {
    constexpr double jump_speed = -8;
    const bool floats = enemy.grav == 0 || !enemy.use_collision;  // it neither jumps nor lands
    // Hidden until it has jumped out. Protection is set anew in every frame in here, which is why
    // leaving has to restore it.
    enemy.visible = enemy.secretjumped;
    enemy.invincible = true;
    enemy.hsp = 0;
    if (!enemy.secretjumped && !touches<obj_secretbigblock>(enemy)) {
        enemy.secretjumped = enemy.visible = true;
        // What floats gets no jump and leaves this state in the next call. The others must come
        // down first, and vsp > 0 tells the landing from the start.
        enemy.vsp = floats ? 0 : jump_speed;
    } else if (enemy.secretjumped && (floats || (enemy.grounded && enemy.vsp > 0))) {
        enemy.invincible = enemy.savedsecretinvincible;
        enemy.walk_on();
    }
}
