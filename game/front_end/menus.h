#pragma once

#include <string>

#include "game/common/input.h"
#include "game/front_end/screen.h"

// The menus and the pause

struct obj_characterselect : Instance {
    OBJECT(obj_characterselect, Instance)

    int selected = 0;  // 0 the hero, 1 the noise
    bool ready = false;
};

struct obj_menuselections : Instance, InputFields {
    OBJECT(obj_menuselections, Instance)
};

struct obj_option : Instance, InputFields {
    OBJECT(obj_option, Instance)
    void step() override { close_screen(*this); }  // it has nothing to show yet

    int optionselected = 1;
};

struct obj_audioconfig : Instance, InputFields {
    OBJECT(obj_audioconfig, Instance)
};

struct obj_keyconfig : Instance, InputFields {
    OBJECT(obj_keyconfig, Instance)

    int key_select = 0;
    int selecting = -1;  // the row whose key is awaited
};

struct obj_erasegame : Instance {
    OBJECT(obj_erasegame, Instance)
    obj_erasegame() { depth = -99; }
    void step() override { close_screen(*this); }  // it has nothing to show yet

    int optionselected = 0;
};

struct obj_palettechoice : Instance, InputFields {
    OBJECT(obj_palettechoice, Instance)
    obj_palettechoice() { depth = -9999; }
};

struct obj_pause : Instance, InputFields {
    OBJECT(obj_pause, Instance)
    obj_pause() { persistent = true; }

    bool pause = false;
    std::string character = "P";  // whose portraits it shows
};

struct obj_pausefadeout : Instance {
    OBJECT(obj_pausefadeout, Instance)

    double fadealpha = 0;
    bool fadein = false;
};
