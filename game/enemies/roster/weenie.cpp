// Curls up when it is knocked over and rolls on for a while. Whatever weenie it passes rolls along.

#include "game/enemies/framework/states.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// A long stun turns into a roll once the weenie is on the ground. While it tumbles, roll drives it
// and keeps one hitbox alive, which follows it and sends other weenies rolling through start_roll;
// each of those then makes a hitbox of its own. stunstate lasts through the roll and the stun
// after it, so one knock gives one roll.
SPRITE(spr_weenie_walk);
SPRITE(spr_weenie_idle);
SPRITE(spr_weenie_stun);
SPRITE(spr_weenie_scared);
SPRITE(spr_sausagemannocigar_rolling);

constexpr double roll_speed = 7, roll_frames = 100;
constexpr double long_stun = 50;  // that turns into a roll

struct obj_weenie;

struct obj_weeniehitbox : Instance {
    OBJECT(obj_weeniehitbox, Instance)
    obj_weeniehitbox() {
        sprite_index = spr_sausagemannocigar_rolling;
        visible = false;
    }
    void step() override;

    Ref<obj_weenie> baddieID;
};

struct obj_weenie : obj_baddie {
    OBJECT(obj_weenie, obj_baddie)
    obj_weenie() {
        wear({.walk = spr_weenie_walk,
              .idle = spr_weenie_idle,
              .stun = spr_weenie_stun,
              .scared = spr_weenie_scared,
              .dead = spr_weenie_scared});
        destroyable = killbyenemy = false;
    }

    void run_state() override {
        // Cleared only outside stun and tumble. Cleared any earlier, the stun that follows a roll
        // could start the next one.
        if (!is_any(state, stun, tumble)) stunstate = false;
        if (state == stun && !stunstate && stunned > long_stun && grounded) start_roll();
        // Set after the check for a new roll, so that it already holds in the roll's first frame.
        invincible = state == tumble;
        state == tumble ? roll() : parent::run_state();
    }

    void start_roll() {
        stunstate = true;
        stunned = 0;
        stuntimer = roll_frames;
        state = tumble;
    }

    void roll() {
        grav = 0.5;
        sprite_index = spr_sausagemannocigar_rolling;
        hsp = roll_speed * image_xscale;
        if (meets_wall(*this) || meets_way_out(*this)) turn_round();
        if (!hitboxID) {
            auto& box = make<obj_weeniehitbox>();
            box.baddieID = *this;
            hitboxID = box;
        }
        // The roll ends in stun with stunned at 0, as start_roll left it, and the parent's stun
        // takes over from there.
        if (--stuntimer <= 0) state = stun;
    }

    bool can_be_bowled_over() const { return !is_any(state, stun, tumble, hit, grabbed, ratgrabbed); }

    bool stunstate = false;  // has rolled in this stun
    double stuntimer = 0;    // of the roll
    Ref<obj_weeniehitbox> hitboxID;
};

void obj_weeniehitbox::step() {
    const obj_weenie* weenie = baddieID.get();
    if (!weenie || weenie->state != tumble) return instance_destroy(*this);
    x = double(weenie->x);
    y = double(weenie->y);
    image_xscale = double(weenie->image_xscale);
}

const OnTouch<obj_weeniehitbox, obj_weenie> takes_along([](obj_weeniehitbox& box, obj_weenie& weenie) {
    // The box lies over its own weenie and touches it all the time, hence the comparison of ids.
    if (box.baddieID.id() == weenie.id() || !weenie.can_be_bowled_over()) return;
    weenie.start_roll();
    weenie.vsp = -6;
});

const OnTouch<obj_weenie, obj_weenie> knocked_over([](obj_weenie& weenie, obj_weenie& other) {
    if (weenie.state != stun || !weenie.thrown || !other.can_be_bowled_over()) return;
    other.state = stun;
    // More than long_stun, so this one starts a roll too as soon as it is back on the ground.
    other.stunned = 100;
    other.vsp = -5;
});

}  // namespace
