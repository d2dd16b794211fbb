#pragma once

#include <vector>

#include "game/common/placed.h"
#include "game/progression/sprites.h"
#include "runtime/room.h"

// What opens the portals to secret rooms. The rules of a level say it: `secret` lines in its room files, or
// the code of a room. They count from the first room with some that a run enters:
//
//     if (first_room_of_run())
//         secret_add([](obj_secretmanager&) { if (secret_check_trigger(2)) secret_open_portal(2); });

struct obj_player;
struct obj_secretportal;

struct obj_secretmanager : Instance {
    OBJECT(obj_secretmanager, Instance)
    obj_secretmanager() {
        persistent = true;
        visible = false;
    }
    void create() override;
    void step() override;

    using Rule = void (*)(obj_secretmanager&);
    struct Touched {
        Room room;
        int trigger = 0;
        InstanceId marker = nobody;
    };
    struct Requirement {
        int count = 0;
        bool met = false;
    };
    std::vector<Rule> secrettriggers;  // asked every frame, in every room of the level
    std::vector<Touched> touchall;
    std::vector<Requirement> touchrequirement;  // by group; empty: none
    bool init = false;                          // the level's rules are there

    // What the rules of a level count
    double touchedtriggers = 0, hits = 0, totems = 0;
};

bool first_room_of_run();  // true once: the level's rules are to be given now
void secret_add(obj_secretmanager::Rule check);
void secret_open_portal(int trigger);  // unless it was used, or something breakable still covers it
void secret_close_portal(int trigger, bool instant = false);
void secret_close_portalID(obj_secretportal& portal);
bool secret_check_trigger(int trigger);

// Everything of a group has to be touched, wherever in the level it is.
void secret_add_touchall_requirement(int group, int need);
void secret_add_touchall(Room room, int group, InstanceId marker);
bool secret_check_touchall();  // all groups are complete

// Stands where something has to be done: a player has to touch it, unless the code of its room says what
// else. There func runs at a touch, and stepfunc every frame. Once active, it is so on every later visit.
struct obj_secrettrigger : Instance {
    OBJECT(obj_secrettrigger, Instance)
    obj_secrettrigger() { drawn_as(*this, spr_secrettrigger); }
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void draw() override;

    void (*func)(obj_secrettrigger&, obj_player&) = nullptr;
    void (*stepfunc)(obj_secrettrigger&) = nullptr;
    bool active = false;
    int trigger = 0;
    bool counts = false;  // for secrets that open after so many touches
};

struct obj_touchall : Instance {
    OBJECT(obj_touchall, Instance)
    obj_touchall() { drawn_as(*this, spr_touchall); }
    void settings(Settings& with) override;
    void room_start() override;
    void draw() override;

    bool touched = false;
    int trigger = 0;  // its group
};
