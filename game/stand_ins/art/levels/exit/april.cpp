/*
 * Paints the pieces of a rainy town: windows, a lamp, snowman judges, furniture, flood water,
 * rainbow columns and four kinds of weather. Each function draws one picture whose size stands in
 * the table at the end, and its coordinates are chosen for that size. Where a picture has
 * variants, the frame of the Moment picks one; the clock's pendulum follows its wave instead.
 * Wallpaper, water, rainbow and fog run past their borders, so that copies can join.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// A town in April: what hangs at its houses, and all that falls on them
namespace art {

namespace {

constexpr Color awning_red = rgb(226, 84, 60), lamplight = rgb(255, 214, 120);
constexpr Color bands[] = {grape, sea, sky, leaf, lemon, orange, red};

void window(Drawing& d, const Moment& m) {
    // Frames 1 and 4 are unlit, and the rest have the light on. Frames 2, 3 and 5 add something to
    // the pane, so frame 0 is a plain lit window.
    const bool dark = m.frame == 1 || m.frame == 4;
    d.box(8, 8, 56, 72, cocoa, 3).depth(4);
    d.part();
    const Shape& pane = d.box(13, 13, 51, 66, dark ? night : lamplight, 2).flat();
    if (m.frame == 2) {  // somebody has drawn the curtains
        // The curtains cover 13 to 27 and 37 to 51, which leaves a gap of 10 in the middle.
        for (double x : {13.0, 37.0}) d.box(x, 13, x + 14, 60, awning_red, 3).detail();
    } else if (m.frame == 3) {  // a cat that has seen you
        d.ellipse({32, 62}, 13, 13, ink).detail().on(pane);
        d.circle({32, 44}, 8, ink).detail();
        for (double side : {-1.0, 1.0}) {
            d.polygon({{32 + side * 8, 42}, {32 + side * 7, 31}, {32 + side * 2, 38}}, ink).detail();
            d.circle({32 + side * 3.5, 44}, 1.8, mint).detail();
        }
    } else if (m.frame == 5) {
        // Even blobs are leaves at y = 58 and odd ones blossoms at 53, since i % 2 is taken before
        // the product.
        for (int i = 0; i < 5; ++i)
            d.circle({18.0 + i * 7, 58.0 - i % 2 * 5}, 5, i % 2 ? rose : leaf).detail();
    }
    // The bars come after the frame's extras, so that curtains, cat and flowers appear behind
    // them.
    d.line_to({32, 13}, {32, 66}, 1.6, cocoa).detail();
    d.line_to({13, 38}, {51, 38}, 1.6, cocoa).detail();
    d.part();
    d.box(4, 69, 60, 78, tan, 2).depth(2);
}

void street_lamp(Drawing& d, const Moment&) {
    // Two faint discs on top of each other: where the smaller one overlaps the larger, the glow is
    // stronger.
    for (double size : {44.0, 30.0}) d.circle({48, 46}, size, lamplight).detail().see_through(0.22).soft(5);
    d.line_to({48, 70}, {48, 190}, 4, ink);
    d.box(34, 182, 62, 191, ink, 2);
    d.part();
    d.polygon({{34, 68}, {28, 34}, {68, 34}, {62, 68}}, lamplight, 2).flat();
    d.polygon({{24, 34}, {48, 16}, {72, 34}}, ink, 2);
}

// Three of them sit below the ski jump. The last one has never been pleased.
void judge(Drawing& d, const Moment& m) {
    // From the bottom up, so that each smaller ball covers the top of the one below: the first
    // spans 104 to 176, the picture's full height, and the second 61 to 115. Only the first entry
    // names std::pair; the others take their type from it.
    for (const auto& [y, size] : {std::pair{140.0, 36.0}, {88.0, 27.0}, {48.0, 20.0}})
        d.circle({50, y}, size, cream).depth(size / 3);
    d.part();
    d.polygon({{54, 46}, {82, 51}, {54, 54}}, orange, 1);
    for (double x : {47.0, 58.0}) d.circle({x, 40}, 2.8, ink).detail();
    if (m.frame == 2)
        d.line_to({44, 62}, {58, 58}, 1.8, ink).detail();
    else
        d.stroke(curve({{44, 57}, {51, 63}, {60, 58}}), {1.8}, ink).detail();
    d.box(30, 24, 70, 31, ink, 1);
    d.box(37, 2, 63, 26, ink, 2);
    d.part();
    d.line_to({72, 88}, {98, 70}, 3, bark);
    d.line_to({98, 100}, {98, 60}, 2.4, bark);
    d.box(74, 14, 124, 64, lemon, 4).depth(3);
    // The single digit starts 10 further right than the two digits, to sit near the middle of the
    // board from 74 to 124.
    paint_text(d, m.frame == 2 ? "3" : "10", {m.frame == 2 ? 90.0 : 80.0, 24}, 28, ink);
}

void parlour(Drawing& d, const Moment& m) {
    const Color papers[] = {rgb(176, 120, 112), rgb(132, 148, 128), rgb(164, 132, 164), rgb(128, 136, 164)};
    // The remainder keeps the index within the four papers, so frame 5 gets the same one as frame
    // 1.
    const Color paper = papers[m.frame % 4];
    d.box(-4, -4, 68, 68, paper).detail();
    // Stripes and dots repeat every 32, half the picture's width and height, so the pattern
    // carries on from one tile to the next.
    for (double x : {0.0, 32.0}) d.box(x, -4, x + 14, 68, lit(paper, 0.12)).detail();
    for (double x : {23.0, 55.0})
        for (double y : {16.0, 48.0}) d.circle({x, y}, 3, shaded(paper, 0.12)).detail();
}

void sofa(Drawing& d, const Moment&) {
    for (double x : {22.0, 138.0}) d.line_to({x, 74}, {x, 86}, 4, bark);
    d.box(18, 10, 142, 64, moss, 18).depth(8);
    d.part();
    d.box(10, 44, 150, 78, lit(moss, 0.15), 10).depth(6);
    d.part();
    for (double x : {16.0, 144.0}) d.ellipse({x, 50}, 14, 20, moss);
    d.part();
    d.box(60, 26, 92, 54, awning_red, 6).depth(4);
}

void grandfather_clock(Drawing& d, const Moment& m) {
    d.box(12, 30, 60, 174, cocoa, 3).depth(6);
    d.polygon({{6, 34}, {36, 2}, {66, 34}}, cocoa, 2);
    d.part();
    d.circle({36, 46}, 17, cream).flat();
    d.line_to({36, 46}, {36, 34}, 1.8, ink).detail();
    d.line_to({36, 46}, {45, 50}, 1.8, ink).detail();
    d.part();
    d.box(22, 74, 50, 152, ink, 2).flat();
    // Only x swings: a wave of 1 puts the weight at 44 and one of -1 at 28, while its height stays
    // 136.
    const Point weight{36 + m.wave() * 8, 136};
    d.line_to({36, 76}, weight, 1.4, honey).detail();
    d.circle(weight, 7, honey).detail();
}

void flood(Drawing& d, const Moment& m) {
    d.box(-4, 8, 68, 68, sea).detail().see_through(0.55);
    // One ripple is 64 long and both starts and ends at y = 9, so the copies join. At frame 1 the
    // first runs from -48 to 16 and the second from 16 to 80, which covers the tile. Four frames
    // of 16 make one full ripple, so a fifth would look like the first.
    for (double shift : {-64.0, 0.0, 64.0})
        d.stroke(curve({{shift + m.frame * 16, 9},
                        {shift + 16 + m.frame * 16, 4},
                        {shift + 32 + m.frame * 16, 9},
                        {shift + 48 + m.frame * 16, 13},
                        {shift + 64 + m.frame * 16, 9}}),
                 {3}, ice)
            .detail();
}

// One column of the rainbow; its upper edge follows the slope that players run on.
void rainbow(Drawing& d, double rises) {
    constexpr double band = 16;
    // Each band is 16 high plus 1 that the next one paints over, which hides the seam between
    // them. The sides lie at -1 and 33 to overlap the neighboring columns. With rises = 16 the top
    // edge runs from 16 on the left to -0.5 on the right.
    for (int i = 0; i < 7; ++i)
        d.polygon({{-1, rises + i * band},
                   {33, i * band - rises / 32},
                   {33, (i + 1) * band + 1},
                   {-1, rises + (i + 1) * band + 1}},
                  bands[i])
            .detail();
}
void bands_flat(Drawing& d, const Moment&) { rainbow(d, 0); }
void bands_gentle(Drawing& d, const Moment&) { rainbow(d, 16); }
void bands_steep(Drawing& d, const Moment&) { rainbow(d, 32); }
void bands_wall(Drawing& d, const Moment&) {
    // The same seven bands side by side, each 18 wide in steps of 16, so that no gap shows.
    for (int i = 0; i < 7; ++i) d.box(i * 16.0 - 1, -1, i * 16.0 + 17, 33, bands[i]).detail();
}

void rain(Drawing& d, const Moment&) {
    for (int i = 0; i < 26; ++i) {
        // For scatter values from 0 to 1 the streak stays within 256: it starts at y = 226 at the
        // lowest and ends at 250. Every scatter call in these weather pictures has its own second
        // number, so that place and size don't follow one another.
        const Point at{scatter(i, 1) * 230 + 12, scatter(i, 2) * 220 + 6};
        d.line_to(at, at + Point{-7, 24}, 1.1, ice).detail().see_through(0.6);
    }
}
void hailstones(Drawing& d, const Moment&) {
    for (int i = 0; i < 18; ++i)
        d.circle({scatter(i, 3) * 240 + 8, scatter(i, 4) * 240 + 8}, 2.5 + 2 * scatter(i, 5), smoke).detail();
}
void flakes(Drawing& d, const Moment&) {
    for (int i = 0; i < 24; ++i)
        d.circle({scatter(i, 6) * 240 + 8, scatter(i, 7) * 240 + 8}, 2 + 2.5 * scatter(i, 8), cream)
            .detail()
            .see_through(0.85);
}
void fog_bank(Drawing& d, const Moment&) {
    for (int i = 0; i < 12; ++i)
        for (double shift : {-512.0, 0.0, 512.0})
            d.ellipse({shift + i * 43.0, 80 + 96 * scatter(i, 9)}, 70 + 40 * scatter(i, 10), 26, cream)
                .detail()
                .see_through(0.3)
                .soft(12);
}

// The heights of the sloping bands are seven bands of 16 plus the rise: 112, 128 and 144. Changing
// a rise means changing its height here too.
const Table<Motif> pictures{{"april_window", window, 64, 80},
                            {"april_streetlamp", street_lamp, 96, 192},
                            {"april_judge", judge, 128, 176},
                            {"april_parlour", parlour, 64, 64},
                            {"april_sofa", sofa, 160, 88},
                            {"april_grandclock", grandfather_clock, 72, 176},
                            {"april_flood", flood, 64, 64},
                            {"april_bands_flat", bands_flat, 32, 112},
                            {"april_bands_gentle", bands_gentle, 32, 128},
                            {"april_bands_steep", bands_steep, 32, 144},
                            {"april_bands_wall", bands_wall, 112, 32},
                            {"april_rain", rain, 256, 256},
                            {"april_hailstones", hailstones, 256, 256},
                            {"april_flakes", flakes, 256, 256},
                            {"april_fogbank", fog_bank, 512, 256}};

}  // namespace

}  // namespace art
