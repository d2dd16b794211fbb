/*
 * Draws the toys and fittings of a desk, and the clerk behind it, as separate pictures. Each
 * function adds shapes to a Drawing and may ask the Moment how far the animation has come, and the
 * table at the end ties it to the names it is drawn for. None of them calls another, but stand and
 * balls belong together: both count in room coordinates, so a number means the same spot in
 * either. Later shapes lie over earlier ones, so the order of the calls is part of the picture.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What giants play with while they take orders: balls that pass on a knock, a paper clip, and a bell
namespace art {

namespace {

using half::InRoom;

constexpr Color chrome = rgb(190, 204, 224), desk = rgb(110, 66, 64), paper = rgb(252, 244, 214);

// The posts begin at 10, inside the rail that covers 9 to 10.4, and end at 41, inside the base
// that begins at 40.4. These overlaps leave no gap where the parts meet. The threads in balls
// start at height 10 as well, so whoever moves the rail has to move them too.
void stand(Drawing& d, const Moment&) {
    constexpr InRoom in{200, 8};
    in.box(d, 230, 40.4, 272, 42, desk, 5).depth(6);
    for (const double post : {232.0, 269.0}) {
        d.part();
        in.box(d, post, 10, post + 1, 41, chrome, 4).depth(5);
    }
    d.part();
    in.box(d, 231, 9, 271, 10.4, chrome, 5).depth(5);
    d.part();  // a tray for what comes in, with an ink bottle in it
    for (const double leg : {206.0, 234.0}) in.box(d, leg, 32, leg + 0.8, 42, slate, 2).depth(3);
    d.part();
    in.box(d, 205, 31, 237, 33, slate, 3).depth(6);
    // Three sheets, each 0.6 further right and 0.3 lower than the one before: they start at 206,
    // 206.6 and 207.2. Their right edge stays at 235, so the pile fans out at the left.
    for (int i = 0; i < 3; ++i)
        in.box(d, 206 + i * 0.6, 30.9 + i * 0.3, 235, 31.2 + i * 0.3, paper, 0).detail();
    d.part();
    in.box(d, 216, 29, 218, 31, sea, 5).depth(5);
    in.box(d, 216.4, 28.5, 217.6, 29.2, ink, 2).flat();
}

// The first one lets players in, and the last one flies.
void balls(Drawing& d, const Moment& m) {
    // This corner is not the one that stand uses, 226 instead of 200, yet x = 234 is still the
    // same place in the room.
    constexpr InRoom in{226, 8};
    for (int i = 0; i < 4; ++i) {
        // Cutting the negative half of the wave to 0 lets the last ball hang still for that time,
        // as if it waited for the knock. A wave of 0.5 swings it by 17 degrees.
        const double swing = i == 3 ? std::max(0.0, m.wave()) * 34 : 0, x = 234 + i * 6.2;
        // The thread is 19.2 room units long, and half::cell turns that into the measure in which
        // in(x, 10) answers. Threads, shine and shade are placed relative to this point, so they
        // follow the swing.
        const Point ball = in(x, 10) + towards(swing) * (19.2 * half::cell);
        d.part();
        for (const double side : {-1.0, 1.0})
            d.line_to(in(x + side * 1.2, 10), ball + Point{side * 8, -44}, 1.5, slate).detail();
        d.part();
        d.circle(ball, 49, chrome).depth(16);
        d.ellipse(ball + Point{-15, -19}, 14, 8, cream, -35).detail();
        d.stroke(curve({ball + Point{-38, 10}, ball + Point{0, 18}, ball + Point{38, 10}}), {3}, steel)
            .detail();
        if (i == 0) d.ellipse(ball + Point{-40, 16}, 10, 17, ink).flat();
    }
}

void clip(Drawing& d, const Moment&) {
    constexpr InRoom in{182, 28};
    // One open wire, from its outer end to its inner one. It isn't passed through curve, so the
    // turns are made of points set close together, such as 206, 207 and 206.4 at the upper end.
    d.stroke(in({{187, 41.6},
                 {206, 32.1},
                 {207, 33.4},
                 {206.4, 34.6},
                 {190, 42.8},
                 {187.6, 43},
                 {186.4, 41.4},
                 {187.6, 40},
                 {200, 33.8},
                 {201.4, 34.4},
                 {201, 35.8},
                 {191, 40.8}}),
             {4.5}, rose)
        .depth(2);
}

// Whoever runs into Monday is in Tuesday.
void calendar(Drawing& d, const Moment& m) {
    // Two names in the table lead here, and this tells them apart. Weekday and date have to change
    // together, from Monday the 31st to Tuesday the 1st.
    const bool torn = m.says("nextday");
    for (const double foot : {14.0, 82.0}) d.line_to({foot, 110}, {foot, 158}, 4, slate).flat();
    d.part();
    d.box(0, 4, 96, 128, cream, 5).depth(6);
    d.box(0, 4, 96, 38, red, 5).flat();
    paint_text(d, torn ? "TUE" : "MON", {16, 12}, 18, cream);
    paint_centred(d, torn ? "1" : "31", {48, 58}, 44, ink);
}

void bell(Drawing& d, const Moment&) {
    // The bell counts in cell, not in half::cell as balls does, so these numbers can't be compared
    // with room coordinates.
    const auto on = [](double x, double y) { return Point{x * cell, y * cell}; };
    footing(d, {on(0, 3), on(3, 0), on(13, 0), on(16, 3)}, honey, 6).depth(18);
    d.line_to(on(3.6, 1), on(8, 1), 6, lemon).detail();
    d.part();
    d.box(0, 2.5 * cell, 16 * cell, 3 * cell, desk, 4).depth(5);
    paint_text(d, "PLEASE RING", on(4.4, 1.5), 24, rust);
}

void plunger(Drawing& d, const Moment& m) {
    d.line_to({32, 40}, {32, 62}, 5, steel);
    d.part();
    // For a wave of -1 the cap rises to y = 30 and still reaches down to 44, which keeps the
    // stem's top at 40 covered.
    d.ellipse({32, 32 + m.wave() * 2}, 24, 14, chrome).depth(6);
}

// Behind the counter, and not for the first time today
void clerk(Drawing& d, const Moment& m) {
    constexpr InRoom in{268, 12};
    const double wince = m.wave(2) * 3;
    d.part();
    d.blob(in({{276, 42}, {279, 36}, {288, 33.6}, {304, 33.6}, {313, 36}, {316, 42}}), moss).depth(18);
    d.polygon(in({{291, 33.6}, {301, 33.6}, {296, 41}}), cream, 3).flat();
    d.polygon(in({{295, 35}, {297, 35}, {297.6, 41}, {296, 42}, {294.4, 41}}), red, 2).flat();
    d.part();
    d.blob(in({{284, 26}, {286, 18}, {296, 15.4}, {306, 18}, {308, 26}, {303, 34}, {296, 36}, {289, 34}}),
           tan)
        .depth(16);
    for (int i = 0; i < 5; ++i)  // all the hair that he has
        d.stroke(curve({in(292 + i * 2, 16.6), in(293 + i * 2, 14.4), in(294.6 + i * 2, 14.8)}), {3}, bark)
            .detail();
    // Both halves are mirrored about x = 296. The hands land at 284.2 and 307.8, on the edges of a
    // head that spans 284 to 308, so he covers his ears; they come after the arms to hide where
    // those end.
    for (const double side : {-1.0, 1.0}) {
        // With a wave between -1 and 1 the bend stays between -15 and -9, so the eyes tighten but
        // never turn the other way.
        paint_bend(d, in(296 + side * 4.4, 23.6), 34, -12 - wince, 5);
        d.stroke({in(296 + side * 7, 20), in(296 + side * 2.4, 21.6)}, {5}, bark).detail();
        d.part();
        d.stroke(curve({in(296 + side * 17, 39), in(296 + side * 20, 31), in(296 + side * 13, 26)}),
                 {36, 30, 24}, moss)
            .depth(9);
        d.part();
        d.circle(in(296 + side * 11.8, 25.6), 38, tan).depth(9);
    }
    d.part();
    d.ellipse(in(296, 27), 20, 26, rose).depth(6);
    d.stroke(curve({in(291, 32), in(293.6, 31), in(296, 32), in(298.6, 31), in(301, 32)}), {4}, ink).detail();
    paint_speech(d, "WE HEARD YOU!", in(308, 27), 20, in(303, 32.4));
}

// Pictures in room coordinates leave their size to the default, while the last three are laid out
// from their own corner and give width and height.
const Table<Motif> pictures{{"desktoy_stand", stand},
                            {"desktoy_balls", balls},
                            {"desktoy_clip", clip},
                            {"desktoy_clerk", clerk},
                            {"desktoy_calendar desktoy_nextday", calendar, 96, 160},
                            {"desktoy_bell", bell, 512, 96},
                            {"desktoy_plunger", plunger, 64, 64}};

}  // namespace

}  // namespace art
