/*
 * Paints a girl with her taco, its filling, its crust with her fingers, and a cube of tomato. The
 * girl has two moods chosen by the frame: at frame 0 she is calm, and in later ones she burns,
 * shakes, steams and weeps. The filling and the crust are separate pictures given in matching room
 * coordinates, so that one can lie behind a runner and the other in front. The other painters
 * ignore the frame, and none keeps anything between calls.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The canyon is a girl's taco. She has tried the sauce, and calls it mild; on the way home it has arrived.
namespace art {

namespace {

constexpr Color shell = rgb(240, 190, 92), ginger = rgb(222, 112, 52), burning = rgb(232, 92, 64);

void steam(Drawing& d, const Moment& m, Point ear, double side) {
    for (int i = 0; i < 4; ++i) {
        // Four puffs follow each other a quarter of the way apart, and fmod sends each back to the
        // ear once it has gone the full distance. At frame 1 the first stands at 0.13, 9.1 units
        // out with a radius of 10.95, and the last at 0.88, 61.6 out.
        const double out = std::fmod(i / 4.0 + m.frame * 0.13, 1);
        d.part();
        d.circle(ear + Point{side * out * 70, -out * 34}, 9 + out * 15, cream).depth(4);
    }
}

void hair_behind(Drawing& d, half::InRoom at, double swing) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Swing is added to the two lower points only, so the bunch hangs from a fixed root and
        // the bow doesn't come loose.
        d.stroke(curve({at(65 + side * 14, 13), at(65 + side * 19, 15), at(65 + side * (20 + swing), 22),
                        at(65 + side * (18.4 + swing), 27)}),
                 {30}, ginger)
            .depth(10);
        d.part();
        for (const double wing : {-1.0, 1.0})
            d.ellipse(at(65 + side * 17.2, 13.4) + Point{0, wing * 17}, 17, 15, teal).depth(5);
        d.circle(at(65 + side * 17.2, 13.4), 9, lit(teal, 0.3)).depth(3);
    }
}

void eater(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{40, 4};
    // The one switch for her mood: colour, shaking, hair, steam, brows, eyes, tears, mouth and
    // words all follow it.
    const bool hot = m.frame > 0;
    const Color face = hot ? burning : skin;
    // She trembles by up to three units if the wave stays within one. It starts from a fresh
    // Placement, not from the one in force, and is reset before the speech.
    d.place = Placement().at({hot ? m.wave(2) * 3 : 0, 0});
    hair_behind(d, at, hot ? m.wave() * 0.8 : 0);
    // The steam is painted before ears and head, so that it comes out from behind them.
    if (hot)
        for (const double side : {-1.0, 1.0}) steam(d, m, at(65 + side * 15, 18), side);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(65 + side * 14.6, 18.4), 20, 30, face).depth(6);
    }
    d.part();
    const Shape& head = d.blob(at({{50.6, 18},
                                   {53, 11},
                                   {65, 8},
                                   {77, 11},
                                   {79.4, 18},
                                   {78, 27},
                                   {71, 32},
                                   {59, 32},
                                   {52, 27}}),
                               face)
                            .depth(18);
    // Both cheeks use the same scatter values, so the freckles are mirror images about 65. Their
    // colour is mixed from the face and reddens with it.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 7; ++i)
            d.circle(at(65 + side * (8 + scatter(i) * 4.6), 18.8 + scatter(i, 1) * 2.6), 4,
                     mix(face, rust, 0.6))
                .detail()
                .on(head);
    d.part();  // she cuts it herself
    d.polygon(at({{50.8, 15},
                  {51, 9.6},
                  {57, 6},
                  {65, 5.2},
                  {73, 6},
                  {79, 9.6},
                  {79.2, 15},
                  {76.6, 11.8},
                  {74, 12.6},
                  {71, 11.4},
                  {68, 12.4},
                  {65, 11.2},
                  {62, 12.6},
                  {59, 11.4},
                  {56, 12.4},
                  {53.6, 11.8}}),
              ginger, 5)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Height counts downwards. When hot, the inner end at 13.2 is above the outer one at 14, a
        // look of distress; when calm, it is the other way round, 13.7 against 13.1.
        d.line_to(at(65 + side * 3.8, hot ? 13.2 : 13.7), at(65 + side * 8.4, hot ? 14 : 13.1), 5,
                  shaded(ginger));
    }
    d.part();
    paint_eyes(d, at(65, 16.4), 90, hot ? 30 : 25, hot ? Point{0, 0} : Point{0, 0.4});
    if (hot)
        for (const double side : {-1.0, 1.0})
            for (int i = 0; i < 3; ++i)
                d.ellipse(at(65 + side * (7.6 + i), 18.8 + std::fmod(i * 1.1 + m.frame * 0.8, 3.4)), 7, 11,
                          sky)
                    .flat();
    d.part();
    d.ellipse(at(65, 18.4), 17, 13, mix(face, red, 0.3)).depth(5);
    d.part();  // she takes a large bite
    const Shape& mouth = d.ellipse(at(65, 25), 138, hot ? 80 : 72, brick).flat();
    // The tongue is wider than what shows and depends on the mouth for its outline, as do the
    // teeth.
    d.ellipse(at(65, hot ? 29 : 30), 96, 44, rose).detail().on(mouth);
    for (const auto& [from, to] :
         {std::pair{57.4, 61.0}, {61.2, 64.8}, {68, 71.6}})  // one is loose, one is gone
        at.box(d, from, 19.6, to, 23, cream, 7).depth(3).on(mouth);
    // The words are painted outside the trembling and stay readable.
    d.place = {};
    paint_speech(d, hot ? "MILK!" : "MILD.", at(86, 13), 40, at(77.4, 23));
}

// What lies in it, behind who runs there
void filling(Drawing& d, const Moment&) {
    constexpr half::InRoom at{42, 22};
    // The outline runs up the left side, over the arched top and down the right side.
    std::vector<Point> rim{at(46, 35), at(45.6, 28)};
    // 22 points, 2 apart, from 46 to 88. The sine lifts the middle from 27.6 to about 26 and is
    // zero at both ends. The divisor must stay 21.0, since whole numbers would divide to 0 up to
    // the last point.
    for (int i = 0; i <= 21; ++i) rim.push_back(at(46 + i * 2, 27.6 - 1.6 * std::sin(i / 21.0 * pi)));
    rim.push_back(at(88, 35));
    d.part();
    const Shape& far = d.polygon(rim, shaded(shell, 0.18), 4).flat();
    for (int i = 0; i < 70; ++i)
        d.circle(at(46 + scatter(i) * 42, 26 + scatter(i, 1) * 9), 2 + scatter(i, 2) * 5, shaded(shell, 0.32))
            .detail()
            .on(far);
    for (int i = 0; i < 16; ++i) {
        d.part();
        const double x = 46.8 + i * 2.1, y = 32.6 + (i % 2) * 0.5;
        // Every third shred is rust and the two after it are leaf. They lie 2.1 apart and are 2.2
        // wide, so no gap opens between them.
        const Color color = i % 3 ? mix(leaf, shell, 0.25) : mix(rust, shell, 0.2);
        d.blob({at(x, y + 2), at(x + 0.2, y + 0.3), at(x + 1, y - 0.4), at(x + 1.9, y + 0.3),
                at(x + 2.2, y + 2)},
               color)
            .depth(5);
    }
}

// Its crust is the ground; she holds it with both hands.
void taco(Drawing& d, const Moment&) {
    constexpr half::InRoom at{34, 24};
    // The return type is written out because a lambda would otherwise return a copy, and the
    // specks below are to be laid on the shape that is in the drawing.
    const auto crust = [&](std::vector<Point> line) -> Shape& {
        d.part();
        return footing(d, at(std::move(line)), shell, 5).depth(10);
    };
    // One outline for both sides of the crust: down the inside from 46, along the trough at 34, up
    // to 88, and back around the outside. The inner edges meet the filling's, which also runs from
    // 46 to 88.
    const Shape& near = crust({{43.4, 26},
                               {46, 26},
                               {46, 33},
                               {48, 34},
                               {80, 34},
                               {88, 26},
                               {91.6, 26},
                               {83, 35.4},
                               {80.6, 36.6},
                               {47, 36.6},
                               {43.6, 34.4}});
    for (int i = 0; i < 90; ++i) {
        // The specks are strewn over the whole rectangle, hollow included, and being laid on the
        // crust is what leaves the hollow empty.
        const double x = 43 + scatter(i) * 48;
        d.circle(at(x, 26 + scatter(i, 1) * 10.6), 2 + scatter(i, 2) * 4, shaded(shell, 0.25))
            .detail()
            .on(near);
    }
    for (const double side : {-1.0, 1.0})
        for (int finger = 0; finger < 4; ++finger) {
            const double x = side < 0 ? 36.6 : 96, y = 28.4 + finger * 1.9;
            // The left wall is upright, so those fingertips all end at 45. The right wall slants
            // inwards, and each lower finger reaches 1.8 further: 90.6, 88.8, 87 and 85.2.
            const double tip = side < 0 ? 45 : 90.6 - finger * 1.8;
            d.part();
            d.stroke({at(x, y + 0.6), at((x + tip) / 2, y), at(tip, y + 0.2)}, {18, 17, 15}, skin).depth(7);
            d.ellipse(at(tip - side * -0.1, y), 7, 9, lit(skin, 0.6)).detail();
        }
}

void diced_tomato(Drawing& d, const Moment& m) {
    d.part();
    // The cube follows the picture's size, but the radii and the seeds below are fixed for the 64
    // by 64 given in the table. Another size there would need new seeds.
    const Shape& dice = d.box(3, 3, m.width - 3, m.height - 3, red, 12).depth(9);
    d.ellipse({m.width * 0.34, m.height * 0.4}, 11, 14, mix(red, honey, 0.45)).detail().on(dice);
    d.ellipse({m.width * 0.68, m.height * 0.6}, 10, 13, mix(red, honey, 0.45)).detail().on(dice);
    for (const auto& seed : {Point{20, 22}, {24, 30}, {42, 34}, {46, 42}})
        d.ellipse(seed, 2.5, 4, lemon).detail();
}

const Table<Motif> pictures{{"badland_eater", eater},
                            {"badland_filling", filling},
                            {"badland_taco", taco},
                            {"badland_tomato", diced_tomato, 64, 64}};

}  // namespace

}  // namespace art
