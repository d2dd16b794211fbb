#pragma once

#include <array>

#include "game/enemies/framework/baddie.h"

// The guards of the haunted level. Who comes into the light of one's lamp is reported a little later, and
// then all monsters wake.

// What a guard sees. The draw controller draws it as light.
struct obj_patrolcone : Instance {
    OBJECT(obj_patrolcone, Instance)
    obj_patrolcone() { visible = false; }
    void step() override;

    Ref<obj_baddie> baddieID;     // the guard
    double len = 300, size = 30;  // pixels, and degrees to each side
    bool collision = false;       // a player is in it
};

// The two far corners of a cone: x2, y2, x3, y3
std::array<double, 4> get_triangle_points(double x, double y, double direction, double length,
                                          double half_angle);

struct Guard : obj_baddie {
    OBJECT(Guard, obj_baddie)
    Guard() { brave = true; }
    void alarm_rings(int which) override;
    void look_for_trouble() override;
    void draw_end() override;

    static constexpr int countdown = 5;  // the alarm that counts

  protected:
    bool counts() const { return std::as_const(alarm)[countdown] >= 0; }

    Sprite alertspr;

  private:
    void report();

    Ref<obj_patrolcone> coneID;
    bool patrolfound = false;  // it has seen somebody
    double patroltimer = 0;    // what it still has to count
    double cooldown = 0;       // frames in which it notices nobody new
};

struct obj_patroller : Guard {  // walks
    OBJECT(obj_patroller, Guard)
    obj_patroller();
    void run_state() override;
};
