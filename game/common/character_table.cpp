/*
 * Turns a cell of a character table into a sprite, following references to other columns until one
 * names a sprite itself.
 */
#include "game/common/character_table.h"

#include <algorithm>
#include <unordered_set>

namespace {

Sprite lasting(const std::string& name) {
    static std::unordered_set<std::string> names;  // sprites point into it
    return Sprite(*names.insert(name).first);
}

}  // namespace

Sprite CharacterTable::read(std::string_view pose, std::span<const std::string_view> cells,
                            std::size_t column) const {
    const std::string_view cell = cells[column];
    const Character character = characters[column];
    if (cell == "-") return Sprite();
    if (cell == ".") return lasting(sprite_name(character, pose));

    const std::size_t dot = cell.find('.');
    // A character's name comes first: P leads to that column, while idle is nobody's name and
    // stays with this character.
    const Character* other = find_character(cell.substr(0, dot));
    if (!other) return lasting(sprite_name(character, cell));
    if (dot != std::string_view::npos) return lasting(sprite_name(*other, cell.substr(dot + 1)));
    // References mustn't form a circle, and the other character needs a column.
    return read(pose, cells, std::ranges::find(characters, *other) - characters.begin());
}
