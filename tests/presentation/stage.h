#pragma once

#include "game/common/global.h"
#include "game/effects/effects.h"
#include "game/presentation/camera.h"
#include "tests/play.h"
#include "tests/player/hall.h"

// A hall with everything that shows the game
class Stage : public Play {
  protected:
    void enter_hall(int wide = 90, int high = 18) {
        enter(
            hall(wide, high, "obj_afterimagecontroller 0,0\nobj_particlesystem 0,0\nobj_drawcontroller 0,0"));
        // Who arrives leaves a few effects of its own.
        afterimage_list.clear();
        debris_list.clear();
        collect_list.clear();
    }
    obj_camera& camera() { return *first<obj_camera>(); }
};
