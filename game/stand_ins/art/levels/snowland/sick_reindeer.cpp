/*
 * Paints a reindeer in bed with a cold, together with his mother's arm, a spoon and a bottle, and
 * in pictures of their own his eye, his words and a piece of pillow. patient() calls the helpers
 * from back to front, and they share the corner in, so their coordinates fit together without
 * being passed on. The patient himself keeps still; the eye follows progress, and the words depend
 * on says().
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// No presents this year: the one with the red nose has a cold. His mother has come, and part of her is in the
// picture.
namespace art {

namespace {

constexpr Color hide = rgb(186, 122, 80), horn = rgb(244, 220, 172), spoon = rgb(206, 214, 230),
                wool = rgb(80, 160, 150);
constexpr half::InRoom in{28, 3};

void quilt(Drawing& d) {
    d.part();
    const Shape& bed = d.polygon(in({{76, 70}, {118, 28}, {147, 28}, {147, 79}, {76, 79}}), sea, 2).depth(12);
    const Color colors[] = {rose, honey, wool, orchid, cream, sky};
    for (int row = 0; row < 9; ++row)
        for (int i = 0; i < 12; ++i) {
            const double x = 76 + i * 6, y = 27 + row * 6;
            // The bed's upper left side is the line x + y = 146. A patch whose lower right corner
            // is still above it is left out: in the first row that goes for x 106, where 33 < 34,
            // but not for x 112. Those that cross the line are kept and bound to the bed.
            if (y + 6 < 146 - x - 6) continue;
            // A step to the right goes one back in the colours, except that i / 3, a whole number,
            // holds it still after every third column: columns 2 and 3 of the first row both give
            // 4. A row adds 3, so the pattern returns every second row. The remainder keeps the
            // index within the six colours.
            in.box(d, x, y, x + 6, y + 6, colors[(i * 5 + row * 3 + i / 3) % 6], 2).detail().on(bed);
            if ((i + row) % 3 == 0) d.circle(in(x + 3, y + 3), 20, lit(sea, 0.5)).detail().on(bed);
            d.stroke({in(x + 0.4, y + 0.4), in(x + 5.6, y + 0.4), in(x + 5.6, y + 5.6)}, {1.4}, cream)
                .detail()
                .on(bed);
        }
}

// One slides up along it.
void antler(Drawing& d, Point move, Color color) {
    // Moves the antler as a whole, so that one set of points serves for both.
    const auto at = [&](double x, double y) { return in(x + move.x, y + move.y); };
    d.part();
    // The prongs start on the beam, where x + y is 126.4: at (102, 24.4) and (105.4, 21). The beam
    // is painted after them and covers their roots.
    for (const double along : {2.0, 5.4})
        d.stroke(curve({at(100 + along, 26.4 - along), at(98.4 + along, 22.6 - along),
                        at(100.4 + along, 19.4 - along)}),
                 {9, 8, 5}, color)
            .depth(4);
    d.stroke({at(98.6, 28), at(100, 26.4), at(109, 17.4)}, {12, 11, 7}, color).depth(4);
}

void head(Drawing& d) {
    d.part();
    const Shape& face =
        d.polygon(in({{66, 41}, {76, 40}, {88, 28}, {108, 28}, {107, 30}, {77, 60}, {66, 60}}), hide, 5)
            .depth(20);
    d.ellipse(in(72, 56), 130, 66, lit(hide, 0.35)).detail().on(face);
    d.polygon(in({{65, 50.4}, {72, 50.4}, {76, 53}, {72, 56}, {65, 55.4}}), ink, 8).detail().on(face);
    for (const double x : {100.0, 102.0, 104.0})
        d.circle(in(x, 32 + (x - 100) * 0.3), 9, cream).detail().on(face);
    d.part();
    d.blob(in({{90, 34}, {97, 31}, {100, 33}, {97, 39}, {92, 42}, {89, 40}}), shaded(hide, 0.2))
        .depth(8);  // hangs into the way home
    d.part();
    in.box(d, 66, 40, 76, 49, red, 46).depth(16);  // it shines
    d.ellipse(in(69, 42.4), 26, 12, lit(red, 0.6)).detail();
    d.part();
    d.polygon(in({{74, 49}, {75.4, 49}, {75, 53.6}}), ice, 4).flat();
}

void mother(Drawing& d) {
    d.part();
    const Shape& sleeve = in.box(d, 93, 0, 96, 18, wool, 3).depth(8);
    // The stripes are a little wider than the sleeve, 92.6 to 96.4 against 93 to 96, and are bound
    // to it.
    for (double y = 3; y < 18; y += 2)
        d.line_to(in(92.6, y), in(96.4, y), 3, lit(wool, 0.4)).detail().on(sleeve);
    d.part();
    d.blob(in({{91, 24}, {94, 19.4}, {98, 22}, {97, 26.8}, {92, 26.8}}), ice).depth(8);
    in.box(d, 91, 22, 98, 27, ice, 12).depth(8);
    for (const double x : {92.4, 94.6, 96.4}) in.box(d, x, 24.4, x + 1.2, 25.6, cream, 2).detail();
    d.part();
    // The mitten comes last, so that it covers the end of the sleeve and lies over the top of the
    // ice bag.
    d.blob(in({{91.6, 20}, {92, 17}, {96.6, 17}, {97.6, 20}, {96, 23}, {92.6, 23}}), red).depth(7);
}

void patient(Drawing& d, const Moment&) {
    d.outline = 3;
    quilt(d);
    // The same antler twice: the darker one, 4 further right and 1.4 lower, goes behind the head
    // and the other in front of it. Calling head() earlier or later would put both on one side.
    antler(d, {8, 1.4}, shaded(horn, 0.3));
    head(d);
    antler(d, {4, 0}, horn);
    mother(d);
    d.part();  // something against it
    footing(
        d, in({{32, 64}, {38, 64}, {62, 52}, {64, 52}, {64, 54}, {60, 55.4}, {37, 67}, {36.4, 69}, {32, 69}}),
        spoon, 5)
        .depth(8);
    d.part();
    // The spoon's bowl reaches to x 70 and the open mouth begins at 65, so it has to be painted
    // after the head to be in his mouth.
    footing(d, in({{57, 54.4}, {62, 52}, {70, 52}, {70, 54}, {66, 57}, {59, 57}}), spoon, 10).depth(8);
    d.part();
    const Shape& bottle = in.box(d, 66, 67, 72, 70, rgb(132, 74, 50), 6).depth(6);
    in.box(d, 67, 67.4, 71.2, 69.6, cream, 2).detail().on(bottle);
    paint_text(d, "YUCK", in(67.3, 67.8), 13, brick);
    d.part();
    in.box(d, 64.6, 67.8, 66, 69.4, cream, 2);
}

// Hardly open, and still it misses nobody
void eye(Drawing& d, const Moment& m) {
    const Shape& ball = d.ellipse({64, 64}, 50, 50, cream).depth(6);
    // The pupil goes from x 39 to 89 and stays at y 76. With its radius of 20 it just touches the
    // lid, which comes down to 56, and so looks out from under it all the way.
    d.circle({64 + (m.progress - 0.5) * 50, 76}, 20, ink).detail().on(ball);
    d.box(8, 8, 120, 56, shaded(hide, 0.15), 0).detail().on(ball);
    d.line_to({14, 57}, {114, 57}, 4, ink).detail();
    d.stroke(curve({{24, 116}, {64, 124}, {104, 114}}), {3}, shaded(hide, 0.4)).detail();
}

void words(Drawing& d, const Moment& m) {
    // The same question is asked twice and the answers belong together: one text points to the
    // left edge of the picture, the other to the right edge, 4 inside it.
    paint_speech(d, m.says("home") ? "DAT DICKLES!" : "I HAB A TERRIBLE GOLD", {30, 6}, 40,
                 {m.says("home") ? 4 : m.width - 4, 108});
}

void piece(Drawing& d, const Moment&) {
    d.box(-4, 0, 68, 68, cream, 0).depth(6);
    // The stripes are 16 apart, from 8 to 56, so pieces set side by side every 64 carry on the
    // same rhythm. The cloth itself goes 4 beyond on either side.
    for (int i = 0; i < 4; ++i) d.line_to({8.0 + i * 16, 8}, {8.0 + i * 16, 58}, 3, smoke).detail();
}

const Table<Motif> pictures{{"snowland_patient", patient},
                            {"snowland_deereye", eye},
                            {"snowland_deersays", words},
                            {"snowland_pillow", piece}};

}  // namespace

}  // namespace art
