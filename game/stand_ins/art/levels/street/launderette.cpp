/*
 * Draws three separate pictures: a tiled wall with turning drums behind a frame and shelves, a
 * pair of posts with towels, and a figure in dotted pants whose pose depends on the moment. The
 * drums share one routine that takes place, size, water colour and direction, and their colours
 * come back on the dials. Wall and posts are each laid out through an InRoom, while the figure
 * uses the drawing's own coordinates. Later shapes cover earlier ones, so the order of the calls
 * matters.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A launderette that stays open all night: three drums, one above the other, and whoever has been left in
// them.
namespace art {

namespace {

using half::InRoom;

constexpr Color enamel = rgb(226, 234, 242), shade = rgb(150, 166, 192), post = rgb(124, 132, 160),
                chrome = rgb(190, 200, 216);
// Drums and dials use these in the same order from top to bottom, which is what matches a dial to
// its drum.
constexpr Color hot = rgb(248, 104, 92), warm = rgb(255, 196, 84), cold = rgb(92, 192, 236);

// Places and radii are shares of size, so a drum scales with it. turns is the number of rounds
// while beat goes from 0 to 1, and its sign is the direction; a whole number makes the clothes end
// where they began.
void drum(Drawing& d, Point middle, double size, Color water, const Moment& m, double turns) {
    d.part();
    d.circle(middle, size * 1.06, chrome).depth(9);
    d.part();
    const Shape& glass = d.circle(middle, size * 0.94, shaded(water, 0.55)).flat();
    for (int i = 0; i < 28; ++i) {  // its holes
        // 137.5 degrees is close to the golden angle, and the square root gives each hole about
        // the same area, so they spread evenly. The last one, i = 27, lies at 0.17 * sqrt(27.5) =
        // 0.89 of size, still within the glass at 0.94.
        const Point at = towards(i * 137.5) * (size * 0.17 * std::sqrt(i + 0.5));
        d.circle(middle + at, size * 0.03, shaded(water, 0.72)).detail();
    }
    constexpr Color clothes[] = {rose, leaf, honey, grape, cream, sea};
    // Six places, 60 degrees apart, one for each colour in the array; the two counts have to
    // agree.
    for (int i = 0; i < 6; ++i) {  // what goes round in it
        const double angle = i * 60 + m.beat * 360 * turns;
        const Point at = middle + towards(angle) * (size * 0.66);
        // along follows the circle and out points away from the middle, so a garment turns with
        // the drum instead of staying upright.
        const Point along = towards(angle + 90) * (size * 0.26), out = towards(angle) * (size * 0.12);
        d.part();
        d.blob({at - along, at - out, at + along, at + along * 0.5 + out, at - along * 0.4 + out}, clothes[i])
            .depth(4)
            .on(glass);
    }
    // Comes after the clothes, so that those at the bottom show through the water. Its corners lie
    // outside the round glass, hence on(glass).
    d.polygon({middle + Point{-size, size * 0.42}, middle + Point{size, size * 0.36},
               middle + Point{size, size}, middle + Point{-size, size}},
              water)
        .detail()
        .see_through(0.5)
        .on(glass);
    // The suds run from -0.8 to 0.8 of size along the water's edge, which rises slightly from 0.42
    // on the left to 0.36 on the right.
    for (int i = 0; i < 9; ++i)
        d.circle(middle + Point{(i - 4) * size * 0.2, size * (0.38 + scatter(i) * 0.07)},
                 size * (0.06 + scatter(i, 1) * 0.05), cream)
            .detail()
            .see_through(0.85)
            .on(glass);
    d.stroke(curve({middle + Point{-size * 0.72, -size * 0.2}, middle + Point{-size * 0.55, -size * 0.56},
                    middle + Point{-size * 0.2, -size * 0.74}}),
             {size * 0.035}, cream)
        .detail()
        .see_through(0.7);
}

void launderette(Drawing& d, const Moment& m) {
    constexpr InRoom in{29, 4};
    in.box(d, 30, 8, 84, 80, rgb(64, 74, 112), 8).flat();
    for (int i = 0; i < 12; ++i)  // tiles
        d.line_to(in(30, 12 + i * 5.8), in(84, 12 + i * 5.8), 1, rgb(82, 94, 134)).detail();
    for (int i = 0; i < 9; ++i)
        d.line_to(in(35 + i * 5.8, 8), in(35 + i * 5.8, 80), 1, rgb(82, 94, 134)).detail();
    // All drums come before the frame and the shelves, which then cover parts of their rims. The
    // middle one turns against the other two.
    drum(d, in(57, 22), 164, hot, m, 1);
    drum(d, in(57, 45.5), 158, warm, m, -1);
    drum(d, in(57, 68.5), 158, cold, m, 1);

    d.part();
    footing(d, in({{30, 8}, {84, 8}, {84, 70}, {81, 70}, {81, 11}, {33, 11}, {33, 16}, {30, 16}}), enamel, 8)
        .depth(9);
    paint_text(d, "WASH TILL YOU DROP", in(36, 8.8), 19, sea);
    const std::pair<double, Color> dials[] = {{12.0, hot}, {36.0, warm}, {60.0, cold}};
    for (const auto& [y, color] : dials) {
        in.box(d, 81.6, y, 83.4, y + 6, shade, 6).flat();
        d.circle(in(82.5, y + 1.6), 9, color).detail();
        d.circle(in(82.5, y + 4.4), 7, cream).detail();
    }
    // The literals of the first pair set the type of the list, hence 30.0 and not 30. The upper
    // shelf runs from the left side to 66, the lower one from 48 to the right side, so the gaps
    // lie on opposite sides.
    for (const auto& [left, top] : {std::pair{30.0, 33.0}, {48.0, 56.0}}) {
        d.part();
        in.box(d, left, top, left + 36, top + 2, enamel, 5).depth(7);
    }
    d.part();  // softener
    in.box(d, 58, 31.2, 60, 33.2, cold, 4).depth(4);
    in.box(d, 58.5, 30, 59.5, 31.4, red, 2);

    d.part();  // powder, the large size
    in.box(d, 55, 40, 59, 55, warm, 4).depth(10);
    d.part();
    d.circle(in(57, 45), 26, red).flat();
    paint_text(d, "SUD", in(55.5, 44.4), 19, cream);
    paint_text(d, "NOW", in(55.5, 49), 17, red);
    d.line_to(in(55.4, 52.4), in(58.6, 52.4), 2, red).detail();
    d.part();  // somebody has forgotten a sock
    footing(d, in({{56, 5}, {58, 5}, {58, 7.2}, {58.8, 8.4}, {56, 8.4}}), rose, 2).depth(3);
}

// What is pegged between these dries by morning.
void poles(Drawing& d, const Moment&) {
    constexpr InRoom in{90, 6};
    d.part();
    in.box(d, 91, 7, 94, 81, post, 6).depth(10);
    d.part();
    in.box(d, 101, 16, 103, 78, post, 6).depth(8);
    for (int i = 0; i < 8; ++i) {
        in.box(d, 91.2, 14 + i * 8.4, 93.8, 15 + i * 8.4, shaded(post, 0.2), 0).detail();
        in.box(d, 101.2, 20 + i * 7, 102.8, 21 + i * 7, shaded(post, 0.2), 0).detail();
    }
    // The first towel starts at 94, the edge of the left post, and the second ends at 101, the
    // edge of the right one. Each thus touches one post and leaves room beside it.
    for (const auto& [left, top, color] : {std::tuple{94.0, 52.0, rose}, {98.0, 30.0, leaf}}) {  // towels
        d.part();
        in.box(d, left, top, left + 3, top + 2, color, 5).depth(4);
        d.line_to(in(left, top + 1), in(left + 3, top + 1), 2, lit(color)).detail();
    }
}

// All that he has is in there. He waits, until everybody has to run.
void customer(Drawing& d, const Moment& m) {
    // For arms and legs running comes before both words, and stop before ready. The marks on the
    // face go by the words alone.
    const bool stands = m.says("stop"), thinks = m.says("ready"), runs = m.frame > 0;
    // A full stride takes eight frames: the legs are widest at frame 2, together at 4 and widest
    // the other way round at 6. Standing, each leg keeps 8 degrees to its side.
    const double swing = runs ? 44 * std::sin(m.frame * pi / 4) : 8;
    const Point hip{60, 104}, neck{runs ? 68.0 : 60.0, 52};
    for (const double side : {-1.0, 1.0}) {
        const Point knee = hip + towards(side * swing) * 32;
        d.stroke({hip, knee, knee + towards(side * swing - (runs ? 34 : 0)) * 32}, {10, 8, 7}, skin).flat();
        // In a run the arm swings against the leg of the same side, 1.4 times as far. When
        // thinking, only the arm with side 1 goes up; the other hangs at 18 degrees.
        const double lifts = runs                 ? side * -swing * 1.4
                             : stands             ? side * 34
                             : thinks && side > 0 ? 150
                                                  : side * 18;
        const Point elbow = neck + Point{0, 8} + towards(lifts) * 24;
        d.stroke({neck + Point{0, 8}, elbow,
                  elbow + towards(runs                 ? lifts + 70
                                  : stands             ? -side * 60
                                  : thinks && side > 0 ? 215
                                                       : lifts) *
                              24},
                 {9, 8, 7}, skin)
            .flat();
    }
    d.stroke({hip, neck}, {17, 18}, skin).flat();
    d.part();
    const Shape& pants =
        d.polygon({hip + Point{-20, -14}, hip + Point{20, -14}, hip + Point{24, 20}, hip + Point{3, 20},
                   hip + Point{0, 8}, hip + Point{-3, 20}, hip + Point{-24, 20}},
                  cream, 4)
            .flat();
    for (int i = 0; i < 5; ++i)
        d.circle(hip + Point{-16.0 + i * 8, i % 2 ? -4.0 : 7.0}, 3, red).detail().on(pants);
    d.part();
    const Point head = neck + Point{runs ? 6.0 : 0, -24};
    d.circle(head, 20, skin).flat();
    paint_eyes(d, neck + Point{runs ? 10.0 : 2, -27}, 13, 6, {runs ? 1.0 : 0.4, stands ? 0.6 : 0});
    if (thinks)
        d.stroke({head + Point{-18, -12}, head + Point{0, -18}, head + Point{18, -12}}, {5, 7, 5}, bark)
            .flat();
    if (stands) d.line_to(neck + Point{-7, -13}, neck + Point{7, -13}, 2, bark).detail();
}

const Table<Motif> pictures{
    {"street_launderette", launderette}, {"street_washingpoles", poles}, {"street_customer", customer}};

}  // namespace

}  // namespace art
