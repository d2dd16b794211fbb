/*
 * Paints the inside of an oven as one large picture, and a single biscuit as a small one. The
 * large one works from back to front: bread and tin, the floor, the cake with its icing, a sheet
 * of biscuits, the grill, then racks and hot air, and last a thermometer. The helpers rack and
 * heat receive its coordinates, so their numbers mean the same as those around them, and both end
 * with part() so that the next shapes start a new one.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What is in the oven: a ring cake, bread in its tin, and a rack above them
namespace art {

namespace {

constexpr Color baked = rgb(222, 150, 66);
constexpr Color icing_sugar = rgb(255, 250, 242);
constexpr Color bread_crust = rgb(196, 114, 50);
constexpr Color iron = rgb(122, 116, 134);

void rack(Drawing& d, const half::InRoom& in, double from, double to) {
    in.box(d, from, 20, to, 20.8, steel, 3).depth(3);
    in.box(d, from, 21.4, to, 22, iron, 3).flat();
    // Rungs start 1 after the left end and stop before the right one: a rack from 100 to 105 gets
    // them at 101 and 103.6. They reach 0.2 into both rails, so no gap shows.
    for (double x = from + 1; x < to; x += 2.6) d.line_to(in(x, 20.6), in(x, 21.6), 2.4, steel).flat();
    d.part();
}

// The air rises, and all that is in it.
void heat(Drawing& d, const half::InRoom& in, double from, int cells, double top) {
    for (int i = 0; i < cells; ++i) {
        // There is one stream for each cell, through its middle, and each ends up to about 5 below
        // the top so that they look uneven.
        const double x = from + i + 0.5, up = top + 5 * scatter(i, 91);
        std::vector<Point> way;
        // Nine points divide the way into eight equal steps, swaying by 0.3 to either side. With
        // up at 11, each step is 32.5 / 8, about 4.1, and the last point lands exactly on up.
        for (int bend = 0; bend < 9; ++bend)
            way.push_back(in(x + (bend % 2 ? 0.3 : -0.3), 43.5 - bend * (43.5 - up) / 8));
        d.stroke(curve(way), {2, 8, 10, 8, 1}, i % 2 ? honey : orange).detail().see_through(0.5);
    }
    // The flames come after the streams and cover where those begin, at y 43.5. Each is one cell
    // wide, so they stand side by side without gaps.
    for (int i = 0; i < cells; ++i)
        d.blob(in({{from + i, 44}, {from + i + 0.5, 41.4 - scatter(i, 92)}, {from + i + 1, 44}}),
               i % 2 ? honey : orange)
            .detail();
    d.part();
}

void ring_cake(Drawing& d, const Moment&) {
    const half::InRoom in{14, 6};
    // bread beside it
    in.box(d, 100, 48, 157, 77, iron, 4).depth(0);
    in.box(d, 100, 50, 157, 51.4, smoke, 0).detail();
    for (int i = 0; i < 6; ++i)
        in.box(d, 104.0 + i * 9, 54, 109.0 + i * 9, 64, shaded(iron, 0.2), 8).detail();
    d.part();
    // The loaf comes after the tin and overlaps it from 48 to 50, so it seems to sit inside, with
    // the bright rim right below.
    const Shape& bread = footing(d, in({{99, 44}, {157, 44}, {157, 50}, {99, 50}}), bread_crust, 8).depth(7);
    for (int i = 0; i < 6; ++i)
        d.line_to(in(106.0 + i * 9, 44.4), in(109.0 + i * 9, 49), 5, rgb(244, 204, 138)).detail().on(bread);
    d.part();
    in.box(d, 13, 66, 157, 77, iron, 0).detail();
    in.box(d, 13, 66, 101, 67.2, smoke, 0).detail();
    // The cake that follows is one outline that dips into its own hole: down at x 62 to 55, left
    // into a pocket as far as 54, along the bottom at 61 and up again at 71. The hole stays open
    // at the top.
    d.part();
    // the cake
    const Shape& cake = footing(d,
                                in({{34, 66},
                                    {34, 44},
                                    {44, 34},
                                    {62, 34},
                                    {62, 55},
                                    {54, 55},
                                    {54, 61},
                                    {71, 61},
                                    {71, 34},
                                    {90, 34},
                                    {100, 44},
                                    {100, 66}}),
                                baked, 6)
                            .depth(0);
    // The grooves lean towards the hole: the one at 40 starts at 45, the one at 96 at 91. They
    // begin above the cake and end below it, and on(cake) ties them to its shape.
    for (const double x : {40.0, 47.0, 76.0, 83.0, 90.0, 96.0})
        d.stroke(curve({in(x + (x < 60 ? 5 : -5), 30), in(x, 44), in(x, 68)}), {9, 12, 10},
                 shaded(baked, 0.2))
            .detail()
            .on(cake);
    for (int i = 0; i < 70; ++i)
        d.ellipse(in(35 + 64 * scatter(i, 81), 42 + 23 * scatter(i, 82)), 5 + 5 * scatter(i, 83),
                  3 + 3 * scatter(i, 84), lit(baked, 0.2))
            .detail()
            .on(cake);
    // Only the wavy lower edge is meant to be seen. The rest reaches past the cake on three sides,
    // so that the icing follows the cake's own edge.
    d.blob(in({{30, 30},
               {34, 45.6},
               {38, 43},
               {41, 48},
               {45, 42},
               {50, 46.6},
               {55, 41},
               {58, 45},
               {62, 41},
               {71, 41},
               {75, 46.4},
               {80, 41.4},
               {85, 47},
               {89, 42.4},
               {93, 47.4},
               {97, 43.6},
               {101, 46},
               {104, 30}}),
           icing_sugar)
        .detail()
        .on(cake);
    // The icing lies over the edge of the cake, so the edge is traced again. These points repeat
    // those of the outline above and have to change with them.
    d.stroke({in(34, 66), in(34, 44), in(44, 34), in(62, 34), in(62, 55)}, {2.4}, ink).detail();
    d.stroke({in(71, 61), in(71, 34), in(90, 34), in(100, 44)}, {2.4}, ink).detail();
    for (const double x : {37.4, 52.4}) d.circle(in(x, 53), 15, rose).detail().on(cake).see_through(0.6);
    d.stroke(curve({in(42, 54), in(45, 56), in(48, 54)}), {4}, shaded(baked, 0.6)).detail();
    d.part();
    // a baking sheet on its edge, with biscuits
    in.box(d, 100, 21.6, 103, 44, smoke, 5).depth(5);
    for (int i = 0; i < 6; ++i) {
        d.part();
        d.circle(in(101.5, 24.4 + i * 3.5), 19, i % 2 ? honey : bread_crust).depth(6);
        for (const double side : {-0.4, 0.4})
            d.circle(in(101.5 + side, 24.1 + i * 3.5 + side * 0.6), 3, ink).detail();
    }
    d.part();
    // the grill glows
    in.box(d, 124, 5, 129, 16, iron, 4).depth(4);
    // Each piece ends 2.4 lower, just where the next begins, so three pieces make one winding wire
    // from 7 to 14.2.
    for (int i = 0; i < 3; ++i)
        d.stroke({in(124.8, 7.0 + i * 2.4), in(128.2, 7.0 + i * 2.4), in(128.2, 8.2 + i * 2.4),
                  in(124.8, 8.2 + i * 2.4), in(124.8, 9.4 + i * 2.4)},
                 {5}, orange)
            .detail();
    d.part();
    // The racks leave gaps from 105 to 122 and from 136 to 148. The hot air below rises within
    // them, over 105 to 117 and 145 to 148, so moving a rack means checking the streams too.
    rack(d, in, 14, 92);
    rack(d, in, 100, 105);
    rack(d, in, 122, 136);
    rack(d, in, 148, 157);
    heat(d, in, 105, 12, 11);
    heat(d, in, 145, 3, 21);
    d.part();
    d.line_to(in(61, 5), in(61, 12), 10, steel);
    d.part();
    in.box(d, 58, 9, 64, 19, cream, 12).depth(9);
    // Nine marks run from 60 to 300 degrees in steps of 30, and the last three, from 240 on, are
    // red. The needle at 110 stands between the second and third marks and, at 32 long, stops
    // short of them.
    for (int i = 0; i < 9; ++i) {
        const Point out = towards(60 + i * 30);
        d.line_to(in(61, 14) + out * 34, in(61, 14) + out * 40, 2, i > 5 ? red : slate).detail();
    }
    d.line_to(in(61, 14), in(61, 14) + towards(110) * 32, 3.4, red).flat();
}

void biscuit(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, honey, 13).depth(6);
    // The dots stand at fixed places, x 12 to 84, while the biscuit follows the size of the
    // picture. A much narrower one would leave dots outside it.
    for (int i = 0; i < 7; ++i) d.circle({12.0 + i * 12, 9 + 12 * scatter(i, 93)}, 3.4, bark).detail();
}

const Table<Motif> pictures{
    {"demozero_ring_cake", ring_cake},
    {"demozero_biscuit", biscuit},
};

}  // namespace

}  // namespace art
