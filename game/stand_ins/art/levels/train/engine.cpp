/*
 * Paints the engine and three things that belong to the fair: a wagon with a roundabout, a sign
 * and a clown's face. The engine is laid out in cells, 66 wide with the rails at 10, and goes from
 * the tender to the front, then wheels over the frame and the rod over the wheels. It moves by the
 * beat alone, through one angle that wheels and rod share. Sign and clown use plain picture units,
 * and the clown takes his width from the Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The engine that pulls the fair.
namespace art {

namespace {

constexpr Color boiler = rgb(44, 92, 84), frame = rgb(150, 44, 56), brass = rgb(240, 190, 84);

// The hub is lifted off the rails at 10 by the radius, so a wheel of whatever size stands on them.
// Each of the four arms crosses the whole wheel, which makes eight spokes, 45 degrees apart.
void wheel(Drawing& d, double x, double radius, double turn) {
    const Point hub = at(x, 10) - Point{0, radius};
    d.part();
    d.circle(hub, radius, frame).depth(6);
    d.circle(hub, radius * 0.78, shaded(frame, 0.55)).flat();
    for (int i = 0; i < 4; ++i) {
        const Point arm = towards(turn + i * 45) * (radius * 0.8);
        d.line_to(hub - arm, hub + arm, radius * 0.07, frame).flat();
    }
    d.circle(hub, radius * 0.2, brass).flat();
}

// From the tender to the cowcatcher; its lower edge stands on the rails.
void engine(Drawing& d, const Moment& m) {
    // The gap between two spokes is 45 degrees, so while the beat goes from 0 to 1 each spoke
    // moves to where the next one was, and the wheels look as they did before.
    const double turn = m.beat * 45;
    footing(d, {at(0, 5), at(15, 5), at(15, 9), at(0, 9)}, boiler, 3).depth(12);
    d.part();
    footing(d, {at(1, 5), at(3, 5), at(5, 4), at(11, 4), at(13, 5), at(14, 5)}, ink, 6).depth(6);  // coal
    d.part();
    d.box(18 * cell, 2 * cell, 28 * cell, 9 * cell, frame, 3).depth(14);
    d.box(17.6 * cell, 2 * cell, 28.4 * cell, 2.7 * cell, ink, 4);
    for (const double x : {19.2, 23.6})
        d.box(x * cell, 3.5 * cell, (x + 3.2) * cell, 5.8 * cell, lemon, 6).flat();
    // Has to come after the windows, for he sits inside the second one, which runs from 23.6 to
    // 26.8.
    d.circle(at(25.3, 4.9), 22, skin).flat();  // the driver hasn't noticed anything
    d.box(24.5 * cell, 3.9 * cell, 26.1 * cell, 4.5 * cell, sea, 4).flat();
    d.part();
    d.box(28 * cell, 4 * cell, 60 * cell, 8 * cell, boiler, 10).depth(26);
    for (const double x : {33.0, 39.4, 46.0, 53.0})
        d.box(x * cell, 4 * cell, (x + 0.35) * cell, 8 * cell, brass).flat();
    d.part();
    d.box(37 * cell, 2 * cell, 41 * cell, 4.3 * cell, brass, 22).depth(10);
    d.part();
    footing(d, {at(51, 1), at(54, 1), at(53.6, 4.2), at(51.4, 4.2)}, ink, 3).depth(8);
    d.box(50.7 * cell, 1 * cell, 54.3 * cell, 1.7 * cell, brass, 4);
    d.part();
    d.circle(at(60, 6), 62, boiler).depth(10);
    paint_eyes(d, at(60.4, 5.6), 34, 17, {0.6, 0.2});
    d.part();
    footing(d, {at(0, 8.4), at(60, 8.4), at(60, 7), at(63, 7), at(66, 10), at(60, 10), at(60, 9), at(0, 9)},
            frame, 2)
        .depth(6);
    // The first bar is upright and each further one leans more: the fifth goes from 64.2 to 65.6.
    for (int i = 0; i < 5; ++i)
        d.line_to(at(60.6 + i * 0.9, 7.4), at(60.6 + i * 1.25, 9.8), 3, brass).detail();
    for (const double x : {3.0, 11.5}) wheel(d, x, 42, turn);
    for (const double x : {21.5, 29.5, 37.5, 45.5}) wheel(d, x, 66, turn);
    for (const double x : {52.0, 57.0}) wheel(d, x, 38, turn);
    d.part();
    // Both ends of the rod get the same offset, so it stays level. It joins the hubs of the first
    // and the last large wheel; 66, 21.5 and 45.5 repeat numbers from the wheels above and have to
    // change with them.
    const Point crank = towards(turn) * 30;
    d.line_to(at(21.5, 10) + Point{0, -66} + crank, at(45.5, 10) + Point{0, -66} + crank, 8, steel);
}

void fair_wagon(Drawing& d, const Moment& m) {
    d.box(0, 0, 22 * cell, 4 * cell, rose, 6).depth(14);
    for (int i = 0; i < 11; ++i)
        d.polygon({at(i * 2, 0), at(i * 2 + 2, 0), at(i * 2 + 1, 1.3)}, i % 2 ? lemon : cream, 3).flat();
    for (int i = 0; i < 4; ++i) {
        d.part();
        // The horses are a quarter of a wave apart, so they don't all rise at once. Pole, neck and
        // legs are placed from this point and go along.
        const Point horse = at(3.4 + i * 5.1, 2.6 + 0.25 * m.wave(1, i * 0.25));
        d.line_to(horse + Point{0, -40}, horse + Point{0, 44}, 3, brass).flat();
        d.ellipse(horse, 34, 15, cream);
        d.line_to(horse + Point{26, -4}, horse + Point{42, -26}, 9, cream);
        for (const double leg : {-20.0, 20.0})
            d.line_to(horse + Point{leg, 8}, horse + Point{leg * 1.3, 28}, 4, cream);
    }
    for (const double x : {3.0, 7.0, 15.0, 19.0}) {
        d.part();
        d.circle(at(x, 4.2), 25, frame);
        d.circle(at(x, 4.2), 8, brass).flat();
    }
}

// The Moment has no name because nothing here moves, but the table wants the same parameters of
// every motif.
void closed_sign(Drawing& d, const Moment&) {  // the fair is, for who doesn't duck
    d.box(1, 1, 287, 63, cream, 6).depth(10);
    for (int i = 0; i < 9; ++i)
        d.polygon({{i * 34.0, 50}, {i * 34.0 + 17, 50}, {i * 34.0 + 7, 62}, {i * 34.0 - 10, 62}}, frame)
            .detail();
    for (int i = 0; i < 7; ++i) d.circle({24.0 + i * 40, 24}, 10, i % 2 ? rose : brass).flat();
}

// Whoever wants to go below him has to duck, too.
void clown_gate(Drawing& d, const Moment& m) {
    const double w = m.width, middle = w / 2;
    // The hair comes before the face, which covers its inner side.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 4; ++i) {
            d.part();
            d.circle({middle + side * (104 - i * 6), 120 + i * 48.0}, 38, i % 2 ? brass : rose).depth(8);
        }
    d.part();
    d.blob({{40, 220},
            {56, 110},
            {middle, 76},
            {w - 56, 110},
            {w - 40, 220},
            {w - 70, 350},
            {middle, 396},
            {70, 350}},
           cream)
        .depth(18);
    d.part();
    d.polygon({{middle - 60, 100}, {middle + 10, 2}, {middle + 60, 100}}, frame, 8).depth(8);
    d.circle({middle + 10, 14}, 13, lemon);
    paint_eyes(d, {middle, 190}, 56, 26, {-0.7, 0.7});
    for (const double side : {-1.0, 1.0}) d.circle({middle + side * 78, 262}, 20, rose).detail();
    d.part();
    d.circle({middle, 240}, 25, red).depth(8);
    d.part();
    const Shape& mouth =
        d.blob({{68, 300}, {middle, 330}, {w - 68, 300}, {w - 84, 366}, {middle, 392}, {84, 366}},
               shaded(brick, 0.4));
    // At its longest the tongue reaches down to 384 + 24 = 408, below the lip at 392, and
    // on(mouth) cuts it off.
    d.ellipse({middle, 384}, 50, 20 + 4 * m.wave(), rose).detail().on(mouth);
}

// The numbers are each picture's width and height: 66 by 10 cells make 2112 by 320, at 32 to a
// cell.
const Table<Motif> pictures{
    {"express_clowngate", clown_gate, 288, 416},
    {"express_engine", engine, 2112, 320},
    {"express_closedsign", closed_sign, 288, 64},
    {"express_fairwagon", fair_wagon, 704, 160},
};

}  // namespace

}  // namespace art
