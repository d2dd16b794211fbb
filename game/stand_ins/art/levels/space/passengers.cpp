/*
 * Paints a queue on board a spaceship and the plumbing that goes with it, one function for each
 * picture. Shapes are added from back to front, so the order of the calls decides what covers
 * what. Apart from the queue's speech, positions are written in room coordinates and pass through
 * an InRoom, while radii, line widths and offsets added to a converted point are in the drawing's
 * own units. Those who wait share one routine and differ in corner, colour and mood. The table at
 * the end ties functions to names.
 */
#include <algorithm>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two who stand in the way of rockets, and what is served on board
namespace art {

namespace {

using half::InRoom;

constexpr Color slime = rgb(110, 190, 120), lilac = rgb(168, 120, 204), foil = rgb(206, 214, 228),
                gravy = rgb(150, 92, 56), peas = rgb(120, 190, 84), mash = rgb(248, 232, 184);

// The feet are fixed at 73.4, so top alone sets the height: the callers' 43, 28 and 13 give bodies
// 30.4, 45.4 and 60.4 high. A positive bored lowers the lids and bends the mouth down, a negative
// one opens the eyes and makes a smile.
void stander(Drawing& d, const InRoom& in, double left, double top, Color color, const Moment& m,
             double bored) {
    const double right = left + 15, middle = left + 7.5;
    d.part();
    const Shape& body =
        d.polygon(in({{left, top}, {right, top}, {right, 73.4}, {left, 73.4}}), color, 4).depth(14);
    // The 58 - top cancels the top in front of it: with scatter between 0 and 1 the blotches run
    // from top + 12 to 70 on a body of any height, which keeps their centres off the face and
    // above the feet.
    for (int i = 0; i < 14; ++i)
        d.circle(in(left + 1.6 + scatter(i) * 12, top + 12 + scatter(i, 1) * (58 - top)),
                 5 + scatter(i, 2) * 7, shaded(color, 0.18))
            .detail()
            .on(body);
    for (const double eye : {-4.4, 0.0, 4.4}) {
        const Point at = in(middle + eye, top + 4 - (eye == 0 ? 0.8 : 0));
        d.part();
        d.circle(at, 28, cream).flat();
        d.circle(at + Point{m.wave() * 6, 4}, 11, ink).detail();
        // The last point is the lower edge of the lid. With bored at 0.8 it lies at -2, almost
        // across the middle of the eye; at -1.4 it lies at -24, so that the eye is wide open.
        d.blob({at + Point{-30, -8}, at + Point{0, -32}, at + Point{30, -8}, at + Point{0, -10 + bored * 10}},
               shaded(color, 0.12))
            .detail();
    }
    // Only the middle of the mouth moves. Since y grows downwards, taking away a positive bored
    // lifts it above the corners, and a negative one drops it below them.
    d.stroke(curve({in(middle - 3.4, top + 8.8), in(middle, top + 8.8 - bored), in(middle + 3.4, top + 8.8)}),
             {4}, ink)
        .detail();
    // Both long edges pass through the same point at top + 13, which pinches the polygon into two
    // triangles: a bow tie.
    d.part();
    d.polygon(in({{middle - 3, top + 12},
                  {middle, top + 13},
                  {middle + 3, top + 12},
                  {middle + 3, top + 14},
                  {middle, top + 13},
                  {middle - 3, top + 14}}),
              red, 2)
        .depth(3);
    for (int i = 0; i < 3; ++i) d.circle(in(middle, top + 17 + i * 3.2), 6, cream).depth(2);
}

void first(Drawing& d, const Moment& m) { stander(d, InRoom{84, 41}, 86, 43, slime, m, 0.8); }
void second(Drawing& d, const Moment& m) { stander(d, InRoom{160, 26}, 162, 28, lilac, m, -0.6); }

void customer(Drawing& d, const Moment& m) { stander(d, InRoom{236, 11}, 238, 13, tan, m, -1.4); }

void remark(Drawing& d, const Moment& m) {
    constexpr std::string_view words[] = {"THERE IS A QUEUE", "MIND MY HAIR", "FINALLY! MY PIZZA!"};
    // Frames from 2 on keep the last sentence, and the choice of the point below follows the same
    // three cases, so words and speaker stay together. Change both when a sentence is added. The
    // frame must not be negative, as it is an index.
    paint_speech(d, words[std::min(m.frame, 2)], {6, 6}, 32,
                 {m.frame == 0   ? 120.0
                  : m.frame == 1 ? 300.0
                                 : 500.0,
                  116});
}

void meal(Drawing& d, const Moment&) {
    constexpr InRoom in{168, 27};
    d.part();
    const Shape& tray = in.box(d, 169, 28, 286, 46.6, foil, 10).depth(14);
    for (int i = 0; i < 58; ++i)
        d.line_to(in(170 + i * 2, 28), in(170 + i * 2, 29.4), 2, shaded(foil, 0.2)).detail().on(tray);
    // A dark well with the filling laid into it. The filling is inset by 1 at the sides, 2 above
    // and 0.6 below, and what remains of the well looks like a rim. Food has to be drawn after
    // this call, or the filling would cover it.
    const auto place = [&](double from, double to, Color filling) {
        d.part();
        in.box(d, from, 31, to, 44.6, shaded(foil, 0.25), 18).depth(6);
        in.box(d, from + 1, 33, to - 1, 44, filling, 16).detail();
    };
    place(172, 196, peas);
    // Two peas of three are lighter than the bed and the third is darker, so that they stand out
    // from a filling of their own colour.
    for (int i = 0; i < 46; ++i)
        d.circle(in(174 + scatter(i) * 20, 33.6 + scatter(i, 1) * 9.6), 8,
                 i % 3 ? lit(peas, 0.2) : shaded(peas, 0.12))
            .detail();
    place(200, 232, gravy);
    d.part();  // it isn't clear of what it was a part
    d.blob(in({{205, 40}, {208, 35}, {216, 34}, {226, 36}, {228, 41}, {216, 43}}), tan).depth(10);
    for (const double x : {212.0, 219.0}) {
        d.circle(in(x, 37.6), 13, cream).flat();
        d.circle(in(x + 0.3, 37.9), 5, ink).detail();
    }
    place(236, 258, mash);
    d.ellipse(in(247, 37), 46, 18, honey).detail();
    place(262, 283, rose);
    for (const double x : {268.0, 273.0, 278.0}) {
        d.part();
        d.circle(in(x, 38), 17, red).depth(5);
    }
    d.part();
    in.box(d, 206, 28.6, 252, 30.8, cream, 4).flat();
    paint_text(d, "CHICKEN OR CHICKEN", in(208, 29), 24, ink);
}

// He won't leave without his duck, which is further on.
void bath(Drawing& d, const Moment& m) {
    constexpr InRoom in{102, 32};
    const Color china = rgb(238, 242, 250), water = rgb(120, 200, 236);
    d.part();
    // The bather hangs on this one point: body, eyes, smile, cap and the point the speech goes to
    // are offsets from it and bob together. Water, foam and tub are placed without it and stay
    // still.
    const Point face = in(117, 43.6 + 0.3 * m.wave());
    d.blob({face + Point{-58, 80}, face + Point{-46, 10}, face + Point{0, -52}, face + Point{46, 10},
            face + Point{58, 80}},
           slime)
        .depth(8);
    for (const double eye : {-20.0, 20.0}) {
        d.circle(face + Point{eye, -8}, 13, cream).flat();
        d.circle(face + Point{eye + 5 * m.wave(), -6}, 5, ink).detail();
    }
    paint_bend(d, face + Point{0, 22}, 14, -7, 3);
    d.blob({face + Point{-44, -26}, face + Point{-20, -62}, face + Point{22, -62}, face + Point{44, -26}},
           rose)
        .depth(4);
    d.part();
    footing(d, in({{107, 47}, {127, 47}, {123, 51}, {111, 51}}), water, 2).flat();
    for (int i = 0; i < 16; ++i)
        d.circle(in(108 + i * 1.2, 47 - scatter(i)), 11 + scatter(i, 1) * 8, cream).flat();
    d.part();
    // The outline goes along the inside of the tub and returns along the outside. It comes last,
    // so that the china covers the lower end of the bather and the edge of the water.
    footing(d,
            in({{104, 46},
                {106, 46},
                {111, 51},
                {123, 51},
                {128, 46},
                {130, 46},
                {130, 48},
                {125, 53},
                {109, 53},
                {104, 48}}),
            china, 3)
        .depth(6);
    paint_speech(d, "MY DUCK?", in(120.3, 37.4), 22, face + Point{44, -16});
}

// Whoever has to leave at once
void toilet(Drawing& d, const Moment&) {
    constexpr InRoom in{286, 6};
    const Color china = rgb(238, 242, 250), water = rgb(120, 200, 236);
    d.part();
    // The hollow of bowl and pipe, drawn before the china. It reaches about a unit beyond the
    // inner edge of the china, for example 51 against 50 at the bottom of the bowl, so no gap
    // shows between them.
    const Shape& inside = footing(d,
                                  in({{294, 32},
                                      {346, 32},
                                      {346, 34},
                                      {400.5, 34},
                                      {400.5, 40},
                                      {452, 40},
                                      {452, 63},
                                      {391, 63},
                                      {371, 43},
                                      {361, 43},
                                      {353, 51},
                                      {313, 51}}),
                                  shaded(china, 0.14), 2)
                              .flat();
    for (int i = 0; i < 26; ++i) {
        // The water follows the pipe: level at 45 in the bowl, 39 over the bend, then falling by
        // 0.9 for each unit until it stops at 58. For i = 13, x is 376.8 and y is 39 + 2.8 * 0.9 =
        // 41.52.
        const double x = 304 + i * 5.6, y = x < 352   ? 45
                                            : x < 374 ? 39
                                                      : std::min(58.0, 39 + (x - 374) * 0.9);
        d.stroke(curve({in(x, y - 1), in(x + 2.6, y - 2.4 + scatter(i)), in(x + 5, y), in(x + 8, y - 1)}),
                 {6}, water)
            .detail()
            .on(inside);
        d.stroke(curve({in(x, y + 2.6), in(x + 3, y + 1.4), in(x + 6, y + 3)}), {4}, lit(water, 0.4))
            .detail()
            .on(inside);
    }
    for (const double x : {320.0, 329.0}) {
        d.part();
        d.ellipse(in(x, 37.6), 34, 40, cream).flat();
        d.circle(in(x - 0.5, 38.4), 14, ink).detail();
    }
    d.part();
    // First along the upper edge of bowl and pipe, then back along the lower one, which leaves the
    // hollow drawn earlier in view.
    footing(d,
            in({{286, 32},
                {296, 32},
                {314, 50},
                {352, 50},
                {360, 42},
                {372, 42},
                {392, 62},
                {444, 62},
                {444, 58},
                {453, 58},
                {453, 67},
                {389, 67},
                {369, 47},
                {363, 47},
                {355, 55},
                {311, 55},
                {300, 46},
                {286, 46}}),
            china, 3)
        .depth(14);
    d.part();
    in.box(d, 286, 32, 298, 33.6, rose, 8).depth(4);
    d.part();
    footing(d, in({{346, 8}, {392, 8}, {392, 34}, {352, 34}, {352, 42}, {346, 42}}), china, 8).depth(14);
    in.box(d, 345, 8, 393, 11, lit(china, 0.4), 6).flat();
    d.line_to(in(352, 15), in(359, 17), 9, honey).flat();
    paint_text(d, "PLEASE FLUSH BEHIND YOU", in(355, 27), 30, rgb(96, 110, 150));
    d.part();
    in.box(d, 367, 33, 370, 41, cream, 4).depth(6);  // the last roll
    for (const double y : {35.0, 37.0, 39.0})
        d.line_to(in(367.4, y), in(369.6, y), 1.4, shaded(cream, 0.2)).detail();
    d.part();  // somebody's duck
    d.blob(in({{331.4, 49.8}, {331, 47.4}, {333, 46.9}, {336, 47}, {337.4, 46.4}, {336.6, 49.8}}), lemon)
        .depth(5);
    d.circle(in(332.6, 45.8), 17, lemon).flat();
    footing(d, in({{331.8, 45.6}, {330.4, 46.2}, {331.8, 46.6}}), orange, 1).flat();
    d.circle(in(332.3, 45.5), 3, ink).detail();
}

void plunger(Drawing& d, const Moment&) {
    constexpr InRoom in{418, 42};
    d.line_to(in(423, 44), in(423, 60), 8, tan).flat();
    d.part();
    // The cup begins at 59 and the stick ends at 60, so the cup, drawn later, hides the end of the
    // stick.
    const Shape& cup =
        d.blob(in({{420, 62.4}, {419.8, 60}, {421.4, 59}, {424.6, 59}, {426.2, 60}, {426, 62.4}}), brick)
            .depth(8);
    in.box(d, 419, 61.3, 427, 61.8, shaded(brick), 0).detail().on(cup);
}

// The functions above have no linkage outside this file, so a picture can be reached only through
// its entry here.
const Table<Motif> pictures{
    {"spaceflush_plunger", plunger}, {"spaceflush_bowl", toilet},   {"spaceflush_bath", bath},

    {"spacequeue_first", first},     {"spacequeue_second", second}, {"spacequeue_customer", customer},
    {"spacequeue_remark", remark},   {"spacequeue_meal", meal}};

}  // namespace

}  // namespace art
