/*
 * Paints a boot as three pictures in shared room coordinates: the lining seen through the opening,
 * the upper with its windows and laces, and the sole that closes the opening. Lining and sole fill
 * the same strip, about y 37 to 42, directly below the upper, so these heights have to change
 * together.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A boot that a giant has lost, and gnomes have moved into. At half its size
namespace art {

namespace {

constexpr half::InRoom in{34, 11};

constexpr Color rubber = rgb(214, 150, 52), sole = rgb(92, 66, 62), sock = rgb(206, 72, 78),
                lining = rgb(112, 70, 60);

void inside(Drawing& d, const Moment&) {
    constexpr half::InRoom in{36, 37};
    // It begins at 37, 1 above the upper's lower edge at 38, so the two overlap.
    d.polygon({in(36, 37), in(80, 37), in(80, 42.2), in(36, 42.2)}, lining).flat();
    for (int x = 38; x < 80; x += 4) d.line_to(in(x, 37), in(x - 1, 42), 3, shaded(lining)).detail();
}

void boot(Drawing& d, const Moment& m) {
    const Shape& upper = footing(d,
                                 {in(36, 38), in(36, 37), in(38, 35), in(46, 35), in(62, 27), in(62, 13),
                                  in(80, 13), in(80, 38)},
                                 rubber, 2)
                             .depth(16);
    d.polygon({in(61, 13), in(81, 13), in(81, 15.4), in(61, 15.4)}, cream).detail().on(upper);
    d.stroke(curve({in(38, 36.4), in(46, 36.2), in(63.4, 27.6), in(63.6, 16)}), {3}, lit(rubber, 0.45))
        .detail()
        .on(upper);
    d.polygon({in(76, 14), in(80, 14), in(80, 38), in(77, 38)}, shaded(rubber, 0.15)).detail().on(upper);
    d.part();
    // Laces, in holes as large as a door
    for (const auto& [x, y] : {std::array{50.0, 33.6}, {54.4, 31.4}, {58.8, 29.2}}) {
        // The holes follow the slope of the instep, which falls by 1 for every 2 to the left. At x
        // 50 the slope is at 33 and the hole at 34.8; at 58.8 they are at 28.6 and 30.4, so the
        // distance stays 1.8.
        d.circle(in(x, y + 1.2), 13, steel).depth(4);
        d.circle(in(x, y + 1.2), 6, ink).flat();
        d.line_to(in(x, y + 1.2), in(x + 4, y + 0.6), 5, cream);
        d.part();
    }
    for (const auto& [x, y] :
         {std::array{67.0, 20.0}, {74.0, 20.0}, {67.0, 27.0}, {74.0, 27.0}, {70.5, 34.0}}) {
        // The box takes its four edges as single numbers, so each is read from a converted point
        // whose other coordinate is a mere 0. The window is 3.2 wide and 3.6 high around x,y.
        d.box(in(x - 1.6, 0).x, in(0, y - 1.8).y, in(x + 1.6, 0).x, in(0, y + 1.8).y, lemon, 8).depth(4);
        d.line_to(in(x, y - 1.7), in(x, y + 1.7), 3, sole).detail();
        d.line_to(in(x - 1.5, y), in(x + 1.5, y), 3, sole).detail();
        d.part();
    }
    // Hat and face are offsets in picture units from this one point, so the tenant bobs as a
    // whole. He belongs to the window at 74,27.
    const Point peeking = in(74, 26.6 + 0.4 * m.wave());  // a tenant
    footing(d, {peeking + Point{-13, 0}, peeking + Point{13, 0}, peeking + Point{2, -26}}, sock, 3).depth(4);
    d.circle(peeking + Point{0, 5}, 9, skin).flat();
    d.part();
    const Shape& knitted = footing(d, {in(52, 37.4), in(57, 37.4), in(57, 41), in(52, 41)}, sock, 6).depth(6);
    for (const double y : {38.2, 39.6}) d.line_to(in(52, y), in(57, y), 5, cream).detail().on(knitted);
}

// As long as its sole holds
void shut(Drawing& d, const Moment&) {
    constexpr half::InRoom in{34, 37};
    // The underside rises to 41 between 56 and 67, the arch of the sole. The grooves all run down
    // to 42 and rely on on(rim) there.
    const Shape& rim = d.polygon({in(35.4, 37.4), in(80.2, 37.4), in(80.2, 42.2), in(69, 42.2), in(67, 41),
                                  in(56, 41), in(54, 42.2), in(35.4, 42.2)},
                                 sole, 4)
                           .depth(9);
    d.line_to(in(35, 38.2), in(81, 38.2), 5, cream).detail().on(rim);
    for (double x = 37; x < 80; x += 3) d.line_to(in(x, 39.4), in(x, 42), 4, shaded(sole)).detail().on(rim);
}

const Table<Motif> pictures{
    {"gnomewood_bootinside", inside}, {"gnomewood_lostboot", boot}, {"gnomewood_bootshut", shut}};

}  // namespace

}  // namespace art
