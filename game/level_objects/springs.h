#pragma once

#include <array>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// What players bounce off

// Upright it throws up, upside down it throws down.
struct obj_superspring : Actor {
    OBJECT(obj_superspring, Actor)
    obj_superspring() {
        drawn_as(*this, spr_presentbox_idle);
        mask_index = spr_presentbox_idle;
    }
    void room_start() override;
    void step() override;
    void animation_end() override;

    void throw_off(obj_player& player);

    bool use_collision = false;  // falls and rides conveyors

  private:
    Sprite idlespr = spr_presentbox_idle, activatespr = spr_presentbox_activate;
};

// Turns round whoever runs, rolls or slides into it.
struct obj_sidesuperspring : Instance {
    OBJECT(obj_sidesuperspring, Instance)
    obj_sidesuperspring() { drawn_as(*this, spr_sidespringblock_idle); }
    void animation_end() override;
};

// Looks like a spring and is a trap.
struct obj_fakesuperspring : Actor {
    OBJECT(obj_fakesuperspring, Actor)
    obj_fakesuperspring() { drawn_as(*this, spr_presentbox_idle); }
    void step() override;
    void destroyed() override;
};

struct obj_mushroom : Instance {
    OBJECT(obj_mushroom, Instance)
    obj_mushroom() { drawn_as(*this, spr_bigmushroom); }
    void animation_end() override;

    std::array<bool, 2> has_thrown{};  // either player, since it last kept still
};

struct obj_tomatoblock : obj_solid {
    OBJECT(obj_tomatoblock, obj_solid)
    obj_tomatoblock() { drawn_as(*this, spr_tomatoblock, 0, 0); }
    void step() override;
    void animation_end() override;
};

struct obj_bounceplank : obj_platform {
    OBJECT(obj_bounceplank, obj_platform)
    obj_bounceplank() { drawn_as(*this, spr_bounceplank); }
    void step() override;
};

// Bursts under whoever jumps on it, and is back a moment later.
struct obj_balloon : Instance {
    OBJECT(obj_balloon, Instance)
    obj_balloon() { drawn_as(*this, spr_balloon); }
    void step() override;
    void burst();

  private:
    double respawn = 0;  // frames
};

// Carries up whoever takes hold of it.
struct obj_balloongrabbable : Instance {
    OBJECT(obj_balloongrabbable, Instance)
    obj_balloongrabbable() { drawn_as(*this, spr_balloongrabbable); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    void step() override;

    bool active = true;
    double cooldown = 0;  // frames
};
