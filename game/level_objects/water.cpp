/*
 * Floors that act on whoever touches them from above. In each step both kinds look one pixel
 * higher than they lie and pass the players they meet there to a helper. Water lets a few fast
 * moves pass, makes a rolling trash can hop, and scares everyone else off; enemies that don't swim
 * are destroyed in it. A current takes over the player's state, speed and direction, depending on
 * the move he arrives with. Both are drawn cell by cell.
 */
#include "game/level_objects/water.h"

#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/transformations/fire.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

// Upward speeds: y grows downwards, so the most negative one throws highest.
constexpr double hop = -6, leap = -10, throw_off = -14;
constexpr double current_speed = 20, leap_speed = 10, leap_frames = 40;
constexpr int cell = 32;

// The trash can's lid swims.
void dive(obj_player& player) {
    // Only speed and picture change, not the state: the can goes on rolling and hops again at its
    // next touch.
    player.vsp = hop;
    show(player, spr_player_jumpdive1);
}

void scare(obj_player& player) {
    jump_in_fright(player, throw_off);
    instance_create<obj_piranneapplewater>(player.x, player.y + 20);
    instance_create<obj_superdashcloud>(player.x, player.y).sprite_index = spr_watereffect;
    scr_soundeffect(sfx_splash);
}

// Where two currents meet, neither would let go of who slides already.
bool meets_another(const obj_current& current) {
    const double direction = sign(current.image_xscale);
    bool any = false;
    // One pixel further downstream, so that a current that merely adjoins is found. With scales 3
    // and -2 end to end, the signs 1 and -1 differ and the answer is true.
    with_met<obj_current>(current, current.x + direction, current.y,
                          [&](const obj_current& other) { any |= sign(other.image_xscale) != direction; });
    return any;
}

void leap_over(obj_player& player) {
    player.vsp = leap;
    player.jumpstop = true;
    player.movespeed = leap_speed;
    player.launched = true;  // also if he holds no key
    player.launch_buffer = leap_frames;
    player.state = mach2;
    show(player, player.spr_mach2jump);
}

void sweep_along(obj_player& player, const obj_current& current) {
    const double direction = sign(current.image_xscale);
    const actor_state move = current_move(player);
    // Whoever is knocked back hops over it, but not on and on at a wall.
    const bool stopped = move == tackle && meets<obj_solid>(player, -player.xscale);
    // These moves keep their state and merely hop. A tackle with a wall right behind it goes on
    // below and is swept along instead.
    if (is_any(move, golf, tackle, trashjump, trashroll) && !stopped) {
        player.vsp = hop;
        player.image_index = 0;
        if (player.state == trashjump) player.state = trashroll;  // it waits for a ground to land on
        return;
    }
    // It has thrown him at a wall too near: he comes back, and would do so for good.
    if (move == slipbanan && player.xscale != direction) return leap_over(player);
    // Who slides already keeps his direction where two currents face each other, and so gets
    // across the seam. Turned by each in turn, he would be caught between them.
    if (move != slipnslide || !meets_another(current)) player.xscale = direction;
    if (is_any(move, barrel, barreljump, barrelclimbwall, barrelslide)) {
        player.state = barrelslide;
        if (player.sprite_index != spr_player_barrelslipnslide) player.sprite_index = spr_player_barrelroll;
        player.movespeed = direction * current_speed;  // a barrel's speed has a sign
    } else {
        player.state = slipnslide;
        player.sprite_index = player.spr_currentplayer;
        player.movespeed = current_speed;
    }
}

}  // namespace

// Water

void obj_water::step() {
    // The floor is solid, so a player on it rests against it without overlapping. Moved up by one
    // pixel, it meets him.
    with_met<obj_player>(*this, x, y - 1, [](obj_player& player) {
        const actor_state move = current_move(player);
        if (!is_within_reach(player) || is_any(move, trashjump, trashstart, mach3, parry) ||
            shows(player, {player.spr_mach3boost, player.spr_mach3hit, spr_playerN_jetpackslide}))
            return;
        move == trashroll ? dive(player) : scare(player);
    });
    with_met<obj_baddie>(*this, x, y - 1, [](obj_baddie& enemy) {
        if (!enemy.swims) instance_destroy(enemy);
    });
}

void obj_water::draw() {
    // Whole cells instead of one stretched picture: a scale of 3 draws at x, x + 32 and x + 64.
    for (int i = 0; i < std::abs(image_xscale); ++i) draw::sprite(sprite_index, image_index, x + i * cell, y);
}

// Currents

void obj_current::settings(Settings& with) {
    parent::settings(with);
    with.field("escape", escape);
}

void obj_current::room_start() {
    if (!escape || !global.panic || global.zavozo) return;
    image_xscale = -image_xscale;
    // A negative scale stretches to the left of x, so x has to move to the other end. From x = 100
    // with scale 3 it goes to 196 with scale -3, and the floor still covers 100 to 196.
    x -= image_xscale * cell;
}

void obj_current::step() {
    with_met<obj_player>(*this, x, y - 1, [&](obj_player& player) {
        if (is_within_reach(player)) sweep_along(player, *this);
    });
}

void obj_current::draw() {
    const double direction = sign(image_xscale);
    for (int i = 0; i < std::abs(image_xscale); ++i)
        draw::sprite(sprite_index, image_index, x + i * cell * direction, y, {direction, sign(image_yscale)});
}
