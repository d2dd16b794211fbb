// What the noise has prepared

#include <cmath>

#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/poses.h"

namespace art {

namespace {

// The moment has no name because the stone looks the same in every frame; the parameter stays so
// that the function fits the table below.
void rock(Drawing& d, const Moment&) {
    const Shape& stone =
        d.blob({{8, 58}, {14, 26}, {38, 11}, {68, 13}, {90, 36}, {91, 72}, {74, 94}, {26, 95}}, steel)
            .depth(12);
    d.ellipse({36, 34}, 12, 6, smoke, -20).detail().on(stone);
    d.stroke({{62, 20}, {56, 42}, {68, 56}, {60, 78}}, {1.8}, slate).detail();
    // Branches off at {56, 42}, a point of the longer crack, so the two join.
    d.stroke({{56, 42}, {40, 52}}, {1.4}, slate).detail();
}

// The fuse burns down, and it all was a joke: paper snakes.
void dynamite(Drawing& d, const Moment& m) {
    // Reaches exactly 1 at progress 0.625, thanks to the cap, so the comparisons with 1 below are
    // reliable. Without "explode" in the name the fuse stays whole.
    const double burnt = m.says("explode") ? std::min(1.0, m.progress * 1.6) : 0;
    if (burnt == 1) {
        // Already a little above 0 when the snakes appear (0.0625 at progress 0.625), and 1 at the
        // end, when they are 44 long.
        const double out = (m.progress - 0.6) / 0.4;
        for (int snake = -2; snake <= 2; ++snake)
            d.stroke(curve({{50, 74},
                            Point{50, 74} + towards(180 + snake * 32 + 12) * (14 + 8 * out),
                            Point{50, 74} + towards(180 + snake * 32) * (24 + 20 * out)}),
                     {3},
                     snake % 2 ? honey
                     : snake   ? rose
                               : sky);
        d.part();
    }
    // The middle stick comes last because it overlaps both neighbours by 4.
    for (const double x : {38.0, 62.0, 50.0}) d.box(x - 8, 56, x + 8, 95, red, 4);
    d.part();
    d.box(27, 70, 73, 79, night, 2).flat();
    // No fuse or spark once it has burnt; the minimum of two points below would otherwise leave a
    // stub.
    if (burnt == 1) return;
    const std::vector<Point> fuse = curve({{50, 56}, {54, 42}, {66, 40}, {74, 28}});
    // Cut from the far end, so the fire runs towards the sticks: of 20 points, 10 are left at
    // burnt 0.5. At least two remain, enough for a line.
    const auto left = std::max<std::size_t>(2, std::size_t(double(fuse.size()) * (1 - burnt)));
    const std::vector<Point> rest(fuse.begin(), fuse.begin() + std::ptrdiff_t(std::min(left, fuse.size())));
    d.stroke(rest, {1.8}, tan);
    if (m.says("explode")) d.circle(rest.back(), 5 + 2 * m.wave(5), m.frame % 2 ? lemon : orange);
}

// Somebody with a gramophone's horn on the head sits in the basket, and leans out to throw.
void balloon(Drawing& d, const Moment& m) {
    // Out and back in one throw: 0 at the start, 16 halfway, 0 again at the end. It is subtracted
    // from x, so he leans left.
    const double lean = m.says("throw") ? 16 * std::sin(m.progress * pi) : 0;
    // The ropes start inside the skin and end 4 below the basket's rim; both are drawn later.
    for (const double side : {-1.0, 1.0}) d.line_to({80 + side * 34, 92}, {80 + side * 18, 156}, 1.2, bark);
    const Shape& skin = d.ellipse({80, 58}, 52, 54, grape).depth(10);
    for (const double x : {52.0, 108.0}) d.ellipse({x, 58}, 10, 60, honey).detail().on(skin);
    d.part();
    d.polygon({{78 - lean, 130}, {60 - lean, 106}, {100 - lean, 108}, {86 - lean, 132}}, honey, 4);
    d.part();
    d.circle({80 - lean, 138}, 12, mint);
    for (const double x : {74.0, 83.0}) d.circle({x - lean, 136}, 2.4, ink).detail();
    // The shoulder stays at the rim while the hand moves with the head, from x 54 to 38 and back.
    if (m.says("throw")) d.line_to({74, 152}, {54 - lean, 146}, 4, mint);
    d.part();
    d.box(58, 152, 102, 190, rust, 5).depth(5);
    for (const double y : {164.0, 177.0}) d.line_to({60, y}, {100, y}, 1.2, bark).detail();
}

void match(Drawing& d, const Moment& m) {
    d.line_to({16, 30}, {16, 16}, 2, tan);
    d.part();
    // Only the tip sways; the foot stays on the match's head.
    d.stroke({{16, 14}, {16 + 2 * m.wave(2), 3}}, {6, 1}, orange);
    d.circle({16, 14}, 3, lemon).detail();
}

void shockwave(Drawing& d, const Moment& m) {
    for (int stone = 0; stone < 4; ++stone) {
        // The absolute value keeps the peaks from sinking below their resting height, and the
        // offset per stone staggers them.
        const double x = 14 + stone * 12, up = 10 * std::abs(m.wave(1, stone * 0.2));
        // Resting peaks climb to the right, y 44, 38, 32, 26, while the feet stay at 64, the lower
        // edge of the picture.
        d.polygon({{x - 8, 64}, {x, 26 + 6.0 * (3 - stone) - up}, {x + 9, 64}}, stone % 2 ? rust : tan, 1);
        d.part();
    }
}

// Each function's coordinates are laid out for the size beside it: the balloon's basket ends at
// 190 of 200.
const Table<Motif> pictures{
    {"spr_noiserock", rock, 100, 100},           {"spr_noisedynamite", dynamite, 100, 100},
    {"spr_noisehotair", balloon, 160, 200},      {"spr_noisematch", match, 32, 32},
    {"spr_crushershockwave", shockwave, 64, 64},
};

// Against something heavy, with both hands
// clang-format off
const Table<Motion> motions{
    {"noisepushrock", Run::stride, {
        {  46, -40,   60,  10,    64,   6,   60, -60,  -46, -20,    0,  0, 0.92,  40, Face::strained},
        {  48, -42,   62,   6,    66,   2,   10, -20,   20, -80,    0,  0, 0.90,  50, Face::strained}}},
};
// clang-format on

}  // namespace

}  // namespace art
