#include "game/stand_ins/art/tiles.h"

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr double size = tile_size;

// A wall is calm and dark inside, so that whoever stands in front of it is seen at once. Its rim is lit, and
// what can be stood on has a cap: moss that hangs over the edge, or a kerb.
struct Ground {
    std::string_view words;
    Color deep, rim, under, cap, cap_light;
    double tufts;
};
constexpr Ground grounds[] = {
    {"dusk", rgb(60, 50, 92), rgb(150, 112, 132), rgb(40, 32, 66), leaf, lemon, 1},
    {"garden meadow", rgb(88, 60, 60), rgb(206, 146, 96), rgb(62, 40, 50), leaf, lemon, 1},
    {"street factory", rgb(46, 62, 84), rgb(120, 146, 160), rgb(32, 42, 64), smoke, cream, 0},
    {"cheese", rgb(90, 63, 28), rgb(204, 140, 52), rgb(66, 40, 26), honey, lemon, 0.6},
    {"snow", rgb(84, 34, 58), rgb(168, 82, 92), rgb(54, 24, 48), smoke, cream, 1},
};
constexpr double fade = 17;  // pixels from the rim to the calm inside; less than a tile, or seams would show

enum Side { top = 1, right = 2, bottom = 4, left = 8 };
enum Notch { top_right = 1, bottom_right = 2, bottom_left = 4, top_left = 8 };

struct Wall {
    int edges = 0, notches = 0;
};

// Frames are numbered by their open sides, and then by those corners that can still be notched.
Wall wall_of(int frame) {
    for (int edges = 0, next = 0; edges < 16; ++edges) {
        int possible = 15;
        if (edges & top) possible &= ~(top_right | top_left);
        if (edges & right) possible &= ~(top_right | bottom_right);
        if (edges & bottom) possible &= ~(bottom_right | bottom_left);
        if (edges & left) possible &= ~(bottom_left | top_left);
        for (int notches = 0; notches < 16; ++notches) {
            if ((notches & ~possible) == 0 && next++ == frame) return {edges, notches};
        }
    }
    return {};
}

// Every tile has the same stones, so they fit together whatever lies beside them.
double stones(double x, double y) {
    struct Stone {
        double x, y, wide, high;
    };
    constexpr Stone all[] = {{7, 7, 6, 3}, {23, 12, 7, 4}, {10, 23, 7, 4}, {27, 28, 4, 2.4}};
    double mark = 0;
    for (const Stone& stone : all) {
        double dx = std::abs(x - stone.x), dy = std::abs(y - stone.y);
        dx = std::min(dx, size - dx) / stone.wide, dy = std::min(dy, size - dy) / stone.high;
        double reach = std::pow(dx, 3) + std::pow(dy, 3);
        if (reach < 1) mark = y < stone.y - stone.high * 0.45 ? 0.14 : 0.07;
    }
    return mark;
}

// The colour at a depth below the surface, where the surface faces up, sideways or down.
Color wall_color(const Ground& ground, double x, double y, double depth, double up) {
    Color inside = mix(ground.deep, ground.rim, stones(x, y));
    if (depth > fade) return inside;
    Color edge = up > 0.3 ? ground.rim : up < -0.3 ? ground.under : mix(ground.rim, ground.deep, 0.35);
    double light = std::clamp(1 - depth / fade, 0.0, 1.0);
    Color color = mix(inside, edge, std::floor(light * 4 + 0.5) / 4 * 0.8);
    if (up > 0.3) {
        // Tufts hang over the edge, in a rhythm that repeats with the tile.
        double tuft =
            7 + ground.tufts * (2.4 * std::sin(x / size * 4 * pi) + 1.6 * std::sin(x / size * 10 * pi + 1));
        if (depth < tuft + 1.3) color = ink;
        if (depth < tuft) color = depth < 4.2 ? mix(ground.cap, ground.cap_light, 0.55) : ground.cap;
        if (depth > tuft - 2 && depth < tuft) color = shaded(ground.cap, 0.25);
    }
    return depth < 2 ? ink : color;
}

Picture paint_wall(const Ground& ground, const Wall& wall) {
    Picture picture(tile_size, tile_size);
    for (int py = 0; py < tile_size; ++py) {
        for (int px = 0; px < tile_size; ++px) {
            double x = px + 0.5, y = py + 0.5;
            double depth = 1e9, up = 0;
            auto nearer = [&](double distance, double facing) {
                if (distance < depth) depth = distance, up = facing;
            };
            if (wall.edges & bottom) nearer(size - y, -1);
            if (wall.edges & left) nearer(x, 0);
            if (wall.edges & right) nearer(size - x, 0);
            auto notch = [&](int which, double dx, double dy, bool above) {
                if (!(wall.notches & which)) return;
                // The cap of the wall beside the notch ends here.
                nearer(std::hypot(dx, dy), !above ? -0.2 : 0);
            };
            notch(top_left, x, y, true), notch(top_right, size - x, y, true);
            notch(bottom_left, x, size - y, false), notch(bottom_right, size - x, size - y, false);
            if ((wall.edges & top) && (y < 10 || y < depth))
                depth = std::min(y, depth < 2 ? depth : y), up = 1;

            // Outer corners are a little round.
            constexpr double round = 5;
            double cx = (wall.edges & left) && x < round           ? round - x
                        : (wall.edges & right) && x > size - round ? x - size + round
                                                                   : 0;
            double cy = (wall.edges & top) && y < round             ? round - y
                        : (wall.edges & bottom) && y > size - round ? y - size + round
                                                                    : 0;
            double alpha = 1;
            if (cx > 0 && cy > 0) {
                double in = round - std::hypot(cx, cy);
                alpha = std::clamp(in + 0.5, 0.0, 1.0);
                if (in < 2) depth = 0;
            }
            picture.at(px, py) = wall_color(ground, x, y, depth, up) | std::uint32_t(alpha * 255 + 0.5) << 24;
        }
    }
    return picture;
}

// Heights of the line at the left and the right, from the top.
Picture paint_slope(const Ground& ground, double from, double to) {
    Picture picture(tile_size, tile_size);
    double flat = size / std::hypot(size, to - from);
    for (int py = 0; py < tile_size; ++py) {
        for (int px = 0; px < tile_size; ++px) {
            double x = px + 0.5, y = py + 0.5;
            double below = (y - from - (to - from) * x / size);
            if (below < -0.5) continue;
            double depth = std::max(0.0, below * flat);
            // The tile underneath knows nothing of the slope: be as dark as it is by then.
            depth = depth > 10 ? std::max(depth, fade * (y / size)) : depth;
            picture.at(px, py) = wall_color(ground, x, y, depth, 1) |
                                 std::uint32_t(std::clamp(below + 0.5, 0.0, 1.0) * 255 + 0.5) << 24;
        }
    }
    return picture;
}

Picture paint_platform(bool ends_left, bool ends_right) {
    Drawing d(tile_size, tile_size);
    d.outline = 1.6;
    double from = ends_left ? 3 : -8, to = ends_right ? size - 3 : size + 8;
    if (ends_left) d.polygon({{5, 9}, {11, 9}, {5, 18}}, bark, 1);
    if (ends_right) d.polygon({{size - 5, 9}, {size - 11, 9}, {size - 5, 18}}, bark, 1);
    d.part();
    const Shape& plank = d.box(from, 2, to, 10, rust, 2).flat();
    d.box(from, 2, to, 5, honey).flat().on(plank);
    for (double x : {10.0, 26.0}) d.line_to({x, 6}, {x + 5, 6.6}, 0.6, bark).flat().on(plank);
    d.line_to({size / 2, 1}, {size / 2, 11}, 0.6, bark).flat().on(plank);
    return d.paint();
}

Picture paint_ladder() {
    Drawing d(tile_size, tile_size);
    d.outline = 1.6;
    for (double y : {4.0, 12.0, 20.0, 28.0}) d.line_to({7, y}, {25, y}, 1.7, honey).depth(1.2);
    d.part();
    for (double x : {6.0, 26.0}) d.box(x - 2.2, -6, x + 2.2, size + 6, rust).depth(2);
    return d.paint();
}

// Heights of the rail at the left and the right, from the top
Picture paint_rail(double from, double to) {
    Drawing d(tile_size, tile_size);
    d.outline = 1.6;
    const double rise = (to - from) / size, middle = (from + to) / 2;
    const auto along = [&](double x, double below) { return Point{x, from + rise * x + below}; };
    d.line_to({16, middle + 6}, {16, middle + 13}, 2, slate);
    d.part();
    const Shape& rail =
        d.polygon({along(-8, 2), along(size + 8, 2), along(size + 8, 7), along(-8, 7)}, steel).flat();
    d.polygon({along(-8, 2), along(size + 8, 2), along(size + 8, 4), along(-8, 4)}, cream).flat().on(rail);
    return d.paint();
}

}  // namespace

Picture paint_tile(std::string_view set, int frame) {
    const Ground* ground = &grounds[0];
    for (const Ground& one : grounds)
        if (!longest_match(set, one.words).empty()) ground = &one;
    constexpr int slopes = 47, platforms = 53, ladder = 57, rail = 58, rail_slopes = 59;
    constexpr double lines[][2] = {{size, 0},     {0, size},     {size, size / 2},
                                   {size / 2, 0}, {0, size / 2}, {size / 2, size}};
    if (frame < slopes) return paint_wall(*ground, wall_of(frame));
    if (frame < platforms) return paint_slope(*ground, lines[frame - slopes][0], lines[frame - slopes][1]);
    if (frame < ladder) return paint_platform((frame - platforms) & 1, (frame - platforms) & 2);
    if (frame == rail) return paint_rail(0, 0);
    if (frame >= rail_slopes && frame < rail_slopes + int(std::size(lines)))
        return paint_rail(lines[frame - rail_slopes][0], lines[frame - rail_slopes][1]);
    return paint_ladder();
}

Picture paint_wall_end(int width, int height) {
    constexpr int edge_at_right = 20;
    const Picture side = paint_wall(grounds[0], wall_of(edge_at_right));
    Picture picture(width, height);
    for (int y = 0; y < std::min(height, int(fade)); ++y)
        for (int x = 0; x < width; ++x) picture.at(x, y) = side.at(tile_size - 1 - y, x % tile_size);
    return picture;
}

}  // namespace art
