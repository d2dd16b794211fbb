#pragma once

#include <stdexcept>
#include <string_view>
#include <vector>

#include "game/rehearsal/level_run.h"
#include "game/rehearsal/steps.h"
#include "tests/play.h"

// Plays by written keys; game/rehearsal/steps.h tells how they are written.
struct Route : Play {
    void go(std::string_view way) {
        try {
            hands.play(way);
        } catch (const std::runtime_error& stuck) {
            FAIL() << stuck.what();
        }
    }

    void run(const std::vector<RoomRun>& rooms) {
        try {
            for (const RoomRun& room : rooms) ::play(room, hands);
        } catch (const std::runtime_error& stuck) {
            FAIL() << stuck.what();
        }
    }

    // In the first room of a level, as players get there
    void play_level(std::string_view level) {
        play_from();
        pass_gate(level, hands);
    }

    Hands hands;
};
