#pragma once

#include <initializer_list>
#include <vector>

#include "game/common/actor_state.h"

// What one kind of actor does in each of its states: a function that runs once a frame while the state lasts.
//
//     const StateTable<obj_videzedad> states{{walk, scr_videzedad_walk}, {jump, scr_videzedad_jump}};
template <class T>
class StateTable {
  public:
    struct State {
        actor_state state;
        void (*run)(T& actor);
    };
    StateTable(std::initializer_list<State> states) : states(states) {}

    bool run(T& actor) const {  // false: it has nothing to do in its state
        for (const State& known : states)
            if (known.state == actor.state) {
                known.run(actor);
                return true;
            }
        return false;
    }

  private:
    std::vector<State> states;
};
