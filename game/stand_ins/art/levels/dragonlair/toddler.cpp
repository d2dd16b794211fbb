/*
 * Draws a sobbing dragon child with a guard in his fist, and enters him in the table. One value,
 * sob, comes from the moment's wave and moves wing tips, tears, mouth and toy together, so that
 * they keep time. Suit and head stay where they are. Later shapes cover earlier ones: the horns
 * come before the head, which hides their roots.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Why the guards stand in rows: they are the toys of somebody who had just tidied up.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(250, 190, 72), belly = rgb(255, 226, 150), romper = rgb(120, 176, 214);

void toddler(Drawing& d, const Moment& m) {
    constexpr InRoom in{148, 4};
    constexpr double x = 172;
    const double sob = m.wave(2) * 0.3;
    for (const double side : {-1.0, 1.0}) {  // wings that carry nobody yet
        d.part();
        // Just the tip gets sob; the other three points stay, so the wing flaps without leaving
        // the back.
        d.blob(in({{x + side * 5, 19}, {x + side * 9, 15 + sob}, {x + side * 10.4, 19}, {x + side * 7, 22}}),
               orchid)
            .depth(6);
    }
    d.part();
    const Shape& suit =
        d.blob(in({{x - 7, 31}, {x - 7.4, 22}, {x - 4, 18}, {x + 4, 18}, {x + 7.4, 22}, {x + 7, 31}}), romper)
            .depth(16);
    // Three columns 5 apart and three rows 3 apart. i / 3 has to stay a whole-number division, or
    // the rows would slope: i = 7 gives column 1, row 2, so the left corner is x - 0.6, 28.
    for (int i = 0; i < 9; ++i)  // with little helmets on it
        d.blob(in({{x - 5.6 + i % 3 * 5, 22 + i / 3 * 3.0},
                   {x - 4.8 + i % 3 * 5, 20.9 + i / 3 * 3.0},
                   {x - 4 + i % 3 * 5, 22 + i / 3 * 3.0}}),
               lit(romper, 0.5))
            .detail()
            .on(suit);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{x + side * 3, 8.4}, {x + side * 5.4, 5.4}, {x + side * 5.8, 9.4}}), cream, 5).depth(5);
    }
    d.part();
    d.blob(in({{x - 8, 14}, {x - 6, 9}, {x, 7.4}, {x + 6, 9}, {x + 8, 14}, {x + 5, 18.6}, {x - 5, 18.6}}),
           hide)
        .depth(18);
    d.part();
    d.blob(in({{x - 5, 15}, {x, 12.6}, {x + 5, 15}, {x + 3.4, 18.8}, {x - 3.4, 18.8}}), belly).depth(8);
    d.stroke(curve({in(x, 7.4), in(x + 1.4, 5.6), in(x - 0.4, 5)}), {4}, bark).flat();  // all his hair
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(x + side * 3.6, 12);
        paint_bend(d, eye, 26, -14, 5);
        // These offsets are added after in(), so they count in the drawing's units, not the
        // room's; hence sob times 20. The tear's ends are fixed and its middle swings.
        d.stroke(curve({eye + Point{side * 10, 10}, eye + Point{side * 44, 6 + sob * 20},
                        eye + Point{side * 66, 56}}),
                 {6, 9, 11}, ice)
            .flat();
        d.ellipse(in(x + side * 1, 14), 5, 4, shaded(hide, 0.4)).detail();
    }
    d.part();
    const Shape& mouth = d.ellipse(in(x, 16.6), 34, 22 + sob * 12, ink).flat();
    in.box(d, x - 0.7, 15, x + 0.7, 16, cream, 2).detail().on(mouth);  // his first tooth

    d.part();  // his favourite
    // Shoulder and elbow are fixed and the hand moves. Guard and helmet add the same sob, so they
    // stay in its grip.
    d.stroke(curve({in(x - 6.4, 21), in(x - 9.4, 23), in(x - 10, 20 + sob)}), {17, 16, 14}, hide).depth(6);
    d.part();
    in.box(d, x - 11.4, 17.4 + sob, x - 8.8, 20.4 + sob, smoke, 5).depth(5);
    d.part();
    d.blob(in({{x - 11.6, 17.8 + sob},
               {x - 11.4, 15.8 + sob},
               {x - 10, 14.8 + sob},
               {x - 8.8, 15.8 + sob},
               {x - 8.6, 17.8 + sob}}),
           steel)
        .depth(5);
    d.line_to(in(x - 11, 16.6 + sob), in(x - 9.4, 16.6 + sob), 2.4, ink).detail();
    paint_speech(d, "I HAD TIDIED UP!", in(149, 10.4), 18, in(x - 4, 16));
}

const Table<Motif> pictures{{"dragonlair_toddler", toddler}};

}  // namespace

}  // namespace art
