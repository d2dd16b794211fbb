#pragma once

#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"

// What several kinds have learned. Most of it is one call in the state that it is for.

// Chase: after player 1. Whoever has been passed turns, skids on backwards and comes back. steppy is the time
// until the next cloud at its feet.
void chase_leader(obj_baddie& enemy, double speed_after_turn, double& steppy);

// Charge: to and fro between the walls and ways out, and over every ledge
void charge_to_and_fro(obj_baddie& enemy);

// A run that breaks what can be broken, and turns at a way out: whether a wall is in its way. Whoever it is
// may crash into that.
bool rams_wall(obj_baddie& enemy);
void crash(obj_baddie& enemy, double stunned, double back, double up);

// Breaks what can be broken so far ahead, and tells whether it did. The pillar is left to the players, or the
// escape would begin while they are far away.
bool smash_ahead(const Instance& enemy, double way);

// Stays 230 to 240 pixels away, with a speed of its own that grows. Whatever leads against `dir` is slow.
void keep_distance(obj_baddie& enemy, const obj_player& from, double& speed, double dir);

// What somebody who runs has before him: a wall, a platform that a jump reaches, and the floor a step on
const Instance* wall_before(const Actor& runner);
const Instance* platform_before(const Actor& runner);
const Instance* floor_before(const Actor& runner);

// Somebody who runs after a player would jump now: over a wall, onto a platform, across a gap, but not when
// the player is far below.
bool would_jump(const obj_baddie& enemy, const obj_player& target, bool on_slopes = true);

// Every frame, after its states: floats, and drifts back to the height at which it was put. Only who is
// stunned falls. It begins with walks_on_air and no gravity.
void hover(obj_baddie& enemy);

// Waits in the floor, where nothing reaches it, if the room says state=189. Out it pops as soon as somebody
// wakes it, and at once with underground=0.
struct Burrower : obj_baddie {
    OBJECT(Burrower, obj_baddie)
    Burrower() { brave = true; }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("underground", buried);
    }
    void run_state() override;  // a kind with states of its own asks for those first
    void enter_escape() override;

    virtual bool is_woken_by(const obj_player& /*nearest*/) const { return true; }
    virtual void stand_up() { walk_on(); }  // when it has landed beside its hole

  private:
    void wait_in_floor();

    bool buried = true;
};
