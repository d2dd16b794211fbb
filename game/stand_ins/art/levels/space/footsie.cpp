/*
 * Paints two long bodies, one along the top and one along the floor, whose feet meet in pairs
 * between them, and also the hearts and a sign. One list of pairs places all the feet. Feet and
 * heads are written once and turned over by a factor called up, which is 1 for the one above and
 * -1 for the one below. The long scene is shared by two pictures, which run the same code with a
 * different left edge, so they have to agree in every coordinate.
 */
#include <algorithm>
#include <array>
#include <cmath>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two centipedes, one on its back, who haven't seen each other for a long time
namespace art {

namespace {

using half::InRoom;

constexpr Color she = rgb(232, 126, 158), he = rgb(96, 176, 148);
constexpr double floor_row = 40;

// Where two feet meet: the leg's left side, and the middle between the soles
struct Pair {
    // The soles keep three rows to either side of row, so a pair at row 22 has his sole at 19 and
    // hers at 25.
    double x, row;
    Color hers, his;
};
constexpr std::array<Pair, 7> pairs{{{40, 22, red, sky},
                                     {73, 14, lemon, cocoa},
                                     {106, 22, orchid, orange},
                                     {139, 30, teal, red},
                                     {172, 22, orange, grape},
                                     {205, 13, cream, leaf},
                                     {238, 21, sky, rose}}};

// Sole at that row, its toe to the right; up is 1 for a foot that hangs from above.
void foot(Drawing& d, const InRoom& in, double x, double sole, double up, double hip, Color color, Color shoe,
          int kind) {
    // Counts rows from the sole towards the hip, whichever way that is. For a sole at 19 with up
    // at 1, three away is row 16; for a sole at 25 with up at -1, it is row 28.
    const auto y = [&](double away) { return sole - up * away; };
    const auto box = [&](double from_x, double from, double to_x, double to, Color paint,
                         double round) -> Shape& {
        // The two rows change places when up is -1, so they are sorted here to hand over the upper
        // one first.
        return in.box(d, from_x, std::min(y(from), y(to)), to_x, std::max(y(from), y(to)), paint, round);
    };
    d.part();
    // The leg goes one row into the shoe, which is three rows high, so that no gap shows between
    // them.
    const Shape& leg = in.box(d, x, std::min(hip, y(2)), x + 3, std::max(hip, y(2)), color, 4).depth(8);
    // Creases come every five rows and keep clear of both ends. A short leg gets none: with the
    // hip at 3.6 and the sole at 10, the first would be at 6.6, but the limit is 5.
    for (double knee = std::min(hip, y(3)) + 3; knee < std::max(hip, y(3)) - 2; knee += 5)
        d.stroke(curve({in(x + 0.5, knee), in(x + 1.5, knee + 0.5), in(x + 2.5, knee)}), {2.4}, shaded(color))
            .detail()
            .on(leg);
    d.part();  // a sock
    box(x - 0.1, 3, x + 3.1, 5, cream, 4).flat();
    box(x, 3.8, x + 3, 4.3, shoe, 0).detail();
    d.part();
    const Shape& upper = box(x, 0, x + 8, 3, shoe, 5).depth(8);
    box(x, 0, x + 8, 0.7, kind % 3 == 1 ? cocoa : cream, 0).detail().on(upper);
    if (kind % 3 == 0) {  // laced
        for (int i = 0; i < 3; ++i)
            d.line_to(in(x + 2.8 + i * 1.1, y(2.7)), in(x + 3.6 + i * 1.1, y(1.6)), 2.6, cream).detail();
    } else if (kind % 3 == 1) {  // a slipper
        d.circle(in(x + 6.2, y(2.2)), 11, lit(shoe, 0.6)).flat();
    } else {  // spotted
        for (int i = 0; i < 5; ++i)
            d.circle(in(x + 1.4 + i * 1.3, y(1.5 + i % 2)), 5, shaded(shoe, 0.35)).detail().on(upper);
    }
}

void body(Drawing& d, const InRoom& in, double top, double bottom, Color color) {
    // Each ring is 9.6 wide but the next starts after 9, so they overlap. The last one starts at
    // 258 and is cut off at 262, where the head ends as well.
    for (double x = 15; x < 262; x += 9) {
        d.part();
        const Shape& ring = in.box(d, x, top, std::min(x + 9.6, 262.0), bottom, color, 8).depth(9);
        in.box(d, x + 1, top, x + 2, bottom, shaded(color, 0.12), 0).detail().on(ring);
    }
}

// up is 1 for who hangs from above: the lips are at that row, and somebody flies between the two
void head(Drawing& d, const InRoom& in, double lips, double up, Color color) {
    // The same turn as in foot(), but counted from the lips. The pupils are nearer to the lips
    // than the whites, so the two look at each other.
    const auto y = [&](double away) { return lips - up * away; };
    const double far = y(18);
    d.part();
    in.box(d, 251, std::min(lips, far), 262, std::max(lips, far), color, 6).depth(12);
    for (const double side : {-2.7, 2.7}) {
        const double x = 256.5 + side;
        d.part();
        d.circle(in(x, y(4)), 27, cream).flat();
        d.circle(in(x - side * 0.12, y(3.3)), 11, ink).detail();
        d.ellipse(in(x - side * 0.2, y(1.4)), 18, 12, red).detail().see_through(0.4);
        for (int lash = -1; lash < 2; ++lash)
            d.line_to(in(x + lash * 0.8, y(5.6)), in(x + lash * 1.2, y(6.3)), 2.4, ink).detail();
    }
    d.part();
    for (const double side : {-0.7, 0.7}) d.ellipse(in(256.5 + side, y(0.5)), 14, 10, red).flat();
}

void lovers(Drawing& d, const Moment& m) {
    // Both pictures draw the whole scene, and only the left edge differs: column 0 for the first,
    // 140 for the second.
    const InRoom in{m.says("first") ? 0.0 : 140.0, 0};
    body(d, in, -1, 4, he);
    body(d, in, floor_row, floor_row + 7, she);
    for (std::size_t i = 0; i < pairs.size(); ++i) {
        const auto& [x, row, hers, his] = pairs[i];
        // Each hip lies 0.4 rows inside its body, which hides the end of the leg. Her kind is one
        // further than his, so the two shoes of a pair are never of the same sort.
        foot(d, in, x, row - 3, 1, 3.6, he, his, int(i));
        foot(d, in, x, row + 3, -1, floor_row + 0.4, she, hers, int(i) + 1);
        d.part();  // whoever falls in is thrown out
        d.ellipse(in(x - 1, floor_row + 1.4), 22, 11, shaded(she, 0.45)).flat();
    }
    head(d, in, 13, 1, he);
    head(d, in, 22, -1, she);
    // The last point lies on the edge of the speaker's head, at column 251 for him and 262 for
    // her. It has to move along if the heads do.
    paint_speech(d, "I LOVE YOUR FEET", in(229, 9.6), 24, in(251, 11.4));
    paint_speech(d, "WHICH ONES?", in(263, 25), 22, in(262, 26));
}

void hearts(Drawing& d, const Moment& m) {
    for (int i = 0; i < 4; ++i) {
        // The four hearts are a quarter of the way apart. While rise goes from 0 to 1, a heart
        // climbs the full height, grows from 0.5 to 1.2 and has its see_through go from 1 to 0.2.
        const double rise = std::fmod(m.beat + i * 0.25, 1.0);
        d.part();
        d.place = Placement()
                      .at({m.width * (0.3 + 0.13 * i) + 8 * m.wave(1, i * 0.3), m.height * (1 - rise)})
                      .scaled(0.5 + rise * 0.7);
        d.blob({{0, 14}, {-17, -2}, {-15, -14}, {-6, -15}, {0, -8}, {6, -15}, {15, -14}, {17, -2}}, red)
            .detail()
            .see_through(1 - rise * 0.8);
    }
}

// What no fist breaks, and where to find what does: behind whoever stands there
void sign(Drawing& d, const Moment& m) {
    // Only the board follows the size of the picture. All the rest has fixed places, up to 225
    // across and 70 down, and needs a picture larger than that.
    d.box(1, 1, m.width - 1, m.height - 1, cream, 3).depth(5);
    d.polygon({{12, 42}, {44, 14}, {44, 30}, {72, 30}, {72, 54}, {44, 54}, {44, 70}}, leaf, 3).flat();
    d.part();  // a rocket
    d.polygon({{84, 24}, {104, 34}, {104, 50}, {84, 60}}, lemon, 2).flat();
    d.box(92, 30, 134, 54, red, 8).depth(4);
    d.polygon({{132, 30}, {152, 42}, {132, 54}}, cream, 3).flat();
    d.circle({118, 42}, 6, sky).detail();
    d.part();  // and a fist, which won't do
    d.box(178, 24, 216, 58, skin, 10).depth(4);
    for (int i = 1; i < 4; ++i) d.line_to({178 + i * 9.5, 25}, {178 + i * 9.5, 42}, 2, ink).detail();
    for (const double way : {-1.0, 1.0})
        d.line_to({197 - 28, 42 - way * 26}, {197 + 28, 42 + way * 26}, 7, brick).detail();
}

const Table<Motif> pictures{{"spacefootsie_first spacefootsie_second", lovers},
                            {"spacefootsie_hearts", hearts},
                            {"spacefootsie_sign", sign}};

}  // namespace

}  // namespace art
