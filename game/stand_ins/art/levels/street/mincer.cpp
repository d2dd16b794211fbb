/*
 * Draws a huge meat grinder, opened to show its inside, with the sausages it has made, and a
 * hanging sign with a number. The grinder depends on its painting order: table, foot and body come
 * first, then the dark passage over the body, then the screw and the blades inside it, and towards
 * the end the links that leave its mouth. Small helpers for a blade, a sausage, a link and the pig
 * each open a part of their own. Neither picture reads its moment, so both stand still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// blade() and the grinder share this origin, so their numbers can be compared directly.
constexpr half::InRoom in{24, 8};

// Where one runs behind its walls
constexpr Color gullet = rgb(92, 40, 58);

void blade(Drawing& d, double from_x, double from_y, double to_x, double to_y) {
    d.part();
    const Shape& steel_disc = in.box(d, from_x, from_y, to_x, to_y, smoke, 4).depth(6);
    // The shine keeps 0.6 away from the left edge and from both ends, so a blade has to be more
    // than 1.2 high.
    d.line_to(in(from_x + 0.6, from_y + 0.6), in(from_x + 0.6, to_y - 0.6), 4, cream).detail().on(steel_disc);
}

// Depth and shine grow with size. For 26 the depth is 5.72, and the shine is 1.82 thick and lies
// 14.3 above the axis.
void sausage(Drawing& d, Point from, Point to, double size, Color color) {
    d.part();
    const Shape& skin = d.line_to(from, to, size, color).depth(size * 0.22);
    const Point up{0, -size * 0.55};
    d.line_to(blend(from, to, 0.15) + up, blend(from, to, 0.7) + up, size * 0.07, lit(color, 0.5))
        .detail()
        .on(skin);
}

// Its upper side first, from left to right
void link(Drawing& d, const std::vector<Point>& outline) {
    d.part();
    const Shape& skin = d.polygon(outline, rose, 24).depth(18);
    const Point under{0, 12};
    // Takes the edge from the second point to the third as the one that shines, so an outline
    // needs at least three points. Starting it at another corner would move the shine to another
    // side.
    d.line_to(blend(outline[1], outline[2], 0.1) + under, blend(outline[1], outline[2], 0.8) + under, 4,
              lit(rose, 0.5))
        .detail()
        .on(skin);
}

void pig(Drawing& d, Point at) {
    d.part();
    // The ears come before the head, which then covers their inner corners.
    for (const double side : {-1.0, 1.0})
        d.polygon({at + Point{side * 10, -24}, at + Point{side * 30, -34}, at + Point{side * 26, -10}}, rose,
                  4);
    d.circle(at, 29, rose).depth(7);
    d.ellipse(at + Point{0, 7}, 13, 10, lit(rose, 0.35)).depth(3);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(at + Point{side * 4.5, 7}, 2, 3.5, brick).detail();
        d.circle(at + Point{side * 12, -8}, 3, ink).detail();
    }
}

// As large as the butcher's: in at its bowl, past its blades, and out over what it has made
void mincer(Drawing& d, const Moment&) {
    constexpr Color enamel = rgb(226, 240, 232), block = rgb(196, 132, 84);

    const Shape& table = in.box(d, 26, 35, 106, 44.2, block, 3).depth(14);
    for (int i = 0; i < 11; ++i)
        d.line_to(in(30 + i * 7, 35.6), in(30 + i * 7, 44), 3, shaded(block, 0.2)).detail().on(table);
    d.part();  // its foot
    footing(d, {in(58, 32), in(90, 32), in(86, 38), in(92, 44), in(56, 44), in(62, 38)}, shaded(enamel, 0.18),
            10)
        .depth(14);

    d.part();  // bowl, body and mouth
    const Shape& body =
        footing(d,
                {in(25.4, 17), in(28, 17), in(30, 30), in(52, 30), in(52, 15), in(54, 14.6), in(92.1, 15),
                 in(94, 19.4), in(98.4, 20), in(98.4, 36), in(32, 36), in(26, 31)},
                enamel, 7)
            .depth(18);
    in.box(d, 56, 19.6, 91, 21.2, red, 0).detail().on(body);
    d.part();
    // The passage is not cut out of the body but painted over it: a bowl from y 18 to 24 as far as
    // x 54, then a tunnel from 24 to 31 as far as the mouth at 98.4. Whatever is to be seen inside
    // has to follow.
    footing(d, {in(26, 18), in(54, 18), in(54, 24), in(98.4, 24), in(98.4, 31), in(26, 31)}, gullet, 2)
        .flat();
    footing(d, {in(92, 20), in(98.4, 20), in(98.4, 24), in(92, 24)}, steel, 2).depth(6);
    for (int i = 0; i < 5; ++i) {  // the screw, behind who runs
        const double x = 58 + i * 7;
        d.stroke(curve({in(x, 24.6), in(x + 3.4, 27.4), in(x + 2, 30.6)}), {7, 12, 7}, lit(gullet, 0.16))
            .detail();
    }
    d.line_to(in(55, 27.6), in(92, 27.6), 6, lit(gullet, 0.16)).detail();
    // The tunnel runs from 24 to 31. This blade comes from the top and leaves 1 free below it; the
    // next stands on the floor and leaves 4 free above, so the way past changes from low to high.
    blade(d, 72, 23.6, 75, 30);
    blade(d, 84, 28, 86, 31.4);

    pig(d, in(62, 19));
    d.part();  // who turns it?
    d.line_to(in(73, 18), in(82, 10.4), 13, steel).depth(4);
    d.circle(in(73, 18), 19, red).depth(6);
    d.part();
    d.line_to(in(82, 10.4), in(87.4, 10.4), 15, bark).depth(4);

    d.part();  // a dish below what it has made
    footing(d, {in(99, 36), in(138, 43), in(139, 44.2), in(99, 44.2)}, brick, 8).flat();
    // The upper ends drop by 0.62 for each 3.6 to the right, close to the dish's own 7 over 39, so
    // the row follows its rim. Two shades take turns to keep neighbours apart.
    for (int i = 0; i < 9; ++i)
        sausage(d, in(101 + i * 3.6, 37.6 + i * 0.62), in(103 + i * 3.6, 44.6), 26,
                shaded(rose, 0.32 + i % 2 * 0.1));
    // The three links go down in steps, at 31, 35 and 40, and each starts where the one before it
    // ends. This one begins at 97, a little inside the mouth's edge at 98.4, and so has to be
    // drawn after the body.
    link(d, {in(97, 31), in(108, 31), in(113, 36), in(112.4, 38), in(108, 37.4), in(97, 36.4)});
    link(d,
         {in(113, 36.4), in(114.4, 35), in(121, 35), in(127, 41), in(126.4, 43), in(121, 42), in(114, 40.6)});
    link(d, {in(127, 41.4), in(128.4, 40), in(135, 40), in(139, 44), in(129, 44.4)});
    d.part();  // somebody meant to cut them apart
    // The blade ends at 36, which is 1 deep in the middle link with its upper side at 35. It
    // follows the links to stay visible there.
    in.box(d, 118, 32, 119.9, 36, smoke, 2).depth(5);
    d.line_to(in(119, 32), in(119, 29.2), 6, bark).depth(3);
}

// Whose turn it is. It hangs as low as its customers are.
void queue_sign(Drawing& d, const Moment&) {
    // Hides the in that the grinder uses, so the numbers in this function count from another
    // origin.
    constexpr half::InRoom in{138, 5};
    for (const double x : {142.0, 146.0}) d.line_to(in(x, 5), in(x, 30), 2.4, steel).detail();
    d.part();
    const Shape& board = in.box(d, 141, 30, 147, 43, brick, 6).depth(8);
    in.box(d, 139, 30, 147, 31, brick, 4).depth(4);
    in.box(d, 141.5, 32, 146.5, 36.6, ink, 4).flat();
    // 144 is the middle of the board, which spans 141 to 147. Both texts and the arrow are set
    // around it and have to move with it.
    paint_centred(d, "47", in(144, 32.8), 48, lemon);
    paint_centred(d, "NEXT", in(144, 38), 18, cream);
    d.polygon({in(142.6, 40), in(145.4, 40), in(144, 42)}, cream, 2).detail().on(board);
}

// The grinder's entry gives two more values, which the sign's entry leaves out.
const Table<Motif> pictures{{"spr_street_mincer", mincer, 1856, 592}, {"spr_street_queue", queue_sign}};

}  // namespace

}  // namespace art
