/*
 * Paints a dachshund whose two halves come from one function, and the brush that is at work on
 * him. The whole dog is drawn each time in one set of room coordinates, and the moment only
 * decides which origin is used, so both halves fit together at the seam. What sits on him or holds
 * him up repeats the heights of his body's outline and has to follow when that changes. The brush
 * is measured in cells and the picture's width instead.
 */
#include "game/stand_ins/art/ground.h"

// A dachshund who doesn't end. At half his size, and in two halves, as he is too long for a picture
namespace art {

namespace {

constexpr Color coat = rgb(170, 92, 56), tan_fur = rgb(226, 162, 100), wool = rgb(64, 120, 168),
                stripe = rgb(240, 224, 190), trolley = rgb(214, 84, 70);

// The paw is a second shape within the leg's foot, and x is the leg's left edge; the paw reaches
// 9.4 to the right of it.
void leg(Drawing& d, half::InRoom in, double x) {
    d.polygon({in(x, 46), in(x + 7, 46), in(x + 7.4, 52), in(x + 9.4, 53), in(x + 9.4, 54.4), in(x, 54.4)},
              coat, 8)
        .depth(8);
    d.polygon({in(x + 0.3, 52.6), in(x + 8.6, 52.6), in(x + 9.2, 54.3), in(x + 0.3, 54.3)}, tan_fur, 6)
        .flat();
    d.part();
}

void dachshund(Drawing& d, const Moment& m) {
    // The front half starts 98 further right. Anything added to the dog is painted for both
    // halves, and its room coordinates decide where it shows.
    const half::InRoom in{m.says("front") ? 116.0 : 18.0, 26};
    // The back is level at 38, sags to 46 between x 96 and 126, and rises again. The belly and the
    // stripes of the jumper go beyond this outline, the stripes from 30 to 56, and depend on
    // on(body).
    const Shape& body = d.polygon({in(21, 54.6), in(22, 54), in(38, 46), in(40, 46), in(40, 38), in(80, 38),
                                   in(96, 46), in(126, 46), in(142, 38), in(166, 38), in(168, 54.6)},
                                  coat, 1)
                            .depth(12);
    d.polygon({in(20, 56), in(40, 52), in(90, 51), in(110, 53), in(168, 50), in(168, 56)}, tan_fur, 10)
        .detail()
        .on(body);
    // A jumper that somebody has knitted on and on
    for (double x = 62; x < 146; x += 4)
        d.polygon({in(x, 30), in(x + 4, 30), in(x + 4, 56), in(x, 56)}, int(x / 4) % 2 ? wool : stripe)
            .detail()
            .on(body);
    d.part();
    // Two pairs, both under the high parts of the back. The sag between them has the trolley.
    for (const double x : {43.0, 53.0, 147.0, 157.0}) leg(d, in, x);

    d.polygon({in(96, 51.4), in(127, 51.4), in(127, 52.8), in(96, 52.8)}, trolley, 5)
        .depth(5);  // it carries what sags
    // The wheels are evenly 11.5 apart, centred under a board that goes from 96 to 127.
    for (const double x : {100.0, 111.5, 123.0}) {
        d.circle(in(x, 53.4), 15, slate).depth(4);
        d.circle(in(x, 53.4), 5, cream).flat();
    }
    d.part();

    // Its floor at 38 is the height of the back, which is level there from x 40 to 80.
    const Shape& tent = d.polygon({in(60, 38), in(60, 35), in(64, 35), in(64, 38)}, honey, 4)
                            .depth(5);  // his fleas are camping
    for (const double x : {60.6, 62.6}) d.line_to(in(x, 35), in(x, 38), 4, brick).detail().on(tent);
    d.polygon({in(61.5, 38), in(62, 36), in(62.5, 38)}, ink).detail();
    d.part();

    // The darkness behind the bowl, painted first so that bowl and head lie over it.
    d.polygon({in(182, 46), in(210, 42), in(210, 50), in(182, 50)}, shaded(coat, 0.45)).flat();
    d.part();
    const Shape& bowl =
        d.polygon({in(184, 48.4), in(210, 48.4), in(210, 54.6), in(181, 54.6)}, wool, 3).depth(10);
    d.polygon({in(183, 48.2), in(211, 48.2), in(211, 49.2), in(183, 49.2)}, lit(wool, 0.35))
        .detail()
        .on(bowl);
    // The bone is a bar at 51.8 with two knobs at each end, 0.6 above and below it.
    d.line_to(in(193, 51.8), in(200, 51.8), 9, cream).flat();  // a bone
    for (const double x : {193.0, 200.0})
        for (const double y : {51.2, 52.4}) d.circle(in(x, y), 11, cream).detail();
    d.part();

    // And here, after all, his head
    d.polygon({in(165, 54.6), in(166, 38), in(166, 30), in(190, 30), in(196, 36), in(210, 36), in(210, 45),
               in(190, 47), in(180, 54.6)},
              coat, 2)
        .depth(14);
    d.part();
    d.polygon({in(190, 41.6), in(210, 40), in(210, 45), in(192, 47), in(188, 45)}, tan_fur, 10).depth(7);
    d.stroke(curve({in(189, 41), in(196, 43.4), in(208, 42)}), {4}, ink).flat();
    d.part();
    d.polygon({in(206, 36), in(210, 36), in(210, 40), in(206, 39.4)}, ink, 8).depth(5);
    d.part();
    // It stands on the muzzle, whose top is at 36, and ends where the nose begins at 206.
    d.polygon({in(202, 36), in(202, 33), in(206, 33), in(206, 36)}, tan_fur, 5)
        .depth(6);  // a biscuit, until somebody says so
    for (const double x : {203.0, 205.0}) d.circle(in(x, 34.5), 4, coat).detail();
    d.part();
    // Lengthens the tongue at its lower points only, so it stays fixed in the mouth.
    const double pant = 0.4 * m.wave();
    d.blob({in(199, 43), in(204, 42.6), in(204.6, 48 + pant), in(202, 50.6 + pant), in(199.4, 48 + pant)},
           rose)
        .depth(6);
    d.part();
    // The second eye sits lower, as the head slopes towards the nose: 5.4 further right makes it
    // 1.08 down. The pupil takes the same term and keeps its place in the eye.
    for (const double x : {188.0, 193.4}) {
        d.circle(in(x, 35.6 + (x - 188) * 0.2), 30, cream).depth(4);
        d.circle(in(x - 0.5, 35 + (x - 188) * 0.2), 13, ink).detail();  // he wonders who is on his neck
    }
    d.part();
    d.blob({in(170, 32), in(177, 31), in(181, 36), in(180, 46), in(174, 49), in(169, 43)}, shaded(coat, 0.2))
        .depth(10);
    d.part();
    // After the ear, whose tip reaches down to 49 and would otherwise hang over the collar.
    d.polygon({in(166, 48), in(183, 48), in(182, 51), in(166, 51)}, trolley, 4).depth(4);  // his collar
    d.circle(in(175, 52.4), 18, honey).depth(4);
}

// Somebody has begun to brush him, years ago.
void brush(Drawing& d, const Moment& m) {
    const double cell = half::cell, w = m.width;
    // The handle starts above the picture, at -20, so that no upper end of it shows.
    d.box(3 * cell, -20, 8 * cell, 34 * cell, moss, 4).depth(12);
    d.box(2.6 * cell, 32 * cell, 8.4 * cell, 35 * cell, cream, 8).depth(6);
    d.part();
    for (int finger = 0; finger < 4; ++finger) {
        // Fingers are 1.5 cells wide and set 1.6 apart, from 2.4 to 8.7 cells, which leaves a
        // narrow gap between them across the handle.
        d.box((2.4 + finger * 1.6) * cell, 35 * cell, (3.9 + finger * 1.6) * cell, 40.6 * cell, skin, 12)
            .depth(5);
        d.part();
    }
    d.box(2, 40 * cell, w - 2, 42.6 * cell, cocoa, 8).depth(7);
    // The bristles fill whatever width the picture has, though the hand stays at its fixed cells.
    // Their roots keep still in the wood, and the tips sway by twice the wave.
    for (double x = 8; x < w - 4; x += 9)
        d.line_to({x, 42.6 * cell}, {x + 2 * m.wave(), 45 * cell}, 2.4, stripe).flat();
}

const Table<Motif> pictures{{"gnomewood_dachshund", dachshund}, {"gnomewood_dogbrush", brush}};

}  // namespace

}  // namespace art
