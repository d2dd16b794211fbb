/*
 * Paints a chick and, in front of it, a roll of paper that unwinds over three levels, with a tiled
 * shelf below three of the gaps. One InRoom with its origin at (1, 11) serves all the helpers, so
 * their numbers are cells of the room. The order of the calls is the order of the layers, from the
 * chick at the back to the speech at the front.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A chick has found the paper. The paper is the road, and ends in the tube from which it came. At half its
// size.
namespace art {

namespace {

constexpr half::InRoom room{1, 11};
constexpr Color down = rgb(255, 214, 84), paper = rgb(252, 250, 244), card = rgb(190, 140, 92),
                tiles = rgb(110, 196, 204), beak = rgb(250, 140, 50);

void chick(Drawing& d, const Moment& m) {
    d.ellipse(room(27, 34), 190, 130, down).depth(20);
    d.part();
    d.ellipse(room(36, 17.6), 96, 88, down).depth(16);
    for (int i = -1; i < 2; ++i) d.line_to(room(36 + i, 12.4), room(36 + i * 2, 11.3), 4, down);
    d.part();
    paint_eyes(d, room(36, 16), 62, 38, {-0.6, 0.7 * m.wave()});
    d.part();
    d.polygon(room({{32.4, 18.6}, {36, 17.8}, {39.6, 18.6}, {36, 20.2 + 0.4 * m.wave()}}), beak, 4).depth(5);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const double flap = 1.2 * m.wave(1, 0.25);
        d.blob(room({{27 + side * 9, 29},
                     {27 + side * 16, 26 - flap},
                     {27 + side * 18, 28 - flap},
                     {27 + side * 12, 33}}),
               shaded(down, 0.12))
            .depth(8);
    }
}

void strip(Drawing& d, double from, double to, double row) {
    d.part();
    const Shape& sheet = room.box(d, from, row, to, row + 1.1, paper, 2).depth(5);
    // Rounding up to a multiple of 4 puts the tear lines of all strips on one grid: a strip from
    // 25 has its first at 28. x < to leaves out a line that would fall on the right end, as at 48.
    for (double x = std::ceil(from / 4) * 4; x < to; x += 4)
        for (int i = 0; i < 4; ++i)
            d.line_to(room(x, row + 0.1 + i * 0.28), room(x, row + 0.2 + i * 0.28), 1, smoke)
                .detail()
                .on(sheet);
}

void shelf(Drawing& d, double left, double row, double post) {
    d.part();
    room.box(d, left, row, left + 9, row + 1.1, tiles, 3).depth(5);
    room.box(d, post, row - 2, post + 1, row + 1.1, tiles, 3).depth(4);
}

void paper_chick(Drawing& d, const Moment& m) {
    d.outline = 3;
    chick(d, m);
    d.part();
    d.circle(room(6, 20.8), 62, paper).depth(10);  // the roll
    for (const double size : {50.0, 42.0}) d.circle(room(6, 20.8), size, shaded(paper, 0.08)).detail();
    d.circle(room(6, 20.8), 30, card).depth(3);
    d.part();
    // The uprights join the levels into one band: down the right side from row 24 to 30, down the
    // left from 30 to 36, and down the right again from there.
    room.box(d, 47, 24, 48, 31, paper, 4).depth(4);
    room.box(d, 2, 30, 3, 37, paper, 4).depth(4);
    room.box(d, 47, 36, 48, 42, paper, 4).depth(4);
    strip(d, 2, 27, 24);
    strip(d, 32, 48, 24);
    strip(d, 2, 20, 30);
    strip(d, 25, 36, 30);
    strip(d, 42, 48, 30);
    strip(d, 2, 9, 36);
    strip(d, 15, 29, 36);
    strip(d, 34, 48, 36);
    shelf(d, 26, 39, 34);
    shelf(d, 17, 33, 25);
    shelf(d, 26, 27, 26);
    // A hole is 5 wide and fills the gap between two strips exactly: 29 to 34 in row 36, and 20 to
    // 25 in row 30. Whoever moves the end of such a strip has to move the hole too.
    for (const Point hole : {Point{29, 36}, Point{20, 30}}) {  // where a jump leads up through the paper
        d.part();
        room.box(d, hole.x, hole.y, hole.x + 5, hole.y + 0.4, card, 1).depth(2);
    }
    d.part();
    paint_speech(d, "IT ROLLS!", room(14, 13.4), 26, room(31, 18.4));
}

const Table<Motif> pictures{{"spr_ufo_paperchick", paper_chick, 768, 512}};

}  // namespace

}  // namespace art
