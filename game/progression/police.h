#pragma once

#include "game/common/actor.h"
#include "game/progression/doors.h"

struct obj_player;

// A police car takes both players away, and the room begins anew at the door that its booth names.
struct PoliceCar : Actor {
    OBJECT(PoliceCar, Actor)
    PoliceCar();
    void create() override;
    void step() override;
    void destroyed() override;

    void arrest();

    Ref<obj_player> targetplayer;
    Room targetRoom;
    std::string targetDoor = "A";

  protected:
    virtual void hunt() {}  // every frame until it has somebody
};

// Lets out one car at a time, and the next only when something has ended that one.
struct PoliceBooth : Way {
    OBJECT(PoliceBooth, Way)
    PoliceBooth();
    void create() override { targetRoom = room::current(); }
    void animation_end() override;

    bool released = false;

  protected:
    void open();
    void let_out(KindOf<PoliceCar> kind, double from_x, const obj_player& after_whom);  // once it is open

  private:
    Ref<PoliceCar> inst;
};
