// A post office in which hands do the work: what stands about there, and says where they take whom

#include <array>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

// Behind each hand: up and on, or back to the sender
void hand_sign(Drawing& d, const Moment& m) {
    d.line_to({32, 40}, {32, 158}, 3, slate);
    d.part();
    // Only frame 1 means back, and any other frame means onwards. hand_rail below asks the same
    // question in the same way, so the two have to be changed together.
    const bool back = m.frame == 1;
    d.circle({32, 34}, 29, back ? brick : teal).depth(4);
    d.circle({32, 34}, 23, back ? red : honey).detail();
    if (back) {
        d.stroke(curve({{44, 46}, {48, 28}, {22, 26}}), {4}, cream).detail();
        d.polygon({{26, 14}, {26, 40}, {12, 27}}, cream, 1).detail();
        return;
    }
    d.line_to({32, 50}, {32, 28}, 4.5, ink).detail();
    d.polygon({{16, 32}, {48, 32}, {32, 14}}, ink, 1).detail();
}

// Arrows below a row of hands in the air
void hand_rail(Drawing& d, const Moment& m) {
    const bool back = m.frame == 1;
    d.box(2, 6, 94, 26, back ? brick : teal, 3).depth(3);
    for (const double x : {24.0, 48.0, 72.0}) {
        // The arrowhead runs from end to tip and back to end, so the order of the two decides
        // where it points. For x = 24 it is 18 to 32, which points right, and on the way back 30
        // to 16, which points left.
        const double tip = back ? x - 8 : x + 8, end = back ? x + 6 : x - 6;
        d.stroke({{end, 10}, {tip, 16}, {end, 22}}, {2.6}, back ? cream : lemon).detail();
    }
}

// Its mouth is the slot. Who wants to be sent jumps in.
void letterbox(Drawing& d, const Moment&) {
    d.box(0, 0, 320, 560, red).depth(14);
    d.box(10, 0, 310, 34, brick).detail();
    d.box(0, 500, 320, 544, brick, 4).depth(4);
    d.part();
    for (const double x : {92.0, 228.0}) {
        d.ellipse({x, 372}, 50, 64, cream).depth(6);
        d.circle({x - 18, 392}, 20, ink).detail();
        d.circle({x - 25, 384}, 6, cream).detail();
    }
    d.part();
    d.line_to({36, 292}, {134, 318}, 11, brick);
    d.line_to({284, 292}, {186, 318}, 11, brick);
    d.part();
    // One list of points serves both wings: side mirrors it about x = 160, so the inner corner at
    // 50 lands on 110 and on 210.
    for (const double side : {-1.0, 1.0})  // its badge: a letter in a hurry
        d.blob({{160 + side * 50, 196},
                {160 + side * 128, 146},
                {160 + side * 112, 206},
                {160 + side * 60, 232}},
               lit(honey));
    d.part();
    // Drawn after the wings, because their inner corners at 110 and 210 lie within its 104 to 216
    // and are to vanish behind the paper.
    d.box(104, 158, 216, 238, cream, 4).depth(4);
    d.stroke({{108, 162}, {160, 206}, {212, 162}}, {3}, tan).detail();
    // Start and step are those of letterbox_chin, so upper and lower teeth stand at the same
    // places: 14, 50, 86 and so on. These point down, those point up.
    for (double x = 14; x < 310; x += 36) d.polygon({{x, 540}, {x + 30, 540}, {x + 15, 559}}, cream, 2);
}

void letterbox_chin(Drawing& d, const Moment&) {
    d.box(0, 0, 320, 190, red).depth(10);
    for (double x = 14; x < 310; x += 36) d.polygon({{x, 20}, {x + 30, 20}, {x + 15, 2}}, cream, 2);
    d.part();
    // Comes after the teeth and covers their roots: they stand on y = 20, and this lip begins at
    // 18.
    d.box(0, 18, 320, 40, brick, 4).depth(4);
    d.part();
    d.box(40, 66, 280, 150, cream, 6).depth(4);
    paint_text(d, "YOU", {76, 84}, 46, brick);
}

// Lies on the hill before it, and its flap is the way up
void envelope(Drawing& d, const Moment&) {
    const Shape& paper = d.polygon({{2, 286}, {574, 2}, {670, 2}, {670, 286}}, cream, 3).depth(8);
    d.line_to({2, 286}, {420, 150}, 3, tan).detail().on(paper);
    d.line_to({420, 150}, {670, 284}, 3, tan).detail().on(paper);
    d.part();
    d.box(560, 30, 646, 120, lit(sky), 2).depth(3);
    d.circle({603, 70}, 24, honey).detail();
    d.circle({596, 64}, 4, ink).detail();
    d.circle({611, 64}, 4, ink).detail();
    // The lines of the postmark are 16 apart and run from the bare paper at 500 into the stamp,
    // which begins at 560. The .0 in these sums is needed: a sum of whole numbers with i in it may
    // not turn into a double inside braces.
    for (int i = 0; i < 4; ++i)  // cancelled already
        d.stroke(
             curve(
                 {{500.0, 54.0 + i * 16}, {530, 46.0 + i * 16}, {560, 60.0 + i * 16}, {606, 50.0 + i * 16}}),
             {2.4}, slate)
            .detail();
    for (const double y : {196.0, 222.0, 248.0}) d.line_to({430, y}, {600 - y * 0.2, y}, 4, slate).detail();
}

void parcel(Drawing& d, const Moment& m) {
    // Both uses of % 4 below rely on there being four papers. As the array is constexpr, mix has
    // to work at compile time too.
    constexpr std::array papers{tan, rust, honey, mix(teal, tan, 0.3)};
    const double w = m.width, h = m.height;
    d.box(2, 2, w - 2, h - 2, papers[m.frame % 4], 4).depth(8);
    d.box(w * 0.44, 3, w * 0.56, h - 3, lit(papers[m.frame % 4], 0.5)).detail();
    d.part();
    // Frame 0 stays a plain parcel, and frames 1 to 3 add one thing each: string, an arrow, a pair
    // of eyes. Lengths are shares of the width and height, since parcel has no size in the table.
    if (m.frame == 1) {
        d.line_to({2, h * 0.5}, {w - 2, h * 0.5}, 3, brick).detail();
        d.line_to({w * 0.5, 2}, {w * 0.5, h - 2}, 3, brick).detail();
    }
    if (m.frame == 2) {  // this side down
        // The shaft ends at 0.6 of the height and the head begins at 0.56, so they overlap and no
        // gap opens at any size. On a parcel 100 high that is 30 to 60 and 56 to 84.
        d.line_to({w * 0.24, h * 0.3}, {w * 0.24, h * 0.6}, 5, ink).detail();
        d.polygon({{w * 0.12, h * 0.56}, {w * 0.36, h * 0.56}, {w * 0.24, h * 0.84}}, ink, 1).detail();
    }
    if (m.frame == 3)  // somebody looks out
        for (const double x : {0.68, 0.84}) d.circle({w * x, h * 0.4}, 7, cream);
    d.box(w * 0.62, h * 0.62, w * 0.92, h * 0.84, cream, 2).detail();
}

// One step of the beam of the scales, 128 long and 32 high
void beam(Drawing& d, const Moment&) {
    // Each of the three bands falls by 32 over its 128, so the right edge of one step fits the
    // left edge of the next one, set 128 further and 32 lower: 2 to 30 on the left becomes 34 to
    // 62 on the right.
    d.polygon({{0, 2}, {128, 34}, {128, 62}, {0, 30}}, honey).detail();
    d.polygon({{0, 0}, {128, 32}, {128, 38}, {0, 6}}, cream).detail();
    d.polygon({{0, 24}, {128, 56}, {128, 62}, {0, 30}}, rust).detail();
    d.circle({64, 34}, 6, cocoa).detail();
}

void scale_post(Drawing& d, const Moment&) {
    d.polygon({{150, 30}, {170, 30}, {206, 470}, {114, 470}}, teal, 4).depth(10);
    d.part();
    d.box(20, 462, 300, 508, mix(teal, ink, 0.3), 10).depth(8);
    d.part();
    d.circle({160, 60}, 54, honey).depth(6);
    d.circle({160, 60}, 38, cream).detail();
    d.line_to({160, 60}, {184, 40}, 4, red).detail();
    d.circle({160, 60}, 7, ink).detail();
}

// Hangs on its chains below the end of the beam that is up
void scale_pan(Drawing& d, const Moment&) {
    // The chains come first and the pan last, so that the parcels stand before the chains, and the
    // pan's rim, from about 170 down, hides both the chain ends at 170 and the bottoms of the
    // parcels at 174.
    for (const double x : {16.0, 304.0}) d.line_to({160, 4}, {x, 170}, 3, slate);
    d.part();
    d.box(60, 96, 150, 174, tan, 4).depth(5);
    d.box(150, 116, 250, 174, rust, 4).depth(5);
    d.box(110, 50, 190, 98, honey, 4).depth(5);
    d.part();
    d.blob({{8, 170}, {160, 178}, {312, 170}, {250, 214}, {160, 222}, {70, 214}}, honey).depth(8);
}

// Carries a roof to run on
void airship(Drawing& d, const Moment&) {
    // The straight edge at y = 5 is the roof. The belly is the same on both sides of x = 784:
    // opposite corners add up to 1568, the width in the table, as 34 and 1534 do. Move one and its
    // partner has to follow.
    d.polygon({{6, 5},
               {1562, 5},
               {1562, 66},
               {1534, 128},
               {1430, 172},
               {1150, 200},
               {784, 210},
               {418, 200},
               {138, 172},
               {34, 128},
               {6, 66}},
              cream, 4)
        .depth(22);
    d.part();
    for (const double y : {84.0, 128.0})
        d.stroke(curve({{40, y - 8}, {784, y + 22}, {1530, y - 8}}), {5}, y < 100 ? red : sea).detail();
    d.part();
    d.box(640, 196, 930, 252, teal, 16).depth(6);
    for (const double x : {690.0, 760.0, 830.0, 890.0}) d.circle({x, 222}, 14, lemon);
    d.part();
    paint_text(d, "AIR MAIL", {640, 88}, 62, brick);
}

void big_parcel(Drawing& d, const Moment&) {
    d.box(4, 40, 444, 380, tan, 8).depth(20);
    d.box(196, 42, 252, 378, lit(tan, 0.5)).detail();
    d.part();
    // Upside down, like all that is fragile
    d.place = Placement{}.at({420, 350}).turned(180);
    // Drawn from its own corner at 0, 0. Turned half round at (420, 350), it reaches left and up
    // from there and covers 184 to 420 and 286 to 350, which is within the parcel.
    d.box(0, 0, 236, 64, red, 4).depth(3);
    paint_text(d, "FRAGILE", {14, 16}, 32, cream);
    // The place holds for whatever is drawn after it is set. Without this the bow would be turned
    // upside down along with the label.
    d.place = {};
    d.part();
    d.blob({{224, 42}, {150, 2}, {130, 34}}, red).depth(5);
    d.blob({{224, 42}, {298, 2}, {318, 34}}, red).depth(5);
}

// The number that is served, and the one on your ticket
void now_serving(Drawing& d, const Moment&) {
    for (const double x : {30.0, 226.0}) d.line_to({x, 0}, {x, 26}, 3, slate);
    d.part();
    d.box(4, 22, 252, 124, night, 8).depth(5);
    d.box(18, 36, 238, 76, ink, 3).detail();
    paint_text(d, "0000003", {42, 42}, 28, red);
    d.part();
    d.box(60, 84, 196, 116, cream, 2).detail();
    paint_text(d, "9999998", {78, 90}, 20, slate);
}

void mail_cart(Drawing& d, const Moment&) {
    // The heap goes before the cart, so the cart's side, which begins at 54, hides the lower
    // corners of the heap at 58 and 60.
    d.blob({{24, 60}, {44, 10}, {92, 20}, {120, 6}, {166, 58}}, lit(tan)).depth(7);
    d.part();
    d.box(14, 54, 178, 108, teal, 4).depth(5);
    for (double x = 34; x < 170; x += 26) d.line_to({x, 58}, {x, 104}, 2, mix(teal, ink, 0.3)).detail();
    d.part();
    for (const double x : {40.0, 152.0}) d.circle({x, 114}, 12, slate);
}

// Hands that have time off
void glove_rack(Drawing& d, const Moment& m) {
    d.box(4, 10, 252, 156, cocoa, 4).depth(6);
    d.box(16, 22, 240, 146, bark, 2).detail();
    d.part();
    for (int i = 0; i < 3; ++i) {
        // The second argument of wave shifts each glove by a third, so they do not wave in step.
        // It has to be 3.0: i / 3 in whole numbers would be 0 for all of them.
        const double x = 54 + i * 74, lean = 8 * m.wave(1, i / 3.0);
        d.box(x - 12, 108, x + 12, 146, red, 4);
        // Finger roots are 9 apart and the tips 14, which spreads them. The tips take the whole
        // lean, the palm 0.3 of it and the cuff none, so the hand seems to bend at the wrist. The
        // palm is drawn last and covers the roots.
        for (int finger = -1; finger <= 1; ++finger)
            d.line_to({x + finger * 9, 92}, {x + finger * 14 + lean, 54}, 6, cream);
        d.ellipse({x + lean * 0.3, 92}, 19, 20, cream);
    }
}

void rubber_stamp(Drawing& d, const Moment&) {
    d.circle({48, 22}, 19, brick).depth(5);
    d.line_to({48, 36}, {48, 70}, 9, brick);
    d.part();
    d.box(12, 68, 84, 92, cocoa, 5).depth(4);
    d.part();
    d.box(2, 92, 94, 108, sea, 4);
}

// High up: clouds, and letters that found their own way. It goes on in all directions.
void mail_sky(Drawing& d, const Moment& m) {
    // This painter stands in the table under two names, and one of them has this word in it. It
    // changes the air, and clouds and letters take their colours from the air, so they change with
    // it.
    const bool hunted = m.says("escape");
    const Color air = hunted ? mix(mix(rose, grape, 0.4), cream, 0.3) : mix(sky, cream, 0.45);
    d.box(-9, -9, m.width + 9, m.height + 9, air).detail();
    // Each cloud has a band of its own, a ninth of the height less 100, and chance moves it only
    // within a fifth of that band, so they cannot gather in one place. With a height of 1000,
    // cloud 4 begins at 450. Its four puffs reach 154 to the right of its point, which is why 260
    // is taken off the width and not just the margin of 60.
    for (int i = 0; i < 9; ++i) {
        const Point at{60 + scatter(i, 1) * (m.width - 260),
                       50 + (i + 0.2 * scatter(i, 2)) * (m.height - 100) / 9};
        const Color cloud = lit(air, 0.3);
        for (int k = 0; k < 4; ++k) d.ellipse(at + Point{k * 38.0, -12.0 * (k % 2)}, 40, 17, cloud).detail();
    }
    // Seven bands against the nine of the clouds, so that letters and clouds do not fall into the
    // same rows. The 70 left free on both sides has room for a wing, which reaches 42.
    for (int i = 0; i < 7; ++i) {
        const Point at{70 + scatter(i, 5) * (m.width - 140), 40 + (i + 0.5) * (m.height - 80) / 7};
        const Color paper = lit(air, 0.5), fold = shaded(air, 0.08);
        for (const double side : {-1.0, 1.0})
            d.polygon({at + Point{side * 14, 0}, at + Point{side * 42, -20}, at + Point{side * 30, 4}}, paper,
                      2)
                .detail();
        // Drawn over the wings: they begin 14 from the middle, and the letter is 17 wide to either
        // side, so the joints are hidden.
        d.box(at.x - 17, at.y - 10, at.x + 17, at.y + 12, paper, 1).detail();
        d.stroke({at + Point{-16, -9}, at + Point{0, 3}, at + Point{16, -9}}, {1.4}, fold).detail();
    }
}

// At the crossroads. All of it is true.
void signpost(Drawing& d, const Moment&) {
    d.line_to({128, 10}, {128, 318}, 7, cocoa);
    constexpr struct {
        double y;
        bool left;
        Color color;
        const char* words;
    } boards[] = {{20, false, honey, "NORTH"},
                  {74, true, lit(teal), "NORTH"},
                  {128, false, cream, "LOST"},
                  {182, true, rose, "HERE"}};
    for (const auto& board : boards) {
        d.part();
        // from and to are the left and right ends of the straight part, whichever way the board
        // points, because the words begin at from + 12 in both cases. root and end put the same
        // two in the order of pointing: a board to the right has 100, 226 and its tip at 250, one
        // to the left has 156, 30 and its tip at 6.
        const double from = board.left ? 30 : 100, to = board.left ? 156 : 226, tip = board.left ? 6 : 250;
        const double root = board.left ? to : from, end = board.left ? from : to;
        d.polygon({{root, board.y},
                   {end, board.y},
                   {tip, board.y + 21},
                   {end, board.y + 42},
                   {root, board.y + 42}},
                  board.color, 2)
            .depth(3);
        paint_text(d, board.words, {from + 12, board.y + 10}, 22, ink);
    }
}

// Carries the mail by herself, and will be run over once more before she gets to it.
constexpr Color plumage = rgb(134, 150, 184), down = rgb(255, 214, 92);

void pigeon(Drawing& d, const Moment&) {
    // body is a reference to a shape in the drawing, and it is still used after many others have
    // been added. It relies on the drawing leaving earlier shapes where they are.
    const Shape& body = footing(d,
                                {at(0, 19), at(8, 15), at(12, 11), at(16, 9), at(18, 9), at(22, 11),
                                 at(23, 11), at(27, 9), at(33, 9), at(36, 10), at(38, 10), at(45, 3),
                                 at(47, 2), at(50, 2), at(58, 6), at(58, 25), at(6, 25), at(0, 21)},
                                plumage, 2)
                            .depth(26);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(0.6 + i * 0.8, 19.4 + i * 1.1), at(11, 14.2 + i * 1.6), 5, shaded(plumage, 0.35))
            .detail()
            .on(body);
    d.blob({at(37, 11), at(44, 4), at(52, 5), at(58, 10), at(59, 18), at(50, 21), at(41, 17)},
           mix(teal, plumage, 0.25))
        .fade(mix(orchid, plumage, 0.35))
        .detail()
        .on(body);
    // Odd rows are set off by 1.2, half the distance between two scales, so each scale hangs below
    // a gap. Adding row to i makes the orchid ones run in slanting lines: in row 0 they are scales
    // 0, 3 and 6, in row 1 they are 2 and 5.
    for (int row = 0; row < 5; ++row)  // her neck shines in the colours of a puddle of oil
        for (int i = 0; i < 7; ++i) {
            const Point scale = at(41.4 + i * 2.4 + row % 2 * 1.2, 10.4 + row * 1.7);
            d.stroke(curve({scale + Point{-26, -8}, scale + Point{0, 10}, scale + Point{26, -8}}), {3.6},
                     (row + i) % 3 ? lit(teal, 0.4) : lit(orchid, 0.3))
                .detail()
                .on(body);
        }
    d.part();
    const Shape& wing = d.blob({at(9, 16), at(17, 12), at(30, 12.4), at(40, 16), at(36, 21), at(22, 21.6)},
                               lit(plumage, 0.25))
                            .depth(18);
    // These broad straps begin at 11 and end at 23, above and below the wing, which lies between
    // 12 and 21.6. Shorter ones would show their ends on it.
    for (const double x : {14.0, 20.0})
        d.stroke(curve({at(x + 3, 11), at(x, 17), at(x + 4, 23)}), {20}, slate).detail().on(wing);
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({at(27 + i * 3, 12), at(25 + i * 3, 17), at(28 + i * 3, 22)}), {3.4},
                 shaded(plumage, 0.2))
            .detail()
            .on(wing);
    d.part();
    // The strap goes before the bag, whose outline covers the strap's end at (33, 11).
    d.line_to(at(33, 11), at(43, 22), 12, cocoa);
    footing(d, {at(27, 7), at(33, 7), at(36, 10), at(35, 14), at(26, 14)}, rust, 3).depth(12);
    d.polygon({at(27, 7.1), at(33, 7.1), at(34.6, 8.8), at(33, 11), at(26.8, 11)}, lit(rust, 0.15), 3)
        .detail();
    d.stroke({at(26.8, 11), at(33, 11), at(34.8, 8.9)}, {4}, bark).detail();
    d.circle(at(30, 11), 17, honey).detail();
    d.part();
    footing(d, {at(50.4, 2.2), at(58, 6), at(58, 7.2), at(56.4, 8), at(51, 7)}, orange, 3).depth(12);
    d.line_to(at(52, 6), at(57.6, 7), 3.4, brick).detail();
    d.blob({at(50.4, 2.9), at(53.2, 4), at(53, 5.2), at(50.6, 5)}, cream).detail();
    d.part();
    footing(d, {at(43.6, 4.4), at(45, 3), at(47, 2), at(50, 2), at(51.4, 2.7), at(50.8, 3.7), at(44, 5.4)},
            sea, 2)
        .depth(8);
    d.line_to(at(44.2, 5), at(50.7, 3.4), 5, honey).detail();
    d.part();
    d.circle(at(47.9, 6.7), 52, orange);
    // Stays without a pupil, because pupil below paints one as a picture of its own.
    d.circle(at(47.9, 6.7), 37, cream).flat();
}

// In the eyes of who is too large to be painted for every frame: on the watch for small red things
void pupil(Drawing& d, const Moment& m) { d.circle({40 + 13 * m.wave(), 24}, 18, ink).detail(); }

// Takes all that comes from above. Its upper beak is the one that is hard to get over.
void chick(Drawing& d, const Moment&) {
    // The throat has to come first. Its ragged sides at 5.6 and 15.4 lie just under the lower
    // beak, which reaches to 6, and under the body, which begins at 15.
    d.polygon({at(5.6, 4.4), at(9, 4), at(12.4, 1.8), at(15.4, 1.8), at(15.4, 11), at(5.6, 11)}, brick)
        .flat();
    d.ellipse(at(10.5, 11), 128, 48, rose).detail();
    d.part();
    footing(d, {at(15, 1), at(18, 1), at(26, 9), at(26, 12), at(15, 12)}, down, 4).depth(20);
    // Each feather is 1.6 further right and 1.6 lower than the last, which is the slope of the
    // back from (18, 1) to (26, 9).
    for (int i = 0; i < 3; ++i)
        d.line_to(at(18.6 + i * 1.6, 3 + i * 1.6), at(17.9 + i * 1.6, 4 + i * 1.6), 4, honey).detail();
    for (const double x : {17.4, 18.4, 19.4})
        d.line_to(at(x, 2 + (x - 17) * 0.7), at(x + 0.5, 0.5 + (x - 17) * 0.2), 6, down);
    d.part();
    footing(d, {at(12, 1), at(17, 1), at(18, 3), at(16.6, 8), at(15, 10), at(15, 2), at(12, 2)}, orange, 3)
        .depth(8);
    d.part();
    footing(d, {at(1, 9), at(6, 4), at(6, 12), at(1, 12)}, orange, 3).depth(12);
    d.line_to(at(2.4, 9.4), at(5.6, 6.2), 4, rust).detail();
    d.part();
    d.stroke(curve({at(18.6, 6), at(19.8, 4.9), at(21, 6.2)}), {7}, ink).detail();
    d.circle(at(20.8, 8), 22, rose).detail();
}

// Straw and old forms, for as far as one likes
void nest(Drawing& d, const Moment& m) {
    // Frame 1 is where the heap begins: its top climbs from (0, 3) to (6, 0). In any other frame
    // both points fall on the corner at (0, 0), and what is left is a full block of 8 by 5 that
    // can stand next to another.
    const bool edge = m.frame == 1;
    const Shape& heap =
        d.polygon({at(0, edge ? 3 : 0), at(edge ? 6 : 0, 0), at(8, 0), at(8, 5), at(0, 5)}, tan, 1)
            .depth(6)
            .flat();
    // The second argument of scatter keeps the draws for place, height, lean and length apart.
    // With one number for all of them, straws further right would also lie lower and be longer.
    for (int i = 0; i < 46; ++i) {
        const Point from = at(8 * scatter(i, 1), 0.2 + 4.6 * scatter(i, 2));
        const double lean = 50 * (scatter(i, 3) - 0.5);
        // Every third straw is cocoa. Of the others the odd ones are honey and the even ones light
        // tan: 0 is cocoa, 1 honey, 2 tan, 3 cocoa, 4 tan, 5 honey.
        d.line_to(from, from + Point{40 + 40 * scatter(i, 4), lean}, 3.4,
                  i % 3 ? i % 2 ? honey : lit(tan) : cocoa)
            .detail()
            .on(heap);
    }
    // These two points are counted in cells, not in pixels, and at turns them into pixels before
    // the form is drawn.
    for (const auto& [x, y] : {Point{1.3, 2.6}, Point{5.2, 1.2}}) {
        const Point corner = at(x, y);
        d.box(corner.x, corner.y, corner.x + 44, corner.y + 28, cream, 2).detail().on(heap);
        d.stroke({corner + Point{2, 2}, corner + Point{22, 16}, corner + Point{42, 2}}, {2}, cocoa)
            .detail()
            .on(heap);
    }
}

// So long that one sees what he has eaten: who is carried by him in one direction goes through him in the
// other
constexpr Color coat = rgb(152, 84, 52), paunch = rgb(226, 160, 104), gullet = rgb(196, 84, 104);

// Its pieces stand side by side, so their ends have no outline.
void dog_inside(Drawing& d, double left, double right, double roof) {
    // left, right and roof are counted in cells. Everything hangs at fixed distances from the
    // roof, the gullet from 0 to 6 and the belly down to 8.6, so pieces join up if their roofs are
    // at the same height. dog_back has its roof at 5, dog_rump and dog_head at 10, so a back has
    // to be placed 5 cells lower than its neighbours. The belly begins at 5.6, and the gullet then
    // covers its upper edge.
    d.box(left * cell, (roof + 5.6) * cell, right * cell, (roof + 8.6) * cell, paunch).detail();
    d.box(left * cell, (roof + 7.8) * cell, right * cell, (roof + 8.6) * cell, shaded(paunch, 0.15)).detail();
    const Shape& tunnel =
        d.box(left * cell, roof * cell - 4, right * cell, (roof + 6) * cell, gullet).detail();
    for (double x = std::floor(left); x < right; x += 3)
        d.stroke(curve({at(x + 1.6, roof - 0.4), at(x + 0.6, roof + 3), at(x + 1.6, roof + 6.4)}), {9},
                 shaded(gullet, 0.16))
            .detail()
            .on(tunnel);
    // Ink goes along the floor of the gullet and under the belly, but not down the sides, where
    // the next piece goes on. The line along the roof is left to the caller, as in dog_back and
    // dog_rump.
    for (const double y : {roof + 6, roof + 8.6}) d.line_to(at(left, y), at(right, y), 1.3, ink).detail();
}

void dog_back(Drawing& d, const Moment&) {
    dog_inside(d, -1, 19, 5);
    // Kept apart from the outline because it is needed twice: as the upper edge of the fur and,
    // alone, as the line of ink. Inking the whole outline would draw a seam at both ends. It
    // begins a cell before the picture does, so the line does not stop short at the joint.
    const std::vector<Point> spine{at(-1, 3), at(0, 3), at(6, 0.05), at(10, 0.05), at(16, 3), at(19, 3)};
    std::vector<Point> outline = spine;
    // The lower corners go in from right to left, so the outline runs round the fur and does not
    // cross itself.
    outline.insert(outline.end(), {at(19, 5), at(-1, 5)});
    const Shape& fur = d.polygon(outline, coat).detail();
    d.stroke(curve({at(3, 2.9), at(8, 1.2), at(13, 2.9)}), {7}, shaded(coat, 0.25)).detail().on(fur);
    for (const double x : {4.4, 11.6}) d.line_to(at(x, 4), at(x + 1.2, 3.6), 3, shaded(coat, 0.4)).detail();
    d.stroke(spine, {2}, ink).detail();
    d.line_to(at(-1, 5), at(19, 5), 1.3, ink).detail();
    for (const double x : {3.0, 5.4}) d.ellipse(at(x, 13.5), 38, 17, coat);  // nobody has counted his feet
}

void dog_tail(Drawing& d, const Moment& m) {
    // Only the tip moves. The three widths belong to the three points, from 22 at the root to 7 at
    // the tip.
    d.stroke(curve({at(8, 9), at(6, 6), at(4 + 2 * m.wave(), 1.4)}), {22, 16, 7}, coat);
}

void dog_rump(Drawing& d, const Moment&) {
    dog_inside(d, 6, 15, 10);
    // The fur is two cells thick above the roof, as it is at the ends of dog_back and at the neck
    // of dog_head, so that the back runs on without a step. The ink below goes round the left end,
    // where the dog stops, and leaves the right one open.
    d.polygon({at(6, 8.4), at(6.4, 8), at(15, 8), at(15, 10), at(6, 10)}, coat).detail();
    d.stroke({at(15, 10), at(6, 10), at(6, 8.4), at(6.4, 8.05), at(15, 8.05)}, {1.8}, ink).detail();
    d.part();
    for (const double x : {8.0, 10.6}) d.ellipse(at(x, 18.5), 40, 17, coat);
}

void dog_head(Drawing& d, const Moment&) {
    dog_inside(d, -1, 17, 10);
    d.part();
    d.polygon({at(17, 9.6), at(18, 9.6), at(20, 16), at(17, 16)}, gullet).detail();
    d.polygon({at(14, 16), at(23, 16), at(27, 18), at(26, 18.6), at(14, 18.6)}, paunch).detail();
    d.box(14 * cell, 17.8 * cell, 26.1 * cell, 18.6 * cell, shaded(paunch, 0.15)).detail();
    // The tongue begins at 16, the floor of the gullet for a roof at 10, so it leads in without a
    // step.
    footing(d, {at(8, 16), at(23, 16), at(27, 18), at(24, 17.7), at(9, 17)}, rose, 5).flat();
    d.part();
    // The teeth go before the face, whose lower edge at 10 covers their roots at 9.6. Their tips
    // reach 11.
    for (const double x : {17.6, 19.2, 21.4})
        footing(d, {at(x, 9.6), at(x + 1.2, 9.6), at(x + 0.6, 11)}, cream, 2);
    d.part();
    const Shape& face = footing(d,
                                {at(-1, 8), at(0, 8), at(2, 7), at(7, 2), at(13, 2), at(16, 5), at(20, 7),
                                 at(23, 7), at(23, 10), at(-1, 10)},
                                coat, 3)
                            .depth(12);
    d.blob({at(14, 8.6), at(17, 6.6), at(24, 7.4), at(24, 11), at(14, 11)}, paunch).detail().on(face);
    d.part();
    d.ellipse(at(22.2, 7.9), 34, 26, ink);
    d.ellipse(at(21.9, 7.5), 10, 6, smoke).detail();
    d.part();
    d.circle(at(12.4, 5.2), 42, cream).flat();
    // The lid has the colour of the coat and lies over the upper part of the eye, so it has to
    // come after it.
    d.polygon({at(10.8, 3.4), at(14, 3.8), at(14, 4.9), at(10.8, 4.9)}, coat, 8)
        .bare();  // awake, if he has to be
    d.part();
    d.blob({at(5.6, 3.6), at(8.6, 4), at(8.8, 8), at(7.2, 12.4), at(4.4, 12), at(3.8, 7.4)},
           shaded(coat, 0.25))
        .depth(10);
    d.part();
    d.line_to(at(1.3, 7.4), at(1.3, 9.8), 13, red);
    d.circle(at(1.3, 10.4), 21, honey);
}

void bone(Drawing& d, const Moment&) {
    d.line_to({64, 30}, {64, 132}, 25, cream).depth(8);
    for (const double x : {36.0, 92.0})
        for (const double y : {26.0, 134.0}) d.circle({x, y}, 25, cream).depth(6);
}

// A postman's. He has another.
void boot(Drawing& d, const Moment&) {
    d.polygon({{10, 4}, {66, 4}, {70, 44}, {118, 54}, {126, 88}, {8, 88}}, slate, 8).depth(8);
    d.part();
    d.box(4, 80, 125, 94, ink, 3);
    d.box(8, 4, 68, 18, sea, 3);
    for (const double y : {34.0, 46.0}) d.line_to({50, y}, {74, y + 6}, 3, honey).detail();
}

// Somebody has found out more about it
void beware(Drawing& d, const Moment&) {
    for (const double x : {40.0, 216.0}) d.line_to({x, 90}, {x, 190}, 6, cocoa);
    d.part();
    d.box(4, 6, 252, 112, cream, 5).depth(5);
    paint_text(d, "BEWARE OF", {22, 18}, 28, brick);
    paint_text(d, "THE DOG", {44, 54}, 28, brick);
    paint_text(d, "BOTH ENDS", {66, 90}, 15, sea);
}

// The hand of the house. Its fingers are roads: all of them are pointing at you.
void finger_part(Drawing& d, std::vector<Point> top, double right, double left = -1) {
    // top runs from left to right, and its ends should stand at left and right. The two lower
    // corners then close the outline at 6, the underside of all fingers. As in dog_back, only the
    // upper and the lower line are inked, so pieces can be joined without a seam. By default a
    // piece begins a cell before its picture.
    std::vector<Point> outline = top;
    outline.insert(outline.end(), {at(right, 6), at(left, 6)});
    const Shape& glove = d.polygon(outline, cream).detail();
    d.box(left * cell, 5.1 * cell, right * cell, 6 * cell, shaded(cream, 0.2)).detail().on(glove);
    d.stroke(top, {2.2}, ink).detail();
    d.line_to(at(left, 6), at(right, 6), 2, ink).detail();
}

void finger(Drawing& d, const Moment&) {
    // The knuckle rises from 3 to 1.05 within four cells and falls again in the same way. Both
    // ends are at 3, the height of finger_straight but for 0.05, so the two can follow one
    // another.
    finger_part(d, {at(-1, 3), at(5, 3), at(9, 1.05), at(15, 1.05), at(19, 3), at(25, 3)}, 25);
    for (const double x : {10.4, 12.0, 13.6})
        d.stroke(curve({at(x, 1.9), at(x + 0.5, 2.9), at(x, 3.9)}), {4}, shaded(cream, 0.4)).detail();
}

void finger_straight(Drawing& d, const Moment&) { finger_part(d, {at(-1, 3.05), at(13, 3.05)}, 13); }

void fingertip(Drawing& d, const Moment&) {
    // Here the left side is a real end. That is why left is 0, and why top begins at the bottom,
    // at (0.06, 6): the line along it then also inks the front of the finger.
    finger_part(d, {at(0.06, 6), at(0.06, 4.95), at(4, 3.05), at(9, 3.05)}, 9, 0);
    d.stroke(curve({at(2.4, 4.5), at(3.4, 4.2), at(4.8, 4.2)}), {4}, shaded(cream, 0.3)).detail();
}

void palm(Drawing& d, const Moment&) {
    const Color far = mix(cream, orchid, 0.3);
    const Shape& glove =
        d.blob({at(4, 18), at(10, 7), at(26, 2), at(60, 1), at(62, 35), at(26, 34), at(9, 29)}, far).flat();
    for (const double y : {9.0, 17.6, 26.0})
        d.stroke(curve({at(13, y + 0.6), at(24, y - 0.6), at(36, y)}), {9}, shaded(far, 0.16))
            .detail()
            .on(glove);
    d.part();
    d.box(43 * cell, 0.4 * cell, 60 * cell, 35.6 * cell, mix(red, orchid, 0.25), 12).flat();
    for (const double x : {45.0, 47.0}) d.line_to(at(x, 1), at(x, 35), 7, mix(brick, orchid, 0.2)).detail();
}

void ring(Drawing& d, const Moment& m) {
    const Color gem = m.frame == 1 ? red : teal;
    d.box(8, 118, 120, 228, honey, 4).depth(8);
    d.part();
    d.polygon({{2, 34}, {126, 34}, {126, 108}, {120, 128}, {8, 128}, {2, 108}}, gem, 2).depth(10);
    d.polygon({{30, 36}, {98, 36}, {84, 66}, {44, 66}}, lit(gem, 0.45)).detail();
    d.polygon({{6, 38}, {30, 36}, {44, 66}, {24, 92}}, lit(gem, 0.2)).detail();
}

// Somebody has folded it from the largest letter there was.
const std::vector<Point> wing{{-1, 4},  {0, 4},   {8, 8},   {31, 8},  {41, 13},  {56, 13},
                              {66, 18}, {86, 18}, {92, 21}, {96, 21}, {102, 18}, {103, 18}};

// Height of the wing's upper side at x, by a straight line between the two corners around it: at
// 4, between (0, 4) and (8, 8), it is 4 + 4 * 4 / 8 = 6. The corners have to be sorted by x, since
// the first one that is not left behind wins. Before the first corner the first stretch is simply
// carried on, and past the last corner its height stays.
double wing_at(double x) {
    for (size_t i = 1; i < wing.size(); ++i)
        if (x <= wing[i].x)
            return wing[i - 1].y +
                   (x - wing[i - 1].x) * (wing[i].y - wing[i - 1].y) / (wing[i].x - wing[i - 1].x);
    return wing.back().y;
}

// Half of it is enough for one picture.
void paper_wing(Drawing& d, const Moment& m) {
    // half is where this picture begins on the whole wing, and each picture takes a cell more on
    // either side as far as the wing goes. Frame 0 draws from -1 to 53, frame 1 from 51 to 103, so
    // the two overlap around the seam at 52.
    const double half = 52 * m.frame, left = std::max(-1.0, half - 1), right = std::min(103.0, half + 53);
    // x is counted along the whole wing. The height is looked up with it as it is, and only the
    // place in the picture has half taken off. Taking it off earlier would give frame 1 the shape
    // of the first half.
    const auto here = [&](double x, double below) { return at(x - half, wing_at(x) + below); };
    std::vector<Point> top, bottom;
    // One point for every cell is enough: left and all corners of the wing are whole numbers, so
    // no corner is cut off.
    for (double x = left; x <= right; ++x) top.push_back(here(x, 0.05)), bottom.push_back(here(x, 2));
    std::vector<Point> outline = top;
    // The lower edge is added backwards, so that the outline goes out along the top and comes home
    // along the bottom. Added forwards, it would cross itself.
    outline.insert(outline.end(), bottom.rbegin(), bottom.rend());
    const Shape& paper = d.polygon(outline, cream).detail();
    // Stripes begin at multiples of 4 on the whole wing, rounded down from left, so both halves
    // share one pattern. The one at 52 is number 13 and red in either picture. Number -1 leaves a
    // rest of -1, which also counts as true and gives red.
    for (double x = std::floor(left / 4) * 4; x < right; x += 4)
        d.polygon({here(x, 1.2), here(x + 1.6, 1.2), here(x + 1, 2.1), here(x - 0.6, 2.1)},
                  int(x / 4) % 2 ? red : sea)
            .detail()
            .on(paper);
    // One width for each point. The round brackets matter: in braces the same two values would be
    // a list of two widths.
    d.stroke(top, std::vector<double>(top.size(), 2.2), ink).detail();
    d.stroke(bottom, std::vector<double>(bottom.size(), 2), ink).detail();
    d.part();
    // Each frame keeps the corner that lies in its half: 20 in frame 0, 76 in frame 1. The height
    // is taken once and used for x and x + 3, so a corner has to stand where the wing is level: it
    // is at 8 from 8 to 31, and at 18 from 66 to 86.
    for (const double x : {20.0, 76.0}) {  // corners that stand up
        if (x < left || x > right) continue;
        const double y = wing_at(x);
        d.polygon(
            {at(x - half, y + 0.4), at(x - half, y - 3), at(x + 3 - half, y - 3), at(x + 3 - half, y + 0.4)},
            cream, 1);
        d.polygon({at(x - half, y + 0.3), at(x + 3 - half, y - 2.9), at(x + 3 - half, y + 0.3)},
                  shaded(cream, 0.18))
            .detail();
    }
}

void paper_fin(Drawing& d, const Moment&) {
    const Shape& paper = d.box(0, -20, 192, 927, cream).depth(16);
    d.polygon({{0, 0}, {70, 0}, {0, 900}}, shaded(cream, 0.1)).detail().on(paper);
    d.part();
    d.box(44, 700, 148, 830, lit(sky), 3).depth(4);  // postage due
    d.circle({96, 765}, 34, honey).detail();
    for (const double x : {86.0, 106.0}) d.circle({x, 758}, 5, ink).detail();
    // The middle of the mouth is higher than its ends, 774 against 784, so it is not a smile.
    d.stroke(curve({{82, 784}, {96, 774}, {110, 784}}), {3}, ink).detail();
}

// Its other side, in the shade. It is shown three times as large.
void paper_side(Drawing& d, const Moment& m) {
    const Color shade = mix(cream, m.says("escape") ? orchid : sky, 0.42);
    const Shape& paper = d.polygon({{2, 50}, {1090, 210}, {620, 470}, {556, 470}}, shade).flat();
    d.polygon({{2, 50}, {1090, 210}, {600, 300}}, lit(shade, 0.35)).detail().on(paper);
    for (int i = 0; i < 5; ++i)
        d.line_to({250.0 + i * 36, 190.0 + i * 34}, {520, 200.0 + i * 42}, 4, shaded(shade, 0.12))
            .detail()
            .on(paper);
}

// What the wall between two ways turns out to be
void paper(Drawing& d, const Moment& m) { d.box(-9, -9, m.width + 9, m.height + 9, cream).detail(); }

void airmail_edge(Drawing& d, const Moment&) {
    d.box(-9, 0, 265, 60, cream).detail();
    // The two colours take turns every 64, so the pattern repeats after 128. The 256 of the table
    // hold it twice, and copies set side by side go on without a break.
    for (int i = -1; i < 5; ++i) {
        const double x = i * 64;
        d.polygon({{x + 20, 8}, {x + 52, 8}, {x + 34, 36}, {x + 2, 36}}, i % 2 ? red : sea).detail();
    }
    d.line_to({-9, 1.5}, {265, 1.5}, 2.2, ink).detail();
}

void sender(Drawing& d, const Moment&) {
    paint_text(d, "RETURN TO SENDER", {20, 20}, 120, mix(brick, cream, 0.25));
}

void great_stamp(Drawing& d, const Moment&) {
    // The holes of the edge are full circles, laid first. The box below covers their inner halves
    // and leaves a row of bumps. Along the top they are 24 apart, exactly twice their radius, so
    // they just touch.
    for (int i = 0; i < 11; ++i)
        for (const double y : {14.0, 306.0}) d.circle({20.0 + i * 24, y}, 12, lit(sky));
    for (int i = 0; i < 12; ++i)
        for (const double x : {14.0, 266.0}) d.circle({x, 24.0 + i * 25}, 12, lit(sky));
    d.box(14, 14, 266, 306, lit(sky)).flat();
    d.part();
    d.box(40, 40, 240, 280, red, 4);
    for (const double x : {100.0, 180.0}) {
        d.ellipse({x, 130}, 28, 36, cream);
        d.circle({x, 140}, 11, ink).detail();
    }
    // The inner ends of the brows are lower than the outer ones, 100 against 84, which makes the
    // face a cross one.
    d.line_to({70, 84}, {128, 100}, 7, brick).detail();
    d.line_to({210, 84}, {152, 100}, 7, brick).detail();
    d.box(60, 200, 220, 222, ink, 3).detail();
    for (int i = 0; i < 6; ++i)
        d.polygon({{64.0 + i * 26, 200}, {86.0 + i * 26, 200}, {75.0 + i * 26, 216}}, cream).detail();
}

// What is sorted on which floor
void department(Drawing& d, const Moment& m) {
    // The number on the sign is the frame plus one, while the words start again after the last:
    // frame 4 shows 5 and CAPITAL LETTERS, frame 6 would show 7 and LETTERS. A new floor needs a
    // new entry here.
    constexpr std::array words{"LETTERS",    "LATE LETTERS",    "LOST LETTERS",
                               "SNAIL MAIL", "CAPITAL LETTERS", "FOUR LETTER WORDS"};
    for (const double x : {60.0, 516.0}) d.line_to({x, 0}, {x, 20}, 3, slate);
    d.part();
    d.box(4, 14, 572, 92, night, 8).depth(6);
    d.part();
    d.box(14, 22, 74, 82, honey, 4);
    paint_text(d, std::to_string(m.frame + 1), {30, 30}, 44, ink);
    paint_text(d, words[m.frame % words.size()], {92, 38}, 28, cream);
}

// What hangs over the yard, instead of a ceiling
void cloud_roof(Drawing& d, const Moment& m) {
    const Color cloud = mix(cream, ice, 0.4);
    // The shaded puffs go first and hang 14 lower, so that only their lower rims are left showing
    // under the light ones.
    for (const bool shade : {true, false})
        for (int i = -1; i < 10; ++i) {  // the last is the first again
            // Sizes are 56, 63 or 70 and repeat after eight puffs, which is 512 across. Puff -1 is
            // as large as puff 7, and puff 8 as large as puff 0, so copies of that width meet
            // without a step. The 8 is added first because -1 % 8 would be -1 in C++.
            const double size = 56 + 7 * ((i + 8) % 8 % 3);
            d.circle({i * 64.0, m.height - (shade ? 66 : 80)}, size, shade ? shaded(cloud, 0.12) : cloud)
                .detail();
        }
    // Fills all above the puffs. It comes last and ends 10 below the middle of the light ones, so
    // no gap between two circles shows through.
    d.box(-9, -9, m.width + 9, m.height - 70, cloud).detail();
}

// It fits, so it sits. Nobody dares to send the parcel.
void cat(Drawing& d, const Moment&) {
    constexpr Color fur = rgb(240, 158, 74);
    const Shape& body = footing(d,
                                {at(8, 12), at(12, 8), at(16, 6), at(22, 6), at(26, 8), at(28, 8), at(32, 4),
                                 at(35, 1), at(38, 4), at(41, 4), at(44, 1), at(47, 4), at(49, 5), at(53, 9),
                                 at(55, 9), at(58, 12), at(58, 14), at(8, 14)},
                                fur, 2)
                            .depth(18);
    for (const double x : {13.0, 16.4, 19.8, 23.2})
        d.stroke(curve({at(x, 4), at(x + 0.9, 8), at(x + 0.2, 10.6)}), {15}, shaded(fur, 0.25))
            .detail()
            .on(body);
    for (const double x : {38.4, 39.6, 40.8})
        d.line_to(at(x, 3), at(x, 5.4), 9, shaded(fur, 0.25)).detail().on(body);
    d.polygon({at(34, 4), at(35, 2), at(36.8, 4)}, rose, 3).detail();
    d.polygon({at(42.4, 4), at(44, 2), at(45.4, 4)}, rose, 3).detail();
    d.part();
    d.ellipse(at(39.6, 9.2), 88, 52, cream).detail();
    d.part();
    for (const double x : {34.6, 44.6})  // asleep, as far as anybody can tell
        d.stroke(curve({at(x - 1.3, 6.8), at(x, 7.6), at(x + 1.3, 6.8)}), {6}, ink).detail();
    footing(d, {at(38.9, 8), at(40.3, 8), at(39.6, 8.9)}, rose, 4);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({at(39.6, 8.9), at(39.6 + side * 0.9, 9.8), at(39.6 + side * 1.9, 9.3)}), {3.4}, ink)
            .detail();
        // The last term spreads the whiskers: the upper one goes from 8.6 up to 8.1, the lower one
        // from 9.6 down to 10.1.
        for (const double y : {8.6, 9.6})
            d.line_to(at(39.6 + side * 3.4, y), at(39.6 + side * 6.6, y - 0.5 + (y - 8.6)), 2.4, cream)
                .detail();
    }
    d.part();
    d.box(6 * cell, 11.6 * cell, 58 * cell, 15.3 * cell, tan).depth(12);
    d.box(29 * cell, 11.7 * cell, 32 * cell, 15.2 * cell, lit(tan, 0.5)).detail();
    d.part();
    footing(d, {at(0, 15), at(6, 12), at(6, 15.3), at(0, 15.3)}, lit(tan), 1).depth(5);
    footing(d, {at(64, 15), at(58, 12), at(58, 15.3), at(64, 15.3)}, lit(tan), 1).depth(5);
    d.part();
    // The paws are drawn after the parcel and so hang over its rim, while the rest of the cat is
    // behind it.
    for (const double x : {50.0, 53.4}) d.ellipse(at(x, 12), 44, 27, cream);
    d.part();
    // As on the big parcel, the label is turned half round about this point and so reaches left
    // and up from it. The place is put back afterwards.
    d.place = Placement{}.at(at(25, 14.6)).turned(180);
    d.box(0, 0, 236, 58, red, 4).depth(3);
    paint_text(d, "FRAGILE", {14, 13}, 32, cream);
    d.place = {};
}

// For forms in three colours
void quill(Drawing& d, const Moment&) {
    const Shape& vane =
        d.polygon({at(0, 5), at(8, 1), at(14, 1), at(14, 3.6), at(12.2, 3), at(11, 5.6), at(9.8, 4.6),
                   at(8, 7.4), at(6.8, 6), at(4.4, 8.6), at(3.4, 7.2), at(0, 7)},
                  lit(sky, 0.55), 2)
            .depth(10);
    for (double x = 1.5; x < 13; x += 1.7) {
        // The barbs start just above the shaft, which falls by a cell for every two: at x = 4 the
        // shaft is at 3.8 and the barb at 3.7. From 7.6 on the limit of 1.9 holds, where the shaft
        // too is almost level. The shaft is drawn later and covers their beginnings.
        const double y = std::max(1.9, 5.7 - x / 2);
        d.line_to(at(x + 0.8, y), at(x, y + 4), 2.6, mix(sky, slate, 0.3)).detail().on(vane);
    }
    d.stroke({at(0, 5.8), at(8, 1.8), at(14, 1.6)}, {7, 6, 3}, cream).detail().on(vane);
}

void inkwell(Drawing& d, const Moment&) {
    const Shape& glass =
        d.polygon({at(0, 7), at(3, 4), at(5, 4), at(8, 1), at(11, 1), at(11, 7.6), at(0, 7.6)}, sea, 2)
            .depth(14);
    d.polygon({at(0, 7.6), at(0, 6.6), at(5, 5.2), at(11, 5.6), at(11, 7.6)}, night, 4).detail().on(glass);
    d.line_to(at(3.4, 4.8), at(1.8, 6.4), 6, lit(sky, 0.6)).detail();
    d.part();
    d.box(6.4 * cell, 3 * cell, 10.4 * cell, 4.6 * cell, cream, 3).depth(3);
    paint_text(d, "INK", {7.2 * cell, 3.3 * cell}, 30, ink);
}

// A layer of pictures that is shown from now on wants a sprite of its own.
void nothing(Drawing&, const Moment&) {}

// Painters with fixed coordinates have their size here, and the two have to fit each other. Those
// without a size, such as parcel, paper, cloud_roof and mail_sky, measure themselves by the width
// and height of the moment, and nothing needs neither.
const Table<Motif> furniture{{"spr_postnothing", nothing},
                             {"spr_postpigeon", pigeon, 1888, 800},
                             {"spr_postchick", chick, 864, 384},
                             {"spr_postnest", nest, 256, 160},
                             {"spr_postdogback", dog_back, 576, 448},
                             {"spr_postdogrump", dog_rump, 448, 608},
                             {"spr_postdogtail", dog_tail, 288, 320},
                             {"spr_postdoghead", dog_head, 896, 608},
                             {"spr_postbone", bone, 128, 160},
                             {"spr_postboot", boot, 128, 96},
                             {"spr_postbeware", beware, 256, 192},
                             {"spr_postfinger", finger, 768, 208},
                             {"spr_postfingerstraight", finger_straight, 384, 208},
                             {"spr_postfingertip", fingertip, 256, 208},
                             {"spr_postpalm", palm, 1728, 1152},
                             {"spr_postring", ring, 128, 240},
                             {"spr_postplanewing", paper_wing, 1664, 768},
                             {"spr_postplanefin", paper_fin, 192, 928},
                             {"spr_postplaneside", paper_side, 1100, 472},
                             {"spr_postpaper", paper},
                             {"spr_postairmailedge", airmail_edge, 256, 48},
                             {"spr_postsender", sender, 1792, 160},
                             {"spr_postgreatstamp", great_stamp, 280, 320},
                             {"spr_postdepartment", department, 576, 96},
                             {"spr_postcloudroof", cloud_roof},
                             {"spr_postcat", cat, 2048, 496},
                             {"spr_postquill", quill, 448, 288},
                             {"spr_postinkwell", inkwell, 352, 256},
                             {"spr_postpupil", pupil, 80, 48},
                             {"spr_postsignpost", signpost, 256, 320},
                             {"spr_postsky", mail_sky},
                             {"spr_postsky_escape", mail_sky},
                             {"spr_posthandsign", hand_sign, 64, 160},
                             {"spr_posthandrail", hand_rail, 96, 32},
                             {"spr_postletterbox", letterbox, 320, 560},
                             {"spr_postletterboxchin", letterbox_chin, 320, 192},
                             {"spr_postenvelope", envelope, 672, 288},
                             {"spr_postparcel", parcel},
                             {"spr_postbeam", beam, 128, 64},
                             {"spr_postscalepost", scale_post, 320, 512},
                             {"spr_postscalepan", scale_pan, 320, 224},
                             {"spr_postairship", airship, 1568, 256},
                             {"spr_postbigparcel", big_parcel, 448, 384},
                             {"spr_postnowserving", now_serving, 256, 128},
                             {"spr_postmailcart", mail_cart, 192, 128},
                             {"spr_postgloverack", glove_rack, 256, 160},
                             {"spr_postrubberstamp", rubber_stamp, 96, 112}};

// A wall of pigeonholes, and letters in them that nobody has fetched
void pigeonholes(Drawing& d, double width, double height, bool near, Color color) {
    const int across = near ? 10 : 14;
    // This cell is the width of one pigeonhole and hides the unit of the same name that the
    // painters above multiply by. For a width of 1400 it is 140 near and 100 far away, and a hole
    // is then 100.8 or 72 high.
    const double cell = width / across, high = cell * 0.72;
    const int rows = near ? 3 : 6;
    for (int i = 0; i < across; ++i)
        for (int k = 0; k < rows; ++k) {
            // Rows are counted from the bottom, so the lowest stands on the lower edge, and what
            // the rows do not fill stays free above them.
            const double x = i * cell, y = height - (k + 1) * high;
            d.box(x + 3, y + 3, x + cell - 3, y + high - 3, shaded(color, near ? 0.07 : 0.05)).detail();
            // Taking scatter as 0 up to 1, this is 0 to 6: up to 2 means one to three letters
            // standing, 3 one lying flat, and the rest an empty hole. As there are fewer than 17
            // rows, i * 17 + k is a different number for every hole. Near and far use different
            // second arguments, so one is not a copy of the other.
            const int kind = int(scatter(i * 17 + k, near ? 3 : 5) * 7);
            const Color paper = lit(color, 0.16);
            if (kind < 3)
                for (int n = 0; n <= kind; ++n)
                    d.box(x + cell * (0.2 + n * 0.2), y + high * (0.3 + 0.1 * n), x + cell * (0.32 + n * 0.2),
                          y + high - 4, paper)
                        .detail();
            if (kind == 3)
                d.box(x + cell * 0.2, y + high * 0.6, x + cell * 0.8, y + high - 4, paper).detail();
        }
}

// Heaps of parcels up to the ceiling
void parcels(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 6, near ? 1 : 1.1, [&](int i) {
        // The heap starts a little below 0 and grows upwards by taking each parcel's height and a
        // gap of 2 off y.
        double y = 9;
        for (int k = 0; k < (near ? 2 + i % 2 : 4); ++k) {
            // Each parcel is 11 narrower to either side than the one below it, before chance adds
            // up to 16, so heaps taper: half is at least 66 at the bottom and 33 for the fourth.
            // No heap has more than four, so i * 5 + k does not repeat from one heap to the next.
            const double half = 66 - k * 11 + 16 * scatter(i * 5 + k, 4),
                         high = 46 + 26 * scatter(i * 5 + k, 6);
            const double shift = 18 * (scatter(i * 5 + k, 8) - 0.5);
            const Color paper = mix(color, k % 2 ? honey : rust, 0.14);
            d.box(shift - half, y - high, shift + half, y, paper, 2).detail();
            d.box(shift - 6, y - high, shift + 6, y, lit(paper, 0.2)).detail();
            y -= high + 2;
        }
    });
}

// Both painters take the same five arguments, as whatever is added here must. near tells the
// closer layer from the farther one.
const Table<Skyline> skylines{{"pigeonholes", pigeonholes}, {"parcels", parcels}};

}  // namespace

}  // namespace art
