#include "game/stand_ins/art/ground.h"

// It has the right of way, and it knows.
namespace art {

namespace {

void zebra(Drawing& d, const Moment& m) {
    // Its mane stands up where nobody runs: below the line of its neck.
    d.part();
    const Shape& body = d.polygon({at(1, 7), at(4, 4), at(6, 4), at(8, 2), at(9, 2), at(11, 4), at(18, 4),
                                   at(21, 7), at(21, 7.7), at(1, 7.7)},
                                  cream, 1)
                            .depth(9);
    for (int i = 0; i < 9; ++i) {
        const double x = 9.4 + i * 1.35;
        d.stroke(curve({at(x, 3.2), at(x + 0.5, 5.4), at(x - 0.2, 7.8)}), {11, 8, 3}, ink).detail().on(body);
    }
    for (int i = 0; i < 3; ++i)
        d.stroke({at(7 + i * 0.8, 2.6 + i * 0.3), at(6.8 + i * 0.8, 5 + i * 0.5)}, {7, 3}, ink)
            .detail()
            .on(body);
    d.polygon({at(0.8, 7.2), at(2.7, 5.2), at(4, 6.4), at(3.6, 7.8), at(0.8, 7.8)}, slate, 8)
        .detail()
        .on(body);
    d.circle(at(2.2, 6.4), 4, ink).detail();
    d.line_to(at(1.9, 7.3), at(3.3, 7.1), 2, ink).detail();

    // It looks both ways, and takes its time.
    const double look = m.beat < 0.5 ? -1 : 1;
    paint_eyes(d, at(5.2, 5.1), 17, 14, {look, 0});
    d.polygon({at(8.1, 2.2), at(8.9, 2.2), at(8.8, 3.3), at(8.2, 3.3)}, rose, 4).detail();

    d.part();
    for (const double x : {8.6, 16.4}) {
        d.polygon({at(x, 6.9), at(x + 3, 6.9), at(x + 3, 7.6), at(x, 7.6)}, cream, 7).depth(4);
        d.box((x - 0.3) * cell, 6.9 * cell, (x + 0.5) * cell, 7.6 * cell, ink, 4).flat();
    }
}

const Table<Motif> pictures{
    {"city_zebra", zebra, 704, 248},
};

}  // namespace

}  // namespace art
