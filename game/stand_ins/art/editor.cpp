// The editor's buttons, and the paper on which a level is laid out

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void button(Drawing& d, const Moment& m) {
    constexpr Color plates[] = {night, slate, teal};  // idle, under the mouse, selected
    d.box(1, 1, m.width - 1, m.height - 1, plates[m.frame], 3).depth(m.height > 40 ? 3 : 1);
}

void list(Drawing& d, const Moment& m) { d.box(0, 0, m.width, m.height, shaded(night, 0.4), 2).flat(); }

// A disk, as levels used to lie on
void disk(Drawing& d, const Moment&) {
    d.polygon({{14, 14}, {44, 14}, {50, 20}, {50, 50}, {14, 50}}, sky, 2);
    d.box(22, 14, 40, 26, smoke, 1).flat();
    d.box(33, 16, 37, 24, slate).flat();
    d.box(20, 33, 44, 50, cream, 1).flat();
    for (const double y : {38.0, 43.0}) d.line_to({24, y}, {40, y}, 1, steel).detail();
}

void gear(Drawing& d, const Moment&) {
    for (int i = 0; i < 8; ++i) d.line_to({32, 32}, Point{32, 32} + towards(i * 45) * 18, 3.5, steel);
    d.circle({32, 32}, 13, steel);
    d.circle({32, 32}, 5, night).flat();
}

// A stack of blocks, and one on its way
void blocks(Drawing& d, const Moment& m) {
    for (const double x : {12.0, 32.0}) d.box(x, 34, x + 20, 54, tan, 1);
    d.part();
    const double lift = m.frame == 0 ? 0 : 4;
    d.box(22, 12 - lift, 42, 32 - lift, honey, 1);
}

void grid(Drawing& d, const Moment& m) {
    for (double at = 0; at < m.width; at += 32) {
        const Color line = at == 0 ? slate : night;
        d.box(at, 0, at + 1, m.height, line).detail();
        d.box(0, at, m.width, at + 1, line).detail();
    }
}

// What a level is made of, where no tiles cover it
void plain_block(Drawing& d, const Moment& m) {
    const Shape& block = d.box(1, 1, m.width - 1, m.height - 1, slate, 1).depth(3);
    for (const double x : {7.0, m.width - 7})
        for (const double y : {7.0, m.height - 7}) d.circle({x, y}, 1.6, steel).detail().on(block);
}
void plain_platform(Drawing& d, const Moment& m) { d.box(1, 1, m.width - 1, 10, tan, 1).depth(2); }
void plain_slope(Drawing& d, const Moment& m) {
    d.polygon({{1, m.height - 1}, {m.width - 1, 1}, {m.width - 1, m.height - 1}}, slate).depth(3);
}
void pin(Drawing& d, const Moment&) {
    d.line_to({16, 30}, {16, 8}, 1.5, smoke);
    d.polygon({{17, 3}, {29, 8}, {17, 14}}, leaf);
}

const Table<Motif> pictures{
    {"spr_bigbutton spr_textbutton", button},
    {"spr_objectlist", list},
    {"spr_editorfile", disk},
    {"spr_editorsettings", gear},
    {"spr_editorobjects", blocks},
    {"spr_editorgrid", grid},
    {"spr_solid", plain_block},
    {"spr_platform", plain_platform},
    {"spr_slope", plain_slope},
    {"spr_marker", pin, 32, 32},
};

}  // namespace

}  // namespace art
