/*
 * Paints a thread of melted cheese in two stretches, and the gnome at its upper end with his
 * slice. Both stretches are built by one helper from a line of corners in room coordinates, which
 * it turns into a band with drips and a bright edge. Each stretch hands over its own origin and
 * its own salt, so that they don't drip alike. The second one ends on a corner of the slice that
 * is painted after it.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody on the summit has bitten into a slice of pizza, and the cheese pulls a thread down the whole
// mountain.
namespace art {

namespace {

using half::InRoom;

constexpr Color cheese = rgb(255, 206, 92), crust = rgb(206, 134, 70), wool = rgb(196, 70, 74),
                beard = rgb(236, 228, 214);

// It lies on the mountain, and drips over what is below.
void thread(Drawing& d, const InRoom& in, std::vector<Point> top, int salt) {
    // Remembered before the list grows, as the later loops may only walk the upper edge.
    const std::size_t corners = top.size();
    // Adds the lower edge, 1.3 further down and in reverse order, which closes the outline: 0,0
    // and 10,0 are followed by 10,1.3 and 0,1.3. Counting down inside the condition lets an
    // unsigned index reach 0 and stop there.
    for (std::size_t i = corners; i-- > 0;) top.push_back(top[i] + Point{0, 1.3});
    for (std::size_t i = 1; i < corners; ++i) {
        const Point from = top[i - 1], to = top[i];
        // Here x is the way along the segment. One of 2.5 or less, such as the last from 102 to
        // 104, gets no drips, and the division below therefore never meets a width of 0.
        for (double x = 1.5; x < to.x - from.x - 1; x += 2.6) {
            const Point place = blend(from, to, x / (to.x - from.x)) + Point{0, 0.8};
            // Width and length use salt and salt + 1, so the salts of two threads should differ by
            // at least 2. These are 1 and 5.
            const double width = 6 + scatter(int(place.x), salt) * 7;
            d.line_to(in(place.x, place.y),
                      in(place.x, place.y + 0.6 + scatter(int(place.x), salt + 1) * 2.4), width, cheese)
                .depth(3);
        }
    }
    // The band comes after the drips and covers their upper ends, which begin 0.8 down within its
    // 1.3.
    d.polygon(in(top), cheese, 3).flat();
    for (std::size_t i = 1; i < corners; ++i)
        d.line_to(in(top[i - 1].x, top[i - 1].y + 0.35), in(top[i].x, top[i].y + 0.35), 2.6, lit(cheese, 0.5))
            .detail();
}

void down_the_mountain(Drawing& d, const Moment&) {
    constexpr InRoom in{33, 22};
    thread(d, in, {{33, 24}, {34, 24}, {52, 33}, {70, 33}, {102, 49}, {104, 49}}, 1);
    d.part();  // where it has torn, it has rolled up
    in.box(d, 102, 47, 104, 50.4, cheese, 12).depth(5);
    d.part();
    in.box(d, 53, 31, 55, 33.8, leaf, 6).depth(5);  // a piece of pepper
    d.line_to(in(54, 31.4), in(54, 33), 3, lit(leaf, 0.4)).detail();
}

void to_the_slice(Drawing& d, const Moment&) {
    constexpr InRoom in{117, 66};
    thread(d, in, {{125, 67}, {126, 67}, {174, 91}, {186, 91}}, 5);
    d.part();
    const Shape& slice =
        footing(d, in({{184, 92.4}, {186, 91}, {194, 87}, {204, 87}, {204, 92.4}}), cheese, 2).depth(5);
    d.polygon(in({{184, 93}, {204, 91}, {204, 93}}), crust, 2).detail().on(slice);
    for (const Point at : {Point{190.4, 90.4}, Point{195, 88.8}, Point{199.4, 90}}) {
        d.circle(in(at.x, at.y), 15, red).detail().on(slice);
        d.circle(in(at.x - 0.2, at.y - 0.2), 9, lit(red, 0.2)).detail().on(slice);
    }
    d.part();
    in.box(d, 202, 85, 204, 92.4, crust, 9).depth(6);
    d.line_to(in(202.7, 86), in(202.7, 91), 2.5, lit(crust, 0.35)).detail();
}

void eater(Drawing& d, const Moment& m) {
    constexpr InRoom in{3, 4};
    // Moves only the three lower points of the beard. Its upper edge stays on the face, and so the
    // jaw seems to work.
    const double chews = m.wave() * 0.35;
    d.part();
    d.blob(in({{4, 27}, {5, 20}, {9, 17}, {21, 17}, {26, 20}, {27, 27}}), moss).depth(18);  // his jumper
    d.part();
    d.blob(in({{7, 13}, {8, 9}, {15, 7}, {22, 9}, {23, 13}, {22, 18}, {15, 20}, {8, 18}}), skin).depth(14);
    d.part();
    d.blob(in({{7, 14.4},
               {10, 15.4},
               {15, 16.6},
               {20, 15.4},
               {23, 14.4},
               {23.4, 19 + chews},
               {15, 24 + chews},
               {6.6, 19 + chews}}),
           beard)
        .depth(12);
    for (const double side : {-1.0, 1.0}) {
        paint_bend(d, in(15 + side * 4, 12.2), 17, -9, 4);  // he enjoys it
        d.circle(in(15 + side * 6, 14), 16, lit(rose, 0.3)).detail().see_through(0.8);
    }
    d.part();
    d.ellipse(in(15, 13.8), 26, 20, shaded(skin, 0.08)).depth(5);
    d.part();
    d.blob(in({{6.4, 10.6}, {8, 6.4}, {15, 4.8}, {22, 6.4}, {23.6, 10.6}, {15, 9.4}}), wool).depth(8);
    d.circle(in(15, 5), 15, cream).depth(4);
    d.part();  // the slice, between both mittens
    // The tip at 16,17.2 is at his mouth, and the crust is later laid along the opposite edge.
    const Shape& slice = d.polygon(in({{16, 17.2}, {30, 13.6}, {31.4, 20.6}}), cheese, 4).depth(5);
    for (const Point at : {Point{23, 17}, Point{27.6, 16.4}, Point{27, 19}})
        d.circle(in(at.x, at.y), 11, red).detail().on(slice);
    d.part();
    d.stroke({in(30, 13.4), in(31.6, 20.8)}, {15, 15}, crust).depth(5);
    // The three threads leave the tip side by side, sag less from one to the next and grow
    // thinner, 4, 3 and 2, but all end at 33.6,24.4.
    for (int i = 0; i < 3; ++i)  // and its threads
        d.stroke(curve({in(16.6 + i, 17.4 + i * 0.2), in(20 + i * 3, 23.4 - i), in(33.6, 24.4)}),
                 std::vector<double>(11, 4 - i), cheese)
            .flat();
    d.part();
    // Painted after the slice and its threads, so that the mitten holds them.
    d.blob(in({{26, 19}, {30, 18.6}, {31.4, 21}, {29, 23}, {26, 22}}), wool).depth(6);
}

const Table<Motif> pictures{{"gnomewood_cheesethread", down_the_mountain},
                            {"gnomewood_cheeseslice", to_the_slice},
                            {"gnomewood_cheeseeater", eater}};

}  // namespace

}  // namespace art
