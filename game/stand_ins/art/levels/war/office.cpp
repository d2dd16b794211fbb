/*
 * Paints a filing cabinet with five drawers, two of them open with papers that sway. The drawers
 * come from a list, and the loop draws each one from back to front: papers, front, label, handle.
 * All heights in a drawer are counted from its top.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Everything about this war has been filed. One runs to and fro in front of the drawers.
namespace art {

namespace {

using half::InRoom;

constexpr Color drab = rgb(104, 108, 74), brass = rgb(222, 176, 88), paper = rgb(244, 230, 194);

struct Drawer {
    double top;
    std::string_view label;
    double label_at;
    bool open;
};
// The drawers are 14 cells apart and end 11.6 below their top. The last one ends at 107.6, just
// inside the cabinet's 108, so a sixth would need a taller cabinet.
constexpr Drawer drawers[] = {{40, "VICTORIES", 4, false},
                              {54, "DEFEATS A-K", 4, true},
                              {68, "DEFEATS L-Z", 1.3, false},
                              {82, "WHOSE IDEA WAS IT", 4, false},
                              {96, "LUNCH", 4, true}};

void cabinet(Drawing& d, const Moment& m) {
    constexpr InRoom in{43, 36};
    in.box(d, 43, 38, 106, 108, drab, 6).depth(20);
    for (const auto& [top, label, label_at, open] : drawers) {
        if (open)  // what looks out
            for (int i = 0; i < 9; ++i) {
                d.part();
                // The sheet is drawn at the origin and put in place, tilted, by d.place. That
                // holds for whatever is drawn next, so it has to be reset before the drawer's
                // front.
                d.place = Placement()
                              .at(in(50 + i * 6, top + 1))
                              .turned(scatter(i) * 16 - 8 + m.wave(1, scatter(i, 1)));
                d.box(0, 0, 58, 40, i % 4 == 2 ? rose : paper, 3).depth(4);
                d.place = {};
            }
        d.part();
        // An open drawer's front starts 2.4 cells lower. The papers begin 1 below the top, so
        // about 2 cells of them show above it.
        in.box(d, 45.4, top + (open ? 3 : 0.6), 104, top + 11.6, lit(drab, open ? 0.2 : 0.1), 8).depth(10);
        d.part();
        in.box(d, 52, top + label_at, 98, top + label_at + 3.4, paper, 4).depth(4);
        paint_text(d, label, in(53, top + label_at + 0.6), 36, ink);
        d.part();
        d.stroke({in(67, top + 8.6), in(67.6, top + 10), in(82.4, top + 10), in(83, top + 8.6)}, {7}, brass)
            .depth(4);
    }
}

const Table<Motif> pictures{{"warfiles_cabinet", cabinet}};

}  // namespace

}  // namespace art
