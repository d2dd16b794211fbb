/*
 * Writes lines to standard error; log_once remembers what it wrote and drops repeats.
 */
#include "runtime/log.h"

#include <cstdio>
#include <unordered_set>

void log_line(const std::string& line) { std::fprintf(stderr, "%s\n", line.c_str()); }

void log_once(const std::string& line) {
    static std::unordered_set<std::string> written;
    if (written.insert(line).second) log_line(line);
}
