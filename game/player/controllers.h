#pragma once

#include <array>

#include "game/common/actor_state.h"
#include "game/common/halted_world.h"
#include "runtime/instance.h"

struct obj_player;

constexpr int keyboard_device = -1, no_device = -2;  // the others are pads

int device_of_player(int player);  // 0 or 1; keys count whatever it is
void GamepadSetVibration(int player, double left, double right, double decay);

// Knows whose pad is whose and makes them rumble. When somebody's pad is pulled out, everything else sleeps
// until there is another device to go on with.
struct obj_inputAssigner : Instance {
    OBJECT(obj_inputAssigner, Instance)
    obj_inputAssigner() { persistent = true; }
    void room_start() override;
    void step() override;
    void end_step() override;
    void draw() override {}
    void draw_gui() override;

    void setVibration(int player, double left, double right, double decay);
    bool CheckUsedIndex(int device) const;

    std::array<int, 2> player_input_device{no_device, no_device};
    std::array<bool, 2> device_selected{};
    bool deactivated = false;     // the game waits for a device
    int device_to_reconnect = 0;  // of this player
    bool press_start = false;
    bool by_pad = false;  // player 1's last press

  private:
    struct Rumble {
        double left = 0, right = 0;
        double decay = 0;  // what is left of it after a frame
    };

    void choose_first_pad();
    void notice_lost_pads();
    void look_for_device();
    void resume();
    void set_device(int player, int device);
    Rumble rumble_of(const obj_player& player, Rumble now) const;

    int lost_by_2 = no_device;  // the pad that was player 2's
    std::array<actor_state, 2> prevstate{actor_state::titlescreen, actor_state::titlescreen};
    std::array<Rumble, 2> vibration;
    HaltedWorld world;
    bool silent = false;  // with it
};
