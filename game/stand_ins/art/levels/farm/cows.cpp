// Cows on top of each other, and the smallest on tiptoe

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints the pile of cows as one picture and a startled eye as another. stack sets the outline
// width and calls the painters from the bottom up, so that an upper animal is drawn over the back
// it stands on. They are tied together by their numbers alone: the large back lies at y 30, where
// the middle hooves and the calf end, and the middle back at y 16, which the small hooves reach at
// 15.9. Whoever moves a back must move what stands on it. The table at the end binds both pictures
// to their sprite names.
constexpr half::InRoom room{30, 4};
constexpr Color white = mix(cream, smoke, 0.2), black = mix(ink, night, 0.5), muzzle = mix(rose, cream, 0.35),
                brown = mix(cocoa, rust, 0.45), hoof = mix(slate, ink, 0.35), throat = mix(brick, rose, 0.2);

// The lid scales as a whole: a size of 13 hands on 13, 6.5 and 2.86, the calf's 4 hands on 4, 2
// and 0.88.
void closed_eye(Drawing& d, Point middle, double size) {
    paint_bend(d, middle, size, size * 0.5, size * 0.22);
}

void large_cow(Drawing& d) {
    // The legs come before the hide and start at y 40, two units above its belly line at 42, so no
    // gap can show between them. The inner pair, at 67 and 106, gets the darker shade and looks
    // farther away.
    for (const double x : {59.0, 67.0, 106.0, 113.0}) {
        room.box(d, x, 40, x + 4.4, 50, shaded(white, x == 67 || x == 106 ? 0.22 : 0.08), 4).flat();
        room.box(d, x - 0.2, 48.4, x + 4.6, 50, hoof, 4).flat();
        d.part();
    }
    d.stroke(curve({room(117, 32), room(119.4, 35), room(118.8, 42)}), {5}, white);
    d.ellipse(room(118.8, 43.4), 12, 20, black).flat();
    d.part();
    // Drawn before the hide, whose jaw ends at y 47. The overlap from 46.6 to 47 closes the seam,
    // and the rest shows below the jaw.
    room.box(d, 33, 46.6, 55, 50, throat, 1).flat();
    d.part();
    const Shape& hide =
        d.polygon(room({{32, 50}, {52, 30}, {118, 30}, {118, 42}, {54, 42}, {54, 47}, {35, 47}}), white, 1)
            .flat();
    // The patches run past the hide on purpose, as here with y 29 above a back at 30. on(hide)
    // ties them to that shape, so the reference must stay good while more shapes are added.
    d.blob(room({{60, 29}, {74, 29}, {78, 34}, {70, 39}, {62, 36}}), black).on(hide).detail();
    d.blob(room({{86, 36}, {96, 34}, {102, 38}, {98, 43}, {88, 43}}), black).on(hide).detail();
    d.blob(room({{106, 28}, {120, 28}, {120, 38}, {112, 36}}), black).on(hide).detail();
    d.blob(room({{42, 38}, {51, 29}, {54, 34}, {50, 42}, {44, 44}}), black).on(hide).detail();
    d.part();
    d.polygon(room({{32, 50}, {38, 44}, {43, 45.4}, {42, 47}, {35, 47}}), muzzle, 3).depth(5);
    d.ellipse(room(37.6, 46), 4, 6, shaded(muzzle, 0.5), 40).detail();
    d.part();
    d.blob(room({{50, 34}, {55, 35}, {57.4, 38.6}, {52.6, 38.6}}), muzzle).depth(6);
    d.part();
    d.circle(room(46, 41.2), 21, white).flat();
    closed_eye(d, room(46, 41.2), 13);
    d.part();  // one can slide below it
    // The udder begins at 41.6, just inside the belly line at 42, and its teats end at 49, one
    // unit above the ground on which the hooves stand.
    room.box(d, 92, 44, 100, 49, shaded(muzzle, 0.25), 3).flat();
    d.part();
    d.blob(room({{91.6, 41.6}, {100.4, 41.6}, {100.2, 46}, {97, 47.8}, {93, 47.6}, {91.4, 45}}), muzzle)
        .depth(10);
    for (const double x : {92.6, 95.4, 98.2}) {
        d.part();
        room.box(d, x, 46.6, x + 1.3, 49, lit(rose, 0.25), 6).depth(4);
    }
    d.part();
    d.polygon(room({{71.8, 47}, {75.2, 47}, {74.8, 50}, {72.2, 50}}), steel, 2).depth(6);
    d.ellipse(room(73.5, 47.2), 24, 4, cream).flat();
}

void middle_cow(Drawing& d) {
    for (const double x : {80.0, 100.0}) {
        room.box(d, x, 21, x + 3, 30, shaded(brown, 0.1), 3).flat();
        room.box(d, x - 0.2, 28.8, x + 3.2, 30, hoof, 3).flat();
        d.part();
    }
    const Shape& hide = d.polygon(room({{80, 16}, {104, 16}, {104, 23}, {80, 23}}), brown, 5).flat();
    d.blob(room({{84, 15}, {92, 15}, {94, 19}, {88, 21}}), white).on(hide).detail();
    d.blob(room({{97, 19}, {102, 18}, {105, 24}, {96, 24}}), white).on(hide).detail();
    d.part();
    d.stroke(curve({room(80.6, 17), room(79, 19), room(79.4, 24)}), {3}, brown);
    d.part();
    // The roots lie at y 13.4, inside the head that is drawn next from 13 down, so the head hides
    // their blunt ends. The three widths go with the three points and taper to the tip.
    for (const double x : {105.0, 108.4})
        d.stroke(curve({room(x, 13.4), room(x - 0.3, 12), room(x + 0.8, 11.2)}), {4, 3, 1}, cream);
    d.part();
    room.box(d, 103.4, 13, 111, 19, brown, 9).depth(9);
    d.part();
    room.box(d, 107.4, 15.6, 111.6, 19.2, muzzle, 12).depth(6);
    d.ellipse(room(110.2, 16.8), 3, 4, shaded(muzzle, 0.5)).detail();
    d.part();
    d.blob(room({{102.8, 14.4}, {104.6, 14.6}, {103.6, 17.6}, {102, 17}}), shaded(brown, 0.15)).depth(3);
    closed_eye(d, room(106.4, 15), 9);
}

void small_cow(Drawing& d, const Moment& m) {
    for (const double x : {90.8, 92.4, 94.4, 95.8}) d.line_to(room(x, 14.5), room(x, 15.9), 3, hoof);
    d.part();
    const Shape& hide = room.box(d, 90, 9, 97, 15, mix(rose, cream, 0.55), 12).flat();
    d.blob(room({{90, 10}, {92.6, 10}, {92, 13}, {89, 13}}), grape).on(hide).detail();
    d.part();
    room.box(d, 94.4, 11.6, 97.4, 14, muzzle, 8).depth(4);
    for (const double x : {93.6, 95.8}) d.circle(room(x, 10.8), 5, cream).flat();
    for (const double x : {93.6, 95.8}) d.circle(room(x + 0.15 * m.wave(), 11), 2.4, ink).detail();
    d.part();
    d.stroke(curve({room(90.2, 10), room(88.8, 9 + 0.4 * m.wave(2)), room(88.6, 7.6)}), {2}, rose);
}

void calf(Drawing& d, const Moment& m) {
    room.box(d, 65, 27, 69, 30, mix(tan, cream, 0.25), 12).depth(8);
    d.part();
    room.box(d, 64.6, 28, 66.8, 30, mix(tan, cream, 0.5), 9).depth(4);
    closed_eye(d, room(66, 28.6), 4);
    d.blob(room({{66.6, 27.8}, {68, 28}, {67.4, 29.2}}), tan).depth(2);
    paint_snore(d, m, room(66, 26.4), 2, 12);
}

void stack(Drawing& d, const Moment& m) {
    // Set once for the whole pile, since none of the four painters sets it.
    d.outline = 2;
    large_cow(d);
    d.part();
    middle_cow(d);
    d.part();
    small_cow(d, m);
    d.part();
    calf(d, m);
}

// What they do once the pillar is broken
void startled(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.6;
    // Both radii follow the width: 60 gives a white of 27 and a pupil of 10. The pupil's shift of
    // 4 and 3 is fixed, so a much smaller sprite would need a smaller one.
    d.circle(middle, m.width / 2 - 3, cream).flat();
    d.circle(middle + Point{4 * m.wave(), 3}, m.width / 6, ink).detail();
}

const Table<Motif> herd{{"spr_farmcowstack", stack}, {"spr_farmcoweye", startled}};

}  // namespace

}  // namespace art
