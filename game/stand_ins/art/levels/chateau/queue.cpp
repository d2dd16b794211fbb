/*
 * Draws what stands along a queue: a rope on posts, a sign that counts down hours, a shuttered
 * food counter, and a ticket machine with its paper tongue. Each picture is independent and is
 * listed with its size in the table at the end. Most coordinates are written out for just that
 * size, so a new size there calls for new numbers in the function.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the goblins on the stairs of the haunted castle are waiting for
namespace art {

namespace {

void rope(Drawing& d, const Moment&) {
    d.stroke(curve({{12, 22}, {54, 46}, {96, 22}, {138, 46}, {180, 22}}), {5}, red);
    // The posts stand where the rope is highest, and come after it to cover the joints.
    for (const double x : {12.0, 96.0, 180.0}) {
        d.part();
        d.line_to({x, 20}, {x, 76}, 4, honey);
        d.circle({x, 14}, 8, honey);
        d.ellipse({x, 76}, 12, 4, honey);
    }
}

// How many hours from here
void hours(Drawing& d, const Moment& m) {
    d.line_to({64, 80}, {64, 158}, 5, steel);
    d.part();
    d.box(6, 4, 122, 92, cream, 8).depth(6);
    d.circle({88, 48}, 23, sky).flat();  // a clock
    d.line_to({88, 48}, {88, 32}, 3, ink).detail();
    d.line_to({88, 48}, {99, 54}, 3, ink).detail();
    // Strokes for 3, 2 and 1, in this order.
    const std::vector<Point> digits[] = {
        {{24, 26}, {50, 26}, {36, 44}, {51, 58}, {42, 72}, {22, 68}},
        {{24, 34}, {38, 24}, {50, 36}, {24, 70}, {52, 70}},
        {{28, 36}, {40, 25}, {40, 72}},
    };
    // Frame 0 shows 3, frame 1 shows 2, frame 2 shows 1, and frame 3 starts over. The remainder
    // keeps the index inside the array, so it has to follow the number of digits.
    d.stroke(digits[m.frame % 3], {5}, brick).flat();
}

// Out for lunch, since Tuesday
void counter(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.box(18, 60, 270, 286, rgb(122, 62, 92), 4).depth(12);
    d.part();
    const Shape& shutter = d.box(46, 96, 242, 196, steel, 3).flat();
    // Seven slats, from y = 108 to 192. The ledge comes later and covers the shutter's lower edge.
    for (double y = 108; y < 196; y += 14) d.line_to({46, y}, {242, y}, 1.6, slate).detail().on(shutter);
    d.part();
    d.box(30, 194, 258, 212, honey, 3).depth(5);
    // Six strips, 47 apart and 46 to 48 wide, so they close up; the last ends at 286 of 288.
    for (int i = 0; i < 6; ++i) {
        d.part();
        d.blob({{4 + i * 47.0, 22},
                {50 + i * 47.0, 22},
                {51 + i * 47.0, 70},
                {27 + i * 47.0, 84},
                {3 + i * 47.0, 70}},
               i % 2 ? cream : red)
            .flat();
    }
    d.part();
    // The strings end at 110, behind the sign that begins at 108 and is drawn after them.
    d.line_to({112, 110}, {144, 92}, 1.6, ink).detail();
    d.line_to({176, 110}, {144, 92}, 1.6, ink).detail();
    d.box(86, 108, 202, 172, cream, 5).flat();
    d.polygon({{112, 124}, {176, 124}, {144, 164}}, honey, 4).flat();  // a slice, and one bite less
    // The bite is a disc in the colour of the sign, laid over the slice; recolour both together.
    d.circle({170, 126}, 12, cream).detail();
    d.circle({140, 134}, 5, red).detail();
    d.circle({146, 148}, 4, red).detail();
}

// Everybody takes a number, and comes in over the tongue.
void machine(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Shape& body = d.box(6, 6, 442, 446, brick, 34).depth(20);
    d.part();
    d.box(44, 34, 404, 130, ink, 12).flat();
    paint_centred(d, "NOW SERVING", {224, 44}, 26, orange);
    paint_centred(d, "3", {224, 82}, 38, m.frame < 3 ? honey : orange);
    for (const double x : {144.0, 304.0}) {
        d.part();
        d.circle({x, 214}, 54, cream).flat();
        // At its highest the pupil's top is at 224 - 3 - 21 = 200, so it stays below the lid,
        // which ends at 190.
        d.circle({x - 16, 224 + 3 * m.wave()}, 21, ink).detail();
        d.box(x - 60, 156, x + 60, 190, shaded(brick), 12).flat();  // it has seen many of them
    }
    d.part();
    d.box(70, 296, 378, 344, cream, 8).flat();
    paint_centred(d, "TAKE A NUMBER", {224, 306}, 26, brick);
    // Wider and deeper than the body, and held to it by on(body), so the mouth follows the rounded
    // corners.
    d.box(0, 386, 448, 448, night).detail().on(body);
    for (int i = 0; i < 8; ++i) {
        d.part();
        // Eight teeth from x = 14 to 433, which leaves 8 and 9 to the sides of the body.
        d.box(14 + i * 53.0, 380, 62 + i * 53.0, 440, cream, 8).depth(5);
    }
}

void tongue(Drawing& d, const Moment&) {
    constexpr half::InRoom in{112, 44};
    // Rises by 8 over 16, from (116, 53) to (132, 45), then runs level.
    const Shape& paper = footing(d,
                                 in({{112.4, 53},
                                     {116, 53},
                                     {132, 45},
                                     {146, 45},
                                     {146, 46.5},
                                     {132.4, 46.5},
                                     {116.4, 54.5},
                                     {112.4, 54.5}}),
                                 rose, 5)
                             .depth(5);
    for (int i = 0; i < 5; ++i) {
        // Steps of 3.1 across and 1.55 up keep to the slope of the paper. The marks overshoot both
        // its edges and rely on on(paper); the fifth, at 130.8, is the last before the bend.
        const double x = 118.4 + i * 3.1, y = 52.2 - i * 1.55;
        d.line_to(in(x - 0.6, y - 1), in(x + 0.2, y + 2), 1.6, cream).detail().on(paper);
    }
    paint_text(d, "4711", in(133, 45.3), 15, cream);
    paint_text(d, "4712", in(138.4, 45.3), 15, cream);
}

const Table<Motif> pictures{{"chateau_ticketmachine", machine, 448, 448},
                            {"chateau_tongue", tongue, 512, 176},
                            {"chateau_rope", rope, 192, 80},
                            {"chateau_hours", hours, 128, 160},
                            {"chateau_counter", counter, 288, 288}};

}  // namespace

}  // namespace art
