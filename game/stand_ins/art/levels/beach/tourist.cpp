/*
 * Draws a man lying buried in sand, in separate pieces from his foot on the left to his head on
 * the right, and two smaller pictures that go with him. Positions in the large picture are cells
 * of the room, which room turns into places in the drawing, so pieces can be lined up by comparing
 * their numbers. The heap is drawn first and the head last, because their edges overlap. The two
 * smaller ones measure from their own width and height instead.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// His children have buried him, and gone to lunch. That was on Monday. He wakes in the escape.
namespace art::half {

namespace {

constexpr Color burnt = rgb(236, 112, 92), pale = rgb(250, 196, 160), sand = rgb(214, 168, 104),
                hair = rgb(96, 62, 50);
constexpr InRoom room{24, 26};
constexpr Point eye{135.5, 43};

void foot(Drawing& d) {
    d.part();
    const Shape& sole = room.box(d, 28, 55, 33, 65, burnt, 12).depth(9);
    d.ellipse(room(30.5, 60), 22, 30, pale).detail().on(sole);
    for (int toe = 0; toe < 5; ++toe) {
        // The toes shrink from 9.5 to 6.3 while they move right from 28.7 to 32.5, which keeps the
        // last centre within the sole, whose edge is at 33.
        d.part();
        d.circle(room(28.7 + toe * 0.95, 55.5 + 0.05 * (toe - 1)), 9.5 - toe * 0.8, burnt).depth(4);
    }
}

void sandal(Drawing& d) {
    d.part();
    footing(d, room({{24, 64.2}, {28.4, 61.8}, {28.4, 65}, {24, 65}}), rgb(70, 150, 190), 3).depth(4);
    d.part();  // and the pail that he paid for
    footing(d, room({{82, 53}, {85, 53}, {84.8, 56.6}, {82.2, 56.6}}), rgb(70, 150, 190), 3).depth(6);
    d.stroke(curve({room(82.3, 53.4), room(83.5, 55.4), room(84.7, 53.4)}), {2}, cream).detail();
}

void mound(Drawing& d) {
    d.part();
    const Shape& heap =
        footing(d, room({{33, 60}, {41, 60}, {57, 52}, {73, 52}, {81, 56}, {90, 56}, {90, 65.4}, {33, 65.4}}),
                sand, 6)
            .depth(10);
    // Place and size come from the grain's own index with different second numbers, so they do not
    // move together, and more grains can be added without shifting these.
    for (int i = 0; i < 60; ++i)
        d.circle(room(34 + 55 * scatter(i), 54 + 11 * scatter(i, 3)), 2 + 3 * scatter(i, 6),
                 shaded(sand, 0.2))
            .detail()
            .on(heap);
    for (double x = 58; x < 74; x += 3)
        d.ellipse(room(x, 56.5), 10, 6, lit(sand, 0.4)).detail();  // shell buttons
}

// One hand is out. It holds what was an ice lolly.
void hand(Drawing& d) {
    d.part();
    // The stick goes down to 42 and the palm begins at 41. Drawn first, it has its lower end
    // behind the hand.
    d.stroke({room(65, 42), room(65, 36)}, {3, 3}, cream).depth(2);
    d.part();
    room.box(d, 61, 41, 69, 51, burnt, 6).depth(12);
    for (double x = 62.8; x < 69; x += 2) {
        d.part();
        room.box(d, x - 0.9, 40.6, x + 0.9, 45, burnt, 12).depth(5);
    }
}

void head(Drawing& d) {
    d.part();
    // Seven hairs, rooted at 37. The skull starts at 36 and is drawn after them, so it hides the
    // roots.
    for (double x = 141; x < 152; x += 1.6)
        d.stroke(curve({room(x, 37), room(x + 2, 34.4), room(x + 4.6, 34.8 + (x - 141) / 5)}), {6, 5, 2},
                 hair);
    d.part();
    const Shape& skull = footing(d, room({{122, 36}, {152, 36}, {152, 60}, {122, 60}}), burnt, 6).depth(16);
    d.polygon(room({{127, 37.8}, {143, 37.8}, {143, 48}, {127, 48}}), pale, 44)
        .detail()
        .on(skull);  // from his glasses
    d.part();
    // The jaw ends at 110 and the skull begins at 122. The cells between are left open, but for
    // the tip of the nose above them.
    const Shape& jaw =
        footing(d, room({{88, 56}, {92, 54}, {104, 42}, {110, 42}, {110, 65}, {88, 65}}), burnt, 8).depth(14);
    for (int i = 0; i < 46; ++i)
        d.line_to(room(92 + 17 * scatter(i), 46 + 18 * scatter(i, 2)),
                  room(92.5 + 17 * scatter(i), 46.7 + 18 * scatter(i, 2)), 1.4, hair)
            .detail()
            .on(jaw);
    d.part();  // lips
    d.stroke(room(std::vector<Point>{{106, 42.8}, {109.4, 42.8}}), {15, 15}, rgb(190, 62, 74)).depth(5);
    d.part();
    // The nose reaches down to 37, one cell into the skull, so that no gap shows between them.
    footing(d, room({{116, 30}, {127.4, 30}, {127.4, 37}, {122, 37}, {122, 34}, {116, 34}}), burnt, 14)
        .depth(9);
    d.polygon(room({{117, 31.1}, {126, 31.1}, {126, 32.6}, {117, 32.6}}), cream, 9)
        .detail();  // sun cream, too late
    d.ellipse(room(119.4, 33.5), 14, 4, ink).detail();
    d.part();  // his ear
    d.stroke(curve({room(146, 60), room(145, 54), room(149, 51), room(152.4, 54), room(151, 59.4)}),
             {13, 14, 14, 13, 9}, burnt)
        .depth(6);
    d.part();
    d.circle(room(eye.x, eye.y), 46, cream).depth(7);
    d.circle(room(eye.x - 1, eye.y + 0.4), 18, ink).detail();
    d.part();
    d.stroke({room(130, 38.6), room(140, 37.6)}, {9, 11}, hair).depth(3);
}

void tourist(Drawing& d, const Moment&) {
    mound(d);
    foot(d);
    sandal(d);
    hand(d);
    head(d);
}

void lid(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.circle(middle, 48, pale).depth(7);
    paint_bend(d, middle + Point{0, 6}, 42, 20, 5);
}

// What one falls through, and how much there is in it
void inside(Drawing& d, const Moment& m) {
    // No outlines for the two boxes, which meet in a corner and would show a seam; the brain gets
    // its line back below.
    d.outline = d.inner_outline = 0;
    d.box(0, 0, 12 * cell, m.height, rgb(150, 52, 74));
    d.box(0, m.height - 4 * cell, m.width, m.height, rgb(150, 52, 74));
    d.outline = 1.5;
    d.part();
    d.ellipse({m.width * 0.66, m.height - 26}, 26, 16, rose).depth(5);  // his brain, on holiday as well
    d.line_to({m.width * 0.66 - 14, m.height - 30}, {m.width * 0.66 + 12, m.height - 28}, 1.4, brick)
        .detail();
}

const Table<Motif> pictures{
    {"beach_tourist", tourist}, {"beach_touristlid", lid}, {"beach_touristinside", inside}};

}  // namespace

}  // namespace art::half
