/*
 * Draws the short-lived effects around the figures, such as clouds, blasts, sparks, drops, broken
 * pieces and portals. The table at the end ties the words of sprite names to painters, and some
 * rows add a width and height for painters that count in fixed coordinates. A painter gets a
 * Drawing to fill and a Moment to read, and keeps nothing between frames. Progress drives what
 * happens once, beat and wave drive what repeats, and the frame number picks among pieces, so the
 * same frame gives the same picture again. Outline and place are state of the Drawing and are set
 * before the shapes they are meant for.
 */
#include "game/stand_ins/art/motif.h"

// Effects run once and are gone: they are largest early and then thin out, so that the eye sees them and lets
// go.
namespace art {

namespace {

Point middle(const Moment& m) { return {m.width / 2, m.height / 2}; }
// Half the shorter side less a margin of 2.5 pixels, so that a round effect and its outline stay
// inside: 64 by 40 gives 17.5. Below 5 pixels it turns negative, which is why radii are compared
// with a minimum before they are drawn.
double reach(const Moment& m) { return std::min(m.width, m.height) / 2 - 2.5; }
// The square root hurries the start: 0.70 at progress 0, the full 1 at about 0.21, and 0.03 at the
// end. The 0.06 keeps the first frame from being empty.
double swell(const Moment& m) { return std::sin(std::sqrt(std::min(1.0, m.progress * 0.92 + 0.06)) * pi); }

// Corners of a star in order around the center, tips and notches by turns, so 11 rays give 22
// points. Angles are in degrees.
std::vector<Point> burst(Point center, int rays, double outer, double inner, double turned = 0) {
    std::vector<Point> points;
    for (int i = 0; i < rays * 2; ++i) {
        // Tips vary between 0.64 and 1 times the outer radius. With a high inner radius, such as
        // the 0.72 of the explosion, the shortest tip lies deeper than the notches, which makes
        // the edge ragged. The cosine depends on the index alone, so the shape holds still from
        // frame to frame.
        double uneven = i % 2 ? inner : outer * (0.82 + 0.18 * std::cos(i * 2.4));
        points.push_back(center + towards(turned + i * 180.0 / rays) * uneven);
    }
    return points;
}

// Puffs that drift apart, along the ground if the thing is wide.
void puffs(Drawing& d, const Moment& m, Color color, double rise) {
    d.outline = 1.5;
    Point center = middle(m);
    double size = reach(m), p = m.progress;
    // Five puffs, with side at -1, -0.5, 0, 0.5 and 1. They spread by half the width and not by
    // the reach, which is what stretches a wide cloud along the ground.
    for (int i = 0; i < 5; ++i) {
        double side = (i - 2) / 2.0;
        // Puffs near the middle sit higher, which makes a heap, and i % 3 lets them climb at three
        // different speeds.
        Point at = center + Point{side * (m.width / 2 - size * 0.35) * (0.35 + 0.6 * p),
                                  m.height * 0.22 - std::abs(1 - std::abs(side)) * size * 0.3 -
                                      rise * p * size * (0.4 + 0.15 * (i % 3))};
        // Shrinks to 15 percent and not to nothing: at a reach of 29.5 the big puffs go from 12.4
        // down to 1.9.
        double radius = size * 0.42 * (1 - p * 0.85) * (i % 2 ? 0.75 : 1);
        if (radius > 0.6) d.circle(at, radius, color).depth(radius * 0.5);
    }
}

// The last argument of puffs is how fast they climb: 0.5 stays low, 1 for smoke rises twice as
// far.
void cloud(Drawing& d, const Moment& m) { puffs(d, m, cream, 0.5); }
void sand(Drawing& d, const Moment& m) { puffs(d, m, m.says("snow") ? ice : tan, 0.7); }
void smoke_cloud(Drawing& d, const Moment& m) { puffs(d, m, slate, 1); }

// Out of the ears of somebody who is angry
void steam(Drawing& d, const Moment& m) {
    // The coordinates below are fixed and count on the 100 by 100 that the table gives this
    // painter.
    d.outline = 1.3;
    for (double side : {-1.0, 1.0})
        for (int i = 0; i < 3; ++i) {
            // Three puffs per ear, a third of the way apart. When one reaches the end, fmod sends
            // it back to the ear, so the stream does not break off.
            const double along = std::fmod(m.beat + i / 3.0, 1.0);
            // The sine makes a puff smallest, with radius 1, at both ends of its way, so that its
            // jump back to the ear is hard to see. Halfway it has 7.
            d.circle({50 + side * (16 + 26 * along), 30 - 18 * along}, 1 + 6 * std::sin(along * pi), smoke)
                .depth(2);
        }
}

// What a block leaves in the air: light, so that whoever ran through it is still seen
void block_dust(Drawing& d, const Moment& m) {
    // The endings are tried from left to right, and a name with neither of them gets the pale tan.
    const Color color = m.name.ends_with("W") ? ice : m.name.ends_with("TF") ? mint : lit(tan, 0.45);
    d.outline = 1.2;
    const double size = reach(m), p = m.progress;
    for (int i = 0; i < 4; ++i) {
        // Reaches zero at the end, unlike the clouds. With a size of 29.5 the larger puffs drop
        // below the limit of 0.8 at a progress of about 0.92, and the smaller ones sooner.
        const double radius = size * 0.36 * (1 - p) * (i % 2 ? 0.7 : 1);
        if (radius > 0.8)
            d.circle(middle(m) + towards(i * 90 + 30) * (size * (0.25 + 0.45 * p)), radius, color).depth(2);
    }
}

void dash(Drawing& d, const Moment& m) {
    // A trail of four, largest in front at 0.68 of the width, the others behind it to the left and
    // 17 percent of the first one's size smaller each time.
    d.outline = 1.5;
    double p = m.progress, size = m.height * 0.27;
    for (int i = 0; i < 4; ++i) {
        double radius = size * (1 - i * 0.17) * (1 - p);
        if (radius < 0.6) continue;
        // Subtracting the radius puts the lower edge of a puff, not its center, at 0.94 of the
        // height, so it stays on the ground while it shrinks. Odd ones sit 3 pixels higher, and
        // those further back rise more.
        d.circle({m.width * (0.68 - i * 0.17 - p * 0.1), m.height * 0.94 - radius - (i % 2) * 3 - p * i * 3},
                 radius, cream)
            .depth(radius * 0.5);
    }
}

void flames(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    Point foot{m.width / 2, m.height - 2.5};
    double high = m.height - 6, wide = m.width / 2 - 3;
    // One outline for three flames: share scales all points towards the foot, so the smaller
    // tongues stand on the same spot inside the larger one and sway along with it. The offsets 0.3
    // and 0.6 keep the side tips from moving in step.
    auto tongue = [&](double share, Color color) {
        double lick = m.wave(2) * wide * 0.16;
        d.blob({foot + Point{-wide, -high * 0.18} * share,
                foot + Point{-wide * 0.7, -high * (0.6 + 0.1 * m.wave(2, 0.3))} * share,
                foot + Point{-wide * 0.25, -high * 0.45} * share, foot + Point{lick, -high * 0.97} * share,
                foot + Point{wide * 0.3, -high * 0.5} * share,
                foot + Point{wide * 0.75, -high * (0.66 + 0.1 * m.wave(2, 0.6))} * share,
                foot + Point{wide, -high * 0.16} * share, foot},
               color)
            .flat();
    };
    tongue(1, red);
    // Has to come after the red tongue: the two inside it are drawn without a line around them.
    d.inner_outline = 0;
    tongue(0.74, orange), tongue(0.46, lemon);
}

void explosion(Drawing& d, const Moment& m) {
    Point center = middle(m);
    // The floor of 0.12 keeps the star from collapsing to a point when swell nears zero.
    double size = reach(m) * std::max(0.12, swell(m)), turned = m.progress * 50;
    // Fire until 0.75, smoke from 0.35, so both are seen in between and the blast turns into smoke
    // without a gap. At 0.75 the fire is down to about 0.41 of the reach.
    if (m.progress < 0.75) {
        d.polygon(burst(center, 11, size, size * 0.72, turned), red, 1).flat();
        d.inner_outline = 0;
        d.polygon(burst(center, 11, size * 0.78, size * 0.52, turned + 16), orange, 1).detail();
        // The core turns against the other two and has 9 rays to their 11, so the layers do not
        // line up.
        d.polygon(burst(center, 9, size * 0.5, size * 0.32, -turned), cream, 1).detail();
    }
    if (m.progress < 0.35) return;
    // The smoke's own progress, from 0 at 0.35 to 1 at the end: an overall 0.675 gives 0.5, where
    // the balls have half their radius and are 0.6 of the reach away from the center.
    double gone = (m.progress - 0.35) / 0.65;
    for (int i = 0; i < 8; ++i) {
        double radius = reach(m) * 0.24 * (1 - gone);
        if (radius > 0.6)
            d.circle(center + towards(i * 45 + 20) * (reach(m) * (0.45 + 0.3 * gone)), radius,
                     i % 2 ? slate : steel)
                .depth(radius * 0.4);
    }
}

// Rays around a free middle, where somebody is who wants to be seen. They fly out, and end in points.
void bang(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // The inner end of the rays moves from 0.5 to 0.8 of the size. It must stay below 0.86, where
    // the short rays end, or those would point inwards.
    const double size = reach(m) * std::max(0.3, swell(m)), from = size * (0.5 + 0.3 * m.progress);
    for (int i = 0; i < 9; ++i) {
        // At right angles to the ray, as half the width of its root.
        const Point way = towards(i * 40 + m.progress * 16),
                    across{way.y * size * 0.085, -way.x * size * 0.085};
        const Point root = middle(m) + way * from, tip = middle(m) + way * (size * (i % 2 ? 0.86 : 1));
        d.polygon({root - across, root + across, tip}, i % 2 ? cream : lemon).flat();
    }
}

// Dust in a ring, for the same reason
void dust_ring(Drawing& d, const Moment& m) {
    d.outline = 1.3;
    // At the start the puffs lie at 0.6 of the size with a radius of 0.2, which leaves the inner
    // 0.4 free. Later they are further out and smaller, so the gap only grows.
    const double size = reach(m), radius = size * 0.2 * (1 - m.progress);
    if (radius < 0.6) return;
    for (int i = 0; i < 7; ++i)
        d.circle(middle(m) + towards(i * 51.4 + 20) * (size * (0.6 + 0.2 * m.progress)),
                 radius * (i % 2 ? 0.7 : 1), cream)
            .depth(2);
}

void stars(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    double size = reach(m);
    // 72 degrees is the angle between two of the five rays, so after one beat they point the same
    // ways again.
    d.polygon(burst(middle(m), 5, size * 0.92, size * 0.46, m.beat * 72), lemon, size * 0.06)
        .depth(size * 0.2);
}

void sparks(Drawing& d, const Moment& m) {
    double size = reach(m), p = m.progress;
    for (int i = 0; i < 7; ++i) {
        Point way = towards(i * 51.4 + 12);
        // The outer end runs ahead and stops at the rim from a progress of about 0.79, while the
        // inner end goes on to 0.85. A spark is thus 0.3 of the size long and 0.15 at the last.
        double from = size * (0.15 + 0.7 * p), to = size * std::min(1.0, 0.45 + 0.7 * p);
        // With a positive size this holds for the whole run; what it leaves out are sprites too
        // small to have any reach.
        if (to > from)
            d.stroke({middle(m) + way * from, middle(m) + way * to}, {0.5, 1.6 * (1 - p) + 0.3},
                     i % 2 ? lemon : cream)
                .detail();
    }
}

void ring(Drawing& d, const Moment& m) {
    // Fast at first and slower later: a quarter of the way through, the ring already has 0.625 of
    // its reach.
    double size = reach(m) * (0.25 + 0.75 * std::sqrt(m.progress));
    std::vector<Point> line;
    // 25 points in steps of 15 degrees, the last on top of the first, which closes the line.
    // Dividing by the shorter side makes an ellipse that fits the sprite: 200 by 100 ends with
    // radii of 89 and 45.
    for (int i = 0; i <= 24; ++i)
        line.push_back(middle(m) +
                       Point{std::cos(i * pi / 12) * size * m.width / std::min(m.width, m.height),
                             std::sin(i * pi / 12) * size * m.height / std::min(m.width, m.height)} *
                           0.94);
    d.stroke(line, {0.6 + 4 * (1 - m.progress)}, m.says("parry") ? sky : cream)
        .detail()
        .see_through(1 - m.progress * 0.7);
}

void taunt(Drawing& d, const Moment& m) {
    double size = reach(m);
    for (int i = 0; i < 12; ++i) {
        // Twelve wedges 30 degrees apart, moving on by one wedge per beat. They are 10 degrees
        // wide inside and 14 at the rim.
        double angle = i * 30 + m.beat * 30;
        d.polygon({middle(m) + towards(angle - 5) * size * 0.42, middle(m) + towards(angle + 5) * size * 0.42,
                   middle(m) + towards(angle + 7) * size, middle(m) + towards(angle - 7) * size},
                  i % 2 ? honey : rose)
            .detail()
            .see_through(0.85);
    }
}

// For what is drawn as if it went to the right
void turn(Drawing& d, const Moment& m, double clockwise) {
    // Reads from right to left: move the middle to the origin, turn, move it back. It acts on the
    // shapes drawn afterwards, so painters call it first; the width and height they count with
    // stay those of the sprite.
    d.place = d.place.at(middle(m)).turned(clockwise).at(middle(m) * -1);
}

// A bow wave with its tip at the right, for whoever charges.
void charge(Drawing& d, const Moment& m) {
    if (m.says("slam")) turn(d, m, 90);
    Color colors[] = {m.says("crazy") ? red : sky, m.says("crazy") ? honey : ice, cream};
    for (int i = 0; i < 3; ++i) {
        // Each wave lies 7 percent of the width behind the one before and is lower: 0.46, 0.37 and
        // 0.28 of the height to either side. The wobble is shifted per wave, so they breathe one
        // after the other.
        double in = i * m.width * 0.07 + 2 * m.wave(2, i * 0.3), half = m.height * (0.46 - i * 0.09);
        Point tip{m.width - 7 - in, m.height / 2};
        // The widths are the same from both ends and greatest in the middle, which puts the weight
        // at the tip and lets the arms run out thin.
        d.stroke(curve({tip + Point{-m.width * 0.75, -half}, tip + Point{-m.width * 0.22, -half * 0.72}, tip,
                        tip + Point{-m.width * 0.22, half * 0.72}, tip + Point{-m.width * 0.75, half}},
                       4),
                 {0.4, 0.8, 1.2, 1.8, 2.4, 2.8, 3.2, 3.6, 3.8, 3.6, 3.2, 2.8, 2.4, 1.8, 1.2, 0.8, 0.4},
                 colors[i])
            .detail()
            .see_through(0.85);
    }
}

// Leaps about whoever is loaded with power, and leaves the middle free for the figure.
void lightning(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    for (int i = 0; i < 5; ++i) {
        // Whole-number division comes first, so frames 0 and 1 share a place and frame 2 jumps on
        // by 50 degrees. Multiplying first would make the bolts move with every frame.
        const double angle = i * 72 + m.frame / 2 * 50;
        // The bolt stands across the ray from the middle, 11 to either side, with a kink of 5. Its
        // center lies on an ellipse that follows the shape of the sprite.
        const Point out = towards(angle), along{out.y, -out.x},
                    at = middle(m) + Point{out.x * m.width * 0.38, out.y * m.height * 0.42};
        d.stroke({at - along * 11, at - along * 2 + out * 5, at + along * 2 - out * 5, at + along * 11},
                 {0.4, 1.7, 1.7, 0.4}, i % 2 ? lemon : ice)
            .flat();
    }
}

void lines(Drawing& d, const Moment& m) {
    if (m.says("up")) turn(d, m, -90);
    for (int i = 0; i < 5; ++i) {
        // The left end travels twice as fast as the right one, so a line grows from 0.08 to 0.48
        // of the width. The value for see_through is down to zero where fmod starts the line
        // again.
        double at = std::fmod(m.beat + i * 0.37, 1.0), y = m.height * (0.12 + 0.19 * i);
        d.stroke({{m.width * (0.9 - at * 0.8), y}, {m.width * (0.98 - at * 0.4), y}}, {0.3, 1.4}, cream)
            .detail()
            .see_through(1 - at);
    }
}

// Broken pieces: every frame of the sprite is another piece, which the game throws about and turns.
void debris(Drawing& d, const Moment& m) {
    struct Stuff {
        std::string_view word;
        Color color;
    };
    constexpr Stuff stuff[] = {
        {"metal", steel},   {"ice", sky},          {"cheese", honey},   {"pizza", orange},
        {"secret", night},  {"tv", slate},         {"terminal", slate}, {"phone", red},
        {"car", sea},       {"wood", rust},        {"rat", slate},      {"gib", rose},
        {"slime", honey},   {"snow", ice},         {"sand", tan},       {"squelch", bark},
        {"knight", steel},  {"boxxed", tan},       {"glass", ice},      {"topping", leaf},
        {"goop", lemon},    {"dough", cream},      {"ghoul", mint},     {"ghost", mint},
        {"rock", cocoa},    {"asteroid", grape},   {"bomb", slate},     {"breakdebrisTF", teal},
        {"debrisW", cream}, {"animatronic", smoke}};
    Color color = rust;
    // Goes on after a match, so the last fitting word wins and the order of the list is a ranking:
    // a name with both wood and boxxed comes out tan. Without a match the piece stays rust.
    for (const Stuff& s : stuff) {
        if (m.says(s.word)) color = s.color;
    }
    d.outline = 1.5;
    double size = reach(m);
    std::vector<Point> points;
    // Four to six corners, chosen by the frame, as are the turn and the dents below. Frame 5 has
    // six corners, starts at 185 degrees, and looks like that whenever it is drawn.
    int corners = 4 + m.frame % 3;
    for (int i = 0; i < corners; ++i)
        points.push_back(middle(m) + towards(i * 360.0 / corners + m.frame * 37) * size *
                                         (0.66 + 0.3 * std::sin(i * 2.1 + m.frame * 1.7)));
    d.polygon(points, color, 1).depth(size * 0.25);
}

void drops(Drawing& d, const Moment& m) {
    d.outline = 1.3;
    double size = reach(m), p = m.progress;
    for (int i = 0; i < 5; ++i) {
        // Half a sine wave for the height: up, and back to 4 pixels above the lower edge by a
        // progress of 0.92. The middle drop climbs to 0.7 of the height, the outer two to 0.42.
        Point at{m.width * (0.5 + (i - 2) * 0.19 * (0.3 + p)),
                 m.height - 4 -
                     std::sin(std::min(1.0, p + 0.08) * pi) * m.height * (0.7 - std::abs(i - 2) * 0.14)};
        double radius = std::max(0.8, size * 0.17 * (1 - p * 0.6));
        d.stroke({at + Point{0, -radius * 1.6}, at}, {0.3, radius}, sky).flat();
    }
}

// Swells until it is heavy enough to fall
void drip(Drawing& d, const Moment& m) {
    d.outline = 1.3;
    // Made for the 32 by 32 in the table: the lower end sinks from 8 to 20 while the radius grows
    // from 1.5 to 4.5.
    const double size = 1.5 + 3 * m.progress, low = 8 + 12 * m.progress;
    d.stroke({{16, low - 3 * size}, {16, low}}, {0.3, size}, sky).flat();
}

// Something that has seen better days: every frame is another blob of it.
void goo(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    const Color color = m.says("vomit2") || m.says("blood") ? red : leaf;
    // Between 0.12 and 0.2 of the shorter side. The small blobs sit on the rim with 0.6 of that,
    // so the whole reaches at most 0.32 from the middle and fits into the sprite.
    const double size = std::min(m.width, m.height) * (0.12 + 0.02 * (m.frame % 5));
    d.circle(middle(m), size, color);
    for (int i = 0; i < 1 + m.frame % 3; ++i) {
        // In radians, since it goes straight to cos and sin and not through towards.
        const double angle = 2.4 * (m.frame + i * 3);
        d.circle(middle(m) + Point{std::cos(angle) * size, std::sin(angle) * size}, size * 0.6, color);
    }
}

void birds(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (int i = 0; i < 3; ++i) {
        double angle = (m.beat + i / 3.0) * 2 * pi;
        Point at = middle(m) + Point{std::cos(angle) * (m.width / 2 - 8), std::sin(angle) * m.height * 0.16};
        // The sign of the sideways speed, because the derivative of the cosine is minus the sine.
        // Wing, beak and eye are mirrored by it, so a bird faces the way it flies.
        double way = -std::sin(angle) >= 0 ? 1 : -1;
        d.part();
        d.ellipse(at, 4.6, 3.6, honey).depth(1.5);
        // Four flaps on one round.
        d.stroke({at, at + Point{-2 * way, -5 * std::sin(angle * 4)}}, {1.8, 0.8}, orange).flat();
        d.stroke({at + Point{4 * way, 0}, at + Point{7 * way, 0.6}}, {1.2, 0.3}, red).flat();
        d.circle(at + Point{2 * way, -1}, 0.8, ink).detail();
    }
}

void heat(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.blob({{m.width * 0.5, 3},
            {m.width * 0.82, m.height * 0.5},
            {m.width * 0.5, m.height - 3},
            {m.width * 0.18, m.height * 0.5}},
           m.says("heart") ? red : honey);
}

// Whatever flies straight ahead.
void bullet(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    const bool falls = m.height > m.width;
    // Lays the long side of the drawing along the height, so what is below can count as if the
    // shot flew to the right. In a sprite of 20 by 60 the point (45, 10) lands at (10, 45), near
    // the lower end.
    if (falls) d.place = d.place.at({m.width, 0}).turned(90);
    const double w = std::max(m.width, m.height), h = std::min(m.width, m.height);
    // Limited by both sides, so that neither a flat nor a nearly square sprite gets too fat a
    // head: 60 by 20 gives 4.
    const double y = h / 2, thick = std::min(h * 0.2, w * 0.16);
    Color color = m.says("ufo")                       ? mint
                  : m.says("fire") || m.says("kenny") ? orange
                  : m.says("bolt")                    ? orchid
                                                      : lemon;
    d.stroke({{w * 0.12, y + m.wave(2)}, {w * 0.78, y}}, {0.8, thick}, color);
    d.circle({w * 0.76, y}, thick * 0.5, cream).detail();
}

void bubble(Drawing& d, const Moment& m) {  // no outline: it would shine through, as on a cannonball
    const double size = reach(m) * 0.9;
    d.circle(middle(m), size, ice).detail().see_through(0.6);
    std::vector<Point> rim;
    // Seventeen points, the last at 360 degrees, so that the rim is closed.
    for (int i = 0; i <= 16; ++i) rim.push_back(middle(m) + towards(i * 22.5) * size);
    d.stroke(rim, {1.4}, sky).detail();
    d.ellipse(middle(m) - Point{1, 1} * reach(m) * 0.35, reach(m) * 0.2, reach(m) * 0.12, cream, -40)
        .detail();
}

void portal(Drawing& d, const Moment& m) {
    // The first match counts. The closing words are asked before the opening ones, as "disappear"
    // has "appear" in it. A name with none of these words gets an open portal.
    double open = m.says("idle")                                             ? 1
                  : m.says("close") || m.says("disappear") || m.says("fade") ? 1 - m.progress
                  : m.says("effect")                                         ? std::sin(m.progress * pi)
                  : m.says("open") || m.says("appear") || m.says("spawn")    ? m.progress
                                                                             : 1;
    // Never quite shut: at 0.06 the ellipses still have a size.
    Point radius = Point{m.width / 2 - 4, m.height / 2 - 4} * std::max(0.06, open);
    Color colors[] = {grape, orchid, rose, honey};
    if (m.says("secret")) colors[0] = sea, colors[1] = teal, colors[2] = mint, colors[3] = cream;
    for (int i = 0; i < 4; ++i) {
        double share = 1 - i * 0.23;
        d.ellipse(middle(m), radius.x * share, radius.y * share, colors[i]).flat();
        // From the second ellipse on there is no line, so the rings blend into each other and the
        // outermost keeps its edge.
        d.inner_outline = 0;
    }
    for (int i = 0; i < 3; ++i) {
        std::vector<Point> arm;
        for (int k = 0; k < 8; ++k) {
            // An arm winds through 168 degrees from its first point to its last. One beat turns
            // the whole by 120, the angle between two arms, so the end of a beat meets its start.
            Point way = towards(i * 120 + k * 24 - m.beat * 120);
            // From 0.12 to 0.89 of the radius, so the arms stay inside the portal and shrink with
            // it when it closes.
            arm.push_back(middle(m) + Point{way.x * radius.x, way.y * radius.y} * (0.12 + 0.11 * k));
        }
        d.stroke(arm, {2.4, 2.2, 2, 1.8, 1.6, 1.3, 1, 0.5}, cream).detail().see_through(0.8);
    }
}

const Table<Motif> pictures{
    {"cloud cloudeffect baddiespawn landcloud jumpdust dust poof puff genericpoof highjumpcloud "
     "burstcloud ratdust heatpuff spr_chainsawpuff "
     "balloonjump pogoeffect firemouthjumpdust knightpep_downcloud",
     cloud},
    {"sand snow sandcloud snowcloud", sand},
    {"smoke steam smokingprojectile", smoke_cloud},
    {"grabcloud genericpoofeffect", dust_ring},
    {"angrycloud", steam, 100, 100},
    {"deadjohnsmoke", block_dust},
    {"dashcloud dasheffect slidecloud", dash},
    {"flame flames fire flamecloud firetrail", flames},
    {"explosion explode bombexplosion dynamiteexplosion blast", explosion},
    {"bang bangeffect impact shotgunimpact hiteffect punchdust kungfueffect slapeffect "
     "grounded_bulletdestroy bullet_dead wallhit bumpeffect stompeffect machalleffect spikehurteffect "
     "pistoleffect",
     bang},
    {"star slapstar stareffect", stars},
    {"spark sparks grindspark grindeffect chainsaweffect shine glint", sparks},
    {"shock shockwave ring wave groundpoundeffect parryeffect parry_effect "
     "balloonpop bubblepop",
     ring},
    {"taunteffect tinytaunt spr_supercharge", taunt},
    {"chargeeffect crazyruneffect crazyrunothereffect superslameffect", charge},
    {"superchargeeffect", lightning},
    {"speedlines mach3effect wind", lines},
    {"debris gibs gib piece remains metalblock_debris metalblockdebris destroyabledebris breakdebris "
     "ghostblockdebris bombblockdebris asteroiddebris iceblockdebris tntblockdebris knightdebris "
     "arenadoordebris skateboarddebris baddiegibs",
     debris},
    {"splash watereffect waterdrop drop sweat tear piranneapplewater", drops},
    {"drip", drip, 32, 32},
    {"vomit vomit1 vomit2", goo},
    {"bird birds enemybird burd", birds},
    {"heat particle", heat},
    {"bullet rarividbullet grounded_bullet enemybullet rancher_bullet warplaser warplaserhoming "
     "kentukykenny_projectile "
     "pizzard_bolt "
     "projectile arrowshot bolt pistolshotbullet shotgun_shot",
     bullet},
    {"bubble", bubble},
    {"portal pizzaportal secretportal teleporteffect", portal},
};

}  // namespace

}  // namespace art
