#pragma once

#include <algorithm>
#include <cctype>
#include <string>
#include <string_view>

#include "runtime/room.h"

// Some rules hold for all rooms of a family: those whose names differ only in digits and underscores.
inline std::string letters_of(Room room) {
    std::string letters;
    for (char letter : room.name())
        if (std::isalpha(static_cast<unsigned char>(letter))) letters += letter;
    return letters;
}

template <class Names>
bool is_one_of(Room room, const Names& names) {
    return std::find(std::begin(names), std::end(names), room.name()) != std::end(names);
}
