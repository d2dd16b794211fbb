#pragma once

// How the C library treats what was freed. Neither is needed for anything but speed and a small footprint.
void keep_freed_memory();       // for the next frame, which needs as much again
void give_back_freed_memory();  // takes a few milliseconds
