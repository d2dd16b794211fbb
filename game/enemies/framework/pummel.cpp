// Held before a player's fists: blow after blow, until one of them sends it flying.

#include "game/combat/hit_stop.h"
#include "game/combat/sounds.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/held.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double at_arms_length = 16;
constexpr double last_blow_ahead = 25, last_blow_up = -2;
constexpr double strong_blow = 2, strong_blow_ahead = 8, strong_blow_up = -14;
constexpr double reels = 100, protected_frames = 50;

// The hit points are tested before this blow takes one: an enemy with 1 left is at 0 after the
// first blow and is flung by the second. show() replaces spr_grab, and scr_enemy_pummel takes no
// further blow until that sprite is back.
void mash(obj_player& holder, obj_baddie& enemy) {
    show(holder, chance.one_of({holder.spr_suplexmash1, holder.spr_suplexmash2, holder.spr_suplexmash3,
                                holder.spr_suplexmash4}));
    if (enemy.hp <= 0) {
        holder.state = tackle;
        holder.movespeed = 5;
        enemy.state = stun;
        enemy.grav = 0;
        // The enemy faces its holder, so minus its image_xscale points away from the fists: a
        // holder with xscale 1 gives it -1, and hsp becomes 25.
        enemy.hsp = -last_blow_ahead * enemy.image_xscale;
        enemy.vsp = last_blow_up;
    }
    --enemy.hp;
}

// Unlike in mash(), the damage comes before the test: 2 hit points become 0 and end in stun, 3
// become 1 and end in staggered.
void strike_strongly(obj_player& holder, obj_baddie& enemy, Sprite move, double movespeed, double vsp) {
    show(holder, move);
    holder.state = punch;
    holder.movespeed = movespeed;
    holder.vsp = vsp;
    leave_effect(holder, kind_of<obj_highjumpcloud2>);

    enemy.hp -= strong_blow;
    enemy.state = enemy.hp <= 0 ? stun : staggered;
    enemy.stunned = reels;
    enemy.stuntouchbuffer = protected_frames;
    enemy.hsp = -strong_blow_ahead * enemy.image_xscale;
    enemy.vsp = strong_blow_up;
}

}  // namespace

void scr_enemy_pummel(obj_baddie& enemy) {
    obj_player* found = holder_of(enemy);
    if (!found) return;
    obj_player& holder = *found;
    enemy.sprite_index = enemy.stunfallspr;
    enemy.image_xscale = -holder.xscale;
    enemy.x = holder.x + at_arms_length * holder.xscale;
    enemy.y = double(holder.y);
    if (holder.state != pummel) {
        // The grip is gone, so it reels. stagger_dir comes out as the holder's xscale, which makes
        // the hop in scr_enemy_staggered lead away from the holder.
        enemy.state = staggered;
        enemy.stagger_dir = -enemy.image_xscale;
        enemy.stagger_buffer = enemy.stagger_max;
        enemy.hsp = 0;
        return;
    }
    if (holder.sprite_index != holder.spr_grab) return;
    // key_slap2 goes first, whatever else is pressed. Without a blow the return below skips the
    // sound and the hit.
    if (holder.key_slap2) {
        mash(holder, enemy);
    } else if (holder.key_slap && holder.key_up) {
        strike_strongly(holder, enemy, spr_player_breakdanceuppercut, 2, -14);
    } else if (holder.key_slap && holder.key_down) {
        strike_strongly(holder, enemy, spr_player_breakdancestart, 9, -4);
    } else {
        return;
    }
    scr_soundeffect(sfx_punch);
    show_hit(holder, 1);
}
