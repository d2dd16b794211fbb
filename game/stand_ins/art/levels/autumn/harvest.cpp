/*
 * Draws autumn props, one function to each, in the coordinates of the picture size that stands
 * beside it in the table at the end. Shapes are laid from back to front, so the order of calls
 * decides what covers what. Only the scarecrow and the score board change with the moment, one by
 * its wave, the other by its frame.
 */
#include "game/stand_ins/art/motif.h"

// What the harvest leaves standing around
namespace art {

namespace {

constexpr Color hay = rgb(240, 200, 92), pumpkin = rgb(240, 134, 42), wood = rgb(138, 88, 56);

void scarecrow(Drawing& d, const Moment& m) {
    const double swing = m.wave() * 4;
    d.line_to({64, 70}, {64, 190}, 6, wood);
    // The ends move in opposite directions, so the arms tilt about the post and do not slide.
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
    // Discs from radius 46 down to 11, dark and light by turns, each leave a ring of 7 of the one
    // before. They have to go from large to small.
    for (int i = 0; i < 6; ++i) d.circle({64, 64}, 46.0 - i * 7, i % 2 ? hay : mix(hay, bark, 0.35)).detail();
}

void pumpkins(Drawing& d, const Moment&) {
    d.box(17, 10, 143, 92, wood, 2).depth(6);  // the crate that they came in
    for (double y : {36.0, 62.0}) d.line_to({20, y}, {140, y}, 2, shaded(wood)).detail();
    for (Point at : {Point{38, 66}, {118, 66}, {78, 44}}) {
        d.part();
        d.ellipse(at, 34, 27, pumpkin).depth(6);
        for (double x : {-14.0, 14.0})
            d.line_to({at.x + x, at.y - 18}, {at.x + x, at.y + 18}, 2, rust).detail();
        d.line_to({at.x, at.y - 26}, {at.x + 5, at.y - 38}, 4, moss);
    }
}

// Ten lamps, one for each who stands
void score_board(Drawing& d, const Moment& m) {
    for (double x : {30.0, 162.0}) d.line_to({x, 90}, {x, 222}, 6, wood);
    d.part();
    d.box(4, 4, 188, 112, night, 8).depth(6);
    // pin counts on through the rows of 4, 3, 2 and 1, and each frame turns three more lamps to
    // grape: frame 2 leaves four lemon ones, frame 4 none.
    for (int row = 0, pin = 0; row < 4; ++row)
        for (int i = 0; i < 4 - row; ++i, ++pin)
            d.circle({48.0 + row * 16 + i * 32, 26.0 + row * 22}, 8, pin < m.frame * 3 ? grape : lemon)
                .detail();
}

void apple_basket(Drawing& d, const Moment&) {
    // The two apples above 20 are green. The basket follows and hides the lower part of the front
    // ones.
    for (Point at : {Point{30, 34}, {54, 26}, {78, 34}, {42, 18}, {66, 16}})
        d.circle(at, 14, at.y < 20 ? leaf : red);
    d.part();
    d.polygon({{8, 38}, {100, 38}, {88, 92}, {20, 92}}, tan, 5).depth(6);
    for (double y : {54.0, 72.0}) d.line_to({16, y}, {92, y}, 2, bark).detail();
}

const Table<Motif> pictures{
    {"autumn_scarecrow", scarecrow, 128, 192},     {"autumn_haybale", hay_bale, 128, 128},
    {"autumn_pumpkinheap", pumpkins, 160, 96},     {"autumn_pinboard", score_board, 192, 224},
    {"autumn_applebasket", apple_basket, 108, 96},
};

}  // namespace

}  // namespace art
