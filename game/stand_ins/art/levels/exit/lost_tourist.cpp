/*
 * Draws a lost tourist in a long coat, the huge map he holds, his searching eyes and his question.
 * The map and the man are separate pictures, but both are laid out in cells of the same room, each
 * with its own InRoom corner, so they fit together when placed there. The man is built from the
 * coat upwards: pocket, scarf, face, hat, and last the map's edges with his fingers around them.
 * The eyes are a picture of their own, moved by the moment's wave.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He has looked for the exit since the fog came. His map is as large as a house, and of another town. Whoever
// wants to get past runs up its folds, his face and his hat, and leaves by his scarf.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr Color coat = rgb(226, 184, 70), paper = rgb(240, 234, 208), fold = rgb(214, 200, 164),
                wool = rgb(196, 62, 66);

void chart(Drawing& d, const Moment&) {
    // The sheet spans 40 by 29 cells and the table gives 640 by 464 points, so a cell is 16. The
    // room's cell 91, 16 is this picture's corner, but lies 5 right and 12 down in the picture of
    // the man.
    constexpr InRoom in{91, 16};
    d.outline = 2;
    const Shape& sheet = d.polygon(in({{91, 16}, {131, 16}, {131, 45}, {91, 45}}), paper).flat();
    for (double x = 95; x < 131; x += 6)  // streets
        d.line_to(in(x, 16), in(x + 3, 45), 3.4, cream).detail().on(sheet);
    for (double y = 19; y < 45; y += 4.5)
        d.line_to(in(91, y), in(131, y + 1.6), 3.4, cream).detail().on(sheet);
    // Two rows of thirteen: i % 13 is the column and i / 13 the row. Number 16 is in column 3 of
    // the second row, so it starts from 101.5, 31 before scatter moves it. Every third block is
    // green.
    for (int i = 0; i < 26; ++i) {  // parks and squares
        const Point at = in(92.5 + 3 * (i % 13) + scatter(i), 18 + 13 * (i / 13) + 9 * scatter(i, 1));
        d.box(at.x, at.y, at.x + 18 + 14 * scatter(i, 2), at.y + 15,
              i % 3 ? rgb(232, 214, 178) : lit(leaf, 0.5), 3)
            .detail()
            .on(sheet);
    }
    d.stroke(curve({in(91, 31), in(99, 28), in(108, 32), in(119, 22), in(131, 25)}), {13}, lit(sky, 0.45))
        .detail()
        .on(sheet);
    const struct {
        const char* words;
        double x, y;
    } guesses[] = {{"YOU ARE HERE", 97, 37}, {"OR HERE", 103, 28}, {"OR HERE", 98, 18.6}};
    for (const auto& [words, x, y] : guesses) {
        paint_text(d, words, in(x, y), 1.9 * cell, red);
        // The arrow's tip, left of the words and below them. The seven corners are offsets from it
        // in points, so the arrow has the same size wherever it stands.
        const Point tip = in(x - 2, y + 3.4);
        d.polygon({tip, tip + Point{-10, -16}, tip + Point{-4, -16}, tip + Point{-4, -44},
                   tip + Point{4, -44}, tip + Point{4, -16}, tip + Point{10, -16}},
                  red)
            .detail();
    }
}

// A sheet from its side, with the dark line of a fold that was folded too often
void edge(Drawing& d, Point from, Point to) {
    // From has to be the upper left corner and to the lower right one, as the box takes them in
    // that order.
    d.part();
    d.box(from.x, from.y, to.x, to.y, fold, 3).depth(4);
}

void fingers(Drawing& d, Point first, double across) {
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Across counts in cells, and its sign decides which way the finger points. The fingers
        // are 1.5 cells apart and start from the topmost.
        const Point tip = first + Point{0, i * 1.5 * cell};
        d.line_to(tip, tip + Point{across * cell, 0}, 0.72 * cell, skin).depth(5);
    }
}

void lost(Drawing& d, const Moment&) {
    constexpr InRoom in{86, 4};
    d.outline = 3;
    // His scarf lies on his coat, and so do runners
    const std::vector<Point> back{{152, 7.6}, {161, 12}, {164, 12}, {178, 19}, {184, 19},  {184, 22},
                                  {193, 22},  {193, 19}, {196, 19}, {222, 32}, {225.4, 35}};
    // The coat's outline is the left edge, then the back from left to right, then the hem back to
    // the left. The order matters, as the points are joined one after the other.
    std::vector<Point> outline{{130, 24}};
    outline.insert(outline.end(), back.begin(), back.end());
    outline.insert(outline.end(), {{206, 39}, {184, 45}, {130, 45}});
    footing(d, in(outline), coat, 2).depth(20);
    for (int i = 0; i < 3; ++i) {
        const Point button = in(136, 31 + i * 4.6);
        d.circle(button, 0.9 * cell, bark).depth(5);
        d.circle(button + Point{-4, 0}, 2.4, coat).detail();
        d.circle(button + Point{4, 0}, 2.4, coat).detail();
    }
    d.part();  // what he had in his pocket all the time
    in.box(d, 182.6, 23, 194.4, 32, shaded(coat, 0.16), 16).depth(8);
    paint_centred(d, "MAP OF TOWN", in(188.5, 27), 1 * cell, bark);

    d.part();
    // These lengths repeat the slopes of the back and leave out the dip between 184 and 193, where
    // the pocket is. Whoever changes the back has to change them as well.
    const std::vector<std::vector<Point>> lengths{{{160, 12}, {164, 12}, {178, 19}, {184, 19}},
                                                  {{193, 19}, {196, 19}, {222, 32}, {225, 35}}};
    for (const std::vector<Point>& length : lengths) {
        std::vector<Point> strip = length;
        // Goes back along the same points, 2.4 cells lower, which closes the line into a ribbon.
        // Without the reversal its edges would cross.
        for (auto each = length.rbegin(); each != length.rend(); ++each)
            strip.push_back(*each + Point{-0.6, 2.4});
        const Shape& scarf = d.polygon(in(strip), wool).depth(6);
        for (double x = length.front().x; x < length.back().x; x += 5) {
            // The height of the scarf's upper edge at x, written out by hand from the same
            // corners: level at 12, down by half a cell per cell to 19, level, and down again. At
            // 170 that makes 15. The stripes hang from this height.
            const double y = x < 164 ? 12 : x < 178 ? 12 + (x - 164) / 2 : x < 196 ? 19 : 19 + (x - 196) / 2;
            d.polygon(in({{x, y - 1}, {x + 2, y}, {x + 1, y + 5}, {x - 1, y + 4}}), cream).detail().on(scarf);
        }
    }

    d.part();  // the face that is run up
    footing(d, in({{130, 27}, {130, 12}, {154, 12}, {156, 20}, {152, 27}, {146, 30}, {134, 30}}), skin, 6)
        .depth(16);
    d.part();
    d.blob(in({{152, 17}, {155, 16}, {156.4, 19}, {155, 22}, {152, 21}}), skin).depth(6);
    d.stroke(curve({in(131.4, 25.6), in(134, 24.4), in(138, 24.6), in(140, 26)}), {6}, bark).detail();
    d.ellipse(in(145, 22.4), 34, 22, lit(rose, 0.2)).detail().see_through(0.6);
    d.part();
    d.ellipse(in(130.4, 20.6), 2.3 * cell, 1.9 * cell, rose).depth(9);
    d.part();  // and the hat
    // The brim reaches from 12 down to 14.4, over the top edge of the face, so it has to be drawn
    // after it.
    footing(d, in({{130, 12}, {134, 12}, {144, 7}, {151, 7}, {161, 12}, {164, 12}, {163, 14.4}, {130, 14.4}}),
            coat, 3)
        .depth(9);
    d.polygon(in({{134, 12}, {161, 12}, {160, 13.2}, {135, 13.2}}), bark).detail();

    d.part();  // his map from its side
    edge(d, in(90, 16), in(107, 17));
    edge(d, in(90, 16), in(92, 36));
    edge(d, in(90, 35), in(124, 36));
    edge(d, in(98, 26), in(130, 27));
    d.part();
    footing(d, in({{92, 34}, {94, 35}, {92, 35}}), fold, 1);
    footing(d, in({{128, 26}, {130, 25}, {130, 26}}), fold, 1);
    // Drawn last, so that the fingers lie over the map's edge at 90: they reach from 88.6 to 91.
    fingers(d, in(88.6, 20), 2.4);
}

void eyes(Drawing& d, const Moment& m) {  // they look for it here, and there
    d.outline = 2;
    for (const double x : {42.0, 112.0}) {
        d.part();
        d.circle({x, 62}, 30, cream).flat();
        // Both pupils take the same wave and so look the same way. They swing by 14 around a point
        // 6 left of the middle.
        d.circle({x - 6 + 14 * m.wave(), 66}, 11, ink).detail();
        // The brows mirror each other and are lower at their inner ends; x < 80 tells the left eye
        // from the right.
        d.line_to({x - 26, x < 80 ? 14.0 : 26.0}, {x + 22, x < 80 ? 24.0 : 12.0}, 5, bark).detail();
    }
}

void question(Drawing& d, const Moment&) { paint_speech(d, "IS THIS VENICE?", {6, 6}, 32, {410, 118}); }

const Table<Motif> pictures{{"april_chart", chart, 640, 464},
                            {"april_lost", lost, 2240, 672},
                            {"april_losteyes", eyes, 160, 112},
                            {"april_venice", question}};

}  // namespace

}  // namespace art
