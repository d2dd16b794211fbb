// Running at full speed, and beyond: above a certain speed begins the crazy run. The N_POGO character flies
// instead.

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/dash_pads.h"
#include "game/level_objects/water.h"
#include "game/player/alternate_characters.h"
#include "game/player/coop.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double crazy_speed = 16, top_speed = 20;
constexpr double crazy_acceleration = 0.1, flight_acceleration = 0.1;
constexpr double slope_slowest = 10, slope_fastest = 18;  // a slope speeds up what lies between
constexpr double shallow_gain = 0.1, steep_gain = 0.2;
constexpr double climb_speed = 8;  // of the flight, up and down
constexpr double jump_speed = -11, heavy_jump_speed = -13;
constexpr double slam_back = 6, slam_up = 6;
constexpr double flame_pause = 0.5;

bool flies(const obj_player& player) { return player.character == N_POGO; }
bool runs_on_foot(const obj_player& player) { return is_any(player.character, P, N, Q, V, W, TF); }

// What a grounded runner gains per frame. mach4mode is asked first, so in the crazy run even W,
// who otherwise gains nothing here, speeds up. From 16 to 20 takes about 40 frames at 0.1, but 160
// at 0.025.
double acceleration(const obj_player& player) {
    if (player.mach4mode) return crazy_acceleration;
    if (player.character == W) return 0;
    return player.character == Q ? 0.05 : player.character == V ? 0.015 : 0.025;
}

void speed_up(obj_player& player) {
    // Slopes help strictly between 10 and 18: a run at 17.9 on a steep one goes to 18.1 and then
    // gets no more. A player with hsp at 0 gains nothing either.
    if (player.grounded && scr_slope(player) && player.hsp != 0 && player.movespeed > slope_slowest &&
        player.movespeed < slope_fastest)
        scr_player_addslopemomentum(player, shallow_gain, steep_gain);

    if (flies(player)) {
        // Down minus up gives a target of 8, -8 or 0, and the climb moves toward it by 1 a frame,
        // so level flight takes 8 frames to reach full climb. As vsp is overwritten here, no fall
        // builds up during the flight.
        player.rocketvsp = Approach(player.rocketvsp, (player.key_down - player.key_up) * climb_speed, 1);
        player.vsp = player.rocketvsp;
    }
    // The direction is still that of the last frame.
    if (player.movespeed >= top_speed || player.move != player.xscale) return;
    if (flies(player))
        player.movespeed += flight_acceleration;
    else if (player.grounded)
        player.movespeed += acceleration(player);
}

// The partner inside it follows in its own state, and the ball goes on from there. It ends when he was struck
// out of it.
void share_fightball(obj_player& player) {
    if (!player.fightball) return;
    const obj_player* partner = partner_of(player);
    player.fightball = global.coop && partner && partner->state == grabbed;
    if (!player.fightball) return;
    player.x = partner->x;
    player.y = partner->y;
}

void leave_flames(obj_player& player) {
    if (player.sprite_index != player.spr_crazyrun || touches<obj_secretportal>(player) ||
        meets<obj_water>(player, 0, 1))
        return;
    // With a pause of 0.5 the timer goes from 0.5 to -0.5, and the frame after that makes a new
    // cloud, so one appears in every second frame.
    if (player.flamecloud_buffer > 0) {
        --player.flamecloud_buffer;
    } else {
        player.flamecloud_buffer = flame_pause;
        leave_effect(player, kind_of<obj_dashcloud>).sprite_index = spr_flamecloud;
    }
}

void jump_off(obj_player& player) {
    // The jump sprite also serves as a lock: while it shows, no second jump starts. A fightball
    // keeps its own sprite, so there can_jump_off() alone decides.
    if (!can_jump_off(player) || player.sprite_index == player.spr_mach3jump) return;
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    if (player.sprite_index != player.spr_fightball) show(player, player.spr_mach3jump);
    player.vsp = runs_on_foot(player) ? jump_speed : heavy_jump_speed;
}

void end_flight(obj_player& player) {
    if (!flies(player) || (!player.key_jump2 && !player.key_attack2)) return;
    // Attack wins if both keys are down. The charge is active either way, so has_pogo_charge()
    // holds right after the flight.
    player.state = player.key_attack2 ? normal : hang;
    player.pogochargeactive = true;
}

// show_run() calls this when the crazy sprite is not up yet, so flash and spark come at the start
// and not in each frame. The higher acceleration() counts from the next frame on, as speed_up()
// has already run in this one.
void go_crazy(obj_player& player) {
    player.mach4mode = true;
    player.flash = 1;
    player.sprite_index = player.spr_crazyrun;
    auto& spark = create_debris(player.x, player.y, spr_slapstar);
    spark.hsp = random_range(-5, 5);
    spark.vsp = random_range(-10, 10);
}

// It names no state, so leaving mach3 does not clear it: whoever comes back while the old effect
// still exists gets no second one.
Memory<Ref<Instance>> crazy_effect;

void show_run(obj_player& player) {
    // Q shows one pose for both: off a dash pad it is no landing.
    const bool landed = player.grounded && player.vsp > 0 && player.sprite_index != player.spr_dashpadmach;
    // Inside the ball the sprite is left alone. Outside it the order counts: finished poses turn
    // into spr_mach4 first, and the speed test comes last, so it can replace what was just chosen.
    if (!player.fightball) {
        if (player.sprite_index == player.spr_fightball) player.sprite_index = player.spr_mach4;
        if ((player.on_last_frame() && shows(player, {player.spr_mach3jump, player.spr_rollgetup,
                                                      player.spr_mach3hit, player.spr_dashpadmach})) ||
            (landed && player.sprite_index == player.spr_mach2jump))
            player.sprite_index = player.spr_mach4;
        if (player.grounded && player.sprite_index == player.spr_Sjumpcancel && !flies(player))
            player.sprite_index = player.spr_rollgetup;

        // Exactly 16 is not yet crazy, 16.025 is. Falling back to 16 changes the sprite alone;
        // mach4mode stays set here.
        if (player.movespeed > crazy_speed) {
            if (!shows(player, {player.spr_crazyrun, player.spr_Sjumpcancelstart, player.spr_taunt}))
                go_crazy(player);
        } else if (player.sprite_index == player.spr_crazyrun) {
            player.sprite_index = player.spr_mach4;
        }
    }
    if (player.sprite_index == player.spr_crazyrun)
        keep_effect<obj_crazyrunothereffect>(player, crazy_effect[player]);
}

// Whoever was thrown ahead by a dash pad or a chain keeps running for a moment.
void let_go_or_turn(obj_player& player) {
    if (!player.grounded || !runs_on_foot(player) || player.launched || player.fightball ||
        player.sprite_index == player.spr_dashpadmach)
        return;
    if (!player.key_attack) let_run_out(player);
    if (player.move == -player.xscale) skid_and_turn(player, player.spr_mach3boost);
}

void press_down(obj_player& player) {
    if (!player.key_down || player.fightball) return;
    if (!flies(player)) {
        dive_or_roll(player);
    } else if (player.grounded) {
        // dive_or_roll() sets its own sprite and the state tumble, so the flier's slide has to be
        // written after it; the cloud and the downward push of 10 stay. In the air, down merely
        // steers the flight in speed_up().
        dive_or_roll(player);
        player.sprite_index = spr_playerN_jetpackslide;
        player.state = machroll;
    }
}

void slam(obj_player& player) {
    slam_into_wall(player, slam_back, slam_up);
    instance_create<obj_bumpeffect>(player.x + 10, player.y + 10);
}

void meet_wall(obj_player& player) {
    const double ahead = sign(player.hsp);
    if (!runs_into_wall(player) || meets<obj_mach3solid>(player, ahead) ||
        meets<obj_metalblock>(player, ahead) ||
        (player.fightball && meets<obj_fightballblock>(player, ahead)) || takes_ledge(player))
        return;
    shake_room();
    if (player.fightball)
        with<obj_player>([](obj_player& each) {
            each.fightball = false;
            slam(each);
        });
    else
        slam(player);
}

void leave_clouds(obj_player& player) {
    if (!player.grounded) return;
    // This has to come before leave_wake(), which fills dashcloudid: the stars then appear in the
    // rhythm of the clouds instead of in each frame.
    if (player.fightball && !player.dashcloudid) instance_create<obj_slapstar>(player1().x, player1().y);
    leave_wake(player, kind_of<obj_superdashcloud>);
}

void start_super_jump(obj_player& player) {
    if (!player.key_up || player.fightball || !player.grounded || flies(player) ||
        player.sprite_index == player.spr_dashpadmach || touches<obj_dashpad>(player))
        return;
    show(player, player.spr_superjumpprep);
    player.state = sjumpprep;
    player.hsp = 0;
}

// No helper ends the step, so after one has changed the state the others still run and see the new
// values, and the last to write wins. shorten_jump() stands before jump_off(), so it cannot touch
// a jump that begins in this frame.
void scr_player_mach3(obj_player& player) {
    run_ahead(player);
    speed_up(player);
    player.mach2 = 100;
    player.momemtum = true;
    player.move = held_direction(player);
    share_fightball(player);
    leave_flames(player);

    shorten_jump(player);
    jump_off(player);
    end_flight(player);
    show_run(player);
    // After the jump: a press in this very frame is taken in the next one.
    remember_jump(player);

    let_go_or_turn(player);
    press_down(player);
    // These blocks are looked for a whole frame's travel ahead, 16 pixels at hsp 16, so no wall
    // run starts against one that the run is about to reach.
    if (!meets<obj_mach3solid>(player, player.hsp) && !meets<obj_metalblock>(player, player.hsp))
        run_up_wall(player);
    dash_and_grab(player);
    shoot_shotgun(player);
    meet_wall(player);
    leave_clouds(player);

    scr_dotaunt(player);
    keep_effect<obj_chargeeffect>(player, player.chargeeffectid);
    player.image_speed = player.sprite_index == player.spr_crazyrun ? 0.75 : 0.4;
    start_super_jump(player);
    use_v_weapons_running(player);
    scr_uppercut(player);
    scr_kungfu(player);
}

const PlayerState states[] = {
    {mach3, scr_player_mach3,
     kills | attacks | leaves_trail | rams | butts | keeps_momentum | turned_by_springs}};

}  // namespace
