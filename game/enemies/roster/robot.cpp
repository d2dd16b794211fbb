// A machine with one attack, which the room chooses: a run that only a wall ends, a tackle, a slap, or a
// thrown knife. It takes two throws to break it; after the first it smokes.

#include "game/combat/sprites.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// A baddie whose single attack is a state read from the room's settings. look_for_trouble picks
// the moment, enters that state and shows its sprite; run_state then sends the run, the tackle and
// the slap to the methods here and leaves the rest, the throw among it, to the parent. The run has
// two parts: mach1 winds up and turns into mach2, which goes on until a wall stops it. Apart from
// this, two alarms keep ringing and show smoke and flashes once elitehit is down to 1.
SPRITE(spr_robot_walk);
SPRITE(spr_robot_idle);
SPRITE(spr_robot_stun);
SPRITE(spr_robot_machstart);
SPRITE(spr_robot_mach);
SPRITE(spr_robot_tackle);
SPRITE(spr_robot_slap);
SPRITE(spr_robot_attack);
SPRITE(spr_robot_dead);

constexpr double sight_across = 400, sight_down = 20, pause = 100, throw_pause = 150;
constexpr double start_speed = 8, top_speed = 16, speeds_up = 0.5, tackle_speed = 11;
constexpr double tackles_after = 8, slaps_after = 11;  // these frames
constexpr double crash_stun = 100;

struct obj_robot : obj_baddie {
    OBJECT(obj_robot, obj_baddie)
    obj_robot() {
        wear(
            {.walk = spr_robot_walk, .idle = spr_robot_idle, .stun = spr_robot_stun, .dead = spr_robot_dead});
        elite = keeps_lives = turner = brave = true;
        hp = elitehit = 2;
        stars_above = 40;
        throws = {.throw_frame = 2, .reset_timer = throw_pause};
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("chosenstate", chosenstate);
    }

    void create() override {
        parent::create();
        // Each alarm sets itself again when it rings, so both need this first push.
        alarm[smokes] = alarm[blinks] = 1;
    }
    void alarm_rings(int which) override {
        const bool damaged = elitehit <= 1;
        if (which == smokes) {
            for (int puff = damaged ? irandom_range(1, 3) : 0; puff > 0; --puff)
                create_heatpuff(x + irandom_range(-24, 24), y + 40);
            // Undamaged, it makes no puffs but still looks again every 10 frames, so that smoke
            // starts soon after the first damage. After that the gap is 13 to 20 frames.
            alarm[smokes] = damaged ? 15 + irandom_range(-2, 5) : 10;
        } else if (which == blinks) {
            if (damaged) flash = 1;
            alarm[blinks] = damaged ? 35 : 25;
        } else {
            parent::alarm_rings(which);
        }
    }

    void run_state() override {
        switch (state) {
            case mach1:
                return get_going();
            case mach2:
                return run();
            case tackle:
                return throw_itself();
            case slap:
                return finish();
            default:
                parent::run_state();
        }
    }
    void stride() override {  // it only turns
        // No speed of its own goes in here, only that of the rail.
        hsp = railmovespeed;
        sprite_index = idlespr;
    }

    void look_for_trouble() override {
        // Worked out afresh at each call, so it ends by itself when the run does.
        invincible = state == mach2;
        const obj_player& player = nearest_player(*this);
        // A player at exactly the same x gives it no side to face, so it waits.
        if (bombreset <= 0 && is_any(state, walk, idle) && player.x != x &&
            is_near(*this, player, sight_across, sight_down)) {
            state = chosenstate;
            // The knife's pause is the 150 in throws; the other attacks get their 100 here.
            bombreset = state == throw_ ? 0 : pause;
            hsp = 0;
            face(*this, player);
            show(*this, state == mach1    ? spr_robot_machstart
                        : state == tackle ? spr_robot_tackle
                        : state == slap   ? spr_robot_slap
                                          : spr_robot_attack);
        }
        // Outside the block above, because the blow falls some frames after the attack was chosen.
        if (strikes() && !hitboxcreate) strike_out(*this, state == slap ? spr_swordhitbox : spr_bighitbox);
    }
    bool strikes() const override {
        return state == mach2 || (state == slap && image_index > slaps_after) ||
               (state == tackle && image_index > tackles_after);
    }
    double strikes_ahead() const override { return state == slap ? 32 : 20; }

    void get_going() {
        if (!on_last_frame()) return;
        state = mach2;
        machspeed = start_speed;
        show(*this, spr_robot_mach);
    }
    void run() {
        // From 8 to 16 by 0.5 a frame: top speed comes after 16 frames.
        machspeed = Approach(machspeed, top_speed, speeds_up);
        hsp = machspeed * image_xscale;
        ride_rail(*this);
        if (rams_wall(*this)) crash(*this, crash_stun, 2, 4);
    }
    void throw_itself() {
        // Up to frame 8 it only winds up, with the hsp of 0 that look_for_trouble gave it.
        if (image_index > tackles_after) {
            hsp = tackle_speed * image_xscale;
            ride_rail(*this);
            // The return matters: on the last frame finish would stop it and let it walk on,
            // straight out of the crash.
            if (rams_wall(*this)) return crash(*this, crash_stun, 5, 8);
        }
        finish();
    }
    void finish() {
        if (!on_last_frame()) return;
        hsp = 0;
        walk_on();
    }

    void release() override { make<obj_robotknife>(4); }

    // Becomes the state as it is, so it has to be one that run_state or the parent can carry out.
    // Whatever isn't mach1, tackle or slap gets the sprite of the throw.
    actor_state chosenstate = tackle;

  private:
    // Places in alarm[], 5 and 6; any other number that rings is passed on to the parent.
    enum { smokes = 5, blinks };
    double machspeed = 0;
};

}  // namespace
