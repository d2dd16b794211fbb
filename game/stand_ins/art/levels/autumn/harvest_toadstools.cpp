/*
 * Paints a toadstool's cap and its stem as two motifs, and the table ties each name to its painter
 * and size.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What the village has for roofs
namespace art {

namespace {

void toadstool(Drawing& d, const Moment& m) {
    // Frames 0 and 1 have their own colours; any other frame falls through to the third.
    const Color color = m.frame == 0 ? rgb(206, 54, 50) : m.frame == 1 ? rgb(226, 118, 44) : rgb(150, 62, 96);
    footing(d, {at(0.1, 3.6), at(15.9, 3.6), at(15.9, 4.9), at(0.1, 4.9)}, cream, 4).depth(8);
    // Twelve gills start between x 2 and 14.1; their lower ends lie between 2.38 and 13.754, so
    // they lean inward.
    for (double x = 2; x < 15; x += 1.1)
        d.line_to(at(x, 4), at(x * 0.94 + 0.5, 4.8), 2, shaded(cream)).detail();
    d.part();
    const Shape& cap =
        footing(d, {at(0, 3), at(6, 0), at(10, 0), at(16, 3), at(16, 4.1), at(0, 4.1)}, color, 4).depth(16);
    for (const Point dot : {Point{3.4, 2.8}, {6.6, 1.4}, {8.8, 3}, {11, 1.2}, {13.4, 2.9}})
        d.ellipse(at(dot.x, dot.y), 26, 19, cream).detail().on(cap);
}

void toad_stem(Drawing& d, const Moment&) {
    d.polygon({{38, 0}, {90, 0}, {96, 200}, {122, 319}, {6, 319}, {32, 200}}, lit(tan, 0.5), 8).depth(16);
}

const Table<Motif> pictures{
    {"autumn_toadstool", toadstool, 512, 160},
    {"autumn_toadstem", toad_stem, 128, 320},
};

}  // namespace

}  // namespace art
