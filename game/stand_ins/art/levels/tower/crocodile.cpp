/*
 * Draws three still pictures by putting shapes into the Drawing at hand: a basin with its cistern,
 * a throat seen from within, and a crocodile. The table at the end gives each function a name and
 * a size in pixels. Positions are cells of sixteen pixels with y growing downwards, and what is
 * added later lies over what came before, so the order of the calls decides what hides what.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Everybody knows that somebody lives in the sewer. He has been waiting right below the loo.
namespace art::half {

namespace {

constexpr Color hide = rgb(104, 158, 72), dark_hide = rgb(70, 116, 66), porcelain = rgb(236, 240, 246);
constexpr Color gums = rgb(214, 104, 112), throat = rgb(122, 44, 66);

void loo(Drawing& d, const Moment&) {
    d.part();
    // The water goes in before the porcelain. Its left side lies on the slope of the bowl, which
    // falls one cell for each cell across from (27, 6) and so has reached x 34 at y 13.
    d.polygon({at(34, 13), at(65, 13), at(65, 15), at(36, 15)}, sky, 2).detail().see_through(0.55);
    d.part();
    footing(d, {at(1, 6), at(27, 6), at(36, 15), at(65, 15), at(65, 17), at(1, 17)}, porcelain, 3).depth(16);
    d.part();
    d.box(0.6 * cell, 5.9 * cell, 27.2 * cell, 7.1 * cell, tan, 7).depth(6);
    d.part();  // the cistern
    d.box(65 * cell, 0.6 * cell, 84 * cell, 17 * cell, porcelain, 6).depth(16);
    d.part();
    d.box(64.9 * cell, 0.2 * cell, 84.6 * cell, 2.2 * cell, smoke, 6).depth(6);
    d.part();
    d.box(68 * cell, 4 * cell, 75 * cell, 5.2 * cell, honey, 7).depth(5);
    d.part();
    d.box(48 * cell, 12 * cell, 51 * cell, 15 * cell, cream, 9).depth(8);
    d.ellipse(at(49.5, 12.5), 21, 7, smoke).flat();
    d.ellipse(at(49.5, 12.5), 8, 3, cocoa).detail();
    d.stroke(curve({at(48.2, 13.4), at(46.4, 13.9), at(46, 14.9)}), {4}, cream).flat();
    for (int i = 0; i < 5; ++i) d.circle(at(8 + i * 4.4, 11 + scatter(i)), 4, smoke).detail();
    d.stroke(curve({at(30, 13.6), at(33, 16), at(40, 16.2)}), {3}, smoke).detail();
}

void gullet(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.polygon({at(1, 0.6), at(41, 0.6), at(41.4, 11.4), at(1, 11.4)}, throat, 10).fade(brick).flat();
    for (double x = 13; x < 40; x += 4.5) {
        d.part();
        d.stroke(curve({at(x, 1), at(x + 1.8, 5), at(x, 10.8)}), {8, 11, 8}, mix(throat, gums, 0.45))
            .depth(4);
    }
    d.part();  // last week's fish
    d.stroke({at(29, 7.6), at(34, 7.2)}, {3}, cream);
    for (double x = 30; x < 34; ++x) d.line_to(at(x, 6.4), at(x - 0.3, 8.6), 2, cream);
    d.polygon({at(34, 6.2), at(36, 7.2), at(34, 8.3)}, cream, 3);
}

void teeth(Drawing& d, double from, double to, double y, double high) {
    // A tooth starts every 1.5 cells while x is below the end, so the last one may reach past it:
    // 2 to 7.4 gives teeth at 2, 3.5, 5 and 6.5, and the last ends at 7.8.
    for (double x = from; x < to; x += 1.5) {
        d.part();
        d.polygon({at(x, y), at(x + 1.3, y), at(x + 0.7, y + high)}, cream, 2).depth(3);
    }
}

void clock(Drawing& d) {
    d.part();
    // The bells come first, as the case has its top level with their centres and hides their lower
    // halves.
    for (const double x : {26.4, 28.6}) d.circle(at(x, 21.2), 13, honey).depth(4);
    d.part();
    d.box(26 * cell, 21.2 * cell, 29 * cell, 24 * cell, red, 16).depth(7);
    d.circle(at(27.5, 22.6), 17, cream).flat();
    d.line_to(at(27.5, 22.6), at(27.5, 21.8), 2, ink).detail();
    d.line_to(at(27.5, 22.6), at(28.1, 22.8), 2, ink).detail();
}

void crocodile(Drawing& d, const Moment&) {
    d.part();  // the lower jaw, and all that lies behind it
    d.box(1 * cell, 24 * cell, 44 * cell, 26.4 * cell, hide, 4).depth(10);
    d.box(3 * cell, 24 * cell, 44 * cell, 24.8 * cell, gums, 4).flat();
    teeth(d, 2, 7.4, 14, 1.2);
    teeth(d, 11.6, 20, 14, 1);
    d.part();
    // The long tooth fills the gap that the two rows leave between 7.8 and 11.6. Its root starts
    // one cell above the jaw's lower edge and is covered by the upper jaw, which must therefore
    // come after it.
    footing(d, {at(8, 13), at(11, 13), at(11, 22), at(10.4, 23), at(8.6, 23), at(8, 22)}, cream, 5).depth(10);

    d.part();
    footing(d,
            {at(1, 10), at(13, 10), at(15, 8), at(20, 8), at(28, 4), at(54, 4), at(60, 7), at(72, 7),
             at(72, 14), at(1, 14)},
            hide, 3)
        .depth(16);
    d.box(1.2 * cell, 13 * cell, 44 * cell, 13.9 * cell, mix(hide, lemon, 0.45), 4).detail();
    for (int i = 0; i < 21; ++i) {  // his back is tiled
        const double x = 23 + i * 2.3;
        // This repeats the upper outline of the jaw, so its corners and these formulas must change
        // together. From (20, 8) to (28, 4) the edge is 18 - x / 2, which puts the first tile, at
        // x 23, on 6.5.
        const double y = x < 28 ? 18 - x / 2 : x < 54 ? 4 : x < 60 ? x / 2 - 23 : 7;
        d.ellipse(at(x + 0.8, y + 1.5), 13, 9, dark_hide).detail();
        if (i % 2) d.ellipse(at(x + 0.8, y + 3.9), 10, 8, dark_hide).detail();
    }
    d.circle(at(2.6, 11.2), 6, ink).detail();
    d.part();
    d.ellipse(at(17.4, 10), 26, 23, lemon);
    d.ellipse(at(17, 10), 5, 17, ink).detail();
    d.line_to(at(15.4, 8.9), at(19.4, 8.6), 5, dark_hide).detail();

    d.part();  // somebody has tried a plunger
    d.box(33 * cell, 0.2 * cell, 34 * cell, 2.4 * cell, tan, 4).depth(4);
    d.part();
    footing(d, {at(32, 4), at(32, 1), at(35, 1), at(35, 4)}, red, 6).depth(8);
    clock(d);
}

const Table<Motif> pictures{
    {"spr_crumbling_loo", loo, 1440, 288},
    {"spr_crumbling_gullet", gullet, 672, 192},
    {"spr_crumbling_crocodile", crocodile, 1152, 448},
};

}  // namespace

}  // namespace art::half
