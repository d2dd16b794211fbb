/*
 * Paints three saucers, each smaller than the one before, and a last little shape at the end that
 * answers them. One routine paints all three from a row of measures and scales most of its details
 * by the height of the hull, so another saucer needs no more than another row. Positions are in
 * cells of the room, while radii and letter sizes are in pixels.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is inside the saucer inside the saucer, down to the last crumb. Painted at half its size.
namespace art {

namespace {

constexpr half::InRoom room{99, 71};
constexpr Color glass = rgb(150, 226, 255), green = rgb(126, 220, 120), neon = rgb(255, 63, 164),
                lemon_light = rgb(255, 232, 120);

struct Saucer {
    double left, right, top, slope;
    Color hull;
    double aerial;  // how high it is; 0: none
    std::string_view says;
};

void saucer(Drawing& d, const Moment& m, const Saucer& it) {
    // Each hull stands on y 82, so a top of 79, 80 or 81 makes it 3, 2 or 1 high.
    const double middle = (it.left + it.right) / 2, high = 82 - it.top;
    d.part();
    if (it.aerial > 0) {
        room.box(d, middle - 1, it.top - it.aerial, middle + 1, it.top + 0.4, steel, 3).depth(4);
        d.circle(room(middle, it.top - it.aerial + 0.8), 10, m.frame % 2 ? neon : lemon_light).flat();
        d.part();
    }
    const Shape& hull = d.polygon(room({{it.left, 82.3},
                                        {it.left, 82},
                                        {it.left + it.slope, it.top},
                                        {it.right - it.slope, it.top},
                                        {it.right, 82},
                                        {it.right, 82.3}}),
                                  it.hull, 4)
                            .depth(10);
    // The lamps are as far apart as the hull is high: 3 cells on the first, from 101 to 125. With
    // no lower limit, a height of 0 would keep x where it is and the loop would not end.
    for (double x = it.left + 1; x < it.right; x += std::max(1.0, high))
        d.circle(room(x, 81.6), 3 * high, lemon_light).detail().on(hull);
    d.part();
    d.circle(room(middle, it.top + high * 0.48), 6.4 * high, glass).depth(3);  // a porthole, and who is at it
    d.ellipse(room(middle, it.top + high * 0.56), 4.2 * high, 3.6 * high, green).flat();
    for (const double side : {-1.0, 1.0})
        d.circle(room(middle + side * high * 0.12, it.top + high * 0.5), 1.2 * high, ink).detail();
    d.part();
    paint_speech(d, it.says, room(middle - high * 0.4 - 4, it.top - 6.2), 8 + high * 5,
                 room(middle - 1.4, it.top + high * 0.3));
}

void smaller_saucers(Drawing& d, const Moment& m) {
    d.outline = 3;
    // The first entry has to name its type, since the list takes its element type from there.
    for (const Saucer& each : {Saucer{100, 128, 79, 6, orchid, 3, "SMALLER!"},
                               {140, 158, 80, 4, sea, 2, "SMALLER!"},
                               {161, 167, 81, 2, orange, 0, "SMALLER!"}})
        saucer(d, m, each);
    d.part();
    d.ellipse(room(170, 81.8), 5, 2.4, neon);
    paint_speech(d, "OI.", room(168.4, 78.4), 14, room(170, 81.4));
}

const Table<Motif> pictures{{"spr_ufo_smallersaucers", smaller_saucers, 1168, 184}};

}  // namespace

}  // namespace art
