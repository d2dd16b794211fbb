// An egg that is being dyed, and who studies in it, as long as he can

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Coordinates go through one of these to become points of a picture: the egg uses room, the paint
// pots yard. Radii and line widths skip that step, so changing an origin leaves them as they are.
constexpr half::InRoom room{32, 12}, yard{103, 54};
constexpr Color shell = mix(cream, tan, 0.12), inner = mix(orange, cream, 0.62),
                chalkboard = mix(moss, ink, 0.35);

// The bands run from 33 to 89, one unit beyond the shell's sides at 34 and 88, and leave the
// fitting to on(egg).
void pattern(Drawing& d, const Shape& egg) {
    const auto band = [&](double top, double bottom, Color color) {
        room.box(d, 33, top, 89, bottom, color, 0).on(egg).detail();
    };
    band(24, 29, rose);
    band(30, 31, honey);
    band(40, 45, teal);
    band(50, 51.4, rose);
    std::vector<Point> zigzag;
    for (int i = 0; i <= 28; ++i) zigzag.push_back(room(33 + i * 2.0, i % 2 ? 18.6 : 21.6));
    d.stroke(zigzag, {7}, grape).on(egg).detail();
    for (int i = 0; i < 15; ++i) d.circle(room(35 + i * 3.8, 35.6), 13, i % 2 ? sky : honey).on(egg).detail();
}

// Its other half breaks.
void pencil(Drawing& d, double left, double right, double top, Color color) {
    d.part();
    room.box(d, left, top, right, top + 2, color, 1).depth(5);
    d.line_to(room(left, top + 1), room(right, top + 1), 1.4, shaded(color)).detail();
}

void piece_of_pencil(Drawing& d, const Moment& m, Color color) {
    d.box(1, 1, m.width - 1, m.height - 1, color, 3).depth(10);
    d.line_to({1, m.height / 2}, {m.width - 1, m.height / 2}, 2.4, shaded(color)).detail();
    d.stroke({{38, 2}, {28, 18}, {36, 30}, {24, 46}, {32, 62}}, {2.6}, shaded(color, 0.5)).detail();
}
void yellow_piece(Drawing& d, const Moment& m) { piece_of_pencil(d, m, honey); }
void red_piece(Drawing& d, const Moment& m) { piece_of_pencil(d, m, red); }

void piece_of_shell(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, shell, 4).depth(7);
    d.stroke({{2, 26}, {20, 36}, {30, 24}, {46, 40}, {62, 30}}, {2.6}, shaded(shell, 0.45)).detail();
    d.stroke({{30, 24}, {36, 8}, {30, 2}}, {2}, shaded(shell, 0.45)).detail();
}

// They were hung up for whoever gets that far.
void flags(Drawing& d, const Moment&) {
    constexpr half::InRoom air{64, 10};
    // The line is split into 14 cells and a flag fills its cell from 0.1 to 0.9, which leaves a
    // fifth of a cell between neighbours. The tip is 26 below the middle of the upper edge,
    // straight down however the string slopes.
    const auto string = [&](Point from, Point to) {
        const Color colors[] = {rose, honey, teal, cream, grape};
        const Point along = to - from;
        d.line_to(from, to, 2.4, ink);
        for (int i = 0; i < 14; ++i) {
            const Point a = from + along * ((i + 0.1) / 14), b = from + along * ((i + 0.9) / 14);
            d.part();
            footing(d, {a, b, (a + b) * 0.5 + Point{0, 26}}, colors[i % 5], 1).depth(2);
        }
    };
    d.outline = 1.6;
    string(air(64, 12.4), air(92, 26.4));
    string(air(104, 29.4), air(130, 42.4));
}

void professor(Drawing& d, const Moment& m) {
    // He is drawn in offsets from this one point, so moving him means changing it alone. It has to
    // agree with the honey pencil in school, which runs from 35 to 52 with its top at 46: he
    // stands on it.
    const Point foot = room(47, 46);
    d.part();
    for (const double x : {-10.0, 12.0}) d.line_to(foot + Point{x, -14}, foot + Point{x, -1}, 3, orange);
    d.part();
    d.blob({foot + Point{-34, -46}, foot + Point{0, -86}, foot + Point{34, -46}, foot + Point{26, -12},
            foot + Point{-26, -12}},
           lemon)
        .depth(10);
    d.part();
    d.polygon({foot + Point{30, -58}, foot + Point{46, -52}, foot + Point{30, -46}}, orange, 1);
    d.part();
    for (const double x : {2.0, 26.0}) {
        d.circle(foot + Point{x, -60}, 12, cream).flat();
        // With a wave between -1 and 1 the pupil moves between x and x + 6. At its farthest it is
        // about 7.2 from the eye's centre, and with its radius of 4 it still stays within the
        // white's 12.
        d.circle(foot + Point{x + 3 + 3 * m.wave(), -56}, 4, ink).detail();
    }
    d.part();
    d.polygon({foot + Point{-38, -88}, foot + Point{2, -100}, foot + Point{42, -88}, foot + Point{2, -76}},
              night, 2)
        .depth(3);
    d.stroke({foot + Point{36, -88}, foot + Point{40, -70 + 3 * m.wave()}}, {2}, honey);
    d.part();  // his book
    d.polygon({foot + Point{16, -34}, foot + Point{44, -42}, foot + Point{72, -34}, foot + Point{72, -8},
               foot + Point{44, -16}, foot + Point{16, -8}},
              red, 2)
        .depth(3);
    d.line_to(foot + Point{44, -40}, foot + Point{44, -16}, 1.6, ink).detail();
}

void books(Drawing& d) {
    const Color backs[] = {brick, sea, moss, grape, rust};
    for (int i = 0; i < 5; ++i) {
        d.part();
        // A book is 1.6 high and sits 1.6 above the one before, so the pile has no gaps; its foot
        // at 32 is the top of the red pencil. The i % 3 shifts the backs by 0, 0.7 or 1.4.
        const double x = 66 + 0.7 * (i % 3);
        room.box(d, x, 30.4 - i * 1.6, x + 9 - i * 0.5, 32 - i * 1.6, backs[i], 2).depth(4);
        room.box(d, x + 1, 30.8 - i * 1.6, x + 1.6, 31.6 - i * 1.6, lemon, 0).detail();
    }
}

void school(Drawing& d, const Moment& m) {
    d.outline = 2;
    const Shape& egg =
        footing(d, room({{34, 62}, {34, 26}, {46, 14}, {72, 14}, {88, 30}, {88, 62}}), shell, 3).flat();
    // The pattern goes on before the interior, which then covers the middle and leaves it showing
    // on the rim.
    pattern(d, egg);
    d.part();
    // The interior reaches the shell's outline in three places, which makes the openings: at the
    // left between 49 and 59, at the top between 50 and 62, at the right between 34 and 39.
    footing(d,
            room({{34, 59},
                  {34, 49},
                  {37, 49},
                  {37, 31},
                  {50, 18},
                  {50, 13.6},
                  {62, 13.6},
                  {62, 18},
                  {70, 18},
                  {85, 34},
                  {88, 34},  // who flies past his homework leaves here
                  {88, 39},
                  {85, 39},
                  {85, 62},
                  {37, 62},
                  {37, 59}}),
            inner, 3)
        .flat();
    // A stroke ends where the next begins, x going 56, 56.9, 56 while y grows by 0.4, so nine
    // lines make one jagged crack from 14 to 17.6.
    for (int i = 0; i < 9; ++i)  // cracked, where one comes in and where one leaves
        d.line_to(room(56 + (i % 2) * 0.9, 14 + i * 0.4), room(56 + ((i + 1) % 2) * 0.9, 14.4 + i * 0.4), 2,
                  shell)
            .detail();
    d.part();
    room.box(d, 66, 37, 83, 50, chalkboard, 3).flat();
    d.part();
    room.box(d, 65, 49.6, 84, 50.6, tan, 2).depth(3);
    paint_text(d, "LESSON 1", room(67.4, 38.8), 26, cream);
    paint_text(d, "HOMEWORK:", room(67.4, 42.6), 18, cream);
    paint_text(d, "HATCH", room(67.4, 45.6), 30, lemon);
    professor(d, m);
    books(d);
    pencil(d, 35, 52, 46, honey);
    pencil(d, 64, 86, 32, red);
    d.part();  // a paintbrush
    d.line_to(room(84, 61), room(78, 53), 5, cocoa);
    d.ellipse(room(77.4, 52.2), 14, 8, teal, 50).depth(3);
}

void paint_pots(Drawing& d, const Moment& m) {
    d.outline = 2;
    for (const double x : {104.0, 116.0}) {
        const Color paint = x < 110 ? rose : teal;
        d.part();
        yard.box(d, x, 58, x + 5, 62, steel, 4).depth(9);
        d.part();
        yard.box(d, x - 0.2, 58, x + 5.2, 58.9, paint, 6).flat();
        // Drips start at 58.4, inside the rim of paint that ends at 58.9, so no seam shows.
        // scatter gets the same arguments for both pots, so their drips match.
        for (int i = 0; i < 4; ++i)
            yard.box(d, x + 0.4 + i * 1.15, 58.4, x + 1 + i * 1.15,
                     59.4 + 1.6 * scatter(i, 3) + 0.2 * m.wave(1, i * 0.25), paint, 5)
                .flat();
    }
}

const Table<Motif> lessons{{"spr_farmschoolegg", school},     {"spr_farmpaintpots", paint_pots},
                           {"spr_farmshell", piece_of_shell}, {"spr_farmpencil", yellow_piece},
                           {"spr_farmredpencil", red_piece},  {"spr_farmflags", flags}};

}  // namespace

}  // namespace art
