#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"

struct obj_player1;
struct obj_trap;

// Trails player 1 from room to room. It harms nobody itself. But it dashes into every trap that player 1
// comes near, and works it until player 1 is far away.
struct obj_trapghost : Instance {
    OBJECT(obj_trapghost, Instance)
    obj_trapghost();
    void create() override;
    void room_start() override;
    void step() override;

    void come_to(const obj_trap& trap, const obj_player1& player);  // the nearest one wins
    bool is_in(const obj_trap& trap) const;

    actor_state state = actor_state::normal;  // transitioncutscene: dashes to a trap; chase: is in it

  private:
    void trail(const obj_player1& player);
    void dash(const obj_trap& trap);

    Ref<obj_trap> trapid;
};

// Does nothing by itself.
struct obj_trap : Actor {
    OBJECT(obj_trap, Actor)
    explicit obj_trap(Sprite idle = {}, Sprite possessed = {});
    void step() override;
    void end_step() override;

    virtual void be_driven(const obj_player1& /*player*/) { sprite_index = possessed; }  // by the ghost
    virtual void rest() { sprite_index = idle; }                                         // without it
    virtual bool keeps_ghost() const { return false; }  // whatever player 1 does

    double player_distance_threshold = 400;  // from the ghost: it leaves
    double ghost_distance_threshold = 300;   // from the trap: it comes
    double xoffset = 0, yoffset = 0;         // where in the trap it sits

  private:
    Sprite idle, possessed;
};
