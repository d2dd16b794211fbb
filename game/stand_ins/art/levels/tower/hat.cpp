/*
 * Draws one still picture of a hat, from the crown down to the brim, each part overlapping the one
 * before, and lists it with its size in pixels.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The noon sun is hot: even the rock wears a hat.
namespace art::half {

namespace {

void hat(Drawing& d, const Moment&) {
    constexpr Color felt = rgb(206, 150, 92), band = rgb(112, 52, 58);
    d.part();
    footing(d, {at(5, 9), at(12, 2), at(15, 2), at(16, 3), at(17, 3), at(18, 2), at(21, 2), at(28, 9)}, felt,
            3)
        .depth(16);
    d.stroke(curve({at(16.5, 3.2), at(15.6, 4.6), at(16.4, 6)}), {4, 3, 2}, shaded(felt)).detail();
    d.part();
    // The upper corners lie on the sides of the crown, which run one cell across for each cell
    // down: at y 7 they are at 7 and 26.
    footing(d, {at(7, 7), at(26, 7), at(28, 9), at(5, 9)}, band, 2).depth(6);
    d.part();
    std::vector<Point> star;
    // Ten directions, 36 degrees apart, at 25 and 11 pixels by turns, give five tips and five
    // notches.
    for (int i = 0; i < 10; ++i) star.push_back(at(16.5, 7.6) + towards(180 + i * 36) * (i % 2 ? 11 : 25));
    footing(d, star, honey, 2).depth(4);
    d.part();
    footing(d, {at(1, 9), at(56, 9), at(56, 11), at(1, 11)}, felt, 2).depth(8);
    for (double x = 2; x < 55; x += 1.5)
        d.line_to(at(x, 10.2), at(x + 0.7, 10.2), 1.4, lit(felt, 0.4)).detail();
}

const Table<Motif> pictures{{"spr_crumbling_hat", hat, 1024, 192}};

}  // namespace

}  // namespace art::half
