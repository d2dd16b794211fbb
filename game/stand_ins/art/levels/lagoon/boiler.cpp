/*
 * Paints a living boiler whose mood comes from the words in the moment, with one breath value
 * moving its belly, face, mouth and gauges together. The body goes in first, then the face with
 * its eyes and cap, and the fire in its mouth last. Most places are fixed numbers for the 640 by
 * 224 in the table, so another size would need more than a change there.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/motif.h"

// Four of these drive the ferry. They have stood on their heads before, and two see no reason to wake up.
namespace art {

namespace {

constexpr Color cold = rgb(112, 122, 138), copper = rgb(214, 124, 78);

void boiler(Drawing& d, const Moment& m) {
    // The words can be combined, as the cap is asked for separately. If it is both hot and
    // worried, hot decides the colour and the brows, but worried decides the pupils.
    const bool hot = m.says("hot"), worried = m.says("worried"), capped = m.says("capped");
    const Color iron = hot ? rgb(214, 84, 70) : worried ? rgb(86, 138, 140) : cold;
    const double breath = m.wave() * (hot ? 7 : 4), right = m.width;
    for (double x : {210.0, 420.0}) {  // feet
        d.part();
        d.polygon({{x - 34, 206}, {x + 34, 206}, {x + 46, 222}, {x - 46, 222}}, shaded(iron, 0.35), 4);
    }
    d.part();
    const Shape& belly = d.box(70, 26 - breath, right - 8, 208, iron, 60).depth(22);
    for (double x : {190.0, 330.0, 470.0}) {
        // The bands are longer than the belly, 10 to 214 against about 26 to 208, and are tied to
        // it, so they needn't follow its breathing top.
        d.box(x, 10, x + 22, 214, copper, 0).detail().on(belly);
        for (int rivet = 0; rivet < 9; ++rivet)
            d.circle({x + 11, 40 + rivet * 20.0}, 4, shaded(copper, 0.35)).detail().on(belly);
    }
    for (int gauge = 0; gauge < 2; ++gauge) {
        // At 267 and 407 the gauges sit in the gaps between the copper bands, which start at 190,
        // 330 and 470 and are 22 wide.
        const Point middle{267 + gauge * 140.0, 84};
        d.part();
        d.circle(middle, 32, copper).depth(5);
        d.circle(middle, 24, cream).flat();
        // Breath is already larger when hot, so the needle swings wider too: a wave of 1 turns it
        // by 42 degrees, against 24 otherwise.
        d.line_to(middle, middle + towards(150 + gauge * 60 + breath * 6) * 19, 2.4, red).detail();
    }
    d.part();
    d.box(540, 0, 574, 44, copper, 6).depth(6);  // chimney

    d.part();  // its face, and what it dreams of
    // The face rises by half the breath, and the rivets below repeat the same centre. Change one
    // without the other and the ring slides off its plate.
    d.circle({104, 118 - breath / 2}, 96, shaded(iron, 0.12)).depth(14);
    for (int rivet = 0; rivet < 14; ++rivet)
        d.circle(Point{104, 118 - breath / 2} + towards(rivet * 360.0 / 14) * 84, 5, copper).flat();
    for (double side : {-1.0, 1.0}) {
        const Point eye{104 + side * 34, 88};
        if (hot || worried) {
            d.circle(eye, 19, cream).flat();
            d.circle(eye + Point{worried ? m.wave() * 8 : side * -5, 3}, 8, ink).detail();
            // A positive slant makes a frown: with 12 the outer end is 34 above the eye and the
            // inner one 10. With -9 it is 13 and 31, which lifts the inner ends into a worried
            // look.
            const double slant = hot ? 12 : -9;
            d.line_to(eye + Point{side * 22, -22 - slant}, eye + Point{side * -16, -22 + slant}, 5, ink)
                .detail();
        } else {
            paint_bend(d, eye, 17, 10, 4.5);
        }
    }
    if (capped) {
        d.part();
        d.blob({{24, 62}, {60, 14}, {150, 12}, {188, 62}, {104, 44}}, rose).depth(8);
        d.circle({34, 30}, 14, cream).depth(3);
    }
    d.part();
    const Shape& mouth = d.box(58, 122, 150, 174 + breath, ink, 22).flat();
    // The flames start 4 below the mouth's lower edge and move with it, so no gap opens as it
    // breathes. Each has its own phase, 0.3 after its neighbour, and they don't flicker in unison.
    for (int flame = 0; flame < 6; ++flame)
        d.blob({{62 + flame * 16.0, 178 + breath},
                {68 + flame * 16.0 + m.wave(2, flame * 0.3) * 4, 138 + scatter(flame) * 14},
                {78 + flame * 16.0, 178 + breath}},
               flame % 2 ? orange : honey)
            .detail()
            .on(mouth);
    // The grate comes after the flames, so that they burn behind it.
    for (double x : {78.0, 104.0, 130.0}) d.line_to({x, 122}, {x, 176 + breath}, 3, steel).detail().on(mouth);
}

const Table<Motif> pictures{{"spr_lagoon_boiler", boiler, 640, 224}};

}  // namespace

}  // namespace art
