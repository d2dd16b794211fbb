/*
 * Paints a funnel cut open with a sweep upside down in it, and the heap of soot as a second
 * picture. funnel() goes from back to front: sooty inside, sweep, walls, rims. In sweep() the
 * height runs from his soles at 12 down to the brush at 94, and flat pieces of him reach in from
 * alternate sides as steps. The moment's wave moves feet, pupils and mouth but none of those
 * steps.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The ferry's funnel, and who was to clean it. He got in head first, and one climbs down over his elbows.
namespace art {

namespace {

constexpr Color enamel = rgb(250, 240, 220), band = rgb(222, 72, 66), soot = rgb(168, 116, 108),
                cloth = rgb(54, 44, 66), face_ = rgb(120, 96, 104);

constexpr half::InRoom in_room{54, 4};

// The bands have fixed heights, so they line up on both walls although one ends at 98 and the
// other at 90. The last two rivets, at 91.2 and 94.3, are below the shorter wall and depend on
// on() to stay off the picture.
void wall(Drawing& d, double from, double to, double bottom) {
    d.part();
    const Shape& steel_ = in_room.box(d, from, 20, to, bottom, enamel, 2).depth(7);
    for (double y : {26.0, 48.0, 70.0}) in_room.box(d, from, y, to, y + 10, band, 0).detail().on(steel_);
    for (int rivet = 0; rivet < 24; ++rivet)
        d.circle(in_room(from + 0.6, 23 + rivet * 3.1), 2.4, shaded(enamel, 0.35)).detail().on(steel_);
}

void limb(Drawing& d, std::vector<Point> line, double radius) {
    d.part();
    d.stroke(curve(line, 8), {radius, radius, radius}, cloth).depth(6);
}

void sweep(Drawing& d, const Moment& m) {
    // The feet swing against each other, one by kick and one by -kick. Only the first point of a
    // leg gets it; knee and hip keep still.
    const double kick = m.wave() * 4;
    // legs, and what they are pressed against
    limb(d, {in_room(72, 15.0) + Point{kick, 0}, in_room(71, 26.4), in_room(73, 38.3)}, 24);
    limb(d, {in_room(77.4, 15.0) - Point{kick, 0}, in_room(79, 24.8), in_room(82, 32.7)}, 23);
    d.part();
    // The first of the steps. They are 14 wide and 14 apart, at 33, 47 and 61, and lie in turn
    // against the right wall from 72 to 86 and the left one from 62 to 76, so there is always a
    // gap of 10 on the other side.
    in_room.box(d, 72, 33, 86, 35, cloth, 12).depth(7);
    in_room.box(d, 77, 32.8, 80, 34.5, grape, 3).flat();  // a patch
    d.part();
    in_room.box(d, 69, 12, 80, 14, bark, 6).depth(5);  // soles: one comes down on these
    for (double x : {70.0, 75.6}) in_room.box(d, x, 13.8, x + 4, 17.4, cocoa, 8).depth(4);

    d.part();
    const Shape& coat = d.blob({in_room(69, 37.5), in_room(79, 36.7), in_room(80, 47.1), in_room(79.4, 58.2),
                                in_room(74, 62.2), in_room(68.6, 58.2), in_room(67.6, 47.1)},
                               cloth)
                            .depth(14);
    for (int button = 0; button < 5; ++button)
        d.circle(in_room(74, 43 + button * 3.6), 6, honey).flat().on(coat);
    limb(d, {in_room(69.6, 56.6), in_room(65.6, 53.4), in_room(66, 48.2)}, 19);
    d.part();
    in_room.box(d, 62, 47, 76, 49, cloth, 12).depth(7);
    d.circle(in_room(63.4, 47.9), 19, face_).depth(5);
    limb(d, {in_room(78, 56.6), in_room(82.6, 58.2), in_room(82, 62.2)}, 19);
    d.part();
    in_room.box(d, 72, 61, 86, 63, cloth, 12).depth(7);
    d.circle(in_room(84.6, 62.2), 19, face_).depth(5);

    limb(d, {in_room(74, 58), in_room(72, 64), in_room(70, 68)}, 26);
    d.part();  // his face has seen chimneys
    // He is head down, so the face is put together in reverse: mouth at -48, nose at -12, eyes at
    // 14, and the hat below them.
    const Point middle = in_room(70, 69.6);
    d.ellipse(middle, 74, 92, face_).depth(14);
    d.ellipse(middle + Point{0, -12}, 16, 20, shaded(face_, 0.2)).flat();
    for (double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 30, 14}, 19, cream).flat();
        d.circle(middle + Point{side * 30 + m.wave() * 6, 18}, 8, ink).detail();
    }
    d.stroke(curve({middle + Point{-30, -48}, middle + Point{0, -40 + kick}, middle + Point{30, -48}}), {5},
             ink)
        .detail();
    d.part();  // and his hat
    in_room.box(d, 64.6, 77, 73.6, 87, ink, 8).depth(10);
    in_room.box(d, 64.6, 77.7, 73.6, 79.3, band, 0).detail();
    d.part();
    // The brim comes after the crown to lie over it. It spans 62 to 76 and carries on the row of
    // steps.
    in_room.box(d, 62, 76, 76, 78, ink, 8).depth(5);

    d.part();  // the brush came through first
    d.line_to(in_room(80, 80.5), in_room(78, 94.0), 5, tan);
    // Fifteen bristles, 12 degrees apart, from -84 to 84, make an even fan.
    for (int bristle = 0; bristle < 15; ++bristle)
        d.line_to(in_room(78, 94.3), in_room(78, 94.3) + towards(-84 + bristle * 12) * 44, 3, ink);
}

void funnel(Drawing& d, const Moment& m) {
    // The inside reaches one cell under both walls, so that no gap shows along them.
    in_room.box(d, 61, 20, 87, 98, soot, 0).fade(lit(soot, 0.3)).detail();
    for (int smear = 0; smear < 26; ++smear)
        d.ellipse(in_room(63 + scatter(smear) * 21, 22 + scatter(smear, 1) * 74), 34, 13, shaded(soot, 0.18))
            .detail()
            .soft(3);
    sweep(d, m);
    wall(d, 58, 62, 98);
    wall(d, 86, 90, 90);
    // The rims are 7 wide on walls of 4. They are flush with the inner sides at 62 and 86 and
    // stick out by 3 on the outside.
    for (double x : {55.0, 86.0}) {
        d.part();
        in_room.box(d, x, 19.9, x + 7, 22, band, 5).depth(5);
    }
}

// What he has swept so far. It has a life of its own by now.
void heap(Drawing& d, const Moment& m) {
    footing(d, {{0, 127}, {1, 43}, {11, 33}, {117, 33}, {127, 43}, {128, 127}}, cloth, 6).depth(12);
    // Place and size use different second arguments to scatter, so that large flakes don't gather
    // in one corner.
    for (int flake = 0; flake < 9; ++flake)
        d.circle({14 + scatter(flake) * 100, 46 + scatter(flake, 1) * 74}, 3 + scatter(flake, 2) * 4, soot)
            .detail();
    for (double side : {-1.0, 1.0}) {
        d.circle({64 + side * 17, 66}, 12, cream).flat();
        d.circle({64 + side * 17 - 3 + m.wave() * 4, 67}, 5, ink).detail();
    }
}

const Table<Motif> pictures{{"spr_lagoon_funnel", funnel}, {"spr_lagoon_soot", heap}};

}  // namespace

}  // namespace art
