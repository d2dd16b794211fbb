/*
 * Paints a sleeping panda in pieces, its cub, an alarm clock and a bamboo stalk. head() and cub()
 * share face(), which paints shut lids and a bubble at the nose. The open eyes are a picture of
 * their own, empty in frame 0 and spaced to fit the lids of the big face. The breathing comes from
 * wave(), while eyes() and alarm() go by the frame number.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A panda that has lain down on the roofs, with its cub. One runs over both, and neither wakes up before the
// alarm clock on its belly says so.
namespace art {

namespace {

constexpr Color white = rgb(250, 246, 236), black = rgb(52, 46, 66), bamboo = rgb(122, 186, 84),
                cushion = rgb(206, 52, 62), pad = rgb(232, 150, 150);

void legs(Drawing& d, const Moment&) {
    d.polygon({at(0, 14), at(4, 12), at(4, 14)}, cushion, 2).depth(4);
    d.part();
    const Shape& fur = d.polygon({at(4, 6), at(9, 6), at(12, 9), at(18, 9), at(22, 5), at(30, 1), at(36, 1),
                                  at(40, 3), at(42, 5), at(48, 5), at(48, 18), at(4, 18)},
                                 white)
                           .flat();
    d.polygon({at(3, 5), at(9, 5), at(12, 9), at(18, 9), at(21, 6), at(24, 9), at(25, 15), at(3, 15)}, black)
        .detail()
        .on(fur);
    for (const double y : {7.4, 9.0, 10.6}) d.ellipse(at(4.8, y), 15, 20, pad).flat();
    d.blob({at(5.9, 8), at(7.2, 8.4), at(7.4, 11), at(6, 11.6), at(5.5, 9.8)}, pad).flat();
    d.stroke(curve({at(9.4, 11.4), at(14, 12), at(20, 11.6)}), {3, 4, 4, 4, 3}, shaded(black, 0.4)).detail();
    d.ellipse(at(34, 10), 22, 12, shaded(white, 0.12)).flat();
}

// The face, as wide as 20 cells if its size is 1
void face(Drawing& d, Point middle, double size, double breath) {
    // Offsets scale around middle, and the radii and widths below are multiplied by size too, so
    // one set of numbers serves both faces: 1.15 for the big one and 0.4 for the cub.
    const auto place = [&](double x, double y) { return middle + at(x, y) * size; };
    for (const double side : {-1.0, 1.0}) {
        d.blob({place(side * 2.4, -2.4), place(side * 5.4, -2.6), place(side * 6.4, 0.6),
                place(side * 4.6, 2.2), place(side * 2.4, 0.4)},
               black)
            .flat();
        d.stroke(curve({place(side * 3, -0.6), place(side * 4, 0.2), place(side * 5.1, -0.6)}),
                 std::vector<double>(11, 5 * size), white)
            .flat();
        d.ellipse(place(side * 7.4, 3.8), 40 * size, 24 * size, pad).flat();
    }
    d.blob({place(-1.5, 1.8), place(0, 1.3), place(1.5, 1.8), place(0, 3.2)}, black).flat();
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({place(0, 3.1), place(side * 0.8, 4.4), place(side * 2.2, 3.9)}),
                 std::vector<double>(11, 4 * size), black)
            .flat();
    // The bubble grows with breath: at size 1 it measures 12 for -1, 26 for 0 and 40 for 1, and
    // its middle moves away from the nose as it swells.
    d.circle(place(1.9 + breath * 0.2, 3.1 + breath * 0.2), (26 + breath * 14) * size, rgb(190, 226, 240))
        .flat();
}

void head(Drawing& d, const Moment& m) {
    const Shape& chest =
        d.polygon({at(-4, 10), at(26, 10), at(30, 12), at(34, 23), at(-4, 23)}, white).flat();
    d.polygon({at(9, 9), at(26, 9), at(34, 13), at(34, 20), at(22, 20), at(13, 15)}, black)
        .detail()
        .on(chest);
    d.part();  // the other arm props up its head
    footing(d, {at(52, 11), at(56, 7), at(60, 7), at(60, 19), at(44, 19)}, black, 3).depth(20);
    d.part();
    for (const double x : {28.0, 44.0})
        footing(d, {at(x, 3), at(x + 2, 1), at(x + 5, 1), at(x + 7, 3), at(x + 6, 7), at(x + 1, 7)}, black, 3)
            .depth(12);
    d.part();
    footing(d,
            {at(24, 10), at(28, 8), at(28, 3), at(52, 3), at(56, 7), at(56, 13), at(51, 17.6), at(45, 19),
             at(36, 19), at(30, 16.4), at(28, 13)},
            white, 3)
        .depth(26);
    face(d, at(41.5, 10), 1.15, m.wave());
    d.part();
    // The ears a second time, now just down to 4.6: the whole ones above lie behind the head, and
    // this strip brings their upper part in front of it.
    for (const double x : {28.0, 44.0})
        footing(d, {at(x, 3), at(x + 2, 1), at(x + 5, 1), at(x + 7, 3), at(x + 5.6, 4.6), at(x + 1.4, 4.6)},
                black, 3)
            .depth(12);
}

void eyes(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    for (const double side : {-1.0, 1.0}) {
        // 149 units to either side match the lids in head(), which are 4 cells times 1.15, or
        // about 147 units, from the middle of the face.
        const Point eye{224 + side * 149, 64};
        d.ellipse(eye, 44, 48, white).flat();
        // The gaze sinks with the frame: 6 above the middle in frame 1, level in frame 2, 6 below
        // in frame 3.
        d.circle(eye + Point{-10, m.frame * 6.0 - 12}, 18, black).detail();
    }
}

void alarm(Drawing& d, const Moment& m) {
    // Still in frame 0, to the left in frame 1 and to the right in later ones. Bells and handle
    // move while case and dial stay put.
    const double shakes = m.frame == 0 ? 0 : m.frame == 1 ? -4 : 4;
    for (const double side : {-1.0, 1.0}) d.circle({64 + side * 20 + shakes, 22}, 14, bamboo).depth(4);
    d.line_to({64 + shakes, 12}, {64 + shakes, 28}, 4, black);
    d.part();
    d.box(31, 27, 97, 96, cushion, 12).depth(6);
    d.circle({64, 61}, 26, white).flat();
    d.line_to({64, 61}, {64, 42}, 3, black).detail();
    // One hand points straight up in each frame; once the clock rings, the other joins it there.
    d.line_to({64, 61}, m.frame == 0 ? Point{54, 47} : Point{64, 46}, 3, black).detail();
    if (m.frame == 0) return;
    d.part();
    // shakes is added before side mirrors the marks, so both sides reach out together: to 50 in
    // frame 1 and 58 after it.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 3; ++i)
            d.line_to({64 + side * 42, 14.0 + i * 12}, {64 + side * (54 + shakes), 8.0 + i * 14}, 2.5,
                      cushion);
}

void cub(Drawing& d, const Moment& m) {
    const Shape& fur =
        d.polygon({at(0, 8), at(4, 4), at(8, 2), at(12, 2), at(16, 4), at(20, 8)}, white).depth(18);
    d.polygon({at(12, 1), at(16.4, 4), at(20, 8), at(14, 8)}, black).detail().on(fur);
    d.part();
    for (const double x : {3.4, 9.6}) d.circle(at(x, 4.2), 28, black).depth(6);
    d.part();
    d.ellipse(at(6.6, 6), 120, 62, white).depth(10);
    // The shift of 0.4 makes the cub breathe out of step with the big one.
    face(d, at(6.6, 5.7), 0.4, m.wave(1, 0.4));
}

void stalk(Drawing& d, const Moment&) {  // one slides under it, as long as nobody is awake
    d.line_to(at(0.4, 2), at(15.6, 2), 29, bamboo);
    for (const double x : {3.0, 6.4, 9.8, 13.0})
        d.line_to(at(x, 1.1), at(x, 2.9), 5, shaded(bamboo, 0.3)).detail();
    d.part();
    for (const double x : {1.0, 14.4})
        d.blob({at(x, 1.2), at(x + 0.8, 0.1), at(x + 1.5, 0.3), at(x + 0.8, 1.2)}, shaded(bamboo, 0.15));
}

const Table<Motif> pictures{{"giantpanda_legs", legs}, {"giantpanda_head", head},
                            {"giantpanda_eyes", eyes}, {"giantpanda_alarm", alarm},
                            {"giantpanda_cub", cub},   {"giantpanda_stalk", stalk}};

}  // namespace

}  // namespace art
