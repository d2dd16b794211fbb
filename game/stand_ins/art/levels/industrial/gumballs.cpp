#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A gumball machine as high as the factory. One comes in where the gum comes out, chews, and floats up
// through the glass; when everybody runs home, it is awake, and the way down is that of the gum.
namespace art {

namespace {

using half::InRoom;

constexpr Color enamel = rgb(226, 58, 62), glass = rgb(206, 236, 240);
constexpr Color flavours[] = {rose, honey, leaf, sky, orchid, orange, lemon, mint};

Color flavour(int i) { return flavours[i * 5 % 8]; }

void gumball(Drawing& d, Point middle, double size, Color color) {
    d.circle(middle, size, color).depth(size * 0.35);
    d.ellipse(middle + Point{-size * 0.35, -size * 0.4}, size * 0.24, size * 0.15, lit(color, 0.75), 35)
        .detail();
}

// What one runs on inside the glass: gum in a row, below a plate
void shelf(Drawing& d, const InRoom& in, double from, double to, double top) {
    d.part();
    for (int i = 0; from + 1.2 + i * 2.3 < to; ++i)
        gumball(d, in(from + 1.2 + i * 2.3, top + 1.8), 19, flavour(i + int(top)));
    d.part();
    in.box(d, from, top, to, top + 0.8, smoke, 4).depth(4);
}

void machine(Drawing& d, const Moment&) {
    constexpr InRoom in{48, 0};
    const Shape& globe =
        d.polygon(in({{73, 5}, {98, 5}, {120, 27}, {120, 46}, {51, 46}, {51, 27}}), glass, 2).flat().bare();
    for (int i = 0; i < 150; ++i) {  // what is still in it, far behind the glass
        const Point middle = in(52 + scatter(i) * 68, 45 - 17 * scatter(i, 1) * (0.6 + 0.4 * scatter(i, 2)));
        const Color pale = mix(flavour(i), glass, 0.62);
        d.circle(middle, 30, shaded(pale, 0.1)).detail().on(globe);
        d.circle(middle + Point{-2, -2}, 26, pale).detail().on(globe);
    }
    const Color rim = mix(sky, smoke, 0.55);
    for (const double side : {-1.0, 1.0}) {  // the glass itself
        const auto x = [&](double away) { return 85.5 + side * away; };
        d.part();
        const Shape& wall =
            footing(
                d,
                in({{x(12.5), 5}, {x(8.5), 5}, {x(30.5), 27}, {x(31.5), 45}, {x(34.5), 45}, {x(34.5), 27}}),
                rim, 1)
                .depth(10);
        d.line_to(in(x(13), 7.4), in(x(32.4), 26.8), 7, lit(rim, 0.65)).detail().on(wall);
        d.line_to(in(x(33.2), 29), in(x(33.2), 40), 6, lit(rim, 0.65)).detail().on(wall);
    }
    d.part();  // somebody has tried one, and stuck it there
    d.stroke(curve({in(74, 22.5), in(73.8, 28), in(74.2, 35), in(74, 41.2)}), {22, 15, 14, 15}, rose)
        .depth(8);
    d.blob(in({{72.8, 39.8}, {75.2, 39.8}, {75.6, 42}, {74.4, 43}, {73, 42.9}, {72.4, 41.6}}), rose).depth(9);
    d.ellipse(in(73.5, 41), 5, 3, lit(rose, 0.7), 30).detail();
    shelf(d, in, 56, 94, 20);
    shelf(d, in, 96, 117.4, 32);

    d.part();  // its lid stands open
    footing(d, in({{78, 5}, {76, 5}, {70.6, 2.4}, {71, 1.2}}), enamel, 3).depth(6);
    d.circle(in(72.4, 3.6), 11, honey).flat();
    for (const auto& [from, to] : {std::pair{73.0, 78.0}, {90.0, 98.0}}) {
        d.part();
        in.box(d, from, 5, to, 8, enamel, 4).depth(10);
        in.box(d, from, 5, to, 5.6, honey, 2).detail();
    }

    d.part();  // its foot, and the works in there
    in.box(d, 50, 44, 121, 58, enamel, 4).depth(14);
    d.part();
    const Shape& works = in.box(d, 53, 47, 119, 58.2, shaded(brick, 0.45), 2).flat();
    for (int i = 0; i < 9; ++i) {
        const Point hub = in(56 + i * 7.6, 53 + 2.5 * (i % 2));
        const Color wheel = shaded(brick, 0.3 + 0.06 * (i % 3));
        const double size = 44 + 14 * scatter(i, 4);
        for (int k = 0; k < 12; ++k)
            d.line_to(hub, hub + towards(k * 30) * size * 1.15, 6, wheel).detail().on(works);
        d.circle(hub, size, wheel).detail().on(works);
        d.circle(hub, size * 0.55, shaded(brick, 0.45)).detail().on(works);
    }
    d.part();  // where the bubbles are
    in.box(d, 81, 56, 85, 58.4, honey, 2).depth(5);
    d.circle(in(83, 57.1), 12, rose).detail();
    for (const auto& [from, to] : {std::pair{54.0, 67.0}, {88.0, 100.0}})
        in.box(d, from, 43.8, to, 47.2, shaded(brick, 0.45), 1).detail();
    d.part();
    in.box(d, 67, 44, 88, 47, honey, 4).depth(6);
    paint_text(d, "CHEW, THEN FLY", in(68, 44.8), 26, brick);
    for (int i = 0; i < 6; ++i) d.circle(in(102 + i * 3.2, 45.5), 8, honey).detail();

    d.part();  // the mouth in which one comes in
    in.box(d, 50, 44, 53, 49, enamel, 3).depth(8);
    d.stroke({in(49.6, 57.2), in(49.4, 49.4), in(53.4, 49.4), in(53.4, 57.2)}, {9}, rose).depth(4);
}

// Shut until the alarm; then they look for who runs about in there.
void eyes(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    if (m.frame) return paint_eyes(d, middle, 118, 78, {0.45 * m.wave(), 0.3 * m.wave(2)});
    d.outline = 0;
    for (const double side : {-118.0, 118.0})
        d.stroke(
             curve({middle + Point{side - 70, 0}, middle + Point{side, 34}, middle + Point{side + 70, 0}}),
             {9}, slate)
            .detail();
}

// Somebody has had it in his mouth, and put it back.
void chewed(Drawing& d, const Moment& m) {
    d.blob({{2, 30}, {14, 6}, {34, 2}, {54, 12}, {62, 34}, {62, m.height - 1}, {2, m.height - 1}}, rose)
        .depth(9);
    for (const double x : {18.0, 32.0, 46.0}) d.box(x - 5, 3, x + 5, 13, shaded(rose, 0.25), 3).detail();
}

const Table<Motif> pictures{{"chewedgum", chewed}, {"gumballmachine", machine}, {"gumballeyes", eyes}};

}  // namespace

}  // namespace art
