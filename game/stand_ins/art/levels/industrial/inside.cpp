/*
 * Paints a giant toy cut open, and separately the eye that wakes. The body is one still picture,
 * laid from back to front: first the outside, then the hollows cut into it, then what is found in
 * them. Positions are given in the units of a room and go through InRoom, while radii and
 * thicknesses are passed to the Drawing as they are. The outlines of the hollows, the gullet and
 * the gap in the sole fit together into one way through him, so their numbers have to change
 * together.
 */
#include <string>
#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The largest toy once more, now that he stands, and cut open. In by his ear, swallowed, and out by his shoe.
namespace art {

namespace {

using half::InRoom;

constexpr Color hollow = rgb(176, 128, 104), denim = mix(sea, slate, 0.35);

// What he is made of, seen from inside
void space(Drawing& d, const InRoom& in, const std::vector<Point>& outline, double left, double right,
           double floor) {
    // The outline gives the hole; left, right and floor just say where the springs stand, and it
    // is up to the caller that they fit. From 33 to 72 in steps of 7 there are six, the last at
    // 68.
    d.part();
    const Shape& all = d.polygon(in(outline), hollow, 2).flat();
    for (double x = left; x < right; x += 7) {
        // The height depends on x and the floor, so neighbours differ and rooms don't repeat each
        // other.
        const double high = 4 + 3 * scatter(int(x), int(floor));
        std::vector<Point> coils;
        for (int i = 0; i <= 12; ++i) coils.push_back(in(x + (i % 2 ? 1.0 : -1.0), floor - high * i / 12));
        d.stroke(coils, {3}, shaded(hollow, 0.16)).detail().on(all);
        in.box(d, x - 1.4, floor - high - 0.5, x + 1.4, floor - high, shaded(hollow, 0.2), 2)
            .detail()
            .on(all);
    }
}

void body(Drawing& d, const Moment&) {
    constexpr InRoom in{14, 0};
    d.part();  // legs and shoes
    in.box(d, 17, 98, 38, 114, denim, 6).depth(16);
    d.part();
    const Shape& shoe =
        d.polygon(in({{17, 108}, {60, 107}, {84, 110}, {91, 116}, {91, 122}, {17, 122}}), orange, 14)
            .depth(18);
    // The sole is in two pieces. The gap from 66 to 76 is where the lowest hollow comes down to
    // 124: the way out.
    in.box(d, 17, 121, 66, 124, bark, 4).depth(6);
    in.box(d, 76, 121, 91, 124, bark, 4).depth(6);
    for (int i = 0; i < 4; ++i)
        d.line_to(in(40 + i * 6.0, 107.6), in(43 + i * 6.0, 109.8), 9, cream).detail().on(shoe);

    d.part();  // neck and jumper
    in.box(d, 64, 26, 84, 48, skin, 8).depth(16);
    d.part();
    const Shape& jumper =
        d.polygon(in({{22, 43}, {96, 43}, {104, 50}, {102, 103}, {16, 103}, {14.6, 50}}), teal, 20).depth(22);
    // The hollows above and below end at 80 and begin again at 82, so this stripe remains visible
    // between them.
    in.box(d, 14, 79.6, 104, 82.4, honey, 1).detail().on(jumper);

    d.part();  // head, from the side
    // The curls follow half a sine wave: 6.4 at both ends and 4 in the middle, which makes the
    // hair round on top.
    for (int i = 0; i < 13; ++i) {
        d.circle(in(25 + i * 4.8, 6.4 - 2.4 * std::sin(i * 0.26)), 58, i % 2 ? red : shaded(red, 0.12))
            .depth(12);
    }
    d.part();
    d.polygon(in({{26, 6}, {84, 6}, {89, 12}, {89, 24}, {84, 30}, {32, 30}, {25, 24}}), skin, 24).depth(20);
    d.part();
    d.ellipse(in(93, 17.6), 88, 62, mix(skin, rose, 0.25)).depth(18);
    d.ellipse(in(94, 15.6), 24, 12, lit(skin, 0.6)).detail();
    d.stroke(curve({in(78, 24.4), in(83, 27), in(88, 24.6)}), {7}, brick).detail();
    d.circle(in(79, 21), 26, mix(skin, rose, 0.5)).detail();

    // The head. The step at its lower right, from 74 to 76, leads to the gullet, which starts at
    // 24 and ends at 51, well inside the chest that begins at 46.
    space(d, in, {{30, 8}, {74, 8}, {74, 22}, {76, 22}, {76, 24}, {30, 24}}, 33, 72, 23);
    space(d, in, {{20, 46}, {98, 46}, {98, 80}, {20, 80}}, 23, 98, 80);
    // Belly, leg and shoe in one outline. The springs start at 35 because the floor at 100 begins
    // at 32; to the left of that is the shaft down to the leg.
    space(d, in,
          {{20, 82},
           {98, 82},
           {98, 100},
           {32, 100},
           {32, 110},
           {78, 110},
           {78, 120},
           {76, 120},
           {76, 124},
           {66, 124},
           {66, 120},
           {22, 120},
           {22, 100},
           {20, 100}},
          35, 98, 100);

    d.outline = 1;
    for (const double x : {25.0, 84.0}) {  // he breathes like an accordion
        d.part();
        // The left bellows hangs at 50, the right one at 60.
        const double top = x < 30 ? 50 : 60;
        const Color bellows = mix(hollow, rose, 0.28);
        in.box(d, x, top, x + 11, top + 10, bellows, 12).detail();
        for (int i = 1; i < 6; ++i)
            d.stroke({in(x, top + i * 1.6), in(x + 5.5, top + i * 1.6 + 0.9), in(x + 11, top + i * 1.6)}, {3},
                     shaded(bellows, 0.18))
                .detail();
    }
    const Color soup = shaded(hollow, 0.17);
    // One letter at a time, 5 apart and at uneven heights, so that they float. The blank is one of
    // the nine.
    for (int i = 0; i < 9; ++i)  // there was alphabet soup
        paint_text(d, std::string(1, "HELP SOUP"[i]), in(51 + i * 5, 85 + 5 * scatter(i, 3)), 44, soup);
    // Three bubbles of 9, 15 and 21 climb to the right, up to the cloud in which he thinks.
    for (int i = 0; i < 3; ++i)
        d.circle(in(60 + i * 2.0, 18 - i * 1.8), 9 + i * 6, lit(hollow, 0.25)).detail();
    d.ellipse(in(68, 11.6), 82, 40, lit(hollow, 0.25)).detail();
    paint_text(d, "PIZZA", in(65, 10.7), 28, soup);

    d.part();  // his ear
    d.ellipse(in(26, 18), 62, 118, skin).depth(14);
    d.stroke(curve({in(27, 13.4), in(24.4, 15), in(25, 18), in(27, 20)}), {8}, shaded(skin, 0.3)).detail();
    in.box(d, 22.6, 23, 30.4, 24, shaded(brick, 0.3), 1).detail();

    d.part();  // what he thinks with, and a screw loose
    const Shape& brain = d.polygon(in({{40, 24}, {48, 20}, {56, 20}, {64, 24}}), rose, 2).depth(8);
    for (int i = 0; i < 8; ++i)
        d.stroke(curve({in(42 + i * 2.6, 24), in(43.4 + i * 2.6, 22.6), in(42.6 + i * 2.6, 21.4),
                        in(44 + i * 2.6, 20.6)}),
                 {4}, shaded(rose, 0.25))
            .detail()
            .on(brain);
    d.part();
    // The shank ends at 20.4, and the brain begins at 20, so the screw is still just in it.
    in.box(d, 51, 18, 53, 18.9, smoke, 3).depth(4);
    in.box(d, 51.5, 18.8, 52.5, 20.4, steel, 1).depth(3);
    d.part();
    in.box(d, 31, 18, 39, 19, tan, 2).depth(4);

    d.part();  // how he swallows
    in.box(d, 72.6, 24, 77.4, 51, mix(rose, brick, 0.2), 10).depth(12);
    for (double y = 26; y < 50; y += 2.4) d.line_to(in(73, y), in(77, y), 4, shaded(rose, 0.35)).detail();
    d.part();  // a rib
    // A ledge at 67 on the left and one at 53 on the right, joined by a slope.
    d.polygon(in({{46, 67}, {54, 67}, {82, 53}, {98, 53}, {98, 55}, {82.6, 55}, {54.6, 69}, {46, 69}}), cream,
              6)
        .depth(8);
    in.box(d, 49, 65, 51, 67.6, cream, 9).depth(5);
    d.part();
    in.box(d, 46, 82, 49, 99, tan, 3).depth(9);
    for (double y = 83.4; y < 98; y += 2.6)
        d.line_to(in(46, y), in(49, y + 1), 2, shaded(tan, 0.35)).detail();
    // Given by the upper edge; a brick ends 2 lower, which puts it on the floor: 78 + 2 = 80 in
    // the chest, 118 + 2 = 120 in the leg. Its studs are drawn first, and the brick covers their
    // feet.
    for (const auto& [x, y, color] : {std::tuple{46.0, 78.0, red}, {47.0, 118.0, sea}}) {  // building bricks
        d.part();
        for (const double stud : {0.3, 1.8})
            in.box(d, x + stud, y - 0.05, x + stud + 0.9, y + 0.5, lit(color, 0.2), 2).flat();
        in.box(d, x, y + 0.35, x + 3, y + 2, color, 2).depth(5);
    }
}

// He sleeps until his heart is broken.
void lid(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 2;
    d.ellipse(middle, 100, 108, m.frame ? cream : mix(skin, rose, 0.2)).depth(8);
    // Frame 0 is the closed lid, in the colour of skin with one bent line. In any other frame the
    // eye is open, and its pupil wanders round a point to the left of the middle.
    if (m.frame)
        d.circle(middle + Point{-46 + 16 * m.wave(), 20 * m.wave(2)}, 36, ink).detail();
    else
        paint_bend(d, middle + Point{0, 16}, 88, 44, 9, brick);
}

const Table<Motif> pictures{{"gianttoyinside", body}, {"gianttoylid", lid}};

}  // namespace

}  // namespace art
