/*
 * Paints one sleeping armadillo: tail, ears and head first, then the armoured back over their
 * joints, with plates and snoring on top. The body keeps still, while the moment moves the ears
 * and goes to the snore.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// An armadillo sleeps in the motel's yard, and takes whoever runs over him for rain.
namespace art {

namespace {

constexpr Color armour = rgb(206, 134, 118), soft = rgb(244, 186, 164);

void paint_plates(Drawing& d, const Shape& back) {
    // Six bands stand 1.7 apart, from x 9.4 to 17.9. Each bends left in the middle, and the two
    // middle dots of its row move left by 0.3 to follow it.
    for (int i = 0; i < 6; ++i) {
        const double x = 9.4 + i * 1.7;
        d.stroke(curve({at(x, 0.8), at(x - 0.7, 4), at(x, 7.5)}), {6}, shaded(armour, 0.4)).detail().on(back);
        for (int row = 0; row < 4; ++row)
            d.circle(at(x + 0.6 - (row % 3 ? 0.3 : 0), 1.8 + row * 1.5), 9, shaded(armour, 0.2))
                .detail()
                .on(back);
    }
}

void armadillo(Drawing& d, const Moment& m) {
    const Shape& tail =
        footing(d, {at(20, 5), at(22, 5), at(26, 7), at(26, 7.4), at(20, 7.4)}, soft, 4).depth(8);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(22.6 + i * 0.9, 4.8), at(22 + i * 0.9, 7.4), 5, shaded(armour, 0.3)).detail().on(tail);
    for (const double x : {4.9, 6.0}) {
        // The tilt swings by 4 either way around 12, so the ears twitch but never lie down.
        d.part();
        d.ellipse(at(x, 4.3), 12, 30, soft, 12 + m.wave() * 4).depth(4);
    }
    d.part();
    const Shape& head = footing(d, {at(1, 7), at(3, 5), at(7, 5), at(8, 7.4), at(1, 7.4)}, soft, 5).depth(10);
    d.stroke(curve({at(3.8, 5.8), at(4.3, 6.1), at(4.8, 5.8)}), {5}, bark).detail().on(head);
    d.circle(at(1.7, 6.9), 9, bark).detail().on(head);
    d.part();
    // The back overlaps the head from 5.8 to 8 and the tail from 20 to 22.4; without that the
    // sleeper would show gaps.
    const Shape& back =
        footing(d, {at(5.8, 7.4), at(6, 5), at(10, 1), at(18, 1), at(22, 5), at(22.4, 7.4)}, armour, 8)
            .depth(18);
    paint_plates(d, back);
    paint_snore(d, m, at(3, 3.6), 3, 22);
}

const Table<Motif> pictures{{"badland_armadillo", armadillo}};

}  // namespace

}  // namespace art
