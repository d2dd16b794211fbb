/*
 * Draws a house in two torn halves, with its rooms, roofs, bath and smoke, and the door that
 * belongs to it. farmhouse calls left_half and then right_half; both use the small helpers above
 * them and the room coordinates of in, where y grows downwards, and leave x 88 to 100 empty but
 * for the splinters. Shapes go from back to front: room walls, the front with its cut-out,
 * furniture, then roof and splinters, so moving a call changes what covers what. The table at the
 * end ties the drawing functions to names and sizes.
 */
#include "game/stand_ins/art/ground.h"

// Torn in two while somebody was in the bath. One runs over its roofs, and home through its kitchen.
namespace art {

namespace {

constexpr Color planks = rgb(206, 92, 80), roof = rgb(110, 76, 116), trim = rgb(252, 240, 216),
                paper = rgb(250, 214, 150), paper_stripe = rgb(244, 196, 128), floor_wood = rgb(160, 108, 80),
                dark_wood = rgb(112, 74, 70), tiles = rgb(186, 224, 220), enamel = rgb(250, 250, 246),
                dough = rgb(250, 206, 98), salami = rgb(208, 86, 66), stone = rgb(160, 150, 172),
                sofa = rgb(98, 150, 140), stove = rgb(84, 84, 116);

// At 16 pixels to a unit, 1152 by 576 is 72 by 36 units: x 52 to 124 and y 8 to 44, down to the
// floor of the lower rooms.
constexpr half::InRoom in{52, 8};

void room(Drawing& d, double from_x, double from_y, double to_x, double to_y, Color color, Color stripe) {
    d.part();
    const Shape& wall = in.box(d, from_x, from_y, to_x, to_y, color, 0).flat();
    // The last stripe may overshoot: in the room from 100 to 112 it starts at 111.7 and ends at
    // 112.3, so the stripes are tied to the wall they lie on.
    for (double x = from_x + 0.5; x < to_x; x += 1.6)
        in.box(d, x, from_y, x + 0.6, to_y, stripe, 0).detail().on(wall);
}

void beam(Drawing& d, double from_x, double y, double to_x) {
    d.part();
    in.box(d, from_x, y, to_x, y + 1, floor_wood, 1).depth(4);
}

void slates(Drawing& d, std::vector<Point> outline) {
    d.part();
    const Shape& face = d.polygon(std::move(outline), roof, 1).depth(6);
    // The grid spans the width of both halves, whichever outline came in; on(face) ties the arcs
    // to the roof at hand.
    for (double y = 16; y < 36; y += 1.2)
        for (double x = 54 + int(y * 5) % 2 * 0.8; x < 124; x += 1.6)
            d.stroke(curve({in(x, y), in(x + 0.8, y + 0.5), in(x + 1.6, y)}), {1.5}, shaded(roof, 0.3))
                .detail()
                .on(face);
}

// Where the house ends: boards of all lengths
void splinters(Drawing& d, double x, double outwards) {
    d.part();
    int i = 0;
    for (double y = 17; y < 38; y += 1.1, ++i) {
        // The sign of outwards turns the same code round, and min and max keep the left edge left.
        // With a scatter of 0.5, the edge at 88 gives a board from 87.4 to 88.75, and the edge at
        // 100 one from 99.25 to 100.6.
        const double to = x + outwards * (0.3 + 0.9 * scatter(i, 4));
        in.box(d, std::min(x - outwards * 0.6, to), y, std::max(x - outwards * 0.6, to), y + 0.9, planks, 1)
            .depth(2);
    }
}

void eye(Drawing& d, Point at, const Moment& m) {
    d.part();
    d.circle(at, 30, trim).depth(4);
    d.circle(at, 24, cream).flat();
    d.circle(at + Point{5 * m.wave(), 2}, 11, ink).detail();
}

void bath(Drawing& d, double from, double to) {
    d.part();
    // The feet start at 35.4, inside the tub that ends at 36, and come first so that the enamel
    // covers their upper ends.
    for (const double x : {from + 0.7, to - 0.7}) d.line_to(in(x, 35.4), in(x, 37), 4, dough);
    d.part();
    in.box(d, from, 32, to, 36, enamel, 7).depth(7);
    in.box(d, from - 0.3, 31.6, to + 0.3, 32.6, enamel, 4).depth(3);
}

void left_half(Drawing& d, const Moment& m) {
    room(d, 56, 38, 88, 44, paper, paper_stripe);
    room(d, 72, 26, 88, 37, tiles, lit(tiles, 0.4));
    // Front, with an eye under the roof
    d.part();
    // The outline goes round the bathroom: x 74 to 88, y 26 to 38 stays open, and the tiles behind
    // begin at 72, so no gap shows at the edge.
    const Shape& front =
        d.polygon({in(56, 34), in(73, 17), in(88, 17), in(88, 26), in(74, 26), in(74, 38), in(56, 38)},
                  planks, 1)
            .depth(6);
    for (double y = 18; y < 38; y += 1.3)
        d.line_to(in(56, y), in(88, y), 1.5, shaded(planks, 0.2)).detail().on(front);
    eye(d, in(75.4, 21.6), m);
    d.part();
    in.box(d, 62.4, 30, 67.6, 35.6, trim, 2).depth(3);
    in.box(d, 63, 30.6, 67, 35, sky, 0).flat();
    d.line_to(in(65, 30.6), in(65, 35), 3, trim).flat();
    // A doorman in what is left of the bath
    d.part();
    // Comes before bath, whose enamel begins at 31.6 and hides his tip at 33.6.
    d.polygon({in(78.8, 27), in(84.8, 27), in(81.8, 33.6)}, dough, 7).depth(6);
    for (const Point at : {in(80.4, 30.4), in(83, 30.6)}) d.circle(at, 6, salami).detail();
    d.part();
    in.box(d, 78.4, 26.4, 85.2, 27.7, floor_wood, 5).depth(3);
    for (const double x : {80.9, 82.7}) d.circle(in(x, 28.9), 6, cream).flat();
    for (const double x : {80.9, 82.7}) d.circle(in(x + 0.1 * m.wave(), 29), 3, ink).detail();
    bath(d, 76.6, 88);
    d.part();
    for (int bubble = 0; bubble < 9; ++bubble)
        d.circle(in(77.6 + bubble * 1.15, 31.5 - 0.4 * std::abs(m.wave(1, bubble * 0.2))),
                 9 + 4 * scatter(bubble, 2), enamel);
    // Fills the unit between the upper room, which ends at 37, and the lower one, which starts at
    // 38.
    beam(d, 56, 37, 88);
    // A sofa in the way
    d.part();
    in.box(d, 72, 41, 76, 44, sofa, 6).depth(7);
    in.box(d, 72, 41, 76, 42.3, lit(sofa, 0.25), 5).flat();
    d.part();
    in.box(d, 81, 39.4, 84.6, 41.6, trim, 2).depth(3);
    in.box(d, 81.4, 39.8, 84.2, 41.2, planks, 0).flat();
    d.part();
    in.box(d, 78, 10, 81, 17, stone, 1).depth(8);
    in.box(d, 77.6, 10, 81.4, 11, stone, 2).depth(3);
    for (int i = 0; i < 3; ++i) {
        // Three puffs, a third of a cycle apart. At beat 0.5 they stand at 0.5, 0.83 and 0.17; a
        // beat of 1 gives the same places as 0, so the loop has no jump. A puff is largest and
        // faintest just before it starts again.
        const double rise = std::fmod(m.beat + i / 3.0, 1);
        d.part();
        d.circle(in(79.5 + rise, 9.8 - 1.6 * rise), 8 + 8 * rise, cream)
            .detail()
            .see_through(0.7 - 0.6 * rise);
    }
    // Follows the chimney, whose foot reaches down to 17, so that the slates from 16 on cover it.
    slates(d, {in(55, 35), in(56, 34), in(74, 16), in(88, 16), in(88, 17.8), in(74.8, 17.8), in(56.6, 36)});
    splinters(d, 88, 1);
}

void right_half(Drawing& d, const Moment& m) {
    room(d, 100, 38, 122, 44, tiles, lit(tiles, 0.4));
    room(d, 100, 26, 112, 37, tiles, lit(tiles, 0.4));
    d.part();
    const Shape& front =
        d.polygon({in(100, 17), in(105, 17), in(122, 34), in(122, 38), in(110, 38), in(110, 26), in(100, 26)},
                  planks, 1)
            .depth(6);
    for (double y = 18; y < 38; y += 1.3)
        d.line_to(in(100, y), in(122, y), 1.5, shaded(planks, 0.2)).detail().on(front);
    eye(d, in(104.4, 21.6), m);
    // The end with the taps
    bath(d, 100, 106.4);
    d.part();
    d.stroke(curve({in(106, 32), in(106.2, 29.6), in(104.6, 29.4), in(104.4, 30.6)}), {5, 5, 5, 4}, stone);
    // Falls from 31.2 to 31.6, which is where the rim of the bath begins, and starts again with
    // the beat.
    d.circle(in(104.4, 31.2 + 0.4 * m.beat), 3, sky).detail();
    beam(d, 100, 37, 122);
    // The stove, and one slides below its door
    d.part();
    // The iron ends at 43 and the floor is at 44, which leaves one unit free.
    const Shape& iron = in.box(d, 108, 38, 114, 43, stove, 3).depth(9);
    in.box(d, 109, 39.4, 113, 42.2, ink, 4).flat();
    for (int flame = 0; flame < 4; ++flame)
        d.polygon(
             {in(109.4 + flame * 0.85, 42), in(109.8 + flame * 0.85, 40.2 + 0.5 * m.wave(2, flame * 0.3)),
              in(110.3 + flame * 0.85, 42)},
             flame % 2 ? honey : orange, 2)
            .detail();
    for (const double x : {109.0, 110.6, 112.2}) d.circle(in(x + 0.4, 38.7), 5, trim).detail().on(iron);
    slates(d, {in(100, 16), in(104, 16), in(122, 34), in(123, 35), in(121.4, 36), in(103.2, 17.8),
               in(100, 17.8)});
    splinters(d, 100, -1);
}

void farmhouse(Drawing& d, const Moment& m) {
    left_half(d, m);
    right_half(d, m);
}

// Locked, until somebody comes out of it
void front_door(Drawing& d, const Moment&) {
    d.box(4, 4, 60, 188, dark_wood, 4).depth(9);
    d.part();
    // The panels cover y 18 to 84 and 104 to 170, so the knob at 96 sits between them.
    for (const double y : {18.0, 104.0}) d.box(14, y, 50, y + 66, shaded(dark_wood, 0.25), 4).detail();
    d.circle({48, 96}, 6, dough);
}

const Table<Motif> pictures{{"rupture_farmhouse", farmhouse, 1152, 576},
                            {"rupture_frontdoor", front_door, 64, 192}};

}  // namespace

}  // namespace art
