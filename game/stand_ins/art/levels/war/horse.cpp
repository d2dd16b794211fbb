/*
 * Paints a wooden horse on wheels, a town wall and a sack of hay. The horse is put together from
 * back to front: cart and legs, tail, body, the dark hollow, then the head and the tag. Later
 * parts cover the seams of earlier ones, so the order of the calls in horse() is part of the
 * drawing. Its points are in cells, and those of the wall and the sack in picture units.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A present for the town, and the wall that it was to get behind. Painted at half their size, in cells of
// the room: one runs up the tail, off the muzzle, and back into the
// mouth.
namespace art {

namespace {

using half::at, half::cell;
constexpr Color wood = rgb(186, 128, 78), hair = rgb(146, 46, 58), stone = rgb(150, 142, 124);

void cart(Drawing& d) {
    // The legs begin at row 26 and the body, painted later, reaches down to row 28, so their upper
    // ends stay hidden.
    for (const double x : {43.0, 60.0})  // the legs of the far side
        d.polygon({at(x, 26), at(x + 5, 26), at(x + 3.6, 39), at(x + 0.6, 39)}, shaded(wood, 0.45)).flat();
    d.part();
    for (const double x : {36.0, 65.0})
        d.polygon({at(x, 26), at(x + 7, 26), at(x + 5, 39), at(x + 1, 39)}, wood, 2).depth(8);
    d.box(31 * cell, 38.6 * cell, 77 * cell, 40 * cell, cocoa, 3).depth(4);
    d.part();
    for (const double x : {35.0, 48.0, 60.0, 73.0}) {
        d.circle(at(x, 40.1), 29, bark).depth(4);
        d.circle(at(x, 40.1), 9, honey).flat();
    }
    d.part();
}

// One may look in there after all. Who hides in the belly can't keep his eyes shut.
void inside(Drawing& d) {
    const Color dark = shaded(hair, 0.7);
    // One dark shape leads from the belly up through the throat to the mouth, and the box after it
    // opens the way out at the back. They overlap between columns 39 and 40, which leaves no seam.
    d.polygon({at(39, 19), at(75, 19), at(84, 11), at(99, 11), at(99, 15.2), at(85, 15.2), at(74, 26.2),
               at(39, 26.2)},
              dark)
        .flat();
    d.box(32 * cell, 20.6 * cell, 40 * cell, 26.2 * cell, dark, 0).flat();
    // Five pairs of eyes, 5 cells apart, every second pair 0.9 lower. For i = 3 they are at
    // columns 61.05 and 61.95, row 21.9.
    for (int i = 0; i < 5; ++i)
        for (const double side : {-0.45, 0.45})
            d.circle(at(46.5 + i * 5 + side, 21 + i % 2 * 0.9), 5, lemon).detail();
}

void head(Drawing& d) {
    d.polygon({at(83, 5.4), at(84.6, 1), at(87, 5.4)}, wood, 3).depth(5);
    d.part();
    // This is the neck and the upper jaw in one. Its lower edge at row 12 covers the top of the
    // hollow, which begins at row 11, and the lower jaw starts at row 15, so the open mouth is
    // what remains between.
    const Shape& neck = d.polygon({at(70, 17), at(82, 5), at(89, 5), at(93, 9), at(95, 10), at(99.6, 10),
                                   at(99.6, 12), at(84, 12), at(75, 21), at(70, 19)},
                                  wood, 1)
                            .depth(8);
    // The locks climb one cell up for each cell to the right, as the neck's edge does from (70,
    // 17) to (82, 5). The neck is still referred to here after other shapes have been added, so
    // Drawing must not move it meanwhile.
    for (int lock = 0; lock < 7; ++lock) {
        const double x = 71.4 + lock * 1.7, y = 16.4 - lock * 1.7;
        d.blob({at(x, y), at(x + 2, y - 2), at(x + 3.4, y + 1.6), at(x + 2.2, y + 4)}, hair).flat().on(neck);
    }
    d.circle(at(89.4, 8.4), 13, cream).flat();
    d.circle(at(90, 8.6), 6, ink).detail();
    d.circle(at(97.2, 11), 5, bark).detail();
    d.part();
    d.polygon(
         {at(72, 26), at(74, 26), at(85, 15), at(97, 15), at(95, 17), at(87, 18), at(78, 28), at(72, 28)},
         wood, 1)
        .depth(8);
    d.part();
    d.polygon({at(88, 15), at(123, 15), at(123, 17), at(94, 17), at(88, 16.4)}, rose, 4).depth(5);
    // Seven teeth, from 86.4 to 98.4. They start one unit above the jaw's edge so that no gap
    // shows, and hang 6 units below it.
    for (double x = 86.4; x < 99; x += 2)  // his upper teeth
        d.box(x * cell, 12 * cell - 1, (x + 1.6) * cell, 12 * cell + 6, cream, 2).detail();
}

// It hangs from his ear, where everybody runs past.
void gift_tag(Drawing& d) {
    d.line_to(at(71, 10), at(84, 4), 2, red);
    d.box(50 * cell, 8.6 * cell, 71 * cell, 11 * cell, cream, 5).depth(4);
    paint_centred(d, "DO NOT LOOK IN ITS MOUTH", at(60.5, 9.2), 13, bark);
}

void horse(Drawing& d, const Moment&) {
    cart(d);
    const Shape& tail =
        footing(d,
                {at(0, 42), at(6, 39), at(14, 31), at(16, 31), at(25, 22), at(29, 20), at(33, 16), at(36, 16),
                 at(36, 20), at(29, 24), at(16, 35), at(14, 35), at(7, 42)},
                hair, 1)
            .depth(10);
    // Two darker strands follow the tail's upper line, shifted down by 1.3 and 2.6 cells. The
    // vector holds one width for each of the five points.
    for (const double down : {1.3, 2.6})
        d.stroke({at(3, 40.6 + down), at(14.4, 31 + down), at(16, 31 + down), at(25, 22 + down),
                  at(34, 16 + down)},
                 std::vector<double>(5, 2), shaded(hair, 0.4))
            .detail()
            .on(tail);
    d.part();
    const Shape& body = footing(d,
                                {at(33, 16), at(41, 16), at(43, 17), at(65, 17), at(67, 16), at(72, 16),
                                 at(72, 28), at(34, 28), at(32.6, 26)},
                                wood, 1)
                            .depth(14);
    for (const double y : {19.4, 22.0, 24.8})
        d.line_to(at(32, y), at(72, y), 1.6, shaded(wood, 0.35)).detail().on(body);
    d.part();
    d.box(50 * cell, 15 * cell, 57 * cell, 17.4 * cell, red, 6).depth(6);  // a saddle
    d.line_to(at(50.4, 17), at(56.6, 17), 3, honey).detail();
    d.part();
    // After the body and its planks, which would otherwise run across the hollow, and before the
    // head, whose jaws frame it.
    inside(d);
    d.part();
    head(d);
    d.part();
    gift_tag(d);
}

void town_wall(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) d.box(20 + i * 54, 0, 52 + i * 54, 40, shaded(stone, 0.2), 2);  // behind
    d.part();
    const Shape& wall = d.box(16, 32, 160, m.height, stone, 1).depth(10);
    // The joints start at 56 and come every 24 units, whatever the height. Sixteen courses reach
    // down to 440, enough for the 416 in the table; a taller wall would need more rows.
    for (int row = 0; row < 16; ++row) {
        const double y = 56 + row * 24;
        d.line_to({16, y}, {160, y}, 1.4, shaded(stone, 0.35)).detail().on(wall);
        for (int i = 0; i < 4; ++i) {
            // Odd rows are shifted by half a stone. Their last joint falls at 174, beyond the
            // wall's edge at 160, which is why it is tied to the wall with on().
            const double x = 34 + i * 40 + row % 2 * 20;
            d.line_to({x, y}, {x, y + 24}, 1.4, shaded(stone, 0.35)).detail().on(wall);
        }
    }
}

// For whoever comes as a horse's friend
void sack(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, tan, 8).depth(10);
    d.line_to({6, 17}, {m.width - 6, 17}, 2.4, bark).detail();  // tied up
    paint_centred(d, "HAY", {m.width / 2, 32}, 17, bark);
}

// At 16 units a cell the horse's 1968 by 672 are 123 by 42 cells, just what its outermost points
// need: the tongue ends at column 123, the tail at row 42.
const Table<Motif> pictures{
    {"spr_war_sack", sack},
    {"front_woodenhorse", horse, 1968, 672},
    {"front_townwall", town_wall, 176, 416},
};

}  // namespace

}  // namespace art
