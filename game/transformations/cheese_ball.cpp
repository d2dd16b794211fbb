// Rolled up in a ball of cheese: faster and faster, over every hill, until a wall splits it

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/springs.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/presentation/camera.h"
#include "game/transformations/cheese.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/forms.h"

using enum actor_state;

namespace {

constexpr double roll_speed = 8, top_speed = 12, gains = 0.25;
constexpr double heavy = 0.25;  // on top of gravity, while it rises
constexpr double off_hill = -12, off_ground = -6;
constexpr double near_top = 10;  // pixels
constexpr double feet = 43;
constexpr int cell = 32;

// What the ball has to remember between frames, one for each player: the slope is no longer looked
// up once it isn't underfoot, but its end still counts.
struct Roll {
    double top_x = 0;  // where the hill ends
    bool nears_top = false;
    int bounces = 0;  // still to come
};
Memory<Roll> rolls{cheeseball};

void bounce_off(obj_player& player, double vsp) {
    play_cheese_jump();
    player.vsp = vsp;
}

// A hill has a slope in each cell. The ball flies off where no other follows.
void watch_for_top(obj_player& player) {
    Roll& roll = rolls[player];
    const auto* slope =
        scr_slope(player) ? instance_place<obj_slope>(player, player.x, player.y + 1) : nullptr;
    // Only a slope that rises the way the ball rolls counts. Its end is one cell on from its
    // origin: x 320 with a scale of 1 gives 352, with -1 it gives 288.
    if (slope && sign(slope->image_xscale) == player.xscale) {
        roll.top_x = slope->x + cell * slope->image_xscale;
        // Looks one pixel past that end and one above the slope's y; if no slope is there, the
        // hill stops here.
        roll.nears_top = !collision_point(roll.top_x + player.xscale, slope->y - 1, kind_of<obj_slope>);
    }
    // It flies off within 10 pixels of the end, but not while a bounce is still owed. The jump at
    // -12 then earns one smaller bounce at -6 where it comes down.
    if (!roll.nears_top || roll.bounces > 0 || std::abs(player.x - roll.top_x) >= near_top) return;
    bounce_off(player, off_hill);
    roll.bounces = 1;
    roll.nears_top = false;
}

// Breakable blocks and rats that it chases don't count as walls, even if it touches something
// solid in the same place. Being wedged counts like a wall.
bool hits_wall(const obj_player& player) {
    const double ahead = sign(player.hsp);
    return (meets<obj_solid>(player, ahead) || is_wedged(player)) &&
           !meets<obj_destructibles>(player, ahead) && !chases_rats(player, ahead);
}

void scr_player_cheeseball(obj_player& player) {
    player.image_speed = 0.35;
    player.sprite_index = player.spr_cheeseballplayer;
    // Makes every rise shorter without making the fall any faster.
    if (player.vsp < 0) player.vsp += heavy;
    player.hsp = player.xscale * player.movespeed;
    watch_for_top(player);
    // Needs a fall: watch_for_top may have just set vsp to -12 with the ball still grounded, and
    // that frame must not use up the bounce.
    if (player.grounded && player.vsp > 0 && rolls[player].bounces > 0) {
        bounce_off(player, off_ground);
        --rolls[player].bounces;
        splat_cheese(player.x, player.y + feet, 2);
    }
    // It gains speed only on the ground, from 8 to 12 in 16 frames, and keeps what it has in the
    // air.
    if (player.grounded) player.movespeed = Approach(player.movespeed, top_speed, gains);
    trail_cheese(player);
    if (!hits_wall(player)) return;
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    drop_as_cheese(player);
}

const PlayerState states[] = {
    {cheeseball, scr_player_cheeseball, other_form | kills | rams | turned_by_springs | handless}};

}  // namespace

// The ball that comes rolling

obj_cheeseball::obj_cheeseball() {
    drawn_as(*this, spr_cheeseball);
    grav = 0.7;
    movespeed = roll_speed;
}

void obj_cheeseball::bounce() {
    --bouncedestroy;
    // bouncevsp goes up by one each time, so as long as it is negative every bounce lifts the ball
    // less than the last; it also rolls one slower.
    vsp = ++bouncevsp;
    --movespeed;
    if (bbox_in_camera(*this, view(), near_top)) splat_cheese(x, y + feet, 2);
}

void obj_cheeseball::step() {
    hsp = image_xscale * movespeed;
    if (grounded && vsp > 0) bounce();
    // Standing on a slope it isn't stopped by what is ahead, so hills don't split it. The bounce
    // above comes first, so the one that uses up bouncedestroy ends the ball in the same step.
    const bool at_wall = !scr_slope(*this) && place_meeting<obj_solid>(*this, x + sign(hsp), y);
    if (at_wall || bouncedestroy == 0) {
        if (bbox_in_camera(*this, view(), near_top)) splat_cheese(x, y, 8);
        instance_destroy(*this);
    }
    scr_collide(*this);
}

namespace {

const OnTouch<obj_cheeseball, obj_player> rolls_up([](obj_cheeseball& ball, obj_player& player) {
    if (!is_within_reach(player) || player.state == hitstop) return;
    drip_cheese(ball.x, ball.y);
    instance_destroy(ball);
    // The ball is already gone by now: these players burst it but keep their state and speed.
    if (is_any(player.state, knightpep, knightpepslopes, cheeseball)) return;
    explain_form("This is the cheeseball transformation text rantott sajt", global.tv_cheeseball,
                 "cheeseball");
    player.x = double(ball.x);
    player.y = double(ball.y);
    player.hsp = ball.hsp;
    player.vsp = ball.vsp;
    player.xscale = sign(ball.image_xscale);
    // The player starts at 8 even if bounces had slowed the ball; only its place, its facing and
    // the speeds of this moment are taken over.
    player.movespeed = roll_speed;
    player.state = cheeseball;
});

const OnTouch<obj_cheeseball, obj_tomatoblock> bounces([](obj_cheeseball& ball, obj_tomatoblock&) {
    ball.vsp = -11;
});

}  // namespace
