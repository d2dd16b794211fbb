#pragma once

#include <deque>

#include "game/actor.h"
#include "game/placed.h"
#include "game/progression/sprites.h"

struct obj_player;

// Trails player 1, or the follower ahead of it, some frames behind. All followers stand in
// global.followerlist, the first nearest to the player.
struct obj_followcharacter : Instance {
    OBJECT(obj_followcharacter, Instance)
    obj_followcharacter() {
        depth = -6;
        image_speed = 0.35;
        persistent = true;
    }
    void create() override;
    void room_start() override;
    void end_step() override;
    void draw() override;
    void destroyed() override;

    double xoffset = 25, yoffset = 2;  // behind its leader, and further down when drawn
    int LAG_STEPS = 20;
    double dir = 1;                                    // where player 1 faced
    double space = 0, maxspace = 1, spaceaccel = 0.2;  // the side on which it goes
    double interp = 1;                                 // less: it glides
    bool lock = false, use_collision = false;
    int pos = -1;
    Ref<Instance> followid;  // nobody: player 1
    Ref<obj_player> playerid;

    struct Step {
        double x, y;
        Sprite mask;
        double facing;
    };
    std::deque<Step> followqueue;
};

// Whoever changes the list has every follower look up its place and its leader again.
void following_character_calculate();

struct obj_farmer1follow : obj_followcharacter {
    OBJECT(obj_farmer1follow, obj_followcharacter)
    obj_farmer1follow() { drawn_as(*this, spr_farmer1, -6); }

    int farmerpos = 0;
};

struct obj_farmer2follow : obj_farmer1follow {
    OBJECT(obj_farmer2follow, obj_farmer1follow)
    obj_farmer2follow() {
        sprite_index = spr_farmer2;
        farmerpos = 1;
    }
};

struct obj_farmer3follow : obj_farmer1follow {
    OBJECT(obj_farmer3follow, obj_farmer1follow)
    obj_farmer3follow() {
        sprite_index = spr_farmer3;
        farmerpos = 2;
    }
};

// Saves its player once when the time is up
struct obj_toppinwarrior : obj_followcharacter {
    OBJECT(obj_toppinwarrior, obj_followcharacter)
    obj_toppinwarrior() { drawn_as(*this, spr_toppinwarrior, -6, 0.1); }

    int toppinwarrior = 1;
};

// The janitor, where he stands in a level
struct obj_zavozo : Instance {
    OBJECT(obj_zavozo, Instance)
    obj_zavozo() { drawn_as(*this, spr_zavozo); }
};

// Doesn't trail anybody: it hunts the nearest player through the escape.
struct obj_ghostfollow : Actor {
    OBJECT(obj_ghostfollow, Actor)
    obj_ghostfollow() {
        drawn_as(*this, spr_ghostfollow, -70);
        image_alpha = 0.75;
        movespeed = 2;
    }

    Ref<obj_player> playerid;  // whom it has caught
};
