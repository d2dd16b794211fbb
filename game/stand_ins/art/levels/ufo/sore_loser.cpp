/*
 * Paints one wide picture in three groups, from right to left: an arm with a watch, a weeping head
 * that speaks, and a box of tissues. The groups share nothing but the drawing, on which later
 * shapes lie over earlier ones, so their order and the order within them matter. Positions are in
 * cells of the room, radii and line widths in pixels. The arm stands still; the head and the
 * tissues move with the moment.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who has played this machine: the pillar is broken, and he cries on the glass. One runs home over his hand
// and his head. Painted at half its size.
namespace art {

namespace {

constexpr half::InRoom room{48, 12};
constexpr Color flesh = rgb(246, 196, 160), shirt = rgb(44, 104, 176), hair = rgb(120, 62, 40),
                gold = rgb(250, 200, 80), white = rgb(255, 255, 255), tears = rgb(150, 220, 255);

void arm(Drawing& d) {
    const Shape& hand =
        d.polygon(room({{227, 36.2}, {226, 36}, {220, 33}, {202, 33}, {202, 36.2}}), flesh, 4).depth(14);
    // Each crease starts 1.6 further left and 0.8 higher than the last. That is the slope of the
    // fingertips, from 226, 36 to 220, 33, so all three begin the same 0.4 beneath the edge.
    for (int i = 0; i < 3; ++i)
        d.stroke(
             curve(room({{224.4 - i * 1.6, 35.6 - i * 0.8}, {218, 35.4 - i * 0.7}, {213, 35.2 - i * 0.6}})),
             {2.5}, shaded(flesh, 0.35))
            .detail()
            .on(hand);
    d.part();
    const Shape& sleeve =
        d.polygon(room({{204, 36.2}, {204, 33}, {183, 33}, {175, 25}, {160, 25}, {160, 36.2}}), shirt, 4)
            .depth(20);
    // The stripes start above the sleeve and end below it; on(sleeve) cuts them to its bent
    // outline.
    for (double x = 162; x < 204; x += 5)
        d.line_to(room(x, 24), room(x, 37), 9, lit(shirt, 0.16)).detail().on(sleeve);
    d.part();
    // Comes after hand and sleeve, because it hides the seam where they overlap, from 202 to 204.
    room.box(d, 200.4, 32.9, 204.4, 36.2, white, 5).depth(8);  // his cuff
    d.part();
    room.box(d, 206, 32.8, 209, 36.2, hair, 2).depth(6);
    d.part();
    room.box(d, 205, 30, 210, 33.2, gold, 8).depth(8);
    d.circle(room(207.5, 31.6), 19, white).flat();
    d.line_to(room(207.5, 31.6), room(207.5, 30.7), 2.5, ink).detail();
    d.line_to(room(207.5, 31.6), room(208.2, 31.9), 2.5, ink).detail();
}

void head(Drawing& d, const Moment& m) {
    d.part();
    // Reaches down to 19.6 although the scalp begins at 19, so that the head, painted next, covers
    // the roots.
    d.polygon(room({{147, 19.6}, {147, 16}, {149, 16}, {149, 19.6}}), hair, 3);  // what is left of his hair
    for (const double x : {147.4, 148.6}) d.line_to(room(x, 16.6), room(x, 19), 2, lit(hair, 0.3)).detail();
    d.part();
    d.polygon(room({{164, 25}, {163, 25}, {157, 19}, {140, 19}, {123, 36}, {123, 36.2}, {164, 36.2}}), flesh,
              4)
        .depth(26);
    d.part();
    d.ellipse(room(161, 28), 34, 46, flesh).depth(8);  // an ear
    d.ellipse(room(161, 28), 17, 28, shaded(flesh, 0.3)).detail();
    for (const double side : {-1.0, 1.0}) {
        const double eye = 146 + side * 5;
        d.part();
        for (int i = 0; i < 3; ++i) {
            const double shift = std::fmod(m.beat + i / 3.0, 1.0);
            d.polygon(room({{eye - 1.5, 23.2}, {eye + 1.5, 23.2}, {eye + 1.9, 36.2}, {eye - 1.9, 36.2}}),
                      tears, 2)
                .flat();
            d.line_to(room(eye - 0.5, 24 + shift * 11), room(eye - 0.5, 25 + shift * 11), 3, white).detail();
        }
        d.part();
        d.stroke(curve(room({{eye - 2.4, 22.8}, {eye, 23.8}, {eye + 2.4, 22.8}})), {5}, ink).detail();
        // Multiplying by side mirrors the brow. The end towards the nose is at y 20 and the outer
        // one at 21.6 on both sides, which makes him look sad.
        d.stroke(curve(room({{eye - side * 2.6, 20}, {eye, 20.5}, {eye + side * 2.8, 21.6}})), {8}, hair);
    }
    d.part();
    d.ellipse(room(146, 26), 52, 42, lit(flesh, 0.1)).depth(12);  // red from the handkerchief
    d.ellipse(room(146, 26.6), 30, 22, rose).detail();
    d.part();
    // With the wave at 1 the mouth is 19 pixels high each way, at -1 only 9. Its width stays at
    // 44, or it would run into the tears on either side.
    d.ellipse(room(146, 30.8), 44, 14 + 5 * m.wave(), brick).depth(3);
    d.part();
    paint_speech(d, "BEST OF THREE?", room(107, 27.4), 26, room(126, 32.6));
}

void tissues(Drawing& d, const Moment& m) {
    for (const double x : {89.0, 96.0}) d.line_to(room(x, 34), room(x, 36), 4, ink);
    d.part();
    d.polygon(room({{90.6, 32.4},
                    {89.6, 29.6},
                    {91.6, 30.4},
                    {92.6 + m.wave() * 0.3, 28.6},
                    {93.6, 30.4},
                    {95.4, 29.8},
                    {94.4, 32.4}}),
              white, 3)
        .depth(5);
    d.part();
    // The box hides the lower edge of the tissue, which hangs 0.4 into it, so it must be painted
    // afterwards.
    room.box(d, 88, 32, 97, 35.1, rgb(255, 110, 180), 4).depth(8);
    paint_centred(d, "SNIFF", room(92.5, 32.8), 20, white);
}

void loser(Drawing& d, const Moment& m) {
    d.outline = 3;
    arm(d);
    head(d, m);
    // The head opens a part of its own, but the tissues don't, so it is done for them here.
    d.part();
    tissues(d, m);
}

const Table<Motif> pictures{{"spr_ufo_loser", loser, 2880, 392}};

}  // namespace

}  // namespace art
