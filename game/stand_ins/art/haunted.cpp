// Ghosts and what they haunt: a pair of eyes says that somebody is in there.

#include <algorithm>

#include "game/stand_ins/art/enemies.h"

namespace art {

namespace {

// A sheet with nobody under it. It looks to the right.
void shroud(Drawing& d, const Moment& m, Color color) {
    // The outline starts at the left side and goes over the head to the right. The hem has to
    // continue from there, so its points run back from x 76 to 24. Even folds hang to 90 and odd
    // ones to 74, each a little later in the wave, which makes the cloth ripple.
    std::vector<Point> edge{{22, 62}, {20, 40}, {30, 20}, {50, 12}, {70, 20}, {80, 40}, {78, 62}};
    for (int fold = 0; fold < 5; ++fold)
        edge.push_back({76.0 - 13 * fold + 3 * m.wave(), (fold % 2 ? 74 : 90) + 4 * m.wave(1, fold * 0.3)});
    d.blob(edge, color).depth(7);
}

// Everything grows with the size around the point between the eyes: at 0.6 they stand 6 to each
// side instead of 10. The glow sits right of the middle, so the look goes to the right.
void hollow_eyes(Drawing& d, Point between, double size, Color glow) {
    for (const double side : {-1.0, 1.0}) {
        const Point eye = between + Point{side * 10 * size, 0};
        d.ellipse(eye, 6 * size, 8 * size, ink, side * 18).detail();
        d.circle(eye + Point{1.5, 1} * size, 2.6 * size, glow).detail();
    }
}

// Reaches for whoever comes near.
void soul_taker(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {
        // The small shift by side keeps the two hands from rising at the same moment.
        const Point wrist{50 + side * 32, 52 + 4 * m.wave(1, side * 0.2)};
        d.line_to({50 + side * 20, 56}, wrist, 5, mint);
        for (const double spread : {-30.0, 0.0, 30.0})
            d.stroke({wrist, wrist + towards(side * 110 + spread) * 14}, {3, 0.6}, red);
    }
    d.part();
    // Painted after the arms, so the sheet hides where they begin.
    shroud(d, m, mint);
    d.part();
    hollow_eyes(d, {53, 36}, 1, red);
    d.ellipse({54, 57}, 9, 8 + 2 * m.wave(2), ink).detail();
    for (const double x : {48.0, 54.0, 60.0}) d.polygon({{x - 3, 49}, {x + 3, 49}, {x, 55}}, cream).detail();
}

void king(Drawing& d, const Moment& m) {
    const bool dashes = m.says("dash");
    if (dashes) {
        // These streaks come before the placement, so they stay level while the king himself
        // tilts.
        for (const double y : {38.0, 54.0, 70.0})
            d.line_to({2, y}, {26, y}, 2, orchid).detail().see_through(0.7);
        // Read it from its end: the picture's middle is moved to the origin, flattened and turned
        // there, and then set down at (54, 54). Without the last step he would swing around the
        // upper left corner.
        d.place = Placement{}.at({54, 54}).turned(24).scaled(1.02, 0.8).at({-50, -50});
    } else {
        // Makes room for the crown, whose tip at -1 would stick out above: 0.92 * -1 + 8 gives
        // 7.08. The middle stays, as 0.92 * 50 + 4 is 50.
        d.place = Placement{}.at({4, 8}).scaled(0.92);
    }
    shroud(d, m, orchid);
    d.part();
    d.polygon({{29, 24}, {25, 2}, {39, 13}, {50, -1}, {61, 13}, {75, 2}, {71, 24}}, honey, 1);
    for (const double x : {37.0, 50.0, 63.0}) d.circle({x, 18}, 2.4, red).detail();
    d.part();
    hollow_eyes(d, {53, 42}, 1, lemon);
    if (dashes)
        d.ellipse({55, 62}, 10, 7, ink).detail();
    else
        d.stroke(curve({{44, 58}, {54, 64}, {66, 56}}), {1.8}, ink).detail();
}

// The digit in the name is the stage: 2 and 3 are both haunted, but only 2 shivers. The things
// below share these three helpers, and each decides for itself what else stage 3 does.
bool is_haunted(const Moment& m) { return m.says("2") || m.says("3"); }
Color haunted(Color color, const Moment& m) { return is_haunted(m) ? mix(color, orchid, 0.45) : color; }
double shiver(const Moment& m) { return m.says("2") ? 1.5 * m.wave(4) : 0; }

// A suit of armour with holes in it. Guess what they are for.
void spiked_knight(Drawing& d, const Moment& m) {
    const Color plate = haunted(steel, m);
    d.place = Placement{}.at({shiver(m), 0});
    if (m.says("3")) {
        // The spikes are fully out after an eighth of the progress and then stay.
        const double out = std::min(1.0, m.progress * 8);
        for (int spike = 0; spike < 12; ++spike) {
            // side stands at a right angle to the way and gives the spike its breadth at the root.
            const Point way = towards(15 + spike * 30), side{way.y * 5, -way.x * 5};
            // Spikes that point down are shortened. The lowest ends at about 95, while one of full
            // length would reach beyond 100 and leave the picture.
            const double length = 28 - 14 * std::max(0.0, way.y);  // he stands on the floor
            const Point root = Point{50, 62} + way * 18, tip = Point{50, 62} + way * (20 + length * out);
            d.polygon({root + side, tip, root - side}, cream, 0.5);
        }
        d.part();
    }
    for (const double x : {40.0, 60.0}) d.line_to({x, 80}, {x, 92}, 7, shaded(plate));
    d.part();
    // The armour is painted over the roots of the spikes, so they seem to come out of it.
    d.box(28, 46, 72, 84, plate, 9).depth(7);
    for (const Point& hole : {Point{38, 56}, Point{62, 56}, Point{50, 66}, Point{38, 76}, Point{62, 76}})
        d.circle(hole, 3.4, ink).detail();
    d.part();
    d.box(32, 20, 68, 48, plate, 11).depth(5);
    d.polygon({{48, 22}, {34, 6}, {60, 10}}, red, 2);
    d.box(37, 30, 66, 39, ink, 2).detail();
    if (is_haunted(m))
        for (const double x : {46.0, 58.0}) d.circle({x, 34.5}, 3, m.says("3") ? red : lemon).detail();
}

void anchor(Drawing& d, const Moment& m) {
    const Color iron = haunted(slate, m);
    d.place = Placement{}.at({shiver(m), 0});
    // The first and the last point are the same, which closes the ring.
    d.stroke(curve({{44, 14}, {50, 6}, {56, 14}, {50, 20}, {44, 14}}), {3}, iron);
    d.line_to({30, 30}, {70, 30}, 5, iron);
    d.line_to({50, 20}, {50, 84}, 7, iron);
    d.stroke(curve({{16, 62}, {24, 80}, {50, 88}, {76, 80}, {84, 62}}), {7}, iron);
    for (const double side : {-1.0, 1.0})
        d.polygon({{50 + side * 34, 50}, {50 + side * 45, 68}, {50 + side * 24, 66}}, red, 1);
    d.part();
    if (is_haunted(m)) hollow_eyes(d, {50, 52}, 1, red);
}

// With antennae, and with somebody who looks out of it
void television(Drawing& d, const Moment& m) {
    d.place = Placement{}.at({shiver(m), 0});
    for (const double side : {-1.0, 1.0}) d.line_to({50, 32}, {50 + side * 16, 14}, 1.6, slate);
    for (const double x : {34.0, 66.0}) d.line_to({x, 84}, {x, 93}, 3, bark);
    d.part();
    d.box(20, 32, 80, 86, haunted(rust, m), 7).depth(6);
    const Shape& screen = d.box(26, 39, 66, 79, is_haunted(m) ? grape : night, 8).flat();
    for (const double y : {50.0, 64.0}) d.circle({73, y}, 3, honey).flat();
    if (is_haunted(m)) {
        // The ghost reaches down to 86 but the screen ends at 79, so it is bound to the screen and
        // does not spill over the casing.
        d.ellipse({46, 64}, 15, 22, orchid).detail().on(screen);
        hollow_eyes(d, {46, 58}, 0.6, lemon);
        d.ellipse({46, 70}, 4, 3 + 1.5 * m.wave(2), ink).detail();
    } else {
        d.line_to({32, 48}, {40, 44}, 1.6, smoke).detail();
    }
}

// A boxing glove on a spring. It kicks to the right.
void pinball_glove(Drawing& d, const Moment& m) {
    // The glove is out by 26 until progress 0.375, then draws back evenly: 13 at 0.6875 and 0 at
    // the end.
    const double out = m.says("3") ? 26 * std::min(1.0, (1 - m.progress) * 1.6) : 0;
    d.place = Placement{}.at({shiver(m), 0});
    // The gaps between the coils grow from 4 to 10.5 with the glove. The last coil then stands at
    // 71.5, and the glove begins at 69, so the spring does not come loose from it.
    for (int coil = 0; coil < 4; ++coil)
        d.line_to({40 + coil * (4 + out / 4), 54}, {43 + coil * (4 + out / 4), 74}, 2, smoke);
    d.part();
    d.box(18, 42, 46, 94, haunted(sea, m), 6).depth(6);
    // One bulb of three is bright in each frame: the lowest, then the top one, then the middle
    // one, so the light runs down.
    for (int bulb = 0; bulb < 3; ++bulb)
        d.circle({32, 84.0 - 10 * bulb}, 3, (m.frame + bulb) % 3 ? honey : cream).flat();
    d.part();
    d.circle({58 + out, 64}, 15, haunted(red, m)).depth(4);
    d.line_to({54 + out, 53}, {62 + out, 54}, 5, haunted(red, m));
    if (is_haunted(m)) hollow_eyes(d, {32, 54}, 0.7, lemon);
}

void minecart(Drawing& d, const Moment& m) {
    for (const double x : {34.0, 66.0}) {
        d.circle({x, 86}, 8, slate);
        // The minus turns the spoke against the direction of growing angles, one round for each
        // beat.
        d.line_to({x, 86}, Point{x, 86} + towards(-m.beat * 360) * 5, 1.4, smoke).detail();
    }
    d.part();
    d.polygon({{18, 46}, {82, 46}, {74, 82}, {26, 82}}, cocoa, 3).depth(6);
    d.line_to({18, 47}, {82, 47}, 4, steel);
}

void rail(Drawing& d, const Moment&) {
    d.box(10, 6, 22, 16, bark, 1);
    d.part();
    // The rail juts out by 4 on both sides of its 32 pixels, so that its ends do not show and
    // neighbouring pieces join.
    d.box(-4, 1, 36, 6, steel).flat();
}

// Whoever stands in line knows this bird: a cap, a badge, and a paddle that says no.
void stop_paddle(Drawing& d, const Enemy&, const Moment&) {
    d.line_to({0, 4}, {3, -14}, 1.4, bark);
    d.circle({4, -22}, 9, red);
    d.line_to({-1, -22}, {9, -22}, 1.6, cream).detail();
}

void cap_and_beak(Drawing& d, const Enemy& bird, const Moment& m) {
    outfit::comb(d, bird, m);
    d.part();
    // The bird is const and its own colours are still needed, so only a copy gets the cap's
    // colour. The comb comes first, from the unchanged bird, and the badge last, on top of the
    // cap.
    Enemy cap = bird;
    cap.accent = sea;
    outfit::army(d, cap, m);
    d.circle({2, -50}, 2.4, lemon).flat();
}

const Table<Enemy> birds{
    {"spr_mort_inline spr_mortwalk", outline::egg, cream, honey, orange, outfit::tail, cap_and_beak,
     stop_paddle},
};

const Table<Motif> pictures{
    {"spr_ghosthazard", soul_taker, 100, 100},
    {"spr_kingghost", king, 100, 100},
    {"spr_kingghost_spike", spiked_knight, 100, 100},
    {"spr_kingghost_anchor", anchor, 100, 100},
    {"spr_kingghost_tv", television, 100, 100},
    {"spr_kingghost_pinball", pinball_glove, 100, 100},
    {"spr_minecart", minecart, 100, 100},
    {"spr_minecart_rail", rail, 32, 32},
};

}  // namespace

}  // namespace art
