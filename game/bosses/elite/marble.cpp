/*
 * Drops marble blocks into the room and settles what becomes of them. A block dropped for a plinth
 * is linked to it, and to the landing spot nearest to the block. Once it rests it makes a solid in
 * its own shape; its destruction removes that solid and leaves a statue as the plinth's new
 * occupant, so the plinth stays taken.
 */
#include "game/bosses/elite/marble.h"

#include "game/bosses/elite/elite.h"
#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/effects/effects.h"
#include "game/player/obj_player.h"
#include "game/player/player_sounds.h"
#include "runtime/collision.h"

namespace {

constexpr double above_room = -64;

}  // namespace

obj_pepper_marbleblock& drop_marble(double x) {
    return instance_create<obj_pepper_marbleblock>(x, above_room);
}

void drop_marble_near(const Instance& boss) {
    auto* spot = instance_nearest<obj_pepper_marblespot>(boss.x, boss.y);
    // A taken plinth is swapped for a random free one. With none free, draw_one() gives nullptr
    // and nothing falls.
    if (spot && spot->blockID)
        spot =
            draw_one<obj_pepper_marblespot>([](const obj_pepper_marblespot& each) { return !each.blockID; });
    if (!spot) return;
    auto& block = drop_marble(spot->x);
    block.parentID = instance_nearest<obj_pepper_groundpoundspot>(block.x, block.y);
    block.spotID = spot;
    spot->blockID = block;
}

void obj_pepper_marbleblock::step() {
    scr_collide(*this);
    // The solid is made once, and not while a player overlaps the block, or it would appear around
    // him.
    if (!rests() || blockID || touches<obj_player>(*this)) return;
    auto& block = instance_create<obj_solid>(x, y);
    block.sprite_index = block.mask_index = Sprite(sprite_index);
    blockID = block;
    scr_soundeffect(sfx_groundpound);
    create_particle(x, y, particle_landcloud);
}

void obj_pepper_marbleblock::destroyed() {
    if (blockID) instance_destroy(*blockID);
    // A block dropped without a plinth, as the one for the boss's end is, leaves no statue.
    if (spotID) spotID->blockID = instance_create<obj_pepper_marblestatue>(x, y);
}

void obj_pepper_marblestatue::step() { scr_collide(*this); }

namespace {

// Whoever has won may still stand in it when his pose ends.
const OnTouch<obj_pepper_marbleblock, obj_player> falls_on_player([](obj_pepper_marbleblock& block,
                                                                     obj_player& player) {
    if (instance_exists<EliteBoss>()) scr_hurtplayer(player, block);
});

// Whoever has one hit left is buried under it; others are pushed aside.
const OnTouch<EliteBoss, obj_pepper_marbleblock> buries([](EliteBoss& boss, obj_pepper_marbleblock& block) {
    if (boss.state == actor_state::walk && boss.elitehit <= 1 && block.rests()) {
        boss.elitehit = 0;
        instance_destroy(boss);
    } else if (!boss.leaps()) {  // or he would miss his spot, and fall out of the room
        boss.x -= 1;
    }
});

}  // namespace
