/*
 * Paints the shop fronts, fountain, furniture and stacked boxes of a pizza square, straight in the
 * units of each picture, with y growing downwards. The table at the end ties a picture's name to
 * its drawing function, width and height, and it is through this table that the functions are
 * reached. Both shop fronts come from one routine and differ in a single colour. Movement comes
 * from the Moment passed in, and nothing is remembered between two drawings.
 */
#include "game/stand_ins/art/motif.h"

// Two pizzerias that can't stand each other, and the square between them
namespace art {

namespace {

constexpr Color marble = rgb(226, 234, 226), awning = rgb(236, 84, 72), rival = rgb(46, 150, 116);

// Splits the span into six slanted stripes, the odd ones cream, each closed by a round tip whose
// radius is half a stripe. Between 14 and 274 a stripe is 260 / 6, about 43.3 wide. The slant
// comes from shifting the upper corners 4 and 2 to the right while the lower ones stay.
void stripes(Drawing& d, double left, double right, double top, Color color) {
    const double wide = (right - left) / 6;
    for (int i = 0; i < 6; ++i) {
        const double x = left + i * wide;
        d.polygon({{x + 4, top}, {x + wide + 2, top}, {x + wide, top + 36}, {x, top + 36}},
                  i % 2 ? cream : color, 1);
        d.ellipse({x + wide / 2, top + 36}, wide / 2, 8, i % 2 ? cream : color);
    }
}

void shop(Drawing& d, Color color, const Moment& m) {
    d.box(6, 10, 282, 222, mix(color, cream, 0.72), 4).depth(12);
    d.part();
    for (double x : {26.0, 178.0}) d.box(x, 98, x + 84, 178, ice, 4);
    d.box(122, 98, 166, 222, bark, 4);
    d.circle({158, 164}, 3.5, honey).flat();
    d.part();
    stripes(d, 14, 274, 56, color);
    d.part();
    d.polygon({{112, 10}, {176, 10}, {144, 52 + m.wave() * 2}}, honey, 5);
    for (Point slice : {Point{134, 20}, {152, 22}, {144, 34}}) d.circle(slice, 4, red).flat();
}
void pizzeria(Drawing& d, const Moment& m) { shop(d, awning, m); }
void other_pizzeria(Drawing& d, const Moment& m) { shop(d, rival, m); }

void fountain(Drawing& d, const Moment& m) {
    // Five jets open like a fan: i shifts the middle point by 26 and the end by 44, while i * i *
    // 5 lowers the outer middles. With the wave at zero the central one sits at 14 and the
    // outermost at 34. They land between 40 and 216, inside the water's 16 to 240.
    for (int i = -2; i <= 2; ++i)
        d.stroke(curve({{128.0 + i * 5, 54},
                        {128.0 + i * 26, 14 + m.wave() * 4 + i * i * 5.0},
                        {128.0 + i * 44, 126}}),
                 {4, 2}, sky)
            .flat();
    d.part();
    d.blob({{14, 126}, {242, 126}, {222, 166}, {34, 166}}, marble).depth(8);
    d.ellipse({128, 126}, 112, 11, sea).flat();
    d.part();
    d.stroke({{128, 124}, {128, 58}}, {11, 8}, marble);
    d.part();
    d.ellipse({128, 54}, 30, 9, marble);
    d.polygon({{114, 50}, {142, 50}, {128, 22}}, honey, 4);  // a slice, in marble and gold
}

void cafe_table(Drawing& d, const Moment&) {
    d.line_to({80, 22}, {80, 126}, 3, steel);
    d.part();
    d.polygon({{8, 40}, {80, 4}, {152, 40}}, awning, 4).depth(5);
    d.polygon({{56, 40}, {80, 4}, {104, 40}}, cream, 2).flat();
    d.part();
    d.box(38, 82, 122, 90, marble, 3);
    d.ellipse({66, 79}, 17, 5, honey);
    for (double x : {22.0, 138.0}) {
        d.part();
        d.line_to({x, 70}, {x, 126}, 3, bark);
        d.box(x - 12, 98, x + 12, 104, bark, 2);
    }
}

void box_tower(Drawing& d, const Moment&) {
    for (int i = 0; i < 7; ++i) {
        // 37 leaves 1 when divided by 9, so the offset grows by one per box, from -4 at the bottom
        // to 2 at the top, and the tower leans evenly to the right.
        const double off = i * 37 % 9 - 4.0;
        d.part();
        d.box(8 + off, 138 - i * 20, 100 + off, 157 - i * 20, i % 3 == 1 ? cream : tan, 2).depth(3);
        d.circle({54 + off, 147 - i * 20.0}, 4.5, red).detail();
    }
}

void order_board(Drawing& d, const Moment& m) {
    d.box(2, 2, 190, 126, night, 6).depth(5);
    for (int row = 0; row < 5; ++row) {
        // The red rows climb by one with each frame: rows 0 and 4 at frame 0, row 3 at frame 1,
        // row 2 at frame 2, row 1 at frame 3, then round again.
        const bool late = (row + m.frame) % 4 == 0;
        d.line_to({16, 22.0 + row * 21}, {104.0 + row * 13 % 30, 22.0 + row * 21}, 5, late ? red : lemon)
            .detail();
        d.circle({170, 22.0 + row * 21}, 6, late ? red : leaf).detail();
    }
}

void road_sign(Drawing& d, const Moment&) {
    d.line_to({48, 60}, {48, 190}, 5, steel);
    d.part();
    d.circle({48, 48}, 44, red);
    d.circle({48, 48}, 33, cream).flat();
    d.part();
    d.polygon({{30, 36}, {66, 36}, {48, 70}}, honey, 4);  // no brakes for pizza
    d.line_to({22, 74}, {74, 22}, 6, red).flat();
}

void sunblind(Drawing& d, const Moment&) {
    // Seven strips of 32 fill the 224 units of the picture exactly; a different count or width
    // needs a different size in the table.
    for (int i = 0; i < 7; ++i) {
        d.box(i * 32.0, 0, i * 32.0 + 32, 50, i % 2 ? cream : awning).flat();
        d.ellipse({i * 32.0 + 16, 48}, 16, 12, i % 2 ? cream : awning).flat();
    }
}

void box_pile(Drawing& d, const Moment&) {
    for (int i = 0; i < 4; ++i) {
        d.box(1, i * 24.0 + 1, 127, i * 24.0 + 24, i % 2 ? cream : tan, 2).depth(3);
        d.circle({64, i * 24.0 + 12}, 6, i % 2 ? rival : awning).flat();
    }
}

const Table<Motif> pictures{
    {"plaza_pizzeriahouse", pizzeria, 288, 224},  {"plaza_rivalhouse", other_pizzeria, 288, 224},
    {"plaza_marblefountain", fountain, 256, 168}, {"plaza_cafetable", cafe_table, 160, 128},
    {"plaza_boxtower", box_tower, 112, 160},      {"plaza_orderboard", order_board, 192, 128},
    {"plaza_brakesign", road_sign, 96, 192},      {"plaza_sunblind", sunblind, 224, 64},
    {"plaza_boxpile", box_pile, 128, 96}};

}  // namespace

}  // namespace art
