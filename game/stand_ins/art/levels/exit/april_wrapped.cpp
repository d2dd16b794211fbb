/*
 * Draws a sleeper in striped pyjamas, wrapped in bubble film, together with a single loose bubble
 * and his two remarks. The long figure is laid out in cells of the room, with the ground at 34,
 * and built up in layers: body, stripes, film, bubbles and tape, then feet, head and the arm in
 * front. The film and its bubbles are partly see-through, so the pyjamas must be drawn first. The
 * remarks only pass words and positions to paint_speech.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has read the forecast, and has wrapped himself in all the bubbles that he had. Then somebody runs
// over him.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr Color film = rgb(176, 214, 232), pyjamas = rgb(206, 88, 104), tape = rgb(214, 172, 110);

void bubble(Drawing& d, const Moment&) {
    d.outline = 2;
    d.circle({32, 33}, 28, film).depth(6).see_through(0.9);
    d.stroke(curve({{16, 30}, {20, 19}, {31, 14}}), {4, 4, 2}, cream).detail();
    d.circle({42, 46}, 4, cream).detail().see_through(0.7);
}

void wrapped(Drawing& d, const Moment&) {
    // Cell 7, 21 of the room is the picture's corner. The ground at 34 is thus 13 cells down, on
    // the picture's lower edge.
    constexpr InRoom in{7, 21};
    d.outline = 2;
    d.part();
    const Shape& body = footing(d,
                                in({{28, 27},
                                    {30, 29},
                                    {38, 29},
                                    {46, 25},
                                    {60, 25},
                                    {68, 29},
                                    {98, 29},
                                    {100, 27},
                                    {100, 34},
                                    {26, 34}}),
                                pyjamas, 3)
                            .depth(10);
    // These lines run from 24 to 34 wherever the body's edge is, and are tied to the body rather
    // than cut to length here.
    for (double x = 28; x < 100; x += 3)
        d.line_to(in(x, 24), in(x, 34), 3.4, lit(pyjamas, 0.35)).detail().on(body);
    // What he has wrapped around it: one sees him through it
    const Shape& wrap =
        d.polygon(in({{39, 28.6}, {46, 25}, {60, 25}, {68, 29}, {98, 29}, {98, 34}, {39, 34}}), film)
            .detail()
            .see_through(0.62);
    // Five rows, from 26.2 to 33. A row adds 17 tenths, an odd number, so int(y * 10) changes
    // between even and odd, and the rows start in turn at 39.8 and 40.8. That shift is about half
    // the spacing of 1.9 and packs the bubbles like a honeycomb; a step of 1.8 would line them up.
    for (double y = 26.2; y < 34; y += 1.7)
        for (double x = 39.8 + (int(y * 10) % 2); x < 98; x += 1.9) {
            d.circle(in(x, y), 0.72 * cell, film).detail().see_through(0.75).on(wrap);
            d.circle(in(x - 0.2, y - 0.25), 0.22 * cell, cream).detail().on(wrap);
        }
    for (const double x : {52.0, 78.0}) {
        d.part();
        // The tape goes on after the bubbles, so that it holds them down, and slants by 0.4 cells
        // from top to bottom.
        const Shape& strip =
            d.polygon(in({{x, 24}, {x + 3, 24}, {x + 3.4, 34}, {x + 0.4, 34}}), tape).detail().on(body);
        d.line_to(in(x + 0.4, 24), in(x + 0.8, 34), 1.2, shaded(tape)).detail().on(strip);
    }
    d.part();  // his feet
    footing(d, in({{98, 29}, {102, 25}, {106, 25}, {115, 34}, {99, 34}}), skin, 3).depth(10);
    for (int toe = 0; toe < 4; ++toe) {
        d.part();
        // The toes go down the slope of the foot and shrink from 1.05 to 0.75 cells in radius.
        d.circle(in(102.6 + toe * 1.5, 26 + toe * 0.85), (1.05 - toe * 0.1) * cell, skin).depth(4);
    }
    d.part();  // the head, with its nose in the air
    footing(d,
            in({{8, 34},
                {13, 29},
                {15, 27},
                {19, 27},
                {21, 25},
                {22, 25},
                {24, 27},
                {28, 27},
                {30, 29},
                {30, 34}}),
            skin, 3)
        .depth(14);
    // Shares its first two corners with the head, so the hair keeps to the outline at the back;
    // move them together.
    footing(d, in({{8, 34}, {13, 29}, {14.4, 27.6}, {13.8, 34}}), rust, 2).flat();  // his hair
    d.ellipse(in(25.4, 30.4), 15, 22, brick).flat();
    d.ellipse(in(21.8, 30.6), 14, 10, rose).detail().see_through(0.6);
    d.part();
    d.circle(in(17.6, 29.6), 1.5 * cell, cream).flat();
    d.circle(in(18.2, 29), 0.62 * cell, ink).detail();
    d.part();  // and the arm that shields it
    footing(d, in({{31, 25}, {37, 25}, {37, 28}, {31, 28}}), pyjamas, 4).depth(7);
    // The fingers sit at 30.8, on the left end of the sleeve that starts at 31, and cover that
    // edge.
    for (int finger = 0; finger < 3; ++finger) {
        d.part();
        d.circle(in(30.8, 25.6 + finger * 0.95), 0.75 * cell, skin).depth(3);
    }
}

void safe(Drawing& d, const Moment&) { paint_speech(d, "SAFE AT LAST.", {8, 8}, 34, {40, 122}); }
void unsafe(Drawing& d, const Moment&) { paint_speech(d, "POP?", {5, 8}, 44, {60, 140}); }

const Table<Motif> pictures{{"hail_bubble", bubble, 64, 64},
                            {"hail_wrapped", wrapped, 1744, 208},
                            {"hail_safe", safe, 416, 128},
                            {"hail_unsafe", unsafe, 224, 144}};

}  // namespace

}  // namespace art
