#pragma once

// What happens once in the life of the program, with the first player that is made: the settings are read and
// applied, and the letters are cut.
void start_game_once();
