/*
 * Paints the king or queen as a large head that eats, along with three smaller pictures: what was
 * swallowed, the cloud that comes of it, and a sign with an arrow. The frame picks the variant in
 * those three, and in the head the state picks queen or king and a full or empty mouth. Frame 0 is
 * the bottle in one and the burp in another, frame 1 the beans and the other cloud, so the two
 * numberings have to stay alike.
 */
#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/letters.h"

// The court at breakfast. Whoever is swallowed comes out again: which way depends on what else they have had.
namespace art {

namespace {

constexpr Color powder = rgb(246, 224, 214), wig = rgb(232, 228, 240), royal = rgb(96, 44, 110),
                throat = rgb(112, 34, 56);

// In profile, at half the size; the floor runs in at the lower lip.
void glutton(Drawing& d, const Moment& m) {
    const bool full = m.says("full");  // only for as long as somebody is in that mouth
    // In the full state frame 0 paints nothing, so the full cheeks show only on the other frames.
    if (full && m.frame == 0) return;
    const bool queen = m.says("queen");
    // From 0 at a wave of -1 to 12 at a wave of 1. It is added to the front points of the lower
    // jaw only; those at the back stay put, so the jaw swings open instead of sliding down.
    const double jaw = 6 * (1 + m.wave());
    d.outline = 3;
    d.part();
    d.blob({{0, 20}, {60, 6}, {112, 26}, {120, 80}, {96, 176}, {0, 176}}, queen ? wig : royal).depth(8);
    if (queen)
        for (int i = 0; i < 4; ++i) {
            d.part();
            d.circle({24, 60.0 + i * 32}, 22, wig).depth(6);
        }
    d.part();
    // The dark throat reaches the right edge at 160 and is painted before the lips, so they frame
    // it at any width of the jaw.
    d.polygon({{136, 118}, {160, 112}, {160, 164}, {118, 164}, {110, 140}}, throat, 6).flat();
    d.part();  // brow, nose and upper lip
    d.blob(
         {{50, 30}, {108, 26}, {126, 50}, {128, 66}, {154, 84}, {134, 96}, {146, 108}, {118, 122}, {60, 120}},
         powder)
        .depth(8);
    d.part();
    d.blob({{52, 128}, {112, 138 + jaw}, {144, 146 + jaw}, {136, 164 + jaw}, {90, 174}, {48, 160}}, powder)
        .depth(8);
    if (full) {
        d.part();
        d.ellipse({108, 134}, 50, 36, powder).depth(9);
        d.stroke(curve({{134, 124}, {146, 130}, {155, 126}}), {4}, ink).detail();
    }
    // With a full mouth the cheek's blush grows and moves forward and down, onto the bulge painted
    // just before.
    d.ellipse({full ? 96.0 : 78.0, full ? 132.0 : 112.0}, full ? 22 : 15, full ? 18 : 12, rose).detail();
    d.part();
    d.ellipse({108, 58}, 13, 15, cream).flat();
    d.circle({113, 63}, 6, ink).detail();
    paint_bend(d, {106, 38}, 15, -5, 4);
    // The teeth hang from the upper lip and take no part in the jaw's movement.
    for (int i = 0; i < 2; ++i)
        d.polygon({{128.0 + i * 9, 112}, {136.0 + i * 9, 110}, {133.0 + i * 9, 120}}, cream, 1).detail();
    d.part();  // what a crown weighs
    const Color gold = rgb(245, 213, 67);
    d.polygon({{46, 34}, {40, 2}, {62, 16}, {78, 0}, {92, 16}, {114, 2}, {110, 32}}, gold, 3).depth(4);
    if (queen) d.circle({78, 20}, 6, rose).flat();
}

// What they have had, and what comes of it
void had(Drawing& d, const Moment& m) {
    const bool beans = m.frame == 1;
    d.part();
    if (beans) {
        d.box(46, 4, 98, 66, smoke, 6).depth(7);
        d.box(46, 18, 98, 54, brick).flat();
        // Three beans on the label. Any frame but 1 gets the bottle instead.
        for (const Point at : {Point{60, 30}, {80, 28}, {70, 42}}) d.ellipse(at, 9, 6, tan, 30).detail();
    } else {
        d.polygon({{64, 2}, {80, 2}, {82, 18}, {98, 32}, {98, 66}, {46, 66}, {46, 32}, {62, 18}}, cocoa, 5)
            .depth(7);
        d.box(46, 38, 98, 56, red).flat();
        for (int i = 0; i < 4; ++i) d.circle({56.0 + i * 11, 47}, 3, cream).detail();
    }
    d.part();
    d.box(2, 70, 142, 106, cream, 12).flat();
    paint_centred(d, beans ? "BEANS" : "FIZZ", {72, 76}, 24, ink);
}

void gas(Drawing& d, const Moment& m) {
    // Indexed by the frame, so there are three: 0 in lemon, 1 in mint, 2 in cream.
    constexpr std::array says{"BURP!", "PFFFT!", "OUCH!"};
    const Color cloud = m.frame == 1 ? mint : m.frame == 0 ? lemon : cream;
    d.blob({{8, 54},
            {20, 22},
            {52, 20},
            {80, 6},
            {112, 20},
            {142, 24},
            {152, 54},
            {130, 84},
            {80, 92},
            {30, 84}},
           cloud)
        .depth(6);
    paint_centred(d, says[std::size_t(m.frame)], {80, 42}, 24, ink);
}

void cake_sign(Drawing& d, const Moment& m) {
    d.box(4, 4, 176, 72, royal, 8).depth(6);
    paint_text(d, "CAKE", {16, 24}, 30, cream);
    // The arrow turns about its middle at 38: tip 16 and root 60 point up, tip 60 and root 16
    // point down.
    const double tip = m.frame == 0 ? 16 : 60, root = 76 - tip;
    d.line_to({152, root}, {152, 38}, 5, lemon).detail();
    d.polygon({{152, tip}, {136, 38}, {168, 38}}, lemon, 1).detail();
}

const Table<Motif> pictures{{"palace_glutton", glutton, 160, 176},
                            {"palace_had", had},
                            {"palace_gas", gas},
                            {"palace_cakesign", cake_sign}};

}  // namespace

}  // namespace art
