/*
 * Paints one long picture of a wedding car with its guests, whirlpool, couple and banner, all
 * placed in room cells. The body comes first and carries the rest: windows and guests, the pool,
 * the wheels, then the trimmings, with the couple and the banner last. Everything that moves is
 * worked out from the moment, with an offset per guest, heart or bubble so that they don't move as
 * one.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The longest car that could be hired, with a whirlpool. The party has decided that this is part of it.
namespace art {

namespace {

constexpr Color lacquer = rgb(250, 244, 232), chrome = rgb(176, 196, 214), glass = rgb(70, 96, 140),
                ribbon = rgb(240, 112, 150);

constexpr half::InRoom in_room{37, 22};

// Puts each flower in the middle of its own equal share of the line, so none sits on either end:
// with six of them the first is a twelfth of the way along. With none asked for, the loop never
// runs and nothing is divided by zero.
void flowers(Drawing& d, Point from, Point to, int many) {
    for (int i = 0; i < many; ++i) {
        const Point at = blend(from, to, (i + 0.5) / many);
        for (int petal = 0; petal < 5; ++petal)
            d.circle(at + towards(petal * 72) * 5, 4.4, i % 2 ? rose : cream).detail();
        d.circle(at, 3, honey).detail();
    }
}

void couple(Drawing& d, const Moment& m) {
    // She gets this and he gets its opposite, so their heads lean together and apart. Her veil and
    // his hat don't follow.
    const double sway = m.wave() * 2;
    d.part();  // she
    d.polygon({in_room(88, 34), in_room(88.2, 32.4), in_room(89, 32.2), in_room(89.2, 34)}, cream, 3)
        .depth(3);
    d.circle(in_room(88.6, 31.8) + Point{sway, 0}, 8, skin).depth(2);
    d.blob({in_room(88, 31.9), in_room(88.1, 31.1), in_room(89.1, 31.1), in_room(89.1, 31.6)}, honey);
    d.polygon({in_room(88.2, 31.2), in_room(87.4, 33.6), in_room(88.1, 33)}, lit(ice, 0.4), 2)
        .flat()
        .see_through(0.8);
    d.part();  // he
    d.polygon({in_room(89, 34), in_room(89.1, 32.6), in_room(90, 32.6), in_room(90, 34)}, ink, 3).depth(3);
    d.circle(in_room(89.6, 32) + Point{-sway, 0}, 8, skin).depth(2);
    in_room.box(d, 89.2, 31, 90, 31.6, ink, 1);
}

void banner(Drawing& d, const Moment& m) {  // hangs low: one slides through below
    for (double x : {72.2, 74.8}) d.line_to(in_room(x, 22), in_room(x, 33), 2.4, chrome);
    d.part();
    // Ends at row 33, one cell above the car's roof at row 34. Lengthening it closes the gap.
    const Shape& cloth = in_room.box(d, 72, 22.4, 75, 33, ribbon, 4).depth(6);
    for (int heart = 0; heart < 4; ++heart) {
        const Point at = in_room(73.5, 24 + heart * 2.5);
        // Lobes and point are all measured by this one size, so the heart stays whole as it
        // swells. At 5 the lobes sit 4 to each side and the point hangs 13 below.
        const double beat = 5 + m.wave(1, heart * 0.25);
        for (double side : {-1.0, 1.0})
            d.circle(at + Point{side * beat * 0.8, 0}, beat, cream).detail().on(cloth);
        d.polygon({at + Point{-beat * 1.75, 2}, at + Point{beat * 1.75, 2}, at + Point{0, beat * 2.6}}, cream)
            .detail()
            .on(cloth);
    }
}

void wedding(Drawing& d, const Moment& m) {
    // The roof runs from column 56 to 116 at row 34; pool, couple and banner are all placed by
    // that row.
    const Shape& body = footing(d,
                                {in_room(38, 44), in_room(42, 40), in_room(50, 40), in_room(56, 34),
                                 in_room(116, 34), in_room(122, 40), in_room(128, 40), in_room(132, 44)},
                                lacquer, 4)
                            .depth(14);
    in_room.box(d, 37, 41.6, 133, 42, chrome, 0).detail().on(body);
    d.part();
    footing(d, {in_room(51.6, 39.6), in_room(56.4, 34.9), in_room(58.4, 34.9), in_room(58.4, 39.6)}, glass, 5)
        .flat();
    for (int window = 0; window < 11; ++window) {
        const double x = 60 + window * 5;
        d.part();
        const Shape& pane = in_room.box(d, x, 35.8, x + 4, 39.6, glass, 5).flat();
        // Windows 100, 105 and 110 stay empty because the whirlpool stands in front of them, from
        // 99.4 to 112.6. That leaves eight guests.
        if (x > 98 && x < 112) continue;
        // the guests
        const Point head = in_room(x + 2, 38.4) + Point{m.wave(1, window * 0.3) * 3, 0};
        d.circle(head, 13, window % 3 ? skin : tan).flat().on(pane);
        d.blob({head + Point{-13, -2}, head + Point{-7, -15}, head + Point{8, -15}, head + Point{13, -2}},
               window % 2 ? cocoa : smoke)
            .flat()
            .on(pane);
        for (double side : {-1.0, 1.0}) d.circle(head + Point{side * 5, 1}, 2, ink).detail().on(pane);
        d.ellipse(head + Point{0, 7}, 4, 3, brick).detail().on(pane);
    }
    d.part();  // the whirlpool
    in_room.box(d, 99.4, 34, 112.6, 37, chrome, 8).depth(5);
    for (int bubble = 0; bubble < 24; ++bubble) {
        // Each bubble has its own head start and begins again on reaching 1. With a beat of 0.75
        // and a start of 0.5 it is at 0.25, which puts it 0.3 cells up and a little fainter. At
        // the top it has climbed 1.2 cells and is at its faintest.
        const double rise = std::fmod(m.beat + scatter(bubble), 1.0);
        d.circle(in_room(100.4 + scatter(bubble, 1) * 11.2, 34.6 - rise * 1.2), 4 + scatter(bubble, 2) * 5,
                 bubble % 3 ? ice : cream)
            .flat()
            .see_through(1 - rise * 0.7);
    }
    for (double x : {45.0, 64.0, 68.5, 108.0, 112.5, 126.0}) {
        d.part();
        d.circle(in_room(x, 42.4), 25, ink).flat();
        d.circle(in_room(x, 42.4), 13, chrome).depth(4);
    }
    flowers(d, in_room(43, 40.4), in_room(50, 40.4), 6);
    d.part();
    d.stroke({in_room(41, 41), in_room(46, 40.2), in_room(53, 36.4)}, {2.4}, ribbon).detail();
    d.circle(in_room(39.6, 43), 8, lemon).flat();
    for (int can = 0; can < 3; ++can) {  // and what rattles behind
        d.part();
        // All three strings come from one hook at 130.6. The cans are 0.6 wide and 0.7 apart, and
        // the last ends at 133, level with the end of the chrome strip.
        d.line_to(in_room(130.6, 42.8), in_room(131.4 + can * 0.7, 43.4), 1, ink);
        in_room.box(d, 131 + can * 0.7, 43, 131.6 + can * 0.7, 43.9, can % 2 ? red : steel, 1).depth(2);
    }
    couple(d, m);
    banner(d, m);
}

const Table<Motif> pictures{{"spr_lagoon_wedding", wedding}};

}  // namespace

}  // namespace art
