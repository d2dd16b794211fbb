#include "game/presentation/tv.h"

#include <utility>

tv_prompt tv_create_prompt(std::string text, int type, Sprite sprite, double speed) {
    return {std::move(text), type, sprite, speed};
}

// There is no TV in the game yet that could show anything.
void tv_push_prompt(std::string, int, Sprite, double) {}
bool tv_push_prompt_once(const tv_prompt&, std::string_view) { return false; }
void tv_reset() {}
