// She has looked for the last flower, and found the hole.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr half::InRoom room{22, 6};
constexpr Color coat = mix(cocoa, rust, 0.35), blaze = mix(cream, smoke, 0.15),
                muzzle = mix(rose, cream, 0.35), earth = mix(grape, bark, 0.55);

void stuck_cow(Drawing& d, const Moment& m) {
    d.outline = 2;
    // The head ends in a flat edge at 26, which the rim covers later. Both patches are fitted to
    // this shape with on(head), so it has to come first.
    const Shape& head =
        footing(d, room({{26, 26}, {32, 20}, {36, 20}, {41, 15}, {59, 15}, {63, 19}, {65, 19}, {72, 26}}),
                coat, 2)
            .flat();
    d.blob(room({{36, 21}, {42, 14}, {50, 14}, {46, 19}, {40, 24}, {35, 25}}), blaze).on(head).detail();
    d.blob(room({{56, 20}, {64, 17}, {73, 26}, {60, 27}}), shaded(coat, 0.15)).on(head).detail();
    d.part();
    footing(d, room({{26, 26}, {32, 20}, {36, 20}, {37.6, 22.4}, {36, 26}}), muzzle, 2).depth(7);
    d.ellipse(room(32.4, 21.8), 7, 10, shaded(muzzle, 0.5), 35).detail();
    d.stroke(curve({room(28.4, 24.6), room(31.4, 24.9), room(34.6, 23.8)}), {2.4}, shaded(muzzle, 0.5))
        .detail();
    d.part();
    for (const double x : {44.0, 54.0}) {
        room.box(d, x, 12, x + 2, 16, blaze, 6).depth(6);
        room.box(d, x, 12, x + 2, 12.9, honey, 5).flat();
        d.part();
    }
    d.blob(room({{56, 17}, {60.6, 18}, {63, 22}, {57.4, 21.4}}), shaded(coat, 0.1)).depth(6);
    d.part();
    d.circle(room(48.4, 20), 27, cream).flat();
    // The pupil rests 0.6 to the left of the eye's centre and sways by 0.4, so for a wave from -1
    // to 1 it keeps looking towards the flower.
    d.circle(room(47.8 + 0.4 * m.wave(), 20.2), 11, ink).detail();
    d.part();
    footing(d, room({{46.4, 17.6}, {50.6, 17.6}, {50.4, 19.6}, {46.6, 19.6}}), shaded(coat, 0.15), 3)
        .flat();  // bored
    d.part();     // what she had come for
    // Stem, petals and centre repeat the same 0.2 * m.wave(), so the blossom moves as one with the
    // end of its stem. Change one and the flower comes apart.
    d.line_to(room(29, 24.8), room(24.2, 22 + 0.2 * m.wave()), 2.4, leaf);
    for (int petal = 0; petal < 6; ++petal)
        d.circle(room(24, 21.8 + 0.2 * m.wave()) + towards(petal * 60) * 8, 5, lemon);
    d.circle(room(24, 21.8 + 0.2 * m.wave()), 5, orange).flat();
    // Fifteen stones from 25 to 71.2 follow the head's lower edge, which runs from 26 to 72, and
    // lie on top of it, so she seems sunk into the hole. scatter varies their height, width and
    // colour by i.
    for (int i = 0; i < 15; ++i) {  // the rim
        d.part();
        const double x = 25 + i * 3.3;
        d.ellipse(room(x, 26.3 + 0.3 * scatter(i)), 24 + 12 * scatter(i, 2), 10,
                  mix(earth, tan, 0.15 * scatter(i, 4)))
            .depth(3);
    }
    d.part();
    for (const double x : {77.0, 83.0}) d.line_to(room(x, 22), room(x, 26), 4, cocoa);
    room.box(d, 75, 18.6, 85, 23, blaze, 4).depth(4);
    paint_text(d, "HOLE FULL", room(76, 20.2), 18, brick);
}

const Table<Motif> gorge{{"spr_farmstuckcow", stuck_cow}};

}  // namespace

}  // namespace art
