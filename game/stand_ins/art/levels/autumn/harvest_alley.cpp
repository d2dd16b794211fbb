/*
 * Paints a bowling lane, its barn and machines, and a lantern with its mouth open. A picture is a
 * function that gets the drawing and the moment and lays shapes down from back to front; the table
 * at the bottom pairs it with a name and, for some, a size. The lane, the barn front and the
 * lantern's head go through coordinate helpers, so pieces painted by different functions can meet,
 * while the others use plain picture coordinates. Movement comes only from the moment, and nothing
 * here remembers an earlier call.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The first thing that autumn does to anybody: roll him up, and bowl him into the mouth of a lantern.
namespace art {

namespace {

constexpr Color rind = rgb(236, 118, 40), flame = rgb(255, 214, 96), barn_red = rgb(178, 62, 52),
                plank = rgb(230, 178, 112);

// Pieces drawn through the same helper keep their places relative to each other. The lantern's
// head and its inside share in_head for that reason: skull and hollow both run from 106 to 148
// across.
constexpr half::InRoom in_lane{52, 26}, in_barn{32, 8}, in_head{88, 4};

// The foot is the middle of the base, and the outline is in multiples of size, with minus y going
// up. At size 20 the points reach 64 above the foot and 13 to either side. It opens its own part,
// so callers can simply loop.
void pin(Drawing& d, Point foot, double size) {
    d.part();
    d.blob({foot + Point{-0.5, 0} * size, foot + Point{-0.65, -1.1} * size, foot + Point{-0.25, -2.1} * size,
            foot + Point{-0.35, -2.8} * size, foot + Point{0, -3.2} * size, foot + Point{0.35, -2.8} * size,
            foot + Point{0.25, -2.1} * size, foot + Point{0.65, -1.1} * size, foot + Point{0.5, 0} * size},
           cream)
        .depth(4);
    d.line_to(foot + Point{-0.25, -2.2} * size, foot + Point{0.25, -2.2} * size, size * 0.12, red).detail();
    paint_eyes(d, foot + Point{0, -1.2} * size, size * 0.45, size * 0.2, {-1, 0});
}

void lane(Drawing& d, const Moment&) {
    const Shape& floor = footing(d,
                                 {in_lane(54, 30), in_lane(62, 38), in_lane(84, 38), in_lane(90, 32),
                                  in_lane(92, 32), in_lane(92, 33.4), in_lane(90.6, 33.4),
                                  in_lane(84.6, 39.5), in_lane(61.4, 39.5), in_lane(53, 31)},
                                 plank, 1)
                             .depth(6);
    // Seams run from 28 to 41 at any x, though the floor is a thin strip that slopes at both ends.
    // They needn't follow it, since they are tied to the floor with on.
    for (double x = 55; x < 92; x += 2.6)
        d.line_to(in_lane(x, 28), in_lane(x, 41), 1.2, shaded(plank)).detail().on(floor);
    // The tip is one unit further along than the base. These fit the flat stretch only, which lies
    // between 38 and 39.5 from 62 to 84, and must move with it.
    for (double x : {66.0, 71.0, 76.0, 81.0})  // this way
        d.polygon({in_lane(x, 38.3), in_lane(x + 1, 38.7), in_lane(x, 39.1)}, brick).detail();
}

void bowling_barn(Drawing& d, const Moment&) {
    const Shape& wall = footing(d,
                                {in_barn(36, 18), in_barn(42, 15.4), in_barn(48, 15.4), in_barn(54, 18),
                                 in_barn(54, 26), in_barn(52, 26), in_barn(52, 25), in_barn(36, 25)},
                                barn_red, 1)
                            .depth(10);
    for (double x = 37.5; x < 54; x += 1.5)
        d.line_to(in_barn(x, 17), in_barn(x, 26), 1.2, shaded(barn_red)).detail().on(wall);
    d.part();
    // The roof repeats the gable but hangs over by 0.8 on both sides, 35.2 against the wall's 36,
    // and comes after the wall to cover its top edge.
    footing(d,
            {in_barn(35.2, 18.6), in_barn(42, 15), in_barn(48, 15), in_barn(54.8, 18.6), in_barn(54, 19.6),
             in_barn(47.6, 16.6), in_barn(42.4, 16.6), in_barn(36, 19.6)},
            cream, 2)
        .depth(4);
    d.part();  // who reads this is too late
    // Only the centre goes through in_barn; the 38 is in drawing units, so the ball keeps its size
    // if it is moved.
    d.circle(in_barn(42, 21), 38, honey).depth(7);
    for (Point hole : {Point{41.2, 20}, {42.6, 19.6}, {42.3, 21.2}})
        d.circle(in_barn(hole.x, hole.y), 5, bark).detail();
    // i % 2 is taken first, so the feet stand at 23.6, 23.3 and 23.6, with the middle pin a little
    // higher.
    for (int i = 0; i < 3; ++i) pin(d, in_barn(46 + i * 1.8, 23.6 - i % 2 * 0.3), 20);
}

void barn_inside(Drawing& d, const Moment&) {
    d.outline = 0;
    const Shape& dark = d.box(0, 0, 576, 176, shaded(barn_red, 0.55)).flat();
    // Starts half a step in, and the last seam is at 552, again 24 from the edge. Two of these
    // side by side keep the step of 48 across the join.
    for (double x = 24; x < 576; x += 48)
        d.line_to({x, 0}, {x, 176}, 3, shaded(barn_red, 0.7)).detail().on(dark);
}

void lantern_head(Drawing& d, const Moment&) {
    footing(d,
            {in_head(125.6, 12.4), in_head(126, 8), in_head(123.6, 5.6), in_head(127.4, 4.8),
             in_head(129.6, 8), in_head(130, 12.4)},
            moss, 4)
        .depth(6);
    d.part();
    const Shape& jaw = footing(d,
                               {in_head(101, 33.6), in_head(148, 33), in_head(153, 38), in_head(148, 43.6),
                                in_head(136, 46), in_head(118, 46), in_head(106, 42)},
                               rind, 6)
                           .depth(16);
    // Ribs draw together towards 126 as they go down: the one at 112 passes 112.56 and ends at
    // 116.2.
    for (double x : {112.0, 121.0, 130.0, 139.0})
        d.stroke(
             curve({in_head(x, 33), in_head(x + (x - 126) * -0.04, 40), in_head(126 + (x - 126) * 0.7, 46)}),
             {3}, shaded(rind))
            .detail()
            .on(jaw);
    d.part();
    // The last four points are a narrow post at the back, from 23 down to 32. It leaves the mouth
    // open between skull and jaw, whose top edge is at about 33.
    const Shape& head = footing(d,
                                {in_head(106, 23), in_head(106, 20), in_head(110, 16), in_head(118, 12),
                                 in_head(136, 12), in_head(144, 16), in_head(148, 20), in_head(148, 23),
                                 in_head(142, 23), in_head(142, 32), in_head(140, 32), in_head(140, 23)},
                                rind, 2)
                            .depth(16);
    // The other way round from the jaw: ribs leave the top at half their distance from 126 and
    // spread to 1.1 times it. The one at 112 goes 119, 112, 110.6, and the one at 126 stays
    // straight.
    for (double x : {112.0, 119.0, 126.0, 133.0, 140.0})
        d.stroke(
             curve({in_head(126 + (x - 126) * 0.5, 12), in_head(x, 17), in_head(x + (x - 126) * 0.1, 23)}),
             {3}, shaded(rind))
            .detail()
            .on(head);
    // Teeth are 2.4 wide and 3 apart, which leaves gaps of 0.6. They begin at 22.8, just inside
    // the skull's lower edge at 23, so that no slit shows above them.
    for (int tooth = 0; tooth < 4; ++tooth) {
        d.part();
        footing(d,
                {in_head(107 + tooth * 3, 22.8), in_head(109.4 + tooth * 3, 22.8),
                 in_head(108.2 + tooth * 3, 25.4)},
                flame, 3)
            .depth(3);
    }
    d.part();  // it sticks its tongue out
    const Shape& tongue = footing(d,
                                  {in_head(90, 32), in_head(92, 33), in_head(116, 33), in_head(116, 34.2),
                                   in_head(100, 35), in_head(92, 37.4), in_head(89.4, 36.4)},
                                  rose, 5)
                              .depth(7);
    d.line_to(in_head(93, 34.8), in_head(113, 33.8), 2.4, shaded(rose)).detail().on(tongue);
    d.part();
    // Takes x from one point and y from another to get a box with corners (112, 30) and (114, 33).
    // The flame in lantern_inside has its base at 30 between 112.2 and 113.8, so the two must move
    // together.
    d.box(in_head(112, 0).x, in_head(0, 30).y, in_head(114, 0).x, in_head(0, 33).y, cream, 3).depth(6);
}

void lantern_inside(Drawing& d, const Moment& m) {
    d.outline = 0;
    // Reaches 0.4 past the skull's edge at 23 and the jaw's at 33, so the dark runs in behind
    // both.
    const Shape& hollow =
        d.polygon({in_head(106, 22.6), in_head(148, 22.6), in_head(148, 33.4), in_head(106, 33.4)},
                  shaded(rind, 0.4))
            .flat();
    d.ellipse(in_head(113, 28), 250 + m.wave() * 12, 84, flame).see_through(0.4).soft(24).detail().on(hollow);
    // The two base points stay put and only the upper ones follow the wave: at 1 the tip sinks
    // from 25.6 to 26, at -1 it rises to 25.2.
    d.blob({in_head(112.2, 30), in_head(112.6 + 0.2 * m.wave(), 27), in_head(113, 25.6 + 0.4 * m.wave()),
            in_head(113.6, 27.4), in_head(113.8, 30)},
           flame)
        .flat();
}

void lantern_eye(Drawing& d, const Moment&) {
    d.polygon({{20, 160}, {120, 24}, {236, 160}}, shaded(rind, 0.7), 14).flat();
    d.circle({124, 122}, 18, flame).detail();
}

// Somebody has told it that you want to leave.
void lantern_eye_lit(Drawing& d, const Moment& m) {
    // Has the same picture size as lantern_eye, so one can take the other's place, but the peak
    // has moved from (120, 24) to (60, 56) and flame now fills the whole eye.
    const Shape& eye = d.polygon({{14, 164}, {60, 56}, {244, 164}}, flame, 14).depth(4);
    d.circle({116 + m.wave() * 16, 134}, 19, ink).detail().on(eye);
    d.part();
    d.line_to({26, 16}, {228, 92}, 13, shaded(rind, 0.6));
}

// Puts up the next ten, and doesn't look down
void pinsetter(Drawing& d, const Moment& m) {
    // Moves pins, bar and the lower ends of the rods together; the housing stays. The rods end 4
    // below the bar's top edge, so they never come loose from it, and the housing is painted later
    // to hide where they begin.
    const double low = m.wave() * 5;
    for (int i = 0; i < 6; ++i) pin(d, {52.0 + i * 37, 250 + low}, 20);
    d.part();
    d.box(30, 176 + low, 262, 200 + low, steel, 6).depth(6);
    for (double x : {90.0, 200.0}) d.line_to({x, 100}, {x, 180 + low}, 6, slate);
    d.part();
    d.box(16, 30, 276, 132, brick, 12).depth(12);
    d.box(32, 46, 172, 112, night, 6).flat();
    // Two rows of five: % 5 gives the column, and the whole-number division gives the row, so lamp
    // 7 sits at (102, 92). Frame 0 lights two lamps, and from frame 8 on all ten are lit.
    for (int lamp = 0; lamp < 10; ++lamp)
        d.circle({50.0 + lamp % 5 * 26, 66.0 + lamp / 5 * 26}, 8, lamp < m.frame + 2 ? lemon : grape)
            .detail();
    d.circle({224, 80}, 28, honey).depth(4);
    for (Point hole : {Point{216, 72}, {230, 68}, {228, 84}}) d.circle(hole, 4, bark).detail();
}

// Wherever a ball goes in the end
void ball_wash(Drawing& d, const Moment& m) {
    for (const double x : {12.0, 180.0}) d.line_to({x, 60}, {x, m.height}, 7, slate);
    d.part();
    d.polygon({{40, 92}, {120, 92}, {134, 112}, {26, 112}}, steel, 4).depth(4);  // of a watering can
    d.part();
    // The tank and its label stretch with m.width, but the posts, the spout and the bubbles have
    // fixed places and need moving by hand if the width changes. Coming after the posts, it hides
    // their tops.
    d.box(2, 2, m.width - 2, 92, sea, 12).depth(12);
    d.box(12, 12, m.width - 12, 46, cream, 6).flat();
    paint_text(d, "BALL WASH", {24, 20}, 18, brick);
    for (int bubble = 0; bubble < 6; ++bubble)
        d.circle({26.0 + bubble * 28, 68.0 + bubble % 2 * 7}, 9.0 - bubble % 3 * 2, ice).detail();
}

void bumper(Drawing& d, const Moment& m) {
    const Shape& cushion = d.box(1, 1, m.width - 1, m.height - 1, red, 14).depth(12);
    // Seams at 32 and 64 with studs at 16, 48 and 80 make three equal bands of a height of 96.
    // Another height would stretch the cushion and leave these where they are.
    for (const double y : {32.0, 64.0}) d.line_to({0, y}, {m.width, y}, 2, shaded(red)).detail().on(cushion);
    for (const double y : {16.0, 48.0, 80.0}) d.circle({32, y}, 4, honey).detail();
}

// Where a size is given, the function's plain numbers are laid out for it, as barn_inside fills
// exactly 576 by 176. Change both together.
const Table<Motif> pictures{
    {"autumn_pinsetter", pinsetter, 288, 288},
    {"autumn_lane", lane},
    {"autumn_ballwash", ball_wash},
    {"autumn_bumper", bumper},
    {"autumn_bowlingbarn", bowling_barn},
    {"autumn_barninside", barn_inside, 576, 176},
    {"autumn_lanternhead", lantern_head},
    {"autumn_lanterninside", lantern_inside},
    {"autumn_lanterneyelit", lantern_eye_lit, 256, 192},
    {"autumn_lanterneye", lantern_eye, 256, 192},
};

}  // namespace

}  // namespace art
