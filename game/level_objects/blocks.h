#pragma once

#include "game/terrain.h"

// Blocks that break for good. Whoever breaks one only destroys it: the block itself gives all that players
// see, hear and get for it, once, and stays away for the rest of the run through the level.
struct Block : obj_solid {
    OBJECT(Block, obj_solid)
    void room_start() override;
    void destroyed() override;

  protected:
    virtual void broken() {}  // the first time only
};

// What flies off a block that breaks
struct Pieces {
    Sprite sprite;
    int count = 2;
    bool animated = false;  // else each shows one frame
};
void throw_debris(const Instance& block, const Pieces& pieces);
void play_break_sound();  // many blocks that break at once sound like one

// Gives way to most of a player's moves; runs don't take it for a wall.
struct obj_destructibles : Block {
    OBJECT(obj_destructibles, Block)
    obj_destructibles() { drawn_as(*this, spr_destroyable, 1); }

  protected:
    void broken() override;
};

// Ground pounds are drawn onto it, and moves that sweep blocks away spare it.
struct obj_bigdestructibles : obj_destructibles {
    OBJECT(obj_bigdestructibles, obj_destructibles)
    obj_bigdestructibles() { drawn_as(*this, spr_bigdestroyable, 1); }
};

struct obj_destroyable : obj_destructibles {
    OBJECT(obj_destroyable, obj_destructibles)
};

struct obj_destroyable3 : obj_destructibles {
    OBJECT(obj_destroyable3, obj_destructibles)
    obj_destroyable3() { drawn_as(*this, spr_bigdestroyable, 1); }
};

// Score blocks. They look as the leading player's character likes it.
struct obj_destroyable2 : obj_destructibles {
    OBJECT(obj_destroyable2, obj_destructibles)
    obj_destroyable2() { drawn_as(*this, spr_destroyable2, 1); }
};

struct obj_destroyable2_big : obj_destructibles {
    OBJECT(obj_destroyable2_big, obj_destructibles)
    obj_destroyable2_big() { drawn_as(*this, spr_bigbreakable, 1); }
};

struct obj_deadjohnparent : obj_destructibles {
    OBJECT(obj_deadjohnparent, obj_destructibles)
    obj_deadjohnparent() { drawn_as(*this, spr_deadjohn, 1); }

    bool flash = false;  // it was hit and is drawn white
    double hurtx = 0;    // and moved aside
};

// Hidden passages: nobody sees the block, only the tiles that cover it.
struct obj_secretblock : obj_destructibles {
    OBJECT(obj_secretblock, obj_destructibles)
    obj_secretblock() { visible = false; }
};

struct obj_secretbigblock : obj_destructibles {
    OBJECT(obj_secretbigblock, obj_destructibles)
    obj_secretbigblock() {
        sprite_index = spr_bigdestroyable;
        visible = false;
    }
};

// Clears the tiles beside a secret block that breaks
struct obj_tiledestroy : Marker {
    OBJECT(obj_tiledestroy, Marker)
};

// Wall and floor to all but a run at full speed and a long ground pound
struct obj_metalblock : Block {
    OBJECT(obj_metalblock, Block)
    obj_metalblock() { drawn_as(*this, spr_metalblock, 1); }
    void step() override;

    int playerindex = 0;  // whose pad shakes

  protected:
    void broken() override;
};

struct obj_secretmetalblock : obj_metalblock {
    OBJECT(obj_secretmetalblock, obj_metalblock)
    obj_secretmetalblock() { visible = false; }
};

// Gives way only to a run beyond full speed
struct obj_marbleblock : Block {
    OBJECT(obj_marbleblock, Block)
    obj_marbleblock() { drawn_as(*this, spr_marbleblock, 1); }
};

// To a tumble
struct obj_rollblock : Block {
    OBJECT(obj_rollblock, Block)
    obj_rollblock() { drawn_as(*this, spr_rollblock, 250); }
};

// To shots
struct obj_shotgunblock : Block {
    OBJECT(obj_shotgunblock, Block)
    obj_shotgunblock() { drawn_as(*this, spr_shotgunblock, 1); }
};

// To transformed players
struct obj_ratblock : Block {
    OBJECT(obj_ratblock, Block)
    obj_ratblock() { drawn_as(*this, spr_ratblock, 2); }
};

struct obj_rattumble : obj_ratblock {  // and this one to a tumble
    OBJECT(obj_rattumble, obj_ratblock)
    obj_rattumble() { drawn_as(*this, spr_rattumbleblock, 2); }
};

// Run for each player in every frame, just before it moves. Each looks at both players.
void scr_collide_destructibles();
void scr_ratblock_destroy(obj_ratblock& block);
