#pragma once

struct obj_camera;

// The combo lives as long as something good happens often enough: its timer is filled by hits, kills and
// food, and drains with each frame. When it ends, a tally pays its points once more.

void keep_combo();  // a good hit: both timers are full again, the combo's and the heat's
void count_kill();  // for the combo
void reward_kill(double for_combo = 0.5);  // counts, and pays so much more for each kill of the combo
void charge_super_taunts();                // of both players: ten kills in a combo make one
void baddie_kill_bonus();                  // heat and time, for a good hit as well
void forget_combo();                       // with a lost run: there is nothing to praise
void close_combo();                        // at the level's exit, where it isn't dropped

// Once a frame each: the first drains the timers and ends the combo, the second notices that it is over.
void count_combo();
void watch_combo(obj_camera& camera);
void hand_over_combo(const obj_camera& camera);  // to its tally
