/*
 * Two tables indexed by actor_state, filled as PlayerState objects are constructed and read
 * through handler_of and has; a state nobody enters keeps nullptr and no traits.
 */
#include "game/player/states.h"

#include <array>

namespace {

constexpr std::size_t state_count = static_cast<std::size_t>(actor_state::count_);

// States enter themselves before main.
constinit std::array<StateHandler, state_count> handlers{};
// constinit has both tables ready before the first constructor runs, whichever file that is in.
constinit std::array<unsigned, state_count> traits_of{};

}  // namespace

PlayerState::PlayerState(actor_state state, StateHandler handler, unsigned traits) {
    handlers[static_cast<std::size_t>(state)] = handler;
    traits_of[static_cast<std::size_t>(state)] = traits;
}

StateHandler handler_of(actor_state state) { return handlers[static_cast<std::size_t>(state)]; }

bool has(actor_state state, StateTrait trait) { return traits_of[static_cast<std::size_t>(state)] & trait; }
