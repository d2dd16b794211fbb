#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// All that belongs to the hero is packed. Only he himself is missing.
namespace art {

namespace {

using half::InRoom;

constexpr Color card = rgb(250, 176, 84), window = rgb(176, 214, 222);

void package(Drawing& d, const Moment&) {
    constexpr InRoom in{21, 2};
    const Shape& back =
        d.polygon(in({{22, 3}, {72, 3}, {72, 14}, {50, 14}, {40, 19}, {22, 19}}), card, 1).flat();
    for (int i = 0; i < 18; ++i)  // rays around the place that is his
        d.polygon(
             {in(62, 9.6), in(62, 9.6) + towards(i * 20) * 560, in(62, 9.6) + towards(i * 20 + 10) * 560},
             lit(card, 0.32))
            .detail()
            .on(back);
    d.part();
    in.box(d, 27, 6.6, 47, 16, window, 10).flat();
    const auto tied = [&](double x, double y) {  // with wire, for ever
        d.line_to(in(x - 0.6, y - 0.4), in(x + 0.6, y + 0.4), 2.4, smoke).detail();
        d.line_to(in(x - 0.6, y + 0.4), in(x + 0.6, y - 0.4), 2.4, smoke).detail();
    };
    d.part();  // a cap, a cape and a second nose
    d.blob(in({{29, 11}, {29.6, 8.6}, {32, 8}, {34, 9.4}, {34, 11}}), red).depth(6);
    d.line_to(in(31, 11), in(35.4, 11), 5, grape);
    d.part();
    d.polygon(in({{37, 8}, {39, 8}, {41, 14}, {35.4, 14}}), teal, 4).depth(7);
    d.part();
    d.circle(in(44, 11), 20, mix(skin, rose, 0.4)).depth(6);
    tied(31.6, 10), tied(38, 9.4), tied(44, 11);
    d.part();
    in.box(d, 26.6, 3.8, 58, 6, red, 4).flat();
    paint_text(d, "THE HERO! NOW WITH LEGS", in(27.4, 4.2), 24, lemon);

    d.part();  // where he goes
    for (int i = 0; i < 22; ++i) {
        const double turn = i * 360 / 22.0;
        const Point dash = in(62, 9.8) + Point{towards(turn).x * 52, towards(turn).y * 62};
        d.circle(dash, 4, brick).detail();
    }
    paint_text(d, "YOU", in(60.3, 4), 24, brick);

    d.part();
    in.box(d, 48, 11, 54, 11.5, smoke, 3).depth(3);

    d.part();  // the flap, and a box of batteries
    in.box(d, 22, 3, 25, 18, shaded(card, 0.12), 2).depth(8);
    for (double y = 5; y < 17; y += 3)
        d.polygon(in({{22.2, y + 1.6}, {24.8, y}, {24.8, y + 1}, {22.2, y + 2.6}}), red).detail();
    d.part();
    in.box(d, 34, 17, 36, 19, night, 3).depth(4);
    in.box(d, 34, 17, 36, 17.6, honey, 2).detail();
}

// What the makers do when nobody looks
void alley(Drawing& d, const Moment&) {
    constexpr InRoom in{2, 2};
    constexpr Color wood = rgb(232, 178, 112);
    d.part();
    const Shape& lane = d.polygon(in({{2, 10},
                                      {16, 10},
                                      {30, 17},
                                      {34, 17},
                                      {48, 24},
                                      {80, 24},
                                      {80, 25.4},
                                      {47.6, 25.4},
                                      {33.6, 18.4},
                                      {29.6, 18.4},
                                      {15.6, 11.4},
                                      {2, 11.4}}),
                                  wood, 1)
                            .depth(5);
    for (double x = 4; x < 80; x += 3.4)
        d.line_to(in(x, 9), in(x + 0.4, 26), 1, shaded(wood, 0.2)).detail().on(lane);
    for (int i = 0; i < 4; ++i)  // to aim by
        d.polygon(in({{50 + i * 3.0, 24.3}, {51.6 + i * 3.0, 24.7}, {50 + i * 3.0, 25.1}}), red).detail();
    d.part();
    in.box(d, 36, 4, 62, 11, night, 8).depth(7);
    in.box(d, 36.8, 4.8, 61.2, 10.2, shaded(night, 0.3), 5).detail();
    paint_text(d, "TODAY'S BALL:", in(38, 5.2), 32, honey);
    paint_text(d, "YOU", in(44.6, 7.4), 42, rose);
    for (const double x : {40.0, 58.0}) d.line_to(in(x, 2), in(x, 4), 4, steel).flat();
}

// For all of those curls. One jumps from bristle to bristle.
void hairbrush(Drawing& d, const Moment&) {
    constexpr InRoom in{14, 17};
    constexpr Color handle = rgb(214, 120, 150), pale = rgb(150, 140, 166);
    for (const double x : {20, 25, 33, 41, 45, 51, 59, 64, 71, 75, 83}) {
        d.part();
        d.line_to(in(x + 0.5, 18.6), in(x + 0.5, 29), 5, pale).flat();
        d.circle(in(x + 0.5, 18.5), 9, smoke).depth(3);
    }
    for (int i = 0; i < 8; ++i) {  // what it has pulled out
        std::vector<Point> curl;
        for (int k = 0; k <= 30; ++k)
            curl.push_back(in(18 + i * 8.2, 23.6 + 3 * scatter(i)) + Point{k * 5.0, 0} +
                           towards(k * 36) * 21);
        d.part();
        d.stroke(curl, {3}, mix(red, pale, 0.35)).flat();
    }
    d.part();
    d.polygon(in({{16, 28}, {88, 28}, {90, 30}, {16, 30}}), handle, 8).depth(8);
}

const Table<Motif> pictures{{"toypackage", package}, {"toyalley", alley}, {"toyhairbrush", hairbrush}};

}  // namespace

}  // namespace art
