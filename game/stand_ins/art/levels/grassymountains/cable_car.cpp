/*
 * Paints the last cable car from outside and from inside, its passengers on the roof, and two
 * things that stand about at the station. Outside and inside are measured in the same room
 * coordinates, each with its own origin, so walls and windows can be compared by their numbers.
 * One function paints a passenger for both the inside and the roof. It picks the kind of passenger
 * by number, and the callers must send a face and a coat that suit that number.
 */
#include <array>
#include <utility>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The last car up, with everybody in it. Its floor, its bench and somebody's skis are what one runs on.
namespace art {

namespace {

constexpr Color paint = rgb(214, 50, 52), trim = rgb(255, 240, 214), metal = rgb(112, 124, 152),
                board = rgb(206, 150, 100);
// Used by the outside of the car. The picture of the inside has an origin of its own, under the
// same name.
constexpr half::InRoom cells{30, 20};

void car(Drawing& d, const Moment&) {
    d.line_to(cells(56, 26.3), cells(141, 26.3), 2.6, metal);  // the cable
    d.part();
    // One width for each of the four points. It bends out to 81 and comes back to 85.5, to end
    // just inside the roof, whose upper edge is 36.
    d.stroke(cells({{85.5, 25}, {81, 28}, {81, 32}, {85.5, 36.4}}), {9, 9, 9, 11}, metal).depth(5);
    for (const double x : {84.7, 86.3}) {
        d.part();
        d.circle(cells(x, 24.6), 23, steel).depth(7);
        d.circle(cells(x, 24.6), 8, ink).flat();
    }
    d.part();
    const Shape& hull =
        footing(d, cells({{36, 57}, {112, 57}, {112, 60}, {109, 64}, {39, 64}, {36, 60}}), paint, 8)
            .depth(14);
    cells.box(d, 36, 60.2, 112, 61.2, trim, 0).detail().on(hull);
    // Roof, left wall, right wall. The roof stops at 98 and the right wall begins at 110, which
    // leaves the hatch open; the left wall stops at 48, nine above the floor at 57, which leaves a
    // way in. The first array is spelled out to give the list its type.
    for (const auto& [left, top, right, bottom] :
         {std::array{36.0, 36.0, 98.0, 38.0}, {36.0, 36.0, 38.0, 48.0}, {110.0, 36.0, 112.0, 58.0}}) {
        d.part();
        cells.box(d, left, top, right, bottom, paint, 4).depth(8);
    }
    cells.box(d, 37, 36.2, 97, 36.7, trim, 0).detail();
    d.part();
    cells.box(d, 98, 35.2, 99, 38, metal, 2);  // a hatch, open
    d.line_to(cells(98.4, 36), cells(95, 31.6), 4, paint);
    d.part();
    cells.box(d, 48, 53, 55, 54.6, board, 4).depth(5);  // a bench, and who has left something below it
    cells.box(d, 48, 54.6, 55, 56, shaded(board), 3).flat();
    for (const double x : {48.5, 54.5}) d.line_to(cells(x, 56), cells(x, 57), 2, metal);
    d.part();
    cells.box(d, 74, 45, 94, 46.1, metal, 3).depth(4);  // a rack for luggage
    // Thirteen bars, from 75 to 93. A step of 1.5 is exact in a double, so no rounding can add or
    // lose one.
    for (double x = 75; x < 94; x += 1.5) d.line_to(cells(x, 46), cells(x, 47), 1.3, metal).detail();
    d.part();
    const Shape& bag = cells.box(d, 82, 42, 85, 45, cocoa, 4).depth(8);
    for (const double x : {82.7, 84.3}) d.line_to(cells(x, 42), cells(x, 45), 2.5, honey).detail().on(bag);
    d.stroke(cells({{83, 42}, {83, 41.4}, {84, 41.4}, {84, 42}}), {2, 2, 2, 2}, bark);
    // Three skis lean on it.
    for (const auto& [lower, color] : {std::pair{2.0, rose}, {1.0, sea}, {0.0, honey}}) {
        d.part();
        // lower moves the foot to the right and the tip down: 2 puts the foot at 63.6 and the tip
        // at 46.4, 0 puts them at 61.6 and 44.4. The last one lies on top.
        d.stroke(curve(cells({{61.6 + lower, 57},
                              {68 + lower * 0.6, 51.3 + lower * 0.8},
                              {74 + lower * 0.4, 45.5 + lower},
                              {75.6, 44.2 + lower},
                              {76.6, 44.4 + lower}})),
                 std::vector<double>(21, 7), color)
            .depth(4);
    }
    // The points run from the tail to the tip, which is 0.4 higher and thinner. The colour is
    // chosen by height: 33 is teal, 34.1 orange.
    for (const double y : {33.0, 34.1}) {  // and more of them on the roof
        d.part();
        d.stroke(cells({{53, y + 0.4}, {47, y + 0.4}, {46.2, y}}), {7, 7, 4}, y < 34 ? teal : orange)
            .depth(4);
    }
    for (const double x : {47.5, 51.5}) d.line_to(cells(x, 33), cells(x, 36), 2.4, metal);
}

// Whoever sits there looks at who runs past.
void passenger(Drawing& d, const Moment& m, Point at, Color coat, Color face, int who) {
    const double nod = m.wave(1, who * 0.3) * 2;
    d.part();
    d.blob({at + Point{-58, 150}, at + Point{-50, 62}, at + Point{0, 40}, at + Point{50, 62},
            at + Point{58, 150}},
           coat)
        .depth(10);
    d.part();
    const Point head = at + Point{0, nod};
    d.ellipse(head, 38, 44, face).depth(8);
    paint_eyes(d, head + Point{0, -8}, 30, 19, {m.wave(), 0.5});
    if (who % 3 == 0) {  // a hat with a brush
        d.part();
        d.polygon({head + Point{-56, -26}, head + Point{56, -26}, head + Point{34, -38},
                   head + Point{22, -72}, head + Point{-22, -72}, head + Point{-34, -38}},
                  moss, 6)
            .depth(6);
        d.line_to(head + Point{24, -44}, head + Point{42, -92}, 5, cream);
        d.part();
        // Eleven equal widths for a curve through three points, where the skis have 21 for five:
        // five for each span and one more.
        d.stroke(curve({head + Point{-28, 20}, head + Point{0, 10}, head + Point{28, 20}}),
                 std::vector<double>(11, 7), smoke)
            .flat();
    } else if (who % 3 == 1) {  // a bobble hat, and goggles
        d.part();
        d.polygon(
             {head + Point{-38, -20}, head + Point{-30, -52}, head + Point{30, -52}, head + Point{38, -20}},
             rose, 10)
            .depth(6);
        d.circle(head + Point{0, -58}, 14, cream).flat();
        d.ellipse(head + Point{0, 22}, 9, 6 + m.wave(1, 0.4) * 3, brick).detail();
    } else {  // a goat, with a ticket
        for (const double side : {-1.0, 1.0}) {
            d.part();
            d.stroke(curve({head + Point{side * 14, -36}, head + Point{side * 30, -76},
                            head + Point{side * 58, -80}}),
                     std::vector<double>(11, 6), tan)
                .depth(3);
        }
        d.part();
        d.ellipse(head + Point{0, 22}, 24, 18, cream).flat();
        d.polygon({head + Point{-10, 40}, head + Point{10, 40}, head + Point{0, 74}}, face, 3).flat();
        d.box(head.x + 18, head.y + 18, head.x + 48, head.y + 34, lemon, 2).flat();
    }
}

void inside(Drawing& d, const Moment& m) {
    const half::InRoom cells{36, 36};
    // The background gets no outline; all that follows has one, so it must be set again before the
    // windows.
    d.outline = 0;
    d.box(0, 0, m.width, m.height, rgb(246, 214, 170)).fade(rgb(226, 176, 130)).detail();
    d.outline = 2;
    for (const double x : {40.0, 57.0, 77.0, 97.0}) {  // windows, with mountains in them
        // The last window would end at 111 and is cut off at 109, in front of the wall. The others
        // keep their 14.
        const double right = std::min(x + 14, 109.0);
        d.part();
        const Shape& glass = cells.box(d, x, 40, right, 51, ice, 12).fade(cream).depth(0);
        // Wider and lower than the glass, so that no gap shows at its edges; on() ties it to the
        // window.
        d.polygon(
             {cells(x - 1, 52), cells(x + 4, 45), cells(x + 7, 48), cells(x + 11, 43.4), cells(x + 16, 52)},
             rgb(160, 200, 220), 2)
            .detail()
            .on(glass);
    }
    passenger(d, m, cells(51.5, 49.6), sea, skin, 0);
    passenger(d, m, cells(60, 51), orange, skin, 1);
    // Number 2 is a goat and so gets a face of smoke, as does number 5.
    passenger(d, m, cells(80, 51.5), teal, smoke, 2);
    passenger(d, m, cells(88, 51), grape, skin, 3);
    passenger(d, m, cells(97, 51.4), leaf, skin, 4);
    passenger(d, m, cells(105, 51), red, smoke, 5);
}

void on_the_roof(Drawing& d, const Moment& m) {  // when the pillar breaks, nobody stays inside
    // The same coats as the first four inside, in the same order, so one knows them again. The
    // loop below must not run past them.
    const Color coats[] = {sea, orange, teal, grape};
    for (int who = 0; who < 4; ++who) {
        const Point at{70.0 + who * 130, 130 + m.wave(1, who * 0.25) * 12};
        // Arms first: they start at 80 below the head, where the coat then covers them, and end 72
        // above it.
        for (const double side : {-1.0, 1.0}) {
            d.part();
            d.line_to(at + Point{side * 46, 80}, at + Point{side * (56 + m.wave(2, who * 0.3) * 6), -72}, 8,
                      coats[who]);
        }
        passenger(d, m, at, coats[who], who == 2 ? smoke : skin, who);
    }
}

void churn(Drawing& d, const Moment&) {
    d.box(1, 1, 95, 95, steel, 6).depth(18);
    d.line_to({2, 18}, {94, 18}, 3, smoke).detail();
}

void barrier(Drawing& d, const Moment&) {  // nobody shows a ticket
    d.box(1, 14, 95, 95, metal, 6).depth(16);
    d.part();
    d.box(0, 1, 96, 20, trim, 5);
    // Stripes begin at 10, 34, 58 and 82, and each leans 8 to the right on its way up, so the last
    // ends at 90, within the 96.
    for (int i = 0; i < 4; ++i) d.line_to({10 + i * 24.0, 18}, {18 + i * 24.0, 3}, 5, paint).detail();
    d.circle({48, 56}, 17, red).flat();
    d.line_to({38, 56}, {58, 56}, 4, cream).detail();
}

const Table<Motif> pictures{
    {"alp_gondola", car},
    {"alp_gondolainside", inside},
    {"alp_gondolaroof", on_the_roof},
    {"alp_milkchurn", churn, 96, 96},
    {"alp_barrier", barrier, 96, 96},
};

}  // namespace

}  // namespace art
