// It was said that he would never fly.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a biplane with a pig in it, towing a banner above a hay cart, and separately a single
// block of hay. plane calls the other painters and fixes the order: cart and banner, wheels, hull,
// wings, pilot and at last the propeller, each over what came before. The cart gets no moment
// because nothing on it moves, while banner, scarf and propeller are driven by the wave. The block
// takes its size from the moment; all the rest has fixed places in the room.
constexpr half::InRoom room{6, 20};
constexpr Color paint = mix(red, orange, 0.15), canvas = mix(cream, honey, 0.2), pig = mix(rose, cream, 0.35),
                hay = mix(honey, cream, 0.2);

void towed_banner(Drawing& d, const Moment& m) {
    const double sway = 0.5 * m.wave();
    d.stroke(curve({room(44, 47), room(42, 42 + sway), room(39.4, 33)}), {1.6}, ink);
    d.part();
    // Points above each other move by the same amount, so the cloth keeps its height of 9 while it
    // ripples. The edge at 39.4 has no sway, because the rope is tied there. The words stand
    // still: the upper points come down to 27.5 at most, and the first line begins at 28.2.
    d.blob(room({{8, 27 + sway},
                 {18, 26 - sway},
                 {29, 27 + sway},
                 {39.4, 26.4},
                 {39.4, 35.4},
                 {29, 36 + sway},
                 {18, 35 - sway},
                 {8, 36 + sway}}),
           cream)
        .depth(5);
    paint_text(d, "PIGS CAN FLY", room(10.4, 28.2), 28, paint);
    paint_text(d, "LESSONS DAILY", room(10.4, 31.8), 26, sea);
}

// A piece of its load, as large as a block
void hay_block(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, hay, 5).depth(8);
    // The straws don't depend on the width: the farthest may end at 5 + 40 + 14 = 59, so a block
    // has to be wider than that to hold them.
    for (int i = 0; i < 14; ++i) {
        const Point at{5 + 40 * scatter(i), 6 + 50 * scatter(i, 3)};
        d.line_to(at, at + Point{14, 6 * scatter(i, 2)}, 2.2, shaded(hay, 0.25)).detail();
    }
    d.line_to({2, 46}, {m.width - 2, 46}, 2.4, brick).detail();  // its string
}

void pilot(Drawing& d, const Moment& m) {
    d.part();  // his scarf
    const double wave = m.wave(2);
    // The end at his neck stays put, and the other two points move against each other, by 0.4 and
    // 0.6, so the scarf flaps rather than swings.
    d.stroke(curve({room(88.6, 34.6), room(85, 34 + 0.4 * wave), room(81.6, 33.2 - 0.6 * wave)}), {7, 5, 4},
             canvas)
        .depth(3);
    d.part();
    room.box(d, 88, 32, 91, 36, pig, 14).depth(7);
    room.box(d, 87.9, 31.9, 91.1, 33.1, bark, 9).flat();
    d.part();
    d.ellipse(room(91.2, 34), 9, 7, shaded(pig, 0.12)).flat();
    for (const double y : {33.8, 34.3}) d.circle(room(91.4, y), 1.4, ink).detail();
    d.part();
    d.circle(room(89.8, 33.3), 9, ice).flat();
    d.circle(room(90.1, 33.3), 3, ink).detail();
}

// Its load is on fire, which is how one gets on board.
void hay_cart(Drawing& d) {
    d.part();
    room.box(d, 27, 57, 39, 58, cocoa, 2).depth(4);
    room.box(d, 27, 55, 31, 58, mix(cocoa, tan, 0.5), 2).depth(4);
    room.box(d, 37, 55, 39, 58, mix(cocoa, tan, 0.5), 2).depth(4);
    room.box(d, 31, 57, 37, 57.5, mix(cocoa, tan, 0.5), 1).flat();
    for (const double x : {29.4, 36.6}) {
        d.part();
        d.circle(room(x, 57), 15, bark).depth(3);
        d.circle(room(x, 57), 11, mix(tan, honey, 0.4)).flat();
        // Three lines right through the hub, 60 degrees apart, give six spokes.
        for (const double turn : {0.0, 60.0, 120.0})
            d.line_to(room(x, 57) + towards(turn) * -11, room(x, 57) + towards(turn) * 11, 1.6, bark)
                .detail();
    }
}

void plane(Drawing& d, const Moment& m) {
    d.outline = 2;
    hay_cart(d);
    towed_banner(d, m);
    d.part();
    // Wheels come before the hull: their struts begin at 43 and the hull reaches down to 43.6, so
    // it hides the joints.
    for (const double x : {94.0, 108.0}) {  // wheels
        d.line_to(room(x, 43), room(x + 1.4, 48), 4, slate);
        d.circle(room(x + 1.6, 48.8), 20, ink).depth(3);
        d.circle(room(x + 1.6, 48.8), 9, smoke).flat();
        d.part();
    }
    const Shape& hull = footing(d,
                                room({{44, 47},
                                      {58, 47},
                                      {82, 35},
                                      {122, 35},
                                      {125.4, 36.4},
                                      {126, 39},
                                      {124, 42},
                                      {116, 43.6},
                                      {86, 43.6},
                                      {61.4, 51},
                                      {44.4, 51}}),
                                paint, 3)
                            .depth(18);
    // The stripe runs from 40 to 130 and the hull only from 44 to 126, so it needs on(hull) to end
    // where the hull does.
    d.polygon(
         room({{40, 49.4}, {60, 49}, {84, 38.6}, {130, 38.6}, {130, 40}, {85, 40}, {61, 50.4}, {40, 50.8}}),
         canvas)
        .on(hull)
        .detail();
    d.part();  // its tail
    room.box(d, 68, 40, 70, 42.6, canvas, 5).depth(4);
    footing(d, room({{44, 47}, {44, 44.6}, {47, 45.4}, {49, 47}}), canvas, 3).depth(3);
    d.part();
    room.box(d, 88, 41.4, 118, 43.4, canvas, 8).depth(7);
    for (const double x : {103.0, 118.0}) d.line_to(room(x, 26), room(x - 2, 42), 3, slate).flat();
    d.part();
    room.box(d, 100, 23.9, 121, 26, canvas, 9).depth(7);
    // He comes after the hull, whose top is at 35, as his head reaches down to 36.
    pilot(d, m);
    d.part();
    footing(d, room({{92.4, 35}, {93.4, 32.6}, {94, 35}}), ice, 1).flat();
    d.part();  // its motor, and what one sees of the propeller
    room.box(d, 121.6, 35.4, 126, 42, steel, 10).depth(8);
    for (double y = 36.6; y < 41.4; y += 1.1) d.line_to(room(122.4, y), room(125.2, y), 1.4, slate).detail();
    d.part();
    d.ellipse(room(127.6, 38.6), 9, 150, mix(cream, sky, 0.4)).see_through(0.3).bare().flat();
    // This is the length of each half, not an angle: the blade shrinks to nothing as the wave
    // passes 0 and grows again, like a turning one seen from the side. Below 0 its ends merely
    // change places. With 140 it stays inside the disc of 150.
    const double blade = 140 * m.wave(3);
    d.stroke({room(127.6, 38.6) + Point{0, -blade}, room(127.6, 38.6) + Point{0, blade}}, {6}, cocoa).flat();
    d.circle(room(127.6, 38.6), 12, honey).depth(3);
}

const Table<Motif> airfield{{"spr_farmplane", plane}, {"spr_farmhay", hay_block}};

}  // namespace

}  // namespace art
