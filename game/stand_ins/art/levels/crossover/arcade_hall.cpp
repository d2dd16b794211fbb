/*
 * Draws giant arcade cabinets seen from the side and what belongs to them: a boss, a snake's head,
 * an offer and two speech bubbles. The table at the end ties a name to a drawing function and to
 * the size its numbers are laid out for. The machines share pieces and take those they need:
 * screen for the lit opening, side_of for the body with title and pixel hero, torn_back for the
 * hole at the right foot. Nothing is remembered between calls: what moves takes its state from the
 * Moment.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The machines of the arcade from the side, as large as houses. Their screens swallow whoever runs into them,
// and where he comes out again, the back is torn open and somebody has come along.
namespace art {

namespace {

constexpr Color dark_screen = rgb(20, 18, 44), plate = rgb(58, 42, 92);

using Bitmap = std::vector<std::string_view>;

// A blank leaves a hole, an 'o' is cream, and whatever else stands there gets the given colour. A
// pixel ends 2 short of the next one, so that a thin gap shows: at size 20, column 3 covers 60 to
// 78 from the corner and column 4 starts at 80.
void pixels(Drawing& d, const Bitmap& rows, Point corner, double size, Color color) {
    for (size_t y = 0; y < rows.size(); ++y)
        for (size_t x = 0; x < rows[y].size(); ++x)
            if (rows[y][x] != ' ') {
                const Point from = corner + Point{double(x), double(y)} * size;
                d.box(from.x, from.y, from.x + size - 2, from.y + size - 2, rows[y][x] == 'o' ? cream : color)
                    .detail();
            }
}

const Bitmap house{"    #    ", "   ###   ", "  #####  ", " ####### ", "  #oo##  ", "  #oo##  ", "  #####  "};
const Bitmap wraith{"  ####  ", " ###### ", " #oo#oo#", " #oo#oo#", "########", "########", "# ## ## "};
const Bitmap serpent{"#####    ", "#o# #    ", "### #  ##", "    #  # ", "    #### "};
const Bitmap flying_box{"##     ##", "###   ###", " ####### ", "  #o#o#  ", "  #####  ", "  #####  "};

// Arrows that run into the screen
void screen(Drawing& d, const Moment& m, Point from, Point to, Color color) {
    d.part();
    const Shape& glass = d.box(from.x, from.y, to.x, to.y, dark_screen).flat();
    // Five columns of arrows stand 40 apart, and beat shifts them together to the right. At a beat
    // of 0, column -1 starts 40 left of the glass, ready to fill the room that the others leave.
    // The tint grows from 0.15 of the colour at column -1 to 0.95 at column 3.
    for (int i = -1; i < 4; ++i) {
        const double x = from.x + (i + m.beat) * 40;
        for (double y = from.y + 44; y < to.y; y += 88)
            d.stroke({{x, y - 30}, {x + 26, y}, {x, y + 30}}, {6, 6, 6},
                     mix(dark_screen, color, 0.35 + i * 0.2))
                .detail()
                .on(glass);
    }
}

// hero is a reference, so the bitmap has to live as long as the Look does, as the globals above
// do.
struct Look {
    Color color;
    std::string_view title;
    const Bitmap& hero;
    Color hero_color;
};

// Where the player came out, and what he came through
void torn_back(Drawing& d, const Moment& m, Point foot) {
    d.part();
    d.polygon({foot, foot + Point{0, -216}, foot + Point{-34, -170}, foot + Point{-62, -186},
               foot + Point{-70, -128}, foot + Point{-112, -116}, foot + Point{-84, -74},
               foot + Point{-118, -34}, foot + Point{-92, 0}},
              dark_screen)
        .flat();
    constexpr Color wires[] = {red, lemon, sky};
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({foot + Point{-76.0 + i * 20, -132.0 - i * 18},
                        foot + Point{-50.0 + i * 18, -96.0 - i * 16 + m.wave(1, i) * 5},
                        foot + Point{-64.0 + i * 24, -58.0 - i * 20}}),
                 {4}, wires[i])
            .detail();
}

// The hero sets the layout: two discs and the title are centred on the middle of its bitmap, so a
// new art_corner moves the title sideways too, while its height stays at 34. The house, 9 by 7
// pixels at size 20, is 180 by 140, and its discs get radii of 122.4 and 100.8.
void side_of(Drawing& d, std::vector<Point> outline, const Look& look, Point art_corner, double size) {
    d.part();
    const Shape& side = d.polygon(std::move(outline), look.color, 6).depth(18);
    // The first row alone gives the width: a bitmap needs at least one row, and rows of equal
    // length if it is to sit in the middle.
    const double width = look.hero[0].size() * size, height = look.hero.size() * size;
    const Point middle = art_corner + Point{width, height} * 0.5;
    d.circle(middle, width * 0.68, lit(look.color, 0.22)).detail().on(side);
    d.circle(middle, width * 0.56, shaded(look.color)).detail().on(side);
    pixels(d, look.hero, art_corner, size, look.hero_color);
    paint_centred(d, look.title, {middle.x, 34}, 30, cream);
}

const Look street{teal, "STREET", house, lemon}, maze{sea, "MAZE", wraith, rose},
    snake{slate, "SNAKE", serpent, mint}, delivery{moss, "DELIVERY", flying_box, tan};

// One runs into it
void street_machine(Drawing& d, const Moment& m) {
    // The opening is the notch in the outline, columns 0 to 3 below row 4. The screen reaches 0.2
    // of a cell beyond it at the top and on the right, and the side has to come afterwards to
    // cover that strip.
    screen(d, m, at(0.4, 3.8), at(3.2, 14), lemon);
    side_of(d, {at(0, 0), at(12, 0), at(12, 14), at(3, 14), at(3, 4), at(0, 4)}, street, at(4.4, 3.6), 20);
    torn_back(d, m, at(12, 14));
}

// Its stick throws him in
void maze_machine(Drawing& d, const Moment& m) {
    screen(d, m, at(15.4, 1.8), at(18.2, 9.2), rose);
    side_of(d, {at(15, 0), at(27, 0), at(27, 14), at(15, 14), at(15, 9), at(18, 9), at(18, 2), at(15, 2)},
            maze, at(19.8, 3.6), 22);
    torn_back(d, m, at(27, 14));
    d.part();
    // The stick goes before the panel, whose top at row 11 hides the last 0.2 of a cell of it.
    d.line_to(at(11.5, 11.2), at(11.5, 8.2), 9, steel);
    d.part();
    d.polygon({at(0, 14), at(6, 11), at(15, 11), at(15, 14)}, plate, 4).depth(12);
    d.ellipse(at(11.5, 11.3), 40, 8, ink).detail();
    constexpr Color colors[] = {red, honey, leaf};
    for (int i = 0; i < 3; ++i) {
        d.circle(at(6.6 + i * 1.7, 12.5), 20, shaded(colors[i])).detail();
        d.circle(at(6.6 + i * 1.7, 12.4), 16, colors[i]).detail();
    }
}

// The slot for coins is as high as somebody who slides
void snake_machine(Drawing& d, const Moment& m) {
    // The body is open at the foot: between columns 2 and 6 the outline stops at row 13, one cell
    // above the floor. The red arrow points down at the middle of that gap, column 4.
    side_of(d, {at(0, 0), at(9, 0), at(9, 14), at(6, 14), at(6, 13), at(2, 13), at(2, 3), at(0, 3)}, snake,
            at(3, 2.6), 16);
    d.part();
    d.box(2.3 * cell, 6.6 * cell, 8.7 * cell, 12.4 * cell, steel, 10).depth(10);
    d.box(2.8 * cell, 7.1 * cell, 8.2 * cell, 10.6 * cell, dark_screen, 6).detail();
    const Color glow = m.frame % 2 ? lemon : orange;
    paint_centred(d, "INSERT", {5.5 * cell, 7.6 * cell}, 32, glow);
    paint_centred(d, "PLAYER", {5.5 * cell, 9.1 * cell}, 32, glow);
    const double down = m.frame % 2 * 5;
    d.polygon({at(3.2, 11) + Point{0, down}, at(4.8, 11) + Point{0, down}, at(4, 12) + Point{0, down}}, red)
        .detail();
}

void back_of_snake_machine(Drawing& d, const Moment& m) {
    side_of(d, {at(0, 0), at(9, 0), at(9, 14), at(0, 14)}, snake, at(1.6, 3.6), 20);
    torn_back(d, m, at(9, 14));
}

// A pizza box lies on its panel, to be got into
void delivery_machine(Drawing& d, const Moment& m) {
    d.part();
    d.box(7.4 * cell, 3.8 * cell, 11.2 * cell, 11.2 * cell, dark_screen).flat();
    d.part();
    const double low = m.frame % 2 * 8;
    d.polygon({at(8.2, 6) + Point{0, low}, at(10.4, 6) + Point{0, low}, at(9.3, 8) + Point{0, low}}, lemon)
        .detail();
    side_of(d, {at(7, 0), at(20, 0), at(20, 14), at(0, 14), at(0, 11), at(11, 11), at(11, 4), at(7, 4)},
            delivery, at(12.4, 3.8), 22);
    torn_back(d, m, at(20, 14));
    for (const double x : {1.2, 2.6, 7.6, 9.2}) {
        d.circle(at(x, 12.6), 18, shaded(red)).detail();
        d.circle(at(x, 12.5), 14, red).detail();
    }
}

// The snake has come along, and looks at the pizza
void snake_face(Drawing& d, const Moment& m) {
    d.part();
    d.box(2, 2, 190, 94, rgb(120, 232, 84), 10).depth(14);
    d.box(96, 14, 164, 66, cream, 8).flat();
    const double look = m.frame == 3 ? 106 : 128;
    d.box(look, 30, look + 30, 62, ink, 5).detail();
    d.box(176, 70, 188, 80, moss, 3).detail();
}

// Whoever comes home over its head has broken its pillar
void boss(Drawing& d, const Moment& m) {
    constexpr Color hide = rgb(72, 148, 150);
    d.part();
    d.box(0, 3 * cell, 15 * cell, 10 * cell, rgb(60, 18, 44)).flat();
    d.part();
    d.polygon({at(0, 10), at(2, 9.3), at(13, 9.3), at(15, 10)}, rose, 8).detail();
    // Teeth stand 2.9 cells apart, long and short by turns. Their roots at row 3.8 go under the
    // head, which is drawn next and reaches down to row 4.
    for (int i = 0; i < 5; ++i) {
        const double x = 0.6 + i * 2.9, long_one = i % 2 ? 1.3 : 1.9;
        d.part();
        d.polygon({at(x, 3.8), at(x + 1.8, 3.8), at(x + 0.9, 3.8 + long_one)}, cream, 3).depth(6);
    }
    d.part();
    d.box(1, 2, 15 * cell, 4 * cell, hide, 10).depth(16);
    for (const double x : {3.4, 8.6}) {
        const Point eye = at(x, 2.1);
        d.ellipse(eye, 50, 42, cream).flat();
        // In frame 4 crosses lie over the whites, and continue skips pupil and brow.
        if (m.frame == 4) {
            d.line_to(eye + Point{-22, -20}, eye + Point{22, 20}, 7, ink).detail();
            d.line_to(eye + Point{22, -20}, eye + Point{-22, 20}, 7, ink).detail();
            continue;
        }
        d.circle(eye + Point{-20, 6.0 + m.frame % 2 * 3}, 18, ink).detail();
        // Mirrors the brow, 1 for the left eye and -1 for the right, so that both slope down
        // towards the middle of the face.
        const double inner = x < 5 ? 1 : -1;
        d.line_to(eye + Point{-50 * inner, -44}, eye + Point{44 * inner, -20}, 12, shaded(hide)).detail();
    }
    paint_text(d, "BOSS", at(11, 1.6), 30, lemon);
}

void offer(Drawing& d, const Moment& m) {
    d.box(2, 2, 238, 118, dark_screen, 14).depth(8);
    paint_centred(d, "5 GAMES", {120, 18}, 32, rose);
    paint_centred(d, "1 COIN", {120, 66}, 32, m.frame ? lemon : orange);
}

void boo(Drawing& d, const Moment&) { paint_speech(d, "BOO?", {4, 8}, 30, {30, 118}); }

void one_more(Drawing& d, const Moment&) { paint_speech(d, "ONE MORE GAME?", {8, 8}, 30, {330, 112}); }

// For the escape: it has understood who is the faster one
void snake_awake(Drawing& d, const Moment& m) {
    d.box(2, 2, 190, 94, rgb(120, 232, 84), 10).depth(14);
    d.box(18, 10, 92, 66, cream, 8).flat();
    // The pupil moves 6 to the right per frame. At frame 5 its right edge is at 92, where the
    // white ends, so a longer animation needs a smaller step.
    d.box(34.0 + m.frame * 6, 22, 62.0 + m.frame * 6, 54, ink, 5).detail();
    d.box(112, 40, 176, 84, brick, 10).flat();
    for (const double x : {118.0, 140.0}) d.polygon({{x, 40}, {x + 20, 40}, {x + 10, 58}}, cream).detail();
}

// The sizes follow from the outlines at 32 to a cell: the street machine ends at column 12 and row
// 14, hence 384 by 448. A wider machine needs a new width here as well.
const Table<Motif> pictures{{"crossover_streetmachine", street_machine, 384, 448},
                            {"crossover_mazemachine", maze_machine, 864, 448},
                            {"crossover_snakemachine", snake_machine, 288, 448},
                            {"crossover_snakeback", back_of_snake_machine, 288, 448},
                            {"crossover_deliverymachine", delivery_machine, 640, 448},
                            {"crossover_snakeface", snake_face, 192, 96},
                            {"crossover_snakeawake", snake_awake, 192, 96},
                            {"crossover_boss", boss, 480, 320},
                            {"crossover_boo", boo, 160, 128},
                            {"crossover_offer", offer, 240, 120},
                            {"crossover_onemore", one_more, 440, 128}};

}  // namespace

}  // namespace art
