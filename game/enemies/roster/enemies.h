#pragma once

#include "game/enemies/framework/baddie.h"

// Enemies that others know by name

// Comes after player 1 from room to room, as fast as the player runs, until the run through the level ends.
struct obj_necoarc_hazard : Instance {
    OBJECT(obj_necoarc_hazard, Instance)
    obj_necoarc_hazard() {
        drawn_as(*this, spr_necoarc_hazard, -33, 0);
        persistent = true;
    }
    void room_start() override;
    void step() override;
};

// A meatball that waits for the ground to shake, then rolls on and on. It breaks rat blocks by the side.
struct obj_boulder : obj_baddie {
    OBJECT(obj_boulder, obj_baddie)
    obj_boulder();
    void create() override {}  // rolls where its maker sends it
    void room_start() override;
    void destroyed() override;

    void run_state() override;
    void look_for_trouble() override;
    void struck_down_by(obj_player& player) override;
    Sprite stunned_look() const override { return stunfallspr; }

    bool active = false;       // has been woken
    double b_movespeed = 0;    // how fast it rolls
    bool stuntouched = false;  // a runner pushed it during this stun
};
