/*
 * Draws presents whose wrapping gives away what is inside, with tags that claim something else,
 * and beside them a surprise and a spoon. The elephant, the cat and the cactus share the helpers:
 * a body is drawn first, the ribbon is laid on that shape, then bow and tag go on top. That order
 * matters, since later shapes cover earlier ones. The elephant and the surprise are placed in room
 * coordinates through InRoom, while the others use the coordinates of their own small pictures,
 * whose sizes stand in the table at the end.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Presents of which nobody must guess what they are
namespace art {

namespace {

using half::InRoom;

constexpr Color paper = rgb(84, 140, 214), ribbon = rgb(206, 62, 74);

// One loop is drawn twice, with side turning only its x around. The knot comes last to hide where
// the loops meet. At size 1.1 the loops reach 30.8 to either side.
void bow(Drawing& d, Point knot, double size, Color color) {
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob({knot, knot + Point{side * 20, -14} * size, knot + Point{side * 28, 0} * size,
                knot + Point{side * 18, 10} * size},
               color)
            .depth(3);
    d.circle(knot, 7 * size, color).depth(2);
}

// The corner is the top left of the tag's bounds, not a point on its outline: the left end tapers
// to a tip at half its height of 28. The string goes first so that the tag covers its end. Nothing
// here measures the words, so whoever calls must give a width that holds them.
void tag(Drawing& d, std::string_view words, Point knot, Point corner, double width) {
    d.line_to(knot, corner + Point{4, 14}, 1.6, bark).detail();
    d.part();
    d.polygon({corner + Point{0, 14}, corner + Point{10, 0}, corner + Point{width, 0},
               corner + Point{width, 28}, corner + Point{10, 28}},
              cream, 3)
        .depth(4);
    paint_text(d, words, corner + Point{14, 7}, 14, brick);
}

// Width and height count from the picture's origin, not from the shape, so they must reach its far
// edge; what falls beside the shape is left to on. Odd rows start at 6 instead of 19, half of the
// 26 between dots. A height of 192 gives nine rows, the last at 184.
void dots(Drawing& d, const Shape& on, double width, double height, Color color) {
    int row = 0;
    for (double y = 8; y < height; y += 22, ++row)
        for (double x = row % 2 ? 6 : 19; x < width; x += 26) d.circle({x, y}, 4, color).detail().on(on);
}

// He lies on the belt; one climbs him by his trunk.
void elephant(Drawing& d, const Moment&) {
    constexpr InRoom in{63, 34};
    d.part();
    d.stroke(curve({in(66.4, 40), in(64.8, 41.6), in(65, 44)}), {5, 4, 6}, paper).depth(2);
    d.part();
    // The back is level at 38 from 67 to 80, then the trunk falls 8 over 8 to the ground at 46.
    // The feet stand at 46 as well, with the belly one higher between them. The tail was drawn
    // before, so its root is hidden under this body.
    const Shape& body = footing(d,
                                in({{66, 46},
                                    {66, 39},
                                    {67, 38},
                                    {80, 38},
                                    {88, 46},
                                    {84.6, 46},
                                    {80.4, 42.4},
                                    {79.8, 46},
                                    {75.8, 46},
                                    {75.4, 45},
                                    {71, 45},
                                    {70.6, 46}}),
                                paper, 5)
                            .depth(13);
    dots(d, body, 420, 200, lit(paper, 0.45));
    d.line_to(in(70.6, 38), in(70.6, 46), 6, ribbon).detail().on(body);
    d.part();
    // A slightly darker paper and a part of its own set the ear off from the body it lies on.
    d.blob(in({{74, 39}, {76.8, 38.6}, {78, 41}, {76.6, 44.4}, {74.4, 43.6}, {73, 41}}), shaded(paper, 0.12))
        .depth(8);
    bow(d, in(70.6, 38.6), 1.1, ribbon);
    tag(d, "A BOOK", in(70.6, 39), in(66.6, 40.6), 92);
}

// What looks out once it is too late
void surprise(Drawing& d, const Moment& m) {
    constexpr InRoom in{74, 32};
    d.part();
    d.polygon(in({{77.4, 39},
                  {78.4, 38.4},
                  {79.4, 39},
                  {80.8, 38.8},
                  {81, 40.6},
                  {80, 41.4},
                  {78.6, 41},
                  {77.6, 41.4}}),
              rgb(150, 152, 176), 2)
        .depth(3);
    d.circle(in(79.2, 39.9), 10, cream).flat();
    // Only the pupil moves with the wave; its middle is 0.2 right of the eye's, so it looks that
    // way on the whole.
    d.circle(in(79.4 + 0.2 * m.wave(), 39.9), 4.4, ink).detail();
    paint_speech(d, "SURPRISE!", in(75, 33), 22, in(81, 39));
}

// Fills nearly the whole picture, so it has to be drawn before what it wraps. The streaks start
// above the top edge and lean left: at a width of 128 the first runs from 25.6 to -12.8, and on
// holds it to the film.
void film(Drawing& d, const Moment& m) {  // what is too thin to be wrapped in paper
    const Shape& around = d.box(1, 1, m.width - 1, m.height, rgb(232, 206, 222), 4).flat();
    for (const double x : {0.2, 0.75})
        d.line_to({m.width * x, -8}, {m.width * (x - 0.3), 60}, 5, cream).detail().on(around);
}

// It sits as it always does.
void cat(Drawing& d, const Moment& m) {
    film(d, m);
    d.part();
    d.stroke(curve({{112, 176}, {124, 140}, {112, 112}}), {9, 8, 6}, honey).depth(3);
    d.part();
    // Both halves mirror each other around x = 64, where the ribbon runs down; a point moved on
    // one side needs its partner moved too.
    const Shape& body = d.polygon({{4, 190},
                                   {6, 100},
                                   {16, 70},
                                   {12, 4},
                                   {40, 28},
                                   {88, 28},
                                   {116, 4},
                                   {112, 70},
                                   {122, 100},
                                   {124, 190}},
                                  honey, 9)
                            .depth(12);
    dots(d, body, 128, 192, orange);
    d.line_to({64, 26}, {64, 192}, 8, ribbon).detail().on(body);
    d.line_to({0, 100}, {128, 100}, 8, ribbon).detail().on(body);
    bow(d, {64, 100}, 1.1, ribbon);
    tag(d, "SOCKS", {64, 104}, {34, 136}, 84);
}

void cactus(Drawing& d, const Moment& m) {
    film(d, m);
    d.part();
    d.stroke(curve({{48, 150}, {14, 146}, {12, 96}}), {13, 13, 12}, leaf).depth(4);
    d.stroke(curve({{48, 120}, {82, 116}, {84, 62}}), {13, 13, 12}, leaf).depth(4);
    d.part();
    const Shape& stem = d.stroke({{48, 190}, {48, 30}}, {29, 28}, leaf).depth(9);
    d.part();
    // The pot comes after the stem and hides its foot, which reaches down to 190 behind the rim at
    // 168.
    const Shape& pot = d.polygon({{4, 168}, {92, 168}, {84, 222}, {12, 222}}, mint, 4).depth(9);
    for (int i = 0; i < 26; ++i) {  // it has come through the paper
        // The spikes are not tied to the stem by on, so they may stick out past its edge. Steps of
        // 63 degrees repeat only after 40 spikes, so these 26 all point different ways.
        const Point root{24 + 48 * scatter(i, 1), 14 + 150 * scatter(i, 2)};
        d.line_to(root, root + towards(i * 63) * 9, 1.5, cream).detail();
    }
    d.line_to({20, 84}, {76, 84}, 7, ribbon).detail().on(stem);
    d.line_to({0, 192}, {96, 192}, 7, ribbon).detail().on(pot);
    bow(d, {48, 84}, 0.9, ribbon);
    tag(d, "A BALL", {48, 90}, {4, 112}, 90);
}

// Somebody has left it in his jelly. The handle hangs into the way home.
void spoon(Drawing& d, const Moment&) {
    // The upper end begins at -8, above the picture, so that the handle seems to go on beyond it.
    const Shape& handle =
        d.polygon({{30, -8}, {66, -8}, {94, 236}, {84, 286}, {12, 286}, {2, 236}}, smoke, 12).depth(12);
    d.line_to({40, 0}, {30, 180}, 4, cream).detail().on(handle);
    paint_centred(d, "LICK", {48, 206}, 18, slate);
    paint_centred(d, "ME", {48, 234}, 18, slate);
}

// Width and height must fit the fixed numbers in the functions: the cat is centred on 64 for 128,
// cactus and spoon on 48 for 96. Another size here would stretch the film but not what sits in it.
const Table<Motif> pictures{{"strongcold_spoon", spoon, 96, 288},
                            {"strongcold_elephant", elephant},
                            {"strongcold_surprise", surprise},
                            {"strongcold_wrappedcat", cat, 128, 192},
                            {"strongcold_wrappedcactus", cactus, 96, 224}};

}  // namespace

}  // namespace art
