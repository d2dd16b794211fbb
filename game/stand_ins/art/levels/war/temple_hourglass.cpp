/*
 * Paints a framed hourglass whose powder has run out, and a square of black powder. The hourglass
 * is laid down from back to front: velvet, glass with its message, the heap, the posts, then the
 * beams. Its left post has two openings, which are filled with glass after the posts are done.
 * Everything in it is placed in cells through box() and in_room, and the powder square in picture
 * units.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// An hourglass with powder in place of sand. When that has gone, one can read what is written behind it.
namespace art {

namespace {

constexpr Color frame = rgb(150, 92, 66), glass = rgb(196, 226, 232), powder = rgb(72, 62, 78),
                gilt = rgb(242, 169, 59), velvet = rgb(96, 44, 58);

constexpr half::InRoom in_room{22, 6};

Shape& box(Drawing& d, double left, double top, double right, double bottom, Color color, double round) {
    return in_room.box(d, left, top, right, bottom, color, round);
}

void bulbs(Drawing& d) {
    // Both bulbs in one outline, with the first point again at the end so that the stroke closes.
    const std::vector<Point> inside{in_room(28, 12), in_room(56, 12), in_room(56, 26), in_room(46, 36),
                                    in_room(46, 44), in_room(54, 44), in_room(54, 60), in_room(30, 60),
                                    in_room(30, 44), in_room(38, 44), in_room(38, 36), in_room(28, 26),
                                    in_room(28, 12)};
    d.part();
    // The rim goes first: the glass painted after it covers the inner half of the stroke, and the
    // outer half remains as a border.
    d.stroke(inside, {9}, lit(glass, 0.5)).depth(3);
    d.part();
    d.polygon(inside, glass).detail();
    for (const double top : {14.0, 46.0})
        d.stroke({in_room(52, top), in_room(52, top + 8)}, {5}, lit(glass, 0.7)).detail();
    paint_text(d, "TIME", in_room(33.6, 20.6), 46, red);
    paint_text(d, "IS UP", in_room(34.6, 24.8), 34, red);
}

void hourglass(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.part();
    box(d, 24, 11, 60, 61, velvet, 3).depth(8);
    bulbs(d);
    d.part();  // what has run out already
    d.polygon({in_room(42, 50), in_room(52, 60), in_room(32, 60)}, powder, 2).depth(8);
    for (int i = 0; i < 26; ++i)
        d.circle(in_room(42 + (scatter(i) - 0.5) * 12, 59 - scatter(i, 1) * 3.6), 2.4, lit(powder, 0.3))
            .detail();
    for (const double left : {24.0, 58.0}) {  // turned posts
        d.part();
        // The left post is in two pieces, with gaps at rows 14 to 18 and 55 to 60. The right one
        // is whole, and its columns are written out, so the 58 in the loop only picks the side.
        if (left < 30) {
            box(d, 24, 10, 28, 14, frame, 2).depth(5);
            box(d, 24, 18, 28, 55, frame, 2).depth(6);
        } else
            box(d, 57, 10, 60, 62, frame, 2).depth(6);
        // The comparison counts as 1 on the left, which gives five rings there, down to row 47.8,
        // and six on the right, down to 54.4.
        for (int ring = 0; ring < 6 - (left < 30); ++ring)
            box(d, left < 30 ? 24 : 57, 20.6 + ring * 6.6, left < 30 ? 28 : 60, 21.4 + ring * 6.6, gilt, 2)
                .flat();
    }
    box(d, 24, 14, 28, 18, glass, 0).detail();
    d.part();
    box(d, 27, 18, 30, 19, frame, 2).depth(4);  // nobody runs back up past this sill
    d.part();
    box(d, 24, 10, 60, 12, frame, 4).depth(6);
    d.part();
    box(d, 36, 7, 39, 10.3, gilt, 6).depth(6);
    d.part();
    box(d, 26, 60, 60, 62.4, frame, 4).depth(6);
    box(d, 24, 55, 30, 60, glass, 0).detail();
}

void black_powder(Drawing& d, const Moment&) {
    // Without outlines, and with a box that goes 9 units past the 64 by 64 square on all sides, no
    // border shows at the edges.
    d.outline = d.inner_outline = 0;
    d.box(-9, -9, 73, 73, powder).detail();
    for (int i = 0; i < 24; ++i)
        d.circle({scatter(i) * 64, scatter(i, 1) * 64}, 2 + scatter(i, 2) * 3,
                 i % 3 ? lit(powder, 0.25) : shaded(powder, 0.4))
            .detail();
}

const Table<Motif> pictures{{"hourglass", hourglass, 688, 928}, {"blackpowder", black_powder, 64, 64}};

}  // namespace

}  // namespace art
