// Somebody's washing, hung across the whole boulevard. One runs through it, so it is seen from within, and
// its seams are the ground.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color wool = rgb(72, 168, 190), linen = rgb(250, 236, 206), flannel = rgb(222, 66, 84),
                peg = rgb(236, 176, 96);

// The back of a garment gets this darker tone, and the seams drawn over it keep the plain colour
// of the cloth. That contrast is what sets the ground apart from the background.
Color inside(Color cloth) { return mix(shaded(cloth, 0.36), grape, 0.18); }

// Takes a point in the drawing's own units, so callers put theirs through in() first. The peg
// reaches 20 above it and 14 below.
void hang(Drawing& d, Point at) {
    d.part();
    d.box(at.x - 4, at.y - 20, at.x + 4, at.y + 14, peg, 2).depth(3);
}

// The corners are in room units, and each garment has its own origin, so the caller has to hand
// over its own in.
void seam(Drawing& d, const half::InRoom& in, double from_x, double from_y, double to_x, double to_y,
          Color cloth) {
    d.part();
    in.box(d, from_x, from_y, to_x, to_y, cloth, 5).depth(7);
}

void sock(Drawing& d, const Moment&) {
    constexpr half::InRoom in{23, 14};
    const Shape& whole =
        footing(d, in({{24, 20}, {64, 15.4}, {64, 35}, {84, 35}, {84, 46}, {24, 46}}), inside(wool), 8)
            .flat();
    // The stripes fall by 4.6 from right to left, just as the upper edge does from 15.4 to 20, and
    // end at x 64, so the foot stays plain. The last ones run below the sock's edge at 46 and rely
    // on on(whole).
    for (int i = 0; i < 6; ++i)
        d.polygon(in({{24, 24 + i * 5.0}, {64, 19.4 + i * 5.0}, {64, 21.4 + i * 5.0}, {24, 26 + i * 5.0}}),
                  lit(inside(wool), 0.2))
            .detail()
            .on(whole);
    d.polygon(in({{24, 18}, {64, 13}, {64, 18}, {24, 23}}), inside(linen)).detail().on(whole);
    seam(d, in, 24, 44, 84, 46, wool);
    d.part();
    // The wall at the toe ends at 43, while the seam below starts at 44. A change to either moves
    // the narrow gap between them.
    footing(d, in({{62, 16}, {64, 16}, {64, 31}, {68, 35}, {84, 35}, {84, 43}, {82, 43}, {82, 37}, {62, 37}}),
            wool, 5)
        .depth(7);
    for (int i = 0; i < 5; ++i)  // the hole has been mended before
        d.line_to(in(81.4 + i * 0.7, 42.6), in(81.6 + i * 0.7, 43.3), 1.6, linen).detail();
    in.box(d, 76, 35.3, 81, 36.7, flannel, 3).flat();
    // The upper edge slopes, so the left peg sits at 20 and the right one at 16.
    for (const double x : {25.4, 63.0}) hang(d, in(x, x < 30 ? 20 : 16));
}

void shirt(Drawing& d, const Moment&) {
    constexpr half::InRoom in{81, 6};
    d.stroke(curve({in(98, 9.4), in(98, 7.8), in(96.4, 6.8), in(95.6, 8)}), {4}, steel);
    d.part();
    // Reaches down to 12.4, past the shirt's upper edge at 12, so the shirt has to follow to cover
    // its end.
    in.box(d, 97, 9, 99, 12.4, cocoa, 3).depth(5);  // its hanger
    const Shape& whole = footing(d,
                                 in({{94, 12},
                                     {112, 12},
                                     {115, 16},
                                     {120, 14},
                                     {120, 40},
                                     {94, 40},
                                     {94, 50.2},
                                     {82, 50.2},
                                     {82, 46},
                                     {94, 30}}),
                                 inside(linen), 5)
                             .flat();
    // The lines run from x 83 to 122 and from y 10 to 50 without regard to the outline, so
    // on(whole) has to tie them to the shirt.
    for (int i = 0; i < 14; ++i)
        d.line_to(in(83 + i * 3, 10), in(83 + i * 3, 50), 3, lit(inside(linen), 0.16)).detail().on(whole);
    for (int i = 0; i < 4; ++i) d.circle(in(106, 18 + i * 4.2), 8, inside(peg)).flat();
    // Somebody was called to the telephone while he ironed it.
    for (const double edge : {0.8, 0.0})
        d.polygon(in({{101 - edge, 41},
                      {101 - edge, 37 - edge},
                      {106, 32.4 - edge * 1.6},
                      {111 + edge, 37 - edge},
                      {111 + edge, 41}}),
                  edge > 0 ? rust : bark, 16)
            .detail()
            .on(whole);
    d.part();
    // This piece of the hem stops at x 101 and the next starts at 111. The opening between them is
    // exactly as wide as the inner, darker burn, so the two have to move together.
    const Shape& sleeve =
        footing(d, in({{82, 50}, {94, 38}, {101, 38}, {101, 40}, {94, 40}, {94, 50.3}, {82, 50.3}}), linen, 3)
            .depth(8);
    for (int i = 0; i < 4; ++i)
        d.line_to(in(84 + i * 2.6, 40), in(84 + i * 2.6, 51), 3, sky).detail().on(sleeve);
    d.part();
    footing(d, in({{111, 38}, {114, 38}, {118, 34}, {118, 14}, {120, 14}, {120, 40}, {111, 40}}), linen, 3)
        .depth(8);
    d.part();
    footing(d, in({{94, 12}, {112, 12}, {112, 14}, {96, 14}, {96, 31}, {94, 31}}), linen, 5).depth(7);
    d.part();  // its collar
    footing(d, in({{108, 12}, {112, 12}, {113.4, 16.4}, {110.4, 15.4}}), linen, 3).depth(4);
    for (const double x : {95.2, 119.0}) hang(d, in(x, 13));
}

// The circles reach 0.45 + 0.55 = 1 times size to each side, which is where the triangle has its
// upper corners, so the three pieces join up. The tip lies 1.3 times size below the given point.
void heart(Drawing& d, Point at, double size, Color color, const Shape& on) {
    for (const double side : {-1.0, 1.0})
        d.circle(at + Point{side * size * 0.45, 0}, size * 0.55, color).detail().on(on);
    d.polygon({at + Point{-size, size * 0.15}, at + Point{size, size * 0.15}, at + Point{0, size * 1.3}},
              color, 2)
        .detail()
        .on(on);
}

void trousers(Drawing& d, const Moment&) {
    constexpr half::InRoom in{150, 11};
    const Shape& whole =
        footing(
            d,
            in({{152, 14}, {174, 14}, {174, 46}, {165, 46}, {165, 50.3}, {162, 50.3}, {162, 44}, {152, 44}}),
            inside(flannel), 5)
            .flat();
    // i % 5 is the column and i / 5 the row, and odd rows move by 2.3, half a column. i = 7 is
    // column 2 in row 1: x is 153 + 9.2 + 2.3 = 164.5 and y is 18 + 5.2 = 23.2. With 28 hearts the
    // last row has three.
    for (int i = 0; i < 28; ++i)
        heart(d, in(153 + i % 5 * 4.6 + i / 5 % 2 * 2.3, 18 + i / 5 * 5.2), 11, lit(inside(flannel), 0.22),
              whole);
    d.part();
    footing(d, in({{162, 27}, {163.5, 26}, {165, 27}, {165, 50.3}, {162, 50.3}}), flannel, 3).depth(7);
    seam(d, in, 152, 14, 154, 44, flannel);
    d.part();
    footing(d, in({{170, 14}, {174, 14}, {174, 46}, {172, 46}, {172, 16}, {170, 16}}), flannel, 4).depth(7);
    for (const double y : {42.6, 44.4}) in.box(d, 151.6, y - 1, 154.4, y, linen, 3).flat();
    in.box(d, 171.6, 44.6, 174.4, 45.8, linen, 3).flat();
    for (const double x : {153.0, 173.0}) hang(d, in(x, 14));
}

// Sewn on by somebody who was angry
void patch(Drawing& d, const Moment& m) {
    // Measured by the moment instead of an InRoom, so one function serves patches of different
    // sizes.
    const double w = m.width, h = m.height;
    const Shape& cloth = d.box(2, 3, w - 2, h - 3, honey, 6).depth(6);
    // A stripe may start just before the right edge and run past it. At a width of 64 the second
    // covers 62 to 78, which is why on(cloth) is needed.
    for (double x = 18; x < w; x += 44) d.box(x, 0, x + 16, h, lit(honey, 0.4)).detail().on(cloth);
    // Stops 10 short of the edge because a stitch is 6 wide. At a width of 64 they start at 8, 25
    // and 42.
    for (double x = 8; x < w - 10; x += 17)
        for (const double y : {8.0, h - 9}) d.line_to({x, y - 5}, {x + 6, y + 5}, 2, ink).detail();
}

// What all of it hangs from
void line(Drawing& d, const Moment& m) {
    const double w = m.width;
    // The sag follows the size of the drawing, except for the fixed 4 at the ends and 5 at the
    // lowest point. At a height of 40 the line passes through 4, 28, 35, 28 and 4.
    d.stroke(curve({{0, 4},
                    {w * 0.25, m.height * 0.7},
                    {w * 0.5, m.height - 5},
                    {w * 0.75, m.height * 0.7},
                    {w, 4}}),
             {2.4}, linen);
}

// Entry and function need not share a name: line is listed as street_washline.
const Table<Motif> pictures{{"street_sock", sock},
                            {"street_shirt", shirt},
                            {"street_trousers", trousers},
                            {"street_patch", patch},
                            {"street_washline", line}};

}  // namespace

}  // namespace art
