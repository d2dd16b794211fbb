/*
 * Works out which frame of the wall tile set belongs in each cell of a room. cover() enters placed
 * things one by one: their tiles go into cells_, and what doesn't fit the grid or stands behind
 * another tile goes into behind_. layer() then compares the cells with their neighbours, opens
 * sides and corners, and looks up the frames, so it is called once all things are entered. A
 * WallLayer can also start from tiles already laid. clear_tile works on a finished Layer and mends
 * the edges around the hole itself.
 */
#include "runtime/wall_tiles.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <optional>

namespace {

constexpr int tile_size = 32;
// Air is wall of height 0, so the height functions below need no case for it.
constexpr WallTile air{WallTile::wall, 0, 0, 0, 0};

std::optional<WallTile::Look> look_of(Kind kind) {  // nothing: it draws itself
    static const std::map<std::string_view, WallTile::Look> looks = {
        {"obj_solid", WallTile::wall},          {"obj_slope", WallTile::wall},
        {"obj_platform", WallTile::plank},      {"obj_ladder", WallTile::ladder},
        {"obj_stairs", WallTile::ladder},       {"obj_grindrail", WallTile::rail},
        {"obj_grindrailslope", WallTile::rail},
    };
    if (const auto known = looks.find(kind->name); known != looks.end()) return known->second;
    // Kinds that aren't in the table count as wall if "secret" is in their name and they descend
    // from obj_solid. The kind itself must not be null.
    const Kind solid = find_kind("obj_solid");
    if (kind->name.find("secret") != kind->name.npos && solid && kind->derives_from(solid))
        return WallTile::wall;
    return std::nullopt;
}

// The frames of whole blocks by their open sides and corners. Nearly all tiles are such, or air.
constexpr auto blocks = [] {
    // Four sides and four corners, a bit for each, make 16 rows of 16. -1 stays where no frame is
    // drawn.
    std::array<std::array<int, 16>, 16> frames{};
    for (auto& row : frames) row.fill(-1);
    for (std::size_t i = 0; i < wall_tiles.size(); ++i)
        if (const auto& [look, sides, corners, left, right] = wall_tiles[i];
            look == WallTile::wall && left == 1 && right == 1)
            frames[std::size_t(sides)][std::size_t(corners)] = int(i);
    return frames;
}();

int frame_of(const WallTile& tile) {  // -1, if no frame shows it
    if (tile == air) return -1;
    // True for whole blocks only, whatever is open on them. Slopes, planks, ladders and rails are
    // searched for one by one below.
    if (tile == WallTile{WallTile::wall, tile.open_sides, tile.open_corners})
        return blocks[std::size_t(tile.open_sides)][std::size_t(tile.open_corners)];
    const auto found = std::find(wall_tiles.begin(), wall_tiles.end(), tile);
    return found == wall_tiles.end() ? -1 : static_cast<int>(found - wall_tiles.begin());
}

// Only wall counts as filling a cell. Planks, ladders and rails have height 0 for their
// neighbours, whatever heights they store.
double left_height(const WallTile& tile) { return tile.look == WallTile::wall ? tile.left_height : 0; }
double right_height(const WallTile& tile) { return tile.look == WallTile::wall ? tile.right_height : 0; }
// A slope from 0 to 1 adds up to 1: it fills the bottom of its cell but not the top. Only a whole
// block reaches 2.
bool fills_bottom(const WallTile& tile) { return left_height(tile) + right_height(tile) > 0; }
bool fills_top(const WallTile& tile) { return left_height(tile) + right_height(tile) == 2; }

// A rail is so thick that its low end reaches into the cell below.
bool is_underside(const WallTile& tile) {
    // In the cell that a rail runs through, the low end is below 1 and the high end at most 1, so
    // the sum stays under 2. In the cell under it they are 1 and 2, for instance, which makes 3.
    return tile.look == WallTile::rail && tile.left_height + tile.right_height > 2;
}

// Part of a slope that rises by so much a cell: what it leaves of a cell that lies so many cells from the low
// end and above the bottom. A rail has nothing below it but its own underside.
WallTile piece_of_slope(WallTile::Look look, double steepness, double along, double up, bool rises_left) {
    // Heights over the bottom of this cell, in cells. With a steepness of 0.5, the second cell of
    // the bottom row (along 1, up 0) goes from 0.5 to 1. The third begins at 1 and is whole wall,
    // and the first cell one row up ends at -0.5 and is air.
    double low = along * steepness - up, high = low + steepness;
    if (high <= 0) return air;
    if (low >= 1 && look == WallTile::wall) return WallTile();
    // A rail whose low end is exactly 1 passes on: that is its underside.
    if (low > 1) return air;
    // Heights are kept as left and right, so a slope that rises to the left has its high end
    // first.
    if (rises_left) std::swap(low, high);
    return {look, look == WallTile::wall ? int{WallTile::top} : 0, 0, low, high};
}

}  // namespace

// Sizes are rounded up: a room 970 wide gets 31 columns, the last one only partly inside. cells_
// needs both counts and wall_above_ needs cells_, so the class has to declare them in this order.
WallLayer::WallLayer(int room_width, int room_height, Sprite tile_set)
    : columns_((room_width + tile_size - 1) / tile_size),
      rows_((room_height + tile_size - 1) / tile_size),
      tile_set_(tile_set),
      cells_(static_cast<std::size_t>(columns_) * static_cast<std::size_t>(rows_), air),
      wall_above_(cells_.size()) {}

WallLayer::WallLayer(const Layer& laid)
    : WallLayer(laid.columns * tile_size, laid.rows * tile_size, laid.tile_set) {
    // laid.tiles must hold columns × rows entries. Frames that wall_tiles doesn't know stay air.
    for (std::size_t i = 0; i < cells_.size(); ++i) {
        if (laid.tiles[i] < 0 || laid.tiles[i] >= static_cast<int>(wall_tiles.size())) continue;
        cells_[i] = wall_tiles[static_cast<std::size_t>(laid.tiles[i])];
        // joined_to_neighbours only adds open sides, so blocks and planks start closed and get
        // theirs anew. Slopes, ladders and rails keep what their frame says, since nothing works
        // it out for them.
        if (fills_top(cells_[i]) || cells_[i].look == WallTile::plank)
            cells_[i].open_sides = cells_[i].open_corners = 0;
        empty_ = false;
    }
}

// False, if a piece of a slope has no frame; its other pieces are entered all the same. True also
// for kinds that draw themselves.
bool WallLayer::cover(const PlacedThing& thing, double width, double height) {
    const std::optional<WallTile::Look> look = look_of(thing.kind);
    if (!look) return true;
    // With a negative scale the far end lies left of or above the thing's own place, hence the min
    // and max below.
    const double far_x = thing.x + width * thing.xscale, far_y = thing.y + height * thing.yscale;
    // Only the height decides: a wall whose top is at 48 is 16 off the grid. Sideways, things are
    // widened to whole cells below.
    if (look == WallTile::wall && std::fmod(std::min(thing.y, far_y), tile_size) != 0) {
        cover_off_grid(std::min(thing.x, far_x), std::min(thing.y, far_y), std::max(thing.x, far_x),
                       std::max(thing.y, far_y));
        return true;
    }
    const double left = std::floor(std::min(thing.x, far_x) / tile_size);
    const double top = std::floor(std::min(thing.y, far_y) / tile_size);
    const double right = std::ceil(std::max(thing.x, far_x) / tile_size);
    const double bottom = std::ceil(std::max(thing.y, far_y) / tile_size);
    // One more row, for the underside of the rail. It gives piece_of_slope an up of -1.
    const int below = thing.kind->name == "obj_grindrailslope" ? 1 : 0;

    bool all_shown = true;
    for (double y = std::max(top, 0.0); y < std::min<double>(bottom + below, rows_); ++y)
        for (double x = std::max(left, 0.0); x < std::min<double>(right, columns_); ++x) {
            WallTile tile{*look};
            if (thing.kind->name == "obj_slope" || thing.kind->name == "obj_grindrailslope") {
                // Steepness is rows by columns: 2 high and 4 wide is 0.5. Along counts from the
                // low end, so in columns 3 to 6 the cell in column 4 is 1 along, or 2 if the slope
                // rises to the left.
                const bool rises_left = thing.xscale < 0;
                tile = piece_of_slope(*look, (bottom - top) / (right - left),
                                      rises_left ? right - 1 - x : x - left, bottom - 1 - y, rises_left);
                if (tile == air) continue;
                if (frame_of(tile) < 0) {
                    all_shown = false;
                    continue;
                }
            }
            // What is in the cell gives way if it is air, a rail's underside or of a later look in
            // the enum, and whole wall replaces whatever is there. Otherwise the earlier thing
            // stays.
            WallTile& cell = cells_[static_cast<std::size_t>(y * columns_ + x)];
            // A plank is thin: the ladder behind it reaches up to it.
            if ((tile.look == WallTile::plank && cell.look == WallTile::ladder) ||
                (tile.look == WallTile::ladder && cell.look == WallTile::plank))
                behind_.push_back({.sprite = tile_set_,
                                   .x = x * tile_size,
                                   .y = y * tile_size,
                                   .image_index = static_cast<double>(frame_of({WallTile::ladder}))});
            // Where several stand, wall hides what is in front of it.
            if (cell == air || is_underside(cell) || tile.look < cell.look || fills_top(tile)) cell = tile;
            empty_ = false;
        }
    return all_shown;
}

void WallLayer::cover_off_grid(double left, double top, double right, double bottom) {
    empty_ = false;
    // Only what the room shows, however far the wall goes on
    const auto first = [](double from) {
        return from + std::max(0.0, std::floor(-from / tile_size)) * tile_size;
    };
    for (double y = first(top); y < std::min<double>(bottom, rows_ * tile_size); y += tile_size)
        for (double x = first(left); x < std::min<double>(right, columns_ * tile_size); x += tile_size) {
            // If tiles were skipped, no y equals top and no x equals left, so a wall that comes in
            // from outside shows no edge there.
            int sides = y == top ? WallTile::top : 0;
            if (x == left) sides |= WallTile::left;
            if (x + tile_size >= right) sides |= WallTile::right;
            behind_.push_back({.sprite = tile_set_,
                               .x = x,
                               .y = y,
                               .image_index = static_cast<double>(frame_of({WallTile::wall, sides}))});
        }
    // The row of cells that the wall's bottom ends in: 160 and 150 both give row 4. Blocks in the
    // row below then get no open top, though the cells above them may be air.
    const double row = std::ceil(bottom / tile_size) - 1;
    for (double column = std::floor(left / tile_size); column < std::ceil(right / tile_size); ++column)
        if (row >= 0 && row < rows_ && column >= 0 && column < columns_)
            wall_above_[static_cast<std::size_t>(row * columns_ + column)] = true;
}

const WallTile& WallLayer::at(int x, int y) const {
    // Beyond the room counts as whole wall, so blocks at its border show no edge there.
    static constexpr WallTile outside;
    if (x < 0 || y < 0 || x >= columns_ || y >= rows_) return outside;
    return cells_[static_cast<std::size_t>(y) * static_cast<std::size_t>(columns_) +
                  static_cast<std::size_t>(x)];
}

// Changes a copy and reads the neighbours as they were entered, so the order in which layer()
// visits the cells makes no difference.
WallTile WallLayer::joined_to_neighbours(int x, int y) const {
    WallTile tile = at(x, y);
    if (tile == air) return tile;
    // What counts is the neighbour's height at the shared side: a block joins a slope at its high
    // end, not at its low one.
    const bool goes_on_left = right_height(at(x - 1, y)) == 1, goes_on_right = left_height(at(x + 1, y)) == 1;
    if (tile.look == WallTile::plank) {
        // Planks join other planks as well as wall of full height.
        if (!goes_on_left && at(x - 1, y).look != WallTile::plank) tile.open_sides |= WallTile::left;
        if (!goes_on_right && at(x + 1, y).look != WallTile::plank) tile.open_sides |= WallTile::right;
    }
    // Slopes, ladders, rails and planks are done here; the rest is for whole blocks.
    if (!fills_top(tile)) return tile;

    if (!goes_on_left) tile.open_sides |= WallTile::left;
    if (!goes_on_right) tile.open_sides |= WallTile::right;
    const bool covered =
        y > 0 && wall_above_[static_cast<std::size_t>(y - 1) * static_cast<std::size_t>(columns_) +
                             static_cast<std::size_t>(x)];
    // Some wall at the bottom of the cell above is enough to close the top, even a slope. Below,
    // only a whole block closes the bottom.
    if (!fills_bottom(at(x, y - 1)) && !covered) tile.open_sides |= WallTile::top;
    if (!fills_top(at(x, y + 1))) tile.open_sides |= WallTile::bottom;
    if (!fills_bottom(at(x + 1, y - 1))) tile.open_corners |= WallTile::top_right;
    if (!fills_bottom(at(x - 1, y - 1))) tile.open_corners |= WallTile::top_left;
    // Of the cells diagonally below, the side turned to this block has to be of full height.
    if (left_height(at(x + 1, y + 1)) < 1) tile.open_corners |= WallTile::bottom_right;
    if (right_height(at(x - 1, y + 1)) < 1) tile.open_corners |= WallTile::bottom_left;
    // Corners that belong to an open side are taken out again. clear_tile does the same, so both
    // look up frames in the same form.
    tile.open_corners &= ~corners_at(tile.open_sides);
    return tile;
}

Layer WallLayer::layer() const {
    Layer layer;
    layer.name = "Tiles_1";
    layer.depth = 100;
    layer.tile_set = tile_set_;
    layer.tile_size = tile_size;
    layer.columns = columns_;
    layer.rows = rows_;
    layer.pictures = behind_;
    layer.tiles.reserve(cells_.size());
    // Row by row, as Layer keeps its tiles: column x of row y is at y * columns + x.
    for (int y = 0; y < rows_; ++y)
        for (int x = 0; x < columns_; ++x) layer.tiles.push_back(frame_of(joined_to_neighbours(x, y)));
    return layer;
}

void clear_tile(Layer& layer, int column, int row) {
    const auto tile_at = [&](int x, int y) -> int* {
        // The same answer for outside the room, no tiles and an empty cell: there is nothing to
        // clear or to open.
        if (x < 0 || y < 0 || x >= layer.columns || y >= layer.rows || layer.tiles.empty()) return nullptr;
        int& tile = layer.tiles[static_cast<std::size_t>(y * layer.columns + x)];
        return tile < 0 ? nullptr : &tile;
    };
    int* gone = tile_at(column, row);
    if (!gone) return;
    *gone = -1;
    // With another number of frames it is another tile set, whose frames wall_tiles doesn't
    // describe. The hole is made, but its neighbours stay as they are.
    if (frame_count(layer.tile_set) != static_cast<int>(wall_tiles.size())) return;

    struct Neighbour {
        int x, y, side, corner;  // the side or the corner with which it touches the hole
    };
    // The tile above touches the hole with its bottom, the one to the upper right with its bottom
    // left corner.
    constexpr Neighbour around[] = {
        {0, -1, WallTile::bottom, 0},    {1, 0, WallTile::left, 0},           {0, 1, WallTile::top, 0},
        {-1, 0, WallTile::right, 0},     {1, -1, 0, WallTile::bottom_left},   {1, 1, 0, WallTile::top_left},
        {-1, 1, 0, WallTile::top_right}, {-1, -1, 0, WallTile::bottom_right},
    };
    for (const Neighbour& neighbour : around) {
        int* frame = tile_at(column + neighbour.x, row + neighbour.y);
        if (!frame || *frame >= static_cast<int>(wall_tiles.size())) continue;
        WallTile tile = wall_tiles[static_cast<std::size_t>(*frame)];
        // A plank ends only where its neighbour to the left or right is gone, not for a hole
        // above, below or at a corner.
        const bool plank_ends = tile.look == WallTile::plank && neighbour.y == 0;
        if (!fills_top(tile) && !plank_ends) continue;
        // Sides already open stay open, so several holes next to one block add up.
        tile.open_sides |= neighbour.side;
        tile.open_corners = (tile.open_corners | neighbour.corner) & ~corners_at(tile.open_sides);
        *frame = frame_of(tile);
    }
}
