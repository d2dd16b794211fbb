/*
 * Paints each gadget from a Drawing and a Moment, and keeps nothing from one call to the next. The
 * Moment gives the size, the state asked for with says, progress for a single action, and beat and
 * wave for motion that goes on at rest. Shapes are added from back to front, so the order of calls
 * decides what covers what. A Shape& that a call returns is often used again after more shapes
 * were added, so Drawing must keep such references valid. The table at the end ties names to
 * functions and gives a fixed size to those that need it.
 */
#include "game/stand_ins/art/motif.h"

// What moves players: springs, pads, tubes, balloons, platforms, wind and water. Each shows where it sends
// them.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// way must have length 1, because it is scaled by size to get the corners, and side is way turned
// by a quarter. With middle {50, 12}, way {0, -1} and size 10, the tip is at {50, 2}, the wings
// are at x = 42 and 58 with y = 14, and the tail ends at y = 22.
void arrow(Drawing& d, Point middle, Point way, double size, Color color) {
    const Point side{-way.y, way.x};
    d.polygon({middle + way * size, middle + side * size * 0.8 - way * size * 0.2,
               middle - way * size * 0.2 + side * size * 0.3, middle - way * size + side * size * 0.3,
               middle - way * size - side * size * 0.3, middle - way * size * 0.2 - side * size * 0.3,
               middle - side * size * 0.8 - way * size * 0.2},
              color, 0.6);
}

void spring(Drawing& d, const Moment& m) {
    // Sprung: it shoots out and trembles until it is calm again.
    bool going = m.says("active") || m.says("bounce");
    // A swing that dies away: it starts at 1, and turns negative whenever the cosine does, which
    // pulls the plate below its place of rest.
    double out = going ? std::exp(-m.progress * 3.5) * std::cos(m.progress * 22) : 0.03 * m.wave();
    // At rest the plate is at about 0.42 of the height; at the start of a bounce out is 1 and
    // lifts it to 0.08.
    double w = m.width, h = m.height, top = h * (0.42 - 0.34 * out);
    // Keeps the plate inside the picture and above the base. std::clamp needs its bounds in order,
    // so the height must be at least 17.
    top = std::clamp(top, 5.0, h - 12);
    std::vector<Point> coil;
    // The coil climbs from h - 7 to top + 6, just under the plate, so it stretches with it. It is
    // drawn first, and the base covers its lower end.
    for (int i = 0; i <= 6; ++i) coil.push_back({w * (i % 2 ? 0.72 : 0.28), h - 7 + (top - h + 13) * i / 6});
    d.stroke(coil, {2}, smoke).depth(1);
    d.part();
    d.box(w * 0.12, h - 8, w * 0.88, h + 4, slate, 2);
    d.part();
    d.box(w * 0.06, top - 4, w * 0.94, top + 5, m.says("super") ? orchid : red, 4);
    d.line_to({w * 0.2, top - 1.5}, {w * 0.8, top - 1.5}, 0.9, cream).detail();
}

void bouncer(Drawing& d, const Moment& m) {
    double dent =
        m.says("bounce") ? std::exp(-m.progress * 3) * std::cos(m.progress * 16) * 0.28 : 0.02 * m.wave();
    double w = m.width, h = m.height;
    d.stroke({{w / 2, h * 0.55}, {w / 2, h + 2}}, {w * 0.13, w * 0.18}, cream);
    d.part();
    // The cap only sinks: upward swings of dent are cut off. A bounce starts at 0.28, which puts
    // top at 0.36 of the height instead of 0.08. The rim stays where it is, so the cap flattens
    // rather than moves.
    double top = h * (0.08 + std::max(0.0, dent));
    const Shape& cap = d.blob({{4, h * 0.62},
                               {w * 0.12, h * 0.28 + top * 0.5},
                               {w / 2, top + 3},
                               {w * 0.88, h * 0.28 + top * 0.5},
                               {w - 4, h * 0.62},
                               {w / 2, h * 0.7}},
                              orchid)
                           .depth(h * 0.12);
    for (Point spot : {Point{0.25, 0.42}, Point{0.52, 0.26}, Point{0.78, 0.46}})
        d.ellipse({w * spot.x, h * spot.y + top * 0.4}, w * 0.08, h * 0.07, cream).flat().on(cap);
}

void dash_pad(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    const Shape& plate = d.box(3, h * 0.35, w - 3, h + 4, slate, 4);
    // Starting at -1 puts one mark to the left of the plate, ready to slide in while the others
    // move right. For that one i % 2 is -1, which still counts as true.
    for (int i = -1; i < 4; ++i) {
        double x = w * (i + std::fmod(m.beat * 2, 1.0)) / 3.2;
        d.polygon({{x, h * 0.42},
                   {x + w * 0.1, h * 0.42},
                   {x + w * 0.22, h * 0.7},
                   {x + w * 0.1, h},
                   {x, h},
                   {x + w * 0.12, h * 0.7}},
                  m.says("ghost") ? (i % 2 ? white : ice)
                  : i % 2         ? lemon
                                  : orange)
            .flat()
            .on(plate);
    }
}

void slope_ramp(Drawing& d, const Moment& m) {
    d.polygon({{3, m.height + 4}, {m.width - 3, 4}, {m.width - 3, m.height + 4}}, honey, 1).depth(5);
}

void lift(Drawing& d, const Moment& m) {
    // The deck takes half the height, but 14 at most, so tall platforms have a thin deck and room
    // for the wheel.
    double w = m.width, h = m.height, deck = std::min(h * 0.5, 14.0);
    d.box(3, 3, w - 3, deck, honey, 3);
    for (double x = 12; x < w - 8; x += 16) d.line_to({x, 5}, {x - 4, deck - 2}, 1.3, ink).detail();
    // Low platforms are only a deck. At a height of 20 the wheel's radius is just 2, and at 16 it
    // would be 0.
    if (h < 20) return;
    d.part();
    d.circle({w / 2, deck + 5}, std::min(h - deck - 8, 9.0), steel);
    // The spoke looks the same after half a turn, so 180 degrees for each beat brings it round
    // without a jump.
    d.line_to(Point{w / 2, deck + 5} - towards(m.beat * 180) * 6,
              Point{w / 2, deck + 5} + towards(m.beat * 180) * 6, 1.1, ink)
        .detail();
}

void rail(Drawing& d, const Moment& m) {
    double w = m.width, top = std::max(3.0, m.height * 0.12);
    // The marks run the way the rail carries.
    double way = m.says("left") ? -1 : 1;
    const Shape& beam = d.box(-4, top, w + 4, top + 9, slate).flat();
    // The marks move by one gap of 16 in a beat, so a whole beat looks like none. A width of 64
    // gives i from -1 to 5, which covers both ends whether they run left or right.
    for (int i = -1; i < int(w / 16) + 2; ++i) {
        double x = 16 * (i + way * m.beat), tip = 4 * way;
        d.stroke({{x, top}, {x + tip, top + 4.5}, {x, top + 9}}, {1.5}, lemon).flat().on(beam);
    }
}

void water(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    // Half see-through: whoever swims in it must be seen.
    d.outline = 0;
    // The two bottom corners come first, so that they can be taken off again once the body is
    // drawn.
    std::vector<Point> surface{{w + 8, h + 8}, {-8, h + 8}};
    bool sauce = m.says("sauce") || m.says("lava");
    for (int i = -1; i <= 17; ++i)
        surface.push_back({w * i / 16, 4 + 1.8 * std::sin((i / 8.0 + m.beat) * 2 * pi)});
    Color deep_color = sauce ? red : sea, top = sauce ? orange : sky;
    // Fades from the surface colour to the deep one. The sauce is nearly solid at 0.95, and its
    // bubbles are put on this body further down.
    const Shape& body = d.polygon(surface, top).fade(deep_color).detail().see_through(sauce ? 0.95 : 0.6);
    // What is left is the line of the waves alone. Without this the bright stroke would also run
    // along the bottom.
    surface.erase(surface.begin(), surface.begin() + 2);
    d.stroke(surface, {1.6}, sauce ? lemon : cream).detail();
    if (sauce)
        for (int i = 0; i < 3; ++i)
            d.circle({w * (0.2 + 0.3 * i), h * (0.9 - 0.6 * std::fmod(m.beat + i * 0.4, 1.0))}, 2.4, honey)
                .detail()
                .on(body);
}

void fan(Drawing& d, const Moment& m) {
    // The smaller side sets the radius, so the wheel stays round and inside its box in a picture
    // that isn't square.
    double w = m.width, h = m.height, r = std::min(w, h) / 2 - 4;
    Point c{w / 2, h / 2};
    d.box(2, 2, w - 2, h - 2, slate, 5);
    d.part();
    d.circle(c, r * 0.92, night).flat();
    // Four blades are 90 degrees apart, so turning by 90 in a beat puts each one where the next
    // was. The red hub comes last and covers the place where they meet.
    for (int i = 0; i < 4; ++i)
        d.stroke({c, c + towards(i * 90 + m.beat * 90) * r * 0.8}, {r * 0.1, r * 0.24}, smoke).flat();
    d.circle(c, r * 0.18, red).flat();
}

void machine(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    d.box(4, h * 0.16, w - 4, h + 4, slate, 5).depth(w * 0.08);
    d.part();
    d.box(w * 0.2, h * 0.28, w * 0.8, h * 0.6, teal, 4).fade(sky).flat();
    // One light at a time: a beat of 0.5 gives int(1.5) = 1, the middle one.
    for (int i = 0; i < 3; ++i)
        d.circle({w * (0.3 + 0.2 * i), h * 0.78}, w * 0.055, (int(m.beat * 3) == i) ? lemon : brick).flat();
    d.line_to({w / 2, h * 0.16}, {w / 2, 8}, 1.4, steel);
    d.circle({w / 2, 7}, 3.4, m.wave() > 0 ? red : brick);
}

// Tubes are turned and mirrored, and meet each other: both sides are in the shade, and the light is in the
// middle.
constexpr double tube_wall = 0.14;  // of its picture, from the side to the tube

// Adds the same shading to any straight piece of tube. From 14 to 86, size is 6: dark lines at 20
// and 80, and a light one at 50 that is 3 thick. pipe_bend works out the same measures for itself,
// so change both together.
void tube_shade(Drawing& d, double from, double to, double top, double bottom, const Shape& on) {
    const double size = (bottom - top) / 12;
    for (const double y : {top + size, bottom - size})
        d.line_to({from, y}, {to, y}, size, shaded(teal)).detail().on(on);
    d.line_to({from, (top + bottom) / 2}, {to, (top + bottom) / 2}, size / 2, mint).detail().on(on);
}

// A fat pipe that opens to the right. The game turns it.
void tube(Drawing& d, const Moment& m) {
    // It swallows: a bulge runs through it.
    const double w = m.width, h = m.height,
                 gulp = m.progress < 0.999 ? std::sin(m.progress * pi) * h * 0.06 : 0;
    // gulp moves both sides outwards by the same amount. With a height of 100 and progress 0.5 it
    // is 6, so the tube spans 8 to 92 instead of 14 to 86.
    const double top = h * tube_wall - gulp, bottom = h * (1 - tube_wall) + gulp;
    // The box is drawn while the arguments are worked out, so it is already there when the shading
    // goes on it. It ends at 0.66 of the width, under the rim that starts at 0.62.
    tube_shade(d, -8, w * 0.66, top, bottom, d.box(-8, top, w * 0.66, bottom, teal, 3).flat());
    d.part();
    d.box(w * 0.62, h * 0.05 - gulp, w - 3, h * 0.95 + gulp, m.says("enter") ? orange : leaf, 5)
        .depth(h * 0.1);
    d.ellipse({w - 7, h / 2}, w * 0.06, h * 0.34, night).flat();
}

// Has the same top and bottom as a tube at rest, so that the two line up. It reaches 8 past both
// sides to close the seams with its neighbours.
void pipe(Drawing& d, const Moment& m) {
    const double w = m.width, top = m.height * tube_wall, bottom = m.height - top;
    tube_shade(d, -8, w + 8, top, bottom, d.box(-8, top, w + 8, bottom, teal).flat());
}

// From the left side to the top
void pipe_bend(Drawing& d, const Moment& m) {
    // Everything comes from the width, so the bend meets a straight pipe only if the pipe's height
    // equals this width. At 100 the dark lines have radii 20 and 80, as in tube_shade.
    const double w = m.width, wall = w * tube_wall, size = (w - 2 * wall) / 12;
    // A quarter circle around the top left corner, in eight steps of 11.25 degrees. The extra
    // points at both ends carry it 8 past the left and the top side.
    const auto arc = [&](double radius) {
        std::vector<Point> points{{-8, radius}};
        for (int i = 0; i <= 8; ++i) points.push_back(towards(i * 11.25) * radius);
        points.push_back({radius, -8});
        return points;
    };
    const Shape& tube = d.stroke(arc(w / 2), {w / 2 - wall}, teal).flat();
    for (const double radius : {wall + size, w - wall - size})
        d.stroke(arc(radius), {size}, shaded(teal)).detail().on(tube);
    d.stroke(arc(w / 2), {size / 2}, mint).detail().on(tube);
}

// Works like spring, turned to the right: the plate rests at 0.62 of the width and jumps towards
// 0.96, but no further than w - 5. The width must be at least 19 to keep the bounds of the clamp
// in order.
void side_spring(Drawing& d, const Moment& m) {
    const bool going = m.says("bounce");
    const double out = going ? std::exp(-m.progress * 3.5) * std::cos(m.progress * 22) : 0.05 * m.wave();
    const double w = m.width, h = m.height, front = std::clamp(w * (0.62 + 0.34 * out), 14.0, w - 5);
    std::vector<Point> coil;
    for (int i = 0; i <= 6; ++i) coil.push_back({6 + (front - 6) * i / 6, h * (i % 2 ? 0.76 : 0.24)});
    d.stroke(coil, {2}, smoke).depth(1);
    d.part();
    d.box(-4, 3, 7, h - 3, slate, 2);
    d.part();
    d.box(front - 5, 4, front + 4, h - 4, orchid, 4);
    for (double y : {0.3, 0.5, 0.7}) d.line_to({front - 2, h * y - 3}, {front + 1, h * y}, 1, cream).detail();
}

// Hangs upside down, so it is drawn standing.
void bottle(Drawing& d, const Moment& m) {
    // Runs from 1 down to 0, so the cork is highest at once, 14 above its place, and then sinks
    // back. At 0 the loop below draws no bubbles.
    const double fizz = m.says("activate") ? 1 - m.progress : 0;
    d.blob({{30, 96}, {28, 62}, {42, 46}, {42, 30}, {58, 30}, {58, 46}, {72, 62}, {70, 96}}, leaf).depth(10);
    d.box(32, 66, 68, 84, cream, 2).flat();
    arrow(d, {50, 75}, {0, -1}, 7, red);
    d.part();
    d.box(40, 22 - fizz * 14, 60, 32 - fizz * 14, honey, 2);
    for (int i = 0; i < 4 && fizz > 0; ++i)
        d.circle({40.0 + 7 * i, 20 - 12 * fizz * (i % 2 + 1)}, 3, ice).flat();
}

void tomato(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Goes by the frame, not by a state: frame 0 is calm. The skin uses only the downward part of
    // the dent, while the shine and the leaves follow its upward swings too.
    const double dent = m.frame > 0 ? std::exp(-m.progress * 3) * std::cos(m.progress * 14) * h * 0.22 : 0;
    const Shape& skin = d.box(2, 5 + std::max(dent, 0.0), w - 2, h - 1, red, w * 0.24).depth(w * 0.14);
    d.ellipse({w * 0.26, h * 0.36 + dent}, w * 0.08, h * 0.12, rose, 30).detail().on(skin);
    for (double x : {0.38, 0.62}) d.ellipse({w * x, h * 0.58}, w * 0.05, h * 0.09, ink).detail();
    d.stroke(curve({{w * 0.4, h * 0.76}, {w * 0.5, h * 0.82}, {w * 0.6, h * 0.76}}), {1.4}, ink).detail();
    d.part();
    for (int i = -2; i <= 2; ++i)
        d.stroke({{w / 2, 7 + dent}, {w * (0.5 + 0.13 * i), 4 + dent + 3 * std::abs(i)}}, {3, 1.4}, leaf)
            .flat();
}

void plank(Drawing& d, const Moment& m) {
    const double w = m.width;
    // The springs come before the plank, which covers their upper ends at y = 12.
    for (double x : {0.2, 0.8}) {
        d.stroke({{w * x - 6, 12}, {w * x + 6, 17}, {w * x - 6, 22}, {w * x + 6, 27}}, {1.8}, smoke).depth(1);
        d.part();
    }
    d.box(2, 3, w - 2, 12, orchid, 5);
    d.line_to({w * 0.1, 6}, {w * 0.9, 6}, 1, cream).detail();
}

// Cracked all over: one sees that it won't last.
void crumbling(Drawing& d, const Moment& m) {
    const double w = m.width;
    d.polygon({{3, 3}, {w - 3, 3}, {w - 8, 15}, {w * 0.66, 13}, {w * 0.52, 20}, {w * 0.3, 13}, {9, 16}}, tan,
              2)
        .depth(4);
    // The cracks end at y = 12, inside the thinnest place of the plank, where the underside is at
    // 13.
    for (double x : {0.22, 0.5, 0.76})
        d.stroke({{w * x, 3}, {w * x + 4, 8}, {w * x - 1, 12}}, {0.9}, bark).detail();
}

void balloon(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, sway = 2 * m.wave(), size = w * 0.4;
    const bool held = m.says("grabbable");
    // The balloon leans one way by sway while the middle of its string leans the other way. The
    // lower end of the string stays at the centre, so the whole seems to hang from a fixed point.
    const Point middle{w / 2 + sway, size + 5};
    d.stroke(curve({middle + Point{0, size}, {w / 2 - sway, h * 0.84}, {w / 2, h - 3}}), {0.9}, cream).flat();
    if (held) d.stroke(curve({{w / 2 - 9, h - 12}, {w / 2, h - 5}, {w / 2 + 9, h - 12}}), {2.4}, honey);
    d.part();
    d.polygon({middle + Point{-4, size + 5}, middle + Point{0, size - 3}, middle + Point{4, size + 5}},
              held ? sea : brick);
    d.ellipse(middle, size, size * 1.06, held ? sky : red).depth(size * 0.3);
    d.ellipse(middle + Point{-size * 0.4, -size * 0.42}, size * 0.16, size * 0.26, white, 35).detail();
}

void trash_can(Drawing& d, const Moment& m) {
    const bool flings = m.says("fling");
    // rattle shifts the upper edge and the lid, but not the foot, so the can rocks where it
    // stands. The lid rises by up to 10 as the fling goes on.
    const double rattle = flings ? 3 * m.wave(3) : 0, lid = flings ? 10 * m.progress : 0;
    const Shape& can =
        d.polygon({{26 + rattle, 56}, {74 + rattle, 56}, {70, 97}, {30, 97}}, steel, 2).depth(10);
    for (double x : {40.0, 50.0, 60.0}) d.line_to({x + rattle, 60}, {x, 94}, 1.2, slate).flat().on(can);
    d.part();
    d.box(22 + rattle, 48 - lid, 78 + rattle, 57 - lid, smoke, 4);
    d.box(43 + rattle, 43 - lid, 57 + rattle, 49 - lid, slate, 2);
}

void lid(Drawing& d, const Moment& m) {
    d.ellipse({m.width / 2, m.height / 2}, m.width * 0.44, m.height * 0.2, smoke, 20).depth(3);
    d.ellipse({m.width / 2, m.height / 2 - 3}, 4, 2, slate, 20).flat();
}

// The blade sticks out of the ground.
void chainsaw(Drawing& d, const Moment& m) {
    std::vector<Point> teeth;
    // Long and short points take turns, 18 degrees apart, which makes ten teeth. One tooth takes
    // 36 degrees, so a beat moves the blade on by exactly one.
    for (int i = 0; i < 20; ++i)
        teeth.push_back(Point{50, 94} + towards(i * 18 - m.beat * 36) * (i % 2 ? 22 : 29));
    d.polygon(teeth, smoke);
    d.circle({50, 94}, 10, red).flat();
    d.part();
    d.box(16, 90, 84, 100, slate, 3);
}

void small_grave(Drawing& d, const Moment& m) {
    d.box(34, 58, 66, 110, steel, 14).depth(8);
    d.line_to({50, 66}, {50, 84}, 2, slate).detail();
    d.line_to({43, 72}, {57, 72}, 2, slate).detail();
    d.part();
    // The mound comes last, to hide the foot of the stone, and its top breathes by the wave.
    d.blob({{18, 98}, {26, 88}, {50, 85 + m.wave()}, {74, 88}, {82, 98}}, cocoa).depth(4);
}

// A rope to hold on to, with the arrow of a lift
void rising_hook(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.line_to({w / 2, 16}, {w / 2, h * 0.62}, 1.6, tan).flat();
    d.part();
    d.stroke(curve({{w / 2, h * 0.58}, {w / 2 + 9, h * 0.72}, {w / 2, h * 0.88}, {w / 2 - 9, h * 0.76}}), {3},
             steel);
    d.part();
    // With size 10 the arrow reaches from y = 2 to 22 and covers the upper end of the rope at 16.
    arrow(d, {w / 2, 12}, {0, -1}, 10, honey);
}

// A plate on the ground, and light above it: up where one leaves, down where one arrives
void teleport_pad(Drawing& d, const Moment& m) {
    const bool arrival = m.says("machine");
    const Color light = arrival ? mint : orchid;
    // The outline is state of the drawing and holds for the shapes that follow. It is off for the
    // light and set again before the solid plate.
    d.outline = 0;
    d.polygon({{22, 86}, {28, 22}, {72, 22}, {78, 86}}, light).fade(light).detail().see_through(0.18);
    // Three rings follow each other a third of a beat apart. Their strength is 0 at both ends of
    // the way, which hides the jump when fmod starts one again.
    for (int i = 0; i < 3; ++i) {
        const double along = std::fmod(m.beat + i / 3.0, 1.0),
                     y = arrival ? 26 + 56 * along : 82 - 56 * along;
        d.ellipse({50, y}, 24 - 4 * std::abs(along - 0.5), 3, light)
            .detail()
            .see_through(0.8 * std::sin(along * pi));
    }
    d.outline = 2.2;
    d.part();
    d.box(16, 84, 84, 97, slate, 4);
    d.box(22, 82, 78, 88, light, 3);
}

void dispenser(Drawing& d, const Moment& m) {
    // Lifts the ball, its shine and its arrow together while the foot stays. In use it rises by 9
    // at half progress and is back at the end.
    const double hop = m.says("activate") ? std::sin(m.progress * pi) * 9 : 1.5 * m.wave();
    d.polygon({{24, 97}, {32, 74}, {68, 74}, {76, 97}}, grape, 3).depth(8);
    d.part();
    d.circle({50, 56 - hop}, 19, sky).fade(orchid).see_through(0.75);
    d.ellipse({43, 48 - hop}, 4, 6, white, 35).detail();
    arrow(d, {50, 57 - hop}, {0, -1}, 9, cream);
}

void current(Drawing& d, const Moment& m) {
    // The water must come first, since it would cover the marks. It also leaves the outline at 0
    // for them.
    water(d, m);
    // It runs to the right; the game mirrors it.
    const double w = m.width, h = m.height;
    for (int i = -1; i < 2; ++i) {
        // The marks are one width apart and move one width in a beat, so that each takes the place
        // of the next.
        const double x = w * (i + m.beat);
        d.stroke({{x + w * 0.2, h * 0.3}, {x + w * 0.6, h * 0.55}, {x + w * 0.2, h * 0.8}}, {2}, cream)
            .detail();
    }
}

void boat(Drawing& d, const Moment& m) {
    // The cheese boat has a lower deck, at a fifth of the height, and holes instead of the two
    // arrows, so it returns early.
    const double w = m.width, h = m.height, deck = m.says("cheese") ? h * 0.2 : 3;
    const Color hull = m.says("cheese") ? honey : red;
    d.polygon({{2, deck}, {w - 2, deck}, {w * 0.88, h - 2}, {w * 0.12, h - 2}}, hull, 4)
        .depth((h - deck) * 0.3);
    d.box(2, deck, w - 2, deck + 6, cream, 3).flat();
    if (m.says("cheese")) {
        for (double x : {0.3, 0.55, 0.74}) d.circle({w * x, h * 0.6}, h * 0.07, orange).flat();
        return;
    }
    arrow(d, {w * 0.4, deck + 16}, {-1, 0}, 6, cream);
    arrow(d, {w * 0.6, deck + 16}, {1, 0}, 6, cream);
}

void car(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, wheel = h * 0.2;
    const Color paint = m.says("dead") ? slate : teal;
    d.polygon({{w * 0.22, h * 0.45}, {w * 0.32, 4}, {w * 0.68, 4}, {w * 0.8, h * 0.45}}, ice, 4)
        .depth(h * 0.1);
    d.box(w * 0.49, 4, w * 0.53, h * 0.45, paint).flat();
    // Starts at 0.4 of the height, above the lower edge of the cabin at 0.45, so the body covers
    // that edge.
    d.box(3, h * 0.4, w - 3, h * 0.84, paint, 8).depth(h * 0.15);
    for (double x : {0.05, 0.95}) d.circle({w * x, h * 0.56}, h * 0.06, lemon).flat();
    for (double x : {0.24, 0.76}) {
        d.circle({w * x, h - wheel - 2}, wheel, night);
        d.circle({w * x, h - wheel - 2}, wheel * 0.4, smoke).flat();
    }
}

void web(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    const double reach = std::min(m.width, m.height) / 2 - 3;
    d.outline = 0;
    for (int spoke = 0; spoke < 8; ++spoke)
        d.line_to(middle, middle + towards(spoke * 45 + 10) * reach, 0.9, smoke).detail();
    for (double ring : {0.3, 0.55, 0.8})
        for (int spoke = 0; spoke < 8; ++spoke) {
            const Point from = middle + towards(spoke * 45 + 10) * reach * ring;
            // 55 is 45 + 10, the angle of the next spoke, so each thread ends where its neighbour
            // begins.
            const Point to = middle + towards(spoke * 45 + 55) * reach * ring;
            // The middle of the thread is pulled 12 percent towards the centre, which makes it sag
            // between the spokes.
            d.stroke(curve({from, blend(blend(from, to, 0.5), middle, 0.12), to}), {0.8}, cream).detail();
        }
}

void spider(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (int leg = 0; leg < 4; ++leg)
        for (double side : {-1.0, 1.0}) {
            // Each pair of legs is a quarter of a wave behind the one before. step isn't
            // multiplied by side, so both feet of a pair move the same way.
            const double step = 3 * m.wave(1, leg * 0.25), x = w / 2 + side * (8 + leg * 3);
            d.stroke({{w / 2, h * 0.6}, {x + side * 6, h * 0.38 + leg * 2}, {x + side * 10 + step, h - 4}},
                     {1.4}, night);
        }
    d.part();
    d.circle({w / 2, h * 0.6}, h * 0.24, grape).depth(h * 0.08);
    // The eyes sit at 0.48 and 0.64 of the width, right of the middle, so the spider looks to the
    // right.
    for (double x : {-0.08, 0.08}) d.circle({w * (0.56 + x), h * 0.56}, h * 0.06, white).flat();
}

// Lies under its surfer's feet.
void coffin(Drawing& d, const Moment& m) {
    // Added on the left and taken off on the right, so that the lid rocks; the corner at {20, 98}
    // stays still.
    const double tip = 2 * m.wave();
    d.polygon({{8, 90 + tip}, {24, 84 + tip * 0.4}, {88, 86 - tip}, {94, 91 - tip}, {86, 97 - tip}, {20, 98}},
              bark, 2);
    d.line_to({30, 90}, {60, 90.5}, 1.2, honey).detail();
    d.line_to({40, 87}, {40, 94}, 1.2, honey).detail();
}

void bubble(Drawing& d, const Moment& m) {  // a rim, so that one sees who is inside
    // Added to the width and taken from the height, so the bubble gets flatter as it gets wider.
    const double wobble = 1.5 * m.wave();
    d.ellipse({50, 50}, 46 + wobble, 46 - wobble, sky).fade(orchid).detail().see_through(0.16);
    std::vector<Point> rim;
    // 24 steps of 15 degrees make a full circle; the 25th point falls on the first and closes the
    // rim.
    for (int i = 0; i <= 24; ++i) {
        const Point way = towards(i * 15);
        rim.push_back(Point{50, 50} + Point{way.x * (45 + wobble), way.y * (45 - wobble)});
    }
    d.stroke(rim, {2.2}, white).detail();
    d.ellipse({32, 28}, 6, 10, white, 40).detail();
}

void milk(Drawing& d, const Moment& m) {
    // Both spellings are needed: the table below has the name with the first r missing.
    const bool surprised = m.says("surprised") || m.says("suprised");
    d.box(32, 56, 68, 96, white, 2).depth(8);
    d.box(32, 78, 68, 90, sky).flat();
    d.part();
    d.polygon({{32, 57}, {40, 42}, {60, 42}, {68, 57}}, ice, 1);
    for (double x : {43.0, 57.0}) d.ellipse({x, 67}, 2.4, surprised ? 5 : 3, ink).detail();
    if (surprised) d.ellipse({50, 75}, 3, 3.6, brick).detail();
}

// One entry can hold several names, with spaces between them. The entries with 100, 100 belong to
// functions that draw with fixed numbers and don't read m.width or m.height; the others take their
// measures from the Moment. A function that changes from one way to the other needs its entry
// changed too.
const Table<Motif> pictures{
    {"tubeenter tubeexit", tube},
    {"tubepipe", pipe},
    {"tubebend", pipe_bend},
    {"dashpad booster conveyor", dash_pad},
    {"ramp rampslope", slope_ramp},
    {"spring robotspring superspring", spring},
    {"sidesuperspring sidespringblock", side_spring},
    {"bottle", bottle, 100, 100},
    {"spr_trash", trash_can, 100, 100},
    {"player_trashlid", lid},
    {"gravesurfing", small_grave, 100, 100},
    {"spr_chainsaw", chainsaw, 100, 100},
    {"bigmushroom mushroombounce trampoline", bouncer},
    {"tomatoblock", tomato},
    {"bounceplank", plank},
    {"platform movingplatform knightplatform lift elevator", lift},
    {"fallingplatform", crumbling},
    {"rail railh conveyorbelt", rail},
    {"hookup", rising_hook},
    {"balloon balloongrabbable balloongrabbableeffect", balloon},
    {"ventilator fan propeller heater", fan},
    {"spr_antigrav", dispenser, 100, 100},
    {"antigravbubble", bubble, 100, 100},
    {"teleporter teleportmachine", teleport_pad, 100, 100},
    {"terminal machine", machine},
    {"water waterfall pool sauce boilingsauce lava", water},
    {"spr_current", current},
    {"motorboat cheeseboat", boat},
    {"spr_car", car},
    {"spiderweb", web},
    {"spider", spider},
    {"corpsestart corpsesurf", coffin, 100, 100},
    {"freemilk freemilksuprised", milk, 100, 100},
};

}  // namespace

}  // namespace art
