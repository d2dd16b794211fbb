#pragma once

#include <string>

#include "runtime/room.h"

// Ends the run through a level: the players are as new and come out of a door next, and what was used, broken
// or killed comes back. Whoever wants a new run in another room resets, sets global.levelreset and changes
// the room: it runs once more as that room starts, then without touching what the room has set up for the
// run.
void scr_playerreset();

// At a level's gate, or on the list of levels: what was found, broken or lost on the way there doesn't count.
void begin_run(const std::string& level, Room entrance);

void lose_run();  // ends it. Out of time, the players stand at the level's gate again; else they choose a
                  // level
