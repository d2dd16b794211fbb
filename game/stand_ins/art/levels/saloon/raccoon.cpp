/*
 * Paints a raccoon with his head over a bin, in room units through at. Tail, back and bin go
 * through footing(), the rest is plain drawing on top of them. The order runs from the tail to the
 * paws, so that the back covers the root of the tail and the bin covers his chin.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Why queue, if the yard has a bin? His back is a roof, and his tail the way down from it.
namespace art {

namespace {

constexpr Color fur = rgb(134, 128, 158), dark = rgb(62, 54, 88), pale = rgb(226, 216, 224),
                tin = rgb(120, 158, 170);

void raccoon(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{80, 16};
    d.outline = 2;
    const Shape& tail =
        footing(d, at({{82, 38}, {100, 20}, {108, 20}, {108, 28}, {98, 38}}), fur, 4).depth(14);
    // Four stripes, at 1.5, 6.1, 10.7 and 15.3, each move as far up as to the right and so keep to
    // the tail's slope from 82, 38 to 100, 20. They are longer than the tail is thick, and
    // on(tail) holds them to it.
    for (double along = 1.5; along < 18; along += 4.6)
        d.polygon(at({{82 + along, 38 - along},
                      {84.4 + along, 35.6 - along},
                      {96 + along, 47 - along},
                      {93.6 + along, 49.4 - along}}),
                  dark)
            .detail()
            .on(tail);
    d.part();
    const Shape& back =
        footing(d, at({{100, 20}, {145, 20}, {145, 38}, {96, 38}, {97, 30}, {99, 24}}), fur, 3).depth(20);
    d.ellipse(at(122, 39.6), 270, 110, pale).detail().on(back);
    for (int i = 0; i < 60; ++i) {
        const Point tuft = at(102 + 41 * scatter(i), 21.4 + 9 * scatter(i, 2));
        // The offset is added after at(), so it is in the picture's measure and not in room units.
        d.line_to(tuft, tuft + Point{-9, 7}, 1.6, shaded(fur, 0.3)).detail().on(back);
    }
    d.part();  // a hind leg, and its toes
    d.blob(at({{104, 30}, {110, 27}, {117, 30}, {118, 37.6}, {102, 37.6}}), shaded(fur, 0.12)).depth(14);
    for (const double x : {101.6, 104.2, 106.8}) d.ellipse(at(x, 37), 20, 13, dark).flat();
    d.part();
    // Ears, mask and eyes all add munch to stay on the head, whose corners at the neck keep still
    // so that no gap opens at the back.
    const double munch = 0.25 * m.wave(2);
    d.blob(at({{143, 20}, {152, 17.6 + munch}, {159, 21 + munch}, {160, 27}, {150, 30}, {143, 30}}), fur)
        .depth(14);
    for (const double x : {149.0, 156.4}) {
        d.part();
        d.circle(at(x, 18.6 + munch), 22, dark).flat();
        d.circle(at(x, 19 + munch), 11, rose).detail();
    }
    d.part();
    d.ellipse(at(153, 23.2 + munch), 84, 26, dark).flat();
    paint_eyes(d, at(153, 23 + munch), 34, 15, {m.wave() > 0 ? -0.8 : 0.2, -0.3});
    d.part();
    const Shape& bin = footing(d, at({{145.4, 25}, {161, 25}, {159.6, 32}, {146.8, 32}}), tin, 5).depth(14);
    for (double x = 147.6; x < 160; x += 2.4)
        d.line_to(at(x, 26), at(x, 32), 2.4, shaded(tin, 0.25)).detail().on(bin);
    // box() takes single numbers, so each one is converted by itself; the zeros only fill the
    // coordinate that is dropped.
    d.box(at(144.8, 0).x, at(0, 24.6).y, at(161.6, 0).x, at(0, 25.8).y, lit(tin), 4).depth(4);
    for (const double x : {148.6, 157.4}) d.ellipse(at(x, 25), 17, 12, dark).flat();
    paint_centred(d, "NO QUEUE", at(153.2, 27.4), 25, cream);
}

const Table<Motif> pictures{{"saloon_raccoon", raccoon}};

}  // namespace

}  // namespace art
