// The shopping street is being dug up, by something that is larger than its shops

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color yellow = rgb(250, 186, 48), iron = rgb(70, 72, 100), plastic = rgb(250, 110, 44);

void joint(Drawing& d, Point at, double size) {
    // A joint opens a part of its own. Whoever calls this has to open another before going on, or
    // the next shapes would belong to the joint.
    d.part();
    d.circle(at, size, iron).depth(4);
    d.circle(at, size * 0.4, smoke).flat();
}

void excavator(Drawing& d, const Moment&) {
    constexpr half::InRoom in{31, 13};

    d.part();  // the cab, seen from within
    in.box(d, 88, 17, 105, 26.4, rgb(152, 206, 216), 5).flat();
    for (const double x : {88.0, 96.0})
        d.line_to(in(x, 26), in(x + 5, 17.6), 7, ice).detail().see_through(0.6);

    d.part();  // its tracks
    // The tracks, the belt and the shovel all end at 42.3, which is the ground here. Change it in
    // one and the machine no longer stands level.
    footing(d, in({{86, 32}, {122, 32}, {126, 36}, {126, 42.3}, {82, 42.3}, {82, 36}}), shaded(iron, 0.45),
            18)
        .flat();
    for (int i = 0; i < 5; ++i) {
        d.circle(in(87 + i * 8.4, 37), 34, shaded(iron, 0.25)).detail();
        d.circle(in(87 + i * 8.4, 37), 12, shaded(iron, 0.5)).detail();
    }
    d.part();
    const Shape& belt = footing(d, in({{84, 42.3}, {86, 40}, {122, 40}, {124, 42.3}}), iron, 3).depth(4);
    // The ribs run from 84.6 to 123.6 on a belt from 84 to 124. They are taller than it is, and
    // being tied to it gives them its slanted ends.
    for (int i = 0; i < 20; ++i)
        in.box(d, 84.6 + i * 2, 40, 85.6 + i * 2, 43, shaded(iron), 0).detail().on(belt);
    d.part();
    in.box(d, 110, 33, 114, 39, steel, 8).depth(8);
    joint(d, in(112, 36.4), 16);
    d.part();
    in.box(d, 94, 37, 98, 40.2, steel, 6).depth(8);
    joint(d, in(96, 38.6), 13);

    d.part();  // its body, with stripes for whoever comes from behind
    const Shape& body =
        footing(d, in({{81, 26}, {126, 26}, {126, 32}, {122, 34}, {86, 34}, {81, 32.2}}), yellow, 8)
            .depth(14);
    // Stripes of 1.5 with gaps of 1.5, drawn from 25 to 35 over a body that ends at 26 and 34, so
    // that their own ends don't show. The 3.0 is needed beside whole numbers: inside braces an int
    // that isn't constant may not turn into a double, while 119.5 + i * 3 is one already.
    for (int i = 0; i < 4; ++i)
        d.polygon(in({{118 + i * 3.0, 25}, {119.5 + i * 3, 25}, {116.5 + i * 3, 35}, {115 + i * 3.0, 35}}),
                  ink)
            .detail()
            .on(body);
    d.part();
    in.box(d, 114, 23, 116, 26.4, iron, 2).depth(5);
    d.part();
    footing(d, in({{87, 16}, {106, 16}, {106, 18}, {89, 18}, {89, 25}, {87, 25}}), yellow, 5).depth(6);
    d.line_to(in(105.4, 18), in(105.4, 26), 4, yellow);

    d.part();  // the arm
    // Both halves of the arm cover the place around 60.5 and 18.8, where they meet. The joint
    // comes after them and hides the seam.
    footing(d, in({{63, 17}, {81, 26}, {84, 26.4}, {84, 30}, {80, 29.6}, {57, 20}}), yellow, 6).depth(10);
    d.part();
    d.line_to(in(64, 23.4), in(80, 31), 9, iron).depth(3);
    d.line_to(in(64, 23.4), in(71, 26.8), 5, smoke).flat();
    d.part();
    footing(d, in({{44, 26}, {48, 26}, {57, 17}, {63, 17}, {64, 20}, {58, 21}, {49, 30}, {44, 29}}), yellow,
            6)
        .depth(10);
    joint(d, in(60.5, 18.8), 17);

    d.part();  // his coffee
    // Its foot reaches 0.2 into the arm, whose upper edge is at 17, so that it stands and doesn't
    // float. The band is wider than the cup and is tied to it.
    const Shape& cup =
        footing(d, in({{59.9, 14}, {62.1, 14}, {61.8, 17.2}, {60.2, 17.2}}), cream, 3).depth(6);
    in.box(d, 59, 15, 63, 16.2, teal, 0).detail().on(cup);
    in.box(d, 59.7, 13.7, 62.3, 14.4, bark, 4).flat();

    d.part();  // and the shovel
    in.box(d, 32, 40, 34, 42.3, steel, 4).depth(6);
    d.part();
    const Shape& shovel =
        footing(d, in({{36, 42.3}, {42, 36}, {42, 26}, {45, 26}, {45, 36}, {51, 42.3}}), steel, 3).depth(12);
    // The grooves start 3 apart at the edge and end 0.8 apart further up, following the sides of
    // the shovel as it narrows.
    for (int i = 0; i < 3; ++i)
        d.line_to(in(40 + i * 3, 42), in(42.6 + i * 0.8, 37), 3, slate).detail().on(shovel);
    d.part();
    in.box(d, 42, 25.8, 45, 31, yellow, 4).depth(7);
    joint(d, in(43.5, 28.4), 12);
}

// He has dug for so long that nobody has the heart to wake him. The pillar has none.
void digger_driver(Drawing& d, const Moment& m) {
    const bool awake = m.frame > 0;
    // Whole division keeps a pose for four frames: 1 to 3 give 0, 4 to 7 give 8, 8 to 11 give 0
    // again. It is subtracted below, since heights count downwards, and lifts the head and helmet
    // but not the body.
    const double up = awake ? 8 * (m.frame / 4 % 2) : 0;
    d.box(24, 92, 116, 172, sea, 20).depth(8);
    d.box(24, 120, 116, 132, lemon).detail();
    d.part();
    d.circle({70, 62 - up}, 36, skin).depth(7);
    d.blob({{30, 52 - up}, {40, 18 - up}, {70, 8 - up}, {102, 20 - up}, {112, 52 - up}}, plastic).depth(5);
    d.part();
    if (awake) {
        paint_eyes(d, {70, 60 - up}, 13, 12, {-0.8, 0.4});
        d.ellipse({70, 84 - up}, 12, 9, brick).flat();
        // Shoulders stay at 108 while the hands swap heights: in frames 4 to 7 the left one is at
        // 36 and the right one at 64, in the next four the other way round.
        for (const double side : {-1.0, 1.0})
            d.line_to({70 + side * 44, 108}, {70 + side * 58, 50 + 14 * side * (m.frame / 4 % 2 ? 1 : -1)}, 9,
                      skin);
        // What follows is the sleeping face. It needs no lift, as that is 0 in frame 0.
        return;
    }
    for (const double side : {-1.0, 1.0})
        d.line_to({70 + side * 18, 62}, {70 + side * 7, 64}, 2.4, ink).detail();
    d.ellipse({70, 82}, 7, 5, brick).flat();
}

// Somebody has run over it. It is open at both ends.
void cone(Drawing& d, const Moment&) {
    constexpr half::InRoom in{0, 0};
    d.part();
    // The inside comes first and darker. The upper half then covers most of it, and what is left
    // below looks like the opening.
    d.polygon(in({{2, 4}, {22, 10}, {22, 14.3}, {2, 14.3}}), shaded(plastic, 0.5), 2).flat();
    d.part();
    const Shape& upper =
        d.polygon(in({{2, 0.4}, {22, 8.8}, {22, 13}, {20, 13}, {2, 5}}), plastic, 4).depth(9);
    // The stripes are longer than the cone is high and are tied to its upper half, so none of them
    // falls on the dark inside.
    for (const double x : {6.0, 14.0})
        d.polygon(in({{x, 0}, {x + 4, 0}, {x + 3, 16}, {x - 1, 16}}), cream).detail().on(upper);
    d.part();
    in.box(d, 0, 0.2, 2, 5.4, plastic, 4).depth(5);
}

const Table<Motif> pictures{
    {"street_excavator", excavator}, {"street_driver", digger_driver}, {"street_cone", cone}};

}  // namespace

}  // namespace art
