/*
 * Draws an espresso machine and a cup that share one frame, and two animated extras, a burst of
 * steam and a drinker who slides in. Machine and cup use the same corner, bar, and the same
 * picture size, so their coordinates fit together if one is laid over the other. They move in a
 * loop, through wave and beat, while hiss and drinker run once along progress. The table at the
 * end gives each function its name and size.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// An espresso machine, its cup, and who has been waiting for that
namespace art {

namespace {

constexpr Color enamel = rgb(206, 74, 62), chrome = rgb(206, 214, 226), coffee = rgb(112, 68, 48),
                crema = rgb(222, 170, 110), china = rgb(250, 244, 232);

// Whoever climbs into the right pipe is pressed through tin.
constexpr half::InRoom bar{2, 3};

void machine(Drawing& d, const Moment& m) {
    d.outline = 4;
    bar.box(d, 42, 5, 62.6, 22, chrome, 12).depth(16);
    bar.box(d, 43, 6.4, 62, 10, enamel, 8).flat();
    paint_text(d, "DOPPIO", bar(44.6, 7.1), 34, cream);
    // Three dials whose needles rest at 140, 200 and 260 degrees and swing up to 30 either way.
    // The offset of 0.3 for each dial keeps them out of step, and a needle of 20 stays inside its
    // radius of 26.
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.circle(bar(48 + i * 5, 13), 26, cream).depth(5);
        d.line_to(bar(48 + i * 5, 13),
                  bar(48 + i * 5, 13) + towards(140 + 60 * i + m.wave(2, i * 0.3) * 30) * 20, 3, red)
            .detail();
    }
    d.part();
    constexpr struct {
        std::string_view words;
        double x;
    } pipes[] = {{"DECAF", 47}, {"DOPPIO", 54}, {"TEA", 61}};
    for (const auto& [words, x] : pipes) paint_centred(d, words, bar(x, 17.4), 14, brick);
    for (int i = 0; i < 4; ++i) {
        // Four puffs, a quarter of the way apart, each starting again when it is up. At beat 0.5
        // they have risen 0.5, 0.75, 0 and 0.25, with radii 9, 7, 13 and 11. A whole beat brings
        // each back to where it was, so the loop has no jump.
        const double risen = std::fmod(m.beat + i * 0.25, 1.0);
        d.circle(bar(47 + i * 4, 4.6 - risen * 1.2), 13 - 8 * risen, smoke).see_through(0.6).detail();
    }
}

void cup(Drawing& d, const Moment& m) {
    d.outline = 4;
    d.stroke(curve({bar(4, 9.4), bar(3.2, 11), bar(3.6, 15), bar(6, 16)}), {12}, china).depth(6);
    d.part();
    const Shape& side = d.polygon(bar({{3, 7}, {27, 7}, {25, 22}, {5, 22}}), china, 8).depth(16);
    // The cup narrows from 3..27 at the top to 5..25 at the bottom, but this box keeps its full
    // width. Being on side is what holds the coffee within the walls.
    bar.box(d, 3, 9, 27, 21.4, coffee, 0).detail().on(side);
    for (int i = 0; i < 10; ++i)
        d.ellipse(bar(4.6 + i * 2.3, 9 + m.wave(1, i * 0.17) * 0.2), 22, 12, crema).detail().on(side);
    d.part();
    for (const double x : {11.0, 18.0}) {
        d.circle(bar(x, 13), 20, china);
        // The shift lies between 0.1 and 0.7 for a wave within one, so the pupils keep looking
        // right, to where the machine stands in the shared frame.
        d.circle(bar(x + 0.4 + m.wave() * 0.3, 13.2), 8, ink).detail();
    }
    d.blob({bar(12, 16), bar(17, 16), bar(14.5, 18)}, crema).flat();
}

// What a machine thinks of whoever wants anything else
void hiss(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    // At progress 0 all puffs sit at y = 140, and each climbs by its own share of 90. Place and
    // size depend on i alone, so a puff doesn't flicker between frames.
    for (int i = 0; i < 7; ++i)
        d.circle({194 + 60 * scatter(i), 140 - 90 * m.progress * scatter(i, 1)}, 10 + 16 * scatter(i, 2),
                 smoke)
            .detail()
            .see_through(0.7);
    d.part();
    paint_speech(d, "PFFFT!", {4, 10}, 36, {190, 110});
}

// Who has been waiting for it, and finds somebody on his foam
void drinker(Drawing& d, const Moment& m) {
    // He comes from the left: 260 away at progress 0, 130 at 0.5, and in place at 1. His moustache
    // reaches furthest right, to 228, so at the start even that is at -32, outside the picture.
    const double away = 260 * (1 - m.progress);
    const auto in = [&](double x, double y) { return Point{x - away, y}; };
    d.blob({in(-60, 230), in(-50, 40), in(60, -10), in(170, 50), in(190, 130), in(150, 240)}, skin).depth(16);
    d.part();
    for (const double x : {86.0, 140.0}) {
        d.circle(in(x, 84), 19, cream).flat();
        d.circle(in(x + 6, 90), 9, ink).detail();
        d.line_to(in(x - 20, 54), in(x + 16, 60), 6, bark).flat();
    }
    d.part();
    d.ellipse(in(178, 120), 30, 24, rose).depth(7);
    d.part();
    d.blob({in(90, 164), in(150, 140), in(214, 158), in(228, 180), in(160, 172), in(96, 186)}, bark).depth(5);
    d.circle(in(176, 192), 12, brick).flat();
    // The speech isn't shifted with him. Its tail points to where his mouth will be at the end, so
    // it waits until he is less than 78 away.
    if (m.progress > 0.7) paint_speech(d, "MY COFFEE!", {220, 10}, 26, {206, 160});
}

const Table<Motif> pictures{{"plaza_espressomachine", machine, 976, 304},
                            {"plaza_espressocup", cup, 976, 304},
                            {"plaza_drinker", drinker, 480, 240},
                            {"plaza_hiss", hiss, 288, 160}};

}  // namespace

}  // namespace art
