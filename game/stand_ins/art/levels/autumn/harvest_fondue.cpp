/*
 * Paints the sprites of a cheese fondue, one function to a picture, and names them in the table at
 * the end. Each function adds shapes to the Drawing and asks the Moment for the time, so a picture
 * follows from its moment alone and nothing is kept between frames. The order of calls matters:
 * later shapes lie over earlier ones, and part() sets one group off from the next. The wedge and
 * the pot are given in room coordinates, the others in units of their own canvas.
 */
#include <array>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The village eats out of one pot. One runs up the cheese, and is in it.
namespace art {

namespace {

constexpr Color glaze = rgb(196, 60, 58), melted = rgb(255, 206, 84), crust = rgb(206, 136, 70),
                iron = rgb(70, 66, 88);

// The pair is the room cell at the picture's corner: in_wedge(24, 46) lies 2 across and 28 down
// from it.
constexpr half::InRoom in_wedge{22, 18}, in_pot{48, 8};

void cheese_wedge(Drawing& d, const Moment&) {
    // Between 36 and 41 the cheese is only 0.6 thick, a slice that joins the low ramp to the high
    // one.
    const Shape& body =
        footing(d,
                {in_wedge(24, 46), in_wedge(36, 34), in_wedge(41, 34), in_wedge(54, 21), in_wedge(54, 41),
                 in_wedge(41, 41), in_wedge(41, 34.6), in_wedge(36, 34.6), in_wedge(36, 46)},
                honey, 1)
            .fade(mix(honey, orange, 0.4))
            .depth(14);
    // Each row is x, y and size. The first names std::array and the others take their type from
    // it, so its numbers must all be doubles.
    for (const auto& [x, y, size] : {std::array{31.6, 42.4, 1.5},
                                     {34.2, 38.4, 0.8},
                                     {46.0, 36.0, 1.9},
                                     {50.6, 29.6, 1.6},
                                     {51.4, 37.4, 1.1},
                                     {47.0, 31.0, 0.8}}) {
        d.ellipse(in_wedge(x, y), size * 16, size * 15, shaded(honey, 0.34)).detail().on(body);
        // Smaller, darker and 0.2 further right and down, so a lighter rim is left at the upper
        // left and it looks like a hole. Size 1.5 gives 19.5 by 18 inside 24 by 22.5.
        d.ellipse(in_wedge(x + 0.2, y + 0.2), size * 13, size * 12, shaded(honey, 0.5)).detail().on(body);
    }
    paint_eyes(d, in_wedge(50.7, 29.4), 17, 8, {-1, -0.6});  // the mouse
}

void fondue_pot(Drawing& d, const Moment& m) {
    d.part();  // the handle, for nobody that we know
    footing(d, {in_pot(90, 23), in_pot(97, 20), in_pot(98.4, 21.6), in_pot(90, 27)}, cocoa, 6).depth(6);
    d.part();
    const Shape& pot =
        footing(d,
                {in_pot(54, 21), in_pot(57, 21), in_pot(57, 29), in_pot(87, 29), in_pot(87, 21),
                 in_pot(90, 21), in_pot(90, 35), in_pot(88.6, 38), in_pot(55.4, 38), in_pot(54, 35)},
                glaze, 3)
            .fade(shaded(glaze, 0.2))
            .depth(16);
    d.box(in_pot(53, 0).x, in_pot(0, 32.4).y, in_pot(91, 0).x, in_pot(0, 33.4).y, cream, 0).detail().on(pot);
    for (int heart = 0; heart < 6; ++heart) {
        // The hearts' corners are added after in_pot has placed the middle, so they are in picture
        // units, not room cells.
        const Point at = in_pot(58.6 + heart * 5.4, 35.4);
        d.blob({at + Point{0, 13}, at + Point{-13, 0}, at + Point{-8, -9}, at + Point{0, -4},
                at + Point{8, -9}, at + Point{13, 0}},
               cream)
            .detail()
            .on(pot);
    }
    d.part();  // what is in it
    // Starts with the two lower corners, right then left, so that the waves can run from left to
    // right and close the shape without crossing it. A whole beat turns the sine once, and the
    // loop has no seam.
    std::vector<Point> surface{in_pot(87, 32.4), in_pot(57, 32.4)};
    for (int wave = 0; wave <= 30; ++wave)
        surface.push_back(in_pot(57.0 + wave, 28.8 + 0.22 * std::sin(wave * 1.3 + m.beat * 2 * pi)));
    const Shape& cheese = footing(d, surface, melted, 1).depth(5);
    for (int bubble = 0; bubble < 9; ++bubble) {
        // The scattered start keeps the bubbles apart, and fmod sends each back to the bottom.
        // With 0.7 + 0.5 the rise is 0.2: height 31.4, size 4.
        const double rise = std::fmod(m.beat + scatter(bubble), 1);
        d.circle(in_pot(59 + bubble * 3.2, 32 - rise * 3), 3 + 5 * rise, lit(melted, 0.5))
            .detail()
            .on(cheese);
    }
    for (int drip = 0; drip < 4; ++drip) {  // somebody was greedy
        // Two drips on each wall: 54.5 and 55.8 on the left, 87.5 and 88.8 on the right.
        const double x = 54.5 + (drip > 1 ? 33 : 0) + drip % 2 * 1.3;
        d.stroke({in_pot(x, 21.2), in_pot(x, 23.6 + scatter(drip) * 3)}, {7, 9}, melted).flat();
    }
}

void fondue_fork(Drawing& d, const Moment& m) {
    // Goes into every height below, or the fork would come apart as it dips.
    const double dip = m.wave() * 6;
    d.line_to({60, 300 + dip}, {250, 18 + dip}, 5, steel);
    d.part();
    // One function for both forks: a name that ends in blue gets the sea handle, any other gets
    // moss.
    d.line_to({206, 84 + dip}, {256, 10 + dip}, 10, m.name.ends_with("blue") ? sea : moss);
    d.part();
    d.polygon({{10, 300 + dip}, {54, 262 + dip}, {96, 296 + dip}, {88, 346 + dip}, {34, 352 + dip}}, crust, 7)
        .depth(9);
    d.polygon({{18, 302 + dip}, {54, 272 + dip}, {88, 298 + dip}, {50, 318 + dip}}, lit(crust, 0.6), 5)
        .flat();
    paint_eyes(d, {54, 324 + dip}, 24, 11, {0.2, 1});
}

void fondue_burner(Drawing& d, const Moment& m) {
    for (int tongue = 0; tongue < 5; ++tongue) {
        // The shift of 0.37 per tongue keeps them from flickering in step. The flames stand on 136
        // and the burner, painted later, begins at 130, which hides their flat feet.
        const double x = 44.0 + tongue * 58, high = 60 + 26 * m.wave(1, tongue * 0.37);
        d.part();
        d.blob({{x - 30, 136}, {x - 24, 90}, {x, 136 - high - 34}, {x + 24, 90}, {x + 30, 136}},
               tongue % 2 ? orange : red)
            .depth(5);
        d.blob({{x - 15, 136}, {x - 10, 108}, {x, 136 - high * 0.7}, {x + 10, 108}, {x + 15, 136}}, lemon)
            .detail();
    }
    d.part();
    d.box(2, 130, 318, 254, iron, 10).depth(12);
    paint_eyes(d, {160, 176}, 84, 30, {m.wave() * 0.6, -0.6});
    d.stroke(curve({{122, 218}, {160, 234}, {198, 218}}), {6}, ink).detail();
}

void fondue_leg(Drawing& d, const Moment&) {
    d.polygon({{1, 0}, {63, 0}, {63, 262}, {1, 262}}, iron, 3).depth(10);
    for (double y : {40.0, 130.0, 220.0}) d.circle({30, y}, 9, lit(iron, 0.4)).detail();
}

void fondue_burnt_out(Drawing& d, const Moment& m) {
    for (int puff = 0; puff < 3; ++puff) {
        // Three puffs, a third of the way apart. It has to be 3.0: whole numbers would give 0 for
        // each puff and put them on top of each other.
        const double rise = std::fmod(m.beat + puff / 3.0, 1);
        d.circle({64 + 10 * std::sin(rise * 7 + puff), 70 - rise * 60}, 8 + rise * 10, smoke)
            .see_through(0.8 - rise * 0.6);
    }
    d.part();
    d.box(2, 66, 126, 158, iron, 8).depth(8);
    for (double x : {44.0, 84.0}) d.line_to({x - 12, 100}, {x + 12, 104}, 4, cream).detail();
    d.stroke(curve({{46, 134}, {64, 124}, {82, 134}}), {4}, cream).detail();
}

// Over the smell
void cheese_dome(Drawing& d, const Moment&) {
    d.outline = 0;
    // Used twice: the polygon closes it along the foot, the stroke draws the rim.
    const std::vector<Point> round = curve({{4, 430},
                                            {4, 200},
                                            {30, 110},
                                            {110, 40},
                                            {240, 12},
                                            {436, 12},
                                            {566, 40},
                                            {646, 110},
                                            {672, 200},
                                            {672, 430}});
    d.polygon(round, ice).detail().see_through(0.3);
    d.stroke(round, {4}, cream).detail();
    d.stroke(curve({{46, 380}, {48, 210}, {92, 112}}), {9}, cream).detail().see_through(0.8);
    d.stroke(curve({{624, 360}, {622, 240}}), {6}, cream).detail().see_through(0.6);
}

// It can't smell itself. Flies can.
void smelly_cheese(Drawing& d, const Moment& m) {
    constexpr Color rind = rgb(226, 222, 186), mould = rgb(110, 150, 120);
    const Shape& wheel = d.box(32, 160, 256, 255, rind, 26).depth(14);
    // The second argument of scatter picks another row of numbers. With the same one for x and y
    // the spots would lie on a diagonal.
    for (int spot = 0; spot < 12; ++spot)
        d.circle({46 + scatter(spot) * 196, 172 + scatter(spot, 1) * 76}, 4 + scatter(spot, 2) * 7, mould)
            .detail()
            .on(wheel);
    paint_eyes(d, {144, 196}, 62, 22, {m.wave() * 0.7, 0});
    d.stroke(curve({{112, 232}, {144, 242}, {176, 232}}), {4}, ink).detail();
    for (int waft = 0; waft < 3; ++waft) {
        std::vector<Point> line;
        for (int step = 0; step < 9; ++step)
            line.push_back(
                {76.0 + waft * 68 + 9 * std::sin(step * 1.1 + waft + m.beat * 2 * pi), 146.0 - step * 13});
        d.part();
        d.stroke(curve(line), {4}, leaf).detail().see_through(0.7);
    }
}

void cheese_dome_knob(Drawing& d, const Moment&) {
    d.circle({64, 40}, 36, cocoa).depth(8);
    d.box(36, 66, 92, 92, cocoa, 6).depth(4);
}

// Next in line, with his own fork
void mouse_waiter(Drawing& d, const Moment&) {
    d.line_to({82, 92}, {86, 10}, 2.5, steel);
    for (double x : {78.0, 86.0, 94.0}) d.line_to({x, 14}, {x, 2}, 1.8, steel);
    d.part();
    d.blob({{18, 94}, {22, 56}, {48, 44}, {74, 56}, {78, 94}}, smoke).depth(8);
    d.polygon({{34, 56}, {62, 56}, {48, 84}}, cream, 3).flat();
    d.part();
    for (double x : {24.0, 68.0}) {
        d.circle({x, 18}, 15, smoke);
        d.circle({x, 18}, 8, rose).detail();
    }
    d.part();
    d.ellipse({46, 38}, 26, 20, lit(smoke)).depth(6);
    paint_eyes(d, {44, 34}, 10, 8, {-1, 0});
    d.circle({30, 44}, 5, rose).flat();
}

// The two numbers are the canvas the bare coordinates are meant for: the burner's box reaches 318
// by 254 and gets 320 by 256. Change them together.
const Table<Motif> pictures{
    {"autumn_cheesewedge", cheese_wedge},
    {"autumn_fonduepot", fondue_pot},
    {"autumn_mousewaiter", mouse_waiter, 96, 96},
    {"autumn_fondueleg", fondue_leg, 64, 264},
    {"autumn_fonduefork", fondue_fork, 264, 360},
    {"autumn_fondueburner", fondue_burner, 320, 256},
    {"autumn_fondueburntout", fondue_burnt_out, 128, 160},
    {"autumn_cheesedomeknob", cheese_dome_knob, 128, 96},
    {"autumn_cheesedome", cheese_dome, 676, 448},
    {"autumn_smellycheese", smelly_cheese, 288, 256},
};

}  // namespace

}  // namespace art
