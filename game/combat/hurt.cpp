// What follows a hit: thrown back, frozen in the hit and flung away, or flattened

#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Frames of protection afterwards
constexpr int safe_after_hurt = 80, safe_after_stun = 60, safe_after_flight = 15;

// The speed built up is gone, and the landing animation is marked as done only if he is in the
// air.
void forget_move(obj_player& player) {
    player.mach2 = 0;
    player.jumpstop = player.crouchAnim = false;
    player.jumpAnim = true;
    player.landAnim = !player.grounded;
}

// Set again in every frame: what they count begins when the state ends.
void protect(obj_player& player, int frames) {
    player.hurted = true;
    player.alarm[obj_player::blinks_off] = 2;
    player.alarm[obj_player::protection_ends] = frames;
}

// The sprite tells the direction: spr_hurt is thrown backwards, spr_hurtjump forwards. With
// another sprite, hsp stays as it was.
void scr_player_hurt(obj_player& player) {
    if (player.sprite_index == player.spr_hurt)  // also of those who have no other
        player.hsp = -player.xscale * player.movespeed;
    else if (player.sprite_index == player.spr_hurtjump)
        player.hsp = player.xscale * player.movespeed;
    forget_move(player);
    player.freefallsmash = 0;
    protect(player, safe_after_hurt);
    // The vsp check keeps the state going in a frame where he is still grounded but already moving
    // up.
    if (player.grounded && player.vsp > 0) {
        player.movespeed = 0;
        player.state = normal;
    }
    // Takes effect in the next frame, as hsp has been set from movespeed above.
    if (scr_solid(player, player.x + player.hsp, player.y)) player.movespeed = 0;
    player.image_speed = 0.35;
}

// Holds the player trembling on the spot for hitLag frames, then starts the flight with the hithsp
// and hitvsp stored for it and hands over to scr_player_thrown.
void scr_player_hit(obj_player& player) {
    player.hsp = player.vsp = 0;
    tremble(player);
    player.xscale = player.hitxscale;
    player.image_speed = 0;
    // With a hitLag of 5, four frames return here and the fifth flings him away. At 0 or less it
    // happens in the first frame.
    if (--player.hitLag > 0) return;

    cry_out(player);
    player.image_speed = 0.35;
    // The trembling has moved him by up to 4 pixels, so the flight starts from the stored spot.
    player.x = player.hitX;
    player.y = player.hitY;
    // If there is room above, he is lifted off the floor, so that he counts as airborne when the
    // flight begins.
    if (!meets<obj_solid>(player, 0, -1)) {
        player.y -= 1;
        player.grounded = false;
    }
    if (scr_solid(player, player.x, player.y)) player.y -= 5;
    // Only the size of hithsp matters. The side comes from hitxscale, since scr_player_thrown
    // flies against xscale.
    player.movespeed = std::abs(player.hithsp);
    player.vsp = player.hitvsp;
    player.state = thrown;
}

// Beaten for good, it stays where it lands.
bool is_beaten(const obj_player& player) {
    return shows(player, {spr_player_outofpizza1, spr_player_outofpizza2, spr_player_outofpizza3,
                          spr_player_outofpizza4});
}

void scr_player_thrown(obj_player& player) {
    player.image_speed = 0.35;
    player.hsp = -player.xscale * player.movespeed;
    // Off a wall he turns round with half the speed, 12 becoming 6. As hsp is already set, the new
    // direction shows one frame later.
    if (!player.grounded && meets<obj_solid>(player, -player.xscale)) {
        player.xscale = -player.xscale;
        player.movespeed /= 2;
    }
    if (player.grounded && player.vsp > -1) {
        player.hsp = 0;
        if (player.sprite_index == spr_player_outofpizza2) show(player, spr_player_outofpizza3);
    }
    // A beaten player is kept out of this branch, so he never gets back to normal from here.
    if (player.grounded && player.vsp > 0 && !is_beaten(player)) {
        player.movespeed = player.hitstunned = 0;
        player.sprite_index = player.spr_idle;
        player.inv_frames = true;
        player.alarm[obj_player::invincibility_ends] = safe_after_flight;
        player.state = normal;
    }
    // The four sprites run in order: 1 gives way to 2 at its end, 2 to 3 on the ground above, and
    // 3 to 4 at its end.
    if (ended(player, spr_player_outofpizza1)) show(player, spr_player_outofpizza2);
    if (ended(player, spr_player_outofpizza3)) show(player, spr_player_outofpizza4);
}

void scr_player_stunned(obj_player& player) {
    player.hsp = player.movespeed = 0;
    forget_move(player);
    protect(player, safe_after_stun);
    player.image_speed = 0.35;
    // The animation's length is the length of the stun; the mask and sprite are put back only
    // then.
    if (!player.on_last_frame()) return;
    player.mask_index = spr_player_mask;
    show(player, player.spr_idle);
    player.state = normal;
}

void scr_player_blockstance(obj_player& player) {
    player.hsp = Approach(player.hsp, 0, 0.5);
    player.movespeed = 0;
    if (ended(player, spr_player_airattackstart)) player.sprite_index = spr_player_airattack;
    // Lasts while the attack key is held, but the starting animation plays to its end even if the
    // key is let go.
    if (player.key_attack || player.sprite_index == spr_player_airattackstart) return;
    player.landAnim = false;
    player.state = normal;
}

const PlayerState states[] = {
    {hurt, scr_player_hurt, low | handless | slips_away | backwards},
    {hit, scr_player_hit},
    {thrown, scr_player_thrown, backwards},
    {stunned, scr_player_stunned, other_form | low},
    {blockstance, scr_player_blockstance},
};

}  // namespace
