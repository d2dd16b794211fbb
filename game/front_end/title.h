#pragma once

#include <array>

#include "game/common/placed.h"
#include "game/front_end/screen.h"
#include "game/front_end/sprites.h"
#include "game/progression/doors.h"
#include "runtime/audio.h"

// The title: its name falls from above, and three pictures wait below

struct obj_title : Instance {
    OBJECT(obj_title, Instance)
    obj_title() { drawn_as(*this, spr_title, -10); }
    void step() override;
    void room_end() override;

    double vsp = 0, grav = 0.5;
    bool collide = false;   // has been let go
    bool grounded = false;  // has hit its place, and bounces

  private:
    void land();
    void overdo_it();

    std::array<Voice, 2> surprise{no_voice, no_voice};
};

// Stands where the hero waits, and nobody sees it. UP leads through it, as long as the menu has no other
// wish.
struct obj_titledoor : Door {
    OBJECT(obj_titledoor, Door)
    obj_titledoor() { visible = false; }
};

enum menu_item { menu_start, menu_options, menu_clear_saves };

struct obj_mainmenuselect : Instance {
    OBJECT(obj_mainmenuselect, Instance)
    obj_mainmenuselect() { visible = false; }
    void room_start() override;
    void step() override;
    void alarm_rings(int which) override;

    int optionselected = menu_start;
    bool selected = false;  // until the screen that was chosen has closed

  private:
    void take_door();
    bool sinks();

    MenuInput input;
    double sunk = 0;  // pixels that the hero has gone down
};

// A picture lights up while it is the one to choose. Who is in it wears the player's colours.
struct MenuPicture : Instance {
    OBJECT(MenuPicture, Instance)
    explicit MenuPicture(menu_item item = menu_start, Sprite dark = {}, Sprite lit = {},
                         Sprite confirmed = {})
        : item_(item), dark_(dark), lit_(lit), confirmed_(confirmed) {
        drawn_as(*this, dark);
    }
    void room_start() override { step(); }  // or all would be dark for a moment
    void step() override;
    void animation_end() override;
    void draw() override;

  private:
    menu_item item_;
    Sprite dark_, lit_, confirmed_;
};

struct obj_file1 : MenuPicture {
    OBJECT(obj_file1, MenuPicture)
    obj_file1() : MenuPicture(menu_start, spr_file1empty, spr_file1, spr_file1confirm) {}
};
struct obj_file2 : MenuPicture {
    OBJECT(obj_file2, MenuPicture)
    obj_file2() : MenuPicture(menu_options, spr_file2empty, spr_file2, spr_file2) {}
};
struct obj_file3 : MenuPicture {
    OBJECT(obj_file3, MenuPicture)
    obj_file3() : MenuPicture(menu_clear_saves, spr_file3empty, spr_file3, spr_file3) {}
};
