// Pulling the shotgun out, and a moveset with the gun in both hands: to stand, jump, crouch and dash with it.

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/effects/shake.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/transformations/shotgun.h"

using enum actor_state;

namespace {

constexpr Sound shot("sfx_gunshot");

// walk_falls_back is the speed given on reaching walk_top, not a lower limit.
constexpr double walk_start = 2, walk_gains = 0.5, walk_top = 8, walk_falls_back = 6;
constexpr double jump_speed = -11, hop_speed = -8;
constexpr double crawl_speed = 4;
constexpr double dash_speed = 10, speed_after_dash = 6;

void walk(obj_player& player) {
    player.move = held_direction(player);
    // Uses the held direction instead of xscale, so letting go stops the player at once.
    player.hsp = player.move * player.movespeed;
}

// It never quite gets into a run.
void gain_speed(obj_player& player, double at_top) {
    // With at_top at 6 the speed climbs 6.5, 7, 7.5 and, instead of reaching 8, drops back to 6.
    // With at_top at 8, as in the free fall, it stays there.
    if (player.move == 0)
        player.movespeed = 0;
    else if (player.movespeed < walk_top && (player.movespeed += walk_gains) >= walk_top)
        player.movespeed = at_top;
}

// dir trails xscale. The callers that turn the player do so after this call, so a turn is noticed
// one step later and the speed then starts from new_speed.
void notice_turn(obj_player& player, double new_speed) {
    if (player.dir == player.xscale) return;
    player.dir = player.xscale;
    player.movespeed = new_speed;
}

void start_dash(obj_player& player) {
    // key_attack2 starts the dash; key_attack must then stay held for it to last.
    if (!player.key_attack2) return;
    player.state = shotgundash;
    show(player, player.spr_shotgunsuplexdash);
    player.movespeed = dash_speed;
}

// Standing

void pull_out(obj_player& player) {
    player.image_speed = 0.4;
    player.hsp = player.vsp = player.movespeed = 0;
    if (!player.on_last_frame()) return;
    show(player, player.spr_shotgunidle);
    // Ends in normal, not in shotgun: after the pullout the player has his usual moves.
    player.state = normal;
}

void show_stand(obj_player& player) {
    const Sprite sprite = player.move != 0 ? player.spr_shotgunwalk : player.spr_shotgunidle;
    // After a landing the land sprite is left to play to its last frame, even if the player
    // already walks.
    if (!player.landAnim) {
        if (player.grounded) player.sprite_index = sprite;
    } else if (player.on_last_frame()) {
        player.landAnim = false;
        show(player, sprite);
    }
}

void scr_player_shotgun(obj_player& player) {
    // The pullout shares the state shotgun and is known only by its sprite, so it must be caught
    // before show_stand replaces that.
    if (player.sprite_index == player.spr_shotgunpullout) return pull_out(player);
    remember_jump(player);
    notice_turn(player, walk_start);
    walk(player);
    if (player.move != 0) player.xscale = player.move;
    gain_speed(player, walk_falls_back);
    player.image_speed = player.movespeed < 3 ? 0.35 : player.movespeed < 6 ? 0.45 : 0.6;
    show_stand(player);

    // From here on the checks run in order and a later one overrides the state of an earlier: the
    // crouch, then the dash, then the shot.
    if (!player.grounded) {
        player.state = shotgunjump;
        show(player, player.spr_shotgunfall);
    } else if (jump_waits(player)) {
        // The waiting jump is used up here, or it would set off another one later.
        forget_jump(player);
        player.state = shotgunjump;
        show(player, player.spr_shotgunjump);
        player.jumpstop = false;
        player.vsp = jump_speed;
    }
    if (player.grounded && player.key_down) {
        player.state = shotguncrouch;
        show(player, player.spr_shotgungoduck);
    }
    start_dash(player);
    if (player.key_slap2) {
        scr_soundeffect(shot);
        // This leaves for shotgunshoot, which ends in normal or jump and not in one of the states
        // here.
        shoot_three(player);
    }
}

// In the air

void land(obj_player& player) {
    show(player, player.spr_shotgunland);
    player.landAnim = true;
    player.state = shotgun;
}

void shoot_in_air(obj_player& player) {
    if (!player.key_slap2) return;
    scr_soundeffect(shot);
    // Without down it is the plain shot. With down the pellets go below, and the player is thrown
    // up as fast as by a jump.
    if (!player.key_down) return shoot_three(player);
    player.state = shotgunfreefall;
    show(player, player.spr_shotgunjump1);
    player.vsp = jump_speed;
    shoot_pellets_down(player);
}

void scr_player_shotgunjump(obj_player& player) {
    player.image_speed = 0.35;
    walk(player);
    remember_jump(player);
    // Turning in the air costs all speed, while on the ground it restarts at 2.
    notice_turn(player, 0);
    if (player.move != 0) player.xscale = player.move;
    gain_speed(player, walk_falls_back);
    cut_jump(player);
    bump_head(player);

    // A jump pressed shortly before landing goes off here. It makes vsp negative, so the landing
    // below is skipped and the player leaves the ground again at once.
    if (player.grounded && jump_waits(player)) {
        forget_jump(player);
        player.vsp = jump_speed;
        player.jumpstop = false;
        show(player, player.spr_shotgunjump);
    }
    if (player.grounded && player.vsp > 0) land(player);
    start_dash(player);
    shoot_in_air(player);
    if (ended(player, player.spr_shotgunjump)) player.sprite_index = player.spr_shotgunfall;
}

// Crouching

void crawl(obj_player& player) {
    player.image_speed = 0.35;
    // The smaller mask lets the player fit under low ceilings, which is why standing up has to be
    // checked first.
    player.mask_index = spr_crouchmask;
    walk(player);
    // Set after walk, so the first step of a crouch still moves at the speed brought along.
    player.movespeed = crawl_speed;
    if (player.move != 0) player.xscale = player.move;
}

void show_duck(obj_player& player) {
    // The ducking animation plays through once before the still or the crawling sprite takes over.
    if (player.sprite_index == player.spr_shotgungoduck && !player.on_last_frame()) return;
    player.sprite_index = player.move != 0 ? player.spr_shotguncrawl : player.spr_shotgunduck;
}

void scr_player_shotguncrouch(obj_player& player) {
    crawl(player);
    remember_jump(player);
    show_duck(player);

    // In the air with a jump still waiting, neither branch runs: the player stays in the crouch
    // until he lands or the jump is forgotten.
    if (!player.grounded && !jump_waits(player)) {
        player.state = shotguncrouchjump;
        player.movespeed = 0;
        show(player, player.spr_crouchfall);
    } else if (player.grounded && jump_waits(player)) {
        forget_jump(player);
        show(player, player.spr_crouchjump);
        player.state = shotguncrouchjump;
        player.jumpstop = false;
        player.vsp = hop_speed;
    }
    // With no room overhead the player stays down even when the key is released. A hop begun just
    // above has a negative vsp and so does not count as standing up.
    if (player.grounded && player.vsp > 0 && !player.key_down && can_stand_up(player)) land(player);
    if (player.key_slap2) shoot_three(player);
}

void scr_player_shotguncrouchjump(obj_player& player) {
    crawl(player);
    if (ended(player, player.spr_crouchjump)) player.sprite_index = player.spr_crouchfall;
    if (player.vsp < 0.5) halve_jump(player);
    bump_head(player);
    // Being grounded while still rising is the take-off, not the landing.
    if (!player.grounded || player.vsp <= 0) return;
    play_own(player, sfx_land, sfx_VIZUZ_land);
    // Lands in a crouch; standing up is left to that state, which checks for room.
    player.state = shotguncrouch;
    show(player, player.spr_shotgungoduck);
}

// Dashing

void scr_player_shotgundash(obj_player& player) {
    player.image_speed = 0.35;
    player.hsp = player.xscale * player.movespeed;
    // The dash ends with its animation or as soon as the key is let go, whichever comes first.
    if (!player.on_last_frame() && player.key_attack) return;
    player.landAnim = false;
    player.movespeed = speed_after_dash;
    // vsp was left alone, so a dash that ran off an edge goes on as a fall.
    player.state = player.grounded ? shotgun : shotgunjump;
    player.sprite_index = player.grounded ? player.spr_shotgunidle : player.spr_shotgunfall;
}

// Falling after a shot at the ground

void scr_player_shotgunfreefall(obj_player& player) {
    player.image_speed = 0.35;
    walk(player);
    notice_turn(player, 0);
    gain_speed(player, walk_top);
    // The sprites are the stages: spr_shotgunjump1 is the throw upwards, spr_shotgunjump3 the fall
    // and spr_shotgunjump2 the impact.
    if (ended(player, player.spr_shotgunjump1)) show(player, player.spr_shotgunjump3);

    // Ground counts only in the fall, so the floor under the player at the moment of the shot does
    // not end it. The sprite changes at once, so the thud and the shake come a single time.
    if (player.sprite_index == player.spr_shotgunjump3 && player.grounded) {
        show(player, player.spr_shotgunjump2);
        play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
        create_particle(player.x, player.y, particle_landcloud);
        camera_shake(5, 15);
    } else if (player.sprite_index == player.spr_shotgunjump2) {
        // Overrides what walk has set, so the player stands still until the impact has played out.
        player.hsp = 0;
        if (player.on_last_frame()) land(player);
    }
}

// Both crouching states are marked low. The dash is the one state here that kills and rams, and it
// cannot be hurt meanwhile.
const PlayerState states[] = {{shotgun, scr_player_shotgun, keeps_momentum},
                              {shotgunjump, scr_player_shotgunjump},
                              {shotguncrouch, scr_player_shotguncrouch, low},
                              {shotguncrouchjump, scr_player_shotguncrouchjump, low},
                              {shotgundash, scr_player_shotgundash, kills | rams | unhurt},
                              {shotgunfreefall, scr_player_shotgunfreefall}};

}  // namespace
