/*
 * Draws nine kinds of scenery, from food and bottles to icebergs and seaweed, each in a near and a
 * far version chosen by the near flag. Most functions hand row a lambda, which gets an index i and
 * draws one thing around its own origin, with 0 as the ground and negative y going up. Variety
 * comes from i, through remainders and scatter, and no state is kept between things. eggs lays out
 * its own grid instead, and the table at the end ties names to functions.
 */
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/skyline.h"

// A giant's fridge, and what he has forgotten in it
namespace art {

namespace {

// In the distance. All of it stands on wire shelves.

void shelf(Drawing& d, double width, double height, Color color) {
    // The long wires run 9 past both sides, so that their ends don't show.
    for (const double y : {height - 14, height - 6}) d.box(-9, y, width + 9, y + 4, color).detail();
    // Cross wires stand 24 apart and stop short of the width: a width of 100 gives 12, 36, 60 and
    // 84.
    for (double x = 12; x < width; x += 24) d.box(x - 1.5, height - 14, x + 1.5, height + 9, color).detail();
}

// Things stand at height - 12, inside the upper wire, which spans height - 14 to height - 10. The
// shelf is drawn after the row, so that this wire passes in front of their feet.
void leftovers(Drawing& d, double width, double height, bool near, Color color) {
    const Color dark = shaded(color, 0.1), pale = lit(color, 0.3);
    row(d, width, height - 12, near ? 5 : 7, near ? 1.15 : 0.95, [&](int i) {
        // The far row starts three kinds later: i = 0 is milk when near and the melon when far.
        // For i from 0 up the remainder is 0 to 4, so default means 4.
        switch ((i + (near ? 0 : 3)) % 5) {
            case 0:  // milk
                d.polygon({{-34, 0}, {-34, -120}, {-16, -156}, {16, -156}, {34, -120}, {34, 0}}, color)
                    .detail();
                d.box(-16, -172, 16, -154, dark).detail();
                d.circle({0, -66}, 20, pale).detail();
                break;
            case 1:  // cheese
                d.polygon({{-78, 0}, {-78, -52}, {62, -92}, {78, -52}, {78, 0}}, color, 4).detail();
                for (const Point hole : {Point{-40, -24}, {6, -38}, {44, -20}})
                    d.circle(hole, 11, dark).detail();
                break;
            case 2:  // a jar of pickles
                d.box(-36, -104, 36, 0, pale, 12).detail();
                d.box(-40, -124, 40, -102, dark, 5).detail();
                for (const double x : {-20.0, 0.0, 20.0}) d.ellipse({x, -46}, 9, 34, color).detail();
                break;
            case 3:  // half a melon
                d.polygon({{-74, -70}, {74, -70}, {58, -22}, {0, 2}, {-58, -22}}, color, 18).detail();
                // The cut face is as wide as the rind at y = -70, 74 to each side; change both
                // together.
                d.ellipse({0, -70}, 74, 17, pale).detail();
                break;
            default:  // fish, on a plate that is too small
                d.ellipse({0, -4}, 60, 8, dark).detail();
                d.ellipse({0, -26}, 62, 20, color).detail();
                d.polygon({{54, -26}, {98, -48}, {98, -4}}, color, 4).detail();
                d.circle({-42, -30}, 5, dark).detail();
        }
    });
    shelf(d, width, height, dark);
}

void greens(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 9, near ? 1.2 : 0.9, [&](int i) {
        if (i % 3 == 2) {  // a leek, head down
            d.line_to({0, 0}, {8, -150}, 15, lit(color, 0.35)).detail();
            // The leaves start at one point, 10 below the tip of the stalk, and spread to -41.6, 0
            // and 41.6.
            for (const double side : {-26.0, 0.0, 26.0})
                d.stroke(curve({{7, -140}, {side * 0.6, -190}, {side * 1.6, -236}}), {13, 11, 3}, color)
                    .detail();
            return;
        }
        d.circle({0, -44}, 58, color).detail();
        d.circle({0, -40}, 42, lit(color, 0.14)).detail();
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({{0, 2}, {side * 14, -44}, {side * 36, -72}}), {4, 3, 1}, shaded(color, 0.1))
                .detail();
    });
}

void scoops(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 6, near ? 1.2 : 1.1, [&](int i) {
        const double high = 90 + 70 * scatter(i, 4);
        const Color colors[] = {color, mix(color, cream, 0.3), mix(color, cocoa, 0.16)};
        // The colour indexes are i, i + 1 and i + 2, so the heap and its two scoops get different
        // entries: i = 1 takes 1, 2 and 0. The foot at 9 lies below the ground line and leaves no
        // gap there.
        d.polygon({{-120, 9}, {-96, -high + 20}, {96, -high + 20}, {120, 9}}, colors[i % 3], 30).detail();
        d.circle({-44, -high}, 62, colors[(i + 1) % 3]).detail();
        d.circle({46, -high + 6}, 56, colors[(i + 2) % 3]).detail();
        if (near) return;
        d.circle({0, -high - 72}, 14, mix(color, red, 0.3)).detail();
        d.polygon({{60, -high - 20}, {96, -high - 150}, {122, -high - 142}, {92, -high - 10}},
                  mix(color, tan, 0.35), 3)
            .detail();
    });
}

void bottlenecks(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 8, near ? 1.25 : 1.1, [&](int i) {
        const double high = 170 + 90 * scatter(i, 5), wide = 26 + 12 * scatter(i, 6);
        // Every third bottle is tinted: 0 and 6 towards rose, 3 towards leaf.
        const Color glass = i % 3 ? color : mix(color, i % 2 ? leaf : rose, 0.14);
        d.polygon({{-wide, 9},
                   {-wide, -high + 70},
                   {-11, -high + 22},
                   {-11, -high},
                   {11, -high},
                   {11, -high + 22},
                   {wide, -high + 70},
                   {wide, 9}},
                  glass, 8)
            .detail();
        d.box(-14, -high - 12, 14, -high + 3, shaded(color, 0.14), 3).detail();
        // The label is 56 tall on any bottle. At high = 170 it covers -85 to -29, clear of the
        // shoulder at -100.
        d.box(-wide, -high * 0.5, wide, -high * 0.5 + 56, lit(color, 0.4)).detail();
    });
    if (near) d.box(-9, height - 54, width + 9, height - 40, lit(color, 0.3)).detail();
}

void tins(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 8, near ? 1.1 : 1, [&](int i) {
        // A scatter of 0.2 gives one tin, 0.5 gives two and 0.9 gives three.
        const int stack = 1 + int(3 * scatter(i, 7));
        for (int k = 0; k < stack; ++k) {
            // Tins are 70 tall and placed every 74, which leaves a gap of 4.
            const double y = -74.0 * k, aside = 10 * scatter(i, k) - 5;
            d.box(aside - 44, y - 70, aside + 44, y, (i + k) % 2 ? color : lit(color, 0.14), 6).detail();
            d.box(aside - 44, y - 54, aside + 44, y - 18, mix(color, (i + k) % 3 ? cream : rose, 0.3))
                .detail();
            d.ellipse({aside, y - 36}, 18, 8, shaded(color, 0.08)).detail();
        }
    });
}

void bergs(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 1.2 : 1.5, [&](int i) {
        const double high = 110 + 80 * scatter(i, 8);
        d.polygon(
             {{-130, 9}, {-84, -high * 0.6}, {-30, -high}, {14, -high * 0.74}, {58, -high * 0.86}, {132, 9}},
             color)
            .detail();
        // The lit face shares the peak and the point after it with the outline above; move them in
        // both polygons, or the edges part.
        d.polygon({{-30, -high}, {14, -high * 0.74}, {2, 9}, {-60, 9}}, lit(color, 0.22)).detail();
        if (i == 1) {  // a ship that came too close
            d.polygon({{92, -8}, {112, -60}, {190, -84}, {186, -30}}, shaded(color, 0.12), 4).detail();
            d.line_to({140, -70}, {124, -126}, 5, shaded(color, 0.12)).detail();
        }
    });
}

void weeds(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 8 : 10, near ? 1.1 : 1.2, [&](int i) {
        const double high = 110 + 120 * scatter(i, 9), bend = 24 * scatter(i, 3);
        // The fish is placed from -high, so its body stays 42 above the tips however tall the
        // plant is.
        if (i % 4 == 1) {
            d.ellipse({0, -high - 60}, 34, 18, lit(color, 0.3)).detail();
            d.polygon({{28, -high - 60}, {58, -high - 80}, {58, -high - 40}}, lit(color, 0.3), 3).detail();
            d.circle({-18, -high - 63}, 3.5, shaded(color, 0.2)).detail();
        }
        // The stems mirror their spacing but not their bend, so both sway to the same side at each
        // height.
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({{side * 8, 9},
                            {side * 8 + bend, -high / 3},
                            {side * 22 - bend, -high * 0.7},
                            {side * 26 + bend, -high}}),
                     {8, 8, 7, 2}, mix(color, moss, i % 2 ? 0.1 : 0.18))
                .detail();
    });
}

void cakes(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 1.15 : 1.1, [&](int i) {
        // Both carry over from tier to tier: the half width goes 86, 62, 38, and y climbs from 9
        // to -49, -99 and -141, where the candles then stand.
        double wide = 86, y = 9;
        for (int tier = 0; tier < 3; ++tier, wide -= 24) {
            const double high = 58 - 8 * tier;
            d.box(-wide, y - high, wide, y, mix(color, tier % 2 ? cream : rose, 0.12 + 0.05 * (i % 2)), 6)
                .detail();
            for (double x = -wide + 11; x < wide; x += 21)
                d.circle({x, y - high + 7}, 10, lit(color, 0.42)).detail();
            y -= high;
        }
        for (const double x : {-14.0, 0.0, 14.0}) d.box(x - 3, y - 32, x + 3, y, lit(color, 0.4)).detail();
    });
}

void eggs(Drawing& d, double width, double height, bool near, Color color) {
    const double across = width / 10;
    for (int line = 0; line < (near ? 2 : 4); ++line)
        for (int i = 0; i < 10; ++i)
            around(d, width, [&] {
                const Point middle{across * (i + 0.5 * (line % 2) + 0.25), height - 34 - 66.0 * line};
                // Some cups stay empty. The egg comes before its cup, which then hides its lower
                // part. Near lines add 9, so that they don't ask scatter for the same values as
                // the far ones.
                if (scatter(i, line + (near ? 9 : 0)) > 0.25)
                    d.ellipse(middle - Point{0, 14}, 24, 32, lit(color, i % 3 ? 0.34 : 0.2)).detail();
                d.polygon({middle + Point{-38, -6}, middle + Point{38, -6}, middle + Point{26, 34},
                           middle + Point{-26, 34}},
                          color, 8)
                    .detail();
            });
    if (near) d.box(-9, height - 12, width + 9, height + 9, color).detail();
}

// The functions share one list of parameters, so that one table can hold them. They can't be
// called by name from outside the unnamed namespace, so a new one needs an entry here.
const Table<Skyline> shapes{{"leftovers", leftovers},
                            {"greens", greens},
                            {"scoops", scoops},
                            {"bottlenecks", bottlenecks},
                            {"tins", tins},
                            {"bergs", bergs},
                            {"weeds", weeds},
                            {"cakes", cakes},
                            {"eggs", eggs}};

}  // namespace

}  // namespace art
