// Grapes, and their wrath

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a vineyard with its two large grapes to stand on, and a single grape as a block. vineyard
// works from back to front: the main vine, its leaves, the hanging bunches, the tendril, the two
// islands and last the trodden grapes on the ground. scowl is shared by large and small grapes and
// scales with the size it is given. Colours and places that look random come from scatter with
// loop numbers, not from the moment, so what moves is the pupils and the tendril's hook.
constexpr half::InRoom room{18, 3};
constexpr Color skin_purple = mix(grape, orchid, 0.25), skin_green = mix(leaf, lemon, 0.35),
                vine = mix(bark, cocoa, 0.5);

void scowl(Drawing& d, const Moment& m, Point middle, double size) {
    for (const double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * size * 0.36, 0};
        d.circle(eye, size * 0.24, cream).flat();
        d.circle(eye + Point{size * 0.08 * m.wave(), size * 0.06}, size * 0.09, ink).detail();
        // side mirrors the brow. Its inner end lies 0.06 of the size above the eye's middle and
        // its outer end 0.34, so it falls towards the nose. That slope makes the face angry.
        d.stroke(
             {eye + Point{-side * size * 0.24, -size * 0.06}, eye + Point{side * size * 0.28, -size * 0.34}},
             {size * 0.08}, shaded(grape, 0.5))
            .detail();
    }
    d.stroke(curve({middle + Point{-size * 0.3, size * 0.5}, middle + Point{0, size * 0.36},
                    middle + Point{size * 0.3, size * 0.5}}),
             {size * 0.06}, ink)
        .detail();
}

void small_grape(Drawing& d, const Moment& m, Point middle, double radius, Color color, bool cross) {
    d.part();
    d.circle(middle, radius, color).depth(radius * 0.22);
    d.ellipse(middle + Point{-radius * 0.4, -radius * 0.5}, radius * 0.2, radius * 0.12, lit(color, 0.7), -30)
        .detail();
    if (cross) scowl(d, m, middle, radius);
}

// One that is stood on
void island(Drawing& d, const Moment& m, double x, double y, double width, Color color) {
    d.part();
    // The stem ends 4 below this point, inside the grape, which is drawn later and hides the end.
    // It needs the flat top, which runs from x + 3 to right - 3, so a width of 12 puts it exactly
    // in the middle.
    const Point top = room(x + 6, y);
    d.stroke(curve({room(x + 6, 5), top + Point{-14, -60}, top + Point{0, 4}}), {6}, vine);
    d.part();
    const double right = x + width;
    d.polygon(room({{x, y + 3},
                    {x + 3, y},
                    {right - 3, y},
                    {right, y + 3},
                    {right, y + 6.4},
                    {right - 2.4, y + 9},
                    {x + 2.4, y + 9},
                    {x, y + 6.4}}),
              color, 2)
        .depth(16);
    d.ellipse(room(x + 3, y + 2), 13, 6, lit(color, 0.6), -35).detail();
    scowl(d, m, room(x + width / 2, y + 4), 62);
}

// The vine lets go of one grape and reaches for the next.
void tendril(Drawing& d, const Moment& m) {
    d.part();
    // The sway is added to the last four points, the hook. The level stretch at y 18.5 from x 54
    // to 74 keeps still, and so do the leaves on it.
    const double sway = 0.3 * m.wave();
    d.stroke(curve({room(51, 22), room(51.4, 19.4), room(54, 18.5), room(64, 18.5), room(74, 18.5),
                    room(77, 19.4 + sway), room(77.4, 21.4 + sway), room(75.8, 21.8 + sway),
                    room(75.6, 20.6 + sway)}),
             {7, 8, 8, 8, 8, 6, 4, 3, 2}, vine)
        .depth(3);
    for (double x = 57; x < 74; x += 5) {
        const Point at = room(x, 18.9);
        d.part();
        d.blob({at, at + Point{-12, 10}, at + Point{-6, 24}, at + Point{8, 20}, at + Point{12, 8}},
               mix(leaf, moss, scatter(static_cast<int>(x)) * 0.6))
            .depth(3);
    }
}

// One of those that hang in the way, as large as a block
void grape_block(Drawing& d, const Moment& m) {
    // The radius comes from the width alone, so the sprite has to be at least as high as it is
    // wide.
    small_grape(d, m, {m.width / 2, m.height / 2}, m.width / 2 - 1, skin_purple, true);
}

void vineyard(Drawing& d, const Moment& m) {
    d.outline = 2;
    d.stroke(curve({room(18, 5), room(40, 3.6), room(66, 6), room(94, 3.8), room(126, 5.4)}),
             {15, 12, 13, 12, 14}, vine)
        .depth(5);
    for (int i = 0; i < 14; ++i) {
        // Leaves go from x 21 to 119.8 along the vine. The height uses scatter(i) and the colour
        // scatter(i, 3), so that one needn't follow the other.
        const Point leaf_at = room(21 + i * 7.6, 4.4 + 1.6 * scatter(i));
        d.part();
        d.blob({leaf_at + Point{-30, -4}, leaf_at + Point{-12, -20}, leaf_at + Point{10, -18},
                leaf_at + Point{32, 0}, leaf_at + Point{12, 8}, leaf_at + Point{2, 28},
                leaf_at + Point{-10, 8}},
               mix(leaf, moss, scatter(i, 3) * 0.6))
            .depth(5);
    }
    // A bunch has rows of 4, 3, 2 and 1. A row is moved by 0.9, half the spacing of 1.8, and so
    // hangs between the grapes above it. The test on i + row gives a face to four of the ten.
    for (const double x : {26.0, 58.0, 72.0, 114.0})  // those that nobody stands on are angry, too
        for (int row = 0; row < 4; ++row)
            for (int i = 0; i < 4 - row; ++i)
                small_grape(d, m, room(x - 2.6 + row * 0.9 + i * 1.8, 7.4 + row * 1.5), 16,
                            x == 58 || x == 114 ? skin_green : skin_purple, (i + row) % 2 == 0);
    tendril(d, m);
    island(d, m, 38, 22, 12, skin_purple);
    island(d, m, 86, 24, 23, skin_green);
    for (double x = 30; x < 108; x += 14) {  // some have been trodden on
        d.part();
        d.blob(room({{x, 44}, {x + 3, 43.4}, {x + 7, 43.5}, {x + 10, 44}}), shaded(grape, 0.1)).depth(3);
        // A step of 14 changes the remainder by 4 from 2 to 0 and back: 30 is green, 44 purple, 58
        // green. From an odd start the remainder would never be 0, and they would all be green.
        small_grape(d, m, room(x + 11.4, 43), 15, static_cast<int>(x) % 4 ? skin_green : skin_purple, true);
    }
}

const Table<Motif> vines{{"spr_farmgrapes", vineyard}, {"spr_farmgrape", grape_block}};

}  // namespace

}  // namespace art
