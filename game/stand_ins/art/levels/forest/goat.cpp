/*
 * Paints a chewing goat with his load, and a bell as a picture of its own. The goat is built from
 * the far side to the near one: dark legs, body, rug and cheese, then the far horn, the head and
 * the near horn, so that the head sits between the horns. His points go through in, which keeps
 * the parts in place against each other, while the bell is measured from the size in its Moment.
 * The pupil, the jaw and the flower are what moves.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A mountain goat as high as a mountain. One runs up his leg, and he goes on chewing. At half his size
namespace art {

namespace {

constexpr half::InRoom in{18, 22};

constexpr Color fleece = rgb(240, 234, 220), hoof = rgb(92, 74, 78), horn = rgb(190, 146, 96),
                rug = rgb(206, 72, 78);

// Thinner and thinner towards its end
void taper(Drawing& d, const std::vector<Point>& bend, double thick, Color color) {
    std::vector<double> radii;
    // One radius goes with each point, falling evenly from thick but never below 0.15 of it. With
    // ten points and a thickness of 30 the first is 30 and the last 30 * (1 - 0.85 * 0.9) = 7.05.
    // An empty bend skips the loop, so nothing is divided by zero.
    for (std::size_t i = 0; i < bend.size(); ++i)
        radii.push_back(thick * (1 - 0.85 * double(i) / double(bend.size())));
    d.stroke(bend, radii, color).depth(thick * 0.4);
}

void goat(Drawing& d, const Moment& m) {
    // Where he is dark: the legs on his other side
    for (const auto& [x, y] : {std::array{44.0, 74.0}, {62.0, 74.0}}) {
        footing(d, {in(x, y), in(x + 6, y), in(x + 5, 90.2), in(x + 1, 90.2)}, shaded(fleece, 0.35), 4)
            .depth(5);
        footing(d, {in(x + 0.6, 87.6), in(x + 5.4, 87.6), in(x + 5.6, 90.2), in(x + 0.4, 90.2)}, shaded(hoof),
                3)
            .flat();
        d.part();
    }
    d.blob({in(31, 66), in(28, 62), in(25.6, 63), in(26.6, 66), in(31, 70)}, fleece).depth(5);  // a tail
    d.part();
    const Shape& body = footing(d,
                                {in(30, 90), in(30, 62), in(70, 62), in(70, 44), in(74, 40), in(86, 40),
                                 in(88, 42), in(84, 60), in(80, 66), in(80, 90), in(71, 90), in(69, 77),
                                 in(60, 79), in(48, 79), in(41, 76), in(39, 90)},
                                fleece, 2)
                            .depth(16);
    // A lock's place comes from its number and not from the Moment, so the coat doesn't depend on
    // the frame.
    for (int lock = 0; lock < 46; ++lock) {
        const double x = 32 + 46 * scatter(lock, 1), y = 64 + 12 * scatter(lock, 2);
        d.stroke(curve({in(x, y), in(x + 0.8, y + 1.2), in(x + 0.2, y + 2.6)}), {2, 3, 1},
                 shaded(fleece, 0.2))
            .detail()
            .on(body);
    }
    d.part();
    footing(d, {in(23.8, 90.2), in(30, 87), in(39.4, 86.4), in(39.6, 90.2)}, hoof, 2).depth(5);
    footing(d, {in(70.6, 86.4), in(80, 86.4), in(80.2, 90.2), in(70.4, 90.2)}, hoof, 2).depth(5);
    d.part();

    const Shape& cloth = footing(d, {in(40, 62), in(60, 62), in(61, 73), in(39, 73)}, rug, 2).depth(7);
    // x goes from 40 to 58 in steps of 3, the width of a diamond, so seven of them touch corner to
    // corner and the last ends at 61, the edge of the cloth.
    for (double x = 40; x < 61; x += 3) {
        d.polygon({in(x, 66), in(x + 1.5, 64.2), in(x + 3, 66), in(x + 1.5, 67.8)}, honey).detail().on(cloth);
        d.line_to(in(x + 0.6, 73), in(x + 0.6, 74.4), 2, honey).detail();
    }
    d.part();
    footing(d, {in(49, 62.1), in(49, 59), in(53, 59), in(53, 62.1)}, honey, 4)
        .depth(7);  // the cheese goes to town with him
    for (const auto& [x, y] : {std::array{50.0, 60.2}, {51.8, 61.0}, {52.0, 59.9}})
        d.circle(in(x, y), 5, shaded(honey, 0.3)).detail();
    d.part();

    // Fills the inner corner where the back at 62 meets the neck at 70.
    footing(d, {in(66, 62), in(70, 60), in(70, 64), in(66, 63)}, fleece, 2).flat();
    d.part();

    // The far horn, the head, the near horn
    taper(d, curve({in(82, 41), in(86, 32), in(82, 25), in(72, 24), in(66, 29)}), 26, shaded(horn, 0.2));
    d.part();
    footing(d,
            {in(70, 44), in(74, 40), in(86, 40), in(92, 46), in(92, 52), in(88, 54), in(78, 55), in(71, 52)},
            fleece, 2)
        .depth(12);
    d.part();
    d.blob({in(73.4, 45), in(70.4, 46.4), in(67.4, 50), in(71.4, 50.4), in(75, 48)}, shaded(fleece, 0.12))
        .depth(5);  // an ear
    d.part();
    const Point eye = in(82, 45);
    d.circle(eye, 25, cream).depth(4);
    d.box(eye.x - 13 + 4 * m.wave(), eye.y - 5, eye.x + 13 + 4 * m.wave(), eye.y + 5, ink, 4).detail();
    d.line_to(eye + Point{-26, -22}, eye + Point{24, -26}, 5, fleece).flat();
    d.part();
    // Chewing shifts the two lower corners of the jaw sideways, while the upper two stay at the
    // head. The flower takes the same value as a height, so it bobs to the same beat, stalk and
    // blossom together.
    const double chew = 0.4 * m.wave(2);
    footing(d, {in(84, 52), in(91.4, 50.6), in(91 + chew, 54.4), in(84.6 + chew, 55.4)}, shaded(fleece, 0.1),
            8)
        .depth(5);
    d.line_to(in(84.6, 52), in(91.6, 50.8), 3, hoof).flat();
    d.circle(in(91, 47.4), 4, hoof).detail();
    d.stroke(curve({in(90, 52.4 + chew), in(93, 52 + chew), in(95, 54 + chew)}), {2, 2, 1}, moss)
        .flat();  // a flower
    d.circle(in(95, 54 + chew), 8, honey).flat();
    d.part();
    d.blob({in(83, 55), in(88, 55), in(87, 60), in(84.6, 63)}, shaded(fleece, 0.12)).depth(5);  // his beard
    d.part();
    taper(d, curve({in(76, 42), in(81, 33), in(78, 26), in(69, 24), in(62, 29), in(64, 34)}), 30, horn);
    // A row holds a place on the near horn and its direction there; turn + 90 lays the ridge
    // across it, 18 pixels to either side.
    for (const auto& [x, y, turn] : {std::array{77.4, 38.8, 30.0},
                                     {79.2, 35.0, 20.0},
                                     {79.6, 31.4, 0.0},
                                     {78.2, 28.2, -35.0},
                                     {75.4, 25.8, -60.0}})
        d.line_to(in(x, y) - towards(turn + 90) * 18, in(x, y) + towards(turn + 90) * 18, 2, shaded(horn))
            .detail();
    d.part();
    d.line_to(in(82, 22), in(82, 33), 3, bark);
}

// Big enough to run into
void bell(Drawing& d, const Moment& m) {
    // The clapper's centre lies on the rim and the bell is painted over it, so just its lower half
    // shows. The slope from 2 to rim - 32 needs a height of more than 50.
    const double w = m.width, rim = m.height - 16;
    d.circle({w / 2, rim}, 13, bark).depth(4);
    d.part();
    d.polygon({{w * 0.16, 2}, {w * 0.84, 2}, {w - 3, rim - 32}, {w - 3, rim}, {3, rim}, {3, rim - 32}}, honey,
              6)
        .depth(12);
    d.line_to({6, rim - 30}, {w - 6, rim - 30}, 4, shaded(honey, 0.25)).detail();
}

const Table<Motif> pictures{{"gnomewood_mountaingoat", goat}, {"gnomewood_goatbell", bell}};

}  // namespace

}  // namespace art
