/*
 * Draws a snowman lying on a lounger, the leg of that lounger and what he says, each under its own
 * name in the table at the end. The large picture is laid out in cells of the room from 154,15. It
 * is built up from the lounger through three balls of snow to his arms, face and book, so later
 * shapes lie over earlier ones. The drops move with the beat; the rest of him holds still.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A snowman on holiday. By the time one runs home over him, he has had a little too much sun.
namespace art {

namespace {

using half::InRoom;

constexpr Color snow = rgb(244, 250, 255), frame = rgb(190, 124, 78), canvas = rgb(255, 120, 104),
                cover = rgb(52, 108, 170);

// Whatever one runs on has the outline of the floor.
void ball(Drawing& d, const InRoom& in, double left, double top, double from, double to, double right) {
    d.part();
    const Shape& round =
        d.polygon(in({{left, 24.4}, {left, 24}, {from, top}, {to, top}, {right, 24}, {right, 24.4}}), snow, 3)
            .depth(12);
    // The flecks keep to the middle three fifths of the width, since the corners of the outline
    // are cut away by the slopes.
    for (int i = 0; i < 7; ++i)
        d.ellipse(
             in(left + (right - left) * (0.2 + 0.6 * scatter(i, 2)), top + 1 + (23 - top) * scatter(i, 3)),
             10, 4, shaded(snow, 0.08))
            .detail()
            .on(round);
}

void holiday(Drawing& d, const Moment& m) {
    constexpr InRoom in{154, 15};
    d.part();
    in.box(d, 155, 24, 277, 26, frame, 6).depth(5);
    for (double x = 157; x < 275; x += 8) in.box(d, x, 24, x + 4, 25.2, canvas, 2).detail();
    ball(d, in, 240, 18, 252, 258, 270);
    ball(d, in, 214, 20, 222, 228, 236);
    ball(d, in, 190, 21, 196, 204, 210);
    // The button at 246 sits on the slope, where the snow begins at y = 21, so it has to be lower
    // than the one at 255.
    for (const double x : {255.0, 246.0, 225.0}) d.ellipse(in(x, x > 250 ? 20 : 22), 13, 12, ink).detail();
    d.part();  // his arms, behind his head
    d.stroke(in({{218, 21.6}, {214, 18.4}, {211, 19.6}, {208, 21.4}}), {4, 3.4, 3, 2.6}, bark);
    d.line_to(in(214, 18.4), in(213, 16.8), 2, bark);
    d.part();  // a carrot, straight up
    footing(d, in({{198.8, 21.2}, {199, 18}, {202, 18}, {202.2, 21.2}}), orange, 5).depth(4);
    for (const double y : {18.8, 19.7, 20.5}) d.line_to(in(199.6, y), in(200.6, y), 1.2, rust).detail();
    for (const double x : {194.6, 205.4}) {  // glasses against the sun
        d.part();
        d.ellipse(in(x, 22.6), 24, 13, night).depth(3);
        d.line_to(in(x - 0.8, 23), in(x + 0.4, 22.2), 2.4, sky).detail();
    }
    d.line_to(in(196, 22.4), in(204, 22.4), 2, night).flat();
    for (int i = 0; i < 11; ++i) {  // he melts
        // Each drop has its own start in the cycle, and the remainder sends it back to the top
        // once it has fallen 1.6 cells. The see-through value goes from 1 to 0.4 on the way down.
        const double way = std::fmod(m.beat + scatter(i), 1.0), x = 160 + i * 10.6;
        d.part();
        d.ellipse(in(x, 25.6 + way * 1.6), 4, 6, ice).flat().see_through(1 - way * 0.6);
    }
    d.part();  // his book
    footing(d, in({{172, 23}, {177, 17}, {180, 17}, {184, 23}, {182, 23}, {178, 18.6}, {174, 23}}), cover, 4)
        .depth(5);
    footing(d, in({{174, 23}, {178, 18.4}, {182, 23}}), cream, 2).flat();
    // The lines widen with the page as it spreads downwards. At y = 19.8 a line reaches 0.84 to
    // either side, while the page reaches about 1.2.
    for (double y = 19.8; y < 23; y += 0.8)
        d.line_to(in(178 - (y - 18.6) * 0.7, y), in(178 + (y - 18.6) * 0.7, y), 0.8, shaded(cream, 0.2))
            .detail();
}

void leg(Drawing& d, const Moment& m) {
    // The foot goes 4 below the picture, so its lower outline is not seen and the leg seems to go
    // on.
    d.polygon({{12, 0}, {36, 0}, {m.width - 6, m.height + 4}, {m.width - 26, m.height + 4}}, frame, 4)
        .depth(5);
}

void says(Drawing& d, const Moment& m) {
    paint_speech(d, "LOVELY AND WARM!", {4, 4}, 26, {m.width - 40, m.height - 6});
}

const Table<Motif> pictures{
    {"spr_plagesnowman", holiday}, {"spr_plagelounger", leg}, {"spr_plagesnowman_says", says}};

}  // namespace

}  // namespace art
