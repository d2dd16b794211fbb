#pragma once

#include <functional>
#include <sstream>
#include <string_view>

// Reads a file of data/ that says one thing on each line. Empty lines and those that begin with # are
// skipped. A line of which read_line returns false can't be used, and is logged.
void read_data_lines(std::istream& text, std::string_view file,
                     const std::function<bool(std::istringstream& words)>& read_line);
