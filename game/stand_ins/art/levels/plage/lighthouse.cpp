/*
 * Paints a lighthouse by a small harbour, the light that turns in it and the man who keeps it, as
 * three pictures. The tower is a still scene in room coordinates, built from the water up to the
 * roof. Beam and keeper are measured from the size of their own picture and move with the moment,
 * the beam by the beat and the keeper by the wave.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A lighthouse that a whale has swallowed, and who looks after it
namespace art {

namespace {

constexpr Color plaster = rgb(246, 238, 222), stripe = rgb(210, 70, 66), stone = rgb(122, 108, 130),
                roof = rgb(74, 70, 110), light = rgb(255, 236, 150), planks = rgb(164, 112, 82),
                paint = rgb(70, 146, 160);

constexpr half::InRoom quay{24, 14};

void lighthouse(Drawing& d, const Moment&) {
    d.part();  // the harbour
    const Shape& basin = footing(d, {quay(24, 86), quay(58, 86), quay(58, 96), quay(31, 96)}, sea, 2)
                             .fade(shaded(sea, 0.5))
                             .flat();
    for (int wave = 0; wave < 12; ++wave)
        d.line_to(quay(26 + wave * 2.7, 87 + wave % 4 * 1.9), quay(28 + wave * 2.7, 87 + wave % 4 * 1.9), 2.4,
                  sky)
            .detail()
            .on(basin);
    d.part();  // somebody's boat
    const Shape& boat = footing(d,
                                {quay(25, 86), quay(26, 86), quay(30, 82), quay(44, 82), quay(48, 86),
                                 quay(49, 86), quay(45, 91), quay(29, 91)},
                                paint, 3)
                            .depth(12);
    d.stroke({quay(26, 86.6), quay(30, 82.6), quay(44, 82.6), quay(48, 86.6)}, {9}, plaster)
        .detail()
        .on(boat);
    for (const double y : {87.0, 89.0})
        d.line_to(quay(26, y), quay(48, y), 2, shaded(paint, 0.2)).detail().on(boat);

    d.part();  // and its wheelhouse
    quay.box(d, 38, 79, 41, 82.4, plaster, 3).depth(6);
    quay.box(d, 38.5, 79.6, 40.5, 80.8, sky, 2).flat();

    d.part();
    const Shape& tower =
        footing(d, {quay(60, 40), quay(78, 40), quay(78, 96), quay(60, 96)}, plaster, 1).depth(20);
    // Each stripe climbs 4 to the right and goes 2 beyond the tower on both sides, so its slanted
    // ends stay off the wall. Stripes are 6 thick and 13 apart, which leaves 7 of plaster.
    for (int band = 0; band < 4; ++band)
        d.polygon({quay(58, 45 + band * 13), quay(80, 41 + band * 13), quay(80, 47 + band * 13),
                   quay(58, 51 + band * 13)},
                  stripe, 0)
            .detail()
            .on(tower);
    // The windows keep the stripes' distance of 13 and so sit in the plaster between them: at the
    // tower's middle the first gap runs from 49 to 56, and the sill is at 53. Change one spacing
    // and the other must follow.
    for (const double y : {53.0, 66.0, 79.0}) {
        d.part();
        d.blob({quay(67, y), quay(67, y - 3), quay(69, y - 4.6), quay(71, y - 3), quay(71, y)}, light)
            .depth(4);
        d.line_to(quay(69, y - 4), quay(69, y), 2, roof).detail();
        d.line_to(quay(67, y - 2), quay(71, y - 2), 2, roof).detail();
    }
    d.part();
    quay.box(d, 60, 40, 78, 41.6, stone, 2).depth(5);
    d.part();  // the foot of it, where one starts to run up
    footing(d, {quay(58, 86), quay(60, 84), quay(60, 92), quay(58, 92)}, stone, 1).depth(4);

    d.part();  // the lamp
    quay.box(d, 65, 30, 73, 38, light, 5).depth(9);
    for (const double x : {67.0, 69.0, 71.0}) d.line_to(quay(x, 30), quay(x, 38), 3, roof).flat();
    quay.box(d, 64.6, 37.6, 73.4, 39, stone, 3).depth(4);
    d.part();
    // Wider than the lamp room and laid after it, so the eaves cover its top edge.
    footing(d, {quay(63.6, 30.6), quay(64.4, 26.8), quay(69, 24), quay(73.6, 26.8), quay(74.4, 30.6)}, roof,
            6)
        .depth(9);
    d.circle(quay(69, 24.4), 10, honey).depth(3);
}

// It turns, and finds the same whale each time.
void beam(Drawing& d, const Moment& m) {
    // Cleared before the first shape, so that neither the beams nor the glow get an edge.
    d.outline = d.inner_outline = 0;
    const Point lamp{m.width / 2, m.height / 2};
    // The cosine stands for a beam seen from the side as it goes round. At beat 0 it reaches the
    // picture's edge and is 84 high to each side of the middle; at 0.25 it has no length, and only
    // the glow is left. With a width of 400 and a turn of 0.5 it reaches 100, with 54 to each
    // side.
    const double turn = std::cos(m.beat * 2 * pi), wide = 24 + 60 * std::abs(turn);
    // The two beams always point opposite ways, so half a beat later they have changed places and
    // the picture looks the same.
    for (const double side : {-1.0, 1.0}) {
        const double reach = side * turn * m.width * 0.5;
        d.polygon({lamp + Point{0, -14}, lamp + Point{reach, -wide}, lamp + Point{reach, wide},
                   lamp + Point{0, 14}},
                  light, 2)
            .detail()
            .see_through(0.3);
    }
    d.circle(lamp, 96, light).detail().soft(20).see_through(0.45);
}

// "Foggy again," he writes.
void keeper(Drawing& d, const Moment& m) {
    // Heights count up from the bottom edge, so his feet stay on it whatever the picture's height.
    const double floor = m.height, sip = 5 * m.wave();
    d.line_to({34, floor - 30}, {34, floor}, 7, night);
    d.line_to({56, floor - 30}, {56, floor}, 7, night);
    d.part();
    d.blob({{20, floor - 78}, {70, floor - 78}, {76, floor - 26}, {14, floor - 26}}, honey).depth(8);
    d.part();
    d.circle({46, floor - 100}, 25, skin).depth(5);
    d.blob({{24, floor - 98},
            {46, floor - 88},
            {70, floor - 98},
            {62, floor - 66},
            {46, floor - 58},
            {30, floor - 66}},
           cream)
        .depth(5);
    d.circle({58, floor - 104}, 3.5, ink).detail();
    d.part();
    d.blob({{18, floor - 108}, {30, floor - 132}, {62, floor - 132}, {80, floor - 106}}, honey).depth(5);
    d.part();
    // Only the hand's end takes the sip, and the mug takes the same amount, so the two move
    // together while the shoulder stays still.
    d.line_to({58, floor - 66}, {86, floor - 76 + sip}, 7, honey);
    d.box(84, floor - 92 + sip, 102, floor - 74 + sip, stripe, 3).depth(3);
}

const Table<Motif> pictures{
    {"spr_plagelighthouse", lighthouse}, {"spr_plagelightbeam", beam}, {"spr_plagekeeper", keeper}};

}  // namespace

}  // namespace art
