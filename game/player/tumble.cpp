// Down out of a run: a roll on the ground, a dive in the air that becomes one. Whoever rides the skateboard
// ducks on it instead, and the N_POGO character slides on its jetpack.

#include <cmath>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/timed_gates.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double dive_speed = 10;
constexpr double slam_start = -6, jump_speed = -11;
constexpr double slowest = 2;       // that still rolls
constexpr double slowest_skid = 6;  // when it is let go; slower rolls just stop
constexpr double skateboard_acceleration = 0.5, slope_gain = 0.1;
constexpr double bounce_back = 2.5, bounce_up = 3;
constexpr double dust_at_feet = 43;

// The tumble

void dive(obj_player& player) {
    // Falling in one of these poses becomes a dive. spr_tumble isn't among them, so who was sent
    // tumbling falls on without the sudden speed of 10.
    if (!player.grounded && player.vsp >= 0 &&
        shows(player, {player.spr_machroll, player.spr_crouchslip, player.spr_jumpdive2, player.spr_mach2jump,
                       player.spr_backslide, player.spr_backslideland})) {
        player.vsp = dive_speed;
        player.sprite_index = player.spr_dive;
    }
    // Tested after the dive may have begun above, so a jump pressed in its first frame already
    // turns it into a body slam.
    if (player.sprite_index != player.spr_dive) return;
    if (player.grounded) {
        show(player, player.spr_machroll);
    } else if (player.key_jump) {
        show(player, player.spr_poundcancel1);
        player.state = bodyslam;
        // Negative, so the slam first lifts him a little out of the dive.
        player.vsp = slam_start;
    }
}

// Two chains of sprites run through here. A cancelled super jump lands, then slides, and changes
// to spr_jumpdive2 whenever it loses the ground. A roll goes from spr_machroll through
// spr_backslideland to spr_backslide, where it stays.
void show_roll(obj_player& player) {
    if (player.grounded && player.sprite_index == player.spr_mach2jump) show(player, player.spr_machroll);
    if (!player.grounded && shows(player, {player.spr_Sjumpcancelland, player.spr_Sjumpcancelslide}))
        player.sprite_index = player.spr_jumpdive2;
    if (ended(player, player.spr_Sjumpcancelland)) player.sprite_index = player.spr_Sjumpcancelslide;
    if (player.grounded && player.sprite_index == player.spr_jumpdive2)
        player.sprite_index = player.spr_Sjumpcancelslide;
    if (ended(player, player.spr_machroll)) show(player, player.spr_backslideland);
    if (ended(player, player.spr_backslideland)) player.sprite_index = player.spr_backslide;
    if (player.grounded && player.sprite_index == player.spr_Sjumpcancel)
        player.sprite_index = player.spr_Sjumpcancelland;
}

// A timed gate stops him in any case. A wall does so unless something that a roll breaks lies
// ahead; rat blocks count as such only for spr_tumble.
bool is_stopped(const obj_player& player) {
    if (touches<obj_timedgate>(player)) return true;
    // Looks a whole frame's movement ahead, so that a block at the end of this step already
    // counts.
    const bool gives_way =
        meets<obj_rollblock>(player, player.hsp) || meets<obj_destructibles>(player, player.hsp) ||
        (player.sprite_index == player.spr_tumble && meets<obj_rattumble>(player, player.hsp));
    return (wall_at(player, player.xscale) || is_wedged(player)) && !gives_way;
}

// Only who was sent tumbling can jump; a roll out of a run can't.
void jump_tumbling(obj_player& player) {
    remember_jump(player);
    if (player.vsp < 0.5 && !player.stompAnim) halve_jump(player);
    // Back on the ground the next jump may be cut short again.
    if (player.grounded && player.vsp > 0 && !touches<obj_bigcheese>(player)) player.jumpstop = false;
    // hsp is 0 after is_stopped has found a wall, so nobody jumps while he is pressed against one.
    if (player.sprite_index != player.spr_tumble || !player.grounded || player.hsp == 0 ||
        !jump_waits(player))
        return;
    leave_effect(player, kind_of<obj_highjumpcloud2>);
    player.vsp = jump_speed;
    player.image_index = 0;
}

void get_up(obj_player& player) {
    // Keeps him down for a few frames at least, even if down is released at once.
    if (player.crouchslipbuffer > 0) --player.crouchslipbuffer;
    // The tumble and the breakdance don't end by releasing down; they end when they get too slow
    // or by other steps.
    if (!player.grounded || player.key_down || player.crouchslipbuffer > 0 || !can_stand_up(player) ||
        shows(player, {player.spr_tumble, player.spr_breakdance}))
        return;
    // With attack held he gets up running. Without it, a speed of 8 ends in a skid and one of 5
    // just stops. N_POGO with attack held goes to normal at any speed.
    if (player.key_attack && player.character != N_POGO) {
        leave_effect(player, kind_of<obj_jumpdust>);
        get_up_running(player);
    } else if (!player.key_attack && player.movespeed > slowest_skid) {
        start_skid(player, player.spr_machslidestart);
    } else {
        player.state = normal;
    }
}

double rolling_speed(const obj_player& player) {
    // The faster he rolls, the faster it turns: a movespeed of 9 plays at 0.6.
    if (shows(player, {player.spr_Sjumpcancelslide, player.spr_breakdancesuper, player.spr_machroll,
                       player.spr_tumble, player.spr_tumblestart, player.spr_mach2jump}))
        return std::abs(player.movespeed) / 15;
    // The cancel's sprite freezes on its last frame until show_roll finds him on the ground.
    return ended(player, player.spr_Sjumpcancel) ? 0 : 0.35;
}

// The speed of the last frame moves him first; what this frame finds out about walls and keys
// follows. Several steps may set the state, and get_up, as the last of them, wins.
void scr_player_tumble(obj_player& player) {
    take_rail_speed(player);
    player.hsp = player.xscale * player.movespeed + rail_speed(player);
    player.move = held_direction(player);
    choose_mask(player);  // M gets no lower, and would roll on the spot before a low passage for good
    dive(player);
    // The breakdance may go on at any speed, even standing still.
    if (player.movespeed <= slowest && player.sprite_index != player.spr_breakdance) player.state = normal;
    show_roll(player);
    // If get_up doesn't end the roll now, the test for the slowest speed does so in the next
    // frame.
    if (is_stopped(player)) player.hsp = player.movespeed = 0;
    jump_tumbling(player);
    get_up(player);
    player.image_speed = rolling_speed(player);
    if (player.grounded) leave_dash_cloud(player, kind_of<obj_dashcloud>);
}

// On the skateboard or the jetpack

void hit_wall(obj_player& player) {
    // Blocks that can be broken are no wall here: the ram trait deals with them.
    if ((!wall_in_front(player) && !is_wedged(player)) || meets<obj_destructibles>(player, sign(player.hsp)))
        return;
    scr_soundeffect(sfx_bump);
    bounce_off(player, bounce_back, bounce_up);
    player.image_speed = 0.35;
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);

    // Upright again, its head may be in the ceiling.
    player.mask_index = spr_player_mask;
    // He is moved only if the taller mask sticks in something, and only down, by what try_solid
    // finds.
    if (!scr_solid(player, player.x, player.y)) return;
    if (const int down = try_solid(player, 0, 1, 32); down > 0) player.y += down;
}

void leave_dust(obj_player& player) {
    // dashcloudid holds the last cloud while it lasts, so there is one at a time. leave_dash_cloud
    // has to set it, as the next step uses it.
    if (!player.grounded || player.dashcloudid) return;
    leave_dash_cloud(player, kind_of<obj_cloudeffect>);
    player.dashcloudid->y += dust_at_feet;
}

// Also the roll of everybody without a skateboard: on the ground a roll, in the air a dive. On the
// skateboard the pose is the same in both, and there is no dive.
void duck_on_skateboard(obj_player& player) {
    hit_wall(player);
    leave_dust(player);
    if (player.grounded) {
        player.sprite_index = player.skateboarding ? player.spr_clowncrouch : player.spr_machroll;
    } else if (!player.skateboarding && player.sprite_index != player.spr_dive) {
        // The sprite marks that the dive has begun, so its speed is given once and he falls on
        // from there.
        player.sprite_index = player.spr_dive;
        player.vsp = dive_speed;
    }
    if (scr_slope(player)) player.movespeed += slope_gain;
    player.image_speed = 0.8;

    // Releasing down is not enough below a low ceiling: he stays ducked until there is room.
    if (!player.key_down && can_spring_up(player)) {
        // The skateboard always goes on in mach2, however fast it is; others at full speed return
        // to mach3.
        const bool slow = player.skateboarding || player.movespeed < full_speed;
        player.state = slow ? mach2 : mach3;
        if (player.grounded) scr_soundeffect(sfx_rollgetup);
        if (player.skateboarding)
            show(player, player.grounded ? player.spr_clown : player.spr_clownfall);
        else
            show(player, player.grounded ? player.spr_rollgetup : slow ? player.spr_mach : player.spr_mach4);
    }
    // Added in every frame below full speed, so ducking on the skateboard doesn't cost any pace.
    if (player.skateboarding && player.movespeed < full_speed) player.movespeed += skateboard_acceleration;
}

void slide_on_jetpack(obj_player& player) {
    hit_wall(player);
    // Losing the ground ends the slide even with down held, where the others would dive. Whichever
    // it is, it goes on in mach3, without a look at the speed.
    if ((!player.key_down || !player.grounded) && can_spring_up(player)) {
        scr_soundeffect(sfx_rollgetup);
        show(player, spr_playerN_jetpackboost);
        player.state = mach3;
    }
    leave_dust(player);
    player.image_speed = 0.8;
}

void scr_player_machroll(obj_player& player) {
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    // As much as the TF character needs for a jump off a wall at full run.
    player.mach2 = 100;
    player.machslideAnim = true;
    player.move = held_direction(player);
    // On the skateboard N_POGO ducks like everybody else.
    if (player.character == N_POGO && !player.skateboarding)
        slide_on_jetpack(player);
    else
        duck_on_skateboard(player);
}

const PlayerState states[] = {
    {tumble, scr_player_tumble, low | blurs | rams | turned_by_springs | slips_away},
    {machroll, scr_player_machroll, low | blurs | leaves_trail | rams | turned_by_springs}};

}  // namespace
