/*
 * Paints the birthday cake as one still picture: four tiers from a table, then a small figure in
 * the middle of the top one. The tiers go from the widest up, so that each is painted after the
 * one it stands on. Coordinates pass through in_room, while plain sizes such as line widths do
 * not.
 */
#include "game/stand_ins/art/ground.h"

// For the thousandth birthday. The other 971 candles didn't fit.
namespace art {

namespace {

constexpr Color sponge = rgb(250, 214, 164), icing = rgb(255, 196, 214), cream_ = rgb(255, 248, 238),
                jam = rgb(226, 84, 110);

constexpr half::InRoom in_room{20, 17};

struct Tier {
    double left, right, top, bottom;
};
// Each tier is 7 narrower on both sides than the one before, and its bottom lies 0.4 below that
// one's top (32.4 against 32), so no gap shows between them.
constexpr Tier tiers[] = {{25, 86, 32, 36.6}, {32, 79, 28, 32.4}, {39, 72, 24, 28.4}, {46, 65, 20, 24.4}};

void tier(Drawing& d, const Tier& t, int salt) {
    d.part();
    const Shape& cake =
        d.polygon({in_room(t.left - 2, t.bottom), in_room(t.left, t.bottom - 1.6), in_room(t.left, t.top),
                   in_room(t.right, t.top), in_room(t.right, t.bottom - 1.6), in_room(t.right + 2, t.bottom)},
                  sponge, 2)
            .depth(9);
    d.stroke({in_room(t.left - 2, t.top + 2.9), in_room(t.right + 2, t.top + 2.9)}, {5}, jam)
        .detail()
        .on(cake);
    // The strips of icing differ in length by position and by the tier's salt, so no two tiers
    // need drip alike.
    for (double x = t.left; x < t.right; x += 1.1)
        d.line_to(in_room(x + 0.5, t.top), in_room(x + 0.5, t.top + 0.9 + 1.1 * scatter(int(x * 3), salt)), 9,
                  icing)
            .detail()
            .on(cake);
    for (double x = t.left + 1; x < t.right; x += 3) {
        d.part();
        d.circle(in_room(x, t.bottom - 0.9), 9, cream_).depth(3);
    }
}

void cake(Drawing& d, const Moment&) {
    int salt = 0;
    for (const Tier& t : tiers) tier(d, t, ++salt);
    d.part();  // the king, in marzipan
    d.circle(in_room(55.5, 26.2), 25, honey).depth(6);
    for (const double x : {54.9, 56.1}) d.circle(in_room(x, 25.7), 4, ink).detail();
    d.box(in_room(55, 0).x, in_room(0, 26.6).y, in_room(56, 0).x, in_room(0, 28.4).y, rose, 7).detail();
}

const Table<Motif> pictures{{"palace_birthdaycake", cake, 1120, 320}};

}  // namespace

}  // namespace art
