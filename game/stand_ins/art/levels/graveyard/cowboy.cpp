/*
 * Paints what is left of a cowboy and the things that stand around his grave. The hat with the
 * face under it is drawn in fixed numbers for a picture of 2816 by 1152, the boot in room
 * coordinates, and the boards and the weed from the width and height they are given. The hat and
 * the boot end by growing mould along their upper edges, and the points for it repeat those of the
 * outlines, so both must be changed together. The table at the end ties each painter to its sprite
 * name.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"
#include "game/stand_ins/art/motif.h"

// Whoever was quickest is buried here, from his hat to his boots.
namespace art {

namespace {

// Mixed into the felt, skin, leather, boards and plants below, so a change here tints the whole
// hill at once.
constexpr Color mould = mix(moss, night, 0.5);
constexpr Color tin = mix(steel, mould, 0.35);

// Boot hill is a hat, and he is still under it.
void buried_cowboy(Drawing& d, const Moment&) {
    const Color felt = mix(tan, mould, 0.15), hair = mix(cocoa, mould, 0.2);
    // Halfway between the ends of the crown, 543 and 2369. The face, both halves of the moustache
    // and the star are centred on it.
    const double middle = 1456;
    d.outline = 6;
    const Shape& face = d.ellipse({middle, 640}, 640, 400, mix(skin, mould, 0.2)).depth(40);
    // One shut eye on each side: the line sinks from 660 to 690 and rises again, between 150 and
    // 330 from the middle.
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{middle + side * 330, 660}, {middle + side * 240, 690}, {middle + side * 150, 660}}),
                 {9}, ink)
            .detail()
            .on(face);
    }
    d.part();
    d.ellipse({middle, 740}, 90, 70, mix(rose, mould, 0.2)).depth(14);
    d.part();
    // Both halves use the same two points on the middle line, at 800 and 880, so they meet without
    // a gap.
    for (const double side : {-1.0, 1.0})
        d.blob({{middle, 800},
                {middle + side * 200, 790},
                {middle + side * 430, 860},
                {middle + side * 520, 770},
                {middle + side * 470, 960},
                {middle + side * 200, 940},
                {middle, 880}},
               hair)
            .depth(18);
    d.part();
    const std::vector<Point> crown{{543, 451}, {992, 3},  {1342, 3}, {1342, 96}, {1440, 96},
                                   {1504, 64}, {1504, 3}, {1921, 3}, {2369, 451}};
    std::vector<Point> felted = crown;
    // The crown is an open line from left to right. These two points close it underneath and must
    // come right one first, or the outline would cross itself.
    felted.insert(felted.end(), {{2300, 560}, {620, 560}});
    const Shape& hat = d.polygon(felted, felt).depth(24);
    d.polygon({{500, 330}, {2420, 330}, {2420, 460}, {500, 460}}, mix(brick, mould, 0.1)).detail().on(hat);
    std::vector<Point> star;
    // Ten corners, 36 degrees apart, in turn 80 and 34 from the centre: five tips and the five
    // notches between them.
    for (int i = 0; i < 10; ++i)
        star.push_back(Point{middle, 396} + towards(180 + i * 36) * (i % 2 ? 34 : 80));
    footing(d, star, honey, 3).depth(8);
    d.part();  // the brim; it hangs down where the hill goes on
    d.polygon({{3, 451}, {2369, 451}, {2685, 768}, {2640, 812}, {2290, 560}, {700, 560}, {60, 530}, {3, 490}},
              lit(felt, 0.12))
        .depth(24);
    // Mould grows in three pieces, since the dent in the crown has upright walls at 1342 and 1504
    // that stay bare. The points lie 1 below most of the outline, as 452 does for 451.
    grow_mould(d, {{3, 452}, {543, 452}, {992, 4}, {1342, 4}});
    grow_mould(d, {{1342, 97}, {1440, 97}, {1504, 65}});
    // The right side of the crown and the hanging brim fall at the same slope, 448 over 448 and
    // then 317 over 316, so one straight line covers both.
    grow_mould(d, {{1504, 4}, {1921, 4}, {2685, 768}});
}

// The other end of him
void boot(Drawing& d, const Moment&) {
    constexpr half::InRoom in{117, 18};
    const Color leather = mix(cocoa, mould, 0.1), sole = mix(bark, mould, 0.2);
    d.outline = 5;
    // The sole goes first, and the leather then covers its upper edge from 53 to 54.
    footing(d, in({{119, 53}, {178, 53}, {178, 59}, {162, 59}, {160, 56}, {121, 56}}), sole, 4).depth(8);
    d.part();
    const Shape& body =
        footing(d,
                in({{124, 48}, {136, 36}, {155, 36}, {155, 22}, {177, 22}, {178, 54}, {119, 54}, {120, 50}}),
                leather, 4)
            .depth(24);
    for (const double inset : {1.6, 2.6})
        d.stroke(curve({in(157 + inset, 52), in(154 + inset, 44), in(158 + inset, 36), in(157 + inset, 23)}),
                 {2.4}, tan)
            .detail()
            .on(body);
    for (const double y : {27.0, 33.0, 39.0}) {
        std::vector<Point> star;
        // The star's centre is converted from the room, but 14 and 32 are added afterwards and are
        // units of the picture.
        for (int i = 0; i < 10; ++i) star.push_back(in(168, y) + towards(180 + i * 36) * (i % 2 ? 14 : 32));
        d.polygon(star, honey, 2).detail().on(body);
    }
    d.stroke(curve({in(126, 51), in(134, 43), in(146, 42)}), {3}, tan).detail().on(body);
    paint_text(d, "BOOT HILL", in(130, 46), 60, shaded(leather, 0.45));
    d.part();  // it still turns when the wind blows
    d.line_to(in(176, 49), in(182, 48), 6, tin).flat();
    // Eight spokes at 45 degrees, each 36 long. The disc painted next has a radius of 15, so 21 of
    // each stays visible.
    for (int i = 0; i < 8; ++i) d.line_to(in(183, 48), in(183, 48) + towards(i * 45) * 36, 4, tin).flat();
    d.circle(in(183, 48), 15, tin).depth(4);
    // Two pieces again: the upright front of the shaft, from 36 to 22 at 155, gets no mould.
    grow_mould(d, in({{124, 48}, {136, 36}, {155, 36}}));
    grow_mould(d, in({{155, 22}, {177, 22}}));
}

// Nailed up wherever somebody would like to jump
void board(Drawing& d, const Moment& m) {
    constexpr std::string_view words[] = {"DRAW!", "DUEL", "NOON", "BANG"};
    d.outline = 3;
    const Shape& wood = d.box(2, 2, m.width - 2, m.height - 2, mix(tan, mould, 0.25), 4).depth(7);
    for (const double y : {11.0, m.height - 12})
        d.line_to({4, y}, {m.width - 4, y + 1}, 1.2, bark).detail().on(wood);
    // The frame picks the word and starts over after four, so frame 5 says DUEL again. The 4 must
    // stay equal to the number of words, or some are skipped or the index runs past the end.
    paint_centred(d, words[m.frame % 4], {m.width / 2, 17}, 30, brick);
}

// Whoever jumps there sees why he shouldn't have.
void no_jumping(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Shape& wood = d.box(2, 2, m.width - 2, m.height - 2, mix(tan, mould, 0.25), 4).depth(7);
    d.line_to({4, m.height - 7}, {m.width - 4, m.height - 8}, 1.2, bark).detail().on(wood);
    // The places are shares of the width, so the three notices spread with the board: at a width
    // of 400 they are centred on 72, 200 and 328.
    for (const double x : {0.18, 0.5, 0.82}) paint_centred(d, "NO JUMPING", {m.width * x, 8}, 17, brick);
}

void nail(Drawing& d, const Moment&) {
    d.outline = 2;
    // The nails start at -2, above the picture's edge. The left one reaches down to 24, the right
    // one to 18.
    for (const double x : {8.0, 23.0})
        d.polygon({{x - 3, -2}, {x + 3, -2}, {x, x < 10 ? 24 : 18.0}}, tin).flat();
}

void cactus(Drawing& d, const Moment&) {
    const Color green = mix(leaf, mould, 0.25);
    d.outline = 2;
    d.stroke({{7, 24}, {7, 15}}, {3, 3}, green).flat();
    d.stroke({{26, 20}, {26, 10}}, {3, 3}, green).flat();
    // This line joins both arms straight across; the trunk is painted afterwards and hides its
    // middle.
    d.stroke({{7, 23}, {26, 20}}, {2.4, 2.4}, green).flat();
    d.part();
    d.box(11, 3, 21, 32, green, 5).depth(4);
    for (const double y : {9.0, 16.0, 23.0}) d.line_to({13, y}, {19, y + 2}, 1.2, cream).detail();
}

// It blows through every street like this one, and is good to jump on.
void weed(Drawing& d, const Moment& m) {
    const Point at{m.width / 2, m.height / 2};
    d.outline = 0;
    d.circle(at, 30, mix(tan, mould, 0.35)).detail();
    for (int i = 0; i < 16; ++i) {
        // Sixteen stalks at 22.5 degrees fill the circle. Over one beat from 0 to 1 they turn by
        // 90 degrees, exactly four stalks on; four is even, so the two colours fall into place as
        // well and the roll repeats without a jump.
        const double turn = i * 22.5 + 90 * m.beat;
        d.stroke(curve({at + towards(turn) * 8, at + towards(turn + 50) * 28, at + towards(turn + 95) * 34,
                        at + towards(turn + 140) * 26}),
                 {2.6}, i % 2 ? bark : tan)
            .detail();
    }
}

const Table<Motif> pictures{
    {"spr_boothill_nojumping", no_jumping},
    {"spr_boothill_nail", nail},
    {"spr_boothill_cactus", cactus},
    {"spr_boothill_weed", weed},
    {"spr_boothill_boot", boot},
    {"spr_boothill_board", board},
    {"spr_scrapyardhat", buried_cowboy, 2816, 1152},
};

}  // namespace

}  // namespace art
