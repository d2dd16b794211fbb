/*
 * Draws a cheese sandwich being pulled in two, a caption, and a giant eater who rises from below.
 * The sandwich goes from back to front: strands of cheese first, then the two halves over their
 * ends, then the speech. Its positions pass through the shared frame called in, whereas radii and
 * line widths are given in plain picture units, so a change of scale has to touch both. The eater
 * and the caption use picture units throughout.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A toasted cheese sandwich that somebody pulls apart, and neither half wants to let go
namespace art {

namespace {

using half::InRoom;

constexpr Color toast = rgb(244, 196, 116), crust = rgb(178, 106, 54), cheese = rgb(255, 204, 84);
constexpr InRoom in{20, 5};

// Draws either half from its upper edge; every height is counted from top, so a half moves as one
// piece. A positive gaze lowers the pupils and a negative one raises them, which makes the two
// halves look at each other.
void half_of_it(Drawing& d, double top, double gaze, const Moment& m) {
    d.part();
    const Shape& slice = d.blob(in({{24, top + 9},
                                    {23, top + 3},
                                    {30, top},
                                    {54, top + 0.6},
                                    {78, top},
                                    {86, top + 3},
                                    {85, top + 9},
                                    {54, top + 10}}),
                                crust)
                             .depth(14);
    d.blob(in({{27, top + 7.6},
               {26, top + 3.6},
               {32, top + 1.6},
               {54, top + 2.2},
               {77, top + 1.6},
               {83, top + 3.6},
               {82, top + 7.6},
               {54, top + 8.6}}),
           toast)
        .detail()
        .on(slice);
    for (int i = 0; i < 4; ++i) {  // the grill has been there
        const double x = 32 + i * 13;
        d.line_to(in(x, top + 8.2), in(x + 5, top + 2.2), 6, shaded(toast, 0.22)).detail().on(slice);
    }
    for (const double side : {-4.0, 4.0}) {
        d.part();
        d.ellipse(in(55 + side, top + 4.4), 36, 32, cream).depth(5);
        d.circle(in(55 + side, top + 4.4 + gaze), 14, ink).detail();
    }
    paint_bend(d, in(55, top + 7.6 + m.wave() * 0.1), 26, -9, 5);
}

void sandwich(Drawing& d, const Moment& m) {
    const double apart = m.wave() * 0.5;
    for (int i = 0; i < 9; ++i) {
        // The upper end rides with the upper half through apart, and the lower end stays at 43.
        // Both ends lie inside the bread: 14 against a slice that reaches down to 16, and 43
        // against one that starts at 41.6. Keep that overlap when moving a half, or the strands
        // come loose.
        const double x = 30 + i * 6.2, thick = 9 + scatter(i) * 9;
        d.stroke(curve({in(x, 14 - apart), in(x + 1 - scatter(i, 2) * 2, 28), in(x + 0.6, 43)}),
                 {thick, thick * 0.9, thick * 0.75, thick * 0.6, thick * 0.5, thick * 0.45, thick * 0.5,
                  thick * 0.6, thick * 0.75, thick * 0.9, thick},
                 cheese)
            .flat();
    }
    half_of_it(d, 6 - apart, 0.7, m);
    half_of_it(d, 41.6, -0.7, m);
    paint_speech(d, "DON'T GO!", in(61.4, 32), 26, in(57, 47.6));
}

void call_me(Drawing& d, const Moment& m) {
    // Frame 0 stays empty, so the caption blinks as the frames change.
    if (m.frame > 0) paint_speech(d, "CALL ME!", {4, 60}, 34, {330, 8});
}

// Below the shelf on which one shouldn't run on
void eater(Drawing& d, const Moment& m) {
    // Places a point 220 to the right and as much as 120 too low: at progress 0 the mouth lies at
    // 382, at 0.5 at 322, at 1 at its final 262. Whatever goes through here rises together.
    const auto at = [&](double x, double y) { return Point{220 + x, y + 120 * (1 - m.progress)}; };
    d.blob({at(20, 420), at(16, 190), at(70, 110), at(160, 90), at(250, 110), at(304, 190), at(300, 420)},
           tan)
        .depth(18);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(at(160 + side * 52, 168), 30, cream).depth(5);
        d.circle(at(160 + side * 50, 156), 13, ink).detail();
    }
    d.part();
    d.ellipse(at(160, 262), 92, 46, brick).flat();
    d.ellipse(at(160, 282), 58, 22, rose).detail();
    d.part();
    d.polygon({at(60, 330), at(260, 330), at(160, 424)}, cream, 8).depth(6);
    // The text keeps its place while the last point, near the mouth, goes on rising with the face.
    if (m.progress > 0.5) paint_speech(d, "TOO CHEESY!", {4, 60}, 30, at(90, 240));
}

const Table<Motif> pictures{
    {"plaza_eater", eater, 540, 420}, {"plaza_sandwich", sandwich}, {"plaza_callme", call_me, 340, 140}};

}  // namespace

}  // namespace art
