/*
 * Draws a big horn lying across a room in two states, outside and cut open, and the small things
 * that belong to it. Both states take their outline from body and their upper edge from
 * along_the_top, and both finish with fittings, so the ground one runs on and the handle stay put
 * when one picture replaces the other. Horn parts are given in room numbers through in_room; noise
 * rings, button, bollard and mouse use plain picture coordinates.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The ferry's horn. On the way in it is quiet, and a road. Somebody leans on its button during the escape,
// and whoever is inside goes home with the noise.
namespace art {

namespace {

constexpr Color brass = rgb(244, 178, 66), dark = rgb(120, 66, 60), linen = rgb(250, 244, 226);

constexpr half::InRoom in_room{26, 18};

// The six corners of the upper edge, from left to right, moved down by a distance in room units.
// The shift is added before in_room converts the point; added afterwards it would be in picture
// units.
std::vector<Point> along_the_top(double down) {
    std::vector<Point> line{{28, 58}, {48, 48}, {58, 48}, {82, 36}, {94, 36}, {126, 20}};
    for (Point& corner : line) corner = in_room(corner.x, corner.y + down);
    return line;
}

// Goes on from the right end of the upper edge, round the narrow tip and back along the underside
// to the left. The order matters, as the outline would cross itself otherwise. The left end is 36
// high (58 to 94), the tip only 1 (20 to 21).
std::vector<Point> body() {
    std::vector<Point> line = along_the_top(0);
    for (Point corner : {in_room(157, 20), in_room(157, 21), in_room(128, 48), in_room(118, 48),
                         in_room(86, 80), in_room(58, 94), in_room(28, 94)})
        line.push_back(corner);
    return line;
}

void fittings(Drawing& d) {
    d.part();  // a flange to jump
    in_room.box(d, 50.8, 44.8, 53.2, 49, brass, 6).depth(5);
    for (double y : {46.0, 47.8}) d.circle(in_room(52, y), 5, dark).flat();
    d.part();  // and the handle, to be slid under
    in_room.box(d, 87.1, 18, 87.9, 32, dark, 3).depth(2);
    // Ends at y 35, and the pipe below it is level at 36 from x 82 to 94: that one unit is the gap
    // to slide through. Moving either means moving both.
    in_room.box(d, 86, 28, 89, 35, red, 10).depth(6);
    d.part();  // too wide to climb
    in_room.box(d, 83, 28, 92, 30, shaded(red, 0.15), 6).depth(5);
    d.part();
    d.polygon({in_room(28.1, 57.4), in_room(31, 57.6), in_room(31, 93), in_room(28.1, 93)}, lit(brass, 0.25),
              6)
        .depth(8);
}

void horn(Drawing& d, const Moment&) {
    const Shape& pipe = d.polygon(body(), brass).fade(shaded(brass, 0.35)).depth(14);
    for (double share : {0.0, 1.0, 2.0, 3.0}) {  // seams that narrow as it does
        // Seams stand at x 44, 69, 94 and 119. They start above the upper edge (at 44 the seam
        // begins at y 40, the pipe at 50) and run past the underside, so they rely on on(pipe) to
        // hold them to the brass. A thin light line beside the dark one makes the ridge.
        const double x = 44 + share * 25;
        d.stroke(
             curve({in_room(x, 40 - share * 8), in_room(x + 3 + share, 66 - share * 6), in_room(x + 2, 98)}),
             {5}, shaded(brass, 0.3))
            .detail()
            .on(pipe);
        d.stroke(curve({in_room(x + 0.7, 40 - share * 8), in_room(x + 3.7 + share, 66 - share * 6),
                        in_room(x + 2.7, 98)}),
                 {2}, lit(brass, 0.4))
            .detail()
            .on(pipe);
    }
    std::vector<Point> gleam = along_the_top(3.4);
    d.stroke(gleam, {7}, lit(brass, 0.55)).detail().on(pipe);
    for (int rivet = 0; rivet < 30; ++rivet)
        d.circle(in_room(32 + rivet * 3.1, 62 - rivet * 1.15 + (rivet % 2)), 3, shaded(brass, 0.4))
            .detail()
            .on(pipe);
    // "Do not lean on the button": a hand, crossed out
    d.part();
    const Point sign = in_room(70, 52);
    d.circle(sign, 38, linen).depth(4);
    d.box(sign.x - 9, sign.y - 4, sign.x + 11, sign.y + 18, tan, 5).flat();
    for (int finger = 0; finger < 4; ++finger)
        d.line_to(sign + Point{finger * 5.4 - 7, 0}, sign + Point{finger * 5.4 - 7, -16}, 2.4, tan).flat();
    // Each end is 25 across and 25 down from the middle, about 35.4 away, so the bar meets the
    // ring of radius 35.
    d.line_to(sign + Point{-25, 25}, sign + Point{25, -25}, 4, red).flat();
    // The ring is 36 short lines, set 10 degrees apart but 11 long, so that neighbours overlap and
    // leave no gaps.
    for (int step = 0; step < 36; ++step)
        d.line_to(sign + towards(step * 10) * 35, sign + towards(step * 10 + 11) * 35, 4, red).detail();
    fittings(d);
}

void horn_blown(Drawing& d, const Moment&) {
    const Shape& inside = d.polygon(body(), shaded(dark, 0.35), 3).fade(dark).flat();
    for (int ring = 0; ring < 7; ++ring) {
        const double x = 40 + ring * 14;
        d.stroke(curve({in_room(x, 36 - ring * 4), in_room(x + 4, 64 - ring * 4), in_room(x + 2, 98)}), {4},
                 shaded(dark, 0.55))
            .detail()
            .on(inside);
    }
    d.part();
    std::vector<Point> shell = along_the_top(0), below = along_the_top(3);
    // The brass strip runs along the upper edge and back 3 units lower. The lower right corner is
    // added by hand, which is why the reversed copy starts at rbegin() + 1: it would bring the
    // same corner again. That makes 12 corners in all.
    shell.push_back(in_room(126, 23));
    shell.insert(shell.end(), below.rbegin() + 1, below.rend());
    d.polygon(shell, brass, 2).depth(6);
    d.part();  // he didn't want to hear it
    in_room.box(d, 122, 45, 124, 48, rose, 9).depth(5);
    fittings(d);
}

// Runs ahead of whoever is in the way
void honk(Drawing& d, const Moment& m) {
    for (int ring = 0; ring < 3; ++ring) {
        // Three rings, a third of a beat apart; fmod sends a ring back to the start when it passes
        // 1. At beat 0.5 the shares are 0.5, 0.83 and 0.17, and the reaches 75, 105 and 45. The
        // value for see_through falls from 1 as the ring travels out.
        const double far = std::fmod(m.beat + ring / 3.0, 1.0), reach = 30 + far * 90;
        std::vector<Point> arc;
        for (int step = -4; step <= 4; ++step)
            arc.push_back(Point{130, 80} + towards(-90 + step * 11) * reach);
        d.stroke(arc, {1.5, 4.5, 4.5, 4.5, 1.5}, lemon).detail().see_through(1 - far);
    }
}

// Whoever runs over it blows the horn, and goes up with the note.
void button(Drawing& d, const Moment&) {
    d.box(1, 46, 95, 64, brass, 5).depth(4);
    d.part();
    // The red cap reaches down to 48, 2 past the top of the brass plate at 46, so no gap shows
    // between them.
    footing(d, {{12, 48}, {16, 33}, {80, 33}, {84, 48}}, red, 6).depth(4);
}

void bollard(Drawing& d, const Moment&) {
    const Shape& post = footing(d,
                                {{2, 44},
                                 {14, 33},
                                 {114, 33},
                                 {126, 44},
                                 {126, 60},
                                 {112, 68},
                                 {112, 127},
                                 {16, 127},
                                 {16, 68},
                                 {2, 60}},
                                rgb(74, 82, 112), 6)
                            .depth(12);
    // The bands run from 16 to 112, the width of the post below its head; change the outline and
    // they must follow.
    for (double y : {80.0, 102.0}) d.box(16, y, 112, y + 10, linen, 0).detail().on(post);
}

// He has rented it because it was so quiet.
void mouse(Drawing& d, const Moment& m) {
    d.polygon({{1, 127}, {4, 58}, {20, 33}, {108, 33}, {124, 58}, {127, 127}}, rgb(160, 160, 184), 18)
        .depth(12);
    d.part();
    for (double x : {16.0, 112.0}) d.ellipse({x, 60}, 15, 20, red).depth(5);  // against the noise
    d.stroke(curve({{16, 44}, {64, 26}, {112, 44}}), {4}, red);
    d.part();
    for (double side : {-1.0, 1.0}) {
        d.circle({64 + side * 17, 66}, 11, linen).flat();
        // Both pupils get the same shift, so he looks one way. With a wave of at most 1 they move
        // by 3, which keeps a pupil of 5 inside a white of 11.
        d.circle({64 + side * 17 + m.wave(2) * 3, 67}, 5, ink).detail();
    }
    d.circle({64, 84}, 7, rose).flat();
    d.ellipse({64, 104}, 11, 7 + m.wave(2) * 3, dark).flat();
}

const Table<Motif> pictures{
    {"spr_lagoon_horn", horn},         {"spr_lagoon_hornblown", horn_blown}, {"spr_lagoon_honk", honk},
    {"spr_lagoon_hornbutton", button}, {"spr_lagoon_hornmouse", mouse},      {"spr_lagoon_bollard", bollard},
};

}  // namespace

}  // namespace art
