#include "game/stand_ins/art/ground.h"

// Who lives in the wood besides gnomes, and doesn't mind being run over.
namespace art {

namespace {

constexpr Color shell = rgb(206, 122, 62), slime = rgb(232, 206, 132), frog_green = rgb(104, 176, 82),
                tongue = rgb(240, 122, 142);

void snail(Drawing& d, const Moment& m) {
    d.polygon({at(0, 16), at(1, 16), at(7, 13), at(30, 13), at(30, 9), at(36, 9), at(37, 9.4), at(37, 16)},
              slime, 6)
        .depth(16);
    d.part();
    const Shape& house = d.polygon({at(7, 15), at(7, 9), at(12, 4), at(14, 3), at(21, 3), at(23, 4),
                                    at(28, 9), at(30, 9), at(30, 13), at(27, 15)},
                                   shell, 8)
                             .depth(24);
    for (int ring = 0; ring < 3; ++ring) {
        std::vector<Point> turn;
        for (int i = 0; i <= 20; ++i) {
            const double angle = i * 0.314, radius = (5.2 - ring * 1.7 - i * 0.085);
            turn.push_back(at(17.5 - std::cos(angle) * radius, 9.4 - std::sin(angle) * radius * 0.9));
        }
        d.stroke(turn, std::vector<double>(turn.size(), 7), shaded(shell)).detail().on(house);
    }
    for (const double x : {33.2, 35.6}) {
        d.part();
        const Point eye = at(x + 0.4 + 0.2 * m.wave(), 5.6);
        d.line_to(at(x, 9.4), eye, 8, slime);
        d.circle(eye, 21, cream);
        d.circle(eye + Point{-7, -6}, 8, ink).detail();  // it looks back, at who ran over it
    }
    d.line_to(at(34.6, 13.2), at(36.6, 13), 3, shaded(slime, 0.5)).detail();
}

void frog(Drawing& d, const Moment& m) {
    d.polygon({at(1, 13), at(11, 8), at(17, 8), at(21, 4), at(30, 4), at(30, 13)}, frog_green, 2).depth(20);
    d.part();
    d.polygon({at(4, 13), at(9, 9.6), at(14, 10), at(15, 13)}, shaded(frog_green, 0.12), 20).depth(10);
    for (const double x : {6.5, 9.5, 12.5}) d.ellipse(at(x + 1, 12.9), 36, 11, frog_green);
    d.part();
    d.polygon({at(21, 8.2), at(30, 8), at(30, 12), at(22, 11.6)}, cream, 16).flat();
    d.part();
    for (const double x : {23.4, 27.6}) {
        d.circle(at(x, 5.2), 40, frog_green);
        d.circle(at(x, 5.1), 29, cream).flat();
        d.ellipse(at(x + 0.35, 5.1 + 0.1 * m.wave()), 13, 20, ink).detail();
    }
    d.part();
    d.polygon({at(28, 8), at(70, 8), at(70, 10), at(28, 10)}, tongue, 14).depth(10);
    d.line_to(at(30, 8.5), at(69, 8.5), 4, lit(tongue, 0.5)).detail();
    d.circle(at(70.4, 9), 34, tongue).depth(10);
}

void fly(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0})
        d.ellipse({48 + side * 20, 26 + m.wave() * 6}, 20, 9, ice, side * 25).see_through(0.75);
    d.part();
    d.ellipse({48, 44}, 17, 13, slate);
    paint_eyes(d, {50, 38}, 10, 7, {-1, 0.3});
    d.stroke(curve({{40, 51}, {48, 47}, {56, 51}}), {1.6, 1.6}, cream).detail();
}

const Table<Motif> pictures{
    {"gnomewood_giantsnail", snail, 1216, 512},
    {"gnomewood_giantfrog", frog, 2304, 416},
    {"gnomewood_hopefulfly", fly, 96, 72},
};

}  // namespace

}  // namespace art
