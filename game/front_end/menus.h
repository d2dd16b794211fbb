#pragma once

#include "game/common/characters.h"
#include "game/common/input.h"
#include "game/common/not_written.h"
#include "game/common/placed.h"
#include "game/front_end/sprites.h"
#include "game/front_end/screen.h"

// The menus and the pause

struct obj_characterselect : Instance {
    OBJECT(obj_characterselect, Instance)

    int selected = 0;  // 0 the hero, 1 the noise
    bool ready = false;
};

struct obj_option : Instance, InputFields {
    OBJECT(obj_option, Instance)
    void step() override { close_screen(*this); }  // it has nothing to show yet

    int optionselected = 1;
};

struct obj_erasegame : Instance {
    OBJECT(obj_erasegame, Instance)
    obj_erasegame() { depth = -99; }
    void step() override { close_screen(*this); }  // it has nothing to show yet

    int optionselected = 0;
};

struct obj_pause : NotWritten<Instance>, InputFields {
    OBJECT(obj_pause, Instance)
    obj_pause() { persistent = true; }

    bool pause = false;
    Character character = Character::P;  // whose portraits it shows
};
