/*
 * Draws a snail's house cut open, in three pictures: the walls with what stands about in them, the
 * owner in his tub, and the foam. The house is laid out as two winding walls, each one closed
 * outline, with growth lines added by a helper. Duck and tub are split between pictures, so that
 * who runs can pass between their layers; their numbers lie on the same room grid and must be
 * moved together. The owner is written facing left and mirrored as he is drawn.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The house of a snail, from inside, at half its size: a way winds round it to the bath, where its owner
// sits.
namespace art {

namespace {

constexpr half::InRoom in{0, 0};

constexpr Color shell = rgb(196, 104, 62), band = rgb(244, 190, 128), skin_of_snail = rgb(232, 206, 132),
                soap_pink = rgb(244, 150, 176), enamel = rgb(244, 246, 240), cap_blue = rgb(92, 170, 208);

// Lines of growth lie across the wall, closer together towards the middle.
void grow(Drawing& d, const Shape& wall, Point from, Point to, double wide, bool lying) {
    // About one line for every 2.4 of length, evenly spread with both ends included: a wall of 85
    // gets 36 lines, 2.43 apart. The ends must be at least 2.4 from each other, since the count is
    // also what the steps are divided by.
    const int lines = int(std::hypot(to.x - from.x, to.y - from.y) / 2.4);
    for (int i = 0; i <= lines; ++i) {
        const double x = from.x + (to.x - from.x) * i / lines, y = from.y + (to.y - from.y) * i / lines;
        // A lying wall runs sideways, so its lines go down across it; an upright one has them go
        // sideways. Both lean by 0.8.
        const Point end = lying ? in(x - 0.8, y + wide) : in(x + wide, y - 0.8);
        // Every fourth line, starting with the first, is a thick pale band; the three between are
        // thin and dark.
        d.line_to(in(x, y), end, i % 4 ? 2 : 6, i % 4 ? shaded(shell) : band).detail().on(wall);
    }
}

void house(Drawing& d, const Moment&) {
    // The outline goes round the rooms on their inner side and comes back along the edge of the
    // picture, so the way through is what it leaves free.
    const Shape& outside = footing(d,
                                   in({{-1, -1},
                                       {89, -1},
                                       {89, 3},
                                       {12, 3},
                                       {5, 10},
                                       {5, 30},
                                       {17, 42},
                                       {62, 42},
                                       {74, 30},
                                       {74, 10},
                                       {79, 10},
                                       {79, 46},
                                       {58, 46},
                                       {58, 50},
                                       {89, 50},
                                       {89, 55},
                                       {-1, 55}}),
                                   shell, 1)
                               .depth(10);
    // The inner winding, a band 2 thick: the points run along its outer side to the middle, and
    // back along its inner side to the start.
    const Shape& inside = footing(d,
                                  in({{75, 10},
                                      {16, 10},
                                      {16, 26},
                                      {25, 35},
                                      {60, 35},
                                      {65, 30},
                                      {65, 18},
                                      {28, 18},
                                      {28, 20},
                                      {60, 20},
                                      {62, 22},
                                      {62, 33},
                                      {27, 33},
                                      {18, 24},
                                      {18, 14},
                                      {20, 12},
                                      {75, 12}}),
                                  shell, 1)
                              .depth(7);
    // The right wall stands alone, from 10 to 46. Between it and the outer shell the house stays
    // open at the right, from 3 to 10 above and from 46 to 50 below.
    footing(d, in({{83, 10}, {89, 10}, {89, 45}, {87, 46}, {83, 46}}), shell, 1).depth(10);
    grow(d, outside, {2, 0.4}, {87, 0.4}, 3, true);
    grow(d, outside, {0, 4}, {0, 44}, 5, false);
    grow(d, outside, {4, 44}, {56, 44}, 9, true);
    grow(d, outside, {58, 51}, {87, 51}, 3, true);
    grow(d, outside, {74.4, 12}, {74.4, 45}, 4.6, false);
    grow(d, inside, {22, 10.3}, {72, 10.3}, 1.7, true);
    grow(d, inside, {16.2, 13}, {16.2, 24}, 1.8, false);
    grow(d, inside, {30, 33.3}, {58, 33.3}, 1.7, true);
    grow(d, inside, {62.4, 22}, {62.4, 30}, 2.6, false);
    grow(d, inside, {31, 18.3}, {60, 18.3}, 1.7, true);
    d.part();

    // Things rest on the walls by sharing their numbers: the soap ends at 10, where the inner wall
    // begins, the sponge hangs from its underside at 35, and the duck sits at 18.
    footing(d, in({{39, 10}, {39, 7}, {47, 7}, {47, 10}}), soap_pink, 7).depth(10);  // soap
    d.ellipse(in(43, 8.6), 40, 11, lit(soap_pink, 0.4)).detail();
    d.part();
    const Shape& sponge = footing(d, in({{34, 35}, {42, 35}, {42, 41}, {34, 41}}), honey, 4).depth(10);
    for (int hole = 0; hole < 18; ++hole)
        d.ellipse(in(34.4 + 7.2 * scatter(hole, 1), 35.6 + 4.8 * scatter(hole, 2)), 4 + 6 * scatter(hole), 5,
                  shaded(honey, 0.35))
            .detail()
            .on(sponge);
    d.part();
    footing(d, in({{41, 18}, {43, 16}, {48, 16}, {50, 18}}), lemon, 2).depth(8);  // a duck's back
    d.part();
    footing(d, in({{40, 33.4}, {43, 30}, {46, 30}, {46, 33}, {62, 33}, {62, 34.6}, {40, 34.6}}), enamel, 2)
        .depth(7);  // the tub
}

// Behind who runs: the duck's head, and who sits in the tub with the plug in his hand
void owner(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{38, 12};
    // Mirrors x about 55.5, so his 57 is drawn at 54. A smaller x in the lines below therefore
    // lies further to the right. The duck goes through room directly and isn't turned.
    const auto bath = [&](double x, double y) { return room(111 - x, y); };  // he looks to the right
    // Lifts the eyes, the hand and the upper end of the chain by the same amount, so that the hand
    // keeps hold of the plug.
    const double start = 0.2 * m.wave();
    d.circle(room(42.6, 14.4), 25, lemon).depth(8);
    d.polygon({room(41.4, 14), room(39.6, 14.8), room(41.6, 15.4)}, orange, 2).depth(3);
    d.circle(room(42.2, 14), 4, ink).detail();
    d.part();
    d.stroke({bath(57, 20), bath(57, 22.6), bath(54, 22.6)}, {6, 6, 6}, steel);  // his shower
    d.polygon({bath(52.6, 23.6), bath(55.4, 23.6), bath(54.6, 22.4), bath(53.4, 22.4)}, steel, 2).depth(3);
    d.part();
    d.blob({bath(51, 33.4), bath(51.6, 29), bath(53, 26.2), bath(56.4, 25.8), bath(58.6, 28), bath(61, 31),
            bath(61.6, 33.4)},
           skin_of_snail)
        .depth(14);
    d.part();
    for (const double x : {52.8, 56.6}) {
        // From here on the eye is a point of the drawing, already mirrored. What is added to it
        // isn't turned again and isn't in room measure: 7, 5 really moves the pupil to the right
        // and down.
        const Point eye = bath(x, 23.6 - start);
        d.line_to(bath(x + 0.4, 27), eye, 5, skin_of_snail);
        d.circle(eye, 18, cream);
        d.circle(eye + Point{7, 5}, 7, ink).detail();  // he stares at who has dropped in
        d.part();
        d.blob({eye + Point{-21, -3}, eye + Point{-17, -20}, eye + Point{0, -28}, eye + Point{17, -20},
                eye + Point{21, -3}, eye + Point{0, -9}},
               cap_blue)
            .depth(6);  // each eye has a cap of its own
        // The dots follow the round of the cap, lower the further they are from its middle: 2 sits
        // at -16.3, -9 at -14.
        for (const double dot : {-9.0, 2.0, 11.0})
            d.circle(eye + Point{dot, -17 + std::abs(dot) / 3}, 2.4, cream).detail();
        d.part();
    }
    d.ellipse(bath(54, 28.6), 9, 13 + 3 * m.wave(), bark).flat();
    for (const double x : {52.6, 56.8}) d.ellipse(bath(x, 28.2), 9, 5, rose).see_through(0.6).bare();
    d.part();
    d.stroke(curve({bath(55.4, 31), bath(52, 29.6), bath(50.6, 28.2 - start)}), {8, 7, 6}, skin_of_snail)
        .depth(4);
    d.part();
    d.stroke({bath(50.6, 28.2 - start), bath(50.2, 31)}, {1.4, 1.4}, steel);  // the plug on its chain
    d.polygon({bath(49.6, 31), bath(50.8, 31), bath(50.6, 31.9), bath(49.8, 31.9)}, ink, 2).flat();
}

// In front of them both
void foam(Drawing& d, const Moment& m) {
    // Here bath is a plain InRoom and not the mirrored one in owner(), so x runs to the right as
    // usual. The water spans 46 to 62, which takes in the owner's body, from 49.4 to 60 once it is
    // mirrored.
    constexpr half::InRoom bath{46, 28};
    d.polygon({bath(46, 31.4), bath(62, 31.4), bath(62, 33), bath(46, 33)}, cap_blue).see_through(0.6).bare();
    // Each bubble hands the wave a different second number, 0.3 more than its neighbour, and has a
    // size of its own from scatter, so they needn't bob as one.
    for (int bubble = 0; bubble < 13; ++bubble)
        d.circle(bath(47.6 + bubble * 0.9, 31.3 + 0.12 * m.wave(1, bubble * 0.3)), 9 + 6 * scatter(bubble),
                 cream)
            .see_through(0.92);
}

const Table<Motif> pictures{
    {"gnomewood_snailhouse", house}, {"gnomewood_snailbath", owner}, {"gnomewood_snailfoam", foam}};

}  // namespace

}  // namespace art
