#pragma once

#include <vector>

#include "game/progression/doors.h"

// The way into a secret room and back, and what stays behind in there

struct obj_secretportal : Way {
    OBJECT(obj_secretportal, Way)
    obj_secretportal() { drawn_as(*this, spr_secretportal_idle, 107); }
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;

    void touch(obj_player& player);
    void close(bool at_once);  // until a rule of the level opens it

    bool active = true;
    double trigger = 0;  // the rule that opens it
    bool touched = false;
    double secret = 0;  // not 0: the way back out of a secret room

  private:
    void swallow();
    void send_players();
    void let_players_out();

    std::vector<Ref<obj_player>> swallowed;
};

struct obj_secretportalstart : Instance {  // where players come out
    OBJECT(obj_secretportalstart, Instance)
    obj_secretportalstart() { drawn_as(*this, spr_secretportal_spawnopen); }
    void step() override;

    double waitbuffer = 80;
    bool drop = false;

  private:
    void hold(obj_player& player);
    void drop_out(obj_player& player);
    void let_grow(obj_player& player);
};

// Ghosts of the collectibles that were taken in this secret room. While it exists, the players are in one.
struct obj_ghostcollectibles : Instance {
    OBJECT(obj_ghostcollectibles, Instance)
    void step() override;
    void draw() override;

    struct Ghost {
        double x = 0, y = 0;
        Sprite sprite;
        double frame_speed = 0, alpha = 0.5, frame = 0;
    };
    std::vector<Ghost> collectiblelist;
};

// In a secret room, a collectible leaves its ghost where it was.
void scr_ghostcollectible(const Instance& collectible);
void leave_secret_room(double x, double y);  // as through the portal; all dims from there
