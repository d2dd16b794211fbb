#pragma once

#include <array>
#include <string>
#include <vector>

#include "game/common/actor_state.h"
#include "game/rehearsal/steps.h"
#include "game/rehearsal/tries.h"
#include "runtime/room.h"
#include "runtime/sprite.h"

// The player after one frame. Names are known before the first try, and mean the same to all of them.
struct Moment {
    Room room;
    std::size_t step = 0;
    std::array<char, 12> keys{};
    double x = 0, y = 0, hsp = 0, vsp = 0;
    Sprite sprite;
};

// How a way was played, from the room in which it began
struct Visit {
    std::vector<Moment> moments;
    std::string trouble;  // "", if all went well

    std::size_t frames_here() const;  // before the player was in another room
    Room next_room() const;           // none, if he never was
};

// Plays in a process of its own; this one stays where it stands.
Try begin_visit(const std::vector<KeyStep>& steps, const Hands& hands);
Visit end_visit(Try started);
