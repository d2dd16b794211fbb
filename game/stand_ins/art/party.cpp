// A hall after a party, and who still walks about in it

#include <cmath>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Guards: somebody has to be at the door of a party.

void lamp_of(Drawing& d, Point at, double size) {
    // The bright core sits 1 to the right of the centre, the way that the guards face. Both the
    // patroller and the camera use it, at their own sizes.
    d.circle(at, size, honey).depth(1);
    d.circle(at + Point{1, 0}, size * 0.55, cream).detail();
}

// A teddy in uniform, with a lamp for an eye
void patroller(Drawing& d, const Moment& m) {
    // Each state drives its own movement: only a walk has a stride and only an alarm has a hop, so
    // in the other states these terms are zero and drop out of the places below.
    const bool alarm = m.says("alert"), down = m.says("stun") || m.says("scared");
    const double stride = m.says("walk") ? m.wave() : 0, hop = alarm ? 5 * std::abs(m.wave(4)) : 0;
    // The scale works on y before the shift: feet at 92 end up at 92 * 0.9 - 15.4 = 67.4.
    if (m.says("stun")) d.place = Placement{}.at({0, -15.4}).scaled(1, 0.9);  // they are drawn lower
    // At a stride of 1 the feet are far apart, at 32 and 68, with the right one lifted to 88. At
    // -1 they meet at 50 and the left one is lifted. The hop is left out, so the feet stay on the
    // floor while the body jumps.
    for (const double side : {-1.0, 1.0})
        d.line_to({50 + side * 8, 78},
                  {50 + side * 9 + side * stride * 9, 92 - std::max(0.0, side * stride * 4)}, 5.5, cocoa);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        // An alarm throws the hands up above the shoulders at 62. Otherwise they hang at 74 and
        // swing up and down in turn, one falling as the other rises.
        const Point hand =
            alarm ? Point{50 + side * 26, 40 - hop} : Point{50 + side * 19, 74 - side * stride * 5};
        d.line_to({50 + side * 12, 62}, hand, 4.5, cocoa);
    }
    d.part();
    // Body, head and cap all subtract the same hop and so jump as one. They come after the arms,
    // whose upper ends they cover.
    d.ellipse({50, 69 - hop}, 16, 15, sea).depth(4);
    d.box(48, 56 - hop, 52, 83 - hop, honey).detail();
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle({50 + side * 14, 30 - hop}, 6, cocoa).depth(1);
    d.ellipse({50, 42 - hop}, 18, 15.5, cocoa).depth(4);
    d.ellipse({57, 49 - hop}, 8, 6, tan).detail();
    d.circle({59, 46 - hop}, 2.2, ink).detail();
    // Stunned or scared, both eyes are closed lids and the lamp is out. Otherwise the right eye is
    // the lamp and the left a plain dot.
    if (down)
        for (const double x : {45.0, 57.0})
            d.stroke(curve({{x - 4, 40}, {x, 36}, {x + 4, 40}}), {1.2}, ink).detail();
    else
        lamp_of(d, {57, 38 - hop}, 5);
    if (!down) d.circle({44, 38 - hop}, 2.4, ink).detail();
    d.part();
    // The cap's brim reaches to 70 on the right but only to 36 on the left, which shows where he
    // looks.
    d.polygon({{36, 32 - hop}, {39, 22 - hop}, {61, 22 - hop}, {70, 32 - hop}}, sea, 2);
    d.circle({52, 27 - hop}, 2.5, honey).detail();
    if (alarm) d.ellipse({57, 52 - hop}, 5, 4 + 2 * m.wave(6), brick).detail();
}

// A camera with teeth on a bracket. It bites when it has seen somebody.
void camera(Drawing& d, const Moment& m) {
    const bool alarm = m.says("alert"), broken = m.says("stun") || m.says("dead");
    // The absolute value keeps the jaw from closing past shut, and gives two bites for each wave.
    const double jaw = alarm ? 8 * std::abs(m.wave(5)) : 0;
    // The bracket is added before d.place is set, so it stands still while the camera sways on it.
    // A broken camera has come off and has none.
    if (!broken) d.line_to({44, 70}, {44, 96}, 3, steel);
    d.part();
    d.place = Placement{}.at({50, m.says("stun") ? 40.0 : 62.0}).turned(broken ? 38 : 4 * m.wave());
    d.box(-22, -13, 14, 12, slate, 4).depth(4);
    d.box(-22, -13, 14, -8, steel, 3).detail();
    // The upper jaw keeps its lower edge at 0 and grows upwards, while the lower one moves down
    // whole. At a jaw of 8 the gap goes from 0 to 9, enough to show teeth 7 long.
    d.polygon({{12, -10 - jaw}, {26, -15 - jaw}, {26, 0}, {12, 0}}, steel, 1);
    d.polygon({{12, 1 + jaw}, {26, 1 + jaw}, {26, 15 + jaw}, {12, 10 + jaw}}, steel, 1);
    if (alarm)
        for (const double x : {13.0, 18.0, 23.0}) d.polygon({{x, 0}, {x + 4, 0}, {x + 2, 7}}, cream).detail();
    d.part();
    // A broken camera gets loose wires and stops here, without lens or signal light.
    if (broken) {
        d.stroke({{18, -6}, {24, 4}, {17, 6}}, {1.2}, ink).detail();
        return;
    }
    lamp_of(d, {24, 0}, alarm ? 4 : 7);
    // The condition covers both tests: without an alarm the light is steadily red, with one it
    // blinks between cream and red.
    d.circle({-16, -4}, 2, alarm && m.wave(6) < 0 ? cream : red).detail();
}

// What a guard has counted to: an eye that opens, and then a shout
void count(Drawing& d, const Moment& m) {
    // Three frames belong to each number and shake it by -1, 0 and 1. Frame 7 is the middle
    // picture of number 2; frames 15 to 17 are number 5, the shout.
    const int picture = m.frame % 3, counted = m.frame / 3;
    const double shake = picture - 1;
    d.place = Placement{}.at({32 + shake, 32});
    if (counted == 5) {
        d.blob({{-26, -18}, {0, -27}, {26, -18}, {28, 6}, {10, 18}, {-4, 28}, {-6, 18}, {-26, 8}}, red);
        d.polygon({{-5, -19}, {6, -19}, {3, 3}, {-2, 3}}, cream, 1).detail();
        d.circle({0.5, 10}, 4, cream).detail();
        return;
    }
    // From 0 to 4 the lids stand at 4, 7.6, 11.2, 14.8 and 18.4 from the middle. The iris reddens
    // by a quarter each time and is wholly red at 4.
    const double open = 4 + 3.6 * counted;
    const Color white = mix(cream, rose, 0.2 * counted);
    const Shape& eyeball =
        d.blob({{-26, 0}, {-12, -open}, {12, -open}, {26, 0}, {12, open}, {-12, open}}, white).flat();
    // With a radius of 9 the iris is larger than the opening of the first two numbers, so it is
    // laid on the eyeball.
    d.circle({0, 0}, 9, mix(honey, red, 0.25 * counted)).detail().on(eyeball);
    d.circle({0, 0}, 4.5, ink).detail().on(eyeball);
}

// Things of the party

void doorway(Drawing& d, const Moment&) {
    // The outline of the arch, moved inwards by the given amount and symmetrical about 64. Called
    // with 4 and 15, it gives the frame and the opening the same form. Its foot at 200 lies below
    // the picture's 192, so the lower edge is not seen.
    const auto arch = [](double in) {
        return std::vector<Point>{{in, 200},
                                  {in, 60},
                                  {20 + in * 0.7, 22 + in * 0.6},
                                  {64, 4 + in},
                                  {108 - in * 0.7, 22 + in * 0.6},
                                  {128 - in, 60},
                                  {128 - in, 200}};
    };
    d.polygon(arch(4), mix(slate, grape, 0.4), 3).depth(4);
    d.part();
    const Shape& dark = d.polygon(arch(15), rgb(44, 34, 62), 3).fade(rgb(78, 62, 104)).flat();
    // The floor starts at 15 and 113, just where the inner arch stands, and narrows towards the
    // back.
    d.polygon({{15, 200}, {34, 150}, {94, 150}, {113, 200}}, rgb(60, 46, 82)).detail().on(dark);
    for (const double x : {30.0, 58.0, 92.0})
        d.stroke(curve({{x, 10}, {x + 5, 46}, {x - 3, 62 + x * 0.2}}), {1.6}, rgb(120, 60, 96)).detail();
}

// A cushion that screams louder than who steps on it. Its teeth warn, also in the dark.
void whoopee(Drawing& d, const Moment& m) {
    // Both ellipses are worked out from their top and bottom, so the cushion swells upwards while
    // its foot stays at 31. A wave of 1 puts the top at 11.5, the centre at 21.25 and the half
    // height at 9.75.
    const double top = 13 - 1.5 * m.wave(), lip = top + 5;
    d.ellipse({16, (top + 31) / 2}, 15, (31 - top) / 2, orchid).depth(2);
    d.ellipse({16, (lip + 29) / 2}, 11, (29 - lip) / 2, brick).detail();
    // The upper teeth hang from the moving lip; the lower ones stand fixed at 29.
    for (const double x : {8.0, 13.5, 19.0}) {
        d.polygon({{x, lip + 0.5}, {x + 5, lip + 0.5}, {x + 2.5, lip + 5}}, cream).detail();
        d.polygon({{x, 29}, {x + 5, 29}, {x + 2.5, 25.5}}, cream).detail();
    }
}

void party_gate(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Crosses 18 high, one every 34, for as long as the gate is. The last may run over the lower
    // edge.
    for (double y = 10; y < h; y += 34) {
        d.line_to({4, y}, {w - 4, y + 18}, 3, grape);
        d.line_to({w - 4, y}, {4, y + 18}, 3, grape);
    }
    d.part();
    for (const double x : {4.0, w - 4}) d.box(x - 4, 0, x + 4, h, orchid, 1).depth(2);
    for (double x = 0; x < w; x += 10.7) d.polygon({{x, h - 10}, {x + 10, h - 10}, {x + 5, h}}, cream).flat();
}

// Nobody has cleared away.

void table(Drawing& d, const Moment&) {
    for (const double x : {22.0, 170.0}) d.line_to({x, 40}, {x, 96}, 4, bark);
    d.part();
    d.box(2, 34, 190, 44, cream, 3).depth(3);
    // Eight folds, each 23 wide, from 4 to about 189, just inside the table top. The two
    // remainders vary their lengths, and the pattern repeats only after six.
    for (int fold = 0; fold < 8; ++fold) {
        const double x = 4 + fold * 23.2;
        d.blob({{x, 42},
                {x + 23, 42},
                {x + 21, 62.0 + fold % 3 * 5},
                {x + 11, 70.0 + fold % 2 * 6},
                {x + 2, 62}},
               mix(cream, rose, 0.25))
            .depth(2);
    }
    d.part();
    d.box(70, 10, 106, 35, rose, 3).depth(4);  // a cake, and who has had some?
    d.box(99, 14, 105, 35, cream, 1).detail();
    for (const double x : {112.0, 119.0}) d.circle({x, 33}, 1.6, rose).detail();
    for (const double x : {76.0, 88.0}) d.line_to({x, 10}, {x, 0}, 1.5, lemon);
    d.part();
    d.polygon({{24, 35}, {27, 20}, {39, 20}, {42, 35}}, red, 1);
    d.polygon({{140, 31}, {158, 25}, {161, 35}, {142, 36}}, teal, 1);  // knocked over
}

void balloons(Drawing& d, const Moment& m) {
    const struct {
        Point at;
        double size;
        Color color;
    } all[] = {{{34, 46}, 19, rose}, {{62, 62}, 16, teal}, {{44, 90}, 14, lemon}};
    // All the strings come first, so that none crosses a balloon. They start at the resting places
    // and meet at 48, 156; the sway is small enough that a balloon still covers its string's end.
    for (const auto& [at, size, color] : all)
        d.stroke(curve({at, at + Point{5, 30}, {48, 156}}), {0.9}, bark);
    for (const auto& [at, size, color] : all) {
        d.part();
        const Point hangs = at + Point{1.5 * m.wave(1, size), 0};
        d.blob({hangs + Point{0, -size}, hangs + Point{size, -size * 0.3},
                hangs + Point{size * 0.6, size * 0.9}, hangs + Point{0, size * 1.25},
                hangs + Point{-size * 0.7, size * 0.9}, hangs + Point{-size, -size * 0.2}},
               color)
            .depth(4);
        d.line_to(hangs + Point{-size * 0.4, 0}, hangs + Point{-size * 0.1, size * 0.7}, 1, shaded(color))
            .detail();
    }
}

void presents(Drawing& d, const Moment&) {
    // Ribbon and bow are shares of the width, so they stay centred: the first present, from 4 to
    // 52, has its ribbon from about 24 to 32.
    const auto box = [&](double x, double top, double wide, double foot, Color paper, Color ribbon) {
        d.part();
        d.box(x, top, x + wide, foot, paper, 2).depth(4);
        d.box(x + wide * 0.42, top, x + wide * 0.58, foot, ribbon).detail();
        d.ellipse({x + wide * 0.36, top - 3}, wide * 0.14, 4, ribbon, 20);
        d.ellipse({x + wide * 0.64, top - 3}, wide * 0.14, 4, ribbon, -20);
    };
    box(4, 46, 48, 96, grape, honey);
    box(54, 60, 38, 96, teal, rose);
    // The upper present comes last, as it stands before the bow of the one below it.
    box(20, 16, 38, 44, rose, cream);
}

// Somebody small in a pineapple costume runs by and rings a bell.
void passer_by(Drawing& d, const Moment& m) {
    // The two names sway in opposite directions at the same moment, and others stay upright. The
    // origin lies between the feet, so the tilt turns around the ground.
    const double hop = 5 * std::abs(m.wave(3)), ring = m.wave(6),
                 lean = m.says("1")   ? -10
                        : m.says("2") ? 10
                                      : 0;
    d.place = Placement{}.at({32, 60 - hop}).turned(lean * m.wave(1.5));
    for (const double side : {-1.0, 1.0}) d.line_to({side * 5, -8}, {side * 6 + 3 * ring, 0}, 2.4, bark);
    d.part();
    d.ellipse({0, -22}, 13, 16, honey).depth(3);
    for (const double turn : {-1.0, 1.0})
        for (double x = -12; x < 14; x += 8) d.line_to({x, -36}, {x + turn * 14, -8}, 0.6, rust).detail();
    // The inner leaves reach to -50 and the outer ones only to -42, which rounds the crest.
    for (const double x : {-12.0, -4.0, 4.0, 12.0})
        d.polygon({{x * 0.5 - 3, -36}, {x, -54 + std::abs(x)}, {x * 0.5 + 3, -36}}, leaf, 1);
    d.part();
    for (const double x : {-4.0, 6.0}) {
        d.circle({x, -25}, 3.6, ink).detail();
        d.circle({x, -25}, 1.4, lemon).detail();
    }
    d.stroke(curve({{-6, -16}, {1, -12}, {8, -17}}), {1.4}, ink).detail();
    d.part();
    // The bell's lower edge swings further than its upper one, so it tilts as it rings.
    d.polygon({{14 + ring * 3, -30}, {20 + ring * 4, -30}, {24 + ring * 5, -20}, {12 + ring * 4, -20}}, lemon,
              1);
}

// The numbers after a function agree with the space its coordinates fill, such as 128 by 192 for
// the doorway; change them together. The gate has none because it works from the moment's own
// width and height.
const Table<Motif> pictures{
    {"spr_patroller_", patroller, 100, 100},   {"spr_camerapatrol spr_teeth_alert", camera, 100, 100},
    {"spr_patrolalert_number", count, 64, 64}, {"spr_monsterpineapple", passer_by, 64, 64},
    {"spr_monsterdoorway", doorway, 128, 192}, {"spr_monstergate", party_gate},
    {"spr_soundtrap", whoopee, 32, 32},        {"spr_partytable", table, 192, 96},
    {"spr_partyballoons", balloons, 96, 160},  {"spr_partypresents", presents, 96, 96},
};

}  // namespace

}  // namespace art
