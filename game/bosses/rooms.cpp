/*
 * Compares the current room with a fixed list of seven, so a new boss room must be added here too.
 */
#include "game/bosses/rooms.h"

#include "game/common/actor_state.h"

bool is_bossroom() {
    return is_any(room::current(), boss_videzedad, boss_noise, boss_vigilante, boss_vigilante2, boss_zavudud,
                  boss_pizzaface, boss_pizzaface_p3);
}
