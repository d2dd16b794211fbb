/*
 * Draws a crocodile lying across a street, and as a second picture the inside of it. The animal is
 * built from back to front: tail and lower jaw, lower teeth, back and upper jaw, then ridges, leg
 * and claws. Both pictures have the same size and measure from the same origin, so a room position
 * falls on the same spot in either. Only one eye depends on the frame.
 */
#include "game/stand_ins/art/ground.h"

// It came up through the sewers, ate a tram, and fell asleep across the street with its mouth open.
namespace art {

namespace {

constexpr Color hide = rgb(78, 164, 92), ridge = rgb(44, 112, 84), belly = rgb(214, 224, 138),
                flesh = rgb(222, 104, 122), ivory = rgb(255, 244, 214);

constexpr half::InRoom in_room{73, 18};

// What the tail, the back and the upper jaw are: the ground of the room has the same outline.
std::vector<Point> upper_side() {
    // The points go from the tail over the back to the snout and return along the street. Whoever
    // moves one has to move the room's ground as well, or feet and picture part ways.
    return {in_room(75, 40),  in_room(83, 36),  in_room(85, 36),  in_room(87, 34),  in_room(89, 34),
            in_room(91, 36),  in_room(94, 36),  in_room(100, 33), in_room(102, 33), in_room(109, 40),
            in_room(134, 40), in_room(139, 40), in_room(146, 40), in_room(150, 39), in_room(151, 40.4),
            in_room(148, 42), in_room(92, 42),  in_room(78, 41)};
}

// Strews flecks over a rectangle, 0.3 to the square unit: the tail's 30 by 8 units give 72. One
// salt places them across and the next one down, so two calls want salts at least two apart.
void scales(Drawing& d, const Shape& on, double from, double to, double top, double bottom, int salt) {
    const int many = static_cast<int>((to - from) * (bottom - top) * 0.3);
    for (int i = 0; i < many; ++i)
        d.ellipse(in_room(from + (to - from) * scatter(i, salt), top + (bottom - top) * scatter(i, salt + 1)),
                  6, 4, shaded(hide, 0.16))
            .detail()
            .on(on);
}

// Each tooth fills the middle eight tenths of its share, which leaves the gaps: of eight, the
// first stands from 1.25 to 11.25 percent of the way. The length is in pixels, and a negative one
// points up.
void teeth(Drawing& d, Point from, Point to, int many, double long_) {
    for (int i = 0; i < many; ++i) {
        const Point left = blend(from, to, (i + 0.1) / many), right = blend(from, to, (i + 0.9) / many);
        d.polygon({left, right, blend(left, right, 0.5) + Point{0, long_}}, ivory, 1).flat();
    }
}

void tail_and_lower_jaw(Drawing& d) {
    d.part();
    const Shape& low = d.polygon(upper_side(), hide, 1).depth(7);
    scales(d, low, 78, 108, 33, 41, 3);
    d.polygon({in_room(80, 41), in_room(108, 40.8), in_room(149, 40.8), in_room(149, 42), in_room(80, 42)},
              belly)
        .detail()
        .on(low);
    for (int i = 0; i < 34; ++i)
        d.line_to(in_room(82 + i * 2, 40.9), in_room(81.6 + i * 2, 42), 1, shaded(belly, 0.25))
            .detail()
            .on(low);
    d.polygon({in_room(109, 40), in_room(146, 40), in_room(146, 40.5), in_room(109, 40.5)}, flesh).detail();
}

void back_and_upper_jaw(Drawing& d, const Moment& m) {
    d.part();
    // The jaw gapes at 45 degrees, twelve units across and twelve up from (134, 32) to (146, 20).
    // Flesh and teeth below follow the same diagonal, so a new angle has to be set in all three.
    const Shape& high =
        d.polygon({in_room(113, 33), in_room(126, 33), in_room(128, 31), in_room(131, 31), in_room(132, 32),
                   in_room(134, 32), in_room(146, 20), in_room(148, 20), in_room(148.4, 21.2),
                   in_room(148, 23), in_room(137, 34), in_room(135, 36), in_room(113, 36)},
                  hide, 1)
            .depth(7);
    scales(d, high, 114, 148, 21, 36, 7);
    d.polygon({in_room(113, 35.4), in_room(134, 35.4), in_room(146.6, 22.6), in_room(148, 23.4),
               in_room(135, 36.6), in_room(113, 36.4)},
              flesh)
        .detail()
        .on(high);
    for (int i = 0; i < 8; ++i) {
        // What x loses y gains, so each root keeps the sum 170.4, just inside the jaw's edge with
        // its 171.
        const Point root = in_room(146.6 - i * 1.25, 23.8 + i * 1.25);
        d.polygon({root, root + Point{-15, 15}, root + Point{6, 20}}, ivory, 1).flat();
    }

    // One eye sleeps. The other has an appointment.
    d.part();
    // Shut in the last frame: the pupil goes from 13 to 1 and the lid sinks by one unit. With a
    // single frame, that is also the last, and the eye stays shut.
    const double open = m.frame == m.frames - 1 ? 0 : 1;
    d.circle(in_room(129.5, 32.4), 15, lemon).flat();
    d.ellipse(in_room(129.9, 32.4), 3, 12 * open + 1, ink).detail();
    d.polygon({in_room(128.3, 31.3), in_room(130.8, 31.3), in_room(130.8, 32 + (1 - open)),
               in_room(128.3, 31.7 + (1 - open))},
              ridge, 3)
        .flat();
    d.ellipse(in_room(146.8, 21), 6, 4, ridge).detail();
}

// They lie along the sides, where nobody trips over them.
void ridges(Drawing& d) {
    for (int i = 0; i < 7; ++i)
        d.polygon(
             {in_room(113.6 + i * 1.7, 34.3), in_room(115 + i * 1.7, 34.3), in_room(114.3 + i * 1.7, 33.3)},
             ridge, 1)
            .detail();
    for (int i = 0; i < 5; ++i)
        d.polygon({in_room(84 + i * 3.4, 38), in_room(86.4 + i * 3.4, 38), in_room(85.2 + i * 3.4, 36.7)},
                  ridge, 1)
            .detail();
    d.part();
    d.polygon({in_room(96, 38), in_room(101, 38), in_room(103, 41.2), in_room(105, 42), in_room(96, 42)},
              hide, 6)
        .depth(6);
    for (int i = 0; i < 3; ++i)
        d.polygon({in_room(102 + i, 41.3), in_room(103 + i, 41.3), in_room(103.2 + i, 42)}, ivory, 1).flat();
}

void crocodile(Drawing& d, const Moment& m) {
    tail_and_lower_jaw(d);
    teeth(d, in_room(140, 41.4), in_room(149.6, 41), 8, -12);
    back_and_upper_jaw(d, m);
    ridges(d);
}

// Seen by whoever has been swallowed, and there is a queue.
void inside(Drawing& d, const Moment&) {
    const Shape& walls =
        d.polygon({in_room(102, 33.6), in_room(133, 33.6), in_room(137, 30), in_room(137.6, 33),
                   in_room(136.4, 36), in_room(138, 38.4), in_room(140.6, 41), in_room(102, 41)},
                  shaded(flesh, 0.42), 3)
            .flat();
    for (int i = 0; i < 11; ++i) {
        // Eleven ribs, from 104 to 136, so the last stays short of the throat.
        const double x = 104 + i * 3.2;
        d.stroke(curve({in_room(x, 33.6), in_room(x + 0.9, 36.5), in_room(x, 40.4)}), {4, 4, 4},
                 shaded(flesh, 0.28))
            .detail()
            .on(walls);
    }
}

const Table<Motif> pictures{
    {"city_crocodile", crocodile, 1280, 384},
    {"city_croc_inside", inside, 1280, 384},
};

}  // namespace

}  // namespace art
