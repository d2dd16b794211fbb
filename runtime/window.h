#pragma once

#include <string>

#include "runtime/picture.h"

enum class System { linux_, windows, mac, android, ios, other };

// The window, its 960 × 540 picture and the system's messages. Without an open window the game runs the same.
namespace window {

constexpr int gui_width = 960, gui_height = 540;

bool open(const std::string& title);  // false, with a line in the log, when there is no display to be had
void close();
bool is_open();

bool poll();  // takes the system's messages to input; false once the player closes the window

void begin_frame();  // all drawing goes to the picture that is shown
void end_frame();    // shows it, scaled to the window with its proportions kept
Picture shot();      // the frame as last shown

void set_size(int width, int height);
void set_full_screen(bool full);
bool full_screen();
int width();
int height();
void set_surface_size(int width, int height);  // of the picture that the room is drawn on
System system();

}  // namespace window
