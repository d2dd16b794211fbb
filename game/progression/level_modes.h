#pragma once

#include "game/common/placed.h"

struct obj_player;

// Other ways to play a level, which nothing in the game switches on yet

// Counts kills, and sends a ghost that drops the more enemies, the more there were.
struct obj_hardmode : Instance {
    OBJECT(obj_hardmode, Instance)
    void room_start() override;
    void step() override;
    void draw_gui() override;
};

// Follows player 1 through walls and from room to room, for as long as the challenge lasts
struct obj_varnexe : Instance {
    OBJECT(obj_varnexe, Instance)
    obj_varnexe();
    void room_start() override;
    void step() override;

    void meet(obj_player& player);
    void burst(double comes_back_at);
};
