// Below the dungeon, somebody much larger cooks. What he left lying about

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Dull, so that nobody takes it for something to run into.
constexpr Color iron = mix(slate, bark, 0.55), worn = lit(iron, 0.14), wood = shaded(cocoa, 0.3);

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
    d.circle({middle, 56}, 12, lemon).flat();
}

// Stuck into the floor, or into somebody's supper
void fork(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    const double middle = m.width / 2, neck = m.height * 0.62;
    d.box(middle - 9, 8, middle + 9, neck, wood, 8).depth(5);
    d.part();
    d.box(14, neck - 4, m.width - 14, neck + 26, iron, 8).depth(5);
    for (double x : {20.0, middle, m.width - 20})
        d.box(x - 6, neck + 14, x + 6, m.height + 4, iron, 3).depth(3);
}

const Table<Motif> furniture{{"spr_kitchenpot", pot},
                             {"spr_kitchenladle", ladle},
                             {"spr_kitchenlamp", lamp},
                             {"spr_kitchenfork", fork}};

}  // namespace

}  // namespace art
