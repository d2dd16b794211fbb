/*
 * Draws a pig cut open, so that its coins and a ladder show, and enters it in the table under its
 * name. Tail and far ear are laid down before the body, and near ear, eye and snout after it,
 * because later shapes cover earlier ones. The opening, the coins and the shine are tied to the
 * body with on(). The moment isn't read, so the picture stands still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Where a dragon keeps what doesn't fit on his heap. One can look into it through the slot.
namespace art {

namespace {

constexpr Color pig = rgb(244, 150, 176), coin = rgb(255, 214, 84);

void piggy_bank(Drawing& d, const Moment&) {
    // Round brackets make 31 widths of 7; braces would make a list of two, 31 and 7.
    d.stroke(curve({at(5, 6.4), at(3, 6), at(2.2, 4.6), at(3.4, 3.8), at(4.2, 5), at(2.6, 6), at(1, 5)}),
             std::vector<double>(31, 7), shaded(pig, 0.12));
    d.part();  // the ear on the other side
    footing(d, {at(27, 4), at(28.8, 2.4), at(30.2, 4.4)}, shaded(pig, 0.2), 6).flat();
    d.part();
    const Shape& body = footing(d,
                                {at(5, 10), at(5, 7), at(8, 4), at(25, 4), at(27, 3), at(28, 3), at(28, 4),
                                 at(30, 4), at(33, 7), at(37, 7), at(37, 10)},
                                pig, 5)
                            .depth(16);
    d.polygon({at(17, 3.5), at(19, 3.5), at(19, 6), at(26, 6), at(26, 10), at(11, 10), at(11, 6), at(17, 6)},
              shaded(pig, 0.55), 4)
        .detail()
        .on(body);
    // Every third coin is darker, counting from the first: 9 of the 26.
    for (int i = 0; i < 26; ++i) {
        const double x = 11.6 + scatter(i) * 13.8, y = 9.8 - scatter(i, 2) * 0.9;
        d.ellipse(at(x, y), 13, 7, i % 3 ? coin : shaded(coin, 0.2)).detail().on(body);
    }
    for (const double x : {16.6, 19.4}) d.line_to(at(x, 4.1), at(x, 5.6), 5, lit(pig, 0.4)).detail().on(body);
    for (const double x : {18.15, 18.85})  // a ladder, for whoever has come to pay in and wants to leave
        d.line_to(at(x, 4.2), at(x, 9.9), 2.5, rust).detail();
    // Steps of 0.5 add up exactly, so there are 11 rungs, from 4.5 to 9.5, and none at the
    // ladder's foot.
    for (double y = 4.5; y < 9.9; y += 0.5) d.line_to(at(18.15, y), at(18.85, y), 1.8, honey).detail();
    d.ellipse(at(7.6, 8.2), 26, 40, lit(pig, 0.3), 30).detail().on(body);
    d.part();
    footing(d, {at(25, 4), at(27, 3), at(28, 3), at(28, 5), at(26.4, 6.4)}, shaded(pig, 0.12), 5).depth(5);
    d.part();
    d.circle(at(30.2, 6.2), 15, cream).flat();
    d.circle(at(30.4, 6.3), 7, ink).detail();
    d.part();
    footing(d, {at(34.4, 7), at(37, 7), at(37, 9.4), at(34.4, 9.4)}, lit(pig, 0.2), 9).depth(6);
    for (const double x : {35.2, 36.3}) d.ellipse(at(x, 8.1), 6, 12, shaded(pig, 0.5)).detail();
}

const Table<Motif> pictures{{"dragonlair_piggybank", piggy_bank}};

}  // namespace

}  // namespace art
