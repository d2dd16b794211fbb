/*
 * Draws a crocodile's open mouth with its upper jaw and eye, and apart from that an eyelid and a
 * tongue. The mouth is built from back to front: the throat, then both rows of teeth, then the
 * jaw, which hides the roots of the upper row. The lid and the tongue take their measures from
 * their own pictures.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// It lives below the pier, swallows what falls off, and doesn't like how it tastes.
namespace art::half {

namespace {

constexpr Color haze = rgb(172, 216, 216), hide = mix(rgb(88, 150, 84), haze, 0.3),
                throat = mix(rgb(134, 44, 70), haze, 0.15), tongue_color = rgb(232, 116, 128),
                tooth = mix(cream, haze, 0.15);
constexpr InRoom room{10, 31};

// The sign of high turns the teeth: 2.6 makes them point down, -2.2 up. They stand 3.2 apart and
// are 2.6 wide, so from 16 to 54 there are twelve, the last from 51.2 to 53.8.
void teeth(Drawing& d, double from, double to, double y, double high) {
    for (double x = from; x < to; x += 3.2) {
        d.part();
        d.polygon(room({{x, y}, {x + 2.6, y}, {x + 1.3, y + high}}), tooth, 4).depth(5);
    }
}

void crocodile(Drawing& d, const Moment&) {
    d.part();
    d.polygon(room({{9, 34}, {50, 36}, {56, 49.6}, {9, 49.6}}), throat, 8).flat();
    teeth(d, 16, 54, 36.4, 2.6);
    teeth(d, 20, 58, 49, -2.2);
    d.part();
    const Shape& jaw =
        d.polygon(room({{9, 30}, {58, 31}, {62, 32.4}, {62, 35.4}, {58, 37}, {30, 36.6}, {9, 38}}), hide, 16)
            .depth(12);
    // Across and down use different scatter values; with one value for both, the scales would lie
    // along a diagonal.
    for (int i = 0; i < 36; ++i)
        d.ellipse(room(12 + 46 * scatter(i), 31.6 + 4 * scatter(i, 3)), 8, 5, shaded(hide, 0.2))
            .detail()
            .on(jaw);
    d.part();
    d.ellipse(room(59.4, 32.8), 9, 6, shaded(hide, 0.5)).flat();
    d.part();
    d.circle(room(17, 34), 30, tooth).depth(6);
    d.circle(room(17.6, 34.2), 12, ink).detail();
}

void lid(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.circle(middle, 31, hide).depth(6);
    paint_bend(d, middle + Point{0, 4}, 24, 10, 3.4);
}

void tongue(Drawing& d, const Moment& m) {
    const Shape& body = d.box(0, 0, m.width, m.height, tongue_color, 9).depth(6);
    d.line_to({14, m.height * 0.45}, {m.width - 24, m.height * 0.45}, 1.6, shaded(tongue_color, 0.3))
        .detail()
        .on(body);
}

const Table<Motif> pictures{
    {"beach_crocodile", crocodile}, {"beach_crocodilelid", lid}, {"beach_crocodiletongue", tongue}};

}  // namespace

}  // namespace art::half
