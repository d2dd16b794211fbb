/*
 * Paints a sleeping king and his belongings as five pictures, each by a function that takes the
 * drawing and the moment. The king is split over two of them, feet and head, which share one set
 * of room cells. Each painter works from back to front, so what comes later covers what came
 * before and the order of the helper calls matters. Nothing is remembered between calls: motion
 * comes from the moment alone, mostly from one wave that moves breath, blanket and cap alike. The
 * table at the end ties sprite names to painters.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The king of the first class. His bed has stood on its head since Tuesday, and he has slept through it.
namespace art {

namespace {

constexpr Color quilt = rgb(236, 104, 112), patch = rgb(255, 178, 122), linen = rgb(246, 240, 226),
                wood = rgb(122, 72, 66), cap = rgb(58, 116, 172), beard = rgb(176, 92, 58);

// Each turns room cells into points of its own picture. Because both take the same room cells, the
// mattress that ends at 156 in the feet picture goes on at 156 in the head picture; change one and
// the other must follow.
constexpr half::InRoom bed{20, 34}, pillow{146, 8};

// The caller passes the picture's own converter, so both halves of the bed share this ticking.
// Stripes begin one cell in and are tested by their left edge alone: from 38 to 113 the last
// starts at 111.5 and ends at 112.2. Lengths that let one start within 0.7 of the end would carry
// it past the edge.
void mattress(Drawing& d, const half::InRoom& in, double from, double to) {
    d.part();
    const Shape& ticking = in.box(d, from, 47.6, to, 51, linen, 6).depth(8);
    for (double x = from + 1; x < to; x += 2.5)
        in.box(d, x, 47.6, x + 0.7, 51, shaded(linen, 0.22), 0).detail().on(ticking);
}

void feet(Drawing& d) {
    // Counts down so that the far foot, shifted 2.4 cells and darker, is painted first and the
    // near one lies over it.
    for (int foot = 1; foot >= 0; --foot) {
        const double far = foot * 2.4;  // the other one, behind
        const Color tone = foot ? shaded(skin, 0.16) : skin;
        d.part();
        d.polygon({bed(44 + far, 48), bed(44 + far, 36), bed(52, 36), bed(60, 44), bed(62, 48)}, tone, 7)
            .depth(14);
        // The far foot gets no toes, so everything below in this loop is done once, in plain skin.
        if (foot) continue;
        for (int toe = 0; toe < 5; ++toe) {
            d.part();
            // Toe 0 is the big one, at 45.2. The others sit at 47.5, 49, 50.5 and 52, and each toe
            // is one unit lower than the last, from 17 down to 13.
            const double wide = toe ? 0.75 : 1.15, x = toe ? 46 + toe * 1.5 : 45.2;
            d.ellipse(bed(x, 36.5), wide * half::cell, 17 - toe, tone).depth(4);
            d.ellipse(bed(x, 35.9), wide * 8, 4, lit(rose)).detail();
        }
    }
    // He asked for it in writing.
    d.part();
    d.stroke({bed(44.8, 37.6), bed(47.5, 40.2), bed(50.2, 37.8)}, {1.4}, cream).detail();
    const Shape& card = bed.box(d, 45.4, 40, 49.8, 46.4, red, 3).depth(3);
    bed.box(d, 45.9, 40.5, 49.3, 45.9, brick, 2).detail().on(card);
    for (int z = 0; z < 3; ++z) {
        const Point at = bed(46.3 + z * 0.8, 44.4 - z * 1.4);
        const double wide = 9 + z * 4;
        // One stroke through four corners makes a Z: across, slanting back down, across again.
        // Each is 0.8 cells further right, 1.4 higher and 4 units wider than the one before: 9,
        // 13, 17.
        d.stroke({at, at + Point{wide, 0}, at + Point{0, wide}, at + Point{wide, wide}}, {1.8}, cream)
            .detail();
    }
}

// The quilt with its patches, hem and breathing creases. It starts at column 57 and the soles
// reach to 62, so it has to come after the feet to tuck them in.
void blanket(Drawing& d, const Moment& m) {
    d.part();
    // The outline rises over two humps, then turns back along the lower edge, where a notch is cut
    // between columns 113 and 119. That is the same gap the two mattresses leave, so the three
    // have to move together.
    const Shape& cloth = d.polygon({bed(57, 48), bed(58.2, 42.2), bed(60, 44), bed(66, 44), bed(76, 34),
                                    bed(80, 34), bed(92, 46), bed(108, 46), bed(116, 38), bed(134, 38),
                                    bed(142, 46), bed(143, 50), bed(119, 50), bed(119, 45.8), bed(117.6, 45),
                                    bed(114.6, 45), bed(113, 45.6), bed(113, 50), bed(58, 50)},
                                   quilt, 3)
                             .depth(18);
    // Twenty-two columns and four rows of four-cell squares cover more than the cloth's outline,
    // and each piece is therefore tied to the cloth.
    for (int column = 0; column < 22; ++column)
        for (int row = 0; row < 4; ++row) {
            const Point corner = bed(58 + column * 4.0, 34 + row * 4.0);
            // Odd squares get a patch, even ones a dot. Among the odd squares the second test
            // picks every other one for the bright colour: column 0, row 1 gives 1 and is bright,
            // column 1, row 0 gives 3 and is dark.
            if ((column + row) % 2)
                d.box(corner.x + 3, corner.y + 3, corner.x + 61, corner.y + 61,
                      (column * 3 + row) % 4 == 1 ? patch : shaded(quilt, 0.14), 6)
                    .detail()
                    .on(cloth);
            else
                d.circle(corner + Point{32, 32}, 9, lit(quilt, 0.35)).detail().on(cloth);
        }
    // the hem, and what he breathes with
    d.stroke({bed(58, 49.4), bed(143, 49.4)}, {6}, patch).detail().on(cloth);
    // Moves just the middle point of each crease sideways while its ends stay put, so the creases
    // bend over his stomach without sliding along it.
    const double rise = m.wave() * 3;
    for (int crease = 0; crease < 5; ++crease)
        d.stroke(curve({bed(117 + crease * 3.4, 38.6), bed(116.4 + crease * 3.4, 41) + Point{rise, 0},
                        bed(117.4 + crease * 3.4, 43.5)}),
                 {1, 3, 1}, shaded(quilt, 0.3))
            .detail()
            .on(cloth);
}

// Has been ringing since Wednesday. One slides through below it.
void alarm_clock(Drawing& d, const Moment& m) {
    // Flips between odd and even frames instead of following the wave, which makes a rattle rather
    // than a sway. Just the two bells use it; case, dial and legs stand still.
    const double shake = m.frame % 2 ? 1.5 : -1.5;
    // The legs splay, from 100.5 out to 100.1 and from 103.5 out to 103.9. They end at row 46, the
    // height of the flat stretch of blanket between columns 92 and 108.
    for (double x : {100.5, 103.5}) d.line_to(bed(x, 44.4), bed(x < 102 ? 100.1 : 103.9, 46), 3.4, steel);
    d.part();
    for (double x : {100.9, 103.1}) d.ellipse(bed(x, 40.2) + Point{shake, 0}, 15, 9, honey).depth(3);
    d.part();
    bed.box(d, 100, 40.3, 104, 45, teal, 18).depth(7);
    d.circle(bed(102, 42.7), 25, linen).flat();
    for (int hour = 0; hour < 12; ++hour)
        d.circle(bed(102, 42.7) + towards(hour * 30) * 20, 1.6, ink).detail();
    // The long hand points straight up and the short one left and a little down, so the clock
    // stands at about eight.
    d.line_to(bed(102, 42.7), bed(102, 42.7) + Point{0, -17}, 1.6, ink).detail();
    d.line_to(bed(102, 42.7), bed(102, 42.7) + Point{-11, 5}, 2.2, ink).detail();
}

// The foot half of the bed. Mattresses and pyjamas come first, then the feet, then the blanket
// that covers parts of them, then the clock that stands on the blanket.
void snorer_feet(Drawing& d, const Moment& m) {
    // The cover hangs down to the floor: that's how one gets up here.
    d.part();
    const Shape& cover = footing(d, {bed(22, 56), bed(30, 48), bed(34, 48), bed(34, 56)}, quilt, 2).depth(10);
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 5; ++column)
            if ((row + column) % 2)
                bed.box(d, 23.2 + column * 2.6, 48.4 + row * 2.6, 25.5 + column * 2.6, 50.7 + row * 2.6,
                        patch, 4)
                    .detail()
                    .on(cover);
    // The two pieces stop at 113 and start again at 119. The springs drawn at the end, around
    // 113.6 and 118.4, stand just inside that gap.
    mattress(d, bed, 38, 113);
    mattress(d, bed, 119, 156);
    d.part();
    bed.box(d, 138, 46, 156, 50, teal, 4).depth(6);  // his pyjamas
    feet(d);
    blanket(d, m);
    alarm_clock(d, m);

    // Somebody has moved in below his stomach.
    for (double x : {113.6, 118.4})
        for (int coil = 0; coil < 6; ++coil) d.ellipse(bed(x, 45.8 + coil * 0.9), 9, 4, steel).flat();
}

void head_of_the_bed(Drawing& d) {
    d.part();
    pillow.box(d, 202, 10, 206, 51, wood, 6).depth(10);
    // Five panels, 7.4 cells apart, the last ending at 48.2 and so still inside the post. Each
    // knob sits at 15.8, halfway between a panel's edges at 13 and 18.6.
    for (int i = 0; i < 5; ++i) {
        d.part();
        pillow.box(d, 202.8, 13 + i * 7.4, 205.2, 18.6 + i * 7.4, shaded(wood, 0.2), 8).flat();
        d.circle(pillow(204, 15.8 + i * 7.4), 9, honey).flat();
    }

    d.part();
    pillow.box(d, 197, 10, 206, 12, honey, 6).depth(6);
    for (int knob = 0; knob < 4; ++knob) d.circle(pillow(198.4 + knob * 1.6, 11), 6, lemon).flat();

    // His shelf: what he took out for the night
    d.part();
    pillow.box(d, 180, 20, 202, 22, wood, 4).depth(6);
    const Color backs[] = {teal, honey, brick, moss, sea};
    // Spines are 1.2 wide and 1.25 apart, so a sliver shows between them. The five colours repeat
    // from the sixth book on; the divisor has to match the length of the list.
    for (int book = 0; book < 9; ++book) {
        d.part();
        const double x = 189 + book * 1.25;
        pillow.box(d, x, 16.2 + scatter(book) * 1.4, x + 1.2, 20, backs[book % 5], 2).depth(3);
    }
    d.part();
    const Shape& glass = pillow.box(d, 182, 16.4, 186, 20, ice, 5).see_through(0.75);
    // The water starts 0.8 cells below the rim and shares the glass's other three sides.
    pillow.box(d, 182, 17.2, 186, 20, sky, 3).detail().see_through(0.5).on(glass);
    d.blob({pillow(182.7, 18.5), pillow(184, 17.8), pillow(185.3, 18.5), pillow(184, 19.7)}, rose).flat();
    for (int tooth = 0; tooth < 4; ++tooth)
        pillow.box(d, 182.9 + tooth * 0.56, 18.3, 183.4 + tooth * 0.56, 19.1, linen, 2).detail();
}

// Needs the bedpost and the face to be there already, because the tail hangs over the one and the
// crown sits on the other. The tail goes before the crown, which then hides where they join.
void nightcap(Drawing& d, const Moment& m) {
    // Over the top, and down the other side
    d.part();
    const Shape& tail = d.polygon({pillow(201, 13), pillow(201.4, 10), pillow(206, 10), pillow(244, 48),
                                   pillow(244, 51), pillow(241, 51), pillow(205, 14)},
                                  cap, 3)
                            .depth(10);
    // Each stripe moves 3.2 cells right and 3.2 down, because the tail falls at exactly that
    // slope, from 206, 10 to 244, 48.
    for (int stripe = 0; stripe < 12; ++stripe)
        d.polygon(
             {pillow(207 + stripe * 3.2, 10 + stripe * 3.2), pillow(208.5 + stripe * 3.2, 11 + stripe * 3.2),
              pillow(206.5 + stripe * 3.2, 16 + stripe * 3.2), pillow(205 + stripe * 3.2, 15 + stripe * 3.2)},
             linen)
            .detail()
            .on(tail);
    d.part();
    // The tufts below repeat this same swing. Change it in one place and they come off the bobble.
    d.circle(pillow(243.4, 51) + Point{m.wave() * 4, 0}, 36, linen).depth(9);
    // Nine tufts at 40 degrees close the circle. At 25 from the middle and 7 in radius they reach
    // 32, inside the bobble's 36.
    for (int tuft = 0; tuft < 9; ++tuft)
        d.circle(pillow(243.4, 51) + Point{m.wave() * 4, 0} + towards(tuft * 40) * 25, 7, lit(cap, 0.7))
            .detail();
    d.part();
    const Shape& crown = d.blob({pillow(186, 40), pillow(184.4, 33.2), pillow(192, 33), pillow(198, 34),
                                 pillow(201.8, 12), pillow(203.6, 12), pillow(202.6, 36), pillow(198, 44)},
                                cap)
                             .depth(12);
    d.stroke(curve({pillow(184.6, 33.6), pillow(186.4, 37), pillow(190.6, 41), pillow(197, 43)}), {15}, linen)
        .detail()
        .on(crown);
    for (int stripe = 0; stripe < 4; ++stripe)
        pillow.box(d, 198, 15 + stripe * 5.6, 204, 17.4 + stripe * 5.6, linen, 0).detail().on(crown);
}

// His face in profile, lying on its back, with one breath value for everything that moves: throat,
// tongue, moustache and bubble. They keep time because they share it.
void face(Drawing& d, const Moment& m) {
    const double breath = m.wave();
    d.part();
    // The outline dips into a square notch between 158 and 165, down to row 44. The pit painted
    // further on uses the same four corners, so move both or neither.
    const Shape& head =
        d.polygon({pillow(151, 47), pillow(150, 42), pillow(154, 38), pillow(158, 38), pillow(158, 44),
                   pillow(165, 44), pillow(165, 38), pillow(166, 38), pillow(168, 36), pillow(168, 30),
                   pillow(172, 30), pillow(178, 36), pillow(181, 36), pillow(184, 33), pillow(192, 33),
                   pillow(194, 42), pillow(188, 49), pillow(160, 50)},
                  skin, 3)
            .depth(18);
    d.ellipse(pillow(175, 43), 46, 30, rose).detail().see_through(0.4).on(head);
    d.part();  // an ear, for nothing
    d.ellipse(pillow(186.4, 43.4), 34, 44, skin).depth(7);
    d.stroke(curve({pillow(187.6, 41.6), pillow(185.2, 42.2), pillow(185.6, 44.6), pillow(187, 45)}), {3},
             shaded(skin, 0.3))
        .detail();
    // asleep
    d.stroke(curve({pillow(177.2, 37.2), pillow(179.6, 38.8), pillow(182.6, 37)}), {4}, ink).detail();
    // The tips are spaced a little wider than the roots, so the lashes fan out: the first leans
    // 0.2 to the left, the third is straight and the last leans 0.1 to the right.
    for (int lash = 0; lash < 4; ++lash)
        d.line_to(pillow(178 + lash * 1.2, 38.1), pillow(177.8 + lash * 1.3, 39.6), 1.8, ink).detail();
    d.stroke(curve({pillow(176.4, 40.8), pillow(180, 42), pillow(184.6, 40.4)}), {2}, shaded(skin, 0.25))
        .detail();

    d.part();  // the mouth is a pit, with his tongue for a floor
    d.polygon({pillow(158, 38), pillow(158, 44), pillow(165, 44), pillow(165, 38)}, brick)
        .fade(shaded(brick, 0.6))
        .detail();
    d.ellipse(pillow(161.5, 39.4), 7, 16 + 3 * breath, rose).flat();
    d.blob({pillow(158, 45.6), pillow(158.2, 44.1), pillow(161.5, 43.9 + breath * 0.1), pillow(164.8, 44.1),
            pillow(165, 45.6)},
           rose)
        .flat();
    for (int tooth = 0; tooth < 2; ++tooth)
        pillow.box(d, 157.1, 38.2 + tooth * 1.8, 158, 39.8 + tooth * 1.8, linen, 3).flat();

    d.part();  // a beard like a doormat
    // The points are in outline order: up the slanting front, then a zigzag along the jaw, then
    // back to the corner at 146. Out of order, the polygon would cross itself.
    std::vector<Point> hair{pillow(145, 48), pillow(146.4, 46), pillow(154, 38.2), pillow(157.4, 38.4)};
    // Each lock adds a top and a foot. Tops alternate between rows 45.6 and 47.2, and the feet all
    // stand on 50.4, the row the outline then runs home along.
    for (int lock = 0; lock < 7; ++lock) {
        hair.push_back(pillow(157.6 + lock * 3.2, 45.6 + (lock % 2 ? 1.6 : 0)));
        hair.push_back(pillow(158.8 + lock * 3, 50.4));
    }
    hair.push_back(pillow(146, 50.4));
    d.polygon(hair, beard, 6).depth(9);
    for (int lock = 0; lock < 34; ++lock) {
        const double x = 148 + scatter(lock) * (lock % 2 ? 9 : 28), top = std::max(47.2, 193.4 - x);
        const double y = lock % 2 && x < 157 ? top + scatter(lock, 1) * (48 - top) : 47.4 + scatter(lock, 1);
        if (y < 194 - x + 0.6 && x < 155) continue;
        d.stroke(curve({pillow(x, y), pillow(x - 0.6, y + 1), pillow(x + 0.3, y + 2.1)}), {1, 3.4, 1},
                 lock % 3 ? shaded(beard, 0.25) : lit(beard, 0.25))
            .detail();
    }
    d.part();  // and what is left of his moustache
    // The breath pushes the second point alone, by up to 0.3 cells for a breath of 1, so the hair
    // flutters while its ends hold.
    d.stroke(curve({pillow(167.4, 38.8), pillow(165.6, 40.4 + breath * 0.3), pillow(166.6, 42.6),
                    pillow(169.4, 42)}),
             {7, 9, 7, 2}, beard)
        .depth(4);

    d.part();  // the nostril, and what comes and goes there
    d.ellipse(pillow(169, 33.4), 11, 17, shaded(skin, 0.55)).flat();
    const double size = 44 + 16 * breath;
    // The centre moves away as the bubble grows, so it stays stuck to his nose. The shift is about
    // 0.95 of the radius at every size: with a breath of 0 the radius is 44 and the shift 13.2
    // left and 39.6 up, with a breath of 1 it is 60, 18 and 54.
    const Point bubble = pillow(169, 31.6) + Point{-size * 0.3, -size * 0.9};
    d.circle(bubble, size, lit(sky, 0.35)).detail().see_through(0.6);
    d.circle(bubble, size * 0.84, ice).detail().see_through(0.5);
    d.circle(bubble + Point{-size * 0.4, -size * 0.4}, size * 0.16, cream).detail();
}

// The head half, from back to front: bedstead, mattress, pillow, face, cap, and the snore last,
// starting just above the tip of his nose.
void snorer_head(Drawing& d, const Moment& m) {
    head_of_the_bed(d);
    mattress(d, pillow, 156, 202);
    d.part();
    d.blob({pillow(176, 49.6), pillow(174, 44), pillow(186, 38.4), pillow(198, 39), pillow(202, 39.4),
            pillow(202, 49.6)},
           linen)
        .depth(14);
    face(d, m);
    nightcap(d, m);
    paint_snore(d, m, pillow(173, 29), 3, 22);
}

// For him she is still afloat.
void dream(Drawing& d, const Moment& m) {
    const double roll = m.wave() * 5;
    for (int puff = 0; puff < 3; ++puff)
        d.circle({590 + puff * 18.0, 200 + puff * 10.0}, 17 - puff * 4, linen).flat();
    d.part();
    d.blob({{30, 130},
            {20, 70},
            {90, 34},
            {150, 44},
            {210, 10},
            {310, 22},
            {370, 8},
            {470, 34},
            {540, 30},
            {600, 84},
            {570, 150},
            {500, 170},
            {430, 200},
            {330, 186},
            {240, 206},
            {150, 180},
            {70, 182}},
           linen)
        .depth(9);
    // Kept so that the ship can be drawn around its own middle and rocked as one piece. Without
    // putting it back, the waves would tilt along with the hull.
    const Placement before = d.place;
    d.place = d.place.at({300, 124}).turned(m.wave() * 2.5);
    d.part();
    // Funnels first, then the deckhouse over their feet, then the hull over the deckhouse's lower
    // edge.
    for (double x : {-46.0, 8.0, 62.0}) d.box(x, -74, x + 24, -40, quilt, 2).depth(3);
    d.box(-120, -48, 130, -18, cream, 5).depth(4);
    for (int pane = 0; pane < 10; ++pane) d.circle({-104 + pane * 24.0, -32}, 6, sky).detail();
    d.part();
    d.polygon({{-176, -20}, {186, -20}, {146, 38}, {-140, 38}}, teal, 6).depth(8);
    d.place = before;
    d.part();
    // Back in the picture's own coordinates. Row 162 is where the keel lies, 38 below the ship's
    // middle at 124, so the waves wash over it while they slide sideways.
    for (int wave = 0; wave < 9; ++wave)
        d.ellipse({108 + wave * 48.0 + roll, 162}, 30, 14, wave % 2 ? sky : lit(sky, 0.3)).flat();
}

// Below the bed, where kings are like everybody else
void slippers(Drawing& d, const Moment&) {
    // The second is the same slipper 244 units along; each is 222 wide, which leaves 22 between
    // them.
    for (int i = 0; i < 2; ++i) {
        const double x = 16 + i * 244.0;
        d.part();
        d.blob({{x, 118},
                {x + 4, 96},
                {x + 80, 92},
                {x + 110, 40},
                {x + 190, 44},
                {x + 222, 90},
                {x + 216, 120}},
               cap)
            .depth(12);
        d.ellipse({x + 104, 74}, 16, 32, shaded(cap, 0.5), 14).flat();
        d.part();
        d.circle({x + 172, 42}, 24, linen).depth(6);
    }
}

void chamber_pot(Drawing& d, const Moment&) {
    // The handle goes first so that the pot covers both its ends.
    d.stroke(curve({{124, 56}, {154, 60}, {150, 92}, {118, 98}}), {6}, linen);
    d.part();
    d.blob({{14, 44}, {130, 44}, {128, 90}, {104, 122}, {40, 122}, {18, 90}}, linen).depth(12);
    d.part();
    d.box(8, 34, 136, 50, linen, 8).depth(4);
    d.polygon({{58, 96}, {50, 68}, {63, 80}, {72, 62}, {81, 80}, {94, 68}, {86, 96}}, honey, 2).flat();
}

// These names are the keys by which the painters are found, so a changed name has to change
// wherever it is asked for. Helpers such as the face or the blanket are not listed, being parts of
// a picture.
const Table<Motif> pictures{
    {"spr_lagoon_snorerfeet", snorer_feet},
    {"spr_lagoon_snorerhead", snorer_head},
    {"spr_lagoon_dream", dream},
    {"spr_lagoon_slippers", slippers},
    {"spr_lagoon_pot", chamber_pot},
};

}  // namespace

}  // namespace art
