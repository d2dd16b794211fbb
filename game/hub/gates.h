#pragma once

#include <string>

#include "game/hub/sprites.h"
#include "game/player/input.h"
#include "game/progression/doors.h"

// What players use in the hub, with up held

// Leads into a level and shows what was achieved there
struct obj_startgate : Way {
    OBJECT(obj_startgate, Way)
    obj_startgate() { drawn_as(*this, spr_gate, 6); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("level", level);
    }

    std::string level;  // its key in the save
};

struct obj_levelselect : Instance, InputFields {
    OBJECT(obj_levelselect, Instance)

    int selected_world = 0, selected_level = 0;
    bool active = false;
};

struct obj_hubelevator : Instance {
    OBJECT(obj_hubelevator, Instance)
    obj_hubelevator() { drawn_as(*this, spr_hubelevator, 103); }

    actor_state state = actor_state::normal;  // titlescreen while its menu is open
    int selected = 0;
    Ref<obj_player> playerid;
};

struct obj_dresser : Instance {
    OBJECT(obj_dresser, Instance)
    obj_dresser() { drawn_as(*this, spr_dresser, 25); }
};

struct obj_dialognpc : Instance {
    OBJECT(obj_dialognpc, Instance)
    obj_dialognpc() { drawn_as(*this, spr_dialognpc); }
};

// Wants points before it lets anybody on
struct obj_zavududhub : Instance {
    OBJECT(obj_zavududhub, Instance)
    obj_zavududhub() { drawn_as(*this, spr_zavududhub); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("maxscore", maxscore);
    }

    double currentscore = 0, maxscore = 10000;
    int world = 1;
};
