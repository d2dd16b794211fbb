/*
 * Draws the scenery of a harvest: a barn, a scarecrow, heaps and baskets, a score board, a press
 * and a tree. The functions are independent of each other and share a few colours. They use fixed
 * numbers that fit the sizes in the table at the end, so a size and its drawing change together.
 * What moves does so by the Moment's wave, and the score board goes by its frame.
 */
#include "game/stand_ins/art/motif.h"

// Barns, apples and a bowling alley: the harvest of who is rolled up in cheese
namespace art {

namespace {

constexpr Color amber = mix(honey, orange, 0.5);
constexpr Color barn_red = rgb(178, 62, 52), hay = rgb(240, 200, 92), pumpkin = rgb(240, 134, 42),
                wood = rgb(138, 88, 56);

// Over a wall of 20 by 14 cells, which it makes a barn
void barn(Drawing& d, const Moment&) {
    d.box(4, 60, 636, 446, barn_red, 4).depth(14);
    for (int i = 1; i < 10; ++i)
        d.line_to({i * 64.0, 74}, {i * 64.0, 442}, 2, mix(barn_red, ink, 0.3)).detail();
    d.part();
    // The roof comes after the wall and covers its upper edge, which is at 60.
    d.polygon({{2, 64}, {60, 6}, {580, 6}, {638, 64}}, wood, 6).depth(8);
    // The windows are 208 to either side of 320, the middle that the door and the sign share.
    for (double x : {112.0, 528.0}) {
        d.part();
        d.box(x - 44, 110, x + 44, 190, ink, 4);
        d.line_to({x - 44, 150}, {x + 44, 150}, 4, cream);
        d.line_to({x, 110}, {x, 190}, 4, cream);
    }
    d.part();
    d.box(210, 200, 430, 446, mix(barn_red, ink, 0.25), 4).depth(6);
    d.line_to({222, 214}, {418, 436}, 9, cream).flat();
    d.line_to({418, 214}, {222, 436}, 9, cream).flat();
    d.part();
    d.circle({320, 130}, 42, honey).depth(6);  // its sign: the ball
    for (Point hole : {Point{304, 118}, {330, 108}, {334, 142}}) d.circle(hole, 8, amber).flat();
}

void scarecrow(Drawing& d, const Moment& m) {
    const double swing = m.wave() * 4;
    d.line_to({64, 70}, {64, 190}, 6, wood);
    // The ends move against each other, so the arms tilt about the pole: with a wave of 1 they are
    // at 88 and 80. Shirt and head are drawn over the sticks.
    d.line_to({10, 84 + swing}, {118, 84 - swing}, 5, wood);
    d.part();
    d.blob({{36, 72}, {92, 72}, {98, 140}, {30, 140}}, sea).depth(6);
    d.box(54, 104, 72, 122, red, 2).detail();
    d.part();
    d.circle({64, 50}, 24, hay);
    for (double x : {55.0, 73.0}) d.circle({x, 48}, 4, ink).flat();
    d.line_to({54, 60}, {74, 60}, 2, ink).detail();
    d.part();
    d.polygon({{28, 36}, {100, 36}, {78, 26}, {68, 2}, {52, 24}}, bark, 4);
}

void hay_bale(Drawing& d, const Moment&) {
    d.circle({64, 64}, 58, hay).depth(10);
    // Circles from 46 down to 11, larger ones first, so that a ring 7 wide remains of each but the
    // last.
    for (int i = 0; i < 6; ++i) d.circle({64, 64}, 46.0 - i * 7, i % 2 ? hay : mix(hay, bark, 0.35)).detail();
}

void pumpkins(Drawing& d, const Moment&) {
    // The upper pumpkin is last in the list and therefore lies over the two others.
    for (Point at : {Point{38, 66}, {118, 66}, {78, 44}}) {
        d.part();
        d.ellipse(at, 34, 27, pumpkin).depth(6);
        for (double x : {-14.0, 14.0})
            d.line_to({at.x + x, at.y - 18}, {at.x + x, at.y + 18}, 2, rust).detail();
        d.line_to({at.x, at.y - 26}, {at.x + 5, at.y - 38}, 4, moss);
    }
}

void cheese_wheels(Drawing& d, const Moment&) {
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Every second wheel is pushed 6 to the right. They are 30 high and 32 apart, so the
        // fourth one stands from 22 to 52.
        d.box(10 + i % 2 * 6, 118 - i * 32, 112 + i % 2 * 6, 148 - i * 32, i % 2 ? honey : amber, 10)
            .depth(6);
        d.circle({44.0 + i * 13, 133 - i * 32.0}, 5, mix(amber, bark, 0.3)).detail();
    }
}

// Ten lamps, one for each who stands
void score_board(Drawing& d, const Moment& m) {
    for (double x : {30.0, 162.0}) d.line_to({x, 90}, {x, 222}, 6, wood);
    d.part();
    d.box(4, 4, 188, 112, night, 8).depth(6);
    // Rows of 4, 3, 2 and 1 lamps, shifted by 16, half a lamp's distance, make a triangle. The pin
    // count runs on through the rows. A frame turns three more lamps to grape: 3, 6, 9, and with
    // frame 4 all ten.
    for (int row = 0, pin = 0; row < 4; ++row)
        for (int i = 0; i < 4 - row; ++i, ++pin)
            d.circle({48.0 + row * 16 + i * 32, 26.0 + row * 22}, 8, pin < m.frame * 3 ? grape : lemon)
                .detail();
}

void cider_press(Drawing& d, const Moment& m) {
    d.box(20, 178, 204, 206, wood, 4).depth(6);
    for (double x : {36.0, 188.0}) d.line_to({x, 20}, {x, 190}, 8, wood);
    d.line_to({26, 28}, {198, 28}, 9, wood);
    d.part();
    d.box(58, 92, 166, 178, tan, 6).depth(8);
    for (double y : {110.0, 158.0}) d.line_to({58, y}, {166, y}, 3, steel).detail();
    d.part();
    // Screw and plate move by the same amount and overlap by 4, so they stay joined. Give one
    // another stroke and they come apart. At rest the plate's lower edge meets the barrel's upper
    // one at 92.
    d.line_to({112, 14}, {112, 80 + m.wave() * 6}, 6, steel);
    d.box(66, 76 + m.wave() * 6, 158, 92 + m.wave() * 6, bark, 3);
}

void apple_basket(Drawing& d, const Moment&) {
    for (Point at : {Point{30, 34}, {54, 26}, {78, 34}, {42, 18}, {66, 16}})
        d.circle(at, 14, at.y < 20 ? leaf : red);
    d.part();
    d.polygon({{8, 38}, {100, 38}, {88, 92}, {20, 92}}, tan, 5).depth(6);
    for (double y : {54.0, 72.0}) d.line_to({16, y}, {92, y}, 2, bark).detail();
}

// The trunk's bark; knots look out of it
void trunk(Drawing& d, const Moment&) {
    d.box(0, 0, 192, 320, wood).depth(22);
    for (double x : {34.0, 78.0, 118.0, 160.0})
        d.stroke(curve({{x, 0}, {x + 12, 110}, {x - 10, 210}, {x, 320}}), {3, 3}, mix(wood, ink, 0.35))
            .detail();
    // The knot is drawn over the lines of the bark, so they seem to run around behind it.
    d.part();
    d.ellipse({100, 150}, 30, 40, ink);
    for (double x : {90.0, 112.0}) d.circle({x, 146}, 6, lemon).flat();
}

void crown(Drawing& d, const Moment&) {
    for (int i = 0; i < 21; ++i) {
        // Eleven balls of leaves in the lower row and ten in the upper, set off by 40. The upper
        // row is raised by high, which is largest near the middle, so the crown is rounded.
        const double x = 110 + i % 11 * 80.0 + i / 11 * 40, high = 60 - std::abs(x - 512) * 0.1;
        // The remainder gives an uneven height that is the same each time it is drawn. Ball 16 has
        // x = 110 + 400 + 40 = 550, high = 56.2 and remainder 14, so y = 200 - 56.2 - 14 = 129.8.
        d.circle({x, 200 - i / 11 * high - i * 29 % 30}, 88 - i / 11 * 10.0,
                 i % 3 ? pumpkin : mix(pumpkin, red, 0.3))
            .depth(14);
    }
    // Multiplying by 47 and keeping the remainder strews the apples between 140 and 239 without
    // any chance in it.
    for (int i = 0; i < 16; ++i) d.circle({90.0 + i * 56, 140.0 + i * 47 % 100}, 11, red).detail();
}

const Table<Motif> pictures{{"autumn_barnfront", barn, 640, 448},
                            {"autumn_scarecrow", scarecrow, 128, 192},
                            {"autumn_haybale", hay_bale, 128, 128},
                            {"autumn_pumpkinheap", pumpkins, 160, 96},
                            {"autumn_cheesewheels", cheese_wheels, 128, 152},
                            {"autumn_pinboard", score_board, 192, 224},
                            {"autumn_ciderpress", cider_press, 224, 208},
                            {"autumn_applebasket", apple_basket, 108, 96},
                            {"autumn_trunkbark", trunk, 192, 320},
                            {"autumn_treecrown", crown, 1024, 320}};

}  // namespace

}  // namespace art
