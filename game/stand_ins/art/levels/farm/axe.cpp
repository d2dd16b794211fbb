// An axe in its block, and whoever has met it. They bear no grudge.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a chopping block with an axe in it and the hens it has met, and, as a picture of its own,
// one far larger hen whose halo is wide enough to stand on. The hens share one routine that works
// in units of its own around their feet and borrows the drawing's placement for as long as it
// runs. The block, the axe and the big halo are set out in room positions instead. On the block
// the ghosts are painted first, so that wood and steel stand in front of them.
constexpr half::InRoom room{14, 4};
constexpr Color handle = mix(tan, honey, 0.25), wood = mix(cocoa, tan, 0.45),
                bark_brown = mix(bark, cocoa, 0.5), hollow = mix(ink, bark, 0.45),
                spirit = mix(ice, cream, 0.4);

// A hen with a halo, as wide as 20 units, with its feet at 0,0
void ghost(Drawing& d, const Moment& m, Point feet, double size, double phase, bool crowned = true) {
    const Placement before = d.place;
    // From here on the numbers are hen units: feet at 0,0, up is negative, and size stretches the
    // lot. The bob is 0.6 of a unit, so a hen of size 9 moves 5.4 for a wave of 1.
    d.place = d.place.at(feet + Point{0, size * 0.6 * m.wave(1, phase)}).scaled(size);
    d.part();
    d.blob({{-9, -14},
            {-10, -6},
            {-6, -2},
            {-3, -5},
            {0, -1},
            {3, -5},
            {6, -2},
            {9, -6},
            {9, -15},
            {10, -23},
            {5, -26},
            {1, -21},
            {-3, -17}},
           spirit)
        .see_through(0.82)
        .depth(2);
    d.part();
    // The wing beats on wave(2) while the body bobs on wave(1). Both take the same phase, so each
    // hen keeps her own time.
    d.ellipse({-2, -10}, 5, 3 + m.wave(2, phase), lit(spirit, 0.6), -25 - 20 * m.wave(2, phase)).flat();
    d.polygon({{9, -22}, {14, -20}, {9, -18}}, orange, 0.6).flat();
    for (const double x : {4.4, 7.4}) d.circle({x, -27}, 1.6, red).flat();
    // This flag governs the shut eye as well as the halo below. Whoever passes false has to paint
    // both, as eldest does.
    if (crowned) d.line_to({5, -21.4}, {7.4, -21}, 0.5, ink).detail();
    if (crowned) {
        d.part();
        d.stroke(curve({{0.6, -31}, {6, -32.6}, {11.4, -31}, {6, -29.4}, {0.6, -31}}), {0.9}, lemon).flat();
    }
    // Without this, whatever is drawn next would still be shifted and scaled like the hen.
    d.place = before;
}

void stump(Drawing& d) {
    d.polygon(room({{34, 44},
                    {124, 44},
                    {124, 56},
                    {127, 60},
                    {120, 60},
                    {120, 56},
                    {38, 56},
                    {38, 60},
                    {30, 60},
                    {34, 54}}),
              bark_brown, 2)
        .flat();
    d.part();
    room.box(d, 38, 48, 120, 60, hollow, 1).flat();
    for (double x = 40; x < 120; x += 5.3)
        d.stroke(curve({room(x, 48), room(x + 1, 53), room(x - 0.6, 60)}), {2}, lit(hollow, 0.12)).detail();
    // Six mushrooms, at 56, 68 and so on up to 116. The pale glow goes down first, so stem and cap
    // stay clear in front of it.
    for (double x = 56; x < 118; x += 12) {  // something grows in there, and it glows
        d.part();
        const Point foot = room(x, 60);
        d.circle(foot + Point{0, -26}, 34, lemon).see_through(0.16).detail();
        d.line_to(foot, foot + Point{0, -20}, 4, cream);
        d.blob({foot + Point{-17, -18}, foot + Point{0, -36}, foot + Point{17, -18}}, mix(teal, mint, 0.5))
            .depth(4);
    }
    d.part();
    d.polygon(room({{34, 44}, {124, 44}, {124, 47.4}, {34, 47.4}}), wood, 3).depth(5);
    for (int i = 0; i < 26; ++i) {
        const double x = 36 + 85 * scatter(i);
        // Both ends ask for the same scatter(i, 3), which keeps the grain level; only where a line
        // starts and how long it is vary.
        d.line_to(room(x, 45 + scatter(i, 3)), room(x + 2 + 3 * scatter(i, 4), 45 + scatter(i, 3)), 1.6,
                  shaded(wood, 0.2))
            .detail();
    }
}

void axe(Drawing& d) {
    d.polygon(room({{14.4, 12.6}, {16, 14}, {43, 41}, {47, 41}, {47, 44}, {40, 44}, {15, 19}, {14.2, 17}}),
              handle, 4)
        .depth(9);
    // Five bands of binding. The handle's edges here are y = x - 2 and y = x + 4; the first band
    // runs from 17.4, 16 to 16.4, 19.8 and so stops 0.6 short of either edge.
    for (double turn = 17.4; turn < 24; turn += 1.6)
        d.line_to(room(turn, turn - 1.4), room(turn - 1, turn + 2.4), 4, red).detail();
    d.part();
    d.polygon(room({{47, 33}, {55, 33}, {55, 40}, {57, 44.6}, {52, 52}, {48, 52}, {45.6, 44.6}, {47, 40}}),
              mix(steel, smoke, 0.3), 3)
        .depth(12);
    d.part();
    d.polygon(room({{47, 33}, {55, 33}, {55, 38}, {47, 38}}), red, 3).flat();
    d.circle(room(51, 35.5), 16, cream).flat();
    for (const double turn : {45.0, 135.0})  // they are counted
        d.line_to(room(51, 35.5) + towards(turn) * -9, room(51, 35.5) + towards(turn) * 9, 2.4, ink).detail();
}

void chopping_block(Drawing& d, const Moment& m) {
    d.outline = 2;
    // Separate scatter rows choose height, size and phase, so a high ghost need not be a big one
    // and they don't bob in step.
    for (int i = 0; i < 5; ++i)
        ghost(d, m, room(42 + i * 17, 17 + 7 * scatter(i, 6)), 2.6 + 1.6 * scatter(i, 2), scatter(i));
    d.part();
    stump(d);
    d.part();
    axe(d);
    d.part();  // the latest one is still quite solid
    room.box(d, 94, 34, 104, 43, mix(spirit, cream, 0.5), 8).depth(12);
    d.part();
    for (const double x : {99.4, 101.2}) d.circle(room(x, 33.6), 9, red).depth(3);
    d.part();
    footing(d, room({{103.6, 36.4}, {106.6, 37.6}, {103.6, 38.8}}), orange, 2).depth(3);
    paint_eyes(d, room(101, 36.6), 22, 9, {0.4, -1});
    d.part();
    d.ellipse(room(97, 39.6 - 0.3 * m.wave(2)), 30, 15, spirit, -18).depth(5);
    d.part();
    d.stroke(
         curve({room(96.4, 31.4), room(100.2, 30.4), room(104, 31.4), room(100.2, 32.4), room(96.4, 31.4)}),
         {4.6}, lemon)
        .flat();
}

// The first of them all. There is room to run on her halo.
void eldest(Drawing& d, const Moment& m) {
    constexpr half::InRoom above{128, 40};
    d.outline = 2;
    ghost(d, m, above(135.4, 59.6), 9, 0.3, false);
    // The same wave and phase as her body, or the eyes would drift off her face: they move by 5
    // where the body moves by 5.4.
    paint_eyes(d, above(138.7, 47.4) + Point{0, 5 * m.wave(1, 0.3)}, 20, 9, {0, -1});
    d.part();
    const Point left = above(130, 42.6), right = above(147, 42.6), middle = (left + right) * 0.5;
    d.ellipse(middle, 150, 26, lemon).see_through(0.16).detail();
    // The curve ends on the point it began with, which closes the ring. It is flat, 11 above the
    // middle and 11 below, so its top is nearly level.
    d.stroke(curve({left, middle + Point{-70, -9}, middle + Point{0, -11}, middle + Point{70, -9}, right,
                    middle + Point{70, 9}, middle + Point{0, 11}, middle + Point{-70, 9}, left}),
             {7}, lemon)
        .depth(2);
}

const Table<Motif> lodge{{"spr_farmaxe", chopping_block}, {"spr_farmeldest", eldest}};

}  // namespace

}  // namespace art
