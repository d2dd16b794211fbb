// In the air: steering, cutting the jump short, landing, and the moves that begin there

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/alternate_characters.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/transformations/chicken.h"
#include "runtime/collision.h"
#include "runtime/room.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double speed_after_turn = 2;
constexpr double double_jump_speed = -11, slam_start = -6, shotgun_slam_start = -11;
// Serves both the grab dash and the pistol shot in the air.
constexpr double air_dash_speed = 5;

constexpr double fast_fall = 5;                      // falling faster than this is counted
// Reached in this order by one counter, fallinganimation: the first changes the picture to the
// stomp, the second to the dive.
constexpr double stomp_after = 40, dive_after = 80;  // frames of it
constexpr double enemies_hop = -7;

// The picture decides, not the counter. So whoever changes the sprite in the air also decides
// whether the landing will be a heavy one.
bool falls_heavily(const obj_player& player) {
    return shows(player, {player.spr_facestomp, player.spr_freefall});
}

// Works in two halves. The speed comes from the direction and movespeed that the last frame left;
// only then are the keys read and the values for the next frame set. A key pressed now therefore
// moves him one frame later.
void steer(obj_player& player) {
    // With momentum he flies where he faces, even without a key.
    player.hsp = (player.momemtum ? player.xscale : player.move) * player.movespeed + rail_speed(player);
    remember_taunt(player);
    // dir is the facing of the frame before. After a turn the gathered speed is gone and he starts
    // again at 2, whatever he had.
    if (player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = speed_after_turn;
        player.facehurt = false;
    }
    // move is still the one of the last frame here, as the keys are read in the next line.
    if (player.move != player.xscale) player.movespeed = speed_after_turn;
    player.move = held_direction(player);
    if (player.movespeed == 0) player.momemtum = false;
    // Looks a whole step ahead, at full hsp, and so stops before the wall is reached. The run's
    // charge in mach2 is lost as well.
    if (scr_solid(player, player.x + player.hsp, player.y)) player.movespeed = player.mach2 = 0;

    if (player.move != 0) {
        player.xscale = player.move;
        gain_walking_speed(player);
        // After the facing has changed: the wall may be on the side he has just turned to. Q is
        // exempt and keeps his speed.
        if (player.character != Q && scr_solid(player, player.x + player.xscale, player.y))
            player.movespeed = 0;
    } else {
        player.movespeed = 0;
    }
    lose_running_speed(player);
}

// The N_POGO character clings to walls, and jumps once more in the air.
void jump_again(obj_player& player) {
    // Works only while wallclingcooldown stands at exactly 10, for the wall as well as for the
    // second jump.
    if (player.character != N_POGO || !player.key_jump || player.wallclingcooldown != 10) return;
    if (place_meeting<obj_solid>(player, player.x + player.xscale, player.y)) {
        scr_soundeffect(sfx_land);
        show(player, spr_playerN_wallclingstart);
        player.state = hang;
        // He faces away from the wall he hangs on.
        player.xscale = -player.xscale;
        player.vsp = 0;
        // Clinging gives the second jump back, so that he can go on from wall to wall.
        player.doublejump = false;
    } else if (!player.doublejump && !falls_heavily(player)) {
        // Once only, until doublejump is cleared again, and not out of a heavy fall, which has to
        // end on the ground.
        scr_soundeffect(sfx_doublejump);
        show(player, spr_playerN_doublejump);
        player.jumpstop = false;
        player.vsp = double_jump_speed;
        player.doublejump = true;
        burst(player, particle_jumpcloud);
    }
}

void land(obj_player& player) {
    // A jump pressed shortly before the ground is made at once. Down or attack held, or a heavy
    // fall, hold it back, as these lead to other moves.
    if (jump_waits(player) && !player.key_down && !player.key_attack && player.vsp > 0 &&
        !falls_heavily(player)) {
        start_jump(player);
        player.stompAnim = false;
    }
    // Asks for vsp again, because the jump above may have changed it: who is on his way up doesn't
    // land, and stays in this state.
    if (player.vsp > 0) {
        const bool fires = player.sprite_index == player.spr_shotgunshoot;
        play_own(player, sfx_land, sfx_VIZUZ_land);
        // No landing animation for someone who goes on running or is still shooting.
        if (player.key_attack || fires) player.landAnim = false;
        if (shows(player, {player.spr_mortdoublejump, player.spr_mortdoublejumpstart}))
            player.sprite_index = spr_player_mortland;
        // A shot that goes on over the landing keeps its frame; other pictures begin anew.
        if (!fires) player.image_index = 0;
        player.input_buffer_secondjump = 0;
        player.state = normal;
        player.jumpAnim = true;
        player.jumpstop = false;
        create_particle(player.x, player.y, particle_landcloud);
    }
}

// Pairs a rising picture with the falling one that follows it. The first match counts, and a
// picture without a pair stays, so spr_fall, reached from spr_jump, is kept in the frames after.
Sprite falling_sprite(const obj_player& player) {
    const std::pair<Sprite, Sprite> falls[] = {
        {player.spr_jump, player.spr_fall},
        {player.spr_shotgunjump, player.spr_shotgunfall},
        {player.spr_shotgunjump1, player.spr_shotgunjump3},
        {spr_shotgun_shootair, player.spr_shotgunfall},
        {player.spr_shotgunshoot, player.spr_shotgunfall},
        {spr_playerN_doublejump, spr_playerN_doublejumpfall},
        {spr_playerV_superjump, spr_playerV_fall},
        {player.spr_airdash1, player.spr_airdash2},
        {player.spr_suplexcancel, player.spr_fall},
        {spr_player_backflip, player.spr_fall},
        {spr_player_groundpoundjump, player.spr_fall},
        {spr_player_Sjumpstart, spr_player_Sjump},
        {player.spr_stompprep, player.spr_stomp},
        {player.spr_mortdoublejumpstart, player.spr_mortdoublejump},
    };
    const auto found =
        std::ranges::find_if(falls, [&](const auto& pair) { return player.sprite_index == pair.first; });
    return found == std::end(falls) ? Sprite(player.sprite_index) : found->second;
}

void show_fall(obj_player& player) {
    // Off the ground again: without an enemy to bounce off it would slam down a second time, in mid-air.
    if (player.sprite_index == player.spr_piledriverland) show(player, player.spr_machfreefall);
    // Counts frames and not height: a fall at speed 5 or less adds nothing, and nothing is taken
    // off here.
    if (player.vsp > fast_fall && player.sprite_index != player.spr_mortdoublejump) ++player.fallinganimation;
    // The larger number is asked for first, since a count of 80 also passes the test for 40.
    if (player.fallinganimation >= dive_after)
        player.sprite_index = player.spr_freefall;
    else if (player.fallinganimation >= stomp_after)
        player.sprite_index = player.spr_facestomp;

    if (player.stompAnim) {
        if (ended(player, player.spr_stompprep)) player.sprite_index = player.spr_stomp;
    } else if (!player.jumpAnim) {
        // Only once the rising animation has played to its end, which clears jumpAnim.
        player.sprite_index = falling_sprite(player);
    }
}

void shoot_down(obj_player& player) {
    if (is_any(player.character, N, N_POGO)) {
        scr_soundeffect(sfx_gunshot);
        shoot_pellets_down(player);
    } else {
        scr_soundeffect_randompitch(sfx_shotgunblast, 0.8, 1.1);
        auto& blast = instance_create<obj_shotgunblast>(player.x, player.y);
        blast.sprite_index = spr_shotgunblastdown;
        if (blast.bulletID) {
            // Both the picture and the mask are turned, so that the shot hits where it is seen.
            blast.bulletID->sprite_index = spr_shotgunblastdown;
            blast.bulletID->mask_index = spr_shotgunblastdown;
        }
    }
}

// Needs a fresh decision each frame and doesn't leave the caller: the rest of the jump state still
// runs in the frame in which the slam begins.
void start_body_slam(obj_player& player) {
    if (!player.key_down2) return;
    player.input_buffer_slap = 8;
    player.state = bodyslam;
    // With a shotgun the recoil lifts him higher first, at -11 instead of -6.
    player.vsp = player.shotgunAnim ? shotgun_slam_start : slam_start;
    show(player, player.shotgunAnim ? player.spr_shotgunjump1 : player.spr_bodyslamstart);
    if (player.shotgunAnim) shoot_down(player);
}

// Comes after land, which has set the state to normal, and replaces that by freefallland. A slam
// begun in between has changed the picture, so falls_heavily is no longer true and this is
// skipped.
void land_heavily(obj_player& player) {
    if (!player.grounded || !falls_heavily(player)) return;
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    show(player, player.spr_bodyslamland);
    player.state = freefallland;
    shake_enemies([](obj_baddie& enemy) {
        enemy.vsp = enemies_hop;
        enemy.hsp = 0;
    });
    camera_shake(10, 30);
}

void shoot_pistol(obj_player& player) {
    if (!player.key_slap2 || !player.shoot || player.shotgunAnim) return;
    player.flash = 1;
    // One hitbox at a time: as long as the last one is there, a new shot makes no second.
    if (!player.parry_inst) {
        auto& parry = instance_create<obj_parryhitbox>(player.x, player.y);
        parry.player_id = number_of(player);
        parry.image_xscale = player.xscale;
        player.parry_inst = parry;
    }
    // V gets only the flash and the parry from this; his own weapons are used elsewhere.
    if (player.character == V) return;
    show(player, player.spr_pistolshot);
    player.movespeed = air_dash_speed;
    player.state = grabdash;
    camera_shake(3, 3);
    if (player.israrivid) {
        auto& bullet = instance_create<obj_shotgunbullet>(player.x + 20 * player.xscale, player.y);
        bullet.pistol = true;
        bullet.sprite_index = spr_rarividbullet;
        bullet.image_xscale = player.xscale;
    } else {
        auto& bomb = instance_create<obj_playerbomb>(player.x, player.y);
        bomb.kick = true;
        bomb.movespeed = 15;
        bomb.image_xscale = player.xscale;
    }
}

void press_attack(obj_player& player) {
    // The stick can be mounted only in the air.
    if (player.character == N_POGO) return use_pogo(player, !player.grounded);
    // Not at a wall: it would run flat into it at every landing.
    if (player.key_attack && player.grounded && player.fallinganimation < stomp_after &&
        can_start_run(player))
        start_run(player);
}

// The order counts: steering first, then jumps and landing, then the picture, and after that the
// moves that replace it. These aren't exclusive; a later one sees the state and sprite that an
// earlier one has left.
void state_player_jump(obj_player& player) {
    player.mask_index = player.character == Q ? spr_crouchmask : spr_player_mask;
    player.landAnim = true;
    steer(player);
    if (player.ladderbuffer > 0) --player.ladderbuffer;
    // The rise of a stomp keeps its full height, even if the jump key is let go.
    if (!player.stompAnim) cut_jump(player);
    jump_again(player);
    if (player.grounded) land(player);
    // After the landing: a press in this very frame is the ground's to take in the next one.
    remember_jump(player);
    show_fall(player);
    start_body_slam(player);
    player.image_speed = player.sprite_index == spr_player_suplexcancel ? 0.4 : 0.35;
    land_heavily(player);

    if (player.key_slap2 && player.sprite_index != player.spr_suplexbump && can_grab_dash(player))
        start_grab_dash(player, player.spr_suplexdashjumpstart, air_dash_speed);
    use_v_weapons_in_air(player);
    scr_uppercut(player);
    scr_kungfu(player);
    shoot_shotgun(player);
    shoot_pistol(player);
    use_chicken(player);
    press_attack(player);

    // The charge for a run lasts only while attack is held and he steers the way he faces.
    if (!player.key_attack || player.move != player.xscale) player.mach2 = 0;
    // After show_fall, so the falling picture comes one frame after the last rising one.
    if (player.on_last_frame()) player.jumpAnim = false;
    scr_dotaunt(player);
    if (player.sprite_index == player.spr_shotgunshoot) {
        player.landAnim = player.machslideAnim = false;
        player.image_speed = 0.45;
        // The last frame has begun: the falling picture takes over before the shot can start
        // again.
        if (player.image_index > player.image_number() - 1) player.sprite_index = player.spr_shotgunfall;
    }
    // Last of all: if he is stuck in something solid after everything else, he crouches to fit.
    if (touches<obj_solid>(player)) start_crouch(player);
}

void scr_player_jump(obj_player& player) {
    if (player.character == M)
        state_videzedad_jump(player);
    else
        state_player_jump(player);
}

// The state, the function that runs it, and what holds for it in general.
const PlayerState states[] = {{jump, scr_player_jump, butts | keeps_momentum}};

}  // namespace
