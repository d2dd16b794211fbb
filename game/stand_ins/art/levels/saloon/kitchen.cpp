/*
 * Paints the food, tools and paperwork of a kitchen as single pictures, from eggs and a skewer to
 * a receipt and a till. Coordinates count full cells, except in the receipt, which switches to
 * half cells. Details such as freckles, grill marks or wood grain are bound to the shape they sit
 * on through the reference kept when it was painted, so that shape has to come first. None of the
 * functions uses its Moment, so the pictures stand still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the kitchen is built of, and what it costs
namespace art {

namespace {

// apart is the distance from the middle to one eye, so 52 puts the two 104 from each other. The
// pupils sit half a size up and a fifth inwards, as side turns the sign: 13 and 5.2 for a size of
// 26. Both eyes open a part, and what the caller draws next joins the second one's part unless it
// opens another.
void look_up(Drawing& d, Point middle, double size, double apart) {
    for (const double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * apart, 0};
        d.part();
        d.ellipse(eye, size, size * 1.25, cream).flat();
        d.circle(eye + Point{side * size * -0.2, size * -0.5}, size * 0.45, ink).detail();
    }
}

void raw_egg(Drawing& d, const Moment&) {
    const Shape& shell = footing(d,
                                 {at(0, 4), at(3, 1), at(5, 0), at(9, 0), at(11, 1), at(14, 4), at(13.6, 6),
                                  at(12.2, 7.8), at(9.6, 9), at(4.4, 9), at(1.8, 7.8), at(0.4, 6)},
                                 cream, 10)
                             .depth(26);
    // The second argument of scatter sets across, down and size apart; with the same number for
    // the first two, the freckles would lie along a line.
    for (int i = 0; i < 14; ++i)
        d.circle(at(1 + 12 * scatter(i), 1 + 7 * scatter(i, 2)), 3 + 4 * scatter(i, 3), tan)
            .detail()
            .on(shell);
    look_up(d, at(7, 3), 26, 52);
    d.stroke(curve({at(5.8, 5.6), at(6.4, 5.2), at(7, 5.6), at(7.6, 5.2), at(8.2, 5.6)}), {6}, ink).detail();
    d.blob({at(10.6, 1.6), at(11, 2.5), at(10.6, 2.9), at(10.2, 2.5)}, sky).flat();
}

void boiled_egg(Drawing& d, const Moment&) {
    footing(d,
            {at(0, 3), at(2, 1), at(4, 0), at(8, 0), at(10, 1), at(12, 3), at(11.6, 5), at(10.2, 6.7),
             at(8, 7.5), at(4, 7.5), at(1.8, 6.7), at(0.4, 5)},
            cream, 10)
        .depth(22);
    look_up(d, at(6, 4), 22, 42);
    d.part();  // the hat is cracked already
    // The first six points repeat the top of the egg's outline, so the two have to change
    // together. The crack then runs back from right to left, from (11, 2) to (1, 2), dipping to
    // 3.1 at odd steps; run the other way, the outline would cross itself.
    std::vector<Point> cap{at(0, 3), at(2, 1), at(4, 0), at(8, 0), at(10, 1), at(12, 3)};
    for (int i = 0; i < 9; ++i) cap.push_back(at(11 - i * 1.25, i % 2 ? 3.1 : 2));
    footing(d, cap, tan, 3).depth(10);
    d.stroke(curve({at(5, 5.9), at(6, 6.3), at(7, 5.9)}), {6}, ink).detail();
}

void fried_egg(Drawing& d, const Moment&) {
    footing(d,
            {at(0, 4), at(2, 4), at(4, 3), at(14, 3), at(16, 4), at(20, 4), at(19, 5.6), at(16, 5.2),
             at(13, 6.6), at(10, 5.6), at(6, 6.8), at(4, 5.4), at(1, 5.8)},
            cream, 12)
        .depth(14);
    d.part();
    // The corners (4, 3) and (14, 3) are also the ends of the white's flat top. Move one outline
    // and the other must follow, or the yolk no longer sits on it.
    const Shape& yolk = footing(d,
                                {at(4, 3), at(6, 1), at(8, 0), at(10, 0), at(12, 1), at(14, 3), at(13.4, 4.4),
                                 at(11, 5), at(7, 5), at(4.6, 4.4)},
                                honey, 12)
                            .depth(20);
    d.stroke(curve({at(6, 2.2), at(6.8, 1.2), at(8.2, 0.6)}), {10}, lemon).detail().on(yolk);
    for (const double x : {7.6, 10.4}) {  // done, and content
        d.stroke(curve({at(x - 0.6, 2.4), at(x, 1.9), at(x + 0.6, 2.4)}), {5}, ink).detail();
    }
    d.stroke(curve({at(8.2, 3.1), at(9, 3.6), at(9.8, 3.1)}), {6}, ink).detail();
}

void skewer(Drawing& d, const Moment&) {
    // along turns a share of the way into a point on the rod, 0 at the lower left and 1 at the
    // upper right. -0.06 and 1.06 let the rod stick out at both ends, at about (0.8, 15.8) and
    // (15.8, 0.8).
    const auto along = [](double part) { return blend(at(1.6, 15), at(15, 1.6), part); };
    d.line_to(along(-0.06), along(1.06), 6, steel);
    const Color meats[] = {rust, leaf, brick, honey, rust, red, brick, leaf};
    // The count has to match the eight colours in meats. From 0.06 in steps of 0.125 the last
    // piece sits at 0.935, short of the rod's end. slim and wide are half sides at right angles,
    // which makes a piece 88 by 44.
    for (int i = 0; i < 8; ++i) {
        const Point middle = along(0.06 + i * 0.125), slim = towards(45) * 44, wide = towards(-45) * 22;
        d.part();
        const Shape& piece = d.polygon({middle - slim - wide, middle - slim + wide, middle + slim + wide,
                                        middle + slim - wide},
                                       meats[i], 12)
                                 .depth(10);
        if (i % 2 == 0)
            for (const double side : {-0.4, 0.4})
                d.line_to(middle + slim * side - wide, middle + slim * side + wide, 4, bark)
                    .detail()
                    .on(piece);
    }
}

void saucepan(Drawing& d, const Moment&) {
    d.part();
    // The handle goes first and reaches to 11, while the pan begins at 9.4, so they overlap and
    // the rivet at 10.4 sits on both.
    footing(d, {at(-1, 1), at(10, 1), at(11, 2), at(10, 2.9), at(-1, 2.9)}, bark, 4).depth(10);
    d.part();
    const Shape& pan = footing(d,
                               {at(9.4, 1), at(11, 1), at(20, 10), at(32.1, 10), at(41.1, 1), at(42.8, 1),
                                at(42.8, 3), at(34.4, 12.2), at(18.6, 12.2), at(9.4, 3)},
                               orange, 4)
                           .depth(18);
    d.line_to(at(12.5, 4), at(20, 11.4), 5, lemon).detail().on(pan);
    d.circle(at(10.4, 2), 7, steel).flat();
}

void rolling_pin(Drawing& d, const Moment&) {
    // The handles run from 0.2 to 1.8 and from 7.2 to 8.8, which leaves 0.2 of air on both sides
    // of the wood between 2 and 7.
    for (const double x : {0.2, 7.2}) {
        d.part();
        d.box(x * cell, 1 * cell, (x + 1.6) * cell, 2 * cell, brick, 14).depth(5);
    }
    d.part();
    const Shape& wood = d.box(2 * cell, 0, 7 * cell, 3 * cell, tan, 12).depth(16);
    for (int i = 0; i < 5; ++i)
        d.line_to(at(2.4 + i % 2, 0.6 + i * 0.5), at(5 + i % 3 * 0.7, 0.6 + i * 0.5), 1.6, rust)
            .detail()
            .on(wood);
}

void receipt(Drawing& d, const Moment&) {
    using half::at;
    footing(d,
            {at(0, 5), at(8, 5), at(12, 1), at(15, 1), at(19, 5), at(24, 5), at(30, 2), at(32, 2), at(35, 5),
             at(63, 5), at(69, 2), at(72, 2), at(72, 5), at(77, 5), at(77, 9), at(0.6, 9), at(1.4, 8),
             at(0, 7), at(1.4, 6)},
            cream, 1)
        .depth(4);
    constexpr std::string_view items[] = {"1 BURGER",  "1 BUN",   "KETCHUP", "NO ONION",
                                          "ONION TAX", "1 SMILE", "WAITING", "TIP TIP"};
    // The count has to match items. A column is 9.3 wide, so the last starts at 67.5 of 77, and a
    // name wider than that would run into the next. Prices climb by 7, from 4.99 to 53.99.
    for (int i = 0; i < 8; ++i) {
        paint_text(d, items[i], at(2.4 + i * 9.3, 5.5), 16, slate);
        paint_text(d, std::to_string(4 + i * 7) + ".99", at(4.4 + i * 9.3, 7.2), 16, brick);
    }
}

void total(Drawing& d, const Moment&) {
    d.box(0, 0, 29 * cell, 4 * cell, cream, 2).depth(8);
    paint_text(d, "TOTAL 9999.99", at(2, 0.7), 36, ink);
    paint_text(d, "NO CARDS. NO CASH. THANK YOU", at(2, 2.4), 28, brick);
}

void till(Drawing& d, const Moment&) {
    d.box(14 * cell, 0.3 * cell, 28 * cell, 4.4 * cell, slate, 12).depth(14);
    d.box(15 * cell, 1 * cell, 27 * cell, 3.7 * cell, night, 6).flat();
    paint_text(d, "NEXT PLEASE", at(15.5, 1.8), 36, mint);
    d.part();
    d.polygon({at(4, 11), at(7, 4), at(29, 4), at(30, 11)}, rose, 10).depth(20);
    // Rows move 0.5 to the left as they go down, after the slanting left side of the case. A key
    // is honey where column and row add up to a multiple of 4: at 0, 4 and 8 in the first row, at
    // 3 and 7 in the second.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 9; ++i) {
            d.part();
            d.circle(at(9 + i * 2.2 - row * 0.5, 5.6 + row * 1.8), 22, (i + row) % 4 ? cream : honey)
                .depth(5);
        }
    d.part();
    // The drawer's upper edge at 11 is the lower edge of the case, so the two have to move
    // together.
    d.box(1 * cell, 11 * cell, 30.6 * cell, 15 * cell, brick, 10).depth(16);
    d.part();
    d.box(12 * cell, 12.4 * cell, 20 * cell, 13.2 * cell, honey, 8);
}

const Table<Motif> pictures{
    {"saloon_rawegg", raw_egg, 448, 288},     {"saloon_boiledegg", boiled_egg, 384, 240},
    {"saloon_friedegg", fried_egg, 640, 224}, {"saloon_skewer", skewer, 512, 544},
    {"saloon_saucepan", saucepan, 1376, 416}, {"saloon_rollingpin", rolling_pin, 288, 96},
    {"saloon_receipt", receipt, 1232, 144},   {"saloon_total", total, 928, 128},
    {"saloon_till", till, 992, 480},
};

}  // namespace

}  // namespace art
