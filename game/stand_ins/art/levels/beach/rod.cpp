#include "game/stand_ins/art/ground.h"

// Somebody has caught something, and left.
namespace art::half {

namespace {

constexpr Color cane = rgb(214, 160, 86), cork = rgb(176, 112, 74), brass = rgb(246, 200, 96);
constexpr InRoom room{28, 20};

void rod(Drawing& d, const Moment&) {
    d.part();
    const Shape& stick = d.polygon(
        room({{46, 50}, {94, 26}, {98, 24}, {98, 25.4}, {94, 28.2}, {50, 50.4}, {48, 52}, {46, 52}}), cane,
        4);
    for (double x = 52; x < 96; x += 6) {
        const double y = 50 - (x - 46) / 2;
        d.stroke({room(x, y - 0.2), room(x + 0.5, y + 2.4)}, {5, 5}, shaded(cane, 0.35)).detail().on(stick);
    }
    for (const double x : {64.0, 80.0, 92.0}) {
        d.part();
        d.ellipse(room(x, 52.6 - (x - 46) / 2), 10, 12, brass).depth(3);
        d.ellipse(room(x, 52.6 - (x - 46) / 2), 4, 6, slate).flat();
    }
    d.part();  // the float, where it doesn't belong
    room.box(d, 72, 35, 76, 38, cream, 20).depth(8);
    room.box(d, 72.2, 35.1, 75.8, 36.4, red, 14).detail();
    d.line_to(room(74, 35), room(74, 33.4), 3, red);
    d.part();
    d.circle(room(34, 48.6), 34, slate).depth(8);  // the reel
    d.circle(room(34, 48.6), 20, brass).depth(5);
    d.stroke({room(34, 48.6), room(36, 46.6)}, {4, 4}, ink).detail();
    d.circle(room(36, 46.6), 8, cork).flat();
}

void grip(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, cork, 6).depth(9);
    for (double x = 14; x < m.width; x += 18)
        d.line_to({x, 4}, {x, m.height - 4}, 2, shaded(cork, 0.3)).detail();
}

void fang(Drawing& d, const Moment& m) {
    d.polygon({{0, 0},
               {m.width, 0},
               {m.width - 4, m.height * 0.7},
               {m.width - 14, m.height},
               {14, m.height},
               {4, m.height * 0.7}},
              mix(cream, rgb(150, 196, 190), 0.1), 8)
        .depth(8);
}

const Table<Motif> pictures{{"beach_fishingrod", rod}, {"beach_rodgrip", grip}, {"beach_fang", fang}};

}  // namespace

}  // namespace art::half
