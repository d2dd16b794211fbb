#pragma once

#include "game/level_objects/moving_solid.h"
#include "game/level_objects/sprites.h"

// Walls that ride belts

SPRITE(spr_meatblock);

struct obj_meatblock : MovingSolid {
    OBJECT(obj_meatblock, MovingSolid)
    obj_meatblock() { drawn_as(*this, spr_meatblock); }

  protected:
    void steer() override;
    virtual bool slows_down() const { return true; }
};

// Burns what stands on it, and lights the next one.
struct obj_haystack : obj_meatblock {
    OBJECT(obj_haystack, obj_meatblock)
    obj_haystack();
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;

    bool light();                         // unless it burns already
    void push(double by, double toward);  // slides it, as far as it gets

    bool is_pushed() const { return pushed; }

  protected:
    void steer() override;
    bool slows_down() const override { return !pushed; }

  private:
    bool is_lit() const;
    void catch_fire();
    void burn();
    void burn_who_stands_on_it();

    bool pushed = false;
    double x_to = 0, dir = 1, movespeed = 6;
    double firetimer = 200;  // frames that it burns
    bool firetimeinf = false;
};
