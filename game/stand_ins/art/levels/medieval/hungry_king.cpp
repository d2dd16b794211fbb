/*
 * Paints a king who is a trap, as two pictures of the same size that belong on top of each other,
 * and a board that explains him. The head holds what lies behind the player, and the jaws hold the
 * lips and teeth that go in front. Both measure from one shared origin, so a shift in one has to
 * be made in the other. The head sways with the wave, while the jaws close by frame.
 */
#include <algorithm>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The king opens his mouth: whoever jumps once is lunch, whoever jumps twice lands in his crown.
namespace art {

namespace {

using half::InRoom;

constexpr Color crust = rgb(224, 156, 78), dough = rgb(246, 196, 110), throat = rgb(112, 34, 56);
// Shared by the tooth, the head and the jaws. It is what makes the two large pictures fit.
constexpr InRoom in{31, 3};

// Broad at the root and narrow at the tip. Whether it hangs or stands depends on which of the two
// is lower: 16.6 to 18.4 hangs, 28.4 to 26.8 stands.
void tooth(Drawing& d, double x, double root, double tip) {
    d.part();
    d.polygon(in({{x - 0.9, root}, {x + 0.9, root}, {x + 0.5, tip}, {x - 0.5, tip}}), cream, 4).depth(3);
}

// What is behind the road
void head(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.part();
    const Shape& mouth =
        d.polygon(in({{46.6, 16}, {63, 16}, {63, 29}, {31, 29}, {40, 25.4}, {45, 21}}), throat, 10)
            .fade(shaded(throat));
    d.stroke(curve(in({{33, 28.4}, {42, 26.6 - m.wave() * 0.3}, {52, 27.2}, {60, 28}})), {24}, rose)
        .detail()
        .on(mouth);  // his tongue
    // The sway grows from 0 at the root over 0.4 to 0.8 at the end, so it swings from where it
    // hangs.
    d.stroke(curve(in({{57, 16}, {57 + m.wave() * 0.4, 19}, {57 + m.wave() * 0.8, 21}})), {7, 13}, red)
        .detail()
        .on(mouth);
    d.part();
    const Shape& face =
        d.blob(in({{46, 15.4}, {46.6, 13}, {48, 11}, {49, 8.4}, {52, 7}, {57, 8}, {62.4, 9}, {63.6, 16}}),
               dough)
            .depth(14);
    for (const Point at : {Point{47.8, 13.4}, Point{52.6, 14}})
        d.circle(in(at.x, at.y), 11, red).detail().on(face);
    d.part();
    d.ellipse(in(50.6, 10.4), 25, 32, cream).flat();
    d.circle(in(49.7 + m.wave() * 0.3, 10.8), 12, ink).detail();
    d.part();
    d.polygon(in({{54, 15.4}, {52.4, 6}, {55, 9}, {57.4, 4.6}, {59.8, 9}, {62.4, 6}, {60.8, 15.4}}), honey, 3)
        .depth(8);
    // The middle prong is the tallest, so its jewel sits at 4.8 and the others at 6.2. The test is
    // a range and spares comparing fractions for equality.
    for (const double x : {52.4, 57.4, 62.4}) d.circle(in(x, x > 57 && x < 58 ? 4.8 : 6.2), 8, red).depth(2);
}

// Lips and teeth lie over the walls, and snap shut over who is lunch.
void jaws(Drawing& d, const Moment& m) {
    d.outline = 3;
    // Open at frame 0, half shut at 2, shut from 4 on, where min holds it. Dividing by 4.0 and not
    // by 4 keeps the steps between.
    const double bites = std::min(1.0, m.frame / 4.0), rises = 10 * bites, ahead = 14 * bites;
    for (double x = 47.6; x < 59; x += 2.4) tooth(d, x, 16.6, 18.4);
    // The teeth come before the lips, which then cover their roots. These move with the lower lip,
    // up by 10 and forward by 14 when shut, and the upper row stays where it is.
    for (double x = 32.4; x < 44; x += 2.6) tooth(d, x + ahead, 28.4 - rises, 26.8 - rises);
    d.part();
    d.box(in(45.9, 0).x, in(0, 15).y, in(64, 0).x, in(0, 17).y, crust, 8).depth(7);
    d.part();
    // Only the upper edge moves, from 28 to 18, and its left corner goes from 31 to 45. The lower
    // edge stays at 33.6, so the jaw grows upwards and leaves no gap below.
    d.polygon(in({{31 + ahead, 28 - rises}, {63, 28 - rises}, {62, 33.6}, {35, 33.6}}), crust, 8).depth(12);
    if (m.progress == 1) paint_speech(d, "TOO CRUNCHY!", in(38.6, 21), 17, in(49, 18.6));
}

void menu(Drawing& d, const Moment&) {
    d.box(4, 4, 444, 124, bark, 10).depth(8);
    paint_centred(d, "JUMP ONCE: BE LUNCH", {224, 26}, 24, cream);
    paint_centred(d, "JUMP TWICE: BE KING", {224, 74}, 24, honey);
}

const Table<Motif> pictures{{"medieval_hungryking", head, 528, 496},
                            {"medieval_hungryjaws", jaws, 528, 496},
                            {"medieval_kingsmenu", menu, 448, 128}};

}  // namespace

}  // namespace art
