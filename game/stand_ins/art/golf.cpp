/*
 * Paints a dimpled ball in its moods together with the things and creatures around it. The table
 * at the end ties picture names to functions, and each of these fills a Drawing for one Moment,
 * which brings the frame, the progress and the waves. Where one function serves several names it
 * asks m.says which one is meant, so a changed name can change the pose too. Shapes are laid down
 * from back to front, with d.part() between the groups. The round white balls share dimples(),
 * which must follow the circle that it marks.
 */
#include "game/stand_ins/art/motif.h"

// Golf: all that belongs to the ball is white and dimpled as it is.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// The dimples take their place and size from the radius, so one pattern fits each ball. With a
// radius of 18 they sit 12.24 from the middle and are 2.34 large, which ends at 14.58, well inside
// the rim.
void dimples(Drawing& d, const Shape& ball, Point middle, double radius) {
    for (int i = 0; i < 6; ++i)
        d.circle(middle + towards(i * 60 + 20) * (radius * 0.68), radius * 0.13, smoke).detail().on(ball);
}

void ball(Drawing& d, const Moment& m) {
    // Both wall poses rely on "hitwall" being found in "hitwall2" as well: hits gives the strength
    // of the squash, flat only chooses its direction.
    const bool walks = m.says("walk"), rolls = m.says("roll"), stunned = m.says("stun"),
               hits = m.says("hitwall");
    // The squash is strongest at the start, 0.34, and has faded to 0 when progress reaches 1.
    const double squash = hits ? 0.34 * (1 - m.progress) : 0, step = m.wave();
    // The feet are drawn before d.place is set, so they count in the picture and do not tilt with
    // the ball. A step of 1 puts their left ends at 22 and 42, a step of -1 at 30 and 34.
    if (walks)
        for (double side : {-1.0, 1.0})
            d.stroke({{32 + side * 6 + side * step * 4, 52}, {37 + side * 6 + side * step * 4, 52}}, {2.6, 3},
                     red);
    d.part();
    const bool flat = m.says("hitwall2");
    // Walking lifts the ball on both halves of the wave, hence the abs. When it is flattened its
    // middle sinks to keep it on the floor: at 0.34 it lies at 42.46 and is 11.88 high from there,
    // so it ends at 54.34, against 54 at rest.
    const Point middle{32, walks ? 33 - std::abs(step) : 36 + (flat ? 19 * squash : 0)};
    // One beat is one full turn when it rolls. The two scales run against each other: at the start
    // of "hitwall" the ball is 0.66 wide and 1.34 high, and "hitwall2" swaps the two.
    d.place = Placement{}
                  .at(middle)
                  .turned(rolls     ? m.beat * 360
                          : stunned ? 10 * m.wave()
                                    : 0)
                  .scaled(flat ? 1 + squash : 1 - squash, flat ? 1 - squash : 1 + squash);
    // From here on places count from the ball's own middle, so that dimples and face turn and
    // squash with it.
    const Shape& shell = d.circle({0, 0}, 18, white).depth(4);
    dimples(d, shell, {0, 0}, 18);
    for (double side : {-1.0, 1.0}) {
        // The eyes lie at -0.5 and 10.5, right of the middle, which makes the face look to the
        // right.
        const Point eye{5 + side * 5.5, -4};
        if (stunned || hits) {
            d.line_to(eye + Point{-3, -3}, eye + Point{3, 3}, 1.2, ink).detail();
            d.line_to(eye + Point{3, -3}, eye + Point{-3, 3}, 1.2, ink).detail();
        } else {
            d.ellipse(eye, 2.4, 4, ink).detail();
        }
    }
    d.stroke(curve({{1, 5}, {6, 8}, {11, 5}}), {1.2}, ink).detail();
}

void icon(Drawing& d, const Moment& m) {
    // Frame 0 is the resting colour; every later frame shows the bright one.
    d.circle({32, 32}, 28, m.frame ? lemon : leaf);
    d.part();
    const Shape& shell = d.circle({32, 32}, 17, white);
    dimples(d, shell, {32, 32}, 17);
}

void goal(Drawing& d, const Moment& m) {
    d.ellipse({32, 124}, 29, 6, leaf).flat();
    d.ellipse({32, 124}, 20, 4, ink).detail();
    d.part();
    // The pole comes after the hole and ends at 123, just above the hole's middle, so it seems to
    // stand in it.
    d.line_to({32, 5}, {32, 123}, 2.4, cream);
    d.part();
    // Both corners at x 34 stay still, as they are tied to the pole. The far tip moves most and a
    // little out of step, so the cloth flutters from its free end.
    d.polygon(curve({{34, 6},
                     {50, 9 + 2 * m.wave()},
                     {62, 18 + 3 * m.wave(1, 0.3)},
                     {50, 25 + 2 * m.wave()},
                     {34, 34}}),
              red, 1);
}

// Seen from the side, so that there is no doubt which way leads through
void ring(Drawing& d, const Moment& m, Color one, Color other) {
    // The table gives the hoops no size, so all is measured from the Moment, less a margin for the
    // thick line.
    const Point middle{m.width / 2, m.height / 2};
    const double across = m.width / 2 - 10, high = m.height / 2 - 8;
    // 24 pieces of 15 degrees close the ring, since at(24) falls on at(0).
    for (int i = 0; i < 24; ++i) {
        const auto at = [&](double step) {
            const Point way = towards(step * 15);
            return middle + Point{way.x * across, way.y * high};
        };
        // Two neighbouring pieces share a colour, which makes 12 bands. That number must stay
        // even, or two equal bands would meet where the ring closes. Every second frame the
        // colours swap, and the bands seem to run.
        d.line_to(at(i), at(i + 1), 4, (i / 2 + m.frame / 2) % 2 ? one : other).flat();
    }
}

void ball_hoop(Drawing& d, const Moment& m) { ring(d, m, white, leaf); }
void player_hoop(Drawing& d, const Moment& m) { ring(d, m, orange, red); }

// It looks to the right, and sniffs.
void nose(Drawing& d, const Moment& m) {
    const bool sniffs = m.says("suck");
    // One factor widens the whole lower nose: a slight breath around 1, or a flare around 1.25
    // while it sniffs.
    const double wide = sniffs ? 1.25 + 0.1 * m.wave(2) : 1 + 0.04 * m.wave();
    if (sniffs)
        for (double side : {-1.0, 1.0}) {
            // This runs from 1 to 0 within a beat and draws the outer end of each stream from 36
            // to 14 beside the middle, so the air moves inwards.
            const double near = 1 - m.beat;
            d.stroke(curve({{48 + side * (14 + 22 * near), 92},
                            {48 + side * (18 + 10 * near), 84},
                            {48 + side * 14, 74}}),
                     {1, 2.4}, ice)
                .flat();
        }
    d.part();
    // The bridge and the point between the nostrils are fixed, only the wings follow the width:
    // they reach from 10 to 86 at 1, and from 0.5 to 95.5 at 1.25.
    d.blob({{40, 6},
            {56, 6},
            {62, 34},
            {48 + 38 * wide, 56},
            {48 + 26 * wide, 74},
            {48, 70},
            {48 - 26 * wide, 74},
            {48 - 38 * wide, 56},
            {34, 34}},
           skin)
        .depth(8);
    for (double side : {-1.0, 1.0})
        d.ellipse({48 + side * 17 * wide, 64}, 9 * wide, 6.5 * wide, brick).flat();
    d.line_to({45, 14}, {42, 34}, 2, cream).detail();
    d.part();
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{48 + side * 3, 80}, {48 + side * 20, 84}, {48 + side * 36, 76 + 2 * m.wave()}}),
                 {4, 4, 1}, bark);
}

// A small ball with a crown: only its big brother takes it.
void ball_food(Drawing& d, const Moment& m) {
    // Ball, dimples and crown must all add the same lift, or the crown would come off as it bobs.
    const double lift = m.wave();
    const Shape& shell = d.circle({16, 19 + lift}, 9, white).depth(2);
    dimples(d, shell, {16, 19 + lift}, 9);
    d.part();
    d.polygon({{8, 12 + lift},
               {7, 3 + lift},
               {12, 7 + lift},
               {16, 2 + lift},
               {20, 7 + lift},
               {25, 3 + lift},
               {24, 12 + lift}},
              honey, 0.5);
}

void big_cheese(Drawing& d, const Moment& m) {
    const bool throws = m.says("throw");
    // Its hand, as it swings what it has caught: before it, over its head, far behind, and ahead again
    constexpr Point swing[] = {{36, -14},  {32, -16}, {17, -19}, {-9, -18}, {-36, -34}, {-68, -50},
                               {-66, -50}, {40, -40}, {62, -14}, {50, 0},   {40, 12}};
    const Point origin{80, 80};
    // Turns frames into the 11 places of the swing. Frames 0 to 5 hold place 0; 6 to 14 spread
    // over places 1 to 6 by whole-number division, so frame 10 gives 1 + 24 / 9 = 3; from 15 on
    // each frame moves one place, and min stops at 10, the last.
    const int key = m.frame < 6 ? 0 : m.frame < 15 ? 1 + (m.frame - 6) * 6 / 9 : std::min(10, m.frame - 8);
    const Point hand = throws ? origin + swing[key] : Point{122, 96 + 3 * m.wave()};
    // The body follows the hand by a tenth: with the hand 68 behind, the shoulders go back 6.8
    // while the base stays put.
    const double lean = throws ? (hand.x - origin.x) * 0.1 : 0;
    const Point shoulder{82 + lean, 92};
    d.stroke(curve({shoulder, blend(shoulder, hand, 0.5) + Point{0, -6}, hand}), {9, 10, 8, 7}, orange)
        .depth(4);
    d.part();
    for (double side : {-1.0, 1.0}) d.line_to({80 + side * 18, 118}, {84 + side * 20, 123}, 5, rust);
    d.part();
    const Shape& body =
        d.polygon({{46, 118}, {48 + lean, 72}, {104 + lean, 58}, {116, 118}}, honey, 8).depth(9);
    // The holes move by less than half the lean, because they lie below the shoulders, where the
    // body bends less.
    for (const Point hole : {Point{60, 104}, {76, 112}, {58, 84}, {104, 110}})
        d.ellipse(hole + Point{lean * 0.4, 0}, 6, 5, orange).detail().on(body);
    d.part();
    const Point face{90 + lean, 80};
    for (double side : {-1.0, 1.0}) {
        d.ellipse(face + Point{side * 7, 0}, 6, 7, white).flat();
        d.circle(face + Point{side * 7 + 2, 1}, 2.4, ink).detail();
        d.line_to(face + Point{side * 13, -9}, face + Point{side * 2, -5}, 2.4, bark).flat();
    }
    d.stroke(curve({face + Point{-12, 15}, face + Point{0, 11}, face + Point{14, 16}}), {3, 4, 2}, bark)
        .flat();
    d.part();
    // The fingers start in the middle of the hand; the circle that follows covers their roots.
    for (double finger : {-1.0, 0.0, 1.0})
        d.line_to(hand, hand + towards(90 + finger * 34) * 13, 3.2, honey).flat();
    d.circle(hand, 10, honey).depth(3);
}

// The way is shut until the ball is in.
void ball_gate(Drawing& d, const Moment&) {
    d.box(2, 2, 62, 62, moss, 4).depth(6);
    d.part();
    const Shape& shell = d.circle({32, 34}, 20, white).depth(4);
    dimples(d, shell, {32, 34}, 20);
    d.part();
    d.circle({32, 30}, 5, ink).detail();
    d.polygon({{30, 31}, {34, 31}, {37, 44}, {27, 44}}, ink).detail();  // a keyhole
}

// What only the ball breaks
void ball_turf(Drawing& d, const Moment& m) {
    d.box(1, 1, 31, 31, leaf, 3).depth(4);
    // Each frame turns the three spots by 47 degrees. As the pattern repeats after 120, frame 3
    // with its 141 looks like a turn of 21, so the frames differ.
    const double turned = m.frame * 47;
    for (int i = 0; i < 3; ++i) d.circle(Point{16, 16} + towards(turned + i * 120) * 8, 3, white).detail();
}

const Table<Motif> pictures{
    {"spr_pizzaball_idle spr_pizzaball_idle1 spr_pizzaball_idle2 spr_pizzaball_walk spr_pizzaball_roll "
     "spr_pizzaball_stun spr_pizzaball_hitwall "
     "spr_pizzaball_hitwall2",
     ball, 64, 64},
    {"spr_icon_pizzaball", icon, 64, 64},
    {"spr_ballgoal", goal, 64, 128},
    {"spr_golfhoop", ball_hoop},
    {"spr_hoop", player_hoop},
    {"spr_sirnose_idle spr_sirnose_suck", nose, 96, 96},
    {"spr_collectgolf spr_bigcollectgolf", ball_food, 32, 32},
    {"spr_bigcheese", big_cheese, 160, 130},
    {"spr_pizzaballblock", ball_gate, 64, 64},
    {"spr_destroyablegolf", ball_turf, 32, 32},
};

}  // namespace

}  // namespace art
