/*
 * Paints the pieces of a ship in a bottle, one function to a picture, and the table at the end
 * ties each function to its name. Glass, sails and hull are plotted in one shared set of ship
 * coordinates, with a different corner given to half::InRoom in each function, so the pieces line
 * up when laid over each other. Cork and boom are plotted in their own picture's units instead.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A ship in a bottle, as long as five screens. Nobody knows how it got in, and its crew least of all.
namespace art {

namespace {

// Masts and hull share timber, while sails and boom share sailcloth and stripe, so a change here
// keeps the separate pictures matching.
constexpr Color glass = rgb(214, 244, 236), timber = rgb(206, 122, 78), sailcloth = rgb(255, 244, 218),
                stripe = rgb(232, 96, 104);

void bottle(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{30, 3};
    const Shape& body =
        d.polygon(at({{30, 40}, {52, 40}, {58, 12}, {70, 4}, {200, 4}, {209, 12}, {209, 48}, {30, 48}}),
                  glass, 30)
            .detail()
            .see_through(0.24);
    // The bright edge follows the corners of the body with 30 and 3 already taken off, so {52, 40}
    // turns into {22, 37}. Move a corner in one list and the other has to follow.
    d.stroke(
         in_cells({{0, 37}, {22, 37}, {27.6, 10}, {40, 1}, {170, 1}, {178.6, 10}, {178.6, 45}}, half::cell),
         {9}, glass)
        .detail()
        .see_through(0.85);
    // Two glints: the one at 6 is wide and runs to 188, the one at 9 is half as wide and stops at
    // 130.
    for (const double y : {6.0, 9.0})
        d.line_to(at(76, y), at(y > 7 ? 130 : 188, y), y > 7 ? 5 : 10, glass)
            .detail()
            .on(body)
            .see_through(0.5);
    // Only one coordinate of each point is used here, so the zeros don't matter.
    d.box(at(29.4, 0).x, at(0, 39).y, at(33, 0).x, m.height, glass, 6).detail().see_through(0.5);
}

void cork(Drawing& d, const Moment& m) {
    const Shape& stopper =
        d.polygon({{4, 18}, {m.width - 4, 4}, {m.width - 4, m.height - 2}, {4, m.height - 2}}, tan, 12)
            .depth(16);
    // These pits stay where they are whatever the size of the picture, while the stopper stretches
    // with it.
    for (const Point hole :
         {Point{32, 44}, {150, 36}, {92, 58}, {40, 176}, {140, 190}, {162, 158}, {84, 200}})
        d.ellipse(hole, 9, 5, shaded(tan, 0.35)).detail().on(stopper);
    paint_centred(d, "PULL", {m.width / 2.0, 92}, 52, bark);
}

void sails(Drawing& d, const Moment&) {
    constexpr half::InRoom at{80, 6};
    // Masts end at 38, which is the height of the deck in hull().
    for (const double mast : {99.0, 128.0, 154.0}) {
        d.part();
        d.line_to(at(mast, 8), at(mast, 38), 8, mix(timber, ink, 0.3)).flat();
        for (int i = 0; i < 2; ++i) {
            // The lower sail is wider: i = 0 gives a top of 9.5 and a half width of 8.5, i = 1
            // gives 20.5 and 10.5.
            const double top = 9.5 + i * 11, half_wide = 8.5 + i * 2;
            d.part();
            const Shape& sail = d.blob({at(mast - half_wide, top), at(mast, top - 0.6),
                                        at(mast + half_wide, top), at(mast + half_wide + 1.6, top + 5),
                                        at(mast + half_wide, top + 9.4), at(mast, top + 8.4),
                                        at(mast - half_wide, top + 9.4), at(mast - half_wide + 1.4, top + 5)},
                                       sailcloth)
                                    .depth(10);
            // Stripes overshoot the cloth above and below. The upper sail gets four of them, from
            // -8.5 to 6.5, and the lower one five.
            for (double x = -half_wide; x < half_wide + 2; x += 5)
                d.line_to(at(mast + x, top - 2), at(mast + x + 1, top + 11), 17, stripe)
                    .detail()
                    .on(sail)
                    .see_through(0.8);
        }
    }
    d.part();
    d.polygon({at(154, 6.5), at(154, 9.4), at(146, 8)}, red, 3).depth(4);
}

void hull(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{78, 34};
    d.outline = 2;
    const Shape& planks =
        footing(d, at({{79.6, 48}, {90, 38}, {160, 38}, {160, 35}, {200, 35}, {200, 48}}), timber, 3)
            .depth(14);
    for (double y = 40; y < 48; y += 2)
        d.line_to(at(78, y), at(200, y), 1.4, shaded(timber, 0.3)).detail().on(planks);
    d.line_to(at(160, 36), at(200, 36), 5, honey).detail().on(planks);
    d.line_to(at(89, 39), at(160, 39), 5, honey).detail().on(planks);
    // Odd columns such as 97 and 141 get eyes, even ones stay dark, and all eyes swap sides with
    // each frame.
    for (double x = 97; x < 196; x += 11) {  // the crew, and what it thinks of runners
        // This leaves out 108 and 119, where the dark opening below goes.
        if (x > 104 && x < 124) continue;
        d.part();
        d.circle(at(x, 42.6), 22, honey).depth(4);
        d.circle(at(x, 42.6), 17, night).detail();
        if (int(x) % 2) paint_eyes(d, at(x, 42.4), 12, 6, {m.frame % 2 ? 0.8 : -0.8, -0.6});
    }
    d.part();
    d.box(at(107.8, 0).x, at(0, 38).y, at(119.2, 0).x, at(0, 44).y, shaded(timber, 0.6)).flat();
    paint_centred(d, "UNSINKABLE", at(146, 45), 26, cream);
}

void boom(Drawing& d, const Moment& m) {  // it hangs one cell above the deck
    const Shape& roll = d.box(66, 4, 446, 126, sailcloth, 40).depth(14);
    // Stripes start above the roll and end beneath it, so their slanted ends don't show as gaps at
    // its edges.
    for (double x = 96; x < 440; x += 54) d.line_to({x, 0}, {x - 14, 130}, 7, stripe).detail().on(roll);
    for (const double x : {110.0, 400.0}) d.line_to({x, -2}, {x, m.height}, 5, cocoa).detail();
    paint_centred(d, "DUCK", {256, 42}, 46, ink);
}

const Table<Motif> pictures{{"terraria_bottle", bottle},
                            {"terraria_cork", cork},
                            {"terraria_sails", sails},
                            {"terraria_hull", hull},
                            {"terraria_boom", boom}};

}  // namespace

}  // namespace art
