#pragma once

#include <array>

#include "game/common/actor.h"
#include "game/common/not_written.h"
#include "game/enemies/framework/baddie.h"

// The haunted level: monsters that hunt by sight and sound, and guards with lamps

struct obj_monster : NotWritten<Actor> {
    OBJECT(obj_monster, Actor)
    obj_monster() {
        state = actor_state::introidle;
        depth = 7;
    }
};

struct obj_jumpscare : NotWritten<Instance> {
    OBJECT(obj_jumpscare, Instance)
};

struct obj_monstertrackingrooms : NotWritten<Instance> {
    OBJECT(obj_monstertrackingrooms, Instance)
    obj_monstertrackingrooms() {
        persistent = true;
        visible = false;
    }
};

// What a guard sees. The draw controller draws it as light.
struct obj_patrolcone : NotWritten<Instance> {
    OBJECT(obj_patrolcone, Instance)
    obj_patrolcone() { visible = false; }

    Ref<obj_baddie> baddieID;     // the guard
    double len = 300, size = 30;  // pixels, and degrees to each side
    bool collision = false;       // a player is in it
};

// The two far corners of a cone: x2, y2, x3, y3
std::array<double, 4> get_triangle_points(double x, double y, double direction, double length,
                                          double half_angle);
