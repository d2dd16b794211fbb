/*
 * Paints two wrestlers and a weighing machine for one room, each as a picture of its own. The
 * table at the end gives every painter its name and size, and that size belongs to the origin the
 * painter subtracts from its room coordinates: move one and the other has to follow. The beat and
 * the wave of the moment bring in the small movements, a blink, a laugh and a trembling hand.
 * Nothing is kept between calls, and later shapes cover earlier ones.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two brothers who wrestle. The pillar is the knot in the first one's hair; the other one warms up below.
namespace art {

namespace {

constexpr Color flesh = rgb(246, 196, 150), belt = rgb(60, 66, 150), hair = rgb(48, 36, 56);

// The look is measured in eye sizes, so one direction suits any size. With size 15 and a look of
// -0.3, -0.5 the pupil moves 4.5 to the left and 7.5 up.
void eye(Drawing& d, Point place, double size, Point look) {
    d.ellipse(place, size, size * 0.8, cream).depth(3);
    d.circle(place + look * size, size * 0.4, ink).detail();
}

// One runs up his knee and his belly; he begins at 187,9 in the room.
void topknot(Drawing& d, const Moment& m) {
    // Takes places as they are in the room and subtracts the corner of the picture, so 199,19
    // becomes 12,10. Outlines can then be compared directly with the room's own coordinates.
    const auto place = [](double x, double y) { return at(x - 187, y - 9); };
    d.outline = 3;
    footing(d,
            {place(199, 19), place(202, 19), place(205, 16), place(207, 14.6), place(217, 14.6),
             place(217, 26), place(196, 26)},
            flesh, 4)
        .depth(24);
    footing(d, {place(198, 23.6), place(217, 22.4), place(217, 25), place(197, 25.4)}, belt, 6).flat();
    // The round brackets matter here: they make eleven widths of 3, where braces would make a list
    // of two widths, 11 and 3.
    d.stroke(curve({place(201, 20.6), place(203, 21.2), place(205, 20.4)}), std::vector<double>(11, 3),
             shaded(flesh))
        .detail();
    d.circle(place(200.8, 21.4), 7, shaded(flesh, 0.4)).detail();  // his navel
    d.part();
    footing(
        d,
        {place(189, 26), place(192, 23), place(195, 23), place(199, 19.4), place(203, 23.4), place(199, 26)},
        flesh, 5)
        .depth(16);
    d.part();
    // Five toes, 0.8 apart, whose radius falls from 13 for the outermost on the left to 9.
    for (int i = 0; i < 5; ++i) d.circle(place(189.3 + i * 0.8, 25.5), 13.0 - i, flesh).depth(3);
    d.part();  // his head, and his chins
    d.blob({place(205, 16.4), place(207.4, 14.7), place(216, 14.7), place(217, 18), place(215, 21.4),
            place(207, 21), place(204.6, 18.6)},
           lit(flesh, 0.15))
        .depth(14);
    for (int i = 0; i < 2; ++i)
        d.stroke(
             curve({place(206.4, 19.8 + i * 0.8), place(209.4, 20.8 + i * 0.8), place(213, 20 + i * 0.8)}),
             std::vector<double>(11, 3), shaded(flesh))
            .detail();
    d.part();
    footing(d, {place(207, 14.8), place(208, 13.8), place(216, 13.8), place(217, 15.6), place(212, 15.3)},
            hair, 5);
    // He blinks when the beat is past 0.85, and both eyes share this one test, so they shut
    // together.
    const bool shut = m.beat > 0.85;
    for (const double x : {206.6, 210.4}) {
        if (shut)
            d.line_to(place(x - 0.5, 17.2), place(x + 0.5, 17.2), 3, ink).detail();
        else
            eye(d, place(x, 17.2), 15, {-0.3, -0.5});
    }
    d.ellipse(place(208.2, 18.2), 13, 9, rose).flat();
    d.line_to(place(207.2, 19.2), place(209.6, 19.1), 3, brick).detail();
}

// The corner of the splits picture in the room. It stands outside the function but only suits the
// 800 by 432 in the table.
constexpr half::InRoom below{90, 29};

// In the splits between two chairs. Whoever slides through below him tickles his belly.
void splits(Drawing& d, const Moment& m) {
    d.outline = 4;
    // One value moves both the eyes and the mouth, so that they laugh in step. A wave of 1 gives
    // 0.2, which lowers the middle of the eye arcs from 33.6 to 33.8 and opens the mouth from 14
    // to 20.
    const double laugh = m.wave() * 0.2;
    for (const double side : {-1.0, 1.0}) {
        // The chairs stand at 96 and 134, evenly about the middle at 115. Everything with a side
        // in it is mirrored about that same 115, so shifting him means changing it throughout.
        const double x = 115 + side * 19;
        for (const double leg : {-2.0, 2.0})
            d.line_to(below(x + leg, 49), below(x + leg * 1.3, 55.8), 5, bark);
        below.box(d, x - 3, 48.2, x + 3, 49.4, red, 3);
        d.part();
        // The leg thins from 58 at the hip to 26 at the foot. The body comes after this loop and
        // covers the thick ends, so the joints don't show.
        d.stroke({below(115 + side * 4, 45), below(115 + side * 12, 45.6), below(x, 45.8)}, {58, 40, 26},
                 flesh)
            .depth(12);
        d.blob({below(x - 1.6, 45), below(x + 1.6, 45), below(x + 1.6, 48.2), below(x - 1.6, 48.2)}, flesh)
            .depth(8);
        d.part();
    }
    d.polygon(below({{109, 36}, {121, 36}, {121.4, 50}, {121, 55}, {109, 55}, {108.6, 50}}), flesh, 22)
        .depth(20);
    d.polygon(below({{108.6, 45}, {121.4, 45}, {121.4, 48}, {108.6, 48}}), belt, 3).flat();
    d.circle(below(115, 51.4), 7, shaded(flesh, 0.4)).detail();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke({below(115 + side * 5.4, 38.4), below(115 + side * 9.4, 41), below(115 + side * 4, 43.4)},
                 {26, 22, 17}, flesh)
            .depth(8);
    d.part();
    d.ellipse(below(115, 34.4), 78, 58, lit(flesh, 0.15)).depth(10);
    d.polygon(below({{110.8, 32.4}, {112.4, 30.8}, {117.6, 30.8}, {119.2, 32.4}}), hair, 4);
    d.circle(below(115, 30.2), 15, hair);
    for (const double x : {113.0, 117.0})
        d.stroke(curve({below(x - 0.8, 34.4), below(x, 33.6 + laugh), below(x + 0.8, 34.4)}),
                 std::vector<double>(11, 2.5), ink)
            .detail();
    d.ellipse(below(115, 36.2), 24, 14 + laugh * 30, brick).flat();
    paint_speech(d, "NO TICKLING!", below(122.7, 50), 26, below(121.4, 47));
}

// Who wants to wrestle is weighed first. Whoever runs over it hardly moves the hand.
void scales(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{91, 12};
    d.outline = 3;
    room.box(d, 97, 16, 99, 25, bark, 2).depth(6);
    room.box(d, 92, 24, 104, 26, red, 3).depth(8);
    room.box(d, 92.4, 24, 103.6, 24.6, cream, 2).detail();
    d.part();
    const Point middle = room(98, 17);
    d.circle(middle, 66, honey).depth(8);
    d.circle(middle, 56, cream).flat();
    for (int mark = 0; mark < 9; ++mark) {
        // Nine marks, 15 degrees apart, run from 240 down to 120. The last two, at 135 and 120,
        // are the red ones.
        const Point way = towards(240 - mark * 15);
        d.line_to(middle + way * 46, middle + way * 52, 1.5, mark < 7 ? smoke : red).detail();
    }
    paint_centred(d, "TOO THIN", middle + Point{0, 14}, 15, ink);
    // The hand trembles about 236, close to the first mark and far from the red: a wave of 1 takes
    // it to 228, still short of the second mark at 225. It comes after the lettering, and so
    // passes over it.
    d.line_to(middle, middle + towards(236 - m.wave() * 8) * 42, 3, red).detail();
    d.circle(middle, 6, ink).detail();
}

// The sizes can be checked against the coordinates. The topknot reaches from 187 to 217 and from 9
// to 26, and 30 by 17 at 32 a unit is 960 by 544. The other two go through half::InRoom at half
// that scale: the middle of the splits lies 25 units from its origin, which at 16 each is 400,
// half of 800.
const Table<Motif> pictures{{"sumo_topknot", topknot, 960, 544},
                            {"sumo_splits", splits, 800, 432},
                            {"sumo_scales", scales, 224, 232}};

}  // namespace

}  // namespace art
