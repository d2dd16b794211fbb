/*
 * Draws six museum pieces, each by a function that adds shapes to a Drawing from back to front, so
 * that what is added later covers what came before. The table at the end ties each function to a
 * name and a canvas size, and no state is kept between calls. Positions given through at() are in
 * cells, while the sail and the seascape use plain drawing units. Sphinx, longship and wave are
 * turned to the left before their first shape; the sail is the one piece that moves its own points
 * with the moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The museum's largest exhibits: whoever flees runs over them. They look to where everybody runs, to the
// left.
namespace art {

namespace {

constexpr Color velvet = rgb(184, 50, 58);

constexpr Color sandstone = rgb(238, 196, 116), gold = rgb(250, 208, 80), lapis = rgb(58, 92, 176);

// Courses of stones, between two heights
void courses(Drawing& d, const Shape& wall, double left, double right, double top, double bottom,
             Color color) {
    // Rows lie one cell apart for as long as they start above bottom: from 5.9 to 12 that makes
    // seven, the last at 11.9. Lines run the full width whatever the wall's slope, and the last
    // joints reach past bottom, so on(wall) has to keep them to the wall.
    for (int row = 0; top + row < bottom; ++row) {
        d.line_to(at(left, top + row), at(right, top + row), 1.5, color).detail().on(wall);
        // The row shifts the first joint, and x and row together seed the later gaps, so that
        // joints of neighbouring rows don't line up. The fixed 1.6 keeps x advancing even where
        // scatter gives nothing.
        for (double x = left + scatter(row) * 2; x < right; x += 1.6 + scatter(int(x * 7), row) * 1.4)
            d.line_to(at(x, top + row), at(x, top + row + 1), 1.5, color).detail().on(wall);
    }
}

// Up her back, onto her headdress, and down past where her nose was
void sphinx(Drawing& d, const Moment& m) {
    // She is drawn facing right, with her profile at the greater x, and this turns her. It has to
    // come before the first shape.
    to_the_left(d, m);
    const Color joint = shaded(sandstone, 0.16);
    const Shape& body =
        d.polygon({at(0, 12), at(7, 5), at(24, 5), at(29, 8), at(29, 10), at(42, 10), at(42, 12)}, sandstone,
                  4)
            .depth(18);
    // The reference to body has to stay valid while all these lines are added to the same drawing.
    courses(d, body, 0, 42, 5.9, 12, joint);
    d.part();
    d.ellipse(at(9.4, 9.6), 108, 76, sandstone).depth(14);
    // A box takes drawing units, unlike at(), hence the factor cell on each side.
    d.box(7 * cell, 11 * cell, 16 * cell, 12 * cell, sandstone, 12).depth(8);
    d.part();
    d.stroke(curve({at(4.4, 8.4), at(2.6, 10.6), at(6, 11.5), at(8, 10.4)}), {9, 9, 8, 8},
             shaded(sandstone, 0.12));
    d.part();
    d.box(26 * cell, 10 * cell, 42 * cell, 12 * cell, sandstone, 14).depth(10);
    for (const double x : {39.6, 40.8})
        d.line_to(at(x, 10.9), at(x, 12), 3, shaded(sandstone, 0.35)).detail();
    d.part();  // her face; somebody took the nose home
    // Between heights 4 and 5.8 the profile steps back from x 29 to 28.4, which is where the nose
    // is gone.
    d.polygon({at(25, 1), at(29, 1), at(29, 4), at(28.4, 4.4), at(28.5, 5.4), at(29, 5.8), at(28.7, 7.6),
               at(25, 8.2)},
              lit(sandstone, 0.25), 5)
        .depth(10);
    d.ellipse(at(27.6, 3.6), 19, 10, cream);
    d.circle(at(27.9, 3.6), 7, ink).detail();
    d.stroke({at(26.4, 3.3), at(27.6, 2.9), at(28.7, 3.2)}, {3, 5, 3}, ink).detail();
    d.line_to(at(27.5, 6.5), at(28.7, 6.4), 3.5, rust).detail();
    d.part();
    d.polygon({at(27.6, 7.8), at(28.6, 7.7), at(28.8, 9.9), at(27.9, 9.9)}, lapis, 3).depth(5);
    d.part();
    // The cloth comes after face and beard because it overlaps the back of the head: the face
    // begins at x 25, the cloth's front edge is near 26.
    const Shape& cloth = d.polygon({at(21, 5), at(22, 4), at(26, 0), at(29, 0), at(29, 1.7), at(26.6, 2.1),
                                    at(26.2, 6), at(26.8, 10), at(20.6, 10)},
                                   gold, 4)
                             .depth(10);
    // The stripes run from x 20 to 30, past both sides of the cloth, and rise 1.8 cells on the
    // way.
    for (int i = 0; i < 9; ++i)
        d.line_to(at(20, 1.2 + i * 1.1), at(30, -0.6 + i * 1.1), 8, lapis).detail().on(cloth);
}

void pyramid(Drawing& d, const Moment&) {
    const Shape& side = d.polygon({at(0, 13), at(13, 0), at(14, 0), at(27, 13)}, sandstone, 2).depth(30);
    courses(d, side, 0, 27, 1, 13, shaded(sandstone, 0.16));
    // The golden tip keeps to the same slopes as the side: 11 + 2 = 13 on the left edge, 16 - 2 =
    // 14 on the right. Change one polygon and the other has to follow.
    d.polygon({at(11, 2), at(13, 0), at(14, 0), at(16, 2)}, gold, 2).depth(10);
    d.part();
    d.polygon({at(12.4, 13), at(12.7, 10.4), at(14.3, 10.4), at(14.6, 13)}, shaded(sandstone, 0.7), 2).flat();
}

constexpr Color oak = rgb(172, 112, 62);

// Over her stern and her deck, and off below the dragon's chin
void longship(Drawing& d, const Moment& m) {
    to_the_left(d, m);
    d.part();  // the dragon, and its tail
    // Seven widths go with six points here, and a single one with the planks below: widths needn't
    // match the points in number.
    d.stroke(curve({at(13, 10), at(11.6, 7.6), at(12.4, 5.2), at(14.4, 5.4), at(14.2, 7), at(13.2, 6.8)}),
             {15, 14, 13, 12, 10, 8, 6}, oak);
    d.part();
    d.stroke(curve({at(52, 11), at(56, 8), at(56.8, 4.6), at(56, 2.6)}), {30, 26, 20, 17}, oak);
    // Five spikes down the back of the neck, 1.1 cells apart; the last starts at 2.6 + 4.4 = 7,
    // level with the top of the bow.
    for (int i = 0; i < 5; ++i)
        footing(d,
                {at(55.4 + i * 0.1, 2.6 + i * 1.1), at(54.2 + i * 0.1, 2.3 + i * 1.1),
                 at(55.5 + i * 0.1, 3.3 + i * 1.1)},
                velvet, 2);
    d.part();
    footing(d,
            {at(54.6, 1.2), at(56.4, 0.4), at(59.6, 1.2), at(59.8, 2.2), at(57, 2.4), at(59.2, 3),
             at(58.8, 3.7), at(55.4, 3.5)},
            oak, 7)
        .depth(7);
    for (const double x : {57.6, 58.4, 59.1})
        d.polygon({at(x, 2.2), at(x + 0.4, 2.2), at(x + 0.2, 2.8)}, cream).flat();
    d.circle(at(56.7, 1.5), 8, honey);
    d.circle(at(56.9, 1.5), 3.5, ink).detail();
    d.part();
    // The hull follows neck and tail, since both start inside it, at (52, 11) and (13, 10), and it
    // hides their ends.
    const Shape& hull =
        footing(d,
                {at(0, 17), at(6, 14), at(11, 9), at(14, 9), at(17, 12), at(47, 12), at(51, 10), at(54, 7),
                 at(56, 7), at(56, 11), at(54, 11.4), at(51, 14), at(47, 16), at(45, 17)},
                oak, 4)
            .depth(16);
    // The planks repeat the sweep of the deck, each one cell lower than the last.
    for (int i = 1; i < 6; ++i)
        d.stroke(curve({at(0, 12 + i), at(12, 10.4 + i), at(18, 12 + i), at(46, 12 + i), at(52, 9.6 + i),
                        at(57, 6 + i)}),
                 {2}, shaded(oak, 0.3))
            .detail()
            .on(hull);
    d.line_to(at(17, 12.1), at(47, 12.1), 5, lit(oak, 0.3)).detail();
    d.part();
    for (int i = 0; i < 9; ++i) d.line_to(at(19.6 + i * 3, 14.6), at(17.4 + i * 3, 16.8), 4, tan);
    constexpr Color paints[] = {velvet, gold, lapis, cream};
    for (int i = 0; i < 10; ++i) {
        d.part();
        const Point middle = at(18.8 + i * 3, 13.4);
        // The cross takes the colour after the shield's own, so the two always differ: shield 3 is
        // cream with a velvet cross, as (3 + 1) % 4 is 0.
        d.circle(middle, 34, paints[i % 4]).depth(6);
        for (const double angle : {45.0, 135.0})
            d.line_to(middle - towards(angle) * 30, middle + towards(angle) * 30, 5, paints[(i + 1) % 4])
                .detail();
        d.circle(middle, 9, smoke);
    }
}

void sail(Drawing& d, const Moment& m) {
    d.line_to({384, 8}, {384, 608}, 9, oak);
    d.part();
    // Only the middles of the two sides and of the lower edge move. The corners and the top stay
    // put, as the yard is drawn at a fixed place.
    const double full = 16 * m.wave();
    const Shape& cloth = d.blob({{40, 60},
                                 {384, 44},
                                 {728, 60},
                                 {700 + full, 240},
                                 {736, 430},
                                 {384, 410 + full},
                                 {32, 430},
                                 {60 + full, 240}},
                                cream)
                             .depth(14);
    // Stripes of 72 units with gaps of 76, from 56 to 720. They are taller than the cloth, so that
    // its curved edges cut them off.
    for (int i = 0; i < 5; ++i) d.box(56 + i * 148, 20, 128 + i * 148, 460, velvet).detail().on(cloth);
    d.part();
    d.line_to({24, 52}, {744, 52}, 8, oak);
}

// It hung there for a hundred years, and then somebody shouted.
void wave(Drawing& d, const Moment& m) {
    to_the_left(d, m);
    constexpr Color deep = rgb(34, 82, 142), water = rgb(74, 146, 196);
    d.part();
    const Shape& body = footing(d,
                                {at(0, 14), at(12, 8), at(18, 2), at(21, 2), at(21.6, 4.6), at(20, 6.2),
                                 at(18.2, 6), at(17.2, 8), at(17, 11), at(18, 14)},
                                deep, 6)
                            .depth(12);
    // The streaks start 2.6 cells apart below the foot and end 0.45 apart at the crest, which
    // bends them all into the curl.
    for (int i = 0; i < 7; ++i)
        d.stroke(curve({at(1 + i * 2.6, 15), at(10 + i * 1.5, 9.6 + i * 0.5),
                        at(16.4 + i * 0.5, 4.4 + i * 0.6), at(20.6, 3 + i * 0.45)}),
                 {9, 8, 7, 5}, i % 2 ? water : lit(water, 0.35))
            .detail()
            .on(body);
    d.part();  // its fingers
    for (int i = 0; i < 9; ++i) {
        // Five fingers go down the front of the crest, from 2.4 to 4.4; the other four go back
        // beneath it, to (18, 7.5).
        const Point root = i < 5 ? at(21.2, 2.4 + i * 0.5) : at(20.4 - (i - 5) * 0.8, 5.4 + (i - 5) * 0.7);
        const double reach = i < 5 ? 2.6 - i * 0.25 : 1.3;
        // root is already in drawing units, so the offsets, which are in cells, are multiplied by
        // cell before they are added.
        d.stroke(curve({root, root + Point{reach * 0.6, 0.3 + i * 0.12} * cell,
                        root + Point{reach * 0.7, 1.3 + i * 0.1} * cell}),
                 {15, 10, 4}, cream);
    }
    d.stroke(curve({at(12, 8.2), at(18, 2.3), at(21, 2.2), at(21.8, 3.6)}), {7, 13, 15, 13}, cream);
    // The second argument of scatter keeps place, height and size of a drop independent of one
    // another.
    for (int i = 0; i < 12; ++i)
        d.circle(at(19 + scatter(i) * 5.4, 0.6 + scatter(i, 3) * 8), 3 + 4 * scatter(i, 5), cream);
}

void seascape(Drawing& d, const Moment&) {
    d.box(4, 4, 828, 572, gold, 6).depth(16);
    d.part();
    const Shape& view = d.box(44, 44, 788, 532, rgb(240, 220, 178), 2).flat();
    d.polygon({{180, 430}, {300, 290}, {330, 290}, {450, 430}}, smoke).detail().on(view);
    // The snow ends on the mountain's own slopes: at height 334 they are at about x 262 and 368.
    d.polygon({{262, 334}, {300, 290}, {330, 290}, {368, 334}, {330, 322}, {300, 340}}, cream)
        .detail()
        .on(view);
    // The sea starts at 420, ten units above the mountain's foot, and covers it.
    d.box(44, 420, 788, 532, rgb(120, 166, 190)).detail().on(view);
    d.polygon({{80, 440}, {220, 440}, {196, 466}, {104, 466}}, tan, 3);
    for (const double x : {110.0, 140.0, 170.0}) d.circle({x, 432}, 9, ink).detail();
}

// Name, painter, width and height. The sizes are in drawing units: the sphinx's 42 by 12 cells
// make 1344 by 384, at 32 to the cell.
const Table<Motif> pictures{
    {"museum_sphinx", sphinx, 1344, 384},     {"museum_pyramid", pyramid, 864, 416},
    {"museum_longship", longship, 1920, 544}, {"museum_sail", sail, 768, 608},
    {"museum_wave", wave, 800, 448},          {"museum_seascape", seascape, 832, 576},
};

}  // namespace

}  // namespace art
