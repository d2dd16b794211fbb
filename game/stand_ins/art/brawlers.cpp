/*
 * Builds close fighters from three ingredients: an outline, a few colours and small functions that
 * draw what the outline lacks. The enemies table ties these together under a piece of a sprite's
 * name, while things holds what flies about by itself. The functions share no state but the
 * Drawing they add to, so the order of their calls decides what covers what. Up is negative y, and
 * the figures look to the right. Outlines and extras are matched by hand: moving a face or a lower
 * edge means moving the hat, mask or coat that is drawn on it.
 */
#include "game/stand_ins/art/enemies.h"

// Who fights at close range. Each has an outline of its own; thugs are a family and share one.
namespace art {

namespace {

// clang-format off
const Silhouette armour{
    .line = {{-12, -7}, {-18, -20}, {-20, -33}, {-11, -39}, {11, -39}, {20, -33}, {18, -20}, {12, -7}, {0, -4}},
    .face = {5, -46}, .eye = 4.2, .shoulder = {-10, -30}, .hips = 14, .legs = 6};
// It has no .hips or .legs, since it hovers. The lower edge is slanted, from -18 at the right to
// -2 at the left.
const Silhouette empty_armour{
    .line = {{-10, -2}, {-20, -20}, {-20, -33}, {-11, -39}, {11, -39}, {20, -33}, {14, -18}, {10, -12}, {2, -12}, {-4, -6}},
    .face = {5, -46}, .eye = 4.2, .shoulder = {-10, -30}, .hovers = true};
// Where an outline has .legs, the number is close to the height of its lower edge: 14 for -14
// here, 19 for -19 in long_legs. Change them together.
const Silhouette slender{
    .line = {{-7, -14}, {-9, -26}, {-8, -38}, {8, -38}, {9, -26}, {6, -14}, {0, -12}},
    .face = {5, -46}, .eye = 3.8, .shoulder = {-6, -33}, .hips = 13, .legs = 14};
const Silhouette brawler{
    .line = {{-12, -10}, {-21, -29}, {-17, -38}, {-8, -41}, {10, -41}, {18, -37}, {21, -29}, {12, -10}, {0, -8}},
    .face = {9, -46}, .eye = 3.6, .shoulder = {-3, -31}, .hips = 15, .legs = 9};
// This one goes on all fours: the body reaches from -27 to 36, far wider than it is tall, and the
// snout is part of the outline.
const Silhouette prowler{
    .line = {{-24, -9}, {-27, -20}, {-14, -31}, {4, -35}, {17, -30}, {36, -15}, {32, -10}, {12, -6}, {-8, -5}},
    .face = {12, -25}, .eye = 4.8, .shoulder = {6, -10}, .hips = 26, .legs = 5, .arms = false};
const Silhouette machine{
    .line = {{-20, -8}, {-24, -14}, {-24, -36}, {-19, -41}, {19, -41}, {24, -36}, {24, -14}, {20, -8}},
    .face = {5, -48}, .eye = 4.4, .shoulder = {-18, -32}, .hips = 22, .legs = 8};
const Silhouette long_legs{
    .line = {{-12, -22}, {-15, -34}, {-10, -46}, {2, -51}, {13, -46}, {15, -34}, {11, -22}, {0, -19}},
    .face = {5, -38}, .eye = 5.4, .shoulder = {-7, -27}, .hips = 12, .legs = 19};
const Silhouette snowballs{
    .line = {{-12, -1}, {-21, -12}, {-19, -25}, {-11, -30}, {-14, -38}, {-9, -49}, {2, -52}, {12, -48}, {15, -39}, {11, -30}, {20, -24}, {22, -12}, {13, -1}},
    .face = {5, -42}, .eye = 4, .shoulder = {-12, -24}};
const Silhouette mound{
    .line = {{-28, 1}, {-21, -8}, {-7, -13}, {9, -13}, {22, -8}, {29, 1}, {0, 3}},
    .face = {3, -11}, .eye = 4.4, .arms = false};
// clang-format on

void bucket(Drawing& d, const Enemy& e) {
    // Fits around the face at {5, -46}, which armour and empty_armour share. That is why both
    // knights can wear it.
    d.box(-13, -57, 15, -37, e.skin, 3);
    d.box(-6, -51, 15, -41, ink, 2).detail();
    d.line_to({1, -57}, {1, -37}, 0.9, e.belly).detail();
}
void plume(Drawing& d, const Enemy& e, const Moment& m) {
    d.stroke(curve({{0, -57}, {-8, -67}, {-22, -60 + 2 * m.wave()}}), {2.4, 4.4, 4, 3, 1}, e.accent);
    // A new part lets the bucket have its inner outline on top of the plume's foot, instead of
    // melting into it.
    d.part();
    bucket(d, e);
}
void broken_bucket(Drawing& d, const Enemy& e, const Moment&) {
    bucket(d, e);
    d.stroke({{-13, -52}, {-5, -49}, {-9, -44}, {-2, -38}}, {1}, ink).detail();
}

void mask(Drawing& d, const Enemy&, const Moment&) {
    const Shape& mesh = d.ellipse({3, -46}, 11, 10.5, slate);
    // Gives -9, -4.5, 0, 4.5 and 9, so five wires each way. Steps of 4.5 are exact in a double,
    // and the last one isn't lost. The wires are longer than the mask is wide, and on(mesh) cuts
    // them off at its edge.
    for (double off = -9; off <= 9; off += 4.5) {
        d.line_to({3 + off, -58}, {3 + off, -34}, 0.4, steel).detail().on(mesh);
        d.line_to({-10, -46 + off}, {16, -46 + off}, 0.4, steel).detail().on(mesh);
    }
    d.part();
    d.line_to({-8, -33}, {8, -16}, 1.8, red).flat();
}
void foil(Drawing& d, const Enemy&, const Moment&) {
    // Held things are drawn around the hand at {0, 0}, not in the coordinates of the body. Fist
    // and piston do the same.
    d.line_to({-3, 0}, {36, -1}, 0.9, smoke);
    d.ellipse({3, 0}, 1.6, 4.4, honey);
}

// The coat has the first colour of the family's palette.
void coat(Drawing& d, const Enemy&, const Moment&) {
    // Fills the brawler outline once more, so it fits no other shape. The shirt starts at -42,
    // just above the outline's top at -41, and is clipped to the cloth.
    const Shape& cloth = d.blob(brawler.line, red).depth(6);
    d.polygon({{-2, -42}, {14, -42}, {7, -26}}, cream).detail().on(cloth);
    d.line_to({7, -26}, {5, -8}, 0.8, ink).detail().on(cloth);
}
void cap(Drawing& d, const Enemy& e, const Moment&) {
    const Shape& head = d.ellipse({7, -46}, 10, 9.5, e.skin);
    // The stubble reaches down to -34 while the head ends at -36.5; on(head) removes what hangs
    // over.
    d.ellipse({11, -38}, 8, 4, shaded(e.skin, 0.25)).detail().on(head);  // hasn't shaved
    d.part();
    d.blob({{-5, -49}, {-3, -57}, {8, -59}, {17, -54}, {23, -51}, {8, -51}}, red);
}

void fist(Drawing& d, const Enemy& e, const Moment& m) {
    // The knife is in the hand only during the wind-up, and the box only for the first half of the
    // effort. Both come before the circle, so that the fist closes over them.
    if (m.says("knife") && Act(m).winds_up) outfit::knife(d, e, m);
    if (m.says("throw") && Act(m).effort < 0.5) d.box(-6, -13, 10, 2, bark, 2);
    d.circle({0, 0}, 5.4, e.skin);
}

void ears_and_tail(Drawing& d, const Enemy& e, const Moment& m) {
    // The bend and the tip move against each other: with a wave of 1 they are at -9 and -29, with
    // -1 at -15 and -23. The tail whips instead of going up and down as a whole.
    d.stroke(curve({{-24, -14}, {-36, -12 + 3 * m.wave()}, {-42, -26 - 3 * m.wave()}}),
             {2.2, 1.8, 1.4, 1, 0.7}, e.belly);
    d.part();
    d.ellipse({-2, -38}, 7, 8, e.skin);
    d.ellipse({-2, -37}, 4, 5, e.belly).detail();
}
void snout(Drawing& d, const Enemy& e, const Moment&) {
    d.circle({36, -15}, 3, e.belly);
    for (double x : {25.0, 29.0}) d.polygon({{x, -9}, {x + 4, -10}, {x + 1.5, -3}}, cream, 0.4);
}

void plates(Drawing& d, const Enemy& e, const Moment& m) {
    // Five slanted stripes, 9 apart. Each is 5 wide, and its lower end is 4 further left than its
    // upper one.
    for (int stripe = -2; stripe < 3; ++stripe)  // a warning at the lower edge
        d.polygon(
             {{stripe * 9.0, -15}, {stripe * 9.0 + 5, -15}, {stripe * 9.0 + 1, -9}, {stripe * 9.0 - 4, -9}},
             ink)
            .detail();
    for (double x : {-19.0, 19.0}) d.circle({x, -36}, 1.5, e.belly).flat();
    d.part();
    d.box(-9, -56, 15, -40, e.accent, 4);
    d.line_to({-4, -56}, {-7, -64}, 1, slate);
    d.circle({-7, -65}, 2.6, m.wave(2) > 0 ? red : brick);
}
void piston(Drawing& d, const Enemy& e, const Moment&) { d.box(-5, -7, 9, 7, e.accent, 3); }

void boots(Drawing& d, const Enemy& e, const Moment& m) {
    const Act act(m);
    // The kicking leg exists only while the blow lands; otherwise nothing is added.
    if (!act.strikes) return;
    d.line_to({4, -22}, {34, -24}, 3.4, e.skin);
    d.stroke({{34, -20}, {36, -34}}, {5, 5}, e.accent);
}
void mohawk(Drawing& d, const Enemy& e, const Moment& m) {
    // The roots stand at -8, -3, 2 and 7 and keep still. Only the tips, 4 further back, sway with
    // the wave.
    for (int spike = 0; spike < 4; ++spike)
        d.stroke({{-8.0 + 5 * spike, -47}, {-12.0 + 5 * spike + m.wave(), -59}}, {3.2, 0.8}, e.accent);
}

void top_hat(Drawing& d, const Enemy& e, const Moment&) {
    d.box(-8, -66, 10, -51, night, 1);
    d.line_to({-13, -51}, {15, -51}, 2, night);
    d.part();
    d.stroke({{10, -38}, {25, -36}}, {2.6, 0.6}, orange);
    for (double y : {-22.0, -14.0}) d.circle({4, y}, 1.6, e.accent).detail();
}

// Only the forehead sticks out, and then the rest of whoever it is.
void clods(Drawing& d, const Enemy& e, const Moment& m) {
    // The last factor is 0 or 1, so the clods lie at -2 until the sprite says "out". Then they fly
    // up with its progress: -9 halfway, -16 at the end.
    for (double x : {-22.0, -12.0, 16.0, 25.0})
        d.circle({x, -2 - 14 * m.progress * int(m.says("out"))}, 3, e.skin);
}
void forehead(Drawing& d, const Enemy& e, const Moment& m) {
    // Centre and radius each take half of up, which pins the lower edge at 2 while the top rises
    // from -18 to -36. With up at 18 the centre is -17 and the radius 19.
    const double up = m.says("undergroundout") ? 18 * m.progress : 0;
    d.ellipse({3, -8 - up / 2}, 15, 10 + up / 2, e.accent);
    d.part();
    // The earth comes last and hides where the head goes into the ground.
    d.blob(mound.line, e.skin).depth(4);
}

// Rows without field names depend on the order of Enemy's fields. Those with names have to keep
// that order too, or they won't compile.
const Table<Enemy> enemies{
    {.words = "minijohn_underground",
     .shape = mound,
     .skin = cocoa,
     .belly = tan,
     .accent = red,
     .behind = clods,
     .body = forehead},
    {"forknight", armour, steel, smoke, red, nullptr, plume, outfit::fork},
    {"ghostknight", empty_armour, ice, cream, teal, nullptr, broken_bucket, outfit::fork},
    {"fencer", slender, cream, smoke, slate, nullptr, mask, foil},
    {"newpizzice snowman", snowballs, ice, cream, red, nullptr, top_hat, nullptr},
    {"badrat", prowler, grape, rose, night, ears_and_tail, snout, nullptr},
    {.words = "shrimp_",
     .shape = brawler,
     .skin = tan,
     .belly = cream,
     .accent = night,
     .over = cap,
     .held = fist,
     .body = coat},
    {"robot_", machine, honey, slate, orange, nullptr, plates, piston},
    {"pepgoblin", long_legs, mint, cream, red, boots, mohawk, nullptr},
};

const Table<Blow> blows{
    {"fencer_rage", 7},    {"badrat_attack1", 100}, {"shrimp_punch", 5}, {"shrimp_knife", 9},
    {"shrimp_throw", 9},   {"robot_tackle", 8},     {"robot_slap", 11},  {"robot_attack", 2},
    {"pepgoblin_kick", 3}, {"newpizzice_walk", 0},
};

void snowball(Drawing& d, const Moment& m) {
    // The remainder is taken before the sum. Seven frames in a row give the radii 8, 13, 11, 9,
    // 14, 12 and 10, so the ball seems to tumble before it repeats.
    d.circle({24, 30}, 8 + m.frame * 5 % 7, ice);
    d.circle({20, 26}, 3, cream).detail();
}

void knife(Drawing& d, const Moment& m) {
    // Zero moves to the middle of the 48 by 24 picture first, so the knife turns around its own
    // middle, by up to 6 degrees for a wave of 1.
    d.place = d.place.at({24, 12}).turned(m.wave() * 6);  // it trembles in its flight
    d.polygon({{-4, -5}, {14, -5}, {22, 3}, {-4, 3}}, smoke, 0.8);
    d.part();
    d.line_to({-20, 0}, {-6, 0}, 2.6, bark);
    d.line_to({-5, -6}, {-5, 5}, 1.4, honey);
}

const Table<Motif> things{{"newpizzice_gibs", snowball, 48, 48}, {"robotknife", knife, 48, 24}};

}  // namespace

}  // namespace art
