/*
 * Paints a bottle with a ship in it, the view inside, and the loose pieces: stopper, anchor, hull
 * and the smaller bottle in the hold. bottle() draws the ship's deck and then the glass round it,
 * while inside() lays air, sea, hold and sails. Both use the same room, so their edges meet
 * although they are separate pictures. Where a function turns the outline off for a backdrop, it
 * sets it again before the shapes that need one.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A ship in a bottle. Nobody knows how it got in, and its crew would like to get out.
namespace art::half {

namespace {

constexpr Color plank = rgb(160, 98, 62), rail = rgb(226, 178, 104), glass = rgb(214, 242, 232),
                haze = rgb(150, 200, 196), cloth = mix(cream, haze, 0.3);
constexpr InRoom room{20, 18};

void ship(Drawing& d) {
    d.part();
    const Shape& hull = footing(d, room({{78, 50}, {142, 50}, {140, 53}, {80, 53}}), plank, 4).depth(7);
    // The joints start at 51, where the rail made next ends, and stop short of the hull's foot at
    // 53.
    for (double x = 84; x < 140; x += 7)
        d.line_to(room(x, 51), room(x, 52.6), 1.4, shaded(plank, 0.4)).detail().on(hull);
    d.part();
    room.box(d, 79, 50, 141, 51, rail, 3).depth(3);
    d.part();  // a boat that hangs too low
    footing(d, room({{91, 44}, {101, 44}, {100, 49}, {92, 49}}), rgb(214, 84, 70), 12).depth(9);
    room.box(d, 90.6, 44, 101.4, 45.1, cream, 4).depth(3);
    for (const double x : {92.5, 99.5}) d.line_to(room(x, 43.6), room(x, 34), 2, rail);
    d.part();
    room.box(d, 112, 28.4, 114, 50, rail, 5).depth(6);
    d.part();
    room.box(d, 109.6, 28, 116.4, 30, plank, 5).depth(4);
}

void bottle(Drawing& d, const Moment&) {
    ship(d);
    d.part();
    // Three strokes run from the right end over the top to the neck. Each starts where the last
    // one ended, at (163, 24) and then (70, 24), and with the same width of 11, so the joins show
    // no step; if one moves, its neighbour has to follow.
    d.stroke(curve({room(169, 34.4), room(168, 29), room(163, 24)}), {16, 14, 11}, glass).depth(5);
    d.part();
    d.stroke(room(std::vector<Point>{{163, 24}, {70, 24}}), {11, 11}, glass).depth(4);
    d.part();
    d.stroke(curve({room(70, 24), room(60, 28), room(54, 44), room(46, 51), room(26, 51)}),
             {11, 11, 11, 11, 13}, glass)
        .depth(4);
    d.part();
    d.stroke({room(25.6, 49.6), room(25.6, 52.4)}, {13, 13}, glass).depth(4);
    d.stroke(curve({room(74, 28), room(100, 26.6), room(130, 26.6)}), {4, 6, 3}, cream)
        .detail()
        .see_through(0.8);
}

// Both sides shift 1.6 to the right at half height, so the sail looks filled from the left. With
// 98, 33, 43 and 9 the top runs from 89 to 107, the middle from 90.6 to 108.6 and the foot from 90
// to 106.
void sail(Drawing& d, double x, double top, double bottom, double wide) {
    const double middle = (top + bottom) / 2;
    d.part();
    d.polygon(curve({room(x - wide, top), room(x, top + 0.8), room(x + wide, top),
                     room(x + wide + 1.6, middle), room(x + wide - 1, bottom), room(x, bottom - 1),
                     room(x - wide + 1, bottom), room(x - wide + 1.6, middle), room(x - wide, top)}),
              cloth, 4)
        .depth(8);
    d.circle(room(x, middle), 28, mix(honey, haze, 0.35)).detail();
    d.polygon(room({{x - 1, middle - 1.4}, {x, middle - 3.4}, {x + 1, middle - 1.4}}), mix(leaf, haze, 0.3),
              2)
        .detail();
}

// The weather is always fine in there.
void inside(Drawing& d, const Moment&) {
    d.outline = 0;
    // These points follow the glass in bottle(): the top lies at 24.6, just below the stroke at
    // 24. A change to one shape needs the same change in the other.
    const Shape& air = d.polygon(room({{26, 51},
                                       {47, 51},
                                       {56.6, 43},
                                       {61.6, 29.4},
                                       {71, 24.6},
                                       {162.6, 24.6},
                                       {168.4, 33},
                                       {168.4, 65},
                                       {50, 65},
                                       {50, 60},
                                       {26, 60}}),
                                 rgb(252, 222, 176), 30)
                           .fade(rgb(150, 214, 220));
    d.circle(room(146, 36), 60, rgb(255, 240, 196)).detail().on(air);
    for (int i = 0; i < 24; ++i)
        d.ellipse(room(50 + 5 * i, 62.6), 46, 26, i % 2 ? rgb(92, 166, 190) : rgb(76, 148, 178))
            .detail()
            .on(air);
    // sail() sets no outline of its own and draws with the one left here.
    d.outline = 1.6;
    d.part();
    // Starts at 52, a cell above the foot of the hull in ship(), so the two pictures overlap.
    d.polygon(room({{80, 52}, {140, 52}, {138, 65}, {84, 65}}), mix(shaded(plank, 0.45), haze, 0.15), 6)
        .flat();
    // The sails cover 89 to 108.6 and 117 to 140.6, which leaves room for the mast at 112 to 114
    // in ship().
    sail(d, 98, 33, 43, 9);
    sail(d, 128, 31, 46, 11);
}

void stopper(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, tan, 4).depth(7);
    for (int i = 0; i < 9; ++i) d.circle({m.width * scatter(i), m.height * scatter(i, 3)}, 3, cocoa).detail();
}

// In the hold of the ship in the bottle stands a bottle, with a ship in it.
void bottle_again(Drawing& d, const Moment& m) {
    constexpr InRoom hold{82, 40};
    constexpr Color dark = mix(shaded(plank, 0.45), night, 0.3);
    d.outline = 0;
    d.box(0, 0, m.width, m.height, dark);
    for (double y = 16; y < m.height; y += 32)
        d.line_to({0, y}, {m.width, y}, 1.4, shaded(plank, 0.35)).detail();
    const Shape& air =
        d.polygon(hold({{84, 50.6}, {100, 50.6}, {103, 46.6}, {103, 41.6}, {133, 41.6}, {133, 52}, {84, 52}}),
                  rgb(252, 222, 176))
            .fade(rgb(150, 214, 220));
    for (int i = 0; i < 16; ++i) d.ellipse(hold(103 + 2 * i, 52), 20, 10, rgb(76, 148, 178)).detail().on(air);
    d.outline = 2;
    d.part();
    // A band of glass: the points run along the outside to (134, 40) and come back along the
    // inside, 2 lower at the top, so the air below stays uncovered.
    d.polygon(hold({{86, 49.4},
                    {98, 49.4},
                    {100, 46},
                    {100, 42},
                    {102, 40},
                    {134, 40},
                    {134, 42},
                    {104, 42},
                    {103, 43},
                    {103, 47},
                    {100, 51},
                    {86, 51}}),
              glass, 6)
        .depth(5);
    for (const double x : {114.0, 120.0}) {
        d.part();
        d.line_to(hold(x, 49), hold(x, 43.6), 2.6, rail);
        d.polygon(hold({{x - 1.8, 44}, {x + 1.8, 44}, {x + 2.2, 47.6}, {x - 2.2, 47.6}}), cloth, 5).depth(4);
    }
    d.part();
    const Shape& hull =
        d.polygon(hold({{111.4, 49}, {122.6, 49}, {121.4, 52}, {112.6, 52}}), plank, 4).depth(6);
    d.line_to(hold(111, 49.3), hold(123, 49.3), 3, rail).detail().on(hull);
    d.part();  // and so on
    // The ship in here is 2 wide, the one round it 11.2 and the big one 64, so each is a little
    // over a sixth of the one that holds it.
    d.ellipse(hold(117, 50.8), 21, 8, glass).flat();
    d.polygon(hold({{116, 50.9}, {118, 50.9}, {117.6, 51.3}, {116.4, 51.3}}), plank).flat();
    d.line_to(hold(117, 50.9), hold(117, 50.5), 1, plank);
}

void anchor(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    d.box(0, 0, m.width, m.height, plank, 5).depth(6);
    d.part();
    d.stroke(curve({{8, 52}, {18, 82}, {middle, 92}, {m.width - 18, 82}, {m.width - 8, 52}}),
             {4, 8, 10, 8, 4}, steel)
        .depth(4);
    // The shank starts at 88, just above the hook's lowest point at 92, and ends at 22, where the
    // ring of radius 10 round 12 begins.
    d.line_to({middle, 88}, {middle, 22}, 7, steel).depth(4);
    d.line_to({middle - 20, 30}, {middle + 20, 30}, 5, rail).depth(3);
    d.part();
    d.circle({middle, 12}, 10, steel).depth(3);
    d.circle({middle, 12}, 4, night).flat();
}

void hull_piece(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, plank, 2).depth(6);
    for (const double y : {21.0, 43.0}) d.line_to({3, y}, {m.width - 3, y}, 1.4, shaded(plank, 0.4)).detail();
}

const Table<Motif> pictures{{"beach_hullpiece", hull_piece},    {"beach_bottleagain", bottle_again},
                            {"beach_anchor", anchor},           {"beach_shipbottle", bottle},
                            {"beach_shipbottleinside", inside}, {"beach_stopper", stopper}};

}  // namespace

}  // namespace art::half
