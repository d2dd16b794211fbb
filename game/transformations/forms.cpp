#include "game/transformations/forms.h"

#include "game/effects/effects.h"
#include "game/player/obj_player.h"

void obj_pizzashield::step() {
    const obj_player* player = playerid.get();
    if (!player || !player->pizzashield) return instance_destroy(*this);
    x = player->x;
    y = player->y;
    image_xscale = player->xscale;
    visible = player->visible;
}

void obj_mortflyaway::step() {
    x += 2 * image_xscale;
    y -= 2;
}

void scatter_costume(const obj_player& player) {
    for (int piece = 0; piece < 3; ++piece)
        create_debris(player.x, player.y, spr_animatronicdebris).frame = piece;
}
