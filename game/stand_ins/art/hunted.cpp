// Monsters that are taken for furniture: a lamp, a heap of cushions, a balloon and a coat stand. They are
// nearly black, and in the gloom of their level only what is bright about them is seen.

#include <algorithm>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color pitch = rgb(9, 7, 15), dusk = rgb(30, 23, 42), seam = rgb(52, 40, 68);  // body, folds, edges
constexpr Color stare = rgb(255, 250, 210), blood = rgb(255, 60, 50), tooth = rgb(255, 240, 200);

// How far one is awake: from 0, a thing that stands there, to 1
double awake(const Moment& m) {
    // Has to be asked before intro, because this word begins with that one.
    if (m.says("introidle")) return 0;
    return m.says("intro") ? m.progress : 1;
}
// A part of the waking that begins and ends at these shares of it, soft at both ends
double unfolds(const Moment& m, double from, double to) {
    // The clamp holds the result at 0 before the part begins and at 1 after it ends, so painters
    // can test for 0 to leave a thing out. Halfway gives 0.5, a quarter of the way only about
    // 0.16. The two bounds must differ, or this divides by zero.
    const double share = std::clamp((awake(m) - from) / (to - from), 0.0, 1.0);
    return share * share * (3 - 2 * share);
}
bool runs(const Moment& m) { return m.says("chase") || m.says("walk"); }
// How far a body leans into its run. The painters multiply it by their own reach, so walking leans
// half as far as chasing.
double hurry(const Moment& m) { return m.says("chase") ? 1 : m.says("walk") ? 0.5 : 0; }

// Now and then one that waits closes its eyes. That is how it gives itself away.
bool blinks(const Moment& m) { return m.says("introidle") && m.frame >= m.frames - 2; }

// The look is how far the pupil sits to the right, in parts of the size. A dead eye is a cross of
// two lines, and a blinking one isn't painted at all, so only the dark body is left.
void eye(Drawing& d, const Moment& m, Point at, double size, double look = 0.3) {
    if (m.says("dead")) {
        for (const double turn : {45.0, 135.0})
            d.line_to(at - towards(turn) * size, at + towards(turn) * size, size * 0.22, stare).detail();
        return;
    }
    if (blinks(m)) return;
    // Asleep, the eye is a spot of 0.35 of its size, 2.6 for a size of 7.5. It widens first, and
    // the pupil appears only past 0.4, when the eye is about nine tenths open.
    const double open = 0.35 + 0.65 * unfolds(m, 0.1, 0.5);
    d.circle(at, size * open, stare).detail();
    if (awake(m) > 0.4) d.circle(at + Point{size * look, 0}, size * 0.3 * open, pitch).detail();
}

// Teeth along a jaw, those of the upper one pointing down
void teeth(Drawing& d, Point left, Point right, int count, double length) {
    // The teeth share the span evenly, each filling 0.92 of its step to leave a gap. Odd ones have
    // the full length and even ones 0.72 of it, so 15 gives 15 and 10.8 in turn.
    const Point step = (right - left) * (1.0 / count);
    for (int i = 0; i < count; ++i) {
        const Point root = left + step * i;
        const double long_ = length * (i % 2 ? 1 : 0.72);
        d.polygon({root, root + step * 0.92, root + step * 0.46 + Point{0, long_}}, tooth).detail();
    }
}

// An arm or a leg with a joint, and fingers like wire
void limb(Drawing& d, Point from, Point joint, Point to, double thick, double fingers, double points_to) {
    // The limb thins towards its end. With fingers at 0 there are none, so a limb that is still
    // unfolding can pass a length that grows from 0.
    d.stroke({from, joint, to}, {thick, thick * 0.75, thick * 0.6}, pitch).depth(1);
    for (int i = -1; i <= 1 && fingers > 0; ++i) {
        // Three fingers spread by 26 degrees, but their second joints by only 8, so they curl back
        // in like a claw.
        const Point knuckle = to + towards(points_to + i * 26) * fingers;
        d.stroke({to, knuckle, knuckle + towards(points_to + i * 8) * fingers * 0.7},
                 {thick * 0.55, thick * 0.4, 0.4}, dusk);
    }
}

// The lamp. Its shade is a head, and what hangs below it isn't a cord.
void lamp(Drawing& d, const Moment& m) {
    // The stages overlap but don't start together. At half awake, up is about 0.18 while the arms
    // and the mouth are still at 0, so it rises before it reaches out or gapes. Asleep all three
    // are 0, and the formulas below have to give a plain lamp for that.
    const double up = unfolds(m, 0.35, 0.9), arms = unfolds(m, 0.5, 1), gape = unfolds(m, 0.6, 1);
    const double stride = runs(m) ? m.wave() : 0, lean = 10 * hurry(m),
                 bob = 3 * (runs(m) ? m.wave(2) : m.wave()) * up;
    // Asleep, hips and neck are both at x 80, and the line between them passes for a cord. Awake,
    // the neck goes up by 26 and leans forward while the hips move back.
    const Point hips{80 - lean * 0.6, 142 - 6 * up}, neck{80 + lean, 86 - 26 * up + bob};

    if (up < 1) d.ellipse({80, 196}, 30 * (1 - up), 5 * (1 - up), pitch);  // the foot of the lamp
    // Asleep, side makes no difference here, and both legs fall on one line at x 80 like a pole.
    // The max keeps a foot from sinking below the floor at 197.
    for (const double side : {-1.0, 1.0}) {
        const double swing = side * stride * 26;
        const Point foot{80 + side * 14 * up + swing, 197 - std::max(0.0, swing * side * 0.3)};
        limb(d, hips, {hips.x + side * 15 * up + swing * 0.4 + 6 * up, 170}, foot, 4.5, 10 * up, 80);
    }
    d.part();
    for (const double side : {-1.0, 1.0}) {  // arms too long for it
        const Point shoulder = blend(hips, neck, 0.85);
        // A hand starts 20 under its shoulder, close to the body, and moves out to its place as
        // arms grows. The limb is left out while arms is 0, or its stump would show on the lamp.
        const Point hand =
            blend(shoulder + Point{0, 20},
                  Point{92 + side * 22 + 24 * hurry(m), 118 - side * 14 + 10 * stride * side}, arms);
        if (arms > 0)
            limb(d, shoulder, blend(shoulder, Point{80 + side * 40, 112 + 12 * side}, arms), hand, 3.4,
                 15 * arms, 60 - 20 * side);
    }
    d.part();
    // The middle bends back and thickens with up, which turns the straight cord into a spine.
    d.stroke({hips, blend(hips, neck, 0.5) + Point{-7 * up, 0}, neck}, {5, 4 + 5 * up, 4}, pitch).depth(1);
    for (int rib = 0; rib < 4 && up > 0.3; ++rib) {
        const Point spine = blend(neck, hips, 0.25 + 0.17 * rib);
        d.stroke(curve({spine + Point{-12, 5}, spine, spine + Point{14, 6}}), {1.4}, seam).detail();
    }
    // The head is drawn in the coordinates of the sleeping lamp. The last step of the placement
    // takes {80, 86}, where the neck is then, to the origin, so the turn is about the neck and the
    // head follows it anywhere.
    d.part();
    // The shade tips back, and its underside is a mouth.
    d.place = Placement{}.at(neck).turned(-34 * gape + 8 * hurry(m)).at({-80, -86});
    if (gape > 0) {
        const Shape& throat =
            d.polygon({{50, 84}, {110, 84}, {104, 98 + 26 * gape}, {58, 98 + 26 * gape}}, rgb(70, 8, 16), 4)
                .flat();
        // The mouth and its teeth come before the shade, which then hides the roots of the upper
        // row. The lower teeth stand on the bottom of the throat and sink with it as it opens,
        // from y 98 to 124.
        teeth(d, {52, 85}, {108, 85}, 9, 15);
        for (int i = 0; i < 7; ++i) {
            const double x = 61 + i * 6.4, foot = 98 + 26 * gape;
            d.polygon({{x, foot}, {x + 5.6, foot}, {x + 2.8, foot - 10}}, tooth).detail().on(throat);
        }
    }
    d.blob({{38, 86}, {46, 58}, {64, 36}, {80, 30}, {96, 36}, {114, 58}, {122, 86}, {80, 92}}, pitch)
        .depth(2);
    for (const Point spot : {Point{58, 54}, {84, 42}, {104, 64}}) d.ellipse(spot, 6, 4.5, dusk).detail();
    eye(d, m, {70, 74}, 7.5);
    eye(d, m, {96, 74}, 9.5);
}

// The heap. It is as tall above its middle as below: it also hangs from ceilings.
void heap(Drawing& d, const Moment& m) {
    // A jump squeezes four times as hard as the breath of a heap that is awake. Asleep and not
    // jumping, squeeze is 0 and it doesn't breathe.
    const double up = unfolds(m, 0.2, 0.8), gape = unfolds(m, 0.55, 1),
                 squeeze = m.says("jump") ? 0.28 : 0.07 * up;
    const double pulse = squeeze * m.wave(runs(m) ? 2 : 1), lean = 10 * hurry(m);
    // Awake, the top rises from 84 to 32 and the sides draw in by 8. A pulse swells it upwards and
    // sideways at once.
    const double top = 84 - 52 * up - 14 * pulse * 4, wide = 58 - 8 * up + 18 * pulse;
    // The outline is one list of points, taken round in order: up the left, over the top, down the
    // right, then back along the floor from right to left. Points added out of turn would make it
    // cross itself.
    std::vector<Point> edge{{80 - wide, 126}, {80 - wide - 4, 112}};
    for (int i = 0; i <= 6; ++i) {  // lumps, like cushions under a cloth
        // The arch is 0 at both ends and 1 in the middle, so the lumps start and end at y 112.
        // Every odd one is 6 higher: the middle one, asleep and without its wave, is at 84 - 6 =
        // 78.
        const double share = i / 6.0, arch = std::sin(share * pi);
        edge.push_back({80 - wide * 0.92 + 2 * wide * 0.92 * share + lean * arch,
                        112 - (112 - top) * std::pow(arch, 0.7) - (i % 2 ? 6 : 0) + 3 * m.wave(1, share)});
    }
    edge.insert(edge.end(), {{80 + wide + 4, 112}, {80 + wide, 126}});
    // Even points rest on y 126 and odd ones lift off it, which gives a dripping hem. Asleep there
    // are none, and the edge stays straight.
    for (int drip = 0; drip < 5 && up > 0; ++drip) {
        const double x = 80 + wide * 0.8 - drip * wide * 0.4;
        edge.push_back({x, 126 - 5.0 * (drip % 2) * (1 + m.wave(1, drip * 0.2))});
    }
    d.blob(edge, pitch).depth(2);
    for (const double fold : {-0.5, 0.1, 0.55})
        d.stroke(
             curve(
                 {{80 + fold * wide, top + 22}, {80 + fold * wide * 1.3, 96}, {80 + fold * wide * 1.2, 122}}),
             {1.3}, dusk)
            .detail();
    d.part();
    if (gape > 0) {  // a mouth from top to bottom
        const Point middle{86 + lean, 88};
        const double open = 15 * gape + 3 * m.wave(2);
        d.ellipse(middle, open, 30 * gape, rgb(70, 8, 16)).flat();
        for (int i = 0; i < 6; ++i) {
            // The half width of the mouth at the height of this tooth, from the equation of an
            // ellipse, so the roots follow the curve. The first, at y 66, stands at 0.8 of the
            // opening. The max keeps the root from a negative number.
            const double y = 66 + i * 8.6,
                         in = open * std::sqrt(std::max(0.0, 1 - std::pow((y + 3 - 88) / 32, 2)));
            d.polygon({{middle.x - in, y}, {middle.x - in, y + 7}, {middle.x - in + 11 * gape, y + 3.5}},
                      tooth)
                .detail();
            // The right row sits 3 lower than the left, so the teeth mesh when the mouth is
            // narrow.
            d.polygon({{middle.x + in, y + 3}, {middle.x + in, y + 10}, {middle.x + in - 11 * gape, y + 6.5}},
                      tooth)
                .detail();
        }
    }
    eye(d, m, {64 + lean, 100 - 42 * up}, 8);
    eye(d, m, {104 + lean, 104 - 46 * up}, 6.5);
    // The other eyes grow from nothing and follow the lean only by 0.6, less than the main pair.
    const double more = unfolds(m, 0.45, 0.8);  // than two
    for (const Point other : {Point{52, 92}, {116, 96}, {82, 50}, {60, 108}, {112, 112}})
        if (more > 0) eye(d, m, other + Point{lean * 0.6, 0}, 4.5 * more);
}

// The balloon. The string goes up, and somebody hangs on it.
void balloon(Drawing& d, const Moment& m) {
    // The face turns round first, then the body comes down, and the mouth opens last.
    const double down = unfolds(m, 0.3, 0.9), turn = unfolds(m, 0.05, 0.4), gape = unfolds(m, 0.65, 1);
    const double sway = 4 * m.wave(), rush = 16 * hurry(m);
    const Point head{80 + sway + rush * 0.6, 60 - 8 * down + 3 * m.wave(1, 0.2)};
    // Asleep, the two lines lie on each other as one string. As the body comes down they part, at
    // the head and above the picture.
    for (const double side : {-1.0, 1.0})
        d.line_to(head + Point{side * 20 * down, -20}, {80 + side * 34 * down, -6}, 0.8, seam).detail();
    // The body grows out of the neck. With down at 0 the hips are level with it, and each length
    // below is multiplied by down for the same reason.
    const Point neck = head + Point{-rush * 0.4, 32}, hips = neck + Point{-rush * 0.9 - sway, 46 * down};
    if (down < 1)  // a string with nobody on it
        d.stroke(curve({neck, neck + Point{3, 40 - 10 * down}, neck + Point{-2, 76 - 10 * down}}), {1}, seam);
    if (down > 0) {
        for (const double side : {-1.0, 1.0}) {
            const Point knee = hips + Point{side * 9 - rush * 0.4, 24 * down},
                        foot = knee + Point{side * 3 - rush * 0.7 + 3 * m.wave(2, side * 0.2), 24 * down};
            limb(d, hips, knee, foot, 3.5, 7 * down, -10);
            // The whole offset is multiplied, so the hands come out of the neck. In a chase, rush
            // is 16 and they end 44.4 and 16.4 ahead: both reach forward, where they hung at
            // either side before.
            const Point hand =
                neck + Point{side * (30 - rush) + rush * 1.9, (runs(m) ? 4 : 44) + 8 * side} * down;
            limb(d, neck + Point{0, 6}, neck + Point{side * 22 + rush * 0.6, 26 * down}, hand, 3, 13 * down,
                 runs(m) ? 90 : 10);
        }
        d.part();
        d.polygon({neck + Point{-9, 0}, neck + Point{9, 0}, hips + Point{13, 4}, hips + Point{-13, 4}}, pitch,
                  3)
            .depth(1);
        for (int button = 0; button < 3; ++button)
            d.circle(blend(neck, hips, 0.25 + 0.28 * button), 2, seam).detail();
    }
    d.part();
    // The face is drawn around the origin, so it needs no second shift before the turn. The
    // tremble sets in with the open mouth.
    d.place = Placement{}.at(head).turned(24 * turn + 4 * m.wave(2) * gape);
    d.blob({{0, -34}, {24, -28}, {35, -4}, {26, 22}, {0, 33}, {-26, 22}, {-35, -4}, {-24, -28}}, pitch)
        .depth(2);
    d.stroke(curve({{-22, -20}, {-12, -27}, {-2, -29}}), {2.4}, dusk).detail();
    // With a look of 0 the pupils are centred, and it stares straight ahead.
    eye(d, m, {-9, -7}, 9, 0);
    eye(d, m, {17, -5}, 7, 0);
    const double grin = unfolds(m, 0.4, 0.7);
    if (grin > 0) {
        // The opening is 1 for a closed grin and 10 for a gaping one. The upper lip stays and only
        // the lower one drops, while grin has already drawn the corners apart.
        const double open = 9 * gape + 1;
        const Shape& mouth = d.blob({{-24 * grin, 6},
                                     {-10, 14},
                                     {4, 16},
                                     {27 * grin, 4},
                                     {18, 13 + open},
                                     {4, 17 + open},
                                     {-12, 15 + open}},
                                    rgb(110, 10, 20))
                                 .flat();
        // The teeth are plain bars, taller than the closed mouth, and bound to it so that the lips
        // decide how much of them shows.
        for (int i = 0; i < 8; ++i) d.box(-24 + i * 6.5, 0, -19 + i * 6.5, 18, tooth, 1).detail().on(mouth);
        for (int stitch = 0; stitch < 6; ++stitch)
            d.line_to({-25.0 + stitch * 10, 2}, {-22.0 + stitch * 10, 12}, 0.8, seam).detail();
    }
}

// The coat stand, with a hat on it
void coat(Drawing& d, const Moment& m) {
    const double up = unfolds(m, 0.3, 0.95), gape = unfolds(m, 0.6, 1), stride = runs(m) ? m.wave() : 0;
    const double lean = 14 * hurry(m);
    const Point collar{80 + lean * 0.6, 82 - 4 * up};
    for (const double side : {-1.0, 1.0}) {  // one pole, then two legs, with knees that bend the wrong way
        // Asleep, the feet stand at x 60 and 100 as the base of the stand. They draw in to 71 and
        // 89 when it gets up, and the max keeps them off the space below the floor.
        const Point foot{80 + side * (20 - 11 * up) + side * stride * 30,
                         197 - std::max(0.0, side * stride * 10)};
        // Asleep, both knees meet at {80, 184}, so the two legs look like one pole that splits
        // only at the bottom. Awake they go back by 14 and up by 12.
        const Point knee{80 - 14 * up + side * (9 * up + stride * 12), 184 - 12 * up};
        limb(d, {80 + side * 7 * up, 150}, knee, foot, 4, 9 * up, 85);
    }
    d.part();
    if (up > 0)
        for (const double side : {-1.0, 1.0}) {
            // The arms start from hands that hang at x 60 and 100 and blend to their reach as up
            // grows. Chasing lifts them by 30.
            const Point hand{90 + side * 34 + lean, 128 - 30 * hurry(m) + 10 * side * stride};
            limb(d, collar + Point{side * 16, 12}, {80 + side * 42, 104},
                 blend({80 + side * 20, 130}, hand, up), 5, 17 * up, 40 + 40 * hurry(m));
        }
    d.part();
    // The coat comes after the legs and arms and hides where they start: the legs begin at y 150,
    // above its hem.
    d.blob({{collar.x - 12, collar.y},
            {collar.x + 12, collar.y},
            {106 + lean * 0.3, 100},
            {108, 160 + 3 * m.wave()},
            {92, 168},
            {80, 160},
            {66, 170},
            {52, 158},
            {56, 100}},
           pitch)
        .depth(2);
    d.line_to({82 + lean * 0.4, 88}, {80, 158}, 1, dusk).detail();
    for (const double y : {100.0, 116.0, 132.0}) d.circle({88, y}, 2.2, seam).detail();
    d.part();
    // A neck comes out of the collar, goes on, and bends over.
    const Point bend{collar.x - 18 * up, collar.y - 24 * up},
        head{collar.x + 14 * up + lean, collar.y - 12 - 28 * up + 2 * m.wave(2)};
    // Asleep, the bend lies on the collar and the neck is a stub of 12. Awake and standing still,
    // it runs from {80, 78} back to {62, 54} and forward to about {94, 38}.
    d.stroke(curve({collar + Point{0, 8}, bend, head}), {6, 5, 5}, pitch).depth(1);
    for (int ring = 1; ring < 4 && up > 0.4; ++ring)
        d.circle(blend(collar, bend, ring * 0.26), 3, dusk).detail();
    d.part();
    // The head first drops by 62 degrees, then comes back by 42 as the mouth opens, and ends at
    // 20. This placement holds to the end of the painter, so the hat goes along with the head.
    d.place = Placement{}.at(head).turned(62 * unfolds(m, 0.35, 0.6) - 42 * unfolds(m, 0.7, 1));
    d.ellipse({2, 0}, 17, 19, pitch).depth(1);
    if (gape > 0) {
        const Shape& mouth = d.ellipse({8, 11}, 12, 5 + 7 * gape, rgb(70, 8, 16)).flat();
        teeth(d, {-4, 4}, {20, 4}, 6, 9);
        for (const double x : {0.0, 6.0, 12.0})
            d.polygon({{x, 24}, {x + 6, 24}, {x + 3, 14}}, tooth).detail().on(mouth);
    }
    eye(d, m, {1, -4}, 5.5);
    eye(d, m, {14, -4}, 6.5);
    // The hat is painted after the face, so its brim covers the top of the head in any pose.
    d.part();
    d.ellipse({2, -13}, 32, 5.5, pitch).depth(1);
    d.blob({{-13, -14}, {-11, -33}, {2, -30}, {14, -34}, {17, -14}}, pitch).depth(1);
    d.line_to({-13, -18}, {17, -18}, 1.6, brick).detail();
}

// The painters use these sizes as fixed numbers: x 80 is the middle of a width of 160, and feet
// stand at about 197 of 200. Changing a size here doesn't move anything in them.
const Table<Motif> pictures{
    {"spr_monstershroom", lamp, 160, 200},
    {"spr_monstercheese", heap, 160, 160},
    {"spr_monstertomato", balloon, 160, 200},
    {"spr_monstersausage", coat, 160, 200},
};

}  // namespace

}  // namespace art
