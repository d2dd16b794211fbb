#include "game/stand_ins/art/ground.h"

// The museum's lost property. One runs over all of it.
namespace art {

namespace {

constexpr Color velvet = rgb(184, 50, 58), gold = rgb(250, 208, 80);

void hanger(Drawing& d, const Moment&) {
    d.part();
    d.stroke(curve({at(23, 6.5), at(23, 3.4), at(23.4, 2.2), at(25, 1.9), at(26, 0.9), at(25, 0.3),
                    at(23.2, 0.4), at(22, 1.2)}),
             {11, 11, 11, 10, 10, 9, 8, 7}, steel);
    d.part();
    d.box(22 * cell, 4 * cell, 24 * cell, 7 * cell, steel, 8).depth(10);
    d.part();
    const Shape& wood =
        d.polygon({at(0, 14), at(5, 14), at(21, 6), at(25, 6), at(41, 14), at(46, 14), at(46, 16),
                   at(39.5, 16), at(25, 8.4), at(21, 8.4), at(6.5, 16), at(0, 16)},
                  tan, 10)
            .depth(12);
    for (const double side : {-1.0, 1.0})
        d.line_to(at(23 + side * 3, 7.5), at(23 + side * 16, 14.2), 2, shaded(tan, 0.3)).detail().on(wood);
}

// It hangs behind, so that one runs through below its hem
void coat(Drawing& d, const Moment& m) {
    const Color cloth = m.frame ? teal : rgb(196, 92, 72);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon({at(18 + side * 8, 3.6), at(18 + side * 15.6, 7.4), at(18 + side * 17.6, 14),
                   at(18 + side * 14, 14.6), at(18 + side * 11, 8)},
                  cloth, 14)
            .depth(16);
        d.line_to(at(18 + side * 17.3, 13), at(18 + side * 13.5, 13.6), 7, gold).detail();
    }
    d.part();
    d.polygon({at(15, 0), at(21, 0), at(30, 5), at(30.6, 15), at(5.4, 15), at(6, 5)}, cloth, 8).depth(26);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.polygon({at(18 + side * 3.4, 0), at(18 + side * 7, 4), at(18 + side * 4.6, 4.8),
                   at(18 + side * 0.2, 8.4)},
                  lit(cloth, 0.25), 4)
            .depth(6);
    d.line_to(at(18, 8.4), at(18, 15), 2.4, shaded(cloth, 0.4)).detail();
    for (const double y : {9.6, 11.8, 14.0}) d.circle(at(19.2, y), 13, gold);
    for (const double side : {-1.0, 1.0})
        d.box((18 + side * 8) * cell - 64, 11 * cell, (18 + side * 8) * cell + 64, 11.8 * cell,
              shaded(cloth, 0.25), 4);
}

// A ramp of trunks, up to the first shoulder
void trunks(Drawing& d, const Moment& m) {
    to_the_left(d, m);
    const Shape& pile =
        d.polygon({at(0, 6), at(4, 4), at(8, 0), at(11, 0), at(11, 6)}, rgb(150, 92, 58), 3).depth(8);
    constexpr Color leathers[] = {rgb(150, 92, 58), rgb(112, 72, 62), rgb(134, 62, 58), rgb(96, 104, 72)};
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 3; ++i) {
            const double right = 11 - i * 4.6 + row % 2 * 1.4, top = row * 2.0;
            d.box((right - 4.5) * cell, top * cell + 2, right * cell, (top + 1.95) * cell,
                  leathers[(row * 2 + i) % 4], 7)
                .flat()
                .on(pile);
            d.line_to(at(right - 2.6, top + 0.35), at(right - 1.9, top + 0.35), 4, gold).detail().on(pile);
            for (const double x : {3.7, 0.8})
                d.line_to(at(right - x, top + 0.1), at(right - x, top + 1.9), 3,
                          shaded(leathers[(row * 2 + i) % 4], 0.4))
                    .detail()
                    .on(pile);
        }
}

const Table<Motif> pictures{
    {"museum_hanger", hanger, 1472, 512},
    {"museum_coat", coat, 1152, 480},
    {"museum_trunks", trunks, 352, 192},
};

}  // namespace

}  // namespace art
