#pragma once

#include "game/enemies/roster/monsters.h"

// The four monsters of the haunted level, each with its own way to hunt

// Walks, and smashes what can be broken
struct obj_robotmonster : obj_monster {
    OBJECT(obj_robotmonster, obj_monster)
    obj_robotmonster();
    void step() override;

    void come_to_noise();  // running; it looks around and leaves a guard

  protected:
    virtual void chase(const obj_player& target);
    virtual void hear() { hunt(); }
    virtual void turn_over() {}
    virtual bool smashes() const { return true; }
    void run_after(const obj_player& target);
    bool is_blocked(double ahead) const;  // by a wall that no slope leads up

  private:
    void run_state(const obj_player& target);
    void walk_around(const obj_player& target);
    void look_around(const obj_player& target);
    void run_down_hallway(const obj_player& target);  // nothing begins it yet
    bool turns_at_wall();
    void smash();

    enum { to_wall, back, waits } investigatestate = to_wall;
    double waitbuffer = 0;
};

// Climbs to the ceiling at a wall, and drops onto who stands below
struct obj_blobmonster : obj_robotmonster {
    OBJECT(obj_blobmonster, obj_robotmonster)
    obj_blobmonster();

  private:
    void chase(const obj_player& target) override;
    void hear() override { let_go(); }
    void turn_over() override;
    bool smashes() const override { return false; }
    bool has_footing() const;
    void let_go();
};

// Gets faster and faster, and slides on past who doubles back
struct obj_hillbillymonster : obj_robotmonster {
    OBJECT(obj_hillbillymonster, obj_robotmonster)
    obj_hillbillymonster();

  private:
    void chase(const obj_player& target) override;
};

// Flies, through all walls
struct obj_puppetmonster : obj_monster {
    OBJECT(obj_puppetmonster, obj_monster)
    obj_puppetmonster();
    void step() override;
    void outside_room() override {
        if (state != actor_state::patrol) parent::outside_room();
    }

  private:
    bool catches() const override { return state == actor_state::monsterchase; }
    void fly_after(const obj_player& player);

    // As patrol it looks into the room from above, and appears beside whom it finds. Nothing sends it there
    // yet.
    void peek();
    void leave();
    void scr_puppet_appear(const obj_player& player);

    double yy = -100;  // below the picture's top
    bool has_looked = false;
    Ref<obj_player> playerid;  // whom it has found
};

// Who is in here isn't found from above.
struct obj_puppetsafezone : Marker {
    OBJECT(obj_puppetsafezone, Marker)
};
const obj_player* scr_puppet_detect();

// What they notice of players
bool scr_monster_detect(const obj_monster& monster, const obj_player& player);  // sees this one
bool scr_monster_audio_check();  // somebody slams the ground, or screams

bool scr_monster_solid(const obj_monster& monster, double x, double y);
void scr_monster_collide(obj_monster& monster);  // moves it, by its speed and its gravity
