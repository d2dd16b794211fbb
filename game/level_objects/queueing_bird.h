#pragma once

#include "game/common/placed.h"

SPRITE(spr_mort_inline);
SPRITE(spr_mortwalk);

// Lets nobody past who doesn't wait in line. It looks to where the queue leads, and hurts whoever gets there
// before it.
struct obj_mort_inline : Instance {
    OBJECT(obj_mort_inline, Instance)
    obj_mort_inline() { drawn_as(*this, spr_mort_inline); }
    void create() override;
    void step() override;
    void draw() override;

    double dir = 1;

  private:
    void watch();

    bool waitforhurt = false;  // has hit somebody, and has something to say about it
};
