// How Videzedad and the Zivivaviz announce their blows, and what they strike with

#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/poses.h"

namespace art {

namespace {

using enum Face;

// clang-format off
const Table<Motion> motions{
    //   lean head  arm elbow far arm    leg knee far leg   turn lift stretch stream face
    {"videzedad_windup", Run::stride, {  // rears up and stamps, as a bull does
        { -30,  20,  120,  70,   100,  80,   96,-110,  -14,  -6,    0,  0, 1.06,  20, mad},
        { -18,  10,  130,  80,   110,  90,   24, -10,  -18,  -6,    0,  0, 0.94,  20, strained}}},
    {"videzedad_aim", Run::cycle, {  // spread out, and looking down
        {  74,  10,  150,   6,  -120,   6,  -60, -20,   10, -30,    0,  9, 1.00, 170, smug},
        {  70,  20,  140,  10,  -110,  10,  -50, -30,   16, -20,    0,  9, 0.96, 170, mad}}},
    {"videzedad_heavyland", Run::cycle, {  // that hurt
        {  52,  16,   10,  10,   -10,  20,   70,-120,   30,-110,    0,  0, 0.76,  20, dizzy},
        {  44, -10,   20,  10,   -20,  20,   70,-120,   30,-110,    0,  0, 0.80,  20, dizzy}}},
    {"videzedad_jab", Run::once, {
        {  24, -10,   92,   0,    40, 110,   30, -20,  -30,  -6,    0,  0, 1.04,  40, mad},
        {   6,  -2,   40, 100,    46, 100,   22, -16,  -20, -16,    0,  0, 1.00,  20, smug}}},

    {"playerV_revolveraim", Run::once, {  // draws, twirls it up high, and takes his time
        {   4,   6,  -20,  70,    30,  60,   18, -10,  -20,  -4,    0,  0, 0.96,  20, smug},
        { -16,  -8,  110,  80,    20,  80,   24,  -8,  -26,  -4,    0,  0, 1.04,  20, smug},
        { -18, -10,  116,  80,    20,  80,   24,  -8,  -26,  -4,    0,  0, 1.04,  30, mad}}},
    {"playerV_kickwindup", Run::cycle, {  // on one leg
        { -26,  16,  150,  40,  -120,  30,  116,-130,   -4,  -2,    0,  0, 1.06,  20, smug},
        { -30,  20,  160,  50,  -130,  40,  126,-140,   -4,  -4,    0,  0, 1.02,  26, mad}}},
    {"playerV_flurrywindup", Run::spin, {  // rolls his arms
        {  -6,  -4,    0,  60,   180,  60,   26, -20,  -28,  -8,    0,  0, 0.96,  20, mad},
        {  -6,  -4,  360,  60,   540,  60,   26, -20,  -28,  -8,    0,  0, 0.96,  20, mad}}},
    {"playerV_dashwindup", Run::cycle, {  // a sprinter before the gun
        {  84, -60,   10,   0,     0,   0,   92,-130,  -30, -50,    0,  0, 0.84,  20, mad},
        {  92, -66,    4,   0,    -6,   0,   86,-120,  -40, -30,    0,  0, 0.92,  30, mad}}},
    {"playerV_uppunchwindup", Run::cycle, {  // deep down, with a look up
        {  20, -54,  -50,  20,    50, 110,   96,-146,   76,-140,    0,  0, 0.74,  10, smug},
        {  24, -56,  -64,  10,    50, 110,   96,-146,   76,-140,    0,  0, 0.68,  10, mad}}},
};
// clang-format on

void bricks(Drawing& d, const Moment&) {
    const Shape& lump =
        d.polygon({{4, 8}, {26, 4}, {58, 7}, {61, 30}, {54, 44}, {30, 40}, {22, 45}, {5, 38}}, brick, 1)
            .depth(6);
    for (double y : {17.0, 31.0}) d.line_to({0, y}, {64, y}, 1.2, cream).detail().on(lump);
    for (const Point& joint : {Point{22, 4}, {44, 4}, {12, 17}, {34, 17}, {54, 17}, {24, 31}, {44, 31}})
        d.line_to(joint, joint + Point{0, 14}, 1.2, cream).detail().on(lump);
}

void shot(Drawing& d, const Moment& m) {
    d.stroke({{1, 8}, {12, 8}, {24, 8}}, {0.6, 2.4 + m.frame, 3.4}, orange).flat();
    d.part();
    d.circle({25, 8}, 5, red).flat();
    d.circle({26, 7}, 2, cream).detail();
}

// So many fists that one can't count them
void fists(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) {
        const double out = std::fmod(i * 0.37 + m.beat * 2, 1.0);
        const Point at{64 + 58 * out, 36.0 + i * 8};
        d.line_to({60, at.y}, at, 2.2, rust).flat().see_through(0.6);
        d.circle(at, 7.5, tan);
    }
}

// Up at once, since everything hangs on the first frame of it
void signal(Drawing& d, const Moment& m) {
    const double size = 1 - 0.02 * m.frame;
    d.place = d.place.at({80, 80}).scaled(size, size).at({-80, -80});
    d.outline = 5;
    std::vector<Point> star;
    for (int i = 0; i < 24; ++i) star.push_back(Point{80, 80} + towards(i * 15) * (i % 2 ? 50 : 74));
    d.polygon(star, m.frame % 4 < 2 ? red : orange).flat();
    d.part();
    d.polygon({{68, 34}, {92, 34}, {87, 92}, {73, 92}}, lemon, 2).flat();
    d.circle({80, 110}, 11, lemon).flat();
}

const Table<Motif> pictures{
    {"spr_videzedadbrick", bricks, 64, 48},
    {"spr_revolvershot", shot, 32, 16},
    {"spr_millionpunchhitbox", fists, 150, 100},
    {"spr_duelsignal", signal, 160, 160},
};

}  // namespace

}  // namespace art
