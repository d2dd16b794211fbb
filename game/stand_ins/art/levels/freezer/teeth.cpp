/*
 * Paints a mouth with gums and two rows of teeth, and a key that turns with the beat. Throat comes
 * first, then gums, then teeth, so that the later shapes lie over the earlier ones. Table and
 * functions are internal to this file, so building the table at the end is their one way out.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Grandfather keeps his teeth where it is cool.
namespace art {

namespace {

using half::InRoom;

constexpr Color gum = rgb(236, 120, 140), enamel = rgb(255, 250, 236), throat = rgb(124, 42, 66);

// Takes both sides first and then both heights, while in.box wants left, top, right, bottom: the
// arguments change places here.
void tooth(Drawing& d, const InRoom& in, double from, double to, double top, double bottom, Color color) {
    d.part();
    in.box(d, from, top, to, bottom, color, 9).depth(6);
}

void teeth(Drawing& d, const Moment&) {
    constexpr InRoom in{20, 10};
    d.part();
    in.box(d, 105, 20, 123, 54, throat, 0).flat();  // there is no way down here: only up
    in.box(d, 30, 34, 110, 53.8, throat, 0).detail();
    d.part();
    footing(d, in({{118, 17}, {127, 17}, {127, 56}, {118, 56}}), gum, 8).depth(10);
    d.part();
    const Shape& upper = footing(d, in({{26, 20}, {109, 20}, {109, 34}, {26, 34}}), gum, 7).depth(12);
    d.stroke(in({{30, 22.4}, {105, 22.4}}), {6}, lit(gum, 0.4)).detail().on(upper);
    // Each is 7 wide, 7.6 after the last, but the step from 65 to 86 leaves room for the honey one
    // at 74 to 84.
    for (const double from : {27.0, 34.6, 42.2, 49.8, 57.4, 65.0, 86.0, 93.6, 101.2})
        tooth(d, in, from, from + 7, 27, 34, enamel);
    tooth(d, in, 74, 84, 27, 47, honey);
    d.stroke(in({{75.6, 30}, {75.6, 42}}), {5}, cream).detail();
    d.part();
    footing(d,
            in({{24, 54},
                {30, 49},
                {48, 49},
                {48, 53},
                {60, 53},
                {60, 49},
                {118, 49},
                {124, 56},
                {116, 62},
                {32, 62},
                {22, 57}}),
            gum, 7)
        .depth(14);
    for (const double from : {30.0, 36.0, 42.0, 60.0, 67.4, 74.8, 82.2, 89.6, 97.0, 104.4, 111.8})
        tooth(d, in, from, from + (from < 48 ? 6 : 6.6), 48, 53.6, enamel);
    in.box(d, 44, 55, 62, 60, throat, 5).detail();  // he never liked the dentist
    d.part();
    in.box(d, 66, 17, 72, 20.4, slate, 3).depth(5);
    for (const double x : {34.0, 43.0}) {  // on top of it, as toys have them
        d.part();
        d.circle(in(x, 15.4), 72, cream).depth(8);
        d.circle(in(x - 1, 16), 28, ink).detail();
    }
    for (const double x : {44.0, 92.0}) {
        d.part();
        d.blob(in({{x, 61}, {x + 12, 61}, {x + 13, 65}, {x - 8, 65.4}, {x - 7, 62.6}}), orange).depth(8);
    }
}

// It turns, as long as they chatter.
void wind_up(Drawing& d, const Moment& m) {
    // Beat 0 gives 1: offset and half width are both 74, so the wings meet at 160. Beat 0.5 gives
    // nearly 0, and both shrink to 12 there. At beat 1 they have changed sides, which looks like
    // beat 0.
    const double wide = std::cos(m.beat * pi);
    d.box(146, 70, 174, 191, steel, 4).depth(5);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({160 + side * 74 * wide, 56}, 12 + 62 * std::abs(wide), 50, smoke).depth(7);
        d.ellipse({160 + side * 74 * wide, 56}, 4 + 34 * std::abs(wide), 24, slate).detail();
    }
}

const Table<Motif> pictures{{"freezer_teeth", teeth}, {"freezer_windup", wind_up}};

}  // namespace

}  // namespace art
