#include <algorithm>

#include "game/effects/effect_objects.h"
#include "game/level_objects/hazards.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

void hold(obj_player& player) {
    show(player, player.spr_hurt);
    player.movespeed = 0;  // or the hurt that frees him would throw him back as fast as he ran in
    player.state = bossintro;
}

const OnTouch<obj_beartrap, obj_player> caught([](obj_beartrap& trap, obj_player& player) {
    trap.snap_at(player);
});

}  // namespace

void obj_beartrap::snap_at(obj_player& player) {
    if (drop || prisoner || !is_within_reach(player) || player.state == bossintro) return;
    prisoner = player;
    image_speed = 0.35;
    hold(player);
    instance_create<obj_spikehurteffect>(player.x, player.y);
    instance_create<obj_press>(x, y - 75).ID = *this;
}

bool obj_beartrap::holds_somebody() const { return bool(prisoner); }

void obj_beartrap::step() {
    if (image_speed > 0 && on_last_frame()) image_speed = 0;
    if (drop) {
        vsp = std::min(vsp + grav, 20.0);
        y += vsp;
        return;
    }
    obj_player* player = prisoner.get();
    if (!player) return;
    if (player->state != bossintro) {  // something else has taken it
        prisoner = {};
        image_index = 0;
        y = ystart;  // he may have been in the middle of a hop
        return;
    }
    player->hsp = 0;
    // His state forgets that he was hit just now, and he would be hit again and again.
    player->hurted = player->alarm[obj_player::protection_ends] > 0;
    y = double(player->y);
    if (player->grounded && (player->key_jump || player->key_attack2 || player->key_slap2)) {
        player->vsp = -4;
        press += 2;
    }
    if (press < 8) return;
    player->image_index = 0;
    player->alarm[8] = 60;
    player->state = hurt;
    drop = true;
}

// No hit tears him out of it, either.
void obj_beartrap::end_step() {
    if (obj_player* player = prisoner.get(); player && !drop && player->state == hurt) hold(*player);
}

void obj_beartrap::outside_room() {
    if (drop) instance_destroy(*this);
}

void obj_beartrap::room_end() {
    if (obj_player* player = prisoner.get(); player && player->state == bossintro) player->state = normal;
}
