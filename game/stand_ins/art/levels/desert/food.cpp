/*
 * Draws the large food of the desert: peppers, a slice, butter and tins, each handed out by name
 * through the table at the end. Three fixed records hold the shapes and moods of the peppers; the
 * last character of the picture's name picks one, and a single function draws whichever it gets.
 * The tin reads its name as well, to tell whether it is open. Peppers and slice are laid out in
 * cells and turned into drawing units point by point, while butter and tin mostly follow the width
 * and height they are given.
 */
#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What there is to eat in the older desert, as large as hills
namespace art {

namespace {

// Green, orange, red: each hotter than the one before
struct Pepper {
    // Together these two make one closed outline, in half cells: the underside has to start where
    // the back ends and finish where the back starts.
    std::vector<Point> back, underside, cap;  // one runs along its back
    Point face;
    Color color;
    // From 0 for calm to 1 for furious. It bends only the brows and the mouth.
    double temper;
};

void pepper(Drawing& d, const Pepper& p) {
    // The list is taken by value, so the points in the shared record stay in cells and can be
    // placed again on the next call.
    const auto placed = [](std::vector<Point> cells) {
        for (Point& point : cells) point = half::at(point.x, point.y);
        return cells;
    };
    std::vector<Point> body = placed(p.back);
    // Only the underside is smoothed. The back keeps its straight lines, which are what is run on.
    std::ranges::copy(curve(placed(p.underside)), std::back_inserter(body));
    const Shape& skin = d.polygon(body, p.color).depth(26);
    // The gleam hangs on the last but one point of the back, so a back needs at least two: the
    // orange pepper's {14, 0} gives {16, 1.6}.
    const Point shine = p.back[p.back.size() - 2] + Point{2, 1.6};
    d.stroke(placed({shine, shine + Point{5, 0}, shine + Point{9, 0.3}}), {3, 8, 3}, lit(p.color, 0.35))
        .detail()
        .on(skin);
    d.polygon(placed(p.cap), shaded(moss, 0.15)).detail().on(skin);
    d.part();
    const Point face = half::at(p.face.x, p.face.y);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = face + Point{side * 34, 0};
        d.circle(eye, 24, cream).flat();
        d.circle(eye + Point{6, 4}, 9, ink).detail();
        // The first end is the one nearer the nose. At temper 0 both ends are 30 above the eye and
        // the brow is level; at 1 the inner end drops to 14 above and the outer climbs to 40,
        // which makes a scowl.
        d.stroke({eye + Point{-side * 26, -30 + p.temper * 16}, eye + Point{side * 26, -30 - p.temper * 10}},
                 {6}, shaded(p.color, 0.55))
            .detail();
    }
    const double corners = 54 + p.temper * 14;
    // A larger y is lower. At temper 0 the corners are at 54 and the middle at 60, a smile; at 1
    // they are at 68 and 52, and the mouth turns down.
    d.stroke(
         curve({face + Point{-40, corners}, face + Point{0, 60 - p.temper * 8}, face + Point{40, corners}}),
         {5}, shaded(p.color, 0.6))
        .detail();
}

void peppers(Drawing& d, const Moment& m) {
    static const Pepper mild{
        .back = {{0, 11}, {5, 11}, {17, 5}, {41, 5}},
        .underside = {{41, 5}, {41, 13}, {35, 17.6}, {25, 19}, {14, 17}, {5, 13.4}, {0, 11}},
        .cap = {{33, 5}, {42, 5}, {42, 17}, {37, 18}, {37.5, 14}, {34.5, 12}, {35, 8.5}},
        .face = {24, 10.5},
        .color = leaf,
        .temper = 0};
    static const Pepper warm{
        .back = {{0, 10}, {4, 10}, {14, 0}, {48, 0}},
        .underside = {{48, 0}, {48, 9}, {40, 15.5}, {28, 17}, {16, 16}, {6, 12.6}, {0, 10}},
        .cap = {{39, 0}, {49, 0}, {49, 16}, {43, 16}, {44, 11}, {41, 8}, {42, 4}},
        .face = {26, 7},
        .color = orange,
        .temper = 0.5};
    static const Pepper hot{.back = {{0, 8}, {0, 0}, {18, 0}},
                            .underside = {{18, 0}, {18.1, 7}, {14, 13}, {9, 15.6}, {4, 13}, {0, 8}},
                            .cap = {{0, 0}, {18, 0}, {17, 2}, {12.5, 1.4}, {9, 3}, {5.5, 1.4}, {1, 2}},
                            .face = {9, 7},
                            .color = red,
                            .temper = 1};
    // Whatever ends in neither 1 nor 2 gets the hot one. The name must not be empty.
    pepper(d, m.name.back() == '1' ? mild : m.name.back() == '2' ? warm : hot);
}

// Whoever squeezes through below them knows what they are for.
// The first mesa has lost its tip to somebody.
void slice(Drawing& d, const Moment&) {
    constexpr Color cheese = rgb(244, 196, 96), crust = rgb(186, 116, 62);
    std::vector<Point> rim{at(0, 0), at(26, 0), at(26, 17)};
    // Each bite is half a circle of nine points. The middles move 3.2 cells to the left each time,
    // twice the radius of 1.6, so the bites lie side by side: 24.4, 21.2 and 18.
    for (int bite = 0; bite < 3; ++bite)
        for (int i = 0; i <= 8; ++i)
            rim.push_back(at(26 - bite * 3.2, 17 - bite * 0.4) + at(-1.6, 0) +
                          towards(90 + i * 22.5) * (1.6 * cell));
    rim.insert(rim.end(), {at(14, 17), at(0, 3)});
    const Shape& whole = d.polygon(rim, cheese).depth(16);
    for (const auto& [x, y, size] : {std::tuple{9.0, 6.5, 2.2},
                                     {17.0, 7.0, 2.4},
                                     {23.6, 5.6, 1.9},
                                     {20.0, 12.6, 2.2},
                                     {14.0, 11.0, 1.5}}) {
        // The light and dark specks are fractions of the size and shrink with it: a size of 2.2
        // gives a light speck of 0.44 cells.
        d.circle(at(x, y), size * cell, mix(red, brick, 0.3)).flat().on(whole);
        d.circle(at(x - 0.5, y - 0.6), size * 0.2 * cell, rose).detail().on(whole);
        d.circle(at(x + 0.7, y + 0.4), size * 0.14 * cell, brick).detail().on(whole);
    }
    d.part();
    d.polygon({at(0, 0), at(26, 0), at(26, 3), at(0, 3)}, crust).depth(16);
    for (int i = 0; i < 14; ++i)
        d.ellipse(at(1.5 + i * 1.8, 1.1 + scatter(i)), 20, 9, lit(crust, 0.25)).detail();
}

void butter(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, lemon, 5).depth(12);
    // The wrapper's torn edge has fixed points as far as 72, so the butter has to be wider than
    // that.
    d.polygon({{0, 52}, {24, 44}, {48, 56}, {72, 42}, {m.width, 54}, {m.width, m.height}, {0, m.height}},
              smoke, 3)
        .depth(6);
    for (double x = 12; x < m.width; x += 24) d.line_to({x, 66}, {x - 6, 88}, 2, steel).detail();
}

// As tall as the storage room. One of them has been opened.
void tin(Drawing& d, const Moment& m) {
    const bool open = m.name.ends_with("open");
    const Color label = open ? mix(brick, steel, 0.35) : mix(teal, steel, 0.35);
    // An open tin starts 40 lower.
    d.box(4, open ? 50 : 10, m.width - 4, m.height + 4, steel, 10).depth(20);
    if (open) {
        d.part();
        d.ellipse({m.width - 40, 44}, 26, 74, smoke, 24).depth(8);  // its lid
    }
    d.part();
    d.box(4, 90, m.width - 4, m.height - 40, label).depth(20);
    d.circle({m.width / 2, 210}, 62, cocoa).depth(14);
    for (const double side : {-22.0, 22.0}) {
        d.circle({m.width / 2 + side, 204}, 15, cream).flat();
        d.circle({m.width / 2 + side, 206}, 6, ink).detail();
    }
    paint_text(d, open ? "GONE" : "MEAT", {m.width / 2 - 56, 104}, 34, cream);
    paint_text(d, open ? "RATS?" : "BALLS", {m.width / 2 - 62, 290}, 30, cream);
}

const Table<Motif> pictures{
    {"desert_tin", tin},
    {"desert_butter", butter},
    {"desert_slice", slice},
    {"desert_pepper", peppers},
};

}  // namespace

}  // namespace art
