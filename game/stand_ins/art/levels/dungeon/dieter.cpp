/*
 * Draws a fish in two states from one outline. Frame 0 gives a dashed line with a caption and a
 * speech, and returns early; other frames fill the same outline with the fat fish, so that he fits
 * what was drawn before. The second chin is laid down ahead of the body, which covers its upper
 * edge.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever takes it for the bones of a fish: it has been on a diet. The first frame shows what it was before;
// in the escape all of that is back.
namespace art {

namespace {

using half::InRoom;

void dieter(Drawing& d, const Moment& m) {
    constexpr InRoom in{35, 14};
    // Frame 2 alone hangs 0.5 lower. It goes to the lower points of outline and chin and to the
    // spot on the belly, so he wobbles when frames 1 and 2 take turns.
    const double sag = m.frame == 2 ? 0.5 : 0;
    const std::vector<Point> outline = in({{46, 36},
                                           {62, 26},
                                           {85, 19.4},
                                           {115, 17},
                                           {145, 19.4},
                                           {166, 26.4},
                                           {183, 38},
                                           {188, 41.4},
                                           {181, 44},
                                           {160, 46.6 + sag},
                                           {130, 48 + sag},
                                           {100, 47.8 + sag},
                                           {70, 44 + sag},
                                           {52, 39}});
    if (m.frame == 0) {
        std::vector<Point> line = outline;
        // Without the first point again at the end, the line would stay open between 52, 39 and
        // 46, 36.
        line.push_back(outline.front());
        line = curve(line);
        // Every second piece is left out, which makes the dashes: nine points give 0-1, 2-3, 4-5
        // and 6-7. Testing i + 1 keeps line[i + 1] in range for an odd number too.
        for (std::size_t i = 0; i + 1 < line.size(); i += 2)
            d.line_to(line[i], line[i + 1], 4, cream).detail().see_through(0.7);
        paint_centred(d, "BEFORE", in(108, 19.6), 34, cream);
        paint_speech(d, "I LOST 400 KILOS!", in(172, 25), 24, in(180, 38));
        return;
    }
    constexpr Color scales = rgb(104, 142, 176), belly = rgb(196, 208, 206);
    d.outline = 3;
    d.polygon(in({{50, 34}, {37, 27}, {40, 36.6}, {36, 46}, {50, 40}}), shaded(scales, 0.15), 10).depth(14);
    d.part();
    d.polygon(in({{92, 20}, {104, 14.6}, {134, 15}, {140, 20}}), shaded(scales, 0.15), 10).depth(10);
    d.part();  // his second chin
    d.blob(in({{148, 44}, {156, 49.6 + sag}, {170, 51 + sag}, {182, 48}, {186, 42}}), belly).depth(14);
    d.part();
    const Shape& body = d.blob(outline, scales).depth(24);
    // Goes down to 52, past the body's edge at about 48, and on(body) cuts it, so it follows the
    // sag by itself.
    d.blob(in({{52, 40}, {100, 38.6}, {150, 39}, {190, 41.6}, {160, 52}, {100, 52}, {60, 50}}), belly)
        .detail()
        .on(body);
    // Odd rows are shifted by 2.8, half the step of 5.6, so the scales lie between those of the
    // row above.
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 15; ++i)
            paint_bend(d, in(66 + i * 5.6 + row % 2 * 2.8, 24 + row * 3.4), 24, 16, 3, shaded(scales, 0.3));
    for (const double x : {74.0, 104.0, 134.0})  // it hangs in folds
        paint_bend(d, in(x, 43.6), 130, 22, 4, shaded(belly, 0.3));
    d.circle(in(118, 45.6 + sag), 8, shaded(belly, 0.5)).detail();
    d.part();
    d.polygon(in({{142, 36}, {128, 33}, {126, 39}, {140, 40}}), shaded(scales, 0.15), 10).depth(8);
    d.part();
    const Shape& eye = d.circle(in(160, 30), 58, cream).depth(10);
    d.circle(in(161, 31), 20, ink).detail().on(eye);
    d.part();
    d.stroke(curve({in(174, 40.4), in(182, 42), in(188, 40.6)}), {12, 16, 13}, rose).depth(5);
    paint_speech(d, "IT ALL CAME BACK!", in(191, 43), 20, in(189, 42));
}

const Table<Motif> pictures{{"dungeon_dieter", dieter}};

}  // namespace

}  // namespace art
