/*
 * Paints the things of one guest house, each by a function that adds shapes to a Drawing; the
 * table at the end ties those functions to picture names and sizes. Within a picture, later shapes
 * cover earlier ones, so the order of the calls matters. Carpets, glass and roofs share Band,
 * which turns a line of bends into a strip of even thickness. The eyes under the carpet and in the
 * house front stand in shared constants, because a second picture closes them in the same places.
 * Coordinates are cells where at, in_cells or cell are used; label, ship, monster and sorry count
 * in plain units.
 */
#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The guest house of the first level, for guests as large as houses: one runs over their things.
namespace art {

namespace {

constexpr Color plush = rgb(186, 60, 78), ivory = rgb(246, 232, 206), gilt = rgb(232, 184, 80),
                dust = rgb(58, 44, 76), glass = rgb(62, 140, 92), skin = rgb(240, 186, 150),
                plaster = rgb(222, 150, 148);

// A carpet follows the ground, and hangs over its walls; glass goes on round a whole room.
struct Band {
    // At least two are needed, and neighbours must differ: away divides by the distance between
    // them. The order decides on which side the thickness goes.
    std::vector<Point> bends;  // in cells, with the air to the left of who follows them
    double thick = 1.5;

    // Goes along the bends and comes back along their inner edge, last to first, so that the two
    // lines close into one outline. The index is tested before it is lowered, which lets an
    // unsigned count reach 0 and stop there.
    Shape& fill(Drawing& d, Color color) const {
        d.part();
        std::vector<Point> edge = in_cells(bends);
        for (std::size_t i = bends.size(); i-- > 0;) edge.push_back(below(i) * cell);
        return d.polygon(edge, color);
    }

    // The inner edge below a bend: as far from what comes before as from what follows
    Point below(std::size_t i) const {
        const Point before = i == 0 ? away(0) : away(i - 1), after = i + 1 == bends.size() ? before : away(i);
        const double wide = 1 + before.x * after.x + before.y * after.y;
        return bends[i] + (before + after) * (thick / wide);
    }

  private:
    // A quarter turn of the direction of travel, brought to length 1. Walking right, {1, 0} gives
    // {0, 1}, which is down, as y grows downwards; walking up gives {1, 0}, so a wall climbed that
    // way has its ground on the right.
    Point away(std::size_t i) const {  // from the air, into the ground
        const Point along = bends[i + 1] - bends[i];
        const double length = std::hypot(along.x, along.y);
        return {-along.y / length, along.x / length};
    }
};

// Paints the whole strip ivory and then only the plush squares of a chequered pattern, in two
// rows.
void lay(Drawing& d, const Band& carpet) {
    carpet.fill(d, ivory);
    for (std::size_t i = 1; i < carpet.bends.size(); ++i) {
        const Point from = carpet.bends[i - 1], to = carpet.bends[i];
        const Point under_from = carpet.below(i - 1), under_to = carpet.below(i);
        // Twice as many squares as the thickness fits into the length, since each is half as high
        // as the strip. 4 cells at a thickness of 1.5 give 5.33, so 5 squares of 0.8 cells. Very
        // short pieces still get one.
        const int squares = std::max(1, int(std::hypot(to.x - from.x, to.y - from.y) / carpet.thick * 2));
        // Blends along the upper and the lower edge first and then between them, so that squares
        // next to a bend lean with its slanted end and leave no gap there.
        const auto corner = [&](int along, int down) {
            const double part = double(along) / squares;
            return blend(blend(from, to, part), blend(under_from, under_to, part), down / 2.0) * cell;
        };
        for (int k = 0; k < squares; ++k) {
            // Plush changes between the upper and the lower row with every step, and starts in the
            // upper one again after each bend.
            const int down = k % 2;
            d.polygon({corner(k, down), corner(k + 1, down), corner(k + 1, down + 1), corner(k, down + 1)},
                      plush)
                .detail();
        }
    }
}

// What was swept under it sleeps, as long as it is quiet: dust, and somebody who never paid.
void heap(Drawing& d, const std::vector<Point>& edge) {
    d.part();
    d.polygon(in_cells(edge), dust, 6).flat();
}

// The middle is in drawing units already, through at; size is a radius in the same units.
struct Eye {
    Point middle;
    double size;
};
// Used by rug for the open eyes and by lids for the closed ones, so moving an entry moves both.
constexpr Eye sleepers[] = {{at(12.4, 9.2), 26}, {at(16.6, 9.2), 26}, {at(41.6, 7), 46}, {at(46.4, 7), 46}};

// The heaps have their tops at the same bends as the carpet, which is laid last and hides their
// upper edges. Raising a hump means changing both lists. The second carpet starts at 78, so the
// ground from 69 to 78 stays bare.
void rug(Drawing& d, const Moment&) {
    heap(d, {{4, 11}, {12, 6}, {17, 6}, {25, 11}});
    heap(d, {{33, 11}, {41, 2}, {47, 2}, {55, 11}});
    for (const auto& [middle, size] : sleepers) {
        d.part();
        d.circle(middle, size, ivory).flat();
        // The pupil sits off the middle but stays inside the white: its far edge is about 0.77 of
        // the radius out.
        d.circle(middle + Point{size * 0.3, size * 0.1}, size * 0.45, ink).detail();
    }
    for (const double x : {56.0, 58.6}) {  // his shoes
        d.part();
        d.blob({at(x, 8.4), at(x + 1, 7.8), at(x + 1.3, 9), at(x + 2.4, 9.3), at(x + 2.5, 10), at(x, 10)},
               ink)
            .depth(8);
    }
    lay(d, {{{0, 10}, {4, 10}, {12, 6}, {17, 6}, {25, 10}, {33, 10}, {41, 2}, {47, 2}, {55, 10}, {69, 10}}});
    lay(d, {{{78, 10}, {119, 10}, {123, 8}}});
}

// Made to lie on the carpet picture, with which it shares its size in the table. Each lid is 4
// units larger than the eye, so that no ivory rim looks out.
void lids(Drawing& d, const Moment&) {
    for (const auto& [middle, size] : sleepers) {
        d.part();
        d.circle(middle, size + 4, dust).flat();
        paint_bend(d, middle, size, size * 0.6, size * 0.2, ivory);
    }
}

void roll(Drawing& d, const Moment&) {
    // The first piece climbs from 19 to 8, so the strip hangs to the right of x 0, against the
    // wall, before it turns onto the floor.
    lay(d, {{{0, 19}, {0, 8}, {12, 8}, {14, 7}}});
    d.part();
    footing(d, {at(14, 7), at(20, 1), at(24, 1), at(27, 4), at(27, 11), at(14, 11)}, shaded(plush, 0.4), 4)
        .depth(12);
    const Point middle = at(22, 6);
    d.part();
    d.circle(middle, 5 * cell, plush).depth(20);
    std::vector<Point> spiral;
    // 72 steps of 18 degrees make 3.6 turns. The radius shrinks from 4.7 cells, just inside the
    // roll, to about a quarter of a cell; dividing by 76 and not 72 keeps the line from running
    // into the very middle.
    for (int i = 0; i <= 72; ++i) spiral.push_back(middle + towards(i * 18) * (4.7 * cell * (1 - i / 76.0)));
    // One width for each point of the spiral.
    d.stroke(spiral, std::vector<double>(spiral.size(), 10), ivory).detail();
}

void sofa(Drawing& d, const Moment&) {
    for (const double x : {1.6, 8.4}) {
        d.part();
        d.box((x - 0.3) * cell, 3.6 * cell, (x + 0.3) * cell, 5 * cell, bark, 3);
    }
    d.part();
    d.box(cell, cell, 9 * cell, 4 * cell, moss, 12).depth(14);
    // Three cushions 2.3 cells wide at steps of 2.5, which leaves 0.2 between them.
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.box((1.4 + i * 2.5) * cell, 1.2 * cell, (3.7 + i * 2.5) * cell, 2.8 * cell, lit(moss, 0.15), 14)
            .depth(8);
    }
}

// The cellar is a bottle, with a ship in it. Its bottom lies at 0,46 and its neck ends at 34,0.
void bottle(Drawing& d, const Moment&) {
    // Everything below is drawn at half size, so the numbers are twice the cells they cover, the
    // thickness of the walls included.
    d.place = d.place.scaled(0.5);
    // The left wall is followed downwards and the right one upwards, which puts the glass outside
    // in both. Between x 34 and x 40 the neck stays open.
    const Band walls[] = {
        {{{34, -10}, {34, 36}, {18, 36}, {7, 39}, {2, 43}, {1, 45}, {0, 47}, {0, 70}}, 2},
        {{{75, 82}, {75, 47}, {74, 45}, {73, 43}, {68, 39}, {57, 36}, {46, 36}, {46, 54}, {40, 54}, {40, 0}},
         3}};
    for (const Band& wall : walls) wall.fill(d, glass).depth(16).see_through(0.9);
    // Streaks of light. The shift to the left is in plain units and takes the first from the inner
    // face of its wall into the glass, and the second inwards from the outer face.
    for (const auto& [from, to] : {std::pair{Point{34, 4}, Point{34, 33}}, {{78, 50}, {78, 74}}})
        d.line_to(from * cell + Point{-34, 0}, to * cell + Point{-34, 0}, 9, lit(glass, 0.6)).detail();
}

// Seen from the inside, all that it says is the wrong way round.
void label(Drawing& d, const Moment&) {
    // Both boxes are the same from either side, so they can be drawn before the picture is turned
    // round.
    d.box(4, 4, 956, 508, ivory, 16).depth(10);
    d.box(24, 24, 936, 488, ivory, 8).flat();
    // From here on x becomes 960 - x: text that starts at 110 starts at 850 and runs to the left.
    // The 960 has to stay equal to the width in the table.
    d.place = d.place.at({960, 0}).scaled(-1, 1);
    paint_text(d, "JOHN GUTTER", {110, 60}, 84, plush);
    paint_text(d, "MATURED IN THE DARK", {130, 200}, 46, dust);
    paint_text(d, "MAY CONTAIN GUESTS", {145, 290}, 46, dust);
    paint_text(d, "1877", {380, 380}, 70, gilt);
}

void ship(Drawing& d, const Moment& m) {
    // Moves the turning point to the origin, turns, and moves it back, so the ship rocks about
    // 384,600 near the bottom middle of its picture and not about a corner.
    d.place = d.place.at({384, 600}).turned(m.wave() * 2).at({-384, -600});
    for (const double x : {250.0, 480.0}) {
        d.part();
        d.line_to({x, 60}, {x, 480}, 9, bark);
        for (int i = 0; i < 3; ++i) {
            d.part();
            // Sails get wider downwards, with half widths of 60, 82 and 104. They are 104 high at
            // steps of 120, so 16 units of mast show between them.
            const double top = 90 + i * 120, wide = 60 + i * 22;
            d.blob({{x - wide, top},
                    {x + wide, top},
                    {x + wide + 26, top + 55},
                    {x + wide, top + 104},
                    {x - wide, top + 104},
                    {x - wide + 22, top + 55}},
                   ivory)
                .depth(10);
        }
        d.part();
        d.polygon({{x, 20}, {x + 80, 40}, {x, 62}}, plush, 2);
    }
    d.part();
    d.polygon({{60, 440}, {140, 480}, {600, 480}, {730, 420}, {660, 590}, {150, 590}}, rust, 8).depth(16);
    d.line_to({120, 515}, {680, 505}, 8, gilt).detail();
    for (int i = 0; i < 5; ++i) d.circle({210.0 + i * 90, 548}, 15, ink).detail();
}

// One star of five: its front sleeps behind its shutters, and sees who runs away. One gets in over the roofs.
constexpr Point eyes[] = {at(9.4, 15.5), at(19.6, 15.5)};

// Sets round tiles along the upper edge of the roof. Each stands in the middle of its share: a
// piece 4 cells long gets 3 tiles, at 0.67, 2 and 3.33. Pieces shorter than 1.1 cells get none.
void tile(Drawing& d, const Band& roof) {
    // The tiles refer to this shape while more are being added, so a Drawing has to keep its
    // earlier shapes in place.
    const Shape& whole = roof.fill(d, rust).depth(10);
    for (std::size_t i = 1; i < roof.bends.size(); ++i) {
        const Point along = roof.bends[i] - roof.bends[i - 1];
        const int tiles = int(std::hypot(along.x, along.y) / 1.1);
        for (int k = 0; k < tiles; ++k) {
            const Point edge = roof.bends[i - 1] + along * ((k + 0.5) / tiles);
            // Every third tile is darker, beginning with the first of each piece.
            d.circle((edge + Point{0, 0.5}) * cell, 15, k % 3 ? lit(rust, 0.12) : shaded(rust, 0.15))
                .detail()
                .on(whole);
        }
    }
}

// The middle and the size come in cells, while the frame of 8 is in plain units and stays the same
// for any window.
void pane(Drawing& d, Point middle, double wide, double high, bool lamp) {
    d.part();
    const Point half{wide * cell / 2, high * cell / 2};
    const Point from = middle * cell - half, to = middle * cell + half;
    d.box(from.x, from.y, to.x, to.y, bark, 4).depth(4);
    d.box(from.x + 8, from.y + 8, to.x - 8, to.y - 8, lamp ? honey : night, 2).detail();
    d.line_to({middle.x * cell, from.y}, {middle.x * cell, to.y}, 5, bark).detail();
    d.line_to({from.x, middle.y * cell}, {to.x, middle.y * cell}, 5, bark).detail();
}

void front(Drawing& d, const Moment&) {
    d.part();
    // The upper edge repeats the bends of the roofs one cell lower. As a roof is 1.5 cells thick,
    // it overlaps the wall by half a cell and no gap shows.
    d.polygon({at(0, 15), at(4, 15), at(13, 6), at(16, 6), at(25, 15), at(37, 15), at(50, 2), at(53, 2),
               at(57, 6), at(66, 6), at(66, 40), at(0, 40)},
              plaster, 3)
        .depth(20);
    // Patches of bare brick, each given by its left, top and width. Five rows, 0.42 high at steps
    // of 0.5, are cut in by different amounts left and right to look broken. The first entry names
    // the type for the others, so all numbers must be written as doubles.
    for (const auto& [x, y, wide] : {std::tuple{3.0, 28.0, 4.0},
                                     {27.0, 19.0, 5.0},
                                     {58.0, 33.0, 5.0},
                                     {44.0, 37.0, 6.0}})  // it was new once
        for (int i = 0; i < 5; ++i)
            d.box((x + i % 2 * 0.6) * cell, (y + i * 0.5) * cell, (x + wide - i % 3 * 0.7) * cell,
                  (y + i * 0.5 + 0.42) * cell, brick)
                .detail();
    for (const auto& [from, to] :
         {std::pair{Point{26, 15.5}, Point{26, 40}}, {{0.4, 15}, {0.4, 40}}, {{65.6, 7}, {65.6, 40}}})
        d.line_to(from * cell, to * cell, 20, bark).detail();
    for (const double y : {21.0, 30.0}) d.line_to(at(26, y), at(66, y), 14, bark).detail();
    for (const Point eye : eyes) {
        d.part();
        d.circle(eye, 86, bark).depth(6);
        d.circle(eye, 70, lemon).detail();
        d.circle(eye + Point{-22, 14}, 26, ink).detail();  // it looks down to the street
    }
    // Mirrored about 14.5, halfway between the eyes; the inner ends lie lower, which makes it
    // frown.
    for (const double side : {-1.0, 1.0})
        d.line_to(at(14.5 + side * 8, 11.6), at(14.5 + side * 2.6, 13), 15, bark);
    d.part();
    d.box(5 * cell, 22 * cell, 24 * cell, 26.4 * cell, night, 8).depth(6);
    paint_text(d, "JOHN GUTTER", at(6.4, 22.6), 50, ivory);
    for (int i = 0; i < 5; ++i) {
        std::vector<Point> star;
        // Ten points, 36 degrees apart, lie by turns 22 and 9 units out. Only the first of the
        // five stars is lit.
        for (int k = 0; k < 10; ++k)
            star.push_back(at(10.5 + i * 2, 25.3) + towards(180 + k * 36) * (k % 2 ? 9 : 22));
        d.polygon(star, i ? lit(night) : lemon).detail();
    }
    d.part();
    d.blob({at(9.4, 40), at(9.6, 33), at(14.5, 30), at(19.4, 33), at(19.6, 40)}, bark).depth(6);
    // Six rows of three. Odd rows start 0.6 further right but end only 0.3 further, which keeps
    // the last brick inside the door. Brick 4 is in column 1 of row 1 and goes from 13.8 to 16.2.
    for (int i = 0; i < 18; ++i)  // bricked up
        d.box((10.2 + i % 3 * 3 + i / 3 % 2 * 0.6) * cell, (33.4 + i / 3 * 1.1) * cell,
              (12.9 + i % 3 * 3 + i / 3 % 2 * 0.3) * cell, (34.3 + i / 3 * 1.1) * cell, brick)
            .detail();
    // Windows in rows of four. The first hangs 0.8 lower, because its frame would otherwise begin
    // at 15.1, under the roof that reaches down to 15.5. Number 6 gets no pane; its place, round
    // 50.2,26, is where the dark figure is drawn.
    for (int i = 0; i < 12; ++i) {
        const int column = i % 4, row = i / 4;
        if (i != 6)
            pane(d, {31.0 + column * 9.6, 17.4 + row * 8.6 + (row == 0 && column == 0 ? 0.8 : 0)}, 4, 4.6,
                 i % 5 == 1);
    }
    d.part();
    d.blob({at(49, 27.6), at(49.4, 24.4), at(50.2, 23.6), at(51, 24.4), at(51.4, 27.6)},
           ink);  // somebody stands at his window
    d.part();
    d.box(30 * cell, 11 * cell, 32 * cell, 15 * cell, brick, 3).depth(8);
    d.box(29.9 * cell, 11 * cell, 32.1 * cell, 11.8 * cell, ivory, 2).flat();
    // Two strips, as the chimney stands in the gap from 30 to 32.
    tile(d, {{{0, 14}, {4, 14}, {13, 5}, {16, 5}, {25, 14}, {30, 14}}});
    tile(d, {{{32, 14}, {37, 14}, {50, 1}, {53, 1}, {57, 5}, {66, 5}}});
}

// A lid of 76 covers the lit 70 of an eye and leaves the outer 10 units of its frame of 86 to be
// seen. The picture must keep the size of the front to fit.
void shutters(Drawing& d, const Moment&) {
    for (const Point eye : eyes) {
        d.part();
        d.circle(eye, 76, shaded(plaster, 0.25)).depth(8);
        for (int i = -2; i <= 2; ++i)
            d.stroke(curve({eye + Point{-60.0, i * 22.0 - 6}, eye + Point{0, i * 22.0 + 8},
                            eye + Point{60, i * 22.0 - 6}}),
                     {5}, bark)
                .detail();
    }
}

// Hands back the shape, so that patches and light can be put on it.
Shape& blanket(Drawing& d, const std::vector<Point>& edge, Color color) {
    d.part();
    return d.polygon(in_cells(edge), color, 6).depth(14);
}

void mattress(Drawing& d, double from, double to, double top) {
    d.part();
    d.box(from * cell, top * cell, to * cell, (top + 2) * cell, ivory, 10).depth(10);
    // Buttons start half a step in; a mattress from 0 to 42 gets 14, from 1.5 to 40.5.
    for (double x = from + 1.5; x < to; x += 3) d.circle(at(x, top + 1), 5, gilt).detail();
}

// On his back, from the toes to the nose
void snorer(Drawing& d, const Moment& m) {
    mattress(d, 0, 42, 8);
    for (const double x : {0.0, 1.2}) {  // soles
        d.part();
        d.blob({at(3 + x, 8.6), at(6.4 + x, 4.2), at(8.6 + x, 4), at(9.4 + x, 5.6), at(8 + x, 8.6)}, skin)
            .depth(10);
    }
    for (int i = 0; i < 4; ++i) d.circle(at(7.3 + i * 0.8, 4.6 + i % 2 * 0.2), 13, skin);
    const Shape& quilt = blanket(
        d, {{9, 5}, {11, 6}, {17, 6}, {20, 3}, {25, 3}, {29, 7}, {30.6, 7}, {30.6, 9}, {6, 9}}, plush);
    // The patches go by in three rows without regard to the outline: the first, at 7,3.4, lies
    // beside the quilt. That is why each is put on it.
    for (int i = 0; i < 22; ++i)
        d.box((7 + i * 1.6) * cell, (3.4 + i % 3 * 2) * cell, (8 + i * 1.6) * cell, (4.4 + i % 3 * 2) * cell,
              i % 2 ? gilt : lit(plush))
            .detail()
            .on(quilt);
    d.part();
    d.blob({at(32, 8.6), at(34.4, 5.2), at(36, 4.9), at(38, 5.2), at(40.4, 8.6)}, skin).depth(12);
    d.part();
    d.blob({at(37, 5), at(39.4, 5.4), at(41.4, 8.2), at(38.8, 8.4)}, moss).depth(8);  // a nightcap
    d.circle(at(41.2, 8), 18, ivory);
    d.stroke(curve({at(35.2, 6.7), at(35.9, 7), at(36.5, 6.7)}), {5}, ink).detail();
    d.part();
    d.circle(at(34.2, 6.8), 26, shaded(skin, 0.15)).depth(8);
    d.part();
    d.blob({at(33, 7.7), at(35, 7.3), at(36.6, 7.8), at(35, 8.1)}, rust);
    paint_snore(d, m, at(35, 3), 3, 24);
}

// Everything pulled over his head, and a torch
void reader(Drawing& d, const Moment&) {
    mattress(d, 0, 42, 9);
    const Shape& quilt = blanket(
        d, {{6, 9}, {12, 3}, {17, 3}, {20, 6}, {27, 6}, {29, 4}, {32, 4}, {37, 9}, {37, 10}, {6, 10}}, teal);
    for (int i = 0; i < 5; ++i)
        d.circle(at(14.5, 5.6), 120 - i * 20.0, lit(honey, i * 0.1)).detail().see_through(0.18).on(quilt);
    d.polygon({at(12.6, 6), at(14.4, 6.5), at(16.2, 6), at(16.2, 7.6), at(14.4, 8.1), at(12.6, 7.6)}, dust)
        .detail()
        .see_through(0.7);
    for (int i = 0; i < 6; ++i)
        d.polygon({at(19 + i * 3, 6.5), at(20.2 + i * 3, 7.8), at(19 + i * 3, 9), at(17.8 + i * 3, 7.8)},
                  i % 2 ? lit(teal) : mint)
            .detail()
            .on(quilt);
    d.part();
    d.box(38.4 * cell, 7 * cell, 41 * cell, 9 * cell, brick, 6).depth(6);  // more to read
    d.box(38.8 * cell, 7.4 * cell, 40.6 * cell, 7.8 * cell, gilt).detail();
}

// It lives under the bed, and hides from who lies above.
void monster(Drawing& d, const Moment& m) {
    // Only a sideways shiver; the rest is mirrored about 96, the middle of its 192 units.
    d.place = d.place.at({m.wave(3) * 2, 0});
    d.blob({{20, 188}, {14, 110}, {40, 50}, {96, 28}, {152, 50}, {178, 110}, {172, 188}}, grape).depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon({{96 + side * 60, 62}, {96 + side * 74, 20}, {96 + side * 34, 40}}, ivory, 3);
        d.part();
        d.circle({96 + side * 30, 88}, 21, ivory).flat();
        // The pupil is 8 units above the middle of the eye, so it looks up at the bed.
        d.circle({96 + side * 30, 80}, 8, ink).detail();
    }
    d.stroke(curve({{66, 132}, {80, 124}, {96, 132}, {112, 124}, {126, 132}}), {5}, ink).detail();
    d.part();
    d.blob({{70, 184}, {66, 156}, {96, 146}, {126, 156}, {122, 184}}, tan).depth(8);  // its bear
    for (const double x : {74.0, 118.0}) d.circle({x, 148}, 10, tan);
    for (const double x : {86.0, 106.0}) d.circle({x, 162}, 4, ink).detail();
}

// Somebody has packed for a year. The one below was sat upon until it shut.
void cases(Drawing& d, const Moment&) {
    // The return type is written out because a lambda would otherwise return by value; on is to
    // get the drawn shape itself.
    const auto trunk = [&](const std::vector<Point>& edge, Color color) -> const Shape& {
        d.part();
        return footing(d, in_cells(edge), color, 8).depth(16);
    };
    trunk({{24, 6}, {24, 4}, {26, 4}, {30, 6}}, moss);  // a hat, once
    d.line_to(at(25.6, 5), at(27.8, 5), 8, shaded(moss)).detail();
    const Shape& below = trunk({{0, 6}, {4, 4}, {26, 4}, {26, 6}}, rust);
    for (const double x : {8.0, 20.0})
        d.box(x * cell, 4 * cell, (x + 1) * cell, 6 * cell, gilt).detail().on(below);
    d.part();
    d.blob({at(22, 6.2), at(22.4, 5), at(23.6, 5.2), at(24, 6.2)}, ivory);  // a sleeve looks out
    const Shape& above = trunk({{14, 4}, {17, 1}, {26, 1}, {26, 4}}, sea);
    d.line_to(at(15.6, 2.6), at(25.6, 2.6), 6, shaded(sea)).detail().on(above);
    // The part of x after the point also sets the height, so the stickers sit unevenly: 18.4 gives
    // 2.3, 20.8 gives 2.7 and 23.2 gives 2.1.
    for (const auto& [x, color] :
         {std::pair{18.4, honey}, {20.8, rose}, {23.2, mint}}) {  // where he has been
        d.part();
        d.circle(at(x, 1.9 + std::fmod(x, 1)), 24, color).flat();
        d.line_to(at(x - 0.4, 1.9 + std::fmod(x, 1)), at(x + 0.4, 1.9 + std::fmod(x, 1)), 5, ink).detail();
    }
}

void key(Drawing& d, const Moment&) {
    d.part();
    footing(d,
            {at(0, 5), at(1, 4), at(10, 4), at(10, 5.6), at(4, 5.6), at(4, 6.8), at(2.6, 6.8), at(2.6, 6),
             at(1.6, 6), at(1.6, 6.8), at(0, 6.8)},
            gilt, 4)
        .depth(10);
    d.part();
    // Begins at 9 while the shaft ends at 10, so the two overlap and hold together.
    footing(d, {at(9, 4), at(12, 1), at(15, 1), at(19, 5), at(19, 6), at(9, 6)}, gilt, 8).depth(14);
    d.circle(at(13.6, 3.8), 50, shaded(gilt, 0.5)).detail();
    d.part();
    footing(d, {at(14.6, 4.4), at(19.4, 4), at(19.8, 6.4), at(15, 6.8)}, plush, 6).depth(6);
    paint_text(d, "13", at(16.1, 4.6), 44, ivory);
}

void reception_bell(Drawing& d, const Moment&) {
    d.part();
    // The button reaches down to 3, behind the dome that is drawn next and begins at 2.
    d.box(7.6 * cell, 0.7 * cell, 9.4 * cell, 3 * cell, steel, 10).depth(8);
    d.part();
    const Shape& dome =
        footing(d, {at(1, 6), at(3, 5), at(6, 2), at(11, 2), at(14, 5), at(16, 6)}, gilt, 14).depth(26);
    d.stroke(curve({at(4.6, 5), at(6, 3.6), at(7.6, 2.9)}), {12}, ivory).detail().on(dome);
    d.part();
    d.box(0.6 * cell, 5.7 * cell, 16.4 * cell, 7 * cell, bark, 6).depth(8);
}

// Only its shaft is left.
void lift(Drawing& d, const Moment&) {
    for (const double side : {0.0, 15.0}) {
        d.part();
        d.box(side * cell, 0, (side + 3) * cell, 20 * cell, gilt, 6).depth(12);
        d.box((side + 0.8) * cell, 0.8 * cell, (side + 2.2) * cell, 19.2 * cell, plush).detail();
        for (int floor = 0; floor < 3; ++floor) {
            d.part();
            d.circle(at(side + 1.5, 4 + floor * 6), 34, ivory).depth(4);
            // Floors are counted from the top here, so the signs read 3, 2, 1 downwards. Taking a
            // number from a character gives an int, hence the cast.
            paint_text(d, std::string(1, char('3' - floor)), at(side + 1.12, 3.5 + floor * 6), 34, ink);
        }
    }
}

void sorry(Drawing& d, const Moment&) {
    for (const double x : {90.0, 294.0}) d.line_to({x, 150}, {x, 318}, 7, gilt);
    d.part();
    d.box(8, 10, 376, 170, ivory, 10).depth(8);
    paint_text(d, "LIFT IS OUT", {74, 36}, 30, plush);
    paint_text(d, "JUMP!", {64, 86}, 64, dust);
}

// Width and height are in drawing units and have to fit the numbers in the functions. Pictures
// that lie on one another, such as front and shutters, need equal sizes.
const Table<Motif> pictures{
    {"guesthouse_lift", lift, 576, 640},           {"guesthouse_sorry", sorry, 384, 320},
    {"guesthouse_front", front, 2112, 1280},       {"guesthouse_shutters", shutters, 2112, 1280},
    {"guesthouse_cases", cases, 992, 192},         {"guesthouse_roomkey", key, 640, 224},
    {"guesthouse_bell", reception_bell, 544, 224}, {"guesthouse_snorer", snorer, 1376, 320},
    {"guesthouse_reader", reader, 1344, 352},      {"guesthouse_monster", monster, 192, 192},
    {"guesthouse_bottle", bottle, 1248, 1312},     {"guesthouse_label", label, 960, 512},
    {"guesthouse_ship", ship, 768, 608},           {"guesthouse_carpet", rug, 3936, 448},
    {"guesthouse_lids", lids, 3936, 448},          {"guesthouse_roll", roll, 896, 640},
    {"guesthouse_sofa", sofa, 320, 160},
};

}  // namespace

}  // namespace art
