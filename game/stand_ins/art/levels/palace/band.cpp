/*
 * Paints a trumpet that can be seen into and a drum with its sticks. The trumpet is written in
 * cells of the room, with one origin for all of it: first the dark bore, then the tubes along its
 * edges, then valves and arms over them. The drum is in the picture's own units and uses the
 * moment's wave to shake its skin and sticks.
 */
#include "game/stand_ins/art/ground.h"

// What the royal band left behind when it ran
namespace art {

namespace {

constexpr Color brass = rgb(246, 206, 96), bore = rgb(188, 150, 84), gleam = rgb(255, 242, 190),
                velvet = rgb(196, 58, 76), hide = rgb(252, 244, 226);

constexpr half::InRoom in_room{166, 8};

// One width serves the whole stroke, and the depth is half of it, so that thicker tubes also stand
// out further.
void tube(Drawing& d, const std::vector<Point>& along, double radius) {
    d.part();
    d.stroke(along, {radius}, brass).depth(radius * 0.5);
}

void trumpet(Drawing& d, const Moment&) {
    d.part();  // seen from where the wind comes
    d.polygon({in_room(173, 12), in_room(178, 17), in_room(180, 20), in_room(206, 20), in_room(206, 16),
               in_room(214, 16), in_room(214, 12), in_room(231, 12), in_room(231, 18), in_room(218, 18),
               in_room(202, 26), in_room(188, 26), in_room(176, 32), in_room(173, 32)},
              bore)
        .flat();
    for (int i = 0; i < 12; ++i)
        d.stroke(curve({in_room(177 + i * 3.4, i < 2 ? 18 : 20.2), in_room(178 + i * 3.4, 23),
                        in_room(177 + i * 3.4, 25.8)}),
                 {2}, shaded(bore, 0.14))
            .detail();

    // The two long tubes are the bore's floor and ceiling. Their middle lines keep 0.8 cells
    // outside it, as 26.8 against 26 and 19.2 against 20, so a change to one outline needs the
    // same change to the other.
    tube(d,
         {in_room(173, 32.8), in_room(176.2, 32.8), in_room(188.2, 26.8), in_room(202.2, 26.8),
          in_room(218.2, 18.8), in_room(230, 18.8)},
         13);
    tube(d,
         {in_room(172.6, 11), in_room(174.6, 12.6), in_room(178, 16.2), in_room(180, 19.2),
          in_room(205.2, 19.2), in_room(205.2, 15.2), in_room(213.2, 15.2), in_room(213.2, 11.2),
          in_room(230, 11.2)},
         13);
    for (const double y : {11.0, 32.8}) {  // the bell's rim, on both sides of the way in
        d.part();
        d.ellipse(in_room(172.6, y), 17, 24, gleam).depth(5);
    }
    tube(d,
         {in_room(190, 28), in_room(190, 31), in_room(193, 33), in_room(208, 33), in_room(211, 31),
          in_room(211, 24)},
         10);

    // The pressed valve has its cap 1.4 lower, at 13, and its casing goes down to 25 instead of
    // 19.6. The bore is 20 to 26 there, so just one cell stays open under it.
    for (int i = 0; i < 3; ++i) {  // valves: the middle one is pressed
        const double x = 190 + i * 4;
        d.part();
        // A box wants four numbers, so x and y are taken from separate points and the other
        // coordinate is left at 0.
        d.box(in_room(x, 0).x, in_room(0, 14).y, in_room(x + 2, 0).x, in_room(0, i == 1 ? 25 : 19.6).y, brass,
              5)
            .depth(7);
        d.part();
        d.box(in_room(x + 0.6, 0).x, in_room(0, i == 1 ? 13 : 11.6).y, in_room(x + 1.4, 0).x,
              in_room(0, 14).y, hide, 1)
            .flat();
        d.ellipse(in_room(x + 1, i == 1 ? 13 : 11.6), 16, 6, hide).depth(3);
    }
    d.part();  // with the arms of the house
    d.polygon(
         {in_room(216, 20.6), in_room(229, 20.2), in_room(229, 30), in_room(222.4, 27.4), in_room(216, 30)},
         velvet, 2)
        .depth(7);
    d.circle(in_room(222.4, 23.6), 27, brass).flat();
    for (const double x : {221.8, 223.0}) d.circle(in_room(x, 23.1), 4, ink).detail();
    d.box(in_room(221.9, 0).x, in_room(0, 24.1).y, in_room(222.9, 0).x, in_room(0, 26).y, rose, 7).detail();
}

void drum(Drawing& d, const Moment& m) {
    const double rings = m.wave() * 2;
    d.part();
    d.box(2, 70, 318, 190, velvet, 8).depth(18);
    // The cords run from 78 to 182, and both rims are painted later so that they cover these ends.
    for (int i = 0; i < 8; ++i) {
        const double x = 22 + i * 39;
        d.stroke({{x, 78}, {x + 19, 182}, {x + 38, 78}}, {2.4}, hide).detail();
    }
    d.part();
    d.box(0, 176, 320, 192, brass, 6).depth(4);
    d.part();
    d.box(0, 64, 320, 84, brass, 6).depth(4);
    d.part();
    d.ellipse({160, 64 + rings}, 150, 6, hide).flat();
    // The wave is multiplied by the side, so one stick goes down while the other goes up.
    for (const double side : {-1.0, 1.0}) {  // sticks
        d.part();
        d.line_to({160 + side * 150, 8}, {160 + side * 92, 44 + rings * side}, 5, cocoa);
        d.circle({160 + side * 88, 46 + rings * side}, 11, hide).depth(3);
    }
}

const Table<Motif> pictures{
    {"palace_trumpet", trumpet, 1056, 416},
    {"palace_drum", drum, 320, 192},
};

}  // namespace

}  // namespace art
