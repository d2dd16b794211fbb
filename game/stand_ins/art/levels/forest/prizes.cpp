/*
 * Draws a weeping king, the words he says, and a finishing gate whose sign is being painted over.
 * King and gate are stacked from back to front in room coordinates, with the order deciding what
 * covers what, while the words fit themselves to the size of their picture. Moment moves the
 * brows, the tears and the painter's arm.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What waits off the road: a king whose throne has been in the wash, and a finish that is none
namespace art {

namespace {

using half::InRoom;

constexpr Color ermine = rgb(250, 246, 236), robe = rgb(196, 50, 72), hair = rgb(214, 204, 196);

// He kneels behind the hill, and can't believe it.
void king(Drawing& d, const Moment& m) {
    constexpr InRoom in{17, 3.5};
    const double sob = 0.25 * m.wave();
    d.part();
    d.blob(in({{19, 27}, {21, 20}, {28, 17.6}, {39, 17.6}, {46, 20}, {48, 27}}), robe).depth(16);
    d.part();
    const Shape& collar = in.box(d, 24, 17, 43, 20.6, ermine, 22).depth(6);
    for (double x = 25.6; x < 43; x += 2.6) d.ellipse(in(x, 18.8), 4, 9, ink).detail().on(collar);
    d.part();
    const Shape& face = in.box(d, 27, 8.4, 40, 18.4, skin, 44).depth(10);
    // Cheeks and brows are mirrored about x 33.5, the middle of the face: side is -1 on the left
    // and 1 on the right.
    for (const double side : {-1.0, 1.0}) d.circle(in(33.5 + side * 4.6, 14), 17, rose).detail().on(face);
    paint_eyes(d, in(33.5, 11.4), 76, 34, {0, 0.9});
    for (const double side : {-1.0, 1.0})
        d.line_to(in(33.5 + side * 4, 8.9), in(33.5 + side * 1.4, 8.2 - sob), 5, hair).flat();
    d.part();
    d.circle(in(33.5, 13.8), 17, rose).depth(3);
    d.blob(in({{26.6, 15}, {30, 15.6}, {33.5, 15}, {37, 15.6}, {40.4, 15}, {38, 19}, {33.5, 20.6}, {29, 19}}),
           hair)
        .depth(7);
    paint_bend(d, in(33.5, 17.4), 18, -9, 4);
    d.part();  // his crown
    d.polygon(in({{28, 8.8}, {27, 4.6}, {30.4, 6.8}, {33.5, 4.2}, {36.6, 6.8}, {40, 4.6}, {39, 8.8}}), honey,
              4)
        .depth(6);
    for (const double x : {30.4, 33.5, 36.6}) d.circle(in(x, 7.9), 6, teal).detail();
    for (int i = 0; i < 2; ++i) {  // tears
        // The tears fall half a beat apart, each from 13 to 17, and begin again at the top. At
        // beat 0.75 the first is at 16 and the second, wrapped from 1.25 to 0.25, at 14. They fade
        // on the way, so the jump back isn't seen as much.
        const double way = std::fmod(m.beat + i * 0.5, 1.0);
        d.part();
        d.ellipse(in(33.5 + (i ? 3.4 : -3.4), 13 + way * 4), 4, 7, sky).flat().see_through(1 - way * 0.7);
    }
}

// Somebody has painted over the word.
void gate(Drawing& d, const Moment& m) {
    constexpr InRoom in{14, 3};
    for (const double x : {16.0, 44.0}) {
        d.part();
        in.box(d, x, 6, x + 2, 21, bark, 5).depth(7);
        for (double y = 7; y < 20; y += 2) in.box(d, x, y, x + 2, y + 1, cream, 0).detail();
    }
    d.part();
    in.box(d, 15, 4, 47, 10, cream, 8).depth(8);
    for (double x = 15.6; x < 46; x += 2)
        for (const double y : {4.3, 9.1}) in.box(d, x, y, x + 1, y + 0.7, ink, 0).detail();
    // The order tells the joke: the old word, a stroke through it, and then the new word in the
    // colour of the stroke.
    paint_centred(d, "FINISH", in(31, 5.2), 28, ink);
    d.line_to(in(24, 6.3), in(38, 5.9), 3, red).detail();
    d.part();
    paint_centred(d, "START", in(31, 7.3), 26, red);
    d.part();  // he isn't done yet
    d.line_to(in(40, 10.2), in(43, 21), 3, tan).flat();
    d.line_to(in(42.4, 10.2), in(45.4, 21), 3, tan).flat();
    // Rungs follow the slant of the rails, which go 3 to the right while they go down 10.8. At 0.1
    // of the way a rung starts at 40.3, 11.28 and reaches across to the other rail, 2.4 further
    // on.
    for (double way = 0.1; way < 1; way += 0.12)
        d.line_to(in(40 + way * 3, 10.2 + way * 10.8), in(42.4 + way * 3, 10.2 + way * 10.8), 2.4, tan)
            .flat();
    d.part();
    d.ellipse(in(41.6, 11.8), 20, 22, moss).depth(5);
    d.circle(in(41.6, 9.9), 17, skin).depth(4);
    d.polygon(in({{40.4, 9.4}, {41.6, 6.6}, {42.8, 9.4}}), red, 4).depth(4);
    d.blob(in({{40.6, 10.2}, {42.6, 10.2}, {41.6, 12}}), ermine).flat();
    // Arm, brush and paint share one swing from the wrist on, so the brush stays in his hand; the
    // shoulder doesn't move.
    d.line_to(in(40.8, 11.4), in(39.2 + 0.6 * m.wave(), 8.4), 5, moss).flat();
    d.line_to(in(39.2 + 0.6 * m.wave(), 8.6), in(38.8 + 0.6 * m.wave(), 7), 2.4, tan).flat();
    d.circle(in(38.7 + 0.6 * m.wave(), 6.8), 5, red).flat();
}

void says(Drawing& d, const Moment& m) {
    // Measured from the picture's width and height and not from the room, so it follows if the
    // picture is resized.
    paint_speech(d, "IT HAS SHRUNK!", {4, 4}, 28, {m.width - 40, m.height - 6});
}

const Table<Motif> pictures{{"spr_gnomewood_sadking", king},
                            {"spr_gnomewood_sadking_says", says},
                            {"spr_gnomewood_finishgate", gate}};

}  // namespace

}  // namespace art
