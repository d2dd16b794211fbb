// Rats that sit in the way. Only a player who isn't himself scares them off; the tumbling ones want a tumble.

#include "game/combat/hitboxes.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/roster/enemies.h"
#include "game/level_objects/breaking.h"
#include "game/player/obj_player.h"
#include "game/progression/combo.h"
#include "game/transformations/bomb.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(sprite1029);  // the masks of small and of big ones
SPRITE(Sprite4024);
SPRITE(spr_ratdebris);
SOUND(sfx_ratdead);

constexpr double points_for_combo = 5;
constexpr double headroom = 12;  // pixels over a head that is only bumped
constexpr double spun_up = -6;

}  // namespace

void obj_ratblock::settings(Settings& with) {
    parent::settings(with);
    with.field("spr_idle", spr_idle);
    with.field("spr_dead", spr_dead);
}

void obj_ratblock::step() { take_shape(); }

// Runs every step, so the sprite follows spr_idle. The sprite is more than looks: tumbles and
// withstands_explosions go by it, and the mask is chosen with it, the small one for two sprites
// and the big one for the others.
void obj_ratblock::take_shape() {
    sprite_index = spr_idle;
    mask_index = is_any(spr_idle, spr_rattumbleblock, spr_ratblock6) ? sprite1029 : Sprite4024;
}

bool obj_ratblock::tumbles() const {
    return is_any(sprite_index, spr_rattumbleblock, spr_rattumbleblock_big);
}
// Only the small tumbling block holds out; the big one tumbles as well but can be blown up.
bool obj_ratblock::withstands_explosions() const { return sprite_index == spr_rattumbleblock; }

void obj_ratblock::broken() {
    const SpriteFacts &sits = facts(sprite_index), &flies = facts(spr_dead);
    // The block and the body may differ in size and origin, so they are matched by their middles.
    // A block at x 100, 64 wide with its origin at 0, has its middle at 132, or at 68 when
    // mirrored. A body 100 wide with its origin at 50 is then created right there.
    const Point middle{x + (sits.width / 2.0 - sits.origin_x) * image_xscale,
                       y + (sits.height / 2.0 - sits.origin_y) * image_yscale};
    auto& body =
        instance_create<obj_sausageman_dead>(middle.x - (flies.width / 2.0 - flies.origin_x) * image_xscale,
                                             middle.y - (flies.height / 2.0 - flies.origin_y) * image_yscale);
    body.sprite_index = spr_dead;
    body.image_xscale = double(image_xscale);
    body.image_yscale = double(image_yscale);
    scr_soundeffect(sfx_ratdead);
    reward_kill(points_for_combo);
    for (int piece = 0; piece < 3; ++piece) fling_debris(middle.x, middle.y, spr_ratdebris);
    instance_create<obj_bangeffect>(middle.x, middle.y);
    camera_shake(3, 3);
    charge_super_taunts();
}

namespace {

const OnTouch<obj_ratblock, obj_bombexplosion> blown_up([](obj_ratblock& block, obj_bombexplosion&) {
    if (!block.withstands_explosions()) instance_destroy(block);
});
const OnTouch<obj_ratblock, obj_canonexplosion> fired_at([](obj_ratblock& block,
                                                            obj_canonexplosion& explosion) {
    // Of these explosions, only those with their rat flag set break a block.
    if (explosion.rat && !block.withstands_explosions()) instance_destroy(block);
});
const BrokenBy<obj_ratblock, obj_morthitbox> pecked;

bool over_head_of(const obj_player& player, const Instance& block) {
    // Moves the player's box up by 12 pixels; if it meets the block there, the block is over his
    // head.
    return overlap(player.bbox_at(player.x, player.y - headroom), block.bbox());
}

// Decides whether this player breaks the block, but also acts on him in two cases: a spinning box
// is thrown upwards and a bomb goes off. Call it only for a block that will be destroyed when it
// returns true.
bool scares(obj_player& player, const obj_ratblock& block) {
    const bool tumbles = block.tumbles() && player.sprite_index == player.spr_tumble;
    const bool rolls = is_exactly<obj_rattumble>(block) && rolls_on_a_ride(player);
    // Stands before the test for transformations, so a player who merely tumbles or rides gets
    // through as well.
    if ((tumbles || rolls) && beside(block, player)) return true;
    // Lets cheesepepjump in by name beside the transformations, and turns mort and bombgrab away
    // before the switch.
    if (!(is_transformation(player.state) || player.state == cheesepepjump) ||
        is_any(player.state, mort, bombgrab) || !next_to(block, player))
        return false;

    switch (player.state) {
        case barrel:
        case cheesepep:
        case cheesepepjump:
        case cheesepepstick:
        case cheesepepstickside:
        case cheesepepstickup:
            // These states break tumbling blocks too, but not one that is only bumped from below.
            return !over_head_of(player, block);
        case boxxedpepspin:
            player.vsp = spun_up;
            return true;
        case bombpep:
            // While either of these two sprites shows, the bomb isn't set off and the block stays.
            if (is_any(player.sprite_index, player.spr_bombpepend, player.spr_bombpepintro)) return false;
            set_off_bomb(player, 0);
            return true;
        case gotoplayer:
        case tube:
        case actor:
        case boxxedpep:
        case boxxedpepjump:
        case knightpep:
        case knightpepbump:
            return false;
        default:
            // The remaining transformations scare off plain rats but not the tumbling ones.
            return !block.tumbles();
    }
}

}  // namespace

void scr_ratblock_destroy(obj_ratblock& block) {
    with<obj_boulder>([&](const obj_boulder& boulder) {
        if (beside(block, boulder)) instance_destroy(block);
    });
    with<obj_player>([&](obj_player& player) {
        // A boulder or the other player may have destroyed the block already. Asking that first
        // also spares this player the side effects of scares.
        if (block.alive() && scares(player, block)) instance_destroy(block);
    });
}
