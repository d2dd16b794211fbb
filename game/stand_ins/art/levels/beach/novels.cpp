/*
 * Draws books in pieces that can be stacked, and larger things from a bookshop: a cat as a
 * bookend, an open book, a hanging sign and a detective with his magnifying glass. The books
 * choose their cover and piece by frame, while the larger pictures have one look each. These live
 * in the nested namespace half with a table of their own, but still see the covers declared
 * outside it.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What people read on a towel. All of them end badly.
namespace art {

namespace {

constexpr Color covers[] = {rgb(196, 66, 74), rgb(64, 142, 130), rgb(240, 176, 76), rgb(96, 90, 160),
                            rgb(222, 214, 196)};

// Each book is a pile of pieces: its head, so many in its middle, and its foot.
void novel(Drawing& d, const Moment& m) {
    // Three frames make a book, so frame 7 is the middle piece of the third cover. Five covers
    // allow frames 0 to 14; a higher one would read past the end of the array.
    const Color cover = covers[m.frame / 3];
    const int piece = m.frame % 3;
    // The fifth cover is pale, and cream wouldn't stand out on it.
    const Color mark = m.frame / 3 == 4 ? brick : cream;
    d.outline = 1.6;
    // Where a piece meets another, its box runs 12 past the picture. That keeps the outline and
    // the round corners out of sight, so the joints don't show.
    d.box(1, piece == 0 ? 1 : -12, m.width - 1, piece == 2 ? m.height - 1 : m.height + 12, cover, 6).depth(9);
    if (piece == 0) {
        d.box(0, 12, m.width, 17, mark).detail();
        d.circle({m.width / 2, 40}, 10, mark).detail();  // the smoking gun, the footprint, or the pizza
        d.circle({m.width / 2 + 3, 38}, 4, cover).detail();
    } else if (piece == 1) {
        for (const double y : {4.0, 20.0, 36.0, 52.0}) d.box(20, y, 44, y + 8, mark, 2).detail();
    } else {
        d.box(0, m.height - 18, m.width, m.height - 12, mark).detail();
        d.polygon({{26, 12}, {38, 12}, {34, 30}, {30, 30}}, brick, 1).detail();
    }
}

}  // namespace

namespace half {

namespace {

void bookend(Drawing& d, const Moment&) {
    d.part();  // a cat that has seen everything
    // Cat and shelf are one outline: a body four cells wide with two ears, and to its right a
    // strip two cells high that runs out to 58.
    d.polygon({at(0, 12), at(0, 1.4), at(0.4, 0), at(1.4, 1), at(2.6, 1), at(3.6, 0), at(4, 1.4), at(4, 10),
               at(58, 10), at(58, 12)},
              slate, 4)
        .depth(9);
    for (const double x : {1.2, 2.8}) {
        d.circle(at(x, 2.6), 7, lemon).flat();
        d.circle(at(x + 0.1, 2.6), 3, ink).detail();
    }
    d.stroke(curve({at(1.3, 4), at(2, 4.5), at(2.7, 4)}), {2}, ink).detail();
}

void open_book(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(1, 11), at(21, 1), at(21, 11)}, cream, 3).depth(9);
    d.part();
    // Follows the slope of the pages, ten cells up for twenty along, and is one cell thick when
    // measured straight down.
    footing(d, {at(1, 11), at(21, 1), at(21, 2), at(3, 11)}, covers[0], 3).depth(6);
    // The lines end 0.6 cells below the slope, within the cover's thickness. For x = 7 the end is
    // at (8.4, 7.9), where the slope is at 7.3.
    for (double x = 7; x < 20; x += 2.2)
        d.line_to(at(x, 10.4), at(x + 1.4, 11.4 - x / 2), 1.4, smoke).detail();
    d.part();
    d.box(8 * cell, 7.4 * cell, 20.6 * cell, 10 * cell, cream, 3).flat();
    paint_text(d, "MURDER AT SNORK", at(8.5, 8.2), 13.5, brick);
}

void sale_sign(Drawing& d, const Moment& m) {
    // The board takes up the lowest 112 of the picture and the cords fill the rest, so a taller
    // picture gets longer cords and the same board. The height has to be more than 112.
    for (const double x : {20.0, m.width - 20}) d.line_to({x, 0}, {x, m.height - 112}, 2.4, slate);
    d.part();
    d.box(0, m.height - 112, m.width, m.height, lemon, 6).depth(8);
    paint_text(d, "HALF", {14, m.height - 88}, 19, brick);
    paint_text(d, "READ", {14, m.height - 52}, 19, brick);
}

// He has read the last page. One runs over his coat and slides through below his hat.
void detective(Drawing& d, const Moment&) {
    constexpr InRoom shop{84, 33};
    constexpr Color coat = rgb(190, 150, 104), tweed = rgb(126, 92, 78), face = rgb(246, 196, 160),
                    brass = rgb(246, 200, 96);
    d.part();
    // The handle comes before the glass and the fist, which cover its upper end and its middle.
    d.line_to(shop(95, 41.6), shop(101, 43.2), 9, tweed).depth(4);
    d.part();
    d.circle(shop(91, 39), 82, brass).depth(9);
    // 70 within 82 leaves a brass rim of 12. The eye is drawn on the lens, not on the rim.
    const Shape& lens = d.circle(shop(91, 39), 70, ice).flat();
    d.circle(shop(91.6, 39), 46, cream).flat().on(lens);
    d.circle(shop(92.8, 39.4), 21, sea).detail().on(lens);
    d.circle(shop(93, 39.4), 10, ink).detail().on(lens);
    d.part();  // his fist is a step for who comes from the other side
    shop.box(d, 97, 42, 100.4, 44, face, 9).depth(6);
    for (const double x : {97.9, 98.8})
        d.line_to(shop(x, 42.7), shop(x, 44), 1.6, shaded(face, 0.3)).detail();
    d.part();
    // Flat from 116 to 140, then four cells down over eight along. The lines across it run on to
    // 45, below the hem at 44, and on(back) ties them to the coat.
    const Shape& back = footing(d, shop({{116, 40}, {140, 40}, {148, 44}, {116, 44}}), coat, 5).depth(9);
    for (double x = 118; x < 150; x += 3)
        d.line_to(shop(x, 40), shop(x - 2, 45), 1.4, shaded(coat, 0.25)).detail().on(back);
    d.part();
    shop.box(d, 128, 38, 130, 40.6, tweed, 5).depth(5);
    shop.box(d, 128.5, 38.5, 129.5, 39.6, brass, 2).flat();
    d.part();
    // Reaches to 118, two cells over the coat, so that no gap opens at his neck.
    shop.box(d, 100, 40, 118, 44, face, 12).depth(8);
    d.circle(shop(104.4, 41.3), 14, cream).flat();
    d.circle(shop(103.9, 41.4), 6, ink).detail();
    d.line_to(shop(103, 40.5), shop(106, 40.2), 4, tweed).flat();
    d.stroke(curve({shop(100.6, 43.4), shop(102.6, 42.6), shop(106, 43.4)}), {4, 8, 4}, tweed).flat();
    d.ellipse(shop(100.4, 42), 11, 8, lit(face, 0.1)).depth(3);
    d.ellipse(shop(111, 42), 9, 13, face).depth(4);
    d.part();
    // The hat ends at 39 and the head starts at 40. That cell between them is the way through, so
    // neither may grow into it.
    const Shape& hat = shop.box(d, 107, 33.8, 114, 39, tweed, 8).depth(8);
    for (double x = 108; x < 114; x += 1.5) d.line_to(shop(x, 34), shop(x, 39), 1.2, coat).detail().on(hat);
    for (double y = 35; y < 39; y += 1.3) d.line_to(shop(107, y), shop(114, y), 1.2, coat).detail().on(hat);
    paint_speech(d, "IT WAS YOU!", shop(115.6, 34.2), 20, shop(115, 39.4));
}

const Table<Motif> large{{"beach_detective", detective},
                         {"beach_bookend", bookend},
                         {"beach_openbook", open_book},
                         {"beach_salesign", sale_sign}};

}  // namespace

}  // namespace half

namespace {

const Table<Motif> pictures{{"beach_novel", novel}};

}  // namespace

}  // namespace art
