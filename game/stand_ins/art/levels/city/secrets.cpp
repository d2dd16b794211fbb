/*
 * Draws the city's odds and ends, one function to a picture, and lists them by name in a table at
 * the end, some with a size. The functions hand nothing on to one another. What changes reaches
 * them through the Moment: its frame picks a text, its progress opens the chest, its beat moves
 * the steps and its wave bobs the child. Shapes made later lie over earlier ones, so the order of
 * the calls is part of the picture.
 */
#include <array>
#include <cmath>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What the city keeps to itself: a bank, a telephone, and three escalators
namespace art {

namespace {

void cash_desk(Drawing& d, const Moment& m) {
    d.box(6, 96, 314, 254, cocoa, 8).depth(10);
    d.box(24, 132, 296, 142, honey, 3).flat();
    d.part();
    d.box(30, 8, 290, 74, night, 10).depth(5);
    paint_centred(d, m.frame ? "COMPLAINTS" : "CASHIER", {160, 18}, 24, lemon);
    paint_centred(d, m.frame ? "HIT HIM HARDER" : "HIT HIM FOR SERVICE", {160, 50}, 13, cream);
    d.part();
    for (double x : {40.0, 280.0}) d.line_to({x, 74}, {x, 98}, 4, slate);
}

// All that the city has saved springs out as soon as somebody gets there.
void treasure_chest(Drawing& d, const Moment& m) {
    constexpr double rim = 214;
    const double open = m.progress;
    const Placement chest = Placement{}.at({80, 0});  // beside its lid
    d.place = chest;
    const Point note{160, std::lerp(rim + 10, 16, open)};
    if (open > 0) {
        // The coils fill the gap between note and chest, and at first there is none: at open 0.5
        // the note is at y 120 and the loop would start at 270, past its end at 234. At 1 it
        // starts at 166 and makes seven coils.
        for (double y = note.y + 150; y < rim + 20; y += 10) d.ellipse({160, y}, 22, 7, steel);
        d.part();
        d.place = chest.at(note).turned(-5);
        d.box(-140, 0, 140, 152, cream, 4).depth(6);
        paint_centred(d, "I O U", {0, 18}, 56, brick);
        paint_centred(d, "ONE TREASURE", {0, 92}, 21, ink);
        paint_centred(d, "THE MAYOR", {0, 122}, 15, slate);
        d.place = chest;
    }
    d.part();
    // The front comes after the note and its spring, and so hides what is still inside.
    d.box(20, rim, 300, 318, cocoa, 8).depth(12);
    for (const double x : {44.0, 256.0}) d.box(x, rim, x + 20, 318, honey, 3).depth(3);
    d.part();
    // The lid has its origin in its lower left corner and turns about that as a hinge. Opening
    // also narrows it, from 280 to 168.
    d.place = chest.at({20, rim + 6}).turned(-100 * open).scaled(1 - 0.4 * open, 1);  // its lid
    d.polygon({{0, 0}, {0, -40}, {30, -66}, {250, -66}, {280, -40}, {280, 0}}, shaded(cocoa, 0.15), 10)
        .depth(8);
    // The clasp is drawn while the lid's place still holds, so it goes up with the lid.
    d.box(116, -24, 164, 14, honey, 4).depth(4);
    d.place = {};
}

// Seven is what one dials first.
void call_card(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 156, honey, 12).depth(8);
    paint_centred(d, "TAXI? DIAL", {160, 26}, 32, ink);
    d.part();
    d.box(16, 78, 304, 138, cream, 10).depth(5);
    paint_centred(d, "DAYS IN A WEEK", {160, 96}, 23, brick);
}

void digit(Drawing& d, const Moment& m) {
    d.circle({44, 44}, 38, cream).depth(6);
    // The closing zero makes a string of it. Frame 7 gives "7"; the frame has to stay within 0 to
    // 9, since 10 would already be a colon.
    const char words[] = {static_cast<char>('0' + m.frame), 0};
    paint_centred(d, words, {44, 22}, 44, ink);
}

// Whoever has dropped into his number hears him.
void voice(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    constexpr std::array says{"ZZZ",     "NO.",  "WHO?",    "WRONG!", "MUM?",
                              "HOP IN!", "SOLD", "SUNDAY!", "NEIN",   "SHHH"};
    // The last character of the name is the number dialled: a name ending in 7 answers "SUNDAY!".
    // Nothing checks the index, so a name that gets this far must end in a digit.
    paint_speech(d, says[static_cast<std::size_t>(m.name.back() - '0')], {18, 20}, 17, {80, 120});
}

// Half its size
void receiver(Drawing& d, const Moment&) {
    d.outline = 4;
    d.stroke({{110, 110}, {300, 62}, {1300, 62}, {1490, 110}}, {46, 34, 34, 46}, red).depth(16);
    for (double x : {110.0, 1490.0}) {
        d.part();
        d.ellipse({x, 148}, 96, 52, red).depth(14);
        for (int i = -2; i < 3; ++i) d.circle({x + i * 26, 160}, 7, ink).detail();
    }
    d.part();
    paint_eyes(d, {800, 58}, 36, 24, {0, 1});
}

void liftman(Drawing& d, const Moment& m) {
    constexpr std::array says{"DOWN ONLY!", "MIND THE GAP!", "IT'S BROKEN!"};
    // Cap, face, shoulders and speech are measured from here. The buttons and the lower edge of
    // the coat have heights of their own and would not move along.
    constexpr Point head{170, 124};
    d.part();
    d.box(head.x - 50, head.y + 46, head.x + 50, 300, red, 26).depth(10);
    for (double y : {196.0, 230.0, 264.0}) d.circle({head.x, y}, 7, honey).flat();
    d.part();
    d.circle(head, 46, skin).depth(8);
    paint_eyes(d, head + Point{0, -6}, 17, 12, {-1, 0.5});
    d.ellipse(head + Point{0, 22}, 12, 5, ink).flat();
    d.part();
    d.box(head.x - 38, head.y - 64, head.x + 38, head.y - 30, red, 5).depth(4);
    d.box(head.x - 40, head.y - 38, head.x + 40, head.y - 28, honey, 3).flat();
    paint_speech(d, says[std::size_t(m.frame)], {4, 4}, 24, head + Point{-44, -10});
}

// He didn't only mean the escalator.
void down_i_said(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    d.box(6, 6, m.width - 6, m.height - 6, honey, 10).depth(8);
    paint_centred(d, "DOWN,", {middle, 22}, 32, ink);
    paint_centred(d, "I SAID!", {middle, 64}, 24, brick);
    d.part();
    d.polygon({{middle - 18, 104},
               {middle + 18, 104},
               {middle + 18, 164},
               {middle + 50, 164},
               {middle, 222},
               {middle - 50, 164},
               {middle - 18, 164}},
              red, 4)
        .depth(5);
}

// Its steps go down, or up if it is played backwards.
void escalator(Drawing& d, const Moment& m) {
    constexpr int steps = 23;
    const double across = m.width / 22, up = across / 2, foot = up * 22;
    const Shape& side = d.polygon({{0, foot}, {m.width, 0}, {m.width, 44}, {0, foot + 44}}, steel).detail();
    for (int i = -1; i < steps; ++i) {
        // A full beat moves a step one place down and to the left, to where the one before it
        // began, so the loop has no seam. In a picture 352 wide a step is 16 by 8, and step 0 goes
        // from (16, 168) to (0, 176). The steps at either end keep the edges filled meanwhile.
        const Point at{(i + 1 - m.beat) * across, foot - (i + 1 - m.beat) * up};
        d.box(at.x, at.y, at.x + across, at.y + 30, slate).detail().on(side);
        d.box(at.x, at.y, at.x + across, at.y + 5, honey).detail().on(side);
    }
}

void stuck(Drawing& d, const Moment& m) {
    paint_speech(d, m.frame ? "WE'RE STUCK!" : "HELP!", {6, 6}, 22, {60, 72});
}

// Whoever misses the gap is one more to play with.
void ball_pit(Drawing& d, const Moment& m) {
    constexpr std::array colors{rose, lemon, mint, sky, orchid};
    const Point child{150, 62 + 4 * m.wave()};
    d.circle(child, 30, skin).depth(6);
    paint_eyes(d, child + Point{0, -6}, 12, 9, {0, -1});
    d.ellipse(child + Point{0, 13}, 11, 7, brick).detail();
    paint_speech(d, "STAY!", {196, 8}, 24, {184, 52});
    for (int i = 0; i < 62; ++i) {
        d.part();
        // Two rows of 31 balls, drawn after the child so that they bury its lower edge.
        // Multiplying by 7 mixes the colours: rose, mint, orchid, lemon, sky, and round again.
        d.circle({8 + i % 31 * 16.6, (i < 31 ? 98.0 : 116.0) + 5 * scatter(i)}, 13,
                 colors[std::size_t(i * 7 % 5)])
            .depth(3);
    }
}

const Table<Motif> pictures{
    {"city_cashdesk", cash_desk, 320, 256},
    {"city_treasurechest", treasure_chest},
    {"city_callcard", call_card, 320, 160},
    {"city_digit", digit, 88, 88},
    {"city_voice", voice, 160, 128},
    {"city_receiver", receiver, 1600, 208},
    {"city_liftman", liftman},
    {"city_downisaid", down_i_said},
    {"city_escalator", escalator},
    {"city_stuck", stuck},
    {"city_ballpit", ball_pit},
};

}  // namespace

}  // namespace art
