/*
 * Draws five pictures, each with one function that adds shapes, strokes and lettering to the
 * Drawing it is given. The table at the end pairs every function with a name. Nothing is
 * remembered between calls: movement comes from the Moment, whose frame picks words and lights and
 * whose wave() shifts eyes. Most positions go through an InRoom, which turns room coordinates into
 * points of the picture, while boards and director work in picture units directly. Shapes are
 * added from back to front, so the order of statements matters.
 */
#include <cmath>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Behind the sky of the first room, where all of it is filmed, and the computer that wrote it
namespace art {

namespace {

using half::InRoom;

// Shared by megaphone, camera and clapper, which end up in one picture, so a change here shifts
// all three together. moon_landing and mainframe declare their own.
constexpr InRoom in{28, 4};
constexpr Color iron = rgb(84, 92, 120), slate_board = rgb(50, 54, 78), navy_glass = rgb(60, 78, 140);

void megaphone(Drawing& d) {
    d.part();
    d.polygon(in({{30, 12}, {50, 21}, {64, 21}, {64, 28}, {44, 28}, {39, 33}, {30, 33}}),
              shaded(orange, 0.55), 2)
        .flat();
    // The arcs shrink with the cone: the first spans 15 to 30.6 at x 34, the last 21.4 to 26.6 at
    // x 50.
    for (int i = 0; i < 5; ++i)  // what has been shouted through it
        d.stroke(curve({in(34 + i * 4.0, 15 + i * 1.6), in(36.4 + i * 4.0, 23), in(34 + i * 4.0, 30.6 - i)}),
                 {2.6}, shaded(orange, 0.4))
            .detail();
    d.part();
    d.polygon(in({{29.6, 8.6}, {50, 18}, {64, 18}, {64, 21}, {50, 21}, {29.6, 11.6}}), orange, 4).depth(8);
    d.part();
    d.polygon(in({{39, 33.4}, {44, 28}, {64, 28}, {64, 33.4}}), orange, 4).depth(8);
    paint_text(d, "LOUD", in(49, 29.4), 36, cream);
    d.part();
    in.box(d, 63, 17.4, 66, 21, ink, 4).flat();
    in.box(d, 63, 28, 66, 31.6, ink, 4).flat();
    paint_speech(d, "CUT!", in(67, 11.6), 46, in(65, 20));
}

void camera(Drawing& d) {
    for (const double foot : {85.0, 95.0, 105.0})
        d.line_to(in(95, 24), in(foot, 33.4), 6, shaded(iron, 0.4)).flat();
    d.part();
    in.box(d, 84, 8, 106, 15, shaded(iron, 0.4), 3).flat();
    for (const double x : {89.0, 101.0}) {
        d.part();
        d.circle(in(x, 10), 84, smoke).depth(8);
        // Five holes 72 degrees apart close the circle. The 48 is added after the conversion, so
        // it counts in picture units.
        for (int hole = 0; hole < 5; ++hole) d.circle(in(x, 10) + towards(hole * 72) * 48, 17, ink).detail();
        d.circle(in(x, 10), 10, ink).detail();
    }
    d.part();
    in.box(d, 84, 14, 106, 25, iron, 8).depth(10);
    in.box(d, 86, 22, 104, 24, honey, 3).flat();
    paint_text(d, "FILM MISSING", in(88, 22.4), 20, ink);
    d.part();
    d.polygon(in({{106, 16}, {111, 14.6}, {111, 23.4}, {106, 22}}), ink, 3).flat();
    d.part();
    d.circle(in(95, 18), 44, sky).depth(6);
    d.circle(in(96, 18.4), 20, ink).detail();
    d.line_to(in(91.6, 15), in(97.4, 14.4), 5, shaded(iron, 0.4)).detail();
}

void clapper(Drawing& d) {
    d.part();
    in.box(d, 118, 26, 137, 33.4, slate_board, 4).depth(8);
    paint_text(d, "SPACE", in(119.6, 27.2), 40, cream);
    paint_text(d, "TAKE 942", in(119.6, 30.4), 30, honey);
    d.part();
    // Both references are still used while the loop adds more shapes, so this relies on Drawing
    // keeping earlier shapes where they are.
    const Shape& stick = in.box(d, 120, 3, 137, 16, slate_board, 4).depth(8);
    const Shape& foot = in.box(d, 118, 26, 137, 26.9, cream, 0).detail();
    // Stripes repeat every 3.4 and the ink ones are 1.7 wide, which makes light and dark equal.
    // The slanted ones reach from 119 to 140, past the stick's 120 to 137, and are attached to it
    // with on().
    for (int i = 0; i < 6; ++i) {
        d.polygon(
             in({{119 + i * 3.4, 16}, {121 + i * 3.4, 16}, {123 + i * 3.4, 11.6}, {121 + i * 3.4, 11.6}}),
             cream, 0)
            .detail()
            .on(stick);
        in.box(d, 119 + i * 3.4, 26, 120.7 + i * 3.4, 26.9, ink, 0).detail().on(foot);
    }
    paint_text(d, "MIND YOUR HEAD", in(121, 7.6), 19, cream);
}

void studio(Drawing& d, const Moment&) {
    megaphone(d);
    camera(d);
    clapper(d);
}

// Where somebody once took a small step
void moon_landing(Drawing& d, const Moment&) {
    constexpr InRoom on_set{34, 6};
    constexpr Color dust = rgb(176, 176, 188), foil = rgb(240, 190, 84);
    d.part();
    const Shape& ground = on_set.box(d, 40, 33, 142, 36, dust, 5).depth(8);
    // The last mark starts from 42 + 21 * 4.6 = 138.6, so a scatter below 1 keeps its centre on
    // the ground, which ends at 142.
    for (int i = 0; i < 22; ++i)
        d.ellipse(on_set(42 + i * 4.6 + scatter(i), 34 + scatter(i, 1)), 16 + 14 * scatter(i, 2), 6,
                  shaded(dust, 0.3))
            .detail()
            .on(ground);
    d.part();
    const Shape& lander = on_set.box(d, 50, 25, 60, 33, foil, 5).depth(10);
    for (int i = 0; i < 16; ++i)  // kitchen foil
        d.line_to(on_set(50 + scatter(i) * 10, 25 + scatter(i, 1) * 7),
                  on_set(50 + scatter(i, 2) * 10, 25 + scatter(i, 3) * 7), 1.6,
                  i % 2 ? lit(foil, 0.5) : shaded(foil, 0.2))
            .detail()
            .on(lander);
    d.part();
    on_set.box(d, 52, 27, 58, 30, cream, 2).flat();
    paint_text(d, "MOON", on_set(52.7, 27.8), 20, ink);

    d.line_to(on_set(89, 5), on_set(89, 13), 2.4, smoke).flat();  // back home, on a string
    d.part();
    on_set.box(d, 84, 12, 94, 26, navy_glass, 4).depth(8);
    d.part();
    const Shape& earth = on_set.box(d, 84.5, 12.6, 93.5, 25.2, sea, 60).depth(14);
    // i % 2 switches between a left and a right column while each step goes 2.2 lower, so the land
    // zigzags down the globe.
    for (int i = 0; i < 6; ++i)
        d.blob(on_set({{84 + i % 2 * 5.0, 13 + i * 2.2},
                       {87 + i % 2 * 5.0, 12.4 + i * 2.2},
                       {88 + i % 2 * 4.0, 15 + i * 2.2},
                       {85 + i % 2 * 5.0, 15.6 + i * 2.2}}),
               leaf)
            .detail()
            .on(earth);
    on_set.box(d, 85.4, 21, 92.6, 23, lemon, 2).flat();
    paint_text(d, "WET PAINT", on_set(85.9, 21.6), 13, ink);

    d.line_to(on_set(140.5, 5), on_set(140.5, 18), 3, ink).flat();  // somebody holds it into the picture
    d.part();
    const Shape& fluff = on_set.box(d, 138, 16, 143, 26, iron, 6).depth(9);
    for (int i = 0; i < 60; ++i) {
        const Point hair = on_set(138.4 + scatter(i) * 4.2, 16.6 + scatter(i, 1) * 8.4);
        // The offset is added to the converted point, so the hairs share one length and slant in
        // picture units.
        d.line_to(hair, hair + Point{3, 9}, 1.6, lit(iron, 0.3)).detail().on(fluff);
    }

    d.line_to(on_set(126.4, 18), on_set(126.4, 33), 3, smoke).flat();
    on_set.box(d, 126.4, 18.4, 133, 22.4, cream, 1).flat();
    // Halfway between 126.4 and 133 and between 18.4 and 22.4, so it has to move along with the
    // flag.
    d.circle(on_set(129.7, 20.4), 20, red).flat();  // a slice of salami
    d.part();
    on_set.box(d, 118, 28.6, 124, 33, smoke, 4).depth(8);
    d.part();
    on_set.box(d, 118, 26, 124, 30, lit(smoke), 6).depth(7);
    on_set.box(d, 119, 26.9, 123.6, 29.3, navy_glass, 16).flat();
    for (const double x : {120.4, 122.4}) d.circle(on_set(x, 28), 7, cream).flat();
    for (const double x : {120.2, 122.2}) d.circle(on_set(x, 28.1), 3, ink).detail();
    paint_speech(d, "ONE SMALL ST... HEY!", on_set(97, 19.4), 26, on_set(119, 26));
}

void boards(Drawing& d, const Moment& m) {
    const Color board = rgb(86, 78, 134);
    d.box(-4, -4, m.width + 4, m.height + 4, board).detail();
    for (double x = 0; x < m.width; x += 40)
        d.line_to({x, 0}, {x, m.height}, 1.4, shaded(board, 0.2)).detail();
    // These positions are fixed, unlike the board lines above, which follow the width.
    for (const double x : {130.0, 640.0, 820.0, 1250.0, 1820.0, 2120.0}) {  // lamps, and what they light
        // Seeded by the lamp's own position, so each lamp keeps its slant from frame to frame. A
        // scatter between 0 and 1 gives -40 to 40.
        const double slant = scatter(int(x)) * 80 - 40;
        // The beam widens from 40 to 260 at the floor. It starts at 70, inside the shade that is
        // added later and ends at 72, so no gap opens between them.
        d.polygon({{x - 20, 70}, {x + 20, 70}, {x + slant + 130, m.height}, {x + slant - 130, m.height}},
                  lemon)
            .detail()
            .see_through(0.12);
        d.line_to({x, 0}, {x, 40}, 3, ink).detail();
        d.part();
        d.polygon({{x - 14, 34}, {x + 14, 34}, {x + 26, 72}, {x - 26, 72}}, iron, 3).depth(5);
        d.ellipse({x, 72}, 24, 7, lemon).detail();
    }
}

// It never stops talking.
void mainframe(Drawing& d, const Moment& m) {
    constexpr InRoom place{53, 14};
    constexpr Color steel = rgb(60, 120, 130), glow = rgb(120, 240, 180), off = rgb(16, 44, 50);
    place.box(d, 53, 14, 126, 25, steel, 4).depth(8);
    for (int i = 0; i < 64; ++i) {
        // Odd i land left of the screen and even i right of it, which leaves 65 to 114 free.
        const double x = i % 2 ? 54 + scatter(i) * 9 : 115.6 + scatter(i) * 8.6;
        // About a third of the lights are on, and the lit set moves with the frame: at frame 0, i
        // = 3 glows, i = 12 is honey and i = 1 is off. Honey needs i divisible by 4, thus even, so
        // it shows only on the right.
        d.box(place(x, 0).x, place(0, 15.6 + scatter(i, 1) * 7).y, place(x, 0).x + 8,
              place(0, 15.6 + scatter(i, 1) * 7).y + 6,
              (i + m.frame) % 3 ? off
              : i % 4           ? glow
                                : honey)
            .detail();
    }
    d.part();
    const Shape& screen = place.box(d, 65, 15, 114, 24, off, 14).depth(3);
    for (const double x : {72.0, 107.0}) {
        place.box(d, x - 2.6, 16, x + 2.6, 21, glow, 4).detail();
        // With wave() between -1 and 1 the pupil stays between x - 1.6 and x + 1.8, inside the
        // eye's 2.6 to either side.
        place.box(d, x - 0.8 + 0.8 * m.wave(), 16.6, x + 1 + 0.8 * m.wave(), 19, off, 2).detail();
    }
    constexpr std::string_view words[] = {"BLA BLA BLA", "BEEP BLA 01", "10 BLA BOOP", "BLA? CHEESE"};
    // The remainder wraps through the four phrases. It needs a frame that isn't negative, or the
    // index would leave the array.
    paint_text(d, words[m.frame % 4], place(77.6, 17), 42, glow);
    std::vector<Point> voice;
    // The slow second sine is 0 at both ends and 1 at i = 20, so the trace is pinned to 22 at its
    // ends and swings by at most 1.1 in the middle. The frame shifts only the fast sine.
    for (int i = 0; i <= 40; ++i)
        voice.push_back(
            place(77 + i * 0.62, 22 + 1.1 * std::sin(i * 1.7 + m.frame * 2) * std::sin(i * pi / 40)));
    d.stroke(voice, {2.4}, glow).detail().on(screen);
}

// He sits in the picture.
void director(Drawing& d, const Moment& m) {
    const double floor = m.height;
    // The two values of side mirror one line into a crossed pair. The legs are measured from the
    // bottom and the rest of him from the top, so their upper ends meet the box at 148 to 196 only
    // for heights from 240 to 288.
    for (const double side : {-1.0, 1.0})
        d.line_to({96 - side * 66, floor - 4}, {96 + side * 66, floor - 92}, 10, tan).flat();
    d.part();
    d.box(34, 50, 158, 160, moss, 46).depth(12);
    d.part();
    d.circle({96, 92}, 34, cream).depth(4);
    d.circle({90 + 8 * m.wave(), 92}, 15, ink).detail();
    d.stroke(curve({{72, 140}, {96, 132}, {120, 140}}), {5}, ink).detail();
    d.part();  // a beret
    d.ellipse({98, 50}, 66, 20, red).depth(6);
    d.line_to({98, 34}, {104, 22}, 5, red).flat();
    d.part();
    d.box(18, 148, 174, 196, ink, 5).depth(5);
    paint_text(d, "DIRECTOR", {26, 162}, 21, cream);
}

// The functions are local to this file, so these names are the way to reach them.
const Table<Motif> pictures{{"spacestudio_author", mainframe},
                            {"spacestudio_moon", moon_landing},
                            {"spacestudio_wall", boards},
                            {"spacestudio_set", studio},
                            {"spacestudio_director", director}};

}  // namespace

}  // namespace art
