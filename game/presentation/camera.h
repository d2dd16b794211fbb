#pragma once

#include "runtime/instance.h"

struct obj_player;

// What the view aims at may leap: somebody is set onto a rail, gets into a box, or leaves his partner behind.
// The view goes on as it went, and glides there.
class Glide {
  public:
    double follow(double next);  // where the view stands
    void begin(double where) { *this = {}, aim_ = where; }
    void take_along(double by) { aim_ += by; }

  private:
    double aim_ = 0, pace_ = 0, behind_ = 0;
};

// Moves the view with the leading player, shakes it, and keeps the level's clock.
struct obj_camera : Instance {
    OBJECT(obj_camera, Instance)
    enum Alarm { clock_second = 1, miniboss_over = 2, combo_over = 4 };

    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override;

    double shake_mag = 0, shake_mag_acc = 0;   // pixels, and by how much they fall each frame
    Point trembled;                            // how far it has just moved the view
    Ref<obj_player> player;                    // whom it follows
    double chargecamera = 0;                   // how far it looks ahead
    double p2pdistance = 0, p2pdistancex = 0;  // to the partner, and how far it leans toward it
    Ref<Instance> targetgolf;                  // a ball to keep in the picture
    Point to_ball;                             // how far it leans toward that
    Glide left, top;                           // of the view
    Point leader_was;                          // where it saw player 1 a frame ago
    double original_cam_width = 960, original_cam_height = 540;
    bool bound_camera = false;  // player 1 stands in a camera region

    double targetzoom = 1, zoomspd = 0.01, max_zoom = 100, zoom = 1;  // asked for; the view keeps its size
    double collect_shake = 0, healthshaketime = 0;                    // of the score panel
    double yslidelap = -100, yslidelaptimer = 300;                    // the lap banner
    bool ded = false;  // the clock has run out, and that has been dealt with
};
