// Sleeps until somebody comes near. Then it runs away, up and down, and drops dynamite behind it for ever.

#include "game/combat/hitboxes.h"
#include "game/combat/hurtbox.h"
#include "game/combat/sprites.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

SPRITE(spr_banditochicken_sleep);
SPRITE(spr_banditochicken_wake);
SPRITE(spr_banditochicken_chase);
SPRITE(spr_banditochicken_stun);
SPRITE(spr_banditochicken_scared);
SPRITE(spr_banditochicken_dead);
SPRITE(spr_banditochicken_projectile);

SOUND(sfx_banditochicken);

constexpr double hears_across = 400, hears_down = 160;
constexpr double run_speed = 8, hop = -11;
constexpr double hop_pause = 40, bone_pause = 100;  // frames of its run

struct obj_banditochicken_dynamite : Actor {
    OBJECT(obj_banditochicken_dynamite, Actor)
    obj_banditochicken_dynamite() {
        drawn_as(*this, spr_dynamite, -10);
        // A mask of its own, so the change of sprite below doesn't change what it bumps into.
        mask_index = spr_player_mask;
        grav = 0.25;
        // Against a gravity of 0.25 it rises for about 40 frames.
        vsp = -10;
    }
    void step() override {
        hsp = 6 * image_xscale;
        // Solids are looked for straight ahead, destructibles also along its rise or fall. The
        // turn shows in hsp only in the next step.
        if (place_meeting<obj_solid>(*this, x + hsp, y) ||
            place_meeting<obj_destructibles>(*this, x + hsp, y + vsp))
            image_xscale *= -1;
        // Landing sets it off, and vsp > 0 keeps the throw itself from counting as one.
        if (grounded && vsp > 0) return instance_destroy(*this);
        // The countdown changes only the look: from 120 it is below 60 in the 61st step. It
        // doesn't set the stick off.
        if (--countdown < 60) sprite_index = spr_dynamiteabouttoexplode;
        scr_collide(*this);
    }
    // step() only destroys the stick; the blast is made here, at its last place.
    void destroyed() override {
        auto& explosion = instance_create<obj_canonexplosion>(x, y);
        explosion.sprite_index = spr_dynamiteexplosion;
        explosion.image_speed = 0.35;
    }

    double countdown = 120;
};

struct obj_banditochicken : obj_baddie {
    OBJECT(obj_banditochicken, obj_baddie)
    obj_banditochicken() {
        wear({.walk = spr_banditochicken_sleep,
              .stun = spr_banditochicken_stun,
              .scared = spr_banditochicken_scared,
              .dead = spr_banditochicken_dead});
        hp = 2;
        movespeed = 0;
        // A frightening player wakes it like anybody else and doesn't send it into the scared
        // pose.
        brave = true;
    }

    void look_for_trouble() override {
        // Once it runs, it is in charge and nothing here applies. After a stun it comes through
        // here again.
        if (!is_any(state, walk, idle)) return;
        const obj_player& player = nearest_player(*this);
        // Stays true for good, so back in walk or idle it wakes again even with nobody near.
        activated = activated || is_near(*this, player, hears_across, hears_down);
        // Asked before waking, or the sprite that has just ended would never lead to the run.
        if (ended(*this, spr_banditochicken_wake))
            run_away();
        else if (activated && !is_any(sprite_index, spr_banditochicken_wake, scaredspr))
            wake_up(player);
    }

    void wake_up(const obj_player& player) {
        scr_soundeffect_randompitch(sfx_banditochicken, 0.9, 1.1);
        // Stands still while it wakes, also when it was running before.
        movespeed = 0;
        face(*this, player);
        show(*this, spr_banditochicken_wake);
    }
    void run_away() {
        // wake_up() has turned it to the player, so turning round once means away from him.
        image_xscale *= -1;
        movespeed = run_speed;
        state = charge;
        show(*this, spr_banditochicken_chase);
        make<obj_jumpdust>();
    }

    void charging() override {
        charge_to_and_fro(*this);
        // Only frames on the ground count. After 40 of them it hops, and the time in the air is
        // not part of the pause.
        if (grounded && ++jumping >= hop_pause) {
            jumping = 0;
            vsp = hop;
            instance_create<obj_highjumpcloud2>(x, y);
        }
        // Runs in the air as well, so the first stick falls in the 100th frame of the run and then
        // one every 100.
        if (--bonebuffer > 0) return;
        bonebuffer = bone_pause;
        drop_dynamite();
    }

    void drop_dynamite() {
        auto& stick = make<obj_banditochicken_dynamite>(0, -20);
        if (point_in_camera(x, y, view())) scr_soundeffect(sfx_enemyprojectile);  // it never stops
        instance_create<obj_genericpoofeffect>(stick.x, stick.y);
        // A stick that starts inside a ceiling is moved down pixel by pixel until it is free. If
        // there is no free place above the bottom of the room, it stays where it was.
        double free = stick.y;
        while (free < room::height() && place_meeting<obj_solid>(stick, stick.x, free)) ++free;
        if (free < room::height()) stick.y = free;
    }

  private:
    bool activated = false;  // somebody has woken it once
    double jumping = 0, bonebuffer = bone_pause;
};

// Two more that only rooms place: a bomb that is lit and can't be taken, and a bone

struct obj_banditobomb : obj_pizzagoblinbomb {
    OBJECT(obj_banditobomb, obj_pizzagoblinbomb)
    obj_banditobomb() {
        grabbable = false;
        lit = true;
        // Lit from the start, so this is its whole time.
        countdown = 80;
    }
};

struct obj_banditochicken_projectile : obj_hurtbox {
    OBJECT(obj_banditochicken_projectile, obj_hurtbox)
    obj_banditochicken_projectile() { drawn_as(*this, spr_banditochicken_projectile, 0, 0.35); }
    // Flies for 100 frames at most and then breaks into three pieces.
    void create() override { alarm[0] = 100; }
    void alarm_rings(int) override {
        instance_destroy(*this);
        for (int piece = 0; piece < 3; ++piece) create_debris(x, y, spr_debris);
    }
    // A parry doesn't end it but sends it off, away from the hitbox that met it.
    void parried(const obj_parryhitbox& by) override { fly_away_from(by, *this); }
};

}  // namespace
