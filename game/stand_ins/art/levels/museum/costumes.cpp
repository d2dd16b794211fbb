/*
 * Draws the costumes and things of a museum as outlines with smaller details laid over them. The
 * table at the end ties a name to a drawing function and, but for one row, to a size; the
 * functions add shapes to a Drawing, and a few also read width, height or wave from the Moment.
 * Most write their points in room cells, which a local room() turns into picture units. Order
 * matters throughout: what is added later is meant to lie over what came before, so a body comes
 * before its inside, and an inside before what is in it. Whoever changes d.place puts it back.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Each stands where a costume waits for somebody who tries it on. One runs over them, and through them.
namespace art {

namespace {

// The inside of the moon man, the penguin and the letter box has this one colour. The vase, the
// bottle, the washer and the tomb have their own, so a change here doesn't reach them.
constexpr Color hollow = rgb(66, 52, 104), gilt_edge = rgb(226, 176, 76);

// The man in the moon has swallowed a rocket. It leaves him at the back of his neck.
void moon_man(Drawing& d, const Moment&) {
    // The pair is the cell at the picture's upper left corner, and the sizes in the table fit 16
    // picture units to a cell. The lowest points here are at 50, and (50 - 8) * 16 = 672 is the
    // height of the picture. Whoever moves the corner has to change the size with it.
    constexpr half::InRoom room{36, 8};
    constexpr Color dust = rgb(240, 228, 178);
    // The reference is used again after many more shapes have gone into the drawing, so a shape
    // has to stay where it is while others are added.
    const Shape& head =
        footing(d,
                {room(38, 40), room(38, 30), room(54, 14), room(62, 10), room(98, 10), room(106, 14),
                 room(119, 26.6), room(127, 28), room(127, 31), room(122, 32), room(122, 39), room(119, 40),
                 room(119, 45), room(122, 46), room(130, 50), room(48, 50), room(38, 45)},
                dust, 5)
            .depth(22);
    // Each crater is two ellipses, a dark one and a paler, smaller one. The second is moved by {2,
    // 3} after room() has done its work, so that shift is in picture units and not in cells, and
    // leaves a dark rim at the upper left.
    for (int i = 0; i < 26; ++i) {
        const Point middle = room(42 + scatter(i) * 70, 13 + scatter(i, 3) * 18);
        const double size = 7 + 20 * scatter(i, 7);
        d.ellipse(middle, size, size * 0.7, shaded(dust, 0.14)).detail().on(head);
        d.ellipse(middle + Point{2, 3}, size * 0.8, size * 0.5, shaded(dust, 0.07)).detail().on(head);
    }
    d.part();  // an ear, a cheek
    d.blob({room(74, 17), room(79, 16), room(81, 20), room(78, 25), room(75, 28), room(73, 24)},
           shaded(dust, 0.08))
        .depth(9);
    d.stroke(curve({room(75.4, 19), room(78.4, 19), room(77.6, 23), room(75.6, 25)}), {4, 4, 4},
             shaded(dust, 0.35))
        .detail();
    d.ellipse(room(112, 34), 44, 26, rose).detail().see_through(0.35);
    d.part();  // he didn't expect that
    d.ellipse(room(110.5, 24), 38, 46, cream);
    d.circle(room(112.2, 25.4), 17, ink).detail();
    d.circle(room(113, 24.6), 5, cream).detail();
    d.part();
    d.stroke(curve({room(104.6, 20), room(108, 17.4), room(112.4, 18.6)}), {8, 12, 7}, shaded(dust, 0.5));
    d.part();  // down his throat
    // The way in from the right, between 39 and 46 at x = 122, and the chamber where the brain
    // hangs are one outline. It is drawn after the face, which would hide it otherwise.
    footing(d,
            {room(122, 39), room(100, 39), room(100, 40), room(98, 40), room(98, 31), room(83, 31),
             room(58, 31), room(58, 39), room(55, 39), room(55, 31), room(38, 31), room(38, 40), room(50, 46),
             room(80, 46), room(80, 41), room(83, 41), room(83, 46), room(122, 46)},
            hollow, 2)
        .flat();
    // The start of a fold moves on by 1.3 cells and its end by only 1.2, so the folds get narrower
    // towards the back. The first is 2.6 cells wide, from 62 to 64.6, and the last 1.3, from 78.9
    // to 80.2.
    for (int i = 0; i < 14; ++i)  // what he thinks with
        d.stroke(curve({room(62 + i * 1.3, 33.6), room(63.4 + i * 1.3, 31.8), room(64.6 + i * 1.2, 33.4)}),
                 {9, 10, 9}, i % 2 ? shaded(rose, 0.3) : shaded(rose, 0.42));
    // The shaft goes on to 39.2, though the throat below it begins at 39. The overlap of 0.2 keeps
    // a seam of dust from showing between the two.
    d.polygon({room(100, 15), room(100, 39.2), room(107, 39.2), room(107, 15.5), room(103.5, 12)}, hollow)
        .flat();
    footing(d, {room(100, 25), room(102, 25), room(102, 27), room(100, 27)}, dust, 2).flat();
    d.part();  // tongue, uvula and a wisdom tooth
    footing(d, {room(84, 46), room(122, 46), room(130, 50), room(122, 50), room(117, 47.6), room(86, 47.6)},
            rose, 7)
        .depth(8);
    d.line_to(room(92, 46.8), room(119, 46.8), 2.5, shaded(rose, 0.25)).detail();
    footing(d, {room(54.6, 30), room(58.4, 30), room(58, 39), room(55, 39)}, rose, 12).depth(8);
    footing(d, {room(80, 47.4), room(80, 41), room(81.5, 41.6), room(83, 41), room(83, 47.4)}, cream, 5)
        .depth(8);
    d.part();  // and the rest of his teeth
    // A tooth is 2.3 wide and they stand 2.6 apart, which leaves gaps of 0.3. The fifth goes from
    // 119.4 to 121.7 and so just stays behind the lips at 122. One more would stand outside his
    // mouth.
    for (int i = 0; i < 5; ++i) {
        const double x = 109 + i * 2.6;
        footing(d, {room(x, 39), room(x + 2.3, 39), room(x + 2, 40.2), room(x + 0.3, 40.2)}, cream, 2).flat();
    }
    d.stroke({room(122.4, 38.6), room(119, 38.8), room(108, 38.8)}, {11, 7, 3}, rose);
}

// As wide as his stomach
void ice_shelf(Drawing& d, const Moment& m) {
    const Shape& pane = d.box(1, 1, m.width - 1, m.height - 6, art::ice, 5).depth(9);
    // The pane ends 6 above the bottom of the picture and the icicles begin 8 above it, so they
    // overlap by 2 and don't come loose. At a height of 32 the pane ends at 26, and an icicle goes
    // from 24 to 32.
    for (int i = 0; i < 9; ++i) {
        const double x = 18 + i * 50 + scatter(i) * 20;
        d.line_to({x, 22}, {x + 16, 4}, 2.5, cream).detail().on(pane);
        d.polygon({{x + 6, m.height - 8}, {x + 18, m.height - 8}, {x + 12, m.height}}, sky, 2).flat();
    }
}

// He has eaten nothing but ice and peppers.
void penguin(Drawing& d, const Moment&) {
    constexpr half::InRoom room{54, 9};
    constexpr Color coat = rgb(52, 58, 92), shirt = rgb(244, 242, 236), beak = rgb(250, 164, 52);
    d.part();  // his feet
    // The feet and the flipper come before the body, which covers where they are joined to it. The
    // flipper begins at x = 100, while the coat goes on to 104.
    for (const double x : {66.0, 84.0})
        footing(d,
                {room(x, 78), room(x + 22, 78), room(x + 24, 80.6), room(x + 13, 79.8), room(x + 8, 81),
                 room(x + 3, 79.8), room(x - 4, 80.8)},
                beak, 12)
            .depth(8);
    d.part();  // a flipper
    footing(d, {room(100, 43), room(112, 44), room(112, 47), room(104, 47), room(100, 52)}, shaded(coat, 0.2),
            6)
        .depth(8);
    d.part();
    const Shape& body =
        footing(d,
                {room(78, 16), room(80, 14), room(84, 12), room(90, 12), room(94, 14), room(98, 18),
                 room(98, 30), room(104, 36), room(104, 72), room(98, 78), room(68, 78), room(62, 70),
                 room(62, 58), room(68, 50), room(78, 50), room(78, 30)},
                coat, 6)
            .depth(20);
    // The shirt is wider than the coat at the lower left, 60 against 62, and 1 cell longer. It
    // counts on on(body) to keep it inside the coat.
    d.polygon({room(78, 33), room(93, 33), room(97, 44), room(96, 66), room(88, 79), room(66, 79),
               room(60, 66), room(62, 56), room(68, 49), room(78, 49)},
              shirt, 20)
        .detail()
        .on(body);
    d.part();  // so that's what a pepper tastes like
    d.ellipse(room(87.4, 17), 27, 30, cream);
    d.circle(room(85.6, 17.4), 11, ink).detail();
    d.ellipse(room(93, 22.4), 24, 15, rose).detail();
    d.part();
    footing(d, {room(64.6, 19.6), room(66, 19), room(78, 19), room(83, 18.4), room(82, 21), room(66, 21)},
            beak, 5)
        .depth(7);
    // The lower half of the beak. Its upper edge at 28 and the lower edge of the upper half at 21
    // are where the X-ray begins at x = 78, so the open beak leads straight into the throat. Beak
    // and throat have to be moved together.
    footing(d, {room(58, 28), room(80, 28), room(80, 30), room(58, 30)}, beak, 5).depth(8);
    d.part();  // an X-ray, from his throat to his stomach
    footing(d,
            {room(78, 21), room(94, 21), room(94, 72), room(104, 72), room(104, 78), room(80, 78),
             room(80, 28), room(78, 28)},
            hollow, 3)
        .flat();
    // The arcs are 4.6 apart and rise by 1.6 in the middle. The last has its ends at 33 + 8 * 4.6
    // = 69.8, which is still above 72, where the stomach turns off to the right.
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({room(81, 33.0 + i * 4.6), room(87, 31.4 + i * 4.6), room(93, 33.0 + i * 4.6)}),
                 {6, 5, 6}, lit(hollow, 0.16))
            .detail();
    // The throat is 14 cells wide, from 80 to 94, and a fish is 7 long. The lower one lies against
    // the left wall, from 80 to 87, and the upper one against the right, from 87 to 94, so half of
    // the throat stays open beside either.
    for (const Point ledge : {Point{80, 55}, Point{87, 38}}) {  // fish that he has swallowed whole
        const double x = ledge.x, y = ledge.y;
        d.part();
        footing(d, {room(x, y), room(x + 7, y), room(x + 7, y + 2), room(x, y + 2)}, teal, 6).depth(7);
        d.circle(room(x + 1.2, y + 0.8), 5, cream).detail();
        d.circle(room(x + 1.1, y + 0.8), 2.4, ink).detail();
        for (const double scale : {2.6, 3.8, 5.0})
            d.stroke(
                 curve({room(x + scale, y + 0.3), room(x + scale + 0.6, y + 1), room(x + scale, y + 1.7)}),
                 {1.6, 1.6, 1.6}, lit(teal, 0.4))
                .detail();
    }
}

// Somebody forgot to screw it shut. One comes in at its bottom.
void ketchup_bottle(Drawing& d, const Moment&) {
    constexpr half::InRoom room{112, 7};
    constexpr Color glass = rgb(252, 224, 196);
    const Shape& bottle = footing(d,
                                  {room(115, 17), room(131, 17), room(140, 8), room(178, 8), room(178, 38),
                                   room(137, 38), room(129, 34), room(118, 34), room(115, 33)},
                                  red, 7)
                              .depth(16);
    d.line_to(room(141, 9.4), room(176, 9.4), 5, lit(red, 0.45)).detail().on(bottle);
    d.line_to(room(118, 18), room(130, 18), 4, lit(red, 0.45)).detail().on(bottle);
    // The upper end of a groove is at 17, just on the edge of the neck, and its lower end is 0.8
    // further left, which gives the thread its slant.
    for (const double x : {119.6, 122.0, 124.4})  // the thread of its cap
        d.line_to(room(x, 17), room(x - 0.8, 20), 3, shaded(red, 0.3)).detail().on(bottle);
    d.part();
    const Shape& inside = footing(d,
                                  {room(115, 20), room(130, 20), room(138, 12), room(178, 12), room(178, 34),
                                   room(138, 34), room(130, 30), room(115, 30)},
                                  glass, 3)
                              .flat();
    d.ellipse(room(157, 22), 104, 84, shaded(glass, 0.1)).detail().on(inside);  // its label, from behind
    d.ellipse(room(157, 23), 66, 56, mix(glass, red, 0.35)).detail().on(inside);
    // Added to 180 the turns are 130, 160, 200 and 230 degrees, a fan that is even on both sides
    // with a wider gap of 40 in its middle. The stalks are 26 long in picture units, since that
    // part is added after room().
    for (const double turn : {-50.0, -20.0, 20.0, 50.0})
        d.line_to(room(157, 20), room(157, 20) + towards(180 + turn) * 26, 6, mix(glass, moss, 0.5))
            .detail()
            .on(inside);
    // The drops begin at 11, one cell above the ceiling of the inside at 12, and on(inside) is to
    // hide that end. So they hang from the glass without a gap, and the band drawn after them
    // covers where they join.
    for (int i = 0; i < 17; ++i) {  // and what didn't want to come out
        const double x = 139 + i * 2.3, long_as = 0.8 + 3.4 * scatter(i, 4);
        d.line_to(room(x, 11), room(x, 12 + long_as), 9 + 5 * scatter(i), red).detail().on(inside);
    }
    d.polygon({room(138, 11.6), room(178, 11.6), room(178, 12.8), room(138, 12.9)}, red).detail().on(inside);
}

// A column that falls into a puddle. It is drawn in picture units straight away, as its points go
// from 0 to 100 across and from 0 to 400 down, the size it has in the table.
void ketchup(Drawing& d, const Moment& m) {
    // Just the two points at 330 and the lower ends of the streaks move with the wave, by the same
    // amount. The mouth above and the puddle below stay where they are, so the picture still meets
    // what is over and under it.
    const double sway = 4 * m.wave();
    d.polygon({{2, 0}, {96, 0}, {90, 90}, {84 + sway, 330}, {100, 400}, {0, 400}, {16 + sway, 330}, {12, 90}},
              red, 12)
        .depth(12);
    // The streaks begin 22 lower and end 30 higher each time, so they get shorter to the right:
    // the first goes from 20 to 300, the fourth from 86 to 210.
    for (int i = 0; i < 4; ++i)
        d.line_to({28.0 + i * 14, 20.0 + i * 22}, {28.0 + i * 13 + sway, 300.0 - i * 30}, 3, lit(red, 0.3))
            .detail();
}

// Built from below: the lower half, the filling, the lid, the sesame on top, and lettuce last,
// since it has to hang over the edge of the lid.
void hot_dog(Drawing& d, const Moment&) {
    constexpr half::InRoom room{48, 24};
    constexpr Color crust = rgb(222, 150, 74), crumb = rgb(250, 222, 166);
    const Shape& lower =
        footing(d, {room(51, 42.6), room(99, 42.6), room(99, 45), room(94, 49), room(57, 49), room(51, 45)},
                crust, 14)
            .depth(18);
    d.polygon({room(51, 42), room(99, 42), room(99, 44), room(51, 44)}, crumb).detail().on(lower);
    d.part();
    // The filling closes the gap between the halves, which goes from 38 to 42.6. It is 0.4 longer
    // at either end, so nothing behind the bun shows through. The lid, drawn next, covers its
    // upper edge.
    d.polygon({room(55, 37.6), room(94, 37.6), room(94, 43), room(55, 43)}, mix(crumb, tan, 0.6)).flat();
    d.part();
    const Shape& lid =
        footing(d,
                {room(54, 38), room(54, 37), room(60, 31), room(66, 28), room(84, 28), room(90, 31),
                 room(94, 33), room(98, 33), room(98, 36), room(94, 36), room(94, 38)},
                crust, 8)
            .depth(20);
    d.polygon({room(52, 36.6), room(94, 36.6), room(94, 38), room(52, 38)}, crumb).detail().on(lid);
    for (int i = 0; i < 24; ++i)
        d.ellipse(room(60 + scatter(i) * 32, 32 + scatter(i, 6) * 4), 8, 4, lit(crust, 0.5),
                  scatter(i, 8) * 90)
            .detail()
            .on(lid);
    // The top of the lid is at 28. A seed goes from 25 to 29.4, so it stands out by 3 cells and is
    // sunk into the crust by 1.4.
    for (const double x : {69.5, 79.5}) {  // sesame, to climb over
        d.part();
        footing(d, {room(x - 1.5, 25), room(x + 1.5, 25), room(x + 1.5, 29.4), room(x - 1.5, 29.4)},
                lit(crust, 0.6), 16)
            .depth(8);
        d.ellipse(room(x - 0.3, 26.6), 9, 15, cream).detail();
    }
    d.part();  // lettuce
    for (int i = 0; i < 18; ++i)
        d.ellipse(room(55.6 + i * 2.2, 38), 19, 8 + 5 * scatter(i), i % 2 ? leaf : lit(leaf, 0.2)).depth(3);
}

// Whoever is a parcel fits through its slot.
void letter_box(Drawing& d, const Moment&) {
    constexpr half::InRoom room{50, 6};
    constexpr Color paint = rgb(206, 46, 52);
    d.part();
    footing(d, {room(54, 11), room(80, 11), room(80, 50), room(54, 50)}, paint, 3).depth(16);
    footing(d, {room(52, 44), room(84, 44), room(84, 50), room(52, 50)}, shaded(paint, 0.35), 4).depth(10);
    d.part();
    footing(d, {room(52, 12), room(52, 9), room(53, 8), room(83, 8), room(84, 9), room(84, 12)},
            lit(paint, 0.08), 6)
        .depth(12);
    for (int i = 0; i < 8; ++i)
        d.line_to(room(54.5 + i * 3.6, 10.8), room(56.2 + i * 3.6, 10.8), 5, shaded(paint, 0.25)).detail();
    d.part();  // what it is like inside
    // One outline from the slot to the way out. The slot is the notch between 18 and 22 that
    // reaches the right wall at 80, and below one leaves on the left, where the inside meets the
    // wall at x = 54 between 38 and 44.
    const Shape& inside = footing(d,
                                  {room(58, 14), room(76, 14), room(76, 18), room(80, 18), room(80, 22),
                                   room(76, 22), room(76, 44), room(54, 44), room(54, 38), room(58, 38)},
                                  hollow, 3)
                              .flat();
    // A letter is drawn around its own corner and then placed and turned. The new place is made
    // from the old one, so without going back to it each letter would be moved and turned by all
    // those before it, and so would the plates and the notice below.
    for (int i = 0; i < 22; ++i) {  // letters that fall with one
        const Point corner = room(59 + scatter(i) * 14, 15 + scatter(i, 5) * 26);
        const Placement before = d.place;
        d.place = d.place.at(corner).turned(scatter(i, 2) * 70 - 35);
        d.box(0, 0, 26, 17, lit(hollow, 0.34), 1).detail().on(inside);
        d.stroke({{0, 0}, {13, 10}, {26, 0}}, {1.4, 1.4, 1.4}, hollow).detail();
        d.place = before;
    }
    d.part();
    footing(d, {room(76, 22), room(83, 22), room(83, 23), room(76, 23)}, gilt_edge, 2).depth(3);
    footing(d, {room(76, 16.6), room(81, 16.6), room(81, 18), room(76, 18)}, gilt_edge, 2).depth(4);
    d.part();  // when it is emptied
    footing(d, {room(60, 25), room(74, 25), room(74, 34), room(60, 34)}, cream, 4).see_through(0.85);
    // The last line is shorter, as at the end of a paragraph. Comparing with == is exact here,
    // because y is one of the three numbers in the list and hasn't been reckoned with.
    for (const double y : {27.0, 29.0, 31.0})
        d.line_to(room(62, y), room(y == 31 ? 68 : 72, y), 3, slate).detail();
}

// As many as there is room for
void parcels(Drawing& d, const Moment& m) {
    constexpr Color papers[] = {tan, rose, honey, teal, orchid, rgb(196, 132, 84)};
    // They are stacked from the bottom, 96 high each. Adding 0.9 gives a rest its own flat parcel
    // once it is about a tenth of 96. At a height of 210 that makes 3, and the uppermost goes from
    // 0 to 18. At 200 it makes 2, and the 8 left over stay empty. The max keeps the uppermost from
    // beginning above the picture.
    for (int i = 0; i < int(m.height / 96 + 0.9); ++i) {
        const double bottom = m.height - i * 96, top = std::max(0.0, bottom - 96);
        // Times 5 modulo 6 is one step back through the six papers, so neighbours never have the
        // same. The height shifts where it begins: a stack of 192 has honey at the bottom and rose
        // on it.
        const Color paper = papers[(i * 5 + int(m.height) / 96) % 6];
        d.part();
        d.box(1, top + 1, m.width - 1, bottom - 1, paper, 4).depth(9);
        d.line_to({44.0 + i % 3 * 18, top + 3}, {44.0 + i % 3 * 18, bottom - 3}, 5, cream).detail();
        d.line_to({4, (top + bottom) / 2}, {m.width - 4, (top + bottom) / 2}, 5, cream).detail();
    }
}

// Four hundred years old, until today
void big_vase(Drawing& d, const Moment&) {
    constexpr half::InRoom room{30, 12};
    constexpr Color china = rgb(240, 244, 250), cobalt = rgb(46, 84, 170), inner = rgb(190, 206, 232);
    // Seven petals around a middle, of the same shape and colour. Their turn goes against their
    // angle, 90 - i * 360 / 7, so that each keeps the same stance towards the middle. Whatever the
    // flower is painted on has to be handed in, since it is used on the outside and on the inside.
    const auto flower = [&](Point middle, double size, Color color, const Shape& on) {
        for (int i = 0; i < 7; ++i)
            d.ellipse(middle + towards(i * 360 / 7.0) * size, size * 0.62, size * 0.4, color,
                      90 - i * 360 / 7.0)
                .detail()
                .on(on);
        d.circle(middle, size * 0.42, color).detail().on(on);
    };
    const Shape& vase = footing(d,
                                {room(53, 14), room(79, 14), room(79, 16), room(77, 18), room(77, 22),
                                 room(97, 32), room(97, 71), room(90, 77), room(40, 77), room(33, 71),
                                 room(33, 32), room(55, 22), room(55, 18), room(53, 16)},
                                china, 12)
                            .depth(18);
    for (int i = 0; i < 14; ++i) flower(room(36 + i * 4.4, 74), 13, cobalt, vase);
    d.line_to(room(30, 71.6), room(100, 71.6), 3, cobalt).detail().on(vase);
    // A column in either wall. The walls are 3 cells thick, from 33 to 36 and from 94 to 97, and
    // 34.6 and 95.4 are close to their middles.
    for (int i = 0; i < 10; ++i)
        for (const double x : {34.6, 95.4}) flower(room(x, 35 + i * 3.6), 8, cobalt, vase);
    d.part();
    const Shape& inside = footing(d,
                                  {room(58, 14), room(74, 14), room(74, 23), room(94, 33), room(94, 70),
                                   room(36, 70), room(36, 33), room(58, 23)},
                                  inner, 3)
                              .flat();
    // This reads as 40 + ((i * 37) % 52), so the flowers begin at 40, 77, 62 and 47 and stay
    // between 40 and 91. As 37 and 52 have no divisor in common, none of the 13 comes back to the
    // same column, and they look strewn although they go down evenly.
    for (int i = 0; i < 13; ++i)
        flower(room(40 + i * 37 % 52, 30 + i * 3.1), 26, mix(inner, cobalt, 0.16), inside);
    const auto piece = [&](double left, double top, double right, double bottom) {
        d.part();
        const Shape& slab =
            footing(d, {room(left, top), room(right, top), room(right, bottom), room(left, bottom)}, china, 3)
                .depth(7);
        d.line_to(room(left, top + 0.3), room(right, top + 0.3), 3, cobalt).detail().on(slab);
    };
    // The way down goes from side to side. This slab leaves 12 cells open on the right, from 82 to
    // 94, the second leaves 12 on the left, from 36 to 48, and the third leaves them on the right
    // again. The second and third have notches 2 deep, so they are written out instead of using
    // piece().
    piece(36, 34, 82, 38);
    d.part();
    const Shape& second = footing(d,
                                  {room(48, 46), room(62, 46), room(62, 48), room(67, 48), room(67, 46),
                                   room(94, 46), room(94, 50), room(48, 50)},
                                  china, 3)
                              .depth(7);
    d.line_to(room(48, 49.4), room(94, 49.4), 3, cobalt).detail().on(second);
    d.part();
    const Shape& third =
        footing(d,
                {room(36, 58), room(50, 58), room(50, 60), room(55, 60), room(55, 58), room(66, 58),
                 room(66, 60), room(71, 60), room(71, 58), room(82, 58), room(82, 62), room(36, 62)},
                china, 3)
            .depth(7);
    d.line_to(room(36, 61.4), room(82, 61.4), 3, cobalt).detail().on(third);
    // Upright pieces that leave a crack of 2 cells below them: 32 over the slab at 34, 44 over the
    // slab at 46, and twice 68 over the floor at 70. Whoever moves a slab or the floor has to move
    // these too.
    piece(72, 27, 75, 32), piece(78, 38, 81, 44), piece(72, 62, 75, 68), piece(52, 62, 55, 68);
    d.part();
    // The cracks go out from one point. Their middle is pushed 0.7 to the right, since they would
    // be straight without it.
    for (const Point to : {Point{30, 60}, {38, 61}, {41, 64}, {34, 62}})  // it had that before
        d.stroke({room(35, 66), room((35 + to.x) / 2 + 0.7, (66 + to.y) / 2), room(to.x, to.y)}, {2.4, 2, 1},
                 slate)
            .detail();
}

// Whoever wore it is still in there.
void visor(Drawing& d, const Moment&) {
    constexpr half::InRoom room{70, 14};
    const Shape& helmet = footing(d,
                                  {room(72, 36), room(78, 36), room(98, 16), room(136, 16), room(136, 62),
                                   room(84, 62), room(72, 46)},
                                  steel, 4)
                              .depth(26);
    d.polygon({room(98, 14), room(103, 14), room(92, 62), room(84, 62)}, lit(steel, 0.3)).detail().on(helmet);
    d.part();
    const Shape& slit =
        footing(d, {room(86, 31), room(112, 25), room(113, 31), room(87, 37)}, ink, 12).flat();
    // The second eye is 10 further right and 2.4 higher, which follows the slant of the slit. Both
    // pupils are moved the same way, so the two look in one direction, up and to the left.
    for (const Point eye : {Point{94, 31.6}, Point{104, 29.2}}) {
        d.ellipse(room(eye.x, eye.y), 40, 32, cream).detail().on(slit);
        d.circle(room(eye.x - 0.8, eye.y - 0.7), 13, ink).detail().on(slit);
    }
    d.part();
    for (int row = 0; row < 4; ++row)
        d.line_to(room(80 + row * 1.4, 43.0 + row * 4), room(98, 40.4 + row * 4), 8, night).detail();
    d.circle(room(118, 34), 38, gilt_edge).depth(10);
    d.circle(room(118, 34), 12, shaded(gilt_edge));
    for (int i = 0; i < 11; ++i) d.circle(room(108 + i * 2.6, 55), 7, gilt_edge);
}

// It wants to be shaken.
void gauntlet(Drawing& d, const Moment&) {
    constexpr half::InRoom room{20, 34};
    d.part();
    footing(d, {room(24, 58), room(46, 36), room(56, 36), room(56, 48), room(46, 62), room(24, 62)}, steel, 4)
        .depth(18);
    for (int i = 0; i < 4; ++i) {  // the fingers, as far as one sees them
        d.part();
        // The first finger is a case of its own and ends at 58. The others end at 62 - 0.6 * i *
        // i, which is 61.4, 59.6 and 56.6, so the hand is rounded. They are 3 thick and 3.1 apart,
        // which leaves a thin line between them.
        const double top = 36 + i * 3.1, reach = 62 - (i ? 0.6 * i * i : 4);
        footing(d, {room(45, top), room(reach, top), room(reach, top + 3), room(45, top + 3)},
                lit(steel, 0.12), 12)
            .depth(7);
        // A joint is left out when it would be within 2 cells of the fingertip. The second and
        // third finger have three joints, while the first and the last have two, because 57 is too
        // close to 58 and 56.6.
        for (const double x : {49.0, 53.0, 57.0})
            if (x < reach - 2)
                d.line_to(room(x, top + 0.3), room(x - 0.5, top + 2.7), 2.4, shaded(steel, 0.4)).detail();
    }
    for (int i = 0; i < 5; ++i) {
        const double x = 27.5 + i * 4;
        d.part();
        // The upper corners have x + y = 82, as has the upper edge of the arm from (24, 58) to
        // (46, 36). So the plates begin on that edge however far along they are, and both have to
        // be changed together.
        footing(d, {room(x, 82 - x), room(x + 1.6, 80.4 - x), room(x + 10, 88 - x), room(x + 7, 91 - x)},
                i % 2 ? gilt_edge : lit(steel, 0.3), 4)
            .depth(4);
    }
}

// For who comes without a sword
void keep(Drawing& d, const Moment&) {
    constexpr half::InRoom room{6, 14};
    constexpr Color stone = rgb(150, 140, 172);
    const auto tower = [&](double left, double top, double right, double bottom) {
        d.part();
        const Shape& wall = room.box(d, left, top, right, bottom, stone, 2).depth(8);
        // A line below each course and then its joints, 3 apart. As y goes up by 2, y % 4 is 0 in
        // every other course, and those begin 1.5 further right, half a stone. This needs an even
        // top: from an odd one y % 4 is never 0, and the joints would stand in one line.
        for (double y = top + 2; y < bottom; y += 2) {
            d.line_to(room(left, y), room(right, y), 1.4, shaded(stone, 0.25)).detail().on(wall);
            for (double x = left + (int(y) % 4 ? 1 : 2.5); x < right; x += 3)
                d.line_to(room(x, y), room(x, y + 2), 1.4, shaded(stone, 0.25)).detail().on(wall);
        }
    };
    // Two towers with 6 cells between them, and a ledge that goes out 2 cells from the left one.
    // The slits and the banner below are centred on them, at 11 and at 21.5.
    tower(8, 20, 14, 52), tower(20, 16, 23, 51), tower(14, 40, 16, 42);
    for (const double y : {25.0, 34.0, 45.0}) {
        d.part();
        room.box(d, 10.6, y, 11.4, y + 3, ink, 3).flat();
    }
    d.part();
    d.polygon({room(20.6, 20), room(22.4, 20), room(22.4, 30), room(21.5, 28.6), room(20.6, 30)}, red, 1)
        .depth(4);
}

// A sea to sail on, with white horses
const Shape& sea_water(Drawing& d, std::vector<Point> surface, const half::InRoom& room) {
    // The last two points of the surface have to be the corners of the bottom. The polygon needs
    // them to close, and they are cut off for the waves and the foam, which would otherwise run
    // down the side and along the ground. With fewer than two points size() - 2 would wrap around
    // to a huge number.
    constexpr Color deep = rgb(38, 92, 146), foam = rgb(226, 244, 246);
    const Shape& water = d.polygon(room(surface), deep, 5).depth(10);
    // Each wave is the surface again, 3.2 cells lower, thinner and closer to the deep colour: the
    // first is 6 thick, the fifth 2. It is copied from the whole outline, so surface itself may be
    // cut only after this loop.
    for (int line = 1; line < 6; ++line) {
        std::vector<Point> wave = surface;
        wave.resize(surface.size() - 2);
        for (Point& each : wave) each.y += line * 3.2;
        d.stroke(room(wave), std::vector<double>(wave.size(), 7 - line), mix(deep, sky, 0.5 - line * 0.07))
            .detail()
            .on(water);
    }
    surface.resize(surface.size() - 2);
    d.stroke(room(surface), std::vector<double>(surface.size(), 8), foam).detail().on(water);
    // The shape belongs to the drawing, and this is a reference into it, good as long as the
    // drawing keeps it.
    return water;
}

// The sea goes from 102 to 180 and down to 60, while the picture shows 104 to 178 and ends at 58.
// The surplus keeps the sides and the bottom of the water out of sight.
void swell(Drawing& d, const Moment&) {
    constexpr half::InRoom room{104, 16};
    sea_water(d,
              {{102, 37},
               {114, 37},
               {114, 28},
               {122, 28},
               {138, 36},
               {142, 36},
               {158, 20},
               {180, 20},
               {180, 60},
               {102, 60}},
              room);
    d.part();  // where it breaks
    // The roots are room cells, but the other two points are added in picture units. Later strands
    // begin further right and still fall further left and lower: the first ends 18 left and 18
    // below its root, the last 30 left and 36 below.
    for (int i = 0; i < 7; ++i) {
        const Point root = room(114.6 + i * 0.7, 28.6 + (i < 4 ? 0 : 0.2));
        d.stroke(curve({root, root + Point{-14 - i * 2.0, 6}, root + Point{-18 - i * 2.0, 18 + i * 3.0}}),
                 {9, 7, 3}, rgb(226, 244, 246));
    }
}

// The same water with a steep wall in it: at x = 53 the surface goes straight up from 46 to 34.
// Here too it passes the edges of the picture, from -2 to 106 where 0 to 105 is shown.
void backwash(Drawing& d, const Moment&) {
    constexpr half::InRoom room{0, 31};
    sea_water(d,
              {{-2, 46},
               {24, 46},
               {36, 34},
               {40, 34},
               {52, 46},
               {53, 46},
               {53, 34},
               {106, 36},
               {106, 60},
               {-2, 60}},
              room);
}

// Small enough to be drawn in picture units, 96 by 96. The lid reaches 2 over the box, to 36, and
// the bands and the lock are drawn last because they cross from one to the other.
void treasure_chest(Drawing& d, const Moment&) {
    d.box(2, 34, 94, 95, cocoa, 4).depth(8);
    d.part();
    d.polygon({{2, 36}, {2, 14}, {16, 2}, {80, 2}, {94, 14}, {94, 36}}, tan, 8).depth(6);
    for (const double x : {18.0, 78.0}) d.line_to({x, 4}, {x, 93}, 4, gilt_edge).detail();
    d.box(38, 28, 58, 50, gilt_edge, 3);
}

// The builders went up inside, and he who paid them slides down outside.
void tomb(Drawing& d, const Moment&) {
    constexpr half::InRoom room{58, 12};
    constexpr Color stone = rgb(240, 200, 118), lapis = rgb(58, 92, 176);
    const Shape& outside = footing(d,
                                   {room(61, 47), room(94, 14), room(113, 33), room(119, 33), room(119, 36),
                                    room(119, 42), room(126, 42), room(126, 60), room(61, 60)},
                                   stone, 2)
                               .depth(22);
    // The rows go right across the picture, although the stone is only 2 cells wide at y = 15, so
    // they count on on(outside) to cut them to its shape. Odd rows begin 2 cells later, half of
    // the 4 between joints.
    for (int row = 0; row < 23; ++row) {
        const double y = 15 + row * 2;
        d.line_to(room(56, y), room(128, y), 1.6, shaded(stone, 0.16)).detail().on(outside);
        for (double x = 60 + row % 2 * 2; x < 128; x += 4)
            d.line_to(room(x, y), room(x, y + 2), 1.6, shaded(stone, 0.16)).detail().on(outside);
    }
    footing(d, {room(90, 18), room(94, 14), room(98, 18)}, gilt_edge, 2).depth(5);
    d.part();
    // The gallery goes from the right wall at x = 119 up to the left slope. Its upper corners (88,
    // 20) and (91, 17) have x + y = 108, as has that slope, so it opens exactly there. It comes
    // after the gilded tip because it cuts into it.
    const Shape& gallery =
        footing(d, {room(88, 20), room(91, 17), room(110, 36), room(119, 36), room(119, 42), room(110, 42)},
                rgb(116, 76, 66), 2)
            .flat();
    // They go down by as much as they go right, like the floor of the gallery, so their feet stay
    // 1.2 cells above it. Bodies, heads and arms are measured from the feet in picture units.
    for (int i = 0; i < 6; ++i) {  // he explains himself, all the way up
        const Point feet = room(92.6 + i * 3.1, 23.4 + i * 3.1);
        d.line_to(feet, feet - Point{0, 16}, 3.4, gilt_edge).detail().on(gallery);
        d.circle(feet - Point{0, 23}, 5, gilt_edge).detail().on(gallery);
        d.stroke({feet - Point{12, 20}, feet - Point{10, 13}, feet - Point{-10, 13}, feet - Point{-12, 6}},
                 {2.2, 2.2, 2.2, 2.2}, gilt_edge)
            .detail()
            .on(gallery);
    }
    d.part();  // who watches over it
    d.ellipse(room(78, 45), 62, 30, cream);
    d.circle(room(78, 45), 24, lapis).flat();
    d.circle(room(78, 45), 11, ink).detail();
    d.stroke(curve({room(72.6, 43), room(78, 41), room(84, 43.4)}), {7, 9, 5}, lapis);
    d.stroke(curve({room(76, 48), room(75.4, 51), room(72, 53), room(71, 51.4)}), {6, 5, 4, 4}, lapis);
}

// Cotton, 60 degrees, in every drum another lid
void lid(Drawing& d, const Moment& m) {
    const Shape& plate = d.box(1, 1, m.width - 1, m.height - 1, steel, 8).depth(9);
    // Fourteen holes in the first row and thirteen in the second, which begins 11 further right,
    // half the distance of 22. So they sit in the gaps: the first row goes from 16 to 302, the
    // second from 27 to 291.
    for (int i = 0; i < 27; ++i)
        d.circle({16.0 + i % 14 * 22 + i / 14 * 11, 20.0 + i / 14 * 22}, 5, shaded(steel, 0.45))
            .detail()
            .on(plate);
}

// The housing first, then the water in it, then bubbles and socks, and the shelves last, since
// they have to lie over all that floats.
void washer(Drawing& d, const Moment&) {
    constexpr half::InRoom room{6, 15};
    constexpr Color enamel = rgb(236, 240, 244), water = rgb(150, 208, 226);
    const Shape& body = footing(d,
                                {room(8, 16), room(12, 16), room(12, 18), room(60, 18), room(60, 20),
                                 room(56, 22), room(56, 78), room(8, 78)},
                                enamel, 3)
                            .depth(16);
    for (int i = 0; i < 4; ++i) d.circle(room(52, 26.0 + i * 4), 13, i ? steel : red).flat().on(body);
    d.line_to(room(52, 42), room(52, 70), 6, steel).detail().on(body);
    d.part();
    // At the lower left the water goes on to x = 6, past the housing, which begins at 8, to the
    // edge of the picture. That is the opening in its wall, 7 cells high.
    const Shape& inside =
        footing(d, {room(12, 20), room(48, 20), room(48, 73), room(6, 73), room(6, 66), room(12, 66)}, water,
                3)
            .flat();
    for (int i = 0; i < 60; ++i)
        d.circle(room(12 + scatter(i) * 36, 20 + scatter(i, 3) * 53), 6 + 14 * scatter(i, 5), lit(water, 0.5))
            .detail()
            .on(inside);
    constexpr Color socks[] = {rose, honey, teal, orchid, leaf};
    // As with letters in the letter box, each sock is drawn around its own origin, and the old
    // place is put back before the next.
    for (int i = 0; i < 9; ++i) {  // what went round with it
        const Placement before = d.place;
        d.place = d.place.at(room(16 + scatter(i, 8) * 28, 24.0 + i * 5.2)).turned(scatter(i, 9) * 300);
        d.stroke({{0, 0}, {0, 34}, {20, 42}}, {9, 9, 8}, mix(water, socks[i % 5], 0.55)).detail().on(inside);
        d.place = before;
    }
    // A height and where the hole in the shelf there begins and ends. The holes are 10 wide and
    // wander from the left to the right and back, so one can't fall straight through. A piece goes
    // from 12 to the hole and one from the hole to 48. Where the hole begins at 12 the left piece
    // has no width, and the test below leaves it out.
    const double gaps[][3] = {{18, 12, 22}, {29, 22, 32}, {40, 33, 43}, {51, 22, 32}, {62, 12, 22}};
    for (const auto& [y, from, to] : gaps)
        for (const auto& [left, right] : {std::pair{12.0, from}, {to, 48.0}})
            if (right > left) {
                d.part();
                footing(d, {room(left, y), room(right, y), room(right, y + 2), room(left, y + 2)}, enamel, 3)
                    .depth(5);
            }
}

// She was as long as the great hall, which was built around her.
void grandmother(Drawing& d, const Moment&) {
    constexpr half::InRoom room{100, 16};
    constexpr Color bone = rgb(240, 230, 204);
    const auto leg = [&](double x) {
        d.part();
        d.stroke({room(x + 3, 48), room(x + 1.6, 54), room(x + 2, 59)}, {30, 24, 28}, shaded(bone, 0.08));
        for (const double toe : {0.0, 2.0, 4.0}) d.ellipse(room(x + toe, 60.2), 17, 12, bone).depth(4);
    };
    // The ribs come before the spine, so that it covers their upper ends. The middle one is the
    // longest with 7, and they lose 0.5 a step to either side, down to 4.5.
    for (int i = 0; i < 11; ++i) {  // ribs
        const double x = 150 + i * 3.1, reach = 7 - std::abs(i - 5) * 0.5;
        d.part();
        d.stroke(curve({room(x, 47), room(x + 1.6, 47 + reach * 0.6), room(x - 0.4, 47 + reach)}), {7, 6, 3},
                 shaded(bone, 0.42));
    }
    leg(184), leg(142);
    const auto spine = [&](std::vector<Point> top, double thick) {  // vertebrae below what one runs on
        d.part();
        std::vector<Point> outline = top;
        // Back along the same points, moved down by thick, to close the outline. The index is
        // tested before it is lowered, so it gets to 0 and stops there without wrapping around,
        // also for an empty list.
        for (std::size_t i = top.size(); i-- > 0;) outline.push_back(top[i] + Point{0, thick});
        const Shape& back = footing(d, room(outline), bone, 8).depth(9);
        // The joints are 2.6 apart and begin anew at each point of the line. From (117, 26) to
        // (118, 26) there is one, and over the 28.3 cells to (138, 46) there are eleven. Two equal
        // points give none, so there is no division by zero.
        for (std::size_t i = 1; i < top.size(); ++i)
            for (double at = 0; at < length(top[i] - top[i - 1]); at += 2.6) {
                const Point joint = blend(top[i - 1], top[i], at / length(top[i] - top[i - 1]));
                d.line_to(room(joint.x, joint.y + 0.5), room(joint.x + 0.4, joint.y + thick), 3,
                          shaded(bone, 0.3))
                    .detail()
                    .on(back);
            }
    };
    // The tail, the back and the neck. Between them 12 cells are left open twice, from 148 to 160
    // and from 170 to 182, with no spine over the ribs.
    spine({{182, 48}, {194, 48}, {222, 62}}, 2.8);
    spine({{160, 46}, {170, 46}}, 3);
    spine({{117, 26}, {118, 26}, {138, 46}, {148, 46}}, 3.6);
    d.part();  // a head that was too small for so much of her
    footing(d, {room(107, 31), room(119, 30), room(122, 32.6), room(111, 34), room(107, 33)}, bone, 9)
        .depth(6);
    d.part();
    footing(d, {room(106, 26), room(121, 26), room(124, 30), room(119, 31), room(106, 30)}, bone, 9)
        .depth(10);
    d.ellipse(room(116, 28), 17, 14, ink).detail();
    d.circle(room(115.6, 28), 5, honey).detail();
    d.ellipse(room(108, 27.6), 5, 4, ink).detail();
    for (int i = 0; i < 6; ++i)
        d.polygon({room(106.6 + i * 1.7, 30), room(107.9 + i * 1.7, 30), room(107.2 + i * 1.7, 31.4)}, cream)
            .flat();
}

// The sign that everybody follows, from close by
void running_man(Drawing& d, const Moment&) {
    constexpr half::InRoom room{20, 6};
    const Shape& sign =
        footing(d,
                {room(26, 36), room(42, 28), room(54, 16), room(62, 16), room(62, 10), room(70, 10),
                 room(70, 18), room(82, 18), room(82, 26), room(90, 26), room(90, 42), room(26, 42)},
                rgb(44, 142, 96), 3)
            .depth(18);
    // The points are room cells, but the thickness is in picture units. The list of widths is made
    // as long as the list of points, so a limb may have as many bends as it needs.
    const auto limb = [&](std::vector<Point> cells, double thick) {
        d.stroke(room(cells), std::vector<double>(cells.size(), thick), cream).detail().on(sign);
    };
    d.circle(room(66, 13.4), 48, cream).detail().on(sign);
    limb({{58, 18.6}, {52, 28}}, 42);
    limb({{57, 18.4}, {47, 24}, {44, 29.5}}, 17);
    limb({{60, 19.4}, {70, 21.4}, {81, 19.6}}, 17);
    limb({{52, 28}, {44, 33.4}, {31, 35.6}}, 21);
    limb({{53, 28.6}, {67, 29.6}, {69, 39}}, 21);
    limb({{69, 39}, {74, 39}}, 12);
    d.polygon({room(77, 30.6), room(82, 30.6), room(82, 28.4), room(88, 32.6), room(82, 36.8), room(82, 34.6),
               room(77, 34.6)},
              cream, 2)
        .detail()
        .on(sign);
}

// Two flights with a landing between them, and under them the portraits. The carpet and its hem
// follow the same points, so whoever moves the stairs has to move those points too.
void emperor_stairs(Drawing& d, const Moment&) {
    constexpr half::InRoom room{32, 12};
    constexpr Color marble = rgb(236, 226, 206), carpet = rgb(184, 50, 58);
    const Shape& stairs = footing(d,
                                  {room(34, 50), room(50, 34), room(64, 34), room(82, 16), room(126, 16),
                                   room(126, 64), room(34, 64)},
                                  marble, 2)
                              .depth(18);
    for (int i = 0; i < 34; ++i) {
        // The first 16 steps go from (35, 49) to (50, 34). Then x jumps by the 14 cells of the
        // landing, and the rest go from (65, 33) to (82, 16). The lines lead on to 126, so they
        // are treads in front and courses of stone further in.
        const double x = i < 16 ? 35 + i : 49 + i, y = i < 16 ? 49 - i : 49 - i;
        d.line_to(room(x, y), room(126, y), 1.3, shaded(marble, 0.14)).detail().on(stairs);
    }
    const std::vector<Point> way = {{32, 50}, {34.2, 50}, {50.2, 34}, {64.2, 34}, {82.2, 16}, {126, 16}};
    d.stroke(room(way), std::vector<double>(way.size(), 15), carpet).detail().on(stairs);
    std::vector<Point> hem = way;
    // The same way, moved a little to the right and down, so that the gilding lies along the lower
    // edge of the carpet.
    for (Point& each : hem) each = each + Point{0.5, 1.1};
    d.stroke(room(hem), std::vector<double>(hem.size(), 2.2), gilt_edge).detail().on(stairs);
    d.part();
    footing(d, {room(56, 31), room(58, 31), room(58, 35), room(56, 35)}, marble, 2).depth(5);
    // The one in the middle, at 92, wears another colour and a taller, dark headdress, up to 35.4
    // instead of 37.6. The comparison is exact, as x comes straight from the list.
    for (const double x : {72.0, 92.0, 112.0}) {  // who came down here
        d.part();
        d.ellipse(room(x, 44), 82, 104, gilt_edge).depth(9);
        const Shape& ground = d.ellipse(room(x, 44), 68, 90, night).flat();
        d.ellipse(room(x, 50.6), 50, 52, x == 92 ? sea : carpet).detail().on(ground);
        d.ellipse(room(x, 43), 30, 38, skin).detail().on(ground);
        d.polygon({room(x - 2.6, 40), room(x, x == 92 ? 35.4 : 37.6), room(x + 2.6, 40)},
                  x == 92 ? ink : gilt_edge, 6)
            .detail()
            .on(ground);
        for (const double eye : {-0.8, 0.8}) d.circle(room(x + eye, 42.6), 3.4, ink).detail();
    }
}

// Her own. Nobody has asked whose it was.
void big_bone(Drawing& d, const Moment&) {
    constexpr half::InRoom room{22, 26};
    // The same colour as in grandmother(), where it is written out again, so both have to be
    // changed for them to stay alike.
    constexpr Color bone = rgb(240, 230, 204);
    const Shape& all =
        footing(d,
                {room(24, 38), room(32, 30), room(36, 30), room(40, 34), room(62, 34), room(66, 30),
                 room(70, 30), room(78, 38), room(70, 41), room(64, 39), room(38, 39), room(32, 41)},
                bone, 6)
            .depth(12);
    for (int i = 0; i < 5; ++i)  // she has been at it
        d.line_to(room(43 + i * 4, 35.2), room(44.4 + i * 4, 37.4), 3, shaded(bone, 0.3)).detail().on(all);
    // This stroke and the next are mirrored around x = 51, the middle of the bone: 30, 33 and 36
    // become 72, 69 and 66.
    d.stroke(curve({room(30, 36), room(33, 33.6), room(36, 35)}), {4, 5, 4}, shaded(bone, 0.2))
        .detail()
        .on(all);
    d.stroke(curve({room(66, 35), room(69, 33.6), room(72, 36)}), {4, 5, 4}, shaded(bone, 0.2))
        .detail()
        .on(all);
}

// A size here belongs to the room in its function: the keep is 18 by 39 cells, 288 by 624. The
// parcels have no size, and parcels() reckons with whatever width and height the moment brings, so
// one drawing serves stacks of different heights.
const Table<Motif> pictures{
    {"museum_keep", keep, 288, 624},
    {"museum_bigbone", big_bone, 928, 256},
    {"museum_runningman", running_man, 1168, 592},
    {"museum_emperorstairs", emperor_stairs, 1488, 832},
    {"museum_grandmother", grandmother, 2016, 768},
    {"museum_lid", lid, 320, 64},
    {"museum_washer", washer, 880, 1024},
    {"spr_museum_tomb", tomb, 1120, 768},
    {"museum_chest", treasure_chest, 96, 96},
    {"museum_swell", swell, 1184, 672},
    {"museum_backwash", backwash, 1680, 432},
    {"museum_visor", visor, 1056, 768},
    {"museum_gauntlet", gauntlet, 688, 464},
    {"museum_vase", big_vase, 1120, 1056},
    {"museum_letterbox", letter_box, 560, 704},
    {"museum_parcels", parcels},
    {"museum_bottle", ketchup_bottle, 1056, 512},
    {"museum_ketchup", ketchup, 100, 400},
    {"museum_bun", hot_dog, 832, 416},
    {"museum_penguin", penguin, 960, 1168},
    {"museum_iceshelf", ice_shelf, 448, 32},
    {"museum_moonman", moon_man, 1536, 672},
};

}  // namespace

}  // namespace art
