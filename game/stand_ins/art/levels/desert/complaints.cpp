#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What the things of the West have to say about who runs over them, and below them
namespace art {

namespace {

// Two letters of PIZZA are asleep until somebody comes home.
void asleep(Drawing& d, const Moment& m) {
    for (const double x : {62.0, 132.0})
        d.stroke(curve({{x - 20, 120}, {x, 134 + 3 * m.wave()}, {x + 20, 120}}), {5}, bark).detail();
    paint_snore(d, m, {150, 96}, 3, 24);
}

void awake(Drawing& d, const Moment& m, std::string_view words, Point bubble) {
    for (const double x : {480.0, 584.0}) {
        d.part();
        d.circle({x, 62}, 46, cream).depth(5);
        d.circle({x + 16 * m.wave(), 80}, 17, ink).detail();
        for (const double side : {-1.0, 0.0, 1.0})  // it hasn't slept enough
            d.line_to({x + side * 26, 24}, {x + side * 20, 42}, 1.6, red).detail();
    }
    d.part();
    paint_speech(d, words, bubble, 30, {424, 74});
}
void asks(Drawing& d, const Moment& m) { awake(d, m, "WHO WAS THAT?", {20, 26}); }
void answers(Drawing& d, const Moment& m) { awake(d, m, "LUNCH.", {190, 26}); }

void skull(Drawing& d, const Moment&) { paint_speech(d, "OW.", {6, 8}, 40, {60, 132}); }

// What a tuba says when somebody has run through it
void toot(Drawing& d, const Moment& m) {
    constexpr std::string_view word = "TOOOOOT!";
    d.outline = 4;
    double x = 20;
    for (std::size_t i = 0; i < word.size(); ++i) {
        d.part();
        const double high = 76 + 10 * double(i);
        x += paint_letter(d, word[i], {x, 118 - high / 2 + 16 * m.wave(1, double(i) / 8)}, high, high * 0.13,
                          honey) +
             24;
    }
}

const Table<Motif> pictures{{"desert_zasleep", asleep, 288, 160},
                            {"desert_zasks", asks, 640, 128},
                            {"desert_zanswers", answers, 640, 128},
                            {"desert_ow", skull, 160, 144},
                            {"desert_toot", toot, 1056, 240}};

}  // namespace

}  // namespace art
