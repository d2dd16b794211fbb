// What is left of a villa, dug up and roped off

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Pale and flat: it stands behind those who run past.
constexpr Color marble = mix(cream, tan, 0.3), old_marble = mix(marble, cocoa, 0.25);

// The caller gives the upper and lower end; the sides are fixed at 20 and 76, so the shaft is
// centred on x 48 like the slabs that column() puts above and below it. The grooves stop 8 short
// of the top and 4 short of the bottom.
void shaft(Drawing& d, double top, double bottom) {
    d.box(20, top, 76, bottom, marble, 2).depth(6);
    for (double x : {32.0, 48.0, 64.0}) d.line_to({x, top + 8}, {x, bottom - 4}, 1.6, old_marble).flat();
}

// Only the height comes from the moment. The shaft starts at 22, 2 pixels above the lower edge of
// the band that ends at 24, so no gap can open there. The base goes 4 below the frame, so its
// lower edge is cut off.
void column(Drawing& d, const Moment& m) {
    d.outline = 1;
    shaft(d, 22, m.height - 20);
    d.part();
    d.box(8, 2, 88, 14, marble, 2).depth(3);
    d.box(14, 14, 82, 24, old_marble, 2).flat();
    d.box(10, m.height - 20, 86, m.height + 4, marble, 2).depth(3);
}

void broken_column(Drawing& d, const Moment& m) {
    d.outline = 1;
    // The break needs its own outline, so shaft() can't be used here. Its lowest notch is at 44,
    // and the grooves start at 50 so that none of them sticks out into the air.
    d.polygon({{20, m.height}, {20, 44}, {34, 26}, {46, 40}, {58, 14}, {76, 32}, {76, m.height}}, marble, 1)
        .depth(6);
    for (double x : {32.0, 48.0, 64.0}) d.line_to({x, 50}, {x, m.height - 24}, 1.6, old_marble).flat();
    d.part();
    d.box(10, m.height - 20, 86, m.height + 4, marble, 2).depth(3);
    d.part();
    d.ellipse({24, 44}, 14, 5, moss, -20).flat();
}

// A rope between two posts: who wants to see it has to stand behind that.
void rope(Drawing& d, const Moment& m) {
    d.part();
    // The rope sags 26 pixels in the middle. Its ends lie on the x of the posts, which are painted
    // afterwards and cover them.
    d.stroke(curve({{14, m.height - 50}, {m.width / 2, m.height - 24}, {m.width - 14, m.height - 50}}), {3},
             rose);
    for (double x : {14.0, m.width - 14}) {
        d.part();
        d.line_to({x, m.height - 54}, {x, m.height}, 2.6, honey);
        d.circle({x, m.height - 56}, 5, honey);
    }
}

void bathtub(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.line_to({178, 60}, {178, 16}, 3, steel);
    d.line_to({178, 16}, {156, 20}, 3, steel);
    d.part();
    for (double x : {66.0, 160.0}) d.circle({x, 116}, 9, honey).flat();
    d.part();
    // The feet are centred on 116, the lower edge of the tub, so only their lower halves show.
    d.blob({{32, 56}, {192, 56}, {182, 104}, {150, 116}, {74, 116}, {42, 104}}, lit(ice, 0.5)).depth(10);
    d.box(24, 48, 200, 60, cream, 5).depth(3);
    rope(d, m);
}

void bed(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (double x : {26.0, m.width - 26}) d.line_to({x, 14}, {x, m.height}, 4, cocoa);
    d.part();
    // The hem has fixed points from 190 to 70, but its right corner follows the width. Below a
    // width of 218 that corner would pass the point at 190 and the hem would fold over itself.
    d.polygon({{16, 10},
               {m.width - 16, 10},
               {m.width - 28, 40},
               {190, 30},
               {150, 42},
               {110, 30},
               {70, 44},
               {28, 38}},
              shaded(rose, 0.2), 3)
        .depth(6);
    d.part();
    d.box(26, 118, m.width - 26, 164, marble, 5).depth(8);
    d.box(90, 112, m.width - 24, 160, mix(teal, marble, 0.4), 6).depth(8);
    d.part();
    d.ellipse({60, 112}, 28, 12, cream).depth(4);
    rope(d, m);
}

void sign(Drawing& d, const Moment& m) {
    d.line_to({48, 40}, {48, m.height}, 3, bark);
    d.part();
    d.box(8, 8, 88, 56, honey, 4).depth(4);
    d.line_to({20, 24}, {76, 24}, 2, bark).flat();
    d.line_to({20, 38}, {62, 38}, 2, bark).flat();
}

const Table<Motif> furniture{{"spr_ruincolumn", column},
                             {"spr_brokencolumn", broken_column},
                             {"spr_bathtub", bathtub},
                             {"spr_ruinbed", bed},
                             {"spr_ruinsign", sign}};

}  // namespace

}  // namespace art
