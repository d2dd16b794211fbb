/*
 * Draws a fishing rod with its reel and float, and as separate pictures its grip, a fang, a huge
 * bobber, a tin of bait and a spoken protest. What sits on the rod is placed by the same slope as
 * the stick itself, one cell up for two along. The other pictures are measured mostly from the
 * size they are given.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has caught something, and left.
namespace art::half {

namespace {

constexpr Color cane = rgb(214, 160, 86), cork = rgb(176, 112, 74), brass = rgb(246, 200, 96);
constexpr InRoom room{28, 20};

void rod(Drawing& d, const Moment&) {
    d.part();
    // The upper edge runs from (46, 50) to (94, 26). The bindings and rings below work out their
    // heights from that line, so they have to change with it.
    const Shape& stick = footing(
        d, room({{46, 50}, {94, 26}, {98, 24}, {98, 27}, {94, 29}, {50, 51}, {48, 52}, {46, 52}}), cane, 4);
    for (double x = 52; x < 96; x += 6) {
        // The stick's upper edge at x: for 52 it is 50 - 3 = 47. The stick is three cells thick
        // there, so a binding that ends at y + 2.4 stays on it.
        const double y = 50 - (x - 46) / 2;
        d.stroke({room(x, y - 0.2), room(x + 0.5, y + 2.4)}, {5, 5}, shaded(cane, 0.35)).detail().on(stick);
    }
    for (const double x : {64.0, 80.0, 92.0}) {
        d.part();
        // Sits 0.4 cells above the stick's lower edge, so the ring hangs below it. At x = 64 the
        // ring is at 43.6 and the edge at 44.
        d.ellipse(room(x, 52.6 - (x - 46) / 2), 10, 12, brass).depth(3);
        d.ellipse(room(x, 52.6 - (x - 46) / 2), 4, 6, slate).flat();
    }
    d.part();  // the float, where it doesn't belong
    // The stick's edge climbs from 37 to 35 between these two sides, so the float stands in front
    // of it.
    room.box(d, 72, 35, 76, 38, cream, 8).depth(8);
    room.box(d, 72.2, 35.1, 75.8, 36.4, red, 5).detail();
    d.line_to(room(74, 35), room(74, 33.4), 3, red);
    d.part();
    d.circle(room(34, 48.6), 34, slate).depth(8);  // the reel
    d.circle(room(34, 48.6), 20, brass).depth(5);
    d.stroke({room(34, 48.6), room(36, 46.6)}, {4, 4}, ink).detail();
    d.circle(room(36, 46.6), 8, cork).flat();
}

void grip(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, cork, 6).depth(9);
    for (double x = 14; x < m.width; x += 18)
        d.line_to({x, 4}, {x, m.height - 4}, 2, shaded(cork, 0.3)).detail();
}

void fang(Drawing& d, const Moment& m) {
    d.polygon({{0, 0},
               {m.width, 0},
               {m.width - 4, m.height * 0.7},
               {m.width - 14, m.height},
               {14, m.height},
               {4, m.height * 0.7}},
              mix(cream, rgb(150, 196, 190), 0.1), 8)
        .depth(8);
}

// As large as what it was to catch: a hill that throws whoever falls onto it
void bobber(Drawing& d, const Moment& m) {
    // The hill is four cells high and its sides are eight cells wide, one down for two along. The
    // picture has to be wider than sixteen cells to leave a flat top.
    const double top = m.height - 4 * cell, middle = m.width / 2;
    d.line_to({middle, top}, {middle, 20}, 7, red).depth(4);
    d.circle({middle, 16}, 12, brass).depth(4);
    d.part();
    // Drawn after the mast, to cover its foot. It goes 20 below the picture, so that its lower
    // outline isn't seen.
    const Shape& body = footing(d,
                                {{0, m.height},
                                 {8 * cell, top},
                                 {m.width - 8 * cell, top},
                                 {m.width, m.height},
                                 {m.width, m.height + 20},
                                 {0, m.height + 20}},
                                red, 12)
                            .depth(8);
    // As wide as the whole picture; on(body) fits it to the slopes.
    d.box(0, top + 2.4 * cell, m.width, m.height + 20, cream).detail().on(body);
    d.line_to({10 * cell, top + 8}, {15 * cell, top + 8}, 4, lit(red, 0.4)).detail().on(body);
}

void bait(Drawing& d, const Moment& m) {
    const Shape& tin = d.box(2, 2, m.width - 2, m.height, steel, 2).depth(8);
    d.box(0, 14, m.width, m.height - 6, cream).detail().on(tin);
    paint_centred(d, "BAIT", {m.width / 2, 18}, 13, brick);
    for (int i = 0; i < 3; ++i) {
        d.part();
        // The tips rise 9 above the picture's upper edge, so the drawing has to leave room there.
        // The pieces are 14 wide and 17 apart: 8 to 22, 25 to 39 and 42 to 56.
        d.polygon({{8.0 + i * 17, 9}, {22.0 + i * 17, 9}, {13.0 + i * 17, -9}}, honey, 2).flat();
    }
}

void no_pizza(Drawing& d, const Moment&) {
    paint_speech(d, "NO PIZZA\nON PINEAPPLE!", {4, 4}, 19, {252, 96});
}

const Table<Motif> pictures{{"beach_bobber", bobber},  {"beach_bait", bait},    {"beach_nopizza", no_pizza},
                            {"beach_fishingrod", rod}, {"beach_rodgrip", grip}, {"beach_fang", fang}};

}  // namespace

}  // namespace art::half
