/*
 * Draws a cherub fountain with its grate and its jet, and a stranded gondola with rower and
 * caption. Fountain and jet are separate pictures with different frames, yet they use the same
 * room coordinates, and that is what makes the water start at the mouth. Within a picture the back
 * is painted first: water before basin, hull before trim, oar before rower. Rower, grate and
 * caption are drawn in plain units and have their size in the table.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The fountain on the square, whose jet one can ride, and a gondola that waits for water
namespace art {

namespace {

using half::InRoom;

constexpr Color stone = rgb(226, 230, 226), lacquer = rgb(48, 42, 66), gilt = rgb(236, 184, 78),
                velvet = rgb(196, 52, 74), planks = rgb(112, 72, 78);

void fountain(Drawing& d, const Moment&) {
    constexpr InRoom in{40, 13};
    d.part();
    // The water reaches down to 39.4, a little below the basin's floor at 39, so no gap shows once
    // the basin is painted over it.
    in.box(d, 44, 38.2, 95, 39.4, sky, 0).flat();
    for (int i = 0; i < 16; ++i)
        d.stroke(in({{46.5 + i * 3, 38.7}, {48.0 + i * 3, 38.6}}), {1.6}, cream).detail();
    d.part();
    const Shape& basin =
        footing(d, in({{42, 37}, {45, 37}, {45, 39}, {95, 39}, {95, 42}, {42, 42}}), stone, 2).depth(9);
    // Thirteen arcs, each four wide, join end to end from the basin's left edge at 43 to its right
    // edge at 95.
    for (int i = 0; i < 13; ++i)
        d.stroke(curve({in(43 + i * 4, 40.2), in(45 + i * 4, 41.4), in(47 + i * 4, 40.2)}), {3},
                 shaded(stone))
            .detail()
            .on(basin);
    d.part();
    in.box(d, 64, 30, 78, 38, stone, 3).depth(12);
    in.box(d, 64, 30, 78, 31, lit(stone), 3).depth(4);
    for (const double x : {67.0, 71.0, 75.0})
        d.stroke({in(x, 33.4), in(x, 36.4)}, {15}, shaded(stone, 0.14)).detail();
    for (const double side : {-1.0, 1.0}) {  // a cherub with his mouth full
        d.part();
        // Each x is counted from 70, so changing the sign of side mirrors the wing.
        d.blob(in({{70 - side, 21}, {70 - side * 6, 15.4}, {70 - side * 7.4, 20}, {70 - side * 5, 23.6}}),
               lit(stone))
            .depth(7);
    }
    d.part();
    for (const double leg : {69.0, 72.4})
        d.stroke({in(leg, 26.6), in(leg + 0.4, 29.4)}, {19, 14}, stone).depth(5);
    d.part();
    d.ellipse(in(70.6, 24), 44, 48, stone).depth(10);
    d.circle(in(71.4, 25), 3, shaded(stone)).detail();
    d.part();
    d.stroke(curve({in(68.4, 22.6), in(66.8, 25), in(69, 26)}), {14, 12, 10}, stone).depth(4);
    d.part();
    d.circle(in(72, 18.4), 56, stone).depth(11);
    // Seven curls 0.9 apart form an arch: the distance from the fourth lowers the outer ones, from
    // 15.4 in the middle to 16.45 at both ends.
    for (int i = 0; i < 7; ++i)
        d.circle(in(69.4 + i * 0.9, 15.4 + std::abs(i - 3) * 0.35), 15, lit(stone)).depth(4);
    d.part();
    d.circle(in(74, 20), 20, rose).see_through(0.6).detail();
    paint_eyes(d, in(73.4, 17.6), 20, 11, {0.8, 0.3});
    d.part();
    d.circle(in(75.8, 20.6), 11, stone).depth(3);
}

void grate(Drawing& d, const Moment&) {
    d.box(0, 0, 224, 16, shaded(stone, 0.5), 0).flat();
    for (double x = 6; x < 224; x += 12) d.line_to({x, 0}, {x, 16}, 2.4, steel).detail();
}

// From his mouth into the cook's hand
void jet(Drawing& d, const Moment& m) {
    constexpr InRoom in{74, 18};
    // Starts at (76, 20.8), right beside the lips that the fountain draws at (75.8, 20.6). If one
    // is moved, the other has to go along.
    d.stroke(curve({in(76, 20.8), in(76.8, 24), in(78.6, 27.4), in(92, 34.3), in(109, 34.4), in(113, 37)}),
             {9}, sky)
        .flat();
    for (int i = 0; i < 12; ++i) {
        // Twelve streaks at 2.5 fill the stretch of 30, and one beat carries each streak exactly
        // to where the next one began. Count, spacing, speed and stretch belong together;
        // otherwise the flow jumps when the beat starts over.
        const double x = 79 + std::fmod(i * 2.5 + m.beat * 2.5, 30);
        // Keeps the streaks on the bent stream: they fall one for every two across, until the
        // height stops at 34.4. At 84 that gives 30.2; at 100 it would be 38.2 and is held at
        // 34.4.
        const auto on_jet = [&](double at) { return in(at, std::min(27.7 + (at - 79) / 2, 34.4)); };
        d.stroke({on_jet(x), on_jet(x + 1.3)}, {2.4}, cream).detail();
    }
    for (int i = 0; i < 5; ++i)
        d.circle(in(111 + i * 0.4, 35.4 - std::fmod(m.beat + i * 0.2, 1) * 2), 5, ice).flat();
}

void gondola(Drawing& d, const Moment&) {
    constexpr InRoom in{208, 20};
    // The planks are the backing for the ribs, which are tied to this shape, and the dark rim and
    // posts are laid over its edges afterwards.
    const Shape& hold = in.box(d, 220, 35, 281, 42, planks, 0).flat();
    for (double x = 224; x < 281; x += 5)
        d.stroke(curve({in(x, 36), in(x + 0.7, 39), in(x, 42)}), {5}, shaded(planks)).detail().on(hold);
    in.box(d, 252, 36, 254, 41, lacquer, 3).depth(4);
    in.box(d, 221, 40, 223, 42, lacquer, 3).depth(4);
    d.part();  // the iron at its bow, with a tooth for each quarter of the town
    d.stroke(curve({in(220, 35), in(214.4, 34), in(211.6, 30), in(212, 25), in(214, 23)}),
             {17, 14, 10, 9, 13}, smoke)
        .depth(5);
    for (int i = 0; i < 6; ++i) d.line_to(in(212, 26 + i * 1.1), in(209.6, 26 + i * 1.1), 4, smoke).depth(1);
    d.part();
    in.box(d, 219.6, 34, 281, 36, lacquer, 5).depth(6);
    d.line_to(in(221, 34.4), in(281, 34.4), 3, gilt).detail();
    for (double x = 225; x < 280; x += 6) d.circle(in(x, 35.3), 5, gilt).detail();
    d.part();
    in.box(d, 239, 32, 241, 34.2, velvet, 5).depth(5);
}

void gondolier(Drawing& d, const Moment& m) {
    // The top of the oar and both hands get the same shift, so the arms keep up with it; the oar's
    // foot stays at (40, 330).
    const double row = m.wave() * 8;
    d.stroke({{40, 330}, {236 + row, 60}}, {5}, tan).depth(2);
    d.part();
    for (const double leg : {132.0, 170.0}) d.stroke({{leg, 240}, {leg, 340}}, {19, 15}, ink).flat();
    d.part();
    const Shape& shirt = d.stroke({{150, 150}, {150, 236}}, {44, 40}, cream).depth(8);
    // The stripes run from 90 to 210, wider than the body, and rely on being tied to the shirt.
    for (double y = 112; y < 280; y += 22) d.line_to({90, y}, {210, y}, 5, sea).detail().on(shirt);
    d.part();
    d.stroke(curve({{120, 140}, {104, 190}, {140 + row, 186}}), {15, 13, 11}, cream).depth(4);
    d.stroke(curve({{182, 140}, {222, 150}, {196 + row, 122}}), {15, 13, 11}, cream).depth(4);
    d.part();
    d.circle({146, 78}, 42, skin).depth(8);
    paint_eyes(d, {134, 72}, 15, 10, {-0.8, 0.8});
    d.stroke(curve({{112, 98}, {128, 92}, {146, 100}}), {5}, bark).detail();
    d.part();
    d.stroke({{92, 46}, {202, 46}}, {7}, lemon).depth(3);
    d.box(112, 14, 184, 46, lemon, 6).depth(5);
    d.box(112, 34, 184, 45, red).detail();
}

void tide(Drawing& d, const Moment&) { paint_speech(d, "LOW TIDE.", {8, 8}, 30, {236, 118}); }

// The rows without a size belong to the pictures that are drawn through a frame.
const Table<Motif> pictures{{"cherub_fountain", fountain},
                            {"cherub_grate", grate, 224, 16},
                            {"cherub_jet", jet},
                            {"lowtide_gondola", gondola},
                            {"lowtide_rower", gondolier, 260, 340},
                            {"lowtide_speech", tide, 320, 128}};

}  // namespace

}  // namespace art
