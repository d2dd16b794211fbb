/*
 * Paints the factory's face with its open mouth, and apart from it a pair of lamps and a winding
 * key. The building is laid out in room coordinates and stays the same at every moment; whatever
 * moves or lights up belongs to the other two pictures. These measure from their own width and
 * height and take their movement from the beat. Within the face the depths of mouth and shaft go
 * first, because the sheets, teeth and jaw have to close around them.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The factory looks like what it makes: parcels and visitors go in over its tongue, and leave through its
// hat. When the alarm rings it clenches its teeth.
namespace art {

namespace {

using half::InRoom;

constexpr Color sheet = rgb(124, 164, 178), dark_sheet = rgb(78, 108, 126), lamp_red = rgb(255, 74, 50);

void rivets(Drawing& d, const InRoom& in, double from, double to, double y) {
    // Both ends count, provided their distance is a multiple of 2: from 51 to 85 gives 18 rivets.
    // With any other distance the row stops short of its end.
    for (double x = from; x <= to; x += 2) d.circle(in(x, y), 4, lit(sheet, 0.45)).detail();
}

void factory(Drawing& d, const Moment&) {
    constexpr InRoom in{42, 1};
    d.part();  // what it has in its mouth
    in.box(d, 50, 16, 119, 28, shaded(brick, 0.4), 1).flat();
    for (int i = 0; i < 11; ++i) {
        const double x = 53 + i * 6.1;
        d.stroke(curve({in(x, 16.6), in(x + 1.4, 21), in(x, 27)}), {9, 11, 9}, shaded(brick, 0.5)).detail();
    }
    d.part();  // the shaft up into its hat
    // Fills the gap between the face, which ends at column 86, and the back of the head, which
    // begins at 92.
    in.box(d, 86, 6, 92, 18, shaded(slate, 0.42), 1).flat().bare();
    // Five arrows pointing up, 2.2 rows apart. The last tip is at 15 - 4 * 2.2 = 6.2, just below
    // the shaft's upper end at 6.
    for (int i = 0; i < 5; ++i)
        d.polygon(in({{87.4, 16.6 - i * 2.2},
                      {89, 15 - i * 2.2},
                      {90.6, 16.6 - i * 2.2},
                      {90.6, 17.4 - i * 2.2},
                      {89, 15.8 - i * 2.2},
                      {87.4, 17.4 - i * 2.2}}),
                  honey)
            .detail();

    d.part();  // its face
    footing(d, in({{50, 17}, {50, 9}, {56, 9}, {56, 6}, {86, 6}, {86, 17}}), sheet, 3).depth(14);
    in.box(d, 56, 6, 86, 8.6, dark_sheet, 2).detail();
    paint_text(d, "RARIVIDBOT", in(61, 6.5), 27, lemon);
    rivets(d, in, 51, 85, 16.2);
    for (const double x : {69.5, 78.5}) {
        d.part();
        d.circle(in(x, 12.4), 56, dark_sheet).depth(6);
    }
    d.part();
    d.circle(in(58.5, 14), 22, mix(sheet, rose, 0.6)).detail();
    // Reaches 0.4 into the face, whose edge is at 50, so that no gap opens between them.
    in.box(d, 44, 11, 50.4, 14, lamp_red, 14).depth(9);
    d.ellipse(in(45.8, 11.8), 12, 5, lit(lamp_red, 0.6)).detail();

    d.part();  // the back of its head, with the key that winds it up
    const Shape& back =
        footing(d, in({{92, 6}, {110, 6}, {120, 16}, {120, 17}, {92, 17}}), sheet, 2).depth(14);
    rivets(d, in, 93, 117, 16.2);
    d.circle(in(101, 11.6), 62, dark_sheet).detail().on(back);
    // Ten arms, one every 36 degrees. The disc of 44 drawn after them hides all but their outer
    // ends, which are left as the teeth of a cogwheel.
    for (int i = 0; i < 10; ++i)
        d.line_to(in(101, 11.6), in(101, 11.6) + towards(i * 36) * 56, 7, honey).detail().on(back);
    d.circle(in(101, 11.6), 44, honey).detail().on(back);
    d.circle(in(101, 11.6), 17, dark_sheet).detail().on(back);
    d.part();
    in.box(d, 103, 4, 105, 6.4, brick, 2).depth(5);
    in.box(d, 103, 4, 105, 4.6, cream, 1).detail();

    d.part();  // teeth, a press and the jaw
    // The fourth tooth is left out, as the long one below stands in its place, from column 62 to
    // 65.
    for (int i = 0; i < 8; ++i)
        if (i != 3) in.box(d, 51 + i * 4.0, 16.8, 54.4 + i * 4.0, 18.1, cream, 5).depth(3);
    d.part();
    in.box(d, 62, 16.6, 65, 26, cream, 9).depth(8);
    d.part();
    in.box(d, 74, 25, 76, 27.4, cream, 5).depth(5);
    d.part();
    in.box(d, 104, 16.6, 107, 25, steel, 2).depth(8);
    in.box(d, 103.4, 24.4, 107.6, 26, lamp_red, 3).depth(4);
    d.part();
    // It comes after the lower tooth and covers its foot. Its upper edge at 27 also laps over the
    // mouth, which goes down to 28.
    const Shape& jaw =
        footing(d, in({{46, 27}, {119, 27}, {119, 30}, {114, 33.4}, {54, 33.4}, {46, 30}}), sheet, 3)
            .depth(14);
    d.line_to(in(46, 27.4), in(119, 27.4), 7, rose).detail().on(jaw);
    rivets(d, in, 50, 116, 29.4);
    d.part();
    d.polygon(in({{90, 27}, {92, 26}, {92, 27}}), rose).detail();
}

// Lamps that nobody has switched on, until the pillar breaks
void lamps(Drawing& d, const Moment& m) {
    for (const double x : {-144.0, 144.0}) {
        const Point middle{m.width / 2 + x, m.height / 2};
        d.part();
        d.circle(middle, 76, m.frame ? lamp_red : shaded(slate, 0.3)).depth(10);
        if (m.frame) {
            d.circle(middle, 46, lemon).detail();
            // One turn for each beat. The pupil reaches 22 + 18 = 40 from the middle, so it stays
            // within the lemon disc of 46.
            d.circle(middle + towards(m.beat * 360) * 22, 18, ink).detail();
            // The brow slopes down towards the other lamp: on the left one its lower edge runs
            // from -84 to -34, on the right one the other way round. Together they frown.
            d.polygon({middle + Point{-84, x < 0 ? -84.0 : -34.0}, middle + Point{84, x < 0 ? -34.0 : -84.0},
                       middle + Point{84, -100}, middle + Point{-84, -100}},
                      dark_sheet, 4);
        } else {
            d.ellipse(middle + Point{-26, -30}, 17, 10, steel, 35).detail();
            d.line_to(middle + Point{-40, 8}, middle + Point{40, 8}, 7, ink).detail();
        }
    }
}

// Sticks in its neck, and turns as long as it is angry
void key(Drawing& d, const Moment& m) {
    constexpr Color brass = rgb(226, 168, 74);
    // A turn seen from the side: full width at beat 0, a quarter at 0.5, full again at 1, so the
    // loop closes without a jump. The 0.25 keeps the key from vanishing when it stands edge-on.
    const double wide = 0.25 + 0.75 * std::abs(std::cos(m.beat * pi));
    const Point middle{m.width * 0.56, m.height / 2};
    d.outline = 2;
    // Starts left of the picture, at -8, so that its end isn't seen.
    d.box(-8, middle.y - 20, middle.x, middle.y + 20, shaded(brass, 0.2), 4).depth(9);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        std::vector<Point> loop;
        // Seventeen points for sixteen steps: the last, at 360 degrees, meets the first and closes
        // the ring.
        for (int i = 0; i <= 16; ++i)
            loop.push_back(middle + Point{towards(i * 22.5).x * 92,
                                          side * 112 * wide + towards(i * 22.5).y * 84 * wide});
        d.stroke(loop, {24}, brass).depth(9);
    }
    d.part();
    // Covers the inner ends of both rings, which at full width pass 112 - 84 = 28 from the middle.
    d.circle(middle, 38, brass).depth(10);
}

const Table<Motif> pictures{{"factoryface", factory}, {"factorylamps", lamps}, {"factorykey", key}};

}  // namespace

}  // namespace art
