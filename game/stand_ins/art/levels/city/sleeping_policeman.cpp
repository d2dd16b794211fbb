/*
 * Draws a policeman lying on his back, feet to the left and helmet to the right, and a second
 * picture that shuts his eye. Both use the room's half cells through in_room and are the same
 * size, so that the second fits when laid over the first. bobby() puts him together from the feet
 * up, each part overlapping the one before. His eye is open there; asleep() covers it and adds a
 * breathing bubble.
 */
#include "game/stand_ins/art/ground.h"

// He lies across the street so that nobody drives too fast. The escape wakes him.
namespace art {

namespace {

constexpr Color cloth = rgb(52, 72, 140), trousers = rgb(40, 50, 96), leather = rgb(44, 34, 50),
                face = rgb(250, 192, 150), brass = rgb(255, 206, 84);

// The corner of the room that both pictures start from. If they did not share it, the closed lid
// would miss the eye.
constexpr half::InRoom in_room{181, 43};

void legs(Drawing& d) {
    d.part();
    const Shape& leg = d.polygon({in_room(188, 49.4), in_room(191, 49), in_room(202, 49), in_room(205, 46.5),
                                  in_room(207, 53), in_room(188, 53)},
                                 trousers, 1)
                           .depth(6);
    d.line_to(in_room(189, 51.2), in_room(205, 51), 1.6, shaded(trousers, 0.5)).detail().on(leg);
    d.part();
    // The boot overlaps the trouser leg up to x 191 and is drawn later, which hides where the leg
    // begins.
    d.polygon({in_room(182, 52), in_room(187, 47), in_room(189, 47), in_room(191, 49), in_room(191, 53),
               in_room(182, 53)},
              leather, 2)
        .depth(6);
    d.polygon(
         {in_room(182, 52), in_room(187, 47), in_room(187.7, 47.5), in_room(183.2, 53), in_room(182, 53)},
         shaded(leather, 0.6), 1)
        .flat();
    d.ellipse(in_room(188.2, 48.6), 9, 5, lit(leather, 0.4)).detail();
}

void jacket(Drawing& d) {
    d.part();
    const Shape& coat =
        d.polygon({in_room(202.6, 48.4), in_room(204, 47), in_room(210, 44), in_room(215, 44),
                   in_room(221, 47), in_room(222, 48), in_room(228, 48), in_room(229, 53), in_room(203, 53)},
                  cloth, 1)
            .depth(8);
    d.polygon({in_room(204.4, 46.5), in_room(206.6, 45.4), in_room(207.6, 53), in_room(204.8, 53)}, leather)
        .detail()
        .on(coat);
    // A box wants four separate numbers, so a point is made for each and one half of it thrown
    // away; the zeros have no effect. The buckle spans 205 to 207.6 and 48.6 to 50.4.
    d.box(in_room(205, 0).x, in_room(0, 48.6).y, in_room(207.6, 0).x, in_room(0, 50.4).y, brass, 2).flat();
    for (int i = 0; i < 5; ++i)
        d.circle(in_room(209.6 + i * 3.1, 46 + (i > 2 ? (i - 2) * 1.1 : 0)), 5, brass).flat();
    std::vector<Point> star;
    // Ten corners 36 degrees apart, by turns 15 and 7 from the middle, make a star with five
    // points.
    for (int i = 0; i < 10; ++i) star.push_back(in_room(224.4, 50) + towards(i * 36) * (i % 2 ? 7 : 15));
    d.polygon(star, brass, 1).flat();
    // His hand has let go of the whistle.
    d.part();
    d.stroke({in_room(221, 50.8), in_room(215, 51.4), in_room(211, 49.6)}, {15, 14, 11}, lit(cloth, 0.12))
        .depth(4);
    d.circle(in_room(210, 49.2), 13, face).depth(3);
}

void head(Drawing& d, const Moment& m) {
    d.part();
    const Shape& skull = d.polygon({in_room(228, 48), in_room(230, 46), in_room(232, 46), in_room(234, 48),
                                    in_room(236, 48), in_room(239, 45), in_room(241, 45), in_room(244, 48),
                                    in_room(248, 48), in_room(248, 53), in_room(229, 53)},
                                   face, 1)
                             .depth(7);
    d.ellipse(in_room(240, 46.2), 17, 13, rgb(240, 140, 120)).detail().on(skull);
    d.ellipse(in_room(242.4, 51), 20, 12, rgb(246, 164, 134)).detail().on(skull);
    // A moustache, combed for the occasion
    d.part();
    d.blob({in_room(234.2, 48.1), in_room(236.6, 48), in_room(237, 50), in_room(235.4, 52.6),
            in_room(233.6, 52.2), in_room(233.4, 49.6)},
           bark);
    d.part();
    // The open eye is always drawn, whether he sleeps or not. Whoever moves it has to move the lid
    // in asleep() as well.
    d.circle(in_room(245.4, 49.4), 15, cream).flat();
    d.circle(in_room(245.4 + 0.3 * m.wave(), 49.1), 6, ink).detail();
}

void helmet(Drawing& d) {
    d.part();
    d.polygon({in_room(247, 48), in_room(250, 45), in_room(256, 45), in_room(260, 47), in_room(265, 52),
               in_room(265, 53), in_room(247, 53)},
              trousers, 1)
        .depth(8);
    d.polygon({in_room(247, 48), in_room(248.4, 46.6), in_room(249.4, 53), in_room(247, 53)}, leather, 1)
        .flat();
    d.part();
    d.circle(in_room(254, 49.4), 22, brass).depth(4);
    d.circle(in_room(254, 49.4), 12, cloth).flat();
}

void bobby(Drawing& d, const Moment& m) {
    // Trousers reach 207 and the jacket starts at 202.6, the head starts a little before the
    // jacket ends, and the helmet a little before the head does. In another order the seams would
    // show.
    legs(d);
    jacket(d);
    head(d, m);
    helmet(d);
}

// What lies over his open eye until the alarm
void asleep(Drawing& d, const Moment& m) {
    // A little larger than the eye's 15, so that no white looks out round the lid.
    d.circle(in_room(245.4, 49.4), 16.5, shaded(face, 0.12)).flat();
    d.stroke(curve({in_room(244.6, 49.6), in_room(245.4, 50), in_room(246.2, 49.6)}), {2, 2, 2}, ink)
        .detail();
    const double breath = 9 + 5 * m.wave();
    // The bubble climbs as it swells: with the wave at 1 its radius is 14 and it sits 2.8 higher.
    d.circle(in_room(238.3, 44.4) + Point{0, -breath * 0.2}, breath, ice).see_through(0.7);
}

const Table<Motif> pictures{
    {"city_bobby", bobby, 1376, 168},
    {"city_bobby_asleep", asleep, 1376, 168},
};

}  // namespace

}  // namespace art
