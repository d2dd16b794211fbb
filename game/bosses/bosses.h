/*
 * Declares a satellite baddie that begins in the stun state, with zero hp and no speed of its own.
 */
#pragma once

#include "game/bosses/sprites.h"
#include "game/common/not_written.h"
#include "game/enemies/framework/baddie.h"

struct obj_noisesatellite : NotWritten<obj_baddie> {
    OBJECT(obj_noisesatellite, obj_baddie)
    obj_noisesatellite() {
        wear({.walk = spr_noisesatellite});
        state = actor_state::stun;
        hp = movespeed = 0;
    }
};
