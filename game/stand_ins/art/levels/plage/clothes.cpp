/*
 * Paints a bather's trunks, straw hat and sunglasses, the bather himself in a barrel, and what he
 * says. The clothes are still pictures in room units, each with its own InRoom pair, while the
 * bather and his bubble use plain picture points and depend on the Moment. Several trimmings are
 * fitted by hand to the slopes beneath them, so an outline and its trimmings have to be changed
 * together.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has gone bathing, and the tide has washed his clothes into the sandcastle. One runs home over
// them.
namespace art {

namespace {

using half::InRoom;

constexpr Color trunks_blue = rgb(44, 122, 190), petal = rgb(255, 150, 160), straw = rgb(236, 196, 108),
                burnt = rgb(238, 116, 98), pale = rgb(252, 204, 168), stave = rgb(168, 108, 70);

void flower(Drawing& d, const Shape& on, Point at, double size, Color color) {
    // Five petals, 72 degrees apart. size is added to the angle too, so flowers of different sizes
    // are turned differently: at size 20 the petals stand at 20, 92, 164, 236 and 308 degrees,
    // 12.4 from the middle.
    for (int leaf = 0; leaf < 5; ++leaf)
        d.circle(at + towards(leaf * 72 + size) * (size * 0.62), size * 0.48, color).detail().on(on);
    // The petals leave 0.62 - 0.48 = 0.14 of size open in the middle; this disc comes last and
    // covers it.
    d.circle(at, size * 0.26, lemon).detail().on(on);
}

// Pulled over a hill of sand, with a bow on top
void trunks(Drawing& d, const Moment&) {
    constexpr InRoom in{43, 40};
    const Shape& cloth =
        footing(d, in({{44, 56}, {58, 42}, {92, 42}, {106, 56}, {82, 56}, {75, 51.4}, {68, 56}}), trunks_blue,
                2)
            .depth(12);
    // The flowers take three heights by turns, 47.6, 50.2 and 52.8, before scatter shifts them.
    // This grid ignores the sloping sides: at 47.6 the cloth begins at x 52.4, but the first
    // flower is at 48. That is why flower is given the cloth to put its shapes on.
    for (int i = 0; i < 16; ++i)
        flower(d, cloth, in(48 + i * 3.7, 47.6 + 2.6 * (i % 3) + scatter(i)), 17 + 9 * scatter(i, 2),
               i % 2 ? petal : cream);
    // The lower corners, 56 and 94 at y 44, are points on the cloth's slopes.
    d.polygon(in({{56, 44}, {58, 42}, {92, 42}, {94, 44}}), shaded(trunks_blue, 0.28), 1).detail();
    for (double x = 59; x < 92; x += 1.5)
        d.line_to(in(x, 42.5), in(x, 43.7), 1.2, shaded(trunks_blue, 0.45)).detail();
    d.stroke(in({{75, 44}, {74.6, 48}, {75, 51.4}}), {1.6}, shaded(trunks_blue, 0.4)).detail();
    // Mirrored about x 75, the hems run from 44 to 68 and from 82 to 106, the ends of the two
    // legs.
    for (const double side : {-1.0, 1.0})  // hems
        d.polygon(
             in({{75 + side * 7, 56}, {75 + side * 8.4, 55}, {75 + side * 30, 55}, {75 + side * 31, 56}}),
             cream, 1)
            .detail();
    d.part();  // the string
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({in(67, 42), in(67 + side * 1.6, 44.6), in(67 + side * 1.2, 47.4)}), {4}, cream);
    d.part();
    // The knot covers the point at y 42 where both strings start.
    in.box(d, 66, 40, 68, 42, cream, 6).depth(5);
    for (const double side : {-1.0, 1.0})
        d.ellipse(in(67 + side * 0.5, 41), 5, 9, shaded(cream, 0.2), side * 20).detail();
}

void hat(Drawing& d, const Moment&) {
    constexpr InRoom in{106, 46};
    const Shape& crown = footing(d, in({{115, 56}, {122, 49}, {139, 49}, {146, 56}}), straw, 2).depth(12);
    // Every second row starts one unit further on, so the stitches interlock. The rows begin left
    // of the sloping crown, hence on(crown).
    for (int row = 0; row < 6; ++row)
        for (double x = 113 + row % 2; x < 147; x += 2)
            d.line_to(in(x, 49.9 + row), in(x + 1.1, 49.5 + row), 2, shaded(straw, 0.18)).detail().on(crown);
    // The crown widens by one unit per unit down on either side, so its edges are at 118.6 and
    // 142.4 for y 52.4, and at 116.2 and 144.8 for y 54.8. The ribbon uses just these corners.
    d.polygon(in({{116.2, 54.8}, {118.6, 52.4}, {142.4, 52.4}, {144.8, 54.8}}), red, 1).detail();
    d.part();  // its brim
    // The brim starts at 55.4 and so covers the crown's lower edge at 56.
    in.box(d, 107, 55.4, 154, 56.6, straw, 9).depth(5);
    d.part();  // somebody has moved in
    footing(d, in({{123, 49}, {123, 47}, {125, 47}, {125, 49}}), petal, 4).depth(5);
    d.stroke(curve({in(123.5, 48.6), in(123.4, 47.8), in(124.2, 47.5), in(124.5, 48.1), in(124, 48.3)}),
             {1.6}, brick)
        .detail();
}

void shades(Drawing& d, const Moment&) {
    constexpr InRoom in{179, 50};
    // The bridge comes first and runs one unit behind either lens; they span 180 to 190 and 197 to
    // 207.
    in.box(d, 189, 50.4, 198, 51.8, ink, 4).flat();
    for (const double left : {180.0, 197.0}) {
        d.part();
        in.box(d, left, 50, left + 10, 55, rgb(52, 40, 92), 14).depth(6);
        d.polygon(in({{left + 1, 54.6}, {left + 4.6, 50.4}, {left + 6.4, 50.4}, {left + 2.8, 54.6}}),
                  mix(sky, ink, 0.25), 2)
            .detail();
        d.polygon(in({{left + 4, 54.6}, {left + 7.6, 50.4}, {left + 8.2, 50.4}, {left + 4.6, 54.6}}),
                  mix(sky, ink, 0.25), 2)
            .detail();
    }
}

// He wears what the ship had to spare.
void naked(Drawing& d, const Moment& m) {
    // x and floor are not read from m. They are half of 160 and the whole of 224, the numbers
    // beside this picture in the table, so change them together.
    const double x = 80, floor = 224, shiver = m.wave(2);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // shiver moves just the lower end of the arm. The fists drawn last add the same amount, so
        // they stay on their arms.
        d.stroke(curve({{x + side * 40, 92}, {x + side * 62, 118}, {x + side * 46, 144 + shiver}}),
                 {11, 10, 9}, burnt)
            .depth(4);
    }
    d.part();
    d.box(x - 38, 74, x + 38, 130, burnt, 16).depth(8);
    d.polygon({{x - 20, 78}, {x + 20, 78}, {x + 14, 130}, {x - 14, 130}}, pale, 6).detail();
    d.part();  // his head, with the mark of his glasses
    const Shape& head = d.box(x - 26, 18, x + 26, 78, burnt, 22).depth(8);
    // The pale band runs from 36 to 52, with the eyes in its middle at 44.
    d.box(x - 24, 36, x + 24, 52, pale, 7).detail().on(head);
    d.box(x - 28, 16, x + 28, 27, pale, 6).detail().on(head);
    paint_eyes(d, {x, 44}, 22, 13, {0.2 * shiver, 0.6});
    paint_bend(d, {x, 66}, 10, -5, 2.4);
    d.part();
    // The barrel's rim at 126 covers the body's lower edge at 130. Its own bottom lies 6 beyond
    // floor, so that edge falls outside the picture.
    const Shape& barrel = d.polygon({{x - 44, 126},
                                     {x + 44, 126},
                                     {x + 54, 170},
                                     {x + 48, floor + 6},
                                     {x - 48, floor + 6},
                                     {x - 54, 170}},
                                    stave, 6)
                              .depth(12);
    // The factor 1.2 spreads the planks towards the bottom: the one at 36 ends at 43.2.
    for (double plank = -36; plank < 44; plank += 18)
        d.line_to({x + plank, 126}, {x + plank * 1.2, floor}, 1.4, shaded(stave, 0.35)).detail().on(barrel);
    // The hoops reach 58 to either side, more than the barrel's widest 54, so they span it at any
    // height.
    for (const double y : {138.0, 186.0}) d.box(x - 58, y, x + 58, y + 7, slate).detail().on(barrel);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Drawn after the barrel and ending at 130, the braces overlap its rim.
        d.line_to({x + side * 26, 78}, {x + side * 30, 130}, 3, brick).flat();  // braces
        d.circle({x + side * 46, 146 + shiver}, 10, burnt).depth(3);
    }
}

void complaint(Drawing& d, const Moment& m) {
    // The Moment is asked on each call, so the words change once says("found") is true. Both texts
    // share one size and one pair of points.
    paint_speech(d, m.says("found") ? "KEEP THEM. IT'S AIRY!" : "MY CLOTHES ARE GONE!", {4, 4}, 24,
                 {m.width - 20, m.height - 6});
}

const Table<Motif> pictures{{"spr_plagetrunks", trunks},
                            {"spr_plagestraw", hat},
                            {"spr_plageshades", shades},
                            {"spr_plagenaked", naked, 160, 224},
                            {"spr_plagelosttext", complaint}};

}  // namespace

}  // namespace art
