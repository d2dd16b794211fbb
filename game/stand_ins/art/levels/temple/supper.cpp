/*
 * Paints the supper of five abbots, along with the table, what stands on it, and what is found
 * below. One face of 320 x 320 serves two ends: blocks cuts it into squares by frame, and
 * supper_abbot sets it at half its size on a seated body. A Mood goes from either of them through
 * face to eyes and mouth, which decide by it what to draw. Seats and table are measured in cells
 * of the room, the face and the things below the table in units of their own pictures.
 */
#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// Five abbots at a long table. They sleep in blocks, and whoever blows those up sees them awake.
namespace art {

namespace {

constexpr Color habit = rgb(126, 70, 74), gilt = rgb(242, 169, 59), linen = rgb(250, 240, 226),
                silver = rgb(186, 194, 214), soup = rgb(226, 120, 48), oak = rgb(142, 86, 64);

// asleep and hiding belong to the blocks, the four between them to those who have been woken. eyes
// and mouth switch over it without a default, so a new mood needs a case in both, or the face gets
// brows but no eyes, and no mouth.
enum class Mood { asleep, peeping, wondering, screaming, fainted, hiding };

// A face of 320 x 320, of which the hood fills the corners. Its outlines and shadows are shapes, since others
// would run around each block.

void rimmed(Drawing& d, Point at, double across, double down, Color color) {
    // Stacks three ellipses: ink that is 3 larger all round, a darker tone, and the colour itself,
    // moved up and to the left by 6 %, which leaves a dark sickle at the lower right. For the head
    // of 128 x 126 the move is about 7.7 and 7.6.
    d.ellipse(at, across + 3, down + 3, ink).detail();
    const Shape& shape = d.ellipse(at, across, down, shaded(color, 0.14)).detail();
    d.ellipse(at - Point{across, down} * 0.06, across, down, color).detail().on(shape);
}

void shut_eye(Drawing& d, Point at, double bend) { paint_bend(d, at, 34, bend, 6); }

// look is a share of size, so one value means the same in a small and a large eye. Its length
// times size, plus pupil, should stay below size, or the pupil leaves the eye: the peeping one
// uses 32 * 0.5 + 11 = 27 of 32.
void open_eye(Drawing& d, Point at, double size, double pupil, Point look) {
    rimmed(d, at, size, size * 1.1, cream);
    d.circle(at + look * size, pupil, ink).detail();
}

void eyes(Drawing& d, Mood mood) {
    const Point left{108, 168}, right{212, 168};
    switch (mood) {
        case Mood::asleep:
            shut_eye(d, left, 20), shut_eye(d, right, 20);
            break;
        case Mood::peeping:
            open_eye(d, left, 32, 11, {0, 0.5}), shut_eye(d, right, -16);
            break;
        case Mood::wondering:
            open_eye(d, left, 36, 11, {0.2, 0.5}), open_eye(d, right, 36, 11, {-0.2, 0.5});
            break;
        case Mood::screaming:
            open_eye(d, left, 46, 6, {}), open_eye(d, right, 46, 6, {});
            break;
        case Mood::fainted:
            for (const Point eye : {left, right})
                for (const double lean : {-1.0, 1.0})
                    d.line_to(eye + Point{-24 * lean, -24}, eye + Point{24 * lean, 24}, 6, ink).detail();
            break;
        case Mood::hiding:
            for (const double side : {-1.0, 1.0}) {
                const Point eye = side < 0 ? left : right;
                d.stroke(
                     {eye + Point{side * 30, -22}, eye + Point{-side * 22, 0}, eye + Point{side * 30, 22}},
                     {6}, ink)
                    .detail();
            }
    }
    // Lifts the outer end of a brow by the whole amount and the inner end by half of it. 18 puts
    // them at 100 and 111; the -8 of peeping lowers them to 126 and 124, since y grows downwards.
    const double lift = mood == Mood::asleep ? 0 : mood == Mood::peeping ? -8 : 18;
    for (const double side : {-1.0, 1.0})
        d.stroke({{160 + side * 24, 120 - lift / 2}, {160 + side * 84, 118 - lift}}, {9, 6}, smoke).detail();
}

void mouth(Drawing& d, Mood mood) {
    const Point middle{160, 262};
    switch (mood) {
        case Mood::asleep:
            d.ellipse(middle, 16, 9, ink).detail();
            d.stroke(curve({{172, 266}, {184, 280}, {182, 300}}), {5, 5, 8}, sky).flat();
            break;
        case Mood::peeping:
            d.stroke(curve({{120, 270}, {160, 256}, {204, 266}}), {6}, ink).detail();
            break;
        case Mood::wondering:
            d.ellipse(middle, 20, 23, ink).detail();
            break;
        case Mood::screaming:
            d.ellipse(middle + Point{0, 8}, 62, 44, ink).detail();
            d.box(120, 226, 200, 240, cream, 4).detail();
            d.ellipse(middle + Point{0, 34}, 34, 16, rose).detail();
            break;
        case Mood::fainted:
            d.ellipse(middle, 40, 22, ink).detail();
            d.blob({{150, 262}, {196, 262}, {204, 300}, {184, 314}, {162, 300}}, rose).depth(5);
            break;
        case Mood::hiding:
            d.box(110, 244, 210, 282, cream, 9);
            for (const double x : {130.0, 150.0, 170.0, 190.0})
                d.line_to({x, 246}, {x, 280}, 1.6, ink).detail();
    }
}

// The order decides what covers what. The nose comes after the mouth, because it reaches down to
// 245 and the screaming mouth already begins at 226. The hands come last: they enter from beyond
// both edges of the picture and end on the sides of the head, at x = 38 and x = 282.
void face(Drawing& d, Mood mood) {
    d.part();
    d.ellipse({160, 180}, 142, 136, shaded(habit, 0.45)).detail();
    rimmed(d, {160, 186}, 128, 126, skin);
    for (const double side : {-1.0, 1.0})
        d.ellipse({160 + side * 82, 226}, 28, 18, rose).detail().see_through(0.55);
    d.part();
    eyes(d, mood);
    d.part();
    mouth(d, mood);
    d.part();
    rimmed(d, {160, 214}, 27, 31, mix(skin, rose, 0.55));
    if (mood == Mood::hiding)
        for (const double side : {-1.0, 1.0}) {
            d.part();
            d.stroke({{160 + side * 170, 330}, {160 + side * 154, 226}, {160 + side * 122, 188}},
                     {34, 24, 14}, skin)
                .depth(7);
        }
}

void blocks(Drawing& d, const Moment& m, Mood mood) {
    d.outline = d.inner_outline = 0;
    // Moves the face so that the wanted square lies at 0,0. Frames count along rows of five: frame
    // 7 is column 2 of row 1, a move of -128 and -64. The second division has to stay one of whole
    // numbers. Frames 0 to 24 cover the whole face.
    d.place = d.place.at({-64.0 * (m.frame % 5), -64.0 * (m.frame / 5)});
    d.box(-90, -90, 410, 410, habit).detail();
    face(d, mood);
}

void sleeping(Drawing& d, const Moment& m) { blocks(d, m, Mood::asleep); }
void hidden(Drawing& d, const Moment& m) { blocks(d, m, Mood::hiding); }

// How they sit: 24 cells wide, from their hoods to the hems of their gowns. The face is where its blocks are.

constexpr half::InRoom seat{-7, 12};

void empty_chair(Drawing& d) {
    d.part();
    for (const double x : {2.0, 13.0}) d.line_to(seat(x, 15), seat(x, 46), 9, shaded(oak, 0.2)).depth(4);
    d.part();
    d.polygon({seat(1, 18), seat(4, 14), seat(11, 14), seat(14, 18), seat(14, 30), seat(1, 30)}, oak, 6)
        .depth(9);
    d.part();
    d.box(seat(3, 0).x, seat(0, 17).y, seat(12, 0).x, seat(0, 24).y, linen, 4).depth(4);
    for (int i = 0; i < 4; ++i)  // a note: it isn't his turn to pray
        d.line_to(seat(4, 18.4 + i * 1.3), seat(i == 3 ? 7 : 11, 18.4 + i * 1.3), 1.6, ink).detail();
    d.part();
    d.box(seat(0, 0).x, seat(0, 36).y, seat(15, 0).x, seat(0, 38).y, oak, 4).depth(5);
}

void supper_abbot(Drawing& d, const Moment& m) {
    d.outline = 2.6;
    // Has to be asked before woken is read: 4 % 4 is 0, which would put a peeping abbot where the
    // empty chair belongs.
    if (m.frame == 4) return empty_chair(d);
    constexpr Mood woken[] = {Mood::peeping, Mood::wondering, Mood::screaming, Mood::fainted};
    d.part();  // the gown
    d.polygon({seat(-3, 27), seat(13, 27), seat(14.6, 46), seat(-4.6, 46)}, shaded(habit, 0.12), 8).depth(12);
    // x * 1.2 - 1 leaves the middle, 5, where it is and spreads the rest: -1 goes to -2.2 and 11
    // to 12.2, so the folds widen along with the gown.
    for (const double x : {-1.0, 2.6, 7.4, 11.0})
        d.line_to(seat(x, 34), seat(x * 1.2 - 1, 45.6), 2.4, shaded(habit, 0.4)).detail();
    d.part();  // the hood
    const Shape& hood = d.blob({seat(-1.6, 28), seat(-2.2, 19), seat(0.4, 14), seat(5, 12.3), seat(9.6, 14),
                                seat(12.2, 19), seat(11.6, 28), seat(5, 30)},
                               habit)
                            .flat();
    d.stroke(curve({seat(0, 27), seat(-0.9, 20), seat(1.4, 15.4), seat(5, 13.6)}), {2.4}, lit(habit, 0.25))
        .detail()
        .on(hood);
    const Placement before = d.place;
    // Half of 320 is 160, or ten cells, so the face covers cells 0 to 10 around the middle at 5.
    // The old placement has to come back afterwards, or fists and cutlery would be drawn at half
    // their size and in the wrong place.
    d.place = before.at(seat(0, 16)).scaled(0.5);
    face(d, woken[m.frame % 4]);
    d.place = before;
    // side is -1 for the fork and 1 for the knife. Sleeve and fist are painted last, so that the
    // fist closes over the handle.
    for (const double side : {-1.0, 1.0}) {  // knife and fork, upright
        d.part();
        const Point fist = seat(5 + side * 9.2, 28.4);
        d.line_to(fist + Point{0, -58}, fist, 3.4, silver).flat();
        if (side > 0)
            d.blob({fist + Point{-5, -40}, fist + Point{-6, -78}, fist + Point{4, -92}, fist + Point{6, -40}},
                   silver)
                .flat();
        else
            for (const double prong : {-7.0, 0.0, 7.0})
                d.stroke({fist + Point{0, -52}, fist + Point{prong, -60}, fist + Point{prong, -84}}, {2.6},
                         silver)
                    .flat();
        d.part();
        d.stroke({seat(5 + side * 6.5, 31), fist + Point{0, 12}}, {22, 16}, habit).depth(6);
        d.circle(fist, 14, skin).depth(5);
    }
}

// The table; its picture begins at the hatch

constexpr half::InRoom in_room{0, 22};

// Takes cells of the room, unlike d.box, which takes units of the picture. The shape is handed on
// by reference, so that calls such as depth can follow.
Shape& box(Drawing& d, double left, double top, double right, double bottom, Color color, double round) {
    return in_room.box(d, left, top, right, bottom, color, round);
}

void cloth(Drawing& d) {
    for (int i = 0; i < 18; ++i) {  // hangs down in corners
        d.part();
        // Eighteen corners of 8.55 cells begin where the oak board ends, at 22, and fill 153.9
        // cells, up to 175.9 of the table's 176. Their upper edge at 31 vanishes under the top,
        // which is painted afterwards and reaches down to 32.
        const double x = 22 + i * 8.55;
        d.polygon({in_room(x, 31), in_room(x + 8.55, 31), in_room(x + 4.3, 35.4)},
                  i % 2 ? linen : lit(gilt, 0.35), 2)
            .depth(4);
    }
    d.part();
    const Shape& top = box(d, 0, 30, 176, 32, linen, 3).depth(5);
    for (int i = 0; i < 44; ++i) {
        const Point at = in_room(2 + i * 4.0, 31.2);
        d.circle(at, 4, i % 2 ? red : gilt).detail().on(top);
    }
    d.part();
    box(d, -2, 32, 22, 34, oak, 2).depth(5);
}

void cheese(Drawing& d) {
    d.part();
    const Shape& wedge =
        d.polygon({in_room(54, 27), in_room(56, 27), in_room(62, 30), in_room(62, 30.4), in_room(54, 30.4)},
                  honey, 2)
            .depth(6);
    for (const auto& [x, y, size] :
         {std::tuple{55.2, 28.4, 7.0}, {57.4, 29.2, 6.0}, {59.6, 29.7, 4.0}, {56.6, 27.8, 3.0}})
        d.ellipse(in_room(x, y), size, size * 0.8, shaded(honey, 0.3)).detail().on(wedge);
}

void cover(Drawing& d) {  // of a dish; what was to be eaten sits below it
    d.part();
    box(d, 86.6, 29.7, 101.4, 30.3, silver, 4).flat();
    d.part();
    box(d, 90, 26, 98, 30, shaded(silver, 0.55), 3).detail();
    d.part();
    // A single outline that is open below: it goes up the left side, out around the rims and over
    // the lid, and comes back along the inside at 98 and 90. The dark hollow is painted before it
    // and shows between the walls.
    d.polygon({in_room(88, 29), in_room(88, 26), in_room(86, 26), in_room(86, 25), in_room(88, 25),
               in_room(88, 24), in_room(100, 24), in_room(100, 25), in_room(102, 25), in_room(102, 26),
               in_room(100, 26), in_room(100, 29), in_room(98, 29), in_room(98, 26), in_room(90, 26),
               in_room(90, 29)},
              silver, 2)
        .depth(6);
    d.part();
    d.circle(in_room(94, 23.4), 8, gilt).depth(3);
}

void bowl(Drawing& d) {
    d.part();
    d.polygon({in_room(118.4, 30), in_room(120, 30), in_room(120, 32), in_room(136, 32), in_room(136, 30),
               in_room(137.6, 30), in_room(136, 34.4), in_room(120, 34.4)},
              sea, 4)
        .depth(8);
    for (int i = 0; i < 7; ++i) d.circle(in_room(121.6 + i * 2.1, 33.3), 5, ice).detail();
    for (int i = 0; i < 7; ++i) {  // sausages, from candle to candle
        d.part();
        // A sausage is 1.6 cells long and begins 2 after the one before, which leaves gaps of 0.4.
        // The seven reach from 121.2 to 134.8, between the walls of the bowl at 120 and 136, and
        // their middle point is lower by 0.4, so they sag.
        d.stroke(
             curve({in_room(121.2 + i * 2, 28.3), in_room(122 + i * 2, 28.7), in_room(122.8 + i * 2, 28.3)}),
             {4.6}, brick)
            .depth(2);
    }
}

void table(Drawing& d, const Moment&) {
    d.outline = 2.6;
    // The cloth has to come first, since the others stand on it and overlap its upper edge.
    cloth(d);
    cheese(d);
    cover(d);
    bowl(d);
}

void cake(Drawing& d, const Moment& m) {
    const Color dough[] = {rgb(250, 214, 190), rose, cream};
    d.box(0.5, 0.5, 63.5, 63.5, dough[m.frame % 3], 5).depth(6);
    d.box(1, 36, 63, 46, m.frame == 1 ? cream : brick, 2).detail();
    for (int i = 0; i < 4; ++i) d.circle({8.0 + i * 16, 7}, 9, m.frame == 2 ? lemon : cream).depth(3);
    d.part();
    d.circle({32, 22}, 8, m.frame == 2 ? night : red).depth(3);
}

void cake_stand(Drawing& d, const Moment&) {  // 512 x 96; 32 of it stick out at both ends
    d.part();
    d.box(180, 30, 332, 64, silver, 4).depth(6);
    d.box(32, 34, 480, 64, shaded(silver, 0.3), 6).depth(6);
    d.part();
    d.box(30, 0, 482, 34, silver, 7).depth(8);
    for (int i = 0; i < 14; ++i) d.circle({48.0 + i * 32, 24}, 6, linen).detail();
}

// Below the table

void legs(Drawing& d,
          const Moment&) {  // 256 x 352, of which 288 are in the way: his feet don't reach the floor
    for (const double x : {66.0, 186.0}) {
        d.part();
        d.line_to({x, -20}, {x, 214}, 34, skin).depth(10);
        // i % 3 * 15 deals the hairs into three columns, 15 apart, while y goes down by 20 each
        // time, so they look strewn and yet are the same in each call.
        for (int i = 0; i < 7; ++i)
            d.line_to({x - 18 + i % 3 * 15, 60.0 + i * 20}, {x - 14 + i % 3 * 15, 72.0 + i * 20}, 1.6, bark)
                .detail();
        d.part();
        d.blob({{x - 58, 286}, {x - 62, 250}, {x - 34, 206}, {x + 34, 206}, {x + 58, 252}, {x + 56, 286}},
               x < 100 ? red : teal)
            .depth(9);
        d.ellipse({x - 34, 262}, 15, 12, skin).flat();  // a hole for the big toe
    }
    d.part();
    // The gown comes last, as it covers the tops of the legs, which begin above the picture at
    // -20.
    d.box(0, -10, 256, 40, habit, 3).depth(8);
}

void sandal(Drawing& d, const Moment&) {  // 320 x 128, of which 96 are above the floor
    d.part();
    d.box(2, 2, 318, 80, skin, 8).depth(12);
    d.part();
    d.box(1, 74, 319, 97, cocoa, 6).depth(5);
    for (const double x : {52.0, 190.0}) {
        d.part();
        d.polygon({{x, 1}, {x + 34, 1}, {x + 34, 78}, {x, 78}}, bark, 4).depth(5);
        d.circle({x + 17, 38}, 8, gilt).depth(2);
    }
    d.part();
    d.ellipse({286, 40}, 33, 36, skin).depth(8);  // his big toe, and it has been cut by himself
    d.ellipse({302, 26}, 13, 16, lit(skin, 0.5), 20).flat();
    d.line_to({262, 6}, {274, 12}, 1.6, bark).detail();
    d.line_to({256, 14}, {268, 20}, 1.6, bark).detail();
}

void bench(Drawing& d, const Moment&) {  // 384 + 64 x 96, and a cell below it to slide through
    d.part();
    // The plank takes 384 of the 448 in width, with 32 free on either side, and the upper 64 of
    // the 96 in height.
    d.box(32, 0, 416, 64, oak, 4).depth(9);
    d.line_to({40, 22}, {408, 22}, 1.6, bark).detail();
    d.line_to({40, 44}, {408, 44}, 1.6, bark).detail();
    for (const double x : {60.0, 388.0}) d.circle({x, 32}, 6, gilt).detail();
}

void bath(Drawing& d, const Moment&) {  // 512 x 160; the floor is at 32
    d.part();
    d.polygon({{30, 22}, {64, 22}, {64, 96}, {448, 96}, {448, 22}, {482, 22}, {466, 150}, {46, 150}}, oak, 4)
        .depth(10);
    for (const double x : {120.0, 200.0, 280.0, 360.0}) d.line_to({x, 100}, {x, 148}, 1.6, bark).detail();
    d.part();
    d.box(36, 118, 476, 130, silver, 3).depth(3);
}

void candlestick(Drawing& d, const Moment&) {  // 96 x 96, fallen over, of which 64 are above the floor
    d.part();
    d.box(2, 2, 36, 64, gilt, 4).depth(6);
    for (const double x : {12.0, 24.0}) d.line_to({x, 5}, {x, 60}, 2, bark).detail();
    d.part();
    d.box(32, 2, 94, 64, linen, 5).depth(7);
    d.blob({{70, 8}, {92, 10}, {92, 44}, {76, 36}}, lit(linen, 0.4)).detail();
    d.line_to({80, 32}, {92, 32}, 3, ink).detail();
}

// The two pictures made by blocks go without a size. The table's is its stretch of the room at 16
// units to the cell: 2832 makes 177 cells and 224 makes 14, from 22 down to 36.
const Table<Motif> pictures{
    {"sleepingabbot", sleeping},
    {"hiddenabbot", hidden},
    {"supperabbot", supper_abbot, 384, 560},
    {"suppertable", table, 2832, 224},
    {"cakeblock", cake, 64, 64},
    {"supperlegs", legs, 256, 352},
    {"suppersandal", sandal, 320, 128},
    {"supperbath", bath, 512, 160},
    {"supperbench", bench, 448, 96},
    {"suppercakestand", cake_stand, 512, 96},
    {"suppercandlestick", candlestick, 96, 96},
};

}  // namespace

}  // namespace art
