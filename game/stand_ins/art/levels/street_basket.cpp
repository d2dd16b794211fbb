// A yard where somebody plays who is larger than the houses. He was called in for supper.

#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color leather = rgb(244, 126, 52), rim = rgb(238, 70, 58), iron = rgb(96, 104, 134);

void basketball(Drawing& d, const Moment&) {
    constexpr half::InRoom in{29, 10};

    d.part();  // the ball, or what one sees of it
    const Shape& ball = d.polygon(in({{32, 62.4}, {41, 53}, {47, 53}, {56, 62.4}}), leather, 22).depth(14);
    for (const double x : {37.0, 51.0})
        d.stroke(curve({in(x, 52), in(x + (x < 44 ? 3.4 : -3.0), 57.6), in(x, 63)}), {3.4}, bark)
            .detail()
            .on(ball);
    d.line_to(in(30, 59), in(56, 59), 3.4, bark).detail().on(ball);
    d.line_to(in(44, 50), in(44, 64), 3.4, bark).detail().on(ball);

    d.part();  // what holds the board
    d.stroke(in({{88, 62}, {88, 30}, {78, 24}}), {10, 10, 9}, iron).depth(4);
    d.part();  // the fence
    in.box(d, 62, 33, 64, 61.2, iron, 3).depth(6);
    for (int i = 0; i < 13; ++i) d.line_to(in(62.2, 35 + i * 2), in(63.8, 37 + i * 2), 1.6, smoke).detail();

    d.part();  // the net hangs behind whoever falls through it
    for (int i = 0; i < 6; ++i) {
        d.line_to(in(64 + i * 2.2, 33), in(66.4 + i * 2.2, 46), 1.8, cream).detail();
        d.line_to(in(64 + i * 2.2, 46), in(66.4 + i * 2.2, 33), 1.8, cream).detail();
    }
    d.part();
    const Shape& board = in.box(d, 75, 14, 78, 46, cream, 4).depth(8);
    in.box(d, 74, 20, 76, 30, rim, 0).detail().on(board);
    d.part();  // the clock has stopped
    in.box(d, 71, 12, 78.4, 16, ink, 6).depth(5);
    for (const double x : {72.4, 74.0, 75.8, 77.2}) in.box(d, x, 12.9, x + 0.7, 15, rim, 2).detail();
    d.part();
    in.box(d, 61.4, 31.6, 64.4, 33, rim, 5).depth(4);

    d.part();  // the bench, and who has never been let in
    in.box(d, 96, 58, 106, 61, cocoa, 4).depth(7);
    in.box(d, 95.6, 57.8, 106.4, 58.8, tan, 3).depth(2);
    d.part();
    in.box(d, 118, 59, 122, 62.3, teal, 4).depth(7);
    in.box(d, 117.6, 58.8, 122.4, 59.8, mint, 3).flat();
    d.circle(in(120, 61), 9, cream).flat();
}

// Whose ball it is. He comes back when he hears that others play with it.
void kid(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const double w = m.width, h = m.height, x = w / 2, up = 6 * m.wave(2);
    d.line = rgb(88, 60, 96);
    d.box(x - 130, h * 0.56, x + 130, h + 20, mix(teal, cream, 0.2), 50).depth(20);
    for (int i = 0; i < 3; ++i)
        d.box(x - 130, h * 0.66 + i * 50, x + 130, h * 0.66 + i * 50 + 20, mix(cream, honey, 0.2)).detail();
    d.part();
    d.ellipse({x, h * 0.36 + up}, 118, 126, mix(skin, rose, 0.12)).depth(18);
    for (const double side : {-1.0, 1.0}) {
        d.circle({x + side * 66, h * 0.44 + up}, 22, rose).detail().see_through(0.5);
        d.circle({x + side * 116, h * 0.37 + up}, 20, mix(skin, rose, 0.2)).depth(5);
    }
    d.part();
    d.polygon({{x - 124, h * 0.27 + up},
               {x - 96, h * 0.09 + up},
               {x, h * 0.04 + up},
               {x + 96, h * 0.09 + up},
               {x + 120, h * 0.27 + up},
               {x - 170, h * 0.29 + up}},
              rim, 24)
        .depth(12);
    d.part();
    paint_eyes(d, {x - 8, h * 0.36 + up}, 36, 25, {-0.7, 0.9});
    d.ellipse({x - 12, h * 0.47 + up}, 26, 18, brick).flat();
    d.box(x - 26, h * 0.455 + up, x - 12, h * 0.47 + up, cream, 2).detail();
    for (const double side : {-1.0, 1.0}) {  // his hands, on somebody's roof
        d.part();
        for (int i = 0; i < 4; ++i)
            d.line_to({x + side * 170 + i * 22 - 33, h * 0.62}, {x + side * 170 + i * 22 - 33, h * 0.7}, 12,
                      mix(skin, rose, 0.12));
    }
}

// Nobody has scored here for years
void net(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (double x = -20; x < w; x += 32) {
        d.line_to({x, 6}, {x + 46, h - 6}, 4, cream);
        d.line_to({x + 46, 6}, {x, h - 6}, 4, cream);
    }
    d.part();
    d.box(0, 2, w, 14, cream, 4).depth(3);
    for (const double x : {0.3, 0.62})
        d.polygon({{w * x, 20}, {w * x + 36, 20}, {w * x + 18, h - 10}}, lemon, 3).flat();
}

const Table<Motif> pictures{{"street_basketball", basketball}, {"street_net", net}, {"street_kid", kid}};

}  // namespace

}  // namespace art
