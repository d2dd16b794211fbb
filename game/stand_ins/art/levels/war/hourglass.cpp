/*
 * Paints a giant hourglass, a bored soldier who leans over its edge, and a stream of sand to go
 * with them. The glass is built from one outline that is mirrored about the middle column, over a
 * pale pane and the heap of sand. The soldier and the stream move with the moment they are given,
 * and the hourglass stands still. The hourglass and the soldier use room cells with different
 * corners, the stream plain picture units.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Time is running out, and so does who runs in there. Painted at half its size, in cells of the room.
namespace art {

namespace {

constexpr double middle = 50;
constexpr Color sand = rgb(240, 196, 112), glass = rgb(168, 214, 222), helmet = rgb(104, 116, 74);

constexpr half::InRoom at{24, 0};

void hourglass(Drawing& d, const Moment&) {
    d.polygon({at(30, 12), at(70, 12), at(70, 27), at(53, 44), at(53, 53), at(70, 70), at(70, 82), at(30, 82),
               at(30, 70), at(47, 53), at(47, 44), at(30, 27)},
              ice)
        .detail()
        .see_through(0.3);
    d.part();
    footing(d, {at(36, 82), at(49, 69), at(51, 69), at(64, 82)}, sand, 2).depth(10);
    // Since 7 and 20 have no common factor, i * 7 % 20 visits all twenty columns, twice in 40
    // grains. Grains may lie higher near the middle, as the heap does: i = 4 gives column 48 and a
    // rise of 4 * (1 - 2 / 12) * 2, about 6.7, so row 74.5.
    for (int i = 0; i < 40; ++i)
        d.circle(at(40 + i * 7 % 20, 81.2 - i % 5 * (1 - std::abs(i * 7 % 20 - 10) / 12.0) * 2), 2,
                 shaded(sand, 0.25))
            .detail();
    d.part();
    for (const double side : {-1.0, 1.0}) {
        // Takes a distance from the middle, so both walls share one list of points.
        const auto out = [side](double x, double y) { return at(middle + side * x, y); };
        // The walls differ only at their ends. The left one begins at row 12, which leaves a way
        // in above it, and the right one stops at row 75, which leaves a way out below.
        const double top = side < 0 ? 12 : 0, foot = side < 0 ? 82 : 75;
        footing(
            d,
            {out(23, top), out(20, top), out(20, 27), out(3, 44), out(3, 53.2), out(20, 70.2), out(20, foot),
             out(23, foot), out(23, 65.9), out(20, 65.9), out(6, 51.9), out(6, 47.2), out(23, 30)},
            glass, 2)
            .depth(6);
        d.stroke({out(21.6, top + 2), out(21.6, 27.6), out(14, 35.4)}, {4, 4, 2}, cream).detail();
        d.stroke({out(9, 57), out(21.4, 69.4), out(21.4, 73)}, {2, 4, 4}, cream).detail();
        d.part();
    }
}

// He has put his elbows on the funnel, and has seen all of this before.
void who_waits(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{38, 12};
    // The absolute value makes him yawn twice in a full swing. Chin, mouth, pupils and eyelids all
    // follow this one number.
    const double yawn = std::abs(m.wave());
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle(in(50 + side * 10, 25), 22, skin).depth(6);
    d.part();
    d.blob(in({{40, 21}, {50, 18}, {60, 21}, {59, 30}, {54, 35 + yawn}, {46, 35 + yawn}, {41, 30}}), skin)
        .depth(16);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(50 + side * 4, 24);
        d.circle(eye, 27, cream).flat();
        d.circle(eye + Point{0, 9 + 4 * yawn}, 11, ink).detail();
        // The lid is a patch of skin over the upper eye, so it must come after the pupil. Its edge
        // sinks from 2 units above the centre to 6 below as yawn goes from 0 to 1, while the pupil
        // sinks from 9 to 13.
        d.polygon({eye + Point{-29, -28}, eye + Point{29, -28}, eye + Point{29, -2 + 8 * yawn},
                   eye + Point{-29, -2 + 8 * yawn}},
                  skin)
            .flat();
    }
    d.ellipse(in(50, 32), 30, 6 + 18 * yawn, brick).flat();
    for (const double side : {-1.0, 1.0}) d.ellipse(in(50 + side * 2.6, 29.6), 48, 13, bark).depth(3);
    d.circle(in(50, 27.4), 24, rose).depth(5);
    d.part();
    d.blob(in({{38.6, 22}, {41, 17.6}, {50, 15.6}, {59, 17.6}, {61.4, 22}, {50, 20.6}}), helmet).depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke({in(50 + side * 8.6, 37.4), in(50 + side * 6.4, 33.4)}, {22, 17}, helmet).depth(6);
        d.circle(in(50 + side * 6, 32.6), 21, skin).depth(6);
    }
    paint_speech(d, "KILLING TIME.", {8, 4}, 17, in(46, 17));
}

void falling_sand(Drawing& d, const Moment& m) {
    d.box(9, 0, 23, m.height, sand).detail();
    for (int i = 0; i < 26; ++i) {
        // As beat goes from 0 to 1, a grain falls by one twenty-sixth of the height, to the row
        // where the next one began.
        const double y = (i + m.beat) * m.height / 26;
        d.circle({i % 2 ? 8.0 : 24.0, y}, 3.5, sand).detail();
        d.circle({12.0 + i * 5 % 9, y}, 2, shaded(sand, 0.25)).detail();
    }
}

const Table<Motif> pictures{
    {"front_hourglass", hourglass, 832, 1344},
    {"front_timekiller", who_waits, 384, 432},
    {"front_sandstream", falling_sand, 32, 400},
};

}  // namespace

}  // namespace art
