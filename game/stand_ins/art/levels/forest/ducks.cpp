/*
 * Draws a duck whose head sways, a duckling, and a speech bubble with one word. The duck is set
 * out in room coordinates, which a local converter turns into picture points, while the duckling
 * is laid out as shares of its picture's width and height. Only the duck moves; the other two ask
 * the Moment for nothing but its size.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// She says what she is, and what to do.
namespace art {

namespace {

using half::InRoom;

constexpr Color feathers = rgb(172, 122, 84), down = rgb(255, 222, 92), bill = rgb(246, 146, 52);

void mother(Drawing& d, const Moment& m) {
    constexpr InRoom in{302, 36};
    // The same nod is taken off every x of the head, eye and bill, and off the top of the neck, so
    // they sway as one. A new part of the head must subtract it too.
    const double nod = 0.3 * m.wave();
    for (const double x : {313.4, 321.4}) {
        d.part();
        d.line_to(in(x, 49), in(x, 51.8), 5, bill).flat();
        footing(d, in({{x - 1.4, 52.2}, {x, 51.2}, {x + 1.2, 52.2}}), bill, 3).flat();
    }
    d.part();
    d.blob(in({{312, 51}, {310.6, 47}, {314, 45}, {320, 45.4}, {327, 42.6}, {326, 48}, {323, 51}}), feathers)
        .depth(10);
    in.box(d, 311, 46, 324, 51, feathers, 4).depth(8);
    d.blob(in({{314, 46.6}, {320, 46}, {324.6, 47}, {320, 49.8}, {315.6, 49.4}}), shaded(feathers, 0.2))
        .detail();
    d.part();  // her neck and head, towards who comes
    d.stroke(curve({in(313, 47), in(311.4, 44), in(311 - nod, 41)}),
             {26, 25, 24, 23, 22, 21, 20, 20, 20, 20, 20}, moss)
        .depth(6);
    // The collar sits near the foot of the neck, which stays put, so it takes no nod.
    in.box(d, 309.8, 44.4, 313, 45.2, cream, 3).flat();
    d.part();
    d.circle(in(310.6 - nod, 40), 32, moss).depth(7);
    d.circle(in(309.8 - nod, 39.4), 12, cream).depth(2);
    d.circle(in(309.5 - nod, 39.5), 5, ink).detail();
    d.part();
    d.blob(in({{309.4 - nod, 40.4}, {306 - nod, 40.2}, {305.4 - nod, 41.2}, {309.4 - nod, 42}}), bill)
        .depth(4);
    d.blob(in({{309.4 - nod, 41.8}, {306.6 - nod, 42.4}, {309.6 - nod, 43}}), shaded(bill, 0.15)).flat();
}

void duckling(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& body = d.box(1, 1, w - 1, h + 8, down, 20).depth(8);
    d.ellipse({w * 0.66, h * 0.7}, w * 0.2, h * 0.17, shaded(down, 0.16)).detail().on(body);
    d.part();
    // Both eyes lie left of the middle and the pupils 3 further left, so the duckling looks the
    // same way as the duck.
    for (const double x : {0.2, 0.44}) {
        d.circle({w * x, h * 0.3}, 11, cream).depth(2);
        d.circle({w * x - 3, h * 0.32}, 5, ink).detail();
    }
    d.part();
    d.ellipse({w * 0.3, h * 0.56}, 21, 9, bill).depth(3);
}

void says(Drawing& d, const Moment& m) { paint_speech(d, "DUCK!", {4, 4}, 36, {m.width - 16, m.height - 6}); }

const Table<Motif> pictures{
    {"spr_gnomewood_duck", mother}, {"spr_gnomewood_duckling", duckling}, {"spr_gnomewood_duck_says", says}};

}  // namespace

}  // namespace art
