/*
 * Hands a stream to a callback line by line; skipped lines are counted too, so a logged number is
 * the line's place in the file.
 */
#include "game/common/data_lines.h"

#include <functional>

#include "runtime/log.h"

void read_data_lines(std::istream& text, std::string_view file,
                     const std::function<bool(std::istringstream& words)>& read_line) {
    std::string line;
    for (int number = 1; std::getline(text, line); ++number) {
        // \r is among the blanks so that empty lines ending in CR LF are skipped.
        if (line.find_first_not_of(" \t\r") == line.npos || line[0] == '#') continue;
        std::istringstream words(line);
        if (!read_line(words)) log_line(concat(file, ":", number, ": \"", line, "\" can't be used"));
    }
}
