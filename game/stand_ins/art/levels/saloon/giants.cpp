/*
 * Paints five oversized figures and one loose eye, with parts laid down from back to front. Two
 * scales are in use: at and cell count full cells, half::at and half::cell count half of that, and
 * a using line at the head of a function decides which one its plain at means. The 94 half cells
 * across the bather fill a picture 1504 wide, 16 each; the 18 full cells across the sleeper fill
 * 576, 32 each. A shape moved between functions of different scale changes its size twofold. Apart
 * from the eye, which goes by the frame, the pictures stand still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who is too large for a saloon, and was let in all the same
namespace art {

namespace {

void mammoth(Drawing& d, const Moment&) {
    using half::at;
    const Color fur = mix(cocoa, sea, 0.25), dark = shaded(fur, 0.35);
    // The legs come first and start at 24, above the belly, whose corners lie between 29 and 32,
    // so the body painted later hides their tops.
    for (const double x : {12.0, 23.0, 40.0, 50.0}) {
        d.part();
        d.box(x * half::cell, 24 * half::cell, (x + 6) * half::cell, 38 * half::cell, dark, 8).depth(10);
    }
    d.part();
    const Shape& body = footing(d,
                                {at(-2, 1), at(9, 1), at(23, 15), at(47, 15), at(58.6, 26.6), at(57, 31),
                                 at(48, 29), at(34, 32), at(22, 29), at(10, 32), at(-2, 29)},
                                fur, 5)
                            .depth(18);
    // Roots are strewn over a rectangle and not over the outline, so some may miss the body, for
    // instance above the low part of the back; on(body) ties the strands to it.
    for (int i = 0; i < 70; ++i) {  // hair
        const Point root = at(1 + 55 * scatter(i), 3 + 26 * scatter(i, 2));
        d.stroke({root, root + Point{4, 14}, root + Point{2, 26}}, {3, 3, 1}, dark).detail().on(body);
    }
    d.part();
    d.blob({at(13, 9), at(17, 13), at(18, 20), at(14, 23), at(11, 17)}, lit(fur, 0.12)).depth(8);  // ear
    d.part();
    d.stroke(curve({at(2, 16), at(6, 27), at(16, 31), at(22, 26), at(22, 21)}), {16, 15, 12, 8, 3}, cream)
        .depth(6);
    d.part();
    d.stroke(curve({at(1, 12), at(1.6, 22), at(4, 30), at(9, 33), at(12, 30)}), {44, 36, 28, 20, 14}, fur)
        .depth(10);
    // This line follows the back 0.3 to 0.4 below its outline, with five widths of 7 for the five
    // points. Parentheses are needed: braces would make a list of two widths, 5 and 7.
    d.stroke({at(0, 1.3), at(9, 1.3), at(23, 15.3), at(47, 15.3), at(58.6, 27)}, std::vector<double>(5, 7),
             ice);
}

void mammoth_eye(Drawing& d, const Moment& m) {
    d.circle({48, 48}, 34, cream).flat();
    // Frame 0 paints a lid in place of the pupil. From frame 1 on, the pupil moves 12 a frame: 36,
    // 48, 60. Frame 4 would put it at 72, and with its radius of 15 it would leave the white,
    // which ends at 82.
    if (m.frame == 0) {
        d.part();
        d.blob({{12, 46}, {20, 18}, {48, 10}, {76, 18}, {84, 46}, {48, 60}}, bark).flat();
    } else {
        d.circle({48 + (m.frame - 2) * 12.0, 52}, 15, ink).detail();
    }
}

void sleeper(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(0, 4), at(2, 2), at(3, 2), at(5, 4), at(5, 5), at(0, 5)}, cocoa, 3).depth(10);
    d.part();
    footing(d, {at(0.8, 3.2), at(2, 2), at(3, 2), at(4.2, 3.2)}, ink, 4).flat();
    d.stroke(curve({at(1.7, 3), at(2, 2.4), at(3, 2.4), at(3.3, 3)}), {5}, smoke).detail();
    d.part();
    const Shape& quilt = footing(d,
                                 {at(5, 5), at(5, 4), at(7, 4), at(10, 1), at(12, 0), at(13, 0), at(15, 1),
                                  at(18, 4), at(18, 5)},
                                 red, 4)
                             .depth(16);
    // Odd rows shift by one cell, which gives the check, and the gaps let the red through. The
    // last patch of an odd row runs from 17 + 1 to 19, past the quilt's edge at 18, so the patches
    // are tied to the quilt with on.
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 7; ++i)
            d.box((5 + i * 2 + row % 2) * cell, row * cell, (6 + i * 2 + row % 2) * cell, (row + 1) * cell,
                  i % 2 ? honey : rose)
                .detail()
                .on(quilt);
    d.part();
    d.box(0, 4.7 * cell, 18 * cell, 6 * cell, bark, 6).depth(8);
    // The studs sit at 5.35, halfway between the board's edges at 4.7 and 6.
    for (const double x : {1.0, 9.0, 17.0}) d.circle(at(x, 5.35), 9, honey).flat();
}

void keeper(Drawing& d, const Moment&) {
    using half::at;
    using half::cell;
    // Both shoes use the same offsets, unmirrored, from 1.6 left of the leg to 0.4 right of it, so
    // both toes point left, the way his pupils are shifted.
    for (const double x : {4.4, 11.0}) {  // legs
        d.part();
        d.box(x * cell, 34 * cell, (x + 4.6) * cell, 43 * cell, slate, 6).depth(8);
        d.part();
        d.blob({at(x - 1.6, 44), at(x - 1.2, 42), at(x + 4.8, 41.4), at(x + 5, 44)}, ink).flat();
    }
    d.part();
    const Shape& shirt = d.blob({at(10, 14), at(17, 16), at(19, 24), at(18, 35), at(10, 36.6), at(2, 35),
                                 at(1, 24), at(3, 16)},
                                cream)
                             .depth(12);
    // The stripes run from 13 to 38, longer than the shirt, and are tied to it with on. They come
    // before the brick front, which covers them.
    for (int i = 0; i < 10; ++i) d.line_to(at(1 + i * 2, 13), at(1 + i * 2, 38), 5, rose).detail().on(shirt);
    d.part();
    d.polygon({at(5, 19), at(15, 19), at(17.4, 25), at(17, 39), at(3, 39), at(2.6, 25)}, brick, 8).depth(10);
    paint_text(d, "BAR", at(6.4, 27), 44, lemon);
    d.part();
    d.ellipse(at(10, 9.4), 5.2 * cell, 5.6 * cell, skin).depth(12);
    for (const double x : {7.6, 11.6}) {
        d.part();
        d.ellipse(at(x, 8.2), 20, 24, cream).flat();
        d.circle(at(x - 0.55, 9), 8, ink).detail();
    }
    d.part();
    d.circle(at(9.2, 10.4), 15, rose).depth(4);
    // One half of the moustache is described, and side mirrors it about x = 9.4. The widths 13,
    // 14, 8 and 2 thin it towards the tip.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(9.4, 11.8), at(9.4 + side * 2.4, 11.6), at(9.4 + side * 4.4, 12.8),
                        at(9.4 + side * 5.6, 11.4)}),
                 {13, 14, 8, 2}, bark)
            .depth(4);
    }
    d.part();
    d.box(5.2 * cell, 0.6 * cell, 14.8 * cell, 5 * cell, ink, 8).depth(6);
    d.box(5.2 * cell, 3.4 * cell, 14.8 * cell, 4.6 * cell, red).flat();
    d.part();
    d.box(3 * cell, 4.6 * cell, 17 * cell, 5.9 * cell, ink, 8).depth(4);
    // The order makes the grip: glass, then the arm that ends at (7, 24), then the hand over both
    // at (6.4, 23.6). Painted later, the glass would lie over the hand.
    d.part();  // the glass
    d.polygon({at(0.8, 18), at(7, 18), at(6, 26), at(1.8, 26)}, ice, 5).see_through(0.8).depth(6);
    d.part();
    d.stroke(curve({at(17.6, 18), at(18, 25), at(12, 26), at(7, 24)}), {28, 26, 22, 20}, cream).depth(8);
    d.part();
    d.circle(at(6.4, 23.6), 26, skin).depth(6);
    d.part();
    d.blob({at(1, 21), at(4.6, 20.4), at(6.4, 23), at(4.6, 27), at(3.4, 30), at(1.6, 26)}, smoke).depth(5);
}

void hat(Drawing& d, const Moment&) {
    d.part();
    // The face comes first and reaches up to 7, under the crown, which ends at 7.4, and the brim,
    // from 6 to 7.8, so hat and face join without a gap.
    d.blob({at(7, 7), at(27, 7), at(28, 12), at(24, 16), at(10, 16), at(6, 12)}, skin).depth(16);
    for (const double x : {13.0, 21.0}) {
        d.part();
        d.ellipse(at(x, 9), 42, 30, cream).flat();
        d.circle(at(x + 0.5, 8.7), 17, ink).detail();
        d.stroke({at(x - 1.6, 7.9), at(x + 1.6, 8.2)}, {9, 9}, bark).detail();
    }
    d.part();
    d.circle(at(17, 10.6), 34, rose).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(17, 12), at(17 + side * 3.4, 11.8), at(17 + side * 6.4, 13),
                        at(17 + side * 8.6, 11.4)}),
                 {30, 30, 18, 4}, rust)
            .depth(8);
    }
    d.part();
    const Shape& crown = footing(d,
                                 {at(6, 6), at(12, 0), at(15, 0), at(16, 1), at(18, 1), at(19, 0), at(22, 0),
                                  at(28, 6), at(28, 7.4), at(6, 7.4)},
                                 tan, 4)
                             .depth(20);
    d.box(0, 4.6 * cell, 34 * cell, 5.8 * cell, brick).detail().on(crown);
    d.part();
    footing(d, {at(0, 7), at(2, 6), at(32, 6), at(34, 7), at(31, 7.8), at(3, 7.8)}, tan, 6).depth(8);
    d.part();
    std::vector<Point> star;
    // Ten corners 36 degrees apart, by turns 50 and 22 from the middle, make a star of five
    // points. An odd number of corners would put two long ones side by side where the outline
    // closes.
    for (int i = 0; i < 10; ++i) star.push_back(at(17, 4.2) + towards(i * 36 - 90) * (i % 2 ? 22.0 : 50.0));
    footing(d, star, honey, 3).depth(6);
}

void bather(Drawing& d, const Moment&) {
    using half::at;
    using half::cell;
    d.box(2, 9.6 * cell, 94 * cell - 2, 13 * cell, smoke, 10).depth(8);
    d.part();
    // One outline runs along his upper side from left to right and closes along 10.4. The tub
    // begins at 9.6, so the two overlap by 0.8 and no gap opens between them.
    footing(d, {at(0.4, 5), at(6, 5),  at(8, 3),    at(9, 3),       at(11, 5),    at(14, 5), at(14, 8),
                at(24, 8),  at(24, 5), at(26, 5),   at(30, 1),      at(50, 1),    at(54, 5), at(56, 5),
                at(56, 8),  at(68, 8), at(68, 5),   at(71, 2),      at(72, 2),    at(75, 5), at(75, 8),
                at(85, 8),  at(85, 5), at(93.6, 5), at(93.6, 10.4), at(0.4, 10.4)},
            skin, 4)
        .depth(12);
    d.part();
    footing(d, {at(0.4, 5.3), at(2, 5.3), at(2.8, 7), at(2.6, 9), at(2, 10), at(0.4, 10)}, cream, 6)
        .depth(5);  // his cap
    d.part();
    d.circle(at(5, 6.4), 12, cream).flat();
    d.circle(at(5.2, 6), 5, ink).detail();
    d.stroke(curve({at(11.4, 5.6), at(11, 7), at(9.4, 8)}), {7, 6, 2}, bark).flat();  // a moustache
    d.stroke(curve({at(13, 5.8), at(12.4, 7), at(12.8, 8)}), {3}, brick).detail();
    d.ellipse(at(40, 4.2), 14, 9, shaded(skin, 0.35)).detail();  // his belly button
    // While scatter stays between 0 and 1, the roots lie from 30 to 50 across, which is the flat
    // top of the belly.
    for (int i = 0; i < 18; ++i) {
        const Point root = at(30 + 20 * scatter(i), 2 + 5 * scatter(i, 2));
        d.stroke(curve({root, root + Point{5, 4}, root + Point{3, 11}}), {1.4}, bark).detail();
    }
    d.part();
    d.blob({at(47, 4), at(48, 3), at(49, 4), at(48, 6.4), at(47, 7), at(46, 6.4), at(45, 4), at(46, 3)}, red)
        .flat();
    paint_text(d, "MUM", at(45.5, 4.3), 14, cream);
    d.stroke(curve({at(69.6, 5.4), at(71.5, 6.6), at(73.4, 5.4)}), {2}, shaded(skin, 0.35)).detail();
    // The toes step by 1.7 and shrink from a radius of 16 to 10, so the last, at 93.2, still ends
    // inside the 94 half cells of the picture.
    for (int i = 0; i < 5; ++i) {  // toes
        d.part();
        d.circle(at(86.4 + i * 1.7, 6.4), 16 - i * 1.5, lit(skin, 0.2));
        d.ellipse(at(86.4 + i * 1.7, 6), 6, 4, rose).detail();
    }
}

const Table<Motif> pictures{
    {"saloon_mammoth", mammoth, 960, 592}, {"saloon_mammotheye", mammoth_eye, 96, 96},
    {"saloon_sleeper", sleeper, 576, 192}, {"saloon_keeper", keeper, 320, 704},
    {"saloon_hat", hat, 1088, 512},        {"saloon_bather", bather, 1504, 208},
};

}  // namespace

}  // namespace art
