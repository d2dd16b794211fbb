/*
 * Paints a pelican, cut open so that one sees the way from beak to stomach, and the nest with what
 * has left him. The pelican is built from back to front: the inside of the beak, pouch, feet and
 * tail, then the body with its feathers and wing, then gullet, stomach and lodger on top of it,
 * and at last the upper beak and the face. Later shapes cover earlier ones, so moving a step
 * changes what is seen. The moment moves small things only, such as the pouch, a pupil and the
 * tufts, and one frame makes him blink.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// He sits on her keel and waits for lunch to fall up into his beak. What he can't digest leaves him at the
// other end, and rather fast.
namespace art {

namespace {

constexpr Color down = rgb(250, 246, 240), shade = rgb(206, 214, 232), beak = rgb(255, 176, 66),
                pouch = rgb(255, 132, 106), gullet = rgb(150, 58, 84), quill = rgb(70, 74, 104);

constexpr half::InRoom in_room{40, 46};

// Lays feathers like roof tiles: every second row is shifted by 1.6, half the distance between two
// feathers, and each row sinks by 0.12 per feather. From (109, 66), feather 2 in row 1 lands at
// (117, 68.04). The caller must keep the whole patch on the body.
void feathers(Drawing& d, const Shape& on, double from_x, double from_y, int rows, int many) {
    for (int row = 0; row < rows; ++row)
        for (int i = 0; i < many; ++i) {
            const Point at = in_room(from_x + i * 3.2 + row % 2 * 1.6, from_y + row * 1.8 + i * 0.12);
            d.stroke(curve({at + Point{-12, -7}, at + Point{0, 5}, at + Point{12, -7}}), {1.8}, shade)
                .detail()
                .on(on);
        }
}

// Somebody came before you, and has settled in.
void lodger(Drawing& d, const Moment& m) {
    // All of his things must fit into the stomach, which pelican() paints from (91, 64) to (107,
    // 74). Table leg and armchair therefore end at y 74, its floor.
    d.part();
    in_room.box(d, 93.4, 70.2, 96.4, 70.9, tan, 2);
    d.line_to(in_room(94.9, 71), in_room(94.9, 74), 3, tan);
    d.part();
    in_room.box(d, 94.2, 69.2, 95.4, 70.2, ice, 3).flat();
    d.part();  // his armchair
    in_room.box(d, 100.6, 68.6, 102.4, 74, sea, 8).depth(5);
    in_room.box(d, 97.8, 71.4, 102.4, 74, sea, 7).depth(5);
    d.part();
    d.line_to(in_room(100, 71.2), in_room(99.8, 68.4), 4, down);
    d.circle(in_room(99.8, 67.4), 14, down).depth(3);
    for (double x : {99.3, 100.1}) d.circle(in_room(x, 67.3), 3.4, ink).detail();
    // Only the hand moves, by 0.2 at the full swing of the wave, and the newspaper stays where it
    // is.
    d.stroke({in_room(99.8, 69.2), in_room(98.4, 70.2), in_room(97.4, 69 + 0.2 * m.wave())}, {3}, down);
    d.stroke({in_room(99.8, 71.4), in_room(98, 71.6), in_room(97.6, 73.8)}, {3.4}, down);
    d.part();
    in_room.box(d, 95.9, 67.3, 98, 69.9, cream, 1).flat();
    // Four lines of print, 0.5 apart: the last runs from y 69.2 to 69.35 and so stays above the
    // paper's edge at 69.9.
    for (int line = 0; line < 4; ++line)
        in_room.box(d, 96.3, 67.7 + line * 0.5, 97.6, 67.85 + line * 0.5, slate, 0).detail();
}

void pelican(Drawing& d, const Moment& m) {
    // inside of the beak, and the pouch that throws lunch up into it
    const double sag = 1.2 + 0.5 * m.wave();
    footing(d, in_room({{49, 62}, {74, 62}, {74, 75}, {57, 75}, {52, 71}}), gullet, 3)
        .fade(shaded(gullet))
        .flat();
    d.part();
    // Only the points of the lower edge get the sag. With a wave from -1 to 1 it runs from 0.7 to
    // 1.7, so the pouch always hangs down a little.
    d.blob({in_room(46, 71.2), in_room(47, 71), in_room(53, 71), in_room(56, 74), in_room(66, 74),
            in_room(74, 74), in_room(75, 77), in_room(70, 79 + sag), in_room(61, 78.6 + sag),
            in_room(53, 75.4), in_room(46.8, 73.2)},
           pouch)
        .depth(14);
    // Veins take half the sag in the middle and all of it at the end, which keeps them on the
    // pouch as it moves. They start 4 apart and end 2 apart, so they draw together downwards.
    for (int vein = 0; vein < 4; ++vein)
        d.stroke(curve({in_room(58 + vein * 4, 75), in_room(60 + vein * 3.4, 77 + sag / 2),
                        in_room(63 + vein * 2, 78 + sag)}),
                 {2, 1.4, 1}, shaded(pouch, 0.2))
            .detail();

    for (double x : {96.0, 112.0}) {  // his feet: he has warm ones
        d.part();
        // Painted before the body, whose lower edge at 75.4 hides the legs; only the toes, down to
        // 76.6, look out.
        footing(d, in_room({{x, 72}, {x + 2, 72}, {x + 3, 74}, {x + 5, 76.6}, {x - 5, 76.6}, {x - 1, 74}}),
                beak, 5)
            .depth(5);
    }

    d.part();
    for (int feather = 0; feather < 2; ++feather)  // a way up for who has come from the other side
        d.stroke({in_room(122, 68.5 + feather * 3), in_room(131.6 + feather, 68.5 + feather * 3)}, {7, 7},
                 feather ? quill : shaded(quill, 0.2));
    d.part();
    const Shape& bird = footing(d,
                                in_room({{72, 50},
                                         {84, 50},
                                         {92, 58},
                                         {106, 58},
                                         {120, 65},
                                         {128, 65},
                                         {128, 74},
                                         {126, 75.4},
                                         {94, 75.4},
                                         {72, 75.4}}),
                                down, 6)
                            .depth(26);
    feathers(d, bird, 88, 60.6, 1, 6);
    // Five rows reach from x 109 to 126.6 and down to y 73.8, just within the body, which ends at
    // 128 and 75.4. The wing comes afterwards and covers some of them.
    feathers(d, bird, 109, 66, 5, 6);
    d.part();  // a wing, folded
    d.blob({in_room(108, 61), in_room(114, 64.4), in_room(127, 68.4), in_room(124, 70.4), in_room(114, 71),
            in_room(108, 68)},
           shade)
        .depth(9);
    for (int rib = 0; rib < 3; ++rib)
        d.line_to(in_room(112 + rib * 2, 66 + rib), in_room(121 + rib * 1.4, 68.6 + rib * 0.4), 1.8, quill)
            .detail();

    d.part();  // the way that all lunch goes
    // Ends at x 92 while the stomach begins at 91, and starts at 72 while the inside of the beak
    // goes on to 74. The overlaps keep the way free of seams.
    in_room.box(d, 72, 63, 92, 68, gullet, 2).flat();
    const Shape& stomach = in_room.box(d, 91, 64, 107, 74, gullet, 8).fade(shaded(gullet, 0.35)).flat();
    for (int fold = 0; fold < 4; ++fold)
        d.stroke(curve({in_room(91, 65.6 + fold * 2), in_room(98, 66.2 + fold * 2),
                        in_room(107, 65.4 + fold * 2)}),
                 {2}, lit(gullet, 0.16))
            .detail()
            .on(stomach);
    // Has to follow the stomach and its folds, which would otherwise be painted over him.
    lodger(d, m);
    d.part();  // it tickles him when somebody slides below
    d.blob({in_room(86, 62.8), in_room(89, 62.8), in_room(89, 65.6), in_room(88.4, 67), in_room(86.6, 67),
            in_room(86, 65.6)},
           pouch)
        .depth(5);

    d.part();
    const Shape& upper =
        footing(d, in_room({{41, 60}, {75, 60}, {75, 63}, {43.4, 63}, {42.6, 65}, {41, 64}}), beak, 5)
            .depth(9);
    d.line_to(in_room(44, 61), in_room(73, 61), 2, lit(beak, 0.5)).detail().on(upper);
    d.ellipse(in_room(66, 61.4), 9, 3, shaded(beak, 0.4)).detail();

    d.part();  // the face: he looks down at what comes
    d.ellipse(in_room(77.4, 56), 42, 40, lit(rose, 0.4)).flat();
    d.part();
    // Only frame 3 has the eye shut, so with fewer than four frames he doesn't blink.
    const bool blinks = m.frame == 3;
    d.circle(in_room(77, 55.6), 25, cream).flat();
    if (blinks) {
        // A lid of the same place and radius covers the cream eye completely.
        d.circle(in_room(77, 55.6), 25, lit(rose, 0.3)).flat();
        d.line_to(in_room(75.6, 56), in_room(78.4, 56), 3, ink).detail();
    } else {
        d.circle(in_room(76.2, 56.2 + 0.2 * m.wave()), 13, ink).detail();
        d.circle(in_room(75.9, 55.7), 4, cream).detail();
    }
    d.part();
    // The roots stay fixed and only the tips stir, each tuft with its own second argument for
    // wave().
    for (int tuft = 0; tuft < 4; ++tuft)
        d.stroke({in_room(83 + tuft, 51 + tuft * 0.9),
                  in_room(87 + tuft * 1.2, 49.4 + tuft + 0.2 * m.wave(1, tuft * 0.2))},
                 {7, 3}, down);
}

// What has left him before. One of them isn't an egg.
void nest(Drawing& d, const Moment& m) {
    // Eggs come before the nest, whose top at y 96 then hides their lower part. They stand at x
    // 46, 80, 114 and 148, and the third is the one with a face and a cap.
    for (int egg = 0; egg < 4; ++egg) {
        d.part();
        const Point at{46 + egg * 34.0, 88};
        if (egg == 2) {
            d.circle(at + Point{0, -2}, 21, skin).depth(5);
            d.blob({at + Point{-22, -6}, at + Point{-16, -27}, at + Point{16, -27}, at + Point{22, -6}}, sea)
                .depth(4);
            for (double side : {-1.0, 1.0}) d.circle(at + Point{side * 7, -1 + m.wave()}, 3, ink).detail();
        } else {
            d.ellipse(at, 19, 25, egg % 2 ? ice : cream).depth(6);
        }
    }
    d.part();
    d.polygon({{32, 96}, {160, 96}, {172, 126}, {160, 158}, {32, 158}, {20, 126}}, tan, 8).depth(10);
    for (int straw = 0; straw < 22; ++straw) {
        // The second argument of scatter() gives each straw separate numbers for x, y and slant.
        // None depends on the moment, so the straw lies still.
        const Point at{30 + scatter(straw) * 132, 102 + scatter(straw, 1) * 50};
        d.line_to(at, at + Point{22, scatter(straw, 2) * 12 - 6}, 2.4, straw % 2 ? honey : cocoa).detail();
    }
}

const Table<Motif> pictures{{"spr_lagoon_pelican", pelican}, {"spr_lagoon_nest", nest}};

}  // namespace

}  // namespace art
