#pragma once

#include <span>
#include <string>
#include <string_view>

#include "game/common/characters.h"
#include "runtime/sprite.h"

// A table of sprites: a row for each pose, a column for each character. A cell says what is shown:
//   .        a sprite of this character and this pose
//   jump     a sprite of this character that other poses may show as well
//   P        what P shows in this row
//   P.idle5  that sprite of P
//   -        nothing is said
struct CharacterTable {
    std::span<const Character> characters;  // the columns
    std::string (*sprite_name)(Character character, std::string_view pose);

    Sprite read(std::string_view pose, std::span<const std::string_view> cells, std::size_t column) const;
};
