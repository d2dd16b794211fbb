/*
 * Paints two pictures for the lagoon, an octopus under his parasol and a jellyfish, and enters
 * them by name in the table at the end. A painter gets the drawing to add shapes to and the
 * moment, whose wave() moves a few points while the rest stay put. Shapes added later lie over
 * earlier ones, so the order of the calls matters: parasol, drink and arms come first, the face
 * last. The octopus is placed in room coordinates through in_room, the jellyfish directly in those
 * of the drawing.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// He came in when the pool turned over, and has put out his towel.
namespace art {

namespace {

constexpr Color arm = rgb(255, 124, 104), far_arm = rgb(216, 88, 92), sucker = rgb(255, 212, 190);

constexpr half::InRoom in_room{48, 18};

// The suckers sit in one straight row, whatever the arm beneath does. Whoever bends an arm must
// move its rows by hand.
void suckers(Drawing& d, Point from, Point to, int many, double size) {
    for (int i = 0; i < many; ++i) {
        // The added half keeps the row off both ends: with many = 4 the suckers sit at 1/8, 3/8,
        // 5/8 and 7/8 of the way. With many = 0 the loop doesn't run, so nothing is divided by
        // zero.
        const Point at = blend(from, to, (i + 0.5) / many);
        d.ellipse(at, size, size * 0.8, sucker).detail();
        d.ellipse(at, size * 0.45, size * 0.35, far_arm).detail();
    }
}

void parasol(Drawing& d, const Moment& m) {
    // One sway serves the top of the pole, the rim and the stripes, so the cloth moves as one
    // piece while the pole's foot stays in place. It is added after in_room, so it counts in units
    // of the drawing and not of the room.
    const double sway = m.wave() * 3;
    d.part();
    d.stroke(curve({in_room(118, 45), in_room(127, 40), in_room(128, 32), in_room(121, 28.4)}),
             {22, 18, 15, 12}, far_arm)
        .depth(5);
    d.part();
    d.line_to(in_room(112, 21) + Point{sway, 0}, in_room(121, 29), 4, cream);
    d.part();
    // Half an ellipse in 13 points, from left to right: step 0 gives (-224, 0), step 6 (0, -92) at
    // the top, since y grows downwards, and step 12 (224, 0). Closing the polygon makes the
    // straight lower edge.
    std::vector<Point> rim;
    for (int step = 0; step <= 12; ++step)
        rim.push_back(in_room(112, 25) + Point{sway, 0} +
                      Point{-std::cos(step * 15 * degrees) * 224, -std::sin(step * 15 * degrees) * 92});
    const Shape& cloth = d.polygon(rim, cream, 4).depth(8);
    // Stripes are 3.6 wide and begin 7.2 apart, so the gaps are as wide as they are. The first
    // covers 99.6 to 103.2, the last 121.2 to 124.8.
    for (int stripe = 0; stripe < 4; ++stripe) {
        const double x = 99.6 + stripe * 7.2;
        d.polygon({in_room(112, 19) + Point{sway, 0}, in_room(x, 25.2) + Point{sway, 0},
                   in_room(x + 3.6, 25.2) + Point{sway, 0}},
                  red)
            .detail()
            .on(cloth);
    }
}

void octopus(Drawing& d, const Moment& m) {
    parasol(d, m);

    // One for the drink, one to beckon with
    d.part();
    d.line_to(in_room(61, 44.6), in_room(61, 47.4), 3, ice);
    footing(d, {in_room(58.4, 40.4), in_room(63.6, 40.4), in_room(61, 45)}, ice, 3).depth(4);
    d.polygon({in_room(59.2, 41.6), in_room(62.8, 41.6), in_room(61, 44.6)}, lemon, 2).detail();
    d.circle(in_room(63.2, 40.4), 13, orange).flat();
    // The same arm twice, moved along by tip: at 61 it ends by the glass, at 93 it beckons.
    for (double tip : {61.0, 93.0}) {
        d.part();
        // The arm at the glass must not lean, because the glass stands still at x 61. For the
        // other, lean goes into the last three points only, so the root keeps its place.
        const double lean = tip < 70 ? 0 : m.wave() * 0.5;
        d.stroke(curve({in_room(tip + 5, 66), in_room(tip + 5.4, 57), in_room(tip + 2.6, 51.4),
                        in_room(tip - 1.4 + lean, 50), in_room(tip - 2 + lean, 47.2),
                        in_room(tip + 0.4 + lean, 46.4)},
                       8),
                 {24, 20, 17, 14, 11, 7}, far_arm)
            .depth(5);
    }

    // Two arms to ride on
    d.part();
    // Ten points and ten widths, so whoever adds a point should look at the widths too.
    d.stroke(curve({in_room(119, 43), in_room(124, 39), in_room(128.6, 38.4), in_room(135, 41.6),
                    in_room(142, 45.1), in_room(149, 45.3), in_room(152.6, 46), in_room(153, 48.6),
                    in_room(150.6, 49.2), in_room(149.8, 47.8)},
                   8),
             {24, 22, 19, 18, 18, 17, 14, 11, 8, 5}, arm)
        .depth(6);
    suckers(d, in_room(129, 39.6), in_room(141, 45.8), 8, 6);
    suckers(d, in_room(143, 46), in_room(150, 46), 5, 5);
    d.part();
    // Between x 162 and 171 both points have y 42.2, which gives the level stretch.
    d.stroke(curve({in_room(146, 66), in_room(153, 60), in_room(155, 50), in_room(157.4, 43.6),
                    in_room(162, 42.2), in_room(171, 42.2), in_room(173.4, 42.6)},
                   8),
             {30, 26, 22, 19, 18, 17, 10}, far_arm)
        .depth(6);
    suckers(d, in_room(160, 43), in_room(171, 43), 7, 5.5);

    // What lies in the pool
    d.part();
    // The level tops lie at y 60, 66, 58 and 62, joined by slopes. The rows of suckers below
    // follow these edges between 1.4 and 1.8 lower; the top at 58 gets none, because the head
    // covers most of it.
    const Shape& coils =
        footing(d,
                {in_room(50, 68), in_room(58, 60), in_room(64, 60), in_room(70, 66), in_room(90, 66),
                 in_room(98, 58), in_room(102, 58), in_room(122, 58), in_room(132, 58), in_room(136, 62),
                 in_room(173, 62), in_room(173, 69), in_room(50, 69)},
                arm, 4)
            .depth(10);
    suckers(d, in_room(52.5, 68), in_room(59, 61.8), 7, 6);
    suckers(d, in_room(63.6, 61.8), in_room(69.6, 67.4), 6, 6);
    suckers(d, in_room(71, 67.5), in_room(89, 67.5), 13, 5.5);
    suckers(d, in_room(91.6, 67.2), in_room(98.8, 60), 8, 6);
    suckers(d, in_room(137, 63.6), in_room(172, 63.6), 22, 6);
    d.stroke(
         curve({in_room(90, 68.6), in_room(98, 63), in_room(112, 61.4), in_room(128, 63), in_room(136, 68)}),
         {2, 4, 4, 4, 2}, far_arm)
        .detail()
        .on(coils);

    // Its tip hangs into the road: one slides through below.
    d.part();
    d.stroke(curve({in_room(104, 53), in_room(97, 47), in_room(89, 47.6), in_room(84.4, 53),
                    in_room(83.5, 58), in_room(83.5, 63.7)},
                   8),
             {30, 27, 25, 24, 24, 20}, arm)
        .depth(7);
    // Squares off the hanging end: the box is centred on x 83.5, where the last two points of the
    // curve lie, and goes on to y 65, past the curve's end at 63.7.
    in_room.box(d, 81.9, 56.8, 85.1, 65, arm, 10).depth(7);
    suckers(d, in_room(82.9, 56), in_room(82.9, 63.6), 6, 5.5);

    // his head
    d.part();
    const Shape& head =
        d.blob({in_room(99, 61), in_room(102.4, 55), in_room(101.4, 47), in_room(102, 40), in_room(106, 35.8),
                in_room(110, 32.2), in_room(113, 31.8), in_room(116, 32.2), in_room(120, 35.8),
                in_room(124, 40), in_room(124.6, 47), in_room(123.6, 55), in_room(127, 61)},
               arm)
            .depth(18);
    // Place and size depend on the spot's number and not on the moment, so the spots don't wander
    // from frame to frame. Spots 0, 3 and 6 are 7 by 6, spots 1 and 4 are 11 by 8, spots 2 and 5
    // are 15 by 10.
    for (int spot = 0; spot < 7; ++spot)
        d.ellipse(in_room(106 + scatter(spot) * 13, 35.4 + scatter(spot, 2) * 5), 7 + spot % 3 * 4,
                  6 + spot % 3 * 2, far_arm)
            .detail()
            .on(head)
            .see_through(0.55);
    d.ellipse(in_room(106, 52), 22, 13, rose).detail().on(head).see_through(0.6);
    d.ellipse(in_room(120.4, 52), 22, 13, rose).detail().on(head).see_through(0.6);
    d.stroke(curve({in_room(109, 53), in_room(113, 55.2 + m.wave() * 0.2), in_room(117.6, 53)}), {3.6}, ink)
        .detail();
    d.part();
    for (double x : {108.2, 118.0}) in_room.box(d, x - 4, 43, x + 4, 48.6, night, 24).depth(5);
    // The glasses end at 112.2 and begin again at 114, so this bridge from 111.6 to 114.6 overlaps
    // both and leaves no gap.
    d.line_to(in_room(111.6, 44.2), in_room(114.6, 44.2), 4, night);
    for (double x : {106.0, 115.8})
        d.line_to(in_room(x, 47), in_room(x + 2.4, 44), 4, lit(sea, 0.4)).detail();
}

// His neighbour would rather not be touched. One slides below.
void jellyfish(Drawing& d, const Moment& m) {
    d.box(128, 190, 256, 380, orchid, 8).flat();
    for (int tentacle = 0; tentacle < 6; ++tentacle) {
        // The two middle points swing in opposite directions while both ends stay fixed, which
        // bends the tentacle into an S. The second argument of wave() runs from 0 to 1 across the
        // six, so that they need not all swing alike.
        const double x = 138 + tentacle * 21.6, sway = m.wave(1, tentacle * 0.2) * 5;
        d.part();
        d.stroke(curve({{x, 200}, {x + sway, 260}, {x - sway, 320}, {x, 374}}), {12, 12, 11, 9},
                 tentacle % 2 ? orchid : lit(orchid, 0.4));
    }
    d.part();
    // Breath lifts only the four upper points: at 5 the top goes from 68 to 63. The lower edge
    // stays, and so the tentacles don't come loose from it.
    const double breath = m.wave() * 5;
    const Shape& bell = d.polygon({{26, 226},
                                   {26, 150},
                                   {60, 100 - breath},
                                   {130, 68 - breath},
                                   {254, 68 - breath},
                                   {324, 100 - breath},
                                   {358, 150},
                                   {358, 226}},
                                  lit(orchid, 0.25), 26)
                            .depth(16);
    for (int spot = 0; spot < 6; ++spot)
        d.ellipse({104 + spot * 35.0, 116.0 - spot % 2 * 18}, 11, 8, cream)
            .detail()
            .see_through(0.6)
            .on(bell);
    d.part();
    for (double side : {-1.0, 1.0}) {
        d.circle({192 + side * 34, 164}, 17, cream).flat();
        d.circle({192 + side * 34 + m.wave() * 5, 168}, 8, ink).detail();
    }
    d.stroke(curve({{178, 198}, {192, 192}, {206, 198}}), {3}, ink).detail();
}

// A painter needs an entry here to have a name. The parasol has none, as octopus() calls it
// itself.
const Table<Motif> pictures{{"spr_lagoon_octopus", octopus}, {"spr_lagoon_jellyfish", jellyfish}};

}  // namespace

}  // namespace art
