/*
 * Draws a cook who eats, and the noodle he is eating, as two separate motifs. The cook is built up
 * from hat and face to mouth, glove, arm and fingers, and the order matters because later parts
 * cover earlier ones. His points pass through place, while the noodle is drawn directly in the
 * coordinates of its picture. Both are animated by the Moment alone: wave() moves his face, beat
 * moves the noodle.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He stands in the gorge up to his chin, and has lunch: one noodle, as long as the gorge is wide.
namespace art {

namespace {

constexpr Color face = rgb(244, 190, 142), dough = rgb(252, 224, 150), cloth = rgb(250, 246, 238),
                mouth = rgb(134, 40, 62), tongue = rgb(232, 104, 116), stubble = rgb(74, 44, 52);

// The points given to it start a little beyond these two numbers, at x = 83 and y = 34.
constexpr half::InRoom place{80, 32};

void himself(Drawing& d, const Moment& m) {
    d.outline = 4;
    // Moves brows and moustache by a quarter of a unit at most for a wave between -1 and 1. The
    // middle of the moustache is left out and stays under the nose.
    const double chew = m.wave() * 0.25;
    d.blob(place({{90, 48}, {86, 42}, {89, 36}, {96, 34}, {103, 35}, {109, 39}, {108, 45}, {105, 48}}), cloth)
        .depth(14);
    for (const double x : {93.0, 98.0, 103.0})
        d.line_to(place(x, 47), place(x + (x - 98) * 0.3, 40), 3, shaded(cloth, 0.16)).detail();
    d.part();
    d.blob(place({{84, 58}, {83, 60}, {84, 63}, {87, 62}}), face);
    d.part();
    place.box(d, 86, 59, 110, 68.5, mouth, 0).flat();
    d.part();
    footing(d, place({{92, 46}, {105, 46}, {111, 52}, {111, 61}, {86, 61}, {86, 52}}), face, 6).depth(20);
    d.line_to(place(91, 47), place(106, 47), 15, cloth);
    for (const double x : {95.4, 104.6}) {  // he watches what he eats
        d.part();
        d.ellipse(place(x, 53), 26, 30, cream).depth(4);
        d.circle(place(x + 0.7, 54), 11, ink).detail();
        d.line_to(place(x - 2, 50.2 + chew), place(x + 2, 50.6 + chew), 6, stubble);
    }
    d.part();
    d.ellipse(place(100.6, 56.4), 30, 22, lit(rose, 0.1)).depth(6);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({place(100 + side, 58.8), place(100 + side * 5, 58.4 + chew),
                        place(100 + side * 9, 60 + chew)}),
                 std::vector<double>(11, 12), stubble);
    d.part();
    footing(d, place({{86, 67}, {112, 67}, {112, 70}, {86, 70}}), face, 3).depth(8);
    place.box(d, 88, 66.9, 109, 67.6, tongue, 5).flat();
    // Teeth 2.4 wide, 3 apart; the last ends at 108.8, just inside the tongue's 109.
    for (int i = 0; i < 7; ++i) place.box(d, 88.4 + i * 3, 61, 90.8 + i * 3, 62, cream, 3).flat();
    d.part();  // what he holds it with
    footing(d,
            place({{128, 57}, {140, 57}, {140, 58}, {138, 58}, {138, 66}, {130, 66}, {130, 58}, {128, 58}}),
            cloth, 3)
        .depth(14);
    d.part();
    d.stroke(curve({place(117, 71), place(128, 46), place(136, 41), place(137, 48), place(134, 57)}),
             {60, 62, 64, 66, 68, 70, 72, 74, 76, 76, 76, 76, 76, 76, 76, 76, 76, 76, 76, 76, 76}, cloth)
        .depth(18);
    d.part();
    for (int i = 0; i < 4; ++i)
        d.line_to(place(131 + i * 2, 65.4), place(131 + i * 2, 67.9), 15, face).depth(5);
    d.part();
    // The sign of the wave behind chew picks the word, so it changes as the brows pass their
    // middle.
    paint_speech(d, m.wave() > 0 ? "SLURP!" : "LUNCH!", place(113, 58), 34, place(111, 63));
}

void noodle(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, 26, dough, 13).depth(8);
    for (int i = 0; i < 18; ++i) {
        // While beat goes from 0 to 1, a gleam moves one place to the left and ends where its
        // neighbour began, so the loop has no jump. At a width of 1120 a place is about 62 wide.
        const double x = (i + 1 - m.beat) * m.width / 18;
        d.line_to({x, 8}, {x - 24, 8}, 2.4, lit(dough, 0.7)).detail();
    }
}

const Table<Motif> pictures{{"noodlecook_himself", himself, 1104, 624},
                            {"noodlecook_noodle", noodle, 1120, 32}};

}  // namespace

}  // namespace art
