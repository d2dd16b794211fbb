// What the guests of the older house left behind, and the one who is still there: a giraffe whose neck, back
// and feet are in five different rooms.

#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Shared by the pieces of the giraffe, so that they match from room to room; the plan of the house
// below uses hide as well.
constexpr Color hide = honey, spots = rust;

// Spots that go on from piece to piece, as long as all of them have the same height
void spot(Drawing& d, const Shape& on, Point at, double size, int salt) {
    // The six corners are 60 degrees apart before scatter moves them by up to 20, so with scatter
    // between 0 and 1 they keep their order and the outline doesn't cross itself. The radius then
    // lies between 0.75 and 1.15 of size: 15 to 23 for a size of 20. Equal salts give equal
    // outlines.
    std::vector<Point> edge;
    for (int i = 0; i < 6; ++i)
        edge.push_back(at + towards(i * 60 + 20 * scatter(i, salt)) *
                                (size * (0.75 + 0.4 * scatter(i, salt + 1))));
    d.polygon(edge, spots, 5).detail().on(on);
}

// It falls by as much as it is wide.
void neck(Drawing& d, const Moment&) {
    // The right edge is the left one moved by (128, 128), so another piece set down there
    // continues the neck without a step. Spots are placed by their distance below the slanting
    // top: 40 and 44 for the upper two, 108 for the lower two.
    const Shape& skin = d.polygon({{0, 0}, {128, 128}, {128, 288}, {0, 160}}, hide).detail();
    for (const Point& at : {Point{34, 74}, Point{84, 128}, Point{34, 142}, Point{98, 206}})
        spot(d, skin, at, 25, int(at.x));
    d.line_to({0, 3}, {128, 131}, 5, cocoa).detail();
    d.line_to({0, 157}, {128, 285}, 3, shaded(hide)).detail();
}

// The side of a sink in which one could swim
void enamel(Drawing& d, const Moment&) {
    // The same outline as the neck, so that the two can stand in for each other. The lines stay 4
    // and 40 below the slanting edge along its whole length and therefore meet in the next piece.
    d.polygon({{0, 0}, {128, 128}, {128, 288}, {0, 160}}, cream).fade(smoke).detail();
    d.line_to({0, 4}, {128, 132}, 6, steel).detail();
    d.line_to({0, 40}, {128, 168}, 4, ice).detail();
}

void back(Drawing& d, const Moment&) {
    const Shape& skin = d.box(0, 0, 256, 96, hide).detail();
    // Eight spots at a pitch of 32 fill the 256 exactly. The first is 16 from the left edge and
    // the last 16 from the right, so the pitch holds across a joint, and as eight is even, high
    // and low go on alternating there too.
    for (int i = 0; i < 8; ++i) spot(d, skin, {16 + i * 32.0, 30 + i % 2 * 36.0}, 20, i);
    d.box(0, 0, 256, 6, cocoa).detail();
}

void leg(Drawing& d, const Moment&) {
    // The leg leaves 8 free on both sides of its 96. It is a little paler than the back, by a
    // quarter of cream.
    const Shape& skin = d.box(8, 0, 88, 256, mix(hide, cream, 0.25)).detail();
    // Six spots at a pitch of 42 go from y 22 to 232, left and right in turn. Where two pieces
    // meet, the distance is 46, near enough to the pitch, and the sides still alternate.
    for (int i = 0; i < 6; ++i) spot(d, skin, {30 + i % 2 * 36.0, 22 + i * 42.0}, 17, i);
    for (const double x : {8.0, 88.0}) d.line_to({x, 0}, {x, 256}, 2, cocoa).detail();
}

// Its hat has been on since the party.
void head(Drawing& d, const Moment& m) {
    // The eye is closed only for the end of a round, when beat passes 0.85. Closed means 0.15 of
    // its height, not 0, so a slit of 9 remains from the 60.
    const double chews = 5 * m.wave(), blinks = m.beat > 0.85 ? 0.15 : 1;
    for (const double x : {452.0, 520.0}) {
        d.line_to({x, 176}, {x - 8, 122}, 8, hide);
        d.circle({x - 8, 114}, 14, cocoa).depth(4);
    }
    d.part();
    d.ellipse({568, 176}, 44, 18, hide, -24).depth(5);
    d.part();
    footing(d, {{2, 176}, {576, 176}, {576, 336}, {2, 336}}, hide, 8).depth(12);
    d.box(20, 292 + chews, 250, 330 + chews, cream, 16).depth(5);
    // The first four spots form the upper row and the other three the lower one, because i / 4 is
    // divided as integers before it is multiplied. Spot 5 lands at (372, 310), the lowest point of
    // the pattern, and with its radius of 17 still ends above the chin at 336.
    for (int i = 0; i < 7; ++i)
        d.circle({300 + i % 4 * 72.0, 220 + i / 4 * 76.0 + i % 2 * 14}, 17, spots).detail();
    for (const double y : {218.0, 246.0}) d.ellipse({46, y}, 7, 11, bark).detail();
    d.part();
    // White and pupil shrink by the same factor, so the pupil, 13 * 0.15 or about 2 in radius,
    // still fits into the closed eye. The lashes below don't move.
    d.ellipse({398, 214}, 30, 30 * blinks, cream).depth(3);
    d.circle({388, 216}, 13 * blinks, ink).detail();
    for (int i = 0; i < 3; ++i) d.line_to({376 + i * 16.0, 186}, {366 + i * 18.0, 170}, 2.4, ink).detail();
    d.part();
    const Shape& hat = footing(d, {{470, 178}, {500, 40}, {548, 178}}, rose, 4).depth(8);
    // The stripes run from 460 to 560, wider than the hat is at any height, and are put on it so
    // that they end at its edges.
    for (int i = 0; i < 4; ++i)
        d.line_to({460, 150 - i * 32.0}, {560, 170 - i * 32.0}, 6, lemon).detail().on(hat);
    d.circle({500, 38}, 15, teal).depth(4);
}

void scarf(Drawing& d, const Moment&) {
    // Both ramps climb 64 over 64, to a level top between 160 and 320. The outline is symmetrical
    // about x 240. The stripes below start at y 0 even beside the hump, where the wool begins only
    // at 64, so they depend on being put on the wool.
    const Shape& wool =
        d.polygon({{0, 64}, {96, 64}, {160, 0}, {320, 0}, {384, 64}, {480, 64}, {480, 240}, {0, 240}}, red)
            .depth(8);
    for (int i = 0; i < 10; ++i)
        d.line_to({14 + i * 50.0, 0}, {2 + i * 50.0, 240}, 8, cream).detail().on(wool);
}

void wellington(Drawing& d, const Moment&) {
    // From the toe the outline climbs at 45 degrees to the instep at (160, 224), runs level to
    // 256, rises at half that slope to (320, 192), and then goes straight up the shaft.
    const Shape& rubber =
        d.polygon({{0, 384}, {160, 224}, {256, 224}, {320, 192}, {320, 0}, {576, 0}, {576, 384}}, lemon)
            .depth(14);
    d.box(320, 0, 576, 40, red).detail().on(rubber);
    // The sole starts at x 0, but at its upper edge, y 356, the boot starts only at 28. Put on the
    // rubber, it follows the slant of the toe.
    d.box(0, 356, 576, 384, brick).detail().on(rubber);
    d.stroke({{40, 340}, {176, 246}, {290, 240}}, {4, 6, 3}, cream).detail().on(rubber);
    for (int i = 0; i < 4; ++i)
        d.circle({400 + i % 2 * 90.0, 110 + i * 60.0}, 18, orange).detail().on(rubber);
}

// Its hands are its moustache.
void dial(Drawing& d, const Moment&) {
    d.circle({272, 272}, 262, bark).depth(10);
    const Shape& face = d.circle({272, 272}, 236, cream).depth(10);
    // Marks lie between 196 and 222 from the centre, inside the face's radius of 236. hour % 3 is
    // 0 for hours 0, 3, 6 and 9, which get the thick ones.
    for (int hour = 0; hour < 12; ++hour) {
        const Point out = towards(hour * 30);
        d.line_to(Point{272, 272} + out * 196, Point{272, 272} + out * 222, hour % 3 ? 5 : 9, bark).detail();
    }
    for (const double x : {196.0, 348.0}) {
        d.ellipse({x, 196}, 34, 42, ice).depth(3);
        // Both pupils are moved 12 to the left, not mirrored, so the clock looks sideways.
        d.circle({x - 12, 206}, 14, ink).detail();
    }
    // Each half of the moustache is a stroke with one width for each of its three points: 15 at
    // the nose, 19 at the bulge, 4 at the tip. The nose comes later and covers the place where the
    // halves meet.
    for (const double side : {-1.0, 1.0})
        d.stroke({{272, 292}, {272 + side * 70, 268}, {272 + side * 150, 236}}, {15, 19, 4}, ink)
            .detail()
            .on(face);
    d.circle({272, 272}, 26, rose).depth(5);
    d.stroke(curve({{206, 366}, {272, 396}, {338, 366}}), {6}, bark).detail();
}

// Somebody has covered up the furniture. Furniture doesn't blink.
void dust_sheet(Drawing& d, const Moment& m) {
    // Only the five upper points of the sheet take the breath; the hem and the low parts at both
    // sides stay, so the sheet swells and doesn't hover. The eyes take it as well and keep their
    // place on the head.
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
    // The folds are 34 apart at the hem and 30 apart at the top, so they lean towards the middle:
    // the first goes from 26 to 36, the last from 196 to 186.
    for (int fold = 0; fold < 6; ++fold)
        d.line_to({26 + fold * 34.0, 152}, {36 + fold * 30.0, 92}, 2, mix(smoke, steel, 0.4))
            .detail()
            .on(sheet);
    // For the first part of a round the eyes are left out. As this leaves the function, anything
    // that should show at every beat has to be drawn above it.
    if (m.beat < 0.3) return;
    for (const double x : {118.0, 144.0}) d.ellipse({x, 48 - breath}, 6, 8, ink).detail();
}

void bed(Drawing& d, const Moment&) {
    // The same loop draws both ends: the one at x 8 rises to y 4 as the head, the one at 312 only
    // to 36. The pillow lies at the head's side and ends at 84, where the quilt begins.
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
    // With a wave between -1 and 1 the gap lies between 1 and 7. The doors end at 62 - gap and 66
    // + gap and the dark fills exactly what is between them, so it is 6 to 18 wide. At 7 the left
    // door ends at 55 and its knob at 54: a wider swing would leave the knobs hanging in the dark.
    const double gap = 4 + 3 * m.wave();
    d.box(10, 30, 62 - gap, 178, tan, 3).detail();
    d.box(66 + gap, 30, 118, 178, tan, 3).detail();
    d.box(62 - gap, 30, 66 + gap, 178, ink).detail();
    for (const double x : {50.0, 78.0}) d.circle({x, 104}, 4, honey).detail();
}

void trunk(Drawing& d, const Moment&) {
    d.box(4, 40, 156, 96, rust, 4).depth(6);
    d.part();
    // The lid reaches down to 46 over a body that begins at 40, which closes the joint. The straps
    // run from 14 to 96 across both.
    d.polygon({{2, 46}, {2, 11}, {158, 11}, {158, 46}}, cocoa, 5).depth(4);
    for (const double x : {34.0, 120.0}) d.box(x, 14, x + 10, 96, honey).detail();
    d.box(70, 40, 92, 60, honey, 3);
}

void kite(Drawing& d, const Moment& m) {
    const double sway = 6 * m.wave();
    // The tail is tied at (64, 96), 8 above the lower corner of the kite, and the paper added
    // later hides the knot. The sway alternates in sign from point to point, so the tail snakes
    // rather than swings.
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
    // The whole duck moves with the origin. Its belly reaches y 100, so with a wave of at most 1
    // the bob of 4 just touches the lower edge of the picture at 104; a larger one would cut it
    // off.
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
    for (const double x : {24.0, 184.0}) d.ellipse({x, 60}, 24, 15, x < 100 ? red : sky).depth(4);
    d.line_to({44, 60}, {166, 60}, 8, slate);
    // The drop falls 40 during a round of beat from 0 to 1. It starts with its tip at 238, below
    // the spout's end at 232, and its lowest point gets from 256 to 296, for which the picture's
    // height of 300 leaves room.
    const double falls = m.beat * 40;
    d.blob({{220, 238 + falls}, {226, 250 + falls}, {220, 256 + falls}, {214, 250 + falls}}, sky).detail();
}

void fireplace(Drawing& d, const Moment&) {
    d.box(18, 40, 302, 256, smoke, 4).depth(8);
    d.box(0, 24, 320, 48, cream, 4).depth(5);
    const Shape& hearth = d.box(70, 92, 250, 256, ink, 30).flat();
    // Bricks of 32 by 26 at a pitch of 38 by 32 leave joints of 6 both ways. Odd rows move 16 to
    // the left, so their first brick starts at 58, outside the hearth at 70, and in even rows the
    // last one ends at 258, past 250. Both are cut to the hearth by being put on it.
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

// In it somebody runs along a corridor in which a picture hangs.
void endless(Drawing& d, const Moment& m) {
    d.line_to({10, 12}, {80, 0}, 1.4, bark);
    d.line_to({80, 0}, {150, 12}, 1.4, bark);
    for (int depth = 0; depth < 3; ++depth) {
        // Each picture is 0.36 of the one around it. With 1 - size in both offsets, the centres
        // come to (80, 68), about (56.7, 53.9) and (48.3, 48.8), and each step is 0.36 of the
        // last. So every picture hangs at the same spot on its own wall, above the floor. Changing
        // the factor keeps this true.
        const double size = std::pow(0.36, depth);
        d.place = Placement{}.at({80 - 26 * (1 - size) * 1.4, 68 - 22 * (1 - size)}).scaled(size);
        d.part();
        d.box(-76, -56, 76, 56, honey, 3).depth(5);
        const Shape& wall = d.box(-66, -46, 66, 46, mix(sea, smoke, 0.5), 1).flat();
        d.box(-66, 26, 66, 46, night).detail().on(wall);
        // The legs share a hip and swing by the same amount in opposite directions. The step is
        // the same at all three depths before scaling, so the runners keep time with each other.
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
    // The width follows the size of the wave, which looks like a disc spinning about its post. abs
    // keeps it from being mirrored, and 0.12 is the least: edge on, the radius of 44 is still
    // about 5 wide instead of vanishing. The post is drawn before this and isn't squeezed.
    d.place = Placement{}.at({48, 48}).scaled(std::max(0.12, std::abs(m.wave())), 1);
    d.part();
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
    // The front starts at 240, 10 above the eaves, and comes after the roof, so it covers the
    // roof's lower edge.
    const Shape& front = d.box(60, 240, 708, 640, orchid, 3).fade(grape).depth(16);
    for (int i = 0; i < 9; ++i)
        d.line_to({60, 270 + i * 42.0}, {708, 270 + i * 42.0}, 1.4, grape).detail().on(front);
    // Window 2 is the odd one out: it sits in the gable at y 110, and its centre, 340 + 44, is the
    // middle of the house at 384. The other four stand in a row at 290.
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
    for (int i = 0; i < 3; ++i) {  // left over from the party, and rather soft by now
        // The string's upper end and the balloon use the same x, so they drift together, while the
        // lower end stays tied at (296, 540). The middle balloon hangs 40 higher than its
        // neighbours.
        const double x = 250 - i * 34 + 5 * m.wave(1, i * 0.3);
        d.part();
        d.line_to({296, 540}, {x, 470 - i % 2 * 40.0}, 1.2, cream);
        d.ellipse({x, 440 - i % 2 * 40.0}, 20, 25, air[i]).depth(4);
    }
}

// Nobody has dared to cut it.
void cake(Drawing& d, const Moment& m) {
    for (int i = 0; i < 4; ++i) {
        const double x = 25 + i * 26;
        // Candles reach down to y 44, and the cake added later has its icing from 33 on, so it
        // covers their feet. Only the flames above sway.
        d.box(x - 4, 18, x + 4, 44, i % 2 ? sky : rose).depth(2);
        d.ellipse({x + m.wave(2, i * 0.2), 10}, 4, 8, honey);
    }
    d.part();
    const Shape& sponge = d.box(0, 40, 128, 96, tan, 6).depth(6);
    d.box(0, 66, 128, 74, brick).detail().on(sponge);
    d.part();
    d.box(1, 33, 127, 50, cream, 4).flat();
    d.blob({{0, 40}, {128, 40}, {126, 58}, {104, 52}, {86, 64}, {62, 52}, {40, 62}, {20, 52}, {4, 60}}, cream)
        .depth(3);
}

// The house cut open, as it hangs in all of its rooms; its 25 frames are the rooms, and somebody stands in
// his.
void plan(Drawing& d, const Moment& m) {
    // The grid of five by five rooms starts at (left, top). A room takes 26 by 21, of which 2 each
    // way stay free as walls, so the rooms end at 144 and 153.
    constexpr double left = 16, top = 50, wide = 26, high = 21;
    const Color storeys[] = {tan, orchid, rose, leaf, sky};
    d.line_to({40, 12}, {80, 0}, 1.4, bark);
    d.line_to({80, 0}, {120, 12}, 1.4, bark);
    d.part();
    d.box(0, 10, 160, 172, cream, 4).depth(5);
    d.polygon({{8, top}, {80, 18}, {152, top}}, brick, 2).depth(3);
    for (int room = 0; room < 25; ++room) {
        // Column is room % 5 and storey is room / 5, an integer division. Room 13 is therefore in
        // column 3 of storey 2, at (94, 92). The marker at the end counts frames in the same way,
        // and the two have to stay alike.
        const double x = left + room % 5 * wide, y = top + room / 5 * high;
        d.box(x, y, x + wide - 2, y + high - 2, mix(storeys[room / 5], cream, 0.35)).detail();
    }
    // What goes through all storeys
    const auto column = [&](int of) { return left + of * wide + wide / 2 - 1; };
    const double cellar = top + 5 * high - 2;
    d.line_to({column(0), 26}, {column(0), cellar}, 6, brick).detail();
    d.line_to({column(2), top + 10}, {column(2), cellar}, 2, bark).detail();
    d.circle({column(2), top + 10}, 8, lemon).detail();
    d.line_to({column(3), top + 10}, {column(3), cellar}, 4, steel).detail();
    d.line_to({column(4), top + 10}, {column(4), cellar}, 5, hide).detail();
    d.line_to({column(4) - 9, top + 10}, {column(4), top + 10}, 6, hide).detail();
    // Where a topping waits; the larder lies off the storey of the kitchens.
    d.part();
    // Four of these are in the corner rooms: 93 is four storeys of 21 plus the same 9 as in the
    // top row. The fifth is 9 down in storey 3, and its x of 151 lies to the right of the last
    // room.
    for (const Point& cage :
         {Point{column(0), top + 9}, Point{column(4), top + 9}, Point{column(0), top + 93},
          Point{column(4), top + 93}, Point{left + 5 * wide + 5, top + 72}}) {
        d.box(cage.x - 6, cage.y - 6, cage.x + 6, cage.y + 6, lemon, 2).depth(2);
        d.line_to({cage.x, cage.y - 4}, {cage.x, cage.y + 4}, 2, ink).detail();
    }
    d.part();
    // Frame 7 gives column 2 of storey 1, the point (80, 80.5). Frames have to stay between 0 and
    // 24, as 25 would put the marker below the cellar. It is drawn last, so that no cage covers
    // it.
    const Point here{column(m.frame % 5), top + m.frame / 5 * high + high / 2 - 1};
    d.circle(here, 13, cream).depth(2);
    d.circle(here, 9, red).detail();
}

void nest(Drawing& d, const Moment&) {
    // Sixteen twigs start 12 apart and end 11 apart, so each leans a little less to the right than
    // the one before. Heights come from scatter with i alone, and the nest keeps its shape in each
    // frame.
    for (int i = 0; i < 16; ++i)
        d.line_to({12 + i * 12.0, 20 + 24 * scatter(i)}, {40 + i * 11.0, 12 + 34 * scatter(i, 4)}, 4,
                  i % 2 ? cocoa : tan);
}

// Faces for hedges

void hedge_elephant(Drawing& d, const Moment&) {
    const Shape& ear = d.ellipse({56, 84}, 52, 70, shaded(leaf, 0.15)).depth(8);
    // The leaves are scattered over a rectangle from (20, 30) to (100, 140), whose corners lie
    // outside the oval ear; they are put on the ear for that reason.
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
    // The loops of the bow mirror both their place and their tilt about x 122, and the knot covers
    // the point where they meet.
    for (const double side : {-1.0, 1.0}) d.ellipse({122 + side * 20, 14}, 20, 11, rose, side * 20).depth(3);
    d.circle({122, 14}, 8, red);
}

void hedge_snail(Drawing& d, const Moment& m) {
    for (const double x : {26.0, 60.0}) {
        // Stalk, eyeball and pupil have to use the same wave with the same phase, or the eye would
        // leave its stalk. The phase comes from x, about 0.29 and 0.67, so the two stalks sway out
        // of step. Their roots at y 96 don't move.
        d.line_to({x, 96}, {x + 6 * m.wave(1, x / 90), 26}, 5, leaf);
        d.circle({x + 6 * m.wave(1, x / 90), 20}, 13, cream).depth(3);
        d.circle({x + 5 + 6 * m.wave(1, x / 90), 20}, 5, ink).detail();
    }
}

// Each entry gives the size its function's fixed coordinates were laid out for, and some functions
// need it exactly: the back's spots fit 256, and the tap's drop needs 300.
const Table<Motif> pictures{
    {"spr_older_neck", neck, 128, 288},
    {"spr_older_enamel", enamel, 128, 288},
    {"spr_older_back", back, 256, 96},
    {"spr_older_leg", leg, 96, 256},
    {"spr_older_head", head, 640, 352},
    {"spr_older_scarf", scarf, 480, 240},
    {"spr_older_wellington", wellington, 576, 384},
    {"spr_older_dial", dial, 544, 544},
    {"spr_older_sheet", dust_sheet, 224, 160},
    {"spr_older_bed", bed, 320, 96},
    {"spr_older_wardrobe", wardrobe, 128, 192},
    {"spr_older_trunk", trunk, 160, 96},
    {"spr_older_kite", kite, 128, 192},
    {"spr_older_duck", duck, 112, 104},
    {"spr_older_tap", tap, 256, 300},
    {"spr_older_fireplace", fireplace, 320, 256},
    {"spr_older_endless", endless, 160, 128},
    {"spr_older_target", tin_duck, 96, 160},
    {"spr_older_house", house, 768, 640},
    {"spr_older_cake", cake, 128, 96},
    {"spr_older_plan", plan, 160, 176},
    {"spr_older_nest", nest, 224, 64},
    {"spr_older_elephant", hedge_elephant, 256, 160},
    {"spr_older_poodle", hedge_poodle, 224, 144},
    {"spr_older_snail", hedge_snail, 96, 96},
};

}  // namespace

}  // namespace art
