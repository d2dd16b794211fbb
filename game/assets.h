#pragma once

// Reads the facts of all sprites and sounds and all rooms, and sets who makes the pictures and sounds that no
// file brings.
void load_assets();
