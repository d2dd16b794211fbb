#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who keeps to himself in the haunted castle: a ghost with folded hands, a centipede that puts on its boots,
// a circus of rats
namespace art {

namespace {

using half::InRoom;

constexpr Color sheet = rgb(222, 226, 244), hide = rgb(126, 92, 168), boot = rgb(150, 84, 60),
                canvas_red = rgb(150, 52, 66), canvas_pale = rgb(206, 176, 152);

// His fingers lie between each other, and the way goes through all of them.
void folded_hands(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 7};
    const auto finger = [&](double from, double to, double top) {
        const bool right = from > 0;
        d.part();
        const Shape& whole = in.box(d, from, top, to, top + 2, sheet, 14).depth(6);
        for (const double knuckle : {0.34, 0.66}) {
            const double x = from + (to - from) * knuckle;
            for (int i = 0; i < 3; ++i)
                d.stroke(curve({in(x + i * 0.7, top + 0.3), in(x + 0.25 + i * 0.7, top + 1),
                                in(x + i * 0.7, top + 1.7)}),
                         {1.8}, shaded(sheet, 0.3))
                    .detail()
                    .on(whole);
        }
        const double tip = right ? from + 0.3 : to - 2.6;
        in.box(d, tip, top + 0.35, tip + 2.3, top + 1.4, rose, 9).flat().on(whole);
    };
    finger(-2, 45, 8), finger(22, 57, 11), finger(-2, 45, 14);
    d.part();
    in.box(d, 29.6, 13.8, 44, 16.2, honey, 12).depth(6);  // a ring, and for whom
    paint_centred(d, "NOW TIPTOE!", in(36.8, 14.35), 18, brick);
}

// The finger that jabs whoever runs, and how he likes that
void jab(Drawing& d, const Moment& m) {
    const double far = 17.0 * m.frame;
    d.part();
    const Shape& finger =
        d.stroke(curve({{30, 20}, {30 + far * 0.2, 70}, {30 + far * 0.9, 120 + far * 0.5}}), {27}, sheet)
            .depth(6);
    d.stroke({{30 + far * 0.8, 108 + far * 0.45}, {30 + far * 0.9, 120 + far * 0.5}}, {15}, rose).on(finger);
    if (m.frame > 1) paint_text(d, "HEE HEE!", {112 + 3.0 * m.frame, 84}, 44, cream);
}

void giggle(Drawing& d, const Moment& m) {
    const double shake = 3 * m.wave(2);
    paint_text(d, "HEE HEE HEE", {8 + shake, 14 - shake}, 24, cream);
}

// Once nobody tickles him any more
void relief(Drawing& d, const Moment& m) {
    if (m.frame) paint_speech(d, "PHEW.", {8, 14}, 24, {60, 6});
}

// The hundredth boot is on.
void ready(Drawing& d, const Moment& m) {
    if (m.frame) paint_speech(d, "READY! HELLO?", {8, 16}, 21, {300, 4});
}

// It has a hundred feet, and has just found the third boot. Its knees are to be jumped, its belly hangs down
// to the floor.
void centipede(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 1};
    const auto leg = [&](double from, double to, double top) {
        const double middle = (from + to) / 2;
        d.part();
        d.stroke({in(middle, 4), in(middle + 2.4, 9), in(middle, top + 0.5)}, {11, 9, 10},
                 shaded(hide, 0.25));
        d.part();
        in.box(d, from, top, to, 16, boot, 7).depth(6);
        in.box(d, from, 15.3, to, 16, bark, 3).detail();
        for (double y = top + 0.5; y < 15; y += 0.8)
            d.line_to(in(middle - 0.6, y), in(middle + 0.6, y + 0.3), 2, cream).detail();
    };
    for (double x = 4; x < 146; x += 7) {
        d.part();
        d.circle(in(x, 2.6), 3.4 * half::cell, std::fmod(x, 2) > 0 ? hide : lit(hide, 0.16)).depth(9);
    }
    // Still to be tied
    for (const double x : {8.0, 15.0, 33.0, 50.0, 66.0, 84.0, 90.0, 110.0, 135.0}) {
        d.part();
        d.stroke(in({{x, 4}, {x + 1.2, 6.4}, {x, 8}}), {7, 6, 6}, shaded(hide, 0.25));
        d.part();
        in.box(d, x - 1.2, 7.6, x + 1, 9.4, boot, 5).depth(5);
        in.box(d, x - 2.2, 8.6, x + 1, 9.4, boot, 5).depth(4);
        d.stroke(curve({in(x - 0.4, 8), in(x + 1.4, 8.6), in(x + 0.8, 10.4)}), {1.6}, cream).detail();
    }
    leg(26, 28, 14), leg(56, 62, 13), leg(104, 106, 14), leg(114, 120, 13);
    for (const double x : {40.0, 72.0, 126.0}) {
        d.part();
        const Shape& belly = in.box(d, x, 1, x + 7, 15, lit(hide, 0.1), 16).depth(10);
        for (double y = 3; y < 15; y += 2.4)
            d.stroke(curve({in(x, y), in(x + 3.5, y + 0.7), in(x + 7, y)}), {3}, shaded(hide, 0.3))
                .detail()
                .on(belly);
    }
    d.part();
    d.circle(in(143, 5), 4.4 * half::cell, lit(hide, 0.2)).depth(10);
    for (const double x : {141.4, 144.4}) {
        d.part();
        d.circle(in(x, 4.4), 15, cream).flat();
        d.circle(in(x - 0.2, 4.8), 6, ink).detail();
    }
    paint_bend(d, in(142.6, 7), 18, -4, 4);
    for (const double x : {22.6, 96.0})
        paint_speech(d, x < 50 ? "WAIT!" : "MY LACES!", in(x, 5.4), 22, in(x + 4, 4));
}

// All eyes on you. There is a cross on the floor of each ring, and a bat above it.
void circus(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 4};
    for (int i = 0; i < 12; ++i) {
        const double above = -2 + i * 4.2, below = -20 + i * 7.4;
        d.polygon(in({{above, 4}, {above + 4.2, 4}, {below + 7.4, 31}, {below, 31}}),
                  i % 2 ? canvas_red : canvas_pale)
            .detail();
    }
    for (const auto& [x, top, floor] : {std::tuple{14.0, 4.0, 12.0}, {32.4, 13.0, 21.0}, {9.0, 22.0, 30.0}}) {
        d.polygon(in({{x - 0.6, top}, {x + 0.6, top}, {x + 3.4, floor}, {x - 3.4, floor}}), lemon)
            .detail()
            .see_through(0.45);
        for (int i = 0; i < 15; ++i) {  // the crowd, and how it looks
            const double at_x = 3 + i * 2.9, y = floor - 1.2 + 0.16 * m.wave(1, i * 0.31);
            if (std::abs(at_x - x) < 4) continue;
            const Color fur = mix(canvas_red, ink, 0.45);
            for (const double side : {-0.6, 0.6}) d.circle(in(at_x + side, y - 0.9), 7, fur).detail();
            d.ellipse(in(at_x, y), 15, 14, fur).detail();
            const double look = at_x < x ? 0.12 : -0.12;
            for (const double side : {-0.35, 0.35}) {
                d.circle(in(at_x + side, y - 0.1), 4.4, cream).detail();
                d.circle(in(at_x + side + look, y - 0.1), 2, ink).detail();
            }
        }
        d.part();
        d.line_to(in(x - 1.3, floor - 0.9), in(x + 1.3, floor - 0.15), 2.6, red);
        d.line_to(in(x + 1.3, floor - 0.9), in(x - 1.3, floor - 0.15), 2.6, red);
    }
    d.part();
    d.box(in(15.4, 0).x, in(0, 4.2).y, in(22.4, 0).x, in(0, 8).y, brick, 8).depth(5);
    paint_centred(d, "DON'T", in(18.9, 4.7), 20, honey);
    paint_centred(d, "MOVE!", in(18.9, 6.2), 20, honey);
}

// What hangs over the stage, and says what ends every number
void pelmet(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height - 14, shaded(hide, 0.4), 6).depth(6);
    for (double x = 8; x < m.width; x += 16) {
        d.part();
        d.circle({x, m.height - 14}, 9, honey).depth(3);
    }
    d.part();
    paint_centred(d, "TAKE", {m.width / 2, 14}, 32, honey);
    paint_centred(d, "A BOW!", {m.width / 2, 58}, 40, honey);
}

void curtain(Drawing& d, const Moment& m) {
    for (double x = 0; x < m.width; x += 32) {
        d.part();
        d.box(x, 0, x + 32, m.height, std::fmod(x, 64) > 0 ? hide : shaded(hide, 0.2), 8).depth(8);
    }
}

// From all of them, once somebody has taken his bow
void applause(Drawing& d, const Moment& m) {
    if (m.frame) paint_centred(d, "BRAVO!", {m.width / 2 + 2.0 * m.frame, 8}, 48, honey);
}

const Table<Motif> pictures{{"chateau_foldedhands", folded_hands},
                            {"chateau_giggle", giggle},
                            {"chateau_jab", jab},
                            {"chateau_phew", relief},
                            {"chateau_bootson", ready},
                            {"chateau_centipede", centipede},
                            {"chateau_circus", circus},
                            {"chateau_pelmet", pelmet},
                            {"chateau_curtain", curtain},
                            {"chateau_bravo", applause}};

}  // namespace

}  // namespace art
