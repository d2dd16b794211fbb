// What the guests of the older house left behind, and the one who is still there: a giraffe whose neck, back
// and feet are in five different rooms.

#include <cmath>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Neck, back, leg, head and the plan share these, so that the pieces look like one animal wherever
// they are seen.
constexpr Color hide = honey, spots = rust;

// Spots that go on from piece to piece, as long as all of them have the same height
void spot(Drawing& d, const Shape& on, Point at, double size, int salt) {
    std::vector<Point> edge;
    for (int i = 0; i < 6; ++i)
        edge.push_back(at + towards(i * 60 + 20 * scatter(i, salt)) *
                                (size * (0.75 + 0.4 * scatter(i, salt + 1))));
    d.polygon(edge, spots, 5).detail().on(on);
}

// It falls by as much as it is wide.
void neck(Drawing& d, const Moment&) {
    // The right edge, 128 to 288, is the left edge, 0 to 160, moved down by 128. A second piece
    // set 128 to the right and 128 down therefore goes on without a step, and so do the two lines
    // along the edges.
    const Shape& skin = d.polygon({{0, 0}, {128, 128}, {128, 288}, {0, 160}}, hide).detail();
    // The salt is the x of the spot. The two at x 34 therefore have the same outline.
    for (const Point& at : {Point{34, 74}, Point{84, 128}, Point{34, 142}, Point{98, 206}})
        spot(d, skin, at, 25, int(at.x));
    d.line_to({0, 3}, {128, 131}, 5, cocoa).detail();
    d.line_to({0, 157}, {128, 285}, 3, shaded(hide)).detail();
}

// The side of a sink in which one could swim
void enamel(Drawing& d, const Moment&) {
    // The same outline as the neck, so one can take the other's place. The lines also fall by 128
    // over the width of 128 and meet those of the next piece.
    d.polygon({{0, 0}, {128, 128}, {128, 288}, {0, 160}}, cream).fade(smoke).detail();
    d.line_to({0, 4}, {128, 132}, 6, steel).detail();
    d.line_to({0, 40}, {128, 168}, 4, ice).detail();
}

void back(Drawing& d, const Moment&) {
    const Shape& skin = d.box(0, 0, 256, 96, hide).detail();
    // Eight spots, 32 apart, fill the width of 256 exactly: the last is at 240 and the first of
    // the next piece would be at 272. The eighth is a low one and the first a high one, so the
    // zigzag goes on over the seam too.
    for (int i = 0; i < 8; ++i) spot(d, skin, {16 + i * 32.0, 30 + i % 2 * 36.0}, 20, i);
    d.box(0, 0, 256, 6, cocoa).detail();
}

void leg(Drawing& d, const Moment&) {
    const Shape& skin = d.box(8, 0, 88, 256, mix(hide, cream, 0.25)).detail();
    // Here the zigzag runs downwards, 42 from spot to spot. From the last at 232 to the first of a
    // piece set below it there are 46, close enough not to show.
    for (int i = 0; i < 6; ++i) spot(d, skin, {30 + i % 2 * 36.0, 22 + i * 42.0}, 17, i);
    for (const double x : {8.0, 88.0}) d.line_to({x, 0}, {x, 256}, 2, cocoa).detail();
}

// Its hat has been on since the party.
void head(Drawing& d, const Moment& m) {
    // Towards the end of the beat the eye shuts to 0.15 of its height: 30 becomes 4.5 and the
    // pupil goes from 13 to about 2. Lid and pupil use the same factor, or the pupil would stand
    // out of the closed eye.
    const double chews = 5 * m.wave(), blinks = m.beat > 0.85 ? 0.15 : 1;
    // The horns come before the skull, whose upper edge at 176 covers their lower ends.
    for (const double x : {452.0, 520.0}) {
        d.line_to({x, 176}, {x - 8, 122}, 8, hide);
        d.circle({x - 8, 114}, 14, cocoa).depth(4);
    }
    d.part();
    d.ellipse({568, 176}, 44, 18, hide, -24).depth(5);
    d.part();
    d.polygon({{14, 196}, {60, 176}, {560, 176}, {576, 176}, {576, 336}, {330, 336}, {120, 330}, {20, 300}},
              hide, 12)
        .depth(12);
    // The jaw moves as a whole: chews is added to top and bottom alike, so it stays 38 thick.
    d.box(20, 292 + chews, 250, 330 + chews, cream, 16).depth(5);
    // Whole-number division makes the rows: spots 0 to 3 lie in the upper one, 4 to 6 in the lower
    // one. Spot 5 is in column 1 of row 1, so its x is 372 and its y is 220 + 76 + 14 = 310.
    for (int i = 0; i < 7; ++i)
        d.circle({300 + i % 4 * 72.0, 220 + i / 4 * 76.0 + i % 2 * 14}, 17, spots).detail();
    for (const double y : {218.0, 246.0}) d.ellipse({46, y}, 7, 11, bark).detail();
    d.part();
    d.ellipse({398, 214}, 30, 30 * blinks, cream).depth(3);
    d.circle({388, 216}, 13 * blinks, ink).detail();
    for (int i = 0; i < 3; ++i) d.line_to({376 + i * 16.0, 186}, {366 + i * 18.0, 170}, 2.4, ink).detail();
    d.part();
    const Shape& hat = d.polygon({{470, 178}, {500, 40}, {548, 178}}, rose, 4).depth(8);
    // The stripes run from 460 to 560, farther than the hat is wide, and are drawn on it so that
    // they end at its edge.
    for (int i = 0; i < 4; ++i)
        d.line_to({460, 150 - i * 32.0}, {560, 170 - i * 32.0}, 6, lemon).detail().on(hat);
    d.circle({500, 38}, 15, teal).depth(4);
}

void scarf(Drawing& d, const Moment&) {
    const Shape& wool =
        d.polygon({{0, 64}, {96, 64}, {160, 0}, {320, 0}, {384, 64}, {480, 64}, {480, 240}, {0, 240}}, red)
            .depth(8);
    // The stripes start at y 0 although the wool begins at 64 on both sides; they belong to the
    // wool, so its outline decides where they show. At 50 apart the tenth begins at 464, within
    // the width of 480.
    for (int i = 0; i < 10; ++i)
        d.line_to({14 + i * 50.0, 0}, {2 + i * 50.0, 240}, 8, cream).detail().on(wool);
}

void wellington(Drawing& d, const Moment&) {
    const Shape& rubber =
        d.polygon({{0, 384}, {160, 224}, {256, 224}, {320, 192}, {320, 0}, {576, 0}, {576, 384}}, lemon)
            .depth(14);
    // The band and the sole run along the full width of the outline and lie on the rubber, so the
    // slope of the foot shapes the sole's left end.
    d.box(320, 0, 576, 40, red).detail().on(rubber);
    d.box(0, 356, 576, 384, brick).detail().on(rubber);
    d.stroke({{40, 340}, {176, 246}, {290, 240}}, {4, 6, 3}, cream).detail().on(rubber);
    for (int i = 0; i < 4; ++i)
        d.circle({400 + i % 2 * 90.0, 110 + i * 60.0}, 18, orange).detail().on(rubber);
}

// Its hands are its moustache.
void dial(Drawing& d, const Moment&) {
    d.circle({272, 272}, 262, bark).depth(10);
    const Shape& face = d.circle({272, 272}, 236, cream).depth(10);
    // The marks at 0, 3, 6 and 9 are thicker, since hour % 3 is 0 there. They reach from 196 to
    // 222, inside the face of radius 236.
    for (int hour = 0; hour < 12; ++hour) {
        const Point out = towards(hour * 30);
        d.line_to(Point{272, 272} + out * 196, Point{272, 272} + out * 222, hour % 3 ? 5 : 9, bark).detail();
    }
    for (const double x : {196.0, 348.0}) {
        d.ellipse({x, 196}, 34, 42, ice).depth(3);
        d.circle({x - 12, 206}, 14, ink).detail();
    }
    // Both halves start at y 292, below the middle. The rose knob comes afterwards and reaches
    // down to 298, so it hides the place where they join.
    for (const double side : {-1.0, 1.0})
        d.stroke({{272, 292}, {272 + side * 70, 268}, {272 + side * 150, 236}}, {15, 19, 4}, ink)
            .detail()
            .on(face);
    d.circle({272, 272}, 26, rose).depth(5);
    d.stroke(curve({{206, 366}, {272, 396}, {338, 366}}), {6}, bark).detail();
}

void weight(Drawing& d, const Moment&) {
    // The cord reaches to 34 and the brass begins at 32. The overlap keeps a gap from showing
    // between them.
    d.line_to({144, 0}, {144, 34}, 7, slate);
    d.part();
    const Shape& brass = d.box(0, 32, 288, 192, honey, 10).depth(12);
    for (const double y : {60.0, 164.0}) d.box(0, y, 288, y + 10, rust).detail().on(brass);
    d.box(96, 88, 192, 140, cream, 6).detail();
    d.line_to({112, 114}, {176, 114}, 4, bark).detail();
}

// Somebody has covered up the furniture. Furniture doesn't blink.
void dust_sheet(Drawing& d, const Moment& m) {
    // Breath is taken from the upper points alone. The points from 96 down and the right shoulder
    // at 66 stay, so the sheet swells and sinks while its hem rests on the floor.
    const double breath = 2 * m.wave();
    const Shape& sheet = d.blob({{6, 158},
                                 {14, 96},
                                 {30, 62 - breath},
                                 {84, 56 - breath},
                                 {102, 18 - breath},
                                 {154, 14 - breath},
                                 {176, 52 - breath},
                                 {208, 66},
                                 {218, 158}},
                                lit(smoke, 0.4))
                             .depth(9);
    for (int fold = 0; fold < 6; ++fold)
        d.line_to({26 + fold * 34.0, 152}, {36 + fold * 30.0, 92}, 2, mix(smoke, steel, 0.4))
            .detail()
            .on(sheet);
    // For the first 0.3 of the beat the eyes are missing, which is the blink. The function ends
    // here in that time, so whatever is to show in all frames has to be drawn above this line.
    if (m.beat < 0.3) return;
    // The eyes rise with the breath too, or the cloth would slide past them.
    for (const double x : {118.0, 144.0}) d.ellipse({x, 48 - breath}, 6, 8, ink).detail();
}

void bed(Drawing& d, const Moment&) {
    // The post at the left reaches up to 4, the one at the right to 36, which makes the left end
    // the head of the bed. The pillow lies there, and the quilt begins at 84 where it ends.
    for (const double x : {8.0, 312.0}) d.box(x - 8, x < 100 ? 4 : 36, x + 8, 96, rust, 4).depth(3);
    d.part();
    d.box(16, 62, 304, 84, cream, 4).depth(4);
    d.part();
    const Shape& quilt = d.box(84, 42, 304, 80, grape, 10).depth(5);
    for (int i = 0; i < 5; ++i) d.circle({106 + i * 44.0, 58}, 9, i % 2 ? rose : lemon).detail().on(quilt);
    d.part();
    d.box(22, 40, 84, 64, ice, 10).depth(3);
}

void wardrobe(Drawing& d, const Moment& m) {
    d.box(0, 10, 128, 190, cocoa, 5).depth(7);
    d.box(-4, 4, 132, 20, rust, 4).depth(3);
    // How far each door stands off the middle. With the wave between -1 and 1 it is between 1 and
    // 7. At 7 the left door ends at 55, and its knob, which doesn't move, reaches to 54: a larger
    // swing would leave the knobs hanging in the dark.
    const double gap = 4 + 3 * m.wave();
    d.box(10, 30, 62 - gap, 178, tan, 3).detail();
    d.box(66 + gap, 30, 118, 178, tan, 3).detail();
    // The dark strip takes its edges from the same gap as the doors, so they meet without a seam.
    // At a gap of 4 it is 4 + 2 * 4 = 12 wide.
    d.box(62 - gap, 30, 66 + gap, 178, ink).detail();
    for (const double x : {50.0, 78.0}) d.circle({x, 104}, 4, honey).detail();
}

void trunk(Drawing& d, const Moment&) {
    d.box(4, 40, 156, 96, rust, 4).depth(6);
    d.part();
    // The lid reaches down to 46 and the chest begins at 40, so they overlap. The straps come
    // after both and run across them from 14 to 96.
    d.blob({{2, 46}, {12, 20}, {80, 10}, {148, 20}, {158, 46}}, cocoa).depth(4);
    for (const double x : {34.0, 120.0}) d.box(x, 14, x + 10, 96, honey).detail();
    d.box(70, 40, 92, 60, honey, 3);
}

void kite(Drawing& d, const Moment& m) {
    // The bends of the tail take sway with changing signs, so one goes left while the next goes
    // right. The upper end stays at y 96, behind the kite, whose tip reaches to 104 and is drawn
    // later.
    const double sway = 6 * m.wave();
    d.stroke(curve({{64, 96}, {84 + sway, 126}, {52 - sway, 158}, {76 + sway, 188}}), {1.6}, cream);
    for (int i = 0; i < 3; ++i)
        d.polygon({{58 + i * 4.0, 120 + i * 24.0}, {82, 112 + i * 24.0}, {80, 130 + i * 24.0}}, rose);
    d.part();
    const Shape& paper = d.polygon({{64, 2}, {112, 42}, {64, 104}, {16, 42}}, teal, 2).depth(5);
    d.polygon({{64, 2}, {112, 42}, {64, 42}}, lemon).detail().on(paper);
    for (const double x : {50.0, 78.0}) d.circle({x, 54}, 5, ink).detail();
    d.line_to({50, 72}, {78, 72}, 2.4, ink).detail();
}

void duck(Drawing& d, const Moment& m) {
    const double bobs = 4 * m.wave();
    // Set before anything is drawn, so body, head, beak and eye bob together. The belly ends at 76
    // + 24 = 100, and a bob of 4 takes it to 104, the height of the picture. A larger one would be
    // cut off.
    d.place = Placement{}.at({0, bobs});
    d.ellipse({54, 76}, 42, 24, lemon).depth(7);
    d.polygon({{84, 62}, {108, 44}, {98, 80}}, lemon, 3);
    d.part();
    d.circle({34, 38}, 24, lemon).depth(5);
    d.polygon({{14, 38}, {-2 + 4, 46}, {16, 52}}, orange, 2);
    d.circle({28, 32}, 4, ink).detail();
    d.line_to({18, 20}, {36, 25}, 2.4, ink).detail();  // it isn't amused
}

void tap(Drawing& d, const Moment& m) {
    d.box(78, 0, 130, 120, steel, 4).depth(8);
    d.stroke(curve({{104, 96}, {104, 170}, {170, 190}, {214, 196}, {220, 232}}), {24}, steel).depth(8);
    d.part();
    // The valves share one loop, and x decides the colour: red at the left, blue at the right.
    for (const double x : {24.0, 184.0}) d.ellipse({x, 60}, 24, 15, x < 100 ? red : sky).depth(4);
    d.line_to({44, 60}, {166, 60}, 8, slate);
    // The drop starts below the spout, which ends at 232, and falls by 40 in one beat. Its lower
    // tip goes from 256 to 296, just inside the height of 300, then it starts again at the top.
    const double falls = m.beat * 40;
    d.blob({{220, 238 + falls}, {226, 250 + falls}, {220, 256 + falls}, {214, 250 + falls}}, sky).detail();
}

void fireplace(Drawing& d, const Moment&) {
    d.box(18, 40, 302, 256, smoke, 4).depth(8);
    d.box(0, 24, 320, 48, cream, 4).depth(5);
    const Shape& hearth = d.box(70, 92, 250, 256, ink, 30).flat();
    // Odd rows are moved to the left by 16, half the width of a brick. Row 1 thus starts at 58,
    // outside the hearth that begins at 70, and the last brick of even rows ends at 258, beyond
    // 250. The bricks are drawn on the hearth for that reason.
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 5; ++i)
            d.box(74 + i * 38.0 - row % 2 * 16, 98 + row * 32.0, 106 + i * 38.0 - row % 2 * 16,
                  124 + row * 32.0, night, 3)
                .detail()
                .on(hearth);
    d.part();
    for (const double x : {60.0, 254.0}) {
        d.box(x - 14, 4, x + 14, 26, teal, 4).depth(3);
        d.circle({x, -2 + 4}, 8, leaf);
    }
}

void barrel(Drawing& d, const Moment&) {
    const Shape& wood =
        d.polygon({{0, 256}, {96, 160}, {224, 96}, {320, 0}, {448, 0}, {544, 96}, {672, 160}, {768, 256}},
                  rust)
            .depth(14);
    for (int i = 1; i < 8; ++i) d.line_to({0, i * 34.0}, {768, i * 34.0}, 2, bark).detail().on(wood);
    for (const double x : {170.0, 320.0, 448.0, 598.0})
        d.box(x - 14, 0, x + 14, 256, slate).detail().on(wood);
    d.circle({384, 150}, 40, cocoa).depth(6);
    d.box(374, 142, 394, 190, honey, 4).depth(3);
}

// In it somebody runs along a corridor in which a picture hangs.
void endless(Drawing& d, const Moment& m) {
    d.line_to({10, 12}, {80, 0}, 1.4, bark);
    d.line_to({80, 0}, {150, 12}, 1.4, bark);
    for (int depth = 0; depth < 3; ++depth) {
        // Each picture is 0.36 times as large as the one around it: 1, 0.36, about 0.13. The
        // offset grows with 1 - size, which puts each picture at the same spot of its parent's
        // wall, measured in the parent's own scale. At depth 1 the middle is at about 56.7 and
        // 53.9, so it hangs left of the runner and above the floor.
        const double size = std::pow(0.36, depth);
        d.place = Placement{}.at({80 - 26 * (1 - size) * 1.4, 68 - 22 * (1 - size)}).scaled(size);
        d.part();
        d.box(-76, -56, 76, 56, honey, 3).depth(5);
        const Shape& wall = d.box(-66, -46, 66, 46, mix(sea, smoke, 0.5), 1).flat();
        d.box(-66, 26, 66, 46, night).detail().on(wall);
        // The legs swing against each other. The step is the same at each depth, so the small
        // runners keep time with the large one.
        const double step = 8 * m.wave(2);
        d.line_to({34, 8}, {34 + step, 28}, 3.4, sea).detail();
        d.line_to({34, 8}, {34 - step, 28}, 3.4, sea).detail();
        d.line_to({34, 8}, {30, -8}, 6, teal).detail();
        d.circle({28, -17}, 8, skin).detail();
        d.ellipse({30, -23}, 10, 6, red).detail();
    }
}

void tin_duck(Drawing& d, const Moment& m) {
    d.line_to({48, 70}, {48, 160}, 3, slate);
    // The pole is drawn before the place is set and stands still; the disc after it turns. The
    // width follows the wave, its absolute value keeps the disc from being mirrored, and the lower
    // limit of 0.12 leaves an edge to see: a radius of 44 shrinks to about 5.3 and not to nothing.
    d.place = Placement{}.at({48, 48}).scaled(std::max(0.12, std::abs(m.wave())), 1);
    d.part();
    // From the largest ring to the smallest, as each one covers the middle of the one before.
    d.circle({0, 0}, 44, cream).depth(4);
    d.circle({0, 0}, 32, red).detail();
    d.circle({0, 0}, 20, cream).detail();
    d.circle({0, 0}, 9, red).detail();
}

// Somebody is at home, and would rather not be seen.
void house(Drawing& d, const Moment& m) {
    d.box(470, 20, 530, 190, brick, 3).depth(6);
    d.part();
    d.polygon({{20, 250}, {140, 60}, {384, 10}, {628, 60}, {748, 250}}, mix(brick, night, 0.5), 6).depth(14);
    d.part();
    const Shape& front = d.box(60, 240, 708, 640, orchid, 3).fade(grape).depth(16);
    for (int i = 0; i < 9; ++i)
        d.line_to({60, 270 + i * 42.0}, {708, 270 + i * 42.0}, 1.4, grape).detail().on(front);
    // Windows 0, 1, 3 and 4 lie in the front; window 2, at the height of 110, is the one in the
    // roof. The odd ones are lit and have curtains, the even ones are dark.
    for (int i = 0; i < 5; ++i) {
        const double x = 92 + i * 124.0, y = i == 2 ? 110 : 290;
        d.part();
        d.box(x, y, x + 88, y + 110, cream, 6).depth(3);
        const Shape& glass = d.box(x + 8, y + 8, x + 80, y + 102, i % 2 ? honey : night, 4).detail();
        if (i % 2) {
            d.polygon({{x + 8, y + 8}, {x + 44, y + 8}, {x + 8, y + 90}}, rose).detail().on(glass);
            d.polygon({{x + 80, y + 8}, {x + 44, y + 8}, {x + 80, y + 90}}, rose).detail().on(glass);
        } else if (m.beat > i * 0.2) {
            for (const double eye : {30.0, 58.0}) d.ellipse({x + eye, y + 56}, 7, 10, lemon).detail();
        }
    }
    d.part();
    d.box(300, 440, 468, 640, cream, 8).depth(5);
    d.box(314, 456, 454, 640, red, 6).depth(6);
    d.circle({436, 556}, 8, honey).depth(2);
    d.box(344, 480, 424, 524, cream, 4);
    d.line_to({356, 494}, {412, 494}, 2.4, bark).detail();
    d.line_to({356, 508}, {398, 508}, 2.4, bark).detail();
    const Color air[] = {rose, lemon, teal};
    // One pass for each colour in air, so more balloons need more colours. String and balloon
    // share x and sway together, while the lower end stays tied at 296, 540. The shift of 0.3 per
    // balloon keeps them from moving in step.
    for (int i = 0; i < 3; ++i) {  // left over from the party, and rather soft by now
        const double x = 250 - i * 34 + 5 * m.wave(1, i * 0.3);
        d.part();
        d.line_to({296, 540}, {x, 470 - i % 2 * 40.0}, 1.2, cream);
        d.ellipse({x, 440 - i % 2 * 40.0}, 20, 25, air[i]).depth(4);
    }
}

// Nobody has dared to cut it.
void cake(Drawing& d, const Moment& m) {
    // The candles reach down to 44 and the sponge begins at 40. It is drawn after them, so they
    // look stuck into it. The flames sway at the tip of candles that don't move, each a little
    // later than the one to its left.
    for (int i = 0; i < 4; ++i) {
        const double x = 25 + i * 26;
        d.box(x - 4, 18, x + 4, 44, i % 2 ? sky : rose).depth(2);
        d.ellipse({x + m.wave(2, i * 0.2), 10}, 4, 8, honey);
    }
    d.part();
    const Shape& sponge = d.box(0, 40, 128, 96, tan, 6).depth(6);
    d.box(0, 66, 128, 74, brick).detail().on(sponge);
    d.part();
    d.blob({{0, 40}, {128, 40}, {126, 58}, {104, 52}, {86, 64}, {62, 52}, {40, 62}, {20, 52}, {4, 60}}, cream)
        .depth(3);
}

// The roof of the cuckoo's house, as it is run on
void gable(Drawing& d, const Moment&) {
    const Shape& roof = d.polygon({{0, 384},
                                   {64, 384},
                                   {416, 32},
                                   {512, 32},
                                   {736, 256},
                                   {800, 256},
                                   {800, 352},
                                   {736, 352},
                                   {512, 128},
                                   {416, 128},
                                   {96, 448},
                                   {64, 416},
                                   {0, 416}},
                                  brick)
                            .depth(10);
    for (int i = 0; i < 13; ++i) {
        // This is the upper edge of the roof worked out again: up at 45 degrees as far as 416,
        // level to 512, then down. At x 396 it gives 448 - 396 = 52, at 452 it gives 32, at 564 it
        // gives 84. It has to agree with the outline above. The level end from 736 on isn't
        // covered; the last row, at 732, stays just before it.
        const double x = 60 + i * 56.0, y = x < 416 ? 448 - x : x < 512 ? 32 : x - 480;
        d.line_to({x, y + 6}, {x, y + 90}, 3, night).detail().on(roof);
        d.circle({x + 28, y + 62}, 12, cream).detail().on(roof);
    }
}

void clockcase(Drawing& d, const Moment&) {
    // The slopes run 16 below those of the gable: 48 against 32 at x 416, and 272 against 256 at x
    // 736. Both pictures have the same size, so laid on one another the case stays under the roof.
    const Shape& wood = d.polygon({{64, 400}, {416, 48}, {512, 48}, {736, 272}, {736, 480}, {64, 480}},
                                  mix(cocoa, orchid, 0.35))
                            .flat();
    for (int i = 0; i < 12; ++i)
        d.line_to({90 + i * 56.0, 40}, {90 + i * 56.0, 480}, 3, bark).detail().on(wood);
    d.circle({440, 268}, 104, bark).flat();
    d.circle({440, 268}, 90, mix(cream, orchid, 0.2)).detail();
    // Twelve marks, 30 degrees apart, from 68 to 82, within the face of radius 90. Both hands are
    // shorter than 68 and don't touch them.
    for (int hour = 0; hour < 12; ++hour)
        d.line_to(Point{440, 268} + towards(hour * 30) * 68, Point{440, 268} + towards(hour * 30) * 82, 6,
                  bark)
            .detail();
    d.line_to({440, 268}, {440, 206}, 7, ink).detail();
    d.line_to({440, 268}, {480, 290}, 9, ink).detail();
}

// One joint of the arm on which the cuckoo shoots out: its upper bar is run on, the lower one lies behind.
void joint(Drawing& d, Point at) {
    d.circle(at, 15, honey).depth(3);
    d.line_to(at + Point{-8, -5}, at + Point{8, 5}, 3, bark).detail();
}

void arm(Drawing& d, const Moment&) {
    // Up at 45 degrees, level, down again and level, 96 thick from top to bottom along the level
    // parts. The left end lies between 128 and 224, and so does the right end, so one arm can
    // carry on from another.
    d.polygon({{0, 128},
               {128, 0},
               {192, 0},
               {320, 128},
               {416, 128},
               {416, 224},
               {320, 224},
               {192, 96},
               {128, 96},
               {0, 224}},
              tan)
        .depth(12);
    for (const Point& at : {Point{160, 48}, Point{24, 152}, Point{368, 176}}) joint(d, at);
}

void lattice(Drawing& d, const Moment&) {
    // Close to the arm turned upside down: where that has its top at 128, 0 this has its bottom at
    // 128, 224. In pictures of one size, 416 by 224, the two bars therefore cross like scissors.
    // If the bends of one change, the other has to follow.
    d.polygon({{0, 0},
               {0, 96},
               {128, 224},
               {192, 224},
               {320, 96},
               {416, 96},
               {416, 0},
               {304, 0},
               {176, 136},
               {144, 136}},
              mix(cocoa, orchid, 0.4))
        .flat();
    joint(d, {160, 184});
}

// It has been three o'clock since the party.
void cuckoo(Drawing& d, const Moment& m) {
    // It goes into the last point of each crest feather, so the tips wave and the roots stay in
    // the head.
    const double ruffled = 8 * m.wave();
    for (int i = 0; i < 3; ++i)
        d.stroke(
            curve({{610 + i * 24.0, 110}, {590 + i * 26.0, 62}, {560 + i * 30.0 + ruffled, 26 - i * 6.0}}),
            {16, 12, 5}, rose);
    d.part();
    // The crest and both halves of the beak come before the body. The beak begins at 740 and 770,
    // well inside the body, which reaches to 806, so the feathers cover its root.
    d.polygon({{790, 226}, {930, 300}, {946, 344}, {880, 352}, {740, 300}}, rust, 6).depth(8);
    d.polygon({{770, 98}, {896, 224}, {1056, 224}, {1056, 262}, {1024, 288}, {770, 288}}, orange).depth(10);
    d.part();
    const Shape& feathers = d.polygon({{0, 352},
                                       {64, 288},
                                       {384, 288},
                                       {576, 96},
                                       {768, 96},
                                       {806, 134},
                                       {806, 250},
                                       {704, 416},
                                       {128, 416},
                                       {0, 416}},
                                      teal)
                                .depth(16);
    // The belly reaches from 290 to 510 and would hang out below the body, which ends at 416. It
    // is drawn on the feathers, so it ends with them.
    d.ellipse({690, 400}, 130, 110, lemon).detail().on(feathers);
    d.ellipse({700, 180}, 44, 50, cream).depth(3);
    d.circle({716, 186}, 20, ink).detail();
    d.circle({722, 178}, 6, cream).detail();
    d.part();
    const Shape& wing =
        d.blob({{130, 330}, {300, 300}, {470, 320}, {520, 370}, {400, 408}, {220, 404}}, shaded(teal, 0.2))
            .depth(6);
    for (int i = 0; i < 5; ++i)
        d.line_to({190 + i * 60.0, 326}, {160 + i * 60.0, 400}, 4, shaded(teal, 0.4)).detail().on(wing);
}

// Kitchen scales, on which a sack of flour outweighs a cake

void flour(Drawing& d, const Moment&) {
    const Shape& sack = d.polygon({{0, 256}, {192, 64}, {450, 64}, {640, 256}}, cream, 4).depth(16);
    for (int i = 0; i < 3; ++i)
        d.line_to({0, 196 + i * 16.0}, {640, 196 + i * 16.0}, 5, sky).detail().on(sack);
    d.stroke(curve({{320, 178}, {324, 130}, {316, 84}}), {5}, honey).detail();
    // Four pairs of grains, 18 apart, up the stalk from 146 to 92. Side mirrors the place and the
    // tilt together; with the same tilt on both sides it wouldn't look like an ear of wheat.
    for (int i = 0; i < 4; ++i)
        for (const double side : {-1.0, 1.0})
            d.ellipse({320 + side * 15, 92 + i * 18.0}, 13, 6, honey, side * -35).detail();
}

void beam(Drawing& d, const Moment&) {
    const Shape& bar = d.polygon({{0, 672}, {1344, 0}, {1344, 96}, {0, 768}}, steel).depth(14);
    for (int i = 0; i < 14; ++i) {
        // The bar rises by 1 for each 2 to the right, and y is its upper edge at x: 648 at 48, 0
        // at 1344. The marks start 4 below it and are long and short in turn.
        const double x = 48 + i * 96.0, y = 672 - x / 2;
        d.line_to({x, y + 4}, {x, y + (i % 2 ? 28 : 44)}, 4, bark).detail().on(bar);
    }
    // The pivot is in the middle of the bar: at x 672 the upper edge is at 336, and half of the
    // thickness of 96 below it is 384.
    d.circle({672, 384}, 30, honey).depth(5);
    d.circle({672, 384}, 10, bark).detail();
}

void scalepost(Drawing& d, const Moment&) {
    d.polygon({{196, 180}, {252, 180}, {300, 640}, {148, 640}}, mix(steel, leaf, 0.3), 4).depth(6);
    d.box(60, 620, 388, 704, mix(slate, leaf, 0.3), 16).depth(6);
    d.circle({224, 430}, 128, mix(honey, leaf, 0.25)).depth(6);
    d.circle({224, 430}, 108, mix(cream, leaf, 0.15)).detail();
    // The marks reach from 84 to 98. The hand is 80 long and stops just before them, so it can
    // point in any direction without crossing one.
    for (int hour = 0; hour < 12; ++hour)
        d.line_to(Point{224, 430} + towards(hour * 30) * 84, Point{224, 430} + towards(hour * 30) * 98, 6,
                  bark)
            .detail();
    d.line_to({224, 430}, Point{224, 430} + towards(200) * 80, 9, red).detail();
}

// Above the pan stands what it weighs.
void chains(Drawing& d, const Moment&) {
    // The chains start from one hook and end at 480, the foot of this picture. The middle one runs
    // down behind the cake, which is why they are drawn first. The pan has the same width of 576,
    // so their lower ends fit above it.
    for (const double x : {70.0, 288.0, 560.0}) d.line_to({10, 30}, {x, 480}, 5, slate);
    d.part();
    d.box(190, 380, 450, 480, mix(tan, leaf, 0.15), 8).depth(8);
    d.box(190, 424, 450, 436, brick).detail();
    d.blob({{186, 376}, {454, 376}, {450, 404}, {400, 396}, {360, 414}, {300, 394}, {250, 412}, {200, 398}},
           cream)
        .depth(4);
    for (int i = 0; i < 5; ++i) d.circle({216 + i * 52.0, 368}, 13, red).depth(3);
}

void pan(Drawing& d, const Moment&) {
    // The outline fills its size of 576 by 64 from edge to edge, with a level upper rim. The
    // streak of light on it stays 10 off either end.
    d.polygon({{0, 0}, {576, 0}, {566, 40}, {520, 64}, {56, 64}, {10, 40}}, honey, 3).depth(8);
    d.line_to({10, 6}, {566, 6}, 6, cream).detail();
}

// A gramophone that still plays; nobody has put on a record since the party.

void gramophone(Drawing& d, const Moment& m) {
    const Shape& wood = d.polygon({{0, 128}, {128, 0}, {1216, 0}, {1344, 128}}, rust, 3).depth(14);
    for (int i = 0; i < 5; ++i) {
        // Five panels, 170 wide and 214 apart. The knobs start at 255, the middle of the first
        // panel, and take the same step, so both numbers change together.
        d.box(170 + i * 214.0, 46, 340 + i * 214.0, 112, cocoa, 8).detail().on(wood);
        d.circle({255 + i * 214.0, 79}, 16, honey).detail().on(wood);
    }
    d.part();
    d.box(250, 0, 1030, 26, ink, 8).depth(3);
    for (int i = 0; i < 6; ++i) {
        // Six marks, 128 apart, on a track of 768. One beat moves them by 128, to where the next
        // one was, so the movement goes on without a jump. At a beat of 0.5 the last one is at 262
        // + 64 + 640 = 966.
        const double x = 262 + std::fmod(m.beat * 128 + i * 128, 768);
        // A mark that leaves at the right is cut at 1024, short of the end of the dark strip at
        // 1030. At a beat of 0.9 the last mark goes from 1017.2 to 1024 in place of 1067.2.
        d.box(x, 8, std::min(x + 50, 1024.0), 12, slate).detail();
    }
    d.box(600, 4, 680, 22, red, 4).detail();
}

void horn(Drawing& d, const Moment&) {
    const Shape& brass = d.polygon({{0, 416},
                                    {64, 416},
                                    {320, 288},
                                    {576, 32},
                                    {672, 32},
                                    {704, 64},
                                    {692, 108},
                                    {590, 112},
                                    {340, 362},
                                    {140, 464},
                                    {0, 450}},
                                   honey)
                             .depth(14);
    // The rings follow the upper edge of the horn, which rises by a half up to x 320 and by a
    // whole after it. They start 4 below that edge: at 150 the edge is at 373 and the ring begins
    // at 377. Both ends of a ring use the same case, and the formula has to change if the outline
    // does.
    for (const double x : {150.0, 260.0, 380.0, 480.0})
        d.line_to({x, x < 320 ? 452 - x / 2 : 612 - x}, {x + 26, x < 320 ? 524 - x / 2 : 684 - x}, 5, rust)
            .detail()
            .on(brass);
}

// What it looks like from within; it opens to the right.
void hornmouth(Drawing& d, const Moment&) {
    d.polygon({{0, 440}, {330, 300}, {600, 60}, {700, 40}, {700, 600}, {420, 600}, {0, 510}},
              mix(brick, rose, 0.4))
        .flat();
    // Lines that fan out from one point deep in the throat to 90, 214, 338, 462 and 586 at the
    // opening. The rim comes after them and reaches from 32 to 612, so it covers their ends.
    for (int i = 0; i < 5; ++i)
        d.line_to({60, 474}, {700, 90 + i * 124.0}, 6, mix(brick, rose, 0.65)).detail();
    d.ellipse({704, 322}, 62, 290, mix(honey, rose, 0.4)).depth(8);
    d.ellipse({710, 322}, 42, 262, mix(brick, rose, 0.2)).detail();
}

// A ship in a bottle, which has sprung a leak

void glass(Drawing& d, const Moment&) {
    // The pane has the same size and the same upper left outline as the bottle, so the one fills
    // the other when they lie at the same place. It goes on down to 544 where the right wall of
    // the bottle has broken off.
    d.polygon({{0, 352}, {512, 352}, {864, 0}, {2656, 0}, {2656, 544}, {0, 544}}, ice).flat();
    for (int i = 0; i < 5; ++i)
        d.line_to({1000 + i * 340.0, 90}, {860 + i * 340.0, 480}, i % 2 ? 14 : 30, cream).detail();
}

void bottle(Drawing& d, const Moment&) {
    // One outline goes round the rim: along the outside to the right, down the wall, then back
    // along the inside 64 deeper. The points between 400 and 440 at the right are the jagged edge
    // of the break; below them there is no wall.
    const Shape& rim = d.polygon({{0, 352},
                                  {512, 352},
                                  {864, 0},
                                  {2656, 0},
                                  {2656, 400},
                                  {2636, 440},
                                  {2620, 408},
                                  {2604, 432},
                                  {2592, 400},
                                  {2592, 64},
                                  {890, 64},
                                  {530, 424},
                                  {500, 390},
                                  {0, 386}},
                                 mix(ice, teal, 0.35))
                           .depth(8);
    d.box(0, 352, 40, 392, teal).detail().on(rim);
    d.line_to({60, 362}, {512, 362}, 6, cream).detail();
    d.line_to({524, 356}, {872, 10}, 6, cream).detail();
    // Streaks of 220 with 70 between them. The sixth ends at 2570, before the right wall begins at
    // 2592.
    for (int i = 0; i < 6; ++i) d.line_to({900 + i * 290.0, 14}, {1120 + i * 290.0, 14}, 6, cream).detail();
}

void cork(Drawing& d, const Moment&) {
    // Called so because bark is already the name of a colour here.
    const Shape& bark_of_oak = d.polygon({{0, 96}, {96, 0}, {256, 0}, {256, 96}}, tan, 3).depth(10);
    // At the left the cork is cut off at a slant: at x 40 it begins only at y 56. Specks are
    // scattered from 20 down, so some may fall outside and are drawn on the cork to keep them in.
    for (int i = 0; i < 12; ++i)
        d.ellipse({40 + 200 * scatter(i), 20 + 66 * scatter(i, 5)}, 8, 4, rust).detail().on(bark_of_oak);
}

void hull(Drawing& d, const Moment&) {
    const Shape& wood = d.polygon({{0, 256},
                                   {128, 128},
                                   {288, 128},
                                   {288, 64},
                                   {480, 64},
                                   {480, 128},
                                   {640, 128},
                                   {704, 64},
                                   {768, 64},
                                   {960, 256}},
                                  rust)
                            .depth(14);
    for (int i = 0; i < 3; ++i)
        d.line_to({0, 160 + i * 32.0}, {960, 160 + i * 32.0}, 4, cocoa).detail().on(wood);
    // Rim and pane share their centre, and the smaller one comes last. The five reach from 230 to
    // 710, 120 apart, in the hull below the deck at 128.
    for (int i = 0; i < 5; ++i) {
        d.circle({230 + i * 120.0, 190}, 22, honey).depth(3);
        d.circle({230 + i * 120.0, 190}, 14, night).detail();
    }
    d.box(340, 82, 428, 118, honey, 4).detail();
}

void sails(Drawing& d, const Moment& m) {
    // Both side points of a sail and the tip of the flag move by it, so they feel the same wind.
    // The offset of 26 is larger than the swing of 10, and with a wave between -1 and 1 the cloth
    // bulges to the right throughout, by 16 to 36.
    const double filled = 10 * m.wave();
    for (const double x : {230.0, 600.0}) d.box(x - 8, 10, x + 8, 380, cocoa, 3);
    d.part();
    for (const double x : {230.0, 600.0})
        for (int i = 0; i < 2; ++i) {
            // The lower sails are wider, 122 to either side against 96, and start 120 farther
            // down. As a sail is 104 high, 16 stay free between them.
            const double y = 50 + i * 120.0, wide = 96 + i * 26.0;
            const Shape& cloth = d.blob({{x - wide, y},
                                         {x + wide, y},
                                         {x + wide + 26 + filled, y + 50},
                                         {x + wide, y + 104},
                                         {x - wide, y + 104},
                                         {x - wide + 26 + filled, y + 50}},
                                        cream)
                                     .depth(6);
            // The stripe is 400 wide, more than a sail, so that it reaches both edges however full
            // the sail is. The cloth it is drawn on sets its ends.
            d.box(x - 200, y + 36, x + 200, y + 62, red).detail().on(cloth);
        }
    d.polygon({{600, 8}, {690 + filled, 22}, {600, 40}}, ink, 2);
}

// A chandelier that one can run over; its candles have burned since the party.

void chandelier(Drawing& d, const Moment&) {
    // The middle crystal, number 6, hangs lowest at 330, and each step outwards raises them by 12,
    // to 258 at the ends. Their cords start 90 higher, and the brass drawn later covers the upper
    // ends it meets. The lowest tip is at 374, inside the height of 384.
    for (int i = 0; i < 13; ++i) {  // crystals
        const double x = 60 + i * 123.0, y = 330 - std::abs(i - 6) * 12.0;
        d.line_to({x, y - 90}, {x, y}, 2, cream);
        d.blob({{x, y}, {x + 12, y + 24}, {x, y + 44}, {x - 12, y + 24}}, i % 2 ? ice : rose).depth(3);
    }
    d.part();
    const Shape& brass =
        d.polygon({{0, 160},    {96, 160},   {192, 256},  {384, 256},  {480, 160},  {576, 160},  {704, 32},
                   {896, 32},   {1024, 160}, {1120, 160}, {1216, 256}, {1408, 256}, {1504, 160}, {1600, 160},
                   {1600, 224}, {1530, 232}, {1420, 336}, {1204, 336}, {1100, 236}, {1000, 236}, {880, 116},
                   {720, 116},  {600, 236},  {500, 236},  {396, 336},  {180, 336},  {70, 232},   {0, 224}},
                  honey, 3)
            .depth(14);
    for (const double x : {288.0, 1312.0}) d.circle({x, 296}, 20, rose).detail().on(brass);
    d.circle({800, 74}, 24, rose).detail().on(brass);
    for (const double x : {48.0, 528.0, 1072.0, 1552.0}) d.circle({x, 196}, 14, cream).detail().on(brass);
}

void candles(Drawing& d, const Moment& m) {
    for (int i = 0; i < 10; ++i) {
        // Five candles from the left and five from the right, mirrored at 800: 30 goes with 1570,
        // 158 with 1442.
        const double x = i < 5 ? 30 + i * 128.0 : 1570 - (i - 5) * 128.0;
        // The heights follow the arms of the chandelier. Its brass is at 160 under the first and
        // last of the five and at 256 under the third; 224 and 320 are both 64 more, so the two
        // pictures fit with the candles set 64 higher. The other two stand on slopes and go deeper
        // than the slope at their middle, as one side of a straight foot lies lower than the
        // other.
        const double foot = i % 5 == 0 || i % 5 == 4 ? 224 : i % 5 == 2 ? 320 : 300;
        d.box(x - 12, foot - 120, x + 12, foot, cream, 3).depth(4);
        d.ellipse({x + 2 * m.wave(2, i * 0.3), foot - 140}, 11, 22, honey);
        d.ellipse({x, foot - 134}, 5, 10, cream).detail();
    }
}

// One leans on the next, as long as the last one stands.
void pips(Drawing& d, const Shape& on, Point middle, Point along, int count) {
    for (int i = 0; i < count; ++i)
        d.circle(middle + along * ((i - (count - 1) / 2.0) * 44), 12, ink).detail().on(on);
}

void dominoes(Drawing& d, const Moment&) {
    constexpr double floor = 672;
    d.polygon({{600, floor}, {1420, 130}, {1440, 130}, {1440, floor}}, shaded(night, 0.2)).flat();
    const Shape& last = d.box(1440, 0, 1568, floor, cream, 8).depth(12);
    d.line_to({1450, 320}, {1558, 320}, 6, ink).detail().on(last);
    for (const double y : {90.0, 160.0, 230.0, 420.0, 520.0}) pips(d, last, {1504, y}, {1, 0}, 2);
    // The tiles lean at 45 degrees, and each is 64 higher than the one to its left. For i = 0 the
    // top is at 256, 416 and the foot at 0; for i = 5 the top is at 1376, 96, and its right side
    // touches the last tile at 1440.
    for (int i = 5; i >= 0; --i) {  // the left ones lie above the right ones
        const double x = 256 + i * 224.0, y = floor - 256 - i * 64.0;
        // Going down by a certain amount means going left by the same amount, which puts both
        // lower corners on the floor. The steps fit: the corner of tile 0 at 320, 512 lies on the
        // edge of tile 1, which runs from 480, 352 to 160, 672. Changing 224, 64 or 96 alone would
        // part them.
        const double left = x - (floor - y), right = x + 64 - (floor - y - 96);
        const Shape& tile =
            d.polygon({{left, floor}, {x, y}, {x + 64, y}, {x + 64, y + 96}, {right, floor}}, cream, 3)
                .depth(12);
        pips(d, tile, {x - 6, y + 70}, {0.7, -0.7}, 1);
        // Odd tiles show two dots here, even ones one. With the direction 0.6, 0.6 they are about
        // 37 apart instead of 44.
        pips(d, tile, {x - 76, y + 140}, {0.6, 0.6}, 1 + i % 2);
        d.line_to({x - 170, y + 176}, {x - 100, y + 246}, 5, ink).detail().on(tile);
    }
}

void fallen(Drawing& d, const Moment&) {
    const Shape& tile = d.box(0, 0, 448, 64, cream, 6).depth(8);
    d.line_to({224, 4}, {224, 60}, 5, ink).detail().on(tile);
    // The dots are centred on 112 and 336, the middles of the two halves that the line at 224
    // divides.
    pips(d, tile, {112, 32}, {1, 0}, 3);
    pips(d, tile, {336, 32}, {1, 0}, 2);
}

// The telescope in the attic

void telescope(Drawing& d, const Moment&) {
    d.ellipse({1350, 104}, 26, 84, ice).depth(6);
    d.part();
    // The three tubes are drawn from the widest to the narrowest, and each overlaps the one before
    // by about 20, so no gap shows where they are pushed into each other. The lens came even
    // earlier and is half hidden in the tube.
    d.polygon({{768, 288}, {1280, 32}, {1344, 32}, {1344, 178}, {1296, 178}, {768, 440}}, honey, 3).depth(14);
    d.part();
    d.polygon({{384, 544}, {790, 341}, {790, 462}, {384, 664}}, brick, 3).depth(12);
    d.part();
    d.polygon({{0, 768}, {64, 768}, {404, 598}, {404, 700}, {200, 802}, {0, 802}}, honey, 3).depth(10);
    d.part();
    for (const Point& at : {Point{384, 540}, Point{768, 284}, Point{1296, 28}}) {
        // Each ring is as deep as the tube at its place, and x tells which one it is: 136 for the
        // first, 162 for the second, 156 for the third. They come last to cover the joints.
        const double deep = at.x < 400 ? 136 : at.x < 800 ? 162 : 156;
        d.box(at.x, at.y + 4, at.x + 30, at.y + deep, rust, 4).depth(3);
    }
    d.box(0, 764, 34, 804, ink, 6);
}

void tripod(Drawing& d, const Moment&) {
    // The legs meet at 210, 90. The round head is drawn over that point and hides the ends.
    for (const double foot : {20.0, 210.0, 420.0}) d.line_to({210, 90}, {foot, 540}, 16, rust);
    d.circle({210, 84}, 34, honey).depth(5);
}

// Tea for giants

void sugar(Drawing& d, const Moment&) {
    // Two lumps side by side and a third on top of the right one: a step of 96, in a picture of
    // 384 by 192.
    for (const Point& at : {Point{0, 96}, Point{192, 96}, Point{192, 0}}) {
        const Shape& cube = d.box(at.x, at.y, at.x + 192, at.y + 96, lit(smoke, 0.5), 6).depth(8);
        // The salt for x is the lump's own x, so the two lumps at 192 have their grains in the
        // same places, while the left one differs across. With scatter between 0 and 1 the grains
        // stay at least 14 inside the edges.
        for (int i = 0; i < 7; ++i)
            d.circle(at + Point{20 + 150 * scatter(i, int(at.x)), 18 + 60 * scatter(i, 3)}, 3, smoke)
                .detail()
                .on(cube);
        d.part();
    }
}

// Leaves first, then the rings from large to small, so each covers the middle of the last. Pot and
// cup use it alike and carry the same pattern; the caller gives the china it lies on and the
// middle of the blossom.
void rose_of(Drawing& d, const Shape& on, Point at) {
    for (const double side : {-1.0, 1.0})
        d.ellipse(at + Point{side * 44, 22}, 26, 11, leaf, side * 25).detail().on(on);
    d.circle(at, 34, rose).detail().on(on);
    d.circle(at, 22, red).detail().on(on);
    d.circle(at, 9, rose).detail().on(on);
}

void teapot(Drawing& d, const Moment&) {
    d.box(0, 256, 260, 530, ice, 30).depth(12);
    // The opening of the handle is painted, not cut out, so what is behind the pot doesn't show in
    // it.
    d.box(60, 322, 230, 464, mix(grape, rose, 0.5), 20).flat();
    d.part();
    d.polygon({{1000, 288}, {1088, 288}, {1248, 128}, {1312, 128}, {1312, 188}, {1100, 392}, {1000, 430}},
              ice, 3)
        .depth(12);
    d.part();
    // The belly comes after handle and spout and covers their ends: the handle runs to 260 and the
    // belly begins at 192, the spout begins at 1000 and the belly ends at 1024.
    const Shape& belly =
        d.polygon(
             {{192, 256}, {352, 96}, {832, 96}, {1024, 288}, {1024, 470}, {960, 544}, {256, 544}, {192, 470}},
             ice)
            .depth(18);
    d.line_to({352, 134}, {832, 134}, 8, honey).detail().on(belly);
    for (const double x : {380.0, 608.0, 836.0}) rose_of(d, belly, {x, 330});
    d.part();
    d.box(480, 32, 576, 100, honey, 8).depth(6);
}

void teacup(Drawing& d, const Moment& m) {
    const Shape& china =
        d.polygon({{0, 32}, {448, 32}, {448, 120}, {400, 192}, {48, 192}, {0, 120}}, ice).depth(10);
    d.box(64, 30, 384, 62, rust).detail();
    // Ripples on the tea, each 0.3 behind its neighbour, so that they don't all slide together.
    for (int i = 0; i < 4; ++i) d.ellipse({110 + i * 76.0 + 8 * m.wave(1, i * 0.3), 38}, 24, 3, tan).detail();
    rose_of(d, china, {224, 124});
    d.line_to({0, 36}, {64, 36}, 6, honey).detail();
    d.line_to({384, 36}, {448, 36}, 6, honey).detail();
}

// The gutter of the attic is a bathtub.
void bathtub(Drawing& d, const Moment&) {
    // The feet start at 200 and the tub ends at 224. It is drawn later, so they seem to come from
    // under it.
    for (const double x : {512.0, 2304.0}) {
        d.polygon({{x - 40, 200}, {x + 264, 200}, {x + 224, 290}, {x + 224, 320}, {x, 320}, {x, 290}}, honey,
                  4)
            .depth(10);
        for (int i = 0; i < 3; ++i) d.ellipse({x + 40 + i * 72.0, 306}, 34, 14, rust).depth(4);
        d.part();
    }
    // A trough: the walls are 64 wide and rise from the floor at 128 to 0 at both ends. Inside
    // this function enamel means the tub and not the picture of the sink.
    const Shape& enamel = d.polygon({{0, 0},
                                     {64, 0},
                                     {64, 128},
                                     {2752, 128},
                                     {2752, 0},
                                     {2816, 0},
                                     {2816, 150},
                                     {2770, 224},
                                     {46, 224},
                                     {0, 150}},
                                    cream)
                              .depth(16);
    d.line_to({80, 150}, {2736, 150}, 6, ice).detail().on(enamel);
}

// One flight of the stairs that lead up to their own foot
void flight(Drawing& d, const Moment&) {
    // Falls by 160 over 320, so the next flight fits 320 to the right and 160 down. The rods lie
    // on the same slope, 32 and 16 apart, with half a step at either end: from 304 to the first of
    // the next flight, at 336, it is 32 again.
    const Shape& carpet = d.polygon({{0, 0}, {320, 160}, {320, 216}, {0, 56}}, red, 2).depth(8);
    for (int i = 0; i < 10; ++i)
        d.line_to({16 + i * 32.0, 8 + i * 16.0}, {16 + i * 32.0, 60 + i * 16.0}, 5, honey)
            .detail()
            .on(carpet);
}

// The last cheese of the larder, and who has lived in it
void cheese(Drawing& d, const Moment&) {
    const Shape& wedge = d.polygon({{0, 704},
                                    {448, 480},
                                    {448, 576},
                                    {640, 576},
                                    {640, 480},
                                    {1152, 224},
                                    {1152, 320},
                                    {1344, 320},
                                    {1344, 224},
                                    {1792, 0},
                                    {2080, 0},
                                    {2080, 576},
                                    {1312, 576},
                                    {1312, 704}},
                                   lemon, 4)
                             .depth(18);
    for (int i = 0; i < 16; ++i) {
        // The cheese gets higher to the right, and so does the room for holes: 100 at x 500, 850
        // at x 2000. That can be more than the cheese has, so the holes are drawn on the wedge,
        // which bounds them.
        const double x = 500 + 1500 * scatter(i), high = x / 2 - 150;
        const double y = 660 - high * scatter(i, 7), size = 18 + 40 * scatter(i, 3);
        d.ellipse({x, y}, size, size * 0.86, honey).detail().on(wedge);
        // The inner ellipse is smaller and moved down to the right. More of the honey rim is left
        // at the upper left, and the hole looks deep.
        d.ellipse({x + 4, y + 5}, size * 0.8, size * 0.66, tan).detail().on(wedge);
    }
}

// What is shot over in the galleries

void spook(Drawing& d, const Moment& m) {
    const Shape& sheet = d.polygon({{0, 224}, {224, 0}, {480, 0}, {704, 224}}, lit(smoke, 0.4)).depth(14);
    for (int i = 0; i < 6; ++i)
        d.line_to({90 + i * 104.0, 220}, {200 + i * 62.0, 90}, 4, mix(smoke, steel, 0.4)).detail().on(sheet);
    // A blink: in the last fifth of the beat the eyes are 4 high instead of 26. Their width of 20
    // stays.
    const double open = m.beat > 0.8 ? 4 : 26;
    for (const double x : {290.0, 410.0}) d.ellipse({x, 70}, 20, open, ink).detail();
    d.ellipse({350, 136}, 26, 32, ink).detail();
}

void clown(Drawing& d, const Moment&) {
    // The hair at either side overlaps the face a little, from 150 to 160 at the left. As the face
    // comes later it lies in front.
    for (const double x : {0.0, 864.0}) {
        const Shape& hair = d.box(x, 160, x + 160, 256, red, 20).depth(10);
        for (int i = 0; i < 4; ++i) d.circle({x + 24 + i * 38.0, 208}, 20, rose).detail().on(hair);
        d.part();
    }
    const Shape& face =
        d.polygon({{150, 256}, {160, 160}, {320, 0}, {704, 0}, {864, 160}, {874, 256}}, cream).depth(16);
    for (const double x : {400.0, 624.0}) {
        d.polygon({{x - 34, 90}, {x, 20}, {x + 34, 90}, {x, 150}}, sky).detail().on(face);
        d.circle({x, 88}, 22, ink).detail();
    }
    d.circle({512, 130}, 44, red).depth(6);
    d.stroke(curve({{340, 190}, {512, 244}, {684, 190}}), {18}, red).detail();
}

void pizza_carton(Drawing& d, const Moment&) {
    const Shape& carton = d.box(0, 0, 256, 64, tan, 3).depth(8);
    d.line_to({0, 20}, {256, 20}, 3, rust).detail().on(carton);
    d.circle({128, 42}, 13, red).detail();
    d.circle({128, 42}, 8, lemon).detail();
}

// The oven from within; its fire throws people up the chimney.
void embers(Drawing& d, const Moment& m) {
    const Shape& bricks = d.box(0, 0, 1664, 480, rust).fade(orange).flat();
    // Ten rows of 48 fill the height of 480. Odd rows are moved by 52, half a brick, so that the
    // joints don't stand above one another.
    for (int row = 0; row < 10; ++row) {
        d.line_to({0, row * 48.0}, {1664, row * 48.0}, 3, brick).detail().on(bricks);
        for (int i = 0; i < 17; ++i) {
            const double x = i * 104.0 + row % 2 * 52;
            d.line_to({x, row * 48.0}, {x, row * 48.0 + 48}, 3, brick).detail().on(bricks);
        }
    }
    for (int i = 0; i < 26; ++i) {
        // The flames are 80 wide at the foot and 66 apart, so they overlap and leave no gap at the
        // floor. Each has its own height and its own shift in the wave, while the tips lean to the
        // side together. If scatter and wave stay within 0 to 1 and -1 to 1, they are between 46
        // and 164 high.
        const double x = i * 66.0, high = 60 + 90 * scatter(i) + 14 * m.wave(1, scatter(i, 4));
        d.polygon({{x - 40, 480},
                   {x - 6, 480 - high * 0.6},
                   {x + 4 * m.wave(), 480 - high},
                   {x + 16, 480 - high * 0.5},
                   {x + 40, 480}},
                  i % 2 ? honey : lemon, 6)
            .flat();
    }
}

// An armchair, below which ends whatever is lost

void armchair(Drawing& d, const Moment&) {
    // The legs begin at 540, behind the velvet that is drawn over them. They end at 704, the
    // height of the picture.
    for (const double x : {14.0, 530.0, 1180.0})
        d.polygon({{x, 540}, {x + 60, 540}, {x + 42, 704}, {x + 16, 704}}, rust, 3).depth(6);
    d.part();
    const Shape& velvet =
        d.polygon(
             {{0, 480}, {576, 480}, {992, 64}, {1248, 64}, {1248, 196}, {1060, 204}, {690, 560}, {0, 560}},
             teal, 6)
            .depth(18);
    // The buttons run along the slope of the back. On the slope x and y add up to 1056, here to
    // 1112, so the row keeps the same distance from the edge all the way up.
    for (int i = 0; i < 6; ++i) d.circle({660 + i * 60.0, 452 - i * 60.0}, 9, honey).detail().on(velvet);
    for (int i = 0; i < 9; ++i)
        d.line_to({i * 64.0, 544}, {i * 64.0 + 32, 560}, 6, honey).detail().on(velvet);
    d.part();
    d.polygon({{1010, 60}, {1200, 60}, {1200, 130}, {1180, 146}, {1030, 146}, {1010, 130}}, cream, 4)
        .depth(4);
}

void chairback(Drawing& d, const Moment&) {
    const Color shade = mix(teal, brick, 0.4);
    // Has the size of the armchair's picture, 1248 by 704, and is drawn in the same coordinates. A
    // change to the slope of the chair, which runs from 576, 480 to 992, 64, should be looked at
    // together with this one.
    d.polygon({{560, 560}, {1000, 150}, {1248, 150}, {1248, 560}}, shade).flat();
    d.polygon({{40, 330}, {90, 290}, {620, 290}, {660, 330}, {620, 480}, {60, 480}}, shade, 20).depth(10);
}

void footstool(Drawing& d, const Moment&) {
    const Shape& velvet = d.polygon({{0, 128}, {128, 0}, {384, 0}, {384, 128}}, teal, 4).depth(10);
    // Five buttons from 104 to 344. The slope at the left has ended at y 84 by x 44, so the first
    // is clear of it.
    for (int i = 0; i < 5; ++i) d.circle({104 + i * 60.0, 84}, 7, honey).detail().on(velvet);
    d.box(0, 108, 384, 128, rust, 3).depth(3);
}

void sidetable(Drawing& d, const Moment&) {
    const Shape& wood = d.box(0, 0, 224, 96, rust, 3).depth(8);
    d.box(20, 26, 204, 80, cocoa, 5).detail().on(wood);
    d.circle({112, 52}, 9, honey).detail();
}

// The house cut open, as it hangs in all of its rooms; its 25 frames are the rooms, and somebody stands in
// his.
void plan(Drawing& d, const Moment& m) {
    // The grid of rooms: the first corner and the step from room to room. Five by five reach from
    // 16 to 146 and from 50 to 155, less the 2 left free between rooms. The frame of 160 by 172
    // and the roof are drawn around these numbers.
    constexpr double left = 16, top = 50, wide = 26, high = 21;
    const Color storeys[] = {tan, orchid, rose, leaf, sky};
    d.line_to({40, 12}, {80, 0}, 1.4, bark);
    d.line_to({80, 0}, {120, 12}, 1.4, bark);
    d.part();
    d.box(0, 10, 160, 172, cream, 4).depth(5);
    d.polygon({{8, top}, {80, 18}, {152, top}}, brick, 2).depth(3);
    for (int room = 0; room < 25; ++room) {
        // Rooms count from the left and then downwards: room 13 is the fourth of the third storey.
        // The division by 5 cuts off the rest, so a storey shares one height and one colour.
        const double x = left + room % 5 * wide, y = top + room / 5 * high;
        d.box(x, y, x + wide - 2, y + high - 2, mix(storeys[room / 5], cream, 0.35)).detail();
    }
    // What goes through all storeys
    const auto column = [&](int of) { return left + of * wide + wide / 2 - 1; };
    // The lower edge of the bottom row, 50 + 105 - 2 = 153, where what goes through the house
    // ends.
    const double cellar = top + 5 * high - 2;
    d.line_to({column(0), 26}, {column(0), cellar}, 6, brick).detail();
    d.line_to({column(2), top + 10}, {column(2), cellar}, 2, bark).detail();
    d.circle({column(2), top + 10}, 8, lemon).detail();
    d.line_to({column(3), top + 10}, {column(3), cellar}, 4, steel).detail();
    d.line_to({column(4), top + 10}, {column(4), cellar}, 5, hide).detail();
    d.line_to({column(4) - 9, top + 10}, {column(4), top + 10}, 6, hide).detail();
    // Where a topping waits; the larder lies off the storey of the kitchens.
    d.part();
    // Four lie in the corner rooms, as 93 is four storeys of 21 plus 9. The fifth is at x 151,
    // outside the grid, level with the fourth storey.
    for (const Point& cage :
         {Point{column(0), top + 9}, Point{column(4), top + 9}, Point{column(0), top + 93},
          Point{column(4), top + 93}, Point{left + 5 * wide + 5, top + 72}}) {
        d.box(cage.x - 6, cage.y - 6, cage.x + 6, cage.y + 6, lemon, 2).depth(2);
        d.line_to({cage.x, cage.y - 4}, {cage.x, cage.y + 4}, 2, ink).detail();
    }
    d.part();
    // The frame is the number of the room, so it has to be between 0 and 24; 25 would put the mark
    // below the house. Frame 13 gives 106 and 50 + 42 + 9.5 = 101.5, the middle of that room.
    // Drawn last so that nothing hides it.
    const Point here{column(m.frame % 5), top + m.frame / 5 * high + high / 2 - 1};
    d.circle(here, 13, cream).depth(2);
    d.circle(here, 9, red).detail();
}

void nest(Drawing& d, const Moment&) {
    // At the left ends the twigs are 12 apart, at the right ends 11, and the heights are scattered
    // with different salts. So they cross instead of lying side by side.
    for (int i = 0; i < 16; ++i)
        d.line_to({12 + i * 12.0, 20 + 24 * scatter(i)}, {40 + i * 11.0, 12 + 34 * scatter(i, 4)}, 4,
                  i % 2 ? cocoa : tan);
}

// Faces for hedges

void hedge_elephant(Drawing& d, const Moment&) {
    const Shape& ear = d.ellipse({56, 84}, 52, 70, shaded(leaf, 0.15)).depth(8);
    // The specks are scattered over a rectangle while the ear is round. Being drawn on the ear
    // keeps the corners from sticking out.
    for (int i = 0; i < 9; ++i)
        d.circle({20 + 80 * scatter(i), 30 + 110 * scatter(i, 3)}, 5, leaf).detail().on(ear);
    d.part();
    d.circle({150, 58}, 17, cream).depth(3);
    d.circle({157, 60}, 7, ink).detail();
    d.part();
    d.stroke(curve({{168, 118}, {206, 148}, {240, 140}}), {13, 10, 4}, cream).depth(3);
}

void hedge_poodle(Drawing& d, const Moment&) {
    for (const Point& at : {Point{70, 66}, Point{118, 40}, Point{162, 70}, Point{112, 96}})
        d.circle(at, 46, leaf).depth(8);
    d.part();
    d.ellipse({52, 110}, 46, 24, lit(leaf, 0.2)).depth(4);
    d.ellipse({14, 102}, 12, 9, ink).detail();
    d.circle({92, 76}, 7, ink).detail();
    d.part();
    // Side mirrors the place and the tilt of the bow's halves. The red knot comes last, over the
    // point where they meet.
    for (const double side : {-1.0, 1.0}) d.ellipse({122 + side * 20, 14}, 20, 11, rose, side * 20).depth(3);
    d.circle({122, 14}, 8, red);
}

void hedge_snail(Drawing& d, const Moment& m) {
    for (const double x : {26.0, 60.0}) {
        // Stalk, eye and pupil repeat the same wave with the same shift, x / 90, so the eye stays
        // on its stalk; change all three at once. The shift is about 0.29 for one stalk and 0.67
        // for the other, so they don't nod together. The foot at 96 stands still.
        d.line_to({x, 96}, {x + 6 * m.wave(1, x / 90), 26}, 5, leaf);
        d.circle({x + 6 * m.wave(1, x / 90), 20}, 13, cream).depth(3);
        d.circle({x + 5 + 6 * m.wave(1, x / 90), 20}, 5, ink).detail();
    }
}

// The functions draw in the pixels given here, so a size and its outline change together. Some
// pictures are made to lie on one another and need equal sizes: gable and clockcase, arm and
// lattice, glass and bottle, armchair and chairback. The names here are the ones by which the
// pictures are listed, and they may differ from the function: tin_duck draws spr_older_target.
const Table<Motif> pictures{
    {"spr_older_neck", neck, 128, 288},
    {"spr_older_enamel", enamel, 128, 288},
    {"spr_older_back", back, 256, 96},
    {"spr_older_leg", leg, 96, 256},
    {"spr_older_head", head, 640, 352},
    {"spr_older_scarf", scarf, 480, 240},
    {"spr_older_wellington", wellington, 576, 384},
    {"spr_older_dial", dial, 544, 544},
    {"spr_older_weight", weight, 288, 192},
    {"spr_older_sheet", dust_sheet, 224, 160},
    {"spr_older_bed", bed, 320, 96},
    {"spr_older_wardrobe", wardrobe, 128, 192},
    {"spr_older_trunk", trunk, 160, 96},
    {"spr_older_kite", kite, 128, 192},
    {"spr_older_duck", duck, 112, 104},
    {"spr_older_tap", tap, 256, 300},
    {"spr_older_fireplace", fireplace, 320, 256},
    {"spr_older_barrel", barrel, 768, 256},
    {"spr_older_endless", endless, 160, 128},
    {"spr_older_target", tin_duck, 96, 160},
    {"spr_older_house", house, 768, 640},
    {"spr_older_cake", cake, 128, 96},
    {"spr_older_gable", gable, 800, 480},
    {"spr_older_clockcase", clockcase, 800, 480},
    {"spr_older_arm", arm, 416, 224},
    {"spr_older_lattice", lattice, 416, 224},
    {"spr_older_cuckoo", cuckoo, 1056, 416},
    {"spr_older_flour", flour, 640, 256},
    {"spr_older_beam", beam, 1344, 768},
    {"spr_older_scalepost", scalepost, 448, 704},
    {"spr_older_chains", chains, 576, 480},
    {"spr_older_pan", pan, 576, 64},
    {"spr_older_gramophone", gramophone, 1344, 128},
    {"spr_older_hornmouth", hornmouth, 800, 640},
    {"spr_older_horn", horn, 704, 512},
    {"spr_older_glass", glass, 2656, 544},
    {"spr_older_bottle", bottle, 2656, 544},
    {"spr_older_cork", cork, 256, 96},
    {"spr_older_hull", hull, 960, 256},
    {"spr_older_sails", sails, 960, 480},
    {"spr_older_chandelier", chandelier, 1600, 384},
    {"spr_older_candles", candles, 1600, 320},
    {"spr_older_dominoes", dominoes, 1568, 672},
    {"spr_older_fallen", fallen, 448, 64},
    {"spr_older_telescope", telescope, 1408, 832},
    {"spr_older_tripod", tripod, 448, 544},
    {"spr_older_sugar", sugar, 384, 192},
    {"spr_older_teapot", teapot, 1312, 544},
    {"spr_older_teacup", teacup, 448, 192},
    {"spr_older_bathtub", bathtub, 2816, 320},
    {"spr_older_flight", flight, 320, 224},
    {"spr_older_cheese", cheese, 2080, 704},
    {"spr_older_spook", spook, 704, 224},
    {"spr_older_clown", clown, 1024, 256},
    {"spr_older_pizzabox", pizza_carton, 256, 64},
    {"spr_older_embers", embers, 1664, 480},
    {"spr_older_armchair", armchair, 1248, 704},
    {"spr_older_chairback", chairback, 1248, 704},
    {"spr_older_footstool", footstool, 384, 128},
    {"spr_older_sidetable", sidetable, 224, 96},
    {"spr_older_plan", plan, 160, 176},
    {"spr_older_nest", nest, 224, 64},
    {"spr_older_elephant", hedge_elephant, 256, 160},
    {"spr_older_poodle", hedge_poodle, 224, 144},
    {"spr_older_snail", hedge_snail, 96, 96},
};

}  // namespace

}  // namespace art
