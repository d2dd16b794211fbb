// Standing, walking and idling: the state in which most moves begin and end

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/hub/gates.h"
#include "game/level_objects/ice.h"
#include "game/player/alternate_characters.h"
#include "game/player/memory.h"
#include "game/player/minor_objects.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double speed_after_turn = 2;
constexpr double grab_dash_speed = 8, throw_speed = 6;

// Frames
constexpr double idle_before_show = 150, idle_most = 400;
// Frames of windingAnim from which stand shows the winded pose. That pose takes one off per frame,
// so it lasts until the count is below this again: from 1900 it shows for 101 frames.
constexpr double winded = 1800;
constexpr double note_pause = 10;

// The dance starts at 0.25 and gains 0.005 a frame, so dust comes after about 30 frames of holding
// up, music after about 50 and full speed after about 70.
constexpr double dance_rest = 0.25, dance_full = 0.6, dance_gain = 0.005;  // of the breakdance's animation
constexpr double dance_with_music = 0.5, dance_with_dust = 0.4;

constexpr double dust_at_feet = 43;
// Compared with a draw from 0 to 100 in start_idle_show. The other 92 in 100 times spr_idle1 takes
// the place of the sick animation.
constexpr double sick_percent = 8;  // of the times that it would be its turn

// Up held anywhere but at a level's gate
bool dances(const obj_player& player) {
    return player.key_up && is_any(player.character, P, N, N_POGO) && !touches<obj_startgate>(player);
}

bool clock_is_out() { return global.minutes == 0 && global.seconds == 0; }

// dir still holds the facing that was noticed last. walk sets xscale later in the frame, so a turn
// made there is noticed here one frame later, and the walk then builds up again from
// speed_after_turn.
void notice_turn(obj_player& player) {
    if (player.dir == player.xscale) return;
    player.dir = player.xscale;
    player.movespeed = speed_after_turn;
    player.facehurt = false;
}

// The first note waits 50 frames of fast dancing and later ones note_pause frames. The count
// stands still while he does not dance, and nothing here sets it back, so a broken-off wait goes
// on with the next dance.
struct Notes {
    double next_comes = 50;  // in so many frames
};
Memory<Notes> notes;

// Runs before walk and stand choose the pose, so the sprite it tests is that of the frame before.
// The speed grows while dances holds, whatever sprite is shown, and falls back to dance_rest at
// once when it does not.
void breakdance(obj_player& player) {
    player.breakdance_speed =
        dances(player) ? Approach(player.breakdance_speed, dance_full, dance_gain) : dance_rest;
    // Nobody sees him dance who holds a gun or rides the chicken.
    if (player.sprite_index == player.spr_breakdance && player.breakdance_speed >= dance_with_music) {
        // Without this test a new beatbox would appear in every frame of the dance. The negative
        // vsp throws it upwards.
        if (!instance_exists<obj_beatbox>()) {
            instance_create<obj_genericpoofeffect>(player.x, player.y);
            instance_create<obj_beatbox>(player.x, player.y).vsp = -11;
        }
        --notes[player].next_comes;
    }
    // Refilling the count at once is what limits this to a single note each time it runs out.
    if (notes[player].next_comes <= 0) {
        instance_create<obj_notes>(player.x + random_range(-70, 70), player.y + random_range(-70, 70));
        notes[player].next_comes = note_pause;
    }
}

// The order is the priority: a drawn gun hides everything else, and the clock at zero hides the
// style poses. Only when nothing above applies does stylethreshold decide: below 2 the plain walk,
// 2 its own pose, from 3 on the rage.
Sprite walking_pose(const obj_player& player) {
    if (player.shoot) return player.spr_pistolwalk;
    if (player.mort) return spr_player_mortwalk;
    if (dances(player)) return player.spr_breakdance;
    if (clock_is_out()) return player.spr_hurtwalk;
    if (global.stylethreshold == 2) return player.spr_3hpwalk;
    return global.stylethreshold >= 3 ? player.spr_ragemove : player.spr_move;
}

// Ranks like walking_pose, with one more case: panic comes after the clock at zero and before the
// style poses.
Sprite standing_pose(const obj_player& player) {
    if (player.shoot) return spr_player_pistolidle;
    if (player.mort) return spr_player_mortidle;
    if (dances(player)) return player.spr_breakdance;
    if (clock_is_out()) return player.spr_hurtidle;
    if (global.panic) return player.spr_panic;
    if (global.stylethreshold == 2) return player.spr_3hpidle;
    return global.stylethreshold >= 3 ? player.spr_rageidle : player.spr_idle;
}

// While one of these flags is set, walk and stand leave the sprite alone and play_landing and
// end_animations choose it. Those two also clear landAnim and machslideAnim on the last frame. A
// flag that stayed set would keep the ordinary poses away.
bool plays_other_animation(const obj_player& player) {
    return player.machslideAnim || player.landAnim || player.shotgunAnim;
}

// Raises the speed only after state_player_normal has worked out hsp, so what is gained or zeroed
// here moves him in the next frame.
void walk(obj_player& player) {
    player.xscale = player.move;
    gain_walking_speed(player);

    player.image_speed = player.movespeed < 3                           ? 0.35
                         : player.movespeed > 3 && player.movespeed < 6 ? 0.45
                                                                        : 0.6;
    if (!plays_other_animation(player)) {
        player.idle = 0;
        player.facehurt = false;
        player.sprite_index = walking_pose(player);
    }

    // One pixel on in the direction in which he really moves. That may differ from the held
    // direction, as hsp includes the rail's speed.
    const double ahead = player.x + sign(player.hsp);
    // With move 1, a speed of 2 and a rail speed of -5, hsp is -3 and the product is negative. His
    // speed then has to survive, or it could not build up against the belt.
    const bool walks_off_it = player.hsp * player.move < 0;  // while a belt still presses him against it
    // A slope ahead or underfoot also counts as solid, but he can walk on it, so it must not stop
    // him.
    if (!walks_off_it && scr_solid(player, ahead, player.y) && !scr_solid_slope(player, ahead, player.y) &&
        !place_meeting<obj_slope>(player, player.x, player.y + 1))
        player.movespeed = 0;

    if (takes_step(player, {3, 8})) create_particle(player.x, player.y + dust_at_feet, particle_stepcloud);
}

// Cuts the range into steps of 16: a draw of 40 gives ceil(2.5) - 1 = 2, which is spr_idle3. The
// last entry takes all from 96 to 116 and so comes a little more often. The test for 16 and less
// keeps a draw of 0 from giving -1, and the min keeps draws above 112 inside the array.
void start_idle_show(obj_player& player) {
    const double drawn = random_range(0, 116);
    const Sprite shows[] = {player.spr_idle1, player.spr_idle2,     player.spr_idle3, player.spr_idle4,
                            player.spr_idle5, player.spr_alphaidle, player.spr_idle6};
    const int which = drawn <= 16 ? 0 : std::min(6, int(std::ceil(drawn / 16)) - 1);
    // The hero's stomach turns now and then. Nobody wants to see that often.
    const bool sick = is_any(shows[which], spr_player_idlevomit, spr_player_idlevomitblood);
    show(player, sick && random_range(0, 100) > sick_percent ? player.spr_idle1 : shows[which]);
}

void stand(obj_player& player) {
    // Still the sprite of the frame before, since the new one is chosen further down.
    player.image_speed = player.sprite_index == player.spr_breakdance ? player.breakdance_speed : 0.35;
    player.movespeed = 0;
    // Animations that end_animations or play_landing will finish must not be overwritten here. The
    // idle count rests meanwhile.
    if (plays_other_animation(player) || player.sprite_index == spr_playerV_revolverend) return;

    // Holding up stops the count without clearing it, so the wait goes on from there after up is
    // released.
    if (!player.key_up && player.idle < idle_most) ++player.idle;
    if (player.idle >= idle_before_show && !player.key_up) {
        // idle stays above the threshold while a show runs, so this test keeps a new one from
        // being drawn in every frame. Clearing idle on the last frame starts the next wait of 150
        // frames.
        if (!shows(player, {player.spr_idle1, player.spr_idle2, player.spr_idle3, player.spr_idle4,
                            player.spr_idle5, player.spr_idle6, player.spr_alphaidle})) {
            start_idle_show(player);
        } else if (player.on_last_frame()) {
            player.facehurt = false;
            player.idle = 0;
        }
    } else if (player.facehurt) {
        player.windingAnim = 0;
        player.sprite_index = dances(player) ? player.spr_breakdance : player.spr_facehurt;
    } else if (player.windingAnim < winded || player.angry || global.playerhealth == 1 || player.shoot) {
        player.sprite_index = standing_pose(player);
    } else {
        // Keeps the idle show from cutting in while he is out of breath.
        player.idle = 0;
        --player.windingAnim;
        player.sprite_index = dances(player) ? player.spr_breakdance : player.spr_winding;
    }
}

// Comes after walk and stand, which leave the sprite alone while landAnim is set. A landing plays
// to its last frame, then drops the flag and may pass on to a following sprite.
void play_landing(obj_player& player) {
    const auto land = [&](Sprite landing, Sprite afterwards) {
        player.sprite_index = landing;
        if (!player.on_last_frame()) return;
        player.landAnim = false;
        if (afterwards) show(player, afterwards);
    };
    if (!player.landAnim) {
        if (player.shotgunAnim && player.sprite_index != player.spr_shotgunshoot && !player.machslideAnim)
            player.sprite_index = player.move == 0 ? player.spr_shotgunidle : player.spr_shotgunwalk;
    } else if (player.sprite_index == spr_player_mortland) {
        land(spr_player_mortland, spr_player_mortidle);
    } else if (player.shotgunAnim) {
        land(player.spr_shotgunland, player.move == 0 ? player.spr_shotgunidle : player.spr_shotgunwalk);
    } else if (player.move == 0) {
        player.movespeed = 0;
        // No sprite follows, because stand finds landAnim cleared in the next frame and chooses
        // the pose itself.
        land(player.spr_land, {});
    } else {
        land(player.spr_land2, player.spr_move);
    }
}

// Runs after play_landing, so the end of a slide wins over a landing pose. It is set again in each
// frame until its last one, which clears the flag.
void end_animations(obj_player& player) {
    if (player.machslideAnim) player.sprite_index = player.spr_machslideend;
    if (!player.on_last_frame()) return;
    if (player.sprite_index == player.spr_machslideend) {
        player.machslideAnim = false;  // the next frame shows how it goes on
    } else if (player.sprite_index == spr_playerV_revolverend) {
        player.sprite_index = player.spr_idle;
    } else if (player.sprite_index == player.spr_shotgunshoot) {
        player.sprite_index = player.spr_shotgunidle;
    }
}

// pressed_down means that something solid overlaps him both where he is and three pixels higher,
// so the ground alone does not count. This works because the mask was set to full height at the
// start of the frame. Q already has the crouching mask and is left out.
void jump_or_crouch(obj_player& player) {
    const bool buffered = jump_waits(player) && !player.key_attack && player.vsp > 0;
    if ((player.key_jump || buffered) && !player.key_down) start_jump(player);
    const bool pressed_down =
        player.vsp > 0 && scr_solid(player, player.x, player.y) && scr_solid(player, player.x, player.y - 3);
    if ((player.key_down || pressed_down || touches<obj_solid>(player)) && player.character != Q)
        start_crouch(player);
}

// A shot that is still being shown goes on in the air instead of giving way to the falling sprite.
void walk_off_ledge(obj_player& player) {
    if (player.sprite_index == player.spr_shotgunshoot) {
        player.jumpAnim = true;
    } else {
        show(player, player.shotgunAnim ? player.spr_shotgunfall : player.spr_fall);
        player.jumpAnim = false;
    }
    player.state = jump;
}

// N_POGO has a move of its own on this button and gets no further. The test for grabdash matters
// because a grab dash may have begun earlier in this same frame, and a run would replace it.
void press_attack(obj_player& player) {
    if (player.character == N_POGO) return use_pogo(player, true);
    const bool slips_into_wall = place_meeting<obj_iceblockslope>(player, player.x, player.y + 1) &&
                                 place_meeting<obj_solid>(player, player.x + 5 * player.xscale, player.y);
    if (player.key_attack && player.state != grabdash && !slips_into_wall && can_start_run(player))
        start_run(player);
}

// The order matters. hsp comes from the speed that the last frame left, then walk or stand picks a
// pose, and landings and ending animations may replace it. The moves follow last, so they have the
// final say on state and sprite. A change of state does not end the function: the later steps
// still run in that frame.
void state_player_normal(obj_player& player) {
    // At its full height, so that it notices where it has to crouch
    player.mask_index = player.character == Q ? spr_crouchmask : spr_player_mask;
    player.mach2 = 0;
    player.skateboarding = false;
    player.momemtum = player.jumpstop = false;
    player.move = held_direction(player);
    notice_turn(player);
    remember_taunt(player);
    breakdance(player);

    take_rail_speed(player);
    player.hsp = player.move * player.movespeed + rail_speed(player);
    if (player.move != 0)
        walk(player);
    else
        stand(player);
    lose_running_speed(player);

    play_landing(player);
    end_animations(player);
    if (player.grounded)
        jump_or_crouch(player);
    else if (!player.key_jump)
        walk_off_ledge(player);

    // The test of dashcloudid allows one cloud at a time.
    if (player.sprite_index == player.spr_breakdance && player.breakdance_speed > dance_with_dust &&
        player.grounded && !player.dashcloudid) {
        leave_dash_cloud(player, kind_of<obj_dashcloud>);
        player.dashcloudid->x += 25;
    }

    shoot_shotgun(player);
    // An input_buffer_slap below 8 counts like a fresh press, so a slap made slightly too early is
    // not lost. With up held no grab dash starts.
    if ((player.key_slap2 || player.input_buffer_slap < 8) && !player.key_up && can_grab_dash(player))
        start_grab_dash(player, player.spr_suplexdash, grab_dash_speed);
    use_v_weapons(player, throw_speed, !player.key_up);
    scr_uppercut(player);
    scr_kungfu(player);
    press_attack(player);
    scr_dotaunt(player);

    // With either flag still set, play_landing or end_animations would replace the shot's sprite
    // in the next frame.
    if (player.sprite_index == player.spr_shotgunshoot) {
        player.landAnim = player.machslideAnim = false;
        player.image_speed = 0.45;
    }
    // Stands last, so the trigger overrides any state and pose chosen above.
    if (input::pad_trigger(0, input::pad_trigger_left) != 0) {
        player.state = taunting;
        player.sprite_index = player.spr_dab;
    }
}

void scr_player_normal(obj_player& player) {
    // The speed of some forms has a sign, and a treasure or a cheese lets them go with it.
    player.movespeed = std::abs(player.movespeed);
    if (player.character == M)
        state_videzedad_normal(player);
    else
        state_player_normal(player);
}

const PlayerState states[] = {{normal, scr_player_normal, keeps_momentum}};

}  // namespace
