#pragma once

#include <string>

#include "runtime/audio.h"

// OGG and WAV files
double wave_file_length(const std::string& path);   // seconds; 0, if it can't be read
SoundWave read_wave_file(const std::string& path);  // empty, if it can't be read; two channels at most
