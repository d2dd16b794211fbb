/*
 * Draws a snail and, as a separate picture, its eyes, so that the eyes can swing with the moment's
 * progress while the body ignores it. The body is built from back to front: foot, shell, then a
 * striped pole stuck in the shell with its pennant and blade. These hang on the line between two
 * points, so moving either takes them along.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// In old books knights run from snails. This one has come out of its book, and lies before the castle.
namespace art {

namespace {

constexpr Color foot = rgb(132, 164, 120), shell = rgb(204, 124, 72);

void snail(Drawing& d, const Moment&) {
    d.part();
    footing(
        d,
        {at(1, 7), at(3, 6), at(5, 5.4), at(15, 5), at(16, 5), at(20, 5), at(22, 7), at(22, 7.6), at(1, 7.4)},
        foot, 4)
        .depth(12);
    for (int i = 0; i < 9; ++i) d.ellipse(at(3.4 + i * 2.1, 7.1), 20, 7, shaded(foot, 0.2)).detail();
    d.stroke(curve({at(18.4, 6), at(19.2, 6.4), at(20.2, 6.2)}), {3}, ink)
        .detail();  // it has heard that one before

    d.part();
    const Shape& house = footing(d,
                                 {at(3.8, 6.2), at(4, 6), at(7, 3), at(9, 2), at(12, 2), at(14, 3), at(16, 5),
                                  at(15.4, 6.4), at(13, 6.9), at(6, 6.9)},
                                 shell, 6)
                             .depth(16);
    const Point middle = at(10.2, 4.6);
    std::vector<Point> spiral;
    std::vector<double> thick;
    // Sixty-eight points, 36 further out with each turn and stretched 1.5 times in width. Each
    // point gets its own thickness, so both lists must grow together.
    for (double turn = 0; turn < 2.7; turn += 0.04) {
        const double out = 10 + turn * 36;
        spiral.push_back(middle + Point{std::cos(turn * 2 * pi) * out * 1.5, std::sin(turn * 2 * pi) * out});
        thick.push_back(4 + turn * 2);
    }
    d.stroke(spiral, thick, shaded(shell, 0.35)).detail().on(house);
    for (int i = 0; i < 5; ++i)  // plates, since it goes to war
        d.circle(at(6.2 + i * 2, 6.4), 5, honey).detail().on(house);

    // What is left of those who tried
    const Point stuck = at(6.6, 4.5), end = stuck + Point{-112, -64};
    d.part();
    d.line_to(stuck, end, 5, cream).flat();
    // Five stripes at the sixths, none at the ends. The offset of -7, -4 is a sixteenth of the
    // pole, so they lie along it.
    for (int stripe = 1; stripe < 6; ++stripe) {
        const Point on = blend(stuck, end, stripe / 6.0);
        d.line_to(on, on + Point{-7, -4}, 5, red).detail();
    }
    d.part();
    footing(d, {end + Point{4, -2}, end + Point{46, -40}, end + Point{58, -8}, end + Point{34, 10}}, lemon, 2)
        .flat();
    d.part();
    footing(d,
            {blend(stuck, end, 0.3) + Point{-14, 16}, blend(stuck, end, 0.3) + Point{12, -18},
             blend(stuck, end, 0.12)},
            steel, 2)
        .depth(4);
}

// On their stalks, behind its head
void eyes(Drawing& d, const Moment& m) {
    // Progress 0 looks left, 0.5 ahead and 1 right. The tip moves by 12, and the pupil by 9 more
    // within the eye.
    const double gaze = m.progress * 2 - 1;
    for (const double side : {-1.0, 1.0}) {
        const Point root{64 + side * 16, 132}, tip{64 + side * 26 + gaze * 12, 42 - side * 5};
        d.part();
        d.stroke(curve({root, blend(root, tip, 0.5) + Point{side * 6, 0}, tip}), {9, 8, 8}, foot).depth(4);
        d.part();
        d.circle(tip, 20, cream).flat();
        d.circle(tip + Point{gaze * 9, 5}, 8, ink).detail();
    }
}

const Table<Motif> pictures{{"medieval_snail", snail, 736, 256}, {"medieval_snaileyes", eyes, 128, 160}};

}  // namespace

}  // namespace art
