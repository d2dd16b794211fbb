// It was straight when it was posted, and its parcel said how to treat it.

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// Draws a brass tube bent up and down over a bed of straw, and as a second picture a sign on two
// cords. The flute is laid down from back to front: lining, straw, tube, what sits on the tube,
// and last the plank that covers its lowest parts. Places go through in_room, while radii, stroke
// widths and small offsets stay in drawing units. The helpers for plasters and notes draw around
// 0,0 by moving d.place, and put it back before they return.
constexpr half::InRoom in_room{26, 8};
constexpr Color brass = rgb(250, 206, 92);

// The old place is kept because the turn acts on what is drawn afterwards: without the last line
// the next plaster would be turned twice.
void plaster(Drawing& d, Point middle, double turn) {
    const Placement before = d.place;
    d.part();
    d.place = before.at(middle).turned(turn);
    d.box(-26, -9, 26, 9, lit(tan, 0.35), 8).depth(3);
    d.box(-8, -8, 8, 8, lit(tan, 0.65), 1).detail();
    d.place = before;
}

// The head's centre is 0,0, so the note tilts about its head. The stem starts at 7,-1, within the
// head's half-width of 10, and the head comes last to cover the joint.
void note(Drawing& d, Point head, double turn) {
    const Placement before = d.place;
    d.part();
    d.place = before.at(head).turned(turn);
    d.line_to({7, -1}, {7, -34}, 4, ink).detail();
    d.line_to({7, -33}, {18, -24}, 5, ink).detail();
    d.ellipse({}, 10, 7, ink).detail();
    d.place = before;
}

void flute(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // First and last point both lie at 25, the plank's upper edge, so the shape closes along it
    // and fills the room beneath the arches.
    const Shape& lining = footing(d,
                                  in_room({{28, 25},
                                           {36, 21},
                                           {50, 21},
                                           {58, 13},
                                           {64, 13},
                                           {74, 23},
                                           {84, 23},
                                           {94, 13},
                                           {110, 13},
                                           {122, 25}}),
                                  shaded(tan, 0.35), 2);
    for (int i = 0; i < 90; ++i) {  // straw, so that nothing happens to it
        const Point from = in_room(50 + i * 0.75, 15 + 10 * scatter(i));
        d.line_to(from, from + towards(scatter(i + 200) * 180) * 22, 2.4, mix(lemon, tan, 0.5))
            .detail()
            .on(lining);
    }
    d.part();
    // The outline runs right along the upper edge and comes back along the lower one; between 37
    // and 50 these lie at 20 and 23.4. Whoever moves a bend has to move it on both edges, and in
    // the lining and the shine too.
    const Shape& tube =
        footing(d,
                in_room({{27, 24.6},   {28, 24},      {36, 20},     {50, 20},     {58, 12},     {64, 12},
                         {74, 22},     {84, 22},      {94, 12},     {110, 12},    {122, 24},    {122.6, 24.8},
                         {118, 25},    {108.8, 15.4}, {95.2, 15.4}, {85.2, 25.4}, {72.8, 25.4}, {62.8, 15.4},
                         {59.2, 15.4}, {51.2, 23.4},  {37, 23.4},   {30, 27}}),
                brass, 3)
            .depth(14);
    d.stroke(in_room({{29, 24.1},
                      {36.2, 20.6},
                      {50.2, 20.6},
                      {58.2, 12.6},
                      {63.8, 12.6},
                      {73.8, 22.6},
                      {84.2, 22.6},
                      {94.2, 12.6},
                      {109.8, 12.6},
                      {120, 22.8}}),
             {5}, lit(brass, 0.6))
        .detail()
        .on(tube);
    for (const Point& each : {Point{38.6, 21.9}, {41.4, 21.9}, {76.4, 23.9}, {79, 23.9}, {81.6, 23.9}}) {
        d.part();
        d.circle(in_room(each.x, each.y), 16, lit(brass, 0.45)).depth(4);
        d.circle(in_room(each.x, each.y), 7, ink).detail();
    }
    d.part();  // the key that sticks up
    in_room.box(d, 47, 18, 49, 20.4, lit(brass, 0.45), 5).depth(4);
    // Two plasters per kink, 45 degrees either way, make a cross.
    for (const Point& kink : {Point{50.4, 21.7}, {61, 13.7}, {73.6, 23.8}, {84.6, 23.8}, {95, 13.8}})
        for (const double turn : {45.0, -45.0}) plaster(d, in_room(kink.x, kink.y), turn);
    for (const double x : {98.4, 103.4}) {  // it has seen better days
        d.part();
        d.circle(in_room(x, 13.7), 19, cream).depth(3);
        d.circle(in_room(x, 13.9) + Point{0, 5 + 2 * m.wave()}, 7, ink).detail();
        // The sign mirrors the brow: its outer end lies 3 lower and its inner end 5 higher, which
        // makes both eyes look worried.
        const double side = x < 100 ? -1 : 1;
        d.line_to(in_room(x, 12.5) + Point{side * 18, 3}, in_room(x, 12.5) + Point{-side * 12, -5}, 5, ink)
            .detail();
    }
    paint_bend(d, in_room(100.9, 15), 12, -5, 4);
    for (int i = 0; i < 2; ++i) {  // what comes out at its end
        // The two notes are half a beat apart: at beat 0.25 they have risen 0.25 and 0.75, so one
        // is at height 19.75 and the other at 16.25. Dividing by 2.0 matters, as whole numbers
        // would give both the same place.
        const double rises = std::fmod(m.beat + i / 2.0, 1);
        note(d, in_room(120 + rises * 3, 21.5 - rises * 7), 16 * m.wave());
    }
    d.part();
    in_room.box(d, 26.4, 25, 123.6, 28.3, tan, 2).depth(8);
    for (const double x : {27.2, 74.2, 121.2}) in_room.box(d, x, 25.1, x + 1.6, 28.2, lit(tan), 1).detail();
    paint_centred(d, "1 FLUTE", in_room(52, 25.6), 34, brick);
    paint_centred(d, "DO NOT BEND", in_room(98, 25.6), 34, brick);
}

// Hangs so low that one has to.
void do_not_bend(Drawing& d, const Moment&) {
    // The cords end at 168, 7 below the sign's upper edge, and are drawn first so that the sign
    // hides their ends.
    for (const double x : {26.0, 134.0}) d.line_to({x, 0}, {x, 168}, 4, tan);
    d.part();
    d.box(2, 161, 158, 254, red, 6).depth(6);
    d.box(9, 168, 151, 247, cream, 3).detail();
    paint_centred(d, "DO NOT", {80, 177}, 27, brick);
    paint_centred(d, "BEND", {80, 211}, 27, brick);
}

const Table<Motif> pictures{{"postflute", flute, 1568, 328}, {"postdonotbend", do_not_bend, 160, 256}};

}  // namespace

}  // namespace art
