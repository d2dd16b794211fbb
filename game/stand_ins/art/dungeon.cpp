// Below the dungeon, somebody much larger cooks. What he left lying about

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Dull, so that nobody takes it for something to run into.
constexpr Color iron = mix(slate, bark, 0.55), worn = lit(iron, 0.14), wood = shaded(cocoa, 0.3);

// The handles come first, so that the belly covers their inner halves, and the rim comes after the
// belly to hide its top edge at y = 40. The sides follow m.width, which must exceed 120, or the
// bottom corners at 60 and m.width - 60 cross over.
void pot(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    const double rim = 40, middle = m.width / 2;
    for (double x : {22.0, m.width - 22}) d.ellipse({x, 84}, 18, 12, iron).flat();
    d.part();
    d.blob({{30, rim}, {m.width - 30, rim}, {m.width - 22, 120}, {m.width - 60, 182}, {60, 182}, {22, 120}},
           iron)
        .depth(12);
    d.box(22, rim - 8, m.width - 22, rim + 10, worn, 6).depth(4);
    for (double x : {70.0, m.width - 70}) d.box(x - 8, 172, x + 8, m.height, iron, 3).flat();
    d.part();
    d.blob({{middle - 30, rim + 8},
            {middle + 26, rim + 8},
            {middle + 18, 92},
            {middle - 2, 74},
            {middle - 18, 104}},
           shaded(rust, 0.2))
        .flat();
}

void ladle(Drawing& d, const Moment& m) {
    // One wave drives both shift and tilt, so that the ladle swings as one piece from its fixed
    // hook. At a wave of 1, swing is 24: the bowl moves 12 to the right and leans by -4.8, and the
    // dark inside takes the same lean.
    const double swing = 24 * m.wave(), lean = -swing / 5;
    const Point hook{m.width / 2, 0}, bowl{m.width / 2 + swing / 2, m.height - 40};
    d.outline = 1;
    d.line_to(hook, bowl, 4, worn);
    d.part();
    d.ellipse(bowl, 34, 24, iron, lean).depth(8);
    d.ellipse(bowl - Point{0, 12}, 30, 8, shaded(iron), lean).flat();
}

void lamp(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    d.line_to({middle, 0}, {middle, 22}, 2, ink);
    d.part();
    d.polygon({{middle - 12, 20}, {middle + 12, 20}, {middle + 36, 52}, {middle - 36, 52}}, worn, 3).depth(5);
    d.part();
    // Drawn after the shade, whose lower edge is at y = 52: the bulb spans 44 to 68, so it
    // overlaps the shade a little and mostly hangs out below.
    d.circle({middle, 56}, 12, lemon).flat();
}

// Stuck into the floor, or into somebody's supper
void fork(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    // Handle, crossbar and prongs all hang on neck and overlap, so no gap opens when the height
    // changes. At a height of 200 it is 124: the handle ends there, the bar covers 120 to 150 and
    // the prongs start at 138. They run 4 past the lower edge, which cuts off their ends.
    const double middle = m.width / 2, neck = m.height * 0.62;
    d.box(middle - 9, 8, middle + 9, neck, wood, 8).depth(5);
    d.part();
    d.box(14, neck - 4, m.width - 14, neck + 26, iron, 8).depth(5);
    for (double x : {20.0, middle, m.width - 20})
        d.box(x - 6, neck + 14, x + 6, m.height + 4, iron, 3).depth(3);
}

// Nobody knows how long it has hung there.
void fish(Drawing& d, const Moment& m) {
    const Color bone = mix(cream, iron, 0.45);
    const double back = 76;
    d.outline = 1;
    d.line_to({m.width / 2, 0}, {m.width / 2, back}, 2, iron);
    d.part();
    d.line_to({84, back}, {m.width - 50, back}, 4, bone);
    // The ribs shorten towards the tail: the first stands at x = 112 and reaches 34 up and down,
    // the last at 242 and reaches 19. Their places are fixed while the tail follows m.width, so a
    // narrower picture pushes the tail into them.
    for (int rib = 0; rib < 6; ++rib) {
        const double x = 112 + rib * 26, long_as = 34 - rib * 3;
        d.stroke(curve({{x + 10, back - long_as}, {x, back}, {x + 10, back + long_as}}), {3}, bone);
    }
    d.polygon(
        {{m.width - 54, back}, {m.width - 14, back - 36}, {m.width - 26, back}, {m.width - 14, back + 36}},
        bone, 3);
    d.part();
    d.blob({{14, back + 6}, {44, back - 32}, {92, back - 30}, {96, back + 30}, {48, back + 34}}, bone)
        .depth(6);
    for (const double turn : {-1.0, 1.0})
        d.line_to({44, back - 14 - 7 * turn}, {58, back - 14 + 7 * turn}, 2, ink).flat();
    for (const double x : {130.0, 180.0, 230.0})  // it smells
        d.stroke(curve({{x, back + 44}, {x + 8, back + 54}, {x, back + 64}, {x + 8, back + 76}}), {2}, moss)
            .flat();
}

void cutter(Drawing& d, const Moment& m) {
    const Point hub{m.width / 2, m.height - 120};
    d.outline = 1.4;
    d.circle(hub, 112, worn).depth(10);
    d.circle(hub, 92, iron).flat();
    d.part();
    // The arms run from the hub up to y = 96, and the wooden handle, drawn later and reaching down
    // to 112, covers their upper ends.
    for (const double side : {-14.0, 14.0}) d.line_to({hub.x + side, hub.y}, {hub.x + side, 96}, 5, worn);
    d.circle(hub, 14, worn);
    d.part();
    d.box(hub.x - 22, 6, hub.x + 22, 112, wood, 14).depth(8);
}

void bottle(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    const Color glass = mix(brick, iron, 0.4);
    d.outline = 1.4;
    d.blob({{middle - 20, 60},
            {middle + 20, 60},
            {middle + 30, 110},
            {m.width - 14, 150},
            {m.width - 16, m.height},
            {16, m.height},
            {14, 150},
            {middle - 30, 110}},
           glass)
        .depth(12);
    d.box(middle - 24, 14, middle + 24, 62, worn, 6).depth(5);
    d.part();
    d.box(22, 178, m.width - 22, 276, mix(cream, iron, 0.4), 6).flat();
    d.blob({{middle, 190}, {middle + 26, 236}, {middle + 14, 262}, {middle - 14, 262}, {middle - 26, 236}},
           rust)
        .flat();
}

void rolling_pin(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    // The grips go in first because the roller, starting at 52, has to cover the inner 10 pixels
    // of each: the left one ends at 62.
    for (const double x : {6.0, m.width - 62}) d.box(x, 34, x + 56, 62, shaded(wood), 12).depth(4);
    d.part();
    d.box(52, 4, m.width - 52, 94, wood, 18).depth(12);
}

// No row gives a size, and each function takes its measures from m. Only the ladle reads the wave;
// the others look the same at every moment.
const Table<Motif> furniture{{"spr_kitchenpot", pot},       {"spr_kitchenladle", ladle},
                             {"spr_kitchenlamp", lamp},     {"spr_kitchenfork", fork},
                             {"spr_kitchenfish", fish},     {"spr_kitchencutter", cutter},
                             {"spr_kitchenbottle", bottle}, {"spr_kitchenpin", rolling_pin}};

}  // namespace

}  // namespace art
