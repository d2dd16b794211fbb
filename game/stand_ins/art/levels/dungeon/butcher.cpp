/*
 * Draws the butcher with his account book and, as a second picture, a short accusation. The frame
 * picks his state: 0 is the calm count, and a higher one makes him glare, shout and shake his
 * head. Coat, apron, arm and book don't take part in the shaking. Arm, book and hand are laid down
 * in this order, so that he holds the book between them.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whose sausages the watchdog steals: he has counted them. In the escape he counts again, and each of the
// dog's heads knows who it was.
namespace art {

namespace {

using half::InRoom;

void butcher(Drawing& d, const Moment& m) {
    constexpr InRoom in{136, 14};
    constexpr Color hide = rgb(206, 104, 66), coat = rgb(206, 208, 216);
    constexpr double x = 161;
    const bool missed = m.frame > 0;
    // Frame 1 gives 0.25 and frame 2 gives -0.25, so he shakes by turns. Frame 0 would come out as
    // -0.25 as well, which is why the calm state is set to 0.
    const double shake = missed ? (m.frame % 2 - 0.5) * 0.5 : 0;
    d.part();
    d.blob(in({{x - 17, 52}, {x - 16, 38}, {x - 9, 32}, {x + 9, 32}, {x + 16, 38}, {x + 17, 52}}), coat)
        .depth(22);
    d.part();
    const Shape& apron =
        d.polygon(in({{x - 7, 33}, {x + 7, 33}, {x + 10, 52}, {x - 10, 52}}), cream, 4).depth(8);
    // Eight stripes, the last one from 168.8. They start 9 from the middle, though the apron has
    // just 7 on either side at the top; on(apron) cuts off the rest.
    for (double stripe = x - 9; stripe < x + 10; stripe += 2.4)
        in.box(d, stripe, 33, stripe + 0.9, 52, rose, 0).detail().on(apron);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{x + side * 5 + shake, 20}, {x + side * 10 + shake, 15}, {x + side * 9 + shake, 23}}),
                  cream, 6)
            .depth(7);
        d.part();
        d.ellipse(in(x + side * 9 + shake, 26), 26, 34, hide).depth(7);
    }
    d.part();
    d.blob(in({{x - 8.6 + shake, 30},
               {x - 8.6 + shake, 22},
               {x - 4 + shake, 18.6},
               {x + 4 + shake, 18.6},
               {x + 8.6 + shake, 22},
               {x + 8.6 + shake, 30},
               {x + shake, 34.6}}),
           hide)
        .depth(16);
    d.part();  // a paper hat, and a pencil behind his ear
    d.polygon(
         in({{x - 7 + shake, 20.4}, {x - 5 + shake, 16.6}, {x + 5 + shake, 16.6}, {x + 7 + shake, 20.4}}),
         cream, 6)
        .depth(7);
    d.part();
    d.line_to(in(x + 7.4 + shake, 23.6), in(x + 12 + shake, 20.6), 5, honey).depth(3);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(x + side * 3.4 + shake, 24.6);
        d.part();
        d.circle(eye, 34, missed ? cream : ice).depth(5);
        if (missed)
            d.circle(eye + Point{12, 10}, 8, ink).detail();
        else
            paint_bend(d, eye + Point{0, 6}, 18, 8, 4);
        // The first end is the one by the nose. Missing sausages pull it down from -44 to -30
        // while the outer end stays at -46, and that makes the scowl.
        d.stroke({eye + Point{side * -24, missed ? -30.0 : -44.0}, eye + Point{side * 30, -46}}, {7}, bark)
            .flat();
    }
    d.part();
    d.circle(in(x + shake, 27.4), 20, lit(hide, 0.2)).depth(6);
    if (missed) d.ellipse(in(x + shake, 31.6), 40, 26, ink).flat();
    d.part();
    d.blob(in({{x - 6.4 + shake, 30.6},
               {x - 3 + shake, 28.6},
               {x + shake, 29.2},
               {x + 3 + shake, 28.6},
               {x + 6.4 + shake, 30.6},
               {x + shake, 30.8}}),
           bark)
        .depth(4);

    d.part();
    d.stroke(curve({in(x - 14, 38), in(x - 17, 45), in(155, 43.4)}), {34, 30, 24}, coat).depth(8);
    d.part();  // his books
    in.box(d, 141, 36.6, 155, 45, cocoa, 5).depth(7);
    in.box(d, 141.8, 37.4, 154.2, 44.2, cream, 3).flat();
    paint_centred(d, "SAUSAGES", in(148, 38), 20, ink);
    // The longer text gets the smaller size, 40 instead of 48, as the page is the same.
    paint_centred(d, missed ? "4 LEFT" : "40", in(148, 40.4), missed ? 40 : 48, red);
    d.part();
    d.circle(in(154.4, 43), 26, hide).depth(7);
    if (missed) paint_speech(d, "I COUNTED 40!", in(174, 21), 24, in(x + 5, 31));
}

// Plain drawing units here, with no InRoom, and the same picture for each frame.
void blames(Drawing& d, const Moment&) { paint_speech(d, "HIM!", {8, 8}, 30, {70, 104}); }

const Table<Motif> pictures{{"dungeon_butcher", butcher}, {"dungeon_blames", blames}};

}  // namespace

}  // namespace art
