/*
 * Draws a meat grinder cut open, in four still pictures: the screw, the two walls with the passage
 * between them, a string of sausages and a cleaver. Each function adds its shapes from back to
 * front, and the table gives it a name and a size in pixels. All but the cleaver count in cells of
 * sixteen pixels.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What comes down the shaft of the factory goes in at the top, as meat does.
namespace art::half {

namespace {

constexpr Color metal = rgb(178, 190, 204), worn = rgb(128, 140, 164), inside = rgb(66, 52, 82);
constexpr Color meat = rgb(206, 92, 78), skin_of_it = rgb(168, 58, 62);

void screw(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.polygon({at(19, 0.8), at(62, 0.8), at(62, 9), at(0.8, 9), at(0.8, 6)}, inside, 4).flat();
    d.part();
    d.box(3 * cell, 4.2 * cell, 62 * cell, 5.4 * cell, shaded(worn, 0.4), 4).depth(4);
    for (double x = 7; x < 61; x += 4) {
        d.part();
        d.polygon({at(x, 8.8), at(x + 0.9, 8.8), at(x + 3, 1), at(x + 2.1, 1)}, shaded(worn, 0.25), 3)
            .depth(4);
    }
}

void grinder(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(38, 10), at(46, 2), at(46, 7), at(43, 10), at(80, 10), at(80, 13), at(37, 13), at(37, 10)},
            metal, 2)
        .depth(10);
    d.part();
    footing(d, {at(1, 6), at(4, 6), at(19, 21), at(80, 21), at(80, 24), at(17, 24), at(4, 11), at(1, 10)},
            metal, 2)
        .depth(10);
    // The lower wall gets all eleven rivets, from 22 to 72. The upper one begins only at 37, so
    // the test drops the first four there and leaves seven.
    for (double x = 22; x < 76; x += 5)
        for (const double y : {11.5, 22.5})
            if (x > 38 || y > 20) d.circle(at(x, y), 5, worn).flat();
    for (const double y : {10.0, 21.0}) {  // the ring that holds the plate
        d.part();
        d.box(77 * cell, (y - 0.1) * cell, 80.1 * cell, (y + 3.1) * cell, red, 4).depth(8);
    }
    d.part();  // a blade of the screw has bent down to the floor, and another one up from it
    // It overlaps the ceiling by 0.4 cells and leaves one cell free above the floor at 21. The
    // other blade rises three cells from that floor and leaves five free above it.
    footing(d, {at(55, 12.6), at(57, 12.6), at(57, 20), at(55, 20)}, smoke, 2).depth(6);
    d.part();
    footing(d, {at(68, 18), at(70, 18), at(70, 21.4), at(68, 21.4)}, smoke, 2).depth(6);
}

void sausages(Drawing& d, const Moment&) {
    d.box(1 * cell, 3 * cell, 83 * cell, 8 * cell, shaded(skin_of_it, 0.35), 4).flat();
    for (int i = 0; i < 6; ++i) {
        // Links start every 14 cells and are 13 long, so the dark skin behind shows between them.
        // The last is 12 long and stays level up to 83, where the backing ends too.
        const double x = 1 + i * 14.0, end = i == 5 ? 12 : 13;
        d.part();
        footing(d,
                {at(x, 3), at(x + 4, 1), at(x + 9, 1), at(x + end, i == 5 ? 1 : 3), at(x + end, 6.4),
                 at(x + 9.6, 7.6), at(x + 3.4, 7.6), at(x, 6.4)},
                meat, 9)
            .depth(16);
        d.stroke(curve({at(x + 2.4, 3.4), at(x + 5, 2.4), at(x + 8.6, 2.4)}), {3}, lit(meat, 0.45)).detail();
        for (int dot = 0; dot < 7; ++dot)
            d.circle(at(x + 2 + 9 * scatter(dot, i), 3.6 + 3 * scatter(dot, i + 9)), 2.6, lit(meat, 0.3))
                .detail();
    }
}

// Stuck in where somebody has stopped cutting
void cleaver(Drawing& d, const Moment&) {
    using art::at;
    d.part();
    footing(d, {at(2, 3), at(5, 3), at(5, 6.4), at(2, 6.4)}, smoke, 5).depth(10);
    // Boxes are in plain pixels here, while the corners use the outer namespace's cells of 32: the
    // blade's corner (2, 3) is the pixel (64, 96), level with the top of this strip.
    d.box(66, 96, 158, 108, cream, 3).detail();
    d.circle(at(4.3, 3.9), 9, ink).detail();
    d.part();
    d.box(68, 70, 92, 100, cocoa, 5).depth(8);
}

const Table<Motif> pictures{
    {"spr_crumbling_screw", screw, 992, 144},
    {"spr_crumbling_grinder", grinder, 1312, 400},
    {"spr_crumbling_sausages", sausages, 1344, 136},
    {"spr_crumbling_cleaver", cleaver, 224, 232},
};

}  // namespace

}  // namespace art::half
