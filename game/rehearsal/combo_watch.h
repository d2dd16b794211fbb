#pragma once

#include <string>

#include "game/rehearsal/level_run.h"

// Plays the list that finds everything, and home after the second lap: its rank, and a line for each place
// where the combo drops, and for each stretch on which nobody is hit for long.
std::string combo_of(const LevelRun& run);
