/*
 * Draws the parts of a huge pocket knife as pieces of ground. Most outlines are given in cells
 * through at(), while the corkscrew and the scissors count in pixels. The table at the end ties
 * each painter to a name and, except for the handle, to a size that has to fit its outline. None
 * of the parts moves, so the Moment serves only to tell the handle its width.
 */
#include "game/stand_ins/art/motif.h"

// A pocket knife that spans a valley. What is run on begins at the upper left corner; a cell is 32 pixels.
namespace art {

namespace {

constexpr double cell = 32;
constexpr Color steel = rgb(196, 208, 224), shell = rgb(206, 38, 48), brass = rgb(224, 178, 84);

Point at(double x, double y) { return {x * cell, y * cell}; }

// Where a thumbnail opens it
void nail_mark(Drawing& d, Point from, Point to) {
    d.line_to(from, to, 7, shaded(steel, 0.35)).detail();
    d.line_to(from + Point{0, 5}, to + Point{0, 5}, 3, lit(steel, 0.6)).detail();
}

void small_blade(Drawing& d, const Moment&) {
    // The outline fills its picture: 20 by 10 cells are the 640 by 320 pixels of the table, so a
    // change to one needs the other.
    d.polygon({at(0, 10), at(20, 0), at(20, 10)}, steel, 2).depth(16);
    d.polygon({at(3, 10), at(20, 7.4), at(20, 10)}, lit(steel, 0.6)).detail();  // its edge
    nail_mark(d, at(12, 5.6), at(16, 3.6));
}

void big_blade(Drawing& d, const Moment&) {
    d.polygon({at(0, 12), at(24, 0), at(24, 2.2), at(16, 8.2), at(0, 16)}, steel, 2).depth(14);
    // The edge shares the corners (24, 2.2), (16, 8.2) and (0, 16) with the blade above; move them
    // in both.
    d.polygon({at(24, 0.6), at(24, 2.2), at(16, 8.2), at(0, 16), at(0, 15), at(15.6, 7.1)}, lit(steel, 0.6))
        .detail();
    nail_mark(d, at(6, 10.4), at(11, 7.9));
}

void file(Drawing& d, const Moment&) {
    const Shape& blade =
        d.polygon({at(0, 11), at(4, 9), at(4, 0), at(14, 0), at(14, 11)}, steel, 2).depth(14);
    // The grooves step down by 0.8 of a cell and slant. The last one begins at 11.2, lower than
    // the blade's end at 11, which is why they are bound to the blade.
    for (int i = 0; i < 12; ++i) {
        const double y = 0.8 + i * 0.8;
        d.line_to(at(4.6, y + 1.6), at(13.4, y), 2.5, shaded(steel, 0.3)).detail().on(blade);
    }
}

void can_opener(Drawing& d, const Moment&) {
    d.stroke({at(9.4, 5), at(9.2, 2.2), at(8, 1.6)}, {13, 15, 16}, shaded(steel, 0.2));
    d.part();
    // The four middle corners on the lower side cut the notch.
    d.polygon({at(1, 0), at(9, 0), at(9, 4), at(5.2, 4), at(4.6, 2.8), at(3.4, 2.8), at(2.8, 4), at(1, 4)},
              steel, 4)
        .depth(10);
    d.circle(at(7.4, 1.8), 12, shaded(steel, 0.4)).flat();
}

// One half; the other is its mirror image
void handle(Drawing& d, const Moment& m) {
    const double wide = m.width / cell;
    d.polygon({at(0, 0), at(wide, 0), at(wide, 10), at(0, 10)}, steel, 2).flat();
    for (int i = 0; i < 3; ++i)  // the folded tools between the shells
        d.line_to(at(0, 0.35 + i * 0.5), at(wide, 0.35 + i * 0.5), 2, shaded(steel, 0.35)).detail();
    d.part();
    // The shell runs six cells beyond the right edge, so its end does not show where the mirror
    // image joins.
    d.stroke({at(5.6, 5.9), at(wide + 6, 5.9)}, {4 * cell, 4 * cell}, shell).depth(30);
    d.stroke({at(5, 3.4), at(wide, 3.4)}, {9, 9}, lit(shell, 0.35)).detail();
    // The second rivet counts from the right edge and keeps its distance from the seam at any
    // width.
    for (const double x : {5.0, wide - 24}) d.circle(at(x, 6), 26, brass).depth(8);
    for (int leaf = 0; leaf < 9; ++leaf)  // an edelweiss: half of it, but a whole one from afar
        d.line_to(at(wide, 6), at(wide, 6) + towards(leaf * 40) * 78, 17, cream).flat();
    d.circle(at(wide, 6), 30, honey).flat();
}

void corkscrew(Drawing& d, const Moment&) {
    std::vector<Point> turns;
    // The points climb from 300 to 24 in about four windings, as 60 * 0.42 is 25.2 radians, while
    // the swing narrows from 64 to 34.
    for (int i = 0; i <= 60; ++i) turns.push_back({80 + std::sin(i * 0.42) * (64 - i * 0.5), 300 - i * 4.6});
    // The stroke is given one width for each point, hence the second list of equal length.
    d.stroke(turns, std::vector<double>(turns.size(), 9), steel);
}

void scissors(Drawing& d, const Moment&) {
    d.polygon({{150, 300}, {182, 300}, {60, 10}, {48, 16}}, steel, 3).depth(8);
    d.part();
    d.polygon({{140, 300}, {172, 300}, {282, 16}, {270, 10}}, lit(steel), 3).depth(8);
    d.part();
    d.circle({161, 262}, 14, brass);
}

const Table<Motif> pictures{
    {"alp_smallblade", small_blade, 640, 320},
    {"alp_bigblade", big_blade, 768, 512},
    {"alp_kniferidge", file, 448, 352},
    {"alp_canopener", can_opener, 320, 160},
    {"alp_knifehandle", handle},
    {"alp_corkscrew", corkscrew, 160, 320},
    {"alp_scissors", scissors, 330, 310},
};

}  // namespace

}  // namespace art
