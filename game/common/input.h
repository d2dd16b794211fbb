#pragma once

#include <string>

// What a player wants in this frame. Menus poll too, so these fields don't belong to the player alone.
// Left is negative, so that key_left + key_right is the direction.
struct InputFields {
    int key_up = 0, key_down = 0, key_right = 0, key_left = 0;      // held
    int key_up2 = 0, key_down2 = 0, key_right2 = 0, key_left2 = 0;  // pressed in this frame
    int key_jump = 0;                 // pressed: this pair is the other way round
    int key_jump2 = 0;                // held
    int key_slap = 0, key_slap2 = 0;  // held, pressed; so are the rest
    int key_taunt = 0, key_taunt2 = 0;
    int key_attack = 0, key_attack2 = 0;
    int key_shoot = 0, key_shoot2 = 0;
    int key_chainsaw = 0, key_chainsaw2 = 0;
    int key_start = 0;   // pressed
    int key_escape = 0;  // pressed on the keyboard, held on the pad

    bool stickpressed = false;  // a stick was pushed at the last poll
};

// The keys and buttons that stand for the actions of one player. Codes as the settings file stores them.
struct Bindings {
    int key_up, key_right, key_left, key_down, key_jump, key_slap, key_taunt, key_shoot, key_attack,
        key_start, key_chainsaw;
};
