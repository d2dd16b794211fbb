/*
 * Paints one family at several stages of a journey: behind the car's windows, the car itself with
 * its driver, the breakdown, and the wait on their luggage. child and wheel are shared helpers
 * that draw round a single point in drawing units, while the scenes place that point in cells.
 * Pieces go down from back to front, so luggage and car body hide what is behind them. family and
 * car are laid out on the same cells and have to be changed together.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A family on its way to the sea, in a car as long as a street. One gets in at the back.
namespace art {

namespace {

constexpr Color paint = rgb(118, 196, 178), wood = rgb(186, 112, 64), seat = rgb(150, 62, 60),
                shirt = rgb(240, 132, 92), cabin = rgb(96, 66, 74), gilt = rgb(232, 184, 80);

// All is measured from the chin: the face reaches 104 units up and 44 to each side. Hair comes
// second because it has to cover the forehead, down to about 80, which is still clear of the eyes
// at 50. The sign of look sends the eyes to one side or the other.
void child(Drawing& d, Point chin, Color hair, double look, bool shouts) {
    d.part();
    d.blob({chin + Point{-44, -40}, chin + Point{-30, -92}, chin + Point{0, -104}, chin + Point{30, -92},
            chin + Point{44, -40}, chin + Point{26, 0}, chin + Point{-26, 0}},
           skin)
        .depth(10);
    d.part();
    d.blob({chin + Point{-46, -56}, chin + Point{-30, -108}, chin + Point{4, -122}, chin + Point{38, -104},
            chin + Point{46, -56}, chin + Point{20, -84}, chin + Point{-20, -80}},
           hair)
        .depth(8);
    paint_eyes(d, chin + Point{0, -50}, 34, 13, {look, 0.2});
    // The closed mouth has its middle 6 units above its corners, and as y grows downwards that is
    // a sulk.
    if (shouts)
        d.ellipse(chin + Point{0, -16}, 16, 12, brick).detail();
    else
        d.stroke(curve({chin + Point{-14, -16}, chin + Point{0, -22}, chin + Point{14, -16}}), {4}, ink)
            .detail();
}

void wheel(Drawing& d, Point hub) {
    d.part();
    d.circle(hub, 86, ink).depth(10);
    d.circle(hub, 50, smoke).depth(10);
    // Five bolts, 72 degrees apart, close the circle at 360. Nothing here depends on time, so the
    // wheel doesn't turn; a caller can move the hub instead.
    for (int i = 0; i < 5; ++i) d.circle(hub + towards(i * 72) * 28, 7, slate).detail();
}

// Those who sit behind the road, and what they have asked since breakfast
void family(Drawing& d, const Moment& m) {
    d.part();
    d.polygon({at(9, 4), at(36, 4), at(40, 9.5), at(40, 12), at(6, 12), at(6, 7)}, cabin, 8).flat();
    for (const auto& [from, to] : {std::pair{10.0, 17.6}, {19.0, 26.6}})
        d.box(from * cell, 4.8 * cell, to * cell, 8.4 * cell, rgb(250, 222, 168), 16).detail();
    d.polygon({at(33, 4.8), at(35.6, 4.8), at(38.6, 8.6), at(33, 8.6)}, rgb(250, 222, 168), 8).detail();
    const double hop = m.wave(2) * 4;
    child(d, at(15.2, 8.9) + Point{0, hop}, honey, 1, true);
    child(d, at(22, 8.9) + Point{0, -hop}, rust, -0.6, false);
    child(d, at(25.6, 9) + Point{0, hop}, bark, 1, m.wave() > 0);
    d.line_to(at(36.4, 10.4), at(37.4, 8.6), 9, ink);  // the wheel
    d.part();
    d.ellipse(at(36.4, 8.2), 18, 62, ink, 24).flat();
    // The smaller ellipse has the same centre and tilt and the colour of the cabin, which leaves a
    // ring of the larger one to see.
    d.ellipse(at(36.4, 8.2), 9, 50, cabin, 24).detail();
    // high is measured up from the roof at 4, so pieces of any height stand on it: 1.6 puts the
    // top at 2.4, and 2.2 puts it at 1.8.
    for (const auto& [x, wide, high, color] :
         {std::tuple{14.0, 5.0, 1.6, rust}, {20.0, 4.0, 2.2, sea}, {25.0, 6.0, 1.2, seat}}) {
        d.part();
        d.box(x * cell, (4 - high) * cell, (x + wide) * cell, 4 * cell, color, 8).depth(8);
        d.line_to(at(x + 1, 4 - high), at(x + 1, 4), 5, shaded(color)).detail();
    }
    paint_speech(d, "ARE WE\nTHERE YET?", at(40.6, 4.4), 38, at(34.6, 10.6));  // where the sky is clear
}

void car(Drawing& d, const Moment& m) {
    d.part();
    d.box(9 * cell, 4 * cell, 36 * cell, 5 * cell, paint, 10).depth(8);  // the roof
    d.part();
    d.box(18 * cell, 9 * cell, 20 * cell, 12.4 * cell, seat, 14).depth(10);
    d.part();  // he who drives, and doesn't answer any more
    d.box(28 * cell, 5.6 * cell, 32 * cell, 11 * cell, shirt, 30).depth(16);
    // i % 3 is the column and i / 3 the row, and odd dots hang 0.3 lower. Dot 5 is in column 2 of
    // row 1, at (31.1, 9.4).
    for (int i = 0; i < 7; ++i)
        d.circle(at(28.7 + i % 3 * 1.2, 8 + i / 3 * 1.1 + i % 2 * 0.3), 11, i % 2 ? honey : mint).detail();
    d.part();
    d.box(28 * cell, 10.2 * cell, 32 * cell, 11 * cell, seat, 8).depth(6);
    d.part();
    // The arm ends at (35.8, 8.4), beside the steering wheel that family draws round (36.4, 8.2).
    // Move one alone and the hand lets go.
    d.stroke(curve({at(30.6, 8), at(33, 9.2), at(35.8, 8.4)}), {20, 18, 15}, skin);
    d.part();
    d.box(28.6 * cell, 5.2 * cell, 31.8 * cell, 7.8 * cell, skin, 24).depth(12);
    d.part();
    d.box(28 * cell, 5 * cell, 32 * cell, 5.8 * cell, honey, 8).depth(5);  // his hat touches the roof
    d.circle(at(31, 6.6), 7, ink).detail();
    d.line_to(at(30.4, 6.1), at(31.6, 6.3), 5, bark).detail();
    d.stroke(curve({at(30.8, 7.3), at(31.3, 7.1), at(31.7, 7.2)}), {4}, ink).detail();
    d.part();
    const Shape& body = footing(d,
                                {at(5, 13), at(6, 12), at(36, 12), at(39, 9), at(52, 9), at(53.6, 10),
                                 at(53.6, 14.4), at(5, 14.4)},
                                paint, 6)
                            .depth(16);
    d.box(5.4 * cell, 12.7 * cell, 37 * cell, 13.9 * cell, wood).detail().on(body);
    for (int i = 0; i < 6; ++i)
        d.line_to(at(8 + i * 5.4, 12.7), at(8 + i * 5.4, 13.9), 5, lit(wood)).detail().on(body);
    d.line_to(at(38.8, 10.4), at(51, 10.4), 6, lit(paint)).detail().on(body);
    d.part();
    d.circle(at(52.6, 11), 30, lemon).depth(8);
    d.part();
    d.box(51 * cell, 12.9 * cell, 54 * cell, 13.8 * cell, smoke, 10).depth(6);
    for (const double x : {12.0, 45.0}) wheel(d, at(x, 14.1) + Point{0, m.wave(2, x) * 2});
}

// It has broken down, and he looks into it. One runs up the bonnet.
void breakdown(Drawing& d, const Moment& m) {
    // The first entry names the types for all three. With 1 in place of 1.0 look would become an
    // int, and -0.7 would be cut to 0.
    for (const auto& [x, hair, look] : {std::tuple{8.6, honey, 1.0}, {12.2, rust, -0.7}, {15.8, bark, 0.8}})
        child(d, at(x, 7.1) + Point{0, m.wave(1, x) * 5}, hair, look, x < 9);  // through the roof
    d.part();
    d.box(18 * cell, 4 * cell, 21 * cell, 7 * cell, rust, 10).depth(10);  // it wouldn't fit inside
    for (const double x : {18.6, 20.4}) d.line_to(at(x, 4), at(x, 7), 6, shaded(rust)).detail();
    for (int i = 0; i < 5; ++i) {
        // up runs from 0 to 1 and starts again, and steps of 0.2 spread the five puffs evenly over
        // it. At 0.5 a puff is at y 4.2, 34 large, with 0.3 for see_through; near 1 that is almost
        // 0, so the jump back to the start goes unseen. beat must not be negative, since fmod
        // keeps the sign.
        const double up = std::fmod(m.beat + i * 0.2, 1);
        d.part();
        d.circle(at(30.6 + i % 3 * 0.7, 7.2 - up * 6), 14 + up * 40, cream)
            .detail()
            .see_through(0.6 - up * 0.6);
    }
    d.part();
    const Shape& body = footing(d,
                                {at(0, 12), at(1, 11), at(3, 11), at(7, 7), at(22, 7), at(24, 9), at(25, 9),
                                 at(33, 9), at(33, 13.4), at(0, 13.4)},
                                paint, 5)
                            .depth(16);
    d.box(0, 11.7 * cell, 24 * cell, 12.9 * cell, wood).detail().on(body);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(3 + i * 5.4, 11.7), at(3 + i * 5.4, 12.9), 5, lit(wood)).detail().on(body);
    for (const double x : {7.6, 14.0})
        d.box(x * cell, 7.8 * cell, (x + 5.8) * cell, 10.8 * cell, cabin, 14).detail();
    d.part();
    footing(d, {at(25, 9), at(29, 5), at(31, 5), at(31, 5.7), at(29.4, 5.9), at(26.2, 9)}, paint, 4).depth(8);
    d.part();
    footing(d, {at(26.4, 9), at(29.6, 5.8), at(31, 5.7), at(31, 9)}, cabin, 4).flat();
    d.part();  // what one sees of him
    d.blob({at(28.6, 8.9), at(28.4, 7.4), at(29.6, 6.6), at(30.9, 7.4), at(30.8, 8.9)}, sea).depth(10);
    d.line_to(at(29.7, 7), at(29.6, 8.6), 4, shaded(sea)).detail();
    d.part();
    d.circle(at(32.2, 10.4), 26, lemon).depth(8);
    for (const double x : {5.0, 28.0}) wheel(d, at(x, 13.1));
    paint_speech(d, "ARE WE\nTHERE\nNOW?", at(7.8, 7.5), 32, at(8.7, 6.7));  // below the combo's counter
}

// Beside the road, on all that they have
void stranded(Drawing& d, const Moment& m) {
    paint_speech(d, "CAN WE GO\nHOME NOW?", at(15, 0.1), 38, at(15.2, 6.4));
    for (const auto& [x, hair, look] : {std::tuple{7.0, honey, 1.0}, {10.6, rust, -0.7}, {14.2, bark, 0.8}})
        child(d, at(x, 8.1) + Point{0, m.wave(2, x) * 4}, hair, look, true);
    d.part();  // one jumps over him, too
    d.box(17 * cell, 6.6 * cell, 20 * cell, 10 * cell, shirt, 20).depth(14);
    d.part();
    d.box(17.2 * cell, 5.2 * cell, 19.8 * cell, 7.4 * cell, skin, 20).depth(10);
    d.part();
    d.box(17 * cell, 5 * cell, 20 * cell, 5.7 * cell, honey, 6).depth(5);
    for (const double x : {18.0, 19.0}) d.line_to(at(x - 0.25, 6.2), at(x + 0.25, 6.2), 4, ink).detail();
    d.stroke(curve({at(17.9, 7), at(18.5, 6.8), at(19.1, 7)}), {4}, ink).detail();
    const auto trunk = [&](std::vector<Point> edge, Color color, double strap) {
        d.part();
        const Shape& whole = footing(d, in_cells(std::move(edge)), color, 8).depth(12);
        // The strap goes from 7 to 13, past the top and bottom of each trunk, and relies on
        // on(whole) to end at the edge.
        d.line_to(at(strap, 7), at(strap, 13), 9, gilt).detail().on(whole);
    };
    trunk({{0, 12}, {2, 10}, {13, 10}, {13, 12.6}, {0, 12.6}}, rust, 4);
    trunk({{13, 10}, {24, 10}, {26, 12}, {26, 12.6}, {13, 12.6}}, sea, 21);
    // The top trunk rests on the two below and shares their upper corners at (2, 10) and (24, 10).
    // That makes steps up to 8 and down again, and hides the lower part of the man, who was drawn
    // earlier.
    trunk({{2, 10}, {4, 8}, {22, 8}, {24, 10}}, seat, 12);
}

const Table<Motif> pictures{
    {"holiday_family", family, 1760, 512},
    {"holiday_car", car, 1760, 544},
    {"holiday_breakdown", breakdown, 1088, 512},
    {"holiday_stranded", stranded, 864, 416},
};

}  // namespace

}  // namespace art
