/*
 * Paints a patient on a bed, his plastered leg raised at the left and his head at the right.
 * stunt_double() calls bed(), leg() and patient() in that order, so leg and blanket cover the bed.
 * The Moment is passed on to patient() alone, where it moves and shuts the eyes; the rest stands
 * still.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who has done the stunts so far. He lies behind the scenes with one leg up, and the way home leads over him.
// Painted at half its size.
namespace art {

namespace {

// At 16 units to a cell, 816 by 296 is 51 by 18.5 cells, so the picture spans 207 to 258 and 36 to
// 54.5, just enough for the bed.
constexpr half::InRoom room{207, 36};
constexpr Color flesh = rgb(246, 196, 150), plaster = rgb(250, 248, 240), cap = rgb(214, 44, 52),
                blanket = rgb(110, 170, 206), wood = rgb(176, 120, 70), white = rgb(255, 255, 255);

void bed(Drawing& d) {
    d.polygon(room({{207.6, 54.3}, {207.6, 50}, {252, 50}, {258, 54}, {258, 54.3}}), white, 4).depth(8);
    d.part();
    room.box(d, 209, 51.6, 247, 54.2, wood, 3).depth(6);
    paint_centred(d, "STUNT DOUBLE", room(228, 52.7), 17, cream);
}

void leg(Drawing& d) {
    const Shape& cast =
        d.polygon(room({{208, 52}, {208, 42}, {212, 42}, {218, 48}, {221, 48}, {221, 52}}), plaster, 4)
            .depth(14);
    for (int i = 0; i < 5; ++i)
        d.line_to(room(208, 44.4 + i * 1.8), room(214 + i * 1.4, 43 + i * 1.8), 1.5, smoke).detail().on(cast);
    paint_text(d, "OW", room(211.4, 46.6), 26, red);
    d.part();
    for (int i = 0; i < 4; ++i) d.circle(room(208.7 + i * 0.9, 41.9), 8.0 - i, flesh).depth(3);
}

// Begins with its own part(), so the caller puts none between leg() and this.
void patient(Drawing& d, const Moment& m) {
    d.part();
    const Shape& cover =
        d.polygon(room({{219, 52}, {219, 48}, {234.4, 48}, {236, 52}}), blanket, 4).depth(10);
    for (double x = 221; x < 234; x += 4) d.line_to(room(x, 47), room(x, 53), 7, white).detail().on(cover);
    d.part();
    room.box(d, 224, 45, 227, 49, plaster, 5).depth(6);  // all is well
    d.line_to(room(225.4, 45), room(225.4, 43.6), 7, flesh).depth(3);
    d.part();
    d.polygon(room({{234, 52}, {234, 48}, {237, 45}, {246, 45}, {252, 51}, {251, 52.2}}), flesh, 6).depth(16);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = room(241.6 + side * 2, 48.4);
        // Frame 3 is the blink: the whites shrink from 17 to 4 and the pupils are left out. In
        // other frames the pupils sit 7 above the middle and drift sideways around -4.
        d.ellipse(eye, 20, m.frame == 3 ? 4 : 17, white).depth(2);
        if (m.frame != 3) d.circle(eye + Point{-4 + 3 * m.wave(), -7}, 8, ink).detail();
    }
    d.ellipse(room(241.6, 50), 17, 13, lit(flesh, 0.2)).depth(4);
    d.stroke(curve(room({{239.4, 51.4}, {241.6, 50.9}, {243.8, 51.4}})), {7}, ink);
    d.part();
    const Shape& peak =
        d.polygon(room({{235, 47.1}, {237, 45}, {246, 45}, {249, 48}, {246.4, 47}}), cap, 4).depth(6);
    d.circle(room(241.6, 46), 9, white).detail().on(peak);
    d.part();
    // turn swaps the heights of the two ends, so the two strokes cross at 247.8, 49.4.
    for (const double turn : {-1.0, 1.0})
        d.line_to(room(246.8, 49.4 - turn * 0.7), room(248.8, 49.4 + turn * 0.7), 6, plaster);
    d.part();
    paint_speech(d, "YOUR TURN.", room(226, 38.6), 24, room(238, 44.6));
}

void stunt_double(Drawing& d, const Moment& m) {
    d.outline = 3;
    bed(d);
    d.part();
    leg(d);
    patient(d, m);
}

const Table<Motif> pictures{{"kungfu_double", stunt_double, 816, 296}};

}  // namespace

}  // namespace art
