/*
 * Draws a figure on a spring that crosses the picture three times, and as separate pictures the
 * front of his box, a parcel and a lid. The big picture puts in the bends and the face before the
 * turns, so that the spring covers the ends of the bends and the tips of the collar. The helpers
 * for the spring take plain cells and convert them themselves. Only the parcel looks at the
 * moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Jack has come out of his box, at his age, and his spring fills the whole shaft.
namespace art::half {

namespace {

constexpr Color wire = rgb(140, 186, 214), cheeks = rgb(252, 206, 170), suit = rgb(122, 70, 164);

// One turn of the spring: flat pieces with a gentle slope between them, down to the right or to the left
void turn(Drawing& d, Point from, double first, double flat, int slopes, double last, int down) {
    // The upper edge comes first, with two points for each slope, which goes two cells across and
    // one up or down. The first turn of the spring ends at x 11 + 9 + 6 * 2 + 5 * 10 + 25 = 107
    // and y 21 - 6 = 15. Without a slope the last length would not be used.
    std::vector<Point> edge{from};
    double x = from.x + first, y = from.y;
    for (int i = 0; i < slopes; ++i) {
        edge.push_back({x, y});
        edge.push_back({x += 2, y += down});
        x += i + 1 < slopes ? flat : last;
    }
    edge.push_back({x, y});
    std::vector<Point> band, shine;
    for (const Point p : edge) band.push_back(at(p.x, p.y)), shine.push_back(at(p.x + 0.1, p.y + 0.8));
    // Back along the same points, three cells lower, to close the band. The counter is lowered in
    // the condition, so the first point is still taken and the loop ends at zero although the type
    // is unsigned.
    for (std::size_t i = edge.size(); i--;) band.push_back(at(edge[i].x, edge[i].y + 3));
    d.part();
    d.polygon(band, wire, 4).depth(14);
    d.stroke(shine, {3}, cream).detail();
}

void bend(Drawing& d, Point a, Point b, Point c, Point e) {
    d.part();
    d.stroke(curve({at(a.x, a.y), at(b.x, b.y), at(c.x, c.y), at(e.x, e.y)}), {13}, shaded(wire, 0.45))
        .depth(8);
}

void horn_of_cap(Drawing& d, double side, Color cloth) {
    d.part();
    d.stroke(curve({at(28, 6.4), at(28 + side * 6, 2.6), at(28 + side * 12, 3.4), at(28 + side * 13.6, 7)}),
             {50, 40, 24, 9}, cloth)
        .depth(12);
    d.part();
    d.circle(at(28 + side * 13.8, 8.2), 15, honey).depth(5);
    d.line_to(at(28 + side * 13.8, 8.2), at(28 + side * 13.8, 9), 2, ink).detail();
}

void face(Drawing& d) {
    horn_of_cap(d, -1, teal);
    horn_of_cap(d, 1, red);
    d.part();
    d.circle(at(28, 11.6), 100, cheeks).depth(18);
    d.part();
    d.polygon({at(21.8, 9), at(24, 4.6), at(32, 4.6), at(34.2, 9), at(28, 7.6)}, suit, 9).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.circle(at(28 + side * 4.2, 13.4), 16, rose).detail();
        d.part();
        d.ellipse(at(28 + side * 2.2, 10.4), 17, 22, cream);
        // This offset is not mirrored: both pupils sit 0.6 cells to the right in their whites, so
        // he looks that way.
        d.circle(at(28.6 + side * 2.2, 11), 8, ink).detail();
    }
    d.part();
    d.circle(at(28, 12.6), 17, red).depth(6);
    d.part();
    d.stroke(curve({at(24.4, 14.2), at(26, 16), at(30, 16), at(31.6, 14.2)}), {5, 11, 11, 5}, brick);
    for (const double x : {26.4, 27.6, 28.8})
        d.box((x)*cell, 14.9 * cell, (x + 0.9) * cell, 15.7 * cell, cream, 2).detail();
    for (int i = 0; i < 7; ++i) {  // his collar
        d.part();
        d.polygon({at(20 + i * 2.2, 17.2), at(22.8 + i * 2.2, 17.2), at(21.6 + i * 2.2, 20.4)},
                  i % 2 ? honey : teal, 5)
            .depth(5);
    }
}

void jack(Drawing& d, const Moment&) {
    // The bends meet the turns by their numbers alone. This one joins the left ends of the first
    // two turns, which start at y 21 and 30, and the next joins the right ends of the second and
    // third. A turn that is moved needs its bend moved as well.
    bend(d, {13, 22.4}, {4.6, 22}, {2.6, 26}, {4, 31});
    bend(d, {92, 37}, {102, 37}, {106, 41}, {104, 46});
    face(d);
    turn(d, {11, 21}, 9, 10, 6, 25, -1);
    turn(d, {1, 30}, 9, 10, 6, 21, 1);
    turn(d, {22, 54}, 4, 6, 9, 15, -1);
    d.part();
    d.box(1 * cell, 48 * cell, 22 * cell, 62 * cell, shaded(suit, 0.55), 2).flat();
    d.part();
    footing(d, {at(1, 48), at(22, 48), at(21, 50), at(2, 50)}, suit, 2).depth(5);
}

// Its near side hides whoever has jumped in.
void box(Drawing& d, const Moment&) {
    d.part();
    d.box(2, 4, 21 * cell - 2, 11 * cell, suit, 3).depth(12);
    d.box(2, 4, 21 * cell - 2, 1.4 * cell, honey, 3).flat();
    for (int i = 0; i < 3; ++i) {
        std::vector<Point> star;
        for (int k = 0; k < 10; ++k)
            star.push_back(at(3.7 + i * 6.8, 6.4) + towards(180 + k * 36) * (k % 2 ? 17 : 40));
        d.polygon(star, i == 1 ? lemon : rose, 3).flat();
    }
}

void parcel(Drawing& d, const Moment& m) {
    constexpr Color papers[] = {teal, rose, honey, sea, leaf};
    d.part();
    // The paper repeats after five frames and the ribbon after two, so a pair comes back after
    // ten: frame 0 is teal with red, frame 5 teal with lemon. The index needs a frame that is not
    // negative.
    d.box(1, 1, 95, 95, papers[m.frame % 5], 4).depth(12);
    for (int i = 0; i < 6; ++i)
        d.circle({12 + 72 * scatter(i, m.frame), 12 + 72 * scatter(i, m.frame + 7)}, 4,
                 lit(papers[m.frame % 5], 0.4))
            .detail();
    const Color ribbon = m.frame % 2 ? lemon : red;
    d.box(40, 1, 56, 95, ribbon).flat();
    d.box(1, 40, 95, 56, ribbon).flat();
    d.part();
    for (const double side : {-1.0, 1.0}) d.ellipse({48 + side * 13, 44}, 14, 8, lit(ribbon, 0.2), side * 24);
    d.circle({48, 48}, 6, ribbon);
}

void lid(Drawing& d, const Moment&) {
    d.part();
    footing(d, {{0, 192}, {192, 0}, {192, 192}}, shaded(suit, 0.35), 2).depth(6);
    d.part();
    footing(d, {{0, 190}, {190, 0}, {192, 26}, {26, 192}}, suit, 3).depth(7);
    // The studs keep x + y at 208, within the strip, whose edges have 190 and 218.
    for (int i = 1; i < 5; ++i) d.circle({i * 38.0 + 8, 200.0 - i * 38}, 6, honey).flat();
}

const Table<Motif> pictures{
    {"spr_crumbling_jack", jack, 1728, 1008},
    {"spr_crumbling_toybox", box, 336, 176},
    {"spr_crumbling_parcel", parcel, 96, 96},
    {"spr_crumbling_lid", lid, 192, 192},
};

}  // namespace

}  // namespace art::half
