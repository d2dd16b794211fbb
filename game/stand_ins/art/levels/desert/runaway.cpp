/*
 * Paints a boulder of meat on the run in three pictures: running, the hole it left in a wall, and
 * stuck with its legs kicking. The same crumbs cover it in the first and last, and the wall and
 * its rubble share one colour. Running and kicking follow the waves and the beat in the Moment,
 * while the hole stands still.
 */
#include <algorithm>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The scene with the boulder, from the other side: it has seen who comes home, and runs.
namespace art {

namespace {

constexpr Color meat = rgb(150, 86, 62), shoe = rgb(226, 66, 62), plaster = rgb(196, 160, 196),
                gap = rgb(66, 42, 74);

// The square root spreads the crumbs evenly over the disc: a draw of 0.25 lands at half the
// radius, and that inner circle holds a quarter of the area. Without it they would crowd around
// the middle.
void crumbs(Drawing& d, const Shape& on, Point middle, double radius) {
    for (int i = 0; i < 26; ++i)
        d.circle(middle + towards(scatter(i, 1) * 360) * (radius * std::sqrt(scatter(i, 2))),
                 5 + 9 * scatter(i, 3), i % 3 ? shaded(meat, 0.2) : lit(meat, 0.22))
            .detail()
            .on(on);
}

// Shin and thigh turn by the same swing, so the knee keeps its bend of 50 degrees: -12 and 38 at
// rest, 34 and 84 at a swing of 1.
void leg(Drawing& d, Point hip, double swing) {
    d.part();
    const Point knee = hip + towards(swing * 46 - 12) * 44, foot = knee + towards(swing * 46 + 38) * 40;
    d.stroke({hip, knee, foot}, {11, 10, 9}, shaded(meat, 0.2));
    d.part();
    d.ellipse(foot + Point{-12, 8}, 30, 15, shoe, swing * -20);
}

// It runs to the left, and looks back to the right.
void runaway(Drawing& d, const Moment& m) {
    d.outline = 4;
    // Body, face and limbs are measured from this point, so they bounce together. The absolute
    // value makes two dips of each full wave, one for each step.
    const Point middle{224, 206 + 8 * std::abs(m.wave())};
    // The far leg goes before the ball and the near one after it, with opposite swings.
    leg(d, middle + Point{34, 140}, -m.wave());
    for (const double side : {-1.0, 1.0}) {  // it waves both arms
        d.part();
        const Point shoulder = middle + Point{side * 130, -96},
                    hand = shoulder + Point{side * 34 + 10 * m.wave(1, 0.25), -66 + side * 16 * m.wave()};
        d.line_to(shoulder, hand, 11, shaded(meat, 0.1));
        for (const double finger : {-30.0, 10.0, 50.0})
            d.line_to(hand, hand + towards(180 + side * finger) * 22, 6, shaded(meat, 0.1));
    }
    d.part();
    const Shape& ball = d.circle(middle, 164, meat).depth(34);
    crumbs(d, ball, middle, 150);
    const Point face = middle + Point{46, -24};
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Point eye = face + Point{side * 46, -20 - side * 3};
        d.ellipse(eye, 40, 48, cream).flat();
        d.circle(eye + Point{20, 4}, 12, ink).detail();
        // The side flips the slant, so both brows are higher at their inner ends, which gives it
        // the worried look.
        d.line_to(eye + Point{-28, -58 - side * 14}, eye + Point{26, -58 + side * 14}, 6, bark).detail();
    }
    d.part();
    const Shape& mouth = d.ellipse(face + Point{2, 84}, 50, 32 + 8 * m.wave(2), gap).flat();
    d.ellipse(face + Point{4, 112}, 32, 18, rose).detail().on(mouth);
    for (int i = 0; i < 3; ++i) {  // how it sweats
        // The drops are a third of the path apart. Each flies right in an arc while shrinking from
        // 10 to 6, and fmod sends it back to the start when its path is over.
        const double way = std::fmod(m.beat + i / 3.0, 1);
        d.circle(face + Point{70 + way * 90, -110 - 46 * std::sin(way * pi) + i * 14}, 10 - 4 * way, ice)
            .flat();
    }
    leg(d, middle + Point{-34, 144}, m.wave());
}

// Its outline, from the last time that something was in its way
void way_out(Drawing& d, const Moment&) {
    d.outline = 2;
    const Shape& wall = d.box(2, 2, 222, 223, plaster, 2).depth(5);
    // A brick draws just its left and top edges, as its neighbours supply the others. Odd rows
    // start 22 further left, half a brick, and six bricks still reach past the right edge: 264 -
    // 22 is 242.
    for (int row = 0; row < 9; ++row)
        for (int i = 0; i < 6; ++i) {
            const double left = i * 44 - row % 2 * 22, top = row * 25;
            d.stroke({{left, top + 25}, {left, top}, {left + 44, top}}, {1.2}, shaded(plaster, 0.25))
                .detail()
                .on(wall);
        }
    const Point middle{112, 116};
    std::vector<Point> edge;
    // Forty steps of 9 degrees close the circle. Its least radius of 82 is half the runner's 164,
    // and the raised hands below follow his at about half size too, so a change to his shape has
    // to be repeated here.
    for (int i = 0; i < 40; ++i) edge.push_back(middle + towards(i * 9) * (82 + 7 * scatter(i)));
    d.part();
    d.polygon(edge, gap).flat();
    for (const double side : {-1.0, 1.0}) {
        const Point hand = middle + Point{side * 84, -82};
        d.line_to(middle + Point{side * 60, -46}, hand, 9, gap).detail();
        for (const double finger : {-30.0, 10.0, 50.0})
            d.line_to(hand, hand + towards(180 + side * finger) * 13, 4, gap).detail();
        d.line_to(middle + Point{side * 24, 70}, middle + Point{side * 30, 107}, 9, gap).detail();
    }
}

// Here it was thicker than the way. One runs up its behind.
void stuck(Drawing& d, const Moment& m) {
    d.outline = 4;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The phases of the two legs lie half a wave apart, so they kick in turn. The further
        // quarter between x and y takes the foot round in a loop rather than along a line.
        const Point hip{side < 0 ? 120.0 : 196.0, side < 0 ? 84.0 : 140.0},
            foot = hip + Point{56 + 12 * m.wave(1, side / 4), -52 + 18 * m.wave(1, side / 4 + 0.25)};
        d.line_to(hip, foot, 11, shaded(meat, 0.2));
        d.part();
        d.ellipse(foot + Point{8, -4}, 15, 30, shoe, 24);
    }
    d.part();
    const Shape& behind = d.polygon({{0, 96}, {64, 96}, {288, 320}, {0, 320}}, meat, 26).depth(30);
    crumbs(d, behind, {100, 230}, 190);
    d.part();
    // The waistband's corners, (64, 96) and (110, 142), lie on the slope of the behind, which
    // falls one for one. Move that slope and these must follow.
    const Shape& trunks =
        d.polygon({{64, 96}, {110, 142}, {60, 320}, {0, 320}, {0, 96}}, cream, 12).depth(10);
    for (int i = 0; i < 14; ++i) d.circle({10 + i % 3 * 38.0, 112 + i * 16.0}, 9, red).detail().on(trunks);
    d.part();
    for (int i = 0; i < 5; ++i)  // what it broke out of the wall
        d.polygon({{i * 5.0, 60 + i * 8.0}, {26 + i * 6.0, 72 + i * 6.0}, {12 + i * 3.0, 96 + i * 4.0}},
                  plaster, 3)
            .depth(4);
}

const Table<Motif> pictures{{"desert_runaway", runaway, 448, 448},
                            {"desert_bolthole", way_out, 224, 224},
                            {"desert_stuckball", stuck, 320, 320}};

}  // namespace

}  // namespace art
