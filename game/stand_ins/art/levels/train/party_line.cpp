/*
 * Paints a mountain on the telephone, with one shape for three moods that the frame picks. Frames
 * 0 and 1 ask a question each; frame 2 is cross and gets other brows, a wider mouth and a longer
 * answer. The rock comes first, then the face, the receiver and the speech.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three mountains share a telegraph wire, and somebody runs along it while they talk.
namespace art {

namespace {

constexpr Color rock = rgb(92, 84, 134), snow = rgb(232, 238, 250), bakelite = rgb(60, 46, 74);

void mountain(Drawing& d, const Moment& m) {
    // Frame 2 goes its own way below, and the others are looked up here, so the frame has to be 0,
    // 1 or 2.
    constexpr std::string_view answers[] = {"HELLO?", "WHO?"};
    const bool cross = m.frame == 2;
    d.part();
    const Shape& body = d.polygon({{0, m.height},
                                   {60, 330},
                                   {130, 170},
                                   {190, 90},
                                   {256, 24},
                                   {330, 100},
                                   {390, 190},
                                   {450, 330},
                                   {m.width, m.height}},
                                  rock, 14)
                            .depth(26);
    // The snow spans the whole top of the picture, and on(body) cuts it to the peak, so what shows
    // as drawn is the zigzag edge.
    d.polygon({{0, 0},
               {512, 0},
               {420, 150},
               {350, 112},
               {310, 140},
               {256, 104},
               {206, 140},
               {160, 116},
               {90, 160}},
              snow, 6)
        .detail()
        .on(body);
    paint_eyes(d, {250, 190}, 84, 34, {0, -0.9});
    // Cross brows fall from 132 outside to 158 at the nose; otherwise the inner ends are the
    // higher ones, 138 against 146.
    for (const double side : {-1.0, 1.0})  // brows of snow
        d.line_to({250 + side * 76, cross ? 132.0 : 146.0}, {250 + side * 18, cross ? 158.0 : 138.0}, 9, snow)
            .flat();
    d.part();
    d.blob({{226, 232}, {250, 206}, {274, 232}, {250, 244}}, lit(rock, 0.2)).depth(5);
    d.part();
    d.ellipse({250, 282}, cross ? 44 : 24, 20, shaded(rock, 0.6)).flat();
    d.part();
    d.stroke(curve({{388, 180}, {424, 236}, {366, 300}}), {20}, bakelite).depth(5);
    for (const Point end : {Point{376, 178}, Point{352, 298}}) d.circle(end, 25, bakelite).depth(5);
    // Starts 24 below the middle of the lower cup, whose radius is 25, so cord and cup touch.
    d.stroke(curve({{352, 322}, {390, 400}, {450, 400}, {480, 352}}), {4}, bakelite).flat();
    if (cross)  // whoever runs by sees it beside the television and below
        paint_speech(d, "WRONG\nNUMBER!", {4, 108}, 24, {196, 272});
    else
        paint_speech(d, answers[m.frame], {4, 70}, 24, {128, 262});
}

const Table<Motif> pictures{{"express_partyline", mountain}};

}  // namespace

}  // namespace art
