/*
 * Paints the coach from the side, cut open, in two states told apart by asking the moment for
 * "awake". coach() works from back to front: lining, windows, driver, passengers, then roof and
 * floor over them, and the luggage last; asleep, the wheels follow. The helpers place things in
 * cells through in_coach and add offsets in the drawing's own units for heads and faces. Nothing
 * here turns the picture: asleep, hands, hair and luggage are simply drawn as though down were
 * towards the roof.
 */
#include "game/stand_ins/art/ground.h"

// Fifty-two pensioners have paid for the whole trip. They hang in their belts until the coach comes down, and
// from then on they cheer. One cell here is two of the room.
namespace art {

namespace {

constexpr Color paint = rgb(255, 188, 84), lining = rgb(250, 226, 190), trim = rgb(208, 84, 78),
                pane = rgb(150, 214, 228);

constexpr half::InRoom in_coach{0, 0};  // standing: its roof is up here, and its floor at 14

// x is the middle of the head, and who is the seat number, which picks the looks. Shirts repeat
// after five and hair after four, so the nine of them all differ: seats 1 and 6 share a rose
// shirt, but one has steel hair and the other cocoa. It also shifts the wave, so that neighbours
// don't move as one.
void passenger(Drawing& d, const Moment& m, double x, int who) {
    const bool awake = m.says("awake");
    const Color hairs[] = {smoke, lit(steel, 0.5), cocoa, orchid}, shirts[] = {teal, rose, moss, sea, grape};
    d.part();
    in_coach.box(d, x - 1.5, 8.4, x + 1.6, 14, trim, 6).depth(4);  // the seat
    d.part();
    d.blob({in_coach(x - 1, 13), in_coach(x - 1, 9.8), in_coach(x + 1, 9.8), in_coach(x + 1.1, 13)},
           shirts[who % 5]);
    const Point head = in_coach(x, 8.4);
    const double wave = m.wave(1, who * 0.3) * 5;
    for (double side : {-1.0, 1.0})  // asleep, their arms hang to where down is
        d.stroke({head + Point{side * 14, 28}, head + Point{side * 24, awake ? 4 + wave : 6},
                  head + Point{side * (awake ? 19 + wave / 2 : 25), awake ? -18 - wave : -20 + wave / 2}},
                 {4, 4, 5}, skin);
    d.part();
    d.circle(head, 14, who % 3 ? skin : tan).depth(4);
    const Color hair = hairs[who % 4];
    if (awake) {
        d.blob({head + Point{-14, -2}, head + Point{-9, -16}, head + Point{9, -16}, head + Point{14, -2},
                head + Point{0, -8}},
               hair);
        for (double side : {-1.0, 1.0}) d.circle(head + Point{side * 5, -1}, 2.2, ink).detail();
        d.ellipse(head + Point{0, 7}, 5, 4 + std::abs(wave) / 3, brick).detail();
    } else {
        // Loose hair falls towards the roof like the arms: y grows downwards, so -25 is above the
        // head.
        for (int lock = -2; lock <= 2; ++lock)
            d.stroke({head + Point{lock * 5.0, -9}, head + Point{lock * 6.0 + wave / 3, -25}}, {4, 2}, hair);
        for (double side : {-1.0, 1.0})
            d.line_to(head + Point{side * 5 - 3, 0}, head + Point{side * 5 + 3, 0}, 1.4, ink).detail();
        d.ellipse(head + Point{0, 7}, 3, 2.4, brick).detail();
    }
    d.line_to(in_coach(x - 1, 9.9), in_coach(x + 1.1, 12.6), 2, ink).detail();
}

// from_y is the top edge and the case is 1.5 high, so one that is to stand on the floor at 14 has
// to start at 12.5.
void suitcase(Drawing& d, double from_x, double from_y, Color color) {
    d.part();
    in_coach.box(d, from_x, from_y, from_x + 2, from_y + 1.5, color, 5).depth(4);
    for (double x : {0.4, 1.35})
        in_coach.box(d, from_x + x, from_y, from_x + x + 0.25, from_y + 1.5, honey, 0).detail();
}

// He has the best seat, and one runs up his windscreen.
void driver(Drawing& d, const Moment& m) {
    const bool awake = m.says("awake");
    d.part();
    in_coach.box(d, 5.4, 8.6, 8.6, 14, ink, 6).depth(4);
    d.part();
    d.blob({in_coach(5.6, 13.6), in_coach(5.6, 9.6), in_coach(8.2, 9.6), in_coach(8.4, 13.6)}, sea);
    const Point head = in_coach(6.8, 7.8);
    d.part();
    d.ellipse(head, 22, 20, skin).depth(4);
    d.blob({head + Point{-26, -8}, head + Point{-18, -24}, head + Point{18, -24}, head + Point{20, -8}}, sea);
    d.blob({head + Point{-16, 6}, head + Point{-5, 2}, head + Point{6, 6}, head + Point{-5, 10}}, smoke);
    // Both eyes are moved 4 to the left, to -11 and 3, since he sits at the left end and looks out
    // of it.
    for (double side : {-1.0, 1.0}) {
        const Point eye = head + Point{side * 7 - 4, -2};
        if (awake)
            d.circle(eye, 3, ink).detail();
        else
            d.line_to(eye - Point{3, 0}, eye + Point{3, 0}, 1.4, ink).detail();
    }
    d.part();
    d.ellipse(in_coach(4.6, 10.4), 6, 22, slate, 14 + (awake ? m.wave() * 20 : 0)).depth(3);
    d.stroke({in_coach(6.4, 10), in_coach(5.6, 11.2), in_coach(4.7, 10.2)}, {6, 5, 6}, lit(sea, 0.2));
}

void skis(Drawing& d, double from_x, double from_y, double to_y) {
    for (double x : {0.0, 1.0}) {
        d.part();
        in_coach.box(d, from_x + x, from_y, from_x + x + 1, to_y, x > 0 ? red : sky, 7).depth(3);
        in_coach.box(d, from_x + x + 0.3, from_y + 2, from_x + x + 0.7, to_y - 2, cream, 2).detail();
    }
    d.part();
    in_coach.box(d, from_x - 0.2, (from_y + to_y) / 2 - 0.4, from_x + 2.2, (from_y + to_y) / 2 + 0.4, ink, 2)
        .flat();
}

void coach(Drawing& d, const Moment& m) {
    const bool awake = m.says("awake");
    in_coach.box(d, 0, 1, 64, 15, lining, 12).flat();
    // Ten panes, 5 wide and 6 apart, which leaves a post of one cell between them; the last runs
    // from 56.6 to 61.6.
    for (int window = 0; window < 10; ++window) {
        d.part();
        const Shape& view = in_coach.box(d, 2.6 + window * 6, 3.4, 7.6 + window * 6, 7.6, pane, 8).flat();
        d.line_to(in_coach(3.6 + window * 6, 7), in_coach(5.6 + window * 6, 4), 3, lit(pane, 0.5))
            .detail()
            .on(view);
    }
    driver(d, m);
    // Seat 0 would be at 5, on top of the driver, so they start with 1 at 11 and end with 9 at 59.
    for (int seat = 1; seat < 10; ++seat) passenger(d, m, 5 + seat * 6, seat);

    d.part();  // roof, floor, and the end that is still there
    // The gap in the roof moves with the state: awake it is open from 1 to 5, asleep from 3 to 8.
    if (awake) {
        in_coach.box(d, 0, 0, 1, 15, paint, 4).depth(5);
        in_coach.box(d, 5, 0, 64, 2, paint, 8).depth(5);
    } else {  // somebody has opened the hatch for air
        in_coach.box(d, 0, 0, 3, 2, paint, 8).depth(5);
        in_coach.box(d, 8, 0, 64, 2, paint, 8).depth(5);
        in_coach.box(d, 0, 0, 2, 15, paint, 8).depth(5);
    }
    d.part();
    const Shape& sill = in_coach.box(d, 0, 14, 64, 16, paint, 8).depth(6);
    in_coach.box(d, 0, 14.7, 64, 15.2, trim, 0).detail().on(sill);
    // Awake the luggage stands on the floor, and the return leaves out the wheels.
    if (awake) {
        suitcase(d, 50, 12.5, cocoa);
        skis(d, 34, 2, 13.5);
        suitcase(d, 18, 12.5, moss);
        return;
    }
    // Asleep the suitcases lie against the roof instead, whose lower edge is at 2.
    suitcase(d, 26, 2, cocoa);
    skis(d, 40, 2.5, 14);
    suitcase(d, 54, 2, moss);
    for (double x : {9.0, 13.6, 52.0}) {
        d.part();
        d.circle(in_coach(x, 17.2), 32, ink).flat();
        d.circle(in_coach(x, 17.2), 16, steel).depth(4);
    }
}

const Table<Motif> pictures{{"spr_lagoon_coach", coach, 1024, 320}};

}  // namespace

}  // namespace art
