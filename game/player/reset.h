#pragma once

// Ends the run through a level: the players are as new and come out of a door next, and what was used, broken
// or killed comes back. Whoever wants a new run in another room resets, sets global.levelreset and changes
// the room: it runs once more as that room starts, then without touching what the room has set up for the
// run.
void scr_playerreset();

void lose_run();  // ends it. Out of time, the players stand at the level's gate again; else they choose a
                  // level
