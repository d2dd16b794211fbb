/*
 * Draws two still pictures from fixed numbers: a mixing bowl with all that stands around it, and a
 * paler one of the bowl's inside with an egg being opened over it. In the first the order gives
 * the depth: flour and whisk, then the bowl in front of them, then butter and spoon. The handles,
 * the straight slopes of the bowl and the spoon run at 45 degrees, as far across as up, so a
 * change to one coordinate needs the same change to the other.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A mixing bowl, the spoon that leads out of it, and an egg that is just on its way
namespace art {

namespace {

constexpr Color china = rgb(120, 176, 206);
constexpr Color wood = rgb(206, 146, 92);

// It leans in the bowl, and its handle is the way out.
void whisk(Drawing& d, const half::InRoom& in) {
    d.line_to(in(95, 46), in(104.2, 36.8), 17, wood).depth(5);
    d.part();
    d.line_to(in(112, 32), in(121.4, 22.6), 17, red).depth(5);  // a spatula goes on from there
    d.part();
    d.polygon(in({{109.4, 31}, {113, 34.6}, {107.6, 39.4}, {104.8, 36.6}}), cream, 8).depth(6);
    d.part();
    d.line_to(in(92, 49), in(95.6, 45.4), 22, steel).depth(6);
    d.part();
    const Point neck = in(92.4, 48.6), tip = in(81, 56);
    // along is a tenth of the way from neck to tip, and across is as long but at a right angle, so
    // that the wires scale with the whisk. The widest pair stands 3.22 tenths off the middle after
    // 3 tenths of the way and 4.6 tenths after 7, before both meet again at the tip.
    const Point along = (tip - neck) * 0.1;
    const Point across{-along.y, along.x};
    for (const double wide : {4.6, 2.8, 0.8})
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({neck, neck + along * 3 + across * (side * wide * 0.7),
                            neck + along * 7 + across * (side * wide), tip}),
                     {5}, smoke)
                .depth(3);
    d.part();
}

void bowl(Drawing& d, const Moment&) {
    const half::InRoom in{24, 3};
    // flour, up to the shelf
    d.box(in(132, 14).x, in(132, 14).y, in(177, 67).x, in(177, 67).y, cream, 4).depth(0);
    for (const double y : {16.0, 17.4}) in.box(d, 132.4, y, 177, y + 0.7, tan, 0).detail();
    d.circle(in(154, 34), 150, honey).flat();
    // Seven ears of wheat fan out from one root, 17 degrees apart, from 231 to 129. Grains sit in
    // pairs from a third of the stalk upwards, at 3 to 8 ninths, so twelve to an ear.
    for (int i = -3; i <= 3; ++i) {
        const Point root = in(154, 42), tip = root + towards(180 - i * 17) * 240;
        d.line_to(root, tip, 3.5, rust).detail();
        for (int k = 3; k < 9; ++k)
            for (const double side : {-1.0, 1.0})
                d.ellipse(blend(root, tip, k / 9.0) + Point{side * 8, 0}, 6, 13, rust, side * 30).detail();
    }
    d.part();
    in.box(d, 132, 12, 134, 14.6, red, 6).depth(5);  // the peg that keeps the bag shut
    d.circle(in(133, 13), 5, cream).detail();
    d.part();
    in.box(d, 143.6, 3, 145.4, 6, bark, 4).depth(4);  // a rolling pin hangs there
    d.part();
    const Shape& pin = in.box(d, 142, 4.6, 147, 13, wood, 6).depth(9);
    for (const double x : {143.2, 144.8, 146.0}) d.line_to(in(x, 5), in(x, 13), 2, tan).detail().on(pin);
    d.part();
    // Has to come before the bowl: the wires end at 56, and the front of the bowl, which starts at
    // 52, hides them.
    whisk(d, in);
    // the bowl
    const Shape& all =
        footing(d, in({{24, 24}, {27, 24}, {27, 30}, {42, 45}, {41, 45}, {24, 45}}), china, 5).depth(0);
    in.box(d, 23, 25, 28, 25.8, cream, 0).detail().on(all);
    d.stroke({in(24, 32.4), in(27, 32.4), in(41, 46.4)}, {8}, cream).detail().on(all);
    d.part();
    const Shape& bottom = footing(d,
                                  in({{42, 52},
                                      {102, 52},
                                      {118, 36},
                                      {122, 36},
                                      {116, 48},
                                      {106, 58},
                                      {100, 61},
                                      {46, 61},
                                      {38, 57},
                                      {34, 52}}),
                                  china, 8)
                              .depth(14);
    d.stroke({in(38, 55), in(104, 55), in(121, 38)}, {9}, cream).detail().on(bottom);
    for (int i = 0; i < 16; ++i) d.circle(in(44.0 + i * 3.9, 57.6), 11, cream).detail().on(bottom);
    d.part();
    // butter that has got up
    for (const double x : {76.2, 78.8}) d.stroke({in(x, 50.6), in(x, 51.9), in(x - 0.6, 51.9)}, {3}, bark);
    d.part();
    const Shape& butter = in.box(d, 75, 47, 80, 51, lemon, 5).depth(7);
    // The wrapper is drawn one unit larger than the butter at the top, the bottom and the right,
    // and tied to it, so that no yellow rim is left there.
    in.box(d, 78, 46, 81, 52, smoke, 0).detail().on(butter);
    for (const double x : {76.0, 77.2}) d.circle(in(x, 48.6), 3.4, ink).detail();
    d.stroke(curve({in(76, 49.8), in(76.6, 50.2), in(77.2, 49.8)}), {2}, ink).detail();
    d.part();
    // the spoon
    footing(d, in({{98, 52}, {102, 52}, {132, 22}, {132, 25}, {107, 50}, {104, 54}, {99, 54}}), wood, 6)
        .depth(10);
    // The light runs inside the handle, parallel to its upper edge: 28 across and 28 up.
    d.stroke({in(103, 52.4), in(131, 24.4)}, {3}, mix(wood, cream, 0.5)).detail();
}

void back(Drawing& d, const Moment&) {
    const half::InRoom in{24, 4};
    const auto pale = [](Color color) { return mix(color, rgb(250, 226, 200), 0.42); };
    // The colour of the lines is paled like the fills, and is set ahead of the first shape so that
    // it holds for the whole picture.
    d.line = pale(cocoa);
    const Shape& inside =
        d.polygon(in({{25, 30}, {120, 30}, {120, 38}, {103, 54}, {42, 54}, {24, 34}}), pale(china), 6).flat();
    // The stripes run from 20 to 122, past the inside at both ends, and are tied to it so that
    // they stop at its edge.
    for (int i = 0; i < 3; ++i)
        d.stroke({in(20, 33.0 + i * 5), in(122, 33.0 + i * 5)}, {7}, pale(smoke)).detail().on(inside);
    d.part();
    // an egg has been cracked over it
    d.blob(in({{58, 14}, {59, 24}, {60.6, 34}, {63, 38}, {65.4, 34}, {67, 24}, {68, 14}}), pale(lemon))
        .depth(6);
    d.part();
    d.ellipse(in(63, 30), 66, 76, pale(honey)).depth(10);
    paint_eyes(d, in(63, 30), 24, 14, {0.3, 0.9});
    d.ellipse(in(63, 32.8), 9, 12, pale(brick)).flat();
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Offsets times side make one half of the shell the mirror image of the other. Their inner
        // corners are at 60 and 66, and the white, drawn before and 10 wide at the top, reaches
        // under both, so it seems to run out between them.
        const double x = 63 + side * 10;
        d.polygon(in({{x - side * 7, 18},
                      {x - side * 5, 15.4},
                      {x - side * 3.4, 17.2},
                      {x - side * 1.4, 13.6},
                      {x + side * 0.6, 14.6},
                      {x + side * 1.6, 10},
                      {x + side * 7, 7},
                      {x + side * 9.6, 12},
                      {x + side * 6, 19},
                      {x, 22},
                      {x - side * 5, 21}}),
                  pale(cream), 16)
            .depth(12);
    }
}

const Table<Motif> pictures{
    {"demozero_bowl", bowl},
    {"demozero_bowl_back", back},
};

}  // namespace

}  // namespace art
