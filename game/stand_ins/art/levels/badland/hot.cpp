/*
 * Draws two pictures, a bitten chilli and a revolver with smoke at its muzzle. Each is put
 * together by one function that lays the large outlines and calls helpers for the rest. paint_bite
 * and paint_temper need the chilli's body, so they can run only after it has been drawn. The
 * revolver's helpers take just the drawing and depend on being called in the right place, handle
 * before frame and drum after barrel.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Two hot things in the desert, both run over by somebody who burns: a chilli that was bitten, and a revolver
// that was fired
namespace art {

namespace {

using half::at;

constexpr Color pepper = rgb(214, 48, 36), flesh = rgb(255, 170, 92), stalk = rgb(92, 150, 62);
constexpr Color iron = rgb(112, 122, 142), grip = rgb(134, 78, 44), brass = rgb(236, 184, 76);

void paint_bite(Drawing& d, const Shape& body) {
    // These points follow the dip in the upper edge of the body, (30, 3), (35, 8), (40, 8) and
    // (45, 3), a little lower. Change the two together, or the flesh leaves the edge.
    d.stroke({at(30, 3.3), at(35, 8.4), at(40, 8.4), at(45, 3.3)}, {16}, flesh).detail().on(body);
    // The two x values walk towards each other about 37.5, first 31.6 with 43.4 and last 35.2 with
    // 39.8, and get lower each time. x < 37 tells the left slope from the right and picks the
    // tilt.
    for (int i = 0; i < 4; ++i)
        for (const double x : {31.6 + i * 1.2, 43.4 - i * 1.2})
            d.ellipse(at(x, 5.2 + i * 1.2), 4, 6, lemon, x < 37 ? -45 : 45).detail().on(body);
}

// It has been asleep until somebody bit into it.
void paint_temper(Drawing& d, const Moment& m, const Shape& body) {
    for (const double x : {49.0, 54.0}) {
        d.ellipse(at(x, 6), 24, 21, cream).detail().on(body);
        d.circle(at(x - 0.5 + m.wave() * 0.4, 6.3), 9, ink).detail().on(body);
    }
    // The inner ends of the brows are one cell lower than the outer ones; that is what makes him
    // look angry.
    d.line_to(at(47, 4.2), at(50.6, 5.2), 8, bark).detail().on(body);
    d.line_to(at(56, 4.2), at(52.4, 5.2), 8, bark).detail().on(body);
    d.stroke(curve({at(48.4, 9.4), at(51.5, 8.5), at(54.6, 9.4)}), {7}, bark).detail().on(body);
}

void chilli(Drawing& d, const Moment& m) {
    footing(d,
            {at(70, 7), at(71, 7), at(75, 3), at(78, 3), at(85, 10), at(82, 10), at(77.2, 5.2), at(75.8, 5.2),
             at(71.6, 9.6), at(69, 10)},
            stalk, 4)
        .depth(10);
    d.part();
    const Shape& body =
        footing(d,
                {at(2, 10), at(6, 6), at(7, 6), at(9, 8), at(11, 8), at(21, 3), at(30, 3), at(35, 8),
                 at(40, 8), at(45, 3), at(57, 3), at(61, 5), at(66, 5), at(68, 7), at(69, 11.5), at(8, 11.5)},
                pepper, 5)
            .depth(20);
    d.stroke(curve({at(13, 8), at(21, 4.6), at(28, 4.4)}), {3, 8, 3}, rgb(255, 150, 130)).detail().on(body);
    paint_bite(d, body);
    paint_temper(d, m, body);
    d.part();
    // These leaves come last because they cover the joint, where the body ends at 69 and the stalk
    // begins.
    footing(d,
            {at(61, 5), at(66, 5), at(68, 7), at(71, 7), at(71, 10.6), at(64, 11), at(66, 9.6), at(62, 8.6),
             at(65, 7.2)},
            shaded(stalk, 0.15), 4)
        .depth(10);
}

void paint_handle(Drawing& d) {
    const Shape& wood =
        d.polygon({at(1, 10), at(5.5, 5.5), at(13, 6), at(13, 8), at(9, 11.5), at(1, 11.5)}, grip, 4)
            .depth(14);
    for (int i = 0; i < 5; ++i)
        d.line_to(at(3 + i * 1.6, 11), at(6 + i * 1.4, 7), 3, shaded(grip, 0.4)).detail().on(wood);
    d.part();
    d.polygon({at(5.5, 5.5), at(7, 4), at(9, 4), at(11, 6), at(12, 7.4), at(8, 7)}, shaded(iron, 0.25), 3)
        .depth(8);
}

void paint_drum(Drawing& d) {
    const Shape& drum = d.polygon({at(18.6, 3.2), at(19, 3), at(27, 3), at(28, 4), at(28, 8), at(27, 9),
                                   at(19, 9), at(18.6, 8.6)},
                                  shaded(iron, 0.12), 6)
                            .depth(16);
    for (const double y : {4.6, 6.2, 7.8})
        d.line_to(at(21.6, y), at(27.4, y), 9, shaded(iron, 0.45)).detail().on(drum);
}

void revolver(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {  // it has just been fired
        d.part();
        // Each puff is 1.3 further on, 1.3 higher and 4 larger than the last, so the smoke widens
        // as it leaves the muzzle at 51.5.
        d.circle(at(52.4 + i * 1.3, 4.6 - i * 1.3 + m.wave(i * 2.0) * 0.3), 9 + i * 4, rgb(232, 226, 220))
            .depth(4);
    }
    paint_handle(d);
    d.part();
    footing(d, {at(11, 6), at(13, 6), at(19, 3), at(28, 3.6), at(30, 4), at(30, 10.6), at(12, 10.6)}, iron, 4)
        .depth(12);
    d.ellipse(at(15, 8.6), 26, 18, shaded(iron, 0.6)).detail();
    d.stroke(curve({at(15.6, 7.4), at(14.8, 8.4), at(15.4, 9.6)}), {7, 5, 3}, brass).detail();
    d.part();
    const Shape& barrel =
        footing(d, {at(28, 4), at(48, 4), at(50, 2), at(51.5, 2), at(51.5, 7.4), at(28, 7.4)}, iron, 3)
            .depth(14);
    d.line_to(at(30, 5), at(49, 5), 4, shaded(iron, -0.35)).detail().on(barrel);
    d.ellipse(at(51, 4.8), 6, 20, ink).detail();
    d.part();
    paint_drum(d);
    d.part();
    footing(d, {at(62, 8), at(64, 8), at(68, 10), at(68, 10.8), at(62, 10.8)}, shaded(iron, 0.2), 4).depth(6);
    d.part();
    // Case and bullet overlap between 62 and 63. The brass comes second and covers the seam.
    footing(d, {at(57, 10), at(59, 8), at(63, 8), at(63, 10.8), at(57, 10.8)}, brass, 3).depth(8);
}

const Table<Motif> pictures{{"badland_chilli", chilli}, {"badland_revolver", revolver}};

}  // namespace

}  // namespace art
