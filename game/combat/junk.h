#pragma once

#include "game/combat/sprites.h"
#include "game/common/actor.h"
#include "game/common/placed.h"

struct obj_player;

// A loose thing that players carry and throw. Broken once, it stays gone for the run through the level.
struct Carryable : Actor {
    OBJECT(Carryable, Actor)
    Carryable();
    void room_start() override;
    void destroyed() override;

    bool grabbed = false, thrown = false;
    Ref<obj_player> playerid;  // who holds it

  protected:
    virtual void broken() {}  // the first time only

    void stay_in_hands(obj_player& holder, double overhead);  // for this frame, or leaves them as a throw
    void drop(const obj_player& holder);                      // where the holder stands
    void fly(double ahead, double down);
};

struct obj_junk : Carryable {
    OBJECT(obj_junk, Carryable)
    obj_junk();
    void create() override;
    void step() override;
    void settings(Settings& with) override;
    void meet(obj_player& player);  // who picks it up with a lunge, or takes it into the rat's mouth

    bool unpickable = false;
    bool use_collision = true;  // else it moves itself

    // In the mouth of a player's rat, which spits it out
    void ride_in_mouth(const obj_player& rider);
    bool ratgrabbed = false;
    Ref<obj_player> ratplayerid;

  protected:
    void broken() override;

  private:
    void be_carried(obj_player& holder);
    void be_launched();
    void fly_through_blocks(double speed);  // that it had before it met them
    void come_back();
};

// Whoever runs into it smashes it.
struct obj_breakabletv : Carryable {
    OBJECT(obj_breakabletv, Carryable)
    obj_breakabletv();
    void step() override;

  protected:
    void broken() override;

  private:
    void be_carried(obj_player& holder);
};
