/*
 * Draws a dropped cone whose five scoops run down a slope, and an aeroplane with a banner. One
 * helper takes the upper edge of a scoop in cells, left end first, and makes of it a filled
 * outline with a dripping lower edge and sprinkles. The outline width is set on the drawing before
 * the first shape, so the scoops take it from there. The functions are private to the file; the
 * tables tie them to the names they go by.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has dropped his ice cream, and it runs down the whole beach. One runs after it.
namespace art::half {

namespace {

constexpr Color strawberry = rgb(236, 142, 156), vanilla = rgb(246, 226, 170), pistachio = rgb(164, 204, 138),
                chocolate = rgb(150, 98, 78), wafer = rgb(222, 160, 88);

// Five cells thick, and it drips.
void scoop(Drawing& d, const std::vector<Point>& crust, Color color) {
    // The crust runs left to right and the fringe is added right to left, so together they go once
    // round the scoop.
    std::vector<Point> edge = in_cells(crust, cell);
    const Point from = crust.front(), to = crust.back();
    // One step for each two cells: a crust from 122 to 143 gives 21 / 2 = 10. It is a divisor
    // below, so a crust must be at least two cells wide.
    const int drips = int(to.x - from.x) / 2;
    std::vector<Point> fringe;
    for (int i = drips; i >= 0; --i) {
        const double x = from.x + (to.x - from.x) * i / drips;
        // Stops at the first point that is not left of x. For the crust ending in {143, 45}, {143,
        // 50}, x = 143 stops at the upper point, so the upright stretch, which has no width to
        // divide by, is not used.
        std::size_t k = 1;
        while (k + 1 < crust.size() && crust[k].x < x) ++k;
        const double part = (x - crust[k - 1].x) / (crust[k].x - crust[k - 1].x);
        const double top = crust[k - 1].y + (crust[k].y - crust[k - 1].y) * part;
        fringe.push_back(at(x, top + (i % 2 ? 4.2 : 5 + 3.4 * scatter(i, int(from.x)))));
    }
    for (const Point& point : curve(fringe)) edge.push_back(point);
    d.part();
    const Shape& whole = footing(d, edge, color, 9).depth(9);
    for (double x = from.x + 1.5; x < to.x; x += 2.6) {  // whatever was sprinkled on it
        // The height follows the straight line between both ends, not the crust. At x = 96.5 on
        // the chocolate that is 40 + 10 * 1.5 / 31 = 40.5.
        const double share = (x - from.x) / (to.x - from.x), y = from.y + (to.y - from.y) * share;
        const double turn = 180 * scatter(int(x), 7);
        const Point middle = at(x, y + 1.6 + 2.2 * scatter(int(x), 3));
        const Color colors[] = {red, lemon, sky, cream};
        d.line_to(middle - towards(turn) * 5, middle + towards(turn) * 5, 2.2, colors[int(x) % 4])
            .detail()
            .on(whole);
    }
}

void sundae(Drawing& d, const Moment&) {
    d.outline = 1.4;
    // The cone lies where he stood
    d.part();
    const Shape& cone =
        footing(d, {at(0, 10), at(8, 6), at(13, 6), at(18, 12), at(14, 16), at(2, 13)}, wafer, 5).depth(10);
    for (double x = -14; x < 26; x += 2) {
        d.line_to(at(x, 4), at(x + 12, 18), 1.2, shaded(wafer, 0.25)).detail().on(cone);
        d.line_to(at(x + 12, 4), at(x, 18), 1.2, shaded(wafer, 0.25)).detail().on(cone);
    }
    // From the bottom of the slope upwards. Each scoop shares four cells with the one before it,
    // as 122 to 126 here, so moving one end opens a gap unless its neighbour moves too.
    scoop(d, {{122, 50}, {133, 50}, {143, 45}, {143, 50}}, strawberry);
    scoop(d, {{95, 40}, {102, 40}, {122, 50}, {126, 50}}, chocolate);
    scoop(d, {{68, 30}, {75, 30}, {95, 40}, {99, 40}}, pistachio);
    scoop(d, {{41, 20}, {48, 20}, {68, 30}, {72, 30}}, vanilla);
    scoop(d, {{13, 6}, {41, 20}, {45, 20}}, strawberry);
}

}  // namespace

}  // namespace art::half

// Whoever dropped it is looking for it, from the air. One runs home along his advertisement.
namespace art {

namespace {

void ad_plane(Drawing& d, const Moment&) {
    d.outline = 2.4;
    d.line_to({40, 112}, {0, 150}, 2, slate);
    d.part();
    d.polygon({{36, 96}, {64, 20}, {104, 20}, {120, 96}}, honey, 10).depth(7);
    d.part();
    const Shape& body =
        d.polygon({{32, 97}, {704, 97}, {742, 130}, {700, 190}, {430, 206}, {60, 130}}, red, 22).depth(16);
    d.line_to({60, 132}, {740, 132}, 7, cream).detail().on(body);
    for (const double x : {420.0, 500.0, 580.0}) {
        d.part();
        d.circle({x, 160}, 17, ice).depth(4);
    }
    d.part();
    d.stroke({{380, 182}, {560, 214}}, {14, 18}, honey).depth(8);
    d.part();
    d.ellipse({754, 132}, 12, 84, smoke).see_through(0.5);
    d.circle({750, 132}, 15, honey).depth(4);
}

void ad_banner(Drawing& d, const Moment& m) {
    constexpr std::string_view words[] = {"LOST:", "1 ICE CREAM", "5 SCOOPS", "LAST SEEN HERE"};
    d.outline = 2.4;
    for (const double x : {0.0, m.width}) d.line_to({x, 34}, {m.width / 2, 50}, 2, slate);
    d.part();
    const Shape& cloth = d.polygon(curve({{32, 1},
                                          {m.width - 32, 1},
                                          {m.width - 40, 60},
                                          {m.width - 32, 108},
                                          {m.width * 0.66, 118},
                                          {m.width * 0.33, 104},
                                          {32, 114},
                                          {24, 60},
                                          {32, 1}}),
                                   cream, 3)
                             .depth(9);
    d.line_to({32, 3}, {m.width - 32, 3}, 5, red).detail().on(cloth);
    // The frame picks the words and must be 0 to 3; odd frames are in sea, even ones in brick.
    paint_centred(d, words[m.frame], {m.width / 2, 36}, 46, m.frame % 2 ? sea : brick);
}

const Table<Motif> flying{{"beach_adplane", ad_plane}, {"beach_adbanner", ad_banner}};

}  // namespace

}  // namespace art

namespace art::half {

namespace {

const Table<Motif> pictures{{"beach_sundae", sundae}};

}  // namespace

}  // namespace art::half
