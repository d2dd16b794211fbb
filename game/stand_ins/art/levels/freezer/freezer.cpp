/*
 * Paints the distance of a fridge level and the things that stand about in it. The first half
 * holds the skylines: still rows of food in shades of a single given colour, mostly laid out by
 * row, which calls a lambda with an index for each piece. There y = 0 is the foot of a piece and
 * up is negative, and near chooses between a front and a back version. The second half holds the
 * sprites, which move with the wave of the Moment or choose a variant by its frame, and share eyes
 * and smile. Two tables hand out the painters by name.
 */
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/skyline.h"

// A giant's fridge, and what he has forgotten in it
namespace art {

namespace {

// In the distance. All of it stands on wire shelves.

void shelf(Drawing& d, double width, double height, Color color) {
    // Two rails with a wire every 24 between them and on down. They run 9 past the sides and the
    // bottom, so that their ends fall outside the picture.
    for (const double y : {height - 14, height - 6}) d.box(-9, y, width + 9, y + 4, color).detail();
    for (double x = 12; x < width; x += 24) d.box(x - 1.5, height - 14, x + 1.5, height + 9, color).detail();
}

// The far row starts three cases further on, so the two layers do not show the same food in step:
// index 0 is the milk in front and the half melon behind. The feet stand at height - 12, which is
// within the upper rail of the shelf, and the shelf is drawn last to cover them.
void leftovers(Drawing& d, double width, double height, bool near, Color color) {
    const Color dark = shaded(color, 0.1), pale = lit(color, 0.3);
    row(d, width, height - 12, near ? 5 : 7, near ? 1.15 : 0.95, [&](int i) {
        switch ((i + (near ? 0 : 3)) % 5) {
            case 0:  // milk
                d.polygon({{-34, 0}, {-34, -120}, {-16, -156}, {16, -156}, {34, -120}, {34, 0}}, color)
                    .detail();
                d.box(-16, -172, 16, -154, dark).detail();
                d.circle({0, -66}, 20, pale).detail();
                break;
            case 1:  // cheese
                d.polygon({{-78, 0}, {-78, -52}, {62, -92}, {78, -52}, {78, 0}}, color, 4).detail();
                for (const Point hole : {Point{-40, -24}, {6, -38}, {44, -20}})
                    d.circle(hole, 11, dark).detail();
                break;
            case 2:  // a jar of pickles
                d.box(-36, -104, 36, 0, pale, 12).detail();
                d.box(-40, -124, 40, -102, dark, 5).detail();
                for (const double x : {-20.0, 0.0, 20.0}) d.ellipse({x, -46}, 9, 34, color).detail();
                break;
            case 3:  // half a melon
                d.polygon({{-74, -70}, {74, -70}, {58, -22}, {0, 2}, {-58, -22}}, color, 18).detail();
                d.ellipse({0, -70}, 74, 17, pale).detail();
                break;
            default:  // fish, on a plate that is too small
                d.ellipse({0, -4}, 60, 8, dark).detail();
                d.ellipse({0, -26}, 62, 20, color).detail();
                d.polygon({{54, -26}, {98, -48}, {98, -4}}, color, 4).detail();
                d.circle({-42, -30}, 5, dark).detail();
        }
    });
    shelf(d, width, height, dark);
}

void greens(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 9, near ? 1.2 : 0.9, [&](int i) {
        // Every third piece is a leek, the others are round heads. The return ends only this call
        // of the lambda; the row goes on with the next index.
        if (i % 3 == 2) {  // a leek, head down
            d.line_to({0, 0}, {8, -150}, 15, lit(color, 0.35)).detail();
            for (const double side : {-26.0, 0.0, 26.0})
                d.stroke(curve({{7, -140}, {side * 0.6, -190}, {side * 1.6, -236}}), {13, 11, 3}, color)
                    .detail();
            return;
        }
        d.circle({0, -44}, 58, color).detail();
        d.circle({0, -40}, 42, lit(color, 0.14)).detail();
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({{0, 2}, {side * 14, -44}, {side * 36, -72}}), {4, 3, 1}, shaded(color, 0.1))
                .detail();
    });
}

void scoops(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 6, near ? 1.2 : 1.1, [&](int i) {
        const double high = 90 + 70 * scatter(i, 4);
        // The index turns the three shades round, so that the heap and its two scoops never share
        // one. Index 1 takes shade 1 below, 2 on the left and 0 on the right.
        const Color colors[] = {color, mix(color, cream, 0.3), mix(color, cocoa, 0.16)};
        d.polygon({{-120, 9}, {-96, -high + 20}, {96, -high + 20}, {120, 9}}, colors[i % 3], 30).detail();
        d.circle({-44, -high}, 62, colors[(i + 1) % 3]).detail();
        d.circle({46, -high + 6}, 56, colors[(i + 2) % 3]).detail();
        // The cherry and the wafer are for the far row alone. They reach up to 150 above the
        // scoops.
        if (near) return;
        d.circle({0, -high - 72}, 14, mix(color, red, 0.3)).detail();
        d.polygon({{60, -high - 20}, {96, -high - 150}, {122, -high - 142}, {92, -high - 10}},
                  mix(color, tan, 0.35), 3)
            .detail();
    });
}

void bottlenecks(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 8, near ? 1.25 : 1.1, [&](int i) {
        const double high = 170 + 90 * scatter(i, 5), wide = 26 + 12 * scatter(i, 6);
        // Two of three bottles keep the plain colour. The others are tinted in turn: 0 towards
        // rose, 3 towards leaf, 6 towards rose again.
        const Color glass = i % 3 ? color : mix(color, i % 2 ? leaf : rose, 0.14);
        d.polygon({{-wide, 9},
                   {-wide, -high + 70},
                   {-11, -high + 22},
                   {-11, -high},
                   {11, -high},
                   {11, -high + 22},
                   {wide, -high + 70},
                   {wide, 9}},
                  glass, 8)
            .detail();
        d.box(-14, -high - 12, 14, -high + 3, shaded(color, 0.14), 3).detail();
        // The label starts halfway up, and the shoulder is 70 below the top. With a height of at
        // least 170 the label therefore stays under the shoulder: 85 against 100.
        d.box(-wide, -high * 0.5, wide, -high * 0.5 + 56, lit(color, 0.4)).detail();
    });
    // Drawn after the bottles, as a bar that holds them in from the front.
    if (near) d.box(-9, height - 54, width + 9, height - 40, lit(color, 0.3)).detail();
}

void tins(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 8, near ? 1.1 : 1, [&](int i) {
        // int cuts off the fraction, so 0.5 from scatter gives 1 + 1 = 2 tins, and values below 1
        // give one to three.
        const int stack = 1 + int(3 * scatter(i, 7));
        for (int k = 0; k < stack; ++k) {
            // A tin is 70 high on a step of 74, which leaves a gap of 4. Each is pushed aside by
            // up to 5 either way, with k as the second number for scatter, so that a stack does
            // not stand straight.
            const double y = -74.0 * k, aside = 10 * scatter(i, k) - 5;
            d.box(aside - 44, y - 70, aside + 44, y, (i + k) % 2 ? color : lit(color, 0.14), 6).detail();
            d.box(aside - 44, y - 54, aside + 44, y - 18, mix(color, (i + k) % 3 ? cream : rose, 0.3))
                .detail();
            d.ellipse({aside, y - 36}, 18, 8, shaded(color, 0.08)).detail();
        }
    });
}

void bergs(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 1.2 : 1.5, [&](int i) {
        const double high = 110 + 80 * scatter(i, 8);
        d.polygon(
             {{-130, 9}, {-84, -high * 0.6}, {-30, -high}, {14, -high * 0.74}, {58, -high * 0.86}, {132, 9}},
             color)
            .detail();
        // The lit face takes its two upper corners from the outline above. If the peak or the dip
        // beside it moves, both polygons have to change.
        d.polygon({{-30, -high}, {14, -high * 0.74}, {2, 9}, {-60, 9}}, lit(color, 0.22)).detail();
        if (i == 1) {  // a ship that came too close
            d.polygon({{92, -8}, {112, -60}, {190, -84}, {186, -30}}, shaded(color, 0.12), 4).detail();
            d.line_to({140, -70}, {124, -126}, 5, shaded(color, 0.12)).detail();
        }
    });
}

void weeds(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 8 : 10, near ? 1.1 : 1.2, [&](int i) {
        // bend is added, taken away and added again on the way up, which makes each stalk an S
        // instead of a leaning line.
        const double high = 110 + 120 * scatter(i, 9), bend = 24 * scatter(i, 3);
        if (i % 4 == 1) {
            d.ellipse({0, -high - 60}, 34, 18, lit(color, 0.3)).detail();
            d.polygon({{28, -high - 60}, {58, -high - 80}, {58, -high - 40}}, lit(color, 0.3), 3).detail();
            d.circle({-18, -high - 63}, 3.5, shaded(color, 0.2)).detail();
        }
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({{side * 8, 9},
                            {side * 8 + bend, -high / 3},
                            {side * 22 - bend, -high * 0.7},
                            {side * 26 + bend, -high}}),
                     {8, 8, 7, 2}, mix(color, moss, i % 2 ? 0.1 : 0.18))
                .detail();
    });
}

void cakes(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 1.15 : 1.1, [&](int i) {
        // Both run on through the tiers: wide goes 86, 62, 38, and y is the top of the last tier,
        // 9, -49, -99 and in the end -141. The candles stand on that last value, so they must come
        // after the loop.
        double wide = 86, y = 9;
        for (int tier = 0; tier < 3; ++tier, wide -= 24) {
            const double high = 58 - 8 * tier;
            d.box(-wide, y - high, wide, y, mix(color, tier % 2 ? cream : rose, 0.12 + 0.05 * (i % 2)), 6)
                .detail();
            for (double x = -wide + 11; x < wide; x += 21)
                d.circle({x, y - high + 7}, 10, lit(color, 0.42)).detail();
            y -= high;
        }
        for (const double x : {-14.0, 0.0, 14.0}) d.box(x - 3, y - 32, x + 3, y, lit(color, 0.4)).detail();
    });
}

void eggs(Drawing& d, double width, double height, bool near, Color color) {
    const double across = width / 10;
    for (int line = 0; line < (near ? 2 : 4); ++line)
        for (int i = 0; i < 10; ++i)
            around(d, width, [&] {
                // Odd lines are shifted by half a cup. In a width of 1000 their last cup is
                // centred on 975 and reaches 1013, over the edge, which is why each cup is drawn
                // through around with the width.
                const Point middle{across * (i + 0.5 * (line % 2) + 0.25), height - 34 - 66.0 * line};
                // A cup stays empty when scatter gives 0.25 or less. The near lines add 9 to the
                // second number, so their gaps are not copies of the far ones. The egg goes before
                // the cup, which hides its lower part.
                if (scatter(i, line + (near ? 9 : 0)) > 0.25)
                    d.ellipse(middle - Point{0, 14}, 24, 32, lit(color, i % 3 ? 0.34 : 0.2)).detail();
                d.polygon({middle + Point{-38, -6}, middle + Point{38, -6}, middle + Point{26, 34},
                           middle + Point{-26, 34}},
                          color, 8)
                    .detail();
            });
    if (near) d.box(-9, height - 12, width + 9, height + 9, color).detail();
}

// Painters in this table share one set of parameters. shelf lacks near and is only a helper, so it
// is not listed.
const Table<Skyline> shapes{{"leftovers", leftovers},
                            {"greens", greens},
                            {"scoops", scoops},
                            {"bottlenecks", bottlenecks},
                            {"tins", tins},
                            {"bergs", bergs},
                            {"weeds", weeds},
                            {"cakes", cakes},
                            {"eggs", eggs}};

// What is kept here

constexpr Color frost = rgb(226, 244, 252), butter_yellow = rgb(255, 222, 112), copper = rgb(214, 124, 78);

// apart is measured from the middle to each eye, not from eye to eye. look moves both pupils the
// same way, -1 to the left and 1 to the right: at size 10 and look -1 the pupil has radius 4.5 and
// sits 4 to the left and 1.5 down. Between -1 and 1 it stays inside the white. With shut, look has
// no effect, and a sagging lid is drawn instead of white and pupil.
void eyes(Drawing& d, Point at, double apart, double size, double look = 0, bool shut = false) {
    for (const double side : {-1.0, 1.0}) {
        const Point eye = at + Point{side * apart, 0};
        if (shut) {
            d.stroke(curve({eye - Point{size, 0}, eye + Point{0, size * 0.5}, eye + Point{size, 0}}),
                     {size / 5}, ink)
                .detail();
            continue;
        }
        d.circle(eye, size, cream);
        d.circle(eye + Point{look * size * 0.4, size * 0.15}, size * 0.45, ink).detail();
    }
}

// y grows downwards, so a positive deep pulls the middle down into a smile. A negative one makes a
// sulk, as the drumstick does with -12.
void smile(Drawing& d, Point at, double wide, double deep) {
    d.stroke(curve({at - Point{wide, 0}, at + Point{0, deep}, at + Point{wide, 0}}), {2.6}, ink).detail();
}

void wafer(Drawing& d, const Moment&) {
    const Shape& biscuit = d.box(1, 1, 95, 159, tan, 5).depth(8);
    // The lattice starts at -3 because its lines slant by 62: the one for i = -2 begins at -52 and
    // only comes onto the biscuit near the upper corner. The lines overrun the biscuit, so each is
    // tied to it with on().
    for (int i = -3; i < 9; ++i) {
        d.line_to({0, i * 26.0}, {96, i * 26.0 + 62}, 2, cocoa).detail().on(biscuit);
        d.line_to({96, i * 26.0}, {0, i * 26.0 + 62}, 2, cocoa).detail().on(biscuit);
    }
}

void cherry(Drawing& d, const Moment&) {
    d.box(1, 1, 95, 95, ice, 8).depth(8);  // frozen in
    d.part();
    d.stroke(curve({{50, 24}, {58, 8}, {80, 1}}), {3}, moss);
    // The cherry follows its stalk and covers the lower end of it.
    d.part();
    d.circle({48, 54}, 41, red).depth(12);
    d.ellipse({32, 36}, 9, 6, cream, -30).detail();
    eyes(d, {50, 54}, 13, 8, -1);
    smile(d, {50, 70}, 10, 6);
}

void cork(Drawing& d, const Moment&) {
    d.box(1, 1, 127, 127, tan, 8).depth(10);
    // Some spots fall below 92, where the band that is drawn next covers them.
    for (int i = 0; i < 12; ++i)
        d.circle({24 + 80 * scatter(i, 1), 12 + 100 * scatter(i, 2)}, 3, cocoa).detail();
    d.part();
    d.box(1, 92, 127, 127, moss, 5);
}

void bottle(Drawing& d, const Moment&) {
    d.box(1, 20, 143, 543, leaf, 5).depth(16);
    d.line_to({22, 70}, {22, 500}, 5, mint).detail();
    d.part();
    d.box(1, 1, 143, 44, honey, 5).depth(6);
    d.part();
    d.box(1, 210, 143, 380, cream, 4).flat();
    d.circle({72, 284}, 42, red).flat();
    eyes(d, {72, 276}, 15, 10, -1);
    smile(d, {72, 302}, 18, 9);
}

void carton(Drawing& d, const Moment&) {
    d.box(1, 1, 271, 687, cream, 5).depth(18);
    // The dark sides go first and the sloping roof on top of them, so that they only show in the
    // two corners beside it.
    d.box(2, 2, 270, 110, shaded(sea, 0.3), 4).flat();  // folded in at the sides
    d.part();
    d.polygon({{2, 110}, {60, 24}, {212, 24}, {270, 110}}, sea, 3).flat();
    d.box(60, 1, 212, 28, smoke, 3);
    d.part();
    d.box(50, 180, 222, 380, ice, 6).flat();  // have you seen him?
    d.circle({136, 290}, 46, skin);
    d.polygon({{88, 274}, {96, 214}, {176, 214}, {184, 274}}, red, 14);
    eyes(d, {136, 288}, 16, 10);
    d.blob({{104, 316}, {136, 304}, {168, 316}, {150, 330}, {136, 320}, {122, 330}}, bark).detail();
    // Only the line at 476 passes the test for 470. It stops at 152 instead of 212, like the end
    // of a paragraph.
    for (const double y : {420.0, 448.0, 476.0})
        d.box(60, y, 212 - (y > 470 ? 60 : 0), y + 12, steel).detail();
}

void soup(Drawing& d, const Moment&) {
    d.box(1, 2, 191, 63, smoke, 5).depth(8);
    d.part();
    d.box(1, 22, 191, 56, red).flat();
    d.box(40, 28, 152, 50, cream, 3).flat();
    for (int i = 0; i < 3; ++i) d.circle({66 + i * 30.0, 39}, 7, orange).detail();
}

void castle(Drawing& d, const Moment&) {
    d.box(6, 36, 250, 431, tan, 3).depth(18);
    // Five battlements, 45 wide on a step of 52, so the gaps are 7 and the last one ends at 254.
    // They reach down to 44 and overlap the wall, which begins at 36.
    for (int i = 0; i < 5; ++i) d.box(1 + i * 52.0, 1, 37 + i * 52.0 + 9, 44, tan, 3).depth(5);
    d.part();
    // Every second line of bricks is shifted by 26. They come before the windows and the gate,
    // which have to cover them.
    for (int line = 0; line < 9; ++line)
        for (int i = 0; i < 4; ++i)
            d.line_to({26 + i * 60.0 + line % 2 * 26, 78 + line * 38.0},
                      {46 + i * 60.0 + line % 2 * 26, 78 + line * 38.0}, 2.4, cocoa)
                .detail();
    d.part();
    for (const double x : {74.0, 182.0})
        d.polygon({{x - 18, 190}, {x - 18, 140}, {x, 116}, {x + 18, 140}, {x + 18, 190}}, sea, 4);
    d.part();
    d.polygon({{90, 431}, {90, 330}, {128, 290}, {166, 330}, {166, 431}}, bark, 6);
}

void chest(Drawing& d, const Moment&) {
    d.box(1, 58, 127, 159, cocoa, 5).depth(10);
    d.part();
    d.polygon({{1, 60}, {10, 14}, {36, 1}, {92, 1}, {118, 14}, {127, 60}}, cocoa, 9).depth(8);
    d.part();
    // Lies over the seam, where the lid ends at 60 and the box begins at 58.
    d.box(1, 54, 127, 68, honey, 2);
    d.box(50, 50, 78, 86, honey, 5);
    d.circle({64, 66}, 5, ink).detail();
}

void diver(Drawing& d, const Moment&) {  // hangs head down, and has done so for years
    d.box(1, 1, 191, 255, slate, 10).depth(10);
    d.part();
    d.circle({96, 160}, 88, honey).depth(16);
    d.circle({96, 168}, 52, sea).flat();
    eyes(d, {96, 172}, 18, 12, 0, true);
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle({96 + side * 80, 168}, 14, rust);
    d.box(64, 236, 128, 255, rust, 5);
}

void drumstick(Drawing& d, const Moment&) {
    d.line_to({112, 1}, {112, 150}, 17, cream);
    d.part();
    // Drawn over the bone, which goes on inside the meat down to 150.
    d.blob({{112, 110}, {190, 190}, {222, 320}, {180, 412}, {112, 415}, {44, 412}, {2, 320}, {34, 190}}, rust)
        .depth(20);
    d.part();
    eyes(d, {112, 300}, 32, 20, 0, true);
    smile(d, {112, 350}, 24, -12);
}

void lasagne(Drawing& d, const Moment& m) {
    const Color layers[] = {honey, red, cream, brick};
    // Each sheet lies 18 lower than the last but is about 20 thick, so no gap opens between them.
    // Only one point of the upper edge moves, and i * 0.1 gives each sheet its own phase, so the
    // bumps do not rise all at once.
    for (int i = 0; i < 6; ++i)
        d.polygon({{1, 20 + i * 18.0},
                   {96, 14 + i * 18.0 + 3 * m.wave(1, i * 0.1)},
                   {190, 24 + i * 18.0},
                   {287, 18 + i * 18.0},
                   {287, 40 + i * 18.0},
                   {1, 40 + i * 18.0}},
                  layers[i % 4], 4)
            .depth(3);
    eyes(d, {144, 40}, 34, 15, m.wave());
}

void milk(Drawing& d, const Moment&) {
    d.polygon({{4, 319}, {4, 86}, {46, 22}, {146, 22}, {188, 86}, {188, 319}}, cream, 5).depth(14);
    d.box(46, 2, 146, 28, smoke, 3);
    d.part();
    d.blob({{40, 130}, {80, 118}, {96, 150}, {70, 176}, {36, 164}}, ink).detail();
    d.blob({{120, 210}, {160, 196}, {170, 240}, {136, 256}}, ink).detail();
    d.part();
    d.ellipse({96, 250}, 44, 30, rose).depth(6);
    for (const double x : {82.0, 110.0}) d.ellipse({x, 250}, 6, 9, brick).detail();
    eyes(d, {96, 196}, 20, 13, 1);
}

void magnet(Drawing& d, const Moment& m) {
    // One number picks both colour and shape, so a new magnet needs a colour, a case and a new
    // divisor in both places. The frame must not be negative: % would keep the sign and index
    // before the array.
    const Color colors[] = {red, honey, leaf, sky, orchid};
    const Color color = colors[m.frame % 5];
    switch (m.frame % 5) {
        case 0:
            d.polygon({{8, 88}, {48, 6}, {88, 88}}, color, 12).depth(8);
            break;
        case 1:
            d.circle({48, 48}, 40, color).depth(9);
            break;
        case 2:
            d.box(10, 10, 86, 86, color, 14).depth(9);
            break;
        case 3:
            d.stroke(curve({{18, 84}, {18, 40}, {48, 14}, {78, 40}, {78, 84}}), {12}, color).depth(5);
            for (const double x : {18.0, 78.0}) d.box(x - 12, 70, x + 12, 94, smoke, 2);
            // Leaves without a face, since the middle of a horseshoe is empty and the eyes would
            // float there.
            return;
        default:
            d.polygon({{48, 4},
                       {62, 36},
                       {94, 40},
                       {68, 60},
                       {78, 92},
                       {48, 74},
                       {18, 92},
                       {28, 60},
                       {2, 40},
                       {34, 36}},
                      color, 5)
                .depth(6);
    }
    eyes(d, {48, 50}, 11, 7, 1);
}

// The paper changes with every frame and the drawing goes round in four, so each drawing keeps its
// paper: dragon and list are on cream, the cheese and the sign on lemon.
void note(Drawing& d, const Moment& m) {
    d.polygon({{12, 16}, {146, 6}, {154, 144}, {18, 154}}, m.frame % 2 ? lemon : cream, 3).depth(5);
    d.circle({80, 20}, 10, red);
    d.part();
    switch (m.frame % 4) {
        case 0:  // a dragon, or so
            d.blob({{36, 110}, {60, 70}, {104, 64}, {132, 84}, {112, 104}, {70, 112}}, leaf).detail();
            d.polygon({{70, 70}, {82, 40}, {98, 66}}, moss, 2).detail();
            d.circle({118, 80}, 4, ink).detail();
            for (const double y : {76.0, 84.0, 92.0}) d.line_to({132, 84}, {150, y}, 2.5, orange).detail();
            break;
        case 1:  // cheese, this big
            d.polygon({{40, 110}, {40, 76}, {116, 56}, {126, 110}}, honey, 3).detail();
            d.line_to({32, 128}, {134, 128}, 2.5, ink).detail();
            for (const double x : {32.0, 134.0}) d.line_to({x, 120}, {x, 136}, 2.5, ink).detail();
            break;
        case 2:
            // The last box stays cream, the one thing not done yet. The lines end at 126, 114, 102
            // and 90.
            for (int i = 0; i < 4; ++i) {
                d.box(36, 46 + i * 24.0, 50, 60 + i * 24.0, i < 3 ? mint : cream, 2);
                d.line_to({62, 53 + i * 24.0}, {126 - 12.0 * i, 53 + i * 24.0}, 3, steel).detail();
            }
            break;
        default:  // keep shut
            d.circle({82, 86}, 34, red).detail();
            d.circle({82, 86}, 25, cream).detail();
            d.line_to({60, 108}, {104, 64}, 5, red).detail();
    }
}

void bulb(Drawing& d, const Moment& m) {
    // Frame 5 is the dead bulb: no glow, dark glass and shut eyes. The glow has to come first, or
    // it would lie over the fitting and the face.
    const bool on = m.frame != 5;
    if (on) d.circle({80, 62}, 62, lemon).detail().soft(12).see_through(0.4);
    d.box(56, 1, 104, 30, steel, 4).depth(6);
    d.part();
    d.circle({80, 62}, 30, on ? lemon : slate).depth(6);
    eyes(d, {80, 62}, 10, 6, 0, !on);
}

void icicles(Drawing& d, const Moment&) {
    // At most 90 long in a sprite of 96, as long as scatter stays within 1. They begin at y 0, so
    // they hang from the upper edge without a gap.
    for (int i = 0; i < 9; ++i) {
        const double x = 14 + i * 24.5, long_ = 30 + 60 * scatter(i, 21);
        d.polygon({{x - 12, 0}, {x + 12, 0}, {x + 1, long_}}, mix(frost, sky, 0.2 * (i % 3)), 2).depth(3);
    }
}

void drift(Drawing& d, const Moment&) {
    d.blob({{2, 63}, {40, 34}, {82, 40}, {116, 14}, {160, 32}, {222, 63}}, frost).depth(6);
    d.part();
    d.line_to({150, 34}, {158, 2}, 2.4, cocoa);  // somebody's flag, from a cocktail
    d.polygon({{157, 2}, {186, 10}, {154, 18}}, red, 2);
}

void penguin(Drawing& d, const Moment& m) {
    // step tilts the body and lifts one foot at a time. At 3 the right foot rises to 73, while max
    // holds the left one at 76; at -3 it is the other way round. Without max the other foot would
    // sink below the ground.
    const double step = 3 * m.wave();
    for (const double side : {-1.0, 1.0})
        d.ellipse({32 + side * 12, 76 - std::max(0.0, step * side)}, 10, 4, orange);
    d.part();
    d.ellipse({32, 44}, 24, 33, night, step).depth(6);
    d.ellipse({34, 50}, 15, 24, cream, step).detail();
    d.part();
    eyes(d, {36, 24}, 7, 5, 1);
    d.polygon({{34, 30}, {50, 33}, {35, 38}}, orange, 2);
    d.part();
    d.box(12, 38, 52, 46, red, 3).flat();  // it is cold even for him
    d.box(14, 42, 22, 64, red, 3).flat();
}

void cabbage(Drawing& d, const Moment& m) {
    // Head, closed eyes and the tips of the leaves rise together by breath, while the feet of the
    // leaves stay put. The mouth keeps its place and opens instead, from radius 7 to 10 when
    // breath is 3.
    const double breath = 3 * m.wave();
    for (const double side : {-1.0, 1.0})
        d.blob({{112, 190}, {112 + side * 108, 160}, {112 + side * 100, 80 - breath}, {112 + side * 40, 40}},
               leaf)
            .depth(9);
    d.part();
    d.circle({112, 108 - breath}, 78, mint).depth(14);
    for (const double side : {-1.0, 0.0, 1.0})
        d.stroke(curve({{112, 184}, {112 + side * 20, 110}, {112 + side * 50, 50 - breath}}), {4, 3, 1}, leaf)
            .detail();
    eyes(d, {112, 110 - breath}, 26, 15, 0, true);
    d.circle({112, 142}, 7 + breath, moss).detail();
}

void asparagus(Drawing& d, const Moment&) {
    for (int i = 0; i < 5; ++i) {
        // The stalk ends at top + 30, inside the tip, which reaches from top - 8 to top + 48. The
        // band follows after the loop, because it goes round all five.
        const double x = 24 + i * 28.0, top = 20 + 36 * scatter(i, 31);
        d.line_to({x, 255}, {x, top + 30}, 13, mint).depth(6);
        d.ellipse({x, top + 20}, 15, 28, leaf).depth(6);
    }
    d.part();
    d.box(2, 150, 158, 184, red, 6).depth(6);
    d.circle({80, 167}, 12, honey);
}

void spoon(Drawing& d, const Moment&) {
    d.line_to({92, 14}, {58, 250}, 9, smoke).depth(4);
    d.part();
    d.blob({{60, 230}, {100, 280}, {84, 350}, {28, 350}, {18, 290}}, smoke).depth(10);
}

void summit_flag(Drawing& d, const Moment& m) {
    d.line_to({24, 223}, {24, 6}, 5, tan).depth(3);
    d.part();
    // The two points at the pole stand still. The middle pair and the outer pair move against each
    // other, and within a pair both get the same offset, so the cloth ripples without growing
    // thinner.
    d.polygon({{28, 10},
               {72, 18 + 6 * m.wave()},
               {124, 12 - 8 * m.wave()},
               {120, 74 - 8 * m.wave()},
               {70, 82 + 6 * m.wave()},
               {28, 74}},
              red, 4)
        .depth(6);
    d.circle({72, 46}, 16, honey);
}

void sardine(Drawing& d, const Moment& m) {
    const double nod = 8 * m.wave();
    // The middle one sits 18 higher and nods, between 40 and 56 when the wave runs from 1 to -1.
    // The first one sleeps. All bodies go down to 130, and the tin, drawn later from 110, hides
    // their ends.
    for (int i = 0; i < 3; ++i) {
        const Point head{40 + i * 40.0, 66 - (i == 1 ? 18 + nod : 0)};
        d.line_to(head, {40 + i * 40.0, 130}, 17, i % 2 ? sky : steel).depth(7);
        eyes(d, head, 7, 6, 0, i == 0);
    }
    d.part();
    d.box(6, 110, 154, 191, honey, 9).depth(10);
    d.box(6, 132, 154, 172, sea).flat();
    d.part();
    d.polygon({{8, 112}, {1, 30}, {22, 30}, {28, 112}}, smoke, 5).depth(4);  // the lid
}

void goldfish(Drawing& d, const Moment& m) {
    d.polygon({{76, 36}, {110, 8 + 5 * m.wave()}, {110, 64 + 5 * m.wave()}}, rust, 6).depth(4);
    d.part();
    d.ellipse({46, 36}, 42, 26, orange).depth(8);
    // Half a unit apart, the two eyes all but coincide and pass for the single one that a fish
    // shows from the side. The fishbone does the same.
    eyes(d, {24, 30}, 0.5, 8, -1);
    d.circle({6, 42}, 4, brick).detail();
}

void couple(Drawing& d, const Moment&) {
    d.box(20, 172, 140, 191, cream, 6);
    d.part();
    d.line_to({50, 168}, {50, 92}, 21, red).depth(7);  // he is a sausage
    d.box(30, 40, 70, 74, ink, 3);
    d.box(22, 68, 78, 78, ink, 2);
    // He looks to the right and she, further down, to the left, so that they see each other.
    eyes(d, {50, 100}, 9, 7, 1);
    d.polygon({{50, 132}, {34, 124}, {34, 142}}, ink, 2);
    d.polygon({{50, 132}, {66, 124}, {66, 142}}, ink, 2);
    d.part();
    d.polygon({{86, 172}, {100, 110}, {120, 110}, {136, 172}}, cream, 8).depth(6);  // she is a mushroom
    d.blob({{74, 108}, {86, 66}, {110, 52}, {134, 66}, {146, 108}, {110, 116}}, rose).depth(7);
    eyes(d, {110, 124}, 8, 6, -1);
}

void candle(Drawing& d, const Moment& m) {
    d.box(7, 34, 25, 95, rose, 4).depth(4);
    d.part();
    // Only the tip moves. The lowest point stays at 34, where the wax begins.
    d.blob({{16, 2 + 4 * m.wave()}, {25, 22}, {16, 34}, {7, 22}}, honey);
    d.ellipse({16, 25}, 4, 7, cream).detail();
}

void egg(Drawing& d, const Moment& m) {
    const Color shells[] = {cream, tan, skin};
    d.blob({{40, 2}, {66, 34}, {77, 70}, {58, 100}, {22, 100}, {3, 70}, {14, 34}}, shells[m.frame % 3])
        .depth(9);
    d.part();
    // Three things turn at different rates: shell by 3, gaze by 2, and single frames for sleep and
    // hatching. Frame 4 is tan, asleep and smiling; frame 1 is tan too, but awake with a round
    // mouth.
    eyes(d, {40, 58}, 12, 8, m.frame % 2 ? 1 : -1, m.frame == 4);
    // Has to be asked before the odd frames, because 5 is odd as well and would get a mouth
    // instead of its crack.
    if (m.frame == 5)
        d.stroke({{12, 34}, {26, 44}, {36, 32}, {50, 44}, {66, 34}}, {2.4}, ink).detail();  // soon
    else if (m.frame % 2)
        d.circle({40, 80}, 6, brick);
    else
        smile(d, {40, 76}, 9, 6);
}

void gauge(Drawing& d, const Moment& m) {
    d.box(38, 84, 58, 127, copper, 3);
    d.part();
    d.circle({48, 48}, 45, copper).depth(8);
    d.circle({48, 48}, 34, cream).flat();
    d.polygon({{48, 48}, {22, 26}, {48, 14}}, sky, 2).detail();
    // The needle turns about the middle of the dial, by up to 9 either way while the wave stays
    // within 1.
    d.line_to({48, 48}, Point{48, 48} + towards(215 + 9 * m.wave()) * 27, 3.4, red).detail();
}

void fishbone(Drawing& d, const Moment&) {
    d.line_to({50, 60}, {190, 60}, 5, cream);
    for (int i = 0; i < 5; ++i) d.line_to({80 + i * 22.0, 34}, {86 + i * 22.0, 88}, 4, cream);
    d.polygon({{188, 60}, {222, 34}, {222, 90}}, cream, 5);
    d.part();
    d.polygon({{60, 34}, {60, 88}, {4, 66}, {10, 50}}, cream, 10).depth(6);
    eyes(d, {38, 54}, 0.5, 8);
}

void rack(Drawing& d, const Moment&) {
    // The rails run the full 64, and the rods are 16 apart with 8 left at either side. Set side by
    // side, the pieces join without a break in the spacing.
    for (const double y : {6.0, 46.0}) d.box(0, y - 4, 64, y + 4, smoke).depth(2);
    d.part();
    for (const double x : {8.0, 24.0, 40.0, 56.0}) d.line_to({x, 6}, {x, 60}, 2.6, steel);
}

// Name, painter, width and height. A painter is not told its size: its coordinates are written for
// the numbers here, often with 1 left free at the edge, as in the wafer's 95 by 159 in 96 by 160.
// Change one and the other has to follow. Names and functions can differ: the flag is painted by
// summit_flag, the bone by fishbone.
const Table<Motif> things{
    {"spr_freezer_wafer", wafer, 96, 160},      {"spr_freezer_cherry", cherry, 96, 96},
    {"spr_freezer_cork", cork, 128, 128},       {"spr_freezer_bottle", bottle, 144, 544},
    {"spr_freezer_carton", carton, 272, 688},   {"spr_freezer_soup", soup, 192, 64},
    {"spr_freezer_castle", castle, 256, 432},   {"spr_freezer_chest", chest, 128, 160},
    {"spr_freezer_diver", diver, 192, 256},     {"spr_freezer_drumstick", drumstick, 224, 416},
    {"spr_freezer_lasagne", lasagne, 288, 128}, {"spr_freezer_milk", milk, 192, 320},
    {"spr_freezer_magnet", magnet, 96, 96},     {"spr_freezer_note", note, 160, 160},
    {"spr_freezer_bulb", bulb, 160, 128},       {"spr_freezer_icicles", icicles, 224, 96},
    {"spr_freezer_drift", drift, 224, 64},      {"spr_freezer_penguin", penguin, 64, 80},
    {"spr_freezer_cabbage", cabbage, 224, 192}, {"spr_freezer_asparagus", asparagus, 160, 256},
    {"spr_freezer_spoon", spoon, 128, 352},     {"spr_freezer_flag", summit_flag, 128, 224},
    {"spr_freezer_sardine", sardine, 160, 192}, {"spr_freezer_goldfish", goldfish, 112, 72},
    {"spr_freezer_couple", couple, 160, 192},   {"spr_freezer_candle", candle, 32, 96},
    {"spr_freezer_egg", egg, 80, 104},          {"spr_freezer_gauge", gauge, 96, 128},
    {"spr_freezer_bone", fishbone, 224, 96},    {"spr_freezer_rack", rack, 64, 64},
};

}  // namespace

}  // namespace art
