#pragma once

#include "game/common/input.h"
#include "runtime/color.h"
#include "runtime/instance.h"
#include "runtime/sprite.h"

// What all screens share: title, menus, options, pause

// What player 1 presses, on the keyboard or the pad. The arrows, Enter and Escape count beside his keys, so
// nobody loses his way by changing those.
struct MenuInput : InputFields {
    void poll();  // once a frame, before it is asked

    int across() const { return across_; }  // pressed in this frame: -1 left, 1 right
    int down() const { return down_; }      // -1 up, 1 down
    int held_across() const { return held_across_; }
    bool confirms() const { return confirms_; }
    bool leaves() const { return leaves_; }

  private:
    int across_ = 0, down_ = 0, held_across_ = 0;
    bool confirms_ = false, leaves_ = false;
};

// Moves the cursor of a list, but not beyond its ends. What moves makes a noise.
bool move_cursor(int& cursor, int by, int last);

// Whoever opened the screen goes on: the title's menu, or the player at a door.
void close_screen(Instance& screen);

// One colour turns into another, and a pattern drifts over it to the upper right.
class Backdrop {
  public:
    void drift();  // every frame
    void draw(Color top, Color bottom, Sprite pattern) const;

  private:
    double drifted_ = 0;  // pixels
};
