/*
 * Draws three washing lines with the wash that hangs from them. Each picture first sets up a Line,
 * whose height at any place gives cloth and pants their upper edges, so the wash follows the rope
 * when its bends change. Stripes are then laid on the shape that cloth hands back. The rope and
 * its pegs are drawn last by hang, because they have to lie in front of the wash. Measures are in
 * cells of 32 units.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Washing lines between the roofs, and the wash of somebody very large: one runs over what hangs there.
namespace art {

namespace {

constexpr Color rope = rgb(232, 206, 156), jeans = rgb(66, 98, 160), linen = rgb(244, 240, 232);

// How deep the line hangs, from cell to cell
struct Line {
    // At least one bend, and x must grow from each to the next: the search in at goes from left to
    // right and divides by the distance between two of them.
    std::vector<Point> bends;
    // Takes the first stretch that ends at or beyond x and blends its two heights: between {0, 0}
    // and {10, 5}, an x of 5 gives 2.5. Beyond the last bend its height simply goes on.
    double at(double x) const {
        for (std::size_t i = 1; i < bends.size(); ++i)
            if (x <= bends[i].x)
                return blend(bends[i - 1], bends[i], (x - bends[i - 1].x) / (bends[i].x - bends[i - 1].x)).y;
        return bends.back().y;
    }
};

// The hem is level and measured from the lower of the two upper corners. From 0 to 5 on the
// trousers' line the corners hang at 0 and 2.5, so a length of 3.4 puts the hem at 5.9. The upper
// edge is straight, so a cloth across a bend would leave the rope.
Shape& cloth(Drawing& d, const Line& line, double from, double to, double long_, Color color) {
    d.part();
    const double hem = std::max(line.at(from), line.at(to)) + long_;
    return d
        .polygon(
            {art::at(from, line.at(from)), art::at(to, line.at(to)), art::at(to, hem), art::at(from, hem)},
            color, 2)
        .depth(10);
}

void pants(Drawing& d, const Line& line, double from, double to, Color color) {
    const double top = line.at((from + to) / 2), middle = (from + to) / 2;
    d.part();
    const Shape& whole = d.polygon({art::at(from, line.at(from)), art::at(to, line.at(to)),
                                    art::at(to + 0.3, top + 4), art::at(middle + 1, top + 6.2),
                                    art::at(middle - 1, top + 6.2), art::at(from - 0.3, top + 4)},
                                   color, 6)
                             .depth(12);
    for (int i = 0; i < 9; ++i) {  // hearts
        // Three columns and three rows; i / 3 is a whole division and gives the row. Between 4.6
        // and 10 the columns stand at 5.6, 7.3 and 9.
        const Point heart = art::at(from + 1 + i % 3 * (to - from - 2) / 2, top + 1.4 + i / 3 * 1.6);
        for (const double side : {-8.0, 8.0})
            d.stroke({heart + Point{side, -6}, heart + Point{0, 8}}, {9, 3}, red).detail().on(whole);
    }
}

// Bands of 0.8 with gaps as wide. From 1 to 7 they start at 1, 2.6, 4.2 and 5.8. Callers may name
// more than the cloth covers, since the bands are laid on it.
void stripes(Drawing& d, const Shape& on, double from, double to, double top, double bottom, Color color) {
    for (double y = top; y < bottom; y += 1.6)
        d.box(from * cell, y * cell, to * cell, (y + 0.8) * cell, color).detail().on(on);
}

void hang(Drawing& d, const Line& line) {  // the line itself, and its pegs
    d.part();
    std::vector<Point> points;
    for (const Point& bend : line.bends) points.push_back(art::at(bend.x, bend.y) + Point{0, 8});
    d.stroke(points, std::vector<double>(points.size(), 8), rope);
    for (double x = 1; x < line.bends.back().x; x += 4) {
        d.part();
        d.line_to(art::at(x, line.at(x)) + Point{0, 6}, art::at(x, line.at(x)) + Point{0, 40}, 6, honey);
    }
}

// One of the trousers reaches down to the street
void trousers(Drawing& d, const Moment&) {
    const Line line{{{0, 0}, {10, 5}, {18, 5}, {28, 0}}};
    cloth(d, line, 0, 5, 3.4, rose);
    const Shape& towel = cloth(d, line, 23, 28, 3.4, mint);
    stripes(d, towel, 23, 28, 1, 7, cream);
    pants(d, line, 4.6, 10, linen);
    const Shape& shirt = cloth(d, line, 18, 23.4, 5, honey);
    stripes(d, shirt, 18, 24, 3, 12, orange);
    d.part();  // beside them a ladder leads up
    // One outline for both legs: it climbs to 10 between them and comes down again. At 19 the legs
    // meet the lower edge of the picture, which is 608 high.
    footing(d, {at(10, 5), at(17, 5), at(17, 19), at(13.8, 19), at(13.5, 10), at(13.2, 19), at(10, 19)},
            jeans, 2)
        .depth(12);
    d.polygon({at(13.1, 10), at(13.9, 10), at(14.1, 19), at(12.9, 19)}, shaded(jeans, 0.6)).detail();
    d.box(10 * cell, 5 * cell, 17 * cell, 6.2 * cell, shaded(jeans), 2).flat();
    for (const double x : {10.7, 14.3})
        d.box(x * cell, 7 * cell, (x + 2) * cell, 9 * cell, lit(jeans, 0.2), 6).flat();
    footing(d, {at(14.3, 14), at(16.3, 14), at(16.3, 16), at(14.3, 16)}, red, 3).flat();  // mended
    hang(d, line);
}

void torn(Drawing& d, const Moment&) {
    const Line line{{{0, 0}, {12, 6}}};
    cloth(d, line, 0, 4, 3, teal);
    pants(d, line, 3.8, 8.6, lit(rose));
    d.part();  // the sock that is always alone
    const Shape& sock =
        footing(d,
                {at(8.6, 4.3), at(12, 6), at(12, 11), at(15, 12.4), at(14.6, 14), at(9, 13.6), at(8.6, 11)},
                cream, 8)
            .depth(12);
    stripes(d, sock, 8, 16, 5, 11, red);
    hang(d, line);
}

void sheet(Drawing& d, const Moment&) {
    const Line line{{{0, 10}, {8, 14}, {24, 14}, {32, 10}}};
    d.stroke(curve({at(0, 1.4), at(8, 3), at(16, 3.4), at(24, 3), at(32, 1.4)}), std::vector<double>(21, 6),
             rope);
    d.part();
    // The quilt hangs from the upper rope, which is no Line, and so gets its own two pegs below.
    // It ends at 13, above the flat stretch of the lower line at 14.
    const Shape& quilt = d.box(12 * cell, 3 * cell, 20 * cell, 13 * cell, linen, 3).depth(14);
    // Four rows of three. As three is odd, the colours alternate down the columns as well as along
    // the rows.
    for (int i = 0; i < 12; ++i)
        d.polygon({at(12.5 + i % 3 * 2.6, 4.2 + i / 3 * 2.3), at(14.3 + i % 3 * 2.6, 4.2 + i / 3 * 2.3),
                   at(13.4 + i % 3 * 2.6, 5.9 + i / 3 * 2.3)},
                  i % 2 ? honey : red, 4)
            .detail()
            .on(quilt);
    for (const double x : {12.6, 19.4}) {
        d.part();
        d.line_to(at(x, 2.6), at(x, 4), 6, honey);
    }
    cloth(d, line, 0, 4, 3.2, orchid);
    pants(d, line, 3.6, 8.4, mint);
    const Shape& first = cloth(d, line, 8, 13, 5, sky);
    stripes(d, first, 8, 13, 15, 20, cream);
    cloth(d, line, 13, 19, 3, lemon);
    const Shape& second = cloth(d, line, 19, 24, 6, rose);
    stripes(d, second, 19, 24, 15, 21, linen);
    cloth(d, line, 24, 28, 4, jeans);
    cloth(d, line, 28, 32, 3, mint);
    hang(d, line);
}

const Table<Motif> pictures{
    {"washing_trousers", trousers, 896, 608},
    {"washing_torn", torn, 512, 480},
    {"washing_sheet", sheet, 1024, 704},
};

}  // namespace

}  // namespace art
