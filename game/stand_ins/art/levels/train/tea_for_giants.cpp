/*
 * Paints a tea set big enough to run over, and a tea bag on a string. tea_set() calls its pieces
 * in a fixed order, and they share one scale through in_room: the spoon leans on the pot's left
 * edge, and the tea leaves the spout where pot() has its mouth and lands in cup(). Whoever moves
 * one of these has to move its neighbour as well.
 */
#include <vector>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The buffet car serves tea in one size only. Whoever runs over the pot is poured out with it.
namespace art {

namespace {

constexpr Color porcelain = rgb(244, 240, 248), cobalt = rgb(74, 104, 196), tea = rgb(176, 92, 48),
                silver = rgb(178, 190, 214), crust = rgb(222, 160, 92), filling = rgb(255, 226, 196);

constexpr half::InRoom in_room{26, 20};

void sugar(Drawing& d) {
    // Each lump is 9 wide and 3 high: two lie side by side, and the third sits on the right one.
    // These Points hold the room's units, not yet places in the picture.
    for (const Point lump : {Point{28, 37}, Point{37, 37}, Point{37, 34}}) {
        d.part();
        const Shape& white = in_room.box(d, lump.x, lump.y, lump.x + 9, lump.y + 3, porcelain, 5).depth(9);
        // grain * 7 % 5 gives 0, 2, 4, 1, 3 and starts again, so the grains look strewn though
        // they are the same in each frame. The last one lies at 8.4 of 9 across, still on the
        // lump.
        for (int grain = 0; grain < 14; ++grain)
            d.circle(in_room(lump.x + 0.6 + grain * 0.6, lump.y + 0.6 + grain * 7 % 5 * 0.45), 1.8,
                     shaded(porcelain, 0.16))
                .detail()
                .on(white);
    }
}

void spoon(Drawing& d) {
    d.part();
    d.polygon({in_room(58, 40), in_room(78, 30), in_room(78, 33), in_room(64, 40)}, silver, 2).depth(7);
    d.line_to(in_room(61, 39.3), in_room(67, 36.3), 5, lit(silver, 0.6)).detail();  // its bowl
    d.line_to(in_room(69, 35.4), in_room(77.4, 31.2), 2, shaded(silver, 0.3)).detail();
}

void flower(Drawing& d, const Shape& on, Point middle, double size) {
    // Petals are set 72 degrees apart at a distance of `size`. Their centres are then about 1.18
    // sizes from each other, less than two radii of 0.62, so they just overlap. At size 13 a
    // flower reaches about 21 from its middle.
    for (int petal = 0; petal < 5; ++petal)
        d.circle(middle + towards(petal * 72) * size, size * 0.62, cobalt).detail().on(on);
    d.circle(middle, size * 0.5, honey).detail().on(on);
}

void pot(Drawing& d, const Moment& m) {
    // It starts at x 101, within the body that ends at 106 and is drawn next, so the body hides
    // the joint.
    d.part();  // the spout
    d.polygon({in_room(101, 28), in_room(102, 28), in_room(106, 32), in_room(108, 32), in_room(112, 28),
               in_room(112, 32), in_room(108, 36), in_room(101, 38.6)},
              porcelain, 2)
        .depth(9);
    d.line_to(in_room(111.4, 28.8), in_room(111.4, 31.6), 5, cobalt).detail();
    d.part();
    const Shape& round = d.polygon({in_room(78, 30), in_room(80, 28), in_room(102, 28), in_room(106, 32),
                                    in_room(106, 40), in_room(78, 40)},
                                   porcelain, 3)
                             .depth(18);
    in_room.box(d, 78, 38.6, 106, 39.2, cobalt, 0).detail().on(round);
    for (const Point at_it : {Point{82.5, 36}, Point{101.5, 36}, Point{80.8, 32.4}, Point{103, 33}})
        flower(d, round, in_room(at_it.x, at_it.y), 13);
    paint_eyes(d, in_room(92, 32), 52, 20, {0.9, 0.6 + 0.3 * m.wave()});  // is the cup full yet?
    d.stroke(curve({in_room(90, 34.6), in_room(92, 35.6), in_room(94, 34.6)}), {3}, cobalt).detail();
    for (const double x : {87.4, 96.6}) d.ellipse(in_room(x, 34.2), 17, 10, rgb(252, 186, 190)).detail();
    d.part();  // the lid and its knob
    d.polygon({in_room(84, 28), in_room(86, 27), in_room(97, 27), in_room(99, 28), in_room(99, 28.7),
               in_room(84, 28.7)},
              cobalt, 2)
        .depth(5);
    in_room.box(d, 90, 25, 93, 27.2, honey, 6).depth(6);
}

void cup(Drawing& d, const Moment& m) {
    std::vector<Point> stream =
        curve({in_room(112, 29), in_room(116, 29.4), in_room(120, 32), in_room(124, 36.6)}, 6);
    // One width for every point that curve() gives back, which is why the count is taken from
    // `stream`.
    d.stroke(stream, std::vector<double>(stream.size(), 15 + 2 * m.wave()), tea).bare().see_through(0.85);
    d.part();
    // It covers the lower end of the stream. The cup comes after it and hides its edges: the tea
    // runs from 122 to 143 and down to 38, the hollow from 123 to 142 and down to 37.
    d.polygon({in_room(122, 36), in_room(143, 36), in_room(143, 38), in_room(122, 38)}, tea).flat();
    for (int ring = 0; ring < 5; ++ring)
        d.ellipse(in_room(125 + ring * 4 + m.beat * 2, 36.5), 18, 2.4, lit(tea, 0.35)).detail();
    d.part();
    const Shape& side = d.polygon({in_room(121, 34), in_room(123, 34), in_room(123, 37), in_room(142, 37),
                                   in_room(142, 34), in_room(144, 34), in_room(144, 40), in_room(121, 40)},
                                  porcelain, 3)
                            .depth(12);
    in_room.box(d, 121, 37.6, 144, 38, cobalt, 0).detail().on(side);
    for (const double x : {126.0, 139.0}) flower(d, side, in_room(x, 39), 8);
    d.part();  // the tea bag's label
    d.line_to(in_room(131, 36), in_room(131.4, 38), 1.6, ink).detail();
    in_room.box(d, 129.4, 37.8, 133.6, 39.8, lemon, 3).depth(4);
    paint_text(d, "TEA", in_room(129.9, 38.2), 19, brick);
}

void biscuit(Drawing& d) {
    d.part();
    // The filling goes first and is thicker than what shows: it spans 36 to 38, but the two halves
    // leave just 36.5 to 37.4 free.
    in_room.box(d, 174.2, 36, 185.8, 38, filling, 3);
    for (const double y : {35.0, 37.4}) {
        d.part();
        in_room.box(d, 174, y, 186, y + 1.5, crust, 7).depth(5);
        for (int hole = 0; hole < 7; ++hole)
            d.circle(in_room(175.5 + hole * 1.5, y + 0.7), 2.4, shaded(crust, 0.4)).detail();
    }
}

void tea_set(Drawing& d, const Moment& m) {
    sugar(d);
    spoon(d);
    pot(d, m);
    cup(d, m);
    biscuit(d);
}

// Hung up to dry: they are good for another pot.
void tea_bag(Drawing& d, const Moment& m) {
    // The bag fills the lowest 256 of the picture, and all height above that becomes string. At a
    // height of 400 `top` is 144, and the string ends at 164, behind the bag.
    const double w = m.width, top = m.height - 256;
    d.line_to({w / 2, 0}, {w / 2, top + 20}, 2.5, cream);
    d.part();
    d.polygon({{3, top + 50},
               {30, top + 6},
               {w - 30, top + 6},
               {w - 3, top + 50},
               {w - 3, m.height - 3},
               {3, m.height - 3}},
              cream, 5)
        .depth(8);
    d.polygon({{12, top + 100}, {w - 12, top + 92}, {w - 12, m.height - 12}, {12, m.height - 12}},
              rgb(150, 96, 58), 5)
        .detail();
    for (const double side : {-1.0, 1.0})
        d.line_to({w / 2 + side * 16 - 8, top + 150}, {w / 2 + side * 16 + 8, top + 150}, 2.5, ink).detail();
    d.ellipse({w / 2, top + 172}, 7, 4 + 2 * m.wave(), ink).detail();
    d.part();
    d.ellipse({w / 2, m.height - 10 + 6 * m.beat}, 4, 6, rgb(150, 96, 58)).flat();
}

const Table<Motif> pictures{{"express_tea", tea_set}, {"express_driedbag", tea_bag}};

}  // namespace

}  // namespace art
