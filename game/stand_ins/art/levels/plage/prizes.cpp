/*
 * Draws a few pictures from code, and a table at the end pairs their names with the functions that
 * paint them. Each function adds shapes to the Drawing it is given, with those behind added first,
 * and takes movement and wording from the Moment. The bed and the turtle are laid out in cells of
 * their room through InRoom, while the teeth and the speech go by the width and height of the
 * Moment. Nothing is kept between calls.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What waits off the road: the captain's bed, guarded by his teeth, and a turtle who is a lap ahead
namespace art {

namespace {

using half::InRoom;

constexpr Color wood = rgb(136, 84, 62), gold = rgb(255, 206, 74), shell = rgb(96, 148, 84),
                skin_green = rgb(166, 212, 118);

void bed(Drawing& d, const Moment&) {
    constexpr InRoom in{14, 6};
    for (const double x : {16.0, 50.0}) {
        d.part();
        in.box(d, x, x < 20 ? 12 : 10, x + 2, 21.4, wood, 8).depth(6);
        d.circle(in(x + 1, x < 20 ? 12 : 10), 20, gold).depth(4);
    }
    d.part();
    in.box(d, 17, 16, 51, 19.4, rgb(92, 128, 176), 6).depth(8);
    in.box(d, 17, 18.6, 51, 19.6, wood, 3).flat();
    d.part();
    const Shape& coins =
        footing(d, in({{23, 16.4}, {24, 16}, {30, 10}, {40, 10}, {46, 16}, {47, 16.4}}), gold, 3).depth(10);
    // The second key gives the height its own scatter, so the coins do not line up along a
    // diagonal. Every third one, from i = 0 on, is the darker gold.
    for (int i = 0; i < 90; ++i)
        d.ellipse(in(24 + scatter(i) * 22, 10.6 + scatter(i, 2) * 5.6), 9, 4,
                  i % 3 ? lit(gold, 0.4) : shaded(gold, 0.2))
            .detail()
            .on(coins);
    d.part();
    d.blob(in({{18.4, 16}, {18.6, 14.4}, {22.4, 14}, {23.6, 15.2}, {23, 16}}), cream).depth(5);
}

// In his glass, and awake
void teeth(Drawing& d, const Moment& m) {
    // The absolute value keeps the bite from going below zero. At 0 the two rows of teeth overlap
    // by 6, at 12 they stand 18 apart.
    const double w = m.width, h = m.height, bite = 12 * std::abs(m.wave(3));
    // Moving to the middle, scaling and moving back leaves the middle where it was: a point 10 to
    // the right of it lands 15 to the right. It comes before the glass, so that grows too.
    d.place = d.place.at({w / 2, h / 2}).scaled(1.5).at({-w / 2, -h / 2});
    d.polygon({{50, 70}, {w - 50, 70}, {w - 58, h - 56}, {58, h - 56}}, ice, 10).see_through(0.6);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.box(w / 2 - 62, h / 2 + side * (20 + bite) - 16, w / 2 + 62, h / 2 + side * (20 + bite) + 16, rose,
              14)
            .depth(4);
        // Five teeth to a jaw, at -54, -32, -10, 12 and 34. Only the one at -10 in the upper jaw
        // passes the test for gold.
        for (double x = -54; x < 50; x += 22)
            d.box(w / 2 + x, h / 2 + side * (8 + bite) - 11, w / 2 + x + 19, h / 2 + side * (8 + bite) + 11,
                  x > -20 && x < 0 && side < 0 ? gold : cream, 5)
                .flat();
        d.part();
    }
}

// Painted for two names, which share one entry in the table, so it has to ask the Moment which of
// them speaks.
void mine(Drawing& d, const Moment& m) {
    paint_speech(d, m.says("turtle") ? "SLOWCOACH!" : "MINE!", {4, 4}, 30, {m.width - 40, m.height - 6});
}

void turtle(Drawing& d, const Moment& m) {
    constexpr InRoom in{34, 9};
    for (const double x : {36.0, 58.0}) {
        d.part();
        in.box(d, x, 17.8, x + 3, 20, skin_green, 12).depth(5);
        in.box(d, x - 0.8, 18.8, x + 3.8, 20.2, red, 9).depth(3);  // running shoes
        in.box(d, x - 0.4, 19.7, x + 3.6, 20.2, cream, 3).flat();
    }
    d.part();  // he looks back at who comes
    d.stroke(curve({in(42, 17), in(39, 16.4), in(37.6, 13.6)}), {26, 25, 24, 23, 22, 21, 20, 20, 20, 20, 20},
             skin_green)
        .depth(5);
    d.ellipse(in(37.4, 12.4), 36, 30, skin_green).depth(6);
    paint_eyes(d, in(37, 11.8), 30, 18, {-0.8, 0.2 * m.wave()});
    paint_bend(d, in(36.8, 13.2), 12, 6, 2.6);
    in.box(d, 35.2, 10.3, 39.7, 11, cream, 3).flat();  // a headband
    d.part();
    // Drawn after the neck, whose lower end at 42,17 lies under this outline: the slope passes x =
    // 42 at y = 16.
    const Shape& back =
        footing(d, in({{38, 20.4}, {38, 20}, {44, 14}, {53, 14}, {59, 20}, {59, 20.4}}), shell, 4).depth(10);
    for (const double x : {43.0, 48.4, 54.0})
        d.ellipse(in(x, 16.4), 26, 20, shaded(shell, 0.2)).detail().on(back);
    d.part();
    in.box(d, 46.4, 14.9, 50.6, 17.7, cream, 4).flat();
    paint_centred(d, "1", in(48.5, 15.3), 28, red);
}

const Table<Motif> pictures{{"spr_plagebed", bed},
                            {"spr_plageteeth", teeth},
                            {"spr_plageturtle", turtle},
                            {"spr_plageteeth_says spr_plageturtle_says", mine}};

}  // namespace

}  // namespace art
