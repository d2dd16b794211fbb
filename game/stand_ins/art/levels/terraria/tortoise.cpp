/*
 * Paints a tortoise, its nodding head and its food bowl as three separate pictures, which the
 * table at the end lists by name. Each function works from back to front, so a later shape lies
 * over an earlier one and the order of the calls decides what stays visible. Broad shapes are kept
 * by reference, so that spots, plates and lines can be tied to them with `on`. Only the head reads
 * its Moment; the other two stand still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The second pebble in the jar was dearer than the first. It has legs.
namespace art {

namespace {

constexpr Color shell = rgb(176, 112, 58), plate = rgb(226, 164, 84), hide = rgb(150, 176, 92);

void tortoise(Drawing& d, const Moment&) {
    d.outline = 3;
    d.polygon({at(0.6, 9), at(19.4, 9), at(19.4, 19), at(0.6, 19)}, shaded(hide, 0.7)).flat();
    // Each leg is 5.5 cells wide, so they span 0.1 to 5.6 and 14.4 to 19.9, with the same margin
    // at both ends of the 20 cells. Their tops at row 9 vanish under the shell, which comes later
    // and reaches down to 10.6.
    for (const double x : {0.1, 14.4}) {
        d.part();
        const Shape& leg =
            footing(d, {at(x, 9), at(x + 5.5, 9), at(x + 5.2, 15), at(x + 5.5, 18.95), at(x, 18.95)}, hide,
                    14)
                .depth(16);
        for (int i = 0; i < 12; ++i)
            d.circle(at(x + 0.7 + 4 * scatter(i), 11 + 5.5 * scatter(i, 2)), 10, lit(hide, 0.25))
                .detail()
                .on(leg);
        for (const double toe : {0.9, 2.7, 4.5}) d.ellipse(at(x + toe, 18.5), 20, 13, cream).flat();
    }
    d.part();
    const Shape& back =
        footing(d, {at(0, 3), at(3, 0), at(17, 0), at(20, 3), at(20, 10.6), at(0, 10.6)}, shell, 4).depth(22);
    for (const double y : {2.6, 7.4})
        for (double x = y < 5 ? 4 : 1; x < 20; x += 6) {
            std::vector<Point> outer, inner;
            for (int i = 0; i < 6; ++i) {
                const Point corner = towards(i * 60 + 30);
                outer.push_back(at(x, y) + Point{corner.x * 84, corner.y * 74});
                inner.push_back(at(x, y) + Point{corner.x * 44, corner.y * 38});
            }
            d.polygon(outer, plate, 8).detail().on(back);
            d.polygon(inner, lit(plate, 0.4), 6).detail().on(back);
        }
    d.part();
    d.box(0, 9.7 * cell, 20 * cell, 10.8 * cell, lit(shell), 10).depth(8);
}

void head(Drawing& d, const Moment& m) {  // it has been on the same leaf since spring
    // The neck does not get the nod. It ends at 110, 84, well inside the head, so a small nod
    // opens no gap between them.
    const Point nod{2 * m.wave(), 3 * m.wave(2)};
    d.stroke(curve({{-20, 120}, {50, 112}, {110, 84}}), {40, 30}, hide).depth(10);
    d.part();
    d.blob({Point{84, 60} + nod, Point{130, 26} + nod, Point{190, 40} + nod, Point{204, 78} + nod,
            Point{170, 108} + nod, Point{104, 104} + nod},
           hide)
        .depth(12);
    d.stroke(curve({Point{204, 80} + nod, Point{176, 90} + nod, Point{150, 84} + nod}), {2.5}, ink).detail();
    d.part();
    d.circle(Point{152, 56} + nod, 17, cream).flat();
    d.circle(Point{157, 58} + nod, 8, ink).detail();
    // A box takes four numbers instead of points, so the nod is added to each of them, or the lid
    // would slide off the eye.
    d.box(134 + nod.x, 36 + nod.y, 172 + nod.x, 53 + nod.y, shaded(hide, 0.15), 8).detail();
    d.part();
    // Two corners nod with the mouth and two stay where they are, so the leaf bends instead of
    // moving as a whole.
    d.blob({Point{190, 86} + nod, Point{222, 84} + nod, Point{216, 124}, Point{196, 120}}, leaf).depth(4);
}

// His name is on it, so he knows where he stands. It begins at the 17th column, and is filled to the rim.
void food_bowl(Drawing& d, const Moment&) {
    constexpr Color enamel = rgb(232, 84, 96);
    d.outline = 3;
    for (int i = 0; i < 52; ++i) {  // stars, fish and bones
        const Point bite = at(15.6 + i * 0.53, 1.6 + 0.5 * scatter(i));
        // Leaves out i = 10 to 26, columns 20.9 to 29.38, which is where the rim drawn below dips
        // between 21 and 29.
        if (bite.x > 20.6 * cell && bite.x < 29.4 * cell) continue;  // somebody has been here
        const Color color = i % 3 ? (i % 2 ? rgb(206, 140, 84) : rgb(176, 104, 66)) : honey;
        d.part();
        if (i % 2)
            d.ellipse(bite, 22, 15, color).depth(5);
        else
            d.box(bite.x - 19, bite.y - 13, bite.x + 19, bite.y + 13, color, 9).depth(5);
    }
    d.part();
    const Shape& side = footing(d,
                                in_cells({{1, 8},
                                          {13, 2},
                                          {21, 2},
                                          {21.4, 3.2},
                                          {22.6, 4.1},
                                          {24, 3.8},
                                          {25, 4.2},
                                          {26.4, 3.8},
                                          {28, 4},
                                          {28.8, 3},
                                          {29, 2},
                                          {43.2, 2},
                                          {49, 8},
                                          {49, 8.6},
                                          {1, 8.6}}),
                                enamel, 4)
                            .depth(20);
    d.line_to(at(3, 7.9), at(48, 7.9), 16, lit(enamel, 0.5)).detail().on(side);
    // These Points are no places: x is the column of the slanted line's lower end, y the column of
    // its upper end.
    for (const Point way : {Point{1.6, 13.3}, {48.4, 43}})
        d.line_to(at(way.x, 7.7), at(way.y, 2.3), 12, lit(enamel, 0.5)).detail().on(side);
    paint_centred(d, "HERO", at(36, 3.2), 112, cream);
}

const Table<Motif> pictures{{"terraria_tortoise", tortoise},
                            {"terraria_foodbowl", food_bowl},
                            {"terraria_tortoisehead", head, 224, 160}};

}  // namespace

}  // namespace art
