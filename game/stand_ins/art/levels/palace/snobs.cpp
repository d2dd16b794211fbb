/*
 * Paints two guests as layered shapes, both posed from one number, the moment's progress. The
 * lower parts are drawn upright first; then the drawing's place is turned about a point near the
 * neck or the waist, so what follows leans while what came before stands still. That makes the
 * order of calls part of the pose. The table at the end ties the painters to their names and
 * sizes.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who waits inside the gate, and what he and she think of whoever runs past
namespace art {

namespace {

constexpr Color powder = rgb(252, 226, 204), livery = rgb(86, 40, 98), gilt = rgb(245, 213, 67),
                wig = rgb(244, 240, 248), silk = rgb(104, 168, 188);

// The nearer they come, the higher his nose.
void butler(Drawing& d, const Moment& m) {
    // Up rises from 0 to 1 at half progress and sinks back to 0, so his nose is highest midway.
    // Look runs evenly from -1 to 1 and carries the pupils 11 to either side.
    const double up = std::sin(m.progress * pi), look = m.progress * 2 - 1;
    d.outline = 3;
    d.polygon({{70, 352}, {62, 226}, {96, 178}, {224, 178}, {258, 226}, {250, 352}}, livery, 18).depth(16);
    d.polygon({{130, 180}, {190, 180}, {174, 352}, {146, 352}}, wig, 4).flat();
    for (int i = 0; i < 4; ++i)
        for (const double x : {118.0, 202.0}) d.circle({x, 214.0 + i * 36}, 6, gilt).detail();
    d.part();  // a tray, in case somebody leaves a card
    d.stroke({{240, 214}, {292, 268}, {268, 292}}, {22, 18, 14}, livery).depth(6);
    d.ellipse({252, 300}, 62, 10, smoke).depth(4);
    d.box(226, 286, 276, 297, cream, 1);
    d.part();
    // Moving to the neck at (160, 176), turning and moving back lets the head below keep plain
    // picture coordinates. At progress 0.5 the turn is the full -16.
    d.place = d.place.at({160, 176}).turned(-16 * up).at({-160, -176});
    d.blob({{92, 150}, {90, 66}, {122, 22}, {198, 22}, {230, 66}, {228, 150}, {160, 186}}, powder).depth(12);
    for (const double side : {-1.0, 1.0}) {
        for (int i = 0; i < 3; ++i) d.ellipse({160 + side * 76, 78.0 + i * 24}, 18, 13, wig).depth(4);
        const double x = 160 + side * 32;
        d.ellipse({x, 80}, 19, 15, cream);
        d.circle({x + look * 11, 83}, 7, ink).detail();
        // The lid comes after the pupil so that it can cover it: its edge sinks from 76 to 80, the
        // middle of the eye.
        d.box(x - 21, 62, x + 21, 76 + up * 4, powder, 6).flat();  // he doesn't open them for everybody
        d.stroke(curve({{x - 20, 58 - up * 8}, {x, 50 - up * 10}, {x + 20, 58 - up * 8}}),
                 std::vector<double>(11, 4), cocoa)
            .detail();
    }
    d.part();
    d.blob({{92, 56}, {110, 16}, {160, 2}, {210, 16}, {228, 56}, {160, 34}}, wig).depth(6);
    d.part();
    d.blob({{148, 86}, {172, 86}, {188, 124 - up * 20}, {160, 138 - up * 24}, {132, 124 - up * 20}},
           lit(rose, 0.3))
        .depth(6);
    for (const double x : {150.0, 170.0}) d.ellipse({x, 128 - up * 20}, 5, 3 + up * 3, brick).detail();
    d.stroke(curve({{138, 156}, {160, 149}, {182, 156}}), std::vector<double>(11, 3), brick).detail();
}

// She has never seen anybody run.
void duchess(Drawing& d, const Moment& m) {
    // Faint stays 0 up to half progress and then climbs to 1: at progress 0.75 it is 0.5, and she
    // leans 19 of her 38.
    const double faint = std::max(0.0, m.progress * 2 - 1), look = m.progress * 2 - 1;
    d.outline = 3;
    d.blob({{16, 352}, {40, 246}, {120, 206}, {200, 206}, {282, 246}, {304, 352}}, silk).depth(18);
    for (int i = 0; i < 9; ++i) d.circle({36.0 + i * 31, 340}, 19, lit(silk, 0.4)).depth(4);
    d.part();
    d.place = d.place.at({160, 226}).turned(38 * faint).at({-160, -226});
    d.blob({{112, 232}, {110, 170}, {130, 152}, {190, 152}, {210, 170}, {208, 232}}, silk).depth(8);
    d.part();
    d.blob({{106, 92}, {96, 40}, {116, -2}, {160, -14}, {204, -2}, {224, 40}, {214, 92}}, wig).depth(10);
    for (int i = 0; i < 4; ++i)
        for (const double side : {-1.0, 1.0})
            d.ellipse({160 + side * 50, 52.0 + i * 22}, 17, 11, wig).depth(3);
    d.circle({160, 6}, 13, rose);
    d.part();
    d.ellipse({160, 102}, 50, 54, powder).depth(8);
    for (const double side : {-1.0, 1.0}) {
        const double x = 160 + side * 20;
        if (faint > 0.5) {
            d.line_to({x - 8, 88}, {x + 8, 98}, 2.6, ink).detail();
            d.line_to({x + 8, 88}, {x - 8, 98}, 2.6, ink).detail();
        } else {
            d.circle({x, 94}, 14, cream);
            d.circle({x + look * 7, 95}, 5, ink).detail();
        }
        d.ellipse({160 + side * 32, 116}, 11, 8, rose).flat();
    }
    d.ellipse({160, 130}, 8 + faint * 4, 6 + faint * 8, brick).detail();
    d.part();
    d.stroke({{204, 176}, {234, 142}, {206, 112}}, {13, 11, 10}, powder);
    d.line_to({206, 116}, {186, 96}, 3, gilt);  // her glasses on a stick
    d.part();
    // The same threshold as for the eyes, so the cry and the crossed strokes come together, just
    // after progress 0.75.
    if (faint > 0.5) paint_speech(d, "IT RUNS!", {30, 40}, 24, {130, 128});
}

// Both painters use fixed numbers and end at y 352, so another height here needs other coordinates
// there.
const Table<Motif> pictures{{"palace_snobbutler", butler, 336, 352},
                            {"palace_snobduchess", duchess, 336, 352}};

}  // namespace

}  // namespace art
