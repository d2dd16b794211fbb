#pragma once

#include <vector>

#include "game/common/placed.h"

// What nobody sees until it is found

// Enemies and collectibles that it covers sleep until a player touches a trigger with its number.
struct obj_hiddenobject : Marker {
    OBJECT(obj_hiddenobject, Marker)
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void room_end() override;
    double room_start_turn() const override { return after_enemies; }

    void reveal();
    void hide();  // again, after everything was woken

    int trigger = 0;
    bool activated = false;

  private:
    std::vector<Ref<Instance>> deactivatedlist;
    double fade = 0;
};

struct obj_hiddenobjecttrigger : Marker {
    OBJECT(obj_hiddenobjecttrigger, Marker)
    void settings(Settings& with) override;
    void step() override;

    int trigger = 0;
};

// Hides a way behind tiles that fade while a player is there: the room's own wall, as if there were nothing
// behind it, or what lies there in the layers Tiles_Secret1 to 3.
struct obj_secrettile : Instance {
    OBJECT(obj_secrettile, Instance)
    obj_secrettile();
    void settings(Settings& with) override;
    void create() override;
    void step() override;
    void draw() override;

    double alpha = 1;
    bool wall_has_broken = false;  // beside it

  private:
    void lift_tiles();
    void continue_walls();
    void find_joined();

    struct Cell {
        Sprite set;  // none: that of the walls
        int frame;
        double x, y;
    };
    std::vector<Cell> cells;
    std::vector<Ref<obj_secrettile>> joined;  // covers that hide one cave fade together
};
