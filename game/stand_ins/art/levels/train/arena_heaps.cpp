/*
 * Paints low platforms with sloping ends: a fried egg with a face, a heap of coal and a heap of
 * coins. The egg has its own shapes and changes its expression in the state awake. Both heaps go
 * through one template, which paints the outline and then calls the given function for each lump
 * with that outline, a place and a number that stays the same from frame to frame.
 */
#include <vector>

#include "game/stand_ins/art/ground.h"

// What players fight on, in the wagons that are too small for a fight
namespace art {

namespace {

constexpr Color egg_white = rgb(252, 248, 236), yolk = rgb(252, 186, 52), coal = rgb(66, 58, 78),
                coin = rgb(250, 202, 84);

// 26 cells wide, three high
void fried_egg(Drawing& d, const Moment& m) {
    d.polygon({at(0, 3), at(6, 0), at(20, 0), at(26, 3)}, egg_white, 3).depth(14);
    for (const double x : {3.6, 22.2}) d.ellipse(at(x, 2.2), 22, 9, shaded(egg_white, 0.08)).detail();
    d.part();
    const Shape& round =
        d.polygon({at(8, 0), at(18, 0), at(19, 1.2), at(17.4, 2.2), at(8.6, 2.2), at(7, 1.2)}, yolk, 10)
            .depth(12);
    d.stroke(curve({at(8.4, 0.9), at(9.2, 0.5), at(11.4, 0.4)}), {5}, cream).detail().on(round);
    const bool trodden = m.says("awake");
    // The last frame is the wink; with a single frame the eyes would stay narrow.
    const double wink = m.frame == m.frames - 1 ? 2 : 10;
    for (const double x : {11.6, 14.4}) {
        d.ellipse(at(x, 0.95), 6, wink, ink).detail();
        if (trodden) d.ellipse(at(x, 1.4 + m.beat * 0.7), 5, 8, sky).detail().on(round);
    }
    // y grows downwards, so a middle at 1.95 under ends at 1.65 is a smile, and 1.35 turns it
    // over.
    d.stroke(curve({at(12.2, 1.65), at(13, trodden ? 1.35 : 1.95), at(13.8, 1.65)}), {3}, ink).detail();
    if (!trodden) return;
    for (const double x : {4.6, 9.4, 16.6, 21.0}) {  // boots have been here
        d.ellipse(at(x, 1.1), 19, 9, cocoa).detail();
        d.ellipse(at(x + 1, 1.1), 8, 7, cocoa).detail();
    }
}

// Lumps of whatever it is, in a heap with sloping sides
template <class Lump>
void heap(Drawing& d, double width, double height, double slope, Color color, Lump&& lump) {
    const Shape& whole =
        d.polygon({at(0, height), at(slope, 0), at(width - slope, 0), at(width, height)}, color, 3).depth(10);
    // Each row starts at its own scattered place, so the lumps don't line up. The grid fills the
    // whole rectangle, also the corners outside the slopes, which is why lump gets whole to tie
    // itself to.
    for (double y = 0.4; y < height; y += 0.75)
        for (double x = scatter(int(y * 4), 1); x < width; x += 1.1)
            lump(whole, at(x, y), int(x * 7 + y * 31));
}

void coal_heap(Drawing& d, const Moment& m) {
    heap(d, 22, 4, 8, coal, [&](const Shape& whole, Point middle, int which) {
        const double size = 13 + 7 * scatter(which, 2);
        const bool glows = which % 9 == 0;
        d.polygon({middle + Point{-size, 4}, middle + Point{-size * 0.4, -size * 0.7},
                   middle + Point{size * 0.7, -size * 0.6}, middle + Point{size, size * 0.3},
                   middle + Point{0, size * 0.7}},
                  glows ? mix(coal, orange, 0.45 + 0.25 * m.wave(1, which * 0.13))
                        : lit(coal, 0.05 + 0.13 * scatter(which, 3)),
                  3)
            .detail()
            .on(whole);
    });
}

void coin_heap(Drawing& d, const Moment& m) {
    heap(d, 14, 2, 4, shaded(coin, 0.25), [&](const Shape& whole, Point middle, int which) {
        d.ellipse(middle, 17, 10, shaded(coin, 0.3)).detail().on(whole);
        // A coin flashes in the one frame that matches its number from 0 to 7, so a full round
        // takes eight frames.
        d.ellipse(middle + Point{0, -3}, 16, 9, int(scatter(which, 4) * 8) == m.frame ? cream : coin)
            .detail()
            .on(whole);
    });
}

const Table<Motif> pictures{
    {"express_friedegg", fried_egg}, {"express_coalheap", coal_heap}, {"express_coinheap", coin_heap}};

}  // namespace

}  // namespace art
