#pragma once

#include "runtime/audio.h"
#include "runtime/instance.h"

// Plays the music of every room
struct obj_music : Instance {
    OBJECT(obj_music, Instance)
    obj_music() {
        persistent = true;
        visible = false;
    }

    Sound music, secretmusic;  // the room's; without one the next room begins its own from the start
    bool secret = false;       // the players are in a secret room
};
