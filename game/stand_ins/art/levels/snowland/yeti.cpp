/*
 * Draws a costume twice, from outside as a furry creature with a camera and from inside with the
 * penguins who work it, and also some smaller pieces such as a flash, a zip, a pin and a shutter.
 * Both large views take the upper outline and the strap from the same helpers and put the camera
 * in the same place, so that one can replace the other without a jump. The inside view also holds
 * the photograph, which is drawn under a slanted placement and puts the old one back afterwards.
 * Large views use room coordinates, the small pieces those of their picture.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He has waited for a human all his life, camera in hand. Whoever comes home through him learns the truth.
namespace art {

namespace {

constexpr Color fur = rgb(226, 236, 250), hide = rgb(126, 156, 206), lining = rgb(134, 58, 74),
                shell = rgb(250, 240, 214), coat = rgb(70, 104, 176);
constexpr half::InRoom in{20, 8};

// Puts count tufts along a line, each within the middle 0.6 of its own stretch, so that they look
// strewn but don't bunch up. Each then hangs up to 16 lower. The start's x feeds the scatter, so
// lines that begin elsewhere come out differently.
void tufts(Drawing& d, const Shape& on, Point from, Point to, int count) {
    for (int i = 0; i < count; ++i) {
        const Point at =
            blend(from, to, (i + 0.2 + 0.6 * scatter(i, int(from.x))) / count) + Point{0, 16 * scatter(i, 4)};
        d.stroke({at + Point{-7, -7}, at + Point{-1, 5}, at + Point{5, -7}}, {2.4}, hide).detail().on(on);
    }
}

// He runs too fast for any shutter.
void blurred_hero(Drawing& d) {
    // From the oldest trace to the newest: x runs from 120 to 250 in steps of 26. The five traces
    // are faint, and only the last, at i = 0, is nearly solid; it has to be painted last to stand
    // out in front.
    for (int i = 5; i >= 0; --i) {
        // i serves as a condition here: anything but 0 is a trace.
        const double x = 250 - i * 26, share = i ? 0.28 : 0.9;
        d.ellipse({x, 128}, 34, 40, teal).detail().see_through(share).soft(5);
        d.ellipse({x + 8, 82}, 26, 22, skin).detail().see_through(share).soft(5);
        d.ellipse({x + 4, 62}, 30, 16, red).detail().see_through(share).soft(5);
        d.line_to({x - 16, 160}, {x - 34, 176}, 9, bark).detail().see_through(share).soft(4);
        d.line_to({x + 16, 160}, {x + 38, 168}, 9, bark).detail().see_through(share).soft(4);
    }
}

// Leans on its own corner: what is run down is its upper edge.
void photograph(Drawing& d) {
    const Placement before = d.place;
    d.part();
    d.polygon(in({{112, 39}, {116, 39}, {148, 55}, {148, 73}, {112, 73}}), cream, 2).depth(8);
    // The upper edge falls by 16 over 32, from (116, 39) to (148, 55), and that is the 0.5.
    // Whoever changes the edge has to change this too, or the image no longer lies along the
    // paper.
    d.place = Placement{1, 0, 0.5, 1, in(116, 39)};
    const Shape& picture = d.box(20, 42, 488, 232, night, 3).fade(grape);
    // The last mountain reaches to x 550, past the picture's edge at 488, and is therefore set on
    // it.
    for (int i = 0; i < 5; ++i)
        d.polygon({{20.0 + i * 100, 232}, {80.0 + i * 100, 130 + 30 * scatter(i)}, {150.0 + i * 100, 232}},
                  shaded(hide, 0.3))
            .detail()
            .on(picture);
    blurred_hero(d);
    paint_text(d, "HUMAN, PROBABLY", {60, 10}, 24, ink);
    // Puts back what the caller had, so that later shapes aren't slanted.
    d.place = before;
}

// foot is the y the penguin stands on and high its height, both in room units; looks moves the
// pupils, to the left if negative. The body scales with high, while the eyes keep their distance
// and size.
void penguin(Drawing& d, double x, double foot, double high, Color scarf, double looks) {
    const double half_wide = high * 0.4;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The feet come before the body, which covers their upper halves.
        d.ellipse(in(x + side * half_wide * 0.5, foot - 0.3), 24, 9, orange).flat();
    }
    d.part();
    const Shape& body = d.blob(in({{x - half_wide, foot - high * 0.35},
                                   {x - half_wide * 0.7, foot - high * 0.85},
                                   {x, foot - high},
                                   {x + half_wide * 0.7, foot - high * 0.85},
                                   {x + half_wide, foot - high * 0.35},
                                   {x + half_wide * 0.6, foot},
                                   {x - half_wide * 0.6, foot}}),
                               coat)
                            .depth(9);
    // Only the centre is converted. The radii are in picture units and so have their own factors:
    // a height of 7 gives 30.8 by 32.2.
    d.ellipse(in(x, foot - high * 0.26), half_wide * 11, high * 4.6, cream).detail().on(body);
    d.part();
    d.line_to(in(x - half_wide * 0.8, foot - high * 0.56), in(x + half_wide * 0.8, foot - high * 0.56), 10,
              scarf)
        .flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(x + side * 1.2, foot - high * 0.78), 13, cream).detail();
        d.circle(in(x + side * 1.2 + looks, foot - high * 0.78), 6, ink).detail();
    }
    d.part();
    d.polygon(in({{x - 0.8, foot - high * 0.7}, {x + 0.8, foot - high * 0.7}, {x, foot - high * 0.6}}),
              orange, 3)
        .flat();
}

void strap(Drawing& d) {
    d.part();
    const Shape& leather = in.box(d, 95, 0, 98, 21, cocoa, 4).depth(7);
    for (const double x : {95.5, 97.5}) d.line_to(in(x, 4), in(x, 20.4), 1.4, tan).detail().on(leather);
    d.part();
    in.box(d, 94.6, 17, 98.4, 19.4, honey, 5).depth(4);
    in.box(d, 95.6, 17.7, 97.4, 18.7, cocoa, 2).detail();
}

// His head, shoulders and arm, and what closes them below
std::vector<Point> upper_half(std::initializer_list<Point> below) {
    std::vector<Point> outline{{24, 26}, {32, 26}, {44, 14}, {52, 14}, {58, 20}, {60, 20},
                               {60, 31}, {72, 31}, {90, 22}, {93, 22}, {93, 41}, {62, 41}};
    outline.insert(outline.end(), below);
    return in(outline);
}

void costume(Drawing& d, const Moment&) {
    d.outline = 3;
    for (const double x : {94.0, 110.0}) d.line_to(in(102, 40), in(x, 65), 9, bark).depth(4);
    d.part();
    const Shape& seat =
        footing(d, in({{23, 44}, {62, 44}, {63, 50}, {66, 58}, {66, 64}, {62, 64.4}, {62, 73}, {20, 73}}),
                fur, 6)
            .depth(18);
    // Six rows of twelve, 4 apart, from y 48 to 68.
    for (int i = 0; i < 6; ++i) tufts(d, seat, in(24, 48 + i * 4), in(62, 48 + i * 4), 12);
    d.part();
    // Ends at y 44, where the seat begins, and is painted over it.
    const Shape& inner = footing(d, upper_half({{62, 44}, {24, 44}}), lining, 3).depth(10);
    for (double x = 28; x < 92; x += 4)
        d.line_to(in(x, 10), in(x, 46), 1.5, lit(lining, 0.25)).detail().on(inner);
    // They stand on each other's heads, from the bottom up. Each is placed 0.4 below the top of
    // the one beneath: that one reaches up to 43.8 - 7.6 = 36.2, and the next stands at 36.6. If a
    // height changes, all those above have to move.
    penguin(d, 45, 43.8, 7.6, teal, 0.3);
    penguin(d, 45.6, 36.6, 7.4, honey, 0.3);
    penguin(d, 45, 29.6, 7.2, lemon, -0.4);
    penguin(d, 47, 22.8, 7, red, -0.5);
    d.part();
    // The camera from inside: the same box as in the view from outside, only darker.
    in.box(d, 92, 22, 112, 41, shaded(shell, 0.62), 6).depth(8);
    penguin(d, 105.6, 38.8, 7, orchid, -0.4);  // paints what comes out
    d.part();
    d.ellipse(in(105.6, 31.8), 34, 11, red).flat();
    for (const double x : {94.0, 99.4}) d.line_to(in(96.7, 29), in(x, 38.8), 4, tan);
    d.part();
    in.box(d, 93.4, 30.4, 100, 36, cream, 3).depth(4);
    d.ellipse(in(96.4, 32), 16, 9, red).detail();
    d.ellipse(in(96.4, 34), 14, 18, teal).detail();
    d.line_to(in(102.6, 34.6), in(100, 33.4), 3, bark);
    strap(d);
    photograph(d);
}

void outside(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& all = footing(d, upper_half({{62, 46}, {26, 46}, {26, 40}, {24, 40}}), fur, 3).depth(20);
    // The rows fan in towards the right: they start 4 apart but end only 3.4 apart.
    for (int i = 0; i < 5; ++i) tufts(d, all, in(27, 29 + i * 4), in(60, 30 + i * 3.4), 13);
    tufts(d, all, in(66, 35), in(90, 27), 10);
    tufts(d, all, in(66, 39), in(90, 36), 10);
    d.stroke(curve({in(56, 33), in(60, 38), in(70, 41)}), {3}, hide).detail().on(all);
    d.part();
    const Shape& face = d.blob(in({{46.6, 20},
                                   {49, 15.4},
                                   {52.4, 15},
                                   {56, 18.8},
                                   {59.6, 21},
                                   {59.7, 25},
                                   {56, 27.6},
                                   {49, 26}}),
                               hide)
                            .depth(9);
    d.circle(in(51, 18.6), 28, cream).flat();
    d.circle(in(51.8, 18.8), 13, ink).detail();
    d.stroke(curve({in(55, 20), in(56.6, 20.8), in(58, 20.6)}), {4}, ink).detail();  // looks with one eye
    d.polygon(in({{49, 22}, {59, 23}, {56.4, 25.8}, {51, 25}}), ink, 5).detail().on(face);
    for (const double x : {50.6, 53.0, 55.4})
        d.polygon(in({{x, 22}, {x + 1.4, 22.2}, {x + 0.7, 23.8}}), cream, 2).detail();
    d.part();
    in.box(d, 26, 30.4, 42, 33.8, cream, 4).depth(4);
    paint_text(d, "ALL POLYESTER", in(27, 31.4), 20, brick);
    d.part();
    const Shape& box = in.box(d, 92, 22, 112, 41, shell, 12).depth(16);
    const Color stripes[] = {red, orange, honey, leaf, sea};
    // Five stripes of 0.9 side by side, from x 98 to 102.5. They are longer than the box at both
    // ends and set on it, so they run from edge to edge.
    for (int i = 0; i < 5; ++i)
        in.box(d, 98 + i * 0.9, 20, 98.9 + i * 0.9, 42, stripes[i], 0).detail().on(box);
    d.part();
    in.box(d, 92.6, 35.6, 111.4, 37, ink, 3).flat();
    strap(d);
    d.part();
    in.box(d, 108.6, 25, 115.4, 34, slate, 10).depth(10);
    in.box(d, 113.6, 26, 115.2, 33, sky, 8).flat();
    d.part();
    // The paw follows the camera, because its fingers reach around the front of the box from x 92
    // to 97.
    d.blob(in({{88, 27}, {93, 25.6}, {97, 28}, {97, 33}, {92, 35}, {88, 33}}), hide).depth(8);
    for (const double y : {28.6, 30.6, 32.6})
        d.line_to(in(93.4, y), in(96.6, y), 2, shaded(hide, 0.4)).detail();
}

void flash(Drawing& d, const Moment& m) {
    d.circle({48, 44}, 44 + 2 * m.wave(), lemon).detail().see_through(0.35);
    d.line_to({48, 60}, {48, 96}, 7, slate);
    d.part();
    d.circle({48, 44}, 36, smoke).depth(8);
    // Twelve ribs, 30 degrees apart, make a full circle. At a length of 33 they stay inside the
    // dish, whose radius is 36.
    for (int i = 0; i < 12; ++i)
        d.line_to({48, 44}, Point{48, 44} + towards(i * 30) * 33, 1.6, steel).detail();
    d.part();
    d.circle({48, 44}, 13, lemon).flat();
    d.circle({44, 40}, 4, cream).detail();
}

void zip(Drawing& d, const Moment&) {
    d.box(-4, -4, 68, 68, fur, 0).flat();
    // Teeth alternate left and right of the middle at 32, each 6 high with a gap of 2. Eight of
    // them fill exactly 64, and as the number is even, a second piece below carries on with the
    // right side.
    for (int i = 0; i < 8; ++i)
        d.box(i % 2 ? 32 : 20, i * 8.0, i % 2 ? 44 : 32, i * 8.0 + 6, honey, 1).flat();
}

void words(Drawing& d, const Moment& m) {
    paint_speech(d, m.says("home") ? "ACT NATURAL!" : "A HUMAN! HOLD STILL!", {30, 6}, 40, {4, 108});
}

// Pins down one corner of the photograph
void pin(Drawing& d, const Moment&) {
    d.polygon({{2, 2}, {62, 2}, {62, 110}, {2, 80}}, shaded(red, 0.4), 2);  // as wide as one stands on it
    d.part();
    d.polygon({{14, 12}, {50, 12}, {44, 40}, {60, 62}, {60, 104}, {4, 76}, {4, 62}, {20, 40}}, red, 1)
        .detail();
    d.part();
    d.box(2, 2, 62, 16, red, 3).depth(5);
}

// Half shut, since somebody sits behind it: below it one fits through lying down.
void shutter(Drawing& d, const Moment& m) {
    for (double y = 0; y < m.height - 40; y += 31) {
        d.part();
        d.box(32, y, 96, y + 31, int(y / 31) % 2 ? slate : smoke, 3).depth(5);
    }
    d.part();
    const Shape& edge = d.box(24, m.height - 38, 104, m.height, honey, 6).depth(4);
    // Slanted stripes, 12 wide and 26 apart, that lean 16 to the right on their way up. Those at
    // the ends run over the bar and are set on it.
    for (double x = 12; x < 120; x += 26)
        d.polygon({{x, m.height}, {x + 16, m.height - 38}, {x + 28, m.height - 38}, {x + 12, m.height}}, ink)
            .detail()
            .on(edge);
}

const Table<Motif> pictures{{"snowland_yeti", outside},    {"snowland_shutter", shutter},
                            {"snowland_costume", costume}, {"snowland_flash", flash},
                            {"snowland_zip", zip},         {"snowland_yetisays", words},
                            {"snowland_pin", pin}};

}  // namespace

}  // namespace art
