#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Machines of a war over dinner, each as long as two screens: one runs over them. They are painted at half
// their size.
namespace art {

namespace {

using half::at, half::cell;
constexpr Color leather = rgb(126, 78, 48), steel_green = rgb(104, 116, 74), hull = rgb(88, 104, 128);

// The recruits have to go over it every morning.
void boot(Drawing& d, const Moment&) {
    d.polygon({at(1, 14.8), at(3, 13.9), at(7, 10), at(16, 10), at(25, 1), at(29, 1), at(29, 13), at(39, 13),
               at(39, 1), at(44, 1), at(44, 15), at(1, 15)},
              leather, 3)
        .depth(14);
    d.part();
    d.polygon({at(29, 1), at(39, 1), at(39, 13), at(29, 13)}, shaded(leather, 0.55)).flat();
    d.part();
    for (int i = 0; i < 5; ++i) {  // laces
        const double x = 17.6 + i * 1.7, y = 8.9 - i * 1.7;
        d.line_to(at(x, y), at(x + 2.2, y + 2), 3, cream).flat();
        d.line_to(at(x + 1.3, y - 0.4), at(x + 1, y + 2.6), 3, cream).flat();
    }
    d.part();
    d.box(1, 14 * cell, 44 * cell, 15.9 * cell, ink, 5);
    d.line_to(at(4.4, 13), at(14, 13), 2.5, lit(leather)).detail();
    d.part();
    d.box(24 * cell, 2.2 * cell, 28 * cell, 4.4 * cell, brick, 3).flat();
}

void tank(Drawing& d, const Moment&) {
    d.polygon({at(0, 14), at(5, 9), at(55, 9), at(60, 14), at(57, 15), at(3, 15)}, steel_green, 2).depth(12);
    d.part();
    d.stroke({at(3.4, 13.2), at(6.4, 10.6), at(53.6, 10.6), at(56.6, 13.2), at(54, 14.4), at(6, 14.4),
              at(3.4, 13.2)},
             std::vector<double>(7, 9), ink)
        .flat();
    for (int i = 0; i < 9; ++i) {
        d.circle(at(7.5 + i * 5.6, 12.7), 24, slate).depth(5);
        d.circle(at(7.5 + i * 5.6, 12.7), 8, steel_green).flat();
    }
    d.part();
    d.polygon({at(14, 9), at(18, 5), at(33, 5), at(33, 9)}, lit(steel_green, 0.12), 3).depth(10);
    d.circle(at(22, 7), 17, cream).flat();  // the enemy's sign: a fork
    for (const double x : {-0.45, 0.0, 0.45}) d.line_to(at(22 + x, 6.3), at(22 + x, 7), 2, red).detail();
    d.line_to(at(22, 7), at(22, 7.8), 2.4, red).detail();
    d.part();
    d.box(32 * cell, 4.4 * cell, 40 * cell, 6.6 * cell, shaded(steel_green), 3).flat();
    d.box(39 * cell, 3 * cell, 74 * cell, 5 * cell, steel_green, 2).depth(9);
    d.box(57 * cell, 1 * cell, 60 * cell, 5.4 * cell, shaded(steel_green, 0.15), 3).depth(6);
    d.box(73 * cell, 2.8 * cell, 77 * cell, 5.2 * cell, shaded(steel_green), 4);
    d.line_to(at(40, 3.5), at(56, 3.5), 2, lit(steel_green, 0.5)).detail();
}

void submarine(Drawing& d, const Moment& m) {
    d.polygon({at(0, 13), at(6, 10), at(68, 10), at(74, 13), at(74, 15), at(0, 15)}, hull, 5).depth(14);
    d.part();
    for (int i = 0; i < 9; ++i) {
        d.circle(at(9 + i * 7, 12.6), 14, honey).depth(3);
        d.circle(at(9 + i * 7, 12.6), 9, i % 3 ? lemon : ink).flat();
    }
    d.part();
    d.polygon({at(28, 10), at(30, 9), at(30, 6), at(42, 6), at(42, 9), at(44, 10)}, hull, 2).depth(10);
    d.box(33 * cell, 7 * cell, 39 * cell, 8.6 * cell, brick, 3).flat();
    d.part();
    d.line_to(at(36, 6), at(36, 2), 9, steel);  // it has seen who runs there
    d.polygon({at(35, 0.5), at(39, 0.5), at(39, 2.8), at(35, 2.8)}, steel, 6);
    d.circle(at(38.6, 1.6), 15, cream).flat();
    d.circle(at(38.6 + 0.35 * m.wave(), 1.6), 6.5, ink).detail();
}

void sand_bar(Drawing& d, const Moment&) {  // one slides under it
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 6; ++i)
            d.box(i * 30.0 - row % 2 * 12 - 2, row * 16.0, i * 30.0 - row % 2 * 12 + 27, row * 16.0 + 16, tan,
                  7)
                .depth(4);
}

void little_tank_calls(Drawing& d, const Moment& m) {
    paint_speech(d, "MUM!", {2, 2}, 24, {m.width * 0.3, m.height - 2});
}

const Table<Motif> pictures{
    {"front_mum", little_tank_calls, 128, 80}, {"front_sandbar", sand_bar, 144, 48},
    {"front_bootcamp", boot, 720, 256},        {"front_heavytank", tank, 1232, 240},
    {"front_submarine", submarine, 1184, 256},
};

}  // namespace

}  // namespace art
