#include "game/stand_ins/art/enemies.h"

// Who hides, vanishes, dances or comes back
namespace art {

namespace {

// clang-format off
const Silhouette gherkin{
    .line = {{-9, -5}, {-17, -16}, {-18, -32}, {-12, -47}, {0, -58}, {11, -57}, {13, -49}, {9, -38}, {10, -24}, {14, -12}, {10, -4}},
    .face = {2, -42}, .eye = 4.6, .shoulder = {-8, -24}, .hips = 12, .legs = 5};
const Silhouette shadow{
    .line = {{-7, -14}, {-11, -22}, {-17, -33}, {-10, -38}, {-11, -48}, {0, -54}, {12, -48}, {12, -38}, {19, -33}, {12, -22}, {8, -14}},
    .face = {4, -44}, .eye = 4, .shoulder = {-9, -32}, .hips = 20, .legs = 13};
// clang-format on

void warts(Drawing& d, const Enemy& e, const Moment&) {
    for (Point wart : {Point{-12, -38}, {-10, -18}, {4, -9}, {5, -27}, {-4, -52}})
        d.circle(wart, 2, e.accent).flat();
}
void skewer(Drawing& d, const Enemy&, const Moment&) {
    d.stroke({{-6, 0}, {30, 0}}, {1.6, 0.5}, smoke);
    d.circle({-6, 0}, 3.4, red);
}

void hood(Drawing& d, const Enemy& e, const Moment& m) {
    d.box(-7, -49, 14, -39, tan, 3).flat();  // all that the cloth leaves free
    d.part();
    for (double y : {-3.0, 4.0})
        d.stroke({{-10, -47}, {-20, -48 + y}, {-30, -46 + 2 * y + 3 * m.wave(2)}}, {2.4, 2.2, 1}, e.accent);
    d.line_to({-11, -20}, {12, -20}, 2.2, e.accent).flat();
}
void foot(Drawing& d, const Enemy& e, const Moment& m) {
    if (!Act(m).strikes) return;
    if (m.says("kick")) d.stroke({{0, 6}, {24, 2}}, {4, 5.5}, e.accent);
    if (m.says("punch")) d.circle({12, 0}, 7, e.accent);
}

const Table<Enemy> enemies{
    {"pickle", gherkin, leaf, mint, moss, nullptr, warts, skewer},
    {"ninja", shadow, night, slate, red, nullptr, hood, foot},
};

const Table<Blow> blows{
    {"pickle_attack", 2}, {"ninja_kickattack", 5}, {"ninja_punchattack", 5}, {"ninja_uppercut", 0}};

// A sleeve with a hand: only fingers, or an arm that beats about. It hangs from ceilings, too.
void limb(Drawing& d, const Moment& m) {
    if (m.says("limb2")) d.place = d.place.at({0, 100}).scaled(1, -1);
    const bool strikes = m.says("attack");
    const double up = strikes ? 34 + 6 * std::sin(m.progress * pi) : m.says("idle") ? 18 : 0;
    const double sway = strikes ? 16 * m.wave(3) : 3 * m.wave();
    const Point root{50, 98}, hand{50 + sway, 91 - up};
    if (up > 0) {
        d.stroke(curve({root, {50 - sway / 2, 96 - up / 2}, hand}), {7, 7, 6.5, 6, 6, 5.5, 5.5, 5, 5, 5, 5},
                 teal);
        d.part();
        d.circle(hand, 8.5, skin);
    }
    for (int finger = -2; finger <= 1; ++finger) {
        const double angle = 180 - finger * 22 - 11 + 8 * m.wave(1, finger * 0.2);
        d.stroke({hand + Point{finger * 4.0 + 2, 2}, hand + towards(angle) * (strikes ? 17 : 13)}, {3.4, 2.6},
                 strikes ? mix(skin, red, 0.35) : skin);
    }
    d.part();
    for (double x : {33.0, 42.0, 59.0, 67.0}) d.circle({x, 98}, 4, cocoa);  // it came through the floor
}

const Table<Motif> things{{"fakepeplimb", limb, 100, 100}};

}  // namespace

}  // namespace art
