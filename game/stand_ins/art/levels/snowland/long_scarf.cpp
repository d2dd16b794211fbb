/*
 * Draws a long scarf still on its needles, with its ball of wool, and a warning board in two
 * states. The scarf is a stack in which needles come first and the knitting covers their middle;
 * stripes and stitches are then laid on the knitting by reference. The board keeps its size and
 * place in both states, and "late" only changes its words and drops its posts.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The way to the snowman is his own scarf. Somebody is still at it.
namespace art {

namespace {

constexpr Color wool = rgb(206, 62, 70), light = rgb(250, 236, 220), needle = rgb(226, 190, 120),
                wood = rgb(150, 98, 66);
constexpr half::InRoom in{0, 18};

void scarf(Drawing& d, const Moment&) {
    d.outline = 3;
    // The first needle is the one behind, shaded and with its knob at the foot; the second has the
    // knob at its tip.
    for (const bool other : {true, false}) {  // two needles
        const Point foot = other ? in(58, 58.4) : in(45.2, 57), tip = other ? in(47, 44) : in(56.6, 45.6);
        d.part();
        d.line_to(foot, tip, 5, other ? shaded(needle) : needle).depth(3);
        d.circle(other ? foot : tip, 13, other ? sea : teal).depth(4);
    }
    d.part();
    const std::vector<Point> top{{-1, 62}, {20, 62}, {36, 54}, {41, 54}, {45, 58},
                                 {46, 58}, {54, 50}, {60, 50}, {64, 52}, {100, 52}};
    // The upper edge runs left to right, so the lower corners are added from right to left. In the
    // other order the outline would cross itself.
    std::vector<Point> outline = top;
    for (const Point corner : {Point{100, 57},
                               {63, 57},
                               {60, 55.6},
                               {59.4, 63},
                               {43, 63},
                               {40, 59.6},
                               {37, 59.6},
                               {21, 67},
                               {-1, 67}})
        outline.push_back(corner);
    const Shape& knit = footing(d, in(outline), wool, 3).depth(10);
    // Stripes run from y 46 to 70, well past the knitting, which lies between 50 and 67. So they
    // reach both edges wherever it bends, and .on(knit) ties them to it.
    for (double x = 1; x < 100; x += 6) d.line_to(in(x + 2, 46), in(x - 2, 70), 22, light).detail().on(knit);
    // 67 columns of 12 make 804 strokes, so a finer step soon gets costly.
    for (double x = 0; x < 100; x += 1.5)
        for (double y = 49; y < 68; y += 1.6)
            d.stroke({in(x, y), in(x + 0.5, y + 0.7), in(x + 1, y)}, {1.2}, shaded(wool, 0.25))
                .detail()
                .see_through(0.5)
                .on(knit);
    d.part();  // up to his neck
    // Its lower end spans x 96 to 102 and y 52 to 57, and so covers the end of the lying part at x
    // 100.
    const Shape& hanging =
        footing(d, in({{96, 52}, {99, 24}, {104, 24}, {102, 57}, {96, 57}}), wool, 5).depth(10);
    for (double y = 27; y < 58; y += 6) d.line_to(in(94, y), in(106, y + 1), 22, light).detail().on(hanging);
    d.part();  // and where it comes from
    const Shape& ball = d.circle(in(145, 46.4), 116, wool).depth(20);
    for (int i = 0; i < 7; ++i) {
        d.stroke(curve({in(137 + i, 54 - i), in(144, 44 + i * 1.2), in(153, 40 + i * 2)}), {3},
                 shaded(wool, 0.3))
            .detail()
            .on(ball);
        d.stroke(curve({in(138, 40 + i), in(144 + i, 48), in(146 + i, 55)}), {3}, lit(wool, 0.25))
            .detail()
            .on(ball);
    }
}

void board(Drawing& d, const Moment& m) {
    const bool late = m.says("late");
    d.outline = 3;
    // The posts come before the board, which hides them down to y 239; the last 17 units show
    // below it.
    if (!late)
        for (const double x : {28.0, 132.0}) d.box(x - 6, 20, x + 6, 256, shaded(wood), 2).depth(4);
    d.part();
    d.box(1, 1, 159, 239, wood, 5).depth(12);
    d.part();
    d.box(10, 12, 150, 226, light, 4).flat();
    if (late) {
        paint_text(d, "TOLD", {24, 62}, 34, brick);
        paint_text(d, "YOU", {38, 124}, 34, brick);
        return;
    }
    paint_text(d, "DO", {56, 38}, 32, ink);
    paint_text(d, "NOT", {40, 92}, 32, red);
    paint_text(d, "TOUCH", {21, 154}, 25, ink);
}

const Table<Motif> pictures{{"snowland_scarf", scarf}, {"snowland_board", board}};

}  // namespace

}  // namespace art
