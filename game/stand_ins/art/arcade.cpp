/*
 * Paints arcade machines and their surroundings, one frame per call, in fixed coordinates. The
 * table at the end ties a word of a sprite's name to a function and to the size of the grid that
 * its numbers are meant for; paint_motif() in art.cpp fits that grid into the sprite. The games
 * call cabinet() first and then draw over its dark screen, which reaches from 26 to 214 across and
 * from 56 to 164 down. Movement comes from m.frame in steps or from m.wave().
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// Machines as large as houses: one goes in through the coin slot
namespace art {

namespace {

constexpr Color dark_screen = rgb(20, 18, 44);

// Its lower half is free for the door
void cabinet(Drawing& d, Color color) {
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
    // The product is taken before the remainder, so the five tops lie at 116, 93, 104, 115 and 92:
    // uneven heights without a list.
    for (int i = 0; i < 5; ++i) d.box(34.0 + i * 36, 116.0 - i * 23 % 34, 62.0 + i * 36, 150, sea).detail();
    d.line_to({34, 151}, {206, 151}, 2, lemon).detail();
    // The rider moves 24 per frame. Up to frame 5 (x 190, board to 208) he stays on the screen,
    // which ends at 214.
    const double x = 70 + m.frame * 24;
    d.circle({x, 122}, 10, red).detail();
    d.box(x - 18, 136, x + 18, 142, cream, 2).detail();
}

void ghost_maze(Drawing& d, const Moment& m) {
    cabinet(d, sea);
    for (double y : {82.0, 138.0}) d.line_to({40, y}, {200, y}, 4, sky).detail();
    // Starting at m.frame leaves out the dots already eaten. In frame 3 the eater is at 98 and the
    // next dot at 110; from frame 8 on none is left.
    for (int i = m.frame; i < 8; ++i) d.circle({56.0 + i * 18, 110}, 4, lemon).detail();
    d.circle({44.0 + m.frame * 18, 110}, 11, red).detail();
    d.blob({{176, 124}, {176, 102}, {188, 94}, {200, 102}, {200, 124}}, mint).detail();
}

void broken_screen(Drawing& d, const Moment& m) {
    cabinet(d, slate);
    // The remainders scatter the blocks and also keep them on the screen: the left edge is at most
    // 34 + 161, the top at most 62 + 89. Block 1 of frame 1 lands at 142, 108.
    for (int i = 0; i < 34; ++i)
        d.box(34 + (i * 47 + m.frame * 61) % 162, 62 + (i * 29 + m.frame * 17) % 90,
              46 + (i * 47 + m.frame * 61) % 162, 66 + (i * 29 + m.frame * 17) % 90, i % 3 ? steel : smoke)
            .detail();
    for (Point end : {Point{60, 72}, {168, 66}, {190, 140}, {76, 150}})
        d.line_to({118, 108}, end, 2, cream).detail();
}

void flapping_box(Drawing& d, const Moment& m) {
    cabinet(d, moss);
    d.box(30, 60, 210, 160, sky, 6).detail();
    for (double x : {78.0, 150.0}) {
        d.box(x, 60, x + 20, 88 + x / 10, leaf).detail();
        d.box(x, 126 + x / 20, x + 20, 160, leaf).detail();
    }
    const double y = 112 - m.wave() * 9;
    // The box and its wings reach from 98 to 144, between the two pairs of pipes, so it can rise
    // and sink without touching them.
    d.box(110, y - 9, 132, y + 9, tan, 2).detail();
    d.line_to({108, y}, {98, y - m.wave() * 9}, 3, cream).detail();
    d.line_to({134, y}, {144, y - m.wave() * 9}, 3, cream).detail();
}

void change_machine(Drawing& d, const Moment& m) {
    d.box(6, 6, 122, 190, orchid, 10).depth(10);
    d.part();
    d.box(24, 24, 104, 74, dark_screen, 4);
    for (int i = 0; i < 3; ++i) d.circle({42.0 + i * 22, 49}, 8, i == m.frame % 3 ? lemon : grape).detail();
    d.part();
    d.box(34, 130, 94, 160, ink, 4);
    for (double x : {50.0, 66.0, 80.0}) d.circle({x, 154}, 8, honey);
}

void stool(Drawing& d, const Moment&) {
    d.line_to({32, 20}, {32, 84}, 4, steel);
    d.ellipse({32, 88}, 24, 6, steel);
    d.part();
    d.ellipse({32, 16}, 28, 11, red).depth(5);
}

void loose_cables(Drawing& d, const Moment& m) {
    const Color colors[] = {red, lemon, sky, leaf};
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({{20.0 + i * 36, 0},
                        {40.0 + i * 30, 90.0 + i * 12},
                        {18.0 + i * 40 + m.wave() * 5, 170.0 - i * 9}}),
                 {4, 4}, colors[i]);
    // Moves by the same wave as the end of the first cable, or it would come off it. Its radius
    // flickers between 5 and 9.
    d.circle({22 + m.wave() * 5, 178}, 5 + m.frame % 2 * 4.0, cream).detail();  // a spark
}

void countdown(Drawing& d, const Moment& m) {
    d.box(8, 8, 376, 504, dark_screen, 20);
    d.part();
    // One colour for each digit: m.frame indexes both, so the sprite may have three frames at
    // most.
    constexpr Color glow[] = {mint, honey, red};
    paint_letter(
        d, "321" [m.frame], { 96, 96 }, 320, 34, glow[m.frame]);
}

// Low enough to be slid under
void saucer(Drawing& d, const Moment& m) {
    d.polygon({{4, 34}, {60, 8}, {228, 8}, {284, 34}, {240, 62}, {48, 62}}, slate, 6).depth(10);
    for (int i = 0; i < 6; ++i) d.circle({54.0 + i * 36, 38}, 8, (i + m.frame) % 2 ? lemon : rose).flat();
}

const Table<Motif> pictures{{"crossover_boardrace", board_race, 240, 320},
                            {"crossover_ghostmaze", ghost_maze, 240, 320},
                            {"crossover_brokenscreen", broken_screen, 240, 320},
                            {"crossover_flappingbox", flapping_box, 240, 320},
                            {"crossover_lowsaucer", saucer, 288, 64},
                            {"crossover_countdown", countdown, 384, 512},
                            {"crossover_changemachine", change_machine, 128, 192},
                            {"crossover_barstool", stool, 64, 96},
                            {"crossover_loosecables", loose_cables, 176, 192}};

}  // namespace

}  // namespace art
