#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Seats as large as a room, and the only other visitor, who only wants to sit down. He has come out of the
// sauna in his towel; on the way in every seat is free, and on the way home he is always there first.
namespace art {

namespace {

constexpr Color pink = rgb(246, 188, 160), wood = rgb(186, 124, 72), gilt = rgb(226, 176, 76),
                plush = rgb(70, 128, 118);

// His face, as wide as 2 in his own measure
void guests_face(Drawing& d, Point middle, double size, Point look, bool shouts) {
    const auto at = [&](double x, double y) { return middle + Point{x, y} * size; };
    d.part();
    for (const double x : {-1.0, 1.0}) d.ellipse(at(x, 0.1), size * 0.2, size * 0.28, pink).depth(3);
    d.ellipse(middle, size, size * 1.08, pink).depth(size * 0.16);
    for (const double x : {-0.58, 0.58}) d.ellipse(at(x, 0.36), size * 0.2, size * 0.13, rose).detail();
    for (const double x : {-0.34, 0.34}) {
        d.ellipse(at(x, -0.14), size * 0.22, size * 0.26, cream);
        d.circle(at(x, -0.14) + look * (size * 0.11), size * 0.09, ink).detail();
    }
    d.part();
    if (shouts) d.ellipse(at(0, 0.78), size * 0.26, size * 0.18, brick);
    d.stroke(curve({at(-0.72, 0.5), at(-0.3, 0.42), at(0, 0.54), at(0.3, 0.42), at(0.72, 0.5)}),
             {size * 0.05, size * 0.1, size * 0.12}, rust)
        .depth(2);
    d.part();
    d.ellipse(at(look.x * 0.12, 0.2), size * 0.24, size * 0.2, lit(pink, 0.2)).depth(3);
    d.part();  // three hairs, well combed
    for (const double x : {-0.3, 0.0, 0.3})
        d.stroke(curve({at(x, -1.02), at(x + 0.2, -1.3), at(x + 0.46, -1.16)}), {size * 0.035}, rust)
            .detail();
}

// Somebody has pushed it up, and it has never come down.
constexpr half::InRoom swing_at{61, 4};

void swing(Drawing& d, const Moment&) {
    const auto at = swing_at;
    for (const double x : {71.4, 80.2}) {
        const double y = x < 75 ? 21.6 : 14;
        for (int i = 0; i < int(y - 4); ++i)
            d.ellipse(at(x, 4.5 + i), 4, 9, i % 2 ? gilt : lit(gilt)).depth(2);
    }
    d.part();
    const Shape& board =
        footing(d, {at(70, 23), at(79, 14), at(81, 14), at(81, 16), at(79, 16), at(70, 25)}, wood, 3)
            .depth(6);
    for (const double y : {0.7, 1.3})
        d.line_to(at(70, 23 + y), at(79, 14 + y), 1.5, shaded(wood)).detail().on(board);
    d.part();
    for (const double x : {71.4, 80.2}) d.circle(at(x, x < 75 ? 22.6 : 15), 9, steel).depth(3);
}

void swing_awake(Drawing& d, const Moment& m) {
    const half::InRoom at{66, 4};
    d.part();  // legs that kick
    for (const double x : {0.0, 1.4})
        d.stroke(curve({at(78, 12.6), at(82.4 + x, 13), at(83.4 + x + m.wave(), 16.4)}), {17, 16, 14, 12},
                 pink)
            .depth(4);
    d.part();
    d.blob({at(74.6, 12.8), at(75, 8.6), at(77.6, 7.6), at(80.2, 8.8), at(80.4, 12.8), at(77.6, 14)}, pink)
        .depth(8);
    d.part();
    d.polygon({at(74, 11.6), at(81, 11.6), at(81.6, 14), at(74.6, 16.6)}, cream, 5).depth(6);
    for (const double x : {76.0, 78.4}) d.line_to(at(x, 11.8), at(x + 0.3, 14.8), 4, sky).detail();
    guests_face(d, at(77.8, 6.8), 34, {1, m.wave() * 0.6}, true);
    paint_speech(d, "HIGHER!", at(68, 4.3), 30, at(75.6, 7.4));
}

// A cushion, a cushion, and whatever people put down there
constexpr half::InRoom sofa_at{38, 22};

void sofa(Drawing& d, const Moment&) {
    const auto at = sofa_at;
    const auto buttons = [&](const Shape& on, double left, double right, double top, double bottom) {
        for (int row = 0; top + row * 3.4 < bottom; ++row)
            for (double x = left + row % 2 * 2; x < right; x += 4) {
                d.circle(at(x, top + row * 3.4), 5, shaded(plush, 0.35)).detail().on(on);
                for (const double side : {-1.0, 1.0})
                    d.line_to(at(x, top + row * 3.4), at(x + side, top + row * 3.4 + 1.3), 1.8,
                              shaded(plush, 0.2))
                        .detail()
                        .on(on);
            }
    };
    d.part();
    const Shape& back = at.box(d, 70, 36, 109, 65, plush, 10).depth(14);
    buttons(back, 73, 108, 40, 63);
    d.part();
    at.box(d, 68, 36, 109, 38.4, lit(plush, 0.2), 9).depth(7);
    d.part();
    const Shape& seat = at.box(d, 40, 49, 70, 65, shaded(plush, 0.12), 10).depth(14);
    buttons(seat, 43, 69, 53, 63);
    d.part();
    footing(d, {at(38, 47), at(60, 47), at(60, 49), at(70, 49), at(70, 51), at(40, 51), at(38, 49)},
            lit(plush, 0.2), 5)
        .depth(6);
    for (int i = 0; i < 15; ++i) d.line_to(at(41 + i * 2, 51), at(41 + i * 2, 52.2), 3, gilt);
    d.part();  // today's paper, on its stick: one slides below it
    at.box(d, 48.4, 20, 49.2, 46, wood, 4).depth(3);
    d.part();
    at.box(d, 49, 20, 54, 46, cream, 2).depth(5);
    paint_text(d, "NEWS", at(49.5, 30.8), 17, ink);
    at.box(d, 49.6, 33, 53.4, 36.4, smoke, 2).flat();
    guests_face(d, at(51.5, 35), 13, {0, 0.5}, false);
    for (int i = 0; i < 10; ++i)
        d.line_to(at(49.7, 37.6 + i * 0.8), at(i % 4 == 3 ? 51.8 : 53.3, 37.6 + i * 0.8), 1.8,
                  shaded(smoke, 0.25))
            .detail();
    d.part();  // a cigar, which somebody will come back for
    at.box(d, 82, 33, 89, 36, cocoa, 16).depth(8);
    at.box(d, 85.6, 33, 87, 36, gilt, 1).depth(4);
    d.part();
    d.ellipse(at(82.4, 34.5), 9, 22, orange).depth(4);
}

void sofa_awake(Drawing& d, const Moment& m) {
    const half::InRoom at{58, 36};
    guests_face(d, at(65, 45.6 + m.wave() * 0.3), 42, {-0.6, 0}, true);
    for (const double x : {61.4, 68.6}) {
        d.part();
        for (int i = 0; i < 3; ++i) d.circle(at(x + (i - 1) * 0.6, 48.2), 8, pink).depth(2);
    }
    paint_speech(d, "WARM IN HERE", at(58.4, 37), 26, at(64, 42.4));
}

// He has waited on the lower end since the museum opened. The upper one is free.
constexpr half::InRoom seesaw_at{20, 10};

void seesaw(Drawing& d, const Moment&) {
    const auto at = seesaw_at;
    d.part();
    d.polygon({at(72, 24), at(79, 34), at(65, 34)}, steel, 6).depth(10);
    d.circle(at(72, 27), 12, gilt).depth(4);
    d.part();
    std::vector<Point> line;
    for (int i = 0; i < 19; ++i) {
        line.push_back(at(34 + i * 4, 34 - i));
        line.push_back(at(36 + i * 4, 33 - i));
    }
    line.insert(line.end(), {at(112, 15), at(112, 16.4), at(110, 17.2), at(36, 35.4), at(34, 35.4)});
    const Shape& board = d.polygon(line, wood, 1).depth(8);
    d.line_to(at(36, 34.1), at(110, 15.9), 2, shaded(wood)).detail().on(board);
    for (int i = 0; i < 8; ++i) d.circle(at(42 + i * 9, 32.6 - i * 2.25), 4, steel).detail().on(board);
    d.part();  // his lap, in a towel; his back; and his arms around his knees
    at.box(d, 31, 25, 38, 34, cream, 12).depth(10);
    for (const double y : {27.0, 30.0}) at.box(d, 31, y, 38, y + 1, sky, 1).detail();
    d.part();
    at.box(d, 24, 20, 33, 34, pink, 18).depth(12);
    d.part();
    at.box(d, 24, 28, 33.6, 34, cream, 8).depth(8);
    for (const double y : {29.4, 31.8}) at.box(d, 24, y, 33.6, y + 1, sky, 1).detail();
    d.part();
    d.stroke(curve({at(30.6, 23.4), at(28, 27), at(25, 27.4)}), {16, 15, 13, 12}, pink).depth(5);
    d.part();  // his head, as large as a man; his nose is in the way
    const Shape& head = at.box(d, 24, 14, 33, 23, pink, 14).depth(13);
    d.ellipse(at(30.6, 18.6), 12, 17, pink).depth(4);
    d.ellipse(at(27, 14.9), 22, 4, lit(pink, 0.5)).detail().on(head);
    for (const double x : {25.6, 28.2}) {
        d.ellipse(at(x, 17.6), 13, 16, cream);
        d.circle(at(x - 0.35, 17.2), 6, ink).detail();
        d.line_to(at(x - 0.7, 15.9), at(x + 0.6, 16.1), 3, rust).detail();
    }
    d.stroke(curve({at(24.6, 21.6), at(26, 22), at(28.6, 21.2)}), {5, 7, 4}, rust).depth(2);
    d.ellipse(at(29, 20.6), 10, 6, rose).detail();
    d.part();
    at.box(d, 22, 19, 25.4, 21, lit(pink, 0.15), 13).depth(5);
}

// Whoever comes back with the cup finds him on the free end.
void seesaw_awake(Drawing& d, const Moment& m) {
    const half::InRoom at{100, 4};
    d.part();
    d.blob({at(102, 16), at(102.4, 11), at(105, 9.6), at(107.6, 11), at(108, 16)}, pink).depth(9);
    d.part();
    at.box(d, 101.6, 13.4, 108.4, 16.4, cream, 6).depth(6);
    for (const double x : {103.0, 105.6}) at.box(d, x, 13.4, x + 0.9, 16.4, sky, 1).detail();
    guests_face(d, at(105, 9.4), 40, {0.8, m.wave() * 0.5}, false);
    paint_speech(d, "TAKEN", at(108.4, 5), 30, at(107.6, 9.6));
}

// A barber's chair, pumped up as far as it goes. One runs in under the gown, which the fan blows up, and
// steers round the combs to the collar.
constexpr half::InRoom barber_at{57, 12};

void barber(Drawing& d, const Moment&) {
    const auto at = barber_at;
    for (const double side : {-1.0, 1.0}) {
        const auto from = [&](double x, double y) { return at(75 + side * x, y); };
        d.part();  // the chair's arm, and its back
        footing(d, {from(3, 14), from(9, 14), from(13, 19), from(15, 40), from(17, 46.6), from(3, 46.6)}, red,
                5)
            .depth(8);
        d.part();
        footing(d, {from(10, 33), from(17.4, 33), from(17.4, 35.4), from(10, 35.4)}, steel, 6).depth(4);
        d.part();  // half of the gown
        const Shape& gown =
            footing(d,
                    {from(3, 14), from(6, 14), from(10, 18), from(12.6, 32), from(14.6, 46.8), from(3, 46.8)},
                    cream, 4)
                .depth(10);
        for (int i = 0; i < 4; ++i)
            d.stroke(curve({from(4.4 + i * 1.1, 15), from(4.8 + i * 2, 30), from(4.6 + i * 2.7, 46)}), {9},
                     sky)
                .detail()
                .see_through(0.55)
                .on(gown);
        d.part();  // its collar
        footing(d, {from(3, 13.9), from(7.4, 13.9), from(6.6, 16.4), from(3, 16.4)}, lit(sky, 0.5), 4)
            .depth(4);
    }
    const auto comb = [&](double left, double top, double side, Color color) {
        d.part();
        at.box(d, left, top, left + 3, top + 2, color, 2).depth(4);
        for (int i = 0; i < 6; ++i)
            d.line_to(at(left + 0.3 + i * 0.48, top + 2), at(left + 0.3 + i * 0.48, top + 3 + side * 0), 2,
                      color);
    };
    comb(75, 38, 1, grape);
    comb(72, 29, -1, orange);
    comb(75, 20, 1, teal);
}

void barber_awake(Drawing& d, const Moment& m) {
    const half::InRoom at{67, 4};
    guests_face(d, at(75, 10.2 + m.wave() * 0.2), 60, {0.8, 0.3}, false);
    for (int i = 0; i < 15; ++i) {  // lathered up to the eyebrows
        const double angle = 120 + i * 9;
        d.part();
        d.circle(at(75, 11.4) + towards(angle + 150) * 62, 15 + scatter(i) * 8, cream).depth(3);
    }
    paint_speech(d, "JUST A TRIM", at(68, 4.2), 26, at(74, 7.6));
}

// A sauna for somebody as tall as a house. Its stove is the quickest way up to the bench, and there lies all
// that he had on, folded.
constexpr half::InRoom sauna_at{33, 3};

void sauna(Drawing& d, const Moment&) {
    const auto at = sauna_at;
    d.part();  // the stove, and its stones
    at.box(d, 33.4, 25, 39.4, 31, slate, 4).depth(8);
    for (int i = 0; i < 4; ++i) d.line_to(at(34.4, 26.6 + i), at(38.4, 26.6 + i), 3, ink).detail();
    for (int i = 0; i < 7; ++i) {
        d.part();
        d.ellipse(at(34 + i * 0.75, 24.9 + i % 2 * 0.3), 9, 6, i % 2 ? steel : slate).depth(2);
    }
    d.part();  // the bench
    const Shape& bench = at.box(d, 39, 13, 141, 34, wood, 2).depth(8);
    for (int i = 0; i < 10; ++i) {
        d.line_to(at(39, 15 + i * 2), at(141, 15 + i * 2), 3, shaded(wood)).detail().on(bench);
        for (int k = 0; k < 9; ++k)
            d.ellipse(at(42 + k * 11 + scatter(i, k) * 8, 14 + i * 2), 8, 4, shaded(wood, 0.2))
                .detail()
                .on(bench);
    }
    d.part();
    at.box(d, 39, 13, 141, 14, lit(wood, 0.3), 3).depth(4);
    d.part();  // trousers
    at.box(d, 64, 11.5, 71, 13, sea, 6).depth(4);
    d.part();
    at.box(d, 64, 10, 71, 11.6, lit(sea, 0.15), 6).depth(4);
    d.line_to(at(64.6, 10.5), at(70.4, 10.5), 3, bark);
    at.box(d, 67, 10.1, 68, 10.9, gilt, 1).flat();
    d.part();  // a coat on its hook; one slides below the hem
    footing(d, {at(88, 3), at(91, 3), at(93, 5), at(93, 12), at(86, 12), at(86, 5)}, rust, 5).depth(9);
    d.line_to(at(89.5, 4), at(89.5, 11.8), 1.6, shaded(rust, 0.4)).detail();
    for (int i = 0; i < 4; ++i) d.circle(at(90.3, 5.4 + i * 1.7), 5, gilt).detail();
    d.part();
    at.box(d, 86, 11, 93, 12, cream, 5).depth(3);
    d.part();  // and a hat
    footing(d, {at(107.6, 13), at(108, 12.2), at(111, 10), at(116, 10), at(119, 12.2), at(119.4, 13)}, moss,
            5)
        .depth(8);
    footing(d, {at(109.2, 11.9), at(110, 11.2), at(117, 11.2), at(117.8, 11.9)}, gilt, 1).flat();
}

void bather(Drawing& d, const Moment& m) {
    const half::InRoom at{45, 3};
    d.part();
    d.blob({at(47, 14), at(47.6, 9.6), at(51, 8.2), at(57, 8.2), at(60.4, 9.6), at(61, 14)}, pink).depth(12);
    d.part();
    at.box(d, 46.6, 11.6, 61.4, 14, cream, 6).depth(5);
    for (int i = 0; i < 4; ++i) at.box(d, 48 + i * 3.6, 11.6, 49.2 + i * 3.6, 14, sky, 1).detail();
    guests_face(d, at(54, 6.6), 48, {-0.9, 0.5}, false);
    for (int i = 0; i < 5; ++i) {  // it is hot
        const double falls = std::fmod(m.beat + i * 0.2, 1);
        d.ellipse(at(50.8 + i * 1.6, 5 + falls * 4), 4, 6, ice).detail();
    }
    paint_speech(d, "SHUT THE DOOR", at(58, 3.3), 24, at(56.6, 6.8));
}

// Beside the gate he has found one at last, as if he had never wanted anything else.
void at_last(Drawing& d, const Moment& m) {
    const half::InRoom at{0, 0};
    const double breath = m.wave() * 0.15;
    for (const double x : {0.0, 1.0}) {  // the chair, which somebody has put up
        d.part();
        d.line_to(at(2 + x, 15.4), at(19 + x, 5), 7, wood).depth(2);
        d.line_to(at(18.6 + x, 15.4), at(9 + x, 8), 7, wood).depth(2);
    }
    d.part();
    const Shape& canvas =
        d.stroke(curve({at(4, 12), at(10, 14), at(15, 11), at(20, 4.6)}), {15, 17, 17, 15}, cream).depth(4);
    for (int i = 0; i < 7; ++i)
        d.line_to(at(3.4 + i * 2.6, 4), at(5.4 + i * 2.6, 16), 8, i % 2 ? red : cream).detail().on(canvas);
    d.part();  // legs, a towel, and all of him
    d.stroke(curve({at(9, 11.4), at(5, 10.4), at(1.6, 12.6)}), {19, 17, 13}, pink).depth(5);
    d.part();
    d.blob({at(7, 12.2), at(8.6, 9 - breath), at(13, 6.8 - breath), at(17.4, 6.4), at(17, 9.6), at(13, 12.4)},
           pink)
        .depth(9);
    d.part();
    d.blob({at(6.8, 12.6), at(7.8, 9.4 - breath), at(11.4, 8 - breath), at(12.6, 12.2), at(10, 13.4)}, cream)
        .depth(5);
    for (const double x : {8.0, 10.2}) d.line_to(at(x, 9.6), at(x + 0.8, 12.8), 5, sky).detail();
    const Point head = at(18.4, 4.8);
    guests_face(d, head, 37, {0, 0}, false);
    for (const double x : {-0.34, 0.34}) {
        d.ellipse(head + Point{x, -0.14} * 37, 10, 11, pink).flat();
        paint_bend(d, head + Point{x, -0.1} * 37, 8, 4, 2.2);
    }
    paint_snore(d, m, at(20.6, 2.4), 3, 20);
}

const Table<Motif> pictures{
    {"museum_atlast", at_last},
    {"museum_sauna", sauna},
    {"museum_bather", bather},
    {"museum_barber", barber},
    {"museum_barberawake", barber_awake},
    {"museum_swing", swing},
    {"museum_swingawake", swing_awake},
    {"museum_sofa", sofa},
    {"museum_sofaawake", sofa_awake},
    {"museum_seesaw", seesaw},
    {"museum_seesawawake", seesaw_awake},
};

}  // namespace

}  // namespace art
