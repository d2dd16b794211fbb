/*
 * Turns SDL events into calls of the game's input functions, in the game's own codes. take() sorts
 * an event by its type and hands it to the function for that device. What was pressed is
 * remembered between events: take_key keeps the codes a key pressed, seats tie a pad number to an
 * SDL device, and take_finger gives a finger a slot, so that a release meets the same code, number
 * or slot as its press. send_rumble goes the other way, from a pad number back to the device.
 */
#include "runtime/system_events.h"

#include <SDL.h>

#include <algorithm>
#include <array>
#include <string>

#include "runtime/geometry.h"
#include "runtime/input.h"
#include "runtime/input_devices.h"
#include "runtime/log.h"
#include "runtime/window.h"

// The keys, buttons and fingers of the system, put into the game's codes
namespace input {
namespace {

// Keys

struct KeyCode {
    SDL_Scancode from;
    // 0 means that the key has no code, and then nothing is pressed.
    int code;
    int also = 0;  // the code of the pair, for keys of which there are two
};
// Looked through before the rows in code_of. The keypad's 0 stands here because SDL counts it
// after the 9, while its code, 96, comes before that of the 1.
constexpr KeyCode named_keys[] = {
    {SDL_SCANCODE_BACKSPACE, 8},   {SDL_SCANCODE_TAB, 9},          {SDL_SCANCODE_RETURN, 13},
    {SDL_SCANCODE_KP_ENTER, 13},   {SDL_SCANCODE_LSHIFT, 160, 16}, {SDL_SCANCODE_RSHIFT, 161, 16},
    {SDL_SCANCODE_LCTRL, 162, 17}, {SDL_SCANCODE_RCTRL, 163, 17},  {SDL_SCANCODE_LALT, 164, 18},
    {SDL_SCANCODE_RALT, 165, 18},  {SDL_SCANCODE_PAUSE, 19},       {SDL_SCANCODE_CAPSLOCK, 20},
    {SDL_SCANCODE_ESCAPE, 27},     {SDL_SCANCODE_SPACE, 32},       {SDL_SCANCODE_PAGEUP, 33},
    {SDL_SCANCODE_PAGEDOWN, 34},   {SDL_SCANCODE_END, 35},         {SDL_SCANCODE_HOME, 36},
    {SDL_SCANCODE_LEFT, 37},       {SDL_SCANCODE_UP, 38},          {SDL_SCANCODE_RIGHT, 39},
    {SDL_SCANCODE_DOWN, 40},       {SDL_SCANCODE_PRINTSCREEN, 44}, {SDL_SCANCODE_INSERT, 45},
    {SDL_SCANCODE_DELETE, 46},     {SDL_SCANCODE_KP_0, 96},        {SDL_SCANCODE_KP_MULTIPLY, 106},
    {SDL_SCANCODE_KP_PLUS, 107},   {SDL_SCANCODE_KP_MINUS, 109},   {SDL_SCANCODE_KP_PERIOD, 110},
    {SDL_SCANCODE_KP_DIVIDE, 111},
};

// Signs have no code of their own character: those numbers belong to other keys.
constexpr struct {
    char sign;
    // The comma's character is 44, for example, which is the code of Print Screen above, so the
    // comma gets 188.
    int code;
} signs[] = {{';', 186}, {'=', 187}, {',', 188},  {'-', 189}, {'.', 190}, {'/', 191},
             {'`', 192}, {'[', 219}, {'\\', 220}, {']', 221}, {'\'', 222}};

// What the key writes on a keyboard with the standard layout
char standard_character(SDL_Scancode key) {
    if (key >= SDL_SCANCODE_A && key <= SDL_SCANCODE_Z) return static_cast<char>('a' + key - SDL_SCANCODE_A);
    switch (key) {
        case SDL_SCANCODE_SEMICOLON:
            return ';';
        case SDL_SCANCODE_EQUALS:
            return '=';
        case SDL_SCANCODE_COMMA:
            return ',';
        case SDL_SCANCODE_MINUS:
            return '-';
        case SDL_SCANCODE_PERIOD:
            return '.';
        case SDL_SCANCODE_SLASH:
            return '/';
        case SDL_SCANCODE_GRAVE:
            return '`';
        case SDL_SCANCODE_LEFTBRACKET:
            return '[';
        case SDL_SCANCODE_BACKSLASH:
            return '\\';
        case SDL_SCANCODE_RIGHTBRACKET:
            return ']';
        case SDL_SCANCODE_APOSTROPHE:
            return '\'';
        default:
            // 0 matches neither a letter nor a sign in character_code.
            return 0;
    }
}

// Letters go by what stands on the player's own keyboard, but a key that writes no Latin letter or common
// sign counts by its place. Digits always do: on some keyboards their row writes them only with Shift.
int character_code(const SDL_Keysym& key) {
    // SDL puts the 0 behind the 9, so it can't be counted from the 1 and has a line of its own.
    if (key.scancode >= SDL_SCANCODE_1 && key.scancode <= SDL_SCANCODE_9)
        return '1' + key.scancode - SDL_SCANCODE_1;
    if (key.scancode == SDL_SCANCODE_0) return '0';
    // First the player's layout, then the place. On a French keyboard the key in the place of Q
    // writes an a and counts as A, 65. On a Russian one the key in the place of A writes a letter
    // outside a to z, so its place decides, and it is 65 again.
    for (const int character :
         {static_cast<int>(key.sym), static_cast<int>(standard_character(key.scancode))}) {
        // Letters count as their capitals, whether Shift is held or not.
        if (character >= 'a' && character <= 'z') return character - 'a' + 'A';
        for (const auto& sign : signs)
            if (character == sign.sign) return sign.code;
    }
    return 0;
}

// Goes from the special to the general: keys with a name, then rows that are counted through, then
// what the key writes. The code is 0 if none of them knows the key.
KeyCode code_of(const SDL_Keysym& key) {
    for (const KeyCode& named : named_keys)
        if (named.from == key.scancode) return named;
    // 0 stands for "not in this row", so no row may begin at the code 0.
    const auto in_row = [&](SDL_Scancode first, SDL_Scancode last, int code) {
        return key.scancode >= first && key.scancode <= last ? code + key.scancode - first : 0;
    };
    // Keypad 7 becomes 97 + 6 = 103, and F5 becomes 112 + 4 = 116. F13 to F24 need a row of their
    // own, because their scancodes don't follow on F12.
    for (const int code :
         {in_row(SDL_SCANCODE_KP_1, SDL_SCANCODE_KP_9, 97), in_row(SDL_SCANCODE_F1, SDL_SCANCODE_F12, 112),
          in_row(SDL_SCANCODE_F13, SDL_SCANCODE_F24, 124)})
        if (code) return {key.scancode, code};
    return {key.scancode, character_code(key)};
}

// SDL sends no text for these keys, so they are written as control characters, next to what
// SDL_TEXTINPUT brings. It goes by the key's meaning on the layout, not by its place.
void write_control(SDL_Keycode key) {
    if (key == SDLK_BACKSPACE) write("\b");
    if (key == SDLK_TAB) write("\t");
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) write("\n");
    if (key == SDLK_UP) write("\v");
    if (key == SDLK_ESCAPE || key == SDLK_F6) write("\x1b");
}

void take_key(const SDL_KeyboardEvent& event) {
    // A key lets go of what it pressed, even if the layout was switched meanwhile.
    static std::array<KeyCode, SDL_NUM_SCANCODES> down;
    const SDL_Scancode key = event.keysym.scancode;
    // A key held down is pressed once, however often the system repeats it. The limits keep the
    // index inside the array below.
    if (event.repeat || key <= 0 || key >= SDL_NUM_SCANCODES) return;

    const bool right = key == SDL_SCANCODE_RSHIFT || key == SDL_SCANCODE_RCTRL || key == SDL_SCANCODE_RALT ||
                       key == SDL_SCANCODE_KP_ENTER;
    // Both Shift keys hold 16 and both Enter keys 13. The holder tells hold_key and let_go_key
    // which of the two it was.
    const Holder holder = right ? held_by_keyboards_right : held_by_keyboard;
    KeyCode& pressed = down[static_cast<std::size_t>(key)];
    if (event.state == SDL_PRESSED) {
        // Worked out at the press only; the release uses what is stored here.
        pressed = code_of(event.keysym);
        if (pressed.code) hold_key(pressed.code, holder);
        if (pressed.also) hold_key(pressed.also, holder);
    } else {
        if (pressed.code) let_go_key(pressed.code, holder);
        if (pressed.also) let_go_key(pressed.also, holder);
        // A release without a press before it finds zeros and does nothing.
        pressed = {};
    }
}

// Pads

constexpr struct {
    SDL_GameControllerButton from;
    int code;
} pad_buttons[] = {
    {SDL_CONTROLLER_BUTTON_A, pad_face1},
    {SDL_CONTROLLER_BUTTON_B, pad_face2},
    {SDL_CONTROLLER_BUTTON_X, pad_face3},
    {SDL_CONTROLLER_BUTTON_Y, pad_face4},
    {SDL_CONTROLLER_BUTTON_LEFTSHOULDER, pad_shoulder_left},
    {SDL_CONTROLLER_BUTTON_RIGHTSHOULDER, pad_shoulder_right},
    {SDL_CONTROLLER_BUTTON_BACK, pad_select},
    {SDL_CONTROLLER_BUTTON_START, pad_start},
    {SDL_CONTROLLER_BUTTON_LEFTSTICK, pad_stick_left},
    {SDL_CONTROLLER_BUTTON_RIGHTSTICK, pad_stick_right},
    {SDL_CONTROLLER_BUTTON_DPAD_UP, pad_up},
    {SDL_CONTROLLER_BUTTON_DPAD_DOWN, pad_down},
    {SDL_CONTROLLER_BUTTON_DPAD_LEFT, pad_left},
    {SDL_CONTROLLER_BUTTON_DPAD_RIGHT, pad_right},
};
constexpr struct {
    SDL_GameControllerAxis from;
    int code;
} pad_axes[] = {
    {SDL_CONTROLLER_AXIS_LEFTX, pad_left_x},
    {SDL_CONTROLLER_AXIS_LEFTY, pad_left_y},
    {SDL_CONTROLLER_AXIS_RIGHTX, pad_right_x},
    {SDL_CONTROLLER_AXIS_RIGHTY, pad_right_y},
    {SDL_CONTROLLER_AXIS_TRIGGERLEFT, pad_trigger_left},
    {SDL_CONTROLLER_AXIS_TRIGGERRIGHT, pad_trigger_right},
};

// The place in the array is the pad's number in the game. The device counts only while the seat is
// taken.
struct Seat {
    bool taken = false;
    SDL_JoystickID device = -1;
};
std::array<Seat, pad_count> seats;

// A pad that finds all eight taken gets a number as soon as one is free and it is touched again.
int pad_of(SDL_JoystickID device) {
    // A device keeps its seat until it is unplugged; a new one gets the lowest that is free.
    auto seat = std::find_if(seats.begin(), seats.end(),
                             [&](const Seat& seat) { return seat.taken && seat.device == device; });
    if (seat == seats.end()) {
        seat = std::find_if(seats.begin(), seats.end(), [](const Seat& seat) { return !seat.taken; });
        // The callers hand this on, so press_pad, release_pad and set_pad_axis may be given -1 for
        // a pad.
        if (seat == seats.end()) return -1;
        *seat = {true, device};
    }
    const int pad = static_cast<int>(seat - seats.begin());
    // Asked at each call, not just for a new seat, so a number that the game counts as unconnected
    // comes back with the next touch.
    if (!pad_connected(pad)) connect_pad(pad);
    return pad;
}

void take_pad_button(const SDL_ControllerButtonEvent& event) {
    // A button that the table doesn't name is passed over, and its pad gets no seat by it.
    for (const auto& button : pad_buttons)
        if (button.from == event.button)
            event.state == SDL_PRESSED ? press_pad(pad_of(event.which), button.code)
                                       : release_pad(pad_of(event.which), button.code);
}

void take_pad_axis(const SDL_ControllerAxisEvent& event) {
    // The value runs from -32768 to 32767, so full right or down is exactly 1, and full left or up
    // a hair beyond -1.
    for (const auto& axis : pad_axes)
        if (axis.from == event.axis) set_pad_axis(pad_of(event.which), axis.code, event.value / 32767.0);
}

void plug_in(int index) {
    // SDL reports buttons and axes only of controllers that are open. The pointer isn't kept: SDL
    // finds it again by the instance number.
    SDL_GameController* device = SDL_GameControllerOpen(index);
    if (!device) return log_line(std::string("a pad can't be used: ") + SDL_GetError());
    // Seated by the instance number, as that is what button, axis and removal events carry.
    pad_of(SDL_JoystickInstanceID(SDL_GameControllerGetJoystick(device)));
}

void unplug(SDL_JoystickID device) {
    for (std::size_t pad = 0; pad < seats.size(); ++pad) {
        if (!seats[pad].taken || seats[pad].device != device) continue;
        seats[pad] = {};
        disconnect_pad(static_cast<int>(pad));
    }
    // Outside the loop, because a pad that never got a seat was opened as well.
    if (SDL_GameController* opened = SDL_GameControllerFromInstanceID(device))
        SDL_GameControllerClose(opened);
}

// Mouse and fingers

void take_mouse_button(const SDL_MouseButtonEvent& event) {
    const Point place = window::to_gui(event.x, event.y);
    // Moved first, so that the press or release happens where the event was. A button other than
    // the three below still moves the mouse.
    move_mouse(place.x, place.y);
    const auto turn = event.state == SDL_PRESSED ? press_mouse : release_mouse;
    if (event.button == SDL_BUTTON_LEFT) turn(Mouse::left);
    if (event.button == SDL_BUTTON_RIGHT) turn(Mouse::right);
    if (event.button == SDL_BUTTON_MIDDLE) turn(Mouse::middle);
}

void take_finger(const SDL_TouchFingerEvent& event) {
    // The touch pad below a keyboard also reports fingers, but they point at nothing on the screen.
    const SDL_TouchDeviceType device = SDL_GetTouchDeviceType(event.touchId);
    if (device == SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE || device == SDL_TOUCH_DEVICE_INDIRECT_RELATIVE) return;

    // SDL's finger numbers can be anything. The game gets the index of the slot instead, from 0 to
    // finger_count - 1.
    struct Place {
        bool taken = false;
        SDL_FingerID finger = 0;
    };
    static std::array<Place, finger_count> places;
    auto place = std::find_if(places.begin(), places.end(), [&](const Place& place) {
        return place.taken && place.finger == event.fingerId;
    });
    // Only a touch that begins can take a slot. If none is free, the finger stays unnoticed until
    // it is lifted, even if a slot empties meanwhile.
    if (place == places.end() && event.type == SDL_FINGERDOWN) {
        place = std::find_if(places.begin(), places.end(), [](const Place& place) { return !place.taken; });
        if (place != places.end()) *place = {true, event.fingerId};
    }
    if (place == places.end()) return;

    note_touch_screen();
    const int id = static_cast<int>(place - places.begin());
    // SDL gives a finger's place as a share of the window: 0.5 across a window 1200 wide is 600.
    const Point at = window::to_gui(event.x * window::width(), event.y * window::height());
    if (event.type == SDL_FINGERDOWN) return press_finger(id, at.x, at.y);
    // A lifted finger also passes here, so it is let go at its last place. Its slot is emptied
    // only after that.
    move_finger(id, at.x, at.y);
    if (event.type == SDL_FINGERUP) {
        release_finger(id);
        *place = {};
    }
}

}  // namespace

// The pad has to be from 0 to pad_count - 1, as it is used as an index. A free seat, or a device
// that SDL no longer has open, gets no rumble.
void send_rumble(int pad, double left, double right) {
    const Seat& seat = seats[static_cast<std::size_t>(pad)];
    SDL_GameController* device = seat.taken ? SDL_GameControllerFromInstanceID(seat.device) : nullptr;
    if (!device) return;
    // The part has to lie between 0 and 1; 0.5 becomes 32767, as the fraction is cut off.
    const auto strength = [](double part) { return static_cast<Uint16>(part * 0xffff); };
    constexpr Uint32 longest = 0xffff;  // milliseconds
    // A new call replaces the rumble before it, so two zeros stop it. Without another call it ends
    // after about 65 seconds.
    SDL_GameControllerRumble(device, strength(left), strength(right), longest);
}

void take(const SDL_Event& event) {
    // The system tells of pads only once somebody has asked for them.
    static const bool asked = SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER) == 0;
    // Keys, mouse and fingers go on without pads. The start isn't tried again.
    if (!asked) log_once("there are no pads to be had");

    switch (event.type) {
        case SDL_KEYDOWN:
            // Stands outside take_key, which drops repeats: a held Backspace goes on writing,
            // though it is pressed only once.
            write_control(event.key.keysym.sym);
            return take_key(event.key);
        case SDL_KEYUP:
            return take_key(event.key);
        case SDL_TEXTINPUT:
            return write(event.text.text);

        case SDL_CONTROLLERDEVICEADDED:
            // Here SDL gives the device's index; in the other pad events, removal too, it gives
            // the instance number.
            return plug_in(event.cdevice.which);
        case SDL_CONTROLLERDEVICEREMOVED:
            return unplug(event.cdevice.which);
        case SDL_CONTROLLERBUTTONDOWN:
        case SDL_CONTROLLERBUTTONUP:
            return take_pad_button(event.cbutton);
        case SDL_CONTROLLERAXISMOTION:
            return take_pad_axis(event.caxis);

        // The system also turns fingers into a mouse and a mouse into fingers. Here they are one thing
        // already.
        case SDL_MOUSEMOTION: {
            if (event.motion.which == SDL_TOUCH_MOUSEID) return;
            const Point place = window::to_gui(event.motion.x, event.motion.y);
            return move_mouse(place.x, place.y);
        }
        case SDL_MOUSEBUTTONDOWN:
        case SDL_MOUSEBUTTONUP:
            if (event.button.which != SDL_TOUCH_MOUSEID) take_mouse_button(event.button);
            return;
        case SDL_MOUSEWHEEL:
            return turn_wheel(event.wheel.y);
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP:
            if (event.tfinger.touchId != SDL_MOUSE_TOUCHID) take_finger(event.tfinger);
            return;
    }
}

}  // namespace input
