// A station that floats among pizzas with rings, and what its people have left lying about

#include <cmath>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The distance. It repeats in both directions, and nothing in it is as bright as who flies past.

constexpr Color dark = rgb(20, 16, 46), violet = rgb(44, 30, 84);

// Two boxes make the sky, dark at the top and bottom and violet in the middle, so that copies
// stacked on each other meet in the same colour. The boxes overlap by 1 at half the height to hide
// the joint, and reach 9 beyond the picture to keep their edges out of sight.
void stars(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    if (!m.says("sparks")) {  // which lie on another sky
        d.box(-9, -9, m.width + 9, m.height / 2 + 1, dark).fade(violet).detail();
        d.box(-9, m.height / 2, m.width + 9, m.height + 9, violet).fade(dark).detail();
    }
    for (int i = 0; i < 150; ++i) {
        // Stars keep 6 away from the edges, so that none is cut in half where the picture repeats.
        const Point at{6 + (m.width - 12) * scatter(i, 1), 6 + (m.height - 12) * scatter(i, 2)};
        // Multiplying two scatter values makes small stars common and large ones rare: 0.5 twice
        // gives 0.975, not the 1.35 that a single one would. The largest possible is 2.1.
        const double size = 0.6 + 1.5 * scatter(i, 3) * scatter(i, 4);
        d.circle(at, size, mix(lit(violet, 0.5), i % 3 ? ice : lemon, 0.5)).detail().see_through(0.8);
    }
    for (int i = 0; i < 5; ++i) {  // some have corners
        const Point at{60 + (m.width - 120) * scatter(i, 5), 60 + (m.height - 120) * scatter(i, 6)};
        // Two strokes at right angles, each thin at the ends and thick in the middle, make a star
        // with four points.
        for (const double angle : {0.0, 90.0})
            d.stroke({at - towards(angle) * 7, at, at + towards(angle) * 7}, {0.3, 1.4, 0.3},
                     lit(violet, 0.7))
                .detail();
    }
}

// From where the stars are down to the ground. It is stretched over a whole room.
void heaven(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    // A plain fade replaces the sky, so this leaves before the three colours below are chosen.
    if (m.says("hall")) {  // lights out
        d.box(-9, -9, m.width + 9, m.height + 9, rgb(46, 52, 78)).fade(rgb(72, 84, 116)).detail();
        return;
    }
    const bool falls = m.says("fall"), evening = m.says("peak");
    // Falling is asked first and wins over evening; with neither, it is day. The top of the
    // falling sky is the same dark that the stars end in, which lets the two join without a
    // visible edge.
    const Color top = falls     ? dark
                      : evening ? rgb(88, 98, 170)
                                : rgb(78, 158, 216),
                middle = falls     ? rgb(60, 92, 168)
                         : evening ? rgb(206, 142, 172)
                                   : rgb(138, 208, 236),
                bottom = falls     ? rgb(152, 212, 236)
                         : evening ? rgb(252, 214, 160)
                                   : rgb(232, 244, 226);
    const double half = m.height * (falls ? 0.55 : 0.5);
    // Both boxes use middle where they meet, so the fade goes on without a step. The extra 1
    // covers the joint itself.
    d.box(-9, -9, m.width + 9, half + 1, top).fade(middle).detail();
    d.box(-9, half, m.width + 9, m.height + 9, middle).fade(bottom).detail();
}

// Clouds, from above and from below
void clouds(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    const Color fluff = mix(cream, sky, 0.22);
    for (int i = 0; i < 5; ++i) {
        // Only x is scattered. The heights are evenly spaced, so clouds can't all gather in one
        // place: a height of 590 gives 60, 160, 260, 360 and 460. The 170 kept free at each side
        // is more than the widest cloud needs, whose flat base reaches 2.3 * 68 = 156.4.
        const Point at{170 + (m.width - 340) * scatter(i, 9), 60 + (m.height - 90) * i / 5};
        const double size = 34 + 34 * scatter(i, 2);
        // Five puffs, largest in the middle and smaller outwards: 0.72, 0.56 and 0.4 of the size.
        // Odd ones sit lower, also on the left, since -1 % 2 is -1 and counts as true.
        for (int k = -2; k <= 2; ++k)
            d.circle(at + Point{k * size * 0.85, (k % 2 ? 0.05 : -0.2) * size},
                     size * (0.72 - 0.16 * std::abs(k)), fluff)
                .detail();
        d.ellipse(at + Point{0, size * 0.32}, size * 2.3, size * 0.3, fluff).detail();
    }
}

// Draws one planet around the origin with a radius of 100 and lets the placement move, tilt and
// shrink it, so size is the radius that results. The kind decides tilt, ring, rim and toppings.
// The colours are mixed with violet to keep them dim.
void world(Drawing& d, Point at, double size, int kind) {
    const Color crust = mix(violet, tan, 0.42), sauce = mix(violet, brick, 0.5),
                cheese = mix(violet, honey, 0.4), ring = mix(violet, lemon, 0.35);
    const Placement before = d.place;
    d.place = before.at(at).turned(-18 + 30 * scatter(kind, 1)).scaled(size / 100);
    // Thirteen points on half an ellipse, 15 degrees apart. From 180 the sines are negative or
    // nearly zero, which gives the upper half, with its middle at 0, -34; from 0 it gives the
    // lower half.
    const auto half_ring = [&](double from) {  // the far half lies behind the world
        std::vector<Point> arc;
        for (int k = 0; k <= 12; ++k) {
            const double angle = from + k * 15;
            arc.push_back({170 * std::cos(angle * degrees), 34 * std::sin(angle * degrees)});
        }
        d.stroke(arc, {9}, ring).detail();
        d.stroke(arc, {3}, shaded(ring, 0.25)).detail();
    };
    // One half of the ring goes before the planet and the other after it, which makes it pass
    // around. Both tests must agree, or half a ring would be left; kinds divisible by 3 have none.
    if (kind % 3) half_ring(180);
    d.circle({0, 0}, 100, crust).detail();
    // The cheese of radius 78 leaves a band 8 wide of this disc in view. For odd kinds that is a
    // rim of sauce, for even ones it has the colour of the cheese and disappears.
    const Shape& face = d.circle({3, 2}, 86, kind % 2 ? sauce : cheese).detail();
    d.circle({3, 2}, 78, cheese).detail().on(face);
    for (int k = 0; k < 7; ++k)
        d.circle(towards(k * 51 + kind * 20) * (k % 2 ? 58 : 34), 13 + 4 * scatter(k, kind), sauce)
            .detail()
            .on(face);
    for (int k = 0; k < 5; ++k) {
        const Point olive = towards(k * 77 + kind * 40) * 50;
        d.circle(olive, 8, mix(violet, ink, 0.4)).detail().on(face);
        d.circle(olive, 3.4, cheese).detail().on(face);
    }
    // This has to follow the toppings in order to shade them too, and comes before the near half
    // of the ring, which stays bright.
    d.ellipse({46, 40}, 96, 100, dark).detail().see_through(0.28).on(face);  // its night
    if (kind % 3) half_ring(0);
    // The next planet is placed relative to d.place, so without this it would inherit the shift,
    // tilt and scale of this one.
    d.place = before;
}

void worlds(Drawing& d, const Moment&) {
    d.outline = d.inner_outline = 0;
    // The order matters, not only the numbers: the kind is counted up from 1 along this list. The
    // third and the sixth therefore have no ring, and a new entry in the middle changes the looks
    // of those after it.
    constexpr struct {
        double x, y, size;
    } places[] = {{300, 250, 92},   {1010, 200, 40}, {700, 560, 58},
                  {1210, 660, 104}, {260, 820, 34},  {640, 930, 26}};
    int kind = 0;
    for (const auto& [x, y, size] : places) world(d, {x, y}, size, ++kind);
}

// Where space ends: on canvas. The paint has run a little.

constexpr Color wood = mix(cocoa, tan, 0.3);

// Paints the canvas on its frame, and with torn also the hole in it. Both pictures go through
// here, so that they match exactly wherever there is no hole.
void canvas(Drawing& d, const Moment& m, bool torn) {
    const double w = m.width, h = m.height;
    d.outline = 1.6;
    for (const double x : {8.0, w - 8}) d.line_to({x, 6}, {x, h}, 7, wood);
    d.line_to({8, 8}, {w - 8, 8}, 7, wood);
    d.part();
    const Shape& cloth = d.box(12, 12, w - 12, h - 4, rgb(52, 44, 108), 3).flat();
    for (int i = 0; i < 16; ++i)
        d.circle({20 + (w - 40) * scatter(i, 1), 24 + (h - 60) * scatter(i, 2)}, 2 + 2 * scatter(i, 3), lemon)
            .detail()
            .on(cloth);
    d.circle({w * 0.7, 64}, 26, honey).detail().on(cloth);  // a moon with a hand in front of it: no entry
    // The crescent is a full disc with a second one over it in the colour of the cloth. That
    // colour is written out twice and must be changed in both places.
    d.circle({w * 0.7 - 12, 56}, 22, rgb(52, 44, 108)).detail().on(cloth);
    for (const double x : {40.0, 88.0, 131.0})
        d.line_to({x, h - 62}, {x, h - 30 - x / 9}, 2.4, lit(violet, 0.2)).detail();
    d.box(12, h - 52, w - 12, h - 4, moss).detail().on(cloth);  // and grass, since there was paint left
    if (!torn) return;
    const Placement before = d.place;
    // The hole is described around a point in the middle, 76 above the lower edge, so it keeps its
    // size and its distance from the ground when the picture grows.
    d.place = before.at({w / 2, h - 76});
    d.part();
    d.outline = 0;
    d.blob({{-66, 6},
            {-50, -20},
            {-20, -24},
            {-12, -62},
            {8, -78},
            {30, -62},
            {26, -30},
            {60, -34},
            {64, -20},
            {30, -8},
            {78, 4},
            {30, 20},
            {-40, 24},
            {-80, 30}},
           dark)
        .bare()
        .flat();
    d.place = before;
}
void end_of_space(Drawing& d, const Moment& m) { canvas(d, m, false); }
void hole(Drawing& d, const Moment& m) { canvas(d, m, true); }

void antenna(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    const Color rod = mix(steel, violet, 0.45);
    d.outline = 1.4;
    for (const double foot : {-150.0, 0.0, 150.0}) d.line_to({x, 84}, {x + foot, m.height}, 4, rod);
    d.part();
    d.circle({x, 66}, 32, mix(brick, violet, 0.3)).depth(8);
    d.circle({x, 66}, 12, lit(rod, 0.3)).flat();
    d.part();
    for (int k = 0; k < 3; ++k) {  // what it sends smells good
        // The fractional part: each arc runs from 0 to 1 a third behind the next. With a beat of
        // 0.5 and k = 2 it is 1.167 - 1 = 0.167. The cut by int works as a fraction only while the
        // beat isn't negative.
        const double far = (m.beat + k / 3.0) - int(m.beat + k / 3.0);
        // An arc widens and rises as it fades, from 26 to 76 at each side. Its opacity reaches 0
        // at the end, so its jump back to the start can't be seen.
        d.stroke(curve({{x - 26 - 50 * far, 34 - 26 * far},
                        {x, 22 - 30 * far},
                        {x + 26 + 50 * far, 34 - 26 * far}}),
                 {3}, lemon)
            .detail()
            .see_through(0.6 * (1 - far));
    }
}

// Countdown lamps: a slice is missing for each second that is gone
void count(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.6;
    d.circle(middle, 88, mix(steel, violet, 0.6)).depth(8);
    d.part();
    // Frame 0 leaves three slices and frame 3 none; later frames go below zero, which also leaves
    // all of them dark. The slice with the highest k goes out first.
    const int left = 3 - m.frame;
    for (int k = 0; k < 3; ++k) {
        std::vector<Point> slice{middle};
        // The middle and nine points 14 degrees apart make a slice of 112 degrees. The slices
        // start 120 apart, so 8 degrees between them stay free.
        for (int step = 0; step <= 8; ++step)
            slice.push_back(middle + towards(184 + k * 120 + step * 14) * 72);
        const Shape& piece =
            d.polygon(slice, k < left ? mix(honey, violet, 0.12) : mix(dark, violet, 0.5), 4).flat();
        if (k >= left) continue;
        // The three toppings sit at 208, 240 and 272 degrees in the first slice. 240 is its centre
        // line, and the one there is moved inwards, to 30 instead of 54.
        for (int i = 0; i < 3; ++i)
            d.circle(middle + towards(208 + k * 120 + i * 32) * (i == 1 ? 30 : 54), 9, mix(red, violet, 0.2))
                .detail()
                .on(piece);
    }
}

// Larger than it looks on a pizza
void pepperoni(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.8;
    d.circle(middle, 44, red).depth(9);
    const Shape& face = d.circle(middle - Point{1, 1}, 36, mix(red, orange, 0.35)).detail();
    // Each spot turns 131 degrees further and lies 3.4 further out, from 12 to 32.4, which spreads
    // seven of them without a visible pattern. The outer ones come close to the edge at 36, hence
    // the tie to the face.
    for (int k = 0; k < 7; ++k)
        d.circle(middle + towards(k * 131) * (12 + 3.4 * k), 4 + 2.4 * scatter(k, 4),
                 k % 3 ? mix(red, brick, 0.4) : lit(rose, 0.35))
            .detail()
            .on(face);
}

// The first one here has put up a flag.
void mouse(Drawing& d, const Moment& m) {
    // One value moves both the tip of the flag and the middle of the tail, so they swing in step.
    const double floor = m.height, wag = 4 * m.wave();
    d.outline = 1.3;
    d.line_to({92, floor}, {92, 14}, 2, steel);
    d.part();
    d.polygon({{94, 14}, {126, 20 + wag}, {94, 38}}, honey, 2).flat();
    d.circle({102, 26}, 3, mix(honey, rust, 0.6)).detail();
    d.part();
    d.ellipse({44, floor - 16}, 20, 16, smoke).depth(5);
    d.circle({62, floor - 36}, 13, smoke).depth(4);
    for (const double x : {52.0, 68.0}) d.circle({x, floor - 50}, 8, rose).flat();
    d.part();
    // The helmet is drawn over head and ears and is mostly clear. The eye comes after it in order
    // not to be veiled.
    d.circle({63, floor - 38}, 19, ice).flat().see_through(0.35);  // a helmet, with holes for its ears
    d.circle({67, floor - 38}, 2, ink).detail();
    d.stroke(curve({{26, floor - 10}, {8, floor - 18 + wag}, {14, floor - 34}}), {2}, rose).flat();
}

// It has computed for forty years, and all that it prints is cheese.
void computer(Drawing& d, const Moment& m) {
    const Color shell = rgb(58, 110, 120);
    d.outline = 1.6;
    for (int rack = 0; rack < 3; ++rack) {
        const double x = 6 + rack * 94;
        d.part();
        d.box(x, 22, x + 90, m.height + 4, shell, 5).depth(9);
        d.circle({x + 45, 62}, 25, shaded(shell, 0.35)).flat();
        // Three spokes 120 degrees apart turn by 120 degrees in one beat. At its end each one
        // stands where the next began, so the reel seems to run on without a jump.
        for (int k = 0; k < 3; ++k)
            d.line_to({x + 45, 62}, Point{x + 45, 62} + towards(m.beat * 120 + k * 120) * 19, 4,
                      lit(shell, 0.4))
                .detail();
        // The seed counts through all three racks, 0 to 23, so no two of them get the same seeds,
        // and the frame as second value makes the lamps blink. Remainder and whole division by 4
        // give column and row.
        for (int lamp = 0; lamp < 8; ++lamp)
            d.circle({x + 16 + lamp % 4 * 19, 108.0 + lamp / 4 * 17}, 4,
                     scatter(lamp + rack * 8, m.frame) > 0.5 ? lemon : shaded(shell, 0.4))
                .detail();
    }
    d.part();
    d.box(120, 150, 170, 162, ink, 2).flat();
    // Only the lower edge of the strip and its holes move. The upper edge stays inside the dark
    // slot, so the paper seems to come out of it.
    const double out = 10 * m.beat;
    const Shape& strip =
        d.polygon({{126, 156}, {164, 156}, {166, 196 + out}, {124, 196 + out}}, honey, 2).depth(5);
    for (const auto& [x, y] : {Point{136, 170}, Point{154, 180}, Point{138, 194}})
        d.circle({x, y + out}, 4, mix(honey, rust, 0.5)).detail().on(strip);
}

// Somebody has to watch who runs past.
void television(Drawing& d, const Moment& m) {
    const Color shell = rgb(104, 116, 74);
    d.outline = 1.5;
    for (const double x : {-22.0, 22.0}) d.line_to({64, 34}, {64 + x, 8}, 2, shell);
    d.part();
    d.box(10, 32, 118, 116, shell, 10).depth(9);
    d.box(22, 42, 106, 104, rgb(206, 222, 150), 12).flat();
    d.part();
    // The pupil moves a quarter further than the white. At a wave of 1 they stand at 85.25 and 81,
    // and 4.25 + 6 is less than the white's radius of 12, so the pupil stays inside.
    const double look = 17 * m.wave();
    d.ellipse({64, 73}, 34, 24, moss).depth(5);
    d.circle({64 + look, 73}, 12, cream).flat();
    d.circle({64 + look * 1.25, 73}, 6, ink).detail();
    d.part();
    for (const double x : {34.0, 94.0}) d.line_to({x, 116}, {x, m.height}, 3, shell);
}

// Walls made of light. One of them is always a little late.
void hologram(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    // In frame 5 the wall jumps 6 to the right. Everything in the face adds the same shift and
    // jumps along.
    const double shift = m.frame == 5 ? 6 : 0;
    const Shape& wall =
        d.box(1 + shift, 0, m.width - 1 + shift, m.height, rgb(96, 226, 214)).detail().see_through(0.42);
    // The lines are 8 apart and sink by 8 in a beat, so each ends where the next one began. They
    // are tied to the wall because the lowest would otherwise run out below it.
    for (double y = 3; y < m.height; y += 8)
        d.box(0, y + 8 * m.beat, m.width + shift, y + 2.4 + 8 * m.beat, cream)
            .detail()
            .see_through(0.34)
            .on(wall);
    // Walls wider than high are done here; square and upright ones get a face. That is placed
    // around x = 32 and doesn't follow the width.
    if (m.width > m.height) return;
    const double y = m.height * 0.42;
    for (const double x : {20.0, 44.0}) d.circle({x + shift, y}, 7, cream).detail().see_through(0.9);
    for (const double x : {21.0, 45.0}) d.circle({x + shift, y}, 3, teal).detail();
    d.stroke(curve({{18 + shift, y + 20}, {32 + shift, y + 27}, {46 + shift, y + 20}}), {2.4}, cream)
        .detail();
}

// They missed.
void dummy(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.5;
    // The limbs all start in the middle and are drawn first, so that the body hides where they
    // meet.
    for (const double angle : {38.0, 142.0, 218.0, 322.0})
        d.line_to(middle, middle + towards(angle) * 42, 7, mix(honey, slate, 0.2)).depth(3);
    d.part();
    d.ellipse(middle + Point{0, 4}, 17, 22, mix(honey, slate, 0.1)).depth(5);
    d.circle(middle - Point{0, 24}, 15, mix(honey, slate, 0.1)).depth(4);
    d.part();
    for (const Point& at : {middle + Point{0, 4}, middle - Point{0, 24}}) {
        d.circle(at, 8, cream).flat();
        // Two opposite quarters of the white disc are filled with ink. The point halfway, at
        // corner + 45, bends the outer edge so that it stays near the circle.
        for (const double corner : {90.0, 270.0})
            d.polygon(
                 {at, at + towards(corner) * 8, at + towards(corner + 45) * 8, at + towards(corner + 90) * 8},
                 ink)
                .detail();
    }
}

void target(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.8;
    // From large to small, 92, 73, 54, 35 and 16, since each disc covers the middle of the one
    // before. An odd number of rings makes both the outermost and the bull's eye red.
    for (int ring = 0; ring < 5; ++ring) d.circle(middle, 92 - 19 * ring, ring % 2 ? cream : red).flat();
}

// At the heart of each planet somebody is baking.
void oven(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    const Color clay = rgb(136, 58, 52), fire = mix(orange, honey, 0.5 + 0.4 * m.wave());
    d.outline = 1.6;
    // The dome goes 20 below the floor, which keeps its lower outline out of the picture.
    d.blob({{x - 270, floor + 20},
            {x - 252, 130},
            {x - 130, 26},
            {x, 8},
            {x + 130, 26},
            {x + 252, 130},
            {x + 270, floor + 20}},
           clay)
        .depth(18);
    // Nine joints between bricks, from 104 to 256 degrees around the middle of the floor, each a
    // short line from 196 to 244 out.
    for (int k = -4; k <= 4; ++k) {
        const double angle = 180 + k * 19;
        d.line_to(Point{x, floor} + towards(angle) * 196, Point{x, floor} + towards(angle) * 244, 2,
                  shaded(clay, 0.2))
            .detail();
    }
    d.part();
    const Shape& mouth = d.blob({{x - 150, floor + 10},
                                 {x - 140, 196},
                                 {x - 70, 158},
                                 {x + 70, 158},
                                 {x + 140, 196},
                                 {x + 150, floor + 10}},
                                brick)
                             .flat();
    for (int k = -4; k <= 4; ++k) {
        // The 0.37 puts each flame at another point of the same sine, so they don't rise together.
        // A beat is one full period, and the flames end as they began, between 26 and 74 high
        // before the tip adds 20.
        const double high = 50 + 24 * std::sin((m.beat + k * 0.37) * 2 * pi);
        d.blob({{x + k * 32 - 24, floor + 12},
                {x + k * 32 - 6, floor - high * 0.6},
                {x + k * 32 + 6, floor - high - 20},
                {x + k * 32 + 24, floor + 12}},
               k % 2 ? fire : orange)
            .detail()
            .on(mouth);
    }
    d.part();
    for (const double eye : {-74.0, 74.0}) {
        d.ellipse({x + eye, 104}, 26, 22, cream).flat();
        d.circle({x + eye + 8 * m.wave(), 108}, 10, ink).detail();
        // The factors 1.4 and 0.6 also mirror the brow, because eye changes its sign. The inner
        // end lies at 80 and the outer at 70, which makes it look stern.
        d.line_to({x + eye * 1.4, 70}, {x + eye * 0.6, 80}, 5, shaded(clay)).detail();
    }
}

void parcels(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    const Color card = mix(tan, violet, 0.2);
    for (int k = 0; k < 5; ++k) {
        // Stacked upwards from the floor. The step is 26 but a parcel is 28 high, so each one
        // overlaps the one below by 2 and no gap shows.
        const double y = m.height - 26 * (k + 1), x = 18 + 14 * scatter(k, 2);
        d.part();
        d.box(x, y, x + 108, y + 28, k % 2 ? card : lit(card, 0.14), 2).depth(6);
        d.circle({x + 54, y + 14}, 8, mix(red, violet, 0.2)).flat();
    }
}

void crate(Drawing& d, const Moment& m) {
    const Color card = mix(tan, violet, 0.12);
    d.outline = 1.8;
    d.box(1, 1, m.width - 1, m.height - 1, card, 4).depth(12);
    d.box(1, 1, m.width - 1, 24, lit(card, 0.25), 4).flat();
    d.part();
    d.circle({m.width / 2, 92}, 44, cream).flat();
    d.polygon({{m.width / 2 - 26, 72}, {m.width / 2 + 26, 72}, {m.width / 2, 122}}, honey, 4).flat();
    // These dots are fixed around x = 80, while disc and slice follow the width. They are in the
    // middle when the picture is 160 wide.
    for (const Point& at : {Point{72, 84}, Point{88, 86}, Point{80, 102}}) d.circle(at, 5, red).detail();
}

// He only wanted his peace.

constexpr Color cheek = rgb(122, 206, 132);

void alien(Drawing& d, const Moment& m) {
    // In a storm the hop is an absolute value, so he only jumps up from his place; otherwise he
    // sways by 2 both ways. What belongs to the body subtracts hop, the legs and the things beside
    // him don't.
    const double x = 62, floor = m.height, hop = m.says("storm") ? 8 * std::abs(m.wave(2)) : 2 * m.wave();
    const bool cross = m.says("storm"), proud = m.says("proud");
    d.outline = 1.6;
    for (const double leg : {-10.0, 10.0}) d.line_to({x + leg, floor - 22}, {x + leg, floor - 3}, 4, cheek);
    d.part();
    d.blob({{x - 26, floor - 16 - hop},
            {x - 24, floor - 62 - hop},
            {x, floor - 82 - hop},
            {x + 24, floor - 62 - hop},
            {x + 26, floor - 16 - hop}},
           cheek)
        .depth(7);
    d.line_to({x, floor - 82 - hop}, {x + 4, floor - 102 - hop}, 1.6, cheek);
    d.circle({x + 5, floor - 104 - hop}, 5, rose).flat();
    d.part();
    d.circle({x + 4, floor - 54 - hop}, 15, cream).flat();
    d.circle({x + 8, floor - 54 - hop}, 6, ink).detail();
    if (cross || m.says("suitcase"))
        d.line_to({x - 12, floor - 74 - hop}, {x + 18, floor - 66 - hop}, 4, shaded(cheek, 0.4)).detail();
    // The corners stay at 30 above the floor and only the middle changes: 25 when proud is a wide
    // smile, 36 when cross is a frown, and 28 is a faint smile.
    d.stroke(curve({{x - 6, floor - 30 - hop},
                    {x + 4, floor -
                                (proud   ? 25
                                 : cross ? 36
                                         : 28) -
                                hop},
                    {x + 14, floor - 30 - hop}}),
             {2}, ink)
        .detail();
    d.part();
    // How far the hands are above the shoulders. The elbows rise by 0.4 of it, and -2 lets the
    // arms hang out sideways, a little below shoulder height.
    const double raised = cross ? 34 + 10 * m.wave(2) : proud ? 30 : -2;
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({{x + side * 24, floor - 44 - hop},
                        {x + side * 38, floor - 44 - raised * 0.4 - hop},
                        {x + side * 40, floor - 44 - raised - hop}}),
                 {4}, cheek);
    d.part();
    // He gets exactly one thing beside him, and the first test that holds decides which. The
    // trowel is for a moment that says none of the three.
    if (m.says("breakfast")) {  // an egg, and a flower
        d.line_to({134, floor - 30}, {134, floor}, 4, wood);
        d.box(104, floor - 36, 176, floor - 28, wood, 3).depth(2);
        d.part();
        d.blob(
             {{116, floor - 38}, {120, floor - 52}, {127, floor - 56}, {134, floor - 52}, {138, floor - 38}},
             cream)
            .depth(3);
        // Stem and blossom add the same sway, so that the flower doesn't come off.
        d.line_to({160, floor - 38}, {160 + 2 * m.wave(), floor - 60}, 1.6, leaf);
        for (int k = 0; k < 5; ++k)
            d.circle(Point{160 + 2 * m.wave(), floor - 62} + towards(k * 72) * 6, 4, rose).detail();
    } else if (cross) {  // there went the table
        const Placement before = d.place;
        // The table is drawn around the centre of its top and makes one whole turn in a beat. The
        // old placement is put back afterwards, so nothing drawn later turns with it.
        d.place = before.at({146, floor - 66 - 10 * m.wave()}).turned(360 * m.beat);
        d.box(-30, -4, 30, 4, wood, 3).depth(2);
        d.line_to({0, 4}, {0, 30}, 4, wood);
        d.place = before;
    } else if (m.says("suitcase")) {
        d.box(104, floor - 46, 172, floor, rust, 6).depth(7);
        d.stroke(curve({{126, floor - 46}, {128, floor - 58}, {148, floor - 58}, {150, floor - 46}}), {3},
                 wood);
        d.line_to({120, floor - 45}, {120, floor - 2}, 2.4, lemon).detail();
        d.line_to({156, floor - 45}, {156, floor - 2}, 2.4, lemon).detail();
        d.ellipse({138, floor - 22}, 11, 8, cheek).flat();
    } else {  // a trowel
        d.line_to({102, floor - 74}, {112, floor - 90}, 3, wood);
        d.polygon({{104, floor - 92}, {130, floor - 106}, {122, floor - 84}}, steel, 2).flat();
    }
}

// Where somebody has been in a hurry

void bulkhead(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    const Color plate = rgb(196, 132, 70);
    d.box(1, 1, m.width - 1, m.height - 1, plate, 5).depth(8);
    // One width for each of the five points, thin at both ends. The branch below starts at 30, 42,
    // which is also a point of this crack, so move them together.
    d.stroke({{8, 50}, {24, 36}, {30, 42}, {42, 22}, {56, 12}}, {1, 2.4, 2, 2.4, 1}, brick).detail();
    d.stroke({{30, 42}, {40, 54}}, {2, 1}, brick).detail();
    for (const double x : {10.0, m.width - 10})
        for (const double y : {10.0, m.height - 10}) d.circle({x, y}, 3, lit(plate, 0.45)).detail();
}

void bunk(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    const Color frame = rgb(116, 76, 84);
    for (const double x : {10.0, m.width - 10}) d.line_to({x, 14}, {x, m.height}, 5, frame);
    for (const double y : {70.0, 156.0}) {
        d.part();
        d.box(8, y, m.width - 8, y + 12, frame, 3).depth(3);
        d.box(14, y - 16, m.width - 14, y + 2, lit(frame, 0.4), 7).depth(5);
        d.ellipse({38, y - 20}, 22, 10, cream).depth(4);
    }
    d.part();  // one who sleeps through it all
    const double breath = 3 * m.wave();
    // The centre rises by as much as the radius grows: 136 - breath + 16 + breath is 152 at any
    // moment. The sleeper swells upwards and stays on the mattress.
    d.ellipse({108, 136 - breath}, 52, 16 + breath, mix(sky, frame, 0.35)).depth(6);
    d.circle({40, 130}, 11, cheek).depth(3);
    d.line_to({36, 130}, {44, 131}, 1.4, ink).detail();
}

// Only who rolls gets past those.
void towel(Drawing& d, const Moment&) {
    d.outline = 1.6;
    d.circle({32, 32}, 29, cream).depth(7);
    std::vector<Point> rolled;
    // Fifty steps of 18 degrees are two and a half turns, while the radius grows from 3 to 27.
    // That stays just inside the disc of 29.
    for (int i = 0; i <= 50; ++i) rolled.push_back(Point{32, 32} + towards(i * 18) * (3 + i * 0.48));
    d.stroke(rolled, {2.6}, rose).detail();
}

void towel_sign(Drawing& d, const Moment& m) {
    for (const double x : {m.width * 0.25, m.width * 0.75}) d.line_to({x, 0}, {x, 16}, 2.4, ink).flat();
    // The board starts at 12 and is drawn after the strings, which reach down to 16, so it hides
    // their ends.
    d.box(2, 12, m.width - 2, m.height - 2, cream, 5).depth(4);
    paint_centred(d, "ROLL TOWELS", {m.width / 2 + 1, 23}, 17, brick);
}

void slippers(Drawing& d, const Moment&) {
    d.outline = 1.4;
    // The points are used as mere pairs here: the first number is the place from left to right,
    // the second the angle of the slipper and not a height.
    for (const auto& [x, turned] : {Point{26, -12}, Point{68, 24}}) {
        d.part();
        d.ellipse({x, 38}, 20, 8, rose, turned).depth(3);
        d.ellipse({x + 8, 33}, 11, 9, lit(rose, 0.4), turned).flat();
    }
}

void porthole(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 1.2;
    d.circle(middle, 44, rgb(88, 100, 130)).depth(5);
    const Shape& glass = d.circle(middle, 34, dark).flat();
    for (int i = 0; i < 9; ++i)
        d.circle({m.width * scatter(i, 1), m.height * scatter(i, 2)}, 1 + scatter(i, 3),
                 mix(lemon, violet, 0.3))
            .detail()
            .on(glass);
    // At 39 the rivets sit in the middle of the rim, between the glass at 34 and the edge at 44.
    for (int k = 0; k < 6; ++k) d.circle(middle + towards(k * 60) * 39, 2.4, rgb(126, 138, 168)).detail();
}

void shower(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    const Color pipe = mix(steel, bark, 0.2);
    d.stroke({{24, m.height}, {24, 26}, {34, 16}, {74, 16}, {80, 30}}, {4}, pipe);
    d.part();
    d.polygon({{66, 30}, {94, 30}, {106, 46}, {54, 46}}, pipe, 3).depth(4);
    d.outline = 0;
    d.part();
    for (int k = 0; k < 5; ++k)
        for (int drop = 0; drop < 5; ++drop) {
            // The 11 for each column keeps the drops from falling in rows, and fmod brings those
            // that are past 164 back to the top. In column 4 at beat 0, drop 4 is at 136 + 44 =
            // 180, which leaves 16 and a y of 70.
            const double y = 54 + std::fmod(drop * 34 + 34 * m.beat + 11 * k, 164);
            d.line_to({60.0 + k * 10, y}, {60.0 + k * 10, y + 13}, 1.7, ice).detail().see_through(0.75);
        }
}

void trays(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (int k = 0; k < 4; ++k) {
        // The pile grows upwards by 19 for each tray. The food is drawn before its tray, so the
        // tray hides the lower half of it.
        const double y = m.height - 8 - k * 19, x = 10 + 16 * scatter(k, 5);
        d.part();
        d.ellipse({x + 62, y - 8}, 26, 9, k % 2 ? honey : leaf).depth(3);
        d.box(x, y - 6, x + 124, y + 2, smoke, 3).depth(2);
    }
}

// A planet at breakfast time
void window(Drawing& d, const Moment& m) {
    const double x = m.width / 2, y = m.height / 2;
    d.outline = 2;
    // Half the width serves as both centre and radius. Taking off 4 here and 26 for the glass
    // leaves a frame 22 wide in a picture of any size.
    d.ellipse({x, y}, x - 4, y - 4, steel).depth(12);
    const Shape& glass = d.ellipse({x, y}, x - 26, y - 26, dark).flat();
    for (int i = 0; i < 40; ++i)
        d.circle({m.width * scatter(i, 1), m.height * scatter(i, 2)}, 0.8 + scatter(i, 3), lemon)
            .detail()
            .on(glass);
    d.circle({x, y + 14}, 138, tan).detail().on(glass);
    d.circle({x + 2, y + 16}, 120, brick).detail().on(glass);
    d.circle({x + 2, y + 16}, 112, honey).detail().on(glass);
    for (int k = 0; k < 11; ++k)
        d.circle(Point{x, y + 14} + towards(k * 67) * (26.0 + 7.4 * k), 13, k % 3 ? red : moss)
            .detail()
            .on(glass);
    // The bites are discs in the dark of the sky behind, so they look like missing pieces. They
    // must come after the toppings and keep the colour of the glass.
    for (int k = 0; k < 4; ++k)  // somebody was hungry
        d.circle(Point{x + 104, y - 88} + towards(210 + k * 42) * (k % 2 ? 34 : 26), 36, dark)
            .detail()
            .on(glass);
    d.part();
    for (int k = 0; k < 12; ++k)
        d.circle({x + (x - 14) * std::cos(k * 30 * degrees), y + (y - 14) * std::sin(k * 30 * degrees)}, 5,
                 lit(steel))
            .flat();
}

// Who sleeps in this one dreams of flying.
void cot(Drawing& d, const Moment& m) {
    const double floor = m.height;
    d.outline = 1.6;
    d.polygon({{24, floor - 92}, {60, floor - 64}, {60, floor - 30}, {10, floor - 8}}, rust, 6).depth(5);
    d.part();
    d.blob({{44, floor - 74},
            {200, floor - 78},
            {262, floor - 54},
            {282, floor - 40},
            {262, floor - 24},
            {200, floor - 6},
            {44, floor - 10}},
           red)
        .depth(12);
    d.part();
    // From here on the bed is laid into the rocket: mattress, pillow and then the blanket, which
    // covers the mattress in front. Heights count from the floor, so a taller picture only adds
    // room above.
    d.box(66, floor - 92, 212, floor - 56, cream, 14).depth(6);
    d.ellipse({196, floor - 96}, 28, 14, lit(sky, 0.5)).depth(4);
    d.box(66, floor - 84, 160, floor - 52, sky, 8).depth(6);
    for (const double x : {86.0, 116.0, 144.0}) d.circle({x, floor - 68}, 5, lemon).detail();
}

// For who has lost his rocket
void mattress(Drawing& d, const Moment& m) {
    d.box(1, 4, m.width - 1, m.height - 1, cream, 7).depth(5);
    // Stopping 8 before the edge lets only whole stripes through. The buttons below start at 24
    // and step by 40, which puts them in the middle of every other gap, such as the one from 18 to
    // 30.
    for (double x = 10; x < m.width - 8; x += 20) d.box(x, 5, x + 8, m.height - 2, sky, 0).detail();
    for (double x = 24; x < m.width; x += 40) d.circle({x, 13}, 2.4, slate).detail();
}

// The stars are entered under two names with one function, which tells the cases apart by what the
// moment says.
const Table<Motif> pictures{
    {"spr_spacemattress", mattress},
    {"spr_spacestars", stars},
    {"spr_spacesparks", stars},
    {"spr_spaceheaven", heaven},
    {"spr_spaceclouds", clouds},
    {"spr_spaceworlds", worlds},
    {"spr_spaceend", end_of_space},
    {"spr_spacehole", hole},
    {"spr_spaceantenna", antenna},
    {"spr_spacecount", count},
    {"spr_spacepepperoni", pepperoni},
    {"spr_spacemouse", mouse},
    {"spr_spacecomputer", computer},
    {"spr_spacetv", television},
    {"spr_spaceholo", hologram},
    {"spr_spacedummy", dummy},
    {"spr_spacetarget", target},
    {"spr_spaceoven", oven},
    {"spr_spacecrate", crate},
    {"spr_spaceparcels", parcels},
    {"spr_spacealien", alien},
    {"spr_spacebulkhead", bulkhead},
    {"spr_spacebunk", bunk},
    {"spr_spacetowel", towel},
    {"spr_spacetowel_sign", towel_sign},
    {"spr_spaceslippers", slippers},
    {"spr_spaceporthole", porthole},
    {"spr_spaceshower", shower},
    {"spr_spacetrays", trays},
    {"spr_spacewindow", window},
    {"spr_spacecot", cot},

};

}  // namespace

}  // namespace art
