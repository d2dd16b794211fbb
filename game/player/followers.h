#pragma once

#include <deque>

#include "game/common/actor.h"
#include "game/common/placed.h"

SPRITE(spr_chickenfollow);
SPRITE(spr_chickenfollow_walk);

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

  protected:
    void turn_after(double old_x);  // to where it has gone, or like the player that stands
};

bool is_between_levels();

// Whoever changes the list has every follower look up its place and its leader again.
void following_character_calculate();
void following_add_to_front(obj_followcharacter& follower);

// Of exactly this kind
int following_count(Kind kind);

// Joins whoever touches it first
struct FollowerPickup : Instance {
    OBJECT(FollowerPickup, Instance)
    void room_start() override;

    Kind content = nullptr;
};

struct obj_chickenfollow : obj_followcharacter {
    OBJECT(obj_chickenfollow, obj_followcharacter)
    obj_chickenfollow() {
        drawn_as(*this, spr_chickenfollow, -6);
        yoffset = 0;
    }
    void end_step() override;
};

struct obj_chickenpickup : FollowerPickup {
    OBJECT(obj_chickenpickup, FollowerPickup)
    obj_chickenpickup() {
        drawn_as(*this, spr_chickenfollow);
        content = kind_of<obj_chickenfollow>;
    }
};

// Farmers can be found, and take turns: the one who leads helps with hay when his player shoots.
struct obj_farmer1follow : obj_followcharacter {
    OBJECT(obj_farmer1follow, obj_followcharacter)
    obj_farmer1follow();
    void create() override;
    void step() override;
    void end_step() override;

    int farmerpos = 0;

  protected:
    obj_farmer1follow(int pos, Sprite idle, Sprite walk, Kind shot);

  private:
    Sprite idlespr, walkspr;
    Kind projectile;  // he himself, on his way
};

struct obj_farmer2follow : obj_farmer1follow {
    OBJECT(obj_farmer2follow, obj_farmer1follow)
    obj_farmer2follow();
};

struct obj_farmer3follow : obj_farmer1follow {
    OBJECT(obj_farmer3follow, obj_farmer1follow)
    obj_farmer3follow();
};

void scr_change_farmers(obj_player& player);  // it is the next one's turn

// The janitor, where he stands in a level
struct obj_zavozo : Actor {
    OBJECT(obj_zavozo, Actor)
    obj_zavozo();
    void room_start() override;
    void step() override;

    void join();
};

// The janitor on his way to his door
struct obj_zavozofollow : obj_followcharacter {
    OBJECT(obj_zavozofollow, obj_followcharacter)
    obj_zavozofollow();
    void room_start() override;
    void step() override;
    void end_step() override;

    bool do_end = false;  // he has opened it

  private:
    void pose();
    void follow();

    bool posing = false;
    Ref<Instance> tauntID;
};

// Doesn't trail anybody: it hunts the nearest player through the escape, in escape_hazards.cpp.
struct obj_ghostfollow : Actor {
    OBJECT(obj_ghostfollow, Actor)
    obj_ghostfollow();
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void room_end() override;

    void grab(obj_player& player);

    Ref<obj_player> playerid;  // whom it has caught

  private:
    void hunt();
    void hold(obj_player& player);
    void let_go(obj_player& player);

    double start_alpha = 0.75;  // while it hunts
    int catches = 0;            // how often it does so until it gives up; 0: it never does
    bool fadein = false;        // the caught one is back at the room's entrance already
    int blur_effect = 0;        // frames until it leaves the next blur
};
