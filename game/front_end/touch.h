#pragma once

#include <array>
#include <vector>

#include "game/common/placed.h"

// Plays by thumbs alone: a stick and buttons on the screen, each of which holds a key of player 1's usual
// ones. There once a finger has touched the screen.

// Where the controls stand, in pixels of the GUI layer, and how large they are. Scales multiply the art's
// size.
struct TouchLayout {
    double zx = 800, zy = 390, xx = 680, xy = 420, cx = 820, cy = 280, shiftx = 700, shifty = 300;
    double joy_posx = 48, joy_posy = 312.5;
    double button_scale = 3.3, joy_scale = 3.3;
    double blending = 0.3;  // opacity
};

struct obj_vexa : Instance {
    OBJECT(obj_vexa, Instance)
    obj_vexa() {
        persistent = true;
        depth = -10000;  // in front of every page that thumbs work, also of one over the pause
    }
    void create() override;
    void clean_up() override;
    void room_start() override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

    // What the options ask for
    void lock_dash(bool locked);  // a tap begins a run, the next one ends it
    void reset();                 // the layout; the skin stays
    void next_skin();
    void edit();  // lets fingers drag the controls, until none has for a while

    // The button that holds this key, around a point; false if none does
    bool draw_button(int key, double x, double y, double height) const;

    bool in_use = false;        // whoever has no touch screen sees nothing of all this
    TouchLayout layout, place;  // as it is, and as it is being edited
    int skinselect = 4;         // an even frame of the art
    bool shiftlock = false;

  private:
    struct Rectangle {
        double x, y, width, height;
    };
    static constexpr std::size_t control_count = 5;  // four buttons and the stick

    Rectangle area_of(std::size_t control, const TouchLayout& where) const;
    void vexa_addkeys();
    void remove_keys();
    void add_handles();
    void apply();
    void move_knob();
    void latch_dash();
    void drag();
    void draw_controls(const TouchLayout& where, Color color, double alpha, bool knob) const;

    std::vector<int> keys;  // virtual ones
    bool shiftheld = false;
    double joy_center_x = 0, joy_center_y = 0;  // the knob's corner
    static constexpr int none = -1;
    int dragged = none;            // control
    bool opened_by_thumb = false;  // it still lies on the button, and doesn't drag it
    double vexareset = 0;          // frames until the editor closes; 0: it is closed
};

inline bool touch_controls = false;  // shown from the start
