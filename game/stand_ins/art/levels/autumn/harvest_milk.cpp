/*
 * Paints milk in two states, carton closed and carton cut open, and the bottle and butter that go
 * with it. Both carton pictures start with the same pallet and use the same portrait, so those are
 * helpers that take a Drawing and add to it. They share one room origin, which is why a carton
 * that ends at 39 stands on boards that begin at 39. The Moment moves just the portrait's eyes and
 * the falling drops.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The milk of the village, and who is missed on it. On the way home somebody has opened it at the wrong end.
namespace art {

namespace {

constexpr Color paper = rgb(250, 248, 240), print = rgb(78, 146, 206), crate = rgb(190, 134, 86),
                butter = rgb(255, 226, 122);

// The bottle lies in another part of its room and has its own corner. A point must go through the
// right one, or it lands far off the picture.
constexpr half::InRoom in_room{12, 8}, in_bottle{114, 26};

// Has to come first in a picture, as the cartons stand in front of it. It begins no part of its
// own before the boards, but leaves the butter's part open, so callers begin a new one.
void pallet(Drawing& d) {
    const Shape& boards =
        d.polygon({in_room(24, 39), in_room(78, 39), in_room(78, 46), in_room(24, 46)}, crate, 2).depth(8);
    for (double y : {41.3, 43.6})
        d.line_to(in_room(24, y), in_room(78, y), 2.4, shaded(crate, 0.5)).detail().on(boards);
    // The uprights are 1.8 wide. The outer two are flush with the ends: 24.8 - 0.8 is 24, and 77 +
    // 1 is 78.
    for (double x : {24.8, 50.6, 77.0})
        d.box(in_room(x - 0.8, 0).x, in_room(0, 39).y, in_room(x + 1, 0).x, in_room(0, 46).y,
              shaded(crate, 0.2), 1)
            .detail()
            .on(boards);
    d.part();
    // Covers the right end of the boards and runs down at 45 degrees from 78,39 to 85,46.
    const Shape& lump =
        d.polygon({in_room(73.6, 39), in_room(78, 39), in_room(85, 46), in_room(73.6, 46)}, butter, 3)
            .depth(8);
    d.line_to(in_room(75, 41), in_room(80, 46), 3, lit(butter, 0.6)).detail().on(lump);
}

// Everybody knows him, but nobody has seen him
void missed(Drawing& d, Point middle, double size, const Moment& m) {
    d.part();
    d.box(middle.x - size, middle.y - size, middle.x + size, middle.y + size * 1.15, lit(print, 0.75), 3)
        .flat();
    d.ellipse(middle + Point{0, size * 0.2}, size * 0.56, size * 0.6, skin).flat();
    d.ellipse(middle + Point{size * 0.12, size * 0.34}, size * 0.3, size * 0.22, lit(skin, 0.2)).flat();
    paint_eyes(d, middle + Point{0, size * 0.02}, size * 0.42, size * 0.19, {m.wave(), 0});
    // The cap comes after the eyes because it lies over the top of the face.
    d.polygon({middle + Point{-size * 0.66, -size * 0.16}, middle + Point{-size * 0.5, -size * 0.72},
               middle + Point{size * 0.42, -size * 0.78}, middle + Point{size * 0.62, -size * 0.16}},
              red, 8)
        .flat();
    d.line_to(middle + Point{-size * 0.3, size * 0.62}, middle + Point{size * 0.34, size * 0.58}, size * 0.05,
              ink)
        .detail();
}

// A band across a carton. Callers let it start and end one cell outside, 23 to 63 on a carton from
// 24 to 62, so that its ends don't show. The sine runs on the room's x, so neighbouring cartons
// share one wave.
void waves(Drawing& d, const Shape& on, double left, double right, double y) {
    std::vector<Point> line;
    for (double x = left; x <= right; x += 1) line.push_back(in_room(x, y + 0.5 * std::sin(x * 0.9)));
    d.stroke(line, {20}, print).detail().on(on);
}

void milk_cartons(Drawing& d, const Moment& m) {
    pallet(d);
    d.part();
    const Shape& lying =
        footing(d, {in_room(24, 24), in_room(62, 24), in_room(62, 39), in_room(24, 39)}, paper, 2).depth(14);
    waves(d, lying, 23, 63, 36);
    d.line_to(in_room(27.4, 24), in_room(27.4, 39), 2, shaded(paper, 0.2)).detail().on(lying);
    missed(d, in_room(35, 29.6), 62, m);
    // The last line stops at 49 instead of 57, as the end of a paragraph does.
    for (int row = 0; row < 4; ++row)  // what he is wanted for is a long story
        d.line_to(in_room(41, 26.6 + row * 1.9), in_room(row == 3 ? 49 : 57, 26.6 + row * 1.9), 3.4,
                  shaded(paper, 0.45))
            .detail();
    d.part();
    d.box(in_room(40, 0).x, in_room(0, 22).y, in_room(42, 0).x, in_room(0, 24).y, red, 3)
        .depth(4);  // its cap
    d.part();
    // Its foot is at 40.8, lower than the top of the pallet, so it stands nearer than the lying
    // one.
    const Shape& standing =
        footing(d,
                {in_room(62, 21), in_room(64.4, 17.6), in_room(64.4, 16), in_room(77.6, 16),
                 in_room(77.6, 17.6), in_room(80, 21), in_room(80, 40.8), in_room(62, 40.8)},
                paper, 1)
            .depth(14);
    d.line_to(in_room(62, 21), in_room(80, 21), 2.4, shaded(paper, 0.25)).detail().on(standing);
    d.line_to(in_room(64, 17.6), in_room(78, 17.6), 2.4, shaded(paper, 0.25)).detail().on(standing);
    waves(d, standing, 61, 81, 37.6);
    missed(d, in_room(71, 28), 82, m);
    // Two halves mirrored at 75 by the sign of lean. The spring is drawn after the loop, or the
    // second half would cover it.
    for (const double lean : {-1.0, 1.0}) {  // a peg keeps the flies out
        d.part();
        footing(d,
                {in_room(75, 15.9), in_room(75 + lean * 0.9, 15.9), in_room(75 + lean * 0.5, 14.6),
                 in_room(75 + lean, 13), in_room(75 + lean * 0.2, 13)},
                crate, 2)
            .depth(4);
    }
    d.line_to(in_room(74.2, 14.6), in_room(75.8, 14.6), 4, steel).flat();
}

void milk_open(Drawing& d, const Moment& m) {
    pallet(d);
    d.part();
    const Shape& carton = d.polygon({in_room(24, 24), in_room(66, 24), in_room(70, 28), in_room(80, 28),
                                     in_room(80, 33), in_room(74, 33), in_room(74, 39), in_room(24, 39)},
                                    paper, 2)
                              .depth(12);
    // The cut-away side, one cell wider than the carton at both ends to leave no strip of paper
    // there. Later details are laid on this shape, not on the carton.
    const Shape& inside =
        d.polygon({in_room(23, 33), in_room(75, 33), in_room(75, 39.4), in_room(23, 39.4)}, lit(print, 0.55))
            .detail()
            .on(carton);
    for (int drop = 0; drop < 9; ++drop)
        d.ellipse(in_room(27 + drop * 5.3, 33.2 + 5.4 * std::fmod(m.beat + scatter(drop), 1)), 6, 10, paper)
            .detail()
            .on(inside);
    // The milk on the floor comes after the drops, so they sink into it.
    d.line_to(in_room(23, 39.2), in_room(75, 39.2), 7, paper).detail().on(inside);
    missed(d, in_room(35, 28.2), 52, m);
    for (int row = 0; row < 3; ++row)
        d.line_to(in_room(41, 26 + row * 1.9), in_room(row == 2 ? 47 : 54, 26 + row * 1.9), 3.4,
                  shaded(paper, 0.45))
            .detail();
    d.part();  // a straw
    const Shape& straw = d.polygon({in_room(56, 38), in_room(56, 21), in_room(51, 17.4), in_room(53, 14.4),
                                    in_room(60, 19.4), in_room(60, 38)},
                                   cream, 2)
                             .depth(8);
    // Slanted stripes from 50 to 61, a cell past the straw on each side, so they cross its full
    // width even where it bends.
    for (double y = 15; y < 40; y += 3)
        d.line_to(in_room(50, y), in_room(61, y + 2.4), 10, red).detail().on(straw);
    d.part();  // and a biscuit
    d.box(in_room(46, 0).x, in_room(0, 37).y, in_room(48, 0).x, in_room(0, 39).y, tan, 5).depth(4);
    for (Point chip : {Point{46.6, 37.7}, {47.4, 38.3}}) d.circle(in_room(chip.x, chip.y), 3, cocoa).detail();
}

// Empty, or nearly. The way out is where the milk came in.
void bottle_lying(Drawing& d, const Moment&) {
    d.outline = 0;
    const std::vector<Point> shape{in_bottle(162, 31), in_bottle(134, 31), in_bottle(126, 40),
                                   in_bottle(118, 40), in_bottle(118, 46), in_bottle(162, 46)};
    d.polygon(shape, ice, 3).detail().see_through(0.4);
    footing(d,
            {in_bottle(124, 30), in_bottle(162, 30), in_bottle(162, 34), in_bottle(128, 34),
             in_bottle(128, 45), in_bottle(118, 45), in_bottle(118, 40), in_bottle(124, 40)},
            lit(ice, 0.5), 3)
        .flat();
    // This stroke and the next follow the two long edges of the shape above. Neither draws its
    // right end at 162, so the bottle looks open to that side. If the shape moves, both must move
    // too.
    d.stroke({in_bottle(118, 40), in_bottle(124, 40), in_bottle(124, 30), in_bottle(163, 30)}, {3}, sea)
        .detail();
    d.stroke(
         {in_bottle(118, 40), in_bottle(118, 45), in_bottle(128, 45), in_bottle(128, 34), in_bottle(163, 34)},
         {3}, sea)
        .detail();
    d.box(in_bottle(117.4, 0).x, in_bottle(0, 39.4).y, in_bottle(119.4, 0).x, in_bottle(0, 45).y, sea, 4)
        .flat();
    d.stroke(curve({in_bottle(130, 32), in_bottle(146, 31.6), in_bottle(158, 32)}), {5}, cream).detail();
    d.blob({in_bottle(130, 46), in_bottle(134, 45.2), in_bottle(148, 45.4), in_bottle(162, 45),
            in_bottle(162, 47), in_bottle(134, 47)},
           cream)
        .flat();
}

void butter_lump(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, butter, 6).depth(9);
    d.line_to({14, 16}, {36, 13}, 4, lit(butter, 0.6)).detail();
}

const Table<Motif> pictures{
    {"autumn_milkcartons", milk_cartons},
    {"autumn_milkopen", milk_open},
    {"autumn_bottlelying", bottle_lying},
    {"autumn_butterlump", butter_lump, 64, 64},
};

}  // namespace

}  // namespace art
