/*
 * Paints a sleeping stag, the same stag woken up, and a gnome hung out to dry. The sleeper is put
 * together from the back to the front: two antlers through a shared helper, then ears, head,
 * muzzle and closed eyes. He is written in room coordinates through the one InRoom above the
 * painters, while the other two pictures use their own coordinates directly. Whatever moves takes
 * its motion from the Moment's wave or frame.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A stag who sleeps on his feet, and his antlers as high as a house: each tine is a step. At half his size
namespace art {

namespace {

constexpr half::InRoom in{6, 10};

constexpr Color coat = rgb(176, 112, 70), muzzle = rgb(238, 206, 164), horn = rgb(226, 196, 142);

// The beam is smoothed by curve, but a tine goes to the stroke as it is, so that it keeps its
// corners. Each tine has four points for its four widths, and the second and third share one
// height: that level stretch is the step.
void antler(Drawing& d, const std::vector<Point>& beam, const std::vector<std::vector<Point>>& tines) {
    d.stroke(curve(in(beam)), {15, 14, 13, 13, 12, 12, 11, 11, 10, 10, 9, 9, 8, 7, 6, 4}, horn).depth(6);
    for (const std::vector<Point>& tine : tines) d.stroke(in(tine), {9, 9.6, 9.6, 3}, horn).depth(6);
    d.part();
}

void stag(Drawing& d, const Moment& m) {
    antler(
        d, {{25, 47}, {15, 46}, {8.6, 40}, {7.6, 29}, {8.6, 19}, {10.4, 12}},
        {{{8.6, 40}, {11, 36.7}, {21.6, 36.7}, {23, 35.8}}, {{8, 23}, {12, 18.7}, {22.6, 18.7}, {24, 17.8}}});
    antler(
        d, {{29, 47}, {33, 45.7}, {42, 45.7}, {46.6, 39}, {47, 29}, {44.6, 20}},
        {{{43, 45.7}, {42, 45.7}, {31, 45.7}, {30, 44.8}}, {{47, 32}, {43, 27.7}, {32, 27.7}, {30.6, 26.8}}});
    // One wave drives ears and breath in opposite directions. At a wave of 1 the ears sink by
    // 0.25, while the puff rises by 0.25 and its size goes from 7 to 12.
    const double breath = 0.25 * m.wave();
    for (const double side : {-1.0, 1.0}) {
        d.blob({in(27 + side * 3, 47.4), in(27 + side * 6.4, 46.6 + breath), in(27 + side * 8, 48.2 + breath),
                in(27 + side * 5, 49.8)},
               coat)
            .depth(5);
        d.part();
    }
    d.blob({in(23, 47), in(27, 45.4), in(31, 47), in(31, 50.4), in(29.6, 54.4), in(24.4, 54.4), in(23, 50.4)},
           coat)
        .depth(9);
    d.part();
    d.blob({in(24.8, 51.4), in(29.2, 51.4), in(30, 54.2), in(24, 54.2)}, muzzle).depth(5);
    d.ellipse(in(27, 51.8), 15, 9, ink).flat();
    for (const double side : {-1.0, 1.0}) paint_bend(d, in(27 + side * 2.2, 49.4), 12, 6, 3);
    // What he breathes out, and in again
    d.circle(in(29.4 + 0.4 * breath, 51.6 - breath), 7 + 5 * m.wave(), ice).see_through(0.7);
}

// Somebody has trodden on his head.
void stag_awake(Drawing& d, const Moment& m) {
    // Frame 0 paints nothing; the open eyes come with the frames after it.
    if (m.frame == 0) return;
    const Point middle{m.width / 2, m.height / 2};
    // Patches of coat go down before the eyes, which are painted over them.
    for (const double side : {-1.0, 1.0}) d.ellipse(middle + Point{side * 70, 0}, 40, 30, coat).detail();
    paint_eyes(d, middle, 70, 30, {0.2, -0.9});
}

// Whose washing hangs below. He has washed himself, too.
void line_dried(Drawing& d, const Moment& m) {
    // Added to the x of whatever hangs, but not to the line, the peg or the tip of the hat, so he
    // swings from the peg. The feet take 1.4 times as much: at a swing of 3 the head is at 265 and
    // the feet are centred on 266.2.
    const double swing = 3 * m.wave();
    d.stroke(curve({{0, 4}, {262, 16}, {m.width, 4}}), {2}, cream).flat();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.line_to({262 + swing + side * 8, 88}, {262 + swing * 1.4 + side * 9, 112}, 6, skin).depth(3);
    d.part();
    d.blob({{240 + swing, 68}, {262 + swing, 58}, {284 + swing, 68}, {286 + swing, 98}, {238 + swing, 98}},
           rose)
        .depth(6);
    d.part();
    d.circle({262 + swing, 52}, 17, skin).depth(5);
    d.polygon({{262, 12}, {282 + swing, 46}, {242 + swing, 46}}, red, 3).depth(5);
    paint_eyes(d, {262 + swing, 51}, 6, 4, {-0.8, 0.4});
    d.part();
    d.blob({{246 + swing, 58},
            {262 + swing, 62},
            {278 + swing, 58},
            {272 + swing, 78},
            {262 + swing, 88},
            {252 + swing, 78}},
           cream)
        .depth(4);
    // Centred on 262 like the tip of the hat, and painted after it so as to hold it down.
    d.box(258, 4, 266, 24, tan, 2).depth(2);  // the peg
    d.part();
    paint_speech(d, "STILL DAMP.", {104, 44}, 15, {242 + swing, 66});
}

const Table<Motif> pictures{
    {"gnomewood_stag", stag}, {"gnomewood_stagawake", stag_awake}, {"gnomewood_linedried", line_dried}};

}  // namespace

}  // namespace art
