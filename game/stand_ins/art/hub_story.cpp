// The hub's story: walls with a past, a washing machine, and a machine of war that is for hire

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Rings in a dungeon wall, and a skull that has waited for a bomb
void dungeon_block(Drawing& d, const Moment&) {
    // Each course is 20 high, with lines at y 22 and 42. A joint starts at the top of its course
    // and runs down 20, so the three at x 22, 44 and 16 never line up.
    const Shape& stone = d.box(2, 2, 62, 62, mix(slate, grape, 0.4), 4).depth(5);
    for (double y : {22.0, 42.0}) d.line_to({2, y}, {62, y}, 1, ink).flat().on(stone);
    for (Point joint : {Point{22, 2}, Point{44, 22}, Point{16, 42}})
        d.line_to(joint, joint + Point{0, 20}, 1, ink).flat().on(stone);
    d.part();
    d.circle({32, 30}, 12, cream).depth(2);
    d.box(25, 36, 39, 46, cream, 3).depth(2);
    for (double x : {27.0, 37.0}) d.circle({x, 30}, 3.4, ink).detail();
}

void factory_block(Drawing& d, const Moment&) {
    const Shape& plate = d.box(2, 2, 62, 62, steel, 3).depth(5);
    // Counting from -1 to 3 takes the slanted stripes past both sides of the plate, from x -20 to
    // 82, so the warning band has no bare end.
    for (int i = -1; i < 4; ++i)
        d.polygon({{i * 20.0, 44}, {i * 20.0 + 10, 44}, {i * 20.0 + 22, 58}, {i * 20.0 + 12, 58}}, honey)
            .flat()
            .on(plate);
    for (double x : {10.0, 54.0})
        for (double y : {10.0, 34.0}) d.circle({x, y}, 3, slate).flat().on(plate);
    d.part();
    // The three cracks share the point {34, 22}. Move it in all of them, or they come apart.
    d.line_to({18, 12}, {34, 22}, 1.4, night).flat();  // where it has begun to give
    d.line_to({34, 22}, {28, 30}, 1.2, night).flat();
    d.line_to({34, 22}, {46, 26}, 1.2, night).flat();
}

void freezer_block(Drawing& d, const Moment&) {
    const Shape& ice_cube = d.box(2, 2, 62, 62, sky, 7).fade(ice).depth(4);
    d.polygon({{8, 30}, {30, 8}, {40, 8}, {8, 40}}, cream).flat().see_through(0.7).on(ice_cube);
    d.ellipse({38, 42}, 13, 7, tan, 20).flat().see_through(0.7).on(ice_cube);  // somebody's dinner
    d.circle({50, 38}, 4, tan).flat().see_through(0.7).on(ice_cube);
}

void tyres(Drawing& d, const Moment&) {
    // The centres are 22 apart, twice the upright radius of 11, so each tyre rests on the next.
    for (double y : {10.0, 32.0, 54.0}) {
        d.part();
        d.ellipse({32, y}, 30, 11, night).depth(3);
        d.ellipse({32, y - 2}, 14, 4, slate).flat();
    }
}

void lava_pot(Drawing& d, const Moment&) {
    d.ellipse({48, 20}, 40, 12, night).depth(2);
    d.ellipse({48, 20}, 33, 8, orange).flat();
    // Painted after the rim and the lava, to cover their front. Its upper edge dips to y 32, where
    // the rim ends (20 + 12), so the lava, which ends at 28, stays in sight.
    d.blob({{9, 24}, {4, 56}, {22, 90}, {74, 90}, {92, 56}, {87, 24}, {48, 32}}, slate).depth(7);
    d.part();
    d.stroke({{24, 22}, {24, 44}}, {6, 5}, orange).flat();
    d.stroke({{62, 24}, {62, 58}}, {5, 6}, orange).flat();
}

void rope(Drawing& d, const Moment& m) {
    // Begins above the picture and ends 2 below the top of the bale, which is painted later and
    // hides the end. Only the height is read: at 192 the rope stops at 122 and the bale spans 120
    // to 184.
    d.line_to({32, -8}, {32, m.height - 70}, 3, tan).depth(1.5);
    d.part();
    const Shape& hay = d.box(4, m.height - 72, 60, m.height - 8, honey, 9).depth(5);
    for (int i = 0; i < 7; ++i)
        d.line_to({8.0 + i * 8, m.height - 64}, {5.0 + i * 9, m.height - 14}, 0.9, rust).flat().on(hay);
    d.line_to({3, m.height - 40}, {61, m.height - 40}, 2.4, tan).flat().on(hay);
}

// Without power it is dark, and its light red.
void laundry(Drawing& d, const Moment& m) {
    const bool on = m.frame > 0;
    d.box(4, 6, 92, 96, on ? cream : steel, 7).depth(6);
    d.part();
    d.box(12, 12, 84, 26, on ? sky : slate, 3).flat();
    d.circle({20, 19}, 4, on ? leaf : red).flat();
    for (double x : {60.0, 72.0}) d.circle({x, 19}, 4, steel).flat();
    d.part();
    d.circle({48, 60}, 28, steel).depth(3);
    const Shape& window = d.circle({48, 60}, 21, on ? sky : night).flat();
    // Reaches down to 86 while the glass ends at 81, so it has to be bound to the window.
    d.ellipse({48, 74}, 24, 12, on ? ice : slate).flat().on(window);
    d.circle({40, 54}, 5, cream).flat().see_through(0.6).on(window);
}

void water(Drawing& d, const Moment& m) {
    const double lift = 2 * m.wave();
    d.outline = 0;
    d.box(-4, 10, 36, 130, sea).fade(teal).detail().see_through(0.55);
    // Crests lie at x -8, 8, 24 and 40, and neighbours move in opposite ways. For -1 the remainder
    // is -1, which counts as true, so -8 moves like 24, one picture width of 32 away, and tiles
    // side by side join up.
    for (int i = -1; i < 3; ++i)
        d.ellipse({i * 16.0 + 8, 10 + (i % 2 ? lift : -lift)}, 10, 5, ice).detail().see_through(0.8);
}

// A pizza oven on legs, with room for two on its lid
void mech(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Legs start at 0.7 of the height and the body ends at 0.76, so the body, painted after them,
    // hides where they begin.
    for (double x : {0.28, 0.72}) d.line_to({w * x, h * 0.7}, {w * x, h - 10}, 13, slate).depth(4);
    for (double x : {0.24, 0.76}) d.box(w * x - 28, h - 16, w * x + 28, h, night, 6).depth(3);
    d.part();
    d.box(14, 16, w - 14, h * 0.76, rust, 16).depth(8);
    d.box(0, 0, w, 20, steel, 4).depth(3);
    d.part();
    const Shape& mouth = d.ellipse({w / 2, h * 0.5}, w * 0.24, h * 0.16, night).flat();
    d.ellipse({w / 2, h * 0.6}, w * 0.2, h * 0.1 + 2 * m.wave(), m.frame ? orange : brick).detail().on(mouth);
    for (double x : {0.26, 0.74}) d.circle({w * x, h * 0.26}, 8, lemon).depth(2);
}

void shard(Drawing& d, const Moment& m) {
    const double turn = m.frame * 40;
    // The origin moves to the middle of the 32 by 32 picture before the turn, so the shard spins
    // about itself. At 40 degrees a frame, nine frames make one round.
    d.place = d.place.at({16, 16}).turned(turn);
    d.polygon({{-9, 5}, {-2, -10}, {9, 3}, {2, 8}}, m.says("ice") ? ice : night, 1).depth(2);
}

const Table<Motif> pieces{
    {"dungeonblock", dungeon_block, 64, 64},
    {"factoryblock", factory_block, 64, 64},
    {"freezerblock", freezer_block, 64, 64},
    {"motorcycleblock", tyres, 64, 64},
    {"spr_lavapot", lava_pot, 96, 96},
    {"haystackrope", rope},
    {"laundrymachine", laundry, 96, 96},
    {"hubwater", water, 32, 96},
    {"pizzamech", mech},
    {"icedebris motorcycleblockdebris", shard, 32, 32},
};

}  // namespace

}  // namespace art
