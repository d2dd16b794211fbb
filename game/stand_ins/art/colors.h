/*
 * Defines the named colours and the constexpr helpers that derive others from them, so that a file
 * can build its own constants at compile time. Both shaded and lit go through mix, with ink and
 * cream as their far ends.
 */
#pragma once

#include "runtime/color.h"

// The whole game is painted with these. Shadows lean towards ink and lights towards cream, so that whatever
// stands side by side looks lit by the same evening sun.
namespace art {

constexpr Color ink = rgb(36, 22, 46);
constexpr Color night = rgb(62, 45, 95);
constexpr Color grape = rgb(108, 64, 146);
constexpr Color orchid = rgb(184, 104, 196);
constexpr Color rose = rgb(240, 112, 138);
constexpr Color red = rgb(218, 58, 56);
constexpr Color brick = rgb(146, 46, 58);
constexpr Color rust = rgb(190, 94, 50);
constexpr Color orange = rgb(244, 138, 46);
constexpr Color honey = rgb(252, 190, 66);
constexpr Color lemon = rgb(255, 232, 118);
constexpr Color cream = rgb(255, 246, 218);
constexpr Color skin = rgb(250, 200, 156);
constexpr Color tan = rgb(212, 148, 102);
constexpr Color cocoa = rgb(142, 86, 64);
constexpr Color bark = rgb(90, 56, 58);
constexpr Color moss = rgb(70, 118, 66);
constexpr Color leaf = rgb(112, 180, 70);
constexpr Color mint = rgb(160, 226, 156);
constexpr Color teal = rgb(28, 144, 140);
constexpr Color sea = rgb(46, 98, 166);
constexpr Color sky = rgb(92, 182, 230);
constexpr Color ice = rgb(190, 234, 246);
constexpr Color steel = rgb(136, 148, 176);
constexpr Color slate = rgb(84, 92, 126);
constexpr Color smoke = rgb(208, 212, 224);

constexpr Color mix(Color from, Color to, double share) {
    // The cast cuts off the fraction, so adding 0.5 first rounds to the nearest whole channel.
    // That holds for shares from 0 (all from) to 1 (all to); nothing here clamps a share beyond
    // them. For shaded(cream), red is 255 - 219 * 0.3 = 189.3, which becomes 189.
    auto channel = [share](int a, int b) { return static_cast<int>(a + (b - a) * share + 0.5); };
    return rgb(channel(red_of(from), red_of(to)), channel(green_of(from), green_of(to)),
               channel(blue_of(from), blue_of(to)));
}
constexpr Color shaded(Color color, double share = 0.3) { return mix(color, ink, share); }
constexpr Color lit(Color color, double share = 0.3) { return mix(color, cream, share); }

}  // namespace art
