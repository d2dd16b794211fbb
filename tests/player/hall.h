#pragma once

#include <string>

// The text of an empty room, so many cells wide and high inside its walls, with the player near the left end
// of its floor. Further things are lines of a room file; the floor lies at y = (high + 1) * 32.
inline std::string hall(int wide, int high, const std::string& things = "") {
    const std::string wall(std::size_t(wide + 2), '#'),
        air = "#" + std::string(std::size_t(wide), ' ') + "#\n";
    std::string map = wall + "\n";
    for (int row = 0; row < high; ++row) map += air;
    map[map.size() - air.size() + 3] = 'A';
    return map + wall + "\nthings\n" + things + "\n";
}
