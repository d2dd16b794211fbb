/*
 * Paints the pictures of an arcade with larger-than-life machines, a snake, ghosts in a maze and
 * the inside of a body. The table at the end ties a name to a function and, but for two rows, to a
 * size in pixels; those two functions read width and height from the Moment instead. No function
 * keeps state between calls: what moves comes from the Moment's frame or wave. Shapes are added
 * from back to front, so the order of the calls decides what covers what, and shared helpers such
 * as the cabinet or the ghost's face have to be called at the right point in it.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// Machines as large as houses: one goes in through the coin slot
namespace art {

namespace {

constexpr Color dark_screen = rgb(20, 18, 44);

// Its lower half is free for the door
void cabinet(Drawing& d, Color color) {
    // The callers paint their game after this, so it must come first. Their room is the screen, x
    // from 26 to 214 and y from 56 to 164; below the desk, which ends at 186, nothing is painted
    // but the plain front.
    d.polygon({{8, 318}, {8, 40}, {34, 6}, {206, 6}, {232, 40}, {232, 318}}, color, 8).depth(14);
    d.part();
    d.box(26, 16, 214, 46, mix(color, cream, 0.7), 6).flat();
    d.part();
    d.box(26, 56, 214, 164, dark_screen, 8);
    d.part();
    d.polygon({{14, 186}, {226, 186}, {214, 170}, {26, 170}}, slate, 3).depth(4);
    for (double x : {150.0, 170.0, 190.0}) d.circle({x, 177}, 5, red).detail();
    d.line_to({64, 178}, {70, 160}, 3, steel);
    d.circle({71, 157}, 7, honey);
}

void board_race(Drawing& d, const Moment& m) {
    cabinet(d, teal);
    // The product is taken before the remainder, so the tops jump about instead of climbing: 0,
    // 23, 12, 1 and 24 are taken off 116, which gives 116, 93, 104, 115 and 92. All five end at
    // 150, just above the line of the ground.
    for (int i = 0; i < 5; ++i) d.box(34.0 + i * 36, 116.0 - i * 23 % 34, 62.0 + i * 36, 150, sea).detail();
    d.line_to({34, 151}, {206, 151}, 2, lemon).detail();
    // The rider moves 24 pixels a frame, from 70 to 94 and so on. Up to frame 5 the board's right
    // end, at 190 + 18 = 208, is still within the screen that ends at 214.
    const double x = 70 + m.frame * 24;
    d.circle({x, 122}, 10, red).detail();
    d.box(x - 18, 136, x + 18, 142, cream, 2).detail();
}

void flapping_box(Drawing& d, const Moment& m) {
    cabinet(d, moss);
    d.box(30, 60, 210, 160, sky, 6).detail();
    // A little of x goes into both heights, so that one loop gives two different gaps: from 95.8
    // to 129.9 at the left pair, and from 103 to 133.5 at the right one.
    for (double x : {78.0, 150.0}) {
        d.box(x, 60, x + 20, 88 + x / 10, smoke).detail();
        d.box(x, 126 + x / 20, x + 20, 160, steel).detail();
    }
    // The box hovers between the pairs of pillars, which leave x from 98 to 150 free, so it
    // touches neither. Its wing tips add the same wave to y once more and so swing twice as far as
    // the box.
    const double y = 112 - m.wave() * 9;
    d.box(110, y - 9, 132, y + 9, tan, 2).detail();
    d.line_to({108, y}, {98, y - m.wave() * 9}, 3, cream).detail();
    d.line_to({134, y}, {144, y - m.wave() * 9}, 3, cream).detail();
}

void change_machine(Drawing& d, const Moment& m) {
    d.box(6, 6, 122, 190, orchid, 10).depth(10);
    d.part();
    d.box(24, 24, 104, 74, dark_screen, 4);
    // One lamp of the three is lit, and it moves on with the frame: frame 4 leaves a remainder of
    // 1 and lights the middle one. The remainder lets any number of frames run through.
    for (int i = 0; i < 3; ++i) d.circle({42.0 + i * 22, 49}, 8, i == m.frame % 3 ? lemon : grape).detail();
    d.part();
    d.box(34, 130, 94, 160, ink, 4);
    for (double x : {50.0, 66.0, 80.0}) d.circle({x, 154}, 8, honey);
}

void stool(Drawing& d, const Moment&) {
    // The pole goes up to y 20, and the seat, added last, reaches from 5 to 27 and hides its end.
    d.line_to({32, 20}, {32, 84}, 4, steel);
    d.ellipse({32, 88}, 24, 6, steel);
    d.part();
    d.ellipse({32, 16}, 28, 11, red).depth(5);
}

void loose_cables(Drawing& d, const Moment& m) {
    const Color colors[] = {red, lemon, sky, leaf};
    // The upper ends are 36 pixels apart and hang still, while the lower ones sway by up to five
    // times the wave. They end at different heights, from 170 for the first up to 143 for the
    // fourth.
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({{20.0 + i * 36, 0},
                        {40.0 + i * 30, 90.0 + i * 12},
                        {18.0 + i * 40 + m.wave() * 5, 170.0 - i * 9}}),
                 {4, 4}, colors[i]);
    // It has to use the same sway as the first cable, or it would come loose from that cable's
    // end. Its radius is 5 in even frames and 9 in odd ones.
    d.circle({22 + m.wave() * 5, 178}, 5 + m.frame % 2 * 4.0, cream).detail();  // a spark
}

void countdown(Drawing& d, const Moment& m) {
    d.box(8, 8, 376, 504, dark_screen, 20);
    d.part();
    // The frame picks both the digit and its colour, so it has to stay from 0 to 2: frame 0 is a
    // mint 3, frame 2 a red 1. A longer countdown needs more digits and as many colours.
    constexpr Color glow[] = {mint, honey, red};
    paint_letter(
        d, "321" [m.frame], { 96, 96 }, 320, 34, glow[m.frame]);
}

// One jumps between it and its dot.
void exclamation(Drawing& d, const Moment&) {
    // Rows in cells: the stroke fills 0 to 11 and the dot 15 to 18, which leaves four cells to
    // jump through. With 576 pixels for 18 rows, that is 128 pixels. The first pair has to name
    // its type, as the list takes it from there.
    for (const auto& [top, bottom] : {std::pair{0, 11}, {15, 18}}) {
        d.part();
        d.box(1, top * cell + 1, 3 * cell - 1, bottom * cell - 1, red, 8).depth(12);
    }
}

void question(Drawing& d, const Moment&) { paint_text(d, "CONTINUE?", {12, 20}, 88, lemon); }

// One answer is run through, the other has to be jumped.
void answer(Drawing& d, std::string_view word, double width, double height, Color color) {
    // All measures follow from width and height, so one function serves both signs. At 256 by 128
    // the word is placed at y 23.04 with a size of 76.8; at 192 by 96 it is 17.28 and 57.6.
    d.box(1, 1, width - 1, height - 1, color, 12).depth(14);
    paint_centred(d, word, {width / 2, height * 0.18}, height * 0.6, cream);
}
void yes(Drawing& d, const Moment& m) { answer(d, "YES", m.width, m.height, leaf); }
void no(Drawing& d, const Moment& m) { answer(d, "NO", m.width, m.height, red); }

// A snake of blocks, three cells each, that eats whoever runs over its back
constexpr Color snake_green = rgb(120, 232, 84), snake_dark = rgb(70, 186, 88);

void snake_block(Drawing& d, const Moment& m) {
    // Frame 0 is the light block, any other frame the dark one, whose colour is also that of the
    // tail.
    const Color color = m.frame ? snake_dark : snake_green;
    d.box(3, 3, 93, 93, color, 8).depth(10);
    d.box(16, 16, 44, 26, lit(color, 0.5), 4).detail();
}

void snake_tail(Drawing& d, const Moment&) {
    d.polygon({{4, 94}, {190, 3}, {190, 93}}, snake_dark, 4).depth(10);
}

void snake_head(Drawing& d, const Moment& m) {
    // The open mouth goes in before the head, whose outline leaves out just this corner, cells 3
    // to 11 across and 8 to 13 down. If either is moved, the other has to follow.
    d.box(at(3, 0).x, 8 * cell, 11 * cell, 13 * cell, brick).flat();
    d.polygon({at(4, 13), at(5, 12.2), at(9, 12.2), at(11, 13)}, rose, 6).flat();
    d.part();
    d.polygon({at(3, 8), at(3, 3), at(5, 3), at(5, 1), at(15.8, 1), at(15.8, 13), at(11, 13), at(11, 8)},
              snake_green, 6)
        .depth(18);
    // The teeth hang from row 8, the lower edge of the upper jaw, and have to come after the mouth
    // to be seen in front of it.
    for (const double x : {3.6, 5.4, 7.2})
        d.polygon({at(x, 8), at(x + 1.2, 8), at(x + 0.6, 9.2)}, cream).flat();
    d.part();
    d.box(7 * cell, 2.4 * cell, 11 * cell, 6.2 * cell, cream, 6).flat();
    // The pupil looks ahead, to the left, and glances back in frame 3. Even then it ends at 8.2 +
    // 1.7 = 9.9, inside the eye, which goes from 7 to 11.
    const double look = 7.3 + (m.frame == 3 ? 0.9 : 0);
    d.box(look * cell, 3.6 * cell, (look + 1.7) * cell, 5.8 * cell, ink, 4).detail();
    d.box(3.6 * cell, 4.4 * cell, 4.4 * cell, 5.2 * cell, moss, 4).detail();
}

void stacked_coins(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) {
        d.part();
        // A coin is 30 pixels high and the step is 31, so one pixel stays free between them. The
        // third one ends at 94, within the 96 of the picture.
        d.box(2, 2 + i * 31.0, 190, 32 + i * 31.0, i % 2 ? orange : honey, 8).depth(8);
        for (int notch = 1; notch < 9; ++notch)
            d.box(notch * 21 - 2.0, 9 + i * 31.0, notch * 21 + 2.0, 25 + i * 31.0, rust, 2).detail();
    }
}

// What the snake has eaten
void apple(Drawing& d, const Moment&) {
    d.box(1, 1, 95, 95, red, 8).depth(12);
    d.box(14, 32, 34, 52, rose, 4).detail();
    d.part();
    d.box(44, 3, 52, 26, bark).flat();
    d.box(52, 6, 76, 18, leaf, 3).flat();
}

void gut(Drawing& d, const Moment& m) {
    for (int i = 0; i < 11; ++i) {
        d.part();
        // The rings are 62 apart but 80 wide, so neighbours overlap by 18 and no hole opens
        // between them. The second argument of the wave grows with i, which lets the swelling
        // travel along the gut instead of lifting all rings at once.
        d.ellipse({34.0 + i * 62, 50 + m.wave(1, i * 0.2) * 5}, 40, 38, rgb(232, 120, 140)).depth(10);
    }
}

void valve(Drawing& d, const Moment&) {
    // It begins 20 pixels above the picture, so that its rounded upper corners lie outside and it
    // seems to come out of the ceiling.
    d.box(1, -20, 255, 542, rgb(196, 84, 112), 12).depth(20);
    for (double y = 40; y < 500; y += 64)
        d.stroke(curve({{24, y}, {128, y + 22}, {232, y}}), {7, 10, 7}, rgb(232, 120, 140)).detail();
}

void belly(Drawing& d, const Moment&) {
    // A backdrop without outlines, so that copies side by side show no seam. The folds are 96
    // apart and the width is three times that: the next fold after 240 would be at 336, which is
    // 48 in the next copy.
    d.outline = 0;
    d.box(0, 0, 288, 320, rgb(168, 64, 92)).flat();
    for (const double x : {48.0, 144.0, 240.0}) {
        d.stroke(curve({{x - 14, -20}, {x + 16, 90}, {x + 16, 220}, {x - 14, 340}}), {17, 13, 13, 17}, rose)
            .detail();
        // The same fold again, thinner and four or five pixels further left, as a gleam on its
        // edge.
        d.stroke(curve({{x - 18, -20}, {x + 11, 90}, {x + 11, 220}, {x - 18, 340}}), {5, 4, 4, 5},
                 rgb(255, 170, 176))
            .detail();
    }
}

// A pizza box flies, and the cutlery is waiting
void fork(Drawing& d, const Moment&) {
    // The handle goes on to 1300, beyond the 1280 of the long picture, so its end never shows. The
    // short fork uses this function too: its 192 rows hold the prongs and the top of the piece
    // that joins them.
    d.polygon({{10, 230}, {86, 230}, {78, 290}, {78, 1300}, {18, 1300}, {18, 290}}, steel, 6).depth(12);
    d.box(3, 150, 93, 250, steel, 26).depth(10);
    for (const double x : {3.0, 37.0, 71.0}) d.box(x, 3, x + 22, 200, steel, 10).depth(7);
    d.box(30, 330, 38, 1290, smoke, 4).detail();
}

void knife(Drawing& d, const Moment&) {
    d.polygon({{4, 300}, {92, 300}, {92, 829}, {46, 829}, {12, 800}, {4, 730}}, smoke, 8).depth(14);
    d.polygon({{4, 300}, {26, 300}, {26, 790}, {12, 790}, {4, 730}}, cream, 4).detail();
    d.part();
    // The handle comes after the blade and overlaps it from 300 to 330, which hides the joint.
    d.box(3, -20, 93, 330, brick, 14).depth(12);
    for (const double y : {60.0, 160.0, 260.0}) d.circle({48, y}, 10, honey).detail();
}

void short_knife(Drawing& d, const Moment&) {
    d.polygon({{4, 180}, {92, 180}, {92, 572}, {18, 572}, {4, 556}}, smoke, 8).depth(14);
    d.polygon({{4, 180}, {26, 180}, {26, 540}, {12, 540}, {4, 490}}, cream, 4).detail();
    d.part();
    d.box(3, -20, 93, 200, brick, 14).depth(12);
    for (const double y : {50.0, 130.0}) d.circle({48, y}, 10, honey).detail();
}

// Who falls walks through the tray below
void tray(Drawing& d, const Moment&) {
    d.outline = 0;
    d.box(0, 0, 320, 192, rgb(124, 66, 62)).flat();
    d.box(0, 0, 320, 14, rgb(232, 168, 112)).flat();
    d.box(0, 14, 320, 28, rgb(92, 44, 52)).flat();
    for (const double y : {74.0, 132.0}) d.box(0, y, 320, y + 4, rgb(106, 54, 56)).flat();
}

void stacked_boxes(Drawing& d, const Moment&) {
    // Counted down, so that the lowest box is painted first and each one above comes after the one
    // it lies on.
    for (int i = 4; i >= 0; --i) {
        const double y = i * 32;
        d.part();
        d.box(2, y + 1, 414, y + 31, i % 2 ? cream : tan, 4).depth(6);
        d.box(20, y + 13, 396, y + 17, i % 2 ? red : rust).detail();
    }
}

// One runs home over it, and is pumped through it
void big_heart(Drawing& d, const Moment& m) {
    using half::at, half::cell;
    // Turns the wave, from -1 to 1, into 0 to 1, which then drives the colour of the flesh, the
    // width of the veins and the bend of the ribs together. Units here are half cells of 16
    // pixels: 1024 by 752 is 64 by 47 of them.
    const double beat = (1 + m.wave()) / 2;
    // with a pit for spikes
    const Shape& flesh =
        d.polygon({at(0, 9),   at(6, 3),     at(12, 0),  at(20, 0),    at(26, 3),  at(31, 8),   at(31, 9),
                   at(33, 9),  at(33, 8),    at(38, 3),  at(44, 0),    at(52, 0),  at(58, 3),   at(64, 9),
                   at(63, 16), at(54.5, 24), at(50, 33), at(32, 46.5), at(14, 33), at(8.5, 24), at(1, 16)},
                  mix(rgb(236, 48, 84), rose, beat * 0.5))
            .depth(30);
    const Color vein = rgb(176, 28, 74);
    // Between 8 and 12.8 pixels, as the heart beats.
    const double thick = cell * (0.5 + 0.3 * beat);
    // The veins are given once, as distances from the middle at 32, and mirrored by the sign: 4
    // becomes 36 on one side and 28 on the other.
    for (const double side : {-1.0, 1.0}) {
        const auto place = [side](double x, double y) { return at(32 + side * x, y); };
        d.stroke(curve({place(4, 24), place(6, 18), place(14, 14), place(18, 6)}), {thick, thick * 0.4}, vein)
            .detail()
            .on(flesh);
        d.stroke(curve({place(9, 16.5), place(17, 18), place(24, 12)}), {thick * 0.7, thick * 0.3}, vein)
            .detail()
            .on(flesh);
    }
    d.box(9 * cell, 5 * cell, 13 * cell, 9 * cell, cream, 4).detail();
    d.box(9 * cell, 10 * cell, 11 * cell, 12 * cell, cream, 4).detail();
    // The chamber, in which the way leads on
    const Shape& chamber = d.polygon({at(18, 24), at(45, 24), at(45, 33), at(33, 33), at(30, 30), at(27, 30),
                                      at(27, 33), at(8, 33), at(8, 28), at(18, 28)},
                                     rgb(112, 22, 60))
                               .detail();
    // Ten ribs, from x 7 to 43. They run from 23 to 34 and so past the chamber's own 24 to 33,
    // which is why they are bound to its shape.
    for (int i = -3; i < 7; ++i)
        d.stroke(curve({at(19 + i * 4, 23), at(20.5 + i * 4 + beat, 28), at(19 + i * 4, 34)}), {10, 6, 10},
                 rgb(150, 34, 76))
            .detail()
            .on(chamber);
}

// What the cup is for
void high_scores(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 3, slate, 16).depth(14);
    d.box(24, 24, m.width - 24, m.height - 24, rgb(14, 12, 34), 8).flat();
    paint_centred(d, "HIGH SCORES", {m.width / 2, 42}, 28, lemon);
    constexpr struct {
        const char* who;
        const char* score;
        Color color;
    } table[] = {{"1 GRANDMA", "999999", sky}, {"2 GRANDMA", "999998", sky}, {"3 YOU", "000003", rose}};
    double y = 94;
    for (const auto& row : table) {
        // The rows are at 94, 140 and 186, so the limit of 180 singles out the third, which is
        // left out in odd frames. A further row, at 232, would blink as well.
        if (y < 180 || m.frame % 2 == 0) {  // the last one blinks
            paint_text(d, row.who, {48, y}, 24, row.color);
            paint_text(d, row.score, {300, y}, 24, row.color);
        }
        y += 46;
    }
}

// One is what it shocks
void defibrillator(Drawing& d, const Moment& m) {
    d.line_to(at(9.5, -0.5), at(9.5, 2), 14, ink);
    d.part();
    d.box(7 * cell + 1, 2 * cell, 12 * cell - 1, 5 * cell - 2, smoke, 12).depth(12);
    d.box(7 * cell + 1, 4.3 * cell, 12 * cell - 1, 5 * cell - 2, m.frame % 2 ? lemon : steel, 4).detail();
    d.part();
    d.box(1, 6 * cell + 1, 13 * cell - 1, 9 * cell, red, 10).depth(12);
    d.box(0.6 * cell, 6.6 * cell, 5.4 * cell, 8.5 * cell, rgb(12, 40, 36), 6).detail();
    // The peak moves 0.8 cells a frame and needs 0.9 for itself. In frame 4 it ends at 5.1, just
    // before the line's end at 5.2; a later frame would make the line run backwards.
    const double beat = 1 + m.frame * 0.8;
    d.stroke({at(0.8, 7.7), at(beat, 7.7), at(beat + 0.3, 6.9), at(beat + 0.6, 8.3), at(beat + 0.9, 7.7),
              at(5.2, 7.7)},
             {3, 3, 3, 3, 3, 3}, mint)
        .detail();
    paint_text(d, "CLEAR!", at(6.4, 7), 34, cream);
}

// Ghosts go through walls: their heads stand above the floor, and below it their hems shine through. In the
// last frame they are afraid.
constexpr Color ghost_colors[] = {rose, mint, honey, orchid, rgb(112, 150, 255)};
constexpr Color maze_wall = rgb(40, 56, 160);

// Frame 4 stands for fear: dots for eyes, and a mouth. Callers may pass a fixed number in place of
// the picture's own frame, as the ghost house does with 0.
void ghost_face(Drawing& d, int frame, Point middle, double size) {
    for (const double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * size * 1.3, 0};
        if (frame == 4) {
            d.circle(eye, size * 0.4, cream).detail();
            continue;
        }
        d.ellipse(eye, size * 0.8, size, cream).detail();
        d.circle(eye + Point{-size * 0.35, size * 0.1}, size * 0.42, ink).detail();
    }
    if (frame < 4) return;
    // Four pieces make one zigzag, as each ends at 2.8 - low, where the next one starts: 1.6 to
    // 1.2, then 1.2 to 1.6. For i = -1 the remainder is -1, which still counts as true.
    for (int i = -2; i < 2; ++i) {
        const double low = i % 2 ? 1.2 : 1.6;
        d.line_to(middle + Point{i * size * 0.9, size * low},
                  middle + Point{(i + 1) * size * 0.9, size * (2.8 - low)}, size * 0.12, cream)
            .detail();
    }
}

// The hem hangs in three points
void ghost_hem(Drawing& d, const Moment& m, double width, double floor) {
    // Width and floor are in cells. The new part at the end keeps the hem apart from the body,
    // which the caller adds next, with its lower edge on the same floor.
    const double third = width / 3;
    d.polygon({at(0.3, floor), at(0.3, floor + 3), at(third / 2, floor + 1.8), at(third, floor + 3),
               at(third * 1.5, floor + 1.8), at(third * 2, floor + 3), at(third * 2.5, floor + 1.8),
               at(width - 0.3, floor + 3), at(width - 0.3, floor)},
              mix(ghost_colors[m.frame], maze_wall, 0.72), 10)
        .flat();
    d.part();
}

void ghost(Drawing& d, const Moment& m) {
    ghost_hem(d, m, 16, 7);
    d.polygon({at(0, 7), at(0, 4), at(3, 1), at(5, 0), at(11, 0), at(13, 1), at(16, 4), at(16, 7)},
              ghost_colors[m.frame])
        .depth(24);
    ghost_face(d, m.frame, at(7.6, 3.6), 46);
}

void small_ghost(Drawing& d, const Moment& m) {
    const Shape& body =
        d.polygon({at(0, 4), at(0, 2), at(2, 0), at(8, 0), at(10, 2), at(10, 4)}, ghost_colors[m.frame])
            .depth(18);
    for (const double x : {2.5, 5.0, 7.5})
        d.polygon({at(x - 0.5, 4), at(x, 3.2), at(x + 0.5, 4)}, rgb(20, 16, 44)).detail().on(body);
    ghost_face(d, m.frame, at(4.7, 1.6), 26);
}

// A wall of the maze
void neon(Drawing& d, const Moment& m) {
    // The ghost house calls this for its own walls too, and the picture's name then gives them a
    // darker fill.
    const bool house = m.says("ghosthouse");
    d.box(1, 1, m.width - 1, m.height - 1, house ? rgb(16, 12, 36) : rgb(38, 50, 140), 12).flat();
    for (const double inset : {10.0, 26.0}) {
        const double right = m.width - inset, low = m.height - inset;
        d.stroke({{inset, inset}, {right, inset}, {right, low}, {inset, low}, {inset, inset}},
                 {3, 3, 3, 3, 3}, sky)
            .detail();
    }
}

// Where they wait to be let out
void ghost_house(Drawing& d, const Moment& m) {
    neon(d, m);
    d.box(11 * cell, 2, 17 * cell, 1.1 * cell, rose, 6).detail();
    for (int i = 0; i < 3; ++i) {
        // Each ghost is a little later in the wave than the one before, so they bob in turn. All
        // their points are offsets from this foot and move with it.
        const Point foot = at(5.6 + i * 8.4, 11.2) + Point{0, m.wave(1, i * 0.3) * 10};
        d.part();
        d.polygon({foot + at(-3, 0), foot + at(-3, -4.6), foot + at(-1.4, -6.6), foot + at(1.4, -6.6),
                   foot + at(3, -4.6), foot + at(3, 0), foot + at(2, -0.9), foot + at(1, 0),
                   foot + at(0, -0.9), foot + at(-1, 0), foot + at(-2, -0.9)},
                  ghost_colors[i == 2 ? 3 : i])
            .depth(18);
        ghost_face(d, 0, foot + at(0.2, -4), 30);
    }
}

void pill(Drawing& d, const Moment& m) { d.circle({64, 64}, 50 + m.wave() * 8, lemon).depth(14); }

// Since somebody has swallowed the big pill
void afraid(Drawing& d, const Moment&) {
    // Colour and face are both fixed at 4, so it stays afraid whatever the frame.
    d.polygon({at(0.1, 4.9), at(0.1, 1.8), at(1.6, 0.1), at(4.4, 0.1), at(5.9, 1.8), at(5.9, 4.9),
               at(4.9, 4.1), at(3.9, 4.9), at(3, 4.1), at(2.1, 4.9), at(1.1, 4.1)},
              ghost_colors[4])
        .depth(16);
    ghost_face(d, 4, at(2.9, 1.9), 24);
}

// Sizes have to fit the coordinates in the functions, most of which are fixed. The plug looks just
// like the apple.
const Table<Motif> pictures{{"crossover_boardrace", board_race, 240, 320},
                            {"crossover_flappingbox", flapping_box, 240, 320},
                            {"crossover_countdown", countdown, 384, 512},
                            {"crossover_continue", question, 800, 128},
                            {"crossover_yes", yes, 256, 128},
                            {"crossover_no", no, 192, 96},
                            {"crossover_exclamation", exclamation, 96, 576},
                            {"crossover_changemachine", change_machine, 128, 192},
                            {"crossover_barstool", stool, 64, 96},
                            {"crossover_loosecables", loose_cables, 176, 192},
                            {"crossover_coins", stacked_coins, 192, 96},
                            {"crossover_fork", fork, 96, 1280},
                            {"crossover_knife", knife, 96, 832},
                            {"crossover_shortfork", fork, 96, 192},
                            {"crossover_shortknife", short_knife, 96, 576},
                            {"crossover_tray", tray, 320, 192},
                            {"crossover_stackedboxes", stacked_boxes, 416, 160},
                            {"crossover_bigheart", big_heart, 1024, 752},
                            {"crossover_highscores", high_scores},
                            {"crossover_defibrillator", defibrillator, 416, 288},
                            {"crossover_ghost", ghost, 512, 320},
                            {"crossover_smallghost", small_ghost, 320, 128},
                            {"crossover_afraid", afraid, 192, 160},
                            {"crossover_ghosthouse", ghost_house, 896, 416},
                            {"crossover_pill", pill, 128, 128},
                            {"crossover_neon", neon},
                            {"crossover_apple", apple, 96, 96},
                            {"crossover_plug", apple, 96, 96},
                            {"crossover_gut", gut, 704, 96},
                            {"crossover_valve", valve, 256, 544},
                            {"crossover_belly", belly, 288, 320},
                            {"crossover_snakeblock", snake_block, 96, 96},
                            {"crossover_snaketail", snake_tail, 192, 96},
                            {"crossover_snakehead", snake_head, 512, 416}};

}  // namespace

}  // namespace art
