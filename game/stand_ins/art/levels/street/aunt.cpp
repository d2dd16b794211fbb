// Whose cake it was. She has been waiting outside the wall, and her bag is open.

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color coat = rgb(126, 70, 150), leather = rgb(176, 66, 74), hat = rgb(44, 128, 120);
constexpr half::InRoom in{119, 14};

void legs(Drawing& d) {
    // The slippers come last to cover the ends of her socks. They just meet: the first ends at
    // 145.4 + 2 and the second begins at 148.8 - 1.4, both 147.4.
    for (const double x : {145.4, 148.8}) {
        d.part();
        in.box(d, x, 69, x + 1.7, 77, skin, 6).depth(6);
        in.box(d, x - 0.1, 73, x + 1.8, 77, cream, 3).depth(4);
        d.part();
        in.box(d, x - 1.4, 76.4, x + 2, 78.2, rose, 12).depth(4);  // in her slippers
    }
}

// Painted from the inside out: handle, lining, contents, and then the leather side and bottom,
// which overlap the lining's edges. The aunt's dress is drawn after the bag and covers its right
// end.
void bag(Drawing& d) {
    d.part();
    d.stroke(curve({in(129.4, 57), in(130, 49), in(136, 45), in(143, 47)}), {7}, shaded(leather)).depth(3);
    d.part();
    const Shape& lining = in.box(d, 129, 57.4, 144.6, 76, rgb(92, 42, 66), 4).flat();
    for (int i = 0; i < 34; ++i)
        d.circle(in(132 + 11 * scatter(i, 3), 60 + 14 * scatter(i, 8)), 3, rgb(122, 60, 82))
            .detail()
            .on(lining);
    d.part();  // her keys, her knitting
    d.circle(in(133.6, 71.8), 13, honey).depth(4);
    // This is the lining's colour again, so the key ring looks open in the middle. Change it
    // together with the lining.
    d.circle(in(133.6, 71.8), 6, rgb(92, 42, 66)).flat();
    d.line_to(in(134.4, 72.4), in(136.6, 74.4), 3, honey);
    d.part();
    const Shape& wool = d.circle(in(138.2, 73.4), 25, sky).depth(6);
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({in(136.6, 72.6 + i * 0.7), in(138, 72 + i * 0.8), in(140, 73 + i * 0.6)}), {1.4}, sea)
            .detail()
            .on(wool);
    d.part();
    const Shape& side = in.box(d, 128, 56, 131, 76, leather, 7).depth(9);
    in.box(d, 129.2, 57, 129.5, 75, lit(leather), 0).detail().on(side);
    d.part();
    in.box(d, 128, 75, 145, 76.1, leather, 5).depth(6);
    for (int i = 0; i < 8; ++i) in.box(d, 129 + i * 2, 75.4, 130 + i * 2, 75.6, lit(leather), 0).detail();
}

// Frame 0 is the calm aunt and any later frame the alarmed one. The flag picks eyes, lids, mouth
// and speech; the rest of her is the same in both.
void aunt(Drawing& d, const Moment& m) {
    const bool alarmed = m.frame > 0;
    legs(d);
    bag(d);
    d.part();
    const Shape& dress = in.box(d, 143, 40, 151, 70, coat, 8).depth(18);
    for (int i = 0; i < 40; ++i) {  // flowers
        const Point at = in(143.6 + 7 * scatter(i, 1), 47 + 21 * scatter(i, 5));
        // Petals sit 72 degrees apart, and the cream middle follows them because it has to cover
        // where they meet.
        for (int petal = 0; petal < 5; ++petal)
            d.circle(at + towards(petal * 72.0) * 4, 3, i % 2 ? rose : lemon).detail().on(dress);
        d.circle(at, 2.4, cream).detail().on(dress);
    }
    in.box(d, 143, 67.8, 151, 69, lemon, 0).detail().on(dress);
    d.part();  // pearls
    // The sine's argument goes from 0 to 3.12, nearly pi, so the string hangs in one bow: 41.4 at
    // the ends and about 43.6 at the fifth pearl.
    for (int i = 0; i < 9; ++i)
        d.circle(in(143.5 + i * 0.87, 41.4 + 2.2 * std::sin(i * 0.39)), 7, cream).depth(3);

    d.part();  // curls
    in.box(d, 148, 28, 151, 41, shaded(smoke, 0.2), 3).flat();
    for (int i = 0; i < 7; ++i) d.circle(in(150.1, 30 + i * 1.4), 13, smoke).depth(4);
    d.part();
    const Shape& face = in.box(d, 143, 28, 150, 40.6, skin, 26).depth(12);
    d.circle(in(145, 36), 13, rose).see_through(0.5).detail().on(face);
    for (const double x : {144.7, 147.8}) {
        const Point eye = in(x, 33 + (alarmed ? 0.15 * m.wave() : 0));
        d.part();
        d.circle(eye, alarmed ? 17 : 14, cream).depth(2);
        // Calm, the pupil sits 5 lower, under a lid line; alarmed, it is level with the middle of
        // a larger eye and the lid is left out.
        d.circle(eye + Point{-5, alarmed ? 0.0 : 5.0}, 5, ink).detail();
        if (!alarmed) d.line_to(eye + Point{-12, -9}, eye + Point{12, -9}, 4, orchid).detail();
    }
    d.line_to(in(145.6, 33), in(146.8, 33), 2, ink).detail();  // her glasses
    d.part();
    d.ellipse(in(145.5, 35.2), 10, 8, shaded(skin, 0.12)).depth(2);
    if (alarmed)
        d.ellipse(in(145.6, 38), 12, 9 + 3 * m.wave(2), brick).flat();
    else
        d.stroke(curve({in(144, 37.4), in(145.6, 38.5), in(147.4, 37.2)}), {4}, red).detail();

    d.part();  // her arm, and who isn't to run into it
    d.stroke(in({{149, 45}, {150, 52}, {144.4, 47.4}}), {20, 18, 14}, lit(coat, 0.12)).depth(8);
    d.part();
    d.circle(in(143.8, 47), 14, skin).depth(4);

    d.part();  // and a hat that nobody climbs over by accident
    const Shape& crown = in.box(d, 143, 22, 151, 28, hat, 10).depth(10);
    in.box(d, 143, 25.4, 151, 26.8, lemon, 0).detail().on(crown);
    d.part();
    in.box(d, 139, 27, 155, 29, hat, 8).depth(7);
    for (int i = 0; i < 3; ++i) {
        d.part();
        // The remainder is taken before the subtraction, so the middle flower stands one unit
        // higher, at 24.6, and is the orange one.
        d.circle(in(149.2 + i * 1.3, 25.6 - i % 2), 11, i % 2 ? orange : red).depth(3);
    }
    // The alarmed bubble moves from beside her face at 34 down to 69.8, and its text shrinks from
    // 24 to 16.
    if (alarmed)  // low enough for who runs past her slippers
        paint_speech(d, "WRONG WAY, DEAR!", in(137.4, 69.8), 16, in(147.6, 66));
    else
        paint_speech(d, "HOP IN, DEAR!", in(121, 34), 24, in(143, 37.6));
}

// It snaps shut over everything but a good slam.
void clasp(Drawing& d, const Moment& m) {
    d.part();
    const Shape& bar = d.box(2, 8, m.width - 2, m.height - 6, honey, 10).depth(12);
    // The grooves span the full height although the bar is inset by 8 and 6, so they rely on
    // on(bar). Their number follows the width.
    for (double x = 30; x < m.width; x += 40)
        d.box(x, 0, x + 6, m.height, shaded(honey, 0.25)).detail().on(bar);
    // The two knobs are set from the middle, so they stay centred at any width; at 22 either way
    // with a radius of 18, they leave a gap of 8.
    for (const double x : {-22.0, 22.0}) {
        d.part();
        d.circle({m.width / 2 + x, 18}, 18, lemon).depth(6);
    }
}

const Table<Motif> pictures{{"street_aunt", aunt}, {"street_clasp", clasp}};

}  // namespace

}  // namespace art
