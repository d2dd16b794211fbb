/*
 * Paints a ginger cat asleep, her face and her paw once she is awake, and the fallen pillar. The
 * sleeping cat goes through a coordinate helper and is built from back to front: body, paws, tail,
 * head, then ears and face. The other three use plain coordinates laid out for the sizes in the
 * table. The moment moves only small things, such as pupils, the snore or the reach of the paw,
 * while the large shapes stay where they are.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The pillar stands on the cat, and the cat sleeps. One of the two is about to change.
namespace art {

namespace {

constexpr Color ginger = rgb(240, 150, 66), stripe = rgb(196, 96, 40), belly = rgb(255, 232, 200);

constexpr half::InRoom in_room{18, 22};

void ginger_cat(Drawing& d, const Moment& m) {
    const Shape& body =
        footing(d,
                {in_room(22, 44), in_room(34, 38), in_room(40, 32), in_room(54, 32), in_room(58, 34),
                 in_room(78, 34), in_room(82, 32), in_room(112, 32), in_room(112, 41), in_room(109, 44.6),
                 in_room(96, 45.4), in_room(60, 46), in_room(34, 45.6)},
                ginger, 2)
            .depth(18);
    // Ten stripes, 5 apart. x holds whole numbers here, so the cast loses nothing, and scatter
    // gives a stripe the same uneven length whenever it is painted.
    for (double x = 42; x < 88; x += 5)
        d.stroke(curve({in_room(x, 31.6), in_room(x + 1.2, 34.6),
                        in_room(x + 0.6, 38 + scatter(static_cast<int>(x)) * 2)}),
                 {7, 6, 1}, stripe)
            .detail()
            .on(body);
    // Follows the haunch, which rises 1 for every 2 across. The tops stay one unit under the
    // outline, at 44 for x 24 and 39.5 for x 33, so the 0.5 has to match that slope.
    for (double x = 24; x < 36; x += 3)
        d.line_to(in_room(x, 46 - (x - 20) * 0.5), in_room(x + 1.4, 46), 6, stripe).detail().on(body);
    d.ellipse(in_room(50, 44), 150, 34, belly).detail().on(body);
    for (double x : {84.0, 91.0}) {  // paws, tucked in
        d.part();
        d.ellipse(in_room(x, 44.2), 62, 22, belly).depth(7);
        for (double toe : {-1.0, 1.0})
            d.line_to(in_room(x + toe, 43.8), in_room(x + toe, 44.8), 1.6, stripe).detail();
    }
    d.part();  // the end of her tail
    const Shape& tail =
        footing(d, {in_room(63.8, 33), in_room(63.8, 26), in_room(70.2, 26), in_room(70.2, 33)}, ginger, 5)
            .depth(8);
    for (double y : {29.0, 31.4})
        d.line_to(in_room(63, y), in_room(71, y - 0.6), 5, stripe).detail().on(tail);
    d.part();
    d.ellipse(in_room(102, 38), 152, 102, ginger).depth(14);
    for (double x : {90.0, 108.0}) {
        d.part();
        footing(d,
                {in_room(x - 0.4, 32.6), in_room(x + 0.6, 29), in_room(x + 2.4, 29), in_room(x + 3.4, 32.6)},
                ginger, 5)
            .depth(5);
        d.polygon(
             {in_room(x + 0.7, 32.4), in_room(x + 0.8, 30), in_room(x + 2.2, 30), in_room(x + 2.3, 32.4)},
             rose, 3)
            .detail();
    }
    // The outer two lean in towards 102, the middle of the head: 98.6 ends at 99.96 and 105.4 at
    // 104.04, while the middle one stays upright.
    for (double x : {98.6, 102.0, 105.4})
        d.line_to(in_room(x, 32.2), in_room(102 + (x - 102) * 0.6, 34), 6, stripe).detail();
    d.part();
    for (double x : {97.0, 107.0})
        d.stroke(curve({in_room(x - 2.2, 37), in_room(x, 38.4), in_room(x + 2.2, 37)}), {4}, ink).detail();
    footing(d, {in_room(101.2, 39.4), in_room(102.8, 39.4), in_room(102, 40.4)}, rose, 4).flat();
    for (double side : {-1.0, 1.0}) {
        d.stroke(curve({in_room(102, 40.4), in_room(102 + side, 41.6), in_room(102 + side * 2.2, 41)}), {3},
                 ink)
            .detail();
        // Whiskers spread as they go out. They leave the cheek 1.2 apart, and the (y - 40) term
        // brings them to 38.78 and 40.94 at the tips, a little over 2 apart.
        for (double y : {39.6, 40.8})
            d.line_to(in_room(102 + side * 3.4, y), in_room(102 + side * 9.4, y - 0.5 + (y - 40) * 0.8), 1.6,
                      cream)
                .detail();
    }
    paint_snore(d, m, in_room(112, 33), 3, 26);
}

// It has landed on its feet; the mood hasn't.
void cat_awake(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({256 + side * 150, 176}, 86, 92, lemon).depth(8);
        // side isn't applied to the wave, so both pupils slide the same way instead of squinting.
        d.ellipse({256 + side * 150 + m.wave() * 18, 180}, 20, 74, ink).detail();
        // The inner end is at 104 and the outer one at 40, so both brows slope down to the nose,
        // and she scowls.
        d.stroke({{256 + side * 236, 40}, {256 + side * 70, 104}}, {15}, stripe);
    }
    d.part();
    const Shape& mouth = d.ellipse({256, 312}, 104, 56, brick).depth(4);
    d.ellipse({256, 346}, 62, 28, rose).detail().on(mouth);
    for (double x : {190.0, 322.0}) d.polygon({{x - 17, 268}, {x + 17, 268}, {x, 322}}, cream, 3).detail();
    d.polygon({{228, 238}, {284, 238}, {256, 270}}, rose, 8).flat();
}

// Too late, but meant
void cat_paw(Drawing& d, const Moment& m) {
    const double reach = m.wave() * 12;
    // Only the last point moves, so the leg bends from a fixed shoulder. The paw and the claws
    // below add the same reach, and must, or they would come off the leg.
    d.stroke(curve({{0, 300}, {90, 290}, {150, 210}, {156 + reach, 110}}), {46}, ginger).depth(14);
    for (double y : {150.0, 200.0, 250.0}) d.line_to({112, y + 16}, {196, y}, 8, stripe).detail();
    d.part();
    d.ellipse({156 + reach, 78}, 66, 56, belly).depth(10);
    for (int claw = 0; claw < 4; ++claw) {
        // The distance from 1.5 sets the roots in an arc: 46, 38, 38 and 46. Their middle is at
        // 155.5, almost the paw's 156.
        const Point root = {112 + reach + claw * 29, 34 + std::abs(claw - 1.5) * 8};
        d.polygon({root + Point{-9, 8}, root + Point{9, 8}, root + Point{4, -26}}, cream, 2).depth(2);
    }
}

void fallen_pillar(Drawing& d, const Moment& m) {
    constexpr Color marble = rgb(214, 216, 232);
    for (double x : {8.0, 232.0}) {
        d.part();
        d.box(x, 22, x + 48, 138, marble, 8).depth(8);
    }
    d.part();
    // Overlaps the two ends by 12 on either side and is painted over them, so the pieces hold
    // together as one pillar.
    const Shape& shaft = d.box(44, 34, 244, 126, marble, 4).depth(14);
    for (double y : {54.0, 76.0, 98.0})
        d.line_to({44, y}, {244, y}, 2, shaded(marble, 0.25)).detail().on(shaft);
    // The face lies on its side with the pillar: the eyes are one above the other, 22 either way
    // from 80, and the mouth is beside them at 80. The wave shifts one end of the eye's line and
    // leaves the other two points alone.
    for (double y : {58.0, 102.0}) {
        d.circle({118, y}, 17, cream).depth(3);
        d.stroke(curve({{109 + m.wave() * 3, y - 8}, {127, y}, {109, y + 8}}), {2.4}, ink).detail();
    }
    d.ellipse({176, 80}, 15, 28, brick).flat();
}

const Table<Motif> pictures{
    {"autumn_gingercat", ginger_cat},
    {"autumn_catawake", cat_awake, 512, 384},
    {"autumn_fallenpillar", fallen_pillar, 288, 160},
    {"autumn_catpaw", cat_paw, 256, 352},
};

}  // namespace

}  // namespace art
