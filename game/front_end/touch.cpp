/*
 * Turns fingers into key presses: rectangles on the screen are registered as virtual keys, and the
 * game reads those like a keyboard. Two layouts are kept, the one in play and a copy that the
 * editor moves about; closing the editor, resetting or changing the dash lock copies the second
 * over the first, registers the keys anew and writes touch.ini. The list of registered keys holds
 * either the playing controls or the editor's handles, so whoever fills it empties it first. Each
 * frame moves the knob, then handles the dash lock, then the editor if it is open.
 */
#include "game/front_end/touch.h"

#include <algorithm>
#include <string>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/window.h"

namespace {

SPRITE(spr_joybase);
SPRITE(spr_joystick);
SPRITE(spr_z_button);
SPRITE(spr_x_button);
SPRITE(spr_c_button);
SPRITE(spr_S_button);
SPRITE(spr_esc_button);
SPRITE(spr_vexatextunbroken);
SPRITE(spr_vexafont);

// Sizes are pixels of the art, which the layout's scales multiply.
constexpr double button_width = 27, button_height = 29, base = 59, knob = 41;
// In art pixels a band is 12 + 19.675 = 31.675 thick. The inner part is about a third of the
// base's 59, so the middle third gives no direction and the corners, where two bands overlap, give
// two.
constexpr double reach = 12, band = 19.675;  // how far the stick's bands reach out of its base, and into it
constexpr double escape_x = 875, escape_y = 4, escape_width = 82, escape_height = 88;

constexpr int stick_key = 126;  // no keyboard has it: it says that a finger is on the stick
// The editor's handles use this key plus the control's index, so 96 to 100.
constexpr int first_handle_key = 96;

constexpr int last_skin = 14;
// The countdown shows floor((245 - frames left) / 50): 0 at first, 1 after 50 frames, and 4 from
// 45 frames left. A drag sets 240, which shows 0 again.
constexpr double edit_frames = 245, after_drag = 240, frames_a_number = 50;
constexpr double opacity_after_reset = 0.5;

// Position is held as pointers to members, so that one table serves both the layout in play and
// the edited one.
struct Control {
    double TouchLayout::*x;
    double TouchLayout::*y;
    Sprite sprite;
    int key;
};
using L = TouchLayout;
// The order counts: the stick must stay last and the dash button at index 3, as the constants
// below say. Loops that run up to the stick's index take in just the buttons.
constexpr Control controls[] = {
    {&L::zx, &L::zy, spr_z_button, 'Z'},
    {&L::xx, &L::xy, spr_x_button, 'X'},
    {&L::cx, &L::cy, spr_c_button, 'C'},
    {&L::shiftx, &L::shifty, spr_S_button, input::shift_key},
    {&L::joy_posx, &L::joy_posy, spr_joybase, stick_key},
};
constexpr std::size_t stick = 4, dash = 3;

struct Saved {
    const char* key;
    double TouchLayout::*value;
};
// Read at creation and written by apply(), so a value added here is both loaded and saved.
constexpr Saved saved[] = {
    {"zx", &L::zx},
    {"zy", &L::zy},
    {"xx", &L::xx},
    {"xy", &L::xy},
    {"cx", &L::cx},
    {"cy", &L::cy},
    {"joy_posx", &L::joy_posx},
    {"joy_posy", &L::joy_posy},
    {"button_scale", &L::button_scale},
    {"joy_scale", &L::joy_scale},
    {"blending", &L::blending},
    {"shiftx", &L::shiftx},
    {"shifty", &L::shifty},
};

}  // namespace

void obj_vexa::create() {
    if (instance_number<obj_vexa>() > 1) return instance_destroy(*this);
    const Ini file = files::read_ini("touch.ini");
    // The value already in the layout is the fallback, so an entry that the file lacks keeps its
    // default.
    for (const Saved& each : saved) layout.*each.value = file.real("CONFIG", each.key, layout.*each.value);
    skinselect = file.whole("CONFIG", "skin", skinselect);
    shiftlock = file.real("CONFIG", "shiftlock", 0) != 0;
    // apply() copies the edited layout over the one in play. Without this line, changing the dash
    // lock would throw away what was just read.
    place = layout;
}

// When the game begins anew, the next layer knows nothing of what this one holds.
void obj_vexa::clean_up() {
    remove_keys();
    if (shiftheld) input::release_key(input::shift_key);
}

void obj_vexa::room_start() {
    if (in_use) vexa_addkeys();
}

// The stick is square, the buttons are not: at scale 3.3 the stick takes 194.7 pixels each way, a
// button 89.1 by 95.7.
obj_vexa::Rectangle obj_vexa::area_of(std::size_t control, const TouchLayout& where) const {
    const double x = where.*controls[control].x, y = where.*controls[control].y;
    if (control == stick) return {x, y, base * where.joy_scale, base * where.joy_scale};
    return {x, y, button_width * where.button_scale, button_height * where.button_scale};
}

void obj_vexa::remove_keys() {
    for (const int key : keys) input::remove_virtual_key(key);
    keys.clear();
}

void obj_vexa::vexa_addkeys() {
    remove_keys();
    const auto add = [&](double x, double y, double width, double height, int key) {
        keys.push_back(input::add_virtual_key(x, y, width, height, key));
    };
    for (std::size_t i = 0; i < stick; ++i) {
        const Rectangle area = area_of(i, layout);
        // Under the lock the button sends Q instead of shift. latch_dash() waits for that and
        // holds shift itself.
        add(area.x, area.y, area.width, area.height, i == dash && shiftlock ? 'Q' : controls[i].key);
    }
    const double scale = layout.joy_scale, x = layout.joy_posx, y = layout.joy_posy;
    // At scale 3.3 the bands begin 39.6 pixels outside the base, and the far ones start 129.8
    // pixels into it. Near and far bands are equally thick, so both end 12 art pixels beyond the
    // base.
    const double before = -reach * scale, behind = (base - band) * scale, thick = (band + reach) * scale,
                 across = (base + 2 * reach) * scale;
    add(x + before, y + before, across, thick, input::up_arrow);
    add(x + behind, y + before, thick, across, input::right_arrow);
    add(x + before, y + before, thick, across, input::left_arrow);
    add(x + before, y + behind, across, thick, input::down_arrow);
    add(x + before, y + before, across, across, stick_key);
    add(escape_x, escape_y, escape_width, escape_height, input::escape_key);
}

void obj_vexa::apply() {
    vexareset = 0;
    layout = place;
    vexa_addkeys();
    // The file is read before it is written, so entries that aren't set here can be carried over.
    Ini file = files::read_ini("touch.ini");
    for (const Saved& each : saved) file.set("CONFIG", each.key, layout.*each.value);
    file.set("CONFIG", "skin", skinselect);
    file.set("CONFIG", "musicoff", 0);
    file.set("CONFIG", "shiftlock", shiftlock);
    file.set("CONFIG", "debugbutton", file.real("CONFIG", "debugbutton", 0));
    files::write_ini("touch.ini", file);
}

// Goes through apply() because the dash button's key changes with the lock. That also closes an
// open editor and keeps what was moved in it.
void obj_vexa::lock_dash(bool locked) {
    shiftlock = locked;
    apply();
}

void obj_vexa::reset() {
    // Must come before lock_dash(), which puts this layout into play and saves it.
    place = TouchLayout{};
    place.blending = opacity_after_reset;
    lock_dash(false);
}

// Steps through the even frames, 2 to 14, then back to 2. The odd frame after each is the look
// while held.
void obj_vexa::next_skin() { skinselect = skinselect >= last_skin ? 2 : skinselect + 2; }

void obj_vexa::step() {
    if (!in_use) {
        // Asked again each frame until it is true; after that the controls stay in use.
        in_use = touch_controls || input::has_touch_screen();
        if (!in_use) return;
        vexa_addkeys();
    }
    move_knob();
    latch_dash();
    if (vexareset > 0) drag();
}

void obj_vexa::move_knob() {
    if (!input::held(stick_key)) {
        // Centres the knob in the base: (59 - 41) / 2 = 9 art pixels, or 29.7 at scale 3.3.
        const double rests = (base - knob) / 2 * layout.joy_scale;
        joy_center_x = layout.joy_posx + rests;
        joy_center_y = layout.joy_posy + rests;
        return;
    }
    const Rectangle area = area_of(stick, layout);
    for (const input::Finger& finger : input::fingers()) {
        // The stick's key reaches further out than the base. A finger in that margin still steers,
        // but the knob stays where it last was. If several fingers are on the base, the last in
        // the list wins.
        if (finger.x < area.x || finger.x > area.x + area.width || finger.y < area.y ||
            finger.y > area.y + area.height)
            continue;
        joy_center_x = finger.x - knob / 2 * layout.joy_scale;
        joy_center_y = finger.y - knob / 2 * layout.joy_scale;
    }
}

void obj_vexa::latch_dash() {
    if (!shiftlock) {
        // Without this, switching the lock off during a run would leave shift held with no button
        // to let it go.
        if (shiftheld) input::release_key(input::shift_key);
        shiftheld = false;
    } else if (input::pressed('Q')) {
        shiftheld = !shiftheld;
        shiftheld ? input::press_key(input::shift_key) : input::release_key(input::shift_key);
    }
}

// The editor

void obj_vexa::edit() {
    vexareset = edit_frames;
    opened_by_thumb = !input::fingers().empty();
    add_handles();
}

void obj_vexa::add_handles() {
    // The playing keys go while the handles are there, so dragging doesn't steer. drag() calls
    // this after each move, so that the rectangles follow the controls.
    remove_keys();
    for (std::size_t i = 0; i < control_count; ++i) {
        const Rectangle area = area_of(i, place);
        keys.push_back(
            input::add_virtual_key(area.x, area.y, area.width, area.height, first_handle_key + int(i)));
    }
}

// Two that are held at once stay where they are. A finger that is quicker than its control keeps it all the
// same, until it is lifted.
void obj_vexa::drag() {
    opened_by_thumb = opened_by_thumb && !input::fingers().empty();
    int held = 0;
    for (std::size_t i = 0; i < control_count; ++i)
        if (!opened_by_thumb && input::held(first_handle_key + int(i))) {
            ++held;
            dragged = int(i);
        }
    if (input::fingers().empty() || input::fingers().front().released) dragged = none;
    if (dragged == none) {
        // Counts down just while nothing is dragged. At 0, apply() takes over the new places and
        // brings the playing keys back.
        if (--vexareset <= 0) apply();
        return;
    }
    if (held > 1) return;
    const auto control = std::size_t(dragged);
    const Rectangle area = area_of(control, place);
    const input::Finger& finger = input::fingers().front();
    // Puts the control's middle under the finger: a stick 194.7 wide with the finger at x 300 gets
    // its left edge at 202.65.
    place.*controls[control].x = finger.x - area.width / 2;
    place.*controls[control].y = finger.y - area.height / 2;
    vexareset = after_drag;
    add_handles();
}

// What there is to see

void obj_vexa::draw_controls(const TouchLayout& where, Color color, double alpha, bool with_knob) const {
    const auto draw = [&](Sprite sprite, double frame, const Rectangle& area) {
        draw::sprite_stretched(sprite, frame, area.x, area.y, area.width, area.height, color, alpha);
    };
    const bool plain_stick = skinselect == 2;
    // Skin 2 takes the stick's frames from 0 on, or from 2 on during panic. Other skins use their
    // own number.
    const int escape_frames = plain_stick && global.panic ? 2 : 0;
    draw(spr_joybase, plain_stick ? escape_frames : skinselect, area_of(stick, where));
    if (with_knob)
        draw(spr_joystick, (plain_stick ? escape_frames : skinselect) + input::held(stick_key),
             {joy_center_x, joy_center_y, knob * where.joy_scale, knob * where.joy_scale});
    // The dash button is asked about shift even when it sends Q, so it shows the run and not the
    // tap.
    for (std::size_t i = 0; i < stick; ++i)
        draw(controls[i].sprite, skinselect + input::held(controls[i].key), area_of(i, where));
}

bool obj_vexa::draw_button(int key, double x, double y, double height) const {
    const auto* control = std::ranges::find(controls, key, &Control::key);
    if (control == std::end(controls)) return false;
    // Keeps the art's proportions: a height of 58 gives a width of 54.
    const double width = height * button_width / button_height;
    draw::sprite_stretched(control->sprite, skinselect, x - width / 2, y - height / 2, width, height);
    return true;
}

void obj_vexa::draw_gui() {
    if (!in_use) return;
    const auto draw_escape = [](double alpha) {
        draw::sprite_stretched(spr_esc_button, input::held(input::escape_key), escape_x, escape_y,
                               escape_width, escape_height, c_white, alpha);
    };
    draw_controls(layout, c_white, layout.blending, true);
    draw_escape(layout.blending);
    if (vexareset <= 0) return;

    draw::rectangle(0, 0, window::gui_width, window::gui_height, c_black, 0.5);
    draw::sprite(spr_vexatextunbroken, 0, 220, 60);
    draw_escape(1);
    // The edited layout is drawn in red over the darkened one in play, at least half opaque so
    // that a faint setting can still be seen. The knob is left out, as its place follows the
    // layout in play.
    draw_controls(place, c_red, std::max(place.blending, 0.5), false);
    const double number = std::clamp(std::floor((edit_frames - vexareset) / frames_a_number), 0.0, 4.0);
    draw::sprite(spr_vexafont, number, 450, 120);
}
