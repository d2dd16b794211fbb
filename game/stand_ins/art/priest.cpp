#include "game/stand_ins/art/figure.h"

// Who turns players back into themselves, and the angel that he sends after them
namespace art {

namespace {

void priest_headgear(Drawing& d, const Body&) {
    // A bald crown, and grey hair around it
    d.blob({{-12, -5}, {-15, 1}, {-12, 8}, {-7, 5}, {-6, -3}}, smoke);
}

void cross(Drawing& d, Point middle, Color color) {
    d.line_to(middle - Point{0, 3}, middle + Point{0, 5}, 1.1, color).detail();
    d.line_to(middle - Point{3, 0}, middle + Point{3, 0}, 1.1, color).detail();
}

// Down to the shoes, with a golden stole over it
void cassock(Drawing& d, const Body& body) {
    const double sway = std::sin(body.beat * 2 * pi);
    const Shape& robe = d.polygon({{-7, -13}, {7, -13}, {12, 4}, {14 + sway, 24}, {-14 + sway, 24}, {-12, 4}},
                                  body.look.coat, 3)
                            .depth(5);
    d.stroke({{3, -13}, {5, 2}, {6 + sway, 18}}, {2.6, 2.9, 3.2}, honey).flat().on(robe);
    cross(d, {6 + sway, 11}, brick);
}

void wings(Drawing& d, const Body& body) {
    const double beat = std::sin(body.beat * 4 * pi) * 16;
    const Point back = blend(body.hip, body.neck, 0.75);
    for (const double feather : {0.0, 24.0, 48.0}) {
        const Point tip = back + towards(-140 + beat + feather) * (36 - feather / 5);
        d.stroke({back, blend(back, tip, 0.6), tip}, {4, 6, 2.5}, cream);
    }
}

void halo(Drawing& d, const Body& body) {
    priest_headgear(d, body);
    d.part();
    std::vector<Point> ring;
    for (int i = 0; i <= 12; ++i)
        ring.push_back(Point{0, -19} + Point{std::sin(i * pi / 6) * 10, std::cos(i * pi / 6) * 3});
    d.stroke(ring, {1.5}, lemon).flat();
}

void heavenly(Look& look) { look.coat = look.sleeve = look.trousers = ice; }

// clang-format off
const Table<Look> people{
    // words    trunk waist chest thigh shin arm limb  head     crown  skin  hair   coat   sleeve trousers shoes gloves accent
    {"priest",     16,  8.0, 6.6,   9,   9,  10, 3.4, 12.0, 12.5, 14,  skin, smoke, night, night, night,   bark, skin,  honey, nullptr, priest_headgear},
};

const Table<Motion> motions{
    // lean  head   arm elbow   far arm elbow  leg  knee   far leg knee  turn lift stretch stream face
    {"priest_pray", Run::cycle, {  // bows over his folded hands
        {   2,   6,   38,  96,     34,  98,     6,   -4,    -6,   -4,    0,   0,  1,     10, Face::asleep},
        {   7,  16,   34,  98,     30, 100,     6,   -4,    -6,   -4,    0,   0,  0.98,  10, Face::asleep}}},
    {"priestangel", Run::cycle, {  // in the air, with a blessing
        {   6,   0,  120,  20,     30,  40,   -10,  -20,   -24,  -30,    0,  10,  1,     40, Face::happy},
        {   6,   4,  136,  10,     34,  40,   -14,  -24,   -20,  -26,    0,  15,  1,     40, Face::happy}}},
};
// clang-format on

const Table<Gear> robes{
    {.words = "priest", .trunk = cassock},
    {.words = "angelpriest priestangel",
     .dress = heavenly,
     .back = wings,
     .trunk = cassock,
     .head = halo,
     .tall = 6,
     .legless = true},
};

}  // namespace

}  // namespace art
