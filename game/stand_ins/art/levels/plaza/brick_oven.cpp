/*
 * Draws a brick oven in separate pictures: its front, the wall inside, the flames, the damper, the
 * baker, his peel and the firewood. The table at the end gives their names and, except for the
 * baker, their sizes. Most of the building is measured in cells, and the baker in cells of his
 * room. One helper lays the brickwork on both the base and the roof of the front. Only the flames
 * and the baker use the Moment; the other painters give the same picture each time.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// An oven as large as a house, and the peel on which pizzas are pushed into it: one runs along the peel.
namespace art {

namespace {

constexpr Color clay = rgb(196, 92, 70), mortar = rgb(128, 48, 50), soot = rgb(48, 26, 40),
                timber = rgb(206, 146, 88);

// Lays joints over a plain rectangle and leaves it to the given shape to bound them. The last row
// can pass the bottom: from 18.2 to 29 it starts at 28.7 and its joints reach 30.2. The reference
// is used while more lines are added to the Drawing, so it has to stay valid through that.
void bricks(Drawing& d, const Shape& on, double top, double bottom, double wide) {
    int row = 0;
    for (double y = top; y < bottom; y += 1.5, ++row) {
        d.line_to(at(0, y), at(wide, y), 2, mortar).detail().on(on);
        // Odd rows start half a brick earlier, so that a joint stands over the middle of the brick
        // below.
        for (double x = row % 2 ? 1.5 : 3; x < wide; x += 3)
            d.line_to(at(x, y), at(x, y + 1.5), 2, mortar).detail().on(on);
    }
}

void dome(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& base =
        d.polygon({at(0, 17), at(52, 17), at(52, 29), at(0, 29)}, shaded(clay, 0.15)).depth(14);
    bricks(d, base, 18.2, 29, 52);
    d.box(0, 17 * cell, 52 * cell, 18.2 * cell, smoke, 3).depth(6).on(base);  // the hearth
    for (const double x : {10.0, 26.0, 42.0}) {                               // wood is kept below it
        d.part();
        d.box((x - 4) * cell, 21 * cell, (x + 4) * cell, 27.5 * cell, soot, 40).flat();
        // The remainder gives the column and the whole division the row, three by three. Log 5 is
        // in column 2 of row 1, at x + 2.5 and y = 24.5. The division must stay between integers,
        // or the rows would become a slope.
        for (int i = 0; i < 9; ++i)
            d.circle(at(x - 2.5 + i % 3 * 2.5, 22.7 + i / 3 * 1.8), 27, timber).depth(5);
    }
    d.part();
    // One outline goes along the top and comes back along the stepped underside, so the mouth of
    // the oven stays open without a second shape. The left side ends at 11 and the right at 13,
    // with the hearth at 17 below both.
    const Shape& roof =
        d.polygon({at(0, 11), at(6, 5), at(16, 0), at(36, 0), at(46, 5), at(52, 11), at(52, 13), at(46, 13),
                   at(46, 8), at(38, 8), at(38, 5), at(14, 5), at(14, 8), at(6, 8), at(6, 11)},
                  clay)
            .depth(12);
    // The joints are asked for across the whole width, mouth included; being laid on the roof
    // keeps them out of the opening.
    bricks(d, roof, 0.6, 13, 52);
    // Follows the six outer points of the roof, with one width for each. If the outline changes,
    // these points must change too.
    d.stroke({at(0, 11), at(6, 5), at(16, 0), at(36, 0), at(46, 5), at(52, 11)}, {14, 14, 14, 14, 14, 14},
             lit(clay))
        .flat()
        .on(roof);
}

void inside(Drawing& d, const Moment&) {
    const Shape& wall =
        d.polygon({at(0.4, 13), at(0.4, 8), at(7, 1), at(45, 1), at(51.6, 8), at(51.6, 13)}, soot)
            .fade(brick)
            .flat();
    // A brick is 3.6 wide in a step of 4, which leaves the joint, and rows alternate by half a
    // step. The share of brick colour rises from 0.25 in the top row to 0.81 in the ninth, so the
    // wall glows from below.
    for (int row = 0; row < 9; ++row)
        for (double x = row % 2 ? 1 : 3; x < 52; x += 4)
            d.box(x * cell, (row * 1.5 + 0.2) * cell, (x + 3.6) * cell, (row * 1.5 + 1.3) * cell,
                  mix(soot, brick, 0.25 + row * 0.07), 5)
                .detail()
                .on(wall);
}

// An iron plate that hangs into the oven
void damper(Drawing& d, const Moment&) {
    for (const double x : {1.0, 5.0})
        for (double y = 0.2; y < 6; y += 0.7) d.ellipse(at(x, y), 6, 11, smoke);
    d.part();
    const Shape& plate = d.box(0, 6 * cell, 6 * cell, 11 * cell, slate, 4).depth(12);
    for (double y = 6.8; y < 10; y += 1.3)
        d.box(0.8 * cell, y * cell, 5.2 * cell, (y + 0.6) * cell, soot, 8).detail().on(plate);
    for (int i = 0; i < 4; ++i) d.circle(at(i % 2 ? 5.6 : 0.4, i / 2 ? 10.6 : 6.4), 5, smoke).detail();
}

void flames(Drawing& d, const Moment& m) {
    // One row of six flames standing on y = 156. The wave changes the height between half and all
    // of what is asked for, so 140 gives 70 to 140. The scatter gives each flame its own phase,
    // and the salt keeps the two rows from moving together.
    const auto fire = [&](double high, double wide, Color color, int salt) {
        for (int i = 0; i < 6; ++i) {
            const double x = 40 + i * 60.0, top = high * (0.75 + 0.25 * m.wave(1, scatter(i, salt)));
            d.blob({{x - wide, 156},
                    {x - wide * 0.8, 156 - top * 0.4},
                    {x + m.wave(1, i * 0.3) * 8, 156 - top},
                    {x + wide * 0.8, 156 - top * 0.4},
                    {x + wide, 156}},
                   color)
                .flat();
        }
    };
    // These flames are 80 wide and 60 apart, so they merge into one sheet. The inner ones, 52
    // wide, stay separate tongues and must come second to be seen.
    fire(140, 40, orange, 1);
    d.part();
    fire(84, 26, lemon, 2);
}

// The handle, then the blade with a pizza on it
void peel(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& wood =
        d.polygon({at(0, 12), at(24, 0), at(40, 0), at(40, 2), at(24, 2), at(4, 12)}, timber).depth(12);
    d.line_to(at(1, 12.2), at(24, 0.9), 3, shaded(timber)).detail().on(wood);
    d.line_to(at(24, 1.1), at(40, 1.1), 3, shaded(timber)).detail().on(wood);
    // Its corner at 22,0 lies above the handle, whose edge is at y = 1 there. Laying the steel on
    // the wood trims it to the slope.
    d.polygon({at(22, 0), at(25, 0), at(25, 2), at(21, 3)}, steel).flat().on(wood);
    for (const double x : {22.6, 24.2}) d.circle(at(x, 1), 7, slate).detail().on(wood);
    // The pizza is set into the top of the blade and not on it, so the edge one runs along stays
    // straight.
    d.box(26 * cell, 0, 39.4 * cell, 0.55 * cell, honey, 6).flat().on(wood);
    for (double x = 27.2; x < 39; x += 2.6) d.ellipse(at(x, 0.25), 24, 7, red).detail().on(wood);
}

void firewood(Drawing& d, const Moment&) {
    for (int i = 0; i < 9; ++i) {
        d.part();
        // Three rows of three, 42 by 31 each, fill the picture of 128 by 96 almost to its edges.
        // With three to a row, the alternating shades come out as a chequerboard.
        const Point middle{22.0 + i % 3 * 42, 17.0 + i / 3 * 31};
        d.box(middle.x - 21, middle.y - 16, middle.x + 21, middle.y + 15, i % 2 ? timber : lit(timber, 0.2),
              12)
            .depth(6);
        d.circle(middle, 7, shaded(timber, 0.25)).detail();
    }
}

// He bends over his peel, and knows when a pillar is done.
void baker(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{34, 11};
    constexpr Color linen = rgb(246, 238, 226), cheeks = rgb(232, 160, 116);
    // Added to the points of the head, the hat and the tip of the speech, but not to the body, so
    // he nods from the neck. A new feature of the face needs it as well.
    const Point nod{0, m.wave() * 4};
    for (const double leg : {43.0, 49.0}) {
        d.part();
        d.stroke(in({{leg + 1, 29}, {leg, 36.4}}), {34, 25}, slate).depth(8);
        d.stroke(in({{leg - 0.6, 37.2}, {leg + 2.6, 37.2}}), {14}, ink).flat();
    }
    d.part();
    d.blob(in({{39, 31}, {39.4, 23}, {47, 17.4}, {59, 16.6}, {67, 20}, {64, 26}, {54, 30}, {50, 33}}), linen)
        .depth(20);
    d.stroke(curve(in({{40, 27.6}, {46, 28.6}, {53, 29}})), {6}, red).detail();  // what holds his apron
    for (const double side : {-1.0, 1.0})
        d.stroke(curve(in({{40.4, 27.6}, {37.8, 27 + side * 1.8}, {36.4, 28 + side * 2.4}})), {7, 9, 4}, red)
            .flat();
    d.part();
    d.stroke(curve({in(62, 21), in(60, 27), in(64, 31.6)}), {30, 25, 19}, linen).depth(9);
    d.part();
    d.circle(in(64.6, 32), 23, cheeks).depth(6);
    const Point head = in(71, 19.6) + nod;
    d.part();
    d.blob({head + Point{-60, -6}, head + Point{-34, -56}, head + Point{30, -54}, head + Point{56, -8},
            head + Point{44, 44}, head + Point{-10, 62}, head + Point{-50, 40}},
           cheeks)
        .depth(12);
    d.circle(head + Point{-36, 6}, 15, shaded(cheeks, 0.12)).detail();
    d.part();
    d.ellipse(head + Point{62, 6}, 24, 17, rose).depth(5);
    d.part();
    d.circle(head + Point{26, -14}, 18, cream).flat();
    d.circle(head + Point{33, -10}, 8, ink).detail();
    d.line_to(head + Point{8, -38}, head + Point{42, -34}, 5, bark).detail();
    // The mouth opens on the upper half of the wave only. Without the maximum its height would go
    // below zero on the lower half.
    d.ellipse(head + Point{34, 34}, 13, 5 + std::max(0.0, m.wave()) * 6, brick).detail();
    d.part();  // a hat that has been in the oven before
    d.blob({head + Point{-62, -38}, head + Point{-92, -82}, head + Point{-50, -124}, head + Point{10, -122},
            head + Point{52, -92}, head + Point{34, -46}},
           linen)
        .depth(12);
    d.polygon({head + Point{-60, -56}, head + Point{40, -62}, head + Point{42, -38}, head + Point{-58, -30}},
              lit(linen), 4)
        .depth(5);
    d.circle(head + Point{-70, -92}, 13, soot).detail();
    paint_speech(d, "NOT DONE YET.", in(77.6, 17.4), 24, head + Point{58, 34});
}

// The two numbers are width and height, and they have to fit the cells used above: the front is 52
// by 29 cells, which makes 1664 by 928 at 32 to a cell.
const Table<Motif> pictures{
    {"brickoven_dome", dome, 1664, 928},
    {"brickoven_inside", inside, 1664, 416},
    {"brickoven_flames", flames, 384, 160},
    {"brickoven_damper", damper, 192, 352},
    {"brickoven_baker", baker},
    {"brickoven_peel", peel, 1280, 448},
    {"brickoven_firewood", firewood, 128, 96},
};

}  // namespace

}  // namespace art
