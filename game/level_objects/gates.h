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
    void draw() override;  // reaches from the top of the wall to its foot

  protected:
    virtual bool is_open() const { return false; }
    virtual bool is_free(const Box& place) const;  // of whoever must not be shut in

  private:
    bool place_is_free();

    GateLooks looks;
};

SPRITE(spr_arenagate_opened);
SPRITE(spr_arenagate_close);
SPRITE(spr_arenagate_open);

// Comes down in the way and is drawn up again; blocks as long as somebody says so
struct Shutter : Instance {
    OBJECT(Shutter, Instance)
    explicit Shutter(double speed = 0.35) { drawn_as(*this, spr_arenagate_opened, 0, speed); }
    void step() override;

    virtual void close() { turn(spr_arenagate_close); }
    virtual void open() { turn(spr_arenagate_open); }

  protected:
    virtual void is_closed() {}  // each frame
    virtual void is_opened() {}
    void block();
    void unblock();

  private:
    void turn(Sprite sprite);

    Ref<obj_solid> block_inst;
};
