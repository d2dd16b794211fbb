#pragma once

#include <vector>

#include "runtime/instance.h"

struct obj_camera;

double points_of_run();  // of both players

// The score at the top left: a pizza that gets a topping with every rank, the heat under it, the points above
// it and the rank beside it. Shown whenever the camera is visible.
struct obj_scorepanel : Instance {
    OBJECT(obj_scorepanel, Instance)
    obj_scorepanel();
    void room_start() override;
    void end_step() override;
    void draw() override {}
    void draw_gui() override;

    double hud_posY = 0;          // slides out of the way of who plays behind it
    double pizzascore_index = 0;  // the frame of the pizza, its toppings and the heat meter
    double lastcollect = -1;      // the number shown

  private:
    void turn_pizza();
    void count_points();
    void draw_heat(double x, double y) const;
    void draw_pizza(double x, double y) const;
    void draw_rank(double x, double y) const;
    void draw_points(double x, double y) const;
    void draw_inventory(const obj_camera& camera, double x, double y) const;

    std::vector<int> colors;  // of the digits
};
