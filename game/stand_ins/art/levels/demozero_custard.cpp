/*
 * Paints two pictures for one room: a wide cup with sweets floating in it, and the big pale face
 * and fingers of whoever drinks from it. Each function adds shapes to the Drawing and turns room
 * positions into drawing points through its own InRoom, while radii and line widths go in
 * unconverted. The Moment is ignored, so neither picture depends on the frame. The table at the
 * end ties a name to each function.
 */
#include "game/stand_ins/art/ground.h"

// A cup of custard as wide as its room, what floats in it, and whoever is about to drink it
namespace art {

namespace {

constexpr Color glaze = rgb(96, 160, 168);
constexpr Color wafer = rgb(236, 186, 110);
constexpr Color filling = rgb(134, 78, 52);

void custard(Drawing& d, const Moment&) {
    const half::InRoom in{28, 5};
    // the cup
    d.polygon(in({{30, 40},
                  {38, 40},
                  {38, 54},
                  {222, 54},
                  {222, 40},
                  {232, 40},
                  {230, 54},
                  {222, 63},
                  {42, 63},
                  {32, 54}}),
              glaze, 6)
        .depth(18);
    d.stroke({in(34, 52), in(43, 58.6), in(221, 58.6), in(228, 51)}, {9}, cream).detail();
    for (int i = 0; i < 28; ++i) d.circle(in(50.0 + i * 6.2, 56.4), 8, cream).detail();
    // Boxes take two opposite corners, not a width and a height. The comparison counts as 1 when
    // true: the left lip runs from 30 to 38, the right one from 222.4 to 231.4, because the cup's
    // rim is wider on that side.
    for (const double x : {30.0, 222.4}) in.box(d, x, 40, x + 8 + (x > 100), 41.2, cream, 5).depth(4);
    d.part();
    // wafers
    const Shape& block = in.box(d, 122, 39, 176, 54, wafer, 4).depth(8);
    // The stripes start at 41.6, 45.2, 48.8 and 52.4, and the last ends at 53.8, just above the
    // block's lower edge at 54. Sideways they overshoot the block by 2 at both ends, so they need
    // on(block).
    for (int i = 0; i < 4; ++i)
        in.box(d, 120, 41.6 + i * 3.6, 178, 43 + i * 3.6, filling, 0).detail().on(block);
    for (int i = 0; i < 26; ++i)
        d.line_to(in(123.0 + i * 2, 39.4), in(124.4 + i * 2, 41.2), 1.6, shaded(wafer, 0.2))
            .detail()
            .on(block);
    d.part();
    const Shape& tube = in.box(d, 154, 32, 166, 38, wafer, 20).depth(9);
    for (int i = 0; i < 7; ++i)
        d.line_to(in(153.0 + i * 2.2, 38), in(156.0 + i * 2.2, 32), 4, filling).detail().on(tube);
    d.part();
    // the spoon
    d.stroke({in(92, 41.4), in(106.6, 26.6), in(109, 26.2)}, {14}, steel).depth(6);
    d.polygon(in({{86, 40}, {92, 40}, {107, 25}, {110, 25}, {110, 27}, {107.4, 27}, {93, 42}, {86, 42}}),
              smoke, 8)
        .depth(6);
    d.ellipse(in(88, 41.6), 40, 13, smoke).depth(6);
    in.box(d, 86, 40, 92, 41, cream, 3).detail();
    d.part();
    // sweets on the belt, and a press for them
    in.box(d, 71.6, 4, 75.4, 12, smoke, 3).depth(7);
    in.box(d, 70, 10.6, 77, 14, steel, 6).depth(9);
    for (const double x : {71.6, 73.5, 75.4}) d.circle(in(x, 12.3), 5, red).depth(2);
    d.part();
    in.box(d, 150, 12, 153, 15.2, filling, 14).depth(7);
    d.stroke(curve({in(150.4, 13), in(151.2, 12.6), in(152, 13.2), in(152.8, 12.6)}), {2.4}, cream).detail();
}

// Behind the players, and pale
void drinker(Drawing& d, const Moment&) {
    const half::InRoom in{76, 16};
    const auto pale = [](Color color) { return mix(color, rgb(240, 196, 160), 0.5); };
    d.line = pale(bark);
    d.blob(in({{104, 48},
               {102, 32},
               {108, 20},
               {124, 16.6},
               {139, 16.4},
               {154, 16.6},
               {170, 20},
               {176, 32},
               {174, 48}}),
           pale(skin))
        .depth(18);
    d.part();
    for (const double side : {-1.0, 1.0}) d.ellipse(in(139 + side * 38, 32), 44, 66, pale(skin)).depth(10);
    d.part();
    // Eleven curls from 104 to 174. The middle seven, i from 2 to 8, sit 1.4 higher, at 18, which
    // rounds the hairline.
    for (int i = 0; i < 11; ++i)
        d.circle(in(104.0 + i * 7, 19.4 - (i > 1 && i < 9 ? 1.4 : 0)), 44, pale(rust)).depth(9);
    d.part();
    d.ellipse(in(139, 35), 54, 42, pale(rose)).depth(10);
    for (const double side : {-1.0, 1.0})
        d.circle(in(139 + side * 24, 37), 44, pale(red)).detail().see_through(0.4);
    d.part();
    d.stroke(curve({in(126, 41), in(132, 43), in(139, 43.6), in(146, 43), in(152, 41)}), {7}, pale(brick))
        .flat();
    for (const double x : {88.0, 190.0})  // his hands hold the cup
        for (int i = 0; i < 4; ++i) {
            // A part for each finger. They are 4 wide at a step of 4.4, which leaves a gap of 0.4.
            d.part();
            in.box(d, x + i * 4.4 - 6, 40, x + i * 4.4 - 2, 50, pale(skin), 26).depth(9);
        }
}

const Table<Motif> pictures{
    {"demozero_custard", custard},
    {"demozero_drinker", drinker},
};

}  // namespace

}  // namespace art
