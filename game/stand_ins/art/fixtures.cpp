/*
 * Paints the things that stand in a room, with a function for each kind that gets a Drawing and a
 * Moment. The Moment tells the sprite's size, what it is through says, the frame, and how far the
 * animation has come through beat, progress and wave; nothing is remembered between calls, so a
 * frame is worked out afresh. The table at the end ties words to these functions. What is painted
 * later lies over what came before, so parts whose ends should be hidden come first.
 */
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What stands in a room and does something: doors, gates, switches, hazards.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// An arched frame as wide as the sprite, with its foot on the floor. Returns nothing to open: what is inside
// the arch tells where it leads.
const Shape& arch(Drawing& d, const Moment& m, Color stone, Color inside) {
    double w = m.width, h = m.height, thick = std::min(w, h) * 0.12;
    // The arch, drawn in by the given amount at the sides and the top. Its points go from the
    // right foot to the left one, then clockwise over the top in ten steps of 18 degrees, so the
    // edge does not cross itself. The feet lie 6 below the sprite to keep the bottom edge out of
    // sight. In a sprite 60 by 100 the frame is 7.2 thick, the curve begins at y = 32, and
    // outline(3) peaks at y = 3.
    auto outline = [&](double in) {
        std::vector<Point> points{{w - in, h + 6}, {in, h + 6}};
        double spring_line = std::min(h * 0.45, w / 2 + 2);
        for (int i = 0; i <= 10; ++i) {
            Point way = towards(-90 - i * 18);
            points.push_back({w / 2 + way.x * (w / 2 - in), spring_line + way.y * (spring_line - in)});
        }
        return points;
    };
    d.polygon(outline(3), stone, 1).depth(4);
    d.part();
    return d.polygon(outline(3 + thick), inside, 1).flat();
}

void door(Drawing& d, const Moment& m) {
    if (m.says("invisible")) return;
    double w = m.width, h = m.height;
    bool visited = m.says("visited"), blocked = m.says("blocked") || m.says("closed");
    bool janitors = m.says("zavozo"), open = m.says("open") || m.frame > 0;
    bool golden = m.says("golden"), pepper = m.says("pepper"), key = m.says("key") || janitors;
    // The word zavozo also sets key, so janitors must be asked before key here, or that door would
    // get the colour of a key door.
    Color wood = pepper ? leaf : golden ? honey : janitors ? grape : key ? sea : rust;
    const Shape& inside = arch(d, m, golden ? orange : slate, open || visited ? night : wood);
    if (open || visited) {
        d.ellipse({w / 2, h}, w * 0.4, h * 0.5, mix(night, honey, 0.55)).detail().soft(8).on(inside);
    } else {
        // Planks and bands run across the whole sprite and are given to on(inside), so they need
        // no fitting to the arch.
        for (double x : {0.36, 0.5, 0.64})
            d.line_to({w * x, 0}, {w * x, h}, 0.8, shaded(wood, 0.45)).flat().on(inside);
        for (double y : {0.42, 0.8}) d.line_to({0, h * y}, {w, h * y}, h * 0.025, slate).flat().on(inside);
        d.circle({w * 0.7, h * 0.62}, w * 0.045, honey).depth(1);
    }
    if (blocked) {
        d.part();
        for (double y : {0.45, 0.72})
            d.line_to({w * 0.08, h * (y + 0.06)}, {w * 0.92, h * (y - 0.06)}, h * 0.05, tan);
    }
    if (m.says("option")) {  // a gear
        d.part();
        // Eight spokes 45 degrees apart reach 0.22 of the width; the disc painted over them
        // reaches 0.15, so their ends show as teeth.
        for (int i = 0; i < 8; ++i)
            d.line_to({w / 2, h * 0.4}, Point{w / 2, h * 0.4} + towards(i * 45) * w * 0.22, w * 0.05, steel);
        d.circle({w / 2, h * 0.4}, w * 0.15, steel);
        d.circle({w / 2, h * 0.4}, w * 0.06, night).flat();
    }
    if (m.says("erase")) {  // a bin
        d.part();
        d.polygon({{w * 0.32, h * 0.34}, {w * 0.68, h * 0.34}, {w * 0.62, h * 0.6}, {w * 0.38, h * 0.6}},
                  smoke);
        d.box(w * 0.28, h * 0.29, w * 0.72, h * 0.34, smoke, 1);
        for (double x : {0.43, 0.5, 0.57}) d.line_to({w * x, h * 0.38}, {w * x, h * 0.56}, 0.8, slate).flat();
    }
    if (key && !open) {
        d.part();
        d.box(w * 0.34, h * 0.52, w * 0.66, h * 0.74, honey, 3);
        d.circle({w * 0.5, h * 0.61}, w * 0.05, ink).detail();
        d.line_to({w * 0.5, h * 0.61}, {w * 0.5, h * 0.68}, w * 0.022, ink).detail();
    }
}

// A level gate: a grand arch with banners and a promise behind it.
void exit_gate(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    const bool shut = m.frame == 0;
    const Shape& inside = arch(d, m, red, shut ? bark : cream);
    if (shut) {
        for (int i = 1; i < 5; ++i)
            d.line_to({w * i / 5, 0}, {w * i / 5, h}, w * 0.03, steel).flat().on(inside);
    } else {
        // Nine rays 20 degrees wide, one every 40, go round the full circle with equal gaps. A
        // beat turns them by 40, one ray's step, so beat 1 looks like beat 0 and the animation
        // loops.
        for (int i = 0; i < 9; ++i)
            d.polygon({{w / 2, h * 0.7},
                       Point{w / 2, h * 0.7} + towards(i * 40 + m.beat * 40) * h,
                       Point{w / 2, h * 0.7} + towards(i * 40 + 20 + m.beat * 40) * h},
                      lemon)
                .detail()
                .on(inside);
    }
}

void bars(Drawing& d, const Moment& m) {
    // The share of the height by which the bars are lifted. The first word that fits decides, so
    // opened is asked before open. At 0.86 in a gate 100 high the bars end at y = 14 and stay in
    // sight at the top.
    double open = m.says("opened")  ? 0.86
                  : m.says("open")  ? 0.86 * m.progress
                  : m.says("close") ? 0.86 * (1 - m.progress)
                                    : 0;
    // One bar for each 16 pixels, but at least two, which also keeps the division below from
    // meeting a zero. A width of 64 gives four, at 8, 24, 40 and 56.
    int count = std::max(2, int(m.width / 16));
    for (int i = 0; i < count; ++i) {
        double x = m.width * (i + 0.5) / count, foot = m.height * (1 - open);
        d.stroke({{x, -4}, {x, foot - 8}, {x, foot - 3}}, {3, 3, 0.6}, steel);
    }
    d.part();
    for (double y : {0.3, 0.7})
        d.box(-4, m.height * (y - open) - 2, m.width + 4, m.height * (y - open) + 3, slate).flat();
}

// A gateway with bars in it
void barred_door(Drawing& d, const Moment& m) {
    const double w = m.width, foot = m.height * 0.96, top = m.height * 0.12;
    const double open = m.says("open") ? m.progress : 0;
    d.box(w * 0.1, top, w * 0.9, foot + 6, brick, 12).depth(5);
    d.part();
    const Shape& dark = d.box(w * 0.22, top + 12, w * 0.78, foot + 6, ink, 8).flat();
    // Rising bars stop 16 below the top of the frame, which is 4 below the edge of the dark
    // opening, so their ends stay visible. In a sprite 100 high they go from 96 to 28.
    for (double x : {0.31, 0.44, 0.57, 0.7})
        d.line_to({w * x, top}, {w * x, foot - open * (foot - top - 16)}, 2.4, steel).on(dark);
    // From 0.9 on the crossbar is left out: in a sprite 100 high it is then at y = 18, above the
    // opening, which begins at 24.
    if (open < 0.9) d.line_to({0, foot - 24 - open * 60}, {w, foot - 24 - open * 60}, 2, slate).on(dark);
    d.part();
    d.box(w * 0.04, foot - 2, w * 0.96, foot + 6, bark, 2).flat();
}

void detector(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, post = w * 0.14;
    for (double x : {post, w - post}) d.box(x - post + 2, h * 0.08, x + post - 2, h + 4, slate, 3).depth(4);
    d.part();
    d.box(3, 4, w - 3, h * 0.18, steel, 4).depth(4);
    d.circle({w / 2, h * 0.11}, h * 0.035, m.wave() > 0 ? red : brick).flat();
    for (int i = 0; i < 3; ++i) {
        const double y = h * (0.3 + 0.2 * i + 0.03 * m.wave(1, i * 0.2));
        d.line_to({post * 2 + 2, y}, {w - post * 2 - 2, y}, 1, rose).detail().see_through(0.5);
    }
}

// Who runs into it has asked for it.
void gong(Drawing& d, const Moment& m) {
    const double w = m.width, foot = m.height * 0.96, top = m.height * 0.4;
    for (double x : {0.14, 0.86}) d.line_to({w * x, foot - 3}, {w * x, top}, 3, brick);
    d.part();
    d.line_to({w * 0.06, top}, {w * 0.94, top}, 3, red);
    d.part();
    const Point middle{w / 2 + 1.5 * m.wave(), (top + foot) / 2};
    // The cords hang from fixed points on the beam and follow the disc below, so they tilt as it
    // swings.
    for (double x : {-0.14, 0.14})
        d.line_to({w * (0.5 + x), top}, middle + Point{w * x, -12}, 0.8, ink).flat();
    d.circle(middle, w * 0.22, honey).depth(5);
    d.circle(middle, w * 0.12, orange).detail();
    d.circle(middle, w * 0.05, lemon).detail();
}

// Goblins climb out of it.
void manhole(Drawing& d, const Moment& m) {
    const double w = m.width, foot = m.height * 0.96;
    // Half a sine: the lid is highest at 0.45 of the animation and down again at 0.91. The min
    // holds it there, for a sine past pi would turn negative and push the lid below its rim.
    const double open = std::sin(std::min(1.0, m.progress * 1.1) * pi);
    d.ellipse({w / 2, foot - 5}, w * 0.36, 6, steel).depth(2);
    d.ellipse({w / 2, foot - 6}, w * 0.28, 4, ink).detail();
    if (open > 0.3)
        for (double x : {-8.0, 8.0}) d.circle({w / 2 + x, foot - 8 - 3 * open}, 2.6, lemon).detail();
    d.part();
    // Painted last, so a lid that is nearly shut covers the eyes. Fully open it is 22 up, 10 to
    // the right and tilted by 25.
    d.ellipse({w / 2 + open * 10, foot - 9 - open * 22}, w * 0.3, 5, slate, open * 25).depth(2);
}

void button(Drawing& d, const Moment& m) {
    // 0 is up and 1 is down. The longer words come first, so a name that fits goingpressed is not
    // taken for pressed. The top sinks from 0.3 of the height to 0.68, while the base begins at
    // 0.76, so a pressed button still shows.
    double down = m.says("goingpressed") ? m.progress
                  : m.says("goingidle")  ? 1 - m.progress
                  : m.says("pressed")    ? 1
                                         : 0;
    double w = m.width, h = m.height, top = h * (0.3 + 0.38 * down);
    d.box(w * 0.2, top, w * 0.8, h, down > 0.5 ? leaf : red, w * 0.14).depth(h * 0.1);
    d.part();
    d.box(3, h * 0.76, w - 3, h + 4, steel, 3);
}

void pillar(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    bool awake = m.says("hungry") || m.says("woke") || m.says("panic"), dead = m.says("dead");
    d.box(w * 0.2, 8, w * 0.8, h, smoke, 2).depth(w * 0.12);
    for (double x : {0.36, 0.5, 0.64}) d.line_to({w * x, h * 0.16}, {w * x, h * 0.92}, 0.9, steel).detail();
    d.part();
    for (double y : {h * 0.07, h * 0.94}) d.box(w * 0.06, y - h * 0.05, w * 0.94, y + h * 0.05, cream, 3);
    d.part();
    Point face{w / 2, h * 0.42};
    double u = w * 0.16;
    for (double x : {-1.0, 1.0}) {
        Point eye = face + Point{x * u, 0};
        if (awake && !dead) {
            d.ellipse(eye, u * 0.85, u * 1.1, white).flat();
            d.circle(eye + Point{0.15 * u, 0.3 * u * m.wave()}, u * 0.32, ink).detail();
        } else {
            d.stroke(curve({eye - Point{u * 0.7, 0}, eye + Point{0, u * 0.35}, eye + Point{u * 0.7, 0}}),
                     {1.2}, ink)
                .detail();
        }
    }
    // Without one of the waking words the pillar has closed lids and no mouth.
    if (!awake) return;
    double gape = h * (0.1 + 0.03 * m.wave());
    const Shape& mouth = d.blob({face + Point{-u * 1.5, h * 0.1}, face + Point{u * 1.5, h * 0.1},
                                 face + Point{u, h * 0.1 + gape}, face + Point{-u, h * 0.1 + gape}},
                                brick)
                             .flat();
    // Three teeth start 0.02 of the height above the mouth's upper edge and reach down half the
    // gape, so they stretch as it opens.
    for (double x : {-0.9, 0.0, 0.9})
        d.polygon({face + Point{(x - 0.4) * u, h * 0.08}, face + Point{(x + 0.4) * u, h * 0.08},
                   face + Point{x * u, h * 0.1 + gape * 0.5}},
                  cream)
            .flat()
            .on(mouth);
}

void sign(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    d.line_to({w / 2, h * 0.4}, {w / 2, h + 4}, w * 0.05 + 1, bark);
    d.part();
    d.box(4, 5, w - 4, h * 0.62, honey, 3);
    for (double y : {0.2, 0.32, 0.44})
        d.line_to({w * 0.2, h * y}, {w * (y > 0.4 ? 0.6 : 0.8), h * y}, 1, bark).detail();
}

void taxi_stop(Drawing& d, const Moment&) {
    d.line_to({50, 40}, {50, 104}, 5, slate);
    d.part();
    const Shape& board = d.box(6, 8, 94, 60, lemon, 6).depth(5);
    // Twelve squares of 8 pixels, from x = 0 to 96, take the lower and the upper row in turn. They
    // begin and end beyond the board, which spans 6 to 94, and on(board) ties them to it.
    for (int i = 0; i < 12; ++i)
        d.box(8.0 * i, i % 2 ? 41 : 49, 8.0 * i + 8, i % 2 ? 49 : 57, ink).detail().on(board);
    paint_centred(d, "TAXI", {52, 16}, 21, ink);
}

void hay(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    bool burning = m.says("burning");
    const double top = burning ? h * 0.22 : 1;  // flames fill the rest
    const Shape& heap = d.blob({{4, h},
                                {4, top + h * 0.2},
                                {w * 0.24, top + 1},
                                {w * 0.76, top},
                                {w - 4, top + h * 0.2},
                                {w - 4, h},
                                {w / 2, h + 4}},
                               burning ? rust : honey)
                            .depth(h * 0.14);
    for (int i = 0; i < 9; ++i)
        d.line_to({w * (0.1 + 0.1 * i), h * (0.5 + 0.1 * (i % 4))},
                  {w * (0.17 + 0.1 * i), h * (0.42 + 0.12 * (i % 4))}, 0.8, burning ? ink : rust)
            .flat()
            .on(heap);
    if (!burning) return;
    for (int i = 0; i < 4; ++i) {
        // A flame is 0.2 of the height long and changes by 0.08 times wave; a phase of its own for
        // each keeps them from moving together. The lemon core goes up half as far.
        double lick = h * (0.2 + 0.08 * m.wave(2, i * 0.3)), x = w * (0.2 + 0.2 * i);
        d.part();
        d.stroke({{x, h * 0.44}, {x + 2 * m.wave(1, i * 0.2), h * 0.44 - lick}}, {w * 0.09, 0.6}, orange)
            .flat();
        d.stroke({{x, h * 0.44}, {x, h * 0.44 - lick * 0.5}}, {w * 0.045, 0.4}, lemon).detail();
    }
}

void saw(Drawing& d, const Moment& m) {
    Point c{m.width / 2, m.height / 2};
    double r = std::min(m.width, m.height) / 2 - 3;
    std::vector<Point> teeth;
    // 24 points 15 degrees apart, by turns on the full radius and on 0.78 of it, make 12 teeth. A
    // beat turns them clockwise by 30 degrees, exactly one tooth, so the loop has no jump.
    for (int i = 0; i < 24; ++i) teeth.push_back(c + towards(i * 15 - m.beat * 30) * (i % 2 ? r * 0.78 : r));
    d.polygon(teeth, smoke);
    d.circle(c, r * 0.34, red).flat();
    d.circle(c, r * 0.14, ink).detail();
}

void cage(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    d.box(5, h * 0.3, w - 5, h - 2, tan, 3).depth(h * 0.1);
    d.part();
    // The lid's two back corners take different phases, so it rattles from side to side instead of
    // lifting level.
    d.polygon({{3, h * 0.34},
               {w - 3, h * 0.34},
               {w - 8, h * (0.18 + 0.02 * m.wave(2))},
               {8, h * (0.18 + 0.02 * m.wave(2, 0.5))}},
              cream, 1.5);
    // Whoever is in there looks out.
    const Shape& hole = d.ellipse({w / 2, h * 0.64}, w * 0.27, h * 0.15, ink).flat();
    for (double x : {0.42, 0.58}) {
        d.ellipse({w * x, h * 0.64}, w * 0.06, h * 0.075, white).flat().on(hole);
        d.circle({w * (x + 0.02 * m.wave()), h * 0.65}, w * 0.025, ink).detail();
    }
}

// A way through the wall: it opens at the top and says so.
void pizza_box(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height, left = w * 0.18, right = w * 0.82;
    const Shape& front = d.box(left, 3, right, h - 3, tan, 2).depth(h * 0.1);
    for (double y : {0.42, 0.62})
        d.polygon({{w * 0.36, h * y},
                   {w * 0.5, h * (y + 0.12)},
                   {w * 0.64, h * y},
                   {w * 0.64, h * (y + 0.1)},
                   {w * 0.5, h * (y + 0.22)},
                   {w * 0.36, h * (y + 0.1)}},
                  red)
            .detail()
            .on(front);
    d.box(left + 5, 4, right - 5, h * 0.24, night, 2).detail().on(front);
    d.part();
    // Side mirrors one flap into two. Its outer corner lies 0.15 of the width beyond the hinge, at
    // 3 in a sprite 100 wide, so it stays in the frame; the inner corners overlap the box by 3.
    for (double side : {-1.0, 1.0}) {
        double hinge = side < 0 ? left : right;
        d.polygon({{hinge - side * 3, 3},
                   {hinge + side * w * 0.15, h * 0.12},
                   {hinge + side * w * 0.13, h * 0.26},
                   {hinge - side * 3, h * 0.2}},
                  honey, 1);
    }
}

void barrel(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    const Shape& side = d.blob({{w * 0.2, 4},
                                {w * 0.8, 4},
                                {w * 0.94, h / 2},
                                {w * 0.8, h - 3},
                                {w * 0.2, h - 3},
                                {w * 0.06, h / 2}},
                               rust)
                            .depth(w * 0.14);
    for (double x : {0.34, 0.5, 0.66}) d.line_to({w * x, 0}, {w * x, h}, 0.7, bark).flat().on(side);
    for (double y : {0.24, 0.76}) d.line_to({0, h * y}, {w, h * y}, h * 0.045, steel).flat().on(side);
}

// What people leave behind: a crate, a tyre, a bucket, a toilet and a washing machine
void junk(Drawing& d, const Moment& m) {
    // The frame picks the piece, and whatever is not 0 to 3 shows the washing machine. The
    // coordinates are fixed for a picture 100 by 100, as in the table's entry.
    switch (m.frame) {
        case 0: {
            const Shape& side = d.box(28, 50, 72, 94, tan, 2).depth(8);
            for (double y : {61.0, 72.0, 83.0}) d.line_to({28, y}, {72, y}, 0.8, cocoa).flat().on(side);
            for (double x : {31.0, 69.0}) d.line_to({x, 50}, {x, 94}, 3, cocoa).flat().on(side);
            d.line_to({31, 91}, {69, 53}, 3, cocoa).flat().on(side);
            break;
        }
        case 1:
            d.circle({50, 71}, 23, slate).depth(7);
            d.circle({50, 71}, 12, steel).flat();
            d.circle({50, 71}, 5, night).flat();
            for (int i = 0; i < 10; ++i)
                d.line_to(Point{50, 71} + towards(i * 36) * 18, Point{50, 71} + towards(i * 36) * 22, 1, ink)
                    .detail();
            break;
        case 2:
            // The handle comes before the bucket, which hides its lower ends.
            d.stroke(curve({{33, 62}, {40, 45}, {60, 45}, {67, 62}}), {1.5}, steel).flat();
            d.part();
            d.polygon({{30, 60}, {70, 60}, {65, 94}, {35, 94}}, sky, 3).depth(8);
            d.ellipse({50, 61}, 20, 5, sea).flat();
            break;
        case 3:
            d.box(30, 44, 50, 70, smoke, 4).depth(4);
            d.part();
            d.blob({{36, 70}, {74, 68}, {68, 84}, {62, 94}, {40, 94}}, cream).depth(6);
            d.ellipse({57, 69}, 18, 5, smoke).flat();
            break;
        default:
            d.box(28, 44, 72, 94, smoke, 3).depth(8);
            d.part();
            d.circle({50, 73}, 14, steel).flat();
            d.circle({50, 73}, 10, teal).fade(sky).flat();
            d.line_to({34, 51}, {46, 51}, 1.5, slate).detail();
            d.circle({65, 51}, 2.5, red).detail();
    }
}

void television(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0}) d.line_to({50, 50}, {50 + 14 * side, 36}, 1, steel).flat();
    for (double side : {-1.0, 1.0}) d.line_to({50 + 12 * side, 88}, {50 + 17 * side, 95}, 2, bark).flat();
    d.part();
    d.box(24, 50, 76, 90, rust, 6).depth(6);
    d.part();
    const Shape& screen = d.box(29, 55, 63, 85, ice, 7).flat();
    for (int row = 0; row < 5; ++row)
        d.line_to({29, 58 + row * 6 + m.beat * 6}, {63, 58 + row * 6 + m.beat * 6}, 1, steel)
            .detail()
            .on(screen);
    for (double y : {62.0, 71.0}) d.circle({69.5, y}, 3, honey).flat();
}

void tombstone(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height;
    // The box goes on for 12 pixels below the sprite, which takes the rounding of its lower
    // corners down with it, so the stone seems to stand in the ground.
    d.box(w * 0.14, 5, w * 0.86, h + 12, steel, w * 0.34).depth(w * 0.1);
    d.line_to({w * 0.5, h * 0.26}, {w * 0.5, h * 0.62}, w * 0.035, slate).detail();
    d.line_to({w * 0.36, h * 0.38}, {w * 0.64, h * 0.38}, w * 0.035, slate).detail();
}

void phone(Drawing& d, const Moment& m) {
    // Ring is added on the left and taken away on the right, so the receiver rocks about its
    // middle. Once picked, it is not painted at all.
    double w = m.width, h = m.height, ring = m.says("picked") ? 0 : m.wave(4) * w * 0.03;
    d.box(w * 0.1, h * 0.45, w * 0.9, h - 1, red, w * 0.14);
    d.circle({w / 2, h * 0.72}, w * 0.16, cream).flat();
    d.part();
    if (!m.says("picked"))
        d.stroke(curve({{w * 0.14, h * 0.46 + ring},
                        {w * 0.3, h * 0.28 + ring},
                        {w * 0.7, h * 0.28 - ring},
                        {w * 0.86, h * 0.46 - ring}}),
                 {w * 0.09}, brick);
}

void cannon(Drawing& d, const Moment& m) {
    // The recoil dies away: in a sprite 100 wide the barrel is 10 back at the start of the shot,
    // 1.4 halfway and 0.2 at the end. Only barrel and muzzle move; the wheel stays.
    double w = m.width, h = m.height, kick = m.says("shoot") ? std::exp(-m.progress * 4) * w * 0.1 : 0;
    d.stroke({{w * 0.28 - kick, h * 0.56}, {w * 0.82 - kick, h * 0.34}}, {h * 0.24, h * 0.17}, slate);
    d.circle({w * 0.88 - kick, h * 0.315}, h * 0.11, ink).flat();
    d.part();
    d.circle({w * 0.4, h * 0.76}, h * 0.2, rust);
    d.circle({w * 0.4, h * 0.76}, h * 0.06, honey).flat();
}

void steed(Drawing& d, const Moment& m) {
    // A beat held at 0 keeps the idle animal still. A cow is the same horse in cream.
    paint_beast(d, m.says("idle") ? 0 : m.beat, m.says("cow") ? cream : cocoa, Beast::horse);
}

// A rock that holds a sword until somebody takes it
void sword_stone(Drawing& d, const Moment& m) {
    if (!m.says("taken")) {
        // The blade goes down to y = 66 and the rock, painted later, begins at about 62, so the
        // sword seems stuck in it.
        d.line_to({50, 66}, {50, 40}, 3.4, smoke);
        d.part();
        d.line_to({50, 36}, {50, 27}, 2.6, rust);
        d.line_to({38, 38}, {62, 38}, 2.8, honey);
        d.circle({50, 24}, 4, red);
        d.part();
    }
    d.blob({{20, 97}, {24, 74}, {42, 62}, {60, 64}, {78, 76}, {82, 97}}, steel).depth(10);
    d.line_to({44, 68}, {56, 68}, 1.6, ink).detail();
}

void thunderbolt(Drawing& d, const Moment& m) {
    const double leap = 5 * m.wave(2);
    // Only the two upper points leap, so the bolt bends at the top while its tip stays at 43,95.
    d.polygon({{44 + leap, 4}, {66 + leap, 4}, {57, 42}, {70, 42}, {43, 95}, {50, 56}, {35, 56}}, lemon)
        .depth(4);
}

void skateboard(Drawing& d, const Moment&) {
    for (double x : {34.0, 66.0}) d.circle({x, 91}, 5, honey);
    d.part();
    d.stroke(curve({{16, 78}, {26, 84}, {74, 84}, {84, 78}}), {3.6}, orchid);
}

// Two rows of teeth that shut
void bear_trap(Drawing& d, const Moment& m) {
    const Point hinge{50, 90};
    for (double side : {-1.0, 1.0}) {
        // From 100, which is 10 degrees above level, each jaw swings up to 162, 18 short of
        // upright. Side mirrors the angle for the other jaw, and inward is a quarter turn further,
        // where the teeth point.
        const double angle = 100 + 62 * m.progress;
        const Point along = towards(side * angle), inward = towards(side * (angle + 90));
        std::vector<Point> jaw{hinge - inward * 4, hinge};
        for (int tooth = 0; tooth < 3; ++tooth) {
            jaw.push_back(hinge + along * (8 + 9 * tooth));
            // At full progress the lowest tips lie about 6 pixels past the middle, so the two rows
            // close over each other.
            jaw.push_back(hinge + along * (13 + 9 * tooth) + inward * 11);
        }
        jaw.push_back(hinge + along * 35);
        jaw.push_back(hinge + along * 35 - inward * 4);
        d.polygon(jaw, smoke, 0.5);
        d.part();
    }
    d.box(34, 89, 66, 98, slate, 3);
}

void timed_gate(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& panel = d.box(2, 2, w - 2, h - 2, grape, 4);
    // Stripes climb to the right at 45 degrees. Starting a whole width above the top lets them
    // fill the upper left corner as well.
    for (double y = -w; y < h; y += 20) d.line_to({0, y + w}, {w, y}, 3, orchid).detail().on(panel);
    d.part();
    const Point face{w / 2, h / 2};
    d.circle(face, w * 0.34, cream).flat();
    for (double hand : {180.0, 90.0}) d.line_to(face, face + towards(hand) * w * 0.2, 1.2, ink).detail();
}

// Painters that work in fixed coordinates, such as junk or bear_trap, carry 100, 100 in their
// entry; those that measure from m.width and m.height carry none. A new entry has to follow suit,
// or fixed numbers would not fit the picture.
const Table<Motif> pictures{
    {"door filedoor doorworld medievaldoor pepperdoor doorkey doorkeyopen doorvisited goldendoor "
     "goldendoorvisited doorblocked hallway zavozodoor costumerdoor",
     door},
    {"exitgate exit endgate", exit_gate},
    {"arenagate bars grill shutter", bars},
    {"arenadoor", barred_door},
    {"metaldetector", detector},
    {"arenaspawn", gong},
    {"baddiespawner", manhole},
    {"button switch bigbutton lever", button},
    {"pillar hungrypillar minipillar entrancepillar solidpillar", pillar},
    {"sign pepsign rozudevsign arrow tutorial", sign},
    {"spr_stopsign", taxi_stop, 100, 100},
    {"haystack hay haystackburning", hay},
    {"saw sawblade blade grinder", saw},
    {"pizzaboxunopen cage toppinhelp boxcrusher", cage},
    {"boxofpizza", pizza_box},
    {"barrel barrelfloat barrelpickup trash invtrash bin", barrel},
    {"tombstone grave", tombstone},
    {"junk scrap", junk, 100, 100},
    {"breakabletv", television, 100, 100},
    {"phone telephone", phone},
    {"cannon canon", cannon},
    {"horse spr_cowidle spr_cowkick", steed, 100, 100},
    {"swordstone", sword_stone, 100, 100},
    {"spr_thunder", thunderbolt, 100, 100},
    {"spr_skateboard", skateboard, 100, 100},
    {"spr_beartrap", bear_trap, 100, 100},
    {"spr_timedgate", timed_gate},
};

}  // namespace

}  // namespace art
