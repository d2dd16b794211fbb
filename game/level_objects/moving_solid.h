#pragma once

#include "game/common/terrain.h"

// A wall that falls, rides conveyors and slides. It takes along what stands on it, and pushes out of its way
// whoever would otherwise be caught in it.
struct MovingSolid : obj_solid {
    OBJECT(MovingSolid, obj_solid)
    void begin_step() override;

    double hsp = 0, vsp = 0, grav = 0.5;
    double hsp_carry = 0;  // from the one that it stands on
    bool grounded = false;

  protected:
    virtual void steer() {}  // sets hsp for this frame
    bool is_free(double dx, double dy) const;

  private:
    void carry_riders(double by) const;
    void carry_climbers(double by) const;
    void push_players_out() const;

    double rest = 0;  // parts of a pixel that it has yet to go
};
