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

const Table<Motif> pictures{{"toypackage", package}};

}  // namespace

}  // namespace art
