#pragma once

#include <string>

#include "runtime/geometry.h"
#include "runtime/picture.h"

enum class System { linux_, windows, mac, android, ios, other };

// The window, its 960 × 540 picture and the system's messages. Without an open window the game runs the same.
namespace window {

constexpr int gui_width = 960, gui_height = 540;

bool open(const std::string& title);  // false, with a line in the log, when there is no display to be had
void close();
bool is_open();
void announce(const std::string& text);  // in a box of its own, for who has no log before them

bool poll();  // takes the system's messages to input; false once the player closes the window

void begin_frame();  // all drawing goes to the picture that is shown
void begin_gui();    // after the room: from here on it is the GUI layer that is drawn
void end_frame();    // shows it, scaled to the window with its proportions kept
Picture shot();      // the frame as last shown

// The game asks for these at any time; without a window they only set what the next one begins with.
void set_size(int width, int height);
void set_full_screen(bool full);
int width();
int height();

// Of the picture that the room is drawn on. It is shown as large as ever: a room of which more is seen at
// once keeps its details. No more than twice the GUI's size is taken, since more than that is lost when it is
// shown.
void set_surface_size(int width, int height);

Point to_gui(double x,
             double y);  // from a place in the window, as the system names it, to the GUI layer's pixels
System system();

}  // namespace window
