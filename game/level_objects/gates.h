#pragma once

#include "game/common/terrain.h"

// Walls that step aside. One that is open still shows where it stands.

struct SwitchedWall : obj_solid {
    OBJECT(SwitchedWall, obj_solid)
    void draw() override;  // in as many tiles as it is large: its picture is never stretched

  protected:
    void stand(Sprite sprite, Sprite mask);  // pushes out whoever stands there
    void step_aside(Sprite sprite);
    bool stands() const { return x == xstart && y == ystart; }
};

struct GateLooks {
    Sprite shut, open, mask;
    double open_alpha = 0.25;
};

// Closes on nobody: it waits until its place is free of players and enemies.
struct Gate : SwitchedWall {
    OBJECT(Gate, SwitchedWall)
    explicit Gate(const GateLooks& looks = {});
    void step() override;

  protected:
    virtual bool is_open() const { return false; }

  private:
    bool place_is_free();

    GateLooks looks;
};
