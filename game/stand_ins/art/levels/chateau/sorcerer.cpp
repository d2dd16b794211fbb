/*
 * Draws a sleeper under a starry blanket, his snore, an open book and a pot. The sleeper is one
 * very wide picture, built from the hat on the right to the feet on the left, so that each part
 * covers the end of the one before. Its upper edges must meet at the same heights, since they are
 * what one runs over. Blanket, hat and pot share one helper for their stars, which ties each star
 * to the shape it lies on.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

// He wanted to rest his eyes for a minute. One runs over him from his feet to the tip of his hat, so his
// outline is that of the ground; the mattress begins at y = 256.
namespace art {

namespace {

constexpr Color quilt = rgb(72, 84, 150), beard = rgb(236, 236, 244), cap = rgb(88, 52, 128),
                nose_red = rgb(232, 108, 96);

void star(Drawing& d, Point at, double size, const Shape& cloth) {
    std::vector<Point> points;
    // Ten points, 36 degrees apart, alternate between the full size and 0.45 of it: 24 and 10.8
    // for the hat. The 180 turns the first tip up.
    for (int i = 0; i < 10; ++i) points.push_back(at + towards(i * 36 + 180) * (i % 2 ? size * 0.45 : size));
    d.polygon(points, honey, 1).detail().on(cloth);
}

void sorcerer(Drawing& d, const Moment&) {
    d.outline = 3;
    // Kept as a reference while more shapes are added, so it relies on Drawing leaving earlier
    // shapes in place.
    const Shape& hat =
        d.polygon({{2238, 165}, {2304, 99}, {2400, 99}, {2652, 226}, {2652, 286}, {2238, 286}}, cap)
            .depth(16);
    for (const Point at : {Point{2380, 180}, {2460, 230}, {2560, 240}}) star(d, at, 24, hat);
    d.part();
    // Climbs at 45 degrees, as the hat's brim does beside it.
    footing(d, {{2240, 165}, {2274, 131}, {2274, 286}, {2240, 286}}, honey, 5).depth(6);
    d.part();
    footing(d, {{1984, 162}, {2246, 162}, {2246, 286}, {1984, 286}}, skin, 4).depth(10);
    d.stroke(curve({{2176, 200}, {2200, 216}, {2224, 200}}), {4}, ink).detail();  // fast asleep
    d.stroke(curve({{2178, 184}, {2200, 176}, {2228, 184}}), {9}, beard).flat();
    d.circle({2130, 240}, 22, rose).detail().see_through(0.5);
    d.part();
    footing(d, {{1985, 99}, {2112, 99}, {2176, 164}, {2150, 190}, {1985, 190}}, nose_red, 12).depth(14);
    d.ellipse({2030, 122}, 18, 9, lit(nose_red, 0.6)).detail();
    d.part();
    const Shape& hair =
        footing(d,
                {{1590, 227}, {1826, 227}, {1890, 163}, {1990, 163}, {2060, 200}, {2040, 286}, {1590, 286}},
                beard, 4)
            .depth(10);
    // The upper ends are 40 apart and the lower ones 44. The first strand ends at y = 200, above
    // the beard's 227 there, so on(hair) has to hold it.
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({{1640.0 + i * 44, 286}, {1670.0 + i * 44, 236}, {1720.0 + i * 40, 200}}), {2.4},
                 shaded(beard, 0.2))
            .detail()
            .on(hair);
    d.part();
    // Ends at y = 227, the height at which the beard begins, and overlaps it from 1590 to 1650, so
    // there is no step or gap between the two.
    const Shape& cloth = d.polygon({{90, 259},
                                    {224, 131},
                                    {320, 131},
                                    {416, 227},
                                    {672, 227},
                                    {736, 195},
                                    {864, 67},
                                    {1376, 67},
                                    {1504, 195},
                                    {1568, 227},
                                    {1650, 227},
                                    {1630, 286},
                                    {90, 286}},
                                   quilt)
                             .depth(22);
    // The remainder is taken before the 110 is added, so y stays within 110 to 269: 110, 181, 252,
    // 163 and so on. Sizes go 13, 18, 23. Some stars miss the blanket altogether, which on(cloth)
    // takes care of.
    for (int i = 0; i < 26; ++i) star(d, {150 + i * 58.0, 110.0 + i * 71 % 160}, 13 + i % 3 * 5, cloth);
    d.polygon({{1568, 220}, {1660, 220}, {1640, 290}, {1548, 290}}, cream).detail().on(cloth);
    // Drawn after the blanket, so the second foot, from 56 to 126, lies over its edge at 90.
    for (const double x : {40.0, 92.0}) {  // the blanket is too short
        d.part();
        d.blob({{x - 36, 284}, {x - 34, 262}, {x - 10, 258}, {x + 30, 259}, {x + 34, 284}}, skin).depth(6);
    }
}

void snore(Drawing& d, const Moment& m) { paint_snore(d, m, {24, 128}, 3, 16); }

// How far he got
void open_book(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.polygon({{1, 130}, {32, 130}, {160, 3}, {288, 3}, {416, 130}, {447, 130}, {447, 158}, {1, 158}}, brick,
              3)
        .depth(12);
    d.part();
    d.box(6, 140, 442, 157, cream, 3).flat();
    d.polygon({{190, 40}, {258, 40}, {258, 56}, {190, 56}}, honey, 3).detail();
    d.polygon({{170, 72}, {278, 72}, {278, 80}, {170, 80}}, honey, 3).detail();
    d.circle({224, 108}, 17, honey).detail();
    // A disc in the cover's colour turns the honey one into a crescent. It is 8.6 off the middle,
    // and 8.6 + 14 exceeds 17, so it cuts through the rim.
    d.circle({231, 103}, 14, brick).detail();
}

void pot(Drawing& d, const Moment&) {
    // Comes first, so that the pot covers both ends of the handle.
    d.stroke(curve({{88, 34}, {103, 50}, {88, 68}}), {5}, smoke);
    d.part();
    d.box(2, 8, 94, 95, smoke, 9).depth(10);
    d.part();
    d.box(1, 2, 95, 20, cream, 5).depth(4);
    // The blue disc is an argument, hence drawn before the star that goes on it.
    star(d, {47, 54}, 17, d.circle({47, 54}, 22, sea).flat());
}

const Table<Motif> pictures{{"chateau_sorcerer", sorcerer, 2656, 288},
                            {"chateau_snore", snore, 128, 160},
                            {"chateau_openbook", open_book, 448, 160},
                            {"chateau_pot", pot, 96, 96}};

}  // namespace

}  // namespace art
