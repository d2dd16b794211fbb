/*
 * Paints a felled tree and what belongs to it, seven pictures in all, each by one function that
 * the table at the end pairs with a name and a size. The functions share three wood colours and no
 * other state. The trunk and its inside stretch to the size that the table gives, while most of
 * the others use fixed points, so a new size there needs new points as well. In each function the
 * order of calls is the order of the layers, from the back to the front.
 */
#include "game/stand_ins/art/ground.h"

// The tallest tree of the wood, felled for torches. One runs along it, and back through it.
namespace art {

namespace {

constexpr Color bark_brown = rgb(134, 88, 62), heart = rgb(226, 176, 120), hollow = rgb(84, 58, 56);

void trunk(Drawing& d, const Moment& m) {
    const Shape& log = d.box(0, 0, m.width, m.height, bark_brown, 4).depth(9);
    d.box(0, 0, m.width, 9, leaf).detail().on(log);
    // Twelve strokes of grain, one every 43. If scatter stays between 0 and 1, the last begins at
    // 473 + 12 = 485 at most and ends at 511, just inside the width of 512.
    for (int i = 0; i < 12; ++i) {
        const Point from{i * 43.0 + scatter(i) * 12, 20 + scatter(i, 1) * 34};
        d.line_to(from, from + Point{26, 0}, 2, shaded(bark_brown, 0.35)).detail().on(log);
    }
}

void inside(Drawing& d, const Moment& m) {
    // Has to come before the first shape, or the hollow would be drawn with a line around it.
    d.outline = 0;
    d.box(0, 0, m.width, m.height, hollow).flat();
    for (int i = 0; i < 9; ++i) {
        // Nine streaks from 12 to 180, which fills the height of 192. More of them, or a wider
        // step, would run out below.
        const double y = 12 + i * 21;
        // Each streak ends at the height at which it began, so copies of the picture join when
        // laid side by side. The bends are fractions of the width and move with it.
        d.stroke(curve({{0, y}, {m.width * 0.3, y + 7}, {m.width * 0.7, y - 5}, {m.width, y}}), {2.4},
                 lit(hollow, 0.12))
            .detail();
    }
    // Two pairs of eyes, 18 apart: at 81 and 99 on height 67, and at 391 and 409 on height 98.
    for (const double x : {90.0, 400.0})  // somebody has moved in
        for (const double side : {-9.0, 9.0}) d.circle({x + side, 58 + x * 0.1}, 5, lemon).detail();
}

// Where it has been felled: the rim of what is left of it
void mouth(Drawing& d, const Moment&) {
    // Three ellipses around one centre, the largest first, so that each leaves a ring of the one
    // before. The outer one reaches from 4 to 252 in a height of 256.
    d.ellipse({64, 128}, 58, 124, heart).depth(6);
    d.ellipse({64, 128}, 49, 112, shaded(heart, 0.25)).detail();
    d.ellipse({64, 128}, 41, 100, rgb(58, 40, 46)).flat();
}

void stump(Drawing& d, const Moment&) {
    d.polygon({at(0, 6), at(6, 0), at(12, 0), at(12, 4), at(16, 6)}, bark_brown, 3).depth(16);
    // Cut down to whole numbers these give 4, 6, 8 and 10, so each crack has its own seed and
    // starts at its own height.
    for (const double x : {4.4, 6.4, 8.4, 10.4})
        d.line_to(at(x, 2 + 0.4 * scatter(int(x))), at(x - 0.6, 5.4), 4, shaded(bark_brown, 0.35)).detail();
    d.part();
    // The cut face lies on the flat top of the trunk, which also runs from cell 6 to cell 12. Move
    // both together.
    d.box(6 * cell, 0, 12 * cell, 15, heart, 5).flat();
    for (const double x : {7.0, 8.6, 10.2}) d.line_to(at(x, 0.24), at(x + 0.9, 0.24), 1.6, cocoa).detail();
}

void branch(Drawing& d, const Moment&) {
    d.polygon({{0, 96}, {4, 8}, {60, 0}, {64, 96}}, bark_brown, 4).depth(8);
    d.part();
    d.polygon({{2, 2}, {62, 0}, {62, 12}, {2, 14}}, heart, 4).flat();
    d.part();
    d.polygon({{30, 52}, {54, 34}, {74, 40}, {56, 58}}, leaf, 8);
}

void knot(Drawing& d, const Moment& m) {
    // The 32 left free below make the wood 160 high, and so its middle is the 80 on which the
    // rings are centred.
    const Shape& wood = d.box(0, 0, m.width, m.height - 32, bark_brown, 12).depth(12);
    // The middle ring alone is pale: 0.7 passes both tests, 1.0 and 0.42 each fail one. Drawn from
    // large to small, they leave dark, pale, dark.
    for (const double size : {1.0, 0.7, 0.42})
        d.ellipse({128, 80}, 84 * size, 54 * size, size > 0.6 && size < 0.9 ? heart : shaded(heart, 0.35))
            .detail()
            .on(wood);
}

// They have gone home for supper.
void saw(Drawing& d, const Moment&) {
    // The outline goes round clockwise: the top edge, the teeth down the right side, then the
    // foot. Points added in another order would make it cross itself.
    std::vector<Point> blade{{52, 56}, {108, 56}};
    for (int i = 0; i < 12; ++i) {
        // A notch and then a tip, 16 lower and 20 further out. The last pair lies at 411 and 427,
        // above the foot at 448.
        blade.push_back({108, 70.0 + i * 31});
        blade.push_back({128, 86.0 + i * 31});
    }
    blade.push_back({108, 448});
    blade.push_back({52, 448});
    d.polygon(blade, smoke).depth(10);
    d.part();
    // Starts at 60, below the blade's upper edge at 56, so no gap shows between the handle and the
    // blade.
    d.line_to({80, 60}, {80, 14}, 9, rust);
    d.line_to({46, 12}, {114, 12}, 9, rust);
}

const Table<Motif> pictures{
    {"spr_mansion_log", trunk, 512, 64},       {"spr_mansion_loginside", inside, 544, 192},
    {"spr_mansion_logmouth", mouth, 128, 256}, {"spr_mansion_treestump", stump, 512, 192},
    {"spr_mansion_branch", branch, 64, 96},    {"spr_mansion_knot", knot, 256, 192},
    {"spr_mansion_saw", saw, 160, 448},
};

}  // namespace

}  // namespace art
