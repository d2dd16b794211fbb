/*
 * Draws a hen and, as a second picture, a broken eggshell in straw. Each of the two sets up its
 * own at from a room position, and hen hands hers to tail and wing so that the three agree on
 * coordinates. Tail and comb come before the body, which hides their roots; beak, wing and board
 * come after it. Sway and flap are worked out in hen and passed on.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// She swallows whoever runs into her beak, and lays him at the other end.
namespace art {

namespace {

constexpr Color feather = rgb(250, 240, 220), comb = rgb(222, 64, 58);

void tail(Drawing& d, half::InRoom at, double sway) {
    // Each feather starts higher and ends higher than the last: without sway the tips run from
    // (74.4, 45) to (70.8, 34.6). sway is added to the tip alone, so the roots stay behind the
    // body.
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.stroke(curve({at(66, 49 - i), at(70 + i * 0.2, 46.4 - i * 2.2),
                        at(74.4 - i * 0.9 + sway, 45 - i * 2.6)}),
                 {22, 24, 12}, i % 2 ? rust : mix(rust, ink, 0.25))
            .depth(7);
    }
}

// flap goes into the y of the five points at the free end. The other four stay fixed, so the wing
// bends instead of sliding over the body.
void wing(Drawing& d, half::InRoom at, double flap) {
    d.part();
    const Shape& shape = d.polygon(at({{52.6, 46.4},
                                       {60, 45.6},
                                       {66, 47},
                                       {67.4, 49.4 + flap},
                                       {64.6, 50.4 + flap},
                                       {65.4, 52 + flap},
                                       {61.6, 52.2 + flap},
                                       {61, 53.4 + flap},
                                       {56, 52.4}}),
                                   shaded(feather, 0.12), 9)
                             .depth(12);
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({at(55 + i * 2.6, 48), at(57.6 + i * 2.6, 49.6), at(58 + i * 2.6, 51.4)}), {2}, tan)
            .detail()
            .on(shape);
}

void hen(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{40, 34};
    tail(d, at, m.wave() * 0.3);
    for (int i = 0; i < 3; ++i) {  // what stands on her head
        d.part();
        d.circle(at(44.6 + i * 1.5, 47.8 - i * 1.4), 18, comb).depth(5);
    }
    d.part();
    const Shape& body =
        footing(d, at({{44, 54}, {44, 49}, {50, 43}, {66, 43}, {70, 47}, {70, 56.2}, {46.2, 56.2}, {46, 54}}),
                feather, 16)
            .depth(22);
    // The second argument gives y another series than x; with the same one the marks would fall on
    // a slanting line. The curve is added in drawing units, 16 wide wherever it lands.
    for (int i = 0; i < 26; ++i) {
        const Point spot = at(50.6 + scatter(i) * 16, 44.6 + scatter(i, 3) * 10.8);
        d.stroke(curve({spot + Point{-8, 0}, spot + Point{0, 5}, spot + Point{8, 0}}), {1.8},
                 shaded(feather, 0.2))
            .detail()
            .on(body);
    }
    d.circle(at(46.2, 51), 26, rgb(255, 255, 255)).flat();
    d.circle(at(45.4 + m.wave() * 0.3, 51.3), 12, ink).detail();
    d.line_to(at(44.4, 49.5), at(48, 49.2), 3.4, bark);  // she has done this before
    d.part();
    // The upper beak ends at y 54.1 and the tip of the lower one begins at 55.8, which leaves 1.7
    // open between them.
    footing(d, at({{44.6, 53}, {47, 53}, {47, 54.1}, {41.2, 54.1}}), honey, 4).depth(5);  // the open beak
    d.part();
    footing(d, at({{42, 55.8}, {47, 55.5}, {47, 56.3}, {42.6, 56.3}}), honey, 3).depth(3);
    d.part();
    d.ellipse(at(48.2, 54.6), 12, 19, comb, 8).depth(5);
    wing(d, at, m.wave(2) * 0.4);
    d.part();  // her board hangs where one runs in
    at.box(d, 51, 44, 64.4, 46.2, cocoa, 4).depth(5);
    // 57.7 is halfway between the board's sides, 51 and 64.4. Move the board and this has to
    // follow.
    paint_centred(d, "FRESHLY LAID", at(57.7, 44.55), 18, cream);
}

// One half of what he has hatched from stands beside the exit, the other lies before it.
void nest(Drawing& d, const Moment&) {
    constexpr half::InRoom at{69, 49};
    d.part();
    const Shape& egg = d.polygon(at({{71.2, 56.4},
                                     {70, 53},
                                     {71, 50.4},
                                     {72.2, 51.6},
                                     {73, 50.2},
                                     {74.2, 51.8},
                                     {75.2, 50.4},
                                     {76.2, 53},
                                     {75.4, 56.4}}),
                                 lit(tan, 0.7), 6)
                           .depth(12);
    for (int i = 0; i < 9; ++i)
        d.circle(at(70.8 + scatter(i) * 5, 51.6 + scatter(i, 1) * 4), 3, tan).detail().on(egg);
    // Odd stalks lean 1.4 to the right and even ones 0.8 to the left, while i % 3 sets three
    // heights, so the pattern repeats after six. They come after the egg and cover its foot.
    for (int i = 0; i < 16; ++i) {
        const double x = 69.6 + i * 0.55;
        d.line_to(at(x, 56.2), at(x + (i % 2 ? 1.4 : -0.8), 55.2 - (i % 3) * 0.25), 2.6, i % 2 ? honey : tan);
    }
}

const Table<Motif> pictures{{"badland_hen", hen}, {"badland_nest", nest}};

}  // namespace

}  // namespace art
