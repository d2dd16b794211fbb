#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/color.h"
#include "runtime/room.h"
#include "runtime/sprite.h"

// What stands, hangs or lies in all rooms of a place: one after so many cells
struct Decoration {
    enum Where { floor, ceiling, wall, between } where = floor;
    Sprite sprite;
    int least = 0, most = 0;
    Color color = c_white;
    bool assorted = false;  // each is another frame, and keeps still
};

// What the looks.txt of all levels and of the hub say of places: the colours of their walls and of what
// stands in the distance
struct PlaceLook {
    std::string name;
    Color wall = 0, rim = 0, edge = 0;
    Color sky_top = 0, sky_middle = 0, sky_bottom = 0;
    Color far = 0, near = 0;
    std::string pattern, cap, shapes;
    bool stars = false, space = false, indoors = false;
    std::vector<std::string> buried;  // in thick walls
    std::vector<Decoration> decorations;

    bool endless() const;  // what is seen of the distance stands on no floor, and goes on in all directions
};

const PlaceLook* look_named(std::string_view name);  // nullptr, if there is none

// Each look has tiles for its walls and for the back of its caves, what lies in both, three backgrounds, also
// for the escape, and what a gate to it shows:
// spr_tiles_NAME, spr_tiles_NAME_back, spr_buried_NAME, bg_NAME_sky, spr_gatebg_NAME ...
void load_looks(const std::string& folder);  // all below it

// Begins to paint a room's distance, and whatever is large in it, for who is on the way there
void prepare_scenery(Room room);

// Of the look to which a sprite belongs; the tower's, if that is none's
const PlaceLook& look_of(std::string_view sprite);
