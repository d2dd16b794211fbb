/*
 * Paints a cocktail glass with everything on it and, as pictures of their own, the drink, a stick,
 * the glass's foot, a shard and another straw. cocktail() calls its helpers from back to front:
 * the slice, the ice and the straw first, then the walls of the glass, then the parasol, and adds
 * a bowl itself. The helpers place their shapes through one room, so a coordinate in one can be
 * held against those in another.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody has ordered everything: a slice on the rim, a straw, a parasol. For the escape he has drunk up.
namespace art::half {

namespace {

constexpr Color cheese = rgb(250, 200, 84), crust = rgb(200, 126, 62), salami = rgb(204, 74, 66),
                glass = rgb(206, 240, 240), paper[] = {rgb(236, 96, 130), rgb(252, 240, 214)};
constexpr Color stick_wood = rgb(214, 176, 130);
constexpr InRoom room{20, 20};

void slice_piece(Drawing& d, const std::vector<Point>& cells) {
    d.part();
    const Shape& body = footing(d, room(cells), cheese, 4).depth(9);
    for (int i = 0; i < 9; ++i) {
        const double x = 27 + i * 5.3 + 2 * scatter(i), y = 64 - (x - 22) / 2 + 1.6 + scatter(i, 4);
        d.circle(room(x, y), 17, salami).detail().on(body);
        // A smaller, lighter disc set off to the upper left leaves a darker rim at the lower
        // right.
        d.circle(room(x - 0.2, y - 0.2), 11, lit(salami, 0.15)).detail().on(body);
    }
}

void slice(Drawing& d) {
    slice_piece(
        d, {{22, 64}, {36, 57}, {46, 57}, {72, 44}, {72, 49}, {46, 61.8}, {36, 61.8}, {36, 65}, {21, 65}});
    for (const double x : {51.0, 60.5, 66.0}) {  // it is still warm
        // Follows the underside of the slice, which rises by about one for every two across, and
        // starts a little inside it: at 51 the foot is 58.8 and the edge about 59.3.
        const double foot = 58.8 - (x - 51) / 2;
        d.part();
        d.stroke({room(x, foot), room(x, foot + 2.6 + x / 40)}, {9, 5}, lit(cheese, 0.15)).depth(4);
    }
    d.part();
    d.stroke({room(69.5, 46.6), room(71.4, 45.6)}, {34, 34}, crust).depth(12);
    d.part();
    room.box(d, 56, 50, 60.4, 53.4, rgb(120, 158, 66), 8).depth(10);
    d.circle(room(58, 51.1), 8, salami).flat();
}

void wall(Drawing& d, double left, double foot) {
    d.part();
    room.box(d, left, 24, left + 2, foot, glass, 10).depth(5);
    room.box(d, left + 0.5, 25.5, left + 0.9, foot - 2, cream, 2).detail();
}

void cube(Drawing& d, double left, double top, double right, double bottom) {
    d.part();
    const Shape& body = room.box(d, left, top, right, bottom, rgb(178, 226, 244), 5).depth(12);
    // The two streaks reach up to 4.2 in from the left, so a cube has to be wider than that; the
    // narrowest one drawn is 5.
    d.line_to(room(left + 1, bottom - 1), room(left + 3.4, top + 1), 5, cream).detail().on(body);
    d.line_to(room(left + 2.4, bottom - 0.8), room(left + 4.2, top + 1.4), 2.5, cream).detail().on(body);
}

void straw(Drawing& d) {
    const std::vector<Point> way = room(std::vector<Point>{{74, 22.9}, {81, 22.9}, {81, 49.5}, {85, 49.5}});
    d.part();
    const Shape& tube = d.stroke(way, {17, 17, 17, 17}, cream).depth(8);
    for (double y = 24; y < 49; y += 3)
        d.line_to(room(79, y + 1.6), room(83, y - 0.4), 8, rgb(70, 170, 180)).detail().on(tube);
    for (const double x : {75.6, 77.0, 78.4}) d.line_to(room(x, 21), room(x, 25), 2, steel).detail().on(tube);
}

void parasol(Drawing& d) {
    const Point edge[] = {{126, 36},   {132, 33},   {139, 29.5}, {146, 26}, {150, 26},
                          {157, 29.5}, {165, 33.5}, {173, 37.5}, {182, 42}};
    // Nine edge points give eight panels, and since each panel also reads edge[i + 1], the loop
    // has to stop at 8.
    for (int i = 0; i < 8; ++i) {
        // The lower corners are drawn 3 percent towards 148, where the stick is: (126, 36) gives a
        // rib at (126.66, 39.6), and the next is at (132.48, 36.6). The point halfway between them
        // is lifted by 1.3, to (129.57, 36.8), which scallops the hem.
        const Point from = edge[i], to = edge[i + 1], rib{(from.x - 148) * 0.97 + 148, from.y + 3.6},
                    next{(to.x - 148) * 0.97 + 148, to.y + 3.6};
        d.part();
        footing(d, room({from, to, next, blend(rib, next, 0.5) + Point{0, -1.3}, rib}), paper[i % 2], 3)
            .depth(7);
    }
    d.part();
    // box takes plain numbers, so room is asked for a point and one coordinate of it is kept; the
    // 0 fills the place of the one thrown away.
    d.box(room(147.4, 24.6).x, room(0, 24.6).y, room(148.6, 0).x, room(0, 26.2).y, stick_wood, 4).flat();
    d.part();  // a cherry that has rolled off something
    d.stroke(curve({room(160.6, 29), room(161, 26), room(163, 24.6)}), {3}, moss);
    d.circle(room(160.5, 29.7), 32, rgb(196, 44, 84)).depth(14);
    d.ellipse(room(159.8, 28.7), 6, 9, cream, 30).detail();
}

void cocktail(Drawing& d, const Moment&) {
    slice(d);
    cube(d, 87, 51, 98, 63);
    cube(d, 104, 51, 109, 55);
    cube(d, 100, 37, 110, 41);
    straw(d);
    // The ice, from 87 to 110, and the straw's foot at 85 lie between the walls' inner sides at 74
    // and 118.
    wall(d, 72, 64);
    wall(d, 118, 58);
    parasol(d);
    d.part();  // a bowl of nuts
    room.box(d, 144, 61, 148, 64.6, rgb(96, 160, 176), 5).depth(8);
    for (const double x : {145.0, 146.1, 147.1}) d.ellipse(room(x, 61.4), 9, 6, tan, x * 40).flat();
}

// Seen through the glass, from its foot to the brim
void drink(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, rgb(255, 196, 110), 0).fade(rgb(240, 120, 134)).see_through(0.9);
    d.box(0, 0, m.width, 9, rgb(255, 232, 180)).detail();
    for (int i = 0; i < 60; ++i)
        d.circle({m.width * scatter(i), m.height * scatter(i, 2)}, 3 + 7 * scatter(i, 5), cream)
            .detail()
            .see_through(0.4);
}

void stick(Drawing& d, const Moment& m) { d.box(2, 0, m.width - 2, m.height, stick_wood, 0).depth(5); }

// Whole: nobody gets out here before the escape.
void glass_foot(Drawing& d, const Moment& m) {
    // Reaches 8 past the picture at top and bottom, so no closing edge is seen and the glass seems
    // to go on.
    d.box(1, -8, m.width - 1, m.height + 8, glass).flat();
    d.line_to({20, -8}, {20, m.height + 8}, 6, cream).detail();
    d.line_to({58, -8}, {58, m.height + 8}, 4, shaded(glass, 0.25)).detail();
}

void glass_piece(Drawing& d, const Moment& m) {
    d.box(1, 0, m.width - 1, m.height, glass, 2).depth(8);
    d.line_to({10, m.height - 6}, {22, 6}, 4, cream).detail();
    d.stroke({{40, 4}, {32, 26}, {44, 38}, {36, 60}}, {1.4}, steel).detail();
}

// Whoever has drunk up still sucks.
void second_straw(Drawing& d, const Moment&) {
    constexpr Color stripe = rgb(236, 96, 130);
    const std::vector<Point> way{at(1, 2.6), at(6, 2.6), at(6, 47.6)};
    // Built like straw(), but it turns at (6, 2.6): the stripes cross the upright from 4 to 8, and
    // the folds sit on the short level part before it.
    const Shape& tube = d.stroke(way, {17, 17, 17}, cream).depth(8);
    for (double y = 5; y < 48; y += 3) d.line_to(at(4, y + 1.6), at(8, y - 0.4), 8, stripe).detail().on(tube);
    for (const double x : {2.0, 3.2, 4.4}) d.line_to(at(x, 0.5), at(x, 4.5), 2, steel).detail().on(tube);
}

const Table<Motif> pictures{{"beach_cocktail", cocktail},      {"beach_cocktaildrink", drink},
                            {"beach_cocktailstick", stick},    {"beach_glassfoot", glass_foot},
                            {"beach_glasspiece", glass_piece}, {"beach_secondstraw", second_straw}};

}  // namespace

}  // namespace art::half
