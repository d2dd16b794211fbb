#pragma once

#include <string>
#include <vector>

#include "runtime/draw.h"
#include "runtime/instance.h"
#include "runtime/room.h"

// What lies behind and before a room. Every level room holds an obj_parrallax.

// Moves the room's layers with the camera: the farther away something is, the more it goes along. How much
// follows from the layer's name. On top of that it moves by the speed that the room file gives it.
struct obj_parrallax : Instance {
    OBJECT(obj_parrallax, Instance)
    obj_parrallax() { visible = false; }
    void room_start() override;
    void step() override;
    void end_step() override;

  private:
    struct Moving {
        std::size_t layer;  // of the room's
        const struct LayerRule* rule;
        Point start;            // where the room file puts it
        Point drift;            // how far it has moved by itself
        std::size_t drifts_as;  // two of them move each other
    };
    std::vector<Moving> moving;
    std::vector<Ref<Instance>> terrain_shown;  // which has no picture of its own
};

// How far a picture larger than the screen has slid by, when the camera has crossed this much of the room
double calculate_parrallax_still_x(const Layer& layer, double factor);
double calculate_parrallax_still_y(const Layer& layer, double factor);

// The escape stirs the backgrounds of the room that it starts in; war makes them waver. Both last until the
// room is left.
void scr_panicbg_init();
void warbg_init();

// An animated picture that lies on every tile of a background
struct background_chunk {
    Sprite sprite;
    double x = 0, y = 0, frame = 0, speed = 0;
};
background_chunk scr_add_background_chunk(Sprite sprite, double x, double y, double speed);

// Takes the place of a background that repeats, and lays chunks on it
struct obj_backgroundreplace : Instance {
    OBJECT(obj_backgroundreplace, Instance)
    void room_start() override;
    void end_step() override;
    void draw() override;
    void settings(Settings& with) override;

    std::string background_name;
    std::vector<background_chunk> chunks;

  private:
    Sprite background_spr;
};
