/*
 * Paints a wooden horse, the closed lids that fit over it, and a knight who drops out of its belly
 * upside down. The horse and the lids are two pictures of one size that take the eye and the
 * hatches from the same points, so the lids cover whoever looks out. The knight has coordinates of
 * his own and moves with m.progress.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A wooden horse that was to bring knights into the monastery. They have slept too long in it, until the
// escape.
namespace art {

namespace {

constexpr Color wood = rgb(178, 118, 76), dark = rgb(112, 70, 56), rope = rgb(232, 196, 130),
                gilt = rgb(242, 169, 59), saddle = rgb(158, 48, 62);

constexpr half::InRoom in_room{80, 3};

Shape& box(Drawing& d, double left, double top, double right, double bottom, Color color, double round) {
    return in_room.box(d, left, top, right, bottom, color, round);
}

// The five middles are worked out on the first call and kept in a static, so horse and asleep read
// the same list.
const std::vector<Point>& hatches() {
    static const std::vector<Point> middles{in_room(104.5, 25), in_room(111.5, 25), in_room(118.5, 25),
                                            in_room(125.5, 25), in_room(132.5, 25)};
    return middles;
}

constexpr Point eye = in_room(91.5, 11.6);

// Fills a rectangle with boards and nails, though the shape may be smaller: the rump narrows to
// 152 below y 30 while its boards run on to 157. That is why each mark is tied to the shape.
void planks(Drawing& d, const Shape& on, double left, double right, double top, double bottom) {
    // For the hull, 20 to 30 gives joints at 22, 24, 26 and 28, none on the lower edge, and nails
    // at 21, 25 and 29, in the middle of a board.
    for (double y = top + 2; y < bottom; y += 2)
        d.line_to(in_room(left, y), in_room(right, y), 1.3, shaded(wood, 0.4)).detail().on(on);
    for (double x = left + 2; x < right; x += 5.3)
        for (double y = top + 1; y < bottom; y += 4) d.circle(in_room(x, y), 2.4, dark).detail().on(on);
}

void hull(Drawing& d) {
    d.part();
    const Shape& body = d.polygon({in_room(96, 14), in_room(100, 8), in_room(112, 20), in_room(138, 20),
                                   in_room(138, 30), in_room(96, 30)},
                                  wood, 2)
                            .depth(16);
    planks(d, body, 96, 138, 20, 30);
    d.part();
    const Shape& rump = d.polygon({in_room(144, 18), in_room(157, 18), in_room(157, 30), in_room(152, 30),
                                   in_room(152, 38), in_room(144, 38)},
                                  wood, 2)
                            .depth(12);
    planks(d, rump, 144, 157, 18, 38);
    d.part();
    const Shape& head =
        d.polygon({in_room(84, 8), in_room(101, 8), in_room(101, 17), in_room(84, 17)}, lit(wood, 0.08), 3)
            .depth(12);
    planks(d, head, 84, 101, 8, 17);
    d.part();
    d.circle(in_room(148, 37), 46, dark).depth(10);  // it came on wheels
    d.circle(in_room(148, 37), 12, gilt).depth(4);
    // Each line runs through the hub to both sides, so three of them make six spokes.
    for (int i = 0; i < 3; ++i)
        d.line_to(in_room(148, 37) + towards(i * 60) * 40, in_room(148, 37) - towards(i * 60) * 40, 3, wood)
            .detail();
}

void harness(Drawing& d) {
    d.part();
    // One step right is one step down, as the neck falls from (100, 8) to (112, 20); another slope
    // there needs other steps here.
    for (int i = 0; i < 12; ++i)  // a mane of rope
        d.stroke(curve({in_room(100.2 + i, 8.6 + i), in_room(98.6 + i, 11 + i), in_room(99.6 + i, 13.6 + i)}),
                 {7, 6, 3}, rope)
            .depth(2);
    d.part();
    box(d, 94, 6, 96, 8.4, wood, 5).depth(5);  // an ear
    d.part();
    box(d, 125, 17, 129, 20.2, saddle, 7).depth(6);
    box(d, 123.6, 20, 130.4, 23, saddle, 5).depth(5);
    box(d, 126.4, 17.6, 127.6, 22.6, gilt, 2).detail();
    d.part();
    d.stroke({in_room(87, 8.2), in_room(87, 16.8)}, {5}, saddle).flat();
    d.stroke(curve({in_room(87, 14), in_room(100, 19), in_room(124, 21)}), {3.4}, saddle).flat();
    d.part();
    d.stroke(curve({in_room(156.6, 19.4), in_room(160, 22), in_room(159.6, 29), in_room(162, 33)}),
             {9, 10, 8, 2}, rope)
        .depth(4);
    d.ellipse(in_room(85.4, 13), 8, 6, ink).detail();
    d.stroke(curve({in_room(84, 15.4), in_room(88, 15.8), in_room(91, 15)}), {3}, ink).detail();
}

void barrel(Drawing& d) {
    d.part();
    box(d, 116, 35, 119, 38.1, wood, 7).depth(6);
    for (const double y : {35.5, 37.2}) box(d, 115.9, y, 119.1, y + 0.5, slate, 1).flat();
}

void horse(Drawing& d, const Moment&) {
    d.outline = 2.6;
    hull(d);
    harness(d);
    barrel(d);
    d.part();
    d.circle(eye, 26, cream);
    d.circle(eye + Point{-8, 6}, 10, ink).detail();
    // The knight has to stay within 33 of the middle, the size of his lid in asleep. The plume
    // comes nearest to that: its corner at (6, -31) is about 31.6 away.
    for (const Point& hatch : hatches()) {  // what has woken up
        d.part();
        d.circle(hatch, 39, dark).depth(4);
        d.circle(hatch, 32, ink).flat();
        d.ellipse(hatch + Point{0, 6}, 25, 25, steel).depth(6);
        d.box(hatch.x - 19, hatch.y - 8, hatch.x + 19, hatch.y + 9, ink, 3).detail();
        for (const double x : {-9.0, 9.0}) {
            d.circle(hatch + Point{x, 0}, 7.4, cream).detail();
            d.circle(hatch + Point{x, 1}, 2.4, ink).detail();
        }
        d.blob(
             {hatch + Point{-4, -18}, hatch + Point{-10, -30}, hatch + Point{6, -31}, hatch + Point{6, -18}},
             red)
            .flat();
    }
}

void asleep(Drawing& d, const Moment&) {
    // One more than the eye's 26, and in the colour of the head, so the eye disappears into the
    // wood.
    d.circle(eye, 27, lit(wood, 0.08)).flat();
    paint_bend(d, eye + Point{0, 2}, 20, 11, 4);
    for (const Point& hatch : hatches()) {
        d.part();
        // At 33 the lid hides the hole of 32 but leaves the rim of 39 to be seen around it.
        d.circle(hatch, 33, wood).depth(4);
        d.line_to(hatch + Point{-31, 0}, hatch + Point{31, 0}, 1.3, shaded(wood, 0.4)).detail();
        d.circle(hatch + Point{20, 6}, 4, gilt).flat();
    }
}

// Before the escape one of them hangs out of its belly, and would rather not be noticed.
void lookout(Drawing& d, const Moment& m) {
    // Moves the origin to the middle of a picture 280 wide: he hangs in the right half, and his
    // words, at x -134, begin near the left edge at 6.
    d.place = d.place.at({140, 0});
    // He slides in from above, and only y moves. At progress 0 all is 190 higher, so even his
    // plume, drawn down to 184, ends at -6 and out of sight; at 1 he hangs where the numbers say.
    const auto at = [&](double x, double y) { return Point{x, y - 190 * (1 - m.progress)}; };
    d.stroke({at(70, -200), at(70, 60)}, {34, 32}, steel).depth(9);
    d.part();
    d.blob({at(36, 130), at(46, 160), at(70, 184), at(98, 158), at(104, 130)}, red).depth(4);
    d.part();
    d.ellipse(at(70, 104), 46, 48, steel).depth(10);
    d.box(at(32, 0).x, at(0, 92).y, at(108, 0).x, at(0, 124).y, ink, 6).flat();
    for (const double x : {52.0, 88.0}) {
        d.circle(at(x, 108), 13, cream).detail();
        d.circle(at(x, 105), 5, ink).detail();
    }
    d.part();
    // Placed without at, so the words stand still while he sinks the last 190 x 0.4 = 76.
    if (m.progress > 0.6) paint_speech(d, "SHHH!", {-134, 60}, 26, {30, 130});
}

const Table<Motif> pictures{
    {"siegehorse", horse, 1328, 576}, {"siegelids", asleep, 1328, 576}, {"siegelookout", lookout, 280, 200}};

}  // namespace

}  // namespace art
