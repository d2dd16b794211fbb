/*
 * Draws five long objects, each in a picture of its own, measured in cells of 32 pixels. Each one
 * starts from an outline whose corners lie on whole cells; stripes, seams and highlights with
 * finer coordinates are then put on that outline with on(). The reference to the outline is used
 * again after more shapes have been added, so it has to stay valid while the Drawing grows. The
 * Moment moves small things such as bubbles, spark, feather and glint, and leaves the outlines
 * alone.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is left of this year's party, and what the next one begins with
namespace art {

namespace {

constexpr Color bottle = rgb(44, 104, 78), foil = rgb(236, 190, 84), shade = rgb(56, 36, 76);

void champagne(Drawing& d, const Moment& m) {
    for (int i = 0; i < 12; ++i) {  // it still fizzes
        // Runs from 0 to 1 and starts over, from a different point for each bubble. On the way the
        // bubble goes 4 cells to the right and 3 up and grows from 5 to 13: at 0.5 it has gone 2
        // and 1.5 and measures 9.
        const double part = std::fmod(m.beat + scatter(i), 1);
        d.part();
        d.circle(at(33.4 + part * 4, 5 - part * 3 + scatter(i, 2)), 5 + part * 8, cream).see_through(0.8);
    }
    d.part();
    const Shape& glass =
        footing(d, {at(1, 6), at(5, 2), at(23, 2), at(25, 4), at(33, 4), at(33, 6)}, bottle, 10).depth(22);
    d.line_to(at(6, 2.9), at(22, 2.9), 7, lit(bottle, 0.5)).detail().on(glass);
    d.polygon({at(26.4, 3), at(34, 3), at(34, 7), at(26.4, 7)}, foil).detail().on(glass);
    d.part();
    d.box(9 * cell, 3.3 * cell, 20 * cell, 5.6 * cell, cream, 5).flat();
    paint_text(d, "CHEERS", at(10, 3.7), 46, red);
    d.part();
    d.box(33.2 * cell, 4.3 * cell, 33.9 * cell, 5.8 * cell, foil, 4);
}

void rocket(Drawing& d, const Moment& m) {
    d.stroke(curve({at(2.6, 5.4), at(1.4, 4.6), at(1, 5.8), at(0.2, 5)}), {5}, tan);
    d.circle(at(0.2, 5), 11 + 5 * m.wave(4), lemon).detail();
    d.part();
    // Drawn before the body, which then covers the fin's lower part, from y = 3 down.
    footing(d, {at(2, 6), at(7, 1), at(8, 1), at(10, 3), at(10, 6)}, red, 4).depth(10);  // its fin
    d.part();
    const Shape& body = footing(d, {at(7, 3), at(26, 3), at(26, 6), at(5, 6)}, cream, 2).depth(16);
    for (int i = 0; i < 5; ++i)
        d.polygon({at(9 + i * 3.6, 3), at(10.6 + i * 3.6, 3), at(9 + i * 3.6, 6), at(7.4 + i * 3.6, 6)},
                  i % 2 ? sky : rose)
            .detail()
            .on(body);
    d.part();
    footing(d, {at(26, 3), at(29, 6), at(26, 6)}, red, 4).depth(8);
    for (const double x : {22.6, 24.6}) {
        d.part();
        d.circle(at(x, 4.2), 24, cream).flat();
        // The pupils sit 0.2 cells to the left of the whites' middle, towards the spark at the
        // other end.
        d.circle(at(x - 0.2, 4.1), 10, ink).detail();  // it has heard the fuse
    }
    d.stroke(curve({at(22.8, 5.4), at(23.6, 5.1), at(24.4, 5.4)}), {5}, ink).detail();
}

void blower(Drawing& d, const Moment& m) {  // rolled up, to the right, with a feather that still trembles
    const Shape& paper = d.polygon({at(7, 7), at(9, 7), at(11, 6), at(21, 6), at(23, 5), at(31, 5), at(36, 0),
                                    at(41, 0), at(49, 8), at(7, 8)},
                                   grape, 6)
                             .depth(16);
    for (int i = 0; i < 7; ++i)
        d.polygon({at(9 + i * 3.4, 4), at(10.6 + i * 3.4, 4), at(9.6 + i * 3.4, 8), at(8 + i * 3.4, 8)}, foil)
            .detail()
            .on(paper);
    std::vector<Point> roll;
    // A spiral of 60 points, 18 degrees apart, so 20 make a turn and the whole comes to almost
    // three. The radius grows by 2.3 pixels a point, from 12 to about 148, which puts 46 pixels
    // between one turn and the next. The outer turn is larger than the rolled end, hence on(paper)
    // below.
    for (int i = 0; i < 60; ++i) roll.push_back(at(38.5, 4.9) + towards(i * 18.0) * (12 + i * 2.3));
    d.stroke(roll, {7}, foil).detail().on(paper);
    d.part();
    d.polygon({at(0, 8), at(3, 5), at(5, 5), at(7, 7), at(7, 8)}, teal, 5).depth(10);
    d.part();
    d.stroke(curve({at(48, 7.6), at(46.4, 6.2 + 0.2 * m.wave()), at(44.6, 7.2)}), {3, 7}, rose);
}

void balloon_dog(Drawing& d, const Moment& m) {  // its nose to the right; some of its air is gone
    const Shape& rubber = d.polygon({at(0, 9), at(6, 3), at(8, 3), at(10, 5), at(11, 5), at(12, 4), at(23, 4),
                                     at(24, 5), at(25, 5), at(28, 2), at(30, 2), at(32, 0), at(34, 2),
                                     at(35, 2), at(39, 6), at(43, 6), at(46, 9)},
                                    rose, 12)
                              .depth(26);
    const Color fold = shaded(rose, 0.45), shine = lit(rose, 0.6);
    // A seam between two bubbles of air: a dark line on the one outline that the whole dog is made
    // of.
    const auto twist = [&](Point from, Point to) { d.line_to(from, to, 4, fold).detail().on(rubber); };
    twist(at(10.5, 4.8), at(8.6, 9));
    twist(at(24.6, 4.8), at(26, 9));
    twist(at(28.4, 2), at(34.6, 4.8));
    twist(at(34.6, 4.8), at(36, 9));
    twist(at(38.8, 5.6), at(37.4, 9));
    for (const auto& [from, to] :
         {std::pair{at(13, 4.8), at(22, 4.8)}, std::pair{at(6.2, 4), at(4, 6.2)},
          std::pair{at(31.9, 1), at(30.8, 2.1)}, std::pair{at(39.8, 6.7), at(42.4, 6.7)}})
        d.line_to(from, to, 7, shine).detail().on(rubber);
    // The gaps between the legs are painted in a dark colour, not cut out, so the outline stays
    // whole. They reach to 9.4, past its lower edge at 9, to leave no strip of rubber along the
    // floor. They have to follow the seams, since the two that end at x = 36 and 37.4 run on into
    // the third gap.
    const auto below = [&](std::vector<Point> hole) { d.polygon(hole, shade, 14).flat().on(rubber); };
    below({at(2.4, 9.4), at(6.4, 5.6), at(8, 6), at(8, 9.4)});
    below({at(13, 9.4), at(13, 6.6), at(22, 6.6), at(22, 9.4)});
    below({at(28.6, 9.4), at(29, 6), at(34, 6.6), at(38, 8), at(43, 8.2), at(43.6, 9.4)});
    d.part();
    paint_eyes(d, at(35.6, 4), 32, 15, {0.4, 0.3 + 0.4 * m.wave()});
    d.circle(at(43.4, 6.8), 17, red).depth(5);
}

void slipper(Drawing& d, const Moment& m) {  // of glass, its toe to the right
    const Shape& glass =
        d.polygon({at(0, 8), at(0, 0), at(3, 0), at(5, 2), at(11, 5), at(17, 5), at(20, 8)}, ice, 8)
            .depth(18);
    d.polygon({at(2, 8), at(2.6, 3.4), at(5, 4.4), at(10, 7.2), at(10.6, 8)}, shade, 8).flat().on(glass);
    d.line_to(at(5.6, 3), at(11, 5.7), 5, cream).detail().on(glass);
    d.line_to(at(0.8, 0.9), at(0.8, 6), 5, cream).detail().on(glass);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.ellipse(at(13.6 + side * 1.1, 5.7), 30, 17, sky, side * 20).depth(5);
    d.circle(at(13.6, 5.8), 10, cream);
    // Half the length of each ray. The 10 is more than the 8, so at a wave of -1 there are still 2
    // pixels left.
    const double glint = 10 + 8 * m.wave();
    d.line_to(at(17.4, 6) - Point{glint, 0}, at(17.4, 6) + Point{glint, 0}, 2.5, cream).detail();
    d.line_to(at(17.4, 6) - Point{0, glint}, at(17.4, 6) + Point{0, glint}, 2.5, cream).detail();
}

// The sizes are whole cells times 32: the blower's 1568 by 256 is 49 by 8, just as far as its
// outline goes. The champagne is 38 cells wide though its bottle ends at 33, because the bubbles
// drift on to 37.4. An outline that grows needs its size here changed too.
const Table<Motif> pictures{
    {"strongcold_blower", blower, 1568, 256},  {"strongcold_balloondog", balloon_dog, 1472, 288},
    {"strongcold_slipper", slipper, 640, 256}, {"strongcold_champagne", champagne, 1216, 224},
    {"strongcold_rocket", rocket, 960, 224},
};

}  // namespace

}  // namespace art
