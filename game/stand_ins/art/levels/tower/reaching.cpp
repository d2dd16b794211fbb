#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// While the tower falls, its levels reach in through their windows, and the caretaker's things lie in the way
namespace art {

namespace {

// An arm out of a window at the left, with a hand of six cells that one slides below or steps onto. Who it
// belongs to is the last word of its name.
void arm(Drawing& d, const Moment& m) {
    const bool bony = m.says("bones"), hairy = m.says("gnome");
    const Color hand = bony ? cream : hairy ? leaf : smoke, sleeve = bony ? bark : hairy ? red : moss;
    const double wave = 4 * m.wave();
    d.stroke(curve({{10, 56}, {90, 34 + wave}, {150, 62}, {214, 96}}), {26, 24, 22, 20}, bony ? hand : sleeve)
        .depth(8);
    d.part();
    d.box(180, 68, 214, 124, shaded(sleeve, 0.2), 8).depth(5);  // a cuff
    d.part();
    const Shape& palm = d.box(206, 66, 382, 127, hand, 18).depth(9);
    for (int i = 0; i < 3; ++i)
        d.line_to({296, 80.0 + i * 15}, {380, 80.0 + i * 15}, 2.4, shaded(hand, 0.4)).detail().on(palm);
    for (int i = 0; i < 4; ++i)
        d.box(360, 70 + i * 15.0, 380, 78 + i * 15.0, bony ? smoke : rose, 3).detail().on(palm);
    d.part();
    d.stroke({{232, 70}, {258, 44 + wave}, {292, 42 + wave}}, {13, 12, 9}, hand).depth(4);
    if (hairy)
        for (int i = 0; i < 9; ++i) d.line_to({220 + i * 8.0, 86}, {226 + i * 8.0, 74}, 1.6, moss).detail();
}

void watch(Drawing& d, const Moment& m) {
    d.box(30, 2, 66, 95, bark, 8).depth(5);
    d.part();
    d.circle({48, 50}, 38, honey).depth(6);
    d.circle({48, 50}, 28, cream).flat();
    d.line_to({48, 50}, {48, 30}, 3, ink).detail();
    d.line_to({48, 50}, Point{48, 50} + towards(180 - m.beat * 360) * 22, 2, red).detail();
}

void button(Drawing& d, const Moment&) {
    d.circle({48, 50}, 44, honey).depth(8);
    d.circle({48, 50}, 30, shaded(honey, 0.14)).flat();
    for (const double x : {38.0, 58.0})
        for (const double y : {40.0, 60.0}) d.circle({x, y}, 5, ink).detail();
    d.line_to({38, 40}, {58, 60}, 3, cream).detail();
    d.line_to({58, 40}, {38, 60}, 3, cream).detail();
}

void paint_tin(Drawing& d, const Moment&) {
    d.box(10, 22, 86, 95, smoke, 4).depth(9);
    d.part();
    d.box(10, 42, 86, 80, sea, 2).flat();
    paint_centred(d, "WET", {48, 52}, 18, cream);
    d.part();
    d.blob({{6, 26}, {48, 12}, {90, 26}, {84, 50}, {72, 34}, {60, 62}, {48, 34}, {22, 40}}, red).depth(3);
}

const Table<Motif> pictures{{"crumbling_arm_bones crumbling_arm_gnome crumbling_arm_soldier", arm, 400, 144},
                            {"caretaker_watch", watch, 96, 96},
                            {"caretaker_button", button, 96, 96},
                            {"caretaker_painttin", paint_tin, 96, 96}};

}  // namespace

}  // namespace art
