/*
 * Paints three vegetables with faces, none of which moves, as the moment goes unused. Leek and
 * carrot take room coordinates through their own InRoom, while the onion is drawn straight into a
 * picture of fixed size. What hangs behind, such as leaves, is drawn before the body that covers
 * its ends.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What nobody takes out of the drawer
namespace art {

namespace {

using half::InRoom;

constexpr Color carrot_red = rgb(246, 138, 60), pale = rgb(236, 244, 214);

// It hangs beside the cabbage, close enough to jump from one to the other.
void leek(Drawing& d, const Moment&) {
    constexpr InRoom in{47, 2};
    // The factors 0.7, 1 and 1.5 spread the leaves towards the top. Their lower ends at 26 vanish
    // behind the stalk, which begins at 24 and is drawn later.
    for (const double side : {-2.4, -0.8, 0.8, 2.4}) {
        d.part();
        d.stroke({in(53 + side * 0.7, 26), in(53 + side, 14), in(53 + side * 1.5, 4.6)}, {11, 13, 3},
                 side * side > 1 ? leaf : moss)
            .depth(5);
    }
    d.part();
    const Shape& stalk =
        footing(d, in({{50, 24}, {56, 24}, {56, 52}, {50, 52}}), pale, 6).fade(cream).depth(9);
    d.polygon(in({{50, 24}, {56, 24}, {56, 33}, {54, 30}, {53, 35}, {51.6, 30}, {50, 34}}), leaf, 3)
        .detail()
        .on(stalk);
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({in(50.6 + i, 52), in(50.2 + i, 53), in(50.8 + i, 54)}), {3, 2, 1}, tan).detail();
    for (const double x : {51.6, 54.4}) {
        d.circle(in(x, 40), 15, cream).flat();
        d.circle(in(x + 0.3, 40.2), 6, ink).detail();
    }
    d.part();
    footing(d, in({{59, 38}, {64.4, 38}, {64.4, 40}, {59, 40}}), mint, 8).depth(4);
}

void carrot(Drawing& d, const Moment&) {
    constexpr InRoom in{110, 26};
    for (const Point tip : {Point{150, 27.4}, {154, 31}, {155, 36}}) {
        d.part();
        d.stroke(curve({in(145, 39), in(148, 36 + (tip.y - 31) * 0.4), in(tip.x, tip.y)}), {9, 12, 5}, leaf)
            .depth(4);
    }
    d.part();
    const Shape& root =
        footing(d, in({{111, 44.4}, {112, 44}, {128, 36}, {146, 36}, {146, 46}, {142, 50}, {128, 50}}),
                carrot_red, 4)
            .depth(16);
    for (int i = 0; i < 9; ++i) {
        // Follows the upper edge of the root, which climbs from (112, 44) to (128, 36), half a
        // cell for each cell, and then stays at 36. At x = 119 that is 40.5, so the first mark
        // lies at 41.5. Change the outline and this must change too.
        const double x = 119 + i * 2.9, top = std::max(36.0, 44 - (x - 112) / 2);
        d.line_to(in(x, top + (i % 3) * 2 + 1), in(x + 1.6, top + (i % 3) * 2 + 1), 3, rust)
            .detail()
            .on(root);
    }
    for (const double x : {133.0, 139.0}) {
        d.circle(in(x, 40.4), 26, cream).flat();
        d.circle(in(x - 0.6, 40.6), 11, ink).detail();
    }
    d.stroke(curve({in(134, 45), in(136, 46), in(138, 45)}), {5}, brick).detail();
}

// Whoever jumps over it cries a little.
void onion(Drawing& d, const Moment&) {
    d.box(1, 1, 127, 95, honey, 10).depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{64, 6}, {64 + side * 34, 40}, {64 + side * 36, 92}}), {2.4}, rust).detail();
        d.circle({64 + side * 20, 48}, 12, cream).flat();
        d.circle({64 + side * 20, 52}, 5, ink).detail();
        d.ellipse({64 + side * 24, 72}, 5, 9, sky).detail();
    }
}

// The onion's 128 by 96 belongs to its own figures, which run from 1 to 127 and from 1 to 95.
const Table<Motif> pictures{
    {"freezer_leek", leek}, {"freezer_carrot", carrot}, {"freezer_onion", onion, 128, 96}};

}  // namespace

}  // namespace art
