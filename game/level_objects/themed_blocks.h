#pragma once

#include "game/level_objects/blocks.h"

// Blocks of a single level that its other things and its scenes know

// Electric walls get their current from those with the same trigger.
struct obj_wirewall : obj_destructibles {
    OBJECT(obj_wirewall, obj_destructibles)
    obj_wirewall();
    void settings(Settings& with) override;

    double trigger = 1;

  protected:
    void broken() override;
};

// A rat sits between a customer and the next one, and runs away when he has had his pizza.
struct CustomerBlock : Block {
    OBJECT(CustomerBlock, Block)
    CustomerBlock();

  protected:
    void broken() override;
};

struct obj_gnomecustomerblock : CustomerBlock {
    OBJECT(obj_gnomecustomerblock, CustomerBlock)
};

// A scene of the story breaks them. Whoever else removes them leaves no trace.
struct ScenePiece : obj_solid {
    OBJECT(ScenePiece, obj_solid)
    void destroyed() override;

    void break_in_scene();

    bool destroy = false;

  protected:
    virtual void broken() {}
};

struct obj_solidpillar : ScenePiece {
    OBJECT(obj_solidpillar, ScenePiece)
    obj_solidpillar();
    void room_start() override;

  protected:
    void broken() override;
};

struct obj_lavapot : ScenePiece {
    OBJECT(obj_lavapot, ScenePiece)
    obj_lavapot();

  protected:
    void broken() override;
};
