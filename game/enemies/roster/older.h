#pragma once

#include "game/enemies/framework/baddie.h"

// An enemy of an older make: no contact box, no fear, and its end pays by the combo.
struct OlderMake : obj_baddie {
    OBJECT(OlderMake, obj_baddie)
    OlderMake();
    void look_for_trouble() override;
    void destroyed() override;

    bool shot = false;  // died of something that flings it far
};
