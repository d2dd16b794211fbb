/*
 * Paints a ghost who snores on his back, with his cap beyond his head and a ticket held up over
 * him. All of it is placed in room cells through one shared in_room, so the three painters agree
 * on where he lies without handing anything on. The body comes first, because the cap sinks a
 * little into the sheet and must be painted over it. The Moment goes to the body alone, where it
 * opens the mouth; the rest keeps still.
 */
#include <vector>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The conductor of the ghost train has been asleep for a hundred years. Nobody's ticket is punched.
namespace art {

namespace {

constexpr Color sheet = rgb(186, 240, 208), glow = rgb(232, 255, 240), uniform = rgb(52, 72, 120),
                brass = rgb(244, 200, 92), cardboard = rgb(250, 226, 168);

constexpr half::InRoom in_room{69, 6};

void folds(Drawing& d, const Shape& on_it) {
    for (int i = 0; i < 15; ++i) {
        const double x = 74 + i * 9.2;
        // A curve through three points in steps of five has 2 * 5 + 1 = 11 points, and the stroke
        // gets a width for each. The moustache has five points and so 4 * 5 + 1 = 21. Points,
        // steps and widths have to change together.
        d.stroke(curve({in_room(x, 17.5), in_room(x + 1.4, 19.8), in_room(x + 0.6, 22.6)}, 5),
                 std::vector<double>(11, 3), shaded(sheet, 0.12))
            .detail()
            .on(on_it);
    }
}

void body(Drawing& d, const Moment& m) {
    std::vector<Point> outline{in_room(70, 16),  in_room(76, 16),  in_room(80, 12),  in_room(84, 12),
                               in_room(88, 16),  in_room(98, 16),  in_room(106, 12), in_room(118, 12),
                               in_room(126, 16), in_room(164, 16), in_room(167, 13), in_room(176, 13),
                               in_room(176, 11), in_room(179, 11), in_room(179, 13), in_room(184, 13),
                               in_room(187, 16), in_room(207, 16), in_room(207, 24)};
    // Goes back from right to left in 34 steps of 4.03 and ends at 69.98, just below the outline's
    // first point at 70. Odd steps hang down to 25, and as 34 is even, both ends of the hem are at
    // 24.
    for (int i = 0; i <= 34; ++i)  // the hem
        outline.push_back(in_room(207 - i * 4.03, i % 2 ? 25 : 24));
    const Shape& ghost = d.polygon(outline, sheet, 4).depth(12);
    folds(d, ghost);
    for (const double x : {107.0, 111.5, 116.0}) {  // buttons, on what he ate while he lived
        d.circle(in_room(x, 14.4), 9, brass).on(ghost);
        d.circle(in_room(x, 14.4), 4, shaded(brass)).detail().on(ghost);
    }

    d.part();  // his watch stopped with him
    d.polygon({in_room(111, 10), in_room(114, 10), in_room(114, 12.6), in_room(111, 12.6)}, brass, 12)
        .depth(5);
    d.circle(in_room(112.5, 11.3), 15, glow).flat();
    d.line_to(in_room(112.5, 11.3), in_room(112.5, 10.6), 2, ink).detail();
    d.line_to(in_room(112.5, 11.3), in_room(113, 11.5), 2, ink).detail();
    d.part();

    // Makes 0 to 1 out of a wave of -1 to 1, so the mouth grows from 14 by 9 to 24 by 21 and
    // doesn't vanish in between.
    const double snore = 0.5 + 0.5 * m.wave();
    for (const double x : {170.0, 182.0})
        d.stroke(curve({in_room(x - 1.6, 15.2), in_room(x, 16.2), in_room(x + 1.6, 15.2)}, 5),
                 std::vector<double>(11, 3.6), uniform)
            .detail();
    d.ellipse(in_room(176, 19), 14 + 10 * snore, 9 + 12 * snore, shaded(uniform, 0.3)).flat();
    for (const double x : {168.0, 184.0}) d.ellipse(in_room(x, 18), 18, 10, rgb(246, 176, 186)).detail();
    d.stroke(curve({in_room(168.5, 17.6), in_room(172, 16.9), in_room(175.6, 17.8), in_room(179.6, 16.9),
                    in_room(183, 17.6)},
                   5),
             std::vector<double>(21, 7), glow)
        .depth(3);  // his moustache
}

void cap(Drawing& d) {
    d.part();
    // Its lower edge at 16.4 is just below the top of the sheet at 16, so no gap shows under the
    // cap.
    d.polygon({in_room(196, 13), in_room(202, 13), in_room(202, 16.4), in_room(196, 16.4)}, uniform, 4)
        .depth(8);
    d.polygon({in_room(194.2, 16.6), in_room(194.8, 15.6), in_room(196.4, 15.2), in_room(196.4, 16.6)}, ink,
              3);
    d.polygon({in_room(196, 15), in_room(202, 15), in_room(202, 15.7), in_room(196, 15.7)}, brass).flat();
    d.circle(in_room(199, 14.1), 9, brass);
}

void ticket(Drawing& d) {
    d.part();
    const Shape& card =
        d.polygon({in_room(146, 11), in_room(158, 11), in_room(158, 15), in_room(146, 15)}, cardboard, 3)
            .depth(6);
    // The holes are centred on the card's left edge, and on(card) leaves the inner half of each,
    // like a torn perforation.
    for (int i = 0; i < 6; ++i)
        d.circle(in_room(146, 11.4 + i * 0.66), 3, shaded(cardboard, 0.4)).detail().on(card);
    paint_text(d, "ONE WAY", in_room(146.6, 12), 23, rgb(190, 62, 70));
    d.part();  // his hand, from below
    for (int i = 0; i < 3; ++i) d.ellipse(in_room(156.6, 11.8 + i * 1.1), 17, 8, glow).depth(3);
}

void conductor(Drawing& d, const Moment& m) {
    body(d, m);
    cap(d);
    ticket(d);
}

const Table<Motif> pictures{{"express_conductor", conductor}};

}  // namespace

}  // namespace art
