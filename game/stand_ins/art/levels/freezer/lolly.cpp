/*
 * Paints the tiles of a lolly, the stick with its riddle, and the puddle that is left. The tiles
 * and the puddle are drawn in plain pixels, the stick in room units through in. Only the ice and
 * the puddle look at the Moment: one for the name it was asked for, the other for its wobble.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A lolly that melts at once, and the riddle on its stick
namespace art {

namespace {

using half::InRoom;

constexpr Color berry = rgb(244, 104, 150), wood = rgb(226, 178, 116);

void lolly_ice(Drawing& d, const Moment& m) {
    // Two pixels more than the tile of 64 on all four sides, so the colour runs right up to the
    // edges.
    d.box(-2, -2, 66, 66, berry).detail();
    if (m.says("groove")) d.box(20, -2, 44, 66, shaded(berry, 0.16)).detail();
}

void lolly_eye(Drawing& d, const Moment&) {
    d.box(-2, -2, 66, 66, berry).detail();
    d.circle({32, 32}, 29, cream).flat();
    d.circle({24, 36}, 12, ink).detail();
}

void lolly_mouth(Drawing& d, const Moment&) {
    d.box(-2, -2, 258, 66, berry).detail();
    d.stroke(curve({{40, 14}, {128, 52}, {216, 14}}), {8}, brick).detail();
}

void stick(Drawing& d, const Moment&) {
    constexpr InRoom in{24, 33};
    const Shape& plank =
        footing(d, in({{24, 34}, {118, 34}, {117.7, 35}, {118.4, 36}, {117.7, 37}, {118, 38}, {24, 38}}),
                wood, 3)
            .depth(7);
    d.part();
    footing(d, in({{128, 34}, {134, 34}, {134, 38}, {128, 38}, {128.3, 37}, {127.4, 36}, {128.3, 35}}), wood,
            3)
        .depth(7);
    for (int i = 0; i < 30; ++i) {
        // Where a line of the grain starts. If scatter gave 0.5 both times, that would be (70,
        // 36); the line then runs 60 pixels to the right.
        const Point from = in(28 + 84 * scatter(i, 1), 34.6 + 2.8 * scatter(i, 2));
        d.line_to(from, from + Point{60, 0}, 1.4, shaded(wood, 0.12)).detail().on(plank);
    }
    paint_text(d, "WHAT'S BROWN AND STICKY?", in(31, 34.7), 40, cocoa);
    paint_text(d, "A STICK.", in(90, 34.7), 40, cocoa);
}

// What is left of it in the escape looks up.
void puddle(Drawing& d, const Moment& m) {
    // The middle of the puddle moves against its shoulders, and the eyes ride on the middle. With
    // a wobble of 4 the shoulders are at 82 and 76, the middle at 78, the eyes at 82.
    const double wobble = 4 * m.wave();
    d.blob({{6, 118}, {90, 86 - wobble}, {250, 74 + wobble}, {420, 80 - wobble}, {506, 118}}, berry).depth(8);
    for (const double x : {200.0, 300.0}) {
        d.circle({x, 78 + wobble}, 30, cream).flat();
        d.circle({x, 70 + wobble}, 12, ink).detail();
    }
    paint_speech(d, "WHY?", {344, 6}, 30, {334, 74});
}

// Two names in one string share a painter, which tells them apart with says. The sizes must agree
// with the pixels the painters use.
const Table<Motif> pictures{{"freezer_lollyice freezer_lollygroove", lolly_ice, 64, 64},
                            {"freezer_lollyeye", lolly_eye, 64, 64},
                            {"freezer_lollymouth", lolly_mouth, 256, 64},
                            {"freezer_lollystick", stick},
                            {"freezer_puddle", puddle}};

}  // namespace

}  // namespace art
