/*
 * Draws an island that is the back of a large swimming animal, and a lighthouse on legs. The
 * island is painted from back to front: palms and flippers, the shell with its plates, a strip of
 * sand, the man in his hammock, and last the neck and head. That order hides the feet of the palms
 * and the inner ends of the flippers. Sand, hammock and plates take their numbers from the palms
 * and the shell, so they have to be changed together. The lighthouse stands alone and uses plain
 * picture coordinates.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// An island with two palms and one inhabitant. He hasn't noticed yet whose back it is.
namespace art {

namespace {

constexpr Color hide = rgb(124, 178, 104), shell = rgb(122, 96, 74), plate = rgb(168, 134, 92),
                sand = rgb(248, 220, 156), bark_light = rgb(176, 122, 78);

constexpr half::InRoom in_room{38, 26};

// x is the foot of the trunk, top the height of its crown and lean how far the crown is off to the
// side, in room units. The foot lies at 48.4, a little under the ground line of 48, so that shell
// and sand cover it.
void palm(Drawing& d, const Moment& m, double x, double top, double lean) {
    const Point foot = in_room(x, 48.4), crown = in_room(x + lean, top);
    d.part();
    d.stroke(curve({foot, in_room(x + lean * 0.2, (48 + top) / 2), crown}), {9, 7, 6}, bark_light).depth(4);
    // The underscore keeps the counter from hiding the colour leaf, which the loop needs.
    for (int leaf_ = 0; leaf_ < 7; ++leaf_) {
        // Angles count from straight up: the fan goes from -80 to 82 degrees, and leaf 3 stands at
        // 1, almost upright. The small phase for each leaf lets the movement run through the
        // crown.
        const double angle = -80 + leaf_ * 27 + m.wave(1, leaf_ * 0.1) * 3;
        const Point way{std::sin(angle * degrees), -std::cos(angle * degrees)};
        d.part();
        // The tip is pulled down by 22 whatever the direction, which makes the leaves droop.
        d.stroke(curve({crown, crown + way * 40, crown + way * 66 + Point{0, 22}}), {3, 8, 1},
                 leaf_ % 2 ? leaf : moss)
            .depth(3);
    }
    for (double nut : {-7.0, 6.0}) d.circle(crown + Point{nut, 7}, 7, cocoa).depth(2);
}

void castaway(Drawing& d, const Moment& m) {
    const double sway = m.wave() * 2;
    d.part();  // the hammock: one slides through below
    // 174.5 is halfway between the palms at 168.4 and 180.6, and the ropes start 6 to either side,
    // at their trunks. If a palm moves, so must the hammock.
    for (double side : {-1.0, 1.0})
        d.line_to(in_room(174.5 + side * 6, 40.6), in_room(174.5 + side * 4.4, 42.4), 2, cream);
    const Shape& cloth = d.polygon({in_room(169.8, 41.6), in_room(179.2, 41.6), in_room(179.2, 46.4),
                                    in_room(178.4, 47.2), in_room(170.6, 47.2), in_room(169.8, 46.4)},
                                   rose, 4)
                             .depth(7);
    for (int stripe = 0; stripe < 4; ++stripe)
        in_room.box(d, 169, 42.6 + stripe * 1.2, 180, 43.1 + stripe * 1.2, cream, 0).detail().on(cloth);
    d.part();
    d.stroke(curve({in_room(172, 40.8) + Point{sway, 0}, in_room(175, 41.0) + Point{sway, 0},
                    in_room(178.4, 39.4) + Point{sway, 0}}),
             {8, 9, 5}, skin);
    d.circle(in_room(171.4, 39.8) + Point{sway, 0}, 13, skin).depth(3);
    d.part();  // fourteen years of beard
    // The two upper points sway with the head, the three lower ones don't: the beard hangs from a
    // moving chin and rests on the cloth.
    d.blob({in_room(170.4, 40.2) + Point{sway, 0}, in_room(172.2, 40.3) + Point{sway, 0},
            in_room(174.4, 42.0), in_room(173.6, 44.0), in_room(171.6, 42.8)},
           smoke);
    d.part();
    d.polygon({in_room(169.6, 39.3) + Point{sway, 0}, in_room(170.4, 37.9) + Point{sway, 0},
               in_room(172.6, 37.9) + Point{sway, 0}, in_room(173.4, 39.3) + Point{sway, 0}},
              sand, 3);
}

void island(Drawing& d, const Moment& m) {
    palm(d, m, 168.4, 33.6, -1.6);
    palm(d, m, 180.6, 32.4, 1.4);

    d.part();  // flippers, which pass for rocks
    d.blob({in_room(104, 60.6), in_room(110, 56), in_room(120, 57), in_room(124, 61), in_room(110, 63)}, hide)
        .depth(8);
    d.blob({in_room(196, 61), in_room(200, 57), in_room(209, 59), in_room(210, 62), in_room(200, 63)}, hide)
        .depth(8);

    d.part();
    // Level at 48 from x 118 to 196, with ends that fall at 45 degrees. The sand below copies this
    // upper edge.
    const Shape& back = footing(d,
                                {in_room(106, 60), in_room(118, 48), in_room(196, 48), in_room(208, 60),
                                 in_room(207, 63), in_room(107, 63)},
                                shell, 3)
                            .depth(10);
    for (int i = 0; i < 9; ++i) {
        // Plates are 10 wide and 10.6 apart, which leaves a narrow seam. The last one begins at
        // 196.8 and reaches past the sloping end of the shell, so it depends on on(back).
        const double x = 112 + i * 10.6;
        d.polygon({in_room(x + 2, 51), in_room(x + 8, 51), in_room(x + 10, 56), in_room(x + 8, 61),
                   in_room(x + 2, 61), in_room(x, 56)},
                  plate, 5)
            .detail()
            .on(back);
        d.stroke({in_room(x + 3.2, 53), in_room(x + 6.8, 53), in_room(x + 8.2, 56)}, {2}, lit(plate, 0.4))
            .detail()
            .on(back);
    }
    d.part();  // sand, as far as he has walked
    std::vector<Point> beach{in_room(116.6, 49.4), in_room(118, 48), in_room(196, 48), in_room(197.4, 49.4)};
    // Goes back from right to left to close the outline, at depths of 50 and 51.1 by turns, which
    // gives the sand its ragged lower edge. The first four corners lie on the edge of the shell.
    for (int i = 0; i < 20; ++i) beach.push_back(in_room(195 - i * 4.0, 50 + (i % 2) * 1.1));
    footing(d, beach, sand, 4).depth(3);
    for (int i = 0; i < 5; ++i) {  // a message, in stones
        const Point at = in_room(126 + i * 2.6, 49);
        d.circle(at, 5, steel).flat();
    }
    d.part();  // what is left of a third palm
    in_room.box(d, 144, 45, 147, 49, bark_light, 6).depth(6);
    d.ellipse(in_room(145.5, 45.5), 20, 6, sand).flat();
    d.ellipse(in_room(145.5, 45.5), 10, 3, bark_light).detail();
    castaway(d, m);

    d.part();  // and this is who has carried him about
    const Shape& neck =
        footing(d,
                {in_room(92, 60), in_room(66, 34), in_room(42, 34), in_room(40, 36), in_room(40, 42),
                 in_room(44, 44.4), in_room(60, 44.4), in_room(66, 43.6), in_room(84, 61.6), in_room(92, 62)},
                hide, 9)
            .depth(16);
    // Folds step 3.2 to the right and 3.2 down, because the neck falls at 45 degrees from (66, 34)
    // to (92, 60). A change of that slope needs a change here.
    for (int fold = 0; fold < 7; ++fold)
        d.stroke(
             curve({in_room(68 + fold * 3.2, 37.4 + fold * 3.2), in_room(67.6 + fold * 3.2, 40 + fold * 3.2),
                    in_room(65.4 + fold * 3.2, 42 + fold * 3.2)}),
             {2, 4, 2}, shaded(hide, 0.25))
            .detail()
            .on(neck);
    for (int spot = 0; spot < 9; ++spot)
        d.ellipse(in_room(56 + scatter(spot) * 10, 35.6 + scatter(spot, 1) * 3), 8, 6, shaded(hide, 0.16))
            .detail()
            .on(neck);
    d.stroke(curve({in_room(40.4, 41), in_room(46, 41.6), in_room(52, 40.4), in_room(54, 39)}), {3.5}, ink)
        .detail();
    d.ellipse(in_room(42.2, 37.4), 4, 6, shaded(hide, 0.5)).detail();
    d.ellipse(in_room(55.4, 42.2), 22, 11, rose).detail().see_through(0.5).on(neck);
    d.part();  // looks back, to see who it was
    d.circle(in_room(50, 37.2), 30, cream).depth(5);
    d.circle(in_room(50.7, 37.3) + Point{m.wave() * 4, 0}, 13, ink).detail();
    d.circle(in_room(50.4, 36.8) + Point{m.wave() * 4, 0}, 4, cream).detail();
    // The lid goes on after white and pupil, since it has to cover the top of them.
    footing(d, {in_room(48, 34.9), in_room(52.1, 34.9), in_room(52, 36.3), in_room(48, 36)},
            shaded(hide, 0.12), 4)
        .flat();
}

// Somebody has built on the nearest rock. It has moved twice since, and nobody has told him.
void lighthouse(Drawing& d, const Moment& m) {
    const Point lamp{208, 96};
    // Without abs the two beams would swap sides when the wave turns negative; with it they shrink
    // to nothing and grow again, like a lamp that turns.
    const double reach = std::abs(m.wave(0.5)) * 190;
    for (double side : {-1.0, 1.0})
        d.polygon({lamp, lamp + Point{side * reach, -26}, lamp + Point{side * reach, 26}}, lemon)
            .detail()
            .see_through(0.45);
    for (double x : {140.0, 276.0}) d.line_to({x, 630}, {x, 668}, 6, cocoa);
    d.part();
    const Shape& tower = d.polygon({{129, 192}, {287, 192}, {287, 638}, {129, 638}}, cream, 5).depth(16);
    // The bands are wider than the tower, 120 to 296 against 129 to 287, and are tied to it by
    // on(tower). The windows follow because the first two bands would otherwise cover their lower
    // ends.
    for (double y : {300.0, 430.0, 560.0}) d.box(120, y, 296, y + 58, red, 0).detail().on(tower);
    for (double y : {270.0, 400.0}) d.box(192, y, 224, y + 44, night, 10).flat();
    d.part();
    // The gallery comes after the tower, and the posts reach 2 into it, from 160 to 194, so that
    // the railing doesn't float.
    d.box(33, 192, 383, 255, cocoa, 6).depth(8);
    for (int post = 0; post < 9; ++post)
        d.line_to({44.0 + post * 41, 160}, {44.0 + post * 41, 194}, 3, cocoa);
    d.line_to({40, 160}, {376, 160}, 4, cocoa);
    d.part();
    d.box(164, 66, 252, 192, ice, 6).depth(6);
    d.circle(lamp, 22, lemon).flat();
    d.part();
    d.polygon({{152, 68}, {208, 20}, {264, 68}}, red, 6).depth(8);
}

const Table<Motif> pictures{{"spr_lagoon_island", island}, {"spr_lagoon_lighthouse", lighthouse}};

}  // namespace

}  // namespace art
