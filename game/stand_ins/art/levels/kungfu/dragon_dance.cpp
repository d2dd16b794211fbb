/*
 * Paints the pieces of a cloth dragon, a man who carries it, a drum and a banner. hump() and
 * belly() hand the line of the back to body(), which makes the cloth out of it and adds fringe,
 * scales and hems; head() uses the same helpers around its own outline. Fringes are painted before
 * the cloth, so their upper ends vanish behind it. Hump, belly and neck are about equally thick,
 * 5.3 or 5.4 cells, so the pieces can follow each other.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A dragon of silk and bamboo that thugs carry through the streets. One runs along its back.
namespace art {

namespace {

constexpr Color silk = rgb(214, 40, 48), gold = rgb(250, 196, 72), jade = rgb(44, 168, 128),
                paper = rgb(252, 242, 220);

void scales(Drawing& d, const Shape& body, double width, double height) {
    // Rows count from the top of the picture, not of the cloth. Odd rows start at 0 and even ones
    // at 0.75, half a step, so the scales are staggered like tiles. The silk circle, 5 higher than
    // the dark one, leaves a dark rim below.
    for (int row = 0; row * 1.1 < height; ++row)
        for (double x = row % 2 ? 0 : 0.75; x < width + 1; x += 1.5) {
            const Point middle = at(x, 1.4 + row * 1.1);
            d.circle(middle, 25, shaded(silk, 0.22)).detail().on(body);
            d.circle(middle + Point{0, -5}, 23, silk).detail().on(body);
        }
}

// Along the line of its back: a golden hem; along the other one: a fringe that swings
void hem(Drawing& d, std::vector<Point> line, Color color, double thick) {
    for (Point& point : line) point.y += thick;
    d.stroke(line, std::vector<double>(line.size(), thick), color).flat();
}

void fringe(Drawing& d, const std::vector<Point>& line, const Moment& m) {
    int tassel = 0;
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Point from = line[i - 1], way = line[i] - from;
        // One tassel for each 16 units of width, and at least one, so a steep stretch is not left
        // bare. The hump's first stretch is 6 cells or 192 units wide and gets twelve.
        const int count = std::max(1, static_cast<int>(way.x / 16));
        for (int k = 0; k < count; ++k) {
            const Point top = from + way * ((k + 0.5) / count);
            // The swing depends on x, so it runs along the fringe as a wave. tassel counts on from
            // stretch to stretch, which keeps the colours alternating past the corners.
            d.line_to(top, top + Point{m.wave(1, top.x / 256) * 5, 26}, 6, tassel++ % 2 ? jade : gold).flat();
        }
    }
}

// back must run from left to right, since fringe() spaces its tassels by the growth of x. thick is
// in cells.
void body(Drawing& d, const Moment& m, std::vector<Point> back, double thick) {
    std::vector<Point> below = back;
    for (Point& point : below) point.y += thick * cell;
    fringe(d, below, m);
    d.part();
    std::vector<Point> outline = back;
    // The back forwards and the lower edge backwards make one ring; with both in the same
    // direction the outline would cross itself.
    outline.insert(outline.end(), below.rbegin(), below.rend());
    double deepest = 0;
    // scales() needs the lowest point, since it starts at the top: the hump reaches down to 8 +
    // 5.3 = 13.3, which gives 13 rows.
    for (const Point& point : below) deepest = std::max(deepest, point.y / cell);
    const Shape& cloth = d.polygon(outline, silk);
    scales(d, cloth, m.width / cell, deepest);
    hem(d, below, paper, -9);
    hem(d, back, gold, 8);
}

void hump(Drawing& d, const Moment& m) {
    body(d, m, {at(0, 8), at(6, 5), at(10, 1), at(14, 1), at(18, 5), at(24, 8)}, 5.3);
}

void belly(Drawing& d, const Moment& m) { body(d, m, {at(0, 1), at(8, 1)}, 5.3); }

void head(Drawing& d, const Moment& m) {
    // the mane, the neck, and the upper jaw out to the nose
    fringe(d, {at(0, 19.2), at(4, 18.2)}, m);
    fringe(d, {at(4, 17.2), at(20, 17.2)}, m);
    d.part();
    const Shape& skull =
        d.polygon({at(0, 14), at(4, 12), at(4, 5), at(11, 5), at(13, 3), at(17, 3), at(22, 8), at(28, 8),
                   at(28, 12.6), at(22, 13), at(22, 17.2), at(4, 17.2), at(4, 18.4), at(0, 19.4)},
                  silk)
            .depth(20);
    // The scales stop before 11, for the jade snout is painted over the rest.
    scales(d, skull, 10, 20);
    d.polygon({at(11, 5), at(13, 3), at(17, 3), at(22, 8), at(28, 8), at(28, 12.6), at(22, 13), at(22, 17),
               at(12, 17)},
              jade)
        .detail()
        .on(skull);
    hem(d, {at(0, 14), at(4, 12)}, gold, 8);
    hem(d, {at(4, 5), at(11, 5), at(13, 3), at(17, 3), at(22, 8), at(28, 8)}, gold, 8);
    d.part();
    for (int i = 0; i < 6; ++i)  // teeth
        d.polygon({at(21.2 + i * 1.1, 12.5), at(22.2 + i * 1.1, 12.5), at(21.7 + i * 1.1, 13.9)}, paper)
            .flat();
    d.part();
    for (int i = 0; i < 5; ++i)  // the mane behind its cheek
        d.blob({at(9, 6.6 + i * 2), at(12.4, 6.4 + i * 2), at(12.6, 8 + i * 2), at(9.4, 8.6 + i * 2),
                at(7 + 0.3 * m.wave(1, i * 0.2), 8.6 + i * 2)},
               i % 2 ? paper : gold);
    d.part();
    d.circle(at(17, 7.6), 62, paper).depth(8);
    d.circle(at(17.5, 7.9) + Point{m.wave() * 6, 0}, 26, ink).detail();
    d.line_to(at(14.6, 5.4), at(19.2, 6.4), 12, gold);
    d.part();
    d.circle(at(26.4, 10), 22, gold);
    d.circle(at(26.8, 10.2), 8, ink).detail();
    d.part();
    // The two front points move and the two at the root stay, so the tongue wags.
    d.polygon({at(20.4, 15.4), at(27, 14.8 + 0.5 * m.wave()), at(26, 16.6 + 0.5 * m.wave()), at(19, 17)},
              rose, 10);
}

// Who carries it, with a pole up to its belly
void bearer(Drawing& d, const Moment& m) {
    // The absolute value lifts him at both ends of the swing, not just at one.
    const double step = m.wave() * 9, lift = std::abs(m.wave()) * 4;
    d.line_to({64, 0}, {64, 296}, 6, rgb(176, 116, 60));
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.line_to({64 + side * 8, 304}, {64 + side * (15 + step), 344}, 9, ink);
    }
    d.part();
    d.blob({{42, 262 - lift}, {86, 262 - lift}, {82, 312}, {46, 312}}, silk).depth(8);
    d.line_to({47, 300}, {81, 300}, 5, gold).flat();
    d.part();
    d.circle({64, 236 - lift}, 21, skin).depth(5);
    d.line_to({44, 226 - lift}, {84, 226 - lift}, 5, silk).flat();
    for (const double side : {-1.0, 1.0}) d.circle({64 + side * 7, 236 - lift}, 3, ink).flat();
    // The shoulders move with lift, but the hands stay on the pole at 184 and 200, one above the
    // other.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke({{64 + side * 22, 268 - lift}, {64 + side * 36, 230}, {64 + side * 4, 192 + side * 8}},
                 {8, 7, 7}, skin);
    }
}

void drum(Drawing& d, const Moment&) {
    d.blob({{6, 4}, {90, 4}, {94, 48}, {90, 94}, {6, 94}, {2, 48}}, silk).depth(12);
    for (const double y : {7.0, 88.0}) {
        d.box(3, y - 6, 93, y + 6, paper, 4).flat();
        for (int i = 0; i < 7; ++i) d.circle({12.0 + i * 12, y}, 3, gold).detail();
    }
    d.circle({48, 48}, 20, gold).flat();
    d.circle({48, 48}, 11, silk).flat();
}

// Whoever hung it across the street was in a hurry, and not very tall.
void banner(Drawing& d, const Moment&) {
    for (const double x : {18.0, 334.0}) d.line_to({x, 14}, {x, 176}, 7, gold).depth(3);
    d.part();
    const Shape& cloth = d.box(30, 46, 322, 146, silk, 5).depth(8);
    d.box(40, 56, 312, 136, gold, 3).detail().on(cloth);
    d.box(45, 61, 307, 131, silk, 3).detail().on(cloth);
    // Both lines are centred on 138, not on the cloth's middle at 176, to leave the right side to
    // the painted ear.
    paint_centred(d, "HAPPY", {138, 68}, 24, paper);
    paint_centred(d, "NEW EAR", {138, 101}, 24, paper);
    d.blob({{256, 120}, {244, 84}, {268, 66}, {294, 82}, {284, 108}, {268, 126}}, rgb(246, 190, 160))
        .depth(4);
    d.stroke(curve({{258, 92}, {268, 78}, {282, 88}, {272, 106}}), {3}, ink).detail();
}

const Table<Motif> pictures{{"dancedragon_hump", hump}, {"dancedragon_belly", belly},
                            {"dancedragon_head", head}, {"dancedragon_bearer", bearer},
                            {"dancedragon_drum", drum}, {"dancedragon_banner", banner}};

}  // namespace

}  // namespace art
