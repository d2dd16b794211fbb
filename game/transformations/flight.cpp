/*
 * Air steering, a dash and burning copies of the player for forms that fly. The speed has no sign
 * here and the facing gives the direction, so callers make hsp from both. A dash marks doublejump
 * as spent, and it works again only after the caller clears that.
 */
#include "game/transformations/flight.h"
#include "game/player/memory.h"

#include "game/progression/secret_portals.h"
#include "game/transformations/rider.h"

void steer_flight(obj_player& player, double gain) {
    if (player.move == -player.xscale) {
        // From 1 with a gain of 0.5, turning takes two frames: 0.5, then 0 and the facing changes.
        if (player.movespeed > 0) player.movespeed -= gain;
        if (player.movespeed <= 0) player.xscale = player.move;
    } else if (player.move == player.xscale && player.movespeed < cruise_speed) {
        player.movespeed += gain;
    }
}

bool dash_in_flight(obj_player& player, Sprite dash) {
    constexpr double dash_speed = 12;
    if (!player.key_slap2 || player.doublejump) return false;
    player.doublejump = true;
    show(player, dash);
    if (player.move != 0) player.xscale = player.move;
    player.dir = player.xscale;
    player.movespeed = dash_speed;
    return true;
}

Memory<double> flame_wait;  // frames until the next

void leave_flames(obj_player& player) {
    constexpr double pause = 8;
    if (touches<obj_secretportal>(player)) return;
    if (flame_wait[player] > 0) {
        --flame_wait[player];
    } else {
        // Eight calls count down, so every ninth leaves a copy.
        flame_wait[player] = pause;
        create_firemouth_afterimage(player.x, player.y, looks_of(player), player.image_index - 1,
                                    player.xscale);
    }
}
