#include "game/player/memory.h"

#include "game/player/obj_player.h"

namespace {

constinit PlayerMemory* first_memory = nullptr;  // they enter themselves before main

}  // namespace

PlayerMemory::PlayerMemory(actor_state of) : state(of), next(first_memory) { first_memory = this; }

std::size_t PlayerMemory::index_of(const obj_player& player) { return is_a<obj_player2>(player) ? 1 : 0; }

void PlayerMemory::forget(const obj_player& player) {
    for (PlayerMemory* each = first_memory; each; each = each->next) each->forget(index_of(player));
}

void PlayerMemory::forget_other_moves(const obj_player& player) {
    if (player.state == actor_state::hitstop) return;  // a hit holds the move up, and it goes on
    for (PlayerMemory* each = first_memory; each; each = each->next)
        if (each->state != none && each->state != player.state) each->forget(index_of(player));
}
