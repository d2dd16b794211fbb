// What players ride and steer: a sausage that charges through blocks, a washing machine that hops, a car that
// only knows one way

#include <algorithm>
#include <cmath>

#include "game/combat/sounds.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/forms.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// Each ride has one handler that runs while the player is in its state, and the table at the end
// ties the two together. Touching the sausage or the washing machine from the right side starts
// the ride; a jump ends it, and so it does on the cow. The car instead ends with a crash. The
// sausage is destroyed when mounted and left behind anew, while the washing machine is only
// hidden. Negative vsp is upward, and handlers set hsp and vsp for the movement that follows.
constexpr double jump_speed = -11;

// The sausage
constexpr double gallop_speed = 16, gallop_gain = 0.35, rein_in = 0.7;
// A rebound at full gallop turns 16 into -8; below 3 the wall merely holds the sausage.
constexpr double rebounds_from = 3, rebound = -0.5;
constexpr double slowest_jump_off = 6;
constexpr double trail_pause = 5;

// The washing machine
constexpr double machine_speed = 8, machine_gain = 0.25;
constexpr double hop = -5, enemies_hop = -7, out_of_machine = -6;
constexpr double machine_bottom = 35;

// The car
constexpr double drive_speed = 13, flight_speed = 8, drive_gain = 0.5;

// The sausage

const OnTouch<obj_weeniemount, obj_player> saddled([](obj_weeniemount& sausage, obj_player& player) {
    // These two may also mount by running into it on the ground; others need a grab or a punch.
    const bool runs_into_saddle = is_any(player.character, Q, V) && player.grounded && player.state == mach2;
    if (!is_within_reach(player) || !(is_any(player.state, grabdash, punch) || runs_into_saddle)) return;
    player.state = rideweenie;
    // Takes the signed hsp, since gallop copies movespeed back without multiplying it by xscale.
    player.movespeed = player.hsp;
    player.sprite_index = player.spr_rideweenie;
    player.dir = player.xscale = sausage.image_xscale;
    player.jumpstop = true;
    // Cancels a rise but keeps a fall.
    player.vsp = std::max(player.vsp, 0.0);
    instance_destroy(sausage);
});

// Its speed has a sign: after a rebound it goes backwards.
void gallop(obj_player& player) {
    // Set before the speed changes, so steering shows in the movement one call later.
    player.hsp = player.movespeed;
    player.move = held_direction(player);
    // The turn is left to play up to its last frame; without this check it would be overwritten at
    // once.
    if (player.sprite_index != spr_player_weenieturn || player.on_last_frame())
        player.sprite_index = player.spr_rideweenie;
    if (player.move == player.xscale) {
        player.movespeed = Approach(player.movespeed, player.xscale * gallop_speed, gallop_gain);
        return;
    }
    player.movespeed = Approach(player.movespeed, 0, rein_in);
    // He turns only when the speed has reached exactly 0 and the other direction is held. From 16
    // at 0.7 a call that takes 23 calls; letting go just brakes.
    if (player.move == 0 || player.movespeed != 0) return;
    player.xscale = player.move;
    show(player, spr_player_weenieturn);
}

void rebound_off_wall(obj_player& player) {
    const double ahead = player.hsp;
    // Looks as far ahead as this call's movement goes. Slopes, rat blocks and destructibles don't
    // throw it back.
    if (!meets<obj_solid>(player, ahead) || meets<obj_slope>(player, ahead) ||
        meets<obj_ratblock>(player, ahead) || meets<obj_destructibles>(player, ahead))
        return;
    // Only hsp is cleared, so movespeed goes on growing against the wall. From a standstill hsp
    // gets to 3.15 on the tenth call; movespeed is 3.5 by then and rebounds to -1.75.
    if (std::abs(player.hsp) < rebounds_from) {
        player.hsp = 0;
        return;
    }
    // The facing stays as it is, so from the next call on the sausage runs backwards.
    player.movespeed *= rebound;
    for (int piece = 0; piece < 3; ++piece) fling_debris(player.x, player.y, spr_debris);
}

void jump_out_of_saddle(obj_player& player) {
    if (!player.key_jump) return;
    // Drops the sign, which a rebound may have made negative, and gives at least 6 even from a
    // standstill.
    player.movespeed = std::max(std::abs(player.hsp), slowest_jump_off);
    jump_off_ride(player);
    leave_sausage(player);
}

void scr_player_rideweenie(obj_player& player) {
    player.image_speed = 0.5;
    // Must come first: the rebound and the jump both read the hsp it sets.
    gallop(player);
    rebound_off_wall(player);
    jump_out_of_saddle(player);
    if (player.grounded) leave_dash_cloud(player, kind_of<obj_dashcloud>);
    if (!touches<obj_secretportal>(player)) leave_blue_trail(player, trail_pause);
}

// The washing machine

struct obj_washingmachinemount : Instance {
    OBJECT(obj_washingmachinemount, Instance)
    obj_washingmachinemount() { drawn_as(*this, spr_washingmachinemount); }

    // Back in its place once nobody is in it, nor where it would take who has just jumped out
    void step() override {
        bool taken = touches<obj_player>(*this);
        // Any player in this state, wherever he is, keeps hidden machines hidden.
        with<obj_player>([&](const obj_player& player) { taken |= player.state == hookshot; });
        if (!taken) visible = true;
    }
};

const OnTouch<obj_washingmachinemount, obj_player> climbed_in([](obj_washingmachinemount& machine,
                                                                 obj_player& player) {
    // He has to come from above, as y grows downward, and a hidden machine takes nobody.
    if (!machine.visible || player.y >= machine.y || !is_within_reach(player)) return;
    face_the_way_it_flies(player);
    // Otherwise the handler's first call could take this for a turn and clear his speed.
    player.dir = player.xscale;
    show(player, spr_playerN_hookshot1);
    player.state = hookshot;
    machine.visible = false;
});

void thump(const obj_player& player) {
    camera_shake(5, 10);
    scr_soundeffect(sfx_stomp);
    instance_create<obj_bangeffect>(player.x, player.y + machine_bottom);
    create_particle(player.x, player.y, particle_landcloud);
    // Each enemy handed over here drops what it was doing, stops and hops.
    shake_enemies([](obj_baddie& enemy) {
        enemy.image_index = 0;
        enemy.state = idle;
        enemy.vsp = enemies_hop;
        enemy.hsp = 0;
    });
}

void climb_out(obj_player& player) {
    player.vsp = out_of_machine;
    instance_create<obj_washingmachine>(player.x, player.y);
    show(player, player.spr_jump);
    // Leaving this state lets the hidden mount show itself again, once no player touches it.
    player.state = jump;
    player.jumpAnim = true;
    player.stompAnim = player.jumpstop = false;
}

void scr_playerN_hookshot(obj_player& player) {
    player.image_speed = 0.35;
    player.move = held_direction(player);
    player.hsp = player.movespeed * player.move;
    if (player.move != 0) player.xscale = player.move;
    if (ended(player, spr_playerN_hookshot1)) player.sprite_index = spr_playerN_hookshot2;
    // Turning or letting go stops it at once. Held one way, it needs 32 calls to get from 0 to 8.
    if (player.dir != player.xscale || player.move == 0)
        player.movespeed = 0;
    else if (player.movespeed < machine_speed)
        player.movespeed += machine_gain;
    // Has to follow the comparison above, which needs the facing of the previous call.
    player.dir = player.xscale;
    if (player.key_jump) return climb_out(player);
    // Just after a hop it may still count as grounded; the check of vsp keeps it from thumping
    // again while it rises.
    if (!player.grounded || player.vsp <= 0) return;
    player.vsp = hop;
    thump(player);
}

// The car. It goes on until something stops it for good.

Memory<bool> jumped{motorcycle};  // and flies, faster than it drives

void show_drive(obj_player& player) {
    // The sprite shown is the only record of the stage: jump, fall, landing, driving. Each call
    // moves on by one stage at most.
    if (player.sprite_index == spr_player_pizzacarjump) {
        if (player.on_last_frame()) player.sprite_index = spr_player_pizzacarfall;
    } else if (player.sprite_index == spr_player_pizzacarfall) {
        if (player.grounded) show(player, spr_player_pizzacarland);
    } else if (player.sprite_index == spr_player_pizzacarland) {
        if (player.on_last_frame()) player.sprite_index = spr_player_pizzacar;
    } else if (!player.grounded && player.vsp > 0) {
        player.sprite_index = spr_player_pizzacarfall;
    }
}

void jump_with_car(obj_player& player) {
    remember_jump(player);
    if (player.grounded && player.vsp > 0 && jump_waits(player)) {
        play_own(player, sfx_jump, sfx_VIZUZ_jump);
        // One press gives one jump, even if it was made before landing.
        forget_jump(player);
        player.vsp = jump_speed;
        jumped[player] = true;
        player.jumpstop = false;
        show(player, spr_player_pizzacarjump);
    }
    if (!player.grounded) cut_jump(player, 10, 0);
}

// Only its driver could turn it round, and he can't: whatever is too high to drive up ends the ride.
void crash(obj_player& player) {
    if (!is_wedged(player) || meets<obj_destructibles>(player, player.xscale)) return;
    player.jumpstop = false;
    player.vsp = jump_speed;
    player.state = tumble;
    player.sprite_index = player.spr_mach2jump;
    // Each piece shows a frame of its own, and the last frame is left out.
    for (int piece = 0; piece < frame_count(spr_pizzacar_debris) - 1; ++piece) {
        auto& part = create_debris(player.x, player.y, spr_pizzacar_debris);
        part.frame = piece;
        part.vsp = irandom_range(-12, -7);
    }
}

void scr_player_motorcycle(obj_player& player) {
    player.image_speed = 0.35;
    player.hsp = player.xscale * player.movespeed;
    // Cleared before jump_with_car can set it, so a jump in this very call still counts.
    if (player.grounded && player.vsp > 0) jumped[player] = false;
    // After a jump the speed sinks from 13 to 8 in 10 calls. Rolling off an edge leaves jumped
    // unset, and the target stays 13.
    player.movespeed = Approach(player.movespeed, jumped[player] ? flight_speed : drive_speed, drive_gain);
    jump_with_car(player);
    show_drive(player);
    crash(player);
}

// On a cow, where nothing puts players any more

void scr_player_ridecow(obj_player& player) {
    constexpr double back = 42;
    const actor_state off = player.has_mort ? mortjump : jump;
    player.image_speed = 0.35;
    player.doublejump = false;
    player.hsp = player.vsp = player.movespeed = 0;
    // The cow can be gone by now; then he drops from where he is.
    const Instance* cow = player.cowID.get();
    if (!cow) {
        player.state = off;
        player.sprite_index = player.spr_fall;
        return;
    }
    player.sprite_index = player.spr_rideweenie;
    // Copied in each call, with his own speeds at zero, so he goes exactly where the cow goes.
    player.x = cow->x;
    player.y = cow->y - back;
    player.xscale = cow->image_xscale;
    if (!player.key_jump) return;
    // Comes after the zeroing above, which would otherwise swallow the jump.
    player.vsp = jump_speed;
    show(player, player.spr_jump);
    player.state = off;
}

// Only the sausage keeps its direction in movespeed; the washing machine multiplies by the held
// direction and the car by xscale.
const PlayerState states[] = {
    {rideweenie, scr_player_rideweenie, other_form | kills | leaves_trail | unhurt | signed_speed},
    {hookshot, scr_playerN_hookshot, kills | leaves_trail | rams | keeps_momentum | treads},
    {motorcycle, scr_player_motorcycle, other_form | kills | rams | turned_by_springs},
    {ridecow, scr_player_ridecow}};

}  // namespace

// It fits where its rider was, or it would hang in the wall beside him.
void leave_sausage(obj_player& rider) {
    leave_effect(rider, kind_of<obj_weeniemount>).mask_index = spr_player_mask;
}
