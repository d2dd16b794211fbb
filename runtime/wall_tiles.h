#pragma once

#include <array>
#include <vector>

#include "runtime/room.h"

// What the frames of a wall tile set show. Whoever paints a set by code can go through wall_tiles;
// data/rooms/tiles.md lists the same order in words.
struct WallTile {
    enum Look { wall, plank, ladder, rail };
    enum Side { top = 1, right = 2, bottom = 4, left = 8 };
    enum Corner { top_right = 1, bottom_right = 2, bottom_left = 4, top_left = 8 };

    Look look = wall;
    int open_sides = 0;    // there the wall ends: these sides have an edge
    int open_corners = 0;  // both sides go on there, but what lies between them is open: a notch
    double left_height = 1, right_height = 1;  // how much of the left and of the right side is wall: a slope

    friend constexpr bool operator==(const WallTile&, const WallTile&) = default;
};

// The corners that touch one of these sides: they can't be notches.
constexpr int corners_at(int sides) { return sides | sides >> 1 | (sides & WallTile::top) << 3; }

inline constexpr auto wall_tiles = [] {
    std::array<WallTile, 69> tiles{};
    std::size_t count = 0;
    for (int sides = 0; sides < 16; ++sides)
        for (int corners = 0; corners < 16; ++corners)
            if (!(corners & corners_at(sides))) tiles[count++] = {WallTile::wall, sides, corners};
    constexpr std::array<double, 2> slopes[] = {{0, 1}, {1, 0}, {0, 0.5}, {0.5, 1}, {1, 0.5}, {0.5, 0}};
    for (auto [left, right] : slopes) tiles[count++] = {WallTile::wall, WallTile::top, 0, left, right};
    for (int sides : {0, int{WallTile::left}, int{WallTile::right}, WallTile::left | WallTile::right})
        tiles[count++] = {WallTile::plank, sides};
    tiles[count++] = {WallTile::ladder};
    tiles[count++] = {WallTile::rail};
    for (auto [left, right] : slopes) tiles[count++] = {WallTile::rail, 0, 0, left, right};
    // What hangs below their low ends
    for (auto [left, right] : {slopes[0], slopes[1], slopes[2], slopes[5]})
        tiles[count++] = {WallTile::rail, 0, 0, left + 1, right + 1};
    return tiles;
}();

// Lays wall tiles wherever a room has a thing that isn't drawn itself.
class WallLayer {
  public:
    WallLayer(int room_width, int room_height, Sprite tile_set);
    explicit WallLayer(const Layer& laid);  // what was laid, to lay more

    // The thing is this large before it is scaled. False, if it is a slope that no tile shows.
    bool cover(const PlacedThing& thing, double width, double height);

    bool empty() const { return empty_; }
    Layer layer() const;

  private:
    void cover_off_grid(double left, double top, double right, double bottom);
    const WallTile& at(int x, int y) const;
    WallTile joined_to_neighbours(int x, int y) const;

    int columns_, rows_;
    Sprite tile_set_;
    std::vector<WallTile> cells_;
    std::vector<Layer::Picture> behind_;  // walls that end between two rows, and ladders at planks
    std::vector<bool> wall_above_;        // such a wall stands on the cell below this one
    bool empty_ = true;
};

// Empties a cell of a layer of tiles. Where they are wall tiles, the walls around the hole get their edges.
void clear_tile(Layer& layer, int column, int row);
