/*
 * Paints seven small pictures of mountain life, in plain picture coordinates with the sizes given
 * in the table at the end. Legs, walls and posts come first, and what covers their ends comes
 * later. Cow, goat, cable car and flowers move by adding the wave to some of their points, while
 * the rest of the points stay put; the other three stand still.
 */
#include "game/stand_ins/art/motif.h"

// An alp and who lives on it: cows, goats, and one who plays the horn
namespace art {

namespace {

constexpr Color timber = rgb(154, 100, 62), roof = rgb(196, 78, 62), hide = rgb(238, 222, 200);

void cow(Drawing& d, const Moment& m) {
    const double chews = m.wave() * 2;
    for (double x : {44.0, 64.0, 118.0, 138.0}) d.stroke({{x, 74}, {x, 108}}, {6, 5}, hide);
    d.part();
    d.blob({{30, 34}, {90, 26}, {150, 34}, {156, 66}, {140, 86}, {44, 86}, {26, 64}}, hide).depth(9);
    // The first one has to say Point, as the bare braces after it can't give the list its type.
    for (Point spot : {Point{62, 46}, {108, 62}, {134, 42}}) d.ellipse(spot, 15, 11, cocoa).detail();
    d.part();
    // Just the lower two points follow the chewing, and the muzzle with them. Forehead, horns and
    // eye keep still, so the jaw seems to work.
    d.blob({{150, 20}, {184, 16}, {194, 36 + chews}, {184, 52 + chews}, {156, 50}}, hide).depth(4);
    d.ellipse({184, 45 + chews}, 12, 8, rose).flat();
    d.line_to({156, 18}, {148, 4}, 3, cream);
    d.line_to({178, 14}, {186, 2}, 3, cream);
    d.circle({170, 28}, 2.6, ink).detail();
    d.part();
    d.polygon({{146, 58}, {164, 58}, {168, 76}, {142, 76}}, honey, 3);
}

void goat(Drawing& d, const Moment& m) {
    for (double x : {26.0, 38.0, 66.0, 76.0}) d.stroke({{x, 52}, {x, 78}}, {4, 3}, smoke);
    d.part();
    d.blob({{16, 30}, {50, 24}, {84, 28}, {84, 56}, {20, 58}}, smoke).depth(6);
    d.part();
    d.blob({{78, 12}, {98, 10}, {106, 26}, {92, 34}, {78, 28}}, smoke);
    d.stroke(curve({{82, 14}, {75, 7}, {62, 9}}), {4, 2}, bark);
    d.polygon({{94, 32}, {98, 46 + m.wave() * 2}, {102, 32}}, cream, 1).flat();
    d.circle({92, 18}, 2, ink).detail();
}

void hut(Drawing& d, const Moment&) {
    const Shape& wall = d.box(34, 84, 254, 190, timber, 2).depth(8);
    // The boards run the whole width, so door and windows must be drawn after them.
    for (double y : {106.0, 128.0, 150.0, 172.0}) d.line_to({34, y}, {254, y}, 1.5, bark).detail().on(wall);
    d.part();
    d.polygon({{4, 92}, {144, 8}, {284, 92}, {276, 104}, {12, 104}}, roof, 3).depth(8);
    d.part();
    d.box(124, 126, 164, 190, bark, 3);
    for (double x : {62.0, 186.0}) {
        d.part();
        d.box(x, 122, x + 40, 154, ice, 2);
        d.line_to({x + 20, 122}, {x + 20, 154}, 2, cream).detail();
        for (int i = 0; i < 4; ++i) d.circle({x + 5 + i * 10, 158}, 5, i % 2 ? rose : red).flat();
    }
    d.part();
    d.polygon({{144, 44}, {156, 58}, {144, 74}, {132, 58}}, cream, 6).flat();
}

void cable_car(Drawing& d, const Moment& m) {
    // The hanger stays fixed at the cable and its lower end moves. Whatever belongs to the car
    // needs sway on both of its sides, or it would slide about on it or stretch.
    const double sway = m.wave() * 3;
    d.line_to({0, 8}, {256, 8}, 2, slate);
    d.part();
    d.line_to({128, 8}, {128 + sway, 40}, 4, slate);
    d.part();
    d.box(66 + sway, 38, 190 + sway, 118, red, 14).depth(9);
    d.part();
    for (double x : {76.0, 112.0, 148.0}) d.box(x + sway, 50, x + 30 + sway, 82, ice, 5);
    d.part();
    d.box(66 + sway, 92, 190 + sway, 100, cream, 1).flat();
}

void edelweiss(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        const Point at{14.0 + i * 20, 16.0 + i % 2 * 8 + m.wave()};
        d.line_to(at, {at.x, 46}, 2, moss);
        // Seven petals 51 degrees apart take up 357, so the last gap is 54 and nobody sees it.
        for (int leaf = 0; leaf < 7; ++leaf) d.line_to(at, at + towards(leaf * 51) * 8, 2.4, cream).flat();
        d.circle(at, 3.2, honey).flat();
    }
}

void cheese_wheels(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) {
        d.part();
        // Each wheel is 24 high and stands 24 above the last: 66 to 90, 42 to 66, 18 to 42. It
        // loses 5 on either side.
        d.box(8 + i * 5, 66 - i * 24, 104 - i * 5, 90 - i * 24, honey, 10).depth(6);
        // The .0 is needed: inside braces, a computed int may not turn into a double.
        for (double x : {30.0, 58.0, 82.0}) d.circle({x, 78.0 - i * 24}, 3.4, orange).detail();
    }
}

void signpost(Drawing& d, const Moment&) {
    d.line_to({40, 6}, {40, 126}, 5, timber);
    d.part();
    d.polygon({{18, 14}, {84, 14}, {98, 27}, {84, 40}, {18, 40}}, lemon, 3);
    d.part();
    d.polygon({{66, 48}, {14, 48}, {0, 61}, {14, 74}, {66, 74}}, lemon, 3);
    for (double y : {27.0, 61.0})  // to the top, both of them
        d.polygon({{28, y + 8}, {42, y - 8}, {56, y + 8}}, ink, 1).detail();
}

const Table<Motif> pictures{
    {"alp_cowbell", cow, 200, 112},       {"alp_goat", goat, 112, 80},
    {"alp_mountainhut", hut, 288, 192},   {"alp_cablecar", cable_car, 256, 128},
    {"alp_edelweiss", edelweiss, 64, 48}, {"alp_cheesewheels", cheese_wheels, 112, 96},
    {"alp_signpost", signpost, 100, 128}};

}  // namespace

}  // namespace art
