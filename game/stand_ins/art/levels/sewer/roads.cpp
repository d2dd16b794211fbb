/*
 * Draws the large pictures along the sewer's roads, with a few faces and speech bubbles, and binds
 * each drawing function to its name in the table at the end. The room-sized ones place their
 * points in room cells through an InRoom, while line widths and the sizes of circles and ellipses
 * are plain numbers beside them. Where a picture has two layers, frame 1 draws its own and returns
 * early, and the rest of the function is the other layer. Both layers use the same cells, so an
 * edge moved in one usually has to move in the other too.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the road leads onto, through and out of. The first frame lies before the walls, the second behind who
// runs.
namespace art {

namespace {

using half::InRoom;

// Several of these are shared between pictures: cheese also colours the trap's bait, hide serves
// both no_pipe and within, gullet is used in three pictures and pink in five. A new shade for one
// changes the others as well.
constexpr Color cheese = rgb(246, 200, 84), rind = rgb(214, 136, 52), gullet = rgb(132, 40, 60),
                pink = rgb(236, 140, 160), briar = rgb(160, 84, 48), hide = rgb(92, 156, 72),
                rubber = rgb(255, 214, 72), gold_frame = rgb(216, 168, 72), enamel = rgb(240, 246, 246);

// It juggles with whoever comes by, and eats him.
void juggler(Drawing& d, const Moment& m) {
    // The two numbers lie just before the smallest cells used below, here 28.2 and 3.8. The points
    // themselves are written as cells of the room, not of the picture, so they can be compared
    // directly with one another across both frames.
    constexpr InRoom in{28, 3};
    if (m.frame == 1) {
        d.part();  // what it has in its head, and how one gets out
        footing(d, in({{46, 24}, {59, 24}, {59, 35}, {68, 35}, {68, 45}, {29, 45}, {31, 35}, {46, 35}}),
                gullet, 6)
            .flat();
        // Four shallow sagging lines at heights 27, 29, 31 and 33. The odd ones are a cell shorter
        // at each end: the last goes from 50 to 55, with its middle at 34.
        for (int i = 0; i < 4; ++i)
            d.stroke(curve({in(49 + i % 2, 27 + i * 2), in(53, 28 + i * 2), in(56 - i % 2, 27 + i * 2)}), {4},
                     lit(gullet, 0.15))
                .detail();
        d.part();
        d.blob(in({{61, 34}, {66, 34}, {65, 38}, {66, 41}, {63.5, 42.4}, {61, 41}, {62, 38}}), pink).depth(8);
        d.part();  // the arm that one slides down
        // One width for each of the three points, so the arm narrows from 38 to 22 towards the
        // hand.
        d.stroke({in(78, 27), in(82, 16.2), in(103, 16.2)}, {38, 30, 22}, rind).depth(8);
        d.part();
        d.blob(in({{102, 14.8}, {107, 14}, {110.4, 15}, {111.6, 18}, {108, 19.4}, {102, 18}}), cheese)
            .depth(8);
        return;
    }
    d.part();  // forehead, crown, back
    // Kept by reference because its spots are added only after the body has been drawn, and
    // on(head) has to name the shape they belong to. The body and the arm are kept for the same
    // reason.
    const Shape& head =
        footing(d, in({{28.2, 36}, {28.2, 15}, {33, 8}, {45, 3.8}, {45, 24}, {48, 24}, {48, 36}}), cheese, 3)
            .depth(20);
    d.part();
    const Shape& body = footing(d,
                                in({{58, 24},
                                    {81, 24},
                                    {81, 50},
                                    {84, 51},
                                    {84, 58},
                                    {77, 58},
                                    {77, 51},
                                    {36, 51},
                                    {36, 48},
                                    {31, 48},
                                    {31, 44},
                                    {67, 44},
                                    {67, 36},
                                    {58, 36}}),
                                cheese, 2)
                            .depth(20);
    // Only the first entry names std::tuple. The others take its type, so each is two doubles for
    // the place and an int for the size, and a size has to be a whole number. A size of 40 gives
    // an ellipse of 40 by 36.
    for (const auto& [x, y, size] : {std::tuple{72.0, 30.0, 40},
                                     {76.0, 41.0, 24},
                                     {62.0, 28.0, 18},
                                     {70.6, 46.8, 26},
                                     {50.0, 47.6, 22},
                                     {41.0, 48.0, 13},
                                     {79.0, 54.0, 15}})
        d.ellipse(in(x, y), size, size * 0.9, shaded(cheese, 0.2)).detail().on(body);
    for (const auto& [x, y, size] : {std::tuple{42.0, 9.0, 18}, {33.0, 14.0, 13}, {45.0, 32.0, 16}})
        d.circle(in(x, y), size, shaded(cheese, 0.2)).detail().on(head);
    for (const double x : {32.6, 40.6}) {  // nobody is looked at so hungrily
        d.part();
        // White, pupil and glint have to come in this order, as each lies over the one before. The
        // pupil sits 1.6 cells right of the middle and 2.4 below it in both eyes, so that they
        // look the same way.
        d.ellipse(in(x, 22), 58, 70, cream).depth(6);
        d.circle(in(x + 1.6, 24.4), 25, ink).detail();
        d.circle(in(x + 1, 23.6), 8, cream).detail();
    }
    d.stroke(curve({in(29, 17), in(33, 15.4), in(36.4, 17.8)}), {14, 11}, rind);
    d.stroke(curve({in(38, 17), in(42, 14), in(44.6, 15)}), {14, 11}, rind);
    // The upper teeth are 3 cells wide and start every 3.4, which leaves gaps of 0.4. The first
    // begins at 33 and the last ends at 46.2.
    for (int tooth = 0; tooth < 4; ++tooth) {
        d.part();
        in.box(d, 33 + tooth * 3.4, 35.4, 36 + tooth * 3.4, 37.4, cream, 5).depth(4);
    }
    d.part();
    in.box(d, 31, 41, 33, 44.6, cream, 7).depth(5);
    d.part();  // the tongue
    // Its top edge at 44 is also the top of the lower jaw in body, and its 34 to 66.6 stays within
    // the jaw's 31 to 67. If the jaw moves, the tongue has to go with it.
    footing(d, in({{34, 44}, {66.6, 44}, {66.6, 45.4}, {36, 45.8}}), pink, 6).depth(6);
    d.part();  // a forearm, and who is to hold on to it
    const Shape& arm =
        footing(d, in({{46, 69}, {58, 69}, {78, 59}, {84, 59}, {84, 62}, {80, 62}, {58, 72.8}, {46, 71}}),
                cheese, 4)
            .depth(14);
    for (const auto& [x, y, size] : {std::tuple{64.0, 67.8, 11}, {71.0, 64.4, 15}, {79.0, 60.6, 9}})
        d.circle(in(x, y), size, shaded(cheese, 0.2)).detail().on(arm);
    d.part();  // a string that it draws
    footing(d,
            in({{46.8, 70.8}, {49.3, 70.8}, {48.9, 80}, {49.1, 86.2}, {48, 87.4}, {46.9, 86.2}, {47.1, 80}}),
            shaded(cheese, 0.08), 6)
        .depth(6);
    for (int finger = 0; finger < 3; ++finger) {
        d.part();
        // All three fingers start at (49, 70.4) and bend at 45.7, 46.3 and 46.9. The abs makes the
        // middle one the longest: its tip is at 67.4, those of its neighbours at 67.7.
        const double x = 45.7 + finger * 0.6;  // they stand up, so that nobody rolls off
        d.stroke(curve({in(49, 70.4), in(x, 69.6), in(x, 67.4 + 0.3 * std::abs(finger - 1))}), {11, 9},
                 cheese)
            .depth(4);
    }
    d.part();  // It is always dinner time.
    in.box(d, 55.8, 66, 58.2, 72.4, brick, 6).depth(5);
    d.part();
    d.circle(in(57, 67.6), 27, cream).depth(5);
    // Both hands start at the middle of the dial. One goes straight up for 1.1 cells, the other is
    // shorter and points right and a little down.
    d.line_to(in(57, 67.6), in(57, 66.5), 2.4, ink).flat();
    d.line_to(in(57, 67.6), in(57.8, 67.9), 2.4, ink).flat();
    for (int hair = 0; hair < 12; ++hair) {  // Hold your breath.
        // The roots run from 77.4 to 83.34 at height 57.6, just inside the lower edge of the
        // body's block that ends at 58. The hairs therefore hang out from under it, with tips made
        // uneven by scatter.
        const double x = 77.4 + hair * 0.54;
        d.stroke(curve({in(x, 57.6), in(x + 0.3, 58), in(x - 0.1, 58.3 + scatter(hair) * 0.4)}), {3, 1}, bark)
            .flat();
    }
}

// Of all things, it is this that leads up to a cheese.
void grater(Drawing& d, const Moment&) {
    constexpr InRoom in{24, 70};
    const Shape& steel =
        footing(d, in({{25, 85}, {38, 72}, {40.2, 72}, {40.2, 73}, {28.2, 85}}), smoke, 3).depth(8);
    // Eleven rows of two holes. Each row moves one cell right and one up, which follows the face
    // of the grater from (25, 85) to (38, 72). The value deep moves the hole right and down by the
    // same amount, away from that face: in row 0 the two lie at (26.95, 84.45) and (27.35, 84.85).
    for (int row = 0; row < 11; ++row)
        for (const double deep : {0.7, 1.5}) {
            const double x = 26.6 + row + deep / 2, y = 84.1 - row + deep / 2;
            d.ellipse(in(x, y), 6, 4, shaded(smoke, 0.55)).detail().on(steel);
        }
    d.part();  // its handle
    d.stroke(curve({in(37.6, 75.6), in(40.8, 76), in(40, 73.4)}), {7, 7}, brick).depth(4);
}

// Whoever has come out of a crocodile is smoked by it.
void no_pipe(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    if (m.frame == 1) {
        d.outline = 1.4;
        // The puffs grow from 26 by 20 to 41 by 30 while they drift right. The product puff * (6 -
        // puff) bends their way into an arch: heights 19, 16.5, 15, 14.5, 15 and 16.5.
        for (int puff = 0; puff < 6; ++puff) {  // what it has to say about that
            d.part();
            d.ellipse(in(66 + puff * 3, 19 - puff * (6 - puff) * 0.5), 26 + puff * 3.0, 20 + puff * 2.0,
                      mix(smoke, mint, 0.35))
                .flat()
                .see_through(0.8);
        }
        d.part();
        d.ellipse(in(95, 22.6), 186, 52, mix(cream, mint, 0.25)).flat();
        // The position is where the text begins, not its middle, so the shorter second line starts
        // 3.2 cells further right to look centred in the bubble. Other words need other starts.
        paint_text(d, "THIS IS NOT", in(88.3, 20.1), 30, bark);
        paint_text(d, "A PIPE", in(91.5, 22.8), 30, bark);
        d.part();
        in.box(d, -1, 14, 24, 24, gullet, 2).flat();
        d.part();
        // The dark channel reaches beneath the wood of the other frame. Its upper edge runs from
        // (36, 15) to (58, 25), while the underside of top runs from (36, 16) to (56, 25.8). Cut
        // exactly to the wood, it could leave a slit open between them.
        footing(
            d,
            in({{20, 15}, {36, 15}, {58, 25}, {60, 22}, {74, 22.6}, {74, 36}, {58, 36}, {36, 24}, {20, 24}}),
            shaded(briar, 0.62), 3)
            .flat();
        d.part();  // It has been lit before.
        d.stroke({in(109, 25.6), in(115, 25.6), in(119.4, 20.6), in(127, 20.6)}, {11, 11, 10, 10},
                 rgb(232, 200, 140))
            .depth(4);
        // The burnt end goes over the last stretch of the match and repeats its widths, 11 and 10,
        // so that the wood does not show at the sides.
        d.stroke({in(119, 21), in(127, 20.6)}, {11, 10}, ink).flat();
        d.part();
        d.circle(in(128, 20.6), 18, brick).depth(5);
        return;
    }
    d.part();  // the bowl, cut open
    // The pipe is two pieces, this one below and top above, with the way through left open between
    // them. Their facing edges belong together with the dark channel of frame 1.
    const Shape& bowl = footing(d,
                                in({{26, 23},
                                    {36, 23},
                                    {56, 33},
                                    {61, 33},
                                    {61, 35},
                                    {73, 35},
                                    {73, 23},
                                    {75, 23},
                                    {75, 37},
                                    {73, 40},
                                    {58, 40},
                                    {36, 27.4},
                                    {26, 26}}),
                                briar, 2)
                            .depth(9);
    d.part();
    const Shape& top = footing(d,
                               in({{26, 14},
                                   {36, 13.2},
                                   {56, 23},
                                   {56, 20},
                                   {61, 20},
                                   {61, 32},
                                   {59, 32},
                                   {59, 25},
                                   {56, 25.8},
                                   {36, 16},
                                   {26, 16}}),
                               briar, 2)
                           .depth(8);
    for (int grain = 0; grain < 7; ++grain) {
        // The grain falls half a cell for each cell to the right, like the stem, whose upper edge
        // here goes from (36, 23) to (56, 33). The first line in the bowl goes through (40, 27),
        // (43, 28.6) and (46, 30), and the first in top from (40, 16) to (44, 18).
        const double x = 40 + grain * 3;
        d.stroke(
             curve({in(x, 27 + (x - 40) / 2), in(x + 3, 27.6 + (x - 38) / 2), in(x + 6, 29 + (x - 38) / 2)}),
             {2.2, 1}, shaded(briar, 0.3))
            .detail()
            .on(bowl);
        d.stroke({in(x, 16 + (x - 40) / 2), in(x + 4, 18 + (x - 40) / 2)}, {2, 1}, shaded(briar, 0.3))
            .detail()
            .on(top);
    }
    for (const double y : {13.0, 22.8}) {  // what it bites on
        d.part();
        // The comparison counts as 1 or 0 and takes 0.2 off the upper mouthpiece alone. Its lower
        // edges thus come out at 16 and 26, the same as those of the two pieces of stem it sits
        // on.
        in.box(d, 22, y + 0.4, 35, y + 3.2 - 0.2 * (y < 20), mix(ink, slate, 0.35), 5).depth(5);
        in.box(d, 35, y, 37, y + 3.4, honey, 4).depth(4);
    }
    d.part();
    d.blob(in({{25.8, 23.2}, {26, 20.6}, {27, 19.8}, {28, 20.6}, {28.3, 23.2}}), mix(ink, cocoa, 0.4))
        .depth(5);
    d.part();
    // The jaws leave the mouth open between 15.8, the lower edge here, and 23.2, the upper edge of
    // lower. The gullet in frame 1 fills 14 to 24 and so runs under both.
    const Shape& upper = d.blob(in({{-3, 15.8},
                                    {-3, 2},
                                    {8, 1},
                                    {13, 3.4},
                                    {17, 7.4},
                                    {25, 9.4},
                                    {31, 9},
                                    {34, 11.4},
                                    {33, 13.6},
                                    {20, 15.8}}),
                                hide)
                             .depth(16);
    for (int scale = 0; scale < 9; ++scale)
        d.ellipse(in(1 + scale * 2.6, 8.6 + scale % 2 * 2 + scale * 0.3), 9, 6, shaded(hide, 0.2))
            .detail()
            .on(upper);
    d.part();
    const Shape& lower =
        d.blob(in({{-3, 23.2}, {20, 23.2}, {33, 25.6}, {34, 28}, {28, 31.6}, {12, 36}, {-3, 37}}), hide)
            .depth(16);
    for (int fold = 0; fold < 4; ++fold)
        d.stroke(curve({in(2 + fold * 6, 34 - fold), in(6 + fold * 6, 32 - fold),
                        in(7 + fold * 6, 28 - fold / 2)}),
                 {3}, shaded(hide, 0.25))
            .detail()
            .on(lower);
    for (int tooth = 0; tooth < 5; ++tooth) {
        // Upper and lower teeth share their x, from 21 to 31.4, so that they meet point to point.
        // The upper tips reach down to 15.4, the lower ones up to 23.6.
        const double x = 21 + tooth * 2.6;
        d.part();
        footing(d, in({{x, 13.4}, {x + 2, 13.2}, {x + 1, 15.4}}), cream, 2).depth(2);
        d.part();
        footing(d, in({{x, 25.6}, {x + 2, 26}, {x + 1, 23.6}}), cream, 2).depth(2);
    }
    d.part();  // Disappointed, as ever
    d.circle(in(8, 6), 48, honey).depth(5);
    d.circle(in(8, 6), 40, cream).flat();
    d.ellipse(in(9, 6.8), 9, 21, ink).detail();
    d.part();
    // The lid comes last so that it covers the upper half of the eye. Its ends at 5 and 11 are
    // level with the middle of the eye, at height 6.
    d.blob(in({{5, 6}, {5.2, 3.8}, {8, 2.9}, {10.8, 3.8}, {11, 6}, {8, 5.4}}), shaded(hide, 0.15)).flat();
    d.ellipse(in(31, 10.6), 9, 6, shaded(hide, 0.5)).flat();
    d.part();
    const Shape& matches = in.box(d, 80, 28, 105, 38.2, brick, 5).depth(14);
    in.box(d, 80, 28, 105, 29.2, mix(bark, rust, 0.3), 2).detail().on(matches);
    d.part();
    d.ellipse(in(92.4, 33.6), 130, 48, honey).flat();
    paint_text(d, "DAMP", in(87.2, 31.2), 40, bark);
    paint_text(d, "MATCHES", in(86, 33.8), 34, bark);
}

// In at the valve, out at the beak. It has never squeaked so much.
void duck(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    if (m.frame == 1) {
        d.part();
        // The inside is a cell or two larger than the way left free by the rubber in the other
        // frame. That way is 31 to 37 high at the valve, 50 to 59 wide in the neck and 15 to 21
        // high at the beak, and this goes 29 to 38, 49 to 60 and 14 to 22.
        footing(d, in({{23, 29}, {49, 29}, {49, 14}, {76, 14}, {76, 22}, {60, 22}, {60, 38}, {23, 38}}),
                shaded(rubber, 0.4), 3)
            .flat();
        paint_text(d, "DO NOT INFLATE", in(28, 32), 34, shaded(rubber, 0.55));
        // Four sagging rings up the neck, 2.4 cells apart, at heights 24, 21.6, 19.2 and 16.8.
        for (int ring = 0; ring < 4; ++ring)
            d.stroke(
                 curve({in(50.4, 24 - ring * 2.4), in(54.5, 25.4 - ring * 2.4), in(58.6, 24 - ring * 2.4)}),
                 {4}, shaded(rubber, 0.5))
                .detail();
        return;
    }
    d.part();  // the tub, and what is in it
    footing(d,
            in({{-2, 40},
                {22, 40},
                {24, 46},
                {36, 51},
                {78, 51},
                {80, 46},
                {125, 46},
                {125, 50},
                {118, 55},
                {26, 55},
                {12, 50},
                {6, 43},
                {-2, 42.4}}),
            enamel, 6)
        .depth(16);
    d.part();
    // The water goes over the tub but before the duck, so that the duck sits in it. Its level of
    // 40.4 is just below the tub's rim at 40.
    footing(d, in({{17, 40.4}, {79, 40.4}, {79, 46}, {78, 52}, {30, 52}, {20, 47}}), mix(sky, ice, 0.4), 4)
        .flat();
    d.part();
    in.box(d, 129, 8, 132, 50, enamel, 6).depth(10);
    in.box(d, 128.6, 46, 132, 50, enamel, 4).flat();
    d.part();  // the tail, the back, the head
    footing(d,
            in({{17, 24},
                {22, 24.6},
                {26, 27},
                {44, 27},
                {44, 8},
                {47, 3.2},
                {72, 3.2},
                {75, 8},
                {75, 15},
                {50, 15},
                {50, 31},
                {24, 31},
                {20, 29}}),
            rubber, 5)
        .depth(18);
    d.part();
    // The lower half of the duck. The free way lies between it and the piece before, and whoever
    // moves an edge here has to look at the dark shape in frame 1 and at the two halves of the
    // beak, which start at 15 and 21.
    footing(d,
            in({{22, 37},
                {59, 37},
                {59, 21},
                {75, 21},
                {75, 27},
                {79, 29},
                {79, 44},
                {72, 49},
                {34, 49},
                {25, 44},
                {22, 40}}),
            rubber, 4)
        .depth(20);
    d.part();
    in.box(d, 55, 27, 59.4, 29, rubber, 7).depth(5);
    d.part();
    footing(d, in({{73, 12}, {80, 12.8}, {81.4, 14}, {81, 15}, {73, 15}}), orange, 6).depth(6);
    d.part();
    footing(d, in({{73, 21}, {85, 21}, {84.4, 22.6}, {80, 23.4}, {73, 23.4}}), orange, 5).depth(6);
    d.part();
    d.blob(in({{62, 32}, {74, 30.4}, {77, 33}, {73, 40}, {63, 43}, {50, 42.4}, {46, 40}, {56, 40}}),
           lit(rubber, 0.15))
        .depth(10);
    for (int feather = 0; feather < 3; ++feather)
        d.stroke(curve({in(54 + feather * 4, 41.6 - feather), in(62 + feather * 3, 40 - feather * 1.6),
                        in(67 + feather * 2.4, 36 - feather)}),
                 {3}, shaded(rubber, 0.25))
            .detail();
    d.part();  // It has seen you.
    d.ellipse(in(65, 8.6), 66, 70, cream).depth(6);
    d.circle(in(67, 10), 30, ink).detail();
    d.circle(in(66, 9), 10, cream).detail();
    d.stroke(curve({in(59, 5), in(63, 3.8), in(68, 4.6)}), {9, 7}, shaded(rubber, 0.45)).flat();
    d.part();
    // The middle, 34, lies halfway between the two halves of the body at 31 and 37, so the valve
    // sits right at the mouth of the way in.
    d.ellipse(in(23.4, 34), 15, 56, mix(rubber, orange, 0.5)).depth(5);  // the valve
    d.ellipse(in(23.2, 34), 9, 44, shaded(rubber, 0.4)).flat();
    // The foam is drawn last, over duck, water and tub alike, and hides where they meet. It runs
    // from 14 to 79, and scatter changes the height and, with a second argument, the size of each
    // bubble.
    for (int i = 0; i < 26; ++i) {  // foam
        d.part();
        d.circle(in(14 + i * 2.6, 44.4 + scatter(i) * 2.4), 15 + scatter(i, 1) * 20, lit(enamel, 0.5))
            .flat()
            .see_through(0.9);
    }
}

// They have seen many, and know what a good flight is worth.
void judge(Drawing& d, Point middle, std::string_view points, Color coat, double blink) {
    // Every place in this figure is given in cells from its middle, so one function can draw all
    // three judges. Sizes such as 36 or 12 are not cells and would not follow if the distances
    // were changed.
    const auto at_cells = [&](double x, double y) { return middle + half::at(x, y); };
    const Color fur = mix(slate, cocoa, 0.4);
    d.part();
    d.blob({at_cells(-6, 12), at_cells(-5, 4), at_cells(0, 2.6), at_cells(5, 4), at_cells(6, 12)}, coat)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(at_cells(side * 4, -4), 36, fur).depth(6);
        d.circle(at_cells(side * 4, -3.8), 22, pink).detail();
    }
    d.part();
    d.blob({at_cells(-4.6, 0), at_cells(-3, -4), at_cells(3, -4), at_cells(4.6, 0), at_cells(0, 5)}, fur)
        .depth(12);
    for (const double side : {-1.0, 1.0}) {
        d.circle(at_cells(side * 1.9, -0.8), 17, cream).flat();
        // blink moves the pupils sideways by cells, not the whites. With -0.4 the first judge
        // looks left, with 0.4 the third looks right.
        d.circle(at_cells(side * 1.9 + blink, -0.2), 7, ink).detail();
    }
    d.circle(at_cells(0, 3.2), 12, pink).flat();
    // Two teeth, each 0.8 cells wide, from -0.85 to -0.05 and from 0.05 to 0.85, with a gap of
    // 0.1. The box takes four separate numbers, so x and y are picked out of converted points.
    for (const double side : {-0.45, 0.45})
        d.box(at_cells(side - 0.4, 0).x, at_cells(0, 4.2).y, at_cells(side + 0.4, 0).x, at_cells(0, 5.6).y,
              cream, 2)
            .flat();
    d.part();
    d.line_to(at_cells(6.4, 9), at_cells(6.4, 1), 5, tan);
    d.circle(at_cells(6.4, -1.6), 50, cream).depth(6);
    // Text begins at its left end, so it is moved back by 1.15 cells for each character to stay
    // centred on the sign at 6.4: "9" starts at 5.25 and "10" at 4.1.
    paint_text(d, points, at_cells(6.4 - 1.15 * double(points.size()), -3.6), 62, brick);
    d.circle(at_cells(6.2, 7), 15, fur).depth(4);
}

// For mice. It has worked so far.
void trap(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 3};
    if (m.frame == 1) {
        judge(d, in(56, 14), "9", brick, -0.4);
        judge(d, in(76, 12), "10", teal, 0);
        judge(d, in(96, 14), "3", grape, 0.4);
        d.part();  // what it promises
        const Shape& bait = footing(d, in({{52, 27}, {64, 19.6}, {66, 27}}), cheese, 6).depth(10);
        for (const auto& [x, y, size] : {std::tuple{61.0, 24.0, 14}, {57.0, 25.6, 8}, {64.0, 21.6, 8}})
            d.circle(in(x, y), size, shaded(cheese, 0.25)).detail().on(bait);
        d.part();  // the bar
        d.stroke({in(102, 26), in(94, 21.5), in(78, 21.5), in(74, 24)}, {9, 9, 9, 9}, steel).depth(3);
        d.part();  // Home
        // The outline stays in the Drawing until it is set again. It is off here so that the 24
        // stripes, each 2 cells wide, join into one wallpaper from 138 to 186, and it has to be
        // back on before the picture frame is drawn.
        d.outline = 0;
        for (int stripe = 0; stripe < 24; ++stripe)
            in.box(d, 138 + stripe * 2, 9, 140 + stripe * 2, 19.4,
                   stripe % 2 ? rgb(224, 168, 128) : rgb(238, 196, 152), 0)
                .detail();
        d.outline = 2;
        d.part();
        in.box(d, 143, 10.6, 150, 15.4, gold_frame, 4).depth(5);
        in.box(d, 143.7, 11.3, 149.3, 14.7, mix(sky, cream, 0.3), 2).flat();
        footing(d, in({{144.6, 14.4}, {148.4, 11.9}, {148.8, 14.4}}), cheese, 3).flat();  // an ancestor
        d.part();
        d.line_to(in(170, 19), in(170, 13.4), 5, steel);
        d.blob(in({{168, 13.6}, {168.6, 11}, {170, 10.2}, {171.4, 11}, {172, 13.6}}), honey).depth(5);
        d.part();
        in.box(d, 174.4, 16, 178, 16.8, tan, 3).depth(2);
        in.box(d, 175.2, 16.8, 177.2, 18.4, rose, 3).depth(4);
        in.box(d, 174.4, 18.4, 178, 19.1, tan, 3).depth(2);
        return;
    }
    d.part();
    const Shape& board =
        footing(d, in({{22, 30}, {28, 27}, {98, 27}, {98, 30}, {37, 30.4}, {22, 30.6}}), tan, 3).depth(10);
    // Each line is 7 cells long but starts only 6 after the last, so neighbours overlap by one.
    // The remainder by 3 puts them at heights 28, 28.6 and 29.2 in turn, which keeps those ends
    // apart and all of them within the board.
    for (int line = 0; line < 11; ++line)
        d.line_to(in(30 + line * 6, 28 + line % 3 * 0.6), in(37 + line * 6, 28 + line % 3 * 0.6), 1.4,
                  shaded(tan, 0.2))
            .detail()
            .on(board);
    paint_text(d, "THE LAST SUPPER", in(72, 27.6), 28, brick);
    d.part();
    footing(d, in({{45, 24}, {48, 24}, {48, 27.4}, {46, 27.4}, {46, 25}, {45, 25}}), steel, 4).depth(5);
    for (int turn = 0; turn < 8; ++turn) {  // the spring
        d.part();
        // The turns are 1.1 wide and one cell apart, so each covers a little of the one before and
        // no gap shows. The colour alternates to tell them apart, and the last one ends at 106.1.
        in.box(d, 98 + turn, 23 + turn % 2 * 0.1, 99.1 + turn, 30, turn % 2 ? steel : lit(steel, 0.25), 7)
            .depth(4);
    }
    d.part();  // the hole in the wall
    in.box(d, 133.6, 3, 138.2, 18, mix(cream, tan, 0.3), 3).depth(10);
    d.part();
    in.box(d, 133.2, 16.4, 138.6, 18, brick, 6).depth(5);
    paint_text(d, "MICE", in(134.3, 13.8), 20, bark);
    d.part();
    in.box(d, 110, 19, 138, 20.6, mix(cream, tan, 0.3), 3).depth(6);
    d.part();  // a bed for one
    in.box(d, 158, 16.6, 164, 19, sky, 5).depth(6);
    in.box(d, 157, 16, 164, 17, cream, 6).depth(3);
    d.part();
    d.blob(in({{161.6, 16.3}, {162, 15.4}, {163.6, 15.4}, {164, 16.3}}), lit(rose, 0.4)).depth(3);
}

// He knows the way by heart. It isn't in his head.
void head(Drawing& d, const Moment& m) {
    constexpr InRoom in{38, 20};
    if (m.frame == 1) {
        d.part();
        footing(d, in({{47, 27}, {78, 27}, {78, 45.6}, {47, 45.6}}), rgb(112, 72, 92), 8).flat();
        footing(d, in({{59, 45}, {65, 45}, {65, 58}, {82, 58}, {82, 66}, {49, 66}, {49, 56}, {59, 56}}),
                gullet, 4)
            .flat();
        for (const double x : {50.2, 74.8}) {  // Nobody has dusted.
            // The web is written once and turned by side: from 50.2 it grows to the right, from
            // 74.8 to the left, both into the room. The threads end from 1.5 to 6.3 cells away, at
            // heights 36.4 up to 31.3.
            const double side = x < 60 ? 1 : -1;
            for (int thread = 0; thread < 4; ++thread)
                d.line_to(in(x, 30), in(x + side * (1.5 + thread * 1.6), 36.4 - thread * 1.7), 1.2, smoke)
                    .detail();
            for (int ring = 1; ring < 4; ++ring)
                d.stroke(curve({in(x, 30 + ring * 2), in(x + side * ring * 1.3, 30 + ring * 1.3),
                                in(x + side * ring * 2, 30.2)}),
                         {1.2}, smoke)
                    .detail();
        }
        d.part();
        // Both strings end at 33, the top edge of the sign, and their x lies within its 64.6 to
        // 73.4.
        d.line_to(in(65.6, 30), in(65.6, 33), 1.6, cream);
        d.line_to(in(72.4, 30), in(72.4, 33), 1.6, cream);
        in.box(d, 64.6, 33, 73.4, 38, cream, 4).depth(5);
        paint_text(d, "AT LUNCH", in(65.4, 34.9), 16, brick);
        return;
    }
    const Color face = rgb(240, 184, 148), helmet = rgb(250, 196, 60);
    // Each pair is where an ear joins the head and how far it reaches out. As everything between
    // is an average of the two, the same lines serve both sides. The hollow at a third of the way
    // falls at 43.8 on the left and 81.2 on the right.
    for (const auto& [x, tip] : {std::pair{45.4, 40.6}, {79.6, 84.4}}) {
        d.part();
        d.blob(in({{x, 38}, {(x + tip) / 2, 36.4}, {tip, 38.6}, {tip, 43}, {(x + tip) / 2, 47.4}, {x, 47}}),
               face)
            .depth(8);
        d.ellipse(in((x * 2 + tip) / 3, 42), 17, 42, shaded(face, 0.3)).flat();
    }
    d.part();
    // The face is built of four pieces that leave room between them: a hollow above the eyes, a
    // slot from 60 to 64 down the middle, and the mouth from 57 to 65. Frame 1 darkens all three
    // and reaches under the edges, in the slot from 59 to 65.
    footing(d,
            in({{43, 45},
                {60, 45},
                {60, 57},
                {50, 57},
                {50, 65},
                {82, 65},
                {82.6, 68},
                {77, 71.4},
                {52, 71.4},
                {45, 67},
                {43, 57}}),
            face, 6)
        .depth(14);
    d.part();
    footing(d, in({{64, 45}, {83, 45}, {84, 53}, {82, 57}, {64, 57}}), face, 4).depth(12);
    d.part();
    footing(d, in({{46, 26}, {60, 26}, {60, 30}, {50, 30}, {50, 44}, {46, 44}}), face, 3).depth(8);
    d.part();
    footing(d, in({{64, 26}, {79, 26}, {79, 39}, {75, 39}, {75, 30}, {64, 30}}), face, 3).depth(8);
    // The helmet is in two parts because the slot between 60 and 64 has to stay open at the top.
    for (const auto& [from, to] : {std::pair{44.0, 60.0}, {64.0, 81.0}}) {
        d.part();
        in.box(d, from, 26, to, 29, helmet, 7).depth(8);
        in.box(d, from, 28.2, to, 29.4, shaded(helmet, 0.2), 4).flat();
    }
    for (const double x : {53.6, 71.4}) {  // He has felt something.
        d.part();
        d.circle(in(x, 51), 62, cream).depth(6);
        // The pupils stand 2.1 cells above the middle of the eyes and one cell towards the nose,
        // at 54.6 and 70.4, so that he squints up at the slot.
        d.circle(in(x + (x < 60 ? 1 : -1), 48.9), 22, ink).detail();
        d.stroke(curve({in(x - 3.4, 46.6), in(x, 45.7), in(x + 3.4, 46.6)}), {9}, bark).flat();
    }
    for (const double x : {59.2, 64.8}) {  // nostrils
        d.part();
        d.ellipse(in(x, 56), 22, 15, shaded(face, 0.12)).depth(4);
    }
    for (int tooth = 0; tooth < 4; ++tooth) {
        d.part();
        // The teeth are 3.4 wide and start every 4 cells, from 66 on, so the last ends at 81.4.
        in.box(d, 66 + tooth * 4, 56.6, 69.4 + tooth * 4, 58.4, cream, 5).depth(4);
    }
    d.part();
    in.box(d, 80, 62, 82, 65.8, cream, 6).depth(5);
    d.part();
    footing(d, in({{52, 65}, {79, 65}, {78, 66.6}, {54, 66.8}}), pink, 5).depth(5);
}

// Cut open from its tail to its throat; the rest of it smokes next door.
void within(Drawing& d, const Moment&) {
    constexpr InRoom in{16, 2};
    d.part();
    for (int scale = 0; scale < 13; ++scale) {  // along its back, and round
        const double x = 30 + scale * 7;
        footing(d, in({{x, 5}, {x + 6, 5}, {x + 4.4, 2.2}}), mix(hide, rust, 0.3), 3);
        // One loop serves both edges. Thirteen scales go along the back, from 30 to 120, but only
        // the first six also go down the side, where they end at 50, near the bend at the bottom.
        if (scale < 6) {
            const double y = 9 + scale * 7;
            footing(d, in({{20, y}, {20, y + 6}, {16.6, y + 2}}), mix(hide, rust, 0.3), 3);
        }
    }
    d.part();
    const Shape& back = footing(d,
                                in({{123, 4},
                                    {30, 4},
                                    {23, 6},
                                    {19, 13},
                                    {19, 48},
                                    {23, 54},
                                    {31, 56.4},
                                    {123, 56.4},
                                    {123, 52},
                                    {23, 52},
                                    {23, 8},
                                    {123, 8}}),
                                hide, 4)
                            .depth(9);
    d.part();
    // The belly lies inside the back and leaves a way around it: 8 to 20 above, 23 to 31 at the
    // side and 45 to 52 below. Its own two strips, 20 to 24 and 41 to 45, carry the writing.
    const Shape& belly = footing(d,
                                 in({{123, 20},
                                     {31, 20},
                                     {31, 45},
                                     {123, 45},
                                     {123, 41},
                                     {40, 41},
                                     {35, 38},
                                     {35, 27},
                                     {40, 24},
                                     {123, 24}}),
                                 lit(hide, 0.3), 4)
                             .depth(7);
    for (int fold = 0; fold < 28; ++fold) {
        const double x = 38 + fold * 3;
        // Short marks at both edges of both strips: 20 and 23.4 belong to the upper one, 41 and
        // 44.2 to the lower. They stay clear of the middle, where the words go.
        for (const double y : {20.0, 23.4, 41.0, 44.2})
            d.line_to(in(x, y), in(x, y + 0.8), 1.6, shaded(hide, 0.12)).detail().on(belly);
        d.ellipse(in(x, 6 + fold % 2 * 0.7), 9, 6, shaded(hide, 0.2)).detail().on(back);
        d.ellipse(in(x, 54 + fold % 2 * 0.7), 9, 6, shaded(hide, 0.2)).detail().on(back);
    }
    d.part();
    in.box(d, 22.4, 20, 25, 22, hide, 4).depth(4);
    // The bill, in the order in which one comes by
    paint_text(d, "ONE BOAT", in(91, 41.9), 31, cream);
    // Below, the words are passed from right to left, starting at 91, then 68, then 32.6; above,
    // they go on from left to right, at 46 and 92. The starts are set by hand, so a longer entry
    // can run into its neighbour.
    paint_text(d, "ONE POSTBOX", in(68, 41.9), 31, cream);
    paint_text(d, "ONE CLOCK", in(32.6, 41.9), 28, cream);
    paint_text(d, "ONE MORE BOAT", in(46, 21), 36, cream);
    paint_text(d, "AND YOU", in(92, 21), 36, brick);
    for (int rib = 0; rib < 3; ++rib) {  // the last ones, and low
        d.part();
        // The ribs hang from the lower strip and end at 50.5, which leaves 1.5 cells above the
        // floor at 52.
        d.stroke(curve({in(48.6 + rib * 1.8, 44), in(48.2 + rib * 1.8, 47), in(48.9 + rib * 1.7, 50.5)}),
                 {15, 14, 11}, cream)
            .depth(5);
    }
    d.part();  // tonsils
    d.blob(in({{82.8, 19.6}, {83, 17.2}, {84.4, 16.8}, {86, 17.4}, {86.2, 19.6}}), pink).depth(6);
    for (int tooth = 0; tooth < 5; ++tooth) {
        d.part();
        // The teeth start at 7.6, a little inside the back, whose lower edge is at 8, so that no
        // gap shows at their roots. The tips reach down to 10.
        footing(d, in({{106 + tooth * 3.0, 7.6}, {108.4 + tooth * 3, 7.6}, {107.2 + tooth * 3, 10}}), cream,
                2)
            .depth(3);
    }
    d.part();
    footing(d, in({{107.8, 20.4}, {108, 17.2}, {109, 16.8}, {110, 17.2}, {110.2, 20.4}}), cream, 3).depth(5);
}

// The last one. Somebody has written on it.
void roll(Drawing& d, const Moment&) {
    constexpr InRoom in{54, 24};
    const Color paper = rgb(250, 244, 236), print = rgb(236, 140, 172);
    d.part();
    const Shape& strip =
        footing(d, in({{114, 28}, {117, 28}, {139, 39}, {141, 40.2}, {114, 40.2}}), paper, 2).depth(8);
    for (int line = 0; line < 5; ++line)
        d.line_to(in(119 + line * 4, 29 + line * 2), in(119 + line * 4, 40.2), 1.4, shaded(paper, 0.14))
            .detail()
            .on(strip);
    d.part();
    const Shape& whole = footing(d, in({{98, 28}, {117, 28}, {117, 40.2}, {98, 40.2}}), paper, 8).depth(14);
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 6; ++i)
            for (int leaf = 0; leaf < 4; ++leaf)
                d.circle(in(104 + i * 2.4 + row % 2 * 1.2, 29.6 + row * 3) + towards(leaf * 90) * 4, 3.2,
                         print)
                    .detail()
                    .on(whole);
    d.part();
    d.ellipse(in(100, 34), 34, 94, shaded(paper, 0.08)).depth(4);
    // The rings have to go from large to small, since each covers the middle of the one before.
    // The test picks out 0.64 by a range instead of comparing doubles for equality, and gives
    // dark, light, dark.
    for (const double ring : {0.82, 0.64, 0.5})
        d.ellipse(in(100, 34), 34 * ring, 94 * ring, shaded(paper, ring > 0.6 && ring < 0.7 ? 0.08 : 0.18))
            .flat();
    d.ellipse(in(100, 34), 12, 36, tan).flat();
    d.ellipse(in(100, 34), 8, 27, bark).flat();
    paint_text(d, "USE BOTH", in(118.2, 34.8), 22, brick);
    paint_text(d, "SIDES", in(118.2, 37), 22, brick);
    d.part();
    in.box(d, 104, 25, 106, 28.2, steel, 6).depth(5);
    d.part();  // It hangs where it is needed.
    in.box(d, 56, 24, 58, 34, mix(teal, mint, 0.4), 6).depth(6);
    // Each of the five rows fans nine bristles out from 57 to between 55 and 59. Both ends move
    // down with the row, and the ends a little faster, so the lower rows are longer.
    for (int row = 0; row < 5; ++row) {
        d.part();
        for (int i = 0; i < 9; ++i)
            d.line_to(in(57, 34.4 + row * 0.8), in(55 + i * 0.5, 35.2 + row * 0.9), 3,
                      row % 2 ? cream : smoke)
                .flat();
    }
    // Drawn last, to cover the roots of the uppermost bristles and the end of the handle.
    in.box(d, 55, 33, 59, 35, mix(teal, mint, 0.4), 6).depth(5);
}

// On a lid: asleep, until somebody comes up from below
void lid_face(Drawing& d, const Moment& m) {
    const double x = m.width / 2, y = m.height / 2;
    d.outline = 1.6;
    // Frame 0 is the sleeping face. Any other number draws it awake, so more frames can be added
    // without a new case.
    if (m.frame == 0) {
        for (const double side : {-1.0, 1.0})
            d.stroke(
                 curve({{x + side * 26 - 15, y - 12}, {x + side * 26, y - 3}, {x + side * 26 + 15, y - 12}}),
                 {4.5}, bark)
                .flat();
        d.ellipse({x, y + 18}, 8, 6, bark).flat();
        return;
    }
    // Odd frames give 2, even ones -2. Both pupils move the same way, in frame 1 to 20 left and 24
    // right of the middle, and the mouth changes its height from 15 to 11 in time with them.
    const double shakes = m.frame % 2 ? 2 : -2;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({x + side * 26, y - 12}, 22, 25, cream).flat();
        d.circle({x + side * 26 - side * 4 + shakes, y - 9}, 7, ink).detail();
    }
    d.part();
    d.ellipse({x, y + 30}, 24, 13 + shakes, brick).flat();
    d.ellipse({x, y + 35}, 13, 5, pink).detail();
}

void complaint(Drawing& d, const Moment&) {
    d.part();
    // The tail is drawn before the bubble and starts at 70, above the bubble's lower edge at 76,
    // so that the box covers the joint.
    d.polygon({{60, 70}, {92, 70}, {56, 100}}, cream).flat();
    d.box(4, 4, 252, 76, cream, 16).flat();
    paint_text(d, "NOT AGAIN!", {20, 25}, 25, ink);
}

// It has come up to look at who makes that noise.
void second_look(Drawing& d, const Moment& m) {
    constexpr Color gold = rgb(250, 142, 56), fin = rgb(255, 196, 92);
    const double up = 3 * m.wave(), floor = m.height;
    d.part();
    d.blob({{440, 40 - up}, {480, 8 - up}, {520, 34 - up}, {500, 70}}, fin).depth(7);
    d.part();
    // Only the points with up in them move. The two at the bottom stay 30 below the edge of the
    // picture, so the body stretches as it bobs and its lower end never comes into view.
    d.blob({{400, floor + 30},
            {404, 80 - up},
            {450, 36 - up},
            {512, 34 - up},
            {560, 76 - up},
            {572, floor + 30}},
           gold)
        .depth(16);
    for (const double x : {392.0, 580.0}) {  // It holds on to the edge.
        d.part();
        // These points leave up out: the fins stay on the edge while the body moves behind them.
        d.blob({{x - 26, floor - 4}, {x - 16, floor - 34}, {x + 16, floor - 34}, {x + 26, floor - 4}}, fin)
            .depth(6);
    }
    for (const double x : {456.0, 522.0}) {
        d.part();
        d.circle({x, 82 - up}, 27, cream).depth(4);
        d.circle({x + 5, 84 - up}, 11, ink).detail();
    }
    d.part();
    // The mouth rises with the face and also grows by up, so it opens widest at the top of the
    // movement.
    d.ellipse({489, 122 - up}, 17, 12 + up, red).depth(3);
    d.ellipse({489, 122 - up}, 8, 5 + up, brick).flat();
    d.part();
    d.polygon({{352, 56}, {352, 86}, {396, 92}}, cream).flat();
    d.box(8, 34, 362, 98, cream, 14).flat();
    paint_text(d, "WHO ARE YOU?", {24, 48}, 31, ink);
}

// What she says once the pillar is broken, over what she said before
void no_paper(Drawing& d, const Moment& m) {
    d.box(8, 8, m.width - 8, m.height - 8, cream, 36).flat();
    // The same words three times, 328 apart. The bubble follows the size of the picture, but these
    // places do not, so a narrower picture would need them set anew.
    for (const double x : {24.0, 352.0, 680.0}) {  // who climbs past sees only the first
        paint_text(d, "NO", {x, 30}, 56, ink);
        paint_text(d, "PAPER!", {x, 104}, 56, ink);
    }
}

// The names are how a picture is asked for, and the functions are out of reach by any other way
// outside this namespace. judge is not listed, as it takes other arguments and is called by trap.
// The nameless namespace also keeps this roll and this table apart from those of the same name
// among the paper pictures.
const Table<Motif> pictures{{"sewer_juggler", juggler},
                            {"sewer_grater", grater},
                            {"sewer_croc_within", within},
                            {"sewer_nopipe", no_pipe},
                            {"sewer_duck", duck},
                            {"sewer_trap", trap},
                            {"sewer_head", head},
                            {"sewer_roll", roll},
                            {"sewer_lidface", lid_face},
                            {"sewer_complaint", complaint},
                            {"sewer_secondlook", second_look},
                            {"sewer_nopaper", no_paper}};

}  // namespace

}  // namespace art
