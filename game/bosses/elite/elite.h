#pragma once

#include "game/enemies/framework/baddie.h"

// A boss who is fought like an enemy, against the clock of his room's obj_bosscontroller. Each hit makes him
// quicker, and a throw that doesn't end him only brings him back to his feet. A kind is one file in this
// folder: its states, when it leaps, and when it can't be hit.
struct EliteBoss : obj_baddie {
    OBJECT(EliteBoss, obj_baddie)
    EliteBoss();

    void room_start() override;
    void look_for_trouble() override;

    virtual bool leaps() const { return false; }  // through everything
    virtual bool is_guarded() const { return false; }
    virtual void land_on_feet() {}  // after a throw

    double wastedhits() const { return 8 - elitehit; }  // that he has taken: they shorten his pauses

  private:
    bool savedthrown = false;
};
