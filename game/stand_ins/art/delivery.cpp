/*
 * Draws what the pizza gnomes wear and carry, the houses they deliver to and some loose pictures,
 * and sets the poses of gnomes and customers. The functions sit in an unnamed namespace, so the
 * tables are what hands them out: loads and pictures hold the functions next to sprite names,
 * motions holds lists of poses. A function adds its shapes from back to front and calls part()
 * where a new piece begins. Movement is worked out afresh from the beat or wave passed in, so no
 * state is kept between pictures.
 */
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

// Gnomes who bring pizzas, gnomes who wait for them, and where they live
namespace art {

namespace {

// Carried flat before him, and steaming while it is warm
void warm_pizza(Drawing& d, const Body& body) {
    d.box(-2, -6, 30, 2, tan, 1);
    d.line_to({-2, -2}, {30, -2}, 0.6, rust).detail();
    // Only the middle point of each wisp sways, and a whole beat brings it back to where it was.
    // Adding x shifts the phase in radians: 20 is 12 more than 8, just short of two full turns, so
    // the second wisp trails the first by about 0.57.
    for (double x : {8.0, 20.0})
        d.stroke(curve({{x, -10}, {x + 3 * std::sin(body.beat * 2 * pi + x), -15}, {x, -20}}), {1.2}, cream)
            .detail();
}

// High, white, and a little burnt
void chefs_hat(Drawing& d, const Body&) {
    for (Point puff : {Point{-9, -24}, {0, -28}, {9, -24}}) d.circle(puff, 9, cream).flat();
    d.part();
    d.box(-12, -20, 12, -8, cream, 2).depth(2);
    d.part();
    d.blob({{1, 6}, {14, 5}, {13, 13}, {5, 17}, {-3, 12}}, smoke);
}

// Several sprites share a row by standing in one string, parted by spaces. The cook has the hat in
// both of his rows but the pizza only in the second, so his hands stay empty while he idles or
// points.
const Table<Gear> loads{
    {.words = "gnomepizza_idle gnomepizza_walk", .hand = warm_pizza},
    {.words = "spr_rozudev_idle spr_rozudev_point", .head = chefs_hat, .tall = 14},
    {.words = "spr_rozudev_makepizza spr_rozudev_showpizza spr_rozudev_givepizza",
     .head = chefs_hat,
     .hand = warm_pizza,
     .tall = 14},
};

// Angles count as in towards: 0 hangs down, 90 points ahead, 180 up, and negative ones point
// behind. A field left out of a pose keeps its default. Showpizza ends with arm and elbow at 95
// and givepizza starts there, so change them together, or the arm jumps when one follows the
// other. The walking gnome's arms move by only 4 degrees, since he holds the pizza.
const Table<Motion> motions{
    {"rozudev_makepizza",  // it has to fly to be good
     Run::cycle,
     {{.arm = 70, .elbow = 90, .far_arm = 60, .far_elbow = 80, .stretch = 0.94},
      {.arm = 150, .elbow = 165, .far_arm = 145, .far_elbow = 160, .stretch = 1.04, .face = Face::happy}}},
    {"rozudev_showpizza",
     Run::once,
     {{.arm = 60, .elbow = 80}, {.arm = 95, .elbow = 95, .face = Face::happy}}},
    {"rozudev_givepizza",
     Run::once,
     {{.arm = 95, .elbow = 95}, {.lean = 14, .arm = 90, .elbow = 90, .leg = 20, .face = Face::happy}}},
    {"rozudev_point",
     Run::cycle,
     {{.arm = -90, .elbow = -95, .far_arm = 30, .far_elbow = 100, .face = Face::mad},
      {.arm = -86, .elbow = -80, .far_arm = 30, .far_elbow = 100, .face = Face::mad}}},
    {"gnomepizza_idle",
     Run::cycle,
     {{.arm = 40, .elbow = 50, .far_arm = 50, .far_elbow = 45},
      {.arm = 36, .elbow = 54, .far_arm = 46, .far_elbow = 45, .stretch = 0.97}}},
    {"gnomepizza_walk",
     Run::stride,
     {{.lean = 6,
       .arm = 40,
       .elbow = 48,
       .far_arm = 40,
       .far_elbow = 48,
       .leg = 38,
       .knee = 20,
       .far_leg = -30,
       .far_knee = -60},
      {.lean = 6,
       .arm = 36,
       .elbow = 48,
       .far_arm = 36,
       .far_elbow = 48,
       .leg = 6,
       .knee = 0,
       .far_leg = 10,
       .far_knee = -50,
       .lift = 3}}},
    {"gnomepizza_dead",
     Run::once,
     {{.arm = 120, .elbow = 150, .far_arm = -120, .far_elbow = -150, .lift = 4, .face = Face::scared},
      {.lean = 10, .arm = 60, .elbow = 90, .far_arm = -60, .far_elbow = -90, .turn = 40, .face = Face::hurt},
      {.arm = 100, .elbow = 120, .far_arm = 70, .far_elbow = 100, .turn = 92, .face = Face::dizzy}}},
    {"customer_happy customer1_happy customer2_happy customer3_happy customer4_happy",
     Run::cycle,
     {{.arm = 150,
       .elbow = 170,
       .far_arm = 140,
       .far_elbow = 165,
       .leg = 10,
       .far_leg = -10,
       .stretch = 0.94,
       .face = Face::happy},
      {.arm = 175,
       .elbow = 190,
       .far_arm = 170,
       .far_elbow = 185,
       .leg = 24,
       .knee = -10,
       .far_leg = -24,
       .far_knee = -50,
       .lift = 12,
       .stretch = 1.05,
       .face = Face::happy}}},
};

void window(Drawing& d, Point middle, double size) {
    d.circle(middle, size, lemon);
    for (const Point& side : {Point{1, 0}, Point{0, 1}})
        d.line_to(middle - side * size, middle + side * size, 1.6, bark).detail();
}

// They live in what they like on their pizzas. Whatever it is, the door and the letterbox are where the next
// gnome has them.
void house(Drawing& d, const Moment& m) {
    // The last character of the sprite's name picks the house, so the name must not be empty.
    // Whatever is not 1 to 4 gets the pineapple.
    const char number = m.name.back();
    const Shape* wall = nullptr;
    switch (number) {
        case '1':  // a mushroom
            wall = &d.blob({{34, 188}, {30, 130}, {44, 92}, {116, 92}, {130, 130}, {126, 188}}, cream);
            d.part();
            d.blob({{6, 96}, {18, 42}, {80, 8}, {142, 42}, {154, 96}, {80, 108}}, orchid).depth(12);
            for (const Point& dot : {Point{44, 62}, {82, 36}, {118, 66}, {84, 82}})
                d.circle(dot, 9, cream).detail();
            break;
        case '2':  // a piece of cheese
            wall = &d.polygon({{10, 90}, {112, 12}, {150, 60}, {150, 188}, {10, 188}}, honey, 5).depth(12);
            for (const Point& hole : {Point{104, 44}, {134, 92}, {118, 176}, {70, 78}})
                d.circle(hole, 10, orange).detail().on(*wall);
            break;
        case '3':  // a tomato
            wall = &d.blob({{8, 120}, {26, 58}, {80, 44}, {134, 58}, {152, 120}, {130, 188}, {30, 188}}, red)
                        .depth(14);
            d.part();
            // 180 is straight up, so these angles fan out to both sides of it, negative ones to
            // the right: -70 gives 110 degrees and a tip near (112, 32). The radii taper each leaf
            // from 9 to 1.
            for (double angle : {-70.0, -30.0, 20.0, 65.0})
                d.stroke({{80, 44}, Point{80, 44} + towards(180 + angle) * 34}, {9, 1}, moss);
            break;
        case '4':  // two sausages
            d.stroke({{112, 62}, {112, 176}}, {34}, brick).depth(12);
            d.part();
            wall = &d.stroke({{54, 44}, {54, 160}}, {42}, rust).depth(14);
            for (double y : {26.0, 40.0}) d.line_to({38, y + 6}, {70, y - 6}, 2, brick).detail();
            break;
        default:  // a pineapple
            for (double angle : {-60.0, -25.0, 10.0, 45.0, 75.0})
                d.stroke({{80, 62}, Point{80, 62} + towards(180 + angle) * 52}, {10, 1}, moss);
            d.part();
            wall =
                &d.blob({{18, 130}, {30, 74}, {80, 54}, {130, 74}, {142, 130}, {122, 188}, {38, 188}}, honey)
                     .depth(14);
            // Each pair of lines is mirrored about x = 80 and crosses over: for i = 0 one runs
            // from (20, 40) to (110, 190), the other from (140, 40) to (50, 190). The range of i
            // overshoots the fruit on both sides, and on(*wall) cuts off what sticks out.
            for (int i = -5; i < 8; ++i)
                for (double way : {-1.0, 1.0})
                    d.line_to({80 + way * (i * 24.0 - 60), 40}, {80 + way * (i * 24.0 + 30), 190}, 1, orange)
                        .detail()
                        .on(*wall);
    }
    d.part();
    // The front sausage ends at x = 54 + 42 = 96, so a window there would straddle its edge. At
    // 112 it spans 99 to 125 and lies wholly on the sausage behind.
    window(d, {number == '4' ? 112.0 : 96.0, 122}, 13);
    d.part();
    d.box(28, 142, 66, 191, bark, 14).depth(5);
    d.circle({58, 168}, 2.6, honey).detail();
    d.part();
    d.box(14, 157, 25, 168, sky, 2);  // the letterbox
    d.line_to({16, 161}, {23, 161}, 0.8, ink).detail();
}

void pizza_on_counter(Drawing& d, const Moment& m) {
    d.box(8, 50, 56, 63, brick, 3);
    d.part();
    d.ellipse({32, 44}, 26, 9, honey);
    for (const Point& slice : {Point{20, 43}, {33, 40}, {44, 45}}) d.ellipse(slice, 4, 2, red).detail();
    for (double x : {22.0, 40.0})
        d.stroke(curve({{x, 32}, {x + 3 * m.wave(1, x / 40), 24}, {x, 14}}), {1.4}, cream).detail();
}

// An open box with a clock on its lid: not one of the pizzas that are eaten on the spot
void delivery_box(Drawing& d, const Moment& m) {
    d.polygon({{14, 62}, {24, 22}, {84, 22}, {92, 62}}, tan, 2);
    d.part();
    d.circle({53, 41}, 13, cream);
    d.line_to({53, 41}, {53, 33}, 1.6, ink).detail();
    // Subtracting from 180 makes the hand run clockwise: at beat 0 it points up, at 0.25 right, at
    // 0.5 down. A whole beat is one round, so the loop closes without a jump.
    d.line_to({53, 41}, Point{53, 41} + towards(180 - 360 * m.beat) * 9, 1.6, red).detail();
    d.part();
    d.ellipse({53, 66}, 34, 9, honey);
    for (double x : {34.0, 52.0, 70.0}) d.ellipse({x, 65}, 5, 2.4, red).detail();
    d.part();
    // Comes after the pizza, whose lower edge reaches y = 75, so that the front of the box hides
    // it from 68 down.
    d.box(12, 68, 94, 90, tan, 2).depth(6);
    d.box(12, 76, 94, 81, red).detail();
}

// Whom he has to remember: hats in the colours of their owners. Runners see through the paper what comes.
void checklist(Drawing& d, const Moment& m) {
    const Point left{6, 10}, right{m.width - 6, 4}, foot{0, m.height + 4};
    // The foot lies below the picture, so the paper seems to run on. That is why it goes without
    // its own outline and gets lines on three sides only. Paper and rules follow the size in m,
    // but the faces further down have fixed places.
    const Shape& paper = d.polygon({left, right, right + foot, left + foot}, cream).detail().see_through(0.6);
    for (const auto& [from, to] : {std::pair{left, right}, {left, left + foot}, {right, right + foot}})
        d.line_to(from, to, 1.2, ink).detail();
    for (double y = 34; y < m.height; y += 18) d.line_to({0, y}, {m.width, y}, 0.8, ice).detail().on(paper);
    d.part();
    d.circle({m.width / 2, 10}, 6, red).depth(2);
    constexpr struct {
        Point face;
        Color hat;
    } gnomes[] = {
        {{82, 55}, orchid}, {{47, 109}, orange}, {{129, 105}, leaf}, {{48, 159}, sky}, {{137, 160}, lemon}};
    for (const auto& [face, hat] : gnomes) {
        d.part();
        d.circle(face, 13, skin);
        d.blob({face + Point{-10, 4}, face + Point{10, 4}, face + Point{8, 16}, face + Point{0, 22},
                face + Point{-8, 16}},
               smoke);
        d.polygon({face + Point{-15, -6}, face + Point{3, -34}, face + Point{15, -6}}, hat, 2);
        for (double x : {-4.0, 5.0}) d.circle(face + Point{x, -1}, 1.6, ink).detail();
    }
}

// Two people, as far as one can tell
void scuffle(Drawing& d, const Moment& m) {
    for (int i = 0; i < 7; ++i)
        d.circle(Point{50, 66} + towards(i * 51 + m.beat * 90) * 18, 14 + 2 * m.wave(1, i * 0.3), smoke)
            .flat();
    d.part();
    for (int i = 0; i < 3; ++i) {
        // The fists make a full round per beat while the puffs make a quarter. Before the waves
        // are added, a fist reaches 30 + 6 = 36 from the middle and a puff 18 + 14 = 32, so the
        // fists poke out of the cloud.
        const Point fist = Point{50, 66} + towards(i * 120 + m.beat * 360) * (30 + 5 * m.wave(2, i * 0.3));
        d.circle(fist, 6, i == 0 ? skin : i == 1 ? honey : red);
    }
}

void tick(Drawing& d, const Moment&) { d.stroke({{5, 16}, {13, 26}, {29, 3}}, {3.4, 4, 2.4}, red); }

// The sizes given here are the ones the fixed coordinates of house, pizza_on_counter and
// delivery_box are laid out for, so change both together.
const Table<Motif> pictures{{"spr_gnome_checklist", checklist},
                            {"spr_check", tick},
                            {"spr_rozudev_pummel", scuffle},
                            {"spr_gnomehouse", house, 160, 192},
                            {"spr_rozudevpizza", pizza_on_counter, 64, 64},
                            {"spr_deliverypizzabox", delivery_box, 106, 94}};

}  // namespace

}  // namespace art
