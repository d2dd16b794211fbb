/*
 * Touch handlers and step functions look at a player's keys and state, and put him into a climbing
 * state at a fitting place. Going up starts from touching the ladder, stairs or hook. Going down
 * starts in step, because the player still stands on a platform above and has to be pushed into it
 * first. Ladders and stairs then leave the climbing to the player's state, while a hook carries
 * its player along every frame until it breaks or leaves the room at the top.
 */
#include "game/level_objects/ladders.h"

#include <cmath>

#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/transformations/brick.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double middle = 16;  // of a ladder, from its left edge
constexpr int highest_step = 32;
constexpr double into_it = 5;  // further down, so that the platform over it lets go

constexpr double hang_below = 40;                        // a hook's player
constexpr double breaks_under = 50, blinks_under = 200;  // a ceiling
constexpr int blink_frames = 5;

bool asks_to_climb(const obj_player& player) {
    return player.key_up && player.ladderbuffer == 0 &&
           is_any(player.state, normal, pogo, mach1, mach2, mach3, shotgunjump, jump, highjump);
}

bool asks_to_climb_from_rat(const obj_player& player) {
    return player.key_up && player.ladderbuffer == 0 && is_any(player.state, ratmount, ratmountjump);
}

// At an even height, since climbing moves by even steps
void take_hold(obj_player& player, actor_state climbing = ladder) {
    // The height is rounded to the next even number upward on the screen: 101 becomes 100, and 100
    // stays.
    player.state = climbing;
    if (climbing == ladder) player.sprite_index = player.spr_Ladder;  // up held has made him dance
    player.y = std::floor(player.y / 2) * 2;
}

void climb_without_rat(obj_player& player) {
    jump_off_brick(player);
    take_hold(player, ratmountladder);
}

// From a platform that covers the upper end
bool asks_to_climb_down(const obj_player& player, const Instance& way, Kind kind) {
    const bool first_player = is_a<obj_player1>(player);
    const double depth = first_player ? 1 : 2;
    // The ladder's own box, raised by depth, has to overlap the player. The place_meeting test
    // below takes any ladder of that kind, so this one ties him to the one that asks.
    if (!player.key_down || !overlap(way.bbox_at(way.x, way.y - depth), player.bbox())) return false;
    const bool nimble = player.character == Q || (player.character == M && first_player);
    return (player.state == crouch ||
            (first_player && player.state == ratmountcrouch && kind == kind_of<obj_ladder>) ||
            (nimble && is_any(player.state, normal, mach1))) &&
           place_meeting(player, player.x, player.y + depth, kind) &&
           !place_meeting<obj_solid>(player, way.x + middle, player.y + depth) &&
           place_meeting<obj_platform>(player, player.x, player.y + 1);
}

}  // namespace

// Ladders

void obj_ladder::settings(Settings& with) {
    parent::settings(with);
    with.field("makeitvisible", makeitvisible);
}

void obj_ladder::step() {
    with<obj_player>([&](obj_player& player) {
        if (!asks_to_climb_down(player, *this, kind_of<obj_ladder>)) return;
        // From an even height of 100 this gives 105, which the rounding in take_hold turns into
        // 104, still below the platform's edge.
        player.y += into_it;
        player.x = x + middle;
        // The state is read before either call replaces it, and so still tells whether he was
        // crouching on the rat.
        player.state == ratmountcrouch ? climb_without_rat(player) : take_hold(player);
    });
    if (makeitvisible) visible = true;
}

void obj_ladder::draw() {
    const double high = facts(sprite_index).height;
    // A scale of 3 draws three sprites below each other, and 2.5 draws three as well, since a
    // started piece is drawn whole.
    for (int i = 0; i < image_yscale; ++i) draw::sprite(sprite_index, image_index, x, y + i * high);
}

const OnTouch<obj_ladder, obj_player> climb_ladder([](obj_ladder& way, obj_player& player) {
    const bool from_rat = asks_to_climb_from_rat(player);
    // The skateboard only matters for those who aren't on the rat.
    if (!from_rat && (!asks_to_climb(player) || player.skateboarding)) return;
    // Who has just put out his fire, or was knocked about, stands like the others for a moment.
    const bool on_rat = from_rat || player.isrozudev;
    ask_for_jump(player);
    // He is centred first, because the search for free space below has to test the column in which
    // he will climb. It gives up after 32 pixels, and he takes hold even if he is still in
    // something solid.
    player.x = way.x + middle;
    // On a slope, the ground may be higher there.
    for (int up = 0; up < highest_step && scr_solid_player(player, player.x, player.y); ++up) player.y -= 1;
    on_rat ? climb_without_rat(player) : take_hold(player);
});

// Stairs lead up wherever the player stands on them.

void obj_stairs::settings(Settings& with) {
    parent::settings(with);
    with.field("makeitvisible", makeitvisible);
}

void obj_stairs::step() {
    with<obj_player>([&](obj_player& player) {
        // Besides the shared test, there must be nothing solid right under his feet where he
        // stands, because stairs leave his x as it is.
        if (!asks_to_climb_down(player, *this, kind_of<obj_stairs>) ||
            place_meeting<obj_solid>(player, player.x, player.y + 1))
            return;
        player.y += into_it;
        take_hold(player);
    });
    if (makeitvisible) visible = true;
}

const OnTouch<obj_stairs, obj_player> climb_stairs([](obj_stairs&, obj_player& player) {
    // No x is set here, so he climbs the stairs in the column where he touched them.
    if (!asks_to_climb(player)) return;
    player.mach2 = 0;
    take_hold(player);
});

// Hooks

const OnTouch<obj_hookup, obj_player> take_hook([](obj_hookup& hook, obj_player& player) {
    if (!asks_to_climb(player) && !(player.state == fireass && player.key_up && player.ladderbuffer == 0))
        return;
    // Both flags are needed: the hook's own starts it rising, and the player's lets its step carry
    // him.
    hook.hooked = true;
    player.hooked = true;
    player.mach2 = 0;
    player.state = ladder;
    player.x = hook.x + middle;
    player.y = hook.y + hang_below;
});

void obj_hookup::step() {
    if (!hooked) return;
    // Looks ahead before moving. The hook breaks once something solid is 50 pixels above it, and
    // warns by blinking from 200, which at 10 pixels a frame leaves about 15 frames.
    if (place_meeting<obj_solid>(*this, x, y - breaks_under)) return instance_destroy(*this);
    // The flag keeps this from setting the alarm again every frame, which would upset the rhythm
    // of the blinking.
    if (!blinking && place_meeting<obj_solid>(*this, x, y - blinks_under)) {
        blinking = true;
        alarm[0] = 1;
    }
    y -= movespeed;
    with_met<obj_player>(*this, x, y, [](obj_player& player) {
        if (player.state == ladder) player.y -= 5;
    });
    if (y < -breaks_under) return instance_destroy(*this);
    // Sets the place outright instead of adding to it, so a hooked player keeps exactly 40 pixels
    // below the hook whatever else moved him. Only those within 16 pixels of its middle count.
    with<obj_player>([this](obj_player& player) {
        if (!player.hooked || std::abs(player.x - (x + middle)) > middle) return;  // he hangs on another
        player.x = x + middle;
        player.y = y + hang_below;
    });
}

void obj_hookup::alarm_rings(int which) {
    // The two alarms wind each other: alarm 0 hides the hook and sets alarm 1, which shows it
    // again and sets alarm 0. That makes five frames hidden and five shown.
    visible = which == 1;
    alarm[1 - which] = blink_frames;
}

// The next one waits at once where this one was placed.
void obj_hookup::destroyed() {
    for (int piece = 0; piece < 3; ++piece) create_debris(x + middle, y, spr_hookdebris);
    // The new hook begins with its flags unset, so it stays put until somebody takes it.
    instance_create<obj_hookup>(xstart, ystart);
}
