#pragma once

#include "game/common/placed.h"
#include "game/common/rooms.h"

struct obj_player;

// What a level made in the editor has besides the game's ordinary things

// Hidden wherever one plays, and shown in rm_editor
struct par_triggers : Marker {
    OBJECT(par_triggers, Marker)
};

// A part of the level that the camera doesn't leave while player 1 stands in it
struct par_camera_editor : par_triggers {
    OBJECT(par_camera_editor, par_triggers)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("width", width);
        with.field("height", height);
    }

    double width = 960, height = 540;
};

void note_camera_region(obj_player& player);  // the one that the player stands in

// The level's own settings. This one stands as far right as the S rank takes points.
struct obj_score_set : par_triggers {
    OBJECT(obj_score_set, par_triggers)
};
struct obj_music_set : par_triggers {
    OBJECT(obj_music_set, par_triggers)
};
struct obj_bg_set : par_triggers {
    OBJECT(obj_bg_set, par_triggers)
};

// Says that tiles give a solid its looks: one that has none at its origin shows itself.
struct obj_tiles : Marker {
    OBJECT(obj_tiles, Marker)
};
