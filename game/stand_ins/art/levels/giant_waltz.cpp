/*
 * Paints two dancers who rock together about one point on the floor. The placement is set before
 * the first shape; then come he, she, and last the arms that join them, so that these lie over
 * both bodies. Both heads come from the same function, told apart by where they look and by what
 * is put on them before or after.
 */
#include "game/stand_ins/art/ground.h"

// The couple for whom the ballroom was built. They don't stop for anybody who jumps past their noses.
namespace art {

namespace {

using half::InRoom;

constexpr Color gown = rgb(198, 78, 108), lace = rgb(250, 226, 226), tails = rgb(54, 50, 78),
                wig = rgb(236, 232, 240), gilt = rgb(232, 184, 80), leather = rgb(150, 50, 60);
constexpr InRoom in{66, 4};

// Measures everything from the chin, upwards and sideways, and scales it by big, so the crown lies
// 124 * 1.35 = 167.4 above it. look is -1 for left and 1 for right: it moves pupils and nose, but
// not the head.
void face(Drawing& d, Point chin, double look) {
    constexpr double big = 1.35;
    d.part();
    d.blob({chin + Point{-56, -54} * big, chin + Point{-40, -112} * big, chin + Point{0, -124} * big,
            chin + Point{40, -112} * big, chin + Point{56, -54} * big, chin + Point{34, 0} * big,
            chin + Point{-34, 0} * big},
           skin)
        .depth(14);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = chin + Point{side * 23, -64} * big;
        d.circle(eye, 14 * big, cream).flat();
        d.circle(eye + Point{look * 5, 5} * big, 6 * big, ink).detail();
        d.line_to(eye + Point{-13, -9} * big, eye + Point{13, -9} * big, 4, skin).detail();
    }
    d.part();
    d.circle(chin + Point{look * 12, -42} * big, 11 * big, rose).depth(3);
}

void waltz(Drawing& d, const Moment& m) {
    // Moves the pivot to the origin, turns, and moves it back. Without the last step the couple
    // would swing about the corner of the picture, not about their feet at 58.
    d.place = Placement().at(in(120, 58)).turned(m.wave() * 3).at(Point{} - in(120, 58));
    // he
    d.part();
    d.polygon(in({{128, 58}, {131, 38}, {148, 38}, {152, 58}, {144, 58}, {140, 46}, {136, 58}}), tails, 8)
        .depth(14);
    d.part();
    d.polygon(in({{128, 26}, {148, 25}, {151, 41}, {130, 41}}), tails, 14).depth(18);
    d.part();
    d.polygon(in({{129, 26}, {137, 26}, {133, 37}}), cream, 3).flat();
    d.part();
    // The corners are crossed on purpose: the edges meet in the middle and make a bow. Sorted
    // around the outline they would make a plain rectangle.
    d.polygon(in({{130, 26.6}, {136, 28.6}, {136, 26.6}, {130, 28.6}}), red, 2);
    face(d, in(136, 26), -1);
    d.circle(in(136, 26) + Point{-23, -64}, 18, gilt).see_through(0.35).bare();
    d.part();
    in.box(d, 129.4, 7, 143, 16, ink, 5).depth(8);
    in.box(d, 126.6, 15.4, 145.8, 17, ink, 6);
    in.box(d, 129.4, 14, 143, 15.2, leather, 0).detail();
    d.part();
    d.stroke(curve({in(129, 22.8), in(133, 22.2), in(136, 23.2), in(139, 22.2), in(143, 22.8)}), {5}, bark)
        .detail();
    // she
    d.part();
    const Shape& dress =
        d.blob(in({{104, 35}, {112, 35}, {122, 44}, {130, 58}, {78, 58}, {90, 44}}), gown).depth(26);
    // A plain grid from 80 to 128, wider than the waist. It is tied to the dress by on(), so it
    // need not follow the outline.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 16; ++i)
            d.circle(in(80 + i * 3.2, 46 + row * 4.6), 26, row % 2 ? lit(gown, 0.2) : lace)
                .detail()
                .on(dress);
    d.part();
    d.polygon(in({{103, 27}, {113, 27}, {113, 37}, {103, 37}}), gown, 12).depth(10);
    for (int i = 0; i < 4; ++i) d.line_to(in(105.4, 29 + i * 2), in(110.6, 29 + i * 2), 3, lace).detail();
    // From 21 up to 9.5 the balls shrink from 56 to 36 and change sides. They come before her
    // face, which must lie in front of the hair.
    for (int i = 0; i < 6; ++i) {  // a wig that has grown
        d.part();
        d.circle(in(108 + (i % 2 ? 3.4 : -3.4), 21 - i * 2.3), 56 - i * 4.0, wig).depth(12);
    }
    d.part();  // and what has settled there
    d.polygon(in({{104.6, 8.6}, {112, 8.6}, {110.8, 10.6}, {105.8, 10.6}}), tan, 3);
    d.line_to(in(108.2, 8.6), in(108.2, 5), 3, bark);
    d.polygon(in({{108.6, 5}, {111.4, 7.6}, {108.6, 8}}), cream, 1);
    face(d, in(108, 27.4), 1);
    d.part();
    d.stroke(curve({in(106, 26.2), in(108, 26.8), in(110, 26.2)}), {4}, red).detail();
    d.circle(in(112, 25), 3, ink).detail();
    // both
    d.part();
    d.stroke(curve({in(112, 29), in(121, 32), in(130, 29)}), {17, 15, 13}, skin).depth(6);
    d.part();
    d.stroke(curve({in(131, 30), in(121, 35), in(112, 34)}), {22, 20, 17}, tails).depth(7);
    d.part();
    d.circle(in(111.6, 34), 17, cream).depth(5);
    d.part();
    d.stroke(curve({in(103, 29), in(95, 26), in(90, 20)}), {16, 14, 12}, skin).depth(6);
    d.part();
    d.polygon(in({{83, 19.6}, {97, 19.6}, {90, 11.4}}), lace, 3).depth(4);
    // The ribs end at 15.6, 14.6, 13.6, 14.6 and 15.6, highest in the middle like the fan itself.
    for (int i = 0; i < 5; ++i)
        d.line_to(in(90, 19.6), in(85 + i * 2.5, 15.6 - (i == 2 ? 2 : i % 2)), 2, gown).detail();
}

const Table<Motif> pictures{{"mansion_couple", waltz}};

}  // namespace

}  // namespace art
