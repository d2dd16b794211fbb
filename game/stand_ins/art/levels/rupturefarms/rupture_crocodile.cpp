/*
 * Draws a crocodile in two halves with a gap between them, a closed mouth to lay over its open
 * one, and a toothbrush at work. The crocodile and the closed mouth use the same room coordinates
 * from different corners, so the teeth and lips of one fall on the jaws of the other. Within the
 * crocodile, the insides of gap and mouth come first, then the tail half, then skull, jaw and
 * tongue. Its skin is spotted at the very end, which needs the three big shapes kept by reference
 * until then.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Torn in two, like all on these farms. It is run over while it sleeps, and swallows who comes back.
namespace art {

namespace {

constexpr Color scales = rgb(112, 168, 74), belly = rgb(206, 216, 130), gum = rgb(176, 62, 84),
                throat = rgb(112, 36, 66), tongue = rgb(232, 112, 128), meat = rgb(214, 92, 98),
                bone = rgb(250, 240, 214), leather = rgb(134, 84, 74), brass = rgb(246, 200, 84);

// The picture's upper left corner in the room. With 2208 by 384 at 16 pixels a unit it reaches to
// 158, 38, the tip of the jaw.
constexpr half::InRoom in{20, 14};

void scute(Drawing& d, double x, double y, double wide, double high) {
    // The foot is 0.8 wider on both sides than the top. The one at 36, 28 stands on y 30.5, below
    // the tail's edge there, and since the tail is drawn later, it seems to grow out of it.
    d.polygon({in(x - 0.8, y + high), in(x, y), in(x + wide, y), in(x + wide + 0.8, y + high)},
              shaded(scales, 0.3), 3)
        .depth(5);
}

void teeth(Drawing& d, double from, double to, double gums, double tips) {
    // A tooth is set only if it fits whole before the end. From 112 to 149 that makes seventeen,
    // the last from 145.6 to 147.2. They point down if tips is greater than gums, and up if it is
    // less.
    for (double x = from; x + 1.6 <= to; x += 2.1)
        d.polygon({in(x, gums), in(x + 1.6, gums), in(x + 0.8, tips)}, bone, 2).depth(4);
}

void torn_flesh(Drawing& d, double x, double to_x, double top, double bottom) {
    // The edge runs down in notches between to_x and halfway back to x, and closes along x. As
    // to_x may lie on either side, the same steps tear the tail to the right, from 68.6 to 70, and
    // the head to the left, from 85.4 to 84.
    std::vector<Point> edge{in(x, top)};
    for (double y = top; y < bottom; y += 1.5) {
        edge.push_back(in(to_x, y + 0.3));
        edge.push_back(in((x + to_x) / 2, y + 1.1));
    }
    edge.push_back(in(x, bottom));
    d.polygon(edge, meat, 1).depth(4);
}

void crocodile(Drawing& d, const Moment& m) {
    // Its stomach and its throat lie open between the halves.
    in.box(d, 69, 24, 85, 38, throat, 0).flat();
    for (double x = 71; x < 84; x += 3)
        d.stroke(curve({in(x, 24), in(x + 1.2, 28), in(x, 33)}), {5, 6, 4}, bone).flat();
    d.part();
    in.box(d, 84, 27, 151, 35, gum, 0).flat();
    // The throat covers the gum as far as x 112, so the gum shows only behind the teeth.
    in.box(d, 84, 27, 112, 35, throat, 0).flat();
    d.part();
    teeth(d, 112, 149, 27.6, 30.2);

    d.part();
    // These points lie on the tail's upper edge, which rises by one for every two across and is
    // level from x 52 on: 26 gives 38 - 6 / 2 = 35. Whoever changes the tail has to move them
    // along.
    for (const auto& [x, y] :
         {std::pair{26.0, 35.0}, {30, 33}, {43, 26.5}, {46, 25}, {57, 22}, {62, 22}, {66, 22}})
        footing(d, {in(x - 1, y + 0.4), in(x + 0.4, y - 0.1), in(x + 1.2, y + 0.4)}, shaded(scales, 0.3), 1);
    scute(d, 36, 28, 2, 2.5);
    d.part();
    const Shape& tail = footing(d, {in(20, 38), in(52, 22), in(70, 22), in(70, 38)}, scales, 2).depth(26);
    d.part();
    footing(d, {in(32, 38), in(44, 35.4), in(70, 34.6), in(70, 38)}, belly, 2).depth(7);
    d.part();
    d.blob({in(52, 29), in(60, 27.5), in(64, 32), in(63, 36), in(68, 37.6), in(55, 37.8), in(56, 34)},
           shaded(scales, 0.12))
        .depth(12);
    for (const double x : {57.0, 60.0, 63.0, 66.0})
        footing(d, {in(x, 37), in(x + 1, 37), in(x + 1.4, 38)}, bone, 1);
    d.part();
    torn_flesh(d, 68.6, 70, 22.4, 38);

    d.part();
    const Shape& skull = footing(d,
                                 {in(84, 22), in(98, 22), in(98, 16), in(106, 16), in(116, 26), in(150, 26),
                                  in(151, 27), in(150, 28), in(84, 28)},
                                 scales, 3)
                             .depth(20);
    d.part();
    // Between skull and jaw there are 3 units of room at the throat, from y 28 to 31, and 6
    // further out, down to 34.
    const Shape& jaw =
        footing(d, {in(84, 31), in(104, 31), in(110, 34), in(150, 34), in(158, 38), in(84, 38)}, scales, 2)
            .depth(14);
    d.part();
    // It follows the top of the jaw point for point, one unit thick.
    footing(d,
            {in(84, 31), in(104, 31), in(110, 34), in(146, 34), in(143, 35), in(109, 35), in(103, 32),
             in(84, 32)},
            tongue, 3)
        .depth(5);
    d.part();
    footing(d, {in(98, 38), in(112, 36.6), in(148, 36.6), in(155, 38)}, belly, 2).depth(5);
    d.part();
    torn_flesh(d, 85.4, 84, 22.4, 28);
    torn_flesh(d, 85.4, 84, 32, 38);
    // What hangs in its throat, and wants to be slid under
    d.part();
    // It hangs down to y 30.2, and the jaw below it is at 31.
    d.blob({in(88, 27.6), in(91, 27.6), in(91.2, 29.4), in(89.5, 30.2), in(87.8, 29.4)}, tongue).depth(6);

    for (int i = 0; i < 60; ++i) {
        const Point spot = in(24 + 84 * scatter(i, 1), 17 + 19 * scatter(i, 5));
        const double wide = 9 + 9 * scatter(i, 3);
        // Every spot is tried on all three skins, since it isn't known which of them it lands on,
        // and the rectangle takes in the gap and the open mouth as well. The references are still
        // used after many more shapes, so a drawing mustn't move those it already holds.
        for (const Shape* skin : {&tail, &skull, &jaw})
            d.ellipse(spot, wide, wide * 0.6, shaded(scales, 0.14)).detail().on(*skin);
    }
    // The spots above reach x 108 or so, and the snout gets its own row.
    for (double x = 118; x < 146; x += 5)
        d.ellipse(in(x, 26.9), 13, 6, shaded(scales, 0.16)).detail().on(skull);
    d.part();
    d.ellipse(in(147.4, 26.5), 10, 6, shaded(scales, 0.5));
    d.part();
    d.circle(in(102, 18.8), 33, cream).depth(5);
    d.ellipse(in(102.6 + 0.6 * m.wave(), 18.9), 9, 26, ink).detail();
}

// Over its mouth, as long as it sleeps
constexpr half::InRoom lips{85, 22};

void shut(Drawing& d, const Moment&) {
    // Both lips get the same zigzag from right to left, at y 31 and 32.4 in turn, so they meet
    // without a gap. The counter i shares the type of x, double, and needs the cast before its
    // remainder can be taken.
    std::vector<Point> upper{lips(85, 27), lips(150.4, 27)}, lower{lips(85, 38), lips(158, 38)};
    for (double x = 150, i = 0; x >= 110; x -= 2, ++i) {
        upper.push_back(lips(x, int(i) % 2 ? 32.4 : 31));
        lower.push_back(lips(x, int(i) % 2 ? 32.4 : 31));
    }
    upper.push_back(lips(85, 31));
    lower.push_back(lips(85, 31));
    footing(d, lower, scales, 1).depth(12);
    d.part();
    footing(d, upper, scales, 1).depth(8);
    d.part();
    for (double x = 112; x < 149; x += 4) {
        // Ten pairs: one tooth points down from the upper lip, and the next, 2 units on, up from
        // the lower one. At 1.7 wide they leave 0.3 between them.
        footing(d, {lips(x, 31), lips(x + 1.7, 31), lips(x + 0.85, 33.6)}, bone, 2).depth(3);
        footing(d, {lips(x + 2, 32.5), lips(x + 3.7, 32.5), lips(x + 2.85, 29.9)}, bone, 2).depth(3);
    }
    d.part();
    d.blob({lips(88, 26.5), lips(96, 26.8), lips(100, 32), lips(99, 36), lips(104, 37.6), lips(91, 37.8),
            lips(92, 33)},
           shaded(scales, 0.12))
        .depth(10);
    d.part();
    footing(d, {lips(108, 38), lips(112, 36.6), lips(148, 36.6), lips(155, 38)}, belly, 2).depth(5);
    // And somebody made sure of it.
    d.part();
    const Shape& strap = lips.box(d, 142.6, 25, 145.4, 38, leather, 1).depth(6);
    for (double y = 27; y < 38; y += 1.5) d.circle(lips(144, y), 3, brass).detail().on(strap);
    d.part();
    lips.box(d, 143, 23, 145, 26, brass, 5).depth(6);
    d.circle(lips(144, 24.4), 5, ink).detail();
    d.line_to(lips(144, 24.4), lips(144, 25.3), 2.5, ink).detail();
}

// Somebody has to.
void toothbrush(Drawing& d, const Moment& m) {
    const double scrub = 3 * m.wave();
    // The handle takes 0.3 of the movement and the head all of it. It begins above the picture, so
    // its upper end isn't seen.
    d.box(32 + scrub * 0.3, -8, 64 + scrub * 0.3, 230, sky, 4).depth(9);
    for (double y = 30; y < 220; y += 26) d.line_to({40, y}, {56, y}, 3, cream).detail();
    d.part();
    d.box(14 + scrub, 222, 82 + scrub, 262, sky, 12).depth(8);
    d.part();
    // The upper ends go with the brush and the tips stay at y 304, which bends the bristles. Steps
    // of 7 switch x between even and odd, and with it the colour.
    for (double x = 20; x < 80; x += 7)
        d.polygon({{x + scrub, 258}, {x + 6 + scrub, 258}, {x + 6, 304}, {x, 304}}, int(x) % 2 ? cream : rose,
                  1)
            .depth(2);
    d.part();
    for (int i = 0; i < 6; ++i)
        d.circle({12.0 + i * 15, 298 - 7 * std::abs(m.wave(1, i * 0.3))}, 6 + 3 * scatter(i, 2), cream)
            .flat()
            .see_through(0.85);
}

const Table<Motif> pictures{{"rupture_toothbrush", toothbrush, 96, 304},
                            {"rupture_crocodile", crocodile, 2208, 384},
                            {"rupture_crocodile_shut", shut, 1168, 256}};

}  // namespace

}  // namespace art
