/*
 * Paints a toy giant in pieces: legs, torso and head lie in a row, and the arm, the eye, a spring
 * and a wheel are pictures of their own. The three large pieces count in cells and meet at edges
 * of equal height. They look the same at every moment, which lets the billboard call their
 * painters again to show them in small. Some painters move the drawing's placement for a detail,
 * and have to put it back before going on with the rest.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The largest toy of the factory. It lies on the bench, isn't put together yet, and is run over from its
// soles to its curls.
namespace art {

namespace {

constexpr Color tin = rgb(188, 198, 194), denim = mix(sea, slate, 0.35);

// Where tin ends: a rim with rivets, and the dark inside behind it
void rim(Drawing& d, double x, double top, double bottom) {
    d.part();
    // The rim is 0.8 of a cell wide, so callers pass the picture's edge less 0.8: 26.2 for the
    // legs, which are 27 cells wide.
    d.box(x * cell, top * cell + 6, (x + 0.8) * cell, bottom * cell, tin, 4).depth(8);
    // From 5 to 10 this gives four rivets, at 5.7, 6.9, 8.1 and 9.3; the first always sits 0.7
    // below the top.
    for (double y = top + 0.7; y < bottom; y += 1.2) d.circle(at(x + 0.4, y), 4, slate).detail();
}

void legs(Drawing& d, const Moment&) {
    // The right edge runs from row 5 to 10, just as the left edge of the torso does, so the two
    // meet level. Changing one means changing the other, and the rims with them.
    const Shape& trousers = footing(d,
                                    {at(9, 7), at(10, 6), at(11, 6), at(17, 3), at(20, 3), at(24, 5),
                                     at(27, 5), at(27, 10), at(9, 10)},
                                    denim, 2)
                                .depth(20);
    d.stroke(curve({at(10, 8.6), at(17, 5.6), at(26.5, 8)}), {2.5}, shaded(denim, 0.35))
        .detail()
        .on(trousers);
    d.part();  // the patch on his knee, sewn by hand
    const Placement whole = d.place;
    // From here on zero is the middle of the patch, tilted by 6 degrees. The old placement has to
    // come back afterwards, or the rim and the shoe would be tilted as well.
    d.place = whole.at(at(18.2, 5.3)).turned(-6);
    d.box(-52, -44, 52, 44, lit(denim, 0.25), 5).flat();
    for (int i = 0; i < 5; ++i)
        for (const double side : {-1.0, 1.0}) {
            // Each stitch crosses the hem: the patch ends at 44 above and below, and the thread
            // runs from 34 to 54. At the sides it is 52, and 42 to 62.
            d.line_to({-42.0 + i * 21, side * 34}, {-42.0 + i * 21, side * 54}, 2, cream).detail();
            d.line_to({side * 42, -36.0 + i * 18}, {side * 62, -36.0 + i * 18}, 2, cream).detail();
        }
    d.place = whole;
    rim(d, 26.2, 5, 10);
    d.part();
    const Shape& shoe =
        footing(d, {at(0, 10), at(2, 8), at(2, 2), at(6, 2), at(10, 6), at(10.4, 10)}, orange, 3).depth(22);
    d.polygon({at(0, 10), at(2, 8), at(2, 2), at(2.9, 2), at(2.9, 8.4), at(1.6, 10)}, bark).detail().on(shoe);
    for (int i = 0; i < 7; ++i)
        d.line_to(at(2.1, 2.7 + i * 0.85), at(2.6, 2.7 + i * 0.85), 5, cocoa).detail().on(shoe);
    d.circle(at(4.4, 3.6), 34, lit(orange, 0.35)).detail().on(shoe);
    d.part();
    // The laces go down in steps of 1.1 both ways, along the slope of the shoe from (6, 2) to (10,
    // 6).
    for (int i = 0; i < 3; ++i)
        d.line_to(at(6.5 + i * 1.1, 3.3 + i * 1.1), at(5.6 + i * 1.1, 5.2 + i * 1.1), 7, cream)
            .flat()
            .on(shoe);
    d.part();
    // The sock is drawn after trousers and shoe, because it hides the place where they meet.
    footing(d, {at(9.2, 5.3), at(10, 6), at(11, 5.5), at(11.4, 10), at(9.8, 10)}, cream, 4).depth(8);
    d.line_to(at(10.1, 6.9), at(10.7, 10), 5, red).detail();
}

void torso(Drawing& d, const Moment&) {
    // On the right it is seven cells high, from 3 to 10, like the left edge of the head, from 7 to
    // 14. With both pictures on the same floor the neck fits.
    const Shape& jumper =
        d.polygon({at(0, 5), at(3, 2), at(8, 2), at(10, 3), at(28, 3), at(28, 10), at(0, 10)}, teal, 2)
            .depth(22);
    d.polygon({at(4, 0), at(7.4, 0), at(8.2, 10), at(4.8, 10)}, honey).detail().on(jumper);
    // The ribs begin at column 10, where the shoulder has levelled out at row 3; further left a
    // start at 3.4 wouldn't follow the edge.
    for (double x = 10; x < 27; x += 1.6)
        d.line_to(at(x, 3.4), at(x + 0.2, 10), 1.6, shaded(teal, 0.14)).detail().on(jumper);
    rim(d, 0, 5, 10);
    rim(d, 27.2, 3, 10);
    d.part();  // the label of whoever has looked at him
    const Placement whole = d.place;
    d.place = whole.at(at(21.6, 4.7)).turned(7);
    d.box(-56, -26, 56, 26, cream, 3).flat();
    d.line_to({-40, -8}, {6, -8}, 3, slate).detail();
    d.line_to({-40, 8}, {-6, 8}, 3, slate).detail();
    d.stroke({{18, 0}, {28, 12}, {46, -14}}, {4.5}, red).detail();
    d.place = whole;
    d.part();  // his arm
    d.stroke(curve({at(25, 7.4), at(19, 8.5), at(13.4, 7.6)}), {48, 44, 40}, lit(teal, 0.1)).depth(16);
    d.part();
    // The fingers start at 11.4, inside the hand that is drawn over them, so their roots don't
    // show. The i % 3 makes their tips uneven: 9.4, 9.7, 10 and 9.4 again.
    for (int i = 0; i < 4; ++i)
        d.line_to(at(11.4, 6.8 + i * 0.62), at(9.4 + 0.3 * (i % 3), 6.5 + i * 0.78), 13, skin).flat();
    d.ellipse(at(12, 7.7), 44, 42, skin).depth(12);
    d.part();
    // The cuff goes last and covers the seam between hand and sleeve.
    d.line_to(at(13.2, 6.6), at(13.4, 8.8), 12, honey).depth(5);
}

void head(Drawing& d, const Moment&) {
    // He lies on his back, so the profile is the upper edge. Nose, hair and lamp repeat some of
    // these points further down; whoever moves one here has to move it there too, or skin shows
    // beside them.
    const std::vector<Point> outline{at(0, 7),  at(2, 5),  at(4, 5),   at(8, 1),  at(11, 1),
                                     at(11, 5), at(16, 5), at(18, 3),  at(21, 3), at(24, 6),
                                     at(25, 6), at(26, 5), at(28, 5),  at(32, 9), at(33, 9),
                                     at(34, 8), at(36, 8), at(42, 14), at(0, 14)};
    const Shape& all = footing(d, outline, skin, 3).depth(22);
    d.circle(at(7.6, 9.6), 62, mix(skin, rose, 0.45)).detail().on(all);
    d.stroke(curve({at(3, 5), at(3.5, 7.4), at(5, 9.4), at(6.8, 11.4)}), {6, 7, 7, 4}, brick)
        .detail()
        .on(all);
    d.part();  // his nose
    const Shape& nose = footing(d, {at(4.2, 5.2), at(8, 1), at(11, 1), at(11, 5.4), at(9.6, 7), at(6, 6.8)},
                                mix(skin, rose, 0.2), 12)
                            .depth(20);
    d.ellipse(at(6.3, 5.3), 20, 13, shaded(skin, 0.5), -40).detail().on(nose);
    d.stroke(curve({at(8.1, 2.2), at(8.8, 1.7), at(9.9, 1.8)}), {7}, lit(skin, 0.7)).detail().on(nose);
    d.part();  // hair
    // From (24, 6) to (42, 14) these are the points of the head's outline, one by one.
    const Shape& hair = footing(d,
                                {at(20, 5), at(24, 6), at(25, 6), at(26, 5), at(28, 5), at(32, 9), at(33, 9),
                                 at(34, 8), at(36, 8), at(42, 14), at(18, 14), at(19, 10)},
                                shaded(red, 0.1), 2)
                            .depth(10);
    for (int i = 0; i < 40; ++i) {
        // Four rows of ten, with every other row shifted by one cell: i = 13 lands at (27.7, 8.1).
        // The grid is a plain rectangle while the hair slopes away, so some curls fall outside,
        // such as i = 9 at (39.3, 6), and need on(hair) to hold them to its shape.
        const Point middle = at(20.4 + (i % 10) * 2.1 + (i / 10 % 2), 6 + (i / 10) * 2.1);
        d.circle(middle, 35, shaded(red, 0.24)).detail().on(hair);
        // A little smaller than the dark disc and moved up and left, so that a shadow remains at
        // the lower right. One curl in three is lighter.
        d.circle(middle + Point{-3, -4}, 30, i % 3 ? red : lit(red, 0.12)).detail().on(hair);
        d.stroke(curve({middle + Point{-15, 2}, middle + Point{-8, -15}, middle + Point{10, -14}}), {3},
                 lit(red, 0.35))
            .detail()
            .on(hair);
    }
    d.part();  // his ear
    d.ellipse(at(18.6, 11), 44, 52, skin).depth(12);
    d.stroke(curve({at(18.2, 11.9), at(17.8, 10.8), at(18.6, 10), at(19.3, 10.8)}), {6}, shaded(skin, 0.3))
        .detail();
    d.part();  // the strap of his lamp, and the lamp
    d.polygon({at(16, 5), at(19.4, 5), at(20.6, 9.4), at(17.2, 9.4)}, grape, 3).depth(8).on(all);
    d.part();
    // Drawn after the strap, whose upper end it covers. Its top follows the head's outline from
    // (16, 5) to (24, 6).
    footing(d, {at(16, 5), at(18, 3), at(21, 3), at(24, 6), at(23, 6.8), at(17, 6.8)}, slate, 3).depth(12);
    footing(d, {at(17.5, 4.2), at(18.4, 3.3), at(20.7, 3.3), at(21.6, 4.2)}, lemon, 3).flat();
}

// His other arm hasn't found its way to him yet, but knows where everybody else has to go.
void arm(Drawing& d, const Moment&) {
    constexpr half::InRoom in{158, 26};
    // These come before the hand, which then covers their roots.
    for (int i = 0; i < 3; ++i) {  // the fingers that don't point
        d.part();
        d.stroke(curve({in(189.4 + i * 1.7, 42.8), in(193 + i * 1.4, 44), in(190.2 + i * 1.7, 45)}),
                 {15, 14, 13}, skin)
            .depth(7);
    }
    d.part();
    footing(d, in({{186, 41}, {190, 43}, {200, 43}, {201, 43.8}, {200, 45}, {192, 45}, {188, 45}, {184, 43}}),
            skin, 6)
        .depth(9);
    d.polygon(in({{198.4, 43}, {200.2, 43}, {200.7, 43.8}, {198.6, 43.9}}), rose, 3).detail();
    d.part();
    const Shape& sleeve =
        footing(d, in({{161, 29}, {164, 30}, {186, 41}, {183.6, 44}, {162, 33.2}, {160, 31}}), teal, 3)
            .depth(12);
    // The folds go down one row for every two columns, as the sleeve's upper edge does: at column
    // 165 that edge is at 30.5 and the fold begins at 30.7, at 181 it is 38.5 and 38.7.
    for (int i = 0; i < 9; ++i)
        d.line_to(in(165 + i * 2, 30.7 + i), in(163.8 + i * 2, 33.4 + i), 1.6, shaded(teal, 0.2))
            .detail()
            .on(sleeve);
    d.part();
    // Lies across the end of the sleeve and the wrist, and so has to follow both.
    footing(d, in({{184, 40}, {187.6, 41.8}, {185.2, 45}, {181.6, 43}}), honey, 3).depth(5);
    d.part();  // a button of his sleeve
    in.box(d, 174, 33, 176, 36, red, 5).depth(6);
    for (const double x : {174.7, 175.3}) d.circle(in(x, 34), 3, ink).detail();
    d.part();
    d.line_to(in(159, 31.4), in(161, 30.8), 12, smoke).depth(4);
}

// It looks who runs there.
void eye(Drawing& d, const Moment& m) {
    d.outline = 2;
    const Shape& white = d.ellipse({64, 64}, 56, 50, cream).flat();
    const double turn = m.beat * 2 * pi;
    // The pupil swings from x = 88 to 40 and back in one beat, and ends where it began. Its height
    // stays at 46, above the middle at 64, so he looks upwards all the time.
    d.circle({64 + 24 * std::cos(turn), 46}, 20, ink).detail().on(white);
    d.circle({58 + 24 * std::cos(turn), 40}, 6, cream).detail().on(white);
}

// What will hold him together
void spring(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    d.line = mix(ink, slate, 0.6);
    std::vector<Point> coils;
    // Odd points go up by 42 and even ones down, which makes the zigzag. The sine lets the spring
    // sag by 14 in the middle and by nothing at its ends, so these stay at the same height.
    for (int i = 0; i <= 22; ++i)
        coils.push_back(
            {m.width * i / 22, m.height / 2 + (i % 2 ? -1 : 1) * 42 + 14 * std::sin(pi * i / 22)});
    d.stroke(coils, {6}, mix(steel, tin, 0.5)).flat();
}

// Turns below whoever runs inside of him. After its frames each tooth stands where the next one stood.
void wheel(Drawing& d, const Moment& m) {
    constexpr int teeth = 16, spokes = 8;
    constexpr double size = 8.2 * cell;
    const Color brass = cream;
    d.outline = 2.4;
    const Placement middle = d.place.at({m.width / 2, m.height / 2});
    // A beat turns it by 360 / 8 = 45 degrees: one spoke further and two teeth further, so the
    // last picture runs into the first. That works as long as the number of teeth is a multiple of
    // the number of spokes.
    d.place = middle.turned(m.beat * 360 / spokes);
    // The teeth begin 20 inside the edge, under the disc drawn next, and stick out by 5.
    for (int i = 0; i < teeth; ++i)
        d.line_to(towards(i * 360.0 / teeth) * (size - 20), towards(i * 360.0 / teeth) * (size + 5), 19,
                  brass)
            .flat();
    d.circle({}, size, brass).depth(16);
    d.circle({}, size * 0.8, shaded(brass, 0.62)).detail();
    for (int i = 0; i < spokes; ++i)
        d.line_to({}, towards(i * 360.0 / spokes + 11) * size * 0.82, 17, shaded(brass, 0.12)).detail();
    d.part();
    d.circle({}, size * 0.27, brass).depth(10);
    d.circle({}, size * 0.1, shaded(brass, 0.5)).detail();
}

// At the gate, for whoever comes in: what waits in the next hall
void billboard(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // The posts come before the board, which hides their upper ends.
    for (const double x : {90.0, m.width - 90}) d.line_to({x, 200}, {x, m.height}, 9, slate);
    d.part();
    d.box(4, 4, m.width - 4, 236, mix(orange, slate, 0.25), 6).depth(8);
    d.box(18, 18, m.width - 18, 222, mix(cream, tin, 0.3), 3).detail();
    d.part();
    paint_centred(d, "OUR LARGEST YET!", {m.width / 2, 52}, 32, mix(red, slate, 0.2));
    const Placement whole = d.place;
    d.outline = 1;
    const auto piece = [&](double x, double y, void (*paint)(Drawing&, const Moment&)) {
        d.part();
        // Here y is the height of the piece in cells, so that its lower edge lands on 206 whatever
        // its size: the legs start at 206 - 49.6 = 156.4, the head at about 136.6. Starting from
        // whole each time keeps the shifts and scales from adding up.
        d.place = whole.at({x, 206 - y * cell * 0.155}).scaled(0.155);
        // The painter gets the moment of the billboard, with a width of 600. That does no harm to
        // legs, torso and head, which don't look at it; a painter that measures from m would come
        // out wrong here.
        paint(d, m);
    };
    piece(40, 10, legs), piece(186, 10, torso), piece(336, 14, head);
    d.place = whole;
    // The head is painted without its eye, since that is a moving picture of its own, so the board
    // adds a still one. By now the placement is the board's again, and these are its plain units.
    d.ellipse({406, 170}, 9, 8, cream).flat();
    d.circle({408, 167}, 3, ink).detail();
}

// The sizes follow from the cells, 32 units each: the head is 42 by 14, hence 1344 by 448. Wheel,
// spring and billboard measure from the size they are given.
const Table<Motif> pictures{
    {"worksbillboard", billboard, 600, 290},
    {"gianttoywheel", wheel, 576, 576},
    {"gianttoylegs", legs, 864, 320},
    {"gianttoytorso", torso, 896, 320},
    {"gianttoyhead", head, 1344, 448},
    {"gianttoyeye", eye, 128, 128},
    {"giantarm", arm},
    {"gianttoyspring", spring, 480, 160},
};

}  // namespace

}  // namespace art
