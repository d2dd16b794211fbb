/*
 * Paints five pictures and enters them by name in one table: a raw egg, a carton of fried ones, a
 * frightened hen, a glass case and a hammer. The painters share no state; each fills the Drawing
 * it is given, and just the hen reads the Moment for movement. Shapes are laid down from back to
 * front, so the order of the calls decides what covers what. The larger scenes pass their
 * positions through a local InRoom, while radii and line widths stay in the drawing's own units.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the hen from the road has laid, in a carton as long as the sandpit: whoever burns fries each egg on
// which he lands.
namespace art {

namespace {

constexpr Color carton = rgb(150, 142, 150), shell = rgb(250, 226, 198), feather = rgb(250, 240, 220);

void egg(Drawing& d, const Moment&) {
    d.part();
    const Shape& whole = d.blob({{32, 3}, {54, 22}, {60, 44}, {32, 62}, {4, 44}, {10, 22}}, shell).depth(9);
    // x and y take different second arguments to scatter, so that the specks don't line up along a
    // diagonal.
    for (int i = 0; i < 7; ++i)
        d.circle({8 + scatter(i) * 48, 8 + scatter(i, 1) * 50}, 2.4, mix(shell, cocoa, 0.4))
            .detail()
            .on(whole);
    d.ellipse({22, 20}, 5, 8, rgb(255, 255, 255), 30).detail().on(whole);
}

// The fried ones lie behind the raw ones.
void egg_carton(Drawing& d, const Moment&) {
    constexpr half::InRoom at{34, 28};
    d.part();
    at.box(d, 34, 35, 131, 42, carton, 6).depth(10);
    // Cups start at 38, 46 and so on to 118, and then the step shrinks to 6 for a last one at 124.
    // That one ends at 130.4, just inside the carton's edge at 131; another step of 8 would reach
    // 126 and stop the loop with the end bare.
    for (int x = 38; x < 126; x += x < 118 ? 8 : 6) {
        d.part();
        const Shape& cup =
            d.polygon(at({{x - 0.4, 31}, {x + 6.4, 31}, {x + 5.6, 42}, {x + 0.4, 42}}), lit(carton, 0.12), 6)
                .depth(8);
        for (double y = 33; y < 41; y += 1.6)
            d.line_to(at(x, y), at(x + 6, y + 0.3), 1.5, shaded(carton, 0.25)).detail().on(cup);
        // Three to a cup, 2 apart, and each white is 2.2 wide, so neighbours in a cup touch. The
        // short last step keeps that spacing across two cups: 123 is followed by 125.
        for (const double yolk : {x + 1.0, x + 3.0, x + 5.0}) {
            d.part();
            d.blob({at(yolk - 1.1, 30.5), at(yolk - 0.7, 29.8), at(yolk + 0.2, 30), at(yolk + 1, 29.8),
                    at(yolk + 1.1, 30.9), at(yolk + 0.5, 32), at(yolk - 0.1, 31.3), at(yolk - 0.8, 31.7)},
                   rgb(255, 255, 255))
                .depth(3);
            d.ellipse(at(yolk, 30.5), 8, 6, honey).flat();
        }
    }
    // The lettering waits until the loop is done, because the cups reach down to 42 and would
    // cover it at 37.
    for (const double x : {57.0, 89.0}) paint_centred(d, "THE TWINS", at(x, 37), 20, shaded(carton, 0.45));
}

void mother(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{66, 8};
    // One wave drives the whole scare: it shifts the eyes sideways and the upper edge of the wings
    // up and down.
    const double fright = m.wave(2) * 0.15;
    for (int i = 0; i < 3; ++i) {
        d.part();
        // The middle lobe of the comb sits 1.1 higher than its neighbours. The head follows later
        // and covers the roots.
        d.ellipse(at(79.6 + i * 2.4, 11.6 - (i == 1) * 1.1), 26, 32, red).depth(6);
    }
    d.part();
    const Shape& head =
        d.blob(at({{72.4, 33}, {73.6, 22}, {75, 15}, {82, 11.6}, {89, 15}, {90.4, 22}, {91.6, 33}}), feather)
            .depth(20);
    for (int i = 0; i < 30; ++i) {
        const Point spot = at(74.4 + scatter(i) * 15, 24 + scatter(i, 3) * 8);
        d.stroke(curve({spot + Point{-8, 0}, spot + Point{0, 5}, spot + Point{8, 0}}), {1.8},
                 shaded(feather, 0.2))
            .detail()
            .on(head);
    }
    d.part();
    paint_eyes(d, at(82 + fright, 17), 92, 30, {0, 0.9});
    d.part();  // a beak that can't believe it
    d.polygon(at({{79.4, 19.6}, {82, 18.6}, {84.6, 19.6}, {82, 21}}), honey, 3).depth(5);
    d.part();
    // The lower half of the beak begins at 21.6 and the upper one ends at 21, and that gap keeps
    // it open.
    d.polygon(at({{80, 23.4}, {82, 21.6}, {84, 23.4}, {82, 24.6}}), shaded(honey, 0.1), 3).depth(4);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(82 + side * 1.2, 26), 12, 20, red, side * 8).depth(5);
        d.part();  // wings at her cheeks
        // Just the three points near her cheeks take fright; the others stay put, so the wings
        // bend instead of sliding along her body. Multiplying by side mirrors them about 82, the
        // middle of the head.
        d.polygon({at(82 + side * 13, 33), at(82 + side * 12.4, 24), at(82 + side * 8.4, 18.6 + fright),
                   at(82 + side * 6.4, 19.4 + fright), at(82 + side * 6, 21.4 + fright),
                   at(82 + side * 7.4, 26), at(82 + side * 8, 33)},
                  shaded(feather, 0.12), 10)
            .depth(10);
    }
    paint_speech(d, "NOT THE\nTWINS!", at(89.1, 21.3), 20, at(85.2, 21.6));
}

// In the take-away: behind the pane hangs what one needs once one is through.
void emergency(Drawing& d, const Moment&) {
    constexpr half::InRoom at{35, 8};
    d.part();
    at.box(d, 47.2, 8.2, 75.8, 32, red, 14).depth(12);
    d.part();
    at.box(d, 49, 11, 74, 32, shaded(brick, 0.35), 8).depth(8);
    d.part();  // its board hangs where one is served
    // The board reaches to 48.4 and the case starts at 47.2, so the two overlap and no gap shows
    // between them.
    at.box(d, 35.2, 18.6, 48.4, 25.6, red, 8).depth(7);
    paint_centred(d, "IN CASE OF", at(41.6, 19.2), 21, cream);
    paint_centred(d, "CHILLI", at(41.6, 21.3), 21, lemon);
    paint_centred(d, "BREAK GLASS", at(41.6, 23.4), 21, cream);
    d.part();  // the bottle
    const Shape& bottle = d.polygon(at({{60.6, 15.4},
                                        {64.4, 15.4},
                                        {64.4, 19},
                                        {67.4, 22},
                                        {67.4, 31.9},
                                        {57.6, 31.9},
                                        {57.6, 22},
                                        {60.6, 19}}),
                                    ice, 12)
                              .depth(12);
    // The milk is a plain block from 57 to 68, wider than the glass, and relies on being laid on
    // the bottle for its shape. Its surface at 21.4 lies in the sloping shoulders, where a block
    // cut to the body's width would stick out.
    d.polygon(at({{57, 21.4}, {68, 21.4}, {68, 33}, {57, 33}}), cream).detail().on(bottle);
    d.part();
    at.box(d, 60.1, 14.8, 64.9, 16.6, sea, 5).depth(4);
    d.part();
    at.box(d, 58.4, 24, 66.6, 28, sea, 5).depth(4);
    paint_centred(d, "MILK", at(62.5, 24.9), 34, cream);
    d.line_to(at(59.2, 22.6), at(59.2, 30), 4, rgb(255, 255, 255)).detail();
    for (int i = 0; i < 7; ++i) {  // the chain of the little hammer
        d.part();
        // Odd links are narrower and 0.2 further right, which makes the chain look as if every
        // other link were turned edge-on.
        d.ellipse(at(70.2 + (i % 2) * 0.2, 19.4 + i * 1.45), i % 2 ? 5 : 8, 13, steel).flat();
    }
}

void little_hammer(Drawing& d, const Moment&) {
    d.part();
    // The handle starts at 50, ten units inside the head, which ends at 60 and is painted over it,
    // so the joint stays hidden.
    d.box(50, 20, 158, 44, tan, 8).depth(7);
    d.part();
    d.polygon({{4, 2}, {60, 2}, {60, 62}, {4, 62}}, steel, 8).depth(10);
    d.line_to({14, 10}, {14, 54}, 3, smoke).detail();
}

// Entries with two numbers state their own size, and their painters use plain coordinates that fit
// it: the hammer runs to 158 of 160. Change the two together.
const Table<Motif> pictures{{"badland_egg", egg, 64, 64},
                            {"badland_eggcarton", egg_carton},
                            {"badland_eggmother", mother},
                            {"badland_emergency", emergency},
                            {"badland_littlehammer", little_hammer, 160, 64}};

}  // namespace

}  // namespace art
