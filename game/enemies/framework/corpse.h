#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/enemies/sprites.h"

// Flies off when an enemy, or anything else worth it, is done for
struct obj_sausageman_dead : Actor {
    OBJECT(obj_sausageman_dead, Actor)
    obj_sausageman_dead() { drawn_as(*this, spr_baddie_dead, -999); }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void animation_end() override { image_speed = 0; }
    void draw() override;

    void fly_off_from(const Instance& kicker);

    double buffer = 0;  // until it can be kicked again
};

obj_sausageman_dead& create_body(const Actor& who, Sprite sprite);  // in his colours
