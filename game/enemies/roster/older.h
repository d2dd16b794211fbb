#pragma once

#include "game/enemies/framework/baddie.h"

// An enemy of an older make: no contact box, no fear, and its end pays by the combo.
struct OlderMake : obj_baddie {
    OBJECT(OlderMake, obj_baddie)
    OlderMake();
    void look_for_trouble() override;
    void destroyed() override;

    bool shot = false;  // died of something that flings it far

  protected:
    void fall_apart();
};

// A stomp or a run knocks it over, and attacks end it.
struct OlderMachine : OlderMake {
    OBJECT(OlderMachine, OlderMake)
    virtual void meet(obj_player& player);
    void knock_over(double time, double across, double up);
};
