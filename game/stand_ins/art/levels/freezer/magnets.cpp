/*
 * Paints a row of letter magnets with closed eyes, then a pair of angry open eyes and a cry as
 * pictures of their own. mine builds the word from calls to letter and lays the eyes on it with
 * asleep, in the same room units. The open eyes are drawn in pixels and follow the Moment.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A word of magnets on the door of the fridge. They sleep until somebody runs off with something.
namespace art {

namespace {

using half::InRoom;

// Where its counters are, a letter shows the door behind it.
void letter(Drawing& d, const InRoom& in, const std::vector<Point>& outline,
            const std::vector<Point>& counter, Color color) {
    // A part for each call, so a letter made of several pieces, like the leaf and sky ones,
    // becomes several parts.
    d.part();
    const Shape& body = d.polygon(in(outline), color, 4).depth(9);
    if (!counter.empty()) d.polygon(in(counter), shaded(color, 0.42), 3).detail().on(body);
}

// Two lids that sag by 0.6 in the middle, 1.4 to either side of x. For x 79 the left one runs from
// 76.8 to 78.4.
void asleep(Drawing& d, const InRoom& in, double x, double y) {
    for (const double side : {-1.4, 1.4})
        d.stroke(curve({in(x + side - 0.8, y), in(x + side, y + 0.6), in(x + side + 0.8, y)}), {3}, ink)
            .detail();
}

void mine(Drawing& d, const Moment&) {
    constexpr InRoom in{65, 25};
    letter(d, in, {{66, 28}, {70, 28}, {78, 36}, {80, 36}, {88, 28}, {92, 28}, {92, 46}, {66, 46}},
           {{71, 35}, {78, 42}, {80, 42}, {87, 35}, {87, 46.4}, {71, 46.4}}, red);
    letter(d, in, {{101, 28}, {107, 28}, {107, 46}, {101, 46}}, {}, honey);
    letter(d, in, {{117, 28}, {121, 28}, {139, 46}, {117, 46}}, {{122, 36}, {132, 46.4}, {122, 46.4}}, leaf);
    letter(d, in, {{143, 28}, {147, 28}, {147, 45}, {143, 45}}, {}, leaf);
    letter(d, in, {{139, 46}, {147, 46}, {147, 50}, {139, 50}, {131, 46}}, {}, leaf);
    letter(d, in,
           {{159, 26},
            {177, 26},
            {177, 30},
            {163, 30},
            {163, 36},
            {174, 36},
            {174, 40},
            {163, 40},
            {163, 42},
            {159, 42}},
           {}, sky);
    letter(d, in, {{159, 46}, {177, 46}, {177, 50}, {159, 50}}, {}, sky);
    letter(d, in, {{187, 43}, {193, 43}, {193, 48}, {187, 48}}, {}, orange);
    // The eyes come after all the letters, so that they lie on top. Whoever moves a letter must
    // move its eyes by hand.
    asleep(d, in, 79, 39);
    asleep(d, in, 104, 31);
    asleep(d, in, 119.6, 33);
    asleep(d, in, 168, 28);
    asleep(d, in, 190, 45);
}

void awake(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {
        // The eyes are at x 40 and 120 of a picture 160 wide. Both pupils get the same shift, so
        // they look the same way.
        const Point eye{80 + side * 40, 44};
        d.circle(eye, 33, cream).flat();
        d.circle(eye + Point{10 * m.wave(), 6}, 13, ink).detail();
        // The brow falls towards the middle, which makes the look angry: for the left eye it goes
        // from (8, 8) to (66, 30).
        d.line_to(eye + Point{side * 32, -36}, eye - Point{side * 26, 14}, 7, ink).detail();
    }
}

void thief(Drawing& d, const Moment&) { paint_speech(d, "THIEF!", {8, 6}, 64, {60, 157}); }

const Table<Motif> pictures{
    {"freezer_mine", mine}, {"freezer_awake", awake, 160, 80}, {"freezer_thief", thief, 384, 160}};

}  // namespace

}  // namespace art
