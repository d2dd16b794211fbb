/*
 * Paints an apple in four pictures, which the table at the end ties to their names: the hollow
 * behind the road, the flesh and peel with a gap left for that road, a worm, and a leaf. The
 * hollow and the apple share one origin and one set of room coordinates, so a change to the road's
 * course has to be made in both. The worm has his own origin but is placed in the same
 * coordinates, while the leaf is measured from the picture's own size.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Half an apple, and the worm who has eaten a road through it. At half its size
namespace art {

namespace {

constexpr half::InRoom in{22, 0};

constexpr Color peel = rgb(212, 60, 56), flesh = rgb(248, 232, 176), eaten = rgb(196, 160, 96),
                worm_green = rgb(140, 196, 84), pip = rgb(92, 56, 40);

// The outline reaches a little under the flesh, so that no slit opens along the road: its floor is
// at 75 where the lower piece begins at 74, and its right wall is at 99 where the flesh begins at
// 98.
void tunnels(Drawing& d, const Moment&) {
    const Shape& wall = d.polygon({in(33, 66), in(62, 66), in(62, 22), in(69, 22), in(69, 41), in(99, 41),
                                   in(99, 75), in(33, 75)},
                                  eaten, 2)
                            .flat();
    // The bites are strewn over the whole box around the bent road, x from 36 to 98 and y from 24
    // to 74 if scatter gives 0 to 1. Many centres miss the road, so it takes on(wall) to tie them
    // to its shape.
    for (int bite = 0; bite < 60; ++bite)
        d.ellipse(in(36 + 62 * scatter(bite, 1), 24 + 50 * scatter(bite, 2)), 22, 15, shaded(eaten, 0.14))
            .detail()
            .on(wall);
}

// Flesh inside, and peel where the apple ends
void half_apple(Drawing& d, const Moment&) {
    // The three pieces leave the road between them: down from x 62 to 69, right from y 42 to 49,
    // down again from x 92 to 98, and left from y 67 to 74. Moving a corner on one piece narrows
    // or widens the road.
    const Shape& left = footing(d,
                                {in(62, 22), in(52, 22), in(36, 30), in(24, 42), in(24, 58), in(33, 67),
                                 in(92, 67), in(92, 49), in(66, 49), in(62, 45)},
                                flesh, 2)
                            .depth(8);
    // The peel runs 0.6 inside the outline, as at 22.6 against 22, because a stroke spreads to
    // both sides of its path.
    d.stroke({in(62, 22.6), in(52, 22.6), in(36.2, 30.6), in(24.6, 42), in(24.6, 57.6), in(33, 66.2)},
             {14, 14, 14, 14, 14, 12}, peel)
        .detail()
        .on(left);
    d.stroke(curve({in(59, 30), in(46, 34), in(42, 46), in(48, 58), in(60, 64)}), {2, 3, 3, 3, 2},
             shaded(flesh, 0.16))
        .detail()
        .on(left);
    for (const auto& [x, y, turned] :
         {std::array{54.0, 52.0, 30.0}, {58.0, 40.0, -20.0}, {74.0, 58.0, 80.0}}) {
        // The hollow is 7 larger than the pip both ways and has the same turn, so an even rim
        // shows around the pip drawn after it.
        d.ellipse(in(x, y), 19, 34, shaded(flesh, 0.2), turned).detail();
        d.ellipse(in(x, y), 12, 27, pip, turned).flat();
    }
    d.part();
    const Shape& right = footing(d,
                                 {in(69, 22), in(76, 22), in(92, 30), in(110, 48), in(110, 62), in(104, 74.4),
                                  in(92, 74.4), in(98, 68), in(98, 42), in(69, 42)},
                                 flesh, 2)
                             .depth(8);
    d.stroke({in(69, 22.6), in(76, 22.6), in(91.8, 30.6), in(109.4, 48.2), in(109.4, 61.8), in(103.4, 74.4)},
             {14, 14, 14, 14, 14, 14}, peel)
        .detail()
        .on(right);
    d.stroke(curve({in(74, 27), in(90, 35), in(103, 50), in(103, 64)}), {2, 3, 3, 2}, shaded(flesh, 0.16))
        .detail()
        .on(right);
    d.ellipse(in(82, 35.4), 34, 19, shaded(flesh, 0.2), 12).detail();
    d.ellipse(in(82, 35.4), 27, 12, pip, 12).flat();
    d.part();
    const Shape& below =
        footing(d, {in(33, 74), in(104, 74), in(98, 79), in(84, 82), in(54, 82), in(40, 79)}, flesh, 3)
            .depth(8);
    d.stroke(curve({in(33, 74.4), in(40, 78.4), in(54, 81.4), in(84, 81.4), in(98, 78.4), in(104, 74)}),
             {14, 14, 14, 14, 14, 14}, peel)
        .detail()
        .on(below);
    d.part();
    footing(d, {in(52, 74.2), in(52, 71), in(56, 71), in(56, 74.2)}, pip, 9).depth(6);
    d.stroke(curve({in(52.8, 73.4), in(53, 72), in(54.4, 71.6)}), {2.4}, lit(pip, 0.3)).detail();
    d.part();
    const Shape& stalk =
        footing(d, {in(58, 22.6), in(58, 6), in(76, 6), in(76, 9), in(62, 9), in(62, 22.6)}, cocoa, 5)
            .depth(8);
    d.line_to(in(59.4, 8), in(59.4, 22), 3, shaded(cocoa)).detail().on(stalk);
    d.part();
}

// The worm: his middle hangs into the road, his head looks out of the apple's cheek.
void worm(Drawing& d, const Moment& m) {
    // This hides the file's own origin, so the same room coordinates land elsewhere in this
    // smaller picture.
    constexpr half::InRoom in{66, 18};
    const double chew = 0.18 * m.wave(2);
    // He starts at 66, above the road's ceiling at 67, and ends at 73, which leaves 1 free above
    // its floor.
    d.polygon({in(69.6, 66), in(70, 73), in(78, 73), in(78.4, 66)}, worm_green, 6).depth(9);
    for (const double x : {72.0, 74.0, 76.0})
        d.stroke(curve({in(x, 67), in(x + 0.5, 70), in(x, 72.8)}), {2, 3, 2}, shaded(worm_green)).detail();
    d.part();
    d.blob({in(93.6, 37), in(94, 30), in(94, 28), in(96, 27.4), in(98, 28), in(98, 30), in(98.6, 38)},
           worm_green)
        .depth(9);
    d.line_to(in(94.2, 32.6), in(98, 32.6), 3, shaded(worm_green)).detail();
    d.part();
    for (const double x : {95.0, 97.0}) {
        d.circle(in(x, 28.2), 14, cream).depth(3);
        d.circle(in(x - 0.3, 28), 6, ink).detail();
    }
    // The absolute value opens the mouth on both halves of the wave, and 6 is the least height.
    // With a chew of 0.18 or -0.18 it is 6 + 5.4 = 11.4 high.
    d.ellipse(in(96, 30.8), 13, 6 + 30 * std::abs(chew), ink).flat();
    for (const double side : {-1.0, 1.0})
        d.circle(in(96 + side * 1.5, 30.4), 5 + 14 * std::abs(chew), rose).detail();  // his mouth is full
    d.part();
    footing(d, {in(94, 27.6), in(98, 27.6), in(97.6, 26.8), in(94.4, 26.8)}, sea, 3).depth(3);
}

// Only the upper point of the leaf moves: a wave of 1 lowers it from 8 to 12. The vein needs a
// picture wider than 50, where both its ends would have x 20.
void leaf_of_apple(Drawing& d, const Moment& m) {
    d.blob({{10, m.height * 0.4},
            {m.width * 0.4, 8 + 4 * m.wave()},
            {m.width - 8, m.height * 0.6},
            {m.width * 0.45, m.height - 8}},
           leaf)
        .depth(10);
    d.line_to({20, m.height * 0.45}, {m.width - 30, m.height * 0.6}, 3, moss).detail();
}

const Table<Motif> pictures{{"gnomewood_appletunnels", tunnels},
                            {"gnomewood_halfapple", half_apple},
                            {"gnomewood_appleworm", worm},
                            {"gnomewood_appleleaf", leaf_of_apple}};

}  // namespace

}  // namespace art
