/*
 * Starts taunts, uppercuts, kung fu and pummels by setting a player's state, sprite and speeds.
 * The scr_ functions for the first three check their own conditions and return without a change if
 * these fail, while start_taunt and scr_pummel act at once. A plain taunt may first be paid at the
 * exit gate; then start_taunt stores what it interrupts and sets the timer. The taunt and the
 * uppercut clear the buffered press they use, so that it can't start the move twice.
 */
#include "game/combat/attacks.h"

#include "game/global.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/sound.h"
#include "game/presentation/effect_objects.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/doors.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr Sound taunting("sfx_taunt"), punching("sfx_punch"), rising("sfx_jump");

constexpr double taunt_frames = 20;
constexpr double most_paid_taunts = 10, pay_for_taunt = 25;
constexpr double rise_from_ground = -14, rise_in_air = -10;
constexpr double kungfu_speed = 10;

// At the end of an escape there is time to show off.
void pay_for_taunt_at_gate(obj_player& player) {
    // Pays while the count is below 10, a combo runs, an escape or a war timer is on and the
    // player touches the gate. At 25 a taunt, that makes at most 250 until the count is set back.
    if (global.tauntcount >= most_paid_taunts || global.combotime <= 0 ||
        !(global.panic || instance_exists<obj_wartimer>()) || !touches<obj_exitgate>(player))
        return;
    ++global.tauntcount;
    global.collect += pay_for_taunt;
    instance_create<obj_smallnumber>(player.x + 16, player.y).number = "25";
    create_collect(player.x, player.y, global.collect_particle_sprite1);
    scr_soundeffect(global.collectsfx);
}

}  // namespace

void start_taunt(obj_player& player, bool super) {
    // The sprites are checked besides the state, so a super taunt shown in another state counts as
    // well.
    const bool taunts_already =
        player.state == backbreaker ||
        shows(player, {player.spr_supertaunt1, player.spr_supertaunt2, player.spr_supertaunt3,
                       player.spr_supertaunt4, player.spr_supertaunt5});
    // A taunt repeated within a taunt mustn't store backbreaker as the state to return to, or the
    // player would fall back into taunting.
    if (!taunts_already) {  // it goes on with that afterwards
        player.tauntstoredmovespeed = player.movespeed;
        player.tauntstoredvsp = player.vsp;
        player.tauntstoredsprite = player.sprite_index;
        player.tauntstoredstate = player.state;
    }
    player.state = backbreaker;
    player.taunttimer = taunt_frames;
    scr_soundeffect_randompitch(taunting, 0.8, 1.1);
    if (super) {
        show(player, player.isrozudev ? spr_player_ratmountsupertaunt
                                      : chance.one_of({player.spr_supertaunt1, player.spr_supertaunt2,
                                                       player.spr_supertaunt3, player.spr_supertaunt4,
                                                       player.spr_supertaunt5}));
    } else {
        player.sprite_index = player.spr_taunt;
        // A plain taunt picks one of twelve poses, frames 0 to 11, whereas the super taunt plays
        // from its start.
        player.image_index = irandom_range(0, 11);
    }
    instance_create<obj_taunteffect>(player.x, player.y).player = player;
}

void scr_dotaunt(obj_player& player) {
    // With this true, a player already in backbreaker gets through the test below without another
    // press, so holding up renews the super taunt and sets its timer to 20 again.
    const bool super = player.supercharged && player.key_up;
    if (player.skateboarding ||
        !(player.key_taunt2 || player.input_finisher_buffer > 0 || (player.state == backbreaker && super)))
        return;
    player.input_finisher_buffer = 0;
    if (!super) pay_for_taunt_at_gate(player);
    start_taunt(player, super);
}

void scr_uppercut(obj_player& player) {
    if (player.input_buffer_slap <= 0 || !player.key_up || !player.key_slap2 ||
        !is_any(player.character, "P", "N", "N_POGO", "TF"))
        return;
    player.input_buffer_slap = 0;
    player.state = punch;
    show(player, player.spr_breakdanceuppercut);
    scr_soundeffect_randompitch(punching, 0.9, 1.1);
    scr_soundeffect(rising);
    // Up is negative. The value replaces the old vsp, so a player falling at 15 still rises at 10.
    player.vsp = player.grounded ? rise_from_ground : rise_in_air;
    player.movespeed = player.hsp;  // signed: the rise goes on in the direction of the run
    burst(player, particle_jumpcloud);
}

void scr_kungfu(obj_player& player) {
    if (player.character != "P" || !player.key_shoot2 || player.shotgunAnim) return;
    player.flash = 1;
    show(player, player.grounded ? choose(spr_player_kungfu1, spr_player_kungfu2, spr_player_kungfu3,
                                          spr_player_lungehit, spr_player_lungeattack, spr_player_lungestart)
                                 : choose(spr_player_kungfuair1transition, spr_player_kungfuair2transition,
                                          spr_player_kungfuair3transition));
    scr_soundeffect(punching);
    // With the attack key held, the run keeps its speed. Otherwise it becomes 10, even if it was
    // faster.
    if (!player.key_attack) player.movespeed = kungfu_speed;
    player.state = punch;
}

void scr_pummel(obj_player& player) {
    show(player, chance.one_of({player.spr_suplexmash1, player.spr_suplexmash2, player.spr_suplexmash3,
                                player.spr_suplexmash4, player.spr_punch}));
    player.state = tackle;
    // Both speeds are replaced, not added to: a movespeed of 12 drops to 3, and a fall turns into
    // a small hop.
    player.movespeed = 3;
    player.vsp = -3;
}
