/*
 * Draws a mill cut open, with turning gears, a flour heap and torn sails, and separately a spare
 * sail and a pile of sacks. mill works from the inside outwards: dark interior, gears and flour,
 * then the sails, the walls with their openings, and the cap over the wall tops. sail_part takes
 * its points in room units, since it has to interpolate between them, and converts them with in as
 * it draws. The spare sail and the sacks are in plain pixels.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// As high as its room: one runs up inside, from wall to wall, and down one of its sails.
namespace art {

namespace {

constexpr Color plaster = rgb(246, 224, 192), brick_red = rgb(196, 92, 78), roof = rgb(132, 62, 92),
                beam = rgb(140, 92, 74), inside = rgb(86, 60, 84), cloth = rgb(252, 240, 216),
                stone = rgb(170, 158, 176), flour = rgb(255, 250, 236);

constexpr half::InRoom in{28, 2};

void gear(Drawing& d, Point middle, double size, double turned) {
    // Ten teeth at 36 degrees. They start at 0.8 of the size, and the disc drawn next covers their
    // inner ends.
    for (int tooth = 0; tooth < 10; ++tooth) {
        const Point way = towards(turned + tooth * 36);
        d.line_to(middle + way * (size * 0.8), middle + way * (size * 1.18), size * 0.13, shaded(beam, 0.25))
            .detail();
    }
    d.circle(middle, size, shaded(beam, 0.25)).detail();
    d.circle(middle, size * 0.7, inside).detail();
    // Three lines through the middle make six spokes. They end at 0.8, between the edge of the
    // hole at 0.7 and that of the disc.
    for (const double angle : {0.0, 60.0, 120.0})
        d.line_to(middle - towards(turned + angle) * size * 0.8,
                  middle + towards(turned + angle) * size * 0.8, size * 0.09, shaded(beam, 0.25))
            .detail();
}

void wall(Drawing& d, double from_x, double from_y, double to_x, double to_y) {
    d.part();
    const Shape& face = in.box(d, from_x, from_y, to_x, to_y, plaster, 1).depth(8);
    // Pairs of bare bricks, one every 2.7 units. Low ones may pass the end: the wall from 66 to 70
    // gets pairs at 67 and 69.7, and the second brick of the latter starts at 70.32, so they are
    // tied to the face.
    for (int i = 0; from_y + i * 2.7 < to_y; ++i) {
        const double x = from_x + (to_x - from_x) * 0.7 * scatter(i, 3), y = from_y + 1 + i * 2.7;
        for (const double row : {0.0, 0.62})
            in.box(d, x + row * 0.6, y + row, x + row * 0.6 + 1, y + row + 0.5, brick_red, 1)
                .detail()
                .on(face);
    }
}

// Two beams with laths between them, and what the wind has left of its cloth
void sail_part(Drawing& d, const std::vector<Point>& top, const Moment& m) {
    for (std::size_t i = 0; i + 1 < top.size(); ++i) {
        const Point from = top[i], to = top[i + 1];
        // A segment shorter than 4 units gets no cloth, and the loop that divides by strips is
        // then skipped: 84 to 86 gives 0, 86 to 110 gives 6. Points must run from left to right.
        const int strips = int((to.x - from.x) / 4);
        for (int k = 0; k < strips; ++k) {
            // Stopping at 0.92 leaves a slit between neighbouring strips.
            const Point a = blend(from, to, double(k) / strips), b = blend(from, to, (k + 0.92) / strips);
            const double low = 5 + 3 * scatter(k, int(from.x)) + 0.3 * m.wave(1, k * 0.17);
            d.part();
            d.polygon({in(a.x, a.y + 1), in(b.x, b.y + 1), in(b.x - 0.3, b.y + low),
                       in(a.x + 1.6, a.y + low - 1.4), in(a.x + 0.2, a.y + low)},
                      k % 2 ? cloth : shaded(cloth, 0.07), 2)
                .depth(4);
        }
    }
    d.part();
    std::vector<Point> outline;
    for (const Point& point : top) outline.push_back(in(point.x, point.y));
    // Goes back from right to left, 1.9 lower, to close the outline. The index is unsigned, so it
    // is tested before it is lowered and the loop stops after 0.
    for (std::size_t i = top.size(); i-- > 0;) outline.push_back(in(top[i].x, top[i].y + 1.9));
    const Shape& lattice = d.polygon(outline, beam, 1).depth(5);
    for (std::size_t i = 0; i + 1 < top.size(); ++i)
        for (double x = top[i].x; x < top[i + 1].x; x += 1.5) {
            // Height of the beam at x, on the line between its two points: from (86, 24) to (110,
            // 36), x 89 gives 25.5. Equal x values would divide by zero, but then the loop does
            // not run.
            const double y =
                top[i].y + (top[i + 1].y - top[i].y) * (x - top[i].x) / (top[i + 1].x - top[i].x);
            d.line_to(in(x, y + 0.4), in(x, y + 1.6), 2.5, shaded(beam, 0.3)).detail().on(lattice);
        }
}

void mill(Drawing& d, const Moment& m) {
    in.box(d, 36, 10, 46, 70, inside, 0).flat();
    in.box(d, 40.4, 10, 41.6, 66, shaded(beam, 0.4), 0).detail();
    for (const auto& [x, y, size] :
         {std::array{41.0, 14.6, 26.0}, {39.4, 31.0, 30.0}, {42.8, 34.2, 22.0}, {41.0, 55.0, 34.0}})
        gear(d, in(x, y), size, (size < 25 ? -36 : 36) * m.beat);
    d.part();
    const Shape& heap = footing(d, {in(37, 70), in(45, 66), in(45, 70)}, flour, 1).depth(5);
    for (int i = 0; i < 12; ++i)
        d.circle(in(39 + 6 * scatter(i, 2), 67.4 + 2.4 * scatter(i, 5)), 3, shaded(flour, 0.12))
            .detail()
            .on(heap);

    sail_part(d, {{84, 24}, {86, 24}, {110, 36}, {112, 36}}, m);
    sail_part(d, {{48, 18}, {60, 24}, {72, 24}}, m);

    // The openings are what these walls leave out: below 64 on the left, and on the right from the
    // cap at 11 down to 18, where the near sail begins, and between 65 and 66.
    wall(d, 34, 10, 37, 64);
    wall(d, 45, 18, 48, 65);
    wall(d, 45, 66, 48, 70);
    d.part();
    in.box(d, 33.4, 62.6, 37.2, 64, beam, 2).depth(4);
    in.box(d, 44.6, 17.9, 48.4, 19, beam, 2).depth(4);
    d.part();
    in.box(d, 48, 46, 55, 48, beam, 2).depth(6);

    // Its cap, with two dormers that look round
    d.part();
    const Shape& cap =
        footing(d, {in(34, 8), in(38, 4), in(44, 4), in(48, 8), in(48, 11), in(34, 11)}, roof, 2).depth(10);
    for (double y = 5; y < 11; y += 1.3)
        for (double x = 34.4 + (int(y * 2) % 2) * 0.7; x < 48; x += 1.5)
            d.stroke(curve({in(x, y), in(x + 0.7, y + 0.5), in(x + 1.4, y)}), {1.5}, shaded(roof, 0.3))
                .detail()
                .on(cap);
    d.part();
    for (const double x : {39.0, 43.0}) {
        d.circle(in(x, 7), 16, cream).depth(3);
        d.circle(in(x + 0.35 * m.wave(), 7.1), 7, ink).detail();
    }
    d.part();
    d.circle(in(46.4, 14.6), 12, beam).depth(3);  // the hub
}

// The others turn behind the mill. Its hub is its left end.
void millsail(Drawing& d, const Moment&) {
    d.line_to({4, 40}, {440, 40}, 6, beam);
    d.part();
    for (double x = 70; x < 430; x += 45)
        if (int(x) % 4) d.box(x, 40, x + 42, 84, cloth, 3).depth(4);
    d.part();
    for (double x = 70; x < 440; x += 22) d.line_to({x, 40}, {x, 86}, 2.5, beam);
    for (const double y : {62.0, 86.0}) d.line_to({66, y}, {438, y}, 2.5, beam);
}

void sacks(Drawing& d, const Moment&) {
    // From the bottom up, so that a sack overlaps the one below it: the lowest begins at 59 and
    // the next reaches down to 64.
    for (const auto& [x, y] : {std::pair{32.0, 74.0}, {32, 44}, {32, 16}}) {
        d.part();
        d.blob({{x - 28, y - 14},
                {x, y - 15},
                {x + 28, y - 14},
                {x + 31, y + 12},
                {x, y + 20},
                {x - 31, y + 12}},
               cloth)
            .depth(8);
        d.line_to({x - 9, y + 2}, {x + 9, y + 2}, 2.5, brick_red).detail();
    }
}

const Table<Motif> pictures{{"rupture_sacks", sacks, 64, 96},
                            {"rupture_mill", mill, 1360, 1104},
                            {"rupture_millsail", millsail, 448, 96}};

}  // namespace

}  // namespace art
