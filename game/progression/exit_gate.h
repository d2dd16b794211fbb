#pragma once

#include "game/common/actor_state.h"
#include "game/common/placed.h"

struct obj_player;

// Where a level begins and ends. It shuts behind whoever comes out of it, and opens with the escape.
struct obj_exitgate : Instance {
    OBJECT(obj_exitgate, Instance)
    obj_exitgate();
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void draw() override;
    void room_end() override;

    bool always_open = false;  // in a level without an escape

    // In one level a hand brings it, when the escape runs and the player comes near.
    bool drop = false;
    double drop_y = y;  // where it lands
    double vsp = 0, grav = 0.5;
    actor_state dropstate = actor_state::normal;
    double hand_y = y - 1000, handindex = 0;
    Sprite handsprite;

  private:
    void shut_behind_players();
    void let_players_leave();
    void finish_level(obj_player& player);

    void come_down();
    void lower();
    void fall();
    void show_hand(Sprite sprite);
};
