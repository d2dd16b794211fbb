/*
 * Paints three hands made of fish fingers: one shows a size, one points the way and one waits for
 * a high five. All three build on fish_finger, which takes a root, a tip and a thickness in room
 * coordinates, and converts them with the InRoom it is given. Palms, a sleeve and words are added
 * around the fingers, and the order of painting decides what covers the roots.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Hands of fish fingers, which tell how large the angler was
namespace art {

namespace {

using half::InRoom;

constexpr Color crumbs = rgb(236, 162, 62), oven_glove = rgb(74, 138, 168);

// From its root to its tip, where its face looks out of the breading
void fish_finger(Drawing& d, const InRoom& in, Point root, Point tip, double thickness) {
    // along has length 1 and across is half the thickness at right angles to it. From 141, 44.6 to
    // 152, 44.6 at 2.8 they are 1, 0 and 0, 1.4, so the finger fills 43.2 to 46. Root and tip must
    // differ, since their distance is a divisor.
    const Point along = (tip - root) * (1 / length(tip - root)),
                across{-along.y * thickness / 2, along.x * thickness / 2};
    d.part();
    const Shape& finger =
        d.polygon(in({root + across, tip + across, tip - across, root - across}), crumbs, 9).depth(9);
    const double reach = length(tip - root);
    // The number of crumbs grows with the area: 11 long and 2.8 thick gives 49. Every third is
    // lemon.
    for (int i = 0; i < int(reach * thickness * 1.6); ++i) {
        const Point crumb = root + along * (reach * scatter(i, 1)) + across * (2 * scatter(i, 2) - 1);
        d.circle(in(crumb.x, crumb.y), 2 + 1.6 * scatter(i, 3), i % 3 ? rust : lemon).detail().on(finger);
    }
    // The face is measured back from the tip, so it turns with the finger. Eyes sit 1.3 behind the
    // tip, their pupils 0.12 nearer to it, and the mouth 0.5 behind it.
    const Point face = tip - along * 1.3;
    for (const double side : {-0.56, 0.56}) {
        const Point eye = face + across * side;
        d.circle(in(eye.x, eye.y), 8, cream).flat();
        d.circle(in(eye.x + along.x * 0.12, eye.y + along.y * 0.12), 3.6, ink).detail();
    }
    const Point mouth = tip - along * 0.5;
    d.circle(in(mouth.x, mouth.y), 4.6, brick).flat();
}

void sleeve(Drawing& d, const InRoom& in, Point from, Point to) {
    d.part();
    in.box(d, from.x, from.y, to.x, to.y, oven_glove, 6).depth(12);
    for (double y = from.y + 0.8; y < to.y; y += 1.6)
        d.line_to(in(from.x + 0.6, y), in(to.x - 0.6, y), 2, lit(oven_glove)).detail();
}

// Between finger and thumb is room for an angler.
void this_big(Drawing& d, const Moment&) {
    constexpr InRoom in{139, 40};
    d.part();
    d.blob(in({{144, 42}, {146, 48}, {144, 54}, {140, 54}, {139.3, 48}, {140, 42}}), shaded(crumbs, 0.2))
        .depth(8);
    for (int i = 0; i < 3; ++i) fish_finger(d, in, {142 + 1.4 * i, 45}, {143.4 + 2.9 * i, 40.2}, 2.7);
    // Finger and thumb are 8 apart and 2.8 thick, so 5.2 stays open between them.
    fish_finger(d, in, {141, 44.6}, {152, 44.6}, 2.8);
    fish_finger(d, in, {142.6, 52.6}, {150.4, 52.6}, 2.8);
    paint_speech(d, "HE WAS THIS BIG", in(156.4, 44), 22, in(152.4, 46));
}

// It comes down from the ceiling, and the angler went below it.
void that_way(Drawing& d, const Moment&) {
    constexpr InRoom in{66, 38};
    sleeve(d, in, {85, 38}, {93, 45});
    fish_finger(d, in, {92, 51}, {75.5, 51}, 3);
    // The two bent fingers are 2.6 thick and 2.6 apart, so they touch, and they end well short of
    // the one that points.
    for (int i = 0; i < 2; ++i) fish_finger(d, in, {93, 45.4 + 2.6 * i}, {83.4 - i, 45.4 + 2.6 * i}, 2.6);
    paint_speech(d, "AND HE WENT\nTHAT WAY", in(69, 44.5), 19, in(76, 49.9));
}

// It waits for who is on his way out.
void high_five(Drawing& d, const Moment& m) {
    constexpr InRoom in{14, 38};
    const double sway = 0.25 * m.wave();
    d.part();
    d.polygon(in({{21, 48}, {30, 48}, {29, 54}, {22, 54}}), oven_glove, 10).depth(14);
    // Roots stay and tips sway. The 1.4 makes the second finger the longest: the tips are at
    // 41.52, 40.72, 40.88 and 41.68.
    for (int i = 0; i < 4; ++i)
        fish_finger(d, in, {22.4 + 2.1 * i, 49}, {20.4 + 3.4 * i + sway, 40.4 + std::abs(i - 1.4) * 0.8},
                    2.2);
    fish_finger(d, in, {28, 50.4}, {34, 46.4 + sway}, 2.3);
    d.part();
    // The palm comes after the fingers here and hides their roots; the words have to follow it.
    d.blob(in({{21, 46.6}, {30, 46.6}, {30.4, 50}, {28, 52}, {23, 52}, {20.6, 50}}), crumbs).depth(12);
    paint_centred(d, "HIGH", in(25.6, 47.2), 22, brick);
    paint_centred(d, "FIVE!", in(25.6, 49.4), 22, brick);
}

const Table<Motif> pictures{
    {"freezer_thisbig", this_big}, {"freezer_thatway", that_way}, {"freezer_highfive", high_five}};

}  // namespace

}  // namespace art
