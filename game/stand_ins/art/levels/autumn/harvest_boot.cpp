/*
 * Paints a rubber boot one can pass through, its dark inside, a smelly sock, and the owner's two
 * legs striding by. The boot is painted as separate walls with a gap between them, and the inside
 * fills that gap through the same coordinate helper. The owner is built from one leg painted twice
 * at different heels. The sock's eyes and smell and the owner's raised foot move with the moment,
 * and the rest stands still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody has taken his boots off to rest his feet. One climbs in at the top and comes out by the hole in
// the toe; on the way home he is in a hurry himself.
namespace art {

namespace {

constexpr Color rubber = rgb(58, 112, 178), sole = rgb(240, 208, 96), wool = rgb(226, 92, 84),
                trousers = rgb(120, 92, 66);

constexpr half::InRoom in_boot{26, 4}, in_sock{30, 36}, in_sky{24, 0};

void boot(Drawing& d, const Moment&) {
    const Shape& shaft =
        footing(d, {in_boot(30, 28), in_boot(33, 28), in_boot(33, 56), in_boot(30, 56)}, rubber, 2).depth(8);
    d.line_to(in_boot(29, 30), in_boot(34, 30), 8, sole).detail().on(shaft);
    d.line_to(in_boot(29, 55), in_boot(34, 55), 14, sole).detail().on(shaft);
    d.part();
    // Goes along the outer edge to the toe and back along the inner one. Over the foot the two
    // stay 3.8 apart, as 40.2 and 44 at 58, or 43 and 46.8 at 66, so a change to one edge needs
    // the same in the other.
    const Shape& front = footing(d,
                                 {in_boot(41, 18), in_boot(50, 18), in_boot(50, 37.6), in_boot(58, 40.2),
                                  in_boot(66, 43), in_boot(75, 45.6), in_boot(80, 50), in_boot(80, 55),
                                  in_boot(73, 55), in_boot(73, 49), in_boot(66, 46.8), in_boot(58, 44),
                                  in_boot(50, 41.4), in_boot(47, 40), in_boot(47, 21), in_boot(41, 21)},
                                 rubber, 3)
                             .depth(12);
    d.line_to(in_boot(40, 19.4), in_boot(51, 19.4), 8, sole).detail().on(front);
    d.stroke(curve({in_boot(49, 23), in_boot(49.2, 30), in_boot(49, 36)}), {4}, lit(rubber, 0.4))
        .detail()
        .on(front);
    d.stroke(curve({in_boot(60, 41.8), in_boot(68, 44.4), in_boot(75, 47)}), {4}, lit(rubber, 0.4))
        .detail()
        .on(front);
    d.box(in_boot(72, 0).x, in_boot(0, 53.6).y, in_boot(81, 0).x, in_boot(0, 55).y, sole, 0)
        .detail()
        .on(front);
    d.part();  // been mended, by somebody with a plaster
    // The plaster is drawn around its own middle, then moved and turned as a whole; 18 is close to
    // the slope there, 2.8 down for 8 across. The old place must come back afterwards, or whatever
    // is drawn next with d would be shifted and tilted too.
    const Placement before = d.place;
    d.place = d.place.at(in_boot(62.4, 43.6)).turned(18);
    d.box(-44, -13, 44, 13, tan, 12).depth(4);
    d.box(-14, -13, 14, 13, lit(tan, 0.5), 0).flat();
    d.place = before;
}

void boot_inside(Drawing& d, const Moment&) {
    d.outline = 0;
    // Tucks one unit under the walls, 32 against the shaft's inner edge at 33 and 48 against the
    // front's at 47, so no light shows between them.
    const Shape& dark =
        d.polygon({in_boot(32, 28), in_boot(41, 20), in_boot(48, 20), in_boot(48, 40), in_boot(58, 43),
                   in_boot(74, 48), in_boot(79, 54), in_boot(79, 56), in_boot(32, 56)},
                  shaded(rubber, 0.6))
            .flat();
    for (double y = 22; y < 56; y += 1.5)
        d.line_to(in_boot(31, y), in_boot(80, y), 1, shaded(rubber, 0.7)).detail().on(dark);
}

void sock(Drawing& d, const Moment& m) {
    const Shape& heap = footing(d, {in_sock(33, 41), in_sock(48, 56), in_sock(33, 56)}, wool, 3).depth(10);
    // Four bands, at 45, 48.4, 51.8 and 55.2. They are wider than the heap at any height and are
    // tied to it, so they needn't follow its slanting side.
    for (double ring = 0; ring < 7; ring += 2)
        d.line_to(in_sock(31, 45 + ring * 1.7), in_sock(50, 45 + ring * 1.7), 6, cream).detail().on(heap);
    d.part();
    d.ellipse(in_sock(37.6, 51.6), 25, 29, skin).depth(5);  // it has a hole
    d.part();
    paint_eyes(d, in_sock(35.6, 46.6), 22, 9, {m.wave(), -0.3});
    for (int waft = 0; waft < 2; ++waft) {
        std::vector<Point> line;
        // Climbs 0.7 a step and sways sideways by up to 6. A whole beat adds a full turn to the
        // sine, so the line ends as it began, and waft sets the second line out of step with the
        // first.
        for (int step = 0; step < 8; ++step)
            line.push_back(in_sock(34.0 + waft * 3, 43.4 + waft * 2.6 - step * 0.7) +
                           Point{6 * std::sin(step * 1.2 + waft + m.beat * 2 * pi), -8});
        d.part();
        d.stroke(curve(line), {3}, leaf).detail().see_through(0.7);
    }
}

// The heel is the lower left corner of the boot, and everything else is measured from it, with
// minus y going up; top is too. toe_up lifts just the two points of the toe and leaves the sole
// flat.
void booted_leg(Drawing& d, Point heel, double toe_up, double top) {
    d.part();
    d.polygon(
         {heel + Point{10, -380}, heel + Point{40, top}, heel + Point{250, top}, heel + Point{170, -380}},
         trousers, 3)
        .depth(18);
    d.part();
    // Comes after the trousers and reaches up to -390, 10 higher than their end, so the leg goes
    // into the boot.
    const Shape& boot_shape = d.polygon({heel + Point{0, 0}, heel + Point{0, -390}, heel + Point{176, -390},
                                         heel + Point{180, -176}, heel + Point{270, -128 - toe_up},
                                         heel + Point{290, -60 - toe_up}, heel + Point{288, 0}},
                                        rubber, 12)
                                  .depth(16);
    d.line_to(heel + Point{-10, -370}, heel + Point{190, -370}, 12, sole).detail().on(boot_shape);
    d.line_to(heel + Point{-10, -8}, heel + Point{300, -8}, 12, sole).detail().on(boot_shape);
    d.stroke(curve({heel + Point{26, -330}, heel + Point{20, -200}, heel + Point{26, -80}}), {7},
             lit(rubber, 0.4))
        .detail()
        .on(boot_shape);
}

// Late for the same reason as you
void boot_owner(Drawing& d, const Moment& m) {
    booted_leg(d, in_sky(74, 55), 0, -900);
    // Adding the wave to the heel moves the whole leg, since nothing in it has a place of its own.
    // It is painted second and so passes in front of the standing one.
    booted_leg(d, in_sky(34, 31) + Point{0, m.wave() * 4}, 0, -520);
}

const Table<Motif> pictures{
    {"autumn_bootinside", boot_inside},
    {"autumn_bootowner", boot_owner},
    {"autumn_boot", boot},
    {"autumn_sock", sock},
};

}  // namespace

}  // namespace art
