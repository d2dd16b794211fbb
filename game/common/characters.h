#pragma once

#include <string_view>

// Who a player can be: it picks sprites, settings and moves. Room files and commands name them like this,
// too.
enum class Character { P, N, N_POGO, V, M, W, Q, TF };

constexpr Character all_characters[] = {Character::P, Character::N, Character::N_POGO, Character::V,
                                        Character::M, Character::W, Character::Q,      Character::TF};

std::string_view name_of(Character character);
const Character* find_character(std::string_view name);          // null: nobody is called that
void read_setting(std::string_view text, Character& character);  // nor does that change anything
