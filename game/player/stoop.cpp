/*
 * Works out how far a player in a low passage is squashed when drawn, from the free pixels above
 * and below his mask.
 */
#include "game/player/stoop.h"

#include <algorithm>

#include "game/common/collision.h"
#include "game/player/moves.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum actor_state;

Stoop stoop(const obj_player& player) {
    constexpr double feet = 46;  // pixels below the middle
    const bool is_q = player.character == Character::Q;
    const bool ducks = has(player.state, low) && !has(player.state, other_form);
    if (player.isrozudev || player.mask_index != spr_crouchmask || can_stand_up(player) ||
        !(ducks || is_q || is_any(player.state, revolver, dynamite, bump)))
        return {};
    const double lowest = ducks ? 0.57 : 0.45;
    const int head = ducks ? 24 : 32;  // as much of him is above his mask
    const auto room = [&](int way) {
        int pixels = 0;
        while (pixels < head && !scr_solid(player, player.x, player.y + way * (pixels + 1))) ++pixels;
        return pixels;
    };
    // Q's free space below counts only while he ducks.
    const int above = room(-1), below = is_q && !ducks ? 0 : room(1);
    // A ducking player with 12 of his 24 pixels free gets 0.57 + 0.43 * 12 / 24 = 0.785.
    const double tall = lowest + (1 - lowest) * std::min(above + below, head) / head;
    // Lowered by 46 * 0.215 = 9.89 pixels, so that his feet stay on the floor.
    return {tall, feet * (1 - tall)};
}
