/*
 * Draws three pictures for one room: a still set of filming props, a plank wall lit by lamps, and
 * a machine with a face whose lights and words change with the frame. The table at the end ties a
 * name to each drawing function, which takes a Drawing and a Moment. Shapes are laid from back to
 * front, so later ones cover earlier ones. The props share one room origin, the machine brings its
 * own, and the wall uses the drawing's own units.
 */
#include <cmath>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Behind the sky of the first room, where all of it is filmed, and the computer that wrote it
namespace art {

namespace {

using half::InRoom;

constexpr InRoom in{28, 4};
constexpr Color iron = rgb(84, 92, 120), slate_board = rgb(50, 54, 78);

void megaphone(Drawing& d) {
    d.part();
    d.polygon(in({{30, 12}, {50, 21}, {64, 21}, {64, 28}, {44, 28}, {39, 33}, {30, 33}}),
              shaded(orange, 0.55), 2)
        .flat();
    // The arcs shrink with the funnel: the first runs from 15 to 30.6 at x 34, the last from 21.4
    // to 26.6 at x 50, inside the neck that lies between 21 and 28.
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
    for (const double x : {89.0, 101.0}) {
        d.part();
        d.circle(in(x, 10), 84, smoke).depth(8);
        // Five steps of 72 degrees close the circle. At 48 from the middle, holes of 17 reach out
        // to 65 and so stay inside the reel's 84.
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
    const Shape& stick = in.box(d, 120, 3, 137, 16, slate_board, 4).depth(8);
    const Shape& foot = in.box(d, 118, 26, 137, 26.9, cream, 0).detail();
    // The stripes run from 119 to 140 but the stick only from 120 to 137, hence the tie through
    // on(stick).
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

void boards(Drawing& d, const Moment& m) {
    const Color board = rgb(86, 78, 134);
    d.box(-4, -4, m.width + 4, m.height + 4, board).detail();
    for (double x = 0; x < m.width; x += 40)
        d.line_to({x, 0}, {x, m.height}, 1.4, shaded(board, 0.2)).detail();
    for (const double x : {130.0, 640.0, 820.0, 1250.0, 1820.0, 2120.0}) {  // lamps, and what they light
        // The lamp's own x is the seed and no frame goes in; a scatter of 0.5 gives 0, a beam
        // straight down.
        const double slant = scatter(int(x)) * 80 - 40;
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
        // Odd lamps go left of the screen and even ones right of it, so none is lost behind it.
        const double x = i % 2 ? 54 + scatter(i) * 9 : 115.6 + scatter(i) * 8.6;
        // The corner is placed in room units, but the 8 and 6 added to it are drawing units. One
        // lamp in three is lit: frame 0 lights 0, 3, 6 and frame 1 lights 2, 5, 8. Of the lit
        // ones, multiples of 4 are honey.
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
        place.box(d, x - 0.8 + 0.8 * m.wave(), 16.6, x + 1 + 0.8 * m.wave(), 19, off, 2).detail();
    }
    constexpr std::string_view words[] = {"BLA BLA BLA", "BEEP BLA 01", "10 BLA BOOP", "BLA? CHEESE"};
    // The 4 must match the number of phrases, and the frame must not be negative; frame 5 shows
    // the second phrase.
    paint_text(d, words[m.frame % 4], place(77.6, 17), 42, glow);
    std::vector<Point> voice;
    // The second sine is zero at both ends, so the voice starts and ends at rest on y 22. The
    // frame shifts the first sine, and the 1.1 keeps the line between 20.9 and 23.1, within the
    // screen.
    for (int i = 0; i <= 40; ++i)
        voice.push_back(
            place(77 + i * 0.62, 22 + 1.1 * std::sin(i * 1.7 + m.frame * 2) * std::sin(i * pi / 40)));
    d.stroke(voice, {2.4}, glow).detail().on(screen);
}

const Table<Motif> pictures{
    {"spacestudio_author", mainframe}, {"spacestudio_wall", boards}, {"spacestudio_set", studio}};

}  // namespace

}  // namespace art
