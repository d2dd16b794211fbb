/*
 * Cuts spaces, tabs and carriage returns off a text's ends without copying it.
 */
#include "runtime/text.h"

std::string_view trimmed(std::string_view text) {
    constexpr std::string_view blank = " \t\r";
    const std::size_t begin = text.find_first_not_of(blank);
    return begin == text.npos ? "" : text.substr(begin, text.find_last_not_of(blank) - begin + 1);
}
