/*
 * Draws a tub that has spilled its popcorn, with a hand reaching into the heap, and a single corn
 * as a picture of its own. heap sets the order: hand, slope, 190 popped corns, and the tub with
 * its label last, so that each can cover what came before. The points in top serve twice, as the
 * upper edge of the slope and as the limit for how high a corn may lie.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has dropped his popcorn on the way to the drive-in cinema, and goes on eating.
namespace art {

namespace {

constexpr half::InRoom at{56, 2};
constexpr Color popped = rgb(255, 240, 196);

void popped_corn(Drawing& d, Point middle, double size, int i) {
    d.part();
    // The turn depends on i and not on bulge, so the four bulges stay a quarter turn apart while
    // each corn is turned differently.
    for (int bulge = 0; bulge < 4; ++bulge)
        d.circle(middle + towards(bulge * 90 + scatter(i, 2) * 90) * (size * 0.5), size * 0.62,
                 i % 3 ? popped : mix(popped, honey, 0.35))
            .depth(size * 0.22);
    d.circle(middle, size * 0.26, mix(honey, rust, 0.3)).detail();
}

void hand(Drawing& d, const Moment& m) {
    // Added to every point except the upper end of the sleeve, so the hand moves in one piece and
    // the arm stays fixed at the top.
    const double down = m.wave() * 0.35;
    d.part();
    d.stroke({at(127, -1), at(109, 15 + down)}, {70, 46}, grape).depth(12);
    d.part();
    d.stroke({at(110.4, 14 + down), at(108.4, 15.6 + down)}, {50, 50}, cream).depth(8);
    d.part();
    d.ellipse(at(106, 17.4 + down), 56, 46, skin, -40).depth(10);
    for (int finger = 0; finger < 4; ++finger) {
        d.part();
        d.stroke(curve({at(106.4 - finger * 1.3, 17.6 + down), at(104.6 - finger * 1.5, 20.4 + down),
                        at(105 - finger * 1.2, 22.6 + down)}),
                 {15, 13, 12}, skin)
            .depth(5);
    }
}

void heap(Drawing& d, const Moment& m) {
    hand(d, m);
    const std::vector<Point> top{{76, 24},  {84, 24},  {88, 26},  {94, 26},  {96, 25},  {102, 25},
                                 {108, 28}, {116, 28}, {118, 27}, {124, 27}, {130, 30}, {131, 31}};
    std::vector<Point> outline = top;
    // top runs from left to right, so the lower corners must follow from right to left, or the
    // outline would cross itself.
    outline.insert(outline.end(), {{131, 33}, {76, 33}});
    d.part();
    footing(d, at(outline), popped, 4).flat();
    for (int i = 0; i < 190; ++i) {  // from the ground up, and never above the road
        const double x = 77 + scatter(i) * 53;
        // Finds the stretch of top that x lies in. The search has no limit of its own: it relies
        // on x, 77 to 130 for a scatter of 0 to 1, staying short of the last point at 131.
        std::size_t part = 1;
        while (top[part].x < x) ++part;
        // The height of the edge at x: for x = 86, halfway from {84, 24} to {88, 26}, it is 25.
        const double road =
            blend(top[part - 1], top[part], (x - top[part - 1].x) / (top[part].x - top[part - 1].x)).y;
        // The first corn lies at 32.4 and the last 0.8 below the edge, which leaves room for its
        // bulges. 189.0 has to be a double, or the share would be 0 until the last corn.
        popped_corn(d, at(x, 32.4 - (31.6 - road) * (i / 189.0)), 13 + scatter(i, 1) * 4, i);
    }
    d.part();
    const Shape& tub =
        footing(d, at({{57.6, 30.2}, {76, 21}, {79, 21}, {79, 33}, {58, 33}}), cream, 6).depth(14);
    for (double x = 58; x < 79; x += 4.6)
        d.polygon(at({{x, 20}, {x + 2.3, 20}, {x + 2.3, 34}, {x, 34}}), red).detail().on(tub);
    d.part();
    d.ellipse(at(71.4, 27.6), 92, 46, cream, -8).depth(6);
    paint_centred(d, "POPCORN", at(71.4, 25.8), 19, red);
    paint_centred(d, "EXTRA MILD", at(71.4, 27.8), 14, sea);
}

void corn(Drawing& d, const Moment&) {
    d.part();
    const Shape& whole = d.blob({{32, 3}, {56, 18}, {58, 46}, {32, 62}, {6, 46}, {8, 18}}, honey).depth(9);
    d.ellipse({32, 56}, 12, 9, cream).detail().on(whole);
    d.ellipse({22, 20}, 6, 9, lemon, 25).detail().on(whole);
}

const Table<Motif> pictures{{"badland_popcorn", heap}, {"badland_corn", corn, 64, 64}};

}  // namespace

}  // namespace art
