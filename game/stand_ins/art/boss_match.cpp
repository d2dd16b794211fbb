// A match: its fighters, the sign and the bell of the rounds, and the clock

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/poses.h"

namespace art {

namespace {

using enum Face;

// clang-format off
const Table<Motion> motions{
    {"vsrarivid vsnoise vsvidezedad vsvigilante vszavudud", Run::cycle, {  // fists up
        {   8, -10,   72, 100,   40, 110,   34, -20,  -36, -14,    0,  0, 1.00,  60, mad}}},
    {"spinstart", Run::cycle, {  // arms swung back, and a hop from foot to foot
        { -22,  16,  -96,   4, -112,   4,   40, -64,  -26, -30,    0,  0, 0.86,  14, smug},
        { -28,  20, -112,   0, -126,   0,   30, -90,  -30, -60,    0,  0, 0.78,  24, mad}}},
    {"spinjumpstart", Run::once, {  // turns away, and down like a spring
        { -10,  10,   70,  90,  -60,  90,   50, -70,   20, -70,    0,  0, 0.86,  14, smug},
        {  30, -40,  130,  70,  -130, 70,   96,-146,   76,-140,    0,  0, 0.66,  10, mad}}},
    {"jetpackstart", Run::cycle, {  // upright, and trembling with the engine
        {   6,  -4,   50,  90,   40,  96,   40, -70,  -10, -60,    0,  3, 0.92, 150, strained},
        {  10,  -6,   56,  94,   46, 100,   44, -76,   -6, -66,    0,  5, 0.88, 170, strained}}},
};
// clang-format on

void words(Drawing& d, std::string_view text, Point middle, double height, double thickness, Color color) {
    // Centres by estimate: a letter is taken to need 0.72 of the height, and half of that is 0.36.
    // "VS" at 108 starts 77.76 left of the middle. The real advance is what paint_letter returns
    // plus a tenth of the height, so wide or narrow letters shift the text slightly.
    double pen = middle.x - double(text.size()) * height * 0.36;
    for (const char letter : text)
        pen += letter == ' '
                   ? height * 0.4
                   : paint_letter(d, letter, {pen, middle.y - height / 2}, height, thickness, color) +
                         height * 0.1;
}

void versus(Drawing& d, const Moment& m) {
    // The star and the letters have fixed sizes around this point; only their position follows the
    // size of the picture.
    const Point middle{m.width / 2, m.height * 0.34};
    d.outline = 7;
    d.polygon({middle + Point{-170, -20}, middle + Point{-60, -62}, middle + Point{-30, -140},
               middle + Point{30, -70}, middle + Point{150, -84}, middle + Point{104, -6},
               middle + Point{168, 70}, middle + Point{40, 62}, middle + Point{-24, 136},
               middle + Point{-56, 62}, middle + Point{-160, 78}, middle + Point{-108, 16}},
              red)
        .flat();
    d.part();
    words(d, "VS", middle + Point{-6, 0}, 108, 16, lemon);
}

// Tongues that lick over the seam: the picture repeats in both directions.
void flames(Drawing& d, const Moment& m) {
    // Outlines would draw a visible edge where one tile meets the next, so both kinds are off.
    d.outline = d.inner_outline = 0;
    d.box(-4, -4, m.width + 4, m.height + 4, brick).detail();
    const Color colors[] = {red, orange};
    for (int row = 0; row < 4; ++row)
        for (int i = -1; i <= 3; ++i) {
            // Three tongues fill the width, and odd rows are shifted by half a tongue. The extra
            // ones at -1 and 3 are the neighbours' tongues reaching in over the left and right
            // edges.
            const double wide = m.width / 3, x = (i + row % 2 * 0.5) * wide, y = m.height * (row + 1) / 4;
            // A tongue rises 64 above its foot and may leave through the top. The copy one height
            // further down then shows the missing piece at the bottom, and the other copy does the
            // reverse.
            for (double again : {-m.height, 0.0, m.height})
                d.blob({{x, y + again},
                        {x + wide * 0.2, y - 34 + again},
                        {x + wide * 0.62, y - 64 + again},
                        {x + wide * 0.56, y - 30 + again},
                        {x + wide * 0.8, y + again}},
                       colors[row % 2])
                    .detail();
        }
}

void round_sign(Drawing& d, const Moment& m) {
    d.polygon({{8, 22}, {m.width - 22, 8}, {m.width - 8, m.height - 20}, {22, m.height - 8}}, night, 8)
        .depth(8);
    d.part();
    // Frame 0 is round 1. This makes one digit only, so it holds for frames 0 to 8. The red one,
    // frame 5, is round 6.
    const char number = char('1' + m.frame);
    words(d, std::string("ROUND ") + number, {m.width / 2, m.height / 2}, 44, 7, m.frame == 5 ? red : lemon);
}

// Only the rim is drawn and the inside stays empty, so a filling can show through it.
void slot(Drawing& d, const Moment& m) {
    for (double y : {4.0, m.height - 4}) d.line_to({6, y}, {m.width - 6, y}, 3, honey).flat();
    for (double x : {5.0, m.width - 5}) d.line_to({x, 6}, {x, m.height - 6}, 4, honey).flat();
}

void hammer(Drawing& d, const Moment&) {
    // The upper end of the handle lies inside the head, which is drawn afterwards and hides it.
    d.line_to({8, 44}, {18, 18}, 3, tan);
    d.part();
    d.polygon({{8, 8}, {32, 14}, {29, 28}, {5, 22}}, steel, 2).depth(4);
}

void bell(Drawing& d, const Moment& m) {
    // A picture with a single frame is the bell at rest: no swing, and no lines of sound.
    const bool rings = m.frames > 1;
    const double swing = rings ? 8 * m.wave(2) : 0;
    // From here on coordinates count from the hook, so turning the place swings the bell about the
    // point it hangs from.
    const Placement hook = d.place.at({32, 8});
    d.place = hook.turned(swing);
    // The clapper shifts against the swing, by 3.2 at a swing of 8, and so lags behind the bell.
    // It is drawn first to let the body hide all but its lower part.
    d.circle({-swing * 0.4, 42}, 5, bark);
    d.part();
    d.blob({{-8, 4}, {-17, 22}, {-23, 40}, {0, 43}, {23, 40}, {17, 22}, {8, 4}, {0, 0}},
           m.says("hit") ? red : honey)
        .depth(7);
    d.part();
    if (!rings) return;
    // Back to the unturned hook, or the lines of sound would swing along with the bell.
    d.place = hook;
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{side * 23, 2}, {side * 27, 11}, {side * 26, 20}}), {1.6}, lemon).flat();
}

// Everything rushes past the fist.
void rush(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(-4, -4, m.width + 4, m.height + 4, sea).detail();
    for (int i = 0; i < 26; ++i) {
        // Multiples wrapped at the edges scatter the streaks, yet give the same places every time.
        // In a picture 200 wide, streak 3 stands at 471 - 400 = 71. Nothing here depends on the
        // frame.
        const double x = std::fmod(i * 157.0, m.width), y = std::fmod(i * 211.0, m.height),
                     tall = 90 + i % 5 * 34;
        // A streak that runs out at the bottom comes in again at the top, through the copy one
        // height above.
        for (double again : {-m.height, 0.0})
            d.line_to({x, y + again}, {x, y + tall + again}, 3 + i % 4 * 3, i % 3 ? sky : ice).detail();
    }
}

void burst(Drawing& d, const Moment& m) {
    d.outline = 0;
    const Point middle{m.width / 2, m.height / 2};
    for (int i = 0; i < 12; ++i) {
        const Point way = towards(i * 30 + m.progress * 40);
        // The inner end travels 40 and the outer only 6, so the rays shrink as they fly: 26 to 60
        // at the start, 46 to 63 halfway, and no length at all at 66.
        const double from = 26 + 40 * m.progress, to = from + 34 * (1 - m.progress);
        d.stroke({middle + way * from, middle + way * to}, {5 * (1 - m.progress) + 1, 1}, i % 2 ? lemon : sky)
            .detail();
    }
}

// Bombs. The fuse tells how long.
void bomb(Drawing& d, const Moment& m) {
    const bool flashes = m.says("flash") && m.frame % 2 == 0;
    // A landing starts at 0.72 of the height and 1.28 of the width, and eases back to 1 by the
    // end.
    const double squash = m.says("land") ? 1 - 0.28 * (1 - m.progress) : 1;
    // The origin is on the ground under the ball, so squashing lowers the top and leaves the
    // bottom where it was.
    d.place = d.place.at({24, 44}).scaled(2 - squash, squash);
    // Moves to the ball's centre, turns, and moves back, so that it rocks about its middle and not
    // about the ground.
    if (m.says("slide")) d.place = d.place.at({0, -17}).turned(14 * m.wave()).at({0, 17});
    d.circle({0, -17}, 16, flashes ? red : night).depth(6);
    d.ellipse({-6, -24}, 3, 4.6, lit(night, 0.6), 40).detail();
    d.part();
    d.box(-5, -37, 5, -31, slate, 1);
    d.stroke(curve({{0, -37}, {5, -42}, {10, -39}}), {1.4}, tan);
    d.circle({11, -38}, 3 + m.wave(2), orange).flat();
}

void poster(Drawing& d, const Moment& m) {
    const Shape& paper = d.box(6, 10, m.width - 6, m.height - 4, cream, 1).depth(5);
    // Twelve rays of 15 degrees at steps of 30 leave equally wide strips of bare paper between
    // them.
    for (int i = 0; i < 12; ++i)
        d.polygon(
             {{64, 78}, Point{64, 78} + towards(i * 30) * 130, Point{64, 78} + towards(i * 30 + 15) * 130},
             honey)
            .detail()
            .on(paper);
    d.part();
    for (double x : {12.0, m.width - 12}) d.circle({x, 15}, 3, red).flat();
}

void health(Drawing& d, const Moment& m) {
    // Progress counts what is lost: at 0 the bar is full, at 1 empty. With a height of 100, a
    // progress of 0.5 puts the level at 50, between 8 and 92.
    const double top = 8, bottom = m.height - 8, level = top + (bottom - top) * m.progress;
    d.box(6, 6, m.width - 6, m.height - 6, slate, 2).depth(4);
    // At full progress nothing is left to fill, and the test skips the empty box. Red starts at
    // 0.7, later than the worried face, which starts above 0.5.
    if (level < bottom) d.box(10, level, m.width - 10, bottom, m.progress < 0.7 ? leaf : red).detail();
    d.part();
    const Point middle{m.width / 2, m.height / 2 + 4};
    const bool worried = m.progress > 0.5;
    d.circle(middle, 25, skin).depth(3);
    for (const double side : {-1.0, 1.0})
        d.circle(middle + Point{side * 9, -4}, worried ? 5 : 3.6, ink).detail();
    // Since y grows downwards, a lip at 8 between corners at 15 is a frown, and one at 14 between
    // corners at 8 a smile.
    const double corners = worried ? 15 : 8, lip = worried ? 8 : 14;
    d.stroke(curve({middle + Point{-10, corners}, middle + Point{0, lip}, middle + Point{10, corners}}), {2},
             ink)
        .detail();
    d.part();
    d.blob({middle + Point{-27, -8}, middle + Point{-20, -28}, middle + Point{0, -34},
            middle + Point{20, -28}, middle + Point{27, -8}, middle + Point{0, -18}},
           red);
}

// The hammer, bell and bomb use fixed coordinates, so their sizes stand here and must change with
// them. The other painters read the width and height from the moment.
const Table<Motif> pictures{
    {"spr_arenaposter", poster},
    {"spr_arenahealth", health},
    {"spr_vstitle", versus},
    {"spr_vsflames", flames},
    {"spr_bossrounds", round_sign},
    {"spr_bosstimer_bar", slot},
    {"spr_bosstimer_hammer", hammer, 40, 48},
    {"spr_bosstimer_bell bosstimer_ringbell bosstimer_hitbell", bell, 64, 64},
    {"spr_superattack_bg", rush},
    {"spr_finishereffect", burst},
    {"spr_playerN_noisebomb playerN_noisebombland playerN_noisebombflash playerN_noisebombslide "
     "playerN_noisebombhitwall",
     bomb, 48, 48},
};

}  // namespace

}  // namespace art
