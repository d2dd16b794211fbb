#pragma once

#include "game/combat/hitboxes.h"
#include "game/combat/hurtbox.h"
#include "game/enemies/framework/baddie.h"

// What enemies shoot. A touch hurts, and a taunt in time turns it back.

// Flies ahead, until a wall stops it
struct Shot : obj_hurtbox {
    OBJECT(Shot, obj_hurtbox)
    void alarm_rings(int which) override;
    void step() override;
    void outside_room() override;
    void parried(const obj_parryhitbox& by) override;

    double spd = 4;  // ahead

  protected:
    void leave_trail() { alarm[0] = 1; }
    virtual void hit_wall() { instance_destroy(*this); }
};

struct obj_enemybullet : Shot {
    OBJECT(obj_enemybullet, Shot)
    obj_enemybullet() {
        drawn_as(*this, spr_enemybullet);
        spd = 8;
    }
    void create() override { leave_trail(); }
};

// Thugs and robots throw it.
struct obj_robotknife : Shot {
    OBJECT(obj_robotknife, Shot)
    obj_robotknife() {
        drawn_as(*this, spr_robotknife);
        spd = 5;
    }
    void outside_room() override { instance_destroy(*this); }

  protected:
    void hit_wall() override;
};

// After the nearest player, through walls
struct obj_bazooka : obj_hurtbox {
    OBJECT(obj_bazooka, obj_hurtbox)
    obj_bazooka() { drawn_as(*this, spr_bazooka, -200); }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void destroyed() override;
    // There and then: it would come after him, and meet him as soon as he has struck his pose.
    void parried(const obj_parryhitbox&) override { instance_destroy(*this); }

  private:
    Ref<obj_player> player;
};

// In a high arc through everything
struct obj_arcprojectile : obj_hurtbox {
    OBJECT(obj_arcprojectile, obj_hurtbox)
    obj_arcprojectile() { drawn_as(*this, spr_arcprojectile, 0, 0.4); }
    void create() override { alarm[0] = 1; }
    void alarm_rings(int which) override;
    void step() override;
    void outside_room() override { instance_destroy(*this); }

    int team = 0;              // 1: on the players' side
    Ref<obj_baddie> baddieID;  // who shot it
};

// At where the nearest player was
struct obj_warplaserhoming : obj_hurtbox {
    OBJECT(obj_warplaserhoming, obj_hurtbox)
    obj_warplaserhoming() { drawn_as(*this, spr_warplaserhoming); }
    void create() override;
    void outside_room() override { instance_destroy(*this); }
};

struct obj_smokingprojectile : obj_hurtbox {
    OBJECT(obj_smokingprojectile, obj_hurtbox)
    obj_smokingprojectile() { drawn_as(*this, spr_smokingprojectile, -8); }
    void step() override { x += image_xscale; }
    void animation_end() override { instance_destroy(*this); }
};

// Only looks
struct obj_rancherbullet_debris : Actor {
    OBJECT(obj_rancherbullet_debris, Actor)
    obj_rancherbullet_debris() { drawn_as(*this, spr_rancherbullet_debris, -8); }
    void step() override;
    void outside_room() override;
};
