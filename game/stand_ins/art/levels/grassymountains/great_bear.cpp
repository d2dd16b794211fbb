/*
 * Paints a bear made of night sky, too large for one picture: the far side seen behind the road,
 * the body in front, and eyelids and tail apart, besides a comet and two single stars. Outlines
 * are given in the room's cells and turned into picture points, which is how the parts fit
 * together. Stars, the lines between them and the dust come from three helpers that the painters
 * share. Fills go first, then dust, then teeth, eye and constellations, as what comes later covers
 * what came before.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The Great Bear, as near as one gets to it. He sleeps with his mouth open, and below his ribs runs the Milky
// Way.
namespace art {

namespace {

constexpr Color coat = rgb(58, 70, 158), deep = rgb(30, 34, 96), shine = rgb(156, 196, 255),
                starlight = rgb(255, 244, 190);
// Used by both bear and inside, so the two lie exactly over each other if their pictures are put
// at the same corner. The point 21, 46 comes out 1 cell in and 32 down.
constexpr half::InRoom cells{20, 14};  // his picture begins there

void star(Drawing& d, Point middle, double size) {
    d.circle(middle, size * 1.5, shine).see_through(0.25).soft(size * 0.6).detail();
    std::vector<Point> rays;
    // Long and short rays take turns, which leaves four points at right angles: with a size of 12
    // they reach 12, and the hollows between them 3.36.
    for (int i = 0; i < 8; ++i) rays.push_back(middle + towards(i * 45) * (i % 2 ? size * 0.28 : size));
    d.polygon(rays, starlight).detail();
}

void line_of_stars(Drawing& d, const std::vector<Point>& points, double size) {
    // Starts at the second point and looks back, so no points or a single one give no line. The
    // stars come afterwards and cover the joints.
    for (std::size_t i = 1; i < points.size(); ++i)
        d.line_to(points[i - 1], points[i], 1.4, shine).see_through(0.8).detail();
    for (const Point& point : points) star(d, point, size);
}

// Strews over the whole width and height and leaves it to the shape to keep its share. The numbers
// depend on i alone, so shapes dusted with the same measures take their specks from one common
// sky.
void dust(Drawing& d, const Shape& on, int many, double width, double height) {
    for (int i = 0; i < many; ++i)
        d.circle({scatter(i, 3) * width, scatter(i, 4) * height}, 0.7 + scatter(i, 5) * 1.3,
                 i % 4 ? shine : starlight)
            .detail()
            .on(on);
}

// What shows behind the road: his far side, and what he has swallowed
void inside(Drawing& d, const Moment& m) {
    d.outline = 0;
    const Shape& belly =
        d.polygon(cells({{31, 36}, {66, 31}, {118, 31}, {118, 49}, {98, 53}, {78, 53}, {70, 47}, {31, 47}}),
                  rgb(44, 30, 92), 10)
            .flat();
    const std::vector<Point> way =
        curve(cells({{36, 45}, {56, 41}, {72, 44}, {86, 37}, {100, 40}, {118, 34}}));
    // From wide to narrow, each laid over the last: the share of pink grows from 0.11 at 80 to
    // 0.69 at 28, so the middle of the way shines brightest.
    for (const double wide : {80.0, 52.0, 28.0})
        d.stroke(way, std::vector<double>(way.size(), wide),
                 mix(rgb(74, 52, 140), rgb(214, 150, 220), 1 - wide / 90))
            .see_through(0.45)
            .soft(16)
            .detail()
            .on(belly);
    dust(d, belly, 420, m.width, m.height);
    for (int i = 0; i < 9; ++i)  // ribs
        d.stroke(curve(cells({{74.0 + i * 5, 31}, {71.0 + i * 5, 38}, {75.0 + i * 5, 46}})),
                 std::vector<double>(11, 2.5), shine)
            .see_through(0.3)
            .detail()
            .on(belly);
}

void bear(Drawing& d, const Moment& m) {
    // Line colour and outline are set before the first shape, for the whole bear to get them.
    d.line = shine;
    d.outline = 2.4;
    // This reference and those to leg and back are used again for the dust, after more shapes were
    // added, so a Drawing must leave its shapes where they are.
    const Shape& jaw =
        footing(
            d,
            cells(
                {{21, 46}, {76, 46}, {77, 46.4}, {77, 55}, {74, 57}, {70, 55}, {68, 50}, {26, 50}, {21, 48}}),
            coat, 5)
            .fade(deep)
            .depth(0);
    d.polygon(cells({{23, 46}, {70, 46}, {66, 47.3}, {26, 47.3}}), rose, 6).detail().on(jaw);
    for (const double x : {71.5, 73.5, 75.5})  // the claws of a paw that hangs over the edge
        d.line_to(cells(x, 54), cells(x, 56.6), 3, starlight).detail();
    d.part();
    const Shape& leg =
        footing(d,
                cells({{92, 37}, {118, 37}, {118, 49}, {113, 50}, {113, 56}, {106, 56}, {106, 49}, {92, 49}}),
                coat, 5)
            .fade(deep)
            .depth(0);
    d.part();
    const Shape& back = footing(d,
                                cells({{30, 36},
                                       {30, 28},
                                       {36, 28},
                                       {44, 20},
                                       {48.6, 20},
                                       {49, 17},
                                       {52, 17},
                                       {52.4, 20},
                                       {58, 20},
                                       {58, 28},
                                       {114, 28},
                                       {118, 32},
                                       {66, 32},
                                       {66, 36}}),
                                coat, 3)
                            .fade(deep)
                            .depth(0);
    // A box wants four numbers instead of points, so they are picked out one by one; the 0 stands
    // in the coordinate that is not used.
    d.box(cells(49.5, 17.6).x, cells(0, 17.6).y, cells(51.5, 0).x, cells(0, 20).y, rose, 5).detail();
    // Once the three large shapes are there, but before nose, teeth and eye, which stay free of
    // dust.
    for (const Shape* part : {&jaw, &leg, &back}) dust(d, *part, 260, m.width, m.height);
    d.part();
    footing(d, cells({{107.6, 35}, {110.4, 35}, {111, 37}, {107, 37}}), lit(coat, 0.2), 7)
        .depth(0);  // his hip
    star(d, cells(109, 36), 12);
    d.part();
    footing(d, cells({{30, 28}, {34, 28}, {34.6, 30}, {32, 32}, {30, 31.4}}), ink, 8).flat();  // nose
    d.part();
    // The fangs hang from the upper jaw at 36 down to 45, one cell above the lower jaw at 46.
    for (const double x : {33.0, 35.0})
        footing(d, cells({{x, 36}, {x + 2, 36}, {x + 1.7, 43}, {x + 1, 45}, {x + 0.3, 43}}), cream, 3)
            .depth(4);
    d.part();
    footing(d, cells({{54, 46.4}, {54, 43.6}, {54.8, 43}, {55.5, 43.5}, {56.2, 43}, {57, 43.6}, {57, 46.4}}),
            cream, 4)
        .depth(5);  // a molar
    d.part();
    d.circle(cells(43, 25.4), 19, cream).flat();
    d.circle(cells(42.4, 25.6), 9, ink).flat();
    line_of_stars(
        d, {cells(32, 34), cells(45, 31), cells(57, 23), cells(72, 30), cells(92, 29.6), cells(113, 30.4)},
        9);
    line_of_stars(d, {cells(113, 39), cells(110, 47), cells(109, 54)}, 8);
    line_of_stars(d, {cells(57, 48), cells(74, 48), cells(73, 53)}, 8);
}

void lids(Drawing& d, const Moment&) {
    d.outline = 0;
    // At 22 it is larger than the eye of 19 in bear, and hides it when laid over its middle.
    d.circle({24, 24}, 22, coat).detail();
    d.stroke(curve({{6, 24}, {24, 34}, {42, 24}}), std::vector<double>(11, 2.2), shine).detail();
}

void tail(Drawing& d, const Moment&) {  // of three stars, and one grinds along it
    // Hides the cells above: the tail is a picture of its own with its own corner, so 118, 29 is 2
    // cells in and 3 down.
    const half::InRoom cells{116, 26};
    d.outline = 0;
    line_of_stars(d, {cells(118, 29), cells(125, 36.4), cells(132, 43.3), cells(140, 43.3)}, 11);
}

// The length follows the width, but the height is fixed at 64. The head sits 36 from the right
// end, where its rays of 28 keep between 4 and 60.
void comet(Drawing& d, const Moment& m) {
    d.line = shine;
    d.polygon({{0, 2}, {m.width - 4, 0}, {m.width, 32}, {m.width - 4, 64}, {0, 62}}, rgb(104, 150, 240), 4)
        .fade(rgb(70, 90, 200))
        .depth(0);
    for (int i = 0; i < 4; ++i) d.line_to({8, 10.0 + i * 14}, {m.width - 60, 14.0 + i * 11}, 2, ice).detail();
    d.part();
    star(d, {m.width - 36, 32}, 28);
}

void fallen_star(Drawing& d,
                 const Moment&) {  // as wide and as high as what one jumps over, and its rays around that
    d.circle({144, 90}, 75, starlight).see_through(0.2).soft(30).detail();
    d.polygon({{96, 180}, {96, 90}, {108, 84}, {180, 84}, {192, 90}, {192, 180}}, ice, 4)
        .depth(8);  // in a heap of snow
    d.part();
    std::vector<Point> rays;
    // Ten rays, 36 degrees apart and in turn 84 and 46 long, make five points; the 8 degrees more
    // set it askew.
    for (int i = 0; i < 10; ++i) rays.push_back(Point{144, 82} + towards(i * 36 + 8) * (i % 2 ? 46 : 84));
    d.polygon(rays, honey, 6).depth(12);
    d.part();
    paint_eyes(d, {146, 76}, 26, 15, {0.5, -0.8});
    d.stroke(curve({{130, 104}, {146, 96}, {162, 104}}), std::vector<double>(11, 3), ink).detail();
}

// Swells between 27 and 41 around the middle, with a glow half as large again, up to about 61.
void lamp_star(Drawing& d, const Moment& m) { star(d, {m.width / 2, m.height / 2}, 34 + m.wave() * 7); }

const Table<Motif> pictures{
    {"alp_greatbear", bear},
    {"alp_greatbearinside", inside},
    {"alp_greatbearlids", lids},
    {"alp_greatbeartail", tail},
    {"alp_comet", comet},
    {"alp_lampstar", lamp_star},
    {"alp_fallenstar", fallen_star, 288, 180},
};

}  // namespace

}  // namespace art
