#pragma once

#include "game/common/actor_state.h"
#include "runtime/instance.h"

struct obj_movingplatform;

// What moves by the rules of the level: players, enemies, bosses and loose things alike. Code reads and
// writes these fields across kinds.
struct Actor : Instance {
    OBJECT(Actor, Instance)

    virtual void enter_escape() {}  // when its spawn point lets it in; see wait_for_escape

    actor_state state = actor_state::normal;

    // Pixels per frame, right and down positive. The move-and-collide step turns them into movement.
    double hsp = 0, vsp = 0;
    double grav = 0.5;
    double movespeed = 0;
    bool grounded = false;  // stood on something after the last step

    // Added to the speed once, by whatever carries the actor
    double hsp_carry = 0, vsp_carry = 0;
    Ref<obj_movingplatform> platformid;

    // How it is drawn, beside the instance's own scales and angle
    double xscale = 1, yscale = 1;  // a player's xscale is its facing, an enemy's its squash
    double angle = 0;
    double flash = 0;  // drawn white

    // The colours that the draw controller gives it
    Sprite spr_palette;
    double paletteselect = 0;
    bool usepalette = false;

    // The hit-stop: frozen at a spot for some frames, then flung
    double hitLag = 0, hitX = x, hitY = y;
    double hithsp = 0, hitvsp = 0;
};
