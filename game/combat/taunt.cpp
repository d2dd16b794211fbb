// The taunt interrupts any move, can be answered by an attack, and gives the move back. Its state also holds
// the players' other poses.

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/golf.h"
#include "game/player/followers.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/escape.h"
#include "game/progression/exit_gate.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "runtime/room.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double taunt_frames = 20;
constexpr double most_paid_taunts = 10, pay_for_taunt = 25;
constexpr double super_hit = 99, super_hit_frames = 20;

// At the end of an escape there is time to show off.
void pay_for_taunt_at_gate(obj_player& player) {
    // Pays only while a combo runs, and stops once tauntcount is 10: ten taunts bring 250 points
    // at most.
    if (global.tauntcount >= most_paid_taunts || global.combotime <= 0 ||
        !(global.panic || instance_exists<obj_wartimer>()) || !touches<obj_exitgate>(player))
        return;
    ++global.tauntcount;
    global.collect += pay_for_taunt;
    // The text is written out apart from pay_for_taunt, so another pay needs a change here as
    // well.
    instance_create<obj_smallnumber>(player.x + 16, player.y).number = "25";
    create_collect(player.x, player.y, global.collect_particle_sprite1);
    scr_soundeffect(global.collectsfx);
}

void shout(const obj_player& player) {
    if (player.character == TF)
        scr_soundeffect(sfx_tauntTF1, sfx_tauntTF2, sfx_tauntTF3, sfx_tauntTF4, sfx_tauntTF5, sfx_tauntTF6,
                        sfx_tauntTF7, sfx_tauntTF8);
    else
        scr_soundeffect_randompitch(sfx_taunt, 0.8, 1.1);
}

}  // namespace

// Goes by the sprite, as the state taunting also covers poses such as eating or the phone.
bool taunts(const obj_player& player) { return shows(player, {player.spr_taunt, spr_player_ratmounttaunt}); }

bool super_taunts(const obj_player& player) {
    return shows(player, {player.spr_supertaunt1, player.spr_supertaunt2, player.spr_supertaunt3,
                          player.spr_supertaunt4, player.spr_supertaunt5, spr_player_ratmountsupertaunt});
}

void start_taunt(obj_player& player, bool super) {
    // Must come before state and sprite change. A taunt that grows into a super taunt keeps the
    // move stored first; storing again would save the taunt itself, and nothing would lead back to
    // the move.
    if (player.state != taunting && !super_taunts(player)) store_move(player);
    player.state = taunting;
    // Ends a plain taunt; a super taunt lasts until its animation is over.
    player.taunttimer = taunt_frames;
    shout(player);
    if (super) {
        scr_soundeffect_randompitch(sfx_taunt, 0.8, 1.1);
        show(player, player.isrozudev ? spr_player_ratmountsupertaunt
                                      : chance.one_of({player.spr_supertaunt1, player.spr_supertaunt2,
                                                       player.spr_supertaunt3, player.spr_supertaunt4,
                                                       player.spr_supertaunt5}));
    } else {
        player.sprite_index = player.isrozudev ? spr_player_ratmounttaunt : player.spr_taunt;
        // irandom_range takes in both ends, so the pose begins at one of the images 0 to 11.
        player.image_index = irandom_range(0, 11);
    }
    instance_create<obj_taunteffect>(player.x, player.y).player = player;
}

void scr_dotaunt(obj_player& player) {
    const bool super = player.supercharged && player.key_up;
    // A running taunt needs no second press of the taunt key: a full charge and up are enough to
    // turn it into a super taunt. On a skateboard nothing starts.
    if (player.skateboarding ||
        !(player.key_taunt2 || player.input_finisher_buffer > 0 || (player.state == taunting && super)))
        return;
    // Used up here, so that one buffered press starts one taunt.
    player.input_finisher_buffer = 0;
    if (!super) pay_for_taunt_at_gate(player);
    start_taunt(player, super);
}

namespace {

// This pose keeps its movespeed and flies on until something solid is one pixel below him, then
// leaves the state for skid.
void fall_into_picture(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    if (!meets<obj_solid>(player, 0, 1)) return;
    player.sprite_index = spr_player_crouchslide;
    player.state = skid;
}

void strike_all_in_view(obj_player& player) {
    instance_create<obj_tauntaftereffectspawner>(player.x, player.y);
    with<obj_baddie>([](obj_baddie& enemy) {
        // The test takes the enemy's own x and y, so one that merely reaches into view with its
        // edge is spared.
        if (enemy.tauntproof || !point_in_camera(enemy.x, enemy.y, view())) return;
        enemy.hp -= super_hit;
        enemy.hitLag = super_hit_frames;
        // The hit-stop freezes an enemy at hitX and hitY; values left from an older hit would put
        // it somewhere else.
        enemy.hitX = enemy.x;
        enemy.hitY = enemy.y;
        enemy.state = hit;
        enemy.alarm[Enemy::bang] = 3;
        instance_create<obj_parryeffect>(enemy.x, enemy.y);
        show_hit(enemy);
    });
    camera_shake(10, 30);
    player.supercharge = 0;
    // Without the charge, pose can't strike a second time in the same super taunt, even once the
    // spawner is gone.
    player.supercharged = false;
}

void pose(obj_player& player) {
    watch_for_parry(player);
    // One strike at a time: while a spawner is there, whichever player made it, the charge waits.
    if (player.supercharged && super_taunts(player) && !instance_exists<obj_tauntaftereffectspawner>())
        strike_all_in_view(player);
    --player.taunttimer;
    player.vsp = 0;
}

void end_taunt(obj_player& player) {
    resume_move(player);
    end_parry_window(player);
    scr_change_farmers(player);
}

// The noise's and the hero's follow the trigger; it is let go in the frame in which it is back.
void dab(obj_player& player) {
    const double pressed = input::pad_trigger(0, input::pad_trigger_left);
    // A trigger half down, at 0.5, gives image 3.5 here and image 10 for the other sprite.
    if (player.sprite_index == spr_player_dab) player.image_index = pressed * 7;
    if (player.sprite_index == spr_playerN_dab) player.image_index = pressed * 20;
    if (pressed == 0) player.state = normal;
}

// Both players hold it: the call is over for both, and a later one wins nobody any time.
void hang_up(const obj_player& caller) {
    if (!caller.key_jump) return;
    if (!global.panic) start_escape_clock();
    with<obj_player>([](obj_player& player) {
        // Afterwards no player in this state shows spr_player_phoneidle, so a second jump doesn't
        // come here again; is_over ends spr_bossintro on its last frame.
        if (player.state != taunting || player.sprite_index != spr_player_phoneidle) return;
        show(player, player.spr_bossintro);
        instance_create<obj_debris>(player.x, player.y).sprite_index = spr_phonedebris;
    });
}

bool is_over(const obj_player& player) {
    // Nothing ends before its last frame, and spr_Timesup goes on even after that until he touches
    // an exit gate.
    if (!player.on_last_frame()) return false;
    return shows(player, {spr_player_eatspaghetti, player.spr_throw, spr_player_levelcomplete,
                          spr_playerN_victory, player.spr_bossintro}) ||
           (player.sprite_index == player.spr_Timesup && touches<obj_exitgate>(player));
}

void scr_player_backbreaker(obj_player& player) {
    player.mach2 = 0;
    player.landAnim = false;
    if (player.sprite_index == player.spr_machfreefall)
        fall_into_picture(player);
    else
        player.hsp = player.movespeed = 0;

    // Comes before the checks for the end, so that this frame already counts: a taunttimer of 20
    // runs out in the twentieth call.
    if (taunts(player) || super_taunts(player)) pose(player);
    if (super_taunts(player) && player.on_last_frame()) {
        end_taunt(player);
        // Also takes a charge that pose never spent because a spawner was there the whole time.
        player.supercharge = 0;
        player.supercharged = false;
    } else if (taunts(player) && player.taunttimer <= 0) {
        end_taunt(player);
    } else if (is_over(player)) {
        player.state = normal;
    } else if (player.sprite_index == player.spr_dab) {
        dab(player);
    } else if (player.sprite_index == spr_player_phoneidle) {
        hang_up(player);
    }
    player.image_speed = 0.4;
    // Only a taunt grows into a super taunt: the other poses have stored no move to go back to.
    if (taunts(player) && player.supercharged && player.key_up) scr_dotaunt(player);
}

const PlayerState states[] = {{taunting, scr_player_backbreaker}};

}  // namespace
