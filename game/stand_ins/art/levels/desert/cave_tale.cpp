#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever lives in the canyon has painted what happened today. It is read on the way home, from right to
// left.
namespace art {

namespace {

using half::cell;

constexpr Color rock = rgb(226, 170, 120), earth = rgb(156, 52, 40), coal = rgb(70, 40, 48),
                chalk = rgb(250, 232, 204);

Point in(double x, double y) { return {x * cell, y * cell}; }

// The one with the cap, running to the left; the higher the lean, the more he is in a hurry
void runner(Drawing& d, Point middle, double size, double lean) {
    const auto at = [&](double x, double y) { return middle + Point{x - y * lean * -0.5, y} * size; };
    d.line_to(at(0, -1), at(0.1, 1), 0.34 * size, coal).detail();
    d.stroke({at(0.1, 1), at(-1, 1.6), at(-1.2, 2.9)}, {0.26 * size}, coal).detail();
    d.stroke({at(0.1, 1), at(0.9, 2), at(2, 1.7)}, {0.26 * size}, coal).detail();
    d.stroke({at(0, -0.7), at(-1.1, -0.1), at(-1.7, -0.9)}, {0.22 * size}, coal).detail();
    d.stroke({at(0, -0.7), at(1, 0), at(1.7, -0.4)}, {0.22 * size}, coal).detail();
    d.circle(at(-0.1, -1.9), 0.8 * size, coal).detail();
    d.polygon({at(-1.9, -2.1), at(0.8, -2.3), at(0.7, -3.2), at(-0.6, -3.3)}, earth, 2).detail();
}

void meatball(Drawing& d, Point middle, double radius) {
    d.circle(middle, radius, earth).detail();
    for (const double side : {-0.36, 0.36})
        d.circle(middle + Point{side, -0.1} * radius, radius * 0.2, chalk).detail();
}

const Shape& slab(Drawing& d, double wide) {
    d.outline = 2;
    std::vector<Point> edge{in(wide, 16), in(0.2, 16)};
    for (double x = 0.4; x < wide; x += 4) edge.push_back(in(x, 0.5 + 1.3 * scatter(int(x))));
    edge.push_back(in(wide - 0.2, 1));
    const Shape& whole = d.polygon(edge, rock, 6).depth(10);
    for (double x = 3; x < wide; x += 11)
        d.stroke({in(x, 1), in(x + 1, 3), in(x + 0.4, 5)}, {1.6, 1.2, 0.5}, shaded(rock, 0.3))
            .detail()
            .on(whole);
    return whole;
}

void hands(Drawing& d, double from, double to) {  // he signs whatever he does
    for (double x = from; x < to; x += 3.2) {
        const Point palm = in(x, 14 + scatter(int(x)) * 0.8);
        d.circle(palm, 9, earth).detail();
        for (int finger = -2; finger <= 2; ++finger)
            d.line_to(palm, palm + towards(180 + finger * 26) * 19, 3, earth).detail();
    }
}

void begins(Drawing& d, const Moment&) {
    slab(d, 67);
    for (double y = 8.2; const char* words : {"ONCE", "UPON", "A TIME"}) {  // one lands beside it
        paint_centred(d, words, in(26.4, y), 1.7 * cell, earth);
        y += 2.2;
    }
    runner(d, in(37, 9.4), 24, 0.6);
    for (const double x : {16.0, 48.0, 55.0}) meatball(d, in(x, 11.4 - (x == 48)), 30);
    runner(d, in(18, 7), 20, -0.8);  // it was higher than that
    hands(d, 3, 13);
}

void ends(Drawing& d, const Moment&) {
    slab(d, 88);
    // A snake as long as the day, and who ran over it
    std::vector<Point> back;
    for (int i = 0; i <= 20; ++i) back.push_back(in(62 + i * 1.1, 12.4 + 1.2 * std::sin(i * 0.9)));
    d.stroke(back, {13}, earth).detail();
    for (std::size_t i = 1; i < back.size(); i += 2) d.circle(back[i], 5, chalk).detail();
    runner(d, in(72, 8.4), 19, 0.7);
    // The hand from above
    for (const double x : {50.0, 51.8, 53.6, 55.4}) d.line_to(in(x, 7), in(x, 10.6), 5, coal).detail();
    d.line_to(in(50, 7), in(55.4, 7), 6, coal).detail();
    d.line_to(in(52.7, 2), in(52.7, 7), 6, coal).detail();
    runner(d, in(47, 11), 19, 1.2);
    // Who looks at a picture of himself, who looks at a picture of himself
    double left = 28, size = 14;
    for (int i = 0; i < 4; ++i) {
        const double top = 4.6 + (11 - size * 0.8) / 2;
        d.box(left * cell, top * cell, (left + size) * cell, (top + size * 0.75) * cell, i % 2 ? rock : chalk,
              3)
            .flat();
        runner(d, in(left + size * 0.78, top + size * 0.4), size * 1.35, 0.7);
        left += size * 0.08, size *= 0.5;
    }
    paint_text(d, "TO BE", in(10, 6.4), 2.4 * cell, earth);
    paint_text(d, "CONTINUED", in(5, 9.6), 2.4 * cell, earth);
    hands(d, 4, 24);
}

// He still has it between his teeth.
void brush(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.line_to({20, 40}, {250, 40}, 9, tan).depth(4);
    d.part();
    d.box(230, 24, 280, 56, steel, 3).depth(4);
    d.part();
    d.blob({{278, 24}, {316, 20}, {372, 44}, {316, 62}, {278, 56}}, earth).depth(6);
    d.circle({352, 62 + 50 * m.progress}, 7, earth).flat();
}

const Table<Motif> pictures{{"desert_talebegins", begins, 1072, 256},
                            {"desert_taleends", ends, 1408, 256},
                            {"desert_brush", brush, 384, 128}};

}  // namespace

}  // namespace art
