#include "game/stand_ins/art/motif.h"

// The horse race: a horse in a race, flags that wave, and the fence that falls when it has lost
namespace art {

namespace {

void cloth(Drawing& d, const Moment& m, bool checkered, Color color) {
    const double w = m.width, h = m.height, wave = m.wave() * 3;
    d.line_to({8, 6}, {8, h + 2}, 3, cream);
    d.part();
    const Shape& flag = d.polygon({{10, 8}, {w - 5, 10 + wave}, {w - 5, 44 + wave}, {10, 42}}, color, 2);
    if (!checkered) return;
    for (int row = 0; row < 3; ++row)
        for (int column = row % 2; column < 4; column += 2)
            d.box(10 + column * 12, 8 + row * 12 + wave / 2, 22 + column * 12, 20 + row * 12 + wave / 2, ink)
                .detail()
                .on(flag);
}

void start_flag(Drawing& d, const Moment& m) {
    cloth(d, m, false, m.says("started") ? steel : m.says("starting") && m.frame % 2 ? lemon : leaf);
}
void finish_flag(Drawing& d, const Moment& m) { cloth(d, m, true, cream); }

void racer(Drawing& d, const Moment& m) {
    const bool wins = m.says("win"), loses = m.says("lose");
    const double stride = wins || loses ? 0 : m.wave() * 11, nod = loses ? 14 : wins ? -4 + m.wave() * 3 : 0;
    for (double hip : {28.0, 62.0})
        for (double side : {-1.0, 1.0})
            d.line_to({hip + side * 4, 50}, {hip + side * 5 + side * stride, 77}, 3.6, side < 0 ? bark : cocoa);
    d.stroke(curve({{18, 40}, {6, 44 + m.wave() * 4}, {4, 60}}), {4, 2}, honey);
    d.part();
    d.ellipse({45, 44}, 30, 13, cocoa);
    d.stroke({{66, 40}, {78, 20 + nod}}, {9, 7}, cocoa);
    d.stroke({{78, 18 + nod}, {90, 24 + nod}}, {7, 5}, tan);
    d.stroke(curve({{62, 32}, {68, 18 + nod}, {76, 8 + nod}}), {4, 4}, honey);
    d.part();
    const Shape& number = d.box(34, 32, 54, 52, red, 3);
    d.line_to({44, 36}, {44, 48}, 1.8, cream).detail().on(number);
    d.circle({80, 16 + nod}, 2.4, ink).detail();
}

void head(Drawing& d, const Moment& m) {
    d.circle({32, 32}, 28, m.frame ? lemon : honey);
    d.part();
    d.stroke({{26, 46}, {30, 24}}, {10, 8}, cocoa);
    d.stroke({{30, 22}, {46, 30}}, {8, 6}, tan);
    d.circle({32, 20}, 2.4, ink).detail();
}

void fence(Drawing& d, const Moment&) {
    d.box(2, 2, 62, 62, honey, 3);
    d.part();
    const Shape& board = d.box(7, 7, 57, 57, cocoa, 2);
    d.stroke(curve({{20, 18}, {19, 40}, {32, 50}, {45, 40}, {44, 18}}), {5}, smoke).flat().on(board);  // a horseshoe
}

const Table<Motif> pictures{
    {"spr_horsey_start spr_horsey_starting spr_horsey_started", start_flag, 64, 96},
    {"spr_horsey_end", finish_flag, 64, 96},
    {"spr_horsey spr_horsey_win spr_horsey_lose", racer, 96, 80},
    {"spr_icon_horsey", head, 64, 64},
    {"spr_horseyblock", fence, 64, 64},
};

}  // namespace

}  // namespace art
