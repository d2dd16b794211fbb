/*
 * Draws the waiter, the lid over a course and the olive found under it. The waiter is placed in
 * room coordinates through his own InRoom, the other two in plain picture units. He moves with the
 * moment's wave, whereas lid and olive choose what they show by its frame.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three courses under their lids, and whoever serves them has all day
namespace art {

namespace {

constexpr Color glove = rgb(250, 248, 240), silver = rgb(196, 206, 222);

// The picture shows 1 to 43 across and 6 to 18 down, 16 units to a step. His coat ends at 19, so
// its lower edge lies outside.
void waiter(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{1, 6};
    d.outline = 4;
    d.part();
    d.polygon(in({{31, 19}, {32, 14.6}, {35, 13.4}, {41, 13.4}, {44, 19}}), ink, 12).depth(10);
    d.polygon(in({{36.4, 13.4}, {39.6, 13.4}, {38, 18.4}}), cream, 2).flat();
    d.part();
    // One triangle, mirrored about x 38, makes the bow tie: side -1 ends at 36.4, side 1 at 39.6.
    for (const double side : {-1.0, 1.0})
        d.polygon(in({{38, 14}, {38 + side * 1.6, 13.2}, {38 + side * 1.6, 14.8}}), red, 3).depth(3);
    d.part();
    d.ellipse(in(38, 10.2), 42, 54, skin).depth(10);
    d.blob(in({{35.4, 8.6}, {36, 6.8}, {38, 6.4}, {40, 6.8}, {40.6, 8.6}, {38, 7.8}}), ink);
    d.part();
    paint_eyes(d, in(37.8, 9.6), 34, 12, {-0.7, m.wave()});
    d.ellipse(in(37.6, 10.8), 9, 7, rose).depth(3);
    d.part();
    d.stroke(curve({in(35.6, 11.4), in(36.6, 12.2), in(37.8, 11.7), in(39, 12.2), in(40, 11.4)}),
             {2, 5, 4, 5, 2}, ink);
    d.part();
    d.stroke(curve({in(33, 15.6), in(30, 17.2), in(27, 17.4)}), {16, 13}, ink).depth(6);
    d.part();
    // The glove begins at the very point where the sleeve ends, so both have to move together.
    d.stroke({in(27, 17.4), in(24.6, 17.6)}, {14, 11}, glove).depth(4);
    paint_speech(d, "PATIENCE, SIR.", in(21, 6.6), 17, in(35, 11.4));
}

// The frame picks the name straight from the array, so it must be 0, 1 or 2.
void lid(Drawing& d, const Moment& m) {
    const char* const courses[] = {"STARTER", "MAIN COURSE", "DESSERT"};
    d.circle({112, 12}, 10, honey).depth(4);
    d.part();
    d.blob({{8, 132}, {16, 78}, {56, 32}, {112, 20}, {168, 32}, {208, 78}, {216, 132}}, silver).depth(16);
    d.stroke(curve({{34, 92}, {50, 62}, {80, 42}}), {5}, cream).detail();
    paint_centred(d, courses[m.frame], {112, 82}, 18, slate);
    d.part();
    // The rim comes last and covers the dome's lower edge at 132.
    d.box(0, 126, 224, 143, silver, 7).depth(5);
}

// Frame 1 shows the half, any other frame the whole. The half keeps the outline of the whole one,
// 68 to 92 down and 127 at the right, but is cut straight at 112.
void olive(Drawing& d, const Moment& m) {
    const bool half = m.frame == 1;
    d.ellipse({112, 98}, 108, 13, glove).depth(5);
    d.part();
    if (half) {
        d.blob({{112, 68}, {124, 72}, {127, 80}, {124, 88}, {112, 92}}, moss).depth(4);
    } else {
        d.ellipse({112, 80}, 15, 12, moss).depth(4);
        d.circle({122, 79}, 4, red).detail();
    }
    paint_centred(d, half ? "HALF AN OLIVE" : "AN OLIVE", {112, 22}, 18, cream);
}

const Table<Motif> pictures{
    {"served_waiter", waiter, 672, 192}, {"served_lid", lid, 224, 144}, {"served_olive", olive, 224, 112}};

}  // namespace

}  // namespace art
