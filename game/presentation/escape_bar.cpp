/*
 * Runs the bar that shows how much escape time is left. move_escape_bar is the half that changes
 * state, once a frame, and draw_escape_bar only reads it. Both measure global.fill against
 * chunkmax, the amount noted when the escape began, to place the marker and to tell when time is
 * short. Once global.fill is used up, the chaser's sprite goes from asleep to waking to awake, and
 * then the bar waits and sinks out of sight.
 */
#include "game/presentation/escape_bar.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/utilities.h"
#include "game/presentation/panels.h"
#include "game/progression/secret_portals.h"

namespace {

constexpr double shown_y = 464, hidden_y = 676;
constexpr double stays = 100;  // frames, once the chaser is awake
constexpr double way = 299;    // of the marker, in pixels
constexpr double segment = 173;
constexpr Box slot{3, 5, 315, 35};  // of the bar, through which the fill shows

// With 10 frames, 9.8 goes to 10.15 and wraps to 0.15, so the fraction is kept.
double next_frame(double frame, Sprite sprite) { return std::fmod(frame + 0.35, frame_count(sprite)); }
bool on_last_frame(double frame, Sprite sprite) { return std::floor(frame) == frame_count(sprite) - 1; }

// How much of the time is gone. Whoever collects time can have more than at the start.
double progress(double most) { return most > 0 ? std::clamp((most - global.fill) / most, 0.0, 1.0) : 1; }

bool time_is_short(double most) { return global.fill < most / 5; }

void draw_clock(double x, double y, bool is_short) {
    draw::text(global.bigfont, x, y, clock_time(global.minutes, global.seconds),
               {.align = Align::center, .color = is_short ? c_red : c_white});
}

}  // namespace

void EscapeBar::move_escape_bar() {
    johnface_index = next_frame(johnface_index, spr_timer_johnface);
    barfill_x -= 0.2;
    // The fill moves by exactly one tile before it starts over, so the pattern seems to run on
    // without end.
    if (barfill_x < -segment) barfill_x = 0;

    // Outside an escape all this is set back each frame, so that the next one starts with the
    // chaser asleep and the bar below, and notes its own amount of time.
    if (!global.panic) {
        chunkmax = 0;
        timer_y = hidden_y;
        pizzaface_sprite = spr_timer_pizzaface_asleep;
        hand_sprite = spr_timer_hand;
    } else if (chunkmax <= 0) {
        chunkmax = global.fill;  // not every escape begins at a pillar
    }
    hand_index = next_frame(hand_index, hand_sprite);
    // Asked before the index moves on: next_frame wraps, and the end of the waking animation must
    // be noticed before it begins again.
    const bool played = on_last_frame(pizzaface_index, pizzaface_sprite);
    pizzaface_index = next_frame(pizzaface_index, pizzaface_sprite);
    if (!global.panic) return;

    hand_sprite = time_is_short(chunkmax) ? spr_timer_hand_hurry : spr_timer_hand;
    if (global.fill > 0) {
        // Filled up for as long as there is time, so the 100 frames only start to count once the
        // chaser is awake.
        showtime_buffer = stays;
        const bool in_secret = instance_exists<obj_ghostcollectibles>();
        // In a secret the bar sinks the 212 pixels in 53 frames; coming up takes 212.
        timer_y = in_secret ? Approach(timer_y, hidden_y, 4) : Approach(timer_y, shown_y, 1);
    } else if (pizzaface_sprite == spr_timer_pizzaface_asleep) {
        pizzaface_sprite = spr_timer_pizzaface_wakes;
        pizzaface_index = 0;
    } else if (pizzaface_sprite == spr_timer_pizzaface_wakes) {
        if (!played) return;
        pizzaface_sprite = spr_timer_pizzaface_awake;
        pizzaface_index = 0;
    } else if (showtime_buffer > 0) {
        --showtime_buffer;
    } else {
        timer_y = Approach(timer_y, hidden_y, 1);
    }
}

void EscapeBar::draw_escape_bar() const {
    constexpr double last_seconds = 20;
    const double clock_x = timer_x + 160;
    if (!global.panic) {  // a miniboss has only the clock
        if (global.miniboss)
            draw_clock(clock_x, shown_y + 3, global.minutes == 0 && global.seconds < last_seconds);
        return;
    }
    const double ran = way * progress(chunkmax);
    draw::sprite(hand_sprite, hand_index, timer_x - 60, timer_y + 20);

    draw::rectangle(timer_x + slot.left, timer_y + slot.top, timer_x + slot.right, timer_y + slot.bottom,
                    empty_slot);
    // At half the time ran is 149.5 and the fill 162 wide, which ends just past the marker's
    // place. At the end 299 + 13 is 312, the way from 3 to 315.
    const double filled = std::min(std::floor(ran) + 13, double(slot.width()));
    for (double left = barfill_x; left < filled; left += segment) {
        // Cuts the tiles to the slot. With barfill_x at -50 and 162 filled, the first tile shows
        // its columns 50 to 173 and the second, at 123, its first 39.
        const int from = int(std::max(0.0, -left)), to = int(std::min(segment, filled - left));
        draw::sprite_part(spr_timer_barfill, 0, {from, 0, to, slot.height()},
                          timer_x + slot.left + left + from, timer_y + slot.top);
    }
    draw::sprite(spr_timer_bar, 0, timer_x, timer_y);
    const double marker_x = timer_x + 13 + ran;
    // It fades behind the digits.
    const double seen = std::clamp((std::abs(marker_x - clock_x) - 30) / 40, 0.3, 1.0);
    draw::sprite(spr_timer_johnface, johnface_index, marker_x, timer_y + 20, {.alpha = seen});
    draw::sprite(pizzaface_sprite, pizzaface_index, timer_x + 320, timer_y);

    draw_clock(clock_x, timer_y + 3, time_is_short(chunkmax));
}
