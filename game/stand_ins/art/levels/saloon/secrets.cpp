/*
 * Draws the saloon's hidden pastimes, one function to a picture, and lists them by name in
 * pictures at the end. Each function adds shapes to the Drawing it is given and takes what changes
 * from the Moment: wave for swaying, frame for choosing a state. Shapes go in from back to front,
 * so the order of the calls settles what covers what. No function keeps anything between calls.
 * Only king stands outside the table, since it needs more arguments than a Motif gets; kings calls
 * it once for each card.
 */
#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever has found somewhere to pass the time: a harmonica, a lasso, a game of cards
namespace art {

namespace {

// The gates are its holes.
void harmonica(Drawing& d, const Moment&) {
    constexpr half::InRoom at{0, 17};
    d.part();
    const Shape& metal = at.box(d, 0.6, 18, 104, 24, steel, 14);
    at.box(d, 0, 19.8, 105, 22.2, cocoa, 0).detail().on(metal);
    // Holes are 2 wide and 3.2 apart, which leaves 1.2 of the band between them. The loop runs
    // from 3 to 99, so there are 31, and the last ends at 101, short of the band's end at 105.
    for (double x = 3; x < 102; x += 3.2) at.box(d, x, 20.1, x + 2, 21.9, ink, 2).detail().on(metal);
    d.line_to(at(2, 18.7), at(103, 18.7), 3, smoke).detail().on(metal);
    for (const double x : {2.2, 102.6})
        for (const double y : {19.0, 23.0}) d.circle(at(x, y), 6, slate).flat();
    paint_centred(d, "FIVE NOTES, AND ONE WRONG ONE", at(52, 22.5), 14, lit(steel, 0.7));
}

// It lies among the others, and whoever steps on it slips.
void wrong_note(Drawing& d, const Moment&) {
    d.line_to({44, 50}, {44, 8}, 6, ink);
    d.stroke(curve({{44, 9}, {54, 16}, {58, 30}}), {7, 5, 3}, ink).flat();
    d.part();
    d.ellipse({30, 48}, 20, 14, night).depth(5);
    for (const double x : {22.0, 36.0}) {
        d.circle({x, 45}, 5, cream).flat();
        d.circle({x + 1, 46}, 2, ink).detail();
    }
    d.line_to({23, 55}, {36, 53}, 3, red).flat();
}

void musician(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{34, 8};
    d.part();
    d.blob(at({{38, 22}, {40, 10}, {56, 8.6}, {72, 10}, {74, 22}, {70, 32}, {42, 32}}), tan).depth(24);
    paint_eyes(d, at(56, 13), 130, 36, {m.wave() * 0.8, 0.3});
    d.part();  // his hair has got the rhythm, too
    // The outer tufts move by +wave and the middle one by -wave, so they sway against each other
    // while the roots stay where they are on the head.
    d.blob(at({{39, 14},
               {42 + m.wave(), 7.4},
               {49, 9},
               {56 - m.wave(), 6.8},
               {63, 9},
               {70 + m.wave(), 7.4},
               {73, 14},
               {66, 10.6},
               {46, 10.6}}),
           bark)
        .depth(8);
    // side puts the cheeks at 43.4 and 68.6, evenly about the nose at 56. Both sizes grow by the
    // same 12 * wave(2), so a cheek of 70 by 60 becomes 82 by 72 when the wave is 1.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(56 + side * 12.6, 27.4), 70 + 12 * m.wave(2), 60 + 12 * m.wave(2), mix(tan, red, 0.35))
            .depth(12);
    }
    d.part();
    d.ellipse(at(56, 25.4), 70, 22, brick).depth(6);
}

// His eyes, from the wrong note on
void wince(Drawing& d, const Moment& m) {
    // Only frame 0 has anything in it; in later frames the picture stays empty and whatever is
    // behind it shows.
    if (m.frame > 0) return;
    for (const double x : {45.0, 305.0}) {
        // Points from each eye towards the middle at 176. The left eye gets 1 and its stroke runs
        // 21, 65, 21; the right one gets -1 and runs 329, 285, 329, so the two tips face each
        // other like > and <.
        const double in = x < 176 ? 1 : -1;
        d.part();
        d.ellipse({x, 50}, 40, 48, shaded(tan, 0.16)).depth(6);
        d.stroke({{x - in * 24, 27}, {x + in * 20, 50}, {x - in * 24, 73}}, {6, 8, 6}, ink).flat();
    }
}

// A lasso has caught the one who threw it; the corridors are its coils.
void lassoed(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{8, 3};
    d.part();
    d.polygon(at({{15, 24}, {37, 24}, {41, 39}, {11, 39}}), sea, 20).depth(16);
    d.part();
    d.blob(at({{17, 16}, {19, 11}, {26, 10}, {33, 11}, {35, 16}, {33, 23}, {26, 26}, {19, 23}}), skin)
        .depth(16);
    paint_eyes(d, at(26, 14.6), 62, 24, {m.wave(), 0});
    d.part();
    d.ellipse(at(26, 17.4), 22, 16, mix(skin, red, 0.35)).depth(5);
    d.ellipse(at(26, 22.8), 26, 12 + 5 * m.wave(2), brick).flat();
    d.part();
    d.polygon(at({{9, 9.8}, {14, 8.2}, {38, 8.2}, {43, 9.8}, {36, 11.4}, {16, 11.4}}), cocoa, 12).depth(8);
    d.polygon(at({{17, 8.6}, {19, 3.6}, {26, 4.6}, {33, 3.6}, {35, 8.6}}), cocoa, 14).depth(10);
    paint_speech(d, "GO, HORSE!", at(33.6, 13), 19, at(30, 22.6));
}

void rope(Drawing& d, const Moment&) {
    constexpr half::InRoom at{0, 9};
    // Only the first entry names std::tuple; the others are converted to its type, so its numbers
    // must be written as doubles.
    for (const auto& [from, to, y] : {std::tuple{0.0, 43.0, 10.0}, {9.0, 52.0, 20.0}, {0.0, 43.0, 30.0}}) {
        d.part();
        const Shape& line = at.box(d, from, y, to, y + 2, tan, 14).depth(9);
        // Starting one step outside the strand lets the first slanting line cross its left end, so
        // that the twist doesn't begin with a bare corner.
        for (double x = from - 1; x < to; x += 1.5)
            d.line_to(at(x, y + 2), at(x + 1.6, y), 4, shaded(tan, 0.35)).detail().on(line);
        // The knot goes on the loose end: at 43 for the strands that start at 0, and at 9 for the
        // one that starts further in. The knots thus change sides from strand to strand.
        const double end = from > 0 ? from : to;
        d.part();
        d.circle(at(end, y + 1), 24, tan).depth(7);
        d.stroke(curve({at(end - 0.8, y + 1.6), at(end, y + 0.6), at(end + 0.9, y + 1)}), {3},
                 shaded(tan, 0.4))
            .detail();
    }
}

// The horse has ordered them, and takes the lift.
void hurdle(Drawing& d, const Moment&) {
    for (const double y : {12.0, 32.0, 52.0}) {
        const Shape& pole = d.box(2, y - 7, 62, y + 7, cream, 5).depth(3);
        for (const double x : {8.0, 28.0, 48.0}) d.box(x, y - 7, x + 10, y + 7, red).detail().on(pole);
    }
    // The posts come after the poles so that they cover the pole ends.
    d.part();
    for (const double x : {6.0, 58.0}) d.box(x - 5, 1, x + 5, 64, bark, 3).depth(3);
}

// Two kings who have been dealt together, and a shaft between them
void king(Drawing& d, half::InRoom at, double left, double right, Color suit, Point look) {
    const double x = (left + right) / 2;
    d.part();
    at.box(d, left, 15, right, 46, cream, 14).depth(10);
    // Draws half a court card outwards from the base of the crown at y. With up at 1 the crown
    // rises above y and the face hangs below it; with -1 every height is mirrored. Only heights
    // are flipped, so look goes to both heads unchanged.
    const auto crowned = [&](double y, double up) {
        d.part();
        d.polygon({at(x - 3, y), at(x - 3.4, y - up * 4), at(x - 1.6, y - up * 2), at(x, y - up * 4.6),
                   at(x + 1.6, y - up * 2), at(x + 3.4, y - up * 4), at(x + 3, y)},
                  honey, 3)
            .depth(6);
        d.part();
        d.ellipse(at(x, y + up * 2.6), 44, 48, skin).depth(8);
        paint_eyes(d, at(x, y + up * 2), 17, 9, look);
        d.part();
        d.polygon({at(x - 2.4, y + up * 3.6), at(x + 2.4, y + up * 3.6), at(x + 1.4, y + up * 7),
                   at(x, y + up * 8), at(x - 1.4, y + up * 7)},
                  smoke, 6)
            .depth(5);
        d.part();
        d.polygon(
             {at(x - 3, y + up * 7), at(x + 3, y + up * 7), at(x + 4, y + up * 10), at(x - 4, y + up * 10)},
             suit, 6)
            .depth(6);
    };
    // The card runs from 15 to 46. One collar ends at 21 + 10 = 31 and the other at 40 - 10 = 30,
    // so they overlap by 1 at the middle and leave no gap.
    crowned(21, 1);
    crowned(40, -1);
    for (const auto& [cx, cy] : {std::pair{left + 1.3, 16.4}, {right - 1.3, 42.6}}) {
        paint_centred(d, "K", at(cx, cy), 20, suit);
        d.polygon({at(cx, cy + 1.5), at(cx + 0.5, cy + 2.1), at(cx, cy + 2.7), at(cx - 0.5, cy + 2.1)}, suit)
            .detail();
    }
}

void kings(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{1, 13};
    // The cards leave a gap from 12.8 to 21.2. The opposite signs of 0.8 turn the kings' eyes
    // towards it, and the shared wave moves both pairs up and down together.
    king(d, at, 1.6, 12.8, red, {0.8, m.wave()});
    king(d, at, 21.2, 31, ink, {-0.8, m.wave()});
}

// Each king holds one out into the gap: from its card, on the left, to its jewel.
void sceptre(Drawing& d, const Moment&) {
    d.line_to({0, 16}, {72, 16}, 7, honey).depth(3);
    for (const double x : {14.0, 34.0}) d.circle({x, 16}, 9, lit(honey, 0.3)).depth(3);
    d.part();
    d.circle({80, 16}, 13, red).depth(4);
    d.circle({76, 12}, 4, cream).detail();
}

void bets(Drawing& d, const Moment&) {
    for (const auto& [words, left, right, color] :
         {std::tuple{"ALL IN", 2.0, 116.0, mint}, {"FOLD", 122.0, 206.0, red}}) {
        d.part();
        d.box(left, 2, right, 46, color, 8).depth(5);
        paint_centred(d, words, {(left + right) / 2, 13}, 22, color == red ? cream : ink);
    }
}

// It hangs where the flush ends, and blinks.
void royal_flush(Drawing& d, const Moment& m) {
    d.part();
    const Shape& board = d.box(4, 4, 444, 108, brick, 16).depth(8);
    // Dividing by 24 numbers the columns: 20 gives 0, 44 gives 1, 68 gives 2. Adding the frame
    // swaps odd and even, so every bulb changes colour when the frame goes up by one.
    for (double x = 20; x < 440; x += 24)
        for (const double y : {14.0, 98.0})
            d.circle({x, y}, 5, (static_cast<int>(x / 24) + m.frame) % 2 ? honey : cream).detail().on(board);
    paint_centred(d, "ROYAL FLUSH", {224, 36}, 42, honey);
}

const Table<Motif> pictures{{"saloon_harmonica", harmonica},
                            {"saloon_musician", musician},
                            {"saloon_wince", wince},
                            {"saloon_lassoed", lassoed},
                            {"saloon_rope", rope},
                            {"saloon_wrongnote", wrong_note},
                            {"saloon_hurdle", hurdle},
                            {"saloon_kings", kings},
                            {"saloon_sceptre", sceptre},
                            {"saloon_bets", bets},
                            {"saloon_royalflush", royal_flush}};

}  // namespace

}  // namespace art
