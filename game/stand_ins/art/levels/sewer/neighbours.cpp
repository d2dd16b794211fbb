#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What was flushed, has grown, and remembers.
namespace art {

namespace {

using half::InRoom;

constexpr Color gold = rgb(250, 142, 56), fin = rgb(255, 196, 92), rat = rgb(128, 122, 150),
                hippo = rgb(150, 128, 168), pink = rgb(236, 140, 160), enamel = rgb(240, 246, 246);

void goldfish(Drawing& d, const Moment& m) {
    constexpr InRoom in{42, 12};
    const double sway = m.wave();
    d.part();
    d.blob(in({{86, 34}, {98, 24 + sway}, {104, 27 + sway}, {100, 34}, {105, 42 - sway}, {98, 45 - sway}}),
           fin)
        .depth(10);
    d.part();
    d.blob(in({{64, 22}, {74, 14}, {86, 20}, {84, 26}}), fin).depth(8);
    d.part();
    const Shape& body =
        d.blob(in({{50, 34}, {56, 25}, {70, 21}, {84, 26}, {92, 34}, {84, 43}, {70, 47}, {56, 43}}), gold)
            .depth(22);
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 6; ++i) {
            const Point at = in(70 + i * 3.6 + row % 2 * 1.8, 27 + row * 3.4);
            d.stroke(curve({at + Point{0, -14}, at + Point{11, 0}, at + Point{0, 14}}), {2.4},
                     shaded(gold, 0.2))
                .detail()
                .on(body);
        }
    d.part();
    d.blob(in({{70, 38}, {80, 40 + sway}, {82, 46 + sway}, {73, 43}}), fin).depth(6);
    d.part();
    d.circle(in(59, 31), 48, cream).depth(6);
    d.circle(in(58, 31.8), 20, ink).detail();
    d.line_to(in(55.4, 27.4), in(62.6, 29.2), 8, shaded(gold, 0.4));
    d.part();
    d.blob(in({{50, 37}, {53, 35.8}, {56, 37.4}, {53, 39.4}}), red).depth(4);
    for (int i = 0; i < 3; ++i) {
        const double up = std::fmod(m.beat + i / 3.0, 1);
        d.circle(in(49 - i, 34 - up * 12), 6 + i * 3.0, ice).detail().see_through(0.7 - up * 0.7);
    }
    paint_speech(d, "REMEMBER ME?", in(48, 14.4), 36, in(54, 24));
}

void occupied(Drawing& d, const Moment& m) {
    constexpr InRoom in{36, 40};
    d.part();  // the cistern, and what one pulls
    in.box(d, 80, 42, 98, 55, enamel, 8).depth(10);
    d.line_to(in(96, 52), in(96, 62), 3, gold);
    d.circle(in(96, 63), 9, red).depth(3);
    d.part();
    d.polygon(in({{66, 72}, {97, 72}, {93, 80}, {88, 88}, {74, 88}, {71, 81}}), enamel, 10).depth(18);
    d.part();
    in.box(d, 64, 70.6, 98, 73, tan, 8).depth(6);
    d.part();  // her tail
    d.stroke(curve({in(92, 71), in(103, 74), in(99, 82), in(106, 87)}), {12, 9, 5}, pink).depth(4);
    d.part();
    d.blob(in({{72, 71}, {72, 58}, {80, 53}, {90, 56}, {94, 64}, {93, 71}}), rat).depth(20);
    d.part();
    d.stroke({in(76, 70), in(62, 70), in(60, 85)}, {36, 32, 25}, rat).depth(9);
    d.part();
    d.blob(in({{63.4, 84}, {58, 84}, {49, 86}, {49, 88}, {63.4, 88}}), pink).depth(6);
    for (const double x : {68.0, 83.0}) {
        d.part();
        d.circle(in(x, 45), 50, rat).depth(8);
        d.circle(in(x, 45.4), 31, pink).detail();
    }
    d.part();
    d.blob(in({{58, 55}, {66, 48}, {76, 45.6}, {85, 49}, {86, 56}, {78, 60.4}, {66, 59}}), rat).depth(14);
    d.circle(in(58.4, 54.8), 14, pink);
    for (const double x : {67.4, 74.4}) {
        d.part();
        d.circle(in(x, 52), 26, gold).flat();
        d.circle(in(x, 52), 21, cream).detail();
        d.circle(in(x - 0.8, 52.6 + m.wave() * 0.5), 8, ink).detail();
    }
    d.part();  // yesterday's news
    d.polygon(in({{44, 59}, {57, 61.4}, {69, 59}, {69, 73}, {57, 75.4}, {44, 73}}), cream, 2).depth(8);
    paint_text(d, "SMELL", in(45.4, 61.6), 24, ink);
    paint_text(d, "GAZETTE", in(58, 61.6), 19, ink);
    for (int i = 0; i < 6; ++i)
        for (const double x : {45.6, 58.4})
            d.line_to(in(x, 65 + i * 1.4), in(x + 9, 65 + i * 1.4), 1.8, slate).detail();
    d.part();
    d.stroke(curve({in(80, 61), in(74, 68), in(68, 66)}), {18, 16, 13}, rat).depth(5);
    paint_speech(d, "OCCUPIED", in(40, 43), 38, in(62, 56));
}

void shower(Drawing& d, const Moment& m) {
    constexpr InRoom in{104, 20};
    d.part();
    d.blob(in({{116, 70}, {114, 56}, {120, 46}, {138, 44}, {154, 47}, {160, 57}, {158, 70}}), hippo)
        .depth(26);
    d.part();
    d.blob(in({{120, 40}, {123, 30}, {137, 26}, {151, 30}, {154, 40}, {150, 50}, {137, 53}, {124, 50}}),
           hippo)
        .depth(18);
    d.part();
    d.blob(
         in({{121, 46}, {128, 42.4}, {137, 43.4}, {146, 42.4}, {153, 46}, {151, 53}, {137, 55.4}, {123, 53}}),
         lit(hippo, 0.15))
        .depth(12);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(in(137 + side * 6, 45.6), 13, 9, shaded(hippo, 0.5)).detail();
        const Point eye = in(137 + side * 7, 37.4);
        d.stroke(curve({eye + Point{-22, 0}, eye + Point{0, -15}, eye + Point{22, 0}}), {5}, ink).detail();
        d.part();
        d.stroke(curve({in(137 + side * 20, 54), in(137 + side * 26, 46),
                        in(137 + side * 17, 36 + m.wave(2, side * 0.25) * 1.4)}),
                 {28, 24, 20}, hippo)
            .depth(8);
    }
    d.part();  // singing
    const double wide = 15 + m.wave(3) * 9;
    d.ellipse(in(137, 51.6), 34, wide, brick).flat();
    d.part();
    d.blob(in({{121, 33}, {124, 24}, {137, 20.4}, {150, 24}, {153, 33}, {137, 31}}), mint).depth(9);
    for (int i = 0; i < 9; ++i) d.circle(in(124 + i * 3.3, 27 + i % 2 * 2.4), 7, pink).detail();
    d.part();
    in.box(d, 151, 31, 158, 34.4, gold, 6).depth(4);
    for (int i = 0; i < 5; ++i) d.line_to(in(152 + i * 1.2, 34.4), in(152 + i * 1.2, 36), 2, cream).detail();
    for (int i = 0; i < 16; ++i) {
        d.part();
        d.circle(in(118 + scatter(i) * 39, 56 + scatter(i, 1) * 12), 12 + scatter(i, 2) * 16, cream)
            .detail()
            .see_through(0.75);
    }
    for (int i = 0; i < 3; ++i) {  // a note or two
        const double up = std::fmod(m.beat + i / 3.0, 1);
        const Point head = in(158 + i * 3, 48 - up * 16);
        d.circle(head, 8, cream).detail().see_through(1 - up);
        d.line_to(head + Point{7, 0}, head + Point{7, -28}, 2.4, cream).detail().see_through(1 - up);
    }
}

const Table<Motif> pictures{
    {"sewer_goldfish", goldfish}, {"sewer_occupied", occupied}, {"sewer_shower", shower}};

}  // namespace

}  // namespace art
