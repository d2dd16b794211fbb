#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What people read on a towel. All of them end badly.
namespace art {

namespace {

constexpr Color covers[] = {rgb(196, 66, 74), rgb(64, 142, 130), rgb(240, 176, 76), rgb(96, 90, 160),
                            rgb(222, 214, 196)};

// Each book is a pile of pieces: its head, so many in its middle, and its foot.
void novel(Drawing& d, const Moment& m) {
    const Color cover = covers[m.frame / 3];
    const int piece = m.frame % 3;
    const Color mark = m.frame / 3 == 4 ? brick : cream;
    d.outline = 1.6;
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

// Returned, since the last page was missing
void stack(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        const double in = i == 1 ? 0 : 7 + 5 * i;
        d.part();
        d.box(in, i * cell + 1, m.width - (i == 1 ? 9 : 2), (i + 1) * cell - 1, covers[(i + 1) % 5], 5)
            .depth(7);
        d.box(in + 16, i * cell + 12, in + 76, i * cell + 20, cream, 2).detail();
    }
}

}  // namespace

namespace half {

namespace {

void bookend(Drawing& d, const Moment&) {
    d.part();  // a cat that has seen everything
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
    d.polygon({at(1, 11), at(21, 1), at(21, 11)}, cream, 3).depth(9);
    d.part();
    d.polygon({at(0, 11), at(0.6, 10.6), at(20.6, 0.6), at(21, 1), at(21, 2), at(3, 11)}, covers[0], 3)
        .depth(6);
    for (double x = 7; x < 20; x += 2.2)
        d.line_to(at(x, 10.4), at(x + 1.4, 11.4 - x / 2), 1.4, smoke).detail();
    d.part();
    d.box(8 * cell, 7.4 * cell, 20.6 * cell, 10 * cell, cream, 3).flat();
    paint_text(d, "MURDER AT SNORK", at(8.5, 8.2), 13.5, brick);
}

void sale_sign(Drawing& d, const Moment& m) {
    for (const double x : {20.0, m.width - 20}) d.line_to({x, 0}, {x, m.height - 112}, 2.4, slate);
    d.part();
    d.box(0, m.height - 112, m.width, m.height, lemon, 6).depth(8);
    paint_text(d, "HALF", {14, m.height - 88}, 19, brick);
    paint_text(d, "READ", {14, m.height - 52}, 19, brick);
}

const Table<Motif> large{
    {"beach_bookend", bookend}, {"beach_openbook", open_book}, {"beach_salesign", sale_sign}};

}  // namespace

}  // namespace half

namespace {

const Table<Motif> pictures{{"beach_novel", novel}, {"beach_bookstack", stack}};

}  // namespace

}  // namespace art
