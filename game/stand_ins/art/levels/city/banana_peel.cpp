/*
 * Paints a banana peel as a pale middle, two flaps laid over its sides and a stalk on top, in that
 * order, since each covers the edges of the one before.
 */
#include "game/stand_ins/art/ground.h"

// What is left of a gorilla's lunch
namespace art {

namespace {

constexpr Color peel = rgb(252, 214, 70), pith = rgb(255, 240, 178);

void flap(Drawing& d, std::initializer_list<Point> outline, Point fold, Point tip) {
    d.part();
    const Shape& skin_side = d.polygon(outline, peel, 2).depth(10);
    d.stroke(curve({fold, blend(fold, tip, 0.5) + Point{0, -9}, tip}), {3, 5, 2}, shaded(peel, 0.25))
        .detail()
        .on(skin_side);
    // Five bruises, from 15% to 83% of the way from fold to tip, pushed below the ridge by 16 or
    // more. Their scatter depends on i alone, so both flaps are marked alike.
    for (int i = 0; i < 5; ++i)
        d.ellipse(blend(fold, tip, 0.15 + 0.17 * i) + Point{10 * scatter(i, 1), 16 + 12 * scatter(i, 2)}, 9,
                  5, bark)
            .detail()
            .on(skin_side);
}

void banana_peel(Drawing& d, const Moment&) {
    // The middle stands on its stalk; the flaps hang down on both sides.
    d.part();
    const Shape& inside =
        d.polygon({at(9, 6), at(14, 1), at(16, 1), at(21, 6), at(23, 6), at(21, 8.3), at(9, 8.3), at(7, 6)},
                  pith, 1)
            .depth(8);
    for (const double x : {11.5, 15.0, 18.5})
        d.line_to(at(15 + (x - 15) * 0.2, 2.4), at(x, 8.3), 2.5, shaded(pith, 0.2)).detail().on(inside);
    flap(
        d,
        {at(1, 8), at(4, 5), at(6, 5), at(7, 6), at(9, 6), at(14, 1), at(14.6, 3), at(10.4, 8.3), at(1, 8.3)},
        at(13.6, 2.8), at(3, 7));
    // The first flap mirrored about x 15: each x is 30 minus its partner, as 1 and 29. Both share
    // corners with the middle, such as 9, 6 and 21, 6, which have to move together.
    flap(d,
         {at(29, 8), at(26, 5), at(24, 5), at(23, 6), at(21, 6), at(16, 1), at(15.4, 3), at(19.6, 8.3),
          at(29, 8.3)},
         at(16.4, 2.8), at(27, 7));
    d.part();
    d.polygon({at(13.9, 1), at(16.1, 1), at(15.9, 2.5), at(14.1, 2.5)}, bark, 2).depth(4);
}

const Table<Motif> pictures{
    {"city_peel", banana_peel, 960, 272},
};

}  // namespace

}  // namespace art
