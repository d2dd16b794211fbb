#pragma once

#include <array>
#include <vector>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// Placed things that send off whoever touches them, on the ground or close above it. The side to which one
// faces is the side to which it sends.

// Kicks players into a tumble
struct obj_pinballlauncher : Actor {
    OBJECT(obj_pinballlauncher, Actor)
    obj_pinballlauncher() { drawn_as(*this, spr_goblinbot, 10); }
    void step() override;

    bool use_collision = false;  // falls and rides conveyors
};

// What it does, for others of its kind; nothing to who is busy.
void kick_into_tumble(obj_player& player, Instance& launcher, Sprite kick);

// Who was sent tumbling can't turn by himself, and two bumpers would send him to and fro for ever. So each
// turns him back twice at most, and then lets him roll on.
bool throws_back(obj_player& player, const Instance& bumper);

// Swallows a player and spits it out upward, lid and all
struct obj_trash : Actor {
    OBJECT(obj_trash, Actor)
    obj_trash() { drawn_as(*this, spr_trash); }
    void step() override;

  private:
    void swallow(obj_player& player);
    void hold_and_fling();

    Ref<obj_player> playerid;  // who is in it; state is trashstart meanwhile
    bool shot = false;
    double trashbuffer = 0;  // frames until it takes somebody again
};

// Throws up who runs up it.
struct obj_ramp : Instance {
    OBJECT(obj_ramp, Instance)
    obj_ramp() {
        drawn_as(*this, spr_ramp, 0, 0);
        mask_index = spr_rampslope;
    }
    void room_start() override;
    void step() override;

  private:
    bool used = false;
};

// Whoever walks over it surfs on.
struct obj_gravesurfing : Instance {
    OBJECT(obj_gravesurfing, Instance)
    obj_gravesurfing() { drawn_as(*this, spr_gravesurfing, -5); }
    void step() override;

    std::array<double, 2> buffer{};  // frames until it works again, for either player
};

struct obj_chainsaw : Instance {
    OBJECT(obj_chainsaw, Instance)
    obj_chainsaw() { drawn_as(*this, spr_chainsaw); }
    void step() override;

    std::vector<Ref<obj_player>> stopped;  // who still stands on it
};

// Kicks whoever comes near, backwards.
struct obj_donkey : Instance {
    OBJECT(obj_donkey, Instance)
    obj_donkey() { drawn_as(*this, spr_cowidle); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    void create() override { alarm[0] = 10; }
    void alarm_rings(int which) override;
    void step() override;

    double cooldown = 0;

  private:
    bool blink = false;
};
