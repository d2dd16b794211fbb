/*
 * Paints the food of the level: a giant sandwich, single slices, a hot dog, a bottle of hot sauce,
 * a chilli, a gravy boat and the last piece of pizza. The pictures are still, as no painter here
 * reads the Moment; what looks random comes from scatter, fed with loop counters and positions.
 * The big pieces are written in room units through in, the small ones in pixels with a size in the
 * table. Shapes are laid from back to front, so the order of the calls decides what covers what.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is eaten at night before an open fridge, and run through on the way
namespace art {

namespace {

using half::InRoom;

constexpr Color crust = rgb(176, 104, 56), crumb = rgb(250, 218, 150), cheddar = rgb(255, 190, 62),
                ham = rgb(244, 150, 160), salad = rgb(124, 196, 84), tomato = rgb(226, 70, 56),
                bread = rgb(222, 152, 84), frankfurter = rgb(196, 84, 62), fiery = rgb(232, 78, 44),
                ember = rgb(112, 34, 40);

void toast(Drawing& d, const InRoom& in, double from, double to, double top, double bottom) {
    // Crust first, then the crumb, set in by 0.8 at the sides, 1 at the top and 0.5 at the bottom.
    d.part();
    const Shape& slice = in.box(d, from, top, to, bottom, crust, 9).depth(8);
    in.box(d, from + 0.8, top + 1, to - 0.8, bottom - 0.5, crumb, 8).detail().on(slice);
    // The number of specks grows with the slice: 42 for one 28 wide, 30 for one 20 wide. They keep
    // 1.5 from the sides, so a slice must be wider than 3 and higher than 2.6 or the ranges turn
    // round.
    for (int i = 0; i < (to - from) * 1.5; ++i)
        d.ellipse(in(from + 1.5 + (to - from - 3) * scatter(i, 2),
                     top + 1.6 + (bottom - top - 2.6) * scatter(i, 3)),
                  4, 2.4, shaded(crumb, 0.13))
            .detail()
            .on(slice);
}

// As high as a house, and cut in two already
void sandwich(Drawing& d, const Moment&) {
    constexpr InRoom in{13, 2};
    for (int i = 0; i < 6; ++i) {  // the fillings at the back
        d.part();
        // Tomato slices 7 apart, from x 33 to 68. Their five seeds are 72 degrees apart, and each
        // slice is turned 20 degrees further than the one before, so they don't look stamped.
        const Point middle = in(33 + i * 7, 37);
        d.ellipse(middle, 54, 92, mix(tomato, cream, 0.45)).detail();
        d.ellipse(middle, 44, 80, mix(tomato, cream, 0.62)).detail();
        for (int k = 0; k < 5; ++k)
            d.ellipse(middle + towards(k * 72 + i * 20) * 34, 5, 9, mix(lemon, cream, 0.4)).detail();
    }
    d.part();
    d.line_to(in(70, 4), in(70, 14), 4, tan);
    d.part();
    d.ellipse(in(70, 6), 46, 32, moss).depth(9);
    d.circle(in(72.4, 6), 9, tomato).flat();
    for (const double x : {68.4, 70.6}) {
        d.circle(in(x, 5.2), 9, cream).flat();
        d.circle(in(x - 0.2, 5.4), 4, ink).detail();
    }
    d.part();
    // Whole numbers on purpose: the zigzag below uses %, which doubles don't have.
    for (const auto& [from, to] : {std::pair{17, 41}, {59, 77}}) {
        std::vector<Point> frill{in(from, 16)};
        // Steps of 2 leave a remainder of 0 or 2, so the lower edge alternates between 18.6 and
        // 17.2. At x 17, 19 and 21 it is at 18.6, 17.2 and 18.6.
        for (int x = from; x <= to; x += 2) frill.push_back(in(x, (x - from) % 4 ? 17.2 : 18.6));
        frill.push_back(in(to, 16));
        d.polygon(frill, salad, 6).depth(4);
    }
    // The bread comes after the salad and ends at 17, so only the tips of the frill hang out below
    // it. The gap from x 42 to 58 is the cut.
    toast(d, in, 14, 42, 13, 17);
    toast(d, in, 58, 78, 13, 17);
    d.part();  // a slice that hangs out on both sides
    // It runs from x 28 to 93 and so bridges the cut between the halves.
    const Shape& slice = in.box(d, 28, 26, 93, 30, ham, 10).depth(8);
    in.box(d, 28, 26, 93, 26.7, cream, 4).detail().on(slice);
    for (int i = 0; i < 26; ++i)
        d.ellipse(in(30 + i * 2.7, 28 + scatter(i, 5)), 9, 4, lit(ham, 0.5), 30 * scatter(i))
            .detail()
            .on(slice);
    d.part();
    in.box(d, 37, 23, 41, 26, moss, 10).depth(6);
    for (const double x : {38.2, 39.8}) d.circle(in(x, 24.2), 8, cream).flat();
    for (const double x : {38.4, 40.0}) d.circle(in(x, 24.4), 4, ink).detail();
    d.part();  // the cheese has a long face
    // The face sits on the strip that hangs down between x 72 and 80. It ends at 43, just above
    // the lower bread at 44, so the two don't touch.
    d.polygon(in({{64, 29.6},
                  {88, 29.6},
                  {84, 32},
                  {80, 32.6},
                  {80, 43},
                  {72, 43},
                  {72, 33},
                  {68, 34.6},
                  {66, 31}}),
              cheddar, 7)
        .depth(12);
    for (const double x : {74.0, 78.0}) {
        d.circle(in(x, 35), 25, cream).flat();
        d.circle(in(x - 0.5, 35.6), 11, ink).detail();
    }
    d.blob(in({{73.4, 39.6}, {76, 39}, {78.6, 39.6}, {78, 41.8}, {76, 42.2}, {74, 41.8}}), brick).detail();
    toast(d, in, 14, 46, 44, 48);
    toast(d, in, 56, 94, 44, 48);
    d.part();
    d.polygon(in({{13.2, 48}, {94, 48}, {86, 51.4}, {22, 51.4}}), smoke, 7).depth(6);
}

void lettuce(Drawing& d, const Moment&) {
    d.blob({{2, 20}, {16, 5}, {32, 16}, {48, 4}, {62, 20}, {60, 46}, {46, 60}, {32, 48}, {16, 60}, {4, 46}},
           salad)
        .depth(7);
    d.stroke(curve({{6, 34}, {32, 26}, {58, 34}}), {2.5}, mint).detail();
}

void cheese_slice(Drawing& d, const Moment&) {
    d.box(1, 4, 63, 60, cheddar, 5).depth(7);
    for (const Point hole : {Point{20, 22}, {44, 40}, {46, 16}}) d.circle(hole, 6, rust).detail();
}

void tomato_slice(Drawing& d, const Moment&) {
    d.circle({32, 32}, 30, tomato).depth(6);
    d.circle({32, 32}, 22, lit(tomato, 0.4)).detail();
    // Seeds at 45, 135, 225 and 315 degrees, 12 pixels from the middle, one in each quarter.
    for (int i = 0; i < 4; ++i) d.ellipse(Point{32, 32} + towards(i * 90 + 45) * 12, 5, 7, lemon, 0).detail();
}

void ham_slice(Drawing& d, const Moment&) {
    d.box(1, 3, 63, 61, ham, 12).depth(6);
    d.stroke(curve({{8, 16}, {26, 24}, {40, 14}, {56, 22}}), {3}, cream).detail();
    d.stroke(curve({{8, 42}, {24, 48}, {42, 38}, {56, 46}}), {3}, cream).detail();
}

// It has begun to eat itself.
void hot_dog(Drawing& d, const Moment&) {
    constexpr InRoom in{18, 12};
    d.part();
    // Not const, because the depth is set through it in a statement of its own. The cut face of
    // the bun is then laid on it.
    Shape& low = footing(d,
                         in({{19, 44},
                             {26, 38},
                             {50, 38},
                             {76, 38},
                             {126, 38},
                             {133, 44},
                             {130, 50},
                             {122, 53},
                             {30, 53},
                             {22, 50}}),
                         bread, 8);
    low.depth(16);
    d.polygon(in({{26, 38}, {126, 38}, {128, 39.6}, {24, 39.6}}), crumb, 3).detail().on(low);
    // from is the whole end and to the bitten one, so the second half runs backwards, from 120 to
    // 76. bitten points into the gap between them.
    for (const auto& [from, to, bitten] : {std::tuple{32.0, 50.0, 1}, {120.0, 76.0, -1}}) {
        d.part();
        std::vector<Point> outline{{from, 26}, {to, 26}};
        // Five tooth marks down the bitten end, at y 28 to 36. On the left half x goes 51.5, 50.1,
        // 51.5 and so on; on the right half the sign turns this into 74.5 and 75.9. The two points
        // after the loop close the outline along the bottom.
        for (int i = 1; i < 6; ++i) outline.push_back({to + bitten * (i % 2 ? 1.5 : 0.1), 26.0 + i * 2});
        outline.insert(outline.end(), {{to, 38.5}, {from, 38.5}});
        const Shape& half = footing(d, in(outline), frankfurter, 7).depth(12);
        // min and max are needed because from is the larger number in the second half. The first
        // half gets its marks at 35, 40 and 45.
        for (double x = std::min(from, to) + 3; x < std::max(from, to); x += 5)
            d.stroke({in(x, 29), in(x + 2, 34)}, {5}, shaded(frankfurter, 0.25)).detail().on(half);
    }
    d.part();
    d.stroke(in({{45, 23.6},
                 {48, 23.6},
                 {52, 19.6},
                 {54, 19.6},
                 {58, 23.6},
                 {60, 23.6},
                 {64, 19.6},
                 {66, 19.6},
                 {70, 23.6},
                 {73, 23.6}}),
             {9}, lemon)
        .depth(4);
    d.part();
    Shape& head = footing(d, in({{89, 21}, {93, 17}, {109, 17}, {113, 21}, {113, 25}, {89, 25}}), bread, 5);
    head.depth(12);
    // Fourteen seeds along the top of the bun, from x 93 to 108.6, at heights and angles that
    // scatter varies.
    for (int i = 0; i < 14; ++i)
        d.ellipse(in(93 + i * 1.2, 17.8 + scatter(i) * 1.4), 4, 2.6, cream, 40 * scatter(i, 1))
            .detail()
            .on(head);
    for (const double x : {93.4, 98.4}) {
        d.circle(in(x, 21.4), 24, cream).flat();
        d.circle(in(x - 0.5, 21.8), 10, ink).detail();
    }
    // Eleven teeth, 1.9 wide with 0.3 between them, along the lower edge of the upper bun.
    for (double x = 89.6; x < 112; x += 2.2) in.box(d, x, 24.1, x + 1.9, 25, cream, 2).detail();
}

// Cut open, for who wants to know how hot it is
void hot_sauce(Drawing& d, const Moment&) {
    constexpr InRoom in{12, 16};
    d.part();
    const Shape& glass = footing(d,
                                 in({{18, 19},
                                     {38, 19},
                                     {38, 22},
                                     {42, 26},
                                     {48, 34},
                                     {48, 80},
                                     {45, 83},
                                     {15, 83},
                                     {13, 80},
                                     {13, 35},
                                     {18, 27}}),
                                 fiery, 8)
                             .depth(20);
    in.box(d, 17.6, 19, 38.4, 22, moss, 3).detail().on(glass);
    // The label and its red stripes go from 12 to 49, a little past the glass at 13 and 48, so no
    // strip of sauce is left beside them.
    in.box(d, 12, 38, 49, 62, cream, 2).detail().on(glass);
    in.box(d, 12, 39, 49, 40, red, 1).detail().on(glass);
    in.box(d, 12, 60, 49, 61, red, 1).detail().on(glass);
    paint_text(d, "HOT", in(35.4, 41.4), 44, red);
    // The face is moved to the right of the bottle, because the cut that follows takes x 22 to 34
    // out of the label.
    for (const double x : {38.0, 44.4}) {
        d.circle(in(x, 49), 34, lemon).flat();
        d.circle(in(x, 49), 9, ink).detail();
    }
    d.blob(in({{36.6, 54}, {41, 53}, {45.8, 54}, {44.6, 58}, {41, 59}, {37.8, 58}}), brick).detail();
    d.blob(in({{39, 56.6}, {41, 56}, {43, 56.6}, {42.6, 61.6}, {41, 62.8}, {39.4, 61.6}}), rose).detail();
    d.part();  // what is inside
    // The shaft, and then the way out at the lower right. The second box starts at 33.8, 0.2
    // inside the first, so that no seam shows, and ends just past the glass.
    in.box(d, 22, 19, 34, 78, ember, 0).flat();
    in.box(d, 33.8, 66, 48.4, 76, ember, 0).detail();
    for (int i = 0; i < 40; ++i)
        d.circle(in(22.8 + 10.4 * scatter(i, 2), 21 + 56 * scatter(i, 3)), 3 + 5 * scatter(i, 4),
                 lit(ember, 0.12))
            .detail();
    // Ledges of ice, from the lowest to the highest, fixed to the right wall, the left and the
    // right again. They leave 6, 7 and 7 units of the shaft open beside them.
    for (const auto& [from, to, top] :
         {std::tuple{28.0, 34.0, 54.0}, {22.0, 27.0, 42.0}, {29.0, 34.0, 31.0}}) {
        d.part();
        in.box(d, from, top, to, top + 3, ice, 5).depth(6);
        d.line_to(in(from + 0.8, top + 0.8), in(from + 2.2, top + 0.8), 3, cream).detail();
    }
}

void chilli(Drawing& d, const Moment&) {
    d.polygon({{2, 2}, {188, 2}, {190, 60}, {170, 94}, {20, 94}, {2, 70}}, red, 14).depth(9);
    d.part();
    d.stroke(curve({{186, 30}, {176, 18}, {150, 12}}), {9}, leaf);
    for (const double x : {50.0, 90.0}) {
        d.circle({x, 42}, 15, cream).flat();
        d.circle({x - 4, 44}, 6, ink).detail();
    }
    d.stroke(curve({{54, 74}, {70, 68}, {86, 74}}), {4}, ink).detail();
}

void gravy_boat(Drawing& d, const Moment&) {
    constexpr InRoom in{112, 14};
    d.part();
    // The handle has a width for each of its four points, thicker where it meets the china. It is
    // drawn first, so that the china covers its ends at x 121.
    d.stroke(curve({in(121, 21.4), in(114.6, 19.6), in(114.4, 25.6), in(121, 26)}), {16, 14, 14, 16}, cream)
        .depth(5);
    d.part();
    const Shape& china = footing(d,
                                 in({{120, 20},
                                     {125, 20},
                                     {125, 24},
                                     {145, 24},
                                     {151, 18},
                                     {154.4, 18},
                                     {153, 24},
                                     {147, 30},
                                     {143, 32},
                                     {145, 34},
                                     {126, 34},
                                     {128, 32},
                                     {122, 29}}),
                                 cream, 6)
                             .depth(14);
    d.stroke(in({{120, 27.6}, {152, 27.6}}), {5}, sea).detail().on(china);
    for (double x = 123; x < 150; x += 3.4) d.circle(in(x, 29.6), 9, sky).detail().on(china);
}

// The last slice. It has been spoken for.
void pizza_slice(Drawing& d, const Moment&) {
    constexpr InRoom in{18, 39};
    d.part();
    // The pole comes before the flag, and the flag before its word, so that none hides the next.
    in.box(d, 103.6, 42, 104.2, 50.4, tan, 2);
    d.part();
    footing(d, in({{100, 41}, {113, 40.6}, {113.4, 45.6}, {100.4, 46}}), lemon, 3).depth(4);
    paint_text(d, "MINE!", in(101.6, 42), 40, red);
    d.part();  // of somebody who was called away
    in.box(d, 87, 39, 91, 42, smoke, 4).depth(5);
    d.part();
    // After the top edge the outline goes down and up again four times, which leaves four legs
    // between y 44.6 and 49.
    footing(d,
            in({{84, 43.4},
                {86, 41.4},
                {92, 41.4},
                {94, 43.4},
                {94, 49},
                {92.4, 49},
                {92.4, 44.6},
                {91, 44.6},
                {91, 49},
                {89.6, 49},
                {89.6, 44.6},
                {88.4, 44.6},
                {88.4, 49},
                {87, 49},
                {87, 44.6},
                {85.6, 44.6},
                {85.6, 49},
                {84, 49}}),
            smoke, 3)
        .depth(6);
    d.part();
    // The top dips to 54 between x 58.6 and 68. The toppings below must leave that stretch free.
    footing(d,
            in({{34, 51.6},
                {58, 51.6},
                {60, 52.6},
                {58.6, 54},
                {68, 54},
                {72, 51.6},
                {124, 51.6},
                {131, 54.4},
                {120, 57},
                {34, 57}}),
            bread, 6)
        .depth(9);
    // One sheet of cheese for each raised stretch of the bread.
    for (const auto& [from, to] : {std::pair{33.0, 58.0}, {72.0, 122.0}}) {
        d.part();
        std::vector<Point> melted{in(from, 50), in(to, 50)};
        // Only the right sheet passes 100; it gets one more point, which draws it down to the tip
        // of the slice.
        if (to > 100) melted.push_back(in(130, 54));
        // The top edge went from left to right, so the lower one has to come back from right to
        // left or the outline would cross itself. Drips hang to between 52 and 53.7, with 51.6 in
        // between them; a scatter of 0.5 gives 52.85.
        for (double x = to; x > from; x -= 2.6) {
            melted.push_back(in(x, 52 + 1.7 * scatter(int(x), 7)));
            melted.push_back(in(x - 1.3, 51.6));
        }
        melted.push_back(in(from, 51.6));
        footing(d, melted, cheddar, 5).depth(3);
    }
    // Two slices on the left sheet and three on the right, none in the dip.
    for (const double x : {38.0, 53.0, 78.0, 97.0, 116.0}) {
        d.part();
        d.ellipse(in(x, 50.6), 36, 9, tomato).depth(4);
    }
    d.part();
    footing(
        d,
        in({{46, 49}, {46, 47}, {50, 47}, {50, 49}, {48.8, 49.4}, {48.8, 50.6}, {47.2, 50.6}, {47.2, 49.4}}),
        cream, 9)
        .depth(5);
    d.part();
    // The crust begins left of the bread and reaches to x 36, over the start of the bread at 34,
    // so the joint is covered.
    const Shape& rim =
        footing(d, in({{19, 55}, {20, 54}, {26, 48}, {34, 48}, {36, 51}, {35.6, 57}, {30, 58}, {22, 57.6}}),
                crust, 8);
    d.stroke(in({{27, 49.2}, {33, 49.2}}), {5}, bread).detail().on(rim);
    for (const double x : {26.4, 31.6}) {
        d.circle(in(x, 52.6), 20, cream).flat();
        // Half a unit to the right of the eye, so that the crust looks along its own slice.
        d.circle(in(x + 0.5, 53), 8, ink).detail();
    }
    d.stroke(curve({in(26, 56.2), in(29, 55), in(32, 56.2)}), {4}, ink).detail();
}

// The entries with a size are the ones drawn in pixels from (0, 0); the others use an InRoom. A
// painter moved from one way to the other needs its entry changed too.
const Table<Motif> pictures{{"freezer_slicedpizza", pizza_slice},
                            {"freezer_gravyboat", gravy_boat},
                            {"freezer_hotsauce", hot_sauce},
                            {"freezer_chilli", chilli, 192, 96},
                            {"freezer_hotdog", hot_dog},
                            {"freezer_sandwich", sandwich},
                            {"freezer_lettuce", lettuce, 64, 64},
                            {"freezer_slice", cheese_slice, 64, 64},
                            {"freezer_tomato", tomato_slice, 64, 64},
                            {"freezer_ham", ham_slice, 64, 64}};

}  // namespace

}  // namespace art
