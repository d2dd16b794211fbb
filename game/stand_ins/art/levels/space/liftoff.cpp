/*
 * Paints a rocket in two pictures, the walls with the night behind them and the cabin between
 * them. Both get their outline from one table of steps through side(), and the right half is the
 * left one mirrored, so a change to the table moves the walls and the cabin together. They also
 * share one InRoom, which keeps them in the same place.
 */
#include <cmath>
#include <iterator>

#include "game/stand_ins/art/ground.h"

// The largest rocket of all is never launched: it is flown through, from its engines up to its nose.
namespace art {

namespace {

using half::InRoom;

constexpr InRoom in{0, 11};
constexpr double wide = 36, nose = 12, foot = 88;
constexpr Color paint = rgb(238, 236, 246), outside = rgb(24, 18, 52), melted = rgb(250, 196, 80);

// Where its left wall is, from the nose down
struct Step {
    double from, wall;
};
// Has to be in order from top to bottom, and the first row has to be equal to nose, since the
// outlines are closed along that row. From step to step the wall moves out by one column.
constexpr Step steps[] = {{12, 13}, {22, 12}, {26, 11}, {30, 10}, {34, 9}, {38, 8},
                          {42, 7},  {45, 6},  {49, 5},  {53, 4},  {58, 3}, {62, 2}};

std::vector<Point> side(double out) {
    std::vector<Point> line;
    for (const Step& step : steps) {
        // Goes straight down to the new row before stepping sideways, which makes stairs instead
        // of a slope: (13, 12), (13, 22), (12, 22) and so on. The last x has out taken off
        // already.
        if (!line.empty()) line.push_back({line.back().x, step.from});
        line.push_back({step.wall - out, step.from});
    }
    line.push_back({steps[std::size(steps) - 1].wall - out, foot});
    return line;
}

std::vector<Point> mirrored(std::vector<Point> line) {
    // The parameter is a copy, so the caller keeps its left side. Column 13 becomes 23, and 2
    // becomes 34.
    for (Point& each : line) each.x = wide - each.x;
    return line;
}

// A wall of the room: the night outside, and a strip of painted steel along the springs
void wall(Drawing& d, bool right) {
    // Everything below is written for the left wall and passes through here, even a single star,
    // which goes in as a list of one.
    const auto place = [&](const std::vector<Point>& line) { return in(right ? mirrored(line) : line); };
    std::vector<Point> night = side(0);
    night.push_back({-2, foot});
    night.push_back({-2, nose});
    d.part();
    const Shape& sky = d.polygon(place(night), outside).detail();
    // Adding right to the second number gives each side its own stars. Many fall beyond the wall,
    // and on(sky) removes them.
    for (int i = 0; i < 40; ++i)
        d.circle(place({{scatter(i, right) * 12, nose + scatter(i, 2 + right) * 50}})[0], 1 + scatter(i, 4),
                 cream)
            .detail()
            .on(sky);
    // The strip goes down one line and back up the other. Its width of 1.8 must stay above the one
    // column of a step, or it would break apart at each ledge.
    std::vector<Point> steel = side(0), outer = side(1.8);
    steel.insert(steel.end(), outer.rbegin(), outer.rend());
    d.part();
    const Shape& strip = d.polygon(place(steel), paint).depth(4);
    for (double y = 14; y < foot; y += 9)
        d.polygon(place({{-2, y}, {14, y}, {14, y + 2.6}, {-2, y + 2.6}}), red).detail().on(strip);
    // Whoever gets off up here walks on this, not on the night
    d.part();
    d.polygon(place({{-2, nose}, {steps[0].wall, nose}, {steps[0].wall, nose + 0.6}, {-2, nose + 0.6}}),
              slate)
        .depth(3);
}

void hull(Drawing& d, const Moment&) {
    wall(d, false);
    wall(d, true);
}

// Cheese for fuel, somebody who isn't strapped in, and a pilot who is a mouse
void inside(Drawing& d, const Moment& m) {
    std::vector<Point> room = side(0), right = mirrored(room);
    // The right side is added from the bottom up, so that the outline goes around the room and
    // doesn't cross itself.
    room.insert(room.end(), right.rbegin(), right.rend());
    const Shape& cabin = d.polygon(in(room), rgb(92, 76, 128)).detail();
    for (double y = 18; y < 64; y += 6)
        d.line_to(in(0, y), in(wide, y), 2, rgb(76, 62, 110)).detail().on(cabin);
    std::vector<Point> surface{{0, foot}};
    // Thirteen points, three columns apart, reach exactly from 0 to 36. Four of them make one
    // wave, so three waves fit in, and a full beat moves them on by one.
    for (int i = 0; i <= 12; ++i)
        surface.push_back({i * 3.0, 66 + 0.7 * std::sin((m.beat + i * 0.25) * 2 * pi)});
    surface.push_back({wide, foot});
    d.polygon(in(surface), shaded(melted, 0.15)).detail().on(cabin);
    for (int i = 0; i < 14; ++i) {
        const double rise = std::fmod(scatter(i) + m.beat, 1.0);
        // The middle of a bubble rises from row 87 to 67, which stays below the surface even where
        // that dips to 66.7.
        d.circle(in(4 + scatter(i, 1) * 28, 87 - rise * 20), 8 + scatter(i, 2) * 14, melted)
            .detail()
            .on(cabin);
    }
    const Point man = in(18, 45.4 + 0.6 * m.wave());
    d.part();
    d.place = Placement().at(man).turned(24);
    for (const double limb : {-1.0, 1.0}) {
        d.line_to({limb * 26, 14}, {limb * 76, -10 - limb * 20}, 13, shaded(paint, 0.08)).depth(4);
        d.line_to({limb * 14, 50}, {limb * 34, 100}, 15, shaded(paint, 0.08)).depth(4);
    }
    d.box(-34, -6, 34, 62, shaded(paint, 0.08), 16).depth(8);
    d.circle({0, -34}, 44, shaded(paint, 0.08)).depth(8);
    d.ellipse({4, -34}, 32, 28, sky).flat();
    d.circle({4, -30}, 22, skin).detail();
    for (const double eye : {-5.0, 13.0}) d.circle({eye, -34}, 3.4, ink).detail();
    d.ellipse({5, -20}, 6, 5, brick).detail();
    // The man was drawn around his own middle and turned. The pilot uses room coordinates again,
    // so the placement has to go first.
    d.place = {};
    d.part();
    in.box(d, 14, 20.4, 22, 21.4, slate, 2).flat();
    d.blob(in({{16, 20.6}, {16.4, 17.6}, {19.6, 17.6}, {20, 20.6}}), smoke).depth(4);
    for (const double ear : {16.4, 19.6}) d.circle(in(ear, 17), 12, rose).flat();
    for (const double eye : {17.4, 18.8}) d.circle(in(eye, 18.6), 3, ink).detail();
}

const Table<Motif> pictures{{"spaceliftoff_hull", hull}, {"spaceliftoff_inside", inside}};

}  // namespace

}  // namespace art
