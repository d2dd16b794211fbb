/*
 * Turns what devices and code report into a state that stays steady for a step. All of it lives in
 * one State: each Button knows who holds it and whether it was pressed or released in this frame,
 * and frame_done() moves those marks on. Mouse and finger changes go through touches_changed(),
 * which works the keys of the areas they touch and lists the fingers anew. Reading functions
 * change nothing, except take_text().
 */
#include "runtime/input.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <utility>

#include "runtime/input_devices.h"

namespace input {
namespace {

// Holders are bits, so several can hold one button and it is up only when all have let go. A press
// and release within one frame leave holders at 0 but pressed set, so held() is still true;
// frame_done() then turns that into released for the next frame.
struct Button {
    unsigned holders = 0;
    bool pressed = false, released = false;

    bool held() const { return holders != 0 || pressed; }
    void hold(unsigned holder = 1) {
        // Only the first holder makes a press. Key repeat or a second holder doesn't.
        if (holders == 0) pressed = true;
        holders |= holder;
    }
    void let_go(unsigned holder = 1) {
        if ((holders & holder) == 0) return;
        holders &= ~holder;
        // While the press hasn't been seen, the release waits for frame_done().
        if (holders == 0 && !pressed) released = true;
    }
    void frame_done() {
        // Has to come before pressed is cleared, or the release of a short tap would be lost.
        released = pressed && holders == 0;
        pressed = false;
    }
};

constexpr double trigger_rests_below = 0.05;  // worn ones never come back to 0
// Codes become indices by subtracting these: 32770 is button 1, and 32785 is axis 0.
constexpr int first_button = pad_face1, first_axis = pad_left_x;

struct Pad {
    bool connected = false;
    std::array<Button, 16> buttons;
    std::array<double, 4> axes{};
    std::array<double, 2> triggers{};
    double dead_zone = 0;
    Rumble rumble;
};

struct Touch {
    Button button;
    double x = 0, y = 0;
};

struct Area {
    int id;
    double x, y, width, height;
    int key;
};

struct State {
    std::array<Button, 256> keys;
    int last_pressed = -1;
    std::array<Pad, pad_count> pads;
    std::array<Touch, finger_count> touches;  // the first one is the mouse too
    Button mouse_right, mouse_middle;
    int wheel = 0;
    std::vector<Finger> fingers;
    bool touch_screen = false;
    bool writing = false;
    std::string text;
    std::vector<Area> areas;
    int last_area = 0;
};
State now;

// Null for an index outside the list, which is how odd key, pad and finger numbers are turned
// away.
template <class List>
auto* at(List& list, int index) {
    return index >= 0 && index < static_cast<int>(list.size()) ? &list[static_cast<std::size_t>(index)]
                                                               : nullptr;
}

const Button never;

const Button& key_at(int key) {
    const Button* button = at(now.keys, key);
    return button ? *button : never;
}

// Null both for a number out of range and for a pad that isn't plugged in.
Pad* connected(int pad) {
    Pad* found = at(now.pads, pad);
    return found && found->connected ? found : nullptr;
}

const Button& button_at(int pad, int button) {
    const Pad* on = connected(pad);
    const Button* found = on ? at(on->buttons, button - first_button) : nullptr;
    return found ? *found : never;
}

Button& mouse_button(Mouse button) {
    return button == Mouse::left    ? now.touches[0].button
           : button == Mouse::right ? now.mouse_right
                                    : now.mouse_middle;
}

// Asks for holders, not held(): a finger that was lifted touches nothing, even if its tap hasn't
// been seen yet. The right and bottom edges are outside, so areas side by side don't share a
// pixel.
bool touched(const Area& area) {
    return std::any_of(now.touches.begin(), now.touches.end(), [&](const Touch& touch) {
        return touch.button.holders != 0 && touch.x >= area.x && touch.x < area.x + area.width &&
               touch.y >= area.y && touch.y < area.y + area.height;
    });
}

void press_touched_areas() {
    for (const Area& area : now.areas)
        if (touched(area)) hold_key(area.key, held_by_area);
}

// Goes through the keys, not the areas, so it also finds keys whose area has been removed. A key
// with two areas stays down while either is touched.
void let_go_untouched_areas() {
    for (int key = 0; key < static_cast<int>(now.keys.size()); ++key) {
        if ((key_at(key).holders & held_by_area) == 0) continue;
        const bool still = std::any_of(now.areas.begin(), now.areas.end(),
                                       [&](const Area& area) { return area.key == key && touched(area); });
        if (!still) let_go_key(key, held_by_area);
    }
}

void list_fingers() {
    now.fingers.clear();
    for (int id = 0; id < finger_count; ++id) {
        const Touch& touch = now.touches[static_cast<std::size_t>(id)];
        // A finger lifted before this frame still counts here, so that its release can be told.
        if (touch.button.held() || touch.button.released)
            now.fingers.push_back({id, touch.x, touch.y, touch.button.pressed, touch.button.released});
    }
}

void touches_changed() {
    press_touched_areas();
    let_go_untouched_areas();
    list_fingers();
}

}  // namespace

// Keys

bool held(int key) { return key_at(key).held(); }
bool pressed(int key) { return key_at(key).pressed; }
bool released(int key) { return key_at(key).released; }
int last_pressed() { return now.last_pressed; }

// Keys that the keyboard holds are let go when writing starts or ends, while those held by code or
// areas stay down. Text not taken by then is dropped.
void set_writing(bool on) {
    now.writing = on;
    now.text.clear();
    for (int key = 0; key < int(now.keys.size()); ++key)
        for (const Holder holder : {held_by_keyboard, held_by_keyboards_right}) let_go_key(key, holder);
}
void write(std::string_view text) {
    if (now.writing) now.text += text;
}
std::string take_text() { return std::exchange(now.text, {}); }

void hold_key(int key, Holder holder) {
    // Only presses are held back while writing. let_go_key() has no such test, so a release gets
    // through.
    if (now.writing && (holder == held_by_keyboard || holder == held_by_keyboards_right)) return;
    Button* button = at(now.keys, key);
    if (!button) return;
    if (button->holders == 0) now.last_pressed = key;
    button->hold(holder);
}

void let_go_key(int key, Holder holder) {
    if (Button* button = at(now.keys, key)) button->let_go(holder);
}

void press_key(int key) { hold_key(key, held_by_code); }
void release_key(int key) { let_go_key(key, held_by_code); }

// Pads

bool pad_connected(int pad) { return connected(pad) != nullptr; }
bool pad_held(int pad, int button) { return button_at(pad, button).held(); }
bool pad_pressed(int pad, int button) { return button_at(pad, button).pressed; }

double pad_axis(int pad, int axis) {
    const Pad* on = connected(pad);
    const double* value = on ? at(on->axes, axis - first_axis) : nullptr;
    // Values beyond the zone come unscaled: with a zone of 0.2, 0.1 reads as 0 and 0.25 as 0.25.
    return value && std::abs(*value) >= on->dead_zone ? *value : 0;
}

double pad_trigger(int pad, int trigger) {
    const Pad* on = connected(pad);
    const double* value = on ? at(on->triggers, trigger - pad_trigger_left) : nullptr;
    return value && *value > trigger_rests_below ? *value : 0;
}

void set_dead_zone(int pad, double zone) {
    // Works before the pad is connected too, but disconnect_pad() sets the zone back to 0.
    if (Pad* on = at(now.pads, pad)) on->dead_zone = zone;
}

void rumble(int pad, double left, double right) {
    Pad* on = connected(pad);
    if (!on) return;
    // The clamped strengths are both kept and sent, so rumbling() tells what the device was given.
    on->rumble = {std::clamp(left, 0.0, 1.0), std::clamp(right, 0.0, 1.0)};
    send_rumble(pad, on->rumble.left, on->rumble.right);
}

Rumble rumbling(int pad) {
    const Pad* on = connected(pad);
    return on ? on->rumble : Rumble{};
}

void connect_pad(int pad) {
    if (Pad* on = at(now.pads, pad)) on->connected = true;
}

void disconnect_pad(int pad) {
    // Buttons that were down vanish without a release, and the rumble is forgotten with them.
    if (Pad* on = at(now.pads, pad)) *on = {};
}

void press_pad(int pad, int button) {
    Pad* on = connected(pad);
    if (!on) return;
    if (Button* found = at(on->buttons, button - first_button)) found->hold();
    // For other buttons the index is out of range and at() gives null. pad_trigger_left fills both
    // button 6 and trigger 0.
    if (double* trigger = at(on->triggers, button - pad_trigger_left)) *trigger = 1;
}

void release_pad(int pad, int button) {
    Pad* on = connected(pad);
    if (!on) return;
    if (Button* found = at(on->buttons, button - first_button)) found->let_go();
    if (double* trigger = at(on->triggers, button - pad_trigger_left)) *trigger = 0;
}

void set_pad_axis(int pad, int axis, double value) {
    Pad* on = connected(pad);
    if (!on) return;
    if (double* found = at(on->axes, axis - first_axis)) *found = std::clamp(value, -1.0, 1.0);
    if (double* trigger = at(on->triggers, axis - pad_trigger_left)) {
        *trigger = std::clamp(value, 0.0, 1.0);
        // The trigger was found above, so the index can only be 6 or 7. A value of 0.6 holds the
        // button, 0.5 lets it go.
        Button& button = on->buttons[static_cast<std::size_t>(axis - first_button)];
        *trigger > 0.5 ? button.hold() : button.let_go();
    }
}

// Mouse and fingers

double mouse_x() { return now.touches[0].x; }
double mouse_y() { return now.touches[0].y; }
bool mouse_held(Mouse button) { return mouse_button(button).held(); }
bool mouse_pressed(Mouse button) { return mouse_button(button).pressed; }
bool mouse_released(Mouse button) { return mouse_button(button).released; }
int mouse_wheel() { return now.wheel; }
const std::vector<Finger>& fingers() { return now.fingers; }
bool has_touch_screen() { return now.touch_screen; }
void note_touch_screen() { now.touch_screen = true; }

void move_mouse(double x, double y) { move_finger(0, x, y); }

void press_mouse(Mouse button) {
    mouse_button(button).hold();
    touches_changed();
}

void release_mouse(Mouse button) {
    mouse_button(button).let_go();
    touches_changed();
}

void turn_wheel(int steps) { now.wheel += steps; }

void press_finger(int id, double x, double y) {
    // Moved before it is pressed, so the finger can't press an area at the place where it was last
    // lifted.
    move_finger(id, x, y);
    if (Touch* touch = at(now.touches, id)) touch->button.hold();
    touches_changed();
}

void move_finger(int id, double x, double y) {
    Touch* touch = at(now.touches, id);
    if (!touch) return;
    touch->x = x;
    touch->y = y;
    touches_changed();
}

void release_finger(int id) {
    if (Touch* touch = at(now.touches, id)) touch->button.let_go();
    touches_changed();
}

// Virtual keys

int add_virtual_key(double x, double y, double width, double height, int key) {
    // Numbers start at 1 and aren't used twice until forget_all().
    now.areas.push_back({++now.last_area, x, y, width, height, key});
    // If an area for the same key was just removed under the finger, the key still counts as held
    // by an area, and this is no new press.
    press_touched_areas();
    return now.last_area;
}

void remove_virtual_key(int id) {
    // The key is left alone here; the next touch change or frame_done() finds that no area holds
    // it any more.
    std::erase_if(now.areas, [&](const Area& area) { return area.id == id; });
}

// Frames

void frame_done() {
    now.last_pressed = -1;
    now.wheel = 0;
    for (Button& key : now.keys) key.frame_done();
    for (Pad& pad : now.pads)
        for (Button& button : pad.buttons) button.frame_done();
    for (Touch& touch : now.touches) touch.button.frame_done();
    now.mouse_right.frame_done();
    now.mouse_middle.frame_done();
    // After the keys' own frame_done(), which would otherwise wipe out a release made here before
    // a step could see it.
    let_go_untouched_areas();
    // Last, because the list copies the marks that were just moved on.
    list_fingers();
}

// The note of a touch screen, unread text and the numbering of areas go as well.
void forget_all() { now = {}; }

}  // namespace input
