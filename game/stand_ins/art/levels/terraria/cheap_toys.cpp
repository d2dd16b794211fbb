#include <array>
#include <string>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Toys in the jar were cheap, and a label on each says why: what holds them together isn't included.
namespace art {

namespace {

constexpr Color card = rgb(250, 240, 214),
                lacquer[] = {rgb(236, 92, 92), rgb(250, 190, 70), rgb(96, 196, 150), rgb(96, 164, 236),
                             rgb(206, 126, 214)};

constexpr std::array missing{"WALLS", "STAIRS", "STRINGS", "WIRES", "HAMSTER", "RUNGS"};

void label(Drawing& d, const Moment& m) {
    d.stroke(curve({{34, 70}, {18, 40}, {40, 4}}), {2}, cocoa);
    d.part();
    d.polygon({{16, 70}, {50, 26}, {314, 26}, {314, 154}, {50, 154}, {16, 112}}, card, 10).depth(8);
    d.circle({40, 90}, 8, cocoa).flat();
    paint_centred(d, missing[m.frame % missing.size()], {182, 42}, 42, red);
    paint_centred(d, "NOT INCLUDED", {182, 104}, 25, ink);
}

// It rings as high as its number.
void bead(Drawing& d, const Moment& m) {
    const Color color = lacquer[m.frame % std::size(lacquer)];
    d.outline = 3;
    const Shape& ball = d.polygon({{2, 40},
                                   {14, 12},
                                   {40, 2},
                                   {216, 2},
                                   {242, 12},
                                   {254, 40},
                                   {254, 126},
                                   {236, 166},
                                   {196, 189},
                                   {60, 189},
                                   {20, 166},
                                   {2, 126}},
                                  color, 6)
                            .depth(26);
    d.line_to({44, 22}, {200, 22}, 7, lit(color, 0.7)).detail().on(ball);
    for (const double x : {2.0, 254.0}) d.ellipse({x, 92}, 13, 24, ink).detail().on(ball);  // for the wire
    paint_centred(d, std::to_string(m.frame + 1), {128, 50}, 94, cream);
}

const Table<Motif> pictures{{"terraria_label", label, 320, 160}, {"terraria_bead", bead, 256, 192}};

}  // namespace

}  // namespace art
