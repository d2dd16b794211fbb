// Running up to full speed. Mach 1 is the older first stage, which no move enters any more: runs begin in
// mach 2.

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/dash_pads.h"
#include "game/player/alternate_characters.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/transformations/chicken.h"

using enum Character;
using enum actor_state;

namespace {

// The border belongs to the skid: at exactly 8 he skids, at 7.9 he does not.
constexpr double skid_speed = 8;  // slower runs just stop or turn
constexpr double speed_after_turn = 6;
constexpr double jump_speed = -11;
constexpr double shallow_gain = 0.1, steep_gain = 0.2;  // downhill, a frame
constexpr double mach1_acceleration = 0.075, mach1_top_speed = 8;

// Gained per frame on the ground. To gain 4 on the flat, Q needs 20 frames, V about 30 and the
// others 40.
double acceleration(const obj_player& player) {
    return player.character == Q ? 0.2 : player.character == V ? 0.135 : 0.1;
}

// While the first jumping sprite is still showing, a further press does nothing, so one jump
// cannot restart itself. Negative speed goes up.
void jump_off(obj_player& player) {
    if (!can_jump_off(player) || shows(player, {player.spr_secondjump1, player.spr_clownjump})) return;
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    show(player, player.skateboarding ? player.spr_clownjump : player.spr_secondjump1);
    player.vsp = jump_speed;
}

// One fist, then the other: each enemy that it runs over changes hands.
void punch_on(obj_player& player) {
    // The hand changes only when the animation reaches image 4, and the same step ends the punch.
    // The next punch therefore starts with the other fist.
    player.sprite_index = !player.punch ? player.spr_machpunch1 : player.spr_machpunch2;
    if (std::floor(player.image_index) != 4) return;
    player.punch = !player.punch;
    player.machpunchAnim = false;
}

// The listed sprites may play on while he runs, and any other gives way to the running one. Taking
// off drops a punch halfway, without changing hands.
void show_run(obj_player& player) {
    if (player.grounded && player.vsp > 0) {
        if (player.machpunchAnim)
            punch_on(player);
        else if (!shows(player, {player.spr_mach, player.spr_mach1, player.spr_mach4, spr_player_machhit,
                                 player.spr_rollgetup, player.spr_suplexdash, player.spr_taunt,
                                 player.spr_Sjumpcancelstart}))
            player.sprite_index = player.spr_mach;
    }
    if (ended(player, player.spr_mach1)) player.sprite_index = player.spr_mach;
    if (ended(player, player.spr_longjump)) player.sprite_index = player.spr_longjumpend;
    if (!player.grounded) player.machpunchAnim = false;
}

// Speed changes here only on the ground, so a jump neither gains nor loses any. Slopes add theirs
// on top once he is faster than skid_speed, even beyond full speed, while his own acceleration
// ends there.
void speed_up(obj_player& player) {
    if (!player.grounded) return;
    if (scr_slope(player) && player.hsp != 0 && player.movespeed > skid_speed)
        scr_player_addslopemomentum(player, shallow_gain, steep_gain);
    if (player.movespeed < full_speed) player.movespeed += acceleration(player);

    // A skateboard stays in this state however fast it gets. A suplex dash has to finish first:
    // end_animations then changes its sprite, and a later frame can go on to mach 3.
    if (std::abs(player.hsp) < full_speed || player.skateboarding ||
        player.sprite_index == player.spr_suplexdash)
        return;
    player.state = mach3;
    player.flash = 1;
    // Getting up from a roll plays to its end. end_animations sees the new state and then picks
    // the mach 3 sprite.
    if (player.sprite_index != player.spr_rollgetup)
        player.sprite_index = player.character == N_POGO ? spr_playerN_jetpackboost : player.spr_mach4;
    burst(player, particle_dashcloud);
}

// Has to follow speed_up, which may have changed the state that decides the next sprite. The roll
// and the ramp jump wait for the ground, while the suplex dash also ends in the air.
void end_animations(obj_player& player) {
    if ((player.grounded && (ended(player, player.spr_rollgetup) || ended(player, spr_player_rampjump))) ||
        ended(player, player.spr_suplexdash))
        player.sprite_index = player.state == mach3 ? player.spr_mach4 : player.spr_mach;
}

// In the air, any sprite outside the list is replaced by a jump or, on the skateboard, by a fall.
void show_jump(obj_player& player) {
    if (!player.grounded &&
        !shows(player,
               {player.spr_secondjump2, player.spr_clownjump, player.spr_clownfall, player.spr_mach2jump,
                player.spr_walljumpstart, player.spr_walljumpend, player.spr_taunt,
                player.spr_Sjumpcancelstart, player.spr_longjump, player.spr_longjumpend}))
        player.sprite_index = player.skateboarding ? player.spr_clownfall : player.spr_secondjump1;
    if (!player.on_last_frame()) return;

    // These steps build on one another: on the skateboard a finished first jump becomes the second
    // here and the clown's fall below, all in one frame.
    if (player.sprite_index == player.spr_secondjump1) player.sprite_index = player.spr_secondjump2;
    if (player.sprite_index == player.spr_walljumpstart) player.sprite_index = player.spr_walljumpend;
    if (player.skateboarding &&
        ((!player.grounded && player.sprite_index == player.spr_clownjump) ||
         shows(player, {player.spr_secondjump1, player.spr_secondjump2, player.spr_longjump,
                        player.spr_longjumpend, player.spr_mach2jump})))
        player.sprite_index = player.spr_clownfall;
}

// On the skateboard the rider keeps the sprite he had, whatever dive_or_roll chose, and goes into
// the roll. A dash pad takes precedence over the key.
void press_down(obj_player& player) {
    if (!player.key_down || touches<obj_dashpad>(player)) return;
    const Sprite ride = player.sprite_index;
    dive_or_roll(player);
    if (!player.skateboarding) return;
    player.sprite_index = ride;
    player.state = machroll;
}

// The skateboard turns round at a wall and rides on. On foot he gets the chance to take a ledge
// first, and only if that fails does he splat against the wall.
void meet_wall(obj_player& player) {
    if (!runs_into_wall(player)) return;
    if (player.skateboarding) {
        player.xscale = -player.xscale;
    } else if (!takes_ledge(player)) {
        show(player, player.spr_wallsplat);
        player.state = bump;
    }
}

// Both tests run, so letting go and turning in the same frame does both, the turn last. At a speed
// of 9 he skids into the turn, while at 7 he faces about at once and goes on with 6. In the air,
// on the skateboard or when launched, he keeps his direction here.
void let_go_or_turn(obj_player& player) {
    if (!player.grounded || player.skateboarding || player.launched) return;
    if (!player.key_attack) {
        if (player.movespeed >= skid_speed)
            let_run_out(player);
        else
            player.state = normal;
    }
    if (player.move == -player.xscale) {
        if (player.movespeed >= skid_speed) {
            skid_and_turn(player, player.spr_machslideboost);
        } else {
            player.xscale = -player.xscale;
            player.movespeed = speed_after_turn;
        }
    }
}

// The order of the steps carries the rules. Speed may raise the state to mach 3 before the sprites
// are settled, and sprites are settled before down, walls and turning, which may replace both.
// Attacks come last and can override all of that.
void scr_player_mach2(obj_player& player) {
    run_ahead(player);
    player.move = held_direction(player);
    shorten_jump(player);
    jump_off(player);
    show_run(player);
    speed_up(player);
    // After the jump: a press in this very frame is taken in the next one.
    remember_jump(player);

    run_up_wall(player);
    if (player.grounded) leave_dash_cloud(player, kind_of<obj_dashcloud>);
    end_animations(player);
    show_jump(player);
    press_down(player);
    meet_wall(player);
    let_go_or_turn(player);

    if (!player.skateboarding) use_v_weapons_running(player);
    scr_uppercut(player);
    scr_kungfu(player);
    // The legs follow the speed: 9 gives 0.6 of an image per frame. The magnitude is taken so that
    // a negative speed does not play the animation backwards.
    player.image_speed =
        shows(player, {player.spr_rollgetup, player.spr_suplexdash}) ? 0.4 : std::abs(player.movespeed) / 15;
    scr_dotaunt(player);
    // The return keeps the dash, the shotgun and the chicken from the skateboard. The riding
    // sprite is put back in each frame on the ground, except during a punch or the start of a
    // jump.
    if (player.skateboarding) {
        if (player.state != punch && player.grounded && player.sprite_index != player.spr_clownjump)
            player.sprite_index = player.spr_clown;
        return;
    }
    if (!player.key_up) dash_and_grab(player);
    shoot_shotgun(player);
    use_chicken(player);
}

// Mach 1

void stop(obj_player& player) {
    player.movespeed = 0;
    player.state = normal;
}

// From speed_after_turn it takes 27 frames to reach the top speed, as 6 + 27 * 0.075 is 8.025, and
// mach 2 begins.
void jog(obj_player& player) {
    if (player.movespeed <= mach1_top_speed) player.movespeed += mach1_acceleration;
    if (player.movespeed >= mach1_top_speed) {
        player.state = mach2;
        burst(player, particle_dashcloud);
    }
    leave_dash_cloud(player, kind_of<obj_dashcloud>);
    if (player.vsp > 0) {
        player.jumpstop = false;
        if (player.sprite_index != player.spr_mach1) show(player, player.spr_mach1);
    }
    if (player.key_jump) {
        scr_soundeffect(sfx_jump);
        show(player, player.spr_airdash1);
        player.dir = player.xscale;
        player.momemtum = player.jumpAnim = true;
        player.vsp = jump_speed;
    }
}

// Without a held direction he runs on the way he faces. Letting go of attack comes after jog, so
// it ends the run even in the frame that reached mach 2.
void scr_player_mach1(obj_player& player) {
    player.image_speed = 0.5;
    player.landAnim = false;
    player.dir = player.xscale;
    player.move = held_direction(player);

    if (wall_in_front(player)) {
        player.mach2 = 0;
        stop(player);
    }
    // Uses the facing from before the turn below, so a turn moves him only from the next frame on.
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    if (player.move == -player.xscale) {
        show(player, player.spr_mach1);
        player.momemtum = false;
        player.mach2 = 0;
        player.movespeed = speed_after_turn;
        player.xscale = player.move;
    }
    if (player.grounded)
        jog(player);
    else if (player.sprite_index != player.spr_airdash1 || player.on_last_frame())
        player.sprite_index = player.spr_airdash2;

    if (!player.key_attack) {
        player.state = normal;
        player.image_index = 0;
    }
    cut_jump(player);
    // The way may be blocked by now in the direction he has just turned to. A slope does not count
    // as a wall.
    if (meets<obj_solid>(player, player.xscale) && !meets<obj_slope>(player, sign(player.hsp))) stop(player);
    if (player.character == V && player.key_slap2 && player.key_up) shoot_revolver_in_air(player);
    use_v_weapons_running(player);
    // He rises a little before the body slam. With the shotgun the same move gets another sprite
    // and fires downwards.
    if (player.key_down && !player.grounded) {
        player.sprite_index = player.spr_bodyslamstart;
        player.vsp = -5;
        player.state = freefallprep;
        if (player.shotgunAnim) {
            player.sprite_index = spr_player_shotgunjump1;
            shoot_pellets_down(player);
        }
    }
    scr_dotaunt(player);
}

const PlayerState states[] = {
    {mach1, scr_player_mach1, keeps_momentum},
    {mach2, scr_player_mach2, leaves_trail | butts | keeps_momentum | turned_by_springs}};

}  // namespace
