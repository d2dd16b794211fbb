/*
 * Draws the scenery, the baked blocks, the studio gear and the kitchen of the cooking show, one
 * function to a picture. A function gets the drawing and a moment, which brings the size, name,
 * frame and wave that some pictures depend on. Most work in pixels with fixed numbers, so they fit
 * one size only, and those that use m.width or m.height stretch. A few build on others: the flat
 * scenery starts with board, and candle calls icing_on_top, which calls sponge. Layers go from
 * back to front, and the table at the end ties functions to names.
 */
#include <algorithm>
#include <cmath>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// A cooking show: what is baked there, and who films it
namespace art {

namespace {

constexpr Color crust = rgb(196, 122, 58);
constexpr Color crumb = rgb(250, 222, 168);
constexpr Color dough = rgb(252, 236, 206);
constexpr Color icing = rgb(240, 140, 184);

// Scenery as high as a house, and as thin as a board: one sees the lath at its back

void board(Drawing& d, const Moment& m, Color color) {
    d.box(2, 2, m.width - 2, m.height - 2, color, 5).depth(8);
    // The laths sit at 18 and 82 percent of the height and reach 6 past the board's right edge,
    // which is what shows them from the front.
    for (const double y : {m.height * 0.18, m.height * 0.82})
        d.box(m.width - 12, y - 5, m.width + 4, y + 5, tan).flat();
}

// Only the board follows the size of the picture. Sun, rock and cactus sit at fixed points down to
// y 284, so a smaller board would not hold them.
void desert(Drawing& d, const Moment& m) {
    board(d, m, honey);
    d.circle({32, 46}, 17, orange).detail();
    d.part();
    d.polygon({{4, 284}, {4, 210}, {24, 190}, {46, 204}, {54, 284}}, rust, 4).detail();
    d.part();
    d.line_to({30, 250}, {30, 110}, 9, leaf);
    d.stroke({{30, 180}, {13, 174}, {13, 148}}, {5}, leaf);
    d.stroke({{30, 164}, {46, 158}, {46, 130}}, {5}, leaf);
}

void sea_view(Drawing& d, const Moment& m) {
    board(d, m, sky);
    // A wave reaches 44 below its own line, and the next line is 34 further down with troughs 8
    // below it, at 42. So the next wave covers the foot of this one and no gap opens between them.
    for (int i = 0; i < 5; ++i) {
        const double y = 116 + i * 34;
        d.blob({{3, y + 44}, {3, y + 8}, {16, y - 6}, {30, y + 8}, {44, y - 6}, {58, y + 8}, {58, y + 44}},
               i % 2 ? sea : teal)
            .detail();
    }
    d.part();
    d.polygon({{12, 104}, {50, 104}, {42, 120}, {20, 120}}, red, 2);
    d.polygon({{31, 98}, {31, 54}, {52, 94}}, cream, 2);
}

void inside_of_a_loaf(Drawing& d, const Moment& m) {
    const Color back = mix(crumb, crust, 0.35);
    // Goes 3 past the picture on all sides, so that its edge is not seen.
    d.box(-3, -3, m.width + 3, m.height + 3, back).detail();
    // Keeps the pores off the rim: a scatter of 0.5 gives 0.04 + 0.46, the middle of the width,
    // and one of 0 still leaves 4 percent.
    for (int i = 0; i < 26; ++i)
        d.ellipse({m.width * (0.04 + 0.92 * scatter(i, 91)), m.height * (0.05 + 0.9 * scatter(i, 92))},
                  10 + 16 * scatter(i, 93), 7 + 10 * scatter(i, 94), shaded(back, 0.07), 40 * scatter(i))
            .detail();
}

// What is baked

void loaf(Drawing& d, const Moment& m) {
    const double size = m.width;
    // The code of the name's last character, so the name must not be empty. It seeds four series,
    // salt to salt + 3: a name ending in 1 uses 49 to 52, one ending in 2 uses 50 to 53, each in
    // another role.
    const int salt = m.name.back();  // no two of its kinds are alike
    d.box(-3, -3, size + 3, size + 3, crumb).detail();
    // A block of exactly 40 still counts as small and gets 2 holes.
    const int holes = size > 40 ? 6 : 2;
    for (int i = 0; i < holes; ++i)
        d.ellipse({size * (0.14 + 0.72 * scatter(i, salt)), size * (0.14 + 0.72 * scatter(i, salt + 1))},
                  3 + 4 * scatter(i, salt + 2), 2 + 3 * scatter(i, salt + 3), mix(crumb, crust, 0.3),
                  20 * scatter(i))
            .detail();
    if (m.says("crumb3")) d.ellipse({size * 0.6, size * 0.36}, 6, 5, grape, 20).detail();
}

// What flies off torn dough, of any colour
void lump(Drawing& d, const Moment& m) {
    // All measures come from the width, depth and pores too, because one function serves the small
    // piece and the big one. A width of 64 gives a depth of about 7 and pores 4 by 2.9.
    const double size = m.width;
    d.blob({{size * 0.08, size * 0.5},
            {size * 0.2, size * 0.14},
            {size * 0.56, size * 0.06},
            {size * 0.92, size * 0.3},
            {size * 0.84, size * 0.8},
            {size * 0.4, size * 0.94}},
           crumb)
        .depth(size / 9);
    for (int i = 0; i < 4; ++i)
        d.ellipse({size * (0.3 + 0.4 * scatter(i, 95)), size * (0.3 + 0.4 * scatter(i, 96))}, size / 16,
                  size / 22, mix(crumb, crust, 0.5))
            .detail();
}

void bun(Drawing& d, const Moment&) {
    const Shape& whole = d.box(1, 3, 63, 63, crust, 18).depth(10);
    for (const double x : {18.0, 34.0, 50.0})
        d.line_to({x - 5, 12}, {x + 3, 28}, 2.6, crumb).detail().on(whole);
}

// It has risen in its sleep.
void risen(Drawing& d, const Moment& m) {
    // Only the top edge moves while the foot stays at 61, so the dough swells upwards. With the
    // wave at 1 the top goes from 4 to 2.8, and the mouth opens from 4 to 5.2 in the same breath.
    const double breath = 1.2 * m.wave();
    d.box(3, 4 - breath, 61, 61, dough, 18).depth(9);
    d.part();
    for (const double x : {22.0, 42.0})
        d.stroke(curve({{x - 5, 29}, {x, 33}, {x + 5, 29}}), {1.5}, bark).detail();
    d.ellipse({32, 44}, 4 + breath, 4 + breath, tan).detail();
    for (const double x : {13.0, 51.0}) d.ellipse({x, 40}, 5, 3, rose).detail().see_through(0.5);
}

void puff(Drawing& d, const Moment&) {
    // Layers are 13 high at a step of 12.5, so they overlap by half a pixel. The two remainders
    // shift the ends out of step: left edges go 1, 3, 1, 3, 1 and right edges 63, 61, 59, 63, 61.
    for (int i = 0; i < 5; ++i) {
        const double y = 7 + i * 12.5;
        d.box(1 + 2.0 * (i % 2), y - 6, 63 - 2.0 * (i % 3), y + 7, i % 2 ? crumb : crust, 6).depth(3);
        d.part();
    }
}

void jam(Drawing& d, const Moment&) {
    d.box(-3, -3, 67, 67, red).detail();
    for (int i = 0; i < 9; ++i)
        d.ellipse({6 + 52 * scatter(i, 31), 6 + 52 * scatter(i, 32)}, 2.4, 3.4, lemon, 360 * scatter(i))
            .detail();
    d.ellipse({20, 14}, 11, 4, rose, -20).detail();
}

void toast(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 1, crust, 14).depth(8);
    d.box(12, 14, m.width - 12, m.height - 10, crumb, 10).detail();
    // The pores keep 24 from top and bottom at any height, but their x from 18 to 46 is meant for
    // a slice 64 wide.
    for (int i = 0; i < 10; ++i)
        d.ellipse({18 + 28 * scatter(i, 41), 24 + (m.height - 48) * scatter(i, 42)}, 3, 2,
                  mix(crumb, crust, 0.4))
            .detail();
}

void plates(Drawing& d, const Moment& m) {
    // Stacked from the bottom up, so that a plate lies over the one below it. The sine shifts a
    // plate by 3 at most, and 32 - 3 - 29 is 0, so none leaves a picture 64 wide.
    for (int i = 0; i < 12; ++i) {
        const double y = m.height - 5 - i * 10.2, aside = 3 * std::sin(i * 1.7);
        d.ellipse({32 + aside, y}, 29, 6, i % 3 == 1 ? sky : cream).depth(3);
        d.part();
    }
}

// As large as its room, and painted over the walls that it is made of. One cell is 16 pixels here.
void doughnut(Drawing& d, const Moment&) {
    constexpr double cell = 16;
    // Lets the outlines below be written in cells: at(40, 16) is the pixel 640, 256. The whole is
    // about 80 cells by 68.
    const auto at = [](double x, double y) { return Point{x * cell, y * cell}; };
    // round the outside, in to the hole, round that, and out again
    const Shape& whole = d.polygon({at(40, 0.3),  at(56, 0.3), at(79.7, 24), at(79.7, 56), at(68, 67.7),
                                    at(12, 67.7), at(0.3, 56), at(0.3, 24),  at(24, 0.3),  at(40, 0.3),
                                    at(40, 26),   at(32, 26),  at(26, 32),   at(26, 40),   at(57, 40),
                                    at(57, 35),   at(54, 35),  at(54, 32),   at(48, 26),   at(40, 26)},
                                   crust)
                             .detail();
    // Follows the crust's outline along the top and round the upper part of the hole, and then
    // hangs down on the right in drips, as low as y 46. The shared corners have to move together
    // with those of the crust.
    d.polygon({at(40, 0.3), at(56, 0.3), at(79.7, 24), at(79.7, 33),  at(77, 40),  at(74, 35),  at(70, 46),
               at(66, 37),  at(61, 41),  at(57, 35),   at(54, 35),    at(54, 32),  at(48, 26),  at(40, 26),
               at(32, 26),  at(26, 32),  at(25, 33.8), at(0.3, 33.8), at(0.3, 24), at(24, 0.3), at(40, 0.3)},
              icing, 30)
        .detail()
        .on(whole);
    // Larger than the hole itself, which spans x 26 to 57 and y 26 to 40, so nothing scattered
    // lands on its edge.
    const auto in_hole = [](Point spot) { return spot.x > 22 && spot.x < 61 && spot.y > 22 && spot.y < 42; };
    // Adds the distances to the nearest side and to the nearest of top and bottom. The upper
    // corners are cut by 24 cells and the lower ones by 12, and the extra 12 makes up for that, so
    // 24 is about the edge at all four. With a limit of 28 the spot 10, 12 is cut off, since 22 is
    // less, while 10, 60 gives 30 and stays.
    const auto is_cut_off = [](Point spot, double from) {  // at its corners
        return std::min(spot.x, 80 - spot.x) + std::min(spot.y, 68 - spot.y + 12) < from;
    };
    for (int i = 0; i < 200; ++i) {  // the dough is browned unevenly
        const Point spot{80 * scatter(i, 104), 36 + 31 * scatter(i, 105)};
        // The last test leaves out the right side down to y 46, where the icing hangs: these spots
        // are drawn after it and would lie on top of it.
        if (!in_hole(spot) && !is_cut_off(spot, 18) && spot.x > 2 && spot.x < 78 &&
            (spot.y > 46 || spot.x < 55))
            d.ellipse(at(spot.x, spot.y), 10 + 26 * scatter(i, 106), 6 + 10 * scatter(i, 107),
                      shaded(crust, 0.12))
                .detail()
                .on(whole)
                .see_through(0.5);
    }
    d.stroke({at(2, 58), at(13, 66.4), at(67, 66.4), at(78, 57)}, {20}, shaded(crust, 0.25))
        .detail()
        .on(whole)
        .see_through(0.5);
    d.stroke({at(41, 2), at(25, 2), at(3, 24.5)}, {9}, cream).detail().on(whole).see_through(0.5);
    const Color colors[] = {lemon, sky, mint, cream, red};
    for (int i = 0; i < 330; ++i) {
        const Point spot{80 * scatter(i, 101), 33 * scatter(i, 102)};
        // Leaves room for the eyes, which are painted around 40, 16 at the end.
        const bool in_face = spot.x > 24 && spot.x < 56 && spot.y > 8 && spot.y < 23;
        // Skipped tries still use up their i, so changing one of these tests does not move or
        // recolour the sprinkles that remain.
        if (in_hole(spot) || in_face || is_cut_off(spot, 28) || spot.x < 3 || spot.x > 77 || spot.y < 2)
            continue;
        const Point middle = at(spot.x, spot.y), along = towards(360 * scatter(i, 103)) * 11;
        // The shadow first, 2 to the right and 4 down, then the sprinkle over it, 22 pixels long
        // as along reaches 11 either way.
        d.line_to(middle - along + Point{2, 4}, middle + along + Point{2, 4}, 5, shaded(icing, 0.2))
            .detail()
            .on(whole);
        d.line_to(middle - along, middle + along, 5, colors[i % 5]).detail().on(whole);
    }
    // The outlines are stroked apart from the shape, because its path runs down to the hole and
    // back at x 40, and that seam must not get a line.
    d.stroke({at(24, 0.2), at(56, 0.2), at(79.8, 24), at(79.8, 56), at(68, 67.8), at(12, 67.8), at(0.2, 56),
              at(0.2, 24), at(24, 0.2)},
             {2.4}, ink)
        .detail();
    // Together with the stroke below this leaves the sides of the hole without a line, on the left
    // from y 34 to 40 and on the right from 35 to 40.
    d.stroke({at(26, 34), at(26, 32), at(32, 26), at(48, 26), at(54, 32), at(54, 35), at(57, 35)}, {2.4}, ink)
        .detail();
    d.stroke({at(26, 40), at(57, 40)}, {2.4}, ink).detail();
    d.part();
    paint_eyes(d, at(40, 16), 190, 72, {0.2, 0.8});  // looks at who is about to run into its mouth
}

// What hangs off it, and lies around it
void drip(Drawing& d, const Moment& m) {
    // Begins 20 above the picture and 16 outside it at both sides, so only the hanging end shows.
    // The upper corners are at y 60 and the lower ones count from the foot, so the height must be
    // well over 130 to keep them in order.
    d.blob({{-16, -20},
            {4, 60},
            {10, m.height - 60},
            {m.width / 2, m.height - 4},
            {m.width - 10, m.height - 70},
            {m.width - 4, 60},
            {m.width + 16, -20}},
           icing)
        .depth(14);
    d.ellipse({46, m.height - 96}, 10, 30, cream).detail().see_through(0.6);
}

void strawberry(Drawing& d, const Moment& m) {
    if (m.says("jelly")) d.box(1, 1, 95, 95, rose, 8).depth(8);  // to stand on
    d.part();
    d.blob({{48, 94}, {8, 54}, {14, 18}, {48, 16}, {82, 18}, {88, 54}}, red).depth(12);
    // The first seed is spelled out as a Point because the type of the list is deduced from it;
    // bare braces would give none.
    for (const Point seed : {Point{30, 40}, {50, 34}, {68, 44}, {38, 60}, {58, 62}, {48, 78}})
        d.ellipse(seed, 2.6, 4, lemon).detail();
    d.part();
    d.polygon({{16, 14}, {36, 12}, {48, 2}, {60, 12}, {80, 14}, {62, 24}, {48, 20}, {34, 24}}, leaf, 3)
        .depth(4);
}

// A stick of rock, to run up. What it says goes all the way through.
void stick_of_rock(Drawing& d, const Moment& m) {
    // Runs 20 past the foot of the picture, so the rounded lower end is out of sight.
    const Shape& stick = d.box(2, 2, m.width - 2, m.height + 20, cream, 10).depth(18);
    // Bands 56 high at a step of 132 leave 76 of cream between them. They climb 120 from left to
    // right, so the first starts at -160 to fill the upper left corner, where it comes in at y 16.
    for (double y = -160; y < m.height; y += 132)
        d.polygon({{-4, y + 120}, {m.width + 4, y}, {m.width + 4, y + 56}, {-4, y + 176}}, red, 0)
            .detail()
            .on(stick);
    // Half clear over the stripes, which stay visible under the letters.
    d.box(m.width * 0.3, 2, m.width * 0.7, m.height + 20, icing, 0).detail().on(stick).see_through(0.55);
    d.part();
    double y = 40;
    // Spaces take a step of 72 too. The first letter is centred at y 40 and the last at 40 + 11 *
    // 72 = 832, so a shorter stick loses the end of the phrase.
    for (const char* letter : {"T", "H", "I", "S", " ", "I", "S", " ", "R", "O", "C", "K"}) {
        paint_centred(d, letter, {m.width / 2, y}, 52, cream);
        y += 72;
    }
}

// The cake, by the block

void sponge(Drawing& d, const Moment& m) {
    // The frame picks the kind of block: odd ones are pink, and from 2 on there is a cherry. So 0
    // is plain, 1 pink, 2 plain with a cherry and 3 pink with one.
    const Color layer = m.frame % 2 ? mix(crumb, icing, 0.45) : crumb;
    d.box(-3, -3, 67, 67, layer).detail();
    d.box(-3, 44, 67, 56, cream).detail();
    // The cream's upper edge comes in and goes out at y 45, beyond both sides, so it runs on from
    // block to block.
    d.stroke(curve({{-4, 45}, {8, 41}, {20, 46}, {32, 42}, {44, 46}, {56, 41}, {68, 45}}), {4}, cream)
        .detail();
    if (m.frame > 1) d.circle({32, 49}, 7, red).detail();
    for (int i = 0; i < 6; ++i)
        d.ellipse({6 + 52 * scatter(i, 51 + m.frame), 5 + 30 * scatter(i, 52)}, 2.6, 1.8,
                  mix(layer, crust, 0.4))
            .detail();
}

void icing_on_top(Drawing& d, const Moment& m) {
    sponge(d, m);
    d.part();
    // Even frames give 30 and odd ones 38. The three drips then end at 30, 36 and 22, or at 38, 44
    // and 30, so neighbouring blocks need not look alike.
    const double drip = 30 + 8 * (m.frame % 2);
    d.blob({{-6, -8},
            {-6, 22},
            {6, drip},
            {16, 20},
            {26, 18},
            {36, drip + 6},
            {46, 20},
            {58, drip - 8},
            {70, 22},
            {70, -8}},
           icing)
        .depth(4);
    d.part();
    for (int i = 0; i < 5; ++i) {
        const Color colors[] = {lemon, sky, mint, cream, orange};
        const Point at{8 + 12.0 * i, 9 + 6 * scatter(i, 61 + m.frame)};
        d.line_to(at, at + towards(360 * scatter(i, 62)) * 4, 1.6, colors[i]).detail();
    }
}

void candle(Drawing& d, const Moment& m) {
    Moment base = m;
    // Sponge and icing choose their colours and drips by the frame, so the cake under the flame
    // would change with it if m were passed on.
    base.frame = 0;  // only the flame moves
    // Moves the cake down to y 96 and below, and the candle's foot at 100 sinks 4 into its icing.
    d.place = d.place.at({0, 96});
    icing_on_top(d, base);
    // Has to come before the candle, or that would be moved down as well. It goes back to the
    // default placement, not to whatever was set before.
    d.place = Placement{};
    d.part();
    const Shape& wax = d.box(24, 40, 40, 100, cream, 3).depth(4);
    for (int i = 0; i < 4; ++i)
        d.line_to({20, 56.0 + i * 14}, {44, 46.0 + i * 14}, 2.6, sky).detail().on(wax);
    d.line_to({32, 40}, {32, 32}, 1.4, bark);
    d.part();
    // Taken from m and not from base, and added to the tip alone, so the foot of the flame stays
    // on the wick.
    const double flicker = 3 * m.wave();
    d.blob({{32 + flicker, 4}, {41, 24}, {32, 35}, {23, 24}}, orange).flat();
    d.ellipse({32, 26}, 4, 6, lemon).detail();
}

// Marshmallows stand on each other in hot sauce. The topmost looks over the edge of the biscuit that it holds
// up for runners, a cell higher in each frame.
void bearer(Drawing& d, const Moment& m) {
    // With a height of 512 the edge is at 336 in frame 0 and at 304 in frame 1, and the head
    // starts 74 above it. Everything below hangs on these two values, so the whole figure rises
    // together.
    const double edge = m.height - 176 - 32.0 * m.frame, top = edge - 74;
    const Color colors[] = {dough, mix(cream, icing, 0.4), mix(cream, sky, 0.25)};
    // From the lowest to the topmost, so that the upper one lies over the one it stands on: 98
    // high at a step of 92, they overlap by 6. Those that start below the picture are skipped,
    // which is why a low frame shows fewer.
    for (int i = 5; i >= 0; --i) {
        const double y = top + i * 92, aside = i % 2 * 5.0;
        if (y > m.height) continue;
        d.box(44 + aside, y, 148 - aside, std::min(y + 98, m.height + 8), colors[(i + m.frame) % 3], 26)
            .depth(11);
        d.part();
    }
    paint_eyes(d, {96, top + 32}, 25, 15, {0, -0.9});
    d.stroke(curve({{84, top + 58}, {91, top + 54}, {99, top + 59}, {108, top + 55}}), {2.2}, bark).detail();
    for (const double x : {60.0, 132.0}) d.ellipse({x, top + 52}, 8, 5, red).detail().see_through(0.4);
    d.blob({{138, top + 6}, {145, top + 22}, {138, top + 28}, {131, top + 22}}, sky).detail();
    for (const double x : {22.0, 170.0}) {
        d.part();
        // The same colour as the topmost marshmallow, for which i is 0, so the arms are seen to be
        // its own.
        d.stroke(curve({{96, edge + 70}, {x, edge + 66}, {x, edge - 2}}), {9}, colors[m.frame % 3]);
    }
}

// The studio

void on_air(Drawing& d, const Moment& m) {
    const bool lit_up = m.frame == 0;
    for (const double x : {30.0, 130.0}) d.line_to({x, 0}, {x, 16}, 3, slate);
    d.part();
    d.box(4, 14, 156, 68, lit_up ? red : brick, 8).depth(6);
    const Color letters = lit_up ? lemon : mix(brick, cream, 0.3);
    // O N   A I R
    d.circle({28, 41}, 12, letters).detail();
    // The hole of the O is a smaller circle in the colour of the box; the two have to be changed
    // together.
    d.circle({28, 41}, 6, lit_up ? red : brick).detail();
    d.stroke({{47, 53}, {47, 29}, {61, 53}, {61, 29}}, {2.6}, letters).detail();
    d.stroke({{80, 53}, {90, 29}, {100, 53}}, {2.6}, letters).detail();
    d.line_to({84, 45}, {96, 45}, 2.2, letters).detail();
    d.line_to({110, 53}, {110, 29}, 2.6, letters).detail();
    d.stroke({{121, 53}, {121, 29}, {134, 31}, {134, 40}, {122, 42}, {136, 53}}, {2.6}, letters).detail();
}

void camera(Drawing& d, const Moment&) {
    for (const double x : {28.0, 64.0, 100.0}) d.line_to({64, 84}, {x, 140}, 4, slate);
    d.part();
    d.box(22, 34, 96, 84, night, 6).depth(8);
    d.part();
    d.polygon({{96, 48}, {122, 38}, {122, 80}, {96, 70}}, slate, 3);
    d.part();
    for (const double x : {42.0, 74.0}) d.circle({x, 20}, 17, slate).depth(5);
    d.circle({34, 46}, 4, red).detail();
}

// It hangs into the picture, as they do.
void microphone(Drawing& d, const Moment& m) {
    d.box(54, -8, 74, 130, slate, 3).depth(5);
    for (const double y : {40.0, 84.0}) d.box(48, y, 80, y + 9, night, 3).flat();
    d.part();
    const double top = 96, middle = m.width / 2, low = m.height - 4;
    std::vector<Point> fur;
    // A root that keeps its sign, which pushes a circle out towards a square. On the axes 1 and 0
    // stay as they are, but at 45 degrees 0.71 becomes 0.84.
    const auto square = [](double part) { return std::copysign(std::sqrt(std::abs(part)), part); };
    // Every other point is pulled in by 8 percent, which makes the tufts. The count has to stay
    // even, or two long points would meet where the ring closes.
    for (int i = 0; i < 56; ++i) {
        const Point way = towards(i * 360.0 / 56);
        const double reach = i % 2 ? 0.92 : 1.0;
        fur.push_back(
            {middle + square(way.x) * 60 * reach, (top + low) / 2 + square(way.y) * (low - top) / 2 * reach});
    }
    const Shape& pelt = d.polygon(fur, smoke, 2).depth(14);
    for (int i = 0; i < 40; ++i) {
        // Hairs start at least 36 above the foot and are 13 long, so they end inside the fur.
        const Point at{middle + 80 * (scatter(i, 81) - 0.5), top + 24 + (low - top - 60) * scatter(i, 82)};
        d.line_to(at, at + Point{3, 13}, 2, steel).detail().on(pelt);
    }
    d.part();
    paint_eyes(d, {middle, top + 76}, 22, 20, {0.2, 0.9});
}

void spotlight(Drawing& d, const Moment&) {
    d.line_to({32, 0}, {32, 26}, 3, slate);
    d.part();
    d.polygon({{20, 24}, {44, 24}, {56, 66}, {8, 66}}, night, 5).depth(6);
    d.ellipse({32, 67}, 22, 7, lemon).flat();
}

// The kitchen

void mixer(Drawing& d, const Moment&) {
    d.box(14, 172, 146, 190, teal, 8).depth(5);
    d.box(108, 50, 142, 176, teal, 8).depth(6);
    d.part();
    d.box(14, 22, 148, 66, teal, 20).depth(8);
    d.part();
    // The whisk reaches down to 126, and the bowl, drawn after it from 104 on, hides its end.
    d.stroke(curve({{44, 66}, {30, 100}, {44, 126}, {58, 100}, {44, 66}}), {2}, steel).flat();
    d.part();
    d.polygon({{8, 104}, {88, 104}, {72, 170}, {24, 170}}, smoke, 8).depth(8);
    d.blob({{14, 106}, {30, 92}, {48, 100}, {66, 90}, {84, 106}}, dough).flat();
}

void teapot(Drawing& d, const Moment&) {
    d.stroke(curve({{112, 44}, {128, 46}, {126, 80}, {108, 86}}), {5}, icing);
    // Three widths for three points, 10 at the pot and 5 at the mouth. Spout and handle go in
    // before the body, which covers their roots.
    d.stroke({{40, 80}, {18, 62}, {8, 38}}, {10, 7, 5}, icing);
    d.part();
    d.ellipse({74, 70}, 45, 39, icing).depth(12);
    d.part();
    d.ellipse({74, 32}, 24, 8, cream);
    d.circle({74, 20}, 8, cream);
    for (const double x : {52.0, 74.0, 96.0}) d.circle({x, 76}, 6, cream).detail();
}

void cake_stand(Drawing& d, const Moment&) {
    d.line_to({72, 156}, {72, 30}, 5, honey);
    d.ellipse({72, 154}, 34, 6, honey);
    d.part();
    for (int i = 0; i < 3; ++i) {
        // From the lowest plate up: y 118, 78 and 38 with half widths 66, 50 and 34. The cakes
        // stand at 0.55 of that to either side, so they draw together with the plate.
        const double y = 118 - i * 40.0, wide = 66 - i * 16.0;
        d.ellipse({72, y}, wide, 7, cream).depth(3);
        d.part();
        for (int k = -1; k <= 1; ++k) {
            const double x = 72 + k * wide * 0.55;
            d.polygon({{x - 9, y - 12}, {x + 9, y - 12}, {x + 6, y - 1}, {x - 6, y - 1}}, k ? sky : icing, 2);
            d.circle({x, y - 15}, 9, k ? icing : cream);
            d.part();
        }
    }
}

void lollies(Drawing& d, const Moment&) {
    const Color colors[] = {red, sky, honey};
    for (int i = 0; i < 3; ++i) {
        const Point middle{22 + i * 26.0, 34 + 26.0 * (i % 2)};
        d.line_to(middle, {40 + i * 8.0, 142}, 2.6, cream);
        d.part();
        d.circle(middle, 20, colors[i]).depth(5);
        std::vector<Point> spiral;
        // The angle grows by 32 degrees and the radius by 0.66 at a step. The last of them is at
        // 800 degrees, a little over two turns, and 16.5 out, within the lolly's 20.
        for (int turn = 0; turn < 26; ++turn) spiral.push_back(middle + towards(turn * 32) * (turn * 0.66));
        d.stroke(spiral, {2}, cream).detail();
        d.part();
    }
}

void balloons(Drawing& d, const Moment& m) {
    const Color colors[] = {red, sky, honey};
    for (int i = 0; i < 3; ++i) {
        // Each balloon sways with a phase of its own, while the strings all end at the fixed point
        // 48, 172.
        const Point middle{24 + i * 24.0 + 2 * m.wave(1, i * 0.3), 32 + 28.0 * (i % 2)};
        d.line_to(middle, {48, 172}, 1, bark);
        d.part();
        d.ellipse(middle, 18, 23, colors[i]).depth(6);
        d.ellipse(middle - Point{6, 9}, 4, 6, cream, 20).detail().see_through(0.7);
        d.part();
    }
}

// The wall between the halves of the kitchen: in at one of its ears, out at the other
void big_oven(Drawing& d, const Moment&) {
    d.box(6, 6, 442, 986, cream, 24).depth(22);
    d.part();
    d.box(30, 40, 418, 190, slate, 16).depth(8);
    d.part();
    paint_eyes(d, {224, 112}, 150, 46, {0, 0.8});
    d.part();
    d.box(44, 300, 404, 640, slate, 26).depth(12);
    d.part();
    d.box(76, 336, 372, 604, orange, 16).fade(honey).flat();
    for (const double y : {430.0, 520.0}) d.line_to({78, y}, {370, y}, 5, brick).detail();
    // The loaves end 2 above the bars at 430 and 520, so both loops have to use the same heights.
    for (const double y : {430.0, 520.0})
        for (const double x : {130.0, 224.0, 318.0})
            d.blob({{x - 38, y - 2}, {x - 28, y - 40}, {x + 28, y - 40}, {x + 38, y - 2}}, crust).detail();
    // The tips of the flames repeat in threes, at 556, 570 and 584.
    for (int i = 0; i < 9; ++i)
        d.blob({{86 + i * 32.0, 602}, {102 + i * 32.0, 556 + 14.0 * (i % 3)}, {118 + i * 32.0, 602}}, red)
            .detail();
    d.part();
    d.box(110, 236, 338, 262, smoke, 12).depth(5);
    for (const double x : {110.0, 186.0, 262.0, 338.0}) {
        d.part();
        d.circle({x, 720}, 26, red).depth(6);
        d.line_to({x, 720}, {x + 10, 700}, 4, cream).detail();
    }
    d.part();
    d.box(44, 790, 404, 950, slate, 16).depth(8);
}

// One string can hold several names with a space between them, as for lump. The unnamed namespace
// keeps this table apart from those of the same name in the neighbouring files.
const Table<Motif> pictures{
    {"demozero_flat_desert", desert},
    {"demozero_flat_sea", sea_view},
    {"demozero_view_loaf", inside_of_a_loaf},
    {"demozero_plates", plates},
    {"demozero_toast", toast},
    {"demozero_crumb", loaf},
    {"demozero_crust", bun},
    {"demozero_risen", risen},
    {"demozero_puff", puff},
    {"demozero_bearer", bearer},
    {"spr_doughblockdead spr_bigdoughblockdead", lump},
    {"demozero_jam", jam},
    {"demozero_doughnut", doughnut},
    {"demozero_drip", drip},
    {"demozero_strawberry", strawberry},
    {"demozero_rock", stick_of_rock},
    {"demozero_sponge", sponge},
    {"demozero_icing", icing_on_top},
    {"demozero_candle", candle},
    {"demozero_onair", on_air},
    {"demozero_camera", camera},
    {"demozero_mixer", mixer},
    {"demozero_teapot", teapot},
    {"demozero_cakestand", cake_stand},
    {"demozero_lollies", lollies},
    {"demozero_balloons", balloons},
    {"demozero_spotlight", spotlight},
    {"demozero_microphone", microphone},
    {"demozero_bigoven", big_oven},
};

}  // namespace

}  // namespace art
