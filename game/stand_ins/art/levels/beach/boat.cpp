/*
 * Paints a patched sail, a lighthouse and its lamp, a clamped keel with signs, and a parking
 * notice. Each function gets a Drawing to add shapes to and a Moment, and two tables pair the
 * functions with names, one table for each namespace. Shapes are laid from back to front. Details
 * are tied with on() to a shape held by reference, so that shape has to be made first.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A lighthouse, and a boat that has run into it. One climbs between both, and slides down the sail.
namespace art::half {

namespace {

constexpr Color canvas = rgb(238, 224, 190), band = rgb(206, 84, 74), timber = rgb(142, 98, 72),
                stone = rgb(236, 232, 220), glow = rgb(255, 236, 150);

void sail(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.part();
    const Shape& cloth = footing(d, {at(2, 0), at(30, 0), at(80, 50), at(2, 50)}, canvas, 2).depth(16);
    for (int i = 0; i < 3; ++i) {  // its stripes run along the slope
        // The stripes start at 14, 5 and -4 and move one cell across for each cell down, like the
        // cloth's edge from (30, 0) to (80, 50). The first ends at (66, 52), below the foot at 50,
        // so it crosses the whole cloth.
        const double x = 14 - i * 9.0;
        d.line_to(at(x, 0), at(x + 52, 52), 20, band).detail().see_through(0.9).on(cloth);
    }
    for (int i = 1; i < 5; ++i)
        d.line_to(at(0, i * 10), at(80, i * 10), 0.8, shaded(canvas, 0.25)).detail().on(cloth);
    d.part();
    d.circle(at(17, 33), 102, canvas).depth(5);
    const Shape& fruit = d.ellipse(at(17, 34.5), 44, 58, honey).flat();
    for (int i = -2; i <= 2; ++i) {
        d.line_to(at(15 + i, 31.6), at(19 + i, 37.6), 1.4, rust).detail().on(fruit);
        d.line_to(at(19 + i, 31.6), at(15 + i, 37.6), 1.4, rust).detail().on(fruit);
        // With i from -2 to 2 the leaf tips spread from x 15.2 to 18.8, and the outer ones sit 1.2
        // lower than the middle one.
        footing(d, {at(16, 31.2), at(17 + i * 0.9, 27.6 + std::abs(i) * 0.6), at(18, 31.2)}, moss, 3).flat();
    }
    for (double y = 2; y < 50; y += 6)  // patched
        d.line_to(at(31.2 + y, y + 0.6), at(32 + y, y + 1.4), 1.5, timber).detail().on(cloth);
    d.part();
    d.box(0, 0, 2 * cell, 50 * cell, timber, 3).depth(8);
    d.part();
    d.box(0, 48.8 * cell, 80 * cell, 50 * cell, timber, 4).depth(5);
}

void lighthouse(Drawing& d, const Moment& m) {
    constexpr double upstairs = 54 * cell;  // below it, one runs through
    d.outline = 1.4;
    d.part();
    // Begins a cell above upstairs, so it overlaps the tower and leaves no gap at the seam.
    d.box(4, upstairs - cell, m.width - 4, m.height, shaded(stone, 0.5), 2).flat();
    for (const double left : {0.0, m.width - 22}) {
        d.part();
        d.box(left, upstairs - cell, left + 22, m.height + 4, stone, 2).depth(6);
    }
    d.part();
    const Shape& tower = d.box(0, 0, m.width, upstairs, stone, 2).depth(16);
    // Bands lie at 6, 18, 30 and 42, each 6 high. The windows below start 3 lower, so each fills
    // the lower half of a band.
    for (double y = 6; y < 54; y += 12) d.box(0, y * cell, m.width, (y + 6) * cell, band).detail().on(tower);
    for (double y = 9; y < 50; y += 12) {
        d.part();
        d.box(4 * cell, y * cell, 6 * cell, (y + 3) * cell, night, 14).depth(3);
        d.line_to(at(5, y), at(5, y + 3), 1, stone).detail();
    }
    d.part();
    d.box(0, 0, m.width, 1.3 * cell, slate, 3).depth(5);
}

// Its lamp stands behind whoever waits up there.
void lamp(Drawing& d, const Moment& m) {
    d.box(26, 44, m.width - 26, m.height, mix(glow, ice, 0.3 + 0.2 * m.wave()), 3).depth(4);
    for (const double x : {0.36, 0.64})
        d.line_to({m.width * x, 44}, {m.width * x, m.height}, 2, steel).detail();
    // The roof's foot at 46 reaches 2 past the top of the glass at 44 and hides that edge.
    d.part();
    d.polygon({{14, 46}, {m.width / 2, 6}, {m.width - 14, 46}}, mix(band, ice, 0.3), 3).depth(6);
}

// Somebody has found the boat, and where it stands. One runs over the clamp, and slides below the keel.
void clamp(Drawing& d, const Moment&) {
    constexpr InRoom dock{74, 78};
    constexpr Color yellow = rgb(250, 204, 60);
    d.part();  // its arms, behind whoever runs
    d.stroke(curve({dock(81.5, 91), dock(77, 87), dock(79, 81.4), dock(84.6, 80.4)}), {18, 18, 18, 14},
             yellow)
        .depth(8);
    d.stroke(curve({dock(94, 91), dock(96.4, 87), dock(94, 81.4), dock(88.4, 80.4)}), {18, 18, 18, 14},
             yellow)
        .depth(8);
    d.part();
    // The tips of the arms, at 84.6 and 88.4, end within the keel's 84 to 89, and the keel is made
    // after them, so it covers both ends.
    const Shape& keel = dock.box(d, 84, 77, 89, 89, band, 5).depth(12);
    d.line_to(dock(84, 79), dock(89, 79), 5, canvas).detail().on(keel);
    d.part();
    const Shape& jaw =
        footing(d, dock({{80, 90}, {95, 90}, {103, 94}, {103, 95}, {80, 95}}), yellow, 3).depth(9);
    // Each stripe leans 5 to the right on its way up. The first starts at 76, left of the jaw, so
    // that its top, at 81 to 83, still fills the jaw's left corner.
    for (double x = 76; x < 106; x += 4)
        d.polygon(dock({{x, 95}, {x + 2, 95}, {x + 7, 90}, {x + 5, 90}}), ink).detail().on(jaw);
    dock.box(d, 82.4, 91, 92.8, 93.4, cream, 5).flat();
    paint_text(d, "CLAMPED", dock(83.2, 91.5), 21, brick);
    d.part();
    for (const double x : {108.0, 120.0}) d.line_to(dock(x, 78), dock(x, 80), 2, steel);
    dock.box(d, 105, 79.6, 123, 83.6, cream, 6).depth(4);
    paint_text(d, "NO PARKING", dock(106, 80.1), 19, brick);
    paint_text(d, "ON LIGHTHOUSES", dock(106, 81.9), 16, sea);
}

const Table<Motif> pictures{
    {"beach_boatclamp", clamp}, {"beach_sail", sail}, {"beach_lighthouse", lighthouse}, {"beach_lamp", lamp}};

}  // namespace

}  // namespace art::half

namespace art {

namespace {

// Somebody else has found it, too, and left a note. There is just room to slide below it.
void parking_fine(Drawing& d, const Moment& m) {
    d.outline = 2.4;
    const double x = m.width / 2;
    // The legs start at 100 and the paper reaches down to 112, so the paper hides their upper
    // ends.
    for (const double leg : {30.0, m.width - 30}) d.line_to({leg, 100}, {leg, m.height}, 5, steel);
    d.part();
    const Shape& paper = d.box(16, 16, m.width - 16, 112, cream, 4).depth(9);
    d.box(16, 16, m.width - 16, 50, sky).detail().on(paper);
    paint_centred(d, "PARKING FINE", {x, 25}, 17, cream);
    paint_centred(d, "DUCK!", {x, 62}, 36, brick);
}

const Table<Motif> papers{{"beach_parkingfine", parking_fine}};

}  // namespace

}  // namespace art
