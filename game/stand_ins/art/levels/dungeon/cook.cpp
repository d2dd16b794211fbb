/*
 * Draws the cook behind his soup pot, with his hat as a ledge, and enters him in the table. His
 * pupils are the only thing that moves: they follow the moment's progress. Head, hat and pot are
 * laid down in that order, from back to front, and the points are written in the room's
 * coordinates.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The cook keeps the treasure on his hat, and the only way up is his soup.
namespace art {

namespace {

using half::InRoom;

void cook(Drawing& d, const Moment& m) {
    constexpr InRoom in{9, 11};
    constexpr Color hide = rgb(196, 78, 70), iron = rgb(74, 68, 88);
    constexpr double x = 28;
    d.part();
    d.polygon(in({{x - 7, 26.8}, {x - 5.4, 25}, {x, 24}, {x + 5.4, 25}, {x + 7, 26.8}}), cream, 8).depth(9);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{x + side * 3.6, 18.6}, {x + side * 6.6, 15.6}, {x + side * 5, 20}}), tan, 4).depth(5);
    }
    d.part();
    d.blob(in({{x - 5, 21.4}, {x - 4, 18.2}, {x + 4, 18.2}, {x + 5, 21.4}, {x + 3, 25.6}, {x - 3, 25.6}}),
           hide)
        .depth(12);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(x + side * 1.9, 20.4);
        d.part();
        d.circle(eye, 17, cream).depth(4);
        // The same offset for both eyes, not mirrored by side, so that they look the same way.
        d.circle(eye + blend({-7, 3}, {4, -9}, m.progress), 7, ink).detail();  // from the pot to his hat
    }
    d.part();
    d.circle(in(x - 0.4, 22), 12, lit(hide, 0.2)).depth(4);
    d.part();
    d.blob(in({{x - 4, 24}, {x - 2, 22.7}, {x, 23.2}, {x + 2, 22.7}, {x + 4, 24}, {x, 23.8}}), bark).depth(3);

    d.part();  // flat enough to stand on
    // The two top points share y = 15, which makes a level edge from 24 to 32. Keep them equal, or
    // the ledge tilts.
    d.polygon(in({{24, 15}, {32, 15}, {32.6, 16}, {31.6, 17.4}, {24.4, 17.4}, {23.4, 16}}), cream, 5)
        .depth(8);
    for (const double fold : {26.0, 28.0, 30.0})
        d.line_to(in(fold, 16), in(fold, 17.2), 2, shaded(cream, 0.25)).detail();
    d.part();
    in.box(d, 24.2, 17.2, 31.8, 18.6, cream, 3).depth(5);

    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Middles at 11.8 and 19.2, just outside the pot's 12 and 19; the pot comes afterwards and
        // covers their inner side.
        d.circle(in(15.5 + side * 3.7, 25.2), 9, iron).depth(3);
    }
    d.part();
    const Shape& pot = in.box(d, 12, 24.4, 19, 27, iron, 7).depth(10);
    in.box(d, 12, 24.4, 19, 24.8, lit(iron), 0).detail().on(pot);
    paint_speech(d, "HOP IN!", in(14, 18.4), 18, in(24.6, 23.6));
}

const Table<Motif> pictures{{"dungeon_cook", cook}};

}  // namespace

}  // namespace art
