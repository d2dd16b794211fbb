/*
 * Paints a torch with its beam, a squinting owl on a stump with a wing raised, and a moth, and
 * ties each to a name in the table at the end. Torch and owl turn room coordinates into drawing
 * points through a constant of their own, while the moth uses the drawing's own numbers. Details
 * refer back to a body kept by reference, so the body has to be added before them.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A torch lies in the fog, and its light is good to run on. An owl would like it out.
namespace art {

namespace {

constexpr Color metal = rgb(92, 128, 190), light = rgb(255, 244, 170), feathers = rgb(176, 120, 82);

constexpr half::InRoom in_fog{16, 12}, in_tree{88, 4};

void torch(Drawing& d, const Moment& m) {
    // A wave of 1 gives 0.55 and a wave of -1 gives 0.45, so the light only breathes a little.
    d.polygon({in_fog(58, 35), in_fog(94, 17), in_fog(94, 44), in_fog(58, 45)}, light)
        .detail()
        .see_through(0.5 + 0.05 * m.wave());
    d.part();
    d.polygon({in_fog(58, 35), in_fog(94, 17), in_fog(94, 20.2), in_fog(58, 38.2)}, lit(light, 0.5))
        .fade(light)
        .detail();
    d.part();
    const Shape& body =
        footing(d, {in_fog(18, 46), in_fog(24, 43), in_fog(24, 38), in_fog(50, 38), in_fog(50, 46)}, metal, 2)
            .depth(16);
    for (double x = 28; x < 44; x += 1.6)
        d.line_to(in_fog(x, 39.4), in_fog(x, 45), 3, shaded(metal, 0.25)).detail().on(body);
    d.part();
    // box wants four separate numbers, so each is taken from a mapped point of its own; the 0
    // fills the place whose result is dropped.
    d.box(in_fog(44.6, 0).x, in_fog(0, 40).y, in_fog(48.6, 0).x, in_fog(0, 42.4).y, red, 8).depth(5);
    d.part();
    footing(d, {in_fog(50, 35), in_fog(58, 35), in_fog(58, 46), in_fog(50, 46)}, lit(metal, 0.25), 3)
        .depth(12);
    d.box(in_fog(57, 0).x, in_fog(0, 35).y, in_fog(58.4, 0).x, in_fog(0, 46).y, light, 3).depth(3);
}

void owl(Drawing& d, const Moment& m) {
    // At wave 0 this is 0.16, which makes the eye 12.8 high and the pupil 9.6. Both scale with it,
    // so the pupil stays lower than the eye however far it closes.
    const double squint = 0.16 + 0.08 * m.wave();
    const Shape& stump =
        footing(d, {in_tree(94, 29), in_tree(112, 29), in_tree(112, 44), in_tree(116, 46), in_tree(94, 46)},
                cocoa, 2)
            .depth(14);
    for (double x : {97.0, 101.0, 105.0, 109.0})
        d.line_to(in_tree(x, 34), in_tree(x + 0.6, 46), 2.4, shaded(cocoa)).detail().on(stump);
    d.part();
    const Shape& body = footing(d,
                                {in_tree(94, 17), in_tree(112, 17), in_tree(112, 30), in_tree(109, 33),
                                 in_tree(97, 33), in_tree(94, 30)},
                                feathers, 6)
                            .depth(16);
    // % binds before +, so only the middle row moves right, by 1, and its tufts fall between those
    // of its neighbours.
    for (int row = 0; row < 3; ++row)
        for (int tuft = 0; tuft < 6; ++tuft)
            d.stroke(curve({in_tree(97 + tuft * 2.4 + row % 2, 26.6 + row * 2),
                            in_tree(98 + tuft * 2.4 + row % 2, 27.6 + row * 2),
                            in_tree(99 + tuft * 2.4 + row % 2, 26.6 + row * 2)}),
                     {2.4}, lit(feathers, 0.45))
                .detail()
                .on(body);
    for (double x : {98.6, 106.4}) {
        d.part();
        d.ellipse(in_tree(x, 22), 56, 54, lit(feathers, 0.5)).depth(6);
        d.ellipse(in_tree(x, 22), 40, 40 * squint * 2, lemon).flat();
        d.ellipse(in_tree(x, 22), 9, 30 * squint * 2, ink).detail();
        // Left of 100 the brow runs from 18.8 down to 20, on the right from 20 up to 18.8, so both
        // dip towards the beak.
        d.line_to(in_tree(x - 3, x < 100 ? 18.8 : 20), in_tree(x + 3, x < 100 ? 20 : 18.8), 9,
                  shaded(feathers, 0.4));
    }
    d.part();
    footing(d, {in_tree(101.6, 23), in_tree(103.6, 23), in_tree(102.6, 26)}, honey, 4).depth(4);
    for (double x : {99.0, 105.0}) d.ellipse(in_tree(x, 33), 28, 12, honey);
    d.part();  // a wing before the light, for what it helps
    const Shape& wing =
        footing(d, {in_tree(99.8, 8), in_tree(107.2, 8), in_tree(107.2, 16), in_tree(99.8, 16)},
                shaded(feathers, 0.14), 5)
            .depth(8);
    for (double x : {101.8, 103.6, 105.4})
        d.line_to(in_tree(x, 10), in_tree(x, 16), 2, shaded(feathers, 0.45)).detail().on(wing);
    d.stroke(curve({in_tree(107, 13), in_tree(111, 14), in_tree(111.4, 18)}), {14, 16, 18},
             shaded(feathers, 0.14));
}

void moth(Drawing& d, const Moment& m) {
    // abs keeps the factor at 0.55 or more, so a wing never gets a negative width. Offset 30 and
    // half width 32 shrink together, which holds the wing's inner edge near the body's middle.
    const double flap = 0.55 + 0.45 * std::abs(m.wave());
    for (double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({64 + side * 30 * flap, 50}, 32 * flap, 30, tan, side * 16).depth(5);
        d.circle({64 + side * 32 * flap, 48}, 9 * flap, cream).detail();
    }
    d.part();
    d.ellipse({64, 66}, 14, 34, cocoa).depth(5);
    paint_eyes(d, {64, 42}, 17, 9, {-1, 0});
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{64, 30}, {64 + side * 10, 16}, {64 + side * 22, 12}}), {2}, cocoa);
}

const Table<Motif> pictures{
    {"autumn_torch", torch},
    {"autumn_owl", owl},
    {"autumn_moth", moth, 128, 112},
};

}  // namespace

}  // namespace art
