#pragma once

#include <string>
#include <string_view>
#include <vector>

// Keyboard, pads, mouse and touch, as they were when the frame began. A press is kept until one step has seen
// it, also when several steps run before the next look at the devices: a tap between two steps is pressed and
// held in the next step and released in the one after it. Codes out of range read as not pressed.
namespace input {

// Keys have the codes that the settings files store: letters and digits by their upper-case character, 37 to
// 40 the arrows, 16 Shift, 27 Escape, 13 Enter. The whole list stands in system_events.cpp.
bool held(int key);
bool pressed(int key);
bool released(int key);
// While somebody writes, the keyboard's keys give letters and press nothing. '\b' deletes one, '\t' completes
// a word, '\n' ends the line, '\v' asks for the one before, and '\x1b' ends the writing.
void set_writing(bool on);
std::string take_text();            // what was written since it was last asked for
void write(std::string_view text);  // by the keyboard, or by code

int last_pressed();  // the key pressed in this frame, or -1: "was any key pressed?"

// Pads are numbered 0 to 7. A pad keeps its number while it is plugged in; a new one gets the lowest free
// one.
constexpr int pad_count = 8;

// Pad codes. The triggers are also buttons, pressed when pushed past half.
constexpr int pad_face1 = 32769, pad_face2 = 32770, pad_face3 = 32771,
              pad_face4 = 32772;  // bottom right left top
constexpr int pad_shoulder_left = 32773, pad_shoulder_right = 32774;
constexpr int pad_trigger_left = 32775, pad_trigger_right = 32776;
constexpr int pad_select = 32777, pad_start = 32778, pad_stick_left = 32779, pad_stick_right = 32780;
constexpr int pad_up = 32781, pad_down = 32782, pad_left = 32783, pad_right = 32784;
constexpr int pad_left_x = 32785, pad_left_y = 32786, pad_right_x = 32787, pad_right_y = 32788;  // the axes

bool pad_connected(int pad);
bool pad_held(int pad, int button);
bool pad_pressed(int pad, int button);
double pad_axis(int pad, int axis);        // -1 (left, up) to 1; 0 within the dead zone
double pad_trigger(int pad, int trigger);  // how far: 0 to 1; 0 as long as it rests
void set_dead_zone(int pad, double zone);  // none at first

struct Rumble {
    double left = 0, right = 0;
};
void rumble(int pad, double left, double right);  // 0 to 1; stays until it is set again
Rumble rumbling(int pad);

// In pixels of the GUI layer
double mouse_x();
double mouse_y();
enum class Mouse { left, right, middle };
bool mouse_held(Mouse button);
bool mouse_pressed(Mouse button);
bool mouse_released(Mouse button);
int mouse_wheel();  // steps up since the last frame, negative down

// Fingers on the screen, by number; one that has been lifted is still there in the frame that tells of it.
// Finger 0 and the mouse with its left button are one thing: whoever serves the one serves the other.
constexpr int finger_count = 10;
struct Finger {
    int id;
    double x, y;
    bool pressed, released;  // in this frame
};
const std::vector<Finger>& fingers();
bool has_touch_screen();  // a finger has touched it; clicks don't count

// Areas of the GUI layer that act as keys while a finger or the mouse holds them. One that is removed lets go
// of its key at the end of the frame, so laying them out anew under a finger presses nothing again.
int add_virtual_key(double x, double y, double width, double height, int key);
void remove_virtual_key(int id);

// Presses from code: a touch overlay, a menu, a test. Code lets go only of what code holds.
void press_key(int key);
void release_key(int key);
void connect_pad(int pad);
void disconnect_pad(int pad);
void press_pad(int pad, int button);
void release_pad(int pad, int button);
void set_pad_axis(int pad, int axis, double value);  // a trigger too
void move_mouse(double x, double y);
void press_mouse(Mouse button);
void release_mouse(Mouse button);
void turn_wheel(int steps);
void press_finger(int id, double x, double y);
void move_finger(int id, double x, double y);
void release_finger(int id);

void frame_done();  // after a step: what was pressed is now merely held
void forget_all();  // nothing is pressed, connected or laid out

}  // namespace input
