#pragma once

#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"
#include "game/level_objects/tiles.h"

struct obj_player;

// Blocks that break for good. Whoever breaks one only destroys it: the block itself gives all that players
// see, hear and get for it, once, and stays away for the rest of the run through the level.
struct Block : obj_solid {
    OBJECT(Block, obj_solid)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("timedgate", timedgate);
    }
    void room_start() override;
    void destroyed() override;

    bool timedgate = false;  // there only while a timed run is on

  protected:
    virtual void broken();  // the first time only; pieces, smoke and a noise, unless a kind has more to give
};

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
    void create() override;
    void destroyed() override;
};

struct obj_destroyable3 : obj_destructibles {
    OBJECT(obj_destroyable3, obj_destructibles)
    obj_destroyable3() { drawn_as(*this, spr_bigdestroyable, 1); }
};

// Worth points. They look as the leading player's character likes it.
struct ScoreBlock : obj_destructibles {
    OBJECT(ScoreBlock, obj_destructibles)
    explicit ScoreBlock(Sprite sprite = {}, bool big = false) : big(big) { drawn_as(*this, sprite, 1); }
    void create() override;
    void room_start() override;
    void destroyed() override;

  protected:
    void broken() override;

  private:
    void burst() const;
    void pay() const;

    bool big;
};

struct obj_destroyable2 : ScoreBlock {
    OBJECT(obj_destroyable2, ScoreBlock)
    obj_destroyable2() : ScoreBlock(spr_destroyable2) {}
};

struct obj_destroyable2_big : ScoreBlock {
    OBJECT(obj_destroyable2_big, ScoreBlock)
    obj_destroyable2_big() : ScoreBlock(spr_bigbreakable, true) {}
};

struct obj_deadjohnparent : obj_destructibles {
    OBJECT(obj_deadjohnparent, obj_destructibles)
    obj_deadjohnparent() { drawn_as(*this, spr_deadjohnblock, 1); }
    void draw() override;

    bool flash = false;  // it was hit and is drawn white
    double hurtx = 0;    // and moved aside

  protected:
    void broken() override;
};

struct DoughBlock : obj_destructibles {  // rises again
    OBJECT(DoughBlock, obj_destructibles)
    explicit DoughBlock(Sprite sprite = {}, Sprite remains = {}) : remains(remains) {
        drawn_as(*this, sprite, 1);
    }
    void destroyed() override;

  private:
    Sprite remains;
};

// Hidden ways: nobody sees the block, only the tiles that cover it. They go with it, and have to go again on
// every visit, since the room lays them anew.

struct SecretBlock : obj_destructibles {
    OBJECT(SecretBlock, obj_destructibles)
    explicit SecretBlock(Sprite sprite = {}) {
        sprite_index = sprite;
        visible = false;
    }
    void settings(Settings& with) override;
    void destroyed() override;

    TileLayers targettiles;
    Sprite particlespr = spr_destroyabledebris, deadjohnsmoke = spr_deadjohnsmoke;
    double gapdepth = 0;  // of the gap that it leaves, if it stands behind a picture; 0: it doesn't
};

struct obj_secretblock : SecretBlock {
    OBJECT(obj_secretblock, SecretBlock)
    obj_secretblock() : SecretBlock(spr_destroyable) {}
    void room_start() override;
    void destroyed() override;

  protected:
    void broken() override;
};

struct obj_secretbigblock : SecretBlock {
    OBJECT(obj_secretbigblock, SecretBlock)
    obj_secretbigblock() : SecretBlock(spr_bigdestroyable) {}
    double room_start_turn() const override { return after_enemies; }
    void room_start() override;
    void destroyed() override;

  protected:
    void broken() override;
};

// Lies in the way as a dark plug, and falls apart at the first touch: on every visit
struct obj_secretdestroyable : Instance {
    OBJECT(obj_secretdestroyable, Instance)
    obj_secretdestroyable() { drawn_as(*this, spr_secretdestroyable, 1); }
    void destroyed() override;
};

// Heavy blocks. Ordinary running and jumping does nothing to them.

struct obj_metalblock : Block {  // a run at full speed, and a long ground pound
    OBJECT(obj_metalblock, Block)
    obj_metalblock() { drawn_as(*this, spr_metalblock, 1); }
    void step() override;

    int playerindex = 0;  // whose pad shakes

  protected:
    void broken() override;
    void break_like_metal(Sprite pieces);
};

bool runs_through_metal(const obj_player& player);

struct obj_secretmetalblock : obj_metalblock {
    OBJECT(obj_secretmetalblock, obj_metalblock)
    obj_secretmetalblock() { visible = false; }
    void settings(Settings& with) override;
    void destroyed() override;

    TileLayers targettiles;
    Sprite particlespr = spr_metalblockdebris;

  protected:
    void broken() override;
};

struct obj_marbleblock : Block {  // a run beyond full speed
    OBJECT(obj_marbleblock, Block)
    obj_marbleblock() { drawn_as(*this, spr_marbleblock, 1); }
    void step() override;

  protected:
    void broken() override;
};

struct obj_asteroid : Block {  // a rocket
    OBJECT(obj_asteroid, Block)
    obj_asteroid() { drawn_as(*this, spr_asteroid); }

  protected:
    void broken() override;
};

// A wall of rocks crumbles from one to the next once it has begun.
struct Rock : Block {
    OBJECT(Rock, Block)
    explicit Rock(Sprite sprite = {}) { drawn_as(*this, sprite); }
    void settings(Settings& with) override;
    void alarm_rings(int which) override;
    void room_end() override;

    int timer = 8;         // frames until the next ones break
    bool destroy = false;  // belongs to a wall that has begun to crumble

  protected:
    void pass_on();
};

struct obj_rockblock : Rock {  // the chain, and heavy explosions
    OBJECT(obj_rockblock, Rock)
    obj_rockblock() : Rock(spr_rockblock) {}

  protected:
    void broken() override;
};

struct obj_destructiblerockblock : Rock {  // begins a chain: explosions and fire
    OBJECT(obj_destructiblerockblock, Rock)
    obj_destructiblerockblock() : Rock(spr_destructiblerockblock) {}

  protected:
    void broken() override;
};

void scr_rockblock_tag(const Instance& start);  // the whole wall that start touches has begun to crumble

struct obj_tntblock : Block {  // explosions and fire
    OBJECT(obj_tntblock, Block)
    obj_tntblock() { drawn_as(*this, spr_tntblock); }

  protected:
    void broken() override;
};

// Blocks that give way to one thing only

struct obj_rollblock : Block {  // a tumble
    OBJECT(obj_rollblock, Block)
    obj_rollblock() { drawn_as(*this, spr_rollblock, 250); }
    void destroyed() override;

  protected:
    void broken() override;
};

struct obj_fightballblock : Block {  // two players rolled into one
    OBJECT(obj_fightballblock, Block)
    obj_fightballblock() { drawn_as(*this, spr_fightballblock, 250); }
    void room_start() override;
    void destroyed() override;

  protected:
    void broken() override;
};

struct obj_mortblock : Block {  // a chicken's beak and what it spits
    OBJECT(obj_mortblock, Block)
    obj_mortblock() { drawn_as(*this, spr_mortblock, 0, 0.5); }
    void step() override;

  protected:
    void broken() override;
};

struct obj_shotgunblock : Block {  // shots
    OBJECT(obj_shotgunblock, Block)
    obj_shotgunblock() { drawn_as(*this, spr_shotgunblock, 1); }

  protected:
    void broken() override;
};

struct obj_rozudevdestroyable : Block {  // the rat
    OBJECT(obj_rozudevdestroyable, Block)
    obj_rozudevdestroyable() { drawn_as(*this, spr_rozudevdestroyable, 1); }

  protected:
    void broken() override;
};

// Rats that have made themselves at home. Who is transformed chases them away, and so do explosions.
struct obj_ratblock : Block {
    OBJECT(obj_ratblock, Block)
    explicit obj_ratblock(Sprite idle = spr_ratblock, Sprite dead = spr_ratblock_dead)
        : spr_idle(idle), spr_dead(dead) {
        drawn_as(*this, idle, 2);
        take_shape();
    }
    void settings(Settings& with) override;
    void step() override;

    bool tumbles() const;  // a tumble into its side is what it waits for
    bool withstands_explosions() const;

    Sprite spr_idle, spr_dead;

  protected:
    void broken() override;

  private:
    void take_shape();
};

struct obj_ratblock1x1 : obj_ratblock {
    OBJECT(obj_ratblock1x1, obj_ratblock)
    obj_ratblock1x1() : obj_ratblock(spr_ratblock6, spr_ratblock6_dead) {}
};

struct obj_rattumble : obj_ratblock {
    OBJECT(obj_rattumble, obj_ratblock)
    obj_rattumble() : obj_ratblock(spr_rattumbleblock, spr_rattumbleblock_dead) {}
};

struct obj_rattumble_big : obj_ratblock {
    OBJECT(obj_rattumble_big, obj_ratblock)
    obj_rattumble_big() : obj_ratblock(spr_rattumbleblock_big, spr_rattumbleblock_big_dead) {}
};

// Run for each player in every frame, just before it moves. Each looks at both players.
void scr_collide_destructibles();
void scr_ratblock_destroy(obj_ratblock& block);

// For what flies through blocks: breaks all that self would meet that far from where it is.
void scr_destroy_destructibles(const Instance& self, double dx, double dy);
