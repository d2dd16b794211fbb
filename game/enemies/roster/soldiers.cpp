// Who shoots in bursts: a soldier in a bush, and a gun without a gunner

#include "game/combat/projectiles.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/player/moves.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Two shooters that share fire. The soldier waits in idle until he sees a player, comes out and
// walks; from there look_for_trouble starts a burst, which shoot carries out in the charge state,
// or the parent may start the knife attack that raging carries out. Both end in walking, with a
// pause set. The turret has no states, only the counter volley, which leads it from charging
// through its shots and back to its watch; shotgun bullets wear it down through take_shot.
SPRITE(spr_soldier_idle);
SPRITE(spr_soldier_idleend);
SPRITE(spr_soldier_walk);
SPRITE(spr_soldier_shootstart);
SPRITE(spr_soldier_shoot);
SPRITE(spr_soldier_knife);
SPRITE(spr_soldier_stun);
SPRITE(spr_soldier_scared);
SPRITE(spr_soldier_dead);
SPRITE(spr_soldier_palette);
SPRITE(spr_turret);
SPRITE(spr_turret_charge);
SPRITE(spr_turret_shoot);

constexpr double sight_across = 400, sight_down = 31;
constexpr double recoil = 4, recoil_fades = 0.5;
constexpr int shots = 3, shot_pause = 10, burst_pause = 120;
constexpr double knife_across = 200, knife_strikes = 7;  // from that frame on
constexpr double knife_pause = 100, knife_ahead = 24;

// Shots fall on 31, 36, 41 and so on up to 96, which makes 14 in a volley.
constexpr int first_shot = 31, next_shot = 5, volley_ends = 100;  // frames of a volley
constexpr double spread = 1, safe = 15;

// Gives the bullet back so that the caller can change its flight, as the turret does with vsp.
obj_enemybullet& fire(const Instance& gun) {
    auto& bullet = instance_create<obj_enemybullet>(gun.x, gun.y);
    bullet.image_xscale = double(gun.image_xscale);
    if (point_in_camera(gun.x, gun.y, view())) scr_soundeffect(sfx_enemyprojectile);
    return bullet;
}

struct obj_soldier : obj_baddie {
    OBJECT(obj_soldier, obj_baddie)
    obj_soldier() {
        wear({.walk = spr_soldier_walk,
              .idle = spr_soldier_idle,
              .stun = spr_soldier_stun,
              .scared = spr_soldier_scared,
              .rage = spr_soldier_knife,
              .dead = spr_soldier_dead});
        sprite_index = idlespr;
        state = idle;
        spr_palette = spr_soldier_palette;
        elite_colors = brave = true;
        rages = {.across = knife_across};
    }

    bool sees(const obj_player& player) const {
        return is_near(*this, player, sight_across, sight_down) && !scr_solid_line(*this, player);
    }

    void run_state() override {
        if (state == charge)
            shoot();
        else
            parent::run_state();
    }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (state == idle && hides) {
            // Returns before the parent's part, so from hiding he doesn't draw his knife either.
            if (!sees(player)) return;
            hides = false;
            face(*this, player);
            // Only the usual idle sprite has one for coming out. Any other is shown itself, and
            // its last frame lets him walk.
            show(*this, idlespr == spr_soldier_idle ? spr_soldier_idleend : idlespr);
        } else if (state == idle) {
            if (on_last_frame()) walk_on();
        } else if (state == walk && attack_cooldown > 0) {
            // Runs down only while he walks; until it is 0 he doesn't even look for a target to
            // shoot.
            --attack_cooldown;
        } else if (state == walk && sees(player)) {
            face(*this, player);
            state = charge;
            show(*this, spr_soldier_shootstart);
            bullet_count = shots;
            // With 0 the first shot comes as soon as the opening animation is over: the countdown
            // goes to -1, which is no longer above 0.
            until_shot = 0;
        }
        parent::look_for_trouble();
    }

    void shoot() {
        // A recoil of 4 fades by 0.5 a frame and is gone after 8, before the next shot pushes him
        // again.
        hsp = Approach(hsp, 0, recoil_fades);
        if (sprite_index == spr_soldier_shootstart && !on_last_frame()) return;
        if (bullet_count > 0) {
            // Set to 10, it lets the next shot out on the tenth call.
            if (--until_shot > 0) return;
            until_shot = shot_pause;
            --bullet_count;
            show(*this, spr_soldier_shoot);
            hsp -= recoil * image_xscale;
            fire(*this);
        } else if (on_last_frame()) {
            attack_cooldown = burst_pause;
            walk_on();
        }
    }

    void raging() override {
        hsp = 0;
        // strikes is true for the whole rage, so this frame test is what holds the blade back
        // until frame 7.
        if (image_index >= knife_strikes && !hitboxcreate) strike_out(*this);
        if (!on_last_frame()) return;
        ragebuffer = knife_pause;
        walk_on();
    }
    bool strikes() const override { return state == rage; }
    double strikes_ahead() const override { return knife_ahead; }

    bool hides = true;  // in its bush, or dressed as something else, until it has seen somebody
    int bullet_count = 0, until_shot = 0, attack_cooldown = 0;
};

// Looks one way. Only a shotgun breaks it, and not for long.
struct obj_turret : Instance {
    OBJECT(obj_turret, Instance)
    obj_turret() { drawn_as(*this, spr_turret, -1); }  // its bullets come out of the barrel

    bool sees(const obj_player& player) const {
        // Positive only on the side it faces: at x 300 with image_xscale -1, a player at 200 gives
        // -100 * -1 = 100. The two boxes must also overlap in height. Distance has no limit.
        return (player.x - x) * image_xscale > 0 && player.bbox().bottom > bbox().top &&
               player.bbox().top < bbox().bottom && !scr_solid_line(*this, player);
    }

    void step() override {
        // Before the early return below, so that it runs down while the turret is at rest too.
        if (invtime > 0) --invtime;
        if (volley == 0) {
            sprite_index = spr_turret;
            // Sight is asked only between volleys: one that has begun runs to its end even if the
            // player is gone.
            if (!sees(nearest_player(*this))) return;
            show(*this, spr_turret_charge);
            volley = 1;
            return;
        }
        if (volley >= first_shot && (volley - first_shot) % next_shot == 0) {
            show(*this, spr_turret_shoot);
            fire(*this).vsp = random_range(-spread, spread);
        }
        if (volley++ == volley_ends) volley = 0;
    }

    // Hits that come before 15 steps have passed since the last one that counted do nothing, so
    // three that count take at least 30 steps.
    void take_shot() {
        if (invtime > 0) return;
        invtime = safe;
        scr_soundeffect_randompitch(sfx_hitenemy, 0.9, 1.1);
        if (--hp <= 0) instance_destroy(*this);
    }

    void destroyed() override {
        for (int piece = 0; piece < 3; ++piece) {
            create_debris(x, y, spr_slapstar);
            create_debris(x, y, spr_baddiegibs);
        }
        instance_create<obj_sausageman_dead>(x, y).sprite_index = spr_turret;
    }

    int volley = 0;  // how many frames it has been at it
    double hp = 3, invtime = 0;
};

const OnTouch<obj_turret, obj_shotgunbullet> shot([](obj_turret& turret, obj_shotgunbullet& bullet) {
    // The bullet is used up even when the turret takes no harm from it.
    turret.take_shot();
    instance_destroy(bullet);
});

}  // namespace
