/*
 * Draws the stone wall of a level as three pictures: a battlement, a tower and a burning beacon.
 * The functions share the two colours above and have internal linkage, so they are reached through
 * the table at the end. Battlement and beacon use fixed coordinates that fit the size beside their
 * key; the tower has no size there and runs its stone down to m.height.
 */
#include "game/stand_ins/art/motif.h"

// A wall over all hills, built to keep out whoever runs over it
namespace art {

namespace {

constexpr Color stone = rgb(196, 176, 140), tile = rgb(150, 52, 48);

void battlement(Drawing& d, const Moment&) {  // in front of who runs behind it
    for (const double x : {0.0, 96.0}) {
        d.box(x + 2, 4, x + 62, 44, stone, 3).depth(6);
        d.line_to({x + 10, 24}, {x + 54, 24}, 1.4, shaded(stone)).detail();
    }
}

void tower(Drawing& d, const Moment& m) {
    d.box(0, 90, 320, m.height, stone, 3).depth(18);
    for (int i = 0; i < 9; ++i)
        for (int k = 0; k < 3; ++k) {
            const double y = 126.0 + i * 34, x = 40.0 + k * 92 + (i % 2) * 40;
            // Rows closer than 12 to the lower edge are left out: at a height of 384 the row at
            // 364 is drawn, the one at 398 not.
            if (y < m.height - 12) d.line_to({x, y}, {x + 34, y}, 1.6, shaded(stone)).detail();
        }
    for (const double x : {76.0, 160.0, 244.0}) {
        d.part();
        d.box(x - 17, 140, x + 17, 196, ink, 16).flat();
    }
    d.part();
    d.polygon({{0, 92}, {42, 40}, {278, 40}, {320, 92}}, tile, 5).depth(14);
    d.polygon({{60, 42}, {100, 8}, {220, 8}, {260, 42}}, lit(tile, 0.1), 5).depth(8);
}

void beacon(Drawing& d, const Moment& m) {  // he is here
    d.polygon({{30, 60}, {98, 60}, {84, 126}, {44, 126}}, bark, 4).depth(8);
    d.part();
    for (int i = 0; i < 5; ++i)
        d.blob({{34.0 + i * 12, 62},
                {42.0 + i * 12 + 4 * m.wave(1, i * 0.2), 14 + 16 * std::abs(m.wave(1, i * 0.3))},
                {54.0 + i * 12, 62}},
               i % 2 ? orange : honey)
            .flat();
}

const Table<Motif> pictures{
    {"greatwall_merlon", battlement, 192, 44},
    {"greatwall_tower", tower},
    {"greatwall_beacon", beacon, 128, 128},
};

}  // namespace

}  // namespace art
