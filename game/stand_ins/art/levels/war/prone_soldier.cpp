/*
 * Paints a soldier lying on his belly, and as a second picture his arm with the telephone message.
 * Both use the same in(), which counts columns from 14 and heights upwards from the ground, so
 * that the arm fits the radio when the two are laid over each other. The soldier is built from the
 * boots to the helmet, with later parts over the joints of earlier ones. The heights make the way
 * across him: 2 on the legs, 5 on the pack, and the radio's underside at 7.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He lies low, and has his orders on the other end of the line. One runs over his legs and his pack, and
// below his radio.
namespace art {

namespace {

constexpr Color field = rgb(118, 128, 78), leather = rgb(92, 62, 52), canvas = rgb(168, 150, 98),
                steel_hat = rgb(92, 108, 84), set = rgb(62, 70, 84);

// Heights grow upwards here, while rows grow downwards. in(17, 0) is at(3, 13), and a height of
// -0.6 lies a little below the ground line.
constexpr Point in(double x, double up) { return at(x - 14, 13 - up); }
// Works on its own copy of the list. The call inside picks the version for two numbers.
std::vector<Point> in(std::vector<Point> cells) {
    for (Point& each : cells) each = in(each.x, each.y);
    return cells;
}

void arm(Drawing& d, const Moment& m) {
    // Only the end of the sleeve moves, by a tenth of the wave. The hand stays where it is and is
    // painted afterwards, so it covers that end.
    d.stroke(curve({in(37, 2), in(36.4, 9.4), in(40.4, 8 + m.wave() * 0.1)}), {32, 32, 26}, field).depth(8);
    d.part();
    d.circle(in(40.4, 8), 30, skin).depth(6);
    paint_speech(d, "BOMB IT! STAND BACK!", in(43.4, 12), 30, in(49.4, 4.6));
}

void soldier(Drawing& d, const Moment& m) {
    d.part();
    footing(d, in({{17, 0}, {19, 2}, {25, 2}, {25, -0.6}, {17, -0.6}}), leather, 6).depth(8);
    for (int i = 0; i < 4; ++i)
        d.line_to(in(18 + i * 1.6, -0.6), in(18 + i * 1.6, -0.1), 6, shaded(leather, 0.4)).detail();
    d.part();
    const Shape& body = footing(d, in({{24.6, 2}, {47, 2}, {47, -0.6}, {24.6, -0.6}}), field, 5).depth(10);
    // The patches run on to column 51.3 though the body ends at 47, so they are tied to it with
    // on().
    for (int i = 0; i < 12; ++i)
        d.ellipse(in(26 + i * 2.3, 0.3 + scatter(i) * 1.2), 20, 9,
                  i % 2 ? shaded(field, 0.2) : lit(field, 0.15), i * 40)
            .detail()
            .on(body);
    d.part();
    footing(d, in({{28, 5}, {34, 5}, {34, 0.4}, {28, 0.4}}), canvas, 8).depth(12);
    d.part();
    footing(d, in({{28, 5}, {34, 5}, {34, 3.4}, {31, 2.8}, {28, 3.4}}), lit(canvas), 5).depth(4);
    for (const double x : {29.4, 32.6}) d.line_to(in(x, 4.8), in(x, 1), 5, leather).detail();
    d.part();
    d.line_to(in(27.6, 5.4), in(34.4, 5.4), 13, rose).depth(4);  // his blanket, from home
    d.part();                                                    // the radio
    footing(d, in({{40, 10}, {42, 10}, {42, 7}, {40, 7}}), set, 6).depth(7);
    d.line_to(in(41.6, 10), in(41.6, 12.6), 3, smoke);
    for (int i = 0; i < 4; ++i)
        d.line_to(in(40.4, 9.5 - i * 0.5), in(41.6, 9.5 - i * 0.5), 2.4, ink).detail();
    // Changes colour with every frame, so it blinks.
    d.circle(in(41, 7.5), 9, m.frame % 2 ? red : brick).detail();
    d.part();
    d.blob(in({{46.6, 2.6}, {52.6, 2.6}, {53, 0.6}, {51, -0.5}, {47, -0.5}}), skin).depth(8);
    d.circle(in(50.6, 1.4), 13, cream).flat();
    d.circle(in(51, 1.5), 6, ink).detail();
    d.part();
    d.circle(in(53, 0.8), 14, rose).depth(4);
    d.part();
    footing(d, in({{46.4, 1.9}, {47, 4}, {52, 4}, {52.8, 1.9}}), steel_hat, 5).depth(9);
    d.part();
    d.line_to(in(46, 2), in(53.4, 2), 7, steel_hat).depth(3);
}

const Table<Motif> pictures{{"front_prone", soldier}, {"front_signaller", arm}};

}  // namespace

}  // namespace art
