/*
 * Paints a gentleman at his breakfast, and a fork. He is built up from coat to face, moustache and
 * knife, and the state awake turns him from chewing to shouting, with a redder face, wider eyes, a
 * larger mouth and a speech bubble painted last, over everything. The fork keeps its head at one
 * length and stretches its handle to the height of the picture.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// One fights on his breakfast. By the last round he has noticed.
namespace art {

namespace {

constexpr Color face = rgb(236, 168, 148), coat = rgb(58, 74, 104), grey = rgb(196, 190, 204),
                silver = rgb(204, 212, 228), brass = rgb(240, 190, 84);

// Painted at half his size
void diner(Drawing& d, const Moment& m) {
    const bool outraged = m.says("awake");
    // Mouth and moustache both add chews, so they move together, and it is 0 once he shouts.
    const double middle = m.width / 2, chews = outraged ? 0 : 3 * m.wave(2);
    d.part();
    // The coat has fixed numbers around 320 while the head goes by middle, so the two line up at a
    // width of 640.
    d.blob({{60, 240}, {100, 160}, {220, 132}, {420, 132}, {540, 160}, {580, 240}}, coat).depth(18);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({middle + side * 84, 92}, 18, face).depth(5);
    }
    d.part();
    d.blob({{middle - 80, 96},
            {middle - 58, 24},
            {middle, 6},
            {middle + 58, 24},
            {middle + 80, 96},
            {middle + 62, 156},
            {middle, 178},
            {middle - 62, 156}},
           outraged ? mix(face, red, 0.35) : face)
        .depth(14);
    d.part();
    d.polygon({{middle - 74, 164}, {middle + 74, 164}, {middle + 50, 240}, {middle - 50, 240}}, cream, 6)
        .depth(6);
    paint_eyes(d, {middle, 76}, 58, outraged ? 21 : 15, {m.wave() * 0.7, 0.9});
    d.part();
    d.stroke(curve({{middle + 52, 84}, {middle + 70, 120}, {middle + 66, 160}}), {2}, brass);
    d.circle({middle + 29, 76}, 25, brass).flat().see_through(0.35);
    d.part();
    d.ellipse({middle, 134 + chews}, outraged ? 24 : 10, outraged ? 16 : 6, shaded(brick, 0.3)).flat();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({{middle, 112 + chews},
                        {middle + side * 34, 108 + chews},
                        {middle + side * 66, 126 + chews}}),
                 {12, 14, 4}, grey)
            .depth(4);
    }
    d.part();
    d.circle({middle, 102}, 15, lit(face, 0.15)).depth(4);
    d.part();  // the knife
    d.polygon({{44, 56}, {62, 40}, {62, 150}, {44, 150}}, silver, 4).depth(4);
    d.box(46, 146, 61, 200, bark, 4);
    d.part();
    d.circle({52, 172}, 25, face).depth(6);
    if (outraged) paint_speech(d, "WAITER!", {84, 24}, 22, {middle - 34, 134});
}

void fork(Drawing& d, const Moment& m) {
    // The head takes the last 104, so m.height has to be more than that to leave a handle.
    const double w = m.width, neck = m.height - 104;
    d.line_to({w / 2, 0}, {w / 2, neck}, 8, silver).depth(4);
    d.part();
    d.blob({{8, neck + 34}, {w * 0.3, neck}, {w * 0.7, neck}, {w - 8, neck + 34}, {w / 2, neck + 50}}, silver)
        .depth(5);
    for (int i = 0; i < 4; ++i) {
        // The outer tines stay 13 from the edges: a w of 56 gives 13, 23, 33 and 43. They start at
        // neck + 28, within the head, so that no joint shows.
        const double x = 13 + i * (w - 26) / 3;
        d.line_to({x, neck + 28}, {x, m.height - 8}, 5.5, silver).depth(3);
    }
}

const Table<Motif> pictures{{"express_diner", diner}, {"express_fork", fork}};

}  // namespace

}  // namespace art
