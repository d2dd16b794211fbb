/*
 * Draws an accordion across its picture: pleated bellows between two red blocks, piano keys on the
 * left one, round buttons on the right one and a strap standing up. Its movement comes from the
 * frame number: pressed runs from 0 to 7 and starts again, and keys and buttons both read it, so
 * the two sides play together. Order matters, since the blocks cover the ends of the bellows and
 * the keys and buttons lie on the blocks.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// An accordion that somebody plays from below, while a parade marches over it. At half its size
namespace art {

namespace {

constexpr half::InRoom in{36, 28};

constexpr Color shell = rgb(196, 50, 70), pearl = rgb(246, 236, 220), folds = rgb(58, 92, 128),
                gold = rgb(240, 190, 84);

void accordion(Drawing& d, const Moment& m) {
    const Shape& bellows = footing(d,
                                   {in(61, 40), in(62, 40), in(68, 46), in(70, 46), in(76, 40), in(78, 40),
                                    in(84, 46), in(86, 46), in(92, 40), in(94, 40), in(100, 46), in(102, 46),
                                    in(108, 40), in(109, 40), in(109, 52.4), in(61, 52.4)},
                                   folds, 1)
                               .depth(8);
    // The lines start 0.8 below the pleat they lie on: its edge is at 40, 43.2 and 46 for offsets
    // of 1, 4.2 and 7, and they start at 40.8, 44 and 46.8.
    for (const double peak : {61.0, 77.0, 93.0, 109.0})
        for (const double side : {-1.0, 1.0}) {
            d.line_to(in(peak + side * 1, 40.8), in(peak + side * 1, 52), 4, gold).detail().on(bellows);
            d.line_to(in(peak + side * 4.2, 44), in(peak + side * 4.2, 52), 4, pearl).detail().on(bellows);
            d.line_to(in(peak + side * 7, 46.8), in(peak + side * 7, 52), 5, shaded(folds))
                .detail()
                .on(bellows);
        }
    d.part();
    footing(d, {in(38, 52.3), in(42, 50), in(42, 52.3)}, gold, 1).depth(4);
    d.part();
    for (const auto& [from, to] : {std::array{42.0, 62.0}, {108.0, 132.0}}) {
        const Shape& block =
            footing(d, {in(from, 40), in(to, 40), in(to, 52.4), in(from, 52.4)}, shell, 5).depth(12);
        d.line_to(in(from, 40.6), in(to, 40.6), 5, gold).detail().on(block);
        d.part();
    }
    const int pressed = m.frame % 8;  // keys that go down by themselves
    for (int key = 0; key < 8; ++key) {
        const double x = 43.6 + key * 2.1, down = key == pressed ? 0.6 : 0;
        d.box(in(x, 0).x, in(0, 43 + down).y, in(x + 2, 0).x, in(0, 51 + down).y, pearl, 3).depth(3);
        // No black key follows keys 2 and 6, the gaps a piano has after E and B when counting from
        // C.
        if (key % 7 != 2 && key % 7 != 6)
            d.box(in(x + 1.4, 0).x, in(0, 43 + down).y, in(x + 2.7, 0).x, in(0, 47.4 + down).y, ink, 2)
                .flat();
    }
    d.part();
    // row * 3 spreads the pressed buttons: at pressed 0 the small ones are 0 and 8 in the first
    // row, 5 in the second and 2 in the third.
    for (int row = 0; row < 3; ++row)
        for (int button = 0; button < 9; ++button)
            d.circle(in(111 + button * 2.3 + row * 0.6, 44 + row * 2.6),
                     (button + row * 3) % 8 == pressed ? 8 : 11, pearl)
                .depth(3);
    d.part();
    const Shape& strap = footing(d, {in(118, 29), in(123, 29), in(123, 39), in(118, 39)}, bark, 6)
                             .depth(7);  // its strap stands up
    for (const double x : {118.6, 122.4}) d.line_to(in(x, 29.6), in(x, 38.6), 1.6, gold).detail().on(strap);
    footing(d, {in(118.8, 33), in(122.2, 33), in(122.2, 36), in(118.8, 36)}, gold, 3).depth(3);
}

const Table<Motif> pictures{{"gnomewood_accordion", accordion}};

}  // namespace

}  // namespace art
