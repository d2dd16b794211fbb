/*
 * Draws the right half of a torn scarecrow, a flap that closes its trousers, and a pumpkin that
 * glows or is dark. scarecrow goes from back to front: two pieces of sleeve, then glove, cuffs and
 * watch, the open trousers with their slope, and head and hat. Its cut edge is x 44, and the straw
 * along it comes last, over whatever ends there. The flap has its own origin but the same room
 * coordinates, so both pictures fit together. patch needs the shape it is sewn to, so that shape
 * has to be drawn first.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Its right half. One runs up where it was torn off, and home through its sleeve and its trousers.
namespace art {

namespace {

constexpr Color coat = rgb(86, 120, 168), lining = rgb(58, 62, 96), straw = rgb(236, 190, 92),
                sack = rgb(226, 190, 138), hat = rgb(150, 96, 62), ribbon = rgb(206, 70, 92),
                carrot = rgb(244, 138, 54), patch_red = rgb(204, 86, 84), patch_yellow = rgb(232, 196, 96),
                wood = rgb(148, 104, 78), thread = rgb(250, 236, 206);

constexpr half::InRoom in{42, 7};

// Whatever is torn shows what it is stuffed with.
void stuffing(Drawing& d, Point from, Point to, Point outwards, int salt) {
    // One straw more than the number of gaps: a length of 45 gives 5 gaps and 6 straws. The ends
    // must be at least 4.5 apart, or blades becomes 0 and the division below has no valid result.
    const double blades = std::round(length(to - from) / 9);
    for (double i = 0; i <= blades; ++i) {
        const Point foot = blend(from, to, i / blades);
        // Swapping x and y of outwards gives the sideways direction, which holds for directions
        // along an axis, as passed here. For {20, 0} the tip moves up or down. Two salts are used,
        // salt and salt + 1, so callers keep theirs two apart.
        const Point tip = foot + outwards * (0.5 + 0.7 * scatter(int(i), salt)) +
                          Point{outwards.y, outwards.x} * (scatter(int(i), salt + 1) - 0.5);
        d.stroke({foot, tip}, {5, 2}, int(i) % 3 ? straw : shaded(straw, 0.2)).flat();
    }
}

void patch(Drawing& d, Point middle, double size, Color color, const Shape& on) {
    const auto corner = [&](double x, double y) { return middle + Point{x, y} * size; };
    d.polygon({corner(-1, -0.9), corner(0.9, -1), corner(1, 0.9), corner(-0.9, 1)}, color, 3).detail().on(on);
    // Five stitches a side, from -0.8 to 0.8. They cross the edge, from 0.82 to 1.18: at size 11
    // that is from about 9 to 13 pixels off the middle.
    for (double at = -0.8; at < 1; at += 0.4)
        for (const double side : {-1.0, 1.0}) {
            d.line_to(corner(at, side * 0.82), corner(at, side * 1.18), 1.5, thread).detail().on(on);
            d.line_to(corner(side * 0.82, at), corner(side * 1.18, at), 1.5, thread).detail().on(on);
        }
}

// A piece of its sleeve: two strips of cloth, the cross behind them
void sleeve(Drawing& d, double from, double to, int patches) {
    // Leaves y 26 to 30 open between the two strips. No part is begun here, so the caller does
    // that before a second piece.
    in.box(d, from, 25, to, 31, lining, 0).flat();
    in.box(d, from, 27.4, to, 28.2, shaded(wood, 0.35), 0).detail();
    d.part();
    const Shape& upper = d.polygon({in(from, 24), in(to, 24), in(to, 26), in(from, 26)}, coat, 1).depth(6);
    const Shape& lower = d.polygon({in(from, 30), in(to, 30), in(to, 32), in(from, 32)}, coat, 1).depth(8);
    for (double x = from + 1; x < to; x += 3.5) {
        d.line_to(in(x, 24.9), in(x + 1.6, 24.9), 1.5, lit(coat, 0.4)).detail().on(upper);
        d.line_to(in(x, 31), in(x + 1.6, 31), 1.5, lit(coat, 0.4)).detail().on(lower);
    }
    // Patches sit at 6, 20 and 34 from the left end. Three fit in the 41 units from 59 to 100; a
    // fourth, at 48, would not.
    for (int i = 0; i < patches; ++i)
        patch(d, in(from + 6 + i * 14.0, 31.2), 11, i % 2 ? patch_yellow : patch_red, lower);
}

void scarecrow(Drawing& d, const Moment& m) {
    sleeve(d, 59, 100, 3);
    d.part();
    sleeve(d, 110, 134, 2);
    // Its glove hangs from the cuff
    d.part();
    // The tips end at 35.7, 36.2, 36.1 and 35.6, so the middle fingers are the longest. The palm
    // comes after them and covers their upper ends.
    for (int finger = 0; finger < 4; ++finger)
        d.line_to(in(126.8 + finger * 1.7, 33.4),
                  in(126.4 + finger * 1.9, 36.4 - std::abs(finger - 1.4) * 0.5), 11, sack);
    d.blob({in(126, 32), in(133, 32), in(133, 34.4), in(126, 34.4)}, sack).depth(5);
    d.part();
    for (const double y : {24.0, 30.0}) in.box(d, 131.5, y - 0.1, 134, y + 2.1, patch_red, 3).depth(4);
    d.part();
    for (const double y : {25.0, 31.0}) {
        // Both sides of the gap from 100 to 110 get straw that points into it, and so does the end
        // of the sleeve.
        stuffing(d, in(100, y - 0.7), in(100, y + 0.7), {20, 0}, 3);
        stuffing(d, in(110, y - 0.7), in(110, y + 0.7), {-20, 0}, 5);
        stuffing(d, in(134, y - 0.7), in(134, y + 0.7), {24, 0}, 7);
    }
    d.part();
    for (const double y : {24.0, 30.0}) in.box(d, 124, y, 127, y + 2, shaded(wood, 0.3), 0).depth(4);
    d.part();
    in.box(d, 124, 21, 127, 24, patch_yellow, 6).depth(5);  // a watch
    d.circle(in(125.5, 22.5), 17, cream).detail();
    for (const double angle : {180.0, 180 + 360 * m.beat})
        d.line_to(in(125.5, 22.5), in(125.5, 22.5) + towards(angle) * 12, 2, ink).detail();
    // What one slides under: a patch on the inside
    d.part();
    // Hangs from the upper strip down to 29, which leaves one unit above the lower strip at 30.
    const Shape& inner = in.box(d, 76, 25.6, 79, 29, coat, 3).depth(4);
    patch(d, in(77.5, 27.6), 14, patch_yellow, inner);

    // Its trousers, open down to the ground
    d.part();
    in.box(d, 44, 24, 60, 44, lining, 0).flat();
    for (int i = 0; i < 46; ++i) {
        const Point from = in(46 + 13 * scatter(i, 1), 27 + 13 * scatter(i, 2));
        d.line_to(from, from + towards(360 * scatter(i, 4)) * 14, 2, shaded(straw, 0.35)).detail();
    }
    d.part();
    // A slope of 45 degrees from (46, 44) up to (60, 30). The checks below are drawn across the
    // whole square and tied to the leg.
    const Shape& leg = footing(d, {in(46, 44), in(60, 30), in(60, 44)}, patch_red, 1).depth(8);
    for (double x = 48; x < 60; x += 2.5)
        d.line_to(in(x, 30), in(x, 44), 2, shaded(patch_red, 0.25)).detail().on(leg);
    for (double y = 32; y < 44; y += 2.5)
        d.line_to(in(46, y), in(60, y), 2, shaded(patch_red, 0.25)).detail().on(leg);
    d.part();
    // Ends at 38, so the trousers are open from there down to 44. The band after it, 24 to 26,
    // continues the upper strip of the sleeve and covers where that begins.
    in.box(d, 44, 25, 46, 38, coat, 1).depth(6);
    d.part();
    in.box(d, 44, 24, 60, 26, coat, 2).depth(6);

    // Half a head in half a hat
    d.part();
    const Shape& face = in.box(d, 44, 13, 56, 24, sack, 5).depth(12);
    for (double y = 14; y < 24; y += 1.3)
        for (double x = 44.4 + 0.6 * scatter(int(y * 3), 2); x < 56; x += 1.5)
            d.line_to(in(x, y), in(x + 0.5, y), 1, shaded(sack, 0.18)).detail().on(face);
    d.part();
    d.stroke(curve({in(44, 22.4), in(48, 22.8), in(52, 21.6), in(53.6, 20)}), {3}, shaded(sack, 0.6))
        .detail();
    // The stitches follow the mouth as it rises to the right: the one at 45 runs from 21.8 to
    // 23.3, the one at 49.8 from 21.32 to 22.63.
    for (double x = 45; x < 53; x += 1.6)
        d.line_to(in(x, 21.8 - (x - 45) * 0.1), in(x + 0.2, 23.3 - (x - 45) * 0.14), 2, shaded(sack, 0.6))
            .detail();
    d.part();
    footing(d, {in(44, 18), in(49.4, 19.4), in(44, 20.6)}, carrot, 3).depth(4);
    d.part();
    d.circle(in(51, 17), 21, cream).depth(4);
    d.circle(in(51 - 0.5 * m.wave(), 17.2), 9, ink).detail();
    d.part();
    footing(d, {in(44, 8), in(55.6, 8), in(56, 8.4), in(56, 13.4), in(44, 13.4)}, hat, 3).depth(10);
    in.box(d, 44, 11.4, 56, 13, ribbon, 0).flat();
    d.part();
    footing(d, {in(44, 13), in(58.6, 13), in(57.6, 14.4), in(44, 14.2)}, shaded(hat, 0.15), 3).depth(4);
    d.part();
    // Stops at 37.6, just short of the opening at 38.
    stuffing(d, in(44.1, 8.6), in(44.1, 37.6), {-13, 0}, 11);
}

// Over its trousers, until somebody has come out of them
constexpr half::InRoom flap{42, 26};

void buttoned(Drawing& d, const Moment&) {
    // Begins at 26, where the coat's band ends, and covers the trousers down to 44. Its straw
    // therefore goes on to 43.6, past the opening.
    const Shape& cloth = flap.box(d, 44, 26, 60, 44, coat, 1).depth(14);
    patch(d, flap(54, 38), 26, patch_red, cloth);
    patch(d, flap(49.6, 42.6), 15, patch_yellow, cloth);
    d.part();
    for (const double y : {28.0, 31.6, 35.2}) {
        d.circle(flap(47.6, y), 9, patch_yellow).depth(2);
        d.circle(flap(47.6, y), 2.5, ink).detail();
    }
    d.part();
    stuffing(d, flap(44.1, 26.6), flap(44.1, 43.6), {-13, 0}, 11);
}

// One slides in below its teeth. Its candle burns on the way home.
void pumpkin(Drawing& d, const Moment& m) {
    const bool dark = m.says("shut");
    // Eyes, mouth and floor share this colour and so go dark together. While lit, a wave from -1
    // to 1 becomes a share from 0 to 1 between honey and lemon.
    const Color glow = dark ? shaded(carrot, 0.7) : mix(honey, lemon, 0.5 + 0.5 * m.wave(2));
    const half::InRoom spot{21, 35};
    // Comes before the body, which covers it down to 43; the last unit, to 44, stays visible as
    // the gap below.
    spot.box(d, 22.4, 42, 30.6, 44, glow, 0).flat();
    d.part();
    const Shape& body = d.polygon({spot(22, 38.4), spot(23.4, 37), spot(29.6, 37), spot(31, 38.4),
                                   spot(31, 43), spot(22, 43)},
                                  carrot, 12)
                            .depth(12);
    for (const double x : {24.4, 26.5, 28.6})
        d.stroke(curve({spot(x, 37), spot(x + (x - 26.5) * 0.25, 40), spot(x, 43)}), {3}, shaded(carrot, 0.2))
            .detail()
            .on(body);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.polygon({spot(26.5 + side * 0.9, 40.2), spot(26.5 + side * 3, 40.4), spot(26.5 + side * 2.6, 38.4)},
                  glow, 2);
    d.part();
    // These are the gaps, not the teeth: five pieces of glow, 0.8 wide, with 0.8 of the body left
    // between them.
    for (double x = 22.8; x < 30; x += 1.6)
        d.polygon({spot(x, 42.1), spot(x + 0.8, 42.1), spot(x + 0.8, 43), spot(x, 43)}, glow, 0).detail();
    d.part();
    d.stroke(curve({spot(26.5, 37.2), spot(26.7, 36.2), spot(27.6, 35.5)}), {9, 7, 6}, moss);
}

const Table<Motif> pictures{{"rupture_pumpkin", pumpkin, 176, 144},
                            {"rupture_scarecrow", scarecrow, 1536, 608},
                            {"rupture_scarecrow_coat", buttoned, 304, 304}};

}  // namespace

}  // namespace art
