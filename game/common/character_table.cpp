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
    const std::string_view cell = cells[column], character = characters[column];
    if (cell == "-") return Sprite();
    if (cell == ".") return lasting(sprite_name(character, pose));

    const auto other = std::find(characters.begin(), characters.end(), cell);
    if (other != characters.end()) return read(pose, cells, other - characters.begin());

    const std::size_t dot = cell.find('.');
    if (dot == std::string_view::npos) return lasting(sprite_name(character, cell));
    return lasting(sprite_name(cell.substr(0, dot), cell.substr(dot + 1)));
}
