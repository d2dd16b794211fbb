/*
 * Paints one very long dog in three still pictures, and the bend between flights in a fourth. The
 * namespaces front, back and tail each have their own in_room and paint, so their numbers cannot
 * be mixed up, and share the colours, hairs and leg from above. Each paint goes from back to
 * front: legs if any, body, the darker stripe, hairs, then what he wears or what lies on him. The
 * body has to exist before the markings, which are tied to it by on().
 */
#include "game/stand_ins/art/ground.h"

// He lies down all three flights of the back stairs, so each of his pictures is a flight.
namespace art {

namespace {

constexpr Color fur = rgb(240, 190, 130), saddle = rgb(198, 132, 88), paw = rgb(250, 224, 184),
                wool = rgb(216, 72, 84), gold = rgb(245, 213, 71), ivory = rgb(255, 248, 226);

// Strews short hairs over the box between from and to. A scatter of 0.5 along 48 to 146 puts one
// at x 97. The box may be larger than the dog, since each hair is tied to the shape it lies on.
void hairs(Drawing& d, const Shape& on, Point from, Point to, int many, int salt) {
    for (int i = 0; i < many; ++i) {
        // Uses salt for x and salt + 1 for y. Callers therefore keep their salts two apart (3, 5,
        // 7), or one picture's x values would serve as another's y values.
        const Point at{from.x + (to.x - from.x) * scatter(i, salt),
                       from.y + (to.y - from.y) * scatter(i, salt + 1)};
        d.line_to(at, at + Point{7, 3}, 1.1, shaded(fur, 0.16)).detail().on(on);
    }
}

// Measured from the hip, with the paw 82 below and 18 to the left. Call it before the body is
// painted: the hips lie inside the body's outline, so the upper end of the leg disappears behind
// it.
void leg(Drawing& d, Point hip) {
    d.part();
    d.stroke(curve({hip, hip + Point{4, 40}, hip + Point{-4, 66}}), {34, 24, 20}, fur).depth(7);
    d.part();
    d.ellipse(hip + Point{-18, 82}, 40, 18, paw).depth(6);
    for (const double x : {-34.0, -20.0})
        d.line_to(hip + Point{x, 76}, hip + Point{x - 2, 92}, 1.5, saddle).detail();
}

// The two points are opposite corners, so their x values are the edges of the band.
void bell_pull(Drawing& d, Point top, Point foot) {
    d.part();
    d.box(top.x, top.y - 6, foot.x, foot.y - 30, wool, 2).depth(5);
    // The stripes stop 40 above the foot; being 4 high, the last one ends clear of the clasp,
    // which starts at 34 above.
    for (double y = top.y; y < foot.y - 40; y += 22) d.box(top.x, y, foot.x, y + 4, gold).detail();
    d.part();
    d.box(top.x - 3, foot.y - 34, foot.x + 3, foot.y - 22, gold, 4).flat();
    for (double x = top.x + 2; x < foot.x; x += 6)
        d.line_to({x, foot.y - 22}, {x, foot.y - 2}, 2, gold).flat();
}

namespace front {

constexpr half::InRoom in_room{18, 10};

void face(Drawing& d) {
    d.part();
    d.ellipse(in_room(22.4, 21), 19, 16, ink).flat();
    d.ellipse(in_room(22, 20.6), 5, 3, steel).detail();
    d.stroke(curve({in_room(23.4, 23), in_room(28, 24), in_room(33, 22.6)}), {2.6}, bark).detail();
    // The tongue hangs from the line of the mouth, so it is painted after it.
    d.part();  // out of breath from waiting
    d.blob({in_room(26, 23.8), in_room(30, 23.6), in_room(29.8, 27), in_room(28, 28.2), in_room(26.2, 27)},
           rose)
        .depth(5);
    d.line_to(in_room(28, 24.4), in_room(28, 26.8), 1.4, brick).detail();
    d.part();
    d.circle(in_room(37.6, 18.4), 19, cream).flat();
    d.circle(in_room(37.2, 18.7), 11, ink).detail();
    d.circle(in_room(36.9, 18.2), 4, cream).detail();
    d.part();
    d.blob({in_room(42, 16), in_room(46, 17), in_room(50.6, 24), in_room(50, 30), in_room(46, 31.6),
            in_room(42, 28), in_room(41, 21)},
           saddle)
        .depth(9);
}

void paint(Drawing& d, const Moment&) {
    leg(d, in_room(66, 27));
    leg(d, in_room(73, 30));
    d.part();
    // The outline runs along the back from the nose at 21 to 147, then returns along the belly.
    // The back steps down at 66 to 86 and at 106 to 126, with the level stretches between. It ends
    // on the picture's right edge: (147 - 18) * 16 = 2064, the width in the table.
    const Shape& body =
        d.polygon({in_room(21, 21),  in_room(22, 20),   in_room(26, 18),  in_room(34, 18),   in_room(37, 15),
                   in_room(45, 15),  in_room(49, 19),   in_room(66, 19),  in_room(86, 29),   in_room(106, 29),
                   in_room(126, 39), in_room(147, 39),  in_room(147, 46), in_room(125, 46),  in_room(102, 36),
                   in_room(84, 36),  in_room(66, 29.4), in_room(48, 27),  in_room(36, 25.6), in_room(24, 24)},
                  fur, 2)
            .depth(15);
    // Keeps 0.8 below the line of the back on the lower flights and runs on to 148, past the
    // body's end, so the stripe does not stop before it does.
    d.stroke(
         {in_room(70, 21.4), in_room(86, 29.8), in_room(106, 29.8), in_room(126, 39.8), in_room(148, 39.8)},
         {14}, saddle)
        .detail()
        .on(body);
    hairs(d, body, in_room(48, 19), in_room(146, 46), 320, 3);
    // After the hairs, so that none lies over the ear, which reaches into their box.
    face(d);
    d.part();  // a collar, and the bell that says where he ends
    d.polygon({in_room(55, 18.9), in_room(61, 18.9), in_room(60, 28.6), in_room(54, 27.8)}, wool, 2).depth(6);
    // Each stud sits a little further left than the one above, because the collar leans that way.
    for (int i = 0; i < 5; ++i) d.circle(in_room(57.4 - i * 0.12, 20.6 + i * 1.7), 5, gold).flat();
    d.part();
    d.blob({in_room(57, 19.1), in_room(57, 18), in_room(57.5, 17), in_room(58.5, 17), in_room(59, 18),
            in_room(59, 19.1)},
           gold)
        .depth(4);
    // Its foot at 28 stays just above the back, which is at 29 there.
    bell_pull(d, in_room(100, 18), in_room(102, 28));
}

}  // namespace front

namespace back {

constexpr half::InRoom in_room{12, 45};

void paint(Drawing& d, const Moment&) {
    d.part();
    // This piece reaches both edges of its picture, since he goes on at either side: it runs from
    // 12, where in_room starts, to 160, and (160 - 12) * 16 = 2368, the width in the table.
    const Shape& body =
        d.polygon({in_room(12, 66), in_room(50, 66), in_room(66, 58), in_room(110, 58), in_room(122, 52),
                   in_room(160, 52), in_room(160, 60), in_room(124, 61), in_room(112, 65), in_room(70, 65.6),
                   in_room(62, 68.4), in_room(60, 72), in_room(14, 72), in_room(12, 70)},
                  fur, 2)
            .depth(15);
    d.stroke({in_room(12, 66.8), in_room(50.4, 66.8), in_room(66.4, 58.8), in_room(90, 58.8)}, {14}, saddle)
        .detail()
        .on(body);
    // The box ends at 100, short of the knitting that begins at 102.
    hairs(d, body, in_room(12, 58), in_room(100, 72), 260, 5);
    // What the king's grandmother knitted: it was to cover all of him.
    d.polygon({in_room(102, 57), in_room(110, 57), in_room(122, 51), in_room(161, 51), in_room(161, 62),
               in_room(124, 62), in_room(112, 66), in_room(102, 66)},
              wool)
        .detail()
        .on(body);
    for (int i = 0; i < 20; ++i)
        for (int row = 0; row < 6; ++row) {
            // The stitches follow the back: level at 58 up to x 110, then rising by half of each
            // step to 52 at 122, where both formulas agree. For i = 4, x is 115.4 and the back is
            // at 58 - 2.7 = 55.3, so row 0 lies at 56.2. These numbers repeat the body's corners
            // and must change with them.
            const double x = 103.4 + i * 3, y = (x < 110   ? 58
                                                 : x < 122 ? 58 - (x - 110) / 2
                                                           : 52) +
                                                0.9 + row * 1.5;
            d.stroke({in_room(x - 0.7, y), in_room(x, y + 0.6), in_room(x + 0.7, y)}, {2.2},
                     row % 3 == 1 ? gold : lit(wool, 0.3))
                .detail()
                .on(body);
        }
    d.part();  // a button
    d.box(in_room(130, 0).x, in_room(0, 50).y, in_room(132, 0).x, in_room(0, 52.2).y, gold, 9).depth(4);

    // The two knobs come before the shaft, which then covers their inner halves and joins them.
    for (const double x : {82.4, 87.6}) {
        d.part();
        d.circle(in_room(x, 48.3), 19, ivory).depth(6);
    }
    d.part();  // his bone
    // Stands on his back: its foot is at 58.2, a little below the 58 of the back, so no gap shows.
    const Shape& bone = d.polygon({in_room(82, 47), in_room(88, 47), in_room(88, 57), in_room(90, 58.2),
                                   in_room(81, 58.2), in_room(82, 56)},
                                  ivory, 5)
                            .depth(12);
    for (const double y : {49.4, 55.0})
        d.stroke(curve({in_room(84, y), in_room(85, y + 0.7), in_room(86.4, y)}), {2}, shaded(ivory, 0.25))
            .detail()
            .on(bone);
    d.line_to(in_room(85, 47.2), in_room(85, 48.4), 2, shaded(ivory, 0.4)).detail();
}

}  // namespace back

namespace tail {

constexpr half::InRoom in_room{1, 74};

void paint(Drawing& d, const Moment&) {
    leg(d, in_room(79, 87));
    d.part();
    // The back dips from 79 to 86 between x 26 and 60, and rises again at the far end into the
    // tail.
    const Shape& body = d.polygon({in_room(1, 79), in_room(26, 79), in_room(26, 86), in_room(60, 86),
                                   in_room(62, 84), in_room(116, 84), in_room(124, 76), in_room(130, 76),
                                   in_room(130, 77.6), in_room(125, 78.6), in_room(118, 85.6),
                                   in_room(114, 86.4), in_room(94, 87.2), in_room(84, 90), in_room(1, 90)},
                                  fur, 2)
                            .depth(10);
    d.stroke({in_room(61, 84.6), in_room(94, 84.6)}, {11}, saddle).detail().on(body);
    hairs(d, body, in_room(1, 79), in_room(124, 90), 340, 7);
    // Four small creases, which stay within the dip, from 32 to 57.
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({in_room(32 + i * 7, 87.4), in_room(34 + i * 7, 88), in_room(36 + i * 7, 87.4)}),
                 {2.4}, shaded(fur, 0.2))
            .detail()
            .on(body);
    d.part();  // the lead
    // Stretched across the dip, 1.5 above the higher part of the back, with a ring at either end.
    d.stroke({in_room(25.6, 77.5), in_room(61.4, 77.5)}, {5}, wool);
    for (const Point end : {in_room(25.6, 77.5), in_room(61.4, 77.5)}) {
        d.part();
        d.circle(end, 10, gold).depth(3);
        d.circle(end, 4, shaded(gold, 0.5)).detail();
    }
    d.part();  // a bow
    in_room.box(d, 94, 82, 96, 84.2, shaded(orchid, 0.3), 2).flat();
    d.part();
    // Both loops meet in one point at (95, 83); the knot painted last covers it.
    for (const double side : {-1.0, 1.0})
        d.polygon({in_room(95, 83), in_room(95 + side * 1.1, 82), in_room(95 + side * 1.1, 84.4)}, orchid, 3)
            .depth(3);
    d.circle(in_room(95, 83), 6, orchid).flat();
}

}  // namespace tail

// Behind who turns round there
void bend(Drawing& d, const Moment&) {
    d.part();
    // In plain picture coordinates. It begins at x -30 and ends at y 310, outside the 320 by 256
    // picture, so neither end of him can be seen.
    d.stroke(curve({{-30, 60}, {70, 60}, {180, 72}, {216, 134}, {206, 210}, {180, 310}}), {56},
             shaded(fur, 0.16))
        .depth(14);
}

// The sizes belong to the in_room of the same namespace: moving an origin or lengthening the dog
// means changing the width here too.
const Table<Motif> pictures{
    {"palace_dogfront", front::paint, 2064, 592},
    {"palace_dogback", back::paint, 2368, 432},
    {"palace_dogtail", tail::paint, 2080, 256},
    {"palace_dogbend", bend, 320, 256},
};

}  // namespace

}  // namespace art
