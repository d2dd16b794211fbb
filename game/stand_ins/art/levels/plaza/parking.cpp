/*
 * Draws a row of parked vans and three figures for the gaps: a tiny car, somebody who keeps a
 * space, and a warden. The vans are laid out in room coordinates by one helper that takes edges,
 * roof, colour and sign. The other three shift the drawing's placement first and then count from
 * there, which is why their speech can have a negative y. The warden rises along progress, and the
 * rest moves in a loop.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A row of vans, parked up a hill, and who is in the gaps
namespace art {

namespace {

constexpr half::InRoom street{0, 19};

// Its windscreen looks to the left, and whoever has waited in there for hours as well.
void van(Drawing& d, const Moment& m, double left, double right, double roof, Color paint,
         std::string_view sign) {
    // The height is the same for each van, so roof alone sets where it stands: 24 gives 31, and 22
    // gives 29. Wheels sit on the body's lower edge and are drawn first, so it hides their upper
    // halves.
    const double ground = roof + 7;
    for (const double x : {left + 3.4, right - 3.4}) {
        d.part();
        d.circle(street(x, ground - 1), 17, ink);
        d.circle(street(x, ground - 1), 8, steel).flat();
    }
    d.part();
    const Shape& body = street.box(d, left, roof, right, ground - 1, paint, 12).depth(12);
    street.box(d, left, ground - 2.6, right, ground - 2.1, cream, 0).detail().on(body);
    street.box(d, left + 0.9, roof + 0.9, left + 5.2, roof + 3.6, ice, 5).flat();
    // The driver bobs by a tenth of a unit, and left shifts his wave, so the four don't move in
    // time. His face is placed from this point on and follows it.
    const Point head = street(left + 3.2, roof + 2.7 + 0.1 * m.wave(1, left / 30));
    d.part();
    d.circle(head, 13, tan).flat();
    for (const double side : {-5.0, 4.0}) paint_bend(d, head + Point{side, -2}, 3.4, 2, 1.6);
    paint_bend(d, head + Point{0, 6}, 4, -2, 1.6);
    d.part();
    d.circle(street(left + 0.7, ground - 3.4), 7, lemon).depth(2);
    street.box(d, right - 0.8, ground - 3.8, right - 0.2, ground - 2.8, red, 1).flat();
    // Set 2 units right of the middle, to keep clear of the windscreen at the left.
    paint_centred(d, sign, street((left + right) / 2 + 2, roof + 1.1), 34, cream);
}

void vans(Drawing& d, const Moment& m) {
    d.outline = 3;
    // The vans leave gaps of 7, 7 and 8 units, from 31 to 38, 59 to 66 and 83 to 91.
    van(d, m, 0, 31, 24, sea, "SINCE MONDAY");
    van(d, m, 38, 59, 22, brick, "FISH");
    van(d, m, 66, 83, 20, moss, "ICE");
    van(d, m, 91, 112, 24, grape, "TOWED");
}

// From afar the gap looks free.
void tiny_car(Drawing& d, const Moment& m) {
    const double shakes = 2 * m.wave();
    // Moved down and enlarged so that the wheels meet the lower edge: their lowest point, 110,
    // comes to 57 + 118.8 = 175.8 in a picture 176 high. The speech at -48 still ends up inside,
    // at about 5.
    d.place = d.place.at({24, 57}).scaled(1.08, 1.08);
    for (const double x : {34.0, 126.0}) {
        d.part();
        d.circle({x, 92}, 18, ink);
        d.circle({x, 92}, 8, steel).flat();
    }
    d.part();
    d.blob({{6, 86}, {12, 48}, {44, 40}, {60, 8}, {112, 8}, {132, 42}, {154, 54}, {156, 86}}, honey).depth(9);
    d.polygon({{54, 42}, {66, 16}, {84, 16}, {84, 42}}, ice, 4).flat();
    d.polygon({{92, 42}, {92, 16}, {108, 16}, {122, 42}}, ice, 4).flat();
    d.circle({16, 62}, 7, cream).flat();
    d.part();
    paint_speech(d, "TAKEN!", {10, -48 + shakes}, 26, {66, 10});
}

// There is always one who keeps it for somebody.
void keeps_it(Drawing& d, const Moment& m) {
    // The legs end at 116, which with these 64 is the picture's full height of 180, and the speech
    // at -62 comes to 2.
    d.place = d.place.at({32, 64});
    for (const double x : {66.0, 94.0}) {
        d.part();
        d.line_to({x, 82}, {x, 116}, 8, slate).depth(3);
    }
    d.part();
    d.blob({{46, 92}, {50, 44}, {80, 34}, {110, 44}, {114, 92}}, rose).depth(8);
    // The side is also a factor of the wave, so one hand goes up while the other goes down.
    for (const double side : {-1.0, 1.0})
        d.stroke({{80 + side * 28, 50}, {80 + side * 62, 40 + side * 7 * m.wave()}}, {8, 7}, skin).depth(3);
    d.part();
    d.circle({80, 22}, 20, skin).depth(5);
    d.polygon({{60, 16}, {66, -2}, {94, -2}, {100, 16}}, bark, 5).flat();
    for (const double side : {-7.0, 7.0}) d.circle({80 + side, 22}, 3, ink).detail();
    d.circle({80, 32}, 4 + m.wave(), brick).detail();
    d.part();
    paint_speech(d, "KEPT!", {18, -62}, 26, {78, 8});
}

// He comes up behind whoever has found a space at last.
void warden(Drawing& d, const Moment& m) {
    // He starts 150 too low and is in place at progress 1. His coat ends at 320, the lower edge of
    // the picture, so no gap opens beneath him on the way up.
    d.place = d.place.at({0, 150 * (1 - m.progress)});
    d.blob({{40, 320}, {50, 190}, {110, 160}, {190, 160}, {250, 190}, {260, 320}}, night).depth(12);
    d.part();
    d.circle({150, 114}, 52, skin).depth(9);
    d.polygon({{88, 92}, {96, 58}, {150, 40}, {204, 58}, {212, 92}}, night, 8).depth(6);
    d.box(84, 86, 216, 98, ink, 4).flat();
    for (const double side : {-18.0, 18.0}) d.circle({150 + side, 114}, 6, ink).detail();
    paint_bend(d, {150, 138}, 20, -9, 4);
    d.part();
    d.box(20, 200, 94, 300, cream, 4).depth(5);
    paint_centred(d, "3.99", {57, 234}, 24, red);
    // The speech moves with him, as it shares his placement, and appears when less than 30 of the
    // way is left.
    if (m.progress > 0.8) paint_speech(d, "NO PARKING!", {8, 0}, 24, {130, 70});
}

const Table<Motif> pictures{{"plaza_vans", vans},
                            {"plaza_tinycar", tiny_car, 224, 176},
                            {"plaza_keepsit", keeps_it, 224, 180},
                            {"plaza_warden", warden, 320, 320}};

}  // namespace

}  // namespace art
