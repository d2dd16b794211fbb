/*
 * Draws a leaning tower with its surroundings: a cathedral, a man who props the tower up or
 * shrugs, a camera, a pigeon and a flash. The large pictures are laid out in room coordinates, so
 * that hands meet the tower's wall although they are drawn separately. storeys puts the same
 * slanted pattern on each part of the tower, and trunk and face build the man for both of his
 * poses. storeys changes the drawing's placement and has to put it back, since everything after it
 * counts on the upright one.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A tower that leans, a tourist who holds it up for a photo, and a photographer who wants one more
namespace art {

namespace {

using half::InRoom;

constexpr Color marble = rgb(240, 234, 222), within = rgb(92, 80, 128), wood = rgb(150, 84, 58),
                brass = rgb(236, 184, 84), cloth = rgb(58, 44, 78), burnt = rgb(244, 158, 124),
                feathers = rgb(128, 138, 168);

// Rings and arches, square to a tower that leans by half a right angle
void storeys(Drawing& d, const Shape& on, Color ring, Color arch) {
    // Kept to be restored at the end. Otherwise the next outline in tower would be turned by 45
    // degrees as well.
    const Placement upright = d.place;
    d.place = upright.at({340, 640}).turned(45);
    for (int storey = 0; storey < 11; ++storey) {
        // In the turned placement the tower stands straight, so a storey is just 104 further up,
        // from 0 to -1040.
        const double foot = -storey * 104.0;
        for (int i = -4; i < 4; ++i) {
            // Eight arches, drawn at left + 17, which runs from -175 to 175 in steps of 50, even
            // on both sides of the axis.
            const double left = i * 50 + 8;
            d.stroke({{left + 17, foot - 24}, {left + 17, foot - 62}}, {17}, arch).detail().on(on);
        }
        // The rings are longer than the tower is wide, and being on the shape cuts them to it. The
        // thin one at foot - 92 lies 12 below the next storey's.
        d.line_to({-260, foot}, {260, foot}, 6, ring).detail().on(on);
        d.line_to({-260, foot - 92}, {260, foot - 92}, 3, ring).detail().on(on);
    }
    d.place = upright;
}

void tower(Drawing& d, const Moment&) {
    constexpr InRoom in{34, 30};
    // The dark inside comes first, and the two walls are laid over it. What they leave open
    // between them stays visible as the stairs.
    const Shape& stairs =
        d.polygon(
             in({{51, 70}, {62, 58}, {68, 53}, {88, 32}, {103, 32}, {103, 36}, {90, 49}, {78, 49}, {51, 76}}),
             within)
            .flat();
    storeys(d, stairs, shaded(within, 0.25), shaded(within, 0.4));
    d.part();
    const Shape& upper = d.polygon(in({{34, 70},
                                       {48, 56},
                                       {50, 56},
                                       {50, 51},
                                       {68, 51},
                                       {88, 31},
                                       {100, 31},
                                       {100, 34},
                                       {94, 34},
                                       {94, 38},
                                       {90, 42},
                                       {86, 42},
                                       {86, 47},
                                       {82, 47},
                                       {82, 42},
                                       {81, 42},
                                       {68, 55},
                                       {65.6, 55},
                                       {51, 70}}),
                                   marble)
                             .depth(9);
    storeys(d, upper, shaded(marble, 0.14), shaded(marble, 0.3));
    d.part();
    const Shape& lower = d.polygon(in({{103, 35},
                                       {90, 48},
                                       {78, 48},
                                       {56, 70},
                                       {50, 76},
                                       {54, 76},
                                       {61, 70},
                                       {78, 53},
                                       {90, 53},
                                       {103, 40}}),
                                   marble)
                             .depth(8);
    storeys(d, lower, shaded(marble, 0.14), shaded(marble, 0.3));
}

// Behind it all, on the same lawn
void cathedral(Drawing& d, const Moment&) {
    constexpr InRoom in{58, 34};
    std::vector<Point> dome;
    // Half an ellipse in 17 points, from 89, 53 over the top at 106, 37 to 123, 53. The ribs below
    // start at that same top, and the wall, which begins at 52, covers the dome's lower edge.
    for (int i = 0; i <= 16; ++i)
        dome.push_back(in(106 - std::cos(i * pi / 16) * 17, 53 - std::sin(i * pi / 16) * 16));
    const Shape& roof = d.polygon(dome, brick, 2).depth(20);
    for (int rib = -3; rib <= 3; ++rib)
        d.stroke(curve({in(106, 37), in(106 + rib * 4.4, 43), in(106 + rib * 5.4, 53)}), {3}, rust)
            .detail()
            .on(roof);
    d.part();
    in.box(d, 103.6, 34.4, 108.4, 38, marble, 6).depth(5);
    d.part();
    in.box(d, 58, 52, 146, 70, marble, 2).depth(14);
    // 21 bays, 4.2 apart, from 60.4 to 144.4, so the wall from 58 to 146 has room at both ends.
    // Each has a short arch above and a tall one that reaches the ground.
    for (int i = 0; i < 21; ++i) {
        const double x = 60.4 + i * 4.2;
        d.stroke({in(x, 57), in(x, 59.6)}, {18}, shaded(marble, 0.25)).detail();
        d.stroke({in(x, 64), in(x, 70)}, {22}, shaded(marble, 0.35)).detail();
    }
    for (const double y : {54.0, 61.4}) d.line_to(in(58, y), in(146, y), 5, shaded(marble, 0.15)).detail();
}

// Everything is placed relative to at, in the drawing's own measure and not in room units, so the
// caller can shift the whole head with one point. mouth is how far it opens: 6 while he strains,
// 15 while he shrugs.
void face(Drawing& d, Point at, Point look, double mouth) {
    d.part();
    d.blob({at + Point{-62, 4}, at + Point{-40, -58}, at + Point{40, -58}, at + Point{62, 4},
            at + Point{36, 66}, at + Point{-36, 66}},
           burnt)
        .depth(12);
    paint_eyes(d, at + Point{0, -8}, 26, 19, look);
    d.ellipse(at + Point{0, 42}, 18, mouth, brick).detail();
    d.part();
    d.ellipse(at + Point{0, 18}, 15, 12, rose).depth(4);
    d.part();  // a straw hat
    d.box(at.x - 52, at.y - 96, at.x + 52, at.y - 46, lemon, 8).depth(8);
    d.box(at.x - 52, at.y - 62, at.x + 52, at.y - 48, red).detail();
    d.stroke({at + Point{-92, -44}, at + Point{92, -44}}, {8}, lemon).depth(3);
}

// Legs, shoes and trousers hang on hips alone, and the shirt is stretched between neck and hips. A
// neck that moves therefore bends the shirt while the feet stay where they are. The order is from
// the inside out: legs, trousers, shirt.
void trunk(Drawing& d, Point neck, Point hips) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke({hips + Point{side * 34, 40}, hips + Point{side * 44, 190}}, {22, 17}, burnt).depth(7);
        d.stroke({hips + Point{side * 44, 160}, hips + Point{side * 44, 190}}, {19}, cream).detail();
        d.stroke({hips + Point{side * 34, 204}, hips + Point{side * 66, 204}}, {16}, cocoa).depth(5);
    }
    d.part();
    d.stroke({hips + Point{-26, 40}, hips + Point{-34, 88}}, {40}, honey).depth(8);
    d.stroke({hips + Point{26, 40}, hips + Point{34, 88}}, {40}, honey).depth(8);
    d.part();
    const Shape& shirt = d.stroke({neck, blend(neck, hips, 0.5), hips}, {66, 84, 78}, teal).depth(16);
    // Flowers are strewn between neck and hips and up to 75 to either side, which is wider than
    // the shirt, so on(shirt) cuts off the rest. Five petals, 72 degrees apart, make a full ring.
    // They move with the neck, as their places are taken from it.
    for (int i = 0; i < 16; ++i) {
        const Point at = blend(neck, hips, scatter(i)) + Point{(scatter(i, 1) - 0.5) * 150, 0};
        for (int leaf = 0; leaf < 5; ++leaf)
            d.circle(at + towards(leaf * 72) * 9, 6, i % 2 ? rose : lemon).detail().on(shirt);
    }
}

void holder(Drawing& d, const Moment& m) {
    constexpr InRoom in{76, 22};
    // The tremble goes into neck and face but not into hips or palms, so he shakes while his feet
    // and hands stay put.
    const Point tremble{m.wave(2) * 3, 0}, neck = in(108.5, 46) + tremble;
    trunk(d, neck, in(113, 57));
    face(d, in(112, 38.4) + tremble, {-0.4, -1}, 6);
    // Drops fall by 40 during a beat and start again with the next one. The middle one begins 2
    // units lower, at 37 instead of 35.
    for (int drop = 0; drop < 3; ++drop)
        d.circle(in(117 + drop * 1.4, 35 + drop % 2 * 2) + Point{0, m.beat * 40}, 6, ice).flat();
    // The palms have to touch the tower's underside. At x = 99.4 its edge from 103, 40 to 90, 53
    // is at y = 43.6, just above this palm at 45; the other is below the level edge at 53. Change
    // these along with the lower wall in tower.
    for (const Point palm : {in(99.4, 45), in(87, 54.6)}) {
        d.part();
        // The elbow is halfway between neck and palm, lowered by 34, so the arm sags under the
        // load. The sleeve is drawn over its beginning and the hand over its end.
        d.stroke(curve({neck + Point{-20, 10}, blend(neck, palm, 0.5) + Point{0, 34}, palm}), {27, 24, 20},
                 burnt)
            .depth(8);
        d.stroke({neck + Point{-20, 10}, neck + Point{-62, 30}}, {36, 34}, teal).depth(8);
        d.part();
        d.circle(palm, 27, burnt).depth(7);
    }
    paint_speech(d, "GOT IT NOW?", in(103, 23), 26, in(111.4, 31));
}

// Home leads over his arms.
void shrug(Drawing& d, const Moment&) {
    constexpr InRoom in{76, 16};
    trunk(d, in(112.5, 42), in(112.5, 57));
    d.part();
    // One level stroke makes both arms, with the neck's 112.5 in the middle between 104 and 121.
    // The sleeves lie over it, and the head comes last.
    d.stroke({in(104, 36.2), in(121, 36.2)}, {19}, burnt).depth(6);
    d.stroke({in(107, 36.4), in(118, 36.4)}, {23}, teal).depth(6);
    for (const double hand : {103.4, 121.6}) {
        d.part();
        d.circle(in(hand, 36.2), 20, burnt).depth(5);
    }
    face(d, in(112.5, 31), {-1, 0.2}, 15);
    paint_speech(d, "IT STANDS BY ITSELF!", in(78, 26), 24, in(108, 32));
}

void camera(Drawing& d, const Moment&) {
    constexpr InRoom in{118, 14};
    for (const double foot : {125.0, 141.0, 156.0}) {
        d.part();
        d.line_to(in(141, 41), in(foot, 69.6), 13, wood).depth(5);
    }
    for (const double leg : {163.0, 168.0}) {  // whoever looks through it
        d.part();
        d.stroke({in(leg, 42), in(leg, 66)}, {36, 28}, slate).depth(9);
        d.stroke({in(leg - 2.6, 68.8), in(leg + 0.6, 68.8)}, {18}, ink).depth(5);
    }

    d.part();
    // Kept as a shape, so that the image inside can be held within it. The wooden base starts at
    // 35 and later covers the last bit of it.
    const Shape& dark = in.box(d, 131, 26, 169, 36, night, 0).flat();
    d.part();  // what it sees, and sees upside down
    d.polygon(in({{143, 27}, {147, 27}, {142, 34.6}, {138, 34.6}}), marble)
        .see_through(0.5)
        .detail()
        .on(dark);
    // Upside down like the tower beside him: his head is at 32 and his body goes up from there to
    // 28.
    d.circle(in(149.4, 32), 12, burnt).see_through(0.6).detail().on(dark);
    d.stroke({in(149.4, 31), in(149.4, 28)}, {11}, teal).see_through(0.6).detail().on(dark);
    d.part();
    in.box(d, 122, 35, 173, 41, wood, 4).depth(12);
    for (double x = 125; x < 172; x += 6) d.circle(in(x, 38), 9, brass).depth(3);
    d.line_to(in(122, 35.3), in(173, 35.3), 4, brass).detail();
    d.part();
    in.box(d, 122, 33, 124, 35.4, brass, 5).depth(4);
    d.part();
    in.box(d, 134, 17, 152, 20, shaded(brick, 0.4), 0).flat();  // bellows, which are as high between folds
    // Each round adds a peak at 17 and a notch at 18.6, from 135.5 and 137 up to 150.5 and 152.
    // The darker box behind shows through the notches, and the creases drawn afterwards start in
    // them, so all three loops share the step of 3.
    std::vector<Point> folds{{134, 27}, {134, 18}};
    for (int i = 0; i < 6; ++i) folds.insert(folds.end(), {{135.5 + i * 3, 17}, {137.0 + i * 3, 18.6}});
    folds.insert(folds.end(), {{152, 17}, {152, 27}});
    d.polygon(in(folds), brick).depth(8);
    for (int i = 0; i < 6; ++i)
        d.line_to(in(137 + i * 3, 18.6), in(137 + i * 3, 27), 3, shaded(brick)).detail();
    d.part();
    footing(d, in({{152, 17}, {169, 17}, {169, 30}, {159, 30}, {159, 34}, {154, 34}, {154, 30}, {152, 30}}),
            wood, 2)
        .depth(10);
    d.part();
    in.box(d, 130, 17, 134, 27, wood, 4).depth(7);
    // Two rims with the same ends. The outer bulges 3.6 to the left, the inner 2.88, with a stroke
    // of 6.4 instead of 8. Comparing with 1 is exact here, as the value is written out in the
    // list.
    for (const double rim : {1.0, 0.8})  // its lens
        d.stroke(curve({in(130, 26.6), in(130 - 3 * rim, 28), in(130 - 3.6 * rim, 31), in(130 - 3 * rim, 34),
                        in(130, 35)}),
                 {8 * rim}, rim == 1 ? brass : shaded(brass))
            .flat();
    d.part();
    d.blob(in({{158, 17.4},
               {163, 14.8},
               {170, 16},
               {173.4, 22},
               {172.6, 29.6},
               {168.6, 30.6},
               {164, 26},
               {160, 25}}),
           cloth)
        .depth(14);
    paint_speech(d, "ONE MORE!", in(174, 24), 26, in(171.6, 28.4));
}

void pigeon(Drawing& d, const Moment& m) {
    // He nods to the left during one half of the wave and holds still in the other. Neck, head,
    // beak and eye all subtract the same nod, so they stay together while body and legs don't
    // move.
    const double nod = std::max(0.0, m.wave()) * 10;
    for (const double leg : {74.0, 116.0})
        d.stroke({{leg, 210}, {leg, 250}, {leg - 14, 252}}, {6, 6, 5}, orange).flat();
    d.part();
    d.blob({{20, 130}, {60, 56}, {140, 76}, {188, 176}, {150, 218}, {60, 222}}, feathers).depth(14);
    d.blob({{96, 128}, {150, 130}, {188, 196}, {120, 190}}, lit(feathers, 0.35)).flat();
    for (const double bar : {0.0, 18.0})
        d.line_to({124 + bar, 146 + bar}, {110 + bar, 182}, 5, night).detail();
    d.part();
    d.ellipse({60 - nod, 92}, 34, 26, teal).flat();
    d.part();
    d.circle({56 - nod, 52}, 36, feathers).depth(8);
    d.part();
    d.polygon({{28 - nod, 46}, {28 - nod, 66}, {2 - nod, 62}}, smoke, 3).flat();
    d.circle({50 - nod, 44}, 12, orange).flat();
    d.circle({49 - nod, 44}, 5, ink).detail();
}

void flash(Drawing& d, const Moment& m) {
    std::vector<Point> star;
    // Sixteen points, 22.5 degrees apart, in turn far out and at 13, make eight rays. They reach
    // from 24 to 30 as the wave goes from -1 to 1, and with the centre at y = 30 the longest just
    // touches the upper edge.
    for (int i = 0; i < 16; ++i)
        star.push_back(Point{32, 30} + towards(i * 22.5) * (i % 2 ? 13 : 27 + 3 * m.wave(2)));
    d.line_to({32, 34}, {32, 62}, 4, slate);
    d.part();
    d.polygon(star, lemon, 1).flat();
    d.circle({32, 30}, 9, cream).detail();
    d.box(12, 42, 52, 48, steel, 2).depth(2);
}

const Table<Motif> pictures{
    {"leaning_tower", tower},         {"leaning_holder", holder},       {"leaning_shrug", shrug},
    {"leaning_camera", camera},       {"leaning_cathedral", cathedral}, {"leaning_pigeon", pigeon, 192, 256},
    {"leaning_flash", flash, 64, 64},
};

}  // namespace

}  // namespace art
