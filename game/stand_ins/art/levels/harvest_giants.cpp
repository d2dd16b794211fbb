/*
 * Paints a fish skeleton and a toadstool as separate pictures, each by a small function that the
 * table at the end ties to a name and a size. Shapes go down from back to front, so a later one
 * can cover the joints of those before it. Coordinates through at() count cells of 32 units, bare
 * ones are plain units, and both have to fit the size in the table.
 */
#include "game/stand_ins/art/ground.h"

// What the village has for roofs, and what the cat has left of her fish: one runs along its spine, and out
// between the teeth.
namespace art {

namespace {

constexpr Color bone = rgb(255, 250, 232);

void bone_fin(Drawing& d, const Moment&) {
    const Shape& fin = d.polygon({at(0, 9), at(9, 0), at(9, 9)}, bone, 3).depth(14);
    for (const double x : {2.5, 4.5, 6.5})
        d.line_to(at(9, 2.5 + x * 0.3), at(x, 9), 3, shaded(bone)).detail().on(fin);
}

void vertebra(Drawing& d, const Moment&) {
    // The strip runs from edge to edge, 0 to 64, so that copies laid side by side join without a
    // gap.
    d.box(0, 9, 64, 24, bone).flat();
    d.part();
    d.box(14, 1, 50, 31, bone, 9).depth(8);
}

void rib(Drawing& d, const Moment&) {
    d.polygon({{2, 96}, {5, 30}, {16, 1}, {27, 30}, {30, 96}}, bone, 8).depth(8);
}

void fish_ribs(Drawing& d, const Moment&) {  // behind the spine
    // Mirrored about the middle of the 400 units of height: the tips end at 200 - 185 = 15 and 200
    // + 185 = 385.
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({{150, 200}, {120, 200 + side * 70}, {60, 200 + side * 140}, {12, 200 + side * 185}}),
                 {17, 15, 11, 4}, rgb(190, 176, 196))
            .flat();
}

void fish_skull(Drawing& d, const Moment&) {
    const Shape& skull = d.polygon({at(0, 8), at(0, 3), at(3, 0), at(15, 0), at(19, 2), at(22, 2), at(22, 5),
                                    at(6, 5), at(6, 8)},
                                   bone, 4)
                             .depth(20);
    d.circle(at(11.5, 2.4), 56, rgb(52, 40, 62)).flat().on(skull);
    d.circle(at(11.9, 2.4), 14, rgb(255, 222, 90)).detail();
    d.stroke(curve({at(4.4, 1), at(3.6, 3.4), at(4.6, 6.4)}), {4, 5, 4}, shaded(bone)).detail().on(skull);
    d.part();
    d.polygon({at(0, 9), at(21, 9), at(20.6, 11), at(0, 11)}, bone, 5).depth(10);
    d.part();
    // Seven teeth, from 12.5 to 20.9. The last one ends at 21.9, just inside the jaw's edge at 22;
    // a wider step or a later end would let one hang in the air.
    for (double x = 12.5; x < 21; x += 1.4)
        d.polygon({at(x, 5), at(x + 1, 5), at(x + 0.5, 6.1)}, bone, 2).flat();
}

void toadstool(Drawing& d, const Moment& m) {
    const Color color = m.frame == 0 ? rgb(206, 54, 50) : m.frame == 1 ? rgb(226, 118, 44) : rgb(150, 62, 96);
    d.polygon({at(0.2, 3.6), at(15.8, 3.6), at(14.6, 5), at(1.4, 5)}, cream, 8).depth(8);
    // The gills lean towards the middle: x = 2 ends at 2.38, x = 14.1 at about 13.75. They start
    // at row 4 and the cap, drawn afterwards, reaches down to 4.1, which hides their upper ends.
    for (double x = 2; x < 15; x += 1.1)
        d.line_to(at(x, 4), at(x * 0.94 + 0.5, 4.8), 2, shaded(cream)).detail();
    d.part();
    const Shape& cap =
        d.polygon({at(0, 3), at(6, 0), at(10, 0), at(16, 3), at(16, 4.1), at(0, 4.1)}, color, 4).depth(16);
    for (const Point dot : {Point{3.4, 2.8}, {6.6, 1.4}, {8.8, 3}, {11, 1.2}, {13.4, 2.9}})
        d.ellipse(at(dot.x, dot.y), 26, 19, cream).detail().on(cap);
}

void toad_stem(Drawing& d, const Moment&) {
    d.polygon({{38, 0}, {90, 0}, {96, 200}, {122, 319}, {6, 319}, {32, 200}}, lit(tan, 0.5), 8).depth(16);
}

// Width and height follow from the cells used: the skull is 22 by 11 cells, hence 704 by 352.
// Whoever stretches a shape past that has to change the size too.
const Table<Motif> pictures{
    {"autumn_toadstool", toadstool, 512, 160},
    {"autumn_toadstem", toad_stem, 128, 320},
    {"autumn_bonefin", bone_fin, 288, 288},
    {"autumn_vertebra", vertebra, 64, 32},
    {"autumn_rib", rib, 32, 96},
    {"autumn_fishribs", fish_ribs, 160, 400},
    {"autumn_fishskull", fish_skull, 704, 352},
};

}  // namespace

}  // namespace art
