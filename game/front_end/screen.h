#pragma once

#include <string_view>

#include "game/common/input.h"
#include "game/front_end/sounds.h"
#include "game/front_end/sprites.h"
#include "runtime/color.h"
#include "runtime/draw.h"
#include "runtime/instance.h"
#include "runtime/sprite.h"

// What all screens share: title, menus, options, pause

constexpr Color screen_top = rgb(80, 0, 0);  // their backdrop's; below it has the colour of the character

// What player 1 presses, or his partner, on the keyboard or the pad. The arrows, Enter and Escape count
// beside his keys, so nobody loses his way by changing those.
struct MenuInput : InputFields {
    void poll(bool partner = false);  // once a frame, before it is asked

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
void close_screen(Instance& screen, Sound noise = sfx_menuleave);

// One colour turns into another, and a pattern drifts over it to the upper right.
class Backdrop {
  public:
    void drift();  // every frame
    void draw(Color top, Color bottom, Sprite pattern) const;

  private:
    double drifted_ = 0;  // pixels
};

// A page over the whole picture. While one is open nobody can pause, and the one under it waits.
struct Screen : Instance {
    OBJECT(Screen, Instance)
    Screen() { depth = -99; }
    void step() override;
    void draw() override {}
    void draw_gui() override;

  protected:
    virtual void answer() {}      // what was pressed, in every frame
    virtual void show() const {}  // over the backdrop
    virtual Color bottom() const;
    template <class Page>
    void open() {
        page = instance_create<Page>(x, y);
        page->depth = depth - 1;
    }

    bool confirms() const { return input.confirms() && deaf == 0; }
    // Where BACK is the way out, Escape leads to it, and pressed there it confirms it.
    bool looks_for_back(int& row, int back) const;

    MenuInput input;
    Sprite pattern = spr_menupattern;

  private:
    Ref<Screen> page;  // lies over this one
    int deaf = 0;      // frames: whoever closes a page in a hurry doesn't open the next one
    bool fresh = true;
    Backdrop backdrop;
};

// An item of a list: bright while the cursor is on it
void draw_item(double x, double y, std::string_view text, bool chosen, Align align = Align::left);

// Beside an item: there is more to the left (-1) or to the right (1)
void draw_arrow(double x, double y, int direction);
