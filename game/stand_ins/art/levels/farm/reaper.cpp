// He helps with the harvest. Runners take the edge of his scythe.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a reaper, his scythe and an hourglass as three pictures, each with its own origin. The
// reaper is put together from legs, robe, apron, face, hat, sleeve and hand in that order, so that
// each part can hide the raw edge of an earlier one. The scythe isn't in his picture, and hand and
// handle fit only because both are placed by the same room numbers. Eyes, straw and hourglass move
// with the moment; the rest of him and the scythe stand still.
constexpr half::InRoom field{20, 2}, edge{158, 18};
constexpr Color robe = mix(night, ink, 0.35), bone = mix(cream, smoke, 0.25), straw = mix(honey, tan, 0.35),
                snath = mix(cocoa, tan, 0.3), blade = mix(steel, cream, 0.35);

// It is cold out here, and nobody sees them.
void legs(Drawing& d) {
    for (const double x : {80.0, 113.0}) {
        d.part();
        // y itself picks the colour: 28 is even and cream, 29 is odd and red. The stripes are 1.2
        // high at steps of 1, so each overlaps the next and no gap shows between them.
        for (double y = 28; y < 36; ++y)
            field.box(d, x, y, x + 5, y + 1.2, static_cast<int>(y) % 2 ? red : cream, 2).flat();
        d.part();
        d.blob(field({{x - 1, 38}, {x - 0.6, 35}, {x + 5, 34.6}, {x + 10, 35.6}, {x + 12, 38}}), rose)
            .depth(9);
        d.part();
        for (const double ear : {0.0, 2.4})
            d.stroke({field(x + 6.4 + ear, 35.4), field(x + 5.4 + ear, 32.4)}, {9, 7}, rose).depth(3);
        paint_eyes(d, field(x + 9, 36), 12, 5, {0.5, 0.3});
    }
}

void hand(Drawing& d, Point grip) {
    for (int finger = 0; finger < 4; ++finger) {
        d.part();
        // The .0 makes these sums doubles; a plain int sum with finger in it would be a narrowing
        // conversion inside the braces and wouldn't compile. The fingers are 13 apart at the back
        // and 14 further on, so they spread a little.
        d.stroke({grip + Point{-26, -22.0 + finger * 13}, grip + Point{4, -28.0 + finger * 14},
                  grip + Point{20, -14.0 + finger * 14}},
                 {7, 7, 6}, bone)
            .depth(3);
    }
}

void face(Drawing& d, const Moment& m) {
    // All of the face is measured from this point in units of the drawing. The hat isn't: reaper
    // places it by room numbers, so whoever moves the head must move the hat as well.
    const Point middle = field(136, 13);
    d.blob({middle + Point{-64, -60}, middle + Point{20, -72}, middle + Point{78, -20},
            middle + Point{66, 62}, middle + Point{0, 88}, middle + Point{-60, 50}},
           ink)
        .flat();
    d.part();
    d.blob(
         {middle + Point{-34, -34}, middle + Point{20, -46}, middle + Point{58, -12}, middle + Point{50, 26},
          middle + Point{40, 56}, middle + Point{6, 60}, middle + Point{-8, 28}, middle + Point{-36, 10}},
         bone)
        .depth(12);
    d.part();
    for (const double x : {2.0, 40.0}) {
        d.ellipse(middle + Point{x, -6}, 13, 15, ink).flat();
        // The shift is 4 + 4 * wave, from 0 to 8, so he looks from the middle of his sockets to
        // the right and back, never to the left.
        d.circle(middle + Point{x + 4 + 4 * m.wave(), -4}, 4, lemon).detail();
    }
    d.polygon({middle + Point{22, 10}, middle + Point{28, 22}, middle + Point{17, 22}}, ink).detail();
    d.line_to(middle + Point{2, 36}, middle + Point{44, 34}, 2, ink).detail();
    for (double x = 6; x < 44; x += 7)
        d.line_to(middle + Point{x, 30}, middle + Point{x, 41}, 1.4, ink).detail();
    d.part();  // he chews on one
    // The end in his teeth is fixed. The other end and the ear on it get the same 4 * wave, so
    // that they don't come apart.
    d.stroke(curve({middle + Point{36, 36}, middle + Point{66, 44}, middle + Point{88, 34 + 4 * m.wave()}}),
             {2.6}, honey);
    d.ellipse(middle + Point{92, 32 + 4 * m.wave()}, 12, 5, honey, 20);
}

void reaper(Drawing& d, const Moment& m) {
    d.outline = 2;
    d.line = mix(ink, night, 0.4);
    // The legs go first: the stockings begin at 28 and the hem hangs at about 29 to 31, so the
    // robe hides where they start.
    legs(d);
    d.part();
    d.blob(field({{128, 3},
                  {146, 8},
                  {152, 17},
                  {150, 25},
                  {154, 31},
                  {142, 29.4},
                  {132, 31.2},
                  {118, 29.2},
                  {104, 31},
                  {88, 29.4},
                  {72, 31.2},
                  {56, 29},
                  {38, 31},
                  {50, 24},
                  {62, 14},
                  {88, 7},
                  {112, 4}}),
           robe)
        .depth(30);
    for (double x = 60; x < 142; x += 13)
        d.stroke(curve({field(x + 6, 12), field(x, 20), field(x - 3, 28)}), {3}, shaded(robe, 0.4)).detail();
    d.part();  // the apron
    d.polygon(field({{84, 15}, {116, 15}, {120, 27}, {80, 27}}), mix(leaf, robe, 0.25), 8).depth(6);
    d.stroke(curve({field(84, 15.4), field(72, 17), field(62, 16)}), {4}, mix(leaf, robe, 0.35));
    paint_centred(d, "SEASONAL WORKER", field(100, 17), 30, cream);
    for (int i = 0; i < 3; ++i) {
        const Point ear = field(94 + i * 6.0, 24.4);
        d.line_to(ear, ear + Point{0, -26}, 2, honey).detail();
        // Pairs of grains sit at 16, 23, 30 and 37 above the foot of the ear. side does two jobs,
        // as it sets them 5 to the left or right and tilts them by 35 the same way.
        for (int grain = 0; grain < 4; ++grain)
            for (const double side : {-5.0, 5.0})
                d.ellipse(ear + Point{side, -16.0 - grain * 7}, 5, 3, honey, side * 7).detail();
    }
    d.part();
    face(d, m);
    d.part();
    // It comes after the face, so that the brim lies over the forehead.
    d.ellipse(field(135, 8.2), 150, 17, straw, 8).depth(5);
    d.part();
    d.blob(field({{125, 7.4}, {127, 3}, {134, 2.4}, {142, 4}, {144, 9.4}, {134, 8.6}}), straw).depth(8);
    d.stroke(curve({field(125.4, 6.4), field(134, 7.4), field(143.6, 8.4)}), {6}, red).flat();
    d.part();  // one sleeve, all the way to the scythe
    d.blob(field({{142, 16}, {170, 13}, {198, 17}, {208, 22}, {206, 30}, {198, 25}, {172, 22}, {146, 24}}),
           robe)
        .depth(20);
    d.part();
    d.stroke({field(204, 25), field(211, 27)}, {10, 8}, bone).depth(4);
    // This is the middle of one of the scythe's grips, which spans 211 to 213 by 25 to 29. If
    // either is moved, the other has to follow, or he holds nothing.
    hand(d, field(212, 27));
}

void scythe(Drawing& d, const Moment&) {
    d.outline = 2;
    footing(d, edge({{203, 21.6}, {186, 22}, {160, 35}, {176, 32.6}, {190, 28.6}, {203, 26.6}}), blade, 1)
        .depth(12);
    // The shine follows the blade's upper edge a little way in: at 186 the edge is at 22 and the
    // shine at 22.6.
    d.stroke({edge(202, 22.2), edge(186, 22.6), edge(162, 34.6)}, {2.4}, cream).detail();
    d.part();
    footing(d, edge({{204, 24}, {232, 38}, {225, 38}, {201, 26.4}, {201, 23}}), snath, 2).depth(9);
    d.part();
    // A clasp over the joint, where the blade runs on to 203 and the handle already begins at 201.
    edge.box(d, 200.4, 21.4, 204, 27.4, slate, 5).depth(5);
    // These are room coordinates kept in a Point, not places in the drawing; edge.box still has to
    // convert them.
    for (const Point grip : {Point{221, 30}, Point{211, 25}}) {
        d.part();
        edge.box(d, grip.x, grip.y, grip.x + 2, grip.y + 4, lit(snath, 0.2), 6).depth(6);
        edge.box(d, grip.x - 0.1, grip.y, grip.x + 2.1, grip.y + 0.8, red, 4).flat();
    }
}

// He holds it out to everybody. One slides below it while there is still some sand.
void hourglass(Drawing& d, const Moment& m) {
    constexpr half::InRoom held{141, 2};
    const Color wood = mix(cocoa, honey, 0.3), sand = mix(honey, lemon, 0.3);
    d.outline = 2;
    held.box(d, 146, 2, 147, 18.4, tan, 2).depth(4);  // a rope, from somewhere
    for (double y = 2.4; y < 18; y += 0.9)
        d.line_to(held(146.1, y + 0.5), held(146.9, y), 1.6, shaded(tan, 0.3)).detail();
    d.part();
    for (const double x : {144.0, 148.2}) held.box(d, x, 19, x + 0.8, 36, wood, 2).depth(4);
    d.part();
    const Shape& glass = d.polygon(held({{144.8, 20},
                                         {148.2, 20},
                                         {148.2, 25},
                                         {146.8, 28},
                                         {148.2, 31},
                                         {148.2, 35.4},
                                         {144.8, 35.4},
                                         {144.8, 31},
                                         {146.2, 28},
                                         {144.8, 25}}),
                                   mix(ice, cream, 0.35), 3)
                             .flat();
    // The share of the loop that has passed, from 0 to just below 1. Without the cast this would
    // be a division of whole numbers and stay 0 as long as frame is below frames.
    const double run = static_cast<double>(m.frame) / m.frames;
    // The upper sand sinks from 22 towards 23.4 while the heap below rises from 32.4 towards 31;
    // halfway they are at 22.7 and 31.7. Both are wider than the glass, whose neck is just 0.6
    // across, and get their outline from on(glass). When the loop starts again, the sand is back
    // where it was.
    held.box(d, 144, 22 + 1.4 * run, 149, 28, sand, 0).on(glass).detail();
    d.polygon(held({{144, 36}, {144, 34.4 - run}, {146.5, 32.4 - 1.4 * run}, {149, 34.4 - run}, {149, 36}}),
              sand, 2)
        .on(glass)
        .detail();
    d.line_to(held(146.5, 28), held(146.5, 34), 2.4, sand).detail();
    d.part();
    // The boards come last and cover loose ends: the rope goes down to 18.4, behind the upper one,
    // and the glass to 35.4, behind the lower one.
    held.box(d, 142, 18, 151, 20, wood, 5).depth(7);
    held.box(d, 144, 35, 149, 37, wood, 4).depth(7);
    for (const double x : {145.4, 147.6}) d.circle(held(x, 36), 4, cream).flat();
    for (const double x : {145.4, 147.6}) d.circle(held(x + 0.1 * m.wave(), 36), 1.8, ink).detail();
}

const Table<Motif> harvest_home{
    {"spr_farmhourglass", hourglass}, {"spr_farmreaper", reaper}, {"spr_farmscythe", scythe}};

}  // namespace

}  // namespace art
