// The faces that fill the screen when a monster has caught somebody

#include <algorithm>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The faces share these colours, so a change to one shows in several of them.
constexpr Color pitch = rgb(14, 9, 20), flesh = rgb(44, 30, 56), rim = rgb(96, 66, 104),
                throat = rgb(96, 6, 20), white = rgb(255, 252, 232), tooth = rgb(250, 232, 180),
                blood = rgb(230, 30, 36);

// Wide open, with a pupil like a pinhole, and looking at you
void eye(Drawing& d, Point at, double size, double squint = 1, Color iris = blood) {
    // The dark socket goes in first and the ball over it. At squint 1 it reaches 1.26 sizes up
    // against the ball's 1, and the fixed 0.08 keeps a rim even round a ball squinted almost flat.
    d.ellipse(at, size * 1.22, size * (1.18 * squint + 0.08), pitch).detail();
    const Shape& ball = d.ellipse(at, size, size * squint, white).flat();
    for (int vein = 0; vein < 9; ++vein) {
        // Nine veins, 40 degrees apart, go once round, each shifted a little. The size goes into
        // the seed, so eyes of different sizes do not start from the same one.
        const double turn = vein * 40 + 14 * scatter(vein + int(size));
        const Point out = towards(turn), across{out.y, -out.x};
        // A vein runs inward from the edge, bows sideways by a tenth of the size and stops at
        // 0.55, short of the iris, which ends at 0.34. For size 92 it thins from 2.76 to 0.5.
        d.stroke(
             curve({at + out * size, at + out * size * 0.78 + across * size * 0.1, at + out * size * 0.55}),
             {size * 0.03, size * 0.02, 0.5}, blood)
            .detail()
            .on(ball);
    }
    // Iris, pupil and glint each cover the one before. When the iris is pitch too, as in balloon,
    // the pupil is lost in it and only the glint stands out.
    d.circle(at, size * 0.34, iris).detail().on(ball);
    d.circle(at, size * 0.13, pitch).detail().on(ball);
    d.circle(at + Point{-size * 0.1, -size * 0.12}, size * 0.05, white).detail();
}

// Along a line of gum, each as long as its neighbours let it. They show only within the mouth.
void teeth(Drawing& d, const Shape& mouth, Point left, Point right, int count, double length) {
    // The gum is cut into equal steps with one tooth to each: lamp's upper row gets (724 - 236) /
    // 13, about 37.5. The lower rows pass their right end first, which merely makes the step
    // negative.
    const Point step = (right - left) * (1.0 / count);
    for (int i = 0; i < count; ++i) {
        const Point root = left + step * i;
        // The sign of the length gives the direction: 130 hangs down, -120 stands up. With count
        // in the seed, an upper and a lower row of different counts start from different seeds.
        const double long_ = length * (0.7 + 0.5 * scatter(i * 3 + count));
        d.polygon({root, root + step * 0.94, root + step * (0.3 + 0.4 * scatter(i)) + Point{0, long_}}, tooth,
                  3)
            .fade(white)
            .flat()
            .on(mouth);
    }
}

// The threads are given by their x and share both heights. Each bows 7 to the right, ends 2 to the
// right of its start and is thinnest halfway.
void spit(Drawing& d, const Shape& mouth, std::initializer_list<double> threads, double from, double to) {
    for (const double x : threads)
        d.stroke({{x, from}, {x + 7, (from + to) / 2}, {x + 2, to}}, {3, 1.2, 2.5}, rgb(220, 190, 210))
            .detail()
            .see_through(0.7)
            .on(mouth);
}

void lamp(Drawing& d) {
    const Shape& mouth =
        d.blob({{250, 300}, {480, 272}, {710, 300}, {740, 470}, {640, 620}, {320, 620}, {220, 470}}, throat)
            .fade(pitch)
            .flat();
    d.circle({480, 430}, 50, lemon).detail().on(mouth).soft(30).see_through(0.8);  // the bulb still burns
    teeth(d, mouth, {236, 286}, {724, 286}, 13, 130);
    teeth(d, mouth, {700, 590}, {260, 590}, 11, -120);
    spit(d, mouth, {350, 470, 610}, 300, 560);
    d.part();
    // The forehead has to follow the mouth: its lower edge, between 284 and 316, covers the teeth
    // where they reach up behind it from the gum at 286.
    d.blob({{60, 300},
            {110, 110},
            {290, -30},
            {480, -60},
            {670, -30},
            {850, 110},
            {900, 300},
            {700, 316},
            {480, 284},
            {260, 316}},
           flesh)
        .fade(pitch)
        .depth(26);
    for (const Point spot : {Point{190, 120}, {480, 24}, {770, 130}, {840, 240}, {120, 250}})
        d.ellipse(spot, 52, 38, rim).detail().see_through(0.5);
    eye(d, {330, 178}, 92);
    eye(d, {640, 170}, 112);
}

void heap(Drawing& d) {
    d.blob({{-60, 600}, {10, 240}, {180, 40}, {480, -40}, {790, 50}, {950, 250}, {1020, 600}}, flesh)
        .fade(pitch)
        .depth(30);
    d.part();
    // This mouth stands upright, and teeth() only makes teeth that point up or down, so the loop
    // below sets them in from the sides.
    const Shape& mouth =
        d.blob(
             {{480, 30}, {590, 150}, {622, 300}, {580, 460}, {480, 560}, {380, 460}, {338, 300}, {370, 150}},
             throat)
            .fade(pitch)
            .flat();
    for (int i = 0; i < 10; ++i) {
        // Both teeth of a pair share one length, and the right one sits 24 lower, about half the
        // spacing of 50, so that the rows mesh. At a scatter of 0 the tips stop at 442 and 518; at
        // 1 they would pass each other, at 492 and 468.
        const double y = 46 + i * 50, long_ = 92 + 50 * scatter(i);
        d.polygon({{320, y}, {320, y + 46}, {350 + long_, y + 22}}, tooth, 3).flat().on(mouth);
        d.polygon({{640, y + 24}, {640, y + 70}, {610 - long_, y + 46}}, tooth, 3).flat().on(mouth);
    }
    // No two sizes are equal, which also gives each eye its own seed for the veins.
    const struct {
        Point at;
        double size;
    } eyes[] = {{{210, 190}, 82}, {{760, 170}, 96}, {{110, 350}, 52}, {{262, 350}, 40}, {{870, 330}, 60},
                {{704, 346}, 46}, {{200, 470}, 44}, {{790, 470}, 38}, {{330, 70}, 34},  {{640, 60}, 30}};
    for (const auto& [at, size] : eyes) eye(d, at, size, 1, honey);
}

void balloon(Drawing& d) {
    for (const double x : {300.0, 700.0}) d.line_to({x, -20}, {x + (x < 480 ? 40 : -40), 60}, 4, rim);
    d.part();
    d.blob({{480, -30}, {760, 20}, {880, 250}, {770, 500}, {480, 590}, {190, 500}, {80, 250}, {200, 20}},
           flesh)
        .fade(pitch)
        .depth(30);
    d.stroke(curve({{190, 190}, {240, 90}, {350, 34}}), {16}, rim).detail().see_through(0.6);
    d.part();
    const Shape& grin = d.blob({{110, 240},
                                {260, 350},
                                {480, 380},
                                {700, 350},
                                {850, 230},
                                {800, 420},
                                {640, 516},
                                {480, 532},
                                {320, 516},
                                {160, 420}},
                               throat)
                            .flat();
    for (int i = 0; i < 15; ++i) {
        // x is the left edge of a tooth 47 wide, so the curves below turn at 456 to have their
        // lowest point near the middle, 480. There the upper teeth end at 430 and the lower begin
        // at 446; at x = 104 the ends rise to about 318 and 297, following the grin.
        const double x = 104 + i * 51;
        d.box(x, 200, x + 47, 430 - 0.0009 * std::pow(x - 456, 2), tooth, 9).fade(white).flat().on(grin);
        d.box(x + 22, 446 - 0.0012 * std::pow(x - 456, 2), x + 69, 600, tooth, 9).flat().on(grin);
    }
    for (int stitch = 0; stitch < 9; ++stitch) {  // it was sewn shut once
        const double x = 150 + stitch * 84, y = 364 - 0.00085 * std::pow(x - 480, 2);
        d.line_to({x - 10, y - 46}, {x + 12, y + 30}, 4, pitch).detail();
    }
    eye(d, {330, 190}, 104, 1, pitch);
    eye(d, {640, 206}, 70, 1, pitch);
    // The cross reaches 30 from the centre, past the black iris of 0.34 * 70, about 24, so its
    // ends show on the white.
    for (const double turn : {45.0, 135.0})
        d.line_to(Point{640, 206} - towards(turn) * 30, Point{640, 206} + towards(turn) * 30, 6, pitch)
            .detail();
}

void coat(Drawing& d) {
    d.stroke(curve({{240, 620}, {130, 420}, {300, 300}, {480, 300}}), {110, 100, 90}, flesh).depth(24);
    d.part();
    d.ellipse({500, 300}, 300, 290, flesh).fade(pitch).depth(30);
    // side mirrors the folds about x = 500: the first starts at 250 on the left and at 750 on the
    // right.
    for (const double side : {-1.0, 1.0})
        for (int fold = 0; fold < 3; ++fold)
            d.stroke(curve({{500 + side * 250, 250.0 + fold * 30},
                            {500 + side * 232, 350.0 + fold * 26},
                            {500 + side * 190, 440.0 + fold * 24}}),
                     {5, 4, 2}, rim)
                .detail();
    d.part();
    const Shape& mouth =
        d.blob({{320, 350}, {500, 320}, {690, 350}, {676, 480}, {600, 600}, {410, 600}, {336, 480}}, throat)
            .fade(pitch)
            .flat();
    d.ellipse({505, 560}, 90, 90, rose).detail().on(mouth);
    teeth(d, mouth, {318, 330}, {694, 330}, 9, 120);
    teeth(d, mouth, {670, 570}, {340, 570}, 7, -90);
    spit(d, mouth, {400, 560}, 350, 560);
    eye(d, {390, 226}, 74, 0.9, honey);
    eye(d, {616, 226}, 86, 0.9, honey);
    d.part();
    // The hat comes last because its brim reaches down to 182 and must cut across the tops of the
    // eyes. The left ball, for one, begins at 226 - 0.9 * 74, about 159.
    d.blob({{30, 118}, {260, 60}, {500, 44}, {740, 60}, {970, 118}, {740, 170}, {500, 182}, {260, 170}},
           pitch)
        .depth(12);
    d.box(250, -80, 750, 96, pitch, 20);
    d.box(250, 56, 750, 96, brick).detail();
}

// Nobody knows who wears it.
void costume(Drawing& d) {
    // The leaves fan out from the middle: the one at 480 rises straight to -140, the one at 200
    // leans out to x = 116 and ends at 0. The head, drawn next, hides their feet.
    for (const double x : {200.0, 340.0, 480.0, 620.0, 760.0})
        d.polygon({{480 + (x - 480) * 0.6 - 70, 130},
                   {x + (x - 480) * 0.3, -140 + std::abs(x - 480) * 0.5},
                   {480 + (x - 480) * 0.6 + 70, 130}},
                  moss, 4)
            .depth(12);
    d.part();
    const Shape& head =
        d.blob({{480, 40}, {740, 90}, {840, 300}, {760, 540}, {480, 620}, {200, 540}, {120, 300}, {220, 90}},
               rgb(196, 130, 40))
            .fade(rgb(92, 44, 34))
            .depth(34);
    for (const double turn : {-1.0, 1.0})
        for (double x = -200; x < 1200; x += 110)
            d.line_to({x, 0}, {x + turn * 420, 600}, 3.5, rgb(86, 46, 34)).detail().on(head);
    d.part();
    for (const double side : {-1.0, 1.0}) {  // holes, and somebody in them
        // Each eye sits 12 nearer the middle than its hole and 16 lower. Its socket is as black as
        // the hole, so only the ball seems to float in there.
        const Point hole{480 + side * 160, 230};
        d.ellipse(hole, 104, 118, pitch, side * 8).flat();
        eye(d, hole + Point{side * -12, 16}, 40, 1, blood);
    }
    const Shape& mouth =
        d.blob(
             {{210, 390}, {360, 420}, {480, 426}, {600, 420}, {750, 390}, {700, 500}, {480, 560}, {260, 500}},
             pitch)
            .flat();
    teeth(d, mouth, {216, 380}, {744, 380}, 12, 96);
    teeth(d, mouth, {730, 566}, {230, 566}, 10, -80);
}

void face(Drawing& d, const Moment& m) {
    void (*const faces[])(Drawing&) = {lamp, heap, balloon, coat, costume};
    d.outline = 9;
    d.inner_outline = 5;
    // The frame picks the face and nothing else, so each face is a still: frame 7 gives 7 % 5 = 2,
    // the balloon. The 5 must match the length of the list, and the frame must not be negative.
    // The outlines are set first because the faces rely on them.
    faces[m.frame % 5](d);
}

// Behind the face: a scream, seen from inside
void scream(Drawing& d, const Moment&) {
    d.outline = d.inner_outline = 0;
    d.box(-9, -9, 969, 549, rgb(30, 4, 14)).detail();
    // An even number of rays lets the two reds alternate all the way round, also where the last
    // meets the first. At 700 long they pass the corners, which lie about 551 from the centre.
    for (int ray = 0; ray < 26; ++ray) {
        const double turn = ray * 360.0 / 26 + 6 * scatter(ray), wide = 2.5 + 4 * scatter(ray + 40);
        d.polygon({{480, 270},
                   Point{480, 270} + towards(turn - wide) * 700,
                   Point{480, 270} + towards(turn + wide) * 700},
                  ray % 2 ? rgb(150, 12, 28) : rgb(86, 6, 24))
            .detail();
    }
}

// Before and after it, the picture that froze shows through.
void noise(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    d.box(-9, -9, 969, 549, rgb(60, 0, 12)).detail().see_through(0.35);
    for (int line = 0; line < 34; ++line) {
        // The frame is part of these seeds, so the lines jump from frame to frame. With 34 lines
        // and 50 seeds set aside per frame, no two frames share a seed for y. The length below
        // leaves the frame out, so a line keeps it while it jumps.
        const double y = 540 * scatter(line + m.frame * 50), high = 1 + 7 * scatter(line * 7 + m.frame),
                     x = 960 * scatter(line * 3 + m.frame) - 300;
        d.box(x, y, x + 200 + 700 * scatter(line + 9), y + high, line % 3 ? pitch : rgb(190, 170, 200))
            .detail()
            .see_through(line % 3 ? 0.8 : 0.35);
    }
}

// Once in a while somebody celebrates behind the scenes.
void beer_tent(Drawing& d, const Moment&) {
    for (int row = 0; row < 5; ++row)
        for (int column = 0; column < 8; ++column) {
            // Odd rows are shifted left by half a lozenge, which makes the chequered pattern. Even
            // so, the last one in them still reaches 891 + 68 = 959.
            const double x = column * 137 - (row % 2) * 68, y = row * 136.0;
            d.polygon({{x, y - 68}, {x + 68, y}, {x, y + 68}, {x - 68, y}}, sky).detail().see_through(0.55);
        }
}

void beer(Drawing& d, const Moment&) {
    d.outline = 7;
    // The handle goes first, so that the glass, whose edge is at 610, covers both its ends at 600.
    d.stroke(curve({{600, 230}, {720, 250}, {720, 400}, {600, 420}}), {20}, smoke);
    d.part();
    d.box(360, 170, 610, 480, honey, 18).depth(24);
    for (const double x : {410.0, 485.0, 560.0}) d.box(x - 12, 230, x + 12, 440, lemon, 10).detail();
    d.part();
    d.blob({{340, 190},
            {370, 120},
            {440, 130},
            {490, 90},
            {550, 130},
            {610, 110},
            {640, 190},
            {560, 214},
            {480, 200},
            {400, 216}},
           cream)
        .depth(8);
}

const Table<Motif> pictures{
    {"spr_monsterjumpscare", face}, {"spr_monsterjumpscarebg", scream}, {"spr_jumpscare", noise},
    {"spr_oktoberfest", beer},      {"spr_oktoberfestbg", beer_tent},
};

}  // namespace

}  // namespace art
