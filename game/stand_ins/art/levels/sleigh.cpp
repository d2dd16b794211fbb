/*
 * Draws a sleigh, its deer and the snow banks as three separate pictures. Sleigh and deer share
 * gift and snowed_in, and both call snowed_in last, because it has to cover the lower ends of what
 * stands in the snow. What m.says answers picks the variant of the deer. Sleigh and deer are laid
 * out in cells with y growing downwards, while bank works in plain units from the picture's width
 * and height.
 */
#include "game/stand_ins/art/ground.h"

// The sleigh has got stuck, team and all. Its driver is out on foot, with the presents.
namespace art {

namespace {

constexpr Color drift = rgb(226, 238, 255), coat = rgb(164, 100, 62), horn = rgb(240, 214, 166);

// They stand in it up to their bellies.
void snowed_in(Drawing& d, double from, double to) {
    d.part();
    // The two lower corners go right then left, and the surface then runs left to right, so the
    // outline doesn't cross itself. The last step may fall short: from 0.4 to 36 it ends at 35.9,
    // and the closing edge makes up the rest.
    std::vector<Point> points{at(to, 18), at(from, 18)};
    for (double x = from; x <= to; x += 0.5) points.push_back(at(x, 16.9 + 0.35 * std::sin(x * 1.7)));
    d.polygon(points, drift, 3).flat();
}

// The corners come in cells and d.box takes plain units, hence the products with cell. Depth
// follows the width: 3 cells give 12.
void gift(Drawing& d, double left, double top, double right, double bottom, Color paper) {
    d.part();
    const Shape& box =
        d.box(left * cell, top * cell, right * cell, bottom * cell, paper, 5).depth((right - left) * 4);
    const double x = (left + right) / 2, y = (top + bottom) / 2;
    d.line_to(at(x, top), at(x, bottom), 6, cream).detail().on(box);
    d.line_to(at(left, y), at(right, y), 6, cream).detail().on(box);
}

void sleigh(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& sack =
        d.polygon({at(2, 18), at(11, 9), at(16, 9), at(16, 18)}, rgb(150, 108, 74), 4).depth(20);
    // The folds start one cell left of the sack's sloping side, where x + y is 20: for y = 11 the
    // start is (7, 12) and the side is at (8, 12).
    for (double y : {11.0, 13.0, 15.0})
        d.stroke(curve({at(18 - y, y + 1), at(15, y + 1.6), at(16, y + 0.6)}), {3}, bark).detail().on(sack);
    d.line_to(at(11.4, 9.7), at(15.8, 9.7), 8, red).flat();
    gift(d, 6.6, 14.2, 9, 16.6, teal);
    d.part();
    const Shape& body = d.polygon({at(8, 18), at(10.6, 13.2), at(16, 12), at(23, 12), at(23, 9), at(24, 8),
                                   at(29, 8), at(36, 15), at(36, 18)},
                                  red, 5)
                            .depth(26);
    d.stroke({at(10.8, 13.7), at(16.2, 12.6), at(23.6, 12.6), at(23.6, 9.3), at(24.4, 8.6), at(28.7, 8.6),
              at(35.5, 15.4)},
             {9}, honey)
        .detail()
        .on(body);
    d.stroke(curve({at(28, 16), at(25.4, 14.6), at(26.6, 11.6), at(29.6, 12), at(30, 14.4), at(28.2, 14.2)}),
             {8}, honey)
        .detail()
        .on(body);
    // The body is red too, so a red disc on a honey one reads as a ring.
    for (const double x : {13.0, 17.0, 21.0}) {
        d.circle(at(x, 15), 20, honey).detail().on(body);
        d.circle(at(x, 15), 11, red).detail().on(body);
    }
    snowed_in(d, 0.4, 36);
}

// Draws the far antler first and shaded, then the near one 0.9 cells to the right and over it.
// lean shifts what is above the foot but not the foot: with -1 the tip ends 0.2 left of it and 6
// up. Call it before the hide, which then covers the roots.
void antlers(Drawing& d, Point foot, double lean) {
    for (const double side : {0.0, 1.0}) {
        const Point from = foot + at(side * 0.9, 0);
        const Color color = side > 0 ? horn : shaded(horn, 0.2);
        d.part();
        d.stroke(
            curve({from, from + at(lean - 1.2, -2), from + at(lean - 0.6, -4.4), from + at(lean + 0.8, -6)}),
            {10, 7}, color);
        d.line_to(from + at(lean * 0.8 - 1.1, -2.2), from + at(lean + 0.9, -3.2), 6, color);
        d.line_to(from + at(lean - 0.8, -3.9), from + at(lean - 2.6, -5.2), 6, color);
    }
}

void harness(Drawing& d, const Shape& on, Point upper, Point lower) {
    d.line_to(upper, lower, 11, red).detail().on(on);
    // Gives four studs, at 0.15, 0.38, 0.61 and 0.84 of the strap; the next would be at 1.07, past
    // its end.
    for (double share = 0.15; share < 1; share += 0.23)
        d.circle(blend(upper, lower, share), 12, honey).flat().on(on);
}

void eye(Drawing& d, Point middle) {
    d.circle(middle, 21, cream).flat();
    d.circle(middle + at(0.2, 0.1), 10, ink).detail();
}

// Three variants: "lead" has its head down, wears a red nose, carries a gift and returns early;
// the others hold their heads up, and only "laden" adds a gift. The lead's drift ends at x 18,
// which leaves its muzzle, reaching to 23, free of snow.
void deer(Drawing& d, const Moment& m) {
    d.outline = 3;
    if (m.says("lead")) {  // it has found something
        antlers(d, at(17.4, 16), -0.4);
        d.part();
        const Shape& hide =
            d.polygon({at(0, 18), at(5, 13), at(13, 13), at(16, 16), at(21, 16), at(23, 18)}, coat, 6)
                .depth(16);
        harness(d, hide, at(11.6, 13), at(13, 18));
        d.circle(at(22, 17.2), 26, red).flat();
        eye(d, at(19.2, 16.6));
        gift(d, 7, 10, 10, 13, teal);
        snowed_in(d, 0.4, 18);
        return;
    }
    antlers(d, at(17.8, 7.4), -1);
    d.part();
    const Shape& hide = d.polygon({at(0, 18), at(5, 13), at(12, 13), at(18, 7), at(21, 7), at(29, 15),
                                   at(29, 16.4), at(27.4, 17), at(21, 13.4), at(20, 18)},
                                  coat, 8)
                            .depth(18);
    d.polygon({at(21, 13.4), at(29, 18), at(20, 18)}, shaded(coat, 0.45), 2).detail();
    d.blob({at(0.8, 17), at(2, 15.4), at(3.2, 15.6), at(3, 17.4)}, cream).flat();
    for (int i = 0; i < 7; ++i)
        d.circle(at(5.4 + i * 1.3, 14.4 + 1.4 * scatter(i, 4)), 9, lit(coat, 0.35)).detail().on(hide);
    harness(d, hide, at(13.4, 11.6), at(19.6, 17.4));
    d.blob({at(18.4, 8.6), at(16, 8.2), at(14.8, 9.4), at(16.6, 10.2)}, shaded(coat, 0.2));
    eye(d, at(21.4, 9.4));
    d.stroke(curve({at(24, 14.2), at(25.6, 14.6), at(27, 16)}), {4}, ink).detail();
    d.circle(at(28, 15.3), 25, ink).flat();
    if (m.says("laden")) gift(d, 7, 10, 10, 13, grape);
    snowed_in(d, 0.4, 29);
}

// Stands behind valleys of snow, and fits on both sides of itself.
void bank(Drawing& d, const Moment& m) {
    d.outline = 0;
    // The width is one full turn and both waves run a whole number of times in it, 2 and 7, so the
    // height at x = 0 equals that at x = width. Another factor must be whole as well, or a step
    // shows at the seam. down also serves as a phase, so the ridges don't run in parallel.
    const auto top = [&](double x, double down) {
        const double turn = x / m.width * 2 * pi;
        return 64 + down + 20 * std::sin(turn * 2 + down) + 10 * std::sin(turn * 7);
    };
    // One triangle to each ninth of the width. Its foot lies 8 below the first ridge at the same
    // x, and that ridge is drawn afterwards and hides the base.
    for (int i = 0; i < 9; ++i) {
        const double x = (i + 0.2 + 0.6 * scatter(i)) * m.width / 9, foot = top(x, 0) + 8,
                     high = 40 + 24 * scatter(i, 1);
        d.polygon({{x - 17, foot}, {x, foot - high}, {x + 17, foot}}, shaded(drift, 0.22), 2).detail();
    }
    // From back to front: each ridge lies lower than the last and covers what is below its own
    // top. The shade grows along, 0.04, 0.094 and 0.154.
    for (const double down : {0.0, 90.0, 190.0}) {
        std::vector<Point> points{{m.width + 9, m.height + 9}, {-9, m.height + 9}};
        for (double x = -9; x <= m.width + 9; x += 16) points.push_back({x, top(x, down)});
        d.polygon(points, shaded(drift, 0.04 + down * 0.0006)).detail();
    }
}

const Table<Motif> pictures{{"snowland_bank", bank}, {"snowland_sleigh", sleigh}, {"snowland_deer", deer}};

}  // namespace

}  // namespace art
