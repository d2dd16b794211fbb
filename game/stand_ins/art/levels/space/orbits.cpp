/*
 * Draws the things a planet uses against a runner, with a giant eye, a ball of dust and a star to
 * go with them. The telescope and the vacuum cleaner are laid out in scene coordinates through an
 * InRoom, and show a dark passage inside a painted wall. The smaller pictures are measured from
 * their own middle or edges. Each function stands alone and is reached by its name in the table;
 * eye and star move with the wave of the Moment, the rest hold still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What a planet fetches against whoever keeps running round it: a telescope, a house of cards, a vacuum
// cleaner
namespace art {

namespace {

using half::InRoom;

constexpr Color brass = rgb(206, 150, 62), dark = rgb(28, 24, 52), crust = rgb(150, 92, 170),
                hose = rgb(86, 160, 176), bag = rgb(206, 172, 128), lint = rgb(150, 140, 158);

void telescope(Drawing& d, const Moment&) {
    constexpr InRoom in{129, 65};
    d.part();  // the eye that it is for
    d.stroke(in({{184, 88}, {186.5, 83}, {183, 77}}), {16, 13, 12}, crust).depth(6);
    d.part();
    // White, iris and pupil are centred at 182, 180.6 and 180, so the eye looks left, into the
    // narrow end.
    d.circle(in(182, 76), 46, cream).depth(8);
    d.circle(in(180.6, 76), 22, moss).detail();
    d.circle(in(180, 76), 12, ink).detail();
    // One piece of the tube, in scene units: its two ends across, then from top to bottom the
    // outer edge, the ceiling and floor of the passage, and the outer edge again.
    struct Barrel {
        double from, to, top, ceiling, floor, bottom;
    };
    // From the eyepiece to the wide end. Each piece starts where its neighbour ends, at 164 and
    // 148, so a change of one end needs the same change next door.
    for (const Barrel& each : {Barrel{164, 176, 72, 74, 79, 81}, Barrel{148, 164, 69, 71, 81, 83},
                               Barrel{131, 148, 66, 68, 86, 87}}) {
        d.part();
        in.box(d, each.from, each.top, each.to, each.bottom, brass, 4).depth(10);
        in.box(d, each.from, each.ceiling, each.to, each.floor, dark, 0).flat();
        // A ring at each end of the piece, in two halves, above the ceiling and below the floor.
        // The dark passage between them stays clear.
        for (const double x : {each.from, each.to - 1.4}) {
            d.part();
            in.box(d, x, each.top, x + 1.4, each.ceiling, lit(brass, 0.3), 4).depth(4);
            in.box(d, x, each.floor, x + 1.4, each.bottom, lit(brass, 0.3), 4).depth(4);
        }
    }
    d.part();
    // A small ramp from the middle floor at 81 up to the narrow one at 79.
    d.polygon(in({{160, 81}, {164, 79}, {164, 82}, {160, 82}}), brass, 1).flat();
    d.part();  // its screw, which is a step for who is on foot
    // Its top at 83 splits the rise from the wide floor at 86 to the middle one at 81 into steps
    // of 3 and 2.
    const Shape& screw = in.box(d, 144, 83, 148, 86, lit(brass, 0.3), 4).depth(5);
    for (int i = 0; i < 5; ++i)
        in.box(d, 144.5 + i * 0.7, 83, 144.8 + i * 0.7, 86, shaded(brass, 0.2), 0).detail().on(screw);
    paint_text(d, "NOSEY MK II", in(150, 83.4), 30, brass);
}

// It is as large as the lens that it looks through.
void looks(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.part();
    d.ellipse(middle, m.width / 2 - 6, m.height / 2 - 8, cream).depth(10);
    // Nine veins, 40 degrees apart, run inwards from 122 and stop at uneven depths. These lengths
    // are fixed and don't follow the width and height as the white does.
    for (int i = 0; i < 9; ++i) {
        const Point way = towards(i * 40 + 12);
        d.line_to(middle + way * 122, middle + way * (96 - 18 * scatter(i)), 2.4, red).detail();
    }
    // Spokes, pupil and glint are all measured from this point, so the whole iris wanders as one.
    const Point iris = middle + Point{-26 + 6 * m.wave(), 8 * m.wave(1, 0.25)};
    d.part();
    d.circle(iris, 76, moss).depth(5);
    // Spokes stand 15 degrees apart, 24 for the full circle, and reach from 46 to 70. That keeps
    // them between the pupil, about 40, and the rim at 76.
    for (int i = 0; i < 24; ++i)
        d.line_to(iris + towards(i * 15) * 46, iris + towards(i * 15) * 70, 2, lit(moss, 0.35)).detail();
    d.circle(iris, 40 + 3 * m.wave(2), ink).detail();
    d.circle(iris + Point{-18, -22}, 13, cream).detail();
}

void cards(Drawing& d, const Moment&) {
    constexpr double wide = 128, high = 128;
    // Everything below is drawn on a square of 128 and shown at half size, on top of the placement
    // that is already there.
    d.place = d.place.scaled(0.5, 0.5);
    for (const bool left : {true, false}) {
        // One set of numbers serves both cards, measured from the left edge or from the right: 63
        // stays 63 or becomes 65, so the two tops almost meet at the middle, 64.
        const auto x = [&](double from_edge) { return left ? from_edge : wide - from_edge; };
        d.part();
        const Shape& card =
            d.polygon({{x(2), high - 2}, {x(36), high - 2}, {x(63), 12}, {x(38), 12}}, cream, 3).depth(4);
        for (int i = 0; i < 4; ++i) {
            // Pips climb 26 at a time and move 8.6 inwards, along the lean of the card: 108, 82,
            // 56 and 30.
            const double y = high - 20 - i * 26.0;
            const Point pip{x(24 + i * 8.6), y};
            d.polygon({pip + Point{0, -10}, pip + Point{7, 0}, pip + Point{0, 10}, pip + Point{-7, 0}},
                      left ? red : ink, 1)
                .detail()
                .on(card);
        }
    }
    d.part();
    // A card laid flat across the top. It comes last and covers the upper ends of the leaning
    // pair, at 12.
    d.box(1, 1, wide - 1, 13, lit(red, 0.1), 3).depth(3);
}

void vacuum(Drawing& d, const Moment&) {
    constexpr InRoom in{123, 1};
    d.part();  // the bag
    in.box(d, 168, 1.2, 191, 25, bag, 40).depth(14);
    in.box(d, 171, 5.8, 191, 24, shaded(bag, 0.45), 16).flat();
    paint_text(d, "FULL", in(173.4, 8), 46, bag);
    d.part();  // the hose
    const Shape& ribbed = footing(d,
                                  in({{134, 19},
                                      {142, 19},
                                      {149, 15.2},
                                      {153, 15.2},
                                      {164, 19},
                                      {172, 15.4},
                                      {172, 29},
                                      {164, 33},
                                      {162, 33},
                                      {154, 29},
                                      {150, 29},
                                      {140, 34},
                                      {134, 34}}),
                                  hose, 4)
                              .depth(10);
    // Ribs are drawn straight from 15 to 34, the whole height of the hose, though it bends.
    // on(ribbed) ties them to its outline.
    for (int i = 0; i < 24; ++i) {
        const double x = 135 + i * 1.5;
        d.line_to(in(x, 15), in(x, 34), 3, shaded(hose, 0.3)).detail().on(ribbed);
    }
    d.part();
    // The passage follows the bends of the hose about 3 inside its wall: 19 and 33 outside become
    // 22 and 30 here. A bend that is moved has to move in both lists.
    footing(d,
            in({{124, 22},
                {142, 22},
                {150, 18},
                {152, 18},
                {164, 22},
                {173, 17.6},
                {173, 25.5},
                {164, 30},
                {162, 30},
                {154, 26},
                {150, 26},
                {134, 34},
                {124, 34}}),
            dark, 0)
        .flat();
    d.part();  // its nozzle, and the hand that holds it
    footing(d, in({{124, 19}, {128, 17}, {143, 17}, {146, 19}, {146, 22}, {124, 22}}), red, 8).depth(10);
    d.part();
    in.box(d, 124, 0, 128, 16, crust, 6).depth(8);
    in.box(d, 123.8, 11, 128.2, 12.4, rose, 4).flat();
    // Four fingers, each 1 wide, exactly fill the width of the arm, 124 to 128.
    for (int finger = 0; finger < 4; ++finger) {
        d.part();
        in.box(d, 124 + finger, 14, 125 + finger, 21, lit(crust, 0.15), 7).depth(3);
    }
    paint_text(d, "SPACE IS", in(127, 23), 40, cream);
    paint_text(d, "A VACUUM", in(127, 26), 40, cream);
    // The start drops 1.5 from one line to the next but the end only 1.4, so the lines draw
    // together to the right: the first slants down by 0.3, the last up by 0.3.
    for (int i = 0; i < 7; ++i)  // what it draws in
        d.line_to(in(125 + 3 * scatter(i), 23.5 + i * 1.5), in(130 + 3 * scatter(i), 23.8 + i * 1.4), 2, ice)
            .detail()
            .see_through(0.5);
}

void dust(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.part();
    // Twelve lumps in a ring, 30 degrees apart and close enough to overlap. The disc of 24 painted
    // next fills the middle and leaves a bumpy rim.
    for (int i = 0; i < 12; ++i) d.circle(middle + towards(i * 30) * 19, 11, lint).flat();
    d.circle(middle, 24, lit(lint, 0.12)).flat();
    for (const double side : {-9.0, 9.0}) {
        d.circle(middle + Point{side, -3}, 6, cream).flat();
        d.circle(middle + Point{side - 2, -3}, 2.6, ink).detail();
    }
}

// Round the head of whoever has bumped it
void star(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2 + 2};
    const double turn = 8 * m.wave();
    std::vector<Point> corners;
    // Ten corners, 36 degrees apart, lie by turns 30 and 16 from the middle, which makes five
    // points. Only the corners rock with turn; the eyes stay put.
    for (int i = 0; i < 10; ++i) corners.push_back(middle + towards(90 + turn + i * 36) * (i % 2 ? 16 : 30));
    d.part();
    d.polygon(corners, lemon, 3).depth(5);
    for (const double side : {-6.0, 6.0}) d.circle(middle + Point{side, -2}, 2.8, ink).detail();
}

const Table<Motif> pictures{{"spaceplanet_telescope", telescope}, {"spaceplanet_looks", looks},
                            {"spaceplanet_cards", cards},         {"spaceplanet_vacuum", vacuum},
                            {"spaceplanet_dust", dust},           {"spaceplanet_star", star}};

}  // namespace

}  // namespace art
