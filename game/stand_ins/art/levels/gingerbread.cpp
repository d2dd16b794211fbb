/*
 * Paints a gingerbread man lying on his back, and a second picture with just his closed eyelids.
 * Body, icing, sweets and head are laid on in that order, so the head covers the end of the
 * shoulder. Crumbs and icing are bound to the shape below them with on(), because their figures
 * reach beyond its edge. The lids repeat the spacing of the eyes, so the two pictures have to
 * change together.
 */
#include "game/stand_ins/art/ground.h"

// Somebody baked him, took one bite, and left him lying in the glacier. Painted at half its size.
namespace art {

namespace {

using half::at;

constexpr Color dough = rgb(190, 118, 62), icing = rgb(255, 250, 240);

// Gives one width for each point, so a line may have any number of them.
void zigzag(Drawing& d, const Shape& on, const std::vector<Point>& points) {
    d.stroke(points, std::vector<double>(points.size(), 3.5), icing).detail().on(on);
}

// A sweet, three cells wide and high, with its feet at this place
void gumdrop(Drawing& d, Point left, Color color) {
    d.part();
    const Shape& drop =
        d.polygon({left, left + at(0, -3), left + at(3, -3), left + at(3, 0)}, color, 8).depth(6);
    // The second argument gives the height numbers of its own. With the same ones for both, the
    // sugar would lie on a diagonal.
    for (int i = 0; i < 9; ++i)
        d.circle(left + at(0.4 + 2.2 * scatter(i), -0.4 - 2.2 * scatter(i, 3)), 1.5, icing).detail().on(drop);
}

void gingerbread(Drawing& d, const Moment&) {
    d.outline = 2.5;
    // The bite is the notch from 52 to 56, three deep. The sweets stand on level stretches of this
    // outline, at 15 and at 11, and must move with it.
    const Shape& body = d.polygon({at(0, 20), at(8, 12), at(12, 12), at(15, 15), at(24, 15), at(28, 11),
                                   at(41, 11), at(49, 3), at(52, 3), at(52, 6), at(56, 6), at(56, 3),
                                   at(58, 3), at(66, 11), at(74, 11), at(82, 20)},
                                  dough, 2)
                            .fade(shaded(dough, 0.25));
    for (int i = 0; i < 60; ++i)
        d.circle(at(2 + 78 * scatter(i), 4 + 16 * scatter(i, 1)), 1.5 + 2 * scatter(i, 2), shaded(dough, 0.2))
            .detail()
            .on(body);
    std::vector<Point> ankle, wrist, seam;
    for (int i = 0; i < 9; ++i) {
        // Odd points step aside from a slanting line: (8.5, 13.5), then (11, 14), then (10.3,
        // 15.3).
        ankle.push_back(at(8.5 + i * 0.9 + i % 2 * 1.6, 13.5 + i * 0.9 - i % 2 * 0.4));
        wrist.push_back(at(45 + i * 2.1, i % 2 ? 9.4 : 11));
    }
    for (int i = 0; i < 21; ++i) seam.push_back(at(17 + i * 2.7, i % 2 ? 17.4 : 18.8));
    for (const auto& line : {ankle, wrist, seam}) zigzag(d, body, line);
    for (const double x : {51.6, 53.2, 54.8, 56.4})  // the marks of the teeth
        d.circle(at(x, 6), 13, lit(dough, 0.45)).detail().on(body);
    gumdrop(d, at(17, 15), red);
    gumdrop(d, at(33, 11), leaf);
    d.part();
    const Shape& head = d.polygon({at(69.6, 20), at(69.8, 13.2), at(72, 11), at(79, 4), at(81, 3), at(89, 3),
                                   at(93, 5), at(105, 17), at(105, 19), at(104, 20)},
                                  dough, 2)
                            .depth(14);
    gumdrop(d, at(86, 3), honey);
    std::vector<Point> hair;
    for (int i = 0; i < 12; ++i) hair.push_back(at(79.4 + i * 1.25, i % 2 ? 4.2 : 5.8));
    zigzag(d, head, hair);
    for (const double x : {81.5, 92.5}) {
        d.ellipse(at(x, 9.8), 27, 30, icing).flat();
        d.circle(at(x - 0.4, 10), 14, ink).detail();
        d.circle(at(x - 0.8, 9.5), 4, icing).detail();
        d.ellipse(at(x + (x < 87 ? -2.4 : 2.4), 14), 20, 11, rose).detail().see_through(0.7);
    }
    d.stroke(curve({at(80.5, 14.6), at(84, 17.4), at(87, 18), at(90, 17.4), at(93.5, 14.6)}), {5}, icing)
        .flat();
}

void asleep(Drawing& d, const Moment&) {
    // The lids are 11 apart like the eyes at 81.5 and 92.5, and 3 larger each way. They fit when
    // this picture lies 79 to the right and 7 down from the other.
    for (const double x : {2.5, 13.5}) {
        d.part();
        d.ellipse(at(x, 2.8), 30, 33, dough).detail();
        d.stroke(curve({at(x - 1.5, 3), at(x, 4), at(x + 1.5, 3)}), {4}, icing).flat();
    }
}

const Table<Motif> pictures{{"snowland_gingerbread", gingerbread}, {"snowland_gingerbreadlids", asleep}};

}  // namespace

}  // namespace art
