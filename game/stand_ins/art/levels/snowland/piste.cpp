/*
 * Paints a man who lies stretched out on a sloping track, feet high on the left and hands low on
 * the right, and in a second picture the words that he calls. The slider is laid down from back to
 * front, since what is painted later covers what came before. Nothing in him depends on the
 * moment; his words have two versions, and says() picks one.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody is on the piste already, on his belly, and he doesn't let anybody past. So over him it goes.
// Painted at half its size.
namespace art {

namespace {

using half::at;

constexpr Color coat = rgb(70, 104, 176), belly = rgb(250, 250, 255), track = rgb(214, 228, 252);

void slider(Drawing& d, const Moment&) {
    d.outline = 2.5;
    d.polygon({at(0, 6), at(2, 6), at(30, 18), at(60, 32), at(90, 41), at(111, 42.5), at(112, 46), at(80, 46),
               at(50, 36), at(20, 21), at(0, 11)},
              track, 8)
        .detail();
    // Only the two lower corners take y, so both feet share an upper edge, and the sole lies at 7
    // for the first and at 9.2 for the second.
    for (const double y : {0.0, 2.2}) {  // his feet drag behind
        d.part();
        footing(d, {at(0, 6), at(3, 3), at(8, 3), at(11, 6), at(9, 7 + y), at(2, 7 + y)}, orange, 3).depth(5);
    }
    d.part();
    // The back is level, or nearly so, at x 25 to 33, 47 to 54 and 72 to 80. His load sits on the
    // first two and his head starts at the third, so these shapes have to move together.
    const Shape& body = footing(d,
                                {at(9, 4), at(11, 6), at(25, 13), at(33, 13), at(47, 20), at(54, 19.6),
                                 at(72, 28), at(80, 28), at(84, 42), at(62, 35), at(36, 25), at(12, 12.4)},
                                coat, 3)
                            .depth(8);
    d.polygon(
         {at(8, 9.4), at(30, 18.6), at(56, 28.6), at(84, 37), at(84, 44), at(60, 36), at(34, 26), at(10, 14)},
         belly, 6)
        .detail()
        .on(body);
    d.part();  // what he has on his back
    footing(d, {at(26, 13), at(29, 10), at(30, 10), at(30, 13)}, red, 6).depth(6);
    d.line_to(at(28.2, 11.8), at(29.6, 11.8), 2.5, cream).detail();
    d.part();
    footing(d, {at(46.4, 20), at(51, 16), at(54, 16), at(54, 19.4), at(52, 24), at(48, 25)},
            shaded(coat, 0.2), 5)
        .depth(6);
    // The arms come before the head, which reaches to x 101 and covers their near end, from 95 on.
    d.part();
    footing(d, {at(99, 33), at(101, 35), at(109, 39), at(112, 42), at(112, 45.6), at(104, 44), at(95, 40)},
            orange, 4)
        .depth(9);
    d.stroke(curve({at(97, 39.4), at(104, 41.4), at(111.6, 43.4)}), {2.5}, shaded(orange, 0.5)).detail();
    d.part();
    const Shape& head = footing(d,
                                {at(75, 29), at(76, 28), at(81, 23), at(89, 23), at(101, 35), at(100, 41),
                                 at(92, 44), at(82, 42.6)},
                                coat, 5)
                            .depth(10);
    d.ellipse(at(92, 38), 100, 72, belly).detail().on(head);
    d.part();
    footing(d, {at(70.6, 28), at(76, 28), at(84, 43), at(77, 41.4)}, red, 4).depth(7);
    // share runs down the scarf, and the factors follow its slanting sides: 0.5 gives a stripe
    // from (74.9, 34.7) to (79.4, 35.3), between sides at about 73.8 and 80.
    for (const double share : {0.2, 0.5, 0.8})
        d.line_to(at(71.4 + share * 7, 28 + share * 13.4), at(75.4 + share * 8, 28 + share * 14.6), 3, cream)
            .detail();
    d.part();  // goggles
    d.line_to(at(79.4, 27.4), at(96.4, 33.6), 9, ink).flat().on(head);
    d.part();
    d.ellipse(at(91.4, 32.2), 56, 44, honey, 20).depth(6);
    d.ellipse(at(91.4, 32.2), 43, 32, sky, 20).flat();
    d.line_to(at(89.6, 31.4), at(91, 30.4), 4, cream).detail();
}

void words(Drawing& d, const Moment& m) {
    paint_speech(d, m.says("home") ? "UP? NOBODY GOES UP!" : "WHEEEE!", {30, 6}, 40, {4, 108});
}

const Table<Motif> pictures{{"snowland_slider", slider}, {"snowland_slidersays", words}};

}  // namespace

}  // namespace art
