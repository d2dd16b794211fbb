#pragma once

#include <string>
#include <string_view>

#include "runtime/color.h"
#include "runtime/room.h"

// What the looks.txt of all levels and of the hub say of places: the colours of their walls and of what
// stands in the distance
struct PlaceLook {
    std::string name;
    Color wall = 0, rim = 0, edge = 0;
    Color sky_top = 0, sky_middle = 0, sky_bottom = 0;
    Color far = 0, near = 0;
    std::string pattern, cap, shapes;
    bool stars = false, indoors = false;
};

const PlaceLook* look_named(std::string_view name);  // nullptr, if there is none

// Each look has a set of tiles, three backgrounds, also for the escape, and what a gate to it shows:
// spr_tiles_NAME, bg_NAME_sky, spr_gatebg_NAME ...
void load_looks(const std::string& folder);  // all below it

// Begins to paint what is seen in the distance of a room, for whoever is on the way there
void prepare_distance(Room room);

// Of the look to which a sprite belongs; the tower's, if that is none's
const PlaceLook& look_of(std::string_view sprite);
