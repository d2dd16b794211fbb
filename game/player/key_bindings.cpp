/*
 * Turns the state of the keyboard and the gamepads into the action fields that the players and
 * menus read, and loads and saves the key bindings. One table of actions drives reading, saving
 * and the search for player 2's keys, so these cannot drift apart. The bindings have to be loaded
 * into global before polling can give sensible results. A poll then fills an InputFields, which
 * also remembers whether the stick was pushed, so a caller must pass the same object again for new
 * pushes to be told from old ones. The remaining functions name keys and tell menus which device
 * or button was used.
 */
#include "game/player/key_bindings.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "game/common/global.h"
#include "game/player/controllers.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/files.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/log.h"

namespace {

constexpr double dead_zone = 0.4, push = 0.5;  // of a stick: what counts as held and as pressed
// Stands for an action without a key. scr_keyname shows the same value as PRESS KEY.
constexpr int no_key = -1;
constexpr double aim_margin = 5;  // degrees above the horizontal from which a stick aims up

// The member pointer lets one row address the same action in the keys or the pad buttons of either
// player.
struct Action {
    int Bindings::*binding;
    const char* name;  // in the settings file
    // The usual codes, taken when the settings hold none. read_bindings is told which of the two
    // keyboard columns to use.
    int keyboard, keyboard_of_2, pad;
};

// The names are also the entries in the settings file, so renaming one loses what players have
// saved under it. 'A' is usual both for player 1's shoot and for player 2's left, which
// left_to_player1 sorts out.
constexpr Action actions[] = {
    {&Bindings::key_up, "up", input::up_arrow, 'W', input::pad_up},
    {&Bindings::key_right, "right", input::right_arrow, 'D', input::pad_right},
    {&Bindings::key_left, "left", input::left_arrow, 'A', input::pad_left},
    {&Bindings::key_down, "down", input::down_arrow, 'S', input::pad_down},
    {&Bindings::key_jump, "jump", 'Z', 'L', input::pad_face1},
    {&Bindings::key_slap, "slap", 'X', 'K', input::pad_face3},
    {&Bindings::key_attack, "attack", input::shift_key, 'J', input::pad_shoulder_right},
    {&Bindings::key_shoot, "shoot", 'A', 'I', input::pad_face2},
    {&Bindings::key_taunt, "taunt", 'C', 'O', input::pad_face4},
    {&Bindings::key_start, "start", input::escape_key, 'P', input::pad_start},
    {&Bindings::key_chainsaw, "chainsaw", 'V', 'M', input::pad_shoulder_left},
};

// The keys come from the given section, but the pad buttons come from the same section for both
// players, so the two pads share one layout.
void read_bindings(Bindings& keys, const char* section, int Action::*usual, Bindings& pad) {
    const Ini settings = files::read_ini("saveData.ini");
    for (const Action& action : actions) {
        keys.*action.binding = settings.whole(section, action.name, action.*usual);
        pad.*action.binding = settings.whole("ControllerButton", action.name, action.pad);
    }
}

// One player's keys and pad, as one device
struct Device {
    // Only references, so the bindings must outlive the Device. scr_getinput therefore keeps its
    // changed copy in a local variable until the poll is over.
    const Bindings& keys;
    const Bindings& buttons;
    int pad;

    bool held(int Bindings::*action) const {
        return input::held(keys.*action) || input::pad_held(pad, buttons.*action);
    }
    bool pressed(int Bindings::*action) const {
        return input::pressed(keys.*action) || input::pad_pressed(pad, buttons.*action);
    }
};

// Overwrites the action fields afresh each time, so anything that adjusts them, like aim_up, has
// to run afterwards.
void poll(InputFields& into, const Device& device) {
    const int pad = device.pad;
    input::set_dead_zone(pad, dead_zone);
    const double across = input::pad_axis(pad, input::pad_left_x),
                 down = input::pad_axis(pad, input::pad_left_y);
    // Must be read before the last line of this function replaces it. A stick pushed to 0.7
    // presses once and presses again only after a poll has found both axes at 0.5 or less. Rolling
    // it from right to up without letting go gives no new press.
    const bool new_push = !into.stickpressed;

    // The stick's vertical axis grows downwards, so negative values are up.
    into.key_up = device.held(&Bindings::key_up) || down < 0;
    into.key_down = device.held(&Bindings::key_down) || down > 0;
    into.key_right = device.held(&Bindings::key_right) || across > 0;
    // Left is stored as -1 and right as 1, here and for the presses below.
    into.key_left = -(device.held(&Bindings::key_left) || across < 0);
    into.key_up2 = device.pressed(&Bindings::key_up) || (new_push && down < -push);
    into.key_down2 = device.pressed(&Bindings::key_down) || (new_push && down > push);
    into.key_right2 = device.pressed(&Bindings::key_right) || (new_push && across > push);
    into.key_left2 = -(device.pressed(&Bindings::key_left) || (new_push && across < -push));

    into.key_jump = device.pressed(&Bindings::key_jump);
    into.key_jump2 = device.held(&Bindings::key_jump);
    into.key_slap = device.held(&Bindings::key_slap);
    into.key_slap2 = device.pressed(&Bindings::key_slap);
    into.key_taunt = device.held(&Bindings::key_taunt);
    into.key_taunt2 = device.pressed(&Bindings::key_taunt);
    into.key_shoot = device.held(&Bindings::key_shoot);
    into.key_shoot2 = device.pressed(&Bindings::key_shoot);
    // The right trigger attacks and the left one works the chainsaw whatever buttons are bound, in
    // addition to those.
    into.key_attack = device.held(&Bindings::key_attack) || input::pad_held(pad, input::pad_trigger_right);
    into.key_attack2 =
        device.pressed(&Bindings::key_attack) || input::pad_pressed(pad, input::pad_trigger_right);
    into.key_chainsaw = device.held(&Bindings::key_chainsaw) || input::pad_held(pad, input::pad_trigger_left);
    into.key_chainsaw2 =
        device.pressed(&Bindings::key_chainsaw) || input::pad_pressed(pad, input::pad_trigger_left);
    into.key_start = device.pressed(&Bindings::key_start);
    into.key_escape = input::pressed(input::escape_key) || input::pad_held(pad, input::pad_select);

    into.stickpressed = std::abs(across) > push || std::abs(down) > push;
}

// While the super jump charges, any push into the upper half holds up.
void aim_up(obj_player* player, const InputFields& polled, int pad) {
    // The fields may belong to a menu that asks for input rather than to the player. Comparing
    // addresses makes sure that only a poll into the player's own fields changes him. A missing
    // player is accepted.
    if (!player || &polled != static_cast<InputFields*>(player) || player->state != actor_state::sjumpprep)
        return;
    const double across = input::pad_axis(pad, input::pad_left_x),
                 down = input::pad_axis(pad, input::pad_left_y);
    if (across == 0 && down == 0) return;
    // 0 degrees points right and 90 up. A push of 0.6 across and -0.6 down gives 45 degrees and
    // holds up, while a level push gives 0 or 180 and does not.
    const double angle = point_direction(0, 0, across, down);
    if (angle >= aim_margin && angle <= 180 - aim_margin) player->key_up = 1;
}

// The key that takes player 2 to the left would also make player 1 shoot, who has a pad in his hands.
Bindings left_to_player1() {
    // A copy, made anew for each poll, so the real bindings stay whole for saving and for when
    // player 1 plays by keys again.
    Bindings keys = global.keys;
    const auto* devices = first<obj_inputAssigner>();
    if (devices && devices->by_pad)
        for (const Action& action : actions)
            if (is_key_of_player2(keys.*action.binding)) keys.*action.binding = no_key;
    return keys;
}

}  // namespace

// False for every key unless player 2 is on the keyboard. Players count from 0 in
// device_of_player, so 1 is the second.
bool is_key_of_player2(int key) {
    return device_of_player(1) == keyboard_device && std::ranges::any_of(actions, [&](const Action& action) {
               return global.keysN.*action.binding == key;
           });
}

void scr_initinput() { read_bindings(global.keys, "ControlsKeys", &Action::keyboard, global.pad); }
void scr_initinput2() { read_bindings(global.keysN, "ControlsKeys2", &Action::keyboard_of_2, global.padN); }

// Begins with the file as it is, so that writing it back keeps the other settings. Only keys are
// stored, not pad buttons.
void save_bindings() {
    Ini settings = files::read_ini("saveData.ini");
    for (const Action& action : actions) {
        if (action.binding == &Bindings::key_chainsaw) continue;  // nobody can change it
        settings.set("ControlsKeys", action.name, std::to_string(global.keys.*action.binding));
        settings.set("ControlsKeys2", action.name, std::to_string(global.keysN.*action.binding));
    }
    files::write_ini("saveData.ini", settings);
}

// aim_up comes after the poll, which would otherwise overwrite the up that it sets.
void scr_getinput(InputFields& into) {
    const int pad = device_of_player(0);
    const Bindings keys = left_to_player1();
    poll(into, {keys, global.pad, pad});
    aim_up(&player1(), into, pad);
}

// Player 2 keeps all his keys, since a shared key is taken from player 1. There may be no second
// player object, which aim_up allows for.
void scr_getinput2(InputFields& into) {
    const int pad = device_of_player(1);
    poll(into, {global.keysN, global.padN, pad});
    aim_up(first<obj_player2>(), into, pad);
}

// The order matters, because many codes would also pass as characters at the end: 107 is ADD, not
// the letter k. By offset, 113 gives F2, 98 gives NUMPAD 2 and 188 gives COMMA. Letters and digits
// are their own codes, and an unknown code gives an empty string.
std::string scr_keyname(int key) {
    struct Name {
        // Both ends belong to the range, so that the left and right variants of a key share one
        // name.
        int first, last;
        const char* text;
    };
    static constexpr Name names[] = {
        {38, 38, "UP"},        {39, 39, "RIGHT"},     {37, 37, "LEFT"},        {40, 40, "DOWN"},
        {13, 13, "ENTER"},     {27, 27, "ESCAPE"},    {32, 32, "SPACE"},       {16, 16, "SHIFT"},
        {160, 161, "SHIFT"},   {17, 17, "CONTROL"},   {162, 163, "CONTROL"},   {18, 18, "ALT"},
        {164, 164, "ALT"},     {8, 8, "BACKSPACE"},   {9, 9, "TAB"},           {36, 36, "HOME"},
        {35, 35, "END"},       {46, 46, "DELETE"},    {45, 45, "INSERT"},      {33, 33, "PAGE UP"},
        {34, 34, "PAGE DOWN"}, {19, 19, "PAUSE"},     {44, 44, "PRINTSCREEN"}, {106, 106, "MULTIPLY"},
        {111, 111, "DIVIDE"},  {107, 107, "ADD"},     {109, 109, "SUBTRACT"},  {110, 110, "DECIMAL"},
        {20, 20, "CAPS LOCK"}, {-1, -1, "PRESS KEY"},
    };
    // The fonts have none of these signs.
    static constexpr const char* from_186[] = {"SEMICOLON", "EQUALS", "COMMA",   "MINUS",
                                               "PERIOD",    "SLASH",  "BACKTICK"};
    static constexpr const char* from_219[] = {"L BRACKET", "BACKSLASH", "R BRACKET", "QUOTE"};
    for (const Name& name : names)
        if (name.first <= key && key <= name.last) return name.text;
    if (key >= 112 && key <= 123) return concat("F", key - 111);
    if (key >= 96 && key <= 105) return concat("NUMPAD ", key - 96);
    if (key >= 186 && key <= 192) return from_186[key - 186];
    if (key >= 219 && key <= 222) return from_219[key - 219];
    return key > 32 && key < 127 ? std::string(1, char(key)) : "";
}

// The keyboard is asked first and wins if both are used in the same frame. Either player's jump
// key counts, as does Enter.
int scr_button_pressed(int pad) {
    if (input::pressed(input::enter_key) || input::pressed(global.keys.key_jump) ||
        input::pressed(global.keysN.key_jump))
        return keyboard_device;
    const bool held = input::pad_held(pad, input::pad_face1) || input::pad_held(pad, input::pad_start);
    return held ? pad : no_device;
}

// Relies on the button codes from pad_face1 to pad_right following one another. Buttons count only
// when newly pressed, but a pushed stick counts in each frame that it is held.
bool pad_touched(int pad) {
    for (int code = input::pad_face1; code <= input::pad_right; ++code)
        if (input::pad_pressed(pad, code)) return true;
    return std::abs(input::pad_axis(pad, input::pad_left_x)) > push ||
           std::abs(input::pad_axis(pad, input::pad_left_y)) > push;
}

// More than a question: the first face button also gives player 1 a jump, both pressed and held,
// whichever pad was asked about.
int scr_anybutton_pressed(int pad) {
    if (input::last_pressed() >= 0) return keyboard_device;
    if (input::pad_pressed(pad, input::pad_face1)) player1().key_jump = player1().key_jump2 = 1;
    return pad_touched(pad) ? pad : no_device;
}

int scr_checkanygamepad() {
    // These win over the rest when several buttons go down in the same frame. The second loop then
    // takes the others in the order of their codes.
    constexpr int first_asked[] = {input::pad_face1,          input::pad_face2,
                                   input::pad_face3,          input::pad_face4,
                                   input::pad_shoulder_left,  input::pad_trigger_left,
                                   input::pad_shoulder_right, input::pad_trigger_right};
    for (int code : first_asked)
        if (input::pad_pressed(0, code)) return code;
    for (int code = input::pad_select; code <= input::pad_right_y; ++code)
        if (input::pad_pressed(0, code)) return code;
    return 0;
}
