/*
 * Paints a diver in section, as rooms stacked above one another with gratings and ladders between
 * them, and the pieces that go with him: face, heart, hatch and the boat above. diver() is one
 * still picture, built so that later parts cover the ends of earlier ones: hoses, arms, body,
 * helmet, then his finds. What moves has pictures of its own, driven by the moment: the face,
 * which also has an awake and an asleep state, the heart and the boat. Figures for diver, face and
 * boat are cells of the same room, so they can be matched across functions.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// He came to look for survivors, and fell asleep on the stairs. People float up through him, from his boots
// to his nose. For the escape he wakes, holds his breath, and all his hatches are open.
namespace art {

namespace {

constexpr Color canvas = rgb(236, 178, 92), copper = rgb(214, 116, 66), brass = rgb(255, 214, 112),
                lead = rgb(104, 110, 134), rubber = rgb(214, 72, 84), lining = rgb(92, 52, 84),
                cheek = rgb(250, 190, 150);

// Three pictures, each with its own corner, but one set of coordinates: 75, 30 means the same
// place in the room through in_room and in_helmet. Figures for the boat are negative because it
// lies above the room's zero.
constexpr half::InRoom in_room{8, 5}, in_boat{0, -17}, in_helmet{63, 13};

// Bolts sit in the middle of equal steps, half a step from both ends. Eight between 59 and 75
// start at 60 and come every 2 cells.
void bolts(Drawing& d, Point from, Point to, int many) {
    for (int i = 0; i < many; ++i) d.circle(blend(from, to, (i + 0.5) / many), 3.4, brass).detail();
}

// A hollow of the suit, with the road along its lower edge
const Shape& hollow(Drawing& d, double from_x, double from_y, double to_x, double to_y) {
    // Gives back the box, so that callers can put socks, food or ribs on it. It paints over
    // whatever was there, so anything inside a hollow has to be drawn after it.
    d.part();
    const Shape& room =
        in_room.box(d, from_x, from_y, to_x, to_y, lining, 3).fade(shaded(lining, 0.25)).flat();
    // Every other column starts one cell lower. The term is worked out from left to right in whole
    // numbers: 62 % 4 / 2 is 1 and 64 % 4 / 2 is 0, so the dots are staggered.
    for (double x = from_x + 1; x < to_x - 1; x += 2)  // quilted, against the cold
        for (double y = from_y + 1 + int(x) % 4 / 2; y < to_y; y += 2)
            d.circle(in_room(x, y), 1.6, lit(lining, 0.16)).detail().on(room);
    return room;
}

void grating(Drawing& d, double from_x, double to_x, double y) {  // a bubble passes it, boots don't
    d.part();
    // The dark box is two cells deep, which is the thickness of the floor between two hollows: the
    // belly ends at 82 and the legs start at 84. The brass on top marks the level one stands on.
    in_room.box(d, from_x, y, to_x, y + 2, shaded(lining, 0.2), 0).flat();
    in_room.box(d, from_x, y, to_x, y + 0.5, brass, 2).flat();
    for (double x = from_x + 0.5; x < to_x; ++x) d.circle(in_room(x, y + 0.25), 2, copper).detail();
}

// For whoever wants to go back down
void ladder(Drawing& d, double x, double from, double to) {
    d.part();
    // from is the upper end. The first rung is 0.8 below it and the others follow one cell apart;
    // the rails come afterwards and cover the ends of the rungs.
    for (double rung = from + 0.8; rung < to; rung += 1)
        d.line_to(in_room(x + 0.15, rung), in_room(x + 0.85, rung), 1.3, copper).flat();
    for (double side : {0.15, 0.85})
        d.line_to(in_room(x + side, from), in_room(x + side, to), 1.7, brass).flat();
}

void hose(Drawing& d, const std::vector<Point>& road) {
    // road is where one walks, in cells. It is turned into drawing units first, because the shift
    // below is in those. Down by cell - 1 with a radius of cell - 1.5 leaves the top of a level
    // hose half a unit below the road.
    std::vector<Point> line = in_room(road);
    for (Point& each : line) each.y += half::cell - 1;
    d.part();
    d.stroke(line, std::vector<double>(line.size(), half::cell - 1.5), rubber).depth(7);
    // Starts at 1, as each piece needs the point before it; a road with fewer than two points gets
    // no rings.
    for (std::size_t i = 1; i < line.size(); ++i) {
        // One ring for each full 20 units: a piece of 50 gets two, at a quarter and three
        // quarters. A piece shorter than 20 gets none, and then the division by rings is never
        // reached.
        const int rings = int(length(line[i] - line[i - 1]) / 20);
        for (int ring = 0; ring < rings; ++ring) {
            const Point at = blend(line[i - 1], line[i], (ring + 0.5) / rings);
            d.line_to(at + Point{0, -12}, at + Point{0, 12}, 1.8, shaded(rubber, 0.25)).detail();
        }
    }
}

// to is 1 for a hand that points right and -1 for left, and mirrors all offsets across. The
// fingers are drawn first, 22 apart, so that the palm covers their roots.
void glove(Drawing& d, Point wrist, double to) {
    d.part();
    for (int finger = 0; finger < 4; ++finger)
        d.stroke(
             {wrist + Point{to * (14 + finger * 22.0), 8}, wrist + Point{to * (20 + finger * 22.0), 44.0}},
             {11, 9}, shaded(lead, finger % 2 * 0.1))
            .depth(4);
    d.part();
    d.polygon({wrist + Point{-to * 18, 0}, wrist + Point{to * 92, 0}, wrist + Point{to * 92, 26},
               wrist + Point{-to * 18, 40}},
              lead, 9)
        .depth(8);
}

// Ten stripes of two cells fill the height of the legs from 84 to 104. They are half see-through,
// so the quilting still shows; if the hollow changes its height, the count has to follow.
void socks(Drawing& d, const Shape& legs) {
    for (double x : {65.0, 80.0}) {
        for (int stripe = 0; stripe < 10; ++stripe)
            in_room.box(d, x, 84 + stripe * 2, x + 6, 86 + stripe * 2, stripe % 2 ? cream : rubber, 0)
                .detail()
                .see_through(0.5)
                .on(legs);
        in_room.box(d, x - 0.4, 86.4, x + 6.4, 87.4, teal, 3).detail().see_through(0.7).on(legs);
    }
}

void lunch(Drawing& d, const Shape& belly) {  // he has packed enough for two
    d.ellipse(in_room(75, 76), 170, 62, shaded(lining, 0.35)).detail().on(belly);
    d.polygon({in_room(66, 79), in_room(74, 70), in_room(78, 80)}, honey, 5).see_through(0.8);
    // The middle slice sits 3 cells higher than its neighbours: slice % 2 * 3 gives 0, 3, 0.
    for (int slice = 0; slice < 3; ++slice)
        d.circle(in_room(71.4 + slice * 2.2, 77.6 - slice % 2 * 3), 11, red).detail();
    d.part();
    d.blob({in_room(77, 73), in_room(81, 70), in_room(85, 73), in_room(87.6, 70.6), in_room(87.6, 76),
            in_room(85, 74), in_room(81, 76.4)},
           ice)
        .depth(5);
    d.circle(in_room(79.2, 72.6), 4, ink).detail();
    for (int pea = 0; pea < 14; ++pea)
        d.circle(in_room(64 + scatter(pea) * 22, 79.4 + scatter(pea, 1) * 1.8), 6, leaf).flat();
}

// Both arms begin inside the outline of the suit, which runs from 58 to 92, so body() has to come
// later to hide the shoulders.
void arms(Drawing& d) {
    d.part();
    const Shape& raised = d.polygon(in_room({{89, 42},
                                             {92, 42},
                                             {112, 32},
                                             {126, 32},
                                             {138, 26},
                                             {138, 32},
                                             {126, 38},
                                             {112, 38},
                                             {92, 48},
                                             {89, 50}}),
                                    canvas, 4)
                              .depth(16);
    // The creases are longer than the sleeve is thick, 30 to 50 against 32 to 38 at the elbow, and
    // leave it to on() to keep them on the cloth.
    for (double x : {97.0, 104.0, 111.0, 128.0})
        d.stroke(curve({in_room(x, 30), in_room(x + 1.6, 38), in_room(x, 50)}), {3}, shaded(canvas, 0.2))
            .detail()
            .on(raised);
    glove(d, in_room(138, 26), 1);
    d.part();
    const Shape& lowered =
        d.polygon(in_room({{60, 60}, {58, 60}, {16, 81}, {10, 81}, {10, 87}, {17, 87}, {60, 66}}), canvas, 4)
            .depth(16);
    for (double x : {24.0, 33.0, 42.0, 51.0})
        d.stroke(curve({in_room(x, 58), in_room(x - 1.6, 72), in_room(x, 88)}), {3}, shaded(canvas, 0.2))
            .detail()
            .on(lowered);
    glove(d, in_room(17, 81), -1);

    d.part();  // it has stopped when he did
    // The strap goes from 32 to 38, exactly the thickness of the sleeve here.
    in_room.box(d, 118.6, 32, 124.4, 38, shaded(rubber, 0.3), 6).depth(5);
    d.part();
    in_room.box(d, 120, 28, 123, 31, brass, 10).depth(6);
    d.circle(in_room(121.5, 29.5), 17, cream).flat();
    d.line_to(in_room(121.5, 29.5), in_room(121.5, 28.8), 2, ink).detail();
    d.line_to(in_room(121.5, 29.5), in_room(122.1, 29.8), 2, ink).detail();
    for (double x : {120.3, 122.7}) d.line_to(in_room(x, 30.9), in_room(x, 32), 2.4, brass);
}

// The whole suit comes first and the hollows are painted into it from the legs up: 84 to 104, 62
// to 82 and 48 to 60. Two cells stay between them as floors. Gratings and ladders have to wait
// until the hollows are done, or they would vanish under the lining.
void body(Drawing& d) {
    d.part();
    const Shape& suit = in_room.box(d, 58, 44, 92, 104, canvas, 8).depth(30);
    for (double x : {59.4, 90.6})
        d.line_to(in_room(x, 46), in_room(x, 100), 2, shaded(canvas, 0.25)).detail().on(suit);
    d.part();  // the belt, with what keeps him down
    in_room.box(d, 57.8, 61, 92.2, 62, shaded(rubber, 0.35), 3).depth(3);
    const Shape& legs = hollow(d, 61, 84, 89, 104);
    socks(d, legs);
    // The ways out at both sides reach 0.2 into the hollow, so that no strip of canvas is left
    // between them, and end at the edge of the suit.
    hollow(d, 58, 101, 61.2, 104);
    hollow(d, 88.8, 101, 92, 104);
    const Shape& belly = hollow(d, 61, 62, 89, 82);
    lunch(d, belly);
    const Shape& chest = hollow(d, 61, 48, 89, 60);
    // Ribs bow away from the middle at 75: those on the left by -1.6, those on the right by 1.6.
    for (double x : {64.0, 68.0, 82.0, 86.0})
        d.stroke(curve({in_room(x, 48), in_room(x + (x < 75 ? -1.6 : 1.6), 54), in_room(x, 60)}), {6}, cream)
            .detail()
            .see_through(0.4)
            .on(chest);
    hollow(d, 58, 55, 61.2, 60);
    hollow(d, 88.8, 55, 92, 60);
    grating(d, 61, 66, 82);
    grating(d, 84, 89, 60);
    // Each ladder stands under its grating and ends on the next floor: this one is in the column
    // from 65 to 66, below the grating from 61 to 66, and goes down to 104.
    ladder(d, 65, 82.4, 104);
    ladder(d, 84, 60.4, 82);
    d.part();  // lead boots, from the side
    // The boots end at 101, where the ways out begin, and so leave them open.
    for (double x : {58.0, 89.0}) in_room.box(d, x, 97.6, x + 3, 101, lead, 4).depth(6);
}

void helmet(Drawing& d) {
    d.part();
    const Shape& dome = d.polygon(in_room({{60, 20},
                                           {66, 17},
                                           {84, 17},
                                           {90, 20},
                                           {90, 35},
                                           {92, 42},
                                           {92, 48},
                                           {58, 48},
                                           {58, 44},
                                           {60, 42}}),
                                  copper, 5)
                            .depth(18);
    // The rows of bolts leave out 75 to 82, where the neck comes through from 76 to 81.
    bolts(d, in_room(59, 45.5), in_room(75, 45.5), 8);
    bolts(d, in_room(82, 45.5), in_room(92, 45.5), 5);
    for (double y : {24.0, 30.0, 36.0}) d.circle(in_room(61.5, y), 4, brass).detail().on(dome);
    for (double y : {24.0, 30.0}) d.circle(in_room(88.5, y), 4, brass).detail().on(dome);
    d.part();
    // The window is 62.6 to 87.4 wide and ends at 42. The outline in face() keeps within that,
    // with 64 to 86 and a chin at 41.9.
    in_room.box(d, 62.6, 21.6, 87.4, 42, shaded(copper, 0.45), 26).flat();
    in_room.box(d, 86, 35, 91, 42, shaded(copper, 0.45), 3).flat();
    hollow(d, 76, 42, 81, 48.2);
    grating(d, 76, 81, 42);
    // This ladder goes on through the chest down to 60, so the helmet has to be drawn after the
    // body, whose chest would cover it.
    ladder(d, 80, 42.4, 60);
    d.part();  // the periscope
    in_room.box(d, 73, 14, 77, 17.2, brass, 8).depth(6);
}

void diver(Drawing& d, const Moment&) {
    // The hoses end at 60 and 90, on the sides of the dome, and are drawn first so that it covers
    // their ends.
    hose(d, {{18.6, 11.2}, {36, 20}, {60, 20}});
    hose(d, {{90, 20}, {94, 20}, {122, 6}, {149, 6}});
    arms(d);
    body(d);
    helmet(d);
    d.part();  // what he found so far: a chest, and his own sandwich box
    const Shape& found = footing(d, in_room({{28, 104}, {28, 101}, {36, 101}, {42, 104}}), cocoa, 4).depth(8);
    for (double x : {29.4, 33.8}) in_room.box(d, x, 101, x + 0.8, 104, brass, 0).detail().on(found);
    in_room.box(d, 31.4, 101.8, 32.8, 103, brass, 4).flat();
    d.part();
    in_room.box(d, 102, 101, 110, 104, teal, 8).depth(8);
    in_room.box(d, 102, 101.9, 110, 102.2, shaded(teal, 0.4), 0).detail();
    in_room.box(d, 105.2, 101.5, 106.8, 102.7, brass, 4).flat();
}

// As large as the helmet. Awake he can't breathe out, and looks at who has just run through his chest.
void face(Drawing& d, const Moment& m) {
    const bool awake = m.says("awake");
    // Asleep the cheeks go in and out around their normal size; awake they stay blown up by 10 and
    // only tremble by 4.
    const double puff = awake ? 10 + m.wave() * 4 : m.wave() * 3;
    d.blob({in_helmet(64.4, 41.9), in_helmet(64, 33), in_helmet(66, 26), in_helmet(75, 22.6),
            in_helmet(84, 26), in_helmet(86, 33), in_helmet(85.6, 41.9)},
           awake ? mix(cheek, rose, 0.45 + 0.15 * m.wave()) : cheek)
        .depth(12);
    for (double x : {68.0, 82.0})
        d.ellipse(in_helmet(x, 36.6), 30 + puff, 24 + puff, rose).detail().see_through(0.5);
    for (double x : {70.6, 79.4}) {
        d.part();
        const Point eye = in_helmet(x, 30);
        if (awake) {
            d.ellipse(eye, 31, 35, cream).flat();
            // The glint moves by the same wave as the pupil, so it stays in its place on it. Pupil
            // and swing fit into the white: 9 across and 8 down is about 12, and another 12 for
            // the radius is well below 31.
            d.circle(eye + Point{m.wave() * 9, 8}, 12, ink).detail();
            d.circle(eye + Point{m.wave() * 9 - 4, 3}, 4, cream).detail();
        } else {
            paint_bend(d, eye, 26, 12, 4);
            for (int lash = -1; lash <= 1; ++lash)
                d.line_to(eye + Point{lash * 15.0, 10}, eye + Point{lash * 19.0, 20}, 2.4, ink).detail();
        }
        d.stroke({eye + Point{-28, awake ? -52.0 : -30.0}, eye + Point{28, awake ? -52.0 : -30.0}}, {8, 8},
                 rust);
    }
    d.part();
    d.ellipse(in_helmet(75, 34), 27, 23, mix(cheek, red, 0.4)).depth(6);
    d.part();
    // Awake the mouth is small and keeps still, as he holds his breath; asleep it opens and closes
    // with the wave.
    if (awake) {
        d.ellipse(in_helmet(75, 39), 11, 7, brick).flat();
    } else {
        d.ellipse(in_helmet(75, 39), 20, 12 + m.wave() * 5, brick).flat();
    }
    for (double side : {-1.0, 1.0})
        d.blob({in_helmet(75, 36.2), in_helmet(75 + side * 3, 35.8), in_helmet(75 + side * 6.8, 38.6),
                in_helmet(75 + side * 7.4, 37.2), in_helmet(75 + side * 6.4, 40),
                in_helmet(75 + side * 3, 38.4), in_helmet(75, 37.6)},
               rust)
            .depth(4);
    d.part();  // one more eye, for who runs over his head
    // This has to stay on the periscope that helmet() paints from 73 to 77 and from 14 to 17.2. It
    // is the reason why in_helmet starts as high as 13.
    const Point lens = in_helmet(75, 15.4);
    d.circle(lens, 20, awake ? cream : shaded(cheek, 0.1)).flat();
    if (awake) {
        // Swing and radius make 19, one less than the lens.
        d.circle(lens + Point{m.wave() * 9, 0}, 10, ink).detail();
        d.circle(lens + Point{m.wave() * 9 - 3, -4}, 3, cream).detail();
    } else {
        d.line_to(lens + Point{-19, 2}, lens + Point{19, 2}, 2.6, ink).detail();
    }
    d.part();  // the glass
    d.stroke(curve({in_helmet(65, 33), in_helmet(66.4, 26.6), in_helmet(70.6, 23.8)}), {3, 6, 3}, cream)
        .detail()
        .see_through(0.6);
}

// One slides below it. It doesn't mind, but it notices.
void heart(Drawing& d, const Moment& m) {
    // The beat jumps between two sizes and doesn't swell. Only the outer points use it: 38 becomes
    // about 35, while the tip and the notch stay where they are.
    const double beat = m.wave() > 0.3 ? 1.0 : 0.92, middle = m.width / 2;
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{middle + side * 14, 0}, {middle + side * 22, 30}, {middle + side * 12, 64}}),
                 {9, 8, 9}, side > 0 ? sea : brick);
    d.part();
    d.blob({{middle, m.height - 2},
            {middle - 38 * beat, 112},
            {middle - 34 * beat, 66},
            {middle - 12, 58},
            {middle, 72},
            {middle + 12, 58},
            {middle + 34 * beat, 66},
            {middle + 38 * beat, 112}},
           red)
        .depth(9);
    d.ellipse({middle - 18, 84}, 8, 12, rose, 20).detail();
}

// Sizes come from the moment, so the hatch fits a picture of other proportions; the wheel follows
// the width alone.
void hatch(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, copper, 5).depth(6);
    for (double y : {8.0, m.height - 8})
        for (double x : {8.0, m.width - 8}) d.circle({x, y}, 2.6, brass).detail();
    d.circle({m.width / 2, m.height / 2}, m.width * 0.3, brass).depth(3);
    d.circle({m.width / 2, m.height / 2}, m.width * 0.17, shaded(copper, 0.5)).flat();
}

void colleague(Drawing& d, Point seat, double to, Color shirt, const Moment& m) {
    d.part();
    d.blob({seat + Point{-22, 0}, seat + Point{-18, -50}, seat + Point{18, -50}, seat + Point{22, 0}}, shirt)
        .depth(6);
    d.stroke({seat + Point{0, -42}, seat + Point{to * 26, -26}, seat + Point{to * 44, -34 + m.wave() * 3}},
             {8, 7, 7}, shirt);
    for (int card = 0; card < 3; ++card) {
        // Each card is turned about its lower edge, by -18, 0 and 18, with the drawing's place
        // moved to the hand. The old place must come back afterwards, or the turns would add up
        // and take the head along.
        const Placement before = d.place;
        d.place = d.place.at(seat + Point{to * 48, -36 + m.wave() * 3}).turned(card * 18 - 18);
        d.box(-5, -20, 5, 0, cream, 2).flat();
        d.place = before;
    }
    d.part();
    d.circle(seat + Point{to * 3, -66}, 19, skin).depth(5);
    d.circle(seat + Point{to * 10, -68}, 2.6, ink).detail();
    d.blob({seat + Point{-20, -68}, seat + Point{-18, -88}, seat + Point{18, -88}, seat + Point{20, -72}},
           rubber);
}

// Up here two people pump air for him. They are in the middle of a game.
void boat(Drawing& d, const Moment& m) {
    const Shape& hull =
        footing(d, in_boat({{0, -8}, {141, -8}, {141, -5}, {139.4, -4.2}, {0, -4.2}}), rgb(242, 236, 220), 4)
            .depth(10);
    in_boat.box(d, 0, -7.2, 141, -6.2, rubber, 0).detail().on(hull);
    for (int plank = 0; plank < 24; ++plank)
        d.line_to(in_boat(4 + plank * 6.0, -5.6), in_boat(7.6 + plank * 6.0, -5.6), 1.6, smoke)
            .detail()
            .on(hull);
    d.part();  // the pump goes by itself for a while
    footing(d, in_boat({{96, -8}, {96, -11}, {104, -11}, {110, -8}}), teal, 4).depth(10);
    d.circle(in_boat(100, -9.4), 15, brass).depth(4);
    // One turn of the crank for each whole beat; at 12 long it stays within the wheel's 15.
    d.line_to(in_boat(100, -9.4), in_boat(100, -9.4) + towards(m.beat * 360) * 12, 2, ink).detail();
    d.part();
    const Shape& bucket =
        footing(d, in_boat({{28, -11}, {33, -11}, {32.4, -8}, {28.6, -8}}), steel, 4).depth(8);
    in_boat.box(d, 28, -10.2, 33, -9.9, smoke, 0).detail().on(bucket);
    // They face each other across the table, which is drawn after them and so stands in front of
    // their hands.
    colleague(d, in_boat(58, -8), 1, teal, m);
    colleague(d, in_boat(70, -8), -1, orchid, m);
    d.part();
    in_boat.box(d, 60, -11, 68, -9, tan, 4).depth(6);
    for (int card = 0; card < 4; ++card)
        in_boat.box(d, 61.4 + card * 1.4, -11.3, 62.4 + card * 1.4, -11, cream, 1).flat();
    d.part();
    footing(d, in_boat({{65.6, -11}, {65.4, -12.8}, {67, -12.8}, {66.8, -11}}), ice, 2).depth(3);
}

const Table<Motif> pictures{
    {"spr_lagoon_diver", diver},      {"spr_lagoon_diverface", face}, {"spr_lagoon_diverheart", heart},
    {"spr_lagoon_diverhatch", hatch}, {"spr_lagoon_pumpboat", boat},
};

}  // namespace

}  // namespace art
