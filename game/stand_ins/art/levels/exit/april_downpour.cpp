/*
 * Paints what floats, grows and sprays in the flooded streets: three paper boats from one
 * function, tulips, a stall, a watering can, a whale with its inside as a separate picture, and
 * moving water. The namespace large has its own cell, which hides the one used around it, so equal
 * numbers there don't mean equal sizes. Functions shift the origin halfway in some pictures, and
 * coordinates after that count from the new place. Only the fountain and the drops change with the
 * beat.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the rain has brought into the streets of April: the evening paper as a fleet, a watering can that
// goes on watering, and a whale.
namespace art {

namespace {

constexpr Color newsprint = rgb(240, 234, 214), whale_blue = rgb(58, 92, 150), tin = rgb(52, 160, 138),
                gum = rgb(214, 96, 116), petals[] = {red, lemon, orchid};

// The deck lies 5 cells long before and behind a sail that is as high as it is half wide.
void paper_boat(Drawing& d, int sail, std::string_view headline) {
    // Everything follows from sail: 4 gives a boat of 20 by 12 cells, 6 one of 24 by 14 and 8 one
    // of 28 by 16.
    const double wide = 12 + 2 * sail, high = sail + 8;
    d.outline = 3;
    d.box(0, (sail + 0.2) * cell, wide * cell, high * cell, shaded(sea, 0.35)).detail();
    d.part();
    // Both sides slope by one row per cell, and the top is a level stretch of 2 cells. The middle,
    // 6 + sail, is also half of wide.
    const Shape& mast = d.polygon({at(5, sail), at(5 + sail, 0), at(7 + sail, 0), at(wide - 5, sail)},
                                  shaded(newsprint, 0.12))
                            .depth(10);
    d.polygon({at(6 + sail, 0), at(wide - 5, sail), at(6 + sail, sail)}, lit(newsprint, 0.6))
        .detail()
        .on(mast);
    for (double y = 1.6; y < sail; y += 0.55)  // columns that nobody has time to read
        for (const double side : {-1.0, 1.0})
            d.line_to(at(6 + sail + side * 0.5, y), at(6 + sail + side * std::max(0.6, y - 0.9), y), 3, smoke)
                .detail()
                .on(mast);
    d.part();
    const Shape& hull =
        d.polygon({at(0, sail), at(wide, sail), at(wide - 3.5, high), at(3.5, high)}, newsprint).depth(14);
    // The print starts 3.4 rows below the deck, to leave room for the paper's name.
    for (double y = sail + 3.4; y < high; y += 0.55)
        d.line_to(at(2, y), at(wide - 2, y), 3, smoke).detail().on(hull);
    d.polygon({at(0, sail), at(3.4, sail), at(6, high), at(3.5, high)}, shaded(newsprint, 0.14))
        .detail()
        .on(hull);
    d.polygon({at(wide, sail), at(wide - 3.4, sail), at(wide - 6, high), at(wide - 3.5, high)},
              shaded(newsprint, 0.14))
        .detail()
        .on(hull);
    d.box(0, sail * cell, wide * cell, sail * cell + 10, lit(newsprint, 0.8)).detail().on(hull);
    // Centers the name on the reckoning that it is 11 cells wide; for the smallest boat it starts
    // at 4.5 of 20.
    paint_text(d, "EVENING NEWS", {(wide - 11) / 2 * cell, (sail + 0.5) * cell}, 36, ink);
    const double size = sail * 4.8;  // as much as fits on the sail, and is read in passing
    d.part();
    // The width is estimated from the number of letters, at 0.82 of the size each. GATE FOUND has
    // 10 letters at size 19.2, so it starts 78.72 left of the middle. A longer headline spreads to
    // both sides and isn't made smaller.
    paint_text(d, headline,
               {wide * cell / 2 - double(headline.size()) * size * 0.41, (sail - 0.4) * cell - size}, size,
               red);
}
// The number fixes the size of the boat, so the matching entry in the table must change with it.
void first_boat(Drawing& d, const Moment&) { paper_boat(d, 4, "GATE FOUND"); }
void second_boat(Drawing& d, const Moment&) { paper_boat(d, 6, "IT IS UPSTAIRS"); }
void third_boat(Drawing& d, const Moment&) { paper_boat(d, 8, "HE GOES ROUND"); }

void tulip(Drawing& d, const Moment& m) {
    // There are three colors, so frame must be 0, 1 or 2.
    const Color color = petals[m.frame];
    d.outline = 3;
    // The foot of the stem rises with the frame, to 14, 10 and 6 rows below the top. The flower
    // itself stays where it is, so shorter tulips leave the lower part of the picture empty.
    const double ground = 14 - 4 * m.frame;
    d.stroke(curve({at(5, 3), at(4.6, ground * 0.6 + 1), at(5, ground)}), std::vector<double>(11, 12), leaf);
    for (const double side : {-1.0, 1.0})
        d.blob({at(5, ground), at(5 + side * 2, ground - 2.2), at(5 + side * 4.2, ground - 3.6),
                at(5 + side * 3.2, ground - 1)},
               moss)
            .depth(6);
    d.part();
    const Shape& cup =
        d.polygon({at(0, 0), at(10, 0), at(10, 3), at(9, 4), at(1, 4), at(0, 3)}, color, 6).depth(14);
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({at(5 + side * 4.4, 0.4), at(5 + side * 3, 2), at(5 + side * 2.6, 4)}), {4},
                 shaded(color))
            .detail()
            .on(cup);
    d.blob({at(2.8, -0.2), at(7.2, -0.2), at(7.4, 1.6), at(5, 4.4), at(2.6, 1.6)}, lit(color)).flat().on(cup);
    d.box(0, 0, 10 * cell, 9, lit(color, 0.6)).detail().on(cup);
}

void stall(Drawing& d, const Moment&) {  // open in any weather
    for (const double x : {0.4, 7.6}) d.line_to(at(x, 1), at(x, 4), 5, bark);
    d.part();
    // Drawn after the poles, so that it hides them down to row 3 and only their last row shows.
    const Shape& cloth = d.box(0, 0, 8 * cell, 3 * cell, cream, 4).depth(8);
    // Half a cell of cream is left at both ends: the stripes begin at 0.5 and the last ends at 7.5
    // of 8.
    for (int i = 0; i < 4; ++i)
        d.box((i * 2 + 0.5) * cell, 0, (i * 2 + 1.5) * cell, 3 * cell, red).detail().on(cloth);
    d.box(0.8 * cell, 0.9 * cell, 7.2 * cell, 2.5 * cell, cream, 4).flat();
    paint_text(d, "UMBRELLAS", {1.1 * cell, 1.1 * cell}, 24, ink);
    paint_text(d, "GONE", {2.9 * cell, 1.85 * cell}, 17, red);
}

namespace large {

using half::at, half::cell;

// A green slope with 26 flowers, drawn before the rest of the can's picture and so behind it.
void flower_bed(Drawing& d) {
    d.polygon({at(0, 8), at(5, 8), at(20, 23), at(20, 26), at(0, 26)}, moss).depth(8);
    for (int i = 0; i < 26; ++i) {
        // x depends on y, to keep the flowers off the slanting edge. That edge lies at x = y - 3,
        // and a flower gets to y - 6.5 at most for scatter values up to 1: in row 12 that is 5.5
        // against 9.
        const double y = 12 + scatter(i, 1) * 13, x = 0.5 + scatter(i, 2) * (y - 7);
        d.line_to(at(x, y), at(x, y + 1.6), 2, leaf).detail();
        d.blob({at(x - 0.6, y - 0.8), at(x, y - 0.4), at(x + 0.6, y - 0.8), at(x + 0.4, y + 0.5),
                at(x - 0.4, y + 0.5)},
               petals[i % 3])
            .detail();
    }
}

void watering_can(Drawing& d, const Moment&) {
    // Set before the bed is drawn, as the bed has no outline of its own.
    d.outline = 2;
    flower_bed(d);
    d.part();
    d.box(18 * cell, 15.4 * cell, 21 * cell, 20 * cell, shaded(tin, 0.55)).flat();
    d.polygon({at(5, 6), at(18, 19), at(20, 19), at(20, 23.4), at(17, 23), at(3, 9)}, tin).depth(9);
    d.part();
    const Shape& rose =
        d.polygon({at(0, 6), at(5, 6), at(5, 8), at(2.4, 10.6), at(0, 10.6)}, honey, 2).depth(6);
    // Two columns of three holes: i % 2 picks the column, and i / 2 drops the remainder, so the
    // rows are 0, 0, 1, 1, 2, 2.
    for (int i = 0; i < 6; ++i) d.circle(at(0.7 + i % 2 * 1.2, 7.4 + i / 2), 3, ink).detail().on(rose);
    d.part();
    // From here on the numbers are four cells more than where things land: the body's left edge,
    // written as 24, comes to 20, where the spout ends. Spout and flowers are drawn before this
    // and aren't moved.
    d.place = d.place.at(at(-4, 0));
    const Shape& body = d.box(24 * cell, 15 * cell, 42 * cell, 26 * cell, tin, 2).depth(18);
    d.box(24 * cell, 15 * cell, 42 * cell, 15.8 * cell, lit(tin, 0.5)).detail().on(body);
    for (const double y : {17.4, 24.2})
        d.box(24 * cell, y * cell, 42 * cell, (y + 0.5) * cell, honey).flat().on(body);
    d.circle(at(33, 20.8), 2.7 * cell, honey).flat().on(body);  // the sun that isn't there
    for (int i = 0; i < 10; ++i) {
        const Point ray = towards(i * 36);
        // The rays start at 50 from the middle, so that a ring of tin stays between them and the
        // disc.
        d.line_to(at(33, 20.8) + ray * 50, at(33, 20.8) + ray * 58, 2.6, honey).detail().on(body);
    }
    for (const double x : {-0.9, 0.9}) d.circle(at(33 + x, 20.3), 3.4, ink).detail();
    d.stroke(curve({at(31.6, 21.8), at(33, 22.7), at(34.4, 21.8)}), {2.4}, ink).detail();
    d.polygon({at(42, 24), at(46, 26), at(42, 26)}, bark).depth(3);
    for (const double x : {28.3, 35.7}) {  // the handle; there is just room to slide under it
        d.part();
        d.line_to(at(x, 13), at(x, 15.4), 3, shaded(honey));
    }
    d.part();
    // Covers the upper ends of its two posts. Its underside is at row 14 and the can's top at 15,
    // so the gap is one row high.
    const Shape& handle = d.box(28 * cell, 12 * cell, 36 * cell, 14 * cell, honey, 5).depth(8);
    d.box(28 * cell, 12 * cell, 36 * cell, 12.5 * cell, lit(honey, 0.6)).detail().on(handle);
}

// Draws the tail and back first, then moves the origin five cells to the right for the head and
// jaw. The back ends at 41 and the head starts at 42 + 5 = 47, which leaves an opening of six
// cells between them.
void whale(Drawing& d, const Moment&) {
    d.outline = 2;
    // The street's water, as high as its tail throws it
    d.polygon({at(1, 5), at(8, 6), at(15, 12), at(24, 11), at(30, 18), at(1, 18)}, sea).depth(6);
    for (int i = 0; i < 22; ++i)
        d.circle(at(1.5 + scatter(i, 4) * 18, 11 + scatter(i, 5) * 7), 3 + 7 * scatter(i, 6), ice).detail();
    d.part();
    const Shape& back = d.polygon({at(1, 1), at(7, 1), at(14, 8), at(26, 8), at(36, 3), at(41, 3), at(41, 18),
                                   at(30, 18), at(20, 15), at(12, 12), at(5, 5.5), at(1, 4.5)},
                                  whale_blue)
                            .depth(14);
    d.polygon({at(1, 1), at(7, 1), at(10, 4), at(5, 2.8)}, lit(whale_blue, 0.35)).detail().on(back);
    d.place = d.place.at(at(5, 0));
    d.part();
    const Shape& head = d.polygon({at(42, 3), at(65, 3), at(72, 10), at(72, 13), at(61, 13), at(61, 17),
                                   at(54, 17), at(54, 13), at(42, 13)},
                                  whale_blue, 1)
                            .depth(12);
    d.box(42 * cell, 11.6 * cell, 72 * cell, 13 * cell, gum).detail().on(head);
    // Seven plates fill the part of the head that hangs down from 54 to 61. They end at row 17 and
    // the jaw begins at 18, so the mouth is open by one row here and by five beside them.
    for (double x = 54; x < 61; x += 1)  // its baleen
        d.box(x * cell, 11.6 * cell, (x + 0.7) * cell, 17 * cell, cream, 2).flat().on(head);
    d.circle(at(64.5, 7.4), 1.7 * cell, cream).flat().on(head);
    d.circle(at(65.1, 7.8), 0.9 * cell, ink).detail().on(head);
    d.circle(at(65.5, 7.3), 0.3 * cell, cream).detail().on(head);
    d.stroke(curve({at(62.3, 5), at(64.4, 4.3), at(66.4, 5)}), {5}, shaded(whale_blue, 0.5))
        .detail()
        .on(head);
    for (int i = 0; i < 9; ++i)  // barnacles
        d.circle(at(44 + scatter(i, 7) * 15, 4.4 + scatter(i, 8) * 5), 5 + 3 * scatter(i, 9),
                 lit(whale_blue, 0.45))
            .flat()
            .on(head);
    // Marks both rims of the opening: with the shift they sit at 41 and 47, where the back ends
    // and the head begins.
    for (const double x : {36.0, 42.0})
        d.box((x - 0.7) * cell, 3 * cell, (x + 0.7) * cell, 3.8 * cell, lit(whale_blue, 0.5), 3).flat();
    d.part();
    // Level at row 18 from end to end. It starts at -4, which the shift brings to 1, below the
    // tail.
    const Shape& jaw =
        d.polygon({at(36, 18), at(37, 18), at(77.6, 18), at(75, 20.6), at(66, 22), at(-4, 22), at(-4, 18)},
                  cream, 1)
            .depth(8);
    for (double y = 18.9; y < 22; y += 0.9)
        d.box(-4 * cell, y * cell, 80 * cell, y * cell + 4, shaded(cream, 0.16)).detail().on(jaw);
    d.box(36 * cell, 18 * cell, 77.6 * cell, 18.5 * cell, gum, 2).flat().on(jaw);  // its tongue
    d.polygon({at(36, 16), at(40, 18), at(36, 18)}, gum).flat();
}

// Others have been here before, and have left a lamp on
void belly(Drawing& d, const Moment&) {
    // The same shift as for the whale's head, and the same picture size, so that the two fit over
    // each other. The shaft from 35 to 43 lands at 40 to 48, one cell wider on each side than the
    // opening in the back.
    d.place = d.place.at(at(5, 0));
    const Shape& inside =
        d.polygon({at(35, 1), at(43, 1), at(43, 12), at(72, 12), at(76, 18), at(35, 18)}, shaded(gum, 0.55))
            .detail();
    // Ten ribs, four cells apart from 37 to 73, spanning the low part of the room from row 12 to
    // 18.
    for (double x = 37; x < 74; x += 4)
        d.stroke(curve({at(x, 12), at(x + 1.2, 15), at(x, 18)}), {5}, shaded(gum, 0.38)).detail().on(inside);
    d.circle(at(47.5, 14.6), 2.6 * cell, lit(gum, 0.3)).detail().see_through(0.5).soft(9);
    d.line_to(at(47.5, 15), at(47.5, 18), 2, ink).detail();
    d.polygon({at(46.4, 15.2), at(47, 13.8), at(48, 13.8), at(48.6, 15.2)}, lemon, 1).flat();
    d.box(49.4 * cell, 15.6 * cell, 52.6 * cell, 17.9 * cell, moss, 5).depth(4);
    d.box(49 * cell, 16.6 * cell, 53 * cell, 17.9 * cell, lit(moss, 0.2), 3).depth(3);
    d.box(36.4 * cell, 5 * cell, 41.6 * cell, 9 * cell, tan, 2).depth(2);
    paint_text(d, "GATE", {36.9 * cell, 5.4 * cell}, 16, ink);
    // Its point is at the top, so the sign in the shaft shows the way up.
    d.polygon({at(39, 7), at(40.3, 8.7), at(37.7, 8.7)}, red).detail();
}

}  // namespace large

void fountain(Drawing& d, const Moment& m) {
    // Five jets fan out from the foot: the middle one goes straight up, and the outer ones lean
    // further and end lower.
    for (int i = 0; i < 5; ++i) {
        const double side = i - 2.0;
        d.stroke(curve({at(5 + side * 0.35, 12), at(5 + side * 0.5, 5),
                        at(5 + side * 1.1, 1.4 + std::abs(side) * 0.5),
                        at(5 + side * 1.9, 2.6 + std::abs(side))}),
                 {15, 13, 12, 16}, i % 2 ? ice : sky)
            .detail()
            .see_through(0.5);
    }
    for (int i = 0; i < 14; ++i) {
        // Every drop has its own start within the beat, and fmod sends it back to the beginning
        // when its way is done.
        const double way = std::fmod(m.beat + scatter(i, 1), 1), side = scatter(i, 2) * 2 - 1;
        // The height is 3 at the start, about 2.4 at its best when way is near 0.23, and 9 at the
        // end, so the drop rises briefly and then falls. Sideways it gets 4.5 cells from the
        // middle at most for scatter values from 0 to 1, within the 10 cells of the picture.
        d.circle(at(5 + side * (0.5 + 4 * way), 3 - 5 * way * (1 - way) + 6 * way * way),
                 4 + 5 * scatter(i, 3), ice)
            .detail()
            .see_through(0.8);
    }
}

void drops(Drawing& d, const Moment& m) {
    for (int i = 0; i < 42; ++i) {
        const double way = std::fmod(m.beat + scatter(i, 1), 1), force = scatter(i, 2);
        // Sideways the speed is constant and depends on force, while the fall grows with the
        // square of way: 5.75 rows halfway and 20 at the end, the picture's lower edge. A drop
        // thus restarts only when it is out of sight.
        const Point drop = at(9.4 - way * (3 + 6 * force), 1 + way * way * 19);
        // The streak grows from 10 to 24 high on its way down, as the drop gets faster.
        d.line_to(drop, drop + Point{-3 + 2 * force, 10 + way * 14}, 3.4, ice).detail().see_through(0.7);
    }
}

// The sizes are cells times the cell in use: the first boat's 20 by 12 cells make 640 by 384, at
// 32 each. Whale and belly must keep equal sizes, since they share their coordinates.
const Table<Motif> pictures{
    {"downpour_boat1", first_boat, 640, 384},
    {"downpour_boat2", second_boat, 768, 448},
    {"downpour_boat3", third_boat, 896, 512},
    {"downpour_tulip", tulip, 320, 448},
    {"downpour_can", large::watering_can, 672, 416},
    {"downpour_whale", large::whale, 1360, 352},
    {"downpour_belly", large::belly, 1360, 352},
    {"downpour_fountain", fountain, 320, 384},
    {"downpour_stall", stall, 256, 128},
    {"downpour_drops", drops, 320, 640},
};

}  // namespace

}  // namespace art
