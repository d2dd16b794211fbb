/*
 * Paints one still picture of an open pocket knife. knife calls one function for each tool and
 * ends with the handle, whose plates go over the roots of the blades, so the order of the calls is
 * part of the drawing. Positions share the coordinates of in_room, which is what lets separately
 * drawn tools meet the handle.
 */
#include "game/stand_ins/art/ground.h"

// The royal army's knife, with everything out
namespace art {

namespace {

constexpr Color handle = rgb(190, 38, 52), blade = rgb(206, 214, 228), edge = rgb(246, 250, 255),
                gold = rgb(245, 213, 71);

constexpr half::InRoom in_room{20, 7};

// The slot's ends scale with size while its thickness stays 1.4. At size 12 it runs from 6 left
// and 3.6 down to 6 right and 3.6 up.
void rivet(Drawing& d, Point at, double size) {
    d.part();
    d.circle(at, size, gold).depth(3);
    d.line_to(at + Point{-size * 0.5, size * 0.3}, at + Point{size * 0.5, -size * 0.3}, 1.4,
              shaded(gold, 0.5))
        .detail();
}

void long_blade(Drawing& d) {
    d.part();
    // The underscore keeps this shape apart from the colour steel, which scales uses. The root
    // runs on to x 53, five units past the handle's left end at 48, so that the handle can cover
    // it.
    const Shape& steel_ = d.polygon({in_room(22, 21), in_room(49, 34.4), in_room(53, 37), in_room(53, 40),
                                     in_room(47, 41), in_room(36, 36), in_room(26, 27)},
                                    blade, 2)
                              .depth(12);
    // Starts with the same two corners as the blade, so the bright edge follows its upper line
    // exactly. Move one and the other has to follow.
    d.polygon({in_room(22, 21), in_room(49, 34.4), in_room(49, 35.6), in_room(24, 23.2)}, edge)
        .detail()
        .on(steel_);
    d.stroke({in_room(40, 32.6), in_room(46, 35.6)}, {3.4}, shaded(blade, 0.4)).detail().on(steel_);
}

void standing_blade(Drawing& d) {
    d.part();
    const Shape& steel_ = d.polygon({in_room(62, 8), in_room(64, 7), in_room(64.2, 33), in_room(67, 37.6),
                                     in_room(62, 37.6), in_room(61.8, 34)},
                                    blade, 1)
                              .depth(4);
    d.polygon({in_room(62, 8), in_room(62.5, 8), in_room(62.5, 35), in_room(62, 35)}, edge)
        .detail()
        .on(steel_);
    d.part();  // where the thumbnail goes
    d.box(in_room(61.4, 0).x, in_room(0, 35.9).y, in_room(65.4, 0).x, in_room(0, 37.1).y, rgb(74, 76, 98), 5)
        .flat();
}

void corkscrew(Drawing& d) {
    d.part();
    d.polygon({in_room(78, 37), in_room(82, 35), in_room(84, 35), in_room(85.4, 37.4), in_room(78, 37.4)},
              shaded(blade, 0.2), 2)
        .depth(4);
    d.part();
    d.box(in_room(82, 0).x, in_room(0, 20).y, in_room(84, 0).x, in_room(0, 36).y, shaded(blade, 0.34), 3)
        .flat();
    // Eight short slanted strokes, each 1.85 below the last, stand for the front of the spiral;
    // the shaft between them shows as its back. The last one runs from 34.65 up to 33.55 and so
    // ends above the shaft's foot at 36.
    for (int i = 0; i < 8; ++i) {
        d.part();
        d.stroke({in_room(82.2, 21.7 + i * 1.85), in_room(83.8, 20.6 + i * 1.85)}, {8, 8}, blade).depth(4);
    }
}

void saw(Drawing& d) {
    // The points go along the teeth from left to right and then back underneath, so the outline
    // does not cross itself. Each tooth ends flat and the next starts three lower: the first ends
    // at 95, 25 and the second begins at 95, 28.
    std::vector<Point> outline;
    for (int i = 0; i < 5; ++i) {
        const double x = 90 + i * 5, y = 25 + i * 2;
        outline.insert(outline.end(), {in_room(x, y + 1), in_room(x + 2, y), in_room(x + 5, y)});
    }
    outline.insert(outline.end(), {in_room(115, 38), in_room(108, 39), in_room(90, 29.4)});
    d.part();
    const Shape& steel_ = d.polygon(outline, blade, 1).depth(9);
    // Repeats the steps of the outline 0.3 lower to light the teeth. x and y are worked out by the
    // same formula as above, and the two must change together.
    for (int i = 0; i < 5; ++i) {
        const double x = 90 + i * 5, y = 25 + i * 2;
        d.stroke({in_room(x, y + 1.3), in_room(x + 2, y + 0.3), in_room(x + 5, y + 0.3)}, {3}, edge)
            .detail()
            .on(steel_);
    }
}

void scales(Drawing& d) {
    d.part();  // what is left inside
    // Starts at 36.9, 0.6 above the red plate, so a strip of steel stays in sight along the top.
    d.box(in_room(48.6, 0).x, in_room(0, 36.9).y, in_room(109.4, 0).x, in_room(0, 42).y, steel, 12).flat();
    d.part();
    const Shape& side =
        d.box(in_room(48, 0).x, in_room(0, 37.5).y, in_room(110, 0).x, in_room(0, 42).y, handle, 9).depth(14);
    d.stroke({in_room(50, 38.4), in_room(107, 38.4)}, {3}, lit(handle, 0.4)).detail().on(side);
    rivet(d, in_room(50.6, 39.7), 12);
    rivet(d, in_room(107.4, 39.7), 12);
    rivet(d, in_room(83, 39.7), 9);

    d.part();  // the arms of this country
    // The whole shield hangs on this one point, with offsets in picture points, so moving it moves
    // the face too.
    const Point arms = in_room(73, 39.7);
    d.polygon({arms + Point{-34, -26}, arms + Point{34, -26}, arms + Point{32, 8}, arms + Point{0, 34},
               arms + Point{-32, 8}},
              cream, 5)
        .flat();
    for (const double x : {-12.0, 12.0}) d.circle(arms + Point{x, -13}, 5, ink).detail();
    d.line_to(arms + Point{-18, -1}, arms + Point{18, -1}, 2, ink).detail();
    d.box(arms.x - 9, arms.y - 1, arms.x + 9, arms.y + 21, rose, 8).detail();

    d.part();  // the bottle opener, on the other side
    // Begins at 41.8, inside the handle that ends at 42, so the opener looks attached.
    d.polygon({in_room(65, 41.8), in_room(69, 41.8), in_room(68, 43), in_room(68, 45), in_room(66, 45),
               in_room(66, 43)},
              blade, 2)
        .depth(4);
}

void ring(Drawing& d) {
    d.part();
    // The last point repeats the first to close the loop. It begins at 109, inside the handle's
    // end at 110, and knife draws it first so that the handle goes over the joint.
    d.stroke(curve({in_room(109, 41), in_room(112, 41), in_room(112.6, 43.2), in_room(110.6, 44),
                    in_room(109, 42.4), in_room(109, 41)}),
             {4}, gold);
}

void knife(Drawing& d, const Moment&) {
    ring(d);
    long_blade(d);
    saw(d);
    standing_blade(d);
    corkscrew(d);
    scales(d);
}

const Table<Motif> pictures{{"palace_knife", knife, 1552, 624}};

}  // namespace

}  // namespace art
