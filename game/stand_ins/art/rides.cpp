// What players ride, and what sends them up
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void slice_of_salami(Drawing& d, Point at, double radius) {
    d.circle(at, radius, red).flat();
    // The light fleck is placed and sized by the radius, so a slice looks the same at any size.
    d.circle(at + Point{-0.3, -0.3} * radius, radius * 0.25, lit(red, 0.5)).detail();
}

void shield(Drawing& d, const Moment& m) {
    const double bob = 2 * m.wave();
    // The bob goes into the placement, so crust, cheese and salami float as one piece and need no
    // shift of their own.
    d.place = d.place.at({50, 68 + bob});
    const Shape& crust = d.blob({{-21, -19}, {0, -25}, {21, -19}, {20, 4}, {0, 27}, {-20, 4}}, tan).depth(5);
    d.blob({{-15, -14}, {0, -18}, {15, -14}, {14, 2}, {0, 19}, {-14, 2}}, honey).flat().on(crust);
    for (Point at : {Point{-7, -8}, Point{7, -5}, Point{-2, 6}}) slice_of_salami(d, at, 4.2);
}

// Only its crust is there: who stands behind it stays seen.
void shield_around(Drawing& d, const Moment& m) {
    std::vector<Point> crust;
    // 360 is included on purpose: the last point comes back to the direction of the first and
    // closes the ring.
    for (int angle = 0; angle <= 360; angle += 15)
        crust.push_back(Point{50, 52} + towards(angle) * (41 + m.wave(2, angle / 120.0)));
    d.stroke(crust, {3.2}, tan);
    d.part();
    // Five slices stand 72 degrees apart and move on by 72 in a beat. Each ends where the next one
    // began, so the loop has no seam although it is only a fifth of a turn. Their distance of 41
    // is the ring's own.
    for (int i = 0; i < 5; ++i) slice_of_salami(d, Point{50, 52} + towards(i * 72 + m.beat * 72) * 41, 4.5);
}

void chili(Drawing& d, const Moment& m) {
    const double bob = 2 * m.wave();
    // Each flame gets a wave shifted by its place, so the three do not flicker in step. The tips
    // spread wider than the roots, 9.1 from the middle instead of 7.
    for (double lick : {-7.0, 0.0, 7.0})
        d.stroke({{50 + lick, 78}, {50 + lick * 1.3, 91 + 4 * m.wave(3, lick / 20)}}, {5, 0.8}, orange)
            .flat();
    d.part();
    // The pepper, its stalk and its cap all add the same bob, and the flames beneath do not, so it
    // hovers over them.
    d.stroke(curve({{47, 42 + bob}, {42, 56 + bob}, {45, 70 + bob}, {56, 82 + bob}}),
             {11, 12, 11, 10, 8, 6, 4, 2}, red)
        .depth(6);
    d.part();
    d.stroke(curve({{47, 36 + bob}, {50, 28 + bob}, {58, 25 + bob}}), {3.4, 2.6, 2}, moss);
    d.ellipse({47, 37 + bob}, 9, 4, leaf);
}

void waiting_machine(Drawing& d, const Moment& m) {
    paint_washing_machine(d, {50, 66}, 29, m.beat);
    d.part();  // the lid is open: jump in
    // The lid's lower edge is at 37, which is 66 - 29, the machine's middle less its size. Whoever
    // moves or resizes the machine has to move the lid too.
    d.polygon({{22, 37}, {78, 37}, {72, 24}, {28, 24}}, ice, 2);
}

void falling_machine(Drawing& d, const Moment& m) { paint_washing_machine(d, {32, 32}, 29, m.beat); }

void clown_balloon(Drawing& d, const Moment& m) {
    const double sway = 2 * m.wave();
    // The string's upper end stays put at y 66, just inside the balloon, which reaches down to 68.
    // The two points below it sway opposite ways, so it snakes.
    d.stroke(curve({{50, 66}, {48 + sway, 78}, {52 - sway, 92}}), {0.9}, cream).flat();
    d.part();
    d.ellipse({50, 42}, 24, 26, rose).depth(7);
    for (double side : {-1.0, 1.0}) {
        d.circle({50 + 24 * side, 38}, 8, lemon);
        d.ellipse({50 + 9 * side, 36}, 4, 6, rgb(255, 255, 255)).flat();
        d.circle({50 + 9 * side, 37}, 2, ink).detail();
    }
    d.circle({50, 46}, 5.5, red);
    d.stroke(curve({{38, 54}, {50, 60}, {62, 54}}), {1.6}, ink).detail();
}

void whirling_board(Drawing& d, const Moment& m) {
    d.place = d.place.at({50, 50}).turned(m.beat * 360);
    for (double x : {-15.0, 15.0}) d.circle({x, 7}, 5, honey);
    d.part();
    d.stroke(curve({{-32, -6}, {-22, 0}, {22, 0}, {32, -6}}), {3.6}, orchid);
}

void car_part(Drawing& d, const Moment& m) {
    // The frames are different pieces of the wreck and not steps of a motion. Frame 3 and whatever
    // comes after it show the headlight.
    switch (m.frame) {
        case 0:
            d.circle({16, 16}, 11, night);
            d.circle({16, 16}, 4.5, smoke).flat();
            break;
        case 1:
            d.blob({{5, 12}, {16, 6}, {27, 9}, {27, 25}, {6, 25}}, red).depth(4);
            d.line_to({19, 15}, {24, 15}, 1.2, smoke).detail();
            break;
        case 2:
            d.stroke(curve({{4, 12}, {16, 19}, {28, 12}}), {3}, smoke);
            break;
        default:
            d.circle({16, 16}, 7, lemon).depth(2);
            d.circle({16, 16}, 3, cream).detail();
    }
}

void parked_motorcycle(Drawing& d, const Moment&) {
    for (const double x : {24.0, 76.0}) {
        d.circle({x, 82}, 14, ink);
        d.circle({x, 82}, 8, steel).flat();
    }
    d.part();
    // The frame is one stroke that passes {40, 62} twice, which closes the triangle without a
    // second line. Its ends and the fork below rest on the wheels' middles at x 24 and 76 and have
    // to move with them.
    d.stroke({{24, 82}, {40, 62}, {64, 62}, {76, 82}, {50, 82}, {40, 62}}, {5}, steel).depth(2);
    d.part();
    d.blob({{36, 60}, {46, 50}, {64, 52}, {68, 62}, {52, 66}}, brick).depth(4);  // the tank
    d.blob({{12, 60}, {22, 54}, {42, 58}, {38, 64}, {18, 65}}, cocoa).depth(3);  // the seat
    d.part();
    d.stroke({{76, 82}, {66, 50}, {58, 44}}, {4}, smoke).depth(2);  // fork and handlebar
    d.circle({72, 56}, 5, lemon).depth(2);
}

const Table<Motif> pictures{
    {"pizzashield_collectible", shield, 100, 100},
    {"spr_pizzashield", shield_around, 100, 100},
    {"pizzapepper", chili, 100, 100},
    {"washingmachinemount", waiting_machine, 100, 100},
    {"spr_washingmachine", falling_machine, 64, 64},
    {"clownballoon", clown_balloon, 100, 100},
    {"clownballoon_projectile", whirling_board, 100, 100},
    {"pizzacar_debris", car_part, 32, 32},
    {"spr_motocycle", parked_motorcycle, 100, 100},
};

}  // namespace

}  // namespace art
