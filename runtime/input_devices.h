#pragma once

// What the system's devices and the state of the input say to each other. Only for the two files that share
// it.
namespace input {

// A key stays down until the last one who holds it has let go.
enum Holder : unsigned {
    held_by_code = 1,
    held_by_keyboard = 2,
    held_by_keyboards_right = 4,  // of two keys with one meaning: right Shift, the keypad's Enter
    held_by_area = 8,
};
void hold_key(int key, Holder holder);
void let_go_key(int key, Holder holder);

void note_touch_screen();

void send_rumble(int pad, double left, double right);

}  // namespace input
