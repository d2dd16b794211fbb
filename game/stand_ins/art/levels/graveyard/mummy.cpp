/*
 * Paints a bandaged head in layers that share one set of room coordinates, along with a tooth and
 * a sneeze of their own. The cloth is a single polygon with a winding passage left out of it, and
 * the picture of the inside puts mouth, brain, neck and nose where that passage runs. Four
 * stretches of the passage are kept as separate point lists, because the mould has to lie on
 * exactly those edges. The eye and the tooth go by the size in their Moment, and the eye also by
 * its frame.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// A head that somebody has bandaged very well, seen from inside the bandage: one runs round and round in it,
// up to the eye that still looks out.
namespace art {

namespace {

using half::InRoom;

constexpr Color linen = rgb(212, 214, 190), flesh = rgb(74, 58, 84);
// Shared by bandage() and inside(), so that a point means the same place in both pictures.
constexpr InRoom in{0, 0};

// Runs from the bottom left corner up, over the top and down the right side. bandaged() relies on
// this order, and on the first point being {0, 55}.
std::vector<Point> head() {
    return {{0, 55},   {0, 42},   {1.6, 38}, {0, 26}, {0.6, 16}, {7.9, 14}, {7.9, 5}, {13, 1.6},
            {30, 0.6}, {64, 0.6}, {80, 1.8}, {88, 6}, {91, 14},  {91, 42},  {87, 51}, {78, 55}};
}

// The way from its loose end to the eye: over a tooth, up behind an ear, across the brain, and down the nose
const std::vector<Point> chin{{0, 50}, {29, 50}, {29, 48}, {32, 48}, {32, 50}, {83, 50}, {85, 49}},
    brain{{78, 13}, {60, 13}, {56, 11}, {48, 11}, {44, 13}, {14, 13}}, cheek{{8, 37}, {61, 37}, {63, 36}},
    below_eye{{56, 24}, {24, 24}};

// Walks along one wall of the passage to its inner end at {24, 18}, and back along the other wall,
// then once around the head. The result must stay one line that doesn't cross itself, since it is
// filled as a single polygon.
std::vector<Point> bandaged() {
    std::vector<Point> all = chin;
    const auto go_on = [&all](const std::vector<Point>& more) {
        all.insert(all.end(), more.begin(), more.end());
    };
    go_on({{85, 6}, {8, 6}});
    go_on(cheek);
    // The edge in below_eye is written out again here in the opposite direction, so a change to
    // one has to be made in the other as well.
    go_on({{63, 18}, {24, 18}, {24, 24}, {56, 24}, {56, 30}, {14, 30}});
    // brain is listed from right to left, the way one runs, but the outline comes back along it
    // from left to right.
    go_on({brain.rbegin(), brain.rend()});
    go_on({{78, 44}, {0, 44}});
    const std::vector<Point> outside = head();
    // The corner {0, 55} is left out here and added last. That way the left side stays open
    // between 44 and 50, which is the way in.
    go_on({outside.begin() + 1, outside.end()});
    go_on({{0, 55}});
    return all;
}

void bandage(Drawing& d, const Moment&) {
    d.outline = 5;
    const Shape& cloth = d.polygon(in(bandaged()), linen).flat();
    // It was wound by somebody in a hurry.
    for (int i = 0; i < 46; ++i) {
        // 17 and 46 have no common factor, so each of the 46 heights from -6 to 61.5 is used once,
        // but out of order: the first are -6, 19.5, 45 and 1.5. Neighbouring strips so overlap at
        // random. Odd and even ones tilt opposite ways.
        const double y = (i * 17 % 46) * 1.5 - 6, tilt = (i % 2 ? 5 : -4) + 5 * (scatter(i) - 0.5);
        const Color strip = mix(linen, i % 3 ? cream : teal, (i % 3 ? 0.6 : 0.16) * scatter(i, 5));
        const Point from = in(-3, y + tilt), to = in(95, y - tilt);
        // A darker and slightly wider line, 2 lower, goes under the strip and leaves a shadow
        // along its lower edge.
        d.line_to(from + Point{0, 2}, to + Point{0, 2}, 20, mix(shaded(linen, 0.3), teal, 0.15))
            .detail()
            .on(cloth);
        d.line_to(from, to, 18.6, strip).detail().on(cloth);
        for (int thread = 0; thread < 60; ++thread) {  // frayed all along its edge
            // Adding scatter before dividing by 60 keeps one thread to each sixtieth of the strip,
            // at an uneven spot within it.
            const Point end = blend(from, to, (thread + scatter(thread, i)) / 60) + Point{0, 17};
            d.line_to(end, end + Point{3 * scatter(i, thread) - 2, 5 + 5 * scatter(thread, i + 1)}, 1, strip)
                .detail()
                .on(cloth);
        }
    }
    // Five overlapping see-through circles make up one stain, so it is darkest where they meet.
    for (const Point stain : {Point{70, 27}, Point{32, 40.5}, Point{20, 3.8}, Point{74, 52}, Point{44, 27}})
        for (int i = 0; i < 5; ++i)
            d.circle(in(stain.x + 3 * scatter(i, 3), stain.y + 1.4 * scatter(i, 7)), 9 + 9 * scatter(i), leaf)
                .detail()
                .on(cloth)
                .see_through(0.35);
    // These two boxes carry on the innermost stretch, between 18 and 24, across the cloth on both
    // sides of the upright passage from 8 to 14. They are painted over the cloth, so they have to
    // come after the strips.
    in.box(d, 0, 18, 8, 24, flesh, 0).detail();  // he breathes through boards
    in.box(d, 14, 18, 24, 24, flesh, 0).detail();
    d.part();  // the last tooth that is his own
    in.box(d, 29, 48, 32, 50, lit(linen, 0.6), 8).depth(6);
    d.part();  // and somebody has thought of a pin
    d.line_to(in(66, 23), in(75, 19), 5, steel).flat();
    d.line_to(in(66, 23), in(75, 25), 4, steel).flat();
    d.circle(in(66, 23), 12, steel).flat();
    d.part();
    paint_text(d, "LAST AID", in(36, 39), 44, brick);
    paint_text(d, "WIND UP TIGHTLY", in(44, 52), 28, mix(brick, linen, 0.3));
    d.part();
    // Laid last, so that strips, threads and stains don't cover the edges one can run on.
    for (const auto& line : {chin, brain, cheek, below_eye}) grow_mould(d, in(line));
}

// What one sees between the bandages: his mouth, his brain, his nose
void inside(Drawing& d, const Moment&) {
    constexpr Color gums = mix(brick, ink, 0.35), thought = mix(rose, night, 0.4);
    d.outline = 0;
    const Shape& all = d.polygon(in(head()), flesh, 20).detail();
    for (int i = 0; i < 24; ++i) {  // wrinkles
        const Point from{90 * scatter(i, 1), 14 + 28 * scatter(i, 2)};
        d.stroke(curve({in(from.x, from.y), in(from.x + 3, from.y - 0.7), in(from.x + 7, from.y + 0.3)}), {3},
                 shaded(flesh, 0.35))
            .detail()
            .on(all);
    }
    // The passage here goes from 44 to 50. The gums reach 1 further both ways, so no gap shows at
    // the edge of the cloth.
    in.box(d, 0, 43, 76, 51, gums, 0).detail().on(all);
    d.blob(in({{24, 51}, {30, 47.6}, {44, 46.6}, {60, 47.4}, {70, 51}}), mix(rose, brick, 0.45)).detail();
    d.stroke(curve({in(30, 49.4), in(46, 48.4), in(64, 49.6)}), {3}, brick).detail();
    // Teeth are 3.4 wide with 0.8 between them. The whole part of x picks the length, and as x
    // grows by 4.2 it is a different number for each tooth.
    for (double x = 2; x < 74; x += 4.2) {
        const double long_by = 1.3 + 0.9 * scatter(int(x));
        in.box(d, x, 43.5, x + 3.4, 44 + long_by, mix(cream, gums, 0.35), 6).detail();
    }
    in.box(d, 7, 5, 78, 14, shaded(thought, 0.35), 0).detail();
    for (int i = 0; i < 40; ++i) {
        const Point fold{9 + i * 1.75, 7 + 5 * scatter(i, 4)};
        std::vector<Point> bends;
        // Six points zigzag down over 5.5 units, and curve() makes a fold out of them.
        for (int bend = 0; bend < 6; ++bend)
            bends.push_back(in(fold.x + (bend % 2 ? 1.5 : -0.6), fold.y + bend * 1.1 - 2));
        const std::vector<Point> line = curve(bends);
        // The dark line is 2 wider than the light one on top of it, which leaves a rim. Both are
        // drawn before the next fold starts, so a later fold lies over an earlier one, rim and
        // all.
        d.stroke(line, std::vector<double>(line.size(), 9), shaded(thought, 0.3)).detail();
        d.stroke(line, std::vector<double>(line.size(), 7), i % 2 ? thought : lit(thought, 0.08)).detail();
    }
    // Fifteen bones, 2.8 apart, fill the passage between 78 and 85. The second box is flatter but
    // wider, and sticks out on both sides.
    for (int i = 0; i < 15; ++i) {  // the neck
        const double y = 8 + i * 2.8;
        in.box(d, 79.4, y, 83.6, y + 1.9, mix(linen, flesh, 0.55), 8).detail();
        in.box(d, 78.4, y + 0.5, 84.6, y + 1.2, mix(linen, flesh, 0.6), 5).detail();
    }
    // It keeps to the passage: along it between 30 and 37, up at about 59, and back to the left
    // between 18 and 24.
    const std::vector<Point> nerve = curve({in(10, 33), in(18, 31.6), in(30, 33), in(42, 31.4), in(54, 32.6),
                                            in(59.4, 30), in(59, 25), in(57, 21), in(52, 21)});
    d.stroke(nerve, std::vector<double>(nerve.size(), 15), mix(rose, flesh, 0.55)).detail();
    d.stroke(nerve, std::vector<double>(nerve.size(), 5), mix(rose, flesh, 0.25)).detail();
    for (int i = 0; i < 12; ++i) {  // hairs in his nose
        // Odd hairs grow from the left wall at 8 to 10.6, even ones from the right wall at 14 to
        // 11.4, so they leave 0.8 free in the middle.
        const double y = 15 + i * 1.7, side = i % 2 ? 8 : 14, to = i % 2 ? 10.6 : 11.4;
        d.stroke(curve({in(side, y), in((side + to) / 2, y + 0.3), in(to, y + 1.8)}), {2.4}, ink).detail();
    }
}

// Shut until the pillar breaks
void eye(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, middle = w / 2;
    d.outline = 0;
    if (m.frame == 0) {
        d.box(0, 0, w, h, mix(flesh, rose, 0.25)).detail();
        paint_bend(d, {middle, h * 0.44}, w * 0.36, 22, 5);
        // Lashes fan out, since their roots are 44 apart and their tips 50. The square of i lifts
        // the outer ones along the curve of the lid: at i = 4 the root is 14.4 higher than in the
        // middle.
        for (int i = -4; i <= 4; ++i)
            d.line_to({middle + i * 44.0, h * 0.44 + 20 - i * i * 0.9}, {middle + i * 50.0, h * 0.8 - i * i},
                      3, ink)
                .detail();
        return;
    }
    // Iris, pupil and glint all add this same offset, so they travel together.
    const double looks = 46 * m.wave();
    const Shape& white = d.box(0, 0, w, h, cream).detail();
    // Veins alternate between right and left and come in from 300 to 150 off the middle, each 11
    // lower than the one before.
    for (int i = 0; i < 8; ++i) {
        const double side = i % 2 ? 1 : -1, y = 10 + i * 11;
        d.stroke(
             curve({{middle + side * 300, y}, {middle + side * 230, y + 9}, {middle + side * 150, y - 3}}),
             {2}, red)
            .detail()
            .on(white);
    }
    d.circle({middle + looks, h / 2}, 78, leaf).detail().on(white);
    d.circle({middle + looks, h / 2}, 40, ink).detail().on(white);
    d.circle({middle + looks - 20, h / 2 - 18}, 11, cream).detail().on(white);
}

// The only thing that he was buried with. It takes a run to knock it out.
void gold_tooth(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 4;
    // The sides are set in from the edges by fixed amounts, but the notch between the roots by
    // shares of the width. It is 6 shallower than the root tips.
    const Shape& tooth = d.polygon({{3, 2},
                                    {w - 3, 2},
                                    {w - 6, h * 0.62},
                                    {w - 14, h - 2},
                                    {w * 0.62, h - 8},
                                    {w * 0.38, h - 8},
                                    {14, h - 2},
                                    {6, h * 0.62}},
                                   honey, 12)
                             .depth(14);
    d.stroke(curve({{18, 22}, {16, h * 0.4}, {20, h * 0.66}}), {7}, cream).detail().on(tooth);
    // A line runs both ways from its middle, so four turns give eight rays. The upright and level
    // ones are 20 long, the slanting ones 9. Comparing with == works because turn is one of the
    // literals listed here.
    for (const double turn : {0.0, 45.0, 90.0, 135.0}) {
        const Point ray = towards(turn) * (turn == 0 || turn == 90 ? 20 : 9);
        d.line_to(Point{w * 0.66, 44} - ray, Point{w * 0.66, 44} + ray, 3, cream).detail();
    }
}

// For the escape: whoever runs through a nose has to expect that.
void sneeze(Drawing& d, const Moment&) { paint_speech(d, "ACHOO!", {8, 8}, 34, {120, 118}); }

const Table<Motif> pictures{{"spr_mummy_bandage", bandage},
                            {"spr_mummy_inside", inside},
                            {"spr_mummy_eye", eye},
                            {"spr_mummy_goldtooth", gold_tooth},
                            {"spr_mummy_sneeze", sneeze}};

}  // namespace

}  // namespace art
