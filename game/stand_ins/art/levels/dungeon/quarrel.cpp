/*
 * Paints the faces of two children who fall out over a pizza, as the one picture
 * "dungeon_quarrel". quarrel() calls child() once for the girl and once for the boy, and child()
 * builds a face from back to front, beginning with what the head is to overlap. m.frame alone sets
 * the mood of both, so eyes, mouths, shaking and speeches change together. Faces and speeches go
 * through the same in and so share one origin.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whom the pizza is cut for, and why it has to be exact. The first frame is for quiet times; in the others
// they have seen who ran over it.
namespace art {

namespace {

using half::InRoom;

constexpr InRoom in{58, 16};

// While the child is quiet, other shifts its pupils sideways: 1 to the right, -1 to the left. Once
// it cries there are no pupils, and other has no effect.
void child(Drawing& d, const Moment& m, double x, double other, bool girl) {
    const bool cries = m.frame > 0;
    // Odd frames give 0.2 and even ones -0.2. x is a copy, and moving it below carries the whole
    // face along, since what follows is reckoned from it.
    const double shake = cries ? (m.frame % 2 - 0.5) * 0.4 : 0;
    const Color hide = shaded(girl ? rgb(232, 96, 92) : rgb(214, 84, 62), 0.24),
                hair = shaded(girl ? honey : cocoa, 0.15);
    x += shake;
    for (const double side : {-1.0, 1.0}) {
        if (girl) {  // pigtails
            d.part();
            d.blob(in({{x + side * 8, 25},
                       {x + side * 12, 24},
                       {x + side * 13, 29},
                       {x + side * 11, 33},
                       {x + side * 9.4, 28}}),
                   hair)
                .depth(8);
            d.part();
            d.circle(in(x + side * 8.8, 25.4), 15, sky).depth(5);
        }
        d.part();
        d.polygon(in({{x + side * 3, 24}, {x + side * 6.6, 19.6}, {x + side * 7, 25}}), cream, 5).depth(6);
    }
    d.part();
    // Horns and pigtails come before the head, which then covers their roots. The reference has to
    // stay good while more shapes are added, as the fringe is tied to it.
    const Shape& head = d.blob(in({{x - 8.6, 43},
                                   {x - 9.4, 35},
                                   {x - 8.4, 27},
                                   {x, 22.6},
                                   {x + 8.4, 27},
                                   {x + 9.4, 35},
                                   {x + 8.6, 43}}),
                               hide)
                            .depth(18);
    d.blob(
         in({{x - 9, 27}, {x - 7, 21}, {x + 7, 21}, {x + 9, 27}, {x + 3, 24.6}, {x - 1, 26}, {x - 4, 24.8}}),
         hair)
        .detail()
        .on(head);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(x + side * 3.7, 29.4);
        d.part();
        if (cries) {
            paint_bend(d, eye, 34, -18, 6);
            // The stream's middle point lies at -10 on even frames and at -2 on odd ones, so the
            // tears flutter while both ends keep still.
            d.stroke(curve({eye + Point{side * 14, 10}, eye + Point{side * 60, -10 + m.frame % 2 * 8.0},
                            eye + Point{side * 100, 60}}),
                     {8, 13, 17}, ice)
                .flat();
        } else {
            d.circle(eye, 37, cream).depth(6);
            d.circle(eye + Point{other * 15, 16}, 14, ink).detail();
            d.stroke({eye + Point{side * -28, -22}, eye + Point{side * 34, -44}}, {6, 8}, shaded(hide, 0.6))
                .flat();
        }
    }
    d.part();
    d.circle(in(x, 33), 20, lit(hide, 0.2)).depth(5);
    d.part();
    const Shape& mouth = d.ellipse(in(x, 38.4), 92, 40 + (cries ? 5 * (m.frame % 2) : 0), ink).flat();
    d.ellipse(in(x, 41), 60, 26, rose).detail().on(mouth);
    // Uneven on purpose of the gap: between -1.9 and -0.1 there is room for one more tooth of 1.4.
    for (const double tooth : {-2.6, 0.6, 2.6})  // the others came out
        in.box(d, x + tooth - 0.7, 35.6, x + tooth + 0.7, 37.2, cream, 4).detail().on(mouth);
    if (!cries) paint_centred(d, "MINE!", in(x, 37.7), 30, lemon);
}

void quarrel(Drawing& d, const Moment& m) {
    child(d, m, 88, 1, true);
    child(d, m, 116, -1, false);
    if (m.frame == 0) return;
    // The tails end at the outer cheeks: the heads reach 88 - 9.4 = 78.6 on the left and 116 + 9.4
    // = 125.4 on the right.
    paint_speech(d, "ON MINE, TOO!", in(60, 25), 20, in(79, 32));
    paint_speech(d, "FOOTPRINTS!", in(126, 25), 24, in(125, 32));
}

const Table<Motif> pictures{{"dungeon_quarrel", quarrel}};

}  // namespace

}  // namespace art
