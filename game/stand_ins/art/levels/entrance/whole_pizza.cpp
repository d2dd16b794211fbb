/*
 * Paints a huge pizza on a laid table, and separately the small square that is taken from it. The
 * large picture is built from back to front: cloth, crust, sauce, cheese, toppings, the two eaten
 * lanes, then the pineapple, the sign and the cheese threads. Later shapes cover earlier ones, so
 * this order matters. The small square repeats the cheese and the red slice in the same colors, so
 * that the two match.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A pizza for twelve, and somebody who has come alone: two bites go in, and each gets as long as he likes.
namespace art {

namespace {

using half::InRoom;

constexpr Color cheese = rgb(255, 208, 96), crust = rgb(206, 130, 66), sauce = rgb(214, 74, 52),
                gone = rgb(112, 44, 50), ananas = rgb(255, 226, 74);
constexpr InRoom in{0, 4};
constexpr Point middle{26.5, 20};

void tablecloth(Drawing& d) {
    d.part();
    const Shape& cloth = in.box(d, 0, 35.9, 44.2, 38, cream, 3).depth(4);
    for (int i = 0; i < 22; ++i)
        in.box(d, 1 + i * 2, 35.9, 2 + i * 2, 38, red, 0).detail().on(cloth).see_through(0.7);
    // Half transparent like the stripes it crosses, so the crossings come out darker, as in woven
    // checks.
    in.box(d, 0, 36.6, 44.2, 37.2, red, 0).detail().on(cloth).see_through(0.5);
    d.part();
    in.box(d, 10.1, 36.3, 21.9, 39.2, cream, 3).depth(3);
    paint_centred(d, "TABLE FOR 12", in(16, 37.1), 17, brick);
}

// It is on every pizza, and nobody has ordered it
void pineapple(Drawing& d) {
    d.part();
    const Point ring = in(25.5, 14.7);
    for (int i = 0; i < 10; ++i) d.circle(ring + towards(i * 36) * 17, 6, ananas).depth(2);
    // Covers the inside of the ten circles. They reach 17 + 6 = 23 from the middle and this one
    // 19, so a scalloped edge of 4 is left.
    d.circle(ring, 19, ananas).depth(4);
    d.circle(ring + Point{0, 5}, 6, gone).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle(ring + Point{side * 7, -6}, 4, cream).flat();
        d.circle(ring + Point{side * 7 - 1, -6}, 2, ink).detail();
    }
}

void whole_pizza(Drawing& d, const Moment&) {
    tablecloth(d);
    d.part();
    const Point center = in(middle.x, middle.y);
    const Shape& rim = d.circle(center, 16 * half::cell, crust).depth(12);
    d.circle(center, 14.2 * half::cell, sauce).detail();
    const Shape& top = d.circle(center, 13.5 * half::cell, cheese).detail();
    for (int i = 0; i < 26; ++i) {
        // Turning by 137.5 degrees each time keeps toppings from lining up in spokes, and the
        // square root spaces them evenly. The last, i = 25, lies 3.5 + 5 * 1.85 = 12.75 cells out,
        // inside the cheese at 13.5.
        const Point at = middle + towards(i * 137.5) * (3.5 + std::sqrt(i) * 1.85);
        if (i % 3) {
            d.circle(in(at.x, at.y), 19, red).detail().on(top);
            d.circle(in(at.x - 0.2, at.y - 0.2), 14, lit(red, 0.18)).detail().on(top);
        } else {
            d.ellipse(in(at.x, at.y), 17, 9, moss, i * 40).detail().on(top);
            d.ellipse(in(at.x, at.y), 9, 4, cheese, i * 40).detail().on(top);
        }
    }
    // The pizza spans 10.5 to 42.5, so this lane cuts right through, while the next one ends at
    // 35, inside it.
    in.box(d, 8, 27, 46, 31, gone, 2).detail().on(rim);
    in.box(d, 8, 10, 35, 16, gone, 7).detail().on(rim);
    pineapple(d);
    d.part();
    d.line_to(in(31.5, 8), in(31.5, 10.6), 2, tan);
    in.box(d, 27.2, 6.6, 35.8, 9.2, cream, 3).depth(3);
    paint_centred(d, "DESSERT?", in(31.5, 7.3), 17, brick);
    d.part();
    // Both threads begin 0.1 above the lower edge of a lane, at 31 and at 16, and so hang across
    // it.
    in.box(d, 40.6, 30.9, 44, 32, cheese, 5).depth(4);  // threads of cheese, where somebody has begun
    in.box(d, 8, 15.9, 12.6, 17, cheese, 5).depth(4);
}

// As much of it as one takes at once
void bite(Drawing& d, const Moment&) {
    // Overlaps the 64 by 64 picture by 2 on each side, so that cheese fills it to the edge.
    const Shape& piece = d.box(-2, -2, 66, 66, cheese).detail();
    d.circle({30, 34}, 24, red).detail().on(piece);
    d.circle({27, 31}, 19, lit(red, 0.18)).detail().on(piece);
}

const Table<Motif> pictures{{"guesthouse_wholepizza", whole_pizza}, {"guesthouse_bite", bite, 64, 64}};

}  // namespace

}  // namespace art
