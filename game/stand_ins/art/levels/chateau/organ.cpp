/*
 * Draws the parts of an organ: a pipe, a singing face to go with it, the ghost at the keys and the
 * bellows. Pipe and bellows stand still. Singer and organist derive their pose from the Moment's
 * wave, often cut off at 0, so that mouth and hands rest for part of the time.
 */
#include "game/stand_ins/art/motif.h"

// The organ of the haunted castle. Who plays it has been dead for years, and so has the choir in its pipes.
namespace art {

namespace {

constexpr Color tin = rgb(176, 170, 206), phantom = rgb(226, 238, 246), oak = rgb(104, 60, 66);

void pipe(Drawing& d, const Moment&) {
    d.outline = 2.4;
    // Reaches to 520 in a picture 512 high, so its lower edge and outline fall outside and the
    // pipe seems to go on below.
    const Shape& tube = d.box(1, 2, 63, 520, tin).flat();
    // The strips of shade and light overshoot the tube at the sides and the top, and need on(tube)
    // to be held to it.
    d.box(-2, 0, 12, 520, shaded(tin, 0.32)).detail().on(tube);
    d.box(20, 0, 32, 520, lit(tin, 0.55)).detail().on(tube);
    d.box(50, 0, 66, 520, shaded(tin, 0.22)).detail().on(tube);
}

// One of the choir, and the rim above it
void singer(Drawing& d, const Moment& m) {
    d.box(0, 1, 64, 13, honey, 4).depth(4);
    d.part();
    // The negative half of the wave counts as 0, a closed mouth.
    const double sings = std::max(0.0, m.wave());
    for (const double x : {20.0, 44.0}) {
        d.ellipse({x, 36}, 8, sings > 0.3 ? 10 : 3, ink).detail();
        if (sings > 0.3) d.circle({x - 2, 32}, 3, cream).detail();
    }
    d.ellipse({32, 66}, 10 + sings * 3, 4 + sings * 15, rgb(92, 26, 58)).detail();
    // At full voice the mouth ends at y = 85 and the tongue at 81. With the mouth shut, the tongue
    // would be centred on its lower edge at 70, hence the threshold.
    if (sings > 0.3) d.ellipse({32, 70 + sings * 6}, 6, 5, rose).detail();
}

void organist(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 10;
    d.box(136, 96, 250, 222, oak, 5).depth(10);
    d.part();
    // Each row lies 18 higher and 14 further right than the one before.
    for (int row = 0; row < 3; ++row) {
        d.box(112 + row * 14.0, 128 - row * 18.0, 190 + row * 14.0, 142 - row * 18.0, cream, 2).flat();
        for (int key = 0; key < 6; ++key)
            d.box(118 + row * 14.0 + key * 12, 128 - row * 18.0, 123 + row * 14.0 + key * 12,
                  136 - row * 18.0, ink)
                .detail();
    }
    d.box(10, 176, 92, 190, oak, 3).depth(5);
    for (const double x : {20.0, 82.0}) d.line_to({x, 190}, {x, 222}, 4, oak);
    d.part();
    // Only the upper points sway; the hem stays on the stool. Eyes, mouth and hat must add the
    // same sway, or they slide off the head.
    d.blob({{50 + sway, 28},
            {84 + sway, 62},
            {84, 120},
            {92, 176},
            {66, 168},
            {48, 180},
            {28, 168},
            {8, 176},
            {18, 116},
            {18 + sway, 60}},
           phantom)
        .depth(12);
    for (const double up : {0.0, 0.5}) {  // it knows one piece, and plays it loudly
        d.part();
        // Cut off at 0, the wave only lifts a hand, by up to 16, and never pushes it below its
        // resting place: y = 112 for the first, 100 for the second.
        const Point hand{134 + up * 30, 112 - up * 24 - 16 * std::max(0.0, m.wave(2, up))};
        d.stroke(curve({{70, 104}, {102, 84 + up * 10}, hand}), {9, 8, 9}, phantom);
    }
    d.ellipse({48 + sway, 62}, 5, 8, ink).detail();
    d.ellipse({70 + sway, 62}, 5, 8, ink).detail();
    d.ellipse({61 + sway, 84}, 7, 5, ink).detail();
    d.part();
    d.polygon({{24 + sway, 32},
               {84 + sway, 32},
               {84 + sway, 22},
               {70 + sway, 22},
               {68 + sway, 2},
               {38 + sway, 2},
               {36 + sway, 22},
               {24 + sway, 22}},
              night, 2)
        .depth(5);
}

void bellows(Drawing& d, const Moment&) {
    d.box(2, 2, 126, 18, oak, 4).depth(5);
    d.box(2, 78, 126, 94, oak, 4).depth(5);
    // Three folds of 20 fill the gap from 18 to 78 between the boards exactly, so their number and
    // height go together with the lower board.
    for (int fold = 0; fold < 3; ++fold) {
        const double y = 18 + fold * 20;
        d.part();
        d.polygon({{12, y}, {116, y}, {124, y + 10}, {116, y + 20}, {12, y + 20}, {4, y + 10}}, brick, 2)
            .depth(6);
    }
}

const Table<Motif> pictures{{"chateau_pipe", pipe, 64, 512},
                            {"chateau_singer", singer, 64, 96},
                            {"chateau_organist", organist, 256, 224},
                            {"chateau_bellows", bellows, 128, 96}};

}  // namespace

}  // namespace art
