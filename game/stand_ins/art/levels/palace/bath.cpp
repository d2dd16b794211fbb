/*
 * Paints what belongs to the king's bath: duck, tub, water, drain, shower and a wig. Duck, tub and
 * drain each have a namespace with an InRoom of their own, so all three are written in cells of a
 * room although their pictures start elsewhere; the others use plain units. The water, the shower
 * and the duck's eye follow the moment, the rest stands still. The table at the end gives each
 * painter its name and size.
 */
#include "game/stand_ins/art/ground.h"

// The king can't swim. He goes on his duck, and the plug is only for who falls on it from the shower.
namespace art {

namespace {

constexpr Color rubber = rgb(252, 206, 62), bill = rgb(240, 124, 52), enamel = rgb(240, 244, 246),
                brass = rgb(214, 160, 62), suds = rgb(250, 253, 255), bathwater = rgb(104, 186, 214);

namespace duck {

constexpr half::InRoom in_room{28, 12};

void paint(Drawing& d, const Moment& m) {
    d.part();
    const Shape& body =
        d.polygon({in_room(36, 28), in_room(36, 20), in_room(38, 18), in_room(47, 18), in_room(53, 24),
                   in_room(61, 28), in_room(67, 28), in_room(73, 22), in_room(73.2, 33), in_room(71.4, 35),
                   in_room(68, 36.2), in_room(40, 36.2), in_room(37.6, 35), in_room(35.9, 33)},
                  rubber, 2)
            .depth(14);
    d.ellipse(in_room(44, 19.5), 46, 9, lit(rubber, 0.6), 0).detail().on(body);
    d.stroke(curve({in_room(50, 27), in_room(55, 33), in_room(64, 33.4), in_room(70, 29)}), {4},
             shaded(rubber, 0.26))
        .detail()
        .on(body);
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({in_room(58 + i * 3, 31), in_room(60 + i * 3, 32.6), in_room(62.4 + i * 3, 31)}), {3},
                 shaded(rubber, 0.2))
            .detail()
            .on(body);

    d.part();  // the bill
    d.polygon({in_room(30, 28), in_room(34, 28), in_room(37, 26.6), in_room(38.6, 28), in_room(38.6, 30),
               in_room(30.4, 30), in_room(29.8, 29)},
              bill, 4)
        .depth(6);
    d.line_to(in_room(30.6, 29.1), in_room(38, 29.1), 1.6, shaded(bill)).detail();
    d.ellipse(in_room(34.6, 28.4), 4, 2, shaded(bill, 0.5)).detail();

    d.part();
    // The last frame is the blink: it squeezes the eye's height from 29 to 4.7 and the pupil from
    // 12 to 1.2. A duck with one single frame would keep its eye shut.
    const double open = m.frame == m.frames - 1 ? 0.1 : 1;
    d.ellipse(in_room(41, 22.6), 25, 27 * open + 2, cream).flat();
    d.circle(in_room(40.2 + m.wave() * 0.4, 23), 12 * open, ink).detail();
    d.circle(in_room(39.8 + m.wave() * 0.4, 22.5), 4 * open, cream).detail();
    d.stroke(curve({in_room(39, 19.9), in_room(41, 19.4), in_room(43, 20.2)}), {4}, shaded(rubber, 0.5))
        .flat();

    d.part();  // too tight to come off
    d.polygon({in_room(47.2, 18.1), in_room(46.6, 14.4), in_room(48.6, 16.4), in_room(50.6, 14.4),
               in_room(51, 17.2), in_room(53.4, 17), in_room(52, 21.4), in_room(50.6, 21.6)},
              brass, 1)
        .depth(5);

    // Roots are spaced in cells, but the hairs' length of 16 is in the picture's units. The brush
    // comes afterwards and covers the roots, as it starts at 27 and they lie at 27.2.
    for (int i = 0; i < 5; ++i) {  // a hairbrush on its back, with a king's hair in it
        const Point root = in_room(65.2 + i * 0.4, 27.2);
        d.line_to(root, root + Point{0, -16}, 2, grape).flat();
    }
    d.stroke(curve({in_room(65, 26.6), in_room(66, 26.2), in_room(67, 26.9)}), {1}, enamel).detail();
    d.part();
    d.box(in_room(64.8, 0).x, in_room(0, 27).y, in_room(67.2, 0).x, in_room(0, 28.4).y, cocoa, 5).depth(4);
}

}  // namespace duck

namespace tub {

constexpr half::InRoom in_room{10, 4};

void paint(Drawing& d, const Moment&) {
    d.part();
    d.polygon({in_room(12, 24), in_room(18, 24), in_room(18, 36), in_room(17, 36), in_room(17, 40),
               in_room(96, 40), in_room(96, 41.4), in_room(16, 41.4), in_room(16, 40), in_room(17, 40),
               in_room(17, 36), in_room(16.4, 36), in_room(16.4, 26.2), in_room(12, 26.2)},
              enamel, 5)
        .depth(7);
    d.part();
    // The floor ends at 96 and this wall starts at 100. The 4 cells between them are the way into
    // the drain.
    d.polygon({in_room(100, 6), in_room(101.5, 6), in_room(101.5, 41.4), in_room(100, 41.4)}, enamel, 2)
        .depth(7);
    for (int i = 0; i < 15; ++i) {  // where the water stood on other days
        // The marks go down the wall every 2 cells, with lengths of 6, 11 and 16 in turn.
        const Point at = in_room(100.2, 9 + i * 2);
        d.line_to(at, at + Point{6.0 + i % 3 * 5, 0}, 1.4, shaded(enamel, 0.3)).detail();
    }
    for (int i = 0; i < 26; ++i) d.ellipse(in_room(19 + i * 3, 40.7), 9, 2, shaded(enamel, 0.12)).detail();
}

}  // namespace tub

// In front of who bathes
void water(Drawing& d, const Moment& m) {
    const double width = m.width;
    // Starts at the lower left corner, follows the waves to the right and ends at the lower right.
    // The 186 is also the height in the table, so change both together.
    std::vector<Point> surface{{0, 186}, {0, 38}};
    // Four steps make one wave. The beat is added in whole waves, so a beat of 1 looks just like a
    // beat of 0 and the movement joins up.
    for (int i = 0; i <= 41; ++i)
        surface.push_back({width * i / 41.0, 38 + std::sin((i * 0.25 + m.beat) * 2 * pi) * 3});
    surface.push_back({width, 186});
    d.polygon(surface, bathwater).see_through(0.42).detail();
    // Foam is heaped up by the sine of x, up to 14 high, with a new heap about every 283 units.
    // The scatter then spreads its bubbles between the waterline and the top of the heap.
    for (int i = 0; i < 150; ++i) {
        const double x = scatter(i) * width, up = 14 * std::abs(std::sin(x / 90));
        d.circle({x, 36 - up * scatter(i, 1) + m.wave(1, scatter(i, 2)) * 2}, 5 + scatter(i, 3) * 8, suds)
            .see_through(0.86)
            .detail();
    }
    // These rise because the beat is taken from 1. With a scatter of 0.5, a beat of 0 gives 180,
    // wrapped to 60, so y is 116; a beat of 0.25 gives 86. At 56 a bubble starts again from the
    // bottom.
    for (int i = 0; i < 60; ++i)
        d.circle({scatter(i, 5) * width, 56 + std::fmod(scatter(i, 6) * 120 + (1 - m.beat) * 120, 120)},
                 1.5 + scatter(i, 7) * 3, suds)
            .see_through(0.6)
            .detail();
}

namespace drain {

constexpr half::InRoom in_room{94, 32};

void pipe(Drawing& d, const std::vector<Point>& along) {
    d.part();
    d.stroke(along, {12}, brass).depth(5);
}

void paint(Drawing& d, const Moment&) {
    // One wall of the passage, and the next call paints the other. At the top they stand at 95.3
    // and 100.7, just outside the hole in the tub's floor, and they leave on the right at 54.7 and
    // 47.3.
    pipe(d, {in_room(95.3, 42), in_room(95.3, 58.7), in_room(114, 58.7), in_room(118.4, 56.5),
             in_room(120.7, 54.4), in_room(120.7, 42.7), in_room(133.7, 42.7), in_room(145.7, 54.7),
             in_room(153, 54.7)});
    pipe(d, {in_room(100.7, 42), in_room(100.7, 53.3), in_room(113, 53.3), in_room(114.3, 52),
             in_room(114.3, 35.3), in_room(138.7, 35.3), in_room(138.7, 39.3), in_room(142.7, 39.3),
             in_room(142.7, 43.3), in_room(145.7, 43.3), in_room(145.7, 47.3), in_room(153, 47.3)});
    // Joints, each on the middle line of one of the two walls. They are placed by hand, so a wall
    // that moves has to take its joints along.
    for (const Point at :
         {in_room(95.3, 46), in_room(100.7, 46), in_room(107, 58.7), in_room(107, 53.3), in_room(114.3, 44),
          in_room(120.7, 46), in_room(139.7, 48.7), in_room(149, 47.3), in_room(149, 54.7)}) {
        d.part();
        d.box(at.x - 15, at.y - 15, at.x + 15, at.y + 15, shaded(brass, 0.18), 5).depth(4);
        d.circle(at, 4, shaded(brass, 0.5)).detail();
    }
    // A tap that was turned off once, in here
    d.part();
    // Reaches down to 41 between a ceiling at 35.3 and a floor at 42.7, so 1.7 cells stay open
    // below it.
    d.polygon({in_room(125, 35), in_room(127, 35), in_room(127, 40.4), in_room(126.6, 41), in_room(125.4, 41),
               in_room(125, 40.4)},
              steel, 2)
        .depth(5);
    d.line_to(in_room(123.6, 34.4), in_room(128.4, 34.4), 6, red);
}

}  // namespace drain

void shower(Drawing& d, const Moment& m) {
    d.line_to({64, 0}, {64, 34}, 6, brass);
    d.part();
    d.polygon({{44, 34}, {84, 34}, {112, 62}, {16, 62}}, brass, 5).depth(6);
    // Nine columns from 24 to 104, which keeps them under the head, 16 to 112 wide.
    for (int i = 0; i < 9; ++i)
        for (int drop = 0; drop < 3; ++drop) {
            // The three drops of a column are 60 apart and fall 60 in one beat, so each ends where
            // the next one began. With a scatter of 0.5 the first goes from 100 to 160. Past 180
            // fmod takes a drop back to the top.
            const double y = 70 + std::fmod(drop * 60 + scatter(i) * 60 + m.beat * 60, 180.0);
            d.line_to({24.0 + i * 10, y}, {24.0 + i * 10, y + 12}, 1.6, ice).see_through(0.8).detail();
        }
}

// What blocks every drain
void wig(Drawing& d, const Moment&) {
    for (int i = 0; i < 9; ++i) {
        d.part();
        // The division is meant to drop its remainder: i / 3 is the row, counted from below, and i
        // % 3 the column. Curls with a radius of 15 stand 20 apart, so they overlap and leave no
        // holes between them.
        const Point at{12.0 + i % 3 * 20, 54.0 - i / 3 * 20};
        d.circle(at, 15, enamel).depth(4);
        d.stroke(curve({at + Point{-6, 2}, at + Point{0, -6}, at + Point{6, 1}, at + Point{1, 4}}), {1.4},
                 shaded(enamel, 0.25))
            .detail();
    }
}

const Table<Motif> pictures{
    {"palace_wig", wig, 64, 64},
    {"palace_duck", duck::paint, 736, 400},
    {"palace_tub", tub::paint, 1472, 608},
    {"palace_bathwater", water, 1312, 186},
    {"palace_drain", drain::paint, 944, 448},
    {"palace_shower", shower, 128, 256},
};

}  // namespace

}  // namespace art
