/*
 * Paints the hidden scenes of the autumn levels: a snail on a drainpipe, a beehive with judges, a
 * talking walnut, a squirrel asleep and the candles. Some run on wave and beat and loop for ever,
 * while others follow the Moment's progress from 0 to 1 and tell a small story once. The judges
 * and the wisher share one bee, which moves the Drawing's place and puts it back, so that callers
 * can go on in their own coordinates. The table at the end gives the sprite names.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is left of the harvest when nobody looks: a drainpipe, and somebody who takes the long way up
namespace art {

namespace {

constexpr Color copper = rgb(196, 116, 80), shell = rgb(232, 150, 92), slime = rgb(214, 200, 150);

// From the cell 16,6 of its room
constexpr half::InRoom pipe{16, 6};

void snail(Drawing& d, const Moment& m) {
    const double creep = 0.25 * m.wave();
    // Puts the snail at 29,31 of the room and lifts it by the creep. What goes through in climbs
    // with it; the trail and the bubble use pipe and stay where they are, though the bubble still
    // points at the moving mouth.
    const auto in = [&](double x, double y) { return pipe(29 + x, 31 + y - creep); };
    d.stroke({pipe(26.6, 32), pipe(26.6, 52)}, {9, 9}, slime).detail().see_through(0.6);  // since May
    d.stroke(curve({in(-2.4, 4), in(-2.2, 0), in(-2.2, -4), in(-0.6, -5.6)}), {16, 18, 16, 14}, honey)
        .depth(6);
    for (const double eye : {0.0, 1.0}) {
        const Point tip = in(0.4 + eye * 1.3, -8.4 + eye * 1.2);
        d.line_to(in(-0.6 + eye * 0.6, -5.8), tip, 3, honey);
        d.circle(tip, 7, cream).flat();
        d.circle(tip + Point{-2, 1}, 3, ink).detail();
    }
    paint_bend(d, in(0, -5), 6, -3, 2);
    d.part();
    d.circle(in(1.4, 0.4), 52, shell).depth(12);
    // Each smaller ring sits a little further right, by 0, 0.156 and 0.312, which makes circles
    // look like a spiral. The middle one takes the shell's own colour to set off its neighbours.
    for (const double size : {38.0, 25.0, 12.0})
        d.circle(in(1.4 + (38 - size) * 0.012, 0.4), size, size == 25 ? shell : shaded(shell, 0.3)).detail();
    d.part();
    paint_speech(d, "SINCE MAY", pipe(24.6, 18), 17, in(0.2, -7));
}

// Whoever gets there finds it beside the way out.
void snail_arrives(Drawing& d, const Moment& m) {
    // Starts 130 down and ends at 0, so the snail climbs into the picture. Everything but the
    // bubble goes through at.
    const double low = 130 * (1 - m.progress);
    const auto at = [&](double x, double y) { return Point{x, y + low}; };
    d.stroke(curve({at(250, 148), at(180, 146), at(110, 142), at(88, 96)}), {16, 20, 18, 15}, honey).depth(6);
    for (const double eye : {-22.0, 8.0}) {
        const Point tip = at(88 + eye, 52 - eye * 0.3);
        d.line_to(at(88, 90), tip, 3, honey);
        d.circle(tip, 9, cream).flat();
        d.circle(tip + Point{-3, 0}, 4, ink).detail();
    }
    paint_bend(d, at(80, 104), 8, 5, 2);
    d.part();
    for (const double size : {50.0, 36.0, 24.0, 11.0})
        d.circle(at(190 + (50 - size) * 0.2, 100), size,
                 size == 50 || size == 24 ? shell : shaded(shell, 0.3))
            .depth(size == 50 ? 9 : 0);
    // The bubble has a fixed place, so it waits until the snail is nearly there: at 0.7 it is
    // still 39 too low.
    if (m.progress > 0.7) paint_speech(d, "FIRST!", {6, 4}, 22, {90, 74});
}

void drainpipe(Drawing& d, const Moment& m) {
    for (const double side : {16.6, 23.0}) {
        // The left pipe ends at 46, the right one at 52.6. Side below 20 is the test for the left
        // one, here and for the brackets.
        const double bottom = side < 20 ? 46 : 52.6;
        pipe.box(d, side, 7, side + 1.4, bottom, copper, 2).depth(5);
        d.part();
        // Stops short of the end so that no bracket hangs off the pipe. Both get five, from 8 to
        // 44.
        for (double y = 8; y < bottom - 1; y += 9) {
            pipe.box(d, side - 0.4, y, side + (side < 20 ? 1.4 : 1.8), y + 1.6, shaded(copper, 0.2), 3)
                .depth(4);
            d.circle(pipe(side + 0.7, y + 0.8), 4, honey).detail();
            d.part();
        }
    }
    snail(d, m);
}

constexpr half::InRoom hive{0, 0};

// One on each storey, and they have seen better
void judge(Drawing& d, const Moment& m, Point middle, std::string_view mark, double phase) {
    // Kept because all below is drawn around 0,0. Both ways out must put it back, or the next bee
    // would be placed from this one.
    const Placement before = d.place;
    // The phase makes judges bob one after another. Their wings use the same phase three times as
    // fast.
    d.place = d.place.at(middle + Point{0, 4 * m.wave(1, phase)});
    for (const double side : {-1.0, 1.0})
        d.ellipse({side * 34, -38 + 5 * m.wave(3, phase)}, 27, 17, cream).flat().see_through(0.8);
    d.part();
    const Shape& body = d.ellipse({0, 0}, 42, 37, honey).depth(9);
    for (const double y : {12.0, 28.0}) d.box(-50, y, 50, y + 8, ink).detail().on(body);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{side * 10, -34}, {side * 14, -48}, {side * 24, -52}}), {2}, ink).flat();
        d.circle({side * 14, -12}, 11, cream).flat();
        d.circle({side * 14, -8}, 5, ink).detail();
    }
    if (mark.empty()) {  // about to blow
        d.circle({0, 8}, 7, brick).flat();
        for (const double side : {-1.0, 1.0}) d.circle({side * 20, 6}, 10, orange).flat();
        d.part();
        d.place = before;
        return;
    }
    // Only a 10 bends the mouth the other way.
    paint_bend(d, {0, 5}, 8, mark == "10" ? 4 : -3, 2);
    d.part();
    d.line_to({46, 30}, {46, -8}, 2.5, bark);
    d.box(28, -44, 66, -6, cream, 3).depth(3);
    paint_centred(d, mark, {47, -36}, 22, brick);
    d.part();
    d.place = before;
}

// What candles are for
void wisher(Drawing& d, const Moment& m) {
    // From here on a unit is 1.8 wide, so the canvas of 500 by 240 is about 278 by 133. The bee
    // starts at 196, out of sight below, and rises to 96. Judge gives back this scaled place, so
    // the bubble is scaled too.
    d.place = d.place.scaled(1.8);
    judge(d, m, {70, 96 + 100 * (1 - m.progress)}, "", 0);
    if (m.progress > 0.6) paint_speech(d, "MAKE A WISH!", {84, 4}, 15, {88, 70});
}

void beehive(Drawing& d, const Moment& m) {
    constexpr Color wax = rgb(236, 170, 76);
    d.box(0, 0, m.width, m.height, wax).detail();
    for (int row = 0; row < 21; ++row)
        for (int column = 0; column < 11; ++column) {
            // Every second row is shifted by half a cell. With 48 across and 41 down, neighbours
            // are at least 47 apart, and combs of radius 23 leave a seam of wax between them.
            const Point middle{column * 48.0 + row % 2 * 24, row * 41.0};
            std::vector<Point> comb;
            for (int corner = 0; corner < 6; ++corner) comb.push_back(middle + towards(corner * 60) * 23);
            d.polygon(comb, shaded(wax, 0.25 + 0.2 * scatter(row * 10 + column)), 3).detail();
        }
    d.part();
    judge(d, m, hive(15, 16.5), "10", 0);
    judge(d, m, hive(18, 28.5), "7", 0.25);
    judge(d, m, hive(11, 40.5), "4", 0.5);
}

// Foot is the middle of the bottom edge. Only the width changes; the bowl is always 18 high.
void candle_holder(Drawing& d, Point foot, double wide) {
    d.ellipse(foot + Point{wide * 0.6, -9}, 13, 10, honey);
    d.ellipse(foot + Point{wide * 0.6, -9}, 6, 4, cocoa).detail();
    d.part();
    d.polygon({foot + Point{-wide / 2, -18}, foot + Point{wide / 2, -18}, foot + Point{wide * 0.34, 0},
               foot + Point{-wide * 0.34, 0}},
              honey, 5)
        .depth(5);
}

void candle(Drawing& d, const Moment& m) {
    d.blob({{36, 44}, {41, 22}, {48 + 3 * m.wave(), 4 + 3 * m.wave(2)}, {55, 22}, {60, 44}}, orange).depth(3);
    d.blob({{42, 42}, {48 + m.wave(), 20}, {54, 42}}, lemon).detail();
    d.part();
    d.box(32, 46, 64, 164, cream, 4).depth(5);
    d.stroke({{40, 48}, {40, 78 + 4 * m.wave()}}, {5, 6}, lit(cream)).detail();
    d.part();
    // After the candle, because the bowl begins at 157 and hides the candle's end at 164.
    candle_holder(d, {44, 175}, 66);
}

// Takes whoever is as tall as a candle
void candlestick(Drawing& d, const Moment&) {
    candle_holder(d, {80, 55}, 132);
    paint_centred(d, "CANDLE", {80, 39}, 13, bark);
}

// From the cell 18,1 of its room: two halves, and what is between them
constexpr half::InRoom nut{18, 1};

void walnut(Drawing& d, const Moment& m) {
    constexpr Color husk = rgb(190, 132, 78), inside = rgb(92, 54, 44), kernel = rgb(236, 196, 138);
    const Shape& lower =
        d.polygon(nut({{18, 14}, {49.4, 14}, {49, 24}, {45, 30}, {37, 33.4}, {27, 33.4}, {20, 31}, {18, 30}}),
                  husk, 5)
            .depth(14);
    for (int i = 0; i < 8; ++i)
        d.stroke(curve({nut(19.6 + i * 4, 15.4), nut(21 + i * 3.6, 20), nut(20.4 + i * 3.5, 25),
                        nut(23 + i * 3, 32)}),
                 {3}, shaded(husk, 0.3))
            .detail()
            .on(lower);
    d.part();
    const Shape& upper =
        d.polygon(nut({{21, 13}, {21, 8}, {24, 3.6}, {31, 1.4}, {39, 1.4}, {46, 4}, {49.4, 9}, {49.4, 13}}),
                  husk, 5)
            .depth(14);
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({nut(31 + i * 3.4, 12), nut(31 + i * 3, 7), nut(32 + i * 2.2, 2)}), {3},
                 shaded(husk, 0.3))
            .detail()
            .on(upper);
    d.part();
    // The halves leave a gap from 13 to 14. This fills it as a passage from the left, and the next
    // box opens the chamber across both halves, so it must come after them.
    nut.box(d, 21, 13, 30.6, 14, inside, 0).detail();
    nut.box(d, 30, 8, 47, 20, inside, 4).flat();
    d.part();
    // Two lobes mirrored at 36, with a gap of 0.8 between them.
    for (const double side : {-1.0, 1.0}) {  // its kernel has never seen anybody
        d.blob({nut(36 + side * 0.4, 11), nut(36 + side * 3, 9.4), nut(36 + side * 5, 12),
                nut(36 + side * 4.4, 16), nut(36 + side * 2.6, 18.6), nut(36 + side * 0.4, 17)},
               kernel)
            .depth(7);
        d.circle(nut(36 + side * 2, 13), 10, cream).flat();
        d.circle(nut(36 + side * 2, 13.2 + 0.1 * m.wave()), 5, ink).detail();
    }
    d.ellipse(nut(36, 15.4), 6, 8 + m.wave(), brick).flat();
    d.part();
    for (const double eye : {24.2, 28.0}) {
        d.ellipse(nut(eye, 7), 24, 22, cream).depth(4);
        d.circle(nut(eye - 0.6, 7.6 + 0.2 * m.wave()), 9, ink).detail();
    }
    paint_centred(d, "CLEAN ONLY", nut(25.5, 10.8), 15, cream);
}

// From the cell 22,2 of its room: he frowns, until somebody has washed.
void eyebrows(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{22, 2};
    // The outer ends stay at 5. The inner ones rise from 5.8 to 4.9 and the middles from 5.4 to
    // 4.1, so brows that slant down to the nose turn into raised arches.
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({in(26.1 + side * 0.4, 5.8 - 0.9 * m.progress),
                        in(26.1 + side * 1.9, 5.4 - 1.3 * m.progress), in(26.1 + side * 3.5, 5)}),
                 {4}, bark)
            .flat();
}

// The two halves had the place to themselves.
void us_two(Drawing& d, const Moment& m) {
    // Stays empty until frame 2.
    if (m.frame > 1) paint_speech(d, "JUST US TWO!", {2, 4}, 23, {20, 76});
}

// From the cell 18,9 of its room. Whatever lies on its tail is a nut.
void squirrel(Drawing& d, const Moment& m) {
    constexpr Color fur = rgb(206, 112, 62);
    const auto in = [](double x, double y) { return art::at(x - 18, y - 9); };
    const Shape& body = d.polygon({in(19, 18), in(27, 14), in(34, 14), in(38, 10), in(42.4, 10), in(42.8, 12),
                                   in(41, 18.2), in(19.4, 18.2)},
                                  fur, 5)
                            .depth(18);
    for (const double x : {36.4, 38.0, 39.6, 41.2})
        d.stroke(curve({in(x, 11), in(x - 1.6, 14), in(x - 2.4, 17.4)}), {6, 12, 5}, shaded(fur, 0.25))
            .detail()
            .on(body);
    d.part();
    d.blob({in(25, 18.1), in(26, 16.2), in(29, 15.4), in(32, 16.2), in(33, 18.1)}, cream).depth(5);
    d.part();
    d.polygon({in(25.2, 16.4), in(26.4, 14.4), in(27.6, 16.4)}, shaded(fur, 0.2), 6).depth(4);
    paint_bend(d, in(22.6, 16.7), 13, 7, 4);
    d.circle(in(19.6, 17.6), 10, ink).flat();
    paint_snore(d, m, in(19.6, 15.4), 3, 30);
    // The caps overlap the tops of the nuts, and the arm comes after the loop so that it lies
    // across both.
    for (const double x : {28.0, 30.2}) {  // it hugs two, and dreams of the third
        d.part();
        d.ellipse(in(x, 17.2), 22, 26, tan).depth(6);
        d.ellipse(in(x, 16.5), 26, 12, cocoa).depth(3);
    }
    d.part();
    d.stroke(curve({in(26, 17.6), in(28.6, 18 + 0.1 * m.wave()), in(31, 17.4)}), {13, 12, 10}, fur).depth(4);
}

// It snores on, but somebody stands on its tail.
void squirrel_eye(Drawing& d, const Moment& m) {
    // An empty picture until 0.8, then the eye is open at once.
    if (m.progress < 0.8) return;
    d.circle({48, 40}, 30, cream).depth(4);
    // Off the middle by about 16, so with its radius of 13 the pupil just stays inside the eye's
    // 30.
    d.circle({60, 30}, 13, ink).detail();
}

const Table<Motif> pictures{{"spr_autumn_squirrel", squirrel, 800, 304},
                            {"spr_autumn_squirreleye", squirrel_eye, 96, 80},
                            {"spr_autumn_drainpipe", drainpipe},
                            {"spr_autumn_beehive", beehive},
                            {"spr_autumn_candle", candle},
                            {"spr_autumn_candlestick", candlestick},
                            {"spr_autumn_walnut", walnut},
                            {"spr_autumn_eyebrows", eyebrows},
                            {"spr_autumn_snailarrives", snail_arrives, 300, 160},
                            {"spr_autumn_wisher", wisher, 500, 240},
                            {"spr_autumn_ustwo", us_two, 270, 80}};

}  // namespace

}  // namespace art
