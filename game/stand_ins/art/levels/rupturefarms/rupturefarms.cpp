// Farms that were torn in two, and what belongs to those who hold their doors

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Evening haze, so that whoever runs past is brighter
constexpr Color haze = mix(cream, orchid, 0.3);
// It has to be constexpr, because the three colours below are worked out from it at compile time.
// With no share given, 0.25 goes to mix.
constexpr Color hazy(Color color, double share = 0.25) { return mix(color, haze, share); }

constexpr Color dark_plank = hazy(bark, 0.2), straw = hazy(honey), felt = hazy(brick);

// Two triangles meet tip to tip at at, and the knot is painted last to cover the joint. No part is
// opened here, so the bow joins whatever part the caller has begun. A size of 26 spans 52 across
// and 31.2 down.
void bow(Drawing& d, Point at, double size, Color color) {
    d.polygon({at, at + Point{-size, -size * 0.6}, at + Point{-size, size * 0.6}}, color, 3).depth(3);
    d.polygon({at, at + Point{size, -size * 0.6}, at + Point{size, size * 0.6}}, color, 3).depth(3);
    d.circle(at, size * 0.26, shaded(color, 0.25));
}

// A barn around a gate, whose place at the bottom stays free
void gatehouse(Drawing& d, const Moment&) {
    const Color wall = hazy(brick);
    // The posts start at 180, twelve above the wall's lower edge at 192, so no gap shows. They
    // leave 16 to 176 open between them.
    for (double x : {9.0, 183.0}) d.box(x - 7, 180, x + 7, 288, dark_plank, 2).depth(4);
    d.part();
    d.box(4, 92, 188, 192, wall, 3).depth(8);
    for (double x = 20; x < 180; x += 30) d.line_to({x, 96}, {x, 188}, 1.5, shaded(wall, 0.25)).detail();
    d.part();
    d.polygon({{-6, 98}, {2, 62}, {14, 31}, {46, 1}, {146, 1}, {178, 31}, {190, 62}, {198, 98}}, dark_plank,
              4)
        .depth(8);
    d.part();
    d.box(54, 116, 138, 168, cream, 8).depth(4);
    bow(d, {96, 142}, 26, red);
}

// Over the one who counts
void bow_sign(Drawing& d, const Moment& m) {
    // The ropes keep their upper ends and shift the lower ones, while board, bow and tip add the
    // same sway to x. A shape added here without it would slide against the rest.
    const double sway = 3 * m.wave();
    for (double x : {26.0, 102.0}) d.line_to({x, 0}, {x + sway, 26}, 2, dark_plank);
    d.part();
    d.box(8 + sway, 22, 120 + sway, 92, cream, 10).depth(5);
    bow(d, {64 + sway, 56}, 36, red);
    d.part();
    d.polygon({{44 + sway, 98}, {84 + sway, 98}, {64 + sway, 122}}, red, 2);
}

void rope(Drawing& d, const Moment&) {
    // Spans and posts share a step of 80: the spans run from 16 to 96 and on to 176, where the
    // posts stand. The 80.0 matters, as a computed int may not be narrowed to a double inside
    // braces.
    for (int i = 0; i < 2; ++i)
        d.stroke(curve({{16 + i * 80.0, 22}, {56 + i * 80.0, 48}, {96 + i * 80.0, 22}}), {5}, felt);
    for (double x : {16.0, 96.0, 176.0}) {
        d.part();
        d.line_to({x, 18}, {x, 72}, 3, straw);
        d.circle({x, 14}, 7, straw);
        d.box(x - 12, 70, x + 12, 78, straw, 3);
    }
}

// feet is the middle of the lower edge, and the figure grows 35 upwards from it. With feet at 96
// the head ends at 61, well below the arrow's arc, whose middle point is at 28.
void little_man(Drawing& d, Point feet, Color color) {
    d.part();
    d.polygon({feet + Point{-11, 0}, feet + Point{11, 0}, feet + Point{7, -20}, feet + Point{-7, -20}}, color,
              4);
    d.circle(feet + Point{0, -27}, 8, color);
}

void board(Drawing& d) {
    d.line_to({96, 100}, {96, 158}, 5, dark_plank);
    d.part();
    d.box(4, 4, 188, 108, cream, 8).depth(5);
}

// Over him, and his gate stays up
void spare_sign(Drawing& d, const Moment&) {
    board(d);
    little_man(d, {70, 96}, leaf);
    d.part();
    d.stroke(curve({{22, 88}, {46, 40}, {72, 28}, {98, 42}, {122, 84}}), {4}, orange).flat();
    d.polygon({{110, 76}, {136, 72}, {126, 98}}, orange, 1);
    d.part();
    for (double x : {152.0, 162.0, 172.0}) d.line_to({x, 14}, {x, 44}, 2.5, moss).flat();
}

void lanterns(Drawing& d, const Moment& m) {
    d.stroke(curve({{0, 4}, {96, 34}, {192, 4}}), {2}, dark_plank);
    for (int i = 0; i < 5; ++i) {
        // The height follows the string: y is 26, 35, 44, 35 and 26 from left to right, lowest at
        // i = 2. Another number of lanterns needs another middle in place of that 2.
        const double x = 20 + i * 38.0, y = 30 + 14 - std::abs(i - 2) * 9.0;
        d.part();
        d.ellipse({x + m.wave(1, i * 0.2), y}, 12, 14, i % 2 ? hazy(rose, 0.1) : hazy(lemon, 0.1)).depth(4);
    }
}

// Pure gold, and nobody has ever wiped his feet on it
void doormat(Drawing& d, const Moment& m) {
    d.polygon({{34, 40}, {350, 40}, {380, 92}, {4, 92}}, honey, 5).depth(8);
    d.polygon({{54, 48}, {330, 48}, {350, 82}, {34, 82}}, orange, 3).flat();
    bow(d, {192, 64}, 30, lemon);
    // Upper ends step by 12.7 and lower ones by 12.8, so the fringe fans out: the first thread
    // leans two to the left, the last, from 376.3 to 377.2, slightly to the right.
    for (int i = 0; i < 30; ++i) d.line_to({8.0 + i * 12.7, 92}, {6.0 + i * 12.8, 104}, 2, honey).flat();
    for (int i = 0; i < 4; ++i) {
        // Below zero the wave is cut off, so both arms shrink to a point and the glint rests. At a
        // wave of 1, a glint at height 12 reaches 0, the picture's top edge.
        const double shine = std::max(0.0, m.wave(1, i * 0.25)) * 12;
        const Point at{60 + i * 90.0, 24.0 - i % 2 * 12};
        for (double angle : {0.0, 90.0})
            d.line_to(at - towards(angle) * shine, at + towards(angle) * shine, 2, lemon).detail();
    }
}

const Table<Motif> pictures{
    {"rupture_bowsign", bow_sign, 128, 124},   {"rupture_gatehouse", gatehouse, 192, 288},
    {"rupture_rope", rope, 192, 80},           {"rupture_sparesign", spare_sign, 192, 160},
    {"rupture_lanternrow", lanterns, 192, 64}, {"rupture_doormat", doormat, 384, 106}};

}  // namespace

}  // namespace art
