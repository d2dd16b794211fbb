#pragma once

#include "game/player/obj_player.h"

// Whom a hand, a cheese, a trap or a booth holds. Nobody is held for good: other gadgets, doors and scenes
// may take a captive away, and who hasn't moved for a second, or has come to the room's edge, is to be put
// down.
class Captive {
  public:
    // Remembers what the player was doing, and puts it into the state and the looks of somebody who is held.
    void take(obj_player& player, actor_state as, Sprite looks);

    // Once a frame: the player, as long as it is in that state still and nothing else has taken it
    obj_player* held();
    bool is_stuck() const { return still >= patience || at_edge; }

    void put_down(actor_state state);  // where it fits
    void give_back();                  // where it fits, and it goes on with what it was doing
    void forget() { player = {}; }
    explicit operator bool() const { return !player.names_nobody(); }

  private:
    static constexpr int patience = 60;  // frames

    Ref<obj_player> player;
    actor_state held_as = actor_state::normal;
    Point last;  // where it was
    int still = 0;
    bool at_edge = false;
};
