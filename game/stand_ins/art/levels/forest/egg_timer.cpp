/*
 * Draws an hourglass in two layers, a back and a front, and the scenes that go with it: a
 * sunbather, a sand castle and a whirl of sand. The two layers share one room converter and agree
 * on where neck, beaches and pile lie, so their numbers have to change together. The scenes are
 * measured from their own picture's size instead, and it is they that move, by the wave or the
 * progress of the Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// An egg timer as high as a house, and who lies on its beach. At half its size
namespace art {

namespace {

// Shared by timer_back and timer_front. Sizes such as line widths and grain radii do not pass
// through it, so they do not follow when room numbers change.
constexpr half::InRoom in{24, 6};

constexpr Color sand = rgb(240, 204, 122), glass = rgb(206, 236, 240), frame = rgb(172, 84, 60),
                inner = rgb(150, 200, 212);

void timer_back(Drawing& d, const Moment&) {
    const Shape& above =
        d.polygon({in(29, 12), in(81, 12), in(81, 25), in(60, 46), in(60, 58), in(73, 62), in(83, 72),
                   in(83, 97), in(27, 97), in(27, 72), in(37, 62), in(50, 58), in(50, 46), in(29, 25)},
                  inner, 2)
            .flat();
    // Each streak goes half as far across as it goes down: the first runs from 66, 14 to 72, 26.
    for (const auto& [x, y, far] :
         {std::array{66.0, 14.0, 12.0}, {70.0, 14.0, 9.0}, {70.0, 66.0, 20.0}, {74.0, 72.0, 14.0}})
        d.line_to(in(x, y), in(x + far * 0.5, y + far), 7, glass).detail().on(above);
    // What has begun to run
    d.polygon({in(54.4, 47), in(55.6, 47), in(56, 80), in(54, 80)}, sand, 3).flat();
}

void timer_front(Drawing& d, const Moment&) {
    for (const double y : {7.0, 96.0}) {
        const Shape& plate =
            footing(d, {in(26, y), in(88, y), in(88, y + 5), in(26, y + 5)}, frame, 8).depth(10);
        d.line_to(in(28, y + 1.4), in(86, y + 1.4), 4, lit(frame, 0.3)).detail().on(plate);
        d.part();
    }
    for (const double to : {-1.0, 1.0}) {
        // Mirrors a point about the middle of the timer at 55, so one list of numbers serves both
        // halves: side(25, 24) is at 30 on the left and at 80 on the right.
        const auto side = [&](double x, double y) { return in(55 + to * x, y); };
        const Shape& beach =
            footing(d, {side(25, 24), side(4, 45), side(4, 52), side(6, 52), side(25.8, 31), side(25.8, 24)},
                    sand, 1)
                .depth(6);
        for (int grain = 0; grain < 40; ++grain) {
            // Places a grain along the slope: at 0 it is at the top by the glass, 25 from the
            // middle, and at 1 at the neck, 4 from it. The added 1.4 keeps it below the surface.
            const double down = scatter(grain, 1);
            d.circle(side(25 - 21 * down, 25.4 + 21 * down + 4 * scatter(grain, 2)), 2.4, shaded(sand, 0.35))
                .detail()
                .on(beach);
        }
        d.part();
        // The left wall starts at 25 and the right one at 12, which leaves the left side open
        // above the beach.
        d.stroke({side(25.8, to < 0 ? 25 : 12), side(25.8, 31), side(6, 52), side(4.6, 57), side(16, 61.4),
                  side(27.6, 72), side(27.6, to < 0 ? 96 : 94)},
                 {9, 9, 9, 9, 9, 9, 9}, glass)
            .depth(4);
        d.part();
    }
    // Bridges the neck from 51 to 59, where the two beaches end.
    footing(d, {in(50, 45), in(60, 45), in(59, 47), in(51, 47)}, sand, 1).depth(4);
    d.part();
    // The top at 80 is where the falling sand in timer_back ends. The grains are strewn over a
    // rectangle wider than the tip, which at 82 spans only 51 to 59, so they rely on being put on
    // the pile.
    const Shape& pile = footing(d, {in(53, 80), in(57, 80), in(73, 96), in(37, 96)}, sand, 1).depth(9);
    for (int grain = 0; grain < 90; ++grain)
        d.circle(in(40 + 30 * scatter(grain, 3), 82 + 13 * scatter(grain, 4)), 2.6, shaded(sand, 0.35))
            .detail()
            .on(pile);
}

// All is measured from the nose, not the feet: the hat reaches 48 above it and the beard 28 below.
void small_gnome(Drawing& d, Point nose, Color hat) {
    d.polygon({nose + Point{-17, -8}, nose + Point{17, -8}, nose + Point{3, -48}}, hat, 4).depth(5);
    d.part();
    d.blob({nose + Point{-15, -8}, nose + Point{15, -8}, nose + Point{11, 18}, nose + Point{0, 28},
            nose + Point{-11, 18}},
           cream)
        .depth(4);
    d.box(nose.x - 14, nose.y - 8, nose.x + 14, nose.y, ink, 4).flat();  // dark glasses
    d.circle(nose + Point{0, 3}, 6, rose).flat();
}

// The right bank, on a towel below a parasol
void holiday(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, wind = 3 * m.wave();
    d.line_to({w - 60, h - 60}, {w - 96, 40}, 4, cream);
    d.part();
    for (int panel = 0; panel < 6; ++panel) {
        // Six panels cover -1 to 1 in thirds, each starting where the last one ended. The hem
        // hangs 56 below the top at the outer ends but only 44 in the middle, which makes the
        // arch.
        const double from = -1 + panel / 3.0, to = from + 1 / 3.0;
        const Point top{w - 100, 22 + wind};
        d.polygon({top, top + Point{from * 88, 56 - 12 * (1 - std::abs(from))},
                   top + Point{to * 88, 56 - 12 * (1 - std::abs(to))}},
                  panel % 2 ? cream : brick, 2)
            .depth(3);
    }
    d.part();
    // Towel and body climb one up for one across, the slope of the beach in timer_front.
    d.line_to({40, h - 6}, {150, h - 116}, 9, sky).flat();  // the towel
    d.part();
    d.stroke({{62, h - 38}, {104, h - 80}}, {15, 18}, skin).depth(5);
    d.line_to({66, h - 44}, {80, h - 58}, 17, grape).flat();  // in bathing trunks
    d.part();
    small_gnome(d, {122, h - 112}, brick);
    d.part();
    d.polygon({{84, h - 104}, {98, h - 104}, {95, h - 82}, {87, h - 82}}, honey, 2)
        .depth(3);  // and something cold to drink
    d.line_to({92, h - 104}, {98, h - 118}, 1.6, brick).flat();
}

// The left one has dug himself in, below what comes down.
void castle(Drawing& d, const Moment& m) {
    const double h = m.height;
    d.box(14, h - 85, m.width - 1, h + 6, shaded(sand, 0.4), 2).flat();  // its back wall
    for (const double x : {20.0, 52.0, 84.0}) {
        // The towers are 32 wide and stand edge to edge, and the test picks out the middle one, so
        // 52 here must match the list above. Flag and door at 68 are its centre.
        const double top = x == 52 ? h - 84 : h - 56;
        d.polygon({{x, top},
                   {x + 7, top},
                   {x + 7, top + 7},
                   {x + 13, top + 7},
                   {x + 13, top},
                   {x + 20, top},
                   {x + 20, top + 7},
                   {x + 26, top + 7},
                   {x + 26, top},
                   {x + 32, top},
                   {x + 32, h + 6},
                   {x, h + 6}},
                  shaded(sand, 0.15), 1)
            .depth(5);
        d.part();
    }
    d.line_to({68, h - 84}, {68, h - 118}, 2, cocoa);
    d.polygon({{69, h - 118}, {96 + 3 * m.wave(), h - 110}, {69, h - 102}}, brick, 1).depth(2);
    d.ellipse({68, h - 20}, 8, 13, cocoa).flat();
}

// It draws in whoever comes by.
void whirl(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.blob({{10, h - 4}, {x - 60, h - 60}, {x, h - 84}, {x + 60, h - 60}, {m.width - 10, h - 4}}, sand)
        .depth(6);
    d.part();
    for (int ring = 17; ring >= 0; --ring) {
        // Ring 17 is the top, 118 to each side at a height of 44; ring 0 is the foot, 26 to each
        // side at h - 56. Squaring up keeps the lower part slim and flares the top.
        const double up = ring / 17.0, wide = 26 + 92 * up * up, sway = 9 * m.wave(1, up);
        d.ellipse({x + sway, h - 56 - (h - 100) * up}, wide, 15 + 9 * up, ring % 2 ? sand : shaded(sand, 0.2))
            .see_through(0.8)
            .bare();
        // The speck crosses its ring and comes back once while progress grows by 1. Adding up
        // gives each height its own start, so the specks wind round the funnel.
        d.circle({x + sway + wide * std::cos((m.progress + up) * 2 * pi), h - 58 - (h - 100) * up}, 5, cocoa)
            .detail();
    }
}

const Table<Motif> pictures{{"gnomewood_eggtimerback", timer_back},
                            {"gnomewood_eggtimerfront", timer_front},
                            {"gnomewood_holiday", holiday},
                            {"gnomewood_sandwhirl", whirl},
                            {"gnomewood_sandcastle", castle}};

}  // namespace

}  // namespace art
