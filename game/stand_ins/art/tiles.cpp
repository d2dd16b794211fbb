/*
 * Paints the tiles of walls, slopes, platforms, ladders and rails, 32 by 32 pixels in size.
 * paint_tile picks the painter by the frame number and makes a Ground from the name of the set:
 * its colours, the pattern inside the rock and the shape of the cap. For walls and slopes, a pixel
 * gets its depth below the nearest open edge and the way that edge faces, and wall_color turns
 * these into a colour. Platforms, ladders and rails are drawn from shapes instead, in colours that
 * don't depend on the set. Patterns and caps repeat with the width of a tile, which keeps seams
 * from showing.
 */
#include "game/stand_ins/art/tiles.h"

#include "game/common/looks.h"
#include "game/stand_ins/art/buried.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The tile's size as a double, so that divisions such as x / size below keep their fraction.
constexpr double size = tile_size;

// A wall is calm and dark inside, so that whoever stands in front of it is seen at once. Its rim is lit, and
// what can be stood on has a cap: moss that hangs over the edge, or a kerb.
constexpr double fade = 17;  // pixels from the rim to the calm inside; less than a tile, or seams would show

// Bits that add up: 5 means open at the top and at the bottom.
enum Side { top = 1, right = 2, bottom = 4, left = 8 };
// Bits too, for corners where both sides beside them are closed but the rock is cut away at the
// corner itself.
enum Notch { top_right = 1, bottom_right = 2, bottom_left = 4, top_left = 8 };

// Sums of Side and of Notch. A notch never touches an open side in what wall_of returns.
struct Wall {
    int edges = 0, notches = 0;
};

// Frames are numbered by their open sides, and then by those corners that can still be notched.
Wall wall_of(int frame) {
    // Counts the possible pairs in order until it gets to the frame. With no open side there are
    // 16 sets of notches, frames 0 to 15. Open at the top, only the lower two corners are left,
    // which makes frames 16 to 19; open at the right, 20 to 23. All sixteen sets of sides together
    // give 47 frames, 0 to 46, and paint_tile counts on that number.
    for (int edges = 0, next = 0; edges < 16; ++edges) {
        int possible = 15;
        if (edges & top) possible &= ~(top_right | top_left);
        if (edges & right) possible &= ~(top_right | bottom_right);
        if (edges & bottom) possible &= ~(bottom_right | bottom_left);
        if (edges & left) possible &= ~(bottom_left | top_left);
        for (int notches = 0; notches < 16; ++notches) {
            // next goes up only for possible pairs, because && skips the right side for the
            // others. Swapping the two conditions would shift the numbers of frames.
            if ((notches & ~possible) == 0 && next++ == frame) return {edges, notches};
        }
    }
    // A frame outside 0 to 46 becomes rock without an open side.
    return {};
}

// What walls are built of: how much of the rim's colour shows inside. Every tile has the same pattern, so
// they fit together whatever lies beside them.

double apart(double a, double b) {
    // The distance goes around the tile's edge, so 1 and 31 are 2 apart, not 30. A shape near one
    // edge thus goes on at the opposite one. Both numbers have to lie within the tile.
    const double distance = std::abs(a - b);
    return std::min(distance, size - distance);
}

// The power of 3 makes the stones boxier than ellipses would be. Their upper part is lighter, as
// if lit from above, and the gaps between them stay at 0.
double stones(double x, double y) {
    struct Stone {
        double x, y, wide, high;
    };
    constexpr Stone all[] = {{7, 7, 6, 3}, {23, 12, 7, 4}, {10, 23, 7, 4}, {27, 28, 4, 2.4}};
    double mark = 0;
    for (const Stone& stone : all) {
        const double reach =
            std::pow(apart(x, stone.x) / stone.wide, 3) + std::pow(apart(y, stone.y) / stone.high, 3);
        if (reach < 1) mark = y < stone.y - stone.high * 0.45 ? 0.14 : 0.07;
    }
    return mark;
}

// Courses of blocks, each shifted by half a block against the one below
double courses(double x, double y, double wide, double high) {
    // A tile needs an even number of courses, or two with the same shift would meet at the seam.
    // Bricks have four and ashlar has two.
    const int course = int(y / high);
    const double joint = std::fmod(x + (course % 2) * wide / 2, wide), bed = std::fmod(y, high);
    // From the top of a course: 1.5 pixels of mortar, 1.5 of lit edge, then the plain face of the
    // block.
    return joint < 1.5 || bed < 1.5 ? 0 : bed < 3 ? 0.14 : 0.07;
}
double bricks(double x, double y) { return courses(x, y, 16, 8); }
double ashlar(double x, double y) { return courses(x, y, 32, 16); }

// Two boards, 16 pixels wide. The grain makes one full wave down the tile, so it meets itself
// below, and the second board's is moved by 11 pixels so that the two don't look alike.
double planks(double x, double y) {
    const double across = std::fmod(x, 16);
    if (across < 1.5) return 0;
    return 0.05 + 0.05 * std::sin((y + (x < 16 ? 0 : 11)) / size * 2 * pi) * std::sin(across / 3);
}

// One plate fills the tile. Its seam is drawn at the left and the top only, as the next tile's
// seam closes the other two sides.
double plates(double x, double y) {
    if (x < 1.5 || y < 1.5) return 0;
    for (double rivet_x : {5.0, 28.0})
        for (double rivet_y : {5.0, 28.0})
            if (std::hypot(x - rivet_x, y - rivet_y) < 1.8) return 0.3;
    return y < 3 ? 0.14 : 0.06;
}

// The upper half of a hole lies in shadow and the lower half catches a little light, which makes
// it look deep.
double holes(double x, double y) {
    struct Hole {
        double x, y, radius;
    };
    constexpr Hole all[] = {{9, 8, 5}, {25, 14, 3.4}, {14, 25, 4}, {28, 29, 2.4}};
    for (const Hole& hole : all)
        if (std::hypot(apart(x, hole.x), apart(y, hole.y)) < hole.radius) return y < hole.y ? 0 : 0.05;
    return 0.12;
}

// Four ripples down the tile, bent by up to 3 pixels in a wave that is as long as the tile is
// wide, so both directions repeat.
double sand(double x, double y) {
    return 0.06 + 0.06 * std::sin((y + 3 * std::sin(x / size * 2 * pi)) / 8 * 2 * pi);
}

// Two by two tiles, light and dark in turn. Their even number keeps the checkerboard going across
// seams.
double tiles(double x, double y) {
    const double across = std::fmod(x, 16), down = std::fmod(y, 16);
    if (across < 1.2 || down < 1.2) return 0;
    return (int(x / 16) + int(y / 16)) % 2 ? 0.16 : 0.07;
}

// Stripes with a flower here and there
double papered(double x, double y) {
    if (std::hypot(apart(x, 8), apart(y, 8)) < 2.4 || std::hypot(apart(x, 24), apart(y, 24)) < 2.4)
        return 0.26;
    return std::fmod(x, 16) < 8 ? 0.1 : 0.04;
}

// Round ones, one on top of the other
double logs(double x, double y) {
    const double down = std::fmod(y, 16);
    if (down < 1.4) return 0;
    // Where one log ends and the next begins: at 6 in the upper row and at 22 in the lower one, so
    // that the joints aren't above each other.
    const double end = apart(x, y < 16 ? 6 : 22);
    return end < 1 ? 0.02 : 0.03 + 0.13 * std::sin(down / 16 * pi);
}

// Of rock, of cake, of lasagne
double layers(double x, double y) {
    constexpr double tones[] = {0.04, 0.15, 0.08, 0.2};
    // Adding size keeps the sum above zero near the top, where the wave can go to -2, and changes
    // no tone, since 32 pixels are four bands of 8. At y 0.5 with a wave of -2 it gives 30, band
    // 3, the same tone as at the foot of the tile above.
    return tones[int(y + 2 * std::sin(x / size * 2 * pi) + size) / 8 % 4];
}

double quilt(double x, double y) {
    // Distances along the two diagonals. x - y can be negative, and so would be the remainder of
    // fmod, hence the size added to it.
    const double falls = std::fmod(x + y, 16), rises = std::fmod(x - y + size, 16);
    // Buttons sit where both seams are near. They are tested before the seams, which would
    // otherwise cut through them.
    if (std::min(falls, 16 - falls) + std::min(rises, 16 - rises) < 3.4) return 0.3;  // a button
    return falls < 1.4 || rises < 1.4 ? 0 : 0.08 + 0.04 * std::sin(falls / 16 * pi);
}

double shingles(double x, double y) {
    const int row = int(y / 8);
    const double across = std::fmod(x + row % 2 * 8, 16) - 8, down = std::fmod(y, 8);
    // The lower edge of a shingle is a curve: 8 pixels down in its middle, but 1.6 at its sides,
    // where across is 8. Below the edge the darker row behind it shows.
    const double edge = 8 - std::abs(across) * std::abs(across) / 10;
    return down > edge - 1.4 && down < edge ? 0 : down < edge ? 0.12 : 0.06;
}

double cobbles(double x, double y) {
    constexpr Point stones[] = {{5, 4},   {17, 6}, {28, 3},  {9, 15}, {21, 17},
                                {31, 14}, {4, 26}, {15, 27}, {26, 26}};
    // A joint runs where the two nearest stones are about equally far away, so both distances are
    // kept.
    double nearest = size, next = size;
    for (const Point& stone : stones) {
        const double distance = std::hypot(apart(x, stone.x), apart(y, stone.y));
        // This has to come before nearest changes: if the new stone is the nearest, the old
        // nearest becomes the next. With 5 and 9 so far and a distance of 3, next becomes 5 and
        // then nearest 3.
        next = std::min(next, std::max(distance, nearest));
        nearest = std::min(nearest, distance);
    }
    return next - nearest < 1.6 ? 0 : nearest < 2.5 ? 0.15 : 0.08;
}

double leaves(double x, double y) {
    // Cells of 8 pixels, with odd rows moved by half a cell. Inside a cell, along and aside are
    // axes turned by 45 degrees, and the two halves of the leaf differ in tone.
    const double across = std::fmod(x + int(y / 8) % 2 * 4, 8) - 4, down = std::fmod(y, 8) - 4;
    const double along = across * 0.7 + down * 0.7, aside = across * 0.7 - down * 0.7;
    return along * along / 16 + aside * aside / 5 < 1 ? (aside > 0 ? 0.17 : 0.1) : 0.01;
}

double ribs(double x, double) { return 0.07 + 0.07 * std::sin(x / 8 * 2 * pi); }

// Frozen, with what one sees in ice: a few long cracks
double ice_cracks(double x, double y) {
    const auto near_line = [&](Point from, Point to) {
        const Point way = to - from;
        // The share of the way at which the crack is closest to the pixel. Without the clamp the
        // crack would run on beyond its ends. These lines don't wrap like apart, so they have to
        // stay clear of the tile's edges.
        const double share = std::clamp(
            ((x - from.x) * way.x + (y - from.y) * way.y) / (way.x * way.x + way.y * way.y), 0.0, 1.0);
        return length(Point{x, y} - (from + way * share)) < 0.9;
    };
    return near_line({4, 6}, {14, 13}) || near_line({14, 13}, {12, 26}) || near_line({14, 13}, {27, 9})
               ? 0.28
               : 0.08;
}

// Found by the pattern in a PlaceLook. The first row also serves for names that aren't here, so
// its place matters.
constexpr struct {
    std::string_view name;
    double (*mark)(double x, double y);
} patterns[] = {{"stones", stones},     {"bricks", bricks},   {"ashlar", ashlar}, {"planks", planks},
                {"plates", plates},     {"holes", holes},     {"sand", sand},     {"tiles", tiles},
                {"papered", papered},   {"logs", logs},       {"layers", layers}, {"quilt", quilt},
                {"shingles", shingles}, {"cobbles", cobbles}, {"leaves", leaves}, {"ribs", ribs},
                {"ice", ice_cracks}};

// How far the cap hangs over the edge, in a rhythm that repeats with the tile
double grass(double x) {
    // Two waves and five waves to a tile: whole numbers, so the height at the right edge is that
    // at the left. It stays between 3 and 11.
    return 7 + 2.4 * std::sin(x / size * 4 * pi) + 1.6 * std::sin(x / size * 10 * pi + 1);
}
double kerb(double) { return 7; }
double snow(double x) { return 9 + 2 * std::sin(x / size * 2 * pi) + 1.2 * std::sin(x / size * 6 * pi); }
double scallops(double x) { return 5 + 6 * std::abs(std::sin(x / size * 2 * pi)); }
double fringe(double x) { return std::fmod(x, 4) < 2 ? 7 : 11; }
// Cutting off the negative half of the wave leaves flat stretches at 6 between two drips that get
// down to 12.
double drips(double x) { return 6 + 6 * std::pow(std::max(0.0, std::sin(x / size * 4 * pi)), 2); }

// The first row stands in for unknown names here as well. Caps must end well before fade, since
// wall_color leaves out what is deeper; the longest now is snow, with a little over 12.
constexpr struct {
    std::string_view name;
    double (*reach)(double x);
} caps[] = {{"grass", grass}, {"kerb", kerb},         {"snow", snow},
            {"drips", drips}, {"scallops", scallops}, {"fringe", fringe}};

// Looks up both functions once for a tile, so that no names are searched for at each pixel.
struct Ground {
    explicit Ground(const PlaceLook& look)
        : deep(look.wall),
          rim(look.rim),
          under(shaded(look.wall, 0.45)),
          cap(look.edge),
          cap_light(lit(look.edge, 0.5)),
          mark(named(patterns, look.pattern).mark),
          reach(named(caps, look.cap).reach) {}

    Color deep, rim, under, cap, cap_light, line = ink;
    double (*mark)(double x, double y);
    double (*reach)(double x);
};

// At the back of caves all is pale, and its upper edge has no cap: nothing can be stood on.
Ground back_ground(PlaceLook look) {
    // The wall has to change first, as the rim and the line are made from its new colour. look is
    // a copy, so the caller's stays as it was.
    look.wall = back_of_caves(look);
    look.rim = lit(look.wall, 0.5);
    Ground ground(look);
    ground.line = shaded(look.wall, 0.12);
    // With -2, none of the cap's conditions in wall_color can hold, because a depth is at least 0.
    // The thin line along the edge remains.
    ground.reach = [](double) { return -2.0; };
    return ground;
}

// The colour at a depth below the surface, where the surface faces up, sideways or down.
Color wall_color(const Ground& ground, double x, double y, double depth, double up) {
    Color inside = mix(ground.deep, ground.rim, ground.mark(x, y));
    if (depth > fade) return inside;
    Color edge = up > 0.3 ? ground.rim : up < -0.3 ? ground.under : mix(ground.rim, ground.deep, 0.35);
    double light = std::clamp(1 - depth / fade, 0.0, 1.0);
    // The light falls off in steps of a quarter, not smoothly. At depth 8.5 light is 0.5, and 0.4
    // of the edge's colour is mixed in.
    Color color = mix(inside, edge, std::floor(light * 4 + 0.5) / 4 * 0.8);
    if (up > 0.3) {
        const double tuft = ground.reach(x);
        // Each of these lines paints over the one before. With a tuft of 7: light down to 4.2,
        // plain cap to 5, its dark hem to 7, then a line to 8.3.
        if (depth < tuft + 1.3) color = ground.line;
        if (depth < tuft) color = depth < 4.2 ? mix(ground.cap, ground.cap_light, 0.55) : ground.cap;
        if (depth > tuft - 2 && depth < tuft) color = shaded(ground.cap, 0.25);
    }
    return depth < 2 ? ground.line : color;
}

Picture paint_wall(const Ground& ground, const Wall& wall) {
    Picture picture(tile_size, tile_size);
    for (int py = 0; py < tile_size; ++py) {
        for (int px = 0; px < tile_size; ++px) {
            double x = px + 0.5, y = py + 0.5;
            // Without an open side the depth stays huge, and wall_color returns the calm inside.
            double depth = 1e9, up = 0;
            auto nearer = [&](double distance, double facing) {
                if (distance < depth) depth = distance, up = facing;
            };
            if (wall.edges & bottom) nearer(size - y, -1);
            if (wall.edges & left) nearer(x, 0);
            if (wall.edges & right) nearer(size - x, 0);
            auto notch = [&](int which, double dx, double dy, bool above) {
                // The distance to a corner point gives the notch a round rim. Facings of 0 and
                // -0.2 both count as sideways in wall_color, so a notch gets no cap of its own.
                if (!(wall.notches & which)) return;
                // The cap of the wall beside the notch ends here.
                nearer(std::hypot(dx, dy), !above ? -0.2 : 0);
            };
            notch(top_left, x, y, true), notch(top_right, size - x, y, true);
            notch(bottom_left, x, size - y, false), notch(bottom_right, size - x, size - y, false);
            // The top comes last and wins in the upper 10 pixels even where a side is nearer, so
            // that the cap reaches the corner. The side keeps its line, though: at x 0.5 and y 6.5
            // with the left open, depth stays 0.5, but at x 4.5 it becomes 6.5.
            if ((wall.edges & top) && (y < 10 || y < depth))
                depth = std::min(y, depth < 2 ? depth : y), up = 1;

            // Outer corners are a little round.
            constexpr double round = 5;
            // How far the pixel is inside the 5 pixels next to an open side. Both are above 0 only
            // where two open sides meet, so closed corners stay square.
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
                // Lets the line follow the curve instead of the tile's straight edges.
                if (in < 2) depth = 0;
            }
            // Alpha is put into the top eight bits with an OR, which needs them to be empty in the
            // colour.
            picture.at(px, py) = wall_color(ground, x, y, depth, up) | std::uint32_t(alpha * 255 + 0.5) << 24;
        }
    }
    return picture;
}

// Heights of the line at the left and the right, from the top.
Picture paint_slope(const Ground& ground, double from, double to) {
    Picture picture(tile_size, tile_size);
    // Turns a distance straight down into one square to the slope: 32 / 45.3, about 0.71, for a
    // slope from corner to corner. Without it the cap would look thinner on steep slopes.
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
    // A side that goes on is drawn 8 pixels past the tile, so that no end or outline shows at the
    // seam.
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

void paint_ladder(Drawing& d) {
    d.outline = 1.6;
    // Rungs are 8 pixels apart, and so are the last one and the first of the tile below. The rails
    // stick out above and below for the same reason.
    for (double y : {4.0, 12.0, 20.0, 28.0}) d.line_to({7, y}, {25, y}, 1.7, honey).depth(1.2);
    d.part();
    for (double x : {6.0, 26.0}) d.box(x - 2.2, -6, x + 2.2, size + 6, rust).depth(2);
}
// Its constructor adds the row to the table that match searches, so sprites with this word look
// just like the ladder among the tiles.
const Table<Motif> ladders{{"spr_ladder", [](Drawing& d, const Moment&) { paint_ladder(d); }}};

// Heights of the rail at the left and the right, from the top
Picture paint_rail(double from, double to) {
    Drawing d(tile_size, tile_size);
    d.outline = 1.6;
    const double rise = (to - from) / size, middle = (from + to) / 2;
    // A point on the slanted line, moved down by so many pixels. It also works outside the tile,
    // which the ends at -8 and size + 8 need.
    const auto along = [&](double x, double below) { return Point{x, from + rise * x + below}; };
    d.line_to({16, middle + 6}, {16, middle + 13}, 2, slate);
    d.part();
    const Shape& rail =
        d.polygon({along(-8, 2), along(size + 8, 2), along(size + 8, 7), along(-8, 7)}, steel).flat();
    d.polygon({along(-8, 2), along(size + 8, 2), along(size + 8, 4), along(-8, 4)}, cream).flat().on(rail);
    return d.paint();
}

}  // namespace

// Frames 0 to 46 are walls, 47 to 52 slopes, 53 to 56 platforms, 57 the ladder, 58 the level rail
// and 59 to 68 slanted rails. Higher numbers get the ladder.
Picture paint_tile(std::string_view set, int frame) {
    const PlaceLook& look = look_of(set);
    const Ground ground(set.ends_with("_back") ? back_ground(look) : Ground(look));
    constexpr int slopes = 47, platforms = 53, ladder = 57, rail = 58, rail_slopes = 59;
    // Heights at the left and the right. Slopes use the first six, rails all ten. The last four
    // are rising or falling lines moved up by a tile: they paint the part of a rail that hangs
    // down into the tile below.
    constexpr double lines[][2] = {{size, 0},      {0, size},        {size, size / 2}, {size / 2, 0},
                                   {0, size / 2},  {size / 2, size}, {0, -size},       {-size, 0},
                                   {0, -size / 2}, {-size / 2, 0}};
    if (frame < slopes) return paint_wall(ground, wall_of(frame));
    if (frame < platforms) return paint_slope(ground, lines[frame - slopes][0], lines[frame - slopes][1]);
    // The two bits of the rest tell which ends are free: 53 none, 54 the left, 55 the right, 56
    // both.
    if (frame < ladder) return paint_platform((frame - platforms) & 1, (frame - platforms) & 2);
    if (frame == rail) return paint_rail(0, 0);
    if (frame >= rail_slopes && frame < rail_slopes + int(std::size(lines)))
        return paint_rail(lines[frame - rail_slopes][0], lines[frame - rail_slopes][1]);
    Drawing rungs(tile_size, tile_size);
    paint_ladder(rungs);
    return rungs.paint();
}

// Turns a wall that is open at the right by a quarter, so that its rim lies along the top. A side
// has no cap, which leaves the rock bare.
Picture paint_wall_end(int width, int height) {
    // As wall_of counts, the first frame with an open right side and no notches; it has to change
    // if that order does.
    constexpr int edge_at_right = 20;
    const Picture side = paint_wall(Ground(look_of("")), wall_of(edge_at_right));
    Picture picture(width, height);
    // Rows deeper than fade aren't painted. The limit also keeps the column read from side within
    // the tile.
    for (int y = 0; y < std::min(height, int(fade)); ++y)
        for (int x = 0; x < width; ++x) picture.at(x, y) = side.at(tile_size - 1 - y, x % tile_size);
    return picture;
}

}  // namespace art
