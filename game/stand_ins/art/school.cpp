/*
 * Paints big school things from simple shapes, back to front, with a new part wherever one piece
 * lies on another. The table at the end ties each painter to a name and a size, and most painters
 * measure from the width and height of the moment, so that they follow that size. Many shapes
 * start at -8 or end 8 past the frame, which hides the edge on that side.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Beginners learn among the things of a school, as large as everything in the tower.
namespace art {

namespace {

constexpr Color wood = rgb(240, 190, 96), paper = rgb(250, 240, 220);

void book(Drawing& d, const Moment& m) {
    constexpr Color covers[] = {red, teal, honey, grape};
    // The colours repeat after four frames: frame 5 gives 5 % 4 = 1, teal.
    const Color cover = covers[m.frame % 4];
    d.box(3, 3, m.width - 10, m.height - 3, paper, 3);
    for (const double y : {12.0, 18.0}) d.line_to({8, y}, {m.width - 14, y}, 1, tan).detail();
    d.part();
    d.box(0, 0, m.width, 7, cover, 2);
    d.box(0, m.height - 7, m.width, m.height, cover, 2);
    d.box(m.width - 12, 0, m.width, m.height, cover, 4);
}

// Its rubber is chewed. One slides under it.
void pencil(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Neighbouring pieces overlap by 2 pixels so that no gap shows. At a height of 416 the stem
    // ends at 352, the metal goes from 350 to 378 and the rubber starts at 376.
    const Shape& stem = d.box(0, -8, w, h - 64, lemon, 2).depth(10);
    for (const double x : {w * 0.33, w * 0.66})
        d.line_to({x, -8}, {x, h - 64}, 2, shaded(lemon, 0.15)).detail().on(stem);
    d.part();
    d.box(0, h - 66, w, h - 38, steel, 2).depth(6);
    d.part();
    d.box(0, h - 40, w, h, rose, 10).depth(8);
}

void rubber(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, -8, w, h, rose, 18).depth(18);
    d.part();
    // The sleeve covers 72 percent of the height: at 416 it ends near 300 and leaves about 116 of
    // bare rubber below.
    d.box(0, -8, w, h * 0.72, sea, 2).depth(14);
    paint_text(d, "OOPS", {w * 0.12, h * 0.4}, w * 0.22, cream);
}

void glue(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, -8, w, h * 0.78, cream, 10).depth(14);
    d.box(0, h * 0.3, w, h * 0.5, red).detail();
    d.part();
    // The cap starts at 77 percent of the height and the tube ends at 78, so the cap hides the end
    // of the tube.
    d.polygon({{w * 0.04, h * 0.77}, {w * 0.96, h * 0.77}, {w, h}, {0, h}}, red, 4).depth(8);
}

void satchel(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, middle = w / 2;
    // The sides rise 1 for every 2 across. At 704 by 128 the top goes from 256 to 448; the width
    // has to stay above four times the height, or the upper corners would cross.
    d.polygon({{0, h}, {2 * h, 0}, {w - 2 * h, 0}, {w, h}}, rust, 6).depth(16);
    d.part();
    d.polygon({{middle - h * 1.2, 4},
               {middle + h * 1.2, 4},
               {middle + h * 1.4, h * 0.62},
               {middle - h * 1.4, h * 0.62}},
              lit(rust, 0.15), 8)
        .depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.box(middle + side * h * 0.8 - 11, h * 0.44, middle + side * h * 0.8 + 11, h * 0.86, honey, 4);
    }
}

void pencil_case(Drawing& d, const Moment&) {
    // The outline is 16 cells wide and 8 high, which fits the 512 by 256 of its table row at 32
    // pixels a cell.
    const Shape& whole = d.polygon({at(0, 8), at(2, 6), at(2, 0), at(16, 0), at(16, 8)}, teal, 6).depth(16);
    for (int i = 0; i < 14; ++i)
        d.line_to(at(2.4 + i, 1.2), at(2.8 + i, 1.6), 4, honey).detail().on(whole);  // the zip grins
    for (const double x : {6.0, 11.6}) {
        d.part();
        d.circle(at(x, 3.8), 26, cream).flat();
        d.circle(at(x + 0.2, 3.8), 11, ink).detail();
    }
}

void dictionary(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, 0, w + 8, h + 8, grape, 4).depth(20);
    d.box(24, 30, w + 8, h + 8, shaded(grape, 0.2), 4).detail();
    for (const double y : {0.16, 0.84}) d.box(0, h * y, w + 8, h * y + 14, honey).detail();
    paint_text(d, "FROM A", {w * 0.2, h * 0.28}, h * 0.16, lemon);
    paint_text(d, "TO A BIT", {w * 0.17, h * 0.5}, h * 0.16, lemon);
}

void ruler(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& whole = d.box(0, -8, w, h, wood, 2).depth(8);
    // A mark every 16 pixels, and every fifth, at 0, 80, 160 and so on, reaches half across
    // instead of a quarter.
    for (int i = 0; i * 16 < h; ++i)
        d.line_to({0, i * 16.0}, {w * (i % 5 ? 0.25 : 0.5), i * 16.0}, 1.4, bark).detail().on(whole);
}

const Table<Motif> pictures{
    {"school_book", book, 128, 32},
    {"school_pencil", pencil, 64, 416},
    {"school_rubber", rubber, 256, 416},
    {"school_glue", glue, 192, 416},
    {"school_satchel", satchel, 704, 128},
    {"school_pencilcase", pencil_case, 512, 256},
    {"school_dictionary", dictionary, 1280, 576},
    {"school_ruler", ruler, 64, 320},
};

}  // namespace

}  // namespace art
