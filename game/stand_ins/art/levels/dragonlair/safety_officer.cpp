/*
 * Draws an officer in bandages who promises that nothing can happen, and enters him in the table.
 * Body, crutch and plastered arm hold still while the head rocks with the moment's wave. Shapes
 * are laid down from back to front, so their order decides what covers what. Points are written in
 * the room's coordinates, around the middle line x.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who has put up all the warnings, and tried each of them first
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(250, 190, 72), vest = rgb(255, 132, 44), gauze = rgb(246, 242, 230);

void safety_officer(Drawing& d, const Moment& m) {
    constexpr InRoom in{113, 22};
    constexpr double x = 128;
    // Goes into the x of horns, head, bandages, eye, mouth and hat. Whatever is added to the head
    // needs it too, or it comes loose when he rocks.
    const double sway = m.wave() * 0.25;
    d.part();  // a crutch
    d.line_to(in(x + 7, 30.4), in(x + 8, 38), 5, tan).depth(3);
    d.line_to(in(x + 5.8, 30.4), in(x + 8.2, 30.2), 6, tan).depth(3);
    d.part();
    const Shape& body =
        d.blob(in({{x - 5, 38.4}, {x - 5.4, 33}, {x - 3, 30}, {x + 3, 30}, {x + 5.4, 33}, {x + 5, 38.4}}),
               vest)
            .depth(12);
    for (const double side : {-1.0, 1.0})
        d.line_to(in(x + side * 2.6, 30), in(x + side * 3.2, 38.4), 6, lemon).detail().on(body);
    // Wider than the vest, 6 against 5.4 from the middle; on(body) holds it to the outline.
    in.box(d, x - 6, 34, x + 6, 35, lemon, 0).detail().on(body);

    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(
             in({{x + side * 2.6 + sway, 25}, {x + side * 5.4 + sway, 22.6}, {x + side * 4.6 + sway, 26.6}}),
             cream, 4)
            .depth(4);
    }
    d.part();
    const Shape& head = d.blob(in({{x - 5 + sway, 28},
                                   {x - 3.6 + sway, 25},
                                   {x + 3.6 + sway, 25},
                                   {x + 5 + sway, 28},
                                   {x + 3.4 + sway, 31},
                                   {x - 3.4 + sway, 31}}),
                               hide)
                            .depth(10);
    // Also hides the place of the second eye: at x + 2 the bandage passes 26.4 + 0.7 * 3 = 28.5,
    // and the good eye sits at 28.6.
    d.line_to(in(x - 5 + sway, 26.4), in(x + 5 + sway, 29.4), 11, gauze).flat().on(head);
    d.line_to(in(x + 1 + sway, 31.4), in(x + 5 + sway, 26), 7, gauze).flat().on(head);
    d.part();
    d.circle(in(x - 2 + sway, 28.6), 16, cream).depth(3);  // the good one
    d.circle(in(x - 2.3 + sway, 28.8), 6, ink).detail();
    paint_bend(d, in(x - 0.4 + sway, 30), 18, 6, 3);
    d.part();  // a hard hat, with a bite out of it
    // The bite is the fourth point, which drops to 23.4 between peaks at 22.3 and 22.5.
    d.blob(in({{x - 4.6 + sway, 26},
               {x - 4 + sway, 23.4},
               {x - 0.6 + sway, 22.3},
               {x + 0.4 + sway, 23.4},
               {x + 1.6 + sway, 22.5},
               {x + 4 + sway, 23.6},
               {x + 4.6 + sway, 26}}),
           lemon)
        .depth(7);
    d.line_to(in(x - 5.6 + sway, 26), in(x + 4.8 + sway, 26), 4, lemon).depth(2);

    d.part();  // an arm in plaster, thumb up
    d.stroke(curve({in(x - 4.4, 32), in(x - 7.4, 34), in(x - 8.6, 31.4)}), {14, 15, 14}, gauze).depth(5);
    d.part();
    d.line_to(in(x - 8.8, 30.6), in(x - 8.8, 29), 6, hide).depth(2);
    paint_speech(d, "ALL SAFE!", in(113.4, 24), 16, in(x - 3.4, 30));
}

const Table<Motif> pictures{{"dragonlair_safetyofficer", safety_officer}};

}  // namespace

}  // namespace art
