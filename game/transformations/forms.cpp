/*
 * Sends the departing chicken up diagonally and scatters three debris pieces, frames 0 to 2, at a
 * player.
 */
#include "game/transformations/forms.h"

#include "game/effects/effects.h"
#include "game/player/obj_player.h"

void obj_mortflyaway::step() {
    x += 2 * image_xscale;
    y -= 2;
}

void scatter_costume(const obj_player& player) {
    for (int piece = 0; piece < 3; ++piece)
        create_debris(player.x, player.y, spr_animatronicdebris).frame = piece;
}
