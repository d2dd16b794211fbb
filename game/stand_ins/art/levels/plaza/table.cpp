/*
 * Draws the cutlery, crockery and food of a giant laid table, one picture for each piece. The
 * large pieces are measured in cells, through at or cell, and the smaller upright ones in plain
 * units. Fork and knife are built with footing, the other pieces with ordinary shapes. Only the
 * candle moves; everything else ignores the Moment. Where two parts meet they overlap, and the
 * later one hides the joint.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A laid table, so large that one runs home over it
namespace art {

namespace {

constexpr Color porcelain = rgb(244, 244, 250), linen = rgb(232, 240, 250), silver = rgb(186, 196, 218),
                wine = rgb(150, 28, 66), meat = rgb(132, 70, 48), sauce = rgb(214, 62, 44);

// At half its size: four tines of different lengths, their root, and the neck that lies in the cloth
void fork(Drawing& d, const Moment&) {
    // All lengths derive from half a cell. Four tines at a pitch of 6 and a thickness of 2 end at
    // 3 * 6 + 2 = 20, which is the height of the root, so pitch, thickness and root must change
    // together.
    constexpr double half = cell / 2, pitch = 6 * half, thick = 2 * half;
    constexpr double tips[] = {0, 2, 4, 2};
    footing(
        d,
        {{34 * half, 0}, {49 * half, 0}, {49 * half, thick}, {41 * half, 20 * half}, {34 * half, 20 * half}},
        silver, 8)
        .depth(10);
    for (int i = 0; i < 4; ++i) {
        // The third tine, for instance, starts 4 halves in and 12 down. Every tine runs on to 35,
        // one half into the root that begins at 34, so no seam opens between them.
        const double top = i * pitch, tip = tips[i] * half;
        footing(d, {{tip, top + 1}, {35 * half, top}, {35 * half, top + thick}, {tip + 8, top + thick}},
                silver, 3)
            .depth(8);
        d.line_to({tip + 60, top + 7}, {32 * half, top + 7}, 2, cream).detail();
    }
}

void knife(Drawing& d, const Moment&) {
    footing(d, {at(11, 9), at(12, 9), at(30, 0), at(31, 0), at(31, 3), at(27, 7), at(12, 11), at(11, 11)},
            silver, 2)
        .depth(14);
    d.line_to(at(14, 9), at(29, 1.5), 3, cream).detail();
    d.part();
    // The handle reaches to 12 and the blade starts at 11; drawn second, the handle covers that
    // shared cell.
    footing(d, {at(0, 9), at(12, 9), at(12, 11), at(0, 11)}, bark, 8).depth(10);
    for (const double x : {2.0, 6.0, 10.0}) d.circle(at(x, 10), 9, honey).flat();
}

void plate(Drawing& d, const Moment&) {
    // At 65 cells this is the longest piece, and with a cell of 32 it takes up all 2080 units of
    // its row in the table.
    d.polygon({at(0, 0), at(8, 4), at(55, 4), at(63, 0), at(65, 0), at(55, 5.4), at(8, 5.4), at(0, 1)},
              porcelain, 1)
        .depth(14);
    d.line_to(at(3, 1.9), at(8, 4.5), 4, sky).detail();
    d.line_to(at(60, 1.9), at(55, 4.5), 4, sky).detail();
}

void napkin(Drawing& d, const Moment&) {
    d.polygon({at(0, 5), at(5, 0), at(6, 0), at(11, 5)}, linen).depth(12);
    d.polygon({at(5.5, 0.3), at(7.4, 5), at(3.6, 5)}, lit(linen)).flat();
}

void wedge(Drawing& d, const Moment&) {
    const Shape& cheese = d.polygon({at(0, 0), at(3, 3), at(0, 3)}, honey).depth(8);
    // The slanting side runs where x equals y, so a hole lies on the cheese only if its y is
    // larger than its x, as with (1.5, 2.5).
    for (const Point hole : {Point{0.6, 1.4}, {1.5, 2.5}, {0.4, 2.7}})
        d.circle(hole * cell, 11, shaded(honey)).detail().on(cheese);
}

void baguette(Drawing& d, const Moment&) {
    d.box(2, 2, 254, 62, tan, 8).depth(12);
    for (int i = 0; i < 5; ++i) d.line_to({34.0 + i * 44, 14}, {52.0 + i * 44, 34}, 5, lit(tan)).flat();
}

void meatball(Drawing& d, const Moment&) {
    d.polygon({at(0, 3), at(2, 2), at(4, 0), at(7, 0), at(9, 2), at(11, 3)}, meat, 6).depth(10);
    d.stroke(curve({at(3.4, 0.9), at(4.5, 1.6), at(5.6, 0.9), at(7.4, 1.5)}), {12, 14, 12, 14}, sauce).flat();
    // The specks are one cell apart, from 2.5 to 8.5, and scatter varies their depth so that they
    // don't form a line.
    for (int i = 0; i < 7; ++i) d.circle(at(2.5 + i, 1.9 + scatter(i) * 0.8), 5, shaded(meat)).detail();
}

// Filled to the brim: one runs over it.
void wineglass(Drawing& d, const Moment&) {
    d.line_to({128, 280}, {128, 560}, 9, ice);
    d.ellipse({128, 566}, 84, 10, ice);
    d.part();
    // The glass goes down first and the wine over it, drawn in on all sides, so that a rim of
    // glass remains around it.
    d.blob({{4, 2}, {252, 2}, {240, 150}, {160, 260}, {128, 290}, {96, 260}, {16, 150}}, ice)
        .flat()
        .see_through(0.6);
    d.blob({{14, 14}, {242, 14}, {228, 146}, {154, 250}, {128, 274}, {102, 250}, {28, 146}}, wine).depth(18);
    d.line_to({44, 40}, {52, 130}, 7, rose).detail();
}

void candle(Drawing& d, const Moment& m) {
    d.box(36, 70, 92, 330, cream, 6).depth(12);
    d.stroke(curve({{40, 70}, {44, 120}, {50, 74}}), {7, 9, 7}, lit(cream));
    d.part();
    // Only the tip of the flame follows the wave, while its foot stays on the candle. The inner
    // flame sways by 3 against the outer 5, so it lags a little behind.
    d.blob({{50, 56}, {64 + m.wave() * 5, 6}, {78, 56}, {64, 68}}, orange).flat();
    d.blob({{57, 54}, {64 + m.wave() * 3, 28}, {71, 54}, {64, 62}}, lemon).detail();
    d.part();
    d.box(12, 326, 116, 350, honey, 8);
}

void pepper_mill(Drawing& d, const Moment&) {
    d.polygon({{26, 250}, {44, 150}, {34, 96}, {94, 96}, {84, 150}, {102, 250}}, cocoa, 10).depth(14);
    d.part();
    d.ellipse({64, 74}, 34, 28, cocoa);
    d.circle({64, 38}, 12, honey);
    paint_eyes(d, {64, 72}, 12, 7);
}

// Each row gives the full extent of its drawing; a piece that is made longer or taller needs its
// numbers here raised as well.
const Table<Motif> pictures{
    {"laid_fork", fork, 784, 320},        {"laid_knife", knife, 992, 352},
    {"laid_plate", plate, 2080, 192},     {"laid_napkin", napkin, 352, 160},
    {"laid_wedge", wedge, 96, 96},        {"laid_baguette", baguette, 256, 64},
    {"laid_meatball", meatball, 352, 96}, {"laid_wineglass", wineglass, 256, 576},
    {"laid_candle", candle, 128, 352},    {"laid_peppermill", pepper_mill, 128, 256},
};

}  // namespace

}  // namespace art
