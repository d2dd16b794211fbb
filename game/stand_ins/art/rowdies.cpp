#include "game/stand_ins/art/enemies.h"
#include "game/stand_ins/art/figure.h"

// Who hops, plays golf, drives, shoots and comes in crowds
namespace art {

namespace {

// clang-format off
const Silhouette tomato{
    .line = {{-10, -1}, {-25, -8}, {-30, -21}, {-24, -35}, {-10, -39}, {0, -35}, {10, -39}, {24, -35}, {30, -21}, {25, -8}, {10, -1}},
    .face = {7, -24}, .eye = 5.6, .arms = false};
const Silhouette fiend{
    .line = {{-10, -6}, {-24, -12}, {-16, -22}, {-28, -33}, {-15, -36}, {-14, -46}, {0, -41}, {16, -46}, {16, -36}, {29, -33}, {17, -22}, {24, -12}, {10, -6}},
    .face = {4, -28}, .eye = 5.4, .shoulder = {-10, -20}, .hips = 14, .legs = 7};
const Silhouette bun{
    .line = {{-20, -9}, {-25, -14}, {-25, -28}, {-21, -40}, {-9, -48}, {9, -48}, {21, -40}, {25, -28}, {25, -14}, {20, -9}},
    .face = {8, -37}, .eye = 4.6, .shoulder = {-12, -18}, .hips = 18, .legs = 8};
// clang-format on

// A clown's wig, his ruff and his nose
void wig(Drawing& d, const Enemy& e, const Moment& m) {
    const double flies = m.says("bounce") ? 1 + 0.4 * (1 - m.progress) : 1;
    for (double side : {-1.0, 1.0})
        for (Point curl : {Point{26, -36}, {33, -28}, {20, -43}})
            d.circle({side * curl.x * flies, curl.y * flies + m.wave(2, side * 0.2)}, 7.5, e.accent);
}
void clown(Drawing& d, const Enemy& e, const Moment&) {
    for (double x = -20; x <= 20; x += 10) d.circle({x, -4}, 5.5, e.belly);
    d.part();
    for (double lean : {-60.0, 0.0, 60.0})
        d.stroke({{0, -37}, Point{0, -37} + towards(180 + lean) * 12}, {3, 0.8}, leaf);
    d.part();
    d.circle({13, -17}, 5, e.belly).flat();
}

void flames(Drawing& d, const Enemy& e, const Moment& m) {
    for (double lean : {-42.0, -14.0, 14.0, 42.0})
        d.stroke({{lean / 4, -40}, Point{lean / 4, -40} + towards(180 + lean) * (19 + 4 * m.wave(2, lean))},
                 {5, 0.6}, e.accent);
}
void golf_cap(Drawing& d, const Enemy& e, const Moment&) {
    d.blob({{-13, -41}, {-11, -50}, {3, -53}, {15, -49}, {17, -42}, {2, -43}}, e.belly);
    d.line_to({10, -42}, {24, -41}, 1.9, e.belly);
    d.circle({2, -53}, 2, e.accent).flat();
}
void club(Drawing& d, const Enemy&, const Moment&) {
    d.line_to({-6, 0}, {27, 0}, 1.3, steel);
    d.stroke({{27, 0}, {29, 8}}, {3, 3.6}, smoke);
}

void filling(Drawing& d, const Enemy& e, const Moment& m) {
    d.box(-26, -20, 26, -14, bark, 3);
    d.part();
    for (double x = -24; x <= 22; x += 9)
        d.stroke({{x, -22}, {x + 4.5, -18 + m.wave(1, x)}, {x + 9, -22}}, {2.2}, leaf);
    d.part();
    for (Point seed : {Point{-14, -40}, {-5, -45}, {-17, -33}, {4, -46}})
        d.ellipse(seed, 2, 1.2, e.belly).detail();
}

const Table<Enemy> enemies{
    {"clownmato", tomato, red, cream, sky, wig, clown},
    {"golfdemon", fiend, red, moss, orange, flames, golf_cap, club},
    {"golfburger", bun, tan, cream, cocoa, nullptr, filling, club},
};

const Table<Blow> blows{{"golfdemon_idle2", 12}, {"golfdemon_walk", 0}, {"golfburger_golf", 6}};

// The wheel turns by itself behind the windscreen, and the seat is empty.
void driverless(Drawing& d, const Moment& m) {
    const double lift = m.says("jump") ? -14 : m.says("fall") ? 10 : 0;
    const double squat = m.says("land") ? 1 - 0.25 * (1 - m.progress) : 1;
    d.place = d.place.at({50, 96}).turned(lift).scaled(1, squat).at({-50, -96});
    d.stroke({{24, 74}, {27, 54}}, {6, 5}, cocoa);
    d.part();
    d.stroke({{66, 74}, {58, 52}}, {1.8, 1.8}, ice);
    d.part();
    const Point wheel{51, 64};
    d.circle(wheel, 6.5, night).flat();
    d.line_to(wheel - towards(360 * m.beat) * 5, wheel + towards(360 * m.beat) * 5, 1.2, smoke).detail();
    d.part();
    paint_car(d, m.beat);
}

const Table<Motif> things{{"pizzacar_move pizzacar_jump pizzacar_fall pizzacar_land", driverless, 100, 100}};

}  // namespace

}  // namespace art
