/*
 * Draws the fair's coaster as three separate stretches of track with gaps between them. coaster()
 * holds the bends of every stretch in the room's units; piece() fills the shape between track and
 * ground and crosses it with beams, and light_bulbs() then hangs lamps along the same points. The
 * lamps go on last, after all three trestles.
 */
#include <cmath>
#include <vector>

#include "game/stand_ins/art/ground.h"

// The fair's roller coaster, without two pieces that fell off the train
namespace art {

namespace {

constexpr Color beam = rgb(250, 236, 220), rail = rgb(232, 84, 96), evening = rgb(148, 96, 164);

constexpr half::InRoom in_room{163, 25};

// Trestles below a piece of track, which runs along `line`
void piece(Drawing& d, const std::vector<Point>& line, double left, double right) {
    // The track runs from left to right, so the lower right corner has to come before the lower
    // left one; the other way round the outline would cross itself.
    std::vector<Point> outline = line;
    outline.push_back(in_room(right, 42));
    outline.push_back(in_room(left, 42));
    d.part();
    const Shape& trestle = d.polygon(outline, evening).fade(shaded(evening, 0.25)).flat();
    const double foot = in_room(0, 42).y;
    // Posts start at y 0, above the track, and the last bay may run past `right`, so both need
    // on(trestle) to stay within the outline. From 245 to 257 the posts stand at 245, 248, 251,
    // 254 and 257.
    for (double x = left; x <= right; x += 3) {
        const double at_x = in_room(x, 0).x, next = in_room(x + 3, 0).x;
        d.line_to({at_x, 0}, {at_x, foot}, 3, beam).detail().on(trestle);
        for (double y = 27; y < 42; y += 3) {
            const double upper = in_room(0, y).y, lower = in_room(0, y + 3).y;
            d.line_to({at_x, lower}, {next, lower}, 1.8, beam).detail().on(trestle);
            d.line_to({at_x, upper}, {next, lower}, 1.5, shaded(beam, 0.12)).detail().on(trestle);
            d.line_to({next, upper}, {at_x, lower}, 1.5, shaded(beam, 0.12)).detail().on(trestle);
        }
    }
    for (const double below : {4.0, 13.0}) {
        std::vector<Point> along;
        for (const Point& at_it : line) along.push_back(at_it + Point{0, below});
        d.stroke(along, std::vector<double>(along.size(), 3.4), rail).detail().on(trestle);
    }
}

void light_bulbs(Drawing& d, const std::vector<Point>& line, int lit_one) {
    int bulb = 0;
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Point step = line[i] - line[i - 1];
        // A step of 70 gets 70 / 34 + 1 = 3 lamps, at 1/6, 1/2 and 5/6 of it. `bulb` counts on
        // past a bend, so the pattern of four isn't broken there.
        const int count = int((std::abs(step.x) + std::abs(step.y)) / 34) + 1;
        for (int k = 0; k < count; ++k, ++bulb)
            d.circle(line[i - 1] + step * ((k + 0.5) / count) + Point{0, 22}, 4.5,
                     bulb % 4 == lit_one ? lemon : shaded(honey, 0.35))
                .detail();
    }
}

void coaster(Drawing& d, const Moment& m) {
    const std::vector<Point> lift{in_room(169, 42), in_room(181, 30), in_room(187, 30)},
        valley{in_room(200, 30), in_room(203, 30), in_room(212, 39),
               in_room(214, 39), in_room(220, 33), in_room(231, 33)},
        last{in_room(245, 33), in_room(248, 33), in_room(257, 42)};
    piece(d, lift, 169, 187);
    piece(d, valley, 200, 231);
    piece(d, last, 245, 257);
    for (const std::vector<Point>& line : {lift, valley, last}) light_bulbs(d, line, m.frame / 2 % 4);
}

const Table<Motif> pictures{{"express_coaster", coaster}};

}  // namespace

}  // namespace art
