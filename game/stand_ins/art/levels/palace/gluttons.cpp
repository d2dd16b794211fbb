#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// The court at breakfast: whatever the belts bring ends in one of these.
namespace art {

namespace {

constexpr Color powder = rgb(246, 224, 214), wig = rgb(232, 228, 240), royal = rgb(96, 44, 110),
                throat = rgb(112, 34, 56);

// In profile, at half the size; the belt runs in at its lower lip.
void glutton(Drawing& d, const Moment& m) {
    const bool queen = m.says("queen");
    const double jaw = 6 * (1 + m.wave());
    d.outline = 3;
    d.part();
    d.blob({{0, 20}, {60, 6}, {112, 26}, {120, 80}, {96, 176}, {0, 176}}, queen ? wig : royal).depth(8);
    if (queen)
        for (int i = 0; i < 4; ++i) {
            d.part();
            d.circle({24, 60.0 + i * 32}, 22, wig).depth(6);
        }
    d.part();
    d.polygon({{136, 118}, {160, 112}, {160, 164}, {118, 164}, {110, 140}}, throat, 6).flat();
    d.part();  // brow, nose and upper lip
    d.blob(
         {{50, 30}, {108, 26}, {126, 50}, {128, 66}, {154, 84}, {134, 96}, {146, 108}, {118, 122}, {60, 120}},
         powder)
        .depth(8);
    d.part();
    d.blob({{52, 128}, {112, 138 + jaw}, {144, 146 + jaw}, {136, 164 + jaw}, {90, 174}, {48, 160}}, powder)
        .depth(8);
    d.ellipse({78, 112}, 15, 12, rose).detail();
    d.part();
    d.ellipse({108, 58}, 13, 15, cream).flat();
    d.circle({113, 63}, 6, ink).detail();
    paint_bend(d, {106, 38}, 15, -5, 4);
    for (int i = 0; i < 2; ++i)
        d.polygon({{128.0 + i * 9, 112}, {136.0 + i * 9, 110}, {133.0 + i * 9, 120}}, cream, 1).detail();
    d.part();  // what a crown weighs
    const Color gold = rgb(245, 213, 67);
    d.polygon({{46, 34}, {40, 2}, {62, 16}, {78, 0}, {92, 16}, {114, 2}, {110, 32}}, gold, 3).depth(4);
    if (queen) d.circle({78, 20}, 6, rose).flat();
}

const Table<Motif> pictures{{"palace_glutton", glutton, 160, 176}};

}  // namespace

}  // namespace art
