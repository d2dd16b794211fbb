// Walks with its leaves bristling, and poses whenever a player taunts. Then it hurts nobody, but whatever is
// shot or thrown at it is parried.

#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Adds three states to the parent's. A walker in view that sees a player taunt holds a random
// pose, and a thrown body or a bullet touching it then starts a parry, a slide backwards.
// parries() covers both states and governs gravity and protection. The punch state is a dance in
// two phases, told apart by sprite.
SPRITE(spr_coolpinea_walk);
SPRITE(spr_coolpinea_stun);
SPRITE(spr_coolpinea_scared);
SPRITE(spr_coolpinea_taunt);  // a pose in each frame
SPRITE(spr_coolpinea_parry);
SPRITE(spr_coolpinea_ragestart);
SPRITE(spr_coolpinea_rage);
SPRITE(spr_coolpinea_dead);
SPRITE(spr_coolpineahitbox);

constexpr int taunt_max = 40, trail_pause = 11;
constexpr double slide_speed = 8, slide_slows = 0.5;
constexpr double dance_frames = 100, dance_speed = 10, dance_slows = 0.25;
constexpr double slow = 3, pushes_off = 5;  // from a wall, when it has got slow

struct obj_pineabreakdancehitbox : obj_forkhitbox {
    OBJECT(obj_pineabreakdancehitbox, obj_forkhitbox)
};

struct obj_coolpineapple : obj_baddie {
    OBJECT(obj_coolpineapple, obj_baddie)
    obj_coolpineapple() {
        wear({.walk = spr_coolpinea_walk,
              .stun = spr_coolpinea_stun,
              .scared = spr_coolpinea_scared,
              .dead = spr_coolpinea_dead});
        hp = 2;
        weapon = spr_coolpineahitbox;
    }

    bool parries() const { return is_any(state, taunting, parry); }

    void run_state() override {
        grav = parries() ? 0 : 0.5;
        if (state == taunting)
            pose_on();
        else if (state == parry)
            slide_back();
        else if (state == punch)
            break_dance();
        else
            parent::run_state();
        // Set after the state has run, so a pose or slide that ended in this very step is judged
        // by the new state.
        bulletproof = parries();
        killbyenemy = !bulletproof;
    }

    void look_for_trouble() override {
        // The flash belongs to the pose and goes as soon as that is left, whether by time or by a
        // parry.
        if (state != taunting && flash_of_taunt) instance_destroy(*flash_of_taunt);
        if (state != walk || !point_in_camera(x, y, view())) return;
        bool taunted = false;
        with<obj_player>([&](const obj_player& player) { taunted |= player.state == taunting; });
        if (taunted) answer();
    }

    void answer() {
        flash_of_taunt = instance_create<obj_baddietaunteffect>(x, y);
        state = taunting;
        show(*this, spr_coolpinea_taunt);
        // The frame count is read after show has put on the taunt sprite, so the stance fits it:
        // of 8 frames, 0 to 7.
        stance = irandom_range(0, image_number() - 1);
        taunt_count = taunt_max;
    }
    void pose_on() {
        // Written anew each step, so the animation can't run on from the chosen pose.
        image_index = stance;
        hsp = vsp = 0;
        if (--taunt_count <= 0) walk_on();
    }

    void start_parry() {
        // Another hit during the slide must not restart it, or a stream of bullets could keep it
        // parrying without end.
        if (state == parry) return;
        state = parry;
        show(*this, spr_coolpinea_parry);
        speed = slide_speed;
        trail = 0;
    }
    void slide_back() {
        // From 8 it drops to 7.5 in the first step and reaches 0 in the sixteenth, after 60 pixels
        // at most; the minus sends it against its facing.
        speed = Approach(speed, 0, slide_slows);
        hsp = -speed * image_xscale;
        leave_trail();
        if (on_last_frame()) walk_on();
    }

    // If a room has put it into that state
    void break_dance() {
        // The first call shows the wind-up, and its last frame sets speed, duration and hitbox;
        // from the next step on the rage sprite leads to whirl.
        if (sprite_index == spr_coolpinea_rage) return whirl();
        hsp = 0;
        if (sprite_index != spr_coolpinea_ragestart) show(*this, spr_coolpinea_ragestart);
        if (!on_last_frame()) return;
        show(*this, spr_coolpinea_rage);
        speed = dance_speed;
        breakdance = dance_frames;
        strike_out(*this, spr_coolpineahitbox, kind_of<obj_pineabreakdancehitbox>);
    }
    void whirl() {
        speed = Approach(speed, 0, dance_slows);
        if (meets_wall(*this)) {
            image_xscale *= -1;
            // A slow dancer gets a push off the wall: 2.75 becomes 5, while 6 stays 6 and only
            // turns.
            if (speed < slow) speed = pushes_off;
        }
        hsp = speed * image_xscale;
        leave_trail();
        if (--breakdance <= 0) walk_on();
    }
    bool strikes() const override { return parent::strikes() || state == punch; }

    void leave_trail() {
        // Counted from 0, images come on calls 1, 12, 23 and so on.
        if (trail++ % trail_pause == 0)
            create_afterimage(x, y, sprite_index, image_index).xscale = image_xscale;
    }

    Ref<Instance> flash_of_taunt;
    double stance = 0;      // the frame that it holds
    int taunt_count = 0;    // frames left of that
    double speed = 0;       // of its slide back, or its dance
    double breakdance = 0;  // frames left of that
    int trail = 0;
};

// It parries from the pose.

const OnTouch<obj_coolpineapple, obj_baddiecollisionbox> body_parried([](obj_coolpineapple& pineapple,
                                                                         obj_baddiecollisionbox& box) {
    // The box may have lost its owner, and the pineapple's own box must not set off its parry.
    const obj_baddie* body = box.baddieID.get();
    if (pineapple.parries() && body && body->thrown && body != &pineapple) pineapple.start_parry();
});

const OnTouch<obj_coolpineapple, obj_shotgunbullet> bullet_parried([](obj_coolpineapple& pineapple,
                                                                      obj_shotgunbullet& bullet) {
    if (!pineapple.parries()) return;
    const double away = sign(bullet.x - pineapple.x);
    // The bullet's scale is multiplied in so that spd times scale points away: to the right with
    // scale -1, 20 becomes -20. At equal x the speed is kept, as a factor of 0 would stop it.
    if (away != 0) bullet.spd = std::abs(bullet.spd) * away * bullet.image_xscale;
    pineapple.start_parry();
});

}  // namespace
