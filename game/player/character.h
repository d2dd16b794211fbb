#pragma once

#include <string>
#include <string_view>

#include "game/common/characters.h"
#include "runtime/sprite.h"

struct CharacterSprites;
struct obj_player;

Character looks_like(const obj_player& player);                        // whom pictures of the player show
std::string name_of_pose(Character character, std::string_view pose);  // the sprite's

void scr_characterspr(obj_player& player);     // takes over the sprites of the player's character
void scr_characterswitch(obj_player& player);  // and its colours, sounds and TV pictures: every frame

// How somebody looks where another one looks like this
Sprite same_pose(const CharacterSprites& his, Sprite of_other, const CharacterSprites& other);
