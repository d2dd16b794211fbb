// A hen as large as her house, cut open for those whom she has swallowed

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a giant hen with her inside laid open, and an egg. hen draws the feathers and the hollow
// first, then the straw, the lodger and the ledges in it, and last the beak, the eye and the chick
// on her back, since later shapes cover earlier ones. The hollow leads from the beak at x 103,
// over the straw at y 46, to an opening below between x 34 and 52. The outlines of the body, the
// hollow and the straw share these numbers and have to be changed together.
constexpr half::InRoom room{19, 18};
constexpr Color feathers = mix(cream, smoke, 0.15), inside = mix(brick, rose, 0.25),
                straw = mix(honey, tan, 0.3), comb = mix(red, rose, 0.15);

void plumage(Drawing& d) {
    for (double x = 35; x < 66; x += 4)  // rows of it, above what is cut open
        d.stroke(curve({room(x, 28), room(x + 1.6, 29.4), room(x + 3.2, 28)}), {2}, shaded(feathers, 0.16))
            .detail();
    // i % 2 drops every second feather by one unit. They stay above y 46, clear of the throat,
    // which starts at 48 here.
    for (int i = 0; i < 7; ++i)
        d.stroke(curve({room(88 + i * 2, 44 + i % 2), room(89 + i * 2, 45 + i % 2),
                        room(90 + i * 2, 44 + i % 2)}),
                 {2}, shaded(feathers, 0.16))
            .detail();
    for (double lift = 0; lift < 3; ++lift)  // the tail
        d.stroke(curve({room(31 - lift, 23.5 + lift * 2), room(28 - lift, 29 + lift * 2),
                        room(31 - lift, 36 + lift)}),
                 {2.4}, shaded(feathers, 0.2))
            .detail();
}

// Whom she had for breakfast. He has settled in.
void lodger(Drawing& d, const Moment& m) {
    // He is drawn with his floor at y 46 and between about x 45 and 55. hen moves him by 20 half
    // cells, to 65 and 75, where the straw's top is that floor.
    d.part();
    d.line_to(room(47, 46), room(47, 38.4), 3, slate);
    d.polygon(room({{45.4, 39}, {46.2, 36.8}, {47.8, 36.8}, {48.6, 39}}), lemon, 3).flat();
    d.circle(room(47, 40), 40, lemon).detail().see_through(0.2);
    d.part();
    room.box(d, 50, 42.4, 55, 46, teal, 8).depth(7);
    room.box(d, 49.2, 43.6, 50.6, 46, teal, 6).depth(4);
    d.part();
    d.stroke(curve({room(54, 45), room(52.8, 42.6), room(52.4, 40.6 + 0.1 * m.wave())}), {13}, rose).depth(7);
    paint_eyes(d, room(52.2, 40.2), 10, 5, {-1, 0.4});
    d.part();
    d.polygon(room({{47.8, 41}, {50.6, 41.6}, {50.6, 44}, {47.8, 43.4}}), cream, 1).flat();
    for (double y = 41.8; y < 43.2; y += 0.45)
        d.line_to(room(48.2, y), room(50.2, y + 0.5), 1, slate).detail();
}

void body(Drawing& d) {
    d.polygon(room({{22, 30},
                    {30, 22},
                    {32, 22},
                    {32, 26},
                    {66, 26},
                    {74, 34},
                    {86, 40},
                    {100, 40},
                    {103, 43},
                    {103, 54},
                    {40, 56},
                    {34, 56},
                    {34, 46},
                    {28, 44}}),
              feathers, 2)
        .flat();
    d.part();
    // The hollow leaves out the block from x 52 to 80 below y 46, which the straw fills later. It
    // meets the body's outline at x 103 and at y 56, and so is open at both ends.
    d.polygon(room({{34, 32},
                    {68, 32},
                    {74, 38},
                    {80, 41},
                    {80, 44},
                    {86, 44},
                    {86, 48},
                    {103, 48},
                    {103, 54},
                    {80, 54},
                    {80, 46},
                    {52, 46},
                    {52, 56},
                    {34, 56}}),
              inside, 3)
        .flat();
    for (double x = 37; x < 80; x += 6)
        d.stroke(curve({room(x, 33.4 + std::max(0.0, x - 64) * 0.6), room(x + 1.5, 39), room(x, 45)}), {3},
                 shaded(inside, 0.2))
            .detail();
    d.part();
    // From the smallest, a radius of 7 on the right, to 19.8 on the left, so that the larger egg
    // overlaps the smaller.
    for (int i = 0; i < 5; ++i)  // eggs to be
        d.circle(room(69 - i * 1.9, 36.6 - i * 0.6), 7 + i * 3.2, mix(honey, orange, 0.2)).depth(4);
}

void hen(Drawing& d, const Moment& m) {
    d.outline = 2;
    body(d);
    plumage(d);
    d.part();
    footing(d, room({{52, 46}, {80, 46}, {80, 53}, {82, 54}, {103, 54}, {103, 56}, {52, 56}}), straw, 2)
        .flat();
    // The stalks take their places from i alone and lie still. If scatter stays between 0 and 1,
    // the farthest ends at x 79.4 and y 55.7, inside the straw's edges at 80 and 56.
    for (int i = 0; i < 50; ++i) {
        const double x = 53 + 24 * scatter(i), y = 46.6 + 8.6 * scatter(i, 5);
        d.line_to(room(x, y), room(x + 2.4, y + scatter(i, 2) - 0.5), 1.6, shaded(straw, 0.25)).detail();
    }
    // The shift is for the lodger alone. Without putting it back, the ledges, beak and eye would
    // move along with him.
    const Placement before = d.place;
    d.place = d.place.at({20 * half::cell, 0});
    lodger(d, m);
    d.place = before;
    // Two ledges on the straw's steep side at x 80. They divide the climb from the throat's floor
    // at 54 to the top at 46.
    for (const double y : {47.0, 50.0}) {  // something that she has swallowed, too
        d.part();
        room.box(d, 80, y, 83.2, y + 0.7, mix(cocoa, tan, 0.4), 2).depth(3);
    }
    d.part();  // her tongue
    footing(d, room({{93, 52}, {96, 52}, {104, 53.6}, {104, 54}, {93, 54}}), rose, 3).flat();
    d.part();
    room.box(d, 58, 43, 63, 46, cream, 20).depth(14);
    d.part();
    for (const double x : {90.0, 94.0, 98.0}) room.box(d, x, 38, x + 2, 41, comb, 6).depth(5);
    d.part();
    // The upper beak ends at y 52 and the lower one starts at 54. The two units between them are
    // the open mouth, with the tongue sloping down to its edge.
    footing(d, room({{102, 42}, {110, 50}, {110, 52}, {101, 52}}), orange, 2).flat();
    d.ellipse(room(104.2, 46.4), 3, 6, shaded(orange), 40).detail();
    d.part();
    footing(d, room({{101, 54}, {110, 54}, {107, 55.6}, {101, 55.4}}), shaded(orange, 0.15), 3).flat();
    d.part();
    d.ellipse(room(100.6, 49.4), 16, 30, comb, 8).depth(9);
    d.part();
    d.circle(room(96, 44.4), 26, cream).flat();
    d.circle(room(96.5 + 0.4 * m.wave(), 44.8), 10, ink).flat();
    // She blinks for one frame of the cycle, the fifth of eight, as 8 / 2 is 4 and frames count
    // from 0. The lid has the place and radius of the white and must come after the pupil to hide
    // it.
    if (m.frame == m.frames / 2) d.circle(room(96, 44.4), 26, shaded(feathers, 0.1)).flat();
    d.part();  // a son
    // The chick's box ends at y 26, the line of her back between x 32 and 66.
    room.box(d, 50, 23, 55, 26, lemon, 12).depth(9);
    footing(d, room({{54.6, 24}, {56, 24.5}, {54.6, 25}}), orange, 1).flat();
    d.circle(room(53.8, 24), 3.4, ink).detail();
    d.ellipse(room(51.9, 24.8 - 0.2 * m.wave(2)), 16, 8, honey, 10).flat();
}

// One that breaks when it is run into
void egg(Drawing& d, const Moment& m) {
    // The widest point is fixed at y 36 while the lower end follows the height, so the sprite has
    // to be clearly higher than 36 to keep an egg's shape.
    d.blob({{m.width / 2, 2}, {m.width - 7, 36}, {m.width / 2, m.height - 1}, {7, 36}}, cream).depth(8);
    d.ellipse({m.width / 2 - 9, 20}, 4, 8, lit(cream, 0.8), 20).detail();
}

const Table<Motif> henhouse{{"spr_farmhen", hen}, {"spr_farmegg", egg}};

}  // namespace

}  // namespace art
