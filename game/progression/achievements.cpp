#include "game/progression/achievements.h"

#include "game/presentation/tv.h"

// Tells the player. Nothing keeps a list of achievements yet.
void achievement_unlock(std::string_view, std::string text, Sprite tv_sprite) {
    tv_push_prompt(std::move(text), tvprompt_immediate, tv_sprite, 2);
}
