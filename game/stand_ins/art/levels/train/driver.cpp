/*
 * Paints a sleepy knitter and a mesh head on a long handle, each from nothing but the Moment it is
 * given. One test, whether the moment says awake, sets the tilt of her head, her eyes, her mouth
 * and the snoring, so these can't disagree. Positions on her are room cells that go through in,
 * while radii, stroke widths and offsets from an eye are picture units. Later shapes lie over
 * earlier ones, which is why body comes before head, and hands after scarf and needles.
 */
#include "game/stand_ins/art/ground.h"

// Who drives the fair has been knitting since the last station, and has nodded off. The last of six fights
// wakes her.
namespace art {

namespace {

using half::InRoom;

constexpr Color uniform = rgb(52, 70, 120), wool = rgb(226, 120, 88), curls = rgb(224, 222, 232),
                brass = rgb(240, 190, 84);

void driver(Drawing& d, const Moment& m) {
    constexpr InRoom in{12, 8};
    const bool awake = m.says("awake");
    // Goes into every y of the head, from the curls to the badge on her cap, and into nothing
    // below it, so the head moves as one piece over a still body. Whatever is added to the face
    // needs it too. Awake it is a fixed half cell upwards.
    const double nod = awake ? -0.5 : m.wave() * 0.35;
    d.part();
    d.blob(in({{24, 29.4}, {27, 22}, {36, 19}, {54, 19}, {63, 22}, {66, 29.4}}), uniform).depth(20);
    for (const double y : {21.0, 23.6}) d.circle(in(45, y), 11, brass).depth(3);
    for (int i = 0; i < 12; ++i) {  // curls
        // The angles run from 90 to 90 + 11 * 16.4, about 270 degrees, so the curls go round one
        // half of the head.
        const Point at = towards(90 + i * 16.4) * 7.6;
        d.part();
        d.circle(in(45 + at.x * 1.2, 15.4 + at.y + nod), 34, curls).depth(7);
    }
    d.part();
    d.blob(in({{37, 13 + nod},
               {45, 11 + nod},
               {53, 13 + nod},
               {53.4, 18 + nod},
               {49, 21.4 + nod},
               {41, 21.4 + nod},
               {36.6, 18 + nod}}),
           skin)
        .depth(14);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(45 + side * 3.7, 16.6 + nod);
        if (awake) {  // she looks after whoever runs to and fro below her
            d.part();
            const Shape& white = d.circle(eye + Point{0, 2}, 34, cream).depth(4);
            d.circle(eye + Point{m.wave() * 15, -9}, 13, ink).flat().on(white);
            d.stroke(curve({eye + Point{-26, -44}, eye + Point{0, -56}, eye + Point{26, -44}}), {5}, bark)
                .detail();
        } else {
            d.stroke(curve({eye + Point{-22, -10}, eye + Point{0, -1}, eye + Point{22, -10}}), {4}, bark)
                .detail();
        }
        d.part();
        d.circle(eye + Point{0, 30}, 25, brass).flat().see_through(0.5);
        d.circle(eye + Point{0, 30}, 20, ice).detail().see_through(0.6);
        d.circle(eye + Point{side * 28, 42}, 15, rose).detail().see_through(0.4);
    }
    d.part();
    d.circle(in(45, 18.6 + nod), 17, lit(rose, 0.3)).depth(4);
    const double breath = awake ? 17 : 7 + m.wave(1, 0.25) * 5;
    d.ellipse(in(45, 20.3 + nod), breath, breath * 0.8, brick).detail();
    d.part();
    d.blob(in({{36, 13 + nod},
               {37, 9.4 + nod},
               {45, 8.2 + nod},
               {53, 9.4 + nod},
               {54, 13 + nod},
               {45, 11.6 + nod}}),
           uniform)
        .depth(9);
    d.part();
    d.blob(in({{35, 13.6 + nod}, {45, 11.4 + nod}, {55, 13.6 + nod}, {45, 13.4 + nod}}), ink).flat();
    d.circle(in(45, 10.6 + nod), 13, brass).depth(3);
    const Shape& scarf = [&]() -> const Shape& {  // it has become a little long
        d.part();
        return d.stroke(curve({in(46, 27), in(34, 24.4), in(23, 21), in(14, 24), in(13, 32)}), {34}, wool)
            .depth(8);
    }();
    // The stripes run from 18 down to 32, far past the wool, and on(scarf) keeps them to it. Every
    // third one is cream.
    for (int i = 0; i < 22; ++i)
        d.line_to(in(12 + i * 1.6, 18), in(11 + i * 1.6, 32), 4, i % 3 ? lit(wool, 0.3) : cream)
            .detail()
            .on(scarf);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Each needle starts on one side of 45 and ends on the other, so the two cross.
        d.line_to(in(45 - side * 4, 28), in(45 + side * 7, 21.6), 4, smoke).depth(2);
        d.circle(in(45 + side * 7, 21.6), 8, red).depth(2);
        d.part();
        d.stroke(curve({in(45 + side * 17, 25), in(45 + side * 12, 27.6), in(45 + side * 5, 26.6)}),
                 {30, 27, 22}, uniform)
            .depth(8);
        d.part();
        d.circle(in(45 + side * 4, 26.4), 25, skin).depth(6);
    }
    if (!awake) paint_snore(d, m, in(56, 15), 3, 26);
}

void fly_swatter(Drawing& d, const Moment& m) {
    const double w = m.width, top = m.height - 130;
    d.line_to({w / 2, 0}, {w / 2, top + 8}, 6, bark).depth(3);
    d.part();
    const Shape& head = d.box(10, top, w - 10, m.height - 3, wool, 26).depth(8);
    // The steps of 23.5 and 21 don't follow the picture's size, so another size needs other steps.
    for (int i = 1; i < 6; ++i) {
        d.line_to({10 + i * 23.5, top + 12}, {10 + i * 23.5, m.height - 14}, 2, shaded(wool, 0.35))
            .detail()
            .on(head);
        d.line_to({20, top + i * 21.0}, {w - 20, top + i * 21.0}, 2, shaded(wool, 0.35)).detail().on(head);
    }
}

const Table<Motif> pictures{{"express_driver", driver}, {"express_flyswatter", fly_swatter}};

}  // namespace

}  // namespace art
