/*
 * Paints a roast bird sunbathing on a grill, together with its speech and a hanging sign. The big
 * picture is built from back to front: grill, towel, legs, body, wing and at last the head. Rack,
 * towel and bird share one set of room coordinates, so the towel ends at y 46 just over the rack
 * and the bird's back lies at 42 within it. Nothing here depends on the Moment, so the pictures
 * stand still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Kenny's course has one dish. It takes the grill for a sunbed: first it is run under, then over.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr InRoom in{10, 12};
constexpr Color roast = rgb(232, 160, 74), crisp = rgb(182, 98, 44), towel = rgb(236, 232, 214),
                ember = rgb(255, 122, 40);

void grill(Drawing& d) {
    d.part();
    for (double x = 11; x < 148; x += 2)  // the rack, from its side
        d.line_to(in(x, 46.6), in(x, 48.6), 5, slate).detail();
    in.box(d, 10, 45.6, 148, 46.8, steel, 3).depth(4);
    in.box(d, 10, 48.4, 148, 50, slate, 3).depth(5);
    d.part();  // the tray below it, which leaves just room enough
    in.box(d, 72, 50, 84, 59, steel, 4).depth(12);
    in.box(d, 71.4, 50, 84.6, 51.4, smoke, 3).depth(4);
    paint_centred(d, "MIND", in(78, 53), 1.7 * cell, brick);
    paint_centred(d, "YOUR HEAD", in(78, 55.6), 1.3 * cell, brick);
    const double beds[][2] = {{34, 46}, {58, 98}, {118, 146}};
    // Colour, height and tilt are drawn from the whole part of x, so a coal looks the same at each
    // painting. The step of 1.4 is more than one, which gives neighbours different numbers: 34.7
    // uses 34 and 36.1 uses 36. A step below one would make twins.
    for (const auto& [from, to] : beds)
        for (double x = from + 0.7; x < to; x += 1.4) {
            const Color coal = scatter(int(x)) < 0.4 ? ember : ink;
            d.part();
            d.ellipse(in(x, 60.9 + 0.5 * scatter(int(x), 1)), 13, 10, coal, 40 * scatter(int(x), 2)).depth(5);
        }
}

// Has to come before the body, which then covers the ends of the legs from x 104 on and leaves the
// shanks and the foot sticking out.
void feet(Drawing& d) {
    d.part();
    for (const double y : {30.4, 32.6}) d.line_to(in(104, y + 1.6), in(123, y), 0.9 * cell, honey).depth(7);
    d.part();
    d.polygon(in({{121, 25}, {126, 25}, {126, 33}, {122, 34}, {121, 29}}), honey, 5).depth(9);
    for (const double y : {26.6, 28.4}) d.line_to(in(123, y), in(126, y), 2, rust).detail();
}

void sunbather(Drawing& d, const Moment&) {
    d.outline = 3;
    grill(d);
    d.part();
    const Shape& cloth = in.box(d, 24, 40, 132, 46, towel, 6).depth(8);
    for (double x = 25; x < 132; x += 6) in.box(d, x, 40, x + 3, 46, red, 0).detail().on(cloth);
    feet(d);
    d.part();  // all of him that is run over
    // The hump climbs one for two from (60, 24) to (76, 16), is flat as far as 85 and falls at the
    // same rate to (101, 24). The brown spot drawn later sits at 80.5, the middle of that flat
    // top, and must move with it.
    const Shape& body = footing(d,
                                in({{42, 28},
                                    {56, 28},
                                    {60, 24},
                                    {76, 16},
                                    {85, 16},
                                    {101, 24},
                                    {106, 29},
                                    {121, 29},
                                    {121, 31},
                                    {112, 37},
                                    {98, 42},
                                    {62, 42},
                                    {48, 39},
                                    {42, 36}}),
                                roast, 3)
                            .depth(34);
    for (int i = 0; i < 9; ++i)  // from the rack, on the side that was down before
        d.line_to(in(60 + i * 5.4, 42), in(66 + i * 5.4, 33), 0.34 * cell, crisp).detail().on(body);
    for (int i = 0; i < 40; ++i)
        d.circle(in(46 + 60 * scatter(i), 18 + 18 * scatter(i, 1)), 3.4, lit(roast, 0.4)).detail().on(body);
    d.ellipse(in(80.5, 17.6), 17, 9, crisp).detail();  // whoever steps on it flies
    d.part();
    d.blob(in({{58, 31}, {68, 28}, {78, 31}, {80, 35}, {70, 38}, {60, 36}}), lit(roast, 0.12))
        .depth(12);  // a wing

    d.part();
    // The comb comes before the head, so that the head covers its inner side and leaves just the
    // edge showing.
    for (int i = 0; i < 3; ++i) d.circle(in(27.4 + i * 0.6, 32 + i * 2.8), 1.8 * cell, red).depth(6);
    d.part();
    footing(d, in({{33, 22}, {46, 22}, {52, 28}, {52, 36}, {47, 41}, {35, 42}, {28, 37}, {25, 30}}), roast, 3)
        .depth(16);
    d.part();
    footing(d, in({{37, 18}, {42, 18}, {44.4, 24}, {34.6, 24}}), orange, 3).depth(10);
    d.line_to(in(39.5, 18.4), in(39.6, 23.8), 3, rust).detail();
    d.part();  // goggles
    // Strap, lenses, beak and smile are set around x 39.5, the lenses 5.1 to either side. Shift
    // one of them and the others have to go along.
    d.stroke(in({{30, 25.4}, {39.5, 26}, {49.4, 25.6}}), {7, 6, 7}, ink);
    for (const double x : {34.4, 44.6}) {
        d.part();
        d.circle(in(x, 26.4), 2.7 * cell, ink).depth(5);
        d.line_to(in(x - 1.3, 25.8), in(x + 0.3, 24.8), 4, sky).detail();
    }
    d.stroke(curve({in(36, 31.4), in(39.5, 33), in(43, 31.4)}), {6}, rust).detail();
}

void favour(Drawing& d, const Moment&) { paint_speech(d, "COULD YOU DO MY BACK?", {6, 6}, 32, {60, 120}); }

void board(Drawing& d, const Moment&) {
    // The wires run six units past the top of the board at 34, and the board, painted after them,
    // hides their ends.
    d.line_to({60, 0}, {60, 40}, 3, steel);
    d.line_to({388, 0}, {388, 40}, 3, steel);
    d.part();
    d.box(4, 34, 444, 122, cream, 5).depth(6);
    paint_text(d, "TURN AT NOON", {30, 62}, 34, brick);
}

// The size of the big picture belongs to its origin: the rack goes from 10 to 148, which is 138
// units, and 138 times 16 is 2208. A longer rack needs a wider picture.
const Table<Motif> pictures{
    {"desert_sunbather", sunbather, 2208, 832}, {"desert_favour", favour}, {"desert_turnboard", board}};

}  // namespace

}  // namespace art
