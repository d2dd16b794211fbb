#pragma once

#include <string>

#include "game/common/input.h"

// Which key or button stands for which action, and what the players hold now

void scr_initinput();   // reads player 1's bindings from the settings
void scr_initinput2();  // and player 2's
void save_bindings();   // the keys of both

void scr_getinput(InputFields& into);   // what player 1 does; menus ask too
void scr_getinput2(InputFields& into);  // what player 2 does

bool is_key_of_player2(int key);  // who plays by keys

std::string scr_keyname(int key);

// For joining and for choosing keys: the pad, keyboard_device or no_device
int scr_button_pressed(int pad);
bool pad_touched(int pad);  // a button has been pressed, or its left stick is pushed
int scr_anybutton_pressed(int pad);
int scr_checkanygamepad();  // the button pressed on the first pad; 0 for none
