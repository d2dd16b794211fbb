/*
 * Draws the sprites of the title and loading screens. The table at the end ties the painters to
 * words in sprite names. They keep no state of their own: what moves comes from the frame, wave,
 * beat and progress of the Moment. tower and pizza are shared by several pictures, and three
 * screens share one painter for box and legs, which hands its glass to the function that draws
 * what is on it. A painter that moves d.place for one part puts it back before it draws parts that
 * belong elsewhere.
 */
#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// The title screen: a name that can fall from the sky, a square at night, and three pictures that need no
// words
namespace art {

namespace {

// Where the paving begins. The light ends here too, so both have to move together.
constexpr double floor_line = 462;
// The middles of the three pictures from left to right, in the order of the light's frames.
constexpr std::array pictures_stand_at{176.0, 376.0, 576.0};

constexpr double thickness = 0.135;  // of the letters, by their height

// The name: letters of stone that have been through a lot, the O a pizza that looks at whoever reads it

void crust_letter(Drawing& d, char letter, Point middle, double height, double wide, double lean) {
    // Kept to be put back at the end; otherwise each letter would be placed relative to the one
    // before and lean with it.
    const Placement before = d.place;
    d.place = before.at(middle).turned(lean);
    const auto write = [&](double down, Color color) {
        d.part();
        paint_letter(d, letter, {-wide / 2, -height / 2 + down}, height, height * thickness, color);
    };
    // The dark copy, 11 pixels lower, has to come first: the light one covers it except for a
    // lower edge, which makes the letter look thick.
    write(11, brick);
    write(0, honey);
    d.place = before;
}

// Nearly everything is a share of the radius, so the same face fits the name and the oven. The
// dark disk is 11 lower, like that of the letters, so that it looks equally thick beside them.
void pizza(Drawing& d, Point at, double radius) {
    d.part();
    d.ellipse(at + Point{0, 11}, radius, radius, brick).flat();
    d.part();
    d.circle(at, radius, tan).depth(5);
    const Shape& sauce = d.circle(at, radius * 0.84, red).detail();
    const Shape& cheese = d.circle(at + Point{0, -1}, radius * 0.78, honey).detail().on(sauce);
    // Places as shares of the radius: with a radius of 50, the second slice is 25 to the right and
    // 18 down.
    constexpr std::array<Point, 6> slices{
        {{-0.45, 0.4}, {0.5, 0.36}, {0.02, 0.66}, {-0.62, -0.12}, {0.62, -0.2}, {0, -0.62}}};
    for (const Point& slice : slices) {
        const Point place = at + slice * radius;
        d.circle(place, radius * 0.16, red).detail().on(cheese);
        d.circle(place + Point{-2, -2}, radius * 0.09, rose).detail().on(cheese);
    }
    for (double side : {-1.0, 1.0}) {
        const Point eye = at + Point{side * radius * 0.25, -radius * 0.12};
        d.ellipse(eye, radius * 0.2, radius * 0.27, cream);
        // Both pupils are moved the same way, not mirrored, so that the eyes look in one
        // direction.
        d.circle(eye + Point{radius * 0.05, radius * 0.09}, radius * 0.09, ink).detail();
    }
    d.stroke(curve({at + Point{-radius * 0.3, radius * 0.26}, at + Point{0, radius * 0.42},
                    at + Point{radius * 0.34, radius * 0.2}}),
             {2.6}, ink)
        .detail();
}

// The tower looks over its name, and has lost its top.
void tower(Drawing& d, double x) {
    d.part();
    d.polygon({{x - 50, 190}, {x - 36, 40}, {x + 36, 36}, {x + 54, 190}}, orchid).depth(14);
    for (int i = 0; i < 4; ++i) {
        // Uneven tops make the battlements look broken. They reach down to 52, well into the wall,
        // which begins at about 38, so no gap can open between them.
        const double left = x - 46 + i * 24, top = std::array{18.0, 8.0, 26.0, 14.0}[std::size_t(i)];
        d.box(left, top, left + 17, 52, orchid, 2);
    }
    d.part();
    for (double side : {-16.0, 16.0}) d.box(x + side - 7, 58, x + side + 7, 82, lemon, 6).flat();
}

void name_of_game(Drawing& d, const Moment& m) {
    d.outline = 6;
    d.inner_outline = 3;
    // The tower is drawn before the letters, as it stands behind them.
    tower(d, m.width / 2 + 3);
    struct Letter {
        char letter;
        int wide;  // as in the table of letters
    };
    constexpr Letter name[] = {{'V', 6}, {'O', 6}, {'R', 5}, {'N', 6},
                               {'H', 6}, {'A', 6}, {'L', 4}, {'D', 6}};
    // The left edge of the next letter; it moves on by the width of each one.
    double left = 44;
    for (std::size_t i = 0; i < std::size(name); ++i) {
        const auto [letter, units] = name[i];
        // The letter's width isn't known yet, since it depends on the height computed from this,
        // so 50 stands for half of it.
        const double from_middle = (left + 50 - m.width / 2) / m.width * 2;  // -1 to 1
        // Letters grow from 116 in the middle to 150 at the ends, along a parabola. The strokes'
        // thickness is taken off before the units are scaled and added again after. A letter of 6
        // units at height 116 has strokes of 15.7 and gets 6 * 84.7 / 8 + 31.3, about 95 wide.
        const double height = 116 + 34 * from_middle * from_middle, thick = height * thickness,
                     wide = units * (height - 2 * thick) / 8 + 2 * thick;
        // Towards the ends the letters sit up to 16 higher, and neighbours are moved up and down
        // in turn, so that the row looks shaken.
        const Point middle{left + wide / 2, 156 - 16 * from_middle * from_middle + (i % 2 ? 6 : -4)};
        if (letter == 'O')
            pizza(d, middle, wide / 2 - 1);
        else
            crust_letter(d, letter, middle, height, wide, i % 2 ? 3 : -3);
        // Letters overlap by 3, so their outlines join.
        left += wide - 3;
    }
}

void broken_piece(Drawing& d, const Moment& m) {
    // Each frame is turned by 23 more than the last, and sizes go 10, 12, 14 and start again:
    // frame 4 is turned by 92 and has size 12.
    const double turn = m.frame * 23.0;
    d.place = Placement{}.at({20, 20}).turned(turn);
    const double size = 10 + m.frame % 3 * 2;
    d.polygon({{-size, -size * 0.6}, {size * 0.3, -size}, {size, size * 0.2}, {-size * 0.2, size}}, honey, 1);
    d.line_to({-size * 0.5, 0}, {size * 0.4, -size * 0.2}, 1, rust).detail();
}

// The pictures: a screen on legs each

struct Screen {
    Color frame;
    // Paints on the glass that screen_on_legs has just drawn. Not lit means that the file is
    // empty.
    void (*show)(Drawing&, const Moment&, const Shape& glass, bool lit);
};

// The middle of the glass in screen_on_legs, which goes from 26 to 150 across and from 43 to 126
// down. Pictures are placed from here, so it has to follow if that box changes.
constexpr Point screen_middle{88, 84};
constexpr Color lit_glass = mix(ice, cream, 0.4), dark_glass = mix(night, ink, 0.5);

// Empty files keep their hue but sink most of the way into the dark.
Color ink_of_picture(Color color, bool lit) { return lit ? color : mix(color, night, 0.62); }

void play(Drawing& d, const Moment& m, const Shape& glass, bool lit) {
    // Chosen, it is off and away.
    const double away = m.says("confirm") ? m.progress * m.progress * 120 : 3 * m.wave();
    const Point at = screen_middle + Point{away, 0};
    const Color color = ink_of_picture(leaf, lit);
    d.polygon({at + Point{-20, -29}, at + Point{32, 0}, at + Point{-20, 29}}, color, 4).on(glass).depth(4);
    if (!lit) return;
    for (double y : {-16.0, 0.0, 16.0}) {
        const double length = 12 + 6 * m.wave(1, y);
        d.line_to(at + Point{-32 - length, y}, at + Point{-30, y}, 2.4, moss).detail().on(glass);
    }
}

// The teeth begin at 0.6 of the radius, and the disk of 0.8 drawn after them hides their inner
// ends.
void gear(Drawing& d, const Shape& glass, Point at, double radius, int teeth, double turned, Color color) {
    for (int i = 0; i < teeth; ++i) {
        const Point out = towards(turned + i * 360.0 / teeth);
        d.line_to(at + out * (radius * 0.6), at + out * (radius * 1.05), radius * 0.19, color)
            .detail()
            .on(glass);
    }
    d.circle(at, radius * 0.8, color).detail().on(glass);
    d.circle(at, radius * 0.34, ink).detail().on(glass);
}

void gears(Drawing& d, const Moment& m, const Shape& glass, bool lit) {
    // One unit of beat turns a gear by 45 degrees, which is one of its eight teeth, so it looks
    // the same after it as before. Another number of teeth needs another angle.
    const double turn = m.beat * 45;
    gear(d, glass, screen_middle + Point{-14, 5}, 30, 8, turn, ink_of_picture(honey, lit));
    // It turns the other way, as gears that touch do. Both have eight teeth, so they turn equally
    // fast, and 22, about half the space between two teeth, sets the teeth of one against the gaps
    // of the other.
    gear(d, glass, screen_middle + Point{31, -17}, 19, 8, -turn + 22, ink_of_picture(sky, lit));
}

// A disk with somebody's progress on it is on its way into the bin.
void bin(Drawing& d, const Moment& m, const Shape& glass, bool lit) {
    const Color metal = ink_of_picture(slate, lit), disk = ink_of_picture(red, lit),
                label = ink_of_picture(cream, lit);
    const Point at = screen_middle + Point{0, 7};
    // The disk is all the way down after 1 / 1.3, about 0.77 of a beat, and stays there until the
    // next one. On an empty file it hangs still, 12 down.
    const double sunk = lit ? std::min(1.0, m.beat * 1.3) * 46 : 12;
    // From 36 above the bin's middle to 10 below it. There its top edge is at -6, behind the lid
    // that spans -11 to -3, so it is gone from sight.
    const Point floppy = at + Point{0, -36 + sunk};
    d.box(floppy.x - 16, floppy.y - 16, floppy.x + 16, floppy.y + 16, disk, 2).detail().on(glass);
    d.box(floppy.x - 8, floppy.y - 16, floppy.x + 8, floppy.y - 6, label).detail().on(glass);
    d.box(floppy.x + 1, floppy.y - 14, floppy.x + 5, floppy.y - 8, shaded(disk)).detail().on(glass);
    d.box(floppy.x - 11, floppy.y, floppy.x + 11, floppy.y + 16, label).detail().on(glass);
    // Drawn after the disk, as are the ribs and the lid, so that the disk slips behind them. In
    // another order it would lie in front of the bin.
    d.polygon({at + Point{-27, -6}, at + Point{27, -6}, at + Point{21, 34}, at + Point{-21, 34}}, metal, 2)
        .detail()
        .on(glass);
    for (double x : {-11.0, 0.0, 11.0})
        d.line_to(at + Point{x * 1.1, 5}, at + Point{x, 27}, 2, shaded(metal, 0.4)).detail().on(glass);
    d.box(at.x - 31, at.y - 11, at.x + 31, at.y - 3, shaded(metal), 2).detail().on(glass);
}

void screen_on_legs(Drawing& d, const Moment& m, const Screen& screen) {
    const bool lit = !m.says("empty");
    // An empty file's screen stands still. For the others the same number moves the antennas' tips
    // and the upper edge of the box, so they breathe together.
    const double breath = lit ? 1.5 * m.wave() : 0;
    d.outline = 3.4;
    d.inner_outline = 2;
    for (double side : {-1.0, 1.0})
        d.line_to({88 + side * 40, 138}, {88 + side * 54, 171}, 5, shaded(screen.frame, 0.4));
    d.part();
    for (double side : {-1.0, 1.0}) {
        const Point tip{88 + side * (26 + breath), 12};
        d.line_to({88 + side * 5, 32}, tip, 2, steel);
        d.circle(tip, 4, lit ? red : slate);
    }
    d.part();
    // The box comes after the legs and the antennas and hides where they begin, just inside its
    // edges.
    d.box(12, 30 - breath, 164, 142, lit ? screen.frame : shaded(screen.frame, 0.45), 12).depth(7);
    d.part();
    // The glass doesn't breathe, or the pictures, which are placed from a fixed middle, would slip
    // on it.
    const Shape& glass = d.box(26, 43, 150, 126, lit ? lit_glass : dark_glass, 9).flat();
    screen.show(d, m, glass, lit);
}

// In the order of the files: the table below takes them by index.
constexpr std::array screens{Screen{red, play}, Screen{teal, gears}, Screen{orchid, bin}};

// The square

void square_at_night(Drawing& d, const Moment&) {
    // This and the paving stick out by 9 beyond 0 and 960, so that their edges stay out of sight.
    d.box(-9, -9, 969, 549, night).fade(mix(grape, rose, 0.45)).detail();
    for (int i = 0; i < 90; ++i)
        d.circle({scatter(i, 1) * 960, scatter(i, 2) * 330}, 0.7 + scatter(i, 3) * 1.2, cream)
            .detail()
            .see_through(0.7);
    // Roofs against the last light
    for (int i = 0; i < 12; ++i) {
        // Each property asks scatter with its own second number, 1 to 9 in this function. Using
        // one twice would tie two properties together, such as high houses and bright walls.
        const double left = i * 84 - 20 + scatter(i, 4) * 24, wide = 74 + scatter(i, 5) * 26,
                     top = 372 - scatter(i, 6) * 84;
        const Color wall = mix(night, grape, 0.25 + 0.3 * scatter(i, 7));
        // Walls go down to 480, past the floor line at 462. The paving is drawn later and covers
        // their feet.
        d.box(left, top, left + wide, 480, wall).detail();
        d.polygon({{left - 8, top + 2},
                   {left + wide / 2, top - 42 - scatter(i, 8) * 30},
                   {left + wide + 8, top + 2}},
                  shaded(wall, 0.2))
            .detail();
        // Up to four windows, two by two: k % 2 is the column and k / 2 the row. Steps of 5 for
        // each house keep the numbers of its windows apart from those of the next.
        for (int k = 0; k < 4; ++k)
            if (scatter(i * 5 + k, 9) > 0.5) {
                const Point window{left + wide * (0.3 + 0.4 * (k % 2)), top + 24 + 32 * (k / 2)};
                d.box(window.x - 5, window.y - 8, window.x + 5, window.y + 7, honey, 4)
                    .detail()
                    .see_through(0.8);
            }
    }
    // The paving
    d.box(-9, floor_line, 969, 549, mix(slate, night, 0.4)).fade(ink).detail();
    d.box(-9, floor_line, 969, floor_line + 5, steel).detail().see_through(0.55);
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 14; ++i) {
            // Stones get wider by 10 in each row towards the viewer, from 78 to 108, which gives
            // depth. Taking 6.5 from i centres the 14 stones on 480, and odd rows are moved by
            // half a stone.
            const double wide = 78 + row * 10.0, x = (i - 6.5 + (row % 2 ? 0.5 : 0)) * wide + 480,
                         y = floor_line + 12 + row * 18.0;
            d.box(x - wide / 2 + 3, y, x + wide / 2 - 3, y + 13, lit(slate, 0.1), 4)
                .detail()
                .see_through(0.28);
        }
}

void light_on_picture(Drawing& d, const Moment& m) {
    // The remainder keeps the index within the array: frame 4 lights the second picture, at 376.
    const double x = pictures_stand_at[std::size_t(m.frame) % pictures_stand_at.size()];
    d.polygon({{x - 22, -9}, {x + 22, -9}, {x + 112, floor_line + 4}, {x - 112, floor_line + 4}}, lemon)
        .detail()
        .see_through(0.2)
        .soft(14);
    d.ellipse({x, floor_line + 8}, 112, 15, lemon).detail().see_through(0.4).soft(6);
}

void loading_bar(Drawing& d, const Moment& m) {
    d.box(5, 8, 219, 34, bark, 9);
    d.part();
    const Shape& slot = d.box(12, 14, 212, 28, ink, 5).flat();
    // Frame 0 leaves the slot empty. After that the bar grows from 12 to 212, so at half progress
    // it ends at 112.
    if (m.frame > 0) d.box(12, 14, 12 + 200 * m.progress, 28, honey, 4).detail().on(slot);
}

// While the game loads, the O of its name is still in the oven.
void oven(Drawing& d, const Moment& m) {
    d.outline = 5;
    d.inner_outline = 2.5;
    // One number drives the lamp, the glow of the window and the pizza, so that they swell in
    // step.
    const double heat = 0.5 + 0.5 * m.wave();
    for (const double x : {56.0, 344.0}) d.box(x - 14, 290, x + 14, 314, shaded(slate, 0.4), 4);
    d.part();
    d.box(16, 12, 384, 300, slate, 20).depth(14);
    d.part();
    for (int i = 0; i < 4; ++i) {
        const Point knob{70 + i * 52.0, 44};
        d.circle(knob, 13, smoke).depth(4);
        d.line_to(knob, knob + towards(150 + i * 40) * 10, 2.2, ink).detail();
    }
    d.circle({332, 44}, 8, mix(brick, lemon, heat)).flat();
    d.part();
    d.line_to({70, 84}, {330, 84}, 6, smoke).depth(4);
    d.part();
    d.box(48, 104, 352, 276, ink, 18).flat();
    const Shape& window = d.box(58, 114, 342, 266, mix(rust, orange, heat), 12).fade(lemon).detail();
    // Eleven flames, 28.4 apart, span the window exactly, from 58 to 342. The shift of i * 0.3
    // keeps them from flickering as one.
    for (int i = 0; i < 11; ++i)
        d.line_to({58 + i * 28.4, 262}, {58 + i * 28.4, 248 - 10 * std::abs(m.wave(1, i * 0.3))}, 7, red)
            .detail()
            .on(window);
    d.line_to({58, 246}, {342, 246}, 3, shaded(slate, 0.5)).detail().on(window);
    // It grows by 3 while its middle rises by 3, so its lower edge stays at 182 + 11 + 52 = 245,
    // right on the rack at 246.
    pizza(d, {200 + m.wave(2) * 1.5, 182 - heat * 3}, 52 + heat * 3);
}

// As much as there is of it so far, on a tray, with an olive
void appetizer(Drawing& d, const Moment& m) {
    d.outline = 5;
    d.inner_outline = 2.5;
    const double sway = m.wave() * 2;
    // Moves everything that follows, so the arm, the tray and what lies on it sway as one.
    d.place = Placement{}.at({0, 14 + sway});
    d.part();
    d.line_to({420, 262}, {330, 196}, 34, brick).depth(10);  // the waiter's sleeve, and his glove
    d.part();
    d.line_to({352, 214}, {322, 192}, 36, cream).depth(6);
    d.part();
    d.stroke(curve({{334, 196}, {290, 182}, {236, 170}}), {20, 18, 13}, cream).depth(6);
    d.part();
    d.ellipse({240, 156}, 214, 20, smoke).depth(8);
    d.ellipse({240, 151}, 180, 12, steel).detail();

    const Placement tray = d.place;
    // The tower is placed from the tray, so it sways with it and rocks a little besides, out of
    // step. Scaled, its foot at 190 comes to 12 + 190 * 0.74, about 153, which is on the tray.
    d.place = tray.at({236, 12}).turned(m.wave(1, 0.25) * 1.5).scaled(0.74);
    tower(d, 0);
    d.part();
    for (const double side : {-1.0, 1.0}) {  // scaffolding
        d.line_to({side * 74, 190}, {side * 66, 62}, 3, tan).flat();
        for (const double y : {84.0, 132.0}) d.line_to({side * 84, y}, {side * 42, y}, 4, cocoa).flat();
    }
    // Back to the tray's own place; otherwise the stick, the olive and the crumbs would be shrunk
    // and turned like the tower.
    d.place = tray;
    d.part();
    d.line_to({236, 60}, {252, -18}, 2.4, tan).flat();
    d.part();
    d.circle({250, 4}, 13, leaf).depth(4);
    d.circle({254, 2}, 4, red).detail();
    for (const double x : {104.0, 150.0, 342.0}) {  // crumbs of what isn't there yet
        d.part();
        d.polygon({{x - 10, 150}, {x - 4, 138}, {x + 9, 141}, {x + 12, 151}}, honey, 2).flat();
    }
}

// Two slices on a diagonal, 48 apart both ways. Repeated every 96 pixels, they make evenly
// staggered rows.
void pattern(Drawing& d, const Moment&) {
    for (const Point& at : {Point{24, 24}, Point{72, 72}}) {
        d.polygon({at + Point{-15, -13}, at + Point{15, -13}, at + Point{0, 18}}, cream, 3)
            .detail()
            .see_through(0.12);
        for (const Point& dot : {Point{-5, -5}, Point{5, -4}, Point{0, 5}})
            d.circle(at + dot, 2.6, ink).detail().see_through(0.14);
    }
}

// The first word is also part of the next three, but the longest match wins, so those names get
// their own painters. Other names that contain it and match nothing longer show the name of the
// game.
const Table<Motif> pictures{
    {"spr_title", name_of_game},
    {"spr_titledebris", broken_piece},
    {"spr_titlesquare", square_at_night},
    {"spr_titlelight", light_on_picture},
    {"spr_pizzahealthbar_load", loading_bar},
    {"spr_firstoven", oven},
    {"spr_appetizer", appetizer},
    {"spr_menupattern", pattern},
    {"spr_file1", [](Drawing& d, const Moment& m) { screen_on_legs(d, m, screens[0]); }},
    {"spr_file2", [](Drawing& d, const Moment& m) { screen_on_legs(d, m, screens[1]); }},
    {"spr_file3", [](Drawing& d, const Moment& m) { screen_on_legs(d, m, screens[2]); }},
};

}  // namespace

}  // namespace art
