#include "game/progression/level_end.h"

#include "game/global.h"

bool scr_is_p_rank() {
    if (global.leveltosave == "exit") return !global.combodropped;
    return global.lap && global.secretfound >= 3 && global.treasure && !global.combodropped;
}
