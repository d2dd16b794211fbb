/*
 * Paints an admiral in his bath, the soap that belongs to it, and a telephonist with a speech
 * bubble. Both figures are built from back to front around a middle column, 95 for him and 132 for
 * her, with loops over side = -1 and 1 for what comes in pairs. Coordinates are cells of the room,
 * turned into drawing positions by an InRoom, while radii and stroke widths are plain units.
 * Movement comes from the moment's wave and frame, and nothing is kept between calls.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two who run things from where they sit: the navy from a bathtub, and the pizzerias from three telephones
namespace art {

namespace {

using half::InRoom;

constexpr Color foam = rgb(236, 244, 240), navy = rgb(52, 62, 110), gilt = rgb(232, 184, 80),
                beard = rgb(230, 226, 220), blouse = rgb(236, 128, 88), lacquer = rgb(122, 52, 70);

// The point given is on the deck line at the foot of the mast; the hull hangs below it and the
// sail stands above. Offsets and mast width grow with size, so 1.5 puts the masthead 84 units up,
// but the depths stay fixed. It opens a part of its own, so callers need not do so first.
void boat(Drawing& d, Point at, double size, Color sail) {
    d.part();
    d.polygon({at + Point{-34, 0} * size, at + Point{36, 0} * size, at + Point{22, 18} * size,
               at + Point{-22, 18} * size},
              cocoa, 4)
        .depth(5);
    d.line_to(at, at + Point{0, -56} * size, 3 * size, bark);
    d.polygon({at + Point{4, -54} * size, at + Point{34, -8} * size, at + Point{4, -8} * size}, sail, 2)
        .depth(4);
}

void admiral(Drawing& d, const Moment& m) {
    constexpr InRoom in{58, 1};
    // One value drives the boats, hands and arms, so they stay in step. Multiplied by side it
    // lifts one hand while the other sinks.
    const double bob = m.wave() * 0.4;
    d.part();
    d.blob(in({{74, 33}, {75, 23}, {84, 18}, {106, 18}, {115, 23}, {116, 33}}), skin).depth(22);
    for (const double x : {88.0, 102.0}) d.circle(in(x, 25), 5, rose).detail();
    d.part();
    d.blob(in({{84, 14}, {86, 7}, {95, 5}, {104, 7}, {106, 14}, {102, 20}, {88, 20}}), skin).depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(95 + side * 4.6, 10.6), 21, cream).flat();
        d.circle(in(95 + side * 4.6 + 1, 11), 9, ink).detail();
        d.line_to(in(95 + side * 7.4, 7.6 - side * 0.5), in(95 + side * 2.4, 8.4), 6, beard).detail();
    }
    d.part();
    d.blob(in({{84, 14.6}, {90, 15}, {95, 14}, {100, 15}, {106, 14.6}, {105, 22}, {95, 27}, {85, 22}}), beard)
        .depth(10);
    // Negative waves are cut off at zero, so the mouth rests at 8 for that half of the movement
    // and opens further during the other.
    d.ellipse(in(95, 17.4), 17, 8 + std::max(0.0, m.wave()) * 9, brick).detail();
    d.part();
    d.circle(in(95, 13), 21, rose).depth(5);
    d.part();
    d.blob(in({{79, 7.6}, {85, 4}, {95, 1.6}, {105, 4}, {111, 7.6}, {95, 6.6}}), navy).depth(8);
    d.line_to(in(82, 7), in(108, 7), 4, gilt).detail();
    d.circle(in(95, 4.2), 11, gilt).depth(3);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(95 + side * 18, 24), in(95 + side * 28, 25), in(95 + side * 27, 17 + bob * side)}),
                 {40, 33, 25}, skin)
            .depth(9);
        // The boat's deck is three rows above the middle of the hand, and both carry the same bob
        // * side. The hand comes after the boat, so that it closes over the hull.
        boat(d, in(95 + side * 27, 13.4 + bob * side), 1.5, side < 0 ? red : sky);
        d.part();
        d.circle(in(95 + side * 27, 16.4 + bob * side), 27, skin).depth(6);
    }
    // Foam goes over the body, and the two floating boats go over the foam. Its scatter takes no
    // frame, so the bubbles hold still while the boats move.
    for (int i = 0; i < 17; ++i) {
        d.part();
        d.circle(in(64 + i * 3.9, 31 - scatter(i) * 2), 20 + scatter(i, 1) * 20, foam).depth(5);
    }
    boat(d, in(80, 29 + bob), 1.1, cream);
    boat(d, in(110, 29 - bob), 1.1, honey);
    d.part();
    in.box(d, 98, 21.4, 99, 22, skin, 4).detail();
    // Two frames of PING on the right, then two of PONG on the left.
    const bool ping = m.frame % 4 < 2;  // his boats are bats, and players the ball
    std::vector<Point> star{{112, 4},  {114.6, 6}, {118, 4.6}, {117.6, 8},   {121, 10}, {117, 11.4},
                            {116, 15}, {113, 12},  {109, 13},  {110.6, 9.6}, {108, 7},  {111.4, 7}};
    if (!ping)
        for (Point& corner : star) corner.x = 190 - corner.x;
    d.part();
    d.polygon(in(star), lemon, 2).flat();
    paint_text(d, ping ? "PING" : "PONG", in(ping ? 111 : 73, 8.2), 24, red);
}

void soap(Drawing& d, const Moment& m) {  // it has fallen into his bath
    // The box follows the width and height it is given, but the lettering below has a fixed place
    // and size and does not move with them.
    d.box(1, 1, m.width - 1, m.height, rose, 8).depth(8);
    paint_text(d, "SOAP", {19, 14}, 20, cream);
}

void telephonist(Drawing& d, const Moment& m) {
    constexpr InRoom in{104, 4};
    d.part();
    d.blob(in({{112, 42}, {114, 30}, {122, 25}, {142, 25}, {150, 30}, {152, 42}}), blouse).depth(22);
    d.part();
    d.polygon(in({{127, 25}, {137, 25}, {132, 31}}), cream, 3).depth(4);
    d.part();
    d.blob(in({{118, 20}, {119, 8}, {132, 4.6}, {145, 8}, {146, 20}, {142, 27}, {122, 27}}), lacquer)
        .depth(14);
    d.part();
    d.blob(in({{123, 19}, {124, 12.4}, {132, 11}, {140, 12.4}, {141, 19}, {132, 27}}), skin).depth(12);
    // The eyes jump between two positions instead of gliding, and a wave of exactly zero counts as
    // left. Both pupils get the same shift, so they look the same way.
    const double look = m.wave() > 0 ? 1 : -1;
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(132 + side * 4, 16.6), 22, cream).flat();
        d.circle(in(132 + side * 4 + look, 17), 9, ink).detail();
        d.part();
        d.circle(in(132 + side * 10.4, 17.4), 26, ink).depth(5);
        d.part();
        d.stroke(curve({in(132 + side * 18, 30), in(132 + side * 24, 25), in(132 + side * 14, 19)}),
                 {26, 22, 17}, blouse)
            .depth(7);
        d.part();
        // A handset at each ear, drawn after the arm that holds it. The third telephone is the
        // headset, whose band is added after the loop and ends at columns 121.4 and 142.6, on the
        // ear pieces.
        d.stroke({in(132 + side * 13, 14), in(132 + side * 13.6, 21.4)}, {13}, side < 0 ? red : moss)
            .depth(4);
    }
    d.stroke(curve({in(121.4, 15), in(132, 4.4), in(142.6, 15)}), {5}, ink).detail();
    d.part();
    d.circle(in(132, 19.8), 13, rose).depth(3);
    d.ellipse(in(132, 22.8), 12, m.frame % 2 ? 9 : 4, red).detail();
    d.part();
    d.box(8, 412, 352, 494, cream, 14).flat();
    // The tail begins 8 units inside the box and has the same flat cream, so the two join without
    // a seam. Unlike the figure, the bubble is placed in drawing units, so changing the InRoom
    // corner would not move it.
    d.polygon({{270, 420}, {320, 420}, {392, 330}}, cream).flat();
    paint_text(d, "NO, SIR.", {26, 424}, 26, ink);
    paint_text(d, "IT IS MEANT TO MOVE.", {24, 460}, 18, ink);
}

const Table<Motif> pictures{
    {"front_admiral", admiral}, {"front_soap", soap}, {"plaza_operator", telephonist}};

}  // namespace

}  // namespace art
