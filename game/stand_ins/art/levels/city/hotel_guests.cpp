/*
 * Two painters each draw one guest in room cells, and the table at the end ties each of them to a
 * picture name and a size. What is drawn later lies over what came before, so the sleeper comes
 * after the ends of the bed and the tub after its foam. The Moment moves just the sleeper's mouth
 * and the bather's eyes; the rest stands still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Two guests who have moved to the roof of their hotel. Nobody gets up for who runs over them.
namespace art {

namespace {

void sleeper(Drawing& d, const Moment& m) {
    d.part();
    d.polygon({at(1, 5), at(4, 2), at(6, 2), at(6.6, 5.4), at(1, 5.4)}, cocoa, 2).depth(8);
    d.polygon({at(24, 3), at(25, 2), at(26, 2), at(29, 5), at(29, 5.4), at(24, 5.4)}, cocoa, 2).depth(8);
    d.part();
    d.polygon({at(6, 2.2), at(7, 3), at(10.4, 3), at(10.6, 5), at(6.3, 5)}, cream, 4).depth(6);
    d.circle(at(9, 4), 27, skin).depth(5);
    d.polygon({at(7.2, 3.9), at(8.4, 3.05), at(9.6, 3.05), at(8.6, 3.8), at(7.4, 4.7)}, sea, 5).depth(3);
    for (const double x : {8.7, 9.5})
        d.stroke(curve({at(x - 0.2, 3.95), at(x, 4.1), at(x + 0.2, 3.95)}), {2, 2, 2}, ink).detail();
    d.ellipse(at(9.2, 4.5), 5, 3 + 2 * m.wave(), brick).detail();
    d.part();
    const Shape& blanket =
        d.polygon({at(10, 3), at(14, 1), at(17, 1), at(21, 3), at(24, 3), at(24.2, 5.4), at(9.9, 5.4)}, teal,
                  2)
            .depth(9);
    // Eighteen patches, honey where i + j is odd and rose where it is even. The first spans 10.6
    // to 11.6 across and 1.5 to 2.1 down, wholly above the blanket's slanted edge (2.2 at 11.6),
    // so the grid counts on .on(blanket) to stay within the cloth.
    for (int i = 0; i < 6; ++i)
        for (int j = 0; j < 3; ++j)
            d.box((10.6 + i * 2.4) * cell, (1.5 + j * 1.4) * cell, (11.6 + i * 2.4) * cell,
                  (2.1 + j * 1.4) * cell, (i + j) % 2 ? honey : rose, 4)
                .detail()
                .on(blanket);
}

void bather(Drawing& d, const Moment& m) {
    d.part();
    // The foam reaches down to 4 though the tub's rim lies at 2.5; the tub is drawn over the rest,
    // so no gap opens between them.
    const Shape& foam =
        footing(d, {at(7, 2), at(9, 1), at(15, 1), at(17, 2), at(17, 4), at(7, 4)}, ice, 3).depth(6);
    for (int i = 0; i < 22; ++i)
        d.circle(at(7.4 + scatter(i) * 9.2, 1.3 + scatter(i, 1) * 1.2), 6 + 9 * scatter(i, 2), cream)
            .detail()
            .on(foam);
    d.circle(at(11.6, 1.95), 26, skin).flat().on(foam);
    paint_eyes(d, at(11.6, 1.75), 8, 6, {m.beat < 0.5 ? -1.0 : 1.0, 0});
    d.part();
    const Shape& tub = footing(d,
                               {at(1, 5), at(4, 2), at(7, 2), at(8, 2.5), at(16, 2.5), at(17, 2), at(20, 2),
                                at(23, 5), at(23, 5.4), at(1, 5.4)},
                               smoke, 3)
                           .depth(10);
    d.line_to(at(3, 3.6), at(21, 3.6), 3, rose).detail().on(tub);
    d.part();
    d.stroke({at(18.4, 4.6), at(18.4, 2.9), at(17.2, 2.7)}, {5, 5, 4}, honey);
}

const Table<Motif> pictures{
    {"city_home_sleep", sleeper, 960, 176},
    {"city_home_bath", bather, 768, 176},
};

}  // namespace

}  // namespace art
