/*
 * Paints an animal whose neck zigzags up through a room, a bird and a lift cap, as layered shapes
 * in a Drawing. The neck is laid down back to front: two bends, then three straight runs that
 * cover the ends of the bends, then the head over the top run. Neck and head points go through
 * in_room, so pieces meet by sharing room numbers, with y growing downwards; the two smaller
 * pictures use plain picture coordinates. The table at the end ties the functions to their sprite
 * names.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// It got in at the car deck, and the lift has no more room. The neck goes up through the shaft, from wall to
// wall.
namespace art {

namespace {

constexpr Color coat = rgb(250, 202, 108), spots = rgb(184, 108, 62), muzzle = rgb(252, 232, 186);

constexpr half::InRoom in_room{6, 16};

void stretch(Drawing& d, const std::vector<Point>& outline, int from_spot, Point from, Point to) {
    d.part();
    const Shape& piece = d.polygon(outline, coat, 6).depth(11);
    const double far = length(to - from);
    // One spot per full 46 of length, in the middle of its own slice: a length of 200 gives 4
    // spots, at shares 0.125, 0.375, 0.625 and 0.875. Below 46 the count is 0 and the body, which
    // divides by it, is not entered.
    for (int i = 0; i < int(far / 46); ++i) {
        const Point at = blend(from, to, (i + 0.5) / int(far / 46)) + Point{0, i % 2 ? 13.0 : -9.0};
        std::vector<Point> spot;
        // The turn asks scatter with the spot's index, so the six corners share it and stay 60
        // degrees apart; the radius asks with i * 6 + corner, a new number for each corner (spot
        // 2, corner 3 asks with 15).
        for (int corner = 0; corner < 6; ++corner)
            spot.push_back(at + towards(corner * 60 + scatter(i, from_spot) * 40) *
                                    (13 + scatter(i * 6 + corner, from_spot) * 7));
        d.polygon(spot, spots, 4).detail().on(piece);
    }
}

// Where it turns at a wall, behind whoever runs up there
void bend(Drawing& d, const std::vector<Point>& line) {
    d.part();
    d.stroke(curve(line, 9), {31, 30, 29, 29, 30, 31}, shaded(coat, 0.12)).depth(9);
    // Reads line[1] to line[4], so the line needs at least five points. Both callers pass six, and
    // the two ends lie under the straight runs.
    for (int i = 1; i < 5; ++i) d.ellipse(line[i], 17, 14, shaded(spots, 0.12), i * 40).detail();
}

void giraffe(Drawing& d, const Moment& m) {
    // Bends go first so that the runs hide the joints: this one starts at x 69, while the lowest
    // run reaches to 71.
    bend(d, {in_room(69, 74), in_room(75, 74), in_room(78, 72), in_room(78, 68.4), in_room(75, 66),
             in_room(69, 66)});
    bend(d, {in_room(20, 50), in_room(14, 50), in_room(10.4, 48), in_room(10.4, 44.4), in_room(14, 42),
             in_room(20, 42)});

    stretch(d,
            {in_room(20, 89), in_room(22, 88), in_room(54, 72), in_room(71, 72), in_room(71, 76),
             in_room(55, 76), in_room(30, 88.6)},
            3, in_room(24, 89), in_room(56, 73.6));
    stretch(d,
            {in_room(19, 48), in_room(36, 48), in_room(68, 64), in_room(72, 64), in_room(72, 68),
             in_room(67, 68), in_room(35, 52), in_room(19, 52)},
            5, in_room(30, 49), in_room(68, 66));
    stretch(d,
            {in_room(18, 40), in_room(20, 40), in_room(52, 24), in_room(62, 24), in_room(62, 28),
             in_room(53, 28), in_room(21, 44), in_room(18, 44)},
            7, in_room(20, 42.2), in_room(58, 25.4));

    // The top deck. It has found the palms.
    d.part();
    // One value drives the chewing. The end of the mouth line and the first point of the leaf
    // leave it out, so the leaf stays at the lips while the rest moves.
    const double chew = m.wave(2) * 3;
    for (double x : {61.4, 64.0}) {
        d.line_to(in_room(x, 25), in_room(x - 0.8, 21.2), 4, coat);
        d.circle(in_room(x - 0.8, 20.8), 7, spots);
    }
    d.part();
    d.blob({in_room(59, 25.4), in_room(55.6, 22.6), in_room(56, 21.4), in_room(60.4, 23.2)}, coat).depth(4);
    d.part();
    const Shape& head = footing(d,
                                {in_room(58, 24), in_room(80, 24), in_room(82, 25), in_room(82, 28),
                                 in_room(79, 29.4), in_room(66, 29), in_room(60, 28.4)},
                                coat, 9)
                            .depth(10);
    d.ellipse(in_room(79, 27) + Point{0, chew / 2}, 58, 34, muzzle).detail().on(head);
    d.ellipse(in_room(80.6, 25.6), 5, 3.4, bark).detail();
    d.stroke(curve({in_room(75, 27.8) + Point{0, chew}, in_room(78.6, 28.5) + Point{0, chew},
                    in_room(81.8, 27.4)}),
             {2.6}, bark)
        .detail();
    d.part();
    d.stroke(curve({in_room(81.4, 27.6), in_room(83.6, 28.4) + Point{0, chew},
                    in_room(84.6, 30.4) + Point{chew, 0}}),
             {2, 6, 2}, leaf);
    d.part();
    d.ellipse(in_room(67.4, 25.7), 15, 13, cream).flat();
    d.circle(in_room(67.9, 25.9), 8, ink).detail();
    d.circle(in_room(67.7, 25.5), 2.6, cream).detail();
    d.polygon({in_room(66.3, 24.7), in_room(68.6, 24.7), in_room(68.4, 25.5), in_room(66.4, 25.5)}, spots, 3)
        .detail();
}

// It lives on her, and doesn't get up for anybody.
void oxpecker(Drawing& d, const Moment& m) {
    footing(d, {{1, 127}, {1, 44}, {12, 33}, {116, 33}, {127, 44}, {127, 127}}, cocoa, 6).depth(12);
    d.part();
    d.blob({{34, 74}, {82, 72}, {88, 92}, {58, 112}, {30, 104}}, bark).depth(6);
    d.part();
    footing(d, {{24, 52}, {24, 76}, {6, 66 + m.wave() * 2}}, red, 3);
    d.circle({40, 56}, 13, lemon).flat();
    // Frame 0 shuts the eye with a line across it; any other frame shows the pupil.
    if (m.frame == 0)
        d.line_to({28, 57}, {52, 57}, 2.4, ink).detail();
    else
        d.circle({37, 57}, 6, ink).detail();
}

// Whoever is in the lift all day gets one.
void lift_cap(Drawing& d, const Moment&) {
    const Shape& cap =
        footing(d, {{0, 127}, {2, 44}, {12, 33}, {116, 33}, {126, 44}, {128, 127}}, red, 6).depth(12);
    d.box(0, 98, 128, 114, honey, 0).detail().on(cap);
    d.circle({64, 70}, 15, honey).depth(4);
    d.polygon({{56, 74}, {64, 60}, {72, 74}}, red, 1).detail();
}

const Table<Motif> pictures{
    {"spr_lagoon_giraffe", giraffe}, {"spr_lagoon_oxpecker", oxpecker}, {"spr_lagoon_liftcap", lift_cap}};

}  // namespace

}  // namespace art
