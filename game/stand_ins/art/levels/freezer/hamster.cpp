/*
 * Paints a hamster wheel and the hamster for it as two separate pictures, adding shapes to the
 * given Drawing from back to front. Neither painter keeps state; only the hamster reads the
 * Moment, for its feet and its sweat. Points go through in and are in room units, while radii and
 * line widths are in pixels.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What drives the fridge
namespace art {

namespace {

using half::InRoom;

constexpr Color fur = rgb(236, 168, 96), belly = rgb(255, 232, 196), wire = rgb(150, 168, 196),
                cheddar = rgb(255, 196, 70);

void wheel(Drawing& d, const Moment&) {
    constexpr InRoom in{15, 2};
    // Eight spokes, 45 degrees apart and starting at 22, so the last is at 337. Their length of 30
    // is in room units and needs half::cell; the hub's radius of 40 does not.
    for (int i = 0; i < 8; ++i)
        d.line_to(in(48, 45), in(48, 45) + towards(i * 45 + 22) * 30 * half::cell, 4, mix(wire, rust, 0.45))
            .flat();
    d.part();
    d.circle(in(48, 45), 40, wire).depth(8);
    d.part();
    d.stroke(in({{66, 17}, {32, 17}, {17, 32}, {17, 58}}), {12}, mix(wire, rust, 0.4)).depth(6);
    d.part();
    d.stroke(in({{22, 75}, {64.4, 75}, {79, 60.4}, {79, 22.8}}), {16}, wire).depth(6);
    for (double y = 26; y < 60; y += 4) d.line_to(in(78.4, y), in(79.6, y), 2, slate).detail();
    d.part();  // it has never occurred to him to look up
    d.line_to(in(60.5, 4), in(60.5, 49), 3, cream);
    d.part();
    const Shape& bait = footing(d, in({{54, 48}, {67, 48}, {67, 51.4}, {54, 51.4}}), cheddar, 4).depth(7);
    for (const double x : {56.0, 59.4, 63.0, 65.4})
        d.circle(in(x, 49.4 + std::fmod(x, 1.1)), 9, rust).detail().on(bait);
}

void hamster(Drawing& d, const Moment& m) {
    constexpr InRoom in{22, 56};
    for (int i = 0; i < 4; ++i) {
        d.part();
        // A quarter more for each foot, from 0 to 0.75, keeps the four out of step. Only the lower
        // end of a leg moves.
        const double step = m.wave(1, i * 0.25);
        d.stroke({in(31 + i * 7, 72), in(31 + i * 7 + step * 2, 75)}, {13, 10}, belly);
    }
    d.part();
    footing(d, in({{25.4, 74.2}, {36, 64}, {48, 64}, {58.4, 74.2}}), fur, 12).depth(14);
    d.blob(in({{32, 74.4}, {38, 70.4}, {48, 70.4}, {54, 74.4}}), belly).detail();
    d.part();
    d.circle(in(45, 63), 24, fur).depth(5);
    d.circle(in(45, 63), 13, rgb(240, 150, 160)).detail();
    d.part();
    d.circle(in(52, 68), 15, cream).flat();
    d.circle(in(52.5, 67.7), 8, ink).detail();
    d.circle(in(57.4, 72), 8, rgb(240, 130, 150)).flat();
    for (int i = 0; i < 3; ++i) d.line_to(in(55.4, 72.4), in(52, 71.4 + i * 1.2), 1.6, bark).detail();
    for (int i = 0; i < 3; ++i) {  // it is hard work
        // Despite the name, a drop moves up, from y 62 towards 58. At beat 0.5 the third drop has
        // 1.16, which wraps to 0.16, so its y is 61.36.
        const double fall = std::fmod(m.beat + i * 0.33, 1);
        d.ellipse(in(35 - i * 3, 62 - fall * 4), 4, 7, sky, 30).detail().see_through(1 - fall * 0.6);
    }
    paint_speech(d, "FASTER!", in(46, 56.4), 24, in(55, 67));
}

const Table<Motif> pictures{{"freezer_hamsterwheel", wheel}, {"freezer_hamster", hamster}};

}  // namespace

}  // namespace art
