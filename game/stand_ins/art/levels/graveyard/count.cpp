/*
 * Paints the pictures of a count in his coffin, one function for each sprite name in the table at
 * the end. The largest, himself, sets the outline and calls the part painters in a fixed order,
 * because later shapes cover earlier ones. Those painters share one converter from room
 * coordinates, so points of different parts can be compared; velvet has its own converter for the
 * same kind of numbers. At the end himself hands grow_mould the upper edges a second time, written
 * out by hand, so an edge moved in a part painter has to be moved there too.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// The first one who was buried here: a count, who sleeps on his back. One runs across him, and home through
// his mouth.
namespace art {

namespace {

using half::InRoom;

constexpr Color pale = rgb(186, 208, 190), wood = mix(cocoa, night, 0.35);
// satin is both the lining in velvet and the middle of the tyre in wreath, and the two must match
// for the tyre to look hollow.
constexpr Color satin = mix(brick, night, 0.55), tailcoat = mix(ink, night, 0.4), shirt = rgb(232, 232, 222);
// All parts of himself go through this one converter; a part with another origin would shift
// against the rest.
constexpr InRoom in{14, 22};

// Draws the seams between planks, so count planks get count - 1 lines. From 35 to 42 with 5 planks
// they lie at 36.4, 37.8, 39.2 and 40.6. A count of 1 or less draws nothing, and so never reaches
// the division.
void planks(Drawing& d, const Shape& board, Point from, Point to, int count) {
    for (int i = 1; i < count; ++i) {
        const double y = from.y + (to.y - from.y) * i / count;
        d.line_to(in(from.x, y), in(to.x, y + 0.1), 1.6, shaded(wood, 0.5)).detail().on(board);
    }
}

void lid(Drawing& d) {
    d.part();
    const Shape& board = d.polygon(in({{15, 42}, {29, 35}, {32, 35}, {32, 42}}), wood).depth(14);
    planks(d, board, {14, 35}, {33, 42}, 5);
    in.box(d, 25, 38, 30, 42, shaded(wood, 0.6), 0).detail();  // somebody keeps his lunch in it
    d.part();
    // The cross is laid out flat in its own small coordinates and turned as a whole. The old
    // placement has to come back afterwards, or headboard and everything after it would be turned
    // as well.
    const Placement before = d.place;
    // The lid climbs 7 over a length of 14, which is a slope of about 26.6 degrees, so this turn
    // lays the cross along its edge.
    d.place = before.at(in(17.2, 41.2)).turned(-26.5);
    d.line_to({44, 16}, {118, 16}, 6, honey).flat();
    d.line_to({92, 4}, {92, 28}, 6, honey).flat();
    d.place = before;
}

void headboard(Drawing& d) {
    d.part();
    const Shape& board = d.polygon(in({{38, 42}, {40, 41}, {40, 30}, {43, 30}, {43, 42}}), wood).depth(12);
    planks(d, board, {40, 30}, {43, 42}, 6);
    d.part();  // a pillow, as far as his crown
    d.polygon(in({{43, 31}, {44, 32}, {51, 33}, {51, 42}, {43, 42}}), mix(cream, rose, 0.25), 6).depth(14);
    for (const double y : {33.0, 35.0, 37.0, 39.0})
        d.stroke(curve({in(43.4, y), in(45, y + 0.6), in(47, y + 0.2)}), {2}, mix(rose, tan, 0.5)).detail();
}

void head(Drawing& d) {
    d.part();  // combed with great care
    d.polygon(in({{46, 35}, {47.6, 32}, {52.4, 32}, {51, 35}, {53.4, 37}, {52, 42}, {46, 42}}), ink, 10)
        .depth(10);
    d.part();
    // The right side ends at 61 and the jaw below starts at 70. The gap between them is his open
    // mouth, so neither may grow into it.
    const Shape& face = d.polygon(in({{51.4, 32},
                                      {53, 32},
                                      {57, 28},
                                      {60, 28},
                                      {60.6, 29},
                                      {59.4, 31.4},
                                      {61, 32},
                                      {61, 42},
                                      {51.4, 42},
                                      {52.4, 37},
                                      {50.6, 35}}),
                                  pale, 6)
                            .depth(18);
    d.ellipse(in(58.6, 37), 26, 32, mix(rose, pale, 0.55)).detail().on(face);
    d.stroke(curve({in(53, 40), in(54.4, 38.4), in(55.6, 39.4), in(54.8, 41)}), {5}, shaded(pale, 0.3))
        .detail();
    d.stroke(curve({in(53.2, 32.8), in(54.2, 31.8), in(55.6, 30.6)}), {7, 8, 5}, ink).detail();  // a brow
    d.ellipse(in(59, 29.6), 7, 4, shaded(pale, 0.5)).detail();
    // The teeth start at 60.6, a little inside the face that ends at 61, so no seam shows at the
    // gum. The first one runs from 33.2 to 34.3 and has its point at 63.4.
    for (const double y : {33.2, 35.6}) {  // what he is known for
        d.part();
        d.polygon(in({{60.6, y}, {60.6, y + 1.1}, {63.4, y + 0.5}}), cream, 3).depth(4);
    }
    d.part();
    d.polygon(in({{70, 31}, {76, 31}, {76, 34}, {78.4, 34.4}, {78.4, 38}, {70, 38}}), pale, 5).depth(16);
    // Three lower teeth, 1.6 apart and 1.3 high, which leaves 0.3 between them. They reach from 69
    // to 70.6 and so overlap the jaw by 0.6.
    for (const double y : {33.0, 34.6, 36.2}) {
        d.part();
        in.box(d, 69, y, 70.6, y + 1.3, cream, 5).depth(3);
    }
}

void body(Drawing& d) {
    const std::vector<Point> belly{{83, 32}, {101, 32}, {107, 29}, {113, 29}, {125, 35}};
    d.part();
    // The trousers come before the shirt front, which then covers their left end up to 115.
    const Shape& trousers =
        d.polygon(in({{112, 29.5}, {113, 29}, {125, 35}, {129, 35}, {131, 34}, {132, 38}, {110, 38}}),
                  tailcoat)
            .flat();
    // Eight stripes, from 114 to 130.8. They start at 29 even where the cloth only begins at 35,
    // so they count on being tied to the trousers.
    for (double x = 114; x < 131; x += 2.4)
        d.line_to(in(x, 29), in(x + 1, 38), 1.6, slate).detail().on(trousers);
    d.part();
    const Shape& front =
        d.polygon(in({{76, 34.6}, {83, 32}, {101, 32}, {107, 29}, {113, 29}, {115, 30}, {114, 38}, {76, 38}}),
                  shirt)
            .depth(20);
    d.polygon(in({{99, 32}, {101, 32}, {107, 29}, {113, 29}, {115, 30}, {114, 38}, {96, 38}}), brick)
        .detail()
        .on(front);
    for (const Point button : {Point{102, 33}, Point{106, 31}, Point{110, 30.6}})
        d.circle(in(button.x, button.y), 8, honey).flat();
    for (const double x : {88.0, 92.0, 96.0}) d.circle(in(x, 33.4), 5, ink).detail();
    d.part();  // he has gone to bed with his watch
    std::vector<Point> chain;
    // Half a sine wave lets the chain hang: both ends are at 31.8 and the middle sinks to about
    // 33.4. The 13 is the index of the last point, and it is written 13.0 because whole numbers
    // would divide to 0 for all points but the last.
    for (int i = 0; i < 14; ++i) chain.push_back(in(106 + i * 0.7, 31.8 + 1.6 * std::sin(i / 13.0 * pi)));
    d.stroke(chain, std::vector<double>(chain.size(), 2.4), honey).detail();
    d.part();
    d.polygon(in({{78, 34}, {83, 29}, {83, 34.6}, {88, 36.6}, {84, 38}, {77, 38}}), tailcoat, 3).depth(8);
    d.polygon(in({{79.6, 34.4}, {82.5, 31.2}, {82.5, 35}}), red, 3).detail();
    d.part();
    // Both wings of the bow tie share the tip at 85.6 and reach 2.2 to either side, to 83.4 and
    // 87.8.
    for (const double side : {-1.0, 1.0})
        d.polygon(in({{85.6, 33.6}, {85.6 + side * 2.2, 32.4}, {85.6 + side * 2.2, 35}}), red, 4).depth(5);
    d.part();  // his other heels, to put on in the evening
    in.box(d, 132, 40, 135, 42, ink, 6).depth(6);
    in.box(d, 131.6, 39.9, 135.4, 40.4, brick, 2).flat();
}

void shoes(Drawing& d) {
    d.part();
    const Shape& shoe = d.polygon(in({{131, 25}, {139, 25}, {139, 38.2}, {131, 38.2}}), ink, 8).depth(12);
    d.polygon(in({{137, 25}, {139, 25}, {139, 38.2}, {137, 38.2}}), mix(tan, ink, 0.35)).detail().on(shoe);
    d.stroke(curve({in(132.4, 36), in(132, 31), in(132.8, 27)}), {5}, smoke).detail();
    for (const double y : {30.0, 31.6, 33.2}) {
        d.line_to(in(132.8, y), in(136, y + 0.7), 3, cream).detail();
        d.line_to(in(132.8, y + 0.7), in(136, y), 3, cream).detail();
    }
}

// His wreath was a tyre once. One cell is free below it.
void wreath(Drawing& d) {
    d.part();
    in.box(d, 92, 24, 95, 25, leaf, 6).depth(4);
    // The tyre ends at 31 and the shirt beneath begins at 32. Making it taller or setting it lower
    // eats into the free cell.
    const Shape& tyre = in.box(d, 94, 24, 100, 31, mix(ink, slate, 0.4), 30).depth(16);
    // Nothing is cut out: the hole is a smaller box around the same centre, 97 by 27.5.
    in.box(d, 95.7, 25.9, 98.3, 29.1, satin, 18).flat();
    // Tread marks, about 16.4 degrees apart. The tyre is 3 wide and 3.5 high from its centre, so
    // marks ending at 2.9 and 3.4 stop just short of the rim.
    for (int i = 0; i < 22; ++i) {
        const Point side = towards(i * 360.0 / 22);
        d.line_to(in(97 + side.x * 2.9, 27.5 + side.y * 3.4), in(97 + side.x * 2.3, 27.5 + side.y * 2.8), 2,
                  ink)
            .detail()
            .on(tyre);
    }
    const Point flowers[] = {{92.6, 24.2}, {94.8, 25.4}, {99.2, 25.2}, {94.8, 29.6}, {99.2, 29.8}};
    for (const Point at : flowers) {
        d.part();
        // Five petals at steps of 72 degrees close the circle. The distance 8 is added after the
        // conversion, so it is in units of the picture, not of the room.
        for (int i = 0; i < 5; ++i) d.circle(in(at.x, at.y) + towards(i * 72) * 8, 6, rose).flat();
        d.circle(in(at.x, at.y), 5, honey).detail();
    }
}

// Puts him together from the part painters and then lets mould grow on what faces up. The lists
// are kept apart wherever the outline breaks: no line joins 60 to 70, so his mouth stays open, and
// none joins the trousers at 34 to the shoes at 25.
void himself(Drawing& d, const Moment&) {
    d.outline = 4;
    lid(d);
    headboard(d);
    body(d);
    shoes(d);
    head(d);
    wreath(d);
    d.part();
    const std::vector<Point> ground[] = {
        {{15, 42}, {29, 35}, {32, 35}},
        {{40, 30}, {43, 30}, {43, 31}, {44, 32}, {53, 32}, {57, 28}, {60, 28}},
        {{70, 31}, {76, 31}},
        {{78, 34}, {83, 29}},
        {{83, 32}, {101, 32}, {107, 29}, {113, 29}, {125, 35}, {129, 35}, {131, 34}},
        {{131, 25}, {139, 25}}};
    for (const std::vector<Point>& line : ground) grow_mould(d, in(line));
}

// What he lies on
void velvet(Drawing& d, const Moment&) {
    constexpr InRoom here{40, 24};
    d.outline = 4;
    const Shape& box =
        d.polygon(here({{40.2, 42}, {40.2, 31}, {60, 30}, {110, 28.4}, {138.8, 25}, {138.8, 42}}), satin)
            .flat();
    for (int row = 0; row < 6; ++row)
        for (int i = 0; i < 34; ++i) {
            // Odd rows are moved by 1.5, half the distance of 3 between buttons, which makes the
            // diamond pattern. The grid is larger than the box, since its last button lies at
            // 141.5 and the box ends at 138.8.
            const Point button = here(41 + i * 3 + row % 2 * 1.5, 28 + row * 2.6);
            // The two lines go 24 sideways and 42 down, in the proportion of the 1.5 and 2.6
            // between neighbouring buttons, so they head for the next row.
            d.line_to(button, button + Point{24, 42}, 1.6, shaded(satin, 0.35)).detail().on(box);
            d.line_to(button, button + Point{-24, 42}, 1.6, shaded(satin, 0.35)).detail().on(box);
            d.circle(button, 4, lit(satin, 0.25)).detail().on(box);
        }
    d.stroke(here({{40, 31}, {60, 30}, {110, 28.4}, {139, 25}}), {7, 7, 7, 7}, wood).flat();
    // Dark red from 61 to 70, the same stretch that head leaves open between face and jaw: the
    // inside of his mouth.
    d.polygon(here({{61, 33}, {70, 33}, {70, 42}, {61, 42}}), mix(brick, ink, 0.45)).detail();
    d.polygon(here({{65, 34}, {69.4, 33}, {70, 42}, {64, 42}}), mix(rose, brick, 0.4), 10).detail();
}

void moon(Drawing& d, const Moment& m) {
    d.outline = 0;
    const Point middle{m.width / 2, m.height / 2};
    // The halo's radius is 16 more than the disc's, so it shows as a ring around it. It has to
    // come first, or it would veil the disc.
    d.circle(middle, m.width / 2 - 2, lemon).detail().see_through(0.25);
    const Shape& disc = d.circle(middle, m.width / 2 - 18, mix(cream, lemon, 0.4)).detail();
    // The radius follows from the place: the spot at -60 gets 12.5 and the one at 70 gets 28.75. A
    // spot at -160 or further left would have no size.
    for (const Point spot : {Point{-60, -40}, Point{50, 20}, Point{-20, 66}, Point{70, -66}})
        d.circle(middle + spot, 20 + spot.x / 8, mix(lemon, tan, 0.3)).detail().on(disc);
    for (int i = 0; i < 3; ++i) {
        // The bats stand at -80, -6 and 68 from the middle, the second one 34 lower, and shrink
        // from 1.1 to 0.7. The size scales the wings but not these distances.
        const Point bat = middle + Point{-80 + i * 74.0, -10.0 + 34 * (i % 2)};
        const double size = 1.1 - i * 0.2;
        d.polygon({bat + Point{-34, -12} * size, bat + Point{-14, -8} * size, bat + Point{-6, -14} * size,
                   bat + Point{0, -8} * size, bat + Point{6, -14} * size, bat + Point{14, -8} * size,
                   bat + Point{34, -12} * size, bat + Point{22, 6} * size, bat + Point{10, 2} * size,
                   bat + Point{0, 12} * size, bat + Point{-10, 2} * size, bat + Point{-22, 6} * size},
                  night)
            .detail();
    }
}

// He has felt every step.
void eye(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 3;
    // Frame 0 is the shut eye, a single bent line; other frames show it open. Red and black move
    // by the same amount, so the pupil stays in the middle of the iris.
    if (m.frame == 0) return paint_bend(d, middle, 19, 8, 4);
    d.ellipse(middle, 23, 19, cream).flat();
    d.circle(middle + Point{9 * m.wave(), -6}, 10, red).detail();
    d.circle(middle + Point{9 * m.wave(), -6}, 5, ink).detail();
}

// A button has come off for the escape, and more than a button.
void button(Drawing& d, const Moment& m) {
    // In frame 0 the shirt is still closed, so nothing at all is painted.
    if (m.frame == 0) return;
    const double w = m.width, h = m.height;
    d.outline = 4;
    d.box(0, 16, w, h - 2, mix(ink, brick, 0.2), 3).flat();
    for (int i = 0; i < 5; ++i)
        for (const double side : {0.0, w}) {
            // The torn edges point inwards, so the right side needs a negative depth. Teeth are 18
            // high and start every 26, which leaves gaps of 8.
            const double in_by = side == 0 ? 12 : -12, y = 22 + i * 26.0;
            d.polygon({{side, y}, {side + in_by, y + 9}, {side, y + 18}}, i % 2 ? shirt : brick, 2).flat();
        }
    for (double y = 24; y < h; y += 12) d.line_to({3, y}, {15, y}, 3, tan).flat();  // a ladder is behind it
    d.part();
    d.circle({w / 2 + 12 * m.wave(), 8}, 7, honey).depth(3);
}

void says(Drawing& d, const Moment&) {
    paint_speech(d, "I HAD JUST\nBRUSHED MY TEETH", {6, 8}, 29, {240, 172});
}

// A painter is found through its name here. They share one signature, which is why some take a
// Moment they don't use.
const Table<Motif> pictures{{"spr_count_himself", himself}, {"spr_count_velvet", velvet},
                            {"spr_count_moon", moon},       {"spr_count_eye", eye},
                            {"spr_count_button", button},   {"spr_count_says", says}};

}  // namespace

}  // namespace art
