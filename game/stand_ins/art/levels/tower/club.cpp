/*
 * Paints a golf club and a ball on its tee as two still pictures. Both are built from back to
 * front, so the grip and the head cover the ends of the shaft, and the ball covers the top of the
 * tee.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody large plays here, too. His club leans on the hill, and whoever runs down its shaft is the ball.
namespace art::half {

namespace {

void club(Drawing& d, const Moment&) {
    constexpr Color shaft = rgb(206, 214, 228), head = rgb(190, 62, 74), grip = rgb(70, 60, 92);
    d.part();
    footing(d, {at(46, 2), at(46, 6), at(17, 20.5), at(15, 17.5), at(16, 17)}, shaft, 2).depth(12);
    d.stroke({at(45, 3.2), at(17, 17.2)}, {3}, cream).detail();
    d.part();
    footing(d, {at(46, 2), at(46, 6), at(34, 12), at(34, 8)}, grip, 2).depth(10);
    for (double x = 35; x < 46; x += 1.6)
        d.line_to(at(x, 25.4 - x / 2), at(x + 0.9, 27.6 - x / 2), 2, lit(grip, 0.25)).detail();
    d.part();
    footing(d, {at(16.6, 17), at(4, 17), at(1, 14), at(1, 21), at(17, 21), at(18.6, 19)}, head, 3).depth(14);
    d.part();
    footing(d, {at(1, 14), at(2.4, 15.4), at(2.4, 21), at(1, 21)}, smoke, 2).depth(4);
    for (int i = 0; i < 3; ++i) d.line_to(at(7, 18.4 + i * 0.6), at(13, 18.4 + i * 0.6), 2, honey).detail();
}

// Waits below the club
void golf_ball(Drawing& d, const Moment&) {
    using art::at;
    d.part();
    d.polygon({at(3.4, 8.4), at(6.6, 8.4), at(5.3, 9.4), at(5, 12), at(4.7, 9.4)}, honey, 3).depth(5);
    d.part();
    d.circle(at(5, 4.6), 128, cream).depth(20);
    for (int row = 0; row < 7; ++row)
        for (int i = 0; i < 7; ++i) {
            // Odd rows are shifted by half a step of 34. The grid is square, so the next line
            // drops the dents in its corners and keeps the rest 16 points clear of the ball's
            // edge.
            const Point dent{52.0 + i * 34 + row % 2 * 17, 44.0 + row * 34};
            if (length(dent - at(5, 4.6)) < 112) d.ellipse(dent, 8, 7, smoke).detail();
        }
}

const Table<Motif> pictures{{"spr_crumbling_club", club, 752, 352},
                            {"spr_crumbling_golfball", golf_ball, 320, 384}};

}  // namespace

}  // namespace art::half
