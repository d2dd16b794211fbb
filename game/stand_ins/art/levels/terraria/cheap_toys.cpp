/*
 * Paints cheap toys and what they came in: labels, beads, boxes, battery slots, towers, a board
 * game with its snake and ladder, bricks and a railway. The table at the end ties names to
 * functions, and some functions serve two names. Variants come from the moment: its frame picks a
 * colour, a number, a word or a shape, and says() picks a state such as "wrong", "ramp" or
 * "awake". Nothing is kept between calls, so a picture depends only on the moment it is given.
 */
#include <algorithm>
#include <array>
#include <string>
#include <string_view>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Toys in the jar were cheap, and a label on each says why: what holds them together isn't included.
namespace art {

namespace {

// Beads and bricks both step through these by frame. For bricks the same frame also picks the
// shape, so reordering the colours repaints the shapes.
constexpr Color card = rgb(250, 240, 214),
                lacquer[] = {rgb(236, 92, 92), rgb(250, 190, 70), rgb(96, 196, 150), rgb(96, 164, 236),
                             rgb(206, 126, 214)};

// A label takes its word by frame modulo the size of this list, so words can be added without
// touching label().
constexpr std::array missing{"WALLS",     "TRAIN", "STRINGS", "WIRES",  "HAMSTER", "DICE",
                             "BATTERIES", "SEA",   "EXIT",    "STAIRS", "FLOOR"};

void label(Drawing& d, const Moment& m) {
    // The string is drawn before the card, which then hides its lower end at {34, 70}.
    d.stroke(curve({{34, 70}, {18, 40}, {40, 4}}), {2}, cocoa);
    d.part();
    d.polygon({{16, 70}, {50, 26}, {306, 26}, {306, 146}, {50, 146}, {16, 112}}, card, 10).depth(8);
    d.circle({40, 90}, 8, cocoa).flat();
    const std::string_view what = missing[m.frame % missing.size()];
    // Words are centred on 178, the middle between 50 and 306, which leaves out the pointed end
    // with the hole. HAMSTER has seven letters and keeps size 42, while BATTERIES has nine and
    // shrinks to 35.
    paint_centred(d, what, {178, 38}, what.size() > 7 ? 35 : 42, red);
    paint_centred(d, "NOT INCLUDED", {178, 98}, 24, ink);
}

// It rings as high as its number.
void bead(Drawing& d, const Moment& m) {
    // Colours repeat after five beads, while the number goes on: frames 0 and 5 look the same but
    // read 1 and 6.
    const Color color = lacquer[m.frame % std::size(lacquer)];
    d.outline = 3;
    const Shape& ball = d.polygon({{2, 40},
                                   {14, 12},
                                   {40, 2},
                                   {216, 2},
                                   {242, 12},
                                   {254, 40},
                                   {254, 126},
                                   {236, 166},
                                   {196, 189},
                                   {60, 189},
                                   {20, 166},
                                   {2, 126}},
                                  color, 6)
                            .depth(26);
    d.line_to({44, 22}, {200, 22}, 7, lit(color, 0.7)).detail().on(ball);
    // Both holes are centred right on the ball's left and right edges, so only their inner halves
    // lie on it.
    for (const double x : {2.0, 254.0}) d.ellipse({x, 92}, 13, 24, ink).detail().on(ball);  // for the wire
    paint_centred(d, std::to_string(m.frame + 1), {128, 50}, 94, cream);
}

// What everything came in is as large as a cliff. Its words stand where runners see them; at half its size.
struct Print {
    // The name is what the moment is asked for; only title and small are printed.
    std::string_view name, title, small;
    Color board;
};
constexpr std::array prints{Print{"live", "LIVE HERO", "FEED TWICE A DAY", rgb(190, 140, 96)},
                            Print{"upright", "THIS WAY UP", "DO NOT SHAKE", rgb(172, 122, 84)},
                            Print{"compost", "PLANT FOOD", "NOT FOR PETS", rgb(74, 132, 92)},
                            Print{"flakes", "FLAKES", "NOW WITH MORE FLAKES", rgb(206, 84, 88)}};

void packaging(Drawing& d, const Moment& m) {
    // Names are tried in the order of the list and the first match wins.
    const auto print = std::ranges::find_if(prints, [&](const Print& each) { return m.says(each.name); });
    const Color board = print->board;
    d.outline = 1.5;
    const Shape& side = d.box(0, 0, m.width, m.height, board, 0).depth(10);
    d.box(0, 0, m.width, 7, lit(board, 0.35)).detail().on(side);
    // One pair of lines for each full 420 of width, but at least one, as a narrow box would
    // otherwise stay blank. A width of 1300 gives three, centred at about 217, 650 and 1083.
    const int times = std::max(1, int(m.width / 420));
    for (int i = 0; i < times; ++i) {
        const double middle = m.width * (i + 0.5) / times;
        paint_centred(d, print->title, {middle, 24}, 40, cream);
        paint_centred(d, print->small, {middle, 78}, 15, lit(board, 0.6));
    }
    // These two get round holes to breathe through, the others get printed flecks.
    const bool aired = m.says("live") || m.says("upright");  // somebody had to breathe in there
    // Rows start at 118 to stay clear of the words. Flecks take their shift and tilt from their
    // place in the grid, which makes them look strewn without depending on the frame.
    for (double y = 118; y < m.height - 30; y += 74)
        for (double x = 36; x < m.width - 20; x += 74)
            if (aired)
                d.circle({x, y}, 12, shaded(board, 0.4)).detail().on(side);
            else
                d.ellipse({x + 40 * scatter(int(x), int(y)), y}, 22, 10, lit(board, 0.25),
                          180 * scatter(int(x + y)))
                    .detail()
                    .on(side);
}

// Where a battery would lie, if somebody had thought of it; at half its size. Who runs through it is one, and
// on the way home he lies the other way round.
void battery_slot(Drawing& d, const Moment& m) {
    const bool wrong = m.says("wrong"), back = m.frame == 1;
    const Color inside = wrong ? rgb(255, 188, 196) : rgb(255, 232, 168),
                mark = wrong ? red : rgb(206, 96, 60), rim = shaded(inside, 0.16);
    const double left = 70, right = m.width - 40, middle = m.height / 2;
    // The battery's knob sticks out on the left, or on the right on the way back. It reaches 4
    // under the slot, which is drawn over it, so no gap shows.
    d.box(back ? right - 4 : left - 24, middle - 26, back ? right + 26 : left + 4, middle + 26, rim, 6)
        .flat();
    const Shape& slot = d.box(left, 4, right, m.height - 4, inside, 16).flat();
    d.box(left + 8, 12, right - 8, 26, rim, 6).detail().on(slot);
    std::vector<Point> coil;  // the contact
    // Even steps touch the bottom and odd ones the top. The last lands at 61.2, short of the
    // slot's edge at 70.
    for (int i = 0; i <= 12; ++i) coil.push_back({6.0 + i * 4.6, i % 2 ? 16 : m.height - 16});
    if (!back) d.stroke(coil, {5}, steel).flat();
    // Going back swaps the poles and so does being wrong, so both at once cancel out. Neither or
    // both put the plus on the left, at 136; just one of them puts it on the right.
    const double plus = back != wrong ? right - 66 : left + 66,
                 minus = back != wrong ? left + 66 : right - 66;
    d.line_to({plus - 34, middle}, {plus + 34, middle}, 15, red).flat();
    d.line_to({plus, middle - 34}, {plus, middle + 34}, 15, red).detail();
    // The minus gets no upright, which is all that tells the shapes apart.
    d.line_to({minus - 34, middle}, {minus + 34, middle}, 15, ink).flat();
    const std::string_view words = wrong ? "WRONG WAY ROUND" : "THIS WAY ROUND";
    for (const double x : {462.0, 1200.0}) {  // on either side of what one slides below
        // Measured at 40, the same size as the words are painted in; the arrow's place depends on
        // the two agreeing.
        const double half_wide = text_width(words, 40) / 2;
        paint_centred(d, words, {x, middle - 20}, 40, mark);
        // The arrow starts 16 beyond the words and points away from them. With words 400 wide at
        // 1200, its foot is at 984 and its tip at 934, or at 1416 and 1466 on the way back.
        const double foot = back ? x + half_wide + 16 : x - half_wide - 16, tip = foot + (back ? 50 : -50);
        // Only the second words get an arrow, and none when it lies wrong.
        if (!wrong && x > 1000)
            d.polygon({{tip, middle}, {foot, middle - 32}, {foot, middle + 32}}, mark, 4).flat();
    }
}

// Each looks for the wall between itself and the next.
void tower(Drawing& d, const Moment& m) {
    // Heights in cells, below two cells of battlements. The tallest makes 16 cells, which is the
    // 512 given in the table, so a higher tower needs a taller picture.
    constexpr double storeys[] = {8, 11, 14, 9};
    constexpr Color plastic[] = {rgb(232, 120, 158), rgb(96, 176, 190), rgb(186, 128, 214),
                                 rgb(240, 164, 92)};
    // Colours and heights are picked by the same 4, so both lists must keep four entries.
    const Color color = plastic[m.frame % 4];
    const double top = 2 * cell, foot = top + storeys[m.frame % 4] * cell;
    d.outline = 3;
    // Battlements reach 20 below the top of the wall, which is drawn over their feet.
    for (double x = 6; x < 380; x += 78) d.box(x, 16, x + 50, top + 20, lit(color, 0.2), 8).depth(8);
    d.part();
    const Shape& wall = d.box(2, top, 382, foot - 1, color, 4).depth(20);
    for (double y = top + 26; y < foot; y += 48)
        for (double x = int(y / 48) % 2 ? 20 : 64; x < 330; x += 88)
            d.box(x, y, x + 60, y + 26, shaded(color, 0.1), 8).detail().on(wall);
    d.part();
    const double brow = top + 78;
    for (const double side : {-1.0, 1.0}) d.ellipse({192 + side * 62, brow + 14}, 44, 52, cream).depth(6);
    // The fourth tower looks left, the others look right.
    for (const double side : {-1.0, 1.0})
        d.ellipse({192 + side * 62 + (m.frame == 3 ? -18 : 18), brow + 24}, 17, 22, ink).detail();
    d.part();
    d.stroke(curve({{152, brow + 106}, {192, brow + 92}, {232, brow + 106}}), {6}, ink).detail();
    // One set of offsets, mirrored by the sign of side, gives both eyebrows.
    for (const double side : {-1.0, 1.0})
        d.stroke(
             curve(
                 {{192 + side * 26, brow - 54}, {192 + side * 66, brow - 58}, {192 + side * 108, brow - 36}}),
             {7}, shaded(color, 0.5))
            .detail();
}

// A board game. Its squares are what the ground is made of.
void square(Drawing& d, const Moment& m) {
    constexpr Color fields[] = {rgb(140, 62, 88), rgb(48, 108, 116), rgb(150, 98, 46), rgb(82, 74, 142)};
    const int number = m.frame + 1;
    // Three steps on in four colours is one step back, so 11, 12 and 13 take colours 2, 1 and 0.
    // The tens add a step of their own: 21 takes colour 1, unlike 11.
    const Color field = fields[(number * 3 + number / 10) % 4];
    // The dark box is larger than the picture, so it fills the edges and corners, and the rounded
    // field on top leaves a thin line between neighbours.
    d.box(-4, -4, 132, 132, shaded(field, 0.35)).detail();
    d.box(3, 3, 125, 125, field, 12).detail();
    // Frames count from 0 and numbers from 1, so frame 99 is the last to show a number.
    if (number > 100)
        paint_centred(d, "START", {64, 52}, 22, lit(field, 0.45));
    else
        paint_centred(d, std::to_string(number), {64, 42}, 46, lit(field, 0.45));
}

void pawn(Drawing& d, const Moment& m) {
    const double sway = 2 * m.wave();
    d.outline = 3;
    // Only the upper corners sway, and the foot stays put, so the pawn leans instead of sliding.
    // Head, eyes and collar add the same sway to stay attached.
    d.polygon({{52 + sway, 60}, {76 + sway, 60}, {96, 146}, {100, 158}, {28, 158}, {32, 146}}, red, 6)
        .depth(12);
    d.part();
    d.circle({64 + sway, 42}, 33, red).depth(12);
    paint_eyes(d, {64 + sway, 40}, 22, 10, {m.beat > 0.5 ? 0.8 : -0.8, 0});
    d.stroke(curve({{54 + sway, 60}, {64 + sway, 57}, {74 + sway, 60}}), {2}, ink).detail();
}

void rung(Drawing& d, const Moment& m) {  // of a ladder as wide as its shaft
    const Color wood = rgb(232, 190, 130);
    d.box(10, 52, m.width - 10, 76, wood, 8).depth(7);
    d.part();
    // The rails cover the ends of the rung. They run 8 past the picture above and below, so rungs
    // stacked on each other make one ladder.
    for (const double x : {0.0, m.width - 20})
        d.box(x, -8, x + 20, m.height + 8, shaded(wood, 0.12), 0).depth(5);
}

void chance_card(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, card, 12).depth(10);
    // The red border is what is left between two boxes: red starts 12 inside the edge and card
    // covers it again from 18 on.
    d.box(12, 12, m.width - 12, m.height - 12, red, 8).detail();
    d.box(18, 18, m.width - 18, m.height - 18, card, 6).detail();
    paint_centred(d, "GO BACK", {m.width / 2, 28}, 34, red);
    paint_centred(d, "TO START", {m.width / 2, 74}, 28, ink);
}

// From its head on the top of the board down to the first square; at half its size
void snake(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{28, 6};
    const bool awake = m.says("awake");
    const Color hide = awake ? rgb(250, 150, 60) : rgb(104, 176, 84),
                band = awake ? rgb(190, 50, 80) : rgb(40, 110, 90);
    d.outline = 2;
    // The back of the snake is a straight slope from {32, 72} to {88, 16}; x and y add up to 104
    // at both ends.
    const Shape& body =
        footing(d, at({{32, 72}, {88, 16}, {95, 18}, {95, 23}, {44, 74}, {36, 77}, {30, 76.4}, {29, 74}}),
                hide, 4)
            .depth(16);
    for (int i = 0; i < 14; ++i) {
        // Taking y from 104 - x keeps each band on that slope, from {35, 69} to about {88, 16}. If
        // the body moves, the 104 has to change too.
        const double x = 35 + i * 4.1, y = 104 - x;
        d.polygon(at({{x, y - 1},
                      {x + 3, y + 2.2},
                      {x + 2.2, y + 6},
                      {x + 5, y + 9.4},
                      {x + 7, y + 7},
                      {x + 4.6, y + 3},
                      {x + 2, y - 3}}),
                  band, 3)
            .detail()
            .on(body);
    }
    d.part();
    // The head begins at 86, over the end of the body, and hides where the two meet.
    const Shape& head =
        footing(d, at({{86, 18}, {91, 13}, {93, 13}, {96, 16}, {96, 20}, {93, 22.4}, {87, 22}}), hide, 5)
            .depth(12);
    d.stroke(curve({at(96, 18.6), at(93, 19.8), at(90, 19)}), {2.4}, ink).detail().on(head);
    if (awake) {
        d.stroke(curve({at(95.6, 19), at(98, 19.6 + 0.3 * m.wave()), at(100.6, 18.6)}), {3, 2}, red).flat();
    }
    d.part();
    // Asleep, the eye is a lid in a darker hide with a line across it; awake, it is larger, cream,
    // and has a pupil.
    for (const double x : {90.6, 93.2}) {
        d.circle(at(x, 15.4), awake ? 13 : 11, awake ? cream : shaded(hide, 0.15)).flat();
        if (awake)
            d.circle(at(x + 0.25, 15.4), 5, ink).detail();
        else
            d.line_to(at(x - 0.5, 15.6), at(x + 0.5, 15.6), 1.6, ink).detail();
    }
}

void toy_brick(Drawing& d, const Moment& m) {  // it holds up a railway
    const Color color = lacquer[m.frame % std::size(lacquer)];
    d.outline = 2.5;
    // Frame 2 is the arch and needs a shape of its own, so it leaves before the plain bricks are
    // drawn.
    if (m.frame == 2) {
        d.polygon(
             {{2, 2}, {126, 2}, {126, 126}, {94, 126}, {92, 82}, {64, 58}, {36, 82}, {34, 126}, {2, 126}},
             color, 4)
            .depth(9);
        return;
    }
    // Odd frames are narrow pillars from 22 to 106, even ones fill the width from 2 to 126. Frame
    // 0 then gets its letter and frame 4 its disc.
    const double in = m.frame % 2 ? 22 : 2;
    const Shape& body = d.box(in, 2, 128 - in, 126, color, 6).depth(m.frame % 2 ? 26 : 12);
    if (m.frame == 0) paint_centred(d, "A", {64, 30}, 66, lit(color, 0.6));
    if (m.frame == 4) d.circle({64, 64}, 34, lit(color, 0.5)).detail().on(body);
}

// It was delivered after everybody had learned to do without.
// Two cells of a wooden railway, flat and uphill; sleepers and grooves are carved into it.
void track(Drawing& d, const Moment& m) {
    const Color wood = rgb(236, 196, 136);
    // Adding the rise to the left end only makes one set of lines serve both: 0 is flat, 64 climbs
    // one cell for each cell to the right.
    const double rise = m.says("ramp") ? 64 : 0;
    // Without outlines the ends stay open, and only the long edges are inked below, so pieces laid
    // in a row join without a seam.
    d.outline = d.inner_outline = 0;
    d.polygon({{0, rise}, {64, 0}, {64, 30}, {0, rise + 30}}, wood).detail();
    d.line_to({-2, rise + 1}, {66, -1}, 2.5, ink).detail();
    d.line_to({-2, rise + 31}, {66, 29}, 2.5, ink).detail();
    d.line_to({0, rise + 9}, {64, 9}, 2.5, shaded(wood, 0.4)).detail();
    d.line_to({0, rise + 25}, {64, 25}, 3, shaded(wood, 0.2)).detail();
    for (const double x : {16.0, 48.0}) {
        // Height of the slope at this sleeper: on a ramp 48 at x = 16 and 16 at x = 48, on the
        // flat 0.
        const double y = rise * (1 - x / 64);
        d.line_to({x, y + 13}, {x, y + 22}, 4, shaded(wood, 0.3)).detail();
    }
}

// Two names in one string share a function. Entries with a width and height are drawn in fixed
// coordinates made for that size, so change both together.
const Table<Motif> pictures{{"terraria_battery terraria_battery_wrong", battery_slot},
                            {"terraria_box", packaging},
                            {"terraria_tower", tower, 384, 512},
                            {"terraria_track terraria_ramp", track},
                            {"terraria_brick", toy_brick, 128, 128},
                            {"terraria_square", square, 128, 128},
                            {"terraria_pawn", pawn, 128, 160},
                            {"terraria_card", chance_card},
                            {"terraria_rung", rung},
                            {"terraria_snake", snake},
                            {"terraria_label", label, 320, 160},
                            {"terraria_bead", bead, 256, 192}};

}  // namespace

}  // namespace art
