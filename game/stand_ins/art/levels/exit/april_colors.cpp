/*
 * Paints an unfinished rainbow on a canvas with its brush, and a tall house in two pictures, one
 * for what is behind the stairs and one for the stairs themselves. Both house pictures have the
 * same size and origin and walk through the same list of flights, so that windows and notices stay
 * in step with the stairs when laid over each other. The canvas has an origin of its own.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The end of April: somebody still paints its rainbow, and behind that is the house in which the gate is. Its
// stairs aren't made for running.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr Color colors[] = {red, orange, lemon, leaf, sky, sea, grape};
constexpr Color plaster = rgb(236, 214, 178), step = rgb(196, 120, 84), runner = rgb(178, 44, 58);

void canvas(Drawing& d, const Moment&) {
    constexpr InRoom in{20, 47};
    d.outline = 3;
    const Shape& cloth =
        footing(d, in({{22, 74}, {38, 66}, {39, 65}, {61, 54}, {65, 50}, {74, 50}, {74, 74}}), cream, 2)
            .depth(8);
    for (int i = 0; i < 7; ++i) {
        std::vector<Point> bow;
        // Inner bands have a smaller radius and stop 9 degrees sooner, which leaves the end of the
        // rainbow ragged. The outermost has points from 90 to 258 degrees, the innermost from 90
        // to 202.
        for (int angle = 90; angle <= 262 - i * 9; angle += 8)
            bow.push_back(in(62, 73.6) + towards(angle) * ((11.6 - i * 1.2) * cell));
        // One width for each point of the bow, as the number of points differs from band to band.
        d.stroke(bow, std::vector<double>(bow.size(), 0.62 * cell), colors[i]).detail().on(cloth);
    }
    paint_text(d, "WET PAINT", in(35, 70.4), 2.4 * cell, brick);
    d.part();  // the brush that is run up, still wet
    d.stroke({in(25, 73.3), in(40, 65.6), in(55, 58)}, {6, 11, 14}, rust).depth(6);
    // Begins at (55, 58), where the handle ends, and is wider from the start, 17 against 14.
    d.stroke({in(55, 58), in(60.6, 55.2)}, {17, 20}, steel).depth(5);
    d.part();
    d.blob(in({{60, 54.4}, {65, 50}, {74, 50}, {73.6, 52}, {68, 55}, {62.4, 57.4}}), grape).depth(5);
    // Only the first six colors: the seventh, grape, is that of the bristles underneath.
    for (int i = 0; i < 6; ++i)
        d.line_to(in(62.4 + i * 0.2, 54.6 + i * 0.4), in(73.4 - i, 50.6 + i * 0.55), 4, colors[i]).detail();
}

// The house, in cells of its room: the walls stand at 294 and 326, and each flight rises by four rows.
constexpr InRoom house{291, 8};
// From the bottom up: low is the row at which a flight starts, 13 above the one before, and right
// tells which way it climbs. The code below knows the first flight by low > 70 and the last by low
// < 30, so other numbers here may need other limits there.
constexpr struct {
    double low;
    bool right;
    const char* notice;
} flights[] = {{74, true, "NO RUNNING"},
               {61, false, "NO, REALLY"},
               {48, true, "WE CALLED"},
               {35, false, "IT IS FOR YOU"},
               {22, true, "GATE"}};

// What is seen behind the stairs
void stairwell(Drawing& d, const Moment&) {
    const auto& in = house;
    d.outline = 2;
    const Shape& wall =
        d.polygon(in({{293, 10}, {334, 10}, {334, 19}, {326, 19}, {326, 74}, {293, 74}}), plaster).flat();
    // The lines go on past 326 because the wall is wider there above row 19.
    for (double x = 294; x < 336; x += 2)
        d.line_to(in(x, 10), in(x, 74), 2.4, lit(plaster, 0.35)).detail().on(wall);
    for (const auto& [low, right, notice] : flights) {
        const double top = low - 11;
        for (const double x :
             {right ? 301.0 : 314.0}) {  // a neighbour's window to the stairs, with the light on
            d.part();
            d.box(in(x, 0).x, in(0, top + 5).y, in(x + 4, 0).x, in(0, top + 8.4).y, honey, 3).depth(3);
            d.line_to(in(x + 2, top + 5), in(x + 2, top + 8.4), 2, bark).detail();
        }
        d.part();
        // The plate is as wide as its text plus 16. Half of that width is taken off at 310, midway
        // between the walls, and the text begins 8 in, so its margins are equal.
        const double wide = text_width(notice, 1.5 * cell) + 16;
        const Point corner = in(310, low - 10.6) + Point{-wide / 2, 0};
        d.box(corner.x, corner.y, corner.x + wide, corner.y + 2.3 * cell, low < 30 ? honey : cream, 3)
            .depth(3);
        paint_text(d, notice, corner + Point{8, 0.4 * cell}, 1.5 * cell, brick);
    }
}

void stairs(Drawing& d, const Moment&) {
    const auto& in = house;
    d.outline = 2.4;
    for (const auto& [low, right, notice] : flights) {
        // From its lower end: flat, eight cells of steps, flat
        const bool first = low > 70;
        // Two flights traced: the first goes from 294 flat to 305, climbs to 313 and runs on to
        // 326. The second starts at 320, climbs from 312 to 304 and ends at 294.
        const double from = first ? 294 : right ? 300 : 320, to = right ? 326 : 294, way = right ? 1 : -1;
        const double foot = from + way * (first ? 11 : 8), head = foot + way * 8, high = low - 4;
        d.part();
        // The lowest flight is thinner. The others also get 0.8 more under their slope, where a
        // slanting slab would otherwise look thin.
        const double thick = first ? 1.2 : 2;
        const Shape& flight = footing(d,
                                      in({{from, low},
                                          {foot, low},
                                          {head, high},
                                          {to, high},
                                          {to, high + thick},
                                          {head, high + thick + (first ? 0 : 0.8)},
                                          {foot, low + thick + (first ? 0 : 0.8)},
                                          {from, low + thick}}),
                                      step, 1)
                                  .depth(5);
        // The carpet follows the flight's four upper corners, 0.3 lower, and so lies within its
        // edge.
        d.stroke({in(from, low + 0.3), in(foot, low + 0.3), in(head, high + 0.3), in(to, high + 0.3)},
                 {6, 6, 6, 6}, runner)
            .detail()
            .on(flight);
        // Eight edges, each in the middle of its cell. The slope gains half a row per cell, hence
        // along / 2: the last, at 7.5, begins 3.75 rows above low.
        for (double along = 0.5; along < 8; along += 1)
            d.line_to(in(foot + way * along, low - along / 2), in(foot + way * along, low - along / 2 + 2.6),
                      1.6, shaded(step))
                .detail()
                .on(flight);
    }
    d.part();
    // This wall stops at row 66, eight rows above the lowest floor, which leaves a way in on the
    // left.
    d.box(in(292, 0).x, in(0, 9).y, in(294, 0).x, in(0, 66).y, brick, 2).depth(6);
    footing(d, in({{291, 10}, {291, 8.4}, {334, 8.4}, {334, 10}}), brick, 2).depth(4);
}

const Table<Motif> pictures{{"april_canvas", canvas, 896, 448},
                            {"april_stairwell", stairwell, 704, 1072},
                            {"april_stairs", stairs, 704, 1072}};

}  // namespace

}  // namespace art
