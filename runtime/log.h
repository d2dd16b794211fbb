#pragma once

#include <sstream>
#include <string>

// Lines for whoever looks over the game's shoulder, on standard error.
void log_line(const std::string& line);

// The same line is written once per run. For what would otherwise repeat every frame.
void log_once(const std::string& line);

template <class... Parts>
std::string concat(const Parts&... parts) {
    std::ostringstream text;
    (text << ... << parts);
    return text.str();
}
