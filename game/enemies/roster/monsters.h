#pragma once

#include <array>
#include <string>

#include "game/common/actor.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/followers.h"
#include "runtime/room.h"

// The haunted level: monsters that hunt by sight and sound, and guards with lamps

struct obj_monster : Actor {
    OBJECT(obj_monster, Actor)
    obj_monster() {
        state = actor_state::introidle;
        depth = 7;
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("escape", escape);
    }

    Room targetRoom;  // where a catch sends the players
    std::string targetDoor;
    bool escape = false;
};

// Fills the screen when a monster has caught somebody
struct obj_jumpscare : Instance {
    OBJECT(obj_jumpscare, Instance)
};

// Keeps track of which monster is in which room; goes along with the players.
struct obj_monstertrackingrooms : Instance {
    OBJECT(obj_monstertrackingrooms, Instance)
    obj_monstertrackingrooms() {
        persistent = true;
        visible = false;
    }
};

struct obj_pepanimatronicfollow : obj_followcharacter {
    OBJECT(obj_pepanimatronicfollow, obj_followcharacter)
    obj_pepanimatronicfollow() { drawn_as(*this, spr_pepanimatronicfollow, -6); }
};

// What a guard sees. The draw controller draws it as light.
struct obj_patrolcone : Instance {
    OBJECT(obj_patrolcone, Instance)
    obj_patrolcone() { visible = false; }

    Ref<obj_baddie> baddieID;     // the guard
    double len = 300, size = 30;  // pixels, and degrees to each side
    bool collision = false;       // a player is in it
};

// The two far corners of a cone: x2, y2, x3, y3
std::array<double, 4> get_triangle_points(double x, double y, double direction, double length,
                                          double half_angle);
