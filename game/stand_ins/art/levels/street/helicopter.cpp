// It has been told that somebody is running away over the roofs, and to fly low.

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

void police_helicopter(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    constexpr half::InRoom in{68, 0};
    // Seen from the side, turning blades are a line that grows and shrinks about x 76. abs makes
    // both halves of the wave count, and the 0.6 leaves a stub when the wave is at 0.
    const double reach = 5.6 * std::abs(m.wave(1.5)) + 0.6;
    d.part();
    in.box(d, 75.6, 1, 76.4, 2, slate, 2).depth(3);
    d.line_to(in(76 - reach, 1), in(76 + reach, 1), 4, smoke);
    d.part();  // its tail
    d.polygon(in({{77, 2.6}, {84, 1.8}, {84, 3}, {77, 5}}), sea, 5).depth(5);
    d.circle(in(84, 2.3), 12, smoke).see_through(0.7);
    d.part();
    const Shape& body =
        d.blob(in({{71, 4.4}, {72.6, 2.1}, {76, 1.7}, {79, 2.4}, {79.2, 4.8}, {76, 6}, {72.4, 5.8}}), sea)
            .depth(9);
    // Longer than the body at both ends, 70 to 80 against 71 to 79.2, so it relies on on(body).
    in.box(d, 70, 4.5, 80, 5.1, cream, 0).detail().on(body);
    d.part();
    const Shape& window = d.blob(in({{71.4, 4}, {72.8, 2.6}, {75, 2.4}, {75, 4.2}, {73, 4.4}}), ice).flat();
    d.circle(in(73.6, 3.8), 12, skin).detail().on(window);
    d.circle(in(73.2, 3.7), 2.4, ink).detail();
    in.box(d, 72.8, 2.8, 74.6, 3.2, ink, 2).detail();
    // Two frames red, then two in sky. Frame 0 is not drawn, so the first red lasts for frame 1
    // alone.
    d.circle(in(78, 2.1), 7, m.frame % 4 < 2 ? red : sky).depth(2);
    d.part();  // what one slides below
    for (const double x : {73.0, 77.4}) d.line_to(in(x, 5.4), in(x, 6.6), 3, slate);
    d.line_to(in(70.8, 6.6), in(79, 6.6), 5, slate).depth(2);
    // The last point lies just beside the pilot's face at 73.6, 3.8, so it should move when the
    // face does.
    paint_speech(d, "FREEZE!", in(79.6, 3.4), 15, in(74.4, 4.2));
}

const Table<Motif> pictures{{"street_helicopter", police_helicopter}};

}  // namespace

}  // namespace art
