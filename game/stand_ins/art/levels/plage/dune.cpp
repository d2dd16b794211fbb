/*
 * Paints one still picture, a heap of coins with a bone-white face in it and a chest at its right
 * end. The mound is laid first, then the loose coins over it, then the things that stick out. The
 * moment is not used, so nothing moves.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What the whale guards: as much gold as it takes to roll over
namespace art {

namespace {

constexpr Color gold = rgb(240, 184, 72), shine = rgb(255, 230, 130), bone_white = rgb(244, 236, 214),
                chest_wood = rgb(150, 98, 72);

constexpr half::InRoom heap{218, 39};

void dune(Drawing& d, const Moment&) {
    const Shape& coins =
        footing(d, {heap(218, 48), heap(230, 42), heap(240, 42), heap(250, 47), heap(250, 49), heap(218, 49)},
                gold, 2)
            .depth(12);
    for (int coin = 0; coin < 90; ++coin) {
        // Coins are strewn over a plain rectangle, not over the mound's own shape: scatters of 0
        // give (219, 42.4), though the mound's edge is at 47.5 there.
        const Point at = heap(219 + 31 * scatter(coin, 1), 42.4 + 6.4 * scatter(coin, 2));
        d.ellipse(at, 9, 5, shaded(gold, 0.15)).detail().on(coins);
        // The lighter face sits 2 above a darker twin, which shows below as the coin's rim. One in
        // four stays plain gold.
        d.ellipse(at - Point{0, 2}, 9, 5, coin % 4 ? shine : gold).detail().on(coins);
    }
    d.part();
    d.ellipse(heap(226.4, 46.2), 26, 24, bone_white).depth(6);
    for (const double x : {225.8, 227.2}) d.ellipse(heap(x, 46.2), 6, 8, ink).detail();
    d.part();  // the chest it came in, and its lid
    const Shape& lid =
        footing(d, {heap(252, 47), heap(256, 43), heap(258, 43), heap(258, 49), heap(252, 49)}, chest_wood, 2)
            .depth(7);
    for (const double x : {254.0, 256.8}) d.line_to(heap(x, 42), heap(x, 50), 4, gold).detail().on(lid);
    d.circle(heap(257.4, 45.6), 7, shine).flat();
}

const Table<Motif> pictures{{"spr_plagedune", dune}};

}  // namespace

}  // namespace art
