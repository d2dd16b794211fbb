/*
 * Draws a tower, a hotel and a viaduct for the background, all lit by the same windows function.
 * The viaduct keeps its line in a list of points, and asks road for nearly the same line as a
 * height, to find how high its arches may rise. Changing the one means changing the other.
 */
#include <algorithm>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The town beside the guest house: a tower, a railway over its roofs, and a hotel that is better in
// everything.
namespace art {

namespace {

constexpr Color teal = rgb(58, 118, 132), wine = rgb(150, 62, 92), stone = rgb(104, 92, 148),
                lamp = rgb(255, 212, 96), night = rgb(44, 46, 86), cream_white = rgb(246, 232, 206),
                gold = rgb(232, 184, 80);

// Somebody is always awake.
void windows(Drawing& d, Point first, int across, int down, Point apart, Point size) {
    for (int i = 0; i < across * down; ++i) {
        const Point corner = first + Point{i % across * apart.x, i / across * apart.y};
        d.box(corner.x, corner.y, corner.x + size.x, corner.y + size.y, i * 7 % 5 < 2 ? lamp : night, 3)
            .detail();
    }
}

void tower(Drawing& d, const Moment& m) {
    d.box(6, 8, m.width - 6, m.height, teal, 3).depth(12);
    windows(d, {24, 56}, 3, 8, {42, 43}, {28, 26});
    d.part();
    d.box(0, 0, m.width, 26, cream_white, 4).depth(8);
}

void grand(Drawing& d, const Moment& m) {
    d.box(4, 8, m.width - 4, m.height, wine, 3).depth(14);
    windows(d, {30, 172}, 6, 4, {56, 74}, {38, 50});
    d.part();
    d.box(0, 0, m.width, 26, gold, 4).depth(8);
    d.part();
    d.box(30, 44, m.width - 30, 148, night, 8).depth(6);
    paint_text(d, "GRAND HOTEL", {58, 62}, 26, cream_white);
    for (int star = 0; star < 5; ++star) {
        std::vector<Point> points;
        // Begins at the top and goes round in steps of 36 degrees, by turns 17 and 7 units out.
        // The five stars are centred on 192, half the hotel's width.
        for (int i = 0; i < 10; ++i) {
            const double turn = i * pi / 5, far = i % 2 ? 7 : 17;
            points.push_back({92 + star * 50 + far * std::sin(turn), 122 - far * std::cos(turn)});
        }
        d.polygon(points, lamp).detail();
    }
}

// How far down the road is, in cells, at so many cells from the left
double road(double x) {
    if (x < 27) return 14 - x / 2 + 0.5;
    if (x > 60 && x < 71) return std::min({x - 61, 71 - x, 5.0});
    return 0;
}

void viaduct(Drawing& d, const Moment&) {
    constexpr double end = 80, foot = 14, deck = 1.2;
    const std::vector<Point> way{at(0, 14), at(28, 0), at(61, 0), at(66, 5),
                                 at(67, 5), at(71, 0), at(end, 0)};
    // The last point goes down to the foot; closing the outline from there runs along the ground
    // to 0,14.
    std::vector<Point> outline = way;
    outline.push_back(at(end, foot));
    d.polygon(outline, stone).depth(10);
    for (double x = 12; x + 6 < end; x += 8) {
        // The lowest road over the left, middle and right of the arch decides, so that it never
        // cuts into the deck. At 60 these are 0, 2 and 5, which puts the top at 7.6. At 12 it
        // would be 11.1, too low for an arch, and it is skipped.
        const double top = std::max({road(x), road(x + 3), road(x + 6)}) + deck + 1.4;
        if (top > foot - 3) continue;
        d.part();
        d.blob({at(x, foot), at(x, top + 2), at(x + 3, top), at(x + 6, top + 2), at(x + 6, foot)}, night)
            .flat();
        // Houses seen through the arch vary in height by the remainder of x. At 28 the roof is at
        // 6.6 and four rows of windows fit; at 20 it would be 12.1, so there is no house.
        const double roof = top + 3 + int(x) % 3;
        if (roof < foot - 2) {
            d.part();
            d.box((x + 1) * cell, roof * cell, (x + 5) * cell, foot * cell, int(x) % 16 < 8 ? teal : wine, 2)
                .flat();
            windows(d, at(x + 1.4, roof + 0.6), 3, std::max(1, int((foot - roof - 0.6) / 1.5)),
                    {1.2 * cell, 1.5 * cell}, {22, 28});
        }
    }
    std::vector<Point> below;
    for (const Point& bend : way) below.push_back(bend + Point{0, deck * cell});
    std::vector<Point> band = way;
    // The lower edge is added backwards, so that the outline runs round the deck without crossing
    // itself.
    band.insert(band.end(), below.rbegin(), below.rend());
    d.part();
    d.polygon(band, cream_white).depth(8);
}

const Table<Motif> pictures{
    {"rivaltown_tower", tower, 160, 416},
    {"rivaltown_grand", grand, 384, 480},
    {"rivaltown_viaduct", viaduct, 2560, 448},
};

}  // namespace

}  // namespace art
