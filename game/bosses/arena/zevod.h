#pragma once

#include "game/bosses/framework/boss.h"

// The Zevod fights with the moves that players know from playing him. In each round he shows new ones, and in
// the sixth all of them. Whoever beats him then sees him get up once more, and angry: his moves follow one
// another.
struct obj_noisebossOLD : par_boss {
    OBJECT(obj_noisebossOLD, par_boss)
    obj_noisebossOLD();

    void run_state() override;
    void decide_attack() override;
    void player_hurt(double damage, obj_player& player) override;
    void boss_destroy(obj_player& player) override;
    void clear_away() override;
    void alarm_rings(int which) override;

    bool is_angry() const { return phase > 6; }

    actor_state current_attack = actor_state::grabdash;  // waits for its moment, or was the last
    bool fakedeath = true;                               // he will get up once more

    // What his moves remember
    bool slide = false;  // the dash ends in a slide
    enum { no_slidejump, rises, falls } slidejump = no_slidejump;
    bool slideskateboard = false, spinskateboard = false;  // a slide or a dash ends on the skateboard
    int spin_count = 0, bombcount = 0, jumpcount = 0;      // moves of the same kind that still follow
    double spin_buffer = 0;
    int skateboard_turns = 0;
    bool bombgone = false;  // thrown or kicked
    bool bombpogo = false, pogospeedprev = false, pogochargeactive = false, bombpogoinst = false;
    double pogospeed = 0, pogo_buffer = 0;
    bool jetpackcancel = false;
};

void start_noise_attack(obj_noisebossOLD& boss);  // his current one
extern const StateTable<obj_noisebossOLD> noise_moves;

// Hops along until its fuse has burnt down, or somebody touches it
struct obj_noisebossbomb : Actor {
    OBJECT(obj_noisebossbomb, Actor)
    obj_noisebossbomb();
    void step() override;
    void destroyed() override;

    bool kick = false;  // slides on until it meets a wall
    bool drop = false;  // goes off when it lands

  private:
    void hop();

    int countdown = 120;  // burns only in the air
};

void noise_start_round();  // for rooms: two spawners help him in the last rounds
