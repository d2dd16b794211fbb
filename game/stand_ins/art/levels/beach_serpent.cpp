/*
 * The humps and the head are built from the same helpers: spines first, then the body that hides
 * their feet, then the crossed lines of its skin. Humps and head are placed in fixed cells, while
 * the lid and the notice are placed around their sprite's middle. The lid is a picture of its own,
 * apart from the head whose eye it fits.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Everybody thinks that these are islands, and has put up a parasol. In the escape it wakes.
namespace art {

namespace {

constexpr Color rind = rgb(226, 160, 62), seam = rgb(176, 104, 48), belly = rgb(252, 226, 150),
                fin = rgb(84, 146, 84), gums = rgb(176, 62, 84);

void peel(Drawing& d, const Shape& body, double width, double height) {
    // Two sets of slanting lines cross into a net. They start a full height outside both ends,
    // because each line moves 1.7 times the height sideways on its way down.
    for (double x = -height; x < width + height; x += 2.4) {
        d.line_to(at(x, 0), at(x + height * 1.7, height), 2.6, seam).detail().on(body);
        d.line_to(at(x, 0), at(x - height * 1.7, height), 2.6, seam).detail().on(body);
    }
}

// From the tail to the head: they lie down as somebody runs over them
void spines(Drawing& d, Point from, Point to) {
    // One spine for every two cells across, each in the middle of its share: from x = 5 to 22
    // there are 8, the first at about 6.06. Less than two cells gives none, and the division is
    // never reached.
    const int count = int(std::abs(to.x - from.x) / 2);
    for (int i = 0; i < count; ++i) {
        const Point foot = blend(from, to, (i + 0.5) / count) * cell;
        d.part();
        d.polygon({foot + Point{-16, 8}, foot + Point{-26, -15}, foot + Point{14, 6}}, fin, 3).depth(4);
    }
}

// Its back, on which one runs, and below it the belly
const Shape& hump(Drawing& d, const std::vector<Point>& back, double thick) {
    std::vector<Point> edge, underside;
    for (const Point& point : back) edge.push_back(point * cell);
    // Going back from right to left closes the outline under the back. The index is unsigned, so
    // it is tested before it is lowered. The back must have at least one point, as its last one
    // sets the width of the net.
    for (std::size_t i = back.size(); i-- > 0;) {
        edge.push_back((back[i] + Point{0, thick}) * cell);
        underside.push_back((back[i] + Point{0, thick - 0.5}) * cell);
    }
    d.part();
    const Shape& body = d.polygon(edge, rind, 8).depth(14);
    peel(d, body, back.back().x + 4, 24);
    d.stroke(underside, std::vector<double>(underside.size(), 20), belly).detail().on(body);
    return body;
}

void tail_hump(Drawing& d, const Moment&) {
    spines(d, {5, 17.5}, {22, 9});
    spines(d, {27, 9}, {45, 18});
    hump(d, {{4, 18}, {22, 9}, {27, 9}, {45, 18}, {48, 18}}, 4.6);
}

void middle_hump(Drawing& d, const Moment&) {
    spines(d, {8, 15}, {24, 7});
    spines(d, {29, 7}, {49, 17});
    hump(d, {{2, 15}, {8, 15}, {24, 7}, {29, 7}, {49, 17}, {51, 17}}, 5);
}

constexpr Point eye = at(27, 12.6);

void head(Drawing& d, const Moment&) {
    spines(d, {2, 15}, {12, 15});
    spines(d, {12, 15}, {25, 8.5});
    d.part();  // the lower jaw
    d.polygon({at(22, 18), at(48.6, 18.6), at(47, 23), at(20, 24)}, rind, 20).depth(12);
    d.part();
    d.polygon({at(24, 17.6), at(48, 18), at(46, 20.4), at(24, 20.4)}, gums, 6).flat();
    // Eight teeth, from 28 to 46.2. Their tops at 18.2 lie above the skull's lower edge, so the
    // skull, drawn later, covers their roots.
    for (double x = 28; x < 47; x += 2.6) {
        d.part();
        d.polygon({at(x, 18.2), at(x + 1.8, 18.2), at(x + 0.9, 20)}, cream, 3).depth(4);
    }
    d.part();
    const Shape& skull = d.polygon({at(2, 15), at(12, 15), at(26, 8), at(31, 8), at(45, 15), at(49, 15),
                                    at(49, 18.4), at(28, 18.8), at(22, 24), at(2, 24)},
                                   rind, 6)
                             .depth(16);
    // The net goes on before the lighter face, which then hides it from about x = 21 onwards and
    // leaves it on the neck.
    peel(d, skull, 22, 24);
    d.polygon({at(24, 9), at(31, 8), at(45, 15), at(49, 15), at(49, 18.4), at(28, 18.8), at(21, 16)},
              lit(rind, 0.2), 30)
        .detail()
        .on(skull);
    d.ellipse(at(46.4, 16.4), 17, 9, shaded(seam, 0.4), 20).detail();
    d.part();
    d.circle(eye, 56, cream).depth(8);
    d.circle(eye + Point{-16, 4}, 24, ink).detail();
    d.circle(eye + Point{-24, -6}, 7, cream).detail();
}

void lid(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // 58 against the 56 of the eye in the head, so that no rim of it looks out.
    d.circle(middle, 58, shaded(rind, 0.12)).depth(8);
    d.stroke(curve({middle + Point{-50, 6}, middle + Point{0, 34}, middle + Point{50, 6}}), {6}, bark)
        .detail();
}

void tail(Drawing& d, const Moment& m) {
    // The first point is 20 below the sprite's lower edge, which keeps the blunt end out of sight.
    d.stroke(curve({{24, m.height + 20}, {30, 100}, {70, 60}, {112, 70}}), {26, 20, 14, 7},
             mix(rind, cream, 0.25))
        .depth(8);
    d.part();
    d.polygon({{104, 66}, {150, 22}, {140, 70}, {156, 112}}, mix(fin, cream, 0.25), 8).depth(6);
}

// Somebody from the tourist office has put it up, and left in a hurry.
void notice(Drawing& d, const Moment& m) {
    d.part();
    d.box(0, 0, m.width, m.height, cream, 4).depth(12);
    d.box(14, 14, m.width - 14, m.height - 20, rgb(62, 130, 160), 4).detail();
    // The offsets 305 and 222 are set by hand for these words at these sizes; other words need
    // other offsets to stay in the middle.
    paint_text(d, "NO MONSTERS", {m.width / 2 - 305, m.height / 2 - 58}, 62, cream);
    paint_text(d, "HERE SINCE MONDAY", {m.width / 2 - 222, m.height / 2 + 26}, 30, lemon);
}

const Table<Motif> pictures{{"beach_serpenttail", tail, 160, 190},
                            {"beach_serpentback", tail_hump},
                            {"beach_serpentmiddle", middle_hump},
                            {"beach_serpenthead", head},
                            {"beach_serpentlid", lid},
                            {"beach_notice", notice}};

}  // namespace

}  // namespace art
