#include "game/player/controllers.h"

#include "game/player/key_bindings.h"

// Player 1 has the first pad beside the keyboard.
int device_of_player(int player) { return player == 0 ? 0 : -2; }

void GamepadSetVibration(int /*player*/, double /*left*/, double /*right*/, double /*decay*/) {}
