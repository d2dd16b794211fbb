/*
 * Paints a half-buried guitar and a scorpion, and lists both by name. The guitar is built from
 * neck, body and strings, the scorpion from small helpers that its main painter calls from back to
 * front. Outlines of the neck, the guitar's body and the scorpion's head go through footing, the
 * rest straight to the drawing. Waves from the Moment move the strings, the tip of the tail, the
 * claw and the pupils, while everything else stands still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What lies behind the drive-in's screen: the guitar of the one who sings in the film, and a scorpion who has
// come for it
namespace art {

namespace {

constexpr Color spruce = rgb(238, 160, 74), neck_wood = rgb(120, 62, 40), shell = rgb(226, 120, 60);

// Half of it is in the sand, so its middle is the floor.
void paint_strings(Drawing& d, const Moment& m) {
    using half::at;
    for (int i = 0; i < 4; ++i) {
        // The four strings lie at 11.1, 11.7, 12.3 and 12.9, evenly about the middle at 12.
        const double y = 11.1 + i * 0.6;
        // Both ends are fixed and just the middle point swings, each string with its own argument
        // to wave so that they don't move as one. With a wave between -1 and 1, two neighbours
        // come no closer than 0.1 there, since 0.6 lies between them and each strays by 0.25.
        d.stroke(curve({at(12, y), at(40, y + m.wave(i * 1.6) * 0.25), at(94, y)}), {1.6}, cream).detail();
    }
}

// Inside this body, at means half::at. The scorpion's helpers have no such using declaration and
// get another at, so points can't be copied from one to the other.
void guitar(Drawing& d, const Moment& m) {
    using half::at;
    // The neck starts at 30, under the body, which ends at 32 and is painted later.
    const Shape& neck = footing(d,
                                {at(30, 10), at(92, 10), at(93, 9), at(99, 9), at(102, 12), at(99, 15),
                                 at(93, 15), at(92, 14), at(30, 14)},
                                neck_wood, 3)
                            .depth(8);
    for (double x = 35; x < 92; x += 4.6) d.line_to(at(x, 10.4), at(x, 13.6), 3, honey).detail().on(neck);
    // The inlays sit midway between two frets and skip every other gap: 46.5 lies between the
    // frets at 44.2 and 48.8. Their step of 9.2 is twice the frets' 4.6, so the two have to change
    // together.
    for (double x = 46.5; x < 90; x += 9.2) d.circle(at(x, 12), 7, cream).detail().on(neck);
    for (const double x : {94.5, 97.5})
        for (const double y : {10.2, 13.8}) d.circle(at(x, y), 8, steel).detail().on(neck);
    d.part();
    // The outline is the same above and below 12. Whoever moves a point at height y must move its
    // twin at 24 - y.
    const Shape& body =
        footing(d,
                {at(2, 12), at(7, 7), at(15, 7), at(17, 9), at(21, 9), at(22, 8), at(30, 8), at(32, 10),
                 at(32, 14), at(30, 16), at(22, 16), at(21, 15), at(17, 15), at(15, 17), at(7, 17)},
                spruce, 5)
            .depth(14);
    d.circle(at(23, 12), 44, shaded(spruce, 0.3)).detail().on(body);
    // Slightly smaller than the circle below it, so that a rim of 8 shows around the hole.
    d.circle(at(23, 12), 36, bark).detail().on(body);
    d.line_to(at(11, 9.6), at(11, 14.4), 12, neck_wood).detail().on(body);
    for (int i = 0; i < 5; ++i)
        d.polygon({at(6 + i * 2, 8.6), at(6.6 + i * 2, 7.8), at(7.2 + i * 2, 8.6)}, i % 2 ? red : teal)
            .detail()
            .on(body);
    d.part();
    paint_strings(d, m);
}

void paint_tail(Drawing& d, const Moment& m) {
    // Sway reaches the sting and the first two rings; the other four are fixed, so the tail bends
    // at its tip and stays joined to the back.
    const double sway = m.wave() * 0.2;
    d.polygon({at(26.2 + sway, 1.4), at(26.6 + sway, 3.4), at(23.4 + sway, 4.6)}, ink, 4);
    // Listed from the tip to the root, as the radius below grows with the index, from 25 to 35,
    // and each later ring overlaps the one before.
    const Point rings[] = {at(26.4 + sway, 2.4), at(28 + sway, 1.9), at(29.6, 2.1),
                           at(30.7, 3.2),        at(30.6, 4.9),      at(29.4, 6.4)};
    for (int i = 0; i < 6; ++i) {
        d.part();
        d.circle(rings[i], 25 + i * 2.0, i % 2 ? shell : shaded(shell, 0.15)).depth(8);
    }
}

void paint_claw(Drawing& d, const Moment& m) {
    // Both pincers turn about 3.6, 10.6, and open moves their tips in opposite directions. At a
    // wave of 1 they stand at 1.2 and 6.2, five apart instead of 4.6. The arm comes last and hides
    // the hinge.
    const double open = m.wave(2) * 0.2;
    d.polygon({at(3.6, 10.6), at(1.2, 9), at(1.4 - open, 6), at(2.6, 7.8), at(4, 8.8)}, shell, 5).depth(8);
    d.polygon({at(3.6, 10.6), at(6.4, 9), at(6 + open, 6), at(4.8, 7.8), at(3.6, 8.8)}, shell, 5).depth(8);
    d.part();
    d.polygon({at(1, 12), at(3, 10), at(7, 10), at(8, 11), at(10.4, 11), at(10.4, 12.6), at(1, 12.6)},
              shaded(shell, 0.15), 5)
        .depth(10);
}

void paint_back(Drawing& d) {
    const Shape& back =
        d.polygon({at(18, 10), at(20, 9), at(24, 5), at(27, 5), at(34, 12), at(34, 12.6), at(18, 12.6)},
                  shell, 6)
            .depth(14);
    // The bands start at 4, above the highest point of the back at 5, and depend on being laid on
    // it to follow its slope.
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({at(21.6 + i * 2.6, 4), at(23 + i * 2.6, 8), at(21.8 + i * 2.6, 12.6)}), {6},
                 shaded(shell, 0.35))
            .detail()
            .on(back);
}

void paint_legs(Drawing& d) {
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.stroke({at(15.4 + i * 3.4, 10.6), at(17.2 + i * 3.4, 9.6), at(18 + i * 3.4, 12.6)}, {10, 9, 4},
                 shaded(shell, 0.25));
    }
}

void scorpion(Drawing& d, const Moment& m) {
    // The head covers the near ends of the claw and the back, and the legs come last, in front of
    // everything. The claw and back helpers don't open a part before their first shape, so that is
    // done here.
    paint_tail(d, m);
    d.part();
    paint_claw(d, m);
    d.part();
    paint_back(d);
    d.part();
    const Shape& head =
        footing(d, {at(9.6, 11), at(10, 11), at(12, 9), at(20, 9), at(20, 12.8), at(9.6, 12.8)},
                shaded(shell, -0.15), 6)
            .depth(16);
    for (const double x : {11.9, 13.4}) {
        d.circle(at(x, 10.4), 22, cream).detail().on(head);
        // Just the pupil moves, by a tenth, well inside the white.
        d.circle(at(x + m.wave() * 0.1, 10.4), 9, ink).detail().on(head);
    }
    d.stroke(curve({at(11.4, 11.8), at(12.6, 12.3), at(13.8, 11.8)}), {4}, bark).detail().on(head);
    paint_legs(d);
}

const Table<Motif> pictures{{"badland_guitar", guitar}, {"badland_scorpion", scorpion}};

}  // namespace

}  // namespace art
