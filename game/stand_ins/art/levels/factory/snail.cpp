// Three floors of the post office are one employee. He has been delivering the same parcel since it opened.

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// Paints a snail in front of a dark set of shelves, and a second picture with only shut eyes and a
// still mouth, fitted to the first one's face. Both measure him with in_room, so a room position
// names the same spot in either, and the table at the end hands both out. Shapes are laid back to
// front, so the order of the calls decides who covers whom. Line widths, radii and bare Points are
// in the picture's own units, not the room's.
constexpr half::InRoom in_room{1, 19};
constexpr Color slime = rgb(236, 190, 122), house = rgb(196, 92, 62);

void snail(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    const auto here = [](double x, double y) { return in_room(x, y); };
    // what the shelf and the wall behind him hide
    d.box(0, 16, 480, 448, night).detail();
    // A box takes two corners, not a corner and a size: each pane is 54 by 72 with gaps of 8, and
    // the last ends at 434, 432, inside the dark back.
    for (int i = 0; i < 7; ++i)
        for (int k = 0; k < 5; ++k)
            d.box(8 + i * 62, 40 + k * 80, 62 + i * 62, 112 + k * 80, shaded(night, 0.35)).detail();
    d.part();
    const Shape& foot = footing(d,
                                {here(4, 47), here(3, 43), here(7, 38), here(14, 39), here(24, 42),
                                 here(66, 39), here(68, 39), here(76, 47)},
                                slime, 8)
                            .depth(14);
    for (int i = 0; i < 18; ++i)
        d.ellipse(here(10 + i * 3.6, 45.6 - i % 3 * 0.9), 7, 3.4, shaded(slime, 0.16)).detail().on(foot);
    d.part();
    footing(d,
            {here(3, 46), here(2.4, 36), here(4, 31), here(9, 29.4), here(14, 31), here(16, 37), here(20, 43),
             here(14, 46)},
            slime, 16)
        .depth(12);
    d.part();
    const Shape& shell = footing(d,
                                 {here(20, 24), here(26, 20), here(49, 20), here(68, 39), here(66, 42),
                                  here(22, 42), here(17, 36)},
                                 house, 6)
                             .depth(20);
    std::vector<Point> spiral;
    // An oval spiral: the last step stands at 59 * 0.26, about 15.3 radians or nearly two and a
    // half turns, and the reach grows from 8 to about 268 across but only from 6 to 142 down.
    for (int i = 0; i < 60; ++i)
        spiral.push_back(here(44, 33) +
                         Point{std::cos(i * 0.26) * (8 + i * 4.4), std::sin(i * 0.26) * (6 + i * 2.3)});
    d.stroke(spiral, {3, 7}, shaded(house, 0.28)).detail().on(shell);
    d.line_to(here(26, 20.3), here(49, 20.3), 5, lit(house)).detail().on(shell);
    d.line_to(here(49, 20.3), here(68, 39.3), 5, lit(house)).detail().on(shell);
    d.part();
    d.box(here(28, 0).x, here(0, 22.4).y, here(47, 0).x, here(0, 26.6).y, honey, 5).depth(4);
    paint_centred(d, "EXPRESS", here(37.5, 23.2), 40, ink);
    const double looks = m.wave() * 3;
    for (const double x : {6.0, 11.4}) {
        d.part();
        d.stroke(curve({here(x + 0.6, 31), here(x, 28), here(x - 0.6, 25.4)}), {6, 5}, slime);
        d.circle(here(x - 0.6, 24.6), 17, cream).flat();
        d.circle(here(x - 0.6, 24.6) + Point{9, looks}, 7, ink).detail();
    }
    d.blob({here(5, 34.4), here(9, 35), here(13, 34), here(11, 37), here(7, 37)}, brick).flat();
}

// Until the pillar breaks he has his eyes shut: it is only Thursday.
void asleep(Drawing& d, const Moment&) {
    d.outline = 1.6;
    for (const double x : {6.0, 11.4}) {
        d.part();
        // Same centre as the open eye and size 18 against its 17, so no rim of cream shows. Move
        // one and the other must follow.
        d.circle(in_room(x - 0.6, 24.6), 18, slime).flat();
        paint_bend(d, in_room(x - 0.6, 24.6), 11, 6, 3);
    }
    d.part();
    // Skin over the open mouth, a little larger than it: 4.6 to 13.4 across, against 5 to 13.
    d.blob({in_room(4.6, 34.2), in_room(9, 33.6), in_room(13.4, 33.6), in_room(12, 37.4), in_room(6, 37.4)},
           slime)
        .detail();
    paint_bend(d, in_room(9, 35.4), 24, 6, 3);
}

const Table<Motif> pictures{{"postsnail", snail, 1568, 448}, {"postsnailsleeps", asleep, 1568, 448}};

}  // namespace

}  // namespace art
