/*
 * Paints the faces of blocks, each from nothing but the Moment it is given, so the same name, size
 * and time give the same picture. Many painters start with body(), which draws the box and returns
 * a Square; cracks, eyes, planks and stars are then placed in fractions of that Square and fit
 * blocks of other sizes. body() has to come first, since what follows is laid over it. Words in
 * the name choose colours and variants, while wave, beat, progress and frame supply the motion.
 * The table at the end ties names to painters.
 */
#include "game/stand_ins/art/motif.h"

// Blocks say what breaks them: cracks give way to anything, arrows want speed, a curl wants a roll, a target
// wants a shot, an arrow downwards a body slam. What has a face and grins won't move for just anybody.
namespace art {

namespace {

// The area inside a block's outline. at() turns fractions into sprite coordinates, with 0, 0 at
// the top left and 1, 1 at the bottom right, and stretches with an oblong block. unit() is the
// shorter side: sizes and line widths are taken from it, so that circles stay round and still fit.
// A 32 by 32 block from body() goes from 1.7 to 30.3, so its unit is 28.6 and at(0.5, 0.5) is 16,
// 16.
struct Square {
    double left, top, right, bottom;
    Point at(double x, double y) const { return {left + (right - left) * x, top + (bottom - top) * y}; }
    double unit() const { return std::min(right - left, bottom - top); }
};

// Blocks touch each other, so their outline stays inside.
Square body(Drawing& d, const Moment& m, Color face, double roundness = 3) {
    // This stays set on the Drawing, so whatever the caller adds after body() has the same outline
    // width unless it changes it.
    d.outline = 1.6;
    Square square{1.7, 1.7, m.width - 1.7, m.height - 1.7};
    // Depth grows with the block but stays between 2 and 6: a 32 block gets about 3.1, while a 64
    // block would get 6.7 and is held at 6.
    double edge = std::clamp(square.unit() * 0.11, 2.0, 6.0);
    const Shape& block =
        d.box(square.left, square.top, square.right, square.bottom, face, roundness).depth(edge);
    // The light strip along the top is as high as the block is deep, so the two edges match.
    d.box(square.left, square.top, square.right, square.top + edge, lit(face, 0.45)).flat().on(block);
    return square;
}

void crack(Drawing& d, const Square& s) {
    auto line = [&](std::initializer_list<Point> points) {
        std::vector<Point> path;
        for (Point p : points) path.push_back(s.at(p.x, p.y));
        d.stroke(path, {s.unit() * 0.035, s.unit() * 0.02}, ink).detail();
    };
    // The trunk of the crack. The next line branches off at its corner 0.6, 0.45, and rocks() puts
    // embers on its corners too, so moving a point here means moving those as well.
    line({{0.52, 0.08}, {0.44, 0.3}, {0.6, 0.45}, {0.42, 0.68}, {0.5, 0.92}});
    line({{0.6, 0.45}, {0.8, 0.36}, {0.92, 0.42}});
    line({{0.5, 0.55}, {0.3, 0.5}, {0.14, 0.62}});
}

void planks(Drawing& d, const Square& s, Color wood) {
    double thick = s.unit() * 0.075;
    // Order matters: the diagonal goes first so that the frame covers its ends, and the nails come
    // last, on the corners where the boards meet.
    d.line_to(s.at(0.12, 0.88), s.at(0.88, 0.12), thick, lit(wood, 0.15)).bare();
    for (double y : {0.1, 0.9}) d.line_to(s.at(0.08, y), s.at(0.92, y), thick, lit(wood, 0.28)).bare();
    for (double x : {0.1, 0.9}) d.line_to(s.at(x, 0.1), s.at(x, 0.9), thick, lit(wood, 0.2)).bare();
    for (Point nail : {Point{0.1, 0.1}, Point{0.9, 0.1}, Point{0.1, 0.9}, Point{0.9, 0.9}})
        d.circle(s.at(nail.x, nail.y), s.unit() * 0.025 + 0.3, ink).detail();
}

void star(Drawing& d, Point center, double radius, Color color, double turned = 0) {
    std::vector<Point> points;
    // Ten corners, 36 degrees apart, take turns between the full radius and 0.48 of it, which
    // gives five tips. Since tips repeat every 72 degrees, turned by 72 looks like not turned at
    // all.
    for (int i = 0; i < 10; ++i)
        points.push_back(center + towards(180 + i * 36 + turned) * (i % 2 ? radius * 0.48 : radius));
    d.polygon(points, color, radius * 0.08).depth(1.5);
}

// y is the height of the eyes as a fraction of the square. look moves only the pupils sideways,
// also as a fraction, so callers can pass a wave to let the gaze wander; shut eyes ignore it.
void eyes(Drawing& d, const Square& s, double y, bool shut, double look = 0.02) {
    double size = s.unit() * 0.12;
    for (double x : {0.34, 0.68}) {
        if (shut) {
            // A closed lid is a line that sags by 0.05 in the middle.
            d.stroke({s.at(x - 0.1, y), s.at(x, y + 0.05), s.at(x + 0.1, y)}, {1}, ink).detail();
            continue;
        }
        d.ellipse(s.at(x, y), size, size * 1.25, rgb(255, 255, 255)).flat();
        d.circle(s.at(x + look, y + 0.03), size * 0.45, ink).detail();
    }
}

void crate(Drawing& d, const Moment& m) {
    Square s = body(d, m, rust);
    planks(d, s, rust);
    crack(d, s);
}

// Worth points: it glints. Every character has it wrapped in its own colours.
struct Paper {
    Color paper, star;
};

// Used by both the whole and the unwrapped block, so that the shreds have the colours of the paper
// they came from. The first match wins, so the order of the lines is part of the rule. The ending
// is compared with its capitals: a name that ends in "Q" gets leaf paper with a cream star.
// Without a match it is honey paper with a red star.
Paper paper_of(const Moment& m) {
    const auto is_for = [&](std::string_view ending, std::string_view word) {
        return m.name.ends_with(ending) || m.says(word);
    };
    if (is_for("N", "halloween")) return {orchid, mint};
    if (is_for("Q", "varn")) return {leaf, cream};
    if (is_for("V", "V_0")) return {bark, honey};
    if (is_for("W1", "deadW")) return {sky, cream};
    if (is_for("W2", "deadW")) return {rose, cream};
    if (is_for("TF", "deadTF")) return {teal, orange};
    return {honey, red};
}

void treat(Drawing& d, const Moment& m) {
    const Paper wrapping = paper_of(m);
    Square s = body(d, m, wrapping.paper, 5);
    for (double x : {0.2, 0.5, 0.8})
        d.line_to(s.at(x, 0.14), s.at(x, 0.94), s.unit() * 0.05, lit(wrapping.paper, 0.5)).detail();
    d.part();
    // One wave drives both size and tilt, so the star is largest just when it leans furthest to
    // one side. For a wave from -1 to 1 the radius goes from 0.27 to 0.33 of the unit and the tilt
    // from -8 to 8 degrees.
    star(d, s.at(0.5, 0.52), s.unit() * (0.3 + 0.03 * m.wave()), wrapping.star, 8 * m.wave());
}

// Unwrapped: the star jumps out, and the paper flies off in shreds.
void unwrapped(Drawing& d, const Moment& m) {
    const Paper wrapping = paper_of(m);
    const Point middle{m.width / 2, m.height / 2};
    const double size = std::min(m.width, m.height) / 2, p = m.progress;
    d.outline = 1.6;
    for (int i = 0; i < 8; ++i) {
        // The square root makes shreds shoot out and then slow down: from 0.3 of size they are at
        // 0.575 after a quarter of the time and at 0.85 at the end.
        const Point shred = middle + towards(i * 45 + 20) * (size * (0.3 + 0.55 * std::sqrt(p)));
        // Shreds shrink as they fly and are dropped below 1. On a 64 block they start at 6.4 and
        // are gone from about progress 0.85.
        const double large = size * 0.2 * (1 - p);
        if (large < 1) continue;
        d.part();
        // Corners at 0, 110 and 230 degrees make the triangle slightly uneven, like torn paper. i
        // * 70 starts each shred at another angle, and p * 300 spins it.
        d.polygon({shred + towards(i * 70 + p * 300) * large, shred + towards(i * 70 + p * 300 + 110) * large,
                   shred + towards(i * 70 + p * 300 + 230) * large},
                  wrapping.paper, 0.5)
            .flat();
    }
    d.part();
    // The star starts at about 0.35 of size, is largest with 0.5 at a third of the way and shrinks
    // to nothing. Its hop has a sine of its own that is zero at both ends. At progress 1 neither
    // shreds nor star are left.
    const double jump = size * 0.5 * std::sin((0.25 + 0.75 * p) * pi);
    if (jump > 1.5) star(d, middle + Point{0, -size * 0.25 * std::sin(p * pi)}, jump, wrapping.star, p * 140);
}

void metal(Drawing& d, const Moment& m) {
    // The super kind shifts its colour with the wave, so it seems to glow; plain metal stays
    // still.
    Square s = body(d, m, m.says("super") ? mix(orange, brick, 0.35 + 0.1 * m.wave()) : steel);
    for (Point bolt : {Point{0.12, 0.16}, Point{0.88, 0.16}, Point{0.12, 0.88}, Point{0.88, 0.88}})
        d.circle(s.at(bolt.x, bolt.y), s.unit() * 0.045 + 0.4, slate).detail();
    double thick = s.unit() * 0.07;
    for (double x : {0.26, 0.52})
        d.stroke({s.at(x, 0.28), s.at(x + 0.22, 0.52), s.at(x, 0.76)}, {thick},
                 m.says("super") ? lemon : honey)
            .depth(1);
}

void rat(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // No body() here: the ears have to rise above the head, so the head's box starts a tenth lower
    // than the square.
    Square s{2, 2, m.width - 2, m.height - 2};
    Color fur = m.says("tumble") ? mix(slate, grape, 0.5) : slate;
    double u = s.unit();
    // Ears before the head, which then covers their lower part. They reach up to 0.02 of the
    // square, the head only to 0.1.
    for (double x : {0.17, 0.83}) {
        d.circle(s.at(x, 0.17), u * 0.15, fur);
        d.circle(s.at(x, 0.18), u * 0.08, rose).detail();
    }
    d.part();
    d.box(s.left, s.top + u * 0.1, s.right, s.bottom, fur, u * 0.3).depth(u * 0.1);
    d.ellipse(s.at(0.5, 0.72), u * 0.3, u * 0.2, lit(fur, 0.35)).detail();
    eyes(d, s, 0.42, m.says("dead"), 0.03 * m.wave());
    d.ellipse(s.at(0.5, 0.6), u * 0.08, u * 0.055, rose);
    // box() wants four numbers, so x and y are each picked from an at() whose other coordinate
    // doesn't matter.
    d.box(s.at(0.42, 0).x, s.at(0, 0.72).y, s.at(0.58, 0).x, s.at(0, 0.86).y, cream, 1).flat();
    d.line_to(s.at(0.5, 0.73), s.at(0.5, 0.85), 0.4, ink).detail();
    if (!m.says("tumble")) return;
    std::vector<Point> curl;
    // A spiral: each point turns 45 degrees further and lies 0.009 of the unit further out. The 14
    // points make a little over one and a half turns.
    for (int i = 0; i < 14; ++i) curl.push_back(s.at(0.5, 0.23) + towards(i * 45) * (u * 0.009 * i));
    d.stroke(curl, {u * 0.025}, cream).detail();
}

void dynamite(Drawing& d, const Moment& m) {
    Square s = body(d, m, red);
    // Two lines split the red face into three sticks. The band is drawn after them and hides their
    // middle, which leaves a clear label for the bomb.
    for (double x : {0.33, 0.66}) d.line_to(s.at(x, 0.06), s.at(x, 0.96), 0.7, ink).detail();
    d.box(s.left, s.at(0, 0.36).y, s.right, s.at(0, 0.7).y, cream).flat();
    Point bomb = s.at(0.5, 0.54);
    d.circle(bomb, s.unit() * 0.11, ink).detail();
    d.line_to(bomb, s.at(0.66, 0.4), 0.9, ink).detail();
    star(d, s.at(0.68, 0.4), s.unit() * (0.08 + 0.03 * m.wave(2)), orange);
}

// What the one thing that breaks a block looks like, on its face

void face_with_bomb(Drawing& d, const Moment& m) {
    Square s = body(d, m, slate);
    const double u = s.unit();
    d.circle(s.at(0.47, 0.6), u * 0.24, night).depth(u * 0.08);
    // The fuse starts on the rim of the bomb, about 0.24 of the unit from its middle, and ends
    // where the spark sits. Moving the bomb means moving all three.
    d.stroke(curve({s.at(0.6, 0.4), s.at(0.68, 0.27), s.at(0.78, 0.28)}), {u * 0.03}, tan);
    star(d, s.at(0.8, 0.28), u * (0.1 + 0.02 * m.wave(2)), orange, 20 * m.wave());
}

void face_with_cheese_ball(Drawing& d, const Moment& m) {
    Square s = body(d, m, bark);
    const double u = s.unit();
    d.circle(s.at(0.5, 0.55), u * 0.33, honey).depth(u * 0.08);
    for (Point hole : {Point{0.4, 0.45}, Point{0.62, 0.5}, Point{0.48, 0.7}})
        d.circle(s.at(hole.x, hole.y), u * 0.055, orange).detail();
}

void face_with_barrel(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(bark, slate, 0.4));
    const double u = s.unit();
    const Shape& barrel = d.blob({s.at(0.33, 0.24), s.at(0.67, 0.24), s.at(0.76, 0.55), s.at(0.67, 0.86),
                                  s.at(0.33, 0.86), s.at(0.24, 0.55)},
                                 rust)
                              .depth(u * 0.06);
    // The hoops run across the whole block and rely on on(barrel) to end at its sides.
    for (double y : {0.4, 0.7}) d.line_to(s.at(0, y), s.at(1, y), u * 0.035, smoke).flat().on(barrel);
}

void face_with_chicken(Drawing& d, const Moment& m) {
    Square s = body(d, m, sea);
    const double u = s.unit();
    // The comb: the outer two circles sit 0.03 lower than the middle one, following the head. The
    // head is drawn afterwards and covers their lower halves.
    for (double x : {0.4, 0.5, 0.6}) d.circle(s.at(x, 0.28 + std::abs(x - 0.5) * 0.3), u * 0.08, red).flat();
    d.part();
    d.circle(s.at(0.5, 0.55), u * 0.25, cream).depth(u * 0.05);
    // Only the tip of the beak follows the wave, so it opens and closes while its upper edge stays
    // put.
    d.polygon({s.at(0.42, 0.58), s.at(0.58, 0.58), s.at(0.5, 0.76 + 0.02 * m.wave(2))}, orange, 0.5).flat();
    for (double x : {0.4, 0.6}) d.circle(s.at(x, 0.48), u * 0.04, ink).detail();
}

void face_with_thrown_enemy(Drawing& d, const Moment& m) {
    Square s = body(d, m, brick);
    const double u = s.unit();
    for (double y : {0.36, 0.52, 0.68}) d.line_to(s.at(0.1, y), s.at(0.32, y), u * 0.025, cream).detail();
    d.circle(s.at(0.6, 0.54), u * 0.25, leaf).depth(u * 0.06);
    for (double x : {0.51, 0.69})
        for (double way : {-1.0, 1.0})
            d.line_to(s.at(x - 0.045, 0.48 - 0.045 * way), s.at(x + 0.045, 0.48 + 0.045 * way), u * 0.02, ink)
                .detail();
    d.ellipse(s.at(0.6, 0.65), u * 0.06, u * 0.045, ink).detail();
}

void face_with_fight(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(grape, slate, 0.3));
    const double u = s.unit();
    // The middles are about 0.28 of the unit apart on a square block, less than two radii of 0.2,
    // so the balls overlap, and the star covers the spot where they meet.
    d.circle(s.at(0.4, 0.45), u * 0.2, orange).flat();
    d.part();
    d.circle(s.at(0.6, 0.65), u * 0.2, sky).flat();
    d.part();
    star(d, s.at(0.5, 0.55), u * 0.14, cream, 15);
}

void face_with_ghost(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(mint, slate, 0.35), 8);
    eyes(d, s, 0.4, false, 0.03 * m.wave());
    const double u = s.unit();
    // The stroke thins from 0.07 to 0.015 of the unit, and the green stalk starts at its thick
    // end.
    d.stroke(curve({s.at(0.3, 0.68), s.at(0.5, 0.84), s.at(0.72, 0.7)}), {u * 0.07, u * 0.05, u * 0.015},
             red);
    d.line_to(s.at(0.3, 0.68), s.at(0.23, 0.6), u * 0.025, moss);
}

void ghost(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(mint, ice, 0.5));
    const double u = s.unit();
    // The lower middle point is at 0.76 while the corners hang down to 0.86, which gives the hem
    // its notch.
    d.blob({s.at(0.5, 0.18), s.at(0.76, 0.4), s.at(0.8, 0.86), s.at(0.5, 0.76), s.at(0.2, 0.86),
            s.at(0.24, 0.4)},
           cream)
        .detail();
    for (double x : {0.4, 0.6}) d.ellipse(s.at(x, 0.46), u * 0.05, u * 0.08, ink).detail();
}

void rocks(Drawing& d, const Moment& m) {
    const bool weak = m.says("destructible");
    Square s = body(d, m, weak ? cocoa : mix(slate, cocoa, 0.35), 6);
    const double u = s.unit();
    const Color light = lit(weak ? cocoa : slate, 0.16);
    d.ellipse(s.at(0.3, 0.34), u * 0.2, u * 0.14, light).detail();
    d.ellipse(s.at(0.72, 0.5), u * 0.17, u * 0.2, light).detail();
    d.ellipse(s.at(0.34, 0.74), u * 0.22, u * 0.14, light).detail();
    if (!weak) return;
    // Two of the embers below lie exactly on corners of this crack and the other two close to it.
    // Their tilt comes from their x alone, so they don't flicker between frames.
    crack(d, s);
    // It smoulders: this is where the fuse belongs.
    for (Point ember : {Point{0.52, 0.1}, Point{0.6, 0.45}, Point{0.42, 0.68}, Point{0.88, 0.41}})
        star(d, s.at(ember.x, ember.y), u * 0.08, orange, ember.x * 200);
}

void asteroid(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& rock = d.blob({{w * 0.3, 4},
                                {w * 0.72, 7},
                                {w - 4, h * 0.4},
                                {w * 0.86, h * 0.8},
                                {w * 0.5, h - 4},
                                {w * 0.12, h * 0.82},
                                {4, h * 0.42}},
                               mix(grape, slate, 0.5))
                            .depth(w * 0.1);
    // The outline stands still while the craters slide right by half a width per beat, which makes
    // the rock seem to roll. They start 0.2 of the width further left, so the first one comes in
    // from outside.
    const double turned = m.beat * w * 0.5;
    for (Point crater : {Point{0.1, 0.3}, Point{0.35, 0.65}, Point{0.6, 0.3}, Point{0.85, 0.7}})
        d.ellipse({crater.x * w + turned - w * 0.2, crater.y * h}, w * 0.09, h * 0.08, night)
            .detail()
            .on(rock);
}

void glass(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // body() returns only the Square and not the Shape, so a pane that needs see_through() has to
    // draw its own box, with the same inset.
    Square s{1.7, 1.7, m.width - 1.7, m.height - 1.7};
    d.box(s.left, s.top, s.right, s.bottom, lit(ice, 0.4), 2).flat().see_through(0.7);
    for (double x : {0.25, 0.45})
        d.line_to(s.at(x, 0.75), s.at(x + 0.35, 0.25), s.unit() * 0.035, cream).detail().see_through(0.9);
}

// A wall from one side, a crate from the other
void one_way(Drawing& d, const Moment& m) {
    Square s = body(d, m, rust);
    planks(d, s, rust);
    d.part();
    // Covers the left half of the finished crate; the arrow on the right half points at this wall.
    d.box(s.left, s.top, s.at(0.5, 0).x, s.bottom, mix(night, slate, 0.4), 3).depth(s.unit() * 0.06);
    for (double y : {0.25, 0.5, 0.75})
        d.line_to(s.at(0.06, y), s.at(0.42, y), s.unit() * 0.015, night).detail();
    d.part();
    d.polygon({s.at(0.56, 0.5), s.at(0.74, 0.3), s.at(0.74, 0.42), s.at(0.92, 0.42), s.at(0.92, 0.58),
               s.at(0.74, 0.58), s.at(0.74, 0.7)},
              honey, 0.5)
        .depth(1);
}

void frozen(Drawing& d, const Moment& m) {
    Square s = body(d, m, sky, 4);
    d.line_to(s.at(0.2, 0.62), s.at(0.6, 0.2), s.unit() * 0.06, cream).detail().see_through(0.8);
    d.line_to(s.at(0.42, 0.72), s.at(0.76, 0.36), s.unit() * 0.035, cream).detail().see_through(0.8);
    d.stroke({s.at(0.86, 0.9), s.at(0.7, 0.7), s.at(0.82, 0.56)}, {0.9, 0.5}, sea).detail();
}

void frozen_slope(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // The slope rises to the right, with the solid corner at the bottom right. body() can only
    // draw boxes, so this works on width and height directly. The glint runs parallel to the
    // slope, inside the ice.
    const Shape& ice = d.polygon({{1, h - 1}, {w - 1, 1}, {w - 1, h - 1}}, sky).depth(4);
    d.line_to({w * 0.5, h * 0.8}, {w * 0.8, h * 0.5}, w * 0.07, cream).detail().see_through(0.8).on(ice);
}

// Too thick for a heater: only what hits it hard gets through.
void cracked_ice(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(sky, sea, 0.55), 4);
    d.line_to(s.at(0.12, 0.4), s.at(0.34, 0.16), s.unit() * 0.05, cream).detail().see_through(0.8);
    crack(d, s);
}

void marble(Drawing& d, const Moment& m) {
    Square s = body(d, m, smoke, 2);
    for (double x : {0.18, 0.4, 0.62})
        d.stroke({s.at(x, 0.3), s.at(x + 0.2, 0.54), s.at(x, 0.78)}, {s.unit() * 0.05}, sky).detail();
    d.stroke(curve({s.at(0.06, 0.4), s.at(0.36, 0.5), s.at(0.56, 0.3), s.at(0.95, 0.42)}), {0.9}, steel)
        .detail();
    d.stroke(curve({s.at(0.2, 0.92), s.at(0.4, 0.7), s.at(0.78, 0.74), s.at(0.9, 0.92)}), {0.7}, steel)
        .detail();
}

// No more than a frame: nobody can stand on it.
void place_of(Drawing& d, const Moment& m, Color color) {
    // Stays at 0 after the call, so crumbs drawn on top of the frame have no outline from here
    // either.
    d.outline = 0;
    // Dashes 4 long every 9. Stopping before width - 6 keeps the last one inside: at width 32 they
    // start at 3, 12 and 21 and end at 25.
    for (double from = 3; from < m.width - 6; from += 9)
        for (double edge : {3.0, m.height - 3}) d.line_to({from, edge}, {from + 4, edge}, 1, color).flat();
    for (double from = 3; from < m.height - 6; from += 9)
        for (double edge : {3.0, m.width - 3}) d.line_to({edge, from}, {edge, from + 4}, 1, color).flat();
}

// Cracks under whoever stands on it, falls to crumbs, and grows again
void cheese(Drawing& d, const Moment& m) {
    if (m.says("fall")) {
        place_of(d, m, honey);
        // Crumbs fall and shrink together. At height 32 they start with radius 7.7 at y = 9.6 and
        // halfway are down to 3.8 at y = 17.6; every second one hangs a little lower. At progress
        // 1 only the frame is left.
        const double size = m.height * 0.24 * (1 - m.progress), low = m.height * (0.3 + 0.5 * m.progress);
        if (m.progress < 1)
            for (int i = 0; i < 5; ++i)
                d.circle({m.width * (0.14 + 0.18 * i), low + i % 2 * m.height * 0.14}, size, honey).detail();
        return;
    }
    if (m.says("reform")) {
        const double size = 0.6 + 0.4 * m.progress;
        // Grows from 0.6 to full size around the middle of the sprite. At width 32 it starts 19.2
        // wide with 6.4 free on either side. This replaces the placement rather than adding to it,
        // and must come before body() draws.
        d.place = Placement{}.at(Point{m.width, m.height} * (0.5 - 0.5 * size)).scaled(size);
    }
    Square s = body(d, m, honey, 3);
    struct Hole {
        double x, y, size;
    };
    for (Hole hole :
         {Hole{0.28, 0.4, 0.12}, Hole{0.7, 0.32, 0.08}, Hole{0.62, 0.7, 0.15}, Hole{0.22, 0.78, 0.07}})
        d.circle(s.at(hole.x, hole.y), s.unit() * hole.size, orange).detail();
    // Frame 0 is the untouched block; while it grows back it has no cracks, whatever the frame.
    if (m.frame > 0 && !m.says("reform")) crack(d, s);
}

void curl(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(teal, slate, 0.3));
    std::vector<Point> line;
    // Nine steps of 40 degrees make a turn, and each step goes out by 0.019 of the unit. So
    // neighbouring turns are 0.17 apart, wide enough for a line of 0.05. Starting at 2 leaves the
    // middle open.
    for (int i = 2; i < 20; ++i) line.push_back(s.at(0.5, 0.54) + towards(i * 40) * (s.unit() * 0.019 * i));
    d.stroke(line, {s.unit() * 0.05}, cream).flat();
}

void target(Drawing& d, const Moment& m) {
    Square s = body(d, m, bark);
    const Color rings[] = {cream, red, cream, red};
    // From the largest ring to the smallest, since each covers the middle of the one before. The
    // count has to match the list of colours.
    for (int i = 0; i < 4; ++i) d.circle(s.at(0.5, 0.54), s.unit() * (0.36 - i * 0.09), rings[i]).detail();
}

// The first match wins: a colour in the name beats "happy", and a name with none of these words is
// orchid.
Color mood_color(const Moment& m) {
    return m.says("blue")     ? sky
           : m.says("green")  ? leaf
           : m.says("pink")   ? rose
           : m.says("yellow") ? lemon
           : m.says("happy")  ? mint
                              : orchid;
}

// What obeys a switch is awake and solid, or asleep and no more than a frame.
void moody(Drawing& d, const Moment& m) {
    const Color color = mood_color(m);
    // Asleep or open comes before everything else, so such a block shows no face and no crack,
    // only the frame in its own colour.
    if (m.says("sleep") || m.says("open")) return place_of(d, m, color);
    const bool sad = m.says("sad");
    Square s = body(d, m, color, 5);
    if (m.says("trigger")) crack(d, s);
    eyes(d, s, 0.44, sad);
    // y grows downwards: a positive bend pulls the middle of the mouth down to 0.81 for a smile, a
    // negative one lifts it to 0.66 for a frown.
    const double bend = sad ? -0.06 : 0.09;
    d.stroke(curve({s.at(0.34, 0.72), s.at(0.5, 0.72 + bend), s.at(0.66, 0.72)}), {1.1}, ink).detail();
}

void spikes(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    // As many spikes as fit at 11 or wider, and at least one, which also keeps the division below
    // from dividing by zero. Width 32 gives two of 16, width 64 five of 12.8.
    int count = std::max(1, int(m.width / 11));
    double wide = m.width / count;
    for (int i = 0; i < count; ++i)
        d.polygon(
             {{i * wide + 1.5, m.height + 2}, {(i + 0.5) * wide, 3}, {(i + 1) * wide - 1.5, m.height + 2}},
             smoke)
            .depth(2.5);
    d.part();
    // Drawn last to hide the feet of the spikes. It sticks out by 3 on both sides, so that a row
    // of these has one unbroken base.
    d.box(-3, m.height - m.height * 0.2, m.width + 3, m.height + 4, slate).flat();
}

void plug(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(night, rose, 0.3));
    crack(d, s);
}

// One row can hold several names, separated by spaces. Variants that share a row are told apart
// inside the painter: metal() asks for "super", rat() for "tumble", rocks() for "destructible".
// Rows need no sizes, because these painters take width and height from the Moment.
const Table<Motif> pictures{
    {"block solid wall breakable destroyable towerblock bigblock smallbreak bigdoughblockdead", crate},
    {"destroyable2 bigbreakable smallbreak2 scoreblock halloweenbigblock halloweensmallblock doughblock",
     treat},
    {"pizzablockdead bigpizzablockdead", unwrapped},
    {"metalblock metal supermetal", metal},
    {"ratblock rattumble rattumbleblock", rat},
    {"tntblock tnt", dynamite},
    {"iceblock frozenblock icicleblock", frozen},
    {"iceblockslope", frozen_slope},
    {"iceblock_breakable", cracked_ice},
    {"marbleblock marble harddoughblock", marble},
    {"cheeseblock", cheese},
    {"rollblock tumbleblock ballblock", curl},
    {"shotgunblock targetblock", target},
    {"switchblock spaceblock switchblue switchgreen switchpink switchyellow colorblock colourblock", moody},
    {"bombblock", face_with_bomb},
    {"cheeseballblock", face_with_cheese_ball},
    {"barrelblock", face_with_barrel},
    {"mortblock", face_with_chicken},
    {"enemyblock", face_with_thrown_enemy},
    {"fightballblock", face_with_fight},
    {"ghostblock", face_with_ghost},
    {"ghostwall", ghost},
    {"rockblock destructiblerockblock", rocks},
    {"asteroid", asteroid},
    {"glassblock", glass},
    {"onewaybigblock", one_way},
    {"spike spikes thorn", spikes},
    {"secretblock secretbigblock secretmetalblock secretdestroyable", plug},
};

}  // namespace

}  // namespace art
