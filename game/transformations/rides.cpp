// What levels carry players along on: rails, tubes, wet floors and currents, and how they come off it

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/water.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/running.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double jump_speed = -11;

// In pixels a step, and in speed gained a step.
constexpr double grind_speed = 10, grind_gain = 0.5;
constexpr double rail_below = 18;  // pixels from the player to what it still grinds on

constexpr double up_the_wall = -14;
constexpr double slowest_on_slope = 2, sprays_from = 1.5;
constexpr double off_the_current = -5;

constexpr double slip_friction = 0.5, slip_bounce = -6, slip_crash = 3, slip_ends = 2;
constexpr double shallow_gain = 0.25, steep_gain = 0.75;
constexpr double bang_below = 43, bang_ahead = 30;

// Rails

void leave_rail(obj_player& player) {
    // The order decides: the skateboard comes before the pogo, and only without either does speed
    // choose between mach2 and mach3. The speed itself is left alone, so the player flies on as
    // fast as he ground.
    if (player.skateboarding) {
        player.state = mach2;
        player.sprite_index = player.spr_clownjump;
    } else if (player.character == N_POGO) {
        player.state = mach3;
        player.sprite_index = spr_playerN_jetpackboost;
    } else if (player.movespeed < full_speed) {
        player.state = mach2;
        player.sprite_index = player.spr_mach2jump;
    } else {
        player.state = mach3;
        player.sprite_index = player.spr_mach3jump;
    }
}

// One reference for each player, so that two of them grinding at once keep their own sparks.
Memory<Ref<Instance>> sparks;

void scr_player_grind(obj_player& player) {
    player.sprite_index = player.skateboarding ? player.spr_clown : player.spr_grind;
    player.image_speed = 0.35;
    player.hsp = player.xscale * player.movespeed;
    // This only ever speeds up. Arriving at 7 takes six steps to reach 10, while arriving at 14
    // stays 14. As hsp was set above, a gain is felt one step later.
    if (player.movespeed < grind_speed)
        player.movespeed = Approach(player.movespeed, grind_speed, grind_gain);

    // The probe reaches 18 pixels down, so a small gap under the player does not throw him off the
    // rail.
    const bool on_slope = meets<obj_grindrailslope>(player, 0, rail_below);
    if (!on_slope && !meets<obj_grindrail>(player, 0, rail_below)) leave_rail(player);
    // On a sloping rail the solid in front is not taken for a wall, nor is it while the player
    // stands on a slope.
    if (!on_slope && meets<obj_solid>(player, player.xscale) && !meets<obj_slope>(player, 0, 1))
        bounce_off(player, 5, -1);
    // Comes last so that a jump wins: it overrides the state left by running off the rail or
    // bouncing in the same step.
    if (player.key_jump) {
        player.vsp = jump_speed;
        player.jumpstop = false;
        leave_rail(player);
    }
    keep_effect<obj_grindeffect>(player, sparks[player]);
}

// Tubes. The pieces set the speed, and nobody is hurt in there: it would fall into the wall.

void scr_player_tube(obj_player& player) {
    hide(player);
    player.sprite_index = player.spr_idle;
    // Set anew each step, so no fall speed can build up inside the tube.
    player.vsp = player.tube_vsp;
    player.hurted = true;
    // Started again every step, so it can run out only once the player has left the tube, two
    // steps later.
    player.alarm[obj_player::protection_ends] = 2;
}

// Wet floors and currents

void spray(obj_player& player) {
    const bool on_current = meets<obj_current>(player, 0, 1);
    // One cloud at a time, whoever made it: while any exists, no other is left. Off a current,
    // only the slipnslide sprite sprays, and at 1.5 or slower nothing does.
    if (!player.grounded || player.movespeed <= sprays_from || instance_exists<obj_slidecloud>() ||
        !(on_current || player.sprite_index == player.spr_slipnslide))
        return;
    Instance& cloud = leave_effect(player, kind_of<obj_slidecloud>);
    if (on_current) cloud.sprite_index = spr_watereffect;
}

// The sprite remembers whether the player was on a current in the step before. With
// spr_currentplayer and no current below, he has just run off its end and is tossed up into
// slipbanan. With spr_slipnslide and a current below, he has just come onto one.
void follow_current(obj_player& player) {
    const bool on_current = meets<obj_current>(player, 0, 1);
    if (player.sprite_index == player.spr_currentplayer && !on_current) {
        player.vsp = off_the_current;
        show(player, player.spr_slipbanan1);
        player.state = slipbanan;
    } else if (player.sprite_index == player.spr_slipnslide && on_current) {
        player.sprite_index = player.spr_currentplayer;
    }
}

void scr_player_slipnslide(obj_player& player) {
    forget_moves(player);
    player.hsp = player.xscale * player.movespeed;
    // The alarms restart each step, so 60 and 120 count from the last step of the slide.
    player.alarm[obj_player::blinks_off] = -1;  // nothing hurts it, nor for two seconds afterwards
    player.alarm[obj_player::hurt_ends] = 60;
    player.alarm[obj_player::protection_ends] = 120;
    player.hurted = true;

    if (player.movespeed <= 0) {
        player.state = normal;
        player.movespeed = player.image_index = 0;
    }
    // Something breakable in front is no wall, as this state rams. A real wall sends the player up
    // it at -14, and this also overrides the normal state set just above.
    if ((wall_in_front(player) || is_wedged(player)) && !meets<obj_destructibles>(player, player.xscale)) {
        player.state = jump;
        player.vsp = up_the_wall;
        player.jumpstop = true;
    }
    if (scr_slope(player) && player.movespeed <= 0) player.movespeed = slowest_on_slope;
    player.image_speed = 0.35;
    spray(player);
    // Runs last because it may change the state, and it judges by the sprite that spray has just
    // used.
    follow_current(player);
}

void scr_player_current(obj_player& player) {  // nothing puts a player into it
    if (!touches<obj_current>(player)) player.state = normal;
    player.sprite_index = spr_player_slipnslide;
    player.image_speed = 0.35;
}

// Slipping: it flies, bounces once and slides to a stop.

void bang(const obj_player& player, double dx, double dy) {
    instance_create<obj_bangeffect>(player.x + dx, player.y + dy);
}

// The sprite tells the two landings apart. The first, in any other sprite, bounces at -6 and costs
// 3 speed, so 8 becomes 5. The second finds spr_rockethitwall and turns into the slide,
// spr_slipbanan2, after which this does nothing more. A wall hit in the air sets that same sprite,
// so the next landing then goes straight to the slide.
void touch_ground(obj_player& player) {
    // A player who has just been thrown upwards may still count as grounded; the test of vsp keeps
    // that from being a second landing.
    if (!player.grounded || player.vsp <= -1 || player.sprite_index == player.spr_slipbanan2 ||
        meets<obj_metalblock>(player, 0, 1) || meets<obj_destructibles>(player, 0, 1))
        return;
    if (player.sprite_index == player.spr_rockethitwall) {
        show(player, player.spr_slipbanan2);
        player.image_speed = 0.35;
        return;
    }
    player.vsp = slip_bounce;
    player.movespeed = Approach(player.movespeed, 0, slip_crash);
    player.sprite_index = player.spr_rockethitwall;
    bang(player, 0, bang_below);
}

// Turns the player round at a wall, but not on slopes or at things he can break.
void bounce_back(obj_player& player) {
    const double ahead = sign(player.hsp);
    if (scr_slope(player) || !scr_solid(player, player.x + player.xscale, player.y) ||
        !wall_at(player, ahead) || meets<obj_destructibles>(player, ahead))
        return;
    // Only the first flight loses speed at a wall. touch_ground runs before this and changes the
    // sprite, so ground and wall in one step cost 3 once, not twice.
    if (player.sprite_index == player.spr_slipbanan1)
        player.movespeed = Approach(player.movespeed, 0, slip_crash);
    player.sprite_index = player.spr_rockethitwall;
    bang(player, bang_ahead, 0);
    // hsp was worked out earlier in the step, so the new direction takes effect in the next one.
    player.xscale = -player.xscale;
}

void scr_player_slipbanan(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    // Friction works on the ground only; the flight keeps its speed.
    if (player.grounded) player.movespeed = Approach(player.movespeed, 0, slip_friction);
    // Holds the last frame of the flight and of the slide, while spr_rockethitwall goes on looping
    // between the bounces.
    player.image_speed = player.on_last_frame() && player.sprite_index != player.spr_rockethitwall ? 0 : 0.35;
    if (player.sprite_index == player.spr_slipbanan2)
        scr_player_addslopemomentum(player, shallow_gain, steep_gain);
    touch_ground(player);
    // Both are needed: the slide's animation has run out and the player has slowed to 2 or less.
    // On a slope that keeps him fast he slides on.
    if (ended(player, player.spr_slipbanan2) && std::abs(player.hsp) <= slip_ends) player.state = normal;
    bounce_back(player);
}

// Ties each state to the function that runs it and to the flags that hold in it. A row without
// flags, such as current's, takes the default.
const PlayerState states[] = {
    {grind, scr_player_grind, turned_by_springs},
    {tube, scr_player_tube, other_form | out_of_reach},
    {slipnslide, scr_player_slipnslide, rams | turned_by_springs | unhurt},
    {current, scr_player_current},
    {slipbanan, scr_player_slipbanan, kills | treads},
};

}  // namespace
