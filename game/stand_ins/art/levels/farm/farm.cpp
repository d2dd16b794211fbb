// A farm out of a toy box: what stands about there, and the chicken under the hero's arm

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paler than what one can touch
constexpr Color plank = mix(cocoa, cream, 0.25), paint_red = mix(red, cream, 0.2),
                metal = mix(steel, cream, 0.3);

// A hen that looks to the right, standing at 0,0
void hen(Drawing& d, double flap, Color feathers = cream) {
    // Everything is measured from the feet at 0,0 with y negative upwards. Callers therefore
    // choose a spot by changing d.place, and have to put the old placement back afterwards.
    for (const double x : {-3.0, 4.0}) d.line_to({x, -6}, {x + 1, 0}, 1.2, orange);
    d.part();
    d.blob({{-17, -24}, {-12, -10}, {2, -5}, {13, -12}, {14, -24}, {19, -33}, {12, -38}, {6, -28}, {-6, -20}},
           feathers)
        .depth(4);
    d.polygon({{18, -35}, {26, -32}, {18, -29}}, orange, 1);
    for (const double x : {9.0, 13.0}) d.circle({x, -39}, 2.6, red).flat();
    d.circle({15, -33}, 1.5, ink).detail();
    d.part();
    // A flap both lifts and tilts the wing: 3 puts its middle at y -19 with an angle of -30, and
    // -3 puts it at -13 with -6.
    d.ellipse({-2, -16 - flap}, 9, 6, shaded(feathers, 0.12), -18 - 4 * flap).flat();
}

// Its sails go round for ever. Nobody has ever seen it grind anything.
void windmill(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    // The hub stays at a fixed height while the walls reach down to m.height. A sail's arm is 108
    // long, so at its highest it ends at y 10, and half the width should be more than 108 for it
    // to fit sideways.
    const Point hub{middle, 118};
    d.outline = 1.6;
    d.polygon({{middle - 46, 110}, {middle + 46, 110}, {middle + 74, m.height}, {middle - 74, m.height}},
              plank, 4)
        .depth(16);
    d.part();
    d.polygon({{middle - 62, 114}, {middle, 56}, {middle + 62, 114}}, paint_red, 8).depth(10);
    d.part();
    // The door hangs on m.height but the window is fixed at y 170 to 202. At a height of 300 the
    // door starts at 226; below 276 the two would meet.
    d.box(middle - 20, m.height - 74, middle + 20, m.height, paint_red, 10).depth(6);
    d.box(middle - 14, 170, middle + 14, 202, mix(ice, cream, 0.3), 8).flat();
    for (int sail = 0; sail < 4; ++sail) {
        // One beat is a quarter turn. At a beat of 0.5 the four sails stand at 45, 135, 225 and
        // 315 degrees.
        const double turn = 90 * (sail + m.beat);
        // at and turned build on the present placement, so it is put back before the next sail.
        // Otherwise the second one would start from the hub and angle of the first, and the hub's
        // circle would be drawn in a turned place.
        const Placement before = d.place;
        d.place = d.place.at(hub).turned(turn);
        d.part();
        d.line_to({0, 0}, {0, -108}, 3, plank);
        d.box(2, -106, 26, -26, sail % 2 ? cream : paint_red, 3).flat();
        d.place = before;
    }
    d.part();
    d.circle(hub, 10, honey);
}

// The same, for a mill that one can climb
void sails(Drawing& d, const Moment& m) {
    // Here each sail is built afresh from the saved placement, so it is enough to restore it once
    // after the loop.
    const Placement before = d.place;
    for (int sail = 0; sail < 4; ++sail) {
        d.place = before.at({m.width / 2, m.height / 2}).turned(90 * (sail + m.beat));
        d.part();
        d.line_to({0, 0}, {0, -m.height / 2 + 8}, 4, plank);
        d.box(4, -m.height / 2 + 10, 42, -52, sail % 2 ? cream : paint_red, 4).flat();
        // The battens start 24 inside the outer end and stop short of the inner end at -52. With a
        // height of 300 they lie at -116, -90 and -64; at 188 or less there are none.
        for (double y = -m.height / 2 + 34; y < -60; y += 26) d.line_to({4, y}, {42, y}, 1, plank).detail();
    }
    d.place = before;
    d.part();
    d.circle({m.width / 2, m.height / 2}, 14, honey);
}

void hay_roll(Drawing& d, const Moment& m) {
    // Two units down, with a radius four short of half the height: the roll leaves 6 free at the
    // top and 2 at the bottom.
    const Point middle{m.width / 2, m.height / 2 + 2};
    d.outline = 1.6;
    d.circle(middle, m.height / 2 - 4, mix(honey, cream, 0.3)).depth(9);
    // Three windings that don't close. Each takes 19 points, 19 degrees apart, and loses 0.4 of
    // its radius at a step, so the outer one runs from 30 in to 22.8 and the inner one from 10 to
    // 2.8. The start angle depends on the radius, 210, 140 and 70 degrees, which keeps their ends
    // from lining up.
    for (const double radius : {30.0, 20.0, 10.0}) {
        std::vector<Point> line;
        for (int i = 0; i <= 18; ++i)
            line.push_back(middle + towards(i * 19 + radius * 7) * (radius - i * 0.4));
        d.stroke(line, {1.4}, mix(rust, honey, 0.5)).detail();
    }
}

// It turns to whoever has the highest score.
void sunflower(Drawing& d, const Moment& m) {
    // The stalk ends here, and the petals, eyes and mouth are measured from here, so that the sway
    // moves them together.
    const Point head{m.width / 2 + 2 * m.wave(), 36};
    d.outline = 1.4;
    d.stroke(curve({{m.width / 2, m.height}, {m.width / 2 - 6, m.height * 0.6}, head}), {3},
             mix(moss, cream, 0.2));
    d.part();
    // One leaf sits higher on the left, the other lower on the right. The extra 4 to the left
    // follows the stalk, which bows 6 that way near this height.
    for (const double side : {-1.0, 1.0})
        d.ellipse({m.width / 2 + side * 14 - 4, m.height * 0.62 + side * 8}, 15, 6, mix(leaf, cream, 0.2),
                  -25 * side)
            .flat();
    d.part();
    for (int i = 0; i < 12; ++i)
        d.ellipse(head + towards(i * 30) * 21, 9, 5, mix(honey, cream, 0.2), 90 - i * 30).flat();
    d.part();
    d.circle(head, 15, bark).flat();
    for (const double x : {-5.0, 5.0}) d.circle(head + Point{x, -2}, 2, cream).detail();
    paint_bend(d, head + Point{0, 4}, 6, 4, 1, cream);
}

void fence(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (const double y : {22.0, 42.0}) d.box(0, y, m.width, y + 8, mix(cream, plank, 0.25), 2).depth(2);
    // Posts stand 36 apart from x 14 on. A width that is a multiple of 36 keeps this spacing when
    // copies are set side by side: 72 has posts at 14 and 50, and the next copy starts with 86.
    for (double x = 14; x < m.width; x += 36) {
        d.part();
        d.polygon({{x - 7, m.height}, {x - 7, 10}, {x, 2}, {x + 7, 10}, {x + 7, m.height}},
                  mix(cream, plank, 0.12), 1)
            .depth(3);
    }
}

// Uncles of the one under your arm
void trophy(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    d.blob({{m.width / 2, 4},
            {m.width - 8, 20},
            {m.width - 16, m.height - 20},
            {m.width / 2, m.height - 4},
            {16, m.height - 20},
            {8, 20}},
           plank)
        .depth(7);
    d.part();
    const Placement before = d.place;
    // A hen reaches from x -17 to 26 about her feet, so her middle is 4.5 to the right of them. At
    // this scale that makes about 6, and the 5 to the left nearly balances it on the board.
    d.place = d.place.at({m.width / 2 - 5, m.height - 22}).scaled(1.35);
    hen(d, 0, mix(cream, tan, 0.25));
    d.place = before;
    d.part();
    d.box(m.width / 2 - 20, m.height - 20, m.width / 2 + 20, m.height - 8, honey, 3).flat();
}

void lantern(Drawing& d, const Moment& m) {
    // The cord's upper end stays where it is, while the glow, the glass and both caps share this
    // swaying middle and can't come apart.
    const double middle = m.width / 2 + 2 * m.wave();
    d.line_to({m.width / 2, 0}, {middle, 44}, 1.6, ink);
    d.part();
    d.circle({middle, 68}, 32, lemon).detail().see_through(0.28);
    d.box(middle - 12, 50, middle + 12, 82, lemon, 5).flat();
    for (const double y : {46.0, 80.0}) d.box(middle - 15, y, middle + 15, y + 7, paint_red, 3).flat();
}

// The two heroes of the village, in the order of their merits. One climbs the smaller one.
void statue(Drawing& d, const Moment&) {
    constexpr half::InRoom in{10, 3};
    const Color stone = mix(smoke, steel, 0.25);
    d.outline = 2;
    in.box(d, 11, 25, 31, 28, shaded(stone, 0.12), 3).depth(9);
    in.box(d, 14, 25.5, 28, 27.5, honey, 3).flat();
    // x 21 is the middle of both the plate, 14 to 28, and the plinth, 11 to 31. Whoever moves one
    // of them has to move the lettering.
    paint_centred(d, "TO THE HEN", in(21, 25.7), 17, bark);
    paint_centred(d, "AND THE OTHER ONE", in(21, 26.9), 7, bark);
    d.part();
    in.box(d, 13, 22, 19, 25, stone, 8).depth(7);  // a knee
    in.box(d, 19, 16, 26, 25, stone, 8).depth(9);
    d.part();
    in.box(d, 16, 16, 19.6, 17, stone, 4).depth(4);  // an elbow, a lunch box and a spade
    in.box(d, 11, 19, 15, 20, stone, 3).depth(4);
    d.line_to(in(13, 14), in(13, 19), 4, shaded(stone, 0.2));
    in.box(d, 11, 13, 15, 14, stone, 3).depth(4);
    d.part();
    in.box(d, 19, 12, 26, 17, stone, 18).depth(8);  // his head below his hat
    for (const double x : {20.4, 23.2}) d.circle(in(x, 14.4), 6, shaded(stone, 0.35)).detail();
    d.ellipse(in(21.8, 15.4), 11, 7, lit(stone, 0.2)).detail();
    d.part();
    in.box(d, 18, 10, 27, 13, stone, 9).depth(8);
    const Placement before = d.place;
    d.part();
    // The hat's upper edge is at y 10, and a hen's origin is at her feet, so she stands on it at
    // whatever scale is given.
    d.place = d.place.at(in(24, 10)).scaled(2.6);
    hen(d, 0, stone);
    d.place = before;
}

void target_board(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, 46};
    d.outline = 1.6;
    d.line_to({middle.x, 60}, {middle.x, m.height}, 5, plank);
    d.part();
    // From the largest to the smallest, with radii of 42, 31, 20 and 9, since a later ring covers
    // the middle of the one before.
    for (int ring = 0; ring < 4; ++ring)
        d.circle(middle, 42 - ring * 11, ring % 2 ? cream : paint_red).flat();
}

void nest_box(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    d.box(4, 34, m.width - 4, m.height, plank, 4).depth(7);
    d.polygon({{0, 36}, {m.width / 2, 6}, {m.width, 36}}, paint_red, 4).depth(5);
    d.part();
    const Shape& hole = d.ellipse({m.width / 2, 64}, 27, 23, bark).flat();
    const Placement before = d.place;
    d.place = d.place.at({m.width / 2 - 3, 92 + 2 * m.wave()}).scaled(1.1);
    hen(d, m.wave(2));
    d.place = before;
    d.part();
    // It has to come after the hen: it covers y 78 to 90, and with it her legs down to there, so
    // that she seems to sit inside.
    d.box(16, 78, m.width - 16, 90, honey, 5).flat();
    (void)hole;
}

// Somebody has carved the diners into it, too.
void feast(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    d.ellipse({m.width / 2, m.height - 6}, m.width / 2 - 6, 7, smoke).flat();
    d.part();
    d.blob({{24, m.height - 12},
            {m.width - 28, m.height - 12},
            {m.width - 26, 26},
            {m.width / 2, 12},
            {30, 22}},
           mix(rust, honey, 0.35))
        .depth(7);
    d.part();
    d.line_to({m.width - 30, 34}, {m.width - 10, 18}, 4, mix(rust, honey, 0.35));
    d.circle({m.width - 8, 15}, 5, cream);
    for (const double x : {44.0, 62.0}) {  // it isn't done yet
        // The second argument differs, about 0.73 for one wisp and 1.03 for the other, so that
        // they needn't bend in step.
        const double up = 8 * m.wave(1, x / 60);
        d.stroke(curve({{x, 6}, {x + 4, 0 - up / 4}, {x, -6}}), {1.2}, cream).detail();
    }
}

// The painters share one signature, which is why the statue takes a Moment that it doesn't use.
const Table<Motif> furniture{
    {"spr_farmwindmill", windmill},   {"spr_farmsails", sails},   {"spr_farmhayroll", hay_roll},
    {"spr_farmsunflower", sunflower}, {"spr_farmfence", fence},   {"spr_farmtrophy", trophy},
    {"spr_farmlantern", lantern},     {"spr_farmstatue", statue}, {"spr_farmtarget", target_board},
    {"spr_farmnestbox", nest_box},    {"spr_farmfeast", feast}};

// The feet are given in the frame that is in force when the gear is drawn. Turning is done about
// them, since they are the hen's own origin.
void held_hen(Drawing& d, const Body& body, Point feet, double angle) {
    const Placement before = d.place;
    d.part();
    d.place = d.place.at(feet).turned(angle).scaled(0.82);
    // Two full flaps in one beat, 3 units either way: a beat of 0.125 gives the sine of a quarter
    // circle, and so a flap of 3.
    hen(d, 3 * std::sin(body.beat * 4 * pi));
    d.place = before;
}

// Under the arm, where everybody can see it, or at the end of it
void carried_hen(Drawing& d, const Body& body) { held_hen(d, body, {14, 16}, 0); }
void pecking_hen(Drawing& d, const Body& body) { held_hen(d, body, {4, 14}, 24); }

// The names are parted by spaces, and the compiler joins the neighbouring pieces of text, so the
// space at the end of a piece must stay or two names would run into one. The attacks put the hen
// at the hand, the other sprites at the trunk.
const Table<Gear> gears{
    {.words = "player_mort playerN_mort playerV_mort playerW_mort playerQ_mort playerTF_mort videzedad_mort "
              "rozudev_mort",
     .trunk = carried_hen},
    {.words = "player_mortattack playerN_mortattack playerV_mortattack playerW_mortattack playerQ_mortattack "
              "playerTF_mortattack rozudev_mortattack",
     .hand = pecking_hen}};

}  // namespace

}  // namespace art
