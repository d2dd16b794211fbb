/*
 * Paints the one picture of this scene, a wanted poster with a framed sheet, bars of ink for
 * writing and a curly head, and enters it in a table under its sprite name.
 */
#include "game/stand_ins/art/motif.h"

// A village that hunts a monster, and the house in which it lives
namespace art {

namespace {

constexpr Color paper = rgb(238, 220, 176), wood = rgb(112, 74, 52);

// The hero's head, as the village remembers it
void monster_head(Drawing& d, Point at, double size) {
    // The curls come first so that the face covers their inner halves. Offsets and radii are all
    // multiplied by size, so the head keeps its shape: at 0.72 the chin lies at 36 + 19 * 0.72 =
    // 49.7, clear of the ink bar at 53.
    for (const Point curl : {Point{-20, -8}, {-14, -22}, {0, -27}, {14, -22}, {20, -8}})
        d.circle(at + curl * size, 11 * size, brick).flat();
    d.part();
    d.ellipse(at, 17 * size, 19 * size, tan).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle(at + Point{side * 7, -4} * size, 5 * size, cream).flat();
        d.circle(at + Point{side * 6, -3} * size, 2 * size, ink).detail();
        d.polygon({at + Point{side * 4, 8} * size, at + Point{side * 9, 8} * size,
                   at + Point{side * 6.5, 16} * size},
                  cream)
            .flat();
    }
    d.line_to(at + Point{-11, 8} * size, at + Point{11, 8} * size, 1.6 * size, ink).detail();
}

void wanted(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, wood, 3);
    d.box(6, 5, 58, 59, paper, 1).flat();
    for (const double x : {16.0, 25.0, 34.0, 43.0}) d.box(x - 2, 9, x + 5, 14, ink, 1).detail();
    monster_head(d, {32, 36}, 0.72);
    d.box(14, 53, 50, 56, ink, 1).detail();
}

const Table<Motif> pictures{{"spr_mansion_wanted", wanted, 64, 64}};

}  // namespace

}  // namespace art
