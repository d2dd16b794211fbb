// Below the dungeon, somebody much larger cooks. What he left lying about

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Dull, so that nobody takes it for something to run into.
constexpr Color iron = mix(slate, bark, 0.55), worn = lit(iron, 0.14), wood = shaded(cocoa, 0.3);

// Drawn from back to front: the handles come first, so that the belly hides their inner halves.
// The left one spans 4 to 40, and the belly's edge lies at about 26 there.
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
    // The hook stays in place and the bowl moves, as a pendulum does. With wave() at 1 swing is
    // 24, the bowl goes 12 to the right and lean is -4.8, so that the tilt changes sides along
    // with the swing.
    const double swing = 24 * m.wave(), lean = -swing / 5;
    const Point hook{m.width / 2, 0}, bowl{m.width / 2 + swing / 2, m.height - 40};
    d.outline = 1;
    d.line_to(hook, bowl, 4, worn);
    d.part();
    d.ellipse(bowl, 34, 24, iron, lean).depth(8);
    d.ellipse(bowl - Point{0, 12}, 30, 8, shaded(iron), lean).flat();
}

// Stuck into the floor, or into somebody's supper
void fork(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    // The bar and the prongs are counted from neck, so they move with it. The bar begins 4 above
    // the handle's end and the prongs 12 above the bar's lower edge, which keeps the joints
    // covered.
    const double middle = m.width / 2, neck = m.height * 0.62;
    d.box(middle - 9, 8, middle + 9, neck, wood, 8).depth(5);
    d.part();
    d.box(14, neck - 4, m.width - 14, neck + 26, iron, 8).depth(5);
    for (double x : {20.0, middle, m.width - 20})
        d.box(x - 6, neck + 14, x + 6, m.height + 4, iron, 3).depth(3);
}

void rolling_pin(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    // Each grip is 56 long. The left one ends at 62 and the roller, drawn later, begins at 52, so
    // 10 of it stay hidden and no gap shows at the round corners.
    for (const double x : {6.0, m.width - 62}) d.box(x, 34, x + 56, 62, shaded(wood), 12).depth(4);
    d.part();
    d.box(52, 4, m.width - 52, 94, wood, 18).depth(12);
}

// On a nail, beside the door: he will be back.
void chefs_hat(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    const Color cloth = mix(cream, iron, 0.35);
    d.outline = 1.4;
    for (const double side : {-1.0, 1.0}) d.circle({middle + 58 * side, 74}, 50, cloth).depth(10);
    d.circle({middle, 56}, 52, cloth).depth(10);
    d.part();
    d.box(middle - 66, 108, middle + 66, m.height - 4, lit(cloth, 0.2), 6).depth(8);
    for (const double x : {-30.0, 0.0, 30.0})
        d.line_to({middle + x, 96}, {middle + x * 0.9, 74}, 1.5, shaded(cloth)).detail();
}

constexpr Color stale = shaded(mix(honey, moss, 0.22), 0.16);

// Laid over a wall, as large as it has to be
void cheese(Drawing& d, const Moment& m) { d.box(-4, -4, m.width + 4, m.height + 4, stale).detail(); }

// Where somebody has cut a piece off
void cheese_slope(Drawing& d, const Moment& m) {
    // The lower left half is filled, the upper right one stays empty. The corners lie 4 outside
    // the picture, so that the diagonal is the one edge to be seen.
    d.polygon({{-4, -4}, {m.width + 4, m.height + 4}, {-4, m.height + 4}}, stale).detail();
    d.line_to({0, 0}, {m.width, m.height}, 6, lit(stale)).detail();
}

void cheese_hole(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    const Color dark = shaded(stale, 0.36);
    d.ellipse(middle, m.width / 2 - 4, m.height / 2 - 4, dark).detail();
    // The radii are 9 smaller and the middle moves by 4 and 7, which leaves a crescent of shade:
    // the dark rim is 13 wide at the left, 5 at the right, 16 at the top and 2 at the bottom. A
    // move of more than 9 would push it out of the hole.
    d.ellipse(middle + Point{4, 7}, m.width / 2 - 13, m.height / 2 - 13, lit(dark, 0.1)).detail();
}

void stink(Drawing& d, const Moment& m) {
    // The wisps stand at 0.22, 0.5 and 0.78 of the width. A step of 1 in beat turns the sine once
    // round, so the movement closes without a jump. At their ninth point the outer two end at 32,
    // the middle one at 54.
    for (int wisp = 0; wisp < 3; ++wisp) {
        std::vector<Point> way;
        for (int bend = 0; bend < 9; ++bend)
            way.push_back({m.width * (0.22 + 0.28 * wisp) + 9 * std::sin(bend * 1.3 + m.beat * 2 * pi + wisp),
                           m.height - 8 - bend * (m.height - 40 - 22 * (wisp % 2)) / 8});
        d.stroke(curve(way), {4, 1}, leaf).detail().see_through(0.55);
    }
}

// Over a wall again: who is quick slides under it, and all others climb over
void cupboard(Drawing& d, const Moment& m) {
    d.box(-4, -4, m.width + 4, m.height + 4, shaded(wood, 0.35)).detail();
    // Two equal doors with 8 between them and 8 at either side: at a width of 200 they run from 8
    // to 96 and from 104 to 192.
    for (const double left : {8.0, m.width / 2 + 4}) {
        d.box(left, 10, left + m.width / 2 - 12, m.height - 10, shaded(wood, 0.12), 4).detail();
        d.box(left + 8, 20, left + m.width / 2 - 20, m.height - 20, shaded(wood, 0.28), 3).detail();
    }
    for (const double side : {-10.0, 10.0}) d.circle({m.width / 2 + side, m.height / 2}, 3.5, worn).detail();
}

void knife_block(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (int knife = 0; knife < 3; ++knife) {
        // The handles stand at 64, 130 and 196, each beginning 26 lower than the one before. They
        // share the lower end at 150, so the last is 86 long and its second rivet, at 136, still
        // sits on it.
        const double x = 64 + knife * 66;
        d.part();
        d.box(x - 15, 12 + knife * 26, x + 15, 150, shaded(bark), 10).depth(6);
        for (const double rivet : {44.0, 84.0}) d.circle({x, rivet + knife * 26}, 4, worn).detail();
    }
    d.part();
    d.polygon({{26, 124}, {m.width - 20, 168}, {m.width - 34, m.height}, {14, m.height}}, wood, 8).depth(16);
}

// With a supper on it, half eaten
void organ(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.box(30, 90, m.width - 30, m.height, wood, 8).depth(14);
    d.part();
    d.box(96, 16, m.width - 96, 96, mix(cream, iron, 0.3), 4).depth(4);
    for (int line = 0; line < 4; ++line)
        d.line_to({112, 32.0 + line * 14}, {m.width - 112, 32.0 + line * 14}, 1, iron).detail();
    // The remainder is taken in whole numbers before 38.0 is added, which scatters the notes
    // without a list: they sit at 38, 55, 72, 49 and 66.
    for (int note = 0; note < 5; ++note)
        d.circle({130.0 + note * 34, 38.0 + note * 17 % 40}, 5, ink).detail();
    d.part();
    d.box(10, 176, m.width - 10, 212, mix(cream, iron, 0.2), 4).depth(5);
    for (double x = 30; x < m.width - 20; x += 22) d.box(x, 176, x + 9, 198, ink).detail();
    d.part();
    d.ellipse({m.width - 82, 168}, 52, 9, smoke).depth(4);
    d.ellipse({m.width - 82, 158}, 30, 11, mix(honey, rust, 0.3)).depth(4);
}

// Somebody has forgotten to turn it off.
void tap(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    d.outline = 1.4;
    d.box(middle - 24, -6, middle + 24, m.height - 66, worn, 4).depth(8);
    d.box(middle - 46, m.height - 82, middle + 46, m.height - 8, worn, 12).depth(10);
    d.part();
    d.line_to({middle - 62, 62}, {middle + 62, 62}, 10, iron).depth(5);
    d.circle({middle, 62}, 15, brick).depth(4);
}

void hob(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // From the outside in, until no radius is left: a width of 320 gives rings of 140, 76 and 12,
    // and one of 40 or less gives none.
    for (double radius = m.width / 2 - 20; radius > 0; radius -= 64) {
        std::vector<Point> ring;
        // Both 0 and 360 are included, so the last point falls on the first and the ring closes.
        for (int angle = 0; angle <= 360; angle += 10) ring.push_back(middle + towards(angle) * radius);
        d.stroke(ring, {9}, mix(orange, cream, 0.3)).detail().see_through(0.6);
    }
}

// Where a sausage waits for whoever may come along
void bun(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.blob({{10, 40}, {30, 12}, {m.width / 2, 6}, {m.width - 30, 12}, {m.width - 10, 40}, {m.width / 2, 58}},
           shaded(tan, 0.3))
        .depth(8);
    d.part();
    d.blob({{4, 56}, {m.width / 2, 46}, {m.width - 4, 56}, {m.width - 20, m.height - 2}, {20, m.height - 2}},
           shaded(tan, 0.16))
        .depth(8);
}

void toaster(Drawing& d, const Moment& m) {
    // A negative wave() counts as zero, so the toast rests before it jumps again. With wave() at 1
    // its top goes from 34 up to 8.
    const double jump = 26 * std::max(0.0, m.wave());
    d.outline = 1.4;
    // Only the top moves. The lower edge stays at 130, behind the body that is drawn later, so no
    // gap opens under the toast.
    d.box(96, 34 - jump, m.width - 96, 130, tan, 16).depth(8);
    d.box(110, 48 - jump, m.width - 110, 130, mix(honey, cream, 0.4), 10).detail();
    d.part();
    d.box(16, 78, m.width - 16, m.height - 14, worn, 34).depth(18);
    d.box(64, 72, m.width - 64, 88, ink, 6).flat();
    for (const double x : {44.0, m.width - 72}) d.box(x, m.height - 18, x + 28, m.height, ink, 4).flat();
    d.part();
    d.box(m.width - 26, 112 + jump, m.width - 4, 132 + jump, brick, 6).depth(4);
}

// The functions are local to this file, so a picture without a row here cannot be reached from
// elsewhere.
const Table<Motif> furniture{
    {"spr_kitchenpot", pot},
    {"spr_kitchenladle", ladle},
    {"spr_kitchenfork", fork},
    {"spr_kitchenpin", rolling_pin},
    {"spr_kitchenhat", chefs_hat},
    {"spr_kitchencheese", cheese},
    {"spr_kitchencheese_slope", cheese_slope},
    {"spr_kitchenhole", cheese_hole},
    {"spr_kitchenstink", stink},
    {"spr_kitchencupboard", cupboard},
    {"spr_kitchenknives", knife_block},
    {"spr_kitchenorgan", organ},
    {"spr_kitchentap", tap},
    {"spr_kitchenhob", hob},
    {"spr_kitchenbun", bun},
    {"spr_kitchentoaster", toaster},
};

}  // namespace

}  // namespace art
