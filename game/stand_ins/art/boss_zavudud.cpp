// Za Vudud: a thin man behind a long wooden mask with feathers, and what he hides behind, on or under

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

using enum Face;

// Dresses one figure and paints his laughter. The looks table gives his build and mask as his
// usual head, while gears swaps or adds pieces for single pictures and motions holds the poses
// under the same words. Painters of gear share one form, a drawing and a body, and those that move
// take their time from body.beat. The lifted mask and the propeller both call mask, so a change to
// it shows in them too.
void mask(Drawing& d, const Body& body) {
    const double sway = std::sin(body.beat * 2 * pi) * 2;
    for (int i = -2; i <= 2; ++i) {
        // The middle feather is the tallest, with its tip at -38, and the outermost end at -28.
        // All tips lean 4 to the left and sway together, while the roots stay put.
        const Point tip{i * 9.0 - 4 + sway, -38.0 + std::abs(i) * 5};
        d.stroke({{i * 3.0, -14}, blend({i * 3.0, -14}, tip, 0.6), tip}, {1.6, 3.4, 0.8},
                 i % 2 ? lemon : red);
    }
    d.part();
    d.blob({{-8, -17}, {4, -20}, {15, -14}, {17, 0}, {13, 15}, {6, 23}, {-2, 15}, {-8, 2}}, rust).depth(4);
    for (double y : {-9.0, 9.0}) d.line_to({2, y}, {14, y - 1}, 1.1, cream).detail();
    d.part();
    for (double x : {2.0, 11.0}) d.ellipse({x, -2}, 3.4, 4.4, cream).flat();
    // The pupils sit 1.2 right of the eyes' centres, so the mask looks ahead to the right.
    for (double x : {3.2, 12.2}) d.circle({x, -1.4}, 1.5, ink).detail();
    d.box(2, 12.5, 11, 16, ink, 1).detail();
}

// He shows his face, and his tongue: nobody is less on his guard.
void lifted_mask(Drawing& d, const Body& body) {
    d.stroke({{8, 5}, {11, 13}, {10, 19 + std::sin(body.beat * 6 * pi) * 3}}, {2.6, 3.4, 2.6}, rose);
    d.part();
    // mask draws around the current place, so the place is shifted and turned for it. It has to be
    // put back afterwards, or whatever is drawn next on the head would be tilted too.
    const Placement head = d.place;
    d.place = head.at({-5, -21}).turned(-58);
    mask(d, body);
    d.place = head;
}

void grass_skirt(Drawing& d, const Body& body) {
    // Nine blades start 2 apart and end 3.6 apart, so the skirt flares from 8 to 14.4 on either
    // side of the hip. The shift of 0.2 per blade lets the ripple run along the hem.
    for (int i = -4; i <= 4; ++i)
        d.line_to(body.hip + Point{i * 2.0, -3},
                  body.hip + Point{i * 3.6, 13 + std::sin((body.beat + i * 0.2) * 2 * pi)}, 1.8,
                  i % 2 ? leaf : moss)
            .flat();
}

void big_shield(Drawing& d, const Body&) {
    d.ellipse({-7, 4}, 17, 33, rust).depth(5);
    d.part();
    d.ellipse({-7, 4}, 8, 18, cream).flat();
    d.ellipse({-7, 4}, 4, 10, red).detail();
}

void propeller(Drawing& d, const Body& body) {
    mask(d, body);
    d.part();
    d.line_to({2, -18}, {2, -34}, 1.6, slate);
    // The cosine makes a turning blade seen from the side, four turns to a beat. At 30 the two
    // halves are 17 long; at 0 they shrink to 2. Below zero they change sides, and the radius
    // needs the absolute value to stay positive.
    const double blade = std::cos(body.beat * 8 * pi) * 30;
    d.ellipse({2 + blade / 2, -35}, std::abs(blade) / 2 + 2, 3, sky).flat();
    d.ellipse({2 - blade / 2, -35}, std::abs(blade) / 2 + 2, 3, ice).flat();
}

// These are coordinates of the picture, not of the body. The coils take up y 76 to 94, and the row
// in gears raises him by 19 to stand on them.
void springs(Drawing& d, const Body&) {
    for (double x : {40.0, 60.0})
        for (int i = 0; i < 4; ++i)
            d.line_to({x - 7, 94.0 - i * 5}, {x + 7, 91.0 - i * 5}, 1.6, steel).flat();
}

void smoking_ball(Drawing& d, const Body& body) {
    d.circle({5, 0}, 6, moss);
    // The sway grows with i: the lowest puff stays in line, the third drifts up to 3 to either
    // side. They also grow, from 3 to 5.
    for (int i = 0; i < 3; ++i)
        d.circle({2 + i * 1.5 * std::sin(body.beat * 2 * pi), -9.0 - i * 6}, 3.0 + i, smoke)
            .flat()
            .see_through(0.8);
}

// A board cut out around him, with a foot to stand on
void board(Drawing& d, const Body&) {
    d.polygon({{24, 96}, {24, 22}, {38, 8}, {66, 7}, {78, 22}, {78, 96}}, tan, 4).depth(3);
    d.line_to({18, 95}, {84, 95}, 2.4, cocoa).flat();
}

// clang-format off
const Table<Look> looks{
    // words       trunk waist chest thigh shin arm limb  head     crown  skin  hair  coat  sleeve trousers shoes gloves accent
    {"spr_zavudud_",  21,  5.6, 7.0,  12,  13,  12, 3.2, 11.0, 13.0, 38,  cocoa, red,  cocoa, cocoa, moss,    cocoa, cocoa, lemon, nullptr, mask},
};

// No row inherits from another, so each names the skirt itself, and a member left out gets its
// default. The members must be written in the order in which Gear declares them.
const Table<Gear> gears{
    {.words = "zavudud_shield", .trunk = grass_skirt, .hand = big_shield},
    {.words = "zavudud_helicopterhat", .trunk = grass_skirt, .head = propeller, .tall = 4},
    {.words = "zavudud_springshoes", .ride = springs, .trunk = grass_skirt, .raised = 19},
    {.words = "zavudud_smokebomb", .trunk = grass_skirt, .hand = smoking_ball},
    {.words = "zavudud_tauntanim", .trunk = grass_skirt, .head = lifted_mask, .tall = 4},
    {.words = "zavudud_cardboard", .ride = board, .trunk = grass_skirt},
    {.words = "spr_zavudud_", .trunk = grass_skirt},
};

void laughter(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    std::vector<Point> spikes;
    for (int i = 0; i < 24; ++i) {
        const Point way = towards(i * 15);
        // Scaling x and y apart makes an oval star, with points at 62 by 34 and notches at 48 by
        // 25.
        spikes.push_back(middle + Point{way.x * (i % 2 ? 62 : 48), way.y * (i % 2 ? 34 : 25)});
    }
    d.polygon(spikes, lemon).flat();
    d.part();
    // The 43 is a fixed start that suits these three letters at this height; another word or size
    // needs another number.
    double pen = middle.x - 43;  // reads the same from behind
    for (const char letter : std::string_view("HAH"))
        pen += paint_letter(d, letter, {pen, middle.y - 14}, 28, 5, red) + 5;
}

const Table<Motif> pictures{{"spr_zavudud_laughter", laughter}};

// In the helicopter hat's two poses the legs swap their angles, so he paddles in the air at a
// constant lift of 8. The taunt goes between squashed poses on the ground and stretched ones at a
// lift of 10.
const Table<Motion> motions{
    {"zavudud_shield", Run::cycle, {  // all of him behind it
        {  14,  10,   78,  40,   60,  60,   70,-110,   40,-100,    0,  0, 0.90,  20, scared},
        {  16,  12,   76,  44,   62,  60,   72,-114,   42,-104,    0,  0, 0.87,  20, scared}}},
    {"zavudud_helicopterhat", Run::cycle, {
        {   0,  -8,   20,  10,  -20,  10,   16, -40,  -10, -50,    0,  8, 1.04, 170, happy},
        {   4,  -8,   30,  10,  -30,  10,  -10, -50,   16, -40,    0,  8, 1.04, 170, happy}}},
    {"zavudud_springshoes", Run::once, {
        {  30, -20,  -60,  20,  -80,  20,   80,-130,   60,-126,    0,  0, 0.80,  20, strained},
        {   0, -20,  170,   0, -170,   0,   10, -10,  -10, -10,    0,  0, 1.12, 180, wild}}},
    {"zavudud_smokebomb", Run::once, {
        {  -8,   0,  150,  20,  -30,  30,   20, -10,  -20, -10,    0,  0, 1.02,  20, smug},
        { -14,  -6,  170,  10,  -40,  40,   26, -10,  -26, -10,    0,  0, 1.04,  20, smug},
        {  34,  10,   60,   0,  -60,  20,   50, -60,  -30, -20,    0,  0, 0.90,  60, mad}}},
    {"zavudud_tauntanim", Run::cycle, {  // come and get me: he jumps about, with both arms in the air
        {  -6, -10,  150,  24, -150,  24,   30, -50,  -26, -40,    0,  0, 0.90,  20, happy},
        {  -4, -14,  172,   4, -172,   4,   44, -70,  -40, -60,    0, 10, 1.00, 170, happy},
        {   8,   6,  120,  70, -120,  70,   30, -50,  -26, -40,    0,  0, 0.88,  20, happy},
        {   4,  10,  172,   4, -172,   4,   60, -20,  -56, -20,    0, 10, 1.00, 170, happy}}},
};
// clang-format on

}  // namespace

}  // namespace art
