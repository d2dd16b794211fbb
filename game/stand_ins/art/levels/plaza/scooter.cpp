/*
 * Draws a very long scooter, its handlebar as a separate picture, and the smoke it leaves behind.
 * The scooter is one big outline measured in cells, and wheels, seat, box and lamp are laid on
 * that shape one after another, so the order of the calls decides what covers what. Only the smoke
 * depends on the Moment; the other two pictures stand still.
 */
#include "game/stand_ins/art/ground.h"

// A delivery scooter as long as a street: up its shield, over the footboard, along the seat and off the box.
namespace art {

namespace {

constexpr Color paint = rgb(240, 176, 60), leather = rgb(92, 50, 62), rubber = rgb(52, 44, 66);

// Tyre, rim and hub are circles about one centre, largest first, so that each smaller one stays
// visible. The centre is at height 15.6 and the tyre reaches 3.7 cells further, well past the
// body's lower edge at 16.
void wheel(Drawing& d, const Shape& body, Point middle) {
    d.circle(middle, 3.7 * cell, rubber).flat().on(body);
    d.circle(middle, 2.2 * cell, smoke).flat().on(body);
    d.circle(middle, 0.8 * cell, slate).flat().on(body);
}

void scooter(Drawing& d, const Moment&) {
    d.outline = 3;
    // The profile reads from left to right: shield up to 4, footboard at 12 from 18 to 36, seat at
    // 7 up to 52, box at 0 up to 66. The parts below repeat these numbers, so a moved edge must be
    // moved there too. The reference is needed right down to the tail light.
    const Shape& body =
        d.polygon({at(0, 16), at(0, 13), at(1, 13), at(2, 12), at(6, 12), at(14, 4), at(18, 4), at(18, 12),
                   at(36, 12), at(36, 7), at(52, 7), at(52, 0), at(66, 0), at(66, 12), at(70, 16)},
                  paint)
            .depth(14);
    d.polygon({at(10, 16), at(12, 13.4), at(55, 13.4), at(58, 16)}, rubber).flat().on(body);  // its shadow
    wheel(d, body, at(5.4, 15.6));
    wheel(d, body, at(62, 15.6));
    for (const double x : {5.4, 62.0})  // mudguards
        d.stroke(curve({at(x - 5, 15.8), at(x - 3, 12.6), at(x, 11.6), at(x + 3, 12.6), at(x + 5, 15.8)}),
                 {20, 20, 20, 20, 20}, lit(paint))
            .flat()
            .on(body);

    // The shield, with a lamp that looks up to whoever comes
    d.polygon({at(15.6, 4), at(18, 4), at(18, 12), at(15.6, 12)}, lit(paint, 0.5)).flat().on(body);
    d.box(13.2 * cell, 4 * cell, 18 * cell, 5 * cell, slate, 6).flat().on(body);
    d.circle(at(12.9, 8), 1.7 * cell, smoke).flat().on(body);
    d.circle(at(12.9, 8), 1.35 * cell, cream).flat().on(body);
    d.circle(at(12.6, 7.5), 0.6 * cell, ink).detail().on(body);
    d.box(18 * cell, 12 * cell, 35 * cell, 12.7 * cell, slate).flat().on(body);  // the mat for the feet

    // The seat, and the flank below it
    d.box(36 * cell, 7 * cell, 52 * cell, 9 * cell, leather, 8).depth(8).on(body);
    for (double x = 38; x < 51; x += 2.5)
        d.line_to(at(x, 7.2), at(x, 8.8), 1.5, lit(leather)).detail().on(body);
    d.blob({at(38, 10.5), at(47, 9.9), at(55, 9.8), at(56, 11.6), at(49, 12.8), at(40, 12.6)},
           lit(paint, 0.35))
        .flat()
        .on(body);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(49 + i * 1.4, 10.6), at(48.4 + i * 1.4, 12), 4, slate).detail().on(body);

    // The box, with what is in it
    d.box(52 * cell, 0, 66 * cell, 9 * cell, teal, 3).depth(14).on(body);
    d.box(52 * cell, 0, 66 * cell, 1.2 * cell, lit(teal, 0.4), 3).flat().on(body);
    d.polygon({at(54.5, 2.8), at(63.5, 2.8), at(59, 8.4)}, honey, 12).flat();
    d.stroke(curve({at(54.6, 2.8), at(59, 2.2), at(63.4, 2.8)}), {13, 13, 13}, rust).flat();
    for (const Point p : {at(57.3, 4.2), at(60.7, 4.3), at(59, 6.1)}) d.circle(p, 15, red).flat();
    d.box(65.2 * cell, 9.6 * cell, 66 * cell, 11.4 * cell, red, 4).flat().on(body);  // the tail light
}

void handlebar(Drawing& d, const Moment&) {
    d.stroke(curve({{150, 158}, {132, 96}, {96, 66}, {30, 60}}), {13, 11, 10, 10}, steel);
    d.part();
    d.line_to({26, 60}, {74, 64}, 15, rubber);
    d.part();
    d.line_to({112, 72}, {128, 30}, 5, steel);
    d.ellipse({132, 24}, 34, 20, smoke, -12);
    d.ellipse({132, 24}, 26, 13, ice, -12).flat();
}

void puffs(Drawing& d, const Moment& m) {  // out of its exhaust
    for (int i = 0; i < 3; ++i) {
        // Three puffs share one path, a third of it apart: at beat 0.5 they are at 0.5, 0.83 and
        // 0.17. Dividing by 3.0 matters, since whole numbers would give 0 for all three. The beat
        // must not be negative, or fmod returns a negative way.
        const double way = std::fmod(m.beat + i / 3.0, 1);
        // From start to end a puff goes from (16, 70) to (146, 26) and its radius from 9 to 24,
        // which still fits the 192 by 96 picture.
        d.circle({16 + way * 130, 70 - way * 44}, 9 + way * 15, lit(smoke, way))
            .see_through(1 - way * 0.8)
            .flat();
    }
}

// With a cell of 32 units, the 70 by 16 cells of the scooter fill 2240 by 512 exactly, so a longer
// body needs a wider row here.
const Table<Motif> pictures{
    {"parked_scooter", scooter, 2240, 512},
    {"scooter_handlebar", handlebar, 224, 160},
    {"scooter_puffs", puffs, 192, 96},
};

}  // namespace

}  // namespace art
