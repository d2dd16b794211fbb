/*
 * Paints a bow tie and a shoe from shapes laid out in room coordinates, and pairs each painter
 * with a name and a picture size in one table. Broad shapes come first and details are then tied
 * to them with on(). The tie ignores the moment; the shoe's laces move with it.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The chrome ball has dressed up: home leads over its bow tie and its shoes. Painted at half their size.
namespace art {

namespace {

constexpr Color silk = rgb(255, 63, 164), dots = rgb(255, 230, 110), leather = rgb(206, 58, 66),
                laces = rgb(255, 230, 110), white = rgb(255, 255, 255);

void bow_tie(Drawing& d, const Moment&) {
    constexpr half::InRoom room{50, 116};
    d.outline = 3;
    for (const bool right : {false, true}) {
        // Mirrors a cell as 142 - x for the right wing: 50 becomes 92 and 71 stays put, so both
        // wings meet at the middle of the knot.
        const auto wing = [&](std::vector<Point> cells) {
            if (right)
                for (Point& each : cells) each.x = 142 - each.x;
            return room(std::move(cells));
        };
        d.part();
        const Shape& cloth =
            footing(d,
                    wing({{50, 125.2}, {50, 125}, {55, 120}, {59, 120}, {65, 123}, {71, 123}, {71, 125.2}}),
                    silk, 4)
                .depth(14);
        for (int i = 0; i < 9; ++i)
            d.circle(wing({{54 + i * 1.9, 121.8 + (i % 2) * 1.8}}).front(), 8, dots).detail().on(cloth);
    }
    d.part();
    const Shape& knot = room.box(d, 69, 120, 73, 125.2, silk, 10).depth(10);
    for (const double x : {70.0, 71.2, 72.2})
        d.line_to(room(x, 121), room(x, 124), 2, shaded(silk, 0.3)).detail().on(knot);
}

void shoe(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{87, 132};
    d.outline = 3;
    const Shape& upper =
        footing(d, room({{87, 140.2}, {87, 134}, {92, 134}, {95, 137}, {107, 137}, {113, 140}, {113, 140.2}}),
                leather, 4)
            .depth(14);
    d.ellipse(room(108, 138.6), 30, 7, lit(leather, 0.35), 24).detail().on(upper);
    d.line_to(room(87, 139.7), room(113, 139.7), 6, white).detail().on(upper);
    d.line_to(room(87, 134) + Point{1.5, 0}, room(87, 140.2) + Point{1.5, 0}, 3, ink).flat();  // its heel
    d.part();
    // Added after room() has converted the point, and only to the second of each loop's four
    // points, so both ends stay at x 97 inside the knot.
    const double swing = m.wave() * 3;
    for (const double side : {-1.0, 1.0}) {  // a double knot
        d.stroke(curve({room(97, 136.4), room(97 + side * 3, 134.4) + Point{0, swing},
                        room(97 + side * 3.4, 136.6), room(97, 136.6)}),
                 {4}, laces);
    }
    room.box(d, 96, 134, 98, 137.2, laces, 6).depth(5);
}

// The tie spans 42 room units, 50 to 92, and the shoe 26, 87 to 113; both widths are 16 times
// that.
const Table<Motif> pictures{{"spr_ufo_bowtie", bow_tie, 672, 152}, {"spr_ufo_shoe", shoe, 416, 136}};

}  // namespace

}  // namespace art
