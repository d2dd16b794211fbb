#pragma once

#include "game/presentation/sprites.h"

// The clock of the escape at the bottom of the screen: a marker runs toward the chaser, who wakes when the
// two meet.
struct EscapeBar {
    double chunkmax = 0;  // how much time the escape began with, as global.fill counts it
    double timer_x = 327, timer_y = 676;
    Sprite pizzaface_sprite = spr_timer_pizzaface_asleep, hand_sprite = spr_timer_hand;
    double pizzaface_index = 0, johnface_index = 0, hand_index = 0;
    double barfill_x = 0;
    double showtime_buffer = 0;  // frames for which it stays once the time has run out

    void move_escape_bar();
    void draw_escape_bar() const;
};
