#include <iterator>
#include <utility>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/front_end/menus.h"
#include "game/player/key_bindings.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/log.h"

namespace {

struct Row {
    const char* text;
    int Bindings::*key;
};
constexpr Row rows[] = {
    {"UP", &Bindings::key_up},       {"DOWN", &Bindings::key_down},   {"RIGHT", &Bindings::key_right},
    {"LEFT", &Bindings::key_left},   {"JUMP", &Bindings::key_jump},   {"GRAB", &Bindings::key_slap},
    {"DASH", &Bindings::key_attack}, {"SHOOT", &Bindings::key_shoot}, {"TAUNT", &Bindings::key_taunt},
    {"PAUSE", &Bindings::key_start},
};
constexpr int row_count = std::size(rows);

constexpr double back_x = 60, names_x = 220, keys_x = 390, clashes_x = 650, first_y = 60, line_height = 42;
constexpr double left_edge = 30, right_edge = 930, page_middle = 250;  // where the other page lies

Bindings& keys_of(int player) { return player == 0 ? global.keys : global.keysN; }

bool any_pad_pressed() {
    for (int pad = 0; pad < input::pad_count; ++pad)
        for (int button = input::pad_face1; button <= input::pad_right; ++button)
            if (input::pad_pressed(pad, button)) return true;
    return false;
}

std::string name_of_key(int key) {
    const std::string name = scr_keyname(key);
    return name.empty() ? "KEY " + std::to_string(key) : name;
}

// What else the same key does: for him, or for the other one, if two share the keyboard. While it is being
// chosen, which one it can't be
std::string note_on(const Row& row, int player) {
    const Bindings& keys = keys_of(player);
    const int key = keys.*row.key;
    if (key == obj_keyconfig::nothing && keys.key_jump != key)
        return concat("JUMP KEEPS ", name_of_key(keys.key_jump));
    for (const Row& other : rows)
        if (&other != &row && keys.*other.key == key) return concat("ALSO ", other.text);
    for (const Row& other : rows)
        if (keys_of(1 - player).*other.key == key) return concat("PLAYER ", 2 - player, ": ", other.text);
    return "";
}

}  // namespace

void obj_keyconfig::answer() {
    if (selecting != nothing) return wait_for_key();
    if (looks_for_back(key_select, back)) return;

    int row = key_select + 1;  // the way back is above them
    move_cursor(row, input.down(), row_count);
    key_select = row - 1;
    if (input.across() != 0) player = input.across() > 0;

    if (key_select == back) {
        if (!input.confirms() && !input.leaves()) return;
        save_bindings();
        scr_soundeffect(sfx_menuleave);
        return instance_destroy(*this);
    }
    MenuInput chooser = input;
    if (player == 1) chooser.poll(true);  // his own jump, on his page
    if (!chooser.confirms()) return;
    selecting = key_select;
    old_key = std::exchange(keys_of(player).*rows[selecting].key, nothing);
}

void obj_keyconfig::wait_for_key() {
    Bindings& keys = keys_of(player);
    int pressed = input::last_pressed();
    // What chooses a row can't stand for a second thing.
    if (pressed == input::enter_key || (pressed >= 0 && pressed == keys.key_jump)) return;
    // Whoever has no keyboard would wait for ever: a button keeps the old key. So does Escape, the way out.
    if (pressed < 0 && !any_pad_pressed()) return;
    const bool leads_out = pressed == input::escape_key && rows[selecting].key != &Bindings::key_start;
    keys.*rows[selecting].key = pressed < 0 || leads_out ? old_key : pressed;
    selecting = nothing;
}

void obj_keyconfig::show() const {
    if (player == 1) draw_item(back_x, first_y - line_height, "PLAYER 2", true);
    draw_arrow(player == 0 ? right_edge : left_edge, page_middle, player == 0 ? 1 : -1);
    draw_item(back_x, first_y, "BACK", key_select == back);
    for (int row = 0; row < row_count; ++row) {
        const double y = first_y + row * line_height;
        draw_item(names_x, y, rows[row].text, row == key_select);
        draw_item(keys_x, y, name_of_key(keys_of(player).*rows[row].key), true);
        draw::text(global.smallfont, clashes_x, y + 8, note_on(rows[row], player));
    }
}
