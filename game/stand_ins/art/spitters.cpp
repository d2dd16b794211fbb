/*
 * Draws seven enemies, and the things they throw, spit or leave on the ground. An enemy is put
 * together in a table from an outline, three colours and up to three functions for its extras,
 * while each projectile or leftover is one function with a canvas size. The functions keep no
 * state of their own: they work out each picture from the Moment, by animation name, frame and
 * wave. Frame numbers written into them, such as 6 for spitting or 13 for coughing, therefore have
 * to fit the animations they belong to.
 */
#include <cmath>

#include "game/stand_ins/art/enemies.h"

// Who spits, coughs or leaves things behind, and what that is
namespace art {

namespace {

// clang-format off
const Silhouette wedge_of_cheese{
    .line = {{-29, -1}, {-29, -15}, {-4, -34}, {6, -52}, {24, -47}, {22, -34}, {27, -18}, {26, -1}},
    .face = {7, -24}, .eye = 6.4, .shoulder = {0, -14}, .arms = false};
// The legs are as long as the lower corners of the outline are high, 6 here and 17 for the runner,
// so the feet come down to the ground. Change one and the other must follow. The fields also have
// to stay in the order in which Silhouette declares them.
const Silhouette ape{
    .line = {{-12, -6}, {-19, -17}, {-15, -30}, {-10, -35}, {-12, -46}, {0, -55}, {14, -51}, {18, -38}, {9, -30}, {13, -17}, {11, -6}, {0, -3}},
    .face = {6, -43}, .eye = 4.8, .shoulder = {-8, -27}, .hips = 13, .legs = 6};
const Silhouette slug{
    .line = {{-38, -1}, {-33, -8}, {-16, -15}, {2, -17}, {6, -34}, {13, -42}, {23, -39}, {26, -28}, {23, -10}, {27, -1}, {8, 0}, {-15, 0}},
    .face = {16, -36}, .eye = 5, .shoulder = {0, -10}, .arms = false};
// It has no legs, and its outline ends at -9, above the ground, which is why it is set to hover.
const Silhouette hen{
    .line = {{-24, -18}, {-33, -34}, {-22, -36}, {-12, -32}, {0, -38}, {4, -50}, {16, -50}, {20, -38}, {18, -20}, {8, -10}, {-10, -9}},
    .face = {12, -42}, .eye = 4.6, .shoulder = {-4, -24}, .arms = false, .hovers = true};
const Silhouette runner{
    .line = {{-8, -17}, {-20, -22}, {-31, -40}, {-20, -37}, {-8, -34}, {1, -40}, {2, -54}, {12, -57}, {17, -48}, {14, -36}, {13, -24}, {4, -16}},
    .face = {10, -49}, .eye = 4, .shoulder = {-4, -26}, .hips = 9, .legs = 17, .arms = false};
const Silhouette boiler{
    .line = {{-17, -8}, {-20, -14}, {-20, -30}, {-12, -34}, {-12, -50}, {0, -56}, {12, -50}, {12, -34}, {20, -30}, {20, -14}, {17, -8}},
    .face = {5, -43}, .eye = 5, .shoulder = {-14, -24}, .arms = false};
const Silhouette bin{
    .line = {{-15, -2}, {-20, -38}, {-22, -42}, {-4, -50}, {4, -50}, {22, -42}, {20, -38}, {15, -2}},
    .face = {5, -27}, .eye = 6, .shoulder = {12, -18}};
// clang-format on

void spout(Drawing& d, const Enemy& e, const Moment&) {
    d.ellipse({15, -48}, 9, 4, shaded(e.accent, 0.4), 14).flat();  // what it spits with
    for (Point hole : {Point{-20, -10}, {-9, -20}, {-6, -6}, {20, -7}})
        d.ellipse(hole, 3.6, 3, e.belly).detail();
    d.line_to({-27, -2}, {24, -2}, 2.6, e.accent).flat();
}

void ears_and_tail(Drawing& d, const Enemy& e, const Moment& m) {
    d.stroke(curve({{-12, -12}, {-30, -10}, {-36, -26 + 2 * m.wave()}, {-27, -36}, {-22, -28}}),
             {3, 3, 2.8, 2.6, 2.4, 2.2, 2}, e.skin);
    for (double side : {-1.0, 1.0}) d.circle({3 + 16 * side, -45}, 6.4, e.belly);
}
void muzzle(Drawing& d, const Enemy& e, const Moment&) {
    d.ellipse({9, -34}, 9.5, 6.4, e.belly);
    d.ellipse({-1, -16}, 8, 9, e.belly).flat();
}
void banana(Drawing& d, const Enemy&, const Moment& m) {
    // The banana is there only while he eats, up to frame 15. By then its length has gone from 15
    // to 3. Past frame 18 the formula would turn negative, so the limit belongs to it.
    if (!m.says("eat") || m.frame > 15) return;
    const double left = 15 - m.frame * 0.8;  // he bites off more and more
    d.stroke(curve({{-2, 3}, {2, -left / 2}, {9, -left}}), {3.4}, cream);
    for (double side : {-1.0, 1.0}) d.stroke({{-1, 0}, {-1 + 8 * side, 5}}, {2.6, 1}, lemon);
}

// He carries his slice like a snail its house, and has smoked too much.
void slice_on_back(Drawing& d, const Enemy& e, const Moment& m) {
    // The same offset goes into slice, crust and toppings, so they bob as one piece.
    const double y = m.wave();
    d.polygon({{-36, -38 + y}, {2, -42 + y}, {-10, -10}}, honey, 2);
    d.stroke({{-37, -39 + y}, {3, -43 + y}}, {4}, e.accent);
    for (Point topping : {Point{-22, -33}, {-9, -34}, {-13, -23}})
        d.circle(topping + Point{0, y}, 3.2, red).flat();
}
// Coughing has two halves. Up to frame 12 the cigar stays and the cheek swells, and from 13 on
// there is only the open mouth. In other animations just the cigar is drawn.
void cigar(Drawing& d, const Enemy& e, const Moment& m) {
    const bool coughs = m.says("cough") && m.frame >= 13;
    if (coughs) return void(d.ellipse({25, -27}, 5, 6, brick).flat());
    d.line_to({23, -27}, {34, -29}, 1.8, cream);
    d.circle({35, -29}, 2.2, m.wave(2) > 0 ? orange : red).flat();
    if (!m.says("cough")) return;
    // Frame 13 has already returned above, so this ends at 12/13. The cheek grows from 3 to about
    // 8.5 while it gets redder.
    const double full = m.frame / 13.0;  // his cheeks
    d.circle({20, -25}, 3 + 6 * full, mix(e.skin, red, 0.3 + 0.5 * full)).flat();
}

void wings(Drawing& d, const Enemy& e, const Moment& m) {
    const double beat = 14 * m.wave(2);
    // The outer tips move by the whole beat and the next point by half of it, while the points
    // near the body stay where they are. That makes the wing bend instead of sliding up and down.
    d.polygon(
        {{-2, -28}, {-14, -50 - beat}, {-30, -54 - beat}, {-26, -42 - beat / 2}, {-34, -38}, {-14, -20}},
        e.belly, 2);
}
void pilot(Drawing& d, const Enemy& e, const Moment& m) {
    d.blob({{1, -42}, {2, -52}, {10, -56}, {18, -52}, {19, -47}, {10, -49}}, e.accent);
    d.polygon({{19, -40}, {30, -36}, {19, -33}}, orange, 1);
    const Act act(m);
    // The claws are empty when the hen is stunned or scared, and in a strike once the winding up
    // is over, because by then the bomb has gone.
    if (act.stunned || act.scared || (act.strikes && !act.winds_up)) return;
    d.part();
    d.circle({-2, -4}, 7, night);  // the bomb, in its claws
    d.line_to({-2, -12}, {1, -16}, 1.2, m.says("attack") && m.wave(3) > 0 ? red : lemon);
}

void sombrero(Drawing& d, const Enemy& e, const Moment& m) {
    d.polygon({{16, -47}, {27, -43}, {16, -40}}, orange, 1);
    d.blob({{1, -42}, {15, -42}, {13, -33}, {7, -29}, {3, -34}}, e.accent);  // a scarf
    d.part();
    // A positive value lifts the hat. It hops by up to 8 times the wave on waking, and sinks by 4
    // in sleep, which brings the brim from -57 to -53, down towards the eyes.
    const double up = m.says("wake") ? 8 * std::abs(m.wave(2)) : m.says("sleep") ? -4 : 0;
    d.blob({{1, -57 - up}, {4, -69 - up}, {13, -69 - up}, {16, -58 - up}}, tan);
    d.ellipse({8, -57 - up}, 22, 4.4, tan);
    d.line_to({1, -60 - up}, {15, -60 - up}, 1.8, e.accent).flat();
}

void tank_of_cheese(Drawing& d, const Enemy& e, const Moment& m) {
    // This is the upper edge of the cheese, so -13 means nearly empty, with 3 left above the
    // bottom at -10. It drops at frame 6, just when the nozzle is fully out.
    const double level = m.says("spit") && m.frame >= 6 ? -13 : -24 + m.wave();
    d.box(-13, -28, 10, -10, night, 3).flat();
    d.box(-13, level, 10, -10, honey, 3).flat();
    d.part();
    const double out = m.says("spit") ? std::min(m.frame, 6) : 0;  // its nozzle comes out before it shoots
    d.line_to({18, -20}, {24 + 1.5 * out, -20}, 4.5, e.accent);
    d.circle({25 + 1.5 * out, -20}, 3, out > 0 ? orange : night).flat();
}

void lid_and_ribs(Drawing& d, const Enemy& e, const Moment&) {
    d.line_to({-21, -40}, {21, -40}, 2.2, e.accent);
    // The ribs lean inwards as the bin narrows, from 16 to 12.8 for the right one. They stand
    // unevenly so that the face, at 5, has room between them.
    for (double x : {-11.0, 16.0}) d.line_to({x, -34}, {x * 0.8, -5}, 1.2, e.accent).detail();
}

// A nullptr marks an extra this enemy does without. The treads come from outfit, and the other
// functions are the ones above.
const Table<Enemy> enemies{
    {"spitcheese", wedge_of_cheese, lemon, honey, orange, nullptr, spout, nullptr},
    {"swedishmonkey", ape, cocoa, tan, bark, ears_and_tail, muzzle, banana},
    {"pizzaslug", slug, moss, mint, rust, slice_on_back, cigar, nullptr},
    {"spr_kentukybomber", hen, cream, honey, cocoa, wings, pilot, nullptr},
    {"cheeserobot", boiler, steel, cream, slate, outfit::treads, tank_of_cheese, nullptr},
    {"spr_invtrash", bin, moss, mint, slate, nullptr, lid_and_ribs, nullptr},
    {"banditochicken", runner, orange, honey, red, nullptr, sombrero, nullptr},
};

// These keys join an enemy and its action, and they leave out the spr_ that two of the enemies
// have in their own names. Keep that difference when adding one.
const Table<Blow> blows{{"spitcheese_spit", 2},
                        {"spitcheese_rage", 2},
                        {"pizzaslug_rage", 12},
                        {"kentukybomber_attack", 7},
                        {"invtrash_throw", 2}};

void spike(Drawing& d, const Moment&) {
    // Eight rays in steps of 45 close the circle. They reach 11 from the middle at 12, so they end
    // at 1 and 23, inside the canvas of 24.
    for (int i = 0; i < 8; ++i)
        d.stroke({{12, 12}, Point{12, 12} + towards(i * 45) * 11}, {3.4, 0.4}, orange);
    d.part();
    d.circle({12, 12}, 6, lemon);
}

void peel(Drawing& d, const Moment& m) {
    // One function serves both peels. The evil one differs only in its colour and in the two red
    // eyes that bob with the wave.
    const bool evil = m.says("evilbananapeel");
    const Color skin = evil ? grape : lemon;
    for (double way : {-13.0, -5.0, 5.0, 13.0})
        d.stroke(curve({{16, 13}, {16 + way * 0.8, 17}, {16 + way, 29}}), {3.6, 3.6, 3, 2.6, 1.6}, skin);
    d.stroke({{16, 16}, {17, 6}}, {3.4, 1.8}, skin);
    if (!evil) return;
    d.part();
    for (double side : {-1.0, 1.0}) d.circle({16 + 4 * side, 17 + m.wave()}, 2.2, red).flat();
}

void falling_bomb(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0}) d.polygon({{16, 14}, {16 + 10 * side, 3}, {16 + 9 * side, 13}}, red, 1);
    d.ellipse({16, 24}, 10, 13, night).depth(4);
    d.circle({16, 27}, 3, m.wave(2) > 0 ? red : orange).flat();
}
// It has burnt down when it stops hurting.
void puddle_of_fire(Drawing& d, const Moment& m) {
    // A switch rather than a fading value: flames through frame 9, smoke from frame 10. The smoke
    // circles shrink by 1.1 a frame from a radius of 8, which lasts until frame 17.
    const double left = m.frame < 10 ? 1 : 0;
    for (int i = -2; i <= 2; ++i) {
        // The middle flame is up to 48 high and the outer ones 30. The i * 0.3 shifts the wave, so
        // they don't flicker together.
        const double x = 40 + 13 * i, high = (48 - 9 * std::abs(i)) * (0.85 + 0.15 * m.wave(3, i * 0.3));
        if (left > 0)
            d.blob({{x - 10, 76},
                    {x - 7, 76 - high * 0.5},
                    {x + 2, 76 - high},
                    {x + 7, 76 - high * 0.5},
                    {x + 10, 76}},
                   i % 2 ? orange : red);
        else
            d.circle({x, 70 - 3.0 * (m.frame - 10)}, 8 - 1.1 * (m.frame - 10), smoke).flat();
    }
}

void goop(Drawing& d, const Moment& m) {
    // The widths grow from 2 to 11 along the curve, which makes a thin tail and a thick head. Only
    // the tail end moves.
    d.stroke(curve({{4, 16 + 3 * m.wave()}, {18, 15}, {34, 16}}), {2, 4, 6, 8, 9, 10, 11, 11, 11, 11, 11},
             honey);
    d.ellipse({36, 12}, 4, 2.6, cream).detail();
}

void bone(Drawing& d, const Moment& m) {
    // Moves the origin to the middle of the 32 by 32 canvas and makes one full turn as beat goes
    // from 0 to 1. The knobs reach about 13 from there, so no angle cuts them off. The place is
    // not put back, so anything drawn later in here turns as well.
    d.place = d.place.at({16, 16}).turned(m.beat * 360);
    d.line_to({-8, 0}, {8, 0}, 2.6, cream);
    for (double x : {-9.0, 9.0})
        for (double y : {-3.0, 3.0}) d.circle({x, y}, 3.4, cream);
}

// Names separated by a space share one function. The two numbers are the canvas that its
// coordinates were written for, so changing a size means moving the drawing too.
const Table<Motif> things{{"spitcheese_spike spitcheese_bigspike", spike, 24, 24},
                          {"bananapeel evilbananapeel", peel, 32, 32},
                          {"cheeserobot_goop", goop, 48, 32},
                          {"banditochicken_projectile", bone, 32, 32},
                          {"spr_kentukybomb", falling_bomb, 32, 40},
                          {"spr_kentukybombfire", puddle_of_fire, 80, 80}};

}  // namespace

}  // namespace art
