/*
 * Paints five motifs, each with a function that gets the Drawing to add shapes to and the Moment
 * to take its movement from. Each function sets up its own InRoom, so its coordinates are columns
 * and rows of the room, with rows counting downwards, while offsets added to a finished Point are
 * in the drawing's finer measure. Order matters, since what is added later lies over what came
 * before. A shape kept by reference is one that later details are laid on. The table at the end
 * ties each function to its name.
 */
#include <algorithm>
#include <cmath>
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The ninth deep dish, and the astronaut who has ordered it. One runs down into the cheese and out over the
// crust.
namespace art {

namespace {

using half::InRoom;

constexpr Color suit = rgb(234, 238, 246), visor = rgb(60, 78, 140), crust = rgb(206, 138, 78),
                cheese = rgb(250, 202, 92), sauce = rgb(206, 72, 54);

void diner(Drawing& d, const Moment& m) {
    constexpr InRoom in{196, 2};
    // The fists move against each other, because side is -1 and then 1: with eager at 0.7 the left
    // fist is at row 19.3 and the right one at 20.7.
    const double eager = m.wave() * 0.7;
    d.part();
    d.blob(in({{206, 44}, {208, 29}, {216, 24}, {240, 24}, {248, 29}, {250, 44}}), suit).depth(24);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The sleeve ends two rows below the middle of the fist. Both use the same side * eager,
        // or arm and hand would come apart as they move.
        d.stroke(curve({in(228 + side * 19, 30), in(228 + side * 27, 30),
                        in(228 + side * 27, 22 + side * eager)}),
                 {46, 40, 34}, suit)
            .depth(10);
        const Point fist = in(228 + side * 27, 20 + side * eager);
        d.part();
        // A fork on the left, a knife on the right. The fist is added after either of them, so
        // that it closes around the handle.
        if (side < 0) {
            d.line_to(fist + Point{0, 60}, fist + Point{0, -110}, 8, smoke).depth(4);
            for (const double x : {-22.0, 0.0, 22.0})
                d.line_to(fist + Point{x, -110}, fist + Point{x, -170}, 6, smoke);
            d.line_to(fist + Point{-22, -110}, fist + Point{22, -110}, 8, smoke);
        } else {
            d.line_to(fist + Point{0, 60}, fist + Point{0, -60}, 8, smoke).depth(4);
            d.polygon({fist + Point{-15, -50}, fist + Point{-15, -175}, fist + Point{17, -150},
                       fist + Point{17, -50}},
                      smoke, 5)
                .depth(6);
        }
        d.part();
        d.circle(fist, 44, orange).depth(9);
    }
    d.part();
    d.polygon(in({{217, 27}, {239, 27}, {236, 41}, {228, 44}, {220, 41}}), cream, 10).depth(10);
    // The stripes draw together as the napkin narrows: they are 2.4 columns apart at the top and
    // 2.1 at the bottom.
    for (int i = 0; i < 9; ++i)
        d.line_to(in(218.6 + i * 2.4, 28), in(219.6 + i * 2.1, 40), 3, red).detail().see_through(0.5);
    d.part();
    d.circle(in(228, 15), 190, suit).depth(22);
    d.part();
    // Kept for the gleam at the end, which has to lie over the face and still stay on the glass.
    // The reference must hold while all the shapes of the face are added.
    const Shape& glass = d.ellipse(in(228, 15.4), 150, 132, visor).depth(14);
    d.part();
    d.blob(in({{221, 13}, {223, 9.6}, {228, 8.6}, {233, 9.6}, {235, 13}, {234, 19}, {228, 22.4}, {222, 19}}),
           skin)
        .depth(9);
    // The pupils are 0.7 rows lower than the whites, which turns the gaze down.
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(228 + side * 3, 14), 20, cream).flat();
        d.circle(in(228 + side * 3, 14.7), 9, ink).detail();
    }
    d.part();
    d.circle(in(228, 16.6), 13, rose).depth(3);
    d.blob(in({{224, 18.4}, {228, 19}, {232, 18.4}, {230, 20.8}, {226, 20.8}}), brick).detail();
    d.ellipse(in(230.6, 20.4), 11, 8, rose).detail();
    d.stroke(curve({in(220.4, 17), in(219.6, 12), in(223, 8.6)}), {7}, cream)
        .detail()
        .see_through(0.7)
        .on(glass);
}

void dish(Drawing& d, const Moment&) {
    constexpr InRoom in{196, 30};
    // The first eight points run along the upper side from left to right, the other eight come
    // back underneath. The crust is about three rows thick, and its right rim, at row 30, is two
    // rows higher than the left one.
    const Shape& dough = footing(d,
                                 in({{197, 32},
                                     {201, 32},
                                     {206.4, 37.4},
                                     {217, 43},
                                     {240, 43},
                                     {250.6, 37.4},
                                     {257, 30},
                                     {262, 30},
                                     {262, 33},
                                     {258, 33},
                                     {252, 40},
                                     {241, 46.4},
                                     {216, 46.4},
                                     {205, 40.4},
                                     {200, 35},
                                     {197, 35}}),
                                 crust, 5)
                             .depth(9);
    // Follows the upper side of the dough and comes back 1.3 rows lower. Whoever changes the slope
    // of the dough has to change these points with it.
    d.polygon(in({{206.6, 37.5},
                  {217, 43},
                  {240, 43},
                  {250.4, 37.5},
                  {250.4, 38.8},
                  {240.4, 44.3},
                  {216.6, 44.3},
                  {206.6, 38.8}}),
              cheese)
        .detail()
        .on(dough);
    // Only the two ends climb the slope: for i of 0 and 7 the distance from the middle is 3.5,
    // which leaves 0.9 and lifts them by 1.62 rows to 41.58. For the others max() gives 0, and
    // they stay at 43.2.
    for (int i = 0; i < 8; ++i)
        d.ellipse(in(212 + i * 4.6, 43.2 - std::max(0.0, std::abs(i - 3.5) - 2.6) * 1.8), 20, 9, sauce)
            .detail()
            .on(dough);
}

void salt(Drawing& d, const Moment&) {
    constexpr InRoom in{186, 27};
    d.part();
    in.box(d, 188, 29.6, 190, 32, smoke, 3).depth(5);
    paint_text(d, "S", in(188.6, 30.2), 16, ink);
    d.part();
    in.box(d, 188, 29, 190, 29.9, slate, 4).flat();
    for (int i = 0; i < 5; ++i) d.circle(in(188.4 + i * 0.3, 28.6 - scatter(i)), 1.4, cream).detail();
}

constexpr Color soda = rgb(232, 112, 72);

void drink(Drawing& d, const Moment& m) {
    constexpr InRoom in{301, 0};
    d.polygon(in({{303.4, 9}, {341.6, 9}, {340, 28}, {305, 28}}), soda, 4)
        .fade(brick)
        .detail()
        .see_through(0.75);
    d.ellipse(in(322.5, 9), 304, 14, lit(soda, 0.3)).detail();
    for (int i = 0; i < 46; ++i) {
        // The remainder brings a bubble that has reached the top back to the bottom. With a
        // scatter of 0.75 and a beat of 0.5 the sum is 1.25, so rise is 0.25 and the row 22.9.
        // When the beat has gone from 0 to 1, each bubble is back where it began, and the loop has
        // no seam.
        const double rise = std::fmod(scatter(i, 1) + m.beat, 1.0);
        d.circle(in(306 + scatter(i) * 33, 27.4 - rise * 18), 4 + 6 * scatter(i, 2), lit(soda, 0.4)).detail();
    }
    // The walls lean inwards with the soda: 20.4 columns from the middle at the top, 18 at the
    // bottom, where the soda ends 17.5 from it.
    for (const double side : {-1.0, 1.0})
        d.stroke(in({{322.5 + side * 20.4, 2}, {322.5 + side * 18, 28}}), {7}, smoke).flat().see_through(0.8);
    d.line_to(in(308, 5), in(309.6, 25), 9, cream).detail().see_through(0.35);
    d.part();  // a slice of lemon on the rim
    const Shape& slice = d.circle(in(338, 4.4), 62, lemon).depth(6);
    d.circle(in(338, 4.4), 50, lit(lemon, 0.6)).detail().on(slice);
    for (int i = 0; i < 8; ++i)
        d.line_to(in(338, 4.4), in(338, 4.4) + towards(i * 45) * 48, 2.4, lemon).detail().on(slice);
}

void straw(Drawing& d, const Moment&) {
    constexpr InRoom in{314, 0};
    d.part();
    const Shape& pipe = in.box(d, 326, -2, 330, 18, cream, 3).depth(9);
    // Each stripe is 2.6 rows below the one before, and its right end is 1.2 rows higher than its
    // left. The last one reaches row 19.8, past the end of the straw at 18, so it needs on(pipe).
    for (int i = 0; i < 8; ++i)
        d.polygon(
             in({{326, 0.4 + i * 2.6}, {330, -0.8 + i * 2.6}, {330, 0.4 + i * 2.6}, {326, 1.6 + i * 2.6}}),
             red, 0)
            .detail()
            .on(pipe);
    d.ellipse(in(328, 17.9), 30, 7, shaded(cream, 0.5)).flat();
    // The first entry spells out its type, and the second takes it from there. The cubes touch at
    // column 320, since 316 + 4 is where the next begins.
    for (const auto& [x, wide, high] : {std::tuple{316.0, 4.0, 3.0}, {320.0, 3.0, 3.0}}) {
        d.part();
        in.box(d, x, 28 - high, x + wide, 28, ice, 6).depth(8);
        d.line_to(in(x + 0.6, 27.2), in(x + 1.4, 25.8), 4, cream).detail();
    }
}

const Table<Motif> pictures{{"spacedish_salt", salt},
                            {"spacedish_glass", drink},
                            {"spacedish_straw", straw},
                            {"spacedish_diner", diner},
                            {"spacedish_dough", dish}};

}  // namespace

}  // namespace art
