/*
 * Draws a fire hose cut open along its length, the fireman at the end of it and what is said
 * meanwhile. hose is a still picture in room units with a clear channel from top to bottom;
 * fireman moves with the wave, and what_they_say chooses its line by the frame.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The fire brigade has come for who is on fire, and he has run into their hose.
namespace art {

namespace {

using half::InRoom;

constexpr Color canvas = rgb(206, 84, 62), brass = rgb(226, 178, 78), wet = rgb(70, 112, 158),
                helmet = rgb(214, 58, 52), uniform = rgb(58, 66, 96);
constexpr InRoom in{26, 18};

void hose(Drawing& d, const Moment&) {
    const Shape& tube = in.box(d, 28, 24, 45, 104, canvas, 6).depth(12);
    // The weave goes on the walls only: 28 to 32 on the left, 39 to 45 on the right. The water
    // fills the 7 units between.
    for (double y = 25; y < 104; y += 1.5)
        for (const double x : {28.0, 39.0})
            d.line_to(in(x, y), in(x + (x < 30 ? 4 : 6), y + 1), 2, shaded(canvas, 0.16)).detail().on(tube);
    in.box(d, 32, 20, 39, 104, wet, 0).detail().on(tube);
    in.box(d, 28, 101, 33, 104, wet, 0).detail().on(tube);
    for (int i = 0; i < 90; ++i)
        d.circle(in(32.5 + scatter(i) * 6, 25 + scatter(i, 3) * 78), 2 + scatter(i, 5) * 6, lit(wet, 0.35))
            .detail()
            .on(tube);
    d.polygon(in({{35, 104}, {39, 102}, {39, 104}}), canvas).detail().on(tube);
    // Each washer is 2 wide and sits against one wall, by turns right and left. At x 37 it leaves
    // 32 to 37 free, at x 32 it leaves 34 to 39, so the open way is always 5 wide.
    const Point washers[] = {{37, 84}, {32, 68}, {37, 52}, {32, 37}};  // what one has to change sides for
    for (const Point washer : washers) {
        d.part();
        in.box(d, washer.x, washer.y, washer.x + 2, washer.y + 2, brass, 5).depth(5);
        for (const double x : {27.4, 39.0}) {
            d.part();
            // The couplings stick out 0.4 beyond the canvas on both sides and end where the water
            // begins.
            in.box(d, x, washer.y - 0.6, x + (x < 30 ? 4.6 : 6.4), washer.y + 2.6, brass, 5).depth(6);
        }
    }
    for (const double x : {27.4, 39.0}) {  // the nozzle
        d.part();
        in.box(d, x, 22, x + (x < 30 ? 4.6 : 6.4), 26, brass, 5).depth(8);
    }
}

void fireman(Drawing& d, const Moment& m) {
    const double wave = m.wave() * 10;
    d.box(34, 110, 126, 156, honey, 5).depth(6);  // his basket
    for (const double x : {52.0, 80.0, 108.0}) d.line_to({x, 114}, {x, 152}, 2, cocoa).detail();
    d.part();
    d.box(56, 70, 104, 114, uniform, 10).depth(6);
    d.line_to({58, 94}, {102, 94}, 3, lemon).detail();
    d.part();
    d.line_to({100, 80}, {134, 58 + wave}, 7, uniform);
    // The hand takes the same wave as the end of the arm and stays on it.
    d.circle({138, 54 + wave}, 8, skin);
    d.part();
    d.circle({80, 50}, 23, skin).depth(5);
    for (const double side : {-1.0, 1.0}) {
        d.circle({84 + side * 9, 49}, 6, cream).flat();
        d.circle({87 + side * 9, 50}, 2.5, ink).detail();
    }
    d.stroke(curve({{70, 61}, {82, 57}, {96, 62}}), {4, 6, 4}, cocoa).flat();
    d.part();
    d.blob({{46, 42}, {56, 18}, {80, 10}, {104, 18}, {118, 42}, {80, 34}}, helmet).depth(6);
    d.circle({82, 25}, 7, brass).flat();
}

void what_they_say(Drawing& d, const Moment& m) {
    constexpr const char* words[] = {"WHERE IS HE?", "IN THE HOSE!", "TURN IT ON!", "IT IS ON!", "OH."};
    // Measured at 30, the size at which it is then painted, or the bubble would sit off centre. In
    // a picture 400 wide, a text of 200 starts at 200 - 100 - 18 = 82. The frame has to be 0 to 4,
    // one for each line.
    const double wide = text_width(words[m.frame], 30);
    paint_speech(d, words[m.frame], {m.width / 2 - wide / 2 - 18, 12}, 30, {m.width / 2 - 10, 120});
}

const Table<Motif> pictures{
    {"mansion_hose", hose}, {"mansion_fireman", fireman, 160, 160}, {"mansion_firetalk", what_they_say}};

}  // namespace

}  // namespace art
