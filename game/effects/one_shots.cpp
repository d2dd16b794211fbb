// Effects that play their sprite where they were made, and go.

#include "game/common/placed.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"

// Gives short effects their sprite, depth and facing, then removes them by themselves. The ones
// built on OneShot end with their animation and read player1() just once, in the constructor. The
// sweat instead goes wherever its enemy goes and ends when that enemy is gone or no longer shows
// its scared sprite.
double player_facing() { return player1().xscale; }

OneShot::OneShot(Sprite sprite, double speed, double depth) { drawn_as(*this, sprite, depth, speed); }

void OneShot::animation_end() { instance_destroy(*this); }

obj_highjumpcloud1::obj_highjumpcloud1() : OneShot(spr_highjumpcloud1, 0.5) {
    image_xscale = player_facing();
}

obj_pogoeffect::obj_pogoeffect() : OneShot(spr_pogoeffect) { image_xscale = player_facing(); }

obj_zavozoanim::obj_zavozoanim() : OneShot(spr_zavozo_opendoor, 0.5) { depth = player1().depth + 1; }

// Any sprite but the idle one stops on its last frame and stays.
void obj_zavozoanim::animation_end() {
    if (sprite_index == spr_zavozo_idle1) return instance_destroy(*this);
    image_speed = 0;
    image_index = image_number() - 1;
}

obj_sweat::obj_sweat() { drawn_as(*this, spr_sweat); }

void obj_sweat::step() {
    const obj_baddie* enemy = followid.get();
    if (!enemy || !(enemy->sprite_index == enemy->scaredspr)) return instance_destroy(*this);
    x = enemy->x - 50 * enemy->image_xscale;
    y = enemy->y - 50;
    image_xscale = double(enemy->image_xscale);
}
