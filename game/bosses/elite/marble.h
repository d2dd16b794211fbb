#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"

// Marble falls from above the room onto its plinths. It stands in the way until he has run into it often
// enough: then a statue of him comes out of it.

SPRITE(spr_pepper_marblespot);
SPRITE(spr_pepper_marbleblock);
SPRITE(spr_videzedad_statue);

struct obj_pepper_groundpoundspot : Marker {  // where he comes down
    OBJECT(obj_pepper_groundpoundspot, Marker)
};

struct obj_pepper_marblespot : Instance {
    OBJECT(obj_pepper_marblespot, Instance)
    obj_pepper_marblespot() { drawn_as(*this, spr_pepper_marblespot, 50); }

    Ref<Instance> blockID;  // the marble or the statue on it
};

struct obj_pepper_marbleblock : Actor {
    OBJECT(obj_pepper_marbleblock, Actor)
    obj_pepper_marbleblock() { drawn_as(*this, spr_pepper_marbleblock, 10); }
    void step() override;
    void destroyed() override;
    bool rests() const { return grounded && vsp > 0; }

    double hp = 3;
    Ref<obj_pepper_groundpoundspot> parentID;  // from where he gets to it
    Ref<obj_pepper_marblespot> spotID;

  private:
    Ref<obj_solid> blockID;  // what players stand on
};

struct obj_pepper_marblestatue : Actor {
    OBJECT(obj_pepper_marblestatue, Actor)
    obj_pepper_marblestatue() { drawn_as(*this, spr_videzedad_statue, 10); }
    void step() override;
};

obj_pepper_marbleblock& drop_marble(double x);  // from above the room
void drop_marble_near(const Instance& boss);    // onto the nearest plinth, or else another one that is free
