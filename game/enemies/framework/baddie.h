#pragma once

#include "game/actor.h"
#include "game/enemies/sprites.h"
#include "game/placed.h"

struct obj_player;

// What the enemies' shared states work on: ordinary enemies and bosses. Times are frames.
struct Enemy : Actor {
    OBJECT(Enemy, Actor)
    Enemy() {
        state = actor_state::walk;
        movespeed = 1;
        grounded = true;
    }

    double hp = 1, maxhp = 1;
    double invtime = 0;       // no hit counts
    bool invincible = false;  // nothing does
    bool destroyable = true;  // hits, throws and weapons may end it
    bool instantkillable = true, killbyenemy = true, hittable = true, parryable = true;
    bool groundpound = true, shakestun = true;  // slams that shake the floor stun it
    bool mach3destroy = false, instakilled = false, killprotection = false;
    bool important = false;  // an extra, for whose end there is no reward
    bool heavy = false;      // to carry
    bool elite = false;
    double elitehit = 0;  // hits that an elite still takes
    bool elitegrab = false;

    double stunned = 0;                       // time left
    bool thrown = false, linethrown = false;  // flies; straight on, through blocks
    double stuntouchbuffer = 0;               // running into it does nothing
    int grabbedby = 0;                        // 1 or 2: the player who last held or hit it

    Sprite idlespr, walkspr, turnspr, landspr, stunfallspr, scaredspr, grabbedspr, ragespr, spr_dead;
};

// The parent of every ordinary enemy. What a kind changes in the fields it starts with, it changes in its
// constructor; what a room file sets comes after create. The draw controller draws them all, in their
// colours.
struct obj_baddie : Enemy {
    OBJECT(obj_baddie, Enemy)
    void draw() override {}
    void settings(Settings& with) override;

    double railmovespeed = 0;   // from a conveyor
    bool use_collision = true;  // else it moves itself
    double ventilator_vsp = -5;
    double momentum = 0;
    bool stun = false, ministun = false;
    bool videzedad_grab = false;
    bool is_controllable = false;  // by a ghost
    double possess_movespeed = 0;
    double rattime = 0, blur_effect = 0;
    Ref<Instance> dashcloudid;
    bool birdcreated = false, hitboxcreate = false, boundbox = false;  // its companions have been made
    double stagger_buffer = -1, stagger_max = 45, stagger_jumpspeed = 4, stagger_movespeed = 1,
           stagger_dir = 1;
    double bombreset = 0;  // until it attacks again
    bool shot = false, provoked = false;
    double scaredbuffer = 0, ragebuffer = 0, ragedash = 0, ragecooldown = 0;
    double turnmax = 200, turntimer = 0;
    bool turnstart = false, turner = false;
    double steppy = 20;
    Ref<Instance> santaID;

    bool escape = false;  // comes with the escape
    bool arena = false;   // waits for its wave
    double wave = 0;
    bool timedgate = false;  // exists while a timed gate's clock runs
};

// Stands where its enemy stands and decides what a touch does to either.
struct obj_baddiecollisionbox : Instance {
    OBJECT(obj_baddiecollisionbox, Instance)
    obj_baddiecollisionbox() { visible = false; }

    Ref<obj_baddie> baddieID;
};

// Flies off when an enemy, or anything else worth it, is done for
struct obj_sausageman_dead : Actor {
    OBJECT(obj_sausageman_dead, Actor)
    obj_sausageman_dead() { drawn_as(*this, spr_baddie_dead, -999); }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void animation_end() override { image_speed = 0; }
    void draw() override;

    void fly_off_from(const Instance& kicker);

    double buffer = 0;  // until it can be kicked again
};

void read_setting(std::string_view text, actor_state& state);  // its number
