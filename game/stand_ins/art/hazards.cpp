/*
 * Paints harmful objects from circles, boxes, lines and polygons, and lists them in a table that
 * ties sprite names to a drawing function. A function receives a Drawing to fill and a Moment that
 * tells frame, beat, progress or action, and keeps nothing between calls, so equal moments give
 * equal pictures. Shapes are added from back to front: spikes, teeth and rays come first so that
 * the body added afterwards hides their roots.
 */
#include "game/stand_ins/art/motif.h"

// What hurts at a touch: pointed, or in the colours of a warning
namespace art {

namespace {

void mine(Drawing& d, const Moment& m) {
    for (int i = 0; i < 8; ++i) d.line_to({16, 20}, Point{16, 20} + towards(i * 45) * 13, 1.6, smoke);
    d.part();
    // The light is tied to the shell after it has itself been added, so this reference must stay
    // valid while the drawing grows.
    const Shape& shell = d.circle({16, 20}, 9, night).depth(3);
    d.circle({16, 20}, 4, m.frame % 2 ? lemon : red).flat().on(shell);
}

void icicle(Drawing& d, const Moment&) {
    d.polygon({{5, 1}, {27, 1}, {16, 62}}, ice, 1).depth(4);
    d.line_to({12, 6}, {15, 36}, 1.4, cream).detail();
}

void electric_wall(Drawing& d, const Moment& m) {
    d.box(1, 1, 31, 31, night, 2);
    d.stroke({{20, 3}, {10, 15}, {21, 17}, {11, 29}}, {2.4}, m.frame ? lemon : smoke).flat();
}

void crusher(Drawing& d, const Moment& m) {
    const bool awake = m.says("attack");
    // Five teeth stand 16 apart, from x 8 to 88. Their bases at y 78 lie 2 inside the body, which
    // ends at 80, so no gap shows.
    for (int i = 0; i < 5; ++i)
        d.polygon({{8.0 + 16 * i, 78}, {24.0 + 16 * i, 78}, {16.0 + 16 * i, 95}}, cream, 0.5);
    d.part();
    d.box(3, 3, 93, 80, slate, 6).depth(8);
    for (double side : {-1.0, 1.0}) {
        const Point eye{48 + 20 * side, 40};
        if (awake) d.circle(eye, 9, red).flat();
        // Awake, the right brow runs from (81, 26) down to (57, 36), a frown towards the middle;
        // asleep, both ends stay at y 40 and the line is a closed lid. The factor side mirrors it
        // for the left eye.
        d.line_to(eye + Point{13 * side, awake ? -14.0 : 0.0}, eye - Point{11 * side, awake ? 4.0 : 0.0}, 3,
                  ink)
            .flat();
    }
}

void arrow_trap(Drawing& d, const Moment&) {
    d.box(1, 1, 31, 63, slate, 3);
    d.box(14, 22, 31, 42, night, 2).flat();
    d.polygon({{18, 26}, {30, 32}, {18, 38}}, red).flat();
}

void flying_arrow(Drawing& d, const Moment&) {
    d.line_to({4, 8}, {32, 8}, 1.8, honey);
    d.polygon({{30, 1}, {47, 8}, {30, 15}}, red, 0.5);
}

void cutter_blade(Drawing& d, const Moment&) {
    // A tooth spans 30 degrees at radius 22 and meets the next: for i = 1 the base runs from 22 to
    // 52 degrees with its tip at 30, which makes it lean. The disc of radius 23 then covers the
    // bases.
    for (int i = 0; i < 12; ++i)
        d.polygon({Point{32, 32} + towards(i * 30) * 31, Point{32, 32} + towards(i * 30 + 22) * 22,
                   Point{32, 32} + towards(i * 30 - 8) * 22},
                  cream, 0.5);
    d.part();
    d.circle({32, 32}, 23, steel).depth(4);
    d.circle({32, 32}, 6, red).flat();
}

void cutter_handle(Drawing& d, const Moment& m) {
    // The table gives this motif no size, so the proportions of the moment choose between lying
    // and upright; a square counts as upright.
    if (m.width > m.height)
        d.box(120, 11, 236, 21, brick, 3);
    else
        d.box(11, 16, 21, 134, brick, 3);
    d.part();
    d.circle({m.width > m.height ? 120.0 : 16.0, 16}, 13, slate);
}

void toxic_cloud(Drawing& d, const Moment& m) {
    // The puffs sit 60 degrees apart and turn 60 degrees per beat, so after one beat each has
    // taken its neighbour's place and the ring looks unchanged.
    for (int i = 0; i < 6; ++i) d.circle(Point{32, 32} + towards(i * 60 + m.beat * 60) * 15, 13, leaf);
    d.part();
    d.circle({32, 30}, 12, cream);
    d.box(26, 36, 38, 46, cream, 2);
    for (double x : {27.0, 37.0}) d.circle({x, 30}, 3.4, night).flat();
}

void toxic_nozzle(Drawing& d, const Moment&) {
    d.box(2, 6, 44, 26, slate, 4);
    d.polygon({{42, 10}, {62, 2}, {62, 30}, {42, 22}}, leaf, 1);
}

// Blows to the right
void toxic_fan(Drawing& d, const Moment&) {
    d.circle({32, 32}, 29, slate);
    d.polygon({{14, 24}, {34, 24}, {34, 12}, {56, 32}, {34, 52}, {34, 40}, {14, 40}}, leaf, 1);
}

void toxic_button(Drawing& d, const Moment& m) {
    // Pressed, the cap shows 2 above the base at y 25 instead of 9.
    d.box(14, m.frame ? 23 : 16, 50, 30, leaf, 3);
    d.part();
    d.box(4, 25, 60, 32, night, 2);
}

void wire_wall(Drawing& d, const Moment&) {
    d.box(1, 1, 31, 31, steel, 2);
    for (int i = 0; i < 3; ++i)
        d.line_to({4, 8.0 + 8 * i}, {28, 8.0 + 8 * i}, 1.8, i % 2 ? red : lemon).flat();
}

void cannon_bot(Drawing& d, const Moment& m) {
    // The recoil is greatest at the start of the shot: 8 at progress 0, 4 at 0.5, none at 1.
    // Barrel and muzzle share it, while the wheel stays put.
    const double back = m.says("shoot") ? 8 * (1 - m.progress) : 0;
    d.box(14 - back, 18, 60 - back, 44, night, 5).depth(5);
    d.box(52 - back, 14, 62 - back, 48, slate, 2);
    d.part();
    d.circle({26, 48}, 14, brick);
    d.circle({26, 48}, 5, honey).flat();
}

void sticky_cheese(Drawing& d, const Moment&) {
    d.outline = 0;
    d.box(-4, 8, 36, 36, honey).flat();
    for (double x : {7.0, 23.0}) d.circle({x, 20}, 3.4, orange).flat();
}

void cheese_lump(Drawing& d, const Moment& m) {
    // From here on coordinates are relative to the centre (16, 16), so the quarter turn per frame
    // spins the lump on the spot.
    d.place = Placement{}.at({16, 16}).turned(m.frame * 90);
    const Shape& lump = d.blob({{-11, -5}, {0, -11}, {10, -7}, {11, 6}, {1, 11}, {-9, 8}}, honey).depth(3);
    for (const Point& hole : {Point{-4, -3}, {4, 4}}) d.circle(hole, 2.4, orange).detail().on(lump);
}

// Two slots that spit sparks
void live_outlet(Drawing& d, const Moment& m) {
    // Odd frames shift the rays by 30 degrees, into the gaps of the even ones.
    for (int i = 0; i < 6; ++i)
        d.line_to({32, 32}, Point{32, 32} + towards(i * 60 + 30 * (m.frame % 2)) * 30, 2, lemon).flat();
    d.part();
    d.box(11, 11, 53, 53, cream, 6).depth(4);
    for (double x : {25.0, 39.0}) d.line_to({x, 24}, {x, 38}, 3, red).flat();
}

const Table<Motif> pictures{
    {"spr_movingoutlet", live_outlet, 64, 64},
    {"spr_wirewall", wire_wall, 32, 32},
    {"spr_canonbot", cannon_bot, 64, 64},
    {"spr_stickycheese", sticky_cheese, 32, 32},
    {"spr_stickycheeseprojectile", cheese_lump, 32, 32},
    {"spr_pizzaarrowtrap", arrow_trap, 32, 64},
    {"spr_pizzaarrow", flying_arrow, 48, 16},
    {"spr_pizzacutter2", cutter_blade, 64, 64},
    {"spr_pizzacutter1 spr_pizzacutterthwomp1", cutter_handle},
    {"spr_toxiccloud", toxic_cloud, 64, 64},
    {"spr_toxicspray", toxic_nozzle, 64, 32},
    {"spr_toxicfan", toxic_fan, 64, 64},
    {"spr_toxicbutton", toxic_button, 64, 32},
    {"spr_mine", mine, 32, 32},
    {"spr_icicle", icicle, 32, 64},
    {"spr_electricwall", electric_wall, 32, 32},
    {"spr_thwomp", crusher, 96, 96},
};

}  // namespace

}  // namespace art
