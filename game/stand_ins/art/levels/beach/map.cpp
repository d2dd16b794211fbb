/*
 * Draws folded road maps with their answers printed on them, and one large answer on a board. Each
 * map is a Sheet, which knows nothing but its upper edge and its words; lay turns it into paper,
 * land, roads, shade and text, in that order. Whatever lies on the paper asks the sheet for the
 * height of its edge, so it bends with the folds.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A road map that nobody ever folds up again. The children in the back ask, and it answers.
namespace art::half {

namespace {

constexpr Color paper = rgb(226, 226, 176), meadow = rgb(178, 208, 132), lake = rgb(120, 190, 214),
                highway = rgb(224, 88, 70);
constexpr double high = 8;

// Needs at least two folds, with x growing from one to the next: two folds with the same x would
// make top divide by zero.
struct Sheet {
    std::vector<Point> folds;  // in cells, along its upper edge
    std::vector<std::string_view> answers;

    // Finds the stretch between two folds that holds x and goes along it in proportion. With folds
    // at (4, 14) and (9, 9), x = 6.5 is halfway, so the edge is at 11.5. An x beyond either end
    // carries on the slope of the outermost stretch.
    double top(double x) const {
        std::size_t i = 1;
        while (i + 1 < folds.size() && folds[i].x < x) ++i;
        const double part = (x - folds[i - 1].x) / (folds[i].x - folds[i - 1].x);
        return folds[i - 1].y + (folds[i].y - folds[i - 1].y) * part;
    }
    // A line that follows the folds, so many cells below the edge
    std::vector<Point> along(double below, double sway) const {
        std::vector<Point> line;
        for (double x = folds.front().x; x <= folds.back().x; x += 0.5)
            line.push_back(at(x, top(x) + below + sway * std::sin(x * 0.45)));
        return line;
    }
};

void lay(Drawing& d, const Sheet& sheet) {
    d.part();
    std::vector<Point> edge;
    for (const Point& fold : sheet.folds) edge.push_back(fold * cell);
    // Goes back along the lower edge from right to left, so that the outline doesn't cross itself.
    // The test comes before the decrement, which lets the unsigned index reach 0 without wrapping
    // below it.
    for (std::size_t i = sheet.folds.size(); i-- > 0;)
        edge.push_back((sheet.folds[i] + Point{0, high}) * cell);
    const Shape& whole = d.polygon(edge, paper).flat();

    // The stroke needs one radius for each point of the line, hence a vector as long as the line.
    const auto band = [&](double below, double sway, double radius, Color color) {
        const std::vector<Point> line = sheet.along(below, sway);
        d.stroke(line, std::vector<double>(line.size(), radius), color).detail().on(whole);
    };
    for (double x = sheet.folds.front().x + 1; x < sheet.folds.back().x; x += 5)
        d.ellipse(at(x, sheet.top(x) + 2 + 5 * scatter(int(x), 2)), 34, 17, meadow).detail().on(whole);
    band(6.2, 0.8, 9, lake);
    // The same course twice: the cream one is wider by 2 on both sides and has to come first to be
    // left as the road's edge.
    band(2.4, 0.7, 6, cream);
    band(2.4, 0.7, 4, highway);
    for (std::size_t i = 1; i < sheet.folds.size(); ++i) {  // what leans away from the sun is darker
        const Point from = sheet.folds[i - 1], to = sheet.folds[i];
        // Here y grows downwards, so this picks the stretches that fall to the right.
        if (to.y > from.y)
            d.polygon({from * cell, to * cell, (to + Point{0, high}) * cell, (from + Point{0, high}) * cell},
                      ink)
                .detail()
                .see_through(0.16);
        d.line_to(to * cell, (to + Point{0, high}) * cell, 0.8, shaded(paper, 0.4)).detail();
    }
    band(0.15, 0, 3, cream);
    double x = sheet.folds.front().x;
    // Each answer gets an equal share of the width and sits in the middle of it. From 26 to 45
    // with two answers the share is 9.5, and the first NO starts at 26 + 4.75 - 0.72 = 30.03,
    // where 0.36 cells stand for half a letter.
    const double step = (sheet.folds.back().x - x) / double(sheet.answers.size());
    for (const std::string_view answer : sheet.answers) {
        const double from = x + step / 2 - 0.36 * double(answer.size());
        d.circle(at(from - 0.7, sheet.top(from) + 4.3), 4, brick).flat();
        paint_text(d, answer, at(from, sheet.top(from) + 3.7), 17, brick);
        x += step;
    }
}

void road_map(Drawing& d, const Moment&) {
    d.outline = 1.4;
    lay(d, {{{0, 14}, {4, 14}, {9, 9}, {11, 9}}, {"NO"}});
    lay(d, {{{26, 9}, {28, 9}, {33, 14}, {36, 14}, {43, 7}, {45, 7}}, {"NO", "NO"}});
    lay(d, {{{60, 7}, {62, 7}, {69, 14}, {89, 14}, {95, 8}, {97, 8}}, {"SOON", "NO", "NO"}});
    // Ends at 5 + 8 = 13, just above the sheet before it, whose edge lies at 14 between 69 and 89.
    lay(d, {{{77, 5}, {82, 5}, {87, 5}}, {"STILL NO"}});
    lay(d, {{{112, 6}, {114, 6}, {118, 10}, {121, 10}, {125, 6}, {127, 6}, {135, 14}, {143, 14}},
            {"ALMOST", "NO", "GO BACK"}});
}

// The answer, at last: as high as a wall
void there_yet(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height, red, 8).depth(9);
    paint_centred(d, "YES!", {m.width / 2, 16}, 62, cream);
}

const Table<Motif> pictures{{"beach_thereyet", there_yet}, {"beach_map", road_map}};

}  // namespace

}  // namespace art::half
