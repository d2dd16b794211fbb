/*
 * Paints places in layers: a sky, and before it a far and a near skyline, each a sprite of its
 * own. paint_background() finds the look that belongs to the name, recolours it for the escape and
 * reads from the name's ending which layer is wanted. paint_skyline() then picks one of the shape
 * functions from the table by look.shapes. These share a scheme: they divide the width into slots,
 * shift and size what stands in each by scatter(), and draw it inside around(). through_gate()
 * paints the same layers, smaller, as the frames of one sprite.
 */
#include "game/stand_ins/art/backgrounds.h"

#include "game/common/looks.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

// Backgrounds stay pale and soft: no outlines, little contrast, so that what matters is in front.

void hill(Drawing& d, double x, double foot, double wide, double high, Color color) {
    // y grows downwards, and wide is half the width. With x 200, foot 540, wide 100 and high 50
    // the hill runs from 100 to 300, has its crest at 210, 490 and goes down to 600, so that its
    // lower corners stay out of sight when foot is the lower edge.
    d.blob({{x - wide, foot + 60},
            {x - wide * 0.8, foot - high * 0.2},
            {x - wide * 0.3, foot - high * 0.9},
            {x + wide * 0.1, foot - high},
            {x + wide * 0.55, foot - high * 0.6},
            {x + wide, foot + 60}},
           color)
        .fade(lit(color, 0.25))
        .detail();
}

void town(Drawing& d, double width, double height, bool near, Color color) {
    // Fewer houses mean wider slots, which makes the near ones larger: 960 pixels give slots of
    // about 107 near and 74 far.
    int houses = near ? 9 : 13;
    for (int i = 0; i < houses; ++i) {
        // The second argument of scatter() tells the uses apart, so that place, width and height
        // of a house vary independently. On a height of 540, near roofs start at about 389, and
        // scatter lifts them by up to a fifth of the height per unit.
        double x = width * (i + 0.5 * scatter(i, 1)) / houses,
               wide = width / houses * (0.62 + 0.3 * scatter(i, 2)),
               top = height * (near ? 0.72 : 0.6) - scatter(i, 3) * height * 0.2;
        Color wall = mix(color, night, 0.12 * scatter(i, 4));
        around(d, width, [&] {
            // Goes 9 below the picture, as most walls here do, so that no lower edge shows.
            d.box(x, top, x + wide, height + 9, wall).fade(lit(wall, 0.18)).detail();
            // Roofs: a spire, an onion or a gable.
            double mid = x + wide / 2, tall = wide * (0.5 + 0.5 * scatter(i, 5));
            // The number of the house picks the roof, so houses next to each other in the row
            // never have the same one.
            if (i % 3 == 0)
                d.polygon({{x - 6, top + 2}, {mid, top - tall * 1.4}, {x + wide + 6, top + 2}},
                          shaded(wall, 0.16))
                    .detail();
            if (i % 3 == 1)
                d.blob({{x - 3, top + 3},
                        {x + 2, top - wide * 0.34},
                        {mid, top - wide * 0.62},
                        {mid, top - wide * 0.95},
                        {mid + 1, top - wide * 0.62},
                        {x + wide - 2, top - wide * 0.34},
                        {x + wide + 3, top + 3}},
                       shaded(wall, 0.16))
                    .detail();
            if (i % 3 == 2)
                d.polygon({{x - 5, top + 2},
                           {x + wide * 0.2, top - tall * 0.6},
                           {x + wide * 0.8, top - tall * 0.6},
                           {x + wide + 5, top + 2}},
                          shaded(wall, 0.16))
                    .detail();
            // Six places in two columns and three rows: k % 2 is the column and k / 2, in whole
            // numbers, the row. Place 5 is in the right column, 86 below the top of the wall.
            for (int k = 0; k < 6; ++k) {
                // A window left out is a dark one. The factor 7 is larger than the six places, so
                // no two houses share a number and light up alike.
                if (scatter(i * 7 + k, 6) < 0.45) continue;
                double wx = x + wide * (0.28 + 0.42 * (k % 2)), wy = top + 18 + 34 * (k / 2);
                d.box(wx - 4, wy - 7, wx + 4, wy + 6, lemon, 4).detail().see_through(near ? 0.75 : 0.5);
            }
        });
    }
}

void meadow(Drawing& d, double width, double height, bool near, Color color) {
    int hills = near ? 4 : 5;
    for (int i = 0; i < hills; ++i) {
        double x = width * (i + 0.4 * scatter(i, 1)) / hills;
        around(d, width, [&] {
            // Each hill reaches 1.05 slots to both sides, so it overlaps its neighbours and leaves
            // no gap. Far hills are higher, 0.42 of the height against 0.24, and so show above the
            // near ones.
            hill(d, x, height, width / hills * 1.05,
                 height * (near ? 0.24 : 0.42) * (0.75 + 0.4 * scatter(i, 2)),
                 mix(color, teal, 0.12 * (i % 2)));
        });
    }
    int trees = near ? 11 : 9;
    for (int i = 0; i < trees; ++i) {
        // The foot of a tree lies inside the hills, which are painted first: at 0.9 of the height
        // or a little lower when near, at 0.78 when far.
        double x = width * (i + 0.7 * scatter(i, 3)) / trees,
               size = (near ? 34 : 20) * (0.75 + 0.5 * scatter(i, 4)),
               foot = height * (near ? 0.9 : 0.78) + 20 * scatter(i, 5);
        Color crown = shaded(color, 0.14);
        around(d, width, [&] {
            d.line_to({x, foot}, {x, foot - size * 1.4}, size * 0.12, shaded(crown, 0.2)).detail();
            if (i % 2) {
                d.circle({x, foot - size * 2}, size, crown).detail();
                d.circle({x - size * 0.25, foot - size * 2.3}, size * 0.6, lit(crown, 0.14)).detail();
            } else {
                // Three triangles from the bottom up, each narrower and painted over the one
                // before. For a size of 100 they are 90, 70 and 50 wide to each side, and their
                // tips are 200, 270 and 340 above the foot.
                for (int k = 0; k < 3; ++k)
                    d.polygon({{x - size * (0.9 - k * 0.2), foot - size * (0.9 + k * 0.7)},
                               {x, foot - size * (2 + k * 0.7)},
                               {x + size * (0.9 - k * 0.2), foot - size * (0.9 + k * 0.7)}},
                              k == 1 ? lit(crown, 0.08) : crown, 2)
                        .detail();
            }
        });
    }
}

void factory(Drawing& d, double width, double height, bool near, Color color) {
    int halls = near ? 6 : 9;
    for (int i = 0; i < halls; ++i) {
        double x = width * (i + 0.3 * scatter(i, 1)) / halls, wide = width / halls,
               top = height * (near ? 0.74 : 0.62) - scatter(i, 2) * height * 0.08;
        Color wall = mix(color, night, 0.14 * scatter(i, 3));
        around(d, width, [&] {
            // The chimney and the roof come before the hall, whose wall then hides their lower
            // ends, 4 and 2 below its top.
            double stack = x + wide * 0.3, high = height * (0.14 + 0.16 * scatter(i, 4));
            d.polygon({{stack - 12, top + 4},
                       {stack - 8, top - high},
                       {stack + 8, top - high},
                       {stack + 12, top + 4}},
                      shaded(wall, 0.1))
                .detail();
            d.box(stack - 11, top - high - 7, stack + 11, top - high + 3, shaded(wall, 0.22), 2).detail();
            // Each puff is further right, higher and larger than the last: the fourth is 53 beside
            // the middle of the chimney, 59 above its upper end and has a radius of 24.
            for (int k = 0; k < 4; ++k)
                d.circle({stack + 8 + k * 15, top - high - 20 - k * 13}, 9 + k * 5, cream)
                    .detail()
                    .soft(3)
                    .see_through(0.22);
            // A saw-tooth roof: each of the three teeth is upright on the left and slopes down to
            // the foot of the next.
            for (int k = 0; k < 3; ++k)
                d.polygon({{x + wide * k / 3, top + 2},
                           {x + wide * k / 3, top - 26},
                           {x + wide * (k + 1) / 3, top + 2}},
                          shaded(wall, 0.14))
                    .detail();
            d.box(x - 2, top, x + wide + 2, height + 9, wall).fade(lit(wall, 0.15)).detail();
            for (int k = 0; k < 4; ++k)
                d.box(x + wide * (0.1 + 0.22 * k), top + 22, x + wide * (0.22 + 0.22 * k), top + 42, honey, 2)
                    .detail()
                    .see_through(0.5);
        });
    }
}

// A hall after a party that nobody has cleared away: columns, garlands between them, and balloons that have
// sunk
void party(Drawing& d, double width, double height, bool near, Color color) {
    const int columns = near ? 3 : 5;
    // hangs is the height at which the garlands are tied, and the upper ring of each column lies
    // 14 above it, so ring and garland meet.
    const double apart = width / columns, wide = near ? 46 : 26, hangs = height * (near ? 0.2 : 0.34);
    for (int i = 0; i < columns; ++i) {
        const double x = apart * (i + 0.5);
        around(d, width, [&] {
            d.box(x - wide / 2, -9, x + wide / 2, height + 9, color).fade(shaded(color, 0.15)).detail();
            for (const double y : {hangs - 14, height * 0.94})
                d.box(x - wide * 0.7, y, x + wide * 0.7, y + 14, lit(color, 0.15), 2).detail();
            std::vector<Point> garland;
            for (int k = 0; k <= 8; ++k) {
                // 4 * share * (1 - share) is 0 at both columns and 1 halfway. With columns 320
                // apart an even garland sags 70 pixels in the middle and an odd one 102.
                const double share = k / 8.0, sags = 4 * share * (1 - share) * apart * (0.22 + 0.1 * (i % 2));
                garland.push_back({x + apart * share, hangs + sags});
            }
            d.stroke(garland, {2}, lit(color, 0.2)).detail();
            // The first and the last point are left out: there the garland is tied to a column,
            // and no flag hangs.
            for (int k = 1; k < 8; ++k) {
                const Point tip = garland[std::size_t(k)];
                d.polygon({tip + Point{-9, 0}, tip + Point{9, 0}, tip + Point{0, 20}},
                          mix(color, k % 2 ? rose : lemon, 0.35))
                    .detail();
            }
        });
    }
    for (int i = 0; i < (near ? 7 : 5); ++i) {
        const double size = (near ? 24 : 14) * (0.7 + 0.5 * scatter(i, 1));
        // Taking off size places the lower end of the balloon, not its middle, at 0.88 of the
        // height or above. So large ones sink no deeper than small ones.
        const Point balloon{width * (i + 0.7 * scatter(i, 2)) / (near ? 7 : 5),
                            height * (0.88 - 0.2 * scatter(i, 3)) - size};
        around(d, width, [&] {
            // The string starts in the middle of the balloon and has to be painted first, so that
            // the balloon covers that end.
            d.stroke(curve({balloon, balloon + Point{5, size * 1.6}, {balloon.x - 4, height}}), {1},
                     shaded(color))
                .detail();
            // The tilt goes through -12, 0 and 12 degrees.
            d.ellipse(balloon, size * 0.85, size, mix(color, i % 2 ? rose : teal, 0.3), 12 * (i % 3 - 1))
                .detail();
            d.ellipse(balloon - Point{size * 0.3, size * 0.35}, size * 0.16, size * 0.28, lit(color, 0.5), 20)
                .detail();
        });
    }
}

// Towers with battlements, and walls between them
void castle(Drawing& d, double width, double height, bool near, Color color) {
    const int towers = near ? 5 : 8;
    for (int i = 0; i < towers; ++i) {
        const double x = width * (i + 0.3 * scatter(i, 1)) / towers,
                     wide = width / towers * (0.3 + 0.2 * scatter(i, 2)),
                     top = height * (near ? 0.66 : 0.5) - scatter(i, 3) * height * 0.16,
                     wall_top = height * (near ? 0.84 : 0.72);
        const Color stone = mix(color, night, 0.1 * scatter(i, 4));
        // A tooth and a gap of the same width take turns, and a tooth that would stick out by more
        // than 1 is left off. From 0 to 100 with teeth of 10 there are five, the last from 80 to
        // 90.
        const auto battlements = [&](double from, double to, double y, double tooth) {
            for (double at = from; at + tooth <= to + 1; at += tooth * 2)
                d.box(at, y - tooth * 0.9, at + tooth, y + 2, stone).detail();
        };
        around(d, width, [&] {
            // The wall comes before its tower, which stands in front of it and rises above it.
            d.box(x, wall_top, x + width / towers + 2, height + 9, shaded(stone, 0.06)).detail();
            battlements(x, x + width / towers, wall_top, 9);
            d.box(x, top, x + wide, height + 9, stone).fade(lit(stone, 0.18)).detail();
            d.box(x - 5, top - 4, x + wide + 5, top + 16, shaded(stone, 0.1)).detail();
            battlements(x - 5, x + wide + 5, top - 4, 10);
            d.box(x + wide * 0.42, top + 40, x + wide * 0.58, top + 66, lemon, 5).detail().see_through(0.5);
            if (i % 2)
                d.polygon({{x + wide / 2, top - 60}, {x + wide / 2, top - 38}, {x + wide / 2 + 30, top - 49}},
                          shaded(color, 0.2))
                    .detail();
            if (i % 2)
                d.line_to({x + wide / 2, top - 62}, {x + wide / 2, top - 4}, 1.5, shaded(color, 0.2))
                    .detail();
        });
    }
}

// Of temples that nobody has swept for long: some stand, some are broken
void columns(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 8 : 12;
    for (int i = 0; i < count; ++i) {
        const double apart = width / count, x = apart * (i + 0.2 * scatter(i, 1)), thick = apart * 0.3;
        const bool broken = scatter(i, 2) < 0.35;
        // Broken columns end lower, which means a larger y. Near, on a height of 540, a whole one
        // reaches up to 324, and a broken one with a scatter of 0.5 ends at 432.
        const double roof = height * (near ? 0.6 : 0.46),
                     top = broken ? roof + height * (0.1 + 0.2 * scatter(i, 3)) : roof;
        const Color stone = mix(color, cream, 0.12 * scatter(i, 4));
        around(d, width, [&] {
            // Only a whole column carries a beam and a capital, so a broken one leaves a hole in
            // the row of beams.
            if (!broken)
                d.box(x - thick * 0.8, roof - 34, x + apart * 0.8, roof - 12, shaded(stone, 0.08), 2)
                    .detail();
            if (!broken)
                d.box(x - thick * 0.7, top - 14, x + thick * 1.7, top + 4, shaded(stone, 0.14), 3).detail();
            d.box(x, top, x + thick, height + 9, stone, broken ? 5 : 0).fade(lit(stone, 0.2)).detail();
            for (double flute : {0.25, 0.5, 0.75})
                d.line_to({x + thick * flute, top + 8}, {x + thick * flute, height}, 1.2, shaded(stone, 0.1))
                    .detail();
            d.box(x - thick * 0.35, height * 0.93, x + thick * 1.35, height + 9, shaded(stone, 0.14), 2)
                .detail();
        });
    }
}

void dunes(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 4 : 5;
    for (int i = 0; i < count; ++i) {
        const double x = width * (i + 0.4 * scatter(i, 1)) / count;
        around(d, width, [&] {
            hill(d, x, height, width / count * 1.2,
                 height * (near ? 0.16 : 0.3) * (0.7 + 0.5 * scatter(i, 2)),
                 mix(color, honey, 0.2 * (i % 2)));
        });
    }
    // Three more cacti than dunes, so that they don't stand in step with the crests. They come
    // second and stand in front of the sand.
    for (int i = 0; i < count + 3; ++i) {  // cacti
        const double x = width * (i + 0.6 * scatter(i, 3)) / (count + 3),
                     size = (near ? 40 : 24) * (0.7 + 0.6 * scatter(i, 4)),
                     foot = height * (near ? 0.95 : 0.82);
        const Color green = shaded(color, 0.2);
        around(d, width, [&] {
            d.line_to({x, foot}, {x, foot - size * 2}, size * 0.2, green).detail();
            // An arm goes out sideways and then up. For a size of 40 the stem is 80 high; this arm
            // leaves it at 32 and ends 24 to the right at 60. The left one, on odd cacti, starts
            // and ends a little higher.
            d.stroke({{x, foot - size * 0.8},
                      {x + size * 0.6, foot - size * 0.9},
                      {x + size * 0.6, foot - size * 1.5}},
                     {size * 0.13, size * 0.13, size * 0.13}, green)
                .detail();
            if (i % 2)
                d.stroke({{x, foot - size},
                          {x - size * 0.55, foot - size * 1.1},
                          {x - size * 0.55, foot - size * 1.6}},
                         {size * 0.12, size * 0.12, size * 0.12}, green)
                    .detail();
        });
    }
}

void peaks(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 5 : 7;
    for (int i = 0; i < count; ++i) {
        // rise is how far the slope falls for each pixel sideways. The snow needs it to follow the
        // sides of the mountain: with height 540, top 340 and half 100 it is 2, and the cap of 30
        // has its corners 60 below the top.
        const double x = width * (i + 0.5 * scatter(i, 1)) / count,
                     half = width / count * (0.75 + 0.4 * scatter(i, 2)),
                     top = height * (near ? 0.66 : 0.44) - scatter(i, 3) * height * 0.16, cap = half * 0.3,
                     rise = (height - top) / half;
        around(d, width, [&] {
            d.polygon({{x - half, height + 9}, {x, top}, {x + half, height + 9}},
                      mix(color, night, 0.1 * scatter(i, 4)))
                .fade(lit(color, 0.25))
                .detail();
            // Between the corners the lower edge jumps between 0.75 and 1.1 of the cap's depth,
            // which makes the snow ragged.
            d.polygon({{x, top},
                       {x + cap, top + cap * rise},
                       {x + cap * 0.4, top + cap * rise * 0.75},
                       {x, top + cap * rise * 1.1},
                       {x - cap * 0.45, top + cap * rise * 0.8},
                       {x - cap, top + cap * rise}},
                      lit(color, 0.7))
                .detail();
        });
    }
}

// Waves, and sails between them
void sea_view(Drawing& d, double width, double height, bool near, Color color) {
    // The waterline. Ships and waves are both placed from it, so they stay together when it moves.
    const double level = height * (near ? 0.86 : 0.74);
    for (int i = 0; i < (near ? 2 : 4); ++i) {
        const double x = width * (i + 0.2 + 0.5 * scatter(i, 1)) / (near ? 2 : 4),
                     size = (near ? 70 : 36) * (0.8 + 0.4 * scatter(i, 2));
        around(d, width, [&] {
            d.line_to({x, level}, {x, level - size * 2.1}, size * 0.04, shaded(color, 0.3)).detail();
            d.polygon(
                 {{x + 3, level - size * 2}, {x + size, level - size * 0.5}, {x + 3, level - size * 0.5}},
                 lit(color, 0.6))
                .detail();
            d.polygon({{x - 3, level - size * 1.8},
                       {x - size * 0.7, level - size * 0.5},
                       {x - 3, level - size * 0.5}},
                      lit(color, 0.45))
                .detail();
            // The hull ends 8 below the waterline. The waves come later and cover that edge, so
            // the order of the two loops matters.
            d.polygon({{x - size, level - size * 0.35},
                       {x + size * 1.2, level - size * 0.35},
                       {x + size * 0.8, level + 8},
                       {x - size * 0.7, level + 8}},
                      shaded(color, 0.2))
                .detail();
        });
    }
    constexpr int waves = 16;
    // Each row lies 20 lower and is shifted by a third of a wave, so crests don't stand above each
    // other. A wave reaches 0.62 of a slot to both sides and overlaps the next.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < waves; ++i) {
            const double x = width * (i + row * 0.33) / waves, y = level + row * 20;
            around(d, width, [&] {
                d.ellipse({x, y + 16}, width / waves * 0.62, 17, mix(color, sea, 0.1 * row)).detail();
            });
        }
    // Starts at the middle of the last row, 40 + 16 below the waterline, and fills everything
    // under it with that row's colour.
    d.box(-9, level + 56, width + 9, height + 9, mix(color, sea, 0.2)).fade(lit(color, 0.2)).detail();
}

// Indoors: pipes along a wall, with wheels to turn
void pipes(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 5 : 8;
    for (int i = 0; i < count; ++i) {
        // The pipe comes down at x, turns at the height bend and goes on down at to. Both ends lie
        // 20 outside the picture, so neither is seen.
        const double x = width * (i + 0.5 * scatter(i, 1)) / count,
                     thick = (near ? 26 : 15) * (0.8 + 0.5 * scatter(i, 2)),
                     bend = height * (0.35 + 0.45 * scatter(i, 3)),
                     to = x + width / count * (0.8 + scatter(i, 4));
        const Color metal = mix(color, night, 0.14 * scatter(i, 5));
        around(d, width, [&] {
            d.stroke({{x, -20}, {x, bend}, {to, bend}, {to, height + 20}}, {thick, thick, thick, thick},
                     metal)
                .detail();
            // As parts of bend, the two clamps stay on the upper stretch, however long it is.
            for (double y : {bend * 0.3, bend * 0.7})
                d.box(x - thick * 1.3, y - 7, x + thick * 1.3, y + 7, shaded(metal, 0.14), 3).detail();
            d.line_to({x - thick * 0.4, -20}, {x - thick * 0.4, bend}, thick * 0.14, lit(metal, 0.25))
                .detail();
            // A wheel in the middle of the level stretch, on odd pipes. The smaller circle in the
            // colour of the pipe turns the disc into a ring.
            if (i % 2) d.circle({(x + to) / 2, bend}, thick * 1.5, shaded(metal, 0.2)).detail();
            if (i % 2) d.circle({(x + to) / 2, bend}, thick * 0.9, metal).detail();
        });
    }
}

// Trunks that stand close, under leaves that hang down
void trees(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 7 : 12;
    for (int i = 0; i < count; ++i) {
        const double x = width * (i + 0.6 * scatter(i, 1)) / count,
                     thick = (near ? 22 : 12) * (0.7 + 0.6 * scatter(i, 2));
        const Color trunk = mix(color, night, 0.1 * scatter(i, 3));
        around(d, width, [&] {
            d.stroke({{x, height * 0.2},
                      {x + thick * 0.6 * (scatter(i, 4) - 0.5), height * 0.6},
                      {x, height + 9}},
                     {thick * 0.8, thick * 0.7, thick * 1.5}, trunk)
                .detail();
            // One branch per trunk, to the right on odd ones and to the left on even ones.
            d.line_to({x, height * 0.5}, {x + thick * 3 * (i % 2 ? 1 : -1), height * 0.36}, thick * 0.3,
                      trunk)
                .detail();
        });
    }
    // Twice as many crowns as trunks, half a slot apart, and after all trunks so that they hang in
    // front. Near, on a width of 960, they are about 69 apart with a radius of 58, which closes
    // the roof of leaves.
    for (int i = 0; i < count * 2; ++i)
        around(d, width, [&] {
            d.circle({width * (i + 0.5 * scatter(i, 5)) / count / 2,
                      height * (near ? 0.16 : 0.24) + 34 * scatter(i, 6)},
                     width / count * 0.42, lit(color, 0.1 * (i % 3)))
                .detail();
        });
}

// A fairground: wheels, striped tents and strings of lamps
void fair(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 4 : 3;
    for (int i = 0; i < count; ++i) {
        const double x = width * (i + 0.5 + 0.2 * scatter(i, 1)) / count,
                     size = height * (near ? 0.16 : 0.22) * (0.85 + 0.3 * scatter(i, 2));
        around(d, width, [&] {
            // Wheels belong to the far layer, tents and lamps to the near one. The return below
            // ends the drawing of this wheel, not the loop over them.
            if (!near) {
                const Point hub{x, height * 0.62};
                d.polygon({{x - size * 0.5, height + 9}, hub, {x + size * 0.5, height + 9}},
                          shaded(color, 0.1))
                    .detail();
                // Eight steps of 45 degrees make the full turn. Each draws a spoke, the piece of
                // rim to the next spoke and a cabin, which comes last and hides the joint.
                for (int k = 0; k < 8; ++k) {
                    d.line_to(hub, hub + towards(k * 45) * size, 2, shaded(color, 0.1)).detail();
                    d.line_to(hub + towards(k * 45) * size, hub + towards(k * 45 + 45) * size, 2.5,
                              shaded(color, 0.1))
                        .detail();
                    d.circle(hub + towards(k * 45) * size, size * 0.12,
                             k % 2 ? lit(color, 0.5) : mix(color, rose, 0.4))
                        .detail();
                }
                return;
            }
            const double top = height * 0.76, half = size * 0.9;
            for (int k = 0; k < 6; ++k) {
                // Six stripes share the width of the tent: for a size of 100 each is 30 wide, from
                // x - 90 to x + 90. Wall and roof use the same borders, and all roof pieces meet
                // in one tip.
                const double from = x - half + half * k / 3, to = x - half + half * (k + 1) / 3;
                const Color stripe = k % 2 ? lit(color, 0.5) : mix(color, rose, 0.25);
                d.box(from, top, to, height + 9, stripe).detail();
                d.polygon({{from, top}, {x, top - size * 0.7}, {to, top}}, stripe).detail();
            }
            for (int k = 0; k < 7; ++k)
                d.circle({x + half + width / count * 0.1 * k, top + 14 * std::sin(k / 6.0 * pi)}, 4, lemon)
                    .detail()
                    .see_through(0.8);
        });
    }
}

// A giant's kitchen: ovens with a chimney each, and what hangs over the table before them
void kitchen(Drawing& d, double width, double height, bool near, Color color) {
    // The other way round than in most shapes: the near layer has more, as it shows small tools on
    // a rail, while the far one has a few large ovens.
    const int count = near ? 9 : 4;
    const double apart = width / count, rail = height * 0.42;
    // Rail and table run through the whole width, so they are painted once and before the tools.
    if (near) d.box(-9, rail - 5, width + 9, rail + 5, shaded(color, 0.15)).detail();
    if (near) d.box(-9, height * 0.9, width + 9, height + 9, shaded(color, 0.1)).detail();
    for (int i = 0; i < count; ++i) {
        const double x = apart * (i + 0.5), size = apart * (0.26 + 0.1 * scatter(i, 1)),
                     hangs = rail + height * (0.12 + 0.14 * scatter(i, 2));
        const Color iron = mix(color, night, 0.14 * scatter(i, 3));
        around(d, width, [&] {
            if (near) {
                d.line_to({x, rail}, {x, hangs}, 4, iron).detail();
                if (i % 3)
                    d.ellipse({x, hangs + size * 0.5}, size, size * 0.62, iron).detail();  // ladles
                else
                    d.circle({x, hangs + size * 0.8}, size, iron).detail();  // and pans
            } else {
                const double roof = height * 0.56, wide = apart * 0.36;
                // The chimney leaves the picture at the top, and the oven is painted over its
                // lower end.
                d.box(x - wide * 0.3, -9, x + wide * 0.3, roof, shaded(iron, 0.08)).detail();
                d.box(x - wide, roof, x + wide, height + 9, iron, 26).fade(lit(iron, 0.14)).detail();
                d.circle({x, roof + wide * 0.95}, wide * 0.62, shaded(iron, 0.25)).detail();
                // The glow lies lower than the dark mouth around it, so the dark rim is broad
                // above and thin below.
                d.circle({x, roof + wide * 1.05}, wide * 0.46, mix(iron, orange, 0.45)).detail();
            }
        });
    }
}

// The inside of a cheese, or of a rock: holes all over the back wall, and threads that hang down before it
void cave(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 9 : 26;
    for (int i = 0; i < count; ++i) {
        // Holes and threads are spread over the whole height rather than along a ground line.
        const double x = width * (i + 0.7 * scatter(i, 1)) / count, size = 16 + 46 * scatter(i, 2),
                     y = height * scatter(i, 3);
        around(d, width, [&] {
            if (near) {
                // Three widths for three points: the thread grows thinner until it is 1 wide at
                // its end. The ellipse painted after it covers its upper end.
                d.stroke({{x, y}, {x, y + size}, {x, y + size * 4}}, {size * 0.6, size * 0.4, 1}, color)
                    .detail();
                d.ellipse({x, y - size * 0.2}, size * 1.5, size * 0.7, color).detail();
            } else {
                d.ellipse({x, y}, size, size * 0.86, lit(color, 0.08)).detail();
                // Moved by 3 and 5 against the lighter ellipse, which therefore shows mainly at
                // the upper left. With a size of 40 the rim is about 8 wide on the left and 2 on
                // the right.
                d.ellipse({x + 3, y + 5}, size * 0.88, size * 0.74, shaded(color, 0.3)).detail();
            }
        });
    }
}

// The names are what look.shapes is matched against. A new shape needs a function with these
// parameters and a row here.
const Table<Skyline> skylines{
    {"town", town},   {"hills", meadow}, {"factory", factory}, {"castle", castle},  {"columns", columns},
    {"dunes", dunes}, {"peaks", peaks},  {"sea", sea_view},    {"pipes", pipes},    {"trees", trees},
    {"fair", fair},   {"party", party},  {"cave", cave},       {"kitchen", kitchen}};

void paint_skyline(Drawing& d, const PlaceLook& look, double width, double height, bool near) {
    named(Table<Skyline>::all(), look.shapes).paint(d, width, height, near, near ? look.near : look.far);
}

// The same place while the escape runs: as if all of it were on fire behind the horizon
PlaceLook alarmed(PlaceLook look) {
    // The look is passed by value: these changes stay in the copy, and the place keeps its usual
    // colours after the escape.
    look.sky_top = mix(look.sky_top, grape, 0.8);
    look.sky_middle = mix(look.sky_middle, red, 0.7);
    look.sky_bottom = mix(look.sky_bottom, orange, 0.8);
    look.far = mix(mix(look.far, brick, 0.5), rose, 0.25);
    look.near = mix(look.near, night, 0.6);
    return look;
}

void paint_stars(Drawing& d, double width, double height, double down_to) {
    // The number grows with the height, so taller skies are no emptier: 46 stars for 540 pixels,
    // 92 for 1080. down_to may be smaller than the height and then packs them closer.
    for (int i = 0; i < 46 * height / 540; ++i)
        d.circle({width * scatter(i, 1), down_to * scatter(i, 2)}, 0.7 + scatter(i, 3), cream)
            .detail()
            .see_through(0.7);
}

// A sky can be taller than the screen: then there is more of it above.
void paint_sky(Drawing& d, const PlaceLook& look, double width, double height) {
    // screen is the lowest part of the sky, 540 at most, and everything near the horizon is
    // measured from the lower edge. The horizon is at 297 for a height of 540 and at 757 for 1000.
    const double screen = std::min(height, 540.0), horizon = height - screen * 0.45;
    d.box(-9, -9, width + 9, horizon, look.sky_top).fade(look.sky_middle).detail();
    // Begins one pixel above the horizon, so no gap opens between the halves. Both have sky_middle
    // there, which hides the seam.
    d.box(-9, horizon - 1, width + 9, height + 9, look.sky_middle).fade(look.sky_bottom).detail();
    // Indoors the two fades are all there is. In space the stars go down to the lower edge, and
    // sun and clouds are left out.
    if (look.indoors) return;
    if (look.stars) paint_stars(d, width, height, look.space ? height : height - screen * 0.6);
    if (look.space) return;
    Point sun{width * 0.7, height - screen * 0.64};
    // Three discs from the largest to the smallest, with radii of 162, 124 and 86 on a full
    // screen. The first two are faint and make the halo; the last is the sun.
    for (int i = 0; i < 3; ++i)
        d.circle(sun, screen * (0.3 - i * 0.07), cream).detail().see_through(i == 2 ? 0.8 : 0.2);
    // Seven for each screen of height. screen is never more than the height, so there are at least
    // seven, and the divisions below can't meet a zero.
    const int clouds = int(7 * height / screen);
    for (int i = 0; i < clouds; ++i) {
        // The step of 3 separates clouds that follow each other in height: seven of them take the
        // columns 0, 3, 6, 2, 5, 1 and 4.
        double x = width * (i * 3 % clouds + 0.6 * scatter(i, 4)) / clouds,
               y = screen * 0.12 + (height - screen * 0.6) * (i + scatter(i, 5) * 0.8) / clouds,
               size = 14 + 18 * scatter(i, 6);
        around(d, width, [&] {
            // Five puffs from left to right; the middle one is the largest and sits highest.
            for (int k = -2; k <= 2; ++k)
                d.ellipse({x + k * size * 1.1, y - (2 - std::abs(k)) * size * 0.28},
                          size * (1.25 - 0.22 * std::abs(k)), size * (0.62 - 0.12 * std::abs(k)),
                          lit(look.sky_middle, 0.55))
                    .detail();
        });
    }
}

// High above the next floor, the ground below a skyline ends in the middle of the sky: not in a hard line.
void dissolve_foot(Picture& picture) {
    // A quarter of the picture, but 150 rows at most. Below four rows this is 0; then the loop
    // doesn't run and nothing is divided by it.
    const int high = std::min(picture.height / 4, 150);
    for (int y = picture.height - high; y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x) {
            std::uint32_t& pixel = picture.at(x, y);
            // Multiplied first and divided last, as whole numbers would otherwise give 0. With 150
            // rows a full 255 becomes 253 in the first and 0 in the last row.
            const std::uint32_t alpha =
                (pixel >> 24) * std::uint32_t(picture.height - 1 - y) / std::uint32_t(high);
            // Only the top eight bits change; the colour below them stays as it is.
            pixel = (pixel & 0xffffff) | alpha << 24;
        }
}

// What is seen of a place through the gate to it: three layers that repeat, the sky, far and near
void through_gate(Drawing& d, const Moment& m) {
    constexpr double smaller = 0.4;
    const PlaceLook& look = look_of(m.name);
    // The place is laid out 2.5 times as large as the gate and then drawn at 0.4, so it fills the
    // gate and its shapes look small. A gate 200 wide shows 500 of it.
    const double width = m.width / smaller, height = m.height / smaller;
    d.outline = d.inner_outline = 0;
    d.place = d.place.scaled(smaller);
    // The frame is the layer here: 0 is the sky, 2 the near skyline and any other the far one.
    if (m.frame == 0) return paint_sky(d, look, width, height);
    const bool near = m.frame == 2;
    paint_skyline(d, look, width, height, near);
}
// No size is given, so paint_motif() leaves the measures of the sprite in place, and
// through_gate() does its own scaling.
const Table<Motif> gate_views{{"spr_gatebg_", through_gate}};

}  // namespace

bool is_background(std::string_view sprite) {
    // The two exceptions hold for the first test alone: such a name can still be let in by one of
    // the words at the end.
    return (sprite.starts_with("bg_") && !says(sprite, "dorvel") && !says(sprite, "cowboytask")) ||
           sprite.starts_with("spr_bg") || !longest_match(sprite, "background hills skyline").empty();
}

Picture paint_background(const SpriteFacts& sprite) {
    const PlaceLook& usual = look_of(sprite.name);
    const PlaceLook look = says(sprite.name, "_escape") ? alarmed(usual) : usual;
    Drawing d(sprite.width, sprite.height);
    d.outline = d.inner_outline = 0;
    std::string_view layer = sprite.name;
    // The suffix has seven characters and must go first: otherwise a name that ends in
    // "_far_escape" would not be known as a far layer and would get a sky.
    if (layer.ends_with("_escape")) layer.remove_suffix(7);
    const bool near = layer.ends_with("_near"), far = layer.ends_with("_far");
    if (near || far) {
        const Color color = near ? look.near : look.far;
        if (look.endless()) {
            // Only the far layer is filled. The near one stays open between its shapes, so that
            // the far one can be seen.
            if (far) d.box(-9, -9, sprite.width + 9, sprite.height + 9, color).detail();
            const Placement before = d.place;
            // The same skyline three times, one picture height apart: what sticks out at the top
            // or the bottom comes in again at the other side, and copies set above each other fit.
            for (const int shift : {-sprite.height, 0, sprite.height}) {
                // Always counted from the placement before the loop, or the shifts would add up.
                d.place = before.at({0, double(shift)});
                paint_skyline(d, look, sprite.width, sprite.height, near);
            }
            return d.paint();
        }
        // Below the skyline the ground goes on: outdoors it is seen above lower ones. Indoors it is a
        // skirting.
        const double skyline = std::min(sprite.height, 540);
        // The skyline stands at 540 even if the sprite is taller, and this box fills the rest. It
        // comes first, so the shapes stand in front of its upper 20 pixels.
        d.box(-9, skyline - 20, sprite.width + 9, sprite.height + 9, lit(color, 0.25)).detail();
        paint_skyline(d, look, sprite.width, skyline, near);
        if (far && !look.indoors) {  // mist, or the feet of the upper ones end in a hard line
            constexpr int high = 176, strip = 8;
            // 22 strips, each denser than the one above: from 8 / 176, about 0.05, to 1 in the
            // last, which ends at the skyline.
            for (int y = 0; y < high; y += strip)
                d.box(-9, skyline - high + y, sprite.width + 9, skyline - high + y + strip, lit(color, 0.25))
                    .detail()
                    .see_through((y + strip) / double(high));
            // The shapes reach below the skyline, so the ground is painted once more over their
            // feet, in the colour that the mist has reached.
            d.box(-9, skyline, sprite.width + 9, sprite.height + 9, lit(color, 0.25)).detail();
            Picture picture = d.paint();
            // Works on finished pixels and so has to follow paint(). Without ground below the
            // skyline there is nothing to dissolve.
            if (sprite.height > skyline) dissolve_foot(picture);
            return picture;
        }
        if (near && look.indoors)
            d.box(-9, skyline - 12, sprite.width + 9, skyline, shaded(color, 0.2)).detail();
    } else {
        // A name with neither ending is the sky itself.
        paint_sky(d, look, sprite.width, sprite.height);
    }
    return d.paint();
}

}  // namespace art
