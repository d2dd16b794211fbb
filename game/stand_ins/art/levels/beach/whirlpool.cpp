/*
 * Draws a fall of water that runs to and fro in three rounds, and the moving and floating things
 * that belong to it. Each round is given by its upper edge in room cells, and a helper adds the
 * thickness, the streaks and the foam; breakers stand at two of the outer ends. The swirl and the
 * spout take their movement from the beat of the moment alone and keep nothing between frames. The
 * other pictures are fixed shapes, but for one that bobs.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// It takes whoever comes down, round after round. In the escape it spits him out again.
namespace art::half {

namespace {

constexpr Color deep = rgb(30, 92, 140), water = rgb(52, 140, 190), foam = rgb(236, 250, 250);
constexpr InRoom room{32, 20};

// One round of it, as seen from the side
void round(Drawing& d, const std::vector<Point>& way, double thick) {
    // The way must hold at least one point and run from left to right, because the foam below
    // walks it by x.
    std::vector<Point> edge = way, below;
    // Back along the same points, lowered by the thickness, which closes the outline: {32, 24},
    // {40, 24} goes on with {40, 27.7}, {32, 27.7}. The test comes before the step, so the
    // unsigned i ends after 0.
    for (std::size_t i = way.size(); i-- > 0;) edge.push_back(way[i] + Point{0, thick});
    d.part();
    const Shape& body = d.polygon(room(edge), water, 6).depth(14);
    for (const double down : {1.2, 2.2}) {
        below.clear();
        for (const Point& point : way) below.push_back(point + Point{0, down});
        d.stroke(room(below), std::vector<double>(way.size(), 4), lit(water, 0.3)).detail().on(body);
    }
    d.stroke(room(way), std::vector<double>(way.size(), 7), foam).detail();
    // Finds the stretch under x and puts foam on it. The left end counts and the right one does
    // not, so a corner gets one circle, not two, and an upright stretch is passed over before its
    // width could divide by nought. At x = 43.5 in the first round the share is 3.5 / 24, which
    // gives y = 25.75.
    for (double x = way.front().x; x < way.back().x; x += 2.3)
        for (std::size_t i = 1; i < way.size(); ++i)
            if (x >= way[i - 1].x && x < way[i].x)
                d.circle(room(x, blend(way[i - 1], way[i], (x - way[i - 1].x) / (way[i].x - way[i - 1].x)).y +
                                     0.2),
                         5 + 5 * scatter(int(x * 3)), foam)
                    .detail();
}

// It throws everybody back.
void breaker(Drawing& d, Point foot, double high, double side) {
    // Measures from the foot of the wave, upwards in shares of its height and sideways in cells; a
    // side of -1 mirrors it. For the one at {152, 50}, ten high, (6, 0.74) becomes {146, 42.6}.
    auto at_wave = [&](double x, double y) { return room(foot.x + x * side, foot.y - y * high); };
    d.part();
    d.polygon(curve({at_wave(0, 0), at_wave(3, 0), at_wave(1.4, 0.35), at_wave(1.5, 0.65), at_wave(3.4, 0.86),
                     at_wave(6, 0.74), at_wave(4.6, 1.04), at_wave(2, 1.14), at_wave(0, 1.05)}),
              water, 4)
        .depth(12);
    for (const Point& drop :
         {Point{6, 0.74}, Point{5.2, 0.9}, Point{3.6, 1.08}, Point{1.8, 1.15}, Point{3.2, 0}})
        d.circle(at_wave(drop.x, drop.y), 13, foam).detail();
}

void whirlpool(Drawing& d, const Moment&) {
    round(d, {{32, 24}, {40, 24}, {64, 36}, {100, 36}, {112, 42}, {130, 42}}, 3.7);
    // This round falls to the left, from 50 to 62, yet is listed from its low end, as the points
    // must go left to right.
    round(d, {{60, 62}, {96, 62}, {120, 50}, {152, 50}}, 3.7);
    round(d, {{36, 70}, {64, 70}, {84, 80}, {104, 80}}, 3.7);
    breaker(d, {152, 50}, 10, -1);
    breaker(d, {36, 70}, 14, 1);
    d.part();  // somebody has the same idea as the player
    footing(d, room({{91.4, 80}, {91.8, 77}, {95.2, 77}, {95.4, 80}}), slate, 8).depth(8);
    d.part();  // and a chest that nobody has found yet
    room.box(d, 118, 95, 122, 98, cocoa, 8).depth(8);
    room.box(d, 118, 95.9, 122, 96.4, honey, 1).detail();
    room.box(d, 119.6, 95.7, 120.4, 97, honey, 2).detail();
    d.part();
    footing(d, room({{76.5, 91}, {90.5, 91}, {89.3, 97}, {77.7, 97}}), bark, 10).depth(12);
    for (const double x : {79.0, 83.0, 87.0}) d.circle(room(x, 93.6), 10, night).flat();
}

// Where all of it goes, seen from above and from the side at once
void swirl(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    d.box(0, 0, m.width, m.height, mix(water, ice, 0.25)).fade(mix(deep, ink, 0.2));
    constexpr int rings = 11;
    for (int ring = 0; ring < rings; ++ring) {
        // When the beat has grown by one, a ring stands where the next one stood, so the rings
        // seem to sink without a jump. Halfway down the width is 0.62 - 0.56 * 0.71 = 0.22 of the
        // picture and the height 42.
        const double down = (ring + m.beat) / rings, wide = m.width * (0.62 - 0.56 * std::sqrt(down)),
                     high = 64 - 44 * down;
        const Point middle{m.width * (0.5 + 0.05 * std::sin(down * 7)), m.height * down * 1.02};
        d.ellipse(middle, wide, high, mix(lit(water, 0.55), deep, down * 0.7)).see_through(0.8);
        // A smaller, lower ellipse leaves the rim of the first one showing. Near the bottom little
        // more than 0.06 of the width is left, so the 6 taken off here need a picture at least 100
        // wide.
        d.ellipse(middle + Point{0, 5}, wide - 6, high - 2,
                  mix(water, mix(deep, ink, 0.4), 0.15 + 0.85 * down));
    }
}

// What comes up in the escape, and what lies over it until then
void spout(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    constexpr double top = 9;
    d.box(0, top, m.width, m.height, mix(water, ice, 0.5));
    for (int i = 0; i < 60; ++i) {
        // Climbs from the bottom to 31 and starts again: a scatter of 0.7 with a beat of 0.5 makes
        // 1.2, of which 0.2 counts. The 22 held back is the height of the bubble, which keeps it
        // under the surface.
        const double y = m.height - (m.height - top - 22) * std::fmod(scatter(i) + m.beat, 1.0);
        d.ellipse({m.width * scatter(i, 3), y}, 5 + 6 * scatter(i, 5), 22, foam).see_through(0.7);
    }
    for (int i = 0; i <= 6; ++i) d.circle({m.width * i / 6, top + 2 * m.wave(1, i * 0.4)}, 7, foam);
}

void spout_lid(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    d.box(0, 0, m.width, m.height, rgb(36, 80, 108));
}

void buoy(Drawing& d, const Moment& m) {
    d.outline = 2;
    const double x = m.width / 2;
    d.part();
    d.polygon({{x - 32, 48}, {x + 32, 48}, {x + 32, 150}, {x - 32, 150}}, red, 5).depth(10);
    d.box(x - 31, 80, x + 31, 108, cream).detail();
    d.part();
    d.ellipse({x, 154}, 46, 16, brick).depth(6);
    for (const double side : {-1.0, 1.0}) d.line_to({x + side * 20, 48}, {x + side * 7, 16}, 3, slate);
    d.part();
    d.circle({x, 34}, 11, honey).depth(4);
    d.circle({x, 11}, 8, lemon).flat();
}

// He has been going round since Monday.
void jetski(Drawing& d, const Moment& m) {
    const double bob = 3 * m.wave();
    // Set before the first shape, so that machine and rider rise and sink together.
    d.place = d.place.at({0, bob});
    d.part();
    d.polygon({{14, 84}, {60, 74}, {120, 76}, {192, 66}, {168, 106}, {40, 108}}, mix(lemon, ice, 0.25), 8)
        .depth(8);
    d.line_to({28, 96}, {172, 88}, 3, red).detail();
    d.line_to({124, 74}, {138, 48}, 4, slate);
    d.part();
    d.stroke({{78, 72}, {84, 38}}, {15, 13}, mix(skin, ice, 0.2)).depth(6);
    d.stroke({{86, 42}, {112, 54}, {136, 50}}, {5}, mix(skin, ice, 0.2));
    d.stroke({{78, 74}, {104, 76}, {108, 92}}, {9, 8, 6}, teal).depth(4);
    d.part();
    d.circle({88, 18}, 14, mix(skin, ice, 0.2)).depth(5);
    d.box(86, 12, 104, 18, ink, 2).detail();
    d.stroke({{76, 10}, {86, 4}, {98, 6}}, {5}, bark).flat();
}

void water_piece(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, water, 2).depth(6);
    d.box(0, 0, m.width, 9, foam, 3).detail();
}

const Table<Motif> pictures{{"beach_whirlpool", whirlpool},    {"beach_whirlpoolswirl", swirl},
                            {"beach_waterspout", spout},       {"beach_waterspoutlid", spout_lid},
                            {"beach_waterpiece", water_piece}, {"beach_buoy", buoy},
                            {"beach_jetski", jetski}};

}  // namespace

}  // namespace art::half
