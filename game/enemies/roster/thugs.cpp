// Thugs run after whoever has caught their eye, over walls and gaps. A red one draws back its fist and
// lunges. A blue one keeps away and throws knives; a green one strolls along behind and throws junk.

#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/junk.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/progression/combo.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// One chase serves all three thugs; they differ in how near they come and in what ends the
// draw-back. A waiting thug sits in walk until look_out or a blow sets alerted, and from then on
// run_state turns walk into chase. There chasing moves it with follow, and in reach calls
// draw_back, whose charge state counts down to strike. The red strike enters punch, which lunge
// plays out; the throwers enter throw_ instead, which is left to the parent class, and supply the
// projectile in release. Red and blue may also break off into a rage that throws a knife.
SPRITE(spr_shrimp_idle);
SPRITE(spr_shrimp_walk);
SPRITE(spr_shrimp_jump);
SPRITE(spr_shrimp_fall);
SPRITE(spr_shrimp_land);
SPRITE(spr_shrimp_stun);
SPRITE(spr_shrimp_scared);
SPRITE(spr_shrimp_punch);
SPRITE(spr_shrimp_knife);
SPRITE(spr_shrimp_throw);
SPRITE(spr_shrimp_dead);
SPRITE(spr_shrimp_palette);

enum Coat { red, blue, green };  // columns of the palette

constexpr double notices_across = 150, notices_down = 60, sees_across = 1900, sees_down = 540;
constexpr double rage_across = 400, rage_down = 60, rage_pause = 100;
constexpr double jump_speed = -11;
constexpr double lunge_speed = 10, lunge_slows = 0.3, pause = 60;
constexpr int blinks = 7;
constexpr int stands_after = 8;  // frames without a step

constexpr double lets_go = 9;  // frame of every throw
constexpr double knocked_out = 30;

// Breaks where it lands
struct obj_junkenemy : Actor {
    OBJECT(obj_junkenemy, Actor)
    obj_junkenemy() {
        drawn_as(*this, spr_junk, 0, 0);
        // One sprite holds all the pieces of junk, one to a frame, so a random frame picks the
        // piece. The sprite must be set first, since image_number counts its frames.
        image_index = irandom_range(0, image_number() - 1);
    }
    void step() override {
        if (!grounded) return scr_collide(*this);
        camera_shake(3, 3);
        instance_create<obj_slapstar>(x, y);
        instance_create<obj_baddiegibs>(x, y);
        auto& wreck = instance_create<obj_sausageman_dead>(x, y);
        // The wreck takes over the sprite and the frame, and speed 0 holds that frame, so the
        // piece that flew is the piece that falls apart.
        wreck.sprite_index = Sprite(sprite_index);
        wreck.image_index = image_index;
        wreck.image_speed = 0;
        instance_destroy(*this);
    }
};

// A hit does not use the junk up: it flies on and still breaks on the ground.
const OnTouch<obj_junkenemy, obj_player> hits([](obj_junkenemy& junk, obj_player& player) {
    scr_hurtplayer(player, junk);
});

struct obj_thug_red : obj_baddie {
    OBJECT(obj_thug_red, obj_baddie)
    obj_thug_red() {
        wear({.walk = spr_shrimp_walk,
              .idle = spr_shrimp_idle,
              .stun = spr_shrimp_stun,
              .scared = spr_shrimp_scared,
              .rage = spr_shrimp_knife,
              .dead = spr_shrimp_dead});
        spr_palette = spr_shrimp_palette;
        recolor(red);
        elite_colors = true;
        movespeed = 0;
        attack = {.across = 80, .down = 60};
        rages = {.across = rage_across, .down = rage_down};
        throws = {.throw_frame = lets_go, .reset_timer = pause};
    }

    void create() override {}  // looks where it was put to look

    void run_state() override {
        if (state == punch) return lunge();
        // A stun or a grab alerts it as surely as the sight of a player does.
        if (is_any(state, stun, grabbed)) alerted = true;
        parent::run_state();
        // The state is read again here because the parent's step may have changed it. An alerted
        // thug that has come back to walk goes on to chase in the same frame.
        if (state != walk) return;
        sprite_index = idlespr;
        if (alerted) {
            state = chase;
            show(*this, walkspr);
        } else {
            look_out(nearest_player(*this));
        }
    }
    void stride() override { hsp = 0; }

    // The first lunge starts from up to 150 away, although chasing waits until the target is
    // within 80. It asks neither bombreset nor dares.
    virtual void look_out(const obj_player& player) {
        if (!is_near(*this, player, notices_across, notices_down)) return;
        alerted = true;
        face(*this, player);
        draw_back();
    }

    void chasing() override {
        const obj_player& target = nearest_player(*this);
        // Before him, or with its back to a wall, it stands. Not between two steps behind a slower one.
        held_up = hsp != 0 ? 0 : held_up + 1;
        // Only walk and idle are swapped, so a jump, fall or landing keeps its picture. With
        // stands_after at 8, the eighth frame in a row without speed is the first to show idle.
        if (is_any(sprite_index, walkspr, idlespr)) sprite_index = held_up < stands_after ? walkspr : idlespr;
        // This has to come before the attack: follow sets hsp and the facing, and draw_back then
        // stops the thug but keeps it turned to its target.
        follow(target);
        if (bombreset <= 0 && grounded && is_near(*this, target, attack.across, attack.down) && dares(target))
            return draw_back();
        if (would_jump(*this, target)) {
            vsp = jump_speed;
            grounded = false;
            // Set again, because follow has just made hsp 0 if the target is within arm, and the
            // jump would go straight up.
            hsp = chasespeed * image_xscale;
            show(*this, spr_shrimp_jump);
        } else if (grounded && sprite_index == spr_shrimp_fall) {
            // The pictures go jump, fall, land, walk. If it touches ground while the jump still
            // plays, that runs to its end, and fall shows for a frame before the landing.
            show(*this, spr_shrimp_land);
        } else if (ended(*this, spr_shrimp_jump)) {
            show(*this, spr_shrimp_fall);
        } else if (ended(*this, spr_shrimp_land)) {
            show(*this, walkspr);
        }
    }

    // Speed and facing change only on the ground. In the air it keeps its course, and even within
    // arm it flies on instead of dropping short of the far edge.
    virtual void follow(const obj_player& target) {
        if (std::abs(target.x - x) < arm) {
            hsp = grounded ? 0 : chasespeed * image_xscale;
        } else if (grounded) {
            face(*this, target);
            hsp = chasespeed * image_xscale;
        }
    }

    void draw_back() {
        state = charge;
        hsp = 0;
        attack_count = attack_max;
        show(*this, spr_shrimp_punch);
    }
    void charging() override {
        hsp = 0;  // in every frame, or a belt would make it faster and faster
        // The count goes below 0 before it strikes, so an attack_max of 15 strikes on the 16th
        // charging step, and blue's 8 on the 9th.
        if (--attack_count < 0) strike();
    }
    virtual void strike() {
        state = punch;
        attackspeed = lunge_speed;
        strike_out(*this);
    }

    // Starting at 10 and losing 0.3 a frame, the speed lasts for 34 frames; the 35th finds it
    // below 0, sets the pause before the next attack and ends the lunge.
    void lunge() {
        hsp = attackspeed * image_xscale;
        // The quotient is the number of frames left, cut into blocks of seven. 33 to 28 gives 4
        // and no flash, 27 to 21 gives 3 and a flash; the last block gives 0, so the flash is off
        // when the lunge ends.
        flash = int(attackspeed / lunge_slows) / blinks % 2;
        scr_destroy_destructibles(*this, image_xscale, 0);
        if (attackspeed > 0) {
            attackspeed -= lunge_slows;
        } else {
            bombreset = pause;
            walk_on();
        }
    }
    bool strikes() const override { return state == punch; }
    // Both bounds are excluded: 8.35 counts, 8 and 12 do not. Within this window struck_down_by
    // hurts the player who struck, and the thug takes no harm.
    bool strikes_with_body() const override { return state == punch && image_index > 8 && image_index < 12; }

    // A killing move knocks it back and costs it a hit point. Only a run at full speed ends it at once.
    void struck_down_by(obj_player& player) override {
        if (strikes_with_body()) return scr_hurtplayer(player, *this);
        if (thrown) return;
        grabbedby = number_of(player);
        scr_soundeffect_randompitch(sfx_punch, 0.9, 1.1);
        keep_combo();

        show_ramming(player);
        if (player.state == mach2 && player.grounded) {
            player.machpunchAnim = true;
            player.image_index = 0;
        }
        if (!player.grounded && player.state != bodyslam && player.key_jump2) {
            if (is_any(player.state, mach2, mach3)) player.sprite_index = player.spr_mach2jump;
            player.vsp = jump_speed;
        }

        // A mach3 hit ends it before hp is touched. Otherwise each blow costs one: from 2 it goes
        // on with 1, from 1 it is destroyed.
        if (player.state == mach3 || --hp <= 0) return instance_destroy(*this);
        // It flies away from the player, so at 110 with the player at 100 hsp is 2. At the same x
        // the sign would be 0, and it goes backwards from where it faces instead.
        hsp = 2 * (x == player.x ? -image_xscale : sign(x - player.x));
        vsp = -8;
        state = stun;
        stunned = knocked_out;
    }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        // Green has empty rages, so its across of 0 stops it here. A chasing thug has to reach
        // charge first.
        if (!elite || rages.across <= 0 || ragebuffer > 0 || !is_any(state, walk, charge) ||
            !is_near(*this, player, rages.across, rages.down))
            return;
        start_rage(*this, player, ragespr);
        hsp = 0;
        shot = false;
    }
    void raging() override {
        hsp = 0;
        // The picture stays past lets_go for several frames, and shot lets just the first of them
        // throw. look_for_trouble clears it for the next rage.
        if (!shot && image_index >= lets_go) {
            shot = true;
            throw_knife();
        }
        if (!on_last_frame()) return;
        ragebuffer = rage_pause;
        walk_on();
    }

    void throw_knife() { make<obj_robotknife>(8); }

    bool alerted = false;                      // for good
    double chasespeed = 4, arm = 64;           // so near it comes
    double attack_max = 15, attack_count = 0;  // frames that it draws back, and that are left
    double attackspeed = 0;                    // of its lunge

  private:
    bool shot = false;  // in this rage
    int held_up = 0;    // frames
};

// Those who throw. The first throw comes as soon as they see somebody, from far away.
struct ThrowingThug : obj_thug_red {
    OBJECT(ThrowingThug, obj_thug_red)

    void look_out(const obj_player& player) override {
        if (!is_near(*this, player, sees_across, sees_down)) return;
        alerted = true;
        face(*this, player);
        strike();
    }
    bool dares(const obj_player& target) const override { return !scr_solid_line(*this, target); }

    // look_out comes here directly, without a draw-back, so hsp must be cleared here too; later
    // throws come through charging.
    void strike() override {
        state = throw_;
        bombreset = hsp = 0;
        show(*this, attack.sprite);
    }
};

struct obj_thug_blue : ThrowingThug {
    OBJECT(obj_thug_blue, ThrowingThug)
    obj_thug_blue() {
        recolor(blue);
        chasespeed = 0;
        attack_max = 8;
        attack = {.across = 400, .down = 32, .sprite = spr_shrimp_knife};
        throws.reset_timer = pause / 2;
    }
    void create() override { dir = image_xscale; }

    void run_state() override {  // back on its feet in half the time
        if (state == stun) scr_enemy_stun(*this);
        // The extra stun step above may finish it off, and then the parent must not run.
        if (alive()) parent::run_state();
    }
    void follow(const obj_player& target) override { keep_distance(*this, target, chasespeed, dir); }
    void release() override { throw_knife(); }

    double dir = 1;  // it is slow in the other
};

struct obj_thug_green : ThrowingThug {
    OBJECT(obj_thug_green, ThrowingThug)
    obj_thug_green() {
        recolor(green);
        chasespeed = 1;
        // Just under the attack.across of 80 that it inherits, so where it stops it is still in
        // reach for a throw.
        arm = 78;
        attack.sprite = spr_shrimp_throw;
        rages = {};
    }

    void release() override {
        auto& junk = make<obj_junkenemy>(8);
        junk.hsp = 7 * image_xscale;
        junk.vsp = -8;
    }
};

}  // namespace
