/*
 * Paints the furniture of the palace: portraits, lights, a bed, a cell, a window and smaller
 * props. Each function draws in the points of its own picture, whose size stands in the table at
 * the end, so shapes and sizes there have to change together. crown is shared by the king, the
 * throne, the bed and a picture of its own. Movement comes from the Moment, mostly as a wave added
 * to a few points while the rest stay put.
 */
#include "game/stand_ins/art/motif.h"

// A court that has held the same party for a thousand years
namespace art {

namespace {

constexpr Color velvet = rgb(176, 44, 66), gold = rgb(245, 213, 71), marble = rgb(232, 220, 204),
                vein = rgb(196, 178, 164), wig = rgb(244, 240, 232), oak = rgb(112, 72, 62);

// foot is the middle of the lower edge and size is half its width; all else scales from these. The
// tips lean out to 1.15 sizes and the middle one rises to 1.2, so size 40 at 48, 60 spans x 2 to
// 94 and reaches up to y 12, which fits a picture 96 wide.
void crown(Drawing& d, Point foot, double size) {
    d.part();
    d.polygon({foot + Point{-1, 0} * size, foot + Point{-1.15, -0.95} * size, foot + Point{-0.5, -0.5} * size,
               foot + Point{0, -1.2} * size, foot + Point{0.5, -0.5} * size, foot + Point{1.15, -0.95} * size,
               foot + Point{1, 0} * size},
              gold, size * 0.06)
        .depth(size * 0.15);
    // The zero is compared exactly, which is sound because x is taken straight from the list and
    // never calculated. The middle stone is red, the outer two teal.
    for (const double x : {-0.6, 0.0, 0.6})
        d.circle(foot + Point{x, -0.22} * size, size * 0.13, x == 0 ? red : teal).flat();
}

void coat_of_arms(Drawing& d, Point at, double size) {  // a tongue
    d.circle(at, size, gold).detail();
    for (const double side : {-0.36, 0.36})
        d.circle(at + Point{side, -0.3} * size, size * 0.14, ink).detail();
    // The tongue ends 1.4 sizes below the centre and so hangs out of the disc. At size 19 that is
    // 26.6 against a radius of 19.
    d.box(at.x - size * 0.3, at.y + size * 0.3, at.x + size * 0.3, at.y + size * 1.4, rose, size * 0.3)
        .detail();
}

// A floor that flies away, as far as its picture is high: a carpet at the foot of much air
constexpr double carpet_height = 2592;

void carpet(Drawing& d, const Moment&) {
    // Moves the origin to 2560, so the carpet can be drawn as if in a strip 32 high at the very
    // bottom. The table uses the same constant for the height, which keeps the two together.
    d.place = d.place.at({0, carpet_height - 32});
    // Goes from -4 to 36 in a picture 32 wide, so the ends of the carpet lie outside it and are
    // not seen.
    d.box(-4, 0, 36, 20, velvet).flat().bare();
    for (const double y : {0.0, 16.0}) d.box(-4, y, 36, y + 3.5, gold).detail();
    for (const double x : {4.0, 12.0, 20.0, 28.0}) d.line_to({x, 20}, {x, 27}, 1.6, gold).detail();
    d.polygon({{16, 6}, {21, 10}, {16, 14}, {11, 10}}, gold, 1).detail();
}

void debris(Drawing& d, const Moment& m) {
    // Even frames give a small piece of 7 and odd ones a large piece of 11; the first two frames
    // are marble, later ones gold. Frame 3 is therefore a large gold piece.
    const double size = 7 + m.frame % 2 * 4;
    d.polygon({{16 - size, 14}, {14, 16 - size}, {16 + size, 12}, {20, 16 + size}, {12, 24}},
              m.frame < 2 ? marble : gold, 2)
        .depth(3);
}

// Kings, in profile, to be drawn over a wall. Their noses are made of the same wall.

struct Likeness {
    Color face, behind, hair;
    bool beard, crowned;
};
// Values follow the order of the fields: face, background, hair, then beard and crown. The founder
// has a crown and no beard, the bald one both, the young one neither.
constexpr Likeness founder{skin, sea, wig, false, true}, bald{tan, moss, bark, true, true},
    young{rose, grape, lemon, false, false};

void frame_and_shoulders(Drawing& d, const Likeness& who) {
    // The gold box is 18 wider than the background on each side, and that rim is the frame.
    d.box(92, 6, 378, 404, gold, 8).depth(10);
    d.part();
    d.box(110, 24, 360, 386, who.behind, 4).flat();
    d.part();
    d.blob({{330, 388}, {150, 388}, {176, 318}, {250, 300}, {332, 330}}, velvet).depth(10);
}

void face(Drawing& d, const Likeness& who, const Moment& m) {
    d.part();
    d.blob({{124, 120}, {168, 70}, {268, 66}, {306, 140}, {294, 270}, {222, 330}, {160, 322}, {124, 250}},
           who.face)
        .depth(12);
    d.part();  // the nose, as large as what it hides
    // The nose starts inside the face at 150 and ends at 22, far beyond the frame's left edge at
    // 92, so it sticks out of the picture into the room.
    d.polygon({{150, 170}, {70, 171}, {24, 180}, {22, 222}, {60, 226}, {150, 214}}, who.face, 30).depth(12);
    d.ellipse({30, 246}, 15, 6, shaded(who.face, 0.5)).detail();
    d.ellipse({4, 172}, 7, 12, lit(who.face, 0.5)).detail();
    d.part();
    d.ellipse({156, 140}, 15, 19, cream);
    d.circle({150 + m.wave() * 3, 144}, 6, ink).detail();
    // Just the far end of the brow moves; the end at 130, 114 is fixed, so it tilts.
    d.line_to({130, 114}, {178, 108 - m.wave() * 3}, 6, who.hair);
    d.stroke(curve({{132, 284}, {158, 292}, {186, 276}}), {3, 4, 2}, brick).flat();
}

void king(Drawing& d, const Moment& m) {
    // With neither word the founder is shown, and bald wins over young. The reference is sound
    // because it points at one of the three constants and not at a copy.
    const Likeness& who = m.says("bald") ? bald : m.says("young") ? young : founder;
    // Makes room on the left: the light on the nose reaches to x -3 and would be cut off without
    // this. The frame's right edge then comes to 394, still within 400.
    d.place = d.place.at({16, 0});
    frame_and_shoulders(d, who);
    face(d, who, m);
    d.part();
    // A beard takes the place of the curls, so the bald king has no hair at the back of his head.
    // The curls zigzag between x 268 and 294.
    if (who.beard)
        d.blob({{150, 300}, {210, 290}, {262, 250}, {280, 330}, {220, 380}, {166, 360}}, who.hair).depth(8);
    else
        for (int i = 0; i < 4; ++i) d.circle({268.0 + i % 2 * 26, 120.0 + i * 48}, 32, who.hair).depth(6);
    if (who.crowned) crown(d, {214, 84}, 58);
}

void bathtub(Drawing& d, const Moment& m) {
    const double swims = m.wave() * 3;
    // x tells left from right, so the feet turn outwards, to 26 and 246.
    for (const double x : {34.0, 238.0}) d.stroke({{x, 92}, {x + (x < 99 ? -8 : 8), 124}}, {9, 7}, gold);
    d.part();
    for (int i = 0; i < 9; ++i)
        d.circle({30.0 + i * 27, 12 + scatter(i) * 9}, 13 + scatter(i, 2) * 6, cream).flat();
    d.part();
    // The duck's upper points bob while its two lowest stay at 32, below the tub's edge at 22. Tub
    // and rim are drawn afterwards and hide that the body is being stretched.
    d.blob({{112, 0 + swims}, {134, -2 + swims}, {140, 14 + swims}, {166, 12 + swims}, {160, 32}, {106, 32}},
           honey);
    d.polygon({{112, 10 + swims}, {98, 13 + swims}, {112, 17 + swims}}, orange, 1);
    d.circle({124, 8 + swims}, 2, ink).detail();
    d.part();
    d.polygon({{6, 22}, {266, 22}, {250, 98}, {22, 98}}, wig, 20).depth(14);
    d.part();
    d.box(0, 16, 272, 30, gold, 7);
}

void candle(Drawing& d, const Moment& m) {
    const double flicker = m.wave() * 3;
    d.ellipse({16, 16}, 16, 16, lemon).see_through(0.3).soft(6).detail();
    d.box(10, 30, 22, 96, cream, 2).depth(3);
    for (const double y : {42.0, 60.0, 78.0}) d.line_to({10, y + 5}, {22, y - 5}, 2.6, rose).detail();
    d.part();
    // Just the tip sways; the flame's foot stays over the wick.
    d.blob({{16 + flicker, 0}, {23, 16}, {16, 27}, {9, 16}}, orange).flat();
    d.ellipse({16, 19}, 3.4, 5.5, lemon).detail();
}

void throne(Drawing& d, const Moment&) {
    d.box(40, 60, 280, 380, gold, 22).depth(14);
    d.part();
    d.box(66, 92, 254, 300, velvet, 14).depth(9);
    // Four columns by i % 4 and three rows by i / 4: button 5 sits at 138, 180. The .0 matters,
    // because braces refuse to turn a whole-number variable into a double.
    for (int i = 0; i < 12; ++i) d.circle({94.0 + i % 4 * 44, 126.0 + i / 4 * 54}, 5, gold).flat();
    d.part();
    d.box(20, 292, 300, 336, velvet, 12).depth(8);
    for (const double x : {16.0, 262.0}) {
        d.part();
        d.box(x, 224, x + 42, 384, gold, 10).depth(7);
    }
    crown(d, {160, 64}, 48);
}

void banner(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 2;
    d.line_to({4, 6}, {92, 6}, 4, gold);
    d.part();
    // The sway goes into the three lower points, so the cloth swings from its rod while the arms
    // keep still.
    d.polygon({{12, 8}, {84, 8}, {84 + sway, 150}, {48 + sway, 126}, {12 + sway, 150}}, velvet, 2).depth(7);
    coat_of_arms(d, {48, 66}, 19);
}

void chandelier(Drawing& d, const Moment& m) {
    d.line_to({96, 0}, {96, 70}, 2.5, gold);
    d.part();
    d.stroke(curve({{12, 78}, {50, 116}, {96, 122}, {142, 116}, {180, 78}}), {4, 5, 6, 5, 4}, gold);
    for (int i = 0; i < 5; ++i) {
        // i % 4 is zero for the first and last candle, which stand at 76; the three between stand
        // at 94, following the sag of the arm.
        const double x = 14 + i * 41, y = 76 + (i % 4 ? 18 : 0);
        d.part();
        d.box(x - 4, y - 22, x + 4, y, cream, 1);
        // The i * 0.3 shifts each flame's wave, so they do not bob together.
        d.ellipse({x, y - 30 - m.wave(1, i * 0.3)}, 4.5, 8, lemon).flat();
    }
}

void armour(Drawing& d, const Moment&) {
    for (const double x : {34.0, 62.0}) d.stroke({{x, 104}, {x, 156}}, {9, 8}, steel);
    d.part();
    d.blob({{18, 56}, {78, 56}, {74, 112}, {22, 112}}, steel).depth(8);
    d.part();
    d.blob({{30, 18}, {48, 10}, {66, 18}, {64, 50}, {32, 50}}, smoke).depth(5);
    d.line_to({38, 32}, {62, 32}, 3, ink).detail();
    d.stroke(curve({{48, 12}, {34, -4}, {16, 8}}), {6, 5, 2}, red);
    d.part();
    d.line_to({92, 0}, {92, 158}, 3, oak);
    d.polygon({{92, 4}, {112, 18}, {112, 44}, {92, 38}}, smoke, 2);
}

void sentry_box(Drawing& d, const Moment& m) {
    d.polygon({{0, 54}, {64, 4}, {128, 54}}, velvet, 4).depth(6);
    d.part();
    d.box(12, 54, 116, 224, marble, 2).depth(9);
    // Each stripe climbs 24 from left to right and the next lies 30 lower. The doorway comes after
    // them and covers their middles.
    for (int i = 0; i < 5; ++i)
        d.polygon({{12, 84 + i * 30.0}, {116, 60 + i * 30.0}, {116, 72 + i * 30.0}, {12, 96 + i * 30.0}},
                  velvet)
            .detail();
    d.part();
    d.box(34, 86, 94, 224, night, 24).flat();
    // Eyes in the dark: slits 1.5 high in the first frame, round in the others.
    for (const double x : {52.0, 74.0}) d.ellipse({x, 132}, 6, m.frame == 0 ? 1.5 : 6, lemon).detail();
}

void rose_window(Drawing& d, const Moment&) {
    constexpr Color glass[] = {rgb(226, 150, 170), rgb(150, 190, 226), rgb(246, 216, 140),
                               rgb(166, 214, 178)};
    d.circle({320, 320}, 312, marble).depth(10);
    // Three rings of twelve panes, 30 degrees apart, each ring turned by half a pane against the
    // last. Even the largest panes reach 262 + 46 = 308 at most, inside the disc's 312, and the
    // innermost stay outside the founder's face: 90 - 34 = 56 against 54.
    for (int ring = 0; ring < 3; ++ring)
        for (int i = 0; i < 12; ++i)
            d.ellipse(Point{320, 320} + towards(i * 30 + ring * 15) * (90.0 + ring * 86), 18 + ring * 12,
                      34 + ring * 6, glass[(i + ring) % 4], -(i * 30 + ring * 15))
                .flat();
    d.part();
    d.circle({320, 320}, 54, honey).flat();  // the founder
    for (const double x : {302.0, 338.0}) d.circle({x, 308}, 6, ink).detail();
    d.box(308, 332, 332, 366, rose, 11).detail();
}

void cell(Drawing& d, const Moment&) {
    d.box(0, 0, 256, 160, slate, 4).flat();
    for (int i = 0; i < 18; ++i) {  // another thousand years
        // Marks come in three groups of six. Five stand upright nine apart, and the sixth is drawn
        // as the line across them: for the first group x is 63, so it runs from 15 to 59 over
        // strokes at 18 to 54.
        const double x = 18 + i % 6 * 9 + i / 6 * 76;
        if (i % 6 < 5)
            d.line_to({x, 26}, {x + 2, 52}, 1.6, smoke).detail();
        else
            d.line_to({x - 48, 46}, {x - 4, 30}, 1.6, smoke).detail();
    }
    d.part();
    d.box(18, 112, 150, 124, oak, 2);
    d.line_to({30, 90}, {18, 118}, 2, steel);
    // The bars come last, so they stand in front of the bench and the scratches.
    for (double x = 8; x < 256; x += 30) d.line_to({x, 0}, {x, 160}, 3.4, steel).flat();
}

void bed(Drawing& d, const Moment& m) {
    const double breath = m.wave() * 4;
    for (const double x : {16.0, 480.0}) d.box(x, 20, x + 16, 300, gold, 4);
    d.part();
    d.polygon({{0, 40}, {256, 0}, {512, 40}, {500, 76}, {256, 48}, {12, 76}}, velvet, 8).depth(9);
    d.part();
    d.box(28, 210, 484, 290, oak, 6).depth(9);
    d.part();
    // Breathing lifts two of the upper points; the others are fixed, so just the belly rises.
    d.blob(
         {{40, 214}, {120, 176 - breath}, {250, 160 - breath}, {400, 176}, {478, 214}, {470, 262}, {60, 256}},
         wig)
        .depth(12);
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({{110.0 + i * 70, 190}, {130.0 + i * 70, 222}, {100.0 + i * 70, 250}}), {2, 3, 1},
                 vein)
            .detail();
    d.part();
    d.blob({{44, 170}, {110, 160}, {118, 206}, {50, 212}}, cream).depth(6);
    crown(d, {84, 166}, 30);
}

void bust(Drawing& d, const Moment&) {
    d.box(22, 74, 74, 128, marble, 2).depth(7);
    d.box(14, 70, 82, 80, vein, 2);
    d.part();
    d.blob({{24, 70}, {34, 50}, {62, 50}, {72, 70}}, marble).depth(5);
    d.part();
    d.blob({{34, 18}, {48, 10}, {64, 20}, {62, 46}, {48, 54}, {36, 44}}, marble).depth(5);
    d.line_to({60, 30}, {72, 36}, 4, marble);
    d.box(50, 42, 58, 56, rose, 3).flat();  // somebody has been here before
}

// The functions here take their sizes for granted. The veil, for one, is filled nine points beyond
// its 64 by 64 on each side so that no border shows.
const Table<Motif> pictures{
    {"spr_palacecarpet", carpet, 32, carpet_height},
    {"spr_palacedebris", debris, 32, 32},
    {"palace_king", king, 400, 416},
    {"palace_bathtub", bathtub, 272, 128},
    {"palace_candle", candle, 32, 96},
    {"palace_throne", throne, 320, 384},
    {"palace_banner", banner, 96, 160},
    {"palace_chandelier", chandelier, 192, 128},
    {"palace_armour", armour, 120, 160},
    {"palace_sentrybox", sentry_box, 128, 224},
    {"palace_rosewindow", rose_window, 640, 640},
    {"palace_cell", cell, 256, 160},
    {"palace_bed", bed, 512, 300},
    {"palace_bust", bust, 96, 128},
    {"palace_veil", [](Drawing& d, const Moment&) { d.box(-9, -9, 73, 73, ink).detail(); }, 64, 64},
    {"palace_crown",
     [](Drawing& d, const Moment&) {
         crown(d, {48, 60}, 40);
     },
     96, 64}};

}  // namespace

}  // namespace art
