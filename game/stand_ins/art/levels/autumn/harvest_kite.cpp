/*
 * Paints the hill scenes: a windmill with its sleeping and waking face, a kite, the scarecrow on
 * the other end of its string, and what stands or sits around them. The table at the end ties each
 * sprite name to its function, which builds the picture from back to front out of the Moment it is
 * given. The mill and the scarecrow are laid out in room coordinates and the rest on small
 * canvases of their own. Details that must stay joined are worked out from the same points, so
 * those have to be changed together.
 */
#include <utility>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The hills: a mill whose sail is a rail, and a kite on a string that is another. A scarecrow holds it, and
// would like to have his arms free.
namespace art {

namespace {

constexpr Color plaster = rgb(250, 238, 214), thatch = rgb(196, 92, 56), cloth = rgb(70, 108, 168),
                straw = rgb(246, 206, 100), feather = rgb(58, 46, 74);

// Room cells of the two big pictures' corners; points given through them can be read straight off
// the room.
constexpr half::InRoom in_mill{24, 12}, in_field{94, 20};

// One arm with its cloth. The cloth hangs off the spar by across, which is square to it only if
// side fits the diagonal: -1 for arms to the upper left and lower right, 1 for the other two. Its
// second half is always positive, so the cloth is below the spar.
void sail(Drawing& d, Point hub, Point tip, double side) {
    const Point across = Point{side, 1} * 21;
    // The cloth leaves the first fifth bare, so the four don't pile up at the hub.
    const Point near = blend(hub, tip, 0.2);
    d.part();
    d.polygon({near, tip, tip + across, near + across}, plaster, 1).depth(3);
    // Rungs at tenths from 1 to 9, as 0 and 10 are the edges of the cloth. 10.0 keeps the division
    // from rounding down to 0.
    for (int rung = 1; rung < 10; ++rung) {
        const Point from = blend(near, tip, rung / 10.0);
        d.line_to(from, from + across, 1.6, cocoa).detail();
    }
    d.line_to(hub, tip, 4, cocoa);
}

void mill(Drawing& d, const Moment&) {
    const Shape& tower = d.polygon({in_mill(39, 38), in_mill(47, 38), in_mill(47, 53), in_mill(47, 58),
                                    in_mill(39, 58), in_mill(39, 53)},
                                   plaster, 2)
                             .depth(16);
    for (int stone = 0; stone < 12; ++stone) {
        const Point at = in_mill(39.6 + scatter(stone) * 6, 41 + scatter(stone, 1) * 12);
        d.line_to(at, at + Point{11, 0}, 2, shaded(plaster, 0.16)).detail().on(tower);
    }
    d.part();
    d.polygon({in_mill(37, 39), in_mill(39, 33), in_mill(41, 28), in_mill(45, 28), in_mill(47, 33),
               in_mill(49, 39)},
              thatch, 4)
        .depth(10);
    // The lines widen with the roof: at 31.5 from 40.55 to 45.45, at 37 from 38.9 to 47.1. Both
    // are inside the slopes.
    for (double y : {31.5, 34.5, 37.0})
        d.line_to(in_mill(41 - (y - 30) * 0.3, y), in_mill(45 + (y - 30) * 0.3, y), 2, shaded(thatch))
            .detail();
    const Point hub = in_mill(42, 30);
    // Each tip is 14 away from the hub both ways, so the arms are equally long and lean at 45
    // degrees.
    sail(d, hub, in_mill(28, 16), -1);
    sail(d, hub, in_mill(56, 44), -1);
    sail(d, hub, in_mill(56, 16), 1);
    sail(d, hub, in_mill(28, 44), 1);
    d.part();
    // Last, to cover the place where the four spars meet.
    d.circle(hub, 14, honey).depth(4);
    d.circle(hub, 5, cocoa).detail();
}

// The eyes are at 60 and 164, height 60, here and in mill_awake. Move them in both, or the face
// jumps when it wakes.
void mill_asleep(Drawing& d, const Moment& m) {
    for (double x : {60.0, 164.0}) {
        d.ellipse({x, 60}, 34, 34, shaded(plaster, 0.2)).depth(4);
        d.stroke(curve({{x - 26, 62}, {x, 76}, {x + 26, 62}}), {5}, ink).detail();
    }
    d.part();
    d.polygon({{2, 352}, {2, 300}, {30, 262}, {194, 262}, {222, 300}, {222, 352}}, cocoa, 6).depth(8);
    for (double x : {60.0, 112.0, 164.0}) d.line_to({x, 270}, {x, 350}, 3, shaded(cocoa)).detail();
    // Two boards that swap their ends make the cross. Each is a part of its own, so the second
    // lies over the first.
    for (const auto& [from, to] : {std::pair{290.0, 336.0}, {336.0, 290.0}}) {  // nailed up for its nap
        d.part();
        d.line_to({16, from}, {208, to}, 11, tan);
        for (const auto& [x, y] : {std::pair{28.0, from}, {196.0, to}}) d.circle({x, y}, 4, steel).detail();
    }
    paint_snore(d, m, {150, 40}, 3, 30);
}

// Flour dust on its lips, and no time to wipe it off
void mill_awake(Drawing& d, const Moment& m) {
    for (double x : {60.0, 164.0}) {
        d.circle({x, 60}, 38, cream).depth(4);
        d.circle({x + m.wave() * 9, 64}, 13, ink).detail();
    }
    d.part();
    const Shape& mouth =
        d.polygon({{0, 384}, {0, 270}, {40, 216}, {184, 216}, {224, 270}, {224, 384}}, brick, 6).flat();
    d.ellipse({112, 390}, 90, 30, rose).detail().on(mouth);
    // Five teeth, 24 wide with gaps of 6, fill the upper lip exactly: the first starts at 40, the
    // last ends at 184.
    for (int tooth = 0; tooth < 5; ++tooth)
        d.box(40.0 + tooth * 30, 214, 64.0 + tooth * 30, 238, cream, 4).detail();
    d.part();
    d.polygon({{66, 384}, {60, 340}, {78, 322}, {112, 322}, {130, 340}, {126, 384}}, tan, 8).depth(6);
    d.line_to({76, 332}, {114, 332}, 4, brick).detail();
}

void kite(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 6;
    for (int bow = 0; bow < 5; ++bow) {
        // The sway grows down the tail: the first bow hangs still and the last moves 1.6 times as
        // far as the kite's corners. The string from each bow goes 30 up and 12 right, which is
        // close to the bow before.
        const Point at = {60.0 - bow * 11 + sway * bow * 0.4, 262.0 + bow * 30};
        d.part();
        d.line_to(at, at + Point{12, -30}, 2, cream);
        d.polygon({at, at + Point{-17, -10}, at + Point{-17, 10}}, bow % 2 ? lemon : sky, 2);
        d.polygon({at, at + Point{17, -10}, at + Point{17, 10}}, bow % 2 ? lemon : sky, 2);
    }
    d.part();
    const Shape& sheet =
        d.polygon({{170, 6 + sway}, {300, 120}, {64, 250}, {36, 70 - sway}}, red, 4).depth(12);
    d.polygon({{170, 6 + sway}, {300, 120}, {150, 130}}, lemon).detail().on(sheet);
    d.polygon({{64, 250}, {36, 70 - sway}, {150, 130}}, lemon).detail().on(sheet);
    d.line_to({170, 6 + sway}, {64, 250}, 3, bark).detail().on(sheet);
    d.line_to({36, 70 - sway}, {300, 120}, 3, bark).detail().on(sheet);
    d.part();
    paint_eyes(d, {156, 102}, 62, 27, {0.8, 0.8});
    const Shape& mouth = d.ellipse({148, 160}, 36, 25, brick).flat();
    d.ellipse({146, 174}, 24, 12, rose).detail().on(mouth);
}

void scarecrow_giant(Drawing& d, const Moment& m) {
    for (double x : {135.6, 140.4}) d.line_to(in_field(x, 44), in_field(x, 46), 7, cocoa);
    d.part();
    // The string ends at 128.4, just inside the sleeve that begins at 128. The coat is painted
    // later and covers the end, so he seems to hold it.
    d.stroke(curve({in_field(96, 42), in_field(101, 42.6), in_field(128.4, 35.6)}), {1.6}, cream);
    d.part();
    for (double side : {-1.0, 1.0})
        for (int stalk = 0; stalk < 5; ++stalk)
            d.line_to(in_field(138 + side * 9, 34.5 + stalk * 0.3),
                      in_field(138 + side * (11.4 + scatter(stalk)), 33.4 + stalk * 0.9), 2.4, straw);
    d.part();
    const Shape& coat = footing(d,
                                {in_field(128, 34), in_field(148, 34), in_field(148, 36), in_field(142, 36),
                                 in_field(142, 45), in_field(134, 45), in_field(134, 36), in_field(128, 36)},
                                cloth, 2)
                            .depth(9);
    d.box(in_field(135, 0).x, in_field(0, 41).y, in_field(137.4, 0).x, in_field(0, 43.4).y, red, 2)
        .detail()
        .on(coat);
    d.box(in_field(143.4, 0).x, in_field(0, 34.2).y, in_field(145, 0).x, in_field(0, 35.8).y, honey, 2)
        .detail()
        .on(coat);
    for (double y : {37.6, 39.6, 41.6}) d.circle(in_field(138.6, y), 5, honey).detail();
    d.part();
    footing(d, {in_field(134, 34), in_field(142, 34), in_field(138, 36.6)}, red, 3).depth(3);
    d.part();
    d.circle(in_field(138, 29.6), 62, straw).depth(10);
    paint_eyes(d, in_field(137.2, 28.8), 40, 15, {-1, -0.7 + 0.2 * m.wave()});
    footing(d, {in_field(137.4, 30), in_field(138.2, 30), in_field(134.2, 31.2)}, orange, 2).flat();
    d.stroke(curve({in_field(135.6, 32), in_field(138, 32.6), in_field(140.4, 31.6)}), {3}, ink).detail();
    for (int stitch = 0; stitch < 4; ++stitch)
        d.line_to(in_field(136 + stitch * 1.3, 31.8), in_field(136.1 + stitch * 1.3, 32.8), 1.6, ink)
            .detail();
    d.part();
    footing(d,
            {in_field(131.8, 27.2), in_field(144.2, 27.2), in_field(144.2, 26), in_field(141.8, 26),
             in_field(141, 21), in_field(138, 20.2), in_field(135, 21.6), in_field(134.2, 26),
             in_field(131.8, 26)},
            bark, 5)
        .depth(7);
    d.box(in_field(135, 0).x, in_field(0, 25).y, in_field(141, 0).x, in_field(0, 26).y, red, 1).detail();
}

void hay_wagon(Drawing& d, const Moment&) {
    d.blob({{34, 170}, {28, 90}, {74, 36}, {144, 16}, {214, 36}, {260, 90}, {254, 170}}, straw).depth(16);
    for (int stalk = 0; stalk < 30; ++stalk) {
        const Point at = {52 + scatter(stalk) * 170, 60 + scatter(stalk, 1) * 90};
        d.line_to(at, at + Point{14, 7 - scatter(stalk, 2) * 14}, 1.8, shaded(straw)).detail();
    }
    d.part();
    d.box(20, 160, 268, 220, cocoa, 4).depth(8);
    d.line_to({26, 190}, {262, 190}, 2, shaded(cocoa)).detail();
    for (double x : {44.0, 244.0}) {
        d.part();
        d.circle({x, 222}, 32, bark).depth(4);
        d.circle({x, 222}, 22, straw).flat();
        // Four lines through the middle make eight spokes, at 20, 65, 110 and 155 degrees and
        // opposite.
        for (int spoke = 0; spoke < 4; ++spoke)
            d.line_to(Point{x, 222} - towards(spoke * 45 + 20) * 22,
                      Point{x, 222} + towards(spoke * 45 + 20) * 22, 3, bark)
                .detail();
    }
}

// Sits on the string because nobody is looking
void crow(Drawing& d, const Moment& m) {
    // The beak is open or shut, with nothing between. Open, its tips go from 26 and 32 to 19 and
    // 39.
    const double open = m.wave() > 0 ? 7 : 0;
    d.blob({{84, 40}, {66, 74}, {30, 78}, {18, 50}, {30, 30}}, feather).depth(7);
    d.polygon({{60, 56}, {89, 70}, {68, 78}}, feather, 3);
    d.part();
    d.circle({34, 28}, 20, feather).depth(5);
    d.polygon({{16, 22 - open / 2}, {18, 32}, {5, 26 - open}}, honey, 1);
    d.polygon({{18, 30}, {20, 38}, {6, 32 + open}}, honey, 1);
    d.circle({30, 23}, 8, cream).detail();
    d.circle({28, 24}, 3.4, ink).detail();
    for (double x : {40.0, 52.0}) d.line_to({x, 78}, {x, 92}, 2, honey);
}

// autumn_kitestring is the whole scarecrow along with his string. Rows without numbers are the
// ones drawn in room coordinates.
const Table<Motif> pictures{
    {"autumn_millasleep", mill_asleep, 224, 352},
    {"autumn_millawake", mill_awake, 224, 384},
    {"autumn_millbody", mill},
    {"autumn_kite", kite, 320, 416},
    {"autumn_kitestring", scarecrow_giant},
    {"autumn_haywagon", hay_wagon, 288, 256},
    {"autumn_crow", crow, 96, 96},
};

}  // namespace

}  // namespace art
