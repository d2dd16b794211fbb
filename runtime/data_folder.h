#pragma once

#include <string>

// Where the game's own data lies: sprites' facts, rooms, sounds, shaders
const std::string& data_folder();
