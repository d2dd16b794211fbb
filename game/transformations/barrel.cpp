// In a barrel: it rolls with momentum, and lying down it smashes through whatever is no wall.

#include <algorithm>
#include <cmath>

#include "game/combat/junk.h"
#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/water.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/form_moves.h"

using enum actor_state;

namespace {

constexpr double roll_speed = 8, gains = 0.5, downhill_speed = 12;
constexpr double jump_speed = -8.5;
constexpr double lies_down_at = 7, smash_speed = 14, smash_gains = 0.1;
constexpr double off_wall = 8, up_wall = -12, after_wall = 10;
constexpr double feet = 43;

bool is_in_barrel(const obj_player& player) {
    return is_any(player.state, barrel, barreljump, barrelclimbwall, barrelslide);
}

// The barrel turns faster the faster it rolls, between 0.35 and 0.85. Upright, with slowness 4,
// the upper limit is reached from a speed of 3.4 (3.4 / 4 = 0.85); lying, with slowness 8, from
// 6.8.
void turn_barrel(obj_player& player, double slowness) {
    player.image_speed = std::clamp(std::abs(player.movespeed) / slowness, 0.35, 0.85);
}

// Changes the vertical speed but neither state nor sprite. Upright, the caller adds fall() for
// those; lying down it goes on sliding through the air.
void hop(obj_player& player) {
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    create_particle(player.x, player.y, particle_jumpdust);
    forget_jump(player);
    player.vsp = jump_speed;
    player.jumpstop = false;
}

// Picks the pose by vsp, so a hop has to come first: after it vsp is -8.5 and the rising pose
// shows, off a ledge the falling one.
void fall(obj_player& player) {
    show(player, player.vsp < 0 ? spr_player_barreljump : spr_player_barrelfall);
    player.state = barreljump;
}

// Upright

void gain_speed_downhill(obj_player& player) {
    const auto* slope =
        scr_slope(player) ? instance_place<obj_slope>(player, player.x, player.y + 1) : nullptr;
    // Facing against the sign of the slope's image_xscale is downhill. movespeed carries its
    // direction in its sign, so facing left the target is -12.
    if (slope && player.hsp != 0 && sign(slope->image_xscale) == -player.xscale)
        player.movespeed = Approach(player.movespeed, player.xscale * downhill_speed, gains);
}

// Starts from 7 whatever the speed was; scr_player_barrelslide then adds 0.1 a frame, which takes
// 70 frames to 14. vsp is left as it is, so attacking in the frame of a hop takes off lying down.
void lie_down(obj_player& player) {
    instance_create<obj_jumpdust>(player.x, player.y);
    player.movespeed = player.xscale * lies_down_at;
    show(player, spr_player_barrelslipnslide);
    player.state = barrelslide;
}

void scr_player_barrel(obj_player& player) {
    turn_barrel(player, 4);
    // Uses the speed of the last frame: what steer and the slope make of movespeed below shows in
    // hsp one frame later.
    player.hsp = player.movespeed;
    remember_jump(player);
    steer(player, roll_speed, gains, gains);
    if (!player.grounded) return fall(player);

    gain_speed_downhill(player);
    halt_at_wall(player);
    if (player.sprite_index != spr_player_barrelland || player.on_last_frame())
        player.sprite_index =
            player.hsp != 0 && player.movespeed != 0 ? spr_player_barrelmove : spr_player_barrelidle;
    if (player.sprite_index == spr_player_barrelmove && takes_step(player, {4, 13}))
        create_particle(player.x, player.y + feet, particle_stepcloud);
    if (jump_waits(player) && !player.key_down) {
        if (player.move != 0) player.xscale = player.move;
        hop(player);
        fall(player);
    }
    if (player.key_attack) lie_down(player);  // also as it hops
}

void scr_player_barreljump(obj_player& player) {
    player.image_speed = 0.35;
    player.hsp = player.movespeed;
    if (ended(player, spr_player_barreljump)) player.sprite_index = spr_player_barrelfall;
    remember_jump(player);
    cut_jump(player);
    steer(player, roll_speed, gains, gains);
    halt_at_wall(player);
    if (!player.grounded) return;
    create_particle(player.x, player.y, particle_landcloud);
    show(player, spr_player_barrelland);
    player.state = barrel;
}

// Lying down

void smash(const obj_player& player, double dx, double dy) {
    scr_destroy_destructibles(player, dx, dy);
    with_met<obj_baddie>(player, player.x + dx, player.y + dy, [](obj_baddie& enemy) {
        if (enemy.destroyable) instance_destroy(enemy);
    });
}

void stand_up(obj_player& player) {
    if (player.key_attack || meets<obj_current>(player, 0, 1) || !can_stand_up(player)) return;
    // The test for room below needs the standing shape, so the mask changes before it. If
    // something solid is in the way, the player stays in barrelslide and tries again next frame.
    player.mask_index = spr_player_mask;
    if (scr_solid(player, player.x, player.y)) return;
    if (!player.grounded) return fall(player);
    player.sprite_index = spr_player_barrelmove;
    player.state = barrel;
}

// On a slope the run turns into a climb with vsp -12; otherwise the barrel bounces. Rolling right
// at 14, it turns to the left with movespeed -8 and builds up to 14 again in 60 frames.
void meet_wall(obj_player& player) {
    if (!wall_at(player, sign(player.hsp))) return;
    if (scr_slope(player)) {
        player.vsp = up_wall;
        player.movespeed = 0;
        player.state = barrelclimbwall;
        return;
    }
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
    player.xscale = -player.xscale;
    player.movespeed = player.xscale * off_wall;
    if (meets<obj_current>(player, 0, 1)) {
        hop(player);
        // hop clears this flag, so it has to be set afterwards.
        player.jumpstop = true;
    }
}

void scr_player_barrelslide(obj_player& player) {
    turn_barrel(player, 8);
    player.hsp = player.movespeed;
    if (std::abs(player.movespeed) < smash_speed)
        player.movespeed = Approach(player.movespeed, player.xscale * smash_speed, smash_gains);
    if (ended(player, spr_player_barrelslipnslide)) player.sprite_index = spr_player_barrelroll;
    remember_jump(player);
    cut_jump(player);
    if (player.grounded && jump_waits(player)) hop(player);
    // What can be smashed is dealt with first, before meet_wall looks for something to bounce off.
    smash(player, player.hsp, 0);
    meet_wall(player);
    // meet_wall may have begun a climb, which stand_up would end at once with its own state.
    if (player.state == barrelslide) stand_up(player);
}

void scr_player_barrelclimbwall(obj_player& player) {
    player.hsp = 0;
    if (ended(player, spr_player_barrelslipnslide)) player.sprite_index = spr_player_barrelroll;
    smash(player, 0, player.vsp);
    // Letting go of attack ends the climb in barreljump. movespeed is still 0 from meet_wall, so
    // the sideways speed starts afresh.
    if (!player.key_attack) return fall(player);
    if (!player.grounded || player.vsp <= 0) return;
    if (wall_at(player, player.xscale)) player.xscale = -player.xscale;
    player.movespeed = player.xscale * after_wall;
    player.state = barrelslide;
}

const PlayerState states[] = {
    {barrel, scr_player_barrel, other_form | signed_speed},
    {barreljump, scr_player_barreljump, other_form | signed_speed},
    {barrelslide, scr_player_barrelslide, other_form | low | kills | blurs | signed_speed},
    {barrelclimbwall, scr_player_barrelclimbwall, low}};

}  // namespace

// Barrels to get into

namespace {

SPRITE(spr_barrel);
SPRITE(spr_barrelfloat);
SPRITE(spr_barrelspawner);
SPRITE(spr_woodbarrel);

// From above. After a while there is another.
struct obj_barrel : Actor {
    OBJECT(obj_barrel, Actor)
    obj_barrel() { drawn_as(*this, spr_barrel, 2); }

    void step() override {
        constexpr int used_for = 150;
        if (touches<obj_water>(*this)) sprite_index = spr_barrelfloat;
        scr_collide(*this);
        // The alarm serves as the sign that the barrel is used up: set to 150 when somebody gets
        // in, it hides the barrel from the next step on, and a hidden barrel takes nobody.
        visible = alarm[0] < 0;
        if (!visible) return;
        with<obj_player>([&](obj_player& player) {
            if (player.vsp <= 1 || is_in_barrel(player) || !is_within_reach(player) ||
                !overlap(player.bbox_at(player.x, player.y + 1), bbox()))
                return;
            instance_create<obj_genericpoofeffect>(player.x, player.y);
            // The barrel states need a speed with a sign, and hsp has one even where movespeed
            // counts forward only: running left at 8, hsp is -8.
            player.movespeed = player.hsp;
            player.image_index = 0;
            player.state = actor_state::barrel;
            alarm[0] = used_for;
        });
    }
    void alarm_rings(int) override { create_particle(x, y, particle_genericpoof); }
};

// A body slam brings a new barrel.
struct obj_barrelspawner : Instance {
    OBJECT(obj_barrelspawner, Instance)
    obj_barrelspawner() { drawn_as(*this, spr_barrelspawner); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    void step() override {
        if (cooldown > 0) --cooldown;
    }
    // Replaces any obj_barrel there is, then ignores slams for 10 steps, so that a player who
    // stays in freefallland on it does not bring a new one each frame.
    void slammed() {
        if (cooldown > 0) return;
        with<obj_barrel>([](obj_barrel& old) { instance_destroy(old); });
        instance_create<obj_barrel>(x + 50, y - 50);
        cooldown = 10;
    }

  private:
    double cooldown = 0;
};

const OnTouch<obj_barrelspawner, obj_player> slammed([](obj_barrelspawner& spawner, obj_player& player) {
    if (player.state == freefallland) spawner.slammed();
});

// Whoever runs into it is in it. Others carry it about.
struct obj_woodbarrel : obj_junk {
    OBJECT(obj_woodbarrel, obj_junk)
    obj_woodbarrel() { sprite_index = spr_woodbarrel; }
    void step() override {
        if (touches<obj_water>(*this)) sprite_index = spr_barrelfloat;
        parent::step();
    }
};

const OnTouch<obj_woodbarrel, obj_player> run_into([](obj_woodbarrel& self, obj_player& player) {
    constexpr double speed = 12;
    // Running gets in at any height; a machroll needs the barrel on the ground. In other cases a
    // grounded player is passed on to meet.
    if (!is_any(player.state, mach2, mach3) && !(player.state == machroll && self.grounded)) {
        if (player.grounded) self.meet(player);
        return;
    }
    create_particle(self.x, self.y, particle_genericpoof);
    player.x = double(self.x);
    player.y = double(self.y);
    player.vsp = 0;
    player.movespeed = player.xscale * speed;
    player.sprite_index = spr_player_barrelmove;
    player.state = barrel;
    instance_destroy(self);
});

}  // namespace
