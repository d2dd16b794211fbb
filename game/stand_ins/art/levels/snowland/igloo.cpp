/*
 * Draws the inside of an igloo, the bear who lives there, his moving eye and what he says, as four
 * pictures. Wall and bear are separate, yet their numbers share one room: both take y 50 as the
 * floor, and only the corner given to InRoom differs. Within the bear, later shapes cover earlier
 * ones, so the calls run from chair to body, head, arm and mug. The eye depends on m.progress, the
 * speech on a word asked of m.says.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// At last it is warm in here, and then somebody comes in through the wall.
namespace art {

namespace {

constexpr Color fur = rgb(246, 246, 250), ice_wall = rgb(150, 186, 226), chair = rgb(172, 74, 90),
                metal = rgb(224, 228, 236);

void inside(Drawing& d, const Moment&) {
    constexpr half::InRoom in{30, 12};
    d.outline = 0;
    std::vector<Point> dome{in(118, 50), in(32, 50)};
    // The floor's corners come first, right then left, so the arc has to run from left to right to
    // close the outline. It goes from x 33 over the top at y 15 to x 117. The radii are multiplied
    // by 16 because they are added after in() has converted the middle.
    for (int i = 0; i <= 30; ++i)
        dome.push_back(in(75, 50) +
                       Point{-std::cos(i * pi / 30) * 42 * 16, -std::sin(i * pi / 30) * 35 * 16});
    const Shape& wall = d.polygon(dome, ice_wall, 2).fade(lit(ice_wall, 0.35)).bare();
    for (int row = 0; row < 10; ++row)
        for (int i = 0; i < 16; ++i) {
            // Odd rows are shifted by 3, half a block, so the joints don't stand above each other.
            // The rows reach beyond the dome at its sides, and .on(wall) ties them to it.
            const double x = 30 + i * 6 + (row % 2) * 3, y = 14 + row * 3.7;
            d.stroke({in(x, y + 3.4), in(x, y), in(x + 5.6, y)}, {1.6}, shaded(ice_wall, 0.16))
                .detail()
                .on(wall);
        }
    d.part();  // his family, in a frame
    in.box(d, 97, 33, 106, 40, honey, 4).depth(4);
    const Shape& picture = in.box(d, 97.8, 33.8, 105.2, 39.2, sky, 2).flat();
    for (const double x : {99.4, 101.8, 103.8}) {
        d.circle(in(x, 37), 15, fur).detail().on(picture);
        d.circle(in(x, 37.2), 3, ink).detail();
    }
}

void bear(Drawing& d, const Moment&) {
    constexpr half::InRoom in{44, 16};
    d.outline = 3;
    for (const double x : {70.0, 92.0}) in.box(d, x, 44, x + 2, 50, bark, 2).depth(4);
    d.part();  // his chair
    footing(d, in({{68, 40}, {88, 40}, {90, 30}, {97, 30}, {97, 45}, {68, 45}}), chair, 8).depth(14);
    d.part();
    const Shape& body =
        footing(d, in({{62, 45}, {66, 45}, {76, 35}, {80, 35}, {88, 33}, {92, 40}, {90, 43.6}, {64, 45}}),
                fur, 8)
            .depth(14);
    d.ellipse(in(78, 40.6), 60, 34, lit(fur, 0.5)).detail().on(body);
    d.part();
    footing(d, in({{56, 45}, {67, 45}, {74, 42}, {78, 44.8}, {70, 48}, {56, 48}}), fur, 10).depth(9);
    d.part();  // a sock, with a toe in the open air
    footing(d, in({{54.6, 42}, {57, 41.6}, {59, 45}, {59, 48.4}, {55, 48.4}}), red, 8).depth(5);
    d.circle(in(55.6, 42.2), 11, fur).depth(3);
    d.part();
    in.box(d, 56, 46.6, 62, 49, honey, 8).depth(6);
    d.part();  // his head
    // An ear that comes before the skull, which covers its lower part.
    d.circle(in(90, 29), 26, fur).depth(6);
    d.part();
    const Shape& skull =
        footing(
            d, in({{80, 28}, {90, 28}, {92, 33}, {89, 37.4}, {80, 37.4}, {76.6, 36}, {75.6, 33}, {79.6, 31}}),
            fur, 14)
            .depth(12);
    d.ellipse(in(76.4, 33), 20, 15, ink).flat();
    d.polygon(in({{76.6, 35}, {83, 34.4}, {81, 37}, {78, 37}}), ink, 6).detail().on(skull);
    d.part();
    // The arm comes after body and skull, and the mug after the arm, so that the mug is in front
    // of the paw.
    d.stroke(curve({in(88, 40), in(80, 42.6), in(74, 40)}), {28, 26, 22}, fur).depth(7);
    d.part();
    in.box(d, 71.6, 37.4, 74.6, 41.4, teal, 5).depth(5);  // cocoa
    d.stroke(curve({in(71.6, 38.4), in(70, 39.2), in(71.6, 40.6)}), {4}, teal).flat();
    d.part();  // the heating, where it is cold
    // Ribs are as wide as their step, 1.4, and touch: the three fill 126 to 130.2.
    for (int i = 0; i < 3; ++i) in.box(d, 126 + i * 1.4, 46.8, 127.4 + i * 1.4, 50, metal, 7).depth(4);
    d.part();  // it was here all the time
    in.box(d, 80, 48, 84, 50, ink, 5).depth(3);
    // Only the first button, i = 0, is red.
    for (int i = 0; i < 5; ++i) d.circle(in(80.7 + i * 0.65, 48.8), 3, i ? smoke : red).detail();
}

void eye(Drawing& d, const Moment& m) {
    d.circle({64, 64}, 44, cream).depth(4);
    // The pupil slides from x 43 at progress 0 to 85 at 1 and stays level.
    d.circle({64 + (m.progress - 0.5) * 42, 68}, 20, ink).detail();
    d.part();
    d.stroke({{12, 15}, {66, 22}, {108, 12}}, {9}, slate).flat();
}

void words(Drawing& d, const Moment& m) {
    // The word is asked twice, for the text and for the side of the last point, x 4 or width - 4.
    // Both have to ask for the same one.
    paint_speech(d, m.says("window") ? "THAT WAS A WALL!" : "CLOSE THE DOOR!", {30, 6}, 40,
                 {m.says("window") ? 4 : m.width - 4, 108});
}

const Table<Motif> pictures{{"snowland_igloo", inside},
                            {"snowland_bear", bear},
                            {"snowland_bearseye", eye},
                            {"snowland_bearsays", words}};

}  // namespace

}  // namespace art
