/*
 * Paints a hedgehog on the road and the lorry above him, in six pictures: his body, his eye, a
 * child, the lorry's front with its wheels, its underside and a spare wheel. The body rests on
 * back(): its outline and its quills both take their height from there, so they keep fitting when
 * the curve changes. The large pictures write their points in cells of the room, each with an
 * InRoom of its own; the small ones use plain picture units.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// A lorry has stopped above him just in time, and neither of them knows what comes next. Only the dead get
// over his back.
namespace art {

namespace {

using half::InRoom;

constexpr Color quill = rgb(112, 84, 82), tip = rgb(222, 206, 170), fur = rgb(204, 168, 128);
constexpr Color rubber = rgb(44, 40, 58), cab = rgb(150, 62, 66), plate = rgb(74, 80, 104);
// In cells, with y growing downwards: the back spans 80.5 - 31 = 49.5 to 111.5 and peaks at 36 -
// 21 = 15.
constexpr double road = 36, middle = 80.5, wide = 31, high = 21;

double back(double x) {
    // Half an ellipse: at x = 96, side is 0.5 and the back lies at about 17.8. Beyond either end
    // max() keeps the root from a negative number, and the answer is the road.
    const double side = (x - middle) / wide;
    return road - high * std::sqrt(std::max(0.0, 1 - side * side));
}

void himself(Drawing& d, const Moment&) {
    constexpr InRoom in{30, 12};
    d.outline = 4;
    std::vector<Point> dome{{48, road + 1}};
    // min() keeps the outline from sinking below the road, and below 29 in the first few steps,
    // where the face joins on. At x = 50 the curve would give about 33.1, so 29 is taken.
    for (double x = 50; x <= 111; x += 1.5)
        dome.push_back({x, std::min(back(x) + 0.9, x < 56 ? road - 7.0 : road)});
    dome.push_back({111, road + 1});
    const Shape& body = d.polygon(in(dome), quill).depth(20);
    for (int row = 0; row < 8; ++row)
        for (int i = 0; i < 44; ++i) {
            // Odd rows are shifted by 0.7, about half the step of 1.36, so their quills fall
            // between those above. Near the middle, row 6 starts at 32.8 and is drawn, while row 7
            // would start at 35.5 and is skipped as too near the road.
            const double x = 51.5 + i * 1.36 + row % 2 * 0.7, y = back(x) + 1.6 + row * 2.7;
            if (y > road - 1) continue;
            // Runs from about -1 at the face to 1 at the tail, which tilts the tips outwards on
            // both sides and leaves the middle ones upright.
            const double lean = (x - middle) / wide;
            const Point root = in(x, y + 1.5), end = in(x + lean * 1.3, y - 0.3);
            d.stroke({root, end}, {5, 1}, shaded(quill, 0.35)).detail().on(body);
            d.stroke({blend(root, end, 0.55), end}, {2.6, 0.8}, tip).detail().on(body);
        }
    for (const double x : {58.0, 98.0}) {
        d.part();
        d.blob(in({{x, 33.4}, {x + 5, 33}, {x + 6, 35.8}, {x - 2, 36}, {x - 2.4, 35}}), fur).depth(7);
    }
    d.part();  // his face is smooth
    const Shape& face =
        footing(d, in({{32, 36}, {48, 28}, {51, 28}, {54, 31}, {53, 36.4}, {32, 36.4}}), fur, 3).depth(12);
    d.ellipse(in(47, 34.6), 22, 12, mix(rose, fur, 0.5)).detail().on(face);
    d.stroke(curve({in(35, 35.6), in(38, 35), in(40.6, 35.7)}), {3}, ink).detail();
    d.part();
    d.ellipse(in(50.4, 30.6), 20, 26, fur).depth(8);
    d.ellipse(in(50.4, 30.8), 10, 15, mix(rose, fur, 0.4)).detail();
    d.part();
    d.circle(in(32.6, 34.9), 15, ink).flat();
    d.circle(in(32.3, 34.5), 4, smoke).detail();
    d.part();
    grow_mould(d, in({{32, 36}, {48, 28}, {51, 28}}));
}

void eye(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.circle({32, 32}, 19, cream).flat();
    // abs() lifts the pupil on its way to either side. At a wave of 1 it is 10.6 from the centre
    // of the white, and with its radius of 8 it reaches 18.6, just within 19.
    d.circle(Point{32, 28} + Point{8 * m.wave(), -3 * std::abs(m.wave())}, 8, ink).detail();
    d.stroke(curve({{14, 10}, {28, 5}, {46, 12}}), {3}, ink).detail();
    const double drop = m.beat * 34;  // he sweats
    d.ellipse({57, 18 + drop}, 3.4, 5, sky).detail();
}

void wheel(Drawing& d, Point at) {
    d.part();
    d.circle(at, 190, rubber).depth(26);
    for (int i = 0; i < 30; ++i)
        d.line_to(at + towards(i * 12) * 176, at + towards(i * 12 + 4) * 190, 7, shaded(rubber, 0.5))
            .detail();
    d.circle(at, 104, plate).depth(14);
    for (int i = 0; i < 6; ++i) d.circle(at + towards(i * 60) * 66, 13, shaded(plate, 0.5)).detail();
    d.circle(at, 26, smoke).flat();
}

void lorry(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    d.outline = 4;
    d.line = mix(ink, plate, 0.25);
    wheel(d, in(66, 24));
    wheel(d, in(134, 24));
    d.part();
    const Shape& front = d.polygon(in({{36, -1}, {58, -1}, {58, 13}, {34, 13}, {34, 6}}), cab, 8).depth(20);
    for (int i = 0; i < 5; ++i)
        in.box(d, 36, 1.4 + i * 1.6, 42, 2.2 + i * 1.6, shaded(cab, 0.5), 4).detail().on(front);
    in.box(d, 32, 12, 60, 14.6, smoke, 8).depth(8);
    d.part();
    d.circle(in(36, 9.6), 30, lemon).depth(6);
    d.line = ink;
    d.part();
    // The beam ends at y = 36, the same height as the road constant; the two have to move
    // together.
    d.polygon(in({{35, 8}, {35, 11.4}, {14, 36}, {52, 36}}), lemon).detail().see_through(0.22);
    paint_speech(d, "HAS HE SEEN ME?", in(10, 23.4), 32, in(32, 33.8));
}

// Its belly is the sky from here to the mudguard.
void belly(Drawing& d, const Moment&) {
    constexpr InRoom in{54, 0};
    d.outline = 4;
    const Shape& frame = in.box(d, 53.8, -1, 155, 8, plate, 0).depth(10);
    for (double x = 56; x < 154; x += 4) d.circle(in(x, 7.2), 4, smoke).detail().on(frame);
    in.box(d, 53, 5.7, 156, 6.1, shaded(plate, 0.4), 0).detail().on(frame);
    paint_text(d, "I BRAKE FOR THE DEAD", in(60, 1.4), 58, lemon);
    paint_text(d, "HOW IS MY DRIVING?", in(124, 2.2), 32, smoke);
    d.part();
    in.box(d, 74, 7.4, 80, 11, mix(rust, plate, 0.4), 12).depth(8);
    for (const double x : {75.4, 77.0, 78.6})
        d.line_to(in(x, 8.4), in(x, 10.2), 2, shaded(plate, 0.5)).detail();
    d.part();  // its tank has come loose
    // The straps go down to 15.4 and the tank, drawn after them, starts at 15, so their ends are
    // hidden. Two more strokes at the same x carry them on over the tank.
    for (const double x : {108.0, 112.0}) d.line_to(in(x, 7.6), in(x, 15.4), 3, smoke).flat();
    d.part();
    const Shape& tank = in.box(d, 107, 15, 113, 18, mix(cab, plate, 0.3), 20).depth(12);
    for (const double x : {108.0, 112.0}) d.line_to(in(x, 15), in(x, 18), 4, smoke).detail().on(tank);
    paint_centred(d, "FUEL", in(110, 15.9), 18, lemon);
    d.part();
    const Shape& flap = in.box(d, 149, 7.6, 155, 19, rubber, 4).depth(10);
    for (double y = 10; y < 13; y += 2)
        d.line_to(in(149, y), in(155, y), 1.6, shaded(rubber, 0.5)).detail().on(flap);
    const Point skull = in(152, 14.8);
    d.circle(skull, 24, smoke).detail();
    in.box(d, 151.1, 15.4, 152.9, 17.4, smoke, 4).detail();
    for (const double side : {-9.0, 9.0}) d.circle(skull + Point{side, 2}, 6.4, rubber).detail();
}

// He isn't alone on the road.
void child(Drawing& d, const Moment&) {
    d.outline = 2;
    // The quills start 9 from the centre, and the body drawn over them hides their roots.
    for (int i = 0; i < 7; ++i) {
        const Point side = towards(200 + i * 25);
        d.stroke({Point{18, 25} + side * 9, Point{18, 25} + side * 18}, {5, 1}, tip).flat();
    }
    d.part();
    const Shape& back = d.ellipse({18, 24}, 13, 10, quill).depth(5);
    d.ellipse({6, 27}, 6, 5, fur).detail().on(back);
    d.part();
    d.polygon({{1, 29}, {9, 22}, {12, 31}, {3, 31}}, fur, 2).flat();
    d.circle({8, 26}, 1.8, ink).detail();
    d.circle({1.8, 28.6}, 2, ink).detail();
}

// Hangs below the lorry, and throws whoever jumps at it
void spare_wheel(Drawing& d, const Moment& m) {
    // Only the centre follows the size of the picture; the radii are fixed, so the wheel needs at
    // least 68 each way.
    const Point at{m.width / 2, m.height / 2};
    d.outline = 3;
    d.circle(at, 34, mix(rubber, smoke, 0.45)).depth(9);
    for (int i = 0; i < 12; ++i)
        d.line_to(at + towards(i * 30) * 28, at + towards(i * 30 + 8) * 33, 3, shaded(rubber, 0.5)).detail();
    d.circle(at, 17, lemon).depth(5);
    d.stroke({at + Point{-7, 5}, at + Point{0, -6}, at + Point{7, 5}}, {4, 4, 4}, ink).detail();
}

const Table<Motif> pictures{{"spr_hedgehog_himself", himself},
                            {"spr_hedgehog_child", child},
                            {"spr_hedgehog_sparewheel", spare_wheel},
                            {"spr_hedgehog_eye", eye},
                            {"spr_hedgehog_truck", lorry},
                            {"spr_hedgehog_belly", belly}};

}  // namespace

}  // namespace art
