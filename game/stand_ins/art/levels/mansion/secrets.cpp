/*
 * Draws the furnishings of three hiding places: ghosts in rocking chairs with their scarf, sign
 * and tea table; a row of tin ducks with a hunter, his gun and his notice; and a target with a
 * mark on the ground. The pictures are independent of each other, apart from numbers and words
 * that have to agree, such as the gap among the ducks and the notice about it. They move by the
 * frame or the wave of the moment, and the table at the end ties names to functions and sizes.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What the manor hides: a home for ghosts, a gallery of tin ducks, and a target that wants a bullet
namespace art {

namespace {

constexpr Color sheet = rgb(214, 236, 224), tin = rgb(252, 206, 84);

void rockers(Drawing& d, const Moment& m) {
    for (int i = 0; i < 2; ++i) {
        // The condition reads as (m.frame || i) ? 6 : -6. On frame 0 the first chair leans to -6
        // and the second to 6; on other frames both lean to 6, so only the first one rocks.
        // Starting from a fresh Placement keeps the second chair from adding to the first one's
        // turn.
        d.place = Placement{}.at({150.0 + i * 290, 270}).turned(m.frame || i ? 6 : -6);
        d.part();
        d.stroke(curve({{-110, -14}, {0, 6}, {110, -14}}), {8}, bark);
        d.line_to({-70, 0}, {-84, -190}, 8, bark);
        d.line_to({-76, -70}, {60, -70}, 9, cocoa);
        d.line_to({60, -70}, {62, 0}, 8, bark);
        d.part();
        const Shape& ghost =
            d.blob({{-64, -76}, {-70, -190}, {-14, -236}, {44, -190}, {56, -100}, {96, -60}, {40, -56}},
                   sheet)
                .depth(10);
        d.ellipse({-14, -150}, 16, 10, rose).detail().on(ghost);
        paint_eyes(d, {-10, -182}, 20, 15, {0.5, 0.2});
        d.circle({-30, -182}, 19, cream).see_through(0.2).detail();
        // The mouth is small on frame 0 and wide on the others, in time with the first chair.
        d.ellipse({-8, -148}, 14, m.frame ? 12 : 5, ink).flat();
        d.part();
        d.box(20, -128, 84, -92, i ? rose : sky, 5).flat();  // knits
    }
    // The place outlasts the loop, so it is cleared here, or later shapes would be turned with the
    // second chair.
    d.place = {};
}

// Too long, as always
void scarf(Drawing& d, const Moment& m) {
    // The scarf has no fixed size but fills whatever the moment gives it. A height of 96 makes
    // rows 0, 1 and 2, coloured sky, rose, sky.
    for (int row = 0; row < m.height / 32; ++row) {
        const Shape& wool =
            d.box(2, row * 32.0, m.width - 2, row * 32.0 + 32, row % 2 ? rose : sky, 0).flat();
        for (double x = 6; x < m.width; x += 10)
            d.line_to({x, row * 32.0 + 4}, {x + 4, row * 32.0 + 28}, 1.4, lit(row % 2 ? rose : sky))
                .detail()
                .on(wool);
    }
}

void visits(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 124, bark, 10).depth(8);
    paint_centred(d, "VISITS:", {160, 18}, 24, tin);
    paint_centred(d, "THE DEAD ONLY", {160, 56}, 22, cream);
    paint_centred(d, "SHE ROCKS. TOUCH HER", {160, 94}, 13, sheet);
}

void tea(Drawing& d, const Moment&) {
    d.line_to({90, 90}, {90, 156}, 9, bark);
    d.part();
    d.box(10, 74, 172, 92, cocoa, 5).depth(4);
    d.part();
    d.ellipse({64, 52}, 30, 23, rose).depth(6);
    d.stroke(curve({{92, 54}, {108, 44}, {114, 30}}), {5}, rose);
    d.part();
    d.box(122, 54, 152, 74, cream, 5).depth(3);
}

// They are shot at, and so is number seven.
void ducks(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) {
        // One wave serves the whole row, so the ducks swing together and stay 250 apart.
        const double x = 90 + i * 250.0 + 20 * m.wave();
        // Skipping the duck but not its count leaves a hole at 840 and the number 7 unused: the
        // others read 4, 5, 6, 8 and 9. The marksman's notice names the missing number.
        if (i == 3) continue;  // your place
        d.part();
        d.line_to({x, 100}, {x, 160}, 5, steel);
        d.part();
        d.blob({{x - 66, 70}, {x - 40, 116}, {x + 30, 116}, {x + 50, 70}, {x, 78}}, tin).depth(8);
        d.circle({x + 44, 44}, 27, tin).depth(6);
        d.polygon({{x + 66, 38}, {x + 94, 48}, {x + 66, 56}}, orange, 3);
        d.part();
        d.circle({x + 50, 38}, 6, ink).flat();
        // One digit and its closing zero. This works up to i = 5, which gives '9'; a seventh duck
        // would get the character after it, a colon.
        const char number[] = {static_cast<char>('4' + i), 0};
        paint_centred(d, number, {x - 8, 78}, 28, brick);
    }
    d.part();
    std::vector<Point> wave;
    // x stays an int because x / 30 has to count whole steps: even steps lie at 137 and odd ones
    // at 155. The end at 1500 is the width given in the table. Coming last, the water covers the
    // lower ends of the rods.
    for (int x = 0; x <= 1500; x += 30)
        wave.push_back({static_cast<double>(x), 146.0 + (x / 30 % 2 ? 9 : -9)});
    d.stroke(wave, {10}, sky).flat();
}

void marksman(Drawing& d, const Moment&) {
    d.box(4, 4, 508, 148, brick, 12).depth(8);
    paint_centred(d, "HIGH SHOT: DUCK", {256, 22}, 30, cream);
    paint_centred(d, "LOW SHOT: JUMP", {256, 66}, 30, cream);
    paint_centred(d, "YOU ARE DUCK NUMBER 7", {256, 114}, 19, tin);
}

// Half its size, as is his gun. He has never hit anything that could answer.
void hunter(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.part();
    d.blob({{330, 300}, {300, 214}, {420, 196}, {560, 220}, {580, 300}}, moss).depth(12);
    d.part();
    d.blob({{214, 160}, {240, 70}, {340, 40}, {440, 80}, {460, 190}, {420, 262}, {280, 262}, {226, 226}},
           skin)
        .depth(14);
    d.part();
    d.ellipse({222, 150}, 44, 32, mix(skin, rose, 0.6)).depth(8);  // he has been out in the cold
    d.part();
    d.ellipse({296, 204}, 58, 50, brick).flat();
    d.ellipse({300, 234}, 34, 16, rose).detail();
    // Three teeth of 22 with gaps of 6, from 264 to 342, inside a mouth that spans 238 to 354.
    for (const double x : {264.0, 292.0, 320.0}) d.box(x, 156, x + 22, 176, cream, 3).flat();
    d.part();
    d.ellipse({282, 108}, 25, 30, cream).flat();
    // Only the pupil moves, by 5 for a wave of 1, well within the white's half-width of 25.
    d.circle({270 + m.wave() * 5, 114}, 12, ink).detail();
    d.stroke(curve({{346, 112}, {370, 124}, {396, 110}}), {6}, ink).detail();  // the other one is shut
    d.part();
    d.blob({{214, 84}, {252, 22}, {350, 2}, {440, 30}, {476, 96}, {350, 62}}, moss).depth(10);
    for (int i = 0; i < 5; ++i)
        d.line_to({256.0 + i * 44, 24}, {270.0 + i * 44, 66}, 4, lit(moss, 0.3)).detail();
    d.part();
    d.blob({{410, 70}, {450, 74}, {456, 170}, {424, 176}}, shaded(moss, 0.2)).depth(6);
}

void shotgun(Drawing& d, const Moment&) {
    constexpr Color barrel = rgb(92, 98, 122);
    d.outline = 3;
    for (const double y : {38.0, 19.0}) {  // jump the lower one, duck below the upper one
        d.part();
        d.box(12, y - 10, 330, y + 10, barrel, 5).depth(5);
        d.ellipse({15, y}, 7, 9, ink).flat();
    }
    d.part();
    footing(d, {{300, 7}, {576, 7}, {576, 56}, {330, 56}, {300, 48}}, cocoa, 5).depth(7);
    d.part();
    // The band hides the joint, where the barrels end at 330 and the stock begins at 300.
    d.box(292, 8, 340, 50, steel, 4).depth(4);
}

// Half its size: its middle is the way out.
void target(Drawing& d, const Moment& m) {
    d.outline = 3;
    // The rings go from large to small so that the inner ones stay visible: half-widths 246, 198,
    // 150, 102 and 54, with red outermost and in the middle. Their centre lies at y = 4, so the
    // picture shows little more than the lower half, down to 134, and the words fit beneath it.
    for (int i = 0; i < 5; ++i)
        d.ellipse({254, 4}, 246.0 - i * 48, 130.0 - i * 25, i % 2 ? cream : red).flat();
    d.part();
    if (m.frame == 0)
        paint_centred(d, "THE BULLET TOUCHES NO KEY", {160, 150}, 14, cream);
    else
        paint_centred(d, "THIS ONE STEERS", {254, 150}, 19, cream);
}

void stand_here(Drawing& d, const Moment&) {
    d.ellipse({96, 52}, 84, 11, red).flat();
    d.ellipse({96, 52}, 54, 7, cream).detail();
    d.ellipse({96, 52}, 24, 4, red).detail();
}

// The numbers are the width and height that the fixed coordinates were laid out for, so they
// change together. The scarf has none, as it reads its size from the moment.
const Table<Motif> pictures{
    {"mansion_rockers", rockers, 608, 288}, {"mansion_scarf", scarf},
    {"mansion_visits", visits, 320, 128},   {"mansion_tea", tea, 184, 160},
    {"mansion_ducks", ducks, 1500, 160},    {"mansion_marksman", marksman, 512, 156},
    {"mansion_hunter", hunter, 592, 304},   {"mansion_shotgun", shotgun, 592, 56},
    {"mansion_target", target, 508, 180},   {"mansion_standhere", stand_here, 192, 64},
};

}  // namespace

}  // namespace art
