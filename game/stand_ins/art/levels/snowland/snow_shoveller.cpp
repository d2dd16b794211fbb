/*
 * Draws a figure at work with a shovel, and beside it an eye, a washing line, a hanging sign and a
 * speech text, which the table at the end offers by name. Each function adds shapes to the Drawing
 * it is given, later ones over earlier ones, so the order of the statements is part of the
 * picture. The figure and the washing are set out in room coordinates and converted by an InRoom,
 * while the eye and the sign use the picture's own coordinates. Nothing is kept between calls;
 * whatever varies comes from the Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The only one in the village who is out. Whatever lands on his shovel flies over his shoulder.
namespace art {

namespace {

constexpr Color coat = rgb(62, 122, 176), wool = rgb(232, 150, 60), tin = rgb(196, 206, 226),
                handle = rgb(178, 122, 78);
// Only positions go through this. Widths and radii, such as the 11 of a button, are given directly
// in picture units.
constexpr half::InRoom in{34, 12};

// x is the left side of the shaft, and the sole reaches 2 further left. The boots at 66 and 78
// therefore span 64 to 74 and 76 to 86, and don't touch.
void boot(Drawing& d, double x) {
    d.part();
    d.polygon(in({{x, 44}, {x + 8, 44}, {x + 8, 52}, {x - 2, 52}, {x - 1.4, 49.6}, {x, 49}}),
              rgb(214, 76, 62), 7)
        .depth(9);
    in.box(d, x - 0.2, 45.6, x + 8, 46.8, cream, 2).detail();
}

void shoveller(Drawing& d, const Moment&) {
    d.outline = 3;
    // The dark ground behind the legs, which has to come before the boots or it would cover them.
    in.box(d, 62, 46, 88, 52, shaded(coat, 0.55), 0).bare().flat();
    boot(d, 66);
    boot(d, 78);
    d.part();
    const Shape& body = footing(d,
                                in({{62, 33},
                                    {66, 28},
                                    {84, 30},
                                    {88, 34},
                                    {88, 46},
                                    {76, 46},
                                    {76, 51},
                                    {73, 51},
                                    {73, 46},
                                    {62, 46}}),
                                coat, 3)
                            .depth(16);
    for (const double y : {38.0, 42.0}) d.circle(in(70, y), 11, honey).flat();
    d.line_to(in(75, 34), in(74.6, 51), 2.4, shaded(coat, 0.35)).detail().on(body);
    d.part();  // his face, red with cold
    const Shape& face = footing(d, in({{62, 27}, {78, 27}, {78, 35}, {70, 37}, {62, 36}}), skin, 9).depth(9);
    d.ellipse(in(69, 32.4), 26, 16, rose).detail().see_through(0.6).on(face);
    d.stroke(curve({in(62.6, 34.6), in(64.4, 35.2), in(66.4, 34.2)}), {4}, ink).detail();
    d.part();
    d.ellipse(in(61.2, 31.6), 26, 20, red).depth(6);
    d.part();  // a scarf
    footing(d, in({{62, 35.4}, {79, 34.6}, {80, 37.6}, {62, 38.6}}), leaf, 8).depth(6);
    d.part();
    in.box(d, 73, 21, 76, 25, cream, 18).depth(9);
    d.part();
    const Shape& hat =
        footing(d, in({{62, 24}, {78, 24}, {88, 34}, {84, 34.6}, {78, 30}, {62, 28.4}}), wool, 3).depth(10);
    // Stitches along the brim: up to i = 10 they run level at y 25.6, then the last two step down
    // by 1.4 each, to 27 and 28.4, and so follow the slope of the hat's flap.
    for (int i = 0; i < 13; ++i) {
        const Point at = in(62.8 + i * 1.4, 25.6 + std::max(0.0, i - 10.0) * 1.4);
        d.stroke({at + Point{-7, 0}, at + Point{0, 9}, at + Point{7, 0}}, {3}, cream).detail().on(hat);
    }
    d.part();
    footing(d, in({{61.6, 27}, {78, 27}, {81, 30.6}, {79, 32}, {76, 30}, {61.6, 30}}), cream, 8).depth(6);
    d.part();
    footing(d,
            in({{36, 49}, {42, 49}, {59, 32}, {62, 32}, {62, 33.2}, {59.6, 33.2}, {42.6, 50.2}, {36, 50.2}}),
            handle, 2)
        .depth(4);
    d.part();
    footing(d, in({{35.6, 48.2}, {36.6, 49}, {42, 49}, {45, 46}, {46, 47}, {43, 50.6}, {36, 50.6}}), tin, 4)
        .depth(6);
    d.part();  // and the arm that swings it
    d.stroke(curve({in(78, 38), in(70, 41), in(62, 37), in(59.6, 34)}), {34, 32, 28, 24}, coat).depth(9);
    d.part();
    // The glove comes last so that it closes over both the end of the sleeve at x 59.6 and the
    // handle, which ends at 62.
    d.blob(in({{57, 32.2}, {62, 32.2}, {62.6, 35.4}, {59, 36.6}, {56.4, 35}}), leaf).depth(6);
}

void eye(Drawing& d, const Moment& m) {
    d.circle({64, 64}, 48, cream).depth(5);
    // The pupil travels with the progress: x is 41 at 0, 64 at one half and 87 at 1. Even at the
    // ends it stays within the white.
    d.circle({64 + (m.progress - 0.5) * 46, 70}, 18, ink).detail();
    d.part();
    d.stroke({{16, 14}, {70, 4}, {110, 16}}, {9}, bark).flat();
}

// Taken in next spring
void washing(Drawing& d, const Moment&) {
    // Hides the in of the whole file, since the washing hangs in another place of the room.
    // Coordinates here count from this corner only.
    constexpr half::InRoom in{158, 24};
    d.outline = 3;
    for (const double x : {159.0, 175.0}) d.line_to(in(x, 24.6), in(x, 34), 4, handle);
    d.part();
    d.stroke(curve({in(159, 25), in(167, 26), in(175, 25)}), {2}, cream).flat();
    d.part();
    footing(d, in({{166, 26}, {170, 26}, {170, 33}, {168.4, 33}, {168, 28.6}, {167.6, 33}, {166, 33}}), rose,
            2)
        .depth(6);
    // Icicles, one under each trouser leg: they begin at y 33, where the legs end, and their tips
    // point down to 33.9.
    for (const double x : {166.6, 169.2})
        footing(d, in({{x - 0.4, 33}, {x + 0.5, 33}, {x, 33.9}}), ice, 1).flat();
    for (const double x : {166.5, 169.5}) in.box(d, x - 0.2, 25.2, x + 0.2, 26.8, honey, 1).flat();
    d.part();
    footing(
        d,
        in({{161, 25.6}, {164, 25.8}, {165, 28}, {164, 28.4}, {164, 31}, {161, 31}, {161, 28.4}, {160, 28}}),
        sky, 3)
        .depth(5);
    d.part();
    footing(d, in({{171.6, 25.6}, {173.4, 25.4}, {173.4, 29}, {174.8, 30.4}, {171.6, 30.4}}), leaf, 3)
        .depth(4);
}

void sign(Drawing& d, const Moment&) {
    // The two hangers run 8 units into the board, which is drawn over them and hides their ends.
    for (const double x : {16.0, 80.0}) d.line_to({x, 0}, {x, 60}, 3, slate);
    d.part();
    d.box(3, 52, 93, 159, handle, 8).depth(9);
    d.part();
    d.stroke(
         curve({{30, 132}, {66, 96}, {72, 78}, {56, 72}, {48, 92}, {40, 72}, {24, 78}, {30, 96}, {66, 132}}),
         {6}, honey)
        .depth(2);
}

void words(Drawing& d, const Moment& m) {
    const bool home = m.says("home");
    // The last point is measured from the right edge, so it moves along if the picture gets
    // another width.
    paint_speech(d, home ? "LEAVING ALREADY?" : "MIND THE SHOVEL!", {30, 6}, 40, {m.width - 4, 108});
}

const Table<Motif> pictures{{"snowland_shoveller", shoveller},
                            {"snowland_neighbourseye", eye},
                            {"snowland_washing", washing},
                            {"snowland_shopsign", sign},
                            {"snowland_neighboursays", words}};

}  // namespace

}  // namespace art
