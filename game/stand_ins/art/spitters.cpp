#include "game/stand_ins/art/enemies.h"

// Who spits, coughs or leaves things behind, and what that is
namespace art {

namespace {

// clang-format off
const Silhouette wedge_of_cheese{
    .line = {{-29, -1}, {-29, -15}, {-4, -34}, {6, -52}, {24, -47}, {22, -34}, {27, -18}, {26, -1}},
    .face = {7, -24}, .eye = 6.4, .shoulder = {0, -14}, .arms = false};
const Silhouette ape{
    .line = {{-12, -6}, {-19, -17}, {-15, -30}, {-10, -35}, {-12, -46}, {0, -55}, {14, -51}, {18, -38}, {9, -30}, {13, -17}, {11, -6}, {0, -3}},
    .face = {6, -43}, .eye = 4.8, .shoulder = {-8, -27}, .hips = 13, .legs = 6};
// clang-format on

void spout(Drawing& d, const Enemy& e, const Moment&) {
    d.ellipse({15, -48}, 9, 4, shaded(e.accent, 0.4), 14).flat();  // what it spits with
    for (Point hole : {Point{-20, -10}, {-9, -20}, {-6, -6}, {20, -7}})
        d.ellipse(hole, 3.6, 3, e.belly).detail();
    d.line_to({-27, -2}, {24, -2}, 2.6, e.accent).flat();
}

void ears_and_tail(Drawing& d, const Enemy& e, const Moment& m) {
    d.stroke(curve({{-12, -12}, {-30, -10}, {-36, -26 + 2 * m.wave()}, {-27, -36}, {-22, -28}}),
             {3, 3, 2.8, 2.6, 2.4, 2.2, 2}, e.skin);
    for (double side : {-1.0, 1.0}) d.circle({3 + 16 * side, -45}, 6.4, e.belly);
}
void muzzle(Drawing& d, const Enemy& e, const Moment&) {
    d.ellipse({9, -34}, 9.5, 6.4, e.belly);
    d.ellipse({-1, -16}, 8, 9, e.belly).flat();
}
void banana(Drawing& d, const Enemy&, const Moment& m) {
    if (!m.says("eat") || m.frame > 15) return;
    const double left = 15 - m.frame * 0.8;  // he bites off more and more
    d.stroke(curve({{-2, 3}, {2, -left / 2}, {9, -left}}), {3.4}, cream);
    for (double side : {-1.0, 1.0}) d.stroke({{-1, 0}, {-1 + 8 * side, 5}}, {2.6, 1}, lemon);
}

const Table<Enemy> enemies{
    {"spitcheese", wedge_of_cheese, lemon, honey, orange, nullptr, spout, nullptr},
    {"swedishmonkey", ape, cocoa, tan, bark, ears_and_tail, muzzle, banana},
};

const Table<Blow> blows{{"spitcheese_spit", 2}, {"spitcheese_rage", 2}};

void spike(Drawing& d, const Moment&) {
    for (int i = 0; i < 8; ++i)
        d.stroke({{12, 12}, Point{12, 12} + towards(i * 45) * 11}, {3.4, 0.4}, orange);
    d.part();
    d.circle({12, 12}, 6, lemon);
}

void peel(Drawing& d, const Moment& m) {
    const bool evil = m.says("evilbananapeel");
    const Color skin = evil ? grape : lemon;
    for (double way : {-13.0, -5.0, 5.0, 13.0})
        d.stroke(curve({{16, 13}, {16 + way * 0.8, 17}, {16 + way, 29}}), {3.6, 3.6, 3, 2.6, 1.6}, skin);
    d.stroke({{16, 16}, {17, 6}}, {3.4, 1.8}, skin);
    if (!evil) return;
    d.part();
    for (double side : {-1.0, 1.0}) d.circle({16 + 4 * side, 17 + m.wave()}, 2.2, red).flat();
}

const Table<Motif> things{{"spitcheese_spike spitcheese_bigspike", spike, 24, 24},
                          {"bananapeel evilbananapeel", peel, 32, 32}};

}  // namespace

}  // namespace art
