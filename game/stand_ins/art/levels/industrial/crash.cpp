/*
 * Paints a wrecked car cut open, the dummy that sits in such a car, and three judges with their
 * marks. The car is laid out in room coordinates, which InRoom turns into picture coordinates, and
 * it looks the same at every moment. The dummy and the judges work in plain units, measure from
 * the width and height they are given, and change with the frame. Everything is stacked from back
 * to front, so the order of the blocks decides what hides what.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The car of the test track has met its wall. One comes in through the boot, is thrown out by the airbag, and
// goes home by the exhaust.
namespace art {

namespace {

using half::InRoom;

constexpr Color paint = rgb(250, 184, 58), inside = rgb(226, 216, 196);

// Black and yellow quarters, as whoever films it wants them
void marker(Drawing& d, Point middle, double size) {
    // It opens a part of its own, so callers needn't, but whatever they draw next has to open
    // another one or it joins the marker.
    d.part();
    d.circle(middle, size, lemon).flat();
    // Both signs flip together, so the two dark quarters lie opposite each other, upper left and
    // lower right, and the lemon disc shows in the other two. The corner at 0.68 each way lies
    // about 0.96 of the radius out, which lets a four-cornered shape pass for a quarter of a disc.
    for (const double side : {-1.0, 1.0})
        d.polygon(
             {middle, middle + Point{side * size * 0.95, 0},
              middle + Point{side * size * 0.68, side * size * 0.68}, middle + Point{0, side * size * 0.95}},
             ink)
            .detail();
}

void tyre(Drawing& d, Point middle) {
    d.part();
    d.circle(middle, 80, night).depth(14);
    d.circle(middle, 46, smoke).flat();
    // Five spokes, 72 degrees apart and turned by 20. They reach 38, short of the smoke disc's 46,
    // and the hub covers the place where they meet.
    for (int i = 0; i < 5; ++i) d.line_to(middle, middle + towards(i * 72 + 20) * 38, 6, steel).detail();
    d.circle(middle, 13, slate).detail();
}

void car(Drawing& d, const Moment&) {
    constexpr InRoom in{40, 10};
    d.part();  // what is seen through the windows and below the bonnet
    // Reaches down to row 27 while the body, drawn later, starts at 26. That one row of overlap
    // keeps a gap from opening below the windows.
    footing(d, in({{67, 14}, {104, 14}, {111, 24}, {110, 27}, {67, 27}}), inside, 1).flat();
    for (const double x : {77.0, 101.0}) in.box(d, x, 15, x + 1.6, 26, shaded(inside, 0.12), 1).detail();
    d.part();
    in.box(d, 110, 27, 146, 44, shaded(slate, 0.25), 1).flat();
    // Four blocks, 5.4 apart. The odd ones reach one row further down, and so do their rods, so
    // both need the same i % 2 or they come apart.
    for (int i = 0; i < 4; ++i) {
        const double x = 121 + i * 5.4;
        in.box(d, x, 28, x + 4, 31.6 + (i % 2), shaded(steel, 0.3), 3).detail();
        d.line_to(in(x + 2, 31), in(x + 2, 35.4 + (i % 2)), 6, shaded(steel, 0.42)).detail();
    }

    d.part();  // the body
    const Shape& body = footing(d,
                                in({{44, 24},
                                    {46, 24},
                                    {46, 26},
                                    {110, 26},
                                    {110, 34},
                                    {118, 34},
                                    {121, 35.5},
                                    {121, 40},
                                    {44, 40}}),
                                paint, 2)
                            .depth(16);
    in.box(d, 44, 36.6, 121, 37.8, ink, 1).detail().on(body);
    for (const double x : {69.0, 103.0}) d.line_to(in(x, 26), in(x, 39), 2, shaded(paint, 0.4)).detail();
    in.box(d, 44, 40, 118, 44, shaded(bark, 0.35), 1).flat().bare();
    footing(d, in({{118, 34}, {138, 44}, {118, 44}}), rust, 1).depth(8);  // it still stands on its ramp
    // The stripes follow the ramp, which falls one row for every two columns from (118, 34). At x
    // = 121 that gives 34 + 1.5 = 35.5, the first corner; each further stripe is 3.2 along and 1.6
    // down. A new slope for the ramp needs new numbers here as well.
    for (int i = 0; i < 5; ++i)
        d.polygon(in({{121.0 + i * 3.2, 35.5 + i * 1.6},
                      {122.4 + i * 3.2, 36.2 + i * 1.6},
                      {122.4 + i * 3.2, 44},
                      {121.0 + i * 3.2, 44}}),
                  honey)
            .detail();
    tyre(d, in(55, 39)), tyre(d, in(113, 39));
    in.box(d, 78, 35, 93, 39.6, cream, 4).flat();
    paint_text(d, "TEST 47", in(79, 36), 36, red);

    d.part();  // the exhaust, cut open
    in.box(d, 41, 28, 118, 35, steel, 4).depth(6);
    // The dark inside begins flush with the pipe on the left and goes 0.2 past it on the right, so
    // both ends look open. Drawn any shorter, it would leave a strip of steel closing the pipe.
    in.box(d, 41, 29, 118.2, 34, shaded(slate, 0.4), 1).detail();
    // Ten arrowheads, 7 apart, with their tips 1.6 to the left of their ends, so they point to the
    // back of the car.
    for (int i = 0; i < 10; ++i)
        d.stroke({in(50 + i * 7.0, 30), in(48.4 + i * 7.0, 31.5), in(50 + i * 7.0, 33)}, {4},
                 shaded(slate, 0.15))
            .detail();
    d.part();
    // The dent comes down to row 33 while the pipe's inside ends at 34: of five rows of passage
    // one is left.
    footing(d, in({{105.8, 28}, {112.2, 28}, {111, 33}, {107, 33}}), steel, 3)
        .depth(5);  // somebody drove over it
    d.part();
    in.box(d, 60, 32, 62, 34.4, red, 3).depth(4);

    d.part();  // the bonnet has become shorter
    // Its lower edge at 28 laps one row over the engine bay, which begins at 27, so the two stay
    // joined.
    const Shape& bonnet = footing(d,
                                  in({{109, 23},
                                      {112, 23},
                                      {114, 25},
                                      {127, 25},
                                      {127, 23},
                                      {129, 23},
                                      {129, 25},
                                      {146, 25},
                                      {146, 28},
                                      {109, 28}}),
                                  paint, 2)
                              .depth(10);
    // Nine creases from the upper edge to the lower one. The last starts at 112 + 8 * 3.8 = 142.4
    // and bends out to 143.4, still within the bonnet's end at 146.
    for (int i = 0; i < 9; ++i)
        d.stroke({in(112 + i * 3.8, 25), in(113 + i * 3.8, 26.2), in(112.2 + i * 3.8, 28)}, {2},
                 shaded(paint, 0.45))
            .detail()
            .on(bonnet);
    d.part();
    d.stroke({in(144, 28), in(143, 29), in(145, 30), in(143, 31), in(144, 32)}, {3}, smoke).flat();
    d.circle(in(144, 33.6), 28, lemon).depth(6);

    d.part();  // boot, roof and seats
    in.box(d, 61, 13, 66.4, 14, paint, 2).depth(4);
    d.part();
    in.box(d, 66, 13, 104, 15, paint, 8).depth(8);
    d.line_to(in(104, 14), in(109, 21), 5, paint);
    d.part();
    in.box(d, 66, 15, 69, 25, red, 5).depth(8);
    // Each stripe rises by one row from left to right and sits two rows above the one before.
    for (int i = 0; i < 3; ++i)
        d.polygon(
             in({{66.1, 24.9 - i * 2}, {68.9, 23.9 - i * 2}, {68.9, 22.9 - i * 2}, {66.1, 23.9 - i * 2}}),
             cream)
            .detail();
    d.part();
    in.box(d, 86, 23, 89, 26, red, 5).depth(8);
    d.part();
    in.box(d, 104, 20, 109, 26, slate, 5).depth(9);
    for (const double y : {21.6, 23.8}) d.circle(in(107, y), 12, cream).flat();

    d.part();  // the airbag
    // The cord goes first, so that the bag covers its lower end.
    d.line_to(in(104, 21.6), in(102.4, 23.6), 6, night);
    d.blob(in({{98, 24.4}, {98.6, 22.4}, {100.4, 21.8}, {102.4, 22.4}, {102.8, 24.4}, {101.8, 26}, {99, 26}}),
           rgb(255, 255, 255))
        .depth(9);
    // The markers come last of all, or the body, the exhaust and the seats would be drawn over
    // them.
    marker(d, in(74, 31.5 - 4), 17), marker(d, in(106, 31.5 - 4), 17);
    marker(d, in(48.6, 36), 18);
}

// Trained for it. Not for what comes after it.
void dummy(Drawing& d, const Moment& m) {
    const bool afraid = m.frame > 0;
    // Zero while he is calm. Otherwise it is added to his hands and his face alone, so the trunk
    // stays still and the head trembles on it.
    const double shiver = afraid ? 5 * m.wave(3) : 0;
    d.outline = 2;
    d.box(40, 96, 96, m.height, brick, 14).depth(10);
    d.part();
    d.box(92, 160, 190, m.height, tan, 26).depth(16);
    for (const double side : {0.0, 1.0}) {
        d.part();
        // Frightened, his hands go up to either side of the head, at x = 96 and 212. Calm, both
        // are stretched out to x = 214, one 24 below the other.
        const Point hand = afraid ? Point{96 + side * 116 + shiver, 40} : Point{214, 216 + side * 24};
        // The elbow lies halfway between shoulder and hand and 14 further right: for the first arm
        // at rest (112 + 214) / 2 + 14 = 177. It follows the hand, so the arm bends along when he
        // shivers.
        d.stroke(curve({{112 + side * 60, 186},
                        {(112 + side * 60 + hand.x) / 2 + 14, afraid ? 120.0 : 232.0},
                        hand}),
                 {13, 12, 11}, tan);
        d.circle(hand, 18, honey).flat();
    }
    marker(d, {142, 214}, 24);
    const Point face{146 + shiver, 104};
    d.part();
    d.ellipse(face, 54, 58, tan).depth(14);
    marker(d, face + Point{-30, -16}, 17);
    d.part();
    for (const double x : {8.0, 36.0}) {
        // The same ellipse is a small dark dot when he is calm and a wide white eye when he isn't,
        // which is why the pupil is added in that case only.
        d.ellipse(face + Point{x, -12}, afraid ? 15 : 8, afraid ? 20 : 8, afraid ? cream : ink).flat();
        if (afraid) d.circle(face + Point{x, -12}, 5, ink).detail();
    }
    if (afraid)
        d.ellipse(face + Point{20, 28}, 15, 19, brick).flat();
    else
        d.stroke(curve({face + Point{4, 20}, face + Point{22, 28}, face + Point{40, 18}}), {4}, brick)
            .detail();
}

// Whoever tests something needs people who say how it was.
void jury(Drawing& d, const Moment& m) {
    constexpr Color wall = rgb(112, 104, 100);
    d.outline = 1.4;
    d.box(2, 2, m.width - 2, m.height - 2, wall, 6).depth(5);
    d.part();
    const Shape& window = d.box(9, 9, m.width - 9, m.height - 18, mix(ice, wall, 0.35), 3).flat();
    // One row for each frame, one column for each judge. Taking the frame modulo 4 keeps it within
    // the rows, so a fifth row needs a new divisor too.
    const char* const marks[4][3] = {{"7", "6", "7"}, {"9", "-9", "8"}, {"2", "2", "3"}, {"10", "?", "10"}};
    const Color shirts[] = {brick, cream, moss}, faces[] = {tan, smoke, skin};
    for (int i = 0; i < 3; ++i) {
        // The judges sit at 0.2, 0.5 and 0.8 of the width, and everything about them is measured
        // from this point, the middle of the face.
        const Point at{m.width * (0.2 + 0.3 * i), m.height - 36};
        d.part();
        d.ellipse(at + Point{0, 22}, 24, 20, mix(shirts[i], wall, 0.25)).on(window);
        d.part();
        d.ellipse(at, 15, 17, mix(faces[i], wall, 0.2));
        for (const double x : {-5.0, 5.0}) d.circle(at + Point{x, -3}, i == 1 ? 4 : 2.4, ink).detail();
        // Down is positive: with the left corner at 8, a right corner at 7 lifts the mouth a
        // little. In frame 2, whose marks are 2, 2 and 3, it drops to 10.
        d.line_to(at + Point{-5, 8}, at + Point{5, m.frame == 2 ? 10.0 : 7.0}, 1.4, ink).detail();
        d.part();
        d.box(at.x + 15, at.y - 34, at.x + 45, at.y - 6, cream, 2).flat();
        paint_text(d, marks[m.frame % 4][i], at + Point{19, -29}, 17, red);
        d.line_to(at + Point{30, -6}, at + Point{26, 14}, 2, bark);
    }
    d.part();
    // The ledge is drawn last, in front of the judges, and covers the shoulders from 18 above the
    // lower edge.
    d.box(4, m.height - 18, m.width - 4, m.height - 4, lit(wall, 0.3), 2).flat();
}

const Table<Motif> pictures{{"crashcar", car}, {"crashdummy", dummy}, {"crashjury", jury}};

}  // namespace

}  // namespace art
