/*
 * Draws the washerwoman in two moods, her heap of wash, her tub, and smaller things from her
 * street. The heap, the tub and she herself are placed in room coordinates, each through an InRoom
 * of its own, and stand in the table without a size. The smaller things use plain picture units
 * and name their size there. One function draws both moods and asks the moment which of them it
 * is.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whose wash hangs between the roofs, and what of it lies in the street
namespace art {

namespace {

using half::InRoom;

constexpr Color linen = rgb(244, 238, 230), apron = rgb(236, 196, 208), dress = rgb(86, 66, 116),
                silver = rgb(214, 210, 222), tub = rgb(184, 122, 76), foam = rgb(238, 248, 252);

void heap(Drawing& d, const Moment&) {
    constexpr InRoom in{65, 34};
    const Shape& whole = d.polygon(in({{66, 40}, {76, 35}, {91, 35}, {101, 40}}), linen, 1).depth(5);
    constexpr Color colors[] = {rose, sky, honey, mint, linen, red, teal, orchid};
    // Thirty pieces from 67 to about 100, just inside the heap's 66 to 101. A scatter of 0 tilts a
    // piece by -20 and one of 1 by 20; the colours repeat after eight, and each third piece gets a
    // stripe.
    for (int i = 0; i < 30; ++i) {
        const Point at = in(67 + i * 1.14, 36.4 + scatter(i) * 3.4);
        d.part();
        d.ellipse(at, 34, 14, colors[i % 8], 40 * scatter(i, 1) - 20).depth(4).on(whole);
        if (i % 3 == 0) d.line_to(at - Point{22, 3}, at + Point{22, 3}, 3, cream).detail().on(whole);
    }
}

void bathtub(Drawing& d, const Moment&) {
    constexpr InRoom in{115, 34};
    footing(d, in({{116, 35}, {129, 35}, {128.4, 40}, {116.6, 40}}), tub, 2).depth(7);
    // The staves lean with the walls, as they stand closer at the foot than at the rim: the first
    // runs from 117.45 to 117.76, the last from 127.6 to 127.28.
    for (int i = 1; i < 9; ++i)
        d.line_to(in(116 + i * 1.45, 35), in(116.4 + i * 1.36, 40), 1.4, shaded(tub)).detail();
    for (const double y : {36.6, 38.8}) d.line_to(in(116.2, y), in(128.8, y), 4, steel).flat();
    // Bubbles stand 16 units apart with a radius of 9 or more, so they close into one row along
    // the rim.
    for (int i = 0; i < 13; ++i) d.circle(in(116.6 + i, 35.3), 9 + 4 * scatter(i), foam).depth(2);
}

// Torn socks bring her down to the street.
void nonna(Drawing& d, const Moment& m) {
    const bool cross = m.says("cross");
    constexpr InRoom in{92, 13};
    // Face, hair, apron and rolling pin are all measured from this point, so moving it moves them
    // together. Calm, she bobs up and down at 21; cross, she stands 12 lower and shakes sideways.
    const Point head =
        in(107, cross ? 33.0 : 21.0) + Point{cross ? m.wave(3) * 3 : 0, cross ? 0 : m.wave() * 3};
    d.part();
    // The dress stays fixed in the room: its hem keeps to 40.6 in both moods, while its shoulders
    // sink from 26 to 31 when she comes down.
    d.blob(in({{98, 40.6},
               {99, cross ? 35.0 : 31.0},
               {103, cross ? 31.0 : 26.0},
               {111, cross ? 31.0 : 26.0},
               {115, cross ? 35.0 : 31.0},
               {116, 40.6}}),
           dress)
        .depth(14);
    d.part();
    d.blob({head + Point{-60, 190}, head + Point{-44, 92}, head + Point{44, 92}, head + Point{60, 190}},
           apron)
        .depth(6);
    d.part();
    d.circle(head + Point{0, -84}, 30, silver).depth(7);
    d.circle(head + Point{0, -6}, 80, silver).depth(12);
    d.part();
    d.blob({head + Point{-64, -10}, head + Point{-44, -56}, head + Point{44, -56}, head + Point{64, -10},
            head + Point{38, 66}, head + Point{-38, 66}},
           cross ? mix(skin, red, 0.3) : skin)
        .depth(11);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(head + Point{side * 27, -14}, 23, cream).flat();
        d.circle(head + Point{side * 27 + (cross ? 8 : m.wave() * 7), -12}, 9, ink).detail();
        // Drawn from the outer end to the inner one. Cross, the brow falls from -48 to -34 towards
        // the nose and frowns; calm, it rises slightly from -40 to -44.
        d.line_to(head + Point{side * 46, cross ? -48.0 : -40.0},
                  head + Point{side * 12, cross ? -34.0 : -44.0}, 5, steel)
            .detail();
    }
    d.part();
    d.ellipse(head + Point{0, 14}, 14, 17, rose).depth(4);
    if (cross) {
        // Taking the wave without its sign means that the mouth opens wider twice in a swing and
        // does not get lower than 12.
        d.ellipse(head + Point{0, 46}, 23, 12 + std::abs(m.wave(2)) * 6, brick).flat();
        d.part();  // her rolling pin
        // Both ends of the pin and the fist below add the same wave, or the pin would slip out of
        // her hand.
        d.stroke({head + Point{96, -30 + m.wave(2) * 16}, head + Point{186, -60 + m.wave(2) * 16}}, {15}, tan)
            .depth(5);
        d.circle(head + Point{94, -20 + m.wave(2) * 16}, 20, skin).depth(5);
        paint_speech(d, "MY SOCKS!", in(100.7, 21.4), 22, head + Point{20, -70});
    } else {  // whoever washes these knows why
        d.part();
        d.polygon({head + Point{-8, 4}, head + Point{8, 4}, head + Point{13, 50}, head + Point{-13, 50}},
                  honey, 3)
            .depth(4);
        d.line_to(head + Point{0, 26}, head + Point{0, 50}, 2, cocoa).detail();
        paint_bend(d, head + Point{0, 58}, 12, -5, 3);
    }
}

void stocking(Drawing& d, const Moment&) {
    const Shape& sock =
        d.polygon({{6, 0}, {90, 0}, {96, 150}, {96, 224}, {40, 224}, {0, 214}, {0, 180}, {10, 150}}, cream, 8)
            .depth(8);
    // Five stripes, the last from 138 to 154. They span the whole picture, so laying them on the
    // sock is what fits them to the leg.
    for (double y = 10; y < 150; y += 32) d.box(0, y, 96, y + 16, teal).detail().on(sock);
    d.circle({86, 210}, 26, teal).detail().on(sock);
}

void basket(Drawing& d, const Moment&) {
    // The wash comes before the wicker, whose front then hides all of it below the rim at 14.
    d.ellipse({32, 16}, 26, 14, rose).depth(4);
    d.ellipse({64, 14}, 24, 13, sky).depth(4);
    d.part();
    const Shape& wicker = d.polygon({{0, 14}, {96, 14}, {88, 64}, {8, 64}}, honey, 4).depth(6);
    // The weave is straight, from edge to edge, though the basket narrows to 8 to 88 at its foot;
    // being laid on the wicker trims it.
    for (double y = 24; y < 64; y += 10) d.line_to({0, y}, {96, y}, 1.6, rust).detail().on(wicker);
    for (double x = 8; x < 96; x += 12) d.line_to({x, 14}, {x, 64}, 1.6, rust).detail().on(wicker);
}

void soap(Drawing& d, const Moment&) {
    d.box(0, 4, 64, 64, mint, 16).depth(8);
    paint_centred(d, "SOAP", {33, 27}, 13, teal);
    for (const double x : {12.0, 30.0, 52.0}) d.circle({x, 7}, 8, foam).depth(2);
}

void chimney(Drawing& d, const Moment&) {
    d.box(6, 14, 58, 64, brick, 2).depth(7);
    for (const double y : {30.0, 46.0}) d.line_to({8, y}, {56, y}, 1.5, rust).detail();
    d.part();
    // The cap overlaps the shaft by one unit so that no gap shows, and stands out 6 on either
    // side.
    d.box(0, 0, 64, 15, rust, 3).depth(4);
}

const Table<Motif> pictures{{"washerwoman_heap", heap},
                            {"washerwoman_tub", bathtub},
                            {"washerwoman_calm", nonna},
                            {"washerwoman_cross", nonna},
                            {"washerwoman_stocking", stocking, 96, 224},
                            {"washerwoman_basket", basket, 96, 64},
                            {"washerwoman_soap", soap, 64, 64},
                            {"washerwoman_chimney", chimney, 64, 64}};

}  // namespace

}  // namespace art
