/*
 * Draws a water pistol as large as a building, with its contents, its jet, its works, and the
 * stall and tin can that go with it. The pistol is built from three helpers that share one set of
 * room cells, called from the back to the front: grip, tank, then barrel, which covers the edges
 * of the others. The rest are pictures of their own and measure from the width and height of the
 * moment. A few of them change the outline or the place of the drawing first, since that must be
 * settled before the shapes are drawn.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whoever climbs into its tank is what it shoots. In the escape it is empty.
namespace art::half {

namespace {

constexpr Color plastic = rgb(96, 186, 84), trim = rgb(246, 138, 52), clear = rgb(196, 236, 240),
                water = rgb(92, 186, 226);
constexpr InRoom room{34, 8};

void ridges(Drawing& d, const Shape& body, double from_x, double to_x, double top, double bottom) {
    // Each ridge leans one cell to the left on its way down, so the foot of the first lies at
    // from_x - 1. On the grip, 39 to 54 gives seven, the last at 53.4.
    for (double x = from_x; x < to_x; x += 2.4)
        d.line_to(room(x, top), room(x - 1, bottom), 4, shaded(plastic, 0.25)).detail().on(body);
}

void handle(Drawing& d) {
    d.part();  // the trigger, and its guard
    // One width for each point. The left end, at 54, meets the edge of the grip, which is drawn
    // later.
    d.stroke(room(std::vector<Point>{{76, 51}, {76, 58}, {72, 60.5}, {54, 60.5}}), {9, 9, 9, 9}, plastic)
        .depth(5);
    d.part();
    room.box(d, 62, 50, 66, 71, trim, 20).depth(10);
    d.part();
    const Shape& grip =
        footing(d, room({{36, 40}, {58, 40}, {54, 52}, {54, 72}, {36, 72}}), plastic, 4).depth(14);
    ridges(d, grip, 39, 54, 54, 71);
    // This label ends at 53 because the barrel begins at 54 and is drawn over whatever lies there.
    room.box(d, 39, 43.3, 53, 47.7, cream, 6).flat();
    paint_text(d, "AGES 3 TO 5", room(40, 44.7), 19, brick);
}

void tank(Drawing& d) {
    d.part();
    // The tank is two walls and a roof, not a closed box. Between this wall, which ends at 86, and
    // the roof, which starts at 102, the top stays open for 16 cells.
    room.box(d, 84, 20, 86, 40, clear, 10).depth(5);
    d.part();
    footing(d, room({{102, 12}, {136, 12}, {136, 40}, {134, 40}, {134, 14}, {102, 14}}), clear, 6).depth(6);
    d.part();  // its cap dangles
    d.stroke(curve({room(102, 13), room(98.5, 17), room(95.5, 12.6)}), {4}, trim);
    room.box(d, 92, 9, 99, 12.8, trim, 8).depth(7);
}

void barrel(Drawing& d) {
    d.part();
    // The top edge is also the floor of the tank: it lies at 40 as far as 108 and at 49 farther
    // right. With the plate drawn next, at 40 to 43, that leaves a channel out to the muzzle.
    const Shape& below = footing(d,
                                 room({{54, 40},
                                       {78, 40},
                                       {84, 37},
                                       {84, 40},
                                       {108, 40},
                                       {108, 43},
                                       {102, 43},
                                       {102, 48},
                                       {104, 48},
                                       {104, 49},
                                       {148, 49},
                                       {148, 52},
                                       {54, 52}}),
                                 plastic, 4)
                             .depth(12);
    ridges(d, below, 88, 101, 45, 51);
    d.part();
    room.box(d, 134, 40, 148, 43, plastic, 6).depth(8);
    // The two rings end at 44.2 and begin at 48.4, so the mouth between them is 4.2 cells high.
    for (const double y : {40.0, 48.4}) {
        d.part();
        room.box(d, 143, y, 149, y + 4.2, trim, 8).depth(7);
    }
    d.part();
    footing(d, room({{58, 41}, {58, 37}, {61, 37}, {61, 41}}), trim, 4).depth(5);
    d.part();  // the pump
    // The rod goes 0.4 cells into the tank wall at 84, and its other end is covered by the pump
    // handle, drawn next.
    d.line_to(room(75, 34), room(84.4, 34), 7, steel).depth(3);
    d.part();
    room.box(d, 71, 32, 76, 39, trim, 14).depth(8);
    for (const double y : {34.0, 35.6, 37.2}) d.line_to(room(71.8, y), room(75.2, y), 2, brick).detail();
    d.part();
    room.box(d, 58, 43.3, 82, 47.7, cream, 10).flat();
    paint_text(d, "SOAKER 9000", room(59.4, 44.4), 34, sea);
}

void pistol(Drawing& d, const Moment&) {
    handle(d);
    tank(d);
    barrel(d);
}

// What is seen through the plastic
void inside(Drawing& d, const Moment& m) {
    d.outline = 0;
    // The water stands at 9 cells, but only at 31 in the last 13 cells of the width, so the
    // picture must be wider than that.
    d.box(0, 9 * cell, m.width - 13 * cell, m.height, water).fade(sea).see_through(0.75);
    d.box(m.width - 13 * cell, 31 * cell, m.width, m.height, sea).see_through(0.75);
    for (double x = 0; x < m.width - 14 * cell; x += 44)
        d.ellipse({x + 22, 9 * cell}, 24, 7, lit(water, 0.5)).detail();
    for (int i = 0; i < 26; ++i)
        d.circle({m.width * scatter(i), (11 + 26 * scatter(i, 3)) * cell}, 3 + 5 * scatter(i, 7), ice)
            .detail()
            .see_through(0.5);
}

// A slide for whoever is shot, and a ramp for who runs home up it: as steep as the ground below
void jet(Drawing& d, const Moment& m) {
    const Shape& body =
        d.polygon({{0, 0}, {m.width, m.height}, {0, m.height}}, mix(water, cream, 0.25)).fade(sea);
    const Point along{m.width, m.height};
    for (int i = 0; i < 9; ++i) {
        // Every streak is moved by a share of the same diagonal and then straight down, so it
        // stays parallel to the surface. The 22.0 must remain a double: a plain int that varies
        // may not be narrowed inside the braces of a Point.
        const Point from = along * (0.02 + 0.25 * scatter(i)) + Point{0, 22.0 + i * 34};
        d.line_to(from, from + along * 0.62, 3 + 5 * scatter(i, 2), mix(water, ice, 0.6))
            .detail()
            .see_through(0.5)
            .on(body);
    }
    for (int i = 0; i < 34; ++i)
        d.circle(along * (i / 33.0) + Point{0, 5}, 7 + 6 * scatter(i, 4), ice).detail().on(body);
}

// On the way home the shot comes back.
void returned(Drawing& d, const Moment& m) {
    // From here on the middle of the picture is the origin, so the boxes run from minus to plus. A
    // turn of 26.6 degrees is a fall of one in two.
    d.place = d.place.at({m.width / 2, m.height / 2}).turned(26.6);
    d.outline = 0;
    d.box(-180, -34, 180, 34, brick, 8).detail();
    d.box(-174, -28, 174, 28, cream, 6).detail();
    paint_centred(d, "RETURN TO SENDER", {0, -11}, 22, brick);
}

// Its works are open for the escape only. They are 66 cells long and five high.
void works(Drawing& d, const Moment& m) {
    const Color hollow = mix(plastic, night, 0.72);
    d.box(0, 0, m.width, m.height, hollow).flat();
    for (double x = 5 * cell; x < m.width; x += 6 * cell)
        d.line_to({x, 0}, {x, m.height}, 4, mix(plastic, night, 0.55)).detail();
    for (double x = 19 * cell; x < 35 * cell; x += 2 * cell)  // the spring behind the piston
        d.line_to({x, 4}, {x + cell, 3 * cell}, 3, steel).detail();
    d.part();
    // The piston hangs down to 4 cells and the post below stands up to 3. In a height of five that
    // leaves one cell under the piston and three over the post.
    d.box(36 * cell, -8, 40 * cell, 4 * cell, trim, 6).depth(7);
    d.part();
    d.box(16 * cell, 3 * cell, 18 * cell, m.height + 8, trim, 4).depth(5);
    paint_text(d, "BACKFIRES", at(4, 1.2), 26, lemon);
    paint_text(d, "NOT TO BE ENTERED", at(44, 1.4), 22, lemon);
}

// The pillar is the first prize.
void gallery(Drawing& d, const Moment& m) {
    const double back = m.height;
    for (const double x : {14.0, m.width - 14})
        d.line_to({x, back}, {x, 50}, 8, mix(cocoa, rose, 0.3)).depth(4);
    d.part();
    for (int i = 0; i < 10; ++i) {
        // Both edges come from the same formula, so a stripe ends exactly where the next begins,
        // whatever the width: at 400, the fourth covers 120 to 160.
        const double from = m.width * i / 10, to = m.width * (i + 1) / 10;
        d.polygon({{from, 54}, {to, 54}, {to, 92}, {(from + to) / 2, 104}, {from, 92}},
                  i % 2 ? mix(cream, rose, 0.3) : mix(red, rose, 0.4), 3)
            .depth(4);
    }
    d.part();
    d.box(40, 4, m.width - 40, 56, mix(cream, rose, 0.2), 8).depth(6);
    paint_text(d, "EVERY SHOT WINS", {66, 16}, 34, brick);
}

void can(Drawing& d, const Moment& m) {
    d.box(5, 1, m.width - 5, m.height - 1, steel, 6).depth(9);
    d.box(5, 14, m.width - 5, m.height - 14, red, 0).detail();
    d.circle({m.width / 2, m.height / 2}, 12, lemon).detail();
}

const Table<Motif> pictures{{"beach_waterpistol", pistol},
                            {"beach_waterpistolinside", inside},
                            {"beach_waterpistoljet", jet},
                            {"beach_waterpistolworks", works},
                            {"beach_returntosender", returned},
                            {"beach_shootinggallery", gallery},
                            {"beach_tincan", can}};

}  // namespace

}  // namespace art::half
