/*
 * Draws a clock and its pendulum, each in two states, as motifs that the table at the end ties to
 * their keys. The clock's body, dial and features share one set of room coordinates that starts at
 * 18, 18, while the pendulum has a picture of its own, counted in pixels. Later shapes cover
 * earlier ones, so each function works from back to front.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The clock that one runs around. Its pendulum hangs into the way.
namespace art {

namespace {

using half::InRoom;

constexpr Color wood = rgb(120, 66, 54), dial = rgb(246, 226, 190), brass = rgb(236, 184, 78);
constexpr InRoom in{18, 18};

void eyes(Drawing& d, double look) {
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(42.5 + side * 10, 28.8), 42, cream).flat();
        d.circle(in(42.5 + side * 10 + look, 29.2), 17, ink).detail();
    }
}

void face(Drawing& d, const Moment&) {
    d.part();
    const Shape& body =
        d.polygon(in({{18, 18}, {67, 18}, {67, 42}, {62, 47}, {23, 47}, {18, 42}}), wood, 6).depth(16);
    for (double x = 20; x < 67; x += 3.4)
        d.line_to(in(x, 18), in(x + 0.4, 47), 1.6, shaded(wood)).detail().on(body);
    d.part();
    // Radii are in pixels, 16 to a room unit. The dial's is 1.2 units less than the brass one's,
    // which leaves about 19 pixels of brass as a rim at the sides.
    d.ellipse(in(42.5, 32.4), 23.6 * 16, 13.9 * 16, brass).depth(12);
    d.part();
    d.ellipse(in(42.5, 32.4), 22.4 * 16, 12.8 * 16, dial).depth(14);
    for (const double side : {-1.0, 1.0}) paint_bend(d, in(42.5 + side * 10, 28.4), 40, 16, 7);
    paint_bend(d, in(42.5, 39.4), 54, 14, 7, brick);
}

// It rings, and is more frightened than anybody else.
void rings(Drawing& d, const Moment& m) {
    // Neither body nor dial is drawn here. The discs have the dial's colour and, at 52, are wider
    // than the bends of 40 that face() puts there, so laid over that picture they cover its closed
    // eyes.
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle(in(42.5 + side * 10, 28.9), 52, dial).detail();
    eyes(d, 0.8 * m.wave());
    d.part();
    d.ellipse(in(42.5, 40.4), 66, 40 + 4 * m.wave(2), brick).flat();
}

void pendulum(Drawing& d, const Moment& m, std::string_view says) {
    d.line_to({96, -6}, {96, 130}, 9, brass).depth(4);
    d.part();
    d.box(2, 92, 190, 286, brass, 16).depth(18);
    d.box(22, 112, 170, 266, lit(brass, 0.35), 12).detail();
    for (const double side : {-1.0, 1.0}) {
        d.circle({96 + side * 32, 160}, 17, cream).flat();
        // At a wave of 1 the pupil's edge is 32 + 7 + 7 = 46 from the middle and the white's is 32
        // + 17 = 49, so the pupil stays inside.
        d.circle({96 + side * 32 + 7 * m.wave(), 162}, 7, ink).detail();
    }
    paint_centred(d, says, {96, 200}, 34, bark);
}

void tick(Drawing& d, const Moment& m) { pendulum(d, m, "TICK"); }
void tock(Drawing& d, const Moment& m) { pendulum(d, m, "TOCK!"); }

const Table<Motif> pictures{{"strongcold_clockface", face},
                            {"strongcold_clockrings", rings},
                            {"strongcold_tick", tick, 192, 288},
                            {"strongcold_tock", tock, 192, 288}};

}  // namespace

}  // namespace art
