/*
 * Paints a hanger, a coat, a pile of trunks, an umbrella in two sizes and a crocodile with its
 * mouth open. Shapes are given in cells through at(), or multiplied by cell where a box wants
 * plain numbers. What has two like halves is painted by a loop over a side of -1 and 1 around a
 * middle. Both umbrellas share one painter, which works out its outline from two slopes and the
 * moment's size. Joints are hidden by order: what reaches under something else is painted before
 * it.
 */
#include "game/stand_ins/art/ground.h"

// The museum's lost property. One runs over all of it.
namespace art {

namespace {

constexpr Color velvet = rgb(184, 50, 58), gold = rgb(250, 208, 80), lapis = rgb(58, 92, 176);

// Goes from the hook down to the wood, and each part covers the foot of the one before: the hook
// ends at 6.5 inside the collar, which ends at 7 inside the wood.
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
    // One groove down each arm, mirrored around 23: from 20 to 7 on the left and from 26 to 39 on
    // the right.
    for (const double side : {-1.0, 1.0})
        d.line_to(at(23 + side * 3, 7.5), at(23 + side * 16, 14.2), 2, shaded(tan, 0.3)).detail().on(wood);
}

// It hangs behind, so that one runs through below its hem
void coat(Drawing& d, const Moment& m) {
    // Frame 0 wears the reddish cloth, and any other frame the teal one.
    const Color cloth = m.frame ? teal : rgb(196, 92, 72);
    // The sleeves come before the body, which then covers their inner ends.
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
    // Both lapels end at 8.4, beside the middle at 18. The line where the coat closes starts
    // there, and the buttons sit to its right at 19.2.
    for (const double side : {-1.0, 1.0})
        d.polygon({at(18 + side * 3.4, 0), at(18 + side * 7, 4), at(18 + side * 4.6, 4.8),
                   at(18 + side * 0.2, 8.4)},
                  lit(cloth, 0.25), 4)
            .depth(6);
    d.line_to(at(18, 8.4), at(18, 15), 2.4, shaded(cloth, 0.4)).detail();
    for (const double y : {9.6, 11.8, 14.0}) d.circle(at(19.2, y), 13, gold);
    // The middle of a pocket is in cells, but the 64 to either side of it is in the picture's own
    // units.
    for (const double side : {-1.0, 1.0})
        d.box((18 + side * 8) * cell - 64, 11 * cell, (18 + side * 8) * cell + 64, 11.8 * cell,
              shaded(cloth, 0.25), 4);
}

// A ramp of trunks, up to the first shoulder
void trunks(Drawing& d, const Moment& m) {
    // This prepares the drawing, so it has to come before the first shape.
    to_the_left(d, m);
    const Shape& pile =
        d.polygon({at(0, 6), at(4, 4), at(8, 0), at(11, 0), at(11, 6)}, rgb(150, 92, 58), 3).depth(8);
    constexpr Color leathers[] = {rgb(150, 92, 58), rgb(112, 72, 62), rgb(134, 62, 58), rgb(96, 104, 72)};
    // Trunks are counted from the right. Row 0 ends them at 11, 6.4 and 1.8; the odd row is pushed
    // 1.4 further, to 12.4, 7.8 and 3.2, so that the gaps don't line up. Some stick out of the
    // pile's outline, hence on(pile).
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 3; ++i) {
            const double right = 11 - i * 4.6 + row % 2 * 1.4, top = row * 2.0;
            // A row starts two leathers further on than the one below or above it, so no trunk
            // lies on its own colour.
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

// Open, so that it dries. `steep` and `gentle` are the cells that its canopy rises in each way.
void open_umbrella(Drawing& d, const Moment& m, double steep, double gentle, Color color) {
    // The canopy rises one cell per cell over `steep`, then one per two over `gentle`. With 4 and
    // 4 the rim is at 9, and the edge goes from 0, 9 over 4, 5 to the crest at 12, 1.
    const double wide = m.width / cell, high = m.height / cell, middle = wide / 2, rim = 1 + steep + gentle;
    const double top = steep + 2 * gentle;  // where its crest begins
    d.part();
    d.line_to(at(middle, 0), at(middle, 2), 7, steel);
    d.stroke(curve({at(middle, 3), at(middle, high - 2.4), at(middle + 0.3, high - 1),
                    at(middle + 1.5, high - 0.5), at(middle + 2.7, high - 1), at(middle + 3, high - 2)}),
             {7, 7, 9, 11, 11, 11}, bark);
    d.part();  // from inside
    // The upper edge from left to right, moved down by `lower`: by 1 for the dark inside, by 0 for
    // the canopy itself.
    const auto dome = [&](double lower) {
        return std::vector<Point>{
            at(0, rim + lower),        at(steep, 1 + gentle + lower),        at(top, 1 + lower),
            at(wide - top, 1 + lower), at(wide - steep, 1 + gentle + lower), at(wide, rim + lower)};
    };
    d.polygon(dome(1), shaded(color, 0.55), 4).flat();
    for (const double side : {-1.0, 1.0})
        d.line_to(at(middle, rim + 1), at(middle + side * middle * 0.55, 4), 2.5, smoke).detail();
    d.part();
    std::vector<Point> canopy = dome(0);
    // The lower edge runs back from right to left, so that the outline closes without crossing
    // itself. The cloth is 2.2 thick at the rim and 2.6 at the bend.
    for (const Point& below : {at(wide, rim + 2.2), at(wide - steep, gentle + 3.6), at(wide - top, 3.4),
                               at(top, 3.4), at(steep, gentle + 3.6), at(0, rim + 2.2)})
        canopy.push_back(below);
    const Shape& cloth = d.polygon(canopy, color, 3).depth(12);
    // Every other eighth of the width gets a stripe. Each is as tall as the picture and needs
    // on(cloth) to be cut to the canopy.
    for (int i = 0; i < 8; i += 2) {
        const double from = wide * i / 8, to = wide * (i + 1) / 8;
        d.polygon({at(from, 0), at(to, 0), at(to, high), at(from, high)}, cream).detail().on(cloth);
    }
}

// The crest needs two slopes' worth of width: at least 24 cells for 4 and 4, and 18 for 3 and 3.
// Below that its ends would swap sides.
void umbrella(Drawing& d, const Moment& m) { open_umbrella(d, m, 4, 4, velvet); }
void small_umbrella(Drawing& d, const Moment& m) { open_umbrella(d, m, 3, 3, sea); }

// Somebody's handbag, before. One jumps off its snout.
void crocodile(Drawing& d, const Moment& m) {
    to_the_left(d, m);
    constexpr Color scales = rgb(92, 146, 72), belly = rgb(214, 214, 142);
    d.part();  // what one would see from inside
    // Starts at 33, a cell behind the corner of the jaws at 34, so that the body painted later
    // covers its edge.
    d.polygon({at(33, 8), at(43, 4), at(44, 11), at(33, 11)}, brick, 4).flat();
    d.blob({at(33.5, 10.2), at(38, 9.6), at(41.6, 10), at(41, 11), at(33.5, 11)}, rose).flat();
    for (const double x : {7.0, 12.5, 17.5, 22.0, 26.0}) {  // its crest
        // The height of the back under each spike: on the tail's slope, x = 7 gives 9.5, and the
        // two flat stretches lie at 9 and 8.
        const double y = x < 8 ? 9.5 : x < 15 ? 9 : 8;
        d.polygon({at(x, y + 0.6), at(x + 0.5, y - 0.8), at(x + 1.4, y + 0.6)}, shaded(scales, 0.3), 2);
    }
    d.part();
    const Shape& body =
        d.polygon({at(0, 13), at(8, 9), at(14, 9), at(16, 8), at(30, 8), at(30, 6), at(33, 6), at(33, 7),
                   at(43, 2), at(44, 2), at(44, 4.2), at(34, 9.2), at(34, 11), at(44, 11), at(44, 13)},
                  scales, 4)
            .depth(18);
    d.polygon({at(6, 13), at(16, 11.4), at(33, 11.4), at(44, 12), at(44, 13)}, belly).detail().on(body);
    // Odd rows are shifted by 0.6, half a step, so that scales sit between those above.
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 26; ++i)
            d.ellipse(at(5 + i * 1.2 + row % 2 * 0.6, 8.7 + row * 0.95), 8, 5, shaded(scales, 0.22))
                .detail()
                .on(body);
    for (const double x : {13.0, 26.0}) {
        d.part();
        d.stroke(curve({at(x, 10.4), at(x + 2, 11.6), at(x + 1, 12.4), at(x + 3.4, 12.6)}), {22, 18, 13, 11},
                 shaded(scales, 0.1));
    }
    d.part();
    // The upper teeth follow the jaw, which climbs half a cell per cell, and are rooted just
    // inside it. The lower jaw is flat, so its teeth keep one height.
    for (int i = 0; i < 7; ++i) {
        const double x = 35.4 + i * 1.25;
        d.polygon({at(x, 8.6 - (x - 35) * 0.5), at(x + 0.9, 8.15 - (x - 35) * 0.5),
                   at(x + 0.6, 9.4 - (x - 35) * 0.5)},
                  cream)
            .depth(3);
        d.polygon({at(x, 11.1), at(x + 0.9, 11.1), at(x + 0.45, 10)}, cream).depth(3);
    }
    d.part();
    d.circle(at(31.6, 6.9), 24, cream).depth(6);
    d.ellipse(at(31.9, 6.9), 6, 17, ink).detail();
    d.ellipse(at(42.9, 2.7), 9, 6, ink).detail();
}

// The umbrellas are listed without a size, and their painter takes what the moment gives it.
const Table<Motif> pictures{
    {"museum_hanger", hanger, 1472, 512}, {"museum_coat", coat, 1152, 480},
    {"museum_umbrella", umbrella},        {"museum_umbrella_small", small_umbrella},
    {"museum_trunks", trunks, 352, 192},  {"museum_crocodile", crocodile, 1408, 416},
};

}  // namespace

}  // namespace art
