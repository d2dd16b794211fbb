#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void board(Drawing& d, const Moment&) {
    for (const double x : {24.0, 96.0}) d.line_to({x, 0}, {x, 18}, 2, honey);
    d.part();
    const Shape& wood = d.box(4, 14, 116, 92, cocoa, 8).depth(6);
    d.line_to({12, 58}, {108, 58}, 1, bark).detail().on(wood);
    for (const double x : {12.0, 108.0}) d.circle({x, 22}, 2, honey).detail();
}

void cap(Drawing& d, const Moment&) {
    d.box(1, 1, 39, 33, slate, 7);
    d.box(4, 2, 36, 28, night, 5).flat().bare();
}

// A pad as it lies in one's hands, with one button lit: what is printed on them differs from maker to maker.
void button(Drawing& d, const Moment& m) {
    const auto color = [&](int frame) { return frame == m.frame ? lemon : shaded(slate, 0.3); };
    const Point middle{32, 22};
    const int frame = m.frame;
    if (frame < 4) {  // below, right, left, above
        constexpr Point places[] = {{0, 12}, {12, 0}, {-12, 0}, {0, -12}};
        for (int i = 0; i < 4; ++i) {
            d.part();
            d.circle(middle + places[i], i == frame ? 8 : 6, color(i)).flat();
        }
    } else if (frame >= 12) {  // up, down, left, right
        constexpr Point places[] = {{0, -11}, {0, 11}, {-11, 0}, {11, 0}};
        d.box(25, 15, 39, 29, color(-1)).flat();
        for (int i = 0; i < 4; ++i) {
            const Point arm = middle + places[i];
            d.box(arm.x - 7, arm.y - 7, arm.x + 7, arm.y + 7, color(12 + i), 3).flat();
        }
    } else {  // seen from above, with the shoulders ahead, and the triggers before them
        for (const int side : {0, 1}) {
            const double x = side ? 46 : 18;
            d.part();
            d.box(x - 9, 2, x + 9, 10, color(6 + side), 4).flat();
            d.part();
            d.box(x - 12, 9, x + 12, 18, color(4 + side), 4).flat();
        }
        d.part();
        d.blob({{8, 18}, {32, 16}, {56, 18}, {61, 38}, {50, 40}, {42, 32}, {22, 32}, {14, 40}, {3, 38}},
               smoke)
            .flat();
        for (const int side : {0, 1}) {
            d.circle({side ? 36.0 : 28.0, 21}, 2.4, color(8 + side)).detail();
            d.circle({side ? 44.0 : 20.0, 27}, 4, color(10 + side)).detail();
        }
    }
}

const Table<Motif> pictures{
    {"spr_keysign", board, 120, 96}, {"spr_keysigncap", cap, 40, 34}, {"spr_padbutton", button, 64, 44}};

}  // namespace

}  // namespace art
