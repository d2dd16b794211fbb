/*
 * Paints six sleeping toys in one picture of 512 by 288, and the frame chooses which. Every toy
 * has a broad shape whose straight upper edge lies at back, and most have a stitched seam just
 * below it. Parts that stick out are drawn before the body when it should hide their roots, and
 * after it when they lie in front. All positions are fixed numbers.
 */
#include <array>
#include <iterator>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// Soft things that once hung above a bed. Each has a flat back, from 16 cells by three above its picture's
// foot.
namespace art {

namespace {

constexpr Color wool = rgb(250, 244, 232), blue = rgb(124, 176, 240), gold = rgb(252, 206, 96),
                coral = rgb(244, 128, 120), lime = rgb(170, 214, 110), lilac = rgb(206, 160, 236);
// The seams and faces have their own numbers and don't follow when this is changed.
constexpr double back = 96;  // where one runs

// Curves the line into many short pieces and draws every second one, which leaves the gaps between
// the stitches. The list is a copy, so it can be replaced by its own curve.
void seam(Drawing& d, const Shape& on, std::vector<Point> along, Color color) {
    along = curve(along, 12);
    // Written as i + 1 so that an empty list draws nothing; size() - 1 would wrap round to a huge
    // number.
    for (std::size_t i = 0; i + 1 < along.size(); i += 2)
        d.line_to(along[i], along[i + 1], 1.6, shaded(color, 0.35)).detail().on(on);
}

// Size is the distance from the middle to each closed eye, and the rest follows from it. With 20
// the cheeks lie 34 out and 18 down, the mouth 16 down, and the whole face is 42 wide to each
// side.
void sleeping_face(Drawing& d, Point at, double size) {
    for (const double side : {-1.0, 1.0}) {
        paint_bend(d, at + Point{side * size, 0}, size * 0.5, size * 0.35, 3.4);
        d.ellipse(at + Point{side * size * 1.7, size * 0.9}, size * 0.4, size * 0.26, rose)
            .detail()
            .see_through(0.6);
    }
    paint_bend(d, at + Point{0, size * 0.8}, size * 0.3, size * 0.22, 3);
}

void whale(Drawing& d) {
    // The tail fin, whose root disappears under the body.
    d.blob({{4, 60}, {34, 22}, {56, 44}, {84, 20}, {98, 62}, {66, 110}, {30, 112}}, blue).depth(12);
    d.part();
    const Shape& body =
        d.polygon({{20, back}, {508, back}, {510, 170}, {460, 252}, {330, 284}, {160, 262}, {50, 180}}, blue,
                  18)
            .depth(22);
    // The belly goes past the body on the right and below, and counts on the body to hold it.
    d.blob({{210, 230}, {360, 214}, {520, 190}, {480, 300}, {260, 300}}, wool).detail().on(body);
    seam(d, body, {{60, 128}, {250, 120}, {500, 124}}, blue);
    sleeping_face(d, {404, 166}, 26);
}

void half_moon(Drawing& d) {
    // Mirrored round 256, lying on its curve with the cut side up.
    const Shape& body =
        d.polygon({{4, back}, {508, back}, {486, 172}, {410, 246}, {256, 284}, {102, 246}, {26, 172}}, gold,
                  14)
            .depth(24);
    for (const Point spot : {Point{90, 150}, Point{150, 214}, Point{410, 160}})
        d.circle(spot, 20, shaded(gold, 0.14)).detail().on(body);
    seam(d, body, {{40, 122}, {256, 116}, {474, 122}}, gold);
    sleeping_face(d, {262, 172}, 34);
}

void cloud(Drawing& d) {
    // The highest puffs reach 98, so none rises above the back. Only the first entry has to name
    // std::array, and the others take their type from it.
    for (const auto& [x, y, size] :
         {std::array{70.0, 160.0, 62.0}, {176.0, 200.0, 78.0}, {318.0, 204.0, 80.0}, {440.0, 162.0, 64.0}})
        d.circle({x, y}, size, wool).depth(14);
    // Fills the dips between the puffs, which gives the cloud its straight upper edge.
    const Shape& top = d.box(6, back, 506, 176, wool, 20).flat();
    seam(d, top, {{30, 118}, {256, 114}, {482, 118}}, wool);
    sleeping_face(d, {250, 186}, 30);
}

void plane(Drawing& d) {
    // The fin reaches 8 below the back, so that the body drawn over it leaves no gap.
    d.polygon({{6, 14}, {52, 14}, {104, back + 8}, {20, back + 8}}, coral, 10).depth(8);
    d.part();
    const Shape& body =
        d.polygon({{10, back}, {470, back}, {508, 140}, {500, 190}, {430, 230}, {150, 222}, {30, 160}}, coral,
                  16)
            .depth(22);
    seam(d, body, {{40, 120}, {256, 116}, {470, 122}}, coral);
    for (double x = 110; x < 330; x += 54) d.circle({x, 154}, 17, ice).flat().on(body);
    sleeping_face(d, {420, 160}, 22);
    d.part();
    d.polygon({{190, 200}, {320, 200}, {250, 284}, {170, 284}}, shaded(coral, 0.15), 12).depth(10);
}

void little_bed(Drawing& d) {
    for (const double x : {26.0, 462.0}) d.box(x, 190, x + 26, 286, cocoa, 6).depth(6);
    d.box(4, 40, 40, 250, cocoa, 14).depth(8);
    d.part();
    const Shape& quilt = d.box(10, back, 508, 232, lilac, 12).depth(16);
    // Eight columns in two rows: i % 8 is the column and i / 8 the row. The upper row gets the
    // even columns and the lower one the odd, so 9 lands in the second column, at 195 and 166.
    for (int i = 0; i < 16; ++i)
        if (i % 2 == i / 8)
            d.box(150 + i % 8 * 45, 108 + i / 8 * 58, 195 + i % 8 * 45, 166 + i / 8 * 58, wool, 4)
                .detail()
                .on(quilt);
    d.part();
    d.box(40, back + 4, 144, 176, wool, 20).depth(8);
    sleeping_face(d, {92, 134}, 18);
}

void ladybird(Drawing& d) {
    for (const double x : {110.0, 220.0, 330.0}) d.stroke({{x, 220}, {x - 16, 280}}, {9, 11}, ink).flat();
    d.part();
    const Shape& shell =
        d.polygon({{8, back}, {420, back}, {430, 190}, {340, 250}, {110, 250}, {16, 190}}, red, 20).depth(22);
    for (const Point spot :
         {Point{70, 150}, Point{160, 210}, Point{210, 140}, Point{300, 200}, Point{350, 134}})
        d.circle(spot, 24, ink).detail().on(shell);
    seam(d, shell, {{40, 112}, {220, 108}, {400, 112}}, red);
    d.part();
    // The head overlaps the shell from 404 to 420, so the two edges make one unbroken back.
    d.polygon({{404, back}, {504, back}, {508, 180}, {460, 218}, {404, 210}}, slate, 16).depth(10);
    sleeping_face(d, {456, 146}, 18);
}

void plush(Drawing& d, const Moment& m) {
    constexpr void (*toys[])(Drawing&) = {whale, half_moon, cloud, plane, little_bed, ladybird};
    d.outline = 3;
    // The size is taken from the list, so a new toy only has to be added there. After the last one
    // the frames start again with the whale.
    toys[m.frame % std::size(toys)](d);
}

// The size has to fit the toys' fixed numbers, which go up to 510 across and 286 down.
const Table<Motif> pictures{{"terraria_plush", plush, 512, 288}};

}  // namespace

}  // namespace art
