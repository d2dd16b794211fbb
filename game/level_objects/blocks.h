#pragma once

#include <string_view>

#include "game/terrain.h"

// Blocks that break for good. Whoever breaks one only destroys it: the block itself gives all that players
// see, hear and get for it, once, and stays away for the rest of the run through the level.
struct Block : obj_solid {
    OBJECT(Block, obj_solid)
    void room_start() override;
    void destroyed() override;

  protected:
    virtual void broken();  // the first time only; pieces and a noise, unless a kind has more to give
};

// What flies off a block that breaks, from anywhere within it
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
    obj_deadjohnparent() { drawn_as(*this, spr_deadjohnblock, 1); }

    bool flash = false;  // it was hit and is drawn white
    double hurtx = 0;    // and moved aside
};

// Hidden passages: nobody sees the block, only the tiles that cover it.

struct obj_secretblock : obj_destructibles {
    OBJECT(obj_secretblock, obj_destructibles)
    obj_secretblock() { visible = false; }
    void destroyed() override;
};

struct obj_secretbigblock : obj_destructibles {
    OBJECT(obj_secretbigblock, obj_destructibles)
    obj_secretbigblock() {
        sprite_index = spr_bigdestroyable;
        visible = false;
    }
    void destroyed() override;
};

// Clears the tiles beside a secret block that breaks
struct obj_tiledestroy : Marker {
    OBJECT(obj_tiledestroy, Marker)
};

// Empties the cells that self covers, in steps of so many pixels and with a border of so many cells.
void scr_destroy_tiles(const Instance& self, double cell, std::string_view layer, int border = 0);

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
    void destroyed() override;
};

// Blocks that give way to one thing only

struct obj_marbleblock : Block {  // a run beyond full speed
    OBJECT(obj_marbleblock, Block)
    obj_marbleblock() { drawn_as(*this, spr_marbleblock, 1); }
    void step() override;
};

struct obj_rollblock : Block {  // a tumble
    OBJECT(obj_rollblock, Block)
    obj_rollblock() { drawn_as(*this, spr_rollblock, 250); }
};

struct obj_fightballblock : Block {  // two players rolled into one
    OBJECT(obj_fightballblock, Block)
    obj_fightballblock() { drawn_as(*this, spr_fightballblock, 250); }
};

struct obj_rozudevdestroyable : Block {  // the rat
    OBJECT(obj_rozudevdestroyable, Block)
    obj_rozudevdestroyable() { drawn_as(*this, spr_rozudevdestroyable, 1); }
};

struct obj_tntblock : Block {  // fire
    OBJECT(obj_tntblock, Block)
    obj_tntblock() { drawn_as(*this, spr_tntblock); }
};

struct obj_shotgunblock : Block {  // shots
    OBJECT(obj_shotgunblock, Block)
    obj_shotgunblock() { drawn_as(*this, spr_shotgunblock, 1); }
};

struct obj_ratblock : Block {  // transformed players
    OBJECT(obj_ratblock, Block)
    obj_ratblock() { drawn_as(*this, spr_ratblock, 2); }
};

struct obj_rattumble : obj_ratblock {  // a tumble into its side
    OBJECT(obj_rattumble, obj_ratblock)
    obj_rattumble() { drawn_as(*this, spr_rattumbleblock, 2); }
};

// Run for each player in every frame, just before it moves. Each looks at both players.
void scr_collide_destructibles();
void scr_ratblock_destroy(obj_ratblock& block);
