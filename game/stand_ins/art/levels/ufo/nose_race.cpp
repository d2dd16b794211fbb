/*
 * Paints a winner whose nose is as long as a road, a loser with a torn scarf, and the banner at
 * the finish. The two drivers are written in cells of the room, each through an InRoom of its own,
 * while the banner counts in pixels. They are built up in layers: car, face, helmet, and then the
 * goggles. The upper edge of the nose and of the knitting takes no part in the wave, which moves
 * only what hangs below or beside it.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A race that is won by a nose, which is the road there; and the scarf of who came second, which is the road
// back. Both are painted at half their size.
namespace art {

namespace {

constexpr Color flesh = rgb(250, 190, 150), white = rgb(255, 255, 255), neon = rgb(255, 63, 164);

// A soapbox on two wheels, with its number
void soapbox(Drawing& d, const half::InRoom& room, double from, double to, Color color, const char* number) {
    const double middle = (from + to) / 2;
    d.part();
    // The wheels stand 4 columns in from either end: 27 and 54 put them at 31 and 50, with the
    // number halfway at 40.5. Only the columns can be chosen; the rows are fixed for the height at
    // which the winner's car stands.
    for (const double x : {from + 4, to - 4}) {
        d.circle(room(x, 24.7), 25, ink);
        d.circle(room(x, 24.7), 11, lemon).flat();
    }
    d.part();
    d.circle(room(middle, 24.5), 19, white).flat();
    paint_centred(d, number, room(middle, 23.7), 25, color);
}

// Two lenses, and eyes that can't look past what is between them
void goggles(Drawing& d, Point middle, Point look) {
    d.part();
    // At 25 to each side with a radius of 25, the lenses touch in the middle. A pupil of 9 in a
    // white of 20 has 11 to move in, so look may be about 1.2 long before the pupil leaves the
    // white.
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 25, 0}, 25, slate);
        d.circle(middle + Point{side * 25, 0}, 20, white).flat();
        d.circle(middle + Point{side * 25 + look.x * 9, look.y * 9}, 9, ink).detail();
    }
}

void helmet(Drawing& d, const std::vector<Point>& outline, Point stripe_from, Point stripe_to, Color color) {
    d.part();
    const Shape& shell = d.polygon(outline, color, 8).depth(16);
    d.line_to(stripe_from, stripe_to, 12, white).detail().on(shell);
}

void winner(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{24, 10};
    const double sniff = m.wave() * 0.15;
    d.outline = 3;
    footing(d, room({{26, 26}, {30, 22}, {36, 22}, {55, 22.4}, {55, 26}}), teal, 5).depth(10);
    soapbox(d, room, 27, 54, teal, "1");
    d.part();  // his chin, and a grin
    d.blob(room({{38, 20}, {46, 17.6}, {54, 20}, {54.4, 23}, {48, 23.4}, {40, 22.8}}), flesh).depth(8);
    d.stroke(curve(room({{48, 22}, {50.6, 23}, {53.6, 21.9}})), {4}, brick).detail();
    helmet(d, room({{34, 22.8}, {35, 22}, {40, 17}, {46, 17}, {47, 18}, {44, 20}, {43.6, 22.8}}),
           room(36, 17), room(41, 24), red);
    d.part();
    // The upper edge, up to (132, 17.6), holds no sniff, because it is the road. Only the two
    // lower points of the tip, at columns 132 and 129, go up and down, by 0.15 of a cell at a full
    // wave.
    const Shape& nose = footing(d,
                                room({{46, 18.2},
                                      {47, 18},
                                      {48, 19},
                                      {67, 19},
                                      {71, 17},
                                      {77, 17},
                                      {81, 19},
                                      {122, 19},
                                      {126, 17},
                                      {131, 17},
                                      {132, 17.6},
                                      {132, 21 + sniff},
                                      {129, 21.6 + sniff},
                                      {125, 21.3},
                                      {48, 21.3},
                                      {46, 20.4}}),
                                flesh, 5)
                            .depth(8);
    d.ellipse(room(130, 19), 70, 44, rose).detail().on(nose);
    d.ellipse(room(130.4, 18), 20, 8, lit(rose, 0.6)).detail().on(nose);
    d.ellipse(room(128.6, 20.9), 15 + sniff * 30, 6, brick).detail().on(nose);
    for (const double x : {64.0, 92.0, 116.0})
        d.circle(room(x, 20.2), 4, shaded(flesh, 0.25)).detail().on(nose);
    d.part();  // where it has been broken once
    const Shape& plaster = room.box(d, 71.6, 17.6, 76.4, 20.4, tan, 8);
    room.box(d, 73, 17.6, 75, 20.4, lit(tan, 0.5), 2).detail().on(plaster);
    goggles(d, room(45.6, 18.9), {0.9, 0.1});

    d.part();  // he doesn't care for the smell of petrol
    // The steel goes on first and runs from 17 to 22, so that the jaws, which end at 18 and begin
    // again at 21, hide both its ends.
    for (const double x : {102.3, 107.7}) d.line_to(room(x, 17), room(x, 22), 2, steel);
    d.part();
    room.box(d, 102, 14, 108, 18, tan, 6).depth(8);
    room.box(d, 102, 21, 108, 23, tan, 6).depth(6);
    for (const double y : {15.4, 16.6}) d.line_to(room(102.6, y), room(107.4, y), 1.5, cocoa).detail();
    d.part();
    d.circle(room(105, 16), 12, steel);
    d.circle(room(105, 16), 5, slate).flat();
}

// Shared, because scarf has to use the same origin as the painter that calls it.
constexpr half::InRoom second{38, 37};

// A piece of knitting: its upper edge is the road.
void scarf(Drawing& d, std::vector<Point> road, double wave) {
    // The road needs at least one point and has to go from left to right, since the pattern is
    // laid between its first and its last column.
    const double from = road.front().x, to = road.back().x;
    std::vector<Point> outline = road;
    // Goes back along the road to close the outline. i-- > 0 tests before it counts down, so the
    // unsigned i stops after index 0. Before the wave is added, the lower edge lies 2.2 below the
    // road, but at 45.6 or deeper: 44 gives 46.2, and 42 on a hump gives 45.6 in place of 44.2.
    // Odd and even points sway against each other.
    for (std::size_t i = road.size(); i-- > 0;)
        outline.push_back({road[i].x, std::max(road[i].y + 2.2, 45.6) + (i % 2 ? wave : -wave)});
    d.part();
    const Shape& wool = d.polygon(second(std::move(outline)), neon, 3).depth(8);
    // Bands start at multiples of 8, so the pattern goes on across the hole as if both pieces had
    // been one: the piece from 40 starts at 40, the one from 108 at 104. on(wool) cuts what the
    // outline doesn't cover.
    for (double x = std::floor(from / 8) * 8; x < to; x += 8)
        second.box(d, x, 41, x + 4, 48, lemon, 0).detail().on(wool);
    for (double x = from; x < to; x += 1.5)
        d.line_to(second(x, 41), second(x + 0.7, 48), 0.8, shaded(neon, 0.25)).detail().on(wool);
}

void runner_up(Drawing& d, const Moment& m) {
    const double wave = m.wave() * 0.2;
    d.outline = 3;
    // Painted before the scarf, which begins at column 40 and so covers the roots of the threads
    // at 41.
    for (int i = 0; i < 6; ++i)  // its fringe
        d.line_to(second(41, 44.2 + i * 0.32), second(38.6, 44 + i * 0.5 + wave), 3, i % 2 ? lemon : neon)
            .flat();
    scarf(d, {{40, 44}, {44, 44}, {48, 42}, {53, 42}, {57, 44}, {92, 44}}, wave);
    scarf(d, {{108, 44}, {115, 44}, {119, 42}, {124, 42}, {128, 44}, {151, 44}}, wave);

    d.part();  // who ate what is missing, and regrets nothing
    for (const double side : {-1.0, 1.0})
        d.blob({second(100, 47), second(100 + side * 3.2, 44.8 - wave * 3), second(100 + side * 3.6, 47.4),
                second(100 + side * 1.4, 48.4)},
               smoke)
            .depth(5);
    d.part();
    d.ellipse(second(100, 47.6), 26, 29, tan).depth(7);
    for (const double x : {99.4, 100.6}) {
        d.circle(second(x, 46.6), 7, white);
        d.circle(second(x, 46.8), 3, ink).detail();
    }
    d.line_to(second(99.2, 48), second(100.8, 48), 2, ink).detail();
    d.part();
    footing(d, second({{98.8, 48.3}, {101.2, 48.3}, {100, 49.6}}), neon, 1).flat();

    d.part();  // his car, in which he has come second ever since there is a race
    footing(d, second({{138, 51}, {138, 46}, {152, 45}, {164, 47}, {169, 47}, {173, 51}}), grape, 5)
        .depth(10);
    for (const double x : {143.0, 167.0}) {
        d.circle(second(x, 49.7), 25, ink);
        d.circle(second(x, 49.7), 11, lemon).flat();
    }
    d.part();
    d.circle(second(148, 48.5), 24, white).flat();
    paint_centred(d, "2", second(148, 47.5), 32, grape);
    d.part();
    d.blob(second({{152, 44}, {160, 43.2}, {164, 46}, {162.6, 48.4}, {154, 48.2}}), mint).depth(8);
    d.stroke(curve(second({{157.6, 47.7}, {160, 46.7}, {162.6, 47.6}})), {4}, ink).detail();
    helmet(d, second({{149.6, 45}, {152, 42}, {159, 42}, {164, 47}, {159, 46.4}, {157, 48.2}, {150, 47.4}}),
           second(154, 40), second(153, 49), sky);
    goggles(d, second(160, 45.2), {0.2, -0.8});
    d.part();  // round his neck
    // Starts at column 149.4, while the road goes on to 151, so that the scarf seems to run from
    // the ground to his neck without a break.
    d.stroke(curve(second({{149.4, 45}, {152, 47.6}, {157, 48.6}})), {15}, neon).depth(6);

    d.part();
    for (const double x : {63.0, 68.0}) {
        d.line_to(second(x, 37.6), second(x, 39.2), 1.5, smoke);
        d.circle(second(x, 37.6), 9, x < 65 ? lemon : neon).depth(3);
    }
    d.part();
    second.box(d, 62, 39, 69, 43, cream, 5).depth(6);
    paint_centred(d, "2ND", second(65.5, 39.7), 38, grape);
}

void finish(Drawing& d, const Moment&) {
    d.outline = 3;
    for (const double x : {30.0, 610.0}) d.box(x - 12, 60, x + 12, 638, steel, 4).depth(6);
    d.part();
    const Shape& cloth = d.box(8, 20, 632, 150, white, 4).depth(6);
    // The squares span 0 to 640, a little more than the cloth from 8 to 632, so they need
    // on(cloth). Adding row shifts the lower line by one square against the upper.
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < 16; ++i)
            if ((i + row) % 2)
                d.box(i * 40.0, row ? 130 : 20, i * 40.0 + 40, row ? 150 : 40, ink).detail().on(cloth);
    paint_centred(d, "WON BY A NOSE", {320, 60}, 52, brick);
}

const Table<Motif> pictures{{"spr_ufo_winner", winner, 1744, 256},
                            {"spr_ufo_runnerup", runner_up, 2176, 224},
                            {"spr_ufo_finish", finish, 640, 640}};

}  // namespace

}  // namespace art
