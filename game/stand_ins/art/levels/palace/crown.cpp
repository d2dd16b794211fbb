/*
 * Paints one large crown that does not move, in three passes that share the same room coordinates.
 * The cap with its arches comes first, then the band with points, gems and fur, and last what
 * stands on the arches or has fallen beside the crown. The order matters: the band hides the lower
 * ends of cap and arches. Shapes that touch repeat each other's numbers, so one seldom moves
 * alone.
 */
#include "game/stand_ins/art/ground.h"

// It was made for a larger king. The smaller ones lock people up in it.
namespace art {

namespace {

constexpr Color gold = rgb(250, 222, 112), dark_gold = rgb(208, 162, 62), cap = rgb(206, 72, 100),
                ermine = rgb(252, 248, 244), pearl = rgb(250, 240, 244);

constexpr half::InRoom in_room{24, 6};

void gem(Drawing& d, Point at, double size, Color color) {
    d.part();
    d.circle(at, size + 5, dark_gold).flat();
    d.part();
    std::vector<Point> corners;
    // The half step of 22.5 turns the octagon so that flat sides, not corners, face up, down and
    // sideways.
    for (int i = 0; i < 8; ++i) corners.push_back(at + towards(i * 45 + 22.5) * size);
    // Thickness follows size: a gem of 26 gets 6.5, the one of 13 on the cross 3.25.
    d.polygon(corners, color, 1).depth(size * 0.25);
    // A lighter facet in the upper half only, 0.8 of the size wide at its top and 0.4 at the
    // middle, as if lit from above.
    d.polygon({at + Point{-size * 0.4, -size * 0.5}, at + Point{size * 0.4, -size * 0.5},
               at + Point{size * 0.2, 0}, at + Point{-size * 0.2, 0}},
              lit(color, 0.55), 1)
        .detail();
}

void cap_and_arches(Drawing& d) {
    d.part();
    const Shape& velvet =
        d.polygon({in_room(42, 34), in_room(56, 20), in_room(76, 20), in_room(80, 18), in_room(120, 18),
                   in_room(128, 22), in_room(140, 34), in_room(140, 38), in_room(42, 38)},
                  cap, 2)
            .depth(16);
    // Nine folds leave one point at the top and spread out: they end at x 52 for i = 0 and at
    // 125.6 for i = 8. They run to y 39, past the cap's edge at 38, so none stops short of it.
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({in_room(89, 18), in_room(66 + i * 5.8, 26), in_room(52 + i * 9.2, 39)}), {2.6},
                 shaded(cap, 0.22))
            .detail()
            .on(velvet);
    // Follows the cap's upper outline about 0.7 lower; if one changes, the other has to as well.
    const std::vector<Point> arch{in_room(41.5, 34.7), in_room(56.3, 20.7), in_room(76.2, 20.7),
                                  in_room(80.2, 18.7), in_room(120, 18.7),  in_room(127.7, 22.7),
                                  in_room(140.5, 34.7)};
    d.part();
    d.stroke(arch, {13}, gold).depth(4);
    // Three rows of pearls follow the arch: up the left slope, along the top, down the right
    // slope. In the middle row the first six, up to x 74.5, lie on the lower stretch, which ends
    // at 76.2; the rest sit 2 higher.
    for (int i = 0; i < 8; ++i) d.circle(in_room(45 + i * 1.4, 32.2 - i * 1.4), 5, pearl).flat();
    for (int i = 0; i < 19; ++i) d.circle(in_room(58 + i * 3.3, i < 6 ? 20.8 : 18.8), 5, pearl).flat();
    for (int i = 0; i < 8; ++i) d.circle(in_room(129 + i * 1.3, 24 + i * 1.3), 5, pearl).flat();
}

void on_top(Drawing& d) {
    d.part();  // a ruby, which somebody has tried to prise out
    d.polygon({in_room(66, 20.2), in_room(66, 18.6), in_room(66.6, 18), in_room(67.4, 18), in_room(68, 18.6),
               in_room(68, 20.2)},
              red, 1)
        .depth(5);
    d.line_to(in_room(66.6, 18.6), in_room(67.2, 18.6), 1.6, cream).detail();

    d.part();  // the cross
    const Shape& cross =
        d.polygon({in_room(80, 8), in_room(84, 8), in_room(84, 18.4), in_room(78, 19.2), in_room(80, 17.8)},
                  gold, 2)
            .depth(10);
    d.line_to(in_room(82, 9.4), in_room(82, 16.6), 6, dark_gold).detail().on(cross);
    d.line_to(in_room(80, 11.4), in_room(84, 11.4), 6, dark_gold).detail().on(cross);
    // Set where the two dark lines cross, so it covers the crossing.
    gem(d, in_room(82, 11.4), 13, teal);

    d.part();  // a pearl on a string
    d.line_to(in_room(116, 6), in_room(116, 14.6), 3, gold);
    for (int i = 0; i < 8; ++i) {
        d.part();
        // The pearls turn rosier on the way down, from a share of 0 at the top to 0.28 for the
        // eighth.
        d.circle(in_room(116, 6.9 + i), 14, mix(pearl, rose, i * 0.04)).depth(4);
    }
    d.part();
    d.circle(in_room(116, 15.7), 21, pearl).depth(6);
    d.ellipse(in_room(115.6, 15.2), 6, 4, cream).detail();

    d.part();  // a signet ring
    // This and the emerald lie at 26 and 150, outside the band, which runs from 40 to 142.
    d.polygon({in_room(26, 34.2), in_room(26, 33), in_room(26.4, 32), in_room(27.6, 32), in_room(28, 33),
               in_room(28, 34.2)},
              gold, 5)
        .depth(5);
    d.circle(in_room(27, 33), 7, red).flat();

    d.part();  // an emerald that fell off
    d.polygon({in_room(150, 34.1), in_room(150, 32.7), in_room(150.7, 32), in_room(151.3, 32),
               in_room(152, 32.7), in_room(152, 34.1)},
              teal, 1)
        .depth(5);
}

void band(Drawing& d) {
    for (int i = 0; i < 7; ++i) {  // points that nobody can trip over
        // The seven points stand from 48 to 133.2. Their feet at 35 end behind the band, which
        // starts at 34.6 and is painted after them.
        const double x = 48 + i * 14.2;
        d.part();
        d.polygon({in_room(x - 5, 35), in_room(x - 3.6, 32.4), in_room(x - 1.4, 33), in_room(x, 27.6),
                   in_room(x + 1.4, 33), in_room(x + 3.6, 32.4), in_room(x + 5, 35)},
                  gold, 2)
            .depth(6);
        d.part();
        d.circle(in_room(x, 27.2), 12, i % 2 ? pearl : red).depth(4);
    }
    d.part();
    d.box(in_room(40, 0).x, in_room(0, 34.6).y, in_room(142, 0).x, in_room(0, 42).y, gold, 8).depth(12);
    for (int i = 0; i < 12; ++i)
        gem(d, in_room(46 + i * 8.2, 38.2), 26 - i % 2 * 8, i % 3 == 0 ? red : i % 3 == 1 ? sea : teal);
    d.part();
    // A second, lower band. Between it and the upper one, from 42 to 48, neither box covers
    // anything, and the crown stays open there.
    d.box(in_room(40, 0).x, in_room(0, 48).y, in_room(142, 0).x, in_room(0, 50.4).y, gold, 4).depth(8);

    for (int i = 0; i < 34; ++i) {
        d.part();
        d.circle(in_room(40.6 + i * 3.05, 50.6 + i % 2 * 0.3), 27, ermine).depth(7);
    }
    for (int i = 0; i < 33; ++i)
        d.stroke({in_room(42 + i * 3.05, 50.2 + i % 2), in_room(42.2 + i * 3.05, 51.2 + i % 2)}, {3, 1}, ink)
            .detail();
}

void crown_jewel(Drawing& d, const Moment&) {
    cap_and_arches(d);
    band(d);
    on_top(d);
}

const Table<Motif> pictures{{"palace_crownjewel", crown_jewel, 2064, 752}};

}  // namespace

}  // namespace art
