// The bridge has a traffic jam since he has begun to regulate it.

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color uniform = rgb(44, 62, 118), glove = rgb(250, 248, 240), face = rgb(236, 170, 128);
constexpr half::InRoom in{176, 4};

// He stands in the river, like everybody here: only so does he see who comes.
void chest(Drawing& d) {
    d.part();
    const Shape& coat = in.box(d, 198.4, 42, 210, 47, uniform, 20).depth(16);
    d.polygon(in({{199, 42}, {201, 42}, {206, 47}, {203.6, 47}}), glove).detail().on(coat);
    for (int i = 0; i < 2; ++i) d.circle(in(201, 44.2 + i * 2.0), 5, honey).depth(2);
}

// The caller decides on hurries and passes it in, so the face can't disagree with the hand that is
// drawn after it.
void head(Drawing& d, const Moment& m, bool hurries) {
    d.part();
    in.box(d, 199.6, 33, 208, 43.4, face, 26).depth(12);
    d.circle(in(199.8, 38.4), 15, lit(face, 0.2)).depth(4);
    for (const double x : {201.6, 205.2}) {
        const Point eye = in(x, 36.6);
        d.circle(eye, hurries ? 15 : 13, cream).flat();
        d.circle(eye + Point{-5, hurries ? 0.0 : 4.0}, 5, ink).detail();
        // The lid line slopes down to the right and is left out when he hurries; his eyes are then
        // larger and look straight ahead.
        if (!hurries) d.line_to(eye + Point{-13, -12}, eye + Point{13, -7}, 4, bark).detail();
    }
    d.part();  // his moustache
    d.stroke(curve({in(199, 41), in(201.2, 39.9), in(202.6, 40.6), in(204, 39.9), in(206.6, 41)}),
             {3, 7, 5, 7, 3}, bark)
        .depth(3);
    // The open mouth comes after the moustache and overlaps it; calm, the moustache is all one
    // sees.
    if (hurries) d.ellipse(in(202.6, 42), 13, 6 + 2 * m.wave(2), brick).flat();
    d.part();
    in.box(d, 199.4, 30, 208.4, 34.2, uniform, 14).depth(8);
    in.box(d, 197.6, 33.4, 208.6, 34.6, ink, 6).flat();
    d.circle(in(203.6, 31.8), 11, honey).depth(4);
}

// Nobody gets past it, but below.
void stop_hand(Drawing& d) {
    // The order matters: arm, cuff and fingers first, then the palm. The fingers start at 27 and
    // the palm reaches up to 22.6, so it covers their roots.
    d.part();
    d.stroke(in({{201, 43}, {197.6, 42}, {194, 37}}), {26, 25, 24}, lit(uniform, 0.08)).depth(10);
    d.part();
    in.box(d, 192, 32.6, 195, 39, glove, 8).depth(7);
    for (int i = 0; i < 2; ++i) {
        d.part();
        d.line_to(in(192 - i * 1.8, 27), in(192.1 - i * 1.8, 15.4 - i * 1.4), 15, glove).depth(7);
    }
    d.part();  // one finger is crooked, so that nobody climbs it
    d.stroke(in({{189, 27}, {189, 13.4}, {185.2, 13}}), {16, 16, 14}, glove).depth(8);
    d.part();
    const Shape& palm = in.box(d, 188, 22.6, 193, 43, glove, 18).depth(14);
    d.stroke(curve({in(188.6, 33), in(191, 34), in(192, 38), in(191.4, 42)}), {2}, shaded(glove, 0.25))
        .detail()
        .on(palm);
    d.part();
    d.circle(in(190.5, 35.6), 34, red).depth(5);
    // The text is 17 high and lifted by 8.5, half of that, which centres it on the red disc.
    paint_centred(d, "STOP", in(190.5, 35.6) - Point{0, 8.5}, 17, cream);
}

void waving_hand(Drawing& d, const Moment& m) {
    const double swing = 2.4 * m.wave();
    // Arm, fingers and palm all take their place from this one point, so the hand stays whole as
    // it swings.
    const Point wrist = in(192.4 + swing, 36);
    d.part();
    d.stroke({in(201, 43), in(196, 42.6), wrist}, {26, 24, 20}, lit(uniform, 0.08)).depth(10);
    d.part();
    // The fingers fan out from 205 degrees in steps of 22, down to 139, and tilt 5 degrees for
    // each unit of swing. The palm comes last and hides where they meet.
    for (int i = 0; i < 4; ++i)
        d.line_to(wrist, wrist + towards(205 - i * 22.0 - swing * 5) * 52, 10, glove).depth(5);
    d.circle(wrist + Point{0, -8}, 28, glove).depth(7);
}

void constable(Drawing& d, const Moment& m) {
    const bool hurries = m.frame > 0;
    chest(d);
    head(d, m, hurries);
    // Returning here keeps it to one hand: at frame 0 the raised one, later the waving one with
    // its speech.
    if (!hurries) return stop_hand(d);
    waving_hand(d, m);
    paint_speech(d, "GO!", in(209.2, 35.6), 24, in(205.4, 41.6));
}

const Table<Motif> pictures{{"street_constable", constable}};

}  // namespace

}  // namespace art
