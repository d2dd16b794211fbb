#include "game/player/states.h"

#include <array>

namespace {

constexpr std::size_t state_count = static_cast<std::size_t>(actor_state::secret) + 1;
constinit std::array<StateHandler, state_count> handlers{};  // states enter themselves before main

}  // namespace

PlayerState::PlayerState(actor_state state, StateHandler handler) {
    handlers[static_cast<std::size_t>(state)] = handler;
}

StateHandler handler_of(actor_state state) { return handlers[static_cast<std::size_t>(state)]; }
