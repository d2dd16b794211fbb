#pragma once

#include <array>

// What the frames of a wall tile set show. read_room picks among them by this table, and whoever paints a set
// can go through it. data/rooms/README.md lists the same order in words.
struct WallTile {
    enum Side { top = 1, right = 2, bottom = 4, left = 8 };
    enum Corner { top_right = 1, bottom_right = 2, bottom_left = 4, top_left = 8 };
    enum Look { wall, plank, ladder, rail };

    Look look = wall;
    int open_sides = 0;    // where the wall ends: these sides have an edge
    int open_corners = 0;  // both sides go on but what lies between them doesn't: a notch in the corner
    double left_height = 1, right_height = 1;  // how much of the tile's left and right side is wall: a slope

    friend constexpr bool operator==(const WallTile&, const WallTile&) = default;
};

inline constexpr auto wall_tiles = [] {
    std::array<WallTile, 59> tiles{};
    std::size_t count = 0;
    for (int sides = 0; sides < 16; ++sides)
        for (int corners = 0; corners < 16; ++corners) {
            // Each corner has the number of the side before it, clockwise: it can be a notch only between two
            // sides that both go on.
            const int next_to_an_edge = sides | sides >> 1 | (sides & 1) << 3;
            if (!(corners & next_to_an_edge)) tiles[count++] = {WallTile::wall, sides, corners};
        }
    for (auto [left, right] : {std::array{0.0, 1.0}, {1.0, 0.0}, {0.0, 0.5}, {0.5, 1.0}, {1.0, 0.5}, {0.5, 0.0}})
        tiles[count++] = {WallTile::wall, WallTile::top, 0, left, right};
    for (int sides : {0, +WallTile::left, +WallTile::right, WallTile::left | WallTile::right})
        tiles[count++] = {WallTile::plank, sides};
    tiles[count++] = {WallTile::ladder};
    tiles[count++] = {WallTile::rail};
    return tiles;
}();
