#pragma once

#include <string>

#include "runtime/audio.h"

// Sounds for a game that has none yet. A recipe, the end of a line in data/sounds/, says how one is made; how
// to write one stands at the top of data/sounds/player.txt and data/sounds/music.txt.
SoundWave stand_in_sound(const SoundFacts& sound);

// What in a recipe has no meaning; empty, if all of it has. For whoever writes one.
std::string fault_in_recipe(const SoundFacts& sound);
