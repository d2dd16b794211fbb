/*
 * Paints a monastery devoted to gunpowder: blocks, furniture, chessmen and a sleeping founder, all
 * of them large enough to run over, and two skylines for the distance. The functions take a
 * Drawing and draw in units of their own picture; the tables at the end tie names to functions and
 * sizes. flame, emblem and look_back are shared helpers, of which the first two change the
 * placement and put it back. The large figures first move their placement by brim, so that 0,0 is
 * a point of the ground rather than the corner of the picture.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/skyline.h"

// A monastery of knights who pray to gunpowder
namespace art {

namespace {

constexpr Color habit = rgb(126, 70, 74), stone = rgb(168, 158, 164), gilt = rgb(242, 169, 59);

// foot is the point on which the flame stands. It is drawn 20 high in small units and then scaled,
// and the placement found on entry is put back so that the caller can go on in its own units. In
// keg 0.95 makes it 19 high, from 44 up to 25, within a label that spans 21 to 47.
void flame(Drawing& d, Point foot, double size) {
    const Placement before = d.place;
    d.place = before.at(foot).scaled(size);
    d.blob({{0, 0}, {-5, -5}, {-3, -12}, {1, -20}, {5, -10}, {4, -3}}, orange).detail();
    d.ellipse({0.5, -5}, 2.2, 4, lemon).detail();
    d.place = before;
}

// A bomb, as others have a cross
void emblem(Drawing& d, Point middle, double size, Color color) {
    const Placement before = d.place;
    // Builds on the placement of the caller, so an emblem also lands right in pictures that have
    // moved theirs by brim. The ball reaches from -9 to 17 and the fuse up to -19, so it is the
    // whole bomb, not the ball, that sits about middle.
    d.place = before.at(middle).scaled(size);
    d.circle({0, 4}, 13, color).detail();
    d.box(-4, -13, 4, -7, color).detail();
    d.stroke(curve({{0, -12}, {4, -19}, {11, -17}}), {1.6}, color).detail();
    d.place = before;
}

// What burns: kegs that lie side by side, with a fuse along the top

void keg(Drawing& d, const Moment&) {
    d.box(0.5, 1, 63.5, 63, bark, 2).flat();
    d.part();
    d.blob({{4, 8}, {32, 4}, {60, 8}, {61, 34}, {60, 60}, {32, 62}, {4, 60}, {3, 34}}, rust).depth(7);
    for (const double x : {17.0, 32.0, 47.0}) d.line_to({x, 8}, {x, 60}, 0.7, shaded(rust, 0.4)).detail();
    d.part();
    for (const double x : {4.0, 51.0}) d.box(x, 5, x + 9, 62, slate, 2).depth(3);
    d.part();
    d.ellipse({32, 34}, 13, 13, cream).flat();
    flame(d, {32, 44}, 0.95);
    // The fuse enters at -2 and leaves at 66, both times at y = 4, so it runs on from one keg of
    // 64 into the next. Changing one end means changing the other.
    d.stroke(curve({{-2, 4}, {12, 2}, {28, 5}, {44, 2}, {66, 4}}), {2.2}, lemon).flat();
}

void oak_gate(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, cocoa, 2).depth(5);
    for (const double x : {16.0, 32.0, 48.0}) d.line_to({x, 2}, {x, 62}, 1, bark).detail();
    d.part();
    for (const double y : {8.0, 46.0}) {
        d.box(0, y, 64, y + 10, slate, 1).depth(3);
        for (const double x : {8.0, 24.0, 40.0, 56.0}) d.circle({x, y + 5}, 2.2, smoke).detail();
    }
    d.part();
    d.stroke({{20, 20}, {29, 29}, {24, 35}, {36, 44}}, {1.6}, ink).detail();
}

// Armour that kneels, 160 wide and 192 high, with its fingers in its ears

void plume(Drawing& d, Color color) {
    d.blob({{78, 44}, {70, 20}, {46, 8}, {22, 18}, {14, 44}, {34, 34}, {54, 40}}, color).depth(5);
}

// Derives its tones from metal, so one colour changes the whole suit. It is painted from back to
// front: the root of the plume goes under the helmet, and the arm comes last, because its hand at
// 58,54 lies on the helmet, which begins at x = 50.
void kneeling(Drawing& d, Color metal, Color feather) {
    d.box(12, 176, 150, 191, shaded(metal, 0.35), 3).depth(4);
    d.part();
    d.stroke({{62, 132}, {46, 164}, {20, 170}}, {17, 14, 9}, metal).depth(6);
    d.part();
    d.stroke({{76, 132}, {118, 130}, {120, 170}}, {18, 15, 11}, metal).depth(6);
    d.circle({118, 130}, 12, lit(metal, 0.3));
    d.box(108, 164, 142, 177, metal, 5).depth(3);
    d.part();
    d.blob({{46, 78}, {76, 68}, {104, 80}, {100, 122}, {88, 140}, {56, 138}, {44, 112}}, metal).depth(10);
    emblem(d, {76, 106}, 1.1, gilt);
    d.part();
    plume(d, feather);
    d.part();
    d.blob({{50, 44}, {60, 26}, {80, 22}, {102, 32}, {108, 54}, {98, 76}, {62, 78}}, lit(metal, 0.2))
        .depth(8);
    d.box(78, 45, 110, 52, ink, 2).detail();
    for (const double x : {86.0, 92.0, 98.0}) d.line_to({x, 58}, {x - 2, 68}, 1.4, ink).detail();
    d.part();
    d.stroke({{52, 88}, {24, 78}, {56, 56}}, {12, 10, 7}, metal).depth(5);
    d.circle({58, 54}, 8, lit(metal, 0.35));
}

void armour(Drawing& d, const Moment&) { kneeling(d, steel, brick); }

// What hangs and stands about

void fallen_bell(Drawing& d, const Moment&) {  // 128 x 96, and its crack
    d.blob({{36, 6}, {64, 1}, {92, 6}, {100, 44}, {112, 72}, {127, 95}, {1, 95}, {16, 72}, {28, 44}}, gilt)
        .depth(14);
    d.line_to({14, 82}, {114, 82}, 2.5, shaded(gilt, 0.35)).detail();
    d.stroke({{70, 94}, {62, 72}, {74, 56}, {64, 36}}, {3, 2.5, 2, 1}, ink).detail();
}

void banner(Drawing& d, const Moment&) {  // 96 x 224
    d.line_to({4, 8}, {92, 8}, 4, gilt);
    d.part();
    d.polygon({{12, 10}, {84, 10}, {84, 214}, {48, 184}, {12, 214}}, brick, 2).depth(9);
    // Both stripes are cut on the slant, at 203 outside and 200 inside, to run along with the hem,
    // which climbs from 214 at the sides to 184 in the middle.
    d.polygon({{20, 10}, {25, 10}, {25, 200}, {20, 203}}, gilt).detail();
    d.polygon({{71, 10}, {76, 10}, {76, 203}, {71, 200}}, gilt).detail();
    emblem(d, {48, 90}, 1.6, cream);
}

void candles(Drawing& d, const Moment&) {  // 96 x 128: right beside the powder
    d.box(10, 84, 86, 92, gilt, 3);
    d.line_to({48, 90}, {48, 122}, 4, gilt);
    d.line_to({28, 124}, {68, 124}, 3.5, gilt);
    for (int i = 0; i < 5; ++i) {
        // The distance from the middle candle, i = 2, lowers the others: the tops are 56, 46, 36,
        // 46 and 56. A flame starts 1 above the wax and is 22 high, so the highest ends at 13,
        // still inside the picture.
        const double x = 16.0 + i * 16, top = 36.0 + std::abs(i - 2) * 10;
        d.part();
        d.box(x - 5, top, x + 5, 85, cream, 2).depth(3);
        flame(d, {x, top - 1}, 1.1);
    }
}

void coffin(Drawing& d, const Moment&) {  // 192 x 80: the lid has been pushed aside from within
    d.box(6, 30, 186, 79, stone, 3).depth(9);
    emblem(d, {96, 56}, 0.9, shaded(stone, 0.4));
    d.part();
    d.polygon({{14, 26}, {188, 8}, {190, 20}, {16, 38}}, lit(stone, 0.25), 2).depth(4);
    d.part();
    // Fingers come after the lid, as they hook over it: they end at 21, while its upper edge is at
    // about 24 there.
    for (int i = 0; i < 4; ++i) d.line_to({30.0 + i * 6, 32}, {31.0 + i * 6, 21}, 2.4, cream);
}

void bunk(Drawing& d, const Moment&) {  // 160 x 160: a shelf at 128 from the floor, and somebody's slippers
    for (const double x : {8.0, 152.0}) d.line_to({x, 4}, {x, 156}, 4.5, cocoa);
    d.part();
    d.box(8, 138, 152, 150, cocoa, 2);
    d.blob({{12, 138}, {20, 124}, {44, 122}, {50, 138}}, cream).depth(3);
    d.part();
    d.blob({{46, 138}, {52, 122}, {100, 117}, {146, 126}, {150, 138}}, sea).depth(5);
    d.part();
    d.box(8, 28, 152, 38, cocoa, 2);
    d.blob({{50, 29}, {58, 18}, {100, 15}, {146, 20}, {150, 29}}, brick).depth(4);
    d.part();
    for (const double x : {112.0, 128.0}) d.ellipse({x, 155}, 7, 4, rose);
}

void hush(Drawing& d, const Moment&) {  // 128 x 160: a finger before the lips
    d.line_to({64, 90}, {64, 156}, 5, bark);
    d.part();
    d.box(6, 4, 122, 104, cream, 8).depth(5);
    d.part();
    d.circle({58, 50}, 31, tan).flat();
    d.circle({48, 42}, 4, ink).detail();
    d.circle({70, 42}, 4, ink).detail();
    d.ellipse({58, 62}, 8, 5, brick).detail();
    d.stroke({{60, 92}, {59, 58}}, {6, 5}, skin);
    d.part();
    for (int i = 0; i < 3; ++i) {  // whoever sleeps here
        // s is half the size of the letter, 4, 5.6 and 7.2, while its middle climbs by 13 each
        // time. The largest spans 10.8 to 25.2 and so stays on the board, which begins at 4.
        const double s = 4 + i * 1.6, x = 92.0 + i * 6, y = 44.0 - i * 13;
        d.stroke({{x - s, y - s}, {x + s, y - s}, {x - s, y + s}, {x + s, y + s}}, {1.5}, sea).detail();
    }
}

void strike_board(Drawing& d, const Moment&) {  // 192 x 128: a fist, what it sends off, and a gate
    for (const double x : {40.0, 152.0}) d.line_to({x, 80}, {x, 126}, 4, bark);
    d.part();
    d.box(4, 4, 188, 92, cream, 6).depth(5);
    d.part();
    d.stroke({{14, 56}, {34, 50}}, {9, 13}, tan);
    d.part();
    for (const double y : {36.0, 50.0, 64.0}) d.line_to({56, y}, {78, y}, 2.2, orange).detail();
    d.circle({98, 52}, 16, night);
    // In the colour of the ball, so that the small bomb melts into its upper edge and only seems
    // to give it a neck and a fuse.
    emblem(d, {98, 34}, 0.4, night);
    d.part();
    d.box(140, 16, 170, 82, cocoa, 2);
    d.stroke({{134, 30}, {150, 44}, {142, 54}, {160, 66}}, {2.5}, red).detail();
}

void cannon(Drawing& d, const Moment&) {  // 224 x 160; it looks to the right
    d.stroke({{46, 84}, {196, 36}}, {31, 23}, slate).depth(11);
    d.part();
    d.stroke({{188, 12}, {204, 60}}, {7}, steel);
    d.stroke({{66, 44}, {86, 106}}, {5}, gilt);
    // -18 tilts the muzzle along the barrel, which rises by 48 over 150, or about 17.7 degrees.
    // The bands above stand square to the same line, so aiming the cannon elsewhere means turning
    // all three.
    d.ellipse({201, 35}, 9, 17, ink, -18).detail();
    d.part();
    d.polygon({{30, 112}, {126, 88}, {150, 140}, {8, 148}}, cocoa, 6).depth(7);
    d.part();
    d.circle({84, 124}, 34, bark).depth(6);
    // Each line goes right through the hub, so four of them, 45 degrees apart, make eight spokes.
    // Point is spelled out because bare braces can't stand beside an operator.
    for (int i = 0; i < 4; ++i)
        d.line_to(Point{84, 124} + towards(i * 45) * 28, Point{84, 124} - towards(i * 45) * 28, 3, tan)
            .detail();
    d.circle({84, 124}, 9, gilt);
}

void keg_rack(Drawing& d, const Moment&) {  // 256 x 224
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 4 - row % 2; ++i) {
            // The rows hold 4, 3 and 4 kegs from the floor up. The odd row is moved by 30, about
            // half of the 61 between neighbours, so that its kegs lie over the gaps: x = 66, 127
            // and 188 at y = 126.
            const Point at{36.0 + i * 61 + row % 2 * 30, 188.0 - row * 62};
            d.part();
            d.circle(at, 30, cocoa).depth(6);
            d.circle(at, 23, tan).flat();
            emblem(d, at, 0.85, (row + i) % 3 ? bark : brick);
        }
    d.part();
    d.box(2, 216, 254, 223, bark);
}

void rose_window(Drawing& d, const Moment&) {  // 320 x 320
    d.circle({160, 160}, 156, stone).depth(10);
    d.part();
    d.circle({160, 160}, 138, night).flat();
    const Color panes[] = {brick, gilt, teal, rose, sea, honey};
    // A pane reaches no more than 36 from its own middle, which is 96 from that of the window, so
    // all stay between 60 and 132: outside the cream disc of 50 and inside the dark one of 138.
    // Six colours for twelve panes give opposite ones the same colour.
    for (int i = 0; i < 12; ++i)
        d.ellipse(Point{160, 160} + towards(i * 30) * 96, 36, 19, lit(panes[i % 6], 0.2), 90 - i * 30.0)
            .detail();
    d.circle({160, 160}, 50, cream).flat();
    emblem(d, {160, 160}, 2.3, brick);
}

void organ(Drawing& d, const Moment&) {  // 640 x 576: some of its pipes are cannons
    for (int i = 0; i < 11; ++i) {
        // The pipes grow to the right: the top goes from 410 for the first to 30 for the last.
        // Numbers 1, 4, 7 and 10 are cannons. All end at 470, behind the case, which is painted
        // afterwards and begins at 456.
        const double x = 50.0 + i * 54, top = 30 + (10 - i) * 38.0;
        const bool armed = i % 3 == 1;
        d.part();
        d.box(x - 21, top, x + 21, 470, armed ? slate : gilt, armed ? 6 : 16).depth(11);
        if (armed) d.box(x - 26, top - 6, x + 26, top + 18, steel, 6).depth(5);
        d.blob({{x - 10, 430}, {x, 396}, {x + 10, 430}}, ink).detail();
    }
    d.part();
    d.box(8, 456, 632, 575, cocoa, 8).depth(14);
    d.part();
    d.box(190, 482, 450, 512, cream, 3).flat();
    // Twenty white keys of 13 fill the 260 between 190 and 450, and black ones sit on the joints
    // between them. Leaving out the remainders 3 and 0 of seven skips joints 3, 7, 10, 14 and 17,
    // which gives the groups of two and three found on a piano.
    for (int i = 1; i < 20; ++i)
        if (i % 7 != 3 && i % 7 != 0) d.box(190.0 + i * 13 - 4, 482, 190.0 + i * 13 + 4, 500, ink).detail();
}

void pew(Drawing& d, const Moment&) {  // 192 x 96
    d.box(10, 8, 182, 44, cocoa, 6).depth(6);
    d.part();
    d.box(4, 54, 188, 66, tan, 3).depth(4);
    for (const double x : {14.0, 170.0}) d.box(x, 2, x + 10, 95, cocoa, 3).depth(3);
}

// Chessmen as large as houses. One runs over them: their outlines are those of the ground, from {0, 0} at
// their highest point, and each has a face, since it hears somebody come.

constexpr Color ivory = rgb(238, 222, 190);
// Pictures that use it move their placement by this much to the right and down, and their size in
// the table has it on both sides: the knight's 704 x 320 becomes 800 x 416. Parts may then reach
// as far as -48; the knight's ears go to -40.
constexpr double brim = 48;  // of their pictures, for what sticks out

// The eyes are set 1.2 * size to either side of at. aside is -1 for a look to the left and 1 to
// the right; at 1 the far edge of the pupil lies at 0.45 + 0.4 = 0.85 of size, so it still keeps
// within the eye.
void look_back(Drawing& d, Point at, double size, double aside) {  // two eyes that have seen something
    for (const double x : {-1.2, 1.2}) {
        const Point eye = at + Point{x * size, 0};
        d.ellipse(eye, size, size * 1.15, cream);
        d.circle(eye + Point{aside * size * 0.45, 0}, size * 0.4, ink).detail();
    }
}

void foot(Drawing& d, double left, double right, double floor) {
    d.part();
    d.box(left, floor - 26, right, floor, shaded(ivory, 0.18), 3).depth(8);
    d.box(left, floor - 36, right, floor - 27, gilt, 2).depth(3);
}

void chess_knight(Drawing& d, const Moment&) {  // 704 x 320: up its mane, over its ears, and off its nose
    d.place = d.place.at({brim, brim});
    // The ears come before the head, whose edge at y = 0 hides their roots at 6.
    for (const double x : {304.0, 360.0})
        d.polygon({{x - 22, 6}, {x + 4, -40}, {x + 24, 6}}, ivory, 3).depth(5);
    d.part();
    d.polygon({{704, 320}, {384, 0}, {288, 0}, {160, 128}, {0, 128}, {0, 224}, {128, 224}, {128, 320}}, ivory,
              2)
        .depth(26);
    d.part();
    for (int i = 0; i < 9; ++i) {  // the mane
        // Steps of 32 in both directions follow the neck, which falls from 384,0 to 704,320. The
        // middle of a tuft lies 20 below that slope, and its points stay under it too, so the mane
        // doesn't break the outline one runs on.
        const Point at{400.0 + i * 32, 36.0 + i * 32};
        d.blob({at + Point{-14, -16}, at + Point{20, 10}, at + Point{-2, 50}, at + Point{-44, 34}}, brick)
            .depth(6);
    }
    d.part();
    d.stroke({{176, 118}, {212, 222}}, {9}, brick).depth(3);
    d.stroke({{292, 10}, {212, 222}, {330, 318}}, {9}, brick).depth(3);
    d.circle({212, 220}, 17, gilt);
    d.part();
    look_back(d, {288, 84}, 24, 1);
    d.part();
    d.ellipse({34, 156}, 13, 9, ink, 20).detail();
    d.stroke(curve({{2, 196}, {70, 186}, {150, 202}}), {5}, ink).detail();
    for (const double x : {16.0, 44.0, 72.0}) d.box(x, 190, x + 24, 210, cream, 3);
}

void chess_rook(Drawing& d, const Moment&) {  // 448 x 256, on a trunk of 320
    d.place = d.place.at({brim, brim});
    d.polygon({{0, 96},
               {0, 0},
               {96, 0},
               {96, 32},
               {160, 32},
               {160, 0},
               {288, 0},
               {288, 32},
               {352, 32},
               {352, 0},
               {448, 0},
               {448, 96},
               {384, 96},
               {384, 256},
               {64, 256},
               {64, 96}},
              ivory, 1)
        .depth(20);
    for (const auto& [x, y] : {Point{88, 170}, {318, 190}, {24, 56}, {380, 62}})
        d.stroke({{x, y + 14}, {x, y}, {x + 40, y}}, {2}, shaded(ivory, 0.3)).detail();
    d.part();
    d.box(64, 98, 384, 108, gilt, 2).depth(3);
    d.part();
    look_back(d, {224, 134}, 26, 1);
    // foot goes before the gate, which stands from 174 to 255 and would otherwise be crossed by
    // the gold band at 220.
    foot(d, 64, 384, 256);
    d.part();
    d.blob({{180, 255}, {180, 204}, {224, 174}, {268, 204}, {268, 255}}, ink).detail();  // a gate for a mouth
    for (const double x : {196.0, 217.0, 238.0}) d.box(x, 182, x + 14, 206, cream, 2);
}

void chess_bishop(Drawing& d, const Moment&) {  // 384 x 384: a mitre, on a trunk of 256
    d.place = d.place.at({brim, brim});
    // The trunk begins at 250, six above the hem of the mitre at 256, so that the mitre, painted
    // over it, hides the joint. The queen's trunk does the same under her crown, with 150 and 160.
    d.polygon({{64, 250}, {320, 250}, {320, 384}, {64, 384}}, ivory, 2).depth(16);
    d.part();
    d.polygon({{0, 256}, {0, 160}, {32, 160}, {192, 0}, {352, 160}, {384, 160}, {384, 256}}, ivory, 2)
        .depth(24);
    d.part();
    d.polygon({{192, 26}, {306, 140}, {78, 140}}, brick, 3).depth(8);
    emblem(d, {192, 98}, 1.8, gilt);
    d.part();
    look_back(d, {192, 204}, 26, 1);
    d.part();
    d.blob({{178, 226}, {164, 256}, {192, 272}, {216, 256}, {206, 226}}, mix(ivory, rose, 0.5)).depth(5);
    d.ellipse({192, 306}, 17, 15, ink).detail();
    foot(d, 64, 320, 384);
}

void chess_queen(Drawing& d, const Moment&) {  // 448 x 384: a crown, on a trunk of 320
    d.place = d.place.at({brim, brim});
    d.polygon({{64, 150}, {384, 150}, {384, 384}, {64, 384}}, ivory, 2).depth(20);
    d.part();
    d.polygon({{0, 160},
               {0, 64},
               {64, 0},
               {128, 64},
               {160, 64},
               {224, 0},
               {288, 64},
               {320, 64},
               {384, 0},
               {448, 64},
               {448, 160}},
              gilt, 2)
        .depth(14);
    d.part();
    for (const double x : {64.0, 224.0, 384.0}) d.circle({x, 92}, 19, x == 224 ? brick : sea).depth(5);
    d.part();
    look_back(d, {224, 222}, 29, 1);
    d.part();
    // These are the middles of her eyes, worked out from look_back: 224 - 1.2 * 29 is about 189,
    // and 224 + 1.2 * 29 about 259. Another size above needs other numbers here. The factor 1.5
    // spreads the outer lashes: one that starts 20 aside ends 30 aside.
    for (const double x : {189.0, 259.0})
        for (const double lash : {-20.0, 0.0, 20.0})
            d.line_to({x + lash, 194 + std::abs(lash) / 4}, {x + lash * 1.5, 176 + std::abs(lash) / 3}, 3,
                      ink)
                .detail();
    d.blob({{190, 286}, {212, 274}, {224, 280}, {236, 274}, {258, 286}, {224, 312}}, red).depth(4);
    foot(d, 64, 384, 384);
}

void chess_pawn(Drawing& d,
                const Moment&) {  // 256 x 96: a black one, of which only the head looks out of the board
    d.place = d.place.at({brim, brim});
    d.polygon({{0, 96}, {96, 0}, {160, 0}, {256, 96}}, night, 2).depth(16);
    d.part();
    look_back(d, {128, 40}, 15, 1);
    d.part();
    d.ellipse({128, 76}, 9, 8, ink).detail();
}

// The black king, in 4 x 4 blocks of 64 x 64. He is taken by running through him.
void chess_king(Drawing& d, const Moment& m) {
    constexpr int across = 4;
    // Frames count along rows of four, with a division of whole numbers for the row: frame 6 is
    // column 2 of row 1, a move of -128 and -64. The body goes on to 330, past the 256 that the
    // blocks cover, so its lower edge stays out of sight.
    d.place = d.place.at({-64.0 * (m.frame % across), -64.0 * (m.frame / across)});
    const Color black = lit(night, 0.12);
    d.box(-40, -40, 300, 300, shaded(brick, 0.2)).detail();
    d.part();
    d.polygon(
         {{18, 330}, {40, 96}, {22, 40}, {78, 66}, {128, 18}, {178, 66}, {234, 40}, {216, 96}, {238, 330}},
         black, 6)
        .depth(16);
    d.part();
    d.box(36, 84, 220, 100, gilt, 3).depth(4);
    d.line_to({128, 26}, {128, 74}, 6, gilt);
    d.line_to({110, 46}, {146, 46}, 6, gilt);
    d.part();
    look_back(d, {128, 140}, 28, 1);
    d.part();
    d.ellipse({128, 212}, 34, 28, ink).detail();
    d.box(106, 188, 150, 200, cream, 3);
    for (const double drop : {0.0, 1.0}) d.ellipse({206 + drop * 12, 116 + drop * 26}, 6, 10, sky);
}

void chess_clock(Drawing& d, const Moment&) {  // 192 x 224, and a cell below it to slide through
    d.part();
    d.box(1, 1, 191, 223, cocoa, 6).depth(12);
    for (const double x : {50.0, 142.0}) {
        d.part();
        d.circle({x, 118}, 39, ivory).depth(5);
        for (int hour = 0; hour < 12; ++hour)
            d.circle(Point{x, 118} + towards(hour * 30) * 31, 2.6, ink).detail();
        // x < 96 picks out the left dial, which has hands of its own. Its button, below, begins at
        // 34 and the other at 22, so the left one looks pressed down.
        d.line_to({x, 118}, Point{x, 118} + towards(x < 96 ? 174 : 100) * 27, 3, ink).detail();
        d.line_to({x, 118}, Point{x, 118} + towards(x < 96 ? 180 : 40) * 18, 4, red).detail();
        d.part();
        d.box(x - 18, x < 96 ? 34 : 22, x + 18, 60, gilt, 5).depth(5);
    }
}

void chessboard(Drawing& d, const Moment&) {  // 256 x 64
    // Four squares, the first light and the last dark, so boards laid end to end go on
    // alternating.
    for (int i = 0; i < 4; ++i) d.box(i * 64, 0, i * 64 + 64, 64, i % 2 ? night : ivory).flat();
}

// The founder of the order, who sleeps on his back in his armour, as long as a street. One runs over him from
// his boots to his plume, so his outline is that of the ground; look_back and brim are those of the chessmen.

constexpr Color plate = mix(steel, stone, 0.35);

// Spreads the rivets evenly with one on either end, so count must be at least 2: with 1 the
// fraction would be 0 / 0. The cast keeps the division from being one of whole numbers. Nine of
// them from x = 700 to x = 1040 are 42.5 apart.
void rivets(Drawing& d, Point from, Point to, int count) {
    for (int i = 0; i < count; ++i)
        d.circle(from + (to - from) * (double(i) / (count - 1)), 5, shaded(plate, 0.35)).detail();
}

void founder_legs(Drawing& d, const Moment&) {  // 1344 x 256
    d.place = d.place.at({brim, brim});
    d.polygon({{1152, 160}, {672, 160}, {512, 0}, {416, 0}, {288, 128}, {0, 128}, {0, 256}, {1152, 256}},
              plate, 2)
        .depth(24);
    d.part();
    // The boot shares the point 1152,160 with the leg, which keeps the line of the ground
    // unbroken, and reaches back over it to 1060 to cover the joint. It therefore has to be
    // painted after the leg.
    d.polygon({{1344, 256}, {1344, 96}, {1216, 96}, {1152, 160}, {1080, 160}, {1060, 256}},
              shaded(plate, 0.2), 2)
        .depth(16);
    d.polygon({{1344, 256}, {1344, 96}, {1318, 96}, {1318, 256}}, cocoa).flat();  // he wants new soles
    d.ellipse({1331, 180}, 9, 22, rose).detail();
    for (const double x : {1130.0, 1170.0, 1210.0})
        d.stroke({{x, 168}, {x - 20, 252}}, {3}, shaded(plate, 0.45)).detail();
    d.part();
    d.circle({464, 84}, 70, lit(plate, 0.25)).depth(14);
    emblem(d, {464, 78}, 2, gilt);
    d.part();
    d.box(640, 166, 664, 256, gilt, 3).depth(3);
    d.box(40, 134, 64, 256, gilt, 3).depth(3);
    rivets(d, {700, 184}, {1040, 184}, 9);
    rivets(d, {90, 152}, {270, 152}, 5);
}

void founder_chest(Drawing& d, const Moment&) {  // 1152 x 224
    d.place = d.place.at({brim, brim});
    // The part behind the belt is painted first and reaches in to 620, under the chest, whose edge
    // runs from 640 to 660. Both share the point 640,96, where the ground goes on from one to the
    // other.
    d.polygon({{1152, 224}, {1152, 96}, {640, 96}, {620, 224}}, shaded(plate, 0.15), 2).depth(14);
    d.part();
    d.polygon({{660, 224}, {640, 96}, {544, 0}, {128, 0}, {64, 64}, {0, 64}, {0, 224}}, plate, 2).depth(26);
    d.part();
    d.box(0, 66, 40, 224, lit(plate, 0.25), 3).depth(6);
    emblem(d, {330, 112}, 3.4, gilt);
    d.part();
    d.box(690, 98, 730, 224, cocoa, 3).depth(4);
    d.box(680, 130, 740, 190, gilt, 8).depth(5);
    d.part();
    for (const double x : {800.0, 880.0, 960.0, 1040.0, 1120.0})
        d.stroke({{x, 102}, {x - 14, 222}}, {3}, shaded(plate, 0.45)).detail();
    rivets(d, {540, 26}, {628, 112}, 4);
}

void closed_eye(Drawing& d, Point at, double bend) { paint_bend(d, at, 30, bend, 5); }

void founder_lid(Drawing& d, const Moment& m) {  // 3 blocks
    d.outline = d.inner_outline = 0;
    // Shows one block of three, so frames 0 to 2 uncover the 192 units of the lid from left to
    // right. The outlines are set to 0 first, since they would draw a line around the skin, and
    // the box is 9 larger on all sides so that no block shows its edge.
    d.place = d.place.at({-64.0 * m.frame, 0});
    d.box(-9, -9, 201, 73, skin).detail();
    for (const double x : {48.0, 136.0}) closed_eye(d, {x, 34}, 14);
}

void founder_head(Drawing& d, const Moment&) {  // 832 x 192: the visor is up, and he snores
    d.place = d.place.at({brim, brim});
    // The plume comes before the helmet, which covers its root. The strokes on it step 60 to the
    // left and 14 down, roughly along its falling upper edge, and all end at 186, just above the
    // ground at 192.
    d.polygon({{470, 192}, {420, 30}, {384, 64}, {256, 64}, {0, 192}}, brick, 2).depth(16);
    for (int i = 0; i < 6; ++i)
        d.stroke({{400.0 - i * 60, 74.0 + i * 14}, {330.0 - i * 56, 186}}, {4}, shaded(brick, 0.3)).detail();
    d.part();
    d.polygon({{832, 192}, {832, 32}, {768, 32}, {736, 0}, {448, 0}, {400, 48}, {440, 192}}, plate, 2)
        .depth(24);
    d.part();
    d.blob({{520, 36}, {600, 22}, {690, 36}, {712, 100}, {690, 164}, {600, 178}, {520, 164}, {498, 100}},
           skin)
        .depth(10);
    look_back(d, {604, 78}, 26, -1);  // below his lids
    d.part();
    d.blob({{604, 86}, {582, 110}, {604, 124}, {628, 110}}, mix(skin, rose, 0.6)).depth(5);
    d.ellipse({604, 156}, 17, 14, ink).detail();
    d.part();
    d.blob({{604, 124}, {560, 122}, {520, 144}, {560, 142}, {604, 134}, {648, 142}, {690, 144}, {648, 122}},
           cream)
        .depth(4);
    d.part();
    rivets(d, {764, 50}, {764, 176}, 5);
}

void founder_gauntlet(Drawing& d, const Moment&) {  // 192 x 96: on his belly, but for a child's height
    d.place = d.place.at({brim, brim});
    d.box(0, 0, 192, 96, lit(plate, 0.12), 3).depth(16);
    d.part();
    for (const double x : {146.0, 98.0, 50.0}) d.box(x, 18, x + 40, 95, lit(plate, 0.25), 10).depth(8);
    rivets(d, {18, 10}, {174, 10}, 6);
}

void founder_arm(Drawing& d, const Moment&) {  // 1152 x 224, from the shoulder to the gauntlet
    // The elbow rises above 0: its circle reaches to -20 - 56 = -76, more than brim can hold. The
    // extra 64 brings it to 36 inside the picture, and accounts for the height in the table: 224 +
    // 2 * 48 + 64 = 384.
    d.place = d.place.at({brim, brim + 64});
    d.stroke({{300, 80}, {620, -20}, {840, 16}}, {60, 50, 40}, shaded(plate, 0.22)).depth(18);
    d.circle({620, -20}, 56, shaded(plate, 0.1)).depth(10);
}

const Table<Motif> pictures{
    {"gunpowderkeg", keg, 64, 64},
    {"templegate", oak_gate, 64, 64},
    {"kneelingarmour", armour, 160, 192},
    {"crackedbell", fallen_bell, 128, 96},
    {"templebanner", banner, 96, 224},
    {"templecandles", candles, 96, 128},
    {"templecoffin", coffin, 192, 80},
    {"bombbunk", bunk, 160, 160},
    {"hushsign", hush, 128, 160},
    {"templecannon", cannon, 224, 160},
    {"strikeboard", strike_board, 192, 128},
    {"kegrack", keg_rack, 256, 224},
    {"rosewindow", rose_window, 320, 320},
    {"cannonorgan", organ, 640, 576},
    {"templepew", pew, 192, 96},
    {"chessknight", chess_knight, 800, 416},
    {"chessrook", chess_rook, 544, 352},
    {"chessbishop", chess_bishop, 480, 480},
    {"chessqueen", chess_queen, 544, 480},
    {"chesspawn", chess_pawn, 352, 192},
    {"matedking", chess_king},
    {"founderlegs", founder_legs, 1440, 352},
    {"founderchest", founder_chest, 1248, 320},
    {"founderlid", founder_lid},
    {"founderhead", founder_head, 928, 288},
    {"foundergauntlet", founder_gauntlet, 288, 192},
    {"founderarm", founder_arm, 1248, 384},
    {"chessclock", chess_clock, 192, 224},
    {"chessboard", chessboard, 256, 64},
};

// Domes like bombs, each with a fuse for a spire
void monastery(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 3 : 5, near ? 1 : 1.15, [&](int i) {
        // The number of the building picks its size, so it keeps its shape as long as its number
        // stays the same. With both scatters at 0.5 it is 57 to either side and 155 high. Ground
        // is at 0 and heights are negative; dome, neck, fuse and windows are all hung on high and
        // wide, and move with them.
        const double wide = 44 + 26 * scatter(i, 3), high = 120 + 70 * scatter(i, 4);
        d.box(-wide - 26, -60, wide + 26, 9, color).detail();
        d.box(-wide, -high, wide, 9, color).detail();
        d.circle({0, -high}, wide, lit(color, 0.12)).detail();
        d.box(-10, -high - wide - 14, 10, -high - wide + 8, color).detail();
        d.stroke(curve({{0, -high - wide - 12}, {6, -high - wide - 34}, {22, -high - wide - 40}}), {2.5},
                 color)
            .detail();
        // Only buildings with an odd number have a burning fuse. The spark sits at the end of the
        // curve above, which is 22, -high - wide - 40.
        if (i % 2) d.circle({24, -high - wide - 41}, 5, lemon).detail().see_through(0.8);
        for (const double x : {-0.5, 0.5})
            d.blob({{x * wide - 7, -high + 70},
                    {x * wide - 7, -high + 44},
                    {x * wide, -high + 30},
                    {x * wide + 7, -high + 44},
                    {x * wide + 7, -high + 70}},
                   lit(color, 0.4))
                .detail();
    });
}

// Round arches, and in every other one somebody in armour on his knees
void chapels(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 1 : 1.2, [&](int i) {
        // The nearer row consists of pillars alone, each with a foot and a capital. The return
        // ends the work on this one pillar, and row goes on with the next.
        if (near) {
            d.box(-17, -260, 17, 9, shaded(color, 0.08)).detail();
            d.box(-27, -14, 27, 9, shaded(color, 0.12)).detail();
            d.box(-27, -262, 27, -244, shaded(color, 0.12)).detail();
            return;
        }
        d.blob({{-54, 9}, {-54, -150}, {-36, -206}, {0, -226}, {36, -206}, {54, -150}, {54, 9}},
               lit(color, 0.28))
            .detail();
        // Odd arches stay empty. In the even ones the kneeling figure is painted after the arch,
        // darker than its lighter tone, so that it stands out as a shadow.
        if (i % 2) return;
        const Color shape = shaded(color, 0.05);
        d.circle({4, -92}, 17, shape).detail();
        d.blob({{-20, -78}, {18, -78}, {22, -34}, {34, -28}, {34, 9}, {-38, 9}, {-22, -30}}, shape).detail();
        d.stroke({{-16, -66}, {-32, -74}, {-8, -92}}, {7}, shape).detail();
    });
}

const Table<Skyline> skylines{{"monastery", monastery}, {"chapels", chapels}};

}  // namespace

}  // namespace art
