#include "game/stand_ins/art/ground.h"

// It has dug the whole metro alone, and has its break now.
namespace art {

namespace {

constexpr Color fur = rgb(96, 82, 122), snout = rgb(246, 150, 156);

void mole(Drawing& d, const Moment& m) {
    d.part();
    const Shape& body =
        d.polygon({at(2, 7), at(4, 5), at(10, 2), at(14, 2), at(18, 4), at(21, 7), at(21, 7.5), at(2, 7.5)},
                  fur, 2)
            .depth(12);
    for (int i = 0; i < 40; ++i) {
        const Point hair = at(8 + 12 * scatter(i, 5), 2.6 + 4.4 * scatter(i, 6));
        d.line_to(hair, hair + Point{9, 5}, 1.8, shaded(fur, 0.3)).detail().on(body);
    }
    // Head first, whichever way one comes
    d.part();
    d.polygon({at(0.9, 7.5), at(2, 6.9), at(3.2, 5.9), at(4, 7.5)}, snout, 9).depth(5);
    d.circle(at(1.7, 7), 4, ink).detail();
    for (const double y : {6.2, 6.7})
        d.line_to(at(4.1, y), at(5.8, y - 0.2 + 0.05 * m.wave()), 1.4, ink).detail();
    d.stroke(curve({at(4.7, 5.6), at(5.1, 5.8), at(5.5, 5.6)}), {3, 3, 3}, ink).detail();

    // The helmet was made to measure, so one runs over it, too.
    d.part();
    const Shape& helmet =
        d.polygon({at(5, 4.5), at(10, 2), at(10.8, 2), at(10.6, 4.6), at(5.6, 5.3)}, honey, 2).depth(7);
    d.line_to(at(8.6, 2.4), at(8.9, 5), 5, shaded(honey, 0.25)).detail().on(helmet);
    d.circle(at(6.4, 4.55), 12, cream).flat();

    d.part();
    d.stroke({at(10.2, 6), at(7.6, 6.7)}, {19, 17}, lit(fur, 0.12)).depth(5);
    for (int i = 0; i < 4; ++i)
        d.polygon({at(7.5, 6.2 + i * 0.28), at(7.5, 6.5 + i * 0.28), at(6.5, 6.45 + i * 0.3)}, cream, 1)
            .flat();
    // A sandwich, and half of it is left.
    d.part();
    d.polygon({at(11.4, 7.4), at(13.2, 5.8), at(14.4, 7.4)}, cream, 3).depth(4);
    d.line_to(at(12.2, 7), at(14, 7), 4, leaf).detail();
}

const Table<Motif> pictures{
    {"city_mole", mole, 736, 240},
};

}  // namespace

}  // namespace art
