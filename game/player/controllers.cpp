#include "game/player/controllers.h"

#include <string>
#include <utility>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/devtools/console.h"
#include "game/front_end/menus.h"
#include "game/front_end/touch.h"
#include "game/player/coop.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/progression/save/save_system.h"
#include "runtime/audio.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/keys.h"

using enum actor_state;

namespace {

constexpr int time_to_look_up = 30;  // frames

bool holds_on(int device) {  // to a button that was pressed before
    return device >= 0 && !input::pad_pressed(device, input::pad_face1) &&
           !input::pad_pressed(device, input::pad_start);
}

}  // namespace

int device_of_player(int player) {
    const auto* assigner = first<obj_inputAssigner>();
    return assigner ? assigner->player_input_device[player] : no_device;
}

void GamepadSetVibration(int player, double left, double right, double decay) {
    if (auto* assigner = first<obj_inputAssigner>()) assigner->setVibration(player, left, right, decay);
}

bool obj_inputAssigner::CheckUsedIndex(int device) const {
    return player_input_device[0] == device || player_input_device[1] == device;
}

void obj_inputAssigner::set_device(int player, int device) {
    const int pad = player_input_device[player];
    if (pad >= 0 && pad != device) input::rumble(pad, 0, 0);  // nobody else would end it
    player_input_device[player] = device;
    device_selected[player] = device != no_device;
}

// Whoever touches a pad at the title is player 1.
void obj_inputAssigner::room_start() {
    if (room::current() != Realtitlescreen) return;
    set_device(0, no_device);
    set_device(1, no_device);
}

void obj_inputAssigner::step() {
    if (deactivated) return;
    if (!global.coop) {  // or the pad of a partner who has left would serve nobody
        set_device(1, no_device);
        lost_by_2 = no_device;
    }
    choose_first_pad();
    const int key = input::last_pressed();
    by_pad = pad_touched(player_input_device[0]) || (by_pad && (key < 0 || is_key_of_player2(key)));
}

void obj_inputAssigner::choose_first_pad() {
    const auto* menu = first<obj_pause>();
    if (menu && menu->pause) return;
    // Player 2 went on by keys, and has plugged it in again.
    if (player_input_device[1] == keyboard_device && !CheckUsedIndex(lost_by_2) && pad_touched(lost_by_2))
        set_device(1, std::exchange(lost_by_2, no_device));
    if (player_input_device[0] >= 0) return;
    for (int pad = 0; pad < input::pad_count; ++pad) {
        // There, start is how a second player joins.
        const bool joins = room::current() == characterselect && input::pad_pressed(pad, input::pad_start);
        if (joins || player_input_device[1] == pad) continue;
        if (const int touched = scr_anybutton_pressed(pad); touched >= 0) {
            set_device(0, touched);
            press_start = false;
        }
    }
}

void obj_inputAssigner::notice_lost_pads() {
    if (room::changing()) return;  // the next room would start awake
    for (int player : {0, 1}) {
        const int device = player_input_device[player];
        if (!device_selected[player] || device < 0 || input::pad_connected(device)) continue;
        set_device(player, no_device);
        if (player == 1) lost_by_2 = device;
        device_to_reconnect = player;
        deactivated = true;
        alarm[0] = time_to_look_up;
        const auto* menu = first<obj_pause>();
        silent = !menu || !menu->pause;  // a paused game already is
        if (silent) audio::pause_all();
        return world.halt({kind(), kind_of<obj_savesystem>, kind_of<obj_vexa>, kind_of<obj_console>});
    }
}

void obj_inputAssigner::resume() {
    deactivated = false;
    world.wake();
    if (silent) audio::resume_all();
}

void obj_inputAssigner::look_for_device() {
    const bool second_player = device_to_reconnect == 1;
    // Player 1 may be in the middle of a jump, which is no answer: it would end the game of two.
    if (second_player && alarm[0] > 0) return;
    // There is room for two on the keyboard.
    const bool own_key = second_player
                             ? input::pressed(global.keysN.key_jump) || input::pressed(global.keysN.key_start)
                             : input::pressed(input::enter_key) || input::pressed(global.keys.key_jump);
    // A key answers for every pad. So player 1's keys end the game of two in which player 2 has lost its pad:
    // the first answer gives player 2 the keyboard, the next takes it away.
    for (int pad = 0; pad < input::pad_count; ++pad) {
        const int device = scr_button_pressed(pad);
        if (device == no_device) continue;
        if (!CheckUsedIndex(device) || (device == keyboard_device && own_key)) {
            set_device(device_to_reconnect, device);
            resume();
        } else if (second_player && global.coop && !holds_on(device)) {
            global.coop = false;
            global.collect += std::exchange(global.collectN, 0);  // he leaves his points to who stays
            set_device(1, no_device);
            resume();
        }
    }
}

// Rumble: a player's new state sets it, and it fades by itself.

void obj_inputAssigner::setVibration(int player, double left, double right, double decay) {
    vibration[player] = {left, right, decay};
}

obj_inputAssigner::Rumble obj_inputAssigner::rumble_of(const obj_player& player, Rumble now) const {
    const auto equal = [](double strength, double decay) { return Rumble{strength, strength, decay}; };
    const auto shown = [&](Sprite sprite) { return player.sprite_index == sprite; };
    switch (player.state) {
        case tackle:
        case sjumpprep:
        case hitstop:
            return equal(0.8, 0.6);
        case tumble:
            return equal(0.8, 0.8);
        case fireass:
        case hurt:
        case freefallland:
            return equal(1, 0.85);
        case firemouth:
        case sjump:
            return equal(0.8, 0.85);
        case bombpep:
            return shown(player.spr_bombpepend) ? equal(1, 0.9) : equal(0.8, 0.6);
        case sjumpland:
            return equal(1, 0.9);
        case knightpep:
            return shown(player.spr_knightpepthunder) ? equal(1, 0.9) : now;
        case parry:
            return equal(0.8, 0.65);
        case bump:
            return shown(player.spr_hitwall) ? equal(1, 0.85) : equal(0.8, 0.6);
        case grab:
            return equal(0.2, 0.8);
        default:
            return {};
    }
}

void obj_inputAssigner::end_step() {
    with<obj_player>([&](const obj_player& player) {
        const int index = is_a<obj_player2>(player);
        if (player.state != prevstate[index]) vibration[index] = rumble_of(player, vibration[index]);
        prevstate[index] = player.state;
    });
    for (int player : {0, 1}) {
        Rumble& rumble = vibration[player];
        if (!global.option_vibration) rumble = {};
        rumble.left = std::max(0.0, rumble.left * rumble.decay);
        rumble.right = std::max(0.0, rumble.right * rumble.decay);
        if (player_input_device[player] >= 0)
            input::rumble(player_input_device[player], rumble.left, rumble.right);
    }
    // Last, so that its press does nothing else, like opening the pause, and so that the world sleeps between
    // two whole frames: alarms that are wound up anew in each step would ring after half of one.
    if (deactivated)
        look_for_device();
    else
        notice_lost_pads();
}

namespace {

// Player 1's press goes on without player 2, who would look for the way back in vain.
std::string way_back_for_player2(const obj_inputAssigner& pads) {
    bool has_pad = false;
    for (int pad = 0; pad < input::pad_count; ++pad)
        has_pad = has_pad || (input::pad_connected(pad) && !pads.CheckUsedIndex(pad));
    return "PLAYER 2 JOINS WITH " + (has_pad ? "START" : scr_keyname(global.keysN.key_jump)) +
           ", NOW OR AT CHARACTER SELECT";
}

}  // namespace

void obj_inputAssigner::draw_gui() {
    if (deactivated) {
        draw::rectangle(0, 0, 960, 540, c_black);
        draw::text(global.smallfont, 480, 270, "CONTROLLER DISCONNECTED\n\nPRESS START TO CONTINUE",
                   {.align = Align::center, .valign = Valign::middle});
        if (device_to_reconnect == 1)
            draw::text(global.smallfont, 480, 340, way_back_for_player2(*this), {.align = Align::center});
    } else if (press_start) {
        draw::text(global.bigfont, 480, 298, "PRESS START", {.align = Align::center});
    }
}
