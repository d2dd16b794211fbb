#include "game/stand_ins/art/ground.h"

// Lost property that doesn't fit through the door of its office
namespace art {

namespace {

void umbrella(Drawing& d, const Moment&) {
    d.part();
    d.polygon({at(12.7, 4.4), at(13, 2.4), at(13.3, 4.4)}, steel, 2).flat();
    d.part();
    const Shape& canopy = d.polygon({at(1, 10), at(4, 7), at(10, 4), at(14, 4), at(20, 7), at(23, 10),
                                     at(23, 10.4), at(1, 10.4)},
                                    red, 1)
                              .depth(12);
    // Every other panel is white, and all of them meet at the top.
    constexpr double seams[] = {1, 4.1, 7.6, 10.6, 13.4, 16.4, 19.9, 23};
    for (int i = 1; i < 7; i += 2)
        d.polygon({at(12, 3.8), at(seams[i], 10.6), at(seams[i + 1], 10.6)}, cream).detail().on(canopy);
    for (int i = 1; i < 7; ++i)
        d.line_to(at(12, 4), at(seams[i], 10.5), 2, shaded(red, 0.5)).detail().on(canopy);
    d.part();
    d.box(9 * cell, 7.2 * cell, 15 * cell, 9.2 * cell, lemon, 4).depth(4);
    d.circle(at(9.7, 8.2), 6, ink).detail();
    for (const double y : {7.9, 8.5}) d.line_to(at(10.4, y), at(14.4, y), 3, shaded(lemon, 0.5)).detail();
}

const Table<Motif> pictures{
    {"city_umbrella", umbrella, 768, 336},
};

}  // namespace

}  // namespace art
