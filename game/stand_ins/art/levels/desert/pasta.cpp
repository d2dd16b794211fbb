/*
 * Paints a pasta machine in three pictures: the fixed housing with its sheet of dough, a roller
 * and a crank. The housing uses room coordinates, while roller and crank turn about the middle of
 * their own pictures by the beat. The sheet dips at x 44 and 109, below the two blocks that hold
 * rollers, and rises between them at 76.
 */
#include <utility>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A pasta machine as long as its room. Whoever runs in is the dough: under a roller, over one, and under the
// next.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr InRoom in{18, 20};
constexpr Color enamel = rgb(206, 72, 64), raw = rgb(244, 220, 166);

void machine(Drawing& d, const Moment&) {
    d.outline = 3;
    for (const auto& [from, to] : {std::pair{18.0, 71.0}, {81.0, 132.0}}) {  // its housing, and the road home
        d.part();
        in.box(d, from, 21, to, 27, enamel, 5).depth(12);
        in.box(d, from, 21, to, 22, steel, 3).depth(3);
        for (double x = from + 2; x < to - 1; x += 5) d.circle(in(x, 25.8), 4, cream).detail();
    }
    paint_text(d, "SQUISHING", in(27, 22.8), 2 * cell, cream);
    paint_text(d, "SINCE 1889", in(102, 22.8), 2 * cell, cream);
    // The test on x mirrors the lips: the left one leans from 70.4 to 71 and the right one from
    // 80.6 to 80, so the hopper narrows from 10.2 to 9 on its way down.
    for (const double x : {70.0, 81.0}) {  // the hopper's lips
        d.part();
        d.line_to(in(x + (x < 75 ? 0.4 : -0.4), 21), in(x + (x < 75 ? 1 : -1), 26.6), 0.4 * cell, steel);
    }
    for (const double x : {44.0, 109.0}) {  // what the rollers hang from
        d.part();
        in.box(d, x - 8.2, 27, x + 8.2, 39.5, slate, 4).depth(8);
    }

    d.part();  // one long sheet
    const std::vector<Point> way{{18, 45}, {28, 45},  {36, 49},  {52, 49},  {60, 45},
                                 {64, 41}, {72, 37},  {80, 37},  {88, 41},  {92, 45},
                                 {93, 45}, {101, 49}, {117, 49}, {125, 45}, {132, 45}};
    // The way is the sheet's upper edge. Walking it backwards, 1.2 lower, closes the outline
    // without crossing itself, so a change to the way carries the underside along.
    std::vector<Point> sheet = way;
    for (auto each = way.rbegin(); each != way.rend(); ++each) sheet.push_back(*each + Point{0, 1.2});
    const Shape& dough = footing(d, in(sheet), raw, 1).depth(6);
    for (int i = 0; i < 70; ++i)
        d.ellipse(in(19 + i * 1.62, 37 + 12.6 * scatter(i)), 8, 3, cream).detail().on(dough);
    d.part();  // the wheel that cuts its edge
    std::vector<Point> teeth;
    // Twenty points, 18 degrees apart and in turn far and near, give ten teeth. With 1.7 cells of
    // reach from y 35.4, the lowest tip just enters the sheet at 37.
    for (int i = 0; i < 20; ++i)
        teeth.push_back(in(76, 35.4) + towards(i * 18) * (i % 2 ? 1.25 * cell : 1.7 * cell));
    footing(d, teeth, smoke, 1).depth(6);
    d.circle(in(76, 35.4), 6, brick);
}

void roller(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Point middle{m.width / 2, m.height / 2};
    // After one beat a rib stands where its neighbour stood, so the loop closes without a jump.
    // Another number of ribs needs 360 divided by it, here and in the loop.
    const double turned = m.beat * 60;  // six ribs: a sixth of a turn looks like none
    d.circle(middle, 8.6 * cell, steel).depth(16);
    for (int i = 0; i < 6; ++i)
        d.line_to(middle + towards(i * 60 + turned) * (3 * cell),
                  middle + towards(i * 60 + turned) * (7.4 * cell), 8, smoke)
            .detail();
    d.part();
    d.circle(middle, 2.4 * cell, enamel).depth(7);
    d.circle(middle, 0.7 * cell, ink).detail();
}

void crank(Drawing& d, const Moment& m) {
    // One beat is a full turn here, since a single handle looks the same only then. The minus
    // turns it against the roller.
    const Point middle{m.width / 2, m.height / 2}, knob = middle + towards(-m.beat * 360) * (3.4 * cell);
    d.line_to(middle + Point{0, 5 * cell}, middle, 9, slate);
    d.part();
    d.line_to(middle, knob, 8, steel).depth(3);
    d.circle(middle, 14, enamel).depth(4);
    d.part();
    d.circle(knob, 13, rust).depth(4);
}

const Table<Motif> pictures{{"desert_machine", machine, 1824, 480},
                            {"desert_roller", roller, 288, 288},
                            {"desert_crank", crank, 160, 176}};

}  // namespace

}  // namespace art
