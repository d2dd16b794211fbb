// A machine of an older make: it has no contact box, but rules of its own for who touches it. It shoots goop
// that turns players into cheese.

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/roster/older.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_cheeserobot_stun);
SPRITE(spr_cheeserobot_spit);
SPRITE(spr_cheeserobot_goop);
SPRITE(spr_cheeserobot_dead);

constexpr double goop_speed = 8;
constexpr double long_stun = 200, short_stun = 40;

struct obj_cheeserobot : OlderMake {
    OBJECT(obj_cheeserobot, OlderMake)
    obj_cheeserobot() {
        wear({.walk = spr_cheeserobot, .stun = spr_cheeserobot_stun, .dead = spr_cheeserobot_dead});
        attack = {.across = 400, .down = 20, .sprite = spr_cheeserobot_spit};
        throws = {.throw_frame = 6, .reset_timer = 200};
    }

    void look_for_trouble() override {
        parent::look_for_trouble();
        const obj_player& player = *first<obj_player1>();
        if (bombreset > 0 || !is_any(state, walk, idle) || player.x == x ||
            !is_near(*this, player, attack.across, attack.down))
            return;
        face(*this, player);
        show(*this, attack.sprite);
        state = throw_;
    }
    void release() override {
        auto& goop = make<obj_cheeseblob>();
        goop.sprite_index = spr_cheeserobot_goop;
        goop.hsp = goop_speed * image_xscale;
        goop.vsp = goop.grav = 0;
    }

    void knock_over(double time, double across, double up) {
        state = stun;
        stunned = time;
        hsp = across;
        vsp = up;
        image_index = 0;
    }
};

const OnTouch<obj_cheeserobot, obj_bombexplosion> blown_up([](obj_cheeserobot& robot, obj_bombexplosion&) {
    instance_destroy(robot);
});
const OnTouch<obj_cheeserobot, obj_shotgunbullet> riddled([](obj_cheeserobot& robot, obj_shotgunbullet&) {
    instance_destroy(robot);
});
const OnTouch<obj_cheeserobot, obj_swordhitbox> cut_up([](obj_cheeserobot& robot, obj_swordhitbox&) {
    instance_destroy(robot);
});
const OnTouch<obj_cheeserobot, obj_baddie> bowls_over([](obj_cheeserobot& robot, obj_baddie& other) {
    const bool is_slammed = robot.state == grabbed && first<obj_player1>()->state == superslam;
    if (is_slammed || (robot.state == stun && robot.thrown)) instance_destroy(other);
});

// Each of these sees what the one before has changed.

void stomp(obj_player& player, obj_cheeserobot& robot) {
    if (player.y >= robot.y || player.attacking || player.state != jump || player.vsp <= 0) return;
    face(robot, player);
    robot.knock_over(long_stun, -3 * robot.image_xscale, -5);
    bounce_off_head(player);
    show(player, player.spr_stompprep);
}

void run_into(obj_player& player, obj_cheeserobot& robot) {
    const bool in_air = !player.grounded && player.state != freefall;
    if (player.state == mach1) {
        instance_create<obj_bumpeffect>(robot.x, robot.y);
        face(robot, player);
        robot.knock_over(short_stun, -3 * robot.image_xscale, -5);
        player.hsp = -4 * player.xscale;
        player.vsp = -4;
        player.state = tackle;
    } else if (is_any(player.state, mach2, grab) && robot.grounded) {
        instance_create<obj_bumpeffect>(robot.x, robot.y);
        robot.knock_over(long_stun, player.xscale, -10);
        if (in_air) player.sprite_index = player.spr_mach2jump;
    } else if (player.attacking && player.state != mach2) {
        robot.shot = player.state == mach3;
        instance_destroy(robot);
    } else {
        return;
    }
    player.machpunchAnim = true;
    player.image_index = 0;
    if (in_air && player.state != tackle) player.vsp = -10;
}

void bump_into(obj_player& player, obj_cheeserobot& robot) {
    if (player.attacking || player.grabbing || player.y < robot.y || robot.state == stun ||
        is_any(player.state, tackle, hurt, bump) || !scr_transformationcheck(player))
        return;
    face(robot, player);
    player.xscale = -robot.image_xscale;
    player.hsp = -4 * player.xscale;
    player.vsp = -4;
    player.image_index = 0;
    player.state = bump;
    robot.hsp = -4 * robot.image_xscale;
    robot.vsp = -4;
    if (is_any(robot.state, walk, turn, land)) robot.state = idle;
}

const OnTouch<obj_cheeserobot, obj_player> meets([](obj_cheeserobot& robot, obj_player& player) {
    if (robot.state == grabbed || !is_within_reach(player)) return;
    stomp(player, robot);
    run_into(player, robot);
    if (robot.alive()) bump_into(player, robot);
});

}  // namespace
