#pragma once

#include "game/combat/sprites.h"
#include "game/common/placed.h"

struct obj_player;

// What a player's moves strike with. Each goes with its player and ends with the move that made it; what it
// does to an enemy or a block, they know themselves.
struct PlayerHitbox : Instance {
    OBJECT(PlayerHitbox, Instance)
    explicit PlayerHitbox(Sprite sprite = {});
    void create() override;
    void step() override;

    Ref<obj_player> playerid;  // player 1, unless its maker names another

  protected:
    virtual bool lasts(const obj_player& /*owner*/) const { return true; }
    virtual bool turns() const { return true; }  // faces as its player does now
};

// Around whoever throws: launches what is carried and breaks what is in the way
struct obj_swordhitbox : PlayerHitbox {
    OBJECT(obj_swordhitbox, PlayerHitbox)
    obj_swordhitbox() : PlayerHitbox(spr_swordhitbox) {}

  protected:
    bool lasts(const obj_player& owner) const override;
};

struct obj_slaphitbox : PlayerHitbox {
    OBJECT(obj_slaphitbox, PlayerHitbox)
    obj_slaphitbox() : PlayerHitbox(spr_slaphitbox) {}

  protected:
    bool lasts(const obj_player& owner) const override;
};

struct obj_slaphitbox2 : PlayerHitbox {
    OBJECT(obj_slaphitbox2, PlayerHitbox)
    obj_slaphitbox2() : PlayerHitbox(spr_slaphitbox) {}

  protected:
    bool lasts(const obj_player& owner) const override;
};

struct obj_swingdinghitbox : PlayerHitbox {
    OBJECT(obj_swingdinghitbox, PlayerHitbox)
    obj_swingdinghitbox() : PlayerHitbox(spr_swingdinghitbox) {}

  protected:
    bool lasts(const obj_player& owner) const override;
    bool turns() const override { return false; }
};

// The beak of a player in the chicken's shape. Its image_angle says where it pecks.
struct obj_morthitbox : PlayerHitbox {
    OBJECT(obj_morthitbox, PlayerHitbox)
    obj_morthitbox() : PlayerHitbox(spr_morthitbox) {}
    void create() override;
    void alarm_rings(int which) override;

    void bounce();  // off what it pecked below

  protected:
    bool turns() const override { return false; }
};

// Marks the moment in which an attack on a taunting player is parried
struct obj_parryhitbox : Instance {
    OBJECT(obj_parryhitbox, Instance)
    obj_parryhitbox() {
        drawn_as(*this, spr_parryhitbox, 0, 0);
        visible = false;
    }
    void step() override;
    void alarm_rings(int which) override;

    void parry();  // whoever attacked into it calls this; only the first time counts
    obj_player* owner() const;

    int player_id = 1;  // 1 or 2
    bool collisioned = false;
    int die_time = 3;
};

void watch_for_parry(obj_player& player);  // in every frame of a taunt: only the first ones can parry
void end_parry_window(obj_player& player);
