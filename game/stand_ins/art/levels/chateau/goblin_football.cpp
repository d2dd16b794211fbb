/*
 * Draws a stand full of fans with a scoreboard, the goal, and a tackle on a mat. The stand calls
 * one helper for each fan and varies it by a number for the colours and a wave for the jump, so no
 * fan is stored anywhere. Only stand and tackle move, and both take their motion straight from the
 * Moment.
 */
#include "game/stand_ins/art/motif.h"

// The goblins of the haunted castle play football below its floors. They have no ball.
namespace art {

namespace {

void fan(Drawing& d, Point at, double jump, int kind) {
    const Color face = kind % 3 ? mint : lit(mint, 0.3), scarf = kind % 2 ? red : honey;
    // The point is a copy, so raising it lifts the whole fan, by 15 at most for a jump of 1. A
    // negative jump counts as standing; arms and open mouth go by the same sign.
    at.y -= std::max(0.0, jump) * 15;
    d.part();
    d.polygon({at + Point{-7, -13}, at + Point{-9, -30}, at + Point{-2, -23}, at + Point{2, -33},
               at + Point{5, -23}, at + Point{11, -28}, at + Point{7, -13}},
              red, 1)
        .flat();
    d.ellipse(at, 14, 16, face);
    for (const double side : {-1.0, 1.0}) {
        if (jump > 0) d.stroke({at + Point{side * 13, 14}, at + Point{side * 20, -14}}, {4}, face);
        d.circle(at + Point{side * 5.5, -4}, 4.5, cream).detail();
        d.circle(at + Point{side * 5.5 + 1, -3}, 2, ink).detail();
    }
    d.ellipse(at + Point{0, 7}, 5, jump > 0 ? 5 : 1.5, ink).detail();
    d.box(at.x - 15, at.y + 14, at.x + 15, at.y + 22, scarf, 3).flat();
}

void fans(Drawing& d, const Moment& m) {
    constexpr double wide = 1152, high = 150;
    d.outline = 2.6;
    d.box(2, 2, wide - 2, high - 2, rgb(38, 46, 62), 8).flat();
    for (int row = 0; row < 2; ++row) {
        for (int i = 0; i < 24; ++i) {
            const double x = 34 + i * 47 + row * 22;
            // Leaves out who would stick out on the right or stand behind the scoreboard. In the
            // first row that is x = 504 to 645, so the neighbours are at 457 and 692, clear of the
            // board's 488 to 664.
            if (x > wide - 30 || std::abs(x - wide / 2) < 112) continue;
            // Scarves alternate along a row, as i * 5 + row changes between odd and even, and
            // every third face is lighter. The 8.0 matters: whole numbers would give eight
            // neighbours the same offset.
            fan(d, {x, 58.0 + row * 50}, m.wave(1, i / 8.0 + row * 0.5), i * 5 + row);  // a wave goes round
        }
        d.part();
        // Drawn after its row, so the fans stand behind it: at rest a scarf ends at y = 80, just
        // where the barrier begins.
        d.box(4, 80 + row * 50, wide - 4, 96 + row * 50, row ? slate : shaded(slate), 3).flat();
    }
    d.part();
    d.box(wide / 2 - 88, 12, wide / 2 + 88, 112, ink, 8).flat();
    // Here x counts from the middle of the stand, but y from its top.
    const auto bar = [&](double x, double y, double w, double h) {
        d.box(wide / 2 + x, y, wide / 2 + x + w, y + h, honey, 2).detail();
    };
    for (const double x : {-64.0, -30.0}) bar(x, 28, 9, 68);  // nobody has ever scored against them
    // Closes the nought: 87 + 9 meets the uprights' end at 28 + 68, and -64 + 43 their outer edge
    // at -30 + 9.
    for (const double y : {28.0, 87.0}) bar(-64, y, 43, 9);
    for (const double y : {46.0, 70.0}) bar(-5, y, 10, 10);
    bar(42, 28, 10, 68);
    bar(30, 28, 16, 9);
}

void goal(Drawing& d, const Moment&) {
    // The net narrows from 10 to 246 at the top to 26 to 230 at the bottom. It comes before the
    // frame, which covers its ends.
    for (int i = 0; i <= 10; ++i)
        d.line_to({10 + i * 23.6, 12}, {26 + i * 20.4, 158}, 1, cream).detail().see_through(0.7);
    for (int i = 1; i < 7; ++i)
        d.line_to({10.0 + i * 2, 12 + i * 22.0}, {246.0 - i * 2, 12 + i * 22.0}, 1, cream)
            .detail()
            .see_through(0.7);
    d.part();
    d.stroke({{10, 158}, {10, 10}, {246, 10}, {246, 158}}, {6}, cream);
}

// Studs first. The referee is a goblin, too.
void tackle(Drawing& d, const Moment& m) {
    const double shake = m.wave(1);
    d.box(2, 1, m.width - 2, m.height - 1, mix(moss, ink, 0.4), 4).depth(5);  // on a mat, since it hurts
    d.part();
    d.stroke({{150, 54}, {120, 50}, {92, 48}}, {8, 14, 15}, red).depth(4);
    d.part();
    d.stroke({{92, 50}, {52, 52}, {26, 50}}, {10, 8, 7}, mint);
    // Only this leg shakes. Its boot below adds the same shake to y, so the two stay together.
    d.stroke({{92, 40}, {56, 26 + shake}, {24, 20 + shake}}, {10, 8, 7}, mint);
    for (const double y : {18 + shake, 48.0}) {
        d.part();
        d.box(8, y - 12, 28, y + 13, ink, 4);
        for (int i = 0; i < 3; ++i) d.circle({6, y - 7 + i * 7.0}, 3, smoke).detail();
    }
    d.part();
    d.ellipse({126, 26}, 19, 21, mint).depth(4);
    d.circle({119, 20}, 6, cream).flat();
    d.circle({117, 21}, 2.5, ink).detail();
    d.stroke({{112, 34}, {124, 36}}, {2.5}, ink).detail();
    d.polygon({{112, 10}, {110, -2}, {122, 5}, {128, -6}, {134, 5}, {146, 0}, {142, 12}}, red, 1).flat();
}

const Table<Motif> pictures{
    {"chateau_fans", fans, 1152, 150}, {"chateau_goal", goal, 256, 160}, {"chateau_tackle", tackle, 160, 64}};

}  // namespace

}  // namespace art
