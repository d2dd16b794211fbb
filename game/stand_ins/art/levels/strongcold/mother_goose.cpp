/*
 * Draws a goose from the side, asleep on two parcels, then the same goose from the front, awake
 * and running, and last the balloon with her words. The sleeper is laid out in room coordinates
 * that start at 72, 15; the runner in pixels around x = 128, the middle of her 256 by 256 picture.
 * Both are built from back to front, so that each part hides the loose ends of the one before it,
 * and both are worked out afresh from the Moment at each call.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// She sits on whatever is wrapped, and counts her eggs when she wakes up.
namespace art {

namespace {

using half::InRoom;

constexpr Color down = rgb(244, 240, 232), beak = rgb(244, 146, 46), shawl = rgb(200, 58, 74);

// Takes the upper left corner in room units. The ribbon is the middle 16 per cent of the width.
// Both callers end at the same floor, 30.4 + 3.6 = 34 and 30 + 4 = 34, so a new size needs a new
// corner.y as well.
void parcel(Drawing& d, const InRoom& in, Point corner, double size, Color paper) {
    d.part();
    in.box(d, corner.x, corner.y, corner.x + size, corner.y + size, paper, 4).depth(7);
    in.box(d, corner.x + size * 0.42, corner.y, corner.x + size * 0.58, corner.y + size, lemon, 0).detail();
}

void asleep(Drawing& d, const Moment& m) {
    constexpr InRoom in{72, 15};
    // Lifts the three upper points of her body, and the end of her neck by 0.4 of that. The lower
    // points stay where they are, or she would slide about on the parcels. The head does not move
    // and covers the end of the neck.
    const double breath = 0.35 * m.wave();
    parcel(d, in, {74.6, 30.4}, 3.6, sea);
    parcel(d, in, {89, 30}, 4, leaf);
    d.part();  // her tail, and all that she sits on them with
    d.polygon(in({{88, 26}, {95.4, 22.6}, {94.6, 26}, {96, 27.4}, {90, 31}}), down, 10).depth(8);
    d.part();
    d.blob(in({{76, 33},
               {75.4, 28},
               {78, 24 - breath},
               {84, 22.6 - breath},
               {90, 24.4 - breath},
               {93, 29},
               {91.6, 33},
               {84, 34}}),
           down)
        .depth(20);
    // Each feather is shorter than the one above: the first runs from x = 83 to 91, the last from
    // 87.8 to 90.1.
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({in(83 + i * 1.6, 26.4 + i), in(87 + i, 29 + i * 0.8), in(91 - i * 0.3, 28.4 + i)}),
                 {4}, shaded(down, 0.22))
            .detail();
    d.part();
    d.stroke(curve({in(79, 27), in(76, 23.6), in(77, 20), in(79.4, 19 - breath * 0.4)}), {30, 22, 19, 20},
             down)
        .depth(9);
    d.part();
    d.blob(in({{76, 18.4}, {78, 16}, {82, 16.2}, {84, 19}, {82.6, 21.6}, {78, 22}}), down).depth(10);
    d.part();
    d.polygon(in({{83, 18.6}, {88.4, 20.6}, {83, 21.4}}), beak, 5).depth(5);
    paint_bend(d, in(80.8, 18.8), 17, 7, 5);
    d.part();
    d.blob(in({{75.6, 19.6}, {76.4, 16.4}, {79.6, 15.2}, {82.6, 16.4}, {79, 17.4}, {77.6, 21.4}}), shawl)
        .depth(7);
    for (const Point dot : {Point{77, 18.4}, {78.4, 16.6}, {80.4, 16}})
        d.circle(in(dot.x, dot.y), 4, cream).detail();
    paint_snore(d, m, in(86, 18), 3, 26);
}

// As who runs from her sees her, if he looks back
void awake(Drawing& d, const Moment& m) {
    // The flap has the same sign on both sides, so the wings beat together, and their roots at 120
    // and 176 stay put. The step is multiplied by side, so one foot is lowered as the other is
    // raised: at 5 they are at 247 and 237.
    const double flap = 16 * m.wave(), step = 10 * m.wave(1, 0.25);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.line_to({128 + side * 24, 196}, {128 + side * 30, 236 + side * step}, 7, beak);
        d.ellipse({128 + side * 34, 242 + side * step}, 20, 8, beak).depth(3);
        d.part();
        d.blob({{128 + side * 40, 120},
                {128 + side * 120, 76 - flap},
                {128 + side * 112, 112 - flap},
                {128 + side * 118, 136 - flap * 0.5},
                {128 + side * 60, 176}},
               down)
            .depth(9);
    }
    d.part();
    // Comes after the legs and wings because it hides where they begin; the legs start at 196,
    // well inside the belly.
    d.ellipse({128, 158}, 62, 56, down).depth(14);
    d.part();
    d.stroke({{128, 140}, {128, 70}}, {26, 24}, down).depth(8);
    d.part();
    d.circle({128, 56}, 40, down).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.circle({128 + side * 17, 46}, 12, cream).flat();
        d.circle({128 + side * 14, 48}, 5, ink).detail();
        d.line_to({128 + side * 34, 24}, {128 + side * 6, 36}, 4.5, ink).detail();
    }
    d.part();
    // Beak and throat grow by the same amount, so the beak's upper and lower edges keep their
    // thickness however far it opens.
    d.ellipse({128, 78}, 25, 18 + 4 * m.wave(2), beak).depth(4);
    d.ellipse({128, 79}, 16, 9 + 4 * m.wave(2), brick).detail();
    d.part();
    d.blob({{88, 50}, {92, 18}, {128, 2}, {164, 18}, {168, 50}, {152, 24}, {128, 18}, {104, 24}}, shawl)
        .depth(6);
}

void cry(Drawing& d, const Moment&) { paint_speech(d, "WHERE IS MY EGG?", {6, 8}, 30, {440, 130}); }

const Table<Motif> pictures{
    {"strongcold_brooding", asleep}, {"strongcold_mothergoose", awake, 256, 256}, {"strongcold_myegg", cry}};

}  // namespace

}  // namespace art
