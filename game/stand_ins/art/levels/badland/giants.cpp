/*
 * Paints four things found on the desert floor, each by its own function, in cells that at() turns
 * into drawing points. The pieces go down from back to front, so the hat covers the face and the
 * skull covers the roots of its horns. What moves takes its motion from the Moment. y grows
 * downwards, and the sizes in the table have to leave room for the furthest points.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What lies in the desert, is run over, and doesn't mind: a siesta, a rattlesnake, a bull's skull
namespace art {

namespace {

constexpr Color straw = rgb(244, 200, 104), scales = rgb(150, 140, 70), bone = rgb(246, 236, 212);

// Somebody sleeps under his hat; the rest of him is below the sand.
void siesta(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {  // his moustache looks out
        d.part();
        d.stroke(
            curve({at(17.5 + side, 8), at(17.5 + side * 6, 9.2), at(17.5 + side * 11, 7.6 + m.wave() * 0.3)}),
            {24, 20, 6}, bark);
    }
    d.part();
    d.circle(at(17.5, 8.2), 40, skin).depth(8);
    d.part();
    const Shape& crown = footing(d, {at(9, 7), at(15, 1), at(20, 1), at(26, 7)}, straw, 14).depth(20);
    // Each triangle is two cells wide and starts where the last one ended, 11.4 to 13.4, then 13.4
    // to 15.4, so the band has no gaps.
    for (int i = 0; i < 6; ++i)
        d.polygon({at(11.4 + i * 2, 5.4), at(12.4 + i * 2, 3.6), at(13.4 + i * 2, 5.4)}, i % 2 ? red : teal)
            .detail()
            .on(crown);
    d.part();
    footing(d, {at(2, 7), at(4, 6), at(31, 6), at(33, 7), at(30, 8), at(5, 8)}, straw, 6).depth(12);
    for (int i = 0; i < 14; ++i) d.circle(at(4.6 + i * 2, 7.2), 12, i % 3 ? red : moss).detail();
    paint_snore(d, m, at(21, 2), 3, 26);
}

void rattler(Drawing& d, const Moment& m) {
    const Shape& body = footing(d,
                                {at(1, 5), at(3, 3), at(4, 3), at(6, 5), at(7, 5), at(10, 2), at(13, 2),
                                 at(16, 5), at(16, 6), at(1, 6)},
                                scales, 4)
                            .depth(16);
    // A diamond reaches 0.7 to either side and the next centre is 1.5 further on, which leaves 0.1
    // between them: 2.3 to 3.7, then 3.8 to 5.2.
    for (int i = 0; i < 5; ++i)
        d.polygon({at(3 + i * 1.5, 4.2), at(3.7 + i * 1.5, 5), at(3 + i * 1.5, 5.8), at(2.3 + i * 1.5, 5)},
                  i % 2 ? honey : rust)
            .detail()
            .on(body);
    // The shake is added after at(), so it is in drawing units and not in cells. The rings share
    // it and keep together while they shrink from 13 to 11 to 9.
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.circle(at(1.4 - i * 0.35, 4.6 - i * 0.5) + Point{m.wave(6) * 3, 0}, 13 - i * 2.0, honey);
    }
    d.part();
    d.circle(at(12.2, 3.2), 18, lemon).flat();
    d.ellipse(at(12.3, 3.2), 5, 16, ink).detail();
    d.line_to(at(11.4, 4.6), at(15.2, 5), 5, ink).detail();
    d.part();
    d.stroke({at(15.6, 4.9), at(17 + m.wave(3) * 0.4, 4.9), at(17.6 + m.wave(3) * 0.4, 4.5)}, {5, 5, 2}, red);
}

void skull(Drawing& d, const Moment&) {
    // side mirrors the horn about the middle, with tips at 1 and 26. It also reverses the order of
    // points round the outline, so footing must cope with either direction.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const double middle = 13.5;
        footing(d,
                {at(middle + side * 12.5, 6.5), at(middle + side * 7.5, 1), at(middle + side * 6.5, 1),
                 at(middle + side * 3.5, 4), at(middle + side * 3.5, 6.5)},
                shaded(bone, 0.12), 8)
            .depth(10);
    }
    d.part();
    footing(d, {at(9, 4), at(18, 4), at(19, 7), at(16, 12), at(15.4, 14), at(11.6, 14), at(11, 12), at(8, 7)},
            bone, 14)
        .depth(16);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(at(13.5 + side * 2.8, 7), 38, 30, bark, side * 20).detail();
        d.ellipse(at(13.5 + side * 0.9, 12.4), 9, 20, bark).detail();
    }
    d.circle(at(10.7, 7.2), 9, lemon).detail();  // somebody lives in there
    d.circle(at(11.4, 7.2), 9, lemon).detail();
    d.stroke(curve({at(13, 4.2), at(13.8, 5.6), at(13.3, 6.6)}), {4}, shaded(bone, 0.4)).detail();
}

// A visitor who got a ticket; his legs are so short that one has to slide.
void parked(Drawing& d, const Moment& m) {
    // The outer legs lean away from the middle one at 5: the feet of 2 and 8 land at 1.64 and
    // 8.36.
    for (const double x : {2.0, 5.0, 8.0})
        d.line_to(at(x, 3.8), at(x + (x - 5) * 0.12, 4.95), 7, shaded(steel, 0.4));
    d.part();
    d.polygon({at(3, 2.4), at(3, 1.3), at(3.3, 0.95), at(6.7, 0.95), at(7, 1.3), at(7, 2.4)},
              rgb(190, 232, 236), 3)
        .depth(8);
    d.part();
    const Shape& hull =
        d.polygon({at(0.9, 1.95), at(9.1, 1.95), at(9.1, 4.05), at(0.9, 4.05)}, steel, 3).depth(14);
    // One more frame changes i + frame from even to odd or back, so teal and lemon swap places.
    for (int i = 0; i < 5; ++i)
        d.circle(at(1.9 + i * 1.55, 3), 20, (i + int(m.frame)) % 2 ? teal : lemon).detail().on(hull);
    d.part();
    d.polygon({at(5.4, 1.2), at(6.4, 1.2), at(6.4, 2.2), at(5.4, 2.2)}, cream, 2);
    for (const double y : {1.5, 1.7, 1.9}) d.line_to(at(5.6, y), at(6.2, y), 2, ink).detail();
}

const Table<Motif> pictures{
    {"badland_siesta", siesta, 1120, 320},
    {"badland_rattler", rattler, 608, 192},
    {"badland_skull", skull, 864, 480},
    {"badland_parked", parked, 320, 160},
};

}  // namespace

}  // namespace art
