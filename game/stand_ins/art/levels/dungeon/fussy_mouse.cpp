/*
 * Paints one mouse in two moods, chosen by the frame: at 0 it refuses, with drooping lids, a peg
 * on its nose and its paws held up, and at any higher frame it is frightened, open-mouthed and
 * shaking. It is built from back to front, from the tail over the body and the ears to the head,
 * the face and the paws. The large parts are placed through in(), while the details of the face
 * are offsets from the eye or the nose and so move along with them.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The old cheese stinks so much that even the mouse wants none. It has a peg on its nose until the pillar
// breaks.
namespace art {

namespace {

using half::InRoom;

constexpr Color fur = rgb(138, 140, 176), pale = rgb(206, 200, 222);

void mouse(Drawing& d, const Moment& m) {
    constexpr InRoom in{112, 22};
    const bool frightened = m.frame > 0;
    // The remainder is taken first, so odd frames give 0.5 and even ones 0. It is added inside
    // in() to the head and what sits on it; the tail, the body and the paws keep still.
    const double shakes = frightened ? m.frame % 2 * 0.5 : 0;
    d.part();  // its tail
    d.stroke(curve({in(152, 60), in(161, 60), in(164, 52), in(159, frightened ? 40 : 47)}), {14, 12, 9, 5},
             rose)
        .depth(4);
    d.part();
    d.blob(in({{126, 62.4}, {127, 50}, {133, 44}, {147, 44}, {153, 50}, {154, 62.4}}), fur).depth(22);
    d.part();
    d.blob(in({{132, 62.4}, {132, 53}, {136, 48.6}, {144, 48.6}, {148, 53}, {148, 62.4}}), pale).depth(10);
    for (const double side : {-1.0, 1.0}) {
        const double x = 140 + side * 9.4 + shakes;
        d.part();
        d.circle(in(x, 29), 98, fur).depth(14);
        d.circle(in(x, 29), 66, rose).detail();
    }
    d.part();
    d.blob(in({{130 + shakes, 38},
               {132 + shakes, 31},
               {140 + shakes, 28},
               {148 + shakes, 31},
               {150 + shakes, 38},
               {146 + shakes, 45},
               {140 + shakes, 47.6},
               {134 + shakes, 45}}),
           fur)
        .depth(20);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(140 + side * 4 + shakes, 35);
        d.part();
        d.circle(eye, frightened ? 42 : 36, cream).depth(5);
        if (frightened) {
            d.circle(eye + Point{-16, 8}, 9, ink).detail();
        } else {  // it looks the other way
            d.circle(eye + Point{18, 6}, 14, ink).detail();
            d.part();
            // A lid in the colour of the fur. It reaches from 38 above the middle of the eye, just
            // past the radius of 36, down to 8 above it, where the pupil begins.
            d.polygon(
                 {eye + Point{-40, -38}, eye + Point{40, -38}, eye + Point{40, -8}, eye + Point{-40, -8}},
                 fur, 8)
                .flat();
        }
        for (const double whisker : {-1.0, 0.0, 1.0})
            d.line_to(in(140 + side * 4 + shakes, 42 + whisker * 0.6),
                      in(140 + side * 12 + shakes, 41 + whisker * 1.7), 3, ink)
                .detail();
    }
    const Point nose = in(140 + shakes, 41);
    d.part();
    d.ellipse(nose, 28, 21, rose).depth(6);
    if (frightened) {
        d.part();
        d.blob({nose + Point{-34, 42}, nose + Point{0, 30}, nose + Point{34, 42}, nose + Point{22, 84},
                nose + Point{-22, 84}},
               ink)
            .flat();
        for (const double side : {-1.0, 1.0}) {
            d.part();
            d.box(nose.x + side * 9 - 8, nose.y + 36, nose.x + side * 9 + 8, nose.y + 58, cream, 3).depth(3);
        }
    } else {
        paint_bend(d, nose + Point{0, 52}, 26, -12, 6);
        for (const double side : {-1.0, 1.0}) {  // the peg
            d.part();
            // Multiplying by side mirrors one leg into two. They are close together under the
            // nose, 4 from its middle, and spread to 16 at the top; the steel bar comes later and
            // lies across both.
            d.polygon({nose + Point{side * 4, 14}, nose + Point{side * 20, 10}, nose + Point{side * 34, -76},
                       nose + Point{side * 16, -76}},
                      honey, 4)
                .depth(5);
        }
        d.part();
        d.box(nose.x - 22, nose.y - 26, nose.x + 22, nose.y - 14, steel, 4).depth(3);
    }
    for (const double side : {-1.0, 1.0}) {  // paws: no, thank you
        d.part();
        // The arms begin at a height of 54, and smaller numbers are higher up: the paws are lifted
        // by 2 when it is calm and by 12 when it is frightened.
        const Point paw = in(140 + side * (frightened ? 13 : 10), frightened ? 42 : 52);
        d.stroke({in(140 + side * 10, 54), paw}, {30, 26}, fur).depth(8);
        for (const double finger : {-1.0, 0.0, 1.0})
            d.line_to(paw, paw + Point{finger * 17, -34 + std::abs(finger) * 7}, 13, rose).depth(3);
    }
    if (frightened)
        paint_speech(d, "IT'S ALIVE!", in(113, 46), 34, in(134, 44));
    else
        paint_speech(d, "NOT HUNGRY!", in(112.6, 22.6), 30, in(131, 33));
}

const Table<Motif> pictures{{"dungeon_fussymouse", mouse}};

}  // namespace

}  // namespace art
