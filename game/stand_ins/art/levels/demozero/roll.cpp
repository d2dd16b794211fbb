/*
 * Draws the cake roll, its backdrop, a jumping piece of popcorn, the pot with its heap and the
 * corn in flight, each as a function that adds shapes to a Drawing. Later shapes cover earlier
 * ones, so the order of the statements is the layering. The larger scenes use room coordinates,
 * which a local InRoom turns into drawing points. Irregular detail comes from scatter, fed only
 * with an index and a salt, and only popcorn moves with the Moment. The table at the end ties the
 * functions to their names.
 */
#include <utility>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A Swiss roll, and a pot of popcorn
namespace art {

namespace {

constexpr Color sponge = rgb(250, 208, 126);
constexpr Color browned = rgb(198, 120, 56);
constexpr Color whipped = rgb(255, 248, 232);
constexpr Color popped = rgb(255, 240, 186);

// Uses four salts in a row, from salt to salt + 3, for x, y, width and height. The two calls in
// roll pass 61 and 65 and so take 61 to 64 and 65 to 68; closer values would make the two sets of
// crumbs share numbers.
void crumbs(Drawing& d, const half::InRoom& in, const Shape& on, double left, double top, double right,
            double bottom, int salt) {
    for (int i = 0; i < 110; ++i)
        d.ellipse(in(left + (right - left) * scatter(i, salt), top + (bottom - top) * scatter(i, salt + 1)),
                  3 + 5 * scatter(i, salt + 2), 2 + 3 * scatter(i, salt + 3), shaded(sponge, 0.14))
            .detail()
            .on(on);
}

void roll(Drawing& d, const Moment&) {
    const half::InRoom in{20, 4};
    // The reference is used again after many more shapes have been added, so this relies on the
    // drawing not moving the shapes it already holds.
    const Shape& outer =
        footing(d, in({{20, 12}, {20, 8},  {28, 4.2}, {86, 4.2}, {97, 13}, {97, 46}, {88, 55},
                       {28, 55}, {20, 51}, {20, 46},  {40, 46},  {40, 43}, {43, 43}, {43, 46},
                       {86, 46}, {88, 45}, {88, 12},  {64, 12},  {64, 17}, {58, 17}, {58, 12}}),
                sponge, 6)
            .depth(0);
    crumbs(d, in, outer, 20, 4, 97, 55, 61);
    d.stroke({in(20, 7), in(28, 4.4), in(86, 4.4), in(96.6, 13), in(96.6, 46), in(88, 54.6), in(28, 54.6),
              in(19, 50)},
             {14}, browned)
        .detail()
        .on(outer);
    const Shape& inner = footing(d,
                                 in({{20, 18},
                                     {34, 18},
                                     {34, 35},
                                     {36, 36},
                                     {52, 36},
                                     {52, 33},
                                     {55, 33},
                                     {55, 36},
                                     {78, 36},
                                     {78, 29},
                                     {44, 29},
                                     {44, 18},
                                     {81, 18},
                                     {81, 39},
                                     {20, 39}}),
                                 sponge, 6)
                             .depth(0);
    crumbs(d, in, inner, 20, 18, 81, 39, 65);
    // cream, and jam beside it, all the way in
    for (const auto& [width, color] : {std::pair{11.0, red}, {7.0, whipped}}) {
        // These three lines run twice, first 11 wide in red, then 7 wide in whipped on the same
        // points. That leaves (11 - 7) / 2 = 2 of red on either side; in the other order the red
        // would hide the cream.
        d.stroke({in(19, 46.3), in(86, 46.3), in(88.3, 45), in(88.3, 11.7), in(19, 11.7)}, {width}, color)
            .detail()
            .on(outer);
        d.stroke({in(19, 38.7), in(80.7, 38.7), in(80.7, 18.3), in(44.3, 18.3), in(44.3, 28.7), in(78, 28.7)},
                 {width}, color)
            .detail()
            .on(inner);
        d.stroke({in(19, 18.3), in(33.7, 18.3), in(33.7, 35), in(36, 36.3), in(78, 36.3)}, {width}, color)
            .detail()
            .on(inner);
    }
    d.part();
    // Covers the tooth that hangs from the top of outer, between x 58 and 64 and down to y 17.
    // Move both together.
    footing(d, in({{57, 11}, {65, 11}, {64, 15}, {62, 17}, {60, 17}, {58, 15}}), whipped, 16).depth(9);
    d.part();
    // Each cherry sits on a square bump: 41.5 is the middle of 40 and 43 in outer, 53.5 that of 52
    // and 55 in inner. Point is spelled out once so that the type of the braced list can be
    // deduced.
    for (const Point cherry : {Point{41.5, 44.6}, {53.5, 34.6}}) {
        d.stroke(curve({in(cherry.x, cherry.y), in(cherry.x + 0.4, cherry.y - 2.4),
                        in(cherry.x + 1.6, cherry.y - 3)}),
                 {2}, moss);
        d.circle(in(cherry.x, cherry.y), 25, red).depth(8);
        d.circle(in(cherry.x - 0.5, cherry.y - 0.6), 5, cream).detail();
        d.part();
    }
    d.stroke({in(19.4, 18.8), in(19.4, 38.4)}, {6}, browned).detail();
}

void roll_back(Drawing& d, const Moment& m) {
    const Color back = mix(whipped, sponge, 0.4);
    d.box(-3, -3, m.width + 3, m.height + 3, back).detail();
    // Nine waves, 66 apart, begin at y 20 to 548 whatever m.height is, so a much taller picture
    // needs a higher count. They start and end 10 outside the width to keep their ends out of
    // view.
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({{-10, 20 + i * 66.0},
                        {m.width * 0.3, 4 + i * 66.0},
                        {m.width * 0.7, 36 + i * 66.0},
                        {m.width + 10, 12 + i * 66.0}}),
                 {6}, mix(back, rose, 0.16))
            .detail();
}

// Pops up, laughs, and comes down again
void popcorn(Drawing& d, const Moment& m) {
    // One wave drives height, size and mouth, which keeps them in step. At a wave of 1 the middle
    // is at y 28 and the lumps are 17 big; at -1 they are at 38 and 11, and the mouth is still 0.6
    // high.
    const double up = 5 * m.wave(), grown = 14 + 3 * m.wave();
    const Point middle{32, 33 - up};
    for (const Point lump : {Point{-12, -11}, {12, -11}, {-14, 11}, {14, 11}, {0, 0}})
        d.circle(middle + lump, grown, popped).depth(5);
    for (const double x : {-8.0, 8.0}) d.circle(middle + Point{x, -3}, 3, ink).detail();
    d.ellipse(middle + Point{0, 8}, 6, 3 + 2.4 * m.wave(), bark).detail();
    d.ellipse(middle + Point{-17, -15}, 5, 3, honey, -30).detail();
}

void lumps(Drawing& d, Point at, double size, Color color, int salt) {
    // The lumps are a quarter turn apart, and scatter adds up to 60 degrees, less than the step of
    // 90, so they can't swap places or coincide. With size 15 they lie 9 from the centre and are
    // 9.3 big; the last circle covers the seams in the middle.
    for (int i = 0; i < 4; ++i)
        d.circle(at + towards(i * 90 + 60 * scatter(i, salt)) * (size * 0.6), size * 0.62, color)
            .depth(size / 6);
    d.circle(at, size * 0.5, color).detail();
}

void bucket(Drawing& d, const half::InRoom& in) {
    // Drawn before the sides, which then hide the lower halves. Odd lumps sit half a unit higher.
    for (int i = 0; i < 9; ++i) lumps(d, in(197.6 + i * 0.85, 27 - (i % 2) * 0.5), 15, popped, i);
    d.part();
    const Shape& sides =
        d.polygon(in({{196.8, 27.2}, {205.2, 27.2}, {204.6, 32.2}, {197.4, 32.2}}), cream, 3).depth(6);
    // The stripes step 2.1 at the top but 1.8 at the bottom, because the bucket narrows downwards.
    for (int i = 0; i < 4; ++i)
        d.polygon(in({{197.9 + i * 2.1, 27},
                      {198.9 + i * 2.1, 27},
                      {198.8 + i * 1.8, 32.4},
                      {197.9 + i * 1.8, 32.4}}),
                  red)
            .detail()
            .on(sides);
    d.circle(in(201, 29.8), 25, lemon).flat();
    for (const double x : {200.2, 201.8}) d.circle(in(x, 29.4), 4, ink).detail();
    d.stroke(curve({in(200, 30.3), in(201, 31), in(202, 30.3)}), {3}, ink).detail();
    d.part();
}

// Somebody is salting.
void shaker(Drawing& d, const half::InRoom& in) {
    // The grains come first, so that hand and shaker cover them. They fall from y 24.2, just under
    // the cap, to 37.8, just above the rim of the pot at 38.
    for (int i = 0; i < 40; ++i)
        d.circle(in(132.4 + 5.4 * scatter(i, 81), 24.2 + 13.6 * scatter(i, 82)), 2, cream).detail();
    in.box(d, 132.6, 0, 137.4, 11, orange, 10).depth(6);
    d.part();
    in.box(d, 132.2, 8, 137.8, 14, skin, 22).depth(7);
    d.part();
    const Shape& glass = in.box(d, 132, 12, 138, 23, ice, 12).depth(8);
    in.box(d, 132, 16, 138, 23, cream, 0).detail().on(glass);
    d.part();
    in.box(d, 131.8, 20.6, 138.2, 24, steel, 14).depth(7);
    for (const double x : {133.2, 135.0, 136.8}) d.circle(in(x, 23.2), 3.4, ink).detail();
    d.part();
    for (int i = 0; i < 4; ++i) {
        in.box(d, 131.2, 12.2 + i * 1.7, 135.4, 13.9 + i * 1.7, skin, 12).depth(5);
        d.part();
    }
}

void pot(Drawing& d, const Moment&) {
    const half::InRoom in{106, 8};
    // stove and flames
    d.polygon(in({{105, 38}, {146, 38}, {146, 48}, {172, 48}, {172, 38}, {246, 38}, {246, 66}, {105, 66}}),
              slate)
        .detail();
    in.box(d, 105, 38, 142, 39.4, smoke, 4).depth(4);
    for (int i = 0; i < 20; ++i) {
        const double x = 149 + i * 1.1, tall = 2 + 1.4 * scatter(i, 71);
        d.blob(in({{x - 0.8, 61}, {x, 61 - tall}, {x + 0.8, 61}}), i % 2 ? sky : ice).detail();
    }
    in.box(d, 105, 61, 245, 62, smoke, 0).detail();
    d.part();
    // what has popped out of it
    const Shape& heap =
        d.polygon(
             in({{176, 38}, {180, 38}, {192, 32}, {206, 32}, {210, 28}, {245, 28}, {245, 61}, {176, 61}}),
             popped)
            .depth(0);
    // Two grains in three are yellowish and the rest cream. Every fourth also gets a honey fleck
    // at a random angle, at the same spot.
    for (int i = 0; i < 210; ++i) {
        const Point spot{177 + 66 * scatter(i, 72), 30 + 30 * scatter(i, 73)};
        d.circle(in(spot.x, spot.y), 11 + 8 * scatter(i, 74), i % 3 ? mix(popped, honey, 0.25) : cream)
            .detail()
            .on(heap);
        if (i % 4 == 0) d.ellipse(in(spot.x, spot.y), 5, 3, honey, 90 * scatter(i, 75)).detail().on(heap);
    }
    d.part();
    bucket(d, in);
    // the pot
    d.stroke(curve({in(143, 42), in(138, 42.4), in(138, 46), in(143, 46.4)}), {9}, red);
    // The notch from x 146 to 172, down to y 48, is the inside of the pot and matches the one in
    // the stove. The handle was drawn before, so the pot covers its ends.
    footing(d,
            in({{141, 38},
                {146, 38},
                {146, 48},
                {172, 48},
                {172, 38},
                {177, 38},
                {176, 50},
                {171, 58},
                {147, 58},
                {142, 50}}),
            red, 6)
        .depth(16);
    d.line_to(in(145, 52), in(172, 52), 7, cream).detail();
    for (const double x : {141.4, 171.8}) in.box(d, x, 38, x + 4.8, 39, brick, 3).flat();
    d.part();
    shaker(d, in);
}

// Behind the players: corn in flight
void popping(Drawing& d, const Moment&) {
    const half::InRoom in{112, 8};
    const auto pale = [](Color color) { return mix(color, rgb(212, 226, 200), 0.35); };
    d.line = pale(tan);
    // Fills the inside of the pot drawn by pot. The two functions have different origins but share
    // room coordinates, so 146 and 172 have to agree in both.
    in.box(d, 146, 39, 172, 49, pale(brick), 0).detail();
    for (int i = 0; i < 26; ++i) {
        const double x = 122 + 90 * scatter(i, 76), y = 11 + 16 * scatter(i, 77);
        const Point from = in(159, 40), to = in(x, y);
        // Only odd pieces get a trail. It covers the last 28 percent of the way from the pot,
        // lifted by 20 and then 14 to make an arc that ends at the piece.
        if (i % 2)
            d.stroke(
                 curve({blend(from, to, 0.72) + Point{0, -20}, blend(from, to, 0.86) + Point{0, -14}, to}),
                 {2}, pale(cream))
                .detail();
        d.part();
        lumps(d, to, 15 + 12 * scatter(i, 78), pale(popped), i);
    }
}

// The functions are local to this file, so a picture without an entry here can't be reached by
// name.
const Table<Motif> pictures{
    {"demozero_roll", roll}, {"demozero_roll_back", roll_back}, {"demozero_pop", popcorn},
    {"demozero_pot", pot},   {"demozero_popping", popping},
};

}  // namespace

}  // namespace art
