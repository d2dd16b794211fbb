#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/player/player_sprites.h"
#include "game/transformations/sprites.h"

struct obj_player;

// The rider's rat, Brick, on its own: kicked ahead, dropped, or on its way back. It always comes back.

void send_brick_away(obj_player& player);  // if it is along: it hops off and waits
void jump_off_brick(obj_player& player);   // in a puff
void get_on_brick(obj_player& player);     // also in mid-jump

// Rolled up, it goes through enemies and blocks until it meets a wall.
struct obj_brickball : Actor {
    OBJECT(obj_brickball, Actor)
    obj_brickball() { drawn_as(*this, spr_lonebrick_roll, 0, 0.5); }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void end_step() override;
    void destroyed() override;

    double xoffset = 0;  // how far before its rider it waits for the kick

  private:
    void wait_for_kick();
    void leave_traces();
    void fetch();
    void break_ahead();

    bool kicked = false;
    double blur_effect = 0, dashcloudtimer = 0;
};

// Dropped from under its rider
struct obj_ratmountgroundpound : Actor {
    OBJECT(obj_ratmountgroundpound, Actor)
    obj_ratmountgroundpound() { drawn_as(*this, spr_ratmountgroundpound, 0, 0); }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void outside_room() override { instance_destroy(*this); }
    void destroyed() override;

  private:
    bool kicked = false;
};

struct obj_brickcomeback : Actor {
    OBJECT(obj_brickcomeback, Actor)
    obj_brickcomeback() { drawn_as(*this, spr_lonebrick_comeback, 0, 0.4); }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void meet(obj_player& player);

    bool wait = false;       // holds still
    bool comeback = false;   // flies to its rider, through everything
    bool trapped = false;    // something holds it, or an enemy does
    Ref<Instance> baddieID;  // that enemy
    double cbspeed = 0;

  private:
    void hang_under_ceiling();
};
