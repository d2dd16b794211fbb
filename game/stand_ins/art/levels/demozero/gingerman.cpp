/*
 * Draws the gingerbread man on his tray and what goes with him: blocks of his dough, the dark
 * inside, his eyes as they open, and a gumdrop that wobbles. The large picture is measured in the
 * units of its room through in, and the others in pixels. It is built from the tray up, in a lower
 * and an upper half, and pipe_sugar runs a wavy line of sugar along each. Of the five pictures
 * only the eyes go by frame and only the gumdrop by wave.
 */
#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A gingerbread man on his tray, who sleeps until the pillar breaks
namespace art {

namespace {

constexpr Color ginger = rgb(192, 114, 54);
constexpr Color sugar = rgb(255, 250, 240);
// The same values as icing in demozero.cpp; the two are separate constants, so a new pink has to
// be set in both.
constexpr Color icing_pink = rgb(240, 140, 184);

// What he is made of, by the block: nobody sees where it begins.
void ginger_block(Drawing& d, const Moment&) {
    d.box(-3, -3, 67, 67, ginger).detail();
    for (int i = 0; i < 5; ++i)
        d.ellipse({8 + 48 * scatter(i, 11), 8 + 48 * scatter(i, 12)}, 4, 2.6, shaded(ginger, 0.12)).detail();
}

void inside(Drawing& d, const Moment& m) {
    const Color dark = shaded(ginger, 0.34);
    d.box(-3, -3, m.width + 3, m.height + 3, dark).detail();
    for (int i = 0; i < 70; ++i)
        d.ellipse({m.width * scatter(i, 13), m.height * scatter(i, 14)}, 4 + 8 * scatter(i, 15),
                  3 + 5 * scatter(i, 16), shaded(dark, 0.16))
            .detail();
}

void waking(Drawing& d, const Moment& m) {
    // The first frame is asleep: closed lids with three lashes. Returning here also keeps a
    // picture of one frame from dividing by zero below.
    if (m.frame == 0) {
        for (const double x : {80.0, 240.0}) {
            d.stroke(curve({{x - 46, 78}, {x, 104}, {x + 46, 78}}), {9}, sugar).flat();
            // The outer lashes start higher and lean out: at -30 one runs from y 88.5 to 110 and
            // ends 42 to the side, while the middle one goes straight from 96 to 120.
            for (const double lash : {-30.0, 0.0, 30.0})
                d.line_to({x + lash, 96 - std::abs(lash) / 4}, {x + lash * 1.4, 120 - std::abs(lash) / 3}, 5,
                          sugar)
                    .flat();
        }
        return;
    }
    // The sleeping frame is left out of the count, so the rest make one full roll. With 9 frames,
    // frame 1 is at 45 degrees and frame 8 at 360.
    const double turn = m.frame * 360.0 / (m.frames - 1);
    for (const double x : {80.0, 240.0}) {
        d.circle({x, 80}, 68, sugar).depth(9);
        // 34 out with a radius of 17 makes 51, so the pupil stays inside the white of 68.
        d.circle(Point{x, 80} + towards(turn) * 34, 17, ink).detail();
    }
}

// Sugar runs along his edges.
void pipe_sugar(Drawing& d, const half::InRoom& in, const std::vector<Point>& corners, Shape& on) {
    std::vector<Point> wave;
    // Counts on across the corners, so that up and down still alternate from one edge to the next.
    int count = 0;
    // Written as i + 1 because size() - 1 would wrap round to a huge number for an empty list;
    // fewer than two corners add no points.
    for (size_t i = 0; i + 1 < corners.size(); ++i) {
        // The added 1 gives even the shortest edge one step, so the division below is never by
        // zero. An edge of 156 makes 111 + 1 = 112 steps of about 1.39.
        const int steps = static_cast<int>(length(corners[i + 1] - corners[i]) / 1.4) + 1;
        // Stops short of the end corner, since the next edge begins with it. The very last corner
        // is therefore left out, and the sugar ends one step before it.
        for (int k = 0; k < steps; ++k) {
            const Point spot = blend(corners[i], corners[i + 1], double(k) / steps);
            wave.push_back(in(spot.x, spot.y + 0.3 * (++count % 2)));
        }
    }
    d.stroke(wave, {5.5}, sugar).detail().on(on);
}

void gingerman(Drawing& d, const Moment&) {
    const half::InRoom in{28, 8};
    // his tray
    in.box(d, 28, 48, 224, 60, steel, 6).depth(14);
    // Raises the right end of the tray by 2 over the rest.
    in.box(d, 190, 46, 224, 60, steel, 6).depth(14);
    for (int i = 0; i < 32; ++i) d.line_to(in(31.0 + i * 6, 55), in(34.0 + i * 6, 55), 3, slate).detail();
    d.part();
    // the half that is run on
    Shape& lower = footing(d,
                           in({{28, 46},
                               {99, 46},
                               {99, 43},
                               {102, 43},
                               {102, 46},
                               {184, 46},
                               {184, 43},
                               {190, 43},
                               {190, 46},
                               {192, 47},
                               {191, 51},
                               {186, 53},
                               {34, 53},
                               {28, 50}}),
                           ginger, 5)
                       .depth(12);
    pipe_sugar(d, in, {{30, 51.4}, {186, 51.4}}, lower);
    d.part();
    // Sits in the middle of the stud in the outline above, which spans x 99 to 102 and y 43 to 46.
    d.circle(in(100.5, 44.5), 24, teal).depth(7);
    d.part();
    // and the other
    Shape& upper =
        footing(d, in({{34, 25},  {39, 25},  {46, 32},  {86, 32},  {90, 28},  {118, 28}, {118, 12}, {126, 12},
                       {126, 24}, {130, 28}, {150, 28}, {156, 22}, {180, 22}, {188, 30}, {190, 30}, {190, 40},
                       {184, 40}, {184, 38}, {150, 38}, {150, 45}, {142, 45}, {142, 38}, {34, 38}}),
                ginger, 8)
            .depth(12);
    // The spots fill a plain rectangle, but his top edge dips to 32 between x 46 and 86, so some
    // fall outside him and .on(upper) has to tie them to his shape.
    for (int i = 0; i < 90; ++i)
        d.ellipse(in(36 + 152 * scatter(i, 21), 26 + 12 * scatter(i, 22)), 5, 3, shaded(ginger, 0.12))
            .detail()
            .on(upper);
    // Follows the outline above about 1.2 further in: 34, 25 becomes 35.2, 26.2 and 118, 12
    // becomes 119.2, 13.2. It has to be moved along with those corners, and it leaves his
    // underside bare.
    pipe_sugar(d, in,
               {{35.2, 37},
                {35.2, 26.2},
                {38.5, 26.2},
                {45.5, 33.2},
                {86.5, 33.2},
                {90.5, 29.2},
                {119.2, 29.2},
                {119.2, 13.2},
                {124.8, 13.2},
                {124.8, 24.6},
                {129.5, 29.2},
                {150.5, 29.2},
                {156.5, 23.2},
                {179.5, 23.2},
                {187.6, 31.3}},
               upper);
    for (const double x : {40.0, 43.0, 48.0, 51.0})
        d.line_to(in(x, 33.5), in(x, 37), 5, sugar).detail().on(upper);
    d.part();
    in.box(d, 55, 37.6, 60, 45, icing_pink, 12).depth(8);  // a marshmallow sticks to him
    for (const double x : {56.8, 58.6}) d.circle(in(x, 41), 3, ink).detail();
    d.ellipse(in(57.7, 42.4), 3, 4, ink).detail();
    const Color sweets[] = {red, leaf, sky};
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.circle(in(98.0 + i * 13, 33.6), 34, sweets[i]).depth(10);
        // The gleam is 0.8 up and to the left of each sweet's middle, and both step by 13.
        d.circle(in(97.2 + i * 13, 32.8), 8, sugar).detail().see_through(0.7);
    }
    d.part();
    footing(d, in({{142, 34}, {146, 37.4}, {150, 34}, {150, 45}, {146, 41.6}, {142, 45}}), red, 6)
        .depth(10);  // his tie
    footing(d, in({{144.6, 41}, {147.4, 41}, {147.8, 45}, {144.2, 45}}), brick, 3).flat();
    d.circle(in(146, 39.4), 20, lemon).depth(6);
    d.part();
    for (const double x : {158.5, 183.0}) d.circle(in(x, 34.6), 20, icing_pink).detail().on(upper);
    d.stroke({in(150.5, 37.6), in(184, 37.6)}, {9}, sugar).detail().on(upper);
    d.part();
    for (int i = 0; i < 5; ++i)
        d.circle(in(162.0 + i * 3.4, 22.6 + 0.8 * (i % 2)), 26, sugar).depth(6);  // hair
}

// Jelly: it throws whoever runs into it.
void gumdrop(Drawing& d, const Moment& m) {
    // The foot stays put while the rest gives way: at 2 the sides move out to 8 and 88 and the top
    // sinks from 6 to 8, so it grows wider as it gets lower.
    const double wobble = 2 * m.wave();
    const Shape& all = d.blob({{6, 92},
                               {10 - wobble, 44},
                               {26, 14 + wobble},
                               {48, 6 + wobble},
                               {70, 14 + wobble},
                               {86 + wobble, 44},
                               {90, 92},
                               {48, 95}},
                              icing_pink)
                           .depth(14);
    // The specks are strewn over a rectangle with corners outside the rounded shape, hence
    // .on(all).
    for (int i = 0; i < 26; ++i)
        d.circle({14 + 68 * scatter(i, 31), 18 + 70 * scatter(i, 32)}, 2, sugar).detail().on(all);
    d.part();
    paint_eyes(d, {48, 44}, 17, 12, {-0.9, 0});
    d.stroke(curve({{40, 64}, {48, 69}, {56, 64}}), {2.6}, ink).detail();
}

const Table<Motif> pictures{
    {"demozero_ginger", ginger_block}, {"demozero_ginger_inside", inside}, {"demozero_waking", waking},
    {"demozero_gumdrop", gumdrop},     {"demozero_gingerman", gingerman},
};

}  // namespace

}  // namespace art
