/*
 * Paints a milk bottle lying on its side in two pictures, the back wall with its label and the
 * milk with the glass around it. Both use the same origin and the same size, so that their room
 * coordinates agree and one can lie over the other.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What helps after three peppers. It lies on its side, and its label is read from within.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr InRoom in{81, 46};
constexpr Color glass = rgb(164, 214, 226), milk = rgb(250, 248, 240);

// Adds a flat-topped hill that climbs one unit for two across: at x 102 and height 4 it goes
// through (110, 54) and (114, 54) and is down again at 122. The points join an outline in the
// order of the calls, so hills must come from left to right without overlapping.
void hill(std::vector<Point>& surface, double x, double high) {
    surface.insert(
        surface.end(),
        {{x, 58}, {x + 2 * high, 58 - high}, {x + 2 * high + 4, 58 - high}, {x + 4 * high + 4, 58}});
}

void inside(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& body =
        d.polygon(in({{82, 49}, {85, 47}, {190, 47}, {196, 50}, {207, 52}, {207, 58}, {82, 58}}),
                  mix(glass, slate, 0.25), 4)
            .flat();
    for (const double x : {96.0, 158.0})
        d.line_to(in(x, 48.2), in(x + 26, 48.2), 5, lit(glass, 0.6)).detail().on(body);
    d.part();
    const Shape& label = in.box(d, 100, 48.4, 152, 56.4, cream, 8).depth(5);
    in.box(d, 100, 49.2, 152, 49.8, sea, 0).detail().on(label);
    const Placement before = d.place;
    // Moving by twice the label's middle and then flipping sends x to 2c - x, so the word turns
    // round on the spot. The old placement has to come back afterwards, or later shapes would be
    // mirrored too.
    d.place = d.place.at({2 * in(126, 0).x, 0}).scaled(-1, 1);  // everybody else reads it from outside
    paint_centred(d, "MILK", in(126, 50.6), 4.4 * cell, sea);
    d.place = before;
}

void bottle(Drawing& d, const Moment&) {
    d.outline = 3;
    std::vector<Point> surface{{82, 58}};
    hill(surface, 102, 4);
    hill(surface, 166, 3);
    surface.insert(surface.end(), {{208, 58}, {208, 59.6}, {82, 59.6}});
    footing(d, in(surface), milk, 3).depth(7);
    d.part();  // somebody has dunked that
    const Shape& biscuit = in.box(d, 140, 55, 147, 58.4, tan, 8).depth(7);
    for (int i = 0; i < 9; ++i)
        d.circle(in(140.8 + 5.6 * scatter(i), 55.6 + 2 * scatter(i, 1)), 5, bark).detail().on(biscuit);

    d.part();  // its glass, from the bottom to the neck
    footing(d, in({{81.6, 49}, {85, 46.4}, {85.6, 54.7}, {84.2, 54}, {83.4, 55}, {82.5, 54}, {81.6, 54.8}}),
            glass, 2)
        .depth(5);
    in.box(d, 84, 46.2, 196, 47.2, glass, 4).depth(4);
    d.part();
    footing(d, in({{195, 46.4}, {206, 49}, {207.4, 49}, {207.4, 54}, {195.6, 54}}), glass, 4).depth(7);
    d.part();
    in.box(d, 198.8, 52, 204.2, 57, milk, 9).depth(7);  // cream settles at the top
}

const Table<Motif> pictures{{"desert_milkinside", inside, 2032, 224}, {"desert_milk", bottle, 2032, 224}};

}  // namespace

}  // namespace art
