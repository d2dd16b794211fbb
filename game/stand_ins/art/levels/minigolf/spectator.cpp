/*
 * Paints five pictures for a minigolf level and lists them by name in the table at the end. The
 * painters get their motion from the Moment they are handed: its wave sways or stretches a figure,
 * its progress carries popcorn and dog along, and its frame decides what is left out or said.
 * Shapes go down from back to front, so the order of calls settles what covers what. The spectator
 * is laid out in cells, the other four in plain picture coordinates.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He paid for the whole bench. What he shouts is also how to strike.
namespace art {

namespace {

constexpr half::InRoom in{18, 4};
constexpr Color shirt = rgb(238, 126, 96), trousers = rgb(72, 92, 150);

void spectator(Drawing& d, const Moment& m) {
    // Parts follow this by different shares: at 1 the head moves half a cell, eyes and mouth one,
    // the brim two. That reads as a turn of the head, not a slide.
    const double look = m.wave();
    d.outline = 3;
    for (const double x : {25.6, 34.4}) {  // his shoes hang into the tunnel
        d.part();
        d.line_to(in(x, 16), in(x, 18.2), 15, trousers);
        d.part();
        d.ellipse(in(x, 18.7), 30, 9, brick).depth(4);
    }
    d.part();
    // The stripes below refer back to this shape while more are being added, so the reference has
    // to stay good meanwhile.
    const Shape& body =
        d.blob(in({{20.4, 16.6}, {20.6, 12.4}, {24, 10}, {30, 9.2}, {36, 10}, {39.4, 12.4}, {39.6, 16.6}}),
               shirt)
            .depth(16);
    for (int i = 0; i < 5; ++i)
        d.line_to(in(21 + i * 4.5, 9), in(21 + i * 4.5, 17), 7, lit(shirt, 0.45)).detail().on(body);
    d.part();
    in.box(d, 20, 16.4, 40, 18, bark, 5).depth(5);
    d.part();
    d.ellipse(in(30 + look * 0.5, 7.6), 62, 42, skin).depth(10);
    d.part();
    d.polygon(in({{26.4 + look * 0.5, 6.2},
                  {27.6 + look * 0.5, 4.3},
                  {32.4 + look * 0.5, 4.3},
                  {33.6 + look * 0.5, 6.2}}),
              leaf, 5)
        .depth(4);
    in.box(d, 25.4 + look * 2, 5.9, 34.6 + look * 2, 6.6, shaded(leaf), 3).flat();
    paint_eyes(d, in(30 + look, 7.5), 18, 11, {look, 0.4});
    d.ellipse(in(30 + look, 9), 13, 6, brick).flat();
    d.part();  // popcorn
    d.polygon(in({{27.6, 11.4}, {32.4, 11.4}, {31.8, 15.6}, {28.2, 15.6}}), cream, 3).depth(4);
    // The stripes lean inwards with the tub: 28.6, 30 and 31.4 at the top become 28.8, 30 and 31.2
    // at the foot.
    for (int i = 0; i < 3; ++i)
        d.line_to(in(28.6 + i * 1.4, 11.8), in(28.8 + i * 1.2, 15.2), 4, red).detail();
    for (int i = 0; i < 7; ++i) d.circle(in(27.9 + i * 0.7, 11.1 - i % 2 * 0.5), 7, lemon).flat();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(30 + side * 7.6, 11.6), in(30 + side * 7, 14.6), in(30 + side * 2.8, 13.8)}),
                 {13, 11}, skin)
            .depth(5);
    }
    paint_speech(d, "DOWN IN FRONT!", in(41, 10), 17, in(36, 9));
}

// The posts start at 60 but the board reaches down to 76 and is painted after them, which hides
// their tops.
void heads_up(Drawing& d, const Moment&) {
    d.line_to({36, 60}, {36, 156}, 5, bark);
    d.line_to({220, 60}, {220, 156}, 5, bark);
    d.part();
    d.box(4, 6, 252, 76, leaf, 8).depth(6);
    paint_centred(d, "HEADS UP!", {128, 24}, 32, cream);
}

// He sits behind all that.
void behind_him(Drawing& d, const Moment& m) {
    // Heights count up from the lower edge. The stretch goes into the head, the hat and the
    // topmost point of the body but not into its sides, so he grows instead of hopping.
    const double y = m.height, stretches = 5 * m.wave();
    d.box(150, y - 44, 250, y - 34, bark, 3).depth(3);
    for (const double x : {160.0, 240.0}) d.line_to({x, y - 36}, {x, y}, 4, bark);
    d.part();
    d.blob({{172, y - 42}, {176, y - 92}, {200, y - 100 - stretches}, {224, y - 92}, {228, y - 42}}, sky)
        .depth(7);
    d.part();
    d.ellipse({200, y - 122 - stretches}, 27, 25, skin).depth(6);
    d.polygon({{178, y - 138 - stretches},
               {186, y - 156 - stretches},
               {214, y - 156 - stretches},
               {222, y - 138 - stretches}},
              orchid, 4)
        .depth(3);
    for (const double side : {-1.0, 1.0}) {
        d.circle({200 + side * 12, y - 122 - stretches}, 10, cream).depth(2);
        d.circle({203 + side * 12, y - 122 - stretches}, 4, ink).detail();
    }
    d.ellipse({200, y - 106 - stretches}, 6, 4, brick).flat();
    d.part();
    paint_speech(d, "I CAN'T SEE!", {4, 4}, 22, {188, y - 108});
}

// Somebody has hit him instead.
void popcorn(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    for (int i = 0; i < 26; ++i) {
        // A piece rises by its own speed and falls with the square of progress. With up at 420 it
        // peaks halfway and ends at 260, where it began; with 260 it ends at 420, lower down.
        const double out = (scatter(i) * 1.3 - 0.4) * 680 * m.progress, up = 260 + 160 * scatter(i, 1);
        const Point at{320 + out, 260 - up * m.progress + 420 * m.progress * m.progress};
        d.circle(at, 11, lemon).depth(4);
        d.circle(at + Point{9, 5}, 8, cream).depth(3);
    }
}

// He runs along with whoever runs, and sits down at the hole.
void dog_chase(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const bool sits = m.frame == m.frames - 1;
    // He runs from 60 to 160 short of the right edge. The sine swings the legs over between
    // frames: about 16 in frame 1, -1 in frame 2, -16 in frame 3.
    const double x = 60 + (m.width - 220) * m.progress, stride = sits ? 0 : 16 * std::sin(m.frame * 1.6);
    const double back = m.height - (sits ? 34 : 46) + std::abs(stride) * -0.4;
    for (const double leg : {-26.0, -18.0, 20.0, 28.0}) {
        // Legs move in crossed pairs, -26 with 20 and -18 with 28. Comparing doubles is exact
        // here, as the values come straight from the list.
        const double step = leg == -26 || leg == 20 ? stride : -stride;
        d.line_to({x + leg, back}, {x + leg + step, m.height - 3}, 7, tan).depth(3);
    }
    d.part();
    d.stroke(curve({{x - 34, back - 6}, {x - 50, back - 22 - stride * 0.5}, {x - 46, back - 38}}), {7, 6, 4},
             tan)
        .depth(3);
    d.part();
    d.ellipse({x, back}, 40, 19, tan).depth(8);
    d.part();
    const Point head{x + 38, back - 26};
    d.ellipse(head, 23, 20, tan).depth(6);
    d.ellipse(head + Point{18, 8}, 14, 10, cream).depth(4);
    d.circle(head + Point{30, 3}, 5, ink).flat();
    d.ellipse(head + Point{14, 22}, 5, 10, rose).flat();
    paint_eyes(d, head + Point{6, -6}, 7, 6, {0.7, 0});
    d.part();
    d.ellipse(head + Point{-14, 4 - stride * 0.3}, 9, 19, bark, 20).depth(4);
    if (sits) paint_speech(d, "AGAIN?", {x - 50, 2}, 18, head + Point{16, -12});
}

// The unnamed namespace hides the painters, so an entry here is what makes one reachable from
// elsewhere.
const Table<Motif> pictures{{"minigolf_spectator", spectator, 640, 256},
                            {"minigolf_popcorn", popcorn},
                            {"minigolf_chase", dog_chase},
                            {"minigolf_headsup", heads_up, 256, 160},
                            {"minigolf_behindhim", behind_him}};

}  // namespace

}  // namespace art
