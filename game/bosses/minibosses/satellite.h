#pragma once

#include "game/enemies/roster/older.h"

SPRITE(spr_noisesatellite);
SPRITE(spr_noisesatellitestun);
SPRITE(spr_noisesatellitedead);

// As long as it is there, no door lets anybody through. It lies where it fell until somebody finishes it.
struct obj_noisesatellite : OlderMachine {
    OBJECT(obj_noisesatellite, OlderMachine)
    obj_noisesatellite();
    void look_for_trouble() override;
    void meet(obj_player& player) override;
    void leave_body() override;
    void destroyed() override;
};
