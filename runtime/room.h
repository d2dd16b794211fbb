#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/asset.h"
#include "runtime/color.h"
#include "runtime/instance.h"
#include "runtime/sprite.h"

using Room = Asset<struct RoomTag>;

// Declares a room's name. What stands in it is drawn in a file of that name below data/.
#define ROOM(name) inline constexpr Room name(#name)

// No room, with a line in the log, if none is called so
void read_setting(std::string_view text, Room& room);

// One thing of a room file
struct PlacedThing {
    Kind kind = nullptr;
    double x = 0, y = 0, xscale = 1, yscale = 1;
    std::vector<std::pair<std::string, std::string>> settings;  // by name, as the file gives them
};

// A sheet of pictures at one depth: a background, a grid of tiles, or single pictures. Instances are sorted
// in between by their own depth.
struct Layer {
    std::string name;
    double depth = 0;
    bool visible = true;
    double x = 0, y = 0, hspeed = 0, vspeed = 0;

    // A background: one picture, or repeated without end
    Sprite sprite;
    double image_index = 0, image_speed = 0, xscale = 1, yscale = 1;
    bool tiled_across = false, tiled_down = false, stretched = false;
    Color blend = c_white;
    double alpha = 1;
    int shown_from = 0, shown_to = 0;  // only between these heights of the room; everywhere, if both are 0

    // Tiles: frames of the tile set, row by row; -1 is no tile
    Sprite tile_set;
    int columns = 0, rows = 0, tile_size = 32;
    std::vector<int> tiles;

    // Single pictures
    struct Picture {
        Sprite sprite;
        double x = 0, y = 0, xscale = 1, yscale = 1, angle = 0, image_index = 0, image_speed = 0;
        Color blend = c_white;
        double alpha = 1;
    };
    std::vector<Picture> pictures;

    // Run around the layer's drawing, to set a shader for instance
    std::function<void()> before_draw, after_draw;
};

// A room as its file describes it
struct RoomPlan {
    std::string name, file;
    int width = 960, height = 540;
    bool persistent = false;
    std::string banner;
    Color color = c_black;
    std::vector<Layer> layers;
    std::vector<PlacedThing> things;
    std::vector<std::pair<std::string, std::string>> notes;  // "name value" lines that the game reads itself
};

// Reads the text of a room; see data/rooms/ for the form. What it can't use gets a line in the log, with its
// line number, and is left out.
RoomPlan read_room(std::string_view text, std::string_view file_name = "room");

namespace room {

void add(RoomPlan plan);                    // tests add theirs; the same name replaces
void load_folder(const std::string& path);  // the rooms below it and no others, each called like its file
void load(const std::string& file);         // one, anew; who is in it has to enter it again

// Gives rooms their numbers, drawn or not: in each line a number, and the rooms that count on from there.
// Those that no order names come behind all others.
void read_order(std::string_view text);

Room current();
const RoomPlan& plan();
const RoomPlan* plan_of(Room room);  // nullptr, if nobody has drawn it
int width();
int height();
int number(Room room);  // in the order of the rooms; -1, if there is no such room
Room by_number(int number);
Room find(std::string_view name);  // no room, if there is none
bool exists(Room room);            // and has been drawn: one can go there
std::string file(Room room);       // in which it is drawn
std::vector<Room> all();           // those that exist, in their order

void go_to(Room room);  // at the end of the frame; the last request of a frame wins
void restart();
bool changing();  // a request waits

std::vector<Layer>& layers();
Layer* layer(std::string_view name);  // nullptr, if the room has none

// A setting that any placed thing may have, and that says whether it is there today: "after=dungeon"
struct Condition {
    Condition(std::string name, bool (*holds)(std::string_view value));
};

// Code that runs once all of a room's instances stand and before their room_start. What all rooms have in
// common runs before what is one room's own.
void add_code(Room room, std::function<void()> code);
struct Code {
    explicit Code(void (*of_all_rooms)()) { add_code(Room(), of_all_rooms); }
    Code(Room room, void (*code)()) { add_code(room, code); }
};

}  // namespace room

// The part of the room that is shown, and where on the window's 960 × 540.
struct View {
    bool visible = false;
    double x = 0, y = 0, width = 960, height = 540, angle = 0;
    double port_x = 0, port_y = 0, port_width = 960, port_height = 540;
};
constexpr int view_count = 8;
View& view(int which = 0);
