/*
 * Draws two houses made from lost things, a delivery van and a mousetrap. Each lays down its body
 * first and then puts windows, signs and fittings on it, using the shared window helper with its
 * own InRoom handed in, since the two stand at different places on the room grid. The van keeps
 * still, and on the trap only the cheese stirs.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two of the houses in the gnomes' town are things that people have left behind: a van that delivered
// pizzas, and a mousetrap.
namespace art {

namespace {

using half::InRoom;

constexpr Color paint = rgb(232, 92, 76), wood = rgb(214, 170, 112);

// Begins a part of its own, so whoever calls it must begin another before drawing something
// separate. The bars cross in the middle of a pane that is 3 wide and 4 high.
void window(Drawing& d, const InRoom& in, double x, double y) {
    d.part();
    in.box(d, x, y, x + 3, y + 4, lemon, 12).depth(3);
    d.line_to(in(x + 1.5, y), in(x + 1.5, y + 4), 1.6, bark).detail();
    d.line_to(in(x, y + 2), in(x + 3, y + 2), 1.6, bark).detail();
}

void wheel(Drawing& d, const InRoom& in, double x) {
    d.part();
    d.circle(in(x, 49.4), 104, ink).depth(6);
    d.circle(in(x, 49.4), 62, smoke).flat();
    // Six spokes, 60 degrees apart and turned by 15. Their length of 60 is added after the
    // conversion, so it is in the drawing's measure and not in the room's.
    for (int spoke = 0; spoke < 6; ++spoke)
        d.line_to(in(x, 49.4), in(x, 49.4) + towards(spoke * 60 + 15) * 60, 4, slate).detail();
    d.part();  // somebody's front door
    in.box(d, x - 1.6, 50.6, x + 1.6, 56, brick, 10).depth(4);
    d.circle(in(x + 0.9, 53.6), 4, honey).detail();
}

// Its outline is that of the house: up its bonnet, below its sign, and up the box at the back.
void van(Drawing& d, const Moment&) {
    constexpr InRoom in{91, 18};
    d.part();
    const Shape& body =
        footing(d, in({{94, 38}, {110, 30}, {138, 30}, {138, 56}, {94, 56}}), paint, 3).depth(12);
    d.polygon(in({{94, 38}, {110, 30}, {113, 30}, {100, 48}, {94, 48}}), lit(paint, 0.35), 2)
        .detail()
        .on(body);
    in.box(d, 94, 47, 138, 48, cream, 0).detail().on(body);
    // The first window is 2 lower because the roof is: the bonnet climbs by 8 over 16, which puts
    // it at 32 above x 106, and it is level at 30 from 110 on. Each window thus starts 6 below the
    // edge.
    for (const double x : {106.0, 112.0, 118.0, 124.0}) window(d, in, x, x < 110 ? 38 : 36);
    for (const double x : {102.0, 128.0}) wheel(d, in, x);
    d.part();  // headlamp
    d.circle(in(97.6, 40.6), 32, smoke).depth(5);
    d.circle(in(97.6, 40.6), 22, lemon).flat();
    d.part();
    // The posts run from behind the sign, which ends at 29, to 0.4 below the roof line, so they
    // show no gap at either end.
    for (const double x : {110.8, 115.2}) d.line_to(in(x, 28), in(x, 30.4), 2, slate).flat();
    d.part();
    in.box(d, 110, 26.6, 116, 29, lemon, 9).depth(4);
    paint_centred(d, "HOT", in(113, 27.1), 20, brick);
    d.part();
    // Also reaches 0.4 into the roof, for the same reason.
    const Shape& box = in.box(d, 129, 22, 138, 30.4, cream, 5).depth(8);
    in.box(d, 129, 22, 138, 23.6, red, 0).detail().on(box);
    paint_centred(d, "PIZZA", in(133.4, 25.4), 22, brick);
    paint_centred(d, "30 MIN", in(133.4, 27.6), 16, moss);
}

void mousetrap(Drawing& d, const Moment& m) {
    constexpr InRoom in{169, 26};
    d.part();
    const Shape& board =
        footing(d, in({{170, 48}, {186, 40}, {215, 40}, {215, 56}, {170, 56}}), wood, 2).depth(10);
    // The grain is drawn over the full width even where the board slopes away, at y 43 from x 180
    // on, and on() ties it to the board.
    for (double y = 43; y < 56; y += 2.4)
        d.line_to(in(170, y), in(215, y), 1.4, shaded(wood, 0.16)).detail().on(board);
    paint_centred(d, "FREE CHEESE", in(196, 45.4), 44, brick);
    for (const double x : {176.0, 186.0, 196.0, 206.0}) window(d, in, x, 50.4);
    d.part();  // the bar, cocked
    for (const double x : {211.0, 213.6})
        d.stroke(in({{x, 40}, {x - 0.4, 33}, {x + 1, 29}}), {4, 4, 4}, steel).flat();
    d.line_to(in(211.6, 29), in(214.8, 29), 4, steel).flat();
    for (double x = 209.6; x < 215; x += 0.9) d.ellipse(in(x, 39.8), 5, 11, steel).flat();
    d.part();
    const double shine = 0.1 * m.wave();
    // Only the upper right corner moves, by 0.1 at a wave of 1, so the cheese keeps its footing on
    // the board.
    const Shape& cheese =
        footing(d, in({{203.4, 40}, {203.4, 38.4}, {208.6, 36.4 + shine}, {208.6, 40}}), honey, 3).depth(5);
    // The holes go up and down in turn, at 39.2 and 38.4.
    for (int i = 0; i < 4; ++i)
        d.circle(in(204.6 + i * 1.1, 39.2 - i % 2 * 0.8), 5, shaded(honey, 0.25)).detail().on(cheese);
}

const Table<Motif> pictures{{"spr_gnomewood_pizzavan", van}, {"spr_gnomewood_mousetrap", mousetrap}};

}  // namespace

}  // namespace art
