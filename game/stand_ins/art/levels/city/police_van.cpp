/*
 * Draws one picture of a van with its wall cut away, from back to front: the dark interior, two
 * inmates, the driver, a dog, and then roof, windscreen and side. police_van() keeps that order
 * and the painters lean on it, since body() covers the lower edge of the interior and the top of
 * the driver's cap. They share in_room, so a measure in one can be compared with those in another.
 * The Moment supplies the movement, such as the nodding heads and the turning light.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A police van that has parked across the street. One way leads over its roof, the other one breaks out of
// it.
namespace art {

namespace {

constexpr Color blue = rgb(62, 96, 178), white = rgb(240, 240, 250), dusk = rgb(52, 48, 88),
                rubber = rgb(44, 40, 60), glass = rgb(168, 214, 240);

constexpr half::InRoom in_room{154, 19};

void inside(Drawing& d) {
    // The slope runs behind the windscreen, and the lower edge goes half a cell past 36, where the
    // side begins, so that body() covers it.
    const Shape& back = d.polygon({in_room(166.5, 36.5), in_room(166.5, 33.5), in_room(175.5, 24.5),
                                   in_room(227, 24.5), in_room(227, 36.5)},
                                  dusk)
                            .fade(lit(dusk, 0.15))
                            .flat();
    for (double x = 182; x < 227; x += 3.5)
        d.line_to(in_room(x, 26), in_room(x, 36), 1.5, shaded(dusk, 0.3)).detail().on(back);
    // x starts whole and grows by 1, so int(x) is exact. Multiples of 5 are left out, which leaves
    // groups of four such as 186 to 189.
    for (double x = 183; x < 204; x += 1)  // how long somebody has sat here
        if (int(x) % 5) d.line_to(in_room(x, 27.4), in_room(x + 0.1, 28.4), 1.4, smoke).detail().on(back);
}

// Two who waited for somebody to break out with
void inmate(Drawing& d, const Moment& m, double x, Color hair) {
    // The second argument differs with x, 185 / 7 and 189 / 7, to keep the two from nodding in
    // step. The nod goes into the neck and not the hip: head and stripes hang on the neck and move
    // along, while the shirt stretches.
    const double nod = m.wave(1, x / 7) * 1.5;
    d.part();
    const Point hip = in_room(x, 35.4), neck = in_room(x, 32) + Point{0, nod};
    const Shape& shirt =
        d.polygon({neck + Point{-15, 0}, neck + Point{15, 0}, hip + Point{21, 8}, hip + Point{-21, 8}}, white,
                  6)
            .depth(5);
    for (int stripe = 0; stripe < 4; ++stripe)
        d.line_to(neck + Point{-26, 9.0 + stripe * 14}, neck + Point{26, 9.0 + stripe * 14}, 3, rubber)
            .detail()
            .on(shirt);
    d.part();
    const Point head = neck - Point{0, 14};
    d.circle(head, 18, skin).depth(4);
    d.box(head.x - 17, head.y - 9, head.x + 17, head.y + 2, rubber, 4).flat();
    for (const double side : {-7.0, 7.0}) {
        d.circle(head + Point{side, -3}, 4.4, white).detail();
        d.circle(head + Point{side + m.wave() * 2, -3}, 2, ink).detail();
    }
    d.ellipse(head - Point{0, 16}, 17, 7, hair).flat();
}

// He sits in the way, and doesn't notice who slides through under him.
void driver(Drawing& d, const Moment& m) {
    d.part();
    d.line_to(in_room(172.6, 29.6), in_room(174.4, 33), 4, rubber);
    d.line_to(in_room(173.5, 31.3), in_room(175.4, 33.4), 3, rubber);
    d.part();
    const Shape& coat = in_room.box(d, 176, 30, 181, 35, blue, 10).depth(9);
    for (const double y : {31.4, 32.7, 34.0}) d.circle(in_room(177.4, y), 3.4, honey).detail().on(coat);
    d.part();
    in_room.box(d, 176.1, 26.6, 180.9, 31, skin, 15).depth(7);
    const Point eye = in_room(177.3, 28.4);
    for (const double right : {0.0, 24.0})
        d.line_to(eye + Point{right - 6, 0}, eye + Point{right + 6, 1}, 2, ink).detail();
    d.ellipse(in_room(176.7, 29.3), 11, 8, rose).flat();
    d.stroke(curve({in_room(176.4, 30.1), in_room(178, 29.7), in_room(179.7, 30.1)}), {4, 6, 4}, bark).flat();
    d.part();
    in_room.box(d, 175.8, 25.6, 181.2, 27.2, shaded(blue, 0.4), 5).depth(4);
    d.circle(in_room(178.4, 26.4), 5, honey).flat();
    d.part();  // breakfast
    // The hole is a disc in the colour of the interior, not an opening. The arm comes after both
    // discs and so lies over the ring.
    const Point ring = in_room(176, 32.6 + m.wave() * 0.1);
    d.circle(ring, 16, rose).depth(4);
    d.circle(ring, 5, dusk);
    d.part();
    d.stroke({in_room(180, 32), in_room(179, 33.9), in_room(177, 33.4)}, {10, 9, 8}, lit(blue, 0.15))
        .depth(4);
}

void police_dog(Drawing& d, const Moment& m) {
    d.part();
    const Shape& coat = in_room.box(d, 216, 33, 220, 36, tan, 12).depth(8);
    d.ellipse(in_room(218.6, 36), 26, 15, cocoa).detail().on(coat);
    d.part();
    d.blob({in_room(216.6, 33.2), in_room(216, 34.6), in_room(216.5, 35.3), in_room(217.2, 34.2)}, cocoa);
    d.line_to(in_room(217.7, 34.2), in_room(218.5, 34.3), 1.8, ink).detail();
    d.ellipse(in_room(219.7, 34.9), 7, 5, ink).flat();
    paint_snore(d, m, in_room(220, 32.6), 3, 9);
}

void body(Drawing& d, const Moment& m) {
    // Centred half a cell outside the roof's hole, which runs from 193 to 204, so its 11 cells
    // stay free. The ladders come before the roof, which then covers their rails from 24 to 26.
    for (const double ladder : {192.5, 204.5}) {
        d.part();
        for (double y = 25; y < 36; y += 0.8)
            d.line_to(in_room(ladder - 0.5, y), in_room(ladder + 0.5, y), 1.6, smoke);
        for (const double rail : {-0.5, 0.5})
            d.line_to(in_room(ladder + rail, 24), in_room(ladder + rail, 36), 2, smoke);
    }
    // Point serves as a pair here: its two members are unpacked as the left and right end of a
    // piece of roof.
    for (const auto& [left, right] : {Point{176, 193}, Point{204, 228}}) {  // with a hole to be caught in
        d.part();
        in_room.box(d, left, 24, right, 26, white, 1).depth(5);
    }
    d.part();  // the windscreen
    d.polygon({in_room(166, 34), in_room(176, 24), in_room(178, 24), in_room(178, 26), in_room(170, 34)},
              blue, 2)
        .depth(5);
    d.polygon({in_room(167.8, 33.3), in_room(176.2, 24.9), in_room(177.2, 24.9), in_room(177.2, 25.9),
               in_room(169.6, 33.3)},
              glass, 2)
        .flat();
    d.part();
    const Shape& side =
        d.polygon({in_room(156, 40), in_room(160, 36), in_room(230, 36), in_room(230, 40)}, white, 2)
            .depth(6);
    d.box(in_room(150, 0).x, in_room(0, 36.4).y, in_room(232, 0).x, in_room(0, 37).y, blue).detail().on(side);
    d.circle(in_room(159.2, 38.2), 11, lemon).depth(3);
    paint_text(d, "POLICE", in_room(184, 37.4), 34, blue);
    for (const double wheel : {168.0, 221.0}) {
        d.part();
        d.circle(in_room(wheel, 38.8), 32, rubber).depth(6);
        d.circle(in_room(wheel, 38.8), 14, smoke);
    }
    d.part();  // its light turns
    // Bright for the first half of the frames, with no division that could round: of 4 frames 0
    // and 1 are bright, of 5 frames 0, 1 and 2. The white glint changes sides with it, mirrored
    // about the lamp's middle at 212.
    const bool bright = m.frame * 2 < m.frames;
    in_room.box(d, 210, 22, 214, 24, bright ? rgb(110, 200, 255) : shaded(blue, 0.1), 8).depth(5);
    in_room.box(d, bright ? 210.6 : 212.2, 22.4, bright ? 211.8 : 213.4, 23.6, white, 6).detail();
}

void police_van(Drawing& d, const Moment& m) {
    inside(d);
    inmate(d, m, 185, rust);
    inmate(d, m, 189, smoke);
    driver(d, m);
    police_dog(d, m);
    body(d, m);
}

const Table<Motif> pictures{{"city_policevan", police_van}};

}  // namespace

}  // namespace art
