/*
 * Draws the librarian from the hem of her cardigan up to her glasses, then the arm that she lifts
 * to her mouth. Positions are given in room coordinates and go through an InRoom, while radii,
 * line widths and letter sizes are passed straight to the drawing, so moving or scaling her means
 * minding both. Pieces are laid from back to front, and several are placed to hide the ends of
 * those before them. Only her pupils depend on the frame.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever minds a dragon's books is a dragon. She has heard the first shelf go up.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(250, 190, 72), belly = rgb(255, 226, 150), wool = rgb(122, 88, 160),
                gilt = rgb(232, 184, 80);

void librarian(Drawing& d, const Moment& m) {
    constexpr InRoom in{6, 28};
    d.part();
    d.blob(in({{17, 85}, {20, 64}, {24, 56}, {36, 52}, {60, 52}, {74, 56}, {80, 64}, {82, 85}}), wool)
        .depth(24);  // her cardigan
    // The ribbing of the hem: 38 short lines, from 20 to just under 80.
    for (double x = 20; x < 80; x += 1.6) d.line_to(in(x, 82.4), in(x, 85), 3, shaded(wool, 0.2)).detail();
    for (const double x : {34.0, 62.0}) {  // her pockets
        d.part();
        in.box(d, x - 8, 76, x + 8, 82, shaded(wool, 0.12), 8).depth(7);
    }
    d.part();  // a reminder for somebody
    // The card is pinned over the left pocket, so it follows it; it starts 1 above the pocket's
    // edge.
    in.box(d, 27.4, 75, 40.6, 81.2, cream, 3).depth(5);
    paint_centred(d, "800 YEARS", in(34, 75.8), 26, ink);
    paint_centred(d, "LATE", in(34, 78), 40, red);
    for (int i = 0; i < 3; ++i) {  // and what she reads herself
        d.part();
        // The remainder is taken before the product, so only the middle book is 0.8 shorter than
        // the others.
        in.box(d, 56 + i * 4, 73 + i % 2 * 0.8, 59.4 + i * 4, 78.4, i == 1 ? moss : brick, 3).depth(5);
    }
    d.part();
    // The front of the right pocket is drawn a second time, from 77.6 down, over the books' lower
    // ends at 78.4. That puts them into the pocket instead of before it.
    in.box(d, 54, 77.6, 70, 82, shaded(wool, 0.12), 8).depth(7);
    for (const double y : {59.0, 67.0, 75.0}) d.circle(in(48, y), 12, gilt).depth(3);
    d.part();
    d.polygon(in({{41, 48}, {55, 48}, {56, 54}, {48, 57}, {40, 54}}), belly, 8).depth(10);
    // Horns and ears come before the head. The ears begin 13 from the middle and the head reaches
    // 15, so their roots are covered.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{48 + side * 9, 35}, {48 + side * 17, 28.6}, {48 + side * 14, 37.6}}), cream, 6)
            .depth(6);
        d.part();
        d.blob(in({{48 + side * 13, 40},
                   {48 + side * 21, 38},
                   {48 + side * 18.4, 42},
                   {48 + side * 20, 45},
                   {48 + side * 13, 44}}),
               hide)
            .depth(8);
    }
    d.part();
    d.circle(in(48, 31.6), 62, smoke).depth(14);  // a bun, and all the pencils that she has lost
    for (const double side : {-1.0, 1.0})
        d.line_to(in(48 - side * 6, 29.6), in(48 + side * 5, 33), 5, side > 0 ? leaf : red);
    d.part();
    d.blob(in({{33, 40},
               {37, 34.4},
               {48, 33},
               {59, 34.4},
               {63, 40},
               {62, 47},
               {56, 51.4},
               {48, 52.4},
               {40, 51.4},
               {34, 47}}),
           hide)
        .depth(22);
    d.part();
    d.blob(in({{37, 46}, {42, 43.6}, {48, 43}, {54, 43.6}, {59, 46}, {57, 51}, {48, 52.6}, {39, 51}}), belly)
        .depth(10);
    for (const double side : {-1.0, 1.0}) d.ellipse(in(48 + side * 3, 45), 9, 6, shaded(hide, 0.4)).detail();
    d.stroke(curve({in(41, 48.6), in(45, 47.8), in(48, 48.6), in(51, 47.8), in(55, 48.6)}), {4}, bark)
        .detail();
    // Frame 0 looks left and every other frame right. The shift is added after the side is
    // applied, so both pupils go the same way instead of apart.
    const double look = m.frame ? 1 : -1;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(in(48 + side * 6.6, 39.4), 52, gilt).depth(5);
        d.circle(in(48 + side * 6.6, 39.4), 43, cream).detail();
        d.circle(in(48 + side * 6.6 + look * 1, 40.2), 15, ink).detail();
        // The lid is drawn over lens and pupil, and lies on the upper part of the glass only; that
        // gives her the tired look.
        d.polygon(
             in({{48 + side * 3, 35.6}, {48 + side * 10, 35.6}, {48 + side * 10, 38.6}, {48 + side * 3, 38}}),
             shaded(hide, 0.15), 6)
            .detail();
        d.stroke(curve({in(48 + side * 9.8, 39.4), in(48 + side * 17, 46), in(48 + side * 10, 55)}), {2.5},
                 gilt)
            .detail();
    }
    d.line_to(in(46, 39.2), in(50, 39.2), 5, gilt).detail();
    d.part();  // one claw before her lips
    d.stroke({in(70, 62), in(60, 57), in(50, 54)}, {36, 32, 26}, hide).depth(9);
    d.part();
    // The finger goes up from 55 to 46.6 and crosses the mouth at about 48, so it has to come
    // after the face. Its widths shrink from 16 to 11 towards the claw.
    d.stroke({in(50, 55), in(48.4, 50), in(48, 46.6)}, {16, 14, 11}, hide).depth(5);
    d.polygon(in({{47, 47}, {49.2, 47}, {48.2, 44.4}}), cream, 2).flat();
    paint_speech(d, "SHHH", in(67, 36.4), 48, in(62, 46));
}

const Table<Motif> pictures{{"dragonlair_librarian", librarian}};

}  // namespace

}  // namespace art
