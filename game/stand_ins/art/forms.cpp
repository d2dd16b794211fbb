// How players move who are something else for a while, and what makes and cures them

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

using enum Face;

// clang-format off
const Table<Motion> motions{
    //   lean head  arm elbow far arm    leg knee far leg   turn lift stretch stream face
    {"knightpepdownslope knightpepcharge", Run::cycle, {  // on the soles, behind the point of the sword
        { -30,  20,   30,  64,  -70,  20,   96, -30,   50, -84,    0,  0, 0.90,  96, mad},
        { -33,  22,   26,  66,  -80,  30,   98, -34,   48, -80,    0,  0, 0.88, 106, mad}}, 0, 0.5},
    {"knightpepdowntrust", Run::cycle, {  // all weight on the sword below
        {  10,  24,    4,   0,   24,  10,  104,-136,   84,-128,    0, 20, 1.04, 176, mad},
        {  10,  26,    0,   0,   20,  14,  108,-140,   88,-132,    0, 20, 1.08, 184, mad}}, 0, 0.4},
    {"knightpepstart", Run::once, {  // draws the sword, and calls the lightning down on itself
        {  30,  20,   30,   0,   40,  10,   60,-100,   30, -90,    0,  0, 0.84,  10, strained},
        { -10, -20,  176,   0,  -40,  60,   24,  -6,  -30,  -6,    0,  0, 1.08,  30, happy},
        {  -8, -24,  180,   0,  -50,  90,   20,  -6,  -26,  -6,    0,  0, 1.02,  20, smug}}},
    {"knightpepfly", Run::once, {
        {  20, -10,   40,  20,  -60,  30,   70, -90,  -10, -60,    0,  0, 0.86,  60, strained},
        {  14, -20,  140,   0,  -90,  20,   86, -60,  -50, -30,    0,  6, 1.10,  80, mad},
        {  18, -16,  120,   0,  -80,  30,   76, -70,  -40, -40,    0,  6, 1.04, 100, mad}}, 0, 0.3},
    {"knightpepdoublejump", Run::spin, {  // once round, blade outward
        {  30,   0,   90,   0,   60,  60,  110,-130,   90,-126,    0,  6, 1.00,  90, mad},
        {  30,   0,   90,   0,   60,  60,  110,-130,   90,-126,  360,  6, 1.00,-270, mad}}, 0, 0.4},
    {"knightpepthunder", Run::cycle, {
        {   0, -10,  140,   0, -140,   0,   40, -10,  -40, -10,    0,  6, 1.08, 180, wild},
        {   0,  10,  110,  20, -110, -20,   56, -30,  -56, -30,    0,  2, 0.92, 150, wild}}},

    {"boxxedpep_flap", Run::once, {  // arms for wings
        {   0,  10,  130,   0, -130,   0,   20, -70,  -10, -70,    0,  4, 1.10,  30, strained},
        {   0, -14,   30,   0,  -30,   0,   10, -20,  -20, -20,    0,  8, 0.90, 170, strained},
        {   0,   0,   90,   0,  -90,   0,   16, -40,  -14, -40,    0,  6, 1.00,  90, happy}}},
    {"boxxedpep_spin", Run::spin, {
        {   0,   0,   90,   0,  -90,   0,   60,-130,   50,-126,    0,  2, 0.90,  90, wild},
        {   0,   0,   90,   0,  -90,   0,   60,-130,   50,-126,  360,  2, 0.90,-270, wild}}, 0, 0.7},

    {"cheesepepstickside", Run::cycle, {  // flat on the wall ahead, and slowly running down it
        {  14, -40,  150,   0,   90,   0,   84, -60,   30, -30,    0,  4, 0.96,  10, dizzy},
        {  16, -36,  146,   4,   84,   6,   80, -66,   26, -36,    0,  2, 1.04,   6, dizzy}}},
    {"cheesepepwalljump", Run::once, {
        {  40, -20,  -90,  10, -110,  10,  -60, -20,  -80, -10,    0,  4, 1.16, 100, strained},
        {  20, -10,  100,  20,   80,  20,   50, -70,   10, -60,    0,  6, 1.00,  90, happy}}},
    {"cheeseballplayer", Run::spin, {
        {   0,   0,  110,   0, -110,   0,   40,   0,  -40,   0,    0, -4, 0.90,  60, dizzy},
        {   0,   0,  110,   0, -110,   0,   40,   0,  -40,   0,  360, -4, 0.90,-300, dizzy}}},

    // The chicken sits on the head, so the head pecks.
    {"mortattackfront", Run::once, {
        { -30, -10,  -60,  30,  -80,  30,   30, -40,  -30, -20,    0,  0, 0.94,  20, smug},
        {  84,   0, -110,   0,  -90,   0,   60, -50,  -70,  -6,    0,  2, 1.16,  90, mad},
        {  70,   0, -100,  10,  -90,  10,   50, -50,  -60, -10,    0,  2, 1.06,  90, mad}}, 0, 0.5},
    {"mortattackup", Run::once, {
        {  20,  10,  -40,  30,  -60,  30,   70,-110,   50,-110,    0,  0, 0.74,  20, smug},
        {  -4,   4,  -20,   0,   20,   0,    6,  -4,  -10,  -4,    0, 12, 1.26,   0, mad},
        {  -4,   4,  -30,  10,   30,  10,   10, -20,  -16, -20,    0,  8, 1.10,   0, mad}}, 0, 0.4},
    {"mortattackdown", Run::once, {
        {   0,   0, -140,   0,  140,   0,   60, -90,   40, -90,   90,  8, 0.90,  90, smug},
        {   0,   0, -150,   0,  150,   0,   10, -10,  -10, -10,  180,  0, 1.16,   0, mad},
        {   0,   0, -140,  10,  140,  10,   20, -30,  -20, -30,  180,  0, 1.04,   0, mad}}, 0, 0.4},
    {"mortdoublejump mortdoublejumpstart", Run::cycle, {  // flutters
        {  10, -10,  140,   0, -140,   0,   40, -80,   10, -70,    0,  8, 1.04,  60, happy},
        {  10, -10,   50,   0,  -50,   0,   30, -60,    0, -50,    0,  4, 0.98, 160, happy}}},
};
// clang-format on

void cheese_ball(Drawing& d, const Body&) {
    // It doesn't turn by itself: the motion of the same name takes the turn from 0 to 360. A plain
    // disc would look still, so the holes off its middle are what shows the rolling.
    const Shape& ball = d.circle({0, 2}, 29, honey).depth(9);
    for (Point hole : {Point{-14, -10}, Point{12, 14}, Point{-6, 18}, Point{16, -12}})
        d.circle(hole, 4.4, orange).flat().on(ball);
}

// The word has to stay the same as in the table of motions above, or the ball and its spin come
// apart.
const Table<Gear> gears{
    {.words = "cheeseballplayer", .trunk = cheese_ball},
};

// Where forms come from

void cheese_wheel(Drawing& d, const Moment& m) {
    // Moves the origin to the wheel's middle first and turns it then, so that it rolls about
    // itself and everything below counts from (0, 0). A beat from 0 to 1 is one whole turn, 0.25
    // is 90 degrees, and the end joins the start without a jump.
    d.place = d.place.at({50, 66}).turned(m.beat * 360);
    const Shape& wheel = d.circle({0, 0}, 29, honey).depth(9);
    for (Point hole : {Point{-12, -9}, Point{11, 11}, Point{-7, 15}, Point{13, -12}, Point{1, 0}})
        d.circle(hole, 4.6, orange).flat().on(wheel);
}

void blob(Drawing& d, const Moment& m) {
    // The two sides at 24 move by opposite amounts, so the belly is 22 wide plus twice the wave,
    // while top and bottom stay where they are.
    d.blob({{16, 3}, {25, 15}, {27 + m.wave(), 24}, {16, 30}, {5 - m.wave(), 24}, {8, 14}}, honey).depth(5);
    d.circle({12, 21}, 2.2, orange).detail();
    d.circle({20, 18}, 1.6, orange).detail();
}

// A vat on legs whose pipe drips where blobs appear
void cheese_maker(Drawing& d, const Moment& m) {
    const double heat = m.wave(2);
    // The legs start at 120, inside the vat that is drawn over them later, so their upper ends are
    // hidden.
    for (double x : {16.0, 60.0}) d.line_to({x, 120}, {x, 156}, 4, slate);
    d.part();
    // Rises out of the vat and ends above x 80, where the drop below hangs; its foot at 84 goes
    // under the cheese drawn later. Moving the mouth means moving the drop.
    d.stroke({{38, 84}, {38, 42}, {80, 42}, {80, 52}}, {7, 7, 7, 9}, steel);
    d.part();
    const Shape& vat =
        d.blob({{6, 86}, {70, 86}, {74, 112}, {60, 136}, {16, 136}, {2, 112}}, smoke).depth(10);
    d.box(0, 96, 80, 104, honey).flat().on(vat);
    // Only the height of the surface follows the heat; its middle and width are fixed, so it seems
    // to swell within the vat.
    d.ellipse({38, 86}, 32, 6 + heat, honey);
    for (double x : {22.0, 44.0}) d.circle({x, 84 - 3 * m.wave(3, x)}, 4, lemon).flat();
    if (m.frame < 3 || m.frame > 10) {  // the next blob gathers
        // From frame 11 on the drop grows by 1 a frame, 3, then 4, then 5, and in frames 0 to 2 it
        // hangs there at its full 9. From 3 to 10 the pipe is empty, as the drop has gone.
        const double size = m.frame < 3 ? 9 : m.frame - 8.0;
        d.ellipse({80, 60}, size * 0.8, size, honey).flat();
    }
}

// An open carton, upside down on a ram
void box_crusher(Drawing& d, const Moment& m) {
    // Greatest at the moment of landing and gone at the end of it: 10 at progress 0, 5 halfway, 0
    // at 1. It pushes down the ram and the top of the carton, but not the bottom at 92, so the
    // carton is 54 high at first and springs back to 64.
    const double squeeze = m.says("land") ? 10 * (1 - m.progress) : 0;
    d.line_to({50, 8}, {50, 30 + squeeze}, 5, steel);
    d.box(30, 18 + squeeze, 70, 28 + squeeze, slate, 2);
    d.part();
    const Shape& carton = d.box(18, 28 + squeeze, 82, 92, tan, 2).depth(10);
    // Longer than the carton at both ends, so it needs no squeeze of its own: the top edge moves
    // between 28 and 38 and the tape starts at 20.
    d.box(44, 20, 56, 100, honey).detail().see_through(0.7).on(carton);
    d.line_to({32, 78}, {32, 62}, 1.6, cocoa).detail();  // this side down
    d.polygon({{26, 76}, {38, 76}, {32, 86}}, cocoa).detail();
    d.part();
    // The flaps' hinges stay at 88 and only their free ends swing out, mirrored about x 50. In a
    // fall these are at 8 and 92, otherwise at 16 and 84.
    const double open = m.says("fall") ? 10 : 2;
    d.polygon({{18, 88}, {18 - open, 97}, {30 - open, 97}, {30, 88}}, tan, 1);
    d.polygon({{82, 88}, {82 + open, 97}, {70 + open, 97}, {70, 88}}, tan, 1);
}

void well(Drawing& d, const Moment&) {
    // The posts overlap the roof above and the stones below by 4 pixels each. Both are drawn later
    // and hide the ends.
    for (double x : {20.0, 80.0}) d.line_to({x, 66}, {x, 22}, 3, bark);
    d.part();
    d.polygon({{6, 26}, {50, 4}, {94, 26}}, rust, 2);
    d.part();
    const Shape& stones = d.box(12, 62, 88, 97, steel, 4).depth(10);
    // The joints of the lower row are 12 to the left of these, half a stone of 24, so that no
    // joint runs through both rows.
    for (double x : {28.0, 52.0, 76.0}) d.line_to({x, 62}, {x, 80}, 0.8, slate).detail().on(stones);
    for (double x : {16.0, 40.0, 64.0}) d.line_to({x, 80}, {x, 97}, 0.8, slate).detail().on(stones);
    d.line_to({12, 80}, {88, 80}, 0.8, slate).detail().on(stones);
    d.part();
    // Centred on the top edge of the stones and as wide as they are, so that the near half lies on
    // the wall and the far half makes the back rim. The feather comes last, to stick out of the
    // dark.
    d.ellipse({50, 62}, 38, 7, night);
    d.stroke({{40, 58}, {47, 50}, {54, 56}}, {2, 3, 2}, cream);  // a feather
}

void corn(Drawing& d, const Moment& m) {
    const bool eaten = m.says("eaten");
    for (double x : {30.0, 50.0, 70.0}) {
        // An eaten stalk is a stump from 96 to 74 that leans by 8 and keeps still. Otherwise the
        // middle one is the tallest, with its top at 26, and the outer two end at about 32.7.
        const double sway = eaten ? 8 : 2 * m.wave(1, x / 100), top = eaten ? 74 : 26 + std::abs(x - 50) / 3;
        d.part();
        d.stroke({{x, 96}, {x + sway, top}}, {2.6, 2}, leaf);
        d.stroke(curve({{x, 84}, {x + 12, 70}, {x + 16, 78}}), {2.4, 1}, moss);
        // The stalk and its leaf stay when the corn is eaten; only the cob and its rows are left
        // out.
        if (eaten) continue;
        // Hangs on the same sway and top as the stalk's tip, so that it swings along with it.
        const Shape& cob = d.ellipse({x + sway, top + 12}, 8, 17, honey).depth(4);
        for (double y : {0.0, 8.0, 16.0, 24.0})
            d.line_to({x - 12, top + y}, {x + 12, top + y}, 0.7, orange).detail().on(cob);
    }
}

void peck_hook(Drawing& d, const Moment& m) {
    // Only the outer rim pulses. The discs go from large to small, since each covers the middle of
    // the one before.
    d.circle({24, 24}, 19 + m.wave(), cream).depth(4);
    d.circle({24, 24}, 12, teal).flat();
    d.circle({24, 24}, 5, cream).flat();
}

void feather(Drawing& d, const Moment& m) {
    // Turns about the middle of the 32 by 32 picture. The farthest point, (-12, 5), is 13 away
    // from it, so the feather isn't cut off at any angle.
    d.place = d.place.at({16, 16}).turned(m.beat * 360);
    d.stroke({{-10, 4}, {0, -2}, {10, -4}}, {1, 4, 1.4}, cream);
    d.line_to({-12, 5}, {8, -3}, 0.6, tan).detail();
}

void standing_barrel(Drawing& d, const Moment& m) {
    const double bob = m.says("float") ? 2 * m.wave() : 0;
    // Shifting the place instead of the points lets staves, hoops and opening bob together without
    // each having to know of it.
    d.place = d.place.at({0, bob});
    const Shape& side =
        d.blob({{30, 34}, {70, 34}, {77, 64}, {70, 96}, {30, 96}, {23, 64}}, m.says("wood") ? tan : rust)
            .depth(9);
    // Staves and hoops are drawn a little longer than the barrel is high and wide, and put on its
    // side, so that they reach the curved outline everywhere.
    for (double x : {39.0, 50.0, 61.0}) d.line_to({x, 32}, {x, 98}, 0.7, bark).flat().on(side);
    for (double y : {50.0, 82.0}) d.line_to({20, y}, {80, y}, 2.6, steel).flat().on(side);
    d.part();
    // The wooden one is closed, so it ends before the opening is drawn; what all barrels share has
    // to stand above this line.
    if (m.says("wood")) return;
    d.ellipse({50, 35}, 20, 5, night);  // open: somebody could get in
}

void barrel_plate(Drawing& d, const Moment&) {
    d.box(22, 76, 78, 84, rust, 2);
    d.part();
    // A spring below the plate, zigzagging between 86 and 94. One width serves all six points.
    d.stroke({{34, 86}, {40, 94}, {46, 86}, {54, 94}, {60, 86}, {66, 94}}, {1.6}, steel);
}

void red_rocket(Drawing& d, const Moment& m) {
    if (m.says("pickup")) {
        // Only the pickup has its engine running. The tip of the flame is at 4 - 4 times the wave,
        // so at a wave of 1 it just touches the left edge of the picture.
        d.stroke({{16, 56}, {4 - 4 * m.wave(2), 56}}, {8, 1.4}, orange).flat();
        d.part();
    }
    d.blob({{16, 46}, {66, 44}, {90, 56}, {66, 68}, {16, 66}}, red).depth(7);
    d.blob({{70, 46}, {90, 56}, {70, 66}}, cream).flat();
    d.circle({50, 55}, 5, sky).flat();
    d.part();
    // The fins come after the hull and reach into it, up to x 36, so they look bolted on from
    // outside.
    d.polygon({{16, 48}, {4, 36}, {36, 45}}, honey, 1);
    d.polygon({{16, 64}, {4, 77}, {36, 67}}, honey, 1);
}

// Anything that a ghost might throw about
void vase(Drawing& d, const Moment&) {
    d.blob({{38, 40}, {62, 40}, {76, 66}, {62, 96}, {38, 96}, {24, 66}}, teal).depth(8);
    d.line_to({26, 64}, {74, 64}, 2.4, cream).detail();
    d.part();
    // The neck goes down to 41, a pixel below the top of the body, to leave no gap between them.
    d.box(34, 32, 66, 41, sea, 2);
}

void aim(Drawing& d, const Moment&) {
    d.circle({16, 16}, 9, cream);
    d.circle({16, 16}, 4, teal).detail();
}

// Names, painter, width and height; the painters' fixed coordinates rely on these sizes. A string
// may hold several names, which the painter then tells apart with m.says, as the barrel and the
// rocket do. The crusher and the corn ask for words that aren't in this table, land, fall and
// eaten, so don't take those branches for dead because of what is listed here.
const Table<Motif> pictures{
    {"spr_randomobject", vase, 100, 100},
    {"spr_ball_move", aim, 32, 32},
    {"spr_cheeseball", cheese_wheel, 100, 100},
    {"spr_cheeseblob", blob, 32, 32},
    {"spr_cheesemaker", cheese_maker, 100, 160},
    {"spr_boxcrusher", box_crusher, 100, 100},
    {"spr_well", well, 100, 100},
    {"spr_corn", corn, 100, 100},
    {"spr_morthook", peck_hook, 48, 48},
    {"spr_mortdebris", feather, 32, 32},
    {"spr_barrel spr_barrelfloat spr_woodbarrel", standing_barrel, 100, 100},
    {"spr_barrelspawner", barrel_plate, 100, 100},
    {"spr_rocketpickup spr_rocketdead", red_rocket, 100, 100},
};

}  // namespace

}  // namespace art
