/*
 * Draws a woman, her long plait with its bow, and the brush and dryer along the way, each as a
 * picture of its own. Most are laid out in room coordinates, each from its own corner, while bow
 * and hold_still use the picture's own. The plait is a plain outline first, and strands then
 * covers it with overlapping ellipses that are held inside it. The table at the end ties the
 * functions to their names.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who has ordered for the fourth floor reaches up to it, and lets her plait down, since there is no lift.
namespace art {

namespace {

using half::InRoom;

constexpr Color hair = rgb(224, 104, 58), dress = rgb(74, 132, 148), curler = rgb(244, 148, 178),
                bristle = rgb(96, 70, 92);

// Strands that cross each other, all along this line
void strands(Drawing& d, const Shape& on, const std::vector<Point>& line, double size) {
    // Counted across all pieces, not anew for each, so left and right keep alternating round a
    // corner.
    int strand = 0;
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Point way = line[i] - line[i - 1];
        // Two equal points give a length of 0, and then the loop below doesn't run, so nothing is
        // divided by it.
        const double far = length(way), angle = std::atan2(way.y, way.x) / degrees;
        for (double at = 0; at < far; at += size * 0.62, ++strand) {
            const double side = strand % 2 ? 1 : -1;
            // The vector across the line is as long as the piece itself, so dividing by far leaves
            // just the offset. For size 30 the ellipses are 18.6 apart and 9 to the side.
            const Point middle =
                line[i - 1] + way * (at / far) + Point{-way.y, way.x} * (side * size * 0.3 / far);
            d.part();
            d.ellipse(middle, size * 0.62, size * 0.36, strand % 2 ? hair : lit(hair, 0.14),
                      angle - side * 38)
                .depth(size * 0.1)
                .on(on);
        }
    }
}

void plait(Drawing& d, const Moment&) {
    constexpr InRoom in{32, 26};
    d.blob(in({{33, 60.6}, {34.4, 57}, {38, 57}, {38, 59}, {35.6, 61.6}}), lit(hair, 0.14)).depth(6);
    d.part();
    // The outline is flat on purpose of shape alone: depth comes from the strands, a tenth of
    // their size each.
    const Shape& whole = d.polygon(in({{36, 57},
                                       {55, 57},
                                       {73, 39},
                                       {74, 39},
                                       {74, 28},
                                       {91, 28},
                                       {91, 32},
                                       {79, 32},
                                       {79, 43},
                                       {73, 43},
                                       {57, 59},
                                       {36, 59}}),
                                   hair)
                             .flat();
    // Both lines run down the middle of the outline, such as y = 58 between 57 and 59. The second
    // part is 4 to 5 units wide instead of 2, hence the larger size. Whoever changes the outline
    // has to move these lines along.
    strands(d, whole, in({{36, 58}, {55.6, 58}, {73, 40.6}}), 30);
    strands(d, whole, in({{76.4, 43}, {76.4, 30}, {91, 30}}), 58);
    d.part();
    in.box(d, 37.4, 56.8, 39, 59.2, teal, 5).depth(4);
    d.part();  // a clip, to slide under on the way home
    in.box(d, 45, 58.6, 48, 61, honey, 5).depth(5);
}

void bow(Drawing& d, const Moment& m) {
    // The middle comes from the picture's width: 384 gives 192, and the wings reach 186 to either
    // side, so 6 is left at each edge.
    const double flutter = m.wave() * 5, x = m.width / 2;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Upper and lower edge move against each other. With flutter at 5 they are at 45 and 185,
        // at -5 at 35 and 195, so the wing seems to breathe.
        d.blob({{x, 120},
                {x + side * 90, 40 + flutter},
                {x + side * 186, 30},
                {x + side * 180, 190 - flutter},
                {x + side * 90, 170}},
               teal)
            .depth(18);
        d.stroke(curve({{x + side * 34, 116}, {x + side * 100, 96}, {x + side * 150, 104}}), {6},
                 shaded(teal))
            .detail();
    }
    d.part();
    d.box(x - 49, 5, x + 49, 227, lit(teal, 0.2), 6).depth(14);
}

void brush(Drawing& d, const Moment&) {
    constexpr InRoom in{44, 14};
    for (int i = 0; i < 25; ++i) {
        const double x = 67 + i;
        // Each bristle leans by up to 0.2 at its end, the same in every frame. The roots start at
        // 21, inside the handle, which is drawn afterwards and covers them.
        d.line_to(in(x, 21), in(x + 0.4 * (scatter(i) - 0.5), 25), 2.5, bristle).flat();
        d.circle(in(x, 25), 4, cream).detail();
    }
    d.part();
    footing(d, in({{46, 20}, {66, 20}, {66, 17}, {93, 17}, {93, 20}, {100, 20}, {100, 22}, {46, 22}}), cocoa,
            5)
        .depth(9);
    in.box(d, 68, 18, 91, 18.7, lit(cocoa), 4).detail();
    d.circle(in(48, 21), 7, ink).detail();
    d.part();  // a curler that she has missed
    in.box(d, 87, 15, 89, 17, curler, 5).depth(4);
    for (const double dot : {87.6, 88.4}) d.circle(in(dot, 16), 3, brick).detail();
}

// She dries everybody who comes too late.
void dryer(Drawing& d, const Moment& m) {
    constexpr InRoom in{84, 12};
    // Rings from y = 20 to 43.1, which is 22 of them. They come first, so that the piece at the
    // top and the dryer's round body hide both ends.
    for (double y = 20; y < 44; y += 1.1) {  // its hose
        d.part();
        d.stroke({in(99.4, y), in(102.6, y + 0.3)}, {10}, int(y * 10) % 2 ? slate : steel).depth(3);
    }
    d.part();
    footing(d,
            in({{98.6, 18}, {101.8, 18}, {101.8, 13.8}, {104.4, 13.8}, {104.4, 20}, {103, 22.2}, {99, 22.2}}),
            curler, 3)
        .depth(7);
    d.part();
    // From here the order is arm, handle, fingers: the fingers have to lie over the handle to hold
    // it, and the body of the dryer then covers the handle's top.
    d.stroke(curve({in(107, 55), in(105.4, 51), in(102.4, 49)}), {34, 28, 24}, dress).depth(9);
    d.part();
    d.stroke({in(101.4, 46), in(103, 51)}, {20}, curler).depth(6);
    d.part();
    d.stroke({in(101.6, 49), in(104.6, 49.6)}, {18}, skin).depth(6);
    d.stroke({in(101.6, 50.6), in(104.4, 51)}, {17}, skin).depth(6);
    d.part();
    footing(d, in({{93.6, 43.4}, {98, 42.6}, {98, 47}, {93.6, 46.2}}), slate, 2).depth(6);
    d.part();
    d.circle(in(100.6, 44.8), 42, curler).depth(12);
    d.circle(in(101.2, 44.8), 20, shaded(curler)).flat();
    for (int gust = 0; gust < 3; ++gust) {
        // A gust drifts 5 units to the left and starts over at 92.6, just before the nozzle. At
        // beat 0 the three are at 92.6, 90.9 and 89.2, and a whole beat moves each through one
        // full round.
        const double x = 92.6 - std::fmod(m.beat * 5 + gust * 1.7, 5);
        d.stroke(curve({in(x, 43.8 + gust), in(x - 1, 43.5 + gust), in(x - 2, 43.8 + gust)}), {3}, cream)
            .detail();
    }
}

void hold_still(Drawing& d, const Moment&) { paint_speech(d, "HOLD STILL!", {8, 8}, 34, {220, 110}); }

void herself(Drawing& d, const Moment& m) {
    constexpr InRoom in{100, 8};
    in.box(d, 106, 46, 146, 62, dress, 0).depth(20);
    // Two rows of seven dots. The division is a whole one: i = 9 gives column 2 and row 1, so x =
    // 119.8 and y = 57.
    for (int i = 0; i < 14; ++i)
        d.circle(in(109 + i % 7 * 5.4, 51 + i / 7 * 6), 15, lit(dress, 0.5)).detail();
    d.part();
    const Shape& all =
        d.polygon(in({{106, 28}, {116, 18}, {140, 18}, {146, 24}, {146, 48}, {106, 48}}), hair).depth(16);
    // All strands start at the parting, at 126, and spread to between 106 and 145.6. The face
    // comes later and covers their middle.
    for (int i = 0; i < 12; ++i)
        d.stroke(curve({in(126, 17), in(108 + i * 3.3, 26), in(106 + i * 3.6, 47)}), {3}, shaded(hair, 0.2))
            .detail()
            .on(all);
    d.part();
    d.blob(in({{111, 30}, {114, 21.4}, {126, 20}, {138, 21.4}, {141, 30}, {136, 42}, {126, 45.6}, {116, 42}}),
           skin)
        .depth(18);
    d.part();
    // Her eyes jump between two directions instead of gliding, since just the sign of the wave
    // counts. Both are up and to the left.
    const double look = m.wave() > 0 ? -0.9 : -0.3;
    paint_eyes(d, in(125, 26.6), 76, 46, {look, -0.7});
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({in(125 + side * 2, 22.6), in(125 + side * 5, 21.4), in(125 + side * 8, 22.8)}), {7},
                 shaded(hair))
            .detail();
        d.circle(in(125 + side * 10.6, 33.6), 34, rose).see_through(0.5).detail();
        for (int i = 0; i < 4; ++i) d.circle(in(125 + side * (8 + i), 31 + i % 2), 4, hair).detail();
    }
    d.part();
    d.ellipse(in(124.6, 31.6), 26, 20, lit(rose, 0.3)).depth(7);
    d.part();
    d.blob(in({{117, 36}, {125, 37}, {133, 36}, {131, 40.6}, {125, 42}, {119, 40.6}}), brick).flat();
    d.blob(in({{121, 40.6}, {125, 39}, {129, 40.6}, {125, 41.8}}), rose).detail();
    d.polygon(in({{119, 36.2}, {131, 36.2}, {130, 37.6}, {120, 37.6}}), cream, 3).detail();
    // The curlers stand side by side, as the step of 2.75 is also their width, and end at 132. The
    // dots in each come in four rows, at 11.2, 12.6, 14 and 15.4, two to a row.
    for (int i = 0; i < 4; ++i) {  // she isn't ready yet
        const double x = 121 + i * 2.75;
        d.part();
        in.box(d, x, 10, x + 2.75, 16.9, curler, 4).depth(7);
        for (double y = 11.2; y < 16.6; y += 1.4)
            for (const double dot : {0.9, 1.85}) d.circle(in(x + dot, y), 4, brick).detail();
    }
    paint_speech(d, "FOURTH FLOOR? ME!", in(133.6, 10.4), 24, in(138, 17));
}

const Table<Motif> pictures{{"plait_itself", plait},    {"plait_bow", bow, 384, 230},
                            {"plait_brush", brush},     {"plait_dryer", dryer},
                            {"plait_herself", herself}, {"plait_holdstill", hold_still}};

}  // namespace

}  // namespace art
