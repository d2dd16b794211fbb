// It came by post, from somebody's aunt. The guards have looked at it from all sides, and had no idea.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color icing = rgb(250, 150, 178), sponge = rgb(240, 196, 128), cream_filling = rgb(255, 240, 224),
                metal = rgb(150, 164, 190), wall = rgb(98, 106, 122);

// From above, over whatever the layer below looks like
void runny_icing(Drawing& d, const half::InRoom& in, double from, double to, double top, const Shape& on) {
    // No new part is begun here, so the icing joins the layer its caller has just drawn. The band
    // starts 1 above the top edge to leave no bare sponge there.
    in.box(d, from, top - 1, to, top + 1.4, icing, 0).detail().on(on);
    // Drips differ in length because the seed comes from x: at 26.6 it is 79, at the next drip 86.
    for (double x = from + 0.6; x < to; x += 2.2)
        d.line_to(in(x, top), in(x, top + 1.6 + 2.2 * scatter(int(x * 3), 4)), 14, icing).detail().on(on);
}

void layer(Drawing& d, const half::InRoom& in, double from, double to, double top, double bottom) {
    d.part();
    const Shape& cake = in.box(d, from, top, to, bottom, sponge, 7).depth(12);
    // Filling starts 4.4 below the top and stops short of the bottom. A layer from 55 to 66.6 gets
    // two stripes, at 59.4 and 62.8; one from 66 to 70 is too thin for any.
    for (double y = top + 4.4; y < bottom - 1; y += 3.4)
        in.box(d, from, y, to, y + 0.9, cream_filling, 0).detail().on(cake);
    runny_icing(d, in, from, to, top, cake);
}

void cake_with_a_file(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{22, 37};
    d.part();  // where somebody has begun to eat
    // The eaten inside goes first, as a flat back wall. The bottom layer then covers just its
    // upper edge, down to 70, which leaves the hollow open below.
    const Shape& inner = in.box(d, 26, 68, 92, 78.4, rgb(150, 92, 92), 4).flat();
    for (const double y : {71.6, 75.0})
        in.box(d, 26, y, 92, y + 0.7, rgb(186, 130, 124), 0).detail().on(inner);
    for (int i = 0; i < 26; ++i)
        d.circle(in(28 + i * 2.4, 70 + 7 * scatter(i, 6)), 4, rgb(128, 74, 80)).detail().on(inner);

    d.part();
    in.box(d, 24, 76, 26, 78.3, smoke, 5).depth(5);  // its plate

    layer(d, in, 26, 80, 66, 70);
    layer(d, in, 36, 80, 55, 66.6);
    d.part();
    const Shape& top =
        footing(d, in({{46, 44}, {70, 44}, {70, 51}, {74, 55.4}, {46, 55.4}}), sponge, 6).depth(12);
    // The stripes run to 75 although this tier ends at 70 higher up and slopes out to 74, so
    // on(top) has to hold them.
    for (const double y : {48.4, 51.8}) in.box(d, 46, y, 75, y + 0.9, cream_filling, 0).detail().on(top);
    runny_icing(d, in, 46, 70, 44, top);
    d.part();
    footing(d, in({{70, 51}, {74, 55.3}, {68, 55.3}}), cream_filling, 5).depth(4);
    // The jump of 32 after the third cherry skips the top tier: they sit at 38.5, 40.4 and 42.3,
    // then at 76.2 and 78.1, on the ledges to either side.
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.circle(in(38.5 + i * 1.9 + (i > 2 ? 32 : 0), 57.6 + i % 2), 9, red).depth(3);
    }

    d.part();  // the candle
    const Shape& candle = in.box(d, 56, 41, 58, 44.3, cream_filling, 3).depth(5);
    d.line_to(in(56, 43.6), in(58, 42), 4, red).detail().on(candle);
    d.part();
    d.blob({in(56.6, 41), in(56.3, 39.8), in(57, 38 + 0.2 * m.wave()), in(57.7, 39.8), in(57.4, 41)}, orange)
        .depth(2);

    d.part();  // cream that has come down
    in.box(d, 70, 69.6, 73, 77, cream_filling, 16).depth(9);

    d.part();  // and the file
    footing(d, in({{92, 62}, {97, 62}, {97, 74}, {101, 78.3}, {90, 78.3}}), cocoa, 8).depth(12);
    in.box(d, 92, 64.6, 97, 65.8, honey, 0).flat();
    d.part();
    const Shape& blade = footing(d, in({{78, 78.3}, {92, 64}, {92.4, 78.3}}), metal, 2).depth(9);
    // Two sets of lines with opposite slants make the file's teeth. They go past the blade's
    // tapering outline, hence on(blade).
    for (int i = 0; i < 16; ++i) {
        d.line_to(in(78 + i, 79), in(84 + i, 73), 1.8, shaded(metal, 0.35)).detail().on(blade);
        d.line_to(in(80 + i, 70), in(84 + i, 79), 1.8, shaded(metal, 0.2)).detail().on(blade);
    }
}

void prison_wall(Drawing& d, const Moment&) {
    constexpr half::InRoom in{104, 16};
    d.part();
    const Shape& bricks = in.box(d, 114, 24, 118, 78.3, wall, 2).depth(10);
    for (int row = 0; row < 28; ++row) {
        const double y = 25 + row * 2;
        d.line_to(in(114, y), in(118, y), 1.6, shaded(wall)).detail().on(bricks);
        // The upright joint alternates between 115 and 116.6 from row to row, so the joints don't
        // line up.
        d.line_to(in(115 + row % 2 * 1.6, y), in(115 + row % 2 * 1.6, y + 2), 1.6, shaded(wall))
            .detail()
            .on(bricks);
    }
    d.part();
    in.box(d, 105, 18, 107, 54, slate, 4).depth(6);
    for (int i = 0; i < 11; ++i) in.box(d, 105.3, 20 + i * 3, 106.7, 20.6 + i * 3, ink, 0).detail();
    // Each lamp touches what it hangs on: the first ends at 114, where the bricks begin, and the
    // second starts at 107, where the slate post ends. Move them together.
    for (const Point lamp : {Point{111, 44}, Point{107, 28}}) {
        d.part();
        in.box(d, lamp.x, lamp.y, lamp.x + 3, lamp.y + 2, honey, 6).depth(5);
        in.box(d, lamp.x + 0.5, lamp.y + 1, lamp.x + 2.5, lamp.y + 1.8, cream, 5).flat();
    }
}

const Table<Motif> pictures{{"street_cake", cake_with_a_file}, {"street_prisonwall", prison_wall}};

}  // namespace

}  // namespace art
