#pragma once

#include <string>

// Numbers as players read them

std::string whole(double number);                        // "1250"
std::string clock_time(double minutes, double seconds);  // "2:05"
