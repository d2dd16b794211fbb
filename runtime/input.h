#pragma once

#include <vector>

// Keyboard, pads, mouse and touch, as they were when the frame began. A press is kept until one step has seen it,
// also when several steps run before the next look at the devices. Codes out of range read as not pressed.
namespace input {

// Keys have the codes that the settings files store: letters by their upper-case character, 37 to 40 the arrows,
// 16 Shift, 27 Escape, 13 Enter.
bool held(int key);
bool pressed(int key);
bool released(int key);
int last_pressed();  // the key pressed in this frame, or -1

// Pads are numbered 0 to 7. Buttons and axes have the codes 32769 to 32788 (see input.cpp for the list).
constexpr int pad_count = 8;
bool pad_connected(int pad);
bool pad_held(int pad, int button);
bool pad_pressed(int pad, int button);
double pad_axis(int pad, int axis);      // -1 to 1; 0 within the dead zone
double pad_trigger(int pad, int button);  // how far: 0 to 1
void set_dead_zone(int pad, double zone);
void rumble(int pad, double left, double right);  // 0 to 1; stays until it is set again

// In pixels of the GUI layer
double mouse_x();
double mouse_y();
enum class Mouse { left, right, middle };
bool mouse_held(Mouse button);
bool mouse_pressed(Mouse button);
bool mouse_released(Mouse button);
int mouse_wheel();  // steps up since the last frame, negative down

struct Finger {
    int id;
    double x, y;
    bool pressed, released;  // in this frame
};
const std::vector<Finger>& fingers();

// Areas of the GUI layer that act as keys while a finger or the mouse holds them
int add_virtual_key(double x, double y, double width, double height, int key);
void remove_virtual_key(int id);

// Presses from code: a touch overlay, a menu, a test
void press_key(int key);
void release_key(int key);
void press_pad(int pad, int button);
void release_pad(int pad, int button);
void set_pad_axis(int pad, int axis, double value);
void connect_pad(int pad);
void disconnect_pad(int pad);
void move_mouse(double x, double y);
void press_mouse(Mouse button);
void release_mouse(Mouse button);

void frame_done();  // after a step: what was pressed is now merely held
void forget_all();  // nothing is pressed or connected

}  // namespace input
