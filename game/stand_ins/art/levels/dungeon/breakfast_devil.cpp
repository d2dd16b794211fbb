/*
 * Draws a devil at breakfast and, as a picture of its own, the mug in his other hand. Both write
 * their points in the same room's coordinates, each with its own InRoom corner, so the mug fits
 * over the sleeve that ends at 87, 46. The pyjamas are laid down first, then the nodding head, and
 * last the sleeves, the hand and the fork.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// Whose breakfast it is: he has been up all night, and can't see yet who runs over his eggs.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(206, 62, 58), horn = rgb(240, 224, 190), flannel = rgb(104, 120, 186),
                china = rgb(240, 240, 236);

void devil(Drawing& d, const Moment& m) {
    constexpr InRoom in{68, 12};
    // Belongs in the y of whatever is part of the head, whose points are written higher than they
    // appear. With the wave at 0 the chin, written as 38.6, comes to 42.8 and covers the upper
    // button at 38.4.
    const double nod = 4.2 + m.wave() * 0.6;  // far enough down that one sees his eyes from the pan
    d.part();
    d.blob(in({{78, 53}, {81, 40}, {90, 35}, {112, 35}, {121, 40}, {124, 53}}), flannel).depth(24);
    const Shape& front = d.polygon(in({{96, 35}, {106, 35}, {104, 53}, {98, 53}}), lit(flannel)).detail();
    for (int i = 0; i < 3; ++i) d.circle(in(101, 38.4 + i * 4), 9, cream).detail().on(front);
    for (int i = 0; i < 6; ++i)
        d.line_to(in(82 + i * 7.4, 37), in(82 + i * 7.4, 53), 3, lit(flannel, 0.25))
            .detail()
            .see_through(0.7);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.blob(in({{101 + side * 8, 20 + nod},
                   {101 + side * 15, 18.6 + nod},
                   {101 + side * 18, 12.6 + nod},
                   {101 + side * 20, 19 + nod},
                   {101 + side * 16, 24 + nod},
                   {101 + side * 10, 25 + nod}}),
               horn)
            .depth(8);
        d.part();
        d.polygon(
             in({{101 + side * 12, 24 + nod}, {101 + side * 20, 24.6 + nod}, {101 + side * 12, 30 + nod}}),
             hide, 8)
            .depth(6);
    }
    d.part();
    d.blob(in({{88, 27 + nod},
               {91, 18.6 + nod},
               {101, 16 + nod},
               {111, 18.6 + nod},
               {114, 27 + nod},
               {109, 35 + nod},
               {101, 38.6 + nod},
               {93, 35 + nod}}),
           hide)
        .depth(20);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(101 + side * 5.4, 25 + nod);
        d.part();
        d.ellipse(eye, 42, 30, cream).flat();
        d.circle(eye + Point{0, 13}, 11, ink).detail();
        d.part();
        // The lid comes after the pupil and lies over it: its lowest point is 10 below the eye's
        // middle and the pupil's middle is at 13, so the lower part looks out.
        d.blob({eye + Point{-45, 5}, eye + Point{-38, -28}, eye + Point{0, -38}, eye + Point{38, -28},
                eye + Point{45, 5}, eye + Point{0, 10}},
               shaded(hide, 0.15))
            .flat();
        paint_bend(d, eye + Point{0, 38}, 34, 10, 4, shaded(hide, 0.35));
    }
    d.part();
    d.circle(in(101, 28.4 + nod), 30, lit(hide, 0.2)).depth(7);
    // The max keeps the mouth at 12 while the wave is below zero, so he yawns and then rests. A
    // wave of 0.5 gives 12 + 13 = 25.
    const double yawn = 12 + std::max(0.0, m.wave(1, 0.1)) * 26;
    d.ellipse(in(101, 33 + nod), 40, yawn, ink).flat();
    d.polygon(in({{97.6, 32 + nod}, {99, 32 + nod}, {98.3, 33.6 + nod}}), cream).detail();
    d.polygon(in({{103, 32 + nod}, {104.4, 32 + nod}, {103.7, 33.6 + nod}}), cream).detail();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(101 + side * 18, 41), in(101 + side * 24, 46), in(101 + side * 14, 46)}),
                 {44, 38, 30}, flannel)
            .depth(9);
    }
    d.part();
    // Sits where the sleeve for side 1 ends, 101 + 14 = 115. The other hand is in mug(), with the
    // same colour and size, so change both together.
    d.circle(in(115, 46.4), 32, hide).depth(7);
    d.line_to(in(115, 49), in(115, 36), 8, steel).depth(3);
    for (const double x : {112.6, 115.0, 117.4}) d.line_to(in(x, 36), in(x, 31), 6, steel);
    d.line_to(in(112.6, 36), in(117.4, 36), 7, steel);
}

// The first cup. What is on it is what to do about it.
void mug(Drawing& d, const Moment&) {
    constexpr InRoom in{80, 42};
    d.part();
    // The handle goes in before the mug, which covers its ends at 92; the hand comes last and
    // closes over it.
    d.stroke(curve({in(92, 44.4), in(95, 46), in(92, 48.4)}), {9}, china).depth(5);
    d.part();
    in.box(d, 81, 42.4, 92, 51, china, 8).depth(12);
    d.part();
    d.blob(in({{82, 46.6}, {83.6, 48}, {87, 46.6}, {89, 47}, {88.4, 49.4}, {85.6, 50.2}, {83, 49.6}}), honey)
        .depth(7);
    d.part();
    d.circle(in(87.4, 45.2), 27, honey).depth(6);
    d.part();
    d.blob(in({{88.6, 44.8}, {90.6, 45.4}, {88.6, 46.2}}), orange).depth(3);
    d.circle(in(87.8, 44.8), 5, ink).flat();
    d.part();
    d.circle(in(93.4, 46.4), 32, hide).depth(7);  // his hand
}

const Table<Motif> pictures{{"kitchen_sleepy_devil", devil}, {"kitchen_mug", mug}};

}  // namespace

}  // namespace art
