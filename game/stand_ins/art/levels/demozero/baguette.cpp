/*
 * Draws a sleeping loaf on its board with two knives, raisins, jam, a toaster and a grater around
 * it, and, as a picture of its own, a heap of grated shreds. The first is laid out in fixed room
 * coordinates, from one origin that is handed on to toaster and grater. The second spreads its
 * shreds by the width and height of the Moment. Neither of them moves.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A loaf that sleeps, the knife that has come for it, and butter
namespace art {

namespace {

constexpr Color crust = rgb(206, 134, 62);
constexpr Color pale_crust = rgb(244, 204, 138);

void blade(Drawing& d, std::vector<Point> outline, Point from, Point to) {
    d.polygon(outline, smoke, 4).depth(9);
    // The teeth sit at both ends and evenly between: a length of 96 gives 3 steps and so four
    // teeth, 32 apart. from and to must be at least 26 apart, or there are no steps to divide by.
    const int teeth = static_cast<int>(length(to - from) / 26);
    for (int i = 0; i <= teeth; ++i) d.circle(blend(from, to, double(i) / teeth), 7, steel).detail();
    d.part();
}

// Both slices are done.
void toaster(Drawing& d, const half::InRoom& in) {
    for (const double x : {182.4, 185.7}) {
        // The slices come before the body, which hides them from 20.6 downwards. Eyes at 18.6 and
        // a mouth that ends at 20 stay just above that edge.
        const Shape& slice = in.box(d, x, 17, x + 3, 23, crust, 16).depth(6);
        in.box(d, x + 0.4, 17.5, x + 2.6, 24, pale_crust, 10).detail().on(slice);
        for (const double eye : {1.0, 2.0}) d.circle(in(x + eye, 18.6), 3, ink).detail();
        d.stroke(curve({in(x + 0.9, 19.6), in(x + 1.5, 20), in(x + 2.1, 19.6)}), {2}, ink).detail();
        d.part();
    }
    const Shape& body = in.box(d, 182, 20.6, 189, 26.2, red, 22).depth(9);
    in.box(d, 181, 24.6, 190, 25.2, cream, 0).detail().on(body);
    d.circle(in(187.4, 23), 9, cream).depth(2);
    in.box(d, 183, 22, 183.8, 24, brick, 3).flat();
    d.part();
}

void grater(Drawing& d, const half::InRoom& in) {
    const Shape& tin = d.polygon(in({{246, 6}, {252, 6}, {252, 25}, {246, 25}}), smoke, 5).depth(8);
    for (int row = 0; row < 8; ++row)
        for (int i = 0; i < 4; ++i) {
            // Odd rows are moved by 0.5 to stagger the holes. The last one lies at 251.3, still
            // within the tin that ends at 252.
            const Point hole = in(246.9 + i * 1.3 + (row % 2) * 0.5, 8.4 + row * 1.9);
            d.ellipse(hole, 6, 9, slate).detail().on(tin);
            d.ellipse(hole + Point{0, 4}, 6, 5, cream).detail().on(tin);
        }
    in.box(d, 245.8, 23.6, 252.2, 25, steel, 4).depth(4);
    d.part();
}

void baguette(Drawing& d, const Moment&) {
    // The whole scene counts from this pair, so changing it moves everything together.
    const half::InRoom in{26, 6};
    // the knives
    blade(d, in({{108, 7}, {113, 7}, {113, 15}, {108, 15}}), in(108.5, 8), in(108.5, 14));
    in.box(d, 107.4, 3, 113.6, 8, bark, 8).depth(12);
    d.circle(in(110.5, 6.8), 6, honey).depth(2);
    d.part();
    footing(d, in({{220, 26}, {240, 26}, {240, 27.2}, {220.2, 27.2}}), smoke, 3).depth(5);
    d.part();
    in.box(d, 238, 26, 286, 31, bark, 14).depth(16);
    for (const double x : {244.0, 262.0, 280.0}) d.circle(in(x, 28.5), 12, honey).depth(4);
    d.part();
    // what it lies on
    in.box(d, 24, 50, 214, 62, rgb(176, 118, 74), 8).depth(10);
    for (int i = 0; i < 24; ++i)
        in.box(d, 28.0 + i * 8, 55.6, 33.0 + i * 8, 56, rgb(146, 92, 60), 2).detail();
    d.part();
    // and itself
    const Shape& loaf =
        footing(d, in({{28, 34},  {30, 34},  {40, 24},  {52, 24},  {52, 28},  {62, 28},  {66, 24},  {74, 24},
                       {82, 20},  {86, 20},  {86, 26},  {120, 26}, {128, 18}, {136, 18}, {136, 26}, {150, 26},
                       {156, 20}, {164, 20}, {164, 26}, {212, 26}, {212, 42}, {28, 42}}),
                crust, 7)
            .depth(14);
    // Spots are strewn over one plain rectangle that starts at 22, though much of the crust begins
    // at 26. Being tied to the loaf keeps them to its outline. The four uses of scatter have
    // numbers of their own, 51 to 54, so that size doesn't go with place.
    for (int i = 0; i < 130; ++i)
        d.ellipse(in(30 + 180 * scatter(i, 51), 22 + 20 * scatter(i, 52)), 10 + 16 * scatter(i, 53),
                  5 + 7 * scatter(i, 54), i % 3 ? shaded(crust, 0.1) : lit(crust, 0.14))
            .detail()
            .on(loaf);
    // where it was cut before it was baked
    for (const Point from : {Point{51, 25}, {85, 21}, {135, 19}, {163, 21}, {186, 27}}) {
        const Shape& ear = d.blob(in({{from.x, from.y},
                                      {from.x + 4, from.y + 7},
                                      {from.x + 10, from.y + 12},
                                      {from.x + 3, from.y + 12},
                                      {from.x - 4, from.y + 6},
                                      {from.x - 5, from.y + 1}}),
                                  pale_crust)
                               .detail()
                               .on(loaf);
        d.stroke(curve({in(from.x, from.y), in(from.x + 4, from.y + 7), in(from.x + 10, from.y + 12)}), {3},
                 shaded(crust, 0.35))
            .detail()
            .on(loaf);
        for (int i = 0; i < 5; ++i)
            d.circle(in(from.x - 2 + i * 1.6, from.y + 3 + i * 1.7), 3, cream).detail().on(ear);
    }
    // its cheek, and its lips
    d.ellipse(in(54, 38.6), 26, 18, rose).detail().on(loaf).see_through(0.5);
    d.stroke({in(28.8, 41.4), in(56, 41.4)}, {9}, shaded(crust, 0.3)).detail().on(loaf);
    d.part();
    // The lower lip lies on the board, whose top is at 50, while the loaf ends at 42. What is
    // between them is the open mouth, and the raisins stand in the same gap.
    footing(d, in({{28, 49.9}, {60, 49.9}, {60, 51.4}, {30, 52.4}}), shaded(crust, 0.3), 5).depth(4);
    d.part();
    for (const double x : {62.0, 134.0, 185.0}) {  // raisins
        in.box(d, x, 47, x + 3, 50.4, grape, 6).depth(8);
        d.part();
    }
    in.box(d, 246, 47, 249, 50.2, red, 10).depth(8);  // jam
    in.box(d, 245.8, 46.8, 249.2, 47.6, sky, 3);
    d.part();
    toaster(d, in);
    grater(d, in);
}

// What the grater has left there, until somebody runs home
void grated(Drawing& d, const Moment& m) {
    for (int i = 0; i < 34; ++i) {
        // The margins are part of the sum: 8 at either side, 6 at the bottom and 4 at the top, for
        // values of scatter from 0 to 1.
        const Point at{8 + (m.width - 16) * scatter(i, 61), m.height - 6 - (m.height - 10) * scatter(i, 62)};
        d.stroke(curve({at - Point{9, 2}, at + Point{0, 4 * scatter(i, 63)}, at + Point{9, -3}}), {3.4},
                 i % 3 ? honey : lemon)
            .depth(2);
        // Ends a part after six shreds, five times in all; the last four are left to the end of
        // the drawing.
        if (i % 6 == 5) d.part();
    }
}

const Table<Motif> pictures{
    {"demozero_baguette", baguette},
    {"demozero_grated", grated},
};

}  // namespace

}  // namespace art
