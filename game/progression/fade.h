#pragma once

#include "runtime/instance.h"

// What lies over the whole picture for a moment

inline constexpr double before_everything = -10000;  // the depth of what covers the whole picture

// Darkens the picture, changes the room and lights it again. At most one exists: whoever sends the players
// somewhere writes targetRoom and targetDoor on both, and makes one if there is none.
struct obj_fadeout : Instance {
    OBJECT(obj_fadeout, Instance)
    obj_fadeout();
    void room_start() override;
    void step() override;
    void draw() override;

    double fadealpha = 0;
    bool fadein = false;
    bool roomreset = false;     // this room begins anew, though the players stay in it
    bool side_by_side = false;  // two who are back at the same place don't hide each other
};

bool room_ends();  // the players are on their way to the next one

// White light that fades away
struct obj_flash : Instance {
    OBJECT(obj_flash, Instance)
    explicit obj_flash(int frames = 10);
    void step() override;
    void draw() override;

  private:
    int frames_, left_;
};

struct obj_bossdefeatflash : obj_flash {
    OBJECT(obj_bossdefeatflash, obj_flash)
    obj_bossdefeatflash() : obj_flash(200) {}
};

// The dark shape of a door over the picture. It grows and goes, grows and stays, or shrinks and goes. Nothing
// in the game makes one yet; rooms can place them.
struct DoorIris : Instance {
    OBJECT(DoorIris, Instance)
    explicit DoorIris(double scale = 0, double growth = 1, double last_scale = 60, bool stays = false);
    void step() override;

  private:
    double growth_, last_scale_;
    bool stays_;
};

struct obj_doortransition : DoorIris {
    OBJECT(obj_doortransition, DoorIris)
    void create() override;
};

struct obj_doortransitionend : DoorIris {
    OBJECT(obj_doortransitionend, DoorIris)
    obj_doortransitionend() : DoorIris(0, 0.5, 51, true) {}
};

struct obj_doortransition2 : DoorIris {
    OBJECT(obj_doortransition2, DoorIris)
    obj_doortransition2() : DoorIris(60, -1, 0) {}
};
