#pragma once

#include <array>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/enemies/sprites.h"

SPRITE(spr_baddiespawner);

// Brings its content into the room, one at a time: the next comes some time after the last is gone. Rooms
// name the content; bosses set it right after making a spawner. What it has made stays when it is destroyed.
struct obj_baddiespawner : Actor {
    OBJECT(obj_baddiespawner, Actor)
    obj_baddiespawner() { drawn_as(*this, spr_baddiespawner, 1, 0); }
    void settings(Settings& with) override;
    void step() override;
    void animation_end() override;

    Kind content = nullptr;
    double countdown = 50;  // of the fuse of a bomb
    double refresh = 20;    // frames until the next
    Ref<Instance> baddieid;

  protected:
    bool opens();  // counts so far that it lets one out in this very frame
    Instance& let_out(double above);
    void daze(Instance& newcomer) const;
};

// Stays where it is, and what it lets out walks on at once
struct obj_baddiespawnernograv : obj_baddiespawner {
    OBJECT(obj_baddiespawnernograv, obj_baddiespawner)
    void step() override;
};

// As long as it is seen it goes on until four are about.
struct obj_agressivebaddiespawner : obj_baddiespawner {
    OBJECT(obj_agressivebaddiespawner, obj_baddiespawner)
    void step() override;

  private:
    std::array<Ref<Instance>, 4> made;
};
