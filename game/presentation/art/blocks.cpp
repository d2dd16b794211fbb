/*
 * Paints the blocks of a room from simple shapes and lists which words of a sprite's name lead to
 * which painter. blocks() hands out that table; a painter gets a Drawing to fill and a Moment that
 * tells the frame's size, its animation and the words of the name. Most painters call body()
 * first, which draws the face and returns its Square, and then set their marks in fractions of
 * that Square, so one motif fits small and large blocks. Later shapes lie over earlier ones, so
 * the order of calls matters.
 */
#include "game/presentation/art/motif.h"

// Blocks say what breaks them: cracks give way to anything, arrows want speed, a curl wants a roll, a target
// wants a shot, an arrow downwards a body slam. What has a face and grins won't move for just anybody.
namespace art {

namespace {

// Holds edges in pixels but is addressed in fractions: for a 32 by 32 frame body() gives edges at
// 1.7 and 30.3, and at(0.5, 0.5) is 16, 16. Positions stretch with both sides, while sizes go by
// unit(), the shorter side, so circles stay round on an oblong block.
struct Square {
    double left, top, right, bottom;
    Point at(double x, double y) const { return {left + (right - left) * x, top + (bottom - top) * y}; }
    double unit() const { return std::min(right - left, bottom - top); }
};

// Blocks touch each other, so their outline stays inside.
Square body(Drawing& d, const Moment& m, Color face, double roundness = 3) {
    d.outline = 1.6;
    // The inset is slightly more than the outline's 1.6, so even a line wholly outside the face
    // fits in the frame. Change the two together.
    Square square{1.7, 1.7, m.width - 1.7, m.height - 1.7};
    // A 32 pixel block has a unit of 28.6 and gets an edge of about 3.1; a 64 pixel one would get
    // 6.7 and is held at 6.
    double edge = std::clamp(square.unit() * 0.11, 2.0, 6.0);
    // Used again after the next box is added, so the reference has to stay valid while the drawing
    // grows.
    const Shape& block =
        d.box(square.left, square.top, square.right, square.bottom, face, roundness).depth(edge);
    d.box(square.left, square.top, square.right, square.top + edge, lit(face, 0.45)).flat().on(block);
    return square;
}

void crack(Drawing& d, const Square& s) {
    auto line = [&](std::initializer_list<Point> points) {
        std::vector<Point> path;
        for (Point p : points) path.push_back(s.at(p.x, p.y));
        d.stroke(path, {s.unit() * 0.035, s.unit() * 0.02}, ink).detail();
    };
    line({{0.52, 0.08}, {0.44, 0.3}, {0.6, 0.45}, {0.42, 0.68}, {0.5, 0.92}});
    line({{0.6, 0.45}, {0.8, 0.36}, {0.92, 0.42}});
    line({{0.5, 0.55}, {0.3, 0.5}, {0.14, 0.62}});
}

// The brace goes first, then rails, uprights and nails, so that its ends vanish under the frame in
// the corners.
void planks(Drawing& d, const Square& s, Color wood) {
    double thick = s.unit() * 0.075;
    d.line_to(s.at(0.12, 0.88), s.at(0.88, 0.12), thick, lit(wood, 0.15)).bare();
    for (double y : {0.1, 0.9}) d.line_to(s.at(0.08, y), s.at(0.92, y), thick, lit(wood, 0.28)).bare();
    for (double x : {0.1, 0.9}) d.line_to(s.at(x, 0.1), s.at(x, 0.9), thick, lit(wood, 0.2)).bare();
    for (Point nail : {Point{0.1, 0.1}, Point{0.9, 0.1}, Point{0.1, 0.9}, Point{0.9, 0.9}})
        d.circle(s.at(nail.x, nail.y), s.unit() * 0.025 + 0.3, ink).detail();
}

void star(Drawing& d, Point center, double radius, Color color, double turned = 0) {
    std::vector<Point> points;
    // Ten corners, 36 degrees apart, alternate between the full radius and 0.48 of it, which makes
    // five points. The count must stay even, or two outer corners would meet.
    for (int i = 0; i < 10; ++i)
        points.push_back(center + towards(180 + i * 36 + turned) * (i % 2 ? radius * 0.48 : radius));
    d.polygon(points, color, radius * 0.08).depth(1.5);
}

// y and look are fractions of the square, not pixels. look moves the pupils sideways within the
// whites; shut eyes ignore it.
void eyes(Drawing& d, const Square& s, double y, bool shut, double look = 0.02) {
    double size = s.unit() * 0.12;
    for (double x : {0.34, 0.68}) {
        if (shut) {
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

// Worth points: it glints.
void treat(Drawing& d, const Moment& m) {
    Color paper = m.says("halloween") ? orchid : honey;
    Square s = body(d, m, paper, 5);
    for (double x : {0.2, 0.5, 0.8})
        d.line_to(s.at(x, 0.14), s.at(x, 0.94), s.unit() * 0.05, lit(paper, 0.5)).detail();
    d.part();
    star(d, s.at(0.5, 0.52), s.unit() * (0.3 + 0.03 * m.wave()), m.says("halloween") ? mint : red,
         8 * m.wave());
}

void metal(Drawing& d, const Moment& m) {
    Square s = body(d, m, steel);
    for (Point bolt : {Point{0.12, 0.16}, Point{0.88, 0.16}, Point{0.12, 0.88}, Point{0.88, 0.88}})
        d.circle(s.at(bolt.x, bolt.y), s.unit() * 0.045 + 0.4, slate).detail();
    double thick = s.unit() * 0.07;
    for (double x : {0.26, 0.52})
        d.stroke({s.at(x, 0.28), s.at(x + 0.22, 0.52), s.at(x, 0.76)}, {thick}, m.says("super") ? red : honey)
            .depth(1);
}

void rat(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // Does without body(), because the ears must come before the head that covers their lower
    // part. Hence the outline and inset of its own.
    Square s{2, 2, m.width - 2, m.height - 2};
    Color fur = m.says("tumble") ? mix(slate, grape, 0.5) : slate;
    double u = s.unit();
    for (double x : {0.17, 0.83}) {
        d.circle(s.at(x, 0.17), u * 0.15, fur);
        d.circle(s.at(x, 0.18), u * 0.08, rose).detail();
    }
    d.part();
    d.box(s.left, s.top + u * 0.1, s.right, s.bottom, fur, u * 0.3).depth(u * 0.1);
    d.ellipse(s.at(0.5, 0.72), u * 0.3, u * 0.2, lit(fur, 0.35)).detail();
    eyes(d, s, 0.42, false, 0.03 * m.wave());
    d.ellipse(s.at(0.5, 0.6), u * 0.08, u * 0.055, rose);
    // The box takes single coordinates, so at() is asked for one axis at a time and the 0 for the
    // other has no effect.
    d.box(s.at(0.42, 0).x, s.at(0, 0.72).y, s.at(0.58, 0).x, s.at(0, 0.86).y, cream, 1).flat();
    d.line_to(s.at(0.5, 0.73), s.at(0.5, 0.85), 0.4, ink).detail();
    // The tumbling rat also gets a spiral on its brow: 13 steps of 45 degrees, a little over one
    // and a half turns, out to 0.117 of the unit.
    if (!m.says("tumble")) return;
    std::vector<Point> curl;
    for (int i = 0; i < 14; ++i) curl.push_back(s.at(0.5, 0.23) + towards(i * 45) * (u * 0.009 * i));
    d.stroke(curl, {u * 0.025}, cream).detail();
}

void dynamite(Drawing& d, const Moment& m) {
    Square s = body(d, m, red);
    for (double x : {0.33, 0.66}) d.line_to(s.at(x, 0.06), s.at(x, 0.96), 0.7, ink).detail();
    d.box(s.left, s.at(0, 0.36).y, s.right, s.at(0, 0.7).y, cream).flat();
    Point bomb = s.at(0.5, 0.54);
    d.circle(bomb, s.unit() * 0.11, ink).detail();
    d.line_to(bomb, s.at(0.66, 0.4), 0.9, ink).detail();
    star(d, s.at(0.68, 0.4), s.unit() * (0.08 + 0.03 * m.wave(2)), orange);
}

void frozen(Drawing& d, const Moment& m) {
    Square s = body(d, m, sky, 4);
    d.line_to(s.at(0.2, 0.62), s.at(0.6, 0.2), s.unit() * 0.06, cream).detail().see_through(0.8);
    d.line_to(s.at(0.42, 0.72), s.at(0.76, 0.36), s.unit() * 0.035, cream).detail().see_through(0.8);
    d.stroke({s.at(0.86, 0.9), s.at(0.7, 0.7), s.at(0.82, 0.56)}, {0.9, 0.5}, sea).detail();
}

void marble(Drawing& d, const Moment& m) {
    Square s = body(d, m, smoke, 2);
    d.stroke(curve({s.at(0.06, 0.4), s.at(0.36, 0.5), s.at(0.56, 0.3), s.at(0.95, 0.42)}), {0.9}, steel)
        .detail();
    d.stroke(curve({s.at(0.2, 0.92), s.at(0.4, 0.7), s.at(0.78, 0.74), s.at(0.9, 0.92)}), {0.7}, steel)
        .detail();
}

void cheese(Drawing& d, const Moment& m) {
    Square s = body(d, m, honey, 3);
    struct Hole {
        double x, y, size;
    };
    for (Hole hole :
         {Hole{0.28, 0.4, 0.12}, Hole{0.7, 0.32, 0.08}, Hole{0.62, 0.7, 0.15}, Hole{0.22, 0.78, 0.07}})
        d.circle(s.at(hole.x, hole.y), s.unit() * hole.size, orange).detail();
    if (m.says("fall")) crack(d, s);
}

void curl(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(teal, slate, 0.3));
    std::vector<Point> line;
    // 17 steps of 40 degrees make nearly two turns, while the distance from the middle grows from
    // 0.038 to 0.361 of the unit.
    for (int i = 2; i < 20; ++i) line.push_back(s.at(0.5, 0.54) + towards(i * 40) * (s.unit() * 0.019 * i));
    d.stroke(line, {s.unit() * 0.05}, cream).flat();
}

void target(Drawing& d, const Moment& m) {
    Square s = body(d, m, bark);
    const Color rings[] = {cream, red, cream, red};
    // Each ring is a full disc that covers the middle of the one before, so they must go from
    // large to small: 0.36, 0.27, 0.18 and 0.09 of the unit.
    for (int i = 0; i < 4; ++i) d.circle(s.at(0.5, 0.54), s.unit() * (0.36 - i * 0.09), rings[i]).detail();
}

void slammed(Drawing& d, const Moment& m) {
    Square s = body(d, m, brick);
    d.polygon({s.at(0.38, 0.22), s.at(0.62, 0.22), s.at(0.62, 0.5), s.at(0.82, 0.5), s.at(0.5, 0.86),
               s.at(0.18, 0.5), s.at(0.38, 0.5)},
              honey, 0.5)
        .depth(1.5);
}

// Colour switches and the blocks that obey them: awake and solid, or asleep and only a frame.
void moody(Drawing& d, const Moment& m) {
    // The first word that fits decides: a name that says both blue and happy becomes sky. Without
    // any of these words it is orchid.
    Color color = m.says("blue")     ? sky
                  : m.says("green")  ? leaf
                  : m.says("pink")   ? rose
                  : m.says("yellow") ? lemon
                  : m.says("happy")  ? mint
                                     : orchid;
    bool asleep = m.says("sleep") || m.says("sad") || m.says("closed");
    Square s = body(d, m, asleep ? mix(color, slate, 0.55) : color, 5);
    eyes(d, s, 0.44, asleep);
    // y grows downwards, so awake lowers the middle of the mouth from 0.72 to 0.81, a smile, and
    // asleep lifts it to 0.66, a frown.
    double bend = asleep ? -0.06 : 0.09;
    d.stroke(curve({s.at(0.34, 0.72), s.at(0.5, 0.72 + bend), s.at(0.66, 0.72)}), {1.1}, ink).detail();
}

void spikes(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    // About 11 pixels a spike, rounded down and then stretched to fill the width: 32 pixels make
    // two of 16, 64 make five of 12.8. Below 11 pixels the minimum of one prevents a division by
    // zero.
    int count = std::max(1, int(m.width / 11));
    double wide = m.width / count;
    for (int i = 0; i < count; ++i)
        d.polygon(
             {{i * wide + 1.5, m.height + 2}, {(i + 0.5) * wide, 3}, {(i + 1) * wide - 1.5, m.height + 2}},
             smoke)
            .depth(2.5);
    d.part();
    d.box(-3, m.height - m.height * 0.2, m.width + 3, m.height + 4, slate).flat();
}

void plug(Drawing& d, const Moment& m) {
    Square s = body(d, m, mix(night, rose, 0.3));
    crack(d, s);
}

}  // namespace

const std::vector<Motif>& blocks() {
    // Built on the first call and shared by reference afterwards. Spaces part the words of an
    // entry. pickups.cpp has a painter called cheese too; the unnamed namespaces keep the two
    // apart.
    static const std::vector<Motif> all = {
        {"block solid wall breakable destroyable towerblock bigblock smallbreak", crate},
        {"destroyable2 bigbreakable pizzablock scoreblock halloweenbigblock halloweensmallblock doughblock",
         treat},
        {"metalblock metal supermetal", metal},
        {"ratblock rattumble rattumbleblock", rat},
        {"tntblock tnt", dynamite},
        {"iceblock frozenblock icicleblock", frozen},
        {"marbleblock marble", marble},
        {"cheeseblock", cheese},
        {"rollblock tumbleblock ballblock", curl},
        {"shotgunblock targetblock", target},
        {"slamblock stompblock poundblock groundpoundblock", slammed},
        {"switchblock spaceblock switchblue switchgreen switchpink switchyellow colorblock colourblock",
         moody},
        {"spike spikes thorn", spikes},
        {"secretblock secretbigblock secretmetalblock", plug},
    };
    return all;
}

}  // namespace art
