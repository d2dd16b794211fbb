// Hands without anybody behind them, and the cheese with one

#include <cmath>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// A glove that hangs from its cuff. Open: 0 a fist, 1 all fingers spread.
void glove(Drawing& d, Point at, double size, double open, Color color, double turn = 0) {
    // The glove is placed within whatever placement the caller has set, and that one is put back
    // at the end, so that later shapes are not moved along.
    const Placement before = d.place;
    d.place = before.at(at).turned(turn);
    // Scales places only; every thickness has to be multiplied by the size itself.
    const auto p = [&](double x, double y) { return Point{x * size, y * size}; };
    for (int i = 0; i < 4; ++i) {
        // The fingers lie at -1.5, -0.5, 0.5 and 1.5 from the middle. The outermost starts at 10.5
        // and ends at (16.5, 14) in a fist, but at (24, 32) when spread.
        const double side = i - 1.5, spread = side * (4 + 5 * open);
        d.line_to(p(side * 7, 6), p(side * 7 + spread, 14 + 18 * open), 10 * size, color);
    }
    d.line_to(p(-14, -2), p(-20 - 8 * open, 8 + 4 * open), 10 * size, color);
    // The palm covers the roots of the fingers and the thumb.
    d.box(-17 * size, -14 * size, 17 * size, 14 * size, color, 10 * size);
    d.part();
    d.box(-14 * size, -26 * size, 14 * size, -14 * size, red, 5 * size);
    d.place = before;
}

void waits(Drawing& d, const Moment& m) {
    // The fingers open and close around 0.75, a quarter out of step with the bobbing, so the hand
    // does not move stiffly.
    glove(d, {50, 48 + 3 * m.wave()}, 1, 0.75 + 0.25 * m.wave(1, 0.25), cream);
}
// By the collar: lower down he would cover it
constexpr double grip = 27;
void grips(Drawing& d, const Moment& m) { glove(d, {50 + m.wave(2), grip}, 1, 0.1, cream); }
void drops(Drawing& d, const Moment& m) {
    for (const double side : {-30.0, 0.0, 30.0}) d.line_to({50 + side, 4}, {50 + side * 0.9, 20}, 3, smoke);
    glove(d, {50, 54}, 1.05, 1 + 0.1 * m.wave(3), cream);
}
void opens(Drawing& d, const Moment& m) {
    // Height and fingers run on the same progress: from a fist at 27 to a spread hand at 48, which
    // is where the waiting hand hovers.
    glove(d, {50, std::lerp(grip, 48, m.progress)}, 1, m.progress, cream);
}
void slaps(Drawing& d, const Moment& m) {  // palm up, back, and there
    // Back from 0 to -50 in the first half, then forward to 60. Both halves give -50 at 0.5, so
    // there is no jump, and at 0.75 the hand is at 5.
    const double swing = m.progress < 0.5 ? -50 * m.progress * 2 : -50 + 110 * (m.progress - 0.5) * 2;
    glove(d, {50, 54}, 1, 1, cream, 180 + swing);
}

void cheese_hand(Drawing& d, const Moment& m, double open) {
    // Turned by 180, so the cuff is below and the fingers point up.
    glove(d, {32, 32 + m.wave()}, 0.72, open, honey, 180);
}

void cheese_body(Drawing& d, const Moment&) {
    const Shape& body = d.polygon({{10, 94}, {20, 26}, {62, 10}, {102, 40}, {104, 94}}, honey, 10);
    for (const Point& hole : {Point{30, 78}, Point{88, 60}, Point{74, 88}, Point{36, 34}})
        d.circle(hole, 8, orange).flat().on(body);
}

void face(Drawing& d, const Moment& m, int mood) {  // 0 greedy, 1 strained, 2 tired
    for (const double side : {-1.0, 1.0}) {
        const Point eye{40 + side * 14, 32};
        d.ellipse(eye, 10, mood == 2 ? 5 : 12, cream);
        // Strain fixes the pupils above the middle; in the other moods they wander sideways, a
        // little below it.
        d.circle(eye + Point{mood == 1 ? 0 : 3 * m.wave(), mood == 1 ? -4.0 : 3.0}, 4, ink).detail();
    }
    if (mood == 0) d.polygon({{24, 50}, {56, 50}, {48, 66}, {32, 66}}, brick, 5);
    if (mood == 1) d.box(24, 52, 56, 62, cream, 3);
    if (mood == 2) d.ellipse({40, 58 + 2 * m.wave()}, 7, 9, brick);
}

// The three hands of one figure differ only in how far they are open, and its three faces only in
// the mood, so small lambdas fill in that number.
const Table<Motif> pictures{
    {"spr_grabbiehand", waits, 100, 100},
    {"spr_grabbiehand_catch", grips, 100, 100},
    {"spr_grabbiehand_fall", drops, 100, 100},
    {"spr_grabbiehand_release", opens, 100, 100},
    {"spr_grabbiehand_hifive", slaps, 100, 100},
    {"spr_mrpinch_body", cheese_body, 112, 112},
    {"spr_mrpinch_arm",
     [](Drawing& d, const Moment&) {
         d.circle({12, 12}, 9, honey);
     },
     24, 24},
    {"spr_mrpinch_hand1", [](Drawing& d, const Moment& m) { cheese_hand(d, m, 1); }, 64, 64},
    {"spr_mrpinch_hand2", [](Drawing& d, const Moment& m) { cheese_hand(d, m, 0.1); }, 64, 64},
    {"spr_mrpinch_hand3", [](Drawing& d, const Moment& m) { cheese_hand(d, m, 0.4); }, 64, 64},
    {"spr_mrpinch_face1", [](Drawing& d, const Moment& m) { face(d, m, 0); }, 80, 80},
    {"spr_mrpinch_face2", [](Drawing& d, const Moment& m) { face(d, m, 1); }, 80, 80},
    {"spr_mrpinch_face3", [](Drawing& d, const Moment& m) { face(d, m, 2); }, 80, 80},
};

}  // namespace

}  // namespace art
