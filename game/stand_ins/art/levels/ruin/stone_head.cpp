/*
 * Draws a stone head as two separate pictures, what lies inside its throat and its profile. Both
 * shift their cells through the same in(), so their numbers can be compared: the skull ends at row
 * 26, the jaw starts at row 31, and the gullet fills just the five rows between. Move one of these
 * edges and the others must follow.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody from long ago, up to his chin in sand. One runs in at his teeth and out at the nape of his neck.
namespace art {

namespace {

constexpr Color stone = rgb(206, 184, 138), deep = rgb(92, 66, 62);

constexpr Point in(double x, double y) { return at(x - 24, y - 14); }
// The list comes by value, so shifting it leaves the caller's own untouched. The call inside picks
// the two-number form above, which must therefore be declared first: {26, 26} goes to at(2, 12).
std::vector<Point> in(std::vector<Point> cells) {
    for (Point& each : cells) each = in(each.x, each.y);
    return cells;
}

void gullet(Drawing& d, const Moment& m) {
    d.polygon(in({{31, 26}, {59, 26}, {59, 31}, {31, 31}}), deep, 4).flat();
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({in(36.0 + i * 4, 26), in(37.6 + i * 4, 28), in(36.0 + i * 4, 31)}), {7},
                 shaded(deep, 0.3))
            .detail();
    d.part();
    const Point root = in(46.5, 26);
    d.line_to(root, root + Point{m.wave() * 8, 46}, 9, rose);
    // Hanging lower than the end of the line, 62 against 46, it has to swing wider, 10 against 8,
    // to seem hung from the same root.
    d.circle(root + Point{m.wave() * 10, 62}, 17, rose).depth(6);
}

void profile(Drawing& d, const Moment&) {
    // The step through (31, 22), (35, 22), (35, 19) and (31, 19) is the eye socket, cut out of the
    // outline itself.
    const Shape& head = footing(d,
                                in({{26, 26},
                                    {26, 25},
                                    {29, 22},
                                    {31, 22},
                                    {35, 22},
                                    {35, 19},
                                    {31, 19},
                                    {31, 17},
                                    {55, 17},
                                    {59, 21},
                                    {59, 26}}),
                                stone, 5)
                            .depth(22);
    d.polygon(in({{31, 16.8}, {55.2, 16.8}, {59.4, 21}, {56, 21}, {53, 18.8}, {34, 18.8}}), moss)
        .detail()
        .on(head);  // what grows on him
    // Tufts 2 wide at steps of 2.6 leave gaps of 0.6. Their tops at 18.6 overlap the moss, whose
    // lower edge is at 18.8, so no stone shows between.
    for (int i = 0; i < 8; ++i)
        d.blob(
             in({{33.6 + i * 2.6, 18.6}, {35.6 + i * 2.6, 18.6}, {34.9 + i * 2.6, 19.4 + scatter(i) * 1.6}}),
             moss)
            .detail()
            .on(head);
    for (const auto& [from, to] :
         {std::pair{Point{43, 19}, Point{40.6, 22}}, {{40.6, 22}, {41.8, 25}}, {{53, 22.4}, {50.8, 25}}})
        d.line_to(in(from.x, from.y), in(to.x, to.y), 4, shaded(stone, 0.45)).detail().on(head);
    d.part();
    d.blob(in({{46, 20}, {48.4, 19.6}, {49.4, 21.4}, {48, 24.2}, {46.6, 23.6}}), stone).depth(10);  // an ear
    d.stroke(curve({in(46.9, 20.8), in(48.3, 21), in(47.6, 22.8)}), {5}, shaded(stone, 0.4)).detail();
    d.ellipse(in(27.8, 25), 22, 11, shaded(stone, 0.5)).detail();
    d.line_to(in(31, 25.4), in(42, 25.4), 6, shaded(stone, 0.3)).detail().on(head);
    for (const double x : {31.2, 34.0})  // the frame of his eye
        d.line_to(in(x, 18.8), in(x + 1.4, 18.5), 6, shaded(stone, 0.4)).detail();
    d.part();
    const Shape& jaw =
        footing(d, in({{28.4, 31}, {59, 31}, {58, 33.4}, {33, 33.8}, {29.6, 33}}), stone, 6).depth(10);
    d.line_to(in(31, 31.7), in(44, 31.7), 5, shaded(stone, 0.3)).detail().on(jaw);
}

const Table<Motif> pictures{{"stonehead_gullet", gullet}, {"stonehead_profile", profile}};

}  // namespace

}  // namespace art
