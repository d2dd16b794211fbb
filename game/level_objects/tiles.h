#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "game/common/placed.h"
#include "runtime/room.h"

// What covers a hidden way: wall tiles, single decorations, and the edges that only show once the way is open

// Empties the cells that self covers, in steps of so many pixels and with a border of so many cells.
void scr_destroy_tiles(const Instance& self, double cell, std::string_view layer, int border = 0);
void scr_destroy_tile(double x, double y, Layer& layer);

// In older rooms decorations are single pictures on a layer of their own.
void remove_decoration(double x, double y);

// Names of layers, in a room file as Tiles_1,Tiles_2
struct TileLayers {
    std::vector<std::string> names = {"Tiles_1", "Tiles_2",           "Tiles_3",
                                      "Tiles_4", "Tiles_Foreground1", "Tiles_Foreground2"};
};
void read_setting(std::string_view text, TileLayers& layers);
void scr_destroy_tile_arr(const Instance& self, double cell, const TileLayers& layers, int border = 0);

// Stands on decorated tiles beside a secret block and clears them together with it.
struct obj_tiledestroy : Marker {
    OBJECT(obj_tiledestroy, Marker)
    void settings(Settings& with) override;
    void destroyed() override;

    TileLayers targettiles;
};
void scr_destroy_nearby_tiles(const Instance& self);

// The cut-off end of a wall, for rooms whose tiles are laid by hand. It lies on the wall beside a secret
// block, turned so that it faces it, and shows when that breaks.
struct obj_cutoff : Instance {
    OBJECT(obj_cutoff, Instance)
    obj_cutoff();
    void create() override;
    void step() override;
};

struct obj_cutoffsmall : obj_cutoff {
    OBJECT(obj_cutoffsmall, obj_cutoff)
    obj_cutoffsmall();
    void create() override;
};

void scr_cutoff(const Instance& self);  // shows those that border self and face it
double scr_cutoff_get_angle(const obj_cutoff& edge);
