/*
 * Paints the players, props and walls of a level from simple shapes, strokes and lettering, one
 * function to a picture. The table at the end ties a name to each function, which then gets a
 * drawing to fill and a moment that tells it the frame, the progress or the words that choose a
 * variant. No painter keeps state between calls, so a pose follows from the moment alone. Shapes
 * go in from back to front, and changing the order of the calls changes what covers what. Most
 * places are given in room units and turned into points by a local InRoom.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Small parts that nobody has cast yet: a step, a lunch, and a shadow
namespace art {

namespace {

using half::InRoom;

constexpr Color straw = rgb(236, 196, 112), silk = rgb(200, 16, 46), paper = rgb(250, 238, 206),
                shade = rgb(74, 44, 52);

// He bows, since his master said so. One runs over his hat, and climbs his plait.
void pupil(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    constexpr Color gowns[] = {silk, teal, grape, orange};
    d.part();
    in.box(d, 3, 5, 9, 12.4, gowns[m.frame], 8).depth(9);
    d.line_to(in(6, 8.4), in(6, 12.4), 2, shaded(gowns[m.frame])).detail();
    d.part();
    d.ellipse(in(6, 6.6), 44, 34, skin).depth(7);
    for (const double x : {4.7, 7.3}) {
        paint_bend(d, in(x, 6.4), 9, 5, 2.2);
        d.ellipse(in(x, 7.5), 7, 4, rose).detail();
    }
    // Odd and even frames bend the mouth in opposite directions, 4 against -3, so neighbours in a
    // row differ by more than their gowns.
    paint_bend(d, in(6, 7.9), 8, m.frame % 2 ? 4 : -3, 2);
    d.part();  // plaits
    // Eight overlapping beads one unit apart, from y 4.7 down to 11.7, in two alternating browns
    // so that the braid reads as a braid.
    for (int i = 0; i < 8; ++i) d.ellipse(in(0.5, 4.7 + i), 8, 10, i % 2 ? bark : shaded(bark, 0.2)).depth(2);
    d.part();
    const Shape& hat =
        footing(d, in({{1, 3}, {11, 3}, {11, 4.3}, {10.4, 5}, {1.6, 5}, {1, 4.3}}), straw, 3).depth(6);
    // The straws lean inwards as the brim does: their upper ends are 1.1 apart and their lower
    // ends 1.03, so the first runs from x 1.5 to 1.9 and the last from 10.3 to 10.14.
    for (int i = 0; i < 9; ++i)
        d.line_to(in(1.5 + i * 1.1, 3.2), in(1.9 + i * 1.03, 4.9), 1.4, shaded(straw)).detail().on(hat);
}

// He sleeps behind it all, as large as a mountain; what the portal was, was his gong.
// His shoulders and his bald head are the road; whoever is light on his feet doesn't wake him.
void master(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    d.part();
    const Shape& robe =
        footing(d, in({{0.6, 16.4}, {1, 16}, {8, 9}, {21, 9}, {28, 16}, {28.4, 16.4}}), silk, 4).depth(14);
    // The two lapels cross. The left one starts at x 9 and ends at 15, the right one goes from 19
    // to 13, and they meet at x 14 a little above y 15.3.
    for (const double side : {-1.0, 1.0})
        d.line_to(in(14 + side * 5, 8.6), in(14 - side, 16.6), 7, lit(silk, 0.4)).detail().on(robe);
    d.part();
    footing(d, in({{9.9, 9.6}, {10, 4}, {19, 4}, {19.1, 9.6}, {17, 11.4}, {12, 11.4}}), skin, 14).depth(12);
    for (const double x : {11.9, 17.1}) {
        paint_bend(d, in(x, 6.9), 15, 8, 3.2);
        d.stroke(curve({in(x - 1.3, 5.7), in(x, 5), in(x + 1.4, 5.9)}), {4, 6, 3}, cream).depth(2);
    }
    d.ellipse(in(13.2, 4.5), 26, 4, lit(skin, 0.6)).detail();  // polished
    d.part();
    const Shape& beard =
        d.blob(in({{10.4, 9}, {14.5, 9.6}, {18.6, 9}, {17.4, 13}, {14.8, 16}, {11.8, 13}}), cream).depth(7);
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({in(12.1 + i * 1.2, 10.4), in(12.5 + i, 12.6), in(13.7 + i * 0.5, 15)}), {1.8}, smoke)
            .detail()
            .on(beard);
    // One wave drives the whole bubble at his nose: as the radius grows from 9 towards 15, the
    // centre moves right by up to 0.2, so it swells away from the nose and not over it.
    const double breath = m.wave();
    d.ellipse(in(14.5, 8.6), 15, 11, lit(skin, 0.2)).depth(4);
    d.circle(in(15.8 + breath * 0.2, 9.3), 9 + breath * 6, ice).flat();
    paint_snore(d, m, in(20.4, 7.4), 3, 26);
}

// One eye of his: it opens while somebody climbs his head, and looks up at him.
void waking_eye(Drawing& d, const Moment& m) {
    // Frame 0 leaves the drawing empty, which is the shut eye: whatever lies behind it simply
    // shows.
    if (m.frame == 0) return;
    // Dividing by 3.0 keeps the fraction, where a whole-number division would give 0 until frame
    // 3. Frame 1 is a third open, with a half height of 22 and the pupil at about y 43; from frame
    // 3 on it stays at 42, with the pupil raised to 34.
    const double open = std::min(m.frame / 3.0, 1.0);
    d.ellipse({64, 48}, 46, 12 + open * 30, cream).flat();
    d.circle({52, 48 - open * 14}, 8 + open * 7, ink).detail();
}

// What is in it comes true, unless one does something about it.
void fortune_cookie(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    constexpr Color baked = rgb(232, 170, 84);
    // The frame is asked first, so every frame but 0 gloats, whichever fortune was told. In frame
    // 0 the first matching word wins, and a moment with none of the three words gets the lunch.
    const char* fortune = m.frame          ? "TOLD YOU!"
                          : m.says("fall") ? "YOU WILL FALL"
                          : m.says("wall") ? "A WALL AWAITS"
                          : m.says("head") ? "MIND YOUR HEAD"
                                           : "YOU ARE LUNCH";
    d.part();
    d.blob(in({{1.4, 10.6},
               {1.6, 6},
               {5, 2},
               {9, 1},
               {13, 2},
               {16.4, 6},
               {16.6, 10.6},
               {13, 11},
               {9, 8.4},
               {5, 11}}),
           baked)
        .depth(13);
    d.stroke(curve({in(9, 1.4), in(8.2, 4.4), in(9, 8.2)}), {4}, shaded(baked, 0.4)).detail();
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(9 + side * 3.4, 4.4), 9, cream).flat();
        d.circle(in(9.2 + side * 3.4, 4.6), 4, ink).detail();
    }
    d.part();
    // The strip reaches 110 to either side in the drawing's own units, not in room units, so it is
    // 220 wide for each text. A longer fortune has to fit that width at size 17.
    d.box(9 * cell / 2 - 110, 6.1 * cell / 2, 9 * cell / 2 + 110, 8.5 * cell / 2, paper, 2).depth(3);
    paint_centred(d, fortune, {9 * cell / 2, 6.6 * cell / 2}, 17, silk);
}

// Printed on paper
void bricks(Drawing& d, const Moment& m) {
    // The ground colour is the mortar. Each brick stays 1 short of its 32 by 16 place on every
    // side, which leaves joints 2 wide.
    d.box(0, 0, m.width, m.height, smoke).detail();
    for (int row = 0; row < m.height / 16; ++row)
        for (int brick = -1; brick < 3; ++brick)
            d.box(brick * 32.0 + row % 2 * 16 + 1, row * 16.0 + 1, brick * 32.0 + row % 2 * 16 + 31,
                  row * 16.0 + 15, rust, 2)
                .detail();
}

// He waits with his mouth open, and shuts it behind whoever runs in.
void eater(Drawing& d, const Moment& m) {
    constexpr InRoom in{2, 2};
    d.part();
    for (const double x : {11.0, 37.0}) d.circle(in(x, 5.6), 62, ink).depth(8);
    d.part();
    d.ellipse(in(24, 13), 236, 168, cream).depth(20);
    for (const double x : {15.0, 33.0}) {
        d.ellipse(in(x, 9.6), 44, 54, ink, x < 24 ? 28 : -28).flat();
        d.circle(in(x, 9.6), 21, cream).flat();
        // The pupils are drawn towards the middle at x 24, each by 0.06 of its distance: the one
        // at 15 moves to 15.54, the one at 33 to 32.46. He squints at what is coming in.
        d.circle(in(x + (24 - x) * 0.06, 10.6), 9, ink).detail();
    }
    d.ellipse(in(24, 5.6), 24, 14, ink).flat();
    d.part();
    // At progress 1 a tenth is left open, so the half height goes from 58 to 5.8 and the mouth
    // ends as a thin line instead of vanishing. Its centre sinks from 10.4 to 12 meanwhile.
    const double open = 1 - m.progress * 0.9;
    const Shape& mouth = d.ellipse(in(24, 10.4 + m.progress * 1.6), 74, 58 * open, brick).flat();
    d.ellipse(in(24, 13.6), 48, 26, rose).detail().on(mouth);
    // Only the last frame goes on from here, and gets the paper between his lips.
    if (m.frame < m.frames - 1) return;
    d.part();
    in.box(d, 17.6, 8.9, 30.4, 11.7, paper, 2).depth(3);
    paint_centred(d, "TOLD YOU!", in(24, 9.6), 18, silk);
}

// The frame changes just the weight of the crossbars, 2.4 in frame 0 and 1.4 in the others; the
// uprights stay as they are. The size is fixed at 64 by 64 and doesn't follow the moment.
void paper_wall(Drawing& d, const Moment& m) {
    d.box(0, 0, 64, 64, paper).detail();
    for (const double at : {2.0, 32.0, 62.0}) {
        d.line_to({at, 0}, {at, 64}, 2.4, shade).detail();
        d.line_to({0, at}, {64, at}, m.frame ? 1.4 : 2.4, shade).detail();
    }
}

// On the screen behind each wall: who sits low, and who hangs high. The rabbits are only hands.
void shadow(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    const Shape& screen = in.box(d, 0, 0, 16, 16, paper, 0).fade(honey).detail();
    // Every part of a silhouette goes through here, which ties it to the screen and makes it
    // detail. A new part drawn without it would not belong to the screen.
    const auto black = [&](Shape& shape) { shape.detail().on(screen); };
    // Being even or odd decides low or high, and the number itself then picks the shape. A new
    // figure needs a frame of the right parity, since one player must jump it and another slide
    // under it.
    if (m.frame % 2 == 0) {  // a wrestler, a cook, a general: each fills the floor
        black(d.ellipse(in(8, 14.6), 96, 58, shade));
        black(d.circle(in(8, 9.6), 37, shade));
        if (m.frame == 0) black(d.circle(in(8, 6.8), 12, shade));
        if (m.frame == 2) black(in.box(d, 5.6, 4.6, 10.4, 8, shade, 8));
        if (m.frame == 4)
            for (const double x : {-1.0, 1.0})
                black(d.stroke(curve({in(8 + x, 8), in(8 + x * 2.6, 6.8), in(8 + x * 3, 4.2)}), {7, 5, 2},
                               shade));
        for (const double x : {-1.0, 1.0})
            black(d.stroke(curve({in(8 + x * 4, 12), in(8 + x * 6.6, 12.4), in(8 + x * 6.8, 15.6)}),
                           {17, 14, 12}, shade));
    } else {  // a bat, a monkey, a dragon: they hang from the ceiling
        // These are upside down: the legs run up to y 0, and the pointed ears at the end of the
        // loop have their tips lowest, at y 14. Frame 1 gets wings, and the other odd frames share
        // one pair of raised arms.
        black(d.ellipse(in(8, 9.8), 40, 46, shade));
        for (const double x : {-1.0, 1.0}) {
            black(d.line_to(in(8 + x, 8), in(8 + x, 0), 6, shade));
            if (m.frame == 1)
                black(d.polygon(in({{8, 8}, {8 + x * 7.4, 6.4}, {8 + x * 6, 12}, {8 + x * 3.4, 10.8}}), shade,
                                2));
            else
                black(d.stroke(curve({in(8 + x * 2, 9), in(8 + x * 5.4, 9.4), in(8 + x * 5.8, 6.4)}),
                               {10, 9, 7}, shade));
            black(d.polygon(in({{8 + x * 0.6, 12.2}, {8 + x * 2.2, 12}, {8 + x * 2, 14}}), shade, 1));
        }
    }
    // The eyes follow the head, at y 11 for those who hang and 9.4 for those who stand, where they
    // are also narrower. They are not tied to the screen as the black parts are.
    for (const double x : {7.0, 9.0})
        d.ellipse(in(x, m.frame % 2 ? 11 : 9.4), 5, m.frame % 2 ? 5 : 3, lemon).detail();
    for (const double x : {0.2, 15.8}) d.line_to(in(x, 0), in(x, 16), 4, shade).detail();
}

// The last of them, and who has played all parts
void rabbit(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    const Shape& screen = in.box(d, 0, 0, 18, 16, paper, 0).fade(honey).detail();
    // The shadow is tied to the screen, while the fingers that cast it come later in skin colour
    // and stand in front, a little to the right. Both lean left, so that they read as the same
    // pair of ears.
    for (const double x : {6.4, 9.6})
        d.stroke({in(x, 9), in(x - 0.4, 3.6)}, {17, 13}, shade).detail().on(screen);
    d.ellipse(in(8, 11), 62, 50, shade).detail().on(screen);
    d.part();
    for (const double x : {8.0, 10.4})
        d.line_to(in(x, 10.4), in(x - 0.2, 7.2), 11, skin).depth(5);  // its ears
    d.part();
    for (const double x : {0.2, 17.8}) d.line_to(in(x, 0), in(x, 16), 4, shade).detail();
}

void hands(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    // Set before the first shape, since the outline belongs to the drawing and not to a single
    // part.
    d.outline = 3;
    const Shape& palm =
        footing(d, in({{0, 16.2}, {0, 16}, {6, 10}, {12, 10}, {18, 16}, {18, 16.2}}), skin, 4).depth(12);
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({in(4.4 + i * 2.4, 12.4 + i * 0.2), in(7.4 + i * 2.2, 12.8), in(8 + i * 2.4, 15.4)}),
                 {2.5}, shaded(skin, 0.35))
            .detail()
            .on(palm);
    d.part();
    in.box(d, 0.6, 14.6, 17.4, 16.2, shade, 3).depth(4);  // his sleeves
    paint_centred(d, "CAST: ONE HAND", in(9, 15), 13, lemon);
    d.part();
    d.line_to(in(14.5, 0), in(14.5, 1.4), 2, ink);
    footing(d, in({{13.6, 1.2}, {15.4, 1.2}, {17.4, 3.6}, {11.6, 3.6}}), red, 3).depth(6);  // the lamp
}

// The names are what the pictures are asked for by, and needn't match the functions: the sleeper
// is painted by master. The tea ceremony has a master with the same parameters, and the unnamed
// namespaces keep the two from clashing when the program is linked.
const Table<Motif> pictures{
    {"kungfu_pupil", pupil},      {"kungfu_sleeper", master},       {"kungfu_fortune", fortune_cookie},
    {"kungfu_bricks", bricks},    {"kungfu_wakingeye", waking_eye}, {"kungfu_eater", eater},
    {"kungfu_paper", paper_wall}, {"kungfu_shadow", shadow},        {"kungfu_rabbit", rabbit},
    {"kungfu_hands", hands},
};

}  // namespace

}  // namespace art
