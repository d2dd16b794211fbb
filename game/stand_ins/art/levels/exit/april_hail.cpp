/*
 * Paints what the hail hits: window panes, chocolate eggs, a shelf of plants, a rabbit with its
 * bow, a xylophone with its lost bar, and a greenhouse under a glass roof. Two scales live side by
 * side: the small pictures use the ordinary at and cell, while those in the namespace large bring
 * in the half-sized ones, so a painter moved from one to the other changes size. Random-looking
 * details come from scatter() with the loop index, and not from the Moment, which only the egg
 * reads. The table at the end gives sizes in units, whichever scale a painter uses.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the hail falls on in April: an instrument that likes it, chocolate that doesn't, and a great deal of
// glass.
namespace art {

namespace {

constexpr Color chocolate = rgb(124, 72, 48), foil = rgb(246, 190, 72), frame_white = rgb(238, 240, 236),
                glass = rgb(150, 206, 206);

void pane(Drawing& d, const Moment&) {
    d.box(0, 0, 64, 64, frame_white).detail();
    d.box(6, 6, 58, 58, lit(glass, 0.35)).detail();
    d.polygon({{10, 40}, {40, 10}, {52, 10}, {10, 52}}, cream).detail().see_through(0.7);
}

// Half of it lies in the street
void egg(Drawing& d, const Moment& m) {
    // Indexed by the frame number, so the frames must stay within 0 to 2, and another frame needs
    // another colour.
    const Color colors[] = {rose, teal, grape};
    d.outline = 3;
    const Shape& shell =
        d.polygon({at(0, 1), at(1, 0), at(5, 0), at(6, 1), at(6, 3), at(0, 3)}, colors[m.frame], 8).depth(12);
    for (int i = 0; i < 2; ++i) {
        std::vector<Point> zigzag;
        // Nine points 0.75 apart span the shell's six cells exactly. For i = 1 and k = 3 the point
        // is (2.25, 2.5), half a cell below its neighbours.
        for (int k = 0; k < 9; ++k) zigzag.push_back(at(k * 0.75, 1 + i + k % 2 * 0.5));
        d.stroke(zigzag, {6}, i ? lemon : cream).detail().on(shell);
    }
}

void missing_bar(Drawing& d, const Moment&) {
    // The posts come first and start at half the board's height, so the board covers their upper
    // ends and only the last cell sticks out below.
    for (const double x : {0.5, 9.5}) d.line_to(at(x, 1), at(x, 3), 4, bark);
    d.part();
    d.box(0, 0, 10 * cell, 2 * cell, lemon, 3).depth(8);
    paint_text(d, "LOST", {3.4 * cell, 0.5 * cell}, 34, ink);
    for (const double x : {0.7, 9.3}) d.circle(at(x, 1), 7, smoke).flat();
}

void bow(Drawing& d, const Moment&) {  // between its ears
    d.box(0, 2 * cell, 7 * cell, 5 * cell, shaded(red, 0.25)).flat();
    d.part();
    // Mirrors one loop of the bow about x = 3.5; the outer edges land at 0.1 and 6.9, just inside
    // the seven cells of the picture.
    for (const double side : {-1.0, 1.0})
        d.blob({at(3.5, 2.6), at(3.5 + side * 2, 0.3), at(3.5 + side * 3.4, 0.8), at(3.5 + side * 3.4, 4.4),
                at(3.5 + side * 2, 4.8)},
               red)
            .depth(9);
    d.circle(at(3.5, 2.6), 0.8 * cell, lit(red)).flat();
}

void shelf(Drawing& d, const Moment&) {
    d.box(0, 0, 9 * cell, 5 * cell, cocoa, 3).depth(8);
    for (int row = 0; row < 2; ++row) {
        d.box(10, (0.3 + row * 2.3) * cell, 9 * cell - 10, (2.2 + row * 2.3) * cell, shaded(cocoa, 0.6))
            .detail();
        for (int i = 0; i < 4; ++i) {
            // The middle of a pot's base, from which pot and leaves are measured upwards in units.
            // The leaves reach 56 units, or 1.75 cells, up from 2.1 to 0.35, which just clears the
            // top of the recess at 0.3.
            const Point foot = at(1.5 + i * 2, 2.1 + row * 2.3);
            d.blob(
                 {foot + Point{0, -30}, foot + Point{-17, -44}, foot + Point{0, -56}, foot + Point{17, -44}},
                 i % 2 ? leaf : moss)
                .flat();
            d.polygon(
                 {foot + Point{-15, -26}, foot + Point{15, -26}, foot + Point{10, 0}, foot + Point{-10, 0}},
                 rust)
                .flat();
        }
    }
    d.box(0, 4.6 * cell, 9 * cell, 5 * cell, lit(cocoa)).detail();
}

namespace large {

using half::at, half::cell;

// One of its bars is missing, and a beater leans at the last.
void xylophone(Drawing& d, const Moment&) {
    // Colours and letters are both indexed by bar, so they need eight entries to match the loop.
    constexpr Color colors[] = {red, orange, honey, leaf, teal, sky, sea, grape};
    constexpr std::string_view words = "CDEFGABC";
    d.outline = 2;
    d.polygon({at(0, 11), at(16, 3), at(16, 11)}, bark).depth(6);
    d.polygon({at(0, 11), at(16, 3), at(16, 4.4), at(3, 11)}, tan).depth(4);
    for (int i = 0; i < 8; ++i) {
        // Bars are 14 cells wide and drop by one cell each. The extra 12 cells after the fourth
        // leave the hole for the missing bar: bar 3 ends at 72 and bar 4 begins at 84.
        const double left = 16 + i * 14 + (i > 3 ? 12 : 0), top = 3 + i;
        d.part();
        const Shape& bar = d.box(left * cell, top * cell, (left + 14) * cell, 11 * cell, colors[i]).depth(8);
        d.box(left * cell, top * cell, (left + 14) * cell, (top + 0.4) * cell, lit(colors[i], 0.6))
            .detail()
            .on(bar);
        // Letters shrink with the bars: bar 0 is held to 44, while bar 6 with its top at 9 gets
        // 0.7 * 16 = 11.2. For the last bar the sum would be negative, so the loop skips its
        // letter and the C is painted below with a size of its own.
        const double size = std::min(44.0, (9.7 - top) * cell);
        if (i < 7)
            paint_text(d, words.substr(std::size_t(i), 1), {(left + 5.6) * cell, (top + 0.8) * cell}, size,
                       cream);
        for (const double x : {1.2, 12.8}) d.circle(at(left + x, top + 0.6), 3.2, smoke).flat().on(bar);
    }
    paint_text(d, "C", {133 * cell, 10.1 * cell}, 12, cream);
    d.line_to(at(39, 1.6), at(56, 0.5), 4, tan);
    d.part();
    const Shape& beater = d.box(35 * cell, 0, 40 * cell, 3 * cell, brick, 8).depth(8);
    d.box(36.5 * cell, 0, 38.5 * cell, 3 * cell, lit(brick, 0.3)).detail().on(beater);
}

// Expects the first point in units, already through at(). The three circles are 1.3 radii apart,
// so they overlap into one ragged edge, with the middle one set a little lower.
void bite(Drawing& d, const Shape& from, Point at_, double size) {
    for (int i = 0; i < 3; ++i)
        d.circle(at_ + Point{i * size * 1.3, i % 2 * size * 0.3}, size, lit(chocolate, 0.35))
            .detail()
            .on(from);
}

void bunny(Drawing& d, const Moment&) {
    d.outline = 2;
    const Shape& body = d.polygon({at(6, 29), at(10, 22), at(10, 14), at(15, 14), at(15, 11), at(19, 11),
                                   at(19, 14), at(26, 14), at(26, 0), at(30, 0), at(30, 14), at(35, 14),
                                   at(35, 17), at(43, 17), at(55, 29)},
                                  chocolate, 1)
                            .depth(16);
    d.box(27 * cell, 1.4 * cell, 29 * cell, 13 * cell, rose, 8).detail().on(body);
    bite(d, body, at(15.4, 11), 11);
    // The foil, torn off as far as somebody got
    std::vector<Point> wrapped{at(56, 29), at(4, 29)};
    // The torn edge goes from left to right after the two bottom corners, so the outline does not
    // cross itself. Even points lie at 24.8 and odd ones at 22.8; point 3 is (21.8, 22.8).
    for (int i = 0; i <= 10; ++i) wrapped.push_back(at(8 + i * 4.6, 24.4 + (i % 2 ? -1.6 : 0.4)));
    const Shape& gold = d.polygon(wrapped, foil).depth(5).on(body);
    for (int i = 0; i < 15; ++i)
        d.line_to(at(10 + i * 3, 25.4 + scatter(i, 1) * 2), at(11.4 + i * 3, 27.2 + scatter(i, 2)), 1.6,
                  lit(foil, 0.6))
            .detail()
            .on(gold);
    d.stroke(curve({at(9, 22), at(18, 23), at(28, 22), at(36, 16.6)}), {9}, red)
        .flat()
        .on(body);  // its ribbon
    d.circle(at(19, 23.6), 1.3 * cell, honey).flat();
    d.circle(at(19, 24.2), 0.35 * cell, ink).detail();
    // It has been looking forward to Sunday
    d.circle(at(17, 17), 1.7 * cell, cream).flat();
    d.circle(at(16.4, 17.3), 0.9 * cell, ink).detail();
    d.circle(at(16, 16.8), 0.3 * cell, cream).detail();
    d.ellipse(at(21.6, 19.4), 22, 14, lit(rose, 0.2)).detail().see_through(0.7).on(body);
    for (const double x : {10.9, 12.7})
        d.box(x * cell, 19.4 * cell, (x + 1.7) * cell, 21.8 * cell, cream, 2).flat();
    d.stroke(curve({at(10, 19.2), at(13, 19.7), at(16.4, 18.8)}), {2.6}, shaded(chocolate, 0.7))
        .detail()
        .on(body);
    d.ellipse(at(11, 17.4), 17, 12, rose).flat().on(body);
    // The whiskers fan out: their roots differ by only 0.3 of y, their tips by all of it.
    for (const double y : {-0.8, 0.2, 1.2})
        d.line_to(at(14.4, 18.4 + y * 0.3), at(21, 18.2 + y), 1, cream).detail().on(body);
    for (int i = 0; i < 16; ++i)  // where it hailed
        d.circle(at(25 + scatter(i, 3) * 20, 15 + scatter(i, 4) * 7), 3 + 3 * scatter(i, 5),
                 shaded(chocolate, 0.3))
            .detail()
            .on(body);
    // The basket comes after the body so that it stands in front of the paws, where the two
    // overlap between 6 and 10.
    d.part();
    const Shape& basket = d.box(0, 21 * cell, 10 * cell, 29 * cell, tan, 3).depth(10);
    // Odd rows shift by one cell, which makes the weave. The last piece of an odd row ends at 8 +
    // 1 + 1 = 10, the basket's edge.
    for (int row = 0; row < 6; ++row)
        for (int i = 0; i < 5; ++i)
            d.box((i * 2 + row % 2) * cell, (22.9 + row) * cell, (i * 2 + row % 2 + 1) * cell,
                  (23.6 + row) * cell, cocoa, 2)
                .detail()
                .on(basket);
    for (int i = 0; i < 4; ++i)
        d.ellipse(at(1.4 + i * 2.4, 22), 15, 16, i % 2 ? rose : i ? lemon : mint).flat().on(basket);
    // Drawn after the weave and the eggs, so the rim lies across the top of the basket.
    d.box(0, 22.6 * cell, 10 * cell, 23.3 * cell, lit(tan), 2).flat().on(basket);
}

void glass_roof(Drawing& d, const Moment&) {
    d.outline = 2;
    const Shape& roof =
        d.polygon({at(0, 8), at(10, 3), at(88, 3), at(98, 8), at(98, 10), at(0, 10)}, glass).depth(6);
    for (double x = 2; x < 98; x += 6) {
        d.polygon({at(x + 1, 9), at(x + 4, 4), at(x + 5.4, 4), at(x + 2.4, 9)}, lit(glass, 0.6))
            .detail()
            .on(roof);
        d.line_to(at(x, 3), at(x, 10), 2.2, frame_white).detail().on(roof);
    }
    for (int i = 0; i < 9; ++i) {  // stars: some of the hail has been let in
        const Point hole = at(6 + i * 10.5, 5.4 + scatter(i, 1) * 2);
        // Five cracks 72 degrees apart, turned by a further 20 degrees from one hole to the next
        // so that the stars don't look stamped.
        for (int k = 0; k < 5; ++k)
            d.line_to(hole, hole + towards(k * 72 + i * 20) * (9 + 6 * scatter(k, i)), 1, slate)
                .detail()
                .on(roof);
        d.circle(hole, 4, slate).detail().on(roof);
    }
    d.box(0, 9.3 * cell, 98 * cell, 10 * cell, frame_white).flat().on(roof);
    d.part();
    d.box(35 * cell, 4.2 * cell, 63 * cell, 8.4 * cell, cream, 3).depth(3);
    paint_text(d, "3 DAYS WITHOUT", {37 * cell, 4.5 * cell}, 26, ink);
    paint_text(d, "BROKEN GLASS", {39 * cell, 6.5 * cell}, 26, red);
}

// As wide as the glass roof, 98 cells, so the two fit together. Colours are mixed with night to
// keep the inside darker than what stands in front.
void greenhouse(Drawing& d, const Moment&) {
    d.box(0, 0, 98 * cell, 7 * cell, mix(glass, night, 0.25)).detail();
    for (int i = 0; i < 48; ++i) {  // tomatoes, up to the roof
        const double x = 1 + i * 2.05, top = 1 + 2.4 * scatter(i, 1);
        d.blob({at(x - 1, 7), at(x - 1.2, top + 2), at(x, top), at(x + 1.2, top + 2), at(x + 1, 7)},
               mix(moss, night, 0.25 + 0.15 * scatter(i, 2)))
            .detail();
        // The tomatoes hang 1.6 and 3.2 cells below the plant's top, and 3 + k gives them their
        // own draws, apart from those for height and colour.
        for (int k = 0; k < 2; ++k)
            d.circle(at(x - 0.4 + 0.8 * scatter(i, 3 + k), top + 1.6 + k * 1.6), 4, mix(red, night, 0.3))
                .detail();
    }
    // The comparison includes 98 so that the right-hand end gets a bar too, half of which falls
    // outside the picture like half of the first.
    for (double x = 0; x <= 98; x += 7)
        d.box((x - 0.2) * cell, 0, (x + 0.2) * cell, 7 * cell, smoke).detail();
}

}  // namespace large

// Stands outside large, so the painters in there need their qualified names. A size must agree
// with the painter's scale: the egg's 6 by 3 cells take 192 by 96 at 32 units, the rabbit's 55 by
// 29 take 880 by 464 at 16.
const Table<Motif> pictures{
    {"hail_pane", pane, 64, 64},
    {"hail_egg", egg, 192, 96},
    {"hail_bow", bow, 224, 160},
    {"hail_bar", missing_bar, 320, 96},
    {"hail_shelf", shelf, 288, 160},
    {"hail_xylophone", large::xylophone, 2240, 176},
    {"hail_bunny", large::bunny, 880, 464},
    {"hail_glassroof", large::glass_roof, 1568, 160},
    {"hail_greenhouse", large::greenhouse, 1568, 112},
};

}  // namespace

}  // namespace art
