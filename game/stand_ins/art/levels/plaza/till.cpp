/*
 * Draws four pictures for the plaza: a till's front, its cashier, an espresso machine and a cup.
 * The table at the end ties each name to its function and picture size. Till, machine and cup are
 * laid out in the coordinates of a larger room, which an InRoom moves into the picture, while the
 * cashier uses the picture's own units. All movement is worked out from the Moment, so no function
 * depends on an earlier call.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A till, as large as a house: its drawers are steps for whoever crashes into them. And what is made with
// milk
namespace art {

namespace {

constexpr Color enamel = rgb(206, 74, 62), chrome = rgb(206, 214, 226), green = rgb(48, 92, 74),
                coffee = rgb(112, 68, 48), crema = rgb(222, 170, 110), china = rgb(250, 244, 232);

// Left and top of the till in its room. The drawers reach from 38 to 112, and those 74 steps of 16
// units make the width of 1184 in the table.
constexpr half::InRoom at{38, 23};

// The handle sits on the middle, but the price starts 2 in from the left: between 38 and 76 the
// handle takes 52 to 62 and the text begins at 40, so a longer price runs towards it.
void drawer(Drawing& d, double left, double top, double right, double bottom, std::string_view price) {
    d.part();
    at.box(d, left, top, right, bottom, enamel, 4).depth(10);
    at.box(d, left + 1, top + 1.6, right - 1, bottom - 0.8, shaded(enamel, 0.15), 5).flat();
    at.box(d, (left + right) / 2 - 5, top + 2.6, (left + right) / 2 + 5, top + 3.8, chrome, 8).depth(4);
    paint_text(d, price, at(left + 2, top + 2.2), 30, cream);
}

// Neighbours share their edges, and the right column begins at 23 where the left one begins at 29:
// that difference is the step.
void till_front(Drawing& d, const Moment&) {
    d.outline = 4;
    drawer(d, 38, 29, 76, 35.5, "1.99");
    drawer(d, 38, 35.5, 76, 42, "COINS");
    drawer(d, 76, 23, 112, 29, "2.99");
    drawer(d, 76, 29, 112, 35.5, "NOTES");
    drawer(d, 76, 35.5, 112, 42, "LUNCH");
}

void cashier(Drawing& d, const Moment& m) {  // she has seen customers come in harder
    const double chew = m.wave(2) * 4;
    d.blob({{60, 300}, {76, 210}, {130, 180}, {220, 180}, {274, 210}, {290, 300}}, teal).depth(14);
    d.part();
    d.blob({{96, 150}, {84, 70}, {120, 16}, {176, 0}, {232, 16}, {268, 70}, {256, 150}}, orange).depth(10);
    d.part();
    d.ellipse({176, 112}, 68, 76, skin).depth(9);
    for (const double x : {150.0, 202.0}) {
        d.circle({x, 100}, 21, cream);
        d.circle({x + m.wave() * 7, 104}, 9, ink).detail();
        // The lid comes after the pupil and reaches down to 97, over the pupil's top at 95, which
        // makes her look tired.
        d.box(x - 22, 78, x + 22, 97, skin, 6).flat();
    }
    d.ellipse({176, 128}, 13, 10, rose).flat();
    d.ellipse({176 + chew, 156}, 17, 8 + chew, brick).detail();
    d.part();
    paint_speech(d, "3.99 FOR YOU.", {262, 110}, 17, {240, 160});
}

// The espresso machine: it presses whoever climbs into it through tin.
constexpr half::InRoom bar{2, 3};

void machine(Drawing& d, const Moment& m) {
    d.outline = 4;
    bar.box(d, 42, 5, 63, 22, chrome, 12).depth(16);
    bar.box(d, 43, 6.4, 62, 10, enamel, 8).flat();
    paint_text(d, "DOPPIO", bar(44.6, 7.1), 34, cream);
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.circle(bar(48 + i * 5, 13), 26, cream).depth(5);
        d.line_to(bar(48 + i * 5, 13),
                  bar(48 + i * 5, 13) + towards(140 + 60 * i + m.wave(2, i * 0.3) * 30) * 20, 3, red)
            .detail();
    }
    d.part();
    // Four puffs a quarter of a beat apart. Each climbs from 3.8 to 1.8, past the picture's top at
    // 3, and starts again below: at beat 0 they stand at 3.8, 3.3, 2.8 and 2.3.
    for (int i = 0; i < 4; ++i)
        d.circle(bar(47 + i * 4, 3.8 - std::fmod(m.beat + i * 0.25, 1.0) * 2), 12, smoke)
            .see_through(0.6)
            .detail();
}

void cup(Drawing& d, const Moment& m) {
    d.outline = 4;
    d.stroke(curve({bar(4, 9), bar(1.6, 11), bar(2.4, 15), bar(6, 16)}), {18}, china).depth(6);
    d.part();
    const Shape& side = d.polygon(bar({{3, 7}, {27, 7}, {25, 22}, {5, 22}}), china, 8).depth(16);
    // A plain box from 3 to 27, though the cup narrows to 5 to 25 at its foot, so it has to be
    // laid on the side.
    bar.box(d, 3, 9, 27, 21.4, coffee, 0).detail().on(side);
    for (int i = 0; i < 10; ++i)
        d.ellipse(bar(4.6 + i * 2.3, 9 + m.wave(1, i * 0.17) * 0.2), 22, 12, crema).detail().on(side);
    d.part();
    for (const double x : {11.0, 18.0}) {
        d.circle(bar(x, 13), 20, china);
        d.circle(bar(x + 0.4 + m.wave() * 0.3, 13.2), 8, ink).detail();
    }
    d.blob({bar(12, 16), bar(17, 16), bar(14.5, 18)}, crema).flat();
}

const Table<Motif> pictures{{"plaza_tillfront", till_front, 1184, 336},
                            {"plaza_cashier", cashier, 512, 300},
                            {"plaza_espressomachine", machine, 976, 304},
                            {"plaza_espressocup", cup, 976, 304}};

}  // namespace

}  // namespace art
