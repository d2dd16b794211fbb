/*
 * Paints the parts of a giant meat grinder: the screw in its dark shaft, the metal casing with
 * bolts and rings, a row of sausages and a cleaver. Each painter lays its shapes from back to
 * front, so their order decides what covers what. None of them reads the moment, so the pictures
 * stand still. Corners are mostly counted in cells, and the table at the end gives each picture a
 * size to fit them.
 */
#include "game/stand_ins/art/ground.h"

// What comes down the shaft of the factory goes in at the top, as meat does.
namespace art::half {

namespace {

constexpr Color metal = rgb(178, 190, 204), worn = rgb(128, 140, 164), inside = rgb(66, 52, 82);
constexpr Color meat = rgb(206, 92, 78), skin_of_it = rgb(168, 58, 62);

void screw(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.polygon({at(13, 0.8), at(56, 0.8), at(56, 9), at(0.8, 9), at(0.8, 6)}, inside, 4).flat();
    d.part();
    d.box(3 * cell, 4.2 * cell, 56 * cell, 5.4 * cell, shaded(worn, 0.4), 4).depth(4);
    for (double x = 7; x < 55; x += 4) {
        d.part();
        d.polygon({at(x, 8.8), at(x + 0.9, 8.8), at(x + 3, 1), at(x + 2.1, 1)}, shaded(worn, 0.25), 3)
            .depth(4);
    }
}

void grinder(Drawing& d, const Moment&) {
    d.part();
    d.polygon({at(32, 10), at(40, 2), at(40, 7), at(37, 10), at(74, 10), at(74, 13), at(31, 13), at(31, 10)},
              metal, 2)
        .depth(10);
    d.part();
    d.polygon({at(1, 6), at(4, 6), at(19, 21), at(74, 21), at(74, 24), at(17, 24), at(4, 11), at(1, 10)},
              metal, 2)
        .depth(10);
    for (double x = 22; x < 72; x += 5)
        for (const double y : {11.5, 22.5}) {
            if (x < 33 && y < 20) continue;
            d.circle(at(x, y), 5, worn).flat();
        }
    for (const double y : {9.6, 20.6}) {  // the ring that holds the plate
        d.part();
        d.box(71 * cell, (y + 0.4) * cell, 74 * cell, (y + 3.8) * cell, red, 4).depth(8);
    }
    d.part();  // a blade of the screw has bent down to the floor, and another one up from it
    d.polygon({at(43, 12.6), at(45, 12.6), at(45, 20), at(43, 19.2)}, smoke, 2).depth(6);
    d.part();
    d.polygon({at(59, 18), at(61, 18), at(61, 21.4), at(59, 21.4)}, smoke, 2).depth(6);
}

void sausages(Drawing& d, const Moment&) {
    d.box(1 * cell, 3 * cell, 83 * cell, 8 * cell, shaded(skin_of_it, 0.35), 4).flat();
    for (int i = 0; i < 6; ++i) {
        // A step of 14 and a length of 13 leave a gap of 1 where the dark band shows. The last
        // sausage is cut to 12, so that it ends at 71 + 12 = 83 like the band.
        const double x = 1 + i * 14.0, end = i == 5 ? 12 : 13;
        d.part();
        d.polygon({at(x, 3), at(x + 4, 1), at(x + 9, 1), at(x + end, i == 5 ? 1 : 3), at(x + end, 6.4),
                   at(x + 9.6, 8), at(x + 3.4, 8), at(x, 6.4)},
                  meat, 9)
            .depth(16);
        d.stroke(curve({at(x + 2.4, 3.4), at(x + 5, 2.4), at(x + 8.6, 2.4)}), {3}, lit(meat, 0.45)).detail();
        for (int dot = 0; dot < 7; ++dot)
            d.circle(at(x + 2 + 9 * scatter(dot, i), 3.6 + 3 * scatter(dot, i + 9)), 2.6, lit(meat, 0.3))
                .detail();
    }
}

// Inside this function at means art::at, which hides the one the painters above use, so its
// corners can't be copied to or from them. The handle's box is in plain units.
void cleaver(Drawing& d, const Moment&) {
    using art::at;
    d.part();
    d.box(96, -20, 128, 40, cocoa, 5).depth(8);
    d.part();
    d.polygon({at(2, 1), at(5, 1), at(5, 7), at(2, 7)}, smoke, 5).depth(10);
    d.polygon({at(2.1, 6), at(4.9, 6), at(4.9, 6.9), at(2.1, 6.9)}, cream, 3).detail();
    d.circle(at(4.1, 1.9), 11, ink).detail();
}

// 896 by 144 is 16 for each of the screw's 56 by 9 cells. A shape that grows needs its size
// changed here too.
const Table<Motif> pictures{
    {"spr_crumbling_screw", screw, 896, 144},
    {"spr_crumbling_grinder", grinder, 1216, 400},
    {"spr_crumbling_sausages", sausages, 1344, 136},
    {"spr_crumbling_cleaver", cleaver, 224, 232},
};

}  // namespace

}  // namespace art::half
