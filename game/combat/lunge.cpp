// A chain of lunging punches of an earlier moveset, each at somebody who still flies from the last one. No
// move begins it any more; whoever is put into it gets through it.

#include <algorithm>
#include <vector>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/breaking.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

SPRITE(spr_lungehitbox);

constexpr double again = 60;  // frames that a press waits for the next lunge
constexpr double speed_after_hit = 6, slow_down = 0.1;
constexpr double reach = 24, hits_until = 3;  // pixels ahead; frames of the animation
constexpr double hit_frames = 5, harmless = 10;
constexpr double meets_again = 60, meets_above = 180;  // in so many frames, and pixels higher
constexpr double ledge = 32;

struct obj_lungehitbox : PlayerHitbox {
    OBJECT(obj_lungehitbox, PlayerHitbox)
    obj_lungehitbox() : PlayerHitbox(spr_lungehitbox) {}
    void step() override {
        parent::step();
        // The parent's step has put it back on the player, so the reach doesn't add up from frame
        // to frame. It may also have destroyed it, hence the check.
        if (alive()) x += reach * image_xscale;
    }

  protected:
    bool lasts(const obj_player& owner) const override {
        // A hit puts the player into hitstop, and the fist has to outlive that to be there when
        // the lunge goes on.
        return is_any(owner.state, lungeattack, hitstop, grabdash);
    }
};

// Kept for each player and emptied with every new lunge, so that the same enemy can be hit again
// by the next one but not twice by this one.
struct Lunge {
    std::vector<InstanceId> hitlist;  // whom this one has hit already
    bool hit_connected = false;
    Ref<Instance> fist;
};
Memory<Lunge> lunges;
// Starting a lunge doesn't reset this, so it grows along the chain.
Memory<int> lunge_hits;  // in this run

void lunge(obj_player& player) {
    lunges[player] = {};
    // The press is used up, so the next lunge needs another one.
    player.input_attack_buffer = 0;
    randomize_animations(player, {player.spr_suplexmash1, player.spr_suplexmash2, player.spr_suplexmash3,
                                  player.spr_suplexmash4, spr_player_lungehit, spr_player_lungestart,
                                  spr_player_lungeattack, player.spr_punch});
    // The state may be lungeattack already, so the animation has to be rewound by hand.
    player.image_index = 0;
    player.state = lungeattack;
}

// Up, down or ahead, as the keys say
void DoFinisher(obj_player& player) {
    lunges[player] = {};
    player.finisher = false;
    player.input_finisher_buffer = 0;
    // Up wins over down. Down together with the direction he faces counts as ahead, and so does no
    // key at all.
    if (player.key_up) {
        player.state = punch;
        show(player, spr_player_breakdanceuppercut);
        player.movespeed = 6;
        player.vsp = -16;
        player.hsp = player.xscale * player.movespeed;
        burst(player, particle_jumpcloud);
    } else if (player.key_down && held_direction(player) != player.xscale) {
        player.state = tumble;
        show(player, player.spr_breakdance);
        player.movespeed = 4;
        player.vsp = 10;
    } else {
        player.state = punch;
        show(player, spr_player_lungehit);
        player.movespeed = 14;
        leave_effect(player, kind_of<obj_superdashcloud>);
        burst(player, particle_grabcloud);
    }
}

void scr_player_lungeattack(obj_player& player) {
    player.image_speed = 0.35;
    if (player.sprite_index == spr_player_backflip) {
        player.movespeed = Approach(player.movespeed, 0, slow_down);
    } else {
        player.hsp = player.xscale * player.movespeed;
        // After a hit he drifts on at a steady speed without falling, which is what the enemy's
        // flight path is reckoned with.
        if (lunges[player].hit_connected) {
            player.movespeed = speed_after_hit;
            player.vsp = 0;
        }
    }
    // Returns before the press is stored, so a supercharged slap becomes a grab dash and not the
    // next lunge.
    if (player.key_slap2 && player.supercharged) return start_grab_dash(player, spr_player_lunge, 5);
    if (player.key_slap2) player.input_attack_buffer = again;
    keep_effect<obj_lungehitbox>(player, lunges[player].fist);

    const bool goes_on = player.input_attack_buffer > 0;
    const bool hit_connected = lunges[player].hit_connected;
    // A hit lets him cut the animation short: with 10 frames he can go on once image_index is
    // above 6. After a miss he has to wait for the last frame.
    const bool can_go_on =
        hit_connected ? player.image_index > player.image_number() - 4 : player.on_last_frame();
    // A finisher comes before the next lunge if both are waiting, and it needs a hit in this
    // lunge.
    if (can_go_on && hit_connected && player.finisher && player.input_finisher_buffer > 0) {
        DoFinisher(player);
    } else if (can_go_on && goes_on) {
        lunge(player);
    } else if (player.on_last_frame()) {
        player.state = normal;
        lunges[player] = {};
    }
}

// It flies to where the player will be in a second, and higher.
const OnTouch<obj_baddiecollisionbox, obj_lungehitbox> hit_by_lunge([](obj_baddiecollisionbox& box,
                                                                       obj_lungehitbox& fist) {
    obj_player* player = fist.playerid.get();
    obj_baddie* enemy = box.baddieID.get();
    // Only the first frames of the animation strike, and an enemy still frozen in a hit is passed
    // over.
    if (!player || !enemy || !enemy->hittable || !is_any(player->state, lungeattack, grabdash) ||
        player->image_index > hits_until || enemy->state == hit)
        return;
    // Set before the flight is worked out below, which uses it. It also slows him at an enemy that
    // this lunge has hit already.
    player->movespeed = speed_after_hit;
    // The list is asked first, so that weapon_hurts() isn't called again for an enemy already on
    // it.
    if (std::ranges::count(lunges[*player].hitlist, enemy->id()) > 0 ||
        !weapon_hurts(box, fist, {.invtime = harmless, .hitLag = hit_frames}))
        return;
    enemy->hp += 0.5;  // only half a hit
    // For a player at x 100 facing right, the meeting point is 100 + 6.5 * 60 = 490. An enemy at
    // 130 and at the same height gets hithsp (490 - 130) / 60 = 6 and hitvsp -180 / 60 = -3.
    const double ahead = (player->movespeed + 0.5) * meets_again * player->xscale;
    enemy->hithsp = (player->x + ahead - enemy->x) / meets_again;
    enemy->hitvsp = (player->y - meets_above - enemy->y) / meets_again;

    // Must come before the hit is noted, as lunge() empties the record. It must also precede
    // stop_for_hit(), which stores the state to go back to: a stored grabdash would not come back
    // as a lunge.
    if (player->state == grabdash) lunge(*player);
    lunges[*player].hitlist.push_back(enemy->id());
    lunges[*player].hit_connected = true;
    ++lunge_hits[*player];
    // Cleared before the stop, which stores vsp and gives it back at its end.
    player->vsp = 0;
    stop_for_hit(*player, hit_frames);
    scr_soundeffect(sfx_punch);
    // The division drops the remainder: 2 stars for the first four hits, 3 from the fifth, 4 from
    // the tenth.
    drop_pieces<obj_slapstar>(2 + lunge_hits[*player] / 5, fist.x, fist.y);
});

// The last of them: whoever it meets is held, and done for.
void scr_player_lungegrab(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    player.vsp = 0;
    player.image_speed = 0.35;
    // Breakable blocks ahead don't end the move. Where ledge_bump() returns true at a solid wall,
    // he hops off with a small bounce.
    if (wall_in_front(player) && !meets<obj_destructibles>(player, player.xscale) &&
        ledge_bump(player, ledge)) {
        player.vsp = -4;
        player.sprite_index = player.spr_suplexbump;
        player.state = jump;
        instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
    } else if (player.on_last_frame()) {
        player.state = normal;
    }
}

const PlayerState states[] = {{lungeattack, scr_player_lungeattack, blurs | rams},
                              {lungegrab, scr_player_lungegrab}};

}  // namespace
