#include "game/stand_ins/art/ground.h"

// They wait for a tram, in a street where all trams go over the roofs. Whoever is in a hurry runs over them.
namespace art {

namespace {

// One who waits, from the street up to the top of a hat at this height.
void waiting(Drawing& d, double x, double top, int who, const Moment& m) {
    constexpr Color coats[] = {teal, red, sea, grape, moss, rust},
                    hats[] = {night, honey, brick, leaf, cream};
    const double street = 4.2 * cell, left = x * cell, head = top + 21;
    d.part();
    d.polygon({{left + 4, street}, {left + 6, head + 14}, {left + 26, head + 14}, {left + 29, street}},
              coats[who % 6], 6)
        .depth(5);
    if (who % 3 == 0) d.box(left + 8, street - 24, left + 26, street - 6, cocoa, 3).flat();
    d.part();
    d.circle({left + 16, head + 2}, 13, who % 2 ? skin : tan).depth(3);
    paint_eyes(d, {left + 17, head + 4}, 4.5, 3.4, {std::sin((m.beat + who * 0.13) * 2 * pi), -1});
    d.polygon({{left, top + 15},
               {left + 2, top + 11},
               {left + 5, top},
               {left + 27, top},
               {left + 30, top + 11},
               {left + 32, top + 15}},
              hats[who % 5], 2)
        .flat();
}

void queue(Drawing& d, const Moment& m) {
    // A small one at each end, and the smallest in the middle
    const double tops[] = {3.1, 2.1, 2,   2, 2, 2, 2, 2, 2, 2, 2.1, 3,   3,
                           3,   3,   2.1, 2, 2, 2, 2, 2, 2, 2, 2,   2.1, 3.1};
    int who = 0;
    for (const double top : tops) {
        waiting(d, 1 + who, top * cell, who, m);
        ++who;
    }
}

const Table<Motif> pictures{
    {"city_queue", queue, 896, 136},
};

}  // namespace

}  // namespace art
