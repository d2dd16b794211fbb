/*
 * Paints a cat stretched out across the hold, with its basket, cushion, wool and spilled milk, and
 * as separate pictures its moving eyes and a single mouse. cat puts the still scene together from
 * back to front, with helpers for legs, wool and the mouse on its back. It works in room units,
 * which hold turns into picture points, while cat_eyes and soft_mouse use plain picture points and
 * follow the Moment's beat. cat itself draws no eyes, so the face needs the second picture to be
 * whole.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The ship's cat, which fills the hold, and for whom a barrel is a ball
namespace art {

namespace {

constexpr Color ginger = rgb(236, 150, 78), stripe = rgb(196, 102, 58), muzzle = rgb(252, 226, 186),
                velvet = rgb(118, 70, 128), milk = rgb(240, 244, 250), wool = rgb(92, 172, 196),
                wicker = rgb(170, 118, 84);

constexpr half::InRoom hold{14, 2};

// The loose end runs ten units to the right from the ball's middle and is drawn first, so the ball
// hides where it begins.
void ball_of_wool(Drawing& d, double x) {
    d.part();
    d.stroke(curve({hold(x, 43.7), hold(x + 4, 43.2), hold(x + 7, 43.9), hold(x + 10, 43.6)}), {2}, wool)
        .flat();
    const Shape& ball = d.ellipse(hold(x, 43.2), 17, 13, wool).depth(5);
    // Counting from -2 to 2 spreads the five loops evenly about the middle, 0.4 apart.
    for (int thread = -2; thread < 3; ++thread)
        d.stroke(curve({hold(x - 1, 43 + thread * 0.4), hold(x, 42.6 + thread * 0.4),
                        hold(x + 1, 43 + thread * 0.4)}),
                 {1.6}, shaded(wool, 0.2))
            .detail()
            .on(ball);
}

// x is the middle of the leg and wide is half its width at the top. The foot sticks out two units
// to the left: leg(d, 124, 5) spans 119 to 129 at the top and 117 to 128 at the ground. It ends at
// 43.9, just above the cushion's top at 44.
void leg(Drawing& d, double x, double wide) {
    d.part();
    d.polygon({hold(x - wide, 34), hold(x + wide, 34), hold(x + wide * 0.8, 43.9), hold(x - wide - 2, 43.9),
               hold(x - wide - 2, 42), hold(x - wide * 0.8, 41)},
              ginger, 9)
        .depth(12);
    for (const double toe : {-1.4, 0.2})
        d.line_to(hold(x - wide + toe, 42.6), hold(x - wide + toe, 43.8), 2, stripe).flat();
}

// It has made its peace.
void sleeping_mouse(Drawing& d, Point below, double size) {
    // below is the spot the mouse rests on. All offsets and sizes are multiplied by size, so it
    // grows out of that spot and keeps its shape.
    d.part();
    d.ellipse(below - Point{0, 10} * size, 16 * size, 11 * size, steel).depth(4);
    for (const double ear : {-10.0, 10.0}) d.circle(below + Point{ear, -22} * size, 5 * size, rose).flat();
    d.line_to(below + Point{-6, -10} * size, below + Point{6, -10} * size, 1.5 * size, ink).detail();
}

// Plump enough to throw whoever rolls over it
void soft_mouse(Drawing& d, const Moment& m) {
    // The size goes from 1.7 to 1.9 and back once per unit of beat. The anchor is the picture's
    // bottom edge, so the mouse swells upwards and stays on the ground.
    sleeping_mouse(d, {m.width / 2, m.height}, 1.8 + 0.1 * std::sin(m.beat * 2 * pi));
}

void cat(Drawing& d, const Moment&) {
    // The legs begin at y 34 and the body reaches down to 36, so drawing them first hides their
    // tops.
    leg(d, 124, 5), leg(d, 64, 3);
    d.part();
    // The stripes and the mouse below repeat points of this outline by hand. Change the back and
    // they must follow.
    const Shape& body =
        footing(d,
                {hold(46, 12), hold(48, 12), hold(54, 18), hold(58, 18), hold(74, 10), hold(90, 10),
                 hold(90, 11), hold(92, 11), hold(116, 23), hold(122, 23), hold(128, 17), hold(132, 17),
                 hold(132.4, 33), hold(132.4, 36), hold(48, 36)},
                ginger, 3)
            .depth(22);
    // Each pair is a point on the edge of the back: 66, 14 lies halfway between the corners 58, 18
    // and 74, 10. A stripe starts one unit above its point, so it meets the edge without a gap.
    // The pair that spells out std::array settles the element type for the bare ones, so one of
    // them has to keep it.
    for (const auto& [x, y] : {std::array{66.0, 14.0},
                               {72.0, 11.0},
                               {78.0, 10.0},
                               {84.0, 10.0},
                               {90.0, 10.0},
                               {97.0, 13.5},
                               {104.0, 17.0},
                               {111.0, 20.5},
                               {128.0, 17.0}})
        d.polygon({hold(x - 1.4, y - 1), hold(x + 1.4, y - 1), hold(x + 1, y + 5), hold(x - 0.4, y + 9)},
                  stripe, 6)
            .detail()
            .on(body);
    d.stroke(curve({hold(110, 35), hold(108, 29), hold(113, 25), hold(121, 27)}), {3}, stripe)
        .detail()
        .on(body);
    // The back is level at y 23 from x 116 to 122, which gives the mouse a place to lie.
    sleeping_mouse(d, hold(121, 23), 1);

    // The head lies on its paws, in the basket.
    d.part();
    hold.box(d, 14, 48, 48, 72, wicker, 4).depth(12);
    // Odd rows are shifted by 1.5, half the distance between two reeds, so the joints alternate as
    // in weaving.
    for (int row = 0; row < 8; ++row)
        for (int reed = 0; reed < 11; ++reed)
            hold.box(d, 15 + reed * 3 + row % 2 * 1.5, 49 + row * 2.8, 17.4 + reed * 3 + row % 2 * 1.5,
                     50.6 + row * 2.8, shaded(wicker, 0.16), 4)
                .detail();
    // The paws reach from 43.6 to 51, over the basket's rim at 48. The head is drawn later and
    // ends at 46, so it rests on them.
    for (const double x : {25.0, 41.0}) {
        d.part();
        d.blob(
             {hold(x - 6, 49), hold(x - 5, 45), hold(x, 43.6), hold(x + 5, 45), hold(x + 6, 49), hold(x, 51)},
             ginger)
            .depth(9);
        for (const double toe : {-2.0, 2.0})
            d.line_to(hold(x + toe, 47), hold(x + toe, 50), 3, stripe).flat();
    }
    d.part();
    const Shape& head = footing(d,
                                {hold(19, 17), hold(20, 16), hold(24, 12), hold(26, 12), hold(31, 17),
                                 hold(41, 17), hold(46, 12), hold(48, 12), hold(48.4, 20), hold(48.4, 38),
                                 hold(43, 46), hold(24, 46), hold(19, 38)},
                                ginger, 5)
                            .depth(20);
    for (const double x : {24.6, 46.4})
        d.polygon({hold(x - 2, 17.4), hold(x + 0.2, 13.2), hold(x + 1.6, 17.4)}, rose, 4).detail().on(head);
    // The brow stripes centre on x 36: the middle one ends at 22, the outer two at 20.2.
    for (const double x : {33.0, 36.0, 39.0})
        d.polygon({hold(x - 0.8, 16), hold(x + 0.8, 16), hold(x, 22 - std::abs(x - 36) * 0.6)}, stripe, 4)
            .detail()
            .on(head);
    // These start at x 18 and 50, outside the head's 19 to 48.4, and point inwards, so they are
    // put on the head.
    for (const double side : {-1.0, 1.0})
        for (const double y : {33.0, 36.0})
            d.polygon({hold(34 + side * 16, y - 1), hold(34 + side * 16, y + 1), hold(34 + side * 11, y)},
                      stripe, 4)
                .detail()
                .on(head);
    d.part();
    d.blob({hold(25, 37), hold(29.6, 33.6), hold(34, 35), hold(38.4, 33.6), hold(43, 37), hold(40, 42),
            hold(34, 43.4), hold(28, 42)},
           muzzle)
        .depth(8);
    d.stroke(curve({hold(28, 38), hold(31, 40), hold(34, 37.6), hold(37, 40), hold(40, 38)}), {4}, ink)
        .detail();
    footing(d, {hold(32, 33.6), hold(36, 33.6), hold(34, 36.4)}, rose, 6).depth(3);
    // The whiskers are not tied to the head, since they reach out to 17 and 51, beyond its
    // outline.
    for (const double side : {-1.0, 1.0})
        for (const double end : {34.0, 37.0, 40.0})
            d.line_to(hold(34 + side * 6, 37), hold(34 + side * 17, end), 1.8, cream).flat();

    // Its cushion, its toys, and what it has knocked over
    d.part();
    hold.box(d, 60, 44, 144, 48, velvet, 9).depth(8);
    for (double x = 63; x < 144; x += 6) d.circle(hold(x, 46), 6, honey).flat();
    ball_of_wool(d, 109), ball_of_wool(d, 83);
    d.part();
    // The surface falls from y 54 on the left to 64 at x 72 and is level from there on.
    const Shape& spilled =
        footing(d, {hold(48, 54), hold(52, 54), hold(72, 64), hold(152, 64), hold(152, 72), hold(48, 72)},
                milk, 1)
            .depth(12);
    // wave % 3 puts the dashes at 64.8, 65.8 and 66.8 by turns. The last ends at x 151, within the
    // milk's 152.
    for (int wave = 0; wave < 26; ++wave)
        d.line_to(hold(74 + wave * 3, 64.8 + wave % 3), hold(76 + wave * 3, 64.8 + wave % 3), 3,
                  mix(milk, sky, 0.35))
            .detail()
            .on(spilled);
    for (const double x : {109.0, 135.0}) {  // biscuits
        d.part();
        d.ellipse(hold(x, 63.3), 17, 13, tan).depth(5);
        // The crumbs lie at 30, 120, 210 and 300 degrees, 7 from the middle.
        for (int crumb = 0; crumb < 4; ++crumb)
            d.circle(hold(x, 63.3) + towards(crumb * 90 + 30) * 7, 2.4, cocoa).detail();
    }
}

// They follow the ball.
void cat_eyes(Drawing& d, const Moment& m) {
    // Sine across and cosine up and down take the pupils round once per unit of beat, 30 to either
    // side and 20 above and below y 96. At beat 0 they are at the top, at 76; at 0.25 they are
    // furthest right.
    const double look = 30 * std::sin(m.beat * 2 * pi);
    for (const double x : {96.0, 352.0}) {
        d.part();
        const Shape& eye = d.ellipse({x, 100}, 88, 92, lemon).depth(10);
        d.ellipse({x + look, 96 - 20 * std::cos(m.beat * 2 * pi)}, 32, 62, ink).detail().on(eye);
        // The glint repeats the pupil's terms, 12 to the left and 30 higher, and so travels with
        // it.
        d.circle({x + look - 12, 66 - 20 * std::cos(m.beat * 2 * pi)}, 11, cream).detail().on(eye);
    }
}

const Table<Motif> pictures{
    {"spr_plagecat", cat}, {"spr_plagecateyes", cat_eyes}, {"spr_plagemouse", soft_mouse}};

}  // namespace

}  // namespace art
