#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Scissors for opening things, a monument among them. The way in leads through below the screw, the way home
// over it. Their rings are eyes, and the escape opens them.
namespace art {

namespace {

constexpr Color metal = rgb(190, 200, 222), edge = rgb(240, 246, 255), grip = rgb(228, 78, 96),
                silk = rgb(226, 52, 72);

constexpr half::InRoom on_scissors{0, 8};

void blade(Drawing& d, std::vector<Point> outline, Point from, Point to) {
    d.part();
    const Shape& steel_part = d.polygon(on_scissors(std::move(outline)), metal, 2).depth(7);
    d.line_to(on_scissors(from.x, from.y), on_scissors(to.x, to.y), 4, edge).detail().on(steel_part);
}

void ring(Drawing& d, Point middle) {
    d.part();
    d.circle(on_scissors(middle.x, middle.y), 124, grip).depth(8);
    d.circle(on_scissors(middle.x, middle.y), 92, cream).flat();
}

void scissors(Drawing& d, const Moment&) {
    d.outline = 3;
    ring(d, {13, 23});
    ring(d, {13, 47});
    blade(d, {{66, 36}, {84, 45}, {84, 49}, {66, 40}}, {68, 39}, {83.4, 46.7});
    blade(d, {{92, 49}, {106, 56}, {92, 56}}, {93, 51.8}, {99, 55});
    d.part();  // a notch, and what is done about one
    const Shape& plaster = on_scissors.box(d, 83, 51, 92, 56, tan, 8).depth(5);
    for (double x = 84; x < 92; x += 1.1)
        for (const double y : {52.2, 53.5, 54.8})
            d.circle(on_scissors(x, y), 2, shaded(tan)).detail().on(plaster);
    blade(d, {{68, 31}, {104, 13}, {110, 13}, {110, 16}, {106.2, 16}, {68, 35.1}}, {70, 33}, {105, 15.4});
    d.part();
    footing(d, on_scissors({{22, 56}, {62, 36}, {67, 36}, {67, 40}, {62, 40}, {29, 56}}), grip, 3).depth(7);
    d.part();
    footing(d, on_scissors({{0, 13}, {24, 13}, {60, 31}, {69, 31}, {69, 35}, {59, 35}, {23, 16}, {0, 16}}),
            grip, 3)
        .depth(7);
    d.part();  // what holds it all together
    const Shape& plate = on_scissors.box(d, 56, 31, 72, 35, shaded(metal, 0.3), 7).depth(5);
    for (const double x : {58.0, 70.0}) d.circle(on_scissors(x, 33), 8, slate).detail().on(plate);
    d.part();
    on_scissors.box(d, 62, 28, 66, 31.4, honey, 5).depth(5);
    d.line_to(on_scissors(63, 29.6), on_scissors(65, 29.6), 3, bark).detail();
}

// It has opened a lot of things, and stays calm. The first picture is what it looks like until the escape.
void eyes(Drawing& d, const Moment& m) {
    const bool calm = m.frame == 0;
    for (const double y : {100.0, 484.0}) {
        const Shape& eye = d.circle({100, y}, 92, cream).detail();
        d.circle({134, y + 12}, calm ? 36 : 22 + 5 * m.wave(2), ink).detail();
        if (calm)
            d.box(0, y - 100, 200, y - 8, shaded(grip, 0.25), 0).detail().on(eye);
        else
            for (int i = 0; i < 5; ++i)
                d.line_to({12, y - 40 + i * 20}, {50, y - 26 + i * 13}, 1.6, red).detail().on(eye);
    }
}

void bow_to_cut(Drawing& d, const Moment&) {
    d.outline = 3;
    d.box(76, 4, 116, 316, silk, 4).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon({{96, 160}, {96 + side * 88, 108}, {96 + side * 92, 212}}, silk, 16).depth(9);
        d.polygon({{96 + side * 20, 160}, {96 + side * 70, 138}, {96 + side * 72, 184}}, shaded(silk), 8)
            .detail();
    }
    d.part();
    d.circle({96, 160}, 24, lit(silk, 0.2)).depth(5);
}

const Table<Motif> pictures{
    {"city_scissors", scissors, 1792, 800},
    {"city_scissorseyes", eyes, 200, 584},
    {"city_bowtocut", bow_to_cut, 192, 320},
};

}  // namespace

}  // namespace art
