#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"

struct obj_player;

// The screen behind which a player who fell out of the room is put back
struct obj_technicaldifficulty : Instance {
    OBJECT(obj_technicaldifficulty, Instance)
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

    Ref<obj_player> playerid;
    Sprite sprite;  // the picture it shows

  private:
    bool use_static = true;
    double static_index = 0, static_dir = 1;
};

// The boom box of the breakdance, and the notes that rise from it
struct obj_beatbox : Actor {
    OBJECT(obj_beatbox, Actor)
    void create() override;
    void step() override;
};

struct obj_notes : Instance {
    OBJECT(obj_notes, Instance)
    void create() override;
    void step() override;
};

// Knows where the game began
struct obj_controller : Marker {
    OBJECT(obj_controller, Marker)
    void game_start() override;
};
