/*
 * Paints the end of the journey: the driver's cab, things that fly about in it, the windscreen,
 * the engine's nose and what waits at the last stop. The functions don't call one another, apart
 * from loose(), which picks one of eight small drawings by the frame's number. Large pictures take
 * most measures from the Moment's width and height, while the small things keep to a square of 64.
 * The table at the end joins names to functions.
 */
#include <cmath>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The end of the line: the cab from within, what flies through it when somebody has pulled the brake, and the
// engine's face in front of the buffers
namespace art {

namespace {

constexpr Color wood = rgb(128, 70, 52), iron = rgb(70, 62, 74), brass = rgb(236, 178, 76),
                paint = rgb(176, 58, 48), wool = rgb(226, 120, 88);

// Its windows are holes, and the land flies by behind them.
void cab(Drawing& d, const Moment& m) {
    // Nothing but the posts may be painted between `top` and `sill`, or it would block the view.
    // The 9 on each side pushes the ends of the boards out of the picture.
    constexpr double sill = 206, top = 92;
    d.box(-9, -9, m.width + 9, top, shaded(wood, 0.3)).detail();
    d.box(-9, sill, m.width + 9, m.height + 9, wood).fade(shaded(wood, 0.4)).detail();
    for (double x = 0; x < m.width; x += 164) {
        d.part();
        d.box(x - 13, top - 4, x + 13, sill + 4, wood, 3).depth(4);
    }
    d.part();
    d.box(-9, sill - 4, m.width + 9, sill + 6, brass).depth(3);
    // Gauges stand 82 apart and the window posts 164, so there are two to a window. Their heights
    // go 250, 266, 282 and start again.
    for (int i = 0; i < 16; ++i) {  // a gauge for everything, and none for the speed
        const Point at{44 + i * 82.0, 250 + i % 3 * 16.0};
        d.part();
        d.circle(at, 17, brass).depth(3);
        d.circle(at, 12, cream).flat();
        // The needle's angle comes from the gauge's number and not from the Moment, so it points
        // the same way in every frame.
        d.line_to(at, at + towards(scatter(i) * 360) * 9, 1.5, red).detail();
        d.stroke({at + Point{0, 17}, {at.x, 318}, {at.x + 60, 318}}, {3}, iron).depth(2);
    }
}

// What nobody has tied down

void suitcase(Drawing& d) {
    d.box(6, 18, 58, 54, rgb(196, 132, 84), 6).depth(6);
    for (const double x : {16.0, 42.0}) d.box(x, 18, x + 6, 54, bark).detail();
    d.stroke({{24, 18}, {26, 10}, {38, 10}, {40, 18}}, {2.5}, bark);
}
void teacup(Drawing& d) {
    // The handle is drawn first so that the cup covers both its ends.
    d.stroke(curve({{46, 26}, {60, 30}, {46, 42}}, 4), {3.5}, cream);
    d.polygon({{10, 18}, {50, 18}, {42, 50}, {18, 50}}, cream, 6).depth(6);
    d.ellipse({30, 19}, 19, 5, rgb(160, 90, 50)).flat();
    d.circle({30, 35}, 5, sky).detail();
}
void ball_of_wool(Drawing& d) {
    d.circle({32, 32}, 23, wool).depth(7);
    for (const double y : {-10.0, 0.0, 10.0})
        d.stroke(curve({{13, 32 + y}, {32, 24 + y}, {51, 32 + y}}, 4), {1.6}, lit(wool, 0.4)).detail();
    d.stroke(curve({{50, 44}, {58, 54}, {44, 60}}, 4), {2}, wool);
}
void hat(Drawing& d) {
    d.box(16, 12, 48, 46, ink, 6).depth(6);
    d.box(16, 36, 48, 44, red).detail();
    d.box(4, 44, 60, 52, ink, 4);
}
void fried_egg(Drawing& d) {
    d.blob({{6, 34}, {18, 14}, {40, 10}, {58, 26}, {54, 48}, {30, 54}, {12, 50}}, cream).depth(5);
    d.circle({33, 32}, 12, honey).depth(3);
    for (const double x : {28.0, 38.0}) d.circle({x, 31}, 2.5, ink).detail();
}
void sheep(Drawing& d) {
    for (const double x : {20.0, 40.0}) d.line_to({x, 40}, {x - 6, 58}, 3, ink);
    d.part();
    d.blob({{6, 32}, {12, 16}, {28, 12}, {46, 16}, {50, 34}, {40, 46}, {16, 46}}, cream).depth(6);
    d.part();
    d.ellipse({52, 28}, 9, 12, ink);
    for (const double x : {49.0, 56.0}) d.circle({x, 25}, 3, cream).detail();
}
void false_teeth(Drawing& d) {
    d.blob({{8, 20}, {32, 8}, {56, 20}, {52, 30}, {12, 30}}, rose).depth(4);
    d.blob({{8, 48}, {32, 60}, {56, 48}, {52, 38}, {12, 38}}, rose).depth(4);
    for (int i = 0; i < 5; ++i) {
        // Teeth are 6.5 wide and 7.5 apart, which leaves gaps of 1; the last ends at 50.5. They
        // overlap the gums, the upper row by 24 to 30 and the lower by 38 to 45, so no slit shows.
        d.box(14 + i * 7.5, 24, 20.5 + i * 7.5, 33, cream, 2).flat();
        d.box(14 + i * 7.5, 36, 20.5 + i * 7.5, 45, cream, 2).flat();
    }
}
void newspaper(Drawing& d) {
    d.polygon({{8, 12}, {52, 6}, {58, 50}, {14, 58}}, smoke, 2).depth(4);
    for (int i = 0; i < 5; ++i) d.line_to({16, 24 + i * 6.5}, {50, 19 + i * 6.5}, 1.5, iron).detail();
}

void loose(Drawing& d, const Moment& m) {
    constexpr void (*things[])(Drawing&) = {suitcase,  teacup, ball_of_wool, hat,
                                            fried_egg, sheep,  false_teeth,  newspaper};
    // The 8 must match the list above: with a smaller number the last things would not turn up,
    // and with a larger one the index would run past the end. Frame 10 gives 10 % 8 = 2, the ball
    // of wool.
    things[m.frame % 8](d);
}

void windscreen(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, iron, 8).depth(6);
    const Shape& glass = d.box(12, 14, m.width - 12, m.height - 14, ice, 6).flat().see_through(0.75);
    for (double y = 40; y < m.height; y += 110)
        d.polygon({{0, y + 50}, {m.width, y}, {m.width, y + 18}, {0, y + 68}}, cream)
            .detail()
            .on(glass)
            .see_through(0.8);
}

// It has seen the buffers.
void nose(Drawing& d, const Moment& m) {
    // The face is measured from the front end, while the bands and wheels stand at fixed places up
    // to x 714. Another width therefore moves the face and leaves the wheels where they are.
    const double end = m.width - 24;
    d.polygon({{0, 96}, {320, 96}, {512, 0}, {end, 0}, {end, 190}, {0, 190}}, paint, 4).depth(18);
    for (const double x : {560.0, 700.0}) d.box(x, 4, x + 14, 188, brass).detail();
    d.line_to({20, 130}, {end - 240, 130}, 5, brass).depth(2);
    for (const double x : {90.0, 230.0, 370.0, 510.0, 650.0}) {
        d.part();
        d.circle({x, 184}, 38, iron).depth(7);
        for (int k = 0; k < 6; ++k)
            d.line_to({x, 184}, Point{x, 184} + towards(k * 60) * 31, 3, brass).detail();
    }
    d.part();
    d.box(end - 62, 2, m.width - 2, 190, iron, 9).depth(12);
    // One factor for both radii of both eyes, so they widen together and keep their shape. The
    // pupils don't grow; they are kept on the white by on().
    const double wide = 1 + 0.12 * m.wave();
    for (const double side : {-1.0, 1.0}) {
        const Point eye{end - 112 + side * 50, 70};
        d.part();
        const Shape& white = d.ellipse(eye, 40 * wide, 46 * wide, cream).depth(5);
        d.circle(eye + Point{17, 16}, 12, ink).flat().on(white);
    }
    d.part();
    d.ellipse({end - 96, 152}, 34, 15 + 6 * m.wave(), ink).flat();
    d.part();
    d.ellipse({end - 196, 40 + m.beat * 60}, 8, 12, sky).flat();  // sweat
    d.polygon({{m.width - 6, 176}, {m.width - 6, 222}, {end - 260, 222}, {end - 220, 176}}, brass, 4)
        .depth(6);
}

// Nearer than all land, and faster
void poles(Drawing& d, const Moment& m) {
    constexpr Color dark = rgb(92, 84, 124);
    for (const double x : {m.width * 0.2, m.width * 0.7}) {
        d.box(x - 7, 30, x + 7, m.height + 9, dark).detail();
        for (const double y : {50.0, 84.0}) d.box(x - 46, y, x + 46, y + 9, dark).detail();
    }
    // Wires hang from pole to pole in spans of half the width. At a width of 1000 the poles stand
    // at 200 and 700, and the spans start at -300, 200 and 700. Both edges cut a span at the same
    // point, so copies set side by side join up.
    for (const double y : {48.0, 82.0})
        for (const double from : {-0.3, 0.2, 0.7})
            d.stroke(
                 curve({{m.width * from, y}, {m.width * (from + 0.25), y + 60}, {m.width * (from + 0.5), y}},
                       8),
                 {2}, dark)
                .detail();
}

void barrier(Drawing& d, const Moment& m) {
    for (const double x : {14.0, m.width - 14}) d.line_to({x, 20}, {x, m.height}, 7, iron);
    d.part();
    for (const double y : {84.0, 116.0}) {
        const Shape& bar = d.box(4, y, m.width - 4, y + 16, cream, 5);
        // The last stripe may stick out beyond the bar's end, so on(bar) has to cut it.
        for (double x = 10; x < m.width; x += 40) d.box(x, y, x + 18, y + 16, red).detail().on(bar);
    }
    d.part();
    d.box(2, 4, m.width - 2, 62, rgb(62, 84, 132), 6).depth(6);
    paint_centred(d, "TICKETS", {m.width / 2, 14}, 17, cream);
    paint_centred(d, "PLEASE", {m.width / 2, 37}, 17, cream);
}

void buffers(Drawing& d, const Moment& m) {
    // These reach to x 96 and the block drawn afterwards starts at 90, so it covers their ends.
    for (const double y : {28.0, 84.0}) {
        d.part();
        d.box(16, y, 96, y + 14, iron, 3).depth(4);
        d.box(4, y - 14, 20, y + 28, brass, 6).depth(4);
    }
    d.part();
    d.box(90, 2, m.width - 2, m.height, paint, 6).depth(8);
    for (const double y : {24.0, 74.0}) d.box(90, y, m.width - 2, y + 24, cream).detail();
}

const Table<Motif> pictures{{"express_cabinside", cab},         {"express_loose", loose, 64, 64},
                            {"express_windscreen", windscreen}, {"express_nose", nose},
                            {"express_poles", poles},           {"express_barrier", barrier},
                            {"express_buffers", buffers}};

}  // namespace

}  // namespace art
