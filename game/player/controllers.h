#pragma once

// Whose pad is whose, and how it rumbles

int device_of_player(int player);  // a pad, -1 for the keyboard alone, -2 for nothing
