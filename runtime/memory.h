#pragma once

// How the C library treats what was freed. Neither is needed for anything but speed and a small footprint.
// Before any thread begins: what is freed stays for the next frame, which needs as much again.
void keep_freed_memory();
void give_back_freed_memory();  // takes a few milliseconds
