// A kitchen stove that fills the barn, with an egg in its pan

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr half::InRoom room{3, 14};
constexpr Color enamel = mix(mint, cream, 0.45), iron = mix(ink, slate, 0.55), glow = mix(red, orange, 0.35),
                crust = mix(rust, honey, 0.35), soot = mix(brick, ink, 0.45);

// foot is the middle of the base and stays still while the tip sways and the height changes: for a
// wave from -1 to 1, a height of 30 runs from 24.6 to 35.4. salt sets where in its wave a flame
// is, so neighbours with different salts do not flicker together.
void flame(Drawing& d, const Moment& m, Point foot, double height, int salt) {
    const double up = height * (1 + 0.18 * m.wave(2, scatter(salt)));
    const double lean = 6 * m.wave(1, scatter(salt, 4));
    d.blob({foot + Point{-11, 0}, foot + Point{-8, -up * 0.5}, foot + Point{lean, -up},
            foot + Point{9, -up * 0.45}, foot + Point{11, 0}},
           orange)
        .flat();
    d.ellipse(foot + Point{0, -up * 0.22}, 5, up * 0.2, lemon).detail();
}

void oven(Drawing& d, const Moment& m) {
    d.polygon(room({{34, 36}, {110, 36}, {110, 62}, {3, 62}, {3, 50}, {34, 50}}), enamel, 3).flat();
    d.part();
    d.polygon(room({{34, 40}, {108, 40}, {108, 60}, {3, 60}, {3, 53}, {86, 53}, {86, 50}, {34, 50}}), soot, 2)
        .flat();
    // Two thin layers of light lie over the soot. The second starts halfway down, at 47, so the
    // lower half, near the foot of the flames, gets both and looks hotter.
    room.box(d, 34, 44, 86, 50, glow, 1).detail().see_through(0.45);
    room.box(d, 34, 47, 86, 50, orange, 1).detail().see_through(0.35);
    for (double x = 37; x < 85; x += 3.1) {
        d.part();
        flame(d, m, room(x, 50), 20 + 16 * scatter(static_cast<int>(x)), static_cast<int>(x));
    }
    d.part();
    for (double x = 5; x < 107; x += 6) room.box(d, x, 54, x + 0.4, 60, shaded(soot, 0.3), 1).detail();
    d.part();  // the door, let down, and what keeps the rest shut
    d.polygon(room({{3, 50}, {86, 50}, {86, 53}, {3, 53}}), enamel, 3).depth(5);
    room.box(d, 10, 50.9, 28, 52.1, steel, 6).depth(4);
    // Six knobs, from 42 to 102. x goes into the angle, so each hand points 48 degrees further
    // than the one before: 318 at x 42, 366 at x 54.
    for (double x = 42; x < 104; x += 12) {
        d.part();
        const Point knob = room(x, 38);
        d.circle(knob, 12, cream).depth(4);
        d.line_to(knob, knob + towards(150 + x * 4) * 9, 2, red).detail();
    }
}

void roast(Drawing& d, const Moment& m) {
    d.line_to(room(59, 40), room(59, 42), 4, steel);
    d.part();
    room.box(d, 54, 41.4, 64, 49, crust, 30).depth(16);
    d.ellipse(room(56.4, 43.6), 9, 5, lit(crust, 0.5), -30).detail();
    d.part();
    d.ellipse(room(60.4, 46), 34, 17, mix(crust, rust, 0.3), -18).depth(7);
    d.part();
    for (const double y : {42.6, 46.4}) {
        d.line_to(room(63, y + 0.8), room(66, y), 6, crust);
        for (const double side : {-0.35, 0.35}) d.circle(room(66.2, y + side), 6, cream);
        d.part();
    }
    for (const double x : {56.0, 59.0, 62.0})
        d.stroke(curve({room(x, 41), room(x + 0.5 * m.wave(1, x / 9), 40.2), room(x, 39.4)}), {1.6}, cream)
            .see_through(0.6)
            .detail();
}

// left is the upper left corner of the paper case, which is 4 wide at 58 and narrows to 3 at 60.
// Berries are placed by their number alone, so the muffin with four has the same first four spots
// as the one with seven.
void muffin(Drawing& d, double left, int berries) {
    d.part();
    d.polygon(room({{left, 58}, {left + 4, 58}, {left + 3.5, 60}, {left + 0.5, 60}}), rose, 1).depth(4);
    for (double x = 0.8; x < 3.6; x += 0.7)
        d.line_to(room(left + x, 58.3), room(left + x, 59.8), 1, shaded(rose)).detail();
    d.part();
    room.box(d, left - 0.1, 57, left + 4.1, 58.4, crust, 8).depth(4);
    for (int i = 0; i < berries; ++i)
        d.circle(room(left + 0.6 + 3 * scatter(i, 7), 57.4 + 0.6 * scatter(i, 2)), 3, grape).detail();
}

void pan(Drawing& d, const Moment& m) {
    room.box(d, 34, 30, 86, 36, shaded(iron, 0.45), 2).flat();  // what it stands on
    for (double x = 32; x < 92; x += 4.3) {
        d.part();
        // The flames at 32 and 87.9 stand outside the pan and get a height of 54, those between
        // get 30. The 50 keeps their salts apart from the oven's: without it the flame at 40.6 and
        // the oven's at 40.1 would share salt 40 and sway alike.
        flame(d, m, room(x, 36), x < 36 || x > 84 ? 54 : 30, static_cast<int>(x) + 50);
    }
    d.part();
    d.polygon(room({{84, 28}, {100, 20}, {113, 20}, {113, 22}, {101, 22}, {86, 29.6}}), mix(cocoa, bark, 0.4),
              4)
        .depth(5);
    d.circle(room(111, 21), 6, shaded(cocoa)).flat();
    d.part();
    d.polygon(room({{34, 24},
                    {36, 24},
                    {36, 30},
                    {84, 30},
                    {84, 28},
                    {86, 28},
                    {86, 31},
                    {82, 35},
                    {38, 35},
                    {34, 31}}),
              iron, 3)
        .depth(9);
    d.part();  // the white, and the yolk, which has heard what comes next
    d.blob(room({{38, 30},
                 {46, 30},
                 {60, 30},
                 {74, 30},
                 {81, 30},
                 {80, 31.6},
                 {74, 31},
                 {66, 32.4},
                 {58, 31.2},
                 {50, 32.2},
                 {43, 31.2},
                 {38.6, 31.8}}),
           cream)
        .depth(4);
    d.part();
    d.polygon(room({{49, 30}, {52, 27}, {61, 27}, {61, 30.4}, {50, 30.4}}), mix(honey, orange, 0.35), 12)
        .depth(10);
    d.ellipse(room(58.6, 27.9), 18, 4, lemon).detail();
    paint_eyes(d, room(55.6, 28.5), 17, 8, {0.8 * m.wave(), -0.6});
    d.ellipse(room(55.6, 29.7), 5, 3 + m.wave(3), ink).detail();
}

// The oven comes first because its contents are drawn over it. Their places depend on its numbers:
// the small box ends at 50, the floor of the upper opening, the muffins at 60, the floor of the
// lower one, and the pan's flames start at 36, the top edge of the enamel.
void stove(Drawing& d, const Moment& m) {
    d.outline = 2;
    oven(d, m);
    d.part();
    roast(d, m);
    d.part();
    room.box(d, 72, 47, 75, 50, mix(crust, cream, 0.25), 10).depth(6);
    d.line_to(room(72.8, 48), room(74.2, 48.6), 1.6, rust).detail();
    muffin(d, 62, 7);
    muffin(d, 44, 4);
    d.part();
    pan(d, m);
}

// Somebody has forgotten it.
void toast(Drawing& d, const Moment& m) {
    // The corners on the right follow m.width but the heights are fixed, so the toast can grow
    // wider and keep its corners, but not taller.
    d.polygon({{6, 62},
               {6, 26},
               {2, 14},
               {12, 2},
               {m.width - 12, 2},
               {m.width - 2, 14},
               {m.width - 6, 26},
               {m.width - 6, 62}},
              mix(bark, cocoa, 0.3), 8)
        .depth(5);
    d.part();
    d.box(13, 12, m.width - 13, 54, mix(cocoa, rust, 0.6), 8).flat();
}

const Table<Motif> kitchen{{"spr_farmstove", stove}, {"spr_farmtoast", toast}};

}  // namespace

}  // namespace art
