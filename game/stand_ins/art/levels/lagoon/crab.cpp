/*
 * Paints a crab many cells wide that never moves, and one eye as a picture of its own that does.
 * crab() draws legs and claws first and the body after them, so that the shell covers the roots of
 * the limbs; face and wardrobe then go on top. Its helpers share in_room, so their figures can be
 * compared with one another directly. eye() doesn't use those cells but the units of its own
 * picture, and takes its look and its blink from the moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Everybody takes him for the muster station, since he is orange and stands still. He is too polite to say
// so.
namespace art {

namespace {

constexpr Color shell = rgb(238, 106, 66), belly = rgb(255, 204, 158), spot = rgb(255, 158, 98);

// Figures below are cells of the room, counted from this corner. The left claw comes closest to
// it, with 22 across and 20 down.
constexpr half::InRoom in_room{20, 18};

void leg(Drawing& d, Point hip, Point knee, Point foot) {
    d.part();
    d.stroke({hip, knee, foot}, {17, 14, 4}, shaded(shell, 0.16)).depth(6);
}

// Five triangles along the edge from one point to the other. Their middles are at 0.1, 0.3 and so
// on to 0.9 of the way, and each reaches 0.08 to both sides, which leaves a gap of 0.04 between
// neighbours. out is in drawing units and has a sign: -10 points up.
void teeth(Drawing& d, const Shape& on, Point from, Point to, double out) {
    for (int tooth = 0; tooth < 5; ++tooth) {
        const Point at = blend(from, to, (tooth + 0.5) / 5), next = (to - from) * 0.08;
        d.polygon({at - next, at + next, at + Point{0, out}}, cream, 1).detail().on(on);
    }
}

// He holds it open for everybody, which takes courage on both sides.
void right_claw(Drawing& d) {
    d.part();
    const Shape& arm = d.polygon(in_room({{118, 70},
                                          {126, 70},
                                          {138, 82},
                                          {138, 87},
                                          {132, 83},
                                          {122, 75},
                                          {108, 76.4},
                                          {108, 74},
                                          {118, 74}}),
                                 shell, 6)
                           .depth(14);
    // The last two spots follow the slope of the arm, whose upper edge is at x - 56 there: 128
    // gives 74.6, which is 2.6 below the edge at 72.
    for (double x : {122.0, 128.0, 133.0})
        d.ellipse(in_room(x, x < 124 ? 72.4 : x - 53.4), 13, 9, spot, 40).detail().on(arm);
    d.part();
    // The lower half. Its top is level at 82 as far as 152, while the upper half rises to about 77
    // beyond 148, and those five cells are the open mouth.
    d.polygon(in_room({{137, 82}, {152, 82}, {156, 84}, {157, 85}, {150, 87}, {137, 87}}), shell, 6)
        .depth(12);
    d.part();
    const Shape& upper = d.blob({in_room(139.6, 81), in_room(138, 77), in_room(140, 73), in_room(146, 71),
                                 in_room(153, 72.6), in_room(156.4, 77), in_room(152.6, 75.8),
                                 in_room(148.6, 77), in_room(148, 81), in_room(144, 81.2)},
                                shell)
                             .depth(14);
    for (int i = 0; i < 5; ++i)
        d.ellipse(in_room(141.4 + i * 2.2, 74.4 - i % 2), 9, 7, spot).detail().on(upper);
    teeth(d, upper, in_room(140.4, 81), in_room(148, 81), -10);
}

void left_claw(Drawing& d) {
    d.part();
    d.stroke(curve({in_room(47, 74), in_room(42, 74), in_room(38.6, 69), in_room(36.4, 64)}),
             {20, 18, 17, 20}, shell)
        .depth(9);
    d.part();
    const Shape& pincer =
        d.polygon(in_room({{34, 66}, {34, 20}, {38, 20}, {40, 30}, {41, 50}, {40.4, 58}, {38, 66}}), shell, 5)
            .depth(12);
    for (int i = 0; i < 11; ++i) d.ellipse(in_room(37.4, 26 + i * 3.5), 10, 8, spot).detail().on(pincer);
    // These teeth point inwards, from 34 to 34.8, so the outline stays straight. The last one ends
    // at 63.8, short of the corner at 66.
    for (int tooth = 0; tooth < 21; ++tooth)
        d.polygon(
             {in_room(34, 22.4 + tooth * 2), in_room(34, 23.8 + tooth * 2), in_room(34.8, 23.1 + tooth * 2)},
             cream, 1)
            .detail()
            .on(pincer);
    d.part();
    d.polygon(in_room({{34.4, 45}, {31, 46}, {31, 48}, {34.4, 49}}), shell, 3).depth(4);
    for (double y : {36.0, 56.0}) {  // the other half has got hold of the next deck
        d.part();
        d.polygon(in_room({{22, y - 0.4}, {24, y}, {28, y}, {28, y + 2}, {24, y + 2}, {22, y + 3}}), shell, 4)
            .depth(6);
    }
    d.part();  // a thorn, or people would run up outside
    d.polygon(in_room({{37.6, 57.4}, {41, 58}, {41, 60}, {37.6, 61.4}}), shell, 3).depth(5);
}

// The face is centred on 84, not on the middle of the shell at 77; whoever moves it has to change
// that figure throughout.
void face(Drawing& d, const Shape& body) {
    d.ellipse(in_room(84, 71), 54, 30, shaded(shell, 0.1)).detail().on(body);
    d.part();
    d.stroke(
         curve({in_room(78, 69), in_room(81, 72.4), in_room(84, 73.2), in_room(87, 72.4), in_room(90, 69)}),
         {3.4}, ink)
        .flat();
    for (double side : {-1.0, 1.0}) {
        d.ellipse(in_room(84 + side * 8, 70), 22, 12, rose).detail().see_through(0.5);
        d.line_to(in_room(84 + side * 1.6, 72.8), in_room(84 + side * 1.4, 74.4), 4, cream);
    }
}

// One has come with all that she has.
void wardrobe(Drawing& d) {
    d.part();
    in_room.box(d, 58, 58, 62, 63, rust, 4).depth(6);
    for (double x : {58.4, 60.1}) {
        d.part();
        in_room.box(d, x, 58.6, x + 1.5, 62.4, tan, 3).depth(3);
        d.circle(in_room(x < 59 ? 59.6 : 60.4, 60.6), 2.4, honey).detail();
    }
    // The feet end at 63.9, just above the top of the shell at 64.
    for (double x : {58.3, 61.7}) d.line_to(in_room(x, 63), in_room(x, 63.9), 3, bark);
}

void crab(Drawing& d, const Moment&) {
    // Four pairs, mirrored about 78.5: the two hips of a pair add up to 157, and so do the knees
    // and the feet. All feet end at 84.4.
    for (int i = 0; i < 4; ++i) {
        leg(d, in_room(54 + i * 5, 74), in_room(47 + i * 6, 78 - i * 0.4), in_room(46 + i * 6, 84.4));
        leg(d, in_room(103 - i * 5, 74), in_room(110 - i * 6, 78 - i * 0.4), in_room(111 - i * 6, 84.4));
    }
    right_claw(d);
    left_claw(d);
    d.part();
    const Shape& body =
        footing(d,
                in_room({{44, 70}, {50, 64}, {104, 64}, {110, 70}, {110, 74}, {106, 77}, {48, 77}, {44, 74}}),
                shell, 7)
            .depth(18);
    d.polygon(in_room({{44, 74.4}, {110, 74.4}, {108, 78}, {46, 78}}), belly, 2).detail().on(body);
    // Both radii use the same scatter value, so a spot gets wider and taller together and none
    // turns into a sliver.
    for (int i = 0; i < 22; ++i)
        d.ellipse(in_room(48 + i * 2.7, 66 + scatter(i) * 6), 8 + scatter(i, 1) * 11, 6 + scatter(i, 1) * 7,
                  spot)
            .detail()
            .on(body);
    face(d, body);
    wardrobe(d);
}

// Whoever treads on one is thrown off: nobody likes that.
void eye(Drawing& d, const Moment& m) {
    d.polygon({{1, 158}, {1, 66}, {127, 66}, {127, 158}}, shell, 12).depth(8);
    d.part();
    d.circle({64, 78}, 46, cream).depth(9);
    // The blink lasts for this one frame. The lid is the eyeball's circle again in the colour of
    // the shell, so the two must keep the same middle and radius.
    if (m.frame == 5) {
        d.circle({64, 78}, 46, shell).depth(9);
        d.line_to({24, 84}, {104, 84}, 3, ink).detail();
        return;
    }
    // A swing of 18 and the pupil's radius of 21 make 39, which stays inside the eyeball's 46.
    const Point look{64 + m.wave() * 18, 74};
    d.circle(look, 21, ink).detail();
    d.circle(look + Point{-7, -8}, 6, cream).detail();
}

const Table<Motif> pictures{{"spr_lagoon_crab", crab}, {"spr_lagoon_crabeye", eye}};

}  // namespace

}  // namespace art
