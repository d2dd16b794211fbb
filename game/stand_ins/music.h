#pragma once

#include <string>

#include "runtime/audio.h"

// A tune with its band, played over and over, for recipes that begin with "song"
SoundWave stand_in_music(const SoundFacts& sound);
std::string fault_in_song(const SoundFacts& sound);
