/*
 * Paints the luggage of a giant hiker, and the hiker himself, from plain shapes. Each painter in
 * the table at the end takes a Drawing and a Moment, and adds its shapes in order: later ones
 * cover earlier ones, so the order of the calls is the order of the layers. The bag's two
 * pictures, outside and lining, count in cells of the room through an InRoom, while the smaller
 * pictures and the figures use drawing units. The breakfast scene reuses the hiker at a smaller
 * scale, through the drawing's place, and adds three goats around their own head points.
 */
#include <array>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What somebody much larger has packed for the mountains. His other things lie further up.
namespace art {

namespace {

constexpr Color cloth = rgb(64, 128, 112), leather = rgb(150, 92, 58), buckle = rgb(250, 204, 92),
                lining = rgb(250, 226, 180);
// Gives drawing points for cells of the room, counted from the cell 40,16. The numbers below are
// thus places in the room and not in the picture.
constexpr half::InRoom cells{40, 16};

void seam(Drawing& d, Point from, Point to) {
    const double long_ = length(to - from);
    // Dashes are 7 long and start every 14, the first one 6 from the end. The test keeps the last
    // dash at least 1 short of the far end: a seam of 40 gets dashes at 6 and 20, since 34 + 8 is
    // past 40. At 14 or less the loop doesn't run, so a length of zero is never divided by.
    for (double at = 6; at + 8 < long_; at += 14)
        d.line_to(blend(from, to, at / long_), blend(from, to, (at + 7) / long_), 1, lit(cloth, 0.5))
            .detail();
}

void rucksack(Drawing& d, const Moment&) {
    // One width for each of the five points.
    d.stroke(cells({{111, 37.4}, {113, 38.4}, {129, 46.4}, {131, 49}, {131.4, 58}}), {7, 7, 7, 7, 6}, leather)
        .depth(4);  // a strap
    d.part();
    cells.box(d, 129.6, 50, 133, 53, buckle, 3).flat();
    // Left, top, right and bottom. The first entry has to spell out std::array, because the
    // element type is deduced from it; bare braces have no type of their own and are converted to
    // it. Its numbers need their .0 too, or the four wouldn't agree on one type.
    for (const auto& [left, top, right, bottom] : {std::array{60.0, 36.0, 82.0, 38.0},
                                                   {88.0, 36.0, 112.0, 38.0},
                                                   {110.0, 36.0, 112.0, 60.0},
                                                   {60.0, 36.0, 62.0, 50.0},
                                                   {44.0, 48.0, 62.0, 50.0}}) {
        d.part();
        cells.box(d, left, top, right, bottom, cloth, 5).depth(6);
        // Just the long strips are stitched, those 22, 24 and 18 cells wide. The uprights measure
        // 2 and get none.
        if (right - left > 3) seam(d, cells(left, top + 1.5), cells(right, top + 1.5));
    }
    d.part();  // the flap of its front pocket, with a zip
    // This reference is used again after more shapes were added, so it has to stay valid while the
    // drawing grows.
    const Shape& flap = cells.box(d, 44, 48, 47, 64, cloth, 5).depth(7);
    // The last tooth is at 49 + 27 * 0.55 = 63.85, right above the flap's end at 64. The slider
    // drawn next covers the teeth from 61.65 on.
    for (int i = 0; i < 28; ++i)
        d.line_to(cells(45.2, 49.0 + i * 0.55), cells(45.8, 49.0 + i * 0.55), 1.6, buckle).detail().on(flap);
    cells.box(d, 44.4, 61.6, 46.6, 65, buckle, 8).depth(4);
    d.circle(cells(45.5, 64), 7, shaded(buckle, 0.4)).detail();
    d.part();  // the lid stands open
    const Shape& lid = footing(d,
                               cells({{90, 37},
                                      {94, 30},
                                      {91, 23},
                                      {79, 23},
                                      {79, 21},
                                      {92, 21},
                                      {100, 24},
                                      {103, 31},
                                      {99, 31},
                                      {98, 37}}),
                               cloth, 8)
                           .depth(12);
    // Four points go with 16 widths here, five with 21 and three with 11: five for each stretch of
    // the curve, and one more. A point added to a curve needs five more widths.
    d.stroke(curve(cells({{80, 21.6}, {92, 21.8}, {99, 25}, {101.6, 31}})), std::vector<double>(16, 1.5),
             lit(cloth, 0.5))
        .detail()
        .on(lid);
    for (const double x : {81.5, 87.5}) {
        d.part();
        // The strap is 1 wide and its buckle 1.8, so the buckle, drawn second, sticks out by 0.4
        // on both sides.
        cells.box(d, x, 20.8, x + 1, 25.4, leather, 2).flat();
        cells.box(d, x - 0.4, 24.4, x + 1.4, 26, buckle, 3).flat();
    }
    d.part();  // a mat for the night
    cells.box(d, 104, 31, 110, 35, sea, 6).depth(14);
    // The rolled end, from large to small, as each circle covers the middle of the one before:
    // ice, sea, ice. Comparing with 13 is exact, since the value comes straight from the list.
    for (const double size : {22.0, 13.0, 5.0})
        d.circle(cells(108.2, 33), size, size == 13 ? sea : ice).detail();
    for (const double x : {104.8, 106.0}) d.line_to(cells(x, 31.1), cells(x, 34.9), 2.5, leather).detail();
    d.part();  // a map, rolled
    const Shape& map = cells.box(d, 80, 37, 82, 56, cream, 6).depth(7);
    d.stroke(curve(cells({{80, 40}, {81.4, 43}, {80.4, 47}, {81.8, 50}, {80.6, 54}})),
             std::vector<double>(21, 1.6), red)
        .detail()
        .on(map);
    d.part();  // a flask, and its cup
    const Shape& flask = cells.box(d, 88, 37.6, 94, 62, rgb(222, 74, 66), 10).depth(20);
    for (const double y : {44.0, 53.0, 58.0}) cells.box(d, 88, y, 94, y + 1.2, cream, 0).detail().on(flask);
    // Reaches 0.2 cells into the flask, whose side is at 88, so that no gap shows between them.
    cells.box(d, 86, 48, 88.2, 50, steel, 4).depth(4);
    d.part();  // a sock, since there is always one
    const Shape& sock = footing(d, cells({{99, 37.6}, {103, 37.6}, {103, 65}, {99, 65}}), rose, 5).depth(9);
    // Seven stripes, from 39 to 64.6, which just fits above the toe at 65. The hole comes after
    // them, as it lies on the last one.
    for (int i = 0; i < 7; ++i) cells.box(d, 99, 39 + i * 4, 103, 40.6 + i * 4, cream, 0).detail().on(sock);
    d.circle(cells(101.6, 63.4), 9, skin).flat();  // with a hole
    d.part();                                      // a sandwich
    // Stacked from the bottom up. Each layer reaches 0.2 or 0.3 cells down over the one below, and
    // the fillings stick out at the sides by 0.2 and 0.1.
    cells.box(d, 62, 64.9, 65, 66, tan, 6).depth(4);
    cells.box(d, 61.8, 64.1, 65.2, 65.1, leaf, 3).flat();
    cells.box(d, 61.9, 63.8, 65.1, 64.4, lemon, 2).flat();
    cells.box(d, 62, 63, 65, 64, tan, 8).depth(4);
}

void inside(Drawing& d, const Moment&) {  // chequered, like a tablecloth
    // Hides the cells of the namespace, which start at 40,16. Both count in the same room, but
    // this picture has its corner at 38,32.
    const half::InRoom cells{38, 32};
    const Shape& pack = d.polygon(cells({{43, 48.4},
                                         {60, 48.4},
                                         {60, 36.4},
                                         {112, 36.4},
                                         {115, 50},
                                         {114.6, 66},
                                         {41, 66},
                                         {40.6, 57}}),
                                  cloth, 22)
                            .depth(16);
    d.polygon(cells({{112, 52}, {120, 52}, {119, 67}, {112, 67}}), shaded(cloth, 0.15), 9)
        .depth(8);  // a pocket at its side
    d.line_to(cells(112, 53), cells(119.6, 53), 3, leather).detail();
    d.line_to(cells(42, 64.6), cells(114, 64.6), 7, leather).detail().on(pack);
    const Shape& back =
        d.polygon(cells({{45, 49}, {61, 49}, {61, 37}, {111, 37}, {111, 66}, {45, 66}}), lining)
            .fade(rgb(226, 178, 130))
            .detail();
    // The chequers are two sets of see-through bars, 2 cells wide and 4 apart; where they cross,
    // the colour is laid on twice. The bars run past the lining, from row 36 where it starts at
    // 37, so each is tied to it with on(back).
    for (double at = 46; at < 112; at += 4)
        cells.box(d, at, 36, at + 2, 66, rose, 0).see_through(0.22).detail().on(back);
    for (double at = 37; at < 66; at += 4)
        cells.box(d, 44, at, 112, at + 2, rose, 0).see_through(0.22).detail().on(back);
    // Holds for the shapes from here on, the postcard and the compass, and not for the bag above.
    d.outline = 2;
    const Shape& card =
        d.polygon(cells({{67, 44}, {76, 42.6}, {76.8, 48}, {67.8, 49.4}}), ice, 2).depth(3);  // a postcard
    // Mountains wider than the card: they reach 78 and row 50, the card 76.8 and 49.4. That's why
    // they need on(card).
    d.polygon(cells({{67, 50}, {70.4, 45}, {72.4, 47}, {74.4, 44.4}, {78, 50}}), sea, 1).detail().on(card);
    d.part();
    d.circle(cells(105.6, 47), 38, buckle).depth(7);  // a compass
    d.circle(cells(105.6, 47), 28, cream).flat();
    // The tip is given in cells, but the offsets of -5, 5 and 20 are added afterwards and so are
    // drawing units. The needle's foot is 10 units wide.
    d.polygon({cells(105.6, 45.6) + Point{-5, 20}, cells(105.6, 45.5), cells(105.6, 45.6) + Point{5, 20}},
              red)
        .detail();
}

void stool(Drawing& d, const Moment&) {
    d.box(0, 20, 96, 96, shaded(tan, 0.45), 0).flat();  // boarded up: nobody gets through below
    // The outer legs lean in by 0.3 of their distance from the middle: the one at 16 starts at
    // 25.6, the one at 80 at 70.4, and the one at 48 stays upright. The seat comes last and hides
    // their tops.
    for (const double x : {16.0, 48.0, 80.0}) d.line_to({x + (48 - x) * 0.3, 20}, {x, 92}, 6, cocoa);
    d.part();
    d.box(0, 1, 96, 24, tan, 7).depth(8);
}

void cup(Drawing& d, const Moment&) {
    // The handle goes first: its ends at 90 and 88 lie behind the cup, which reaches to 95.
    d.stroke(curve({{90, 30}, {116, 34}, {112, 70}, {88, 70}}), std::vector<double>(16, 5), smoke);
    d.part();
    d.box(1, 2, 95, 95, ice, 8).depth(18);
    d.line_to({4, 6}, {92, 6}, 5, sea).flat();
    // Seven petals at 51.4 degrees make 359.8, a full turn but for a hair. The counter hides the
    // colour of the same name inside this loop.
    for (int leaf = 0; leaf < 7; ++leaf)
        d.line_to({46, 54}, Point{46, 54} + towards(leaf * 51.4) * 20, 6, cream).detail();
    d.circle({46, 54}, 7, honey).detail();
}

void hiker(Drawing& d, const Moment& m) {  // whose things they are
    // Face and hat hang on this point and move with it, while shoulders, braces and hands have
    // fixed places. He is symmetrical about x = 520.
    const Point head{520, 250 + m.wave() * 4};
    d.part();
    d.polygon({{180, 390}, {250, 300}, {400, 262}, {640, 262}, {790, 300}, {860, 390}}, rose, 30).depth(20);
    for (const double x : {330.0, 710.0})
        d.line_to({x, 270}, {x + (520 - x) * 0.2, 390}, 17, leather);  // braces
    d.part();
    d.ellipse(head, 150, 138, skin).depth(20);
    for (const double side : {-1.0, 1.0})
        d.ellipse(head + Point{side * 104, 38}, 30, 20, rose).see_through(0.6).detail();
    paint_eyes(d, head + Point{0, -26}, 104, 62, {m.wave() * 0.5 + 0.3, 0.9});
    d.part();
    d.ellipse(head + Point{0, 26}, 34, 28, lit(rose, 0.3)).depth(6);
    d.part();
    d.stroke(curve({head + Point{-128, 52}, head + Point{-66, 74}, head + Point{0, 56}, head + Point{66, 74},
                    head + Point{128, 52}}),
             std::vector<double>(21, 19), cream)
        .depth(6);
    d.part();
    // The brim lies 84 above the middle of the head, which reaches up 138, so the hat has to come
    // after the head to cover its top.
    d.polygon({head + Point{-205, -84}, head + Point{205, -84}, head + Point{140, -118},
               head + Point{96, -226}, head + Point{-96, -226}, head + Point{-140, -118}},
              moss, 24)
        .depth(16);
    d.line_to(head + Point{-128, -120}, head + Point{128, -120}, 9, honey).flat();
    d.line_to(head + Point{112, -126}, head + Point{176, -222}, 12, cream);
    for (const double side : {-1.0, 1.0})  // his hands on the ground
        for (int finger = 0; finger < 4; ++finger) {
            d.part();
            // Fingers at 220, 180, 140 and 100 on one side, and at 820 to 940 on the other. They
            // end at 390, like his shoulders.
            d.line_to({520 + side * (300 + finger * 40.0), 352}, {520 + side * (300 + finger * 40.0), 390},
                      19, skin)
                .depth(5);
        }
}

// Draws one goat around its head. The number who shifts the chewing by 0.3 a goat, so that they
// don't chew in step, and gives number 1 another shirt.
void guilty_goat(Drawing& d, const Moment& m, Point head, int who) {
    const double chews = m.wave(1, who * 0.3);
    d.part();
    d.blob({head + Point{-30, 90}, head + Point{-26, 34}, head + Point{0, 22}, head + Point{26, 34},
            head + Point{30, 90}},
           who == 1 ? teal : grape)
        .depth(6);
    d.part();
    d.polygon({head + Point{-17, 26}, head + Point{17, 26}, head + Point{0, 58}}, ice, 2).flat();  // a napkin
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(
             curve({head + Point{side * 8, -20}, head + Point{side * 14, -38}, head + Point{side * 26, -42}}),
             std::vector<double>(11, 4), tan)
            .depth(2);
    }
    d.part();
    d.ellipse(head, 22, 25, smoke).depth(6);
    paint_eyes(d, head + Point{0, -6}, 17, 11, {0.9, 0.4});
    d.ellipse(head + Point{0, 12}, 16 + chews * 2, 10, cream).flat();
    d.part();  // there it is
    // The upper edge stays at the mouth and the lower one moves with the chewing, so the piece
    // stretches.
    d.blob({head + Point{-9, 12}, head + Point{10, 12}, head + Point{13, 32 + chews * 2},
            head + Point{-6, 34 + chews * 2}},
           rose)
        .depth(2);
    d.part();
    d.line_to(head + Point{24, 44}, head + Point{56, 36 + chews * 2}, 7, smoke).depth(2);  // points at you
    // Starts 3 before the arm's end and moves by the same chews * 2, or hoof and arm would come
    // apart.
    d.line_to(head + Point{53, 37 + chews * 2}, head + Point{60, 35 + chews * 2}, 8, bark);
}

// He has come back for breakfast, and asks who is still in there.
void breakfast(Drawing& d, const Moment& m) {
    constexpr double size = 0.45;
    // Puts the hiker's own point 520,384 at 425 on the lower edge of the picture: at 0.45 he is
    // 520 * 0.45 = 234 to the right of the origin, so the origin goes to 191.
    d.place = Placement{}.at({425 - 520 * size, m.height - 384 * size}).scaled(size, size);
    hiker(d, m);
    // Back to plain units, or the goats and the speech would be shrunk and shifted as well.
    d.place = {};
    // Heads at 34, 100 and 166, the middle one 6 lower.
    for (int who = 0; who < 3; ++who) guilty_goat(d, m, {34.0 + who * 66, 96.0 + who % 2 * 6}, who);
    d.part();
    paint_speech(d, "WHO ATE\nMY HAM?", {222, 22}, 17, {356, 112});
    d.part();
    // The last point is right above the middle goat, whose head is at 100,102.
    paint_speech(d, "HIM!", {66, 8}, 19, {100, 72});
}

// The stool states 96 by 96, the square that its own coordinates fill.
const Table<Motif> pictures{
    {"alp_rucksack", rucksack},          {"alp_hiker", hiker},
    {"alp_breakfast", breakfast},        {"alp_rucksacklining", inside},
    {"alp_milkingstool", stool, 96, 96}, {"alp_tincup", cup},
};

}  // namespace

}  // namespace art
