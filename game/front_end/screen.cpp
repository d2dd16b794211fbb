#include "game/front_end/screen.h"

#include <algorithm>
#include <utility>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/front_end/title.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/window.h"

namespace {

constexpr double drift_speed = 0.25;
constexpr int pause_after_page = 15;

}  // namespace

void MenuInput::poll(bool partner) {
    partner ? scr_getinput2(*this) : scr_getinput(*this);
    // An arrow stays an arrow, whatever he has put on it. Player 1 may run about with them while his partner
    // chooses.
    const auto way = [partner](bool back_arrow, bool on_arrow, int back, int on) {
        return !partner && (back_arrow || on_arrow) ? on_arrow - back_arrow : (on != 0) - (back != 0);
    };
    using namespace input;
    across_ = way(pressed(left_arrow), pressed(right_arrow), key_left2, key_right2);
    down_ = way(pressed(up_arrow), pressed(down_arrow), key_up2, key_down2);
    held_across_ = way(held(left_arrow), held(right_arrow), key_left, key_right);
    // One key may mean both up and jump, and nobody chooses what he hasn't seen yet: whoever moves the cursor
    // chooses nothing.
    const bool moves = across_ != 0 || down_ != 0;
    const bool back = key_slap2 || key_start, space = pressed(' ') && !back;  // what everybody tries first
    confirms_ = !moves && (pressed(enter_key) || ((key_jump || space) && !pressed(escape_key)));
    leaves_ = pressed(escape_key) || (back && !moves && !pressed(enter_key));
}

bool move_cursor(int& cursor, int by, int last) {
    const int moved = std::clamp(cursor + by, 0, last);
    if (moved == cursor) return false;
    cursor = moved;
    scr_soundeffect(sfx_menumove);
    return true;
}

bool Screen::looks_for_back(int& row, int back) const {
    if (!input.leaves() || row == back) return false;
    row = back;
    scr_soundeffect(sfx_menumove);
    return true;
}

void close_screen(Instance& screen, Sound noise) {
    scr_soundeffect(noise);
    if (auto* menu = first<obj_mainmenuselect>()) menu->selected = false;
    with<obj_player>([](obj_player& player) {
        if (player.state != actor_state::actor) return;
        player.state = actor_state::normal;
        player.journey.up_has_served = player.key_up;  // or he would be in at the same door again
    });
    instance_destroy(screen);
}

void Backdrop::drift() { drifted_ += drift_speed; }

void Backdrop::draw(Color top, Color bottom, Sprite pattern) const {
    draw::gradient(0, 0, window::gui_width, window::gui_height, top, bottom);
    draw::sprite_tiled(pattern, 0, drifted_, -drifted_, true, true);
}

void Screen::step() {
    backdrop.drift();
    input.poll();  // also below a page: a stick that has closed it isn't pushed once more
    if (page) {
        deaf = pause_after_page;
        return;
    }
    if (deaf > 0) --deaf;
    // The press that has opened it isn't meant for it.
    if (!std::exchange(fresh, false)) answer();
}

void Screen::draw_gui() {
    if (page) return;
    backdrop.draw(screen_top, bottom(), pattern);
    show();
}

Color Screen::bottom() const { return global.blue_afterimage_color; }

void draw_item(double x, double y, std::string_view text, bool chosen, Align align) {
    draw::text(global.bigfont, x, y, text, {.align = align, .alpha = chosen ? 1 : 0.5});
}

void draw_arrow(double x, double y, int direction) {
    constexpr double size = 9, middle_of_line = 16;
    y += middle_of_line;
    draw::triangle({x + direction * size, y}, {x, y - size}, {x, y + size}, c_white);
}
