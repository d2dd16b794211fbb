/*
 * Paints a cactus cut open into nine flats, a tenant in each, along with a tenant in the cellar
 * and a speech bubble for whoever is disturbed. The cactus goes from back to front: arms, trunk,
 * thorns, and then the rooms from the top down. Each tenant is put together from ears, body, head
 * and breakfast, with the flat's index choosing the variants. The cellar uses the same tenant with
 * the index after the last flat.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A cactus with nine flats, cut open, at breakfast. Somebody comes through all of their ceilings.
namespace art {

namespace {

constexpr Color flesh = rgb(116, 166, 84), rind = rgb(64, 112, 70);
// Just the cactus itself uses this. Tenants and their parts are placed around a plain point in
// drawing units, which lets the cellar use them too.
constexpr half::InRoom at{2, 10};

void ears(Drawing& d, Point head, int kind, Color fur) {
    // Painted before the head, which covers the roots. Kind 0 is round, 1 long and tilted, and any
    // other pointed.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        if (kind == 0)
            d.circle(head + Point{side * 17, -20}, 13, fur).depth(4);
        else if (kind == 1)
            d.ellipse(head + Point{side * 9, -36}, 7, 24, fur, side * 12).depth(4);
        else
            d.polygon(
                {head + Point{side * 6, -20}, head + Point{side * 22, -36}, head + Point{side * 23, -10}},
                fur, 3);
    }
}

// What he saves
void breakfast(Drawing& d, Point hands, int kind) {
    // The plate is there for each kind. Kinds 0 to 2 put an egg, a stack or a mug on it, and 3
    // matches no branch and leaves it empty.
    d.part();
    d.ellipse(hands, 30, 6, cream).depth(3);
    d.part();
    if (kind == 0) {
        d.ellipse(hands + Point{0, -6}, 20, 8, rgb(255, 255, 255)).flat();
        d.circle(hands + Point{2, -9}, 7, honey).flat();
    } else if (kind == 1) {
        // Four layers, 7 apart and 6 high, each one unit narrower on both sides than the one
        // below.
        for (int i = 0; i < 4; ++i)
            d.box(hands.x - 19 + i, hands.y - 12 - i * 7, hands.x + 19 - i, hands.y - 6 - i * 7,
                  i % 2 ? honey : tan, 3);
    } else if (kind == 2) {
        d.box(hands.x - 14, hands.y - 26, hands.x + 10, hands.y - 3, sky, 6).depth(5);
        d.circle(hands + Point{14, -14}, 6, sky);
    }
}

void tenant(Drawing& d, const Moment& m, int flat, Point floor, double look) {
    constexpr Color furs[] = {rgb(206, 160, 120), rgb(150, 140, 170), rgb(236, 184, 96), rgb(130, 176, 160),
                              rgb(220, 130, 130)};
    // Fur repeats after five flats, pyjamas after two, and ears and breakfast after three, so no
    // two of the nine look quite alike.
    const Color fur = furs[flat % 5];
    // The absolute value makes this a hop upwards, and the flat's index shifts it so that the
    // house doesn't jump in step.
    const double jump = std::abs(m.wave(1, flat * 0.3)) * 5;
    // Just the head rises, and with it hands and plate, which are placed from it. Body and
    // shoulders hang on the floor point and stay, so he stretches.
    const Point head = floor + Point{0, -66 - jump};
    d.part();  // in his pyjamas
    const Shape& pyjamas = d.polygon({floor + Point{-17, -48}, floor + Point{17, -48}, floor + Point{22, 0},
                                      floor + Point{-22, 0}},
                                     flat % 2 ? ice : rose, 8)
                               .depth(8);
    for (double x = -18; x < 20; x += 9)
        d.line_to(floor + Point{x, -50}, floor + Point{x, 0}, 1.6, cream).detail().on(pyjamas);
    ears(d, head, flat % 3, fur);
    d.part();
    d.ellipse(head, 25, 22, fur).depth(7);
    paint_eyes(d, head + Point{0, -3}, 10, 7, {look, -0.7});
    d.ellipse(head + Point{0, 11}, 6, 5, ink).detail();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke({floor + Point{side * 15, -40}, head + Point{side * 32, 4}, head + Point{side * 20, -44}},
                 {6, 6, 5}, fur);
    }
    // The test for 9 is needed because 9 % 3 is 0 and would serve an egg in the cellar.
    breakfast(d, head + Point{0, -50}, flat < 9 ? flat % 3 : 3);
}

void flats(Drawing& d, const Moment& m) {
    // The first entry spells out std::pair and so settles the type for the bare braces after it.
    // Its numbers need their decimal points, or the pair would hold an int.
    for (const auto& [side, y] : {std::pair{-1.0, 44.0}, {1.0, 70.0}}) {  // its arms
        d.part();
        d.stroke(curve({at(20 + side * 8, y), at(20 + side * 14.6, y - 1), at(20 + side * 15.4, y - 14)}),
                 {44, 42, 36}, rind)
            .depth(14);
    }
    d.part();
    const Shape& trunk = footing(d, at({{8, 12}, {32, 12}, {32, 125}, {8, 125}}), rind, 10).depth(12);
    for (const double x : {9.2, 10.6, 29.4, 30.8})
        d.line_to(at(x, 13), at(x, 124), 2.4, shaded(rind)).detail().on(trunk);
    for (int i = 0; i < 40; ++i) {
        // Thorns alternate between the two edges and go down 2.75 at a time, from 14 to 121.25,
        // within the trunk's 12 to 125.
        const Point thorn = at(i % 2 ? 9.9 : 30.1, 14 + i * 2.75);
        for (const double turn : {-40.0, 0.0, 40.0})
            d.line_to(thorn, thorn + towards(180 + turn) * 10, 1.2, cream).detail();
    }
    constexpr Color papers[] = {rgb(244, 206, 150), rgb(190, 216, 206), rgb(240, 180, 160),
                                rgb(206, 196, 226)};
    for (int flat = 0; flat < 9; ++flat) {
        // Flats are 12 apart: 10 of room and 2 of floor slab. Flat 1 has its floor at 38 and its
        // top at 28, right under the slab that ends at 28. The uppermost has no slab above it and
        // reaches up to 12. The last slab ends at 124, inside the trunk.
        const double floor = 26 + flat * 12, top = flat ? floor - 10 : 12;
        d.part();
        const Shape& room = at.box(d, 12, top, 28, floor, papers[flat % 4], 0).flat();
        for (double x = 12.6; x < 28; x += 1.6)
            d.line_to(at(x, top), at(x, floor), 1.5, lit(papers[flat % 4], 0.5)).detail().on(room);
        // The index counts from the top and the numbers from the ground, so 0 becomes 9 and 8
        // becomes 1. One digit is all this can write. The cast is required, as braces refuse to
        // narrow an int, and the 0 ends the string.
        const char number[] = {static_cast<char>('9' - flat), 0};
        const bool right = flat < 2 || flat > 5;  // across from the rotten floor
        paint_centred(d, number, at(right ? 15.4 : 24.4, top + 2.4), 62, shaded(papers[flat % 4], 0.25));
        d.part();
        at.box(d, 8.4, floor, 31.6, floor + 2, flesh, 0).depth(6);
        d.part();
        d.line_to(at(20, top), at(20, top + 1.6), 1.5, bark);
        footing(d, {at(19, top + 2.6), at(19.6, top + 1.5), at(20.4, top + 1.5), at(21, top + 2.6)}, lemon,
                2);
        // The tenant stands on the side away from the number and looks towards the middle of the
        // room.
        tenant(d, m, flat, at(right ? 25.4 : 14.4, floor), right ? -0.5 : 0.5);
    }
}

// Nothing has ever come down as far as the cellar.
void cellar(Drawing& d, const Moment& m) {
    // Index 9 brings the empty plate. His feet are on the picture's lower edge, so the speech is
    // measured from there as well, and points to 58 above it, near his mouth.
    tenant(d, m, 9, {172, m.height}, -0.5);
    d.part();
    paint_speech(d, "AND MINE?", {4, 28}, 15, {148, m.height - 58});
}

// Somebody stands about in his flat. He is on the right, or on the left.
void minds(Drawing& d, const Moment& m) {
    // At frame 0 nothing is painted, and the bubble shows from the next frame on.
    if (m.frame == 0) return;
    const bool left = m.says("left");
    // For the left one, the bubble points to the lower left corner and its text moves 20 to the
    // right; otherwise it points to the lower right.
    paint_speech(d, "DO YOU MIND?", {left ? 24.0 : 4.0, 4}, 11, {left ? 4 : m.width - 4, m.height - 4});
}

const Table<Motif> pictures{
    {"badland_flats", flats}, {"badland_cellar", cellar}, {"badland_minds badland_minds_left", minds}};

}  // namespace

}  // namespace art
