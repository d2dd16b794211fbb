#pragma once

#include "game/common/placed.h"
#include "game/common/rooms.h"

struct obj_player;

// In a level made in the editor

// A part of the level that the camera doesn't leave while player 1 stands in it
struct par_camera_editor : Marker {
    OBJECT(par_camera_editor, Marker)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("width", width);
        with.field("height", height);
    }

    double width = 960, height = 540;
};

void note_camera_region(obj_player& player);  // the one that the player stands in

// Stands as far right as the S rank takes points
struct obj_score_set : Marker {
    OBJECT(obj_score_set, Marker)
};
