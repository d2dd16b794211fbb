#pragma once

#include "game/enemies/framework/baddie.h"

// What enemies hit with: lives as long as the move that made it.

struct obj_forkhitbox : Instance {
    OBJECT(obj_forkhitbox, Instance)
    obj_forkhitbox() { visible = false; }

    Ref<obj_baddie> ID;  // whose it is
};

struct obj_minijohn_hitbox : Instance {
    OBJECT(obj_minijohn_hitbox, Instance)
    obj_minijohn_hitbox() { visible = false; }

    Ref<obj_baddie> ID;
};

// Kicks a player into a tumble
struct obj_pepgoblin_kickhitbox : Instance {
    OBJECT(obj_pepgoblin_kickhitbox, Instance)
    obj_pepgoblin_kickhitbox() { visible = false; }

    Ref<obj_baddie> baddieID;
};
