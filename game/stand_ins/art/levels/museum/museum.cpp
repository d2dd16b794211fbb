/*
 * Paints what the museum shows and what stands around it: busts, paintings, show cases, a bench, a
 * rope and the front of the building. The table at the end gives each painter its name and size.
 * bust(), painting() and show_case() choose their exhibit by m.frame, and the first two hand most
 * of them on to small helpers once pedestal or picture frame is there. The arrays they choose from
 * set how many frames there may be: six, eight and six.
 */
#include "game/stand_ins/art/motif.h"

// A museum of what isn't allowed, and what it holds: everything on a pedestal, behind a rope
namespace art {

namespace {

constexpr Color marble = rgb(236, 226, 206), velvet = rgb(184, 50, 58), gilt = rgb(226, 176, 76),
                felt = rgb(58, 62, 96);

void rope(Drawing& d, const Moment&) {
    d.stroke(curve({{12, 12}, {48, 34}, {84, 12}}), {3.5, 3.5, 3.5}, velvet);
    // The posts come after the rope, so that their knobs cover its ends.
    for (const double x : {10.0, 86.0}) {
        d.part();
        d.line_to({x, 12}, {x, 50}, 3, gilt);
        d.ellipse({x, 52}, 9, 4, gilt);
        d.circle({x, 8}, 6, gilt);
    }
}

void pedestal(Drawing& d) {
    // The top slab begins at y 76, and head, foot, nose and fork all end there. Another height
    // would leave them floating or sunk in.
    d.box(12, 84, 52, 124, marble, 1).depth(5);
    d.part();
    d.box(6, 76, 58, 85, lit(marble), 1);
    d.box(6, 119, 58, 128, shaded(marble, 0.15), 1);
}

void head(Drawing& d, bool capped) {
    d.polygon({{18, 76}, {24, 58}, {40, 58}, {46, 76}}, marble, 3);
    d.part();
    d.ellipse({32, 40}, 15, 19, marble).depth(5);
    d.ellipse({50, 44}, 8, 6, marble);
    paint_eyes(d, {36, 34}, 5, 4);
    // The cap only adds to the head, so both busts share all that is above this line.
    if (!capped) return;
    d.part();
    d.box(14, 14, 50, 26, marble, 3);
    d.ellipse({32, 14}, 20, 9, lit(marble));
}

void slice(Drawing& d) {
    d.polygon({{8, 20}, {56, 20}, {32, 74}}, marble, 4).depth(6);
    d.part();
    d.line_to({9, 19}, {55, 19}, 6, lit(marble));
    for (const Point at : {Point{24, 34}, {40, 36}, {32, 52}}) d.circle(at, 4.5, shaded(marble, 0.25)).flat();
}

void foot(Drawing& d) {
    d.polygon({{20, 18}, {38, 18}, {38, 54}, {54, 66}, {56, 76}, {14, 76}}, marble, 5).depth(6);
    for (int i = 0; i < 4; ++i) d.circle({38.0 + i * 5, 70}, 4, lit(marble));
}

void nose(Drawing& d) {
    d.blob({{30, 16}, {24, 50}, {10, 66}, {20, 76}, {46, 76}, {54, 66}, {40, 50}}, marble).depth(7);
    for (const double x : {23.0, 42.0}) d.ellipse({x, 71}, 4, 2.5, shaded(marble, 0.6)).detail();
}

void fork(Drawing& d) {
    d.line_to({32, 76}, {32, 40}, 4, marble);
    d.stroke(curve({{20, 14}, {21, 36}, {32, 42}, {43, 36}, {44, 14}}), {3, 3, 3, 3, 3}, marble);
    d.line_to({32, 14}, {32, 40}, 3, marble);
}

void bust(Drawing& d, const Moment& m) {
    pedestal(d);
    d.part();
    // Frames 0 and 1 are the same head without and with a cap; it takes a second argument and so
    // can't be in the list. From 2 on, the list is used from its start: frame 5 is others[3], the
    // fork.
    if (m.frame < 2) return head(d, m.frame == 1);
    constexpr void (*others[])(Drawing&) = {slice, foot, nose, fork};
    others[m.frame - 2](d);
}

void landscape(Drawing& d, const Shape& canvas) {
    d.circle({60, 36}, 9, honey).detail().on(canvas);
    d.polygon({{8, 72}, {30, 30}, {52, 72}}, grape).detail().on(canvas);
    d.polygon({{40, 72}, {64, 44}, {90, 72}}, teal).detail().on(canvas);
}

void portrait(Drawing& d, const Shape& canvas, Color face) {
    // The shoulders reach down to 94, far below the canvas, which ends at 70. on() keeps them
    // inside, and the frame stays free.
    d.ellipse({48, 74}, 24, 20, felt).detail().on(canvas);
    d.ellipse({48, 42}, 13, 16, face).detail().on(canvas);
    d.ellipse({50, 46}, 7, 5, shaded(face, 0.2)).detail().on(canvas);
    paint_eyes(d, {48, 36}, 5, 4);
}

void still_life(Drawing& d, const Shape& canvas) {
    d.box(8, 54, 88, 74, cocoa).detail().on(canvas);
    d.polygon({{24, 54}, {56, 54}, {56, 36}}, honey).detail().on(canvas);
    d.circle({68, 46}, 8, red).detail().on(canvas);
    d.circle({61, 42}, 5, honey).detail().on(canvas);  // somebody has taken a bite
}

void stop(Drawing& d, const Shape& canvas) {
    d.circle({48, 40}, 24, red).detail().on(canvas);
    d.box(30, 35, 66, 45, cream).detail().on(canvas);
}

void painting(Drawing& d, const Moment& m) {
    d.box(2, 4, 94, 78, gilt, 3).depth(5);
    d.part();
    // One ground per frame, in the order of the cases below: the first portrait is on moss, the
    // second, with a mint face, on rose. A new painting needs an entry here as well as a case.
    constexpr Color grounds[] = {sky, moss, bark, cream, ink, rose, slate, lemon};
    const Shape& canvas = d.box(10, 12, 86, 70, grounds[m.frame], 1).flat();
    switch (m.frame) {
        case 0:
            return landscape(d, canvas);
        case 1:
            return portrait(d, canvas, skin);
        case 2:
            return still_life(d, canvas);
        case 3:
            return stop(d, canvas);
        case 4:
            return;  // the artist asks for silence
        case 5:
            return portrait(d, canvas, mint);
        case 6:  // it hung the other way round yesterday
            for (const double y : {24.0, 40.0, 56.0})
                d.line_to({14, y}, {82, y + 6}, 4, sky).detail().on(canvas);
            return;
        default:
            d.ellipse({48, 42}, 26, 9, honey).detail().on(canvas);  // a banana
    }
}

void bench(Drawing& d, const Moment&) {
    // The legs start at 24, two above the seat's lower edge, and the seat is painted over them.
    for (const double x : {18.0, 110.0}) d.line_to({x, 24}, {x, 46}, 4, bark);
    d.part();
    d.box(4, 12, 124, 26, velvet, 6).depth(4);
    for (const double x : {34.0, 64.0, 94.0}) d.circle({x, 18}, 2, gilt).detail();
}

void show_case(Drawing& d, const Moment& m) {
    d.box(6, 70, 74, 110, felt, 2).depth(5);
    d.part();
    constexpr Color inside[] = {red, honey, leaf, orchid, sky, cream};
    const Color color = inside[m.frame];
    // Three shapes and six colors: the shape repeats after three frames, the color doesn't. Frame
    // 1 is a ball in honey, frame 4 the same ball in sky.
    if (m.frame % 3 == 0) d.polygon({{24, 66}, {56, 66}, {40, 34}}, color, 3);
    if (m.frame % 3 == 1) d.circle({40, 52}, 13, color);
    if (m.frame % 3 == 2) d.stroke(curve({{26, 64}, {32, 36}, {48, 60}, {56, 34}}), {4, 4, 4, 4}, color);
    d.part();
    // The glass has to come after the exhibit, which is then seen through it.
    d.box(8, 14, 72, 70, ice, 2).flat().see_through(0.35);
    d.line_to({18, 24}, {30, 24}, 2, cream).detail();
}

void facade(Drawing& d, const Moment&) {
    d.box(30, 92, 610, 262, shaded(marble, 0.2), 0).flat();
    d.part();
    d.polygon({{10, 94}, {320, 6}, {630, 94}}, marble, 2).depth(8);
    d.part();
    d.polygon({{90, 84}, {320, 20}, {550, 84}}, velvet, 2).flat();
    d.circle({320, 58}, 24, cream).flat();  // a hand that says no
    for (int i = 0; i < 4; ++i) d.line_to({310.0 + i * 7, 60}, {308.0 + i * 8, 44}, 3, velvet).detail();
    // The palm covers the lower ends of the four fingers and joins them into a hand.
    d.ellipse({321, 64}, 13, 10, velvet).detail();
    for (int i = 0; i < 7; ++i) {
        // Seven columns from 54 to about 586, which leaves the same 54 on both sides of a picture
        // 640 wide. Another number of columns needs another distance: 532 divided by one less than
        // their number.
        const double x = 54.0 + i * 88.7;
        d.part();
        d.box(x - 16, 104, x + 16, 252, marble, 2).depth(8);
        // Capital and base each overlap the shaft by 2, so that no seam shows between them.
        d.box(x - 22, 94, x + 22, 106, lit(marble), 2);
        d.box(x - 22, 250, x + 22, 264, lit(marble), 2);
    }
    d.part();
    d.box(14, 262, 626, 275, marble, 1);
    d.box(2, 275, 638, 288, shaded(marble, 0.1), 1);
}

const Table<Motif> pictures{
    {"museum_rope", rope, 96, 56},         {"museum_bust", bust, 64, 128},
    {"museum_painting", painting, 96, 80}, {"museum_bench", bench, 128, 48},
    {"museum_case", show_case, 80, 112},   {"museum_facade", facade, 640, 288},
};

}  // namespace

}  // namespace art
