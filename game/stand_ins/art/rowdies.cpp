/*
 * Describes a band of enemies mostly as data and paints a few machines whole. A row of enemies
 * joins a silhouette with three colours and with functions for what is behind the body, what is
 * worn on it and what is held; these take their colours from the row, so several enemies can share
 * them. The car, the turret and the loose wheel have no silhouette and go through a table of
 * motifs. Names are matched by their parts with says(), which lets one function serve several
 * states.
 */
#include "game/stand_ins/art/enemies.h"
#include "game/stand_ins/art/figure.h"

// Who hops, plays golf, drives, shoots and comes in crowds
namespace art {

namespace {

// clang-format off
const Silhouette tomato{
    .line = {{-10, -1}, {-25, -8}, {-30, -21}, {-24, -35}, {-10, -39}, {0, -35}, {10, -39}, {24, -35}, {30, -21}, {25, -8}, {10, -1}},
    .face = {7, -24}, .eye = 5.6, .arms = false};
// The outline runs from the bottom left over the head to the bottom right. The ground is y 0, up
// is negative, and x 0 is the middle; hats, belts and faces are placed by the same measure. The
// peaks at -46 are the horns.
const Silhouette fiend{
    .line = {{-10, -6}, {-24, -12}, {-16, -22}, {-28, -33}, {-15, -36}, {-14, -46}, {0, -41}, {16, -46}, {16, -36}, {29, -33}, {17, -22}, {24, -12}, {10, -6}},
    .face = {4, -28}, .eye = 5.4, .shoulder = {-10, -20}, .hips = 14, .legs = 7};
const Silhouette bun{
    .line = {{-20, -9}, {-25, -14}, {-25, -28}, {-21, -40}, {-9, -48}, {9, -48}, {21, -40}, {25, -28}, {25, -14}, {20, -9}},
    .face = {8, -37}, .eye = 4.6, .shoulder = {-12, -18}, .hips = 18, .legs = 8};
// The body ends at -38 and the face is at -43, above it: the head comes from steel_helmet.
// dungarees relies on straw_hat in the same way.
const Silhouette trooper{
    .line = {{-11, -8}, {-15, -16}, {-25, -19}, {-26, -35}, {-15, -38}, {10, -38}, {14, -28}, {13, -16}, {11, -8}, {0, -6}},
    .face = {5, -43}, .eye = 4.4, .shoulder = {-6, -28}, .hips = 13, .legs = 8};
// A bush has no arms, and its row in the table gives it nothing to hold.
const Silhouette bush{
    .line = {{-22, 0}, {-31, -8}, {-27, -19}, {-30, -30}, {-18, -34}, {-12, -44}, {0, -39}, {13, -45}, {19, -34}, {31, -29}, {27, -17}, {31, -7}, {22, 0}},
    .face = {4, -25}, .eye = 5, .arms = false};
const Silhouette dungarees{
    .line = {{-12, -9}, {-18, -18}, {-14, -33}, {-8, -38}, {9, -38}, {13, -32}, {16, -18}, {12, -9}, {0, -6}},
    .face = {6, -44}, .eye = 4.2, .shoulder = {-7, -29}, .hips = 15, .legs = 9};
const Silhouette cowl{
    .line = {{-19, -2}, {-20, -14}, {-12, -30}, {-14, -44}, {-20, -56}, {-4, -55}, {8, -50}, {13, -40}, {11, -28}, {18, -13}, {17, -2}, {8, -6}, {0, -1}, {-9, -6}},
    .face = {5, -38}, .eye = 4.4, .shoulder = {-8, -24}, .hips = 12, .legs = 3};
// clang-format on

// A clown's wig, his ruff and his nose
void wig(Drawing& d, const Enemy& e, const Moment& m) {
    // On a bounce the curls start a fifth further out and settle back as it ends: the one at {33,
    // -28} begins at {39.6, -33.6}.
    const double flies = m.says("bounce") ? 1 + 0.2 * (1 - m.progress) : 1;
    // The curls are listed for one side and mirrored for the other. The wave is shifted by the
    // side, so the two halves do not bob alike.
    for (double side : {-1.0, 1.0})
        for (Point curl : {Point{26, -36}, {33, -28}, {20, -43}})
            d.circle({side * curl.x * flies, curl.y * flies + m.wave(2, side * 0.2)}, 7.5, e.accent);
}
void clown(Drawing& d, const Enemy& e, const Moment&) {
    for (double x = -20; x <= 20; x += 10) d.circle({x, -4}, 5.5, e.belly);
    d.part();
    for (double lean : {-60.0, 0.0, 60.0})
        d.stroke({{0, -37}, Point{0, -37} + towards(180 + lean) * 12}, {3, 0.8}, leaf);
    d.part();
    d.circle({13, -17}, 5, e.belly).flat();
}

void flames(Drawing& d, const Enemy& e, const Moment& m) {
    // The roots are set a quarter as far apart as the angles, from -10.5 to 10.5, and the tips fan
    // out round 180, which is straight up. Each flame's length wavers with a shift of its own.
    for (double lean : {-42.0, -14.0, 14.0, 42.0})
        d.stroke({{lean / 4, -40}, Point{lean / 4, -40} + towards(180 + lean) * (19 + 4 * m.wave(2, lean))},
                 {5, 0.6}, e.accent);
}
void golf_cap(Drawing& d, const Enemy& e, const Moment&) {
    d.blob({{-13, -41}, {-11, -50}, {3, -53}, {15, -49}, {17, -42}, {2, -43}}, e.belly);
    d.line_to({10, -42}, {24, -41}, 1.9, e.belly);
    d.circle({2, -53}, 2, e.accent).flat();
}
void club(Drawing& d, const Enemy&, const Moment&) {
    // Things held are drawn with the hand near {0, 0}: the shaft sticks out a little behind the
    // grip and points forward.
    d.line_to({-6, 0}, {27, 0}, 1.3, steel);
    d.stroke({{27, 0}, {29, 8}}, {3, 3.6}, smoke);
}

void filling(Drawing& d, const Enemy& e, const Moment& m) {
    d.box(-26, -20, 26, -14, bark, 3);
    d.part();
    // Each strip of lettuce ends where the next begins, 9 further on, so six of them make one wavy
    // line. Only the dips between those joints move.
    for (double x = -24; x <= 22; x += 9)
        d.stroke({{x, -22}, {x + 4.5, -18 + m.wave(1, x)}, {x + 9, -22}}, {2.2}, leaf);
    d.part();
    for (Point seed : {Point{-14, -40}, {-5, -45}, {-17, -33}, {4, -46}})
        d.ellipse(seed, 2, 1.2, e.belly).detail();
}

void steel_helmet(Drawing& d, const Enemy& e, const Moment&) {
    // The head is painted here along with the helmet, since the soldier's outline has none. That
    // is also why who_hides can show a whole head with this one call.
    d.box(-7, -47, 13, -36, skin, 4);
    d.part();
    d.blob({{-14, -46}, {-12, -57}, {2, -62}, {15, -56}, {18, -46}}, e.accent);
    d.line_to({-16, -46}, {20, -46}, 1.8, e.accent);
    for (Point patch : {Point{-5, -54}, {7, -56}}) d.ellipse(patch, 3.6, 2.2, e.belly).detail();
    d.part();
    d.line_to({-9, -36}, {10, -14}, 1.6, bark).flat();
}
void rifle(Drawing& d, const Enemy& e, const Moment& m) {
    // With a knife in his hand there is no rifle at all, so this has to come before the first
    // stroke.
    if (m.says("knife")) return outfit::knife(d, e, m);
    d.stroke({{-12, 3}, {-3, 0}}, {3.6, 2.4}, bark);
    d.line_to({-3, -1}, {26, -1}, 2, slate);
    // soldier_shootstart contains "shoot" too, so "start" is ruled out: no flash while he takes
    // aim. When he fires it lasts for the first two frames.
    if (m.says("shoot") && !m.says("start") && m.frame < 2)
        d.polygon({{27, -9}, {32, -3}, {42, -1}, {32, 1}, {27, 7}}, lemon, 1);
}

// He comes up behind his leaves, which fall to both sides.
void who_hides(Drawing& d, const Enemy& e, const Moment& m) {
    if (!m.says("end")) return;
    // Kept and put back below, so that the shift for the rising head does not move what is drawn
    // afterwards.
    const Placement ground = d.place;
    // The head rises from 14 below its usual height to 8 above it. The colours come from the
    // bush's own row, so this helmet is moss with mint patches.
    d.place = ground.at({0, 14 - 22 * m.progress});
    steel_helmet(d, e, m);
    d.place = ground;
}
void twigs(Drawing& d, const Enemy& e, const Moment& m) {
    for (Point tuft : {Point{-18, -12}, {-8, -33}, {17, -11}, {14, -35}, {0, -8}})
        d.stroke({tuft - Point{4, -2}, tuft - Point{0, 3}, tuft + Point{4, 2}}, {1.1}, e.belly).detail();
    if (!m.says("end")) return;
    d.part();
    // Two leaves to each side start 14 and 24 from the middle and end at 28 and 38, while they
    // sink from -38 to -8.
    for (double side : {-1.0, 1.0})
        for (double far : {14.0, 24.0})
            d.ellipse({side * (far + 14 * m.progress), -38 + 30 * m.progress}, 4.4, 2.4, leaf);
}

void straw_hat(Drawing& d, const Enemy& e, const Moment&) {
    // The head again belongs to the hat, because the outline of dungarees stops at the shoulders.
    d.circle({4, -44}, 10.5, skin);
    d.part();
    d.blob({{-8, -50}, {-6, -61}, {4, -63}, {13, -60}, {15, -50}}, e.accent);
    d.stroke({{-17, -49}, {4, -52}, {25, -49}}, {1.8, 2.4, 1.8}, e.accent);
    d.line_to({-7, -53}, {14, -53}, 1.3, e.skin).detail();
    d.part();
    for (double x : {-7.0, 7.0}) d.line_to({x, -37}, {x, -22}, 1.8, e.belly).flat();  // braces
    d.box(-9, -24, 10, -10, e.belly, 2).flat();
}
void pitchfork(Drawing& d, const Enemy& e, const Moment& m) {
    if (m.says("baddie")) outfit::fork(d, e, m);  // those who have been made friends with put it away
}

void rags(Drawing& d, const Enemy& e, const Moment&) {
    d.ellipse({5, -37}, 9, 9.5, skin);
    d.part();
    d.line_to({-15, -20}, {14, -20}, 1.8, e.accent).flat();
    d.box(-12, -14, -4, -7, e.belly, 1).flat();
}
void torch(Drawing& d, const Enemy& e, const Moment& m) {
    outfit::torch(d, e, m);
    if (!Act(m).strikes) return;
    // The longer orange tongue comes first and the shorter lemon one lies on it as its hot core.
    // The tip's wave is shifted by 0.3 against the middle's, so the fire bends instead of moving
    // stiffly.
    for (double reach : {20.0, 13.0})  // a tongue of fire ahead
        d.stroke({{6, -12}, {6 + reach, -14 + 3 * m.wave(2)}, {6 + 1.6 * reach, -20 + 5 * m.wave(2, 0.3)}},
                 {reach / 2.4, reach / 3, 0.8}, reach > 15 ? orange : lemon)
            .flat();
}

// The colours are skin, belly and accent, in that order. A nullptr means nothing is painted behind
// the body. The two rows without a third function are those whose silhouettes have no arms. A
// farmer's other name needs no new code, just a row with other colours.
const Table<Enemy> enemies{
    {"clownmato", tomato, red, cream, sky, wig, clown},
    {"golfdemon", fiend, red, moss, orange, flames, golf_cap, club},
    {"golfburger", bun, tan, cream, cocoa, nullptr, filling, club},
    {"soldier", trooper, moss, leaf, shaded(moss, 0.35), nullptr, steel_helmet, rifle},
    {"soldier_idle", bush, leaf, mint, moss, who_hides, twigs},
    {"farmer farmer3 farmerbaddie", dungarees, red, sea, honey, nullptr, straw_hat, pitchfork},
    {"farmer2 farmerbaddie2", dungarees, leaf, grape, orange, nullptr, straw_hat, pitchfork},
    {"peasant farmer1 farmerbaddie3", cowl, cocoa, tan, rust, nullptr, rags, torch},
};

const Table<Blow> blows{{"golfdemon_idle2", 12}, {"golfdemon_walk", 0},     {"golfburger_golf", 6},
                        {"soldier_shoot", 0},    {"soldier_shootstart", 8}, {"soldier_knife", 7}};

// The wheel turns by itself behind the windscreen, and the seat is empty.
void driverless(Drawing& d, const Moment& m) {
    const double lift = m.says("jump") ? -14 : m.says("fall") ? 10 : 0;
    // A landing presses the car to three quarters of its height, and it springs back as the
    // animation runs out.
    const double squat = m.says("land") ? 1 - 0.25 * (1 - m.progress) : 1;
    // Tilted and squashed about {50, 96}, the middle of the ground line, so the car does not sink
    // or lift off when it is flattened: y 50 comes to 61.5 at the lowest.
    d.place = d.place.at({50, 96}).turned(lift).scaled(1, squat).at({-50, -96});
    d.stroke({{24, 74}, {27, 54}}, {6, 5}, cocoa);
    d.part();
    d.stroke({{66, 74}, {58, 52}}, {1.8, 1.8}, ice);
    d.part();
    const Point wheel{51, 64};
    d.circle(wheel, 6.5, night).flat();
    // The bar goes through the hub to both sides and makes one turn to a beat, which shows that
    // the wheel moves.
    d.line_to(wheel - towards(360 * m.beat) * 5, wheel + towards(360 * m.beat) * 5, 1.2, smoke).detail();
    d.part();
    // The car goes on last, over the lower ends of the seat and the steering column.
    paint_car(d, m.beat);
}

// An eye that looks about, then glares and shakes, and a barrel that kicks
void turret(Drawing& d, const Moment& m) {
    const bool charges = m.says("charge"), shoots = m.says("shoot");
    // A shot throws the gun back by 9 and lets it slide forward again; while charging it trembles.
    // Body, stripes, barrel and eye all take this off their x. The legs do not, so the turret
    // stays planted.
    const double kick = shoots ? 9 * (1 - m.progress) : charges ? m.wave(5) * 1.5 : 0;
    for (double foot : {28.0, 50.0, 72.0}) d.line_to({50, 72}, {foot, 94}, 2.6, slate);
    d.part();
    for (double y : {57.0, 66.0})
        d.line_to({60 - kick, y}, {88 - kick, y}, 3.2, charges ? mix(steel, red, m.progress) : steel);
    d.part();
    const Shape& body = d.box(28 - kick, 46, 66 - kick, 78, slate, 9).depth(6);
    for (double x = 26; x < 66; x += 12)
        d.polygon({{x - kick, 78}, {x + 6 - kick, 72}, {x + 11 - kick, 72}, {x + 5 - kick, 78}}, honey)
            .detail()
            .on(body);
    d.circle({49 - kick, 58}, 8, night).flat();
    // At rest the pupil wanders from side to side. When charging or shooting it is fixed 2 ahead
    // and red, and a charge swells it from 3 to 6, which just fills the socket: 2 + 6 = 8.
    d.circle({49 - kick + (charges || shoots ? 2 : 3 * m.wave()), 58}, charges ? 3 + 3 * m.progress : 4,
             charges || shoots ? red : lemon)
        .flat();
    // The flash does not recoil with the barrel, since it stands in the air beyond the muzzle, and
    // it is gone after two frames.
    if (shoots && m.frame < 2) d.polygon({{90, 52}, {94, 59}, {99, 61}, {94, 64}, {90, 71}}, lemon, 1);
}

void tank_wheel(Drawing& d, const Moment&) {
    d.circle({24, 24}, 20, slate);
    d.part();
    d.circle({24, 24}, 13, steel);
    // Six spokes, 60 degrees apart, end at 12, just short of the hub's rim at 13.
    for (double spoke = 0; spoke < 360; spoke += 60)
        d.line_to({24, 24}, Point{24, 24} + towards(spoke) * 12, 1.6, night).detail();
}

const Table<Motif> things{{"pizzacar_move pizzacar_jump pizzacar_fall pizzacar_land", driverless, 100, 100},
                          {"spr_turret", turret, 100, 100},
                          {"tank_wheel", tank_wheel, 48, 48}};

}  // namespace

}  // namespace art
