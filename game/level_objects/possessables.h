#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"

struct obj_player;

// Things that a ghost can sit in and steer. Without one they rest, fall and coast.
struct obj_possessable : Actor {
    OBJECT(obj_possessable, Actor)
    void create() override { xscale = image_xscale; }
    void step() override;
    void draw() override;

    Ref<obj_player> playerid;  // who is in it, while its state is ghostpossess

  protected:
    virtual void be_steered(obj_player& /*ghost*/) {}
    virtual void coast() {}
    virtual bool lets_out() const { return true; }  // with up
    void let_out(obj_player& ghost);
};
