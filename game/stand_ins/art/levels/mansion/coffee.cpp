/*
 * Draws the pictures for a coffee scene: a big pot and its face, a cup, the hot coffee itself, the
 * one who serves it, a speech bubble and a menu board. Each function adds shapes to a Drawing from
 * back to front. The Moment tells those that move how far the motion has come; pot, cup, too_hot
 * and today ignore it and stand still. pot and cup set out their points in room units through an
 * InRoom, while the rest use the picture's own units. The table at the end ties each function to a
 * picture name.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The cook makes coffee. One is in it: up through the funnel, out of the spout, and out of the cup, which is
// hot.
namespace art {

namespace {

using half::InRoom;

constexpr Color metal = rgb(188, 198, 206), coffee = rgb(98, 58, 40), foam = rgb(206, 158, 108),
                water = rgb(112, 176, 204), bakelite = rgb(52, 44, 54), china = rgb(240, 236, 226),
                band = rgb(206, 70, 62), fur = rgb(146, 134, 142);

void pot(Drawing& d, const Moment&) {
    // Points go through in, but circle radii and line widths are handed over as they are, so a
    // change to the room coordinates leaves those sizes alone.
    constexpr InRoom in{34, 12};
    footing(d, in({{34, 21}, {51, 21}, {51, 25}, {38, 25}, {38, 44}, {34, 44}}), bakelite, 8).depth(9);
    d.part();
    in.box(d, 66, 12.4, 74, 16.4, bakelite, 8).depth(6);
    d.part();
    const Shape& jug =
        footing(d, in({{50, 16}, {92, 16}, {92, 24}, {94, 24}, {94, 27.6}, {92, 28}, {92, 44}, {50, 44}}),
                metal, 3)
            .depth(12);
    // The ribs close in on the middle rib at 71 as they go down: the one that starts at 58 ends at
    // 60.6, the one at 84 ends at 81.4.
    for (const double x : {58.0, 71.0, 84.0})
        d.line_to(in(x, 16), in(71 + (x - 71) * 0.8, 44), 2, shaded(metal, 0.22)).detail().on(jug);
    in.box(d, 54, 19, 95, 28, shaded(metal, 0.6), 0).detail().on(jug);
    in.box(d, 54, 28, 68, 42, coffee, 0).detail().on(jug);
    // The foam lies on the top unit of the coffee, 28 to 29, and has to come after it or it would
    // be covered.
    in.box(d, 54, 28, 68, 29, foam, 0).detail().on(jug);
    d.polygon(in({{75, 28}, {82, 28}, {90, 24}, {94, 24}, {94, 25}, {90.4, 25}, {82.4, 29}, {75, 29}}), foam)
        .detail()
        .on(jug);
    // The funnel keeps x 68 to 75 in both halves of the pot. This piece runs down to 44 and the
    // boiler's begins at 43, so the passage shows no break.
    in.box(d, 68, 28, 75, 44, shaded(metal, 0.72), 0).detail().on(jug);
    d.part();
    const Shape& boiler = in.box(d, 50, 44, 92, 60, metal, 5).depth(12);
    in.box(d, 54, 47, 75, 60, water, 0).detail().on(boiler);
    in.box(d, 50, 59, 55, 60, water, 0).detail().on(boiler);
    d.polygon(in({{71, 60}, {75, 58}, {75, 60}}), metal).detail().on(boiler);  // and so up the funnel
    in.box(d, 68, 43, 75, 48, shaded(metal, 0.72), 0).detail().on(boiler);
    // Bubbles take x, y and size from the same i with different second arguments, so the three do
    // not rise and fall together.
    for (int i = 0; i < 14; ++i)
        d.circle(in(55 + scatter(i) * 18, 48 + scatter(i, 3) * 10), 3 + scatter(i, 5) * 7, lit(water, 0.45))
            .detail()
            .on(boiler);
    for (const double x : {80.0, 86.0})
        d.line_to(in(x, 47), in(x + 1, 59), 2, shaded(metal, 0.22)).detail().on(boiler);
    d.part();
    // The collar comes in two pieces, 49.4 to 67.4 and 75.6 to 92.6, and the gap between them
    // leaves the funnel open.
    for (const double right : {67.4, 92.6})
        in.box(d, right < 70 ? 49.4 : 75.6, 43.2, right, 45, lit(metal, 0.3), 5).depth(4);
    d.part();
    d.circle(in(52, 56.4), 15, band).depth(4);  // the valve, and how one gets in
    d.polygon(in({{51.2, 57.4}, {52.8, 57.4}, {52, 58.6}}), cream).detail();
}

// Nobody likes to have a runner inside.
void pot_face(Drawing& d, const Moment& m) {
    const double swell = m.wave() * 4;
    for (const double side : {-1.0, 1.0}) {
        const Point eye{112 + side * 40, 56};
        d.circle(eye, 27 + swell / 2, cream).flat();
        d.circle(eye + Point{-8, -10}, 10, ink).detail();
        // The outer end of each brow is the higher one, and only that end moves. The right eye is
        // at (152, 56), so its brow runs from (130, 20) to (174, 12 - swell); the left one mirrors
        // it.
        d.line_to(eye + Point{-side * 22, -36}, eye + Point{side * 22, -44 - swell}, 5, bakelite).flat();
        d.part();
        d.circle({112 + side * 62, 126}, 26 + swell, rose).flat();
        d.part();
    }
    d.stroke(curve({{88, 132}, {104, 124}, {120, 134}, {136, 126}}), {5}, bakelite).flat();
    // A drop of sweat falls from 30 to 90 while beat goes from 0 to 1, then starts again at the
    // top.
    const double drop = 30 + m.beat * 60;
    d.ellipse({204, drop}, 7, 11, sky).flat();
}

void cup(Drawing& d, const Moment&) {
    constexpr InRoom in{92, 39};
    footing(d, in({{92, 51.6}, {108, 51.6}, {108, 56}, {98, 55}, {92, 53}}), china, 3)
        .depth(8);  // the saucer
    d.part();
    // The outline dips between two rims, leaving a hollow 28 wide and 4 deep at the top. The solid
    // body begins at 44.
    const Shape& side = footing(d,
                                in({{107, 40},
                                    {110, 40},
                                    {110, 44},
                                    {138, 44},
                                    {138, 40},
                                    {141, 40},
                                    {141, 64},
                                    {136, 66},
                                    {112, 66},
                                    {107, 64}}),
                                china, 4)
                            .depth(14);
    in.box(d, 107, 45.2, 141, 46.4, band, 0).detail().on(side);
    in.box(d, 107, 61, 141, 62.2, band, 0).detail().on(side);
    const char* const words[] = {"WORLD'S", "2ND BEST", "MONSTER"};
    // The lines stand at 48, 52.2 and 56.4, between the two bands, and are centred on 124, halfway
    // between 107 and 141.
    for (int i = 0; i < 3; ++i)
        paint_centred(d, words[i], in(124, 48 + i * 4.2), 42, i == 1 ? band : bakelite);
}

void hot_coffee(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 12, m.width, m.height, coffee).detail();
    // One bubble for each full 28 of width, so a width of 448 gets 16. abs keeps the radius from
    // falling below 5, and the shift of 0.37 per bubble keeps neighbours out of step.
    for (int i = 0; i < int(m.width / 28); ++i) {
        const double swell = std::abs(m.wave(1, i * 0.37)) * 9;
        d.circle({14.0 + i * 28, 14}, 5 + swell, i % 3 ? foam : coffee).detail();
    }
    for (int i = 0; i < int(m.width / 70); ++i) {  // steam
        // fmod sends a puff back to the surface when it reaches the top: beat 0.8 with i = 1 gives
        // 1.11, hence 0.11. It has faded to nothing by then, so the jump is not seen.
        const double rise = std::fmod(m.beat + i * 0.31, 1.0);
        d.circle({40.0 + i * 70, 12 - rise * 12}, 4, cream).detail().see_through(0.5 * (1 - rise));
    }
}

void barista(Drawing& d, const Moment& m) {
    // The head and all that is on it add the same nod, so they move as one while the body stays
    // put.
    const double nod = m.wave() * 3;
    d.stroke(curve({{30, 150}, {6, 140}, {8, 104}}), {5, 4, 2}, rose);
    d.part();
    d.blob({{28, 158}, {24, 100}, {60, 78}, {96, 100}, {92, 158}}, fur).depth(9);
    d.box(38, 104, 82, 156, moss, 6).flat();
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.circle({60 + side * 27, 34 + nod}, 17, fur).depth(4);
        d.circle({60 + side * 27, 34 + nod}, 10, rose).detail();
    }
    d.blob({{30, 58 + nod}, {44, 34 + nod}, {76, 34 + nod}, {90, 58 + nod}, {60, 88 + nod}}, fur).depth(7);
    for (const double side : {-1.0, 1.0}) d.ellipse({60 + side * 13, 54 + nod}, 5, 7, ink).detail();
    d.circle({60, 80 + nod}, 7, rose).flat();
    d.box(50, 86 + nod, 70, 98 + nod, cream, 2).flat();
    d.part();
    d.line_to({88, 112}, {118, 96 + nod * 2}, 6, fur);  // sugar?
    // The sugar moves by nod * 2, just like the end of the arm, so it stays in the hand.
    d.box(108, 74 + nod * 2, 130, 96 + nod * 2, cream, 3).depth(4);
}

void too_hot(Drawing& d, const Moment&) { paint_speech(d, "TOO HOT?", {12, 12}, 28, {60, 116}); }

void today(Drawing& d, const Moment&) {
    d.line_to({40, 300}, {70, 30}, 6, bark);
    d.line_to({280, 300}, {250, 30}, 6, bark);
    d.part();
    d.box(30, 20, 290, 240, bark, 6).depth(6);
    d.box(44, 34, 276, 226, bakelite, 3).flat();
    const char* const words[] = {"COFFEE", "OF THE DAY", "YOU"};
    const double sizes[] = {26, 20, 54};
    double y = 52;
    // Each line moves y on by its own size plus 18, which puts the three at 52, 96 and 134.
    for (int i = 0; i < 3; ++i) {
        paint_centred(d, words[i], {160, y}, sizes[i], i == 2 ? lemon : cream);
        y += sizes[i] + 18;
    }
}

const Table<Motif> pictures{{"mansion_coffeepot", pot},   {"mansion_potface", pot_face},
                            {"mansion_coffeecup", cup},   {"mansion_hotcoffee", hot_coffee},
                            {"mansion_barista", barista}, {"mansion_toohot", too_hot},
                            {"mansion_coffeemenu", today}};

}  // namespace

}  // namespace art
