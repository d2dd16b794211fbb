/*
 * Paints one large picture of a bell cut open, in layers from back to front: the dark hollow, the
 * sleeping bombs, the metal, the clapper with a ladder beside it, and a pile of books. bell() sets
 * that order, and the layers all add to the same Drawing. Positions are mostly room coordinates,
 * which in_room turns into points of the picture. Several layers repeat the bell's outline by
 * hand, so a corner that moves has to be followed through them.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A bell as large as a hill, cut open. Its outside is the way home, and its clapper is full of powder.
namespace art {

namespace {

constexpr Color bronze = rgb(214, 150, 62), hollow = rgb(92, 58, 66), iron = rgb(84, 78, 104),
                cover = rgb(150, 54, 66);

// The room position where the picture begins. The numbers fit 16 pixels to a unit: 2128 by 1072 is
// 133 by 67 units, which reaches from 44 to 177 across and from 6 to 73 down.
constexpr half::InRoom in_room{44, 6};

// Runs from the crown down the left side to the rim. shell() carries on from the last point, so
// the order matters.
const std::vector<Point> outside{in_room(145, 14), in_room(136, 14), in_room(128, 18), in_room(115, 31),
                                 in_room(106, 31), in_room(94, 43),  in_room(52, 64),  in_room(50, 64),
                                 in_room(50, 62),  in_room(48, 62),  in_room(48, 64),  in_room(45, 64),
                                 in_room(45, 66),  in_room(48, 66)};

void inside(Drawing& d) {
    d.part();
    // Its upper edge lies about a unit above the inner edge of the metal, 48 against 49 at x = 94,
    // so no gap shows once shell() has painted over it.
    const Shape& dark =
        d.polygon({in_room(154, 15), in_room(154, 72), in_room(52, 72), in_room(52, 69), in_room(94, 48),
                   in_room(106, 36), in_room(116, 36), in_room(128, 23), in_room(136, 19), in_room(145, 15)},
                  hollow)
            .detail();
    for (int i = 0; i < 9; ++i)  // it still shakes
        d.stroke(curve({in_room(60.0 + i * 8, 72), in_room(76.0 + i * 7, 52), in_room(112.0 + i * 4, 34),
                        in_room(146, 22.0 + i * 2)}),
                 {2.6}, lit(hollow, 0.1))
            .detail()
            .on(dark);
}

// They sleep as bats do.
void hanging_bomb(Drawing& d, Point from) {
    d.part();
    d.line_to(from, from + Point{0, 12}, 2, tan).flat();
    d.circle(from + Point{0, 30}, 18, night).depth(5);
    for (const double side : {-1.0, 1.0}) {
        d.blob({from + Point{side * 3, 14}, from + Point{side * 21, 18}, from + Point{side * 17, 46},
                from + Point{side * 5, 40}},
               grape)
            .depth(3);
        d.stroke(curve({from + Point{side * 10, 29}, from + Point{side * 6, 25}, from + Point{side * 2, 29}}),
                 {1.4}, cream)
            .detail();
    }
}

void shell(Drawing& d) {
    // A copy, since the inner side is added to it. The new corners lead from the rim back up to
    // the crown and close the wall as one ring; in another order its edges would cross.
    std::vector<Point> wall = outside;
    for (const Point& corner :
         {in_room(48, 71), in_room(54, 71), in_room(54, 69.4), in_room(94, 49), in_room(106, 37),
          in_room(117, 37), in_room(128, 24), in_room(136, 20), in_room(145, 20)})
        wall.push_back(corner);
    d.part();
    const Shape& metal = d.polygon(wall, bronze, 2).depth(16);
    // The gleam runs about 1.6 units below the outer edge and isn't worked out from it, so it has
    // to be moved by hand.
    d.stroke({in_room(135, 16), in_room(128, 19.6), in_room(115.6, 32.6), in_room(106.6, 32.6),
              in_room(94.6, 44.6), in_room(52.4, 65.6)},
             {5}, lit(bronze, 0.4))
        .detail()
        .on(metal);
    for (int i = 0; i < 17; ++i) {  // an inscription that nobody has come close enough to read
        // Going 2.2 left and 1.1 down follows the wall, which falls 21 units over 42. The
        // remainders by 3 and by 2 make six letters that repeat: i = 4 has its third point 3 to
        // the right and its last 12 up.
        const Point at = in_room(91 - i * 2.2, 47.6 + i * 1.1);
        d.stroke({at + Point{-9, 14}, at + Point{-9, -6}, at + Point{i % 3 * 3.0, 4},
                  at + Point{7, -12 + i % 2 * 16.0}},
                 {2.4}, shaded(bronze, 0.45))
            .detail()
            .on(metal);
    }
    d.part();  // her other side
    const Shape& far_side =
        d.polygon({in_room(154, 15), in_room(157, 17), in_room(161, 30), in_room(165, 50), in_room(173, 64),
                   in_room(175, 66), in_room(175, 71.6), in_room(154, 71.6)},
                  shaded(bronze, 0.12), 3)
            .depth(18);
    d.stroke(curve({in_room(155.6, 20), in_room(157.6, 40), in_room(160, 58), in_room(164, 68)}), {4},
             lit(bronze, 0.25))
        .detail()
        .on(far_side);
    d.part();
    d.polygon({in_room(163, 11), in_room(166, 11), in_room(166, 14.3), in_room(163, 14.3)}, cover, 3)
        .depth(6);
    for (const auto& [x, y] : {Point{109, 28}, {58, 56.6}}) {  // bands to jump over
        d.part();
        d.box(in_room(x, 0).x, in_room(0, y).y, in_room(x + 2, 0).x, in_room(0, y + 4.6).y, lit(bronze, 0.2),
              5)
            .depth(6);
    }
    d.part();  // her crown
    d.box(in_room(138, 0).x, in_room(0, 9).y, in_room(142, 0).x, in_room(0, 13).y, bronze, 7).depth(8);
    d.box(in_room(135, 0).x, in_room(0, 9).y, in_room(145, 0).x, in_room(0, 10).y, bronze, 5).depth(4);
    d.circle(in_room(140, 11.6), 11, hollow).flat();
}

void clapper(Drawing& d) {
    d.part();
    d.box(in_room(146, 0).x, in_room(0, 18).y, in_room(148, 0).x, in_room(0, 71).y, shaded(iron, 0.3))
        .detail();
    d.part();
    d.box(in_room(134, 0).x, in_room(0, 60).y, in_room(146, 0).x, in_room(0, 71).y, iron, 60).depth(16);
    d.ellipse(in_room(137.6, 62.6), 22, 11, lit(iron, 0.35), -30).detail();
    d.part();
    for (const double x : {153.1, 153.9}) d.line_to(in_room(x, 14), in_room(x, 71.8), 1.6, tan).detail();
    // One rung to a unit, from 14.5 to 71.5, so that they end just before the ropes do at 71.8.
    for (int rung = 0; rung < 58; ++rung)
        d.line_to(in_room(153, 14.5 + rung), in_room(154, 14.5 + rung), 1.3, tan).detail();
    for (int floor = 0; floor < 4; ++floor)
        paint_text(d, "DONG", in_room(148.3, 22.3 + floor * 10), 22, lemon);
}

void hymn_books(Drawing& d) {
    const Color covers[] = {cover, moss, sea};
    for (int i = 0; i < 3; ++i) {
        d.part();
        const double left = 70 + (i == 1 ? 0.3 : 0), top = 69 + i;
        d.box(in_room(left, 0).x, in_room(0, top).y, in_room(86, 0).x, in_room(0, top + 1).y, covers[i], 3)
            .depth(3);
        d.box(in_room(left + 0.8, 0).x, in_room(0, top + 0.25).y, in_room(86, 0).x, in_room(0, top + 0.75).y,
              cream, 1)
            .detail();
    }
}

void bell(Drawing& d, const Moment&) {
    d.outline = 2.6;
    inside(d);
    // The steps of 7.4 across and 3.7 up follow the slope of the inner wall, so all four hang just
    // beneath it.
    for (int i = 0; i < 4; ++i) hanging_bomb(d, in_room(61 + i * 7.4, 66.2 - i * 3.7));
    shell(d);
    clapper(d);
    hymn_books(d);
}

const Table<Motif> pictures{{"greatbell", bell, 2128, 1072}};

}  // namespace

}  // namespace art
