/*
 * Draws a cow from outside and the gullet within her, as two separate pictures. Both are laid out
 * in room coordinates, which an InRoom turns into places in the picture, so outlines can be
 * matched to where things are in the room. Shapes go down from back to front: far legs and udder
 * before the body, then mouth, bell, head and hat. Spots, weave and creases are tied to the shape
 * they lie on, so that shape has to be drawn first and kept by reference. The swaying parts all
 * take their movement from the moment's wave.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// One is thrown onto her back, and home leads through her: in where she grazes, out below her tail.
namespace art {

namespace {

constexpr Color hide = rgb(250, 240, 230), patch = rgb(78, 62, 84), muzzle = rgb(244, 160, 166),
                horn = rgb(246, 214, 150), straw = rgb(240, 200, 104), bell = rgb(248, 196, 76),
                gum = rgb(196, 84, 102), dark = rgb(120, 44, 74), flesh = rgb(226, 120, 132),
                fold = rgb(168, 66, 90), milk = rgb(252, 246, 236), grass = rgb(130, 186, 74);

// The room position of the picture's upper left corner. It belongs with the size in the table at
// the end: 1824 by 464 at 16 pixels a unit is 114 by 29, so the picture reaches from 28, 15 to
// 142, 44, where her hooves stand.
constexpr half::InRoom in{28, 15};

void cow(Drawing& d, const Moment& m) {
    // Below her belly
    in.box(d, 34, 38, 132, 44, shaded(grass, 0.45), 0).flat();
    // The far legs are shaded and come before the body, which hides their upper ends. The hooves
    // stick out 0.2 on both sides.
    for (const double x : {52.0, 92.0}) {
        d.part();
        in.box(d, x, 38, x + 7, 44, shaded(hide, 0.22), 5).depth(8);
        in.box(d, x - 0.2, 42.4, x + 7.2, 44, shaded(patch, 0.2), 5).flat();
    }
    d.part();
    d.blob({in(66, 38), in(84, 38), in(82, 42), in(68, 42)}, muzzle).depth(10);
    // The phase grows with x, 0.4 from one teat to the next, so they don't bob in step.
    for (const double x : {69.0, 73.0, 77.0, 81.0})
        d.ellipse(in(x, 42.2 + 0.15 * m.wave(1, x * 0.1)), 9, 19, muzzle);

    d.part();
    // Back, head and both near legs are one outline: the hind leg from x 34 to 42 and the foreleg
    // from 122 to 130, both down to y 44. The belly between them lies at 37 to 40.
    const Shape& body = footing(d,
                                {in(34, 32), in(100, 32), in(100, 27), in(118, 27), in(130, 39), in(130, 44),
                                 in(122, 44), in(108, 37), in(100, 39.6), in(42, 40), in(42, 44), in(34, 44)},
                                hide, 3)
                            .depth(18);
    // Centre in room units, then the two radii in pixels. Only the first entry names its type, and
    // the braces after it follow suit. The tilt is drawn from the patch's own x, so moving a patch
    // by a whole unit turns it as well.
    for (const auto& [x, y, wide, high] : {std::array{40.0, 35.0, 60.0, 42.0},
                                           {54.0, 32.4, 92.0, 40.0},
                                           {68.0, 37.4, 70.0, 36.0},
                                           {83.0, 33.0, 100.0, 48.0},
                                           {97.0, 38.0, 56.0, 40.0},
                                           {104.0, 30.0, 58.0, 50.0},
                                           {122.0, 38.4, 52.0, 40.0}})
        d.ellipse(in(x, y), wide, high, patch, 25 * scatter(int(x), 2) - 12).detail().on(body);
    d.part();
    in.box(d, 33.8, 42.4, 42.2, 44, patch, 5).depth(4);
    // Where home ends
    d.part();
    d.ellipse(in(34.8, 41.6), 17, 34, dark).depth(3);
    d.part();
    // The root of the tail is fixed, its third point takes 0.4 of the swing and its end all of it.
    // The tuft below must take the full swing too, or it would come off.
    const double swing = 1.2 * m.wave();
    d.stroke(curve({in(35, 33), in(32.4, 34), in(31.4 + swing * 0.4, 37), in(31 + swing, 39)}), {8, 6, 4, 4},
             hide);
    d.blob({in(30.4 + swing, 38.4), in(31.8 + swing, 38.6), in(31.6 + swing, 41), in(30.2 + swing, 40.6)},
           patch);

    // She grazes with her mouth open
    d.part();
    in.box(d, 129, 39, 140, 44, dark, 0).flat();
    d.part();
    footing(d, {in(129, 42.8), in(138, 43), in(141.4, 43.6), in(141, 44), in(129, 44)}, flesh, 4).depth(3);
    d.part();
    // Five teeth from 133 to 138.6, each 1.1 wide with 0.3 between them. The muzzle is drawn after
    // them and covers their roots.
    for (double x = 133; x < 139.5; x += 1.4) in.box(d, x, 39.6, x + 1.1, 41, cream, 3).depth(2);
    d.part();
    footing(d, {in(126, 35), in(130, 39), in(140, 39), in(140, 40), in(132, 40.4), in(127, 39)}, muzzle, 3)
        .depth(5);
    d.ellipse(in(137.8, 39.5), 9, 4, patch).detail();
    d.part();
    // The blades are rooted at y 44, and only their tips sway.
    for (double x = 132; x < 140; x += 1.6)
        d.line_to(in(x, 44), in(x + 0.8 + 0.3 * m.wave(1, x * 0.1), 42.6), 3, grass).flat();

    // A bell on a strap
    d.part();
    footing(d, {in(101, 27), in(104, 27), in(108, 37), in(105, 38)}, gum, 2).depth(4);
    d.part();
    // The lower rim swings further than the top, 0.5 against 0.3, as if it hung from the strap.
    d.blob({in(104.6 + 0.3 * m.wave(), 38), in(108.4 + 0.3 * m.wave(), 37.4), in(110 + 0.5 * m.wave(), 41.6),
            in(104.4 + 0.5 * m.wave(), 42.4)},
           bell)
        .depth(7);
    d.part();
    d.ellipse(in(113, 31), 56, 21, patch, 24).depth(5);
    d.part();
    d.circle(in(121, 33), 27, cream).depth(4);
    d.circle(in(121.5 + 0.4 * m.wave(), 33.3), 12, ink).detail();

    // Her hat stands on two horns, and one slides below it.
    d.part();
    // The horns bend away from x 112, the middle of the hat: the one at 110 goes out to 109, the
    // one at 114 to 115. Their tips end at 24.8, where the brim drawn later covers them.
    for (const double x : {110.0, 114.0})
        d.stroke(curve({in(x, 27.4), in(x + (x - 112) * 0.5, 26), in(x, 24.8)}), {8, 7, 4}, horn);
    d.part();
    const Shape& crown =
        footing(d, {in(109, 25.6), in(109, 17.4), in(109.4, 17), in(114.6, 17), in(115, 17.4), in(115, 25.6)},
                straw, 8)
            .depth(10);
    // The weave runs on to y 23.2, and the band drawn next hides its lowest line.
    for (double y = 18.2; y < 24; y += 1)
        d.line_to(in(109, y), in(115, y + 0.4), 2, shaded(straw, 0.2)).detail().on(crown);
    in.box(d, 109, 22.6, 115, 24.4, gum, 0).detail().on(crown);
    d.part();
    in.box(d, 105.6, 24.8, 118.4, 26, straw, 8).depth(5);
    d.part();
    // The petals begin 10 - 7 = 3 pixels from the middle, and the yellow disc of 6 drawn over them
    // closes that hole.
    for (int petal = 0; petal < 6; ++petal) d.circle(in(114.4, 22.8) + towards(petal * 60) * 10, 7, cream);
    d.circle(in(114.4, 22.8), 6, bell);
}

// The corner for the second picture: 1312 by 336 at 16 pixels a unit reaches from 16, 4 to 98, 25.
constexpr half::InRoom inside{16, 4};

void bone(Drawing& d, Point from, Point to) {
    d.part();
    d.line_to(from, to, 5, milk);
    // Two knobs at each end, 5 across and 3 down from it or the reverse. The offset doesn't turn
    // with the bone, so one lying along that same slant would have its knobs in line with the
    // shaft.
    for (const Point end : {from, to})
        for (const double side : {-5.0, 5.0}) d.circle(end + Point{side, side * 0.6}, 6, milk);
}

// Her gullet is a slide. What she has swallowed lies around.
void gullet(Drawing& d, const Moment& m) {
    for (int ring = 0; ring < 11; ++ring) {
        // The folds are fixed above and below, and only their middles sag. Each is 0.1 in phase
        // behind the one before, so a ripple runs along the gullet.
        const double x = 24 + ring * 7.2, sag = 0.5 * m.wave(1, ring * 0.1);
        d.stroke(curve({inside(x, 4), inside(x + 2.4, 10 + sag), inside(x + 1, 25)}), {5, 9, 6}, fold)
            .detail()
            .see_through(0.5);
    }
    d.part();
    bone(d, inside(58, 9), inside(64, 7));
    d.part();
    // Half a bicycle
    d.circle(inside(33, 21.8), 44, ink).flat();
    // A smaller disc upon the black one leaves a tyre 6 pixels thick. Six lines right across, 30
    // degrees apart, then make twelve spokes.
    d.circle(inside(33, 21.8), 38, fold).detail();
    for (int spoke = 0; spoke < 6; ++spoke)
        d.line_to(inside(33, 21.8) - towards(spoke * 30) * 38, inside(33, 21.8) + towards(spoke * 30) * 38,
                  1.5, milk)
            .detail();
    d.part();
    d.stroke({inside(33, 21.8), inside(35.4, 17.6), inside(38, 17.4)}, {4, 4, 4}, bell);
    d.part();
    // The slide drops 12 over a length of 24, from 78, 13 down to 54, 25, and is level behind
    // that.
    const Shape& tongue =
        footing(d, {inside(54, 25), inside(78, 13), inside(98, 13), inside(98, 25)}, flesh, 1)
            .flat()
            .fade(rgb(124, 60, 72));
    // The spots are strewn over a rectangle, but the tongue is a wedge: at x 60 its surface is at
    // y 22, so a spot at y 15 lies off it, which is left to on(tongue). The second number to
    // scatter keeps place and size from following each other.
    for (int i = 0; i < 90; ++i)
        d.circle(inside(56 + 42 * scatter(i, 1), 13.4 + 11 * scatter(i, 2)), 3 + 3 * scatter(i, 3),
                 shaded(flesh, 0.14))
            .detail()
            .on(tongue);
    d.part();
    // A bright rim 0.8 thick on the level part. It repeats the tongue's upper corners and its
    // slope of two to one, so both must be changed together.
    footing(d,
            {inside(54, 25), inside(78, 13), inside(98, 13), inside(98, 13.8), inside(78.4, 13.8),
             inside(56, 25)},
            lit(flesh, 0.4), 1)
        .flat();
    // The way out is narrow.
    d.part();
    // The ring ends at y 24 and the picture at 25, which leaves a gap of one unit.
    const Shape& ring = footing(d,
                                {inside(17, 10), inside(20, 10), inside(20, 23.4), inside(19.4, 24),
                                 inside(17.6, 24), inside(17, 23.4)},
                                flesh, 4)
                            .depth(8);
    for (double y = 11; y < 24; y += 1.6)
        d.stroke(curve({inside(17, y), inside(18.5, y + 0.6), inside(20, y)}), {2.5}, shaded(flesh, 0.25))
            .detail()
            .on(ring);
}

const Table<Motif> pictures{{"spr_rupture_cow", cow, 1824, 464}, {"rupture_gullet", gullet, 1312, 336}};

}  // namespace

}  // namespace art
