#pragma once

#include <array>
#include <cstddef>

#include "game/common/actor_state.h"

struct obj_player;

// What a move knows about each player from frame to frame. It stands in the move's own file, and nobody else
// has to know of it:
//
//     struct Roll { double top_x = 0; int bounces = 0; };
//     Memory<Roll> rolls{actor_state::cheeseball};
//     ...
//     ++rolls[player].bounces;
//
// A new run forgets it all. A move that names its state also begins each time with a new one.
class PlayerMemory {
  public:
    PlayerMemory(const PlayerMemory&) = delete;

    static void forget(const obj_player& player);
    static void forget_other_moves(const obj_player& player);  // than the one that it is in

  protected:
    explicit PlayerMemory(actor_state state = none);
    ~PlayerMemory() = default;  // they last as long as the game

    static std::size_t index_of(const obj_player& player);

  private:
    static constexpr actor_state none = actor_state::titlescreen;

    virtual void forget(std::size_t player) = 0;

    actor_state state;
    PlayerMemory* next;
};

template <class Facts>
class Memory : PlayerMemory {
  public:
    Memory() = default;
    explicit Memory(actor_state state) : PlayerMemory(state) {}

    Facts& operator[](const obj_player& player) { return of_players[index_of(player)]; }

  private:
    void forget(std::size_t player) override { of_players[player] = Facts(); }

    std::array<Facts, 2> of_players{};
};
