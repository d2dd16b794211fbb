// What is as large as a room at the party: each is run through, up and over. Most are lit from within.

#include <algorithm>
#include <array>
#include <cmath>
#include <utility>
#include <vector>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Asleep in its first picture, and wide awake in all others: it is shown by a siren.
void guests_eye(Drawing& d, const Moment& m) {
    if (m.frame == 0) {
        d.stroke(curve({{14, 60}, {38, 82}, {64, 88}, {90, 82}, {114, 60}}), {5}, ink).bare();
        for (const double x : {30.0, 64.0, 98.0})
            d.line_to({x, 78 + (x == 64 ? 8.0 : 0)}, {64 + (x - 64) * 1.25, 104}, 3.5, ink).detail();
        return;
    }
    d.ellipse({64, 64}, 54, 56, cream).depth(6);
    d.circle({64 + 20 * m.wave(2), 68 + 8 * m.wave(1)}, 22, ink).detail();
    d.circle({56 + 20 * m.wave(2), 60 + 8 * m.wave(1)}, 7, cream).detail();
}

// An eye that is shut. It lies over an open one until the escape hides it.
void eyelid(Drawing& d, Point at, double size, Color skin) {
    d.circle(at, 60 * size, skin).detail();
    d.stroke(curve({at + Point{-50, -4} * size, at + Point{-26, 18} * size, at + Point{0, 24} * size,
                    at + Point{26, 18} * size, at + Point{50, -4} * size}),
             {5 * size}, ink)
        .bare();
    for (const double x : {-1.0, 0.0, 1.0})
        d.line_to(at + Point{x * 34, x == 0 ? 24.0 : 16.0} * size, at + Point{x * 42, 40} * size, 3.5 * size,
                  ink)
            .detail();
}

constexpr Color paper[] = {rose, lemon, sky, mint, orchid, orange};

// Rows of paper fringes, as a pinata wears them
void fringes(Drawing& d, const Shape& on, double left, double top, double right, double bottom,
             double high = 16) {
    int row = 0;
    for (double y = top; y < bottom; y += high, ++row) {
        std::vector<Point> strip{{right, y}, {left, y}};
        for (double x = left; x < right; x += high) {
            strip.push_back({x, y + high * 0.8});
            strip.push_back({x + high / 2, y + high * 1.35});
        }
        strip.push_back({right, y + high * 0.8});
        d.polygon(strip, paper[row % std::size(paper)]).detail().on(on);
    }
}

// The donkey that hangs there to be hit. Behind the players it has a belly full of light.

constexpr half::InRoom in_donkey{32, 6};

void donkey_inside(Drawing& d, const Moment&) {
    const auto& in = in_donkey;
    for (const double x : {52.0, 92.0}) d.line_to(in(x, 0), in(x, 21), 4, honey);
    for (const double x : {50.0, 57.0, 86.0, 93.0}) {
        d.part();
        const Shape& leg = d.polygon(in({{x, 33}, {x + 5, 33}, {x + 4.4, 43}, {x + 0.6, 43}}), rose, 4);
        fringes(d, leg, in(x, 0).x, in(0, 33).y, in(x + 5, 0).x, in(0, 42).y);
        in.box(d, x + 0.3, 41.6, x + 4.7, 43.4, night, 4);
    }
    for (const double x : {101.0, 105.5}) {
        d.part();
        d.blob(in({{x, 26}, {x - 3, 17}, {x - 0.5, 10}, {x + 3, 16}, {x + 3.6, 27}}), orchid).depth(8);
        d.blob(in({{x + 0.4, 24}, {x - 1.4, 17}, {x - 0.2, 13}, {x + 1.6, 17}, {x + 2, 24}}), rose).detail();
    }
    d.part();
    const Shape& belly = d.polygon(in({{42, 20},
                                       {96, 20},
                                       {120, 32},
                                       {138, 32},
                                       {141, 35},
                                       {140, 39},
                                       {122, 43},
                                       {117, 43},
                                       {99, 34},
                                       {43, 34}}),
                                   lit(honey, 0.2), 12)
                             .fade(orange);
    for (int i = 0; i < 26; ++i) {  // sweets
        const Point at = in(47 + i * 2.1, 24 + 7 * scatter(i, 2));
        const Color color = paper[i % std::size(paper)];
        d.line_to(at + Point{-13, -5}, at + Point{13, 5}, 3, lit(color, 0.5)).detail().on(belly);
        d.circle(at, 8, color).detail().on(belly);
    }
    for (const double x : {134.5, 137.5}) d.ellipse(in(x, 36.4), 8, 12, brick).detail();
}

void donkey(Drawing& d, const Moment&) {
    const auto& in = in_donkey;
    const Shape& back = d.polygon(in({{42, 20},
                                      {96, 20},
                                      {120, 32},
                                      {138, 32},
                                      {139, 35},
                                      {119, 35.2},
                                      {95, 23.3},
                                      {45, 23.1},
                                      {45, 28},
                                      {42, 28}}),
                                  rose, 3);
    fringes(d, back, in(42, 0).x, in(0, 20).y, in(139, 0).x, in(0, 35).y);
    d.part();
    const Shape& belly = d.polygon(
        in({{44, 32}, {100, 32}, {118, 41}, {122, 41}, {122, 43}, {117, 43.2}, {99, 35}, {44, 35}}), sky, 3);
    fringes(d, belly, in(44, 0).x, in(0, 32).y, in(122, 0).x, in(0, 43).y);
    d.part();
    const Shape& lolly = in.box(d, 58, 30, 62, 32, red, 5).depth(5);
    d.line_to(in(58, 31.6), in(62, 30.4), 5, cream).detail().on(lolly);
    d.part();  // its tail
    d.stroke(curve({in(42.5, 21), in(38, 19), in(36, 23), in(37, 27)}), {6}, orchid);
    d.blob({in(37, 26), in(39, 29), in(37, 32), in(35, 29)}, lemon).depth(5);
    d.part();  // and the carrot that it has followed up here
    d.line_to(in(153, 0), in(153, 33), 2, cream);
    d.polygon(in({{147, 34}, {156, 34}, {157, 36.4}, {145, 35}}), orange, 5).depth(6);
    for (const double y : {32.4, 33.6, 35.0}) d.line_to(in(156, 35), in(159.5, y), 3, leaf);
}

// What it asks for stands on it.
void pinata_paper(Drawing& d, const Moment&) {
    const Shape& side = d.box(0, 0, 64, 256, rose, 6).depth(7);
    fringes(d, side, 0, 0, 64, 256);
    d.part();
    d.circle({32, 128}, 30, cream).depth(4);
    d.circle({32, 128}, 20, red).detail();
    d.circle({32, 128}, 10, cream).detail();
    for (const auto& [word, y] : {std::pair{"HIT", 58.0}, {"ME", 172.0}}) {
        d.part();
        d.box(2, y - 5, 62, y + 27, cream, 4).depth(3);
        paint_centred(d, word, {32, y + 1}, 20, brick);
    }
}

// In the escape it has found the stick. It looks to the right, and what it says is to be read when it is
// turned round.
void pinatas_turn(Drawing& d, const Moment& m) {
    const double swing = 14 * m.wave(1), step = 10 * m.wave(2);
    for (const double side : {-1.0, 1.0})  // its legs
        d.line_to({150 + side * 22, 250}, {146 + side * (26 + step), 304}, 17, side < 0 ? sky : orchid);
    d.part();
    d.stroke(curve({{112, 232}, {84, 226}, {76, 250}}), {7}, orchid);
    const Shape& body =
        d.blob({{116, 160}, {150, 142}, {186, 164}, {192, 230}, {150, 264}, {110, 236}}, rose).depth(12);
    fringes(d, body, 100, 140, 200, 268);
    for (int i = 0; i < 5; ++i) {  // where it was hit, sweets fall out
        const Point at{128.0 + i * 9, 206 + 10 * scatter(i, 3) + i % 2 * 8};
        d.circle(at, 5, paper[(i + 1) % std::size(paper)]).depth(1);
    }
    d.part();
    const Shape& neck = d.polygon({{138, 170}, {180, 170}, {196, 96}, {150, 88}}, lemon, 8).depth(8);
    fringes(d, neck, 130, 88, 200, 172);
    d.part();
    for (const double x : {152.0, 174.0}) d.blob({{x - 9, 76}, {x - 4, 18}, {x + 12, 74}}, orchid).depth(5);
    const Shape& head =
        d.blob({{142, 84}, {170, 62}, {250, 84}, {262, 118}, {240, 136}, {152, 128}}, lit(sky, 0.2))
            .depth(10);
    fringes(d, head, 138, 62, 206, 138);
    const Shape& muzzle = d.ellipse({240, 110}, 26, 27, lit(rose, 0.4)).depth(5);
    for (const double y : {98.0, 110.0}) d.ellipse({254, y}, 3, 4, brick).detail().on(muzzle);
    d.polygon({{206, 122}, {252, 126}, {238, 144}, {212, 140}}, brick, 4).depth(2);
    for (int i = 0; i < 4; ++i) d.box(210.0 + i * 10, 123, 217.0 + i * 10, 133, cream, 1).detail();
    d.polygon({{146, 78}, {216, 74}, {218, 98}, {146, 104}}, red, 3).depth(4);  // the cloth over its eyes
    d.polygon({{148, 84}, {112, 70 + step}, {118, 92 + step}, {148, 98}}, red, 3).depth(3);
    d.part();  // and the stick
    const Point hand{214, 196 + swing / 2}, tip{300, 92 + swing * 3};
    d.line_to({178, 186}, hand, 15, mint);
    d.line_to(hand + (hand - tip) * 0.22, tip, 17, tan).depth(5);
    for (const double share : {0.4, 0.6, 0.8}) d.circle(hand + (tip - hand) * share, 9, red).detail();
    d.part();
    d.place = d.place.at({m.width, 0}).scaled(-1, 1);
    paint_speech(d, "MY TURN!", {8, 4}, 24, {96, 84});
}

// A birthday cake with a mouth, which stays shut until the pillar breaks

constexpr half::InRoom in_cake{36, 16};

// Icing that runs down from an edge
void icing(Drawing& d, Point from, double to_x, Color color, double deep = 34) {
    std::vector<Point> drips{{to_x, from.y}, from};
    int drip = 0;
    for (double x = from.x; x < to_x; x += 22, ++drip) {
        const double end = deep * (0.55 + 0.7 * scatter(drip, int(from.y)));
        for (const auto& [along, share] : {std::pair{3.0, 0.7}, {8.0, 1.0}, {13.0, 0.7}, {19.0, 0.3}})
            drips.push_back({std::min(x + along, to_x), from.y + end * share});
    }
    d.part();
    d.polygon(drips, color, 9).depth(5);
}

void cake_mouth(Drawing& d, const Moment&) {
    const auto& in = in_cake;
    const Shape& throat = d.polygon(in({{44, 50}, {120.6, 50}, {126.4, 56.2}, {44, 56.2}}), brick, 3).flat();
    in.box(d, 44, 54.6, 127, 56.2, rose, 4).detail().on(throat);
    for (double x = 45; x < 120; x += 5) {
        d.part();
        d.polygon(in({{x, 50}, {x + 4.4, 50}, {x + 3.7, 52.2}, {x + 0.7, 52.2}}), cream, 6).depth(4);
    }
    const Color stripes[] = {sky, rose, mint};
    for (int i = 0; i < 3; ++i) {  // more candles, behind the players
        const double x = 83 + i * 7, top = 22 + i % 2 * 2;
        d.part();
        const Shape& wax = in.box(d, x, top, x + 1.8, 34, cream, 4).depth(5);
        for (double y = top + 1; y < 34; y += 2)
            d.polygon(in({{x, y + 0.8}, {x + 1.8, y}, {x + 1.8, y + 0.8}, {x, y + 1.6}}), stripes[i])
                .detail()
                .on(wax);
        d.part();
        d.blob(in({{x + 0.9, top - 4}, {x + 1.9, top - 1.6}, {x + 0.9, top - 0.2}, {x - 0.1, top - 1.6}}),
               orange)
            .flat();
        d.blob(in({{x + 0.9, top - 2.6}, {x + 1.4, top - 1.4}, {x + 0.9, top - 0.6}, {x + 0.4, top - 1.4}}),
               lemon)
            .detail();
    }
}

void cake(Drawing& d, const Moment&) {
    const auto& in = in_cake;
    const double tiers[][3] = {{44, 46, 51}, {58, 36, 46}, {78, 33, 36}};
    const Color sponge[] = {rose, lit(honey, 0.35), orchid};
    for (int i = 0; i < 3; ++i) {
        const auto& [left, top, foot] = tiers[i];
        d.part();
        const double cut = 96 + (top - 26), end = 96 + (foot - 26);
        const Shape& tier =
            d.polygon(in({{left, top}, {cut, top}, {end, foot}, {left, foot}}), sponge[i], 3).depth(8);
        for (double x = left + 3; x < end; x += 4.5)
            d.circle(in(x, foot - 1.3), 9, lit(sponge[i], 0.5)).detail().on(tier);
        // what the knife has shown
        for (int layer = 0; layer < 5; ++layer) {
            const double y = top + 0.6 + layer * (foot - top) / 5, high = (foot - top) / 5;
            const double x = 96 + (y - 26);
            d.polygon(in({{x - 9, y}, {x, y}, {x + high, y + high}, {x - 9 + high, y + high}}),
                      layer % 2 ? red : lit(honey, 0.4))
                .detail()
                .on(tier);
        }
        d.line_to(in(cut - 9, top), in(end - 9 - (foot - top), foot), 3, cream).detail().on(tier);
        icing(d, in(left - 0.4, top), in(cut + 0.3, 0).x, i == 1 ? rose : cream);
    }
    d.part();
    in.box(d, 80, 51, 84, 55, cream, 9).depth(6);
    for (const auto& [x, y] : {std::pair{40.0, 56.0}, {54.0, 46.0}}) {
        d.part();
        const Shape& wax = in.box(d, x - 0.3, y, x + 2.3, y + 4.4, cream, 3).depth(4);
        for (int i = 0; i < 4; ++i)
            d.polygon(in({{x - 0.3, y + 1 + i * 1.3},
                          {x + 2.3, y + 0.2 + i * 1.3},
                          {x + 2.3, y + 0.8 + i * 1.3},
                          {x - 0.3, y + 1.6 + i * 1.3}}),
                      sky)
                .detail()
                .on(wax);
    }
}

// Until then one sees cake there, and the line of a mouth.
void cake_shut(Drawing& d, const Moment&) {
    const auto& in = in_cake;
    const Shape& tier = in.box(d, 44, 50.6, 120.6, 56, rose, 2).flat();
    for (double x = 47; x < 120; x += 4.5) d.circle(in(x, 50.7), 9, lit(rose, 0.5)).detail().on(tier);
    d.polygon(in({{120.6, 50.6}, {126, 56}, {112, 56}, {112, 50.6}}), lit(honey, 0.4)).flat();
    d.polygon(in({{112, 52.6}, {122.6, 52.6}, {124, 54}, {112, 54}}), red).detail();
    d.stroke(curve({in(54, 52), in(62, 53.6), in(76, 54.4), in(92, 53.6), in(100, 52)}), {5}, brick).bare();
    for (const double x : {70.0, 84.0}) eyelid(d, in(x, 42.2), 1, lit(honey, 0.35));
}

// Below the cake lie the jokes that nobody has got: teeth that chatter, and a nose that sneezes.

constexpr half::InRoom in_jokes{0, 64};

void chatter(Drawing& d, const Moment& m) {
    const auto& in = in_jokes;
    const double bite = 1.2 * m.wave(2);
    for (const double side : {-1.0, 1.0})  // the key that winds them up
        d.ellipse(in(36, 76) + Point{side * 27 * m.wave(1), 0}, 10 + 17 * std::abs(m.wave(1)), 25, honey)
            .depth(5);
    in.box(d, 36, 75.4, 44, 76.6, honey, 3);
    d.part();
    in.box(d, 43, 72, 98, 86, brick, 10).fade(ink).flat();
    const Shape& gum = d.polygon(in({{42, 77 + bite},
                                     {44, 67 + bite},
                                     {50, 65 + bite},
                                     {91, 65 + bite},
                                     {97, 67 + bite},
                                     {99, 77 + bite}}),
                                 red, 12)
                           .depth(14);
    d.line_to(in(50, 66.4 + bite), in(84, 66.4 + bite), 9, lit(red, 0.4)).detail().on(gum);
    for (int i = 0; i < 9; ++i) {
        d.part();
        in.box(d, 43.6 + i * 6.1, 74 + bite, 49.1 + i * 6.1, 79.4 + bite, lit(cream, 0.3), 12).depth(7);
    }
    for (const double x : {56.0, 84.0}) {  // they have eyes, of course
        d.part();
        d.circle(in(x, 69.6 + bite), 36, lit(cream, 0.5)).depth(6);
        d.circle(in(x + 0.8, 70 + bite), 14, ink).detail();
    }
    d.part();  // glasses
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(115 + side * 8, 76);
        d.circle(eye, 88, ink).depth(4);
        d.circle(eye, 74, lit(ice, 0.5)).detail();
        d.circle(eye, 34, cream).depth(3);
        d.circle(eye + Point{12, 6 * m.wave(1)}, 14, ink).detail();
        const double up = 10 * m.wave(1) * side;
        d.part();
        d.stroke(curve({eye + Point{-76, -86 + up}, eye + Point{0, -112 + up}, eye + Point{76, -86 + up}}),
                 {17}, bark);
    }
    d.line_to(in(111.6, 75), in(118.4, 75), 7, ink);
}

void jokes(Drawing& d, const Moment&) {
    const auto& in = in_jokes;
    const Shape& gum = d.polygon(in({{38, 88}, {44, 85}, {97, 85}, {103, 88}}), red, 4).depth(10);
    for (double x = 45; x < 96; x += 4.4)
        in.box(d, x, 85, x + 3.8, 86.4, lit(cream, 0.3), 5).detail().on(gum);
    for (const double x : {52.0, 64.0, 78.0}) {
        d.part();
        const Shape& tooth = in.box(d, x, 82, x + 4, 86, lit(cream, 0.3), 9).depth(7);
        if (x == 64) in.box(d, x + 0.6, 82.6, x + 3.4, 85.2, honey, 6).detail().on(tooth);
    }
    d.part();
    d.polygon(in({{106, 88}, {114, 84}, {123, 84}, {123, 88}}), lit(rose, 0.35), 10).depth(12);
    for (const double x : {113.0, 119.0}) d.ellipse(in(x, 87), 18, 10, brick).detail();
    paint_speech(d, "CLACK CLACK", in(58, 64.4), 26, in(56, 70.4));
    paint_speech(d, "ATCHOO!", in(125, 74), 34, in(122, 82.6));
}

void flame(Drawing& d, const Moment& m) {
    const double lean = 7 * m.wave(1), high = 8 * m.wave(2);
    d.blob({{64 + lean, 8 - high / 2}, {96, 78}, {92, 128}, {64, 154}, {36, 128}, {32, 78}}, orange).flat();
    d.blob({{64 + lean * 0.7, 48 - high}, {82, 98}, {78, 132}, {64, 148}, {50, 132}, {46, 98}}, lemon)
        .detail();
    d.ellipse({64, 130}, 9, 16, cream).detail();
}

// The fridge that is open all night, and what stands beside it

constexpr half::InRoom in_fridge{54, 0};

void fridge_inside(Drawing& d, const Moment&) {
    const auto& in = in_fridge;
    const Shape& door = d.polygon(in({{55, 5}, {64, 1}, {64, 46}, {55, 43.5}}), smoke, 5).depth(12);
    in.box(d, 57, 12, 61, 18, cream, 2).detail().on(door);
    d.circle(in(59, 14.4), 14, tan).detail().on(door);  // somebody drew the family, and one more
    for (const double x : {57.6, 58.6, 60.2}) d.line_to(in(x, 16), in(x, 17.4), 2.4, sea).detail().on(door);
    d.circle(in(59, 11.8), 6, red).detail().on(door);
    d.part();
    const Shape& cold = in.box(d, 66, 0, 122, 31, lit(ice, 0.55), 2).fade(ice).flat();
    for (double y = 3; y < 30; y += 2.5)
        in.box(d, 66, y, 122, y + 0.3, sky, 0).detail().see_through(0.25).on(cold);
    in.box(d, 84, 9.4, 90, 11, lemon, 6).flat();
    const Color juice[] = {red, leaf, grape, orange};
    for (int i = 0; i < 4; ++i) {
        const double x = 97 + i * 4;
        d.part();
        in.box(d, x, 4.6, x + 2.6, 12.8, lit(juice[i], 0.2), 8).depth(5);
        in.box(d, x + 0.7, 2.6, x + 1.9, 5, lit(juice[i], 0.2), 3);
        in.box(d, x + 0.2, 7.4, x + 2.4, 10.4, cream, 2).detail();
    }
    in.box(d, 96, 12.8, 114, 13.3, sky, 2);
}

void fridge(Drawing& d, const Moment&) {
    const auto& in = in_fridge;
    in.box(d, 66, 0, 96, 8, smoke, 3).depth(8);
    const Shape& freezer = in.box(d, 67.5, 1.5, 94.5, 7, ice, 4);
    for (int i = 0; i < 9; ++i)
        d.polygon(in({{68.0 + i * 3, 1.5}, {70.6 + i * 3, 1.5}, {69.2 + i * 3, 3.4 + 1.8 * scatter(i)}}),
                  cream)
            .detail()
            .on(freezer);
    d.part();
    d.polygon(in({{62.6, 31}, {66, 30}, {122, 30}, {122, 0}, {127, 0}, {127, 47}, {62.6, 47}}), smoke, 4)
        .depth(12);
    for (const auto& [left, right] : {std::pair{67.0, 93.0}, {95.0, 121.0}}) {
        d.part();
        const Shape& drawer = in.box(d, left, 32.5, right, 44.5, lit(sky, 0.4), 6).depth(7);
        for (int i = 0; i < 11; ++i)
            d.circle(in(left + 2 + i * 2.3, 38.5 + 2.6 * scatter(i, int(left))), 21,
                     i % 3   ? leaf
                     : i % 2 ? red
                             : orange)
                .detail()
                .see_through(0.6)
                .on(drawer);
        in.box(d, left + 9, 33.6, right - 9, 34.8, cream, 5).detail();
    }
    d.part();
    const Shape& cheese = d.polygon(in({{84, 30}, {112, 16}, {122, 16}, {122, 30}}), honey, 3).depth(12);
    for (const auto& [x, y, size] : {std::array{95.0, 27.4, 1.5},
                                     {101.0, 24.6, 1.1},
                                     {106.0, 27.0, 2.0},
                                     {112.0, 20.6, 1.8},
                                     {117.5, 25.6, 2.2},
                                     {119.0, 18.6, 0.9}})
        d.circle(in(x, y), size * half::cell, shaded(honey, 0.2)).detail().on(cheese);
    d.line_to(in(84, 30.2), in(112, 16.2), 5, lemon).detail().on(cheese);
    d.part();  // eggs in its door; one has noticed
    in.box(d, 58, 20, 67, 27, lit(sky, 0.3), 8).depth(9);
    for (int i = 0; i < 4; ++i) {
        const Point egg = in(59.4 + i * 2.1, 21.6);
        d.ellipse(egg, 14, 19, i == 1 ? tan : lit(cream, 0.3)).depth(4);
        if (i != 1) continue;
        for (const double side : {-5.0, 5.0}) d.circle(egg + Point{side, -3}, 2.6, ink).detail();
        d.ellipse(egg + Point{0, 6}, 3, 4, brick).detail();
    }
    in.box(d, 58, 23, 67, 27, lit(sky, 0.45), 8).depth(6);
}

// Soft enough to run through
void butter(Drawing& d, const Moment&) {
    const Shape& pack = d.box(0, 0, 112, 160, lemon, 5).depth(10);
    d.box(0, 40, 112, 120, sky, 0).detail().on(pack);
    d.box(16, 64, 96, 96, cream, 3).detail().on(pack);
    for (const double x : {40.0, 72.0}) paint_bend(d, {x, 74}, 8, 4, 2.5);
    paint_bend(d, {56, 86}, 7, 3, 2.5);
}

// Under the floor the mice have a party of their own. Whoever falls in is the monster.

constexpr half::InRoom in_mousehole{0, 63};

void mouse(Drawing& d, const Moment& m, double x, double foot, double size, Color fur, Color hat) {
    const auto& in = in_mousehole;
    const double shake = 2.5 * m.wave(4);
    const Point head = in(x, foot - 4.4 * size) + Point{shake, 0};
    const double unit = size * half::cell;
    d.part();
    d.stroke(curve({in(x + 1.4 * size, foot - 0.6), in(x + 3.4 * size, foot - 0.4),
                    in(x + 4 * size, foot - 2 * size)}),
             {4}, rose);
    d.ellipse(in(x, foot - 1.7 * size), 1.7 * unit, 1.8 * unit, fur).depth(9);
    for (const double side : {-1.0, 1.0}) {  // hands up
        d.line_to(in(x + side * 1.3 * size, foot - 2.4 * size),
                  in(x + side * 2.8 * size, foot - 4.6 * size) + Point{shake, 3 * m.wave(4)}, 7, fur);
        d.circle(head + Point{side * 1.5, -1.3} * unit, 1.15 * unit, fur).depth(6);
        d.circle(head + Point{side * 1.5, -1.3} * unit, 0.7 * unit, rose).detail();
    }
    d.part();
    d.ellipse(head, 1.7 * unit, 1.5 * unit, lit(fur, 0.12)).depth(9);
    for (const double side : {-1.0, 1.0}) {
        d.circle(head + Point{side * 0.62, -0.3} * unit, 0.52 * unit, cream).depth(2);
        d.circle(head + Point{side * 0.62, -0.3} * unit, 0.16 * unit, ink).detail();
    }
    d.ellipse(head + Point{0, 0.75} * unit, 0.42 * unit, 0.5 * unit, brick).detail();
    d.circle(head + Point{0, 0.22} * unit, 0.2 * unit, rose).detail();
    d.part();
    d.polygon(
         {head + Point{-0.7, -1.3} * unit, head + Point{0.7, -1.3} * unit, head + Point{0.1, -3.1} * unit},
         hat, 3)
        .depth(4);
}

void mice(Drawing& d, const Moment& m) {
    const auto& in = in_mousehole;
    const Shape& hole = in.box(d, 2, 63, 130, 87, cocoa, 10).fade(bark).flat();
    for (int i = 0; i < 26; ++i)
        d.line_to(in(2 + i * 5, 63), in(2 + i * 5, 87), 2.5, shaded(cocoa, 0.25)).detail().on(hole);
    std::vector<Point> string;  // flags, as small as they can make them
    for (int i = 0; i <= 16; ++i) string.push_back(in(4 + i * 7.8, 66 + i % 2 * 2));
    d.stroke(string, {2.5}, cream);
    for (int i = 0; i < 62; ++i) {
        const double x = 5 + i * 2, y = 66.2 + 2 * std::abs(std::fmod(i * 2 / 7.8, 2) - 1);
        d.polygon(in({{x, y}, {x + 1.3, y}, {x + 0.65, y + 1.5}}), paper[i % std::size(paper)]).flat();
    }
    const Color fur[] = {smoke, tan, lit(smoke, 0.3), rust};
    const double places[][3] = {{20, 87, 1.5}, {36, 81, 1.3}, {49.6, 87, 1.1}, {73, 87, 1.6},
                                {82, 80, 1.4}, {94, 87, 1.9}, {107, 87, 1.3}};
    int which = 0;
    for (const auto& [x, foot, size] : places) {
        mouse(d, m, x, foot, size, fur[which % 4], paper[which % std::size(paper)]);
        ++which;
    }
    paint_speech(d, "A MONSTER!", in(3, 74.6), 21, in(17.6, 81));
    paint_speech(d, "HELP!", in(97, 72.6), 26, in(96, 79.6));
}

void mouse_party(Drawing& d, const Moment&) {
    const auto& in = in_mousehole;
    const Shape& box = in.box(d, 28, 81, 46, 87, lit(sky, 0.1), 3).depth(10);  // a box of matches
    in.box(d, 29, 82, 45, 86, cream, 3).detail().on(box);
    paint_centred(d, "MATCHES", in(37, 83), 32, red);
    d.part();
    const Shape& board = d.polygon(in({{52, 87}, {54, 86}, {54, 85}, {70, 85}, {70, 87}}), tan, 3).depth(7);
    for (double y = 85.6; y < 87; y += 0.5) d.line_to(in(54, y), in(70, y), 1.6, cocoa).detail().on(board);
    d.part();  // the trap has been open for years
    d.stroke({in(68.4, 85), in(66.4, 80.6), in(68.6, 80.2), in(70.6, 84.8)}, {5}, steel).depth(3);
    for (int i = 0; i < 4; ++i) d.circle(in(68 + i * 0.5, 84.8), 8, smoke).depth(2);
    d.part();
    const Shape& thread = in.box(d, 78, 81, 87, 86, red, 6).depth(9);  // a reel
    for (double x = 78.6; x < 87; x += 0.8)
        d.line_to(in(x, 81), in(x + 0.5, 86), 2.4, shaded(red, 0.2)).detail().on(thread);
    for (const double y : {80.0, 85.6}) in.box(d, 77, y, 88, y + 1.4, lit(tan, 0.2), 7).depth(5);
    d.part();
    const Shape& thimble = d.polygon(in({{100, 87}, {100.2, 84}, {103.8, 84}, {104, 87}}), steel, 6).depth(7);
    for (int i = 0; i < 12; ++i)
        d.circle(in(100.8 + i % 4 * 0.8, 84.8 + i / 4 * 0.7), 2.5, smoke).detail().on(thimble);
}

void bait(Drawing& d, const Moment& m) {
    const double up = 3 * m.wave(1);
    const Shape& cheese = d.polygon({{4, 60}, {90, 22 + up}, {92, 60}}, honey, 5).depth(9);
    for (const auto& [x, y, size] : {std::array{40.0, 52.0, 6.0}, {64.0, 46.0, 8.0}, {82.0, 54.0, 4.0}})
        d.circle({x, y}, size, shaded(honey, 0.25)).detail().on(cheese);
}

constexpr half::InRoom in_stove{0, 44};

void oven(Drawing& d, const Moment&) {
    const auto& in = in_stove;
    const Shape& heat = in.box(d, 13, 44, 62, 60, night, 3).fade(rust).flat();
    for (const double x : {21.0, 44.0})
        d.ellipse(in(x, 58), 190, 130, orange).detail().see_through(0.5).on(heat);
    for (const double y : {48.0, 51.0})
        d.line_to(in(13, y), in(62, y), 3, smoke).detail().see_through(0.5).on(heat);
}

// Its lid is open: down a baking tray, and below a cake that is nearly done.
void stove_top(Drawing& d, const Moment&) {
    const auto& in = in_stove;
    d.polygon(in({{12, 55}, {40, 55}, {60, 45}, {62.6, 44}, {62.6, 60}, {12, 60}}), cream, 3).depth(10);
    d.polygon(in({{12, 55}, {40, 55}, {60, 45}, {60, 46}, {40.4, 56}, {12, 56}}), steel, 3).depth(4);
    in.box(d, 18, 55, 25, 57, orange, 3).fade(red).flat();
    for (double x = 28; x < 61; x += 5.5) d.circle(in(x, 58), 11, brick).depth(3);
    d.part();
    in.box(d, 12, 44, 31, 46, steel, 4).depth(8);
    in.box(d, 12, 46, 16, 47, smoke, 3).depth(4);
    in.box(d, 23.4, 43.7, 26.6, 44.8, ink, 3);
    d.part();
    const Shape& cake = in.box(d, 31, 47, 37, 54, tan, 14).depth(10);
    for (int i = 0; i < 9; ++i) d.circle(in(31.8 + i % 3 * 2.2, 52 + i / 3 * 0.7), 4, rust).detail().on(cake);
    d.blob(in({{30.8, 46.8},
               {37.2, 46.8},
               {37.2, 48.6},
               {36, 49.4},
               {35, 48.6},
               {33.8, 49.6},
               {32.4, 48.6},
               {31, 49.2}}),
           rose)
        .depth(5);
    for (const double x : {32.7, 35.3}) {
        d.circle(in(x, 50.6), 14, cream).depth(3);
        d.circle(in(x, 50.6) + Point{5, -3}, 6, ink).detail();
    }
    d.ellipse(in(34, 52.8), 12, 8, brick).detail();
}

// Toy drums on top of each other, a stick and a cymbal

constexpr half::InRoom in_band{14, 6};

struct Drum {
    double left, right, top, foot;
    Color color;
};
constexpr Drum drums[] = {{33, 51, 28, 39, red}, {29, 55, 39, 50, sea}, {31, 53, 50, 54, honey}};

void drums_inside(Drawing& d, const Moment&) {
    const auto& in = in_band;
    for (const double x : {33.0, 41.0, 50.0}) d.line_to(in(x, 53), in(x + (x - 42) * 0.5, 64), 5, steel);
    for (const Drum& drum : drums) {
        d.part();
        in.box(d, drum.left + 1, drum.top, drum.right - 1, drum.foot, mix(drum.color, cocoa, 0.5), 0)
            .fade(mix(drum.color, lemon, 0.35))
            .flat();
    }
}

void drum_tower(Drawing& d, const Moment&) {
    const auto& in = in_band;
    for (const Drum& drum : drums)
        for (const auto& [from, to] : {std::pair{drum.left, 38.0}, {46.0, drum.right}}) {
            d.part();
            const Shape& shell = in.box(d, from, drum.top, to, drum.foot, drum.color, 2).depth(8);
            for (double x = from - 2; x < to + 2; x += 3) {  // its cords
                d.line_to(in(x, drum.top + 1), in(x + 1.5, drum.foot - 1), 2.6, cream).detail().on(shell);
                d.line_to(in(x + 1.5, drum.foot - 1), in(x + 3, drum.top + 1), 2.6, cream).detail().on(shell);
            }
            for (const double y : {drum.top, drum.foot - 1.1})
                in.box(d, from - 0.3, y, to + 0.3, y + 1.2, lit(honey, 0.2), 4).depth(4);
        }
    d.part();  // the stick has come down from above
    const Shape& stick = in.box(d, 46, 6, 50, 28, tan, 10).depth(12);
    for (const double x : {46.9, 48.3}) d.line_to(in(x, 6), in(x + 0.3, 25), 1.6, cocoa).detail().on(stick);
    d.part();
    d.polygon(in({{50, 10}, {54, 8.6}, {62, 8.6}, {66, 10}, {62, 11}, {54, 11}}), honey, 6)
        .fade(rust)
        .depth(5);
    d.part();  // a drum that has rolled away. Its skins are blocks.
    const Shape& rolled = in.box(d, 66, 47, 74, 55, mint, 5).depth(12);
    for (const double x : {66.0, 73.0}) in.box(d, x - 0.2, 47, x + 1.2, 55, cream, 4).depth(4);
    for (const double x : {68.6, 71.4}) {
        d.circle(in(x, 50.4), 15, cream).depth(3).on(rolled);
        d.circle(in(x, 50.9), 6, ink).detail();
    }
    d.ellipse(in(70, 53), 12, 8, brick).detail();
}

// Whoever runs on goes through it, and everybody hears.
void drum_skin(Drawing& d, const Moment&) {
    d.ellipse({14, 144}, 17, 144, cream).depth(8);
    d.ellipse({11, 144}, 10, 120, lit(tan, 0.5)).detail();
    for (int i = 0; i < 9; ++i) d.line_to({22, 12.0 + i * 33}, {31, 24.0 + i * 33}, 4, honey);
}

// The band's name stands on it.
void bass_drum(Drawing& d, const Moment& m) {
    d.box(0, 0, 192, 160, red, 20).depth(12);
    d.ellipse({96, 80}, 88, 74, cream).depth(6);
    paint_centred(d, "THE", {96, 18}, 18, night);
    paint_centred(d, "HUSHES", {96, 40}, 24, night);
    for (const double side : {-1.0, 1.0}) {
        d.circle({96 + side * 24, 92}, 14, lit(cream, 0.6)).depth(3);
        d.circle({96 + side * 24 + 5 * m.wave(1), 94}, 6, ink).detail();
    }
    d.line_to({78, 126}, {114, 126}, 5, brick);
    for (const double x : {86.0, 96.0, 106.0}) d.line_to({x, 119}, {x, 133}, 3, brick).detail();
}

// A sofa above lava, for those who may not touch the floor

constexpr half::InRoom in_sofa{18, 12};

void lava_sofa_back(Drawing& d, const Moment&) {
    const auto& in = in_sofa;
    const Color velvet = mix(teal, sea, 0.4);
    const Shape& back = in.box(d, 30, 18, 142, 44, velvet, 26).depth(16);
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 19; ++i) {
            const Point button = in(34 + i * 6 + row % 2 * 3, 21.5 + row * 4);
            d.line_to(button, button + Point{48, 64}, 1.6, shaded(velvet, 0.25)).detail().on(back);
            d.line_to(button, button + Point{-48, 64}, 1.6, shaded(velvet, 0.25)).detail().on(back);
            d.circle(button, 7, honey).detail().on(back);
        }
    in.box(d, 30, 33, 142, 46, orange, 0).fade(red).detail().see_through(0.55).on(back);
    d.part();  // what everybody has been looking for
    const Shape& remote = in.box(d, 122, 18, 127, 33, night, 10).depth(10);
    d.circle(in(124.5, 20), 11, red).detail().on(remote);
    for (int i = 0; i < 12; ++i)
        d.circle(in(123.2 + i % 3 * 1.3, 22.8 + i / 3 * 2.0), 7, i == 7 ? lemon : smoke).detail().on(remote);
}

// Over one of its eyes. Somebody screams, and it goes up and is a brow.
void sofa_lid(Drawing& d, const Moment&) {
    d.circle({64, 64}, 61, mix(teal, sea, 0.4)).detail();
    d.stroke(curve({{14, 78}, {38, 60}, {64, 54}, {90, 60}, {114, 78}}), {9}, ink).bare();
}

void lava_sofa(Drawing& d, const Moment&) {
    const auto& in = in_sofa;
    const Color velvet = lit(teal, 0.15);
    for (const auto& [left, right] : {std::pair{38.0, 52.0}, {62.0, 74.0}, {84.0, 92.0}, {114.0, 134.0}}) {
        d.part();
        in.box(d, left, 38, right, 46, shaded(velvet, 0.4), 3).depth(8);
        d.part();
        const Shape& cushion = in.box(d, left - 0.2, 34, right + 0.2, 38.6, velvet, 16).depth(9);
        in.box(d, left, 34.2, right, 34.8, lit(velvet, 0.5), 3).detail().on(cushion);
        d.circle(in((left + right) / 2, 36.4), 6, honey).detail();
    }
    d.part();
    d.polygon(in({{20, 34}, {32, 28}, {38.4, 28}, {38.4, 46}, {20, 46}}), velvet, 6).depth(14);
    d.line_to(in(20.4, 34.4), in(32, 28.6), 4, honey).detail();
    d.part();
    d.polygon(in({{134, 34}, {138, 32}, {138, 24}, {146, 24}, {146, 46}, {134, 46}}), velvet, 5).depth(14);
    d.circle(in(142, 28), 34, lit(velvet, 0.25)).depth(6);
    d.circle(in(142, 28), 10, honey).detail();
    for (const auto& [x, y] : {std::pair{59.0, 16.0}, {106.0, 22.0}}) {
        d.part();
        d.box(in(x - 3, 0).x, in(0, y).y, in(x + 7, 0).x, in(0, y + 2.6).y, grape, 14).depth(7);
    }
}

// It sleeps, as pillows do, until somebody runs through it.
void pillow(Drawing& d, const Moment&) {
    for (const double y : {0.0, 96.0}) {
        d.part();
        const Color linen = y == 0 ? lit(rose, 0.4) : lit(sky, 0.4);
        d.blob({{6, y + 8},
                {64, y + 16},
                {122, y + 8},
                {116, y + 48},
                {122, y + 88},
                {64, y + 82},
                {6, y + 88},
                {12, y + 48}},
               linen)
            .depth(10);
        for (const double x : {46.0, 82.0}) paint_bend(d, {x, y + 42}, 11, 6, 3);
        paint_bend(d, {64, y + 60}, 8, 4, 3);
    }
}

// A clown who sleeps with his tongue out

constexpr half::InRoom in_clown{28, 4};

void clown_head(Drawing& d, const Moment&) {
    const auto& in = in_clown;
    for (const auto& [x, y, size] : {std::array{39.0, 17.0, 5.4},
                                     {36.0, 24.0, 5.8},
                                     {40.0, 31.0, 4.6},
                                     {79.0, 15.0, 5.4},
                                     {83.0, 22.0, 5.8},
                                     {82.0, 29.0, 4.0}})
        d.circle(in(x, y), size * half::cell, orange).depth(12);
    d.part();
    d.ellipse(in(59.5, 25), 21 * half::cell, 20 * half::cell, lit(cream, 0.2)).depth(16);
    d.part();
    const Shape& mouth = d.blob(
        in({{41, 20}, {50, 18.6}, {60, 19.4}, {70, 18.6}, {79, 20}, {79, 31}, {70, 36}, {48, 36}, {40, 30}}),
        brick);
    d.ellipse(in(60, 31), 250, 70, shaded(brick, 0.5)).detail().on(mouth);
    for (const double x : {47.0, 51.5, 57.5, 61.5, 66.0, 70.0})
        in.box(d, x, 19.4, x + 3.6, 22.2, cream, 6).depth(4);
}

void clown_tongue(Drawing& d, const Moment&) {
    const auto& in = in_clown;
    const Shape& ruff = d.polygon(in({{34, 40}, {40, 37}, {82, 40}, {82, 62}, {34, 62}}), grape, 3).flat();
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 13; ++i) {
            const double x = 33 + i * 4 + row % 2 * 2, y = 43.5 + row * 5;
            d.blob(in({{x, y}, {x + 4.4, y}, {x + 5, y + 5}, {x + 2.2, y + 7}, {x - 0.6, y + 5}}),
                   paper[(i + row) % 3 == 0   ? 1
                         : (i + row) % 3 == 1 ? 2
                                              : 0])
                .depth(5)
                .on(ruff);
        }
    d.part();
    d.polygon(in({{40, 28}, {72, 32}, {78, 38}, {74, 43}, {60, 46}, {46, 44}, {40, 37}}), lit(cream, 0.2), 30)
        .depth(14);
    d.part();
    const Shape& tongue = d.polygon(in({{40, 28},
                                        {68, 28},
                                        {88, 38},
                                        {98, 38},
                                        {126, 52},
                                        {134, 52},
                                        {142, 48},
                                        {143.4, 51},
                                        {142, 59},
                                        {134, 61},
                                        {124, 59.4},
                                        {97, 45},
                                        {87, 45},
                                        {67, 34},
                                        {40, 33}}),
                                    rose, 12)
                              .depth(18);
    d.stroke({in(46, 30.6), in(67, 30.8), in(87.4, 41), in(97.4, 41), in(125, 55), in(137, 54.6)}, {5}, brick)
        .detail()
        .on(tongue);
    for (int i = 0; i < 40; ++i)
        d.circle(in(70 + i * 1.5, 30.4 + i * 0.7 + 3 * scatter(i)), 5, lit(rose, 0.4)).detail().on(tongue);
    d.part();  // his nose glows, even asleep
    d.polygon(in({{46, 9}, {72, 9}, {74, 14}, {73, 20}, {45, 20}, {44, 14}}), lit(cream, 0.2), 18).depth(8);
    d.stroke(curve({in(44.5, 20.4), in(52, 19.4), in(59, 20), in(66, 19.4), in(74, 20.4)}), {11}, red)
        .depth(4);
    in.box(d, 52, 20.4, 57, 27, cream, 9).depth(8);
    d.part();
    d.circle(in(59, 16.6), 46, red).depth(10);
    d.ellipse(in(58, 15.4), 14, 9, lit(red, 0.7)).detail();
    d.part();
    d.polygon(in({{50, 9.4}, {68, 9.4}, {63, 4.4}, {56, 4.4}}), sky, 4).depth(8);
    in.box(d, 48, 8.4, 70, 9.8, lemon, 8).depth(4);
}

// The circus that waits below his tongue: a hoop on fire, and a lion that hangs over the way.
void hoop(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{145, 35};
    in.box(d, 149, 47.6, 151, 55.6, steel, 3).depth(5);
    in.box(d, 147, 48, 151, 49, smoke, 4).depth(4);
    for (int i = 0; i < 4; ++i) in.box(d, 149, 49 + i * 2, 151, 50 + i * 2, red, 0).detail();
    d.part();
    for (int i = 0; i < 16; ++i) {
        const Point way = towards(i * 22.5 + 6 * m.wave(1));
        const Point at = in(150, 44) + Point{way.x * 22, way.y * 76};
        d.ellipse(at + Point{0, -8 - 3 * m.wave(1 + i % 3)}, 11, 19, i % 2 ? orange : lemon).flat();
    }
    d.part();
    std::vector<Point> ring;
    for (int i = 0; i <= 24; ++i) {
        const Point way = towards(i * 15);
        ring.push_back(in(150, 44) + Point{way.x * 16, way.y * 70});
    }
    d.stroke(ring, {7}, red);
}

void lion_cage(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{90, 25};
    for (const double x : {90.6, 94.4}) d.line_to(in(x, 31), in(92.5, 25), 2.5, honey);
    d.part();
    in.box(d, 90, 31, 95, 37, night, 4).depth(4);
    for (int i = 0; i < 10; ++i) d.circle(in(92.5, 34.2) + towards(i * 36) * 27, 11, rust).flat();
    d.circle(in(92.5, 34.2), 26, honey).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(92.5, 33.7) + Point{side * 11, 0}, 8, cream).detail();
        d.circle(in(92.5, 33.7) + Point{side * 11 + 3 * m.wave(1), 2}, 4, ink).detail();
    }
    d.ellipse(in(92.5, 35.2), 10, 4 + 3 * std::abs(m.wave(1)), brick).detail();
    d.part();
    for (int i = 0; i < 5; ++i) in.box(d, 90.3 + i * 1.05, 31, 90.5 + i * 1.05, 37, steel, 0).detail();
    in.box(d, 90, 31, 95, 31.9, red, 3).depth(3);
    in.box(d, 90, 36.2, 95, 37, red, 3).depth(3);
}

// A shadow play: two hands before a lit sheet. One makes a wolf, the other a rabbit.

constexpr half::InRoom in_play{0, 5};

void bright_sheet(Drawing& d, const Moment&) {
    const auto& in = in_play;
    const Shape& sheet = in.box(d, 3, 5.6, 131, 66, lit(lemon, 0.5), 2).fade(lit(honey, 0.1)).flat();
    d.circle(in(66, 34), 560, cream).detail().see_through(0.45).on(sheet);
    d.circle(in(66, 34), 400, cream).detail().see_through(0.5).on(sheet);
    for (const double x : {18.0, 41.0, 88.0, 119.0})
        d.line_to(in(x, 5), in(x + 1.5, 66), 5, tan).detail().see_through(0.16).on(sheet);
    // Whoever else wants to play
    for (const double x : {92.0, 125.0})
        d.blob(in({{x - 8, 3}, {x + 9, 3}, {x + 8, 10}, {x + 5, 13}, {x - 3, 14}, {x - 7, 10}}), ink)
            .flat()
            .see_through(0.35)
            .on(sheet);
    // The wolf's ears are as high as what has to be jumped.
    const Color dark = mix(ink, night, 0.2);
    d.polygon(in({{59.6, 47}, {59.9, 44.4}, {61, 43.6}, {62.1, 44.4}, {62.4, 47}}), dark, 4).flat();
    d.polygon(in({{65.6, 47}, {65.9, 44.4}, {67, 43.6}, {68.1, 44.4}, {68.4, 47}}), dark, 4).flat();
}

void shadow_hands(Drawing& d, const Moment&) {
    const auto& in = in_play;
    const Color dark = mix(ink, night, 0.2), seen = mix(lemon, cream, 0.5);
    d.line = dark;
    d.polygon(in({{24, 62},
                  {56, 46},
                  {92, 46},
                  {93, 48},
                  {90, 51},
                  {74, 52.6},
                  {86, 53},
                  {88.4, 54.6},
                  {86, 56.4},
                  {72, 56.6},
                  {60, 55},
                  {46, 62},
                  {44, 70},
                  {0, 70},
                  {0, 62}}),
              dark, 7)
        .flat();
    d.circle(in(71.6, 48.8), 11, seen).detail();

    for (const auto& [left, right] : {std::pair{102.0, 106.0}, {112.0, 116.0}})
        in.box(d, left, 20, right, 36, dark, 14).flat();
    in.box(d, 90, 4, 94, 31, dark, 26).flat();
    in.box(d, 123, 4, 127, 20, dark, 26).flat();
    for (const Point tip : {in(92, 30.6), in(125, 19.6)})  // their nails let light through
        d.ellipse(tip + Point{0, -26}, 17, 21, mix(dark, seen, 0.25)).detail();
    in.box(d, 99, 21, 104, 24, dark, 12).flat();
    in.box(d, 102, 20, 106, 24, dark, 5).flat();
    in.box(d, 112, 20, 116, 24, dark, 5).flat();
    d.polygon(in({{102, 32},
                  {120, 32},
                  {125, 36},
                  {126.4, 40},
                  {124, 43.6},
                  {117, 46.4},
                  {113, 49},
                  {112.6, 63},
                  {90, 63},
                  {96, 62},
                  {102, 59}}),
              dark, 16)
        .flat();
    in.box(d, 102, 32, 110, 46, dark, 0).flat();
    d.polygon(in({{116, 46}, {121, 47}, {122, 49}, {120, 50}, {112, 50}}), dark, 8).flat();
    d.ellipse(in(115, 38), 13, 15, seen).detail();
    d.polygon(in({{115, 21}, {134, 21}, {134, 27}, {115, 27}}), dark, 2).flat();
    in.box(d, 0, 62, 134, 70, dark, 0).flat();
}

// Three who still wait for the cake. They sleep with their mouths shut, and wake with them open.

constexpr half::InRoom in_table{50, 4};

void guest(Drawing& d, double x, Color color, Color dress, int which) {
    const auto& in = in_table;
    d.part();
    in.box(d, x - 8, 25, x + 8, 31, dress, 40).depth(10);
    d.part();
    if (which == 0)
        for (const double side : {-1.0, 1.0}) {
            d.circle(in(x + side * 6.6, 17.4), 44, color).depth(8);
            d.circle(in(x + side * 6.6, 17.4), 22, rose).detail();
        }
    if (which == 1)
        for (const double side : {-1.0, 1.0})
            for (int i = 0; i < 4; ++i)
                d.circle(in(x + side * (8.4 + i % 2 * 0.5), 20 + i * 2.4), 28, honey).depth(6);
    if (which == 2)
        for (const double side : {-1.0, 1.0})
            d.blob(in({{x + side * 4, 18}, {x + side * 9.6, 14.4}, {x + side * 8.6, 20}}), color).depth(8);
    d.part();
    const Shape& head = d.ellipse(in(x, 22.4), 8 * half::cell, 6.6 * half::cell, color).depth(14);
    for (const double side : {-1.0, 1.0})
        d.circle(in(x + side * 5.6, 24.6), 17, rose).detail().see_through(0.5).on(head);
    if (which == 2) {
        d.ellipse(in(x, 23.4), 34, 22, lit(color, 0.3)).depth(3);
        for (const double side : {-1.0, 1.0}) d.ellipse(in(x + side * 0.8, 23.4), 5, 9, brick).detail();
    } else {
        d.ellipse(in(x, 23.2), which ? 9 : 17, which ? 7 : 11, which ? rose : ink).detail();
    }
    const Shape& mouth = d.blob(
        in({{x - 4.6, 25}, {x, 25.8}, {x + 4.6, 25}, {x + 3.4, 28.2}, {x, 29}, {x - 3.4, 28.2}}), brick);
    for (int i = 0; i < 5; ++i)
        d.polygon(in({{x - 4.3 + i * 1.8, 25}, {x - 2.7 + i * 1.8, 25}, {x - 3.5 + i * 1.8, 26.9}}), cream)
            .detail()
            .on(mouth);
    d.part();
    const Shape& hat =
        d.polygon(in({{x - 6.2, 15}, {x + 6.2, 15}, {x + 5.4, 17.6}, {x - 5.4, 17.6}}), paper[which * 2], 3)
            .depth(8);
    for (int i = 0; i < 6; ++i) d.circle(in(x - 5 + i * 2, 16.6), 7, paper[which * 2 + 1]).detail().on(hat);
    in.box(d, x - 6.4, 14.8, x + 6.4, 15.7, lemon, 5).depth(3);
}

void party_guests(Drawing& d, const Moment&) {
    guest(d, 78, tan, sea, 0);
    guest(d, 104, skin, orchid, 1);
    guest(d, 130, rose, leaf, 2);
    for (const double x : {71.0, 143.0}) in_table.box(d, x, 31, x + 2, 38, bark, 2).depth(5);
}

void shut_mouths(Drawing& d, const Moment&) {
    const auto& in = in_table;
    const Color faces[] = {tan, skin, rose};
    for (int i = 0; i < 3; ++i) {
        const double x = 78 + i * 26;
        d.ellipse(in(x, 26.7), 86, 36, faces[i]).detail();
        d.stroke(curve({in(x - 2, 26), in(x, 26.8), in(x + 2, 26)}), {4}, brick).bare();
        d.blob(in({{x + 1.8, 26.4}, {x + 2.3, 28}, {x + 1.8, 28.5}, {x + 1.3, 28}}), ice).detail();
        for (const double side : {-1.0, 1.0}) eyelid(d, in(x + side * 3, 20), 0.62, faces[i]);
    }
}

void table_cloth(Drawing& d, const Moment&) {
    const auto& in = in_table;
    const Shape& slice = d.polygon(in({{52, 38}, {68, 30}, {68, 38}}), lit(honey, 0.4), 2).depth(8);
    for (const double y : {33.0, 35.6}) in.box(d, 50, y, 68, y + 1, red, 0).detail().on(slice);
    d.stroke({in(52.6, 38), in(68, 30.3)}, {9}, rose).detail().on(slice);
    icing(d, in(67.6, 30), in(146.4, 0).x, cream, 46);
    in.box(d, 67.6, 30, 146.4, 31.6, cream, 4).depth(5);
    d.part();
    for (int i = 0; i < 3; ++i) in.box(d, 76 - 0.4, 27 + i, 79.4, 28 + i, i % 2 ? sky : smoke, 7).depth(3);
    d.part();  // she has fallen asleep with her hand in the air
    in.box(d, 92, 17, 97, 26, orchid, 20).depth(9);
    d.blob(in({{92.2, 25}, {96.8, 25}, {97.4, 27.6}, {96, 29}, {93, 29}, {91.7, 27.6}}), skin).depth(7);
    d.part();
    d.ellipse(in(109.5, 30), 52, 9, smoke).depth(3);
    d.part();
    d.line_to(in(123.6, 29), in(125.4, 22.6), 4, red);
    const Shape& glass =
        d.polygon(in({{121.8, 27}, {124.2, 27}, {124, 30}, {122, 30}}), lit(orange, 0.2), 3).depth(4);
    in.box(d, 121.6, 26.8, 124.4, 27.8, ice, 2).detail().on(glass);
    d.part();  // a cupboard, from which one can see all of it
    in.box(d, 149.8, 16, 170, 28, cocoa, 4).depth(9);
    in.box(d, 149.4, 15.9, 170, 17, tan, 3).depth(4);
    for (const double x : {151.0, 161.0}) {
        in.box(d, x, 18.4, x + 8.6, 26.6, bark, 5).depth(5);
        d.circle(in(x + (x < 155 ? 7.4 : 1.2), 22.4), 7, honey).detail();
    }
}

// Downstairs the four who hunt here dance. One runs over their heads, and back between their legs.

constexpr half::InRoom in_conga{0, 64};
const Color dancer = mix(ink, grape, 0.4);
constexpr double dancers[] = {15, 40, 64, 90};

void conga_legs(Drawing& d, const Moment& m) {
    const auto& in = in_conga;
    for (int i = 0; i < 4; ++i) {
        const double x = dancers[i] + 0.7 * m.wave(1), kick = (i % 2 ? -1 : 1) * m.wave(1);
        for (const double side : {-1.0, 1.0}) {
            const double out = std::max(0.0, kick * side) * 5;
            d.part();
            const Point hip = in(x + side * 2.6, 90), foot = in(x + side * (3.4 + out), 95.4 - out * 0.5);
            d.line_to(hip, foot, 20, dancer).depth(5);
            d.ellipse(foot + Point{side * 12, 2}, 27, 13, paper[(i + 2) % std::size(paper)]).depth(4);
        }
        d.part();
        const Shape& body =
            d.blob(in({{x - 5, 84}, {x + 5, 84}, {x + 6, 90}, {x, 92}, {x - 6, 90}}), dancer).depth(12);
        d.polygon(in({{x - 1.8, 86}, {x + 1.8, 87.4}, {x + 1.8, 86}, {x - 1.8, 87.4}}), paper[i], 4)
            .detail()
            .on(body);
        if (i == 3) continue;
        d.part();  // hands on the next one's hips
        d.stroke(curve({in(x + 4, 86), in(x + 12, 88.5 + m.wave(2)), in(dancers[i + 1] - 4.6, 88)}), {9},
                 dancer);
        d.circle(in(dancers[i + 1] - 4.8, 88), 15, lit(dancer, 0.2)).depth(3);
    }
    d.part();  // who lives in the hat
    in.box(d, 85, 74, 95, 85, brick, 2).fade(ink).flat();
    for (const double x : {88.4, 91.6}) {
        d.blob(in({{x - 0.9, 81},
                   {x - 0.8, 77 + 0.4 * m.wave(1)},
                   {x + 0.8, 77 + 0.4 * m.wave(1)},
                   {x + 0.9, 81}}),
               cream)
            .depth(4);
        d.ellipse(in(x, 79), 5, 20, rose).detail();
    }
    d.ellipse(in(90, 83), 48, 34, cream).depth(6);
    for (const double x : {88.8, 91.2}) {
        d.circle(in(x, 82.4), 10, lit(cream, 0.8)).depth(2);
        d.circle(in(x, 82.4) + Point{0, -4}, 4, ink).detail();
    }
}

void dancing_face(Drawing& d, Point at, double size, Color lips) {
    for (const double side : {-1.0, 1.0}) {
        d.circle(at + Point{side * 42, 0} * size, 25 * size, cream).depth(4);
        d.circle(at + Point{side * 42 + 7, 5} * size, 9 * size, ink).detail();
    }
    const Shape& grin =
        d.blob({at + Point{-74, 28} * size, at + Point{0, 42} * size, at + Point{74, 28} * size,
                at + Point{44, 66} * size, at + Point{-44, 66} * size},
               lips);
    for (int i = 0; i < 8; ++i)
        d.polygon({at + Point{-64.0 + i * 16, 28} * size, at + Point{-50.0 + i * 16, 28} * size,
                   at + Point{-57.0 + i * 16, 50} * size},
                  cream)
            .detail()
            .on(grin);
}

void conga_heads(Drawing& d, const Moment&) {
    const auto& in = in_conga;
    const Shape& shade =
        d.polygon(in({{5, 80}, {11, 77}, {19, 77}, {25, 80}, {25, 85}, {5, 85}}), mix(dancer, grape, 0.35), 4)
            .depth(12);
    for (int i = 0; i < 10; ++i) d.circle(in(6 + i * 2, 84.6), 9, lemon).detail().on(shade);
    dancing_face(d, in(15, 80), 0.8, brick);
    d.part();
    const Shape& dough = in.box(d, 31, 78, 49, 85, mix(dancer, honey, 0.25), 8).depth(14);
    for (const auto& [x, y] : {std::pair{33.0, 80.0}, {47.0, 83.0}, {34.4, 83.6}, {46.0, 79.6}})
        d.circle(in(x, y), 9, lit(dancer, 0.3)).detail().on(dough);
    dancing_face(d, in(40, 80.4), 0.85, red);
    d.part();  // its hat, for the party
    const Shape& cone = d.polygon(in({{39, 78.2}, {40, 75}, {41, 75}, {42, 78.2}}), mint, 4).depth(6);
    for (const double y : {76.0, 77.2}) d.circle(in(40.5, y), 5, red).detail().on(cone);
    d.part();
    d.polygon(in({{54, 79}, {60, 76}, {68, 76}, {74, 79}, {74, 83}, {70, 85}, {58, 85}, {54, 83}}), dancer,
              12)
        .depth(16);
    d.line_to(in(57.4, 79.4), in(61, 77.6), 8, lit(dancer, 0.45)).detail();
    dancing_face(d, in(64, 79.4), 0.9, brick);
    d.part();  // a hat with a way through
    for (const auto& [left, right] : {std::pair{84.0, 85.1}, {94.9, 96.0}})
        in.box(d, left, 74, right, 85, dancer, 3).depth(4);
    for (const auto& [left, right] : {std::pair{79.0, 85.0}, {95.0, 99.0}})
        in.box(d, left, 79, right, 81, dancer, 8).depth(5);
    d.part();  // arms on shoulders, all along the line: who falls runs on over them
    const Shape& arms = in.box(d, 2, 88, 84, 90, dancer, 8).depth(7);
    for (int i = 0; i < 4; ++i) {
        const double x = dancers[i] - 7;
        in.box(d, x - 2.4, 88, x - 1.6, 90, cream, 0).detail().on(arms);
        d.part();
        for (int finger = 0; finger < 4; ++finger)
            d.ellipse(in(x + finger * 0.8, 89.4), 7, 15, lit(dancer, 0.25)).depth(3);
    }
    d.part();  // and the wand
    in.box(d, 95, 64, 97, 74, ink, 4).depth(6);
    for (const double y : {64.0, 72.6}) in.box(d, 95, y, 97, y + 1.4, cream, 4).detail();
    paint_speech(d, "CONGA!", in(19, 70), 40, in(17, 77.6));
}

// The last one. Nobody dares.
void cupcake(Drawing& d, const Moment&) {
    const Shape& paper_cup = d.polygon({{16, 56}, {112, 56}, {104, 111}, {24, 111}}, sky, 4).depth(8);
    for (int i = 0; i < 6; ++i)
        d.line_to({27.0 + i * 15, 58}, {32.0 + i * 13, 110}, 3, shaded(sky, 0.2)).detail().on(paper_cup);
    d.part();
    d.blob({{6, 54},
            {16, 34},
            {38, 18},
            {64, 12},
            {90, 18},
            {112, 34},
            {122, 54},
            {100, 66},
            {64, 62},
            {28, 66}},
           rose)
        .depth(10);
    d.circle({64, 11}, 10, red).depth(3);
    for (const double x : {50.0, 78.0}) paint_bend(d, {x, 42}, 8, 5, 3);
    d.ellipse({64, 53}, 5, 4, brick).detail();
}

// It trembles on its plate, and throws whoever treads on it.
void jelly(Drawing& d, const Moment& m) {
    const double sway = 5 * m.wave(1), sink = 3 * m.wave(2);
    d.ellipse({64, 88}, 63, 8, cream).depth(3);
    d.part();
    const Shape& pudding = d.blob({{8, 86},
                                   {16 + sway / 2, 44 + sink},
                                   {34 + sway, 14 + sink},
                                   {64 + sway, 8 + sink},
                                   {94 + sway, 14 + sink},
                                   {112 + sway / 2, 44 + sink},
                                   {120, 86},
                                   {64, 92}},
                                  leaf)
                               .fade(lit(leaf, 0.4))
                               .depth(10);
    for (const double x : {30.0, 52.0, 76.0, 98.0})
        d.line_to({x + (64 - x) * 0.3 + sway, 18 + sink}, {x, 80}, 4, lit(leaf, 0.4)).detail().on(pudding);
    d.circle({64 + sway, 4 + sink}, 9, red).depth(3);
    for (const double x : {48.0, 80.0}) {
        d.circle({x + sway * 0.7, 46 + sink}, 9, cream).depth(2);
        d.circle({x + sway * 1.1, 47 + sink}, 4, ink).detail();
    }
    d.ellipse({64 + sway * 0.7, 66 + sink}, 7, 4 + std::abs(sink), brick).detail();
}

// The music. Its keys, its cassette and its loudspeakers are a way home.

constexpr half::InRoom in_music{0, 4};

void boombox_front(Drawing& d, const Moment&) {
    const auto& in = in_music;
    in.box(d, 6, 28, 106, 50.4, slate, 4).fade(night).flat();
    for (double x = 9; x < 105; x += 1.6)
        for (double y = 31; y < 46; y += 1.6) d.circle(in(x, y), 3, shaded(night, 0.4)).detail();
    const Shape& window = in.box(d, 46, 31, 74, 45, lit(lemon, 0.2), 9).depth(8);
    in.box(d, 46, 31, 74, 33.6, rose, 0).detail().on(window);
    for (const double y : {34.6, 42.4, 43.4}) in.box(d, 48, y, 72, y + 0.3, tan, 0).detail().on(window);
    in.box(d, 50, 34, 70, 41.4, cocoa, 50).detail().on(window);
}

void boombox(Drawing& d, const Moment&) {
    const auto& in = in_music;
    const Color shell = mix(red, rose, 0.3);
    in.box(d, 2, 22, 86, 30, shell, 4).depth(10);
    for (double x = 6; x < 84; x += 3) in.box(d, x, 26.4, x + 1.8, 28.6, int(x) % 4 ? lemon : mint, 3).flat();
    in.box(d, 2, 22, 86, 22.8, lit(shell, 0.4), 3).flat();
    const Color keys[] = {cream, sky, lemon};
    int key = 0;
    for (const auto& [left, top, right] :
         {std::array{30.0, 19.0, 33.0}, {33.0, 18.0, 36.0}, {74.0, 20.0, 78.0}}) {
        d.part();
        in.box(d, left, top, right, 22.4, keys[key++], 5).depth(6);
    }
    d.polygon(in({{34, 19}, {35.4, 20}, {34, 21}}), ink).detail();
    d.part();
    in.box(d, 52, 4, 58, 21, steel, 8).depth(10);  // the handle
    in.box(d, 53, 10, 57, 19.6, night, 8).depth(4);
    d.part();
    d.polygon(in({{2, 29.6}, {8, 30}, {26, 30}, {26, 43}, {8, 43}, {8, 64}, {2, 64}}), shell, 3).depth(10);
    for (const double y : {33.0, 38.0}) {
        d.circle(in(16, y + 1.6), 30, night).depth(5);
        d.line_to(in(16, y + 1.6), in(17, y + 0.2), 3, cream).detail();
    }
    d.part();
    d.polygon(in({{20, 46},
                  {36, 46},
                  {36, 50},
                  {66, 50},
                  {66, 46},
                  {104, 46},
                  {104, 20},
                  {110, 20},
                  {110, 64},
                  {20, 64}}),
              shell, 3)
        .depth(10);
    for (int i = 0; i < 18; ++i)  // how loud it is
        for (int up = 0; up < 2 + int(5 * scatter(i, 3)); ++up)
            in.box(d, 27 + i * 4, 61 - up * 1.6, 29.6 + i * 4, 62.2 - up * 1.6,
                   up > 4   ? red
                   : up > 2 ? lemon
                            : leaf,
                   2)
                .flat();
}

void cone(Drawing& d, const Moment& m) {
    const double thump = 9 * std::abs(m.wave(1));
    d.circle({256, 256}, 236, ink).depth(10);
    d.circle({256, 256}, 214, slate).depth(12);
    d.part();
    d.circle({256, 256}, 168 + thump, night).depth(16);
    d.circle({256, 256}, 120 + thump * 1.5, mix(night, grape, 0.4)).detail();
    d.part();
    d.circle({256, 256}, 62 + thump * 2, orchid).depth(14);
    for (int i = 0; i < 8; ++i) d.circle(Point{256, 256} + towards(i * 45) * 225, 7, smoke).detail();
}

void reel(Drawing& d, const Moment& m) {
    d.circle({96, 96}, 88, cream).depth(8);
    d.circle({96, 96}, 56, night).detail();
    for (int i = 0; i < 6; ++i)
        d.line_to(Point{96, 96} + towards(i * 60 - m.beat * 60) * 40,
                  Point{96, 96} + towards(i * 60 - m.beat * 60) * 60, 8, cream)
            .detail();
}

// Nearly empty: it has been a long party.
void battery(Drawing& d, const Moment&) {
    const Shape& body = d.box(10, 0, 192, 64, honey, 9).depth(9);
    d.box(10, 0, 74, 64, ink, 0).detail().on(body);
    d.box(0, 20, 12, 44, steel, 4).depth(3);
    for (int i = 0; i < 4; ++i)
        d.box(90 + i * 22, 22, 104 + i * 22, 42, i ? shaded(honey, 0.3) : red, 3).detail();
}

// It has rolled out of the jack's box.
void toy_block(Drawing& d, const Moment&) {
    const Shape& wood = d.box(0, 0, 96, 96, lemon, 9).depth(9);
    d.box(10, 10, 86, 86, lit(sky, 0.2), 6).detail().on(wood);
    for (const double side : {-1.0, 1.0}) {
        d.circle({48 + side * 15, 40}, 10, cream).depth(2);
        d.circle({48 + side * 15, 44}, 4.5, ink).detail();
    }
    d.stroke(curve({{32, 66}, {48, 60}, {64, 66}}), {4}, brick).bare();
}

// A dog of long balloons. Whoever twisted it had a big breath.

constexpr half::InRoom in_dog{24, 2};

void balloon_part(Drawing& d, double left, double top, double right, double foot, Color color) {
    d.part();
    const Shape& skin = in_dog.box(d, left, top, right, foot, color, 30).fade(shaded(color, 0.18)).depth(14);
    const bool lies = right - left > foot - top;
    if (lies)
        d.line_to(in_dog(left + 2.4, top + 1.6), in_dog(right - 5, top + 1.6), 8, lit(color, 0.6))
            .detail()
            .on(skin);
    else
        d.line_to(in_dog(left + 1.7, top + 2.4), in_dog(left + 1.7, foot - 5), 8, lit(color, 0.6))
            .detail()
            .on(skin);
}

void balloon_dog(Drawing& d, const Moment&) {
    const auto& in = in_dog;
    const Color rubber = lit(rose, 0.1);
    d.polygon(in({{28, 44}, {34, 41}, {38, 41}, {38, 44}}), rubber, 6).depth(8);
    balloon_part(d, 26.5, 20, 30.5, 34, rubber);  // its tail
    d.circle(in(31, 27), 13, brick).depth(3);
    d.line_to(in(30, 26), in(34.6, 27), 9, rubber);
    balloon_part(d, 34, 23.9, 41.4, 44, rubber);
    balloon_part(d, 70, 31.6, 77, 44, rubber);
    balloon_part(d, 40.6, 23.9, 70.8, 32, rubber);
    balloon_part(d, 70, 11.9, 77.2, 32, rubber);
    balloon_part(d, 76.6, 11.9, 94, 19, rubber);
    balloon_part(d, 78, 17.6, 82.4, 29, orchid);  // an ear
    for (const Point& at : {in(41, 28), in(70.4, 31.6), in(77, 15.4), in(80.2, 18)}) {
        d.part();
        d.circle(at, 15, brick).depth(5);
        d.circle(at, 6, shaded(brick)).detail();
    }
    d.part();
    d.circle(in(94.4, 15), 24, ink).depth(5);
    d.ellipse(in(94, 14.4), 7, 5, cream).detail();
    d.stroke(curve({in(85, 17), in(88, 18.2), in(91.6, 17)}), {3.4}, brick).bare();
}

// A board that floats up there, and a balloon giraffe that hangs its head down in the way. It is a nervous
// one.
void floating_board(Drawing& d, const Moment&) {
    constexpr half::InRoom in{106, 4};
    d.part();
    const Shape& back = in.box(d, 107, 17, 134, 21, sky, 30).fade(shaded(sky, 0.2)).depth(12);
    for (int i = 0; i < 6; ++i)
        d.circle(in(110 + i * 4.2, 19 + i % 2 * 0.6), 12, lit(sky, 0.4)).detail().on(back);
    d.line_to(in(109, 17.9), in(130, 17.9), 6, lit(sky, 0.7)).detail().on(back);
}

void balloon_giraffe(Drawing& d, const Moment& m) {
    const bool awake = m.frame > 0;
    const Shape& neck = d.box(0, 0, 80, 150, honey, 14).depth(12);
    for (int i = 0; i < 7; ++i)
        d.circle({22.0 + i % 2 * 38, 12.0 + i * 16}, 11 - i % 3 * 2, rust).detail().on(neck);
    d.part();
    d.box(0, 108, 80, 207, lit(honey, 0.15), 20).depth(10);
    for (const double x : {19.0, 61.0}) {
        const Point eye{x, 140};
        if (awake) {
            d.circle(eye, 19, cream).depth(3);
            d.circle(eye + Point{2 * m.wave(3), 0}, 5, ink).detail();
        } else {
            d.circle(eye, 15, cream).depth(3);
            d.circle(eye + Point{-6, 5}, 7, ink).detail();
        }
    }
    d.ellipse({40, 186}, 26, awake ? 17 : 13, lit(rose, 0.3)).detail();
    if (awake)
        d.ellipse({40, 190}, 13, 10 + 2 * m.wave(3), brick).detail();
    else
        for (const double x : {27.0, 53.0}) d.circle({x, 181}, 3, brick).detail();
}

// A mountain of presents. Something looks out of each.

constexpr half::InRoom in_gifts{42, 20};

void present(Drawing& d, double left, double top, double right, double foot, Color wrap, Color ribbon,
             double knot) {
    const auto& in = in_gifts;
    d.part();
    const Shape& box = in.box(d, left, top, right, foot, wrap, 3).depth(12);
    for (int row = 0; row * 3.4 < foot - top; ++row)
        for (int i = 0; left + i * 4 < right; ++i) {
            const Point at = in(left + 1.4 + i * 4 + row % 2 * 2, top + 5 + row * 3.4);
            d.polygon({at + Point{0, -11}, at + Point{11, 0}, at + Point{0, 11}, at + Point{-11, 0}},
                      lit(wrap, 0.3))
                .detail()
                .on(box);
        }
    in.box(d, knot - 1.6, top, knot + 1.6, foot, ribbon, 0).detail().on(box);
    in.box(d, left, top + 9.6, right, top + 11.6, ribbon, 0).detail().on(box);
    d.part();
    const Shape& lid = in.box(d, left - 0.5, top, right + 0.4, top + 2.8, lit(wrap, 0.12), 5).depth(7);
    in.box(d, knot - 1.6, top, knot + 1.6, top + 2.8, lit(ribbon, 0.2), 0).detail().on(lid);
    const double gap = std::min(9.0, (right - left) / 2 - 1);  // to look out of
    in.box(d, knot - gap, top + 3, knot + gap, top + 7.6, ink, 20).flat();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob({in(knot, top + 1.6), in(knot + side * 3, top + 0.2), in(knot + side * 5, top + 1.6),
                in(knot + side * 3, top + 3)},
               ribbon)
            .depth(5);
    d.circle(in(knot, top + 1.6), 12, shaded(ribbon, 0.15)).depth(3);
}

void present_mountain(Drawing& d, const Moment&) {
    present(d, 135, 24, 196, 60, grape, lemon, 156);
    present(d, 121, 35, 135.2, 60, orange, cream, 128);
    present(d, 84, 35, 109, 60, teal, rose, 97);
    in_gifts.box(d, 108.6, 45, 121.4, 60, brick, 3).depth(8);
    present(d, 44, 45, 84.4, 60, red, honey, 63);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob(
             in_gifts({{156, 23.6}, {156 + side * 2, 21.8}, {156 + side * 3.4, 22}, {156 + side * 3.2, 24}}),
             honey)
            .depth(6);
    d.circle(in_gifts(156, 23), 16, orange).depth(4);
}

// A string of lights; each glows in its turn.
void lights(Drawing& d, const Moment& m) {
    d.line_to({0, 7}, {m.width, 7}, 2, honey);
    for (int i = 0; i * 32 + 16 < m.width; ++i) {
        const bool bright = (i + m.frame / 2) % 4 == 0;
        const Color color = paper[i % std::size(paper)];
        d.part();
        if (bright) d.circle({i * 32.0 + 16, 24}, 20, lit(color, 0.5)).detail().see_through(0.35);
        d.ellipse({i * 32.0 + 16, 22}, 7, 11, bright ? lit(color, 0.6) : color).depth(bright ? 0 : 4);
    }
}

// Lemonade, as high as the room. One is drunk without being asked.

constexpr half::InRoom in_glass{40, 4};

void stripes_along(Drawing& d, const Shape& straw, Point from, Point to, double wide) {
    const double far = length(to - from);
    const Point step = (to - from) * (1 / far), across{-step.y * wide, step.x * wide};
    for (double at = 0; at < far; at += 64) {
        const Point a = from + step * at, b = from + step * (at + 30);
        d.polygon({a - across, b - across, b + across + step * 20, a + across + step * 20}, red)
            .detail()
            .on(straw);
    }
}

void lemonade(Drawing& d, const Moment&) {
    const auto& in = in_glass;
    const Shape& straw = d.line_to(in(83.5, 13), in(58, 42), 15, cream);
    stripes_along(d, straw, in(83.5, 13), in(58, 42), 24);
    d.part();
    const Shape& drink = d.polygon(in({{47, 17}, {84, 17}, {84, 42}, {47, 42}}), lit(lemon, 0.1))
                             .fade(honey)
                             .flat()
                             .see_through(0.8);
    d.line_to(in(47, 17.2), in(84, 17.2), 5, cream).detail().on(drink);
    for (int i = 0; i < 70; ++i)
        d.circle(in(49 + 34 * scatter(i), 18.6 + 23 * scatter(i, 4)), 2.5 + 6 * scatter(i, 9), cream)
            .detail()
            .see_through(0.55)
            .on(drink);
}

void glass(Drawing& d, const Moment&) {
    const auto& in = in_glass;
    for (const auto& [left, top, right, foot] :
         {std::array{46.0, 14.0, 49.0, 37.0}, {82.0, 12.0, 85.0, 42.4}}) {
        d.part();
        const Shape& wall = in.box(d, left, top, right, foot, lit(ice, 0.2), 9).depth(6);
        in.box(d, left + 0.6, top + 1.4, left + 1.2, foot - 2, cream, 4).detail().on(wall);
    }
    for (const auto& [left, top, right] : {std::array{54.0, 26.0, 62.0}, {71.0, 20.0, 78.0}}) {
        d.part();
        const Shape& cube = in.box(d, left, top, right, top + 5.4, ice, 10).depth(9).see_through(0.85);
        d.line_to(in(left + 1, top + 1.2), in(right - 3, top + 1.2), 5, cream).detail().on(cube);
        d.line_to(in(left + 1.4, top + 4.4), in(left + 3, top + 2.6), 3, cream).detail().on(cube);
    }
    d.part();  // half a slice of lemon swims on top
    d.polygon(in({{57.6, 16}, {73.4, 16}, {71.6, 20.6}, {68, 23}, {63, 23}, {59.4, 20.6}}), honey, 14)
        .depth(5);
    d.polygon(in({{59, 16.5}, {72, 16.5}, {70.4, 20}, {67.4, 21.8}, {63.6, 21.8}, {60.6, 20}}), cream, 10)
        .detail();
    for (int i = 0; i < 4; ++i) {
        const double from = -78 + i * 40, to = from + 34;
        const Point core = in(65.5, 16.8);
        d.polygon({core, core + towards(from) * 76, core + towards(to) * 76}, lemon, 4).detail();
    }
    d.part();
    const Shape& straw = d.polygon(in({{82, 12},
                                       {85.6, 12},
                                       {89, 15.8},
                                       {111, 27},
                                       {120, 27},
                                       {150, 42},
                                       {150, 45},
                                       {119, 29.6},
                                       {110, 29.6},
                                       {84, 17.4}}),
                                   cream, 4)
                             .depth(8);
    stripes_along(d, straw, in(84, 14.6), in(110.6, 28), 60);
    stripes_along(d, straw, in(111, 28.2), in(119.6, 28.2), 60);
    stripes_along(d, straw, in(120.6, 28.4), in(150, 43.2), 60);
}

// A chair in slippers, a whoopee cushion, and the hand that has put it there

constexpr half::InRoom in_chair{34, 4};

void chair_back(Drawing& d, const Moment&) {
    const auto& in = in_chair;
    const Color wood = mix(teal, sea, 0.3);
    for (const double x : {45.0, 101.0}) in.box(d, x, 7, x + 4, 26, wood, 8).depth(8);
    d.part();
    const Shape& board =
        d.blob(in({{44, 9}, {60, 6.6}, {75, 5.6}, {90, 6.6}, {106, 9}, {106, 17}, {75, 18}, {44, 17}}), wood)
            .depth(12);
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 3; ++i)
            d.circle(in(75 + side * (12 + i * 6.5), 12), 22 - i * 4, paper[i]).detail().on(board);
    for (const double x : {56.0, 66.0, 82.0, 92.0}) in.box(d, x, 17, x + 2, 26, wood, 4).depth(5);
    in.box(d, 46, 28, 104, 41, mix(ink, night, 0.4), 2).flat().see_through(0.55);
}

void chair(Drawing& d, const Moment&) {
    const auto& in = in_chair;
    const Color wood = lit(mix(teal, sea, 0.3), 0.1);
    for (const auto& [x, sole] : {std::pair{42.0, 42.0}, {104.0, 102.0}}) {
        in.box(d, x, 27, x + 4, 35, wood, 4).depth(7);
        d.part();
        const Shape& slipper = d.polygon(in({{sole - 6, 40},
                                             {sole, 37},
                                             {sole + 6, 37},
                                             {sole + 12, 40},
                                             {sole + 12, 42},
                                             {sole - 6, 42}}),
                                         rose, 7)
                                   .depth(9);
        d.circle(in(sole + 3, 39.4), 15, cream).detail().on(slipper);
        d.part();
    }
    in.box(d, 41.6, 25, 108.4, 28, wood, 8).depth(9);
    for (double x = 45; x < 106; x += 6) d.circle(in(x, 26.6), 6, lemon).detail();
    d.part();  // shh
    const Shape& cushion =
        d.blob(in({{64, 25}, {64.6, 22.6}, {69, 21}, {73, 20.6}, {77, 21}, {81, 22.4}, {82, 25}}),
               mix(red, rose, 0.5))
            .depth(10);
    d.line_to(in(68, 22.4), in(75, 21.9), 5, lit(rose, 0.5)).detail().on(cushion);
    d.polygon(in({{81, 23}, {85.4, 21.8}, {86, 23.4}, {85.4, 25}, {81, 24.8}}), rose, 4).depth(4);
    d.part();  // a hand from above, to feel whether it is full
    d.blob(in({{88, 3}, {102, 3}, {104, 8}, {101, 13}, {96, 14.4}, {92, 14}, {88, 9}}), skin).depth(12);
    for (const double x : {97.0, 100.4})
        d.blob(in({{x, 10}, {x + 3, 10}, {x + 3.2, 15}, {x + 1.4, 16.6}, {x - 0.4, 15}}), skin).depth(7);
    d.part();  // who sleeps below
    d.blob(in({{70, 28}, {74, 28}, {74.4, 35}, {73.4, 38.8}, {72, 39.2}, {70.6, 38.8}, {69.6, 35}}), grape)
        .depth(9);
    for (const double side : {-1.0, 1.0})
        d.polygon(
             in({{72 + side * 0.4, 29}, {72 + side * 2.3, 29}, {72 + side * 2.4, 36}, {72 + side * 0.5, 34}}),
             night, 6)
            .depth(4);
}

// The same for the smallest guest
void small_chair(Drawing& d, const Moment&) {
    constexpr half::InRoom in{18, 28};
    const Color wood = lit(mix(teal, sea, 0.3), 0.1);
    for (const double x : {19.2, 22.8}) in.box(d, x, 30, x + 1, 37, shaded(wood, 0.2), 4).depth(4);
    const Shape& back = in.box(d, 18.6, 28.6, 24.4, 33, shaded(wood, 0.15), 14).depth(7);
    for (int i = 0; i < 3; ++i) d.circle(in(20 + i * 1.5, 30.8), 8, paper[i]).detail().on(back);
    d.part();
    for (const double x : {19.0, 23.2}) in.box(d, x, 38, x + 0.8, 40, shaded(wood, 0.35), 2).flat();
    in.box(d, 19, 36, 25, 39, wood, 8).depth(8);
    for (double x = 20; x < 25; x += 1) d.circle(in(x, 37.6), 4, lemon).detail();
}

// It flinches when the cushion is heard.
void finger(Drawing& d, const Moment&) {
    constexpr half::InRoom in{92, 4};
    in.box(d, 92, 8, 96, 24, skin, 22).depth(9);
    in.box(d, 92.9, 20.8, 95.1, 23.6, rose, 12).depth(2);
    d.line_to(in(92.6, 15), in(95.2, 15), 2, tan).detail();
}

// The doorman holds a paw to his mouth. In the escape he has taken it away.

constexpr half::InRoom in_hall{20, 4};

// To who stands before him and doesn't
void smile(Drawing& d, const Moment& m) {
    if (m.frame) paint_speech(d, "SMILE!", {20, 46}, 22, {196, 8});
}

void doorman_head(Drawing& d, const Moment&) {
    const auto& in = in_hall;
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(92 + side * 12.6, 8.4), 74, tan).depth(14);
        d.circle(in(92 + side * 12.6, 8.4), 42, rose).detail();
    }
    d.part();
    d.ellipse(in(92, 18), 17 * half::cell, 13 * half::cell, tan).depth(18);
    d.ellipse(in(92, 22.4), 9 * half::cell, 7 * half::cell, cream).detail();
    const Shape& mouth =
        d.blob(in({{84.6, 22}, {92, 21}, {99.4, 22}, {98.6, 27}, {92, 29.6}, {85.4, 27}}), brick);
    d.ellipse(in(92, 29), 70, 34, rose).detail().on(mouth);
    for (int i = 0; i < 6; ++i)
        d.polygon(in({{85 + i * 2.4, 21}, {87.2 + i * 2.4, 21}, {86.1 + i * 2.4, 24}}), cream, 2)
            .detail()
            .on(mouth);
    d.ellipse(in(92, 19.4), 42, 26, ink).depth(4);
    d.ellipse(in(91, 18.8), 12, 6, lit(ink, 0.5)).detail();
}

void doorman(Drawing& d, const Moment&) {
    const auto& in = in_hall;
    const Color uniform = mix(red, brick, 0.35);
    const Shape& coat = d.polygon(in({{82, 30}, {106, 30}, {107, 47}, {81, 47}}), uniform, 12).depth(16);
    for (int i = 0; i < 4; ++i) d.circle(in(94, 34.4 + i * 3.6), 13, honey).depth(4).on(coat);
    d.part();  // the arm that is a bridge
    const Shape& arm = in.box(d, 81.8, 30, 106.4, 34.4, lit(uniform, 0.12), 26).depth(9);
    in.box(d, 100, 30, 101.4, 34.4, honey, 0).detail().on(arm);
    d.ellipse(in(104.6, 32.2), 32, 36, tan).depth(7);
    d.part();
    const Shape& leg =
        d.polygon(in({{50, 46}, {58, 42}, {82, 42}, {84, 48}, {48, 48}}), mix(night, sea, 0.3), 8).depth(12);
    in.box(d, 58, 44.4, 84, 45, honey, 0).detail().on(leg);
    d.part();
    in.box(d, 64, 40, 67, 42.6, red, 7).depth(5);  // a patch on his knee
    d.part();
    const Shape& foot =
        d.polygon(in({{49.6, 46.2}, {58, 42}, {61, 42}, {61, 48}, {49.6, 48}}), tan, 8).depth(9);
    d.circle(in(56.6, 45.6), 16, rose).detail().on(foot);

    d.part();  // the rail in the cloakroom
    in.box(d, 22, 24, 44, 25.4, honey, 7).depth(5);
    for (const double x : {23.0, 42.6}) in.box(d, x, 25, x + 0.8, 46, honey, 4).depth(3);
}

// Somebody hides in a coat. Whoever pulls a face at him sees how brave he is.
void shy_coat(Drawing& d, const Moment& m) {
    const bool awake = m.frame > 0;
    const double kick = awake ? 9 * m.wave(3) : 0;
    d.line_to({40, 0}, {40, 168}, 5, smoke);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.line_to({40 + side * 13, 276}, {40 + side * (15 + kick), 304}, 8, ink);
        d.ellipse({40 + side * (19 + kick), 310}, 16, 9, brick).depth(4);
    }
    d.part();
    const Shape& cloth =
        d.polygon({{20, 222}, {60, 222}, {77, 242}, {78, 294}, {2, 294}, {3, 242}}, moss, 8).depth(10);
    d.line_to({40, 226}, {40, 294}, 2.4, shaded(moss)).detail().on(cloth);
    for (int i = 0; i < 3; ++i) d.circle({47, 246.0 + i * 17}, 5, lemon).detail().on(cloth);
    d.part();
    d.ellipse({40, 202}, 33, 33, mix(ink, night, 0.5)).depth(6);
    for (const double side : {-1.0, 1.0}) {
        const Point eye{40 + side * 14, 198};
        if (awake) {
            d.circle(eye, 14, cream).depth(3);
            d.circle(eye + Point{2 * m.wave(3), 1}, 3.5, ink).detail();
        } else {
            paint_bend(d, eye, 9, 5, 3, cream);
        }
    }
    if (awake) {
        const Shape& scream = d.ellipse({40, 222}, 14, 11 + 2 * m.wave(2), brick).depth(3);
        for (const double x : {31.0, 37.5, 44.0})
            d.polygon({{x, 211}, {x + 5, 211}, {x + 2.5, 218}}, cream).detail().on(scream);
    }
    d.part();  // his hat, which flies off
    const double up = awake ? 14 + 4 * m.wave(2) : 0;
    d.box(16, 142 - up, 64, 172 - up, mix(ink, moss, 0.4), 8).depth(6);
    d.box(16, 160 - up, 64, 168 - up, red, 0).detail();
    d.box(2, 168 - up, 78, 177 - up, mix(ink, moss, 0.4), 4).depth(4);
}

// It hangs where one comes in, and is read too late.
void guest_list(Drawing& d, const Moment&) {
    const Shape& sheet = d.box(4, 12, 252, 348, cream, 6).depth(7);
    d.box(96, 2, 160, 24, steel, 6).depth(4);
    d.line_to({24, 62}, {232, 62}, 3, red).detail().on(sheet);
    paint_centred(d, "GUEST LIST", {128, 30}, 26, brick);
    const char* const names[] = {"MR LAMP", "AUNT DOUGH", "A BALLOON", "UNCLE HAT"};
    for (int i = 0; i < 4; ++i) {
        const double y = 80 + i * 48;
        paint_text(d, names[i], {66, y + 1}, 19, night);
        d.ellipse({38, y + 12}, 19, 17, ink).detail();
        for (const double side : {-1.0, 1.0}) {
            d.circle({38 + side * 7, y + 8}, 5, cream).detail();
            d.circle({39 + side * 7, y + 9}, 2, red).detail();
            d.polygon({{38 + side * 5 - 4, y + 16}, {38 + side * 5 + 4, y + 16}, {38 + side * 5, y + 24}},
                      cream)
                .detail();
        }
    }
    paint_centred(d, "SUPPER: YOU", {128, 288}, 24, red);
}

void doorman_paw(Drawing& d, const Moment&) {
    const auto& in = in_hall;
    d.ellipse(in(92, 24.8), 146, 74, cream).detail();
    d.stroke(curve({in(86, 24), in(89, 25), in(92, 24), in(95, 25), in(98, 24)}), {4}, brick).bare();
    d.part();
    d.blob(
         in({{89.6, 30}, {89.4, 24}, {90, 20.6}, {92, 19.4}, {94, 20.6}, {94.6, 24}, {97, 25.4}, {98.4, 30}}),
         cocoa)
        .depth(10);
    d.line_to(in(94.4, 25), in(94.6, 29), 3, bark).detail();
    for (const double side : {-1.0, 1.0}) eyelid(d, in(92 + side * 5.4, 13.4), 0.66, tan);
}

// What else is in a box of jokes: a fist on a spring. It can't bear to be looked at.
void glove(Drawing& d, const Moment& m) {
    const bool awake = m.frame > 0;
    std::vector<Point> coils;
    for (int i = awake ? 12 : 0; i < 15; ++i) coils.push_back({i % 2 ? 104.0 : 24.0, i * 26.0});
    d.stroke(coils, {8}, steel).depth(4);
    d.part();
    d.box(20, 356, 108, 396, cream, 8).depth(6);
    d.part();
    d.blob({{2, 410}, {28, 388}, {98, 388}, {126, 412}, {126, 480}, {100, 510}, {28, 510}, {2, 480}}, red)
        .depth(12);
    d.blob({{0, 420}, {22, 410}, {34, 440}, {26, 474}, {4, 470}}, lit(red, 0.12)).depth(6);
    for (const double x : {56.0, 96.0}) {
        const Point eye{x, 434};
        d.circle(eye, awake ? 18 : 14, cream).depth(3);
        d.circle(eye + Point{awake ? 2 * m.wave(3) : 3, 2}, awake ? 4 : 7, ink).detail();
        if (!awake)
            d.line_to(eye + Point{x < 76 ? -16.0 : 16.0, -20}, eye + Point{x < 76 ? 12.0 : -12.0, -10}, 5,
                      ink);
    }
    if (awake)
        d.ellipse({76, 474}, 14, 12 + 3 * m.wave(2), brick).depth(2);
    else
        d.line_to({62, 472}, {90, 472}, 4, brick);
}

// The cat has laid its head on the piano, and dreams that it can play.

constexpr half::InRoom in_ballroom{38, 6};

void pianist(Drawing& d, const Moment&) {
    const auto& in = in_ballroom;
    const Color fur = mix(ink, night, 0.55);
    d.stroke(curve({in(84, 33), in(94, 31), in(97, 24), in(92, 18), in(95, 12)}), {16}, fur);
    d.part();
    d.blob(in({{52, 38}, {58, 24}, {68, 15}, {80, 15}, {88, 23}, {90, 38}}), fur).depth(14);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.polygon(in({{63 + side * 4, 18}, {63 + side * 12.4, 12.6}, {63 + side * 12.6, 24}}), fur, 6)
            .depth(8);
        d.polygon(in({{63 + side * 7, 17.6}, {63 + side * 11, 15}, {63 + side * 11.1, 20.4}}), rose, 4)
            .detail();
    }
    d.part();
    d.ellipse(in(63, 27), 14.5 * half::cell, 10 * half::cell, fur).depth(14);
    d.ellipse(in(63, 31.6), 80, 54, mix(fur, smoke, 0.25)).detail();
    for (const double x : {57.0, 69.0}) d.ellipse(in(x, 26.2), 34, 33, mix(fur, smoke, 0.3)).detail();
    d.polygon(in({{61.6, 29}, {64.4, 29}, {63, 30.6}}), rose, 4).depth(2);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({in(63, 30.6), in(63 + side * 1.7, 32.4), in(63 + side * 4, 31.8)}), {3}, ink).bare();
        for (int i = 0; i < 3; ++i)
            d.line_to(in(63 + side * 6, 30 + i * 0.9), in(63 + side * 16, 28.8 + i * 1.7), 1.6, smoke)
                .detail();
    }
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Shape& paw = d.ellipse(in(63 + side * 16.6, 34), 52, 34, lit(fur, 0.1)).depth(8);
        for (const double toe : {-1.0, 0.0, 1.0})
            d.line_to(in(63 + side * 16.6 + toe * 1.3, 34.4), in(63 + side * 16.6 + toe * 1.4, 36), 2, ink)
                .detail()
                .on(paw);
    }
}

// Below the buffet one meets the shoes of whoever stands before it.

constexpr half::InRoom in_basement{14, 5};

void shoe(Drawing& d, double heel, double toe, Color leather, Color sock) {
    const auto& in = in_basement;
    const double way = toe > heel ? 1 : -1;
    d.part();
    const Shape& leg =
        d.polygon(in({{heel, 5}, {heel + way * 9, 5}, {heel + way * 9.4, 9}, {heel, 9}}), sock, 2).depth(7);
    for (double y = 5.4; y < 9; y += 1.3)
        d.line_to(in(heel, y), in(heel + way * 10, y), 4, cream).detail().on(leg);
    d.part();
    const Shape& upper = d.polygon(in({{heel, 7.4},
                                       {heel + way * 9.6, 7.4},
                                       {heel + way * 13, 9.2},
                                       {toe - way * 2, 10},
                                       {toe, 11.6},
                                       {toe, 13.4},
                                       {heel, 13.4}}),
                                   leather, 12)
                             .depth(9);
    for (int i = 0; i < 4; ++i)
        d.line_to(in(heel + way * (9 + i * 1.6), 8.2 + i * 0.5),
                  in(heel + way * (7.4 + i * 1.6), 10.4 + i * 0.4), 4, cream)
            .detail()
            .on(upper);
    d.part();
    in.box(d, std::min(heel, toe) - 0.2, 12.8, std::max(heel, toe) + 0.2, 14, cream, 5).depth(4);
}

void shoes(Drawing& d, const Moment&) {
    shoe(d, 16, 38, red, sky);
    shoe(d, 81, 59, sea, lemon);
}

const Table<Motif> pictures{
    {"spr_kidsparty_shoes", shoes},
    {"spr_kidsparty_pianist", pianist},
    {"spr_kidsparty_glove", glove, 128, 512},
    {"spr_kidsparty_doorman", doorman},
    {"spr_kidsparty_doormanhead", doorman_head},
    {"spr_kidsparty_smileplease", smile},
    {"spr_kidsparty_paw", doorman_paw},
    {"spr_kidsparty_coat", shy_coat},
    {"spr_kidsparty_guestlist", guest_list},
    {"spr_kidsparty_chair", chair},
    {"spr_kidsparty_chairback", chair_back},
    {"spr_kidsparty_glass", glass},
    {"spr_kidsparty_lemonade", lemonade},
    {"spr_kidsparty_lights", lights},
    {"spr_kidsparty_gifts", present_mountain},
    {"spr_kidsparty_balloondog", balloon_dog},
    {"spr_kidsparty_giraffe", balloon_giraffe},
    {"spr_kidsparty_board", floating_board},
    {"spr_kidsparty_finger", finger},
    {"spr_kidsparty_highchair", small_chair},
    {"spr_kidsparty_lid", sofa_lid, 128, 128},
    {"spr_kidsparty_oven", oven},
    {"spr_kidsparty_hoop", hoop},
    {"spr_kidsparty_lioncage", lion_cage},
    {"spr_kidsparty_battery", battery, 192, 64},
    {"spr_kidsparty_bassdrum", bass_drum, 192, 160},
    {"spr_kidsparty_jelly", jelly, 128, 96},
    {"spr_kidsparty_myturn", pinatas_turn, 320, 310},
    {"spr_kidsparty_conga", conga_heads},
    {"spr_kidsparty_congalegs", conga_legs},
    {"spr_kidsparty_butter", butter, 112, 160},
    {"spr_kidsparty_bait", bait, 96, 64},
    {"spr_kidsparty_mice", mice},
    {"spr_kidsparty_mouseparty", mouse_party},
    {"spr_kidsparty_chatter", chatter},
    {"spr_kidsparty_jokes", jokes},
    {"spr_kidsparty_cupcake", cupcake, 128, 112},
    {"spr_kidsparty_pillow", pillow, 128, 192},
    {"spr_kidsparty_rump", pinata_paper, 64, 256},
    {"spr_kidsparty_drumskin", drum_skin, 32, 288},
    {"spr_kidsparty_block", toy_block, 96, 96},
    {"spr_kidsparty_boombox", boombox},
    {"spr_kidsparty_boomboxfront", boombox_front},
    {"spr_kidsparty_cone", cone, 512, 512},
    {"spr_kidsparty_reel", reel, 192, 192},
    {"spr_kidsparty_guests", party_guests},
    {"spr_kidsparty_shutmouths", shut_mouths},
    {"spr_kidsparty_table", table_cloth},
    {"spr_kidsparty_shadows", shadow_hands},
    {"spr_kidsparty_screen", bright_sheet},
    {"spr_kidsparty_clown", clown_tongue},
    {"spr_kidsparty_clownhead", clown_head},
    {"spr_kidsparty_lavasofa", lava_sofa},
    {"spr_kidsparty_lavasofaback", lava_sofa_back},
    {"spr_kidsparty_drums", drum_tower},
    {"spr_kidsparty_drumsinside", drums_inside},
    {"spr_kidsparty_fridge", fridge},
    {"spr_kidsparty_fridgeinside", fridge_inside},
    {"spr_kidsparty_stovetop", stove_top},
    {"spr_kidsparty_cakemouth", cake_mouth},
    {"spr_kidsparty_cake", cake},
    {"spr_kidsparty_cakeshut", cake_shut},
    {"spr_kidsparty_flame", flame, 128, 160},
    {"spr_kidsparty_eye", guests_eye, 128, 128},
    {"spr_kidsparty_donkey", donkey},
    {"spr_kidsparty_donkeyinside", donkey_inside},
};

}  // namespace

}  // namespace art
