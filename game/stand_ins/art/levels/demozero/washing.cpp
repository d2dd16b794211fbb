/*
 * Draws the sink in three layers: the sink with everything in it, the running tap, and the foam.
 * None of them reads the Moment, so they are still pictures. They have different origins but use
 * the same room coordinates, so parts that meet across layers, such as the tap and its foot, must
 * keep matching numbers.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The washing-up: plates as high as the sink is deep, a sponge, a tap, and foam
namespace art {

namespace {

constexpr Color enamel = rgb(238, 244, 246);
constexpr Color water = rgb(120, 204, 226);
constexpr Color board = rgb(214, 156, 98);

void washing(Drawing& d, const Moment&) {
    const half::InRoom in{0, 3};
    // the sink
    footing(
        d, in({{96, 52}, {166, 52}, {166, 22}, {201, 22}, {201, 65}, {-1, 65}, {-1, 44}, {49, 44}, {49, 52}}),
        enamel, 5)
        .depth(0);
    for (int i = 0; i < 9; ++i)
        for (int row = 0; row < 2; ++row)
            in.box(d, 171.0 + i * 5, 27.0 + row * 5, 175.5 + i * 5, 31.5 + row * 5, ice, 3).detail();
    in.box(d, 165, 22, 201, 24, smoke, 8).depth(6);
    in.box(d, 96, 52, 167, 53.4, smoke, 4).detail();
    in.box(d, -1, 44, 49, 45.4, smoke, 4).detail();
    for (int i = 0; i < 5; ++i) {  // cupboards below
        in.box(d, 3.0 + i * 19, 54.6, 20.0 + i * 19, 66, sky, 6).depth(5);
        d.circle(in(18.0 + i * 19, 57.4), 8, cream).depth(3);
    }
    d.part();
    // a board leans on the plates
    footing(d, in({{48, 44}, {78, 14}, {78, 18}, {49, 47}}), board, 5).depth(8);
    for (int i = 0; i < 5; ++i)
        d.line_to(in(53.0 + i * 5, 40.4 - i * 5), in(55.6 + i * 5, 37.8 - i * 5), 3, shaded(board, 0.2))
            .detail();
    d.part();
    in.box(d, 62, 26, 64, 33, red, 5).depth(6);  // a peg that holds it
    d.line_to(in(62.3, 30.6), in(63.7, 30.6), 3, smoke);
    d.part();
    const Color colors[] = {cream, sky, cream, rgb(240, 140, 184), cream, mint};
    // Plates are 2 high and stacked upwards from y 50, so the first rests on the sink at 52 and
    // the nineteenth has its top at 50 - 36 = 14. The board ends there, at (78, 14), and the
    // teapot stands there, so another count or step means moving both.
    for (int i = 0; i < 19; ++i) {
        const double y = 50 - i * 2.0;
        // The 6 is the number of colours in the array; keep them equal, or the index runs past its
        // end.
        footing(d, in({{78, y}, {98, y}, {95, y + 2}, {81, y + 2}}), colors[i % 6], 9).depth(6);
        d.part();
    }
    // the teapot that nobody dares to take down
    d.stroke(curve({in(82.4, 11.6), in(84.6, 11.4), in(84.4, 13.2), in(82.6, 13.4)}), {5}, rose);
    footing(d, in({{80, 11}, {83, 11}, {83, 14}, {80, 14}}), rose, 14).depth(8);
    d.circle(in(81.5, 11), 7, cream).depth(3);
    d.part();
    // the sponge
    const Shape& sponge = in.box(d, 108, 38, 114, 51, lemon, 8).depth(10);
    for (int i = 0; i < 26; ++i)
        d.ellipse(in(108.4 + 5.2 * scatter(i, 31), 39 + 11.4 * scatter(i, 32)), 3 + 3 * scatter(i, 33),
                  2 + 3 * scatter(i, 34), honey)
            .detail()
            .on(sponge);
    // The scourer comes after the holes, because some of them lie as low as y 50.4 and have to be
    // covered.
    in.box(d, 108, 47.6, 114, 51, leaf, 5).depth(6);
    d.part();
    footing(d, in({{18, 41}, {21, 41}, {20.5, 44}, {18.5, 44}}), red, 7).depth(7);  // a cup
    for (int i = 0; i < 3; ++i) d.circle(in(18.9 + i * 0.6, 42.4), 3, cream).detail();
    // and the foot of the tap
    d.part();
    // The spout in tap starts at (167.5, 22), the middle of this foot.
    in.box(d, 166, 19, 169, 22.2, steel, 8).depth(9);
}

// Behind the players
void tap(Drawing& d, const Moment&) {
    const half::InRoom in{97, 3};
    const auto pale = [](Color color) { return mix(color, rgb(214, 238, 242), 0.35); };
    d.line = pale(slate);
    in.box(d, 97, 44, 166, 53, pale(water), 0).detail();
    for (int i = 0; i < 12; ++i)
        d.stroke(curve({in(98.0 + i * 6, 44.2), in(101.0 + i * 6, 43.4), in(104.0 + i * 6, 44.2)}), {5},
                 pale(water))
            .detail();
    // The stream starts at y 14, and the mouth of the tap, drawn last, covers its top down to 15.
    in.box(d, 146, 14, 150, 52, pale(ice), 10).detail();
    for (const double x : {147.0, 148.6}) in.box(d, x, 15, x + 0.4, 50, cream, 3).detail();
    d.part();
    d.stroke(curve({in(167.5, 22), in(167.5, 12), in(163, 6.6), in(156, 5.6), in(150, 7.4), in(148, 13)}),
             {34}, pale(steel))
        .depth(12);
    d.stroke(curve({in(166.6, 20), in(166.6, 12.4), in(162.4, 7.6), in(156, 6.2), in(151, 7.6)}), {5}, cream)
        .detail();
    d.part();
    d.polygon(in({{145, 12.4}, {151, 12.4}, {150.4, 15}, {145.6, 15}}), pale(slate), 5).depth(6);
}

// Before them
void foam(Drawing& d, const Moment&) {
    const half::InRoom in{98, 43};
    for (int i = 0; i < 60; ++i) {
        // The product of two scatter values is no larger than either, which crowds the bubbles
        // near the bottom at 51.6 and leaves few near 49.2.
        const double x = 98.6 + 66 * scatter(i, 41), y = 51.6 - 2.4 * scatter(i, 42) * scatter(i, 43),
                     size = 7 + 16 * scatter(i, 44);
        // The gap leaves 3 units free on either side of the sponge, which spans 108 to 114.
        // Skipped bubbles are not replaced, so fewer than 60 may be drawn.
        if (x > 105 && x < 117) continue;  // whoever slides there wants to see it
        d.circle(in(x, y), size, cream).detail().see_through(0.42);
        // A highlight to the upper left, scaled with the bubble: at size 12 it is 4 away in x and
        // y, and 3 big.
        d.circle(in(x, y) - Point{size / 3, size / 3}, size / 4, rgb(255, 255, 255))
            .detail()
            .see_through(0.7);
    }
}

const Table<Motif> pictures{
    {"demozero_washing", washing},
    {"demozero_tap", tap},
    {"demozero_foam", foam},
};

}  // namespace

}  // namespace art
