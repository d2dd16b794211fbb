/*
 * Paints a whole dragon as one wide still picture, cut open so that its inside shows. dragon calls
 * a painter for each region, starting with the backdrop, and makes no use of the Moment. The
 * regions share one set of room coordinates through in_room, and some edges are written down in
 * two of them, so a shift in one has to be carried over to its neighbour. Its back lies at y 27
 * and its underside at 38.
 */
#include "game/stand_ins/art/ground.h"

// The dragon that the founder slew, from the end of its tail to the tip of its tongue. One runs over it, and
// home through it.
namespace art {

namespace {

constexpr Color bone = rgb(228, 216, 196), marrow = rgb(98, 70, 104), gut = rgb(70, 40, 66),
                scale = rgb(94, 138, 122);

constexpr half::InRoom in_room{22, 12};

void inside(Drawing& d) {
    d.part();
    // A belly from 27 to 38, a throat that climbs between x 136 and 150, and a mouth from 26 to
    // 31. The slope from (136, 38) to (150, 31) is also the upper edge of the tongue, which has to
    // follow if it moves.
    d.polygon({in_room(55, 27), in_room(134, 27), in_room(138, 29), in_room(150, 26), in_room(177, 26),
               in_room(177, 31), in_room(150, 31), in_room(136, 38), in_room(55, 38)},
              gut)
        .detail();
    for (int i = 0; i < 12; ++i) {  // its ribs
        const double x = 61 + i * 6.2;
        d.part();
        d.stroke(curve({in_room(x, 29), in_room(x + 2.4, 33), in_room(x + 0.6, 38)}), {9, 7, 4},
                 mix(bone, gut, 0.35))
            .flat();
    }
    d.part();  // a heart that nobody has found until now
    d.blob({in_room(86, 30.2), in_room(88.4, 30), in_room(89.6, 31.8), in_room(87, 35), in_room(83.4, 32.6),
            in_room(83.8, 30.4)},
           red)
        .depth(7);
    for (const double x : {85.0, 88.0})
        d.line_to(in_room(x, 30.6), in_room(x + 0.6, 29), 6, shaded(red, 0.2)).flat();
}

void vertebrae(Drawing& d, double from, double to, double y) {
    // Blocks of 2.8 every 3, with the last one cut off at to. Between 126 and 134 they begin at
    // 126, 129 and 132, and the third ends at 134 instead of 134.9; its dot moves from 133.5 to
    // 133.4 to stay inside.
    for (double x = from; x < to; x += 3) {
        d.part();
        d.box(in_room(x + 0.1, 0).x, in_room(0, y).y, in_room(std::min(x + 2.9, to), 0).x,
              in_room(0, y + 2.8).y, bone, 7)
            .depth(7);
        d.circle(in_room(std::min(x + 1.5, to - 0.6), y + 1.6), 6, shaded(bone, 0.3)).detail();
    }
}

// x is not the middle: the spike covers x - 1 to x + 3, and its root sinks 0.3 below foot so that
// no gap shows.
void spike(Drawing& d, double x, double foot) {
    d.part();
    d.polygon({in_room(x - 1, foot + 0.3), in_room(x, foot - 2.7), in_room(x + 1, foot - 3.3),
               in_room(x + 2, foot - 2.7), in_room(x + 3, foot + 0.3)},
              scale, 3)
        .depth(8);
    d.line_to(in_room(x + 0.6, foot - 2.4), in_room(x + 0.6, foot - 0.4), 2, lit(scale, 0.35)).detail();
}

void tail(Drawing& d) {
    d.part();
    const Shape& hide =
        d.polygon({in_room(24, 38), in_room(36, 32), in_room(45, 32), in_room(55, 27), in_room(55, 38.2)},
                  scale, 2)
            .depth(14);
    for (int i = 0; i < 60; ++i) {
        // Three rows of twenty, the middle one shifted by 0.7. Scale 25 is column 5 of row 1, at x
        // 26 + 7.5 + 0.7 = 34.2 and y 33.1. The grid is a plain rectangle that overruns the
        // sloping hide, so each scale is tied to the hide with on.
        const Point at = in_room(26.0 + i % 20 * 1.5 + i / 20 % 2 * 0.7, 30.5 + i / 20 * 2.6);
        d.stroke(curve({at + Point{-9, 0}, at + Point{0, 10}, at + Point{9, 0}}), {1.7}, shaded(scale, 0.4))
            .detail()
            .on(hide);
    }
    spike(d, 39, 32);
}

void skull(Drawing& d) {
    d.part();  // its neck
    const Shape& neck = d.polygon({in_room(134, 27), in_room(154, 17), in_room(154, 21.6), in_room(136, 30.2),
                                   in_room(134, 30.2)},
                                  bone, 2)
                            .depth(9);
    // The steps follow the neck: its upper edge climbs 10 over a length of 20, so 2.7 along means
    // 1.35 up. The lower edge climbs a little less, hence 1.3.
    for (int i = 0; i < 7; ++i)
        d.line_to(in_room(136.5 + i * 2.7, 25.4 - i * 1.35), in_room(137.6 + i * 2.7, 30 - i * 1.3), 1.8,
                  shaded(bone, 0.4))
            .detail()
            .on(neck);
    d.part();
    d.polygon({in_room(150, 19), in_room(154, 17), in_room(165, 17), in_room(165, 18), in_room(158, 18),
               in_room(158, 23), in_room(177, 23), in_room(177, 27), in_room(150, 27)},
              bone, 3)
        .depth(12);
    d.ellipse(in_room(174, 24.6), 13, 8, ink, 20).detail();
    d.stroke(curve({in_room(152, 25), in_room(157, 25.6), in_room(168, 25)}), {2.4}, shaded(bone, 0.35))
        .detail();
    d.ellipse(in_room(154, 22), 19, 24, shaded(bone, 0.45), 20).detail();
    for (int i = 0; i < 9; ++i) {  // back teeth
        const double x = 152.4 + i * 2;
        d.part();
        d.polygon({in_room(x, 26.7), in_room(x + 1.5, 26.7), in_room(x + 0.75, 28)}, cream, 1).depth(2);
    }
    spike(d, 156, 17);
    for (const double x : {151.0, 154.4}) {  // horns lie back
        d.part();
        d.stroke(curve({in_room(x + 2, 18.6), in_room(x - 2, 19.6), in_room(x - 7, 18.4)}), {11, 8, 2},
                 shaded(bone, 0.15))
            .depth(4);
    }
    d.part();  // fangs, and a finger's breadth below them
    // The tips end at 30 and the top of the tongue is at 31, so the mouth stays open by 1.
    for (const double x : {171.0, 173.0})
        d.polygon({in_room(x, 26.6), in_room(x + 2, 26.6), in_room(x + 2, 28.8), in_room(x + 1, 30),
                   in_room(x, 28.8)},
                  cream, 3)
            .depth(4);
}

void tongue(Drawing& d) {
    d.part();
    const Shape& flesh = d.polygon({in_room(136, 38), in_room(150, 31), in_room(177, 31), in_room(191, 38),
                                    in_room(190, 38.6), in_room(136, 38.6)},
                                   rose, 2)
                             .depth(9);
    d.stroke({in_room(146, 34.4), in_room(151, 32.4), in_room(177, 32.4), in_room(188, 37.8)}, {3},
             shaded(rose, 0.3))
        .detail()
        .on(flesh);
}

void lance(Drawing& d) {  // it is still there, and somebody has hung his washing on it
    d.part();
    d.box(in_room(86, 0).x, in_room(0, 22).y, in_room(94, 0).x, in_room(0, 26).y, rgb(196, 70, 76), 5)
        .depth(9);
    for (int i = 0; i < 4; ++i)
        d.box(in_room(86.4 + i * 2, 0).x, in_room(0, 22.4).y, in_room(87.2 + i * 2, 0).x, in_room(0, 25.6).y,
              cream, 3)
            .detail();
    d.part();
    d.line_to(in_room(83.6, 21.5), in_room(96.4, 21.5), 8, tan).depth(4);
    // The posts reach 27.4, just into the vertebrae that begin at 27, so the washing stands on its
    // back.
    for (const double x : {84.2, 95.8}) d.line_to(in_room(x, 21.5), in_room(x, 27.4), 4, tan).flat();
}

void dragon(Drawing& d, const Moment&) {
    d.outline = 2.6;
    // Has to come first, as the bones, the neck and the stone overlap the gut and would vanish
    // behind it.
    inside(d);
    tongue(d);
    vertebrae(d, 60, 118, 27);
    vertebrae(d, 126, 134, 27);
    tail(d);
    for (const double x : {70.0, 108.0}) spike(d, x, 27);
    lance(d);
    skull(d);
    d.part();  // a kidney stone
    d.blob({in_room(66, 38), in_room(66, 35.6), in_room(67, 35), in_room(68.6, 35.1), in_room(69, 36),
            in_room(69, 38)},
           slate)
        .depth(7);
}

const Table<Motif> pictures{{"slaindragon", dragon, 2752, 464}};

}  // namespace

}  // namespace art
