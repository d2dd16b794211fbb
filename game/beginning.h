#pragma once

struct Wishes;

// Goes on from a game that was just started to where the player asked to begin, as whom he asked to be.
// Throws std::invalid_argument, if that can't be.
void take_place(const Wishes& wishes);
