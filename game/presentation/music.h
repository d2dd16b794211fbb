#pragma once

#include "runtime/audio.h"
#include "runtime/instance.h"

// Plays the music of every room, of its pillar, of its secrets and of the escape
struct obj_music : Instance {
    OBJECT(obj_music, Instance)
    obj_music();
    void room_start() override;
    void step() override;
    void start_music_of_room();
    void follow_volume();  // after the player has changed it

    Sound music, secretmusic;  // the room's; without one the next room begins its own from the start
    Voice musicID = no_voice, secretmusicID = no_voice;
    Voice pillarmusicID = no_voice;  // silent until the pillar is seen
    bool secret = false;             // the players are in a secret room
    bool secretend = false;          // they have just left one
    bool pillar_on_camera = false;

  private:
    void enter_or_leave_secret();
    void look_for_pillar();
    void follow_escape();
    void bend_pitch();

    double pitch = 1;
};
