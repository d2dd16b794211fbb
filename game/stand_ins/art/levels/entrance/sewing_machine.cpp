/*
 * Draws a sewing machine with the needle, cloth, order and moth that go with it. Machine and
 * needle are separate pictures written in the same coordinates, each through its own InRoom, so
 * the needle can move while the machine stays. Movement comes from the Moment alone: wave and beat
 * for what goes round and round, progress for what happens once, as the needle coming down or the
 * pullover being eaten.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// In the attic of the guest house: up its pillar, along its arm, down with the needle, and below its foot.
namespace art {

namespace {

using half::InRoom;

constexpr Color enamel = rgb(42, 104, 112), gilt = rgb(246, 196, 92), chrome = rgb(206, 214, 226);
// Turns coordinates of the room into points of the picture. The needle hides this one with its
// own, as its picture starts elsewhere.
constexpr InRoom in{36, 8};

// Shifts the slanted windings up and down by turned, which looks like turning. The two rims come
// last and cover the ends of the thread; the lower one ends at 16, on top of the arm.
void reel(Drawing& d, double x, Color thread, double turned) {
    d.part();
    in.box(d, x - 1.8, 11.4, x + 1.8, 15.4, thread, 8).depth(6);
    for (int i = 0; i < 6; ++i)
        d.line_to(in(x - 1.6, 12 + i * 0.6 + turned), in(x + 1.6, 11.8 + i * 0.6 + turned), 1.5,
                  shaded(thread, 0.2))
            .detail();
    for (const double y : {11.0, 15.2}) {
        d.part();
        in.box(d, x - 2.2, y, x + 2.2, y + 0.8, tan, 4).depth(3);
    }
}

// Goes down with whoever jumps down beside it
void needle(Drawing& d, const Moment& m) {
    constexpr InRoom in{52, 8};
    // 8 is the whole way down: the tip goes from 30.4 to 38.4, and stops short of the seam at
    // 40.3.
    const double down = 8 * m.progress;
    d.part();
    d.line_to(in(65, 8), in(65, 24 + down), 9, chrome).depth(5);
    d.part();
    in.box(d, 63.9, 22.6 + down, 66.1, 24.8 + down, gilt, 4).depth(4);
    d.part();
    d.polygon(in({{64.7, 24.8 + down}, {65.3, 24.8 + down}, {65.05, 30.4 + down}, {64.95, 30.4 + down}}),
              smoke, 1)
        .flat();
    // Only the last point follows the needle, so the thread is pulled out longer from a fixed
    // start.
    d.stroke(curve({in(53, 12), in(58, 9.6), in(64, 10.4), in(64.4, 20), in(65, 28 + down)}),
             std::vector<double>(21, 1.6), red)
        .detail();
}

void sewing_machine(Drawing& d, const Moment& m) {
    reel(d, 45, red, m.wave() * 0.2);
    reel(d, 51, lemon, -m.wave() * 0.2);
    reel(d, 57, sky, 0);
    d.part();  // pillar and arm
    const Shape& body = footing(d, in({{40, 16}, {62.5, 16}, {62.5, 40}, {40, 40}}), enamel, 7).depth(10);
    // Two gilt lines, the outer one thicker. The first corner is repeated to close the line, which
    // makes five points and five widths.
    for (const double inset : {1.0, 1.5})
        d.stroke(in({{40 + inset, 16 + inset},
                     {63 - inset, 16 + inset},
                     {63 - inset, 40 - inset},
                     {40 + inset, 40 - inset},
                     {40 + inset, 16 + inset}}),
                 std::vector<double>(5, inset > 1.2 ? 1.2 : 2.6), gilt)
            .detail()
            .on(body);
    paint_centred(d, "SEW WHAT?", in(51, 19.4), 30, gilt);
    d.part();  // its wheel
    d.circle(in(51, 30), 92, chrome).depth(12);
    d.circle(in(51, 30), 66, enamel).detail();
    for (int i = 0; i < 4; ++i) {
        // Four lines through the middle make eight spokes, 45 degrees apart. One whole beat moves
        // each to the place of the next, so the wheel goes on without a jump. They end at 78,
        // between the enamel and the edge of the rim.
        const Point spoke = towards(i * 45 + m.beat * 45) * 78;
        d.line_to(in(51, 30) - spoke, in(51, 30) + spoke, 6, chrome).detail();
    }
    d.circle(in(51, 30), 20, gilt).depth(5);
    d.part();  // the foot, which leaves just enough room for cloth
    const Shape& foot = footing(d, in({{84, 29.6}, {92.5, 29.6}, {92.5, 39}, {84, 39}}), chrome, 6).depth(9);
    for (const double x : {86.6, 89.2})
        d.line_to(in(x, 31), in(x, 37.6), 3, shaded(chrome, 0.3)).detail().on(foot);
    d.circle(in(88, 33), 12, gilt).depth(4);
    d.part();  // what is being sewn
    // Stitches of 0.8 with gaps as long, from beside the needle to below the foot.
    for (double x = 63.6; x < 92; x += 1.6) d.line_to(in(x, 40.3), in(x + 0.8, 40.3), 2.2, red).detail();
}

// Cloth, as wide as the hole in the needle plate
void cloth(Drawing& d, const Moment& m) {
    const Shape& piece = d.box(1, 3, m.width - 1, m.height - 3, rose, 5).depth(4);
    for (double x = 8; x < m.width; x += 16) d.circle({x, m.height / 2}, 3.4, cream).detail().on(piece);
}

// Pinned to the wall
void order(Drawing& d, const Moment& m) {
    d.box(4, 8, m.width - 4, m.height - 4, cream, 2).depth(4);
    d.circle({m.width / 2, 12}, 6, red).depth(2);
    paint_centred(d, "1 PULLOVER, PLEASE", {m.width / 2, 30}, 18, ink);
    paint_centred(d, "A. MOTH", {m.width / 2, 66}, 20, brick);
}

// She has waited for a new pullover, and doesn't mean to wear it.
void moth(Drawing& d, const Moment& m) {
    constexpr Color wing = rgb(206, 186, 156);
    // Flaps moves only the two upper points of each wing, and the spot by half as much, because it
    // lies between the moving tip and the still body.
    const double flaps = m.wave() * 7, chews = m.wave(2) * 3;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Shape& each = d.blob({{150 + side * 14, 70},
                                    {150 + side * 70, 12 + flaps},
                                    {150 + side * 128, 26 + flaps},
                                    {150 + side * 116, 92},
                                    {150 + side * 60, 128},
                                    {150 + side * 14, 112}},
                                   wing)
                                .depth(9);
        d.circle({150 + side * 80, 58 + flaps / 2}, 19, cocoa).detail().on(each);
        d.circle({150 + side * 80, 58 + flaps / 2}, 9, cream).detail().on(each);
    }
    d.part();
    d.ellipse({150, 84}, 34, 46, tan).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{150 + side * 10, 42}, {150 + side * 24, 18}, {150 + side * 44, 12}}), {3}, cocoa)
            .flat();
        d.circle({150 + side * 14, 66}, 13, cream).flat();
        // A little nearer to the middle and lower than the white, so both eyes look down at the
        // meal.
        d.circle({150 + side * 12, 69}, 5, ink).detail();
    }
    d.part();  // what is left of it
    // The left edge is eaten away towards the right: 84 at first, 143 halfway. At the end nothing
    // is drawn at all.
    const double left = 84 + 118 * m.progress;
    if (m.progress < 1) {
        const Shape& pullover =
            d.blob({{left, 144}, {left + 4, 104}, {left + 14, 96 + chews}, {206, 100 + chews}, {216, 144}},
                   red)
                .depth(7);
        for (const double x : {112.0, 146.0, 180.0})
            d.line_to({x, 108}, {x, 140}, 2, cream).detail().on(pullover);
    }
    // The first frame is asked about first, so she says her opening words whatever progress is;
    // the last words wait until progress has reached 1.
    paint_speech(d, m.frame == 0 ? "FOR ME?" : m.progress < 1 ? "MMMPF!" : "YUM!", {6, 92}, 17, {122, 88});
}

const Table<Motif> pictures{{"guesthouse_sewingmachine", sewing_machine},
                            {"guesthouse_needle", needle},
                            {"guesthouse_order", order},
                            {"guesthouse_cloth", cloth},
                            {"guesthouse_moth", moth}};

}  // namespace

}  // namespace art
