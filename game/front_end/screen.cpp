#include "game/front_end/screen.h"

#include <algorithm>

#include "game/common/sound.h"
#include "game/front_end/sounds.h"
#include "game/front_end/title.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/window.h"

namespace {

constexpr int enter = 13, escape = 27, left_arrow = 37, up_arrow = 38, right_arrow = 39, down_arrow = 40;

constexpr double drift_speed = 0.25;

}  // namespace

void MenuInput::poll() {
    scr_getinput(*this);
    const auto either = [](int one, bool other) { return one != 0 || other; };
    across_ = either(key_right2, input::pressed(right_arrow)) - either(key_left2, input::pressed(left_arrow));
    down_ = either(key_down2, input::pressed(down_arrow)) - either(key_up2, input::pressed(up_arrow));
    held_across_ = either(key_right, input::held(right_arrow)) - either(key_left, input::held(left_arrow));
    confirms_ = key_jump || input::pressed(enter);
    leaves_ = key_slap2 || key_start || input::pressed(escape);
}

bool move_cursor(int& cursor, int by, int last) {
    const int moved = std::clamp(cursor + by, 0, last);
    if (moved == cursor) return false;
    cursor = moved;
    scr_soundeffect(sfx_menumove);
    return true;
}

void close_screen(Instance& screen) {
    scr_soundeffect(sfx_menuleave);
    if (auto* menu = first<obj_mainmenuselect>()) menu->selected = false;
    with<obj_player>([](obj_player& player) {
        if (player.state == actor_state::actor) player.state = actor_state::normal;
    });
    instance_destroy(screen);
}

void Backdrop::drift() { drifted_ += drift_speed; }

void Backdrop::draw(Color top, Color bottom, Sprite pattern) const {
    draw::gradient(0, 0, window::gui_width, window::gui_height, top, bottom);
    draw::sprite_tiled(pattern, 0, drifted_, -drifted_, true, true);
}
