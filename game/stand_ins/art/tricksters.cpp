/*
 * Draws a group of enemies, some stage props and the outfit and poses of a clone, largely from
 * tables. An enemy is a row that joins a Silhouette and three colours with optional painters for
 * what lies behind the body, over it or in its hand; the props are Motif rows whose painters draw
 * the whole picture themselves. What moves is worked out from the Moment passed in, with no state
 * kept between calls, so a frame can be painted alone. Later shapes cover earlier ones, which
 * makes the order of drawing calls part of the picture.
 */
#include "game/stand_ins/art/enemies.h"
#include "game/stand_ins/art/figure.h"

// Who hides, vanishes, dances or comes back
namespace art {

namespace {

// clang-format off
const Silhouette gherkin{
    .line = {{-9, -5}, {-17, -16}, {-18, -32}, {-12, -47}, {0, -58}, {11, -57}, {13, -49}, {9, -38}, {10, -24}, {14, -12}, {10, -4}},
    .face = {2, -42}, .eye = 4.6, .shoulder = {-8, -24}, .hips = 12, .legs = 5};
// Heights are negative going up. An outline ends about as far above zero as its legs are long,
// here -14 against 13, so a change to one calls for the other.
const Silhouette shadow{
    .line = {{-7, -14}, {-11, -22}, {-17, -33}, {-10, -38}, {-11, -48}, {0, -54}, {12, -48}, {12, -38}, {19, -33}, {12, -22}, {8, -14}},
    .face = {4, -44}, .eye = 4, .shoulder = {-9, -32}, .hips = 20, .legs = 13};
// Has arms switched off because show_off draws them; rind reads this same line again for the skin.
const Silhouette pineapple{
    .line = {{-12, -5}, {-19, -15}, {-20, -29}, {-13, -41}, {0, -45}, {13, -41}, {20, -29}, {19, -15}, {12, -5}, {0, -3}},
    .face = {6, -27}, .eye = 5, .hips = 13, .legs = 6, .arms = false};
const Silhouette alarm_clock{
    .line = {{0, -46}, {15, -41}, {21, -26}, {15, -11}, {0, -6}, {-15, -11}, {-21, -26}, {-15, -41}},
    .face = {5, -29}, .eye = 5.4, .hips = 18, .legs = 5, .arms = false};
const Silhouette peak{
    .line = {{-20, -5}, {-25, -11}, {-20, -24}, {-7, -52}, {0, -57}, {7, -52}, {20, -24}, {25, -11}, {20, -5}, {0, -3}},
    .face = {3, -30}, .eye = 5.2, .shoulder = {12, -18}, .hips = 14, .legs = 6};
const Silhouette column{
    .line = {{-18, -6}, {-18, -12}, {-12, -15}, {-11, -37}, {-20, -43}, {-20, -52}, {20, -52}, {20, -43}, {11, -37}, {12, -15}, {18, -12}, {18, -6}},
    .face = {3, -33}, .eye = 5, .shoulder = {-11, -17}, .hips = 16, .legs = 6};
const Silhouette purse{
    .line = {{-12, -12}, {-23, -19}, {-21, -32}, {-7, -42}, {-15, -52}, {-2, -48}, {13, -53}, {7, -42}, {20, -32}, {22, -19}, {12, -12}, {0, -10}},
    .face = {6, -27}, .eye = 5.2, .shoulder = {-12, -24}, .hips = 14, .legs = 12};
// clang-format on

void warts(Drawing& d, const Enemy& e, const Moment&) {
    for (Point wart : {Point{-12, -38}, {-10, -18}, {4, -9}, {5, -27}, {-4, -52}})
        d.circle(wart, 2, e.accent).flat();
}
void skewer(Drawing& d, const Enemy&, const Moment&) {
    d.stroke({{-6, 0}, {30, 0}}, {1.6, 0.5}, smoke);
    d.circle({-6, 0}, 3.4, red);
}

void hood(Drawing& d, const Enemy& e, const Moment& m) {
    d.box(-7, -49, 14, -39, tan, 3).flat();  // all that the cloth leaves free
    d.part();
    // Both ends of the knot start at one point and spread: they finish at -52 and -38 before the
    // wave is added.
    for (double y : {-3.0, 4.0})
        d.stroke({{-10, -47}, {-20, -48 + y}, {-30, -46 + 2 * y + 3 * m.wave(2)}}, {2.4, 2.2, 1}, e.accent);
    d.line_to({-11, -20}, {12, -20}, 2.2, e.accent).flat();
}
void foot(Drawing& d, const Enemy& e, const Moment& m) {
    // Nothing shows until the act strikes, and a sprite that says neither kick nor punch, such as
    // the uppercut, gets nothing even then.
    if (!Act(m).strikes) return;
    if (m.says("kick")) d.stroke({{0, 6}, {24, 2}}, {4, 5.5}, e.accent);
    if (m.says("punch")) d.circle({12, 0}, 7, e.accent);
}

// Its leaves stand on end as long as they hurt.
void bristling_leaves(Drawing& d, const Enemy&, const Moment& m) {
    const bool bristles = m.says("walk") || m.says("rage");
    for (double lean : {-62.0, -38.0, -13.0, 13.0, 38.0, 62.0}) {
        // 180 points straight up. Bristling, the outer leaves lean 62 degrees from it; at rest the
        // factor 1.5 makes that 93, so they hang just below level, and they are shorter, 17
        // against 26.
        const double angle = 180 + lean * (bristles ? 1 : 1.5) + 4 * m.wave();
        const Point root{lean / 8, -42}, tip = root + towards(angle) * (bristles ? 26 : 17);
        d.stroke({root, tip}, {4.2, 0.5}, leaf);
        if (bristles) d.stroke({blend(root, tip, 0.6), tip}, {2, 0.5}, red).detail();
    }
}
// Arms on its hips, to the sky, or one of each
void show_off(Drawing& d, const Enemy& e, const Moment& m) {
    const bool poses = m.says("taunt");
    for (double side : {-1.0, 1.0}) {
        // In a taunt, frame 1 raises both arms, frame 2 just the right one, and other frames keep
        // the hands on the hips. Elsewhere parry and scared raise both.
        const bool up =
            poses ? m.frame == 1 || (m.frame == 2 && side > 0) : m.says("parry") || m.says("scared");
        const Point shoulder{18 * side, -28}, elbow = shoulder + Point{9 * side, up ? -5.0 : 5.0};
        const Point hand = up      ? elbow + Point{3 * side, -13}
                           : poses ? Point{17 * side, -14}
                                   : elbow + Point{4.0, 5 + 3 * m.wave()};
        d.part();
        d.stroke({shoulder, elbow, hand}, {2.6, 2.6, 3.4}, e.accent);
    }
}
void rind(Drawing& d, const Enemy& e, const Moment&) {
    // Paints the body itself, because the lattice needs the shape to lie on: its lines run from 0
    // to -48, past both ends of the outline, and on(body) ties them to it.
    const Shape& body = d.blob(pineapple.line, e.skin).depth(6);
    for (double off = -60; off <= 60; off += 11)
        for (double side : {-1.0, 1.0})
            d.line_to({off - 24 * side, 0}, {off + 24 * side, -48}, 0.6, e.belly).detail().on(body);
    d.stroke({{-18, -37}, {18, -37}}, {2.2}, night).flat();  // shades, pushed up
    for (double x : {-2.0, 10.0}) d.ellipse({x, -37}, 5, 3.6, night).flat();
}

void bells(Drawing& d, const Enemy& e, const Moment& m) {
    const double ring = m.says("stun") || m.says("dead") ? 0 : 3 * m.wave(4);
    d.line_to({0, -44}, {ring, -56}, 1.6, slate);
    d.circle({ring, -57}, 2.6, slate);
    for (double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({13 * side, -47}, 8, 5.5, e.accent, 32 * side);
    }
    if (!m.says("walk") && !m.says("bounce")) return;
    for (double far : {26.0, 32.0})  // it can be seen how loud it is
        d.stroke(curve({Point{0, -27} + towards(70) * (far + 2 * m.wave(2)),
                        Point{0, -27} + towards(90) * (far + 3 + 2 * m.wave(2)),
                        Point{0, -27} + towards(110) * (far + 2 * m.wave(2))}),
                 {1.3}, red);
}
void dial(Drawing& d, const Enemy& e, const Moment& m) {
    d.circle({2, -26}, 16.5, e.belly).flat();
    for (int hour = 0; hour < 12; hour += 1)
        d.line_to(Point{2, -26} + towards(hour * 30) * 13, Point{2, -26} + towards(hour * 30) * 15, 0.7, ink)
            .detail();
    if (!m.says("bounce")) return;
    d.part();  // something in it has come loose
    d.stroke({{-8, -43}, {-16, -48}, {-6, -52}, {-16, -57}, {-7, -62.0 + 3 * m.wave(2)}}, {1.2}, steel);
}

void ribbons(Drawing& d, const Enemy& e, const Moment& m) {
    // Each ribbon hangs lower than the one before and is shifted by 0.2 in the wave, which keeps
    // them from moving as one.
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({{0, -54},
                        {-12.0 - 3 * i, -58.0 + 5 * i + 3 * m.wave(2, i * 0.2)},
                        {-25.0 - 2 * i, -50.0 + 8 * i - 4 * m.wave(2, i * 0.2)}}),
                 {2, 2, 2, 1.6, 1.6, 1.4, 1.2, 1.2, 1, 0.8, 0.6}, i == 1 ? lemon : e.accent);
}
void holes(Drawing& d, const Enemy& e, const Moment& m) {
    for (Point hole : {Point{-13, -14}, {12, -13}, {-4, -43}, {-11, -28}})
        d.ellipse(hole, 3.4, 2.8, e.belly).detail();
    if (m.says("howl"))  // with its head thrown back
        for (double far : {8.0, 14.0})
            d.stroke(curve({{18 + far, -40 - far}, {22 + far, -32}, {18 + far, -24 + far / 2}}), {1.2},
                     e.accent);
}
void maraca(Drawing& d, const Enemy& e, const Moment& m) {
    d.line_to({0, 0}, {9, -2 + 2 * m.wave(4)}, 1.4, bark);
    d.ellipse({14, -3 + 3 * m.wave(4)}, 6, 4.6, e.accent);
}

void flutes(Drawing& d, const Enemy& e, const Moment&) {
    for (double x : {-6.0, 0.0, 6.0}) d.line_to({x, -38}, {x, -15}, 0.8, e.accent).detail();
    for (double y : {-44.0, -11.0}) d.line_to({-17, y}, {17, y}, 0.9, e.accent).detail();
}
void stone_fist(Drawing& d, const Enemy& e, const Moment& m) {
    const double size = Act(m).strikes && m.says("punch") ? 12 : 7.5;
    // The centre follows the size so that the back of the fist stays at -5: at 7.5 it spans -5 to
    // 10, at 12 it spans -5 to 19.
    const Shape& fist = d.circle({size - 5, 0}, size, e.belly);
    for (double y : {-0.4, 0.0, 0.4})
        d.line_to({size, y * size}, {2 * size, y * size}, 0.7, e.accent).detail().on(fist);
}

void coins(Drawing& d, const Enemy& e, const Moment& m) {
    // Quarter steps of the wave make the coins hop one after another; lying behind the body, they
    // show where they rise above it.
    for (int i = 0; i < 4; ++i) d.circle({-9.0 + 6 * i, -51 + 2 * m.wave(2, i * 0.25)}, 4, e.belly);
}
void string_of_purse(Drawing& d, const Enemy& e, const Moment& m) {
    d.stroke({{-8, -42}, {8, -42}}, {2}, e.accent).flat();
    d.stroke(curve({{7, -42}, {14, -38 + m.wave()}, {12, -32}}), {1.2}, e.accent).detail();
}

// Past the colours the painters follow in the order behind, over, hand; nullptr keeps the place of
// a layer that is left out. The first row names its fields since it skips hand and sets body.
const Table<Enemy> enemies{
    {.words = "coolpinea",
     .shape = pineapple,
     .skin = orange,
     .belly = rust,
     .accent = leaf,
     .behind = bristling_leaves,
     .over = show_off,
     .body = rind},
    {"noisey", alarm_clock, grape, cream, honey, bells, dial},
    {"indiancheese", peak, lemon, honey, teal, ribbons, holes, maraca},
    {"minijohn", column, red, rose, brick, nullptr, flutes, stone_fist},
    {"treasureguy", purse, orchid, honey, lemon, coins, string_of_purse},
    {"pickle", gherkin, leaf, mint, moss, nullptr, warts, skewer},
    {"ninja", shadow, night, slate, red, nullptr, hood, foot},
};

const Table<Blow> blows{{"pickle_attack", 2},      {"ninja_kickattack", 5},   {"ninja_punchattack", 5},
                        {"ninja_uppercut", 0},     {"indiancheese_howl", 24}, {"minijohn_charge", -1},
                        {"treasureguy_escape", -1}};

// A sleeve with a hand: only fingers, or an arm that beats about. It hangs from ceilings, too.
void limb(Drawing& d, const Moment& m) {
    // Flips the picture upside down about height 50: y becomes 100 - y, so the root at 98 hangs
    // from 2.
    if (m.says("limb2")) d.place = d.place.at({0, 100}).scaled(1, -1);
    const bool strikes = m.says("attack");
    // How far the hand rises. In an attack it goes from 34 to 40 and back as progress runs from 0
    // to 1; names with neither attack nor idle give 0, which leaves out the arm below and shows
    // just fingers.
    const double up = strikes ? 34 + 6 * std::sin(m.progress * pi) : m.says("idle") ? 18 : 0;
    const double sway = strikes ? 16 * m.wave(3) : 3 * m.wave();
    const Point root{50, 98}, hand{50 + sway, 91 - up};
    if (up > 0) {
        d.stroke(curve({root, {50 - sway / 2, 96 - up / 2}, hand}), {7, 7, 6.5, 6, 6, 5.5, 5.5, 5, 5, 5, 5},
                 teal);
        d.part();
        d.circle(hand, 8.5, skin);
    }
    for (int finger = -2; finger <= 1; ++finger) {
        // Half a step of 11 centres the four fingers: at rest they stand 33 and 11 degrees to
        // either side of upright.
        const double angle = 180 - finger * 22 - 11 + 8 * m.wave(1, finger * 0.2);
        d.stroke({hand + Point{finger * 4.0 + 2, 2}, hand + towards(angle) * (strikes ? 17 : 13)}, {3.4, 2.6},
                 strikes ? mix(skin, red, 0.35) : skin);
    }
    d.part();
    for (double x : {33.0, 42.0, 59.0, 67.0}) d.circle({x, 98}, 4, cocoa);  // it came through the floor
}

// Three faces on top of each other: they sing along.
void totem(Drawing& d, const Moment& m) {
    constexpr Color faces[] = {teal, rust, honey};
    for (double side : {-1.0, 1.0}) d.polygon({{32, 20}, {32 + 30 * side, 8}, {32 + 27 * side, 26}}, red, 2);
    for (int i = 0; i < 3; ++i) {
        // Boxes are 40 high but 38 apart, so each overlaps its neighbour by 2. beat picks the
        // singer: at 0.5, int(1.5) is 1 and the middle face opens its mouth.
        const double top = 10 + 38 * i, sings = i == int(m.beat * 3) ? 4.5 : 1.6;
        d.part();
        d.box(12, top, 52, top + 40, faces[i], 6).depth(5);
        for (double x : {24.0, 40.0}) {
            d.ellipse({x, top + 14}, 5.4, 5, cream).flat();
            d.circle({x, top + 14}, 2, ink).detail();
        }
        d.ellipse({32, top + 28}, 11, sings, ink).detail();
    }
    d.part();
    if (m.says("pep"))  // it mimics who has taunted it
        for (double x : {14.0, 23.0, 32.0, 41.0, 50.0}) d.circle({x, 11 + m.wave(1, x / 50)}, 7, red);
    d.box(6, 120, 58, 128, bark, 2);
}

void thundercloud(Drawing& d, const Moment& m) {
    const double size = m.says("spawn") ? 0.2 + 0.8 * m.progress : m.says("end") ? 1 - m.progress : 1;
    if (size < 0.05) return;
    // Builds up over the first 11 frames and then holds: frame 5 gives 0.45. Frame 0 still counts
    // as calm, with no flicker, red eyes or sparks.
    const double charge = m.says("attack") ? std::min(m.frame / 11.0, 1.0) : 0;
    const bool flickers = charge > 0 && m.frame % 2;
    // Scaling is about the origin, hence the move to {64, 40} and back: that point stays put while
    // the cloud grows.
    d.place = d.place.at({64, 40}).scaled(size * (1 + 0.03 * m.wave())).at({-64, -40});
    const Color color = mix(slate, night, charge);
    for (Point puff : {Point{26, 48}, {102, 48}, {44, 32}, {84, 32}, {64, 26}, {64, 50}})
        d.circle(puff, 20, flickers ? mix(color, lemon, 0.5) : color).depth(7);
    for (double side : {-1.0, 1.0}) {  // it looks down at whom it will hit
        d.ellipse({64 + 14 * side, 42}, 7, 5, charge > 0 ? red : lemon, 18 * side).flat();
        d.circle({64 + 13 * side, 44}, 2, ink).detail();
    }
    if (charge > 0)
        for (double x : {40.0, 64.0, 88.0})
            d.stroke({{x, 62}, {x + 4 * m.wave(5, x), 66 + 5 * charge}, {x - 3, 68 + 10 * charge}},
                     {1.8, 1.4, 0.5}, lemon);
}

void thunder(Drawing& d, const Moment& m) {
    std::vector<Point> line{{32, 20}};
    // The bends swap sides on each new frame. Eight of them reach 308, and the last point comes
    // back to the middle at 318, close to the foot of the 320.
    for (int i = 1; i <= 8; ++i) line.push_back({32.0 + ((i + m.frame) % 2 ? 11 : -11), 20 + 36.0 * i});
    line.push_back({32, 318});
    // One line in three widths, widest first, so the narrower ones leave a red and a yellow edge.
    d.stroke(line, {7}, red).flat();
    d.stroke(line, {4}, lemon).detail();
    d.stroke(line, {1.6}, cream).detail();
}

// He takes what he had with him, and the hat of whom he copied.
void burst(Drawing& d, const Moment& m) {
    for (int i = 0; i < 12; ++i) {
        const Point way = towards(i * 30 + 12 * (i % 3));
        // Odd puffs fly further, 68 against 54 at the end, and shrink on the way. 75 is the middle
        // of the picture, so the farthest still fits.
        const double far = 12 + (i % 2 ? 56 : 42) * m.progress, size = 13 * (1 - m.progress);
        if (size > 1) d.circle(Point{75, 75} + way * far, size, i % 3 ? grape : night);
    }
}

void treasure_chest(Drawing& d, const Moment&) {
    // The coins go first: lid and box cover their edges, and they show in the gap between.
    for (double x : {18.0, 27.0, 37.0, 46.0}) d.circle({x, 27}, 6, honey);
    d.part();
    d.blob({{6, 24}, {8, 10}, {32, 4}, {56, 10}, {58, 24}, {32, 18}}, cocoa);
    d.part();
    d.box(6, 32, 58, 62, cocoa, 3).depth(6);
    for (double x : {14.0, 50.0}) d.line_to({x, 33}, {x, 61}, 2, honey).detail();
    d.box(27, 34, 37, 46, lemon, 2).flat();
}

// The two numbers are the width and height the painter's fixed coordinates are laid out for.
const Table<Motif> things{
    {"fakepeplimb", limb, 100, 100},           {"spr_totem", totem, 64, 128},
    {"spr_totemcloud", thundercloud, 128, 80}, {"spr_totemthunder", thunder, 64, 320},
    {"pepclone_death", burst, 150, 150},       {"treasureguybox", treasure_chest, 64, 64}};

// What tells a clone from a player: it clubs people.
void club(Drawing& d, const Body&) {
    d.stroke({{-4, 0}, {12, 0}, {40, 0}}, {2, 3, 7.5}, red);
    for (double x : {26.0, 34.0}) d.line_to({x, -5}, {x, 5}, 1, cream).detail();
}
// The stunned pose is not among these words, so it goes without the club.
const Table<Gear> gear{{.words = "pepclone_walk pepclone_idle pepclone_attack", .hand = club}};

// clang-format off
const Table<Motion> motions{
    {"pepclone_attack", Run::once, {  // the blow falls between the fifth pose and the sixth, on frame 15 of 28
        { -8,   4, -96, 16,    40,  50,   14, -20,  -20, -16,    0,  0, 0.97,  20, Face::mad},
        {-16,   6, -112, 16,    60,  50,   18, -24,  -24, -16,    0,  0, 0.95,  20, Face::mad},
        {-20,   8, -120, 16,    70,  50,   20, -26,  -26, -16,    0,  0, 0.94,  20, Face::mad},
        {-16,   8, -114, 16,    66,  50,   20, -26,  -26, -16,    0,  0, 0.95,  20, Face::mad},
        {-24,  10, -124, 16,    74,  50,   22, -28,  -28, -16,    0,  0, 0.93,  20, Face::mad},
        { 32, -14,   84, 16,   -60,  60,   44, -40,  -46, -10,    0,  0, 1.06,  80, Face::mad},
        { 34, -14,   80, 16,   -60,  60,   46, -42,  -46, -10,    0,  0, 1.04,  70, Face::mad},
        { 30, -12,   78, 16,   -56,  60,   42, -40,  -44, -12,    0,  0, 1.02,  60, Face::mad},
        {  8,   0,   30, 20,   -10,  30,   14, -20,  -20, -16,    0,  0, 1.00,  20, Face::smug}}},
    {"pepclone_stun", Run::cycle, {  // sits there; the stunned are drawn lower than they are
        {  6,  10,   10, 20,    -6,  20,   84,  -8,   76, -12,    0, 25, 1.00,  10, Face::dizzy},
        { -6, -10,   20, 10,     6,  10,   80, -12,   84,  -6,    0, 25, 1.00,  10, Face::dizzy}}},
};
// clang-format on

}  // namespace

}  // namespace art
