// Blocks that come back: dough rises again where it was torn out, and cheese platforms reform. They close on
// nobody.

#include "game/effects/effects.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/roster/monsters.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"

namespace {

SPRITE(spr_bigdoughblock);
SPRITE(spr_doughblock);
SPRITE(spr_cheeseblock);
SPRITE(spr_cheeseblock_falling);
SPRITE(spr_cheeseblock_reform);

constexpr double rises_after = 70, reforms_after = 100;  // frames
constexpr int makes_room = 64;                           // pixels

// Keeps the place of a block until there is room for it
struct obj_destroyable_respawner : Marker {
    // Works without help from the broken block: DoughBlock::destroyed() fills in the kind, the
    // wait and the shape, and from then on only this marker knows what belongs here.
    OBJECT(obj_destroyable_respawner, Marker)
    void step() override {
        // The wait comes first and returns. With the 70 that destroyed() sets, steps 1 to 70 count
        // down and the 71st is the first that may bring the block back.
        if (spawn_buffer > 0) {
            --spawn_buffer;
            return;
        }
        // Asked again in every step, so a player who stays holds the block off for as long as he
        // likes. Without content the marker makes nothing.
        if (!content || somebody_is_here()) return;
        auto& block = instance_create(x, y, content);
        // Shape first, then the search for enemies: the block's box depends on its sprite and
        // scales.
        block.sprite_index = sprite_index;
        block.image_xscale = image_xscale;
        block.image_yscale = image_yscale;
        // Enemies don't stop it. It shoves them aside, or they would walk on the spot in there.
        with_met<obj_baddie>(block, x, y, [](obj_baddie& enemy) { step_out_of_block(enemy, makes_room); });
        create_particle(x, y, particle_genericpoof);
        instance_destroy(*this);
    }

    Kind content = nullptr;
    double spawn_buffer = 0;

  private:
    // A crouching player has to be able to stand up in front of the block.
    bool somebody_is_here() const {
        bool any = touches<obj_haystack>(*this);
        with<obj_player>([&](obj_player& player) {
            // The standing mask is worn just for the test and the player's own goes back at once,
            // or a crouching player would keep the tall box.
            const Sprite worn = player.mask_index;
            player.mask_index = spr_player_mask;
            any |= overlap(bbox(), player.bbox());
            player.mask_index = worn;
        });
        return any;
    }
};

struct obj_bigspaceblock : DoughBlock {
    OBJECT(obj_bigspaceblock, DoughBlock)
    obj_bigspaceblock() : DoughBlock(spr_bigdoughblock, spr_bigdoughblockdead) {}
};
struct obj_smallspaceblock : DoughBlock {
    OBJECT(obj_smallspaceblock, DoughBlock)
    obj_smallspaceblock() : DoughBlock(spr_doughblock, spr_doughblockdead) {}
};

// Crumbles under whoever stands on it
struct obj_destructibleplatform : obj_solid {
    OBJECT(obj_destructibleplatform, obj_solid)
    obj_destructibleplatform() { drawn_as(*this, spr_cheeseblock, 0, 0); }
    void step() override {
        // Goes before the countdown, so the step in which the block breaks apart already counts:
        // reset is set to 100 and drops to 99.
        if (on_last_frame()) end_animation();
        // A speed of 0 marks a block nobody has stepped on. Once it runs, stepping off again
        // doesn't stop it.
        if (sprite_index == spr_cheeseblock && image_speed == 0 && is_stood_on()) image_speed = 0.35;
        if (sprite_index != spr_cheeseblock_falling) return;
        if (reset > 0) --reset;
        if (reset <= 0 && place_is_free()) show(spr_cheeseblock_reform, Sprite());
    }

  private:
    void show(Sprite sprite, Sprite mask) {
        sprite_index = sprite;
        mask_index = mask;
        image_index = 0;
        image_speed = 0.35;
    }
    void end_animation() {
        if (sprite_index == spr_cheeseblock) {
            show(spr_cheeseblock_falling, spr_masknull);
            reset = reforms_after;
        } else if (sprite_index == spr_cheeseblock_reform) {
            show(spr_cheeseblock, Sprite());
            image_speed = 0;
        } else {
            image_speed = 0;  // it falls once
        }
    }
    bool is_stood_on() const {
        return place_meeting<obj_player>(*this, x, y - 1) || place_meeting<obj_pizzaballOLD>(*this, x, y - 1);
    }
    bool place_is_free() {
        // A fallen block wears spr_masknull, so it borrows the whole block's mask to measure its
        // place. The null mask is right to put back because step() asks only while the block is
        // fallen.
        mask_index = spr_cheeseblock;
        const Box place = bbox();
        mask_index = spr_masknull;
        static const Kind tomato = find_kind("obj_clownmato");
        for (Kind kind : {kind_of<obj_player>, kind_of<obj_pizzaball>, kind_of<obj_monster>, tomato})
            if (any_in(place, kind)) return false;
        return true;
    }

    double reset = reforms_after;
};

}  // namespace

void DoughBlock::destroyed() {
    fly_off(*this, remains);
    remove_decorations(*this);
    play_break_sound();

    auto& place = instance_create<obj_destroyable_respawner>(x, y);
    // The kind of the block itself, not of the shared base, so a large one comes back large.
    place.content = kind();
    place.spawn_buffer = rises_after;
    // Sprite and scales also give the marker the block's box, which somebody_is_here() tests.
    place.sprite_index = sprite_index;
    place.image_xscale = image_xscale;
    place.image_yscale = image_yscale;
}
