// Each of these gives way to one kind of attack, and its look says to which.

#include "game/combat/hitboxes.h"
#include "game/combat/junk.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/devtools/custom_level.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/one_way_block.h"
#include "game/level_objects/sounds.h"
#include "game/player/obj_player.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_cheeseballblock);
SPRITE(spr_barrelblock);
SPRITE(spr_enemyblock);
SPRITE(spr_glassblock);

constexpr double cell = 32;

// Takes the one tile at the block's own corner from both layers. A room that lacks one of the
// layers is fine; it is skipped.
void clear_cell(const Instance& block) {
    for (std::string_view name : {"Tiles_1", "Tiles_2"})
        if (Layer* layer = room::layer(name)) scr_destroy_tile(block.x, block.y, *layer);
}

}  // namespace

// These two are covered by tiles.

void obj_rollblock::broken() {
    drop_pieces<obj_debris>(4, x + 16, y);
    play_break_sound();
}

void obj_rollblock::destroyed() {
    parent::destroyed();
    remove_edited_decoration(*this);
    // Goes over the block's whole area in steps of 32, so a stretched block uncovers all of its
    // cells. The fightball block below clears just one.
    for (std::string_view name : {"Tiles_1", "Tiles_2"}) scr_destroy_tiles(*this, cell, name);
}

void obj_fightballblock::room_start() {
    // On a later visit the tiles are back, and broken() isn't there to clear them. It has to come
    // before parent::room_start(), which deals with the block itself.
    if (remembers(global.saveroom, *this)) clear_cell(*this);
    parent::room_start();
}

void obj_fightballblock::broken() {
    drop_pieces<obj_debris>(4, x + 16, y);
    // The same clearing as in room_start(), here for the moment of the break.
    clear_cell(*this);
    play_break_sound();
}

void obj_fightballblock::destroyed() {
    parent::destroyed();
    remove_edited_decoration(*this);
}

namespace {

// Waits for a player who comes at its side in the right shape
struct ShapeBlock : Block {
    // The kinds below differ only in the sprite and the player state they pass in; looking,
    // breaking and pieces are shared.
    OBJECT(ShapeBlock, Block)
    explicit ShapeBlock(Sprite sprite = {}, actor_state shape = normal) : shape(shape) {
        drawn_as(*this, sprite);
    }

    void step() override {
        with<obj_player>([&](const obj_player& player) {
            // Both must hold in the same step: the right state, and a place at the side. Standing
            // on top in the right shape does nothing here.
            if (player.state == shape && beside(*this, player)) instance_destroy(*this);
        });
    }

  protected:
    void broken() override {
        // From the middle, so the pieces fit whatever size the sprite has.
        const Point middle = middle_of(*this);
        drop_pieces<obj_debris>(4, middle.x, middle.y);
    }

  private:
    actor_state shape;
};

struct obj_cheeseballblock : ShapeBlock {
    OBJECT(obj_cheeseballblock, ShapeBlock)
    obj_cheeseballblock() : ShapeBlock(spr_cheeseballblock, cheeseball) {}
};

struct obj_barrelblock : ShapeBlock {
    OBJECT(obj_barrelblock, ShapeBlock)
    obj_barrelblock() : ShapeBlock(spr_barrelblock, barrel) {}
};

}  // namespace

void obj_mortblock::step() {
    with<obj_shotgunbullet>([&](const obj_shotgunbullet& spit) {
        // Looks one step ahead, upwards or downwards by spdh and sideways by spd, each on its own.
        // With a spd of 10 and facing left, the spit is tried at x - 10. Bullets that wear another
        // sprite are passed over.
        if (spit.sprite_index == spr_mortprojectile &&
            (overlap(spit.bbox_at(spit.x, spit.y - spit.spdh), bbox()) ||
             overlap(spit.bbox_at(spit.x + spit.image_xscale * spit.spd, spit.y), bbox())))
            instance_destroy(*this);
    });
}

void obj_mortblock::broken() { drop_pieces<obj_debris>(4, x, y); }

void obj_shotgunblock::broken() {
    const Box box = bbox();
    for (int piece = 0; piece < 3; ++piece) {
        // Each piece starts anywhere in the block's box and flies off in a direction of its own,
        // up to 5 sideways and 10 up or down.
        auto& debris =
            instance_create<obj_debris>(random_range(box.left, box.right), random_range(box.top, box.bottom));
        debris.hsp = random_range(-5, 5);
        debris.vsp = random_range(-10, 10);
    }
    add_break_sound();
}

namespace {

// A second way to break it, beside the spit that step() looks for.
const BrokenBy<obj_mortblock, obj_morthitbox, obj_heavyexplosion> pecked;
const BrokenBy<obj_shotgunblock, obj_player> touched;

// Bodies and junk that are thrown at it. It feels them first: a body that finds a wall in its way is done
// for.
struct obj_enemyblock : Block {
    OBJECT(obj_enemyblock, Block)
    obj_enemyblock() { drawn_as(*this, spr_enemyblock, -1); }

    // Begins before the ordinary steps, in which bodies move and meet walls.
    void begin_step() override {
        with<obj_baddie>([&](const obj_baddie& enemy) { feel(enemy, enemy.thrown); });
        // Enemies and junk share feel(), but each has its own thrown flag, so it is handed over.
        with<obj_junk>([&](const obj_junk& junk) { feel(junk, junk.thrown); });
    }

  protected:
    void broken() override {
        const Point middle = middle_of(*this);
        drop_pieces<obj_debris>(7, middle.x, middle.y);
        remove_decorations(*this);
        add_break_sound();
    }

  private:
    void feel(const Actor& thing, bool thrown) {
        // Who isn't thrown is dismissed at once. Otherwise the two axes are tried apart: a body 12
        // pixels away with an hsp of 15 would reach 3 pixels in, and that breaks the block before
        // it gets there.
        if (thrown && (next_to(*this, thing) ||  // thrown from nearby, it has been stopped already
                       overlap(thing.bbox_at(thing.x + thing.hsp, thing.y), bbox()) ||
                       overlap(thing.bbox_at(thing.x, thing.y + thing.vsp), bbox())))
            instance_destroy(*this);
    }
};
const BrokenBy<obj_enemyblock, obj_player> walked_into;

struct obj_glassblock : Block {
    OBJECT(obj_glassblock, Block)
    obj_glassblock() { drawn_as(*this, spr_glassblock); }

  protected:
    void broken() override {
        // Six shards, scattered up to 10 pixels around the block's origin rather than its middle.
        for (int piece = 0; piece < 6; ++piece)
            instance_create<obj_glassdebris>(x + random_range(-10, 10), y + random_range(-10, 10));
        remove_decoration(x, y);
    }
};
const BrokenBy<obj_glassblock, obj_bombexplosion, obj_shotgunbullet, obj_swordhitbox> shattered;
// The hand is used up by the glass, unlike the explosions, bullets and swords above, which this
// code leaves as they are.
const OnTouch<obj_glassblock, obj_slaphitbox> slapped([](obj_glassblock& block, obj_slaphitbox& hand) {
    instance_destroy(hand);
    instance_destroy(block);
});

}  // namespace

// One-way blocks

void obj_onewaybigblock::create() {
    // The editor shows the block without a wall. A stretched block gets none either, as the wall's
    // place is worked out for a scale of 1 or -1.
    if (room::current() == rm_editor || std::abs(image_xscale) != 1) return;
    // A mirrored block reaches to the left of its origin. At x = 320 the wall starts at 320 when
    // it faces right and at 288 when it faces left.
    auto& wall = instance_create<obj_solid>(image_xscale > 0 ? double(x) : x - cell, y);
    wall.image_yscale = 2;
    // Remembered so that destroyed() can take the wall away; otherwise it would stay behind, solid
    // and unseen.
    solid_inst = wall;
}

void obj_onewaybigblock::destroyed() {
    if (room::current() == rm_editor) return;
    parent::destroyed();
    // Empty when create() made no wall.
    if (solid_inst) instance_destroy(*solid_inst);
}

void obj_onewaybigblock::break_from(double from_x, double from_y) {
    // This makes it one-way. The line starts 35 pixels to the open side, just past the 32 of the
    // wall. At x = 320, facing right, that is 355: a breaker at 400 has a free line, while one at
    // 250 is cut off by the block's own wall. The block itself is left out, but other solids in
    // between protect it too.
    if (!collision_line(x + 35 * image_xscale, y + 16 * image_yscale, from_x, from_y, kind_of<obj_solid>,
                        this))
        instance_destroy(*this);
}

void obj_onewaybigblock::broken() {
    // A dead body's flight is borrowed for the block, with the sprite changed.
    auto& body = instance_create<obj_sausageman_dead>(x + cell * image_xscale, y + cell);
    body.sprite_index = spr_bigdoughblockdead;
    play_break_sound();
}

namespace {

const OnTouch<obj_onewaybigblock, obj_player> run_into([](obj_onewaybigblock& block, obj_player& player) {
    // Who is being knocked about doesn't break it by being pushed against it.
    if (!is_any(player.state, hit, hitstop)) block.break_from(player.x, player.y);
});
// For breakers whose own position tells which side they come from.
template <class Breaker>
void break_from_there(obj_onewaybigblock& block, Breaker& breaker) {
    block.break_from(breaker.x, breaker.y);
}
const OnTouch<obj_onewaybigblock, obj_bombexplosion> blown_up1(break_from_there);
const OnTouch<obj_onewaybigblock, obj_playerexplosion> blown_up2(break_from_there);
const OnTouch<obj_onewaybigblock, obj_canonexplosion> blown_up3(break_from_there);
const OnTouch<obj_onewaybigblock, obj_swordhitbox> cut(break_from_there);
const OnTouch<obj_onewaybigblock, obj_swingdinghitbox> swung_at(break_from_there);
const OnTouch<obj_onewaybigblock, obj_morthitbox> pecked_at([](obj_onewaybigblock& block,
                                                               obj_morthitbox& beak) {
    block.break_from(beak.x, beak.y);
    // The beak bounces only if the block gave way, so break_from() has to be asked first.
    if (!block.alive()) beak.bounce();
});
// What reaches through the wall does nothing to it.
template <class Shot>
void withstand(obj_onewaybigblock&, Shot&) {}
const OnTouch<obj_onewaybigblock, obj_shotgunblast> blast_withstood(withstand);
const OnTouch<obj_onewaybigblock, obj_pistolbullet> pistol_withstood(withstand);
const OnTouch<obj_onewaybigblock, obj_shotgunbullet> shot([](obj_onewaybigblock& block,
                                                             obj_shotgunbullet& bullet) {
    // Judged by where it was fired. By the time it touches, the bullet may already be inside the
    // wall, and its position would no longer tell the side.
    block.break_from(bullet.xstart, bullet.ystart);
});

}  // namespace
