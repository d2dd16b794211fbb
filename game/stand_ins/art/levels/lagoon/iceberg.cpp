/*
 * Draws an iceberg asleep in a room, the passage through his head once he is awake, a ship's wheel
 * and an angry captain. The sleeping picture is built on one ice outline: planes and cracks are
 * tied to it, then snow, face, plaster and flowers are laid over it. The waking picture is a
 * separate drawing that shares no shapes with the first. Motion comes from the Moment alone: wave
 * sways flowers and pupils, beat drops the tear, and frame shakes the captain.
 */
#include "game/stand_ins/art/ground.h"

// It was him. He has come in through the window to apologise, and fallen asleep over it. When his eyes open,
// so does his mouth, and one leaves that way.
namespace art {

namespace {

constexpr Color pack = rgb(176, 224, 242), deep = rgb(70, 128, 178), snow = rgb(250, 252, 255),
                wood = rgb(176, 104, 62);

// One converter for each large picture, with its own origin. Points of one picture must not go
// through the converter of another, or they land in the wrong place.
constexpr half::InRoom in_room{24, 48}, in_head{36, 48}, in_helm{83, 4};

void crack(Drawing& d, const Shape& on, const std::vector<Point>& line) {
    d.stroke(line, {2.4}, shaded(pack, 0.22)).detail().on(on);
}

void flowers(Drawing& d, const Moment& m) {
    // Five colours for five flowers: the loop below indexes this by flower, so a sixth flower
    // needs a sixth colour.
    const Color petals[] = {rose, lemon, orchid, red, orange};
    for (int i = 0; i < 5; ++i) {
        // Heads stand 0.95 apart, odd ones 1.1 higher. The i * 0.2 lets them sway one after
        // another, and since the stem is drawn to the moved head while its root stays fixed, the
        // flower bends.
        const Point head = in_room(35.4 + i * 0.95, 82.2 - i % 2 * 1.1) + Point{m.wave(1, i * 0.2) * 2, 0};
        d.part();
        d.line_to(in_room(37.3, 85.6), head, 2, moss);
        // Inside this loop leaf is the counter and hides the colour of that name.
        for (int leaf = 0; leaf < 5; ++leaf) d.circle(head + towards(leaf * 72) * 6, 5, petals[i]).flat();
        d.circle(head, 4, honey).detail();
    }
    d.part();
    // The pot comes after the stems, whose common root at y 85.6 lies inside it.
    d.polygon({in_room(35.9, 83.8), in_room(38.9, 83.8), in_room(37.9, 86), in_room(36.9, 86)}, cream, 2)
        .depth(3);
}

void iceberg(Drawing& d, const Moment& m) {
    // Level steps at y 86, 72, 60, 50 and 64, joined by slopes of 45 degrees and one upright wall
    // at x 40. Several planes below repeat corners of this outline, such as (82, 50) and (120,
    // 64), so those have to move with it.
    const Shape& ice =
        d.polygon({in_room(26, 94), in_room(34, 86), in_room(40, 86), in_room(40, 72), in_room(48, 72),
                   in_room(60, 60), in_room(72, 60), in_room(82, 50), in_room(106, 50), in_room(120, 64),
                   in_room(136, 64), in_room(136, 102), in_room(24, 102), in_room(24, 94)},
                  pack)
            .fade(deep)
            .depth(16);
    // planes, as ice has them
    d.polygon({in_room(82, 50), in_room(88, 66), in_room(74, 84), in_room(72, 60)}, lit(pack, 0.5))
        .detail()
        .on(ice);
    d.polygon({in_room(106, 50), in_room(120, 64), in_room(116, 90), in_room(100, 70)}, shaded(pack, 0.14))
        .detail()
        .on(ice);
    d.polygon({in_room(48, 72), in_room(60, 60), in_room(63, 72), in_room(54, 84)}, lit(pack, 0.4))
        .detail()
        .on(ice);
    d.polygon({in_room(123, 64), in_room(134, 64), in_room(135, 92), in_room(124, 84)}, lit(pack, 0.3))
        .detail()
        .on(ice);
    crack(d, ice, {in_room(90, 68), in_room(94, 76), in_room(91, 84), in_room(96, 94)});
    crack(d, ice, {in_room(121, 70), in_room(118, 80), in_room(121, 88)});
    // snow lies on all that is level
    d.part();
    // The flat top of the snow lies 0.1 under the edge of the ice, at 50.1 against 50, so it
    // doesn't raise the ground.
    d.blob({in_room(79.4, 52.6), in_room(82, 50.1), in_room(106, 50.1), in_room(109.4, 53.4),
            in_room(106, 54.6), in_room(102, 53), in_room(98, 55.4), in_room(93, 53), in_room(89, 55.4),
            in_room(85.4, 53.2), in_room(82, 55)},
           snow)
        .flat();
    d.part();
    d.blob({in_room(118, 62.4), in_room(121, 64.1), in_room(136, 64.1), in_room(136, 66), in_room(129, 65.4),
            in_room(125, 67), in_room(121, 66)},
           snow)
        .flat();

    // his face: he looks to the left, where people come in
    d.part();
    d.blob({in_room(40.1, 74), in_room(40.1, 72.1), in_room(47, 72.1), in_room(50, 74.6), in_room(47, 78),
            in_room(41, 77.6)},
           lit(pack, 0.25))
        .depth(7);
    d.ellipse(in_room(43, 76.6), 9, 6, deep).flat();
    d.ellipse(in_room(52.4, 79), 46, 24, rose).detail().see_through(0.45).on(ice);
    for (double x : {51.0, 60.0}) {
        d.stroke(curve({in_room(x, 70.8), in_room(x + 2.6, 72.6), in_room(x + 5.4, 70.6)}), {4.4}, ink)
            .detail();
        for (int lash = 0; lash < 3; ++lash)
            d.line_to(in_room(x + 1 + lash * 1.6, 72), in_room(x + 0.7 + lash * 1.8, 73.4), 2, ink).detail();
    }
    d.part();  // brows of snow
    d.stroke(curve({in_room(50.6, 68.6), in_room(53.4, 66.6), in_room(57, 66.8)}), {6, 10, 5}, snow).flat();
    d.stroke(curve({in_room(60, 66.8), in_room(63.6, 66.4), in_room(66.6, 68.4)}), {5, 10, 6}, snow).flat();
    d.stroke(curve({in_room(40.4, 82.4), in_room(44, 83.4), in_room(47.6, 82), in_room(48.6, 80.8)}), {4},
             ink)
        .detail();
    // Falls 5 units as beat goes from 0 to 1, then starts again from 79.
    d.line_to(in_room(58, 79 + m.beat * 5), in_room(58, 79.6 + m.beat * 5), 5, sky).flat();  // a tear

    d.part();  // where it happened
    // The plaster is drawn round its own middle and turned as a whole. The old placement must be
    // back before flowers runs, or the bunch would be shifted and tilted too.
    const Placement before = d.place;
    d.place = d.place.at(in_room(78, 66)).turned(-32);
    d.box(-64, -17, 64, 17, tan, 15).depth(5);
    d.box(-20, -17, 20, 17, lit(tan, 0.4), 2).flat();
    // Two rows of three: hole % 3 picks the column, hole < 3 the row. Hole 4 lands at (0, 6).
    for (int hole = 0; hole < 6; ++hole)
        d.circle({-11 + hole % 3 * 11.0, hole < 3 ? -6.0 : 6.0}, 2, cocoa).detail();
    d.place = before;
    flowers(d, m);
}

// The way through his head, from the crown to the mouth
void iceberg_awake(Drawing& d, const Moment& m) {
    // A shaft between x 94 and 104 that turns into a slope of 45 degrees and then a level way out
    // to the left, 6 units high.
    const Shape& hollow =
        d.polygon({in_head(39.6, 86), in_head(39.6, 80), in_head(75, 80), in_head(94, 61), in_head(94, 49.6),
                   in_head(104, 49.6), in_head(104, 58), in_head(76, 86)},
                  shaded(deep, 0.5), 2)
            .fade(shaded(deep, 0.25))
            .flat();
    for (int tooth = 0; tooth < 5; ++tooth)
        d.polygon({in_head(39.8 + tooth * 1.6, 80), in_head(41.2 + tooth * 1.6, 80),
                   in_head(40.5 + tooth * 1.6, 81.3)},
                  snow, 1)
            .detail()
            .on(hollow);
    for (int glint = 0; glint < 26; ++glint) {
        // Keeps the glints just under the ceiling. It is level at 80 up to x 75, then follows x +
        // y = 155, so 81 and 156 - x are both one unit below it and meet at 75. At x 90 the
        // ceiling is at 65 and the glint starts from 66.
        const double x = 50 + scatter(glint) * 48, y = (x < 75 ? 81 : 156 - x) + scatter(glint, 1) * 4;
        d.line_to(in_head(x, y), in_head(x + 0.9, y - 0.9), 1.6, pack).detail().on(hollow);
    }
    d.part();  // a thought that froze
    d.polygon({in_head(55.8, 80), in_head(58.2, 80), in_head(58, 85), in_head(56, 85)}, pack, 3).depth(5);
    // wide awake
    for (double x : {52.6, 59.2}) {
        d.part();
        d.circle(in_head(x, 71.4), 38, snow).depth(6);
        // Pupil and glint take the same shift; with different ones the glint would slide off the
        // pupil.
        d.circle(in_head(x - 0.7, 71.6) + Point{m.wave() * 5, 0}, 13, ink).detail();
        d.circle(in_head(x - 1, 71.1) + Point{m.wave() * 5, 0}, 4, snow).detail();
    }
}

// The pillar hangs in the helm, where the captain should stand.
void wheel(Drawing& d, const Moment&) {
    const Point hub = in_helm(99, 20);
    // Half a spoke's distance. It puts spokes at 22.5 and 337.5 degrees, on either side of the
    // opening in the rim.
    constexpr double turn = 22.5;
    for (int spoke = 0; spoke < 8; ++spoke) {
        const double angle = turn + spoke * 45;
        d.line_to(hub, hub + towards(angle) * 176, 6, shaded(wood, 0.35)).see_through(0.6);
        d.part();
        d.stroke({hub + towards(angle) * 205, hub + towards(angle) * 226, hub + towards(angle) * 246},
                 {6, 10, 7}, wood);
    }
    d.part();
    std::vector<Point> rim;  // open below: one comes in there
    // Out along the outer edge from 20 to 340 degrees, then back along the inner one, which leaves
    // 40 degrees open. Running the second loop forwards would make the outline cross itself.
    for (int step = 0; step <= 40; ++step) rim.push_back(hub + towards(20 + step * 8) * 212);
    for (int step = 40; step >= 0; --step) rim.push_back(hub + towards(20 + step * 8) * 173);
    const Shape& ring = d.polygon(rim, wood).depth(9);
    // The 17 pegs go from 30 to 330 degrees, clear of both ends of the rim.
    for (int peg = 0; peg < 17; ++peg)
        d.circle(hub + towards(30 + peg * 18.75) * 192, 5, honey).detail().on(ring);
    d.part();
    d.circle(hub, 26, honey).depth(7).see_through(0.7);
}

// He has a lot to say to him.
void captain(Drawing& d, const Moment& m) {
    // Odd frames lift head, cap and eyes by 2 and the fist by 6, while the body stays. The mouth
    // rises by 2 and grows by 2, so its lower edge remains at 49.
    const double rage = m.frame % 2 ? 2 : 0;
    for (double x : {38.0, 54.0}) d.line_to({x, 84}, {x, 106}, 5, night);
    d.part();
    d.blob({{26, 88}, {28, 56}, {46, 48}, {64, 56}, {66, 88}}, night).depth(6);
    for (int button = 0; button < 3; ++button) d.circle({48, 60.0 + button * 10}, 2.4, honey).detail();
    d.line_to({62, 60}, {84, 38 - rage * 3}, 5, night);
    d.circle({85, 35 - rage * 3}, 6, skin);
    d.line_to({30, 60}, {18, 76}, 5, night);
    d.part();
    d.circle({47, 36 - rage}, 16, mix(skin, red, 0.35)).depth(4);
    d.ellipse({55, 44 - rage}, 8, 5 + rage, brick).detail();
    for (double x : {49.0, 58.0}) d.circle({x, 33 - rage}, 2, ink).detail();
    d.part();
    d.polygon({{26, 25 - rage}, {30, 8 - rage}, {66, 8 - rage}, {70, 25 - rage}}, snow, 5).depth(4);
    d.box(28, 21 - rage, 76, 27 - rage, night, 2).flat();
}

const Table<Motif> pictures{
    {"spr_lagoon_iceberg", iceberg},
    {"spr_lagoon_icebergawake", iceberg_awake},
    {"spr_lagoon_wheel", wheel},
    {"spr_lagoon_captain", captain, 96, 112},
};

}  // namespace

}  // namespace art
