/*
 * Paints the oversized things of this level: parts of a pocket knife, of a cuckoo clock, and
 * smaller finds. A painter adds shapes to a Drawing, with a Moment to tell it the width, the
 * height and the time, and the table at the end ties it to a picture's name. Later shapes cover
 * earlier ones, so the calls run from back to front, with part() between pieces that overlap.
 * Nothing is kept from one call to the next; what moves is worked out anew from wave or beat.
 */
#include "game/stand_ins/art/ground.h"

// What was made too large on this alp: a pocket knife that spans a valley, a clock to climb, a
// mousetrap, a bear, and a boot. And an alphorn. What is run
// on begins at the upper left corner.
namespace art {

namespace {

constexpr Color steel = rgb(196, 208, 224), shell = rgb(206, 38, 48), brass = rgb(224, 178, 84);

// Where a thumbnail opens it
void nail_mark(Drawing& d, Point from, Point to) {
    d.line_to(from, to, 7, shaded(steel, 0.35)).detail();
    d.line_to(from + Point{0, 5}, to + Point{0, 5}, 3, lit(steel, 0.6)).detail();
}

// The back climbs one cell for two along, and the nail mark keeps 1.6 cells below it: at 12 along
// they are at 4 and 5.6, at 16 along at 2 and 3.6.
void small_blade(Drawing& d, const Moment&) {
    d.polygon({at(0, 10), at(20, 0), at(20, 10)}, steel, 2).depth(16);
    d.polygon({at(3, 10), at(20, 7.4), at(20, 10)}, lit(steel, 0.6)).detail();  // its edge
    nail_mark(d, at(12, 5.6), at(16, 3.6));
}

void big_blade(Drawing& d, const Moment&) {
    d.polygon({at(0, 12), at(24, 0), at(24, 4.1), at(16, 8.2), at(0, 16)}, steel, 2).depth(14);
    d.polygon({at(24, 2.6), at(24, 4.1), at(16, 8.2), at(0, 16), at(0, 15), at(15.6, 7)}, lit(steel, 0.6))
        .detail();
    nail_mark(d, at(6, 10.4), at(11, 7.9));
}

void file(Drawing& d, const Moment&) {
    const Shape& blade = d.polygon({at(4, 11), at(4, 0), at(14, 0), at(14, 11)}, steel, 2).depth(14);
    for (int i = 0; i < 12; ++i) {
        const double y = 0.8 + i * 0.8;
        // The last groove starts at 9.6 + 1.6 = 11.2, past the blade's lower end at 11, so the
        // grooves have to be laid on the blade.
        d.line_to(at(4.6, y + 1.6), at(13.4, y), 2.5, shaded(steel, 0.3)).detail().on(blade);
    }
}

void can_opener(Drawing& d, const Moment&) {
    d.stroke({at(9.4, 5), at(9.2, 2.2), at(8, 1.6)}, {13, 15, 16}, shaded(steel, 0.2));
    d.part();
    // Dark ground for the notch in the steel drawn next. It is 0.2 cells wider than the notch on
    // either side, so its own edges stay covered.
    d.polygon({at(2.6, 4), at(2.6, 2.6), at(5.4, 2.6), at(5.4, 4)}, shaded(steel, 0.5)).flat();
    d.part();
    d.polygon({at(1, 0), at(9, 0), at(9, 4), at(5.2, 4), at(4.6, 2.8), at(3.4, 2.8), at(2.8, 4), at(1, 4)},
              steel, 4)
        .depth(10);
    d.circle(at(7.4, 1.8), 12, shaded(steel, 0.4)).flat();
}

// One half; the other is its mirror image
void handle(Drawing& d, const Moment& m) {
    const double wide = m.width / cell;
    d.polygon({at(0, 0), at(wide, 0), at(wide, 10), at(0, 10)}, steel, 2).flat();
    for (int i = 0; i < 3; ++i)  // the folded tools between the shells
        d.line_to(at(0, 0.35 + i * 0.5), at(wide, 0.35 + i * 0.5), 2, shaded(steel, 0.35)).detail();
    d.part();
    // Runs six cells past the right edge, so that the end of the shell does not show where the two
    // halves meet.
    d.stroke({at(5.6, 5.9), at(wide + 6, 5.9)}, {4 * cell, 4 * cell}, shell).depth(30);
    d.stroke({at(5, 3.4), at(wide, 3.4)}, {9, 9}, lit(shell, 0.35)).detail();
    for (const double x : {5.0, wide - 24}) d.circle(at(x, 6), 26, brass).depth(8);
    for (int leaf = 0; leaf < 9; ++leaf)  // an edelweiss: half of it, but a whole one from afar
        d.line_to(at(wide, 6), at(wide, 6) + towards(leaf * 40) * 78, 17, cream).flat();
    d.circle(at(wide, 6), 30, honey).flat();
}

void corkscrew(Drawing& d, const Moment&) {
    std::vector<Point> turns;
    // Four turns of about fifteen points each, from 64 wide at the bottom to 34 at the top; x
    // stays between 16 and 144 of the picture's 160.
    for (int i = 0; i <= 60; ++i) turns.push_back({80 + std::sin(i * 0.42) * (64 - i * 0.5), 300 - i * 4.6});
    d.stroke(turns, std::vector<double>(turns.size(), 9), steel);
}

void scissors(Drawing& d, const Moment&) {  // lying there: one jumps over their rings
    for (const double side : {0.0, 1.0}) {
        d.part();
        d.polygon({{120, 62 + side * 22}, {230, 66 + side * 12}, {378, 92}, {120, 92}},
                  side > 0 ? steel : lit(steel), 3)
            .depth(6);
    }
    d.part();
    d.circle({214, 80}, 8, brass);
    d.part();
    d.box(2, 2, 126, 94, shell, 10).depth(12);
    for (const double x : {35.0, 93.0}) d.ellipse({x, 50}, 19, 30, rgb(168, 210, 224)).flat();
}

void tweezers(Drawing& d, const Moment& m) {  // two legs, one above the other; one grinds along them
    // A stroke takes one width for each point, and the eleven here go with what curve makes of
    // three points. Give it more points and this number must change too.
    d.stroke(curve({{8, 26}, {120, 44}, {m.width - 10, 22}}), std::vector<double>(11, 4), shaded(steel, 0.2));
    d.part();
    d.stroke({{8, 22}, {m.width - 8, 18}}, {6, 4}, steel).depth(3);
    d.circle({12, 24}, 10, brass).flat();
}

void cork(Drawing& d, const Moment&) {
    constexpr Color bottle_cork = rgb(214, 164, 118);
    d.polygon({{3, 2}, {93, 2}, {88, 95}, {8, 95}}, bottle_cork, 8).depth(14);
    for (int i = 0; i < 12; ++i)
        d.circle({16 + scatter(i) * 62, 14 + scatter(i, 1) * 70}, 3, shaded(bottle_cork)).detail();
}

constexpr Color wood = rgb(128, 78, 50), shingle = rgb(112, 60, 58);

// Its roof, over the room's slopes: two cells along, one up
void clock_roof(Drawing& d, const Moment& m) {
    const double wide = m.width / cell, ridge = wide / 2;
    const Shape& gable =
        d.polygon({at(0, 19), at(ridge - 6, 1), at(ridge + 6, 1), at(wide, 19), at(wide, 20), at(0, 20)},
                  wood, 2)
            .depth(20);
    for (int i = 1; i < 12; ++i)
        d.line_to(at(0, 1 + i * 1.7), at(wide, 1 + i * 1.7), 2, shaded(wood, 0.25)).detail().on(gable);
    d.part();
    d.stroke({at(0.4, 19.6), at(ridge - 5.8, 1.6), at(ridge + 5.8, 1.6), at(wide - 0.4, 19.6)},
             {20, 20, 20, 20}, shingle);
    for (int i = 0; i < 18; ++i)
        for (const double side : {-1.0, 1.0})
            d.circle(at(ridge + side * (7.4 + i * 2), 2.4 + i), 13, lit(shingle, 0.25)).flat();
    d.part();
    d.box((ridge - 4) * cell, 9 * cell, (ridge + 4) * cell, 17 * cell, shaded(wood, 0.6),
          60);  // the bird's door
    for (const double side : {-1.0, 1.0})
        d.polygon({at(ridge + side * 4, 9.6), at(ridge + side * 7, 10.4), at(ridge + side * 7, 16.6),
                   at(ridge + side * 4, 17)},
                  moss, 3)
            .depth(8);
}

void cuckoo(Drawing& d, const Moment& m) {
    // Half of the time wave is below zero and the bird waits at 20; otherwise it rises to 80. Its
    // body then reaches from 0 to 140 instead of 60 to 200, within the 224 of the picture.
    // Whatever belongs to the bird must subtract out as well.
    const double out = 20 + 60 * std::max(0.0, m.wave());
    d.line_to({150, 150}, {150, 170 - out * 0.4}, 12, brass);
    d.part();
    d.blob({{96, 190 - out},
            {110, 110 - out},
            {160, 80 - out},
            {204, 120 - out},
            {206, 190 - out},
            {150, 220 - out}},
           sea)
        .depth(14);
    d.blob({{120, 180 - out}, {150, 150 - out}, {184, 180 - out}, {150, 214 - out}}, cream).flat();
    d.part();
    d.polygon({{134, 132 - out}, {168, 132 - out}, {151, 164 - out}}, honey, 3).depth(4);
    paint_eyes(d, {151, 116 - out}, 40, 26, {0, 0.8});
}

void clock_boards(Drawing& d, const Moment& m) {  // the inside of its back
    constexpr Color board = rgb(206, 164, 122);
    d.outline = 0;
    // Goes 9 beyond the picture on all sides, so that no edge of the boards can be seen.
    d.box(-9, -9, m.width + 9, m.height + 9, board).detail();
    for (int i = 0; i < 10; ++i)
        d.line_to({i * 64.0, -9}, {i * 64.0, m.height + 9}, 2.5, shaded(board, 0.2)).detail();
}

void clock_face(Drawing& d, const Moment&) {
    d.circle({320, 320}, 312, rgb(176, 132, 92)).depth(16);
    d.part();
    d.circle({320, 320}, 268, rgb(244, 226, 190)).flat();
    for (int hour = 0; hour < 12; ++hour) {
        const Point to = towards(hour * 30);
        // Every third mark is the thick one, since hour % 3 is zero at 0, 3, 6 and 9.
        d.line_to(Point{320, 320} + to * 212, Point{320, 320} + to * 246, hour % 3 ? 7 : 13,
                  rgb(150, 108, 84))
            .flat();
    }
}

// One runs up the longer one, and slides below the shorter one.
void clock_hands(Drawing& d, const Moment&) {
    constexpr Color iron = rgb(70, 78, 112);
    // Points are given in the room's cells, and this is the corner where the picture begins: 40,
    // 86 comes out 2 cells in and 24 down. The long hand's two slopes go two along and one up, 18
    // by 9 and 22 by 11.
    constexpr half::InRoom cells{38, 62};
    const Shape& hand =
        d.polygon(
             cells({{40, 86}, {58, 77}, {66, 77}, {88, 66}, {88, 68.1}, {66, 79.1}, {58, 79.1}, {44.2, 86}}),
             iron, 1)
            .depth(4);
    d.line_to(cells(44, 84.7), cells(57, 78.2), 1.2, lit(iron, 0.5)).detail().on(hand);
    d.line_to(cells(67, 77.4), cells(86, 67.9), 1.2, lit(iron, 0.5)).detail().on(hand);
    d.part();
    d.polygon(cells({{60, 73}, {64, 73}, {64, 76}, {60, 76}}), iron, 3).depth(5);
    d.polygon(cells({{60.6, 73.2}, {62, 66}, {63.4, 73.2}}), iron, 3).see_through(0.6).flat();
    d.circle(cells(62, 74.5), 15, brass).depth(4);
    d.part();
    d.circle(cells(62, 78.2), 26, brass).depth(8);
    d.circle(cells(62, 78.2), 8, shaded(brass, 0.4)).flat();
}

void clock_bell(Drawing& d, const Moment&) {
    d.box(2, 2, 126, 95, brass, 10).depth(16);
    d.line_to({8, 80}, {120, 80}, 3, shaded(brass)).detail();
    d.part();
    d.circle({64, 48}, 13, cream).flat();
}

void pendulum(Drawing& d, const Moment& m) {
    // The pivot becomes 0, 0, so rod and bob swing as one. At 16 degrees the bob's middle is about
    // 116 to the side, and with its radius of 66 it ends at 182 of the 200 there are.
    d.place = Placement{}.at({200, 0}).turned(m.wave() * 16);
    d.line_to({0, 0}, {0, 400}, 9, rgb(176, 132, 92));
    d.part();
    d.circle({0, 420}, 66, rgb(214, 174, 104)).depth(14);
}

void clock_wheel(Drawing& d, const Moment& m) {
    constexpr Color metal = rgb(190, 150, 108);
    d.place = Placement{}.at({128, 128}).turned(m.beat * 30);
    for (int tooth = 0; tooth < 12; ++tooth) d.line_to({0, 0}, towards(tooth * 30) * 112, 13, metal);
    // Covers the spokes as far as 98, so that of their 112 the outer 14 are left as teeth.
    d.circle({0, 0}, 98, metal).depth(10);
    for (int hole = 0; hole < 6; ++hole) d.circle(towards(hole * 60) * 58, 20, shaded(metal, 0.4)).flat();
    d.circle({0, 0}, 18, brass).flat();
}

// A fir cone of iron on its chain, low over a floor
void clock_weight(Drawing& d, const Moment&) {
    for (int link = 0; link < 13; ++link) d.ellipse({112, 8 + link * 20.0}, link % 2 ? 5 : 9, 13, brass);
    d.part();
    // Drawn after the chain, to hide the lower end of its last link, which hangs to 261 while the
    // cone begins at 256.
    const Shape& cone = d.box(2, 8 * cell, 222, 12 * cell - 1, rgb(92, 70, 74), 8).depth(16);
    for (int y = 0; y < 4; ++y)
        for (int x = 0; x < 8; ++x)
            d.ellipse({x * 32.0 + y % 2 * 16, 8 * cell + 20 + y * 30}, 14, 18, rgb(128, 98, 96))
                .flat()
                .on(cone);
}

void snore(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        const double size = 12 + i * 9, x = 40 + i * 52 + m.wave(1, i * 0.2) * 5,
                     y = 160 - i * 52 - m.wave(1, i * 0.3) * 6;
        d.part();
        // Four corners in this order make a Z. The later ones are larger, higher and further
        // right, and sway with a delay of their own.
        d.stroke({{x - size, y - size}, {x + size, y - size}, {x - size, y + size}, {x + size, y + size}},
                 std::vector<double>(4, 4.0 + i), cream)
            .flat();
    }
}

// Painters with a size beside them use fixed numbers that fit it: 640 by 320 is 20 by 10 cells of
// 32. The handle, roof, boards and tweezers measure by the Moment's width instead.
const Table<Motif> pictures{
    {"alp_smallblade", small_blade, 640, 320},
    {"alp_bigblade", big_blade, 768, 512},
    {"alp_kniferidge", file, 448, 352},
    {"alp_canopener", can_opener, 320, 160},
    {"alp_knifehandle", handle},
    {"alp_corkscrew", corkscrew, 160, 320},
    {"alp_scissors", scissors},
    {"alp_bearsnore", snore, 200, 200},
    {"alp_clockroof", clock_roof},
    {"alp_clockboards", clock_boards},
    {"alp_cuckoo", cuckoo, 300, 224},
    {"alp_tweezers", tweezers},
    {"alp_cork", cork, 96, 96},
    {"alp_clockface", clock_face, 640, 640},
    {"alp_clockhands", clock_hands},
    {"alp_clockbell", clock_bell},
    {"alp_pendulum", pendulum, 400, 500},
    {"alp_clockwheel", clock_wheel, 256, 256},
    {"alp_clockweight", clock_weight, 224, 384},
};

}  // namespace

}  // namespace art
