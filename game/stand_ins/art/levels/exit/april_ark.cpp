/*
 * Paints the ark with its guests, the two unicorns left outside, what they say, and the sign that
 * turns them away. One function draws a unicorn in a given mane color, and another calls it twice,
 * the second time mirrored. The ark works likewise: it draws its hull first and then places eight
 * guests in portholes by calling one function with a color and a kind. Most coordinates are cells,
 * while small features such as eyes and ears are offsets in drawing units.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// It has rained for a while, and somebody has drawn the consequences. Two have come too late.
namespace art {

namespace {

using half::at, half::cell;

constexpr Color pale = rgb(240, 232, 240), horn = rgb(250, 196, 76), planking = rgb(168, 104, 62),
                pitch = rgb(96, 58, 48);

// Looks to the right; its back, neck and nose are the road, and its horn is level.
void unicorn(Drawing& d, Color mane) {
    d.part();
    const Shape& body =
        d.polygon({at(0, 24), at(8, 16), at(20, 16), at(28, 8), at(33, 8), at(34, 11), at(34, 24)}, pale, 2)
            .depth(16);
    d.polygon({at(0, 24), at(8, 16), at(9.6, 16), at(5, 24)}, mane).detail().on(body);  // its tail
    for (int i = 0; i < 3; ++i)
        d.line_to(at(1.4 + i, 24), at(8.4 + i * 0.4, 16.6), 2, lit(mane, 0.4)).detail().on(body);
    // Six tufts climb the neck from (20.4, 17.2) to (27.9, 9.7), one and a half cells up for each
    // one and a half across. That is the slope of the body's edge from (20, 16) to (28, 8), hence
    // also the tilt of 45 degrees.
    for (int i = 0; i < 6; ++i)
        d.ellipse(at(20.4 + i * 1.5, 17.2 - i * 1.5), 23, 15, i % 2 ? mane : lit(mane, 0.3), 45)
            .flat()
            .on(body);
    // Hind and front leg are the same shape, begun at x = 9 and x = 25. Both stand at row 24, the
    // body's lowest row.
    for (const double x : {9.0, 25.0}) {  // it has sat down to wait
        d.part();
        d.blob({at(x, 20), at(x + 4, 18.4), at(x + 7, 21), at(x + 8.4, 22.6), at(x + 8, 24), at(x, 24)}, pale)
            .depth(8);
        d.box((x + 6) * cell, 22.7 * cell, (x + 8.4) * cell, 24 * cell, horn, 2).flat();
    }
    d.part();  // the head
    const Shape& head = d.polygon({at(26.4, 9.6), at(28, 8), at(33, 8), at(35.4, 12), at(36, 15),
                                   at(33.6, 16.4), at(30.4, 14.4), at(27, 14.8)},
                                  pale, 3)
                            .depth(8);
    d.ellipse(at(35, 14.6), 20, 16, lit(rose, 0.35)).flat().on(head);
    d.circle(at(35, 13.8), 2.6, ink).detail();
    d.stroke(curve({at(32.6, 15.6), at(33.6, 14.8), at(34.8, 15.4)}), {2.4}, ink)
        .detail();  // it isn't pleased
    d.blob({at(26.6, 8.6), at(29.2, 8.2), at(29.8, 10), at(28, 12), at(26.4, 11)}, mane).flat();
    d.part();
    d.circle(at(32.4, 11.2), 1.3 * cell, cream).flat();
    d.circle(at(32.9, 11.6), 0.65 * cell, ink).detail();
    d.part();
    d.polygon({at(30.8, 9.6), at(33.9, 9.6), at(33.9, 10.7), at(30.8, 11.2)}, shaded(pale, 0.12), 2).flat();
    d.part();
    // Its upper edge keeps to row 8, the row of the head's top, so the level stretch goes on from
    // 28 to the tip at 41. Whoever moves one must move the other.
    const Shape& spike = d.polygon({at(32, 8), at(41, 8), at(41, 8.5), at(32, 9.7)}, horn, 1).depth(4);
    // The grooves run from 7.6 to 10, further than the horn is thick, so that they cross it wholly
    // even at its root.
    for (double x = 33; x < 41; x += 1.3)
        d.line_to(at(x, 7.6), at(x + 0.7, 10), 1.5, shaded(horn, 0.3)).detail().on(spike);
}

void unicorns(Drawing& d, const Moment& m) {
    d.outline = 2;
    // Kept so that the mirrored placement is reckoned from the picture's own origin.
    const Placement here = d.place;
    unicorn(d, orchid);
    // Mirrors about the picture's middle: what was drawn at x lands at m.width - x, so the two
    // horns point at each other.
    d.place = here.at({m.width, 0}).scaled(-1, 1);
    unicorn(d, teal);
}

void hope(Drawing& d, const Moment&) { paint_speech(d, "WE ARE\nONLY TWO", {6, 6}, 31, {210, 161}); }

// Kind 1 has long ears, kind 2 a trunk instead of a nose, and any other kind round ears and a
// nose.
void lodger(Drawing& d, Point middle, Color color, int kind) {
    d.circle(middle, 1.35 * cell, ink).flat();
    const Shape& face = d.ellipse(middle + Point{0, 5}, 15, 17, color).flat();
    for (const double side : {-1.0, 1.0}) {
        const Point ear = middle + Point{side * 10, kind == 1 ? -13.0 : -9.0};
        d.ellipse(ear, kind == 1 ? 4 : 6, kind == 1 ? 12 : 6, shaded(color, 0.15)).flat();
        d.circle(middle + Point{side * 5.4, 0}, 3.6, cream).detail();
        // The shift of 1.4 isn't multiplied by side, so both pupils move to the right and the
        // guest looks that way.
        d.circle(middle + Point{side * 5.4 + 1.4, 0}, 1.8, ink).detail();
    }
    if (kind == 2)  // a trunk
        d.stroke(curve({middle + Point{0, 5}, middle + Point{2, 14}, middle + Point{9, 19}}), {3.4},
                 shaded(color, 0.12))
            .flat();
    else
        d.ellipse(middle + Point{0, 8}, 5, 3.4, ink).detail().on(face);
}

// Its house, as large as in the room: not for whom a unicorn throws in
void full_house(Drawing& d, const Moment&) {
    // The house keeps the coordinates it has in its room. The shift takes its corner (17, 6) to
    // the picture's origin, and the doubling makes its 8 by 4 cells, posts included, fill the
    // picture.
    d.place = d.place.scaled(2).at(at(-17, -6));
    const Shape& house = d.box(17 * cell, 6 * cell, 25 * cell, 9 * cell, red, 2).depth(6);
    for (double x = 17; x < 25; x += 2)
        d.box(x * cell, 6 * cell, (x + 1) * cell, 9 * cell, cream).detail().on(house);
    d.box(17.6 * cell, 6.4 * cell, 24.4 * cell, 8.7 * cell, cream, 3).flat();
    paint_centred(d, "FULL", at(21, 6.7), 1.7 * cell, red);
    for (const double x : {17.4, 24.6}) d.line_to(at(x, 9), at(x, 10), 4, pitch);
}

void ark(Drawing& d, const Moment&) {
    d.outline = 2;
    d.part();
    const Shape& hull =
        footing(d, {at(0, 8), at(4, 8), at(6, 10), at(36, 10), at(40, 12), at(39, 19), at(3, 19)}, planking,
                1)
            .depth(14);
    for (double y = 11.5; y < 19; y += 1.5)
        d.line_to(at(0, y), at(42, y), 1, shaded(planking, 0.3)).detail().on(hull);
    // Follows the first five corners of the hull and comes back 0.7 lower, as a rim along the
    // deck. A change to the deck's shape has to be made in both lists.
    d.polygon({at(0, 8), at(4, 8), at(6, 10), at(36, 10), at(40, 12), at(40, 12.7), at(36, 10.7),
               at(5.7, 10.7), at(3.8, 8.7), at(0, 8.7)},
              horn)
        .flat()
        .on(hull);
    d.part();  // the gangway
    // Starts where the deck turns down, at (36, 10), and falls by one row for every two cells to
    // the right.
    footing(d, {at(36, 10), at(44, 14), at(44, 14.8), at(35.4, 10.8)}, honey, 1).depth(3);
    const Color guests[] = {smoke, tan, leaf, honey};
    // The two of a pair stand 3 cells apart and the pairs 7, from 7.6 to 31.6. The kinds come out
    // as 2, 0, 1, 2: the first and last pairs have trunks and the third long ears.
    for (int pair = 0; pair < 4; ++pair)
        for (int i = 0; i < 2; ++i) lodger(d, at(7.6 + pair * 7 + i * 3, 14), guests[pair], (pair + 2) % 3);
}

const Table<Motif> pictures{{"downpour_unicorns", unicorns, 1568, 464},
                            {"downpour_hope", hope},
                            {"downpour_ark", ark, 704, 304},
                            {"downpour_full", full_house, 256, 128}};

}  // namespace

}  // namespace art
