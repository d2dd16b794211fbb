/*
 * Turns characters into names and back; the search asks name_of for each character, so both ways
 * share one list.
 */
#include "game/common/characters.h"

#include <algorithm>
#include <iterator>

#include "runtime/log.h"

std::string_view name_of(Character character) {
    // Must follow the order of the enum, whose value is the index; the assert compares only the
    // lengths.
    constexpr std::string_view names[] = {"P", "N", "N_POGO", "V", "M", "W", "Q", "TF"};
    static_assert(std::size(names) == std::size(all_characters));
    return names[int(character)];
}

const Character* find_character(std::string_view name) {
    const auto* found = std::ranges::find(all_characters, name, name_of);
    return found == std::end(all_characters) ? nullptr : found;
}

void read_setting(std::string_view text, Character& character) {
    if (const Character* found = find_character(text))
        character = *found;
    else
        log_line(concat("there is no character ", text));
}
