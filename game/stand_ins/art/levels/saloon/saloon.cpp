/*
 * Paints the furniture and props of the bar, its washroom, street front, kitchen and stable, each
 * as a small picture of its own. A painter takes its coordinates from the size given in the table
 * at the end, and what moves is worked out anew from the Moment, so nothing is remembered between
 * frames. Two helpers are shared: bun() puts the same burger on signs, boards and bags, and
 * bottle() fills the shelf. Within a picture, later pieces cover earlier ones, so the order of the
 * calls is part of the drawing.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// A bar, its kitchen, its hotel and its toilets
namespace art {

namespace {

constexpr Color wine = rgb(112, 44, 84), neon = rgb(255, 96, 170), porcelain = rgb(244, 248, 240);

// Draws the burger around its own origin, about 68 wide and 49 high at size 1, by moving and
// scaling d.place. The old placement is put back at the end; without that, whatever the caller
// draws next, such as the price bars in menu_board(), would be moved and shrunk too.
void bun(Drawing& d, Point at, double size) {
    const Placement before = d.place;
    d.place = before.at(at).scaled(size);
    d.part();
    d.box(-30, 10, 30, 22, tan, 7);
    d.part();
    d.blob({{-34, 8}, {-20, 4}, {0, 9}, {20, 4}, {34, 8}, {26, 14}, {8, 11}, {-10, 15}, {-28, 12}}, leaf)
        .flat();
    d.box(-31, 0, 31, 9, bark, 4);
    d.part();
    d.polygon({{-32, 1}, {32, 1}, {18, 9}, {6, 2}}, honey, 1).flat();
    d.part();
    d.blob({{-32, 0}, {-28, -18}, {0, -27}, {28, -18}, {32, 0}}, orange).depth(6);
    // The first entry names its type, which lets the bare pairs after it be read as points as
    // well.
    for (Point seed : {Point{-14, -14}, {0, -20}, {13, -13}, {-3, -9}})
        d.ellipse(seed, 3, 1.8, cream).detail();
    d.place = before;
}

// The washroom

void throne(Drawing& d, const Moment&) {
    d.box(58, 4, 230, 92, porcelain, 16).depth(14);
    d.circle({200, 34}, 13, honey);
    d.part();
    d.blob({{20, 96}, {268, 96}, {250, 150}, {206, 176}, {212, 222}, {76, 222}, {82, 176}, {38, 150}},
           porcelain)
        .depth(20);
    d.part();
    // The water is painted over the seat and is smaller by 26 at the sides and 9 in front, which
    // leaves the ring.
    d.ellipse({144, 98}, 134, 26, honey).depth(6);
    d.ellipse({144, 98}, 108, 17, sea).flat();
    d.ellipse({126, 94}, 50, 5, sky).detail();
    d.part();
    d.polygon({{112, 64}, {112, 34}, {128, 50}, {144, 28}, {160, 50}, {176, 34}, {176, 64}}, honey, 2);
    d.circle({144, 56}, 5, red).flat();
}

void dryer(Drawing& d, const Moment&) {
    d.box(1, 1, 127, 95, steel, 8).depth(8);
    d.part();
    d.box(38, 62, 90, 95, slate, 6);
    d.part();
    d.circle({64, 34}, 19, smoke);
    d.circle({64, 34}, 11, red).flat();
    for (double x : {46.0, 64.0, 82.0})
        d.stroke(curve({{x, 70}, {x - 4, 77}, {x + 4, 84}, {x, 92}}), {2}, ice).detail();
}

void stall_door(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, teal, 3);
    d.part();
    d.polygon({{32, 10}, {46, 30}, {32, 30}, {18, 30}}, cream, 3).detail();
    d.circle({32, 42}, 10, red).flat();
}

void washbasin(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, mix(teal, ice, 0.4), 3).depth(5);  // a cupboard around it
    d.part();
    d.box(18, 30, 46, 63, porcelain, 4).depth(5);
    d.part();
    d.blob({{0, 14}, {64, 14}, {58, 34}, {32, 42}, {6, 34}}, porcelain).depth(6);
    d.part();
    d.stroke(curve({{32, 16}, {32, 2}, {46, 2}, {46, 9}}), {3}, steel);
}

void bathtub(Drawing& d, const Moment& m) {
    // The duck alone bobs. Its body reaches down to 38 + bob and the tub is painted afterwards
    // from 28 on, so its lower edge stays hidden and it seems to float.
    const double bob = m.wave() * 1.5;
    d.box(1, 1, 95, 40, ice, 10).depth(4);  // foam
    d.part();
    d.ellipse({52, 26 + bob}, 20, 12, honey);
    d.circle({36, 14 + bob}, 11, honey);
    d.polygon({{27, 12 + bob}, {14, 17 + bob}, {27, 20 + bob}}, orange, 2).flat();
    d.circle({34, 11 + bob}, 2.2, ink).detail();
    d.part();
    d.box(1, 30, 95, 62, porcelain, 9).depth(8);
    d.box(0, 28, 96, 36, smoke, 4);
}

// In front of the house

void neon_burger(Drawing& d, const Moment& m) {
    d.box(4, 4, 156, 220, night, 18);
    d.part();
    d.box(12, 12, 148, 212, ink, 12).flat();
    // Bulbs 0 to 6 go down the left side and 7 to 13 down the right, both from 22 to 202. Seven to
    // a side is odd, so two bulbs at the same height, such as 0 and 7, are never lit together; the
    // next frame swaps them all.
    for (int i = 0; i < 14; ++i) {
        const bool lights = (i + m.frame) % 2 == 0;
        const double y = 22 + i % 7 * 30;
        d.circle({i < 7 ? 20.0 : 140.0, y}, 5, lights ? lemon : rust).detail();
    }
    bun(d, {80, 66}, 1.4);
    d.part();
    d.stroke({{30, 156}, {122, 156}}, {8}, neon).flat();
    d.stroke({{58, 130}, {32, 156}, {58, 182}}, {8}, neon).flat();  // this way, says the house
}

void limousine(Drawing& d, const Moment&) {
    d.polygon({{2, 60}, {2, 42}, {62, 1}, {674, 1}, {734, 42}, {734, 60}}, rose, 4).depth(9);
    d.part();
    // Eight windows, 60 wide with gaps of 12; the light is on in numbers 1, 4 and 7.
    for (int i = 0; i < 8; ++i) d.box(84 + i * 72, 8, 144 + i * 72, 29, i % 3 == 1 ? lemon : ice, 5);
    d.part();
    d.box(6, 40, 730, 46, cream, 2).flat();
    for (double x : {96.0, 140.0, 368.0, 596.0, 640.0}) {
        d.part();
        d.circle({x, 51}, 12, ink);
        d.circle({x, 51}, 5, smoke).flat();
    }
    d.part();
    d.circle({14, 47}, 6, lemon).flat();
}

void height_bar(Drawing& d, const Moment&) {
    const Shape& pole = d.box(1, 1, 63, 255, cream, 4);
    // The stripes rise by 30 from right to left, so the count starts at -1: that one is above the
    // pole on the left but still reaches down to 13 on the right, and without it the upper right
    // corner would stay plain. Red takes 17 of every 34, half the pole.
    for (int i = -1; i < 9; ++i)
        d.polygon({{0, i * 34.0}, {64, i * 34.0 + 30}, {64, i * 34.0 + 47}, {0, i * 34.0 + 17}}, red)
            .detail()
            .on(pole);
    d.part();
    d.box(6, 160, 58, 228, lemon, 4);
    d.part();
    d.polygon({{32, 168}, {42, 180}, {22, 180}}, ink, 1).detail();
    d.polygon({{32, 220}, {42, 208}, {22, 208}}, ink, 1).detail();
    d.line_to({32, 178}, {32, 210}, 2.5, ink).detail();
}

void laundry(Drawing& d, const Moment& m) {
    // Only the lower corners take sway; those at 4 stay fixed, as if pegged to a line.
    const double sway = m.wave() * 3;
    d.polygon({{8, 4}, {44, 4}, {46 + sway, 54}, {10 + sway, 54}}, sky, 3);
    d.polygon({{8, 4}, {0 + sway, 26}, {10 + sway, 30}}, sky, 2);
    d.part();
    d.polygon({{54, 4}, {92, 4}, {90 + sway, 30}, {76 + sway, 22}, {72 + sway, 22}, {56 + sway, 30}}, cream,
              3);
    for (Point dot : {Point{64, 12}, {78, 10}, {84, 20}, {62, 22}}) d.circle(dot, 2.6, red).detail();
}

void water_tank(Drawing& d, const Moment&) {
    const Shape& tub = d.box(1, 1, 159, 191, cocoa, 5);
    for (int i = 1; i < 7; ++i) d.line_to({i * 23.0, 30}, {i * 23.0, 190}, 1, bark).detail().on(tub);
    for (double y : {58.0, 154.0}) d.box(0, y, 160, y + 9, steel).flat().on(tub);
    d.part();
    d.box(0, 0, 160, 20, brick, 3);
    bun(d, {80, 108}, 1.1);
}

// Indoors

void grand_piano(Drawing& d, const Moment&) {
    for (double x : {44.0, 150.0, 252.0}) d.stroke({{x, 110}, {x - 6, 158}}, {8, 4}, bark);
    d.part();
    d.blob({{60, 84}, {70, 8}, {190, 14}, {276, 82}}, bark);
    d.part();
    d.box(18, 82, 284, 118, wine, 8).depth(8);
    d.part();
    const Shape& keys = d.box(8, 100, 170, 114, cream, 2).flat();
    // Fifteen black keys, 5 wide with 5 between them, from 15 to 160.
    for (int i = 1; i < 16; ++i) d.box(i * 10 + 5, 100, i * 10 + 10, 108, ink).detail().on(keys);
}

// Stands a bottle on bottom, with x as its middle. The neck adds 11 to high and dips 3 into the
// body so that no gap shows, and the label sits about halfway up.
void bottle(Drawing& d, double x, double bottom, Color color, double high) {
    d.part();
    d.box(x - 7, bottom - high, x + 7, bottom, color, 4);
    d.box(x - 3, bottom - high - 11, x + 3, bottom - high + 3, color, 1);
    d.box(x - 6, bottom - high / 2 - 4, x + 6, bottom - high / 2 + 5, cream).detail();
}

void bottle_shelf(Drawing& d, const Moment&) {
    const Color glass[] = {leaf, orange, neon, teal, honey, orchid, red};
    // Steps of 3 through seven colours visit each of them before one returns: 0, 3, 6, 2, 5, 1, 4,
    // then 0 again. Neighbours therefore differ, which a list of six or nine colours would not
    // give in the same way.
    for (int i = 0; i < 10; ++i) bottle(d, 20 + i * 20.5, 82, glass[i * 3 % 7], 32 + scatter(i) * 22);
    d.part();
    // The board comes last and starts at 81, covering the feet of the bottles at 82.
    d.box(1, 81, 223, 94, cocoa, 3);
}

void hotel_bed(Drawing& d, const Moment&) {
    d.box(6, 8, 154, 92, wine, 14);
    d.part();
    for (double x : {44.0, 80.0, 116.0}) d.circle({x, 36}, 4, honey).flat();
    for (double x : {52.0, 108.0}) d.box(x - 25, 48, x + 25, 76, cream, 9);
}

void wardrobe(Drawing& d, const Moment&) {
    d.box(1, 1, 127, 127, cocoa, 4).depth(8);
    d.part();
    d.box(10, 14, 62, 120, tan, 3);
    d.box(66, 14, 118, 120, tan, 3);
    d.part();
    for (double x : {55.0, 73.0}) d.circle({x, 70}, 4, honey).flat();
    // The gap is painted over the inner edges of both doors, and is 8 wide. Two eyes of 5.2 would
    // not fit in it side by side, so they are one above the other.
    d.box(60, 20, 68, 118, ink).detail();  // somebody hides in there
    for (double y : {44.0, 58.0}) d.circle({64, y}, 2.6, cream).detail();
}

void chandelier(Drawing& d, const Moment& m) {
    d.line_to({48, 0}, {48, 46}, 4, honey);
    d.part();
    d.ellipse({48, 46}, 14, 10, honey);
    // Here x is the distance from the chain at 48, shared by arm, candle and flame.
    for (double x : {-40.0, -14.0, 14.0, 40.0}) {
        d.part();
        d.stroke(curve({{48, 50}, {48 + x * 0.6, 84}, {48 + x, 68}}), {3}, honey);
        d.box(44 + x, 44, 52 + x, 70, cream, 2).flat();
        d.ellipse({48 + x, 37 + m.wave(1, x)}, 4, 8, lemon).flat();
    }
    d.part();
    d.blob({{12, 84}, {84, 84}, {64, 108}, {48, 116}, {32, 108}}, ice).depth(6);
}

// It hangs too low, and is proud of it.
void portrait(Drawing& d, const Moment&) {
    d.box(1, 1, 95, 127, honey, 6).depth(8);
    d.part();
    const Shape& canvas = d.box(11, 11, 85, 117, teal, 3).flat();
    d.part();
    // The neck is drawn down to 122, past the picture's edge at 117, and on(canvas) keeps it off
    // the frame.
    d.stroke({{32, 122}, {42, 66}}, {26, 17}, cocoa).on(canvas);
    d.stroke({{42, 62}, {66, 80}}, {15, 10}, tan).on(canvas);
    d.stroke(curve({{20, 108}, {22, 70}, {34, 44}}), {6}, honey).on(canvas);
    d.circle({47, 58}, 3.2, ink).detail();
    d.part();
    d.box(26, 32, 60, 42, ink, 3).on(canvas);
    d.box(32, 17, 54, 34, ink, 3).on(canvas);
}

void menu_board(Drawing& d, const Moment&) {
    d.box(1, 1, 223, 159, bark, 6);
    d.part();
    d.box(9, 9, 215, 151, night, 3).flat();
    for (int row = 0; row < 2; ++row)
        for (int column = 0; column < 3; ++column) {
            // The comparison counts as 0 or 1, so the burgers in the middle column are 0.72 in
            // size and the others 0.62.
            bun(d, {46 + column * 66.0, 46 + row * 66.0}, 0.62 + 0.1 * (column == 1));
            d.box(28 + column * 66, 66 + row * 66, 64 + column * 66, 72 + row * 66, lemon, 2).detail();
        }
}

void sold_out(Drawing& d, const Moment&) {
    // Board and size are the same as in menu_board(), so that either fits the same place.
    d.box(1, 1, 223, 159, bark, 6);
    d.part();
    d.box(9, 9, 215, 151, night, 3).flat();
    paint_centred(d, "SOLD OUT", {114, 50}, 26, lemon);
    paint_centred(d, "SINCE 1871", {112, 94}, 22, cream);
}

void cash_desk(Drawing& d, const Moment&) {
    d.box(2, 62, 222, 126, wine, 6).depth(8);
    d.box(0, 56, 224, 68, honey, 4);
    d.part();
    d.polygon({{64, 56}, {72, 20}, {150, 20}, {160, 56}}, steel, 5);
    d.box(88, 2, 136, 22, ink, 3);
    d.box(94, 7, 130, 17, mint, 1).detail();
    // Two rows of four keys: i % 4 is the column, and i / 4 drops its remainder to give the row.
    // Key 5 lands at 104, 46. Keys 0, 3 and 6 are red.
    for (int i = 0; i < 8; ++i)
        d.circle({88 + i % 4 * 16.0, 34 + i / 4 * 12.0}, 4, i % 3 ? cream : red).flat();
    bun(d, {192, 34}, 0.6);
}

void scanner(Drawing& d, const Moment& m) {
    d.box(1, 1, 95, 63, slate, 5).depth(6);
    d.part();
    d.box(10, 40, 86, 56, ink, 3).flat();
    d.box(14, 46, 82, 50, m.frame % 2 ? rose : red).detail();
    // The bars start every 7 and are 2, 3 and 4 wide in turn, which makes them look like a code.
    for (int i = 0; i < 9; ++i) d.box(16 + i * 7, 10, 18 + i * 7 + i % 3, 32, cream).detail();
}

void shopping(Drawing& d, const Moment&) {
    d.box(1, 24, 50, 63, red, 3);
    d.box(48, 10, 95, 63, honey, 3);
    d.part();
    bun(d, {25, 44}, 0.5);
    bun(d, {72, 38}, 0.55);
    d.part();
    d.box(8, 1, 44, 25, teal, 3);
    d.box(14, 9, 38, 15, cream).detail();
}

void rope_line(Drawing& d, const Moment&) {
    // The rope goes first, so that the posts cover its two ends.
    d.stroke(curve({{14, 18}, {64, 44}, {114, 18}}), {5}, red);
    for (double x : {14.0, 114.0}) {
        d.part();
        d.line_to({x, 14}, {x, 58}, 4, honey);
        d.circle({x, 10}, 7, honey);
        d.box(x - 12, 56, x + 12, 63, honey, 3);
    }
}

// The kitchen

void ham(Drawing& d, const Moment&) {
    d.line_to({48, 0}, {48, 70}, 4, steel);
    d.part();
    d.box(1, 97, 95, 223, ice, 4);
    d.part();
    d.stroke({{48, 66}, {48, 104}}, {8, 10}, cream);
    d.part();
    d.blob({{32, 100}, {64, 100}, {92, 152}, {86, 206}, {48, 220}, {10, 206}, {4, 152}}, rose).depth(12);
    d.part();
    d.ellipse({48, 170}, 25, 29, cream);
    // The red is 7 smaller than the cream both ways, which leaves a rim of even width.
    d.ellipse({48, 170}, 18, 22, red).flat();
    d.circle({48, 170}, 7, cream).flat();
}

void bratwurst(Drawing& d, const Moment&) {
    d.stroke(curve({{20, 44}, {48, 30}, {76, 44}}), {19}, rust);
    d.part();
    for (double x : {28.0, 46.0, 64.0}) d.line_to({x, 44}, {x + 9, 24}, 2, bark).detail();
}

void embers(Drawing& d, const Moment& m) {
    for (int i = 0; i < 16; ++i) {
        // Each flame has a fixed height of its own plus a flicker: a scatter of 0.5 with wave() at
        // 1 gives 16 + 11 + 6 = 33, and a tip at 29. The foot stays at 62, so the flames only
        // stretch and shrink.
        const double x = 14 + i * 24, high = 16 + 22 * scatter(i) + 6 * m.wave(1, scatter(i, 2));
        d.blob(
             {{x - 11, 62}, {x - 6, 62 - high * 0.6}, {x, 62 - high}, {x + 7, 62 - high * 0.5}, {x + 11, 62}},
             i % 2 ? orange : honey)
            .flat();
    }
}

void spoons(Drawing& d, const Moment&) {
    d.polygon({{18, 1}, {78, 1}, {95, 34}, {1, 34}}, steel, 3).depth(6);
    d.part();
    d.box(1, 32, 95, 95, slate, 4).depth(6);
    for (double x : {18.0, 48.0, 78.0}) {
        d.part();
        d.line_to({x, 40}, {x, 66}, 2.5, cream).flat();
        // The middle tool gets a square blade and the outer two a round bowl. Comparing doubles
        // with == works here because x comes straight from the list and is not calculated.
        x == 48 ? d.box(x - 10, 64, x + 10, 88, smoke, 3).flat() : d.ellipse({x, 76}, 9, 11, smoke).flat();
    }
}

// A back wall behind what stands in the street; it is stretched.
void back_wall(Drawing& d, const Moment&) {
    // The bands run across the full width, so stretching it sideways changes nothing to be seen.
    d.box(0, 0, 64, 64, rgb(176, 96, 108)).detail();
    d.box(0, 0, 64, 5, rgb(146, 74, 94)).detail();
    d.box(0, 50, 64, 64, rgb(146, 74, 94)).detail();
}

void oven(Drawing& d, const Moment& m) {
    // The same colour as the bands of back_wall(); change them together if the two should still
    // match.
    d.box(2, 24, 94, 95, rgb(146, 74, 94), 5).flat();
    d.part();
    d.box(16, 44, 80, 82, ink, 6).flat();
    d.ellipse({48, 66}, 22, 9 + m.wave(), orange).detail();
    d.part();
    d.box(20, 8, 60, 25, steel, 4).flat();
    d.line_to({60, 13}, {84, 11}, 2.5, slate).flat();
}

// The stable

void sleeping_horse(Drawing& d, const Moment& m) {
    const double breath = m.wave() * 2;
    d.blob({{2, 108}, {40, 88}, {112, 94}, {184, 88}, {222, 108}}, honey);
    d.part();
    // The middle rises by breath and the half height grows by it, so the belly stays on the straw
    // at 102 while the back lifts by twice as much: with breath at 2, from 46 to 42.
    d.ellipse({100, 74 - breath}, 62, 28 + breath, cocoa);
    d.part();
    d.stroke(curve({{150, 66}, {176, 80}, {192, 92}}), {15, 11}, cocoa);
    d.stroke({{190, 92}, {212, 98}}, {10, 7}, tan);
    d.stroke(curve({{146, 50}, {166, 58}, {180, 74}}), {6}, honey);
    d.line_to({186, 86}, {194, 88}, 1.8, ink).detail();
    d.part();
    d.stroke(curve({{40, 70}, {18, 82}, {12, 100}}), {6, 3}, honey);
    const Shape& number = d.box(84, 56, 116, 88, red, 4);
    d.line_to({100, 62}, {100, 82}, 2.6, cream).detail().on(number);
}

// What flies when a wall turns out to be none: padding, plates of the kitchens, bricks of the street
void debris(Drawing& d, const Moment& m) {
    const bool odd = m.frame % 2;
    // The Moment's words choose the pair of colours, and the frame alternates within it. Anything
    // but padding or plate falls through to the bricks.
    const Color color = m.says("padding") ? (odd ? lemon : rose)
                        : m.says("plate") ? (odd ? honey : steel)
                                          : (odd ? orchid : wine);
    d.outline = 1.3;
    // Moved to the middle first and turned there, so that the shard spins on the spot. Its
    // farthest corner is under 12 from the middle, which leaves it inside the 32 by 32 picture at
    // any angle.
    d.place = d.place.at({16, 16}).turned(m.frame * 50);
    d.polygon({{-10, -5}, {8, -7}, {11, 4}, {-8, 6}}, color, 2).depth(2);
}

// A row holds a name, its painter, and the width and height that the painter's numbers assume: the
// limousine, for one, is drawn up to 734 of its 736. The painters don't read the size here, so a
// new size alone would not rescale them.
const Table<Motif> pictures{{"saloondebris", debris, 32, 32},
                            {"saloon_throne", throne, 288, 224},
                            {"saloon_dryer", dryer, 128, 96},
                            {"saloon_stalldoor", stall_door, 64, 64},
                            {"saloon_washbasin", washbasin, 64, 64},
                            {"saloon_bathtub", bathtub, 96, 64},
                            {"saloon_neonburger", neon_burger, 160, 224},
                            {"saloon_limousine", limousine, 736, 64},
                            {"saloon_heightbar", height_bar, 64, 256},
                            {"saloon_laundry", laundry, 96, 80},
                            {"saloon_watertank", water_tank, 160, 192},
                            {"saloon_grandpiano", grand_piano, 288, 160},
                            {"saloon_bottleshelf", bottle_shelf, 224, 96},
                            {"saloon_hotelbed", hotel_bed, 160, 96},
                            {"saloon_wardrobe", wardrobe, 128, 128},
                            {"saloon_chandelier", chandelier, 96, 120},
                            {"saloon_portrait", portrait, 96, 128},
                            {"saloon_menuboard", menu_board, 224, 160},
                            {"saloon_soldout", sold_out, 224, 160},
                            {"saloon_cashdesk", cash_desk, 224, 128},
                            {"saloon_scanner", scanner, 96, 64},
                            {"saloon_shopping", shopping, 96, 64},
                            {"saloon_ropeline", rope_line, 128, 64},
                            {"saloon_ham", ham, 96, 224},
                            {"saloon_bratwurst", bratwurst, 96, 64},
                            {"saloon_embers", embers, 384, 64},
                            {"saloon_spoons", spoons, 96, 96},
                            {"saloon_backwall", back_wall, 64, 64},
                            {"saloon_oven", oven, 96, 96},
                            {"saloon_sleepinghorse", sleeping_horse, 224, 112}};

}  // namespace

}  // namespace art
