// Walls that aren't. The block itself is hidden: what goes when it breaks are the tiles.

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/sounds.h"
#include "game/player/obj_player.h"
#include "game/progression/hidden.h"
#include "runtime/draw.h"

namespace {

SPRITE(spr_secretdebris);

constexpr double cell = 32;

// Pictures of walls stay whole when a wall behind them breaks. Darkness before them shows where it is open.
struct obj_secretgap : Instance {
    OBJECT(obj_secretgap, Instance)
    void draw() override {
        constexpr double dark = 0.55;
        // The box is stored by SecretBlock::destroyed(), because the gap is given no sprite to
        // measure.
        draw::rectangle(place.left, place.top, place.right, place.bottom, c_black, dark);
    }

    Box place{};
};

// The common end of the blocks that hide behind tiles. The small block passes a step of 16, the
// big and the metal one 32.
void open_way(const Instance& block, double step, const TileLayers& layers) {
    scr_cutoff(block);
    scr_destroy_tile_arr(block, step, layers);
    scr_destroy_nearby_tiles(block);
    // Goes to every cover in the room, not just to those near the block.
    with<obj_secrettile>([](obj_secrettile& cover) { cover.wall_has_broken = true; });
}

}  // namespace

void SecretBlock::settings(Settings& with) {
    parent::settings(with);
    with.field("targettiles", targettiles);
    with.field("particlespr", particlespr);
    with.field("deadjohnsmoke", deadjohnsmoke);
    with.field("gapdepth", gapdepth);
}

void SecretBlock::destroyed() {
    parent::destroyed();
    // Zero means that no gap is wanted, so a gap can't be placed at depth 0 itself.
    if (gapdepth == 0) return;
    auto& gap = instance_create<obj_secretgap>(x, y);
    // The box has to be copied now, while the block still has its place and scales. The gap
    // outlives it.
    gap.place = bbox();
    gap.depth = gapdepth;
}

void obj_secretblock::room_start() {
    // Small ones are often set into the corners of tiles whose layers they don't name.
    if (remembers(global.saveroom, *this))
        for (std::string_view name : {"Tiles_1", "Tiles_2"})
            if (Layer* layer = room::layer(name)) scr_destroy_tile(x, y, *layer);
    parent::room_start();
}

void obj_secretblock::broken() {
    throw_debris(*this, {particlespr, 2});
    leave_smoke(*this, 1, deadjohnsmoke);
    play_break_sound();
}

void obj_secretblock::destroyed() {
    parent::destroyed();
    // Half a cell, where the larger blocks go by whole ones.
    open_way(*this, cell / 2, targettiles);
}

// Who stands in it waits there, unseen, until it breaks.
void obj_secretbigblock::room_start() {
    parent::room_start();
    // The parent may just have ended a block that is already broken. Enemies put into the secret
    // state then would wait for a break that doesn't come.
    if (!alive()) return;
    with_met<obj_baddie>(*this, x, y, [](obj_baddie& enemy) {
        enemy.secretjumped = false;
        // Kept aside so that the old value is still known after the wait.
        enemy.savedsecretinvincible = enemy.invincible;
        enemy.state = actor_state::secret;
    });
}

void obj_secretbigblock::broken() {
    throw_debris(*this, {particlespr, 8});
    leave_smoke(*this, 3, deadjohnsmoke);
    play_break_sound();
}

void obj_secretbigblock::destroyed() {
    // The parent goes first and leaves the gap, if there is one; then the tiles are opened over
    // the block's area.
    parent::destroyed();
    open_way(*this, cell, targettiles);
}

void obj_secretmetalblock::settings(Settings& with) {
    parent::settings(with);
    with.field("targettiles", targettiles);
    with.field("particlespr", particlespr);
}

void obj_secretmetalblock::broken() { break_like_metal(particlespr); }

void obj_secretmetalblock::destroyed() {
    parent::destroyed();
    open_way(*this, cell, targettiles);
}

void obj_secretdestroyable::destroyed() {
    // Leaves the tiles alone, unlike the blocks above: seven pieces fly from the middle, and the
    // decorations go with it.
    const Point middle = middle_of(*this);
    for (int piece = 0; piece < 7; ++piece)
        instance_create<obj_debris>(middle.x, middle.y).sprite_index = spr_secretdebris;
    remove_decorations(*this);
    play_break_sound();
}

namespace {

// These objects are never called by name. Making them is what ties a block to the things that
// break it.
const BrokenBy<obj_secretmetalblock, obj_player> whatever_it_does;
const BrokenBy<obj_secretdestroyable, obj_player, obj_bombexplosion, obj_shotgunbullet, obj_swordhitbox>
    at_a_touch;

}  // namespace
