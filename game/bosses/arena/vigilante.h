#pragma once

#include "game/bosses/framework/boss.h"

// The Zivivaviz: three rounds with revolver, dynamite and dashes from wall to wall, three from close by. Who
// draws a gun against his fists loses his honour, and meets both from the next round on. The end is a duel.
struct obj_vigilantebossOLD : par_boss {
    OBJECT(obj_vigilantebossOLD, par_boss)
    obj_vigilantebossOLD();
    void run_state() override;
    void decide_attack() override;
    void player_hurt(double damage, obj_player& player) override;
    void clear_away() override;

    bool is_honorable() const { return important && honor; }
    bool honor = true, nexthonor = true;  // in this round, and in the next

    actor_state blow = actor_state::punch;  // what he winds up for
    int shots = 0, shots_fired = 0;
    int hops_after = -1;              // so many shots; -1: never
    bool pursues = false;             // dashes to the wall and back first
    bool dives = false;               // ends a dash in a jump
    Ref<Instance> dashcloudid;        // behind his heels
    int sticks = 0;                   // of dynamite, to throw
    bool shoots_after_throw = false;  // at the stick, if it is in the way
    double buffer = 0;                // frames until he throws, or of the million punches
    double normalattack_cooldown = 0;

    int combo_count = 0;       // attacks that may still follow at once
    double cancel_buffer = 0;  // frames until the next one may

    bool duels = false;
    double duel_buffer = 0;  // frames until the signal; 0: now; -1: somebody has shot
    Ref<Instance> duelinst;  // the signal
};

struct obj_revolvershot : obj_bosshitbox {
    OBJECT(obj_revolvershot, obj_bosshitbox)
    obj_revolvershot();
    void step() override { x += image_xscale * spd; }
    void outside_room() override { instance_destroy(*this); }
    void parry() override;
    // Against a runner it is beyond him in the frame in which it hits.
    double side_of(const obj_player&) const override { return -image_xscale; }

    double spd = 25;
};

// What he can do. The file of his moves has them, and that of the duel the rest.
void start_attack(obj_vigilantebossOLD& boss, actor_state attack);
void draw_revolver(obj_vigilantebossOLD& boss, int shots, int hops_after = -1);
void start_dash(obj_vigilantebossOLD& boss, bool pursues, bool dives);
void jump_with_dynamite(obj_vigilantebossOLD& boss, int sticks);
obj_revolvershot& fire_revolver(obj_vigilantebossOLD& boss);
extern const StateTable<obj_vigilantebossOLD> vigilante_moves, vigilante_duel;

bool wants_duel(const obj_vigilantebossOLD& boss);
void call_duel(obj_vigilantebossOLD& boss);
