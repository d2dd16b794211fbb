#pragma once

#include <string>
#include <vector>

#include "runtime/audio.h"

// What somebody would find dull or wrong who listens to a song as often as a player does, in words for
// whoever writes it
std::vector<std::string> faults_in_tune(const SoundFacts& sound, const std::vector<SoundFacts>& others);

// Length, tempo and faults of all songs with this word in their names; empty, if there are none.
std::string review_of_tunes(std::string_view word);
