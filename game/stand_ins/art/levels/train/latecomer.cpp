/*
 * Paints a giant from the chest up, who holds up a ticket and calls out. He is built around x =
 * 500 in picture units, from back to front: suit, ears, face, hat, features, and the raised arm.
 * The wave moves mouth and hand, the beat his eyes, and what the moment says picks his words.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He has a ticket, and would fit in if the train were forty times as large. He lets everybody go first, and
// is at the last stop before them.
namespace art {

namespace {

constexpr Color face = rgb(240, 188, 160), hair = rgb(120, 78, 62), suit = rgb(70, 76, 108);

void latecomer(Drawing& d, const Moment& m) {
    d.part();
    d.blob({{250, m.height + 40}, {290, 400}, {420, 340}, {580, 340}, {710, 400}, {750, m.height + 40}}, suit)
        .depth(20);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({500 + side * 176, 200}, 34, face).depth(8);
    }
    d.part();
    d.blob({{328, 200}, {350, 100}, {500, 60}, {650, 100}, {672, 200}, {640, 320}, {500, 366}, {360, 320}},
           face)
        .depth(24);
    d.part();
    d.blob({{360, 104}, {372, 30}, {500, 4}, {628, 30}, {640, 104}}, suit).depth(14);
    d.part();
    d.line_to({316, 104}, {684, 104}, 13, shaded(suit)).depth(5);
    paint_eyes(d, {500, 174}, 70, 30, {-0.6 + m.beat * 1.2, 0.5});
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({{500, 242}, {500 + side * 60, 238}, {500 + side * 108, 268}}), {17, 13, 4}, hair)
            .depth(5);
    }
    d.part();
    d.circle({500, 222}, 19, lit(face, 0.2)).depth(4);
    d.part();
    d.ellipse({500, 294}, 26, 17 + m.wave() * 6, brick).flat();
    // Ticket, sleeve and palm are placed from this point and move together, while the sleeve's
    // lower end stays put. The palm comes last and covers the ticket's lowest 22 units, so he
    // seems to hold it.
    const Point hand{734, 250 + m.wave() * 14};
    d.part();
    d.box(hand.x - 22, hand.y - 66, hand.x + 26, hand.y, lemon, 4).depth(4);
    d.part();
    d.stroke({{740, 540}, hand + Point{0, 40}}, {40, 32}, suit).depth(10);
    d.part();
    d.circle(hand + Point{0, 10}, 32, face).depth(8);
    // If both are said, polite wins.
    const auto words = m.says("polite") ? "AFTER YOU!" : m.says("walked") ? "I WALKED." : "WAIT FOR ME!";
    paint_speech(d, words, {4, 176}, 22, {350, 262});
}

const Table<Motif> pictures{{"express_latecomer", latecomer}};

}  // namespace

}  // namespace art
