#pragma once

#include "runtime/draw.h"
#include "runtime/instance.h"

// Draws the players and the enemies: in their colours, over one another in the right order, white when they
// are hit. And lights the rooms that are dark, in three ways: things fade to black away from lamps; or all is
// dim but for what the guards see; or all is dark but around the players.
struct obj_drawcontroller : Instance {
    OBJECT(obj_drawcontroller, Instance)
    obj_drawcontroller();

    void create() override;
    void room_start() override;
    void step() override;
    void end_step() override;
    void draw() override;
    void draw_end() override;
    void draw_gui() override;

    bool use_dark = false;  // away from lamps
    bool kidsparty_lightning = false, dark_lightning = false;
    double finisher_alpha = 0;  // black behind the actors
    double flash = 0;           // white over the whole screen; fades

  private:
    Surface surf{960, 540}, surf2{960, 540};
};

// A lamp of dark rooms
struct obj_lightsource : Instance {
    OBJECT(obj_lightsource, Instance)
    obj_lightsource();
    void settings(Settings& with) override;

    double distance = 200;  // how far it reaches
};

// What is clear of the darkness: a disc, and a ring around it that is half clear
struct LightCircles {
    double circle_alpha_out = 0.4, circle_alpha_in = 1, circle_size_out = 178, circle_size_in = 128;
};

// A lamp of the rooms that are dark but around the players
struct obj_chateaulight : Instance, LightCircles {
    OBJECT(obj_chateaulight, Instance)
    obj_chateaulight();
    void end_step() override;
    void settings(Settings& with) override;

    Ref<Instance> followID;  // whom it goes with, and ends with
};

// All goes white when the pillar breaks, but for the pillar and the players.
struct obj_hungrypillarflash : Instance {
    OBJECT(obj_hungrypillarflash, Instance)
    obj_hungrypillarflash();
    void step() override;
    void draw() override;

    double fade = 2;
};

// The colour that something is drawn in at its place: in the dark, less of it the farther the lamps are.
Color get_dark(Color color, bool dark, const Instance& self);
Color get_dark(Color color, const Instance& self);  // if this room is dark

// Draws only shapes, all in the drawing colour: the flash of who was hit.
Shader& hit_shader();
