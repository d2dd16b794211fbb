/*
 * Draws a shell game with three bells and a goose behind them, the box the bells come in, two
 * honking geese, an advent calendar seen from behind, its numbered doors, and a chimney with
 * somebody's legs in it. Most of it is a plain sequence of shapes from back to front. The bells
 * are different: where they and the goose stand is worked out from m.beat alone, by replaying the
 * swaps so far at each call, so any moment can be drawn without the one before it.
 */
#include <algorithm>
#include <array>
#include <string>
#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Presents for who keeps an eye on them
namespace art {

namespace {

constexpr Color gold = rgb(236, 186, 76), ribbon = rgb(206, 62, 74), beak = rgb(240, 146, 52);

// All offsets are from the eye and grow with size. The beak goes first because its two inner
// corners lie inside the head's circle of 17, which then hides them.
void goose_head(Drawing& d, Point eye, double size) {  // it looks to the left
    d.part();
    d.polygon({eye + Point{-12, -4} * size, eye + Point{-40, 8} * size, eye + Point{-10, 12} * size}, beak, 2)
        .depth(3);
    d.part();
    d.circle(eye + Point{2, 4} * size, 17 * size, cream).depth(4);
    d.circle(eye, 4 * size, ink).detail();
}

// One present falls below the left bell. Then they change places three times.
void bells(Drawing& d, const Moment& m) {
    using half::at;
    // These are places from left to right, not bells. The present lies under bell 0, which goes
    // from place 0 to 2, is left out of the second swap, and ends at place 1, in the middle. Other
    // pairs or another order would change where it ends.
    constexpr std::array<std::array<int, 2>, 3> swaps{{{0, 2}, {0, 1}, {1, 2}}};
    // The places are at x = 6, 15 and 24. The first 0.22 of the beat shows the present, then the
    // swaps begin at 0.22, 0.42 and 0.62.
    constexpr double first = 6, apart = 9, shown = 0.22, each = 0.2;

    // The goose behind them has a hat, and wings to shuffle with. It goes to whichever two change places, and
    // back.
    double stands = 0;
    // The fourth round takes the goose back to 0 and must not look into swaps, which has three
    // entries.
    for (int i = 0; i < 4; ++i) {
        const double goes_to = i < 3 ? (swaps[i][0] + swaps[i][1]) / 2.0 * apart : 0;
        // The factor is 0 before a round begins and 1 once it is over, so finished rounds leave
        // the goose at their goal and later ones change nothing. At a beat of 0.46 the first has
        // put it at 9, the second is half done on the way to 4.5, and it stands at 6.75. It needs
        // 0.08 for this, half as long as the bells.
        stands += (goes_to - stands) * std::clamp((m.beat - shown - i * each) / (each * 0.4), 0.0, 1.0);
    }
    const auto goose = [&](double x, double y) { return at(first + stands + x, y); };
    d.part();
    d.blob({goose(-4, 11), goose(-3.6, 6), goose(-2, 4.6), goose(-1.8, 2.9), goose(0, 2.9), goose(0, 5),
            goose(2, 7), goose(2, 11)},
           cream)
        .depth(9);
    goose_head(d, goose(-1.4, 2.7 + 0.15 * m.wave(2)), 1);
    d.part();
    d.polygon({goose(-2.2, 2), goose(0.4, 2), goose(1.4, 0.7)}, ribbon, 3).depth(3);

    std::array<double, 3> x{first, first + apart, first + 2 * apart}, y{0, 0, 0};
    for (int i = 0; i < 3; ++i) {
        // A swap takes 0.8 of its share of the beat, 0.16 out of 0.2, and the bells rest for what
        // is left.
        const double way = std::clamp((m.beat - shown - i * each) / (each * 0.8), 0.0, 1.0);
        const auto [a, b] = swaps[i];
        int from = -1, to = -1;  // which bells stand there now
        for (int bell = 0; bell < 3; ++bell) {
            // Comparing doubles with == works here because the places are whole numbers and a
            // finished swap exchanges them unchanged. Adding up eased steps instead could miss by
            // a rounding error, and the bell would not be found.
            if (x[bell] == first + a * apart) from = bell;
            if (x[bell] == first + b * apart) to = bell;
        }
        // The swaps follow one another, so if this one has not begun, neither have those after it.
        if (way <= 0 || from < 0 || to < 0) break;
        const double step = (b - a) * apart;
        if (way >= 1) {
            std::swap(x[from], x[to]);
            continue;
        }
        // Slow at both ends: 0 at the start, 0.5 halfway, 1 at the end. In the first swap the step
        // is 18, so halfway both bells are at x = 15, and the one going right is 2.2 higher.
        const double eased = (1 - std::cos(way * pi)) / 2;
        x[from] += step * eased;
        x[to] -= step * eased;
        y[from] = -2.2 * std::sin(way * pi);
        break;
    }
    const double lifted = m.beat < shown ? std::sin(m.beat / shown * pi) : 0;
    if (lifted > 0) {
        // Starts 7 units up and lands when 7/18 of the showing is over, at a beat of about 0.086.
        // The bell is then lifted by about 3.2 of its 3.4 units, so the present, whose top is at
        // 8.6, lies clear below its rim.
        const double falls = std::min(0.0, -7 + m.beat / shown * 18);
        d.part();
        d.box(at(first - 1.2, 0).x, at(0, 8.6 + falls).y, at(first + 1.2, 0).x, at(0, 11 + falls).y, sea, 3)
            .depth(5);
        d.line_to(at(first, 8.8 + falls), at(first, 10.8 + falls), 5, lemon).detail();
    }
    for (int bell = 0; bell < 3; ++bell) {
        // The lift is over when the first swap begins, so the two heights are not added at the
        // same time.
        const double up = y[bell] - (bell == 0 ? lifted * 3.4 : 0);
        const auto in = [&](double dx, double dy) { return at(x[bell] + dx, dy + up); };
        d.part();
        d.circle(in(0, 4.3), 9, gold).depth(3);
        d.part();
        const Shape& body = d.blob({in(-3.8, 11), in(-3, 9.4), in(-2.4, 6), in(-1, 4.8), in(1, 4.8),
                                    in(2.4, 6), in(3, 9.4), in(3.8, 11)},
                                   gold)
                                .depth(12);
        d.line_to(in(-3.6, 9.4), in(3.6, 9.4), 7, ribbon).detail().on(body);
        d.line_to(in(-1.5, 6.2), in(-1.9, 8.4), 5, lit(gold, 0.6)).detail().on(body);
        d.part();
        // Passes through the middle twice, so one polygon makes both halves of the bow.
        d.polygon({in(0, 9.4), in(-1.4, 8.6), in(-1.4, 10.2), in(0, 9.4), in(1.4, 8.6), in(1.4, 10.2)},
                  ribbon, 2)
            .depth(3);
    }
}

void geese(Drawing& d, const Moment&) {
    d.box(0, 0, 256, 192, shaded(grape, 0.5), 0).detail();
    for (const double x : {104.0, 176.0}) {
        d.part();
        d.blob({{x - 26, 190},
                {x - 20, 140},
                {x - 8, 122},
                {x - 8, 92},
                {x + 14, 92},
                {x + 16, 128},
                {x + 44, 150},
                {x + 48, 190}},
               cream)
            .depth(9);
        goose_head(d, {x, 88}, 1);
    }
    paint_text(d, "HONK!", {80, 24}, 34, lemon);
}

void bell_box(Drawing& d, const Moment&) {
    const Shape& box = d.box(0, 0, 256, 192, ribbon, 3).depth(10);
    // Three rows of four: i % 4 is the column, and i / 4, a whole-number division, is the row.
    for (int i = 0; i < 12; ++i)
        d.circle({24.0 + i % 4 * 70, 84.0 + i / 4 * 40}, 7, lit(ribbon, 0.4)).detail().on(box);
    d.box(112, 0, 144, 192, gold, 0).detail().on(box);
    d.part();
    d.box(0, 0, 256, 40, shaded(ribbon, 0.15), 3).depth(6);
    d.box(112, 0, 144, 40, gold, 0).detail();
}

constexpr Color card = rgb(58, 118, 96), chocolate = rgb(112, 66, 46);

// All 24 of its doors, from behind: a mould each, a bite, and crumbs. In some he is still at it.
void advent(Drawing& d, const Moment&) {
    constexpr half::InRoom in{1, 2};
    d.part();
    in.box(d, 6, 2, 36, 28, card, 0).detail();
    for (int column = 0; column < 6; ++column)
        for (int level = 0; level < 4; ++level) {
            // Odd columns sit 3 units higher, half the distance between two doors. The highest
            // floor is 28 - 18 - 3 = 7, and its door begins at 2.3, still inside the card that
            // starts at 2.
            const double x = 6 + column * 5, floor = 28 - level * 6 - column % 2 * 3;
            const int which = column * 4 + level;
            d.part();
            const Shape& hole = in.box(d, x + 0.3, floor - 4.7, x + 4.7, floor, shaded(card, 0.5), 3).flat();
            // Every third door, and 16 besides, which makes nine mice. which % 4 then picks the
            // words: 5 says BURP! and 11 says DIET!
            if (which % 3 == 2 || which == 16) {  // a mouse, as round as a ball
                d.part();
                for (const double ear : {1.6, 3.4}) d.circle(in(x + ear, floor - 3.2), 8, rose).depth(2);
                d.part();
                d.circle(in(x + 2.5, floor - 1.6), 25, smoke).depth(6);
                for (const double eye : {2.0, 3.0}) d.circle(in(x + eye, floor - 2.3), 2.6, ink).detail();
                d.circle(in(x + 2.5, floor - 1.7), 3, rose).detail();
                d.ellipse(in(x + 2.5, floor - 0.9), 7, 4, chocolate).detail();
                const char* says = std::array{"", "BURP!", "HIC!", "DIET!"}[which % 4];
                paint_centred(d, says, in(x + 2.5, floor - 4.4), 13, cream);
                continue;
            }
            d.box(in(x + 1, 0).x, in(0, floor - 3.8).y, in(x + 4, 0).x, in(0, floor - 0.8).y, chocolate, 4)
                .detail();
            // The bites are discs in the colour of the hole, laid over the chocolate's upper edge.
            // If one of the two colours changes, the other has to follow.
            for (int bite = 0; bite < 4; ++bite)
                d.circle(in(x + 1.6 + bite * 0.8, floor - 3.6 + scatter(which, bite) * 1.2), 11,
                         shaded(card, 0.5))
                    .detail()
                    .on(hole);
            for (int crumb = 0; crumb < 4; ++crumb)
                d.circle(in(x + 0.8 + crumb * 1.1, floor - 0.3), 2, chocolate).detail();
        }
    d.part();  // the sheet that says which day it is
    in.box(d, 1.3, 19, 5.7, 24.4, cream, 3).depth(3);
    in.box(d, 1.3, 19, 5.7, 20.6, ribbon, 3).detail();
    paint_centred(d, "TODAY", in(3.5, 19.4), 11, cream);
    paint_centred(d, "17", in(3.5, 21.3), 34, ink);
}

void hatch(Drawing& d, const Moment& m) {
    constexpr std::array<Color, 4> papers{rgb(196, 74, 74), rgb(72, 142, 112), rgb(222, 170, 84),
                                          rgb(92, 120, 176)};
    // Stepping by 7 through four papers gives 0, 3, 2, 1 and then 0 again, so doors with
    // neighbouring numbers differ in colour.
    const Color paper = papers[m.frame * 7 % 4];
    const Shape& door = d.box(5, 5, 155, 157, paper, 6).depth(6);
    d.box(16, 16, 144, 146, lit(paper, 0.2), 4).detail().on(door);
    d.circle({136, 88}, 7, gold).flat();
    paint_centred(d, std::to_string(m.frame + 1), {80, 46}, 64, cream);
}

constexpr Color soot = rgb(84, 52, 62), coat = rgb(200, 58, 66);

// Somebody got stuck in its top. The chalk on its bricks is his, too.
void flue(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{10, 3};
    const Shape& back = in.box(d, 10, 3, 22, 34, soot, 0).detail();
    for (int row = 0; row < 31; ++row)
        for (int brick = 0; brick < 5; ++brick) {
            // Odd rows start half a brick further left, at 8.5. They need the fifth brick, as four
            // would end at 20.5 and the wall goes on to 22. What sticks out at the sides is left
            // to on(back).
            const double x = 10 + brick * 3 - row % 2 * 1.5;
            in.box(d, x + 0.1, row + 3.1, x + 2.9, row + 3.9, lit(soot, 0.05 + 0.12 * scatter(row, brick)), 2)
                .detail()
                .on(back);
        }
    for (const double side : {-1.0, 1.0}) {  // his legs, and how he kicks
        // The kick moves the foot, cuff and boot while the hip stays. The two legs get different
        // shifts, so they do not swing alike.
        const double kick = 0.7 * m.wave(1, side / 4), x = 15.4 + side * 1.7;
        d.part();
        d.stroke({in(x, 4), in(x + side * 0.5, 7), in(x + side * 0.4 + kick, 10)}, {24, 20, 15}, coat)
            .depth(8);
        d.part();
        in.box(d, x + side * 0.4 + kick - 1.2, 9.4, x + side * 0.4 + kick + 1.2, 10.4, cream, 7).depth(3);
        d.part();
        d.blob(in({{x + side * 0.4 + kick - 1, 10.3},
                   {x + side * 0.4 + kick + 1, 10.3},
                   {x + side * 0.4 + kick + 1.1, 11.6},
                   {x + side * 0.4 + kick + 2.4, 12.4},
                   {x + side * 0.4 + kick + 2.2, 13.2},
                   {x + side * 0.4 + kick - 1, 13.2}}),
               ink)
            .depth(4);
    }
    d.part();
    // Drawn after the legs to hide their upper ends.
    d.blob(in({{10.6, 3}, {21, 3}, {20.2, 5.6}, {17.4, 7}, {15.6, 6.2}, {13.6, 7}, {11.2, 5.6}}), coat)
        .depth(10);
    d.part();
    in.box(d, 10.4, 3, 21.2, 3.9, ink, 2).flat();
    in.box(d, 14.6, 2.9, 16.8, 4.3, gold, 3).flat();

    paint_centred(d, "FLAP LATE", in(17.6, 22.4), 13, cream);
    // The first is 1.7 units long and each one after it 0.13 less, so the tenth is about 0.53.
    // Their lower ends share one line.
    for (int i = 0; i < 10; ++i)  // ten strokes, each shorter than the one before
        d.line_to(in(14.6 + i * 0.65, 25.6), in(14.6 + i * 0.65, 23.9 + i * 0.13), 2.4, cream).detail();

    // The first tuple settles the types for all three. Written as 13 without the point, it would
    // make x a whole number, and 19.6 would be cut to 19. Each present stands on the floor at 34,
    // whatever its size.
    for (const auto& [x, size, paper] : {std::tuple{13.0, 2.6, sea}, {19.6, 2.2, moss}, {17.6, 1.6, rose}}) {
        d.part();
        in.box(d, x - size / 2, 34 - size, x + size / 2, 34, paper, 3).depth(5);
        in.box(d, x - 0.2, 34 - size, x + 0.2, 34, lemon, 0).detail();
        d.polygon(in({{x, 34 - size},
                      {x - 0.9, 33.2 - size},
                      {x - 0.9, 34.2 - size},
                      {x, 34 - size},
                      {x + 0.9, 33.2 - size},
                      {x + 0.9, 34.2 - size}}),
                  lemon, 2)
            .flat();
    }
}

const Table<Motif> pictures{
    {"strongcold_flue", flue},   {"strongcold_advent", advent}, {"strongcold_hatch", hatch},

    {"strongcold_bells", bells}, {"strongcold_geese", geese},   {"strongcold_bellbox", bell_box}};

}  // namespace

}  // namespace art
