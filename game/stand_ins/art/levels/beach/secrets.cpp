/*
 * Draws the signs, creatures and buildings of several small scenes: a queue for a slide, a
 * deckchair, a ducking duck, a castle owned by a bank and a volleyball game. In those that change,
 * the frame picks words or looks, progress moves a pose from start to end, and a wave makes things
 * sway or bob. Parts that move together hang on one shared point, such as a head or a duck, so
 * moving that point moves them all. Two functions shift the whole drawing with a placement and
 * take it back before they end.
 */
#include <array>
#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Behind the beach: a queue for a slide, a deckchair to slide down, and a game whose ball is you
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// Measures who wants to go on the slide. The line lies at the right edge of his picture.
void measure(Drawing& d, const Moment& m) {
    constexpr std::array says{"BE THIS TALL!", "NOT THAT TALL!", "THIS TALL!"};
    // Heights from the top of the picture, so 64 is the tallest demand and 288 the lowest. Words
    // and lines are paired by frame, which has to be 0, 1 or 2.
    constexpr std::array lines{256.0, 288.0, 64.0};
    const double line = lines[std::size_t(m.frame)], edge = m.width - 32;
    const Point crab{190, 226};
    // Five legs, the middle one straight. The feet are 34 apart and the hips 22, so the legs
    // spread more the further out they are. The legs and arms come before the body, which hides
    // where they join it.
    for (int leg = -2; leg < 3; ++leg)
        d.line_to(crab + Point{leg * 22.0, 30}, crab + Point{leg * 34.0, 92}, 7, brick);
    d.line_to(crab + Point{-60, 0}, crab + Point{-100, -50}, 8, brick);
    d.circle(crab + Point{-104, -62}, 24, red).depth(6);
    // The arm ends at the line's height, so the claw goes up and down with the arrow it holds.
    d.line_to(crab + Point{60, 0}, {edge - 50, line + 4}, 8, brick);
    d.circle({edge - 46, line}, 24, red).depth(6);
    d.part();
    d.ellipse(crab, 76, 48, red).depth(13);
    d.part();
    paint_eyes(d, crab + Point{0, -44}, 24, 18, {-1, 0.6});
    d.stroke(curve({crab + Point{-20, 8}, crab + Point{0, 18}, crab + Point{20, 8}}), {4}, ink).detail();
    d.part();
    // The tip touches the right edge of the picture exactly at the line's height; the shaft is 14
    // thick and the head 40.
    d.polygon({{edge - 30, line - 7},
               {edge, line - 7},
               {edge, line - 20},
               {m.width, line},
               {edge, line + 20},
               {edge, line + 7},
               {edge - 30, line + 7}},
              lemon, 2)
        .depth(3);
    paint_speech(d, says[std::size_t(m.frame)], {20, 76}, 24, crab + Point{-14, -66});
}

// To who has been measured, and sent back
void verdict(Drawing& d, const Moment& m) {
    // Frame 0 stays silent. One function serves both names in the table, and what doesn't say tall
    // counts as too small.
    if (m.frame) paint_speech(d, m.says("tall") ? "TOO TALL!" : "TOO SMALL!", {4, 28}, 24, {110, 4});
}

// Two children, who have been at it all day: there is room for a third.
void long_coat(Drawing& d, const Moment& m) {
    // The sway fades downwards: head and shoulders take all of it, the buttons half, and the hem
    // and the lower pair of eyes none. So the upper child rocks while the one below stands still.
    const double sway = 3 * m.wave(), middle = m.width / 2;
    for (const double side : {-14.0, 14.0}) d.line_to({middle + side, 108}, {middle + side, 124}, 7, skin);
    d.part();
    d.polygon({{middle - 20 + sway, 42}, {middle + 20 + sway, 42}, {middle + 34, 114}, {middle - 34, 114}},
              tan, 6)
        .depth(8);
    for (const double y : {58.0, 96.0}) d.circle({middle + sway / 2, y}, 4, bark).detail();
    d.box(middle - 14, 70, middle + 14, 86, ink, 5).detail();
    paint_eyes(d, {middle, 78}, 7, 5, {0, 0});
    d.part();
    d.circle({middle + sway, 26}, 18, skin).depth(4);
    paint_eyes(d, {middle + sway, 22}, 7, 6, {-1, 0});
    d.stroke(curve({{middle - 12 + sway, 34}, {middle + sway, 30}, {middle + 12 + sway, 34}}), {4}, bark)
        .detail();
    d.box(middle - 22 + sway, 4, middle + 22 + sway, 12, cocoa, 3).flat();
}

// What all of them queue for
void tiny_slide(Drawing& d, const Moment& m) {
    d.line_to({70, 40}, {70, 158}, 5, bark);
    d.part();
    d.box(4, 6, 316, 84, sea, 10).depth(6);
    paint_centred(d, "WORLD'S BIGGEST", {160, 18}, 22, white);
    paint_centred(d, "WATER SLIDE", {160, 50}, 22, lemon);
    d.part();
    d.stroke({{184, 158}, {196, 161}, {254, 190}, {272, 192}}, {8, 8, 8, 8}, red).depth(3);
    d.line_to({198, 158}, {252, 185}, 3, ice).detail();
    d.part();
    // Body, head, beak, eye and the point of the speech are all measured from here, so they bob as
    // one while the slide stays put.
    const Point duck{288, 174 + 2 * m.wave()};
    d.ellipse(duck, 18, 12, lemon).depth(4);
    d.circle(duck + Point{14, -14}, 10, lemon).depth(3);
    footing(d, {duck + Point{22, -16}, duck + Point{34, -12}, duck + Point{22, -9}}, orange, 1).flat();
    d.circle(duck + Point{16, -17}, 2, ink).detail();
    paint_speech(d, "WHEE.", {214, 94}, 18, duck + Point{12, -26});
}

// One slides down its cloth: a flat top, and one cell down for two along.
void deck_cloth(Drawing& d, const Moment&) {
    d.outline = 3;
    // After the flat top from 4 to 9, the edge falls 14.3 cells over 28.6. The lower edge follows
    // 1.8 cells below, so the cloth is equally thick all the way down.
    const Shape& cloth = footing(d,
                                 {at(0, 2), at(4, 0), at(9, 0), at(37.6, 14.3), at(37.6, 16.1), at(9, 1.8),
                                  at(4, 1.8), at(0, 3.8)},
                                 white, 3)
                             .depth(6);
    // Stripes are two cells wide with two white cells between them. i goes up in twos, so i % 4
    // switches the colour: 0 to 2 is honey, 4 to 6 is red. They reach above and below the cloth,
    // and on(cloth) ties them to it.
    for (int i = 0; i < 19; i += 2)
        d.polygon({at(i * 2.0, -2), at(i * 2.0 + 2, -2), at(i * 2.0 + 2, 17), at(i * 2.0, 17)},
                  i % 4 ? red : honey)
            .detail()
            .on(cloth);
    for (double x : {7.0, 20.0, 33.0}) {
        d.part();
        // Starts at the cloth's lower edge: for x = 20 that is 1.8 + 5.5 = 7.3. The first leg
        // stands below the flat part, where the slope's sum doesn't hold.
        d.line_to(at(x, x < 9 ? 1.6 : 1.8 + (x - 9) / 2), at(x + 2, 17), 9, tan);
    }
}

void jump_board(Drawing& d, const Moment& m) {
    d.line_to({64, 70}, {64, 158}, 5, bark);
    d.part();
    // From here on (0, 0) is the middle of the board, so it turns about its own centre. The post
    // is drawn before this and stays upright. Frame 0 hangs askew; any other frame is larger, red
    // and straight.
    d.place = Placement{}.at({64, 48}).turned(m.frame ? 0 : 7 - 14 * scatter(m.frame));
    d.box(-58, m.frame ? -46 : -26, 58, m.frame ? 40 : 24, m.frame ? red : cream, 8).depth(5);
    paint_centred(d, "JUMP", {0, m.frame ? -34.0 : -12.0}, m.frame ? 30 : 22, m.frame ? white : slate);
    if (m.frame) paint_centred(d, "REALLY", {0, 8}, 18, lemon);
    d.place = {};
}

// Half its size: an order, or a name? It takes it for an order.
void ducking_duck(Drawing& d, const Moment& m) {
    d.outline = 4;
    const double down = m.progress;
    // progress runs from 0, upright, to 1, ducked. Halfway the head is at (198, 106). The chest
    // doesn't move, so the neck bends between the two.
    const Point head = blend({210, 52}, {186, 160}, down), chest{232, 170};
    d.stroke(curve({head, blend({240, 100}, {206, 168}, down), chest}), {34, 32, 44}, lemon).depth(10);
    d.part();
    d.blob({{180, 168}, {214, 134}, {300, 140}, {352, 138}, {410, 96}, {404, 178}, {372, 220}, {222, 220}},
           lemon)
        .depth(16);
    d.part();
    d.circle(head, 42, lemon).depth(9);
    d.polygon({head + Point{-34, -8}, head + Point{-78, 8}, head + Point{-32, 18}}, orange, 5).depth(4);
    // The eyes close for the last part of the way down.
    if (down < 0.7)
        paint_eyes(d, head + Point{-14, -14}, 22, 16, {-1, 0.6});
    else
        for (const double x : {-26.0, -2.0})
            d.stroke(curve({head + Point{x - 8, -16}, head + Point{x, -10}, head + Point{x + 8, -16}}), {3},
                     ink)
                .detail();
    d.part();  // over its head, if need be
    const Point wing = blend({300, 170}, {252, 140}, down);
    // The wing is drawn after the head so that it can cover it. While it moves up and forward it
    // turns from 8 to -14, which is -3 at the halfway point.
    d.ellipse(wing, 62, 26, honey, std::lerp(8, -14, down)).depth(8);
    d.part();
    d.line_to({56, 90}, {56, 222}, 6, bark);
    d.part();
    d.box(6, 62, 108, 112, cream, 8).depth(5);
    paint_centred(d, "DUCK", {57, 74}, 28, brick);
}

// To whoever took one of the other boards for it
void lifeguard_tower(Drawing& d, const Moment& m) {
    // Moves the tower down by 60 to leave room for the speech above it.
    d.place = Placement{}.at({0, 60});
    for (const double x : {14.0, 170.0}) d.line_to({x, 140}, {x + (x < 90 ? -6 : 6), 322}, 6, tan);
    d.line_to({12, 240}, {172, 240}, 4, tan);
    d.part();
    d.box(0, 132, 192, 146, red, 4).depth(4);
    d.part();
    d.blob({{20, 132}, {24, 84}, {50, 62}, {76, 84}, {82, 132}}, slate).depth(10);  // a seal
    d.part();
    d.circle({50, 58}, 28, slate).depth(7);
    d.ellipse({60, 68}, 15, 10, lit(slate, 0.4)).flat();
    d.circle({68, 62}, 5, ink).flat();
    paint_eyes(d, {54, 48}, 16, 12, {1, 0.5});
    d.box(24, 26, 72, 36, red, 4).depth(3);
    // Has to come before the speech, whose numbers count from the picture's own corner: its point
    // at y = 112 is at 52 in the tower's numbers.
    d.place = {};
    if (m.frame) paint_speech(d, "I SAID REALLY!", {70, 6}, 26, {82, 112});
}

// Three walls to run through, and it is paid off.
void mortgaged_castle(Drawing& d, const Moment& m) {
    constexpr Color sand = rgb(238, 196, 110);
    d.outline = 3;
    for (const double x : {1.0, 10.0, 19.0, 27.0}) {
        // A smaller top is a taller tower, so the two in the middle stand 1.8 cells above the
        // outer ones. The comparison is exact, because x comes straight from the list.
        const double top = x == 10 || x == 19 ? 3.6 : 5.4;
        d.part();
        d.box(x * cell, top * cell, (x + 5) * cell, 10 * cell, sand, 6).depth(16);
        // Three battlements, each one cell wide and 1.8 apart, from x + 0.2 to x + 4.8. They reach
        // 0.4 cells down into the tower, so no gap shows between them.
        for (int k = 0; k < 3; ++k)
            d.box((x + 0.2 + 1.8 * k) * cell, (top - 0.9) * cell, (x + 1.2 + 1.8 * k) * cell,
                  (top + 0.4) * cell, sand, 3)
                .flat();
        d.box((x + 2) * cell, (top + 0.8) * cell, (x + 3) * cell, (top + 2.2) * cell, shaded(sand, 0.5), 15)
            .detail();
    }
    d.part();
    // Starts at 8 while the towers go down to 10, so the wall covers their feet.
    d.box(0, 8 * cell, m.width, 12 * cell, sand, 5).depth(14);
    d.box(30 * cell, 11 * cell, m.width, m.height, sand, 5).depth(14);
    constexpr std::string_view instalments[] = {"1 OF 3", "2 OF 3", "PAID"};
    for (int i = 0; i < 3; ++i) {
        // The notes are centred at 5, 13 and 21 cells. Their places are part of the drawing and
        // don't depend on the moment.
        const double middle = (5.0 + i * 8) * cell;
        d.part();
        d.box(middle - 68, 9 * cell, middle + 68, 11 * cell, cream, 5).depth(4);
        paint_centred(d, instalments[i], {middle, 9.5 * cell}, 27, i == 2 ? leaf : brick);
    }
    d.part();
    d.box(12.6 * cell, 5.2 * cell, 21.4 * cell, 8 * cell, cream, 5).depth(5);
    paint_centred(d, "PROPERTY", {17 * cell, 5.6 * cell}, 24, ink);
    paint_centred(d, "OF A BANK", {17 * cell, 6.8 * cell}, 24, red);
}

void sand_piece(Drawing& d, const Moment& m) {
    constexpr Color sand = rgb(246, 212, 132);
    d.box(1, 1, m.width - 1, m.height - 1, sand, 6).depth(8);
    // Two different scatter values, one across and one down, keep the grains from falling into a
    // line.
    for (int i = 0; i < 12; ++i)
        d.circle({m.width * scatter(i), m.height * scatter(i, 3)}, 2, shaded(sand, 0.25)).detail();
}

// Half its size: two crabs, a net, and no ball yet
void volley_net(Drawing& d, const Moment&) {
    d.outline = 4;
    for (double x : {500.0, 588.0}) d.line_to({x, 130}, {x, 670}, 7, tan);
    d.part();
    d.box(500, 140, 588, 380, white).see_through(0.25).detail();
    // Both loops include their last step, so the lines close the net at its edges: 140 + 6 * 40 =
    // 380 and 500 + 4 * 22 = 588.
    for (int i = 0; i <= 6; ++i) d.line_to({500, 140.0 + i * 40}, {588, 140.0 + i * 40}, 2, white).detail();
    for (int i = 0; i <= 4; ++i) d.line_to({500.0 + i * 22, 140}, {500.0 + i * 22, 380}, 2, white).detail();
    for (double side : {-1.0, 1.0}) {
        // The net's middle is at 544, so the crabs stand at 214 and 874.
        const Point crab{544 + side * 330, 560};
        d.part();
        for (int leg = -2; leg < 3; ++leg)
            d.line_to(crab + Point{leg * 42.0, 40}, crab + Point{leg * 62.0, 108}, 8, brick);
        for (double arm : {-1.0, 1.0}) {
            d.line_to(crab + Point{arm * 100, -10}, crab + Point{arm * 140, -120}, 11, brick);
            d.circle(crab + Point{arm * 146, -146}, 36, red).depth(8);
        }
        d.part();
        d.ellipse(crab, 128, 74, red).depth(18);
        d.part();
        // -side turns both pairs of eyes towards the net, and the negative second number turns
        // them up.
        paint_eyes(d, crab + Point{0, -62}, 40, 28, {-side * 0.6, -0.9});
        d.stroke(curve({crab + Point{-26, -22}, crab + Point{0, -10}, crab + Point{26, -22}}), {5}, ink)
            .detail();
        paint_centred(d, side < 0 ? "YOU ARE" : "KEEP IT", crab + Point{0, 4}, 24, white);
        paint_centred(d, side < 0 ? "THE BALL" : "UP!", crab + Point{0, 34}, 24, lemon);
    }
    d.part();
    d.box(400, 40, 688, 104, night, 12).depth(6);
    paint_centred(d, "THREE TOUCHES", {544, 58}, 24, lemon);
}

// Both claws together, and up with whoever lands on them
void setter(Drawing& d, const Moment& m) {
    const Point crab{m.width / 2, m.height - 36};
    for (int leg = -2; leg < 3; ++leg)
        d.line_to(crab + Point{leg * 16.0, 12}, crab + Point{leg * 24.0, 34}, 4, brick);
    d.part();
    d.ellipse(crab, 50, 26, red).depth(9);
    paint_eyes(d, crab + Point{0, -20}, 15, 11, {0, -0.9});
    for (const double side : {-1.0, 1.0}) {
        // With progress the claws go from 16 to 26 away from the middle and from 46 to 76 above
        // the crab; halfway that is 21 and 61. At rest, two claws of 14 leave a gap of 4. The
        // elbows stay where they are, so the forearms stretch.
        const Point claw = crab + Point{side * (16 + 10 * m.progress), -46 - 30 * m.progress};
        d.part();
        d.stroke({crab + Point{side * 42, -6}, crab + Point{side * 62, -30}, claw}, {6, 6, 5}, brick);
        d.circle(claw, 14, red).depth(5);
    }
}

// Somebody counts them.
void touch(Drawing& d, const Moment& m) {
    // Frame 0 draws nothing. Whatever says neither one nor two is shown as the third touch.
    if (m.frame)
        paint_speech(d, m.says("one") ? "ONE!" : m.says("two") ? "TWO!" : "THREE!", {6, 6}, 34, {30, 92});
}

// Where an entry has two numbers, the function's coordinates are fitted to them as width and
// height: the post of jump_board ends at 158 of 160 and the poles of volley_net at 670 of 672. A
// change to one needs a change to the other.
const Table<Motif> pictures{
    {"beach_mortgagedcastle", mortgaged_castle},
    {"beach_sandpiece", sand_piece},
    {"beach_measure", measure},
    {"beach_toosmall beach_tootall", verdict},
    {"beach_longcoat", long_coat},
    {"beach_tinyslide", tiny_slide},
    {"beach_deckcloth", deck_cloth, 1216, 544},
    {"beach_jumpboard", jump_board, 128, 160},
    {"beach_duckduck", ducking_duck, 448, 224},
    {"beach_lifeguardtower", lifeguard_tower},
    {"beach_volleynet", volley_net, 1088, 672},
    {"beach_touch", touch},
    {"beach_setter", setter},
};

}  // namespace

}  // namespace art
